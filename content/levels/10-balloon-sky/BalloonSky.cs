/*
 * Builds six toys for this chapter, five of them jointed. Each builder shapes solids from simple
 * forms, then joins them in a Toy as named parts, where a part names its parent and the root names
 * an empty string. Parts named by a number mark the places described in the builders' summaries,
 * and most of them carry no solid of their own. Positive z points towards the player, and height
 * zero is the surface a toy is placed by, so the supports run down to -4.5 or -5 below it.
 */
namespace Models;

/// <summary>Levels 91 to 95: counters that lead away from the player, with a line painted along them.</summary>
public sealed class BalloonSky : Chapter
{
    /// <summary>
    /// The builders are passed as methods and not called here, so reading the list makes no toy.
    /// Each read creates a new list.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("dachshund", Kind.Hanging, Dachshund),
        new("pirate-dinghy", Kind.Hanging, Dinghy),
        new("stolen-hat", Kind.Thing, StolenHat),
        new("octopus", Kind.Hanging, Octopus),
        new("show-limousine", Kind.Hanging, Limousine),
        new("treadwheel", Kind.Hanging, Treadwheel),
    ];

    // ---------------------------------------------------------------- the dachshund

    /// <summary>
    /// A long dog on a pole, whose back is a counter: "1" to "3" stand on its line, from the head to the tail, and "4" sits behind them.
    /// Where its tail stands above its nose, all of them are in line. It is placed by the floor of its counter.
    /// </summary>
    static Toy Dachshund()
    {
        const string coat = "#a9693f", tan = "#dca86e", ears = "#7c4a2c";
        var pole = Limb(P(0, -.5f, 0), P(0, -5, 0), .045f, .055f, 10).Metal(Brass).Add(Ball(.085f, 14).Move(0, -.52f, 0).Metal(Brass));
        // The belly colour comes after the coat, because the later paint has to win below -.38.
        // Both come before the legs are added: the legs reach down to about -.6 and would
        // otherwise turn tan as well.
        var dog = Tube(.21f, .19f, 20, 1, P(0, -.25f, .5f), P(0, -.27f, .1f), P(0, -.27f, -.4f), P(0, -.24f, -.86f)).Paint(coat)
            .Where(p => p.Y < -.38f, tan);
        foreach (float z in new[] { .46f, -.78f })
            dog.Add(Limb(P(.13f, -.32f, z), P(.15f, -.55f, z), .075f, .055f, 10).Mirror().Paint(coat),
                Egg(.07f, .045f, .1f, 12).Move(.15f, -.59f, z + .03f).Mirror().Paint(tan));
        // The dark board is .05 thick around -.028, so its top lies just under zero, and the white
        // line stands slightly proud of it. Line, board and side rails share the length 1.66 and
        // the centre -.16, so they run from z .67 to -.99; change them together.
        dog.Add(Box(.46f, .05f, 1.66f, .015f).Move(0, -.028f, -.16f).Paint(Dark),
            Box(.15f, .012f, 1.66f, .003f).Move(0, 0, -.16f).Paint(Snow),
            Box(.5f, .09f, .03f, .01f).Move(0, -.03f, .68f).Paint(Shade), Box(.15f, .1f, .032f, .008f).Move(0, -.03f, .684f).Paint(Snow),
            Box(.03f, .09f, 1.66f, .01f).Move(.24f, -.03f, -.16f).Mirror().Paint(Shade));
        var head = Egg(.2f, .18f, .2f, 22).Paint(coat)
            .Add(Loft(5, (.08f, -.03f, .14f, .11f, 1), (.26f, -.06f, .09f, .075f, 1), (.4f, -.07f, .065f, .055f, 1)).Paint(tan),
            Ball(.055f, 14).Move(0, -.03f, .46f).Paint(Ink), Tube(.03f, .02f, 8, 1, P(0, .165f, .08f),
            P(0, .12f, .17f), P(0, .05f, .25f)).Paint(Snow));
        // The sign of x also turns each ear outwards, by 14 degrees to its own side.
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.055f, .065f, .04f, 14).Move(x * .085f, .075f, .165f).Paint(Snow),
                Ball(.032f, 12).Move(x * .08f, .075f, .195f).Paint(Ink),
                Egg(.05f, .2f, .11f, 16).Turn(0, 0, x * 14).Move(x * .21f, -.09f, -.01f).Paint(ears));
        // The tail is drawn from its own root at zero, so it can turn there. With the root at -.14
        // on the dog, the white tip ends about .82 above the counter.
        var tail = Tube(.05f, .022f, 10, 1, Growth.Curve(3, P(0, 0, 0), P(0, .16f, -.13f), P(0, .5f, -.17f), P(0, .92f, -.1f))).Paint(coat)
            .Add(Ball(.075f, 14).Move(0, .96f, -.1f).Paint(Snow));
        var toy = new Toy().Part("pole", "", P(0, 0, 0), pole).Part("dog", "pole", P(0, 0, 0), dog)
            .Part("head", "dog", P(0, -.16f, .78f), head).Part("tail", "dog", P(0, -.14f, -1), tail);
        // The places fall at z .42, .04, -.34 and -.72, all within the counter's ends. They belong
        // to the dog and not to the pole, so they follow when the dog moves.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "dog", P(0, 0, .42f - i * .38f));
        return toy;
    }

    // ---------------------------------------------------------------- the dinghy

    /// <summary>
    /// A boat with its bow towards the player, on a wave of its own. "1" and "2" stand on its line before "3", whose legs are in the hull;
    /// "4" and "5" swim beside it. It is placed by its deck.
    /// </summary>
    static Toy Dinghy()
    {
        // One side of the hull from bow to stern, as half width and length; Deck supplies the
        // point of the bow and the other side.
        Vector2[] half = [new(.24f, .72f), new(.36f, .3f), new(.38f, -.3f), new(.3f, -.78f)];
        // The outline goes from the bow down one side, then back up the other with x negated. The
        // reversal keeps it a single loop of nine points; without it the edge would cross the
        // hull. The turn lays the flat cut down, so that its length runs along z.
        Solid Deck(float size, float thickness) =>
            Cut([new(0, 1.08f * size), .. half.Select(p => p * size), .. half.Reverse().Select(p => new Vector2(-p.X, p.Y) * size)],
            thickness, .025f, .05f).Turn(0, 90);
        // The hull is a stack of the same outline at shrinking sizes, .95, .84 and .66. Those
        // three layers are .16 thick but only .14 apart, so they overlap and leave no gap.
        var boat = Deck(1.04f, .09f).Move(0, -.04f, 0).Paint(Shade).Add(Deck(.94f, .02f).Move(0, .008f, 0).Wood(Plank),
            Deck(.95f, .16f).Move(0, -.16f, 0).Paint(Cream), Deck(.84f, .16f).Move(0, -.3f, 0).Paint(Shade),
            Deck(.66f, .16f).Move(0, -.44f, 0).Paint(Dark),
            Box(.1f, .012f, 1, .003f).Move(0, .022f, .38f).Paint(Snow),
            Limb(P(0, -.42f, .8f), P(0, -.04f, 1.16f), .035f, .045f, 10).Paint(Dark), Ball(.06f, 14).Move(0, .02f, 1.18f).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            boat.Add(Egg(.075f, .085f, .05f, 16).Move(x * .15f, -.13f, .87f).Paint(Snow),
                Ball(.042f, 12).Move(x * .14f, -.13f, .92f).Paint(Ink),
                Limb(P(x * .3f, .05f, -.05f), P(x * .86f, -.34f, .2f), .022f, .022f, 8).Wood(Oak),
                Egg(.15f, .05f, .03f, 14).Turn(0, 0, x * -34).Move(x * .9f, -.37f, .22f).Wood(Oak));
        var sail = new Solid();
        // The square makes the sail belly forwards: the offsets are -.14, -.035, 0, -.035 and
        // -.14, with the middle strip foremost. Strips are .215 high at steps of .21, so each just
        // overlaps the next.
        for (int i = 0; i < 5; i++) sail.Add(Box(1.22f - .05f * i, .215f, .03f, .01f).Move(0, .42f + i * .21f, -.035f * (i - 2) * (i - 2))
            .Paint(i % 2 == 0 ? Cream : Pale));
        boat.Add(sail.Move(0, 0, -.5f), Limb(P(0, 0, -.68f), P(0, 1.72f, -.68f), .035f, .03f, 10).Wood(Oak),
            Limb(P(-.6f, 1.4f, -.66f), P(.6f, 1.4f, -.66f), .028f, .028f, 8).Wood(Oak),
            Cut([new(0, 0), new(.4f, .09f), new(0, .2f)], .015f, .004f).Move(0, 1.5f, -.68f).Felt(Ink));
        // The two waves differ in phase, so their crests do not line up, one before the hull and
        // one behind it.
        var sea = Swell(0, "#5fb4cf").Move(0, -.5f, .62f).Add(Swell(2, "#24658c").Move(0, -.42f, -.5f));
        for (int i = -1; i <= 1; i++) sea.Add(Limb(P(i * .75f, -.8f, -.3f), P(i * .75f, -5, -.3f), .05f, .06f, 8).Wood(Oak));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea).Part("boat", "sea", P(0, 0, 0), boat);
        // "1" and "2" stand on the deck at z .62 and .26. "3" starts at -.6, well below the deck,
        // which is what hides its legs.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "boat", i < 2 ? P(0, .02f, .62f - i * .36f) : P(0, -.6f, -.24f));
        // The swimmers hang on the sea and not on the boat, so rocking the boat leaves them where
        // they are.
        return toy.Part("4", "sea", P(-.94f, -.5f, .55f)).Part("5", "sea", P(.94f, -.5f, .55f));
    }

    /// <summary>
    /// A flat strip of water 2.6 wide with a wavy top edge of height .05 either way. The phase, in
    /// radians, shifts the waves sideways.
    /// </summary>
    static Solid Swell(float phase, string colour)
    {
        const float half = 1.3f;
        // The crest runs from right to left, because the bottom edge before it runs from left to
        // right; together they close one loop. The 40 steps of .63 make 25.2 radians, about four
        // full waves.
        var crest = Enumerable.Range(0, 41).Select(k => new Vector2(half - k * 2 * half / 40, .05f * MathF.Sin(k * .63f + phase)));
        return Cut([new(-half, -.4f), new(half, -.4f), .. crest], .06f, .015f).Paint(colour);
    }

    /// <summary>A top hat that a gull has taken. Nobody ever sees whose it is.</summary>
    static Toy StolenHat() => Lathe(28, .02f, (0, .02f), (.34f, .02f), (.35f, .06f), (.2f, .08f), (.19f, .3f), (.23f, .52f), (0, .52f))
        .Felt("#5d4a73")
        .Add(Band(.18f, .208f, .085f, .17f).Felt(Plank));

    // ---------------------------------------------------------------- the octopus

    /// <summary>
    /// It sits in a barrel and swings two trays, "1" behind "2", which meet before its forehead. It is placed by their floor there; a bunch
    /// of balloons hangs at "3", above its cap.
    /// </summary>
    static Toy Octopus()
    {
        const string skin = "#a98dbd", pale = "#d3bfdc", sucker = "#e8dcee";
        const float shoulder = -1.05f, reach = 1.13f;
        var barrel = Lathe(32, .02f, (0, -4.5f), (.5f, -4.5f), (.6f, -2.6f), (.52f, -1.32f), (.46f, -1.32f), (.44f, -1.45f), (0, -1.45f))
            .Wood(Plank)
            .Add(Band(.5f, .55f, -1.5f, -1.4f).Paint(Dark), Band(.55f, .595f, -2.2f, -2.08f).Paint(Dark));
        var body = Egg(.56f, .6f, .48f, 30).Move(0, -.16f, -.12f).Add(Egg(.4f, .36f, .36f, 22).Move(0, -.85f, -.05f)).Paint(skin);
        // Five copies of one curve, turned from -88 to 88 degrees, fill the front half of the
        // barrel. The curve rises over the rim before it drops outside.
        for (int i = -2; i <= 2; i++)
            body.Add(Tube(.13f, .045f, 12, 1, Growth.Curve(4, P(0, -1.05f, .15f), P(0, -1.13f, .45f), P(0, -1.4f, .67f),
                P(.03f, -1.8f, .7f), P(.08f, -2.02f, .86f), P(.16f, -1.88f, .98f)))
                .Turn(i * 44).Paint(i % 2 == 0 ? skin : "#9c80b1"));
        foreach (int x in new[] { -1, 1 })
            body.Add(Egg(.13f, .16f, .07f, 18).Move(x * .19f, -.24f, .32f).Paint(Snow),
                Ball(.07f, 14).Move(x * .165f, -.18f, .37f).Paint(Ink),
                Ball(.07f, 12).Size(1, .7f, .5f).Move(x * .34f, -.46f, .24f).Paint("#e9a99b"),
                Cut([new(0, 0), new(x * .2f, .1f), new(x * .2f, -.1f)], .07f, .02f, .02f).Move(0, -.74f, .34f).Paint(Dark));
        body.Add(Tube(.02f, .02f, 8, .5f, P(-.19f, -.4f, .29f), P(-.11f, -.49f, .285f), P(0, -.52f, .28f),
            P(.11f, -.49f, .285f), P(.19f, -.4f, .29f)).Paint(Ink), Ball(.045f, 12).Move(0, -.74f, .38f).Metal(Brass),
            Lathe(24, .02f, (0, .36f), (.26f, .36f), (.3f, .52f), (0, .56f)).Move(0, 0, -.12f).Paint(Snow),
            Band(.24f, .285f, .35f, .43f).Move(0, 0, -.12f).Paint(Dark),
            Ball(.05f, 12).Move(0, .57f, -.12f).Paint(Dark));
        var toy = new Toy().Part("tub", "", P(0, 0, 0), barrel).Part("octopus", "tub", P(0, 0, 0), body);
        for (int i = 1; i <= 2; i++)
        {
            // Gives -1 for the first arm and 1 for the second.
            int side = i * 2 - 3;
            // The first tray is .44 ahead of its shoulder and the second .88, so they pass at
            // different depths.
            float ahead = i * .44f;
            // The curve bows outwards and ends over its own shoulder, .05 below the tray. As the
            // shoulder is .42 off centre, the arm must lean inwards to bring the tray to the
            // middle: at about 22 degrees the tray is centred, and its height is 1.05 - 1.05,
            // about zero.
            var arm = Tube(.14f, .06f, 14, 1, Growth.Curve(4, P(-side * .1f, 0, 0), P(side * .3f, .3f, ahead * .5f),
                P(side * .33f, .7f, ahead), P(0, reach - .05f, ahead))).Paint(skin);
            // The suckers follow the arm's bend forwards at .5, .7 and .9 of the way. The fourth
            // would come to 1.1, so it is held at 1, where the arm stops going forwards.
            for (int k = 0; k < 4; k++) arm.Add(Ball(.045f - k * .005f, 10)
                .Move(side * .32f, .32f + k * .14f, ahead * Math.Min(1, .5f + k * .2f) + .1f - k * .01f).Paint(sucker));
            // The numbered part carries the tray itself and hangs on the arm, so a tray that must
            // stay level has to be turned back against the arm's lean.
            toy.Part($"arm{i}", "octopus", P(side * .42f, shoulder, .1f), arm)
                .Part($"{i}", $"arm{i}", P(0, reach, ahead), Lid(.42f, .035f, 32).Size(1.1f, 1, .62f).Paint(pale),
                Band(.41f, .44f, -.03f, .02f).Size(1.1f, 1, .62f).Metal(Brass));
        }
        // This is the top of the knob on the cap: its centre is at .57 and its radius is .05.
        return toy.Part("3", "octopus", P(0, .62f, -.12f));
    }

    // ---------------------------------------------------------------- the limousine

    /// <summary>
    /// A very long car on a turning stage, with "1" to "3" on the line along its roof, and "4" in its boot. It is placed by its roof.
    /// </summary>
    static Toy Limousine()
    {
        const string paint = "#2f7f86", glass = "#bfe0e4";
        const float floor = -.78f, tail = -1.08f;
        var stand = Lathe(32, .03f, (0, -5), (.5f, -5), (.34f, -4), (.28f, -1.3f), (.6f, -1), (0, -1)).Paint(Dark);
        var stage = Lathe(48, .02f, (0, -1.02f), (1.22f, -1.02f), (1.26f, -.92f), (0, -.92f)).Wood(Plank)
            .Add(Band(1.22f, 1.29f, -1.03f, -.95f).Paint(Cream));
        for (int i = 0; i < 18; i++) stage.Add(Ball(.03f, 8).Move(0, -.99f, 1.28f).Turn(i * 20).Glow(Lamp));
        // The body stops at z -.43, so that the space behind it stays hollow. The boot is built
        // there from a floor, a front wall and two sides, with the roof running on above.
        var car = Box(.62f, .3f, 1.5f, .07f).Move(0, -.6f, .32f).Paint(paint).Add(
            Box(.56f, .08f, .62f, .04f).Move(0, -.42f, .76f).Paint(paint), Box(.66f, .06f, 1.5f, .02f).Move(0, -.72f, .32f).Paint(Cream),
            Box(.54f, .34f, .92f, .03f).Move(0, -.24f, .02f).Gloss(glass, .15f),
            Box(.6f, .06f, 1.56f, .025f).Move(0, -.032f, -.26f).Paint(paint),
            Box(.12f, .012f, 1.56f, .003f).Move(0, 0, -.26f).Paint(Snow), Box(.12f, .012f, .6f, .003f).Move(0, -.38f, .76f).Paint(Snow),
            Box(.5f, .2f, .04f, .03f).Move(0, -.6f, 1.07f).Metal(Tin), Box(.7f, .07f, .07f, .025f).Move(0, -.74f, 1.09f).Metal(Tin),
            Limb(P(0, -.38f, 1), P(0, -.3f, .98f), .015f, .015f, 6).Metal(Brass), Star(.06f, .025f).Move(0, -.26f, .98f).Metal(Brass),
            Box(.6f, .05f, .64f, .015f).Move(0, -.7f, -.76f).Paint(Dark), Box(.6f, .62f, .04f, .01f).Move(0, -.37f, -.45f).Paint(Dark),
            Box(.05f, .62f, .62f, .02f).Move(.285f, -.38f, -.76f).Mirror().Paint(paint),
            Box(.7f, .07f, .06f, .025f).Move(0, -.74f, tail - .02f).Metal(Tin));
        foreach (float z in new[] { .47f, .16f, -.15f, -.43f }) car.Add(Box(.045f, .36f, .05f, .01f).Move(.262f, -.24f, z).Mirror()
            .Paint(paint));
        // The wheels have radius .165 around a height of -.76, so they reach -.925 and just touch
        // the stage, whose top is at -.92.
        foreach (float z in new[] { .74f, -.72f })
            car.Add(Disc(.165f, .09f, .02f, 26).Turn(90).Move(.32f, floor + .02f, z).Mirror().Paint(Ink),
                Disc(.1f, .1f, .015f, 22).Turn(90).Move(.325f, floor + .02f, z).Mirror().Paint(Cream),
                Disc(.045f, .115f, .01f, 14).Turn(90).Move(.33f, floor + .02f, z).Mirror().Metal(Brass));
        car.Add(Ball(.095f, 18).Size(1, 1, .6f).Move(.24f, -.52f, 1.08f).Mirror().Glow("#fff0b8"),
            Ringlet(.1f, .02f, 24, 8).Move(.24f, -.52f, 1.08f).Mirror().Metal(Brass));
        // The car is part of the stage, so turning the stage carries the lid and all places with
        // it. The lid's panel hangs down from its own origin, which puts the hinge at its upper
        // edge, under the roof.
        var toy = new Toy().Part("stand", "", P(0, 0, 0), stand).Part("stage", "stand", P(0, 0, 0), stage, car)
            .Part("lid", "stage", P(0, -.05f, tail), Box(.58f, .62f, .04f, .02f).Move(0, -.32f, 0).Paint(paint).Add(
                Ball(.05f, 12).Size(1, 1, .5f).Move(.2f, -.46f, -.03f).Mirror().Gloss("#d9705f"),
                Box(.16f, .08f, .03f, .01f).Move(0, -.5f, -.02f).Paint(Cream)));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "stage", P(0, 0, .38f - i * .42f));
        // Just above the boot's floor, whose top is at -.675, and behind the front wall at -.45.
        return toy.Part("4", "stage", P(0, -.67f, -.78f));
    }

    // ---------------------------------------------------------------- the treadwheel

    /// <summary>
    /// A great wheel with "1" to "3" on its face rolls along a road between two white lines, under the feet of "4". It is placed by its
    /// road.
    /// </summary>
    static Toy Treadwheel()
    {
        // The road's half length leaves room for the whole wheel: with its centre at .85 the rim
        // reaches 1.65, and .1 of road remains. The white lines lie at the same .85, where the
        // wheel touches the road at the end of its way.
        const float radius = .8f, way = .85f, half = radius + way + .1f;
        var road = Box(2 * half, .08f, .6f, .02f).Move(0, -.04f, 0).Wood(Plank)
            .Add(Box(2 * half + .04f, .14f, .04f, .012f).Move(0, -.06f, .31f).Paint(Shade),
            Box(.09f, .012f, .6f, .003f).Move(way, .004f, 0).Mirror().Paint(Snow),
            Box(.09f, .15f, .045f, .012f).Move(way, -.06f, .312f).Mirror().Paint(Snow),
            Limb(P(half - .12f, -.05f, -.1f), P(half - .02f, -5, -.1f), .055f, .07f, 8).Mirror().Wood(Oak),
            Limb(P(half - .05f, 0, -.24f), P(half - .05f, .62f, -.24f), .022f, .022f, 6).Mirror().Paint(Cream));
        // The sign of x makes both flags point inwards, over the road.
        foreach (int x in new[] { -1, 1 }) road.Add(Cut([new(0, 0), new(-x * .3f, .1f), new(0, .2f)], .015f, .004f)
            .Move(x * (half - .05f), .42f, -.24f).Felt(Dark));
        var wheel = Disc(radius - .05f, .26f, .02f, 48).Paint(Cream).Add(Disc(radius, .2f, .03f, 48).Move(0, 0, -.02f).Paint(Dark),
            Disc(.13f, .32f, .02f, 24).Metal(Brass), Star(.09f, .03f).Move(0, 0, .17f).Paint(Dark));
        for (int i = 0; i < 6; i++)
            wheel.Add(Cut([new(0, .16f), new(.12f, .24f), new(.3f, .66f), new(0, .73f),
                new(-.3f, .66f), new(-.12f, .24f)], .02f, .006f, .02f).Move(0, 0, .135f).Turn(0, 0, i * 60)
                .Paint(i % 2 == 0 ? Shade : Pale));
        // The acrobat's origin is the wheel's hub, one radius above the road, so the rim touches
        // it. The wheel is a separate part at the same point: moving the acrobat carries
        // everything along, while only the wheel spins. Rolling .85 without slipping takes .85 /
        // .8 radians, about 61 degrees.
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("acrobat", "road", P(0, radius, 0))
            .Part("wheel", "acrobat", P(0, 0, 0), wheel);
        for (int i = 0; i < 3; i++)
        {
            float a = i * 120 * Angles.Degree;
            // Starting at the top, the places are 120 degrees apart and .46 from the hub, so each
            // lies on every second of the six petals. The depth of .2 keeps them in front of the
            // petals and the hub.
            toy.Part($"{i + 1}", "wheel", P(.46f * MathF.Sin(a), .46f * MathF.Cos(a), .2f));
        }
        // "4" stands on the acrobat and not on the wheel, so it stays upright above the rim while
        // the wheel turns.
        return toy.Part("4", "acrobat", P(0, radius + .01f, 0));
    }
}
