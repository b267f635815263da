// Every level keeps what the line "promise" in its file says: how large its targets look, how quickly they move, how long they can be
// seen, how far away they stand, and how far from the friend.
using System.Numerics;
using vettle;

const float Still = .1f, Glance = 2, Pace = 3;      // degrees a second, seconds, units

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);

foreach (int level in Numbers)
{
    string? promise = File.ReadLines(Path.Combine(Content.Root, $"content/levels/{level:000}.txt")).FirstOrDefault(l => l.StartsWith("promise"));
    if (promise != null) Measure(level, promise.Split(' ', StringSplitOptions.RemoveEmptyEntries));
}

void Measure(int level, string[] words)
{
    float Promised(string what) => Array.IndexOf(words, what) is > 0 and var at ? float.Parse(words[at + 1]) : 0;
    var (size, speed, window, near, far, guard) =
        (Promised("size"), Promised("speed"), Promised("window"), Promised("near"), Promised("far"), Promised("guard"));
    var targets = Open(level);
    targets.showRoundTarget(0);
    targets.roundCollision(0, true);
    Step(.1);
    var friend = targets.GetRoundTargets(0).Find(t => t.targetCtrl?.TcType == TargetController.ObstacleType.Woman);
    Look[] looks = [.. targets.foundRealTarget(0)
        .Where(t => t != friend && t.getWorldPos().Z > 0 && !TargetManager.IsKeyTarget(t.m_targetData.ResourceName))
        .Select(t => new Look(t, Find("eye")!.Position))];
    var standing = looks.Where(l => l.Stands).ToArray();
    for (int step = 0; step < 1800; step++)
    {
        Step();
        foreach (var look in looks) look.Add(friend);
    }

    string all = string.Join("\n    ", looks.Select(l => l.ToString()));
    Print($"{level}\n    {all}");
    var moving = looks.Where(l => l.Speed > Still).ToArray();
    void Keeps(bool isKept, string what) => Expect(isKept, $"level {level} keeps its {what}:\n    {all}");
    Keeps(IsAbout(standing.Average(l => l.Size), size) && standing.All(l => l.Size > size * .75f), $"size of {size}");
    if (window > 0) Keeps(IsAbout(looks.Where(l => l.IsShy).Average(l => l.Longest), window), $"window of {window}");
    else if (speed > 0) Keeps(IsAbout(moving.Average(l => l.Speed), speed), $"speed of {speed}");
    else Keeps(moving.Length == 0, "rest");
    Keeps(looks.All(l => l.Longest > Glance), "targets in sight");
    Keeps(looks.All(l => l.Depth > near - Pace && l.Depth < far + Pace), $"depth from {near} to {far}");
    Keeps(looks.All(l => l.Guard >= guard), $"{guard} degrees around the friend");
    Keeps(looks.Count(l => l.IsHandy) >= Math.Min(3, looks.Length), "first targets in plain view");
}

static bool IsAbout(float value, float promise) => value > promise * .75f && value < promise * 1.33f;

TargetManager Open(int number)
{
    var tables = DataManager.Instance.csvData!;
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

    /// <summary>Not one that waits for its turn, lying down.</summary>
    public bool Stands { get; } = !target.IsWait;

    /// <summary>Neither under the status nor behind the weapon.</summary>
    public bool IsHandy => first is { X: > 20 and < 620, Y: > 130 and < 900 } && (first.Y < 590 || first.X is < 250 or > 540);

    /// <summary>Out of sight for a good part of the time.</summary>
    public bool IsShy => hidden > steps / 4;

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
