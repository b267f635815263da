/*
 * Builds the models of the fire brigade levels: signs to hold up, small things for the
 * surroundings, and large scenes with numbered places for the player's puzzle. The list at the top
 * passes building methods on as factories. The methods share a set of colours and small helpers
 * for helmets, moustaches, buckets, a gull and a smooth curve, which take a size where they need
 * to fit different figures. Scenes are filled into a Toy, with a root part first and the others
 * hung from it by name. What has to move on its own, such as a door, lid, drop or jet, is a
 * separate part.
 */
namespace Models;

/// <summary>Levels 151 to 155: a fire brigade that has only ever seen burnt toast.</summary>
public sealed class FireBrigade : Chapter
{
    /// <summary>
    /// The signs are lambdas that put a board together from drawings. The other entries hand their
    /// building method to Detail.Far together with a factor, so nothing is built while the list is
    /// read.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bells-sign", Kind.Thing, () => Placards.Held(1.1f, (Rung(), .75f), (Placards.Arrow(), .6f), (Second(), .8f))) {
            Finest = .56f },
        new("pass-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Buckets(.36f).Put(Placards.Cross(), 0, .1f, .62f), 1.25f),
            (Buckets(.17f).Put(Placards.Sight(), 0, .06f, 1.3f).Put(Placards.Tick(), .48f, -.28f, .6f), 1.3f))) { Finest = .56f },
        new("jet-sign", Kind.Thing, () => Placards.Held(.95f, (Jet(true).Put(Placards.Tick(), .3f, -.24f, .65f), 1.05f),
            (Jet(false).Put(Placards.Cross(), .42f, -.24f, .65f), 1.25f))) { Finest = .56f },
        new("rim-sign", Kind.Thing, () => Placards.Held(.95f, (Placards.Plate().Put(Placards.Tick(), .22f, -.24f, .8f), 1.05f),
            (Placards.Drum().Put(Placards.Cross(), 0, 0, 1.35f), .9f),
            (Placards.Plate().Put(Placards.Tick(), .22f, -.24f, .8f), 1.05f))) { Finest = .56f },
        new("near-sign", Kind.Thing, () => Placards.Held(.95f, (Placards.Plate().Size(1.25f, 1.25f, 1), 1),
            (Placards.Drum(), .7f), (Placards.Bang(), 1))) { Finest = .56f },
        new("fire-helmet", Kind.Hanging, () => Detail.Far(.7f, () => Helmet(.2f))),
        new("fire-hydrant", Kind.Hanging, () => Detail.Far(.6f, Hydrant)),
        new("sandbags", Kind.Hanging, () => Detail.Far(.4f, Sandbags)),
        new("leaky-bucket", Kind.Hanging, () => Detail.Far(.7f, LeakyBucket)),
        new("hose-reel", Kind.Hanging, () => Detail.Far(.6f, HoseReel)),
        new("daring-engines", Kind.Hanging, () => Detail.Far(.75f, DaringEngines)),
        new("bucket-chain", Kind.Hanging, () => Detail.Far(.55f, BucketChain)),
        new("fire-station", Kind.Hanging, () => Detail.Far(.56f, Station)),
        new("practice-tower", Kind.Hanging, () => Detail.Far(.5f, PracticeTower)),
        new("hose-hound", Kind.Hanging, () => Detail.Far(.56f, HoseHound)),
    ];

    /// <summary>
    /// Constants and not fields, because one serves as a default value and others appear in
    /// conditions and array literals of colour names. They are visible to the whole assembly, so a
    /// change of tint can reach other chapters.
    /// </summary>
    internal const string Coat = "#4d6288", Brick = "#bf8a78", Hosecloth = "#e2cb9b", Tinware = "#b9c7cf", Skin = "#e8bf98",
        Water = "#cdeaf3";

    /// <summary>On a board: two strokes of the bell, and the second door from below.</summary>
    static Solid Rung()
    {
        // The clapper is added before Paint, so bell and clapper get the same colour in one go.
        var bell = Cut([new(-.2f, -.14f), new(.2f, -.14f), new(.12f, -.04f), new(.1f, .1f), new(0, .18f), new(-.1f, .1f),
            new(-.12f, -.04f)], .07f, .01f, .03f).Add(Disc(.05f, .07f, .01f, 14).Move(0, -.17f, 0)).Paint("#e0a020");
        // Move changes the bell itself. Without the copy, both strokes would be the same object,
        // moved twice.
        return bell.Copy().Move(0, .24f, 0).Add(bell.Move(0, -.23f, 0));
    }

    /// <summary>
    /// Three doors, .3 apart, with the middle one lit: counted from below it is the second. The
    /// vase and the sight are put at the middle as well, so they fall on that door.
    /// </summary>
    static Solid Second()
    {
        var s = Box(.62f, .94f, .04f, .01f).Paint(Brick);
        for (int i = -1; i < 2; i++) s.Add(Box(.5f, .25f, .07f, .01f).Move(0, i * .3f, 0).Paint(i == 0 ? Lamp : "#3f7a72"));
        return s.Put(Placards.Vase("#cc3a2b"), 0, 0, .3f).Put(Placards.Sight(), 0, 0, .62f);
    }

    /// <summary>On a board: two buckets with vases, so far from the middle.</summary>
    static Solid Buckets(float apart)
    {
        // apart is the distance of a bucket from the middle, so the buckets are twice that far
        // from one another: .36 gives .72. At .17 the upper edges, .16 wide on either side, nearly
        // touch. Smaller values would push the buckets into each other. Left is red and right is
        // blue.
        var s = new Solid();
        foreach (int x in new[] { -1, 1 }) s.Put(Placards.Vase(x < 0 ? "#cc3a2b" : "#3f7fc4"), x * apart, .14f, .62f)
            .Add(Cut([new(-.12f, -.36f), new(.12f, -.36f), new(.16f, -.08f), new(-.16f, -.08f)], .09f, .01f, .02f).Move(x * apart, 0, .02f)
            .Paint("#8796a0"));
        return s;
    }

    // ---------------------------------------------------------------- what the whole brigade has

    /// <summary>On a board: a bottle on its jet, or one that has sunk since somebody treads on the hose.</summary>
    static Solid Jet(bool isHigh)
    {
        // The column of water stands on y = -.4 and ends at top, so its height is top + .4 and its
        // middle (top - .4) / 2. High gives a column of .42 about -.19, low one of .1 about -.35.
        // top has to stay above -.4. The bottle is placed from the same number and rides on the
        // column.
        float top = isHigh ? .02f : -.3f;
        var s = Box(.9f, .1f, .07f, .01f).Move(0, -.42f, 0).Paint("#b5822e")
            .Add(Box(.09f, top + .4f, .05f, .01f).Move(-.2f, (top - .4f) / 2, 0).Paint(Sky),
            Placards.Bottle().Size(.7f, .6f, 1).Move(-.2f, top + .21f, 0));
        return isHigh ? s : s.Put(Placards.Somebody("#2f8f8c", hair: "#c8662c"), .14f, .08f, .85f);
    }

    /// <summary>A soft line through these points.</summary>
    internal static Vector3[] Curve(params Vector3[] p)
    {
        // The number of short pieces between two given points. Three points become 2 * 6 + 1 = 13.
        const int Steps = 6;
        // Beyond the ends the first or last point is used again, so the curve needs no extra
        // points outside and still begins and ends exactly on the given ones.
        Vector3 At(int i) => p[Math.Clamp(i, 0, p.Length - 1)];
        // The last + 1 adds the end point. A single point comes back as it is, while an empty list
        // makes the count negative, and Enumerable.Range throws.
        return [.. Enumerable.Range(0, (p.Length - 1) * Steps + 1).Select(n =>
        {
            // The last n would open a piece that doesn't exist. With three points n = 12 gives 2,
            // which is held at 1, and then t = 2 - 1 = 1: the end of the last piece.
            int i = Math.Min(n / Steps, p.Length - 2);
            float t = n / (float)Steps - i;
            // A Catmull-Rom curve: at t = 0 it gives point i and at t = 1 point i + 1, so it
            // passes through all points, while the neighbours on both sides decide the bend. For
            // heights -.05, .05, -.05, halfway along the first piece it gives .00625, a little
            // above the straight line.
            return .5f * (2 * At(i) + t * (At(i + 1) - At(i - 1)) + t * t * (2 * At(i - 1) - 5 * At(i) + 4 * At(i + 1) - At(i + 2)) + t * t
                * t * (3 * At(i) - At(i - 1) - 3 * At(i + 1) + At(i + 2)));
        })];
    }

    /// <summary>A brass helmet with a comb, for a head of that radius. It is placed by its brim.</summary>
    internal static Solid Helmet(float r) => Lathe(30, .05f * r, (0, 0), (1.3f * r, 0), (1.32f * r, .08f * r), (1.04f * r, .16f * r),
        (.98f * r, .5f * r), (.7f * r, .88f * r), (0, 1.02f * r)).Metal(Brass, .2f).Add(
        Tube(.1f * r, .1f * r, 8, 1, P(0, .5f * r, .92f * r), P(0, .96f * r, .56f * r), P(0, 1.13f * r, 0), P(0, .96f * r, -.56f * r),
        P(0, .5f * r, -.92f * r)).Metal("#c99140", .25f),
        Disc(.3f * r, .08f * r, .02f * r, 22).Turn(0, -12).Move(0, .46f * r, 1.03f * r).Paint(Dark),
        Egg(.1f * r, .19f * r, .05f * r, 12).Turn(0, -12).Move(0, .47f * r, 1.08f * r).Paint(Cream));

    /// <summary>
    /// The outline is one half, with its first and last points on x = 0, so the mirrored half joins
    /// it without a gap. wide stretches the width alone, and size scales everything: the full width
    /// is .92 * wide * size, so 1.1 and .62 give about .63.
    /// </summary>
    internal static Solid Moustache(float wide, float size, string colour = Walnut) =>
        Cut([new(0, .07f), new(.16f, .1f), new(.36f, -.02f), new(.46f, .1f), new(.42f, -.1f),
        new(.2f, -.13f), new(0, -.05f)], .08f, .025f, .04f).Mirror().Size(wide * size, size, size).Felt(colour);

    /// <summary>A gull that stands there and looks at the player.</summary>
    internal static Solid Gull() => Egg(.2f, .19f, .26f, 18).Move(0, .3f, 0).Felt(Snow).Add(
        Ball(.14f, 16).Move(0, .55f, .13f).Felt(Snow), Limb(P(0, .52f, .25f), P(0, .48f, .42f), .045f, .015f, 8).Gloss("#dba04a", .3f),
        Ball(.032f, 8).Move(.075f, .59f, .245f).Mirror().Paint(Ink),
        Egg(.06f, .15f, .22f, 12).Turn(0, 14).Move(.19f, .31f, -.05f).Mirror().Felt("#97a5b3"),
        Limb(P(.07f, .16f, 0), P(.07f, 0, .02f), .018f, .018f, 6).Mirror().Paint("#dba04a"));

    /// <summary>
    /// All measures are multiples of r. The profile goes up the outside, over the rim at 1.07 r and
    /// down the inside to .2 r, so the bucket is really hollow. Its foot is at y = 0, and callers
    /// move it down if they want to hang it.
    /// </summary>
    internal static Solid Bucket(float r) => Lathe(28, .012f, (0, 0), (.72f * r, 0), (r, r), (1.04f * r, r), (1.04f * r, 1.07f * r),
        (.92f * r, 1.07f * r), (.64f * r, .2f * r), (0, .2f * r)).Metal(Tinware,
        .3f).Add(Band(.83f * r, .93f * r, .4f * r, .54f * r).Metal(Brass));

    /// <summary>A hydrant on a long pipe, placed by its top.</summary>
    static Toy Hydrant() => Lid(.37f, .06f, 28).Metal(Brass, .25f).Add(
        Lathe(26, .03f, (0, -.86f), (.31f, -.86f), (.31f, -.77f), (.23f, -.73f), (.25f, -.3f), (.2f, -.1f), (0, -.05f)).Paint(Pale),
        Band(.21f, .275f, -.2f, -.13f).Metal(Brass),
        Eyes(.095f, .066f).Move(0, -.33f, .225f), Disc(.085f, .16f, .02f, 18).Move(0, -.53f, .26f).Metal(Brass),
        Disc(.04f, .17f, .01f, 6).Move(0, -.53f, .28f).Metal("#b98535"),
        Limb(P(.2f, -.53f, 0), P(.34f, -.53f, 0), .075f, .075f, 12).Mirror().Metal(Brass),
        Limb(P(0, -.86f, 0), P(0, -5, 0), .075f, .085f, 12).Paint(Dark),
        Band(.07f, .15f, -1.9f, -1.82f).Paint(Shade), Band(.07f, .15f, -3.2f, -3.12f).Paint(Shade));

    /// <summary>A pile of sandbags on a board, placed by the board.</summary>
    static Toy Sandbags()
    {
        // The board is .08 thick with its middle at -.04, so its upper face is y = 0, the height
        // by which the pile is placed.
        var s = Box(1.9f, .08f, .8f, .02f).Move(0, -.04f, 0).Wood(Plank)
            .Add(Limb(P(.8f, -.05f, 0), P(.84f, -5, 0), .07f, .08f, 8).Mirror().Wood(Oak));
        // row / 2 is a whole number on purpose of the count: rows 0 and 1 have three bags, rows 2
        // and 3 have two, ten in all.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 3 - row / 2; i++)
                s.Add(Egg(.31f, .125f, .2f, 16).Turn(0, 0, 3 * MathF.Sin(row * 5 + i * 2f))
                    .Move(.3f + (i - (2 - row / 2) / 2f) * .52f - .1f * (row % 2), .1f + row * .2f, -.05f)
                    .Felt((row + i) % 2 == 0 ? "#cdb88d" : "#bfa87c", .7f));
        return s;
    }

    /// <summary>A bucket on a rope that loses its water, placed by the upper end of the rope.</summary>
    static Toy LeakyBucket()
    {
        var toy = new Toy().Part("bucket", "", P(0, 0, 0), Bucket(.3f).Move(0, -.86f, 0),
            Limb(P(.29f, -.55f, 0), P(0, 0, 0), .014f, .014f, 6).Mirror().Felt(Walnut),
            Disc(.03f, .02f, .004f, 10).Move(.08f, -.72f, .25f).Paint(Ink));
        // The three drops start at the same place, just below and before the dark hole in the
        // bucket. As separate parts they can fall one after the other.
        for (int i = 1; i <= 3; i++) toy.Part($"drop{i}", "bucket", P(.08f, -.74f, .28f), Egg(.035f, .055f, .035f, 12).Gloss(Water, .1f));
        return toy;
    }

    // ---------------------------------------------------------------- 151: the hose reel

    /// <summary>
    /// A hose on a reel that is taller than a door grins. Drums sit in its white eyes, "1" and "2", and there is a saddle on top. It is placed by its axle, and stands 2.4
    /// below it.
    /// </summary>
    static Toy HoseReel()
    {
        var s = Disc(1.34f, .2f, .03f, 56).Move(0, 0, -.12f).Paint("#a5715f").Add(Ringlet(1.36f, .11f, 56, 10).Paint(Brick),
            Ringlet(1.36f, .06f, 56, 6).Move(0, 0, .1f).Metal(Brass));
        // Seven turns of hose with radii from .2 to 1.172. They are .162 apart and .092 thick to
        // either side, so they overlap and the disc doesn't show between them. The two tints take
        // turns so that the windings can be told apart.
        for (int i = 0; i < 7; i++) s.Add(Ringlet(.2f + i * .162f, .092f, 48, 8).Move(0, 0, .02f)
            .Felt(i % 2 == 0 ? Hosecloth : "#d6bb86", .6f));
        // Sixteen rivets round the rim, 22.5 degrees apart. Sine gives x and cosine y, so the
        // first sits at the top.
        for (int i = 0; i < 16; i++) s.Add(Ball(.035f, 10)
            .Move(1.36f * MathF.Sin(i * MathF.PI / 8), 1.36f * MathF.Cos(i * MathF.PI / 8), .16f).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            s.Add(Disc(.47f, .16f, .06f, 40).Move(x * .55f, .3f, .12f).Paint(Snow),
                Ringlet(.48f, .045f, 40, 8).Move(x * .55f, .3f, .17f).Metal(Brass),
                Box(.42f, .05f, .34f, .02f).Move(x * .5f, .07f, .33f).Metal(Brass),
                Egg(.17f, .1f, .05f, 18).Move(x * .98f, -.28f, .12f).Paint(Cheek));
        s.Add(Lathe(26, .01f, (0, 0), (.17f, 0), (.15f, .12f), (.09f, .36f), (.13f, .38f), (.13f, .45f), (.07f, .45f), (0, .4f)).Turn(0, 66)
            .Move(0, -.14f, .08f).Metal(Brass, .2f));
        // Half an ellipse, from the left corner through the bottom to the right corner, with the
        // corners lifted by .08. i = 0 gives (-.7, .08), i = 8 gives (0, -.46) and i = 16 gives
        // (.7, .08). The outline closes straight across the top.
        List<Vector2> mouth = [.. Enumerable.Range(0, 17)
            .Select(static i => new Vector2(.7f * MathF.Cos(MathF.PI * (1 + i / 16f)), .46f * MathF.Sin(MathF.PI * (1 + i / 16f)) + .08f
            * MathF.Abs(i / 8f - 1)))];
        s.Add(Cut(mouth, .08f, .02f, .05f).Move(0, -.5f, .12f).Paint("#5e3a40"),
            Egg(.3f, .12f, .05f, 18).Move(0, -.84f, .14f).Paint("#d98a86"));
        // Seven teeth follow the grin: the outer ones sit higher by .012 * i * i, which is .108 at
        // the ends, and are shorter, .1 instead of .13. With a width of .155 at a distance of .165
        // a narrow gap stays between them.
        for (int i = -3; i <= 3; i++) s.Add(Box(.155f, .13f - .01f * MathF.Abs(i), .05f, .03f).Move(i * .165f, -.52f + .012f * i * i, .17f)
            .Paint(Snow));
        s.Add(Box(.84f, .07f, .42f, .03f).Move(0, 1.54f, 0).Wood(Plank),
            Limb(P(.3f, 1.36f, -.05f), P(.3f, 1.52f, 0), .04f, .04f, 8).Mirror().Metal(Brass),
            Limb(P(.2f, 0, -.34f), P(1.1f, -2.2f, -.34f), .08f, .09f, 10).Mirror().Wood(Oak),
            Box(2.5f, .16f, .9f, .04f).Move(0, -2, 0).Wood(Plank), Disc(.4f, .12f, .03f, 28).Move(1.05f, -2.06f, .5f).Mirror().Wood(Oak),
            Disc(.14f, .16f, .02f, 18).Move(1.05f, -2.06f, .52f).Mirror().Metal(Brass),
            Tube(.092f, .092f, 10, 1, Curve(P(1.24f, -.4f, .1f), P(1.56f, -1.1f, .22f), P(1.36f, -1.62f, .4f), P(.7f, -1.74f, .5f),
            P(-.5f, -1.8f, .5f), P(-1.3f, -1.6f, .5f))).Felt(Hosecloth, .6f),
            Lathe(20, .01f, (0, 0), (.11f, 0), (.07f, .34f), (.1f, .36f), (.1f, .42f), (0, .42f)).Turn(0, 0, 74).Move(-1.28f, -1.6f, .5f)
            .Metal(Brass, .2f));
        var toy = new Toy().Part("reel", "", P(0, 0, 0), s);
        // The drums stand on the brass shelves under the eyes: a shelf has its middle at .07 and
        // is .05 thick, so its upper face is .095, the height used here. The brows get opposite
        // tilts from the sign of x, so they stay mirror images.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "1" : "2", "reel", P(x * .5f, .095f, .34f)).Part(x < 0 ? "brow1" : "brow2", "reel", P(x * .56f, .94f, .2f),
                Tube(.065f, .065f, 10, 1, Curve(P(-.27f, -.05f, 0), P(0, .05f, .03f), P(.27f, -.05f, 0))).Turn(0, 0, x * -9).Felt(Walnut));
        return toy;
    }

    // ---------------------------------------------------------------- 152: the engines

    /// <summary>A fire engine in a helmet, which drives towards the player. Its wheels stand on y = 0, and its bonnet is .8 high.</summary>
    internal static Solid FireEngine()
    {
        // The engine is built facing +z, its bonnet in front and the hose at the back. The caller
        // turns it, and places for loads on it must go through the same turn.
        var s = Box(.8f, .52f, .95f, .14f).Move(0, .56f, .78f).Paint(Brick)
            .Add(Box(1.04f, 1.42f, .74f, .14f).Move(0, 1.03f, .02f).Paint(Brick),
            Box(.94f, .62f, 1.2f, .08f).Move(0, .64f, -.92f).Paint("#a5715f"), Box(1.1f, .08f, .8f, .03f).Move(0, 1.75f, .02f).Paint(Cream),
            Box(.92f, .56f, .06f, .06f).Move(0, 1.4f, .39f).Paint("#d7e6e8"),
            Box(.06f, .4f, .44f, .03f).Move(.51f, 1.38f, .04f).Mirror().Paint("#5b7285"),
            Box(.83f, .05f, .97f, .02f).Move(0, .64f, .78f).Paint(Cream), Box(.97f, .06f, 1.22f, .02f).Move(0, .8f, -.92f).Paint(Cream),
            Box(1.08f, .12f, .16f, .05f).Move(0, .3f, 1.3f).Metal(Brass, .25f),
            Disc(.13f, .14f, .03f, 24).Move(.3f, .68f, 1.26f).Mirror().Metal(Brass, .2f),
            Disc(.1f, .15f, .02f, 22).Move(.3f, .68f, 1.28f).Mirror().Glow(Lamp));
        // The lower ends of the bars rise towards the sides by .012 * i * i while the upper ends
        // stay level, so the grille has the shape of a smile.
        for (int i = -3; i <= 3; i++) s.Add(Limb(P(i * .06f, .36f + .012f * i * i, 1.27f), P(i * .06f, .52f, 1.27f), .02f, .02f, 6)
            .Metal(Brass));
        // Wheels come in pairs on two axles, at z = .8 and -1.1. Their radius and the height of
        // their middle are both .27, which puts the tyres on y = 0.
        foreach (float z in new[] { .8f, -.1f, -1.1f })
            if (z != -.1f) s.Add(Disc(.27f, .16f, .03f, 26).Turn(90).Move(.45f, .27f, z).Mirror().Gloss(Ink, .5f),
                Disc(.13f, .18f, .02f, 18).Turn(90).Move(.46f, .27f, z).Mirror().Metal(Brass));
        // Three rings with radii .09, .165 and .24 make a coil of hose on the flank; Mirror puts a
        // second coil on the other side.
        for (int i = 0; i < 3; i++) s.Add(Ringlet(.09f + i * .075f, .045f, 24, 6).Turn(90).Move(.5f, .66f, -.72f).Mirror()
            .Felt(Hosecloth, .6f));
        return s.Add(Helmet(.34f).Move(0, 1.78f, .02f));
    }

    /// <summary>
    /// Two fire engines, nose to nose, with drums on their bonnets, "1" and "2". Their ladders rise away from the player, with trays half-way, "3" and "4", and at the top, "5"
    /// and "6". They are placed by their wheels.
    /// </summary>
    static Toy DaringEngines()
    {
        const float turn = 50;
        // Takes a point in the engine's own measures to its place on the floor, by the same turn
        // and shift that the engine gets below; side then flips x for the left engine. For the
        // drum at z = 1.02 it gives x = 1.36 - .78 = .58 and z = -.2 + .66 = .46. If the turn or
        // the move of the engine changes, change it here too, or faces and drums come off.
        static Vector3 Place(float x, float y, float z, int side)
        {
            var (sin, cos) = MathF.SinCos(-turn * MathF.PI / 180);
            return P(side * (1.36f + x * cos + z * sin), y, -.2f - x * sin + z * cos);
        }
        // The lid for the drum is added before the turn, so its numbers are the engine's own. Only
        // the right engine is built here.
        var engine = FireEngine().Add(Lid(.26f, .05f, 24).Move(0, .87f, 1.02f).Metal(Brass)).Turn(-turn).Move(1.36f, 0, -.2f);
        // Foot and top of the right ladder, measured on the floor and not on the engine, since the
        // ladder is added after the engine has been turned. The trays use the same two points.
        Vector3 low = P(1.8f, 1.1f, -1), high = P(1.3f, 3.1f, -4.1f);
        for (int i = 0; i <= 12; i++)
        {
            var at = Vector3.Lerp(low, high, i / 12f);
            // The colour tells the height: nine red rungs, then two yellow ones, then two green
            // ones at the top.
            engine.Add(Limb(at - P(.33f, 0, 0), at + P(.33f, 0, 0), .055f, .055f, 8)
                .Paint(i < 9 ? "#cf3f2c" : i < 11 ? "#eab13c" : "#5fa35a"));
            // the higher, the safer
        }
        engine.Add(Limb(low - P(.27f, 0, 0), high - P(.27f, 0, 0), .045f, .045f, 8).Wood(Plank),
            Limb(low + P(.27f, 0, 0), high + P(.27f, 0, 0), .045f, .045f, 8).Wood(Plank),
            Lathe(24, .02f, (0, .9f), (.36f, .9f), (.3f, 1.12f), (0, 1.12f)).Move(1.8f, 0, -1).Metal(Brass));
        var floor = Box(5.4f, .1f, 2.9f, .04f).Move(0, -.06f, -.25f).Wood(Plank)
            .Add(Box(5.44f, .22f, .06f, .02f).Move(0, -.14f, 1.2f).Paint(Dark),
            Limb(P(2.4f, -.1f, .8f), P(2.4f, -5, .8f), .09f, .1f, 8).Mirror().Wood(Oak));
        for (int i = -8; i <= 8; i++) floor.Add(Box(.16f, .1f, .03f, .01f).Turn(0, 0, 30).Move(i * .32f, -.14f, 1.235f).Paint(Cream));
        // Between the ladders it says what is up there: small, and safe.
        floor.Add(Placards.Board(.9f, (Placards.Plate().Size(.5f, .5f, 1), .8f), (Placards.Tick(), 1)).Move(0, 2.6f, -3.2f),
            Limb(P(0, 2.2f, -3.25f), P(0, 0, -3.25f), .05f, .05f, 8).Wood(Oak));
        // Mirror adds the second engine together with its ladder. Faces, lids, drums and trays are
        // named parts, so they are made for each side in the loop below.
        var toy = new Toy().Part("floor", "", P(0, 0, 0), floor, engine.Mirror());
        foreach (int side in new[] { -1, 1 })
        {
            string n = side < 0 ? "1" : "2";
            // Eyes and lids are turned by the angle of their engine, with the sign of its side, so
            // they look the way the bonnet points. The lids hang from the face at its own origin
            // and so lie right over the eyes.
            toy.Part("face" + n, "floor", Place(0, 1.41f, .43f, side), Eyes(.22f, .185f).Turn(side * -turn))
                .Part("lids" + n, "face" + n, P(0, 0, 0), Egg(.2f, .235f, .13f, 20).Move(.22f, 0, 0).Mirror().Paint(Brick).Add(Tube(.016f,
                .016f, 6, 1, Curve(P(.07f, -.05f, .11f), P(.22f, -.12f, .135f), P(.37f, -.05f, .11f))).Mirror().Paint(Ink)).Turn(side * -turn))
                .Part(n, "floor", Place(0, .88f, 1.02f, side));
            // The two numbers are shares of the way up the ladder, .48 for the lower tray and 1
            // for its end. The left ladder gets "3" and "5", the right one "4" and "6".
            foreach (var (at, name) in new[] { (.48f, side < 0 ? "3" : "4"), (1f, side < 0 ? "5" : "6") })
            {
                // Multiplying by (side, 1, 1) flips x alone and so gives the point on the left
                // ladder. For "4" the result is about (1.56, 2.16, -2.37). The tray's upper face
                // is at y = 0 of the part, so loads stand right on it.
                var p = Vector3.Lerp(low, high, at) * P(side, 1, 1) + P(0, .1f, .12f);
                toy.Part(name, "floor", p, Box(1, .06f, .95f, .02f).Move(0, -.03f, .24f).Metal(Tinware),
                    Box(1.02f, .1f, .04f, .01f).Move(0, -.03f, .72f).Metal(Brass));
            }
        }
        return toy;
    }

    // ---------------------------------------------------------------- 153: the buckets

    /// <summary>
    /// Five firemen in a row pass on two buckets, "1" and "2", and a toaster as large as a house burns its toast behind them. They are placed by their floor.
    /// </summary>
    static Toy BucketChain()
    {
        var floor = Box(5.3f, .12f, 1.1f, .04f).Move(0, -.06f, 0).Wood(Plank)
            .Add(Box(5.34f, .2f, .05f, .02f).Move(0, -.12f, .56f).Paint(Dark),
            Limb(P(2.2f, -.1f, 0), P(2.2f, -5, 0), .09f, .1f, 8).Mirror().Wood(Oak));
        for (int i = -8; i <= 8; i++) floor.Add(Box(.16f, .1f, .03f, .01f).Turn(0, 0, 30).Move(i * .31f, -.12f, .59f).Paint(Cream));
        var toy = new Toy().Part("floor", "", P(0, 0, 0), floor);
        // One length of moustache and one colour of hair for each of the five men, from left to
        // right. Both arrays are read by the same index, so they must keep as many entries as
        // there are men.
        float[] whiskers = [.5f, .85f, 1.25f, 1.6f, 2.1f];
        string[] hairs = ["#3b2d2a", Walnut, "#a8683a", "#8d8d92", "#eee9df"];
        // The men stand .92 apart about the middle, from x = -1.84 to 1.84. The names count from
        // 1, the index from 0.
        for (int i = 0; i < 5; i++)
        {
            var man = Egg(.41f, .42f, .33f, 28).Move(0, .46f, 0).Felt(Coat).Add(Band(.36f, .42f, .36f, .47f).Size(1, 1, .82f).Felt(Dark),
                Box(.13f, .12f, .04f, .02f).Move(0, .415f, .35f).Metal(Brass),
                Egg(.13f, .08f, .2f, 14).Move(.17f, .05f, .06f).Mirror().Gloss(Ink, .3f),
                Tube(.09f, .08f, 10, 1, P(.33f, .64f, .04f), P(.44f, .46f, .2f), P(.36f, .34f, .38f)).Mirror().Felt(Coat),
                Ball(.085f, 14).Move(.34f, .33f, .42f).Mirror().Felt(Cream));
            for (int k = 0; k < 2; k++) man.Add(Ball(.033f, 10).Move(.09f, .57f + k * .13f, .31f - k * .05f).Mirror().Metal(Brass));
            // The head is a part on the man, so it can turn or nod alone. The helmets tilt by (i -
            // 2) * -3 degrees, from 6 on the left through 0 in the middle to -6 on the right.
            var head = Ball(.27f, 26).Paint(Skin).Add(Eyes(.095f, .062f).Move(0, .02f, .23f),
                Ball(.06f, 14).Move(0, -.05f, .29f).Paint(Cheek),
                Ball(.05f, 12).Size(1, .7f, .5f).Move(.19f, -.06f, .2f).Mirror().Paint(Cheek),
                Moustache(whiskers[i], .42f, hairs[i]).Move(0, -.125f, .27f), Helmet(.245f).Turn(0, -6, (i - 2) * -3).Move(0, .1f, -.01f));
            toy.Part($"man{i + 1}", "floor", P((i - 2) * .92f, 0, 0), man).Part($"head{i + 1}", $"man{i + 1}", P(0, 1.06f, 0), head);
        }
        // (i - 3) * .92 is the place of the man with the same number, so bucket "1" starts before
        // the first man and "2" before the second. The water lies at .06, just under the rim,
        // which is at -.23 + 1.07 * .31 * .9, about .07. A new bucket size needs a new height for
        // the water.
        for (int i = 1; i <= 2; i++)
            toy.Part($"{i}", "floor", P((i - 3) * .92f, .3f, .62f), Bucket(.31f).Size(1, .9f, .9f).Move(0, -.23f, 0),
                Lid(.28f, .03f, 24).Size(1, 1, .9f).Move(0, .06f, 0).Gloss(Water, .1f),
                Tube(.016f, .016f, 8, 1, Curve(P(-.32f, .05f, 0), P(-.24f, -.05f, .24f), P(.24f, -.05f, .24f), P(.32f, .05f, 0)))
                .Metal(Brass));

        var toaster = Cut([new(-1.45f, -.75f), new(1.45f, -.75f), new(1.45f, .75f), new(-1.45f, .75f)], 1, .1f, .36f).Metal("#c9d4d8", .2f)
            .Add(Box(2.96f, .16f, 1.06f, .05f).Move(0, -.72f, 0).Paint(Dark), Box(2.3f, .03f, .2f, .01f).Move(0, .745f, .18f).Paint(Ink),
            Box(2.3f, .03f, .2f, .01f).Move(0, .745f, -.18f).Paint(Ink),
            Eyes(.42f, .23f).Move(0, .22f, .5f), Limb(P(-.2f, .06f, 0), P(.2f, -.05f, 0), .045f, .045f, 8).Move(.46f, .6f, .51f).Mirror()
            .Paint(Dark), Egg(.18f, .11f, .05f, 16).Move(.92f, -.1f, .49f).Mirror().Paint(Cheek),
            Egg(.16f, .12f, .05f, 18).Move(0, -.24f, .5f).Paint("#5e3a40"),
            Box(.1f, .5f, .08f, .03f).Move(1.46f, 0, .2f).Paint(Dark), Box(.22f, .09f, .3f, .04f).Move(1.56f, .16f, .2f).Gloss(Ink, .3f),
            Limb(P(1.1f, -.8f, 0), P(1.1f, -6, 0), .1f, .11f, 10).Mirror().Wood(Oak));
        toy.Part("toaster", "floor", P(0, 1.96f, -1.25f), toaster);
        for (int i = 1; i <= 2; i++)
        {
            // The outline of a slice of bread, narrow below and wider at the crust on top.
            var slice = Cut([new(-.42f, -.5f), new(.42f, -.5f), new(.42f, .12f), new(.52f, .24f), new(.44f, .42f), new(-.44f, .42f),
                new(-.52f, .24f), new(-.42f, .12f)], .13f, .03f, .09f);
            // The dark middle is a copy of the slice, smaller in width and height but 1.06 as
            // deep, so it comes out a little on both faces. Without Copy the slice itself would be
            // shrunk. Both slices stand in the front slot, which has the same z of .18.
            toy.Part($"toast{i}", "toaster", P(i == 1 ? -.56f : .56f, .86f, .18f),
                slice.Felt("#6b4a36", .8f).Add(slice.Copy().Size(.84f, .84f, 1.06f).Felt("#3f302b", .8f)));
            var smoke = new Solid();
            // Four balls rise .2 at a time and shrink from .17 to .092. Adding i to the angle
            // makes the two columns of smoke sway differently.
            for (int k = 0; k < 4; k++) smoke.Add(Ball(.17f - k * .026f, 14).Move(.11f * MathF.Sin(k * 2.1f + i), .2f * k, .02f * k)
                .Felt("#a9a9ad", .8f));
            toy.Part($"smoke{i}", "toaster", P(i == 1 ? -.56f : .56f, 1.5f, .18f), smoke);
        }
        return toy;
    }

    // ---------------------------------------------------------------- 154: the station

    /// <summary>
    /// A fire station with a bell for its nose. Behind its doors, "door1" to "door3" from below, are "1" to "3", and "4" slides down the pole onto a jumping sheet. It is placed by
    /// the floor of the lowest door.
    /// </summary>
    static Toy Station()
    {
        // half is half the width of a doorway, storey the height from floor to floor and high the
        // height of a door. What is left, storey - high = .22, is the beam over the door; high
        // must stay below storey.
        const float half = .66f, storey = 1, high = .78f, wide = .98f;
        const string wall = "#d9b59a", trim = "#a5715f";
        var s = Box(.14f, 3 * storey + .1f, 1, .03f).Move(half + .02f, 1.5f * storey, -.4f).Mirror().Paint(wall)
            .Add(Box(2 * half, 3 * storey, .06f, .01f).Move(0, 1.5f * storey, -.94f).Paint("#5f7186"),
            Box(2 * wide, 1.1f, 1.2f, .05f).Move(0, -.62f, -.35f).Paint(trim),
            Box(2 * wide + .1f, .08f, 1.34f, .03f).Move(0, -.05f, -.32f).Paint(Cream),
            Limb(P(.8f, -1.1f, -.3f), P(.8f, -5, -.3f), .12f, .13f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 3; i++)
        {
            // Floor i has its upper face at i * storey. The beam fills the space from the top of
            // the door to the next floor: for i = 0 its middle is at 1 - .11 = .89, so it runs
            // from .78 to 1.
            s.Add(Box(2 * half, .05f, 1, .01f).Move(0, i * storey - .025f, -.42f).Wood(Plank),
                Box(2 * half + .22f, storey - high, .14f, .03f).Move(0, (i + 1) * storey - (storey - high) / 2, .06f).Paint(trim),
                Box(2 * half + .26f, .05f, .2f, .02f).Move(0, i * storey + high + .01f, .06f).Paint(Cream));
            // Brass knobs count the storeys: one over the lowest door, three over the highest.
            // Taking off i / 2f centres the row, so for i = 2 they lie at -.22, 0 and .22. The
            // division must not be a whole-number one.
            for (int k = 0; k <= i; k++) s.Add(Disc(.07f, .05f, .015f, 20).Move((k - i / 2f) * .22f, (i + 1) * storey - .1f, .15f)
                .Metal(Brass, .2f));
        }
        // The gable is its face.
        const float eaves = 3 * storey;
        s.Add(Cut([new(-half - .2f, 0), new(half + .2f, 0), new(half + .2f, .42f), new(.34f, 1.02f), new(-.34f, 1.02f),
            new(-half - .2f, .42f)], .16f, .03f, .05f).Move(0, eaves, .02f).Paint(wall),
            Tube(.09f, .09f, 10, 1, P(half + .34f, eaves + .34f, .02f), P(.32f, eaves + 1.1f, .02f),
            P(0, eaves + 1.12f, .02f)).Mirror().Paint(trim), Eyes(.32f, .17f).Move(0, eaves + .52f, .12f), Limb(P(-.15f, 0, 0),
            P(.15f, .05f, 0), .035f, .035f, 8).Move(.34f, eaves + .84f, .14f).Mirror().Felt(Walnut),
            Ball(.1f, 14).Size(1, .7f, .4f).Move(.64f, eaves + .27f, .11f).Mirror().Paint(Cheek),
            Moustache(1.1f, .62f).Move(0, eaves + .04f, .16f), Helmet(.4f).Size(1.15f, .9f, 1).Move(0, eaves + 1.12f, -.05f));
        // The pole, and a jumping sheet in its ring of springs.
        const float pole = 1.3f;
        s.Add(Limb(P(pole, -.1f, .05f), P(pole, eaves + .1f, .05f), .035f, .035f, 12).Metal(Brass, .2f), Limb(P(half, eaves - .1f, .02f),
            P(pole, eaves + .1f, .05f), .04f, .04f, 8).Paint(trim), Ball(.07f, 14).Move(pole, eaves + .14f, .05f).Metal(Brass),
            Ringlet(.44f, .035f, 32, 6).Turn(0, 90).Move(pole, .02f, .05f).Metal(Brass),
            Limb(P(pole + .38f, 0, .05f), P(pole + .42f, -5, .05f), .05f, .06f, 8).Wood(Oak));
        // The sheet is a part of its own inside the ring, .42 in a ring of .44, so it can give way
        // while the ring stays. "4" begins at the bottom, just above the sheet and a little before
        // the pole.
        var toy = new Toy().Part("house", "", P(0, 0, 0), s).Part("sheet", "house", P(pole, .02f, .05f), Lid(.42f, .03f, 28).Felt(Cream),
            Lid(.2f, .034f, 22).Felt("#8fa9b8")).Part("4", "house", P(pole, .03f, .14f));
        for (int i = 1; i <= 3; i++)
        {
            // A door hangs down from its own origin: the part is placed at the top edge, (i - 1) *
            // storey + high. Door 2 is thus placed at 1.78 and reaches down to 1. Shrinking it in
            // height rolls it up towards the beam.
            var door = Box(2 * half - .06f, high, .07f, .02f).Move(0, -high / 2, 0).Paint(Shade);
            for (int k = 0; k < 4; k++) door.Add(Box(2 * half - .1f, .02f, .03f, .004f).Move(0, -.1f - k * .19f, .035f).Paint(Dark));
            // Door i shows i bells, .4 apart and centred, which is how many strokes belong to it.
            // They are pressed to .3 of their depth so that they lie flat on the door.
            for (int k = 0; k < i; k++) door.Add(Lathe(24, .01f, (0, -.2f), (.18f, -.2f), (.16f, -.14f), (.12f, 0), (.07f, .12f), (0, .14f))
                .Add(Ball(.05f, 10).Move(0, -.23f, 0), Ball(.04f, 10).Move(0, .16f, 0)).Size(1, 1, .3f)
                .Move((k - (i - 1) / 2f) * .4f, -high / 2 + .03f, .06f).Glow("#ffc93c"));
            // The numbered place is on the floor of the storey, half a unit behind the door, so
            // the door hides whoever stands there.
            toy.Part($"door{i}", "house", P(0, (i - 1) * storey + high, .04f), door).Part($"{i}", "house", P(0, (i - 1) * storey, -.46f));
        }
        // The bell hangs below its origin, so a turn of the part swings it from the top as a real
        // bell would.
        return toy.Part("bell", "house", P(0, eaves + .42f, .22f), Lathe(28, .015f, (0, -.3f), (.2f, -.3f), (.17f, -.24f),
            (.12f, -.1f), (.07f, 0), (0, .01f)).Metal(Brass, .15f), Ball(.045f, 12).Move(0, -.32f, 0).Metal("#b98535"))
            .Part("gull", "house", P(.62f, eaves + .92f, .1f), Detail.Far(.7f, Gull).Turn(-50).Size(.9f));
    }

    /// <summary>A wooden tower to practise jumping from, and a sheet far below. Who doesn't dare stands on "1", by which it is placed.</summary>
    static Toy PracticeTower()
    {
        // The upper face of the board is y = 0, so "1" needs no height of its own.
        var s = Box(1, .07f, .8f, .02f).Move(0, -.035f, 0).Wood(Plank)
            .Add(Box(.9f, .8f, .05f, .01f).Move(-.05f, .46f, -.4f).Paint("#d9b59a"),
            Box(1.16f, .07f, .96f, .02f).Turn(0, 0, 10).Move(-.04f, .98f, 0).Paint("#a5715f"));
        foreach (float z in new[] { -.36f, .36f }) s.Add(Limb(P(-.44f, .9f, z), P(-.52f, -5, z), .035f, .05f, 8).Wood(Oak),
            Limb(P(.3f, -.05f, z), P(.42f, -5, z), .035f, .05f, 8).Wood(Oak));
        // Six slanting braces on the front side. A brace falls by .6 and the next starts .7 lower
        // than the one before, so they repeat down to -4.2 without touching.
        for (int i = 0; i < 6; i++) s.Add(Limb(P(-.46f, -.1f - i * .7f, .36f), P(.34f, -.7f - i * .7f, .36f), .022f, .022f, 6).Wood(Plank));
        return new Toy().Part("tower", "", P(0, 0, 0), s).Part("1", "tower", P(-.1f, 0, 0));
    }

    // ---------------------------------------------------------------- 155: the leaky hose

    /// <summary>
    /// A hose that is a dachshund, and leaks. Where it is bent, no water comes. Things balance on nine jets, "1" to "9", from the left. It is placed by its back, on which one can walk.
    /// </summary>
    static Toy HoseHound()
    {
        const string ear = "#a8764c";
        // The hose has a radius of .25 and its middle at y = -.25, so its back is y = 0, the
        // height on which one walks. Rings, plasters and the swelling use the same middle line.
        var body = Tube(.25f, .25f, 20, 1, P(-1.78f, -.25f, 0), P(-.6f, -.25f, 0), P(.8f, -.25f, 0), P(2.02f, -.25f, 0))
            .Felt(Hosecloth, .7f);
        foreach (float x in new[] { -1.3f, .34f, 1.75f }) body.Add(Ringlet(.255f, .045f, 28, 8).Turn(90).Move(x, -.25f, 0)
            .Metal(Brass, .2f), Ringlet(.255f, .03f, 28, 6).Turn(90).Move(x + .1f, -.25f, 0).Metal(Brass, .2f));
        // Two crossed strips make a plaster. The second lies .005 further out, since two faces in
        // one plane would flicker where they cross.
        foreach (float x in new[] { -.5f, 1.1f }) body.Add(Box(.34f, .1f, .03f, .02f).Turn(0, 0, 40).Move(x, -.25f, .25f).Felt(Cheek),
            Box(.34f, .1f, .03f, .02f).Turn(0, 0, -40).Move(x, -.25f, .255f).Felt(Cheek));
        foreach (float x in new[] { -1.52f, 1.55f }) body.Add(Limb(P(x, -.4f, .14f), P(x, -.72f, .17f), .1f, .085f, 12)
            .Felt(Hosecloth, .7f), Egg(.15f, .07f, .17f, 14).Move(x - .03f, -.76f, .22f).Felt(ear));
        // The board's upper face is at -.82, which the paws just reach. The pale wall stands
        // behind the hose and before the jets, and its top at -.21 covers their feet at -.5.
        var stand = Box(4.9f, .1f, 1.3f, .03f).Move(.06f, -.87f, -.12f).Wood(Plank)
            .Add(Box(4.6f, .62f, .05f, .02f).Move(.1f, -.52f, -.27f).Paint(Pale),
            Box(4.94f, .14f, .05f, .02f).Move(.06f, -.9f, .54f).Paint(Dark),
            Limb(P(2, -.9f, 0), P(2, -6, 0), .08f, .09f, 8).Mirror().Wood(Oak));
        var head = Ball(.34f, 28).Size(1, .92f, .95f).Felt(Hosecloth, .7f)
            .Add(Egg(.2f, .16f, .3f, 20).Move(0, -.1f, .32f).Felt("#efdcb4", .7f),
            Egg(.085f, .065f, .06f, 14).Move(0, -.02f, .62f).Gloss(Ink, .2f), Eyes(.13f, .085f).Move(0, .09f, .28f),
            Ball(.06f, 12).Size(1, .7f, .5f).Move(.25f, -.06f, .24f).Mirror().Paint(Cheek),
            Tube(.014f, .014f, 6, 1, P(-.12f, -.15f, .55f), P(0, -.19f, .6f), P(.12f, -.15f, .55f)).Paint(Ink),
            Helmet(.31f).Turn(0, -8).Move(0, .16f, -.02f));
        var toy = new Toy().Part("hose", "", P(0, 0, 0), stand, body).Part("head", "hose", P(-2.02f, .2f, .16f), head);
        // An ear hangs from its origin at the upper end, so it flaps from the head when the part
        // is turned. The sign of x mirrors place, tilt and shift.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .3f, .1f, .02f),
            Egg(.075f, .29f, .16f, 18).Turn(0, 0, x * 10).Move(x * .05f, -.24f, 0).Felt(ear, .6f));
        for (int i = 1; i <= 9; i++)
        {
            // Nine jets from x = -1.5 to 1.7, .4 apart, with "1" on the left.
            float x = -1.5f + .4f * (i - 1);
            // The jet is 1 high and stands on its origin, so scaling it in height by h puts its
            // top at -.5 + h. At h = .9 it reaches .4, the height at which the crown is placed.
            // The crown is a part beside it and not on it, so the two have to be moved together.
            toy.Part($"jet{i}", "hose", P(x, -.5f, -.62f), Lathe(14, 0, (0, 0), (.1f, 0), (.06f, 1), (0, 1)).Gloss(Water, .08f));
            var crown = Egg(.2f, .045f, .17f, 18).Gloss("#e6f6fa", .1f);
            // Seven drops, .9 radians apart, go almost exactly once round (7 * .9 = 6.3). The
            // remainder of k by 3 hangs them at three depths, .06, .11 and .16.
            for (int k = 0; k < 7; k++) crown.Add(Egg(.035f, .05f, .035f, 10).Move(.22f * MathF.Sin(k * .9f), -.06f - .05f * (k % 3),
                .19f * MathF.Cos(k * .9f)).Gloss(Water, .08f));
            toy.Part($"{i}", "hose", P(x, .4f, -.62f), crown.Move(0, -.03f, 0));
        }
        // It swells on either side of whoever treads on it.
        toy.Part("squeeze", "hose", P(1.9f, -.25f, 0), Egg(.2f, .33f, .33f, 24).Move(.34f, 0, 0).Mirror().Felt("#f0dcae", .7f),
            Ringlet(.262f, .03f, 24, 6).Turn(90).Move(.1f, 0, 0).Mirror().Felt("#a8764c"));
        // Its tail is the nozzle, and a gull takes a shower there.
        toy.On("hose", Tube(.12f, .07f, 14, 1, P(2.1f, -.22f, 0), P(2.34f, -.06f, 0), P(2.36f, .24f, 0)).Metal(Brass, .2f),
            Band(.06f, .1f, .22f, .3f).Move(2.36f, 0, 0).Metal(Brass));
        // The gull hangs from the shower and not from the hose. It stands at .64, just over the
        // crown at .62, so its place is counted from the foot of the water.
        return toy.Part("shower", "hose", P(2.36f, .3f, 0), Lathe(14, 0, (0, 0), (.05f, 0), (.04f, .62f), (0, .62f)).Gloss(Water, .08f),
            Egg(.2f, .045f, .17f, 18).Move(0, .62f, 0).Gloss("#e6f6fa", .1f)).Part("gull", "shower", P(0, .64f, 0),
            Detail.Far(.7f, Gull).Turn(-20).Size(.8f));
    }
}
