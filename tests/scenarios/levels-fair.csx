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
    (19, 2.2f, 2.5f, 0, 35, 55, 2.4f), (20, 2.4f, 2.4f, 0, 40, 60, 2.2f), (21, 2.2f, 1.2f, 0, 30, 45, 2.6f),
];

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
foreach (var promise in promises.Where(p => tables.GetLevelByID(p.Level) != null))
{
    var targets = Open(promise.Level);
    targets.showRoundTarget(0);
    targets.roundCollision(0, true);
    Step(.1);
    var friend = targets.GetRoundTargets(0).Find(t => t.targetCtrl?.TcType == TargetController.ObstacleType.Woman);
    Look[] looks = [.. targets.foundRealTarget(0).Where(t => t != friend).Select(t => new Look(t, Find("eye")!.Position))];
    for (int step = 0; step < 1800; step++)
    {
        Step();
        foreach (var look in looks) look.Add(friend);
    }

    Print($"{promise.Level}: size {looks.Average(l => l.Size):0.0}  speed {looks.Max(l => l.Speed):0.0}  seen {looks.Min(l => l.Longest):0.0}" +
        $"  depth {looks.Min(l => l.Depth):0}-{looks.Max(l => l.Depth):0}  guard {looks.Min(l => l.Guard):0.0}");
    foreach (var look in looks) Print($"    {look}");
}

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

    public void Add(TargetObject? friend)
    {
        var at = target.transCenter.Position;
        var now = Vector3.Normalize(at - eye);
        if (before is { } last) way += Angle(now, last);
        else Measure(at);
        (before, steps) = (now, steps + 1);
        bool isSeen = Physics.Ray(eye, now, 300, out var hit) && target.FindCollider(hit.Collider);
        seen = isSeen ? seen + Time.Step : 0;
        Longest = Math.Max(Longest, seen);
        if (!isSeen) hidden++;
        if (friend == null) return;
        var body = friend.targetCtrl!.colliders[0].collider.Bounds;
        var near = Vector3.Clamp(eye + now * (body.Centre.Z - eye.Z) / now.Z, body.Low, body.High);
        Guard = Math.Min(Guard, Angle(now, Vector3.Normalize(near - eye)));
    }

    // All that pays as an ordinary hit does.
    void Measure(Vector3 at)
    {
        var parts = target.targetCtrl!.colliders;
        int ordinary = Math.Min(10, parts.Max(p => p.score));
        var bounds = parts.Where(p => p.score >= ordinary).Select(p => p.collider.Bounds).ToArray();
        var size = bounds.Aggregate(bounds[0].High, (a, b) => Vector3.Max(a, b.High)) - bounds.Aggregate(bounds[0].Low, (a, b) => Vector3.Min(a, b.Low));
        Depth = at.Z - eye.Z;
        Size = MathF.Sqrt(size.X * size.Y) / Vector3.Distance(at, eye) / Angles.Degree;
        first = new(320 + 1218 * at.X / Depth, 383 + 1233 * (eye.Y - at.Y) / Depth);
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) / Angles.Degree;

    public override string ToString() => $"{target.m_targetData.ResourceName,-18} size {Size:0.0} speed {Speed:0.0} depth {Depth:0} seen {Longest:0.0} hidden {100 * hidden / steps}% guard {Guard:0.0}  at {first.X:0} {first.Y:0}";
}
