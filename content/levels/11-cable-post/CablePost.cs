/*
 * Builds the figures and props for a set of postal scenes as solids put together from simple
 * shapes in code. Models pairs a name with a factory; the factory shapes and colours its solids,
 * then hangs them on a Toy as named parts, giving the parent's name and a position counted from
 * that parent. Parts with a bare number for a name mark places on the toy, and many of them carry
 * no solid. Calls in a chain act on what has been gathered so far, so the order of Size, Paint,
 * Mirror, Move and Add matters. The factories share no changing state, just the colour constants
 * and the Cables helpers.
 */
namespace Models;

/// <summary>Levels 101 to 105: the post office, and how letters get there.</summary>
public sealed class CablePost : Chapter
{
    /// <summary>
    /// Each read makes a new list, and it passes the factories themselves, not finished toys. The
    /// lambdas fix the flag where two entries share one method: "peeping-pirate" is Peeping(true),
    /// and "ink-postman-thin" is InkPostman(false).
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("post-stamp", Kind.Hanging, Stamp),
        new("letter-box", Kind.Hanging, LetterBox),
        new("express-post", Kind.Hanging, Express),
        new("finish-flag", Kind.Thing, FinishFlag),
        new("blow-post", Kind.Thing, BlowPost),
        new("fan-mail", Kind.Thing, FanMail),
        new("peeping-magician", Kind.Hanging, () => Peeping(false)),
        new("peeping-pirate", Kind.Hanging, () => Peeping(true)),
        new("mail-bag", Kind.Thing, MailBag),
        new("ink-postman-fat", Kind.Hanging, () => InkPostman(true)),
        new("ink-postman-thin", Kind.Hanging, () => InkPostman(false)),
        new("ticket-window", Kind.Thing, TicketWindow),
    ];

    /// <summary>
    /// Each of these colours serves two toys, so a change shows in both: Bag is the hare's satchel
    /// and the mail sack, Coat the stamp's legs and the postmen, Skin the peeping heads and the
    /// postmen.
    /// </summary>
    const string Bag = "#a9805a", Coat = "#4f6f8c", Skin = "#e8bf98";

    // ---------------------------------------------------------------- the stamp

    /// <summary>
    /// A rubber stamp with a stern face, in the middle of a round of letters. It comes down on a desk, and at times on its own foot. It
    /// carries "1" to "8", and is placed by the middle of the round.
    /// </summary>
    static Toy Stamp()
    {
        // half and radius go to Cables.Rope as well as to the discs and masts below, so the
        // supports stay with the rope when either is changed. desk is the height of the table's
        // upper face, from which the shoes and the bang are placed too.
        const float half = .98f, radius = 1.12f, desk = -2.42f;
        var masts = new Solid();
        for (int i = 0; i < 5; i++)
        {
            // Five discs go round the right end in steps of 45 degrees, .08 inside the radius: i =
            // 0 gives (.98, 1.04), i = 2 gives (2.02, 0) and i = 4 gives (.98, -1.04). The left
            // end comes from the Mirror call further down.
            float a = i * MathF.PI / 4, x = half + (radius - .08f) * MathF.Sin(a), y = (radius - .08f) * MathF.Cos(a);
            masts.Add(Disc(.075f, .07f, .015f, 18).Move(x, y, -.02f).Metal(Brass),
                Limb(P(x, y, -.08f), P(half + radius - .05f, y * .72f - .1f, -.14f), .022f, .03f, 6).Paint(Shade));
        }
        // The mast has to reach from .72 downwards because the struts from the discs end on it
        // between about .65 and -.85 (y * .72 - .1 for y = 1.04 and -1.04).
        masts.Add(Limb(P(half + radius - .05f, .72f, -.14f), P(half + radius - .05f, -5, -.14f), .045f, .06f, 10).Paint(Dark),
            Ball(.08f, 12).Move(half + radius - .05f, .78f, -.14f).Metal(Brass));
        // The board is .12 thick and centred .06 below desk, so its upper face is exactly at desk.
        // The dark pad on it ends .07 higher, at -2.35, which is where the stamp has to come down.
        var table = Box(2.7f, .12f, 1, .03f).Move(0, desk - .06f, -.6f).Wood(Plank)
            .Add(Box(1.5f, .08f, .74f, .03f).Move(0, desk + .03f, -.6f).Paint(Dark),
            Box(2.72f, .18f, .05f, .015f).Move(0, desk - .15f, -.12f).Paint(Shade),
            Limb(P(1.2f, desk, -.3f), P(1.2f, -7, -.3f), .07f, .08f, 8).Mirror().Wood(Oak));
        // Mirror is called here, once the discs, struts and mast are all in the solid, so the left
        // side gets the whole set. The table is symmetrical by itself and goes in as it is.
        var toy = Cables.Letters(new Toy().Part("rope", "", P(0, 0, 0), Cables.Rope(half, radius), masts.Mirror(), table), 8);

        // Size stands before Add, so it flattens the turned body alone; what is added later brings
        // its own proportions. The lowest plate ends at -1.985, which leaves about .37 to fall to
        // the pad at -2.35.
        var body = Lathe(34, .03f, (0, -1.62f), (.5f, -1.62f), (.46f, -1.46f), (.2f, -1.2f), (.19f, -.72f), (.32f, -.42f), (.62f, -.16f),
            (.74f, .2f), (.66f, .56f), (.4f, .8f), (0, .88f))
            .Size(1, 1, .72f).Paint("#dcae72").Add(Band(.2f, .27f, -1.12f, -1).Size(1, 1, .8f).Metal(Brass),
            Box(1.6f, .34f, .78f, .07f).Move(0, -1.75f, 0).Paint(Shade), Box(1.64f, .07f, .82f, .02f).Move(0, -1.62f, 0).Metal(Brass),
            Box(1.5f, .09f, .7f, .03f).Move(0, -1.94f, 0).Gloss("#7d4f62", .5f),
            Lathe(30, .02f, (0, .78f), (.52f, .78f), (.58f, .98f), (.5f, 1.06f), (0, 1.08f)).Size(1, 1, .74f).Felt(Dark),
            Egg(.44f, .03f, .2f, 22).Move(0, .8f, .34f).Gloss(Ink, .3f),
            Ringlet(.085f, .025f, 18, 6).Move(0, .93f, .42f).Metal(Brass));
        // A loop rather than Mirror, because the small highlight is shifted by +.025 on both eyes.
        // Mirrored, the two highlights would lie on opposite sides of their pupils.
        foreach (int x in new[] { -1, 1 })
            body.Add(Egg(.15f, .17f, .07f, 22).Move(x * .22f, .34f, .48f).Paint(Snow),
                Ball(.075f, 14).Size(1, 1.1f, .5f).Move(x * .19f, .3f, .54f).Paint(Ink),
                Ball(.022f, 8).Move(x * .19f + .025f, .34f, .58f).Paint(Snow),
                Ball(.1f, 14).Size(1, .7f, .35f).Move(x * .42f, .06f, .42f).Paint(Cheek));
        // The right half of the moustache. Its outline begins and ends on x = 0, at .07 and -.05,
        // so that the mirrored half joins it there without a gap.
        Vector2[] whisker = [new(0, .07f), new(.16f, .1f), new(.36f, -.02f), new(.43f, .08f), new(.4f, -.1f),
            new(.2f, -.13f), new(0, -.05f)];
        body.Add(Ball(.09f, 16).Move(0, .18f, .56f).Paint(Cheek),
            Cut(whisker, .08f, .025f, .04f).Mirror().Move(0, .03f, .54f).Paint(Walnut));
        toy.Part("stamp", "rope", P(0, 0, -.6f), body);
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            // The turn of x * 20 lowers the inner end of both brows, which makes the stern look.
            // Shoes and legs hang on "rope" and not on "stamp", so they stay on the desk when the
            // stamp moves, while the hips go with it. At rest a leg ends at -2.42 + .16 + .56 =
            // -1.70, just at the hip's -1.74. Keep cuts off the part of the shoe that would reach
            // below its sole, to -.03.
            toy.Part("brow" + side, "stamp", P(x * .22f, .54f, .52f),
                Limb(P(-.14f, 0, 0), P(.14f, 0, 0), .04f, .04f, 10).Turn(0, 0, x * 20).Paint(Walnut))
                .Part("shoe" + side, "rope", P(x * 1.02f, desk, -.52f), Egg(.19f, .12f, .3f, 18).Move(0, .09f, .12f).Keep(static p =>
                p.Y > -.01f).Gloss(Dark, .3f), Box(.3f, .04f, .52f, .02f).Move(0, .02f, .1f).Paint(Walnut))
                .Part("leg" + side, "shoe" + side, P(0, .16f, 0), Limb(P(0, 0, 0), P(0, .56f, 0), .07f, .07f, 10).Felt(Coat))
                .Part("hip" + side, "stamp", P(x * .92f, -1.74f, 0), Ball(.14f, 16).Paint(Shade));
        }
        // After the bang everything waits.
        toy.Part("stop", "rope", P(.3f, desk - .5f, .1f), Cables.Halt().Size(.9f))
            .Part("bang", "rope", P(0, desk + .3f, -.3f), Star(.42f, .05f).Turn(0, 0, 20).Move(.98f, 0, 0).Mirror().Glow(Sun));
        // The mouth is a part of its own under "stamp", so it follows the stamp's fall and can
        // still be moved or sized apart from the body.
        return toy.Part("mouth", "stamp", P(0, -.13f, .5f), Egg(.13f, .1f, .05f, 18).Paint("#6d3440"));
    }

    /// <summary>A box on a leg, with an umbrella for what stands on it. It is placed by its top.</summary>
    static Toy LetterBox()
    {
        // The lid is .06 thick and centred at -.03, so y = 0 is its upper face, on which things
        // stand. The box and leg lie below that, and the umbrella's stick rises behind to 1.18.
        var box = Box(.66f, .06f, .5f, .02f).Move(0, -.03f, 0).Paint(Dark).Add(Box(.58f, .64f, .42f, .06f).Move(0, -.38f, 0).Paint(Shade),
            Box(.36f, .05f, .03f, .01f).Move(0, -.2f, .21f).Paint(Ink),
            Box(.42f, .03f, .06f, .01f).Move(0, -.16f, .23f).Metal(Brass), Limb(P(0, -.68f, 0), P(0, -5, 0), .06f, .07f, 10).Wood(Oak),
            Eyes(.1f, .06f).Move(0, -.36f, .21f),
            Cables.Envelope().Size(.5f).Move(0, -.55f, .215f),
            Limb(P(.22f, -.4f, -.2f), P(.3f, 1.18f, -.24f), .018f, .018f, 8).Metal(Brass));
        var shade = new Solid();
        // Eight gores with their points at the origin, tilted by 118 degrees so that they slope
        // outwards and down, then spread in steps of 45 degrees. A gore is wide enough to overlap
        // its neighbours. As eight is even, the two colours alternate all the way round.
        for (int i = 0; i < 8; i++)
            shade.Add(Cut([new(0, 0), new(.23f, .5f), new(0, .56f), new(-.23f, .5f)], .02f, .004f, .02f).Turn(0, 118).Turn(i * 45)
                .Felt(i % 2 == 0 ? Cream : Pale));
        // The canopy was built round its own tip, so one Move sets it on the end of the stick at x
        // = .3. The finished Solid becomes the returned Toy by conversion, without named parts.
        return box.Add(shade.Move(.3f, 1.2f, -.24f), Ball(.03f, 8).Move(.3f, 1.23f, -.24f).Metal(Brass));
    }

    // ---------------------------------------------------------------- the hare and the tortoise

    /// <summary>
    /// Two ropes from edge to edge. A hare runs on the upper one with letters "1" and "2", and takes naps; a tortoise plods along the lower
    /// one with "3" to "5". They are placed by the middle between the ropes.
    /// </summary>
    static Toy Express()
    {
        const float high = .85f, low = -.85f;
        const string fur = "#c79f79", belly = "#efdcc0", shell = "#4f7a55", skin = "#a9b873";
        // The second argument of Range is a count: nineteen points from i = -9 to 9, so x runs
        // from -4.5 to 4.5. They share one y, which makes the rope straight as built.
        static Solid Sag(float y) => Tube(.022f, .022f, 6, 1, [.. Enumerable.Range(-9, 19).Select(i => P(i * .5f, y, 0))]).Paint(Dark);
        var hare = Egg(.36f, .23f, .2f, 24).Turn(0, 0, 14).Move(0, .42f, 0).Paint(fur)
            .Add(Egg(.26f, .14f, .14f, 18).Turn(0, 0, 14).Move(.05f, .35f, .09f).Paint(belly),
            Ball(.1f, 14).Move(-.38f, .42f, 0).Felt(Snow),
            Box(.26f, .22f, .08f, .03f).Turn(0, 0, 10).Move(-.08f, .4f, .2f).Felt(Bag),
            Limb(P(-.14f, .48f, .2f), P(.12f, .66f, .1f), .018f, .018f, 6).Felt(Walnut));
        // The head is drawn in profile, looking to the right, with a single eye on the side
        // towards the viewer. The eye's centre at (.05, .06) is also where the "lid" part is hung
        // below; move them together.
        var head = Ball(.22f, 24).Size(1.1f, 1, .95f).Paint(fur).Add(Egg(.12f, .09f, .12f, 16).Move(.17f, -.07f, .07f).Paint(belly),
            Ball(.035f, 10).Move(.28f, -.03f, .09f).Paint(Cheek),
            Egg(.075f, .095f, .04f, 16).Move(.05f, .06f, .18f).Paint(Snow), Ball(.042f, 12).Move(.075f, .055f, .21f).Paint(Ink),
            Ball(.045f, 10).Size(1, .7f, .5f).Move(-.03f, -.08f, .195f).Paint(Cheek),
            Box(.05f, .07f, .02f, .006f).Move(.2f, -.155f, .12f).Paint(Snow),
            Lathe(22, .01f, (0, 0), (.16f, 0), (.17f, .08f), (0, .1f)).Move(-.02f, .16f, 0).Felt(Dark),
            Box(.15f, .02f, .2f, .01f).Move(.15f, .17f, 0).Gloss(Ink, .3f));
        // The ear grows upwards from the origin, so a turn swings it about its root. Two are
        // needed at different angles, 20 and 34 degrees, hence the Copy below.
        var ear = Egg(.055f, .27f, .05f, 16).Move(0, .24f, 0).Paint(fur).Add(Egg(.03f, .2f, .02f, 12).Move(0, .24f, .045f).Paint(Cheek));
        // The leg hangs down from its joint at the origin, so turning the part makes it stride.
        // The lengths match the joints: .36 - .32 and .34 - .30 both put the paw .04 above the
        // rope. Paint comes after Add and so colours the paw too.
        static Solid Leg(string colour, float long1) => Limb(P(0, 0, 0), P(0, -long1, 0), .06f, .04f, 10)
            .Add(Egg(.11f, .045f, .06f, 12).Move(.05f, -long1, 0)).Paint(colour);
        // Head, legs and sleep signs hang on "hare", so moving that one part along the rope takes
        // them with it. The closed lid reaches z = .26 in the head's measure, just in front of the
        // pupil at .252, and so hides it.
        var toy = new Toy().Part("ropes", "", P(0, 0, 0), Sag(high), Sag(low)).Part("hare", "ropes", P(0, high, 0), hare)
            .Part("head", "hare", P(.36f, .66f, .02f), head)
            .Part("ears", "head", P(-.08f, .18f, 0), ear.Copy().Turn(0, 0, 20).Move(-.03f, 0, .06f),
            ear.Turn(0, 0, 34).Move(-.05f, 0, -.07f))
            .Part("lid", "head", P(.05f, .06f, .19f), Egg(.095f, .11f, .07f, 16).Paint(fur),
            Limb(P(-.06f, -.03f, .065f), P(.07f, -.03f, .065f), .013f, .013f, 6).Paint(Walnut))
            .Part("fore", "hare", P(.22f, .36f, .07f), Leg(fur, .32f)).Part("hind", "hare", P(-.2f, .34f, .07f), Leg(fur, .3f));
        Vector2[] z = [new(-.1f, .12f), new(.1f, .12f), new(.1f, .08f), new(-.03f, -.08f), new(.1f, -.08f), new(.1f, -.12f),
            new(-.1f, -.12f), new(-.1f, -.08f), new(.03f, .08f), new(-.1f, .08f)];
        toy.Part("sleep", "hare", P(.72f, 1, 0), Cut(z, .05f, .008f).Size(1.5f).Paint(Ink),
            Cut(z, .05f, .008f).Size(2.2f).Move(.36f, .3f, 0).Paint(Ink));

        var tortoise = Lathe(30, .03f, (0, .16f), (.42f, .16f), (.4f, .3f), (.26f, .46f), (0, .54f)).Size(1.08f, 1, .85f).Paint(shell)
            .Add(Lathe(30, .02f, (0, .1f), (.45f, .1f), (.47f, .19f), (0, .19f)).Size(1.08f, 1, .85f).Paint(belly));
        // The middle plate sits highest and furthest forward; the square of i lowers the outer two
        // by .06 and sets them back by .02, to follow the curve of the shell. Six sides make them
        // hexagons.
        for (int i = -1; i <= 1; i++) tortoise.Add(Disc(.1f, .03f, .01f, 6).Turn(0, -34)
            .Move(i * .24f, .35f - .06f * i * i, .26f - .02f * i * i).Paint("#86a874"));
        // Neck and head are painted before the eye, mouth and eyeglass are added, so those keep
        // their own colours. All is drawn from the root of the neck at the origin, about which the
        // head can nod.
        var wise = Limb(P(0, 0, 0), P(.16f, .14f, .02f), .07f, .075f, 12).Add(Egg(.16f, .14f, .13f, 20).Move(.22f, .2f, .03f)).Paint(skin)
            .Add(Egg(.05f, .06f, .03f, 14).Move(.24f, .24f, .14f).Paint(Snow),
            Ball(.028f, 10).Move(.255f, .235f, .165f).Paint(Ink), Tube(.009f, .009f, 6, 1, P(.22f, .12f, .145f),
            P(.28f, .11f, .14f), P(.34f, .15f, .1f)).Paint(Ink), Ball(.03f, 10).Size(1, .7f, .5f).Move(.18f, .15f, .15f).Paint(Cheek),
            Ringlet(.06f, .01f, 18, 5).Move(.245f, .24f, .165f).Metal(Brass));
        // Size enlarges the solids but not the positions, which are already in the larger measure.
        // The top of the head comes to (.2 + .14) * 1.25 = .425, so the hat at .39 sits firmly.
        // The hat's ribbon isn't enlarged: its radii of .125 to .145 are chosen for the crown
        // after scaling, about .1375.
        toy.Part("tortoise", "ropes", P(0, low, 0), tortoise.Size(1.25f)).Part("wise", "tortoise", P(.52f, .25f, 0), wise.Size(1.25f))
            .Part("hat", "wise", P(.25f, .39f, .02f), Lathe(24, .01f, (0, 0), (.17f, 0), (.175f, .025f), (.11f, .03f), (.105f, .12f),
            (.06f, .16f), (0, .165f)).Felt(Dark).Size(1.25f), Band(.125f, .145f, .04f, .08f).Felt(Plank));
        foreach (var (name, x) in new[] { ("paw1", .3f), ("paw2", -.28f) }) toy.Part(name, "tortoise", P(x, .16f, .17f),
            Limb(P(0, 0, 0), P(0, -.12f, 0), .07f, .08f, 10).Paint(skin));
        // Letters 1 and 2 go to the hare, 3 to 5 to the tortoise, whose count starts again through
        // i - 2. They trail to the left, behind the runners: x is -.96, -1.68 and, for "5", -2.40.
        for (int i = 1; i <= 5; i++) Cables.Letter(toy, $"{i}", i < 3 ? "hare" : "tortoise", P(-.24f - .72f * (i < 3 ? i : i - 2), 0, 0));
        return toy;
    }

    /// <summary>Black and white, on a long pole.</summary>
    static Toy FinishFlag()
    {
        var cloth = new Solid();
        // Twenty-four squares of .2, laid edge to edge, in dark and light by the parity of i + k.
        // The depth depends on the column alone, so the cloth is rippled along its length and each
        // column stays upright.
        for (int i = 0; i < 6; i++)
            for (int k = 0; k < 4; k++) cloth.Add(Box(.2f, .2f, .02f, .004f)
                .Move(.12f + i * .2f, 1.9f + k * .2f, .05f * MathF.Sin(i * 1.1f)).Felt((i + k) % 2 == 0 ? Dark : Cream));
        // The sway grows with the distance from the pole: next to nothing at x = .02, about .06 at
        // the free edge at 1.22. That keeps the cloth fastened to the pole.
        return Limb(P(0, 0, 0), P(0, 2.75f, 0), .035f, .03f, 10).Wood(Oak).Add(Ball(.06f, 12).Move(0, 2.78f, 0).Metal(Brass),
            cloth.Sways(p => .05f * p.X), Lathe(20, .02f, (0, 0), (.24f, 0), (.18f, .1f), (0, .1f)).Paint(Dark));
    }

    // ---------------------------------------------------------------- the blown post

    /// <summary>Where the tube is, from the postmaster's mouth, 0, to its end, 1.</summary>
    static Vector3 Tubes(float u) => P(1.42f * MathF.Sin(u * MathF.Tau * 1.42f) - .42f * (1 - u), 1.1f + 2.15f * u,
        .12f * MathF.Cos(u * MathF.Tau * 1.42f));

    /// <summary>
    /// A postmaster of brass blows into a tube that winds up over the stage and has five mouths, "1" to "5", from below. He stands on the
    /// ground.
    /// </summary>
    static Toy BlowPost()
    {
        // Sixty-one samples, so that i / 60f includes both ends. Tubes gives the centre line, and
        // the mouths and bulges use it as well, so a change of the curve takes them along.
        var tube = Tube(.17f, .17f, 14, .5f, [.. Enumerable.Range(0, 61).Select(static i => Tubes(i / 60f))]).Gloss(Shade, .3f);
        float[] mouths = [.18f, .36f, .54f, .72f, 1];
        var toy = new Toy().Part("post", "", P(0, 0, 0), tube);
        // Index yields the position with the value; i starts at 0, hence the i + 1 in the name.
        // The last value, 1, is the open end of the tube.
        foreach (var (i, u) in mouths.Index())
        {
            var at = Tubes(u);
            toy.On("post", Lathe(26, .015f, (0, -.02f), (.15f, -.02f), (.17f, .14f), (.36f, .36f),
                (.33f, .36f), (.14f, .2f), (0, .2f)).Move(at).Metal(Brass), Band(.15f, .2f, .04f, .12f).Move(at).Paint(Cream));
            // A place without a solid, above the funnel. For "1", u = .18 gives a height of 1.1 +
            // 2.15 * .18 = 1.487, and the place is at about 1.79.
            toy.Part($"{i + 1}", "post", at + P(0, .3f, .1f));
        }
        foreach (int x in new[] { -1, 1 })
            toy.On("post", Limb(P(x * 1.95f, 0, -.25f), P(x * 1.95f, 3.5f, -.25f), .05f, .04f, 10).Paint(Dark),
                Ball(.08f, 14).Move(x * 1.95f, 3.55f, -.25f).Metal(Brass));
        foreach (float y in new[] { 1.5f, 2.25f, 3 }) toy.On("post",
            Limb(P(-1.95f, y, -.25f), P(1.95f, y, -.25f), .025f, .025f, 8).Paint(Pale));

        var man = Lathe(32, .04f, (0, .1f), (.36f, .1f), (.46f, .34f), (.42f, .66f), (.22f, .84f), (0, .86f)).Size(1, 1, .85f)
            .Metal(Brass, .25f).Add(
            Lathe(18, .02f, (0, 0), (.13f, 0), (.12f, .16f), (0, .16f)).Move(.18f, 0, 0).Mirror().Paint(Dark),
            Band(.42f, .475f, .32f, .4f).Size(1, 1, .86f).Felt(Dark));
        // Each button is .12 higher and .045 further back than the one before, as the belly
        // recedes: (.46, .39), (.58, .345), (.70, .30).
        for (int i = 0; i < 3; i++) man.Add(Ball(.035f, 10).Move(0, .46f + i * .12f, .39f - i * .045f).Paint(Cream));
        foreach (int x in new[] { -1, 1 }) man.Add(Tube(.075f, .06f, 10, 1, P(x * .34f, .7f, .05f),
            P(x * .52f, .62f, .2f), P(x * .4f, .5f, .4f)).Metal("#c98f3a", .3f), Ball(.08f, 12).Move(x * .38f, .5f, .42f).Paint(Cream));
        toy.Part("man", "post", P(-.95f, 0, .1f), man);
        // The blowpipe has to meet the tube. Its end at (.56, -.02, .08), added to the head's
        // place and the man's, comes to (-.39, 1.10, .20), close to Tubes(0) at (-.42, 1.1, .12).
        // Moving man, head or curve alone would part them.
        var head = Ball(.33f, 28).Metal("#eab95c", .3f).Add(Ball(.06f, 14).Move(.1f, -.02f, .34f).Metal("#d98a4a", .3f),
            Lathe(28, .02f, (0, .2f), (.3f, .2f), (.35f, .36f), (0, .4f)).Felt(Dark),
            Egg(.2f, .025f, .16f, 18).Move(.06f, .21f, .24f).Gloss(Ink, .3f),
            Ringlet(.05f, .018f, 16, 6).Move(.04f, .3f, .33f).Metal(Brass),
            Tube(.05f, .09f, 10, .5f, P(.2f, -.1f, .2f), P(.36f, -.12f, .16f), P(.56f, -.02f, .08f)).Gloss(Shade, .3f));
        // The eyes lie at .05 - .11 and .05 + .11, since the face is turned a little to the right;
        // Mirror would centre them on x = 0.
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.075f, .09f, .04f, 16).Move(.05f + x * .11f, .08f, .3f).Paint(Snow),
                Ball(.042f, 12).Move(.075f + x * .11f, .075f, .33f).Paint(Ink));
        // The "blush" is a red shell .015 larger than the head. Keep ends it at .19, just below
        // the cap's edge at .2, so the cap stays dark when the shell is shown.
        toy.Part("head", "man", P(0, 1.12f, .02f), head).Part("cheeks", "head", P(.05f, -.1f, .17f),
            Ball(.15f, 20).Move(.17f, 0, .02f).Mirror().Metal("#eeb765", .22f))
            .Part("blush", "head", P(0, 0, 0), Ball(.345f, 28).Keep(static p => p.Y < .19f).Metal("#d9624a", .25f),
            Ball(.165f, 20).Move(.17f, -.1f, .2f).Mirror().Metal("#cf4f3a", .25f));
        // Both bulges start at the mouth end of the tube, one inside the other, until they are
        // moved along it. They are much wider than the tube's radius of .17, so they enclose it.
        for (int i = 1; i <= 2; i++) toy.Part($"bulge{i}", "post", Tubes(0), Bulge());
        return toy;
    }

    /// <summary>What is on its way through the tube wonders where it will come out.</summary>
    static Solid Bulge() => Egg(.42f, .36f, .34f, 26).Gloss("#e8694a", .3f)
        .Add(Eyes(.13f, .11f).Move(0, .08f, .3f), Egg(.06f, .07f, .04f, 14).Move(0, -.12f, .32f).Paint("#6d3440"));

    // ---------------------------------------------------------------- fan mail

    /// <summary>
    /// A mountain of letters. Somebody looks out of it at "1" to "5", from below, where its brink is, and there is a place on top, "6". It stands on the ground.
    /// </summary>
    static Toy FanMail()
    {
        var toy = new Toy().Part("mail", "", P(0, 0, 0));
        (float Half, float Top, float Z)[] steps = [(2.1f, .9f, .7f), (1.55f, 1.75f, .2f), (.95f, 2.6f, -.3f)];
        string[] papers = [Cream, "#f3e3c6", "#e6eef0", "#f0d9c9", "#dfe6d3"];
        // Runs on through all three steps, so the sines and remainders below don't repeat from one
        // step to the next. Nothing is random: the same mountain comes out each time.
        int n = 0;
        foreach (var (half, top, z) in steps)
        {
            // The outline starts with the two lower corners, right then left, and goes back over
            // the brink from left to right. The brink is at top in the middle (i = 7) and .95
            // lower at both ends, give or take a ripple of .05.
            List<Vector2> line = [new(half, -.2f), new(-half, -.2f)];
            for (int i = 0; i <= 14; i++) line.Add(new(-half + i * half / 7, top - .95f * MathF.Pow(MathF.Abs(i / 7f - 1), 2.6f) + .05f
                * MathF.Sin(i * 2.7f)));
            toy.On("mail", Cut(line, .1f, .01f).Move(0, 0, z).Paint("#cbb58f"));
            // Letters cover the upper 1.1 of a step. For the lowest step that would begin at -.2,
            // under the ground, so the loop starts at .12 there; the others start at .65 and 1.5.
            float from = top - 1.1f;
            for (float y = Math.Max(.12f, from); y < top - .08f; y += .22f)
                for (float x = -half; x <= half; x += .41f)
                {
                    // Counted before the test below, so a skipped letter still uses up a number.
                    // The number sets the tilt, between -35 and 34 degrees: for n = 1 it is 53 -
                    // 35 = 18.
                    n++;
                    float sx = x + .12f * MathF.Sin(n * 1.9f), brink = top - .95f * MathF.Pow(MathF.Abs(sx / half), 2.6f);
                    // Leaves out letters whose centre isn't at least .02 below the brink at their
                    // shifted x. In the lowest row, y = .12, that ends the letters at about 1.93
                    // of the step's half width of 2.1.
                    if (y > brink - .02f) continue;
                    toy.On("mail", Detail.Far(.4f, () => Cables.Envelope(papers[n * 7 % 5])).Turn(0, -14, n * 53 % 70 - 35).Move(sx, y, z
                        + .09f + .04f * MathF.Sin(n * 2.3f)));
                }
        }
        toy.On("mail", Box(1, .06f, .6f, .02f).Move(0, 2.62f, -.55f).Paint(Cream),
            Lathe(20, .05f, (0, 0), (.9f, 0), (.7f, 2.58f), (0, 2.58f)).Move(0, 0, -.9f).Paint("#cbb58f"));
        (float X, int Step)[] who = [(-1.2f, 0), (1.05f, 0), (-.62f, 1), (.75f, 1), (0, 0)];
        // The height repeats the formula of the brink, plus .1, and z is .1 behind the step's
        // board, so whoever is placed here looks over the edge from behind. For (-1.2, 0) that
        // gives .9 - .22 + .1 = .78. Change the exponent or the .95 in all three spots together.
        foreach (var (i, (x, step)) in who.Index())
            toy.Part($"{i + 1}", "mail", P(x, steps[step].Top - .95f * MathF.Pow(MathF.Abs(x / steps[step].Half), 2.6f)
                + .1f, steps[step].Z - .1f));
        return toy.Part("6", "mail", P(0, 2.66f, -.5f));
    }

    /// <summary>Hat, eyes and fingers of somebody who stands behind the brink by which he is placed.</summary>
    static Toy Peeping(bool pirate)
    {
        // y = 0 is the brink: the eyes lie above it at .11, and the head reaches down to -.18,
        // behind what he peeps over.
        var head = Egg(.2f, .24f, .17f, 22).Move(0, .06f, 0).Paint(Skin)
            .Add(Egg(.055f, .07f, .03f, 14).Move(.08f, .11f, .155f).Mirror().Paint(Snow),
            Ball(.033f, 10).Move(.072f, .105f, .18f).Mirror().Paint(Ink));
        // Three fingers at either side, .30, .36 and .42 from the middle, in front of the face so
        // that they seem to grip the edge. The pirate's are bare, the other's white.
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) head.Add(Egg(.03f, .055f, .035f, 10).Move(x * (.3f + i * .06f), .02f, .19f)
                .Paint(pirate ? Skin : Snow));
        if (pirate)
        {
            Vector2[] hat = [new(-.36f, .24f), new(.36f, .24f), new(.4f, .4f), new(.2f, .5f), new(0, .62f), new(-.2f, .5f), new(-.4f, .4f)];
            // The patch is larger than the white of the left eye and lies in front of it. The
            // yellow trim follows the upper points of the hat's outline, so the two lists of
            // points belong together.
            head.Add(Cut(hat, .26f, .06f, .06f).Felt(Ink), Ball(.06f, 14).Size(1, 1, .5f).Move(0, .42f, .14f).Paint(Snow),
                Limb(P(-.09f, .32f, .14f), P(.09f, .36f, .14f), .016f, .016f, 6).Mirror().Paint(Snow),
                Egg(.07f, .08f, .03f, 14).Move(-.08f, .11f, .17f).Paint(Ink), Tube(.03f, .03f, 8, .5f, P(-.4f, .4f, .13f),
                P(-.2f, .49f, .13f), P(0, .6f, .13f), P(.2f, .49f, .13f), P(.4f, .4f, .13f)).Paint(Sun));
        }
        else
            head.Add(Lathe(30, .015f, (0, .22f), (.34f, .22f), (.35f, .26f), (.2f, .28f), (.19f, .5f),
                (.23f, .72f), (0, .72f)).Size(1, 1, .8f).Felt(Plum), Band(.19f, .215f, .28f, .37f).Size(1, 1, .8f).Felt(Sun));
        return new Toy().Part("head", "", P(0, 0, 0), head);
    }

    /// <summary>A sack on the ground whose flap lifts; somebody sits in it at "1". Letters drop in from above.</summary>
    static Toy MailBag()
    {
        // The profile goes up the outside to .94 and comes back on the inside, down to .6 in the
        // middle. That gives the sack a real opening instead of a closed top.
        var sack = Lathe(30, .05f, (0, 0), (.46f, 0), (.56f, .3f), (.5f, .7f), (.42f, .84f), (.5f, .94f), (.44f, .94f),
            (.36f, .82f), (0, .6f)).Size(1, 1, .8f).Felt(Bag).Add(
            Band(.4f, .45f, .78f, .86f).Size(1, 1, .8f).Felt(Cream), Cables.Envelope().Size(.8f).Move(0, .42f, .45f));
        // "1" lies at .2, low inside the sack, so that a sitter is partly hidden by it; "post"
        // waits at 3, above the opening, as the letter that drops.
        return new Toy().Part("sack", "", P(0, 0, 0), sack).Part("1", "sack", P(0, .2f, 0))
            .Part("post", "sack", P(0, 3, 0), Cables.Envelope().Size(.8f));
    }

    // ---------------------------------------------------------------- the postmen with the ink

    /// <summary>
    /// He walks on the spot on his pedestal, with a yoke from which bottles hang: "1" to "3" for the fat one, "1" and "2" for the thin one.
    /// "badge" is on his chest. He is placed by his soles.
    /// </summary>
    static Toy InkPostman(bool fat)
    {
        // hip and shoulder are heights above the soles, half is half the length of the yoke. The
        // limbs, ropes and hands below are worked out from them.
        float hip = fat ? .42f : 1.05f, shoulder = fat ? 1.3f : 2.1f, half = fat ? 1.42f : .82f;
        var stand = Lathe(30, .03f, (0, -5), (fat ? .6f : .34f, -5), (fat ? .7f : .42f, -.2f), (fat ? .78f : .5f, -.16f),
            (fat ? .78f : .5f, 0), (0, 0)).Paint(Pale).Add(Band(fat ? .72f : .44f, fat ? .81f : .53f, -.13f, -.04f).Paint(Cream),
            Fittings.Pace(fat).Size(fat ? 1.25f : 1).Move(fat ? .18f : 0, fat ? -.72f : -.62f, fat ? .76f : .5f));
        var body = fat ? Ball(.66f, 34).Size(1, .92f, .85f).Move(0, .42f, 0).Felt(Coat)
            .Add(Band(.6f, .67f, .28f, .38f).Size(1.01f, 1, .87f).Felt(Walnut),
            Box(.14f, .12f, .04f, .02f).Move(0, .33f, .575f).Metal(Brass))
            : Lathe(22, .04f, (0, -.05f), (.17f, -.05f), (.2f, .4f), (.17f, 1), (0, 1.06f)).Felt(Coat)
            .Add(Band(.17f, .21f, .12f, .19f).Felt(Walnut), Box(.08f, .08f, .03f, .01f).Move(0, .155f, .2f).Metal(Brass));
        // Parts on "body" count from the hip, so the shoulder has to be turned into that measure:
        // 1.3 - .42 = .88 for the fat one, 2.1 - 1.05 = 1.05 for the thin one.
        float up = shoulder - hip, front = fat ? .52f : .22f;
        for (int i = 0; i < 2; i++) body.Add(Ball(.03f, 8).Move(fat ? .3f : .07f, .5f + i * .16f, fat ? .5f : .2f).Metal(Brass));
        var yoke = Limb(P(-half, 0, 0), P(half, 0, 0), .045f, .045f, 10).Wood(Oak)
            .Add(Ball(.06f, 12).Move(half, 0, 0).Mirror().Metal(Brass));
        var head = (fat ? Egg(.3f, .25f, .26f, 26) : Egg(.17f, .27f, .17f, 24)).Paint(Skin);
        // wide narrows cap and face for the thin head, and face is the depth at which the features
        // sit, just inside the head's own .26 or .17. They have to change with the two eggs above.
        float wide = fat ? 1 : .66f, face = fat ? .25f : .165f;
        head.Add(Face(.2f * wide).Move(0, .06f, face), Ball(.055f, 12).Move(0, -.02f, face + .03f).Paint(Cheek),
            Lathe(26, .02f, (0, .14f), (.28f * wide, .14f), (.33f * wide, .3f), (0, .34f)).Felt(Dark),
            Egg(.22f * wide, .022f, .14f, 18).Move(0, .15f, face - .02f).Gloss(Ink, .3f),
            Ringlet(.05f, .016f, 16, 6).Move(0, .235f, .3f * wide).Metal(Brass));
        if (!fat) head.Add(Cut([new(0, .02f), new(.14f, .05f), new(.2f, -.02f), new(.08f, -.03f), new(0, -.01f)], .03f, .008f, .01f)
            .Mirror().Move(0, -.085f, face + .015f).Paint(Walnut));
        // Head and yoke hang on the body and follow its movement; the legs are hung on "stand"
        // further down, so the body can bob without lifting the feet.
        var toy = new Toy().Part("stand", "", P(0, 0, 0), stand).Part("body", "stand", P(0, hip, 0), body)
            .Part("head", "body", P(0, up + (fat ? .16f : .3f), .02f), head)
            .Part("yoke", "body", P(0, up, -.05f), yoke);
        int count = fat ? 3 : 2;
        for (int i = 0; i < count; i++)
        {
            // The tables need an entry for each of the fat one's three ropes. The thin one gets x
            // = -.74 and .74 from i = 0 and 1. These points lie within the yoke's half length of
            // 1.42 or .82.
            float x = fat ? new[] { -1.36f, -.98f, 1.34f }[i] : (i * 2 - 1) * .74f, rope = fat ? new[] { .75f, .5f, .82f }[i] : .2f;
            // The rope starts at its own origin on the yoke, so that a turn swings plate and
            // bottle with it. The place is .46 below the rope's end, at the plate: for the fat
            // one's "1" that is .75 + .46 = 1.21 below the yoke.
            toy.Part($"rope{i + 1}", "yoke", P(x, 0, 0), Limb(P(0, 0, 0), P(0, -rope, 0), .012f, .012f, 6).Paint(Cream),
                Lid(.15f, .03f, 20).Move(0, -rope - .46f, 0).Paint(Pale),
                Box(.28f, .44f, .02f, .01f).Move(0, -rope - .24f, -.13f).Paint("#2c4560"),
                Limb(P(0, -rope, 0), P(.14f, -rope - .47f, 0), .009f, .009f, 5).Mirror().Paint(Cream)).Part($"{i + 1}", $"rope{i + 1}",
                P(0, -rope - .46f, 0));
        }
        foreach (int x in new[] { -1, 1 })
        {
            string side = x < 0 ? "1" : "2";
            float leg = hip - .06f, out1 = fat ? .24f : .1f;
            toy.Part("leg" + side, "stand", P(x * out1, hip, 0), Limb(P(0, 0, 0), P(0, .1f - leg, 0), fat ? .13f : .07f, fat ? .11f
                : .055f, 12).Felt(Dark), Egg(.1f, .07f, .17f, 14).Move(0, .07f - leg, .07f).Gloss(Walnut, .3f));
            float reach = fat ? .42f : .46f;
            // With reach, the hand comes out near the height of the yoke: .88 - .14 + .42 * .42 =
            // .92 for the fat one, against .88. So he seems to hold it.
            toy.Part("arm" + side, "body", P(x * (fat ? .5f : .2f), up - .14f, .04f),
                Limb(P(0, 0, 0), P(x * reach * .7f, reach * .38f, .04f), fat ? .1f : .055f, fat ? .08f : .05f, 12).Felt(Coat),
                Ball(fat ? .1f : .07f, 12).Move(x * reach * .76f, reach * .42f, .04f).Paint(Skin));
        }
        // On adds the letter to the arm that is already there, so it moves with the right hand.
        // The badge's depth uses front, to lie ahead of a round belly as well as a flat chest.
        return toy.On("arm2", Box(.2f, .16f, .03f, .01f).Turn(0, 0, 20).Move(fat ? .36f : .38f, fat ? .2f : .22f, .1f).Felt(Snow))
            .Part("badge", "body", P(fat ? 0 : 0, fat ? .62f : .66f, front + .06f));
    }

    /// <summary>A booth with a window out of which somebody may lean to the left. It stands on the ground.</summary>
    static Toy TicketWindow()
    {
        // The front wall is at z = -.2 + .35 = .15. Window, sill, bars and envelope take their
        // depths from that and stand out in front of it; a deeper booth would swallow them.
        var booth = Box(1.1f, 3, .7f, .04f).Move(0, 1.5f, -.2f).Paint(Shade)
            .Add(Box(1.3f, .12f, .95f, .03f).Move(0, 3.05f, -.15f).Paint(Dark),
            Box(1.24f, .08f, .8f, .02f).Move(0, .04f, -.18f).Paint(Dark),
            Box(.8f, 1, .04f, .02f).Move(0, 1.95f, .15f).Paint(Ink), Box(.94f, .07f, .2f, .02f).Move(0, 1.42f, .22f).Wood(Oak),
            Box(.06f, 1.05f, .06f, .015f).Move(.42f, 1.95f, .17f).Mirror().Metal(Brass),
            Cables.Envelope().Size(1.3f).Move(0, .85f, .165f));
        // Seven flaps, .18 wide and .18 apart, so they touch and run from -.63 to .63 under the
        // roof's edge. For negative odd i the remainder is -1, which still differs from 0, so the
        // colours alternate.
        for (int i = -3; i <= 3; i++) booth.Add(Cut([new(-.09f, 0), new(.09f, 0), new(.09f, -.2f),
            new(0, -.27f), new(-.09f, -.2f)], .03f, .008f, .03f).Move(i * .18f, 3, .32f).Felt(i % 2 == 0 ? Cream : Pale));
        return booth;
    }
}
