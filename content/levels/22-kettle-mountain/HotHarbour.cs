/*
 * Builds the monkey pool, the diving tank and the breathing turtle islands, with the small things
 * and signs that belong to them. The three big scenes work alike: a fixed solid becomes the root
 * part, then loops add the moving parts under names with a number in them, such as "monkey1" or
 * "bubble2-0". Those names are the only handle on a part, so a changed name must be changed
 * wherever it is used as a parent. The parent also decides what moves together: the stream hangs
 * on the pool and not on the pot, and the breaths on the sea and not on the islands. Waves is
 * shared by the tank and the sea.
 */
namespace Models;

/// <summary>Levels 217 to 219: a hot spring, a coal dive, and islands that have to breathe.</summary>
public sealed class HotHarbour : Chapter
{
    /// <summary>
    /// Both signs show a right and a wrong picture from one drawing method, told apart by its
    /// argument: Isle gets a height above or below 0, InLine a flag. The order differs, since the
    /// dive sign puts the right one first and the line sign the wrong one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("dive-sign", Kind.Thing, () => Placards.Held(.95f, (Isle(.1f).Put(Placards.Tick(), .42f, .3f, .66f), 1.2f),
            (Isle(-.1f).Put(Placards.Cross(), .36f, .28f, .62f), 1.2f))) { Finest = .56f },
        new("line-sign", Kind.Thing, () => Placards.Held(1.1f, (InLine(false), 1.3f), (InLine(true), 1.3f))) { Finest = .56f },
        new("monkey-bath", Kind.Hanging, MonkeyBath) { Finest = .46f, Look = Look.Harbour },
        new("flannel", Kind.Hanging, Flannel) { Finest = .56f },
        new("coal-dive", Kind.Hanging, CoalDive) { Finest = .5f, Look = Look.Harbour },
        new("diver-helmet", Kind.Hanging, Helmet) { Finest = .56f },
        new("coal-lump", Kind.Hanging, Coal) { Finest = .56f },
        new("air-pump", Kind.Thing, AirPump) { Finest = .56f, Look = Look.Harbour },
        new("turtle-isles", Kind.Hanging, TurtleIsles) { Finest = .48f, Look = Look.Harbour },
    ];

    /// <summary>
    /// Warm colours the water of the pool, Foam the bubbles in the tank.
    /// </summary>
    const string Warm = "#8cc6c0", Foam = "#eef8f8";

    /// <summary>On a board: a turtle carries ducks above the water, or below it.</summary>
    static Solid Isle(float y) => Egg(.36f, .22f, .04f, 24).Move(-.06f, y - .14f, 0).Paint("#3f9a4a")
        .Add(Disc(.11f, .06f, .01f, 20).Move(.34f, y - .08f, 0).Paint("#8fc85a"),
        Disc(.025f, .09f, .004f, 10).Move(.37f, y - .05f, 0).Paint(Ink))
        .Put(Placards.Duck(), -.24f, y + .12f).Put(Placards.Duck(), .06f, y + .14f)
        .Add(Box(1.1f, y > 0 ? .3f : .48f, .16f, .01f).Move(0, y > 0 ? -.32f : -.23f, .02f).Paint("#2f8fd0"));

    /// <summary>
    /// The outline starts with the two lower corners and then runs back along the crest from right
    /// to left, so that it closes without crossing itself: i = 0 gives x = half, 24 gives 0 and 48
    /// gives -half. Crests stay between 0 and .07 above the origin. Their number does not depend on
    /// the width, as 48 steps of .42 radian make between six and seven humps, so a wider wave has
    /// longer ones. Layers get different phases to keep their crests from lining up.
    /// </summary>
    static Solid Waves(float half, float high, float phase, string colour) =>
        Cut([new(-half, -high), new(half, -high), .. Enumerable.Range(0, 49).Select(i => new Vector2(half - i * half / 24,
        .07f * MathF.Pow(MathF.Abs(MathF.Sin(i * .42f + phase)), .7f)))], .08f, .025f).Paint(colour);

    // ---------------------------------------------------------------- 217: the hot spring

    /// <summary>Two heads with bottles, seen from the side, and how far a shot goes.</summary>
    static Solid InLine(bool isStretched)
    {
        const string fur = "#8a6b52";
        var s = new Solid();
        for (int i = 0; i < 2; i++)
        {
            // Only the front head, i = 0, can be low, and then by .24. The one behind always has y
            // = 0.
            float x = .02f + i * .4f, y = i == 1 || isStretched ? 0 : -.24f;
            // The neck changes its length but not its foot. Its height is .3 + y and its middle
            // -.31 + y / 2, so the lower end stays at -.46 both for y = 0 and for y = -.24.
            s.Add(Box(.2f, .3f + y, .04f, .01f).Move(x, -.31f + y / 2, 0).Paint(fur),
                Disc(.16f, .06f, .01f, 26).Move(x, y - .1f, 0).Paint(fur),
                Disc(.1f, .08f, .01f, 22).Move(x - .07f, y - .12f, 0).Paint("#e8907c"),
                Ball(.022f, 8).Move(x - .1f, y - .09f, .045f).Paint(Ink))
                .Put(Placards.Bottle(i == 0 ? "#d8402c" : "#2f7fc4"), x, y + .24f, .52f);
        }
        // The stretched shot flies at .2, just under the middle of both bottles at .24, and ends
        // behind the second at x .42. The other flies at -.04, where the low bottle is, and stops
        // at .13 in front of the second head.
        float high = isStretched ? .2f : -.04f, to = isStretched ? .53f : .13f;
        s.Add(Placards.Line(.03f, Ink, (-.52f, high), (to, high)),
            Cut([new(0, .08f), new(.12f, 0), new(0, -.08f)], .12f, .006f).Move(to, high, .04f).Paint(Ink));
        // The wrong picture also gets an upright bar at the right edge, which the short arrow does
        // not reach.
        return isStretched ? s.Put(Placards.Tick(), -.36f, -.28f, .5f)
            : s.Put(Placards.Cross(), -.36f, -.28f, .5f).Add(Box(.03f, 1, .03f, .005f).Move(.67f, 0, 0).Paint(Ink));
    }

    /// <summary>
    /// Four pairs of monkeys in a pool: "1" to "4" are the heads in front, "5" to "8" those of the ones who scrub them. When one in front stretches himself, both are in
    /// line. Two pour at "9" and "10", and "swim" goes round behind them all. It is placed by the water.
    /// </summary>
    static Toy MonkeyBath()
    {
        const string fur = "#877a70", light = "#b3a698", face = "#df7f74";
        // The pool is a circle pressed to .62 in depth. Every stone below repeats that .62 in its
        // z, so a change here must be made there too, or the stones leave the rim.
        var s = Lid(2.5f, .1f, 56).Size(1, 1, .62f).Gloss(Warm, .12f)
            .Add(Lathe(50, .05f, (0, -5), (2.3f, -5), (2.62f, -.7f), (2.7f, -.05f), (2.52f, -.04f), (0, -.1f)).Size(1, 1, .62f)
            .Felt("#7f97a3", .7f));
        // Two courses of stones below the rim, round the front half only, as the angles stay
        // within about 90 degrees to either side.
        for (int row = 1; row < 3; row++)
            for (int i = -8; i <= 8; i++)
            {
                // The odd row is shifted by half a stone, so the joints do not stand above each
                // other. The angle is kept in radians for the sine and cosine, and divided by
                // Angles.Degree again where Turn wants degrees.
                float a = (i + row % 2 * .5f) * 10.6f * Angles.Degree, r = 2.6f - .05f * row;
                // The colour is picked with & 3 and not with % 4 because i starts at -8: -7 & 3 is
                // 1, while -7 % 4 would be -3 and fall through to the last colour.
                s.Add(Egg(.27f + .03f * (i & 1), .19f, .13f, 15).Turn(a / Angles.Degree)
                    .Move(r * MathF.Sin(a), .02f - row * .34f, r * .62f * MathF.Cos(a))
                    .Felt(((i + row) & 3) switch { 0 => "#9db2ba", 1 => "#8aa2ad", 2 => "#a9bbc0", _ => "#93a9b3" }, .7f));
            }
        for (int i = 0; i < 34; i++)
        {
            // Thirty-four equal steps close the full ring. The radius wavers between 2.58 and
            // 2.66, so that the rim looks laid by hand.
            float a = i * MathF.Tau / 34, r = 2.62f + .04f * MathF.Sin(i * 2.7f);
            s.Add(Egg(.25f + .04f * (i % 3), .16f + .035f * (i % 2), .19f, 16).Turn(a / Angles.Degree, 0, 0)
                .Move(r * MathF.Sin(a), .01f, r * .62f * MathF.Cos(a)).Felt(i % 3 == 0 ? "#b4c4c8" : i % 3 == 1 ? "#9bb0b9"
                : "#a8babf", .7f));
        }
        // Ripples lie .005 above the water so that they do not sink into it. They bend back at the
        // sides, from z 1.1 in the middle to .78 at the ends.
        for (int i = 0; i < 5; i++) s.Add(Ringlet(.24f + .06f * (i % 2), .012f, 26, 5).Turn(0, 90)
            .Move(-1.9f + i * .95f, .005f, 1.1f - .16f * MathF.Abs(i - 2)).Paint("#c5e6e2"));
        // where those who pour stand
        s.Add(Egg(.95f, .9f, .4f, 30).Move(0, .1f, -1.5f).Felt("#8da3ad", .7f),
            Egg(.5f, .6f, .35f, 34).Move(-.8f, .05f, -1.46f).Mirror().Felt("#9db1b9", .7f),
            Box(1.5f, .08f, .5f, .025f).Move(0, 1.06f, -1.35f).Wood(Plank),
            Box(1.52f, .12f, .04f, .012f).Move(0, 1.04f, -1.09f).Paint(Shade));
        // The two who pour stand at 1.1, which is the top of the plank: its middle is at 1.06 and
        // it is .08 thick.
        var toy = new Toy().Part("pool", "", P(0, 0, 0), s).Part("9", "pool", P(-.42f, 1.1f, -1.35f))
            .Part("10", "pool", P(.42f, 1.1f, -1.35f));
        // what they pour from, together
        toy.Part("pot", "pool", P(0, 1.6f, -1.2f), Lathe(28, .03f, (0, -.16f), (.2f, -.16f), (.25f, 0),
            (.18f, .16f), (0, .17f)).Metal("#c48a5a", .3f), Tube(.06f, .04f, 10, .4f, P(.1f, -.06f, .14f), P(.12f, -.02f, .34f),
            P(.12f, .1f, .4f)).Metal("#c48a5a", .3f), Ringlet(.15f, .025f, 20, 6).Move(0, .2f, 0).Metal(Brass), Ball(.04f, 10).Move(0, .2f,
            .02f).Metal(Brass))
            .Part("stream", "pool", P(.12f, 1.6f, -.8f),
            Tube(.05f, .09f, 10, .5f, P(0, 0, 0), P(0, -.3f, .08f), P(0, -1.6f, .12f)).Gloss("#c9e9ea", .1f));
        // Places from left to right, used twice through i % 4, so that monkey i + 4 sits behind
        // monkey i.
        float[] back = [-2.02f, -1.05f, 1.05f, 2.02f];
        for (int i = 0; i < 8; i++)
        {
            bool isFront = i < 4;
            // The front row is drawn in to .878 of the width, which puts the outer ones at about
            // 1.77 instead of 2.02.
            float x = back[i % 4] * (isFront ? .878f : 1);
            // Body, head, face and the folded cloth on top are the same for both rows. The cloth
            // ends at .82, and the standing places below rely on that height.
            var m = Egg(.31f, .36f, .25f, 24).Move(0, -.02f, 0).Felt(fur, .8f)
                .Add(Egg(.2f, .24f, .08f, 18).Move(0, -.04f, .2f).Felt(light, .6f),
                Egg(.31f, .29f, .27f, 38).Move(0, .5f, .03f).Felt(fur, .8f),
                Egg(.12f, .12f, .06f, 16).Move(.31f, .5f, .02f).Mirror().Felt(light, .6f),
                Egg(.075f, .075f, .03f, 12).Move(.32f, .5f, .07f).Mirror().Paint(face),
                Egg(.13f, .13f, .08f, 18).Move(.09f, .55f, .24f).Mirror().Paint(face),
                Egg(.21f, .14f, .11f, 30).Move(0, .4f, .23f).Paint(face),
                Egg(.03f, .018f, .015f, 8).Move(.03f, .46f, .335f).Mirror().Paint("#8f4e48"), Smile(.1f, .05f, .014f).Move(0, .385f, .34f),
                Lathe(22, .01f, (0, .75f), (.2f, .73f), (.22f, .78f), (.2f, .82f), (0, .82f)).Felt(Cream, .4f));
            // The front ones also get folded forearms and a body that goes on under water. Those
            // behind get open eyes and a block of stone to sit on.
            if (isFront)        // his eyes are closed: that is how good it is
                m.Add(Tube(.014f, .014f, 6, 1, P(-.055f, -.01f, 0), P(0, .025f, .012f), P(.055f, -.01f, 0)).Move(.09f, .575f, .318f)
                    .Mirror().Paint(Ink), Limb(P(.24f, .12f, .1f), P(.2f, -.1f, .26f), .08f, .07f, 10).Mirror().Felt(fur, .8f),
                    Egg(.33f, .5f, .27f, 16).Move(0, -.5f, 0).Felt(fur, .8f));
            else m.Add(Eyes(.09f, .05f).Move(0, .575f, .305f), Box(.5f, .5f, .4f, .08f).Move(0, -.5f, 0).Felt("#8da3ad", .7f));
            // The condition sits in the loop head, so a monkey in the back row gets no foam at
            // all. The foam lies on the shoulder nearer the middle of the pool, the same side from
            // which the brush comes.
            for (int k = 0; isFront && k < 7; k++) m.Add(Ball(.07f + .025f * (k % 3), 14).Move((x < 0 ? 1 : -1) * (.36f - .07f * (k % 4)), .02f - .08f * (k % 3),
                .2f + .03f * (k % 2)).Felt(Snow, .4f));
            // Size enlarges the solid, but not the place hung on the part, so that is worked out
            // by hand: .82 * 1.24 is 1.017 for the back row. Change the scale and this number has
            // to follow.
            toy.Part($"monkey{i + 1}", "pool", P(x, isFront ? .06f : .4f, isFront ? .74f : -.55f), m.Size(isFront ? 1 : 1.24f))
                .Part($"{i + 1}", $"monkey{i + 1}", P(0, isFront ? .82f : 1.017f, .02f));
            if (!isFront) continue;
            // The arms are a part apart from the body, so they can move while the head stays
            // still. Their hands end at .8, measured from .1 above the monkey's origin, beside the
            // cloth.
            toy.Part($"arms{i + 1}", $"monkey{i + 1}", P(0, .1f, 0), Tube(.1f, .08f, 12, 1, P(.24f, .02f, .04f), P(.46f, .34f, .08f),
                P(.44f, .74f, .1f)).Mirror().Felt(fur, .8f), Ball(.1f, 14).Move(.44f, .8f, .1f).Mirror().Paint(face));
            // whoever sits behind reaches over his shoulder with a brush
            float way = x < 0 ? 1 : -1;
            // This arm belongs to the one behind but hangs on the monkey in front and bears his
            // number, so the brush stays on his shoulder when he moves. Everything across is
            // multiplied by way, which mirrors it for the right half of the pool.
            toy.Part($"brush{i + 1}", $"monkey{i + 1}", P(way * .42f, .1f, -.1f), Tube(.1f, .08f, 12, 1, P(way * .2f, -.1f, -.5f),
                P(way * .16f, .16f, -.1f), P(way * .06f, .16f, .2f)).Felt(fur, .8f), Ball(.1f, 14).Move(way * .04f, .15f, .24f).Paint(face),
                Box(.34f, .12f, .16f, .04f).Move(-way * .02f, .08f, .3f).Wood(Plank), Box(.3f, .1f, .12f, .02f).Move(-way * .02f, -.02f, .3f)
                .Felt(Snow, .9f));
        }
        // An empty part, which only marks where the swimmer starts: behind the left end of the
        // front row and a little under water.
        return toy.Part("swim", "pool", P(-2, -.1f, -1));
    }

    /// <summary>A folded flannel, for heads in hot water.</summary>
    static Toy Flannel() => Box(.34f, .06f, .26f, .025f).Move(0, .03f, 0).Felt(Snow, .6f)
        .Add(Box(.345f, .05f, .05f, .015f).Move(0, .035f, .07f).Felt("#8fb4ae", .6f));

    // ---------------------------------------------------------------- 218: the coal dive

    /// <summary>
    /// A tank in which "1" to "3" dive. Each leaves a trail of six bubbles, which get larger towards the place where he comes up. "4" to "7" are
    /// on shelves above, and "8" and "9" on a board between them. It is placed by the water.
    /// </summary>
    static Toy CoalDive()
    {
        const string green = "#5fa8a0", deep = "#3f7f80", brass = "#c9924f";
        // Three waves stand in front of the divers, each lower and a little nearer, and one behind
        // them. The level sheet at -.3 lies between, and that gap is where the divers are placed.
        var s = Waves(2.66f, 1.5f, 0, green).Move(0, 0, .62f).Add(Waves(2.6f, 1.1f, 1.1f, "#74bab0").Move(0, -.36f, .66f),
            Waves(2.6f, .6f, 2.3f, "#569c96").Move(0, -.86f, .7f)).Add(Waves(2.66f, 1.5f, 1.2f, deep).Move(0, .1f, -.55f),
            Box(5.3f, .06f, 1.15f, .02f).Move(0, -.3f, 0).Gloss("#7fc0b8", .15f),
            Box(5.5f, .16f, 1.5f, .04f).Move(0, -1.52f, 0).Wood(Plank), Box(5.5f, .14f, .06f, .02f).Move(0, -1.36f, .7f).Metal(brass, .3f));
        // Both sides come from one pass, with x as the sign. In the fish only the place is
        // multiplied by it, not the offsets of tail and eye, so all four look to the left.
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(.14f, 1.9f, .2f, .03f).Move(x * 2.68f, -.6f, .62f).Metal(brass, .3f),
                Limb(P(x * 2.2f, -1.6f, .2f), P(x * 2.25f, -6, .2f), .09f, .1f, 8).Wood(Oak),
                Limb(P(x * 2.66f, .2f, -.6f), P(x * 2.66f, 1.86f, -.6f), .05f, .05f, 8).Wood(Oak),
                Limb(P(x * 1.12f, 0, -.6f), P(x * 1.12f, 1.86f, -.6f), .05f, .05f, 8).Wood(Oak),
                Box(1.75f, .08f, .42f, .02f).Move(x * 1.9f, 1.72f, -.5f).Wood(Plank),
                Box(1.77f, .12f, .04f, .012f).Move(x * 1.9f, 1.7f, -.28f).Paint(Shade));
            // fish on the pane
            for (int i = 0; i < 2; i++)
                s.Add(Egg(.17f, .1f, .03f, 16).Move(x * (.7f + i * 1.15f), -.62f - .3f * i, .72f + i * .04f).Paint(i == 0 ? "#93cfc4"
                    : "#84c2b8"), Cut([new(0, 0), new(.14f, .1f), new(.14f, -.1f)], .03f, .008f).Move(x * (.7f + i * 1.15f) + .14f,
                    -.62f - .3f * i, .76f).Paint("#93cfc4"), Ball(.018f, 8).Move(x * (.7f + i * 1.15f) - .09f, -.6f - .3f * i,
                    .79f).Paint(Ink));
        }
        // Eleven coals from x -2.3 to 2.3, set in front of the waves at z .76 so that the water
        // does not hide them.
        for (int i = 0; i < 11; i++) s.Add(Egg(.14f + .04f * (i % 3), .1f, .08f, 10).Move(-2.3f + i * .46f, -1.3f, .76f)
            .Paint(i % 2 == 0 ? "#3f4650" : "#4d5560"));
        // The board hangs on two ropes that run up to 6. The rope is given once and mirrored.
        s.Add(Box(1.7f, .08f, .42f, .02f).Move(0, 2.5f, -.5f).Wood(Plank), Box(1.72f, .12f, .04f, .012f).Move(0, 2.48f, -.28f).Paint(Shade),
            Limb(P(.7f, 2.5f, -.5f), P(.7f, 6, -.5f), .025f, .025f, 8).Mirror().Paint(Dark));
        var toy = new Toy().Part("tank", "", P(0, 0, 0), s);
        for (int i = 1; i <= 3; i++)
        {
            // The divers are at x -1, 0 and 1 and at z .06, between the front waves and the back
            // one, which lets the water cover their lower half.
            toy.Part($"{i}", "tank", P(i - 2, -.22f, .06f));
            for (int k = 0; k < 6; k++)
            {
                // From .08 for the first bubble to .24 for the sixth. The small bubble beside it
                // and the ring on it are fractions of this size and grow along.
                float size = .08f + k * .032f;
                // All bubbles share one starting point before the pane, so the trail itself is not
                // laid here. They are told apart by name only, and the second number counts from
                // 0: the last of diver 2 is "bubble2-5".
                toy.Part($"bubble{i}-{k}", "tank", P(0, -.1f, .72f), Ball(size, 22).Gloss(Foam, .1f),
                    Ball(size * .45f, 14).Move(size * 1.1f, size * .8f, 0).Gloss(Foam, .1f),
                    Ringlet(size * .72f, size * .1f, 20, 6).Move(0, 0, size * .72f).Paint("#a9dbe0"));
            }
        }
        // The formula changes sides at i = 2, giving x -2.25 and -1.53 on the left shelf, 1.5 and
        // 2.26 on the right. The height 1.76 is the top of the shelf, 1.72 plus half its
        // thickness.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 4}", "tank", P(i < 2 ? -2.25f + i * .72f : -.02f + i * .76f, 1.76f, -.46f));
        return toy.Part("8", "tank", P(-.4f, 2.54f, -.46f)).Part("9", "tank", P(.4f, 2.54f, -.46f));
    }

    /// <summary>A brass helmet with a window, placed by its collar.</summary>
    static Toy Helmet() => Ball(.29f, 28).Move(0, .24f, 0).Metal("#d9a050", .28f).Add(Band(.2f, .32f, -.04f, .05f).Metal("#a8763c", .3f),
        Ringlet(.15f, .04f, 26, 8).Move(0, .24f, .25f).Metal("#a8763c", .3f),
        Disc(.14f, .04f, .01f, 24).Move(0, .24f, .25f).Gloss("#22394a", .08f),
        Ball(.035f, 10).Move(.055f, .26f, .27f).Mirror().Glow("#ffe08a"), Limb(P(0, .5f, 0), P(0, .6f, 0), .03f, .03f, 8).Metal("#a8763c"),
        Ringlet(.07f, .025f, 16, 6).Turn(90).Move(.28f, .24f, 0).Mirror().Metal("#a8763c", .3f));

    /// <summary>What he has found.</summary>
    static Toy Coal() => Ball(.2f, 7).Size(1.1f, .9f, 1).Paint("#343a44").Add(Ball(.14f, 6).Move(.15f, .1f, .06f).Paint("#4d5560"),
        Ball(.12f, 6).Move(-.14f, .08f, .08f).Paint("#454b55"));

    /// <summary>A pump on the ground, 9 high, and a gull on its hose who sells air in jars.</summary>
    static Toy AirPump()
    {
        // All of it is one solid without named parts, so nothing on the pump can be moved by
        // itself. The handle slopes, and crosses the middle at about 1.29, where the rod ends at
        // 1.28.
        var s = Box(.9f, .12f, .7f, .03f).Move(0, .06f, 0).Wood(Plank)
            .Add(Lathe(28, .03f, (0, .1f), (.26f, .1f), (.26f, .9f), (.2f, 1), (0, 1.02f)).Paint("#7fa7a8"),
            Band(.25f, .29f, .28f, .36f).Metal(Brass), Band(.25f, .29f, .74f, .82f).Metal(Brass),
            Limb(P(0, 1, 0), P(0, 1.28f, 0), .03f, .03f, 8).Metal(Tin),
            Limb(P(-.42f, 1.38f, 0), P(.36f, 1.22f, 0), .035f, .035f, 8).Wood(Oak),
            Disc(.11f, .04f, .01f, 20).Move(0, .56f, .27f).Paint(Cream),
            Box(.016f, .09f, .01f, .003f).Turn(0, 0, -40).Move(.02f, .58f, .295f).Paint(Ink), Tube(.06f, .06f, 10, .5f, P(.24f, .2f, 0),
            P(.5f, .12f, .1f), P(.66f, .5f, .06f), P(.62f, 1.1f, 0), P(.9f, 1.5f, -.1f), P(1.4f, 1.6f, -.3f)).Gloss(Dark, .4f));
        // The gull is made round its own origin and put in place afterwards in one move, so its
        // pieces need no knowledge of the hose.
        var gull = Egg(.26f, .2f, .18f, 20).Turn(0, 0, 12).Felt(Snow, .4f).Add(Ball(.14f, 18).Move(.16f, .26f, .04f).Felt(Snow, .4f),
            Egg(.1f, .035f, .045f, 12).Move(.31f, .24f, .08f).Gloss("#d9a050", .3f), Ball(.026f, 8).Move(.2f, .3f, .165f).Paint(Ink),
            Egg(.2f, .11f, .04f, 14).Turn(0, 0, 12).Move(-.06f, .02f, .17f).Felt("#a5b1bb", .5f),
            Egg(.16f, .025f, .15f, 16).Move(.16f, .37f, .03f).Felt("#8d6f5a"),
            Ball(.1f, 14).Size(1, .8f, 1).Move(.15f, .42f, .03f).Felt("#8d6f5a"));
        // This point lies just above the bend of the hose. It is not taken from the curve, so a
        // new curve needs a new place for the gull.
        s.Add(gull.Move(.64f, 1.38f, 0));
        // Jar and stopper are two solids with the same x, -.34 + i * .2, and must be shifted
        // together. The jars start at .12, the top of the plank.
        for (int i = 0; i < 3; i++) s.Add(Lathe(16, .01f, (0, .12f), (.085f, .12f), (.085f, .27f), (.06f, .31f), (0, .31f)).Move(-.34f + i
            * .2f, 0, .3f).Gloss("#cfe6ea", .08f), Lathe(14, .006f, (0, .3f), (.07f, .3f), (.07f, .34f), (0, .34f)).Move(-.34f + i * .2f,
            0, .3f).Wood(Oak));
        return s;
    }

    // ---------------------------------------------------------------- 219: the islands breathe

    /// <summary>
    /// Three turtles below islands, "1" to "3", between rows of waves. Their eyes open, and each of three breaths is a cloud. They are placed by
    /// the water.
    /// </summary>
    static Toy TurtleIsles()
    {
        // The waves in front step down and forwards, and the one at the back stands higher. The
        // turtles lie at z 0 between them, so their undersides are hidden while their islands
        // show.
        var s = Waves(3, 1.4f, .4f, "#6fb0c4").Move(0, -.2f, 1.05f).Add(Waves(3, 1.1f, 1.5f, "#82c0d2").Move(0, -.52f, 1.12f),
            Waves(3, .7f, 2.9f, "#63a6bc").Move(0, -.9f, 1.19f)).Add(Waves(3, 1.2f, 1.7f, "#5b9db4").Move(0, .12f, -.95f),
            Box(6, .05f, 2, .015f).Move(0, -.42f, 0).Gloss("#7fbdcf", .12f), Box(5.9f, .14f, 2.2f, .03f).Move(0, -1.36f, 0).Wood(Plank),
            Limb(P(2.3f, -1.4f, .3f), P(2.3f, -6, .3f), .1f, .1f, 8).Mirror().Wood(Oak));
        // The surf is a part of its own, so it can move against the fixed sea. It is wider than
        // the other waves, 3.3 to 3 on each side, which leaves some room before an end shows.
        var toy = new Toy().Part("sea", "", P(0, 0, 0), s)
            .Part("surf", "sea", P(0, 0, 1.26f), Waves(3.3f, .4f, 2.2f, "#8cc6d6").Move(0, -1.2f, 0));
        // Both lists are read with the number of the island, so they need an entry for each of the
        // three.
        string[] greens = ["#86a765", "#93b06b", "#7d9f66"], shells = ["#a98358", "#9a7a5c", "#b18c62"];
        for (int i = 0; i < 3; i++)
        {
            // Head and standing place name this as their parent, and so does the small turtle at
            // the end, which writes "isle2" out in full.
            string isle = $"isle{i + 1}";
            // Depth is pressed to .78 here, and rim, meadow and plates use the same factor to stay
            // on the shell.
            var shell = Lathe(36, .04f, (0, -.5f), (.78f, -.5f), (.84f, -.34f), (.76f, -.04f), (.56f, .22f), (.3f, .34f), (0, .36f))
                .Size(1, 1, .78f).Gloss(shells[i], .4f).Add(Band(.78f, .88f, -.42f, -.3f).Size(1, 1, .78f).Gloss("#d8c294", .4f));
            // Six-sided plates over the front of the shell. They are .5 radian apart, about 28.6
            // degrees, and are turned by 27 to face roughly outwards.
            for (int k = -2; k <= 2; k++) shell.Add(Disc(.17f, .05f, .015f, 6).Turn(k * 27, -38)
                .Move(.73f * MathF.Sin(k * .5f), -.08f, .73f * .78f * MathF.Cos(k * .5f)).Gloss(k % 2 == 0 ? "#c4a172" : "#8f6f50", .4f));
            // its meadow
            shell.Add(Lathe(34, .03f, (0, .16f), (.64f, .14f), (.66f, .24f), (.5f, .37f), (0, .4f)).Size(1, 1, .78f).Felt(greens[i], .8f));
            // Eleven tufts at .57 radian make 6.27, just short of a full turn, so the ring closes
            // without a gap. The depth .5 is .64 * .78, the pressed radius of the meadow.
            for (int k = 0; k < 11; k++) shell.Add(Egg(.09f, .07f + .02f * (k % 2), .07f, 10)
                .Move(.64f * MathF.Sin(k * .57f), .19f, .5f * MathF.Cos(k * .57f)).Felt(k % 2 == 0 ? "#a3bd78" : greens[i], .8f));
            // The middle island has a taller palm and bears it on the right, the others on the
            // left. The head further down takes the opposite side each time, so the two do not
            // stand behind each other.
            float palm = i == 1 ? .3f : -.34f, tall = i == 1 ? 1.5f : 1.15f;
            shell.Add(Tube(.07f, .045f, 10, 1, P(palm, .3f, -.3f), P(palm - .05f, .3f + tall * .5f, -.34f),
                P(palm + .07f, .3f + tall, -.34f)).Wood("#b08a62"));
            // The order counts: a leaf is tilted, moved out by .26, turned round the origin and
            // only then carried up to the top of the trunk. Seven turns of 51.4 degrees make
            // 359.8.
            for (int k = 0; k < 7; k++) shell.Add(Egg(.3f, .035f, .085f, 14).Turn(0, 0, -24).Move(.26f, -.06f, 0).Turn(k * 51.4f)
                .Move(palm + .07f, .34f + tall, -.34f).Felt(k % 2 == 0 ? "#7f9f63" : "#91ae6d", .6f));
            shell.Add(Ball(.055f, 12).Move(palm + .1f, .27f + tall, -.24f).Wood(Walnut),
                Ball(.055f, 12).Move(palm, .25f + tall, -.25f).Wood(Walnut));
            // The tilt takes the opposite sign of x, so both flippers slope down away from the
            // shell.
            foreach (int x in new[] { -1, 1 }) shell.Add(Egg(.26f, .06f, .15f, 14).Turn(0, 0, -x * 22).Move(x * .86f, -.32f, .3f)
                .Gloss("#93a877", .4f));
            toy.Part(isle, "sea", P((i - 1) * 1.72f, .1f, 0), shell);
            var head = Egg(.27f, .23f, .25f, 40).Gloss("#a5b784", .4f)
                .Add(Egg(.22f, .12f, .16f, 20).Move(0, -.09f, .12f).Gloss("#c3cc9c", .4f), Eyes(.125f, .075f).Move(0, .07f, .205f),
                Smile(.13f, .055f, .014f).Move(0, -.07f, .275f),
                Egg(.02f, .014f, .01f, 8).Move(.03f, -.01f, .285f).Mirror().Paint("#5f6e4c"),
                Ball(.05f, 10).Size(1, .7f, .4f).Move(.2f, -.05f, .17f).Mirror().Paint(Cheek));
            // The lids lie over the eyes, at the same .125 to each side and a little larger, and
            // hang on the head as a part of their own. Taking them away opens the eyes.
            toy.Part($"head{i + 1}", isle, P(i == 1 ? -.3f : .34f, 0, .82f), head).Part($"lids{i + 1}", $"head{i + 1}", P(0, .08f, .2f),
                Egg(.1f, .095f, .07f, 16).Move(.125f, .01f, .01f).Mirror().Gloss("#95a874", .4f));
            // what it breathes out stays in the air, and can be counted
            for (int k = 1; k <= 3; k++) toy.Part($"breath{i + 1}-{k}", "sea", P((i - 1) * 1.7f + (k - 2) * .45f, 2.5f, 0),
                Egg(.22f, .2f, .1f, 22).Add(Ball(.12f, 18).Move(.13f, -.07f, 0).Mirror(), Ball(.13f, 18).Move(-.05f, .12f, 0))
                .Felt(Snow, .4f),
                Placards.Digit(k).Size(.42f, .42f, .6f).Move(0, 0, .13f));
            // The height .4 is the top of the meadow. The place hangs on the island, so whoever
            // stands there goes down and up with it.
            toy.Part($"{i + 1}", isle, P(i == 1 ? -.1f : .12f, .4f, .12f));
        }
        // a small one that rides on the back of the second
        var baby = Lathe(30, .02f, (0, -.1f), (.3f, -.1f), (.32f, -.02f), (.2f, .12f), (0, .15f)).Size(1, 1, .8f).Gloss("#b18c62", .4f)
            .Add(Lathe(28, .02f, (0, .05f), (.24f, .04f), (.25f, .09f), (.17f, .15f), (0, .17f)).Size(1, 1, .8f).Felt("#93b06b", .8f),
            Tube(.03f, .02f, 8, 1, P(-.08f, .14f, 0), P(-.1f, .34f, 0), P(-.05f, .5f, 0)).Wood("#b08a62"),
            Egg(.12f, .1f, .11f, 26).Move(.15f, -.01f, .26f).Gloss("#a5b784", .4f), Eyes(.055f, .033f).Move(.15f, .03f, .35f));
        // Made like the leaves of the big palms: moved out first, then turned in six steps of 60
        // degrees, then set on the trunk, which ends at (-.05, .5).
        for (int k = 0; k < 6; k++) baby.Add(Egg(.12f, .015f, .035f, 10).Turn(0, 0, -24).Move(.1f, -.02f, 0).Turn(k * 60)
            .Move(-.05f, .52f, 0).Felt(k % 2 == 0 ? "#7f9f63" : "#91ae6d", .6f));
        // The height .46 puts the lower edge of the small shell at .36, slightly inside the
        // meadow, so that no gap shows. It needs "isle2" to be there, and therefore comes after
        // the loop.
        return toy.Part("baby", "isle2", P(.42f, .46f, .3f), baby);
    }
}
