/*
 * Builds the toys for a race through a house, across a square and to a finish, with a pillow and a
 * cloth. Methods that return a Solid make shapes, and those that return a Toy put them together as
 * named parts, each with a parent and a place measured from that parent. What is added to one
 * Solid moves as one piece, so whatever has to move alone is a part of its own, such as a lid or a
 * needle. Parts with a number and no shape are places where somebody can sit or stand. Eater and
 * Dog take a half-built toy, so the "house" or "square" they hang things on has to be there first.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 448 to 450: the race goes through a house, past a policeman, and to its end.</summary>
public sealed class StreetRace : Chapter
{
    /// <summary>
    /// Sofa, tub and piano are built alike, with a "racer" at the origin and a seat "1" on it, so
    /// one can stand in for another. The pillow is two eggs: the flat one is .01 larger, and comes
    /// out all around as a seam.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("race-house", Kind.Thing, House) { Finest = .55f },
        new("race-sofa", Kind.Hanging, Sofa) { Finest = .6f },
        new("race-tub", Kind.Hanging, Tub) { Finest = .6f },
        new("race-piano", Kind.Hanging, Piano) { Finest = .6f },
        new("race-square", Kind.Thing, Square) { Finest = .5f },
        new("last-race", Kind.Thing, LastRace) { Finest = .5f },
        new("race-pillow", Kind.Hanging, static () => Egg(.46f, .15f, .3f, 22).Felt(Linen, .6f).Add(Egg(.47f, .03f, .31f, 22).Felt(Mauve,
            .6f))) { Finest = .6f },
        new("race-cloth", Kind.Hanging, static () => Cloth()) { Finest = .6f },
    ];

    const string Mint = GreatHouseholdRace.Mint, Linen = GreatHouseholdRace.Linen,
        Clay = GreatHouseholdRace.Clay,
        Mauve = GreatHouseholdRace.Mauve, Slate = GreatHouseholdRace.Slate;

    // ---------------------------------------------------------------- 448: the house

    /// <summary>Where its windows are, and how large.</summary>
    const float Eye = 1.26f, EyeHigh = 2.75f, EyeWide = 1.7f, EyeTall = 1.6f;

    /// <summary>A house, 5 wide and 5 high. Whoever races comes in at its left window and out at the right one.</summary>
    static Toy House()
    {
        const string wall = "#ddd0b4", trim = "#8aa39b";
        // With the measures above, a window reaches from .41 to 2.11 sideways and from 1.95 to
        // 3.55 in height. The walls are worked out from these edges, so the openings follow when
        // the four constants change.
        float inner = Eye - EyeWide / 2, outer = Eye + EyeWide / 2, top = EyeHigh + EyeTall / 2, sill = EyeHigh - EyeTall / 2;
        // The wall is put together around its holes. The pieces beside the windows are .1 higher
        // than these, and so reach .05 into the beam above and the wall below, without a gap. The
        // lower walls begin at x .63 and leave a doorway 1.26 wide, which goes up to 1.45, where
        // the last box closes it.
        var s = Box(4.9f, .5f, .2f, .03f).Move(0, top + .25f, 0).Add(Box(inner * 2, EyeTall + .1f, .2f, .02f).Move(0, EyeHigh, 0),
            Box(2.45f - outer, EyeTall + .1f, .2f, .02f).Move((outer + 2.45f) / 2, EyeHigh, 0).Mirror(), Box(1.82f, sill + 1, .2f,
                .02f).Move(1.54f, sill / 2 - .5f, 0).Mirror(),
            Box(1.3f, .5f, .2f, .02f).Move(0, sill - .25f, 0)).Paint(wall);
        // All four curtains drift to the right, because Curtain takes the size of its number
        // without the sign for that; the sign only chooses whether they blow in or out. At the
        // bottom, 1.2 down, .8 gives a drift of about .69 and .46 towards the player, while the
        // upper edge stays on its rail.
        s.Add(Frame(EyeWide, EyeTall, trim).Move(Eye, EyeHigh, .1f).Mirror(), Roof().Move(0, top + .5f, 0),
            Box(.12f, 1.9f, .12f, .02f).Move(.62f, .72f, .1f).Mirror().Paint(trim),
                Box(1.36f, .12f, .14f, .02f).Move(0, 1.7f, .1f).Paint(trim),
            // the wind of those who race: in on the left, and out on the right
            Curtain(-.3f).Move(-Eye - EyeWide / 2 + .08f, top, -.1f), Curtain(-.4f).Move(-Eye + EyeWide / 2 - .42f, top, -.3f),
            Curtain(.62f).Move(Eye - EyeWide / 2 + .1f, top, .16f), Curtain(.8f).Move(Eye + EyeWide / 2 - .16f, top, .2f),
            Box(2.6f, 2.2f, .06f, .01f).Move(0, .9f,
                -1.3f).Paint("#a58a76"),
            Box(1.6f, .07f, .7f, .02f).Move(0, .6f, -.5f).Wood(Oak), Box(5, 3.6f, .05f, .01f).Move(0, 2.6f, -2.3f).Glow("#f2c77a"));
        // a lamp in each room
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * Eye, top + .1f, -1.2f), P(x * Eye, top - .34f, -1.2f), .02f, .02f, 6).Paint(Ink),
                Lathe(18, .01f, (0, -.24f), (.3f, -.24f), (.1f, 0), (0, 0)).Move(x * Eye, top - .3f, -1.2f).Paint("#e2574c"));
        var toy = new Toy().Part("house", "", P(0, 0, 0), s);
        return Eater(toy);
    }

    /// <summary>A curtain that blows out towards the player and to the right, or in, placed by its upper left corner.</summary>
    static Solid Curtain(float blows) => Box(.4f, 1.2f, .04f, .01f).Refine(.1f).Move(.2f, -.6f, 0)
        .Bend(p => P(p.X + Abs(blows) * p.Y * p.Y * .6f, p.Y * (1 - .16f * Abs(blows)) + .05f * Sin(p.X * 14),
            p.Z + blows * p.Y * p.Y * .4f + .05f * Sin(p.X * 20)))
        .Felt("#f3f0e6", .5f);

    /// <summary>What is left behind by somebody who races to the right: streaks, 1.2 long.</summary>
    static Solid Streaks() => Limb(P(-.95f, .22f, 0), P(-2, .22f, 0), .05f, .01f, 8).Add(Limb(P(-.95f, -.02f, .1f),
        P(-2.3f, -.02f, .1f), .06f, .01f, 8),
        Limb(P(-.95f, -.26f, 0), P(-1.9f, -.26f, 0), .05f, .01f, 8)).Paint("#7fb2dc");

    /// <summary>
    /// Placed by the middle of the opening, so House can move it by Eye and EyeHigh alone. The bars
    /// lie on the edges and hide where the pieces of wall meet; the lower one is wider and comes
    /// .03 further forward, as a sill.
    /// </summary>
    static Solid Frame(float wide, float high, string paint) => Box(wide + .16f, .1f, .16f, .03f).Move(0, -high / 2, .03f)
        .Add(Box(wide + .12f,
        .08f, .1f, .02f).Move(0, high / 2, 0),
        Box(.08f, high, .1f, .02f).Move(wide / 2, 0, 0).Mirror()).Paint(paint);

    static Solid Roof()
    {
        var s = Box(5.3f, .12f, .6f, .03f).Paint("#7f8fa3");
        // Each row has one tile less than the row below it: 17, 16 and 15. As each row is centred
        // by its own count, it is shifted by half a tile, .155, and covers the joints. A tile is
        // about .41 high and a row only .2, and the lower rows stand .05 further forward, so they
        // overlap.
        for (int row = 2; row >= 0; row--)
            for (int i = 0; i < 17 - row; i++)
                s.Add(Disc(.17f, .05f, .015f, 20).Size(1, 1.2f, 1).Move((i - (16 - row) / 2f) * .31f, .2f + row * .2f,
                    .32f - row * .05f).Paint((i + row) % 2 == 0 ? "#93a2b3" : "#8292a6"));
        return s;
    }

    /// <summary>An old robot at his soup, seen through the door.</summary>
    static Toy Eater(Toy toy)
    {
        // The origin of the robot is at the height of the table, and his body begins there: he has
        // no legs, since the table hides that he lacks them.
        var body = Box(.5f, .44f, .3f, .06f).Move(0, .2f, 0).Metal("#a9b5b2", .35f).Add(Box(.46f, .36f, .34f, .08f).Move(0, .64f,
            .02f).Metal("#bcc8c4", .35f), Eyes(.1f, .07f).Move(0, .68f, .2f),
            Tube(.05f, .02f, 8, .6f, P(-.16f, .54f, .2f), P(0, .58f, .24f), P(.16f, .54f, .2f)).Paint(Snow), Limb(P(0, .8f, 0), P(0, 1, 0),
                .015f, .015f, 6).Metal(Tin), Ball(.04f, 8).Move(0, 1.02f, 0).Paint(Clay));
        // The bowl becomes part of the house, and the spoon hangs on the house too, so neither
        // moves when the robot does. The spoon has its origin in its own bowl, not at the handle:
        // it turns around the end that dips, which starts just .02 above the rim of the soup bowl
        // at .74.
        return toy.Part("eater", "house", P(0, .62f, -.7f), body)
            .On("house", Lathe(20, .01f, (0, 0), (.1f, 0), (.22f, .12f), (.2f, .12f), (0,
            .04f)).Move(0, .62f, -.3f).Paint(Mint))
            .Part("spoon", "house", P(.2f, .76f, -.3f), Limb(P(.12f, .28f, -.1f), P(0, 0, 0), .02f, .02f, 6).Add(Egg(.06f, .025f, .045f,
                10)).Metal(Tin));
    }

    /// <summary>A sofa, 1.6 wide, with a bunch on its cushions, "1". All that races through the house is placed by its seat.</summary>
    static Toy Sofa() => new Toy().Part("racer", "", P(0, 0, 0), Box(1.5f, .2f, .5f, .07f).Move(0, -.11f, 0).Felt(Mauve, .6f).Add(Box(.15f,
        .42f, .54f, .06f).Move(.76f, 0, 0).Mirror().Felt("#8378a3", .6f),
        Box(1.5f, .6f, .13f, .05f).Move(0, .12f, -.26f).Felt("#8378a3", .6f), Limb(P(.6f, -.2f, .16f), P(.72f, -.36f, .2f), .04f, .03f,
            8).Mirror().Wood(Oak), Streaks()))
        .Part("1", "racer", P(0, 0, .02f));

    /// <summary>
    /// The water is at .03, and so is the seat, so whoever sits there is in the water up to where
    /// his own origin is. The streaks belong to the racer and begin at -.95, clear of the rim that
    /// ends at -.8.
    /// </summary>
    static Toy Tub() => new Toy().Part("racer", "", P(0, 0, 0), Trunk(.4f, (-.36f, .56f, .22f), (-.2f, .72f, .28f),
        (0, .8f, .32f), (.02f, .8f,
        .32f)).Gloss("#eef1ea", .25f)
        .Add(Tube(.035f, .035f, 8, 1, P(-.8f, .03f, .3f), P(0, .03f, .35f), P(.8f, .03f, .3f)).Gloss(Cream, .3f),
        Ball(.06f, 10).Size(1, .7f,
            1.4f).Move(.46f, -.4f, .1f).Mirror().Metal(Brass),
        Egg(.74f, .03f, .28f, 22).Move(0, .03f, 0).Gloss("#9fc9da", .2f), Streaks(),
        Ball(.1f, 12).Move(-.6f, .1f,
            .2f).Add(Ball(.08f, 12).Move(.56f, .09f, .24f),
        Ball(.07f, 10).Move(.66f, .12f, .16f)).Paint(Snow))).Part("1", "racer", P(0, .03f, .02f));

    static Toy Piano()
    {
        var s = Box(1.7f, .26f, .5f, .04f).Move(0, -.15f, 0).Gloss("#6d5446", .3f).Add(Box(1.5f, .04f, .2f, .01f).Move(0, .0f,
            .16f).Paint(Snow), Box(1.7f, .5f, .16f, .03f).Move(0, .12f, -.24f).Gloss("#5e4739", .3f),
            Limb(P(.7f, -.26f, .14f), P(.7f, -.5f, .14f), .05f, .03f, 8).Mirror().Gloss("#6d5446", .3f),
            Streaks());
        // Twelve black keys, evenly spaced from -.68 to .68, on a white strip that reaches .75 to
        // each side. They stand a little higher than the strip, or they would vanish in it.
        for (int i = 0; i < 12; i++) s.Add(Box(.05f, .03f, .12f, .006f).Move(-.68f + i * .124f, .025f, .12f).Paint(Ink));
        return new Toy().Part("racer", "", P(0, 0, 0), s).Part("1", "racer", P(0, .03f, .02f));
    }

    // ---------------------------------------------------------------- 449: the square

    /// <summary>
    /// A square on trestles, 6 wide and 4.6 high: "1" to "7" are little cars, "8" to "11" skates on a lane before them, "12" a hedge with
    /// room for three. Behind that a "dog" in a police cap changes sides.
    /// </summary>
    static Toy Square()
    {
        // Table and border are both circles of radius 1 that are stretched by 2.85 and 1.5. The
        // two sizes have to stay the same, or the border leaves the edge.
        var s = Lid(1, .1f, 48).Size(2.85f, 1, 1.5f).Move(0, .98f, 0).Felt("#b7b3a8", .7f)
            .Add(Ringlet(1, .05f, 48, 8).Turn(0, 90).Size(2.85f,
            1, 1.5f).Move(0, .96f, 0).Paint(Linen),
            MeadowRace.Track(6.4f).Move(0, .52f, 1.7f), Limb(P(1.9f, .9f, .4f), P(2.1f, -1.5f, .4f), .08f, .08f, 8).Mirror().Wood(Oak));
        // Seventeen bushes from -2.72 to 2.72. The blocks are .35 wide at steps of .34, so no
        // light comes through, and i % 3 gives the tops three heights, 1.78, 1.83 and 1.88, so
        // that the hedge looks grown.
        for (int i = 0; i < 17; i++)
            s.Add(Egg(.26f, .32f + .05f * (i % 3), .22f, 14).Move(-2.72f + i * .34f, 1.46f, -.3f)
                .Felt(i % 2 == 0 ? "#7d9b6c" : "#87a675", .8f),
                Box(.35f, .6f, .3f, .02f).Move(-2.72f + i * .34f, 1.2f, -.3f).Felt("#7d9b6c", .8f));
        s.Add(Fountain().Move(0, .98f, 1.2f));
        var toy = new Toy().Part("square", "", P(0, 0, 0), s);
        // All seven cars begin at the same spot in the middle and cover each other until they are
        // moved. Dust and calm face hang on their car and go with it. Both have eyes at nearly the
        // same place, at heights .3 and .36, so the two are meant for different moments.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "square", P(0, .98f, 0), Car(i)).Part($"dust{i}", $"{i}", P(-.42f, .14f, 0), Dust())
            .Part($"calm{i}", $"{i}", P(0, .2f, .2f), Calm());
        // The skates too begin at one spot, on the lane. Their wheels are only on the side towards
        // the player.
        for (int i = 8; i <= 11; i++) toy.Part($"{i}", "square", P(0, .6f, 1.74f), Box(.42f, .04f, .22f, .012f).Wood(Oak), Disc(.05f, .05f,
            .01f, 14).Move(.13f, -.045f, .12f).Mirror().Paint(Slate));
        // The three stands of "12" are one part, .62 apart, at the height of the lowest bushes,
        // 1.78.
        toy.Part("12", "square", P(0, 1.78f, -.28f), Lid(.2f, .05f, 18).Wood(Oak), Lid(.2f, .05f, 18).Move(.62f, 0, 0).Mirror().Wood(Oak));
        return Dog(toy);
    }

    /// <summary>
    /// The outline goes up the outside to the rim at .8 and comes back down inside to .6, which
    /// makes a bowl and not a block. The water lies at .72, below the rim, and its radius of .5
    /// just reaches the inner wall.
    /// </summary>
    static Solid Fountain() => Lathe(32, .03f, (0, 0), (.6f, 0), (.62f, .1f), (.46f, .16f), (.44f, .5f), (.6f, .74f),
        (.55f, .8f), (.4f, .62f),
        (0, .6f)).Paint("#d6d2c4")
        .Add(Lid(.5f, .02f, 28).Move(0, .72f, 0).Gloss("#9fc9da", .2f),
            Lathe(14, .01f, (0, 0), (.05f, 0), (.03f, .2f), (.09f, .27f), (0, .3f)).Move(0, .7f, 0).Gloss("#c4e0ea", .2f));

    /// <summary>A little car that looks at the player's right, .5 long, and what it carries stands on its roof.</summary>
    static Solid Car(int number)
    {
        // Both boxes are joined before the gloss, so they share it: even numbers are blue and odd
        // ones yellow, which makes four yellow cars of the seven.
        var s = Box(.5f, .13f, .28f, .05f).Move(0, .12f, 0).Add(Box(.3f, .13f, .24f, .05f).Move(-.02f, .24f,
            0)).Gloss(number % 2 == 0 ? "#3f8fd0" : "#ffc53a", .3f);
        foreach (float x in new[] { -.15f, .15f }) s.Add(Disc(.06f, .05f, .01f, 14).Move(x, .06f, .13f).Paint(Slate), Disc(.06f, .05f, .01f,
            14).Move(x, .06f, -.13f).Paint(Slate));
        // The size comes last and counts for everything above: the finished car is .725 long and
        // its roof about .44 high. The wheels touch y 0, so it grows upwards and stays on the
        // ground. Dust and calm face are parts of their own and aren't enlarged here.
        return s.Size(1.45f);
    }

    /// <summary>The face of a car that has done nothing: it looks up, and whistles.</summary>
    static Solid Calm() => Egg(.12f, .14f, .06f, 18).Move(.13f, .16f, 0).Mirror().Paint(Snow)
        .Add(Egg(.055f, .065f, .03f, 12).Move(.13f, .235f, .05f).Add(Egg(.055f, .065f, .03f, 12).Move(-.13f, .235f, .05f)).Paint(Ink),
            Ringlet(.045f, .025f, 16, 6).Move(0, -.03f, .04f).Paint("#c0504a"),
            Ringlet(.17f, .03f, 26, 8).Turn(0, 78).Move(0, .8f, -.15f).Glow("#ffe04a"));

    /// <summary>What a car that races leaves behind, and its grim face.</summary>
    static Solid Dust() => Streaks().Size(.7f, .9f, .7f).Move(.62f, .1f, .2f)
        .Add(Ball(.1f, 10).Add(Ball(.14f, 12).Move(-.22f, .02f, 0)).Felt("#fff8ea", .6f))
        .Add(Egg(.09f, .1f, .05f, 16).Move(.11f, 0, 0).Mirror().Paint(Snow).Add(Egg(.045f, .05f, .03f, 12).Move(.14f, -.01f, .04f)
            .Add(Egg(.045f, .05f, .03f, 12).Move(-.08f, -.01f, .04f)).Paint(Ink),
            Box(.2f, .06f, .05f, .015f).Turn(0, 0, 24).Move(.12f, .09f, .04f).Mirror().Paint(Ink)).Move(.46f, .16f, .2f));

    /// <summary>A bulldog who looks over the hedge, with a traffic sign.</summary>
    static Toy Dog(Toy toy)
    {
        const string fur = "#d3b79a", pale = "#efe3cf", blue = "#4f6180";
        var body = Egg(.62f, .7f, .42f, 26).Felt(blue, .5f).Add(Ball(.045f, 10).Move(0, .2f, .42f).Add(Ball(.045f, 10).Move(0, 0,
            .43f)).Metal(Brass));
        // For lids and ears, Mirror comes after Turn and Move, so the other side is tilted the
        // opposite way and the face stays even. The lids have the colour of the fur and lie over
        // the upper part of the eyes, which makes him look stern.
        var head = Egg(.6f, .5f, .44f, 30).Felt(fur, .5f).Add(Egg(.27f, .22f, .2f, 22).Move(.21f, -.2f, .32f).Mirror().Felt(pale, .5f),
            Egg(.11f, .08f, .06f, 14).Move(0, -.02f, .46f).Paint(Ink),
            Eyes(.24f, .13f).Move(0, .14f, .38f), Egg(.16f, .07f, .08f, 14).Turn(0, 0, -12).Move(.25f, .27f, .38f).Mirror().Felt(fur, .5f),
                Egg(.13f, .26f, .07f, 16).Turn(0, 0, 30).Move(.58f, .08f, 0).Mirror().Felt("#a98566", .5f),
            Box(.06f, .08f, .03f, .01f).Move(.16f, -.34f, .42f).Mirror().Paint(Snow),
            Lathe(32, .03f, (0, 0), (.44f, 0), (.44f, .14f), (.58f,
                .34f), (.5f, .42f), (0, .44f)).Move(0, .4f, .02f).Felt(blue, .5f),
            Egg(.36f, .03f, .22f, 20).Move(0, .42f, .4f).Gloss(Ink, .3f), Star(.1f, .04f).Move(0, .62f, .52f).Metal(Brass));
        // He stands behind the hedge, which hides his lower half. His head is at 1.7 + .95 = 2.65
        // and reaches down to 2.15, above the tallest bush at 1.88. Head and sign hang on "dog",
        // so moving that one part takes all of him to the other side.
        toy.Part("dog", "square", P(-1.75f, 1.7f, -.95f), body).Part("dog-head", "dog", P(0, .95f, .12f), head);
        return toy.Part("sign", "dog", P(.95f, .95f, .34f), SnailSign());
    }

    /// <summary>A traffic sign, 1.2 wide, which wants everybody to be as slow as a snail.</summary>
    static Solid SnailSign() => Disc(.6f, .08f, .02f, 40).Paint("#d8402c").Add(Disc(.47f, .1f, .01f, 36).Paint(Snow),
        Limb(P(0, -.5f, -.05f), P(0, -2, -.05f), .05f, .05f, 8).Metal(Tin), Disc(.2f, .14f, .01f, 28).Move(-.06f, .04f, 0).Paint(Ink),
        Placards.Line(.05f, Ink, (-.34f, -.18f), (.22f, -.18f), (.28f, .08f)), Placards.Line(.02f, Ink, (.28f, .08f), (.24f, .24f)),
        Placards.Line(.02f, Ink, (.28f, .08f), (.36f, .23f)), Ringlet(.11f, .02f, 20, 6).Move(-.06f, .04f, .08f).Paint(Snow));

    // ---------------------------------------------------------------- 450: the last race

    /// <summary>
    /// Three lanes, 7.6 long and 1.16 apart, for a "mattress", a "kettle" and a "sewing" machine, each with places for two: "1" to "6". It
    /// is placed by the ground, and
    /// "7" to "13" are seats for those who cheer.
    /// </summary>
    static Toy LastRace()
    {
        var s = new Solid();
        // The tracks are at .55, 2.11 and 3.27, each .3 further back than the one below. The
        // lowest doesn't follow the step of 1.16: it lies .4 below the mattress, which is in the
        // air, while the other two racers stand right on theirs.
        for (int i = 0; i < 3; i++) s.Add(MeadowRace.Track(7.8f).Move(0, i == 0 ? .55f : .95f + i * 1.16f, -i * .3f));
        foreach (float x in new[] { -1.75f, 1.75f }) s.Add(Box(.12f, 5, .12f, .02f).Move(x, .82f, -.9f).Wood(Oak));
        // The checks are 24 times .19, or 4.56 wide, and begin at -2.28, so they are centred on
        // the beam.
        s.Add(Box(4.6f, .09f, .4f, .02f).Move(0, 4.4f, -.9f).Wood(Oak), GreatHouseholdRace.Checks(24, 2, .19f).Move(-2.28f, 4.36f, -.66f),
            Box(.12f, 2.6f, .12f, .02f).Move(2.1f, 3.1f, -.95f).Mirror().Wood(Oak));
        // All three pass this line at the same moment.
        s.Add(Box(.3f, 3.9f, .05f, .01f).Move(0, 2.42f, -.86f).Paint(Snow),
            Box(.16f, 3.9f, .08f, .01f).Move(0, 2.42f, -.86f).Paint("#e0302a"));
        var toy = new Toy().Part("track", "", P(0, 0, 0), s);
        // These heights, .95, 2.11 and 3.27, and depths repeat by hand what the loop above works
        // out for the tracks, each racer .04 in front of its track. If the tracks move, these have
        // to follow. Leap, steam, lid and needle hang on their racers, so they keep up with them.
        toy.Part("mattress", "track", P(0, .95f, .04f), Mattress()).Part("leap", "mattress", P(0, 0, 0),
            Leap()).Part("kettle", "track", P(0, 2.11f, -.26f), Kettle()).Part("steam",
            "kettle", P(0, .66f, .02f), Steam()).Part("lid", "kettle", P(0, .66f, 0), PotLid())
            .Part("sewing", "track", P(0, 3.27f, -.56f), Sewing()).Part("needle", "sewing", P(.3f, .36f, .04f),
            Limb(P(0, .1f, 0), P(0, -.2f,
                0), .03f, .015f, 6).Metal(Tin));
        // On the two boards the seats are at .16, just above the wood, whose top is at .15. They
        // are far enough out, at .8 and .85, to leave the middle to the kettle and the sewing
        // machine.
        toy.Part("1", "mattress", P(-.42f, .39f, 0)).Part("2", "mattress", P(.42f, .39f, 0)).Part("3", "kettle", P(-.8f, .16f, 0)).Part("4",
            "kettle", P(.8f, .16f, 0))
            .Part("5", "sewing", P(-.85f, .16f, 0)).Part("6", "sewing", P(.85f, .16f, 0));
        // The seats run from -1.98 to 1.98 on top of the beam, and go on counting after the six of
        // the racers.
        for (int i = 0; i < 7; i++) toy.Part($"{i + 7}", "track", P(-1.98f + i * .66f, 4.46f, -.86f));
        return toy;
    }

    /// <summary>A mattress on springs in the middle of a leap.</summary>
    static Solid Mattress()
    {
        var s = Box(1.6f, .2f, .5f, .09f).Refine(.12f).Felt("#f4efe2", .6f);
        // The stripes are .01 thicker than the mattress, so they come out of it on all sides. They
        // are refined like it and added before the bend, so that they follow the same curve.
        for (int i = -3; i <= 3; i++) s.Add(Box(.08f, .21f, .51f, .03f).Move(i * .23f, 0, 0).Refine(.12f).Felt("#5f8fd0", .6f));
        // The .64 is the square of half the width, .8, so the two have to change together. The
        // middle is raised by .12 and the ends by .36, which makes it sag. The face comes after
        // the bend, so it isn't bent with it.
        s = s.Bend(static p => P(p.X, p.Y + .36f - .24f * (1 - p.X * p.X / .64f), p.Z)).Add(Eyes(.17f, .095f).Move(0, .16f, .28f),
            Smile(.1f, .045f, .014f).Move(0, .05f, .28f));
        // Each spring is a tube through 33 points, .8 radians apart, which gives about four turns
        // from .14 down to -.23. At x .56 the bent mattress has its underside at .36 - .24 * .51 -
        // .1, or about .14, just where the spring begins. Its lower end is still above the track,
        // since the mattress is leaping.
        foreach (float x in new[] { -.56f, .56f })
            s.Add(Tube(.024f, .024f, 6, 1, [.. Enumerable.Range(0, 33).Select(i => P(x + .11f * Cos(i * .8f),
                .14f - i * .0115f, .11f * Sin(i * .8f)))]).Metal(Steel));
        return s;
    }

    /// <summary>The way through the air that the mattress has just taken, in dashes behind it.</summary>
    static Solid Leap()
    {
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // The dashes begin behind the mattress, whose end is at -.8, and go back to -1.87.
            // They get smaller and fall with the square of i / 6f, from .1 to about -.28, as a
            // leap does; without the f the division would give 0 each time and the row would be
            // level.
            float x = -1.02f - i * .17f;
            s.Add(Ball(.085f - i * .006f, 10).Move(x, .1f - .55f * (i / 6f) * (i / 6f), .05f));
        }
        // The flat egg is the spot where the leap began: it lies about where a seventh dash would
        // come. Paint is last and colours them all.
        return s.Add(Egg(.2f, .07f, .12f, 14).Move(-2.06f, -.4f, .05f)).Paint("#5f8fd0");
    }

    /// <summary>
    /// Its own lower edge is the origin, so it is placed at .66, where the kettle ends. With .26 it
    /// is a little wider than the neck, .24, and rests on it.
    /// </summary>
    static Solid PotLid() => Lathe(26, .02f, (0, 0), (.26f, 0), (.2f, .08f),
        (0, .11f)).Gloss("#2f8f86", .3f).Add(Ball(.07f, 12).Move(0, .16f, 0)
        .Paint("#e2574c"));

    /// <summary>
    /// Kettle and sewing machine both stand on this board, so a change here moves the ground under
    /// both. Its top is at .15, and what stands on it begins at about .16.
    /// </summary>
    static Solid Board() => Box(2.1f, .06f, .4f, .02f).Move(0, .12f, 0).Wood(Oak).Add(Disc(.07f, .06f, .015f, 16).Move(.7f, .06f,
        .18f).Mirror().Paint(Slate));

    /// <summary>
    /// The spout points to the left, against the way of the race. The lid isn't here but a part of
    /// its own, so that it can lift while the kettle stays.
    /// </summary>
    static Solid Kettle() => Board().Add(Lathe(32, .04f, (0, .16f), (.36f, .16f), (.42f, .34f), (.3f, .62f), (.24f, .66f), (0,
        .66f)).Gloss(Mint, .3f),
        Tube(.07f, .045f, 12, .5f, P(-.32f, .36f, 0), P(-.46f, .5f, 0), P(-.54f, .66f, 0)).Gloss(Mint, .3f),
        Tube(.03f, .03f, 8, 1, P(.3f, .6f,
            0), P(.52f, .56f, 0), P(.5f, .3f, 0), P(.38f, .28f, 0)).Gloss(Slate, .4f),
        Eyes(.14f, .085f).Move(0, .46f, .33f), Ringlet(.05f, .02f, 16, 6).Move(0, .3f, .4f).Paint(Ink));

    /// <summary>
    /// The origin is where the steam leaves the neck. The puffs at -.34 and .3 are outside the lid,
    /// so they can be seen even when it is shut.
    /// </summary>
    static Solid Steam() => Lathe(18, .02f, (0, 0), (.08f, 0), (.15f, .2f), (0, .24f)).Add(Ball(.12f, 14).Move(-.1f, .2f, 0), Ball(.1f, 14)
        .Move(.1f, .22f, .02f), Ball(.1f, 12).Move(-.34f, .04f, .1f), Ball(.07f, 12).Move(.3f, .02f, .16f)).Felt(Snow, .3f);

    /// <summary>
    /// The seam is added to the machine itself and so is drawn along behind it. The needle isn't:
    /// it hangs at x .3, under the right end of the arm, which reaches to .38.
    /// </summary>
    static Solid Sewing() => Board().Add(Seam(), Box(.86f, .08f, .3f, .02f).Move(0, .2f, 0).Wood(Walnut),
        Box(.2f, .4f, .2f, .05f).Move(-.28f, .42f,
        0).Gloss(Slate, .3f), Box(.72f, .16f, .2f, .06f).Move(.02f, .6f, 0).Gloss(Slate, .3f),
        Disc(.14f, .07f, .02f, 22).Turn(90).Move(-.44f, .56f, 0).Metal(Brass), Lathe(12, .01f, (0, 0), (.05f, 0), (.05f, .12f), (0,
            .12f)).Move(.1f, .68f, 0).Paint(Clay), Eyes(.11f, .07f).Move(.08f, .61f, .11f));

    /// <summary>An even seam on a ribbon that the sewing machine leaves behind.</summary>
    static Solid Seam()
    {
        var s = Box(4.6f, .17f, .02f, .005f).Move(-3.4f, .13f, .22f).Felt("#f3d27a", .6f);
        // The 22 stitches are .12 long with gaps of .08, from -1.2 back to -5.4, all on the
        // ribbon, which goes from -1.1 to -5.7. They are set .015 further forward than it, or they
        // would sink into the cloth.
        for (int i = 0; i < 22; i++) s.Add(Box(.12f, .04f, .02f, .005f).Move(-1.2f - i * .2f, .13f, .235f).Paint("#d2413a"));
        return s;
    }

    /// <summary>A cloth to wipe a hot forehead with, .5 wide.</summary>
    static Solid Cloth() => Box(.5f, .44f, .03f, .01f).Refine(.12f).Bend(static p => P(p.X, p.Y, p.Z + .05f * Sin(p.X * 13)))
        .Felt(Mint, .6f);
}
