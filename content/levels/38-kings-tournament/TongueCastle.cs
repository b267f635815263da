/*
 * Builds two toys, a leaning round table with ten chairs and a castle with a moving tongue, and
 * gives each a looped movement. RoundTable and Castle name the parts and nest them, so that a
 * child rides along with its parent; TableAt and CastleAt then work out a pose for those names
 * from the time alone. A renamed or added part has to be changed in both the toy and its pose. The
 * constants above each toy are shared by the two, so sizes and timing meet there.
 */
using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Levels 373 and 374: a round table that turns, and a castle that sticks out its tongue.</summary>
public sealed class TongueCastle : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("round-table", Kind.Thing, RoundTable) { Finest = .55f, Look = Look.Revue },
        new("tongue-castle", Kind.Thing, Castle) { Finest = .55f, Look = Look.Revue },
    ];

    /// <summary>
    /// TableRound and Pant are the lengths of the loops and also divide the time inside the poses,
    /// so that every motion is back at its beginning when the loop closes.
    /// </summary>
    public override IEnumerable<Movement> Movements =>
    [
        new("round-table/turns", RoundTable, TableRound, true, static (_, t) => TableAt(t)),
        new("tongue-castle/pants", Castle, Pant, true, static (_, t) => CastleAt(t)),
    ];

    // ---------------------------------------------------------------- 373: the round table

    const int Seats = 10, Benches = 5;
    /// <summary>
    /// SeatHigh is the upper side of a seat. The middle of the table lies .5 lower, as the legs of
    /// a Chair reach .5 down.
    /// </summary>
    const float TableRound = 12, TableWide = 1.12f, TableDeep = .56f, SeatHigh = 1.28f, Lean = 28;

    /// <summary>When two benches at the left cover each other for the first time.</summary>
    const float Edge = 9.9f;

    /// <summary>
    /// A table like a large coin that leans towards the player, with the king in its middle. Ten chairs ride round on it in pairs, "1" to "10".
    /// It stands on the ground.
    /// </summary>
    static Toy RoundTable()
    {
        // The order matters: the disc is first squashed to .6 of its depth, then leaned, then
        // lifted. Squashed after leaning, it would have another slope than Lean, and the chairs
        // would no longer follow it.
        var top = Lathe(48, .03f, (0, -.1f), (1.6f, -.1f), (1.6f, 0), (0, 0)).Metal("#d9b25f")
            .Add(Ringlet(1.6f, .045f, 48, 6).Turn(0, 90).Move(0, -.05f, 0).Metal(Brass),
            Band(.72f, .8f, 0, .015f).Felt(Cream, .5f)).Size(1, 1, .6f).Turn(0, Lean).Move(0, SeatHigh - .5f, 0);
        var s = Lathe(30, .04f, (0, 0), (.8f, 0), (.68f, .14f), (.34f, .26f), (.3f, .56f), (0, .56f)).Wood(Oak)
            .Add(top, King().Size(.5f).Move(0, SeatHigh - .5f, 0));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        // All chairs start in the same spot above the middle; only TableAt spreads them out.
        // Halving i gives both chairs of a bench one colour. With five benches the first and the
        // last are both Shade.
        for (int i = 0; i < Seats; i++) toy.Part($"{i + 1}", "table", P(0, SeatHigh, 0), Chair(i / 2 % 2 == 0 ? Shade : Robe));
        return toy;
    }

    /// <summary>
    /// The origin is the upper side of the seat, so whoever is put at a chair's part sits on it
    /// without an offset.
    /// </summary>
    static Solid Chair(string colour) => Box(.42f, .06f, .36f, .02f).Move(0, -.03f, 0).Wood(Plank)
        .Add(Cut([new(-.2f, 0), new(.2f, 0), new(.2f, .32f), new(0, .46f), new(-.2f, .32f)], .05f, .015f, .04f).Move(0, 0, -.2f)
        .Felt(colour, .5f),
        Limb(P(.2f, -.05f, .14f), P(.2f, -.5f, .14f), .03f, .025f, 6).Mirror().Wood(Oak),
        Limb(P(.2f, -.05f, -.14f), P(.2f, -.5f, -.14f), .03f, .025f, 6).Mirror().Wood(Oak));

    static Pose TableAt(float t)
    {
        var pose = new Pose();
        for (int i = 0; i < Seats; i++)
        {
            // The whole-number i / 2 gives a pair one angle, and benches are 72 degrees apart. At
            // t = Edge the first bench is at -54 degrees and the fifth at -126: both have x =
            // -.91, one in front and one behind. The .21 to either side is half a seat's width, so
            // a pair sits edge to edge.
            float a = ((t - Edge) / TableRound + (float)(i / 2) / Benches) * Tau - .3f * PI, aside = i % 2 == 0 ? -.21f : .21f;
            // The .3 keeps the chairs on the leaning top: TableDeep times the tangent of Lean is
            // .56 * .53, about .3. Change it along with either of them.
            pose.Shift($"{i + 1}", TableWide * Sin(a) + aside, .05f * Sin(a * 2) - .3f * Cos(a), TableDeep
                * Cos(a));
        }
        return pose;
    }

    // ---------------------------------------------------------------- 374: the tongue

    const float Pant = 12, Out = 5.6f, In = 6.1f, Hinge = .95f, Long = 1, Slope = 20;

    /// <summary>
    /// A castle, 4.6 wide. "1" to "6" turn in its throat, "7" to "10" hang below its "tongue", "11" to "13" are on its roofs, "pig" runs in, and "friend" has a balcony. It stands on the ground.
    /// </summary>
    static Toy Castle()
    {
        var toy = new Toy().Part("castle", "", P(0, 0, 0), Front(), Tower(-1), Tower(1), Squint());
        toy.Part("throat", "castle", P(0, 1.82f, -.42f), Disc(.12f, .1f, .03f, 18).Paint(Oak));
        for (int i = 0; i < 6; i++)
        {
            // Angles run clockwise from the top here, while Turn counts the other way, hence -i *
            // 60 for the sail. Both give the same direction, so each number sits on its own sail.
            float a = i * Tau / 6;
            toy.On("throat", Shows.OneSail(i % 2 == 0 ? Pale : Cream).Size(.5f).Turn(0, 0, -i * 60))
                .Part($"{i + 1}", "throat", P(.56f * Sin(a), .56f * Cos(a), .1f));
        }
        // The hinge is the origin and the upper side is at 0, so a turn of the part swings the
        // tongue about its root. The disc's radius is half the width and rounds the tip, which
        // reaches 1.81.
        var tongue = Box(1.62f, .1f, Long, .05f).Move(0, -.05f, Long / 2).Felt("#cf3f48", .6f)
            .Add(Disc(.81f, .1f, .04f, 30).Turn(0, -90).Move(0, -.05f, Long).Felt("#cf3f48", .6f),
            Box(.09f, .13f, Long + .2f, .01f).Move(0, -.05f, Long / 2 + .1f).Felt("#98242f", .6f));
        toy.Part("tongue", "castle", P(0, Hinge, .36f), tongue).Part("pig", "tongue", P(0, .02f, 1.4f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "tongue", P((i - 1.5f) * .4f, -.44f, Long + (i % 2 == 0 ? .3f : -.06f)),
            Limb(P(0, .05f, 0), P(0, -.2f, 0), .016f, .016f, 6).Paint(Ink), Ball(.04f, 8).Metal(Brass));
        // These places repeat the 1.86 and the height of 4 from Tower; move them together.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 11}", "castle", P((i - 1) * 1.86f, i == 1 ? 3.98f : 4.0f, 0));
        return toy.Part("friend", "castle", P(1.86f, 1.5f, .62f), Box(.9f, .08f, .6f, .02f).Move(0, -.04f, -.05f).Wood(Plank),
            Box(.9f, .06f, .05f, .015f).Move(0, .3f, .24f).Wood(Oak),
            Limb(P(.42f, 0, .24f), P(.42f, .3f, .24f), .025f, .025f, 6).Mirror().Wood(Oak),
            Limb(P(.3f, -.06f, .1f), P(.3f, -.44f, -.2f), .04f, .04f, 8).Mirror().Wood(Oak));
    }

    /// <summary>The wall around the mouth.</summary>
    static Solid Front()
    {
        // The mouth is 1.84 wide and the tongue 1.62, so it passes. Raised, the tongue reaches .95
        // + 1.81 = 2.76, above the top at 2.62, and shuts the mouth.
        const float half = .92f, top = 2.62f;
        var s = Box(.6f, top, .4f, .03f).Move(1.2f, top / 2, 0).Mirror().Paint(Stone)
            .Add(Box(2 * half, Hinge - .02f, .5f, .03f).Move(0, Hinge / 2, .05f).Paint(Stone),
            Box(3, .94f, .4f, .03f).Move(0, top + .47f, 0).Paint(Stone),
            Box(1.9f, 1.75f, .05f, .01f).Move(0, 1.82f, -.7f).Paint("#8e5a68"),
            Box(1.9f, .1f, .5f, .02f).Move(0, Hinge - .05f, -.4f).Felt("#b9636d", .6f), Tube(.09f, .09f, 10, 1, P(-half, 1, .2f),
            P(-half, 2.3f, .2f), P(-.6f, top, .2f), P(.6f, top, .2f), P(half, 2.3f, .2f), P(half, 1, .2f)).Felt("#d9a3a8", .5f));
        for (int i = -2; i <= 2; i++) s.Add(Box(.36f, .3f, .42f, .03f).Move(i * .6f, top + 1.06f, 0).Paint(Mortar));
        // The teeth are shaped standing up, so half a turn hangs them from the upper edge.
        foreach (float x in new[] { -.5f, -.17f, .17f, .5f }) s.Add(Lathe(10, .01f, (0, 0), (.1f, 0), (.07f, .2f), (0, .24f))
            .Turn(0, 0, 180).Move(x, top + .02f, .18f).Gloss(Snow, .3f));
        return s;
    }

    /// <summary>
    /// He is built around his own axis and moved aside last; side picks the place and the colour of
    /// the roof.
    /// </summary>
    static Solid Tower(int side) => Lathe(20, .03f, (0, 0), (.5f, 0), (.44f, 3.1f), (.56f, 3.2f), (.56f, 3.5f), (0, 3.5f)).Paint(Stone)
        .Add(Lathe(20, .02f, (0, 3.44f), (.62f, 3.44f), (.1f, 4), (0, 4)).Felt(side < 0 ? Shade : Robe, .5f),
        Box(.2f, .4f, .1f, .03f).Move(0, 2.6f, .44f).Paint(Dark)).Move(side * 1.86f, 0, 0);

    /// <summary>Two windows look at what the tongue does.</summary>
    static Solid Squint()
    {
        var s = new Solid();
        // The pupils sit nearer the middle and lower than the whites, which makes the look go down
        // to the tongue. The glints are both shifted to the right, which a mirrored eye would not
        // give.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.3f, .34f, .1f, 26).Move(x * .46f, 3.1f, .2f).Paint(Snow),
                Egg(.13f, .16f, .06f, 18).Move(x * .34f, 2.98f, .3f).Paint(Ink),
                Ball(.04f, 8).Move(x * .34f + .04f, 3.04f, .35f).Paint(Snow),
                Limb(P(x * .2f, 3.52f, .26f), P(x * .74f, 3.46f, .24f), .05f, .04f, 8).Paint(Walnut));
        return s;
    }

    static Pose CastleAt(float t)
    {
        // up with a slap, and slowly down again
        t = Staged(t, Pant, 10.1f);
        // Up goes from 0 to 1 between 5.6 and 6.1, stays, and is 0 again from 10.5 to 12. The
        // swing starts when the tongue has arrived and has faded out by 11, so neither jumps at
        // the loop's end.
        float up = Curves.Soft(Out, In, t) * (1 - Curves.Soft(Pant - 1.5f, Pant, t)),
            swing = Curves.Ring(t - In, .62f, .5f) * (1 - Curves.Soft(Pant - 2, Pant - 1, t));
        // The throat makes two whole turns in a loop. The tongue goes from 20 degrees down, at up
        // = 0, to -90, which is upright, at up = 1.
        var pose = new Pose().Turn("throat", 0, 0, -t / Pant * 720)
            .Turn("tongue", 0, Slope - (90 + Slope) * up + 2 * Curves.Ring(t, 2.4f, 5), 0);
        // they lie against the tongue while it is out, and hang as soon as it rises
        float hang = Curves.Soft(.2f, .6f, up), pitch = 90 * (1 - hang) + ((90 + Slope) * up - Slope) * hang;
        // With hang at 1 the pitch is the opposite of the tongue's own, 90 against -90 when it is
        // up, so the strings stay plumb. With hang at 0 it is 90, which lays them along the
        // tongue.
        for (int i = 0; i < 4; i++) pose.Turn($"{i + 7}", 0, pitch, 19 * swing);
        // The pig runs from 1.4 to -.5, behind the hinge, by 5.3 and is shrunk from then on,
        // before the tongue rises at 5.6. Its way back, from 8 to 11.5, goes unseen; it reappears
        // at 11.9, in its old place.
        return pose.Shift("pig", .3f * Sin(t / Pant * 4 * Tau), 0,
            -1.9f * Curves.Soft(1, Out - .3f, t) * (1 - Curves.Soft(Pant - 4, Pant - .5f, t))).Size("pig", t > Out - .3f && t < Pant - .1f
            ? .01f : 1);
    }
}
