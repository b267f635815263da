/*
 * Builds the figures and stages of three fairy-tale levels from simple solids, and the small flat
 * pictures of the same tales that TinTales sets into its open book. Models names the builders;
 * each returns either one Solid or a Toy, a tree of named parts placed relative to their parent. A
 * part without a shape is a mount, a named place where something can be put. Loops and helpers
 * drop what Add, On and Part return, so the code relies on these changing their object in place.
 * Many heights are sums of others, so a shape and the mounts on it have to move together.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 355 to 357: a tower of mattresses, a girl with an apron full of stars, and four musicians who are a monster.</summary>
public sealed class TinStage : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("mattress-tower", Kind.Thing, MattressTower) { Finest = .5f },
        new("pea-nightcap", Kind.Hanging, static () => NightCap()) { Finest = .6f },
        new("star-girl", Kind.Thing, StarGirl) { Finest = .5f },
        new("star-carrier", Kind.Hanging, StarCarrier) { Finest = .6f },
        new("generous-moon", Kind.Hanging, GenerousMoon) { Finest = .5f },
        new("four-musicians", Kind.Thing, FourMusicians) { Finest = .5f },
    ];

    /// <summary>
    /// The tail starts at y .26, inside the cone whose tip is at .32, so no gap shows at the joint.
    /// It ends at y .16, where the bobble, reaching up to .175, swallows its open end.
    /// </summary>
    internal static Solid NightCap() =>
        Lathe(22, .02f, (0, 0), (.2f, 0), (.2f, .06f), (.17f, .08f), (.08f, .28f), (0, .32f)).Felt("#a9a0c4", .5f)
        .Add(Tube(.08f, .03f, 12, .6f, P(0, .26f, 0), P(.12f, .36f, 0), P(.27f, .3f, .02f), P(.3f, .16f, .03f)).Felt("#a9a0c4", .5f),
        Band(.17f, .225f, -.01f, .08f).Felt(Cream, .7f), Ball(.055f, 12).Move(.3f, .12f, .03f).Felt(Cream, .7f));

    // ---------------------------------------------------------------- 355: the pea

    /// <summary>On a page: somebody looks out below a mattress, and the next one will be one higher.</summary>
    internal static Solid Bed()
    {
        // The bed board comes first as the base, and all else is added to it.
        var s = Box(.9f, .06f, .05f, .01f).Move(.24f, -.44f, 0).Paint(Walnut);
        // A step of .3 under mattresses .25 high leaves slits of .05: the centres lie at -.28, .02
        // and .32.
        foreach (var (i, colour) in new[] { "#8f62c0", "#3f7fc4", "#3f9f5c" }.Index())
            s.Add(Box(.82f, .25f, .06f, .05f).Move(.24f, -.28f + i * .3f, 0).Paint(colour));
        // The figure lies on its side, so body, head and hat follow each other to the left at one
        // height. The body ends at x -.12, past the mattress edge at -.17, and so seems to come
        // out from under it.
        return s.Add(Box(.2f, .18f, .07f, .02f).Move(-.22f, -.3f, 0).Paint(Red), Disc(.1f, .08f, .01f, 20).Move(-.37f, -.3f, 0).Paint("#f1c9a2"),
            Box(.08f, .22f, .09f, .02f).Move(-.47f, -.3f, 0).Paint(Ink)).Put(Placards.Arrow(Placards.GreenPen).Turn(0, 0, 90), -.66f, -.16f, .7f)
            .Put(Placards.Sight(Placards.RedPen), -.34f, .04f, .62f).Put(Placards.Tick(), -.66f, .3f, .55f);
    }

    /// <summary>
    /// Layer is the step from one stack of mattresses to the next, Lowest the underside of the
    /// first, and Tower the x of the middle of the bed. The top of the pile is Lowest + 6 * Layer =
    /// 3.71.
    /// </summary>
    const float Layer = .46f, Lowest = .95f, Tower = .35f;

    /// <summary>
    /// Twenty mattresses, 2.4 wide, on a bed whose pea snores. Rogues lie between them, "1" to "6" from below, and slide out to the left.
    /// "robot1" and "robot2" hold a ladder at the right,
    /// "post1" to "post3" are bedposts, and "seat" is on top, 3.75 high.
    /// </summary>
    static Toy MattressTower()
    {
        // One colour for each stack; the loop below reads six of them by index, so the two counts
        // must agree.
        string[] ticking = ["#b7a6c6", "#a4b4cb", "#cdb9a9", "#a9bda9", "#c5a9b2", "#b9b3a0"];
        // The legs are mirrored before they move by Tower, because Mirror works about x = 0: they
        // land at 1.7 and -1.0. Mirrored afterwards, the second would stand at -1.7, away from the
        // frame. The pea's lowest point, .79, rests on the frame's top, .78, and its centre lies
        // just before the mattress front at z .55, so that its face stays visible.
        var bed = Box(3, .16f, 1.3f, .04f).Move(Tower, .7f, 0).Wood(Walnut)
            .Add(Box(.14f, .7f, .14f, .03f).Move(1.35f, .35f, .5f).Mirror().Move(Tower, 0, 0).Wood(Walnut),
            Ball(.17f, 20).Move(Tower - .6f, .96f, .58f).Gloss("#8fae5d", .3f),
            TinTales.ShutEyes(.06f, .045f).Move(Tower - .6f, .99f, .745f), Ball(.035f, 10).Move(Tower - .6f, .91f, .75f).Paint(Ink),
            // a bright end, against which one sees who looks out
            Box(1.5f, 3.1f, .08f, .05f).Move(Tower - 1.9f, 2.3f, -.6f).Felt("#fff3d6", .6f));
        var toy = new Toy().Part("bed", "", P(0, 0, 0), bed);
        for (int i = 0; i < 6; i++)
        {
            // Underside of this stack: .95 for the first, 3.25 for the sixth.
            float y = Lowest + i * Layer;
            // The mattresses belong to the fixed bed, and only an empty mount is made for the
            // rogue. It lies at x -.8, just inside the left edge at -.85, and at half the height
            // of the stack, so a short way to the left brings its guest into view.
            toy.On("bed", Mattress(ticking[i]).Move(Tower, y, 0)).Part($"{i + 1}", "bed", P(Tower - 1.15f, y + .22f, -.05f));
        }
        // The pillow's underside is .02 below its own origin, so it sinks a little into the top
        // mattress instead of floating on it.
        toy.Part("pillow", "bed", P(Tower - .45f, Lowest + 6 * Layer, .1f), Egg(.66f, .36f, .36f, 28).Move(0, .34f, 0).Felt(Snow, .6f),
            Eyes(.2f, .11f).Move(0, .42f, .32f), Limb(P(.1f, .56f, .34f), P(.34f, .66f, .3f), .035f, .03f, 8).Mirror().Paint(Ink),
            Tube(.022f, .022f, 8, 1, P(-.14f, .16f, .32f), P(0, .22f, .34f), P(.14f, .16f, .32f)).Paint(Ink),
            Egg(.09f, .05f, .03f, 12).Move(.37f, .3f, .28f).Mirror().Paint(Cheek));
        // The seat is at x .95, clear of the pillow, which ends at .56.
        toy.Part("seat", "bed", P(Tower + .6f, Lowest + 6 * Layer + .02f, .2f));
        AddPost(toy, 1, P(-1.75f, 4.1f, -.4f));
        AddPost(toy, 2, P(2.05f, 4.1f, -.4f));
        AddPost(toy, 3, P(-2.3f, 2.7f, -.2f));
        // AddLadder returns the same toy, now complete.
        return AddLadder(toy);
    }

    /// <summary>Three thin mattresses with one gap between them, .46 high and 2.4 wide.</summary>
    static Solid Mattress(string colour)
    {
        var s = new Solid();
        // Each layer is .14 thick at a step of .15, so the stack ends at .44 and leaves .02 below
        // the next one. The middle layer is cream and .06 narrower, which makes the layers
        // readable from the front.
        for (int i = 0; i < 3; i++)
            s.Add(Box(2.4f - .06f * (i % 2), .14f, .9f, .06f).Move(0, .07f + i * .15f, .1f).Felt(i == 1 ? Cream : colour, .6f));
        // Eight buttons from x -1.05 to 1.05, sunk halfway into the front face at z .55.
        for (int i = 0; i < 8; i++) s.Add(Ball(.026f, 8).Move(-1.05f + i * .3f, .22f, .55f).Metal(Brass));
        return s;
    }

    /// <summary>
    /// The post is upright, since its foot takes X and Z from the top and starts at the height of
    /// the bed frame. The mount floats .5 above the knob's centre, not on it.
    /// </summary>
    static void AddPost(Toy toy, int number, Vector3 top) =>
        toy.On("bed", Limb(P(top.X, .7f, top.Z), top, .05f, .045f, 10).Wood(Walnut), Ball(.09f, 14).Move(top).Metal(Brass, .2f))
        .Part($"post{number}", "bed", top + P(0, .5f, 0));

    static Toy AddLadder(Toy toy)
    {
        // The rails stand .2 to either side of the part's own middle, so Mirror can make the
        // second one; the part then carries both to the right of the tower.
        var s = Limb(P(-.2f, .7f, 0), P(-.2f, 3.9f, 0), .035f, .035f, 8).Mirror().Wood(Plank);
        // Eleven rungs from y .9 to 3.7, which keeps the last one below the rail ends at 3.9.
        for (int i = 0; i < 11; i++) s.Add(Limb(P(-.2f, .9f + i * .28f, 0), P(.2f, .9f + i * .28f, 0), .028f, .028f, 8).Wood(Plank));
        // The two shelves are .12 thick around y 1.3 and 2.7, so their tops are 1.36 and 2.76,
        // exactly the heights of the robots' mounts. Whoever moves a shelf must move its mount
        // too.
        return toy.Part("ladder", "bed", P(1.82f, 0, .1f), s)
            .On("bed", Box(1, .12f, .7f, .03f).Move(2.15f, 1.3f, .3f).Wood(Oak), Box(1, .12f, .7f, .03f).Move(2.15f, 2.7f, .3f).Wood(Oak))
            .Part("robot1", "bed", P(2.25f, 1.36f, .3f)).Part("robot2", "bed", P(2.25f, 2.76f, .3f));
    }

    // ---------------------------------------------------------------- 356: the apron

    /// <summary>On a page: two hands hold an apron, which is shut, or open with gold in it.</summary>
    internal static Solid Apron(bool isOpen)
    {
        // Points run around the edge in order. Open, the cloth is widest at the top; shut, it
        // narrows to a neck .28 wide.
        Vector2[] shape = isOpen ? [new(-.5f, .06f), new(-.34f, -.36f), new(.34f, -.36f), new(.5f, .06f)]
            : [new(-.14f, .22f), new(-.32f, -.3f), new(0, -.38f), new(.32f, -.3f), new(.14f, .22f)];
        var s = Cut(shape, .07f, .01f, .05f).Paint("#8493b5");
        // The hands follow the upper corners of the chosen outline: .48 beside the corner at .5
        // when open, .1 beside the one at .14 when shut.
        foreach (int x in new[] { -1, 1 }) s.Add(Disc(.09f, .1f, .01f, 18).Move(x * (isOpen ? .48f : .1f), isOpen ? .08f : .26f, 0)
            .Paint("#e8bf98"));
        // The coins lie at x -.26, 0 and .26, the middle one higher, and their lower edges dip
        // below the apron's rim at .06, so they seem to lie in it.
        if (isOpen) for (int i = 0; i < 3; i++) s.Add(Disc(.15f, .05f, .01f, 22).Move(i * .26f - .26f, i == 1 ? .22f : .12f, 0).Paint(Sun));
        return s;
    }

    /// <summary>A tin girl, 4.2 high, who looks up and holds her apron. "gold" lies in it, 1.5 high and 1.6 wide, and "flap" shuts
    /// it.</summary>
    static Toy StarGirl()
    {
        // Shared so that the sleeves match the dress, and the hands match the face that GirlHead
        // paints.
        const string dress = "#8493b5", skin = "#e8cdb2";
        var toy = new Toy().Part("girl", "", P(0, 0, 0),
            Lathe(36, .04f, (0, .35f), (1.15f, .35f), (.95f, 1.1f), (.5f, 2.3f), (.42f, 2.7f), (0, 2.75f)).Metal(dress, .35f),
            Limb(P(.3f, .4f, .1f), P(.32f, .08f, .14f), .1f, .09f, 12).Mirror().Metal(Tin),
            Egg(.19f, .1f, .28f, 16).Move(.33f, .08f, .24f).Mirror().Gloss("#7a5a55", .4f),
            Band(.42f, .55f, 2.26f, 2.4f).Metal(Brass, .25f));
        // The angles run from -1.375 to 1.375 radians, about 79 degrees to either side of the
        // front, so the back has no rivets. The radius 1.12 fits the skirt's slope at y .48, where
        // it is about 1.115; another height needs another radius.
        for (int i = 0; i < 12; i++)
            toy.On("girl", Ball(.045f, 8).Move(1.12f * Sin((i - 5.5f) * .25f), .48f, 1.12f * Cos((i - 5.5f) * .25f)).Metal(Brass, .25f));
        // The upright cloth is the apron's back, and the board before it is the floor that carries
        // the gold. The board's top is at 1.25, so the "gold" mount lies .01 above it.
        toy.On("girl", Cut([new(-1, 0), new(1, 0), new(.85f, .95f), new(-.85f, .95f)], .06f, .02f, .1f).Move(0, 1.2f, 1.02f)
            .Felt("#c9bfa9", .5f), Box(2, .1f, .55f, .03f).Move(0, 1.2f, 1.25f).Felt(Cream, .5f));
        // The flap's origin is on its lower edge, and z 1.66 puts it before the board, which ends
        // at 1.525.
        toy.Part("gold", "girl", P(0, 1.26f, 1.25f)).Part("flap", "girl", P(0, 1.16f, 1.66f), Flap());
        // Each arm is a part of its own, so the side is worked into the coordinates; Mirror would
        // put both into one part. The hands end near the flap's upper corners.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "girl", P(x * .46f, 2.5f, .1f),
                Tube(.13f, .1f, 14, 1, P(0, 0, 0), P(x * .5f, -.3f, .4f), P(x * .58f, -.42f, 1.2f)).Metal(dress, .35f),
                Ball(.14f, 16).Move(x * .58f, -.44f, 1.36f).Paint(skin));
        return toy.Part("girl-head", "girl", P(0, 2.8f, .05f), GirlHead(skin));
    }

    static Solid Flap()
    {
        // The edge is straight below and wavy above, as cloth hangs between folds.
        var s = Cut([new(-1.02f, 0), new(1.02f, 0), new(1.06f, 1.12f), new(.5f, 1.02f), new(0, 1.08f), new(-.5f, 1.02f),
            new(-1.06f, 1.12f)], .07f, .025f, .08f).Felt(Cream, .6f);
        // Seven stars in a zigzag: even ones at y .35, odd ones at .7, just before the front face.
        for (int i = 0; i < 7; i++) s.Add(Star(.1f, .02f).Move(-.75f + i * .25f, i % 2 == 0 ? .35f : .7f, .045f).Paint("#b6a9c6"));
        return s;
    }

    static Solid GirlHead(string skin)
    {
        // The hair is a larger egg pushed back by .12: it shows at the sides and on top, but ends
        // at z .38, behind the face at .52. The pupils sit .09 above the middle of the whites,
        // which turns her look upwards.
        var s = Egg(.62f, .6f, .52f, 34).Move(0, .5f, 0).Paint(skin, roughness: .4f)
            .Add(Egg(.66f, .5f, .5f, 30).Move(0, .72f, -.12f).Felt("#8a6650", .7f),
            Egg(.16f, .19f, .07f, 20).Move(.22f, .58f, .47f).Mirror().Paint(Snow),
            Egg(.08f, .1f, .04f, 16).Move(.22f, .67f, .53f).Mirror().Paint(Ink), Ball(.05f, 12).Move(0, .42f, .54f).Paint("#d9ab92"),
            Egg(.08f, .07f, .04f, 14).Move(0, .24f, .47f).Paint("#8a4a50"),
            Egg(.11f, .07f, .04f, 14).Move(.38f, .36f, .4f).Mirror().Paint(Cheek));
        // The plaits start inside the hair, so their upper ends are hidden.
        foreach (int x in new[] { -1, 1 })
            s.Add(Tube(.14f, .06f, 12, 1, P(x * .58f, .55f, -.05f), P(x * .78f, .3f, 0), P(x * .74f, 0, .05f)).Felt("#8a6650", .7f),
            Ball(.09f, 12).Move(x * .78f, .26f, .02f).Gloss("#b9767f"));
        return s;
    }

    /// <summary>A star with a sleepy face, 1.1 wide, that carries a tray, "1", 1.5 wide.</summary>
    static Toy StarCarrier() => new Toy()
        .Part("star", "", P(0, 0, 0), Star(.55f, .14f).Move(0, -.3f, 0).Metal("#d8c48c", .35f), Face(.2f).Move(0, -.24f, .09f),
        Box(1.5f, .05f, .4f, .015f).Move(0, .17f, 0).Wood(Plank),
        Limb(P(0, 0, 0), P(.6f, .16f, 0), .025f, .025f, 8).Mirror().Metal(Brass)).Part("1", "star", P(0, .2f, 0));

    /// <summary>A moon, 1.9 high, who bends down, and his purse, "1".</summary>
    static Toy GenerousMoon()
    {
        // One closed outline from two arcs. The outer one runs from -112.5 to 112.5 degrees, the
        // inner one back from 99 to -99, on a narrower ellipse shifted to the left. The inner arc
        // must run backwards, or the outline would cross itself.
        Vector2[] crescent = [.. Enumerable.Range(0, 21).Select(static i => (i / 20f - .5f) * PI * 1.25f)
            .Select(static a => new Vector2(.95f * Cos(a), .95f * Sin(a))),
            .. Enumerable.Range(0, 15).Select(static i => (.5f - i / 14f) * PI * 1.1f)
            .Select(static a => new Vector2(-.12f + .62f * Cos(a), .78f * Sin(a)))];
        // Size(-1, 1, 1) flips the crescent so that its thick side is at the left, from x -.95 to
        // -.5, and the face is placed there.
        return new Toy().Part("moon", "", P(0, 0, 0), Cut(crescent, .24f, .06f).Size(-1, 1, 1).Paint("#f3e3b0"),
            Eyes(.1f, .07f).Move(-.66f, .22f, .13f), Smile(.1f, .05f, .02f).Move(-.64f, -.1f, .14f));
    }

    // ---------------------------------------------------------------- 357: the musicians

    /// <summary>On a page: the musicians stand on each other, and three hats are behind the table; or they lie about, and three heads look
    /// over it.</summary>
    internal static Solid Monster(bool stands)
    {
        var s = Box(1.06f, .14f, .1f, .02f).Move(0, -.41f, 0).Paint(Plank);
        // Height of the next musician's feet; it grows in both cases but is read only when they
        // stand.
        float y = -.17f;
        // The order is the stacking order, the largest at the bottom.
        foreach (var (i, (coat, size)) in new[] { ("#4f6fa8", .25f), ("#9a5f3c", .19f), ("#3f3a55", .14f), ("#d98a2f", .1f) }.Index())
        {
            // Each measure is a share of size, so one shape serves all four.
            var body = Egg(size, size * .42f, .04f, 18).Add(Ball(size * .42f, 14).Size(1, 1, .4f).Move(-size, size * .4f, .01f),
                Box(size * 1.1f, size * .6f, .03f, .01f).Move(0, -size * .4f, 0)).Paint(coat);
            // Lying figures are turned by 150 to 210 degrees about their own middle, which is why
            // Turn comes before Move.
            s.Add(stands ? body.Move(.05f, y + size * .6f, 0)
                : body.Turn(0, 0, 150 + i * 20).Size(.8f, .8f, 1).Move(i * .29f - .4f, .3f, 0));
            y += size * 1.05f;
        }
        for (int i = -1; i <= 1; i++)
        {
            // The table top is at y -.34. With the head at -.42 the hat's brim lies on that edge
            // and the face stays behind the table; at -.2 the whole face is above it.
            float x = i * .34f, head = stands ? -.42f : -.2f;
            s.Add(Disc(.13f, .05f, .01f, 20).Move(x, head, 0).Paint("#f1c9a2"),
                Box(.28f, .05f, .07f, .01f).Move(x, head + .1f, 0).Add(Box(.16f, .1f, .07f, .01f).Move(x, head + .16f, 0)).Paint(Red));
        }
        return s;
    }

    /// <summary>
    /// The upper side of the beam on which donkey and robots stand: the beam is .12 thick and is
    /// placed .06 lower.
    /// </summary>
    const float Loft = 1.95f;

    /// <summary>
    /// Four musicians before a bright window, 4.4 high, who climb on each other's shoulders. "1" to "6" hide behind a long table, 4.4 wide,
    /// "robot1" and "robot2" hold candles at its ends, "moon" is in the
    /// window, and "loft" is at the upper right.
    /// </summary>
    static Toy FourMusicians()
    {
        // Frame, glowing pane and window bars lie at z -.7, -.65 and -.59, each a little before
        // the last, so none hides the next. The small shelf at the right has its top at 3.05, the
        // height of "loft".
        var s = Box(2.7f, 2.7f, .1f, .03f).Move(0, 3.2f, -.7f).Wood(Walnut)
            .Add(Box(2.45f, 2.45f, .08f, .02f).Move(0, 3.2f, -.65f).Glow("#ffd98c"),
            Box(.06f, 2.45f, .06f, .01f).Move(.62f, 3.2f, -.59f).Mirror().Wood(Walnut),
            Box(5.2f, .12f, .8f, .03f).Move(0, Loft - .06f, -.3f).Wood(Oak), Box(4.4f, .1f, .5f, .03f).Move(0, 1.28f, .62f).Wood(Plank),
            Box(4.3f, .62f, .06f, .015f).Move(0, .94f, .84f).Felt("#b7a9c3", .5f), Box(5.2f, .14f, 1.5f, .03f).Move(0, .58f, .3f).Wood(Oak),
            Box(.9f, .1f, .8f, .02f).Move(2.12f, 3, -.3f).Wood(Oak), Egg(.4f, .2f, .3f, 18).Move(2.1f, 2.85f, -.1f).Felt("#d9c48a", .9f));
        // Pennants .32 wide at a step of .33, from x -1.98 to 1.98, hung before the tablecloth.
        for (int i = 0; i < 13; i++)
            s.Add(Cut([new(-.16f, 0), new(.16f, 0), new(0, -.2f)], .04f, .01f, .02f).Move(-1.98f + i * .33f, 1.24f, .89f)
            .Felt(i % 2 == 0 ? Cream : "#8f80a3", .5f));
        var toy = new Toy().Part("barn", "", P(0, 0, 0), s);
        // The mounts are .03 above the floor and behind the table's rear edge at z .37.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "barn", P(-1.75f + i * .7f, .68f, .3f));
        toy.Part("robot1", "barn", P(-2.15f, Loft, 0)).Part("robot2", "barn", P(1.75f, Loft, 0)).Part("moon", "barn", P(.82f, 4, -.35f))
            .Part("loft", "barn", P(2.12f, 3.05f, -.2f));
        // Each offset is the height of the backs below: the donkey's is .94, the dog's .57 and the
        // cat's .45, which gives .95, 1.52 and 2. All four hang from "barn", not from each other,
        // so a change to one animal's height must be carried into the offsets above it.
        return toy.Part("donkey", "barn", P(0, Loft, -.2f), Donkey()).Part("dog", "barn", P(0, Loft + .95f, -.2f), Dog())
            .Part("cat", "barn", P(0, Loft + 1.52f, -.2f), Cat()).Part("cock", "barn", P(0, Loft + 2, -.2f), Cock());
    }

    /// <summary>
    /// The animals stand sideways, so Mirror makes a front and a hind leg. The far pair is closer
    /// together, at .7 of x, and shows between the near ones. The lower end is at y = thick with
    /// the same radius, so each foot just touches 0; high must reach into the belly.
    /// </summary>
    static Solid Legs(float x, float high, float thick, string colour) =>
        Limb(P(x, high, .1f), P(x, thick, .12f), thick, thick, 10).Mirror().Metal(colour, .4f)
        .Add(Limb(P(x * .7f, high, -.12f), P(x * .7f, thick, -.14f), thick, thick, 10).Mirror().Metal(colour, .4f));

    /// <summary>All four look to the left.</summary>
    static Solid Donkey()
    {
        const string coat = "#5f6a80";
        // The legs are the base to which the rest is added. The ears are written out one by one,
        // because the head is far from x = 0 and Mirror would put the second at the tail.
        return Legs(.42f, .45f, .07f, coat)
            .Add(Egg(.62f, .28f, .26f, 26).Move(0, .66f, 0).Metal(coat, .4f),
            Limb(P(-.5f, .72f, .05f), P(-.8f, 1.02f, .1f), .15f, .13f, 14).Metal(coat, .4f),
            Egg(.27f, .17f, .17f, 20).Turn(0, 0, 24).Move(-.95f, 1.02f, .12f).Metal("#8b96a8", .4f),
            Egg(.06f, .24f, .04f, 14).Turn(0, 0, 12).Move(-.84f, 1.36f, .08f).Metal(coat, .4f),
            Egg(.06f, .24f, .04f, 14).Turn(0, 0, -14).Move(-.66f, 1.34f, .08f).Metal(coat, .4f), Eyes(.06f, .05f).Move(-.9f, 1.12f, .26f));
    }

    internal static Solid Dog()
    {
        const string coat = "#8a6f60";
        // The legs end at .25, above the belly's underside at .19, so no gap opens.
        return Legs(.3f, .25f, .05f, coat)
            .Add(Egg(.42f, .19f, .19f, 22).Move(0, .38f, 0).Metal(coat, .4f),
            Egg(.2f, .18f, .18f, 20).Move(-.46f, .56f, .06f).Metal(coat, .4f),
            Box(.2f, .12f, .16f, .04f).Move(-.64f, .5f, .08f).Metal("#b59c8b", .4f), Ball(.045f, 10).Move(-.75f, .55f, .1f).Gloss(Ink),
            Egg(.06f, .16f, .05f, 12).Move(-.34f, .52f, .2f).Metal("#5f4a42", .4f), Eyes(.055f, .045f).Move(-.5f, .62f, .21f),
            Limb(P(.4f, .46f, 0), P(.56f, .7f, 0), .04f, .03f, 8).Metal(coat, .4f));
    }

    internal static Solid Cat()
    {
        const string coat = "#4f4a63";
        // The tail is one tube through four points, which gives it its double bend.
        return Legs(.2f, .2f, .04f, coat)
            .Add(Egg(.3f, .15f, .15f, 20).Move(0, .3f, 0).Metal(coat, .4f), Ball(.17f, 18).Move(-.32f, .46f, .05f).Metal(coat, .4f),
            Lathe(10, .01f, (0, 0), (.06f, 0), (0, .15f)).Move(-.41f, .58f, .05f).Metal(coat, .4f),
            Lathe(10, .01f, (0, 0), (.06f, 0), (0, .15f)).Move(-.24f, .58f, .05f).Metal(coat, .4f),
            Eyes(.06f, .045f).Move(-.34f, .48f, .19f),
            Tube(.035f, .025f, 8, 1, P(.28f, .34f, 0), P(.46f, .44f, 0), P(.42f, .66f, 0), P(.54f, .76f, 0)).Metal(coat, .4f));
    }

    internal static Solid Cock()
    {
        // The beak is an upright cone turned by 90 degrees, so that its tip points left.
        var s = Egg(.21f, .18f, .15f, 20).Move(0, .28f, 0).Metal("#a9754f", .4f)
            .Add(Limb(P(-.12f, .34f, 0), P(-.22f, .56f, .03f), .09f, .08f, 12).Metal("#c09468", .4f),
            Lathe(8, .01f, (0, 0), (.04f, 0), (0, .13f)).Turn(0, 0, 90).Move(-.3f, .58f, .05f).Metal(Brass),
            Limb(P(.04f, .14f, 0), P(.04f, 0, .02f), .02f, .02f, 6).Mirror().Metal(Brass), Eyes(.045f, .035f).Move(-.22f, .6f, .1f));
        // One pass makes a bump of the comb and a tail feather. The feathers share a root at (.15,
        // .32) and fan out to ends at y .4, .28 and .16.
        for (int i = 0; i < 3; i++)
            s.Add(Ball(.05f, 10).Move(-.28f + i * .06f, .7f - i * .012f, .02f).Gloss("#a9525a"),
            Tube(.05f, .02f, 8, 1, P(.15f, .32f, 0), P(.3f + i * .04f, .52f - i * .1f, 0), P(.42f, .4f - i * .12f, 0))
            .Metal(i == 1 ? "#5f7f7c" : "#6f5d7d", .4f));
        return s;
    }
}
