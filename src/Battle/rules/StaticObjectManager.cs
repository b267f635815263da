using System.Numerics;
using Engine;
using QV.Data;
using QV.FSM;
using QVCore;
using vettle;

/// <summary>
/// Starts every level: it brings the field, the weapon and the battle, one after the other, behind the loading screen. The arm, the
/// bow and the crosshair are made once and wait out of sight between battles.
/// </summary>
public static partial class StaticObjectManager
{
    /// <summary>How a field is stored.</summary>
    public enum LoadMethod { Prefab, BakedScene, AssetBundle }

    /// <summary>Whether the last battle made its field or found it.</summary>
    public enum CacheStatus { Create, Cached }

    const string ShootScene = "UnPack/ShootScene", FieldName = "GoField";
    const int WideView = 80;                            // has crosshairs of its own
    const float ScreenComes = 1;

    public static CacheStatus cacheStatus { get; private set; }

    /// <summary>The place that is shot in.</summary>
    public static Node? goField;
    public static Node? goArm, goBow, goCrossHair;

    /// <summary>Effects at the muzzle, by the number of their weapon.</summary>
    public static readonly Dictionary<int, Node> muzzleEffectDic = [], muzzleBulletEffectDic = [];

    static string preSceneName = "";
    static bool isSceneNew, isScreenUp;

    static StaticObjectManager() => LoadingView.Closed += CanAllowSceneActivation;

    static TableData Tables => DataManager.Instance.csvData!;

    // ---------------------------------------------------------------- a level

    /// <summary>Starts the battle that the player has been given (<see cref="PlayerProxy.create"/>). The caller has entered the latch.</summary>
    public static void LoadBattleField()
    {
        int levelId = Core.Player.param.choosenFieldID;
        if (Tables.GetLevelByID(levelId) is not { } level || Tables.GetFieldDataByID(levelId) is not { } field ||
            Tables.GetFieldShapeDataByID(field.FieldShapeID) is not { } shape)
        {
            Fail($"level {levelId}");
            return;
        }
        UIManager.GiveWeaponBack();             // nobody need have been in the menu since
        int weapon = ChooseWeapon((Global.WeaponType)level.fittedWeapon);
        GMSExt.LogWeaponUse(weapon);
        Routine.Start(LoadFieldBeforeJumpScene((LoadMethod)shape.LoadMethod, shape.ResourceName, weapon, level));
    }

    /// <summary>The one in use, or else the first of its type.</summary>
    static int ChooseWeapon(Global.WeaponType type)
    {
        var (player, way) = (Player.instance, WayToPlay.Now);
        int weapon = way.WeaponFor(type);
        if (type == Global.WeaponType.Shotgun && !way.HasOwnBullets && !player.IsWeaponOwn(Arsenal.FirstShotgun))
        {
            player.SetWeaponOwn(Arsenal.FirstShotgun);
            player.SetWeaponInUse(Arsenal.FirstShotgun);
            return Arsenal.FirstShotgun;
        }
        return weapon != -1 ? weapon : player.SetDefaultWeaponDirectly(type);
    }

    static IEnumerator<Wait> LoadFieldBeforeJumpScene(LoadMethod method, string fieldName, int weaponId, LevelDefine level)
    {
        isSwaping = false;
        cacheStatus = goField.Exists() ? CacheStatus.Cached : CacheStatus.Create;
        if (cacheStatus == CacheStatus.Create) yield return Wait.For(Routine.Start(PreLoadField(method, fieldName)));
        if (!goField.Exists())
        {
            Fail($"field {fieldName}");
            yield break;
        }
        goField.Shown = true;

        string weaponSrc = ArmController.GetWeaponSrc(weaponId);
        var (weapon, battle) = (Resources.LoadLater<Node>(weaponSrc), Resources.LoadLater<Node>(ShootScene));
        yield return Wait.For(weapon);
        yield return Wait.For(battle);
        goArm = Equip(goArm, "Arm", EquipType.Arm);
        goBow = Equip(goBow, "Bow", EquipType.Bow);
        if (weapon.Result == null || battle.Result == null || goArm == null || goBow == null)
        {
            Fail(weapon.Result == null ? weaponSrc : battle.Result == null ? ShootScene : goArm == null ? "arm" : "bow");
            yield break;
        }
        Messenger.Broadcast(MsgType.LoadingProgress, false);
        if (!isScreenUp) CanAllowSceneActivation();
        yield return Wait.Until(static () => !isScreenUp);      // a battle that nobody sees must not begin
        Begin(weapon.Result.Instantiate(), battle.Result, weaponId, level);
    }

    static void Begin(Node weapon, Node battle, int weaponId, LevelDefine level)
    {
        var arm = weapon.Get<ArmController>()!;
        arm.LoadMuzzleEffect(weaponId);
        TakeCrosshair(arm, (Global.WeaponType)level.fittedWeapon, level.fov == WideView);
        if (goCrossHair == null)
        {
            Fail("crosshair");
            return;
        }

        var scene = battle.Instantiate();
        (scene.LocalPosition, scene.LocalAngles) = (new(level.posX, level.posY, level.posZ), new(level.rotX, level.rotY, level.rotZ));
        var root = scene.Get<Shoot>()!;
        root.Init(Core.Player.param.gameType);
        var shooter = root.mTranShooter.Get<Shooter>()!;
        shooter.camTrack.SetOriginalPos();
        GiveWeapon(shooter, arm, weaponId);
    }

    /// <summary>Puts a weapon into the player's hands.</summary>
    static void GiveWeapon(Shooter shooter, ArmController arm, int weaponId)
    {
        (shooter.armCtrl, arm.mShooter) = (arm, shooter);
        shooter.InitScopeCam(weaponId);
        arm.scopeCam = shooter.scopeCam.Node;
        arm.SetScopeVisible(ArmController.hasScope);
        shooter.blurEffect.On = false;
        arm.Node.SetParent(shooter.aimCtrl.Node, keepWorld: false);
        (arm.Node.LocalPosition, arm.Node.LocalAngles, arm.Node.LocalScale) = (new(0, -8.5f, 1.6f), default, new(5));
    }

    /// <summary>Says what is missing and brings the player back to the menu.</summary>
    static void Fail(string what)
    {
        Log.Error($"The battle can't begin: there is no {what}.");
        foreach (var channel in Sound.Channels) channel.Stop();
        Messenger.Broadcast(MsgType.LoadingProgress, false);
        PrventMultipleCall.reset();
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene, static () => AlertTips.ShowTips(Words.Of("This level is closed for repairs")));
    }

    // ---------------------------------------------------------------- its field

    static IEnumerator<Wait> PreLoadField(LoadMethod method, string name)
    {
        preSceneName = Scenes.Current.Name;
        isScreenUp = World.FindAny<LoadingView>() != null;
        Messenger.Broadcast(MsgType.LoadingProgress, true);
        yield return Wait.Seconds(ScreenComes);
        if (method == LoadMethod.BakedScene)
        {
            var loading = Scenes.LoadLater(name);
            yield return Wait.For(loading);
            isSceneNew = Scenes.Current.Name == name;
            goField = isSceneNew ? World.Find(FieldName) : null;
            yield break;
        }
        var template = Resources.LoadLater<Node>((method == LoadMethod.Prefab ? "UnPack/" : "BG/") + name);
        yield return Wait.For(template);
        goField = template.Result?.Instantiate();
        goField?.Keep();
    }

    /// <summary>The loading screen goes: everybody who goes by the scene hears of the new one.</summary>
    public static void CanAllowSceneActivation()
    {
        isScreenUp = false;
        if (!isSceneNew) return;
        isSceneNew = false;
        Core.GameFSM.handleStateChg(new() { obj = new LevelChanged(preSceneName, Scenes.Current.Name) }, GameState.LevelChanged);
    }

    /// <summary>Lets the field go, now that the menu is back.</summary>
    public static void safeFree()
    {
        goField?.Destroy();
        goField = null;
    }

    // ---------------------------------------------------------------- what is kept between battles

    static Node? Equip(Node? held, string name, EquipType kind)
    {
        if (held.Exists()) return held;
        var made = EquipPrefabLoader.Make(name, kind);
        made?.Keep();
        return made;
    }

    /// <summary>Shows what is kept of a kind; false when there is nothing.</summary>
    public static bool activeReused(EquipType type)
    {
        var held = type switch { EquipType.Arm => goArm, EquipType.Bow => goBow, EquipType.Crosshair => goCrossHair, _ => null };
        if (!held.Exists()) return false;
        held.Shown = true;
        return true;
    }

    /// <summary>Takes arm, bow and crosshair out of a battle that is about to go.</summary>
    public static void safeReuse()
    {
        foreach (var held in (ReadOnlySpan<Node?>)[goBow, goArm, goCrossHair])
        {
            if (!held.Exists()) continue;
            held.SetParent(null, keepWorld: false);
            held.Keep();
            (held.LocalPosition, held.LocalAngles, held.LocalScale) = (default, default, Vector3.One);
            while (held.FindDeep("Arrow") is { } arrow) arrow.DestroyNow();
            held.Shown = false;
        }
        ArrowManager.clearInstance();
    }
}
