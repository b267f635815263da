using Engine;
using vettle;

namespace Workbench;

/// <summary>One thing that a level promises, and what it has. What takes time to tell is not sure at once.</summary>
/// <param name="Target">The one that is farthest from it; none where all count together.</param>
public readonly record struct Measure(string What, float Promised, float Found, bool IsKept, bool IsSure, TargetObject? Target = null);

/// <summary>Watches a wave and tells whether it keeps what the line "promise" of its level says.</summary>
public sealed class Survey
{
    const float Still = .1f, Glance = 2, Pace = 3;      // degrees a second, seconds, units
    const float Least = 8;                              // pixels of a target in the smallest window
    const float Watch = 30;                             // seconds
    const int Between = 6;                              // steps from one look for what stands in something else to the next

    readonly TargetManager targets;
    readonly int wave;
    readonly string[] promise;
    readonly bool isRifle;
    readonly TargetObject[] friends;
    readonly Look[] looks;
    readonly Dictionary<string, int> crossed = [];
    int steps;                                          // counted here: late in a run, the clock is too coarse to tell the same again
    float left;

    public Survey(TargetManager targets, int level, int wave, string[] promise)
    {
        (this.targets, this.wave, this.promise) = (targets, wave, promise);
        isRifle = TableData.Now.GetLevelByID(level)!.fittedWeapon == (int)Global.WeaponType.Riflt;
        friends = [.. targets.GetRoundTargets(wave).Where(static t => t.IsFriend)];
        looks = [.. targets.foundRealTarget(wave)
            .Where(static t => !t.IsFriend && t.getWorldPos().Z > 0 && !TargetManager.IsKeyTarget(t.m_targetData.ResourceName))
            .Select(t => new Look(t, targets.Battle.transTarget))];
    }

    float Passed => steps * Time.Step;

    /// <summary>It has seen enough, or there is nothing left to see.</summary>
    public bool IsOver => left > 0 || Passed >= Watch;

    /// <summary>Looks once. Nothing changes after the end.</summary>
    public void Step()
    {
        if (IsOver) return;
        foreach (var look in looks) look.Add(friends);
        if (steps % Between == 0)
            foreach (var look in looks) if (look.Inside(targets.GetRoundTargets(wave)) is { } other) crossed[other] = crossed.GetValueOrDefault(other) + 1;
        steps++;
        if (Array.TrueForAll(looks, static l => l.Target.IsDead)) left = Passed;
    }

    public List<Measure> Measures()
    {
        var all = new List<Measure>();
        if (looks.Length == 0) return all;
        var (size, speed, window, near, far, guard) =
            (Promised("size"), Promised("speed"), Promised("window"), Promised("near"), Promised("far"), Promised("guard"));
        Look[] seen = [.. looks.Where(static l => l.Longest > 0)], standing = [.. seen.Where(static l => l.Stands)], moving = [.. seen.Where(static l => l.Speed > Still)];
        float sizes = Mean(standing.Select(static l => l.Size)), speeds = Mean(moving.Select(static l => l.Speed));
        float shows = Mean(looks.Where(static l => l.IsShy).Select(static l => l.Longest));
        float glance = isRifle ? Glance : 1;
        Look briefest = looks.MinBy(static l => l.Longest)!, smallest = looks.MinBy(static l => l.Pixels)!, closest = looks.MinBy(static l => l.Guard)!;
        Look farthest = looks.MaxBy(static l => l.Depth)!, lowest = looks.MaxBy(static l => l.Low)!;
        int handy = looks.Count(static l => l.IsHandy);
        Keeps(briefest.Longest > glance, "seconds in sight", glance, briefest.Longest, briefest, takesTime: true);
        Keeps(IsAbout(sizes, size), "average size", size, sizes);
        if (standing.MinBy(static l => l.Size) is { } least) Keeps(least.Size > size * .6f, "no size below", size * .6f, least.Size, least);
        Keeps(smallest.Pixels >= Least, "pixels in a small window", Least, smallest.Pixels, smallest);
        if (isRifle && window > 0) Keeps(IsAbout(shows, window), "window", window, shows, takesTime: true);
        else Keeps(speed == 0 ? moving.Length == 0 : IsAbout(speeds, speed, isRifle ? 1.33f : 1.6f), "speed", speed, speeds, takesTime: true);
        if (!isRifle && window > 0) Keeps(left > window * .6f && left < window + 1.5f, "to be gone after", window, left, takesTime: true);
        if (seen.MinBy(static l => l.Depth) is { } nearest) Keeps(nearest.Depth > near - Pace, "nothing nearer than", near, nearest.Depth, nearest);
        Keeps(farthest.Depth < far + Pace, "nothing farther than", far, farthest.Depth, farthest);
        Keeps(lowest.Low < Look.Weapon, "nothing lower than", Look.Weapon, lowest.Low, lowest);
        Keeps(closest.Guard >= guard, "degrees around the friend", guard, closest.Guard, closest);
        if (isRifle && looks.FirstOrDefault(static l => l.IsBare) is { } bare) Keeps(false, "hidden from shots, too", 1, 0, bare);
        if (isRifle) Keeps(handy >= Math.Min(3, looks.Length), "targets in plain view", 3, handy);
        foreach (var (pair, times) in crossed.Where(static c => c.Value > 1)) Keeps(false, $"no {pair} for seconds:", 0, times * Between * Time.Step);
        return all;

        void Keeps(bool isKept, string what, float promised, float found, Look? of = null, bool takesTime = false) =>
            all.Add(new(what, promised, found, isKept, IsSure: isKept || IsOver || !takesTime, of?.Target));
    }

    float Promised(string what) => Array.IndexOf(promise, what) is > 0 and var at ? float.Parse(promise[at + 1]) : 0;

    static float Mean(IEnumerable<float> all) => all.DefaultIfEmpty().Average();

    static bool IsAbout(float value, float promise, float by = 1.33f) => value > promise / by && value < promise * by;

    public override string ToString() => $"    {string.Join("\n    ", looks.AsEnumerable())}" + (left > 0 ? $"\n    gone after {left:0.0} s" : "");
}
