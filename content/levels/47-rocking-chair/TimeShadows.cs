/*
 * Builds the models for two story levels: glowing screens with dark silhouettes to put before
 * them, and two robot children at a string game with a garden fence. Models pairs names with
 * builder functions, and a builder makes its geometry when it is called, so the builders share
 * nothing but colour constants. Round, Slab and Vase give flat outlines to Shadow, while Cradle
 * puts together Body, Head, Whiskers and Thought. Pieces that have to move apart from the rest,
 * such as needles, knots and ropes, are named parts hung on a parent, and a clip goes by those
 * names.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 461 and 462: shadows that are ahead of their time, and robots as children.</summary>
public sealed class TimeShadows : Chapter
{
    /// <summary>
    /// The shades are pieced together from overlapping flats so that the silhouette has no gap. The
    /// balloon's disc reaches down to 1.05 - .4 = .65, its knot spans .58 to .7, and the string
    /// ends at .6.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("time-screens", Kind.Thing, Screens) { Finest = .6f },
        new("time-lamp", Kind.Thing, StreetLamp) { Finest = .6f },
        new("time-knitter", Kind.Thing, Knitter) { Finest = .6f },
        new("time-shade-plate", Kind.Hanging, static () => Shadow(Round(.34f, 0, .46f), Slab(.3f, .08f))) { Finest = .6f },
        new("time-shade-vase", Kind.Hanging, static () => Shadow(Cut(Vase(), .01f, 0))) { Finest = .6f },
        new("time-shade-balloon", Kind.Hanging, static () => Shadow(Round(.4f, 0, 1.05f),
            Cut([new(-.07f, .58f), new(.07f, .58f), new(0, .7f)], .01f, 0),
            Limb(P(0, 0, 0), P(0, .6f, 0), .012f, .012f, 6))) { Finest = .6f },
        new("time-shade-savings", Kind.Hanging, static () => Shadow(Box(.9f, .62f, .01f, 0).Move(0, .31f, 0), Slab(.5f, .72f),
            Round(.13f, 0, .9f),
            Box(.36f, .05f, .012f, 0).Move(0, .68f, .01f))) { Finest = .6f },
        new("time-sock", Kind.Hanging, Sock) { Finest = .6f },
        new("time-cradle", Kind.Thing, Cradle) { Finest = .5f },
        new("time-fence", Kind.Thing, Fence) { Finest = .6f },
    ];

    /// <summary>
    /// Dusk colours the loose shades and the knitting hen alike, and Paper is shared by the large
    /// and the small screens, so a change here keeps them matched.
    /// </summary>
    const string Dusk = "#6b4030", Paper = "#ffe2a6", Bright = "#fff0cc", Post = "#5c4a6e";

    // ---------------------------------------------------------------- 461: screens and shadows

    static Solid Round(float radius, float x, float y) => Disc(radius, .01f, 0, 60).Move(x, y, 0);
    static Solid Slab(float width, float y) => Box(width, .1f, .01f, 0).Move(0, y, 0);
    /// <summary>
    /// The dusk glow goes on after the parts are gathered, so one call covers them and callers can
    /// hand over bare shapes.
    /// </summary>
    static Toy Shadow(params ReadOnlySpan<Solid> parts) => new Toy().Part("shade", "", P(0, 0, 0), new Solid().Add(parts).Glow(Dusk));

    static Vector2[] Vase()
    {
        (float X, float Y)[] half = [(.2f, 0), (.34f, .22f), (.36f, .42f), (.2f, .68f), (.15f, .8f), (.24f, .94f)];
        // The right side runs upward and the mirrored left side comes back down, which gives one
        // closed outline. Without the reversal it would jump from (.24, .94) to (-.2, 0) and cross
        // itself.
        return [.. half.Select(static p => new Vector2(p.X, p.Y)), .. half.Reverse().Select(static p => new Vector2(-p.X, p.Y))];
    }

    /// <summary>Three paper screens, 5.5 wide and 3.6 high, with a ledge before them 1.15 high, and two more 2.35 high.</summary>
    static Toy Screens()
    {
        // Boxes are centred on their position, so the ledge's top is 1.115 + .07 / 2 = 1.15.
        var s = Box(5.6f, .07f, .34f, .02f).Move(0, 1.115f, .56f).Wood(Plank)
            .Add(Box(5.6f, .1f, .04f, .01f).Move(0, 1.08f, .74f).Wood(Walnut));
        for (int i = -1; i <= 1; i++)
        {
            // The bays stand at -1.84, 0 and 1.84, as far apart as their rails are long, so the
            // rails meet end to end.
            float x = i * 1.84f;
            // The paper runs from .96 to 3.6 and hides its edges in the rails at .92 and 3.62. The
            // bright oval lies a little in front, or the paper would swallow it. The post is
            // mirrored before it moves to x; the other way round, its copy would land in the
            // opposite bay.
            s.Add(Box(1.66f, 2.64f, .03f, .01f).Move(x, 2.28f, 0).Glow(Paper),
                Disc(.76f, .01f, 0, 36).Size(1, 1.5f, 1).Move(x, 2.28f, .02f).Glow(Bright),
                Box(.08f, 3.7f, .1f, .02f).Move(.85f, 1.85f, 0).Mirror().Move(x, 0, 0).Wood(Post),
                Box(1.84f, .1f, .12f, .02f).Move(x, 3.62f, 0).Wood(Post), Box(1.84f, .1f, .12f, .02f).Move(x, .92f, 0).Wood(Post));
            // Only the outer bays get a high shelf, with its top at 2.32 + .03 = 2.35 and a leg
            // that stands on the ledge.
            if (i != 0) s.Add(Box(.66f, .06f, .3f, .02f).Move(x, 2.32f, .56f).Wood(Plank),
                Limb(P(x, 2.3f, .5f), P(x, 1.1f, .5f), .03f, .03f, 8).Wood(Walnut));
        }
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-2.7f + i * 1.8f, 1.1f, .5f), P(-2.7f + i * 1.8f, -1, .5f), .045f, .06f, 8).Wood(Walnut));
        return s;
    }

    /// <summary>A street lamp, 4.6 high, that bends over to the right and has a sly face.</summary>
    static Toy StreetLamp()
    {
        var post = Tube(.09f, .06f, 14, 1, P(0, -1, 0), P(0, 2.2f, 0), P(.02f, 3.6f, 0), P(.3f, 4.2f, 0), P(.72f, 4.2f, 0)).Metal(Post, .4f)
            .Add(Lathe(16, .02f, (0, 0), (.24f, 0), (.12f, .3f), (0, .3f)).Metal(Post, .4f));
        // The head is drawn around its hanging point, with y 0 at the arm. The face has to follow
        // the cone: at the eyes' height of -.34 its radius is about .37, which is their z. The
        // brow is tilted before it is mirrored, so the two slope against each other.
        var head = Lathe(8, .02f, (0, -.72f), (.3f, -.72f), (.42f, -.1f), (0, -.1f)).Glow("#ffd98a")
            .Add(Lathe(8, .02f, (0, -.12f), (.52f, -.12f), (.16f, .14f), (0, .2f)).Metal(Post, .4f),
            Lid(.34f, .06f).Move(0, -.72f, 0).Metal(Post, .4f),
            Eyes(.15f, .1f).Move(0, -.34f, .37f),
            Box(.26f, .09f, .1f, .02f).Turn(0, 0, -16).Move(.15f, -.24f, .4f).Mirror().Metal(Post, .4f),
            Tube(.025f, .015f, 8, 1, P(-.14f, -.56f, .35f), P(.04f, -.6f, .37f), P(.2f, -.47f, .35f)).Paint(Ink));
        // The lamp is a part of its own at the end of the post's curve, so it can turn there while
        // the post stands. If the last point of the tube moves, this position has to follow.
        return new Toy().Part("post", "", P(0, 0, 0), post).Part("lamp", "post", P(.78f, 4.2f, 0), head);
    }

    /// <summary>A small screen, 1.2 wide and 1.4 high, on which the shadow of a hen knits: somebody before it is an egg still.</summary>
    static Toy Knitter()
    {
        var s = Box(1.2f, 1.3f, .03f, .01f).Move(0, .8f, 0).Glow(Paper)
            .Add(Box(.06f, 1.5f, .08f, .015f).Move(.61f, .75f, 0).Mirror().Wood(Post),
            Box(1.3f, .08f, .1f, .02f).Move(0, 1.47f, 0).Wood(Post));
        // The hen is gathered in a solid of her own so that one Move and one Glow serve the whole
        // silhouette. The .03 brings her clear of the paper, whose face is at .015.
        s.Add(new Solid().Add(Round(.2f, 0, 1.06f), Egg(.36f, .36f, .006f, 24).Move(0, .58f, .01f),
            Cut([new(.16f, 1.14f), new(.42f, 1.03f), new(.16f, .96f)], .01f, 0), Cut([new(-.2f, .6f), new(-.56f, 1f), new(-.5f, .5f)],
                .01f, 0),
            Round(.07f, -.1f, 1.27f), Round(.08f, .02f, 1.3f), Round(.07f, .13f, 1.26f))
            .Move(0, 0, .03f).Glow(Dusk));
        // The knob sits at the needle's origin, which makes it the pivot. Side 1 leans left and -1
        // leans right, so on the sheet the tips end at x -.46 and .62.
        Solid Needle(float side) => Limb(P(0, 0, 0), P(-.36f * side, .3f, 0), .02f, .012f, 6).Add(Ball(.05f, 10)).Glow(Dusk);
        return new Toy().Part("sheet", "", P(0, 0, 0), s).Part("needle1", "sheet", P(-.1f, .6f, .06f), Needle(1))
            .Part("needle2", "sheet", P(.26f, .6f, .06f), Needle(-1));
    }

    /// <summary>
    /// The origin is at the peg and the sock hangs below it, down to about -.46. The purple felt
    /// goes on before the cuff and the peg are added, so these keep their own colours.
    /// </summary>
    static Toy Sock() => Box(.17f, .32f, .05f, .02f).Move(0, -.2f, 0).Add(Egg(.15f, .08f, .05f, 14).Move(.06f, -.38f, 0))
        .Felt("#a78fb5", .7f)
        .Add(Box(.175f, .07f, .055f, .01f).Move(0, -.12f, 0).Felt(Cream, .7f), Box(.04f, .1f, .07f, .01f).Move(0, -.03f, 0).Wood(Oak));

    // ---------------------------------------------------------------- 462: cat's cradle

    const string Tin = "#c57f6c", Light = "#e4c1a8", Rope = "#fff2d4";

    /// <summary>
    /// Two robot children, 5.8 wide and 4.6 high, with a string between their hands. Its knots, "1" to "7", and ropes, "rope0" and so on, are
    /// where their clip puts them. "old1" and "old2" are what will grow on their faces.
    /// </summary>
    static Toy Cradle()
    {
        var toy = new Toy().Part("yard", "", P(0, 0, 0));
        foreach (int side in new[] { -1, 1 })
        {
            // The child on the left, side -1, has part names that end in 1, and the one on the
            // right has names that end in 2.
            string who = side < 0 ? "1" : "2";
            // The body is merged into the yard and stands still. The head is a part, and the
            // whiskers hang on the head, so they follow when it moves.
            toy.On("yard", Body(side)).Part("head" + who, "yard", P(side * 2.35f, 3.2f, -.1f), Head(side))
                .Part("old" + who, "head" + who, P(0, .38f, .46f), Whiskers());
        }
        // Knots and ropes lie at z .22, the depth of the hands in Body, so the string stays in the
        // plane of the fingers. Until they are moved, the knots sit on one spot.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "yard", P(0, 0, .22f), Ball(.07f, 12).Paint("#e0ab6a"),
            Lid(.13f, .05f, 16).Wood(Plank));
        // A rope is one unit long and runs along x from its own origin, so scaling x by the
        // distance between two knots makes it reach: .5 for knots half a unit apart.
        for (int i = 0; i < 14; i++) toy.Part($"rope{i}", "yard", P(0, 0, .22f),
            Tube(.034f, .034f, 6, 1, P(0, 0, 0), P(1, 0, 0)).Paint(Rope));
        return toy.Part("thought", "yard", P(0, 4.1f, .1f), Thought());
    }

    /// <summary>A cloud with three dots, which both of them think.</summary>
    static Solid Thought()
    {
        var s = Egg(.5f, .26f, .1f, 24).Add(Egg(.3f, .24f, .1f, 20).Move(.36f, .05f, 0).Mirror(), Egg(.3f, .2f, .1f, 20).Move(0, .16f, 0),
            Ball(.08f, 12).Move(.86f, .16f, 0).Mirror(), Ball(.06f, 12).Move(1.1f, .22f, 0).Mirror(),
            Ball(.045f, 12).Move(1.3f, .2f, 0).Mirror()).Paint(Snow);
        for (int i = -1; i <= 1; i++) s.Add(Disc(.075f, .05f, .01f, 18).Move(i * .27f, .03f, .11f).Paint("#7f6f9c"));
        return s;
    }

    static Solid Body(int side)
    {
        var s = Box(1.1f, 1.35f, .8f, .14f).Move(2.42f, 2.3f, -.2f).Metal(Tin, .35f)
            .Add(Box(.8f, .7f, .06f, .06f).Move(2.42f, 2.5f, .2f).Paint(Light),
            Cut([new(-.4f, .3f), new(.4f, .3f), new(0, -.3f)], .05f, .02f, .1f).Move(2.42f, 2.76f, .25f).Felt(Cream, .5f),
            Star(.12f, .04f).Move(2.42f, 2.78f, .3f).Metal(Brass), Limb(P(2.15f, 1.7f, -.1f), P(2.15f, .2f, 0), .17f, .2f, 14).Metal(Steel),
            Limb(P(2.68f, 1.7f, -.1f), P(2.68f, .2f, 0), .17f, .2f, 14).Metal(Steel),
            Box(.5f, .26f, .8f, .1f).Move(2.1f, .13f, .14f).Metal(Tin, .35f),
            Box(.5f, .26f, .8f, .1f).Move(2.74f, .13f, .14f).Metal(Tin, .35f));
        // A raised and a low arm start from the same shoulder. The elbow's height is halfway
        // between the hand and 2.4: 2.725 for the hand at 3.05, and 1.95 for the one at 1.5.
        foreach (float y in new[] { 3.05f, 1.5f })
        {
            s.Add(Tube(.11f, .09f, 12, 1, P(1.9f, 2.55f, .05f), P(1.68f, (y + 2.4f) / 2, .3f), P(1.52f, y, .22f)).Metal(Steel),
                Ball(.17f, 16).Move(1.48f, y, .22f).Metal(Light, .35f));
            for (int i = -1; i <= 1; i++) s.Add(Limb(P(1.46f, y, .22f), P(1.24f, y + i * .15f, .22f), .055f, .05f, 8).Metal(Light, .35f));
        }
        // The body is drawn for the right side with its hands towards the middle. A side of -1
        // flips it over x 0, so that it faces the other child.
        return s.Size(side, 1, 1);
    }

    /// <summary>
    /// Only the face depends on side: it shifts .08 towards the middle, so the two look at each
    /// other. The yellow blades are mirrored before they turn, which keeps them in one straight
    /// line.
    /// </summary>
    static Solid Head(int side) => Box(1.06f, .84f, .8f, .2f).Move(0, .46f, 0).Metal(Tin, .35f)
        .Add(Eyes(.23f, .17f).Move(-side * .08f, .56f, .4f), Smile(.14f, .07f, .026f).Move(-side * .08f, .28f, .43f),
        Egg(.1f, .07f, .03f, 12).Move(.4f, .34f, .39f).Mirror().Paint(Cheek),
        Limb(P(0, .86f, 0), P(0, 1.12f, 0), .03f, .03f, 8).Metal(Steel),
        Egg(.3f, .03f, .08f, 14).Move(.26f, 1.12f, 0).Mirror().Turn(20).Paint(Yellow), Ball(.07f, 12).Move(0, 1.14f, 0).Paint(Coral));

    const string Yellow = "#e8c071";

    /// <summary>
    /// The rings sit .18 above the moustache, and since Cradle hangs this part at .38 on the head,
    /// they come to .56, the height of the eyes in Head.
    /// </summary>
    static Solid Whiskers() => Egg(.22f, .08f, .06f, 16).Turn(0, 0, -16).Move(.18f, 0, 0).Mirror().Felt(Snow, .6f)
        .Add(Ringlet(.2f, .025f, 26, 6).Move(.23f, .18f, .04f).Mirror().Metal(Brass),
        Egg(.2f, .32f, .08f, 18).Move(0, -.34f, -.02f).Felt(Snow, .6f));

    /// <summary>A garden fence, 3.2 wide and 3.9 high, that carries plates, each before a picture of something else.</summary>
    static Toy Fence()
    {
        var s = Box(3.1f, .1f, .3f, .02f).Move(0, 3.75f, 0).Wood(Plank);
        // Nine boards .29 wide stand .34 apart, which leaves gaps of .05. They end at 3.7, just
        // where the underside of the top plank lies.
        for (int i = 0; i < 9; i++) s.Add(Box(.29f, 3.7f, .06f, .03f).Move(-1.36f + i * .34f, 1.85f,
            -.06f).Paint(i % 2 == 0 ? "#a9bfae" : "#98b1a2", roughness: .8f));
        return s;
    }
}
