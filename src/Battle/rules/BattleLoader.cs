/*
 * Checks the table rows of a level, chooses a weapon and then runs one coroutine, Load, which
 * brings the field, loads weapon and battle scene, waits until the loading screen is gone and
 * hands over to Begin. Field, arm, bow and crosshair are held by StaticObjectManager, so a later
 * battle finds them again. Two flags tie the coroutine to the loading screen: isScreenUp holds it
 * back, and isSceneNew remembers a scene change still to be announced. Whatever is missing ends in
 * Fail, which leads back to the menu.
 */
using System.Numerics;
using Engine;
using QV.Data;
using QV.FSM;
using QVCore;
using vettle;
using static StaticObjectManager;

/// <summary>Starts every level: it brings the field, the weapon and the battle, one after the other, behind the loading screen.</summary>
public static class BattleLoader
{
    const string ShootScene = "UnPack/ShootScene", FieldName = "GoField";
    const float ScreenComes = .3f;

    static string preSceneName = "";
    static bool isSceneNew, isScreenUp;

    static BattleLoader() => LoadingView.Closed += CanAllowSceneActivation;

    static TableData Tables => TableData.Now;

    extension(StaticObjectManager)
    {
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
            Routine.Start(Load((LoadMethod)shape.LoadMethod, shape.ResourceName, weapon, level));
        }

        /// <summary>The loading screen goes: everybody who goes by the scene hears of the new one.</summary>
        public static void CanAllowSceneActivation()
        {
            // Cleared even when there is no new scene, because Load waits for it.
            isScreenUp = false;
            if (!isSceneNew) return;
            // Load and LoadingView.Closed can both come here for the same scene; clearing the flag
            // first lets only one of them announce it.
            isSceneNew = false;
            Core.GameFSM.handleStateChg(new() { obj = new LevelChanged(preSceneName, Scenes.Current.Name) }, GameState.LevelChanged);
        }

        /// <summary>Lets the field go, now that the menu is back.</summary>
        public static void safeFree()
        {
            goField?.Destroy();
            goField = null;
        }
    }

    // ---------------------------------------------------------------- a level

    /// <summary>The one in use, or else the first of its type.</summary>
    static int ChooseWeapon(Global.WeaponType type)
    {
        var (player, way) = (Player.instance, WayToPlay.Now);
        int weapon = way.WeaponFor(type);
        // A shotgun level gives the first shotgun to a player who doesn't own it, unless the way
        // to play brings its own bullets.
        if (type == Global.WeaponType.Shotgun && !way.HasOwnBullets && !player.IsWeaponOwn(Arsenal.FirstShotgun))
        {
            player.SetWeaponOwn(Arsenal.FirstShotgun);
            player.SetWeaponInUse(Arsenal.FirstShotgun);
            return Arsenal.FirstShotgun;
        }
        // -1 means that no weapon of this type is in use.
        return weapon != -1 ? weapon : player.SetDefaultWeaponDirectly(type);
    }

    static IEnumerator<Wait> Load(LoadMethod method, string fieldName, int weaponId, LevelDefine level)
    {
        // A swap cut off halfway would leave this set, and SwapWeapon would refuse from then on.
        isSwaping = false;
        // A field that still exists is used as it is, without comparing its name with fieldName,
        // so safeFree has to run before a level with another field.
        cacheStatus = goField.Exists() ? CacheStatus.Cached : CacheStatus.Create;
        if (cacheStatus == CacheStatus.Create) yield return Wait.For(Routine.Start(BringField(method, fieldName)));
        if (!goField.Exists())
        {
            Fail($"field {fieldName}");
            yield break;
        }
        goField.Shown = true;

        string weaponSrc = ArmController.GetWeaponSrc(weaponId);
        // Both loads start before either is awaited, so they can overlap.
        var (weapon, battle) = (Resources.LoadLater<Node>(weaponSrc), Resources.LoadLater<Node>(ShootScene));
        yield return Wait.For(weapon);
        yield return Wait.For(battle);
        goArm = Hands.Keep(goArm, "Arm", EquipType.Arm);
        goBow = Hands.Keep(goBow, "Bow", EquipType.Bow);
        if (weapon.Result == null || battle.Result == null || goArm == null || goBow == null)
        {
            Fail(weapon.Result == null ? weaponSrc : battle.Result == null ? ShootScene : goArm == null ? "arm" : "bow");
            yield break;
        }
        Messenger.Broadcast(MsgType.LoadingProgress, false);
        // With no screen up, nobody else may announce the new scene, so it is done here.
        if (!isScreenUp) CanAllowSceneActivation();
        yield return Wait.Until(static () => !isScreenUp);      // a battle that nobody sees must not begin
        Begin(weapon.Result.Instantiate(), battle.Result, weaponId, level);
    }

    /// <summary>
    /// Takes the crosshair before the battle scene is made, so that a missing one ends the start
    /// early.
    /// </summary>
    static void Begin(Node weapon, Node battle, int weaponId, LevelDefine level)
    {
        var arm = weapon.Get<ArmController>()!;
        arm.LoadMuzzleEffect(weaponId);
        Hands.TakeCrosshair(arm, WeaponKind.Of(level), level.fov);
        if (goCrossHair == null)
        {
            Fail("crosshair");
            return;
        }

        var scene = battle.Instantiate();
        (scene.LocalPosition, scene.LocalAngles) = (new(level.posX, level.posY, level.posZ), new(level.rotX, level.rotY, level.rotZ));
        var root = scene.Get<Shoot>()!;
        // Init sends BattleReady before Hands.Take sets shooter.armCtrl, so whoever answers at
        // once can't count on this weapon yet.
        root.Init(Core.Player.param.gameType);
        var shooter = root.mTranShooter.Get<Shooter>()!;
        shooter.camTrack.SetOriginalPos();
        Hands.Take(shooter, arm, weaponId);
    }

    /// <summary>Says what is missing and brings the player back to the menu.</summary>
    static void Fail(string what)
    {
        Log.Error($"The battle can't begin: there is no {what}.");
        foreach (var channel in Sound.Channels) channel.Stop();
        Messenger.Broadcast(MsgType.LoadingProgress, false);
        // LevelEntry turns down every start while the latch is held; without this, no level could
        // be tried after a failure.
        PrventMultipleCall.reset();
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene, static () => AlertTips.ShowTips(Words.Of("This level is closed for repairs")));
    }

    // ---------------------------------------------------------------- its field

    static IEnumerator<Wait> BringField(LoadMethod method, string name)
    {
        // Read before loading, since a baked scene replaces the current one.
        preSceneName = Scenes.Current.Name;
        isScreenUp = World.FindAny<LoadingView>() != null;
        Messenger.Broadcast(MsgType.LoadingProgress, true);
        yield return Wait.Seconds(ScreenComes);
        if (method == LoadMethod.BakedScene)
        {
            var loading = Scenes.LoadLater(name);
            yield return Wait.For(loading);
            // If the scene didn't become current, goField stays null and Load reports the failure.
            isSceneNew = Scenes.Current.Name == name;
            goField = isSceneNew ? World.Find(FieldName) : null;
            yield break;
        }
        // A field named Barn comes from UnPack/Barn as a prefab, and from BG/Barn with any other
        // method that gets here.
        var template = Resources.LoadLater<Node>((method == LoadMethod.Prefab ? "UnPack/" : "BG/") + name);
        yield return Wait.For(template);
        goField = template.Result?.Instantiate();
        // Only a field made from a template is kept; a baked one belongs to its scene.
        goField?.Keep();
    }
}
