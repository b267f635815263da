/*
 * Makes a striped parachute with a crate below it as one solid, with its origin under the crate.
 * The number of gores sets the steps of the dome, the stripes and the strings, so that these stay
 * in line with each other.
 */
namespace Models;

/// <summary>What sails down from the sky.</summary>
static class Chutes
{
    public static IEnumerable<Model> All =>
    [
        new("parachute", Kind.Hanging, () => Parachute()),
    ];

    const int Gores = 8;
    const float Wide = .62f, Edge = 1.18f, Top = 1.62f;

    /// <summary>A crate below a striped parachute. It stands on the crate.</summary>
    public static Solid Parachute()
    {
        (float, float)[] dome =
        [
            (Wide, Edge), (Wide * .93f, Edge + .15f), (Wide * .72f, Edge + .31f), (Wide * .4f, Edge + .41f), (.06f, Top), (0, Top),
        ];
        // The lining is the dome slightly smaller and lower, in reverse, so the profile goes out
        // along the inside and back along the outside as one thin shell.
        var lining = dome.Select(static p => (p.Item1 * .97f, p.Item2 - .012f)).Reverse();
        var silk = Lathe(Gores * 4, 0, [.. lining, .. dome]).Felt(Sun, .3f).Where(static p => Gore(p) % 2 == 0, Red);
        for (int i = 0; i < Gores; i++)
        {
            // Strings use the same angles at which Gore changes its number, so they meet the silk
            // at the seams.
            var way = P(MathF.Sin(i * MathF.Tau / Gores), 0, MathF.Cos(i * MathF.Tau / Gores));
            silk.Add(Tube(.007f, .007f, 4, 0, way * Wide * .97f + P(0, Edge, 0), way * .12f + P(0, .44f, 0)).Paint(Cream));
        }
        return silk.Add(Ball(.05f, 10).Move(0, Top, 0).Metal(Brass), Box(.42f, .38f, .42f, .03f).Move(0, .19f, 0).Wood(Oak),
            Box(.44f, .07f, .44f, .02f).Move(0, .2f, 0).Paint(Teal), Star(.1f, .03f).Move(0, .2f, .22f).Paint(Sun));
    }

    /// <summary>
    /// Adding 1 keeps the value positive, from 4 to 12; otherwise the cast would round towards 0
    /// from both sides and make one gore twice as wide. The stripes need an even count.
    /// </summary>
    static int Gore(Vector3 p) => (int)((MathF.Atan2(p.X, p.Z) / MathF.Tau + 1) * Gores);
}
