/*
 * Builds the desert scenes and what moves in them: dunes, animals with trays, cacti, shards, and
 * wheels with corners. Animals and wheels are split into named parts so that a piece can move
 * while the rest stays: the egg is apart from its tray, the chick's legs from its body, both
 * wheels from the rock. Parts with a plain number and no solid mark places on a tray or a wheel.
 * The wheels take their outline, spokes and places from Corner, which keeps the three in line.
 * Birds, shell colour, cap and bone come from RockingChair.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 463 to 465: a family of ostriches, cacti that get a year older with each hit, and wheels with corners.</summary>
public sealed class TimeDesert : Chapter
{
    /// <summary>
    /// Each age of the cactus is a model of its own, built by one method with the years as its
    /// argument. The cap and the bone are RockingChair's, 1.5 times as large.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("time-dunes", Kind.Thing, Dunes) { Finest = .6f },
        new("time-ages-bird", Kind.Thing, BirdAges) { Finest = .6f },
        new("time-egg", Kind.Thing, RollingEgg) { Finest = .6f },
        new("time-chick", Kind.Thing, static () => Chick(true)) { Finest = .6f },
        new("time-chick-bare", Kind.Thing, static () => Chick(false)) { Finest = .6f },
        new("time-lost-shell", Kind.Thing, static () => new Toy().Part("shell", "", P(0, 0, 0), RockingChair.Cap().Size(1.5f))) {
            Finest = .6f },
        new("time-pot", Kind.Thing, Pot) { Finest = .6f },
        new("time-burst", Kind.Thing, Burst) { Finest = .6f },
        new("time-cactus-1", Kind.Hanging, static () => Cactus(1)) { Finest = .6f },
        new("time-cactus-2", Kind.Hanging, static () => Cactus(2)) { Finest = .6f },
        new("time-cactus-3", Kind.Hanging, static () => Cactus(3)) { Finest = .6f },
        new("time-corners", Kind.Thing, Corners) { Finest = .6f },
        new("time-slab", Kind.Thing, Slab) { Finest = .6f },
        new("time-bone", Kind.Hanging, static () => new Toy().Part("bone", "", P(0, 0, 0),
            RockingChair.Bone().Turn(0, 0, 18).Size(1.5f))) { Finest = .6f },
        new("time-round-stone", Kind.Hanging, static () => new Toy()
            .Part("stone", "", P(0, 0, 0), Disc(1, .4f, .08f, 40).Paint(Stone, roughness: .9f)
            .Add(Disc(.24f, .44f, .03f, 20).Paint("#7d7687")))) { Finest = .6f },
    ];

    const string Sand = "#e3cfa6", Ridge = "#d3b98c", Stone = "#b3a9ae", Slate = "#d2c9cb", Green = "#7fa087", Rib = "#a3bea3",
        Clay = "#c08a72",
        Fur = "#8d6f5c";

    // ---------------------------------------------------------------- 463: three ages

    /// <summary>Three ridges of sand, 7 wide: .48 high, 1.44 high and 1.2 farther away, and 2.48 high and 2.4 farther away.</summary>
    static Toy Dunes()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            // The ridges come out at .48, 1.46 and 2.44, each 1.2 behind the one before.
            float high = .48f + .98f * i, back = -1.2f * i;
            // A height of high + 1 around the centre (high - 1) / 2 puts the top at high and the
            // bottom at -1 for every ridge.
            s.Add(Box(7.4f, high + 1, 1, .12f).Move(0, (high - 1) / 2, back).Felt(i == 1 ? Ridge : Sand, .9f));
            // The ripples lie on the front face at back + .5 and go through three heights in turn.
            // They take the other of the two sand colours, or they would vanish on their ridge.
            for (int k = 0; k < 8; k++)
                s.Add(Egg(.5f, .09f, .06f, 12).Move(-3.2f + k * .9f + i * .3f, high - .3f - .12f * (k % 3),
                    back + .5f).Felt(i == 1 ? Sand : Ridge, .9f));
        }
        return s;
    }

    /// <summary>Steps for three ages, 2.4 wide.</summary>
    internal static Solid Steps()
    {
        var s = new Solid();
        // The steps are .2, .36 and .52 high. Each centre is half its height, so they all stand on
        // y 0.
        for (int i = 0; i < 3; i++) s.Add(Box(.8f, .2f + .16f * i, .6f, .03f).Move(-.82f + i * .82f, .1f + .08f * i,
            0).Wood(i == 1 ? Plank : Oak));
        return s;
    }

    /// <summary>An egg, a chick and an ostrich, one behind the other, 3 wide and 2.3 high.</summary>
    static Toy BirdAges()
    {
        const string skin = "#eec3ab", feather = "#5c6f86";
        // Modelled at its own size, with the top of its head at 1.24 + .14 = 1.38; the return
        // below makes it 1.35 times as large.
        var ostrich = new Solid().Add(Egg(.3f, .24f, .24f, 22).Move(0, .5f, 0).Felt(feather, .5f),
            Egg(.12f, .17f, .12f, 14).Move(.27f, .52f, 0).Mirror().Felt(Snow, .5f),
            Tube(.065f, .05f, 12, .6f, P(0, .62f, .08f), P(.04f, .9f, .14f), P(0, 1.16f, .1f)).Paint(skin),
            Ball(.14f, 18).Move(0, 1.24f, .1f).Paint(skin),
            Eyes(.07f, .06f).Move(0, 1.28f, .21f), Egg(.06f, .035f, .1f, 12).Move(0, 1.19f, .24f).Paint("#e3924a"),
            Limb(P(.1f, .34f, 0), P(.12f, 0, .04f), .035f, .035f, 8).Mirror().Paint(skin));
        var egg = Lathe(26, .05f, (0, 0), (.16f, .03f), (.24f, .19f), (.2f, .38f), (0, .54f)).Paint(RockingChair.Shell, roughness: .6f);
        // Each figure is scaled first and moved after, so the offsets are final. The trays are set
        // by hand on the scaled heads: the egg ends at .54 * 1.2 = .648 and carries at .65, the
        // chick at .984 and 1, the ostrich at 1.863 and 1.88. Whoever changes a size has to move
        // its tray.
        return egg.Size(1.2f).Move(-1.05f, 0, 0).Add(RockingChair.Bird(1.2f, RockingChair.Yolk, 0).Move(-.2f, 0, 0),
            ostrich.Size(1.35f).Move(.85f, 0, 0), Load(1).Move(-1.05f, .65f, 0), Load(2).Move(-.2f, 1, 0), Load(4).Move(.85f, 1.88f, .13f));
    }

    /// <summary>A tray with so many vases, .3 wide for each.</summary>
    static Solid Load(int vases)
    {
        // The tray grows by .17 for each vase and the vases stand .18 apart around its middle.
        // With four it is .88 wide and the vases are at ±.09 and ±.27, so there is still a margin.
        var s = Box(.2f + .17f * vases, .04f, .24f, .01f).Wood(Plank);
        for (int i = 0; i < vases; i++)
            s.Add(Lathe(14, .01f, (0, 0), (.05f, 0), (.08f, .08f), (.04f, .17f), (.065f, .22f), (0, .22f))
                .Move((i - (vases - 1) / 2f) * .18f, .02f, 0)
                .Paint(i % 2 == 0 ? "#d8433f" : "#2f9fa8"));
        return s;
    }

    /// <summary>What is left of a plate that has just been hit: "flash", and "shard1" to "shard6", which fall.</summary>
    static Toy Burst()
    {
        // "burst" has no solid and only holds the others together. Flash and shards all start at
        // its origin.
        var toy = new Toy().Part("burst", "", P(0, 0, 0)).Part("flash", "burst", P(0, 0, 0), Splash().Size(2.6f));
        // The six shards have one shape, turned by 60 degrees more each time. The turn is in the
        // solid and not in the part, so all parts start with the same axes. The white piece is
        // thicker than the red one and shows on both faces.
        for (int i = 1; i <= 6; i++)
            toy.Part($"shard{i}", "burst", P(0, 0, 0), Cut([new(0, -.16f), new(.16f, .02f), new(.1f, .15f), new(-.12f, .12f)], .05f, .01f)
                .Paint("#d8433f").Add(Cut([new(.01f, -.08f), new(.1f, .02f), new(.02f, .07f)], .07f, .01f).Paint(Snow)).Turn(0, 0, i * 60));
        return toy;
    }

    /// <summary>Where a bullet has just been, .5 wide.</summary>
    static Solid Splash()
    {
        var s = Ball(.06f, 10).Glow("#ffe58a");
        // Nine rays, 40 degrees apart, end at .2 or .27 by turns. As nine is odd, the last and the
        // first are both short neighbours.
        for (int i = 0; i < 9; i++) s.Add(Limb(P(0, .1f, 0), P(0, .2f + i % 2 * .07f, 0), .018f, .006f, 5).Turn(0, 0, i * 40)
            .Glow("#ffd24a"));
        return s;
    }

    /// <summary>
    /// An egg that rolls, 1 wide and 1.2 high with the tray on it, "1", which stays level. Behind it, at its left,
    /// is its "dust".
    /// </summary>
    static Toy RollingEgg()
    {
        // The tray is part of "run" and not of the egg, which is why it stays level. Its top is at
        // 1.19, just under the place "1" at 1.2.
        var tray = Box(1.06f, .06f, .8f, .02f).Move(0, 1.16f, 0).Wood(Plank)
            .Add(Box(1.08f, .1f, .03f, .01f).Move(0, 1.13f, .41f).Paint("#7f6f9c"),
            Egg(.34f, .1f, .3f, 20).Move(0, 1.06f, 0).Felt("#b2606c", .6f));
        // The profile goes from -.54 to .6 around the egg's pivot. The part is set at y .54, so
        // the egg stands on the ground and turns around a point inside itself.
        var egg = Lathe(36, .06f, (0, -.54f), (.26f, -.49f), (.46f, -.24f), (.5f, .02f), (.41f, .32f), (.2f, .54f), (0, .6f))
            .Paint(RockingChair.Shell, roughness: .6f)
            .Add(Eyes(.17f, .11f).Move(0, .06f, .46f), Smile(.12f, .07f, .02f).Move(0, -.2f, .46f));
        foreach (var (x, y, z) in new[] { (.3f, .32f, .24f), (-.28f, .34f, .24f), (-.36f, -.22f, .28f), (.34f, -.26f, .28f) })
            egg.Add(Ball(.08f, 10).Size(1, 1, .5f).Move(x, y, z).Paint("#c98f9b"));
        var dust = new Solid();
        // The puffs shrink from .2 to .08 and trail off to the left, from x -.56 to -1.71.
        for (int i = 0; i < 6; i++)
            dust.Add(Ball(.2f - .024f * i, 12).Size(1.2f, .9f, .7f).Move(-.56f - i * .23f, .13f + .06f * (i % 2), .3f)
                .Felt(i % 2 == 0 ? "#fff3da" : "#c79a64", .8f));
        // Three arcs around the egg's pivot at y .54, with radii .62, .72 and .82, outside its
        // widest .5. The angles start at 195 degrees, less .5 radians; for i = 0 the arc runs from
        // about (-.6, .39) up to (-.39, 1.02), so behind the egg. The spread reads the query at
        // once, so the captured i still has the value of this round.
        for (int i = 0; i < 3; i++)
            dust.Add(Tube(.022f, .008f, 6, 1, [.. Enumerable.Range(0, 6).Select(k => (195 + k * (13 - i * 2)) * PI / 180)
                .Select(turn => P((.62f + i * .1f) * Cos(turn - .5f), .54f - (.62f + i * .1f) * Sin(turn - .5f), .2f))]).Paint("#7d5a48"));
        return new Toy().Part("run", "", P(0, 0, 0), tray).Part("egg", "run", P(0, .54f, 0), egg).Part("dust", "run", P(0, 0, 0), dust)
            .Part("1", "run", P(0, 1.2f, 0));
    }

    /// <summary>A chick, .8 wide and 1.2 high, that runs with a tray on its head, "1".</summary>
    static Toy Chick(bool hasShell)
    {
        // Tray and place "1" have the same size and height as on the rolling egg. The chick is
        // raised by .16, its head ends at about 1.02, and the post starts inside the head at .9 to
        // carry the tray.
        var s = RockingChair.Bird(1.05f, RockingChair.Yolk, 0).Move(0, .16f, 0)
            .Add(Box(1.06f, .06f, .8f, .02f).Move(0, 1.16f, 0).Wood(Plank),
            Box(1.08f, .1f, .03f, .01f).Move(0, 1.13f, .41f).Paint("#7f6f9c"),
            Limb(P(0, .9f, 0), P(0, 1.14f, 0), .1f, .12f, 12).Wood(Walnut));
        // The cap ends at .8 + .24 * 1.25 = 1.1, just under the tray at 1.13. A larger one would
        // push through it.
        if (hasShell) s.Add(RockingChair.Cap().Size(1.25f).Move(0, .8f, .04f));
        var toy = new Toy().Part("run", "", P(0, 0, 0), s).Part("1", "run", P(0, 1.2f, 0));
        // Each leg hangs from its own pivot at the hip, y .26, so it can swing alone. Its foot is
        // .24 lower, just above the ground.
        for (int i = 0; i < 2; i++)
            toy.Part($"leg{i + 1}", "run", P(-.12f + i * .24f, .26f, 0), Limb(P(0, 0, 0), P(0, -.24f, 0), .03f, .025f, 8)
                .Add(Ball(.07f, 10).Size(1.3f, .4f, 1).Move(.04f, -.24f, .03f)).Paint("#e3924a"));
        return toy;
    }

    // ---------------------------------------------------------------- 464: cacti

    /// <summary>A pot with a baby's face, .62 wide, placed by its soil. It stands on a post.</summary>
    static Toy Pot() => Lathe(28, .03f, (0, -.56f), (.24f, -.56f), (.32f, -.1f), (.38f, -.08f), (.38f, .04f), (.32f, .04f), (.31f, -.02f),
        (0, -.02f)).Paint(Clay, roughness: .7f)
        .Add(Lid(.31f, .03f).Move(0, 0, 0).Felt("#7c5b4c", .9f), Eyes(.12f, .08f).Move(0, -.26f, .27f),
        Egg(.06f, .04f, .03f, 12).Move(.2f, -.36f, .24f).Mirror().Paint(Cheek),
            Disc(.075f, .03f, .01f, 18).Move(0, -.4f, .3f).Paint("#9fc0d3"), Ringlet(.04f, .012f, 16, 6).Move(0, -.41f, .34f).Paint(Cream),
            Lid(.42f, .06f).Move(0, -.56f, 0).Wood(Plank), Limb(P(0, -.6f, 0), P(0, -4.5f, 0), .06f, .08f, 10).Wood(Oak));

    /// <summary>A cactus of one, two or three years, which hangs below what it holds up: .34, .95 and 1.75 high.</summary>
    static Toy Cactus(int years)
    {
        // Any number but 1 and 2 gets the greatest height, while the thickness keeps growing with
        // the years: .15, .2 and .25 for the three in use.
        float high = years switch { 1 => .34f, 2 => .95f, _ => 1.75f }, fat = .1f + .05f * years;
        // The top is at y 0 and the cactus goes down to -high, so an older one grows downward from
        // the same point.
        var s = Lathe(14, .02f, (0, -high), (fat, -high), (fat * 1.1f, -high * .4f), (fat, -.05f), (0, 0)).Paint(Green, roughness: .6f);
        // Each rib is drawn at the front, just on the skin, and then turned around the axis in
        // steps of 36 degrees.
        for (int i = 0; i < 10; i++) s.Add(Limb(P(0, -high, fat * 1.02f), P(0, -.06f, fat), .014f, .014f, 5).Turn(i * 36).Paint(Rib));
        // The youngest stops here, without arms or face: at .34 high the eyes would be at -.17 +
        // .24 = .07, above its top.
        if (years == 1) return s;
        // Half way down, -.475 or -.875. Arms, eyes and mouth are placed from here, so they move
        // along with the height.
        float arm = -high * .5f;
        s.Add(Tube(.07f, .06f, 12, 1, P(fat, arm - .1f, 0), P(fat + .2f, arm - .08f, 0), P(fat + .24f, arm + .22f, 0)).Mirror()
            .Paint(Green),
            Eyes(.09f, .07f).Move(0, arm + .24f, fat), Lid(.2f, .05f).Move(0, .02f, 0).Paint("#b2606c"));
        // The two ages differ in the face: the second year smiles, while the third gets white
        // tufts below the eyes and white bars above them.
        if (years == 2) return s.Add(Smile(.07f, .04f, .014f).Move(0, arm + .1f, fat + .04f));
        return s.Add(Egg(.14f, .045f, .04f, 14).Turn(0, 0, -20).Move(.12f, arm + .07f, fat + .04f).Mirror().Felt(Snow, .6f),
            Box(.12f, .04f, .03f, .01f).Turn(0, 0, 12).Move(.1f, arm + .38f, fat + .04f).Mirror().Felt(Snow, .6f));
    }

    // ---------------------------------------------------------------- 465: the wheel has corners

    public const float Half = .52f, Reach = .66f, Low = 1.9f, High = 3.4f;

    /// <summary>
    /// Two ledges, 5.8 wide, 1.9 and 3.4 high. On the lower one somebody pushes a square wheel with "1" to "4", on the upper one somebody else
    /// has
    /// a wheel with five corners, "5" to "7". "seat" is at the right end of the upper one.
    /// </summary>
    static Toy Corners()
    {
        // Each wheel is placed so that a flat side rests on its ledge. For the square the corner
        // radius Half * Sqrt(2), about .735, gives sides Half from the centre, so it sits at Low +
        // Half. For five corners the distance from centre to side is Reach * Cos(PI / 5), about
        // .534. A change to Half or Reach carries through to both.
        var toy = new Toy().Part("rock", "", P(0, 0, 0), Ledge(Low, 0), Ledge(High, -.1f),
            Box(.5f, 4.6f, .7f, .12f).Move(2.75f, 1, -.35f).Mirror().Paint(Stone, roughness: .9f))
            .Part("man", "rock", P(0, Low, 0), Caveman(true)).Part("chap", "rock", P(0, High, 0), Caveman(false))
            .Part("square", "rock", P(0, Low + Half, 0), Wheel(4, Half * Sqrt(2)), Eyes(.12f, .1f).Move(0, .06f, .16f),
            Smile(.1f, .05f, .02f).Move(0, -.13f, .17f))
            .Part("five", "rock", P(0, High + Reach * Cos(PI / 5), 0), Wheel(5, Reach), Eyes(.1f, .085f).Move(0, .05f, .16f),
            Smile(.08f, -.03f, .02f).Move(0, -.16f, .17f));
        // The places use the same Corner as the outline but only .76 of its radius, so they lie
        // inside the stone. As children of "square" they go round with it.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "square", Corner(i, 4, Half * Sqrt(2) * .76f));
        // Only corners 0, 1 and 4 are used, at 0, 72 and 288 degrees from the top. The other two
        // are at the bottom, beside the ledge.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 5}", "five", Corner(new[] { 0, 1, 4 }[i], 5, Reach * .8f));
        return toy.Part("seat", "rock", P(2.62f, High, .1f));
    }

    /// <summary>Corners are counted from the upper right one, or from the top.</summary>
    static Vector3 Corner(int i, int of, float radius)
    {
        // A square starts at 45 degrees, so that its sides are level and upright; any other shape
        // starts with a corner on top. Sine for x and cosine for y count to the right. Corner 0 of
        // the square with radius .735 is at (.52, .52).
        float a = (of == 4 ? 45 : 0) * PI / 180 + i * Tau / of;
        return P(radius * Sin(a), radius * Cos(a), .2f);
    }

    static Solid Wheel(int corners, float radius)
    {
        // Drops the z of .2 that Corner gives for the places; the outline needs only x and y.
        Vector2[] outline = [.. Enumerable.Range(0, corners).Select(i => Corner(i, corners, radius))
            .Select(static p => new Vector2(p.X, p.Y))];
        // The inner plate is the same outline at .55 of its size. It is .3 deep against .26, so it
        // stands out by .02 on each face.
        var s = Cut(outline, .26f, .04f, .04f).Paint(Slate, roughness: .9f)
            .Add(Cut([.. outline.Select(static p => p * .55f)], .3f, .03f, .04f).Paint(Stone, roughness: .9f));
        // The spokes run from half to .8 of the radius toward each corner. Taking .06 from
        // Corner's z puts them at .14, near the front face.
        for (int i = 0; i < corners; i++) s.Add(Limb(Corner(i, corners, radius * .5f) - P(0, 0, .06f),
            Corner(i, corners, radius * .8f) - P(0, 0, .06f), .035f, .035f, 6).Wood(Walnut));
        return s;
    }

    static Solid Ledge(float high, float z)
    {
        // high is the upper face of the ledge, so the slab is centred .08 lower. Figures and
        // wheels can be placed at Low and High without a correction.
        var s = Box(5.9f, .16f, .9f, .05f).Move(0, high - .08f, z).Paint(Slate, roughness: .9f);
        // The stones are centred .2 under the top, below the slab's underside at high - .16, and
        // alternate between three depths.
        for (int i = 0; i < 9; i++) s.Add(Egg(.3f, .12f, .3f, 10).Move(-2.6f + i * .65f, high - .2f, z + .06f * (i % 3)).Paint(Stone,
            roughness: .9f));
        return s;
    }

    /// <summary>A tin man in a fur, .5 wide and 1.1 high, who pushes to the right. The other one has a hat.</summary>
    static Solid Caveman(bool isProud)
    {
        // Both men are built alike, with their arms stretched to x .42; isProud only picks the
        // colour of the fur and, at the end, leaves out the bone.
        var s = Box(.36f, .4f, .28f, .06f).Move(0, .42f, 0).Metal(Tin, .35f)
            .Add(Lathe(12, .02f, (0, .16f), (.27f, .16f), (.22f, .56f), (0, .56f)).Felt(isProud ? Fur : "#a6937c", .9f),
            Limb(P(.1f, .2f, 0), P(.12f, .03f, .04f), .055f, .07f, 10).Mirror().Metal(Steel),
            Box(.4f, .32f, .32f, .08f).Move(.02f, .82f, 0).Metal(Tin, .35f), Eyes(.09f, .065f).Move(.05f, .86f, .16f),
            Smile(.07f, .04f, .014f).Move(.05f, .74f, .17f),
            Limb(P(.16f, .52f, .12f), P(.42f, .6f, .12f), .05f, .055f, 10).Metal(Steel),
            Limb(P(.16f, .5f, -.08f), P(.42f, .52f, -.08f), .05f, .055f, 10).Metal(Steel));
        // Five tufts from x -.16 to .16, centred just above the top of the head at .98. The bone
        // of the other man is higher still, at 1.1.
        for (int i = 0; i < 5; i++) s.Add(Egg(.09f, .1f, .1f, 10).Move(-.16f + i * .08f, 1.01f, -.02f).Felt("#6b5145", .9f));
        return isProud ? s : s.Add(RockingChair.Bone().Move(0, 1.1f, .08f));
    }

    /// <summary>A stone table, 2.9 wide and 1 high.</summary>
    static Toy Slab() => Box(2.9f, .18f, .7f, .06f).Move(0, .91f, 0).Paint(Slate, roughness: .9f)
        .Add(Box(.5f, 3, .5f, .1f).Move(1, -.68f, 0).Mirror().Paint(Stone, roughness: .9f));
}
