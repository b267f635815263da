/*
 * Draws small pictures out of thin cuts, discs and strokes, and mounts them on boards that stand
 * alone or are held by an animal. A picture is drawn about its own middle, and Put lays another
 * one over it, scaled and a little in front. Board sets pictures in a row, and Carried builds the
 * holder around such a board for the Held methods. Inside a picture the thicker pieces show in
 * front of the thinner ones. Pieces that share a colour are added before Paint, and those with a
 * colour of their own after it.
 */
namespace Models;

/// <summary>
/// Painted boards that tell at a glance what a level is about. Each picture fits into a square of one metre, and two or three are enough for a board.
/// </summary>
static class Placards
{
    /// <summary>
    /// Tick draws in green and Cross in red, so these two tell right from wrong on a board. Red
    /// also serves other signs, such as Question and Bang, so a change of it reaches further than
    /// the crosses.
    /// </summary>
    public const string GreenPen = "#2f9a46", RedPen = "#e0201c";

    const string Fur = "#b9a9a0", Skin = "#e8bf98";

    /// <summary>Pictures side by side, as wide as they say. It is placed by its middle.</summary>
    public static Solid Board(float high, params ReadOnlySpan<(Solid Picture, float Wide)> pictures)
    {
        // The board's width follows from its pictures: a margin of .08 at either end, and for each
        // picture its share of the inner height. Two pictures of 1.4 on a board 1.05 high give .16
        // + 2 * 1.4 * .93 = 2.764. Without pictures only the margins are left.
        float wide = .16f;
        foreach (var (_, w) in pictures) wide += w * (high - .12f);
        var s = new Solid();
        // This is the left edge of the next picture, not its middle; it starts behind the margin
        // and moves on by a whole picture each time.
        float x = -wide / 2 + .08f;
        foreach (var (picture, w) in pictures)
        {
            // A picture of one metre shrinks to the inner height in both directions, so it keeps
            // its shape however wide its place is. Half of that place is added because pictures
            // are drawn about their middle.
            s.Add(picture.Size(high - .12f, high - .12f, .6f).Move(x + w * (high - .12f) / 2, 0, .03f));
            x += w * (high - .12f);
        }
        // The white face is .07 smaller than the dark board, which leaves a border of .035 all
        // round, and it is thicker, so it isn't hidden inside the board.
        return s.Add(Box(wide, high, .05f, .025f).Paint(Ink), Box(wide - .07f, high - .07f, .07f, .02f).Paint(Snow));
    }

    /// <summary>A mouse holds it before herself. She stands on the ground.</summary>
    public static Solid Held(float high, params ReadOnlySpan<(Solid Picture, float Wide)> pictures) =>
        Carried(high, pictures, Fur, .13f, .14f);

    /// <summary>The same with a hare.</summary>
    public static Solid HeldByHare(float high, params ReadOnlySpan<(Solid Picture, float Wide)> pictures) =>
        Carried(high, pictures, "#c9a883", .065f, .27f);

    /// <summary>Held by a mouse: not while it looks like this, but like that. Both leave room in their left upper corner.</summary>
    public static Solid HeldChoice(Solid wrong, Solid right, float wide = 1.4f, float high = 1.05f) => Held(high, (wrong.Put(Cross(), .26f - wide / 2, .27f, .78f), wide),
        (right.Put(Tick(), .28f - wide / 2, .27f, .85f), wide));

    /// <summary>
    /// Mouse and hare differ only in their fur and the size of their ears. Everything else hangs on
    /// the upper edge of the board, so the head and the paws follow when the board gets higher.
    /// </summary>
    static Solid Carried(float high, ReadOnlySpan<(Solid Picture, float Wide)> pictures, string fur, float earWide, float earHigh)
    {
        // The lower edge of the board is this far above the ground, which leaves the feet in view.
        // HeldWalk has the same number written into its own placement, so both must change
        // together.
        const float low = .26f;
        var s = Board(high, pictures).Move(0, low + high / 2, .16f);
        // Twice the right edge is the whole width only because the board is centred on x = 0. It
        // has to be measured here, before the animal is added, and a picture that sticks out of
        // the board would push the paws outwards.
        float top = low + high, wide = s.Bounds().High.X * 2;
        // her head looks over it, and her feet below
        float x = .07f + earWide, y = top + .14f + earHigh;
        // Whatever comes in pairs is built on the right and mirrored. The ears' place grows with
        // their size: their inner edge stays at .07 and their lower end .14 above the board, so
        // the hare's long ears, .27 in half height, don't sink into the head.
        return s.Add(Egg(.21f, .19f, .17f, 22).Move(0, top + .1f, 0).Felt(fur, .5f),
            Egg(earWide, earHigh, .04f, 16).Move(x, y, -.03f).Mirror().Felt(fur, .5f),
            Egg(earWide * .65f, earHigh * .65f, .03f, 14).Move(x, y, 0).Mirror().Felt("#e2b3a6", .4f),
            Egg(.045f, .058f, .025f, 14).Move(.08f, top + .14f, .155f).Mirror().Paint(Ink),
            Ball(.014f, 6).Move(.09f, top + .16f, .18f).Mirror().Paint(Snow),
            Egg(.07f, .05f, .05f, 12).Move(wide / 2 - .2f, top, .17f).Mirror().Felt(fur, .5f),
            Egg(.3f, .34f, .12f, 18).Move(0, .5f, -.02f).Felt("#7b8ea8", .5f),
            Limb(P(.13f, .05f, 0), P(.13f, .4f, 0), .05f, .06f, 10).Mirror().Felt(fur, .5f),
            Egg(.09f, .05f, .13f, 12).Move(.13f, .05f, .06f).Mirror().Felt("#e2b3a6", .4f));
    }

    /// <summary>
    /// Held by a mouse: somebody who walks to the right, "right", or to the left, "left", and a clip shows either. What he has behind him is free, and what is
    /// ahead isn't.
    /// </summary>
    public static Toy HeldWalk(float high, Solid who, Solid prize)
    {
        // The board gets an empty picture, which only reserves a width of 3.1. That is room for a
        // walker in the middle and a prize one metre to each side, and the real pictures come as
        // parts of their own.
        var toy = new Toy().Part("board", "", P(0, 0, 0), Held(high, (new Solid(), 3.1f)));
        // Both directions are built in the same place, one over the other, so only one of them
        // should be shown at a time.
        foreach (int way in new[] { 1, -1 })
        {
            // A scale of -1 in x turns the walker and his arrow round. Tick and cross aren't
            // scaled like that, as a mirrored tick would read wrongly; only their places change
            // sides. For the way right the tick is at -1.05 + .16 = -.89 and the cross at 1.21,
            // and for the way left it is the reverse.
            var picture = who.Copy().Size(way, 1, 1).Put(Arrow().Size(way, 1, 1), 0, -.38f, .6f)
                .Add(prize.Copy().Move(-way, 0, 0).Put(Tick(), -way * 1.05f + .16f, -.2f, .8f),
                prize.Copy().Move(way, 0, 0).Put(Cross(), way * 1.05f + .16f, -.2f, .75f));
            // This repeats by hand what Board and Carried do with a picture: the height is low
            // plus half the board, the depth .16 + .03, and the scale the inner height. If those
            // change, this has to follow, or the pictures slip off the board.
            toy.Part(way > 0 ? "right" : "left", "board", P(0, .26f + high / 2, .19f), picture.Size(high - .12f, high - .12f, .6f));
        }
        return toy;
    }

    /// <summary>Held by a mouse: not while it travels, but while it stands.</summary>
    public static Solid HeldWhenStill(float high, Solid who)
    {
        // The figure moves to the right so that the sign fits below on the left. The corner above
        // the sign stays free for the cross or tick that HeldChoice puts there. The figure is
        // copied because both pictures need one.
        Solid While(Solid sign) => who.Copy().Move(.24f, 0, 0).Put(sign, -.42f, -.24f, .7f);
        return HeldChoice(While(Arrow()), While(Cables.Halt().Size(.6f, .6f, 1)), high: high);
    }

    /// <summary>One picture in the corner of another, or larger than it was made.</summary>
    public static Solid Put(this Solid under, Solid picture, float x, float y, float size = 1) =>
        under.Add(picture.Size(size, size, 1).Move(x, y, .03f));

    public static Solid Tick() => Line(.075f, GreenPen, (-.3f, .02f), (-.1f, -.22f), (.32f, .3f));

    /// <summary>
    /// The two strokes need a Line each, since a single one through all four points would also join
    /// their ends.
    /// </summary>
    public static Solid Cross() => Line(.075f, RedPen, (-.28f, -.28f), (.28f, .28f)).Add(Line(.075f, RedPen, (-.28f, .28f), (.28f, -.28f)));

    /// <summary>Not while it looks like this.</summary>
    public static Solid Not(this Solid picture, float wide = 1) => picture.Put(Cross(), wide / 2 - .16f, .32f, .5f);

    /// <summary>But now, and there.</summary>
    public static Solid Now(this Solid picture, float x = 0, float y = 0, float size = .9f, float wide = 1) =>
        picture.Put(Sight(RedPen), x, y, size).Put(Tick(), wide / 2 - .16f, .34f, .55f);

    /// <summary>What one aims with.</summary>
    public static Solid Sight(string colour = Ink)
    {
        // The ring and the dot lie at the same depth as the strokes of Line, so a sight shows in
        // front of the picture it is put on.
        var s = Ringlet(.28f, .026f, 36, 8).Move(0, 0, .05f).Add(Ball(.045f, 12).Move(0, 0, .05f));
        // Each bar is moved out first and turned afterwards, which carries it round the middle. It
        // reaches from .23 to .43 and so crosses the ring at .28.
        for (int i = 0; i < 4; i++) s.Add(Box(.05f, .2f, .05f, .01f).Move(0, .33f, .05f).Turn(0, 0, i * 90));
        return s.Paint(colour);
    }

    /// <summary>
    /// It points to the right, and whoever needs the other way scales it by -1 in x, as HeldWalk
    /// does.
    /// </summary>
    public static Solid Arrow(string colour = Ink) => Cut([new(-.36f, -.08f), new(.04f, -.08f), new(.04f, -.25f), new(.36f, 0),
        new(.04f, .25f), new(.04f, .08f), new(-.36f, .08f)], .08f, .01f).Paint(colour);

    /// <summary>Round once more.</summary>
    public static Solid Again(string colour = Ink) => Line(.06f, colour, [.. Enumerable.Range(0, 12)
        .Select(static i => (i * 26 - 110) * Angles.Degree).Select(static a => (.3f * MathF.Cos(a), .3f * MathF.Sin(a)))])
        .Add(Cut([new(-.2f, 0), new(.2f, 0), new(0, .26f)], .08f, .01f).Turn(0, 0, -98).Move(-.1f, -.29f, .02f).Paint(colour));

    /// <summary>That takes long.</summary>
    public static Solid Hourglass() => Cut([new(-.2f, .3f), new(.2f, .3f), new(.03f, 0), new(.2f, -.3f), new(-.2f, -.3f), new(-.03f, 0)], .05f,
        .006f).Paint("#bfe2f4").Add(Cut([new(-.15f, .2f), new(.15f, .2f), new(0, .01f)], .08f, .004f).Paint(Sun),
        Cut([new(-.1f, -.28f), new(.1f, -.28f), new(0, -.18f)], .08f, .004f).Paint(Sun),
        Box(.52f, .09f, .09f, .02f).Move(0, .34f, 0).Add(Box(.52f, .09f, .09f, .02f).Move(0, -.34f, 0)).Paint(Walnut));

    /// <summary>Which one?</summary>
    public static Solid Question(string colour = RedPen) => Line(.06f, colour, (-.16f, .2f), (-.1f, .36f), (.06f, .4f), (.18f, .28f),
        (.14f, .12f), (0, 0), (0, -.1f)).Add(Disc(.06f, .08f, .01f, 16).Move(0, -.27f, .03f).Paint(colour));

    /// <summary>
    /// The yellow star is smaller but thicker, .08 against .05, or the red one would swallow it.
    /// </summary>
    public static Solid Bang() => Cut(Outline.Star(9, .48f, .27f), .05f, .006f).Paint(RedPen)
        .Add(Cut(Outline.Star(9, .33f, .18f), .08f, .006f).Paint(Sun));

    /// <summary>
    /// The thickness grows from piece to piece, .07 for the body, .09 for the yellow field, .1 for
    /// the hoops and .11 for the drop. A new piece needs a thickness that fits its place in this
    /// order.
    /// </summary>
    public static Solid Drum() => Cut([new(-.24f, -.34f), new(.24f, -.34f), new(.24f, .34f), new(-.24f, .34f)], .07f, .01f, .04f).Paint(RedPen)
        .Add(Box(.5f, .22f, .09f, .01f).Paint(Sun),
        Box(.54f, .06f, .1f, .01f).Move(0, .32f, 0).Add(Box(.54f, .06f, .1f, .01f).Move(0, -.32f, 0)).Paint("#a32a1f"),
        Cut([new(-.08f, -.09f), new(.08f, -.09f), new(.09f, .01f), new(.01f, .12f), new(-.09f, .01f)], .11f, .004f, .02f).Paint(Ink));

    /// <summary>
    /// Three discs, each smaller and .01 thicker than the last, make the rings; the colour given is
    /// used for the outermost and the innermost.
    /// </summary>
    public static Solid Plate(string colour = Red) => Disc(.36f, .06f, .01f, 36).Paint(colour).Add(Disc(.25f, .07f, .01f, 30).Paint(Cream),
        Disc(.12f, .08f, .01f, 24).Paint(colour));

    /// <summary>
    /// The plate below is the same one as above at .62 of its size, so its radius is .36 * .62 =
    /// .22, and a change of Plate shows here too.
    /// </summary>
    public static Solid Drone() => Line(.05f, Ink, (-.3f, .12f), (.3f, .12f)).Add(Egg(.2f, .05f, .04f, 16).Move(.3f, .2f, .05f).Mirror().Paint("#e2a92e"),
        Egg(.15f, .11f, .06f, 18).Move(0, .1f, .06f).Paint("#2f9db5"), Plate().Size(.62f, .62f, 1).Move(0, -.2f, 0));

    /// <summary>It moves quickly, and to the right.</summary>
    public static Solid Haste(string colour = Ink) => Line(.035f, colour, (-.2f, .14f), (.16f, .14f)).Add(Line(.035f, colour, (-.3f, 0), (.16f, 0)),
        Line(.035f, colour, (-.2f, -.14f), (.16f, -.14f)));

    /// <summary>Somebody sleeps.</summary>
    public static Solid Snore(string colour = "#3d63b8") => Line(.05f, colour, (-.14f, .16f), (.14f, .16f), (-.14f, -.16f), (.14f, -.16f));

    /// <summary>The button of a clown's box.</summary>
    public static Solid Bell() => Disc(.42f, .05f, .01f, 36).Paint("#c8342c")
        .Add(Cut([new(-.24f, -.15f), new(.24f, -.15f), new(.16f, -.04f), new(.14f, .12f), new(.07f, .22f), new(-.07f, .22f),
        new(-.14f, .12f), new(-.16f, -.04f)], .08f, .006f, .03f).Add(Disc(.065f, .08f, .006f, 16).Move(0, -.2f, 0)).Paint(Snow));

    /// <summary>He looks out of his box.</summary>
    public static Solid Clown() => Box(.56f, .34f, .07f, .01f).Move(0, -.28f, 0).Paint("#c8342c")
        .Add(Box(.66f, .08f, .09f, .01f).Move(0, -.11f, 0).Paint(Sun), Box(.14f, .16f, .05f, .01f).Move(0, -.02f, 0).Paint(Teal),
        Disc(.17f, .08f, .01f, 28).Move(0, .14f, 0).Paint(Skin),
        Disc(.08f, .07f, .01f, 18).Move(.19f, .18f, 0).Mirror().Paint("#e5664a"),
        Cut([new(-.13f, .26f), new(.13f, .26f), new(0, .5f)], .09f, .006f, .01f).Paint(Teal),
        Disc(.05f, .12f, .01f, 16).Move(0, .12f, 0).Paint(RedPen), Disc(.024f, .1f, .004f, 12).Move(.065f, .2f, 0).Mirror().Paint(Ink));

    /// <summary>
    /// The white band is .19 wide to each side. At its upper edge, y = -.035, the vase has narrowed
    /// from .22 to about .194, so a wider or higher band would stick out.
    /// </summary>
    public static Solid Vase(string colour = "#3f7fc4") => Cut([new(-.12f, -.36f), new(.12f, -.36f), new(.22f, -.08f), new(.08f, .16f),
        new(.14f, .34f), new(-.14f, .34f), new(-.08f, .16f), new(-.22f, -.08f)], .07f, .01f, .04f).Paint(colour).Add(Box(.38f, .09f, .09f,
        .01f).Move(0, -.08f, 0).Paint(Snow));

    /// <summary>
    /// The handles are added before the colour and take it along with the body; the band comes
    /// later and stays white.
    /// </summary>
    public static Solid Jug(string colour = "#d9774a") => Ringlet(.11f, .035f, 20, 8).Move(.2f, .04f, .03f).Mirror()
        .Add(Cut([new(-.12f, -.32f), new(.12f, -.32f), new(.24f, -.06f), new(.1f, .14f), new(.14f, .26f), new(-.14f, .26f), new(-.1f, .14f),
        new(-.24f, -.06f)], .07f, .01f, .04f)).Paint(colour).Add(Box(.42f, .07f, .09f, .01f).Move(0, -.06f, 0).Paint(Snow));

    /// <summary>
    /// The label is exactly as wide as the body, .22, and shows because it is thicker.
    /// </summary>
    public static Solid Bottle(string colour = "#2f7fc4") => Cut([new(-.11f, -.36f), new(.11f, -.36f), new(.11f, -.02f), new(.045f, .12f),
        new(.045f, .36f), new(-.045f, .36f), new(-.045f, .12f), new(-.11f, -.02f)], .07f, .008f).Paint(colour).Add(Box(.22f, .14f, .09f,
        .01f).Move(0, -.18f, 0).Paint(Snow));

    /// <summary>
    /// The body is set above the middle to make room for the string: it ends at .13 + .31 = .44
    /// above, and the string at -.46 below, which just fits into the square.
    /// </summary>
    public static Solid Balloon(string colour = "#f6a52e") => Egg(.25f, .31f, .06f, 26).Move(0, .13f, 0)
        .Add(Cut([new(-.07f, -.25f), new(.07f, -.25f), new(0, -.14f)], .07f, .01f)).Paint(colour)
        .Add(Line(.016f, Ink, (0, -.25f), (.04f, -.34f), (-.02f, -.46f)));

    /// <summary>Four of them, as far from their middle as it says.</summary>
    public static Solid Balloons(float apart, float size = .7f)
    {
        var s = new Solid();
        // The rows are closer together than the columns. With .2 for apart the balloons are at x =
        // -.2 and .2, but at y = .184 and -.144. The pairs of signs put one in each corner.
        foreach (var (x, y, colour) in new[] { (-1, 1, "#d8402c"), (1, 1, "#2f7fc4"), (-1, -1, "#f6a52e"), (1, -1, "#2f9a8c") })
            s.Put(Balloon(colour), x * apart, y * apart * .82f + .02f, size);
        return s;
    }

    /// <summary>The same vase on wheels.</summary>
    public static Solid VaseCart() => Vase().Size(.85f, .85f, 1).Move(0, .13f, 0).Add(Box(.74f, .11f, .06f, .01f).Move(0, -.23f, 0).Paint("#c4823c"),
        Disc(.1f, .09f, .01f, 20).Move(.22f, -.33f, 0).Mirror().Paint(Ink));

    /// <summary>The same vase in pieces.</summary>
    public static Solid Shards(string colour = "#3f7fc4")
    {
        // One triangle serves for all six pieces. Each is turned about its own middle and only
        // then moved, since the other order would swing it away from its place.
        var s = new Solid();
        foreach (var (x, y, turn) in new[] { (-.28f, -.2f, 10), (0, -.27f, 70), (.27f, -.2f, 130), (-.2f, .1f, 200),
            (.2f, .12f, 260), (0, .34f, 20) }) s.Add(Cut([new(-.12f, -.09f), new(.13f, -.04f), new(-.02f, .13f)], .07f, .006f).Turn(0, 0,
            turn).Move(x, y, 0));
        return s.Paint(colour);
    }

    /// <summary>Somebody from head to belt, who waves or doesn't.</summary>
    public static Solid Somebody(string coat, bool waves = false, string hair = "#3b2d2a")
    {
        // The hair is a larger, thinner disc behind the face. Its centre is .03 higher, so .065 of
        // it shows over the forehead and hardly anything below the chin.
        var s = Cut([new(-.22f, -.48f), new(.22f, -.48f), new(.17f, -.08f), new(-.17f, -.08f)], .07f, .01f, .04f).Paint(coat)
            .Add(Disc(.18f, .06f, .01f, 28).Move(0, .11f, 0).Paint(hair), Disc(.145f, .09f, .01f, 26).Move(0, .08f, 0).Paint(Skin),
            Disc(.022f, .11f, .004f, 10).Move(.055f, .1f, 0).Mirror().Paint(Ink));
        // Without waving both arms hang down in the colour of the coat, and nothing more is added.
        if (!waves) return s.Add(Line(.05f, coat, (-.2f, -.14f), (-.25f, -.42f)), Line(.05f, coat, (.2f, -.14f), (.25f, -.42f)));
        // The left arm stays as it was, and the right one goes up, with two strokes on either side
        // of the hand for its movement. They reach x = .48, close to the edge of the square.
        return s.Add(Line(.05f, coat, (-.2f, -.14f), (-.25f, -.42f)), Line(.05f, Skin, (.18f, -.14f), (.36f, .02f), (.33f, .26f)),
            Line(.02f, Ink, (.45f, .14f), (.48f, .24f), (.45f, .36f)), Line(.02f, Ink, (.22f, .3f), (.21f, .37f), (.23f, .44f)));
    }

    /// <summary>A tin robot from head to belt.</summary>
    public static Solid Robot() => Box(.24f, .26f, .08f, .01f).Add(Box(.18f, .15f, .08f, .01f).Move(0, .22f, 0)).Paint("#c8342c")
        .Add(Disc(.025f, .14f, .002f, 10).Move(.04f, .23f, .01f).Mirror().Paint(Snow));

    /// <summary>The one who isn't to be hit.</summary>
    public static Solid Friend() => Somebody("#2f9a8c", hair: "#c8442c");

    public static Solid Coin() => Disc(.15f, .08f, .01f, 24).Paint("#e0a020").Add(Disc(.11f, .1f, .01f, 24).Paint("#ffd84a"));

    /// <summary>
    /// The outer stripes are shorter, .62 - .2 = .42 against .62 in the middle, which keeps their
    /// ends inside the round fruit.
    /// </summary>
    public static Solid Melon() => Disc(.34f, .07f, .01f, 36).Paint("#58b04a")
        .Add([.. new[] { -.2f, 0, .2f }.Select(static x => Box(.07f, .62f - MathF.Abs(x), .09f, .01f).Move(x, 0, 0).Paint("#2b6f2f"))])
        .Add(Line(.03f, "#2b5f2a", (0, .32f), (.06f, .46f)));

    /// <summary>
    /// In each pair the height comes first and half the width second. The rings are .12 to .15
    /// apart and .17 high, so they overlap and leave no gap.
    /// </summary>
    public static Solid Hive() => new Solid()
        .Add([.. new[] { (-.24f, .27f), (-.1f, .33f), (.05f, .31f), (.19f, .23f), (.31f, .12f) }.Select(static at =>
        Egg(at.Item2, .085f, .05f, 20).Move(0, at.Item1, 0))]).Paint("#d9861a").Add(Disc(.07f, .13f, .01f, 16).Move(0, -.2f, 0).Paint(Ink));

    /// <summary>
    /// It looks to the right and is only about .3 wide, much smaller than the square, so it usually
    /// wants a larger size.
    /// </summary>
    public static Solid Duck() => Egg(.12f, .08f, .04f, 18).Paint("#ffc83c").Add(Disc(.055f, .08f, .004f, 16).Move(.07f, .09f, 0).Paint("#ffc83c"),
        Cut([new(.12f, .11f), new(.12f, .06f), new(.18f, .08f)], .08f, .004f).Paint("#e0662c"), Disc(.014f, .1f, .002f, 8).Move(.08f, .11f, 0).Paint(Ink));

    /// <summary>
    /// Only the right wings are built before Mirror. The body and the feelers come after it, since
    /// they already lie across the middle.
    /// </summary>
    public static Solid Butterfly(string colour = "#e08a2a") => Egg(.2f, .17f, .03f, 18).Move(.17f, .1f, 0)
        .Add(Egg(.14f, .12f, .03f, 16).Move(.14f, -.13f, 0)).Mirror().Paint(colour)
        .Add(Line(.04f, Ink, (0, -.2f), (0, .16f)), Line(.018f, Ink, (-.08f, .32f), (0, .16f), (.08f, .32f)));

    /// <summary>1 to 4.</summary>
    public static Solid Digit(int number) => number switch
    {
        1 => Line(.065f, Ink, (-.14f, .18f), (.04f, .34f), (.04f, -.34f)),
        2 => Line(.065f, Ink, (-.2f, .18f), (-.1f, .32f), (.1f, .32f), (.18f, .14f), (-.2f, -.34f), (.22f, -.34f)),
        4 => Line(.065f, Ink, (.1f, -.34f), (.1f, .34f), (-.22f, -.1f), (.24f, -.1f)),
        _ => Line(.065f, Ink, (-.18f, .34f), (.18f, .34f), (-.02f, .06f), (.18f, -.1f), (.12f, -.3f), (-.06f, -.35f), (-.2f, -.26f)),
    };

    /// <summary>A door that stands open, and who is seen in it.</summary>
    public static Solid Door(Solid who, string light = Lamp) => Box(.66f, .96f, .03f, .01f).Paint(Walnut)
        .Add(Box(.52f, .88f, .05f, .01f).Move(0, -.03f, 0).Paint(light)).Put(who, 0, -.03f, .85f);

    /// <summary>A line through some points, as a brush draws it.</summary>
    public static Solid Line(float thick, string colour, params ReadOnlySpan<(float X, float Y)> points)
    {
        var s = new Solid();
        // Each pair of neighbours gets a limb, so three points give two strokes. With one point or
        // none the loop doesn't run, and the result is an empty solid.
        for (int i = 1; i < points.Length; i++) s.Add(Limb(P(points[i - 1].X, points[i - 1].Y, .05f),
            P(points[i].X, points[i].Y, .05f), thick, thick, 8));
        return s.Paint(colour);
    }
}
