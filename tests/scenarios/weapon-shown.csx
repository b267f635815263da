// An improved weapon shows itself when a battle begins. Whoever presses cuts that short and aims, and so does another weapon. Its points
// are paid once all the same. After an upgrade it says how many more they are.
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
int rifle = Player.instance.GetWeaponInUse(Global.WeaponType.Riflt);
Player.instance.SetWeaponInfo(rifle, rifle, 2);
int power = Player.instance.GetAttributeInfo(rifle, 2).value;

Shooter Begin()
{
    LevelEntry.Enter(1);
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } && !LoadingView.IsUp, 12);
    Step(.4);
    return World.FindAny<Shooter>()!;
}

void Paid(PlayerInfo player)
{
    Until(() => player.curScore > 0, 4);
    Step(4);
    Expect(player.curScore == power, $"the weapon brings {power} points once, not {player.curScore}");
}

var shooter = Begin();
Expect(!shooter.armCtrl.IsFinishShowGun, "the weapon shows itself");
Press(320, 420);
Until(() => shooter.Status == Shooter.Shoot_Status.Aiming, .6);
Expect(shooter.armCtrl.IsFinishShowGun, "nobody waits for it");
shooter.ForgetTouch();
Release();
Paid(shooter.mCurPlayer!);

string Word() => World.FindAny<ShootView>()!.power.Find("word")!.Get<Label>()!.Text;
Expect(Word() == "Your weapon brings", "nothing is better than in his first battle");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Player.instance.SetWeaponInfo(rifle, rifle, 3);
int gain = Player.instance.GetAttributeInfo(rifle, 3).value - power;
power += gain;
shooter = Begin();
Expect(Word() == $"{gain} more than before!", "he sees what he has paid for");
bool isOver = false;
Routine.Start(StaticObjectManager.SwapWeapon(Arsenal.WillowBow, swapped => isOver = swapped));
Until(() => isOver, 1);
Expect(Shooter.Trigger.Held == Hold.None, "another weapon gives the hands back");
Paid(shooter.mCurPlayer!);
