namespace Sounds;

/// <summary>
/// What a thing is made of: its modes as multiples of the lowest, how long that one rings, how much faster the high ones
/// die (0 glass and steel, 1 and more wood), and how much softer they are.
/// </summary>
public sealed record Body(double Ring, double Damp, double Tilt, params double[] Modes)
{
    public static readonly Body
        Glass = new(.42, .35, .2, 1, 2.32, 3.1, 4.25, 5.4, 6.63, 8.1),
        Porcelain = new(.2, .5, .3, 1, 1.63, 2.41, 3.36, 4.2, 5.6, 7.3),
        Tin = new(.16, .3, .1, 1, 1.27, 1.71, 2.08, 2.63, 3.21, 3.9, 4.7, 5.9, 7.2, 8.8, 10.9, 13.1, 15.8),
        Steel = new(1.5, .75, .35, 1, 1.73, 2.33, 3.91, 4.11, 6.3, 7.1, 9.4, 11.2, 13.9, 17),
        Brass = new(.9, .5, .4, 1, 2.1, 2.76, 4.05, 5.4, 7.6),
        Wood = new(.11, 1, .5, 1, 1.58, 2.24, 2.92, 3.48, 4.6, 6.1),
        Stone = new(.035, .6, .1, 1, 1.47, 2.09, 2.56, 3.3, 4.4, 5.9),
        Chime = new(1.6, .9, .9, 1, 2.756, 5.404, 8.93),
        Marimba = new(.75, 1.1, 1.1, 1, 3.98, 9.9),
        Skin = new(.3, .9, .7, 1, 1.59, 2.14, 2.3, 2.65, 2.92);

    /// <summary>
    /// Strikes it. Hard runs from 0 (felt) to 1 (steel); where it is hit decides by chance how loud each mode is.
    /// </summary>
    public Wave Strike(Dice r, double hz, double hard = .8, double ring = 1, double detune = .015)
    {
        var wave = new Wave();
        double touch = .0001 + .004 * Math.Pow(1 - hard, 2);
        foreach (double mode in Modes)
        {
            bool lowest = mode == 1;
            double f = hz * (lowest ? 1 : r.Near(mode, detune)), x = f * touch, reach = 1 / (1 + 4 * x * x);
            double gain = Math.Pow(mode, -Tilt) * reach * (lowest ? 1 : r.Range(.35, 1));
            wave.Ping(0, f, Ring * ring * Math.Pow(mode, -Damp), gain, touch);
        }
        return wave;
    }
}
