// Ten of the night shift, three pies and a burst in the air: a step stays quick, and who only waits or walks allocates nothing.
#load "../shift.csx"
using QVCore;
using Showroom;
using vettle;

const double Longest = 2;               // milliseconds
const int First = 7019000, Pie = 7000;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Core.Player.maxLevelPractice = 1;           // everybody comes
var tables = DataManager.Instance.csvData!;
var level = tables.GetLevelByID(NightShift.Stage)!;
tables.TargetGroup.RemoveAll(static member => member.GroupID == NightShift.Stage);
(string Name, int Way)[] all =
[
    ("night_walker", 1), ("night_walker", 2), ("night_walker", 1), ("night_walker", 2), ("night_walker", 1), ("nutcracker", 6), ("nutcracker", 6),
    ("night_robot", 4), ("night_robot", 5), ("showman", 3),
];
foreach (var (i, (name, way)) in all.Index())
{
    tables.TargetData.Add(new() { ID = First + i, ResourceName = name, Life = 1000, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way });
    tables.TargetGroup.Add(new() { ID = First + i, GroupID = NightShift.Stage, TargetID = First + i });
}
(level.roundTargetIds, level.roomWaves) = (string.Join('&', Enumerable.Range(First, all.Length)), [1]);
tables.Index();
LevelEntry.EnterCombat(NightShift.Stage);
var shooter = BeginNight();
var player = shooter.mCurPlayer!;
var targets = TargetManager.Instance(null)!;
double most = 0;
long least = long.MaxValue;
for (int second = 0; second < 16; second++)
{
    player.curHp = player.MaxHp;
    if (second is 8 or 12)              // the first time of all takes longer
    {
        foreach (var thrower in targets.GetRoundTargets(0).Where(t => t.SkillCtrl != null && !t.IsDead).Take(3).ToArray()) thrower.CreateAttackBullet(Pie, null)!.FlyBullet();
        targets.GetRoundTargets(0).First(t => !t.IsDead && t.m_objShape.Name.StartsWith("night_robot")).Killed(0, 0, 5000);
    }
    if (second >= 10) most = Math.Max(most, Effort.Of(() => Step(.5)) / 30);
    else Step(.5);
    for (int i = 0; i < 3; i++) least = Math.Min(least, Heap.BytesOf(10));
}
Print($"a step takes {most:0.00} ms at most");
Expect(most < Longest, "a step is quick");
Expect(least == 0, $"steps in which nobody strikes allocate {least} bytes");
