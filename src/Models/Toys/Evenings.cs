/*
 * Builds two jointed toys, a blind of night before a lit place and a moth. Each method first
 * shapes its solids, then hangs them on named parts: a part names its parent, its joint is
 * measured from that parent, and its solid is drawn around the joint. Parts without a solid, such
 * as "1", only mark a place for somebody or something else. Names and joints are therefore what
 * other code can hold on to when it moves the toy.
 */
using static System.MathF;

namespace Models;

/// <summary>What belongs to the dark: a piece of it that sleeps before a place, and somebody who flies to every light.</summary>
static class Evenings
{
    public static IEnumerable<Model> All =>
    [
        new("dark-blind", Kind.Hanging, Blind) { Look = Look.Night },
        new("moth", Kind.Hanging, Moth),
    ];

    /// <summary>A piece of night with its eyes shut. Whoever stands on "1" is hidden until "blind" sinks, and has "light" behind him. It is placed by its sill.</summary>
    static Toy Blind()
    {
        const string night = "#1b2853", thread = "#4d5f9c";
        const float half = .48f, high = 1.16f;
        // The board is .07 thick and sunk by half of that, so its top lies at height zero, where
        // the blind and "1" stand.
        var sill = Box(2 * half + .1f, .07f, .66f, .02f).Move(0, -.035f, -.18f).Paint("#2d3c70")
            .Add(Box(.06f, .12f, .56f, .015f).Move(half - .06f, -.11f, -.18f).Mirror().Paint("#24315f"));
        var blind = Cut([new(-half, 0), new(half, 0), new(half, high), new(-half, high)], .04f, .012f, .07f).Felt(night)
            .Add(Limb(P(-half + .04f, high - .02f, .01f), P(half - .04f, high - .02f, .01f), .028f, .028f, 8).Metal("#8b7a52"));
        // Two shut eyes, each a parabola through seven points: the ends lie at height .66 and the
        // middle one, i = 3, hangs .045 lower.
        foreach (int x in new[] { -1, 1 })
            blind.Add(Tube(.013f, .013f, 6, 1, [.. Enumerable.Range(0, 7)
                .Select(i => P(x * .19f + (i - 3) * .035f, .66f - .045f * (1 - (i - 3) * (i - 3) / 9f), .027f))]).Paint(thread));
        blind.Add(Tube(.011f, .011f, 6, 1, P(-.05f, .47f, .027f), P(0, .455f, .027f), P(.05f, .47f, .027f)).Paint(thread));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.3f, .92f, .04f), (.27f, .96f, .03f), (.36f, .3f, .035f),
            (-.34f, .22f, .028f), (.02f, .84f, .022f)])
            blind.Add(Star(size, .02f).Move(x, y, .026f).Paint("#7f90cc"));
        // The depths set who hides whom: the light at -.52 is behind "1" at -.32, and the blind at
        // .12 is before both. The blind's joint is at its lower edge, the light's in its middle.
        return new Toy().Part("place", "", P(0, 0, 0), sill)
            .Part("light", "place", P(0, high / 2, -.52f), Cut([new(-half + .04f, -.54f), new(half - .04f, -.54f), new(half - .04f, .54f),
            new(-half + .04f, .54f)], .03f, .005f, .2f).Glow("#ad8148"))
            .Part("blind", "place", P(0, 0, .12f), blind).Part("1", "place", P(0, 0, -.32f));
    }

    /// <summary>A fat moth in a fur collar. Whatever she has picked up is in her arms, at "1". She is placed by her feet.</summary>
    static Toy Moth()
    {
        const string fur = "#b39a8c", pale = "#ecdcc6", wing = "#a8849c", edge = "#7d6080", mark = "#dcc0bd";
        var body = Egg(.4f, .5f, .36f, 30).Move(0, .5f, 0).Felt(fur).Add(Egg(.29f, .39f, .16f, 24).Move(0, .45f, .24f).Felt(pale),
            Egg(.13f, .08f, .17f, 16).Move(.17f, .06f, .16f).Mirror().Felt("#8a7064"));
        for (int i = 0; i < 3; i++) body.Add(Ringlet(.3f - .03f * Abs(i - 1), .025f, 26, 6).Turn(0, 90).Size(1.28f, 1, 1.1f)
            .Move(0, .28f + i * .17f, .015f).Felt("#9d8477"));
        for (int i = 0; i < 13; i++)
        {
            // Thirteen tufts stand on an oval around the neck, the first in front, and the sine
            // lifts or lowers them by up to .02. As thirteen is odd, the first and the last are
            // neighbours of the same pale colour.
            float a = i * Tau / 13;
            body.Add(Detail.Far(.6f, () => Egg(.13f, .11f, .12f, 14)).Move(.3f * Sin(a), .92f + .02f * Sin(i * 2.4f), .26f * Cos(a))
                .Felt(i % 2 == 0 ? pale : "#e0ccb4"));
        }
        body.Add(Tube(.055f, .045f, 10, 1, P(.31f, .72f, .18f), P(.3f, .56f, .38f), P(.13f, .5f, .47f)).Mirror().Felt(fur),
            Ball(.062f, 12).Move(.12f, .5f, .48f).Mirror().Felt("#8a7064"));
        var toy = new Toy().Part("moth", "", P(0, 0, 0), body);

        // Both outlines are drawn for the side of positive x, outwards from the wing's joint at
        // zero. The other wing is the same shape with x reversed when its part is added.
        Vector2[] upper = [new(0, -.1f), new(.04f, .12f), new(.34f, .32f), new(.72f, .34f), new(.78f, .14f),
            new(.6f, -.18f), new(.26f, -.3f)], lower = [new(0, 0), new(.3f, -.06f), new(.58f, -.22f), new(.55f, -.5f), new(.3f, -.66f),
            new(.07f, -.44f)];
        foreach (int x in new[] { -1, 1 })
        {
            // The smaller sheet is the thicker one, so it stands out on both faces and leaves the
            // larger as a border. The lower wing lies .03 further back, behind the upper.
            var w = Sheet(upper, 1, .05f, edge).Add(Sheet(upper, .84f, .07f, wing), Sheet(lower, 1, .04f, edge).Move(0, 0, -.03f),
                Sheet(lower, .82f, .06f, wing).Move(0, 0, -.03f));
            for (int i = 0; i < 4; i++) w.Add(Egg(.055f - i * .005f, .03f, .02f, 12).Turn(0, 0, 62 - i * 20)
                .Move(.6f - i * .07f, .2f - i * .1f, .035f).Felt(mark));
            w.Add(Tube(.012f, .012f, 6, 1, P(.08f, 0, .04f), P(.3f, .12f, .045f), P(.62f, .26f, .04f)).Felt(edge),
                Tube(.012f, .012f, 6, 1, P(.1f, -.1f, .04f), P(.25f, -.3f, .02f), P(.36f, -.54f, .01f)).Felt(edge));
            toy.Part(x < 0 ? "wing1" : "wing2", "moth", P(x * .2f, .86f, -.2f), w.Size(x, 1, 1));
        }

        var head = Egg(.33f, .29f, .28f, 30).Felt(fur).Add(Egg(.2f, .12f, .1f, 20).Move(0, -.11f, .21f).Felt(pale),
            Smile(.06f, .035f, .012f).Move(0, -.1f, .315f), Egg(.06f, .04f, .025f, 12).Move(.225f, -.08f, .2f).Mirror().Paint("#e9a99b"));
        foreach (int x in new[] { -1, 1 })
        {
            // The eyes are made in a loop and not mirrored because the glint sits .02 to the same
            // side in both, at -.10 and .14, as from one light.
            head.Add(Egg(.105f, .12f, .06f, 20).Move(x * .13f, .06f, .225f).Paint(Snow),
                Egg(.062f, .08f, .03f, 14).Move(x * .12f, .045f, .268f).Paint(Ink),
                Ball(.018f, 8).Move(x * .12f + .02f, .08f, .292f).Paint(Snow));
            Vector3[] feeler = [P(x * .1f, .24f, .06f), P(x * .18f, .42f, .08f), P(x * .34f, .52f, .08f), P(x * .48f, .5f, .06f)];
            head.Add(Tube(.018f, .01f, 8, 1, feeler).Felt(edge));
            for (int i = 0; i < 7; i++)
            {
                // The whole part of u picks a stretch of the feeler and the fraction a place along
                // it: i = 4 gives 2.12, just past the third point. The last u is 2.88, so the
                // index stays within the four points.
                float u = .6f + i * .38f;
                var at = Vector3.Lerp(feeler[(int)u], feeler[Min((int)u + 1, 3)], u % 1);
                head.Add(Detail.Far(.4f, () => Limb(at, at + P(x * .02f, .085f - .006f * i, 0), .011f, .006f, 6)
                    .Add(Limb(at, at + P(x * -.01f, -.075f + .006f * i, 0), .011f, .006f, 6))).Felt(mark));
            }
        }
        // The lids' joint is just above the eyes, whose tops are at .18 in the head. They are a
        // little larger than the eyes in all three directions, so they can cover them.
        return toy.Part("head", "moth", P(0, 1.16f, .1f), head)
            .Part("lids", "head", P(0, .19f, .225f), Egg(.118f, .132f, .082f, 20).Move(.13f, -.125f, .005f).Mirror().Felt("#a48a7d"),
            Tube(.012f, .012f, 6, 1, P(.05f, -.16f, .08f), P(.13f, -.185f, .088f), P(.21f, -.16f, .075f)).Mirror().Paint(Ink))
            .Part("1", "moth", P(0, .5f, .56f));

        // Needed for whole numbers: the Min of MathF returns a float, which cannot index an array.
        static int Min(int a, int b) => Math.Min(a, b);
        static Solid Smile(float width, float deep, float thick) => Tube(thick, thick, 8, 1, P(-width, 0, -.01f),
            P(-width / 2, -deep * .75f, 0), P(0, -deep, 0), P(width / 2, -deep * .75f, 0), P(width, 0, -.01f)).Paint(Ink);
        static Solid Sheet(Vector2[] outline, float size, float thickness, string colour)
        {
            // Shrinks towards the mean of the corners, not towards the joint, so that a border is
            // left at the root of the wing too. At .84 the upper wing's corner (.78, .14) moves to
            // about (.72, .125).
            var middle = outline.Aggregate(Vector2.Zero, static (a, b) => a + b) / outline.Length;
            return Cut(outline.Select(p => middle + (p - middle) * size), thickness, .012f, .07f).Felt(colour, .5f);
        }
    }
}
