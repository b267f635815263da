/*
 * Builds board signs and jointed toys for a street at work: a hanging coat, a sewing machine with
 * reels, a thimble mouse, a long saw, logs and two gossiping houses. A toy starts with a root
 * part, whose parent name is empty, and later parts name the part that carries them. Some parts
 * get no solid and only mark where somebody can stand. End draws the cut face of wood for Saw,
 * Logs and LogRoll. Heights and places are matched by hand between parts, so a surface that moves
 * needs the places on it moved as well.
 */
namespace Models;

/// <summary>Levels 196 to 198: sewing, sawing and gossip in the street before the parade.</summary>
public sealed class StreetRehearsal : Chapter
{
    /// <summary>
    /// The first entry of the jam sign is an empty solid: it draws nothing but still brings its own
    /// number, like the others. Both halves of the thimble sign go through Paid, with one coin and
    /// with two.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("thimble-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Paid(Placards.Plate().Size(.8f, .8f, 1), 1), .95f),
            (Paid(Seamstress(), 2).Put(Placards.Tick(), .44f, -.3f, .66f), 1.2f))) { Finest = .56f },
        new("gossip-sign", Kind.Thing, () => Placards.Held(1.05f, (Whispers(), 2.3f))) { Finest = .56f },
        new("jam-sign", Kind.Thing, () => Placards.Held(.95f, (new Solid(), 1.2f), (Placards.Arrow().Size(.8f, .8f, 1), .7f),
            (Halt().Put(Placards.Sight(), 0, 0, 1.25f), 1.1f))) { Finest = .56f },
        new("drummer-coat", Kind.Hanging, Coat) { Look = Look.Garage },
        new("sewing-train", Kind.Hanging, Sewing) { Look = Look.Garage },
        new("thimble-mouse", Kind.Thing, () => Thimble()),
        new("long-saw", Kind.Hanging, Saw) { Look = Look.Garage },
        new("sawn-logs", Kind.Hanging, () => Logs()) { Look = Look.Garage },
        new("log-roll", Kind.Hanging, LogRoll) { Look = Look.Garage },
        new("gossip-houses", Kind.Hanging, Gossip) { Look = Look.Garage },
    ];

    const string Bark = "#94714f", Inside = "#e6c695", Year = "#c79b66";

    /// <summary>On a board: what somebody pays, in coins.</summary>
    static Solid Paid(Solid who, int coins)
    {
        // Move and Add change the solid that was handed in, so the caller must give one that it
        // doesn't use elsewhere. It is raised before the coins are added, which keeps them at
        // their own height.
        who.Move(0, .16f, 0);
        // Coins are .32 apart and centred: one lies at 0, two at -.16 and .16. With no coins the
        // loop adds nothing.
        for (int i = 0; i < coins; i++) who.Add(Placards.Coin().Move(i * .32f - (coins - 1) * .16f, -.31f, .02f));
        return who;
    }

    /// <summary>On a board: a mouse in her golden thimble.</summary>
    static Solid Seamstress() => Disc(.17f, .06f, .01f, 24).Add(Disc(.1f, .04f, .01f, 20).Move(.17f, .17f, 0).Mirror()).Paint("#8f8a94")
        .Add(Disc(.025f, .1f, .004f, 10).Move(.06f, .03f, 0).Mirror().Paint(Ink),
        Cut([new(-.2f, -.3f), new(.2f, -.3f), new(.17f, -.06f), new(-.17f, -.06f)], .1f, .01f, .02f).Paint("#e0a020"));

    // ---------------------------------------------------------------- the coat

    /// <summary>On a board: one speaks, the other one is all ear, and beside that one is the place to shoot.</summary>
    static Solid Whispers() => Placards.Somebody("#2f8f8c", hair: "#c8662c").Move(-.8f, -.04f, 0)
        .Put(Speech().Size(1.3f, 1.3f, 1), -.42f, .32f).Add(Placards.Somebody("#8a5fa0").Move(.22f, -.04f, 0),
        Egg(.1f, .15f, .05f, 16).Move(.02f, .08f, .04f).Paint("#e8a98a"), Egg(.05f, .09f, .06f, 12).Move(.02f, .08f, .05f).Paint("#c97f66"))
        .Put(Placards.Vase(), .76f, -.04f, .7f).Put(Placards.Sight("#d8402c"), .76f, -.04f, .85f);

    /// <summary>On a board: somebody speaks.</summary>
    static Solid Speech() => Egg(.2f, .13f, .03f, 20).Paint(Ink).Add(Egg(.17f, .1f, .045f, 20).Paint(Snow),
        Disc(.025f, .1f, .004f, 10).Repeat(3, static (d, i) => d.Move(i * .09f - .09f, 0, 0)).Paint(Ink));

    /// <summary>On a board: the saw stands still.</summary>
    static Solid Halt()
    {
        var s = Box(.8f, .16f, .06f, .01f).Move(0, .02f, 0).Paint("#7f97b4");
        // Seven teeth fill the blade exactly: the outermost ends at 3 * .115 + .055 = .4, half of
        // its .8.
        for (int i = -3; i <= 3; i++) s.Add(Cut([new(-.055f, 0), new(.055f, 0), new(0, -.12f)], .06f, .004f).Move(i * .115f, -.05f, 0)
            .Paint("#7f97b4"));
        // The lower edge of the yellow figure, .17 - .08 = .09, sinks a little below the blade's
        // upper edge at .1, so the two touch.
        return s.Add(Egg(.13f, .08f, .04f, 16).Add(Disc(.07f, .08f, .01f, 16).Move(.1f, .11f, 0)).Move(0, .17f, .03f).Paint(Sun));
    }

    /// <summary>
    /// A coat for the biggest drummer, without anybody in it. At last it puts its hands into its pockets, "cuff1" and "cuff2", and walks
    /// off. It is placed by its hanger.
    /// </summary>
    static Toy Coat()
    {
        const string cloth = "#6f9c8c", lining = "#4c6f66", facing = "#ecdcb4";
        // The right half of the outline, from the neck down to the hem. First and last point lie
        // on the middle line, and the next step relies on that.
        Vector2[] half = [new(0, -.42f), new(.3f, -.3f), new(.42f, -.2f), new(1.02f, -.46f), new(1.16f, -.72f), new(1.02f, -1.4f),
            new(.94f, -2.1f), new(1.34f, -3.7f), new(.9f, -3.84f), new(.12f, -3.86f), new(0, -3.5f)];
        // The left half is the right one backwards with x negated. The two points on the middle
        // line are skipped, or they would come twice: 11 points and 9 more make an outline of 20.
        var s = Cut(half.Concat(half.Reverse().Skip(1).SkipLast(1).Select(static p => new Vector2(-p.X, p.Y))), .4f, .12f, .12f)
            .Felt(cloth, .7f);
        // The lining closes the neck, as no body fills it. The hook's bend ends at .34, right
        // below the line at .38, which runs from -5 to 5.
        s.Add(Egg(.42f, .1f, .16f, 24).Move(0, -.28f, .06f).Felt(lining, .6f), Tube(.05f, .05f, 8, 1, P(-.95f, -.42f, -.05f),
            P(0, -.12f, -.05f), P(.95f, -.42f, -.05f)).Wood(Oak),
            Tube(.035f, .035f, 10, 1, P(0, -.12f, -.05f), P(0, .1f, -.05f), P(.14f, .2f, -.05f),
            P(.1f, .34f, -.05f), P(-.06f, .34f, -.05f)).Metal(Tin), Limb(P(-5, .38f, -.05f), P(5, .38f, -.05f), .03f, .03f, 8).Felt(Cream));
        // Facings with buttons and loops, six to a side: each wave is a button higher.
        foreach (int x in new[] { -1, 1 })
        {
            // Both sides are written with x as a factor instead of being mirrored. The shoulder
            // piece turns by -x * 16, so it slopes down and outwards on either side.
            s.Add(Cut([new(x * .08f, -.5f), new(x * .5f, -.56f), new(x * .46f, -1.3f),
                new(x * .36f, -2.2f), new(x * .08f, -2.25f)], .05f, .015f, .04f).Move(0, 0, .21f).Felt(facing, .6f),
                Egg(.32f, .09f, .26f, 20).Turn(0, 0, -x * 16).Move(x * .98f, -.5f, 0).Metal(Brass),
                Cut([new(x * .5f, -2.5f), new(x * .92f, -2.46f), new(x * .93f, -2.62f),
                new(x * .72f, -2.72f), new(x * .5f, -2.66f)], .05f, .015f, .02f).Move(0, 0, .21f).Felt(facing, .6f),
                Tube(.1f, .1f, 10, .6f, P(x * .06f, -.4f, .2f), P(x * .22f, -.24f, .14f), P(x * .36f, -.2f, .02f)).Felt(facing, .6f));
            // Five buttons a side go down from -.72 to -2.12. The square of i draws them in slowly
            // at first, from .4 to .208, along the narrowing facing. Each loop stops .06 short of
            // its button's middle.
            for (int i = 0; i < 5; i++)
                s.Add(Ball(.075f, 16).Size(1, 1, .6f).Move(x * (.4f - .012f * i * i), -.72f - .35f * i, .26f).Metal(Brass),
                    Limb(P(x * .1f, -.72f - .35f * i, .25f), P(x * (.34f - .012f * i * i), -.72f - .35f * i, .25f), .018f, .018f, 6)
                    .Metal(Brass));
            // A fringe of seven threads on each shoulder. The square of i moves the outer ones
            // back, from z .22 in the middle to .112 at the ends, to follow the round shoulder
            // piece.
            for (int i = -3; i <= 3; i++) s.Add(Limb(P(0, 0, 0), P(0, -.16f, .02f), .018f, .014f, 5)
                .Move(x * (.98f + i * .07f), -.55f, .22f - .012f * i * i).Metal(Brass));
        }
        // The belt shows because it is .46 deep and the cloth only .4. It is less wide than the
        // coat there, so its ends vanish in the cloth.
        s.Add(Box(1.84f, .13f, .46f, .04f).Move(0, -2.24f, 0).Felt(facing, .6f),
            Box(.24f, .22f, .06f, .02f).Move(0, -2.24f, .24f).Metal(Brass));
        // White basting threads that still show.
        for (int i = 0; i < 11; i++) s.Add(Limb(P(-1.18f + i * .235f, -3.58f, .21f), P(-1.06f + i * .235f, -3.58f, .21f), .013f, .013f, 5)
            .Paint(Snow));
        var toy = new Toy().Part("coat", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            // The cuff is placed exactly where the sleeve's tube ends, and both are .21 thick
            // there, so the elbow stays closed when the cuff turns. Move the one and the other has
            // to follow. The lid of lining hides that the cuff is empty.
            toy.Part("sleeve" + side, "coat", P(x * 1.02f, -.66f, .1f), Tube(.25f, .21f, 16, .6f, P(0, 0, 0), P(x * .22f, -.5f, .02f),
                P(x * .3f, -.98f, .06f)).Felt(cloth, .7f))
                .Part("cuff" + side, "sleeve" + side, P(x * .3f, -.98f, .06f), Tube(.21f, .19f, 16, .6f, P(0, 0, 0),
                P(x * .02f, -.4f, .06f), P(0, -.78f, .1f)).Felt(cloth, .7f), Lathe(20, .02f, (0, -.94f), (.25f, -.94f), (.23f, -.66f),
                (0, -.64f)).Move(0, 0, .1f).Felt(facing, .6f),
                    Ball(.04f, 10).Move(0, -.78f, .34f).Metal(Brass), Lid(.2f, .03f, 18).Move(0, -.94f, .1f).Felt(lining));
        }
        return toy;
    }

    /// <summary>
    /// A sewing machine with spectacles on a tape measure from edge to edge, and three reels, "1" to "3", that follow it. It is placed by the
    /// upper side of the reels.
    /// </summary>
    static Toy Sewing()
    {
        const string iron = "#5a7f86";
        // The upper side of the tape. It is below 0 by the height of a reel, because the toy is
        // placed by the tops of the reels, and all that stands on the tape is measured from here.
        const float tape = -.62f;
        var s = Box(9, .05f, .7f, .015f).Move(0, tape - .025f, 0).Felt("#eadcae", .4f)
            .Add(Box(9, .07f, .03f, .01f).Move(0, tape - .02f, .36f).Metal(Brass));
        // A mark every .2, with each fifth one longer. Their middles differ, .18 and .25, so that
        // both kinds end at the same front line: .18 + .15 and .25 + .08 are both .33.
        for (int i = -22; i <= 22; i++) s.Add(Box(.02f, .012f, i % 5 == 0 ? .3f : .16f, .004f)
            .Move(i * .2f, tape + .004f, i % 5 == 0 ? .18f : .25f).Paint(Ink));
        // It is pinned to the street.
        foreach (float x in new[] { -1.75f, 1.75f }) s.Add(Limb(P(x, tape - .2f, .44f), P(x, tape - 6, .44f), .035f, .035f, 8).Metal(Tin),
            Ball(.15f, 18).Move(x, tape - .2f, .44f).Gloss(x < 0 ? "#cf8f8a" : "#8fb0c9", .2f));
        var toy = new Toy().Part("tape", "", P(0, 0, 0), s);
        // The wheels have a radius of .1 and sit at tape + .1, so they just touch the tape.
        var body = Box(1.3f, .16f, .56f, .05f).Move(0, tape + .2f, 0).Wood(Walnut)
            .Add(Lathe(18, .01f, (0, 0), (.1f, 0), (.1f, .06f), (0, .06f)).Turn(0, 90).Move(.46f, tape + .1f, .28f).Mirror().Metal(Brass),
            Trunk(.8f, (tape + .26f, .2f, .2f), (tape + .7f, .17f, .17f), (tape + 1.1f, .2f, .19f)).Move(-.4f, 0, 0).Gloss(iron, .25f),
            Box(1.16f, .36f, .38f, .12f).Move(.02f, .52f, 0).Gloss(iron, .25f),
            Box(.3f, .58f, .36f, .1f).Move(.47f, .4f, 0).Gloss(iron, .25f),
            Box(.9f, .04f, .42f, .01f).Move(.1f, tape + .3f, 0).Metal(Tin), Lathe(16, .02f, (0, .7f), (.09f, .7f), (.09f, .74f),
            (.05f, .76f), (.05f, .94f), (.09f, .96f), (.09f, 1), (0, 1)).Move(-.22f, 0, 0).Wood(Oak), Band(.04f, .08f, .77f,
            .93f).Move(-.22f, 0, 0).Felt("#c98a86"),
            Tube(.008f, .008f, 5, 1, P(-.14f, .9f, 0), P(.2f, .8f, .1f), P(.46f, .72f, .16f), P(.47f, .1f, .16f)).Paint("#c98a86"));
        // Its face: eyes behind spectacles, and a patient smile.
        body.Add(Eyes(.17f, .1f).Move(.02f, .56f, .2f), Smile(.13f, .05f, .016f).Move(.02f, .42f, .21f),
            Egg(.06f, .04f, .02f, 12).Move(.34f, 0, 0).Mirror().Move(.02f, .44f, .19f).Paint(Cheek),
            Ringlet(.14f, .018f, 26, 8).Move(.17f, 0, 0).Mirror().Move(.02f, .56f, .27f).Metal(Brass),
            Tube(.014f, .014f, 6, 1, P(-.04f, .57f, .28f), P(.02f, .59f, .29f), P(.08f, .57f, .28f)).Metal(Brass));
        // Five petals in a ring. Turn counts in degrees and Cos in radians, so the same step is
        // written as 72 and as 1.257; change them together.
        for (int i = 0; i < 5; i++) body.Add(Egg(.05f, .028f, .012f, 10).Turn(0, 0, i * 72).Move(-.4f + .045f * MathF.Cos(i * 1.257f),
            .05f + .045f * MathF.Sin(i * 1.257f), .175f).Metal(Brass));
        // Needle and crank are parts of the machine, so they ride along and can still move alone.
        // The needle's point is at .14 - .34 = -.2, which leaves .1 down to the plate at -.3.
        toy.Part("machine", "tape", P(2.4f, 0, 0), body)
            .Part("needle", "machine", P(.47f, .14f, .04f), Limb(P(0, 0, 0), P(0, -.34f, 0), .022f, .01f, 8).Metal(Tin),
            Box(.12f, .1f, .1f, .02f).Metal(Brass))
            .Part("crank", "machine", P(-.66f, .52f, 0), Ringlet(.2f, .035f, 24, 8).Turn(70).Metal(Brass),
            Limb(P(0, -.18f, 0), P(0, .18f, 0), .02f, .02f, 6).Metal(Brass));
        string[] threads = ["#c9a0a0", "#9fb79a", "#a7b3cc"];
        // Reels stand at .7, -1 and -2.7. The machine at 2.4 is one more step of 1.7, so the whole
        // train is evenly spaced.
        for (int i = 0; i < 3; i++)
        {
            // The profile ends at height 0, which makes the reel's top the height of the toy's
            // origin. Depth is pressed to .62 because the round reel would stick out far over the
            // tape, which is .7 deep.
            var reel = Lathe(30, .015f, (0, tape + .06f), (.56f, tape + .06f), (.58f, tape + .13f), (.4f, tape + .17f), (.4f, -.11f),
                (.62f, -.07f), (.62f, 0), (0, 0)).Size(1, 1, .62f).Wood(Oak);
            // The thread fills the core exactly: the lowest ring begins at -.41 - .036, about
            // -.45, where the foot ends, and the highest stops at -.11. Steps of .066 are less
            // than a ring's thickness, so no wood shows through.
            for (int k = 0; k < 5; k++) reel.Add(Ringlet(.44f, .036f, 30, 8).Turn(0, 90).Size(1, 1, .64f)
                .Move(0, tape + .21f + k * .066f, 0).Felt(threads[i], .8f));
            // The cord points to +x, to whoever goes in front. It ends at 1.1, just short of the
            // next reel, whose foot begins at 1.7 - .58 = 1.12.
            reel.Add(Disc(.06f, .05f, .01f, 14).Move(.34f, tape + .06f, .3f).Mirror().Metal(Brass),
                Limb(P(.6f, tape + .12f, 0), P(1.1f, tape + .12f, 0), .014f, .014f, 6).Felt(Cream));
            toy.Part($"{i + 1}", "tape", P(.7f - i * 1.7f, 0, 0), reel);
        }
        return toy;
    }

    /// <summary>A mouse who looks out of a golden thimble.</summary>
    static Solid Thimble()
    {
        var s = Lathe(26, .015f, (0, 0), (.2f, 0), (.215f, .03f), (.2f, .05f), (.235f, .38f), (.26f, .4f),
            (.25f, .43f), (.2f, .4f), (0, .36f)).Metal(Sun, .22f);
        // Each dimple is moved out to the wall first and then turned about the axis, so the turn
        // carries it round the thimble. They cover the front from -72 to 72 degrees, with the
        // middle row shifted by half a step, and go out by .01 a row as the wall widens.
        for (int row = 0; row < 3; row++)
            for (int i = -3; i <= 3; i++) s.Add(Ball(.017f, 6).Move(0, .13f + row * .085f, .212f + row * .01f).Turn(i * 24 + row % 2 * 12)
                .Metal("#c98f2c", .4f));
        // Keep cuts the mouse at .3 before she is raised by .1, so what is left begins at .4, in
        // the thimble's mouth. Otherwise her lower half would be inside the metal.
        return s.Add(Troupe.Mouse("#cbb9ae", Cream).Size(1.15f).Keep(static p => p.Y > .3f).Move(0, .1f, 0),
            Egg(.035f, .03f, .03f, 10).Move(.1f, .43f, .22f).Mirror().Felt("#e2b3a6", .4f));
    }

    // ---------------------------------------------------------------- the saw

    static Solid End(float radius)
    {
        // The cut face of a log, looking to +z. The disc is .1 thick, so its front is .05 before
        // the place it is moved to.
        var s = Disc(radius, .1f, .02f, 34).Paint(Inside);
        // Four rings at .36, .54, .72 and .9 of the radius. They are pressed a little in height,
        // so they don't look drawn with compasses.
        for (int i = 1; i < 5; i++) s.Add(Ringlet(radius * (.18f + i * .18f), .008f, 34, 4).Size(1, .97f, 1).Move(0, 0, .05f).Paint(Year));
        return s;
    }

    /// <summary>
    /// A saw as wide as the street, in a trunk. Everything on it goes to and fro with "saw": "1" to "6" on its back, and friends on the
    /// "left" and "right" handle. It is placed by its back.
    /// </summary>
    static Toy Saw()
    {
        // Half the length of the blade. Teeth, handles and the places beside them are all reckoned
        // from it.
        const float half = 1.74f;
        const string steel = "#bcc9d2";
        // The trunk is in two pieces with the blade between and partly inside them. The front one
        // is a circle from 71 to 289 degrees, counted from the top, so its upper part is missing
        // down to y -.86 + .9 * cos 71, about -.57. The teeth reach -.76 and so vanish in the
        // wood.
        var trunk = Lathe(40, .06f, (0, -1.5f), (.92f, -1.5f), (.9f, -.09f), (0, -.09f)).Turn(0, 90).Move(0, -.86f, 0).Wood(Bark)
            .Add(End(.86f).Move(0, -.86f, -.14f),
            Cut([.. Enumerable.Range(0, 31).Select(static i => (71 + i * 218 / 30f) * Angles.Degree)
            .Select(static a => new Vector2(.9f * MathF.Sin(a), .9f * MathF.Cos(a)))], .3f, .03f).Move(0, -.86f, .2f).Paint(Inside));
        // Half circles from 90 to 270 degrees, the lower half only, since the wood above is cut
        // away. At z .355 they lie just before the front face at .35.
        for (int i = 1; i < 5; i++) trunk.Add(Tube(.009f, .009f, 5, 1, [.. Enumerable.Range(0, 21).Select(k => (90 + k * 9) * Angles.Degree)
            .Select(a => P(.2f * i * MathF.Sin(a), .2f * i * MathF.Cos(a), 0))]).Move(0, -.86f, .355f).Paint(Year));
        // Each piece of bark is moved out to the rim, then turned round the middle by 62 to 300
        // degrees. Keep works while the trunk's middle is still at 0 and trims what rises above
        // .36, where the cut is.
        for (int i = 0; i < 18; i++) trunk.Add(Detail.Far(.4f, () => Egg(.09f, .05f, .18f, 8)).Move(0, .88f, .22f).Turn(0, 0, 62 + i * 14)
            .Keep(static p => p.Y < .36f).Move(0, -.86f, 0).Wood(i % 2 == 0 ? Bark : "#7f5f41"));
        // A knot waits for the saw.
        trunk.Add(Egg(.27f, .2f, .04f, 24).Move(0, -1.16f, .36f).Paint("#5d3c26"),
            Ringlet(.2f, .02f, 24, 6).Size(1, .74f, 1).Move(0, -1.16f, .4f).Paint("#8a6240"),
            Ringlet(.11f, .016f, 20, 6).Size(1, .74f, 1).Move(0, -1.16f, .405f).Paint("#8a6240"));
        foreach (int x in new[] { -1, 1 }) trunk.Add(Limb(P(x * .26f, -1.12f, .36f), P(x * .5f, -1, .36f), .02f, .006f, 6)
            .Paint("#5d3c26"), Limb(P(x * .2f, -1.28f, .36f), P(x * .36f, -1.42f, .36f), .02f, .006f, 6).Paint("#5d3c26"));
        // Its upper side is at -1.75, while the trunk reaches down to -.86 - .92 = -1.78, so the
        // trunk rests in the plank without a gap.
        trunk.Add(Box(2.9f, .1f, 1, .03f).Move(0, -1.8f, -.2f).Wood(Plank));
        // The last limb starts on one side and ends on the other, so the two turns of the loop
        // together make a cross between the legs.
        foreach (int x in new[] { -1, 1 }) trunk.Add(Limb(P(x * .7f, -1.2f, .1f), P(x * 1.2f, -1.9f, .1f), .07f, .07f, 8).Wood(Oak),
            Limb(P(x * 1.2f, -1.8f, .1f), P(x * 1.35f, -6, .1f), .08f, .09f, 8).Wood(Oak),
            Limb(P(x * 1.2f, -3.4f, .1f), P(-x * 1.3f, -4.6f, .1f), .04f, .04f, 8).Wood(Oak));
        // Sawdust on the plank. Depth comes from a sine and size from i % 3, so the heap looks
        // scattered but is the same each time.
        for (int i = 0; i < 26; i++) trunk.Add(Ball(.05f + .02f * (i % 3), 6).Size(1, .5f, 1)
            .Move(-1.2f + i * .095f, -1.73f, .05f + .2f * MathF.Sin(i * 1.9f)).Felt("#ecd3a4", .7f));
        // The blade grins with all its teeth.
        List<Vector2> line = [new(-half, 0), new(half, 0), new(half, -.34f)];
        // The outline so far has the straight back and the right end. The teeth go on from there,
        // right to left, so that the line runs round the blade without crossing itself.
        const int teeth = 17;
        for (int i = 0; i < teeth; i++)
        {
            float a = half - 2 * half * i / teeth, b = half - 2 * half * (i + 1) / teeth;
            // The lower edge is a shallow parabola: -.68 in the middle and -.52 at both ends,
            // where x * x equals half * half.
            float Curve(float x) => -.52f - .16f * (1 - x * x / (half * half));
            // Each tooth is a root, a tip and a root, so the middle one has its tip at -.68 - .08
            // = -.76. Roots are pulled in by .01, which keeps neighbours .02 apart instead of on
            // the same point.
            line.AddRange([new(a - .01f, Curve(a) + .12f), new((a + b) / 2, Curve((a + b) / 2) - .08f), new(b + .01f, Curve(b) + .12f)]);
        }
        line.Add(new(-half, -.34f));
        var blade = Cut(line, .07f, .012f).Metal(steel, .3f).Add(Box(2 * half, .09f, .34f, .02f).Move(0, -.045f, 0).Wood(Plank),
            Tube(.028f, .028f, 8, 1, P(-.62f, -.27f, .05f), P(-.36f, -.42f, .05f), P(0, -.47f, .05f),
            P(.36f, -.42f, .05f), P(.62f, -.27f, .05f)).Paint(Ink), Egg(.11f, .07f, .03f, 14).Move(.78f, -.26f, .04f).Mirror().Paint(Cheek),
            Egg(.125f, .135f, .05f, 20).Move(.24f, -.22f, .06f).Mirror().Paint(Snow));
        // The step beside each handle has its upper side at -.42 + .03 = -.39. The "left" and
        // "right" places below use that height.
        foreach (int x in new[] { -1, 1 })
            blade.Add(Limb(P(x * (half + .06f), -.42f, 0), P(x * (half + .06f), .5f, 0), .065f, .055f, 12).Wood(Walnut),
                Ball(.08f, 14).Move(x * (half + .06f), .54f, 0).Metal(Brass),
                Band(.05f, .085f, -.3f, -.2f).Move(x * (half + .06f), 0, 0).Metal(Brass),
                Box(.56f, .06f, .46f, .02f).Move(x * (half + .36f), -.42f, 0).Wood(Plank), Limb(P(x * (half + .1f), -.7f, 0),
                P(x * (half + .5f), -.44f, 0), .03f, .03f, 8).Metal(Brass));
        // Pupils and brows are parts on the saw, so they can move over the whites, which belong to
        // the blade. The two glints are placed one by one, each .02 to the right of its pupil;
        // mirrored, they would point away from each other.
        var toy = new Toy().Part("trunk", "", P(0, 0, 0), trunk).Part("saw", "trunk", P(0, 0, .06f), blade)
            .Part("eyes", "saw", P(0, -.22f, .11f), Egg(.065f, .075f, .025f, 14).Move(.24f, 0, 0).Mirror().Paint(Ink),
            Ball(.02f, 8).Move(.26f, .03f, .022f).Paint(Snow), Ball(.02f, 8).Move(-.22f, .03f, .022f).Paint(Snow))
            .Part("brows", "saw", P(0, -.05f, .1f), Limb(P(.14f, 0, 0), P(.35f, .01f, 0), .018f, .018f, 6).Mirror().Paint(Ink))
            .Part("left", "saw", P(-half - .38f, -.39f, 0)).Part("right", "saw", P(half + .38f, -.39f, 0));
        // Six places .56 apart, from -1.4 to 1.4, at height 0, the upper side of the blade's back.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "saw", P(-1.4f + i * .56f, 0, 0));
        return toy;
    }

    /// <summary>Three logs in a pile, whose cut ends look at the player, below a plank. They are placed by that.</summary>
    static Toy Logs()
    {
        var s = Box(1.7f, .08f, .6f, .02f).Move(0, -.04f, 0).Wood(Plank);
        (float X, float Y)[] places = [(-.4f, -1.3f), (.4f, -1.3f), (0, -.52f)];
        // The lower two logs are .8 apart with a radius of .4, so they touch, and they reach down
        // to -1.7, the top of the bench. End is .04 smaller, which leaves a rim of bark, and
        // stands .02 before the log's front.
        foreach (var (x, y) in places) s.Add(Lathe(26, .03f, (0, -.9f), (.4f, -.9f), (.4f, .18f), (0, .18f)).Turn(0, 90).Move(x, y, .05f)
            .Wood(Bark), End(.36f).Move(x, y, .2f));
        s.Add(Box(1.9f, .1f, .7f, .02f).Move(0, -1.75f, 0).Wood(Oak),
            Limb(P(.7f, -1.75f, 0), P(.8f, -6, 0), .06f, .07f, 8).Mirror().Wood(Oak),
            Limb(P(.7f, -.04f, -.1f), P(.86f, -1.7f, -.1f), .035f, .035f, 8).Mirror().Wood(Oak));
        // These places repeat the x and y of the three logs by hand, in the same order and in
        // front of the cut ends. They must change together.
        return new Toy().Part("logs", "", P(0, 0, 0), s).Part("1", "logs", P(-.4f, -1.3f, .3f)).Part("2", "logs", P(.4f, -1.3f, .3f))
            .Part("3", "logs", P(0, -.52f, .3f));
    }

    /// <summary>A log rolls to and fro on a plank, 12 wide, and somebody runs on it, on "1". It is placed by the plank.</summary>
    static Toy LogRoll()
    {
        // The blocks at both ends begin at 1.18 - .05 = 1.13. With a radius of .25, the middle of
        // the log can go .88 to either side before it touches.
        var s = Box(2.4f, .08f, .6f, .02f).Move(0, -.04f, 0).Wood(Plank)
            .Add(Limb(P(.9f, -.06f, 0), P(1.05f, -4, 0), .06f, .07f, 8).Mirror().Wood(Oak),
            Box(.1f, .16f, .6f, .03f).Move(1.18f, .06f, 0).Mirror().Wood(Oak));
        // The log's middle is one radius above the plank, and "1" is on top of it at .5. Both hang
        // on the plank: on the log itself, the runner would be whirled round with it. The short
        // mark off the middle lets the turning be seen.
        return new Toy().Part("plank", "", P(0, 0, 0), s).Part("1", "plank", P(0, .5f, 0))
            .Part("log", "plank", P(0, .25f, 0),
            Lathe(26, .02f, (0, -.27f), (.25f, -.27f), (.25f, .24f), (0, .24f)).Turn(0, 90).Wood(Bark), End(.22f).Move(0, 0, .24f),
            Limb(P(.1f, 0, .3f), P(.17f, .02f, .3f), .014f, .014f, 6).Paint(Year));
    }

    // ---------------------------------------------------------------- the gossips

    /// <summary>
    /// One house is all mouth, the other one all ear. A string with a tin at either end runs between them, a washing line above, and a shelf
    /// below. Friends speak and listen on "left" and "right". It is placed by the middle of the string.
    /// </summary>
    static Toy Gossip()
    {
        const string wall = "#c9b7a2", other = "#a9b9b6", roof = "#8c7285", lip = "#c98a84", skin = "#dcb596";
        // Both lines are parabolas through 17 points: at i = -8 and 8 the bracket is 0, at i = 0
        // it is 1. The string thus has its ends at height 0 and hangs down to -.14. It stops at
        // 1.2 to either side, where the tins are.
        var toy = new Toy().Part("string", "", P(0, 0, 0),
            Tube(.016f, .016f, 6, 1, [.. Enumerable.Range(-8, 17).Select(static i => P(i * .15f, -.14f * (1 - i * i / 64f), .3f))])
            .Felt(Cream),
            Tube(.014f, .014f, 6, 1, [.. Enumerable.Range(-8, 17).Select(static i => P(i * .2f, 1.16f - .1f * (1 - i * i / 64f), .06f))])
            .Paint(Dark),
            Box(2.7f, .06f, .44f, .02f).Move(0, -1.2f, .1f).Wood(Plank), Box(2.7f, .1f, .03f, .01f).Move(0, -1.22f, .33f).Paint(Shade));
        // Each house is built around its own middle and moved out at the end. Within it, x marks
        // the side: both pupils shift by -x * .06 and the doorknob by -x * .19, so they lean to
        // the middle of the street and the houses look at each other.
        foreach (int x in new[] { -1, 1 })
        {
            string paint = x < 0 ? wall : other;
            var house = Box(1.1f, 6, .5f, .04f).Move(0, -1.8f, -.3f).Paint(paint)
                .Add(Cut([new(-.72f, 1.12f), new(.72f, 1.12f), new(.4f, 1.72f), new(-.4f, 1.72f)], .7f, .05f, .03f).Move(0, 0, -.28f)
                .Paint(roof), Box(1.24f, .08f, .66f, .02f).Move(0, 1.12f, -.26f).Paint(Cream),
                Box(.2f, .4f, .2f, .02f).Move(x * .2f, 1.86f, -.3f).Paint(paint),
                Box(.26f, .06f, .26f, .015f).Move(x * .2f, 2.07f, -.3f).Paint(Cream));
            // Nine tiles in each of three rows. Their spacing shrinks from .155 to .119 as the
            // roof narrows, and since a tile is .16 wide they overlap in each row.
            for (int row = 0; row < 3; row++)
                for (int i = -4; i <= 4; i++) house.Add(Cut([new(-.08f, .06f), new(.08f, .06f), new(.08f, -.06f),
                    new(0, -.12f), new(-.08f, -.06f)], .03f, .008f, .02f).Turn(0, -2).Move(i * (.155f - row
                    * .018f), 1.24f + row * .16f, .09f).Paint(i % 2 == 0 ? roof : "#9a8193"));
            // Eyes are round windows with shutters for lids.
            house.Add(Disc(.2f, .06f, .02f, 26).Move(.26f, .76f, -.04f).Mirror().Paint(Snow),
                Ringlet(.2f, .035f, 28, 8).Move(.26f, .76f, 0).Mirror().Wood(Walnut),
                Disc(.09f, .04f, .012f, 18).Move(.26f - x * .06f, .74f, .01f).Paint(Ink),
                Disc(.09f, .04f, .012f, 18).Move(-.26f - x * .06f, .74f, .01f).Paint(Ink),
                Ball(.025f, 8).Move(.29f - x * .06f, .78f, .04f).Paint(Snow),
                Ball(.025f, 8).Move(-.23f - x * .06f, .78f, .04f).Paint(Snow));
            // The lower lip's board and the window's sill are where the friends stand. Their upper
            // sides, about -.465 and -.49, give the heights of "left" and "right" at the end.
            if (x < 0)
                house.Add(Egg(.46f, .5f, .06f, 30).Move(0, -.08f, -.04f).Paint("#5f3440"),
                    Ringlet(.46f, .075f, 36, 10).Size(1, 1.1f, 1).Move(0, -.08f, .02f).Gloss(lip, .4f),
                    Box(.5f, .13f, .06f, .03f).Move(0, .33f, .02f).Paint(Snow),
                    Egg(.46f, .1f, .42f, 24).Move(0, -.56f, .16f).Gloss(lip, .4f),
                    Box(.74f, .05f, .6f, .02f).Move(.05f, -.49f, .24f).Felt("#d99a94", .5f));
            else
                house.Add(Egg(.3f, .09f, .16f, 18).Move(0, .44f, 0).Paint(Cheek),
                    Box(.62f, .98f, .05f, .02f).Move(0, -.04f, -.04f).Paint("#46505e"),
                    Box(.72f, .07f, .1f, .02f).Move(0, .48f, 0).Paint(Cream),
                    Box(.06f, .98f, .1f, .02f).Move(.34f, -.04f, 0).Mirror().Paint(Cream),
                    Box(.9f, .08f, .66f, .02f).Move(0, -.53f, .2f).Wood(Plank));
            // A door below, and flowers under the sill.
            house.Add(Box(.66f, 1.12f, .06f, .02f).Move(0, -2.2f, -.04f).Paint(Cream),
                Box(.54f, 1.04f, .07f, .02f).Move(0, -2.22f, -.03f).Paint(x < 0 ? "#6f8f98" : "#96788a"),
                Disc(.12f, .03f, .008f, 18).Move(0, -1.95f, .01f).Glow("#ffc978"),
                Ball(.035f, 10).Move(-x * .19f, -2.3f, .03f).Metal(Brass),
                Box(.8f, .13f, .3f, .02f).Move(0, -2.76f, .06f).Paint("#b8b3bf"),
                Box(.78f, .14f, .16f, .02f).Move(0, -1.02f, .04f).Wood(Plank));
            // i & 1 is 1 for odd numbers below zero too, where i % 2 would give -1, so the flowers
            // go up and down alike on both sides of the middle.
            for (int i = -3; i <= 3; i++) house.Add(Ball(.075f, 10).Move(i * .11f, -.92f + .015f * (i & 1), .05f).Felt("#7d9c72", .7f),
                Ball(.042f, 10).Move(i * .11f, -.86f + .03f * (i & 1), .1f).Felt(i % 2 == 0 ? "#d9a9b4" : Cream, .6f));
            // On adds the house to the root part instead of making a new one, so it has no name
            // and can't be moved by itself.
            toy.On("string", house.Move(x * 1.96f, 0, 0));
            // A tin, as if somebody had put it down on air.
            toy.On("string", Lathe(20, .01f, (0, -.12f), (.13f, -.12f), (.13f, .12f), (.1f, .12f), (.1f, -.06f), (0, -.06f)).Turn(0, 0, -x
                * 90).Move(x * 1.26f, 0, .3f).Metal(Tin));
        }
        // An ear as high as a door, which grows while it listens.
        toy.Part("ear", "string", P(1.44f, .22f, 0), Egg(.3f, .56f, .12f, 28).Move(-.22f, 0, -.06f).Gloss(skin, .4f),
            Ringlet(.26f, .06f, 30, 10).Size(1, 1.95f, 1).Move(-.22f, 0, .04f).Gloss(skin, .4f),
            Egg(.15f, .32f, .05f, 20).Move(-.19f, -.02f, .05f).Paint("#b5826c"),
            Tube(.045f, .03f, 10, 1, P(-.28f, .28f, .09f), P(-.16f, .2f, .1f), P(-.14f, -.02f, .1f), P(-.24f, -.22f, .09f))
            .Gloss(skin, .4f));
        // Washing between the rings.
        foreach (int x in new[] { -1, 1 }) toy.On("string", Cut([new(-.05f, 0), new(.05f, 0), new(.05f, -.2f), new(.15f, -.25f),
            new(.14f, -.32f), new(0, -.32f),
            new(-.05f, -.26f)], .04f, .012f, .02f).Move(x * .53f, 1.1f, .06f).Felt(x < 0 ? "#b7a3bd" : "#a3b9a6", .6f),
            Band(.02f, .055f, -.05f, 0).Move(x * .53f, 1.11f, .06f).Felt(Cream));
        for (int i = -3; i <= 3; i++) toy.On("string", Box(.03f, .1f, .03f, .006f).Move(i * .38f, 1.08f, .07f).Wood(Oak));
        // The bubble is a part of its own, and its origin is just under the tip of its tail. If it
        // grows or turns, it does so from there.
        toy.Part("word", "string", P(-1, 0, .32f), Egg(.17f, .12f, .05f, 20).Move(0, .2f, 0).Paint(Snow),
            Cut([new(-.04f, .12f), new(.05f, .12f), new(-.02f, .02f)], .04f, .01f).Paint(Snow));
        // The three dots go on "word" and not on the string, or they would stay behind when the
        // bubble moves.
        for (int i = -1; i <= 1; i++) toy.On("word", Ball(.02f, 8).Move(i * .07f, .2f, .05f).Paint(Ink));
        // Places without a solid, on the board before the mouth and on the sill before the ear.
        // The houses stand at -1.96 and 1.96, so these x values must follow if the houses move.
        return toy.Part("left", "string", P(-1.9f, -.46f, .3f)).Part("right", "string", P(1.96f, -.49f, .26f));
    }
}
