/*
 * Builds the models for three levels by joining simple shapes such as boxes, balls, lathes and
 * tubes, each given a place and a finish in one chain of calls. The table at the top pairs a
 * model's name with the method that builds it. The simpler methods return one solid, while the
 * others return a tree of named parts, each hung from a parent by the parent's name and placed in
 * its parent's measures. Small helpers make what is used more than once or is worth keeping apart,
 * like a clock face or a heap. Shapes are made around zero, then turned, then moved, and that
 * order matters throughout.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 466 to 468: old friends who are rich, yesterday beside tomorrow, and shards that become crockery.</summary>
public sealed class TimeHalls : Chapter
{
    /// <summary>
    /// Each entry passes the method itself, not its result, so reading the list builds no shapes.
    /// There are two methods called Clock: the entry takes the one without parameters, and the
    /// other only makes faces for the wall.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("time-boa", Kind.Hanging, Boa) { Finest = .45f },
        new("time-cover", Kind.Hanging, Cover) { Finest = .45f },
        new("time-riches", Kind.Thing, Riches) { Finest = .45f },
        new("time-tooth", Kind.Hanging, Tooth) { Finest = .45f },
        new("time-monocle", Kind.Hanging, Monocle) { Finest = .45f },
        new("time-two-days", Kind.Thing, TwoDays) { Finest = .55f },
        new("time-broom", Kind.Thing, Broom) { Finest = .6f },
        new("time-jug", Kind.Thing, Jug) { Finest = .6f },
        new("time-clock", Kind.Hanging, Clock) { Finest = .6f },
        new("time-heaps", Kind.Thing, Heaps) { Finest = .6f },
    ];

    /// <summary>
    /// Mauve and Rose have the same values in TimeHarbour, so a change of colour has to be made in
    /// both classes to keep the levels alike.
    /// </summary>
    const string Mauve = "#8f7fae", Rose = "#b2606c", Warm = "#b99a86", Cold = "#9db4c8";

    // ---------------------------------------------------------------- 466: old and rich

    /// <summary>A feather boa for the hen, who is .7 wide there. It is placed where she is.</summary>
    static Toy Boa()
    {
        var s = new Solid();
        // Thirteen balls hang in half a circle from shoulder to shoulder. The ends, i = 0 and 12,
        // are at x = .5 and -.5 and 1.16 high; the middle one, i = 6, sags to .86 and comes
        // forward to z = .34.
        for (int i = 0; i <= 12; i++)
        {
            float a = i / 12f * PI;
            s.Add(Ball(.17f, 14).Move(.5f * Cos(a), 1.16f - .3f * Sin(a), .24f + .1f * Sin(a)).Felt(i % 2 == 0 ? Rose : "#cf8f97", .9f));
        }
        // The loose ends go on down from both shoulders. The colours are swapped here because the
        // loop above ends in Rose on either side, so the first ball of each end has to be the pale
        // one.
        for (int i = 0; i < 4; i++) s.Add(Ball(.15f, 14).Move(.5f + .04f * i, 1.06f - .16f * i,
            .28f).Mirror().Felt(i % 2 == 0 ? "#cf8f97" : Rose, .9f));
        return s.Add(Ringlet(.14f, .02f, 24, 6).Move(.15f, 1.56f, .2f).Mirror().Metal(Brass),
            Lathe(20, .02f, (.3f, 1.84f), (.34f, 1.84f), (.18f, 1.92f), (.16f, 2.16f), (0, 2.16f)).Move(0, 0, -.16f).Felt(Mauve, .5f),
            Egg(.05f, .2f, .04f, 12).Turn(0, 0, -24).Move(.2f, 2.2f, -.1f).Felt(Rose, .9f));
    }

    /// <summary>A cloth with a gold hem, 1.7 wide and .75 high, that hides what stands below it. It is placed by its hem.</summary>
    static Toy Cover() => Lathe(36, .02f, (.8f, 0), (.84f, 0), (.76f, .3f), (.62f, .62f), (.3f, .74f), (0, .76f), (0, .72f), (.58f, .6f))
        .Bend(static p => P(p.X * (1 + .07f * Cos(Atan2(p.X, p.Z) * 11) * (1 - p.Y)), p.Y,
        p.Z * .6f * (1 + .07f * Cos(Atan2(p.X, p.Z) * 11) * (1 - p.Y)))).Felt(Mauve, .5f)
        .Add(Star(.16f, .05f).Move(0, .36f, .5f).Metal("#f2bd3f", .2f));

    /// <summary>Gold that has run over, 3.6 wide: two heaps, and what rolls down between them. It stands on anything.</summary>
    static Toy Riches()
    {
        const string gold = "#f6c033", pale = "#ffdc6e";
        var s = new Solid();
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 26; i++)
            {
                // Steps of 2.4 radians with a radius that grows by the root spread the coins
                // evenly, without visible rows. Height falls as the radius grows: .52 for the
                // first coin and .0525 for the last, where r = .55. The floor of .05 would first
                // be needed by a 27th coin.
                float a = i * 2.4f, r = .11f * Sqrt(i);
                s.Add(Disc(.12f, .045f, .012f, 14).Turn(i * 40, 70 + i % 5 * 12, 0).Move(x * 1.25f + r * Sin(a), Max(.05f,
                    .52f - r * .85f), r * Cos(a) * .6f)
                    .Metal(i % 3 == 0 ? pale : gold, .2f));
            }
        // These twelve lie between the heaps, from x = -.62 to .59. The absolute value of the sine
        // makes them bounce: it keeps them between .08 and .38 high, never under the floor.
        for (int i = 0; i < 12; i++)
            s.Add(Disc(.12f, .045f, .012f, 14).Turn(i * 33, 20 + i * 37, i * 20).Move(-.62f + i * .11f, .08f + .3f * Abs(Sin(i * 1.3f)),
                .2f + .05f * (i % 3))
                .Metal(i % 2 == 0 ? pale : gold, .2f));
        return s;
    }

    /// <summary>A gold tooth, a white beard and a top hat for the mole, placed where he is.</summary>
    static Toy Tooth() => Box(.13f, .17f, .05f, .02f).Move(.03f, .88f, .68f).Metal("#f2bd3f", .15f)
        .Add(Egg(.2f, .06f, .06f, 14).Turn(0, 0, -14).Move(.17f, 1.02f, .7f).Mirror().Felt(Snow, .7f),
        Ringlet(.13f, .02f, 24, 6).Move(.2f, 1.32f, .47f).Metal(Brass),
        Lathe(24, .02f, (.4f, 1.84f), (.44f, 1.84f), (.44f, 1.9f), (.27f, 1.92f), (.29f, 2.4f), (0, 2.4f)).Felt("#5c4a6e", .5f),
        Band(.27f, .3f, 1.94f, 2.04f).Felt(Rose, .5f));

    /// <summary>A monocle, a moustache and a bow tie for the camel's head.</summary>
    static Toy Monocle() => Ringlet(.075f, .014f, 22, 6).Move(.1f, .1f, .14f).Metal(Brass)
        .Add(Egg(.1f, .035f, .03f, 12).Turn(0, 0, -10).Move(.24f, -.01f, .1f).Felt(Snow, .7f),
        Cut([new(-.15f, .1f), new(0, .02f), new(.15f, .1f), new(.15f, -.1f), new(0, -.02f), new(-.15f, -.1f)], .05f, .01f).Move(.02f, -.22f,
        .13f).Felt(Rose, .5f));

    // ---------------------------------------------------------------- 467: yesterday and tomorrow

    /// <summary>
    /// Yesterday at the left and tomorrow at the right, 5.9 wide and 4.7 high. "1" to "7" ride over a rope bridge through both. "border" is
    /// between them,
    /// with a "seat". Its ledge is 1.1 high.
    /// </summary>
    static Toy TwoDays()
    {
        // The two walls leave a gap of .04 in the middle, which the glowing strip of the border
        // covers. They reach from .5 to 4.7, and the top of the ledge is at 1.1, where the post of
        // the border starts.
        var s = Box(2.9f, 4.2f, .1f, .02f).Move(-1.47f, 2.6f, -.3f).Felt(Warm, .6f)
            .Add(Box(2.9f, 4.2f, .1f, .02f).Move(1.47f, 2.6f, -.3f).Metal(Cold, .5f),
            Box(5.9f, .08f, .36f, .02f).Move(0, 1.06f, .1f).Wood(Plank), Box(5.9f, .12f, .04f, .01f).Move(0, 1.03f, .29f).Wood(Walnut));
        for (int i = 0; i < 6; i++) s.Add(Box(.14f, 4.1f, .03f, .01f).Move(-2.72f + i * .5f, 2.6f, -.24f).Felt("#cbb09b", .6f));
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-2.7f + i * 1.8f, 1.04f, .05f), P(-2.7f + i * 1.8f, -1, .05f), .05f, .06f, 8)
            .Wood(Walnut));
        foreach (float x in new[] { -2.55f, -.5f })
            s.Add(Box(.36f, .05f, .26f, .01f).Move(x, 3.3f, -.1f).Wood(Walnut),
                Lathe(12, .01f, (0, 0), (.07f, 0), (.065f, .36f), (0, .36f)).Move(x, 3.32f, -.08f).Paint(Cream),
                Egg(.05f, .11f, .05f, 12).Move(x, 3.8f, -.08f).Glow("#ffc24a"));
        // Each neon tube is made upright around zero, so that a turn of 90 lays it flat on the
        // spot. Turned after the move, it would swing around the middle of the model instead.
        foreach (var (x, y, turn, colour) in new[] { (.45f, 3.6f, 0, "#8fe3e0"), (2.62f, 3.5f, 0, "#f3a6c4"), (1.5f, 4.55f, 90, "#f3a6c4"),
            (2.45f, 1.75f, 90, "#8fe3e0") })
            s.Add(Limb(P(0, -.5f, 0), P(0, .5f, 0), .035f, .035f, 8).Glow(colour).Turn(0, 0, turn).Move(x, y, -.14f));
        // Planks .2 wide every .24 leave small gaps. Bridge gives their height: 1.96 in the middle
        // and about 2.3 at both ends, as 2.9 squared is close to its 8.4. The rope below asks the
        // same method, so the two sag together.
        for (int i = 0; i <= 24; i++)
        {
            float x = -2.88f + i * .24f;
            s.Add(Box(.2f, .05f, .5f, .015f).Move(x, Bridge(x), .05f).Wood(i % 3 == 0 ? Oak : Plank));
        }
        s.Add(Tube(.022f, .022f, 6, 1, [.. Enumerable.Range(0, 13).Select(static i =>
            P(-2.9f + i * 5.8f / 12, Bridge(-2.9f + i * 5.8f / 12) + .05f, .32f))]).Paint(Cream));
        // Both hands hang from their clocks and lie just before the faces, so they go wherever the
        // clocks go. Parents are found by name: whoever renames "days" or "clock1" must rename it
        // in the children too.
        var toy = new Toy().Part("days", "", P(0, 0, 0), s)
            .Part("clock1", "days", P(-1.5f, 3.62f, -.14f), Clock(false)).Part("clock2", "days", P(1.5f, 3.62f, -.14f), Clock(true))
            .Part("hand1", "clock1", P(0, 0, .12f), Hand()).Part("hand2", "clock2", P(0, 0, .12f), Hand())
            .Part("border", "days", P(0, 0, .2f), Border()).Part("seat", "border", P(0, 4.3f, 0));
        // All seven boards start at the same place, and nothing here spreads them along the
        // bridge. The wheels have a radius of .05 and are .05 up, so a board's zero is where it
        // touches the planks. The streaks start at its back edge, x = -.16.
        for (int i = 1; i <= 7; i++)
            toy.Part($"{i}", "days", P(0, 0, .05f), Box(.32f, .05f, .34f, .015f).Move(0, .1f, 0).Paint(Mauve),
                Disc(.05f, .36f, .01f, 14).Move(.1f, .05f, 0).Mirror().Paint(Ink))
                .Part($"rush{i}", $"{i}", P(-.16f, .12f, 0), Rush());
        return toy;
    }

    /// <summary>Streaks behind whoever is in a hurry.</summary>
    static Solid Rush()
    {
        var s = new Solid();
        // Moving each streak by half its width lines up the right ends at zero: the one of .8 runs
        // from -.8 to 0. So they trail to the left of someone who goes right.
        foreach (var (y, wide) in new[] { (0, .5f), (.16f, .8f), (.34f, .6f) }) s.Add(Box(wide, .04f, .02f, 0).Move(-wide / 2, y, 0));
        return s.Glow("#eefaff");
    }

    /// <summary>How high the bridge is.</summary>
    static float Bridge(float x) => 2.3f - .34f * (1 - x * x / 8.4f);

    static Solid Border()
    {
        var s = Limb(P(0, 1.1f, 0), P(0, 4.1f, 0), .06f, .06f, 12).Paint(Cream)
            .Add(Box(.6f, .07f, .4f, .02f).Move(0, 4.26f, 0).Wood(Plank));
        for (int i = 0; i < 8; i++) s.Add(Lid(.075f, .2f, 12).Move(0, 1.4f + i * .38f, 0).Paint(Rose));
        // The border stands at z = .2, so this strip ends up at -.22, just before the fronts of
        // the walls at -.25. There it hides the seam between the two days.
        return s.Add(Box(.1f, 4.2f, .03f, .01f).Move(0, 2.6f, -.42f).Glow("#fff2c4"));
    }

    /// <summary>
    /// The hand starts at zero and points up, so turning its part swings it around the middle of
    /// the clock.
    /// </summary>
    static Solid Hand() => Box(.05f, .42f, .03f, .01f).Move(0, .2f, 0).Paint(Ink).Add(Disc(.05f, .04f, .01f, 14).Paint(Ink));

    /// <summary>A clock, 1.5 wide: one sleeps in a nightcap, the other has had too much coffee.</summary>
    static Solid Clock(bool isNervous)
    {
        var s = Disc(.76f, .14f, .03f, 44).Paint(isNervous ? "#7189a3" : Walnut).Add(Disc(.66f, .16f, .02f, 44).Paint(Cream));
        // Here the move comes first and the turn after it, which carries each mark around the
        // middle: twelve steps of 30 make the full circle.
        for (int i = 0; i < 12; i++) s.Add(Box(.035f, .1f, .02f, .004f).Move(0, .56f, .085f).Turn(0, 0, i * 30).Paint(Ink));
        // The nervous clock is finished here and returns, so all that follows is for the sleeper
        // only. Its mouth is a zigzag of nine points, going between -.3 and -.22.
        if (isNervous)
            return s.Add(Eyes(.24f, .19f).Move(0, .14f, .1f), Tube(.025f, .025f, 8, 1,
                [.. Enumerable.Range(0, 9).Select(static i => P(-.24f + i * .06f, -.3f + (i % 2) * .08f, .1f))]).Paint(Ink),
                Egg(.05f, .09f, .03f, 12).Move(.6f, .42f, .1f).Paint("#8fd3ee"),
                Egg(.04f, .07f, .03f, 12).Move(-.64f, .3f, .1f).Paint("#8fd3ee"), Ball(.14f, 14).Move(.4f, .78f, 0).Mirror().Metal(Brass));
        foreach (int side in new[] { -1, 1 })
            s.Add(Tube(.028f, .028f, 8, 1, P(side * .24f - .13f, .12f, .1f), P(side * .24f, .05f, .12f),
                P(side * .24f + .13f, .12f, .1f)).Paint(Ink));
        return s.Add(Egg(.08f, .1f, .03f, 16).Move(0, -.3f, .1f).Paint(Ink),
            Tube(.34f, .06f, 18, .5f, P(0, .62f, 0), P(.12f, .98f, 0), P(.5f, 1.06f, .08f), P(.74f, .78f, .14f)).Felt(Mauve, .5f),
            Ball(.1f, 14).Move(.76f, .68f, .15f).Felt(Cream, .6f));
    }

    // ---------------------------------------------------------------- 468: shards

    /// <summary>A broom with a face, 1.2 wide and 2.6 high, and its dustpan.</summary>
    static Toy Broom()
    {
        var broom = Limb(P(0, 1, 0), P(0, 2.7f, 0), .05f, .045f, 10).Wood(Oak)
            .Add(Box(.7f, .42f, .28f, .08f).Move(0, .86f, 0).Paint("#7189a3"), Eyes(.15f, .1f).Move(0, .92f, .15f),
            Smile(.1f, .05f, .018f).Move(0, .75f, .16f));
        // The bristles fan out: their tops are .07 apart, inside the block, and their ends .1
        // apart at the floor.
        for (int i = 0; i < 9; i++) broom.Add(Limb(P(-.28f + i * .07f, .66f, 0), P(-.4f + i * .1f, .02f, .03f), .045f, .05f,
            8).Felt(i % 2 == 0 ? "#dcbf84" : "#c9a766", .9f));
        // The pan is made flat around its own zero, with its open side to the front and the handle
        // behind. It is tilted only when it becomes a part.
        var pan = Box(.7f, .04f, .6f, .01f).Metal(Rose, .4f).Add(Box(.7f, .2f, .04f, .01f).Move(0, .1f, -.3f).Metal(Rose, .4f),
            Box(.04f, .16f, .6f, .01f).Move(.34f, .08f, 0).Mirror().Metal(Rose, .4f),
            Limb(P(0, .12f, -.3f), P(0, .26f, -.7f), .04f, .05f, 8).Wood(Oak));
        string[] colours = ["#d8433f", "#2f6fd0", "#2f9fa8", Cream];
        var hops = new Solid();
        for (int i = 0; i < 26; i++)
        {
            float t = i / 25f;
            // Shards fly from the floor to the upper right as t goes from 0 to 1: x from about .9
            // to 3, size from 1.15 down to .8. The quarter sine lifts them quickly at first and
            // then levels off. Sizing before the move shrinks the shard and not its path.
            hops.Add(Cut([new(-.12f, -.08f), new(.13f, -.05f), new(.02f, .13f)], .035f, .006f).Turn(i * 50, i * 31, i * 77)
                .Size(1.15f - .35f * t)
                .Move(.9f + 2.1f * t + .13f * Sin(i * 2.4f), .3f + 1.75f * Sin(t * PI / 2) + .12f * Cos(i * 1.7f), .5f - .5f * t)
                    .Paint(colours[i % 4], roughness: .2f));
        }
        for (int i = 0; i < 14; i++)
            hops.Add(Cut([new(-.12f, -.08f), new(.13f, -.05f), new(.02f, .13f)], .035f, .006f).Turn(i * 50, 80, 0)
                .Move(.5f + .5f * Sin(i * 2.4f) * Sqrt(i / 5f), .04f, .5f + .24f * Cos(i * 2.4f) * Sqrt(i / 5f)).Paint(colours[i % 4],
                    roughness: .2f));
        return new Toy().Part("floor", "", P(0, 0, 0), hops).Part("broom", "floor", P(0, 0, 0), broom)
            .Part("pan", "floor", P(.72f, .5f, .2f), pan.Turn(-70, 0, -24));
    }

    /// <summary>
    /// A belt, 6 wide, placed by its top, that ends in a box. On it "1" to "3" jump together from "shards1" to "shards3", one after the other.
    /// "nose"
    /// is what the last ones become by mistake.
    /// </summary>
    static Toy Heaps()
    {
        var s = Box(6, .1f, .8f, .04f).Move(0, -.05f, 0).Paint("#5d6a7a").Add(Box(6.1f, .16f, .05f, .02f).Move(0, -.07f, .42f).Wood(Oak));
        for (int i = 0; i < 9; i++) s.Add(Disc(.07f, .03f, .01f, 16).Move(-2.6f + i * .65f, -.07f, .46f).Metal(Brass));
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-2.6f + i * 1.7f, -.1f, 0), P(-2.6f + i * 1.7f, -5, 0), .06f, .07f, 8).Wood(Oak));
        var toy = new Toy().Part("belt", "", P(0, 0, 0), s);
        // The three lids and their heaps all start in the middle of the belt, one inside the
        // other, so only their names tell them apart until they are moved.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "belt", P(0, .02f, 0), Lid(.5f, .03f, 24).Wood(Plank))
            .Part($"shards{i}", "belt", P(0, .03f, 0), Heap(i));
        return toy.Part("nose", "belt", P(0, .03f, 0), Mistake()).Part("box", "belt", P(2.75f, 0, 0), Carton());
    }

    static Solid Heap(int heap)
    {
        string[] colours = ["#7fb7c4", Cream, "#c7848c", "#8fc0a3"];
        var s = new Solid();
        int count = heap == 1 ? 20 : 13;
        for (int i = 0; i < count; i++)
        {
            // The same spiral as the gold, made lower towards the rim. The last of 20 shards has r
            // = .46 and y = .07, so the floor of zero is not reached; that would take i = 32,
            // where r = .6.
            float a = i * 2.4f, r = .075f * Sqrt(i * 2f), y = Max(0, .3f - r * .5f);
            s.Add(Cut([new(-.12f, -.08f), new(.13f, -.05f), new(.02f, .13f)], .03f, .006f).Turn(i * 50, 60 + i * 31, i * 77)
                .Move(r * Sin(a),
                y + .05f, r * Cos(a) * .6f).Paint(colours[(i + heap) % 4], roughness: .2f));
        }
        return s;
    }

    /// <summary>
    /// The count can't be raised alone, because the angles below are made for six and four pieces.
    /// An eleventh would get the turn of -135 that the ninth already has.
    /// </summary>
    const int Pieces = 10;
    const string Glaze = "#ee8a3e";

    /// <summary>
    /// A large jug, 1.1 wide and 1.5 high, that mends itself: over its lower half its last pieces, "piece1" to "piece10", come up from
    /// the floor, each with a trail, and then it is "whole".
    /// </summary>
    static Toy Jug()
    {
        var half = Lathe(30, .02f, (0, 0), (.26f, 0), (.46f, .3f), (.47f, .55f), (.43f, .55f), (.4f, .3f), (0, .1f))
            .Paint(Glaze, roughness: .2f)
            .Add(Band(.44f, .485f, .3f, .42f).Paint(Snow),
                Tube(.06f, .06f, 12, .8f, P(.44f, .4f, 0), P(.74f, .5f, 0), P(.74f, 1.1f, 0), P(.4f, 1.2f, 0))
                    .Paint(Glaze, roughness: .2f));
        // Nine teeth, 40 degrees apart, make the broken rim. Their bases sit just below the edge
        // at .55, and their tips rise by .05, .1 and .15 in turn, leaning left, straight and
        // right.
        for (int i = 0; i < 9; i++)
            half.Add(Cut([new(-.15f, 0), new(.15f, 0), new(.05f * (i % 3 - 1), .05f + .05f * (i % 3))], .04f, .006f)
                .Move(0, .53f, .44f).Turn(i * 40).Paint(Glaze, roughness: .2f));
        var whole = Lathe(30, .03f, (.47f, .5f), (.4f, .8f), (.2f, 1.08f), (.22f, 1.26f), (.32f, 1.44f), (.28f, 1.44f), (.15f, 1.2f))
            .Paint(Glaze, roughness: .2f);
        var floor = new Solid();
        for (int i = 0; i < 16; i++)
            floor.Add(Cut([new(-.12f, -.08f), new(.13f, -.05f), new(.02f, .13f)], .035f, .006f).Turn(i * 50, 80, 0)
                .Move(1.25f * Sin(i * 2.4f) * Sqrt(i / 16f + .2f), .04f, .2f + .4f * Cos(i * 2.4f))
                .Paint(i % 4 == 0 ? Snow : Glaze, roughness: .2f));
        var toy = new Toy().Part("floor", "", P(0, 0, 0), floor).Part("jug", "floor", P(0, .3f, 0), half)
            .Part("whole", "jug", P(0, 0, 0), whole);
        for (int i = 1; i <= Pieces; i++)
        {
            // Six of them make its shoulder, four its neck. Each is bent around the jug.
            bool neck = i > 6;
            int side = i % 2 == 0 ? 1 : -1;
            // Odd pieces go to the left and even ones to the right, in pairs. The shoulder gets
            // -30, 30, -90, 90, -150 and 150, so its pieces are 60 apart; the neck gets -45, 45,
            // -135 and 135.
            float turn = side * (neck ? i < 9 ? 45 : 135 : 30 * i - (i % 2 == 0 ? 30 : 0));
            float radius = neck ? .27f : .41f, high = neck ? 1.03f : .7f;
            var piece = new Solid();
            // Four flat staves stand in for a curve. They are tilted inwards, moved out to the
            // radius and only then turned around the jug, at -21, -7, 7 and 21 from the middle of
            // a shoulder piece. Their heights of .3, .35 and .4 make the edges ragged.
            for (int k = 0; k < 4; k++)
                piece.Add(Box(neck ? .125f : .118f, .3f + .05f * ((k + i) % 3), .045f, .006f).Turn(0, neck ? -28 : -14)
                    .Move(0, high, radius).Turn(turn + (k - 1.5f) * (neck ? 20 : 14)));
            var trail = new Solid();
            foreach (int k in new[] { -1, 1 })
                trail.Add(Tube(.024f, .012f, 6, .8f, P(side * .3f + k * .08f, high - .32f, .2f),
                    P(side * .36f + k * .08f, high - .48f, .2f),
                    P(side * .46f + k * .08f, high - .66f, .2f)).Paint(Snow));
            // The shapes already lie where they belong on the jug, so a piece at zero is a piece
            // in its place, and any other position is on the way there. The trail hangs from its
            // piece and follows it.
            toy.Part($"piece{i}", "jug", P(0, 0, 0), piece.Paint(Glaze, roughness: .2f)).Part($"trail{i}", $"piece{i}", P(0, 0, 0), trail);
        }
        return toy;
    }

    /// <summary>A clock, 2 wide, placed by its middle, whose "hands" turn back so quickly that they leave a trail.</summary>
    static Toy Clock()
    {
        var s = Disc(1, .16f, .04f, 44).Paint(Cream).Add(Ringlet(.98f, .08f, 48, 10).Move(0, 0, .04f).Paint(Mauve));
        for (int i = 0; i < 12; i++) s.Add(Box(.05f, i % 3 == 0 ? .2f : .11f, .03f, .005f).Move(0, .8f, .09f).Turn(0, 0, i * 30)
            .Paint(Ink));
        var trail = new Solid();
        string[] fades = ["#e0405a", "#ea6c7a", "#f0949a", "#f5b8b4", "#f8d6cc"];
        // Five paler copies stand 15 to 75 degrees clockwise of the hand, where it has just been,
        // since it turns back. Each is thinner, shorter and further behind than the one before it,
        // so the hand stays on top. They share its part and turn with it.
        for (int i = 5; i > 0; i--)
            trail.Add(Box(.1f - .01f * i, .84f - .03f * i, .02f, .005f).Move(0, .36f, .125f - .008f * i).Turn(0, 0, -i * 15)
                .Paint(fades[i - 1]));
        return new Toy().Part("clock", "", P(0, 0, 0), s).Part("hands", "clock", P(0, 0, .02f), trail,
            Box(.11f, .84f, .05f, .02f).Move(0, .36f, .13f).Paint("#a01c34"), Disc(.09f, .08f, .02f, 18).Move(0, 0, .14f).Metal(Brass))
            .Part("hour", "clock", P(0, 0, .02f), Box(.1f, .46f, .05f, .02f).Move(0, .2f, .17f).Paint(Ink));
    }

    /// <summary>A jug with a nose where its spout should be.</summary>
    static Solid Mistake() => Lathe(24, .03f, (0, 0), (.24f, 0), (.36f, .3f), (.2f, .6f), (.26f, .74f), (0, .7f))
        .Paint("#7fb7c4", roughness: .2f)
        .Add(Egg(.08f, .09f, .2f, 16).Move(0, .32f, .42f).Paint("#c7848c", roughness: .2f), Eyes(.14f, .09f).Move(0, .48f, .26f),
        Ringlet(.14f, .03f, 20, 6).Move(.4f, .4f, 0).Mirror().Paint(Cream));

    /// <summary>
    /// There is no wall on the left, where the belt runs in. The cardboard finish is put on after
    /// the four sheets are joined, and the star is added later with its own colour.
    /// </summary>
    static Solid Carton() => Box(.7f, .8f, .04f, .01f).Move(0, .38f, .42f)
        .Add(Box(.7f, .8f, .04f, .01f).Move(0, .38f, -.42f), Box(.04f, .8f, .84f, .01f).Move(.34f, .38f, 0),
        Box(.7f, .04f, .3f, .01f).Turn(0, 30).Move(0, .84f, .54f)).Paint("#c9a57c", roughness: .9f)
        .Add(Star(.16f, .02f).Move(0, .4f, .45f).Paint(Rose));
}
