using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Numbers, vectors or colours along a time. As text it reads "0 .2 | .3 1 OutBack | 1 0": time, value and, if it matters, the way
/// that leads to it. A smooth way rests at turning points and flows through all others, and never swings over.
/// </summary>
public sealed class Curve
{
    readonly float[]? times;                    // none: the values lie evenly between 0 and the end
    readonly Vector4[] values;
    readonly Easing[]? ways;                    // the way to each key; none: straight

    /// <summary>Time of the last key.</summary>
    public float End { get; }

    public IReadOnlyList<Vector4> Values => values;

    /// <summary>One value that never changes.</summary>
    public Curve(Vector4 value) => values = [value];

    /// <summary>Samples that lie evenly from 0 to an end.</summary>
    public Curve(float end, Vector4[] samples) => (End, values) = (end, samples);

    public Curve(float[] times, Vector4[] values, Easing[]? ways = null)
    {
        for (int i = 1; i < times.Length; i++)
            if (times[i] < times[i - 1]) throw new FormatException($"{times[i]} comes after {times[i - 1]}");
        (this.times, this.values, this.ways, End) = (times, values, ways, times[^1]);
    }

    public float Number(float time) => At(time).X;

    public Color Colour(float time)
    {
        var v = At(time);
        return new(v.X, v.Y, v.Z, v.W);
    }

    /// <summary>The value at a time; before the first key and after the last one it rests.</summary>
    public Vector4 At(float time)
    {
        int last = values.Length - 1;
        if (last == 0 || time <= (times?[0] ?? 0)) return values[0];
        if (time >= End) return values[last];
        if (times == null)
        {
            float place = time / End * last;
            int before = Math.Min((int)place, last - 1);
            return Vector4.Lerp(values[before], values[before + 1], place - before);
        }
        int i = 1;
        while (time >= times[i]) i++;
        float k = (time - times[i - 1]) / (times[i] - times[i - 1]);
        var way = ways?[i] ?? Easing.Linear;
        var value = Vector4.Lerp(values[i - 1], values[i], way.At(k));
        if (way != Easing.Smooth) return value;
        return value + (times[i] - times[i - 1]) * k * (1 - k) * ((1 - k) * Slope(i - 1) - k * Slope(i));
    }

    /// <summary>How steeply a smooth curve passes a key: not at all where it turns, else between the slopes of both sides.</summary>
    Vector4 Slope(int i)
    {
        if (i == 0 || i == values.Length - 1 || times![i] == times[i - 1] || times[i + 1] == times[i]) return default;
        var a = (values[i] - values[i - 1]) / (times[i] - times[i - 1]);
        var b = (values[i + 1] - values[i]) / (times[i + 1] - times[i]);
        static float Between(float a, float b) => a * b <= 0 ? 0 : 2 * a * b / (a + b);
        return new(Between(a.X, b.X), Between(a.Y, b.Y), Between(a.Z, b.Z), Between(a.W, b.W));
    }

    // ---------------------------------------------------------------- as text

    /// <summary>Reads keys of numbers or colours, as the first value shows; throws <see cref="FormatException"/>.</summary>
    public static Curve Parse(string text) =>
        Parse(text, static value => value[0] == '#' ? Color.Parse(value).ToVector() : Numbers(value), Easing.Smooth);

    internal static Curve Parse(string text, Func<string, Vector4> read, Easing usual)
    {
        var keys = text.Split('|', StringSplitOptions.TrimEntries);
        var (times, values, ways) = (new float[keys.Length], new Vector4[keys.Length], new Easing[keys.Length]);
        for (int i = 0; i < keys.Length; i++)
        {
            int space = keys[i].IndexOf(' ');
            if (space < 0 || !Fields.IsNumber(keys[i].AsSpan(0, space), out times[i]))
                throw new FormatException($"a key is a time and a value, not \"{keys[i]}\"");
            string value = keys[i][(space + 1)..].Trim();
            ways[i] = usual;
            space = value.LastIndexOf(' ');
            if (usual != Easing.Hold && space > 0 && char.IsLetter(value[space + 1]))
            {
                string way = value[(space + 1)..];
                if (!Enum.TryParse(way, ignoreCase: true, out ways[i])) throw new FormatException($"there is no way {way}");
                value = value[..space].Trim();
            }
            values[i] = read(value);
        }
        return new(times, values, ways);
    }

    static Vector4 Numbers(string text)
    {
        var v = new Vector4();
        int i = 0;
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (i > 3 || !Fields.IsNumber(word, out float number))
                throw new FormatException($"{text} is not made of numbers");
            v[i++] = number;
        }
        return v;
    }
}
