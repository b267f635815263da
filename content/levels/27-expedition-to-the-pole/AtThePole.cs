/*
 * Builds the models for two levels, one of dogs fishing through ice and one of a mountain that
 * laughs, with the signs that go with them. Models pairs each name with the method that makes it.
 * The makers join shapes into a Solid, and whatever must move or be found by name becomes a named
 * part of a Toy, placed relative to its parent. Parts made without a shape, such as "1" or "top",
 * are only points to stand things on. Dancing, Then, Balloon and Tickled draw pictures for the two
 * signs.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 269 and 270: dogs who never catch a fish, and the Pole at last. The feet of 268 belong to somebody whom others know, too.</summary>
public sealed class AtThePole : Chapter
{
    /// <summary>
    /// The Open pose of the mountain names the parts "lids", "laugh" and "snow" as strings, so
    /// renaming one in TicklishMountain means renaming it here as well.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("fishing-husky", Kind.Hanging, FishingHusky) { Finest = .5f, Look = Look.Snow },
        new("biting-float", Kind.Hanging, BitingFloat) { Finest = .5f },
        new("float-sign", Kind.Thing, () => Placards.Held(1, (Dancing(), 1.1f), (Placards.Plate().Size(.72f, .72f, 1), .62f),
            (Then(), .16f), (Placards.Vase("#1f9e9a").Size(.8f, .8f, 1), .5f), (Then(), .16f), (Balloon(), .56f))) { Finest = .56f },
        new("seventh-hole", Kind.Thing, SeventhHole) { Finest = .5f, Look = Look.Snow },
        new("ticklish-mountain", Kind.Hanging, TicklishMountain) { Finest = .5f, Look = Look.Snow, Open = static _ =>
            new Pose().Shift("lids", 0, 0, 9).Shift("laugh", 0, 0, 12).Shift("snow", 0, 0, 20) },
        new("joke-sign", Kind.Thing, () => Placards.Held(1.05f, (Tickled(false).Put(Placards.Cross(), .3f, -.24f, .62f), 1.05f),
            (Tickled(true).Put(Placards.Tick(), .46f, .22f, .6f), 1.25f))) { Finest = .56f },
        new("short-skis", Kind.Thing, ShortSkis) { Finest = .5f, Look = Look.Snow },
    ];

    /// <summary>
    /// Cap colours the husky's cap and the ring at his neck, and also the bob in SeventhHole, so a
    /// change shows in both models.
    /// </summary>
    const string Ice = "#b9d6e6", Fur = "#7f8c9b", Chest = "#f1eee6", Cap = "#a9798a";

    // ---------------------------------------------------------------- 269: the huskies

    /// <summary>
    /// A husky fishes on a step of ice, and what he catches stands on the rim of his hole, "1". His "cap" can slip over his eyes. He is placed by the ice.
    /// </summary>
    static Toy FishingHusky()
    {
        // The ice is 5 high and centred at -2.52, so it ends at -.02, and the snow on it ends at
        // -.01. That keeps the surface at height 0, from which the dog and the hole are measured.
        var step = Box(2.3f, 5, 1.3f, .09f).Move(0, -2.52f, 0).Paint(Ice, Surface.Paint, .3f)
            .Add(Box(2.36f, .14f, 1.36f, .06f).Move(0, -.08f, 0).Felt(Snow, .6f));
        // Remainders vary the row without chance, so it comes out the same on each build. i * 5 %
        // 3 runs 0, 2, 1 and gives icicle tips at -.34, -.54 and -.44, while i * 31 % 60 - 30
        // tilts the scratches by -30, 1, -28, 3 degrees and so on. The scratches lie at z .655
        // because the ice ends at .65; any deeper and they would vanish in it.
        for (int i = 0; i < 7; i++) step.Add(Lathe(10, .01f, (0, -.34f - .1f * (i * 5 % 3)), (.03f, -.2f), (.075f, 0), (0, 0)).Move(-.96f
            + i * .32f, -.12f, .66f).Gloss("#d3e8f3", .15f), Box(.5f, .02f, .01f, .003f).Turn(0, 0, i * 31 % 60 - 30).Move(-.8f + i * .27f,
            -.7f - .3f * (i % 4), .655f).Paint("#d3e6f1"));
        // Rim and water get the same squeeze of .8 before they are moved to the same spot, so they
        // stay one oval. The plank behind them has its top at .065, and part "1" sits at .07 just
        // above it; move the two together.
        step.Add(Ringlet(.33f, .06f, 32, 8).Turn(0, 90).Size(1, 1, .8f).Move(-.66f, .01f, .2f).Felt(Snow, .6f),
            Lid(.31f, .02f, 30).Size(1, 1, .8f).Move(-.66f, 0, .2f).Gloss("#4f86a3", .15f),
            Box(.46f, .05f, .3f, .02f).Move(-.66f, .04f, -.14f).Wood(Plank));
        var toy = new Toy().Part("ice", "", P(0, 0, 0), step);

        // The tail is two tubes along one formula: the first takes i from 0 to 7, the second 7 to
        // 13. Both include point 7 and are .1 thick there, so the pale tip joins the grey without
        // a gap.
        var body = Egg(.36f, .5f, .36f, 28).Move(0, .48f, 0).Felt(Fur, .8f)
            .Add(Egg(.25f, .38f, .14f, 22).Move(-.02f, .46f, .26f).Felt(Chest, .8f),
            Egg(.19f, .16f, .24f, 18).Move(.22f, .14f, .2f).Mirror().Felt(Fur, .8f),
            Egg(.11f, .08f, .14f, 14).Move(.2f, .08f, .4f).Mirror().Felt(Chest, .8f),
            Tube(.13f, .1f, 14, .8f, [.. Enumerable.Range(0, 8)
            .Select(static i => P(.24f + .3f * Sin(i * .3f), .14f + .055f * i, -.2f + .015f
            * i))]).Felt(Fur, .8f), Tube(.1f, .03f, 14, .8f, [.. Enumerable.Range(7, 7).Select(static i => P(.24f + .3f * Sin(i * .3f),
            .14f + .055f * i, -.2f + .015f * i))]).Felt(Chest, .8f),
            Ringlet(.25f, .07f, 26, 8).Turn(0, 90).Move(0, .86f, .02f).Felt(Cap, .6f),
            Limb(P(.26f, .68f, .1f), P(.02f, .5f, .42f), .1f, .08f, 12).Felt(Fur, .8f),
            Limb(P(-.26f, .68f, .1f), P(-.14f, .56f, .42f), .1f, .08f, 12).Felt(Fur, .8f));
        toy.Part("dog", "ice", P(.44f, 0, -.06f), body);
        var head = Egg(.33f, .3f, .3f, 28).Felt(Fur, .8f).Add(Egg(.17f, .13f, .2f, 22).Move(0, -.08f, .28f).Felt(Chest, .8f),
            Egg(.15f, .15f, .08f, 22).Move(.13f, .01f, .22f).Mirror().Felt(Chest, .8f), Ball(.05f, 12).Move(0, -.03f, .475f).Paint(Ink),
            Smile(.07f, .03f, .012f).Move(0, -.15f, .44f), Eyes(.13f, .075f).Move(0, .06f, .285f),
            Egg(.07f, .17f, .05f, 14).Turn(0, 0, -18).Move(.24f, .3f, 0).Mirror().Felt(Fur, .8f));
        toy.Part("head", "dog", P(-.02f, 1.08f, .08f), head).Part("cap", "head", P(0, .14f, 0), Lathe(28, .02f, (0, 0), (.33f, 0),
            (.29f, .2f), (.12f, .36f), (0, .38f)).Felt(Cap, .7f), Ringlet(.32f, .055f, 30, 8).Turn(0, 90).Move(0, .03f, 0).Felt(Chest, .7f),
            Ball(.09f, 14).Move(0, .41f, 0).Felt(Chest, .8f));
        // The line starts at the last point of the rod, (-1.12, 1.08, 0), and hangs from there.
        // With the places of dog and rod added, its lower end is at about (-.82, .12, .3), inside
        // the rim of the hole around (-.66, 0, .2). Moving the dog or the hole alone pulls the two
        // apart.
        toy.Part("rod", "dog", P(-.1f, .52f, .46f), Tube(.028f, .012f, 8, .8f, P(.16f, -.1f, 0), P(-.5f, .72f, 0),
            P(-.86f, 1.02f, 0), P(-1.12f, 1.08f, 0)).Wood(Walnut), Limb(P(-1.12f, 1.08f, 0), P(-1.16f, -.4f, -.1f), .006f, .006f,
            5).Paint("#5d6a7a"), Disc(.06f, .05f, .012f, 16).Move(.02f, .06f, .03f).Metal(Brass));
        return toy.Part("1", "ice", P(-.66f, .07f, -.14f));
    }

    /// <summary>A "float" that dances while something bites, with rings and drops. It is placed by the water.</summary>
    static Toy BitingFloat()
    {
        const string red = "#e0302a", foam = "#eef8ff";
        var toy = new Toy().Part("water", "", P(0, 0, 0), Ringlet(.34f, .03f, 34, 6).Turn(0, 90).Paint(foam),
            Ringlet(.5f, .022f, 38, 6).Turn(0, 90).Paint(foam));
        var drops = new Solid();
        for (int i = 0; i < 8; i++)
        {
            // Eight drops stand 45 degrees apart, and i * 3 % 4 runs 0, 3, 2, 1, so their heights
            // go .3, .6, .5, .4 and repeat. Each has a smaller one farther out, a little further
            // round and at half its height.
            float a = i * 45 * Angles.Degree, high = .3f + .1f * (i * 3 % 4);
            drops.Add(Egg(.05f, .075f, .05f, 10).Move(.42f * Sin(a), high, .42f * Cos(a)).Paint(foam),
                Egg(.035f, .055f, .035f, 10).Move(.5f * Sin(a + .3f), high * .5f, .5f * Cos(a + .3f)).Paint(foam));
        }
        // The ball has a radius of .27 and its middle is .2 above the water, so it dips .07 below
        // the rings. The red top starts at that middle with .28, just wider than the ball, which
        // leaves white only underneath.
        return toy.Part("drops", "water", P(0, 0, 0), drops).Part("float", "water", P(0, .2f, 0), Ball(.27f, 28).Paint(foam),
            Lathe(30, .01f, (0, 0), (.28f, 0), (.25f, .14f), (.1f, .27f), (.05f, .3f), (.04f, .56f), (0, .57f)).Paint(red));
    }

    /// <summary>The same on a board. What it promises is beside it, one "then" the other.</summary>
    static Solid Dancing()
    {
        var s = Disc(.2f, .07f, .01f, 28).Paint("#e0302a").Add(Box(.42f, .05f, .09f, .01f).Paint(Snow),
            Placards.Line(.03f, Ink, (0, .2f), (0, .42f)));
        foreach (int x in new[] { -1, 1 }) s.Add(Placards.Line(.03f, "#2f7fc4", (x * .26f, -.02f), (x * .34f, .14f), (x * .3f, .28f)),
            Placards.Line(.03f, "#2f7fc4", (x * .4f, -.06f), (x * .48f, .06f)));
        // Eleven points from -.45 to .45 make each wave. A step of 1.6 is about a quarter of a
        // turn, so a full wave has only some four points and looks angular; a larger step would
        // lose the shape. The second line lies .13 lower.
        for (int i = 0; i < 2; i++) s.Add(Placards.Line(.035f, "#2f7fc4", [.. Enumerable.Range(0, 11)
            .Select(k => (k * .09f - .45f, -.27f - i * .13f + .035f * Sin(k * 1.6f)))]));
        return s;
    }

    static Solid Then() => Placards.Line(.035f, Ink, (-.06f, .12f), (.06f, 0), (-.06f, -.12f));

    /// <summary>
    /// Twenty corners go round an oval centred at .1, and i stops at 19 because corner 20 would
    /// repeat the first. The oval ends at -.13, and the string begins right below it at -.14.
    /// </summary>
    static Solid Balloon() => Cut([.. Enumerable.Range(0, 20).Select(static i => i * Tau / 20).Select(static a => new Vector2(.19f * Cos(a),
        .1f + .23f * Sin(a)))], .07f, .01f).Paint("#f6b52e").Add(Placards.Line(.025f, Ink, (0, -.14f), (.03f, -.26f), (-.02f, -.38f)));

    /// <summary>A hole of one's own, with a trunk to sit on and a short rod.</summary>
    static Toy SeventhHole() => PackingForThePole.Trunk()
        .Add(Ringlet(.34f, .07f, 32, 8).Turn(0, 90).Move(-1.1f, .03f, .2f).Felt(Snow, .6f),
        Lid(.32f, .02f, 30).Move(-1.1f, .02f, .2f).Gloss("#4f86a3", .15f), Tube(.022f, .01f, 8, .8f, P(-.4f, .8f, .44f),
        P(-.8f, 1.3f, .34f), P(-1.1f, 1.42f, .22f)).Wood(Walnut), Limb(P(-1.1f, 1.42f, .22f), P(-1.1f, .05f, .2f), .005f, .005f,
        5).Paint("#5d6a7a"),
        Egg(.05f, .06f, .05f, 12).Move(-1.1f, .07f, .2f).Paint(Cap));

    // ---------------------------------------------------------------- 270: the Pole

    /// <summary>
    /// A white mountain that is ticklish, with its lips pressed together and a striped pole on its head. "1" to "9" are the skiers, who come down with the "snow", "10" to
    /// "15" stand on the masts of the lift, and "top" is beside the pole. It is placed by its foot.
    /// </summary>
    static Toy TicklishMountain()
    {
        const string snow = "#edf2f8", shade = "#d3dfec";
        // The turned shape is flattened to .56 of its depth first, and then Bend scales each point
        // by at most 1.4 percent either way, which makes the slope uneven. Face, masts and skiers
        // are placed by fixed numbers, so a change of this outline can bury them or leave them
        // hanging.
        var hill = Lathe(64, .08f, (0, -4), (2.75f, -4), (2.7f, -.2f), (2.45f, .5f), (2.05f, 1.5f), (1.72f, 2.4f), (1.42f, 3.1f),
            (.98f, 3.7f), (.4f, 4.02f), (0, 4.06f)).Size(1, 1, .56f).Bend(static p =>
            p * (1 + .014f * Sin(p.Y * 5 + p.X * 2))).Felt(snow, .6f);
        // The lumps follow the curve of the foot: z is 1.42 in the middle and falls with the
        // square of the distance to .545 at both ends.
        for (int i = 0; i < 11; i++) hill.Add(Egg(.3f + .06f * (i % 3), .2f, .3f, 18)
            .Move(-2.6f + i * .52f, -.05f, 1.42f - .035f * (i - 5) * (i - 5)).Felt(i % 2 == 0 ? snow : shade, .6f));
        // firs at its feet
        foreach (var (x, z, size) in new[] { (-2.55f, .9f, .8f), (2.6f, .8f, .9f), (-2.2f, 1.2f, .5f), (2.25f, 1.2f, .56f) })
            for (int k = 0; k < 3; k++) hill.Add(Lathe(14, .03f, (0, 0), (.34f - k * .08f, 0), (.05f, .42f), (0, .44f))
                .Move(0, .16f + k * .27f, 0).Felt(k == 2 ? snow : "#5f8a78", .7f).Size(size).Move(x, 0, z));
        // Only the hill and what is added to "foot" stand still. The pressed "lips" and the open
        // "laugh" are both built at nearly the same place on the face, so a pose has to move away
        // the one that should not be seen.
        var toy = new Toy().Part("foot", "", P(0, 0, 0), hill);

        // its face keeps moving while the rest stands; it laughs tears
        toy.Part("face", "foot", P(0, 3, .86f), Egg(.24f, .19f, .22f, 28).Move(0, -.12f, .1f).Felt("#cfdcea", .6f),
            PackingForThePole.Gaze(.46f, .27f).Turn(0, -12).Move(0, .2f, .02f),
            Egg(.22f, .14f, .07f, 18).Move(.78f, -.18f, -.1f).Mirror().Paint("#e3a79b"))
            .Part("lids", "face", P(0, .14f, .06f), Egg(.3f, .34f, .18f, 28).Move(.46f, .04f, -.02f).Mirror().Felt("#dbe5f0", .6f),
            Smile(.2f, -.12f, .035f).Move(.46f, .0f, .18f).Mirror())
            .Part("brows", "face", P(0, .5f, -.06f),
            Egg(.24f, .06f, .08f, 16).Turn(0, 0, -10).Move(.4f, 0, 0).Mirror().Felt("#a9bccf", .7f))
            .Part("lips", "face", P(0, -.46f, .2f), Tube(.05f, .05f, 10, 1, P(-.3f, .02f, -.03f), P(-.15f, -.03f, 0), P(0, .02f, .02f),
            P(.15f, -.03f, 0), P(.3f, .02f, -.03f)).Paint("#b98a94"))
            .Part("laugh", "face", P(0, -.44f, .2f), Egg(.36f, .25f, .09f, 28).Paint("#6d3f52"),
            Egg(.2f, .1f, .05f, 18).Move(0, -.12f, .07f).Paint("#d98b8b"), Box(.34f, .07f, .05f, .02f).Move(0, .16f, .06f).Paint(Snow),
            Egg(.09f, .14f, .06f, 16).Turn(0, 0, 24).Move(.92f, .62f, -.1f).Mirror().Gloss("#6fc3ea", .2f),
            Egg(.07f, .11f, .05f, 16).Turn(0, 0, 34).Move(1.12f, .3f, -.16f).Mirror().Gloss("#6fc3ea", .2f));
        // so this is the Pole
        var pole = new Solid();
        // Each ring starts where the last one ends, so seven of .17 reach 1.19. The ball on top
        // reaches down to 1.14 and hides the end.
        for (int i = 0; i < 7; i++) pole.Add(Lathe(18, .004f, (0, i * .17f), (.075f, i * .17f),
            (.075f, i * .17f + .17f), (0, i * .17f + .17f)).Paint(i % 2 == 0 ? "#c4705c" : Cream));
        toy.Part("pole", "foot", P(.3f, 4, 0), pole.Add(Ball(.14f, 18).Move(0, 1.28f, 0).Metal(Brass)))
            .Part("top", "foot", P(-.32f, 4, .08f));

        // three masts at either side, the rope, and empty chairs
        for (int i = 0; i < 6; i++)
        {
            // Mast gives the top, and the post goes straight down from it to -3. What hangs on it
            // is placed by subtracting, so a negative last number there means nearer to the front.
            var at = Mast(i);
            toy.On("foot", Limb(at, P(at.X, -3, at.Z), .06f, .09f, 10).Metal("#8395a7"),
                Box(.62f, .07f, .1f, .02f).Move(at - P(0, .36f, -.04f)).Metal("#8395a7"),
                Disc(.1f, .05f, .01f, 18).Move(at - P(.26f, .42f, -.1f)).Metal(Brass),
                Disc(.1f, .05f, .01f, 18).Move(at - P(-.26f, .42f, -.1f)).Metal(Brass));
            // The rope goes only from the first and second mast of a side to the next. Without the
            // test, mast 2 would be tied across to mast 3 on the other side, and mast 5 back to
            // mast 3.
            if (i % 3 < 2) toy.On("foot", Limb(at - P(0, .4f, -.1f), Mast(i + 1) - P(0, .4f, -.1f), .018f, .018f, 6).Paint(Dark));
            toy.Part($"{i + 10}", "foot", at + P(0, .3f, .1f));
        }
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", "foot", Slot(i));
        // what comes down with them
        var slide = new Solid();
        for (int i = 0; i < 26; i++)
        {
            // As 7 and 13 share no factor, i * 7 % 13 visits 0 to 12 once in each 13 lumps, which
            // scatters x between -1 and 1 before it is widened. The spread grows from 1.1 at the
            // top to 2 at the bottom, where u is 1.
            float u = i / 25f, x = (i * 7 % 13 / 6f - 1) * (1.1f + .9f * u);
            slide.Add(Egg(.3f + .07f * (i % 3), .2f + .05f * (i % 4), .26f, 16).Move(x, 1.5f - 1.55f * u, 1.6f + 1.5f * u)
                .Felt(i % 3 == 0 ? shade : "#ffffff", .6f));
        }
        return toy.Part("snow", "foot", P(0, 0, 0), slide);

        // Counts 0 to 2 on the left and 3 to 5 on the right, from the lowest up. Each next mast is
        // 1.35 higher, .8 farther back and .32 nearer the middle: mast 0 is at (-2.5, 1.2, .7),
        // mast 2 at (-1.86, 3.9, -.9).
        static Vector3 Mast(int i) => P((i < 3 ? -1 : 1) * (2.5f - .32f * (i % 3)), 1.2f + 1.35f * (i % 3), .7f - .8f * (i % 3));
        // Five stand in front at .25 and four behind at 1.12. The rear row is centred on 6.5, half
        // a step off, so each looks through a gap: slot 5 has x -1.47, between -1.96 and -.98. The
        // squares bend both rows round the hill.
        static Vector3 Slot(int i) => i < 5 ? P((i - 2) * .98f, .25f, 1.55f - .1f * (i - 2) * (i - 2))
            : P((i - 6.5f) * .98f, 1.12f, 1.34f - .1f * (i - 6.5f) * (i - 6.5f));
    }

    /// <summary>A board's mountain: they stand on it, or it laughs and they lie in a heap.</summary>
    static Solid Tickled(bool laughs)
    {
        var s = Cut([new(-.46f, -.42f), new(.46f, -.42f), new(.34f, .1f), new(.16f, .38f), new(-.16f, .38f), new(-.34f, .1f)],
            .04f, .01f, .06f).Paint("#a9c4dc");
        foreach (int x in new[] { -1, 1 }) s.Add(laughs ? Placards.Line(.022f, Ink, (x * .06f, .18f), (x * .11f, .24f), (x * .16f, .18f))
            : Disc(.03f, .07f, .004f, 12).Move(x * .1f, .2f, 0).Paint(Ink));
        s.Add(laughs ? Egg(.1f, .08f, .04f, 18).Move(0, .08f, .03f).Paint("#8c2f45")
            : Placards.Line(.022f, Ink, (-.07f, .08f), (.07f, .08f)));
        // Each skier is built upright round the origin, then turned, then moved, so he falls over
        // on his own spot. Turning after the move would swing him round the middle of the board.
        foreach (var (x, y, turn) in laughs ? new[] { (-.2f, -.34f, 78), (.2f, -.34f, -78), (0, -.15f, 96) }
            : [(-.33f, -.16f, 0), (0, -.24f, 0), (.3f, .02f, 0)])
            s.Add(Limb(P(0, -.14f, 0), P(0, .02f, 0), .055f, .055f, 8).Add(Ball(.07f, 14).Move(0, .12f, 0)).Paint("#d8722c")
                .Add(Placards.Line(.025f, Ink, (-.13f, -.17f), (.13f, -.17f))).Turn(0, 0, turn).Move(x, y, .05f));
        return s;
    }

    /// <summary>Skis for somebody on a post.</summary>
    static Toy ShortSkis()
    {
        var skis = Box(.13f, .035f, 1, .015f).Move(.15f, .03f, .1f).Paint("#5f8fa8")
            .Add(Tube(.05f, .04f, 8, .5f, P(.15f, .03f, .58f), P(.15f, .08f, .72f), P(.15f, .18f, .78f)).Paint("#5f8fa8"),
            Box(.05f, .04f, .9f, .01f).Move(.15f, .035f, .1f).Paint(Cream));
        // One ski is modelled at x .15 and mirrored before the sticks join, because those are
        // mirrored on their own.
        return skis.Mirror().Add(Limb(P(.5f, .05f, .16f), P(.46f, .9f, .1f), .018f, .018f, 6).Mirror().Metal(Steel),
            Ringlet(.06f, .014f, 14, 5).Turn(0, 90).Move(.5f, .12f, .16f).Mirror().Wood(Oak));
    }
}
