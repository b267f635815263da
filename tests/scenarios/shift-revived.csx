// The last one is down, but his pie still flies, and brings the player down. He gets up again, and the night goes on.
#load "../shift.csx"
using QVCore;
using vettle;

const int Pie = 7000;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Core.Player.maxLevelPractice = 4;           // the night of the pies
LevelEntry.EnterCombat(NightShift.Stage);
var player = BeginNight().mCurPlayer!;
var targets = TargetManager.Instance(null)!;

void BeatAll()
{
    foreach (var target in targets.GetRoundTargets(player.curRound).ToArray())
        if (target is { IsDead: false, EnemyCtrl: not null }) target.Killed(0, player.curRound, 5000);
}

BeatAll();
Until(() => player.curRound == 1, 5);
player.curHp = 1;
targets.GetRoundTargets(1).First(static t => t.m_objShape.Name.StartsWith("night_robot")).CreateAttackBullet(Pie, null)!.FlyBullet();
BeatAll();
Until(() => World.FindAny<ReliveAdController>() != null, 5);
Step(1);
Ad("earned");
Tap("mBtnRelive");
Until(() => player.curHp == player.MaxHp, 9);
Until(() => player.curRound == 2, 15);
