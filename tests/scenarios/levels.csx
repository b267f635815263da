// Plays all levels from the menu, one after the other, with the mouse alone.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);

int coins = Player.instance.dollars;
foreach (int level in Enumerable.Range(1, 9))
{
    Step(1);
    Tap("entry/play");
    Until(() => World.FindAny<Shooter>() != null, 12);
    var shooter = World.FindAny<Shooter>()!;
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 9);
    Until(() => Next() != null, 5);
    Shot($"level{level}");
    for (double waited = 0; World.FindAny<GameWinSettle>() == null && waited < 60; waited += .1)
    {
        if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && Next() is { } target)
        {
            try { Aim(target.m_objShape); }
            catch (Exception) when (World.FindAny<ShootView>() is not { timerEnable: true }) { }      // time was up meanwhile
            Release();
        }
        Step(.1);
    }
    Expect(World.FindAny<GameWinSettle>() != null, $"level {level} is won");
    Step(1);
    Tap("on");
    Until(() => Scenes.Current.Name == "Game", 5);
    Expect(Core.Player.maxlevel == level && Player.instance.dollars > coins, $"level {level} counts and pays");
    Print($"level {level}: {Core.Player.getMedal(level)}, {Player.instance.dollars - coins} coins");
    coins = Player.instance.dollars;

    TargetObject? Next() => TargetManager.Instance(null)!.foundRealTarget(shooter.mCurPlayer!.curRound).Find(t => t.m_objShape.IsShown && t.targetCtrl?.TcType == TargetController.ObstacleType.None);
}
