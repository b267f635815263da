namespace Models;

/// <summary>Brings movements into the form that the game plays: tracks for the joints, in the left-handed space of the game.</summary>
public static class Sampler
{
    const float Rate = 30, Size = 5;        // samples a second; units of the game for a metre

    /// <summary>Samples movements of one toy. What one of them moves away from its place, all of them put where it belongs.</summary>
    public static IEnumerable<ClipData> Sample(IEnumerable<Movement> movements)
    {
        var sampled = movements.Select(m => (Movement: m, Toy: Detail.Begin(.1f, m.Who)))
            .Select(m => (m.Movement, m.Toy, Poses: Poses(m.Movement, m.Toy))).ToArray();
        var toy = sampled[0].Toy;
        var joints = Enumerable.Range(0, toy.Joints.Count).ToArray();
        bool[] shifts = [.. joints.Select(j => sampled.Any(m => m.Poses.Any(p => p[j].At != toy.Joints[j].At)))];
        bool[] grows = [.. joints.Select(j => sampled.Any(m => m.Poses.Any(p => p[j].Size != Vector3.One)))];
        foreach (var (movement, _, poses) in sampled)
        {
            var tracks = new List<ClipTrack>();
            foreach (int j in joints)
            {
                string path = PathOf(toy, j);
                tracks.Add(new(path, ClipTarget.Attitude, Turns([.. poses.Select(p => p[j].Turn)], movement.Length)));
                if (shifts[j]) tracks.Add(new(path, ClipTarget.At, Vectors([.. poses.Select(p => ToGame(p[j].At))], movement.Length)));
                if (grows[j]) tracks.Add(new(path, ClipTarget.Scale, Vectors([.. poses.Select(p => p[j].Size)], movement.Length)));
            }
            yield return new()
            {
                Name = movement.Name, Length = movement.Length, Wrap = movement.Loops ? Wrap.Loop : Wrap.Once, Tracks = [.. tracks],
                Marks = movement.Marks,
            };
        }
    }

    static (Vector3 At, Quaternion Turn, Vector3 Size)[][] Poses(Movement movement, Toy toy)
    {
        int last = Math.Max(1, (int)MathF.Round(movement.Length * Rate));
        return [.. Enumerable.Range(0, last + 1)
            .Select(i => Local(toy, movement.At(toy, movement.Loops && i == last ? 0 : movement.Length * i / last)))];
    }

    /// <summary>Place, attitude and size of each joint in its parent.</summary>
    static (Vector3 At, Quaternion Turn, Vector3 Size)[] Local(Toy toy, Pose pose) => [.. toy.Joints.Select(joint =>
    {
        var (turn, shift, size) = pose[joint.Name];
        return (joint.At + shift, turn, size);
    })];

    static string PathOf(Toy toy, int joint)
    {
        var j = toy.Joints[joint];
        return j.Parent < 0 ? j.Name : $"{PathOf(toy, j.Parent)}/{j.Name}";
    }

    static Vector3 ToGame(Vector3 p) => new Vector3(p.X, p.Y, -p.Z) * Size;

    static Curve Vectors(Vector3[] values, float length) =>
        values.All(v => (v - values[0]).Length() < 1e-4f) ? new(new Vector4(values[0], 0))
            : new(length, [.. values.Select(v => new Vector4(v, 0))]);

    static Curve Turns(Quaternion[] turns, float length)
    {
        var values = new Vector4[turns.Length];
        for (int i = 0; i < turns.Length; i++)
        {
            var q = Quaternion.Normalize(turns[i]);
            values[i] = new(-q.X, -q.Y, q.Z, q.W);                                               // seen in the mirror
            if (i > 0 && Vector4.Dot(values[i - 1], values[i]) < 0) values[i] = -values[i];     // the same turn, by the short way
        }
        return values.All(v => (v - values[0]).Length() < 1e-4f) ? new(values[0]) : new(length, values);
    }
}
