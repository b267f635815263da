/*
 * Builds the scenery and figures of three levels, and two smaller models, a travel case and a
 * stack of trunks. Each of the three scenes puts its fixed scenery in a root part of a Toy and
 * hangs named parts on it, at offsets from their parent. Parts with a number for a name are
 * carriers or places, counted from 1; heads, tails, shades and the like are split off so that they
 * can move by themselves. Scenery and parts repeat the same position formulas, so a wire or shelf
 * must be changed together with what stands on it. Swallow also makes its suitcase out of
 * TravelCase.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 241 to 243: three lanes lead south, a fox runs after shadows, and a swallow has forgotten something.</summary>
public sealed class BirdsOfPassage : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("south-wind", Kind.Hanging, SouthWind) { Finest = .28f, Look = Look.Assembly },
        new("travel-case", Kind.Hanging, TravelCase) { Finest = .26f },
        new("departure-trunk", Kind.Thing, DepartureTrunk) { Finest = .3f, Look = Look.Assembly },
        new("shadow-fox", Kind.Hanging, ShadowFox) { Finest = .52f, Look = Look.Assembly },
        new("late-swallow", Kind.Hanging, Swallow) { Finest = .32f, Look = Look.Assembly },
    ];

    // ---------------------------------------------------------------- 241: three ways south

    /// <summary>
    /// The south wind puffs along the middle one of three wires, 4.75 apart: snails pull "1" to "3" above and "6" to "8" below, "4" and "5"
    /// are quick. "9" to "13" stand on the departure counter. It is placed by the middle wire.
    /// </summary>
    static Toy SouthWind()
    {
        const string air = "#7ea4e0", curl = "#eef3f8", leather = "#96705a";
        var s = new Solid();
        // i is the lane, from -1 at the bottom to 1 at the top, and i * .95 its height. The 4.75
        // of the summary is five times this .95. The carts below use the same three heights.
        for (int i = -1; i <= 1; i++)
        {
            // The ends lie .02 above the lane's height and the middle .02 below it, which gives a
            // slight sag. Brass marks the middle lane.
            s.Add(Tube(.022f, .022f, 8, 1, P(-3.3f, i * .95f + .02f, 0), P(0, i * .95f - .02f, 0), P(3.3f, i * .95f + .02f, 0))
                .Metal(i == 0 ? Brass : Steel));
            // The knob's profile ends at .08 and is moved down by .08, so its top comes out at the
            // lane's height, where the wire passes.
            foreach (int x in new[] { -1, 1 }) s.Add(Lathe(18, .015f, (0, -.1f), (.09f, -.1f), (.06f, -.03f), (.1f, .02f),
                (.05f, .08f), (0, .08f)).Move(x * 2.5f, i * .95f - .08f, -.02f).Gloss(Cream, .2f), Box(.5f, .08f, .1f,
                .02f).Move(x * 2.56f, i * .95f - .2f, -.12f).Wood(Oak));
        }
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * 2.56f, 1.35f, -.16f), P(x * 2.56f, -6, -.16f), .08f, .1f, 12).Wood("#a47a55"),
                Lathe(20, .02f, (0, 1.34f), (.16f, 1.34f), (.1f, 1.44f), (0, 1.46f)).Move(x * 2.56f, 0, -.16f).Paint(Dark));
        // three lanes of cloth behind the wires: only the middle one has wind
        foreach (var (y, half, colour) in (ReadOnlySpan<(float, float, string)>)[(.93f, .42f, "#5d8a72"), (0, .5f, "#2f78bd"),
            (-.93f, .42f, "#5d8a72")])
            s.Add(Box(5.1f, half * 2, .04f, .01f).Move(0, y + .08f, -.5f).Felt(colour, .5f));
        // the departure counter, whose drawers are suitcases
        s.Add(Box(3.3f, .1f, .66f, .03f).Move(.72f, -1.76f, .4f).Wood(Plank),
            Box(3.34f, .13f, .05f, .015f).Move(.72f, -1.78f, .74f).Paint(Shade));
        // One colour for each of the five drawers; the loop below indexes this array, so count and
        // length must agree.
        string[] cases = ["#b79374", "#8fa8a0", "#c7b08a", "#a58d9c", "#9db0bd"];
        for (int i = 0; i < 5; i++)
        {
            // Drawers stand .66 apart from -.6 to 2.04, centred on .72 like the counter, whose
            // width of 3.3 is five times .66. Places "9" to "13" repeat this formula to stand
            // above them.
            float x = -.6f + i * .66f;
            s.Add(Box(.6f, .46f, .5f, .06f).Move(x, -2.08f, .42f).Felt(cases[i], .6f),
                Box(.62f, .05f, .52f, .015f).Move(x, -1.98f, .42f).Felt(leather, .6f), Tube(.022f, .022f, 8, 1, P(x - .1f, -2, .7f),
                P(x - .07f, -1.93f, .75f), P(x + .07f, -1.93f, .75f), P(x + .1f, -2, .7f)).Gloss(Walnut),
                Disc(.07f, .02f, .005f, 16).Move(x + .17f, -2.17f, .685f).Paint(Cream),
                Box(.05f, .07f, .03f, .01f).Move(x - .18f, -1.99f, .69f).Metal(Brass),
                Limb(P(x, -2.3f, .4f), P(x, -6, .4f), .05f, .05f, 8).Wood(Oak));
        }
        // The empty parent name makes "wires" the root. All that was gathered in s so far is fixed
        // scenery and moves only with the whole toy.
        var toy = new Toy().Part("wires", "", P(0, 0, 0), s);
        for (int i = 0; i < 8; i++)
        {
            // Indices 0 to 2 go to the top wire, 3 and 4 to the middle one, 5 to 7 to the bottom
            // one. The names are one higher, so "4" and "5" are the pair in the middle.
            float y = i < 3 ? .95f : i < 5 ? 0 : -.95f;
            bool isBlown = i is 3 or 4;
            // The wheels' centres are at .03 and their radius is .055, so they reach down to
            // -.025, about the wire itself. The cart's origin is thus on the wire, and a shift
            // along x keeps it there.
            var cart = Box(.34f, .05f, .2f, .02f).Move(0, .09f, 0).Paint(Shade)
                .Add(Disc(.055f, .05f, .01f, 14).Move(-.1f, .03f, .05f).Metal(Brass),
                Disc(.055f, .05f, .01f, 14).Move(.1f, .03f, .05f).Metal(Brass));
            // the wind takes their scarves along, too
            if (isBlown) cart.Add(Tube(.05f, .07f, 6, .5f, P(.08f, .36f, -.14f), P(.32f, .43f, -.14f), P(.54f, .35f, -.14f),
                P(.76f, .44f, -.14f)).Felt("#e23b3b"));
            else cart.Add(Snail().Move(.84f, .03f, 0), Limb(P(.14f, .12f, .04f), P(.66f, .2f, .04f), .016f, .016f, 6).Felt(Walnut));
            toy.Part($"{i + 1}", "wires", P(-2 + i * .7f, y, 0), cart);
            // Five streaks, longest in the middle: for k = 0 one runs from -1.25 to -.1, for k = 2
            // only from -.85 to -.22. They hang on the cart and travel with it. Only "rush4" and
            // "rush5" exist, so code that looks for a rush must leave out the snails' carts.
            if (isBlown) toy.Part($"rush{i + 1}", $"{i + 1}", P(-.3f, .26f, .1f), [.. Enumerable.Range(-2, 5).Select(static k =>
                Tube(.01f, .035f, 5, 0, P(-1.25f + .2f * Abs(k), k * .11f, 0), P(-.1f - .06f * Abs(k), k * .11f, 0)).Turn(0, 0, 14)
                    .Paint(Snow))]);
        }
        // Places without a shape. Their height -1.71 is the counter's top: its centre -1.76 plus
        // half its thickness of .1.
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "wires", P(-.6f + i * .66f, -1.71f, .4f));

        // He looks along the wire.
        var head = Egg(.8f, .82f, .72f, 44).Felt(air, .6f);
        for (int i = 0; i < 13; i++)
        {
            // From -12 to 192 degrees, so the curls go over the crown and a little below the
            // middle on both sides. Radii cycle through .2, .26 and .32, and depth alternates, to
            // keep the row from looking even.
            float a = (i * 17 - 12) * Angles.Degree;
            head.Add(Ball(.2f + .06f * (i % 3), 14).Move(.78f * Cos(a), .74f * Sin(a) + .08f, -.12f + .05f * (i % 2)).Felt(curl, .6f));
        }
        head.Add(Egg(.66f, .26f, .5f, 34).Move(0, .62f, .12f).Felt(leather, .6f), Tube(.045f, .045f, 8, 1, P(-.7f, .5f, .2f),
            P(-.4f, .52f, .58f), P(0, .54f, .68f), P(.4f, .52f, .58f), P(.7f, .5f, .2f)).Felt(Walnut, .6f));
        // x is the sign of the side. It goes into the turns that must be mirrored, 12 and -14, but
        // not into the tilt of -26, which both goggles share.
        foreach (int x in new[] { -1, 1 })
            head.Add(Ringlet(.17f, .045f, 28, 8).Turn(x * 12, -26).Move(x * .21f, .62f, .6f).Metal(Brass),
                Egg(.16f, .16f, .04f, 20).Turn(x * 12, -26).Move(x * .21f, .62f, .59f).Gloss("#cfe3ea", .1f),
                Egg(.15f, .045f, .06f, 14).Turn(0, 0, x * -14).Move(x * .25f, .36f, .62f).Felt(curl, .5f));
        head.Add(Eyes(.24f, .115f).Move(0, .17f, .65f), Egg(.11f, .1f, .12f, 16).Move(0, .02f, .74f).Felt("#a9b9da", .5f));
        // Turn is applied to the shapes here, not to the part, so cheeks and lips need turns of
        // their own. Their offsets already point the way he faces: .44 over .66 for the lips is
        // the tangent of nearly 34 degrees. If the head's angle changes, these offsets must change
        // too.
        toy.Part("head", "wires", P(-1.78f, .06f, .62f), head.Turn(34))
            .Part("cheeks", "head", P(.3f, -.24f, .42f), Ball(.31f, 30).Move(.36f, 0, .16f).Mirror().Turn(34).Felt("#dfb3bd", .5f))
            .Part("lips", "head", P(.44f, -.32f, .66f), Ringlet(.1f, .06f, 24, 10).Move(0, 0, .1f).Turn(46).Gloss("#c98492", .4f),
            Egg(.08f, .08f, .03f, 14).Move(0, 0, .08f).Turn(46).Paint("#6d3440"));
        // what he drives along
        var leaves = new Solid();
        // Nine leaves from x = -1.2 to 1.2, on a sine for their height, each turned differently
        // and in three colours by turns. They are one Solid and so one part, which drifts as a
        // whole.
        for (int i = 0; i < 9; i++) leaves.Add(Egg(.1f, .05f, .015f, 10).Turn(i * 40, i * 25, i * 50)
            .Move(-1.2f + i * .3f, .26f * Sin(i * 2.1f), .25f).Felt(i % 3 == 0 ? "#c98a4e" : i % 3 == 1 ? "#b5694a" : "#d6b268", .6f));
        return toy.Part("leaves", "wires", P(0, 0, .15f), leaves);
    }

    /// <summary>It pulls a duck to the right, and is in no hurry.</summary>
    static Solid Snail()
    {
        const string body = "#d9c08a", shell = "#a85f3f";
        // The spiral on the shell takes 16 points .8 radians apart, nearly two turns, while its
        // radius shrinks from .21 to about .02. At k = 17 the radius would be negative, so more
        // points need a smaller step.
        var s = Tube(.06f, .075f, 8, 1, P(-.36f, .04f, 0), P(0, .06f, 0), P(.26f, .08f, 0), P(.36f, .24f, 0), P(.38f, .36f, 0))
            .Felt(body, .5f)
            .Add(Disc(.25f, .2f, .04f, 22).Move(-.06f, .31f, 0).Gloss(shell, .3f),
            Tube(.028f, .014f, 5, 0, [.. Enumerable.Range(0, 16).Select(static k => (k * .8f, .21f - k * .0127f))
            .Select(static q => P(-.06f + q.Item2 * Cos(q.Item1), .31f + q.Item2 * Sin(q.Item1), .11f))]).Paint(Cream));
        // z also shifts the tips along x, to .47 and .41, so that from the side the near eye does
        // not cover the far one.
        foreach (int z in new[] { -1, 1 }) s.Add(Limb(P(.38f, .38f, z * .03f), P(.44f + z * .03f, .54f, z * .05f), .018f, .014f, 6)
            .Felt(body, .5f),
            Ball(.036f, 10).Move(.44f + z * .03f, .56f, z * .05f).Paint(Ink));
        return s;
    }

    /// <summary>A little suitcase with a sticker, for whoever travels.</summary>
    static Toy TravelCase() => Box(.34f, .25f, .12f, .035f).Felt("#a4694a", .5f)
        .Add(Box(.35f, .03f, .13f, .01f).Move(0, .06f, 0).Felt("#6f4634", .5f), Tube(.014f, .014f, 6, 1, P(-.06f, .12f, 0),
        P(-.05f, .18f, 0), P(.05f, .18f, 0), P(.06f, .12f, 0)).Gloss(Walnut), Disc(.04f, .01f, .003f, 12).Move(.08f, -.04f,
        .065f).Paint(Sun));

    /// <summary>Trunks on the ground, to queue behind.</summary>
    static Toy DepartureTrunk()
    {
        var s = new Solid();
        // y is the bottom of a trunk, hence the tall / 2 in the moves. Each starts .02 above the
        // one below: .02 + .62 is .64, and the next is at .66. Index() supplies i, which puts the
        // sticker left, in the middle or right.
        foreach (var (i, (x, y, wide, tall, colour)) in new[] { (0f, .02f, .9f, .62f, "#96a9a3"), (.04f, .66f, .74f, .4f, "#b79374"),
            (-.05f, 1.08f, .56f, .3f, "#c7b08a") }.Index())
            s.Add(Box(wide, tall, .5f, .07f).Move(x, y + tall / 2, 0).Felt(colour, .6f),
            Box(.07f, tall + .02f, .52f, .015f).Move(x - wide * .28f, y + tall / 2, 0).Felt("#7d5a48", .6f),
            Box(.07f, tall + .02f, .52f, .015f).Move(x + wide * .28f, y + tall / 2, 0).Felt("#7d5a48", .6f),
                Box(.09f, .1f, .04f, .012f).Move(x, y + tall * .7f, .26f).Metal(Brass),
                Disc(.08f, .02f, .005f, 16).Move(x + .12f * (i - 1), y + tall * .3f, .255f).Paint(Cream));
        // The Solid becomes a Toy here by an implicit conversion, as it does in TravelCase.
        return s;
    }

    // ---------------------------------------------------------------- 242: shadows on a sheet

    /// <summary>
    /// Three lanes lead to the right, first behind a sheet, on which one sees the shadows of "1" to "6", then out at its edge. A fox runs
    /// after those shadows. "7" to "10" are on a board below the open half, "11" and "12" on top. It is placed by the middle.
    /// </summary>
    static Toy ShadowFox()
    {
        const string coat = "#cf6f3a", dark = "#5f4038", chest = "#f6e9d6", shadow = "#3b4468";
        // Where the sheet ends and the open half begins. Sheet, rail, post, pegs, the small shelf
        // and place "11" are all measured from it; the lanes, the blue cloth and the numbered
        // trays are not.
        const float edge = .5f;
        // The outline goes along the top from the edge to the left, 3.2 in all, then back through
        // the two lower corners. Since .79 is about a quarter of pi, the scallops repeat after
        // four points, or .8.
        var s = Cut([.. Enumerable.Range(0, 17).Select(static i => new Vector2(edge - i * .2f, 1.42f - .05f * Abs(Sin(i * .79f)))),
            new(edge - 3.2f, -1.28f), new(edge, -1.28f)], .05f, .012f).Move(0, 0, .3f).Felt("#fbf6ea", .5f)
            .Add(Limb(P(-2.9f, 1.47f, .3f), P(edge + .06f, 1.47f, .3f), .022f, .022f, 6).Felt(Oak),
            Limb(P(edge + .03f, 1.6f, .28f), P(edge + .03f, -6, .28f), .05f, .07f, 10).Wood(Oak),
            Limb(P(2.5f, 1.6f, -.2f), P(2.5f, -6, -.2f), .07f, .09f, 10).Wood(Oak),
            Box(.5f, .07f, .5f, .02f).Move(edge, 1.62f, .1f).Wood(Plank), Box(.5f, .07f, .5f, .02f).Move(2.42f, 1.62f, -.1f).Wood(Plank));
        for (int i = 0; i < 5; i++) s.Add(Box(.05f, .17f, .06f, .012f).Move(edge - .12f - i * .7f, 1.42f, .34f)
            .Wood(i % 2 == 0 ? Plank : "#c9a27a"));
        // Lanes at -.9, -.1 and .7, at depth 0 and so behind the sheet, which hangs at .3.
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(-3.3f, i * .8f - .1f, 0), P(3.3f, i * .8f - .1f, 0), .022f, .022f, 6).Metal(Brass));
        s.Add(Box(2.1f, 2.7f, .04f, .01f).Move(1.5f, .05f, -.6f).Felt("#2f6f8f", .5f));
        // a board for bottles, and one for the fox
        s.Add(Box(2, .08f, .5f, .02f).Move(1.6f, -1.74f, .2f).Wood(Plank), Box(2.04f, .13f, .05f, .015f).Move(1.6f, -1.76f, .46f)
            .Paint(Shade),
            Limb(P(2.4f, -1.75f, .2f), P(2.4f, -6, .2f), .06f, .07f, 8).Wood(Oak),
            Box(3.2f, .1f, .9f, .03f).Move(-1.2f, -2.1f, .75f).Wood(Plank), Box(3.24f, .15f, .05f, .015f).Move(-1.2f, -2.12f, 1.2f)
                .Paint(Shade));
        foreach (float x in new[] { -2.3f, -.1f }) s.Add(Limb(P(x, -2.2f, .75f), P(x, -6, .75f), .07f, .08f, 10).Wood(Oak));
        var toy = new Toy().Part("sheet", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++)
        {
            // The integer division pairs the trays: 0 and 1 get .7, 2 and 3 get -.1, 4 and 5 get
            // -.9. These are the heights of the lanes above, so change both together.
            float y = (1 - i / 2) * .8f - .1f;
            toy.Part($"{i + 1}", "sheet", P(-1.6f + i * .6f, y, 0), Box(.32f, .05f, .2f, .02f).Move(0, .06f, 0).Paint(Shade));
            // A shade lies at depth .34, just in front of the cloth at .3, while its tray runs
            // behind. Its parent is the sheet and not the tray, so it does not follow by itself:
            // whatever moves "1" has to move "shade1" as well.
            toy.Part($"shade{i + 1}", "sheet", P(-1.6f + i * .6f, y + .02f, .34f),
                Egg(.36f, .2f, .012f, 24).Move(-.03f, .22f, 0).Add(Egg(.15f, .15f, .012f, 18).Move(.22f, .5f, 0),
                Egg(.13f, .045f, .012f, 12).Move(.4f, .48f, 0), Egg(.14f, .07f, .012f, 12).Turn(0, 0, -35).Move(-.38f, .33f, 0))
                    .Paint(shadow));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "sheet", P(.85f + i * .5f, -1.7f, .2f));
        // Both stand on the small shelves: centre 1.62 plus half of .07 is 1.655.
        toy.Part("11", "sheet", P(edge, 1.655f, .1f)).Part("12", "sheet", P(2.42f, 1.655f, -.1f));

        // He stands on his hind legs with his back to us, and holds a shadow.
        var fox = Egg(.36f, .56f, .3f, 34).Move(0, .92f, 0).Felt(coat, .7f).Add(Egg(.42f, .4f, .34f, 30).Move(0, .52f, 0).Felt(coat, .7f));
        foreach (int x in new[] { -1, 1 }) fox.Add(Limb(P(x * .22f, .45f, 0), P(x * .26f, .08f, .02f), .17f, .1f, 14).Felt(coat, .7f),
            Egg(.14f, .08f, .2f, 16).Move(x * .27f, .07f, .06f).Felt(dark, .6f));
        // Both paws reach .64 to the right and back to -.32. With the fox at .75 that is a depth
        // of .43, close in front of the shades at .34.
        foreach (var (shoulder, paw) in new[] { (P(-.12f, 1.3f, -.05f), P(.52f, 1.74f, -.32f)),
            (P(.22f, 1.2f, -.05f), P(.86f, 1.36f, -.32f)) })
        {
            // The middle point is halfway from shoulder to paw, then .06 lower and .08 nearer to
            // us, so that the arm bends at the elbow.
            fox.Add(Tube(.15f, .1f, 14, 1, shoulder, (shoulder + paw) / 2 + P(.02f, -.06f, .08f), paw).Felt(coat, .7f),
                Egg(.15f, .14f, .07f, 18).Move(paw).Felt(dark, .6f));
            for (int i = -1; i <= 1; i++) fox.Add(Limb(paw + P(.08f, i * .07f, 0), paw + P(.22f, i * .1f, -.02f), .035f, .012f, 6)
                .Felt(dark, .6f));
        }
        // The soles reach .07 - .08 = -.01 below his origin, so -2.04 sets them at -2.05, the top
        // of his board.
        toy.Part("fox", "sheet", P(-1, -2.04f, .75f), fox);
        toy.Part("tail", "fox", P(-.1f, .4f, .3f), Tube(.1f, .24f, 18, 1, P(0, 0, 0), P(-.3f, -.1f, .12f), P(-.62f, .06f, .16f),
            P(-.82f, .36f, .16f)).Felt(coat, .8f), Egg(.21f, .3f, .2f, 22).Turn(0, 0, 24).Move(-.9f, .56f, .16f).Felt(chest, .8f));
        var head = Egg(.4f, .33f, .34f, 40).Felt(coat, .7f).Add(Eyes(.17f, .1f).Move(0, .08f, .27f),
            Tube(.19f, .09f, 18, 1, P(0, -.08f, .2f), P(0, -.06f, .44f), P(0, -.04f, .64f)).Felt(chest, .6f),
            Egg(.09f, .07f, .08f, 16).Move(0, 0, .68f).Gloss(Ink, .2f));
        // Size(x, 1, 1) mirrors the ear for the left side, so both tips lean outwards. The dark
        // inner ear lies further forward than the outer one, or it would be hidden.
        foreach (int x in new[] { -1, 1 }) head.Add(Egg(.2f, .17f, .18f, 20).Move(x * .24f, -.12f, .12f).Felt(chest, .8f),
            Cut([new(-.15f, 0), new(.15f, 0), new(.04f, .42f)], .1f, .03f, .05f).Size(x, 1, 1).Move(x * .26f, .22f, -.05f).Felt(coat, .7f),
            Cut([new(-.08f, .03f), new(.08f, .03f), new(.02f, .28f)], .04f, .012f, .02f).Size(x, 1, 1).Move(x * .26f, .24f, .01f)
                .Felt(dark, .6f));
        // The head is built facing us and turned only when complete, which keeps eyes, snout and
        // ears symmetrical until then.
        return toy.Part("head", "fox", P(.02f, 1.66f, .1f), head.Turn(62, -12));
    }

    // ---------------------------------------------------------------- 243: the forgotten suitcase

    /// <summary>
    /// A swallow with a tray, "1", has come back for her suitcase, which stands on a post at the right; the air still shows where she
    /// turned. She is placed by the middle of her way.
    /// </summary>
    static Toy Swallow()
    {
        const string back = "#3f64a0", deep = "#2f4a7c", belly = "#f6ead4", throat = "#c4704f";
        var bird = Egg(.74f, .34f, .34f, 40).Felt(back, .6f).Add(Egg(.6f, .24f, .3f, 34).Move(.04f, -.13f, .04f).Felt(belly, .6f),
            Egg(.33f, .3f, .3f, 32).Move(.68f, .15f, .04f).Felt(back, .6f), Egg(.2f, .15f, .2f, 22).Move(.78f, 0, .12f).Felt(throat, .6f),
            Plumage.Beak(.24f, .08f, "#e0a94e").Turn(72).Move(.95f, .1f, .12f), Eyes(.13f, .085f).Turn(42).Move(.79f, .23f, .24f),
            Egg(.06f, .04f, .02f, 12).Turn(20).Move(.62f, .08f, .33f).Paint(Cheek));
        // The streamers start together and part towards their ends, at .47 and -.07, which makes
        // the forked tail.
        foreach (int k in new[] { -1, 1 }) bird.Add(Tube(.1f, .02f, 10, 1, P(-.55f, .05f, k * .05f), P(-1.05f, .12f + k * .1f, k * .07f),
            P(-1.52f, .2f + k * .27f, k * .08f)).Felt(deep, .6f));
        // hook and tray
        bird.Add(Limb(P(0, -.3f, 0), P(0, -.62f, 0), .022f, .022f, 6).Metal(Steel), Ringlet(.08f, .02f, 16, 6).Move(0, -.68f, 0)
            .Metal(Brass));
        foreach (int x in new[] { -1, 1 }) bird.Add(Limb(P(0, -.74f, 0), P(x * .42f, -1.42f, 0), .014f, .014f, 5).Metal(Steel));
        bird.Add(Lathe(30, .012f, (0, -1.46f), (.48f, -1.46f), (.54f, -1.4f), (.5f, -1.39f), (0, -1.42f)).Size(1, 1, .7f).Wood(Plank));
        // Tray place "1" and the wing belong to "bird" and go where she goes; "case" belongs to
        // "air", so it stays on the post unless it is moved itself. The case is a copy of
        // TravelCase at 3.4 times its size: .25 high becomes .85, and the lift of .43 puts its
        // bottom at the part's origin.
        var toy = new Toy().Part("air", "", P(0, 0, 0), Limb(P(1.5f, -1.24f, 0), P(1.5f, -8, 0), .09f, .11f, 12).Wood(Oak),
            Lid(.66f, .1f, 26).Size(1, 1, .6f).Move(1.5f, -1.16f, 0).Wood(Plank))
            .Part("bird", "air", P(0, 0, 0), bird).Part("1", "bird", P(0, -1.41f, 0))
            .Part("wing", "bird", P(-.14f, .16f, .2f), Plumage.Wing(1.25f, back, deep, "#6886b3").Size(-1, 1, 1).Turn(0, 0, -42)
            .Add(Plumage.Wing(1.2f, deep, deep, back).Size(-1, 1, 1).Turn(0, 0, -62).Move(.06f, 0, -.4f)))
            .Part("case", "air", P(1.5f, -1.16f, 0), TravelCase().Body.Copy().Size(3.4f).Move(0, .43f, 0));
        // out to the left, and back again
        var way = new Solid();
        for (int i = 0; i < 15; i++)
        {
            // Fifteen dashes from 74 to about 259 degrees, the left side of an ellipse. Each is
            // .13 radians long, some 7.4 of the 13.2 degrees between starts, so gaps remain. Cos
            // and Sin want radians, hence Angles.Degree.
            float a = (74 + i * 13.2f) * Angles.Degree;
            way.Add(Limb(P(-1.1f + 1.3f * Cos(a), .62f + .62f * Sin(a), -.5f), P(-1.1f + 1.3f * Cos(a + .13f), .62f + .62f * Sin(a + .13f),
                -.5f), .04f, .04f, 6));
        }
        return toy.Part("way", "air", P(0, 0, 0), way.Paint(Snow));
    }
}
