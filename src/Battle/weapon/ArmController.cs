using System.Numerics;
using Engine;
using vettle;

/// <summary>A part of a weapon that upgrades bring.</summary>
[Entry]
public sealed class WeaponPartEntity
{
    public ArmController.WeaponPartType partType;
    public Node? weaponPart;
}

/// <summary>The weapon in the player's hands: how it aims and shoots, and what is seen and heard of it.</summary>
public sealed partial class ArmController : Component
{
    public enum WeaponPartType { Scope = 1, Magazine, Muzzle, gunstock, gunKnife, gunEffect }

    /// <summary>The weapon that came last has a scope.</summary>
    public static bool hasScope { get; private set; } = true;

    // ---------------------------------------------------------------- how it aims and shoots

    public string crosshairName = "";                   // none: the ordinary one
    public bool _hasScope;
    public Vector3 crosshairPosition80 = new(0, -.1f, 0), crosshairScale80 = new(.5f);      // on levels with the widest view
    public Vector3 crosshairPosition50 = new(0, -.1f, 0), crosshairScale50 = new(.5f);      // on all others
    public Vector3 crosshairRotation = new(0, 180, 0);
    public float eyeCamFOV = 34, eyeCamPosZ = .85f;     // when it is aimed
    public float eyeZoom = 1;                           // how much closer the field comes then, for who has no scope
    public float scopeFOVMin = 15, scopeFOVMax = 15;
    public Vector2 rotateSpeedRatio = new(.004f);
    public float bulletSpeed = 1000;                    // units a second
    public int bulletsInOneShoot = 3;                   // of a volley, and the seconds between them
    public float oneBulletShootDelay = .15f;
    public float shootingDelay = .125f;                 // seconds from one volley of a machine gun to the next
    public float changeMagazineSpeed = 1.5f;            // seconds that its refill takes
    public Vector2 recoilOffset = new(.05f, .5f);       // of a machine gun: aside by degrees a step, up by degrees a step and second
    public float recoilOffsetTime = .12f;               // seconds that its kick is felt
    public float shootingPreparationSpeed = 1.5f;
    public float ZoomInCallDelay = .75f, shootingFocusDelay = .1f, shootingFocusDuration = .4f;

    // ---------------------------------------------------------------- its model

    public ClipPlayer? _anim;                           // its clips by name; one with a state machine has only "ShootingShow"
    public ArmView? armView;
    public List<WeaponPartEntity> parts = [];
    public Node? oldScope;                              // gives way to a scope that upgrades bring
    public Sprite? m_scopeTexture;                      // reticle of that one
    public Node? scopeCrosshair, scopeMask;
    public Mesh? scopeScreen;
    public Node? partsOfGunAttach;                      // above the places where parts can hang; none: the whole weapon
    public Node? fireStartPos;                          // where a pistol's bullets start
    public Node? muzzleEffectPos, muzzleEffectPrefab, muzzleBulletEffectPrefab;
    public Node? gunShellOuter, gunShellObj;
    public SoundSource? emissionSound, reloadSound;
    public bool needReload = true;
    public float reloadSoundDelay = .4f;

    // ---------------------------------------------------------------- its state

    public IShooter? mShooter;
    public Node? scopeCam;
    public Node? muzzleEffect, muzzleBulletEffect;
    public Vector3 muzzleOffsetPos;                     // in the directions of the weapon

    readonly Dictionary<string, Node> mPartsOfGunDict = [];     // hung on it, by their places

    bool IsNew => armView is { testNewModel: true };

    public bool isAiming => armView?.isAiming ?? false;

    /// <summary>It still recoils, or hands are at work on it.</summary>
    public bool IsBusy => armView?.isBusy ?? false;

    protected override void Created()
    {
        hasScope = _hasScope;
        var feel = GamePredata.Instance;
        (feel.EyeCamReadyFOV, feel.EyeCamReadyPosZ) = (eyeCamFOV, eyeCamPosZ);
        (feel.ScopeFOVMax, feel.ScopeFOVMin, feel.HumanRotRatio) = (scopeFOVMax, scopeFOVMin, rotateSpeedRatio);
        feel.BulletFlyRatio = bulletSpeed;
        (feel.ShootingPreparationSpeed, feel.ShootingFocusDelay, feel.ShootingFocusDuration) =
            (shootingPreparationSpeed, shootingFocusDelay, shootingFocusDuration);
        if (IsNew && _anim != null) _anim.On = false;
        foreach (var part in parts) if (part.weaponPart != null) part.weaponPart.Shown = false;
    }

    protected override void Destroyed() => Game.CancelCall(mCor);

    // ---------------------------------------------------------------- its parts

    public static string GetWeaponSrc(int weaponId) => $"Prefabs/{DataManager.Instance.csvData?.GetWeaponByid(weaponId)?.srcName}";

    /// <summary>Shows what the player's upgrades have brought.</summary>
    public void InitWeaponParts(int weaponID)
    {
        int sum = Player.instance.GetWeaponAttributeSumLevel(weaponID);
        for (int i = 0; i < muzzleBulletEffect?.Children.Count; i++) muzzleBulletEffect.Children[i].Shown = i < sum;         // a colour for each
        foreach (var row in TableData.Now.WeaponPart)
        {
            if (row.weaponID != weaponID || row.equipLevel > sum) continue;
            if (parts.Find(p => (int)p.partType == row.partType) is not { } slot) continue;
            if (slot.weaponPart != null) slot.weaponPart.Shown = true;
            if (slot.partType == WeaponPartType.Muzzle && row.muzzlePos is [var x, var y, var z, ..]) muzzleOffsetPos = new(x, y, z);
            if (slot.partType != WeaponPartType.Scope || oldScope == null) continue;
            oldScope.Shown = false;
            if (m_scopeTexture != null && scopeCrosshair?.Get<Image>() is { } reticle) reticle.Sprite = m_scopeTexture;
        }
    }

    /// <summary>Hangs a part on one of its nodes, in the place of what hung there.</summary>
    public void AttachToGun(string part, string mount)
    {
        if (part == "" || mount == "") return;
        if (mPartsOfGunDict.Remove(mount, out var old)) old.Destroy();
        if ((partsOfGunAttach ?? Node).FindDeep(mount) is not { } place || Resources.Load<Node>($"Prefabs/PartsOfGun/{part}") is not { } template)
        {
            Log.Error($"{Node} has no {mount}, or there is no part {part}.");
            return;
        }
        mPartsOfGunDict[mount] = template.Instantiate(place);
    }

    /// <summary>Switches the picture in the scope.</summary>
    public void SetScopeVisible(bool visible)
    {
        if (scopeCam.Exists()) scopeCam.Shown = visible;
        if (!scopeScreen.Exists()) return;
        scopeScreen.On = visible;
        if (scopeCrosshair.Exists()) scopeCrosshair.Shown = visible;
        if (scopeMask.Exists()) scopeMask.Shown = visible;
    }

    /// <summary>Weapons whose effects have the same name share them.</summary>
    public void LoadMuzzleEffect(int weaponId)
    {
        muzzleEffect = Share(StaticObjectManager.muzzleEffectDic, weaponId, muzzleEffectPrefab);
        muzzleBulletEffect = Share(StaticObjectManager.muzzleBulletEffectDic, weaponId, muzzleBulletEffectPrefab);
    }

    static Node? Share(Dictionary<int, Node> all, int weaponId, Node? template)
    {
        if (template == null) return null;
        if (all.TryGetValue(weaponId, out var effect) && effect.Exists()) return effect;
        effect = all.Values.FirstOrDefault(e => e.Exists() && e.Name == template.Name + "(Clone)");
        if (effect == null)
        {
            effect = template.Instantiate();
            effect.Shown = false;
        }
        return all[weaponId] = effect;
    }
}
