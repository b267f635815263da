// A new player presses PLAY, shoots his way through the first level, and comes back to the menu with a medal and coins.
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => World.FindAny<Shooter>() != null, 12);
var shooter = World.FindAny<Shooter>()!;
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 6);
Step(.5);
Shot("battle-begins");

var player = shooter.mCurPlayer!;
int shots = 0;
while (World.FindAny<SettlePanel>() == null && shots < 12)
{
    var target = TargetManager.Instance(null)!.foundRealTarget(player.curRound).FirstOrDefault(t => t.m_objShape.IsShown);
    if (target == null) { Step(.2); continue; }
    int before = player.curScore;
    Aim(target.m_objShape);
    if (shots == 0) Shot("battle-aims");
    Release();
    shots++;
    Until(() => player.curArrow == shots, 6);
    Print($"shot {shots}: {player.curScore} points");
    Expect(player.curScore > before, "what is aimed at is hit");
    if (shots == 1) Shot("battle-hit");
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle || World.FindAny<SettlePanel>() != null, 8);
    Until(() => shooter.eyeCamera.Node.LocalAngles == Vector3.Zero || World.FindAny<SettlePanel>() != null, .5, "the player looks ahead again");
}
Until(() => World.FindAny<SettlePanel>() != null, 5);
Step(2.5);
Shot("battle-won");
Expect(UIManager.TempCoins > 0, "the medal pays");
Tap("on");
Home();
Step(2);
Shot("battle-over");
Expect(Core.Player.maxlevel == 1 && Core.Player.getMedal(1) >= QV.Data.ShootPhase.Copper, "the level is won");
Expect(Player.instance.dollars > 0 && UIManager.TempCoins == 0, "the coins are the player's");
