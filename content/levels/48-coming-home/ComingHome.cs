/*
 * Builds the models for the end of the story: the fair packed into trunks, a shelf, a pair of
 * wings, a suitcase, a distant factory, a ribbon and a rope of gulls. Models pairs names with
 * builder functions that make the geometry when called. Packed stacks what Trunk1 returns, and
 * HomingGulls joins Gull and Loot into named parts, with wings hung on the birds. The origin is
 * chosen for placing: the top surface for Packed and Shelf, the middle for the wings and the rope.
 * Many heights are worked out from a neighbour's, so moving one piece usually means moving the
 * next.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 471: the fair is packed up, the friend dances on it once more, and gulls bring everything back.</summary>
public sealed class ComingHome : Chapter
{
    /// <summary>
    /// Bag needs a lambda because a method with an optional parameter cannot be passed by its bare
    /// name where a function without arguments is wanted.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("packed-fair", Kind.Hanging, Packed) { Finest = .4f, Look = Look.Harbour },
        new("farewell-shelf", Kind.Hanging, Shelf) { Finest = .42f, Look = Look.Harbour },
        new("dance-wings", Kind.Hanging, Wings) { Finest = .6f },
        new("homing-gulls", Kind.Hanging, HomingGulls) { Finest = .4f, Look = Look.Harbour },
        new("toymaker-bag", Kind.Thing, static () => Bag()) { Finest = .6f },
        new("far-works", Kind.Thing, FarWorks) { Finest = .4f, Look = Look.Harbour },
        new("butterfly-dancer", Kind.Hanging, Creatures.Butterfly) { Finest = .42f },
        new("key-ribbon", Kind.Hanging, Ribbon) { Finest = .6f },
    ];

    // ---------------------------------------------------------------- what the fair is packed into

    /// <summary>A trunk with a lid, two straps and brass corners; its middle is at the origin.</summary>
    static Solid Trunk1(float x, float y, float z, string colour, string strap)
    {
        // The lid's edge and the straps are made .02 and .014 larger than the trunk, so that they
        // stand out on its faces instead of vanishing in them. Their sizes follow x, y and z, so
        // trunks of other shapes keep the same look.
        var s = Box(x, y, z, .025f).Paint(colour).Add(Box(x + .02f, .035f, z + .02f, .01f).Move(0, y * .22f, 0).Wood(Walnut),
            Box(.055f, y + .014f, z + .014f, .01f).Move(x * .28f, 0, 0).Mirror().Felt(strap),
            Box(.11f, .09f, .03f, .01f).Move(0, y * .2f, z / 2).Metal(Brass));
        // The corners are placed from half the size, with i for top and bottom and the mirror for
        // left and right. They sit at the front only, as the clasp does, so a trunk should show
        // its positive z side.
        foreach (int i in new[] { -1, 1 }) s.Add(Box(.07f, .07f, .07f, .015f).Move(x / 2 - .025f, i * (y / 2 - .025f), z / 2 - .025f)
            .Mirror().Metal(Brass));
        return s;
    }

    /// <summary>Trunks, drums, a tent and flags, 2.9 wide: somebody can dance on top. It is placed by that.</summary>
    static Toy Packed()
    {
        const string blue = "#6d8ba0", sand = "#c7a67c", moss = "#8a9a78", rose = "#b58a86", plum = "#7d6f92";
        // The board's top is at y 0, where feet go. Below it the three rows fill -.08 to -.58,
        // -.59 to -1.05 and -1.06 to -1.56, with gaps of .01 between them. A trunk of another
        // height needs its own row and those below moved.
        var s = Box(2.95f, .07f, .82f, .02f).Move(0, -.035f, 0).Wood(Plank).Add(Trunk1(1.02f, .5f, .72f, blue, sand).Move(-.94f, -.33f, 0),
            Trunk1(.86f, .5f, .7f, rose, Cream).Move(.02f, -.33f, .02f), Trunk1(.98f, .5f, .72f, moss, sand).Move(.96f, -.33f, 0),
            Trunk1(1.22f, .46f, .76f, sand, blue).Move(-.78f, -.82f, .02f), Trunk1(1.5f, .46f, .76f, plum, sand).Move(.64f, -.82f, 0),
            Trunk1(1.1f, .5f, .8f, moss, Cream).Move(-.9f, -1.31f, 0), Trunk1(.9f, .5f, .8f, blue, Cream).Move(.14f, -1.31f, .03f),
            Trunk1(.9f, .5f, .8f, rose, sand).Move(1.06f, -1.31f, 0));
        // a rolled tent, flags, and a bear who looks out of a lid
        s.Add(Limb(P(-1.62f, -.1f, .2f), P(-1.5f, -1.5f, .3f), .13f, .13f, 18).Felt("#d8c3a0"),
            Band(.12f, .145f, -.03f, .03f).Turn(0, 0, 5).Move(-1.59f, -.5f, .23f).Felt(rose),
            Band(.12f, .145f, -.03f, .03f).Turn(0, 0, 5).Move(-1.54f, -1.1f, .27f).Felt(rose));
        // The poles stand .06 apart at the foot and .13 at the tip, so they fan out. The flag
        // repeats the formula of the tip, .02 lower, and must change with it. Sways is called on
        // the cloth alone, so the pole stays stiff.
        for (int i = 0; i < 3; i++) s.Add(Limb(P(1.56f + i * .06f, -1.5f, .2f), P(1.62f + i * .13f, .16f - .1f * i, .16f), .016f, .014f, 6)
            .Wood(Oak), Cut([new(0, 0), new(.26f, -.08f), new(0, -.2f)], .014f, .004f).Move(1.62f + i * .13f, .14f - .1f * i, .16f)
            .Sways(static p => .05f).Felt(i == 1 ? Cream : sand));
        // Nine lamps run from -1.4 to 1.4. At z .43 they hang just before the board, whose front
        // edge is at .41, and the cord below shares that depth.
        for (int i = 0; i < 9; i++) s.Add(Ball(.04f, 10).Move(-1.4f + i * .35f, -.09f, .43f).Glow(Lamp));
        return s.Add(Tube(.008f, .008f, 5, 1, P(-1.46f, -.05f, .43f), P(0, -.07f, .43f), P(1.46f, -.05f, .43f)).Felt(Walnut),
            Limb(P(1.3f, -1.5f, -.2f), P(1.3f, -4, -.2f), .07f, .07f, 8).Mirror().Wood(Oak));
    }

    /// <summary>Wings for somebody whom butterflies follow, 1.9 wide. They are placed by their middle.</summary>
    static Toy Wings()
    {
        const string edge = "#4a2f45", bright = "#ff9a3d", pale = "#ffd27a";
        Vector2[] upper = [new(.04f, -.04f), new(.5f, -.02f), new(.8f, .1f), new(.95f, .42f), new(.92f, .74f), new(.7f, .86f), new(.4f,
            .72f), new(.14f, .4f)];
        Vector2[] lower = [new(.04f, .06f), new(.1f, -.4f), new(.28f, -.74f), new(.52f, -.84f), new(.74f, -.66f), new(.78f, -.34f),
            new(.56f, -.04f)];
        var s = new Solid();
        // Each wing is cut three times, shrunk towards its middle and set .02 further forward each
        // time, so a dark rim, a field and a spot show one inside the other. At a share of .8 the
        // point (.95, .42) moves to (.88, .416). The spot takes the other wing's colour.
        foreach (var (wing, middle, colour) in new[] { (upper, new Vector2(.6f, .4f), bright), (lower, new Vector2(.46f, -.4f), pale) })
            foreach (var (share, paint, z) in new[] { (1f, edge, 0f), (.8f, colour, .02f), (.34f, colour == bright ? pale : bright, .04f) })
                s.Add(Cut([.. wing.Select(p => middle + (p - middle) * share)], .03f, .01f, .05f).Move(0, 0, z).Felt(paint, .5f));
        // The square of i bends the row of dots inward as it climbs, from (.88, .36) to (.56,
        // .76).
        for (int i = 0; i < 5; i++) s.Add(Disc(.03f, .02f, .005f, 12).Move(.88f - .02f * i * i, .36f + .1f * i, .03f).Paint(Snow));
        // One side is drawn and tilted first and mirrored last, so both wings tilt alike.
        return s.Turn(0, 8).Mirror();
    }

    /// <summary>One long board on posts with a lantern at each end, 4.9 wide. It is placed by its top.</summary>
    static Toy Shelf()
    {
        var s = Box(4.86f, .07f, .4f, .02f).Move(0, -.035f, 0).Wood(Oak).Add(Box(4.9f, .1f, .04f, .012f).Move(0, -.07f, .2f).Paint(Pale));
        // Twenty pennants .23 wide stand .247 apart, from -2.35 to about 2.34, so they fill the
        // 4.9 board with narrow gaps. Another spacing needs another count.
        for (int i = 0; i < 20; i++) s.Add(Cut([new(-.115f, 0), new(.115f, 0), new(.08f, -.13f), new(-.08f, -.13f)], .02f, .006f, .03f)
            .Move(-2.35f + i * .247f, -.11f, .21f).Felt(i % 2 == 0 ? Shade : Cream));
        return s.Add(Limb(P(2.37f, 0, -.06f), P(2.37f, -4, -.06f), .045f, .055f, 10).Mirror().Wood(Walnut),
            Limb(P(.7f, -.05f, -.06f), P(.7f, -4, -.06f), .045f, .05f, 8).Mirror().Wood(Walnut));
    }

    /// <summary>His suitcase, .62 wide and .33 high, with labels of everywhere. Somebody can sit on it.</summary>
    internal static Solid Bag(bool open = false)
    {
        const string leather = "#a9744c", edge = "#7d5236";
        // The case stands on y 0 and its front face is at z .17. Labels at .171 are half sunk into
        // it and half proud of it, which keeps them from flickering against the leather.
        var s = Box(.62f, .3f, .34f, .03f).Move(0, .165f, 0).Gloss(leather, .5f)
            .Add(Box(.635f, .022f, .355f, .008f).Move(0, .21f, 0).Gloss(edge, .5f),
            Box(.05f, .31f, .352f, .01f).Move(.19f, .165f, 0).Mirror().Gloss(edge, .5f),
            Box(.05f, .05f, .02f, .006f).Move(.19f, .2f, .178f).Mirror().Metal(Brass),
            Tube(.014f, .014f, 8, 1, P(-.08f, .2f, .18f), P(-.06f, .22f, .22f), P(.06f, .22f, .22f), P(.08f, .2f, .18f)).Gloss(edge, .5f),
            Box(.11f, .07f, .006f, .002f).Turn(0, 0, 9).Move(-.05f, .1f, .171f).Paint("#f0d9a0"),
            Disc(.04f, .008f, .002f, 18).Move(.09f, .09f, .171f).Paint("#9fc1c9"));
        // The labels on the back are turned by 180 so that they face outward there.
        return s.Add(Box(.09f, .06f, .006f, .002f).Turn(180, 0, -7).Move(.03f, .12f, -.171f).Paint("#f0d9a0"),
            Cut([new(-.045f, 0), new(.045f, 0), new(0, .07f)], .006f, .002f).Turn(180).Move(-.09f, .09f, -.171f).Paint("#b7a2c4"));
    }

    /// <summary>The works behind the town, 3 wide and 6 high. One light is on.</summary>
    static Toy FarWorks()
    {
        const string wall = "#b9a5ba", roof = "#9c8ba8";
        var s = Box(3, 4.4f, .5f, .02f).Move(0, 2.2f, 0).Paint(wall);
        // Three slanted roofs, each 1 wide, stand side by side over the 3 of the wall. They start
        // at 4.38, a little below its top at 4.4, so no gap shows.
        for (int i = 0; i < 3; i++) s.Add(Cut([new(-.5f, 0), new(.5f, 0), new(.5f, .55f)], .56f, .01f).Move(i - 1, 4.38f, 0).Paint(roof));
        // The chimneys start at 4.2, hidden behind the wall. The ring's outer radius of .145 is
        // more than the chimney's at that height, about .128, so it shows as a collar.
        foreach (float x in new[] { -1.1f, .95f }) s.Add(Lathe(14, .02f, (0, 4.2f), (.17f, 4.2f), (.12f, 6), (0, 6)).Move(x, 0, -.3f)
            .Paint(wall), Band(.1f, .145f, 5.7f, 5.84f).Move(x, 0, -.3f).Paint(roof));
        // Window 3 stands at 3 * .52 - 1.04 = .52 and takes the wall's colour, because the lit one
        // is laid over it afterwards. To light another window, change both the number here and the
        // x below.
        for (int i = 0; i < 5; i++) s.Add(Box(.3f, .42f, .03f, .01f).Move(i * .52f - 1.04f, 3.95f, .26f).Paint(i == 3 ? wall : "#8577a0"));
        return s.Add(Box(.32f, .44f, .05f, .01f).Move(.52f, 3.95f, .27f).Glow("#ffd98a"));
    }

    /// <summary>
    /// The knot is at the origin. One loop and one tail are drawn and mirrored, and the felt comes
    /// last so that it covers knot, loops and tails together.
    /// </summary>
    static Toy Ribbon() => Egg(.09f, .055f, .03f, 16).Turn(0, 0, 24).Move(.085f, .02f, 0).Mirror()
        .Add(Ball(.034f, 12), Cut([new(-.02f, 0), new(.025f, 0), new(.1f, -.17f), new(.05f, -.15f), new(.03f, -.19f)], .014f, .004f)
        .Mirror()).Felt("#e0a53f", .5f);

    // ---------------------------------------------------------------- gulls with a bad conscience

    /// <summary>Where they sit down, from the middle of their rope.</summary>
    internal const int Gulls = 5;

    /// <summary>A rope between two posts with lanterns, 4.3 wide, and gulls, "gull1" to "gull5", with what they once stole. It is placed by the rope's middle.</summary>
    static Toy HomingGulls()
    {
        // The rope sags as a parabola: thirteen points from x -2.298 to 2.298, with 0 in the
        // middle and .0038 * 36 = .137 at the ends.
        var rope = Tube(.016f, .016f, 6, 1, [.. Enumerable.Range(0, 13)
            .Select(static i => P((i - 6) * .383f, .0038f * (i - 6) * (i - 6), 0))]).Felt("#c9a97c");
        for (int i = 0; i < 6; i++)
        {
            // This parabola stays close to the rope's own: at x 1.8 it gives .097 where the rope
            // is at .084, less than the rope's radius away. A deeper sag above needs a new factor
            // here, or the lanterns come loose.
            float x = (i - 2.5f) * .72f, y = .03f * x * x;
            rope.Add(Limb(P(x, y, 0), P(x, y - .1f, 0), .006f, .006f, 4).Felt(Walnut),
                Egg(.085f, .1f, .085f, 18).Move(x, y - .2f, 0).Glow(i % 2 == 0 ? "#ffd693" : "#ffe6b8"),
                Lid(.04f, .02f, 12).Move(x, y - .09f, 0).Wood(Walnut), Lid(.04f, .02f, 12).Move(x, y - .29f, 0).Wood(Walnut));
        }
        rope.Add(Limb(P(2.3f, .2f, 0), P(2.3f, -5, 0), .045f, .055f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("rope", "", P(0, 0, 0), rope);
        // Loot has things of its own for 1 to 4 and gives the hat for any other number, so a sixth
        // gull would bring a second hat.
        for (int i = 1; i <= Gulls; i++)
        {
            // The gulls all start at the rope's middle, one inside the other, until something
            // moves them. Their feet are at y 0 of their own part. The loot is shifted to z .37,
            // the tip of the beak, and hangs a little below it.
            toy.Part($"gull{i}", "rope", P(0, 0, 0), Gull(), Loot(i).Move(0, .19f, .37f));
            // Wing "a" is on the negative x side and "b" on the other, and both hang on their
            // gull, so they can flap while she moves. The grey tips are picked by x above .34
            // before Size flips the wing; after the flip, the left tip would have negative x and
            // stay white.
            foreach (int x in new[] { -1, 1 }) toy.Part($"wing{i}{(x < 0 ? "a" : "b")}", $"gull{i}", P(x * .12f, .26f, -.02f),
                Cut([new(0, -.07f), new(.28f, -.05f), new(.52f, -.13f), new(.3f, .1f), new(0, .11f)], .03f, .01f, .03f).Turn(0, 90)
                .Felt("#f4f6f7").Where(static p => p.X > .34f, "#8e9aa8").Size(x, 1, 1));
        }
        return toy;
    }

    /// <summary>She stands on the rope and looks guilty.</summary>
    static Solid Gull() => Egg(.14f, .14f, .22f, 22).Move(0, .2f, 0).Felt("#fbfbf8")
        .Add(Ball(.105f, 18).Move(0, .37f, .14f).Felt("#fbfbf8"), Eyes(.05f, .034f).Move(0, .4f, .215f),
        Limb(P(0, .355f, .23f), P(0, .33f, .37f), .034f, .014f, 8).Paint("#e8a53c"),
        Egg(.04f, .012f, .02f, 8).Turn(0, 0, -16).Move(.05f, .45f, .21f).Mirror().Felt("#c9d0d6"),
        Limb(P(.05f, .08f, 0), P(.05f, 0, .01f), .014f, .014f, 5).Mirror().Paint("#e8a53c"),
        Egg(.07f, .02f, .12f, 10).Turn(0, 12).Move(0, .22f, -.24f).Felt("#8e9aa8"));

    /// <summary>A sausage, a sailor's cap, a cup, a sock and the hat of level 320.</summary>
    static Solid Loot(int number) => number switch
    {
        1 => Tube(.045f, .045f, 10, 1, P(-.15f, .06f, 0), P(-.08f, 0, 0), P(.08f, 0, 0), P(.15f, .06f, 0)).Gloss("#b5684c", .4f),
        2 => Lathe(20, .01f, (0, -.02f), (.11f, -.02f), (.15f, .05f), (.12f, .08f), (0, .08f)).Felt(Snow)
            .Add(Band(.1f, .118f, -.03f, .01f).Felt("#5d7ea6")),
        3 => Lathe(18, .008f, (0, -.14f), (.06f, -.14f), (.02f, -.09f), (.02f, -.05f), (.1f, .08f), (.08f, .08f), (0, 0)).Metal(Brass, .2f)
            .Add(Ringlet(.045f, .01f, 16, 5).Move(.1f, .02f, 0).Mirror().Metal(Brass, .2f)),
        4 => Tube(.045f, .05f, 10, 1, P(0, .05f, 0), P(0, -.1f, 0), P(.1f, -.15f, 0)).Felt("#9b86b5")
            .Add(Band(.03f, .055f, .01f, .06f).Felt(Cream)),
        _ => Lathe(20, .008f, (0, -.02f), (.17f, -.02f), (.17f, 0), (.09f, .01f), (.09f, .09f), (0, .1f)).Felt("#d8bb84")
            .Add(Band(.085f, .096f, .01f, .04f).Felt("#a2586a")),
    };
}
