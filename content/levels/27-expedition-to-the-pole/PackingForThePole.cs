/*
 * Builds the figures and props of four levels, and the far view of the Pole in three stages. Each
 * entry in Models ties a name to a builder, which assembles primitive solids around a chosen
 * origin and either returns them as one piece or hangs them in a Toy as named parts that can move
 * apart from each other. Small shapes are shared: Sticker goes onto the suitcase, the trunk and
 * the balloon luggage, and Gaze also gives eyes to the figures of HarbourExpedition. Scattered
 * details come from arithmetic on loop counters, not from chance, so the same layout results each
 * time.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 261 to 264: they pack in the street, and practise in the meadow. Something white grows far back, and nobody asks what it is.</summary>
public sealed class PackingForThePole : Chapter
{
    /// <summary>
    /// The last three entries share one builder and differ only in its argument, so their common
    /// mountain stays in the same place from stage to stage.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("jugs-sign", Kind.Thing, () => Placards.Held(1, (Jug().Put(Placards.Sight(), 0, -.06f, 1.15f), .9f),
            (Placards.Arrow(), .7f), (AllDown(), 1.25f))) { Finest = .56f },
        new("overfull-case", Kind.Hanging, OverfullCase) { Finest = .5f },
        new("explorer-kit", Kind.Hanging, ExplorerKit) { Finest = .5f },
        new("echo-ram", Kind.Hanging, EchoRam) { Finest = .5f },
        new("canopy-tent", Kind.Hanging, CanopyTent) { Finest = .5f },
        new("nose-compass", Kind.Hanging, NoseCompass) { Finest = .5f },
        new("provisions", Kind.Hanging, Provisions) { Finest = .5f },
        new("travel-trunk", Kind.Thing, () => Trunk()) { Finest = .5f },
        new("pole-map", Kind.Hanging, PoleMap) { Finest = .5f },
        new("pole-far-tip", Kind.Hanging, () => FarPole(0)) { Finest = .36f },
        new("pole-far-mast", Kind.Hanging, () => FarPole(1)) { Finest = .36f },
        new("pole-far-chairs", Kind.Hanging, () => FarPole(2)) { Finest = .36f },
    ];

    /// <summary>
    /// Wool and Strap are used by several builders here, from the ram's coat to the net's strings,
    /// so a new value recolours far more than one model.
    /// </summary>
    const string Clay = "#d9774a", Leather = "#b58a63", Strap = "#7f5a42", Wool = "#efe6d6";

    /// <summary>Eyes for somebody large, which stay round.</summary>
    internal static Solid Gaze(float apart, float size) => Egg(size, size * 1.2f, size * .5f, 44).Paint(Snow)
        .Add(Egg(size * .56f, size * .7f, size * .3f, 34).Move(-size * .14f, -size * .08f, size * .36f).Paint(Ink),
        Ball(size * .18f, 18).Move(-size * .02f, size * .26f, size * .58f).Paint(Snow)).Move(apart, 0, 0).Mirror();

    // ---------------------------------------------------------------- 261: the suitcase

    /// <summary>A jug on a rope, as it is painted on a board.</summary>
    static Solid Jug() => Cut([new(-.11f, -.36f), new(.11f, -.36f), new(.27f, -.06f), new(.1f, .16f), new(.16f, .26f),
        new(-.16f, .26f), new(-.1f, .16f), new(-.27f, -.06f)], .07f, .01f, .04f).Paint(Clay)
        .Add(Ringlet(.09f, .025f, 18, 6).Move(.2f, .1f, .02f).Mirror().Paint(Clay), Box(.5f, .06f, .09f, .01f).Move(0, -.06f, 0).Paint(Snow),
        Placards.Line(.03f, Ink, (0, .26f), (0, .48f)));

    /// <summary>All of them fall.</summary>
    static Solid AllDown()
    {
        var s = new Solid();
        // An arrow points right until it is turned, so -90 makes it point down. The jugs lean by
        // 20, 0 and -20 degrees, and Put places each at x i * .4 and at .6 of its size.
        for (int i = -1; i <= 1; i++) s.Put(Jug().Turn(0, 0, i * -20), i * .4f, -.2f, .6f)
            .Put(Placards.Arrow("#c8261f").Turn(0, 0, -90), i * .4f, .27f, .45f);
        return s;
    }

    /// <summary>
    /// A suitcase as big as a van, on a barrow. Its "lid" goes up and down, with somebody on "top" of it, and squeezes the "clothes". It stands on the ground.
    /// </summary>
    static Toy OverfullCase()
    {
        // The board's top is at .62, which is where the lower half of the case begins.
        var barrow = Box(3.6f, .12f, 1.3f, .03f).Move(0, .56f, 0).Wood(Plank)
            .Add(Box(3.62f, .14f, .05f, .015f).Move(0, .55f, .66f).Paint(Shade));
        // A wheel of radius .34 at height .34 just touches the ground. The three front discs share
        // one centre and get thicker as they get smaller, .14, .17 and .2, so tyre, face and hub
        // each stand out from the last. The rear wheels have only the plain disc.
        foreach (int x in new[] { -1, 1 })
            barrow.Add(Disc(.34f, .14f, .03f, 32).Move(x * 1.25f, .34f, .52f).Wood(Walnut),
                Disc(.25f, .17f, .02f, 28).Move(x * 1.25f, .34f, .52f).Paint(Cream),
                Disc(.07f, .2f, .02f, 18).Move(x * 1.25f, .34f, .52f).Metal(Brass),
                Disc(.34f, .14f, .03f, 24).Move(x * 1.25f, .34f, -.5f).Wood(Walnut));
        // Reaches from .62 to 1.6. Teeth works with that upper edge of 1.6 as a fixed number, so a
        // higher case needs a change there and in the lid.
        var lower = Box(3.4f, .98f, 1.24f, .16f).Move(0, 1.11f, 0).Felt(Leather, .5f);
        foreach (int x in new[] { -1, 1 })
            lower.Add(Egg(.26f, .24f, .24f, 18).Move(x * 1.58f, .76f, .5f).Felt(Strap, .4f),
                Box(.17f, .92f, .05f, .02f).Move(x * .98f, 1.1f, .63f).Felt(Strap, .4f),
                Box(.26f, .2f, .06f, .03f).Move(x * .98f, 1.34f, .66f).Metal(Brass),
                Box(.15f, .1f, .07f, .02f).Move(x * .98f, 1.34f, .67f).Felt(Strap, .4f));
        // Kinds other than 0 and 1 give the mountain, which appears twice here. At z .63 the
        // stickers lie just off the leather, whose front is at .62.
        lower.Add(Sticker(0).Turn(0, 0, 12).Move(-1.42f, 1.14f, .63f), Sticker(1).Turn(0, 0, -9).Move(.34f, 1.02f, .63f),
            Sticker(2).Turn(0, 0, 7).Move(1.42f, 1.2f, .63f), Sticker(2).Turn(0, 0, -20).Move(-.42f, .98f, .63f));
        var toy = new Toy().Part("case", "", P(0, 0, 0), barrow, lower, Teeth(1));

        // everything that one could need at the Pole
        string[] cloths = ["#9fb7a9", "#d8c49a", "#b9a3bd", Wool, "#8fa9c0", "#cf9d86"];
        // This plain dark block fills the gap behind the loose clothes, so no daylight shows
        // through between them.
        var clothes = Box(3, .5f, 1, .1f).Felt("#7a5a58", .6f);
        // Size, tilt and place each come from i by a different remainder, which looks disordered
        // but repeats exactly. For i = 4 the piece is .25 by .17, tilted by 23 degrees, at x -.64,
        // y .11. The remainder by 50 less 25 keeps the tilts between -25 and 24.
        for (int i = 0; i < 15; i++) clothes.Add(Egg(.2f + .05f * (i % 3), .13f + .04f * (i * 7 % 3), .16f, 26).Turn(0, 0, i * 37 % 50 - 25)
            .Move(-1.48f + i * .21f, .02f + .09f * (i * 5 % 3 - 1), .5f + .05f * (i % 2)).Felt(cloths[i % 6], .7f));
        // The origin is .1 above the case's edge, within the pile, so the clothes flatten towards
        // their own middle when the part is scaled.
        toy.Part("clothes", "case", P(0, 1.7f, 0), clothes);
        // somebody's coat wanted to come along
        toy.Part("sleeve", "case", P(1.46f, 1.68f, .5f), Tube(.17f, .22f, 16, .3f, P(-.1f, .05f, -.1f), P(.14f, .02f, .2f),
            P(.2f, -.3f, .3f), P(.16f, -.72f, .28f)).Felt("#6f5a7d"), Ringlet(.2f, .035f, 22, 8).Turn(0, 90).Move(.16f, -.72f,
            .28f).Felt("#57466a"),
            Disc(.035f, .03f, .008f, 14).Move(.2f, -.6f, .5f).Metal(Brass),
            Egg(.045f, .035f, .014f, 12).Move(.08f, -.42f, .49f).Paint(Cream),
            Egg(.035f, .04f, .014f, 12).Move(.24f, -.3f, .51f).Paint(Pale));

        // The lid's box reaches from .04 to .96 above the part's origin, and "top" below uses that
        // .96 as the place to sit.
        var lid = Box(3.4f, .92f, 1.24f, .16f).Move(0, .5f, 0).Felt(Leather, .5f);
        foreach (int x in new[] { -1, 1 })
            lid.Add(Egg(.26f, .24f, .24f, 18).Move(x * 1.58f, .84f, .5f).Felt(Strap, .4f),
                Box(.17f, .86f, .05f, .02f).Move(x * .98f, .5f, .63f).Felt(Strap, .4f));
        // Teeth are built at the height of the case, 1.6, so the lid's row is first brought down
        // to the lid's own origin. The lid rests at 1.94; lowered by .34, its row meets the one on
        // the case. "top" is a child of the lid and rides up and down with it.
        return toy.Part("lid", "case", P(0, 1.94f, 0), lid, Teeth(-1).Move(0, -1.6f, 0), Tube(.055f, .055f, 10, 1, P(-.42f, .94f, 0),
            P(-.36f, 1.12f, 0), P(.36f, 1.12f, 0), P(.42f, .94f, 0)).Move(1, 0, 0).Felt(Strap, .4f)).Part("top", "lid", P(-.2f, .96f, .1f));

        static Solid Teeth(int up)
        {
            // up is 1 for the case and -1 for the lid, and decides on which side of the seam the
            // tape and the teeth lie.
            var zip = Box(3.36f, .07f, .05f, .015f).Move(0, 1.6f - up * .02f, .63f).Felt("#8a6a52", .4f);
            // 25 teeth at a step of .133 reach from -1.6 to 1.6. The lid's row is shifted by .066,
            // half a step, so its teeth fall into the gaps of the lower row instead of onto its
            // teeth.
            for (int i = 0; i < 25; i++) zip.Add(Box(.075f, .12f, .07f, .02f)
                .Move((i - 12) * .133f + (up > 0 ? 0 : .066f), 1.6f + up * .05f, .64f).Metal("#e6c583", .3f));
            return zip;
        }
    }

    /// <summary>Where a suitcase has been already: a star, a fish, or a mountain.</summary>
    static Solid Sticker(int kind) => kind switch
    {
        0 => Disc(.23f, .02f, .005f, 26).Paint(Wool).Add(Star(.15f, .03f).Paint("#8fa9c0")),
        1 => Box(.5f, .32f, .02f, .01f).Paint("#b7ccd6").Add(Egg(.13f, .07f, .02f, 14).Paint(Wool),
            Cut([new(.1f, 0), new(.2f, .07f), new(.2f, -.07f)], .03f, .004f).Paint(Wool)),
        _ => Box(.42f, .34f, .02f, .01f).Paint("#d3b98d")
            .Add(Cut([new(-.16f, -.12f), new(0, .13f), new(.16f, -.12f)], .03f, .005f).Paint("#7d97ad"),
            Cut([new(-.05f, .05f), new(0, .13f), new(.05f, .05f)], .04f, .004f).Paint(Snow)),
    };

    /// <summary>A scarf and a flag for the pig, placed by its neck.</summary>
    static Toy ExplorerKit() => Ringlet(.27f, .07f, 26, 10).Turn(0, 90).Felt("#e8e2d2")
        .Add(Box(.1f, .34f, .05f, .02f).Turn(0, 0, 24).Move(.28f, -.13f, .2f).Felt("#e8e2d2"),
        Box(.105f, .05f, .055f, .01f).Turn(0, 0, 24).Move(.31f, -.2f, .2f).Felt("#7d97ad"),
        Limb(P(-.2f, .1f, -.1f), P(-.34f, .95f, -.12f), .018f, .014f, 8).Wood(Oak),
        Cut([new(0, .13f), new(.42f, .02f), new(0, -.13f)], .02f, .004f).Move(-.33f, .8f, -.12f).Felt(Snow)
        .Sways(static p => .05f * (p.X + .33f)));

    // ---------------------------------------------------------------- 262: the echo

    /// <summary>
    /// A ram in a hat with a horn as long as a ladder, on a hillock. "1" to "3" stand on the "horn"; a clip blows up his "cheeks", and turns his "head" when he is offended.
    /// He stands on the ground.
    /// </summary>
    static Toy EchoRam()
    {
        const string grass = "#8da065", skin = "#c9a98e", horns = "#b08d62";
        // The hill goes down to -5, so its foot stays deep below the ground. Size presses it to
        // .55 of its depth, and the row of stones has to follow that flatter front.
        var hill = Lathe(44, .08f, (0, -5), (7, -5), (5.2f, -2.6f), (3.7f, -1), (2.5f, -.1f), (2.3f, .12f), (1.5f, .42f), (0, .52f))
            .Size(1, 1, .55f).Felt(grass, .8f);
        // The stones lie on an arc: the middle one at z 1.12 and the outer ones at .31, since the
        // square of the distance from i = 3 draws them back round the hill.
        for (int i = 0; i < 7; i++) hill.Add(Egg(.13f, .08f, .1f, 12).Move(-1.9f + i * .62f, .12f + .1f * Sin(i * 2.1f),
            1.12f - .09f * (i - 3) * (i - 3)).Paint(i % 2 == 0 ? "#dfe8ee" : "#c6b49a"));
        var toy = new Toy().Part("hill", "", P(0, 0, 0), hill);

        var body = Egg(.72f, .86f, .6f, 30).Felt(Wool, .8f);
        for (int i = 0; i < 46; i++)
        {
            // Spreads 46 tufts evenly over a ball. y goes down in equal steps from .978 to -.978,
            // r is the ball's radius at that height, and 2.4 radians, close to the golden angle,
            // keeps each tuft from lining up with its neighbours.
            float y = 1 - 2 * (i + .5f) / 46, a = i * 2.4f, r = Sqrt(1 - y * y);
            // The point on the unit ball is stretched to .7, .84 and .58, slightly less than the
            // body's own radii, so the tufts are rooted in it.
            body.Add(Detail.Far(.5f, () => Ball(.2f, 12)).Move(.7f * r * Sin(a), .84f * y, .58f * r * Cos(a))
                .Felt(i % 3 == 0 ? "#e2d6c1" : Wool, .8f));
        }
        // Legs and hooves are mirrored. The arms are written out singly, because both reach to the
        // front at different points.
        body.Add(Limb(P(.3f, -.6f, .4f), P(.36f, -.78f, .78f), .17f, .14f, 14).Mirror().Felt(skin, .6f),
            Egg(.15f, .13f, .12f, 14).Move(.37f, -.76f, .88f).Mirror().Paint("#5f4a42"),
            Limb(P(-.5f, .3f, .3f), P(-.1f, .42f, .78f), .15f, .11f, 14).Felt(Wool, .8f),
            Limb(P(.5f, .3f, .3f), P(.34f, .4f, .8f), .15f, .11f, 14).Felt(Wool, .8f),
            Egg(.12f, .1f, .1f, 12).Move(-.06f, .43f, .84f).Paint("#5f4a42"),
            Egg(.12f, .1f, .1f, 12).Move(.38f, .41f, .86f).Paint("#5f4a42"),
            Ringlet(.42f, .12f, 30, 10).Turn(0, 90).Move(0, .72f, .05f).Felt("#7d97ad", .6f),
            Box(.2f, .56f, .07f, .025f).Turn(0, 0, -8).Move(-.24f, .42f, .6f).Felt("#7d97ad", .6f),
            Box(.21f, .07f, .08f, .01f).Turn(0, 0, -8).Move(-.27f, .22f, .61f).Felt(Wool, .6f));
        toy.Part("ram", "hill", P(-1.15f, 1.28f, 0), body);

        var head = Egg(.38f, .42f, .36f, 28).Felt(skin, .6f).Add(Egg(.26f, .23f, .26f, 24).Move(.04f, -.16f, .3f).Felt("#dcc3aa", .6f),
            Egg(.03f, .02f, .02f, 8).Move(.09f, -.08f, .54f).Mirror().Paint("#7d5a4c"), Gaze(.16f, .1f).Move(0, .1f, .3f),
            Lathe(26, .015f, (0, .3f), (.44f, .3f), (.46f, .34f), (.27f, .38f), (.22f, .64f), (.1f, .68f), (0, .68f)).Felt("#5f7f6c", .5f),
            Band(.25f, .285f, .385f, .45f).Felt(Strap, .5f),
            Egg(.04f, .22f, .02f, 14).Turn(0, 0, -24).Move(.3f, .62f, .08f).Felt(Wool, .5f));
        foreach (int x in new[] { -1, 1 })
        {
            // Fifteen points along a spiral: u runs from 0 to 1, the angle to 5.4 radians, and the
            // radius shrinks from .27 to about .15 while the centre drifts outwards by .2 and
            // forwards by .1. x flips it for the other side.
            head.Add(Tube(.15f, .05f, 14, .8f, [.. Enumerable.Range(0, 15).Select(i => i / 14f)
                .Select(u => P(x * (.34f + .2f * u + .27f * (1 - .45f * u) * Sin(u * 5.4f)),
                .06f + .27f * (1 - .45f * u) * Cos(u * 5.4f), -.02f + .1f * u))]).Wood(horns));
            for (int i = 1; i < 6; i++)
            {
                // The ridges sit on the same spiral, at u .125 to .625. The formula is a copy of
                // the one above, so a new curve has to be entered in both, or the ridges leave the
                // horn.
                float u = i / 8f;
                head.Add(Ball(.155f - .07f * u, 12).Size(1, 1, .98f).Move(x * (.34f + .2f * u + .27f * (1 - .45f * u) * Sin(u * 5.4f)),
                    .06f + .27f * (1 - .45f * u) * Cos(u * 5.4f), -.02f + .1f * u).Wood("#9a7850"));
            }
        }
        // Cheeks and brows are children of the head. They can be blown up or lifted alone, and
        // still follow when the head turns.
        toy.Part("head", "ram", P(0, 1.12f, .16f), head)
            .Part("cheeks", "head", P(0, -.18f, .36f), Egg(.15f, .14f, .12f, 18).Move(.2f, 0, 0).Mirror().Paint("#dc9f8d"))
            .Part("brows", "head", P(0, .25f, .34f), Egg(.13f, .035f, .04f, 12).Turn(0, 0, -10).Move(.17f, 0, 0).Mirror().Felt(Strap, .5f));

        // the horn: from his mouth to the right, and up again
        Vector3[] path = [P(0, 0, 0), P(.9f, -.32f, .1f), P(1.9f, -.66f, .16f), P(2.7f, -.78f, .18f),
            P(3.15f, -.55f, .18f), P(3.36f, -.12f, .18f)];
        // The tube widens from .055 at the mouth to .23 at the open end. The rim is first laid
        // flat and then tilted by -22 in a second Turn, so the tilt acts on the ring as it already
        // lies.
        var horn = Tube(.055f, .23f, 20, .05f, path).Wood("#c08f5a")
            .Add(Ringlet(.25f, .045f, 28, 8).Turn(0, 90).Turn(0, 0, -22).Move(3.37f, -.08f, .18f).Metal(Brass),
            Lid(.2f, .02f, 22).Turn(0, 0, -22).Move(3.37f, -.1f, .18f).Paint("#5f4336"));
        // A ring at each inner point of the path, growing from .122 to .218 with the horn. The
        // first three face along x, but at path[4] the horn already climbs, so that ring is laid
        // almost flat instead.
        for (int i = 1; i < 5; i++) horn.Add(Ringlet(.09f + i * .032f, .03f, 22, 6).Turn(i == 4 ? 0 : 90).Turn(0, i == 4 ? 90 : 0, -14)
            .Move(path[i]).Metal(Brass));
        (float X, float Y)[] seats = [(.95f, -.2f), (1.75f, -.46f), (2.5f, -.6f)];
        // Each seat stands on a short post that goes .14 down into the horn, so the seats' x and y
        // have to follow the path.
        foreach (var (x, y) in seats) horn.Add(Box(.48f, .05f, .34f, .015f).Move(x, y + .02f, .15f).Felt("#7d97ad", .6f),
            Limb(P(x, y, .15f), P(x, y - .14f, .15f), .05f, .05f, 8).Wood(Oak));
        // The horn hangs on the hill and not on the head. When the ram turns away, the three on
        // the horn stay where they are.
        toy.Part("horn", "hill", P(-.98f, 2.18f, .74f), horn);
        // The board is centred at y + .02 and .05 thick, so its top is y + .045, exactly where the
        // guests are placed.
        foreach (var (i, (x, y)) in seats.Index()) toy.Part($"{i + 1}", "horn", P(x, y + .045f, .15f));
        // Two crossed sticks for each trestle, with feet .12 and tops .1 to either side. The tops,
        // in the hill's measure, end just under the horn's centre line; a horn that is moved needs
        // new heights here.
        foreach (var (x, y) in new[] { (.75f, 1.54f), (1.75f, 1.36f) }) toy.On("hill",
            Limb(P(x - .12f, .1f, .9f), P(x + .1f, y, .92f), .035f, .03f, 8).Wood(Oak),
            Limb(P(x + .12f, .1f, .9f), P(x - .1f, y, .92f), .035f, .03f, 8).Wood(Oak));
        return toy;
    }

    // ---------------------------------------------------------------- 263: the tent

    /// <summary>
    /// A tent that the wind has spread between two treetops. Marmots in fur caps let go of the cases "1" to "3", which rise along its cloth and meet below its top. It is placed by
    /// the ground between the trees, and its top is 4 higher.
    /// </summary>
    static Toy CanopyTent()
    {
        const string canvas = "#f3e6c8", stripe = "#3f8f8a";
        var trees = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            // x is the side, -1 or 1, and flips the whole trunk; the leaves in the next loop are
            // flipped in the same way.
            trees.Add(Tube(.19f, .1f, 14, .5f, P(x * 2.5f, -.4f, -.3f), P(x * 2.42f, 1.6f, -.3f), P(x * 2.55f, 3, -.3f),
                P(x * 2.4f, 4.1f, -.3f)).Wood(Walnut));
            // Steps of 2.2 radians on a circle, each .13 higher than the last, wind the nine tufts
            // upwards so that they overlap into a crown.
            for (int i = 0; i < 9; i++) trees.Add(Egg(.42f, .34f, .38f, 16).Move(x * (2.5f + .36f * Sin(i * 2.2f)), 3.5f + .13f * i,
                -.34f + .25f * Cos(i * 2.2f)).Felt(i % 3 == 0 ? "#c99a55" : i % 3 == 1 ? "#b98a4c" : "#a9a05a", .8f));
        }
        foreach (int x in new[] { -2, 0, 2 }) trees.Add(Lathe(30, .06f, (0, -.3f), (.6f, -.3f), (.52f, .04f), (.3f, .22f), (0, .26f))
            .Size(1, 1, .7f).Move(x * .68f, 0, .9f).Felt("#8da065", .8f));
        var toy = new Toy().Part("trees", "", P(0, 0, 0), trees);
        // x / 2 + 2 turns -2, 0 and 2 into marmots 1, 2 and 3. They share x and nearly share z
        // with the mounds, and at .22 their feet sink a little into tops that reach .26.
        foreach (int x in new[] { -2, 0, 2 }) toy.Part($"marmot{x / 2 + 2}", "trees", P(x * .68f, .22f, .96f), Marmot().Turn(-x * 6));

        // two slopes of cloth, and arrows up to where they meet
        var tent = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            for (int i = 0; i < 7; i++)
            {
                // A strip's end is the next one's start, so seven strips cover 0 to 2.24 without a
                // gap. The cloth drops by .5 for each 1 across: the last strip goes from y -.96 to
                // -1.12.
                float near = i * .32f, far = near + .32f;
                // Each strip hangs .5 down at its edges and about .62 at its middle, which gives
                // the hem its points. Both sides start with the plain colour, so the middle shows
                // one plain strip of double width.
                tent.Add(Cut([new(x * near, -.5f * near), new(x * far, -.5f * far), new(x * far, -.5f * far - .5f),
                    new(x * (near + .16f), -.5f * near - .7f), new(x * near, -.5f * near - .5f)], .05f, .01f).Move(0, 0, .5f)
                    .Felt(i % 2 == 0 ? canvas : stripe, .6f));
            }
            // The roof behind the strips. 26.6 degrees is the slope of .5, and (1.12, -.56) is the
            // middle of that slope, so the slab lies along the strips' upper edge.
            tent.Add(Box(2.5f, .05f, 1.1f, .02f).Turn(0, 0, x * -26.6f).Move(x * 1.12f, -.56f, -.06f).Felt(canvas, .6f));
            // Arrows point right by nature. The negative size flips those on the right side, and
            // the tilt then lets both sides point up towards the ridge.
            foreach (float at in new[] { .75f, 1.5f }) tent.Add(Placards.Arrow("#d8402c").Size(-x * .95f, .95f, .6f).Turn(0, 0, x * -26.6f)
                .Move(x * at, -.5f * at - .24f, .53f));
        }
        toy.Part("tent", "trees", P(0, 4.1f, 0), tent);
        // The cases hang on the trees and not on the tent, so each can rise by itself. Luggage has
        // its origin at the lid, and the part's position is therefore where a passenger stands.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "trees", P((i - 2) * 1.4f, 1.4f, .5f), Luggage());
        return toy;
    }

    /// <summary>A suitcase that balloons lift. What it carries stands on its lid.</summary>
    static Solid Luggage() => Box(.86f, .42f, .4f, .05f).Move(0, -.22f, 0).Felt("#a8653f", .5f)
        .Add(Box(.87f, .025f, .41f, .008f).Move(0, -.14f, 0).Metal(Brass), Box(.09f, .44f, .42f, .015f).Move(.26f, -.22f, 0).Mirror()
        .Felt(Strap, .4f), Sticker(2).Size(.6f).Move(0, -.27f, .205f));

    /// <summary>A marmot in a fur cap, who has let go.</summary>
    static Solid Marmot()
    {
        const string fur = "#b08a63";
        // One solid with no parts: the feet are near y 0, and the raised arms are fixed in place,
        // so a marmot moves only as a whole.
        return Egg(.24f, .33f, .22f, 24).Move(0, .3f, 0).Felt(fur, .8f)
            .Add(Egg(.16f, .23f, .08f, 18).Move(0, .28f, .15f).Felt("#dcc19a", .7f),
            Egg(.21f, .19f, .19f, 22).Move(0, .74f, .02f).Felt(fur, .8f), Egg(.1f, .08f, .08f, 16).Move(0, .68f, .18f).Felt("#dcc19a", .7f),
            Ball(.03f, 10).Move(0, .72f, .265f).Paint(Ink), Box(.05f, .06f, .02f, .008f).Move(0, .625f, .24f).Paint(Snow),
            Eyes(.085f, .042f).Move(0, .79f, .165f), Lathe(22, .02f, (0, .82f), (.22f, .82f), (.2f, .98f),
            (.08f, 1.04f), (0, 1.04f)).Felt("#7d97ad", .7f),
            Ringlet(.2f, .06f, 24, 8).Turn(0, 90).Move(0, .85f, 0).Felt(Wool, .8f),
            Egg(.06f, .13f, .05f, 12).Move(.21f, .72f, .02f).Mirror().Felt(Wool, .8f),
            Limb(P(.18f, .44f, .06f), P(.36f, 1, .12f), .065f, .055f, 10).Mirror().Felt(fur, .8f),
            Egg(.1f, .05f, .13f, 12).Move(.12f, .03f, .14f).Mirror().Felt("#8f6c4c", .7f));
    }

    // ---------------------------------------------------------------- 264: the compass

    /// <summary>
    /// A compass with a long "nose", in a frame as wide as the view: ducks roll above, "1" to "3", and below, "4" to "6"; "7" and "8" are for plates, and drones fly at "9" to
    /// "12". Somebody looks out below its lid, at "pig". It is placed by the middle of its dial.
    /// </summary>
    static Toy NoseCompass()
    {
        var s = new Solid();
        foreach (int y in new[] { -1, 1 })
        {
            // The heights of the upper and lower rail. The six places for ducks further down
            // repeat 1.78 and -1.75, and their plates reach slightly into the rail, so the numbers
            // belong together.
            float high = y > 0 ? 1.78f : -1.75f;
            s.Add(Box(4.9f, .12f, .34f, .03f).Move(0, high - .1f, 0).Wood(Plank),
                Box(4.92f, .1f, .04f, .012f).Move(0, high - .11f, .19f).Paint(Shade));
            for (int i = -7; i <= 7; i++) s.Add(Disc(.045f, .03f, .008f, 14).Move(i * .32f, high - .11f, .215f).Metal(Brass));
        }
        s.Add(Limb(P(2.36f, 1.7f, -.05f), P(2.36f, -6, -.05f), .08f, .1f, 10).Mirror().Wood(Oak),
            Limb(P(0, -1.1f, -.1f), P(0, -1.8f, -.1f), .07f, .07f, 10).Metal(Brass),
            Limb(P(.6f, -1.86f, -.05f), P(.6f, -6, -.05f), .08f, .1f, 10).Mirror().Wood(Oak));
        // The shelves' tops are at y 0, the height at which "7" and "8" are placed.
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.56f, .06f, .4f, .02f).Move(x * 1.6f, -.03f, .1f).Wood(Plank),
            Limb(P(x * 1.2f, -.12f, 0), P(x * 1.62f, -.06f, .1f), .05f, .04f, 8).Metal(Brass));
        var toy = new Toy().Part("frame", "", P(0, 0, 0), s);

        var dial = Disc(1.2f, .34f, .05f, 110).Metal("#d8ad62", .35f).Add(Disc(1.04f, .06f, .01f, 90).Move(0, 0, .17f).Paint("#f1e8d4"),
            Ringlet(1.1f, .08f, 110, 10).Move(0, 0, .18f).Metal(Brass),
            Limb(P(0, 1.16f, -.1f), P(0, 1.36f, -.1f), .07f, .07f, 12).Metal(Brass),
            Ringlet(.13f, .04f, 22, 8).Move(0, 1.44f, -.1f).Metal(Brass));
        // Marks 11.25 degrees apart, 32 to the full circle. Move comes before Turn, so each one
        // swings round the middle of the dial. The test for 8 has to come first, as its multiples
        // also pass the test for 4: i = 8 gets the long mark of .2, i = 4 the one of .13.
        for (int i = 0; i < 32; i++) dial.Add(Box(.025f, i % 8 == 0 ? .2f : i % 4 == 0 ? .13f : .07f, .012f, .003f).Move(0, .9f, .205f)
            .Turn(0, 0, i * 11.25f).Paint(i % 8 == 0 ? Dark : "#a9a08c"));
        // Even points are long and lie at .195, odd ones are short and lie at .185, so the long
        // ones cover the short ones where they meet in the middle.
        for (int i = 0; i < 8; i++) dial.Add(Cut([new(0, i % 2 == 0 ? .98f : .66f), new(.17f, .17f), new(0, 0), new(-.17f, .17f)], .02f,
            .004f)
            .Turn(0, 0, i * 45).Move(0, 0, i % 2 == 0 ? .195f : .185f).Paint(i % 2 == 0 ? "#7fb0c4" : "#c3d6d8"));
        dial.Add(Egg(.19f, .12f, .04f, 34).Move(.58f, -.26f, .2f).Mirror().Paint("#e6b3a2"), Smile(.34f, .14f, .03f).Move(0, -.44f, .22f),
            Gaze(.4f, .21f).Move(0, .28f, .19f));
        toy.Part("dial", "frame", P(0, 0, .05f), dial)
            .Part("brows", "dial", P(0, .6f, .22f), Egg(.19f, .05f, .05f, 16).Turn(0, 0, -8).Move(.38f, 0, 0).Mirror().Wood(Walnut));
        // Both halves of the needle start at the part's origin, so it turns about its middle. The
        // red half is 1.28 long and reaches past the dial's edge at 1.2.
        toy.Part("nose", "dial", P(0, -.02f, .3f), Cut([new(0, 1.28f), new(.2f, 0), new(-.2f, 0)], .12f, .02f).Paint("#d6453c"),
            Cut([new(0, -.8f), new(-.2f, 0), new(.2f, 0)], .12f, .02f).Paint(Snow), Ball(.19f, 22).Move(0, 0, .08f).Felt("#d98f7a", .5f));
        // The lid's disc sits .75 above its part's origin, so it tips about a line low on the disc
        // and not about its centre.
        toy.Part("lid", "frame", P(0, 1.05f, -.22f), Disc(1.12f, .08f, .03f, 90).Move(0, .75f, 0).Metal("#c79a55", .4f),
            Disc(.86f, .1f, .01f, 80).Move(0, .75f, 0).Paint("#6f98ab"), Star(.42f, .12f).Move(0, .38f, .01f).Paint("#a9c4cc"));
        toy.Part("pig", "frame", P(0, .9f, -.12f));
        // i % 3 - 1 is the column and i < 3 the upper row: i = 4 makes "5", in the middle of the
        // lower rail. The plates' tops lie .02 above the place itself.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "frame", P((i % 3 - 1) * 1.05f, i < 3 ? 1.78f : -1.75f, 0),
            Box(.5f, .07f, .26f, .02f).Move(0, -.015f, 0).Paint("#8ea3b0"));
        toy.Part("7", "frame", P(-1.6f, 0, .1f)).Part("8", "frame", P(1.6f, 0, .1f));
        // The first two are on the left and the others on the right, with the even ones above: i =
        // 3 makes "12", at x 2.05, y -.75.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 9}", "frame", P(i < 2 ? -2.05f : 2.05f, i % 2 == 0 ? .9f : -.75f, .2f));
        return toy;
    }

    /// <summary>A net below a drone, with all that belongs into a sandwich. It is placed by the hook.</summary>
    static Toy Provisions()
    {
        // All of it hangs down from y 0, so the net swings from its hook.
        var net = Limb(P(0, 0, 0), P(0, -.16f, 0), .012f, .012f, 6).Felt(Strap)
            .Add(Lathe(20, .02f, (0, -.56f), (.18f, -.54f), (.27f, -.4f), (.26f, -.34f), (0, -.33f)).Felt("#c9ad7e", .8f),
            Limb(P(-.2f, -.34f, .02f), P(.24f, -.2f, .04f), .07f, .06f, 12).Felt("#d3a264", .6f),
            Egg(.09f, .08f, .08f, 14).Move(-.02f, -.3f, .14f).Paint("#c5c98a"),
            Box(.16f, .1f, .12f, .02f).Turn(0, 0, 12).Move(.13f, -.31f, .12f).Paint("#ecd9a0"));
        // Six strings, 60 degrees apart, run from the knot at -.14 to a circle of radius .26 at
        // -.36, which is the edge of the bread.
        for (int i = 0; i < 6; i++) net.Add(Limb(P(0, -.14f, 0),
            P(.26f * Sin(i * Tau / 6), -.36f, .26f * Cos(i * Tau / 6)), .009f, .009f, 5).Felt(Strap));
        return net;
    }

    /// <summary>A trunk with straps, 1.2 wide and .8 high.</summary>
    internal static Solid Trunk()
    {
        var trunk = Box(1.2f, .76f, .7f, .07f).Move(0, .4f, 0).Felt(Leather, .5f)
            .Add(Box(1.21f, .04f, .71f, .01f).Move(0, .56f, 0).Felt(Strap, .4f), Sticker(2).Turn(0, 0, 8).Move(0, .28f, .355f),
            Tube(.03f, .03f, 8, 1, P(-.14f, .62f, .35f), P(-.1f, .7f, .42f), P(.1f, .7f, .42f), P(.14f, .62f, .35f)).Felt(Strap, .4f));
        // The straps are .73 deep around a trunk of .7, so they stand out at front and back. They
        // reach up to .795, and with that give the trunk its full height.
        foreach (int x in new[] { -1, 1 }) trunk.Add(Box(.1f, .79f, .73f, .02f).Move(x * .38f, .4f, 0).Felt(Strap, .4f),
            Box(.14f, .1f, .03f, .015f).Move(x * .38f, .5f, .37f).Metal(Brass),
            Egg(.1f, .09f, .09f, 12).Move(x * .55f, .1f, .3f).Felt(Strap, .4f));
        return trunk;
    }

    /// <summary>What the friend holds: a map that is white, but for a pole.</summary>
    static Toy PoleMap() => Box(.4f, .28f, .012f, .004f).Paint("#efe4cb")
        .Add(Box(.008f, .28f, .016f, .002f).Move(.07f, 0, 0).Mirror().Paint("#cdbd9c"),
        Cut([new(-.07f, -.08f), new(0, .05f), new(.07f, -.08f)], .018f, .003f).Paint(Snow),
        Box(.012f, .09f, .02f, .002f).Move(0, .09f, 0).Paint("#c4705c"));

    // ---------------------------------------------------------------- far back

    /// <summary>The Pole, as it is seen from far away: at first a white tip, then with a mast beside it, then with chairs on a rope. It is placed by its foot.</summary>
    static Toy FarPole(int known)
    {
        var s = Lathe(30, .1f, (0, -2.5f), (2.3f, -2.5f), (1.5f, -.8f), (.85f, .5f), (.35f, 1.5f), (.12f, 1.8f), (0, 1.84f)).Size(1, 1, .6f)
            .Felt("#e3ebf4", .6f);
        // Five rings of .13 at a step of .13 stand on each other without gaps, up to 2.465, right
        // below the ball, which starts at 2.47.
        for (int i = 0; i < 5; i++) s.Add(Box(.09f, .13f, .09f, .02f).Move(0, 1.88f + i * .13f, 0).Paint(i % 2 == 0 ? "#c98476" : Cream));
        s.Add(Ball(.09f, 12).Move(0, 2.56f, 0).Metal(Brass));
        // The stages add up: 1 brings the mast, and 2 passes this test as well and brings the
        // chairs on top of it.
        if (known > 0) s.Add(Limb(P(-1.7f, -2.5f, .4f), P(-1.7f, 1.5f, .4f), .08f, .06f, 10).Metal(Steel),
            Box(.9f, .08f, .1f, .02f).Move(-1.7f, 1.46f, .4f).Metal(Steel),
            Disc(.14f, .06f, .01f, 18).Move(-2.1f, 1.36f, .46f).Metal(Brass),
            Disc(.14f, .06f, .01f, 18).Move(-1.3f, 1.36f, .46f).Metal(Brass));
        if (known > 1)
        {
            // The rope climbs from .1 to 1.5 over a width of 2.9 and ends at the mast, so it makes
            // sense only together with the block before.
            s.Add(Limb(P(-4.6f, .1f, .5f), P(-1.7f, 1.5f, .5f), .02f, .02f, 6).Paint(Dark),
                Limb(P(-1.7f, 1.5f, .5f), P(-.1f, 1.72f, .4f), .02f, .02f, 6).Paint(Dark),
                Limb(P(-4.6f, -2.5f, .4f), P(-4.6f, .1f, .4f), .08f, .06f, 10).Metal(Steel));
            // Chairs .72 apart have to rise by .347 each to stay on a rope that climbs about .483
            // for each 1 across. The first is at x -4.1, where the rope is at .34; another slope
            // of the rope needs another step here.
            for (int i = 0; i < 4; i++) s.Add(Limb(P(-4.1f + i * .72f, .34f + i * .347f, .5f),
                P(-4.1f + i * .72f, -.1f + i * .347f, .5f), .02f, .02f, 6).Paint(Dark), Box(.34f, .05f, .2f, .015f).Move(-4.1f + i * .72f,
                -.12f + i * .347f, .55f).Wood(Oak), Box(.34f, .24f, .04f, .015f).Move(-4.1f + i * .72f, .02f + i * .347f, .46f).Wood(Oak));
        }
        return s;
    }
}
