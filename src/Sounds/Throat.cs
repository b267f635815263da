namespace Sounds;

/// <summary>Voices without words: a reed for the cords, and four resonances that glide from vowel to vowel.</summary>
public static class Throat
{
    const string Vowels = "aeiouym";

    static readonly double[][] mouth =      // where the resonances of each vowel lie, for a man
    [
        [760, 1250, 2600, 3500], [480, 1850, 2550, 3500], [300, 2250, 3000, 3700], [480, 850, 2450, 3300],
        [320, 750, 2250, 3200], [600, 1450, 2450, 3400], [240, 950, 2100, 3000],
    ];
    static readonly double[] loud = [1, .8, .55, .35], narrow = [7, 10, 13, 14];

    /// <summary>
    /// A call. Vowels such as "uai" melt into each other; size 1 is a man, 1.3 a child; breath and rough run from 0 to 1.
    /// </summary>
    public static Wave Call(
        Dice r, double seconds, Func<double, double> hz, string vowels, double size = 1.2, double breath = .1, double rough = 0)
    {
        var shake = Curve.Drift(r, seconds, -1, 1, (int)(seconds * 14) + 1);
        var creak = Curve.Drift(r, seconds, 0, 1, (int)(seconds * 45) + 1);
        var cords = Make.Buzz(seconds, t => hz(t) * (1 + .012 * shake(t) + .2 * rough * (creak(t) - .5)))
            .Low(900 * size, .5)
            .Shape(t => 1 - rough * .8 * creak(t));
        cords.Mix(Make.Hiss(r, seconds).High(700), 0, .25 * breath);

        var wave = new Wave(seconds);
        for (int n = 0; n < loud.Length; n++)
        {
            int resonance = n;
            wave.Mix(cords.Copy().Band(t => size * Place(vowels, resonance, t / seconds), narrow[n]), 0, loud[n]);
        }
        return wave.Mix(cords.Low(300 * size), 0, .15).Low(6500);
    }

    static double Place(string vowels, int resonance, double part)
    {
        double at = Math.Clamp(part, 0, .999) * (vowels.Length - 1), into = at - (int)at;
        double from = mouth[Vowels.IndexOf(vowels[(int)at])][resonance];
        double to = mouth[Vowels.IndexOf(vowels[Math.Min((int)at + 1, vowels.Length - 1)])][resonance];
        return from + (to - from) * into * into * (3 - 2 * into);
    }
}
