/*
 * Builds the models for a house of cards, a stepped chessboard and a carver's bench, and also the
 * suits, horse parts and painted box lids that they are made of. Models pairs each name with a
 * function, so that reading the list builds no solid by itself. Small methods return a Solid,
 * which larger ones size, turn and add to. Scenes with movable pieces become a Toy, a tree of
 * named parts, each placed from its parent. A part must be added before its place is read back
 * with toy[name].At, as the chessboard does.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 341 and 342, a house of cards and a chessboard, and what all games of the cupboard are made of.</summary>
public sealed class GamesCupboard : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("cupboard-jugs", Kind.Thing, () => Rules((King(isHidden: true).Not(), 1), (King(isHidden: false).Now(0, .08f, .8f), 1))) { Finest = .56f },
        new("card-palace", Kind.Hanging, CardPalace) { Finest = .5f },
        new("court-king", Kind.Thing, () => Court(0)) { Finest = .62f },
        new("court-queen", Kind.Thing, () => Court(1)) { Finest = .62f },
        new("court-knave", Kind.Thing, () => Court(2)) { Finest = .62f },
        new("court-ace", Kind.Thing, () => Court(3)) { Finest = .62f },
        new("lowest-card", Kind.Thing, LowestCard) { Finest = .4f },
        new("climbing-chess", Kind.Hanging, ClimbingChess) { Finest = .5f },
        new("chess-pawn", Kind.Thing, () => Piece(false)) { Finest = .62f },
        new("chess-king", Kind.Thing, () => Piece(true)) { Finest = .62f },
        new("bishop-mitre", Kind.Hanging,
            () => Egg(.17f, .26f, .12f, 18).Move(0, .2f, 0).Paint(Cream)
            .Add(Box(.04f, .2f, .26f, .01f).Turn(0, 0, -28).Move(.05f, .3f, 0).Paint(Rose), Band(.13f, .17f, .02f, .08f).Paint(Rose))) {
            Finest = .4f },
        new("herd-vice", Kind.Thing, Vice) { Finest = .4f },
        new("herd-head", Kind.Thing, () => HorseHead(Horse, Mane)) { Finest = .4f },
        new("herd-foal", Kind.Thing, () => HorseHead("#dcb888", "#96604a")) { Finest = .4f },
        new("herd-crate", Kind.Thing, Crate) { Finest = .4f },
        new("herd-plank", Kind.Thing,
            () => Box(.26f, 1.5f, .09f, .02f).Move(0, .72f, 0).Wood(Plank)
            .Add(Ball(.035f, 8).Move(0, 1.02f, .05f).Add(Ball(.035f, 8).Move(0, .42f, .05f)).Metal(Steel))) { Finest = .4f },
        new("herd-rails", Kind.Thing, () => Box(4.3f, .14f, .07f, .02f).Move(0, 1, 0).Add(Box(4.3f, .14f, .07f, .02f).Move(0, .42f, 0))
            .Wood(Oak)) { Finest = .4f },
        new("hoof-prints", Kind.Thing, HoofPrints) { Finest = .4f },
    ];

    /// <summary>
    /// HarbourGames paints with Card, Rose, Blue and Shadow too, so a new colour here also changes
    /// its scenes.
    /// </summary>
    internal const string Horse = "#b98252", Mane = "#f3e6c8", Card = "#fbf5e6", Blue = "#6f8fb8", Rose = "#d98a84", Shadow = "#4c5c70";
    const string Skin = "#f1c9a2";

    // ---------------------------------------------------------------- what games are made of

    internal static Solid Heart(float size) => Cut([.. Enumerable.Range(0, 28).Select(i => i * Tau / 28)
        .Select(a => new Vector2(Pow(Sin(a), 3), (13 * Cos(a) - 5 * Cos(2 * a) - 2 * Cos(3 * a) - Cos(4 * a)) / 16f) * size)], .02f, .004f);

    /// <summary>
    /// Upside down, the heart's point becomes the top, about 1.06 sizes above the middle. The stem
    /// starts at -.4 sizes, between lobes that reach down to about -.74, and ends at -1.25, so a
    /// spade hangs lower than a heart of equal size.
    /// </summary>
    internal static Solid Spade(float size) => Heart(size).Turn(0, 0, 180)
        .Add(Cut([new(-.1f * size, -.4f * size), new(.1f * size, -.4f * size), new(.4f * size, -1.25f * size),
        new(-.4f * size, -1.25f * size)], .02f, .004f));

    internal static Solid Diamond(float size) => Cut([new(0, size), new(.72f * size, 0), new(0, -size), new(-.72f * size, 0)], .02f, .004f);

    /// <summary>A carved head on a neck, which looks to the right. Its eye is its own part where it rolls.</summary>
    internal static Solid HorseHead(string colour, string mane, bool eyes = true)
    {
        // The skull starts within .03 of the neck's upper end and is thicker there, .28 against
        // .24, so it covers the joint. Ears, mane, bridle and eye are set along these two tubes by
        // plain numbers and must be moved with them.
        var s = Tube(.4f, .24f, 22, .5f, P(-.05f, 0, 0), P(-.14f, .42f, 0), P(-.06f, .84f, 0), P(.08f, 1.12f, 0)).Wood(colour)
            .Add(Tube(.28f, .19f, 22, .8f, P(.06f, 1.14f, 0), P(.36f, 1, 0), P(.72f, .78f, 0)).Wood(colour),
            Egg(.2f, .19f, .2f, 22).Move(.78f, .74f, 0).Wood(Cream),
                Tube(.022f, .022f, 6, 1, P(.9f, .64f, .13f), P(.76f, .6f, .19f), P(.6f, .68f, .2f)).Paint(Walnut),
                Egg(.035f, .05f, .03f, 10).Move(.88f, .8f, .14f).Paint(Walnut));
        foreach (int z in new[] { -1, 1 }) s.Add(Lathe(12, .01f, (0, 0), (.1f, 0), (.08f, .14f), (.01f, .32f), (0, .32f))
            .Turn(0, z * 10, 12).Move(-.06f, 1.32f, z * .13f).Wood(colour));
        for (int i = 0; i < 8; i++)
        {
            // Eight tufts give t from 0 to 1: they climb from y .2 to 1.36 and tilt from 35 to -15
            // degrees. Squaring t keeps the lower ones at the back of the neck, so the fourth is
            // still at x -.36 while the last comes forward to -.08.
            float t = i / 7f;
            s.Add(Egg(.2f, .13f, .14f, 14).Turn(0, 0, 35 - 50 * t).Move(-.42f + .34f * t * t, .2f + 1.16f * t, 0).Felt(mane, .6f));
        }
        s.Add(Egg(.2f, .12f, .13f, 14).Turn(0, 0, -30).Move(.14f, 1.4f, .02f).Felt(mane, .6f),
            Ringlet(.215f, .028f, 26, 6).Turn(90, 0).Turn(0, 0, -34).Move(.6f, .85f, 0).Paint(Rose),
            Ringlet(.285f, .028f, 28, 6).Turn(90, 0).Turn(0, 0, -60).Move(.1f, 1.12f, 0).Paint(Rose),
            Disc(.06f, .04f, .01f, 14).Move(.6f, .86f, .22f).Metal(Brass));
        // ClimbingChess passes false and adds the eye as a part of its own, which can then move
        // apart from the head. With true it would have two eyes in one place.
        return eyes ? s.Add(HorseEye().Move(.27f, 1.13f, .25f)) : s;
    }

    internal static Solid HorseEye() => Egg(.13f, .155f, .07f, 22).Paint(Snow)
        .Add(Egg(.065f, .08f, .04f, 16).Move(.03f, -.02f, .05f).Paint(Ink), Ball(.02f, 8).Move(.05f, .03f, .085f).Paint(Snow));

    /// <summary>One playing card that stands upright on its lower edge.</summary>
    internal static Solid PlayingCard(float wide, float tall) => Box(wide, tall, .035f, .012f).Paint(Card)
        .Add(Box(wide - .08f, .012f, .042f, 0).Move(0, tall / 2 - .05f, 0).Add(Box(wide - .08f, .012f, .042f, 0).Move(0, .05f
        - tall / 2, 0)).Paint(Blue), Box(.012f, tall - .1f, .042f, 0).Move(wide / 2 - .045f, 0, 0).Mirror().Paint(Blue)).Move(0, tall / 2, 0);

    /// <summary>How a game is played, painted into the lid of its box. It stands on the ground.</summary>
    internal static Solid Rules(params ReadOnlySpan<(Solid Picture, float Wide)> pictures)
    {
        // The foot is .26 high, so half the picture's height above it, .735, sets the picture's
        // lower edge on the foot. The frame is .06 larger on each side and sinks that much into
        // it.
        const float high = .95f, middle = .26f + high / 2;
        var s = Placards.Board(high, pictures).Move(0, middle, .1f);
        // The width depends on the pictures, so it is measured from the finished board, and before
        // the frame widens it. Twice the right edge is the whole width only while the board is
        // centred on x = 0.
        float wide = s.Bounds().High.X * 2;
        return s.Add(Box(wide + .12f, high + .12f, .2f, .04f).Move(0, middle, 0).Paint(Rose),
            Box(wide + .02f, .26f, .62f, .04f).Move(0, .13f, 0).Paint(Blue));
    }

    // ---------------------------------------------------------------- 341: a house of cards

    /// <summary>On a board: a crowned head, behind a jug or above what is left of it.</summary>
    static Solid King(bool isHidden)
    {
        var s = Placards.Somebody(Red).Add(Cut([new(-.16f, .2f), new(.16f, .2f), new(.2f, .42f), new(.08f, .3f), new(0, .44f),
            new(-.08f, .3f), new(-.2f, .42f)], .12f, .006f).Paint(Sun));
        // The jug is put over the head, larger and deeper than it was made. The shards are put
        // lower, at -.34 and .6 of their size, which leaves the crowned head in view.
        return isHidden ? s.Put(Placards.Jug("#c8693f").Size(1.15f, 1.15f, 1.6f), 0, .04f) : s.Put(Placards.Shards("#c8693f"), 0, -.34f, .6f);
    }

    /// <summary>
    /// A card 1.16 long that leans by 24 degrees is 1.16 * cos 24 = 1.06 high, which is Storey. Its
    /// tent is about 1.07 wide at the feet, so tents that stand 1.1 apart nearly touch. Another
    /// length or lean needs new values here.
    /// </summary>
    const float Storey = 1.06f, Tent = 1.1f;

    /// <summary>
    /// Four tents of cards, two above them, and all hold their breath. "1" to "4" stand before the lower ones, and "top" is the highest
    /// card.
    /// </summary>
    static Toy CardPalace()
    {
        var s = new Solid();
        var pips = new Func<float, Solid>[] { Heart, Spade, Diamond };
        for (int floor = 0; floor < 2; floor++)
        {
            int tents = 4 - 2 * floor;
            for (int i = 0; i < tents; i++)
            {
                // Each floor is centred on x = 0: the lower tents stand at -1.65, -.55, .55 and
                // 1.65, the upper ones at -.55 and .55, straight above the inner two. The extra
                // .05 is room for the flat card between floors.
                float x = (i - (tents - 1) / 2f) * Tent, y = floor * (Storey + .05f);
                foreach (int side in new[] { -1, 1 })
                {
                    // The card is made upright and thin along x, and its pips go on the side that
                    // faces the tent's middle. Each next tent or floor starts one suit later: the
                    // third tent below has a diamond, a heart and a spade. Index 1 is the spade,
                    // the one that is painted in Shadow.
                    var card = Box(.05f, 1.16f, .96f, .014f).Paint(Card);
                    // Their inner sides are open to the player, like a book.
                    for (int k = 0; k < 3; k++) card.Add(pips[(i + floor + k) % 3](.11f).Turn(90 * -side)
                        .Move(-side * .03f, .34f - .34f * k, .16f).Paint((i + floor + k) % 3 == 1 ? Shadow : Rose));
                    card.Add(Box(.056f, 1.08f, .02f, 0).Move(0, 0, .42f).Add(Box(.056f, 1.08f, .02f, 0).Move(0, 0, -.42f)).Paint(Blue));
                    // The order counts: the card leans about its own middle, then opens by 17
                    // degrees to the front, and moves last. Leaning shifts its ends by .58 * sin
                    // 24 = .24, so from .3 the upper edge comes to about .06 from the tent's
                    // middle. Lifting it by .53, half a Storey, puts its foot on y.
                    s.Add(card.Turn(0, 0, side * 24).Turn(side * 17).Move(x + side * .3f, y + .53f, -.1f));
                }
            }
            // The lower flat card is 2.8 wide and carries both upper tents. With its middle at
            // 1.085 and a thickness of .045 it fits between the tips at 1.06 and the next feet at
            // 1.11.
            float wide = floor == 0 ? 2 * Tent + .6f : 1.3f, top = (floor + 1) * (Storey + .05f) - .025f;
            s.Add(Box(wide, .045f, 1.16f, .014f).Move(0, top, .02f).Paint(Card), Box(wide - .04f, .02f, .02f, 0).Move(0, top, .605f)
                .Paint(Blue));
        }
        s.Add(Box(4.9f, .12f, 1.7f, .03f).Move(0, -.06f, 0).Felt("#7aa48c", .6f), Box(5, .2f, 1.8f, .05f).Move(0, -.2f, 0).Wood(Oak));
        for (int i = 0; i < 2; i++) s.Add(Box(.3f, 1.6f, 1.2f, .04f).Move(i * 4.2f - 2.1f, -1.1f, 0).Wood(Walnut));
        // Twice 1.11 is 2.22, just on the upper face of the second flat card, so whoever stands at
        // "top" touches it.
        var toy = new Toy().Part("palace", "", P(0, 0, 0), s).Part("top", "palace", P(0, 2 * (Storey + .05f), 0));
        // These have the same x as the lower tents but are .7 nearer to the player, clear of the
        // cards.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "palace", P((i - 1.5f) * Tent, 0, .7f));
        return toy;
    }

    /// <summary>A court card with a face above and a coat below, as high as a painted rogue.</summary>
    static Solid Court(int who)
    {
        // Models asks for 0 to 3, as king, queen, knave and ace. The last arm stands for the ace
        // and would take any other number as well.
        string coat = who switch { 0 => Red, 1 => Plum, 2 => Leaf, _ => Ink },
            hair = who switch { 0 => "#8a5a35", 1 => "#e0a94e", 2 => "#c9693a", _ => Ink };
        var s = Box(.86f, 1.5f, .05f, .02f).Move(0, .76f, 0).Paint(Cream).Add(Box(.78f, .62f, .07f, .02f).Move(0, .38f, 0).Paint(coat),
            Cut([new(-.16f, .68f), new(.16f, .68f), new(0, .22f)], .1f, .015f).Paint(Sun),
            Egg(.23f, .25f, .07f, 24).Move(0, 1, .03f).Paint(Skin));
        // The buttons have the coat's colour because they lie on the yellow point of the shirt. At
        // y .56, .45 and .34 they stay within it as it narrows.
        for (int i = 0; i < 3; i++) s.Add(Ball(.03f, 8).Move(0, .56f - i * .11f, .06f).Paint(coat));
        // Each pass makes one side's hair, eye and cheek, and a pip in a corner of the other side:
        // x = 1 gives the upper left one and x = -1 the lower right. Queen and knave have hearts,
        // king and ace have spades.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.07f, who == 1 ? .25f : .17f, .06f, 14).Move(x * .24f, who == 1 ? .92f : .98f, .02f).Paint(hair),
                Ball(.028f, 10).Move(x * .08f, 1.03f, .1f).Paint(Ink), Egg(.045f, .03f, .012f, 10).Move(x * .13f, .94f, .085f).Paint(Cheek),
                (who is 1 or 2 ? Heart(.06f) : Spade(.055f)).Turn(0, 0, x > 0 ? 180 : 0).Move(x * -.34f, x < 0 ? .1f : 1.41f, .03f)
                    .Paint(who is 1 or 2 ? Red : Ink));
        if (who == 0) s.Add(Egg(.15f, .13f, .05f, 16).Move(0, .85f, .07f).Paint(hair));
        // The ace has a moustache in place of a mouth. The else belongs to this test only, so the
        // king gets a mouth besides his beard.
        if (who == 3) s.Add(Tube(.03f, .008f, 8, 1, P(0, .92f, .1f), P(.09f, .94f, .1f), P(.16f, .9f, .08f)).Mirror().Paint(Ink));
        else s.Add(Tube(.012f, .012f, 6, 1, P(-.06f, .9f, .11f), P(0, .88f, .115f), P(.06f, .9f, .11f)).Paint(Red));
        // King and queen share the last arm and its crown, and differ there only in the jewel. The
        // ace has a tall hat and the knave a flat one with a feather.
        return s.Add(who switch
        {
            3 => Box(.5f, .05f, .1f, .015f).Move(0, 1.22f, .03f).Add(Box(.32f, .28f, .1f, .02f).Move(0, 1.36f, .03f)).Paint(Ink)
                .Add(Box(.33f, .06f, .11f, .01f).Move(0, 1.27f, .03f).Paint(Red)),
            2 => Egg(.27f, .09f, .07f, 20).Move(0, 1.24f, .03f).Felt(Teal)
                .Add(Tube(.03f, .01f, 8, 1, P(.18f, 1.26f, .08f), P(.32f, 1.38f, .08f), P(.26f, 1.5f, .08f)).Felt(Coral)),
            _ => Cut([new(-.24f, 1.17f), new(.24f, 1.17f), new(.29f, 1.44f), new(.13f, 1.31f), new(0, 1.5f),
                new(-.13f, 1.31f), new(-.29f, 1.44f)], .09f, .015f, .01f).Move(0, 0, .03f).Paint(Sun).Add(Ball(.035f, 10).Move(0, 1.24f,
                .09f).Paint(who == 0 ? Red : Teal)),
        });
    }

    /// <summary>The card on the floor, with an empty shape in its midst.</summary>
    static Toy LowestCard() => PlayingCard(1.1f, 1.34f).Add(Egg(.33f, .29f, .02f, 28).Add(Ball(.1f, 12).Size(1, 1, .2f).Move(.2f, .24f, 0),
        Egg(.1f, .07f, .02f, 12).Move(.34f, -.02f, 0), Box(.09f, .2f, .03f, .01f).Move(-.15f, -.28f, 0),
        Box(.09f, .2f, .03f, .01f).Move(.15f, -.28f, 0)).Move(0, .68f, .012f).Paint("#e9b7b4"), Heart(.08f).Move(-.4f, 1.16f,
        .02f).Paint(Rose), Heart(.08f).Turn(0, 0, 180).Move(.4f, .18f, .02f).Paint(Rose)).Turn(0, -10);

    // ---------------------------------------------------------------- 342: chess

    internal const float Square = .72f, Rise = .3f;

    /// <summary>The middle of a square, six across and six up.</summary>
    static Vector3 On(float column, float row) => P((column - 2.5f) * Square, row * Rise, -row * Square);

    /// <summary>
    /// A board that climbs in six steps away from the player, placed by its first one: "1" to "3" are squares on which the "knight" lands
    /// before somebody, and "way1" to "way3" show that he has just left them.
    /// "4" to "9" are free ones, "queen" is at the upper end and "hat" has only a hat.
    /// </summary>
    static Toy ClimbingChess()
    {
        var s = new Solid();
        for (int row = 0; row < 6; row++)
        {
            // On gives the top of a square, so a tile .1 thick goes down by half of that. Row 0 is
            // nearest to the player, at y 0 and z 0, and On(5, 5) is (1.8, 1.5, -3.6).
            for (int column = 0; column < 6; column++) s.Add(Box(Square, .1f, Square, .012f).Move(On(column, row) - P(0, .05f, 0))
                .Paint((row + column) % 2 == 0 ? "#71869a" : "#f3e9d2"));
            // This board closes the front of a step. It reaches from .04 to .4 below the row's
            // top, and .4 is the underside of the row before it, so no gap shows between two
            // steps.
            s.Add(Box(6 * Square + .24f, Rise + .06f, .08f, .02f).Move(0, row * Rise - Rise / 2 - .07f, Square / 2 - row * Square + .02f)
                .Wood(row % 2 == 0 ? Oak : "#b98252"));
        }
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.9f, -.1f, .1f), P(x * 1.9f, -6, .1f), .12f, .12f, 12).Wood(Walnut),
            Lathe(18, .02f, (0, 1.5f), (.12f, 1.5f), (.16f, 1.62f), (.08f, 1.74f), (0, 1.76f)).Move(x * 2.3f, -1.6f, .2f).Wood(Oak));
        var toy = new Toy().Part("board", "", P(0, 0, 0), s);
        (float, float)[] places = [(1, 1), (3, 2), (4, 4), (0, 0), (5, 0), (2.1f, 3), (4.3f, 1), (1.2f, 4.4f), (2, 3)];
        // The first three places become "1" to "3" and are set back by .12, which leaves room for
        // the knight in front. On also takes fractions: (2.1, 3) gives x -.29, y .9 and z -2.16, a
        // little beside the middle of its square.
        foreach (var (i, (column, row)) in places.Index()) toy.Part($"{i + 1}", "board", On(column, row) + P(0, 0, i < 3 ? -.12f : 0));
        // the castles, with room on their heads
        foreach (int i in new[] { 4, 5, 6 })
        {
            var tower = Lathe(26, .02f, (0, 0), (.3f, 0), (.3f, .09f), (.21f, .2f), (.19f, .62f), (.28f, .72f), (.28f, .86f), (0, .86f))
                .Wood(i == 5 ? "#8795a8" : "#ead9b6");
            // Moving by .25 before turning sends each battlement around the tower's axis, to 30,
            // 90 and so on up to 330 degrees. Turned first, they would all stand in one spot.
            for (int k = 0; k < 6; k++) tower.Add(Box(.11f, .12f, .07f, .015f).Move(0, .9f, .25f).Turn(k * 60 + 30)
                .Wood(i == 5 ? "#8795a8" : "#ead9b6"));
            // The place is read back from the toy, so a castle follows when its entry in the list
            // above changes.
            toy.On("board", tower.Move(toy[$"{i}"].At));
            // "vase1" to "vase3" belong to "4" to "6". At .87 they are just above the tower's top
            // of .86, within battlements that rise to .96.
            toy.Part($"vase{i - 3}", "board", toy[$"{i}"].At + P(0, .87f, 0));
        }
        toy.Part("queen", "board", On(4.4f, 5)).Part("hat", "board", On(3, 5), Lathe(28, .012f, (0, 0), (.3f, 0), (.31f, .035f),
            (.185f, .05f), (.17f, .46f), (0, .47f)).Felt("#39404f", .6f), Band(.16f, .19f, .06f, .13f).Felt(Rose));
        // The remainder closes the ring: 1 leads to 2, 2 to 3 and 3 back to 1. The parts lie at
        // the board's origin because Way already works in the board's coordinates.
        for (int i = 0; i < 3; i++) toy.Part($"way{i + 1}", "board", P(0, 0, 0), Way(toy[$"{i + 1}"].At, toy[$"{(i + 1) % 3 + 1}"].At));
        // The knight starts .26 before the middle of the square of "1". Way lays its ring at the
        // same spot, as -.12 + .38 = .26.
        toy.Part("knight", "board", On(1, 1) + P(0, 0, .26f), Lathe(28, .02f, (0, 0), (.44f, 0), (.44f, .1f), (.3f, .2f),
            (.36f, .28f), (0, .3f)).Wood(Walnut), Band(.43f, .455f, .02f, .08f).Metal(Brass));
        // The neck starts at .26 and so sinks into the foot, whose top is at .3. False leaves out
        // the fixed eye.
        toy.Part("head", "knight", P(0, .26f, 0), HorseHead(Horse, Mane, false).Size(.98f).Turn(-32));
        // HorseHead would put its eye at (.27, 1.13, .25). Sized by .98 and turned by -32 degrees,
        // that is about (.09, 1.11, .35), which this place follows. Change the head's size or turn
        // and this must change too.
        return toy.Part("eye", "head", P(.1f, 1.12f, .36f), HorseEye().Size(1.2f).Turn(-26));
    }

    /// <summary>The mark that somebody leaves on a square, and the arc in which he jumps to the next one.</summary>
    static Solid Way(Vector3 from, Vector3 to)
    {
        var s = Ringlet(.4f, .05f, 32, 8).Turn(0, 90).Move(from + P(0, .05f, .38f));
        for (int i = 2; i < 12; i++)
        {
            // Twelfths 2 to 11 leave out the start, where the ring lies, and the landing itself.
            // The term 6 * t * (1 - t) is 1.5 at halfway, so the arc passes 2.1 above the straight
            // line between the squares.
            float t = i / 12f;
            s.Add(Ball(.1f, 12).Move(Vector3.Lerp(from, to, t) + P(0, .6f + 6 * t * (1 - t), .4f)));
        }
        return s.Paint("#f2a21c");
    }

    /// <summary>A chess piece with a face; the king is in his socks.</summary>
    static Solid Piece(bool isKing)
    {
        string coat = isKing ? Plum : Coral;
        // The body starts at y .14, so the legs and feet added below can be seen under its hem.
        var s = Lathe(26, .02f, (0, .14f), (.3f, .14f), (.31f, .22f), (.2f, .36f), (.15f, .72f), (.25f, .8f), (.24f, .86f), (0, .88f))
            .Gloss(coat, .3f).Add(Ball(.25f, 26).Move(0, 1.08f, 0).Wood(Skin), Band(.2f, .265f, .8f, .86f).Paint(Cream),
            Eyes(.095f, .055f).Move(0, 1.12f, .21f), Egg(.04f, .04f, .04f, 10).Move(0, 1.04f, .25f).Paint(Cheek),
            Tube(.012f, .012f, 6, 1, P(-.07f, .98f, .225f), P(0, .95f, .235f), P(.07f, .98f, .225f)).Paint(Ink));
        // The king's feet have the colour of his legs, which makes them socks, while a pawn has
        // dark shoes on pale legs. The feet are .055 high from their middle at .055, so the piece
        // stands on y 0.
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .12f, .2f, .02f), P(x * .12f, .05f, .04f), .06f, .055f, 10).Felt(isKing ? Sun
            : Cream), Egg(.09f, .055f, .13f, 14).Move(x * .13f, .055f, .09f).Felt(isKing ? Sun : Navy));
        return s.Add(isKing ? Lathe(20, .01f, (0, 1.26f), (.17f, 1.26f), (.23f, 1.4f), (.16f, 1.36f), (0, 1.38f)).Paint(Sun)
            .Add(Box(.05f, .2f, .05f, .01f).Move(0, 1.46f, 0).Paint(Sun), Box(.15f, .05f, .05f, .01f).Move(0, 1.48f, 0).Paint(Sun))
            : Ball(.1f, 16).Move(0, 1.4f, 0).Gloss(coat, .3f).Add(Egg(.27f, .08f, .27f, 20).Move(0, 1.3f, 0).Gloss(coat, .3f)));
    }

    // ---------------------------------------------------------------- far back: somebody carves a herd

    static Toy Vice()
    {
        // The jaws leave .8 between them, and the neck, with a radius of .4 * 1.3 = .52, is wider
        // than that, so it looks gripped. A smaller head would hang loose.
        var s = Box(2.6f, .16f, 1.1f, .03f).Move(0, 1.4f, 0).Wood(Oak).Add(Box(.7f, .34f, .5f, .04f).Move(-.3f, 1.62f, .1f).Metal(Steel),
            Box(.14f, .6f, .7f, .03f).Move(-.48f, 1.82f, .1f).Add(Box(.14f, .6f, .7f, .03f).Move(.46f, 1.82f, .1f)).Metal("#7d97a8"),
            Limb(P(.5f, 1.7f, .1f), P(1.1f, 1.7f, .1f), .05f, .05f, 8).Metal(Tin),
            Limb(P(1.1f, 1.4f, .1f), P(1.1f, 2, .1f), .03f, .03f, 6).Metal(Tin),
            HorseHead(Horse, "#d9ac78").Size(1.3f).Move(.05f, 1.75f, .1f));
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.2f, 7, .8f, .02f).Move(x * 1.1f, -2.15f, 0).Wood(Walnut));
        // Shavings lie along the bench, whose top is at 1.48. Each is turned 40 degrees further
        // than the last, so they don't look like copies.
        for (int i = 0; i < 7; i++) s.Add(Ringlet(.09f, .022f, 14, 5).Turn(i * 40, 60).Move(-1 + i * .33f, 1.54f, .4f).Wood(Cream));
        return s;
    }

    static Toy Crate()
    {
        var s = new Solid();
        // Planks of .36 at every .4 leave slits of .04, in which the dark box added below shows as
        // the inside.
        for (int i = 0; i < 3; i++) s.Add(Box(3.4f, .36f, .12f, .03f).Move(0, .19f + i * .4f, .3f).Wood(i % 2 == 0 ? Oak : Plank));
        return s.Add(Box(.26f, 1.3f, .16f, .03f).Move(1.52f, .62f, .34f).Mirror().Wood(Walnut),
            Box(3.3f, 1.1f, .6f, .03f).Move(0, .56f, -.08f).Wood(Walnut), Disc(.24f, .03f, .008f, 24).Move(0, .6f, .37f).Paint(Card),
            HorseShoe().Move(0, .6f, .4f));
    }

    /// <summary>
    /// Thirteen points go from -42 to 222 degrees in steps of 22. The other 96 degrees stay open at
    /// the bottom, between the ends of the shoe.
    /// </summary>
    static Solid HorseShoe() => Tube(.03f, .03f, 8, 1, [.. Enumerable.Range(0, 13).Select(i => (i * 22 - 42) * Angles.Degree)
        .Select(a => P(.12f * Cos(a), .13f * Sin(a), 0))]).Metal(Steel);

    /// <summary>A trail in the snow that leads away.</summary>
    static Toy HoofPrints()
    {
        var s = new Solid();
        // Each shoe is laid flat before it gets its heading, one of three that differ by 12
        // degrees. The remainders by 2 and 4 scatter the steps, while -.12 * i draws the trail
        // back: the last print is at x 7.6 and z -2.7.
        for (int i = 0; i < 26; i++) s.Add(HorseShoe().Size(.85f).Turn(0, -90).Turn(180 + i % 3 * 12)
            .Move(i * .3f + .1f * (i % 2), .03f, i % 4 * .3f - i * .12f));
        return s.Paint("#7f9cc0");
    }
}
