// Whoever of the night shift walks stands firm on the foot that is down, straight on and in turns.
#load "../shift.csx"
using System.Numerics;
using QVCore;
using vettle;

const int First = 7019000, Each = 5;
const float Metre = 5, Down = .002f, Toe = 1.76f, Heel = .56f, Begins = .25f;
const float Mostly = 4, Longest = 7;        // millimetres a step

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var tables = DataManager.Instance.csvData!;
var level = tables.GetLevelByID(NightShift.Stage)!;
tables.TargetGroup.RemoveAll(static member => member.GroupID == NightShift.Stage);
(string Name, int Way)[] all = [.. Enumerable.Range(0, Each * 4).Select(static i => ("night_walker", i % 2 + 1)), .. Enumerable.Repeat(("nutcracker", 6), 2), ("night_robot", 4), ("night_robot", 5), ("showman", 3)];
foreach (var (i, (name, way)) in all.Index())
{
    tables.TargetData.Add(new() { ID = First + i, ResourceName = name, Life = 1000, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way });
    tables.TargetGroup.Add(new() { ID = First + i, GroupID = NightShift.Stage, TargetID = First + i });
}
(level.roundTargetIds, level.roomWaves) = (string.Join('&', Enumerable.Range(First, all.Length)), [1]);
tables.Index();
LevelEntry.EnterCombat(NightShift.Stage);
var player = BeginNight().mCurPlayer!;
var enemies = TargetManager.Instance(null)!.GetRoundTargets(0).ToArray();
var slides = new SortedDictionary<string, List<float>>();
var since = new Dictionary<Node, float>();
var before = new Dictionary<(Node, int), Vector3>();
for (float start = Time.Now; Time.Now - start < 24; Step())
{
    player.curHp = player.MaxHp;
    foreach (var enemy in enemies)
    {
        var toy = enemy.m_objShape;
        if (!toy.IsShown) continue;
        if (toy.GetBelow<NavAgent>() is not { IsMoving: true } || !since.ContainsKey(toy)) since[toy] = Time.Now;
        bool isWalking = Time.Now - since[toy] > Begins;
        string gait = $"{toy.Name.Split('(')[0]} {toy.GetBelow<ClipPlayer>()?.States.LastOrDefault(static s => s.IsPlaying)?.Name}";
        foreach (string side in (string[])["L", "R"])
        {
            var (thigh, shin, foot) = (toy.FindDeep("thigh" + side)!, toy.FindDeep("shin" + side)!, toy.FindDeep("foot" + side)!);
            float sole = -thigh.LocalPosition.Y / .045f * .955f + shin.LocalPosition.Y + foot.LocalPosition.Y;
            foreach (var (i, z) in new[] { -Toe, Heel }.Index())
            {
                var at = foot.ToWorldPoint(new(0, -sole, z * sole)) / Metre;
                if (isWalking && before.TryGetValue((foot, i), out var last) && at.Y < Down && last.Y < Down)
                {
                    if (!slides.TryGetValue(gait, out var list)) slides[gait] = list = [];
                    list.Add((at - last).Length() * 1000);
                }
                before[(foot, i)] = at;
            }
        }
    }
}
foreach (var (gait, list) in slides)
{
    list.Sort();
    Print($"{gait}: {list.Count} steps, half of them below {list[list.Count / 2]:0.0} mm, 90 % {list[list.Count * 9 / 10]:0.0}, 99 % {list[list.Count * 99 / 100]:0.0}, all {list[^1]:0.0}");
    Expect(list[list.Count * 9 / 10] < Mostly && list[^1] < Longest, $"the feet of {gait} stand firm");
}
Expect(slides.Count == 8, "everybody has walked, in each of his gaits");
