/*
 * Makes autumn props, from straw and gourds to a hanging garland; the tree is borrowed from Spring
 * with other colours. Small builders such as Sheaf and Gourd make one piece around its own origin,
 * and the Toy methods size, turn and place copies of it. Variation comes from fixed seeds and
 * index arithmetic, so a build repeats exactly.
 */
namespace Models;

/// <summary>What autumn has brought in. Its gourds are pale and small: pumpkins to shoot at are neither.</summary>
static class Harvest
{
    public static IEnumerable<Model> All =>
    [
        new("sheaves", Kind.Thing, Sheaves),
        new("gourds", Kind.Thing, Gourds),
        new("autumn-tree", Kind.Thing, () => Spring.Tree("#cc8a4e", "#dcb468", "#b0664a")),
        new("corn-garland", Kind.Hanging, Garland),
    ];

    const string Straw = "#e2c384", Husk = "#cfb26a";

    /// <summary>Three sheaves that lean on each other.</summary>
    static Toy Sheaves()
    {
        var s = new Solid();
        // Seeds 3, 4 and 5 give different ears. The outer two are rolled by -9 and 9 degrees; the
        // middle one stays upright and stands further back.
        for (int i = 0; i < 3; i++) s.Add(Sheaf(i + 3).Size(1 - i * .07f).Turn(i * 50, 0, (i - 1) * 9)
            .Move((1 - i) * .36f, 0, i == 1 ? -.16f : .06f));
        return s;
    }

    static Solid Sheaf(int seed)
    {
        var random = new Random(seed);
        var s = Lathe(14, .02f, (0, 0), (.24f, 0), (.11f, .5f), (.2f, .86f), (0, .92f)).Felt(Straw)
            .Add(Ringlet(.115f, .026f, 14, 5).Turn(0, 90).Move(0, .5f, 0).Felt("#9a6b45"));
        for (int i = 0; i < 20; i++)
        {
            // A step of 2.4 radians is close to the golden angle, and the square root spreads the
            // stalks evenly over the area instead of crowding the middle.
            float a = i * 2.4f, r = .2f * MathF.Sqrt(i / 20f), high = 1 + .2f * random.NextSingle();
            var head = P(r * 1.7f * MathF.Sin(a), high, r * 1.7f * MathF.Cos(a));
            s.Add(Limb(P(r * MathF.Sin(a), .84f, r * MathF.Cos(a)), head, .012f, .026f, 4).Felt(Husk));
        }
        // Nothing below the binding at .5 moves; an ear at 1.2 sways by .028.
        return s.Sways(p => .04f * MathF.Max(0, p.Y - .5f));
    }

    /// <summary>A bale of straw with gourds on it and before it.</summary>
    static Toy Gourds()
    {
        // The bale's top is at .46, the Y of the gourds that lie on it. The straps are .015 larger
        // than the bale, so they show on its faces.
        var s = Box(1.1f, .46f, .56f, .06f).Move(0, .23f, 0).Felt(Straw)
            .Add(Box(.03f, .475f, .575f, .01f).Move(.26f, .23f, 0).Felt("#9a6b45").Mirror());
        (float X, float Y, float Z, float Size, string Colour)[] all =
            [(-.28f, .46f, 0, .8f, "#efe3cb"), (.1f, .46f, .04f, .62f, "#c9cfae"), (.4f, .46f, -.04f, .5f, "#dfb98a"),
            (.5f, 0, .46f, .72f, "#e6cfa6"), (-.62f, 0, .4f, .56f, "#b9c3a6"),
                (-.2f, 0, .46f, .42f, "#dfb98a")];
        foreach (var g in all) s.Add(Gourd(g.Colour).Size(g.Size).Turn(g.X * 200).Move(g.X, g.Y, g.Z));
        return s.Size(.85f);
    }

    /// <summary>
    /// At i = 8 the float sine of pi is slightly below zero, and a fractional power of that would
    /// be NaN; Max keeps the tip on the axis. The Bend makes eight ribs, as |cos 4a| peaks eight
    /// times in a turn, and the stalk joins later to stay smooth.
    /// </summary>
    static Solid Gourd(string colour) => Lathe(18, 0, [.. Enumerable.Range(0, 9).Select(i => i * MathF.PI / 8)
            .Select(a => (.27f * MathF.Pow(MathF.Max(0, MathF.Sin(a)), .8f), .19f - .19f * MathF.Cos(a)))])
        .Bend(p => p * P(1, 1, 1) * (.92f + .08f * MathF.Abs(MathF.Cos(MathF.Atan2(p.X, p.Z) * 4)))).Felt(colour)
        .Add(Limb(P(0, .34f, 0), P(.04f, .46f, 0), .03f, .02f, 6).Felt("#8a8a5c"));

    /// <summary>Ten metres of rope with bundles of corn and leaves, middle at the origin.</summary>
    static Toy Garland()
    {
        const int bundles = 11;
        var at = Fair.Rope(P(-5, 0, 0), P(5, 0, 0), .7f);
        var s = Tube(.03f, .03f, 5, .5f, [.. Enumerable.Range(0, 17).Select(i => at(i / 16f))]).Felt("#a9854f");
        string[] leaves = ["#c98f5c", "#d9b574", "#a9664e"];
        for (int i = 0; i < bundles; i++)
        {
            // The half step centres bundles in their shares of the rope, so none hangs at an end:
            // t runs from 1/22 to 21/22.
            var p = at((i + .5f) / bundles);
            for (int k = 0; k < 3; k++)
                s.Add(Cut([new(0, 0), new(.1f, -.16f), new(0, -.42f), new(-.1f, -.16f)], .02f, .006f).Turn(k * 60, 0, (k - 1) * 34).Move(p)
                    .Felt(leaves[(i + k) % 3]));
            s.Add(Limb(p - P(0, .1f, 0), p - P(0, .36f, 0), .06f, .035f, 8).Felt("#e6c878"));
        }
        return s.Sways(p => .1f);
    }
}
