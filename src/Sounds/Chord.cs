namespace Sounds;

/// <summary>Pitches in half tones: c4 is 60, a4 is 69 and sounds at 440 Hz.</summary>
public static class Pitch
{
    const string Letters = "c d ef g a b";
    static readonly string[] names = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];

    /// <summary>A note by its name: letter, # or b, octave ("bb4").</summary>
    public static int Of(string name)
    {
        int letter = name.Length is 2 or 3 ? Letters.IndexOf(char.ToLowerInvariant(name[0])) : -1;
        if (letter < 0 || !char.IsAsciiDigit(name[^1]) || name.Length == 3 && name[1] is not ('#' or 'b'))
            throw new FormatException($"{name} is no note");
        return 12 * (name[^1] - '0' + 1) + letter + (name.Length < 3 ? 0 : name[1] == '#' ? 1 : -1);
    }

    public static string Name(int pitch) => names[pitch % 12] + (pitch / 12 - 1);
    public static double Hz(int pitch) => 440 * Math.Pow(2, (pitch - 69) / 12.0);
    public static double Hz(string name) => Hz(Of(name));
}

/// <summary>A chord as the band plays it: its tones (0 to 11), one bass note and three voices above.</summary>
public sealed record Chord(string Name, double Beat, int[] Tones, int Bass, int[] Voices)
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["M7"] = [0, 4, 7, 11], ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9], ["sus"] = [0, 5, 7], ["7sus"] = [0, 5, 7, 10],
        ["o"] = [0, 3, 6], ["o7"] = [0, 3, 6, 9], ["h7"] = [0, 3, 6, 10],
    };

    /// <summary>The fifth that the bass alternates with.</summary>
    public int Fifth
    {
        get
        {
            int want = Tones[Bass % 12 == Tones[2] ? 0 : 2], low = Bass - (Bass - want % 12 + 120) % 12;
            return low >= 28 ? low : low + 12;
        }
    }

    /// <summary>
    /// Voices a chord such as "Gm7/Bb" after the last one. The bass stays near its last note; the three upper voices take the
    /// shortest way that keeps third and seventh and avoids parallels.
    /// </summary>
    public static Chord After(Chord? last, string name, double beat)
    {
        string[] parts = name.Split('/');
        int cut = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        int root = Pitch.Of(parts[0][..cut] + "4") % 12, low = parts.Length > 1 ? Pitch.Of(parts[1] + "4") % 12 : root;
        if (!kinds.TryGetValue(parts[0][cut..], out int[]? kind)) throw new FormatException($"{name} is no chord");
        int[] tones = [.. kind.Select(k => (root + k) % 12)];
        int bass = Enumerable.Range(31, 15).Where(p => p % 12 == low).MinBy(p => Math.Abs(p - (last?.Bass ?? 38)) + .3 * Math.Abs(p - 38));

        int[] best = [];
        double least = double.MaxValue;
        for (int a = 53; a < 68; a++)
            for (int b = a + 2; b < a + 10; b++)
                for (int c = b + 2; c < Math.Min(b + 10, 75); c++)
                {
                    int[] voices = [a, b, c];
                    double cost = Cost(voices, tones, bass, last);
                    if (cost < least) (least, best) = (cost, voices);
                }
        return new(name, beat, tones, bass, best);
    }

    static double Cost(int[] voices, int[] tones, int bass, Chord? last)
    {
        int[] classes = [.. voices.Select(v => v % 12)];
        if (classes.Except(tones).Any() || classes.Distinct().Count() < 3) return double.MaxValue;
        int low = bass % 12, root = tones[0], third = tones[1], fifth = tones[2];
        double cost = Math.Abs(voices.Sum() - 189) * .12;                                   // 189: all three around c4
        if (!classes.Contains(third) && low != third) cost += 20;
        if (tones.Length > 3 && !classes.Contains(tones[3])) cost += 12;
        if (low != root && low != fifth && classes.Contains(low)) cost += 8;                // a doubled third
        if (!classes.Contains(root) && low != root) cost += 6;
        if (last == null) return cost;
        for (int i = 0; i < 3; i++)
        {
            int apart = (voices[i] - bass) % 12, before = (last.Voices[i] - last.Bass) % 12;
            cost += Math.Abs(voices[i] - last.Voices[i]);
            if (apart is 0 or 7 && before == apart && (voices[i] - last.Voices[i]) * (bass - last.Bass) > 0) cost += 15;
        }
        return cost;
    }
}
