// An improved weapon shows itself when a battle begins. Nobody aims meanwhile, a finger that waits aims right after it, and its points are
// paid once, even if another weapon cuts the show short.
using QV.Util;
using QVCore;
using vettle;

const double Longest = 2;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
int rifle = Player.instance.GetWeaponInUse(Global.WeaponType.Riflt);
Player.instance.SetWeaponInfo(rifle, rifle, 2);
int power = Player.instance.GetAttributeInfo(rifle, 2).value;

Shooter Begin()
{
    LevelEntry.Enter(1);
    Until(() => Shooter.Trigger.Has(Hold.Show), 12);
    Step(.6);
    return World.FindAny<Shooter>()!;
}

void Paid(PlayerInfo player)
{
    Until(() => player.curScore > 0, 4);
    Step(4);
    Expect(player.curScore == power, $"the weapon brings {power} points once, not {player.curScore}");
}

var shooter = Begin();
Press(320, 420);
Step(.5);
Expect(shooter.Status == Shooter.Shoot_Status.Idle && !shooter.aimCtrl.isTouching, "nobody aims while the weapon shows itself");
Until(() => !Shooter.Trigger.Has(Hold.Show), Longest - 1.1);
Until(() => shooter.Status == Shooter.Shoot_Status.Aiming, 1);
shooter.ForgetTouch();
Release();
Paid(shooter.mCurPlayer!);

Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
shooter = Begin();
bool isOver = false;
Routine.Start(StaticObjectManager.SwapWeapon(Arsenal.WillowBow, swapped => isOver = swapped));
Until(() => isOver, 1);
Expect(Shooter.Trigger.Held == Hold.None, "another weapon gives the hands back");
Paid(shooter.mCurPlayer!);
