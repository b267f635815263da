/*
 * Builds the models of the orchestra chapter: signs held by a hare, and stage pieces and
 * musicians. Models pairs names with builder delegates. The private methods below shape solids
 * from primitives and from the helpers in Players and Placards. A toy is put together as a tree:
 * Part names a piece, its parent, its pivot within that parent and its solids, and a parent is
 * added before its children. Part names and pivots are what animation and placed things refer to,
 * so they matter as much as the shapes. The builders share no changing state; x runs across, y up
 * and z towards the viewer.
 */
namespace Models;

/// <summary>Levels 161 to 165: players who find their places in the open air.</summary>
public sealed class TravellingOrchestra : Chapter
{
    /// <summary>
    /// The getter makes a new list of models each time it is read. Builders are passed as method
    /// groups or lambdas, so reading the list does not itself shape anything. The pairs given to
    /// HeldByHare are a picture and a number, in the order in which the pictures are listed.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bellows-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Breath(.42f).Put(Placards.Cross(), 0, .26f, .6f), 1.3f),
            (Breath(.17f).Put(Placards.Sight(), 0, .24f, .95f).Put(Placards.Tick(), .38f, -.24f, .66f), 1.1f))) { Finest = .56f },
        new("stroke-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Stroke(.16f).Not(1.1f), 1.15f),
            (Stroke(.48f).Put(Placards.Sight(), 0, .02f, .95f).Put(Placards.Tick(), .4f, .32f, .6f), 1.15f))) { Finest = .56f },
        new("bell-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Placards.Bell().Put(Placards.Sight(), 0, 0, 1.15f), 1),
            (Placards.Arrow(), .7f), (Placards.Clown().Put(Placards.Sight(), 0, .12f, 1.15f), 1))) { Finest = .56f },
        new("two-clowns-sign", Kind.Thing,
            () => Placards.HeldByHare(1.05f, (Counted(isOpen: true), 1.45f), (Counted(isOpen: false), 1.45f))) { Finest = .56f },
        new("cymbal-sign", Kind.Thing, () => Placards.HeldByHare(1.15f, (Cymbal(), 1))) { Finest = .56f },
        new("street-organ", Kind.Hanging, Organ),
        new("ear-wool", Kind.Hanging, () => Ball(.11f, 12).Add(Ball(.08f, 10).Move(.05f, .06f, .02f),
            Ball(.07f, 10).Move(.04f, -.06f, .03f)).Move(.33f, 0, 0).Mirror().Felt(Snow)),
        new("metronome", Kind.Hanging, Metronome),
        new("lamp-stage", Kind.Hanging, LampStage),
        new("concert-chair", Kind.Hanging, () => Players.Chair()),
        new("accordion", Kind.Hanging, Accordion),
        new("badger-drummer", Kind.Hanging, Badger),
        new("fiddlers", Kind.Hanging, Fiddlers),
        new("music-stand", Kind.Hanging, () => Players.Stand(Shade)),
    ];

    /// <summary>On a board: an accordion with a balloon above either end, so far from its middle.</summary>
    static Solid Breath(float half)
    {
        // The bellows are twice half wide, and the folds, ends and balloons below are all measured
        // from half, so one number stretches the whole picture. Breath(.42f) is .84 wide and
        // Breath(.17f) .34, which is the difference the first sign shows.
        var s = Box(half * 2, .3f, .05f, .01f).Paint("#f0dfc0");
        // Seven folds lie at multiples of .27 of half. The outermost reach .81 of half and so stay
        // inside the end plates: for half = .42 they lie at .34, with the plates at .42.
        for (int i = -3; i <= 3; i++) s.Add(Box(half * .09f, .34f, .08f, .004f).Move(i * half * .27f, 0, 0).Paint("#b5683c"));
        // Add and Move change the solid itself, which is why the result can be dropped. The
        // lowering by .22 takes in the bellows, folds and ends added so far; the balloons come
        // afterwards, so their height of .26 is counted from the middle of the board.
        s.Add(Box(.12f, .42f, .1f, .01f).Move(half, 0, 0).Mirror().Paint("#2f6fb0")).Move(0, -.22f, 0);
        return s.Put(Placards.Balloon("#d8402c"), -half, .26f, .6f).Put(Placards.Balloon("#2f9a8c"), half, .26f, .6f);
    }

    /// <summary>On a board: a duck rides on a bow, to and fro, so far.</summary>
    static Solid Stroke(float far) => Placards.Duck().Size(1.8f, 1.8f, 1).Add(Placards.Line(.05f, Walnut, (-.5f, -.2f), (.5f, -.2f)),
        Placards.Line(.05f, Placards.RedPen, (-far, -.36f), (far, -.36f)),
        Cut([new(0, -.1f), new(.13f, 0), new(0, .1f)], .08f, .006f).Move(far, -.36f, .03f).Mirror().Paint(Placards.RedPen));

    /// <summary>On a board: the upper edge of a cymbal, far from the drum below it.</summary>
    static Solid Cymbal() => Placards.Plate().Size(.8f, .8f, 1).Move(0, .1f, 0).Put(Placards.Drum(), 0, -.36f, .42f)
        .Put(Placards.Sight(), 0, .34f, .55f);

    /// <summary>On a board: a metronome, with room for a number.</summary>
    /// <summary>A clown who is out of his box, or the box that has shut again, beside the metronome. Below that is room for a number.</summary>
    static Solid Counted(bool isOpen) => (isOpen ? Placards.Clown().Put(Placards.Sight(), 0, .14f, .95f).Put(Placards.Tick(), -.24f, -.28f, .62f)
        : Box(.68f, .74f, .04f, .01f).Paint("#c8342c").Add(Box(.56f, .6f, .06f, .01f).Paint("#3f8f94")).Put(Placards.Bell(), 0, 0, .6f).Put(Placards.Cross(), 0, 0, 1.1f))
        .Move(-.34f, 0, 0).Put(Ticks(), .38f, .16f, .72f);

    /// <summary>
    /// A case .84 wide at its foot and .4 at its top. The hand leans to the right and ends at .44,
    /// just above the upper edge at .4, so that it still reads as a hand when Counted draws the
    /// case smaller.
    /// </summary>
    static Solid Ticks() => Cut([new(-.42f, -.44f), new(.42f, -.44f), new(.2f, .4f), new(-.2f, .4f)], .05f, .01f, .04f).Paint("#8d4a32")
        .Add(Placards.Line(.03f, Sun, (0, .06f), (.34f, .44f)));

    // ---------------------------------------------------------------- the organ

    /// <summary>A street organ whose keys are its teeth. It is placed by the shelf before it, and its roof is 2.9 higher.</summary>
    static Toy Organ()
    {
        // The outline starts with the two lower corners, left then right, and goes on from the
        // right end of the curve over the top to the left in 18 steps of 10 degrees. That order
        // makes it close without crossing itself. Its summit is spring + rise: 1.75 + 1.12 = 2.87
        // for the outer case, just under the cream roof board at 2.89.
        static List<Vector2> Arch(float half, float from, float spring, float rise) =>
            [new(-half, from), new(half, from), .. Enumerable.Range(0, 19).Select(i => new Vector2(half * MathF.Cos(i * MathF.PI / 18),
            spring + rise * MathF.Sin(i * MathF.PI / 18)))];
        const string body = "#d8a86e", trim = "#4c7f88";
        // The shelf board is .14 thick and lowered by .07, so its top is y = 0, the height by
        // which the organ is placed. The wheels and the cart hang below that, the face stands
        // above it.
        var s = Cut(Arch(1.74f, -.9f, 1.75f, 1.12f), .5f, .05f).Move(0, 0, -.72f).Paint(trim)
            .Add(Cut(Arch(1.6f, -.8f, 1.72f, 1.02f), .12f, .04f).Move(0, 0, -.44f).Paint(body),
            Box(3.75f, .14f, 1.02f, .04f).Move(0, -.07f, 0).Paint(Dark), Box(3.8f, .05f, 1.06f, .02f).Move(0, -.14f, 0).Metal(Brass),
            Box(3.3f, .7f, .7f, .05f).Move(0, -.5f, -.05f).Wood(body),
            Players.Wheel(.5f).Move(1.3f, -.62f, .42f).Mirror(), Players.Rod(P(-2, -.62f, .1f), P(2, -.62f, .1f), .05f, .05f).Paint(Dark));
        for (int i = 0; i < 9; i++) s.Add(Ball(.035f, 8).Move((i - 4) * .4f, -.07f, .52f).Metal(Brass));
        // Multiplying x by side makes the right half a mirror image of the left, while heights and
        // depths stay the same. A new detail that forgets the factor would land twice on one side.
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 4; i++)     // pipes for hair, the longest ones outside
            {
                // From the middle outwards, x runs .72, 1.02, 1.32, 1.62 and the tops are 3.42,
                // 3.46, 3.02 and 2.52. The extra .14 lifts the second pipe a little over the
                // first; after that the square makes them fall off faster and faster.
                float x = side * (.72f + i * .3f), top = 3.42f - .1f * i * i + (i == 1 ? .14f : 0);
                // The profile is pairs of radius and height. It climbs the outside, steps .03
                // inwards at the top and drops .1 before it returns to the axis, which leaves a
                // rim around a sunken mouth. The pipes start at .6 because they stand behind the
                // case, at z = -1.08.
                s.Add(Lathe(14, 0, (0, .6f), (.12f, .6f), (.12f, top), (.09f, top), (.09f, top - .1f), (0, top - .1f)).Move(x, 0, -1.08f)
                    .Metal(i % 2 == 0 ? "#d9b36a" : Players.Tin, .25f));
            }
            // Round passes through the given points and adds two between neighbours, so the six
            // points of the scroll become 5 * 3 + 1 = 16. To bend the scroll, move a point; the
            // curve still goes through it.
            s.Add(Tube(.06f, .03f, 8, 1, Players.Round(P(side * 1.42f, .1f, -.36f), P(side * 1.5f, .6f, -.34f), P(side * 1.32f, 1, -.34f),
                P(side * 1.36f, 1.3f, -.34f), P(side * 1.5f, 1.26f, -.34f), P(side * 1.44f, 1.14f, -.34f))).Paint(trim),
                Ball(.17f, 18).Size(1, .7f, .4f).Move(side * 1.12f, 1.56f, -.37f).Paint(Cheek),
                Tube(.055f, .04f, 8, 1, Players.Round(P(side * .2f, 2.45f, -.35f), P(side * .48f, 2.57f, -.34f),
                P(side * .78f, 2.4f, -.35f))).Paint(Walnut));
            // The panels are centred at .24, .7 and 1.16. The inner one is wider, .42, and ends
            // .03 from the middle, so the two cream doors leave a gap of .06 between them.
            for (int i = 0; i < 3; i++) s.Add(Box(i == 0 ? .42f : .3f, .78f, .03f, .01f).Move(side * (.24f + i * .46f), .46f, -.37f)
                .Paint(i == 0 ? Cream : trim), Disc(.08f, .03f, .01f, 16).Move(side * (.24f + i * .46f), .48f, -.35f).Metal(Brass));
        }
        // Seventeen lamps, both ends included, 11.25 degrees apart. Their half ellipse of 1.68 by
        // 1.07 runs between the front plate (1.6 by 1.02) and the edge of the case (1.74 by 1.12),
        // so it has to follow when either arch changes.
        for (int i = 0; i <= 16; i++) s.Add(Ball(.05f, 8).Move(1.68f * MathF.Cos(i * MathF.PI / 16),
            1.74f + 1.07f * MathF.Sin(i * MathF.PI / 16), -.42f).Glow(Lamp));
        s.Add(Ball(.15f, 16).Move(0, 1.86f, -.3f).Metal("#dc9a55", .25f), Box(1, .06f, .62f, .02f).Move(0, 2.89f, -.72f).Paint(Cream));
        // The curve of the smile, lowest in the middle: 1.16 at x = 0 and about 1.51 at the
        // corners, x = 1.02. Lips and keys both take their height from it, so changing it moves
        // the whole mouth together.
        static float Lip(float x) => 1.16f + .34f * x * x;
        // Draws one lip through eleven points. The distance from the curve shrinks by 1 - .62x²,
        // so the lips draw together at the corners: the upper one is .35 above the curve in the
        // middle but about .12 at x = 1.02.
        static Solid Line(float up, float half) => Tube(.055f, .055f, 8, 1, [.. Enumerable.Range(-5, 11).Select(i => i * half / 5)
            .Select(x => P(x, Lip(x) + up * (1 - .62f * x * x), -.33f))]).Wood(Walnut);
        s.Add(Line(-.06f, 1.02f), Line(.35f, 1.02f));
        var toy = new Toy().Part("organ", "", P(0, 0, 0), s).Awake("organ", P(0, 2.14f, -.37f), .45f, .21f, body);
        // The thirteen keys are dealt out in turn to three parts, so that neighbours belong to
        // different parts and can move separately. "keys1" gets -6, -3, 0, 3, 6, "keys2" -5, -2,
        // 1, 4 and "keys3" -4, -1, 2, 5.
        for (int k = 0; k < 3; k++)
        {
            var keys = new Solid();
            for (int i = -6 + k; i <= 6; i += 3)
            {
                // A key shortens by the same factor that closes the lips, or the outer ones would
                // stick out of the mouth. The middle key is .34 tall, the last one, at x = .87,
                // about .18.
                float x = i * .145f, tall = .34f * (1 - .62f * x * x);
                // Turn takes degrees, hence the division of the arctangent by Angles.Degree. Keys
                // lean further towards the corners, about 23.5 degrees at x = .87. Lifting by .42
                // instead of half the height tucks the foot slightly under the curve.
                keys.Add(Box(.125f, tall, .07f, .02f).Turn(0, 0, MathF.Atan(.5f * x) / Angles.Degree).Move(x, Lip(x) + tall * .42f, -.36f)
                    .Paint(Cream));
                // Black keys go with odd i. The test is against 0 because -3 % 2 is -1 in C#, so
                // comparing with 1 would lose the ones on the left. The shift of .07 is about half
                // the spacing of .145 and sets the black key over the gap; it moves with the white
                // key to its left.
                if (i % 2 != 0) keys.Add(Box(.06f, tall * .5f, .04f, .01f).Move(x + .07f, Lip(x) + tall * .62f, -.315f).Gloss(Ink, .2f));
            }
            toy.Part($"keys{k + 1}", "organ", P(0, 0, 0), keys);
        }
        // The pivot is on the axle, which lies along x, and the arm and handle are given relative
        // to it. Turning the part about x therefore carries the handle round in a circle of about
        // .4.
        return toy.Part("crank", "organ", P(1.95f, .5f, -.5f), Players.Rod(P(-.3f, 0, 0), P(.02f, 0, 0), .05f, .05f).Metal(Brass),
            Players.Rod(P(0, 0, 0), P(0, .4f, .1f), .04f, .04f).Metal(Brass),
            Players.Rod(P(0, .4f, .1f), P(.2f, .4f, .1f), .06f, .06f).Wood(Walnut));
    }

    // ---------------------------------------------------------------- the metronome

    /// <summary>A strict metronome, who waves a hand as long as himself. He is placed by the floor before him, and 4.4 high with it.</summary>
    static Toy Metronome()
    {
        const string wood = "#a5694a";
        // The triples give height, then the extent across and in depth, so the case narrows from
        // 1.42 at the floor to .5 at 3.2. The pedestal runs on down to -4, since he is placed by
        // the floor on top of it.
        var s = Trunk(.9f, (0, 1.42f, .56f), (.14f, 1.42f, .56f), (.18f, 1.3f, .5f), (3.2f, .5f, .3f), (3.3f, .44f, .26f)).Move(0, 0, -.8f)
            .Paint(wood).Add(
            Trunk(.9f, (0, .56f, .34f), (.1f, .56f, .34f), (.34f, .2f, .18f)).Move(0, 3.28f, -.8f).Paint(Dark),
            Ball(.1f, 14).Move(0, 3.68f, -.8f).Metal(Brass),
            Lathe(36, .02f, (0, -.2f), (2.3f, -.2f), (2.35f, 0), (0, 0)).Size(1, 1, .5f).Paint(Dark),
            Band(2.3f, 2.39f, -.13f, -.05f).Size(1, 1, .505f).Metal(Brass),
            Lathe(24, .04f, (0, -4), (.5f, -4), (.36f, -1.2f), (.9f, -.2f), (0, -.2f)).Size(1, 1, .6f).Paint(Shade));
        // His shirt front is the scale on which others read the beat.
        s.Add(Cut([new(-.5f, .3f), new(.5f, .3f), new(.34f, 1.74f), new(-.34f, 1.74f)], .06f, .015f, .04f).Turn(0, -4.4f).Move(0, 0, -.25f)
            .Paint(Cream));
        // Marks alternate long and short, .15 apart from .5 to 1.55. Going back .0115 for each .15
        // of height is a slope of 4.4 degrees, the tilt of the shirt front, so the two must change
        // together or the marks sink in or float.
        for (int i = 0; i < 8; i++) s.Add(Box(i % 2 == 0 ? .44f : .26f, .03f, .02f, .005f).Move(0, .5f + i * .15f, -.23f - i * .0115f)
            .Paint(Steel));
        // The ring is an eyeglass: its centre at x = .3, y = 2.62 is that of one of the eyes Awake
        // sets below, and its radius of .25 leaves room around an eye of size .17. Moving the eyes
        // means moving the ring and its cord.
        s.Add(Cut([new(0, 0), new(.3f, .16f), new(.3f, -.16f)], .1f, .03f).Mirror().Move(0, 1.84f, -.3f).Felt(Dark),
            Ball(.08f, 12).Move(0, 1.84f, -.24f).Felt(Shade),
            Ringlet(.25f, .025f, 28, 6).Move(.3f, 2.62f, -.3f).Metal(Brass), Tube(.01f, .01f, 5, .5f, P(.54f, 2.56f, -.32f),
            P(.7f, 2.2f, -.3f), P(.56f, 1.9f, -.26f)).Metal(Brass),
            Ball(.12f, 16).Size(1, .7f, .5f).Move(.48f, 2.24f, -.4f).Mirror().Paint(Cheek));
        // Half of the moustache. The outline begins and ends at x = 0, so the mirrored half joins
        // it in the middle without a gap.
        Vector2[] whisker = [new(0, .07f), new(.14f, .09f), new(.3f, -.01f), new(.36f, .08f), new(.34f, -.08f),
            new(.16f, -.1f), new(0, -.04f)];
        s.Add(Cut(whisker, .07f, .02f, .03f).Mirror().Move(0, 2.2f, -.28f).Paint(Ink));
        var toy = new Toy().Part("clock", "", P(0, 0, 0), s).Awake("clock", P(0, 2.62f, -.43f), .3f, .17f, wood)
            .Part("brows", "clock", P(0, 2.93f, -.36f), Players.Rod(P(.14f, -.05f, 0), P(.48f, .07f, 0), .045f, .035f).Mirror().Paint(Ink));
        var glove = Trunk(.6f, (0, .13f, .1f), (.1f, .2f, .12f), (.34f, .22f, .12f), (.44f, .17f, .1f)).Paint(Snow)
            .Add(Players.Rod(P(.16f, .12f, .04f), P(.42f, .34f, .06f), .065f, .06f).Paint(Snow),
            Ball(.06f, 10).Move(.42f, .34f, .06f).Paint(Snow));
        // The roots of the fingers are .1 apart and the tips .17, which spreads the hand. The last
        // bit of i makes the second and fourth finger .05 longer.
        for (int i = 0; i < 4; i++) glove.Add(Limb(P(-.15f + i * .1f, .38f, 0),
            P(-.27f + i * .17f, .72f + .05f * (i & 1), .01f), .065f, .058f, 12).Paint(Snow));
        glove.Add(Band(.12f, .17f, -.03f, .05f).Felt(Dark));
        // The part turns about a point near the floor, .3 up, so a small angle swings the glove
        // widely. The glove is enlarged before it is lifted; the other way round, its height of
        // 3.2 would grow by a quarter too and it would leave the end of the rod.
        return toy.Part("finger", "clock", P(0, .3f, -.05f), Players.Rod(P(0, 0, 0), P(0, 3.25f, 0), .035f, .035f).Metal(Steel),
            Disc(.12f, .1f, .02f, 20).Metal(Brass),
            Cut([new(-.2f, -.14f), new(.2f, -.14f), new(.26f, .16f), new(-.26f, .16f)], .14f, .03f, .03f).Move(0, .5f, .02f).Metal(Brass),
            glove.Size(1.25f).Move(0, 3.2f, 0));
    }

    /// <summary>A round board under a street lamp, placed by its top.</summary>
    static Toy LampStage()
    {
        // The lamp is built around its own foot and moved into place at the end. Its knob, at .72,
        // then comes to 2.06 and meets the end of the curved arm at 2.02, so it appears to hang
        // there.
        var lamp = Trunk(.9f, (0, .16f, .16f), (.42f, .24f, .24f)).Glow(Lamp)
            .Add(Trunk(.9f, (.42f, .3f, .3f), (.47f, .3f, .3f), (.68f, .06f, .06f)).Paint(Dark),
            Trunk(.9f, (-.06f, .18f, .18f), (0, .18f, .18f)).Paint(Dark), Ball(.05f, 10).Move(0, .72f, 0).Metal(Brass));
        // The board is .1 thick and lowered by .05, which puts its top at y = 0. The whole is a
        // single solid, turned into a Toy on return, so it defines no named parts of its own.
        return Lid(.62f, .1f, 30).Move(0, -.05f, 0).Paint(Dark).Add(Band(.6f, .65f, -.09f, -.03f).Metal(Brass),
            Limb(P(0, -.1f, 0), P(0, -5, 0), .1f, .12f, 12).Paint(Shade),
            Tube(.05f, .04f, 8, 1, Players.Round(P(.5f, -.05f, -.3f), P(.62f, .7f, -.34f), P(.6f, 1.7f, -.34f), P(.4f, 2.16f, -.3f),
            P(.1f, 2.2f, -.2f), P(0, 2.02f, -.14f))).Paint(Dark), lamp.Move(0, 1.34f, -.14f));
    }

    // ---------------------------------------------------------------- the accordion

    /// <summary>
    /// An accordion asleep between two trees. Its bellows, "fold1" and "fold2", are 1 long and stretched by clips, which also move its ends
    /// and the bunches on top of them, "1" and "2"; "3" flies alone. It is placed by its middle.
    /// </summary>
    static Toy Accordion()
    {
        const string shell = "#46808c", cloth = "#c7b08a";
        // Just the tree on the right is shaped here, with its branches and, below, its leaves.
        // Mirroring the finished solid when it becomes the part "trees" supplies the left one.
        var trees = Tube(.24f, .17f, 14, .5f, P(2.62f, -5, -.5f), P(2.5f, -1.6f, -.5f), P(2.6f, .4f, -.5f), P(2.48f, 2.2f, -.5f))
            .Wood("#8b6a52").Add(Limb(P(2.54f, 1.1f, -.5f), P(1.9f, 1.86f, -.4f), .08f, .05f, 10).Wood("#8b6a52"),
            Limb(P(2.52f, .9f, -.5f), P(3.1f, 1.9f, -.4f), .08f, .05f, 10).Wood("#8b6a52"));
        foreach (var (x, y, r) in new[] { (2.5f, 2.35f, .62f), (1.95f, 2.02f, .4f),
            (3.1f, 2.1f, .5f), (2.1f, 2.5f, .42f) }) trees.Add(Ball(r, 14).Size(1, .82f, .7f).Move(x, y,
            -.55f).Felt("#5f8f5a").Sways(static _ => .02f));
        var face = Box(.9f, 1.6f, .74f, .12f).Gloss(shell, .25f)
            .Add(Band(.2f, .24f, -.02f, .02f).Turn(0, 90).Move(0, .56f, .38f).Metal(Brass),
            Ball(.1f, 16).Move(0, -.04f, .41f).Metal("#dc9a55", .25f),
            Smile(.22f, .1f, .03f).Move(0, -.22f, .39f), Ball(.1f, 14).Size(1, .7f, .4f).Move(.32f, -.14f, .37f).Mirror().Paint(Cheek),
            Box(.92f, .05f, .76f, .02f).Move(0, .7f, 0).Metal(Brass), Box(.92f, .05f, .76f, .02f).Move(0, -.7f, 0).Metal(Brass));
        // Three bars inside the brass ring, each .07 shorter and .07 lower than the one before:
        // .3, .23 and .16 wide.
        for (int i = 0; i < 3; i++) face.Add(Box(.3f - i * .07f, .03f, .02f, .005f).Move(0, .63f - i * .07f, .385f).Metal(Brass));
        var toy = new Toy().Part("trees", "", P(0, 0, 0), trees.Mirror()).Part("face", "trees", P(0, 0, 0), face)
            .Awake("face", P(0, .18f, .37f), .2f, .13f, "#5f97a2");
        foreach (int side in new[] { -1, 1 })
        {
            string n = side < 0 ? "1" : "2";
            // The bellows grow outwards from their pivot, which lies just inside the face at .42,
            // and are exactly 1 long. Scaling them along x thus keeps the inner end in place and
            // moves the outer one to .42 plus the factor. All pleats must stay between 0 and 1 for
            // that sum to hold.
            var fold = new Solid();
            for (int i = 0; i < 8; i++)
                fold.Add(Box(.05f, 1.5f, .66f, .015f).Move(side * (i + .5f) / 8, 0, 0).Felt(i % 2 == 0 ? cloth : "#a9b9ae"),
                    Box(.1f, 1.34f, .54f, .01f).Move(side * (i + .95f) / 8, 0, 0).Felt("#8b6f5f"));
            var end = Box(.34f, 1.7f, .8f, .1f).Gloss(shell, .25f).Add(Box(.36f, .05f, .82f, .02f).Move(0, .72f, 0).Metal(Brass),
                Box(.36f, .05f, .82f, .02f).Move(0, -.72f, 0).Metal(Brass),
                Ringlet(.07f, .02f, 16, 6).Move(side * .2f, .8f, 0).Metal(Brass));
            // The left end gets round buttons in two staggered columns, at -.06 and .06. The right
            // end gets seven piano keys, of which the second and the fifth are dark.
            for (int i = 0; i < 7; i++)
                end.Add(side < 0 ? Ball(.04f, 10).Size(1, 1, .5f).Move(i % 2 * .12f - .06f, .5f - i * .17f, .41f)
                    .Paint(Cream) : Box(.24f, .14f, .05f, .015f).Move(.02f, .5f - i * .165f, .41f).Paint(i % 3 == 1 ? Ink : Cream));
            // Fold and end are both children of "trees", so stretching the fold does not carry the
            // end along. At rest the fold stops at 1.42 and the end is centred at 1.6; a fold
            // stretched to 1.2 needs its end .2 further out, at 1.8.
            toy.Part("fold" + n, "trees", P(side * .42f, 0, 0), fold).Part("end" + n, "trees", P(side * 1.6f, 0, 0), end)
                .Part("rope" + n, "trees", P(side * 2.5f, .95f, -.1f),
                Players.Rod(P(0, 0, 0), P(-side, -.14f, .1f), .025f, .025f).Paint(Cream));
            // Three lanterns share one part and one pivot at the middle hook, so they swing as a
            // bunch.
            toy.Part("lamp" + n, "trees", P(side * 2.02f, 1.74f, -.1f), Players.Lantern(),
                Players.Lantern("#f0b98a").Move(side * .5f, .12f, .05f), Players.Lantern("#f6dca0").Size(.8f).Move(side * -.34f, .1f, 0));
        }
        // These parts have no solid: they are points to which other things are fastened. "1" and
        // "2" lie at the top of the ends, .85 up, but are children of "trees" and have to be moved
        // along with the ends.
        return toy.Part("1", "trees", P(-1.7f, .85f, 0)).Part("2", "trees", P(1.7f, .85f, 0)).Part("3", "trees", P(0, 1.7f, 0));
    }

    // ---------------------------------------------------------------- the badger

    /// <summary>
    /// A badger behind a very wide drum kit. Plates are his cymbals, "1" to "6"; there is room for two more drums at 0.95 to either side.
    /// He is placed by the floor of his kit, and 3 high.
    /// </summary>
    static Toy Badger()
    {
        const string drum = "#5a86a5", fur = "#59606c", light = "#e9e4d8";
        static Solid Tub(float radius, float tall, string colour)
        {
            var tub = Lathe(22, 0, (0, 0), (radius, 0), (radius, tall), (0, tall)).Gloss(colour, .3f)
                .Add(Band(radius - .02f, radius + .035f, 0, .07f).Metal(Brass),
                Band(radius - .02f, radius + .035f, tall - .07f, tall + .015f).Metal(Brass),
                Lid(radius - .02f, .03f, 18).Move(0, tall + .03f, 0).Paint(Cream));
            // Five rods at -64 to 64 degrees, on the side that faces the viewer. The back of the
            // tub has none.
            for (int i = -2; i <= 2; i++) tub.Add(Players.Rod(P(0, .05f, radius + .02f), P(0, tall - .05f, radius + .02f), .016f, .016f)
                .Turn(i * 32).Metal(Brass));
            return tub;
        }
        var floor = Box(4.7f, .14f, 1.3f, .05f).Move(0, -.07f, -.1f).Paint(Dark)
            .Add(Box(4.74f, .05f, 1.34f, .02f).Move(0, -.1f, -.1f).Metal(Brass),
            Limb(P(1.9f, -.1f, 0), P(2, -4, 0), .1f, .12f, 10).Mirror().Paint(Shade),
            Limb(P(.6f, -.1f, 0), P(.6f, -4, 0), .1f, .12f, 10).Mirror().Paint(Shade));
        // The big drum is turned to lie on its side, and with a radius of .62 it is raised by .63
        // to rest on the floor. Its skin, ring and note lie in front of one another in small steps
        // of z, so that none hides in the next.
        floor.Add(Lathe(30, .02f, (0, -.25f), (.62f, -.25f), (.62f, .25f), (0, .25f)).Turn(0, 90).Move(0, .63f, .16f).Gloss(drum, .3f),
            Ringlet(.62f, .05f, 32, 6).Move(0, .63f, .42f).Metal(Brass), Disc(.58f, .03f, .01f, 36).Move(0, .63f, .41f).Paint(Cream),
            Players.Note(Dark).Size(.6f).Move(-.07f, .42f, .43f), Tub(.3f, .46f, drum).Turn(0, 14).Move(.42f, 1.2f, -.1f),
            Tub(.3f, .46f, drum).Turn(0, 14).Move(-.42f, 1.2f, -.1f), Tub(.36f, .6f, drum).Move(1.5f, 0, .05f).Mirror());
        (float X, float Y)[] cymbals = [(-1.5f, 1.34f), (-.95f, 1.12f), (-1.24f, 2.16f), (1.24f, 2.16f), (.95f, 1.12f), (1.5f, 1.34f)];
        // The plates stand upright like haloes, behind and .17 above their points. The glowing
        // line follows the upper rim from 20 to 160 degrees in eleven points, with a radius of
        // .285 just inside the plate's .29.
        foreach (var (x, y) in cymbals) floor.Add(Disc(.29f, .035f, .012f, 34).Move(x, y + .17f, -.45f).Metal("#dfa83c", .15f),
            Tube(.024f, .024f, 6, 1, [.. Enumerable.Range(0, 11).Select(i => (i * 14 + 20) * Angles.Degree)
            .Select(a => P(x + .285f * MathF.Cos(a), y + .17f + .285f * MathF.Sin(a), -.43f))]).Glow("#fff0b8"),
            Players.Rod(P(x, 0, -.42f), P(x, y, -.42f), .022f, .022f).Metal(Steel),
            Lid(.16f, .03f, 16).Move(x, y - .02f, -.36f).Metal(Brass));
        var toy = new Toy().Part("kit", "", P(0, 0, 0), floor);
        // The order of the array decides the names: "1" is at (-1.5, 1.34) and "4" at (1.24,
        // 2.16). Sorting it would exchange the places of whatever is fastened to them. The points
        // lie at z = -.36, in front of the plates at -.45.
        foreach (var (i, (x, y)) in cymbals.Index()) toy.Part($"{i + 1}", "kit", P(x, y, -.36f));

        var body = Egg(.62f, .74f, .46f, 24).Felt(Players.Coat).Add(Egg(.3f, .56f, .2f, 16).Move(0, .08f, .32f).Paint(light),
            Cut([new(0, 0), new(.2f, .12f), new(.2f, -.12f)], .08f, .02f).Mirror().Move(0, .52f, .45f).Felt(Plum));
        toy.Part("badger", "kit", P(0, 1.62f, -.72f), body);
        var head = Egg(.46f, .42f, .4f, 26).Paint(light).Add(Egg(.2f, .16f, .36f, 22).Move(0, -.12f, .4f).Paint(light),
            Ball(.085f, 14).Size(1.2f, .9f, .8f).Move(0, -.05f, .75f).Gloss(Ink, .2f), Smile(.11f, .06f, .018f).Move(0, -.17f, .7f));
        foreach (int side in new[] { -1, 1 })       // stripes run from his nose to his ears
            head.Add(Egg(.12f, .4f, .35f, 20).Turn(0, 0, side * -10).Move(side * .2f, .05f, .09f).Gloss(fur, .5f),
                Egg(.15f, .3f, .3f, 16).Move(side * .38f, -.02f, -.08f).Paint("#8b919c"),
                Ball(.1f, 12).Size(1, 1, .6f).Move(side * .36f, .33f, -.02f).Paint(fur),
                Ball(.05f, 10).Size(1, .8f, .7f).Move(side * .38f, .4f, 0).Paint(Snow));
        toy.Part("head", "badger", P(0, .98f, .1f), head).Awake("head", P(0, .12f, .46f), .19f, .1f, "#7c8492");
        // The pivot is the shoulder. Sleeve, paw and stick form one part, so turning the arm
        // swings the tip of the stick, which is .95 above the shoulder.
        foreach (int side in new[] { -1, 1 })
            toy.Part(side < 0 ? "arm1" : "arm2", "badger", P(side * .5f, .4f, .1f), Tube(.14f, .11f, 10, .5f, P(0, 0, 0),
                P(side * .34f, .02f, .16f), P(side * .42f, .2f, .38f)).Felt(Players.Coat), Ball(.13f, 12).Move(side * .43f, .26f,
                .42f).Paint(fur),
                Players.Rod(P(side * .43f, .26f, .42f), P(side * .56f, .92f, .52f), .03f, .022f).Wood(Oak),
                Ball(.065f, 12).Move(side * .57f, .95f, .525f).Paint(Cream));
        // The stand comes with a rod down to -4, which would go through the floor of the kit. Keep
        // leaves what is above -.1, and a rod of its own from the floor up to .95 takes over. Keep
        // comes before Size because its limit is in the stand's own measure. The new rod's z of
        // .13 is .2 - .1 * .7, the place of the old rod after scaling.
        return toy.Part("notes", "kit", P(-2.15f, .95f, .2f), Players.Stand(Shade).Keep(static p => p.Y > -.1f).Size(.7f))
            .On("kit", Players.Rod(P(-2.15f, 0, .13f), P(-2.15f, .95f, .13f), .03f, .03f).Metal(Brass));
    }

    // ---------------------------------------------------------------- the fiddlers

    /// <summary>
    /// Two crickets in tailcoats at the edges of the view, with bows that carry "1" to "3" and "4" to "6". They are placed by the middle
    /// between them; the left bow is 0.5 above it, the right one 0.5 below.
    /// </summary>
    static Toy Fiddlers()
    {
        const string skin = "#8fae62", light = "#c6d396", varnish = "#b5683c";
        // The root has no solid; it is the common ground on which stumps, crickets, bows and marks
        // are placed.
        var toy = new Toy().Part("duo", "", P(0, 0, 0));
        foreach (int side in new[] { -1, 1 })
        {
            string n = side < 0 ? "1" : "2";
            float y = side < 0 ? .5f : -.5f;
            // The place of this cricket, used twice: as the shift of its stump and as the pivot of
            // its body. Both must agree, or he would sit beside the stump, whose top is 1.5 below
            // this point.
            var at = P(side * 2.02f, y, -.3f);
            var stump = Lathe(20, .03f, (0, -5), (.5f, -5), (.42f, -1.66f), (.52f, -1.5f), (0, -1.5f)).Wood("#9a7355")
                .Add(Lid(.46f, .04f, 18).Move(0, -1.49f, 0).Wood(Plank)).Move(at);
            // A factor of -side points to the middle and side to the edge of the view. That is how
            // both crickets turn their shirt front inwards and let their coat tails hang outwards.
            var body = Egg(.36f, .72f, .32f, 22).Move(0, -.62f, 0).Felt(Players.Coat)
                .Add(Egg(.2f, .5f, .14f, 14).Move(-side * .06f, -.5f, .22f).Paint(Cream),
                Cut([new(0, 0), new(.15f, .09f), new(.15f, -.09f)], .06f, .015f).Mirror().Move(-side * .04f, -.08f, .32f).Felt(Teal),
                Cut([new(0, 0), new(side * .5f, -.2f), new(side * .7f, -.96f), new(side * .3f, -.7f)], .06f, .02f, .05f)
                .Move(side * .1f, -.5f, -.2f).Felt(Players.Coat),
                Tube(.1f, .06f, 8, .5f, P(side * .12f, -1.1f, .1f), P(side * .62f, -.62f, .1f), P(side * .5f, -1.48f, .16f)).Paint(skin),
                Tube(.1f, .06f, 8, .5f, P(-side * .12f, -1.1f, .1f), P(-side * .46f, -.8f, .2f), P(-side * .3f, -1.48f, .2f)).Paint(skin));
            // The fiddle rests below his chin; its neck points to the middle.
            var fiddle = Egg(.26f, .24f, .1f, 18).Add(Egg(.21f, .2f, .1f, 16).Move(-side * .32f, 0, 0),
                Egg(.2f, .13f, .09f, 12).Move(-side * .17f, 0, 0)).Wood(varnish).Add(Box(.62f, .06f, .06f, .015f)
                .Move(-side * .72f, 0, .06f).Gloss(Ink, .25f),
                Ringlet(.07f, .035f, 16, 8).Move(-side * 1.06f, .02f, .05f).Wood(varnish),
                Players.Rod(P(-side * .06f, .12f, .1f), P(-side * .06f, -.12f, .1f), .02f, .02f).Paint(Cream));
            // The stump goes on "duo" and stays still, while the cricket is a part that can move
            // on it. The fiddle belongs to his body; its turn of 14 degrees lets the neck dip
            // towards the middle on both sides.
            toy.On("duo", stump).Part("cricket" + n, "duo", at, body, fiddle.Turn(0, 0, side * 14).Move(-side * .3f, .06f, .36f));
            var head = Egg(.32f, .36f, .3f, 22).Paint(skin).Add(Egg(.21f, .11f, .08f, 20).Move(0, -.17f, .22f).Gloss(light),
                Ball(.035f, 10).Move(0, -.07f, .3f).Paint("#6f8f4a"), Smile(.11f, .045f, .018f).Move(0, -.16f, .315f),
                Ball(.06f, 12).Size(1, .7f, .5f).Move(.2f, -.1f, .24f).Mirror().Paint(Cheek),
                Tube(.022f, .012f, 6, 1, Players.Round(P(.08f, .32f, 0), P(.18f, .66f, .05f), P(.46f, .84f, .12f))).Mirror().Paint(skin),
                Ball(.04f, 10).Move(.47f, .85f, .12f).Mirror().Paint(light));
            // The number keeps the names apart: the eyes become "look1", "lids1" and "look2",
            // "lids2". Without it both crickets would claim the same two names.
            toy.Part("head" + n, "cricket" + n, P(0, .36f, .06f), head).Awake("head" + n, P(0, .08f, .26f), .14f, .115f, skin, n);
            // The pivot is by the hand. The bow reaches 2.1 from there to the middle, the sleeve
            // goes the other way, and both move as one part, which is a child of "duo" and so does
            // not follow the body.
            var bow = Players.Rod(P(side * .1f, 0, 0), P(-side * 2.1f, 0, 0), .03f, .03f).Wood(Walnut)
                .Add(Box(2.1f, .022f, .05f, .004f).Move(-side * 1, -.13f, 0).Paint(Snow),
                Box(.14f, .16f, .08f, .02f).Move(side * .04f, -.07f, 0).Gloss(Ink, .2f),
                Players.Rod(P(-side * 2.1f, 0, 0), P(-side * 2.14f, -.15f, 0), .03f, .02f).Wood(Walnut),
                Box(1.9f, .05f, .22f, .015f).Move(-side * 1.02f, .045f, 0).Wood(Plank),
                Ball(.1f, 14).Move(side * .1f, -.04f, .03f).Paint(skin),
                Tube(.07f, .09f, 12, 1, Players.Round(P(side * .12f, -.05f, 0), P(side * .36f, -.26f, -.06f), P(side * .7f, -.34f, -.4f),
                P(side * 1.3f, -.3f, -.75f))).Felt(Players.Coat));
            toy.Part("bow" + n, "duo", P(side * 1.7f, y + .22f, .34f), bow);
            // The points lie on the upper face of the plank, .045 + .025 = .07, and ride with the
            // bow. They count from the hand inwards, .34, 1 and 1.66 along it, so "1" is the
            // furthest left but "4" the furthest right.
            for (int i = 0; i < 3; i++) toy.Part($"{(side < 0 ? 1 : 4) + i}", "bow" + n, P(-side * (.34f + i * .66f), .07f, 0));
        }
        // What they play is written above them: three short strokes, and a long one.
        toy.On("duo", Box(2.3f, .5f, .05f, .04f).Move(.1f, 1.56f, -.3f).Paint(Cream),
            Box(2.38f, .06f, .08f, .02f).Move(.1f, 1.82f, -.3f).Paint(Dark),
            Players.Rod(P(-.8f, 1.8f, -.3f), P(-.8f, 5, -.3f), .015f, .015f).Paint(Cream),
            Players.Rod(P(1, 1.8f, -.3f), P(1, 5, -.3f), .015f, .015f).Paint(Cream));
        // One part per mark, so that each can be lit or moved by itself. The short ones are .2
        // wide with gaps of .12. The fourth is centred at .55 and .92 wide, so it covers .09 to
        // 1.01 and is the one that glows.
        foreach (var (i, (x, wide)) in new[] { (-.82f, .2f), (-.5f, .2f), (-.18f, .2f), (.55f, .92f) }.Index())
            toy.Part($"mark{i + 1}", "duo", P(x, 1.55f, -.25f), i == 3 ? Box(wide, .2f, .06f, .05f).Glow("#ffb52e")
                : Box(wide, .2f, .06f, .05f).Paint(Dark));
        return toy;
    }
}
