/*
 * Builds the figures and scenery of three levels from simple solids. The Models list hands each
 * builder on as a delegate, and a builder shapes its solids around a local origin, then hangs them
 * in a Toy as named parts. Each part gives its parent's name and a position relative to it, and
 * parents are added before their children. Parts without a solid mark a place, or a pivot for a
 * group. The builders share no changing state, but they do share numbers: a shelf height, a pivot
 * and a standing place often repeat one value, so they have to be changed together.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 265 to 267: through the customs, past an iceberg, and on with a cook who hears everything.</summary>
public sealed class HarbourExpedition : Chapter
{
    /// <summary>
    /// The three sides of the iceberg are built on one spot and would stick in each other. The Open
    /// pose therefore shifts "tip" 20 to the left and "deep" 20 to the right, and leaves "belly" in
    /// the middle; its argument is ignored. A side renamed in ModestIceberg must be renamed here
    /// too.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("customs-sign", Kind.Thing, () => Placards.Held(1, (Placards.Plate().Put(Placards.Sight(), 0, 0, 1.15f), .9f),
            (Placards.Arrow(), .7f), (ComesUp(), .9f))) { Finest = .56f },
        new("gull-customs", Kind.Hanging, GullCustoms) { Finest = .5f },
        new("modest-iceberg", Kind.Hanging, ModestIceberg) { Finest = .5f, Open = static _ =>
            new Pose().Shift("tip", -20, 0, 0).Shift("deep", 20, 0, 0) },
        new("barrel-cook", Kind.Hanging, BarrelCook) { Finest = .5f },
        new("barrel-lid", Kind.Hanging, () => Lid(.31f, .07f, 26).Wood("#a97a4e").Add(Ball(.06f, 12).Move(0, .06f, 0).Wood(Walnut))),
        new("crow-mast", Kind.Thing, CrowMast) { Finest = .5f },
        new("wrong-telescope", Kind.Hanging, Telescope) { Finest = .5f },
    ];

    /// <summary>
    /// Strap has a namesake of the same value in PackingForThePole. Both are private, so a new
    /// colour in one class leaves the other as it was.
    /// </summary>
    const string Uniform = "#4a6480", Strap = "#7f5a42", Deck = "#c79c6a";

    // ---------------------------------------------------------------- 265: the customs

    /// <summary>What was below stands up.</summary>
    static Solid ComesUp() => Box(.7f, .2f, .07f, .02f).Move(0, -.34f, 0).Paint("#8c5a3c").Put(Placards.Vase("#1f9e9a"), -.1f, .06f, .82f)
        .Put(Placards.Arrow("#c8261f").Turn(0, 0, 90), .28f, .08f, .62f);

    /// <summary>
    /// Six open cases on a long counter, .78 apart, above X-rays of what they hide. A gull in an officer's cap looks on, and her "wing" points at it. It is
    /// placed by the top of the counter.
    /// </summary>
    static Toy GullCustoms()
    {
        const string bright = "#b9f3ff", night = "#12395c";
        // The board is .12 thick and moved down by half of that, so its top lies at y 0 and the
        // cases can be placed straight from zero.
        var s = Box(4.9f, .12f, 1, .03f).Move(0, -.06f, 0).Wood(Plank).Add(Box(4.92f, .14f, .05f, .015f).Move(0, -.07f, .51f).Paint(Shade));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.3f, -.1f, -.2f), P(x * 2.3f, -5, -.2f), .09f, .1f, 10).Wood(Oak),
            Limb(P(x * .75f, -.1f, -.2f), P(x * .75f, -5, -.2f), .09f, .1f, 10).Wood(Oak));
        string[] leathers = ["#b58a63", "#8f9f86", "#a98393", "#7f97ab", "#c0a064", "#9a7f6a"];
        // One entry for each case and one letter for each X-ray below it, from the top down. The
        // loop counts to a fixed 6, so this array and the leathers both need six entries, or the
        // index runs out of range.
        string[] hidden = ["vb", "", "v", "vp", "", "v"];
        for (int i = 0; i < 6; i++)
        {
            // Centres the row: i = 0 gives -1.95 and i = 5 gives 1.95. Cases .7 wide at a step of
            // .78 leave a gap of .08.
            float x = (i - 2.5f) * .78f;
            // Turn takes its angles about y, x and z, in that order, so Turn(0, 14) leans the lid
            // back. It comes before Move, which makes lid and lining lean about their own centres;
            // the lining then lies .052 further forward, just enough to show on the lid.
            s.Add(Box(.7f, .14f, .5f, .03f).Move(x, .07f, .16f).Felt(leathers[i], .5f),
                Box(.62f, .03f, .42f, .01f).Move(x, .145f, .16f).Felt("#efe0c4", .6f),
                Box(.7f, .52f, .09f, .03f).Turn(0, 14).Move(x, .4f, -.16f).Felt(leathers[i], .5f),
                Box(.6f, .42f, .02f, .01f).Turn(0, 14).Move(x, .4f, -.108f).Felt("#efe0c4", .6f));
            for (int k = 0; k < hidden[i].Length; k++)
            {
                // The first plate is centred at -.52 and .74 high, so its upper edge is at -.15,
                // right below the counter's front strip, which ends at -.14. Further plates follow
                // at a step of .76, which leaves .02 between them.
                float y = -.52f - k * .76f;
                // Plate, screen, shape and arrow lie at z .4, .45, .48 and .5, each a little in
                // front of the last, or it would be swallowed. The switch only picks a shape;
                // Glow, Size and Move after it apply to whichever one came out. Letters other than
                // 'v' and 'b' fall through to the ring with a disc.
                s.Add(Box(.74f, .74f, .12f, .04f).Move(x, y, .4f).Metal(Steel), Box(.64f, .64f, .06f, .02f).Move(x, y, .45f).Glow(night),
                    (hidden[i][k] switch
                    {
                        'v' => Placards.Vase(bright),
                        'b' => Egg(.24f, .29f, .05f, 30).Move(0, .08f, 0)
                            .Add(Cut([new(-.07f, -.27f), new(.07f, -.27f), new(0, -.18f)], .05f, .01f)),
                        _ => Ringlet(.25f, .045f, 36, 8).Add(Disc(.1f, .05f, .01f, 24)),
                    }).Glow(bright).Size(.68f, .68f, .5f).Move(x, y - .05f, .48f),
                    // it comes up
                    Cut([new(-.11f, 0), new(.11f, 0), new(0, .13f)], .05f, .01f).Move(x, y + .3f, .5f).Glow("#ffd34d"));
            }
        }
        var toy = new Toy().Part("counter", "", P(0, 0, 0), s);

        // the officer
        var gull = Egg(.66f, .82f, .58f, 44).Felt(Uniform, .5f)
            .Add(Cut([new(-.24f, .34f), new(.24f, .34f), new(0, -.1f)], .05f, .015f, .03f).Turn(0, -16).Move(0, .2f, .52f)
            .Felt("#f3f1ec", .5f), Box(.04f, .5f, .04f, .01f).Move(0, -.16f, .575f).Felt("#39506a", .5f),
            Ringlet(.4f, .09f, 30, 8).Turn(0, 90).Move(0, .58f, .02f).Felt(Uniform, .5f));
        // Mirror adds the same shape on the other side of x = 0, so three rounds make two rows of
        // three buttons.
        for (int i = 0; i < 3; i++) gull.Add(Disc(.05f, .03f, .01f, 14).Move(.13f, .02f - i * .2f, .56f).Mirror().Metal(Brass));
        // The epaulettes are mirrored, but the arm is not: the other arm is the separate part
        // "wing", which can then move by itself.
        gull.Add(Box(.3f, .07f, .26f, .02f).Turn(0, 0, -18).Move(.54f, .32f, 0).Mirror().Metal(Brass),
            Tube(.23f, .09f, 14, .8f, P(.6f, .12f, 0), P(.86f, -.3f, .16f), P(.8f, -.72f, .36f)).Felt("#c2ccd6", .5f));
        toy.Part("gull", "counter", P(0, 1.02f, -.86f), gull);
        // The beak is a Lathe, which grows along y. A turn of 90 would point it straight ahead,
        // and the 6 more lower its tip to about y -.16, z .9, where the small red egg sits.
        var head = Egg(.45f, .42f, .41f, 32).Felt("#f3f1ec", .5f)
            .Add(Lathe(24, .015f, (0, 0), (.13f, 0), (.1f, .3f), (.05f, .52f), (0, .54f)).Size(.9f, 1, 1).Turn(0, 96).Move(0, -.1f, .36f)
            .Gloss("#dda550", .3f), Egg(.05f, .05f, .06f, 12).Move(0, -.17f, .84f).Gloss("#c98a3a", .3f),
            PackingForThePole.Gaze(.17f, .105f).Move(0, .07f, .34f),
            Egg(.14f, .06f, .07f, 14).Turn(0, 0, 20).Move(.18f, .17f, .37f).Mirror().Felt("#f3f1ec", .5f),
            Lathe(36, .02f, (0, .26f), (.4f, .26f), (.4f, .38f), (.6f, .54f), (.56f, .62f), (0, .66f)).Felt(Uniform, .5f),
            Band(.395f, .425f, .27f, .38f).Felt("#39506a", .4f),
            Egg(.38f, .03f, .26f, 22).Turn(0, 14).Move(0, .26f, .3f).Gloss(Ink, .3f), Star(.1f, .04f).Move(0, .46f, .54f).Metal(Brass));
        toy.Part("head", "gull", P(0, 1.12f, .06f), head);
        // The tube starts at the part's own origin, so the wing turns about the shoulder.
        return toy.Part("wing", "gull", P(-.58f, .2f, .1f), Tube(.24f, .1f, 14, .8f, P(0, 0, 0),
            P(-.3f, -.16f, .3f), P(-.26f, -.5f, .6f)).Felt("#c2ccd6", .5f));
    }

    // ---------------------------------------------------------------- 266: the iceberg

    /// <summary>
    /// An iceberg behind a painted sea, which shows one of three sides: "tip" with "1" to "3", "belly" with "4" to "6", and "deep" with "7" to "9" and a penguin at home. A clip
    /// turns one down and the next one up. It is placed by the water.
    /// </summary>
    static Toy ModestIceberg()
    {
        // the sea is a piece of scenery from a theatre, and shows what it hides
        const float Front = .6f;
        const string water = "#5fa9a6", hidden = "#c9e8f4";
        // The panel's upper edge is at -.15. The row of eggs added next rises to .03 and hides
        // that straight edge behind a wavy one.
        var sea = Box(6.4f, 5.4f, .1f, .02f).Move(0, -2.85f, .92f).Paint(water);
        for (int i = -8; i <= 8; i++) sea.Add(Egg(.3f, .17f, .05f, 16).Move(i * .4f, -.14f, .93f).Paint(water),
            Egg(.22f, .035f, .03f, 14).Move(i * .4f, -.03f, .97f).Paint("#d8ece7"));
        // The outline runs once round the shape, widest at y -.62. The icicles and the standing
        // ducks below repeat its heights as plain numbers, so a new outline means new numbers
        // there as well.
        Vector2[] below = [new(-1.1f, -.14f), new(1.1f, -.14f), new(1.9f, -.36f), new(2.1f, -.62f), new(1.5f, -.74f), new(1.2f, -.9f),
            new(-1.2f, -.9f), new(-1.5f, -.74f), new(-2.1f, -.62f), new(-1.9f, -.36f)];
        // These flat pictures are stacked by depth: outline and icicles at .98, facets at 1, ducks
        // at 1.02.
        sea.Add(Cut(below, .02f, .005f, .05f).Move(0, 0, .98f).Paint(hidden));
        foreach (float x in new[] { -1.3f, -.25f, .8f }) sea.Add(Cut([new(x, -.16f), new(x + .5f, -.4f), new(x + .16f, -.78f)], .01f,
            .003f).Move(0, 0, 1).Paint("#a9d3e8"));
        // The icicles start at -.88, a little above the outline's lower edge at -.9, so no gap
        // shows between them.
        foreach (float x in new[] { -.84f, -.28f, .28f, .84f }) sea.Add(Cut([new(x - .16f, -.88f), new(x, -1.12f), new(x + .16f, -.88f)],
            .02f, .005f)
            .Move(0, 0, .98f).Paint(hidden));
        // Each duck is built upright with its underside near y 0, then turned by 180 about z, so
        // it hangs from y downwards and its beak changes sides. The heights follow the outline:
        // -.6 for the outermost two, -.76 for the next two, and -.85 along the flat middle, each
        // overlapping the ice slightly.
        for (int i = 0; i < 7; i++)
        {
            // they stand on its lower side, upside down
            float y = i is 0 or 6 ? -.6f : i is 1 or 5 ? -.76f : -.85f;
            sea.Add(Egg(.17f, .105f, .03f, 20).Move(0, .1f, 0).Add(Egg(.085f, .085f, .03f, 18).Move(.1f, .25f, .005f),
                Cut([new(-.22f, .2f), new(-.05f, .15f), new(-.1f, .06f)], .04f, .01f)).Paint(i % 2 == 0 ? "#f3c265" : Cream)
                .Add(Cut([new(.17f, .27f), new(.27f, .235f), new(.17f, .21f)], .04f, .006f).Paint("#d9743f"),
                Ball(.016f, 8).Move(.12f, .27f, .035f).Paint(Ink)).Turn(0, 0, 180).Move((i - 3) * .56f, y, 1.02f));
        }
        // Two fish left and two right, at two depths: i = 3 lands at x 2.74, y -.95. The position
        // is written out twice, for the body and for the tail .12 beside it, and both must change
        // together.
        for (int i = 0; i < 4; i++) sea.Add(Egg(.15f, .075f, .02f, 14).Move(i < 2 ? -2.75f + i * .1f : 2.6f + (i - 2) * .14f,
            -.5f - .45f * (i % 2), 1).Paint("#c9a25e"), Cut([new(0, 0), new(.12f, .08f), new(.12f, -.08f)], .02f,
            .003f).Move((i < 2 ? -2.75f + i * .1f : 2.6f + (i - 2) * .14f) + .12f, -.5f - .45f * (i % 2), 1).Paint("#c9a25e"));
        // Front moves only the solids of the sea and not its part. The "berg" hangs on that part,
        // so it stays at z 0 behind the panel. It has no solid of its own and carries the three
        // sides.
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea.Move(0, 0, Front)).Part("berg", "sea", P(0, 0, 0));
        for (int i = 0; i < 2; i++)
        {
            var wave = new Solid();
            // The second row is shifted by .19, half a step, so its crests fill the gaps of the
            // first. k & 1 gives 1 for negative odd numbers too, where k % 2 would give -1 and
            // make those waves lower instead of higher.
            for (int k = -9; k <= 9; k++) wave.Add(Egg(.26f, .14f + .02f * (k & 1), .05f, 14)
                .Move(k * .38f + i * .19f, -.1f, .78f - i * .14f).Paint(i == 0 ? "#7dbdb8" : "#9ccdc8"));
            toy.Part($"wave{i + 1}", "sea", P(0, 0, 0), wave.Move(0, 0, Front));
        }

        toy.Part("tip", "berg", P(0, 0, 0), Ice(0), Look(.22f, .14f).Move(0, .76f, .64f), Smile(.12f, .05f, .022f).Move(0, .5f, .73f));
        toy.Part("belly", "berg", P(0, 0, 0), Ice(1), Look(.42f, .25f).Move(0, 1.04f, .9f),
            Egg(.2f, .15f, .08f, 28).Move(0, .52f, .97f).Paint("#5f7f98"),
            Egg(.11f, .055f, .05f, 18).Move(0, .46f, 1.02f).Paint("#d9a09a"));
        // Both discs of the window are solid. The dark one shows only because its front reaches
        // 1.08, while that of the frame ends at 1.06.
        toy.Part("deep", "berg", P(0, 0, 0), Ice(2), Disc(.68f, .12f, .03f, 52).Move(0, .82f, 1).Gloss("#e3f1f6", .2f),
            Disc(.59f, .14f, .02f, 52).Move(0, .82f, 1.01f).Paint("#5f7f98"), Look(.34f, .17f).Move(0, 1.68f, .94f),
            Box(1.1f, .07f, .44f, .02f).Move(0, .3f, 1.14f).Wood(Plank),
            Limb(P(.42f, .34f, 1.12f), P(.42f, .84f, 1.12f), .02f, .02f, 6).Metal(Brass),
            Lathe(20, .01f, (0, 0), (.17f, 0), (.05f, .2f), (0, .2f)).Move(.42f, .84f, 1.12f).Glow(Lamp));
        // The plank's top is at about .335, so a penguin placed at .34 rests on it.
        toy.Part("penguin", "deep", P(-.08f, .34f, 1.14f), Box(.62f, .22f, .34f, .06f).Move(0, .13f, 0).Felt("#a97f8f", .6f),
            Egg(.32f, .34f, .12f, 22).Move(0, .38f, -.12f).Felt("#a97f8f", .6f),
            Egg(.1f, .15f, .2f, 14).Move(.32f, .27f, .04f).Mirror().Felt("#946b7c", .6f),
            Egg(.18f, .26f, .16f, 22).Move(0, .42f, .05f).Felt("#3f556e", .5f),
            Egg(.13f, .2f, .07f, 18).Move(0, .4f, .16f).Felt(Cream, .5f),
            Ball(.15f, 20).Move(0, .74f, .06f).Felt("#3f556e", .5f), Egg(.1f, .09f, .04f, 14).Move(0, .72f, .18f).Felt(Cream, .5f),
            Limb(P(0, .7f, .2f), P(0, .68f, .3f), .035f, .01f, 8).Paint(Plank), Ball(.02f, 8).Move(.05f, .77f, .205f).Mirror().Paint(Ink),
            Ringlet(.05f, .009f, 16, 5).Move(.06f, .77f, .21f).Mirror().Metal(Brass),
            Egg(.07f, .03f, .12f, 12).Move(.09f, .2f, .24f).Mirror().Paint(Plank),
            Box(.3f, .2f, .02f, .005f).Turn(0, -18).Move(0, .42f, .31f).Paint("#efe4cb"),
            Box(.22f, .02f, .024f, .002f).Turn(0, -18).Move(0, .46f, .32f).Paint("#8d8078"));
        // i / 3 is the side and i % 3 the ledge, with 0 left, 1 right and 2 on top. For i = 7 that
        // is "8" on "deep", at x 1.68, y .72. The parent names have to split the nine in the same
        // threes as the division does.
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", i < 3 ? "tip" : i < 6 ? "belly" : "deep", Ledge(i / 3, i % 3));
        return toy;

        // two shoulders, and a flat top
        static Vector3 Ledge(int side, int i) => i == 2 ? P(0, 1.2f + side * .4f, 0)
            : P((i == 0 ? -1 : 1) * (1.28f + side * .2f), .4f + side * .16f, .22f);

        // The cheeks are measured from the eyes, so a bigger or wider look keeps its proportions.
        static Solid Look(float apart, float size) => PackingForThePole.Gaze(apart, size)
            .Add(Egg(size * .7f, size * .42f, size * .2f, 18).Move(apart * 1.75f, -size * 1.4f, -.05f).Mirror().Paint("#e5b5ab"));

        static Solid Ice(int side)
        {
            // The height repeats the formula for the top in Ledge: sides 0, 1 and 2 are 1.2, 1.6
            // and 2 high. If only one of them changes, whoever stands on top floats or sinks in.
            var (wide, high) = (.9f + side * .28f, 1.2f + side * .4f);
            // Floe ends its ice at high - .05 and lays snow up to exactly high, so a place at that
            // height is on the snow. The shoulders use it in the same way with the height of their
            // ledges.
            var ice = Floe(wide, high, 30);
            for (int i = 0; i < 2; i++) ice.Add(Floe(.66f + side * .08f, Ledge(side, i).Y, 20 + i * 31).Move(Ledge(side, i).X, 0, .16f));
            for (int i = 0; i < 3; i++) ice.Add(Lathe(20, .05f, (0, -.1f), (.3f, -.1f), (.24f, .28f), (0, .3f))
                .Move(Ledge(side, i) - P(0, 0, .16f)).Felt(Snow, .6f));
            // The two inner spikes rise to 1.32 and 1.44 times the height and show behind the flat
            // top, while the outer ones stay below it at .92.
            for (int i = 0; i < 4; i++) ice.Add(Spike(.5f + .1f * side, high * (i is 1 or 2 ? 1.2f + .12f * i : .92f), i * 23)
                .Move((i - 1.5f) * wide * .72f, 0, -.62f));
            return ice;
        }

        // At .7 of the height the ice is about .55 of wide across its radius and the snow .56, and
        // the snow's tip is at 1.02. So the cap lies just outside the ice, and the shared turn
        // keeps their five edges in line.
        static Solid Spike(float wide, float high, float turn) => Lathe(5, .03f, (0, -1.3f), (wide, -1.3f), (wide * .86f, high * .45f),
            (wide * .3f, high * .9f), (0, high)).Turn(turn).Gloss("#9fcbe6", .3f)
            .Add(Lathe(5, .03f, (0, high * .72f), (wide * .56f, high * .7f), (wide * .33f, high * .91f), (0, high * 1.02f)).Turn(turn)
            .Felt(Snow, .6f));

        // six sides, and snow on top
        static Solid Floe(float wide, float high, float turn) => Lathe(6, .04f, (0, -1.4f), (wide * 1.16f, -1.4f),
            (wide * 1.1f, high * .4f), (wide * .9f, high - .05f), (0, high - .05f)).Turn(turn).Size(1, 1, .78f).Gloss("#b4daf0", .3f)
            .Add(Lathe(22, .04f, (0, high - .16f), (wide * .84f, high - .16f), (wide * .9f, high - .07f), (wide * .8f, high), (0, high))
            .Size(1, 1, .78f).Felt(Snow, .6f));
    }

    // ---------------------------------------------------------------- 267: the cook

    static readonly (float X, float Y, float Z)[] barrels = [(-1.95f, .5f, .7f), (-2.05f, 1.95f, -.5f), (-1.1f, 3.15f, -1.3f),
        (1.05f, 3.2f, -2.2f), (2.1f, 2.05f, -2.4f), (1.95f, .5f, .1f)];

    /// <summary>
    /// A moose in a cook's hat walks up and down with his ladle, and whoever is behind his back looks out of the barrels round him, "1" to "6". Ducks bathe in his soup, at "7"
    /// and "8". It is placed by the deck.
    /// </summary>
    static Toy BarrelCook()
    {
        var deck = Box(5.6f, .12f, 2.2f, .03f).Move(0, -.06f, 0).Wood(Deck)
            .Add(Box(5.62f, .2f, .06f, .02f).Move(0, -.1f, 1.12f).Paint(Shade),
            Box(5.5f, 4, .1f, .02f).Move(0, -2.2f, 1.04f).Paint("#a8b9c2"));
        // One index serves two jobs: across the deck it places the seams from -2.64 to 2.64, and i
        // + 8 counts 0 to 16 for the lines down the hull, from y -.5 to -3.7.
        for (int i = -8; i <= 8; i++) deck.Add(Box(.012f, .004f, 2.1f, .001f).Move(i * .33f, .002f, 0).Paint(Strap),
            Box(5.4f, .012f, .02f, .003f).Move(0, -.5f - (i + 8) * .2f, 1.1f).Paint("#8ba0ab"));
        for (int i = 0; i < 3; i++) deck.Add(Disc(.24f, .06f, .02f, 26).Move(-1.8f + i * 1.8f, -.66f, 1.12f).Metal(Brass),
            Disc(.17f, .08f, .01f, 24).Move(-1.8f + i * 1.8f, -.66f, 1.12f).Gloss("#5f7f98", .2f));
        // his soup cools at the rail
        deck.Add(Lathe(36, .03f, (0, 0), (.4f, 0), (.5f, .06f), (.52f, .2f), (.55f, .24f), (.49f, .24f), (.47f, .16f), (0, .16f))
            .Move(.85f, 0, .82f).Metal("#b98a68", .35f), Lid(.48f, .03f, 36).Move(.85f, .21f, .82f).Gloss("#dfb46a", .3f));
        var toy = new Toy().Part("deck", "", P(0, 0, 0), deck);
        // Index pairs each barrel with its number from 0, and the parts are named from 1.
        foreach (var (i, (x, y, z)) in barrels.Index())
        {
            // The outline goes up the outside, over the rim and down again to (0, .06), which
            // leaves the barrel open and hollow.
            var barrel = Lathe(26, .02f, (0, 0), (.34f, 0), (.43f, .36f), (.36f, .72f), (.31f, .72f), (.34f, .4f), (0, .06f))
                .Wood(i % 2 == 0 ? "#b98552" : "#a97a4e");
            foreach (float h in new[] { .13f, .58f }) barrel.Add(Ringlet(.385f, .022f, 32, 6).Turn(0, 90).Move(0, h, 0).Metal(Steel));
            // Barrel, stand and post become fixed pieces of the deck. Only an empty part is added
            // for the guest, at y + .06, which is the barrel's inner floor.
            toy.On("deck", barrel.Move(x, y, z), Lid(.44f, .07f, 24).Move(x, y - .04f, z).Wood(Plank),
                Limb(P(x, y - .06f, z), P(x, -1, z), .09f, .11f, 10).Wood(Oak)).Part($"{i + 1}", "deck", P(x, y + .06f, z));
        }

        const string fur = "#9a7354", pale = "#c7a27e";
        // One foot is in front and one behind, so the legs are written out singly and not
        // mirrored. The body has only the right arm, as the left one belongs to the ladle.
        var cook = Egg(.66f, .92f, .56f, 34).Move(0, .92f, 0).Felt(fur, .8f)
            .Add(Egg(.55f, .72f, .3f, 28).Move(0, .8f, .32f).Felt("#f3efe4", .5f),
            Box(.34f, .24f, .04f, .015f).Move(0, .62f, .62f).Felt("#dfe3df", .5f),
            Limb(P(.58f, 1.3f, .1f), P(.72f, .9f, .4f), .17f, .13f, 14).Felt(fur, .8f),
            Ball(.14f, 14).Move(.74f, .86f, .44f).Felt(pale, .7f),
            Limb(P(-.24f, .3f, .1f), P(-.26f, .08f, .5f), .19f, .15f, 12).Felt(fur, .8f),
            Limb(P(.24f, .3f, -.1f), P(.26f, .1f, -.46f), .19f, .15f, 12).Felt(fur, .8f),
            Egg(.17f, .1f, .24f, 14).Turn(0, -24).Move(-.26f, .08f, .62f).Felt(Strap, .8f),
            Egg(.17f, .1f, .24f, 14).Turn(0, 30).Move(.26f, .1f, -.46f).Felt(Strap, .8f),
            Ringlet(.36f, .08f, 26, 8).Turn(0, 90).Move(0, 1.66f, .04f).Felt("#7d97ad", .6f));
        // The arm starts at the part's origin in the shoulder and carries hand, shaft and bowl, so
        // one turn of "ladle" swings them all together.
        toy.Part("cook", "deck", P(-.25f, 0, -.35f), cook).Part("ladle", "cook", P(-.56f, 1.34f, .12f),
            Limb(P(0, 0, 0), P(-.2f, -.34f, .26f), .17f, .14f, 14).Felt(fur, .8f),
            Limb(P(-.2f, -.34f, .26f), P(-.18f, .02f, .46f), .14f, .12f, 14).Felt(fur, .8f),
            Ball(.14f, 14).Move(-.18f, .06f, .48f).Felt(pale, .7f),
            Limb(P(-.18f, -.14f, .66f), P(-.2f, .86f, -.62f), .045f, .045f, 8).Wood(Oak),
            Lathe(24, .01f, (0, -.2f), (.14f, -.17f), (.26f, .06f), (.23f, .06f), (0, -.12f)).Turn(0, -40).Metal(Tin)
                .Move(-.2f, .94f, -.76f));
        var head = Egg(.4f, .42f, .4f, 30).Felt(fur, .8f).Add(Egg(.35f, .3f, .36f, 30).Move(0, -.24f, .36f).Felt(pale, .7f),
            Egg(.06f, .04f, .03f, 10).Turn(0, 0, 20).Move(.14f, -.16f, .68f).Mirror().Paint("#6b4a3c"),
            PackingForThePole.Gaze(.18f, .105f).Move(0, .1f, .33f), Smile(.15f, .05f, .02f).Move(0, -.38f, .68f),
            Egg(.1f, .16f, .06f, 14).Turn(0, 0, -66).Move(.46f, .16f, -.04f).Mirror().Felt(fur, .8f),
            Lathe(34, .03f, (0, .3f), (.3f, .3f), (.3f, .56f), (.44f, .74f), (.42f, .92f), (.2f, 1), (0, 1)).Felt("#f7f4ec", .4f),
            Band(.3f, .33f, .3f, .44f).Felt("#e3dfd3", .4f));
        // Seven puffs on a circle of radius .32, an angle of Tau / 7 apart. The index stops at 6,
        // because 7 would fall on the first puff again.
        for (int i = 0; i < 7; i++) head.Add(Egg(.14f, .16f, .13f, 14).Move(.32f * Sin(i * Tau / 7), .84f, .32f * Cos(i * Tau / 7))
            .Felt("#f7f4ec", .4f));
        // Here x is the side as well as a factor: it flips the x coordinates and the tilt of 34
        // degrees, so both antlers come from one set of numbers.
        foreach (int x in new[] { -1, 1 })
        {
            head.Add(Tube(.09f, .07f, 12, .8f, P(x * .28f, .28f, -.05f), P(x * .62f, .36f, -.05f), P(x * .98f, .62f, -.03f)).Wood(Oak),
                Egg(.32f, .1f, .14f, 18).Turn(0, 0, x * 34).Move(x * .82f, .48f, -.04f).Wood(Oak));
            for (int i = 0; i < 3; i++) head.Add(Limb(P(x * (.62f + i * .17f), .42f + i * .1f, -.04f),
                P(x * (.62f + i * .2f), .72f + i * .09f, -.02f), .06f, .04f, 8).Wood(Oak));
        }
        // pans hang where others have tips
        toy.Part("head", "cook", P(0, 2.04f, .14f), head);
        // Each pan hangs below its own origin, so turning the part swings it from the antler.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "pan1" : "pan2", "head", P(x * .9f, .44f, .06f),
            Limb(P(0, 0, 0), P(0, -.28f, .02f), .025f, .025f, 8).Wood(Walnut), Disc(.19f, .07f, .02f, 26).Move(0, -.45f, .02f).Metal(x < 0
            ? "#c08f6c" : Tin), Disc(.15f, .08f, .01f, 24).Move(0, -.45f, .025f).Metal(Steel));
        // The bowl is centred at x .85, z .82 with its soup at y .21. Both bathing places are
        // inside its rim and at y .2, so a move of the bowl has to move them too.
        return toy.Part("7", "deck", P(.62f, .2f, .82f)).Part("8", "deck", P(1.1f, .2f, .82f));
    }

    /// <summary>A mast with a crow's nest, "1"; somebody leans out behind it. It stands on the ground.</summary>
    static Toy CrowMast()
    {
        var mast = Limb(P(0, -1, 0), P(0, 5.2f, 0), .14f, .09f, 14).Wood(Oak)
            .Add(Lathe(28, .02f, (0, 3.7f), (.36f, 3.7f), (.5f, 4.14f), (.46f, 4.14f), (.34f, 3.78f), (0, 3.78f)).Wood("#b98552"),
            Ringlet(.46f, .025f, 32, 6).Turn(0, 90).Move(0, 4.02f, 0).Metal(Steel),
            Ringlet(.17f, .05f, 20, 8).Turn(0, 90).Move(0, .9f, 0).Felt(Cream));
        // The rungs climb from .7 to 3.42 and end below the nest, whose underside is at 3.7.
        for (int i = 0; i < 9; i++) mast.Add(Box(.34f, .04f, .05f, .012f).Move(0, .7f + i * .34f, .13f).Wood(Plank));
        // The place is at 4.04, between the nest's floor at 3.78 and its rim at 4.14, so the rim
        // covers the feet of whoever stands there.
        return new Toy().Part("mast", "", P(0, 0, 0), mast).Part("1", "mast", P(0, 4.04f, -.08f));
    }

    /// <summary>
    /// The tube is drawn upright and laid over by -90 about z, which brings its wide end from y .62
    /// to x .62. The lens is added after that turn, so its position is already in the turned
    /// directions.
    /// </summary>
    static Toy Telescope() => Lathe(20, .01f, (0, 0), (.05f, 0), (.05f, .2f), (.07f, .21f), (.07f, .4f), (.09f, .41f),
        (.09f, .62f), (0, .62f)).Turn(0, 0,
        -90).Metal(Brass).Add(Disc(.075f, .02f, .004f, 18).Turn(90).Move(.62f, 0, 0).Gloss("#5f7f98", .15f));
}
