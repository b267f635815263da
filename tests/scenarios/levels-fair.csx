// Every level keeps what it promises: how large its targets look, how quickly they move, how long they can be seen, how far away
// they stand, and how far from the friend.
using System.Numerics;
using vettle;

// Degrees, degrees a second, seconds (0: always), distances, degrees.
(int Level, float Size, float Speed, float Window, float Near, float Far, float Guard)[] promises =
[
    (1, 5, 0, 0, 20, 25, 0), (2, 3.4f, 0, 0, 25, 35, 0), (3, 4.6f, 0, 0, 30, 30, 0),
    (4, 3.4f, 0, 0, 25, 35, 4), (5, 3.4f, 1.2f, 0, 25, 35, 4), (6, 4, 0.8f, 0, 25, 40, 3.5f),
    (7, 3.4f, 1.8f, 0, 30, 40, 3.5f), (8, 3, 0, 0, 30, 45, 3.5f), (9, 2.5f, 1.2f, 0, 30, 45, 3),
    (10, 2.2f, 2.4f, 0, 40, 40, 3), (11, 2.2f, 0, 0, 30, 45, 3), (12, 2.2f, 0, 0, 35, 50, 3),
    (13, 1.6f, 0, 0, 50, 70, 3), (14, 2, 1, 0, 25, 60, 2.8f), (15, 2.1f, 1.8f, 0, 40, 55, 2.8f),
    (16, 1.7f, 0, 0, 60, 80, 2.5f), (17, 2.6f, 5, 0, 35, 50, 2.5f), (18, 2.5f, 0, 2.5f, 40, 55, 2.5f),
    (19, 2.2f, 2.5f, 0, 35, 55, 2.4f), (20, 2.4f, 2.4f, 0, 40, 60, 2.2f), (21, 2.2f, 0, 0, 30, 45, 2.6f),
    (22, 1.9f, 0, 0, 40, 55, 2.4f), (24, 2, 0, 0, 55, 75, 2.2f), (27, 2.3f, 0, 3, 40, 55, 2.2f), (30, 2.6f, 2.6f, 0, 45, 70, 1.9f),
    (31, 1.6f, .5f, 0, 35, 50, 2.4f), (32, 1.8f, 1, 0, 35, 50, 2.2f), (34, 2, 0, 0, 50, 70, 2), (35, 1.9f, 2.2f, 0, 25, 40, 2.6f),
    (37, 1.7f, 0, 0, 90, 150, 1.8f), (38, 1.8f, .8f, 0, 40, 55, 1.9f),
];

const float Still = .1f, Glance = 2, Pace = 3;      // degrees a second, seconds, units

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
foreach (var promise in promises)
{
    var targets = Open(promise.Level);
    targets.showRoundTarget(0);
    targets.roundCollision(0, true);
    Step(.1);
    var friend = targets.GetRoundTargets(0).Find(t => t.targetCtrl?.TcType == TargetController.ObstacleType.Woman);
    Look[] looks = [.. targets.foundRealTarget(0)
        .Where(t => t != friend && t.getWorldPos().Z > 0 && !TargetManager.IsKeyTarget(t.m_targetData.ResourceName))
        .Select(t => new Look(t, Find("eye")!.Position))];
    for (int step = 0; step < 1800; step++)
    {
        Step();
        foreach (var look in looks) look.Add(friend);
    }

    string all = string.Join("\n    ", looks.Select(l => l.ToString()));
    Print($"{promise.Level}\n    {all}");
    var moving = looks.Where(l => l.Speed > Still).ToArray();
    void Keeps(bool isKept, string what) => Expect(isKept, $"level {promise.Level} keeps its {what}:\n    {all}");
    Keeps(IsAbout(looks.Average(l => l.Size), promise.Size) && looks.All(l => l.Size > promise.Size * .75f), $"size of {promise.Size}");
    if (promise.Window > 0) Keeps(IsAbout(looks.Average(l => l.Longest), promise.Window), $"window of {promise.Window}");
    else if (promise.Speed > 0) Keeps(IsAbout(moving.Average(l => l.Speed), promise.Speed), $"speed of {promise.Speed}");
    else Keeps(moving.Length == 0, "rest");
    Keeps(looks.All(l => l.Longest > Glance), "targets in sight");
    Keeps(looks.All(l => l.Depth > promise.Near - Pace && l.Depth < promise.Far + Pace), $"depth from {promise.Near} to {promise.Far}");
    Keeps(looks.All(l => l.Guard >= promise.Guard), $"{promise.Guard} degrees around the friend");
    Keeps(looks.Count(l => l.IsHandy) >= Math.Min(3, looks.Length), "first targets in plain view");
}

static bool IsAbout(float value, float promise) => value > promise * .75f && value < promise * 1.33f;

TargetManager Open(int number)
{
    var level = tables.GetLevelByID(number)!;
    var field = tables.GetFieldDataByID(number)!;
    Scenes.Load(tables.GetFieldShapeDataByID(field.FieldShapeID)!.ResourceName);
    StaticObjectManager.goField = Find("GoField");
    var eye = new Node("eye") { LocalPosition = new(level.posX, level.posY, level.posZ), Tag = "MainCamera" };
    eye.Add(new Camera { Fov = level.fov });
    var mediator = new ShootMediator(eye)
    {
        challenge = tables.GetChallengeDataByID(number)!, CurPlayer = new() { choosenFieldID = number },
        baseView = new() { transTarget = new(TargetManager.GroupName) { LocalPosition = eye.LocalPosition } },
    };
    var targets = TargetManager.Instance(mediator)!;
    targets.load(number, "", null, 0);
    return targets;
}

// What the player sees of one target.
sealed class Look(TargetObject target, Vector3 eye)
{
    Vector3? before;
    float way, seen;
    int steps, hidden;

    public float Size, Depth, Longest, Guard = 99;
    public float Speed => way / (steps * Time.Step);
    Vector2 first;

    /// <summary>Neither under the status nor behind the weapon.</summary>
    public bool IsHandy => first is { X: > 20 and < 620, Y: > 130 and < 900 } && (first.Y < 590 || first.X is < 250 or > 540);

    public void Add(TargetObject? friend)
    {
        var at = target.transCenter.Position;
        var now = Vector3.Normalize(at - eye);
        if (before is { } last) way += Angle(now, last);
        else Measure(at);
        (before, steps) = (now, steps + 1);
        bool isSeen = target.targetCtrl!.colliders.Exists(p =>
            Physics.Ray(eye, p.collider.Bounds.Centre - eye, 300, out var hit) && target.FindCollider(hit.Collider));
        seen = isSeen ? seen + Time.Step : 0;
        Longest = Math.Max(Longest, seen);
        if (!isSeen) hidden++;
        if (friend == null || !isSeen) return;
        var body = friend.targetCtrl!.colliders[0].collider.Bounds;
        if (!Physics.Ray(eye, body.Centre - eye, 300, out var first) || !friend.FindCollider(first.Collider)) return;
        var near = Vector3.Clamp(eye + now * (body.Centre.Z - eye.Z) / now.Z, body.Low, body.High);
        Guard = Math.Min(Guard, Angle(now, Vector3.Normalize(near - eye)));
    }

    // The area of all that pays as an ordinary hit does.
    void Measure(Vector3 at)
    {
        var parts = target.targetCtrl!.colliders;
        int ordinary = Math.Min(10, parts.Max(p => p.score));
        float area = parts.Where(p => p.score >= ordinary).Select(p => p.collider.Bounds.Size).Sum(size => size.X * size.Y);
        Depth = at.Z - eye.Z;
        Size = MathF.Sqrt(area) / Vector3.Distance(at, eye) / Angles.Degree;
        first = new(320 + 1218 * at.X / Depth, 383 + 1233 * (eye.Y - at.Y) / Depth);
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) / Angles.Degree;

    public override string ToString() => $"{target.m_targetData.ResourceName,-18} size {Size:0.0}  speed {Speed:0.0}  " +
        $"depth {Depth:0}  seen {Longest:0.0}  hidden {100 * hidden / steps}%  guard {Guard:0.0}  at {first.X:0} {first.Y:0}";
}
