// A bought gun waits for somebody: an arrow leads the hand to him, and it fires as soon as the middle of the crosshair is on him, and not before.
#load "../shift.csx"
using QVCore;
using vettle;

const int Organ = 35;
ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Core.Player.maxLevelPractice = 1;
Player.instance.SetWeaponInUse(Organ);
Chance.Seed(4);
Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
var shooter = BeginNight();
var player = shooter.mCurPlayer!;
Step(2);
Press(Middle, Height);
for (int i = 0; i < 40; i++) Turn(new(.15f, .1f));
Step(.5);
int had = player.bulletsInClip;
Step(.5);
Expect(player.bulletsInClip == had && Find("beside/arrow") != null, "it waits, and an arrow leads to who comes");
var who = Danger(shooter)!;
bool isOnHim = false;
for (int i = 0; player.bulletsInClip == had; i++)
{
    Expect(i < 300, "it fires at him");
    var eye = shooter.m_transScopePos!.Position;
    isOnHim = shooter.roughlyGetTarget(eye, eye - shooter.eyeCamera.Node.Position).tag == "target";
    Turn((Seen(shooter, who.transCenter.Position) - Seen(shooter, eye)) * .03f);
}
Expect(isOnHim, "it waits until the middle is on him");
Step(.3);
Expect(Find("beside/arrow") == null, "the arrow has done its work");

// A pie says that it can be shot, until he has hit one.
for (int i = 0; i < 2; i++)
{
    player.curHp = player.MaxHp;
    var pie = Danger(shooter)!.CreateAttackBullet(7000, null)!;
    pie.FlyBullet();
    Step(.2);
    Expect(Find("beside/pie") != null == (i == 0), i == 0 ? "the first pie says what to do" : "he knows that now");
    while (pie.targetObj is { IsDead: false } target) Turn((Seen(shooter, target.transCenter.Position) - Seen(shooter, shooter.m_transScopePos!.Position)) * .3f);
    Expect(NightShift.HasHitPie && player.curHp == player.MaxHp, "it doesn't reach him");
}
