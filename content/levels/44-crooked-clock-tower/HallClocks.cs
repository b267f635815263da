/*
 * Builds the models of a chapter of clock scenes out of simple solids. Models pairs each name with
 * the method that builds it, which returns either a plain Solid or a Toy, a tree of named parts
 * where each part has a parent and an offset from it. Parts that must move on their own, such as
 * clock hands or the floors of the tower, are parts of the Toy; the rest is merged into one shape.
 * Small builders feed larger ones: Carried takes a finished hand, pendulum or cuckoo and lays it
 * across its carriers. Part names are plain strings and some positions are internal, so renaming a
 * part or reordering a table can break code that looks them up.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 431, 432, 439 and 440: a gable with bells, six wrong cuckoo clocks, golden hands on hooks, and a tower that sinks.</summary>
public sealed class HallClocks : Chapter
{
    /// <summary>
    /// Builders that return a Toy and take no arguments are named directly; those that return a
    /// Solid, or need arguments, go through a lambda, whose result can be converted implicitly
    /// where a method group's cannot. The length given to GoldenHand is repeated for Carried, and
    /// the two must agree or the hand is carried off centre.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bell-gable", Kind.Thing, Gable) { Finest = .55f },
        new("golden-bell", Kind.Hanging, static () => GoldenBell()) { Finest = .6f },
        new("golden-bell.pieces", Kind.Hanging, BellPieces),
        new("queen-crown", Kind.Thing, static () => Crown()) { Finest = .7f },
        new("wrong-cuckoos", Kind.Thing, Cuckoos) { Finest = .45f },
        new("wrist-watch", Kind.Thing, static () => WristWatch()) { Finest = .7f },
        new("carried-hand", Kind.Thing, static () => Carried(GoldenHand(2.5f, .3f), 2.5f, 3)) { Finest = .45f },
        new("carried-long-hand", Kind.Thing, static () => Carried(GoldenHand(3.1f, .32f), 3.1f, 3)) { Finest = .45f },
        new("carried-pendulum", Kind.Thing, static () => Carried(Pendulum(), 2.6f, 6)) { Finest = .4f },
        new("carried-cuckoo", Kind.Thing, static () => Carried(LargeCuckoo(), 0, 3)) { Finest = .45f },
        new("mayor-tray", Kind.Thing, MayorTray) { Finest = .45f },
        new("dial-figure", Kind.Hanging, static () => DialFigure()) { Finest = .45f },
        new("town-umbrella", Kind.Thing, static () => Umbrella()) { Finest = .7f },
        new("clock-gate", Kind.Thing, Gate) { Finest = .6f },
        new("sinking-tower", Kind.Thing, SinkingTower) { Finest = .55f },
        new("jug-line", Kind.Thing, static () => JugLine()) { Finest = .6f },
    ];

    /// <summary>Somebody who marches with both hands above his head.</summary>
    public override IEnumerable<Movement> Movements => [Movement.Walk("walker/carries", Walker.Make, Walkers.March, 6,
        static t => Walkers.Walk(Walkers.March, t) with { ArmsLift = 172, ArmsElbow = 6 })];

    /// <summary>
    /// These are aliases for the tower's palette, so a colour changed there changes here too. They
    /// can be const only as long as their sources are.
    /// </summary>
    const string Sand = CrookedClockTower.Sand, Rust = CrookedClockTower.Rust, Moss = CrookedClockTower.Moss,
        Slate = CrookedClockTower.Slate,
        Wine = CrookedClockTower.Wine, Night = CrookedClockTower.Night, Linen = CrookedClockTower.Linen;

    // ---------------------------------------------------------------- 431: the bells

    internal const float RailWide = 2.2f, RailHigh = 1.84f, RailMiddle = 2.42f;

    /// <summary>
    /// A gable with a friendly dial, 4 wide and 4.7 high, and a rope around it, on which "1" to "10" travel. "queen" is the niche below the dial.
    /// </summary>
    static Toy Gable()
    {
        // The outline starts at the lower left, runs up the right side in steps to the peak at 4.5
        // and comes down the left with the same points mirrored. Change a step on both sides, and
        // the roof slabs below with it.
        Vector2[] wall = [new(-1.85f, 0), new(1.85f, 0), new(1.85f, 2.7f), new(1.42f, 2.95f), new(1.42f, 3.4f),
            new(.84f, 3.72f), new(.84f, 4.1f),
            new(0, 4.5f), new(-.84f, 4.1f), new(-.84f, 3.72f), new(-1.42f, 3.4f), new(-1.42f, 2.95f), new(-1.85f, 2.7f)];
        var s = Cut(wall, .5f, .04f, .05f).Move(0, 0, -.75f).Paint(Sand)
            .Add(Box(3.9f, .36f, .7f, .04f).Move(0, .18f, -.7f).Paint("#b9a58a"),
            Box(3.8f, .1f, .6f, .03f).Move(0, 2.62f, -.72f).Paint(Rust));
        // Each slab lies on the middle of a sloping edge of the wall: from (1.85, 2.7) to (1.42,
        // 2.95) the middle is about (1.64, 2.83) and the slope about 30 degrees, which -28 nearly
        // follows. The slabs are placed on the right and mirrored to the left.
        foreach (var (x, y) in new[] { (1.64f, 2.86f), (1.13f, 3.6f) }) s.Add(Box(.52f, .08f, .62f, .02f).Turn(0, 0, -28).Move(x, y, -.74f)
            .Mirror().Paint(Rust));
        s.Add(Box(1, .09f, .64f, .02f).Turn(0, 0, -25).Move(.44f, 4.36f, -.74f).Mirror().Paint(Rust),
            Ball(.12f, 14).Move(0, 4.66f, -.74f).Metal(Brass));

        // the niche, and who looks down on it
        s.Add(Box(1.05f, 1.3f, .06f, .02f).Move(0, 1.42f, -.48f).Paint(Wine), Disc(.525f, .06f, .02f, 30).Move(0, 2.04f, -.48f).Paint(Wine),
            Box(1.3f, .24f, .7f, .03f).Move(0, .8f, -.24f).Paint("#b9a58a"),
            Box(.14f, 1.3f, .16f, .03f).Move(.6f, 1.42f, -.42f).Mirror().Paint(Linen));
        s.Add(CrookedClockTower.Dial(.78f).Move(0, 3.34f, -.42f), Face(.36f).Move(0, 3.44f, -.33f));
        // one rope for all bells
        for (int strand = 0; strand < 2; strand++)
            s.Add(Tube(.045f, .045f, 5, 0, [.. Enumerable.Range(0, 121)
                .Select(i => (Around: i * Tau / 120, Twist: i * Tau / 5 + strand * PI))
                .Select(a => P((RailWide + .035f * Sin(a.Twist)) * Sin(a.Around),
                    RailMiddle + (RailHigh + .035f * Sin(a.Twist)) * Cos(a.Around),
                    .46f + .035f * Cos(a.Twist)))]).Felt(strand == 0 ? "#c2483a" : Cream, .7f));
        // Depth keeps the layers apart: the dial is at -.42, the face at -.33, the hour hand at
        // -.3 and the minute hand at -.27. Both hands have their origin at the middle of the dial,
        // so that they turn about it.
        var toy = new Toy().Part("gable", "", P(0, 0, 0), s).Part("queen", "gable", P(0, .92f, -.16f))
            .Part("minute", "gable", P(0, 3.34f, -.27f), CrookedClockTower.Hand(.66f, .06f))
            .Part("hour", "gable", P(0, 3.34f, -.3f), CrookedClockTower.Hand(.44f, .08f));
        // All ten hangers start at the middle of the rope's oval, not on the rope. Whoever moves
        // them has to add the way out to it, for which RailWide and RailHigh are the half axes.
        for (int i = 0; i < 10; i++)
            toy.Part($"{i + 1}", "gable", P(0, RailMiddle, .5f), Disc(.07f, .06f, .01f, 14).Metal(Steel),
                Limb(P(0, 0, 0), P(0, -.1f, .06f), .025f, .025f, 6).Metal(Steel));
        return toy;
    }

    /// <summary>A bell, .5 wide and high, placed by its rim.</summary>
    static Solid GoldenBell() => Lathe(30, .015f, (0, .05f), (.2f, .02f), (.26f, 0), (.25f, .05f), (.18f, .16f), (.15f, .34f),
        (.08f, .43f), (0, .45f))
        .Metal("#ffc62e", .18f).Add(Band(.165f, .19f, .17f, .2f).Metal("#fff0b0", .2f), Ball(.065f, 14).Move(0, -.01f, 0).Metal(Walnut),
        Ringlet(.055f, .022f, 16, 6).Move(0, .48f, 0).Metal("#ffc62e", .2f));

    /// <summary>
    /// The profile repeats the outer points of GoldenBell, so a change of shape belongs in both. It
    /// is closed flat at the rim and drawn up to .6 so that it also takes in the ring, which ends
    /// near .56. The Lerp draws points 12 percent towards the middle of the bell: (.26, 0, 0)
    /// becomes about (.229, .03, 0).
    /// </summary>
    static Toy BellPieces() => Drinks.Pieces(Shards.Of([(0, 0), (.26f, 0), (.25f, .05f), (.18f, .16f), (.15f, .34f), (.08f, .43f), (.06f, .6f)], 5,
        [0, .5f, 1], static p => Vector3.Lerp(p, P(0, .25f, 0), .12f), .8f, Shards.Like(GoldenBell()), static s => s.Metal("#ffc62e", .18f)));

    /// <summary>A golden crown for somebody's head, .5 wide.</summary>
    static Solid Crown()
    {
        var s = Band(.19f, .22f, 0, .12f).Metal("#e2b04a", .2f);
        // Seven points stand on a circle of .2, the middle of the band. They start at .1, just
        // under the band's upper edge at .12, so no gap shows. Each is .14 wide and they are about
        // .18 apart.
        for (int i = 0; i < 7; i++)
            s.Add(Lathe(6, .005f, (0, .1f), (.07f, .1f), (0, .27f)).Move(.2f * Sin(i * Tau / 7), 0, .2f * Cos(i * Tau / 7))
                .Metal("#e2b04a", .2f),
                Ball(.03f, 8).Move(.2f * Sin(i * Tau / 7), .28f, .2f * Cos(i * Tau / 7)).Gloss("#b8452f", .2f));
        return s;
    }

    // ---------------------------------------------------------------- 432: cuckoo clocks

    internal static readonly (float X, float Y)[] CuckooAt = [(-1.92f, .55f), (-1.92f, 2.02f), (-1.92f, 3.49f), (1.92f, 3.49f),
        (1.92f, 2.02f), (1.92f, .55f)];
    /// <summary>
    /// One colour for each clock, in the order of CuckooAt: up the left side, then down the right.
    /// Both the house and its doors read it by the same index, so the two tables need the same
    /// length.
    /// </summary>
    static readonly string[] roofs = [Moss, "#c98a4b", Rust, Wine, Slate, "#7d8f8c"];

    /// <summary>
    /// Three cuckoo clocks on either side, 5.2 wide and 4.9 high in all: each has its "hand1" to "hand6", its door and a place behind it. The
    /// last one sleeps, and a cone can hang on "cone".
    /// </summary>
    static Toy Cuckoos()
    {
        var s = new Solid();
        foreach (int x in new[] { -1, 1 })
            s.Add(Box(.16f, 5.2f, .16f, .03f).Move(x * 1.92f, 1.8f, -.95f).Wood(Walnut),
                Box(1.5f, .1f, .5f, .02f).Move(x * 1.92f, .4f, -.6f).Wood(Oak));
        s.Add(Box(2.8f, .12f, .6f, .03f).Move(0, .76f, -.4f).Wood(Oak), Box(2.8f, .1f, .5f, .03f).Move(0, 2.36f, -.45f).Wood(Plank));
        // The seat is at the top of the lower bench, .76 plus half its thickness of .12. The oil
        // places below follow the upper shelf in the same way, 2.36 plus .05.
        var toy = new Toy().Part("wall", "", P(0, 0, 0), s).Part("seat", "wall", P(0, .82f, -.3f));
        for (int i = 0; i < 3; i++) toy.Part($"oil{i + 1}", "wall", P(-.6f + i * .6f, 2.41f, -.4f));
        for (int i = 0; i < 6; i++)
        {
            // House, doors and hand all start from this one point, so a clock is moved as a whole
            // by changing its entry in CuckooAt.
            var at = P(CuckooAt[i].X, CuckooAt[i].Y, -.3f);
            toy.On("wall", CuckooHouse(i).Move(at));
            CrookedClockTower.AddDoors(toy, "wall", $"{i + 1}", at + P(0, .06f, .34f), .56f, .5f, roofs[i]);
            // The hand is a part of its own so that it can turn. Its origin is the middle of the
            // dial, which CuckooHouse puts at .9, and it lies .12 in front of it; move the dial
            // and this offset must follow.
            toy.Part($"hand{i + 1}", "wall", at + P(0, .9f, .14f), CrookedClockTower.Hand(.28f, .045f, "#b8452f"));
        }
        // The cone's place is reckoned from the last clock, at (2.44, .49), and so moves with it.
        return toy.Part("cone", "wall", P(CuckooAt[5].X + .52f, CuckooAt[5].Y - .06f, .1f));
    }

    /// <summary>
    /// Builds one clock around its own origin, which the caller then moves into place. The number,
    /// 0 to 5, chooses the roof colour and the expression; 5 is the sleeper, with a grey dial and
    /// closed eyes.
    /// </summary>
    static Solid CuckooHouse(int number)
    {
        string roof = roofs[number];
        Vector2[] front = [new(-.6f, -.04f), new(.6f, -.04f), new(.6f, .84f), new(0, 1.36f), new(-.6f, .84f)];
        // The roof board follows the gable: from (.6, .84) to (0, 1.36) it climbs at about 41
        // degrees, hence the turn of -41. A steeper gable needs another angle.
        var s = Cut(front, .5f, .03f, .04f).Move(0, 0, -.26f).Wood("#8f6545")
            .Add(Box(.92f, .09f, .78f, .02f).Turn(0, 0, -41).Move(.33f, 1.14f, -.18f).Mirror().Paint(roof),
            CrookedClockTower.Dial(.37f, Brass, number == 5 ? "#cfd4d8" : Cream).Move(0, .9f, .02f));
        for (int k = 0; k < 3; k++) s.Add(Egg(.1f, .05f, .04f, 10).Turn(0, 0, 40 - k * 40).Move(.5f + k * .06f, .7f - k * .15f, .04f)
            .Mirror().Paint(Moss));
        s.Add(Limb(P(-.4f, 0, 0), P(-.4f, -.12f, 0), .012f, .012f, 5).Metal(Brass));
        // how it is wrong: wide eyes, crossed ones, and one that sleeps
        if (number == 5)
            return s.Add(Tube(.02f, .02f, 6, 1, P(.07f, .96f, .08f), P(.14f, .92f, .08f), P(.21f, .96f, .08f)).Mirror().Paint(Ink));
        // Only clocks 0 to 4 get here, since the sleeper has already returned. The size given to
        // the eyes grows with the number, from .05 to .098.
        return s.Add(Eyes(.13f, .05f + .012f * number).Move(0, .98f, .07f));
    }

    /// <summary>A large watch on a strap, .5 wide.</summary>
    static Solid WristWatch() => Band(.16f, .2f, -.09f, .09f).Gloss(Wine, .4f).Add(CrookedClockTower.Dial(.22f).Move(0, 0, .22f),
        Box(.025f, .15f, .03f, .005f).Move(0, .07f, .27f).Paint(Ink));

    // ---------------------------------------------------------------- 439: golden hands

    /// <summary>
    /// Something golden in the hands of those who carry it to the right, at "1" to "3" or in two rows. It is placed by their feet.
    /// </summary>
    static Toy Carried(Solid piece, float length, int carriers)
    {
        // The piece comes upright, starting at its origin. It is lowered by half its length first,
        // so that the turn lays it evenly to both sides, and only then raised to 1.27 above the
        // feet. A hand of 2.5 thus reaches from -1.25 to 1.25 with its tip to the right.
        // LargeCuckoo passes 0 because it is centred already, and its own quarter turn is undone
        // by this one.
        var toy = new Toy().Part("piece", "", P(0, 0, 0), piece.Move(0, -length / 2, 0).Turn(0, 0, -90).Move(0, 1.27f, 0));
        // The remainder gives three columns at -.84, 0 and .84. Three carriers walk in one line;
        // with six, "1" to "3" go at .3 and "4" to "6" at -.3 in the same columns. A seventh would
        // stand on the same spot as "4".
        for (int i = 0; i < carriers; i++)
            toy.Part($"{i + 1}", "piece", P((i % 3 - 1) * .84f, 0, carriers == 3 ? 0 : i < 3 ? .3f : -.3f));
        return toy;
    }

    /// <summary>A golden hand with a ring for its axle, placed by the ring.</summary>
    static Solid GoldenHand(float length, float width)
    {
        // The head of the hand starts at 56 percent of the length and its shoulders end .4 further
        // on. For 2.5 that is 1.4 and 1.8, with the tip at 2.5. A length under about .91 would put
        // the tip below the shoulders and fold the outline.
        float neck = length * .56f;
        // The shaft starts at .16 instead of 0, so that it ends inside the ring's metal and leaves
        // the hole open.
        Vector2[] outline = [new(-width * .3f, .16f), new(width * .3f, .16f), new(width * .42f, neck), new(width * 1.5f, neck + .1f),
            new(width * 1.3f, neck + .4f),
            new(0, length), new(-width * 1.3f, neck + .4f), new(-width * 1.5f, neck + .1f), new(-width * .42f, neck)];
        return Cut(outline, .14f, .04f, .05f).Metal("#f0b93c", .3f).Add(Ringlet(.2f, .07f, 26, 8).Metal("#f0b93c", .3f));
    }

    /// <summary>
    /// The rod starts at .9, inside the bob, which reaches up to 1.12, so the joint is hidden. With
    /// bob and ring the whole runs from about -.12 to 3, and the 2.6 given to Carried sets only
    /// where its middle falls.
    /// </summary>
    static Solid Pendulum() => Limb(P(0, .9f, 0), P(0, 2.7f, 0), .08f, .08f, 12).Metal(Brass, .2f)
        .Add(Disc(.62f, .2f, .05f, 36).Move(0, .5f, 0).Metal("#e2b04a", .2f), Face(.3f).Move(0, .58f, .13f),
        Ringlet(.14f, .05f, 20, 8).Move(0, 2.8f, 0).Metal(Brass));

    /// <summary>A cuckoo on a board, which lies across.</summary>
    static Solid LargeCuckoo() => SmallCuckoo().Size(2.4f).Move(0, .42f, 0).Add(Box(2.4f, .08f, .5f, .02f).Wood(Plank)).Turn(0, 0, 90);

    /// <summary>
    /// The bird looks to the right, with its beak at positive x and its tail at negative x.
    /// LargeCuckoo enlarges it 2.4 times and lifts it by .42, which brings the foot of its leg down
    /// to the board; a longer leg needs a larger lift.
    /// </summary>
    static Solid SmallCuckoo() => Egg(.17f, .15f, .14f, 18).Felt("#6f93a8", .6f)
        .Add(Ball(.12f, 16).Move(.1f, .18f, .04f).Felt("#6f93a8", .6f),
        Lathe(10, .01f, (0, 0), (.045f, 0), (0, .14f)).Turn(0, 0, -90).Move(.2f, .17f, .08f)
            .Paint("#e0973d"), Eyes(.05f, .035f).Move(.1f, .22f, .15f),
            Egg(.16f, .04f, .08f, 12).Turn(0, 0, -20).Move(-.22f, .02f, 0).Felt("#4f7088", .6f),
        Limb(P(.04f, -.14f, 0), P(.04f, -.06f, 0), .02f, .02f, 6).Metal(Brass));

    /// <summary>A tray on a hook, 1.4 wide, for a bunch at "1".</summary>
    static Toy MayorTray() => new Toy().Part("tray", "", P(0, 0, 0), Box(1.4f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank),
        Box(1.3f, .24f, .26f, .02f).Move(0, .12f, -.26f).Wood(Oak), Box(1.42f, .1f, .05f, .015f)
        .Move(0, .02f, .25f).Paint(Wine), Limb(P(.66f, 0, -.1f), P(0, 1.3f, -.2f), .02f, .02f, 6).Mirror().Metal(Steel),
        Limb(P(0, 1.3f, -.2f), P(0, 5, -.2f), .02f,
        .02f, 6).Metal(Steel)).Part("1", "tray", P(0, 0, 0));

    /// <summary>The figure twelve on two strings, .8 high.</summary>
    static Solid DialFigure() => Limb(P(-.14f, -.42f, 0), P(-.14f, -.92f, 0), .05f, .05f, 8).Metal("#e2b04a", .2f)
        .Add(Tube(.05f, .05f, 8, 1, P(.02f, -.5f, 0), P(.14f, -.42f, 0), P(.26f, -.52f, 0), P(.02f, -.9f, 0), P(.28f, -.9f, 0))
        .Metal("#e2b04a", .2f),
        Limb(P(-.14f, 0, 0), P(-.14f, -.44f, 0), .012f, .012f, 5).Paint(Ink),
        Limb(P(.14f, 0, 0), P(.14f, -.44f, 0), .012f, .012f, 5).Paint(Ink));

    /// <summary>An umbrella with russet stripes, 1.3 wide, placed by its handle.</summary>
    static Solid Umbrella()
    {
        var s = Limb(P(0, -.2f, 0), P(0, 1.2f, 0), .025f, .025f, 8).Wood(Oak).Add(Ball(.04f, 10).Move(0, 1.38f, 0).Metal(Brass));
        // Eight ribs, 45 degrees apart, end at radius .68 and height 1, exactly on the rim of the
        // cover below. Change the rim and the ribs together.
        for (int i = 0; i < 8; i++)
            s.Add(Limb(P(0, 1.32f, 0), P(.68f * Sin(i * Tau / 8), 1, .68f * Cos(i * Tau / 8)), .018f, .012f, 5).Metal(Steel));
        // The profile runs out along the underside to the rim and back over the top, which makes a
        // thin shell instead of a solid cone. The last turn takes in shaft, ribs and cover about
        // the origin on the handle, so all heights above are those before the turn.
        return s.Add(Lathe(16, .01f, (0, 1.28f), (.66f, .98f), (.68f, 1), (.4f, 1.24f), (0, 1.34f)).Gloss("#c9705a", .5f)).Turn(0, 180);
    }

    /// <summary>
    /// The foot of the tower with an open gate, 5.2 wide and 4.3 high, and above it a dial whose hands are missing. "1" to "4" are hooks
    /// that cross before it.
    /// </summary>
    static Toy Gate()
    {
        // The doorway is part of the outline: the line goes in at -1.05, over the arch at 1.64 and
        // out again at 1.05. No hole has to be cut, but the points must stay in this order.
        Vector2[] wall = [new(-2.5f, 0), new(-1.05f, 0), new(-1.05f, 1.2f), new(-.75f, 1.5f), new(0, 1.64f), new(.75f, 1.5f),
            new(1.05f, 1.2f), new(1.05f, 0),
            new(2.5f, 0), new(2.35f, 4.3f), new(-2.35f, 4.3f)];
        var s = Cut(wall, .5f, .04f).Move(0, 0, -.6f).Paint("#3f7f96").Add(Box(5.1f, .14f, .8f, .03f).Move(0, 1.78f, -.55f).Paint(Rust),
            Disc(1, .12f, .02f, 48).Move(0, 2.94f, -.34f).Paint("#fdf8ea"),
            Ringlet(1.02f, .08f, 52, 7).Move(0, 2.94f, -.29f).Metal(Brass, .3f),
            // a bare pin
            Limb(P(0, 2.94f, -.2f), P(0, 2.94f, .1f), .09f, .09f, 16).Metal(Steel), Disc(.15f, .06f, .01f, 20)
                .Move(0, 2.94f, -.22f).Metal(Brass));
        // Each mark is turned about the origin before it is moved to the dial; the other way round
        // it would swing around the foot of the gate. Every third mark starts at .62 instead of
        // .72 and so is longer, and the red one, which is not turned, stands at twelve.
        for (int i = 0; i < 12; i++) s.Add(Limb(P(0, i % 3 == 0 ? .62f : .72f, 0), P(0, .84f, 0), .04f, .04f, 5).Turn(0, 0, i * 30)
            .Move(0, 2.94f, -.27f).Paint(i == 0 ? "#b8452f" : Ink));
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.5f, .8f, .06f, .02f).Move(x * 1.75f, .9f, -.34f).Paint("#2c5568"),
            Box(.62f, .1f, .2f, .02f).Move(x * 1.75f, .46f, -.28f).Paint(Rust),
                Box(.1f, 1.2f, .8f, .02f).Turn(x * 24).Move(x * 1.2f, .6f, .05f).Wood(Walnut));
        // a ladder up to the dial
        var foot = P(-1.75f, 0, .5f);
        var top = P(-.62f, 3, -.14f);
        foreach (float x in new[] { -.17f, .17f }) s.Add(Limb(foot + P(x, 0, 0), top + P(x, 0, 0), .05f, .05f, 8).Wood(Plank));
        // Ten rungs divide the ladder into eleven equal steps, about .27 high, so none lies at the
        // very foot or top. They are reckoned from the same two points as the rails and follow
        // when the ladder is moved.
        for (int i = 1; i < 11; i++)
        {
            var at = foot + (top - foot) * (i / 11f);
            s.Add(Limb(at - P(.17f, 0, 0), at + P(.17f, 0, 0), .035f, .035f, 6).Wood(Plank));
        }
        return new Toy().Part("gate", "", P(0, 0, 0), s);
    }

    // ---------------------------------------------------------------- 440: the tower falls

    internal const float Storey = 1.12f;
    /// <summary>
    /// Degrees for each floor from below, with changing sign so that the tower zigzags. Floor
    /// applies half of each: 1.75, -2.25 and 2.5.
    /// </summary>
    static readonly float[] leans = [3.5f, -4.5f, 5];

    /// <summary>
    /// A tower like a sock, 3.6 wide and 4.7 high: "floor1" to "floor3" sink into each other with "1" to "3", "4" and "5", "6" and "7" in
    /// their windows, and "roof" is where somebody can stand.
    /// </summary>
    static Toy SinkingTower()
    {
        var toy = new Toy().Part("ground", "", P(0, 0, 0), Rubble());
        // Widths and numbers of clocks belong together by floor, from below, and leans needs an
        // entry for each floor too.
        float[] wide = [3.5f, 2.9f, 2.35f];
        int[] clocks = [3, 2, 2];
        string above = "ground";
        int number = 0;
        for (int i = 0; i < 3; i++)
        {
            string name = $"floor{i + 1}";
            // Each floor hangs on the one below, so lowering one takes along all that stands on
            // it. At rest the floors begin at .1, 1.22 and 2.34, and the dial at 3.46.
            toy.Part(name, above, i == 0 ? P(0, .1f, 0) : P(0, Storey, 0), Floor(wide[i], clocks[i], i));
            // The number runs on through the floors, which gives 1 to 3, 4 and 5, then 6 and 7,
            // from left to right. The clocks stand at -.06, between the dark window at -.28 and
            // the balustrade at .34, and can duck behind it.
            for (int k = 0; k < clocks[i]; k++) toy.Part($"{++number}", name, P(Bay(wide[i], clocks[i], k), .2f, -.06f));
            above = name;
        }
        // After the loop, above names the highest floor, so the dial stands on it however many
        // floors there are.
        toy.Part("dial", above, P(0, Storey, 0), Top()).Part("roof", "dial", P(0, .94f, -.3f));
        return toy.Part("tower-hand", "dial", P(0, .46f, .2f), CrookedClockTower.Hand(.3f, .05f))
            .Part("leaves", "dial", P(0, 2.2f, .2f), Leaves());
    }

    /// <summary>Earth that the tower has pushed up while it sank, with cracks around it and dust above.</summary>
    static Solid Rubble()
    {
        var s = new Solid();
        string[] earth = ["#8f6b48", "#a07a52", "#7d5c40"];
        for (int i = 0; i < 17; i++)
        {
            // Seventeen heaps run from -2.15 to 2.17, a little wider than the lowest floor. The
            // sines vary their height and depth in a fixed way, so the rubble comes out the same
            // each time it is built.
            float x = -2.15f + i * .27f;
            s.Add(Egg(.3f, .4f + .05f * Sin(i * 2.3f), .3f, 12).Turn(i * 40)
                .Move(x, .04f, .62f - .1f * Abs(x) + .06f * Sin(i * 1.7f)).Paint(earth[i % 3]));
            // Every second heap gets a broken block, by turns in the colour of the roof and of the
            // wall.
            if (i % 2 == 0) s.Add(Box(.22f, .16f, .16f, .02f).Turn(i * 30, i * 20, i * 35).Move(x * 1.1f, .2f, .92f).Paint(i % 4 == 0
                ? Rust : Sand));
        }
        for (int i = 0; i < 7; i++)
        {
            // The cracks fan out from -66 to 66 degrees in steps of 22. The angle is turned into
            // radians because Sin and Cos expect them.
            float a = (-66 + i * 22) * Angles.Degree;
            // Each crack bends .08 one way and then the other, and thins towards its end. The
            // scaling presses it nearly flat, and lowers it from .01 to .003 as well.
            s.Add(Tube(.05f, .012f, 6, 1, P(2 * Sin(a), .01f, .8f), P(2.5f * Sin(a) + .08f, .01f, .8f + .5f * Cos(a)),
                P(3.1f * Sin(a) - .08f, .01f, .8f + 1.1f * Cos(a)))
                .Size(1, .3f, 1).Paint("#5d4334"));
        }
        foreach (var (x, y, r) in new[] { (1.95f, .3f, .34f), (2.3f, .22f, .4f), (2.66f, .3f, .3f), (2.2f, .62f, .28f),
            (2.55f, .66f, .22f), (2.05f, .9f, .18f) })
            s.Add(Ball(r, 16).Move(x, y, .3f).Mirror().Felt("#f6ead2", .3f));
        return s;
    }

    /// <summary>
    /// Gives the middle of window k, counted from 0, with the row centred on the floor. For 3.5 and
    /// three windows the step is 3.5 / 3.1, so they stand at about -1.13, 0 and 1.13; two on 2.9
    /// stand at about -.69 and .69. The added .1 leaves a margin at the ends. SinkingTower and
    /// Floor both use it, which keeps the clocks in their windows.
    /// </summary>
    static float Bay(float wide, int count, int k) => (k - (count - 1) / 2f) * wide / (count + .1f);

    /// <summary>A floor with a balustrade, behind which its clocks can duck.</summary>
    static Solid Floor(float wide, int count, int number)
    {
        var s = Box(wide, Storey, .6f, .05f).Move(0, Storey / 2, -.6f).Paint(number % 2 == 0 ? Sand : "#cdb294")
            .Add(Box(wide + .2f, .1f, 1.3f, .03f).Move(0, .05f, -.25f).Paint(Rust),
            Box(wide + .1f, .1f, .8f, .03f).Move(0, Storey - .04f, -.5f).Paint(Rust));
        for (int k = 0; k < count; k++)
            s.Add(Box(.62f, .74f, .05f, .02f).Move(Bay(wide, count, k), .6f, -.28f).Paint(Night), Box(.7f, .3f, .07f, .02f)
                .Move(Bay(wide, count, k), .22f, .34f).Paint(Linen),
                Box(.78f, .05f, .13f, .015f).Move(Bay(wide, count, k), .38f, .34f).Wood(Oak));
        // Only the shape is turned, not the part, so the lean is not handed on to the floors
        // above, and the clocks stay upright at their places. The shift is small: at 2.5 degrees
        // the top of a floor moves by about .05.
        return s.Turn(0, 0, leans[number] * .5f);
    }

    /// <summary>A worried dial under a flat roof.</summary>
    static Solid Top() => Box(1.7f, .9f, .6f, .05f).Move(0, .46f, -.2f).Paint(Sand)
        .Add(Box(2, .1f, .9f, .03f).Move(0, .92f, -.2f).Paint(Rust), CrookedClockTower.Dial(.42f).Move(0, .46f, .12f),
        Eyes(.17f, .09f).Move(0, .56f, .2f),
        Limb(P(.09f, .72f, .2f), P(.27f, .66f, .2f), .022f, .022f, 8).Mirror().Paint(Ink),
        Tube(.022f, .022f, 8, 1, P(-.12f, .26f, .2f), P(-.05f, .31f, .2f), P(.05f, .31f, .2f), P(.12f, .26f, .2f)).Paint(Ink));

    static Solid Leaves()
    {
        var s = new Solid();
        string[] colours = ["#c9793f", "#d9a441", "#a8503a", "#b98a3e"];
        // The leaves spread below the origin in five layers, from 0 down to -2.4, so moving the
        // part down lets them all fall together. Four colours over five layers keep a layer from
        // having a single colour.
        for (int i = 0; i < 26; i++)
            s.Add(Egg(.1f, .05f, .02f, 8).Turn(i * 50, i * 31, i * 47)
                .Move(1.9f * Sin(i * 2.4f), -.6f * (i % 5) + .2f * Cos(i * 1.7f), .5f * Cos(i * 2.9f))
                .Paint(colours[i % 4]));
        return s;
    }

    /// <summary>A line between two poles, 5.4 wide and 4.6 high, from which jugs hang at three heights.</summary>
    static Solid JugLine()
    {
        var s = new Solid();
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.5f, 0, 0), P(x * 2.44f, 3.7f, 0), .06f, .05f, 10).Wood(Oak));
        // Three lines at 1.24, 2.38 and 3.52, each sagging by .06 in the middle. Their ends at
        // 2.46 lie within the poles, which lean in from 2.5 to 2.44; anything hung on a line must
        // allow for the sag.
        for (int i = 0; i < 3; i++)
            s.Add(Tube(.016f, .016f, 6, 1, P(-2.46f, 1.24f + i * 1.14f, 0), P(0, 1.18f + i * 1.14f, 0), P(2.46f, 1.24f + i * 1.14f, 0))
                .Felt("#8a7358", .8f));
        return s;
    }
}
