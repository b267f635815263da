/*
 * Builds two large scenes, a mammoth in ice and a row of snowmen before a wall, and two smaller
 * models that go with them. A scene first gathers its fixed shapes in one solid, makes that the
 * root part of a Toy, and then hangs named parts on it. Parts without a solid only mark a place,
 * and their names are running numbers; the shelf, pedestal or lamp that belongs to such a place is
 * drawn separately from the same formula, so both must change together. Upper draws the snowmen of
 * the scene as well as the single one.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 457 and 458: a mammoth in a block of ice, and visitors who read every label.</summary>
public sealed class SnowMuseum : Chapter
{
    /// <summary>
    /// Snowman gets 7, the one index that Upper has a hat colour for but that the guests, 0 to 6,
    /// don't use.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("ice-mammoth", Kind.Thing, Mammoth) { Finest = .5f },
        new("pig-ice", Kind.Hanging, Cube) { Finest = .6f },
        new("snow-visitors", Kind.Thing, Visitors) { Finest = .45f },
        new("drum-admirer", Kind.Thing, static () => Snowman(7).Posed().Size(1.2f)) { Finest = .5f },
    ];

    const string Ice = "#b9dcee", Deep = "#86bddb", Linen = Museum.Linen, Gilt = Museum.Gilt,
        Vein = Museum.Vein;

    // ---------------------------------------------------------------- 457: the mammoth

    /// <summary>
    /// A mammoth in a block of ice, 4.9 wide and 4 high. Vases stand on its tusks, "1" to "7", and before four of them are frozen balloons; plates lie
    /// on its chest, "8" to "10", behind the "trunk", the only thing that has thawed. The "crack" is a smile.
    /// </summary>
    static Toy Mammoth()
    {
        // The front of the block lies at z -.62 + .7 = .08 and its top at y 3.8. The depths and
        // heights of the shapes below depend on these two planes.
        var s = Box(4.5f, 3.8f, 1.4f, .16f).Move(0, 1.9f, -.62f).Gloss(Ice, .1f)
            .Add(Box(4.9f, .3f, 1.9f, .12f).Move(0, .12f, -.5f).Gloss(Deep, .15f), Box(4.4f, .16f, 1.3f, .07f).Move(0, 3.84f, -.6f)
                .Felt(Snow, .6f));
        for (int i = 0; i < 6; i++) s.Add(Egg(.5f, .12f, .2f, 14).Move(-1.85f + i * .74f, 3.8f - i % 2 * .04f, .06f).Felt(Snow, .6f));
        // What is in it shows as a blue shape below its surface, with two kind eyes.
        const string deep = "#7aa5c9", deeper = "#5f8bb4";
        // These shapes are very thin and sit at z .075 to .12, so they just break through the
        // front at .08. The small steps in z decide which one covers which; with equal depths the
        // layers would run into each other.
        s.Add(Egg(1.3f, 1.2f, .03f, 40).Move(0, 1.5f, .075f).Gloss(deep, .1f), Egg(.5f, .6f, .03f, 26).Turn(0, 0, -16).Move(1.08f, 2.5f,
            .08f).Mirror().Gloss(deeper, .1f),
            Box(.56f, 1.3f, .03f, .01f).Move(.78f, .78f, .08f).Mirror().Gloss(deep, .1f),
            Egg(.84f, .86f, .04f, 40).Move(0, 2.52f, .09f).Gloss("#8db6d6", .1f), Egg(.52f, .3f, .04f, 26).Move(0, 3.2f, .1f).Gloss(deeper,
                .1f),
            Eyes(.5f, .19f).Move(0, 2.76f, .12f), Egg(.15f, .1f, .03f, 14).Move(.62f, 2.4f, .12f).Mirror().Paint(Cheek));
        // The strands start at x ±.39 and end at ±.51, so they fan out, and every second one hangs
        // .08 lower.
        for (int i = 0; i < 7; i++) s.Add(Limb(P((i - 3) * .13f, 3.3f, .13f), P((i - 3) * .17f, 3 - i % 2 * .08f, .13f), .05f, .02f, 6)
            .Gloss(deeper, .1f));
        // The hole that its trunk has thawed, and the water that runs out of it.
        s.Add(Ringlet(.4f, .1f, 34, 9).Move(0, 2.2f, .12f).Gloss("#e6f6fd", .05f), Disc(.38f, .05f, .01f, 30).Move(0, 2.2f, .1f)
            .Paint("#3f6688"));
        // Each drop has a trail that runs up to y 2, behind the lower part of the ring, and leans
        // to the middle because its upper x is only .9 of the drop's.
        foreach (var (x, y) in new[] { (-.34f, 1.72f), (.36f, 1.6f), (-.46f, 1.2f), (.48f, 1.02f), (-.4f, .62f) })
            s.Add(Egg(.055f, .1f, .05f, 10).Move(x, y, .2f).Gloss("#4fa3d8", .05f), Limb(P(x, y + .08f, .13f), P(x * .9f, 2, .13f), .02f,
                .03f, 6).Gloss("#8ecdec", .05f));
        s.Add(Lid(.9f, .03f, 26).Size(1, 1, .5f).Move(0, .28f, .5f).Gloss("#6db9e0", .05f));
        foreach (var (x, y, far) in new[] { (-1.95f, 2.9f, .5f), (-1.8f, 2.75f, .8f), (1.5f, .7f, .5f), (1.7f, .62f, .3f) })
            s.Add(Limb(P(x, y, .09f), P(x + far * .5f, y + far, .09f), .03f, .03f, 6).Paint(Snow));
        // The tusk is drawn once for each side, with x as the sign. It curves forward to z .62,
        // the depth at which the vases are placed.
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Tube(.13f, .05f, 14, 1, P(x * .36f, 2.1f, .1f), P(x * .56f, 1.62f, .5f), P(x * 1.1f, 1.5f, .62f),
                P(x * 1.7f, 1.56f, .62f),
                P(x * 2.2f, 1.76f, .6f), P(x * 2.44f, 2.1f, .56f)).Paint("#f6ecd6"));
            for (int i = 0; i < 2; i++) s.Add(Frozen(i).Move(x * (1.1f + i * .62f), 2.14f + i * .06f, .16f));
        }
        var toy = new Toy().Part("mammoth", "", P(0, 0, 0), s);
        for (int i = 0; i < 7; i++)
        {
            // Four places go on the left, from x -2.14 to -.82, and three on the right, from .88
            // to 1.88, so "1" to "7" count from left to right.
            float x = i < 4 ? -2.14f + i * .44f : .88f + (i - 4) * .5f;
            // Follows the upper side of the tusk: level at 1.62 up to 1.2 from the middle, then
            // rising, to about 1.87 at x -2.14. Max is needed because Pow gives NaN for a negative
            // base with a broken exponent, as x .88 would cause.
            float y = 1.62f + .28f * Pow(Max(0, Abs(x) - 1.2f), 1.6f);
            // The numbered part is only a place; the little stand is drawn on "mammoth", .02
            // lower. The same numbers serve for both because "mammoth" is at the origin.
            toy.Part($"{i + 1}", "mammoth", P(x, y, .62f)).On("mammoth", Lid(.13f, .05f, 16).Move(x, y - .02f, .62f).Gloss(Ice, .15f));
        }
        // "8" and "10" are low at the sides and "9" is higher in the middle, at (0, 1.16). Each
        // shelf lies .02 under its place.
        for (int i = 0; i < 3; i++) toy.Part($"{8 + i}", "mammoth", P((i - 1) * .3f, i == 1 ? 1.16f : .72f, .2f)).On("mammoth",
            Box(.28f, .04f, .2f, .01f).Move((i - 1) * .3f, i == 1 ? 1.14f : .7f, .18f).Gloss(Ice, .15f));
        var trunk = Tube(.3f, .24f, 18, 1, P(0, .1f, 0), P(0, -.4f, .34f), P(0, -.9f, .48f), P(0, -1.3f, .48f)).Felt("#9a7d6e", .7f);
        // The rings follow the curve of the tube by hand: each is .19 lower, .035 farther forward
        // and slightly narrower. A change to the points of the trunk has to be repeated here.
        for (int i = 0; i < 5; i++) trunk.Add(Ringlet(.275f - i * .006f, .022f, 26, 6).Turn(0, 90).Move(0, -.38f - i * .19f,
            .33f + .035f * i).Felt("#76594c", .7f));
        // It starts with radius .24, the same as the end of the trunk, and a little above its own
        // pivot, so that the joint stays covered when it turns.
        var tip = Tube(.24f, .2f, 18, .6f, P(0, .05f, 0), P(0, -.2f, .06f), P(0, -.42f, .2f)).Felt("#9a7d6e",
            .7f).Add(Egg(.06f, .05f, .03f, 10).Move(.075f, -.5f, .36f).Mirror().Paint("#5b4239"));
        // A part's place counts from its parent: (0, -1.3, .48) is the last point of the trunk's
        // own tube. Moving that point means moving "tip" too.
        toy.Part("trunk", "mammoth", P(0, 2.24f, .24f), trunk).Part("tip", "trunk", P(0, -1.3f, .48f), tip);
        // The glow reaches from y .44 to 1.52 behind the three plates, and z .1 keeps it just in
        // front of the ice.
        toy.On("mammoth", Egg(.6f, .54f, .03f, 34).Move(0, .98f, .1f).Glow("#ffe9a0"), Flower().Move(.3f, 3.88f, .3f));
        return toy.Part("crack", "mammoth", P(0, 3.74f, .32f), Smile(1.1f, .26f, .04f).Move(0, .14f, 0).Paint("#4f86a6"));
    }

    /// <summary>The first one of this spring, .5 high, on top of the ice.</summary>
    static Solid Flower()
    {
        // Paint comes after Add, so stem and leaf get the same green; the petals are added later
        // with their own colour.
        var s = Limb(P(0, 0, 0), P(0, .42f, 0), .03f, .025f, 6)
            .Add(Egg(.12f, .04f, .03f, 10).Turn(0, 0, 30).Move(.1f, .16f, 0)).Paint("#4fa64a");
        // The order matters: each petal is pushed out from the origin, then turned around it, and
        // only then lifted to the top of the stem at .48.
        for (int i = 0; i < 6; i++)
            s.Add(Egg(.07f, .12f, .03f, 12).Move(0, .13f, 0).Turn(0, 0, i * 60).Move(0, .48f, .03f).Paint("#ff7fa8"));
        return s.Add(Ball(.07f, 12).Move(0, .48f, .06f).Paint(Sun));
    }

    /// <summary>A balloon deep in the ice, .5 high, and its string.</summary>
    static Solid Frozen(int i) => Egg(.2f, .24f, .04f, 22).Gloss(i == 0 ? "#c9cfe9" : "#c6e6e3", .1f)
        .Add(Ringlet(.2f, .014f, 26, 6).Size(1, 1.2f, 1).Move(0, 0, .02f).Paint(Snow),
            Cut([new(0, .05f), new(.05f, -.03f), new(-.05f, -.03f)], .04f, .01f)
        .Move(0, -.26f, 0).Paint(Snow), Limb(P(-.08f, .08f, .045f), P(-.02f, .15f, .045f), .018f, .018f, 6).Paint(Snow),
        Tube(.01f, .01f, 5, 1, P(0, -.28f, 0), P(.04f, -.36f, 0), P(-.02f, -.46f, 0)).Paint(Snow));

    /// <summary>The edges of an ice cube, .9 wide, around its middle.</summary>
    static Toy Cube()
    {
        var s = new Solid();
        // The two signs give four combinations, and each adds one edge along x, y and z, which
        // makes the twelve edges of the cube. In the second and third edge, y serves as the side
        // in x, and in the third z serves as the side in y.
        foreach (int y in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 }) s.Add(Limb(P(-.42f, y * .42f, z * .42f), P(.42f, y * .42f, z * .42f), .045f, .045f, 8)
                .Gloss(Ice,
                .1f),
                Limb(P(y * .42f, -.42f, z * .42f), P(y * .42f, .42f, z * .42f), .045f, .045f, 8).Gloss(Ice, .1f),
                    Limb(P(y * .42f, z * .42f, -.42f), P(y * .42f, z * .42f, .42f), .045f, .045f, 8).Gloss(Ice, .1f));
        return s.Add(Limb(P(-.3f, .1f, .43f), P(-.1f, .32f, .43f), .02f, .02f, 6).Paint(Snow),
            Limb(P(-.3f, -.06f, .43f), P(0, .26f, .43f), .014f, .014f, 6).Paint(Snow));
    }

    // ---------------------------------------------------------------- 458: the visitors

    const int Guests = 7;
    /// <summary>
    /// Centres the row on x 0: guests 0 to 6 stand from -2.1 to 2.1. The 3 is the middle index of
    /// seven, so it has to follow a change of Guests.
    /// </summary>
    static float GuestAt(int i) => (i - 3) * .7f;

    /// <summary>
    /// Seven snowmen before a wall with seven plates, "1" to "7", 5 wide and 4.2 high, at the head of a staircase. "guest1" to "guest7" bend down on
    /// their "belly". Vases stand on the stairs, "8" to "11", and lamps on the wall, "12" to "14".
    /// </summary>
    static Toy Visitors()
    {
        const float floor = 1.5f;
        // Heights are counted from floor, the top of the landing. The block below it is floor - .2
        // high and centred at .65, so it fills the space from the ground to the landing's
        // underside at 1.3.
        var s = Box(5.1f, 2.3f, .2f, .03f).Move(0, floor + 1.15f, -.6f).Glow("#c46a3a")
            .Add(Box(5.3f, .16f, .9f, .03f).Move(0, floor + 2.36f,
            -.32f).Paint(Vein), Box(5.1f, .1f, .08f, .02f).Move(0, floor + .5f, -.48f).Metal(Gilt, .3f),
            Box(5.3f, .2f, 1.3f, .03f).Move(0, floor - .1f, 0).Paint(Vein), Box(5.1f, floor - .2f, 1, .03f).Move(0, floor / 2 - .1f,
                -.1f).Paint("#8e97ad"), Box(5.3f, .06f, .8f, .02f).Move(0, floor + 2.47f, -.34f).Felt(Snow, .6f));
        // Each step is .28 high and .28 lower than the last, so the fifth, centred at .14, ends
        // exactly on the ground. The steps widen from 2 to 2.8 and overlap by .06 in depth.
        for (int i = 0; i < 5; i++) s.Add(Box(2 + i * .2f, .28f, .3f, .02f).Move(0, floor - .24f - i * .28f,
            .76f + i * .24f).Paint(i % 2 == 0 ? "#d5d2df" : Vein));
        for (int i = 0; i < Guests; i++)
            s.Add(Box(.52f, .05f, .16f, .01f).Move(GuestAt(i), floor + .86f, -.42f).Metal(Gilt, .25f),
                Box(.62f, .78f, .06f, .02f).Move(GuestAt(i), floor + 1.18f, -.52f).Metal("#f2c14e", .2f), Box(.48f, .64f, .07f, .01f).Move(GuestAt(i), floor + 1.18f, -.51f).Glow("#fff0cc"),
                Box(.3f, .14f, .03f, .01f).Move(GuestAt(i), floor + .7f, -.48f).Paint(Cream),
                Box(.2f, .015f, .035f, .003f).Move(GuestAt(i), floor + .72f, -.48f).Paint(Ink),
                    Box(.14f, .015f, .035f, .003f).Move(GuestAt(i) - .03f, floor + .68f, -.48f).Paint(Ink));
        // Two pedestals on each side, the outer one .5 lower and .3 farther forward, each with a
        // shaft that goes on down to y -.3. They are .58 high, which sets the height of the places
        // "8" to "11".
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 2; i++) s.Add(Lathe(16, .01f, (0, 0), (.2f, 0), (.14f, .06f), (.14f, .5f), (.2f, .58f),
                (0, .58f)).Move(x * (1.36f + i * .62f), floor - .7f - i * .5f, .8f + i * .3f).Paint(Museum.Marble),
                Limb(P(x * (1.36f + i * .62f), floor - .7f - i * .5f, .8f + i * .3f),
                P(x * (1.36f + i * .62f), -.3f, .8f + i * .3f), .14f, .14f,
                    12).Paint(Museum.Marble));
        var toy = new Toy().Part("hall", "", P(0, 0, 0), s);
        for (int i = 0; i < Guests; i++)
        {
            Solid belly = Ball(.3f, 22).Size(1, .92f, 1).Move(0, .26f, 0).Felt(Snow, .6f);
            // The upper half is a part of "hall", not of the belly, and its pivot is at the hip,
            // .5 above the floor. Turning "guest" therefore bends the snowman while the belly
            // stays upright.
            toy.Part($"belly{i + 1}", "hall", P(GuestAt(i), floor, .1f), belly)
                .Part($"guest{i + 1}", "hall", P(GuestAt(i), floor + .5f, .1f),
                Upper(i));
        }
        // Each place shares GuestAt with its frame, its ledge and its snowman, so they stay in one
        // column.
        for (int i = 0; i < Guests; i++) toy.Part($"{i + 1}", "hall", P(GuestAt(i), floor + 1.06f, -.42f));
        for (int i = 0; i < 4; i++)
        {
            // Indices 0 and 1 go left, 2 and 3 right, and k picks the inner or outer pedestal. For
            // i = 3 that is x 1.98, y .88 and z 1.1, the top of the outer right one: floor - .7 -
            // .5 + .58.
            int x = i < 2 ? -1 : 1, k = i % 2;
            toy.Part($"{8 + i}", "hall", P(x * (1.36f + k * .62f), floor - .12f - k * .5f, .8f + k * .3f));
        }
        // The places are at floor + 2.5, the top of the snow on the wall. The ring is drawn .23
        // higher, so that its foot reaches down into the snow.
        for (int i = 0; i < 3; i++)
            toy.Part($"{12 + i}", "hall", P((i - 1) * 1.9f, floor + 2.5f, -.5f))
                .On("hall", LampRing().Move((i - 1) * 1.9f, floor + 2.73f, -.52f));
        return toy;
    }

    /// <summary>A ring of light on a foot, .4 wide, around a little disc.</summary>
    static Solid LampRing() => Ringlet(.19f, .03f, 30, 7).Glow(Lamp).Add(Limb(P(0, -.2f, 0), P(0, -.26f, 0), .04f, .07f, 10).Metal(Brass));

    /// <summary>A snowman from behind, from his hip up, .95 high, with a hat and a scarf of his own.</summary>
    static Solid Upper(int i)
    {
        // Eight colours, so i must be 0 to 7. The scarf takes the colour three further on and
        // wraps around, so guest 5 has the scarf colour of entry 0 and never the colour of its own
        // hat.
        string[] hats = ["#2f4f9a", "#8a4a2a", "#1f7a52", "#6a3a96", "#a02f45", "#1f6680", "#6f6420", "#3a4a86"];
        string hat = hats[i], scarf = hats[(i + 3) % 8];
        var s = Ball(.27f, 22).Move(0, .14f, 0).Felt(Snow, .6f).Add(Ball(.215f, 22).Move(0, .5f, 0).Felt(Snow, .6f),
            Ringlet(.18f, .055f, 26, 8).Turn(0, 90).Move(0, .35f, 0).Felt(scarf, .7f),
            Box(.12f, .3f, .05f, .02f).Turn(0, 0, 8).Move(.09f, .2f, .25f).Felt(scarf, .7f),
                Limb(P(.22f, .2f, 0), P(.32f, -.04f, .04f), .03f, .02f, 6).Mirror().Wood("#6f5a4a"));
        // The shape of the hat repeats every three guests while the colours don't. Each hat starts
        // at y .6 to .64, below the top of the head at .715, so no gap shows.
        return s.Add((i % 3) switch
        {
            0 => Lathe(22, .01f, (0, 0), (.28f, 0), (.27f, .04f), (.17f, .05f), (.16f, .25f), (0, .26f)).Move(0, .64f, 0).Felt(hat, .5f),
            1 => Lathe(22, .02f, (0, 0), (.23f, 0), (.21f, .12f), (.1f, .24f), (0, .27f)).Move(0, .6f, 0).Felt(hat,
                .8f).Add(Ball(.08f, 12).Move(0, .88f, 0).Felt(Linen, .8f)),
            _ => Lathe(22, .02f, (0, 0), (.34f, .01f), (.3f, .05f), (.18f, .08f), (.14f, .2f), (0, .22f)).Move(0, .63f, 0).Felt(hat, .5f),
        });
    }

    /// <summary>A snowman from behind, 1.5 high.</summary>
    static Toy Snowman(int i) => Ball(.34f, 24).Size(1, .92f, 1).Move(0, .29f, 0).Felt(Snow, .6f).Add(Upper(i).Move(0, .56f, 0));
}
