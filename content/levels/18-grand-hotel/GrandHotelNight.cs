/*
 * Supplies a hotel chapter's props as a list of named entries, each holding a builder that models
 * its prop from simple shapes when it is called. Builders returning a Solid give one rigid shape,
 * and those returning a Toy give a tree of named parts, where each part has its own pivot,
 * measured from its parent. Faces look along +z, y points up, and y 0 is usually the floor, a
 * threshold or a hook. Nothing mutable is shared: the builders have just the corridor constants in
 * common, which also size the separate open door. Several summaries give sizes five times as large
 * as the numbers in code, so the ballroom's sill is 1.2 here and 6 there.
 */
namespace Models;

/// <summary>Levels 176 to 180: luggage, complaints, thunder, sheep, and a ceiling that comes down.</summary>
public sealed class GrandHotelNight : Chapter
{
    /// <summary>
    /// Each read builds a new list, but nothing is modelled until an entry's builder runs. Corridor
    /// and Room return a Solid and are wrapped in lambdas, while methods returning a Toy are passed
    /// by name. A lambda's result may pass through an implicit conversion and a method group's may
    /// not, so keep that form for new Solid builders. The two entries that set Open are the two
    /// figures that Guest builds on Person.Skeleton.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("hat-sign", Kind.Thing, () => Placards.HeldChoice(Meets(isAbove: false), Meets(isAbove: true), 1.3f)) { Finest = .56f },
        new("gap-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Woolly(), .68f), (Woolly(), .68f), (Woolly(), .68f),
            (Placards.Sight(), .95f))) { Finest = .56f },
        new("dark-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Placards.Door(Placards.Somebody("#10131c", hair: "#10131c")), .8f),
            (Placards.Arrow().Size(.8f, .8f, 1), .7f),
            (Placards.Door(new(), "#27314f").Put(Placards.Sight("#ffc93c"), 0, 0, 1.1f), .95f))) { Finest = .56f },
        new("hotel-kangaroo", Kind.Hanging, Kangaroo),
        new("hotel-star", Kind.Hanging, () => Star(.2f, .09f).Gloss("#ffc02a", .15f).Add(Star(.11f, .11f).Gloss("#ffe08a", .15f))),
        new("hotel-corridor", Kind.Thing, () => Corridor()),
        new("hotel-owl", Kind.Thing, Owl),
        new("hotel-room", Kind.Hanging, () => Room()),
        new("hotel-ballroom", Kind.Thing, Ballroom),
        new("hotel-sheep", Kind.Hanging, Sheep),
        new("hotel-sleepless", Kind.Thing, () => Detail.Far(.5f, Sleepless)),
        new("hotel-sleepwalker", Kind.Thing, Sleepwalker) { Open = Person.Open },
        new("hotel-guest", Kind.Thing, LateGuest) { Open = Person.Open },
        new("hotel-ceiling", Kind.Hanging, Ceiling),
        new("hotel-tea", Kind.Hanging, Tea),
    ];

    // ---------------------------------------------------------------- luggage

    /// <summary>On a board: a shot that takes a vase and a hat, since the one hangs above the other; or the vase alone.</summary>
    static Solid Meets(bool isAbove)
    {
        // The person stands at .2 under the vase in the good case. In the bad case he moves out to
        // .34, which leaves room for the vase at -.3 on the other side.
        float x = isAbove ? .2f : .34f;
        // The hat is added after Size, so the .72 shrinks the person and leaves the hat at the
        // measures written here. Paint follows the inner Add, so one call inks both crown and
        // brim.
        var s = Placards.Somebody("#7a4a8c").Size(.72f, .72f, 1).Move(x, -.14f, 0)
            .Add(Box(.2f, .15f, .1f, .01f).Move(x, .07f, 0).Add(Box(.32f, .05f, .12f, .01f).Move(x, -.01f, 0)).Paint(Ink));
        // The green ring is centred at y .15 with radius .36 and spans -.21 to .51, which takes in
        // the hat at .07 and the vase at .3. The red one is centred on the vase alone, and its
        // radius of .25 stops well short of the person at .34.
        return isAbove ? s.Put(Placards.Vase("#d8402c"), x, .3f, .5f).Put(Ringlet(.36f, .035f, 40, 8).Paint(Placards.GreenPen), x, .15f)
            : s.Put(Placards.Vase("#d8402c"), -.3f, -.2f, .5f).Put(Ringlet(.25f, .035f, 36, 8).Paint(Placards.RedPen), -.3f, -.2f);
    }

    /// <summary>On a board: a sheep.</summary>
    static Solid Woolly() => Egg(.27f, .19f, .04f, 20).Move(-.03f, .02f, .03f).Paint("#b9c3d6")
        .Add(Disc(.11f, .1f, .01f, 20).Move(.2f, .1f, 0).Paint(Ink), Placards.Line(.035f, Ink, (-.16f, -.14f), (-.16f, -.3f)),
        Placards.Line(.035f, Ink, (.08f, -.14f), (.08f, -.3f)));

    /// <summary>
    /// A kangaroo in a porter's cap with a trunk on each arm, "1" and "2". Little things look out of its pouch, "3", and its tail carries a tray,
    /// "4". It is placed by its carpet, 24 wide.
    /// </summary>
    static Toy Kangaroo()
    {
        const string fur = "#b98a66", pale = "#e3c6a4", coat = "#86607c";
        // The board is .08 thick and sunk by .04, so its top lies at y 0, the height at which the
        // porter is attached.
        var road = Box(5, .08f, .8f, .02f).Move(0, -.04f, 0).Wood(Walnut)
            .Add(Box(4.96f, .014f, .56f, .004f).Move(0, .003f, 0).Felt("#56658c", .6f),
            Box(5.04f, .14f, .04f, .012f).Move(0, -.05f, .41f).Paint("#7f93b3"),
            Limb(P(1.9f, -.06f, -.1f), P(1.9f, -5, -.1f), .07f, .08f, 8).Mirror().Wood(Walnut));
        // Keep cuts the pouch while it is still centred on its own origin, so p.Y is a local
        // height. Moving it by .62 afterwards puts the rim at .12 + .62 = .74, where the hem tube
        // runs between .73 and .78. Change one and the other must follow, or the hem floats.
        var body = Trunk(1, (.2f, .3f, .3f), (.45f, .52f, .46f), (.8f, .48f, .42f), (1.25f, .3f, .28f), (1.6f, .2f, .2f)).Felt(fur, .7f)
            .Add(Egg(.36f, .44f, .12f, 22).Move(0, .72f, .34f).Felt(pale, .6f),
            Egg(.4f, .27f, .24f, 24).Keep(p => p.Y < .12f).Move(0, .62f, .4f).Felt("#caa27c", .7f),
            Tube(.04f, .04f, 8, 1, P(-.37f, .78f, .42f), P(-.2f, .74f, .62f), P(0, .73f, .66f), P(.2f, .74f, .62f), P(.37f, .78f, .42f))
            .Felt("#9a6f4e", .6f),
                Cut([new(-.22f, 1.62f), new(.22f, 1.62f), new(.3f, 1.1f), new(-.3f, 1.1f)], .5f, .08f, .04f).Move(0, -.02f, .02f)
                .Felt(coat, .5f));
        // Buttons at 1.18, 1.32 and 1.46 stay within the coat, which runs from 1.08 to 1.6. Mirror
        // comes after Move, since a button still at x 0 would have its copy in the same place.
        for (int i = 0; i < 3; i++) body.Add(Ball(.03f, 8).Move(-.09f, 1.18f + i * .14f, .28f).Mirror().Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            body.Add(Egg(.2f, .3f, .28f, 18).Move(x * .38f, .34f, .04f).Felt(fur, .7f),
                Egg(.13f, .08f, .36f, 16).Move(x * .36f, .07f, .24f).Felt(pale, .6f));
        var head = Egg(.24f, .25f, .24f, 24).Felt(fur, .7f).Add(Egg(.14f, .12f, .18f, 18).Move(0, -.08f, .22f).Felt(pale, .5f),
            Egg(.06f, .045f, .04f, 12).Move(0, -.03f, .4f).Paint(Ink),
            Eyes(.105f, .07f).Move(0, .07f, .2f), Smile(.08f, .04f, .011f).Move(0, -.12f, .39f),
            Lathe(24, .015f, (0, .18f), (.17f, .18f), (.18f, .36f), (0, .37f)).Felt(coat, .4f), Band(.16f, .185f, .18f, .24f).Metal(Brass));
        // The ears are placed by hand on both sides because their lean has to change sign with x:
        // -x * 24 spreads the tips apart. The pink inner ear repeats the turn and sits slightly
        // farther forward, or the fur would swallow it.
        foreach (int x in new[] { -1, 1 }) head.Add(Egg(.065f, .22f, .05f, 14).Turn(0, 0, -x * 24).Move(x * .24f, .32f, -.04f)
            .Felt(fur, .7f), Egg(.035f, .15f, .03f, 12).Turn(0, 0, -x * 24).Move(x * .245f, .32f, -.005f).Felt("#e0a899", .5f));
        // The porter hangs on the road, and the head, arms, trunks, tail and little one hang on
        // the porter, so moving the road carries the whole group.
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("porter", "road", P(0, 0, 0), body)
            .Part("head", "porter", P(0, 1.82f, .06f), head);
        // The figure faces the player, so its right arm is at negative x: "1" goes with armR at x
        // -1, and "2" with armL at x 1. A trunk is a child of the porter and not of the arm, so
        // turning an arm leaves the trunk where it is. The box rises from 0 to .4 and its straps
        // to .41, which is where the empty part "1" or "2" marks the standing place.
        foreach (var (name, x) in new[] { ("1", -1), ("2", 1) })
            toy.Part(name == "1" ? "armR" : "armL", "porter", P(x * .26f, 1.38f, .08f), Tube(.09f, .06f, 10, 1, P(0, 0, 0),
                P(x * .22f, -.3f, .16f), P(x * .56f, -.34f, .26f)).Felt(coat, .5f), Egg(.08f, .05f, .08f, 12).Move(x * .62f, -.33f,
                .26f).Felt(pale))
                .Part($"trunk{name}", "porter", P(x * .98f, 1.08f, .3f), Box(.96f, .4f, .5f, .04f).Move(0, .2f, 0).Paint("#8195b8")
                    .Add(Box(.07f, .42f, .52f, .012f).Move(.28f, .2f, 0).Mirror().Wood(Walnut),
                    Box(.12f, .06f, .03f, .01f).Move(0, .3f, .26f).Metal(Brass),
                    Disc(.08f, .01f, .003f, 14).Move(-.1f, .14f, .255f).Paint(Cream)))
                .Part(name, $"trunk{name}", P(0, .41f, 0));
        // A bare marker at .9, above the pouch rim at .74. It belongs to the porter and not to the
        // joey, so it stays put when the joey moves.
        toy.Part("3", "porter", P(0, .9f, .5f));
        // The tray's lid and rim are moved to (1.42, .24, 0) inside the tail, and "4" is attached
        // to the tail at the same point. The three must stay equal, or the standing place parts
        // from the tray; being children of the tail, they swing with it.
        toy.Part("tail", "porter", P(.1f, .3f, -.3f), Tube(.2f, .07f, 14, .8f, P(0, 0, 0), P(.4f, -.12f, -.16f),
            P(.95f, -.04f, -.1f), P(1.35f, .14f, .0f)).Felt(fur, .7f),
            Lid(.42f, .04f, 28).Size(1, 1, .7f).Move(1.42f, .24f, 0).Paint("#b9c6d6"),
            Band(.41f, .45f, -.03f, .02f).Size(1, 1, .7f).Move(1.42f, .24f, 0).Metal(Brass))
            .Part("4", "tail", P(1.42f, .24f, 0));
        // A little one, who comes out of the pouch at last.
        return toy.Part("joey", "porter", P(0, .62f, .46f), Egg(.13f, .14f, .12f, 18).Move(0, .24f, 0).Felt(fur, .7f),
            Eyes(.055f, .036f).Move(0, .27f, .1f), Egg(.07f, .05f, .07f, 12).Move(0, .2f, .1f).Felt(pale),
            Lathe(16, .01f, (0, .34f), (.09f, .34f), (.095f, .43f), (0, .44f)).Felt(coat),
            Egg(.03f, .11f, .03f, 10).Turn(0, 0, 24).Move(-.13f, .38f, 0).Mirror().Felt(fur));
    }

    // ---------------------------------------------------------------- a corridor

    const float Low = .5f, High = 2.24f, Way = .96f;        // floors, and from door to door
    /// <summary>
    /// Wide is half a door's width, so leaves are drawn 2 * Wide = .66 across, while Door is the
    /// full height. Room uses both as well, so a change here resizes the separate open door along
    /// with those in the corridor.
    /// </summary>
    const float Wide = .33f, Door = 1.16f;

    /// <summary>Two floors of a corridor with four doors each, one of them a linen cupboard and one room 473. It stands on the ground.</summary>
    static Solid Corridor()
    {
        // Half the wall's width of 4.04. The outermost doors are centred at 1.44 and their frames
        // reach .39 farther, to 1.83, which leaves space before the side posts at 2.02.
        const float half = 2.02f;
        const string wall = "#8e84ae", paper = "#9c92ba", wood = "#86607c", trim = "#c3bbd8", worn = "#8b7a68";
        var s = Box(2 * half, 4.4f, .08f, .02f).Move(0, 1.7f, -.42f).Paint(wall);
        // Nineteen strips, .21 apart, from -1.89 to 1.89. The wall's front is at z -.38 and the
        // strips reach -.37, so they stand out just enough to be seen.
        for (int i = -9; i <= 9; i++) s.Add(Box(.09f, 4, .01f, .003f).Move(i * .21f, 1.8f, -.375f).Paint(paper));
        // Each slab is .1 thick and lowered by half of that, so its upper face lies exactly at y,
        // where doors and shoes are placed. The third height, 3.92, is the roof and gets no carpet
        // below.
        foreach (float y in new[] { Low, High, 3.92f })
            s.Add(Box(2 * half + .1f, .1f, .96f, .02f).Move(0, y - .05f, .02f).Wood(Walnut),
                Box(2 * half + .14f, .13f, .05f, .015f).Move(0, y - .07f, .5f).Paint(trim));
        foreach (float y in new[] { Low, High }) s.Add(Box(2 * half, .012f, .6f, .004f).Move(0, y + .002f, .05f).Felt("#8d5f74", .6f));
        s.Add(Box(.1f, 4.3f, .9f, .02f).Move(half, 1.8f, 0).Mirror().Paint(trim));
        for (int floor = 0; floor < 2; floor++)
            for (int i = 0; i < 4; i++)
            {
                // Doors are spaced evenly about the middle: i = 0 to 3 gives x = -1.44, -.48, .48
                // and 1.44. The lists further down write the same places as -1.5 to 1.5 and
                // multiply by Way themselves.
                float x = (i - 1.5f) * Way, y = floor == 0 ? Low : High;
                // The linen cupboard is at (.5, Low) and room 473 at (1.5, High), counted in steps
                // of Way. The lists of shoes and bells leave these two places out, and the brass
                // number is fixed to the second, so moving either door means changing those too.
                bool isLinen = floor == 0 && i == 2, is473 = floor == 1 && i == 3;
                // Each layer comes a little farther forward than the one behind it: the frame's
                // front is at z -.35, the leaf's at -.325 and the panels' at -.31. Keep these
                // steps, since faces in the same plane would flicker.
                s.Add(Box(2 * Wide + .12f, Door + .07f, .04f, .012f).Move(x, y + Door / 2 + .03f, -.37f).Paint(trim));
                if (isLinen)
                {
                    // The cupboard is one glowing sheet in the frame. It skips the rest of the
                    // loop and so gets no panels, knob or name plate.
                    s.Add(Box(2 * Wide, Door, .03f, .006f).Move(x, y + Door / 2, -.352f).Glow("#e9a14c"));
                    continue;
                }
                s.Add(Box(2 * Wide, Door, .05f, .012f).Move(x, y + Door / 2, -.35f).Paint(is473 ? "#4d4358" : wood),
                    Box(.42f, .4f, .02f, .008f).Move(x, y + .3f, -.32f).Paint(is473 ? "#574c63" : "#9a7490"),
                    Box(.42f, .36f, .02f, .008f).Move(x, y + .8f, -.32f).Paint(is473 ? "#574c63" : "#9a7490"),
                    Ball(.035f, 10).Move(x + .26f, y + .54f, -.3f).Metal(Brass),
                    Box(.17f, .09f, .02f, .006f).Move(x, y + .8f, -.3f).Metal(Brass));
                if (!is473) continue;
                s.Add(Lathe(24, .01f, (0, 0), (.2f, 0), (.2f, .03f), (.12f, .04f), (.125f, .28f), (0, .28f)).Move(x, y + .92f, -.24f)
                    .Felt("#3a3148"), Band(.118f, .128f, .04f, .1f).Move(x, y + .92f, -.24f).Felt(Plank));
                // Room 473 gets its boots here, with x already in model units, because the list
                // after the loop does not name it.
                Shoes(x, y, worn, true);
            }
        // Who sleeps where: boots at two of the doors, slippers at three.
        foreach (var (x, y, isBoot) in new[] { (-1.5f, Low, false), (-.5f, Low, true), (1.5f, Low, false),
            (-1.5f, High, true), (-.5f, High, false) }) Shoes(x * Way, y, isBoot ? "#3a2d2a" : "#eba3b4", isBoot);
        // Whoever breaks a vase rings the bell above its door.
        foreach (var (x, y) in new[] { (-1.5f, Low), (-.5f, Low), (1.5f, Low), (-1.5f, High), (-.5f, High), (.5f, High) })
            s.Add(Lathe(20, .01f, (0, 0), (.17f, 0), (.14f, .05f), (.1f, .17f), (0, .21f)).Move(x * Way - .08f, y + 1.17f, .26f)
                .Metal(Sun, .25f), Ball(.04f, 10).Move(x * Way - .08f, y + 1.15f, .26f).Metal(Brass),
                Limb(P(x * Way - .08f, y + 1.13f, .27f), P(x * Way - .08f, y + .4f, .27f), .014f, .014f, 6).Paint(Cream),
                Limb(P(x * Way - .08f, y + 1.36f, .26f), P(x * Way - .08f, y + 1.5f, .26f), .02f, .02f, 6).Metal(Brass));
        // Where the ceiling was cracked, it has a plaster now.
        foreach (int turn in new[] { 38, -38 }) s.Add(Box(.34f, .07f, .02f, .008f).Turn(0, 0, turn).Move(.62f, 3.855f, .53f)
            .Paint("#f3dfc8"));
        // The room that nobody ever leaves.
        (int Digit, string Lines)[] number = [(4, "bcfg"), (7, "abc"), (3, "abcdg")];
        // Each digit is drawn as a seven-segment figure, its letters naming the bars to lay: a on
        // top, b and c on the right from top to bottom, d at the bottom, f at the upper left, g in
        // the middle. So 7 is "abc", three bars.
        for (int i = 0; i < 3; i++)
            foreach (char line in number[i].Lines)
            {
                // Gives a bar's centre relative to its digit, then its width and height. The last
                // arm serves f, but it would also take any other letter, so a digit that needs the
                // lower left bar must first get an arm of its own.
                var (x, y, w, h) = line switch
                {
                    'a' => (0, .05f, .05f, .014f),
                    'd' => (0, -.05f, .05f, .014f),
                    'g' =>
                    (0, 0, .05f, .014f),
                    'b' => (.025f, .025f, .014f, .055f),
                    'c' => (.025f, -.025f, .014f, .055f),
                    _ => (-.025f, .025f, .014f, .055f)
                };
                // Digits are .08 apart about the door's middle at 1.44, so the 4 is at 1.36 and
                // the 3 at 1.52. They reach from about .5 to .62 above the floor, which is the gap
                // between the lower panel, ending at .5, and the upper one, starting at .62.
                s.Add(Box(w, h, .012f, .003f).Move(1.5f * Way + (i - 1) * .08f + x, High + .56f + y, -.31f).Metal(Brass));
            }
        return s;

        // Adds a pair straight into s, right of the door's middle: for x = 1.44 the two stand at
        // 1.668 and 1.812. Here y is the floor they rest on. Boots get a shaft and a cuff,
        // slippers a pompom.
        void Shoes(float x, float y, string colour, bool isBoot)
        {
            foreach (int side in new[] { -1, 1 })
            {
                float at = x + .3f + side * .072f;
                s.Add(Egg(.062f, .06f, .13f, 14).Move(at, y + .055f, .28f).Felt(colour, .3f));
                if (isBoot) s.Add(Limb(P(at, y + .06f, .2f), P(at, y + .36f, .19f), .062f, .07f, 10).Felt(colour, .3f),
                    Band(.06f, .082f, .33f, .39f).Move(at, y, .19f).Paint(Plank));
                else s.Add(Ball(.058f, 10).Move(at, y + .12f, .35f).Felt(Snow));
            }
        }
    }

    /// <summary>The night porter, an owl with a lamp, who writes down every complaint. It is placed by its feet.</summary>
    static Toy Owl()
    {
        const string down = "#a58a78", pale = "#e2d2bf";
        var body = Egg(.36f, .42f, .32f, 26).Move(0, .42f, 0).Felt(down, .8f)
            .Add(Egg(.26f, .3f, .14f, 20).Move(0, .36f, .22f).Felt(pale, .7f));
        // Lays six spots in two rows of three. The remainder picks the column and the integer
        // division the row: i = 4 gives column 0 and row 1, so the spot is at (0, .42). Writing 3f
        // would make the rows slant.
        for (int i = 0; i < 6; i++) body.Add(Egg(.05f, .06f, .02f, 10).Move((i % 3 - 1) * .12f, .28f + i / 3 * .14f, .355f)
            .Felt(down, .8f));
        foreach (int x in new[] { -1, 1 }) body.Add(Egg(.1f, .28f, .2f, 16).Turn(0, 0, x * 12).Move(x * .34f, .42f, .02f)
            .Felt("#8a7161", .8f), Egg(.09f, .04f, .11f, 12).Move(x * .13f, .03f, .16f).Paint("#d9a765"));
        body.Add(Limb(P(.5f, .2f, .2f), P(.5f, .42f, .2f), .016f, .016f, 6).Metal(Brass), Ball(.1f, 14).Move(.5f, .16f, .2f).Glow(Lamp),
            Band(.07f, .1f, .22f, .27f).Move(.5f, 0, .2f).Metal(Brass));
        var head = Egg(.34f, .28f, .28f, 26).Felt(down, .8f)
            .Add(Disc(.17f, .05f, .02f, 24).Move(.15f, .02f, .23f).Mirror().Felt(pale, .5f), Eyes(.15f, .115f).Move(0, .02f, .26f),
            Lathe(10, .01f, (0, 0), (.05f, 0), (0, .12f)).Turn(0, 115).Move(0, -.06f, .29f).Paint("#d9a765"),
            Tube(.07f, .015f, 8, 1, P(.2f, .2f, 0), P(.3f, .36f, -.02f)).Mirror().Felt(down, .8f),
            Lathe(24, .015f, (0, .24f), (.2f, .24f), (.21f, .4f), (0, .41f)).Felt("#86607c", .4f),
            Band(.195f, .215f, .24f, .3f).Metal(Brass));
        return new Toy().Part("owl", "", P(0, 0, 0), body).Part("head", "owl", P(0, .92f, .03f), head);
    }

    /// <summary>An open door: whoever stands in it is black before his bright room. It is placed by its threshold.</summary>
    static Solid Room() => Box(2 * Wide + .02f, Door, .03f, .006f).Move(0, Door / 2, -.02f).Glow("#ffb44e")
        .Add(Box(.05f, Door, .4f, .012f).Move(-Wide - .01f, Door / 2, .16f).Paint("#8b6f86"),
        Ball(.035f, 10).Move(-Wide + .03f, .54f, .3f).Metal(Brass));

    // ---------------------------------------------------------------- a ballroom

    /// <summary>
    /// Six high windows, which "flash" brightens, and a tall barometer between them that is afraid of thunder. It stands on the ground; the sills are
    /// 6 high.
    /// </summary>
    static Toy Ballroom()
    {
        // The sill height is used twice, for the windows in the wall and for the pivot of "flash",
        // so both rise together. The other three are half the wall's width, half a pane's width,
        // and a pane's height up to where its arch begins.
        const float half = 2.3f, sill = 1.2f, wide = .31f, tall = 1.62f;
        const string wall = "#49557c", trim = "#8796bd", night = "#222c4e";
        var s = Box(2 * half, 4.6f, .08f, .02f).Move(0, 1.7f, -.3f).Paint(wall)
            .Add(Box(2 * half + .08f, .16f, .2f, .03f).Move(0, 3.9f, -.2f).Paint(trim),
            Box(2 * half + .04f, .1f, .14f, .02f).Move(0, .9f, -.22f).Paint(trim));
        // Collects the bright panes and bolts of the windows in one solid apart from the wall, so
        // that they can be changed without touching the room.
        var flash = new Solid();
        Vector2[] Arch(float w, float h) => [new(-w, 0), new(w, 0), new(w, h), new(w * .7f, h + w * .7f), new(0, h + w),
            new(-w * .7f, h + w * .7f), new(-w, h)];
        // The inner pair stands .04 farther out than .54, which leaves more wall in the middle for
        // the barometer.
        foreach (float x in new[] { -1.98f, -1.26f, -.54f - .04f, .54f + .04f, 1.26f, 1.98f })
        {
            // An arch goes straight up to h and then rounds over by w through corners at .7 of it.
            // For the pane of .31 by 1.62 these are at (.217, 1.837), and the top is at 1.93. The
            // frame is the same outline .05 wider on each side, and the dark pane lies slightly in
            // front of it.
            s.Add(Cut(Arch(wide + .05f, tall), .05f, .012f).Move(x, sill - .02f, -.25f).Paint(trim),
                Cut(Arch(wide, tall), .05f, .006f).Move(x, sill, -.238f).Paint(night),
                Box(2 * wide + .16f, .07f, .42f, .015f).Move(x, sill - .035f, -.06f).Paint(trim));
            // Panes start at y 0 here because the part as a whole is lifted to the sill. Bolts
            // left of the middle are mirrored through a negative width, so the two halves of the
            // room match.
            flash.Add(Cut(Arch(wide, tall), .03f, .004f).Move(x, 0, 0).Glow("#8fb2f5"),
                Bolt().Size(x > 0 ? 1 : -1, 1, 1).Move(x, 1.12f, .03f));
            for (int i = 1; i < 3; i++) s.Add(Box(2 * wide, .022f, .02f, .005f).Move(x, sill + i * .6f, -.2f).Paint(trim));
        }
        // At z -.19 the bright panes lie in front of the dark ones and their bars, so they cover
        // both wherever they show.
        var toy = new Toy().Part("room", "", P(0, 0, 0), s).Part("flash", "room", P(0, sill, -.19f), flash);
        // A barometer that foretold it, and shuts its eyes.
        const string wood = "#8a6a58";
        toy.Part("clock", "room", P(0, .1f, .1f), Box(.46f, 2.1f, .3f, .04f).Move(0, 1.05f, 0).Paint(wood),
            Box(.56f, .16f, .36f, .04f).Move(0, .08f, 0).Paint("#6d5145"), Box(.72f, .8f, .5f, .04f).Move(0, -.4f, 0).Paint("#5b4540"),
            Box(.3f, .9f, .02f, .01f).Move(0, .95f, .155f).Paint("#4a3a3c"), Bolt().Size(.62f).Move(0, .95f, .18f),
            Disc(.42f, .28f, .05f, 36).Move(0, 2.34f, 0).Paint(wood), Disc(.35f, .04f, .01f, 36).Move(0, 2.34f, .14f).Paint(Cream),
            Ringlet(.36f, .024f, 32, 6).Move(0, 2.34f, .15f).Metal(Brass),
            Eyes(.13f, .085f).Move(0, 2.42f, .165f), Egg(.05f, .035f, .02f, 12).Move(.22f, 2.27f, .16f).Mirror().Paint(Cheek),
            Egg(.05f, .035f, .02f, 12).Move(0, 2.17f, .165f).Paint(Ink),
            Cut([new(-.3f, 0), new(.3f, 0), new(.12f, .2f), new(-.12f, .2f)], .2f, .03f).Move(0, 2.72f, 0).Paint("#6d5145"));
        // The .13 is the same spacing as in the barometer's Eyes, so each lid meets its eye. The
        // pivot, at 2.51, is near the lids' upper edge and above the eyes at 2.42, so squeezing
        // the part in height draws the lids upwards.
        return toy.Part("lids", "clock", P(0, 2.51f, .2f), Egg(.105f, .07f, .04f, 16).Move(.13f, -.05f, 0).Mirror().Paint("#e8cfa6"));
    }

    /// <summary>Lightning, placed by its middle.</summary>
    static Solid Bolt() => Cut([new(-.02f, .62f), new(.2f, .62f), new(.07f, .2f), new(.22f, .2f), new(-.16f, -.6f),
        new(-.03f, .02f), new(-.2f, .02f)], .02f, .004f).Glow("#fff3a0");

    // ---------------------------------------------------------------- sheep

    /// <summary>A fat sheep, seen from its side, which looks at the player. It is placed by its feet.</summary>
    static Toy Sheep()
    {
        const string wool = "#f2efe8", skin = "#57506a";
        var body = Egg(.66f, .46f, .42f, 18).Move(0, .8f, 0).Felt(wool, .9f);
        // Eight tufts, 45 degrees apart, on an ellipse of .52 by .34 around the body's middle at
        // .8. For i = 2 the angle is 90 degrees and the tuft sits at (0, 1.14), on the back.
        for (int i = 0; i < 8; i++)
        {
            float a = i * 45 * Angles.Degree;
            body.Add(Ball(.25f, 10).Move(.52f * MathF.Cos(a), .8f + .34f * MathF.Sin(a), .1f).Felt(wool, .9f));
        }
        body.Add(Ball(.24f, 10).Move(0, .86f, .3f).Felt(wool, .9f), Ball(.22f, 10).Move(-.3f, .78f, .28f).Felt(wool, .9f),
            Ball(.12f, 8).Move(-.78f, .9f, 0).Felt(wool, .9f));
        var head = Egg(.22f, .26f, .2f, 16).Felt(skin, .4f)
            .Add(Eyes(.09f, .07f).Move(0, .05f, .17f), Smile(.07f, .035f, .012f).Move(0, -.1f, .195f),
            Egg(.035f, .022f, .02f, 10).Move(0, -.05f, .205f).Paint("#e0a899"),
            Egg(.15f, .06f, .05f, 8).Turn(0, 0, -20).Move(.28f, .04f, 0).Mirror().Felt(skin, .4f),
            Ball(.15f, 10).Move(0, .24f, .02f).Felt(wool, .9f), Ball(.1f, 8).Move(.12f, .2f, .04f).Mirror().Felt(wool, .9f));
        var toy = new Toy().Part("sheep", "", P(0, 0, 0), body).Part("head", "sheep", P(.66f, 1.02f, .26f), head);
        // Each part holds two legs and turns about the hip at .5, so the sheep walks with two
        // swings. The far leg is set .06 to the side, or from the side the near one would hide it.
        foreach (var (name, x) in new[] { ("front", .36f), ("back", -.36f) })
            toy.Part(name, "sheep", P(x, .5f, 0), Tube(.07f, .06f, 7, .4f, P(0, 0, .16f), P(0, -.42f, .16f)).Felt(skin, .4f),
                Tube(.07f, .06f, 7, .4f, P(.06f, 0, -.16f), P(.06f, -.42f, -.16f)).Felt(skin, .4f));
        return toy;
    }

    /// <summary>
    /// A giant in bed, 20 wide, who counts sheep on "finger1" to "finger3", and sleeps as long as none comes: "lids" shut his eyes, and a "bubble" grows
    /// out of his nose. He lies on the ground with his feet to the player.
    /// </summary>
    static Toy Sleepless()
    {
        const string skin = "#e8bf98", quilt = "#8d7ba6", stripe = "#9fb6d8";
        var bed = Cut([new(-1.9f, 0), new(1.9f, 0), new(1.9f, 2), new(1.3f, 2.5f), new(0, 2.85f),
            new(-1.3f, 2.5f), new(-1.9f, 2)], .14f, .04f, .1f).Move(0, 0, -1.5f).Wood(Walnut)
            .Add(Egg(1.5f, .75f, .4f, 26).Move(0, 1.75f, -1.15f).Felt(Snow, .5f),
            Box(3.5f, .7f, 2.9f, .2f).Move(0, .75f, 0).Felt(quilt, .6f), Egg(1.25f, .62f, 1.3f, 26).Move(0, 1, .1f).Felt(quilt, .6f),
                Box(3.7f, .8f, .14f, .04f).Move(0, .5f, 1.5f).Wood(Walnut), Box(3.9f, .16f, .24f, .06f).Move(0, .94f, 1.5f).Wood(Oak),
                Box(.24f, 1.2f, .24f, .05f).Move(1.86f, .6f, 1.5f).Mirror().Wood(Oak),
                Ball(.19f, 16).Move(1.86f, 1.34f, 1.5f).Mirror().Metal(Brass),
                Ball(.17f, 16).Move(1.86f, 2.14f, -1.5f).Mirror().Metal(Brass),
                Tube(.13f, .13f, 12, 1, P(-1.3f, 1.26f, -.75f), P(0, 1.5f, -.5f), P(1.3f, 1.26f, -.75f)).Felt(Snow, .5f));
        // The patches lean by -x * 22 to follow the rounded quilt: the one at -.62 turns about 14
        // degrees one way, the one at .72 about 16 the other.
        foreach (var (x, y, z, colour) in new[] { (-.62f, 1.43f, .55f, "#c9a2b4"), (.1f, 1.5f, .62f, "#7f9fc0"),
            (.72f, 1.38f, .5f, "#d9c08f") }) bed.Add(Box(.44f, .05f, .4f, .02f).Turn(0, 32, -x * 22).Move(x, y, z).Felt(colour, .6f));
        // One hand holds the blanket, the other one counts.
        bed.Add(Egg(.24f, .17f, .2f, 16).Move(1, 1.55f, -.28f).Paint(skin), Tube(.21f, .2f, 14, 1, P(-.9f, 1.3f, -.55f),
            P(-1.34f, 1.5f, -.4f), P(-1.42f, 1.86f, -.32f)).Felt(stripe, .5f), Band(.19f, .235f, 1.78f, 1.9f).Move(-1.42f, 0,
            -.32f).Felt(Snow, .5f),
            Egg(.24f, .24f, .15f, 18).Move(-1.42f, 2.08f, -.3f).Paint(skin),
            Egg(.16f, .08f, .1f, 12).Turn(0, 0, 35).Move(-1.2f, 2.06f, -.2f).Paint(skin));
        // This cap comes from GrandHotel and takes a number. The Nightcap without arguments
        // further down belongs to this class and is worn by the sleepwalker.
        var head = Egg(.68f, .6f, .52f, 30).Paint(skin).Add(Egg(.17f, .14f, .17f, 18).Move(0, -.1f, .52f).Paint("#dd9d84"),
            Eyes(.24f, .17f).Move(0, .12f, .44f), Egg(.11f, .07f, .04f, 14).Move(.44f, -.14f, .4f).Mirror().Paint(Cheek),
            Tube(.03f, .03f, 8, 1, P(-.16f, -.34f, .45f), P(0, -.31f, .48f), P(.16f, -.34f, .45f)).Paint(Ink),
            Egg(.13f, .17f, .1f, 14).Move(.68f, -.04f, 0).Mirror().Paint(skin),
            GrandHotel.Nightcap(.2f).Size(3.1f, 2.9f, 2.6f).Move(0, .38f, 0));
        // The lids hang .22 below their pivot at .34, which puts them at .12, exactly the height
        // of the eyes, with the same spacing of .24. Their upper edge is close to the pivot, so
        // they can open by shrinking upwards. The bubble's pivot is at the nose and its ball lies
        // off to one side, so it grows outwards from there.
        var toy = new Toy().Part("bed", "", P(0, 0, 0), bed).Part("head", "bed", P(0, 1.98f, -.62f), head)
            .Part("lids", "head", P(0, .34f, .47f), Egg(.2f, .23f, .13f, 20).Move(.24f, -.22f, 0).Mirror().Paint("#d9a883"))
            .Part("bubble", "head", P(.1f, -.14f, .68f), Ball(.3f, 20).Move(.2f, -.1f, .1f).Gloss("#d5ecf7", .08f),
            Egg(.07f, .05f, .03f, 10).Move(.1f, .04f, .35f).Paint(Snow));
        // The fingers start at x -1.56, -1.42 and -1.28, around the hand's middle at -1.42, and
        // their tips spread by .07. Their roots at 2.22 are inside the hand, which reaches 2.32,
        // so each can shrink into it without leaving a gap.
        for (int i = 0; i < 3; i++) toy.Part($"finger{i + 1}", "bed", P(-1.56f + i * .14f, 2.22f, -.3f),
            Tube(.075f, .07f, 10, 1, P(0, 0, 0), P((i - 1) * .07f, .36f, 0)).Paint(skin));
        return toy;
    }

    /// <summary>A wooden walker of few triangles: three waves of them lie about at the same time.</summary>
    static Toy Guest(string coat, string trousers, string shoe, Solid hat)
    {
        const string skin = "#9cc069";
        // A limb that hangs from its joint: it begins just below the pivot and runs down by its
        // length, narrowing from the first radius to the second. The joint must stay at y 0, or
        // the limb would swing about the wrong point.
        static Solid Bar(float length, float from, float to) => Tube(from, to, 6, .4f, P(0, -.02f, 0), P(0, -length, 0));
        // The skeleton brings the named parts, which On then dresses. Part is used below for what
        // gets a pivot of its own in addition, the jaw and the hat.
        var w = Person.Skeleton(new(.84f, .10f, .37f, .345f, .05f, .52f, .265f, .40f, .29f, .25f, .2f));
        w.On("hips", Tube(.14f, .145f, 8, .5f, P(0, -.05f, 0), P(0, .05f, 0)).Felt(trousers));
        // Four cross-sections give the chest its shape, each a height and a half width. The depth
        // is .64 of the width, so at height .33 the chest is .2 to each side and .128 to the
        // front.
        w.On("chest", Skin([.. new[] { (0f, .15f), (.16f, .165f), (.33f, .2f), (.42f, .15f) }.Select(q => new Ring(P(0, q.Item1, 0),
            Vector3.UnitX, -Vector3.UnitZ, q.Item2, q.Item2 * .64f))], 10, .4f).Felt(coat),
            Tube(.05f, .05f, 6, .3f, P(0, .42f, 0), P(0, .53f, 0)).Paint(skin));
        // The buttons move forward by .008 each, because the chest swells towards the shoulders
        // and would otherwise cover the upper ones.
        for (int i = 0; i < 3; i++) w.On("chest", Ball(.024f, 6).Move(0, .1f + i * .1f, .115f + i * .008f).Paint(Cream));
        // The names are put together from a limb and the side's suffix, so they must match the
        // parts that the skeleton has made.
        foreach (var (side, _) in Person.Sides)
        {
            w.On("arm" + side, Bar(.25f, .075f, .065f).Felt(coat));
            w.On("fore" + side, Bar(.23f, .06f, .05f).Felt(coat));
            w.On("hand" + side, Egg(.055f, .085f, .04f, 6).Move(0, -.06f, 0).Paint(skin));
            w.On("thigh" + side, Bar(.37f, .088f, .074f).Felt(trousers));
            w.On("shin" + side, Bar(.33f, .072f, .056f).Felt(trousers));
            w.On("foot" + side, Egg(.075f, .05f, .14f, 8).Move(0, -.03f, .06f).Paint(shoe));
        }
        w.On("head", Lathe(12, 0, (0, .06f), (.14f, .07f), (.195f, .2f), (.17f, .32f), (0, .41f)).Smooth(80).Paint(skin));
        // The face is uneven on purpose of the sums: the eye at positive x is larger, .074 against
        // .058, both pupils are shifted by .008 the same way, and the brows turn by 9 and -19
        // degrees.
        foreach (int x in new[] { -1, 1 })
            w.On("head", Egg(x > 0 ? .074f : .058f, x > 0 ? .074f : .058f, .03f, 10).Move(x * .082f, .245f, .168f).Paint(Cream),
                Ball(.026f, 6).Move(x * .074f + .008f, .235f, .19f).Paint(Ink),
                Box(.11f, .028f, .03f, 0).Turn(0, 0, x * 14 - 5).Move(x * .08f, .335f, .155f).Paint("#5e7d3c"));
        w.Part("jaw", "head", P(0, .10f, .02f), Lathe(10, 0, (0, -.08f), (.13f, -.05f), (.155f, 0), (0, 0)).Paint(skin),
            Box(.2f, .025f, .03f, 0).Move(0, .012f, .135f).Paint(Ink));
        // The hat is attached at .355, a little under the crown at .41, so hats must be modelled
        // with their brim around y 0 to sit on the head. The turn gives whichever hat is passed in
        // the same tilt.
        return w.Part("hat", "head", P(0, .355f, 0), hat.Turn(0, -4, 11));
    }

    static Toy Sleepwalker() => Guest("#5c99db", "#e8eefc", "#d94f45", Nightcap());

    static Toy LateGuest() => Guest(Plum, "#3c6480", Walnut, Lathe(12, 0, (0, 0), (.22f, 0), (.22f, .026f), (.125f, .032f),
        (.135f, .215f), (0, .22f)).Felt(Ink).Add(Lathe(10, 0, (.12f, .035f), (.135f, .035f), (.137f, .085f), (.12f, .085f)).Felt(Red)));

    /// <summary>
    /// The band is a closed ring around y 0, as Guest expects of a hat. The tube narrows as it
    /// climbs and then falls to one side, and the bobble sits at its last point.
    /// </summary>
    static Solid Nightcap() => Lathe(10, 0, (.13f, -.02f), (.19f, -.02f), (.19f, .05f), (.13f, .05f)).Felt(Snow, .6f)
        .Add(Tube(.165f, .03f, 8, .5f, P(0, 0, 0), P(.03f, .14f, 0), P(.13f, .24f, -.02f),
        P(.26f, .18f, -.02f), P(.3f, .04f, -.02f)).Felt("#d94f45", .5f), Ball(.06f, 6).Move(.31f, -.02f, -.02f).Felt(Snow, .8f));

    // ---------------------------------------------------------------- the ceiling

    /// <summary>
    /// A cracked ceiling of glass with dancing feet on it, and a worried chandelier below it. It is placed by the glass, 22 wide, and hangs from above.
    /// </summary>
    static Toy Ceiling()
    {
        const float half = 2.2f;
        const string frame = "#8a97ba", crack = "#f4f8ff";
        var s = Box(2 * half, .05f, 1.1f, .01f).Gloss("#7fa3c4", .1f)
            .Add(Box(2 * half + .1f, .13f, .07f, .02f).Move(0, 0, .56f).Paint(frame),
            Box(2 * half + .1f, .13f, .07f, .02f).Move(0, 0, -.56f).Paint(frame));
        // Five bars at -2.2, -1.1, 0, 1.1 and 2.2 divide the glass into four panes, one for each
        // pair of dancers.
        for (int i = -2; i <= 2; i++) s.Add(Box(.06f, .1f, 1.1f, .015f).Move(i * half / 2, 0, 0).Paint(frame));
        // Two cracks run outwards from near the middle, along the front beam. Each is made of two
        // pieces, the second starting where the first ends, so a moved corner has to be changed in
        // both.
        foreach (var (a, b) in new[] { (P(-.1f, 0, .59f), P(-.5f, .05f, .6f)), (P(-.5f, .05f, .6f), P(-.8f, -.04f, .6f)),
            (P(.1f, 0, .59f), P(.55f, -.05f, .6f)), (P(.55f, -.05f, .6f), P(.95f, .05f, .6f)) }) s.Add(Tube(.012f, .01f, 4, .3f, a,
            b).Glow(crack));
        foreach (float x in new[] { -1.9f, 1.9f }) s.Add(Tube(.025f, .025f, 5, .3f, P(x, 0, -.3f), P(x, 4, -.3f)).Metal(Brass));
        var toy = new Toy().Part("ceiling", "", P(0, 0, 0), s);
        // Four pairs, up to their shoulders: nobody sees more of them.
        (string Skirt, string Coat)[] pairs = [("#a98dbd", "#4a5f96"), ("#7fb0a8", "#5d4a73"), ("#c9a2b4", "#3d5a6e"),
            ("#9aa8d0", "#57506a")];
        // Pairs stand at x -1.53, -.51, .51 and 1.53, each over its own pane, and at .03 they are
        // just above the glass, whose upper face is at .025. As parts of their own they can dance
        // separately.
        for (int i = 0; i < 4; i++)
        {
            var pair = new Solid();
            pair.Add(Lathe(10, 0, (.3f, .24f), (.2f, .5f), (.1f, .8f)).Move(-.16f, 0, 0).Felt(pairs[i].Skirt, .5f),
                Tube(.12f, .13f, 8, .4f, P(0, .3f, 0), P(0, .8f, 0)).Move(.2f, 0, 0).Felt(pairs[i].Coat, .5f));
            // The first two legs belong under the skirt around -.16 and the other two under the
            // coat around .2. The colour also decides the shoe: ink legs keep ink shoes, the pale
            // ones get pink.
            foreach (var (x, colour) in new[] { (-.24f, Cream), (-.1f, Cream), (.14f, Ink), (.27f, Ink) })
                pair.Add(Tube(.035f, .03f, 6, .4f, P(x, .3f, 0), P(x, .08f, 0)).Felt(colour),
                    Egg(.045f, .035f, .09f, 6).Move(x, .06f, .04f).Paint(colour == Ink ? Ink : "#d98a96"));
            toy.Part($"pair{i + 1}", "ceiling", P((i - 1.5f) * 1.02f, .03f, .1f), pair);
        }
        // The chandelier.
        var lamp = Limb(P(0, 0, 0), P(0, -.5f, 0), .03f, .03f, 8).Metal(Brass)
            .Add(Egg(.36f, .32f, .32f, 11).Move(0, -.76f, 0).Metal(Brass, .3f),
            Eyes(.14f, .095f).Move(0, -.7f, .28f), Ringlet(.125f, .017f, 14, 4).Move(.14f, -.69f, .34f).Paint(Ink),
            Tube(.008f, .008f, 4, .4f, P(.26f, -.72f, .34f), P(.3f, -.9f, .3f), P(.27f, -1.02f, .2f)).Paint(Ink),
            Tube(.016f, .016f, 6, .4f, P(-.09f, -.93f, .265f), P(-.04f, -.9f, .28f), P(.04f, -.9f, .28f), P(.09f, -.93f, .265f)).Paint(Ink),
            Tube(.02f, .014f, 5, .4f, P(-.22f, -.53f, .24f), P(-.1f, -.5f, .3f)).Paint(Walnut),
            Tube(.02f, .014f, 5, .4f, P(.22f, -.53f, .24f), P(.1f, -.5f, .3f)).Paint(Walnut));
        float[] arms = [-1.5f, -.92f, .92f, 1.5f];
        // Arms start .28 from the middle whatever their length, so the inner end stays hidden in
        // the body, which is .36 wide to each side. The later points scale with x: the arm to -1.5
        // passes -.9 and -1.38, the one to .92 passes .552 and .846.
        foreach (float x in arms)
            lamp.Add(Tube(.03f, .025f, 5, .4f, P(MathF.Sign(x) * .28f, -.84f, 0), P(x * .6f, -1, 0),
                P(x * .92f, -.86f, 0), P(x, -.7f, 0)).Metal(Brass), Lathe(8, 0, (0, -.69f), (.1f, -.68f), (.1f, -.65f), (0, -.65f)).Move(x,
                0, 0).Metal(Brass),
                Tube(.035f, .035f, 6, .3f, P(x, -.66f, 0), P(x, -.5f, 0)).Paint(Cream),
                Egg(.04f, .07f, .04f, 6).Move(x, -.41f, 0).Glow("#fff0b8"));
        // The lamp hangs on the ceiling by its upper end, so it can swing below the glass while
        // the dancers stay still.
        toy.Part("lamp", "ceiling", P(0, 0, .1f), lamp);
        return toy;
    }

    /// <summary>A tea table of two floors on a long rope, which swings: three or four stand on "1", 9 below the hook by which it is placed.</summary>
    static Toy Tea()
    {
        // The depth of the table's top below the hook: 1.8 here is the 9 of the summary.
        const float rope = 1.8f;
        // The rope ends at -1.8 + .85 = -.95 and the table's own rod reaches up to -.9, so they
        // overlap by .05 and the teapot covers the joint. Part "1" is the table itself and not a
        // bare marker, so its pivot is at the same time the standing place. A longer rope needs no
        // other change, since both ends follow the constant.
        return new Toy().Part("hook", "", P(0, 0, 0), Tube(.012f, .012f, 5, .3f, P(0, 0, -.14f), P(0, -rope + .85f, -.14f)).Paint(Walnut))
            .Part("1", "hook", P(0, -rope, 0),
            Lid(.46f, .03f, 12).Size(1, 1, .6f).Paint("#b9c6d6"),
            Lathe(14, 0, (.45f, -.025f), (.49f, -.025f), (.49f, .02f), (.45f, .02f)).Size(1, 1, .6f).Metal(Brass),
            Tube(.014f, .014f, 5, .3f, P(0, 0, -.14f), P(0, .9f, -.14f)).Metal(Brass),
            Lid(.34f, .025f, 10).Size(1, 1, .6f).Move(0, .41f, -.05f).Paint("#b9c6d6"),
            Egg(.1f, .085f, .1f, 8).Move(0, .96f, -.14f).Paint("#c9b7d4"),
            Tube(.022f, .014f, 5, .4f, P(.08f, .94f, -.14f), P(.15f, .97f, -.14f), P(.18f, 1.04f, -.14f)).Paint("#c9b7d4"),
            Ball(.022f, 6).Move(0, 1.055f, -.14f).Paint("#c9b7d4"));
    }
}
