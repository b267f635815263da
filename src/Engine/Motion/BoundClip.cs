using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>A clip tied to a living tree: to the nodes and components that it moves, and to the methods that it calls.</summary>
sealed class BoundClip(ClipData clip, Node top)
{
    struct Target
    {
        public Node? Node, Parent;
        public Component? Part;             // whose field is moved
        public object? Box;                 // for values made of numbers
        public Vector4 From;                // where a cross-fade began
    }

    readonly record struct Call(int Mark, Component Target, MethodInfo Method, object?[] Arguments);

    readonly Target[] targets = new Target[clip.Tracks.Length];
    readonly List<Call> calls = [];
    int searches;                           // a model's parts may come to life after the first pose
    int partsThen = -1;                     // components beside the player when the calls were looked up
    bool isFresh = true;                    // tracks that never change are written once

    public ClipData Clip => clip;

    /// <summary>Everything that it moves has been looked for.</summary>
    public bool IsWhole => searches >= 2;

    // ---------------------------------------------------------------- poses

    /// <summary>From now on the clip is the one that counts; it is joined to whatever it finds.</summary>
    public void Begin(bool fades)
    {
        isFresh = true;
        if (!fades) return;
        if (!IsWhole) Search();
        for (int i = 0; i < targets.Length; i++) if (IsThere(i)) targets[i].From = Read(i);
    }

    /// <summary>Takes the pose of a time; a share below 1 is on the way there from where the cross-fade began.</summary>
    public void Pose(float time, float share = 1, bool movesTop = true)
    {
        if (!IsWhole) Search();
        for (int i = 0; i < targets.Length; i++)
        {
            var track = clip.Tracks[i];
            if (!isFresh && track.Curve.Values.Count == 1 || !IsThere(i) || !movesTop && targets[i].Node == top) continue;
            var value = track.Curve.At(time);
            Write(i, share < 1 && track.Things == null ? Between(track.Target, targets[i].From, value, share) : value);
        }
        if (share >= 1 && IsWhole) isFresh = false;
    }

    void Search()
    {
        searches++;
        for (int i = 0; i < targets.Length; i++)
        {
            ref var t = ref targets[i];
            var track = clip.Tracks[i];
            if (t.Node != null) continue;
            t.Node = Below(track.Path);
            if (t.Node == null && IsWhole && clip.IsWritten)
                Log.Once($"The clip {clip.Name} moves {track.Path}, which {top} doesn't have.");
            if (t.Node == null || track.Member is not { } member) continue;
            foreach (var c in t.Node.Components) if (member.Owner.IsInstanceOfType(c)) t.Part ??= c;
            if (t.Part == null) Log.Once($"The clip {clip.Name} moves {member.Owner.Name}, which {t.Node} doesn't have.");
            t.Box = member.Box();
        }
        for (int i = 0; i < targets.Length; i++) targets[i].Parent = targets[i].Node?.Parent;
    }

    /// <summary>By its whole path, or by one whose first step lies anywhere below.</summary>
    Node? Below(string path)
    {
        if (path == "") return top;
        int slash = path.IndexOf('/');
        return top.Find(path) ?? (slash < 0 ? top.FindDeep(path) : top.FindDeep(path[..slash])?.Find(path[(slash + 1)..]));
    }

    /// <summary>What has come off the model, or is gone, belongs to the clip no more.</summary>
    bool IsThere(int i)
    {
        ref var t = ref targets[i];
        if (t.Node is null or { IsGone: true } || t.Node != top && t.Node.Parent != t.Parent) return false;
        return clip.Tracks[i].Member == null || t.Part is { IsGone: false };
    }

    static Vector4 Between(ClipTarget target, Vector4 from, Vector4 to, float share)
    {
        switch (target)
        {
            case ClipTarget.Shown:
                return to;
            case ClipTarget.Attitude:
                return Vector4.Lerp(Vector4.Dot(from, to) < 0 ? -from : from, to, share);
            case ClipTarget.Turn or ClipTarget.Pitch or ClipTarget.Yaw or ClipTarget.Roll:
                var way = to - from;
                static float Short(float angle) => MathF.IEEERemainder(angle, 360);
                return from + new Vector4(Short(way.X), Short(way.Y), Short(way.Z), 0) * share;
            default:
                return Vector4.Lerp(from, to, share);
        }
    }

    Vector4 Read(int i)
    {
        var node = targets[i].Node!;
        var q = node.LocalRotation;
        return clip.Tracks[i].Target switch
        {
            ClipTarget.At => new(node.LocalPosition, 0),
            ClipTarget.X => new(node.LocalPosition.X),
            ClipTarget.Y => new(node.LocalPosition.Y),
            ClipTarget.Z => new(node.LocalPosition.Z),
            ClipTarget.Turn => new(node.LocalAngles, 0),
            ClipTarget.Pitch => new(node.LocalAngles.X),
            ClipTarget.Yaw => new(node.LocalAngles.Y),
            ClipTarget.Roll => new(node.LocalAngles.Z),
            ClipTarget.Attitude => new(q.X, q.Y, q.Z, q.W),
            ClipTarget.Scale => new(node.LocalScale, 0),
            ClipTarget.Field => Member.Numbers(clip.Tracks[i].Member!.Get(targets[i].Part!)),
            _ => default,
        };
    }

    void Write(int i, Vector4 v)
    {
        ref var t = ref targets[i];
        var node = t.Node!;
        switch (clip.Tracks[i].Target)
        {
            case ClipTarget.At: node.LocalPosition = v.AsVector3(); break;
            case ClipTarget.X: node.LocalPosition = node.LocalPosition with { X = v.X }; break;
            case ClipTarget.Y: node.LocalPosition = node.LocalPosition with { Y = v.X }; break;
            case ClipTarget.Z: node.LocalPosition = node.LocalPosition with { Z = v.X }; break;
            case ClipTarget.Turn: node.LocalAngles = v.AsVector3(); break;
            case ClipTarget.Pitch: node.LocalAngles = node.LocalAngles with { X = v.X }; break;
            case ClipTarget.Yaw: node.LocalAngles = node.LocalAngles with { Y = v.X }; break;
            case ClipTarget.Roll: node.LocalAngles = node.LocalAngles with { Z = v.X }; break;
            case ClipTarget.Attitude: node.LocalRotation = new(v.X, v.Y, v.Z, v.W); break;
            case ClipTarget.Scale: node.LocalScale = v.AsVector3(); break;
            case ClipTarget.Shown: node.Shown = v.X > .5f; break;
            case ClipTarget.Field:
                var track = clip.Tracks[i];
                if (t.Box != null) Member.Fill(t.Box, v);
                track.Member!.Set(t.Part!, track.Things != null ? track.Things[(int)v.X] : t.Box);
                break;
        }
    }

    // ---------------------------------------------------------------- calls

    /// <summary>
    /// Makes the calls whose time lies between two moments, whichever way time went. Moments count on when a clip repeats. The
    /// first one itself belongs to it only at a start.
    /// </summary>
    public void CallMarks(float from, float to, bool isStart, Wrap wrap)
    {
        if (clip.Marks.Length == 0) return;
        if (partsThen != top.Components.Count) FindMethods();
        for (int i = 0; i < calls.Count; i++)
        {
            var call = calls[i];
            float time = clip.Marks[call.Mark].Time;
            bool passes = Passes(time, from, to, isStart, wrap);
            if (wrap == Wrap.PingPong) passes |= Passes(2 * clip.Length - time, from, to, isStart, wrap);
            if (!passes || call.Target.IsGone) continue;
            try { call.Method.Invoke(call.Target, BindingFlags.DoNotWrapExceptions, null, call.Arguments, null); }
            catch (Exception e) { Log.Fault($"{call.Method.Name}, called by the clip {clip.Name} on {top}", e); }
        }
    }

    bool Passes(float time, float from, float to, bool isStart, Wrap wrap)
    {
        float period = wrap switch { Wrap.Loop => clip.Length, Wrap.PingPong => 2 * clip.Length, _ => 0 };
        float turns = period == 0 ? 0 : (to - time) / period;
        float last = time + period * (to >= from ? MathF.Floor(turns) : MathF.Ceiling(turns));     // its last turn before the end
        return isStart && last == from || (to >= from ? last > from && last <= to : last < from && last >= to);
    }

    void FindMethods()
    {
        partsThen = top.Components.Count;
        calls.Clear();
        for (int i = 0; i < clip.Marks.Length; i++)
        {
            var mark = clip.Marks[i];
            int before = calls.Count;
            foreach (var c in top.Components)
            {
                var method = c.GetType().GetMethods().Where(m => m.Name == mark.Method && m.GetParameters().Length < 2)
                    .MaxBy(m => m.GetParameters().Length == (mark.Argument == null ? 0 : 1));
                if (method == null) continue;
                try
                {
                    var arguments = method.GetParameters().Select(p => Fields.Parse(mark.Argument ?? "", p.ParameterType));
                    calls.Add(new(i, c, method, [.. arguments]));
                }
                catch (FormatException e) { Log.Once($"The clip {clip.Name} can't call {mark.Method} on {top}: {e.Message}"); }
            }
            if (calls.Count == before && clip.IsWritten) Log.Once($"The clip {clip.Name} calls {mark.Method}, which nothing on {top} has.");
        }
    }
}
