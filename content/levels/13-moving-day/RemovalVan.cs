/*
 * Supplies the models of one chapter as a list of named factories, together with the methods those
 * factories call. A Solid is a single shape put together from boxes, balls, lathes and cut
 * outlines. A Toy is a tree of named parts: Part gives a name, a parent, a place measured from
 * that parent and some shapes, and On adds shapes to a part that exists already. A parent is added
 * before its children throughout, and parts without shapes serve as places for other things. The
 * methods share constants but no changing state.
 */
namespace Models;

/// <summary>Levels 126 to 130: the van, and the ships.</summary>
public sealed class RemovalVan : Chapter
{
    /// <summary>
    /// Reading this property builds a new list of entries, but the geometry is made only when a
    /// factory runs. The signs hand small Solids to Placards and are the entries that set Finest;
    /// the ships' sign calls Rolling twice, leaning by 24 degrees and by 0.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("rain-sign", Kind.Thing, () => Placards.HeldChoice(Rained(false), Rained(true))) { Finest = .56f },
        new("rich-sign", Kind.Thing, () => Placards.HeldByHare(1.05f, (Hatted(Ink, 1), 1.15f), (Hatted("#f0b020", 3), 1.3f))) { Finest = .56f },
        new("van-sign", Kind.Thing, () => Placards.HeldWhenStill(1.05f, Placards.VaseCart())) { Finest = .56f },
        new("sprung-safe", Kind.Thing, Safe),
        new("lost-van", Kind.Hanging, LostVan),
        new("kennel", Kind.Thing, Kennel),
        new("cloth-puller", Kind.Thing, ClothPuller),
        new("umbrella-tent", Kind.Thing, UmbrellaTent),
        new("packed-ships", Kind.Hanging, Ships),
        new("decks-sign", Kind.Thing, () => Placards.HeldChoice(Rolling(24), Rolling(0), 1.2f)) { Finest = .56f },
        new("golden-hat", Kind.Hanging, () => GoldenHat()),
        new("signal-site-1", Kind.Hanging, () => Signal(1)),
        new("signal-site-2", Kind.Hanging, () => Signal(2)),
        new("signal-site-3", Kind.Hanging, () => Signal(3)),
    ];

    const string Skin = "#f3c493";

    /// <summary>On a board: a butterfly flutters about, or hides from the rain and sits still.</summary>
    static Solid Rained(bool hides)
    {
        var s = Placards.Butterfly("#d8402c").Size(.85f, .85f, 1);
        if (!hides) return s.Turn(0, 0, -24).Move(.12f, .14f, 0)
            .Add(Placards.Line(.03f, Ink, (-.5f, -.3f), (-.38f, -.08f), (-.26f, -.22f), (-.14f, -.04f)));
        for (int i = -2; i <= 2; i++) s.Add(Placards.Line(.035f, "#2f7fc4", (i * .2f + .02f, .66f), (i * .2f - .02f, .54f)));
        // The move comes last, so it lowers butterfly, rain and umbrella together by .2; the
        // umbrella's top ends at y .25.
        return s.Add(Cut([new(-.48f, .2f), new(.48f, .2f), new(.26f, .38f), new(0, .45f), new(-.26f, .38f)], .05f, .01f).Paint(Sun))
            .Move(0, -.2f, 0);
    }

    // ---------------------------------------------------------------- the safe

    /// <summary>On a board: somebody in a hat, and what he pays.</summary>
    static Solid Hatted(string hat, int coins)
    {
        // Crown and brim are joined before Paint, so one call colours both. The crown is .24 high
        // around y .32, which puts its lower edge at .2, inside the brim. The last move leaves the
        // right side free for the coins.
        var s = Placards.Somebody("#7a4a8c").Move(0, -.04f, 0)
            .Add(Box(.28f, .24f, .1f, .01f).Move(0, .32f, 0).Add(Box(.46f, .07f, .12f, .01f).Move(0, .2f, 0)).Paint(hat)).Move(-.2f, 0, 0);
        for (int i = 0; i < coins; i++) s.Put(Placards.Coin(), .32f, -.3f + i * .3f);
        return s;
    }

    /// <summary>A safe as large as a house with its door open, and a dial for a nose. Whoever was in it walks out. It stands on the ground.</summary>
    static Toy Safe()
    {
        const string steel = "#7f97a3", dark = "#566d7b";
        // The side walls reach from x .94 to 1.56 and the upper block begins near y 2.13, so the
        // doorway is simply the gap between them, with the dark panel behind it. The body starts
        // at y .3 and leaves room for the feet.
        var body = Box(.62f, 3.2f, 1, .03f).Move(1.25f, 1.9f, 0).Mirror().Metal(steel, .4f)
            .Add(Box(3.1f, 1.55f, 1, .06f).Move(0, 2.9f, 0).Metal(steel, .4f),
            Box(1.95f, 2.1f, .1f, .02f).Move(0, 1.2f, -.5f).Paint("#3b2f3a"),
            Box(3.3f, .16f, 1.1f, .04f).Move(0, 3.72f, 0).Metal(dark, .4f),
            Box(.1f, 1.85f, .2f, .03f).Move(.94f, 1.2f, .46f).Mirror().Metal(Brass),
            Box(1.95f, .12f, .2f, .03f).Move(0, 2.12f, .46f).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 2; i++) body.Add(Ball(.07f, 5).Move(x * 1.42f, .6f + i * 2.9f, .5f).Metal(Brass));
        // Only small change is left inside, so that golden hats stand out before it.
        body.Add(Egg(.95f, 1.25f, .34f, 18).Keep(static p => p.Y > -.01f).Move(0, .15f, -.2f)
            .Add(Disc(.15f, .05f, .01f, 12)
            .Repeat(24, static (coin, i) => coin.Turn(i * 40, i * 25, i * 70).Move(.8f * MathF.Sin(i * 2.4f), .25f + .045f * i,
            .1f + .07f * MathF.Cos(i * 1.7f) - .008f * i)),
            Box(.34f, .14f, .2f, .02f).Repeat(6, static (bar, i) => bar.Turn(i * 9).Move((i % 3 - 1) * .4f + i / 3 * .2f, .2f + i / 3
            * .16f, .3f))).Metal("#8796ad", .3f));
        var toy = new Toy().Part("safe", "", P(0, 0, 0), body);
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            // Eyes belong to the safe itself, while brows and feet are parts with an origin of
            // their own. The pupils sit at .56 against .62 for the whites, so both look slightly
            // inwards. The glint's .04 is not multiplied by x and falls on the same side in both
            // eyes.
            toy.On("safe", Egg(.26f, .25f, .08f, 14).Move(x * .62f, 3.02f, .5f).Paint(Snow),
                Ball(.12f, 10).Size(1, 1, .4f).Move(x * .56f, 2.96f, .57f).Paint(Ink),
                Ball(.035f, 5).Move(x * .56f + .04f, 3.01f, .62f).Paint(Snow))
                .Part("brow" + side, "safe", P(x * .62f, 3.32f, .56f), Box(.62f, .13f, .14f, .04f).Turn(0, 0, x * 18).Metal(dark, .4f))
                .Part("foot" + side, "safe", P(x * 1.1f, .3f, .05f), Limb(P(0, .2f, 0), P(0, -.16f, 0), .13f, .11f, 8).Metal(dark),
                Egg(.24f, .13f, .34f, 10).Move(0, -.2f, .12f).Metal(Brass));
        }
        toy.Part("dial", "safe", P(0, 2.62f, .56f), Disc(.25f, .16f, .01f, 14).Metal(Brass, .25f), Disc(.17f, .2f, .01f, 16).Paint(Cream),
            Box(.04f, .15f, .05f, .01f).Move(0, .07f, .1f).Paint(Ink));
        // i steps by 2 and .785 is an eighth of a turn, so four dots stand at 0, 90, 180 and 270
        // degrees, on the brass rim between the radii .17 and .25.
        for (int i = 0; i < 8; i += 2) toy.On("dial", Ball(.03f, 5).Move(.215f * MathF.Sin(i * .785f), .215f * MathF.Cos(i * .785f), .09f)
            .Paint(Ink));
        // The part's origin is the hinge at the doorway's left edge. The leaf is 1.75 wide and
        // moves by -.88 before it turns, so that its edge and not its middle lies on the hinge.
        // The handle takes the same turn after its own move; otherwise it would part from the
        // leaf.
        return toy.Part("door", "safe", P(-.96f, 1.15f, .5f),
            Box(1.75f, 2, .16f, .05f).Turn(0).Move(-.88f, 0, 0).Turn(66).Metal("#93a9b4", .4f),
            Ringlet(.3f, .04f, 12, 4).Move(-.9f, 0, .14f).Turn(66).Metal(Brass));
    }

    /// <summary>For the rich ones; a little larger than a walker's own hat.</summary>
    static Solid GoldenHat() => Lathe(12, 0, (0, -.02f), (.34f, -.02f), (.35f, .03f), (.2f, .05f), (.21f, .42f), (0, .44f)).Metal(Sun, .2f);

    // ---------------------------------------------------------------- the lost van

    /// <summary>
    /// A removal van and its cars go round a signpost with many arms, on a round hill that leans towards the player. "1" to "6" ride, "7" and "8" are
    /// on arms, and "map" is unfolded above the cab. It is placed by the middle of the hill.
    /// </summary>
    static Toy LostVan()
    {
        const float ring = 1.72f;
        var hill = Lathe(44, .05f, (0, -.5f), (1.7f, -.5f), (2.18f, -.12f), (2.18f, 0), (0, .02f)).Felt("#93b37c")
            .Add(Lathe(44, .01f, (1.36f, .015f), (2.08f, .015f), (2.08f, .03f), (1.36f, .03f)).Paint("#c9bfa8"),
            Limb(P(0, -.4f, 0), P(0, -5, -1.6f), .5f, .7f, 14).Felt("#7fa06b"));
        // Turn takes degrees while sine and cosine take radians, so i * 20 and i * .349 are the
        // same angle and must change together. Eighteen dashes of 20 degrees close the circle.
        for (int i = 0; i < 18; i++) hill.Add(Box(.22f, .012f, .035f, .004f).Turn(i * 20)
            .Move(ring * MathF.Sin(i * .349f), .036f, ring * MathF.Cos(i * .349f)).Paint(Cream));
        // The post hangs on spot and not on the hill, so a turn of the hill, or of the round part
        // on it, carries the cars past while the arms and the face stay put.
        var toy = new Toy().Part("spot", "", P(0, 0, 0)).Part("hill", "spot", P(0, 0, 0), hill)
            .Part("post", "spot", P(0, 0, 0), Limb(P(0, 0, 0), P(0, 3.3f, 0), .09f, .075f, 12).Wood(Oak),
            Ball(.13f, 14).Move(0, 3.36f, 0).Metal(Brass));
        // Twenty arms in all directions; the face is on the round board in their midst.
        for (int i = 0; i < 16; i++)
        {
            // Even i points right, odd i left. i / 2 is an integer division, so two arms share a
            // step of .25 in height, and the left one sits .1 higher. For i = 5, y is 1.35 + .5 +
            // .1 = 1.95 and far is about .84. The sines scatter tilt and length in a repeatable
            // way.
            float side = i % 2 == 0 ? 1 : -1, y = 1.35f + i / 2 * .25f + (side < 0 ? .1f : 0), tilt = 9 * MathF.Sin(i * 2.3f),
                far = .86f + .22f * MathF.Sin(i * 1.9f);
            // The round board hides the post from y 1.96 to 2.8, so arms at these heights are made
            // .1 longer to stick out.
            if (y > 2.05f && y < 2.75f) far += .1f;
            Vector2[] arm = [new(0, -.085f), new(side * far, -.085f), new(side * (far + .13f), 0), new(side * far, .085f), new(0, .085f)];
            // A negative side mirrors the points and with that the direction in which the outline
            // runs. Reverse turns it back, so arms on both sides are cut from points that go
            // counterclockwise.
            toy.On("post", Cut(side > 0 ? arm : arm.Reverse(), .05f, .012f, .01f).Turn(side * 24 * MathF.Sin(i * 1.3f), 0, tilt)
                .Move(0, y, .05f).Paint(i % 3 == 0 ? Plank : i % 3 == 1 ? "#a9c3bb" : "#e2d3b2"));
        }
        toy.Part("face", "post", P(0, 2.38f, .16f), Disc(.42f, .12f, .03f, 36).Wood("#d9b27c"),
            Disc(.36f, .14f, .01f, 36).Paint("#ecd9b3"), Eyes(.145f, .1f).Move(0, .07f, .08f),
            Ball(.06f, 12).Move(0, -.03f, .11f).Paint(Cheek),
            Tube(.018f, .018f, 8, 1, P(-.14f, -.14f, .08f), P(0, -.2f, .085f), P(.13f, -.15f, .08f), P(.2f, -.06f, .08f)).Paint(Ink),
            Limb(P(.07f, .24f, .08f), P(.22f, .28f, .08f), .018f, .018f, 6).Paint(Walnut),
            Limb(P(-.07f, .22f, .08f), P(-.22f, .2f, .08f), .018f, .018f, 6).Paint(Walnut));
        toy.Part("7", "post", P(-.98f, 3.1f, .06f)).Part("8", "post", P(.98f, 3.1f, .06f)).Part("round", "hill", P(0, .04f, 0));
        for (int i = 0; i < 7; i++)
        {
            // Dividing by 7.6 and not by 7 leaves a gap: neighbours are about 47 degrees apart,
            // the last car stands at 284, and some 76 degrees stay free before the van at 0.
            float a = i * MathF.Tau / 7.6f;
            var at = P(ring * MathF.Sin(a), 0, ring * MathF.Cos(a));
            var car = new Solid();
            foreach (int x in new[] { -1, 1 })
                foreach (int z in new[] { -1, 1 }) car.Add(Disc(i == 0 ? .11f : .075f, .05f, .01f, 16)
                    .Move(x * (i == 0 ? .34f : .19f), i == 0 ? .11f : .075f, z * (i == 0 ? .2f : .15f)).Gloss(Ink, .4f));
            if (i == 0)
                car.Add(Box(.74f, .66f, .46f, .05f).Move(-.14f, .5f, 0).Paint(Shade),
                    Box(.34f, .42f, .44f, .06f).Move(.42f, .36f, 0).Paint(Cream),
                    Box(.3f, .16f, .46f, .02f).Move(.44f, .44f, 0).Paint(Dark), Box(.5f, .22f, .48f, .01f).Move(-.14f, .54f, 0).Paint(Pale),
                    Box(.5f, .05f, .4f, .01f).Turn(0, 0, 14).Move(-.16f, .9f, 0).Felt(Plank),
                    Limb(P(-.3f, .86f, 0), P(-.3f, 1.14f, 0), .02f, .02f, 6).Wood(Oak),
                    Lathe(18, .01f, (0, 1.08f), (.13f, 1.08f), (.08f, 1.24f), (0, 1.25f)).Move(-.3f, 0, 0).Felt(Pale));
            else car.Add(Box(.56f, .1f, .32f, .03f).Move(0, .13f, 0).Paint(i % 2 == 0 ? Dark : Shade),
                Box(.6f, .04f, .36f, .01f).Move(0, .19f, 0).Wood(Oak));
            // The vehicles are built lengthwise along X. Turning by the same angle, converted to
            // degrees, lays that axis along the road at the car's place.
            toy.Part($"car{i}", "round", at, car.Turn(a * 180 / MathF.PI));
            // Cars 1 to 6 get a place named by their number at .21, the top of their wooden deck.
            // The van has index 0 and carries the map instead, so there is no part named 0.
            if (i > 0) toy.Part($"{i}", $"car{i}", P(0, .21f, 0));
            else toy.Part("map", "car0", P(.3f, 1, .3f), PaperMap().Move(0, 1.72f, 0).Size(.95f),
                Cables.Halt().Size(.62f).Move(.66f, .26f, .04f));
        }
        return toy;
    }

    /// <summary>Somebody who is lost unfolds it.</summary>
    static Solid PaperMap()
    {
        // The sheet is drawn around y -1.3, below its own origin, and LostVan lifts it by 1.72
        // when it places the map. Folds and marks repeat this offset and must move with it.
        var s = Box(1.15f, .8f, .02f, .006f).Move(0, -1.3f, 0).Paint("#efe3c4")
            .Add(Tube(.02f, .02f, 6, 1, P(-.42f, -1.5f, .014f), P(-.2f, -1.2f, .014f), P(.05f, -1.42f, .014f), P(.3f, -1.12f, .014f))
            .Paint("#b5705f"));
        foreach (float x in new[] { -.19f, .19f }) s.Add(Box(.012f, .78f, .03f, .002f).Move(x, -1.3f, 0).Paint("#cdbd98"));
        return s.Add(Box(.14f, .03f, .02f, .004f).Turn(0, 0, 45).Move(.36f, -1.05f, .015f).Paint("#b5705f"),
            Box(.14f, .03f, .02f, .004f).Turn(0, 0, -45).Move(.36f, -1.05f, .015f).Paint("#b5705f"),
            Egg(.14f, .09f, .01f, 14).Move(-.3f, -1.08f, .01f).Paint("#a9c9c4"));
    }

    /// <summary>A kennel with a sign. "1" goes in, reads the sign, and comes out again. It stands on the ground.</summary>
    static Toy Kennel()
    {
        // The roof boards slope by 38 degrees to match the gable, whose height of .52 over half
        // its width, .66, gives about 38.2. Change one and the other no longer fits.
        var s = Box(.12f, .9f, 1, .02f).Move(.6f, .45f, 0).Mirror().Wood(Plank)
            .Add(Box(1.3f, .9f, .06f, .02f).Move(0, .45f, -.5f).Paint(Dark),
            Box(1.05f, .09f, 1.3f, .02f).Turn(0, 0, -38).Move(.4f, 1.16f, 0).Paint(Shade),
            Box(1.05f, .09f, 1.3f, .02f).Turn(0, 0, 38).Move(-.4f, 1.16f, 0).Paint(Shade),
            Cut([new(-.66f, 0), new(.66f, 0), new(0, .52f)], .08f, .01f).Move(0, .9f, .48f).Wood(Plank),
            Egg(.09f, .075f, .03f, 14).Move(0, 1.08f, .54f).Paint(Cream));
        for (int i = -1; i <= 1; i++) s.Add(Ball(.035f, 8).Move(i * .08f, 1.17f - .02f * i * i, .54f).Paint(Cream));
        return new Toy().Part("kennel", "", P(0, 0, 0), s).Part("1", "kennel", P(0, .02f, 0));
    }

    // ---------------------------------------------------------------- the magician and the cloth

    /// <summary>
    /// The magician, as tall as a tree, pulls a cloth from under a feast. What was on it hovers at "1" to "7". He stands on the ground, and the table before
    /// him.
    /// </summary>
    static Toy ClothPuller()
    {
        // The robe is flattened to .7 in depth before shirt front and bow are added, so those keep
        // their own shape. It is built from y 0 and later lifted by .5 onto the legs.
        var man = Lathe(30, .05f, (0, 0), (.62f, 0), (.52f, .7f), (.44f, 1.5f), (.3f, 1.95f), (0, 2.02f)).Size(1, 1, .7f).Felt("#5b4a6e")
            .Add(Cut([new(-.2f, .2f), new(.2f, .2f), new(.22f, 1.8f), new(-.22f, 1.8f)], .12f, .03f, .05f).Turn(0, -5).Move(0, 0, .36f)
            .Felt(Cream),
            Cut([new(-.2f, .11f), new(-.2f, -.11f), new(0, -.04f), new(.2f, -.11f), new(.2f, .11f), new(0, .04f)], .08f, .02f, .02f)
            .Move(0, 1.84f, .34f).Felt(Shade));
        for (int i = 0; i < 3; i++) man.Add(Ball(.045f, 10).Move(0, .8f + i * .3f, .43f - .02f * i).Paint(Ink));
        var head = Ball(.4f, 28).Paint(Skin).Add(Eyes(.15f, .105f).Move(0, .08f, .35f), Ball(.085f, 14).Move(0, -.04f, .42f).Paint(Cheek),
            Lathe(32, .02f, (0, .27f), (.66f, .27f), (.66f, .32f), (.36f, .34f), (.42f, 1.15f), (0, 1.18f)).Felt("#3d3450"),
            Band(.34f, .385f, .34f, .48f).Felt(Shade),
            Limb(P(.06f, .24f, .37f), P(.25f, .28f, .33f), .025f, .025f, 6).Mirror().Paint(Ink));
        Vector2[] moustache = [new(0, .05f), new(.16f, .1f), new(.36f, .0f), new(.46f, .14f), new(.42f, -.09f),
            new(.2f, -.09f), new(0, -.04f)];
        head.Add(Cut(moustache, .07f, .02f, .03f).Mirror().Move(0, -.15f, .38f).Paint(Ink));
        var table = Box(3.1f, .1f, .8f, .03f).Wood(Oak)
            .Add(Limb(P(1.35f, 0, .2f), P(1.42f, -1.2f, .24f), .06f, .05f, 10).Mirror().Wood(Walnut),
            Limb(P(1.35f, 0, -.2f), P(1.42f, -1.2f, -.24f), .06f, .05f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("grass", "", P(0, 0, 0)).Part("man", "grass", P(1.75f, 0, -1), man.Move(0, .5f, 0),
            Limb(P(.2f, 0, 0), P(.2f, .7f, 0), .14f, .16f, 12).Mirror().Felt("#3d3450"),
            Egg(.19f, .11f, .32f, 14).Move(.22f, .08f, .12f).Mirror().Gloss(Ink, .3f)).Part("head", "man", P(0, 2.85f, .04f), head);
        // Both arms start at their part's origin, the shoulder, so turning a part swings arm and
        // glove together. The first reaches forward and down, the second up and out.
        toy.Part("arm1", "man", P(-.36f, 2.2f, .1f), Tube(.13f, .1f, 12, 1, P(0, 0, 0),
            P(-.42f, -.36f, .3f), P(-.82f, -.62f, .78f)).Felt("#5b4a6e"), Ball(.15f, 16).Move(-.86f, -.66f, .84f).Paint(Snow))
            .Part("arm2", "man", P(.36f, 2.2f, .1f),
            Tube(.13f, .1f, 12, 1, P(0, 0, 0), P(.5f, .12f, .1f), P(.82f, .56f, .2f)).Felt("#5b4a6e"),
            Ball(.15f, 16).Move(.86f, .64f, .2f).Paint(Snow));
        toy.Part("table", "grass", P(0, 1.22f, .35f), table);
        var cloth = Box(3.22f, .04f, .92f, .015f).Felt(Snow);
        for (int i = -7; i <= 7; i++) cloth.Add(Box(.215f, .5f, .035f, .01f).Move(i * .215f, -.24f, .45f).Felt(i % 2 == 0 ? Snow : Pale));
        // The table's top is at 1.27 and the cloth's lower side at 1.22 + .075 - .02 = 1.275, so
        // the two surfaces do not coincide.
        toy.Part("cloth", "table", P(0, .075f, 0), cloth);
        // These places belong to grass and not to the cloth or the table, so pulling the cloth
        // leaves them where they are, at 1.33, just above its top at 1.315.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "grass", P((i - 4) * .4f, 1.33f, .35f));
        return toy;
    }

    // ---------------------------------------------------------------- the cloud and the umbrella

    /// <summary>
    /// A sulking cloud on a rope, and an umbrella as wide as a tent. Six butterflies, "1" to "6", flee to its rim when it rains. It stands on the ground.
    /// </summary>
    static Toy UmbrellaTent()
    {
        const float top = 2.6f;
        var toy = new Toy().Part("pole", "", P(0, 0, 0), Limb(P(.5f, 0, -.25f), P(.08f, top + .1f, -.1f), .035f, .03f, 8).Wood(Oak));
        var shade = new Solid();
        for (int i = 0; i < 12; i++)
        {
            // One of twelve panels, drawn flat with its tip at the origin. Half its width over its
            // length, .53 to 1.9, is about 15.6 degrees, a little more than the 15 needed, so
            // neighbours overlap.
            Vector2[] gore = [new(0, 0), new(.53f, 1.9f), new(.26f, 1.83f), new(0, 1.81f), new(-.26f, 1.83f), new(-.53f, 1.9f)];
            // The order of the turns matters: 108 degrees tips the panel to 18 degrees below
            // level, which puts the rim about .59 under the tip, and only then does i * 30 send it
            // round the pole.
            shade.Add(Cut(gore, .03f, .008f).Turn(0, 108).Turn(i * 30).Felt(i % 2 == 0 ? "#f6ead0" : "#e9b85c"));
        }
        toy.Part("umbrella", "pole", P(.08f, top, -.1f), shade, Ball(.07f, 12).Move(0, .06f, 0).Metal(Brass));
        const string grey = "#9aa6b5";
        var cloud = Egg(.95f, .48f, .5f, 26).Felt(grey).Add(Egg(.5f, .44f, .42f, 22).Move(-.66f, .1f, .05f).Felt("#a8b3c0"),
            Egg(.6f, .52f, .46f, 24).Move(.1f, .32f, 0).Felt("#b2bcc8"), Egg(.46f, .4f, .4f, 22).Move(.72f, .08f, .06f).Felt("#a8b3c0"),
            Limb(P(0, .7f, 0), P(0, 4, 0), .02f, .02f, 6).Paint(Dark));
        foreach (int x in new[] { -1, 1 })
            cloud.Add(Egg(.13f, .1f, .05f, 18).Move(x * .26f, .06f, .48f).Paint(Snow),
                Ball(.06f, 12).Size(1, 1, .5f).Move(x * .25f, .02f, .525f).Paint(Ink),
                Limb(P(x * .1f, .14f, .51f), P(x * .42f, .24f, .47f), .035f, .03f, 8).Paint(Dark),
                Ball(.09f, 14).Size(1, .7f, .4f).Move(x * .47f, -.12f, .45f).Paint(Cheek));
        cloud.Add(Tube(.022f, .022f, 8, 1, P(-.15f, -.2f, .47f), P(0, -.12f, .5f), P(.15f, -.2f, .47f)).Paint(Ink));
        toy.Part("cloud", "pole", P(0, 3.85f, -.1f), cloud);
        var rain = new Solid();
        // i * 7 % 5 runs through 0, 2, 4, 1, 3 and picks the row, so neighbours fall at different
        // heights. For i = 3 the row is 1: the drop is at x -.722, from y -.63 to -.87, at z -.1.
        // It is thicker at its lower end.
        for (int i = 0; i < 26; i++) rain.Add(Limb(P(-.95f + i * .076f, -.4f - .23f * (i * 7 % 5), .1f * (i % 3 - 1)),
            P(-.95f + i * .076f, -.64f - .23f * (i * 7 % 5), .1f * (i % 3 - 1)), .012f, .045f, 6).Paint("#62a8d4"));
        toy.Part("rain", "cloud", P(0, 0, 0), rain);
        for (int i = 1; i <= 6; i++) toy.Part($"{i}", "pole", P((i - 3.5f) * .7f, 3, .4f));
        return toy;
    }

    // ---------------------------------------------------------------- the ships

    static Solid Hull(float half, string colour, string stripe)
    {
        // half leaves out the overhangs: for .85 the stern reaches -1.07 and the bow 1.15. The
        // upper edge dips to .12 amidships, just under the deck.
        Vector2[] side = [new(-half - .22f, .34f), new(-half + .1f, -.48f), new(half - .2f, -.48f), new(half + .3f, .42f),
            new(half - .1f, .2f), new(0, .12f), new(-half + .1f, .2f)];
        return Cut(side.Reverse(), .95f, .06f, .08f).Wood(colour)
            .Add(Cut([new(half + .16f, .12f), new(half + .1f, 0), new(-half - .02f, 0), new(-half - .1f, .12f)], 1, .02f, .02f)
            .Paint(stripe), Box(half * 2, .06f, .8f, .02f).Move(0, .16f, 0).Wood(Oak));
    }

    /// <summary>
    /// Three ships roll out of step below a mast with three black balls. Rings hang on "1" to "6", bottles stand on "7" to "9". They are placed by the
    /// water.
    /// </summary>
    static Toy Ships()
    {
        (float X, float Y, float Z, float Half)[] ships = [(-1.35f, .25f, .5f, .85f), (1.3f, .95f, -.6f, .85f), (-.35f, 1.95f, -2, 1)];
        string[] hulls = ["#7f9fae", "#b99a78", "#8ba493"];
        var toy = new Toy().Part("sea", "", P(0, 0, 0));
        for (int i = 0; i < 3; i++)
        {
            var (x, y, z, half) = ships[i];
            string ship = $"ship{i + 1}";
            // Water goes on sea and not on the ship, so a ship can roll while its waves stay
            // level.
            toy.On("sea", Box(half * 2 + 1.1f, .12f, 1.1f, .05f).Move(x, y - .42f, z).Paint("#5b93b5"));
            foreach (var (low, front, blue) in new[] { (0f, .5f, "#a9cddd"), (.1f, .6f, "#77abc7") })
            {
                List<Vector2> wave = [new(half + .55f, -.3f), new(-half - .55f, -.3f)];
                // w / 18f - 1 goes from -1 to 1 across the width, and six steps make one arch, so
                // there are six. At w = 3 and low 0 the height is .02 + .16 = .18. Abs must stay
                // inside Pow, since a negative base with the exponent .7 gives NaN.
                for (int w = 0; w <= 36; w++) wave.Add(new((half + .55f) * (w / 18f - 1),
                    .02f - low + .16f * MathF.Pow(MathF.Abs(MathF.Sin(w * MathF.PI / 6 + low * 9)), .7f)));
                // AsEnumerable is needed because List has a Reverse of its own, which works in
                // place and returns nothing.
                toy.On("sea", Cut(wave.AsEnumerable().Reverse(), .05f, .01f).Move(x, y - .42f, z + front).Paint(blue));
            }
            toy.Part(ship, "sea", P(x, y, z), Hull(half, hulls[i], Cream), Eyes(.13f, .1f).Move(half - .34f, -.06f, .5f),
                Smile(.11f, .06f, .014f).Move(half - .34f, -.22f, .5f));
            toy.On(ship, Limb(P(0, .1f, -.1f), P(0, 1.75f, -.1f), .045f, .035f, 10).Wood(Walnut),
                Limb(P(-.78f, 1.5f, -.1f), P(.78f, 1.5f, -.1f), .025f, .025f, 8).Wood(Walnut),
                Ball(.05f, 10).Move(0, 1.8f, -.1f).Metal(Brass));
            // A nightshirt for a sail.
            Vector2[] shirt = [new(-.26f, -.8f), new(.26f, -.8f), new(.2f, -.34f), new(.44f, -.3f), new(.46f, -.1f), new(.1f, 0),
                new(-.1f, 0), new(-.46f, -.1f), new(-.44f, -.3f), new(-.2f, -.34f)];
            toy.On(ship, Cut(shirt, .05f, .015f, .03f).Move(0, 1.48f, -.05f).Felt(i == 1 ? "#cfe0e4" : Snow),
                Box(.08f, .22f, .06f, .01f).Move(0, 1.34f, -.04f).Felt(Pale));
            // Ring places are numbered on from ship to ship, 1 and 2, 3 and 4, 5 and 6, and
            // bottles follow as i + 7. The cords reach from 1.12 up to the yard at 1.5.
            toy.Part($"{i * 2 + 1}", ship, P(-.62f, 1.12f, .02f), Limb(P(0, 0, -.04f), P(0, .38f, -.1f), .01f, .01f, 5).Paint(Cream))
                .Part($"{i * 2 + 2}", ship, P(.62f, 1.12f, .02f), Limb(P(0, 0, -.04f), P(0, .38f, -.1f), .01f, .01f, 5).Paint(Cream))
                .Part($"{i + 7}", ship, P(i == 0 ? -.55f : .5f, .2f, .26f));
            // Index 1 gets no bed, because the piano stands there. The other two beds lie on
            // opposite sides, each away from its ship's bottle at -.55 or .5.
            if (i != 1) toy.On(ship, Box(.62f, .1f, .34f, .03f).Move(i == 0 ? .18f : -.42f, .3f, .16f).Felt(Snow),
                Box(.05f, .34f, .36f, .02f).Move(i == 0 ? .5f : -.74f, .34f, .16f).Wood(Oak));
        }
        var piano = Box(.62f, .46f, .26f, .03f).Move(0, .25f, 0).Gloss("#4a3f4d", .25f)
            .Add(Box(.62f, .05f, .16f, .01f).Move(0, .24f, .17f).Gloss("#4a3f4d", .25f),
            Box(.54f, .03f, .12f, .005f).Move(0, .275f, .18f).Paint(Snow));
        for (int i = -3; i <= 3; i++) piano.Add(Box(.03f, .02f, .07f, .004f).Move(i * .075f, .295f, .155f).Paint(Ink));
        // ship2 is the loop's index 1, and .19 is the top of its deck. As a child of the ship the
        // piano rolls with it.
        toy.Part("piano", "ship2", P(-.2f, .19f, .2f), piano);
        toy.On("sea", Limb(P(1.05f, 1, -2.2f), P(1.05f, 4.4f, -2.2f), .05f, .04f, 10).Wood(Walnut),
            Limb(P(.5f, 4.2f, -2.2f), P(1.6f, 4.2f, -2.2f), .03f, .03f, 8).Wood(Walnut));
        for (int i = 0; i < 3; i++) toy.Part($"ball{i + 1}", "sea", P(.62f + i * .43f, 3.9f, -2.15f), Ball(.17f, 20).Gloss(Ink, .3f),
            Limb(P(0, .15f, 0), P(0, .3f, 0), .01f, .01f, 5).Paint(Cream));
        return toy;
    }

    /// <summary>On a board: a ship with a ring on each end of its yard, which leans as far as that.</summary>
    static Solid Rolling(float lean) => Cut([new(-.22f, -.42f), new(.22f, -.42f), new(.36f, -.16f), new(-.36f, -.16f)], .05f, .01f).Paint("#5f8ba3")
        .Add(Placards.Line(.03f, Ink, (0, -.16f), (0, .2f)), Placards.Line(.025f, Ink, (-.34f, .18f), (.34f, .18f)))
        .Put(Placards.Plate(), -.3f, .06f, .4f).Put(Placards.Plate(), .3f, .06f, .4f).Turn(0, 0, lean).Move(.13f, -.03f, 0);

    /// <summary>The signal mast while it is being built, for far back: 1 is a mast, 2 has a yard, 3 a black ball.</summary>
    static Toy Signal(int built)
    {
        var s = Limb(P(0, -5, 0), P(0, 1.6f, 0), .07f, .045f, 10).Wood(Walnut).Add(Ball(.07f, 10).Move(0, 1.65f, 0).Metal(Brass));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .75f, -3, 0), P(0, 1.3f, 0), .012f, .012f, 5).Paint(Cream));
        for (int i = 0; i < 6; i++) s.Add(Limb(P(-.09f - .06f * i, 1 - i * .42f, .02f),
            P(.09f + .06f * i, 1 - i * .6f, .02f), .01f, .01f, 4).Paint(Cream));
        // The stages add up, since both tests are greater-than: 1 stops at the mast, 2 adds the
        // yard, and 3 has the yard as well as the ball that hangs from it.
        if (built > 1) s.Add(Limb(P(-.85f, 1.25f, 0), P(.85f, 1.25f, 0), .04f, .04f, 8).Wood(Walnut),
            Ball(.05f, 10).Move(.85f, 1.25f, 0).Mirror().Metal(Brass));
        if (built > 2) s.Add(Ball(.2f, 20).Move(-.55f, .88f, 0).Gloss(Ink, .3f),
            Limb(P(-.55f, 1.05f, 0), P(-.55f, 1.25f, 0), .01f, .01f, 5).Paint(Cream));
        return s;
    }
}
