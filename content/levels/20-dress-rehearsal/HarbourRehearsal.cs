/*
 * Describes five models by name and builds their shapes: two flat signs and three hanging toys.
 * Models passes on the builders as delegates, so reading the list makes no geometry. The sign
 * helpers return one finished solid. The toy builders first gather what stands still into a root
 * part, then attach movable parts and empty, numbered anchor points by name, with a parent named
 * before its children. A part is drawn around its own origin and placed relative to its parent, so
 * moving a parent carries what hangs on it. No state is shared between the builders; the part
 * names are what others must rely on.
 */
namespace Models;

/// <summary>Levels 193 to 195: what gets ready for the parade at the harbour.</summary>
public sealed class HarbourRehearsal : Chapter
{
    /// <summary>
    /// A new list comes with every read. Lock has two overloads: the signs call the one with a bool
    /// inside a lambda, while the bare name in "duck-lock" resolves to the one without parameters,
    /// because that is what fits the delegate.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("pull-sign", Kind.Thing, () => Placards.Held(1.05f, (Pulls(), 2.3f))) { Finest = .56f },
        new("lock-sign", Kind.Thing, () => Placards.Held(.95f, (Lock(false).Put(Placards.Tick(), .4f, .3f, .65f), 1.25f),
            (Lock(true).Put(Placards.Cross(), 0, .3f, .65f), 1.35f))) { Finest = .56f },
        new("duck-lock", Kind.Hanging, Lock) { Look = Look.Harbour },
        new("wide-hammock", Kind.Hanging, Hammock) { Look = Look.Harbour },
        new("hat-scarecrow", Kind.Hanging, Scarecrow) { Look = Look.Harbour },
    ];

    // ---------------------------------------------------------------- the lock

    /// <summary>On a board: bottles swing to whoever pulls, and hardly at the other end.</summary>
    static Solid Pulls()
    {
        // The puller stands left of the rope's near end at -.5, which sets the direction in which
        // the bottles below must lean.
        var s = Placards.Somebody("#2f8f8c", waves: true, hair: "#c8662c").Move(-.84f, 0, 0)
            .Add(Placards.Line(.03f, "#7f97b4", (-.5f, .36f), (.2f, .28f), (1, .36f)));
        // The bottle is lowered by .26 before it is turned, so that it swings about the point
        // where it hangs and not about its middle. The angles are -48, -32, -16 and 0 degrees at x
        // = -.12, .21, .54 and .87: the farther from the puller, the calmer.
        for (int i = 0; i < 4; i++) s.Add(Placards.Bottle().Size(.66f, .66f, 1).Move(0, -.26f, 0).Turn(0, 0, i * 16 - 48)
            .Move(-.12f + i * .33f, .28f, 0));
        // The sight belongs at the far end, near the bottle with angle 0, since that is the advice
        // the sign gives.
        return s.Put(Placards.Sight("#d8402c"), .82f, .02f, .8f);
    }

    /// <summary>On a board: ducks between two gates, or on their way.</summary>
    static Solid Lock(bool isOpen)
    {
        var s = Box(.84f, .2f, .05f, .01f).Move(0, -.3f, 0).Paint(Sky);
        // The sign x mirrors both offsets and angles, so one pass makes a gate and a duck that
        // faces outwards on that side.
        foreach (int x in new[] { -1, 1 })
        {
            // Shut, the gate stands upright at .4 from the middle; open, it lies over by 62
            // degrees, farther out and lower, so that it reads as fallen outwards.
            s.Add(Box(.09f, .62f, .07f, .01f).Turn(0, 0, isOpen ? x * -62 : 0).Move(x * (isOpen ? .5f : .4f), isOpen ? -.34f : -.08f, 0)
                .Paint("#3f6fb0"));
            // The beak is a solid of its own and doesn't get the duck's Move, so it repeats the
            // same offset and adds .19 outwards and .1 up. With x = 1 the duck is at (.15, -.12)
            // and the beak at (.34, -.02); open, they are at (.34, .1) and (.53, .2). Change both
            // pairs together.
            s.Add(Egg(.13f, .08f, .04f, 16).Add(Disc(.07f, .08f, .01f, 16).Move(x * .1f, .11f, 0)).Move(x * (isOpen ? .34f : .15f), isOpen
                ? .1f : -.12f, .03f).Paint(Sun), Box(.07f, .035f, .1f, .004f).Move(x * (isOpen ? .34f : .15f) + x * .19f, isOpen ? .2f
                : -.02f, 0).Paint("#d8602c"));
        }
        return s;
    }

    /// <summary>
    /// A bathtub on legs, with a frog at the wheel and a gate at either end. "1" to "3" rise with its "water", and leave when the gates
    /// have fallen. It is placed by its brim.
    /// </summary>
    static Toy Lock()
    {
        const string enamel = "#dbe7ea", skin = "#86a97e", pale = "#cddbb4", coat = "#5b7590";
        // The profile runs up the outside, over the rim and down the inside, which leaves the tub
        // hollow. Size then makes the round shape an oval: the rim's 1.05 becomes about 1.70 to
        // either side and .65 to the front, and the water and the gates below are measured to fit
        // that.
        var s = Lathe(52, .04f, (0, -1.12f), (.62f, -1.12f), (.86f, -.8f), (.97f, -.08f), (1.04f, -.05f), (1.05f, .02f), (.99f, .05f),
            (.93f, .01f), (.84f, -.78f), (0, -.8f)).Size(1.62f, 1, .62f).Gloss(enamel, .22f)
            .Add(Face(.56f).Move(0, -.48f, .575f), Limb(P(1.15f, -.85f, .2f), P(1.3f, -1.3f, .3f), .1f, .07f, 12).Mirror().Metal(Brass),
            Egg(.16f, .09f, .18f, 16).Move(1.3f, -1.36f, .36f).Mirror().Metal(Brass),
                Box(4.1f, .12f, 1.3f, .03f).Move(0, -1.5f, 0).Wood(Plank),
                Box(4.12f, .18f, .05f, .015f).Move(0, -1.54f, .66f).Paint(Shade));
        // Mirror adds the legs on the other side, so two values of x give four legs. They run down
        // from the table at -1.5 to -6.
        foreach (float x in new[] { .5f, 1.75f })
            s.Add(Limb(P(x, -1.5f, .4f), P(x, -6, .4f), .09f, .1f, 10).Mirror().Wood(Oak),
                Band(.1f, .125f, -.1f, .08f).Move(x, -2.1f, .4f).Mirror().Felt(Cream));
        // Two chutes for whoever leaves, and the chair of the captain.
        foreach (int x in new[] { -1, 1 })
            s.Add(Box(.62f, .05f, .72f, .02f).Turn(0, 0, -x * 14).Move(x * 2.1f, -.05f, 0).Paint(Pale),
                Limb(P(x * 1.84f, .03f, .36f), P(x * 2.4f, -.1f, .36f), .035f, .035f, 8).Paint(Dark),
                Limb(P(x * 1.62f, -1.5f, 0), P(x * 2.1f, -.1f, 0), .05f, .05f, 8).Wood(Oak));
        s.Add(Limb(P(0, -1.5f, -.82f), P(0, .5f, -.82f), .13f, .11f, 12).Wood(Oak), Lid(.42f, .08f, 26).Move(0, .54f, -.82f).Wood(Plank));
        // A shower curtain, so that the ducks stand out.
        for (int i = -9; i <= 9; i++) s.Add(Lathe(10, .01f, (0, -.2f), (.085f, -.2f), (.075f, .82f), (0, .82f)).Move(i * .145f, 0, -.62f)
            .Felt(i % 2 == 0 ? "#3f5f80" : "#4c6e8f", .5f), Ringlet(.03f, .009f, 12, 5).Move(i * .145f, .86f, -.62f).Metal(Brass));
        // The rod passes through the rings of the curtain, which hang at .86 and reach to 1.305 on
        // either side.
        s.Add(Limb(P(-1.5f, .88f, -.62f), P(1.5f, .88f, -.62f), .022f, .022f, 8).Metal(Brass));
        // The water is a part of its own so that it can move against the tub. Its half width of .9
        // * 1.6 = 1.44 stays just inside the tub's inner wall, which is about 1.49 at that height;
        // a wider lid would show through the enamel.
        var toy = new Toy().Part("tub", "", P(0, 0, 0), s)
            .Part("water", "tub", P(0, -.1f, 0), Lid(.9f, .08f, 44).Size(1.6f, 1, .6f).Gloss("#7cc3d6", .12f),
            Ringlet(.5f, .012f, 30, 5).Turn(0, 90).Size(1.6f, 1, .55f).Move(.2f, .002f, .05f).Paint("#d5eef2"));
        // Foam sits on "water" and so moves with it. The radii repeat as .05, .08 and .11. The
        // squared term draws the row back by .012 * 16 = .192 at both ends, to follow the oval's
        // front edge; without it the outer balls would lie outside the water.
        for (int i = 0; i < 9; i++) toy.On("water", Ball(.05f + .03f * (i % 3), 12).Move(-1.2f + i * .3f, .02f,
            .38f + .08f * MathF.Sin(i * 2.3f) - .012f * (i - 4) * (i - 4)).Gloss("#eef8fb", .15f));
        // A gate is drawn with its foot at height 0: the box is 1.36 high and is lifted by half of
        // that. Its origin is therefore the bottom edge, and turning the part tips it over instead
        // of spinning it about its middle.
        foreach (int x in new[] { -1, 1 })
        {
            // Broad enough to be seen from the front, in the stripes of a barrier.
            var gate = Box(.34f, 1.36f, .8f, .02f).Move(0, .68f, 0).Paint(Cream)
                .Add(Box(.38f, .09f, .84f, .015f).Move(0, 1.36f, 0).Metal(Brass), Ball(.11f, 16).Move(0, 1.5f, .2f).Glow("#ff8a5c"));
            // Stripes are .15 thick and .3 apart, so paint and gap are equally wide. Their lowest
            // point is .05 and their highest 1.25, within the gate's 1.36. They are set at z = .4,
            // the front face of a box .8 deep.
            for (int i = 0; i < 4; i++) gate.Add(Cut([new(-.17f, -.05f), new(.17f, .1f), new(.17f, .25f), new(-.17f, .1f)], .02f, .004f)
                .Move(0, .1f + i * .3f, .4f).Paint("#4f7d96"));
            toy.Part(x < 0 ? "gate1" : "gate2", "tub", P(x * 1.5f, .02f, 0), gate);
        }
        // How high the water stands, and where it goes.
        foreach (int x in new[] { -1, 1 })
        {
            // Scale and arrow are fixed to the tub, not to the water, so they keep their place
            // when the water moves. The arrow lies at z = .66, just before the board's front at
            // .645.
            toy.On("tub", Box(.3f, 1.5f, .05f, .02f).Move(x * 1.36f, -.72f, .62f).Paint(Cream),
                Cut([new(-.06f, -.3f), new(.06f, -.3f), new(.06f, .1f), new(.14f, .1f), new(0, .34f),
                new(-.14f, .1f), new(-.06f, .1f)], .03f, .006f).Move(x * 1.36f, -.3f, .66f).Paint("#3f9bbd"));
            // The marks go from -1.4 to -.83, long and short by turns, and end below the arrow's
            // foot at -.6.
            for (int i = 0; i < 4; i++) toy.On("tub", Box(i % 2 == 0 ? .2f : .12f, .03f, .02f, .004f).Move(x * 1.36f, -1.4f + i
                * .19f, .65f).Paint(Ink));
        }
        // The captain.
        var body = Egg(.44f, .46f, .36f, 28).Move(0, .4f, 0).Felt(coat, .5f).Add(Egg(.26f, .34f, .14f, 20).Move(0, .38f, .25f).Paint(pale),
            Egg(.2f, .1f, .26f, 16).Move(.34f, .1f, .16f).Mirror().Gloss(skin, .35f));
        for (int i = 0; i < 3; i++) body.Add(Ball(.035f, 10).Move(.25f, .24f + i * .15f, .31f).Mirror().Metal(Brass));
        // The frog hangs on the tub, so the moving water doesn't take him along. His origin is at
        // the height of his seat.
        toy.Part("frog", "tub", P(0, .58f, -.8f), body);
        // Cap, eyes and mouth are all added to the one head solid, so they turn with it. The
        // mouth's points come forward from z = .21 at the corners to .375 in the middle, to stay
        // on the curved face.
        var head = Egg(.5f, .32f, .36f, 30).Gloss(skin, .35f).Add(Egg(.44f, .18f, .3f, 24).Move(0, -.12f, .08f).Gloss(pale, .35f),
            Tube(.016f, .016f, 8, 1, P(-.4f, .04f, .21f), P(-.22f, -.07f, .335f), P(0, -.1f, .375f),
            P(.22f, -.07f, .335f), P(.4f, .04f, .21f)).Paint(Ink),
            Ball(.16f, 18).Move(.25f, .27f, .08f).Mirror().Gloss(skin, .35f), Eyes(.25f, .1f).Move(0, .29f, .2f),
            Egg(.07f, .045f, .03f, 12).Move(.38f, -.01f, .25f).Mirror().Paint(Cheek),
            Lathe(30, .02f, (0, .38f), (.26f, .38f), (.36f, .56f), (.34f, .6f), (0, .64f)).Felt(Snow),
            Band(.25f, .285f, .36f, .45f).Felt(Dark), Egg(.2f, .025f, .14f, 18).Move(0, .385f, .24f).Gloss(Ink, .3f),
            Ringlet(.055f, .018f, 16, 6).Move(0, .5f, .33f).Metal(Brass));
        toy.Part("head", "frog", P(0, 1, .04f), head);
        var wheel = Ringlet(.27f, .035f, 30, 8).Wood(Walnut).Add(Disc(.07f, .07f, .015f, 14).Metal(Brass));
        // A bar runs right across the wheel, so four bars at 0, 45, 90 and 135 degrees give eight
        // spokes. They reach .36 while the ring has a radius of .27, and the ends that stick out
        // are the handles.
        for (int i = 0; i < 4; i++) wheel.Add(Limb(P(-.36f, 0, 0), P(.36f, 0, 0), .022f, .022f, 8).Turn(0, 0, i * 45).Wood(Walnut));
        toy.Part("wheel", "frog", P(0, .42f, .52f), wheel);
        // Arms and hands belong to the frog and not to the wheel, so the wheel turns between them.
        // The hands are .26 from its centre, which puts them on the rim.
        foreach (int x in new[] { -1, 1 }) toy.On("frog", Tube(.075f, .06f, 10, 1, P(x * .38f, .6f, .1f), P(x * .5f, .46f, .34f),
            P(x * .28f, .44f, .5f)).Felt(coat, .5f), Ball(.075f, 12).Move(x * .26f, .44f, .53f).Gloss(skin, .35f));
        // Empty anchors at x = -.85, 0 and .85. Their parent is the tub, so a rise with the water
        // doesn't come from the parent link: they have to be moved along with it.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "tub", P((i - 2) * .85f, 0, 0));
        return Troupe.Gull(toy, "gull", "tub", P(-1.6f, 1.7f, .2f), Limb(P(.3f, -.02f, 0), P(.36f, -.3f, 0), .012f, .012f, 5).Metal(Tin),
            Lathe(16, .01f, (0, -.42f), (.1f, -.42f), (.12f, -.32f), (0, -.3f)).Move(.36f, 0, 0).Gloss(Ink, .3f));
    }

    // ---------------------------------------------------------------- the hammock

    /// <summary>
    /// A very wide hammock between two masts, on which bottles hang, "1" to "6"; "7" and "8" are its edges, "9" to "11" on the masts. Friends
    /// pull at "left" and "right", and "sleeper" lies in it. It is placed by the knots at its ends.
    /// </summary>
    static Toy Hammock()
    {
        // Half the length of the cloth. Sag, the strips, the edge cords and the knots' ropes all
        // use it, so the parts of the hammock stay together when it changes; the masts and boards
        // have their own numbers.
        const float half = 1.72f;
        const string light = "#eadfc6", stripe = "#8fb4b9";
        // A parabola: 0 at both ends, -.5 in the middle, and -.375 halfway at x = .86. It is meant
        // for x from -half to half; beyond that it would rise above the knots.
        static float Sag(float x) => -.5f * (1 - x * x / (half * half));
        var s = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Limb(P(x * 2.2f, -6, -.1f), P(x * 2.2f, 1.2f, -.1f), .09f, .06f, 12).Wood(Oak),
                Ball(.09f, 14).Move(x * 2.2f, 1.24f, -.1f).Metal(Brass),
                Limb(P(x * 1.72f, .82f, -.1f), P(x * 2.62f, .82f, -.1f), .035f, .035f, 10).Wood(Walnut),
                Ringlet(.11f, .035f, 20, 8).Move(x * 2.08f, 0, 0).Felt(Cream),
                Limb(P(x * 2, 0, 0), P(x * half, 0, 0), .03f, .03f, 8).Felt(Cream),
                Box(.62f, .06f, .4f, .02f).Move(x * 1.72f, .2f, -.1f).Wood(Plank),
                Limb(P(x * 1.5f, .18f, -.1f), P(x * 2.15f, -.16f, -.1f), .025f, .025f, 8).Wood(Oak));
            // Five rings of rope around the mast, at -2.4 up to -.4.
            for (int i = 0; i < 5; i++) s.Add(Band(.07f, .098f, 0, .14f).Move(x * 2.2f, -2.4f + i * .5f, -.1f).Felt(Cream));
            // A basket for whoever pulls.
            s.Add(Lathe(28, .02f, (0, -1.66f), (.3f, -1.66f), (.4f, -1.28f), (.36f, -1.28f),
                (.3f, -1.56f), (0, -1.58f)).Move(x * 2.2f, 0, .2f).Wood("#c9a06c"), Ringlet(.39f, .035f, 28, 8).Turn(0, 90).Move(x * 2.2f,
                -1.28f, .2f).Wood(Oak));
        }
        // Range(-8, 17) counts from -8 to 8, since its second argument is a count. The line thus
        // runs from mast to mast, x = -2.2 to 2.2, and dips from 1.16 to 1.0, where the small
        // board hangs.
        s.Add(Tube(.014f, .014f, 6, 1, [.. Enumerable.Range(-8, 17)
            .Select(static i => P(i * .275f, 1.16f - .16f
            * (1 - i * i / 64f), -.1f))]).Paint(Dark), Box(.5f, .05f, .04f, .01f).Move(0, .98f, -.1f).Wood(Oak));
        // The middle flag is left out for the board. Flags are .28 apart and the line's points
        // .275, hence 62 here against 64 above: both follow the same curve, with the flags about
        // .01 lower.
        for (int i = -7; i <= 7; i++) if (i != 0) s.Add(Cut([new(-.08f, 0), new(.08f, 0), new(0, -.17f)], .014f, .004f)
            .Move(i * .28f, 1.15f - .16f * (1 - i * i / 62f), -.09f).Felt(i % 2 == 0 ? Shade : Cream));

        var cloth = new Solid();
        const int pieces = 18;
        for (int i = 0; i < pieces; i++)
        {
            // The end of one strip is computed just as the start of the next, so neighbours meet
            // without a gap.
            float a = -half + 2 * half * i / pieces, b = -half + 2 * half * (i + 1) / pieces;
            // A cross-section of the cloth, upright and square to its length. The factors .96 and
            // .98 keep the roots above zero at the ends, so the cloth narrows to a small ring
            // there and not to a point: its half depth goes from .44 in the middle to about .17.
            // They also guard against a negative root if rounding puts x slightly past half.
            Ring At(float x) => new(P(x, Sag(x) - .03f, 0), Vector3.UnitZ, Vector3.UnitY,
                .1f + .34f * MathF.Sqrt(1 - .96f * x * x / (half * half)), .05f + .3f * MathF.Sqrt(1 - .98f * x * x / (half * half)), .95f);
            // The third ring, halfway along, lets a strip bend with the sag.
            cloth.Add(Skin([At(a), At((a + b) / 2), At(b)], 22, .02f).Felt(i % 2 == 0 ? light : stripe, .6f));
        }
        // Cords along the front and back edges, through 19 points from -half to half. They lie on
        // the same curves as the cloth, raised by .16 in the middle and .06 at the ends, so a
        // change to Sag moves both.
        foreach (int side in new[] { -1, 1 }) cloth.Add(Tube(.04f, .04f, 8, 1, [.. Enumerable.Range(-9, 19).Select(i => i * half / 9)
            .Select(x => P(x, Sag(x) + .1f * (1 - x * x / (half * half)) + .06f,
            side * (.1f + .3f * MathF.Sqrt(1 - .96f * x * x / (half * half)))))]).Felt(Cream));
        cloth.Add(Tube(.028f, .028f, 8, 1, P(-.42f, -.56f, .42f), P(-.22f, -.68f, .41f), P(0, -.72f, .4f),
            P(.22f, -.68f, .41f), P(.42f, -.56f, .42f)).Paint(Ink), Egg(.1f, .06f, .04f, 14).Move(.56f, -.5f, .42f).Mirror().Paint(Cheek),
            Egg(.13f, .15f, .06f, 20).Move(.27f, -.4f, .43f).Mirror().Paint(Snow),
            Egg(.065f, .08f, .03f, 14).Move(.27f, -.43f, .48f).Mirror().Paint(Ink),
            Egg(.27f, .1f, .2f, 20).Move(-1, -.08f, 0).Felt(Snow, .5f));
        // The cloth's origin is level with the knots, so it swings from there. Lids, mouth and
        // sleeper are its children and go along, but can also move by themselves; the open eyes
        // are fixed in the cloth behind the lids.
        var toy = new Toy().Part("masts", "", P(0, 0, 0), s).Part("cloth", "masts", P(0, 0, 0), cloth)
            .Part("lids", "cloth", P(0, -.27f, .44f), Egg(.145f, .1f, .075f, 18).Move(.27f, -.05f, 0).Mirror().Felt(stripe, .6f))
            .Part("yawn", "cloth", P(0, -.64f, .4f), Egg(.2f, .14f, .06f, 20).Paint("#6d3440"),
            Egg(.11f, .05f, .03f, 14).Move(0, -.07f, .045f).Paint("#d98b86"))
            .Part("sleeper", "cloth", P(.85f, -.2f, 0));
        // Two forms of the same rope for each side, from the same knot: a straight, tight one and
        // one that droops to -1.5 on its way to the basket. They have separate names so that one
        // can be handled without the other.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "pull1" : "pull2", "masts", P(0, 0, 0),
                Limb(P(x * 1.66f, -.04f, .1f), P(x * 1.96f, -1.16f, .42f), .05f, .05f, 8).Felt("#ffd257"),
                Ball(.07f, 10).Move(x * 1.96f, -1.16f, .42f).Felt("#ffd257"))
                .Part(x < 0 ? "loose1" : "loose2", "masts", P(0, 0, 0), Tube(.03f, .03f, 8, 1, P(x * 1.66f, -.04f, .1f),
                P(x * 1.62f, -.9f, .25f), P(x * 1.8f, -1.5f, .35f), P(x * 2.05f, -1.1f, .42f)).Felt(Cream));
        for (int i = 0; i < 6; i++)
        {
            // The rope starts a little inside the underside of the cloth, using the same root as
            // the strips, so no gap shows. At x = -1.3 that is about -.41, at x = -.26 about -.79.
            // Lengths alternate between .42 and .62, which keeps neighbouring plates at different
            // heights.
            float x = -1.3f + i * .52f, rope = .42f + .2f * (i % 2), from = Sag(x) - .3f * MathF.Sqrt(1 - .98f * x * x / (half * half));
            // Two strings spread from the rope's end down to a plate .5 lower. The numbered anchor
            // is .02 above the plate's middle, on its upper face, and is a child of the rope, so
            // what stands there swings with it.
            toy.Part($"rope{i + 1}", "cloth", P(x, from, .06f), Limb(P(0, .06f, 0), P(0, -rope, 0), .014f, .014f, 6).Paint(Cream),
                Limb(P(0, -rope, 0), P(.15f, -rope - .5f, 0), .01f, .01f, 5).Mirror().Paint(Cream),
                Lid(.17f, .035f, 20).Move(0, -rope - .5f, 0).Wood(Plank))
                .Part($"{i + 1}", $"rope{i + 1}", P(0, -rope - .48f, 0));
        }
        // These anchors are children of the masts and stay put when the cloth swings. "7" and "8"
        // are on the side boards, whose top is .2 + .03 = .23; "10" is in the middle between the
        // masts. "left" and "right" are at -1.56, the floor of the baskets.
        toy.Part("7", "masts", P(-1.7f, .23f, -.1f)).Part("8", "masts", P(1.7f, .23f, -.1f)).Part("9", "masts", P(-2.2f, .82f, .02f))
            .Part("10", "masts", P(0, .8f, -.06f)).Part("11", "masts", P(2.2f, .82f, .02f))
            .Part("left", "masts", P(-2.2f, -1.56f, .2f)).Part("right", "masts", P(2.2f, -1.56f, .2f));
        return Troupe.Gull(toy, "gull", "masts", P(-.9f, 1.7f, .2f), Egg(.26f, .1f, .18f, 18).Move(.3f, -.2f, 0).Felt(Snow, .5f));
    }

    // ---------------------------------------------------------------- the hat

    /// <summary>
    /// A scarecrow under the fruit hat of the parade. What lies on its brim, by which it is placed, stands still; only his smile and the
    /// cherries wobble. "1" and "2" are his shoulders, "3" is the hat's crown, "ladder" a step for a friend.
    /// </summary>
    static Toy Scarecrow()
    {
        const string straw = "#d8bf86", dark = "#b99c62", sack = "#f8deb0", coat = "#b9984f", patch = "#7f9fb8";
        // Brim and crown are turned round and then flattened by different factors, .42 and .62.
        // The brim keeps a half width of 2 but is only .84 deep; whatever lies along it below
        // needs the same .42.
        var s = Lathe(60, .03f, (0, -.07f), (1.4f, -.05f), (1.98f, .02f), (2, .06f), (1.4f, 0), (0, 0)).Size(1, 1, .42f).Felt(straw, .9f)
            .Add(Lathe(40, .05f, (0, 0), (.74f, 0), (.66f, .34f), (.5f, .42f), (0, .44f)).Size(1, 1, .62f).Felt(straw, .9f),
            Band(.71f, .755f, .02f, .15f).Size(1, 1, .63f).Felt(Shade));
        // Rings of plaited straw at radii 1.02 to 1.9. They are laid flat first and squeezed
        // afterwards; the other way round they would not follow the oval.
        for (int i = 1; i < 6; i++) s.Add(Ringlet(.8f + i * .22f, .014f, 52, 5).Turn(0, 90).Size(1, 1, .42f).Move(0, .012f + i * .004f, 0)
            .Felt(dark, .9f));
        // Loose ends along the front half of the brim, from -84 to 84 degrees. The sine makes the
        // gaps uneven, yet gives the same hat at each build.
        for (int i = -12; i <= 12; i++) s.Add(Limb(P(0, .03f, 1.95f), P(0, -.06f, 2.12f), .018f, .01f, 5)
            .Turn(i * 7 + 4 * MathF.Sin(i * 2.1f)).Size(1, 1, .42f).Felt(dark, .9f));
        // He himself: a sack for a head, a broom for arms, a coat that was a captain's.
        s.Add(Limb(P(0, -6, -.1f), P(0, -.9f, -.1f), .09f, .08f, 10).Wood(Oak),
            Limb(P(-1.62f, -1.22f, -.05f), P(1.62f, -1.22f, -.05f), .05f, .05f, 10).Wood(Oak),
            Trunk(.9f, (-2.5f, .62f, .3f), (-1.9f, .5f, .28f), (-1.3f, .55f, .27f), (-1.12f, .3f, .2f)).Felt(coat, .7f),
            Box(.03f, 1.1f, .03f, .01f).Move(0, -1.86f, .29f).Paint(Dark));
        foreach (int x in new[] { -1, 1 })
        {
            // The board on the sleeve has its top at -.995, and the anchors "1" and "2" rest
            // there.
            s.Add(Tube(.19f, .15f, 14, .4f, P(x * .42f, -1.24f, -.05f), P(x * .9f, -1.23f, -.05f),
                P(x * 1.34f, -1.25f, -.05f)).Felt(coat, .7f), Box(.5f, .05f, .4f, .015f).Move(x * .98f, -1.02f, 0).Wood(Plank), Band(.14f,
                .18f, -.04f, .04f).Turn(0, 0, 90).Move(x * 1.34f, -1.25f, -.05f).Felt(Cream));
            // Seven straws for a hand, .06 apart in height, with sine and cosine varying their
            // reach and depth.
            for (int i = -3; i <= 3; i++) s.Add(Limb(P(x * 1.36f, -1.25f, -.05f), P(x * (1.66f + .04f * MathF.Cos(i)), -1.27f + i * .06f,
                -.05f + .04f * MathF.Sin(i * 2)), .02f, .012f, 5).Felt(straw, .9f));
            for (int i = 0; i < 3; i++) s.Add(Ball(.04f, 10).Move(x * .14f, -1.5f - i * .28f, .29f).Metal(Brass));
        }
        s.Add(Box(.26f, .24f, .03f, .01f).Turn(0, 0, 12).Move(-.36f, -2.1f, .27f).Felt(patch, .7f),
            Box(.2f, .2f, .03f, .01f).Turn(0, 0, -18).Move(.34f, -2.26f, .28f).Felt("#b9828a", .7f),
            Box(.17f, .2f, .03f, .01f).Turn(0, 0, 20).Move(.4f, -1.6f, .25f).Felt(patch, .7f));
        // The collar: nine petals in an arc, at -1.08 in the middle and -1.24 at both ends, turned
        // outwards by up to 56 degrees.
        for (int i = -4; i <= 4; i++) s.Add(Egg(.1f, .17f, .05f, 10).Turn(0, 0, i * 14).Move(i * .09f, -1.14f - .01f * i * i + .06f, .22f)
            .Felt(i % 2 == 0 ? "#b9828a" : Cream, .6f));
        var toy = new Toy().Part("hat", "", P(0, 0, 0), s);
        // The head's half height of .46 equals its distance below the hat's origin, so its top
        // reaches into the brim and no gap shows.
        var head = Egg(.5f, .46f, .38f, 30).Felt(sack, .9f).Add(Ball(.075f, 14).Move(0, -.02f, .4f).Paint(Cheek),
            Egg(.12f, .08f, .04f, 16).Move(.32f, -.1f, .29f).Mirror().Paint(Cheek));
        foreach (int x in new[] { -1, 1 }) head.Add(Tube(.022f, .022f, 8, 1, P(x * .1f, .13f, .37f), P(x * .18f, .06f, .38f),
            P(x * .26f, .06f, .36f), P(x * .33f, .13f, .3f)).Paint(Ink));
        // Hair in a fan from -95 to 95 degrees. Keep comes after Turn and so tests the final
        // position: only what is farther than .24 from the middle remains, which clears the face.
        // The straw at 0 degrees, for one, disappears entirely.
        for (int i = 0; i < 11; i++) head.Add(Limb(P(0, .36f, .3f),
            P(.02f * MathF.Sin(i * 2), .14f + .03f * MathF.Sin(i), .44f), .018f, .012f, 5).Turn((i - 5) * 19).Keep(static p =>
            MathF.Abs(p.X) > .24f).Felt(straw, .9f));
        toy.Part("head", "hat", P(0, -.46f, .06f), head)
            .Part("smile", "head", P(0, -.17f, .36f), Tube(.024f, .024f, 8, 1, P(-.26f, .06f, -.04f), P(-.14f, -.04f, .005f),
            P(0, -.075f, .02f), P(.14f, -.04f, .005f), P(.26f, .06f, -.04f)).Paint(Ink));
        // Stitches across the mouth. The squared term lifts the outer ones by .048, along the
        // curve of the smile, and as they belong to "smile" they wobble with it.
        for (int i = -2; i <= 2; i++) toy.On("smile", Limb(P(i * .09f, -.1f + .012f * i * i, .02f),
            P(i * .09f, -.03f + .012f * i * i, .02f), .01f, .01f, 5).Paint(Ink));
        // Cherries on wires, which nod.
        toy.Part("cherries", "hat", P(-.52f, .3f, -.05f));
        // The wires start at the part's origin, where they are stuck in the hat, so nodding bends
        // nothing loose. The middle point has .4 of the width but .7 of the height, which makes a
        // wire rise first and then lean out.
        foreach (var (x, y) in new[] { (-.2f, .46f), (.02f, .62f), (.2f, .42f) }) toy.On("cherries",
            Tube(.012f, .012f, 6, 1, P(0, 0, 0), P(x * .4f, y * .7f, 0), P(x, y, 0)).Paint(Pine),
            Ball(.075f, 14).Move(x, y - .05f, 0).Gloss("#b0525a", .2f),
            Egg(.09f, .02f, .04f, 10).Turn(0, 0, 30).Move(x * .5f + .07f, y * .8f, 0).Felt("#7fa06a"));
        // Nobody must shoot there.
        toy.On("hat", Explosives.Ban().Size(.68f).Move(0, -.02f, .28f));
        // Bees go round what hangs behind the melon.
        for (int i = 0; i < 7; i++)
        {
            // Angles from -114 to 114 degrees in steps of 38, turned into radians for MathF, with
            // radii of .62 and .72 by turns.
            float a = (i * 38 - 114) * Angles.Degree, r = .62f + .1f * (i % 2);
            // Sine gives x and cosine y, so angle 0 points straight up: the fourth bee is at (.04,
            // 1.58). The ring stays open at the bottom, towards the crown. The bees are part of
            // the hat and don't move by themselves.
            toy.On("hat", Egg(.075f, .055f, .055f, 12).Paint("#f4bd3c").Add(Egg(.025f, .058f, .058f, 10).Paint(Ink),
                Egg(.035f, .07f, .02f, 10).Turn(0, 0, 20).Move(0, .08f, 0).Paint(Snow)).Move(.04f + r * MathF.Sin(a),
                .86f + r * MathF.Cos(a), .1f));
        }
        // "3" is at .44, the top of the crown's profile; a change to that profile must be repeated
        // here.
        toy.Part("1", "hat", P(-.98f, -.99f, 0)).Part("2", "hat", P(.98f, -.99f, 0)).Part("3", "hat", P(0, .44f, 0));
        // A ladder at his side.
        var rungs = Limb(P(-.19f, -4.5f, .05f), P(-.15f, .9f, -.1f), .03f, .03f, 8).Mirror().Wood(Oak);
        // Eleven rungs from -2.8 to .6, measured from the ladder's own origin.
        for (int i = 0; i < 11; i++) rungs.Add(Limb(P(-.18f, -2.8f + i * .34f, 0), P(.18f, -2.8f + i * .34f, 0), .022f, .022f, 8)
            .Wood(Plank));
        // The step's board is lowered by half its thickness, so its top is at height 0 of "ladder"
        // and a friend placed at that origin stands on it.
        toy.Part("ladder", "hat", P(-2.02f, -1.78f, .12f), rungs, Box(.5f, .05f, .34f, .015f).Move(0, -.025f, .05f).Wood(Plank));
        // The gull carries a cherry of the same size and colour as those on the hat.
        return Troupe.Gull(toy, "gull", "hat", P(-1.2f, 1.6f, 0), Ball(.075f, 14).Move(.56f, -.06f, 0).Gloss("#b0525a", .2f));
    }
}
