// Climbs the tower by mouse.
#load "levels.csx"
using vettle;
using static vettle.DungonManager;

/// From the title to the map, and through the door.
void EnterTower()
{
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 5);
    Step(1.5);
    Tap("splash/enter");
    Until(() => Scenes.Current.Name == "Game", 5);
    if (World.FindAny<DungonController>() != null) return;          // he has won there what he hasn't seen yet
    Until(() => Find("btnDungon/btn") is { } door && Pointer.Obstacle(door) == null, 5);
    Tap("btnDungon/btn");
    Step(.3);
}

/// Until the tower waits for him: nothing flies, falls or leaps, and he has read how it works.
void Rest()
{
    if (Find("closeTipsBtn") is { IsShown: true })
    {
        Step(.5);
        Tap("closeTipsBtn");
    }
    Until(() => World.FindAny<DungonController>() is { IsResting: true }, 20);
    Step(.2);
}

/// Opens the card of a disc and starts its battle.
Shooter Fight(int cell)
{
    Rest();
    Tap($"cell{cell}/openBtn");
    Step(.6);
    Tap("btnEnter");
    return Begin();
}

/// Shoots until the battle is over. A weapon that runs dry is filled by a film, or changed for another one.
void WinBattle(Shooter shooter, bool film = true)
{
    for (float start = Time.Now; World.FindAny<DungonSettlePanel>() == null; Step(.1))
    {
        Expect(Time.Now - start < 200, $"the battle can be won: {shooter.mCurPlayer!.curScore} points");
        if (World.FindAny<DungonBulletsPanel>() != null)
        {
            Step(.6);
            Tap(film ? "btnFilm" : "btnClose");
            Until(() => World.FindAny<DungonBulletsPanel>() == null, 9);
        }
        else if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && shooter.mCurPlayer!.ShotsLeft == 0)
        {
            Press(320, 500);
            Release();
        }
        else if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && Best(shooter) is { } part)
        {
            try { Aim(Upwind(shooter, shooter.mCurPlayer!.weaponType == Global.WeaponType.Shotgun ? Bunch(shooter) : part.Node), within: .1f); }
            catch (Drive.Failure) { }           // some ride out of sight
            Release();
        }
    }
    Until(() => World.FindAny<DungonSettlePanel>() is { mButton.Node.IsShown: true }, 3);
    Until(() => Scenes.Current.Name == "Game" && World.FindAny<DungonController>() != null, 9);         // it leads on by itself
}

/// Takes all that is in the box of a boss.
void OpenBox()
{
    Until(() => Find("openAwardBoxBtn") != null, 5);
    Step(1.5);
    Tap("openAwardBoxBtn");
}
