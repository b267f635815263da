using System.Numerics;

namespace Engine;

/// <summary>What a clip does at its end: stops, begins again, goes back and forth, or holds its last pose and counts as playing.</summary>
public enum Wrap : byte { Once, Loop, PingPong, Hold }

/// <summary>What of a node a track moves. Angles are degrees and count in full; an attitude is a quaternion.</summary>
public enum ClipTarget : byte { At, X, Y, Z, Turn, Pitch, Yaw, Roll, Attitude, Scale, Shown, Field }

/// <summary>One thing that a clip moves: of the node at a path below the player (empty: the player's own), the target.</summary>
public sealed record ClipTrack(string Path, ClipTarget Target, Curve Curve)
{
    /// <summary>The component and its public field or property, when that is the target.</summary>
    internal Member? Member { get; init; }

    /// <summary>Texts and resources, if the field holds such; the curve tells their places.</summary>
    internal object?[]? Things { get; init; }
}

/// <summary>A call of a public method of the components beside the player, when the clip passes a time.</summary>
public sealed record ClipMark(float Time, string Method, string? Argument = null);

/// <summary>A movement: tracks along a time, and calls at marked times. Its length is known without playing it.</summary>
public sealed class ClipData
{
    const int Fine = short.MaxValue;

    /// <summary>The last part of its path.</summary>
    public string Name { get; init; } = "";
    public required float Length { get; init; }
    public Wrap Wrap { get; init; }

    /// <summary>The moment with which it is played first, so that a loop can begin where it tells most.</summary>
    public float Begin { get; init; }
    public ClipTrack[] Tracks { get; init; } = [];
    public ClipMark[] Marks { get; init; } = [];

    /// <summary>Somebody wrote it for one tree, and hears of what that lacks. Movements of figures fit many, tail or no tail.</summary>
    internal bool IsWritten { get; init; }

    /// <summary>The clip that a layout or machine means by "path" or "name=path", and the name that it goes by there.</summary>
    internal static (string Name, ClipData? Clip) Find(string text)
    {
        int sign = text.IndexOf('=');
        var clip = Resources.Load<ClipData>(text[(sign + 1)..]);
        return (sign < 0 ? clip?.Name ?? text : text[..sign], clip);
    }

    /// <summary>The moment of the clip that is shown after some time, which may lie before its start or beyond its end.</summary>
    internal float PoseTime(float time, Wrap wrap)
    {
        if (Length <= 0) return 0;
        float into = wrap switch { Wrap.Loop => time % Length, Wrap.PingPong => time % (2 * Length), _ => Math.Clamp(time, 0, Length) };
        if (into < 0) into += wrap == Wrap.Loop ? Length : 2 * Length;
        return into > Length ? 2 * Length - into : into;
    }

    /// <summary>What repeats for days begins anew in time, between two steps: large numbers have no room for small steps.</summary>
    internal float Renew(float time, Wrap wrap)
    {
        const float Long = 600;
        if (wrap is Wrap.Once or Wrap.Hold || Length <= 0 || MathF.Abs(time) < Long + 4 * Length) return time;
        return time % (2 * Length) + 2 * Length * MathF.Sign(time);
    }

    internal static string LastOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>The compact form of a clip whose tracks are sampled poses.</summary>
    public byte[] ToBytes()
    {
        var stream = new MemoryStream();
        var w = new BinaryWriter(stream);
        w.Write(Length);
        w.Write((byte)Wrap);
        w.Write(Tracks.Length);
        foreach (var t in Tracks)
        {
            w.Write(t.Path);
            w.Write((byte)t.Target);
            w.Write(t.Curve.Values.Count);
            foreach (var v in t.Curve.Values)
                for (int i = 0; i < (t.Target == ClipTarget.Attitude ? 4 : 3); i++)
                    if (t.Target == ClipTarget.Attitude) w.Write((short)MathF.Round(v[i] * Fine));
                    else w.Write(v[i]);
        }
        w.Write(Marks.Length);
        foreach (var m in Marks)
        {
            w.Write(m.Time);
            w.Write(m.Method);
            w.Write(m.Argument ?? "");
        }
        return stream.ToArray();
    }

    public static ClipData FromBytes(ReadOnlySpan<byte> bytes, string path)
    {
        var r = new BinaryReader(new MemoryStream(bytes.ToArray()));
        var (length, wrap) = (r.ReadSingle(), (Wrap)r.ReadByte());
        var tracks = new ClipTrack[r.ReadInt32()];
        for (int i = 0; i < tracks.Length; i++)
        {
            var (node, target) = (r.ReadString(), (ClipTarget)r.ReadByte());
            var values = new Vector4[r.ReadInt32()];
            for (int k = 0; k < values.Length; k++)
                for (int part = 0; part < (target == ClipTarget.Attitude ? 4 : 3); part++)
                    values[k][part] = target == ClipTarget.Attitude ? r.ReadInt16() / (float)Fine : r.ReadSingle();
            tracks[i] = new(node, target, values.Length == 1 ? new Curve(values[0]) : new Curve(length, values));
        }
        var marks = new ClipMark[r.ReadInt32()];
        for (int i = 0; i < marks.Length; i++)
            marks[i] = new(r.ReadSingle(), r.ReadString(), r.ReadString() is { Length: > 0 } text ? text : null);
        return new() { Name = LastOf(path), Length = length, Wrap = wrap, Tracks = tracks, Marks = marks };
    }
}
