/*
 * Builds two toys whose numbered joints are empty places for something else to stand or lie on: a
 * lit bay window with a blind, and a magpie who carries two trays along a road. Each method makes
 * its solids first and then hangs them on named joints, parent before child, with places relative
 * to the parent. Moving "bird" therefore takes head, wings, trays and the joints "1" and "2"
 * along, while the road stays.
 */
namespace Models;

/// <summary>What belongs to the Grand Hotel, and is needed elsewhere, too.</summary>
static class Hotel
{
    public static IEnumerable<Model> All =>
    [
        new("bright-window", Kind.Hanging, Window) { Look = Look.Night },
        new("magpie-waiter", Kind.Hanging, Magpie),
    ];

    const float Pane = 1.05f;               // height
    /// <summary>
    /// Half is half the width of the pane, and Back its depth behind the middle of the window.
    /// </summary>
    const float Half = .37f, Back = -.24f;

    /// <summary>
    /// A bay window with a blind, placed by its sill: whoever stands at "1" is black before its light. Its back touches the wall.
    /// </summary>
    public static Toy Window()
    {
        const string frame = "#7f93b3", roof = "#3c4a68", box = "#52658a";
        // From back to front come the glowing pane at -.24, joint "1" at -.05 and the blind at .2.
        // Keep this order, or the figure is no longer dark against the light and hidden by the
        // blind.
        var s = Box(2 * Half + .04f, Pane, .03f, .01f).Move(0, Pane / 2, Back).Glow("#ffb44e")
            .Add(Box(.05f, Pane + .08f, .46f, .012f).Move(Half + .025f, Pane / 2, 0).Paint(frame).Mirror(),
                Box(2 * Half + .16f, .07f, .56f, .02f).Move(0, -.035f, .02f).Paint(frame),
                Box(2 * Half + .02f, .15f, .42f, .03f).Move(0, -.13f, .02f).Paint(box),
                Box(2 * Half + .14f, .07f, .54f, .02f).Move(0, Pane + .035f, .02f).Paint(frame),
                Cut([new(-Half - .1f, 0), new(Half + .1f, 0), new(Half - .06f, .13f), new(-Half + .06f, .13f)], .48f, .015f)
                .Move(0, Pane + .07f, .01f).Paint(roof));
        return new Toy().Part("window", "", P(0, 0, 0), s).Part("1", "window", P(0, 0, -.05f))
            .Part("blind", "window", P(0, Pane, .2f), Blind());
    }

    /// <summary>It hangs from its joint, so that it rolls up when it gets lower.</summary>
    static Solid Blind()
    {
        const int slats = 7;
        // A darker sheet behind the slats closes the gaps between them. It reaches from 0 down to
        // -Pane, so the joint is at the upper edge.
        var s = Box(2 * Half - .004f, Pane, .014f, .002f).Move(0, -Pane / 2, -.012f).Paint("#2d3d55");
        // Seven slats share 1.05, which is .15 for each: .138 of slat and .012 of gap, with
        // middles from -.075 to -.975.
        for (int i = 0; i < slats; i++)
            s.Add(Box(2 * Half - .01f, Pane / slats - .012f, .03f, .01f).Move(0, -(i + .5f) * Pane / slats, 0).Paint("#3b4d6b"));
        return s;
    }

    // ---------------------------------------------------------------- the magpie

    /// <summary>
    /// A magpie in a tailcoat on roller skates. She carries one tray high before her, "1", and hides another one behind her back, "2". She
    /// is placed by her skates and looks at the player; "bird" moves along.
    /// </summary>
    public static Toy Magpie()
    {
        const string coat = "#28304a", sheen = "#3d6f8e", shirt = "#f4f0e6", beak = "#3a3f4c";
        var body = Trunk(1, (.42f, .12f, .12f), (.55f, .3f, .27f), (.85f, .36f, .32f), (1.2f, .28f, .26f), (1.42f, .17f, .16f))
            .Felt(coat, .5f)
            .Add(Egg(.2f, .42f, .12f, 16).Move(0, .92f, .25f).Felt(shirt, .3f),
                Cut([new(-.24f, 1.26f), new(-.1f, 1.32f), new(0, .98f), new(-.13f, .86f)], .05f, .015f).Move(0, 0, .31f).Felt(sheen)
                .Mirror());
        // Buttons at .72, .85 and .98; the outer two sit .012 further back to follow the curve of
        // the shirt.
        for (int i = 0; i < 3; i++) body.Add(Ball(.022f, 8).Move(0, .72f + i * .13f, .372f - MathF.Abs(i - 1) * .012f).Metal(Brass));
        // The wheels have a radius of .05 and their middles at .05, so they touch y 0, the height
        // by which she is placed.
        foreach (int x in new[] { -1, 1 })                                              // coat-tails, which are her tail, too
            body.Add(Tube(.15f, .06f, 10, .6f, P(x * .14f, .66f, -.2f), P(x * .34f, .42f, -.34f), P(x * .6f, .16f, -.42f)).Felt(sheen, .5f),
                Egg(.13f, .17f, .13f, 16).Move(x * .28f, 1.17f, .04f).Felt(shirt, .4f),
                Limb(P(x * .1f, .5f, .02f), P(x * .12f, .16f, .03f), .03f, .028f, 8).Paint(beak),
                Box(.12f, .07f, .3f, .03f).Move(x * .12f, .13f, .06f).Paint(shirt),
                Disc(.05f, .05f, .01f, 14).Turn(90).Move(x * .12f, .05f, .16f).Metal(Brass),
                Disc(.05f, .05f, .01f, 14).Turn(90).Move(x * .12f, .05f, -.04f).Metal(Brass));
        // The head is built around its own middle and lifted to 1.6 by its joint. The bow tie
        // belongs to it, at -.29, and turns with it.
        var head = Ball(.25f, 20).Felt(coat, .5f)
            .Add(Lathe(16, .01f, (0, 0), (.085f, 0), (.05f, .17f), (0, .3f)).Turn(0, 90).Move(0, -.05f, .2f).Paint(beak),
            Cut([new(0, 0), new(.17f, .1f), new(.17f, -.1f)], .06f, .015f, .02f).Move(0, -.29f, .17f).Felt(shirt).Mirror(),
            Ball(.04f, 10).Move(0, -.29f, .2f).Paint(shirt),
            Tube(.035f, .012f, 8, 1, P(0, .22f, -.02f), P(.03f, .36f, -.08f), P(.1f, .43f, -.1f)).Felt(sheen));
        // Both pupils are shifted by -.012 to the same side, so that she glances aside; mirrored
        // eyes would squint.
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.075f, .09f, .04f, 18).Move(x * .105f, .06f, .2f).Paint(Snow),
                Ball(.042f, 12).Move(x * .105f - .012f, .05f, .228f).Paint(Ink));
        // A monocle, on one eye only, hence no Mirror.
        head.Add(Ringlet(.098f, .013f, 18, 4).Move(.108f, .06f, .235f).Metal(Brass));
        // The upper side of the board is at y 0, level with the wheels; the felt rises .01 above
        // it.
        var road = Box(6.4f, .08f, .56f, .02f).Move(0, -.04f, 0).Wood(Walnut)
            .Add(Box(6.36f, .014f, .4f, .004f).Move(0, .003f, 0).Felt("#56658c", .6f),
            Box(6.44f, .12f, .04f, .012f).Move(0, -.05f, .29f).Paint("#7f93b3"));
        // Mirror adds the posts at -1.1 and -2.9.
        foreach (float x in new[] { 1.1f, 2.9f }) road.Add(Limb(P(x, -.06f, -.1f), P(x, -5, -.1f), .05f, .06f, 8).Mirror().Wood(Walnut));
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("bird", "road", P(0, 0, 0), body)
            .Part("head", "bird", P(0, 1.6f, .03f), head);
        // One wing up before her, one down behind her back.
        toy.Part("up", "bird", P(-.26f, 1.2f, .06f), Tube(.12f, .06f, 12, 1, P(0, 0, 0), P(-.36f, .02f, .12f),
            P(-.66f, .42f, .16f), P(-.78f, .74f, .16f)).Felt(coat, .5f),
            Egg(.1f, .06f, .1f, 12).Move(-.78f, .8f, .16f).Felt(shirt), Tray(.62f).Move(-.78f, .9f, .16f))
            .Part("1", "up", P(-.78f, .9f, .16f));
        // The wing starts at the shoulder, its joint. Tray and joint "2" are given the same place,
        // so change both together; measured from the bird it is (1.16, .74, -.44).
        toy.Part("down", "bird", P(.26f, 1.16f, -.04f), Tube(.12f, .06f, 12, 1, P(0, 0, 0), P(.36f, -.08f, -.16f),
            P(.62f, -.3f, -.34f), P(.78f, -.46f, -.4f)).Felt(coat, .5f),
            Egg(.1f, .06f, .1f, 12).Move(.84f, -.5f, -.4f).Felt(shirt), Tray(.62f).Move(.9f, -.42f, -.4f))
            .Part("2", "down", P(.9f, -.42f, -.4f));
        return toy;
    }

    /// <summary>
    /// Plate and rim are squashed by the same .6 in depth, so they still fit as ovals: a radius of
    /// .62 leaves .372 to the front.
    /// </summary>
    static Solid Tray(float radius) => Lid(radius, .03f, 22).Size(1, 1, .6f).Paint("#b9c6d6")
        .Add(Lathe(22, 0, (radius - .01f, -.03f), (radius + .03f, -.03f), (radius + .03f, .025f), (radius - .01f, .025f)).Size(1, 1, .6f)
        .Metal(Brass));
}
