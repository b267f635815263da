// The targets of the first levels stand, move, are hit where they are hit, fall, and come back, round by round.
using System.Numerics;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;

// What a battle brings along: its rules, its player, and a node that carries the targets.
TargetManager Open(int number)
{
    var level = tables.GetLevelByID(number)!;
    var field = tables.GetFieldDataByID(number)!;
    var shape = tables.GetFieldShapeDataByID(field.FieldShapeID)!;
    Expect(Scenes.Load(shape.ResourceName), $"there is the field {shape.ResourceName}");
    StaticObjectManager.goField = Find("GoField");
    var place = new Vector3(level.posX + level.offsetX, level.posY + level.offsetY, level.posZ + level.offsetZ);
    var eye = new Node("eye") { LocalPosition = place, LocalAngles = new(8, 0, 0), Tag = "MainCamera" };
    eye.Add(new Camera { Fov = level.fov });
    var mediator = new ShootMediator(eye)
    {
        challenge = tables.GetChallengeDataByID(number)!,
        CurPlayer = new() { choosenFieldID = number },
        baseView = new() { transTarget = new(TargetManager.GroupName) { LocalPosition = place } },
    };
    var scenery = new FieldManager();
    scenery.LoadBG(field, shape, 0);
    var targets = TargetManager.Instance(mediator)!;
    targets.load(field.RoundFactorGroupID, field.Mark, scenery.mField, 0);
    return targets;
}

// A shot in a straight line from the eye, as a rifle's: what it meets first counts.
TargetObject? Shoot(TargetManager targets, int round, Vector3 at)
{
    var eye = Find("eye")!.Position;
    var way = Vector3.Normalize(at - eye);
    targets.roundCollision(round, true);
    if (!Physics.Ray(eye, way, 1000, out var hit) || targets.foundTarget(round, hit.Collider) is not { } target) return null;
    var shot = ShootData.GetData(EnvMaterials.None, HitObjectType.Target, round, eye, hit.Point, hit.Point, hit.Point, 0);
    shot.listResults.Add(ShootResult.GetData(target.ID, way, hit.Point, 0, -1, target.targetCtrl!.GetScore(hit.Collider), hit.Collider));
    target.MultiOnCollider(shot, shot.listResults[0], 0);
    return target;
}

foreach (int number in new[] { 1, 2 })
{
    var targets = Open(number);
    int rounds = RoundTarget.GetRoundTargetDict(tables.GetLevelByID(number)!.roundTargetIds).Values.Max() + 1;
    for (int round = 0; round < rounds; round++)
    {
        Expect(targets.GetRoundTargets(round).All(t => !t.m_objShape.IsShown), "a round is hidden until it begins");
        targets.showRoundTarget(round);
        Step(.7);
        Shot($"level{number}-round{round}");
        var standing = targets.foundRealTarget(round);
        Expect(standing.Count is 3 or 6, $"all targets of level {number}, round {round} count");
        foreach (var target in standing)
        {
            Expect(!targets.checkRoundTarget(round), "the round goes on");
            var hit = Shoot(targets, round, target.transCenter.Position);
            Expect(hit == target, $"a shot at {target.m_objShape} hits {hit?.m_objShape.ToString() ?? "nothing"}");
            Expect(target.IsDead, $"{target.m_objShape} is down");
            Step(.2);
            if (target == standing[standing.Count / 2]) Shot($"level{number}-round{round}-hit");
        }
        Expect(targets.checkRoundTarget(round), "the round is over");
    }
}

// The key of a level is found once, also one that stands on something.
var player = Player.instance;
int[] all = [.. Open(4).targets.Select(t => t.m_targetData.ID)];
int key = all[^1];
Expect(!tables.TargetGroup.Exists(g => g.TargetID == key), "it stands on something");
tables.GetTargetDataByID(key)!.ResourceName = "RollDroid";
player.SetLevelKey(4, key);
Expect(Open(4).targets.Select(t => t.m_targetData.ID).SequenceEqual(all.SkipLast(1)), "the player has this key already");

// A field full of moving targets costs little.
var crowd = Open(2);
for (int round = 0; round < 2; round++)
{
    crowd.showRoundTarget(round);
    crowd.roundCollision(round, true);
}
Step(2);
var watch = System.Diagnostics.Stopwatch.StartNew();
long bytes = Heap.BytesOf(600) / 600;
double ms = watch.Elapsed.TotalMilliseconds / 600;
Print($"{crowd.targets.Count} targets: {ms:0.000} ms and {bytes} bytes a step");
Expect(bytes == 0, "a steady step allocates nothing");
Expect(ms < 1, "a steady step takes less than a millisecond");

watch.Restart();
for (int i = 0; i < 1000; i++) Physics.Ray(Find("eye")!.Position, new((i % 40 - 20) * .01f, i / 40 * .01f - .2f, 1), 1000, out _);
Print($"a ray takes {watch.Elapsed.TotalMicroseconds / 1000:0.0} µs");
