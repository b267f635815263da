// Measures what a level promises, and notes what is broken with the level's file and a figure.
#load "files.csx"
using System.Numerics;
using vettle;

const float Still = .1f, Glance = 2, Pace = 3;      // degrees a second, seconds, units
const float Least = 8;                              // pixels of a target in the smallest window
const float Behind = 1.01f;                         // units that a shot goes on from where its line ends
const float Watch = 30, Between = .1f;              // seconds; between two looks for what stands in something else

var broken = new List<string>();
TableData Tables() => DataManager.Instance.csvData!;

void Measure(int level, int wave, string[] words)
{
    float Promised(string what) => Array.IndexOf(words, what) is > 0 and var at ? float.Parse(words[at + 1]) : 0;
    var (size, speed, window, near, far, guard) =
        (Promised("size"), Promised("speed"), Promised("window"), Promised("near"), Promised("far"), Promised("guard"));
    var targets = Open(level, wave);
    bool isRifle = Tables().GetLevelByID(level)!.fittedWeapon == (int)Global.WeaponType.Riflt;
    TargetObject[] friends = [.. targets.GetRoundTargets(wave).Where(t => t.IsFriend)];
    Look[] looks = [.. targets.foundRealTarget(wave)
        .Where(t => !t.IsFriend && t.getWorldPos().Z > 0 && !TargetManager.IsKeyTarget(t.m_targetData.ResourceName))
        .Select(t => new Look(t, Find("eye")!.Position))];
    var crossed = new Dictionary<string, int>();
    float begin = Time.Now, looked = 0, left = 0;
    while (Time.Now - begin < Watch && looks.Any(l => !l.Target.IsDead))
    {
        Step();
        foreach (var look in looks) look.Add(friends);
        if (Time.Now - looked < Between) continue;
        looked = Time.Now;
        foreach (var look in looks) if (look.Inside(targets.GetRoundTargets(wave)) is { } other) crossed[other] = crossed.GetValueOrDefault(other) + 1;
    }
    if (looks.All(l => l.Target.IsDead)) left = Time.Now - begin;

    Print($"    {string.Join("\n    ", looks.Select(l => l.ToString()))}" + (left > 0 ? $"\n    gone after {left:0.0} s" : ""));
    void Keeps(bool isKept, string what, float promised, float found)
    {
        if (!isKept) broken.Add($"{FileOf(level)}: wave {wave + 1} promises {what} {promised}, and has {found:0.0}");
    }
    static float Mean(IEnumerable<float> all) => all.DefaultIfEmpty().Average();
    Look[] seen = [.. looks.Where(l => l.Longest > 0)], standing = [.. seen.Where(l => l.Stands)], moving = [.. seen.Where(l => l.Speed > Still)];
    float sizes = Mean(standing.Select(l => l.Size)), speeds = Mean(moving.Select(l => l.Speed));
    float shows = Mean(looks.Where(l => l.IsShy).Select(l => l.Longest));
    float glance = isRifle ? Glance : 1, smallest = looks.Min(l => l.Pixels), closest = looks.Min(l => l.Guard);
    int handy = looks.Count(l => l.IsHandy);
    Keeps(looks.All(l => l.Longest > glance), "seconds in sight", glance, looks.Min(l => l.Longest));
    Keeps(IsAbout(sizes, size), "size", size, sizes);
    Keeps(standing.All(l => l.Size > size * .6f), "no size below", size * .6f, standing.Min(l => l.Size));
    Keeps(smallest >= Least, "pixels in the smallest window", Least, smallest);
    if (isRifle && window > 0) Keeps(IsAbout(shows, window), "window", window, shows);
    else Keeps(speed == 0 ? moving.Length == 0 : IsAbout(speeds, speed, isRifle ? 1.33f : 1.6f), "speed", speed, speeds);
    if (!isRifle && window > 0) Keeps(left > window * .6f && left < window + 1.5f, "to be gone after", window, left);
    Keeps(looks.All(l => l.Depth > near - Pace), "nothing nearer than", near, looks.Min(l => l.Depth));
    Keeps(looks.All(l => l.Depth < far + Pace), "nothing farther than", far, looks.Max(l => l.Depth));
    Keeps(closest >= guard, "degrees around the friend", guard, closest);
    if (isRifle && looks.FirstOrDefault(l => l.IsBare) is { } bare) Keeps(false, $"{bare.Target.m_targetData.ResourceName} hidden from shots:", 1, 0);
    if (isRifle) Keeps(handy >= Math.Min(3, looks.Length), "targets in plain view", 3, handy);
    foreach (var (pair, times) in crossed.Where(c => c.Value > 1)) Keeps(false, $"no {pair} for seconds:", 0, times * Between);
}

static bool IsAbout(float value, float promise, float by = 1.33f) => value > promise / by && value < promise * by;

// Whoever hits the drum first can still win.
void Explode(int level)
{
    var rules = Tables().GetChallengeDataByID(level)!;
    int drums = Open(level, 0).GetRoundTargets(0).Count(t => t.targetCtrl?.TcType == TargetController.ObstacleType.OilDrum);
    for (int i = 0; i < drums; i++)
    {
        var targets = Open(level, 0);
        targets.GetRoundTargets(0).Where(t => t.targetCtrl?.TcType == TargetController.ObstacleType.OilDrum).ElementAt(i).Killed(0, 0, 1);
        Step(1);
        int[] hits = [.. targets.foundRealTarget(0).Where(t => t.targetCtrl!.TcType == TargetController.ObstacleType.None)
            .Select(t => Math.Min(10, t.targetCtrl!.colliders.Max(p => p.score))).OrderDescending().Take(rules.ConstraintValue - 1)];
        int reach = hits.Sum() + Tables().GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
        if (reach < rules.Condition[0])
            broken.Add($"{FileOf(level)}: after its drum {reach} points are left, and copper takes {rules.Condition[0]}");
    }
}

TargetManager Open(int number, int wave)
{
    var tables = Tables();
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
    mediator.baseView.targetMgr = targets;
    targets.load(number, "", null, 0);
    targets.showRoundTarget(wave);
    targets.roundCollision(wave, true);
    Step(.1);
    return targets;
}

// What the player sees of one target.
sealed class Look(TargetObject target, Vector3 eye)
{
    Vector3? before;
    float way, seen, size, depth;
    int steps, watched, hidden, bare;
    readonly Collider[] near = new Collider[16];
    readonly float lens = 568 / MathF.Tan(Camera.Main!.Fov / 2 * Angles.Degree);        // pixels of a thing as wide as it is far away

    public float Longest, Guard = 99;
    public float Size => size / Math.Max(1, steps - hidden);
    public float Depth => depth / Math.Max(1, steps - hidden);
    public float Pixels => Size * Angles.Degree * lens * 270 / 640;
    public float Speed => way / (Math.Max(1, watched) * Time.Step);
    public TargetObject Target => target;
    Vector2? first;

    /// <summary>Not one that waits for its turn, lying down or out of sight.</summary>
    public bool Stands { get; } = !target.IsWait && !target.IsAway;

    /// <summary>Neither under the status nor behind the weapon.</summary>
    public bool IsHandy => first is { X: > 20 and < 620, Y: > 130 and < 900 } at && (at.Y < 590 || at.X is < 250 or > 540);

    /// <summary>Out of sight for a good part of the time.</summary>
    public bool IsShy => hidden > steps / 4;

    /// <summary>What hides it stands so close that shots reach it all the same.</summary>
    public bool IsBare => IsShy && bare > hidden / 2;

    public void Add(TargetObject[] friends)
    {
        if (target.IsDead || target.IsAway) return;
        var at = target.transCenter.Position;
        var now = Vector3.Normalize(at - eye);
        first ??= Place(at);
        steps++;
        bool isSeen = Place(at) is { X: > 0 and < 640, Y: > 60 and < 1136 } && target.targetCtrl!.colliders.Exists(p =>
            Physics.Ray(eye, p.collider.Bounds.Centre - eye, 300, out var hit) && target.FindCollider(hit.Collider));
        if (isSeen) Measure(at);
        if (isSeen && before is { } last && Angle(now, last) is < 1 and var turn) (way, watched) = (way + turn, watched + 1);     // else it has jumped
        before = isSeen ? now : null;
        seen = isSeen ? seen + Time.Step : 0;
        Longest = Math.Max(Longest, seen);
        if (!isSeen)
        {
            hidden++;
            if (Physics.Ray(eye, at - eye, 300, out var wall) && target.targetCtrl!.colliders.Min(p => p.collider.Bounds.Low.Z) is var front
                && front > wall.Point.Z && front < wall.Point.Z + Behind) bare++;
        }
        if (!isSeen) return;
        foreach (var friend in friends)
        {
            var body = friend.targetCtrl!.colliders[0].collider.Bounds;
            if (!Physics.Ray(eye, body.Centre - eye, 300, out var front) || !friend.FindCollider(front.Collider)) continue;
            var close = Vector3.Clamp(eye + now * (body.Centre.Z - eye.Z) / now.Z, body.Low, body.High);
            Guard = Math.Min(Guard, Angle(now, Vector3.Normalize(close - eye)));
        }
    }

    /// <summary>What it stands in, neither carried by that nor beside it on the same thing.</summary>
    public string? Inside(List<TargetObject> others)
    {
        if (seen == 0) return null;
        var body = target.targetCtrl!.colliders[0].collider.Bounds;
        var size = body.Size;
        int count = Physics.Overlap(body.Centre, body.Centre, Math.Min(size.X, size.Y) * .3f, near);
        foreach (var collider in near.AsSpan(0, count))
            foreach (var other in others)
                if (other != target && other != target.FatherObj && other.FatherObj != target && collider.Node.IsBelow(other.m_objShape)
                    && !target.m_objShape.IsBelow(other.m_objShape))
                    return $"{target.m_targetData.ResourceName} in {other.m_targetData.ResourceName}";
        return null;
    }

    Vector2 Place(Vector3 at) => new(320 + lens * at.X / (at.Z - eye.Z), 568 + lens * (1.012f * (eye.Y - at.Y) / (at.Z - eye.Z) - .152f));

    // By the area of all that pays as an ordinary hit does.
    void Measure(Vector3 at)
    {
        var parts = target.targetCtrl!.colliders;
        int ordinary = Math.Min(10, parts.Max(p => p.score));
        float area = parts.Where(p => p.score >= ordinary).Select(p => p.collider.Bounds.Size).Sum(size => size.X * size.Y);
        depth += at.Z - eye.Z;
        size += MathF.Sqrt(area) / Vector3.Distance(at, eye) / Angles.Degree;
    }

    static float Angle(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) / Angles.Degree;

    public override string ToString() => $"{target.m_targetData.ResourceName,-18} size {Size:0.0}  speed {Speed:0.0}  " +
        $"depth {Depth:0}  seen {Longest:0.0}  hidden {100 * hidden / Math.Max(1, steps)}%  guard {Guard:0.0}  at {first?.X:0} {first?.Y:0}";
}
