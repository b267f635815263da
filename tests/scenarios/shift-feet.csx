// From the gate to the blow, in turns, when they halt, strike, throw and are hit: a foot of the night shift that is down stays where it is.
#load "../shift.csx"
using System.Numerics;
using QVCore;
using vettle;

const int First = 7019000, Each = 5, Siphon = First + 100, Hive = First + 101;
const float Metre = 5, Down = .002f, Toe = 1.76f, Heel = .56f;
const float Longest = 4;                    // millimetres a step
const double Seconds = 30, Hits = 2.3;
const string Does = "night_walker Walk_1 Walk_2 Walk_3 Walk_4 Walk_5 Idle Attack_1 Attack_2 Attack_3 Hit_1 Hit_2|night_robot Walk Idle Attack_1|nutcracker March Wait Shoot|showman Walk Idle Attack_1";

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Core.Player.maxLevelPractice = 1;           // everybody comes
var tables = DataManager.Instance.csvData!;
var level = tables.GetLevelByID(NightShift.Stage)!;
tables.TargetGroup.RemoveAll(static member => member.GroupID == NightShift.Stage);
(string Name, int Way)[] all = [.. Enumerable.Range(0, Each * 4).Select(static i => ("night_walker", i % 2 + 1)), .. Enumerable.Repeat(("nutcracker", 6), 2), ("night_robot", 4), ("night_robot", 5), ("showman", 3)];
foreach (var (i, (name, way)) in all.Index())
{
    tables.TargetData.Add(new() { ID = First + i, ResourceName = name, Life = 100000, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way });
    tables.TargetGroup.Add(new() { ID = First + i, GroupID = NightShift.Stage, TargetID = First + i });
}
foreach (var (id, name) in new[] { (Siphon, "siphon"), (Hive, "night_hive") }) tables.TargetData.Add(new() { ID = id, ResourceName = name, Life = 1, Attrib = 2, Scale = 1 });
(level.roundTargetIds, level.roomWaves) = (string.Join('&', Enumerable.Range(First, all.Length)), [1]);
tables.Index();
LevelEntry.EnterCombat(NightShift.Stage);
var player = BeginNight().mCurPlayer!;
var enemies = TargetManager.Instance(null)!.GetRoundTargets(0).ToArray();
var slides = new SortedDictionary<string, List<(float By, string When)>>();
var before = new Dictionary<(Node, int), Vector3>();
double hit = 0;
for (float start = Time.Now; Time.Now - start < Seconds; Step())
{
    player.curHp = player.MaxHp;
    foreach (var (i, enemy) in enemies.Index())
    {
        var toy = enemy.m_objShape;
        if (!toy.IsShown) continue;
        string does = toy.GetBelow<ClipPlayer>()?.States.LastOrDefault(static s => s.IsPlaying)?.Name ?? toy.GetBelow<Machine>()?.State ?? "";
        string kind = toy.Name.Split('(')[0];
        foreach (string side in (string[])["L", "R"])
        {
            var (thigh, shin, foot) = (toy.FindDeep("thigh" + side)!, toy.FindDeep("shin" + side)!, toy.FindDeep("foot" + side)!);
            float sole = -thigh.LocalPosition.Y / .045f * .955f + shin.LocalPosition.Y + foot.LocalPosition.Y;
            foreach (var (end, z) in new[] { -Toe, Heel }.Index())
            {
                var at = foot.ToWorldPoint(new(0, -sole, z * sole)) / Metre;
                if (before.TryGetValue((foot, end), out var last) && at.Y < Down && last.Y < Down)
                {
                    if (!slides.TryGetValue($"{kind} {does}", out var list)) slides[$"{kind} {does}"] = list = [];
                    list.Add(((at - last).Length() * 1000, $"{i}{side}{end} {Time.Now - start:0.00}"));
                }
                before[(foot, end)] = at;
            }
        }
    }
    if ((hit += Time.Step) < Hits) continue;
    hit = 0;
    for (int i = 0; i < enemies.Length; i += 3) enemies[i].EnemyCtrl!.Stagger(i % 2 == 0 ? "Hit_1" : "Hit_2");
}
foreach (var (what, list) in slides)
{
    var (by, when) = list.Max();
    Print($"{what}: {list.Count} steps, the longest slide {by:0.0} mm");
    Expect(by < Longest, $"the feet of {what} stand firm (who, and when: {when})");
}
foreach (string one in Does.Split('|'))
    foreach (string what in one.Split(' ')[1..]) Expect(slides.TryGetValue($"{one.Split(' ')[0]} {what}", out var list) && list.Count > 100, $"{one} stands on his feet in {what}");

foreach (var (thing, seconds, most) in new[] { (Siphon, .1, enemies.Length), (Hive, 1.3, 1) })
{
    Step(3);
    var bursts = enemies[1].CreateDropBoom(thing, default)!;
    bursts.SetPos(enemies[1].getWorldPos(), world: true);
    bursts.Killed(0, 0, 50);
    Step(seconds);
    int held = enemies.Count(static e => e.m_objShape.GetBelow<ClipPlayer>()?.States.Any(static s => s.IsPlaying && s.Name.StartsWith("Hit")) == true);
    Expect(held >= Math.Min(most, 2) && held <= most, $"a cloud stops whoever is in it, and bees hold up one: {held}");
}

var (parts, hips) = (enemies[0].aniPlayer!.Get<LooseParts>()!, enemies[0].m_objShape.FindDeep("hips")!);
foreach (string leg in (string[])["thighL", "thighR"]) parts.Drop(parts[leg]!, default, default);
Step(1);
Expect(hips.Position.Y < 2, $"who has lost both legs sits on the floor, not {hips.Position.Y:0.0} units above it");
