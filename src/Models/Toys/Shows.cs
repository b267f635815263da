/*
 * Builds fairground pieces as trees of named joints. Part adds a joint at a place relative to its
 * parent, with or without solids, and On hangs further solids on a joint that exists, so a parent
 * has to be added before its children. Joints with a bare number are empty places; they hang on
 * the part whose motion they share, such as the sails, the ship or the revolving stage, while
 * towers, legs and feet sit on joints that stay behind. Numbers come from loop counters, so a
 * change to a count or a loop order renumbers the places.
 */
namespace Models;

/// <summary>Larger pieces of a fair that carry targets, on joints named "1", "2" and so on.</summary>
static class Shows
{
    public static IEnumerable<Model> All =>
    [
        new("dance-parasol", Kind.Hanging, Parasol) { Finest = .7f },
        new("windmill", Kind.Hanging, Windmill),
        new("toy-ship", Kind.Hanging, Ship),
        new("shutters", Kind.Hanging, Shutters),
        new("revolving-stage", Kind.Hanging, Stage),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Foam = "#5fb4cf";

    // ---------------------------------------------------------------- the windmill

    const float Sail = 1.35f;

    /// <summary>A mill on legs, placed by its hub. A disc can ride on each of its four sails.</summary>
    public static Toy Windmill()
    {
        var tower = Lathe(10, .02f, (0, -1.5f), (.5f, -1.5f), (.36f, .12f), (0, .12f)).Paint(Cream);
        var roof = Lathe(10, .03f, (0, .1f), (.46f, .1f), (.3f, .38f), (.04f, .56f), (0, .56f)).Paint(Shade);
        // The band follows the slope of the tower about .012 outside it: .472 at its lower edge,
        // where the tower measures .459.
        var band = Lathe(10, .01f, (.3f, -1.02f), (.472f, -1.02f), (.452f, -.82f), (.3f, -.82f)).Paint(Shade);
        var window = Disc(.13f, .05f, .015f, 20).Paint(Navy).Add(Ringlet(.14f, .028f, 20, 6).Move(0, 0, .01f).Paint(Oak));
        var legs = Limb(P(.3f, -1.45f, .1f), P(.5f, -4, .16f), .06f, .07f, 8).Wood(Oak).Mirror();
        var axle = Limb(P(0, 0, 0), P(0, 0, .5f), .05f, .05f, 10).Wood(Walnut);
        tower.Add(roof, band, window.Move(0, -.5f, .43f), legs, axle);

        // The hub is the origin, so the whole tower moves back. Its axle then ends at z = -.12,
        // and its wall, .487 in radius at the height of the lowest sail tip, comes forward to
        // -.133, behind the sails at -.04.
        var toy = new Toy().Part("tower", "", P(0, 0, 0), tower.Move(0, 0, -.62f))
            .Part("sails", "tower", P(0, 0, 0), Disc(.12f, .14f, .03f, 20).Paint(Oak), Star(.08f, .03f).Move(0, 0, .08f).Paint(Sun));
        // Sail and joint must go round the same way. For i = 1 the sail turns -90 degrees, from up
        // to right, and sine and cosine put joint "2" at (1.35, 0), on its tip. The joints belong
        // to "sails" and turn with it.
        for (int i = 0; i < 4; i++)
        {
            toy.On("sails", OneSail(i % 2 == 0 ? Pale : Cream).Turn(0, 0, -90 * i).Move(0, 0, -.04f));
            float a = i * MathF.PI / 2;
            toy.Part($"{i + 1}", "sails", P(MathF.Sin(a) * Sail, MathF.Cos(a) * Sail, .03f));
        }
        return toy;
    }

    /// <summary>A pole that points up, with a cloth to its right.</summary>
    internal static Solid OneSail(string colour)
    {
        var sail = Limb(P(0, .05f, 0), P(0, Sail, 0), .026f, .02f, 6).Wood(Oak);
        for (int rung = 0; rung < 4; rung++) sail.Add(Box(.24f, .022f, .03f, .005f).Move(.12f, .36f + rung * .24f, .008f).Wood(Oak));
        Vector2[] cloth = [new(.03f, .26f), new(.24f, .34f), new(.24f, Sail - .18f), new(.03f, Sail - .1f)];
        return sail.Add(Cut(cloth, .02f, .005f, .03f).Paint(colour));
    }

    // ---------------------------------------------------------------- the little ship

    /// <summary>A toy ship that rocks on its waves. "mast" carries what hangs high, "1" and "2" what is pinned to its side.</summary>
    public static Toy Ship()
    {
        // Hull and rail share the deck points (.72, .3) and (-.6, .24), so their upper edges agree
        // there; the rail is thicker, .49 against .46, and stands out on both sides.
        Vector2[] side = [new(-.95f, .34f), new(-.72f, -.16f), new(.62f, -.16f), new(1.02f, .42f), new(.72f, .3f), new(-.6f, .24f)];
        Vector2[] rail = [new(-.93f, .33f), new(-.88f, .22f), new(.88f, .26f), new(1, .4f), new(.72f, .3f), new(-.6f, .24f)];
        var cabin = Box(.5f, .2f, .3f, .03f).Wood(Oak).Add(Box(.58f, .05f, .38f, .015f).Move(0, .12f, 0).Paint(Pale));
        var hull = Cut(side, .46f, .05f, .06f).Paint(Shade).Add(Cut(rail, .49f, .02f, .02f).Paint(Cream), cabin.Move(-.42f, .34f, 0),
            Mast().Move(.1f, 0, 0));
        // Only what hangs on "ship" rocks; waves and legs stay with "sea". The front waves have
        // their troughs at y = -.12 and so hide the keel at -.16. The places at z = .25 lie just
        // before the rail, whose face is at .245.
        return new Toy().Part("sea", "", P(0, 0, 0), Waves(7).Move(0, -.06f, .32f), Waves(5).Move(0, .03f, -.32f))
            .Part("legs", "sea", P(0, 0, 0), Limb(P(.75f, -.5f, 0), P(.75f, -4, 0), .06f, .07f, 8).Mirror()
                .Add(Box(2.6f, .08f, .8f, .02f).Move(0, -.5f, 0)).Wood(Oak))
            .Part("ship", "sea", P(0, 0, 0), hull)
            .Part("mast", "ship", P(.1f, 1.3f, .06f)).Part("1", "ship", P(-.32f, .06f, .25f)).Part("2", "ship", P(.38f, .06f, .25f));
    }

    static Solid Mast()
    {
        const float top = 1.95f;
        var poles = Limb(P(0, .2f, 0), P(0, top, 0), .035f, .025f, 8).Add(Limb(P(-.4f, 1.6f, .01f), P(.4f, 1.6f, .01f), .018f, .018f, 6))
            .Wood(Oak);
        // The lower ends allow for the .1 by which Ship moves the mast: .82 becomes .92 and -1
        // becomes -.9, both on the edge of the deck.
        var ropes = Tube(.007f, .007f, 4, 0, P(0, top - .05f, 0), P(.82f, .4f, 0))
            .Add(Tube(.007f, .007f, 4, 0, P(0, top - .05f, 0), P(-1, .34f, 0))).Paint(Cream);
        // The sway is 0 at the pole and grows to .09 at the tip, x = -.3. It is set before Move,
        // while x still counts from the pole.
        var flag = Cut([new(0, 0), new(-.3f, .07f), new(0, .15f)], .012f, .003f).Sways(p => -p.X * .3f).Move(-.02f, top - .17f, 0)
            .Felt(Plum);
        return poles.Add(ropes, flag, Ball(.045f, 10).Move(0, top + .02f, 0).Metal(Brass));
    }

    /// <summary>Waves of a stage: a painted board with white crests.</summary>
    static Solid Waves(int crests)
    {
        const int steps = 8;
        const float wide = .357f;
        float half = crests * wide / 2;
        // One arch for every 8 steps, from -.06 in the troughs to .02 at the top, with one more
        // point to close the last arch. The points run from right to left, because the outline
        // below arrives at the lower right corner and would cross itself otherwise.
        Vector3[] crest = [.. Enumerable.Range(0, crests * steps + 1)
            .Select(k => P(half - k * wide / steps, .08f * MathF.Abs(MathF.Sin(k * MathF.PI / steps)) - .06f, .02f))];
        return Cut([new(-half, -.45f), new(half, -.45f), .. crest.Select(q => new Vector2(q.X, q.Y))], .05f, .015f).Paint(Foam)
            .Add(Tube(.022f, .022f, 6, 1, crest).Paint(Snow));
    }

    // ---------------------------------------------------------------- shutters

    const int Bays = 4, Boards = 3, Slats = 12;
    const float BayWidth = .72f, BoardHeight = .74f, Tall = Boards * BoardHeight, Depth = .72f;

    /// <summary>
    /// A cupboard with three boards in each of four bays, each bay behind a shutter of its own. Places are counted bay by bay, from
    /// below.
    /// </summary>
    public static Toy Shutters()
    {
        const float width = Bays * BayWidth;
        var frame = Box(width, Tall, .04f, .01f).Move(0, Tall / 2, -Depth / 2).Paint(Dark).Add(
            Box(width + .3f, .14f, Depth + .14f, .03f).Move(0, Tall + .1f, 0).Wood(Oak),
            Box(width + .2f, .1f, Depth + .06f, .02f).Move(0, -.05f, 0).Wood(Oak),
            Limb(P(width / 2 - .1f, -.1f, 0), P(width / 2, -2.6f, 0), .06f, .07f, 8).Wood(Oak).Mirror());
        // One upright more than there are bays, at -1.44 to 1.44, as both ends need one.
        for (int i = 0; i <= Bays; i++) frame.Add(Box(.06f, Tall, Depth, .012f).Move((i - Bays / 2f) * BayWidth, Tall / 2, 0).Wood(Oak));
        // The lowest board is the base of the frame, so this starts at 1. The shelves end at z =
        // .29, which leaves room for the shutters at .32.
        for (int i = 1; i < Boards; i++) frame.Add(Box(width, .04f, Depth - .08f, .01f).Move(0, i * BoardHeight, -.03f).Wood("#d9a765"));

        var toy = new Toy().Part("cupboard", "", P(0, 0, 0), frame);
        for (int bay = 0; bay < Bays; bay++)
        {
            // Bays are centred about 0: -1.08, -.36, .36 and 1.08. A place stands on top of its
            // board, hence .02, half the thickness of a shelf, for all but the lowest, whose top
            // is at 0. The third bay's middle board is 2 * 3 + 1 + 1 = "8".
            float x = (bay - (Bays - 1) / 2f) * BayWidth;
            toy.Part($"shutter{bay + 1}", "cupboard", P(x, Tall, Depth / 2 - .04f), Shutter());
            for (int board = 0; board < Boards; board++)
                toy.Part($"{bay * Boards + board + 1}", "cupboard", P(x, board * BoardHeight + (board == 0 ? 0 : .02f), -.14f));
        }
        return toy;
    }

    /// <summary>It hangs down from its joint, so that it rolls up when it gets lower.</summary>
    static Solid Shutter()
    {
        const float slat = Tall / Slats;
        var s = Ball(.035f, 10).Move(0, -Tall + .1f, .03f).Metal(Brass);
        // Slats fill the height downwards from y = 0, with centres from -.0925 to -2.1275. They
        // are .65 wide, to pass between uprights whose clear distance is .66.
        for (int i = 0; i < Slats; i++)
            s.Add(Box(BayWidth - .07f, slat - .012f, .035f, .012f).Move(0, -(i + .5f) * slat, 0).Paint(i % 2 == 0 ? Pale : Shade));
        return s;
    }

    // ---------------------------------------------------------------- the revolving stage

    /// <summary>A round stage cut into four scenes, which come to the front one after the other. Each has three places.</summary>
    public static Toy Stage()
    {
        const float radius = 1.5f, tall = 1.5f;
        string[] walls = [Shade, "#b58fb0", "#d9b56c", "#8fa9c7"];
        var foot = Lathe(24, .02f, (0, -.9f), (.7f, -.9f), (.55f, -.36f), (0, -.36f)).Wood(Walnut);
        var drum = Lathe(40, .02f, (0, -.34f), (radius, -.34f), (radius, 0), (0, 0)).Paint(Dark)
            .Add(Lid(radius + .03f, .05f, 40).Move(0, .03f, 0).Wood(Oak), Ball(.07f, 12).Move(0, tall + .08f, 0).Metal(Brass));
        // Each lamp is moved to the rim first and turned afterwards, which carries it round the
        // axis; 16 times 22.5 degrees closes the circle.
        for (int i = 0; i < 16; i++) drum.Add(Ball(.035f, 8).Move(0, -.16f, radius + .01f).Turn(i * 22.5f).Glow(Lamp));

        var toy = new Toy().Part("foot", "", P(0, 0, 0), foot).Part("stage", "foot", P(0, 0, 0), drum);
        for (int scene = 0; scene < 4; scene++)
        {
            var wall = Box(radius - .04f, tall, .03f, .01f).Move(radius / 2, tall / 2 + .03f, .018f).Paint(walls[scene]);
            // Boards stand back to back on the diagonals: the second of one scene and the first of
            // the next both turn to 135 degrees, say, but the mirrored one lies at z = -.018
            // before turning, the other at .018. So each side of a partition has its own colour.
            // The copy lets one wall serve twice.
            toy.On("stage", wall.Copy().Turn(45 + scene * 90), wall.Size(1, 1, -1).Turn(135 + scene * 90));
            // The places are laid out once and turned by a quarter for each scene: (0, .03, .75)
            // becomes (.75, .03, 0) in the second. The middle one is nearer the axis, and the
            // outer ones, .5 aside at a depth of 1, stay clear of the diagonal walls.
            var turn = Quaternion.CreateFromYawPitchRoll(scene * MathF.PI / 2, 0, 0);
            for (int i = 0; i < 3; i++)
                toy.Part($"{scene * 3 + i + 1}", "stage", Vector3.Transform(P((i - 1) * .5f, .03f, i == 1 ? .75f : 1), turn));
        }
        return toy;
    }

    /// <summary>A parasol that looks at the player: "canopy" twirls on its stick, twelve panels of straw and linen. It is placed by its middle.</summary>
    static Toy Parasol()
    {
        // Degrees count clockwise from straight up, as the player sees it.
        static Vector2 On(float radius, float degrees) => new(radius * MathF.Sin(degrees * Angles.Degree),
            radius * MathF.Cos(degrees * Angles.Degree));
        // Pushes the middle .2 forward and lets the cloth fall back by .3 of the distance, to
        // -.034 at .78. Panels, ribs and knobs all go through it, or they would come apart.
        static Vector3 Domed(Vector3 p) => p with { Z = p.Z + .2f - .3f * new Vector2(p.X, p.Y).Length() };
        var canopy = Ball(.06f, 14).Move(0, 0, .22f).Wood(Walnut);
        for (int i = 0; i < 12; i++)
        {
            var panel = Cut([new(0, 0), On(.72f, -15), On(.775f, -8), On(.78f, 0), On(.775f, 8), On(.72f, 15)], .02f, .005f)
                .Felt(i % 2 == 0 ? "#e6bd74" : "#f8edd6", .5f);
            // Four grains lean left and right by turns and the fifth stands upright on top. They
            // join the panel while it points up, so that Turn and Bend take them along.
            for (int k = 0; k < 5; k++) panel.Add(Egg(.022f, .05f, .012f, 8).Turn(0, 0, k == 4 ? 0 : k % 2 * 60 - 30)
                .Move(k == 4 ? 0 : (k % 2 * 2 - 1) * -.026f, .5f + .035f * k, .016f).Felt(i % 2 == 0 ? "#f8edd6" : "#d39a55", .6f));
            // Each panel spans 30 degrees, 15 to either side, so a rib at i * 30 + 15 covers a
            // seam.
            canopy.Add(panel.Turn(0, 0, i * 30).Bend(Domed),
                Limb(Domed(P(0, 0, .012f)), Domed(new(On(.76f, i * 30 + 15), .012f)), .011f, .009f, 6).Wood(Oak),
                Ball(.028f, 10).Move(Domed(new(On(.765f, i * 30 + 15), .01f))).Felt("#b9765a"));
        }
        return new Toy().Part("stick", "", P(0, 0, 0), Limb(P(0, 0, .1f), P(0, 0, -.14f), .025f, .025f, 8).Wood(Oak),
            Limb(P(0, 0, -.14f), P(0, -1, -.1f), .025f, .03f, 8).Wood(Oak)).Part("canopy", "stick", P(0, 0, 0), canopy);
    }
}
