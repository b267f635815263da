/*
 * Builds the koalas, the hippo in its tub, a heap of foam, the hamster with or without a target,
 * and its stump. Each method returns a Toy whose zero is the point it is placed by: the middle
 * between the eyes, the top of a board, or the middle of a target. What stays fixed goes into one
 * solid, and what has a name of its own becomes a part that counts from its parent. Mother and
 * child koala share Head and Ears, at different sizes; hamster and stump share a zero, so their
 * numbers have to fit each other.
 */
namespace Models;

/// <summary>Levels 1 to 3: whoever somebody meets with his first shots.</summary>
public sealed class FirstShots : Chapter
{
    /// <summary>
    /// An entry holds a method, not a finished toy. The hamster's child gets an empty solid for its
    /// rings, so its belly stays bare.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("peekaboo-koalas", Kind.Hanging, Koalas) { Finest = 1.5f },
        new("bathing-hippo", Kind.Hanging, Hippo) { Finest = 1.5f },
        new("foam", Kind.Hanging, () => Foam()),
        new("greedy-hamster", Kind.Hanging, static () => Hamster(Boards.Rings(.42f, Red, Cream, Red, Cream, Sun))) { Finest = 1.5f },
        new("hamster-child", Kind.Hanging, static () => Hamster(new())) { Finest = .5f },
        new("hamster-stump", Kind.Hanging, Stump) { Finest = 1.5f },
    ];

    // ---------------------------------------------------------------- the koalas

    const string Fur = "#a3adc2", Fluff = "#eef0f4", Nose = "#4b4f63";

    /// <summary>
    /// A koala and her child play peekaboo. She sits on the ground, and her paws are ready to hold something before each eye; the child sits on a young tree at the
    /// left, for whatever hides its whole face. They are placed by the middle between her eyes.
    /// </summary>
    static Toy Koalas()
    {
        // Zero is the middle between the eyes, so the body hangs below it and Head needs no move.
        var body = Egg(.84f, 1.04f, .56f, 36).Move(0, -1.42f, -.3f).Felt(Fur, .2f)
            .Add(Egg(.58f, .74f, .16f, 28).Move(0, -1.46f, .18f).Felt(Fluff, .2f));
        foreach (int x in new[] { -1, 1 })          // soles that look at the player
        {
            body.Add(Limb(P(x * .5f, -2, -.1f), P(x * .7f, -2.06f, .42f), .3f, .28f, 20).Felt(Fur, .2f),
                Egg(.16f, .15f, .05f, 20).Move(x * .7f, -2.12f, .7f).Paint(Cheek));
            // The square lowers the two outer toes by .04 and leaves the middle one, so that the
            // three lie in an arc.
            for (int i = -1; i <= 1; i++) body.Add(Ball(.055f, 12).Size(1, 1, .6f).Move(x * .7f + i * .13f, -1.9f - .04f * i * i, .685f)
                .Paint(Cheek));
        }
        var toy = new Toy().Part("koala", "", P(0, 0, 0), body, Head());
        // Makes "ear1" at the left and "ear2" at the right as parts of their own, while body and
        // head are one.
        Ears(toy, "koala", "ear", 1);
        foreach (int x in new[] { -1, 1 })
        {
            // The arm ends at x = .38, just below an eye, whose middle is at .35, and the claws
            // are set from there. On adds it to the part "koala", so it has no name to move it by.
            var arm = Tube(.2f, .16f, 18, 1, Growth.Curve(5, P(x * .7f, -1.05f, -.1f), P(x * .78f, -.86f, .28f), P(x * .5f, -.58f, .56f),
                P(x * .38f, -.36f, .62f))).Felt(Fur, .2f);
            for (int i = -1; i <= 1; i++) arm.Add(Egg(.05f, .075f, .045f, 12).Move(x * .38f + i * .1f, -.25f, .74f - .03f * i * i)
                .Paint(Nose));
            toy.On("koala", arm);
        }

        // Her child, on its tree.
        const float tx = -.82f, ty = -.66f, tz = .84f, small = .52f;
        // The tree belongs to the koala, so its numbers contain the child's place. It ends at y =
        // -1.2, hidden in the child's body, which reaches from -.76 to -1.44; whoever moves the
        // child by ty must move this end, too.
        var tree = Tube(.13f, .1f, 14, 1, Growth.Curve(5, P(tx + .06f, -4, tz - .1f), P(tx - .05f, -2.2f, tz - .05f),
            P(tx + .04f, -1.7f, tz - .12f), P(tx - .02f, -1.2f, tz - .1f))).Wood("#b8a184");
        // A twig covers six tenths of the way to the middle of its leaf, .132 of .22, and the
        // leaf's own length covers the rest.
        foreach (var (x, y, turn) in new[] { (.22f, -1.76f, -60f), (-.22f, -1.9f, 62f), (.24f, -2.1f, -50f) })
            tree.Add(Limb(P(tx, y - .08f, tz - .08f), P(tx + x * .6f, y, tz - .04f), .02f, .014f, 6).Wood("#b8a184"),
                Egg(.055f, .17f, .02f, 14).Turn(0, 0, turn).Move(tx + x, y + .04f, tz - .02f).Paint("#86b58f"));
        toy.On("koala", tree);
        // Of these pieces, Size shrinks the head alone; the numbers of body, legs and arms are the
        // child's own already. They count from the middle of its face, which Part then sets at tx,
        // ty, tz.
        var child = Egg(.3f, .34f, .24f, 26).Move(0, -.44f, -.12f).Felt(Fur, .2f)
            .Add(Egg(.2f, .23f, .08f, 20).Move(0, -.45f, .08f).Felt(Fluff, .2f), Head().Size(small),
            Limb(P(.16f, -.68f, 0), P(.2f, -.72f, .2f), .1f, .09f, 14).Mirror().Felt(Fur, .2f),
            Ball(.06f, 12).Size(1, 1, .4f).Move(.2f, -.72f, .29f).Mirror().Paint(Cheek),
            Tube(.08f, .07f, 12, 1, P(.24f, -.3f, 0), P(.28f, -.34f, .24f), P(.1f, -.29f, .34f)).Mirror().Felt(Fur, .2f));
        toy.Part("child", "koala", P(tx, ty, tz), child);
        Ears(toy, "child", "tip", small);
        return toy;
    }

    /// <summary>
    /// Makes a new head on each call, around the point between the eyes, for mother and child
    /// alike. Whoever scales it must give Ears the same size.
    /// </summary>
    static Solid Head() => Egg(.64f, .56f, .48f, 38).Felt(Fur, .2f).Add(Egg(.3f, .2f, .12f, 22).Move(0, -.34f, .34f).Felt(Fluff, .2f),
        Eyes(.35f, .12f).Move(0, .02f, .42f),
        Egg(.135f, .2f, .1f, 24).Move(0, -.06f, .5f).Gloss(Nose, .25f),
        Egg(.1f, .065f, .04f, 16).Move(.46f, -.2f, .33f).Mirror().Paint(Cheek), Smile(.17f, .09f, .022f).Move(0, -.32f, .46f),
        Tube(.016f, .016f, 6, 1, Growth.Curve(4, P(.25f, .24f, .4f), P(.34f, .29f, .37f), P(.44f, .25f, .34f))).Mirror().Paint(Nose));

    /// <summary>Two ears that can flap, as fluffy as they come.</summary>
    static void Ears(Toy toy, string head, string name, float size)
    {
        foreach (int x in new[] { -1, 1 })
        {
            // The pieces lean outwards from the part's zero, which is where the ear meets the
            // head, so a turn of the part flaps it there.
            var ear = Egg(.33f, .34f, .14f, 28).Move(x * .24f, .1f, 0).Felt(Fur, .2f)
                .Add(Egg(.22f, .23f, .08f, 22).Move(x * .25f, .08f, .09f).Felt("#f0c9c6", .2f));
            // Seven tufts, .31 from the ear's middle and 22 degrees apart, go from -128 to 4
            // degrees; x turns the fan the other way for the left ear.
            for (int i = 0; i < 7; i++) ear.Add(Egg(.05f, .13f, .05f, 10).Move(0, .31f, 0).Turn(0, 0, x * (-128 + i * 22))
                .Move(x * .24f, .1f, .03f).Felt(Fluff, .2f));
            // The place is scaled along with the ear, or the ears would stand off a smaller head:
            // at .52 they sit .26 from the middle instead of .5.
            toy.Part($"{name}{(x < 0 ? 1 : 2)}", head, P(x * .5f, .3f, -.08f) * size, ear.Size(size));
        }
    }

    // ---------------------------------------------------------------- the hippo

    /// <summary>
    /// A hippo in a bath tub with lion's feet. "1" is the board across it, by which it is placed, 8.7 above the ground; "2" and "3" are soap dishes behind it, at the
    /// left and at the right.
    /// </summary>
    static Toy Hippo()
    {
        const string hide = "#c39dab", light = "#e2c5c6", dark = "#9c7586", tub = "#f3efe4", wall = "#7fb6b4";
        // The pairs are radius and height, turned round the upright axis. Flattening the depth to
        // .56 then makes the tub oval: 1.2 to each side, but .67 to the front.
        var s = Lathe(44, .04f, (0, -1.2f), (.74f, -1.2f), (1.06f, -.86f), (1.2f, -.16f), (0, -.16f)).Size(1, 1, .56f).Paint(wall)
            .Add(Lathe(44, .05f, (1.08f, -.2f), (1.32f, -.2f), (1.34f, -.08f), (1.08f, -.08f), (1.08f, -.2f)).Size(1, 1, .58f).Paint(tub));
        // One foot is described for the front and one for the back; Mirror adds those of the other
        // side.
        foreach (float z in new[] { .28f, -.3f })
            s.Add(Tube(.1f, .07f, 12, 1, P(.72f, -1.04f, z), P(.9f, -1.3f, z + .03f), P(.8f, -1.6f, z + .03f)).Mirror().Metal(Brass),
                Egg(.14f, .09f, .16f, 16).Move(.82f, -1.68f, z + .08f).Mirror().Metal(Brass));
        for (int i = 0; i < 17; i++)                 // foam along the rim
        {
            // Seventeen equal steps round an oval of 1.02 by .5. The sine below varies the balls
            // between .09 and .17, yet gives the same foam each time.
            float a = i * MathF.Tau / 17;
            s.Add(Ball(.13f + .04f * MathF.Sin(i * 2.4f), 14).Move(1.02f * MathF.Cos(a), -.06f, .5f * MathF.Sin(a)).Felt(Snow, .2f));
        }
        // The plank is .07 thick around -.035, so its top is at 0, the height of "1". The foam in
        // the tub ends just below that, at -.05.
        s.Add(Lathe(36, .02f, (0, -.16f), (1.06f, -.16f), (1.06f, -.07f), (0, -.05f)).Size(1, 1, .54f).Felt("#eef6f8", .2f),
            Box(2.36f, .07f, .36f, .03f).Move(0, -.035f, .5f).Wood(Plank), Box(2.4f, .1f, .05f, .02f).Move(0, -.03f, .69f).Wood(Oak));

        // Pipes carry a soap dish at each side, and one of them a shower.
        s.Add(Tube(.04f, .04f, 10, 1, P(-1.12f, -1.7f, -.9f), P(-1.12f, .2f, -.9f), P(-1.12f, .72f, -.9f)).Metal(Brass),
            Tube(.04f, .04f, 10, 1, P(1.16f, -1.7f, -.96f), P(1.16f, .2f, -.96f), P(1.16f, .9f, -.96f)).Metal(Brass));
        // The upper side of each dish lies at these points, which the parts "2" and "3" repeat
        // below, so change both together. The pipes end .04 lower, inside the dishes.
        foreach (var at in new[] { P(-1.12f, .76f, -.9f), P(1.16f, .94f, -.96f) })
            s.Add(Lathe(26, .02f, (0, -.08f), (.16f, -.08f), (.27f, 0), (0, 0)).Size(1, 1, .8f).Move(at).Paint(tub),
                Band(.24f, .28f, -.03f, .015f).Size(1, 1, .8f).Move(at).Metal(Brass));
        var toy = new Toy().Part("tub", "", P(0, 0, 0), s).Part("1", "tub", P(0, 0, .5f)).Part("2", "tub", P(-1.12f, .76f, -.9f))
            .Part("3", "tub", P(1.16f, .94f, -.96f));

        // The part is placed at 0, so these numbers are the tub's, too. The lower body reaches
        // down to -.8, through the foam and into the tub.
        var hippo = Egg(.72f, .6f, .42f, 30).Move(0, -.2f, -.1f).Paint(hide).Add(Egg(.5f, .52f, .4f, 32).Move(0, .92f, -.14f).Paint(hide),
            Egg(.66f, .42f, .4f, 34).Move(0, .56f, .06f).Paint(light),
            Egg(.19f, .14f, .12f, 18).Move(.26f, .83f, .28f).Mirror().Paint(light),
            Egg(.055f, .07f, .03f, 12).Turn(0, 0, -16).Move(.26f, .85f, .39f).Mirror().Paint(dark),
            Egg(.2f, .2f, .17f, 20).Move(.24f, 1.24f, .08f).Mirror().Paint(hide), Eyes(.24f, .125f).Move(0, 1.25f, .2f),
            Egg(.11f, .07f, .04f, 14).Move(.53f, .62f, .32f).Mirror().Paint(Cheek), Smile(.5f, .17f, .024f).Move(0, .5f, .46f),
            Box(.11f, .13f, .05f, .025f).Move(.2f, .33f, .445f).Mirror().Paint(Snow));
        toy.Part("hippo", "tub", P(0, 0, 0), hippo);
        // The zero of each part is the foot of the ear, so that it turns there and not about its
        // middle.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "ear1" : "ear2", "hippo", P(x * .4f, 1.3f, -.16f),
                Egg(.1f, .14f, .06f, 16).Move(x * .07f, .1f, 0).Paint(hide),
                Egg(.06f, .09f, .03f, 12).Move(x * .07f, .1f, .045f).Paint(Cheek));
        return toy;
    }

    /// <summary>A heap of foam around its middle.</summary>
    static Toy Foam()
    {
        var s = new Solid();
        for (int i = 0; i < 15; i++)
        {
            // Steps of 2.4 radians, with a radius that grows as the root of i, spread the balls
            // evenly, like the seeds of a sunflower: i = 0 lies in the middle, i = 14 at .32.
            // Balls further out tend to be smaller and lie further back, which rounds the heap.
            float a = i * 2.4f, r = .085f * MathF.Sqrt(i);
            s.Add(Ball(.15f - .004f * i + .02f * MathF.Sin(i * 1.7f), 16)
                .Move(r * MathF.Cos(a) * 1.25f, r * MathF.Sin(a) * .8f, .12f - r * .3f).Felt(Snow, .2f));
        }
        foreach (var (x, y, size) in new[] { (.42f, .34f, .07f), (-.36f, .42f, .09f), (.1f, .5f, .05f) }) s.Add(Ball(size, 14)
            .Move(x, y, .08f).Gloss("#dceef6", .1f));
        return new Toy().Part("foam", "", P(0, 0, 0), s);
    }

    // ---------------------------------------------------------------- the hamster

    /// <summary>
    /// A hamster with full cheeks has a target on its belly, by whose middle it is placed. Its children have none. A "nut" flies out of its mouth.
    /// </summary>
    static Toy Hamster(Solid rings)
    {
        const string fur = "#e0a765", white = "#f8efdf", pink = "#e9a99b";
        // The body is set back so that the white belly ends at z = -.02, just behind zero. The
        // rings are added unmoved, so they have to be made around zero to lie on it.
        var s = Egg(.9f, .98f, .6f, 38).Move(0, -.14f, -.66f).Felt(fur, .2f)
            .Add(Egg(.68f, .76f, .2f, 32).Move(0, -.1f, -.22f).Felt(white, .2f), rings,
            Egg(.24f, .13f, .32f, 20).Move(.46f, -1, -.2f).Mirror().Paint(pink));
        for (int i = -1; i <= 1; i++) s.Add(Ball(.06f, 10).Move(.46f + i * .13f, -1, .1f - .03f * i * i).Mirror().Paint(pink));
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * .78f, .22f, -.4f), P(x * .5f, .06f, -.02f), .14f, .1f, 14).Felt(fur, .2f),
                Egg(.1f, .08f, .08f, 14).Move(x * .45f, .04f, .04f).Paint(pink));
        var toy = new Toy().Part("hamster", "", P(0, 0, 0), s);

        // These numbers count from the head's own middle, which is .98 above that of the target
        // and .52 behind it.
        var head = Egg(.64f, .52f, .5f, 36).Felt(fur, .2f).Add(Egg(.3f, .26f, .16f, 22).Move(0, -.16f, .4f).Felt(white, .2f),
            Egg(.075f, .055f, .05f, 14).Move(0, -.05f, .56f).Paint(pink),
            Box(.13f, .12f, .04f, .02f).Move(0, -.27f, .52f).Paint(Snow),
            Box(.008f, .11f, .045f, .002f).Move(0, -.27f, .523f).Paint("#b9a894"),
            Egg(.16f, .17f, .07f, 20).Move(.4f, .46f, -.1f).Mirror().Felt(fur, .2f),
            Egg(.1f, .11f, .04f, 16).Move(.4f, .46f, -.05f).Mirror().Paint(pink),
            Egg(.16f, .2f, .04f, 16).Move(0, .32f, .37f).Felt(white, .2f));
        toy.Part("head", "hamster", P(0, .98f, -.52f), head, Eyes(.23f, .1f).Move(0, .1f, .46f));
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            // The lids sit where the eyes do, .23 to each side and .1 up, and are a little larger,
            // .118 against .1, so that they cover them. Whoever moves the eyes must move the lids,
            // too.
            toy.Part("cheek" + side, "head", P(x * .4f, -.2f, .1f),
                Ball(.32f, 26).Size(1, .94f, .9f).Move(x * .1f, 0, .04f).Felt(white, .2f),
                Egg(.1f, .065f, .03f, 12).Move(x * .1f, .06f, .325f).Paint(pink))
                .Part("lid" + side, "head", P(x * .23f, .1f, .46f), Egg(.118f, .138f, .085f, 18).Felt(fur, .2f),
                Limb(P(-.09f, -.02f, .085f), P(.09f, -.02f, .085f), .012f, .012f, 6).Paint(Ink));
        }
        // Counted from the hamster, the nut is at 0 .74 .08, which is in front of the teeth.
        return toy.Part("nut", "head", P(0, -.24f, .6f), Egg(.13f, .15f, .13f, 18).Wood("#c08a4c"),
            Egg(.145f, .08f, .145f, 18).Move(0, .09f, 0).Paint("#8a5f3a"), Ball(.025f, 8).Move(0, .18f, 0).Paint("#8a5f3a"));
    }

    /// <summary>What it sits on, placed as it is.</summary>
    static Toy Stump()
    {
        const string bark = "#a07b57";
        // Shares the hamster's zero, so both can be put at the same place. The wood ends at -1.12,
        // just where the body does (-.14 - .98), and the pale disc on it is .02 thick; a change to
        // the body's height has to be made here as well.
        return new Toy().Part("stump", "", P(0, 0, 0), Lathe(34, .04f, (0, -4), (1.06f, -4), (.9f, -1.5f), (.98f, -1.12f), (0, -1.12f)).Move(0, 0, -.5f).Wood(bark),
            Lathe(34, .01f, (0, -1.12f), (.9f, -1.12f), (.9f, -1.1f), (0, -1.1f)).Move(0, 0, -.5f).Wood("#e3c290"),
            Band(.56f, .6f, -1.1f, -1.09f).Move(0, 0, -.5f).Paint(bark), Tube(.14f, .05f, 10, 1, P(.9f, -1.5f, -.4f),
            P(1.2f, -1.34f, -.36f), P(1.36f, -1.1f, -.34f)).Wood(bark), Egg(.13f, .07f, .03f, 12).Turn(0, 0, 30).Move(1.46f, -1,
            -.32f).Paint("#8fbf72"));
    }
}
