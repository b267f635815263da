/*
 * Builds the board pictures and hanging figures of five levels out of simple solids such as discs,
 * lathed outlines, tubes and cut shapes. Models pairs each name with a delegate that makes its
 * shape: the signs come as flat boards held up by Placards, and the figures as a Toy or from
 * OpenKitchen. A Toy is put together from named parts, each with the name of its parent, a
 * position relative to that parent and solids drawn around its own origin, so a parent is added
 * before its children. Cheese wheel and mill are two separate toys that only fit because both use
 * the same radius for the holes and the shelves. There is no mutable state between the builders,
 * only constants.
 */
namespace Models;

/// <summary>Levels 136 to 140: the kitchen on the meadow, and how the gulls come to dinner.</summary>
public sealed class PicnicKitchen : Chapter
{
    /// <summary>
    /// Each read makes a new list, and the shapes are handed over as delegates. Several names share
    /// one builder and differ only by an argument: TeaCup(false) is the cup and TeaCup(true) the
    /// sugar bowl, Raid(true) the same gulls with bibs.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("pop-sign", Kind.Thing, () => Placards.HeldByHare(1.05f, (HotDial(), .95f), (Placards.Arrow(), .75f), (Placards.Balloons(.22f).Put(Placards.Sight(), 0, .08f, 1.1f), 1.1f))) { Finest = .56f },
        new("dip-sign", Kind.Thing, () => Placards.HeldChoice(Dipped(true), Dipped(false), 1.2f)) { Finest = .4f },
        new("ladle-sign", Kind.Thing, () => Placards.HeldChoice(Ladle(-58).Move(.1f, 0, 0), Ladle(0).Size(1.2f, 1.2f, 1).Move(.2f, -.1f, 0))) { Finest = .56f },
        new("popcorn", Kind.Hanging, Popcorn),
        new("tea-cup", Kind.Hanging, () => Detail.Far(.55f, () => TeaCup(false))),
        new("sugar-bowl", Kind.Hanging, () => Detail.Far(.7f, () => TeaCup(true))),
        new("cheese-mill", Kind.Hanging, CheeseMill),
        new("cheese-wheel", Kind.Hanging, CheeseWheel),
        new("sea-cook", Kind.Hanging, SeaCook),
        new("sausage-stall", Kind.Hanging, () => OpenKitchen.Stall(0)),
        new("gull-raid", Kind.Hanging, () => Raid(false)),
        new("gull-raid-bibs", Kind.Hanging, () => Raid(true)),
    ];

    const string Cheese = "#e3bd6c", Rind = "#cf9f55", Skin = "#e3b48f";

    /// <summary>On a board: the needle above the kettle in the red.</summary>
    static Solid HotDial()
    {
        // The needle runs from (0, -.06) to (.2, .08), about 55 degrees right of upright, which
        // puts it between the two red marks at 38 and 76 degrees.
        var s = Disc(.4f, .05f, .01f, 36).Paint(Sun).Add(Disc(.34f, .07f, .01f, 36).Paint(Snow), Placards.Line(.05f, Ink, (0, -.06f), (.2f, .08f)));
        // Each mark is moved up first and turned afterwards, so it travels around the middle of
        // the dial instead of spinning in place. A negative turn goes to the right: i = -2 gives
        // +76 degrees, green on the left, i = 0 stays on top in orange, i = 2 ends red on the
        // right.
        for (int i = -2; i <= 2; i++) s.Add(Box(.13f, .1f, .1f, .01f).Move(0, .25f, 0).Turn(0, 0, i * -38)
            .Paint(i < 0 ? Placards.GreenPen : i == 0 ? "#f0a030" : Placards.RedPen));
        return s;
    }

    /// <summary>On a board: a drone that bathes in a cup, or drips above it.</summary>
    static Solid Dipped(bool isDown) => Placards.Drone().Size(.85f, .85f, 1).Move(.1f, isDown ? -.06f : .22f, 0)
        .Add(Cut([new(-.2f, -.46f), new(.2f, -.46f), new(.36f, -.12f), new(-.36f, -.12f)], .2f, .01f).Move(.1f, 0, 0).Paint("#7fb8c9"));

    // ---------------------------------------------------------------- 136: the popcorn

    /// <summary>On a board: a ladle full of ducks, or what becomes of them when it tips.</summary>
    static Solid Ladle(float tips)
    {
        // The beak is added after the yellow paint, so that it keeps its own orange.
        static Solid Duck() => Egg(.12f, .08f, .04f, 16).Add(Disc(.065f, .08f, .01f, 16).Move(.1f, .1f, 0)).Paint(Sun)
            .Add(Box(.07f, .035f, .1f, .004f).Move(.18f, .1f, 0).Paint("#d8602c"));
        // Thirteen points in steps of 15 degrees draw the lower half of a circle, from (-.3, 0)
        // through (0, -.3) to (.3, 0), and the cut closes it with a straight brim. The turn comes
        // before the move, so the ladle tips around the middle of its brim; -58 lowers the right
        // side.
        var s = Cut([.. Enumerable.Range(0, 13).Select(static i => new Vector2(-.3f * MathF.Cos(i * MathF.PI / 12),
            -.3f * MathF.Sin(i * MathF.PI / 12)))], .08f, .01f).Add(Placards.Line(.04f, Ink, (-.28f, -.02f), (-.46f, .2f))).Paint("#b5702e").Turn(0, 0, tips).Move(-.06f, .04f, 0);
        // Exactly 0 means level, with both ducks in the bowl. Any other tilt gets the same fixed
        // scene, one duck sliding out on the right and one on the water below, so these positions
        // suit only a tilt near -58.
        if (tips == 0) return s.Add(Duck().Move(-.2f, .1f, .02f), Duck().Move(.06f, .1f, .02f));
        return s.Add(Duck().Turn(0, 0, -50).Move(.24f, -.08f, .02f), Duck().Move(.22f, -.32f, .02f),
            Box(.9f, .08f, .06f, .01f).Move(0, -.45f, 0).Paint(Sky));
    }

    /// <summary>
    /// A copper kettle hangs from three poles and grins. Popcorn hops out of it with bunches, "1" to "5"; "hot" is how it looks when it glows, and a "needle" above
    /// says how near that is. It is placed by its brim.
    /// </summary>
    static Toy Popcorn()
    {
        // The outline of the kettle, with its side widened by "more" while the bottom keeps its
        // size. The copper pot uses 0 and the glowing one .012, so the glow lies just outside the
        // copper and the two skins don't coincide.
        static Solid Pot(float more) => Lathe(42, .05f, (0, -1.42f), (.5f, -1.42f), (.94f + more, -1.12f), (1.1f + more, -.62f),
            (.98f + more, -.14f), (.9f + more, -.04f));
        var kettle = Pot(0).Metal(OpenKitchen.Copper, .22f)
            .Add(Lathe(42, .015f, (.86f, -.1f), (1, -.1f), (1, 0), (.86f, 0)).Metal(Brass, .25f),
            Lathe(36, .02f, (0, -.3f), (.88f, -.3f), (.88f, -.12f), (0, -.12f)).Paint("#6b4a3a"),
            Ringlet(.13f, .035f, 20, 8).Turn(90).Move(1.12f, -.3f, 0).Mirror().Metal(Brass), Eyes(.31f, .19f).Move(0, -.5f, 1.05f),
            Smile(.46f, .2f, .035f).Move(0, -.86f, 1.07f),
            Ball(.13f, 14).Size(1, .7f, .35f).Move(.62f, -.8f, .88f).Mirror().Paint("#d99a78"),
            Limb(P(-.17f, 0, 0), P(.17f, .05f, 0), .04f, .04f, 8).Move(.34f, -.2f, 1.03f).Mirror().Paint(Walnut));
        // Between the two rows of teeth one sees what it is about.
        for (int i = -3; i <= 3; i++) kettle.Add(Box(.1f, .09f, .04f, .02f).Move(i * .105f, -1.005f + .012f * i * i, 1.05f - .006f * i * i)
            .Paint(Snow));
        // The handle starts and ends at x = 1.12 on either side, within the brass rings on the
        // pot, and its top at 1.75 meets the hook that is added below.
        kettle.Add(Tube(.03f, .03f, 8, 1, P(-1.12f, -.2f, 0), P(-.7f, 1.1f, -.1f), P(0, 1.75f, -.2f), P(.7f, 1.1f, -.1f), P(1.12f, -.2f, 0))
            .Metal(Dark));
        // The top of each pole lies slightly beyond the middle: for x = 2.15 it begins at -.129.
        // So the poles cross at the height of the rope ring instead of merely touching.
        foreach (float x in new[] { -2.15f, 2.15f }) kettle.Add(Limb(P(x * -.06f, 2.15f, -.25f), P(x, -4, -.5f), .06f, .075f, 10)
            .Wood(Oak));
        kettle.Add(Limb(P(0, 1.7f, -.2f), P(0, 2.05f, -.25f), .03f, .03f, 8).Metal(Dark),
            Ringlet(.1f, .04f, 16, 8).Move(0, 2, -.25f).Felt(Plank));
        // The dial runs to red, and a carton waits for what comes then.
        kettle.Add(Disc(.5f, .1f, .02f, 40).Move(0, 1.62f, .02f).Metal(Brass, .25f),
            Disc(.44f, .12f, .01f, 40).Move(0, 1.62f, .03f).Paint(Cream));
        // Seven marks, 32 degrees apart, from 96 on the left to -96 on the right: three green, two
        // yellow, two red. The red begins at i = 5, which is 64 degrees right of upright; whoever
        // turns the needle has to agree with these angles.
        for (int i = 0; i < 7; i++) kettle.Add(Box(.15f, .13f, .03f, .01f).Move(0, .34f, 0).Turn(0, 0, 96 - i * 32).Move(0, 1.62f, .1f)
            .Paint(i < 3 ? "#6fa876" : i < 5 ? "#e9b23f" : "#cf3f2c"));
        kettle.Add(Carton().Move(-1.72f, -2.1f, .9f));
        // The needle is drawn with its pivot at its own origin, and that origin is the middle of
        // the dial at 1.62, so turning the part swings the tip around the dial. Unturned it points
        // straight up, at the fourth mark, a yellow one.
        var toy = new Toy().Part("kettle", "", P(0, 0, 0), kettle).Part("needle", "kettle", P(0, 1.62f, .15f),
            Cut([new(-.045f, -.08f), new(.045f, -.08f), new(0, .36f)], .04f, .01f).Paint(Ink),
            Disc(.065f, .06f, .01f, 16).Metal(Brass)).Part("hot", "kettle", P(0, 0, 0), Pot(.012f).Metal("#cf5a3c", .25f));
        toy.Part("lid", "kettle", P(0, .03f, 0),
            Lathe(36, .02f, (0, 0), (.98f, 0), (.8f, .16f), (.2f, .28f), (0, .3f)).Metal(OpenKitchen.Copper, .22f),
            Ball(.1f, 14).Move(0, .36f, 0).Metal(Brass));
        // The bunches stand .8 apart, from x = -1.6 for "1" to 1.6 for "5". Within a bunch the
        // grains alternate: even k sits low and in front, odd k .08 higher and .1 further back, so
        // they overlap like a heap rather than a row.
        for (int i = 1; i <= 5; i++)
        {
            var corn = new Solid();
            for (int k = 0; k < 5; k++) corn.Add(Corn(k).Size(1.25f).Move((k - 2) * .17f, -.16f + .08f * (k % 2), .1f - .1f * (k % 2)));
            toy.Part($"{i}", "kettle", P((i - 3) * .8f, 1, .2f), corn);
        }
        return toy;
    }

    /// <summary>A grain that has popped: four white lobes around its yellow hull.</summary>
    static Solid Corn(int turn) => Ball(.075f, 12).Move(.06f, .05f, 0).Mirror().Add(Ball(.085f, 12).Move(0, -.055f, .01f),
        Ball(.06f, 10).Move(0, .11f, -.02f)).Felt("#fff4d6").Add(Ball(.05f, 10).Move(.01f, .015f, .06f).Gloss("#e8a62f", .3f)).Turn(0, 0,
        turn * 67);

    /// <summary>A striped carton, full to the brim and over it.</summary>
    static Solid Carton()
    {
        // The carton widens towards the top, and the stripes have to follow: their middles go from
        // .19 apart at the foot to .26 at the top, and they lean forward by 7 degrees because the
        // front comes out by .1 over a height of .8.
        var carton = Trunk(.3f, (0, .3f, .24f), (.8f, .42f, .34f)).Paint(Cream);
        for (int i = -1; i <= 1; i++) carton.Add(Cut([new(i * .19f - .05f, .02f), new(i * .19f + .05f, .02f), new(i * .26f + .065f, .8f),
            new(i * .26f - .065f, .8f)], .03f, .005f).Turn(0, 7).Move(0, 0, .25f).Paint("#cf4a3a"));
        // Steps of 2.4 radians, close to the golden angle, with a radius that grows by the square
        // root, spread the grains evenly without visible rows. The heap slopes from .98 in the
        // middle to .812 at i = 12, just above the carton's edge at .8.
        for (int i = 0; i < 13; i++) carton.Add(Corn(i).Size(1.3f).Move(.34f * MathF.Sin(i * 2.4f) * MathF.Sqrt(i / 12f), .98f - .014f * i,
            .26f * MathF.Cos(i * 2.4f) * MathF.Sqrt(i / 12f)));
        return carton;
    }

    // ---------------------------------------------------------------- 137: the tea

    /// <summary>A cup with a face on a pole, or a bowl of sugar. Somebody bathes in it, "1". It is placed by its saucer.</summary>
    static Toy TeaCup(bool sugar)
    {
        string paint = sugar ? "#c5d3d8" : Cream;
        // The outline climbs the outside to the brim at .96 and comes back down inside to .3,
        // which makes the cup hollow with a thick floor. Whatever fills it must stay within that
        // inner wall.
        var cup = Lathe(36, .015f, (0, .04f), (.24f, .04f), (.28f, .1f), (.5f, .36f), (.58f, .7f), (.6f, .96f), (.55f, .96f),
            (.53f, .7f), (.44f, .4f), (0, .3f)).Gloss(paint, .2f).Add(
            Lathe(34, .012f, (0, 0), (.5f, 0), (.74f, .08f), (.7f, .1f), (.4f, .04f), (0, .04f)).Gloss(Pale, .2f),
            Band(.555f, .615f, .86f, .92f).Paint(Shade), Face(.36f, sugar ? -.6f : 0).Turn(0, 8).Move(0, .58f, .56f),
            Limb(P(0, 0, 0), P(0, -5, 0), .06f, .08f, 10).Wood(Oak));
        var handle = Ringlet(.17f, .045f, 22, 8).Size(1, 1.2f, 1).Move(.68f, .58f, 0).Gloss(paint, .2f);
        cup.Add(sugar ? handle.Mirror() : handle);
        // Nine lumps at .7 radians make 6.3, almost exactly a full circle, so the ring closes
        // without a gap; another count needs another step. The tea instead is a disc of radius .49
        // at height .46, where the wall runs from about .46 to .52, so its edge is hidden in the
        // wall.
        if (sugar)
            for (int i = 0; i < 9; i++) cup.Add(Box(.17f, .15f, .17f, .02f).Turn(i * 37, i * 11)
                .Move(.42f * MathF.Sin(i * .7f), .86f, .42f * MathF.Cos(i * .7f)).Paint(Snow));
        else cup.Add(Lathe(28, .01f, (0, .4f), (.47f, .4f), (.49f, .46f), (0, .46f)).Gloss("#a8693c", .1f));
        // Part "1" has no solid of its own. It only marks a place, .24 above the brim.
        return new Toy().Part("cup", "", P(0, 0, 0), cup).Part("1", "cup", P(0, 1.2f, 0));
    }

    // ---------------------------------------------------------------- 138: the cheese

    const float Hub = .46f, Outside = 1.56f, Way = 1.01f, Hole = .46f;

    /// <summary>The cheese that turns, with five holes right through it.</summary>
    static Toy CheeseWheel()
    {
        // Angles here count from straight up and to the right: On(r, 0) is (0, r) and On(r, 90) is
        // (r, 0). CheeseMill places its shelves by the same convention.
        static Vector2 On(float r, float degrees) => new(r * MathF.Sin(degrees * Angles.Degree), r * MathF.Cos(degrees * Angles.Degree));
        List<Vector2> line = [On(Hub, 0)];
        // The outline covers half a slice, 36 degrees, and leaves out the right half of the hole.
        // It goes up the hole from (0, .55) to (0, 1.47), along the outer edge to 36 degrees, and
        // back along the hub at 36, 24 and 12 degrees. The order matters, because the points are
        // joined as they come. Between hole and hub, and between hole and outer edge, .09 of
        // cheese remains.
        for (int a = 180; a >= 0; a -= 12) line.Add(new Vector2(0, Way) + On(Hole, a));
        for (int a = 0; a <= 6; a++) line.Add(On(Outside, a * 6));
        for (int a = 3; a > 0; a--) line.Add(On(Hub, a * 12));
        // Mirroring completes the slice to 72 degrees and the hole to a full circle. The lighter
        // ring around the hole and the three spots are added afterwards, so they are not doubled.
        var s = Cut(line, .42f, 0).Mirror().Paint(Cheese)
            .Add(Tube(.03f, .03f, 8, .5f, [.. Enumerable.Range(0, 25)
            .Select(static i => new Vector3(new Vector2(0, Way) + On(Hole, i * 15), .2f))]).Paint("#f0d795"),
            Egg(.09f, .09f, .03f, 14).Move(On(1.3f, 30).X, On(1.3f, 30).Y, .2f).Paint(Rind),
            Egg(.06f, .06f, .03f, 12).Move(On(.72f, 38).X, On(.72f, 38).Y, .2f).Paint(Rind),
            Egg(.05f, .05f, .03f, 12).Move(On(1.42f, 12).X, On(1.42f, 12).Y, .2f).Paint(Rind));
        // Five slices of 72 degrees make the whole wheel. The rind goes on after this, since it is
        // already a full circle; it begins .02 inside the cheese so that no gap shows.
        s = s.Repeat(5, static (q, i) => q.Turn(0, 0, i * 72));
        return s.Add(Lathe(60, .03f, (Outside - .02f, -.25f), (Outside + .06f, -.25f), (Outside + .06f, .25f), (Outside - .02f, .25f))
            .Turn(0, -90).Paint(Rind));
    }

    /// <summary>
    /// What holds the cheese: its smug face in the middle, which doesn't turn, a mouse at the "crank", and shelves behind, "1" to "5". It is placed by the middle of
    /// the cheese.
    /// </summary>
    static Toy CheeseMill()
    {
        // The whites of the eyes are mirrored at .17, but the pupils are set one by one at .2 and
        // -.14. Both are thus shifted by .03 to the same side, which makes the face glance
        // sideways. The disc, at .52, is wider than the wheel's opening of .46 and covers it.
        var mill = Disc(.52f, .14f, .05f, 36).Move(0, 0, .3f).Paint("#efcf86")
            .Add(Egg(.1f, .115f, .05f, 18).Move(.17f, .08f, .37f).Mirror().Paint(Snow),
            Ball(.055f, 12).Size(1, 1, .5f).Move(.2f, .05f, .41f).Paint(Ink),
            Ball(.055f, 12).Size(1, 1, .5f).Move(-.14f, .05f, .41f).Paint(Ink),
            Egg(.115f, .06f, .06f, 14).Move(.17f, .15f, .38f).Mirror().Paint(Rind), Tube(.022f, .022f, 8, 1, P(-.2f, -.2f, .37f),
            P(0, -.24f, .38f), P(.16f, -.2f, .38f), P(.26f, -.1f, .37f)).Paint(Ink), Ball(.08f, 12).Size(1, .7f, .4f).Move(.32f, -.1f,
            .36f).Mirror().Paint(Cheek));
        mill.Add(CheeseHat(), Box(.24f, .1f, .9f, .02f).Move(0, 0, -.1f).Wood(Oak),
            Limb(P(0, 0, -.42f), P(0, -5, -.42f), .1f, .12f, 8).Wood(Oak));
        // The table on which it stands, and the place of the mouse.
        mill.Add(Box(5.2f, .1f, 1.1f, .03f).Move(0, -1.76f, 0).Wood(Plank),
            OpenKitchen.Scallops(5.2f, 26, Cream, Pale).Move(0, -1.86f, .55f),
            Limb(P(2.2f, -1.8f, 0), P(2.2f, -6, 0), .08f, .09f, 8).Mirror().Wood(Oak),
            Limb(P(.8f, -1.8f, 0), P(.8f, -6, 0), .08f, .09f, 8).Mirror().Wood(Oak));
        const string fur = "#a3a2ad";
        var mouse = Egg(.2f, .28f, .18f, 22).Move(0, .3f, 0).Felt(fur).Add(Egg(.13f, .2f, .06f, 16).Move(0, .28f, .15f).Felt(Cream),
            Ball(.18f, 20).Move(0, .68f, .04f).Felt(fur), Disc(.14f, .05f, .02f, 20).Move(.17f, .88f, 0).Mirror().Felt(fur),
            Disc(.09f, .06f, .02f, 18).Move(.17f, .88f, .01f).Mirror().Paint(Cheek),
            Eyes(.07f, .05f).Move(0, .72f, .2f), Limb(P(0, .62f, .16f), P(0, .6f, .28f), .06f, .03f, 8).Felt(fur),
            Ball(.035f, 10).Move(0, .6f, .31f).Paint(Ink), Egg(.09f, .05f, .14f, 12).Move(.1f, .04f, .05f).Mirror().Felt(fur),
            Tube(.05f, .04f, 10, 1, P(-.14f, .42f, .08f), P(-.3f, .5f, .18f), P(-.42f, .6f, .22f)).Felt(fur));
        // The mouse stands at -1.71, right on the table. Its raised arm ends at about (1.78,
        // -1.11), next to the middle of the crank at (1.72, -1.12), so mouse and crank should be
        // moved together.
        var toy = new Toy().Part("mill", "", P(0, 0, 0), mill).Part("mouse", "mill", P(2.2f, -1.71f, .1f), mouse)
            .Part("crank", "mill", P(1.72f, -1.12f, .36f), Disc(.2f, .06f, .015f, 24).Metal(Brass),
            Limb(P(0, 0, .05f), P(.2f, .16f, .05f), .03f, .03f, 8).Metal(Dark),
            Limb(P(.2f, .16f, .05f), P(.2f, .16f, .2f), .035f, .035f, 8).Wood(Oak));
        for (int i = 1; i <= 5; i++)
        {
            // The shelves lie on the circle of the holes at -130, -72.4, -14.8, 42.8 and 100.4
            // degrees. The holes are 72 degrees apart but the shelves 57.6, so each turn of 14.4
            // degrees centres a hole on another shelf. With 72 here too, all five would open at
            // once.
            var (x, y) = (Way * MathF.Sin((57.6f * i - 187.6f) * Angles.Degree), Way * MathF.Cos((57.6f * i - 187.6f) * Angles.Degree));
            // The board is lowered by half its thickness, so the part's origin is on its upper
            // side, where things stand. It lies .3 below the middle of the hole, and its half
            // width of .21 still fits within the hole's radius of .46.
            toy.Part($"{i}", "mill", P(x, y - .3f, -.72f), Box(.42f, .05f, .26f, .015f).Move(0, -.025f, 0).Paint(Dark));
        }
        return toy;
    }

    static Solid CheeseHat() => OpenKitchen.CookHat(1.05f).Turn(0, 0, -14).Move(.12f, .42f, .3f);

    // ---------------------------------------------------------------- 139: the sea cook

    /// <summary>
    /// An old cook in a wash tub lifts what he has scooped up, "1" in his "ladle", and blows on it; "count1" to "count3" say how often. "2" and "3" hover around him. He
    /// is placed by the brim of his tub.
    /// </summary>
    static Toy SeaCook()
    {
        // The tub is lathed round and then flattened to .7 in depth. The hoops are flattened to
        // .705 only, so they stand out a little from the wood; water and foam follow the same
        // oval.
        var tub = Lathe(44, .03f, (0, -1), (1.25f, -1), (1.42f, 0), (1.34f, 0), (1.3f, -.1f), (0, -.1f)).Size(1, 1, .7f).Wood("#b9946b")
            .Add(Band(1.3f, 1.43f, -.34f, -.22f).Size(1, 1, .705f).Metal(Dark, .3f),
            Band(1.24f, 1.355f, -.84f, -.72f).Size(1, 1, .705f).Metal(Dark, .3f),
            Lathe(40, .02f, (0, -.1f), (1.31f, -.1f), (1.31f, -.05f), (0, -.05f)).Size(1, 1, .7f).Gloss("#9cc4cf", .1f),
            Box(3.4f, .12f, 1.5f, .03f).Move(0, -1.08f, 0).Wood(Plank),
            Limb(P(1.2f, -1.1f, .3f), P(1.2f, -5, .3f), .09f, .1f, 8).Mirror().Wood(Oak));
        // Sixteen steps of .3927 radians go once around the tub. The sine varies the foam balls
        // between .1 and .15 in size, the same way at each build.
        for (int i = 0; i < 16; i++) tub.Add(Ball(.1f + .05f * MathF.Abs(MathF.Sin(i * 2.1f)), 12)
            .Move(1.22f * MathF.Sin(i * .3927f), -.01f, .84f * MathF.Cos(i * .3927f)).Felt(Snow));
        var body = Lathe(32, .05f, (0, -.3f), (.66f, -.3f), (.68f, .2f), (.5f, .7f), (.24f, .86f), (0, .88f)).Size(1, 1, .8f).Felt(Cream);
        // Each pair is the lower edge of a stripe and its radius, chosen about .03 outside the
        // jersey at that height. If the outline of the body changes, these numbers have to change
        // with it, or stripes sink in or float.
        foreach (var (y, r) in new[] { (-.14f, .695f), (.04f, .7f), (.22f, .695f), (.4f, .638f), (.58f, .573f) }) body.Add(Band(r
            - .1f, r, y, y + .08f).Size(1, 1, .8f).Felt("#6c8ba3"));
        var head = Egg(.4f, .42f, .38f, 28).Move(0, .34f, 0).Paint(Skin).Add(Egg(.46f, .34f, .3f, 24).Move(0, .06f, .08f).Felt(Snow),
            Ball(.1f, 14).Move(0, .36f, .41f).Paint("#d9957c"), Eyes(.16f, .085f).Move(0, .5f, .34f),
            Ringlet(.12f, .018f, 24, 6).Move(.17f, .5f, .42f).Mirror().Metal(Brass),
            Limb(P(-.06f, .52f, .42f), P(.06f, .52f, .42f), .016f, .016f, 6).Metal(Brass),
            Limb(P(-.09f, 0, 0), P(.1f, .04f, 0), .045f, .04f, 8).Move(.17f, .68f, .36f).Mirror().Felt(Snow), WhiteMoustache(),
            SeaCookHat());
        // After three times, it goes down again.
        tub.Add(Cut([new(-.11f, .46f), new(-.11f, -.02f), new(-.3f, -.02f), new(0, -.4f), new(.3f, -.02f),
            new(.11f, -.02f), new(.11f, .46f)], .07f, .01f, .02f).Turn(24).Move(.98f, -.3f, .86f).Glow(Sun),
            Tube(.04f, .04f, 8, 1, [.. Enumerable.Range(0, 9)
            .Select(static i => P(.6f + i * .095f, -.8f + .05f * MathF.Sin(i * 1.6f), 1.02f - i * .03f))]).Glow("#8fd0ea"));
        head.Add(Ball(.17f, 18).Size(1, .95f, .8f).Move(.27f, .2f, .26f).Mirror().Gloss("#dd8f7c", .4f));
        var toy = new Toy().Part("tub", "", P(0, 0, 0), tub);
        // The discs sit at x = -.78, -.26 and .26, left of the arrow. The first is further back,
        // .85 instead of .99, and each is turned by 18 degrees per unit of i, because the front of
        // the tub curves away.
        for (int i = 0; i < 3; i++) toy.Part($"count{i + 1}", "tub", P((i - 1.5f) * .52f, -.54f, i == 0 ? .85f : .99f),
            Disc(.2f, .06f, .015f, 28).Turn((i - 1.5f) * 18).Paint(Cream));
        // Lips and breath hang on the head, and the head on the cook, so they go along when he
        // moves. The breath starts at height 1, just above the brim of the ladle at .97, and
        // spreads towards it.
        toy.Part("cook", "tub", P(-.55f, 0, -.15f), body).Part("head", "cook", P(0, .84f, .04f), head)
            .Part("lips", "head", P(.06f, .14f, .4f), Ringlet(.055f, .035f, 18, 8).Paint("#c97d72"))
            .Part("breath", "head", P(.3f, .16f, .5f), Ball(.1f, 12).Felt(Snow), Ball(.14f, 12).Move(.2f, .03f, .02f).Felt(Snow),
            Ball(.18f, 12).Move(.45f, -.01f, .04f).Felt(Snow),
            Limb(P(.05f, .24f, .1f), P(.9f, .36f, .1f), .035f, .015f, 6).Paint("#5fa9c4"),
            Limb(P(.05f, -.2f, .1f), P(.9f, -.3f, .1f), .035f, .015f, 6).Paint("#5fa9c4"));
        // Hand and sleeve belong to the ladle, not to the cook, so the grip holds when the ladle
        // moves. The sleeve ends at about (-.73, .29) in the tub's measure, well inside his body,
        // which hides the open end; a large move of the ladle would pull it out.
        var ladle = Lathe(40, .02f, (0, -.66f), (.36f, -.6f), (.64f, -.36f), (.75f, -.06f), (.76f, .02f), (.7f, .02f),
            (.6f, -.12f), (0, -.2f)).Size(1, 1, .75f).Metal(OpenKitchen.Copper, .22f).Add(Tube(.05f, .045f, 10, 1, P(-.68f, 0, 0),
            P(-.86f, .2f, .02f), P(-1.02f, .08f, .02f), P(-1.14f, -.28f, 0)).Metal(OpenKitchen.Copper, .22f),
            Ball(.14f, 14).Move(-1.02f, .06f, .02f).Paint(Skin), Tube(.11f, .18f, 12, 1, P(-1.06f, .02f, 0), P(-1.2f, -.36f, -.12f),
            P(-1.44f, -.6f, -.26f), P(-1.75f, -.66f, -.36f)).Felt("#6c8ba3"));
        // The inner lambda uses i and therefore can't be static. The spread evaluates it at once,
        // so each strand of steam gets its own i.
        for (int i = -1; i <= 1; i++) ladle.Add(Tube(.045f, .02f, 8, 1, [.. Enumerable.Range(0, 9)
            .Select(k => P(i * .42f + .07f * MathF.Sin(k * 1.1f), .5f + k * .085f, -.24f))]).Felt(Snow));
        return toy.Part("ladle", "tub", P(1.02f, .95f, .2f), ladle).Part("1", "ladle", P(0, -.06f, 0)).Part("2", "tub", P(-1.6f, 2.2f, 0))
            .Part("3", "tub", P(-.5f, 3.1f, .1f));
    }

    static Solid WhiteMoustache() => OpenKitchen.Moustache(.8f).Felt(Snow).Move(0, .26f, .42f);
    static Solid SeaCookHat() => OpenKitchen.CookHat(1.4f).Turn(0, 0, 8).Move(-.02f, .68f, 0);

    // ---------------------------------------------------------------- 140: the raid

    /// <summary>Three gulls, each with a swing below her for a bunch, "1" to "3". They are placed by the stall that they raid.</summary>
    static Toy Raid(bool bibs)
    {
        var toy = new Toy().Part("raid", "", P(0, 0, 0));
        for (int i = 1; i <= 3; i++)
        {
            // All of them look at the sausages.
            var look = Ball(.21f, 20).Felt(Snow).Add(Limb(P(0, -.04f, .18f), P(0, -.12f, .46f), .075f, .02f, 10).Gloss("#dba04a", .3f),
                Eyes(.11f, .085f).Move(0, .06f, .15f),
                Limb(P(.04f, .2f, .16f), P(.19f, .15f, .14f), .026f, .026f, 6).Mirror().Paint(Ink)).Turn((2 - i) * 42, 22).Move(0,
                .24f, .2f);
            // The ropes are part of the gull and end at -1.3, the height at which the swing is
            // attached below. Change both together, and keep the rope ends at .62 within the
            // board's half width of .7.
            var gull = Egg(.27f, .25f, .34f, 22).Felt(Snow).Add(look,
                Limb(P(.1f, -.2f, 0), P(.16f, -.36f, .02f), .025f, .025f, 6).Mirror().Paint("#dba04a"),
                Limb(P(.16f, -.34f, 0), P(.62f, -1.3f, 0), .013f, .013f, 6).Mirror().Wood(Oak));
            if (bibs) gull.Add(Egg(.19f, .2f, .05f, 16).Move(0, -.04f, .33f).Felt(Cream),
                Band(.16f, .22f, .06f, .1f).Move(0, 0, .12f).Felt(Cream));
            // The gulls are 1.6 apart and the boards 1.4 wide, which leaves .2 between neighbours.
            // The upper side of each board is at its part's origin, ready for a bunch to stand on.
            toy.Part($"gull{i}", "raid", P((i - 2) * 1.6f, 2, 0), gull)
                .Part($"{i}", $"gull{i}", P(0, -1.3f, 0), Box(1.4f, .06f, .5f, .02f).Move(0, -.03f, 0).Wood(Plank),
                Box(1.4f, .07f, .03f, .01f).Move(0, -.03f, .26f).Paint(Shade));
            // One wing is drawn from its shoulder at 0 to its tip at 1, and a size of -1 flips it
            // for the left side. That makes X negative there, so the grey tip is chosen by its
            // absolute value. The brackets around the choice of name are needed: without them the
            // number would be joined to "right" only, and all left wings would have the same name.
            foreach (int x in new[] { -1, 1 })
                toy.Part((x < 0 ? "left" : "right") + i, $"gull{i}", P(x * .2f, .08f, 0),
                    Cut([new(0, -.12f), new(0, .13f), new(.5f, .2f), new(1, .04f), new(.5f, -.06f)], .05f, .018f, .05f).Size(x, 1, 1)
                    .Felt("#eef1f3").Where(static p => MathF.Abs(p.X) > .72f, "#7d8a99"));
        }
        return toy;
    }
}
