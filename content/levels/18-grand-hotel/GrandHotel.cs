/*
 * Builds the props and figures of a set of puzzle scenes out of simple solids, and offers them
 * through Models as named entries with a factory each. A rigid prop comes back as a Solid, while
 * one with moving pieces comes back as a Toy, whose named parts hang on a parent and are placed
 * relative to it. A part that has a name but no shape is a mount, a spot where something else can
 * be put. Add, Part and On change the object they are called on, so their result is often dropped.
 * A colour call covers what has been joined so far, so pieces of different colours are painted
 * before Add, and pieces that share one after it. The front of a model faces +z.
 */
namespace Models;

/// <summary>Levels 171 to 175: a hotel whose guests should be asleep.</summary>
public sealed class GrandHotel : Chapter
{
    /// <summary>
    /// Each read builds a new list, but the shapes behind it are made only when a factory runs.
    /// Builders that return a Toy are passed by name, and those that return a Solid are wrapped in
    /// a lambda, because a lambda's result may go through an implicit conversion of its own type
    /// while a method group's may not. In the flame, the pale core is set .04 forward and is .05
    /// deep, so it comes out at .09, in front of the orange shell's .07.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("alarm-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Alarm(), .95f), (Placards.Arrow(), .7f),
            (Placards.Door(Placards.Somebody(Ink, hair: Ink)).Put(Placards.Sight(Placards.RedPen), 0, 0, 1.1f), 1))) { Finest = .56f },
        new("tray-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Placards.Vase(), .8f), (Placards.Question(), .6f),
            (Placards.Plate("#3f7fc4"), .9f))) { Finest = .56f },
        new("vase-sign", Kind.Thing, () => Placards.HeldByHare(.85f, (Placards.Shards(), .9f), (Placards.Arrow(), .7f),
            (Placards.Door(Placards.Somebody("#c9573f", waves: true)), .9f))) { Finest = .56f },
        new("hotel-front", Kind.Thing, Front) { Look = Look.Night },
        new("hotel-candle", Kind.Hanging, () => Candle()),
        new("hotel-flame", Kind.Hanging,
            () => Egg(.1f, .2f, .07f, 12).Move(0, .17f, 0).Glow("#ff9a3c")
            .Add(Egg(.055f, .11f, .05f, 12).Move(0, .12f, .04f).Glow("#fff9c8"))),
        new("hotel-nightcap", Kind.Hanging, () => Nightcap(.2f)),
        new("hotel-fridge", Kind.Thing, Fridge),
        new("hotel-boards", Kind.Hanging, () => Boards()),
        new("hotel-bunk", Kind.Hanging, () => Bunk()),
        new("hotel-sleeper", Kind.Thing, Sleeper),
        new("hotel-door", Kind.Thing, Revolver),
        new("hotel-bear", Kind.Thing, Doorman),
        new("hotel-desk", Kind.Thing, () => Desk()),
        new("hotel-suitcase", Kind.Thing, () => Suitcase()),
        new("friend-shadow", Kind.Thing, Shadow) { Look = Look.Night, Open = Person.Open },
    ];

    /// <summary>On a board: an alarm clock that rings.</summary>
    static Solid Alarm()
    {
        // The cream face is .02 thicker than the red case, so it stands out of it instead of
        // sharing its surface. The long hand points up and the short one to the right, which reads
        // three o'clock.
        var s = Disc(.27f, .06f, .01f, 32).Paint(Placards.RedPen).Add(Disc(.2f, .08f, .01f, 30).Paint(Cream),
            Placards.Line(.022f, Ink, (0, .13f), (0, 0), (.09f, 0)).Move(0, 0, .03f),
            Disc(.1f, .05f, .01f, 20).Move(.19f, .27f, 0).Mirror().Paint("#e0a020"));
        // Three slanting strokes beside the clock stand for the noise. Each is moved out to x .36
        // first and mirrored afterwards, which puts its twin on the other side.
        foreach (float y in new[] { .08f, .26f, .42f }) s.Add(Placards.Line(.028f, Ink, (.36f, y), (.46f, y + .05f)).Mirror());
        // With the strokes the drawing reaches from -.27 to .47, so lowering it by .08 brings it
        // nearly to the middle of its board, from -.35 to .39.
        return s.Move(0, -.08f, 0);
    }

    /// <summary>The friend before a bright window; only her plume tells who she is.</summary>
    static Toy Shadow()
    {
        var toy = Friend.Warrior();
        // The colour goes on the finished body, so that one dull near-black replaces the colours
        // it came with and leaves just the outline to know her by.
        toy.Body.Paint("#0d111c", roughness: .8f);
        return toy;
    }

    // ---------------------------------------------------------------- the house

    /// <summary>The front of a house that sleeps below a nightcap of snow. It stands on the ground, 22 wide, with a wall for windows.</summary>
    static Toy Front()
    {
        // Lengths named in the summaries are five times those in the code: this front is 2 * 2.24
        // = 4.48 wide, which gives about 22, and the refrigerator's 1.72 gives 8.6. Here z is the
        // plane of the wall, and everything fixed to the front is offset from it.
        const float half = 2.24f, eaves = 3.3f, top = 4.42f, z = -.33f;
        const string wall = "#56688f", beam = "#3b4868", snow = "#f4f7ff";
        // The wall is 4.3 high around a middle of 1.15, so it runs from -1, below the ground, up
        // to the eaves at 3.3. The gable starts .02 lower than the eaves, so the two overlap and
        // no seam shows.
        var s = Box(2 * half, eaves + 1, .12f, .02f).Move(0, (eaves - 1) / 2, z).Paint(wall)
            .Add(Cut([new(-half, eaves - .02f), new(half, eaves - .02f), new(.5f, top), new(-.5f, top)], .12f, .02f).Move(0, 0, z)
            .Paint(wall));
        // The beams are sunk a little into the wall, whose face is at z + .06. These horizontal
        // ones come out to z + .095 and the upright ones below to z + .086, so where they cross,
        // their faces do not lie in one plane and flicker.
        foreach (float y in new[] { .66f, 1.98f, eaves - .06f }) s.Add(Box(2 * half + .04f, .09f, .05f, .015f).Move(0, y, z + .07f)
            .Paint(beam));
        foreach (float x in new[] { 1.56f, half - .05f }) s.Add(Box(.08f, eaves, .04f, .012f).Move(x, eaves / 2, z + .066f).Mirror()
            .Paint(beam));
        // Roof edges with snow, and a gutter.
        s.Add(Tube(.1f, .1f, 10, 1, P(half + .16f, eaves - .1f, .1f), P(.46f, top + .05f, .1f)).Mirror().Paint(beam),
            Tube(.12f, .14f, 12, 1, P(half + .12f, eaves + .03f, .08f), P(1.3f, eaves + .64f, .08f), P(.5f, top + .15f, .08f)).Mirror()
            .Felt(snow, .5f),
            Box(2 * half + .3f, .07f, .12f, .03f).Move(0, eaves - .2f, .02f).Metal(Steel));
        // The house rules: long candles, not short ones.
        var rules = Box(1.5f, .56f, .05f, .02f).Paint(beam).Add(Box(1.44f, .5f, .07f, .02f).Paint("#fff3d0"),
            Box(.09f, .3f, .1f, .01f).Move(-.56f, -.06f, 0).Add(Box(.09f, .09f, .1f, .01f).Move(.18f, -.165f, 0)).Paint(Ink),
            Egg(.045f, .07f, .03f, 12).Move(-.56f, .16f, .04f).Add(Egg(.045f, .07f, .03f, 12).Move(.18f, -.05f, .04f)).Paint("#f08a24"),
            Limb(P(-.38f, -.02f, .05f), P(-.28f, -.14f, .05f), .035f, .035f, 8)
            .Add(Limb(P(-.28f, -.14f, .05f), P(-.08f, .14f, .05f), .035f, .035f, 8)).Paint("#2f9a46"),
            Limb(P(.36f, -.13f, .05f), P(.62f, .13f, .05f), .035f, .035f, 8)
            .Add(Limb(P(.36f, .13f, .05f), P(.62f, -.13f, .05f), .035f, .035f, 8)).Paint("#d8402c"));
        // Both candles on the sign stand on the same line: -.06 - .15 and -.165 - .045 are both
        // -.21. Each flame sits .07 above its own candle, so a change of length must move the
        // flame too. The sign stands well before the house, and its lower edge, at .46, hides the
        // tops of the posts, which end at .5.
        s.Add(rules.Move(0, .74f, 1.2f), Limb(P(.6f, .5f, 1.17f), P(.6f, 0, 1.17f), .04f, .04f, 8).Mirror().Wood(Oak));
        // Its face: asleep, and snoring.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.27f, .23f, .08f, 22).Move(x * .42f, 3.83f, z + .07f).Paint("#c3d0ee"),
                Tube(.034f, .034f, 8, 1, P(x * .42f - .24f, 3.8f, z + .15f), P(x * .42f - .12f, 3.69f, z + .17f),
                P(x * .42f + .12f, 3.69f, z + .17f), P(x * .42f + .24f, 3.8f, z + .15f)).Paint(Ink),
                Egg(.15f, .09f, .05f, 14).Move(x * .82f, 3.56f, z + .08f).Paint(Cheek));
        s.Add(Egg(.13f, .1f, .14f, 16).Move(0, 3.66f, z + .12f).Paint(Cheek),
            Ball(.085f, 14).Size(1.1f, 1, .5f).Move(0, 3.44f, z + .08f).Paint(Ink));
        // The cap, whose tip hangs down at the right.
        var cap = Lathe(34, .05f, (0, 0), (.74f, 0), (.78f, .12f), (.72f, .22f), (0, .24f)).Felt(snow, .7f)
            .Add(Tube(.66f, .1f, 22, .6f, P(0, .14f, 0), P(.06f, .42f, 0), P(.3f, .66f, .02f), P(.72f, .72f, .04f),
            P(1.06f, .5f, .06f), P(1.2f, .2f, .08f)).Felt("#d3ddf6", .5f),
                Ball(.17f, 18).Move(1.22f, .02f, .1f).Felt(snow, .8f));
        // The cap is flattened in depth and tilted about its own origin before it is moved; moved
        // first, it would swing away from the roof. Its rim lies .04 below the top of the gable
        // and is .78 in radius against the gable's .5, so it covers the flat edge.
        s.Add(cap.Size(1, 1, .62f).Turn(0, 0, 4).Move(0, top - .04f, -.05f));
        // Somebody dances under the roof.
        var toy = new Toy().Part("house", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            // On adds to the part that exists already, so the windows stay fixed to the house. The
            // lit pane lies slightly before its frame, which therefore shows only as a border.
            toy.On("house", Box(.44f, .36f, .04f, .012f).Move(x * 1.24f, 3.69f, z + .06f).Paint(beam),
                Box(.36f, .28f, .03f, .006f).Move(x * 1.24f, 3.69f, z + .075f).Glow("#ffb44e"));
            // Each window needs a Solid of its own, since the feet become a separate part there.
            var feet = new Solid();
            foreach (float at in new[] { -.09f, .05f }) feet.Add(Limb(P(at, .2f, 0), P(at, .05f, 0), .022f, .02f, 8).Paint("#141a28"),
                Egg(.05f, .025f, .02f, 10).Move(at + .02f, .03f, 0).Paint("#141a28"));
            // The feet are parts and not a piece of the wall, so they can be moved by name. Their
            // origin, at 3.56, is just above the pane's lower edge at 3.55, and they stand before
            // the pane, dark against its light. The left window holds feet1.
            toy.Part(x < 0 ? "feet1" : "feet2", "house", P(x * 1.24f, 3.56f, z + .11f), feet);
        }
        return toy;
    }

    /// <summary>A candle as long as it lasts: it burns down to its holder.</summary>
    static Solid Candle() => Lathe(14, .01f, (0, 0), (.1f, 0), (.1f, 1), (0, 1)).Glow("#fff3d0");

    /// <summary>It fits on a head of that radius.</summary>
    internal static Solid Nightcap(float radius) => Band(radius * .9f, radius * 1.12f, -.02f, .06f).Felt(Snow, .6f)
        .Add(Tube(radius, .03f, 14, .5f, P(0, 0, 0), P(.02f, .14f, 0), P(.12f, .26f, -.02f), P(.26f, .22f, -.04f), P(.3f, .1f, -.04f))
        .Felt("#8fa9dd", .5f),
            Ball(.06f, 12).Move(.31f, .04f, -.04f).Felt(Snow, .8f));

    // ---------------------------------------------------------------- the kitchen

    /// <summary>
    /// An old refrigerator with a frosty beard, on a cupboard. Whoever stands in it, on "1", is black before its light while both leaves of
    /// its door are open. It is placed by that floor, and its top is 8.6 higher.
    /// </summary>
    static Toy Fridge()
    {
        // The origin is the floor inside, at y 0. The opening goes up to door, the closed block
        // with the face fills the space from there to top, and the cupboard hangs below, down to
        // -5.1.
        const float half = .5f, door = 1.02f, top = 1.72f;
        const string coat = "#c4dcd6", dark = "#86a8a4", frost = "#eef6fc";
        var s = Box(2 * half - .1f, door, .03f, .01f).Move(0, door / 2, -.36f).Glow("#ffe7a6")
            .Add(Box(.06f, door + .06f, .74f, .02f).Move(half - .01f, door / 2, 0).Mirror().Paint(coat),
                Box(2 * half + .04f, .08f, .78f, .025f).Move(0, -.04f, 0).Paint(dark),
                Box(2 * half + .04f, top - door, .78f, .09f).Move(0, (top + door) / 2, 0).Paint(coat),
                Box(2 * half - .06f, .03f, .1f, .01f).Move(0, .52f, -.32f).Metal(Tin),
                Box(2 * half, 5, .7f, .03f).Move(0, -2.6f, 0).Paint("#6f6b98"),
                Box(2 * half + .06f, .05f, .74f, .015f).Move(0, -.12f, 0).Wood(Walnut));
        // The drawers are .44 apart and .38 high, which leaves a gap of .06 between them. They
        // cover just the upper part of the cupboard.
        foreach (float y in new[] { -.42f, -.86f, -1.3f })
            s.Add(Box(2 * half - .14f, .38f, .04f, .03f).Move(0, y, .35f).Paint("#837fae"),
                Tube(.02f, .02f, 6, 1, P(-.12f, y + .06f, .4f), P(.12f, y + .06f, .4f)).Metal(Brass));
        // The face sits on the block above the opening. The longest tuft of the beard, in the
        // middle, ends at 1.23 - .17 = 1.06, while the leaves of the door end at 1.01, so they can
        // swing below it. Longer frost would get in their way.
        s.Add(Eyes(.17f, .1f).Move(0, 1.54f, .4f), Egg(.075f, .06f, .07f, 14).Move(0, 1.41f, .42f).Paint(Cheek),
            Egg(.08f, .05f, .03f, 12).Move(.37f, 1.42f, .39f).Mirror().Paint(Cheek));
        // Moustache and beard of frost.
        for (int i = -3; i <= 3; i++) s.Add(Egg(.09f, .17f - MathF.Abs(i) * .024f, .06f, 16)
            .Move(i * .095f, 1.23f + MathF.Abs(i) * .022f, .4f - MathF.Abs(i) * .004f).Felt(frost, .5f));
        foreach (int x in new[] { -1, 1 })
            s.Add(Tube(.075f, .025f, 12, 1, P(x * .03f, 1.33f, .45f), P(x * .17f, 1.3f, .46f), P(x * .31f, 1.34f, .44f),
                P(x * .37f, 1.42f, .42f)).Felt(Snow, .3f));
        // The mount "1" has no shape. It lies at z -.08, between the glowing back wall at -.36 and
        // the door at .4, so whoever is put there is seen against the light.
        var toy = new Toy().Part("fridge", "", P(0, 0, 0), s).Part("1", "fridge", P(0, 0, -.08f));
        // Each leaf has its origin on its outer edge and its shape shifted towards the middle, so
        // that turning the part swings it like a door on a hinge. A leaf reaches from .003 to .491
        // from that hinge, which leaves a slit of .018 between the two when they are closed.
        foreach (var (name, x) in new[] { ("left", -1), ("right", 1) })
            toy.Part(name, "fridge", P(x * half, 0, .4f),
                Box(half - .012f, door - .02f, .07f, .03f).Move(-x * (half / 2 - .003f), door / 2, 0).Paint(coat)
                .Add(Tube(.022f, .022f, 8, 1, P(-x * (half - .08f), .36f, .07f), P(-x * (half - .08f), .7f, .07f)).Metal(Brass)));
        return toy;
    }

    // ---------------------------------------------------------------- the bunk beds

    /// <summary>
    /// A bed with a lampshade, which stands on the one below: "1" sits up before its light and lies down behind its board, "2" is the place for a
    /// clock. It is placed by its mattress.
    /// </summary>
    static Solid Bunk()
    {
        // The distance from one bed to the next is storey. The back panel is exactly that high,
        // from -.1 to 1.14, so the panels of beds stacked 1.24 apart meet without a gap or an
        // overlap.
        const float half = 1.02f, storey = 1.24f;
        const string wood = "#7c8fae", quilt = "#5f6f9c";
        var s = Box(2 * half, .1f, 1, .02f).Move(0, -.06f, -.05f).Paint("#55678a")
            .Add(Box(2 * half - .12f, .07f, .86f, .03f).Move(0, -.02f, -.05f).Felt("#c8d2e8", .4f),
            Box(2 * half, .3f, .06f, .02f).Move(0, .12f, .48f).Paint(wood),
            Box(2 * half - .14f, .2f, .03f, .012f).Move(0, .12f, .505f).Felt(quilt, .6f),
            Box(2 * half, storey, .05f, .01f).Move(0, storey / 2 - .1f, -.6f).Paint("#3c4a68"));
        for (int i = -3; i <= 3; i++) s.Add(Box(.018f, .2f, .012f, .004f).Move(i * .27f, .12f, .52f).Felt("#8394bf"));
        // The lowest one stands on what the others hide in the bed below.
        foreach (float z in new[] { .46f, -.52f }) s.Add(Box(.09f, 2 * storey - .1f, .09f, .02f).Move(half - .03f, -.06f, z).Mirror()
            .Paint(wood));
        // The shade with its two rims keeps to the left, up to x .22, and the walnut box starts at
        // .43, so what stands on the box, at y .19, does not cover the light.
        s.Add(Cut([new(-.5f, 0), new(.5f, 0), new(.34f, .78f), new(-.34f, .78f)], .05f, .015f).Move(-.3f, .24f, -.53f).Glow("#ffb44e"),
            Box(1.04f, .04f, .08f, .012f).Move(-.3f, .24f, -.51f).Paint(Walnut),
            Box(.72f, .04f, .08f, .012f).Move(-.3f, 1.02f, -.51f).Paint(Walnut),
            Box(.5f, .2f, .5f, .02f).Move(.68f, .09f, .12f).Wood(Walnut));
        return s;
    }

    /// <summary>The ceiling above the beds, with a first crack in it. It is placed by its top.</summary>
    static Solid Boards()
    {
        var s = Box(4.3f, .12f, 1.1f, .02f).Move(0, -.06f, -.05f).Paint("#7c8fae")
            .Add(Box(4.36f, .16f, .05f, .015f).Move(0, -.07f, .51f).Paint("#a9b9d6"));
        // The points lie at z .54, and the front strip ends at .535, so the thin dark limbs are
        // half sunk in its face. Their heights, -.02 to -.12, stay within the strip.
        Vector3[] crack = [P(-.5f, -.02f, .54f), P(-.3f, -.1f, .54f), P(-.12f, -.03f, .54f), P(.08f, -.12f, .54f),
            P(.3f, -.04f, .54f), P(.44f, -.11f, .54f)];
        // Each limb joins a point to the one before it, hence the start at 1: six points give five
        // pieces.
        for (int i = 1; i < crack.Length; i++) s.Add(Limb(crack[i - 1], crack[i], .011f, .011f, 6).Paint(Ink));
        return s;
    }

    /// <summary>A penguin in a nightcap, whom every clock wakes.</summary>
    static Toy Sleeper()
    {
        // The beak is turned as an upright cone and then tipped forward. The nightcap is sized for
        // the place where it sits: at y .66 the body is about .16 in radius, and a cap for .19 has
        // a band of .171 inside, so it goes round without cutting in.
        var body = Egg(.26f, .38f, .24f, 24).Move(0, .36f, 0).Felt("#34405e", .5f)
            .Add(Egg(.2f, .3f, .12f, 20).Move(0, .3f, .15f).Felt(Snow, .4f),
            Eyes(.09f, .07f).Move(0, .55f, .2f),
            Lathe(12, .01f, (0, 0), (.06f, 0), (0, .13f)).Turn(0, 90).Move(0, .46f, .22f).Paint("#e0a24a"),
            Nightcap(.19f).Move(0, .66f, 0));
        var toy = new Toy().Part("sleeper", "", P(0, 0, 0), body);
        // The figure looks towards +z, so its right side is at negative x. The origin of a wing is
        // the shoulder, and the wing hangs below it, so a turn lifts it from there.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "wingR" : "wingL", "sleeper", P(x * .24f, .5f, 0),
            Egg(.06f, .2f, .1f, 14).Move(x * .03f, -.16f, .02f).Felt("#34405e", .5f));
        return toy;
    }

    // ---------------------------------------------------------------- the entrance

    const float Round = .95f, Tall = 1.5f;

    /// <summary>A revolving door: guests on "1" to "3" come round in it, and only the front is open. It stands on the ground.</summary>
    static Toy Revolver()
    {
        const string wood = "#6b80a6", trim = "#a9b9d6";
        // The plinth goes down to -.6, with its upper face at y 0 as the floor. The short brass
        // post runs from 1.78 to 1.9, and so joins the roof, which ends at 1.8, to the round sign,
        // whose lower edge is at 1.82.
        var s = Lathe(48, .02f, (0, -.6f), (Round + .12f, -.6f), (Round + .12f, 0), (0, 0)).Paint("#5a6c90")
            .Add(Lathe(48, .03f, (0, Tall), (Round + .1f, Tall), (Round + .16f, Tall + .1f), (Round + .1f, Tall + .24f), (0, Tall + .3f))
            .Paint(wood),
                Band(Round + .1f, Round + .17f, Tall + .01f, Tall + .06f).Metal(Brass), RoundAgain().Move(0, Tall + .82f, 0),
                Limb(P(0, Tall + .28f, 0), P(0, Tall + .4f, 0), .03f, .03f, 8).Metal(Brass));
        // Each lamp is moved out to the rim and then turned about the axis, which spreads seven of
        // them over an arc from -66 to 66 degrees.
        for (int i = -3; i <= 3; i++) s.Add(Ball(.045f, 10).Move(0, Tall + .15f, Round + .17f).Turn(i * 22).Glow(Lamp));
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 7; i++)
            {
                // Angles count from the front. The panels stand at 50 to 129.8 degrees on either
                // side, so none is near 0, where guests are seen.
                float a = side * (50 + i * 13.3f);
                // Seen from the axis a panel takes up about 14.4 degrees, more than the step of
                // 13.3, so neighbours overlap and no light comes through. Wider steps would need
                // wider panels.
                s.Add(Box(.24f, Tall, .05f, .01f).Move(0, Tall / 2, Round).Turn(a).Paint(i % 2 == 0 ? wood : "#60749a"));
                // The first panel's front edge is near 43 degrees, and this post at 44 covers it.
                if (i == 0) s.Add(Box(.06f, Tall, .09f, .015f).Move(0, Tall / 2, Round + .01f).Turn(a - side * 6).Paint(trim));
            }
        var leaves = Limb(P(0, 0, 0), P(0, Tall, 0), .05f, .05f, 10).Metal(Brass);
        // The leaves stand at 60, 180 and 300 degrees. Each reaches .89 from the axis, while the
        // inner face of the panels is at .925, so the rotor turns freely. The glowing pane is
        // thicker than its leaf and so shows on both sides.
        for (int i = 0; i < 3; i++)
            leaves.Add(Box(.05f, Tall - .04f, Round - .08f, .012f).Move(0, Tall / 2, (Round - .04f) / 2).Turn(60 + i * 120)
                .Paint("#8b6f86"),
                Box(.07f, Tall * .5f, Round - .4f, .012f).Move(0, Tall * .6f, (Round - .04f) / 2).Turn(60 + i * 120).Glow("#f0b768"));
        var toy = new Toy().Part("house", "", P(0, 0, 0), s).Part("rotor", "house", P(0, 0, 0), leaves);
        // The mounts hang on the rotor, so that they travel with it. They stand at 0, 120 and 240
        // degrees, midway between the leaves. Sine gives x and cosine gives z, so "1" starts at
        // the front, and "2" is at about (.485, -.28).
        for (int i = 0; i < 3; i++)
        {
            float a = i * 120 * Angles.Degree;
            toy.Part($"{i + 1}", "rotor", P(.56f * MathF.Sin(a), .01f, .56f * MathF.Cos(a)));
        }
        return toy;
    }

    /// <summary>A sign that says: round once more.</summary>
    static Solid RoundAgain()
    {
        // The arc has fifteen points, from 40 to 320 degrees. With sine for x and cosine for y the
        // angle starts at the top and runs clockwise, leaving the gap at the top for the
        // arrowhead.
        var arrow = Tube(.07f, .07f, 8, 1, [.. Enumerable.Range(0, 15).Select(static i => (40 + i * 20) * Angles.Degree)
            .Select(static a => P(.3f * MathF.Sin(a), .3f * MathF.Cos(a), .09f))]);
        // The arrowhead is drawn pointing up, then tipped by 68 degrees to the right, so that it
        // carries on from the arc's end at about (-.19, .23). It joins the arc before Glow, which
        // lights both alike.
        return Disc(.5f, .08f, .02f, 36).Paint("#3c4a68").Add(Ringlet(.5f, .04f, 36, 8).Metal(Brass),
            arrow.Add(Cut([new(-.17f, 0), new(.17f, 0), new(0, .24f)], .08f, .01f).Turn(0, 0, -68).Move(-.13f, .3f, .09f)).Glow("#ffd36b"));
    }

    /// <summary>
    /// A large bear in livery, who was a patient once: one ear is still in plaster. He looks to and fro; behind his hat, on "1", is room for a
    /// disc. He stands on the ground.
    /// </summary>
    static Toy Doorman()
    {
        const string fur = "#9a7458", pale = "#c9a886", coat = "#86607c", plaster = "#f3f0e8";
        // The belt is a round band squeezed to .84 in depth, close to the belly's own .5 to .6, so
        // it fits the front as well as the sides.
        var body = Trunk(.95f, (.3f, .42f, .36f), (.6f, .6f, .5f), (1.1f, .62f, .5f), (1.55f, .46f, .38f), (1.75f, .3f, .28f))
            .Felt(coat, .5f)
            .Add(Box(.05f, 1.1f, .05f, .015f).Move(0, 1, .5f).Paint(Cream), Band(.57f, .64f, .68f, .76f).Size(1, 1, .84f).Paint("#5f4159"));
        foreach (int x in new[] { -1, 1 })
        {
            // The buttons follow the curve of the belly: it is fullest at the second one, at 1.1,
            // and the others are set back by .02 for each step away from it.
            for (int i = 0; i < 4; i++) body.Add(Ball(.045f, 10).Move(x * .16f, .9f + i * .2f, .5f - MathF.Abs(i - 1) * .02f).Metal(Brass));
            body.Add(Egg(.2f, .09f, .2f, 16).Move(x * .5f, 1.6f, 0).Metal(Brass),
                Limb(P(x * .25f, .4f, 0), P(x * .27f, .1f, .02f), .2f, .2f, 14).Felt("#5f4159", .5f),
                Egg(.24f, .13f, .32f, 18).Move(x * .28f, .1f, .1f).Felt(fur, .7f));
        }
        // The head is built around its own middle, so that turning its part makes it look to and
        // fro in place. The two strips on the plastered ear cross at a right angle, and the second
        // lies .002 further out to keep their faces apart.
        var head = Egg(.5f, .44f, .42f, 28).Felt(fur, .7f).Add(Egg(.24f, .18f, .2f, 20).Move(0, -.1f, .36f).Felt(pale, .5f),
            Egg(.08f, .06f, .05f, 14).Move(0, -.02f, .55f).Paint(Ink),
            Eyes(.17f, .085f).Move(0, .1f, .38f), Smile(.1f, .05f, .014f).Move(0, -.13f, .56f),
            Ball(.15f, 16).Move(-.4f, .36f, -.02f).Felt(fur, .7f), Ball(.17f, 16).Move(.4f, .36f, -.02f).Paint(plaster),
            Box(.16f, .045f, .02f, .008f).Turn(0, 0, 35).Move(.4f, .38f, .15f).Paint("#d8a79b"),
            Box(.16f, .045f, .02f, .008f).Turn(0, 0, -55).Move(.4f, .38f, .152f).Paint("#d8a79b"),
            Lathe(30, .02f, (0, .34f), (.3f, .34f), (.34f, .68f), (0, .7f)).Felt(coat, .4f), Band(.29f, .335f, .34f, .44f).Metal(Brass),
            Cut([new(-.26f, 0), new(.26f, 0), new(.18f, -.1f), new(-.18f, -.1f)], .05f, .015f).Turn(0, 60).Move(0, .35f, .34f).Paint(Ink));
        // The head's lower end, at 2.02 - .44 = 1.58, is sunk into the trunk, so no gap opens at
        // the neck when it turns.
        var toy = new Toy().Part("bear", "", P(0, 0, 0), body).Part("head", "bear", P(0, 2.02f, .04f), head);
        // An arm's origin is its shoulder, with sleeve, cuff and paw all below it, so turning the
        // part swings the whole arm.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "armR" : "armL", "bear", P(x * .5f, 1.48f, 0), Tube(.17f, .15f, 12, 1, P(0, 0, 0), P(x * .2f, -.34f, .06f),
                P(x * .12f, -.72f, .22f)).Felt(coat, .5f), Band(.13f, .18f, -.05f, .05f).Move(x * .12f, -.68f, .2f).Metal(Brass),
                Egg(.15f, .15f, .14f, 14).Move(x * .1f, -.82f, .26f).Paint(plaster));
        // The mount belongs to the head and not to the body, so a disc put there follows each
        // look. It is higher than the hat's top at .7, and far enough back to be partly hidden by
        // it.
        return toy.Part("1", "head", P(.22f, .86f, -.34f));
    }

    /// <summary>Somebody's luggage, with a sticker of every harbour. It is placed by its top.</summary>
    static Solid Suitcase() => Box(1.1f, .5f, .5f, .05f).Move(0, -.25f, 0).Paint("#a3876f")
        .Add(Box(.08f, .52f, .52f, .015f).Move(.34f, -.25f, 0).Mirror().Wood(Walnut),
        Box(1.12f, .03f, .52f, .01f).Move(0, -.17f, 0).Paint("#7d6552"),
        Disc(.09f, .012f, .004f, 16).Move(-.14f, -.32f, .252f).Paint("#c9d6e6"),
        Box(.2f, .12f, .012f, .004f).Turn(0, 0, 12).Move(.12f, -.36f, .252f).Paint("#d8b6bd"),
        Box(.8f, 3, .36f, .03f).Move(0, -2, 0).Paint("#5a6c90"));

    /// <summary>A reception with a rack for keys, 16 wide: its desk is placed on the ground, its ledge is 15 high.</summary>
    static Solid Desk()
    {
        const float half = 1.6f;
        // The back board stands on y 0 and is 3 high. The ledge is .08 thick around 2.96, so its
        // upper face is level with the board's end, the height at which things are set down.
        var s = Box(2 * half, 3, .1f, .02f).Move(0, 1.5f, -.1f).Paint("#5a6c90")
            .Add(Box(2 * half + .12f, .08f, .5f, .02f).Move(0, 2.96f, .06f).Wood(Walnut),
            Box(2 * half + .04f, .1f, .16f, .02f).Move(0, 1.5f, -.02f).Paint("#a9b9d6"));
        // Five rows of eleven pigeonholes fill the space between the rail and the ledge. A hole
        // stays empty where (i * 3 + row * 5) % 4 is 0: in row 0 at -4, 0 and 4, in row 1 at -3, 1
        // and 5. The pattern is thus the same on each build, and negative columns work too, since
        // a remainder of 0 has no sign. An empty Solid fills the place of the missing key, as both
        // branches must give one.
        for (int row = 0; row < 5; row++)
            for (int i = -5; i <= 5; i++)
                s.Add(Box(.2f, .2f, .05f, .012f).Move(i * .28f, 1.74f + row * .25f, -.04f).Paint("#3c4a68"),
                    (i * 3 + row * 5) % 4 == 0 ? new Solid() : Box(.04f, .1f, .03f, .008f).Move(i * .28f, 1.73f + row * .25f, 0)
                        .Metal(Brass));
        return s;
    }
}
