/*
 * Models a rifle overgrown by a pea plant, in a starting form and four additions. Growth pairs
 * each later builder with a name, in order; First changes only the muzzle and leaves the rest of
 * Rifle.Make at its defaults. The shapes come from formulas: Leaf serves Sprout, Hung shapes the
 * layers of Blossom, and Pods and Snail lay rings or tubes along computed points. Details that lie
 * on a bent surface pass through the same formula as that surface, so that both stay together.
 */
using static Models.Growth;

namespace Models;

/// <summary>Somebody forgot a pea in it. It sprouts, bears, blossoms, and a snail moves in that looks at the player.</summary>
static class PeaRifle
{
    const string Young = "#9bd03f", Grown = "#4f9a35", Old = "#2f7437";

    public static Growth Growth { get; } = new("gun-pea-rifle", First,
        ("stock", Sprout), ("body", Pods), ("barrel", Blossom), ("rifle", Snail));

    static Toy First() => Rifle.Make(muzzle: Along(Lathe(24, .004f, (.010f, -.05f), (.024f, -.05f), (.027f, -.035f), (.027f, .035f),
        (.022f, .052f), (.011f, .052f), (.010f, -.01f))).Metal(Brass, .22f));

    /// <summary>It grows from the origin along +Z, its face up. Its sides rise, and its tip hangs.</summary>
    static Solid Leaf(float wide, float length, string colour, float rise = .30f, float hang = .28f)
    {
        // The sides lift by rise for each unit of X, and the tip falls by hang times the length:
        // .0125 for a length of .125 and a hang of .1. The length must not be 0.
        Vector3 Bent(Vector3 at) => at with { Y = at.Y + MathF.Abs(at.X) * rise - at.Z * at.Z / length * hang };
        // The width is scaled first, from 1.25 at the stem to .70 at the tip, and then bent. The
        // vein goes through Bent too, and so follows the leaf.
        return Egg(wide / 2, .0048f, length / 2, 26).Move(0, 0, length / 2)
            .Bend(at => Bent(at with { X = at.X * (1.25f - .55f * at.Z / length) })).Felt(colour, 1)
            .Add(Tube(.0036f, .0014f, 8, 1, [.. Enumerable.Range(0, 7).Select(i => Bent(P(0, .0036f, length * (.02f + i * .15f))))])
                .Paint("#d8ee9a"));
    }

    /// <summary>Two first leaves on the comb, and a larger one on each side for the cheek.</summary>
    static Solid Sprout()
    {
        Vector3 top = P(0, .030f, .340f);
        // The side leaf has a negative rise: once it is rolled flat against the stock, its edges
        // curl towards the wood.
        return Tube(.0085f, .0064f, 12, 1, Curve(4, P(0, -.022f, .318f), P(0, .006f, .321f), top)).Paint(Young, roughness: .4f).Add(
            Leaf(.066f, .125f, Young, .2f, .1f).Turn(0, 0, -58).Turn(0, -50).Move(top),
            Leaf(.058f, .092f, Young, .2f, .1f).Turn(0, 0, 58).Turn(180, -5).Move(top),
            Leaf(.094f, .156f, Grown, -.26f, 0).Turn(0, 0, -90).Turn(0, 13).Move(.0405f, -.046f, .208f).Mirror());
    }

    /// <summary>An open one on either side, with five peas.</summary>
    static Solid Pods()
    {
        Vector3 On(float share) => P(0, -.004f + .030f * MathF.Pow(share * 2 - 1, 2), -.046f - share * .164f);
        // Inside Pods this Cut makes a ring, and hides the Cut that shapes outlines in the other
        // models.
        Ring Cut(float share, float size, Vector3 by) => new(On(share) + by, Vector3.UnitX, Vector3.UnitY, .0215f * size, .0265f * size);
        float[] sizes = [.22f, .62f, .92f, 1, 1, .92f, .62f, .16f];
        var open = P(.0078f, .0066f, 0);
        // The lining skips the first and last size, and i + 1 keeps its rings level with those of
        // the shell. It is smaller, at .86, but shifted by open, so it breaks through one side and
        // shows as the opening.
        var s = Skin([.. sizes.Select((size, i) => Cut(i / 7f, size, default))], 22, .5f).Gloss(Old, .3f).Add(
            Skin([.. sizes[1..^1].Select((size, i) => Cut((i + 1) / 7f, size * .86f, open))], 22, .5f).Paint("#d3ec8e"),
            Limb(On(0), On(0) + P(-.016f, .004f, .012f), .0056f, .0050f, 10).Paint(Grown),
            Tube(.0042f, .0020f, 8, 1, Curve(3, On(1) + P(0, 0, .004f), On(1) + P(0, .010f, -.007f), On(1) + P(0, .020f, -.003f)))
                .Paint(Grown));
        for (int i = 0; i < 5; i++)
            s.Add(Ball(i is 0 or 4 ? .0132f : .0158f, 18).Move(On(.17f + i * .165f) + open * 2.1f).Gloss(Young, .12f));
        return s.Move(.0490f, 0, 0).Mirror();
    }

    /// <summary>A trumpet of five petals. It hangs a little, so that one looks over it.</summary>
    static Solid Blossom()
    {
        static Vector3 Hung(Vector3 at)
        {
            // far is 0 up to .80 along the barrel and 1 at .93, so only the mouth changes. The
            // cosine peaks every 72 degrees, which gives five petals; at far 1 the middle of a
            // petal widens by 3.9 percent and a notch narrows by 9.1.
            float far = MathF.Max(0, (-at.Z - .80f) / .13f), round = MathF.Sqrt(MathF.Abs(MathF.Cos(2.5f * MathF.Atan2(at.X, -at.Y))));
            float more = 1 + .13f * far * far * (round - .7f);
            return P(at.X * more - .012f * far * far, at.Y * more - .030f * far * far, at.Z - far * far * at.Y * .20f);
        }
        Solid Bell(string colour, params ReadOnlySpan<(float, float)> profile) =>
            Along(Lathe(60, 0, [.. profile])).Bend(Hung).Felt(colour, 1);
        return Bell("#f0709b", (.0285f, .768f), (.031f, .775f), (.033f, .825f), (.041f, .870f), (.053f, .903f), (.065f, .918f),
            (.064f, .923f), (.049f, .911f), (.036f, .878f), (.0285f, .832f)).Add(
            Bell("#ffdf80", (.0285f, .832f), (.0362f, .8785f), (.0440f, .8975f), (.0425f, .9000f), (.0345f, .8810f), (.0270f, .835f)),
            Bell("#fff3f7", (.0425f, .8965f), (.0485f, .9118f), (.0560f, .9185f), (.0552f, .9203f), (.0475f, .9140f), (.0415f, .8985f)),
            Turned((.0165f, .742f), (.026f, .750f), (.0345f, .772f), (.0350f, .790f), (.0270f, .792f), (.0165f, .764f)).Felt(Grown, 1),
            Around(5, _ => Egg(.0155f, .0046f, .037f, 20).Turn(0, 6).Move(0, .0376f, -.808f).Turn(0, 0, 36).Bend(Hung).Felt(Grown, 1)));
    }

    /// <summary>A scope like a green stem carries it.</summary>
    static Solid Snail()
    {
        const string Skinned = "#f4cf8a";
        var way = new Vector3[40];
        for (int i = 0; i < way.Length; i++)
        {
            // The spiral makes 2.3 turns while its radius grows from .002 to .0265, all at X 0.
            // The stripe is the same path shifted sideways by .005 to .016, just under the radius
            // of the swelling tube, and mirrored onto both flanks.
            float t = i / 39f, turn = t * 2.3f * MathF.Tau + 1.1f, r = .002f + .0245f * t;
            way[i] = P(0, r * MathF.Sin(turn), r * MathF.Cos(turn));
        }
        var house = Tube(.0060f, .0168f, 18, 1, way).Gloss("#e2793f", .22f).Add(
            Tube(.0019f, .0038f, 8, 1, [.. way.Select((at, i) => at + P(.0050f + .0110f * i / 39, 0, 0))]).Gloss("#ffe9bd", .25f).Mirror());
        var snail = Loft(3, (-.022f, .027f, .011f, .011f, 1), (-.055f, .025f, .0165f, .011f, 1), (-.115f, .0275f, .015f, .009f, 1),
            (-.158f, .0265f, .004f, .004f, 1)).Gloss(Skinned, .45f).Add(
            Limb(P(0, .027f, -.034f), P(0, .040f, -.018f), .0118f, .0140f, 18).Gloss(Skinned, .45f),
            Limb(P(.007f, .046f, -.018f), P(.0148f, .0615f, -.018f), .0038f, .0033f, 10).Gloss(Skinned, .45f).Mirror(),
            Ball(.0088f, 16).Move(.0152f, .0650f, -.017f).Gloss(Snow, .1f).Mirror(),
            Ball(.0050f, 12).Move(.0148f, .0665f, -.0112f).Gloss(Ink, .05f).Mirror());
        return Scopes.Make("#4f8f3a", "#c6e384", .034f, .262f, (.024f, .16f), (.037f, .21f), (.0385f, .285f), (.034f, .290f)).Add(
            Turned((.0370f, .222f), (.0400f, .225f), (.0405f, .247f), (.0375f, .250f)).Paint("#c6e384", roughness: .24f),
            snail, house.Move(0, .0530f, -.092f)).Move(0, Rifle.ScopeY, 0);
    }
}
