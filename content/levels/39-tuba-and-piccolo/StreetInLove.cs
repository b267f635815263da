/*
 * Builds the props of a street scene from simple solids and lists them by name in Models. Plain
 * shapes come back as one Solid; things with separate joints come back as a Toy, whose parts refer
 * to each other by name, with each parent added before its children. The colours, the two figures,
 * the heart outline and the snail with its picture come from TubaAndPiccolo through the static
 * using, so a measure changed there changes these models too. Nothing is kept between calls, and
 * where shapes look scattered the numbers come from the loop index, not from chance.
 */
using static System.MathF;
using static Models.TubaAndPiccolo;

namespace Models;

/// <summary>Levels 385 to 387: a pane, a street full of crockery, and a ladder.</summary>
public sealed class StreetInLove : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("great-pane", Kind.Thing, Pane) { Finest = .6f },
        new("street-bell", Kind.Thing, static () => BellTower()) { Finest = .6f },
        new("sill-shelf", Kind.Thing, static () => SillShelf()) { Finest = .6f },
        new("china-cart", Kind.Thing, static () => ChinaCart(false)) { Finest = .6f },
        new("mother-cart", Kind.Thing, static () => ChinaCart(true)) { Finest = .6f },
        new("china-shards", Kind.Thing, static () => ChinaShards()) { Finest = .5f },
        new("china-smasher", Kind.Thing, Smasher) { Finest = .6f },
        new("wedding-heart", Kind.Thing, static () => WeddingHeart()) { Finest = .5f },
        new("calling-lady", Kind.Thing, CallingLady) { Finest = .6f },
        new("sill-bridge", Kind.Thing, SillBridge) { Finest = .55f },
        new("ladder-letter", Kind.Thing, static () => WithPicture(AtWindow(ducks: false), AtWindow(ducks: true))) { Finest = .66f },
        new("love-ladder", Kind.Thing, Ladder) { Finest = .6f },
    ];

    // ---------------------------------------------------------------- 385: the pane

    /// <summary>A pane, 2.9 wide and 2.7 high, with a white cross, and a man with an anxious moustache at either end. It stands on the ground.</summary>
    static Toy Pane()
    {
        // The frame is measured from middle: the glass runs from 1.75 - 1.35 = .4 up to 3.1, and a
        // rail sits on each of those edges. The posts stand at x = 1.45 + .06 = 1.51, which is
        // where the glaziers' hands have to end.
        const float wide = 2.9f, high = 2.7f, middle = 1.75f;
        var s = Box(wide, high, .03f, .005f).Move(0, middle, 0).Paint("#b9e0e8", Surface.Glass, .1f);
        s.Add(Box(.14f, high + .2f, .16f, .02f).Move(wide / 2 + .06f, middle, 0).Mirror().Wood(Oak),
            Box(wide + .2f, .13f, .16f, .02f).Move(0,
            middle + high / 2, 0).Wood(Oak), Box(wide + .2f, .13f, .16f, .02f).Move(0, middle - high / 2, 0).Wood(Oak));
        // The sign of x swaps the ends, so -1 gives the stroke that falls to the right and 1 the
        // one that rises. At z = .04 they lie before the glass, whose front is at .015.
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(-.9f, middle - x * .8f, .04f), P(.9f, middle + x * .8f, .04f), .045f, .045f, 8)
            .Paint(Snow));
        // The upper ends share one height, 2.65, while the lower ends climb by .1, so the strokes
        // get shorter towards the right.
        for (int i = 0; i < 3; i++) s.Add(Limb(P(.85f + i * .14f, middle + .5f + i * .1f, .03f),
            P(1.1f + i * .1f, middle + .9f, .03f), .018f,
            .018f, 6).Paint(Snow));
        var toy = new Toy().Part("pane", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            string n = x < 0 ? "1" : "2";
            var man = Lathe(26, .03f, (0, .42f), (.2f, .42f), (.27f, .7f), (.2f, 1.12f), (0, 1.18f)).Felt(x < 0 ? Coat : "#7d8a6c",
                .5f).Add(Limb(P(.1f, .06f, 0), P(.1f, .5f, 0), .07f, .07f, 8).Mirror().Felt(Walnut, .5f),
                Egg(.1f, .06f, .17f, 12).Move(.11f, .06f,
                .05f).Mirror().Gloss(Ink, .3f));
            // The arms reach inwards, against the sign of x. A glazier stands at 1.45 + .56 = 2.01
            // and reaches .5, so his hands end at 1.51, on the post. Change one of these and the
            // others must follow.
            man.Add(Limb(P(-x * .16f, 1, .06f), P(-x * .5f, 1.2f, .1f), .06f, .05f, 8).Felt(Lace, .5f),
                Limb(P(-x * .16f, .9f, .06f), P(-x * .5f,
                .7f, .1f), .06f, .05f, 8).Felt(Lace, .5f));
            var head = Egg(.22f, .24f, .2f, 24).Move(0, .18f, 0).Paint("#e9bd95")
                .Add(Eyes(.085f, .062f).Move(0, .24f, .17f), Egg(.13f, .045f, .05f,
                14).Turn(0, 0, -24).Move(.1f, .1f, .19f).Mirror().Felt(Walnut, .6f), Ball(.045f, 10).Move(0, .17f,
                .21f).Paint("#dfa98a"), Egg(.23f,
                .1f, .21f, 18).Move(0, .38f, 0).Felt(Stone, .5f));
            toy.Part("glazier" + n, "pane", P(x * (wide / 2 + .56f), 0, 0), man).Part("face" + n, "glazier" + n, P(0, 1.14f, 0), head);
        }
        return toy;
    }

    /// <summary>A little tower with a bell, 4 high.</summary>
    static Solid BellTower()
    {
        // The wall goes down to .9 - 1.5 = -.6, below the origin, and up to 2.4, where the posts
        // begin. A lathe of four segments is a pyramid; the turn of 45 squares it with the walls.
        var s = Box(1.3f, 3, 1, .03f).Move(0, .9f, 0).Paint(Lace).Add(Limb(P(.55f, 2.4f, .4f), P(.55f, 3.3f, .4f), .06f, .06f,
            8).Mirror().Paint(Lace), Lathe(4, .02f, (0, 3.3f), (1.05f, 3.3f), (0, 4.5f)).Turn(45).Paint("#a9837c"));
        // The profile climbs the outside of the bell, crosses at the crown and comes down inside
        // to its first point, which leaves the bell hollow. The clapper hangs level with the rim
        // at 2.6.
        return s.Add(Lathe(24, .015f, (.3f, 2.6f), (.33f, 2.6f), (.2f, 2.9f), (.1f, 3.05f), (0, 3.07f), (0, 3.02f), (.18f, 2.88f), (.3f,
            2.6f)).Metal(Gold, .2f), Ball(.07f, 12).Move(0, 2.6f, 0).Metal(Steel));
    }

    /// <summary>A sill on two brackets, 1.7 wide, placed by its top.</summary>
    static Solid SillShelf() => Box(1.7f, .08f, .5f, .02f).Move(0, -.04f, 0).Paint(Lace).Add(Box(1.5f, .6f, .06f, .02f).Move(0, -.4f,
        .1f).Paint(Hers), Limb(P(.6f, -3.4f, 0), P(.6f, -.1f, 0), .05f, .05f, 8).Mirror().Wood(Walnut));

    // ---------------------------------------------------------------- 386: the eve of the wedding

    /// <summary>A cart with a beaming face, 2 wide; its "load" is at 1.1. His mother's has her in it.</summary>
    static Toy ChinaCart(bool mother)
    {
        string wood = mother ? Hers : "#c7a06c";
        var s = Box(2, .62f, .8f, .06f).Move(0, .76f, 0).Wood(wood)
            .Add(Box(2.1f, .07f, .9f, .02f).Move(0, 1.06f, 0).Wood(Plank), Face(.42f).Move(0,
            .86f, .42f));
        // She is part of the cart's own solid, so she has no joint and moves only with the cart.
        // At x = 1.2 she keeps clear of the middle, where "load" is.
        if (mother) s.Add(LadyHead().Size(.9f).Move(1.2f, 1.3f, .1f),
            Lathe(24, .02f, (0, .6f), (.3f, .6f), (.2f, 1.3f), (0, 1.32f)).Move(1.2f, 0,
            .1f).Felt(Rose, .5f));
        var toy = new Toy().Part("cart", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            // The rim reaches .27 + .05 = .32 from the hub, and the wheel is placed .32 high, so
            // it just touches the ground. Three bars right across, 60 degrees apart, make six
            // spokes.
            var wheel = Ringlet(.27f, .05f, 26, 6).Wood(Walnut).Add(Ball(.06f, 10).Metal(Gold));
            for (int i = 0; i < 3; i++) wheel.Add(Limb(P(.26f * Sin(i * PI / 3), .26f * Cos(i * PI / 3), 0), P(-.26f * Sin(i * PI / 3),
                -.26f * Cos(i * PI / 3), 0), .022f, .022f, 5).Wood(Oak));
            toy.Part(x < 0 ? "wheel1" : "wheel2", "cart", P(x * .66f, .32f, .44f), wheel);
        }
        // An empty joint: it has no shape and only marks where a load goes. The board below it
        // ends at 1.06 + .035 = 1.095.
        return toy.Part("load", "cart", P(0, 1.1f, .1f));
    }

    /// <summary>A heart of roses, 3.4 wide and 3 high, on a stage with room for two.</summary>
    static Solid WeddingHeart()
    {
        // The top of the stage is the origin, so what stands on it is placed at 0. The heart is
        // lifted by 1.5, which leaves its tip, 1.7 below its own centre, at -.2 behind the stage.
        var s = Cut(HeartShape(1.6f), .1f, .03f).Move(0, 1.5f, -.5f).Felt(Snow, .5f).Add(Box(3, .16f, 1.2f, .03f).Move(0, -.08f, 0).Paint(Snow),
            Box(2.9f, 2, .1f, .02f).Move(0, -1.1f, .5f).Felt(Lace, .5f));
        var line = HeartShape(1.6f);
        // One rose sits on each point of the same outline as the felt heart, so both sizes must
        // stay equal. The outline has 24 points, an even number, so the two colours also alternate
        // where the ring closes.
        for (int i = 0; i < line.Length; i++) s.Add(Ball(.15f, 10).Move(line[i].X, line[i].Y + 1.5f, -.42f).Felt(i % 2 == 0 ? "#e0304a" : "#ff8fa6", .5f));
        return s;
    }

    /// <summary>What is left of two plates and a vase, 1.8 wide.</summary>
    static Solid ChinaShards()
    {
        string[] glazes = [Snow, "#8fc0d8", Lace, "#e39a9f"];
        var s = new Solid();
        for (int i = 0; i < 22; i++)
        {
            // A step of 2.4 radians with a radius that grows as the square root spreads the pieces
            // evenly, without spokes or rings. The last, i = 21, is .17 * 4.58 = .78 out. The
            // sizes repeat as .1, .25, .2, .15, in step with the four glazes, so each glaze has
            // one size.
            float a = i * 2.4f, r = .17f * Sqrt(i), size = .1f + .05f * (i * 7 % 4);
            // The pitch stays between -90 and -52, so a shard lies flat or a little tilted. Three
            // heights, .03 apart, keep neighbours from lying in one plane.
            s.Add(Cut([new(-size, -size * .6f), new(size * .9f, -size * .8f), new(size * .3f, size * 1.2f)], .035f, .008f)
                .Turn(i * 50, -90 + i * 11 % 40).Move(1.15f * r * Cos(a), .05f + .03f * (i % 3), .7f * r * Sin(a)).Gloss(glazes[i % 4], .2f));
        }
        // two halves of a plate still lean on each other
        foreach (int x in new[] { -1, 1 })
            s.Add(Half(.62f, .05f).Gloss(Snow, .2f).Add(Half(.5f, .07f).Gloss("#6fa9cc", .2f), Half(.4f, .09f).Gloss(Snow, .2f)).Turn(0, 0, -x * 66).Move(x * .24f, .52f, .1f));
        return s;
    }

    /// <summary>Half a plate with a torn edge.</summary>
    static Solid Half(float r, float thick) => Cut([.. Enumerable.Range(0, 13).Select(i => new Vector2(r * Cos(i * PI / 12), r * Sin(i * PI / 12))),
        new(-r * .5f, .1f * r), new(-r * .2f, -.12f * r), new(r * .2f, .1f * r), new(r * .6f, -.08f * r)], thick, .008f);

    /// <summary>A neighbour with a plate over her head, "arms", which she is about to smash.</summary>
    static Toy Smasher()
    {
        // She is asked for without her piccolo and so comes without arms; the part "arms" below
        // supplies them.
        var toy = AddLady(new Toy().Part("ground", "", P(0, 0, 0)), "ground", P(0, 0, 0), plays: false);
        var plate = Disc(.5f, .05f, .015f, 34).Gloss("#6fa9cc", .2f).Add(Disc(.4f, .08f, .01f, 30).Gloss(Lace, .2f)).Turn(0, -12);
        // The joint is at her shoulders, so arms and plate swing as one piece and are measured
        // from there. The hands are .55 from the centre of the plate, whose radius is .5, so the
        // gloves hold its edge.
        return toy.Part("arms", "lady", P(0, 1.05f, .04f), plate.Move(0, 1.1f, .1f), Arm(P(-.22f, 0, 0), P(-.46f, .8f, .12f)), Arm(P(.22f, 0, 0), P(.46f, .8f, .12f)));
    }

    /// <summary>
    /// The arm of the same name in TubaAndPiccolo is private and can't be reached from here. The
    /// measures are equal, so change both if the arms are to match.
    /// </summary>
    static Solid Arm(Vector3 shoulder, Vector3 hand) => Limb(shoulder, hand, .08f, .065f, 10).Metal(Steel).Add(Ball(.1f, 14).Move(hand).Felt(Snow, .5f));

    // ---------------------------------------------------------------- 387: the ladder

    /// <summary>She calls him through a horn as long as her arm, to the left.</summary>
    static Toy CallingLady()
    {
        var toy = AddLady(new Toy().Part("ground", "", P(0, 0, 0)), "ground", P(0, 0, 0), plays: false);
        // The order of turns matters: the first lays the horn on its side, the second swings it
        // round. The other way about, the swing would be lost, since a lathed shape is round about
        // its upright axis.
        var horn = Lathe(28, .012f, (.04f, 0), (.07f, .1f), (.15f, .5f), (.36f, .84f), (.33f, .84f), (.1f, .5f), (0, .4f)).Turn(0, 0, 90).Turn(-28).Metal(Gold, .2f);
        // The hands belong to "lady" but the horn to "lady-head": if the head turns, the horn goes
        // along and the hands stay.
        toy.On("lady", Arm(P(-.22f, 1.05f, .04f), P(-.5f, 1.26f, .34f)), Arm(P(.22f, 1.05f, .04f), P(.44f, .72f, .2f)));
        return toy.Part("horn", "lady-head", P(-.1f, .12f, .22f), horn);
    }

    /// <summary>
    /// A covered bridge over the street with four windows, 5.4 wide; its sills are at 2. "1" to "4" look out, each with a striped "pillow1" to "pillow4" behind
    /// the head, 1 apart from the sill when ducked. It stands on the ground.
    /// </summary>
    static Toy SillBridge()
    {
        var s = Box(5.6f, 1.1f, .5f, .03f).Move(0, 1.46f, 0).Paint("#d9c7a8")
            .Add(Box(5.8f, .1f, .8f, .02f).Move(0, 2, .04f).Wood(Walnut), Box(5.8f,
            .16f, .7f, .03f).Move(0, 3.24f, 0).Wood(Walnut));
        // Posts at -2.66, -1.33, 0, 1.33 and 2.66 leave four openings of 1.33 - .24 = 1.09, just
        // enough for a pillow of 1.06.
        for (int i = 0; i < 5; i++) s.Add(Box(.24f, 1.24f, .4f, .02f).Move(-2.66f + i * 1.33f, 2.62f, 0).Paint(Lace));
        for (int i = 0; i < 15; i++) s.Add(Detail.Far(.6f, () => Box(.37f, .06f, .8f, .015f)).Turn(0, 24).Move(-2.7f + i * .386f, 3.42f,
            .1f).Paint(i % 2 == 0 ? "#a9837c" : "#b8948c"));
        s.Add(Limb(P(2.6f, -1, 0), P(2.6f, 1.4f, 0), .11f, .1f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), s);
        for (int i = 0; i < 4; i++)
        {
            var pillow = Box(1.06f, .94f, .12f, .055f).Felt(Lace, .5f);
            // The stripes are .135 deep and the pillow .12, so they stand out a little on both
            // faces instead of vanishing in it.
            for (int k = 0; k < 3; k++) pillow.Add(Box(.09f, .9f, .135f, .03f).Move(-.3f + k * .3f, 0, 0)
                .Felt(i % 2 == 0 ? His : Hers, .5f));
            // Each joint is halfway between two posts, the first at (-2.66 - 1.33) / 2 = -1.995,
            // and on top of the sill at 2.05. It has no shape of its own; the pillow is its child
            // and moves with it.
            toy.Part($"{i + 1}", "bridge", P(-1.995f + i * 1.33f, 2.05f, 0)).Part($"pillow{i + 1}", $"{i + 1}", P(0, .6f, -.32f), pillow);
        }
        return toy;
    }

    /// <summary>On a letter: a head before a plate, or below a ladder.</summary>
    static Solid AtWindow(bool ducks)
    {
        var head = Disc(.19f, .1f, .01f, 26).Paint("#e8bf98").Add(Disc(.026f, .14f, .005f, 10).Move(.07f, .04f, 0).Mirror().Paint(Ink),
            Box(.5f, .06f, .14f, .01f).Move(0, .13f, 0).Paint(Coat), Box(.3f, .2f, .12f, .01f).Move(0, .24f, 0).Paint(Coat));
        var s = Placards.Plate().Size(.95f, .95f, 1).Move(0, .14f, 0);
        // The head before the plate gets the cross, and this picture ends here. Only the other
        // one, with the plate left free, goes on to the sight and the ladder.
        if (!ducks) return s.Add(head.Size(1.15f, 1.15f, 1).Move(0, .02f, .03f), Box(.9f, .12f, .2f, .01f).Move(0, -.36f, 0).Paint(Walnut),
            Placards.Cross().Size(.6f, .6f, 1).Move(.33f, -.28f, .14f));
        s.Put(Placards.Sight(), 0, .14f, 1.05f).Add(head.Size(.7f, .7f, 1).Move(0, -.4f, 0),
            Placards.Line(.03f, "#c9762a", (-.46f, -.13f), (.46f, -.13f)), Placards.Line(.03f, "#c9762a", (-.46f, -.25f), (.46f, -.25f)));
        for (int i = 0; i < 6; i++) s.Add(Placards.Line(.02f, "#c9762a", (-.4f + i * .16f, -.13f), (-.4f + i * .16f, -.25f)));
        return s;
    }

    /// <summary>He carries a ladder, "ladder", 5 long, and turns round with it. Somebody can sit on its far end, "end".</summary>
    static Toy Ladder()
    {
        var toy = AddMan(new Toy().Part("street", "", P(0, 0, 0)), "street", P(0, 0, 0), plays: false);
        toy.On("man", Limb(P(.36f, 1.08f, .05f), P(.56f, 1.34f, .2f), .08f, .065f, 10).Metal(Steel), Ball(.1f, 14).Move(.56f, 1.36f,
            .22f).Felt(Snow, .5f));
        toy.On("man", Limb(P(-.36f, 1.08f, .05f), P(-.56f, 1.34f, .2f), .08f, .065f, 10).Metal(Steel), Ball(.1f, 14).Move(-.56f, 1.36f,
            .22f).Felt(Snow, .5f));
        var ladder = Limb(P(-2.5f, .17f, 0), P(2.5f, .17f, 0), .045f, .045f, 8)
            .Add(Limb(P(-2.5f, -.17f, 0), P(2.5f, -.17f, 0), .045f, .045f, 8));
        for (int i = 0; i < 15; i++) ladder.Add(Limb(P(-2.4f + i * .343f, -.17f, 0), P(-2.4f + i * .343f, .17f, 0), .03f, .03f, 6));
        // The ladder hangs on "street", not on "man", so turning him alone does not turn it. Its
        // "end" is .4 short of the tip and level with the top of the upper rail.
        return toy.Part("ladder", "street", P(0, 1.38f, .3f), ladder.Wood("#c98f58")).Part("end", "ladder", P(2.1f, .2f, 0));
    }
}
