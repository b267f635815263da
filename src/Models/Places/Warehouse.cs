/*
 * Builds a warehouse interior from simple solids, along with pieces that can also stand alone.
 * Make creates one Site and passes it to Hall, Roof, Landmarks and Stages in turn; these add to it
 * through f.At or f.Solid, and the gathered f.Solid is the result. The aisle runs along x = 0
 * towards negative z, with the floor at y = 0. Shutter also serves the gate in Works.
 */
namespace Models;

/// <summary>Noon indoors: the sun falls through gaps of the roof in bars, a bright gate far behind.</summary>
static class Warehouse
{
    public static IEnumerable<Model> All =>
    [
        new("warehouse", Kind.Scenery, Make) { Look = Look.Warehouse },
        new("forklift", Kind.Thing, () => Forklift("#d9a740")),
        new("belt", Kind.Thing, () => Belt(5.2f)),
    ];

    /// <summary>
    /// The side walls stand at x = ±Half and the gate wall at z = -Deep. Crane, lamps and racks
    /// have plain numbers fitted to these, so they must be checked after a change.
    /// </summary>
    const float Half = 4.9f, High = 5.7f, Deep = 23;
    const string Yellow = "#d9a740", Blue = "#4f7388", Pale = "#a6bfae";

    public static Toy Make()
    {
        var f = new Site();
        Hall(f);
        Roof(f);
        Landmarks(f);
        Stages(f);
        f.Counter("#b08560", "#3d6f78", "#b9c8b4");
        return f.Solid;
    }

    static void Hall(Site f)
    {
        f.Solid.Add(Grid(12, 24, (i, j) => (P(-6 + i, 0, 2 - j * 1.4f), new(i, j * 1.4f))).Smooth().Felt("#c6bba6", .4f));
        for (int i = 0; i < 9; i++) foreach (int s in new[] { -1, 1 }) f.At(s * 1.95f, .008f, -3.6f - i * 2.1f,
            () => Box(.1f, .012f, 1.9f, .004f).Felt("#e3b84e"));
        for (int i = 0; i < 12; i++)
        {
            foreach (int s in new[] { -1, 1 })
            {
                // The lambda reads i, which a C# for loop shares between its passes, so the
                // colours alternate only if At calls it before i moves on.
                f.At(s * Half, 0, 1 - i * 2.02f,
                    () => Box(.12f, High, 2, .03f).Move(0, High / 2, 0).Paint(i % 2 == 0 ? "#9db7a8" : "#94ae9f", roughness: .6f)
                    .Add(Box(.16f, 1.1f, 2, .03f).Move(0, .55f, 0).Paint("#4f7f7c")));
            }
        }
        // The wall halves run from x = 1.9 to 4.9 and the piece above them starts at y = 3.3,
        // which leaves the opening for frame and shutter. At .86 open the shutter has three slats:
        // 3.3 * .14 / .12 = 3.85, cut to 3.
        f.At(0, 0, -Deep, () => Box(3, High + 1.6f, .16f, .03f).Move(3.4f, (High + 1.6f) / 2, 0).Mirror().Add(Box(4.2f, 4.1f, .16f, .03f)
            .Move(0, 5.35f, 0)).Paint(Pale).Add(
            Box(4.1f, .22f, .3f, .04f).Move(0, 3.3f, .1f).Add(Box(.2f, 3.3f, .3f, .04f).Move(2, 1.65f, .1f).Mirror()).Paint(Sun),
            Shutter(3.8f, 3.3f, .86f, "#8fa7a8").Move(0, 0, .1f)));
        f.Solid.Add(Box(40, .1f, 14, .02f).Move(0, -.08f, -Deep - 7).Felt("#a3a57e"));
        f.At(0, 0, -36, () => Garden.Hill(40, 3.6f, "#87a07f", 4));
        f.At(-2.15f, 0, -29, () => Garden.Tree("#6a9460", 2.6f));
        f.At(2.2f, 0, -31, () => Garden.Tree("#6a9460", 2.2f));
    }

    /// <summary>Boards with gaps between them: the gaps paint the bars of sun on the floor.</summary>
    static void Roof(Site f)
    {
        for (int i = 0; i < 9; i++)
        {
            // Boards are 1.75 deep on a pitch of 2.75, so 1 stays open between them. The truss at
            // z - 1.35 stands near the middle of that gap, which runs from z - .875 to z - 1.875.
            float z = .5f - i * 2.75f;
            foreach (int s in new[] { -1, 1 })
                f.At(s * 2.45f, High + .62f, z, () => Box(5.1f, .1f, 1.75f, .03f).Turn(0, 0, -s * 13).Paint("#8d9c92", roughness: .6f));
            f.At(0, High, z - 1.35f, () => Limb(P(-Half, -.1f, 0), P(Half, -.1f, 0), .06f, .06f, 6)
                .Add(Limb(P(-Half, -.1f, 0), P(0, 1.05f, 0), .05f, .05f, 6).Mirror(), Limb(P(0, -.1f, 0), P(0, 1.05f, 0), .045f, .045f, 6))
                    .Paint("#5d7f86"));
        }
    }

    static void Landmarks(Site f)
    {
        // The fixed seed repeats the same cartons on each build. The four racks share the
        // generator, so a changed Stock call also alters the racks after it.
        var random = new Random(9);
        f.At(-2.95f, 0, -10.2f, () => Stock(random, 3, "1r 2r"), 26);
        f.At(3, 0, -11.4f, () => Stock(random, 3, "1l 2l"), -26);
        f.At(-3.4f, 0, -15.6f, () => Stock(random, 3, ""), 20);
        f.At(3.5f, 0, -17, () => Stock(random, 3, ""), -20);
        f.At(0, 4.85f, -13.2f, () => Box(9.4f, .3f, .26f, .05f).Paint(Yellow).Add(
            Box(.6f, .34f, .5f, .06f).Move(.46f, -.23f, 0).Paint(Blue),
                Limb(P(.46f, -.35f, 0), P(.46f, -.8f, 0), .025f, .025f, 6).Paint(Ink),
            Box(2.5f, .09f, .14f, .03f).Move(.46f, -.83f, 0).Paint(Yellow)));
        // The fork tops are at .48, so the crate at .5 rests just above them.
        f.At(1.95f, 0, -18.2f, () => Forklift(Yellow).Add(Fair.Crate(.7f, .4f, .6f, "#c98f58").Move(0, .5f, 1.1f)), -30);
        for (int i = 0; i < 3; i++) foreach (int s in new[] { -1, 1 }) f.At(s * 2.6f, 4.45f, -12 - i * 4,
            () => HangingLamp(1.2f, "#4f7f7c"));
    }

    /// <summary>Pallets beside the aisle; the gantry's hook carries rings.</summary>
    static void Stages(Site f)
    {
        const string brown = "#c98f58", pale = "#d6a468";
        Solid Pile(float width, float low, float high, float yaw) =>
            Fair.Crate(width, low, .8f, brown).Add(Fair.Crate(width - .1f, high, .7f, pale).Turn(yaw).Move(0, low, 0));
        f.At(2.35f, 0, -13.6f, () => Pile(1, .6f, .62f, 5), -10);
        f.At(-2.3f, 0, -14.4f, () => Pile(.95f, .62f, .55f, -6), 8);
        string[] coats = ["#7f9fa8", "#d3b894", "#a3b090", "#b9a2ae"];
        f.At(-2.1f, 0, -19.6f, () => Life.Onlookers(3, 1, coats), 16);
        f.At(2.6f, 0, -21.4f, () => Life.Onlookers(2, 2, coats), -14);
    }

    /// <summary>A rack full of cartons, but for free compartments, named by floor and side.</summary>
    static Solid Stock(Random random, int floors, string free)
    {
        const float width = 2.5f;
        var s = Rack(width, floors);
        for (int i = 0; i <= floors; i++)
        {
            // The centres fall at -.87, -.25, .37 and .99, two on each side. A carton is less than
            // .56 wide, so a step of .62 keeps neighbours apart even when turned.
            for (float x = -width / 2 + .38f; x < width / 2 - .2f; x += .62f)
            {
                // The key is level and side: "1r" leaves out the cartons at .37 and .99 on level
                // 1. A skipped carton draws no random numbers, so editing the list changes the
                // cartons that follow.
                if (free.Contains($"{i}{(x < 0 ? 'l' : 'r')}")) continue;
                float size = .42f + .14f * random.NextSingle();
                // The 1.15 repeats the step in Rack; if they differ, cartons no longer sit on the
                // boards.
                s.Add(Fittings.Carton(size, size * (.7f + .5f * random.NextSingle()), .5f, random.Next(3) == 0 ? "#c99a66" : "#d9b07c")
                    .Turn(random.Next(-6, 7)).Move(x, i * 1.15f + .02f, 0));
            }
        }
        return s;
    }

    /// <summary>A pallet rack: posts, beams, boards.</summary>
    static Solid Rack(float width, int floors)
    {
        const float step = 1.15f, depth = .8f;
        float tall = floors * step + .2f;
        var s = Box(.09f, tall, .09f, .02f).Move(width / 2, tall / 2, depth / 2)
            .Add(Box(.09f, tall, .09f, .02f).Move(width / 2, tall / 2, -depth / 2)).Paint(Blue).Mirror();
        // Starts at 1 because the lowest goods stand on the ground. The beams' tops are at y - .03
        // and the board's underside at y - .025, so the board lies on them.
        for (int i = 1; i <= floors; i++)
        {
            float y = i * step;
            s.Add(Box(width, .1f, .06f, .02f).Move(0, y - .08f, depth / 2).Add(Box(width, .1f, .06f, .02f).Move(0, y - .08f, -depth / 2))
                .Paint("#b98a5a"),
                Box(width - .08f, .05f, depth, .015f).Move(0, y, 0).Wood(Oak));
        }
        return s;
    }

    /// <summary>
    /// The origin is at the shade, not at the beam, so a caller places the lamp drop below the
    /// cord's upper end. The second Lathe is a slightly smaller, flipped shell that gives the
    /// inside its own colour.
    /// </summary>
    public static Solid HangingLamp(float drop, string colour) => Limb(P(0, 0, 0), P(0, drop, 0), .016f, .016f, 5).Paint(Ink).Add(
        Lathe(20, .02f, (.36f, -.02f), (.38f, -.01f), (.12f, .24f), (0, .26f)).Paint(colour),
        Lathe(20, .02f, (.37f, -.015f), (.11f, .22f), (0, .235f)).Flip().Paint(Cream),
        Ball(.13f, 12).Move(0, .03f, 0).Glow("#ffe0a0"));

    public static Solid Forklift(string colour)
    {
        var s = Box(.75f, .5f, 1.1f, .1f).Move(0, .45f, 0).Add(Box(.7f, .35f, .4f, .1f).Move(0, .82f, -.38f)).Paint(colour).Add(
            Box(.76f, .06f, .9f, .03f).Move(0, 1.72f, -.05f).Paint(Ink),
            Limb(P(.33f, .7f, .36f), P(.33f, 1.7f, .3f), .03f, .03f, 8).Add(Limb(P(.33f, .9f, -.5f), P(.33f, 1.7f, -.42f), .03f, .03f, 8))
                .Paint(Ink).Mirror(),
            Limb(P(.22f, .12f, .64f), P(.22f, 2, .64f), .045f, .045f, 8).Add(Box(.1f, .04f, .75f, .015f).Move(.2f, .46f, 1.08f))
                .Metal(Steel).Mirror(),
            Box(.6f, .3f, .05f, .02f).Move(0, .6f, .72f).Metal(Steel),
            Ball(.07f, 10).Move(0, 1.8f, -.05f).Glow(Coral),
            Ringlet(.13f, .02f, 14, 6).Turn(0, -50).Move(0, .98f, .2f).Paint(Ink));
        foreach (float z in new[] { -.38f, .38f })
            s.Add(Disc(.2f, .16f, .04f, 16).Gloss("#343a4c", .5f).Add(Disc(.09f, .18f, .02f, 10).Paint(Red)).Turn(90).Move(.36f, .2f, z)
                .Mirror());
        return s;
    }

    public static Solid Belt(float width)
    {
        var s = Box(width, .12f, .62f, .05f).Move(0, .8f, 0).Gloss("#3d4458", .6f)
            .Add(Box(width, .09f, .05f, .02f).Move(0, .84f, .34f).Add(Box(width, .09f, .05f, .02f).Move(0, .84f, -.34f)).Paint(Sun));
        // A width of 5.2 gives 4 intervals and so 5 legs, from -2.5 to 2.5. The width must be at
        // least 1.1, or legs is 0 and the position becomes 0 / 0.
        int legs = (int)(width / 1.1f);
        for (int i = 0; i <= legs; i++) s.Add(Box(.08f, .78f, .56f, .02f).Move(-width / 2 + .1f + (width - .2f) * i / legs, .39f, 0)
            .Metal(Steel));
        return s;
    }

    /// <summary>A roller shutter: slats above, a free mouth below.</summary>
    public static Solid Shutter(float width, float height, float open, string colour)
    {
        var s = Box(width + .1f, .16f, .16f, .04f).Move(0, height + .05f, 0).Paint(Sun);
        // The value of open is the free share of the height: 0 is closed, 1 leaves no slats. The
        // cast rounds down, so slightly more than that share can stay free.
        for (int i = 0; i < (int)(height * (1 - open) / .12f); i++) s.Add(Box(width, .11f, .05f, .02f).Move(0, height - .06f - i * .12f, 0)
            .Metal(i % 2 == 0 ? colour : "#6f8f96"));
        return s;
    }
}
