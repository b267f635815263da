/*
 * Builds the models for the planning, the meals and the growth of a great wheel: an architect,
 * paper planes, a foreman, barrows, a coffee pot, a spirit level, and the wheel itself with the
 * lights of a fair. Models hands out the factories, and each calls a static method below that
 * returns a Solid or a Toy of named parts. The wheel's measures are shared by Radius, Foot,
 * Gondolas, Spoke and Feet, so the finished wheel and its three building stages agree. Drawing
 * gives the same blue sketch to the desk, the planes and the foreman's plan. One model unit stands
 * for 5 units of the summaries.
 */
namespace Models;

/// <summary>Levels 186 to 190: who plans the Great Wheel, what they live on, and the wheel itself while it grows.</summary>
public sealed class GreatWheel : Chapter
{
    /// <summary>
    /// The three building sites are one method called with 1, 2 and 3. As the numbers are literals
    /// inside the lambdas, each entry keeps its own stage however late it is called.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("return-sign", Kind.Thing, () => Placards.Held(1.05f, (Plane().Put(Placards.Sight(), -.06f, -.12f, .9f), 1.2f))) {
            Finest = .56f },
        new("turn-sign", Kind.Thing, () => Placards.Held(.95f, (new Solid(), 1.2f),
            (Placards.Arrow("#d8402c").Move(0, .2f, 0).Add(Placards.Arrow("#3f7fc4").Turn(0, 0, 180)
            .Move(0, -.2f, 0)), .9f))) { Finest = .56f },
        new("architect", Kind.Thing, () => Detail.Far(.7f, Architect)),
        new("paper-plane", Kind.Hanging, () => Detail.Far(.6f, PaperPlanes)),
        new("foreman-plan", Kind.Hanging, () => Detail.Far(.7f, Foreman)) { Look = Look.Warehouse },
        new("barrows", Kind.Hanging, () => Detail.Far(.54f, Barrows)) { Look = Look.Warehouse },
        new("lunch-line", Kind.Hanging, LunchLine) { Look = Look.Warehouse },
        new("coffee-pot", Kind.Thing, CoffeePot) { Look = Look.Warehouse },
        new("slow-sign", Kind.Hanging,
            () => Fittings.Pace(true).Size(1.4f).Move(0, .78f, 0).Add(Limb(P(0, 0, -.02f), P(0, .3f, -.02f), .03f, .03f, 6).Wood(Oak))),
        new("napkin", Kind.Hanging, () => Detail.Far(.4f, Napkin)),
        new("spirit-level", Kind.Hanging, SpiritLevel) { Look = Look.Warehouse },
        new("scaffold", Kind.Hanging, () => Scaffold()) { Look = Look.Warehouse },
        new("great-wheel", Kind.Hanging, () => Detail.Far(.6f, Wheel)),
        new("fair-lights", Kind.Hanging, () => Detail.Far(.4f, FairLights)),
        new("wheel-site-1", Kind.Hanging, () => Detail.Far(.35f, () => Site(1))),
        new("wheel-site-2", Kind.Hanging, () => Detail.Far(.35f, () => Site(2))),
        new("wheel-site-3", Kind.Hanging, () => Detail.Far(.35f, () => Site(3))) { Look = Look.Warehouse },
    ];

    /// <summary>
    /// Ochre and Iron are borrowed from BuildingSite so that the two chapters match.
    /// </summary>
    const string Paper = "#f2ead8", Blue = "#5f86b8", Skin = "#e8bf98", Ochre = BuildingSite.Ochre, Iron = BuildingSite.Iron;

    /// <summary>On a board: the golden plane comes back.</summary>
    static Solid Plane() => Cut([new(-.5f, -.02f), new(.36f, -.14f), new(-.5f, -.3f), new(-.4f, -.16f)], .07f, .006f).Paint("#f0b020")
        .Add(Placards.Line(.04f, "#d8402c", (.4f, -.06f), (.5f, .1f), (.42f, .28f), (.2f, .34f), (-.22f, .34f)),
        Cut([new(0, .13f), new(0, -.13f), new(-.2f, 0)], .1f, .006f).Move(-.22f, .34f, .04f).Paint("#d8402c"));

    /// <summary>The wheel as a drawing in blue lines, a metre across.</summary>
    static Solid Drawing() => Detail.Far(.35f, static () =>
    {
        // A sketch with eight spokes where the real wheel has sixteen. It is centred on the hub,
        // with the foot line at -.58, so callers can turn it round its middle.
        var s = Ringlet(.44f, .016f, 40, 5).Add(Ringlet(.3f, .01f, 32, 5), Disc(.07f, .02f, .004f, 16),
            Limb(P(0, 0, 0), P(.26f, -.58f, 0), .016f, .016f, 5).Mirror(), Limb(P(-.4f, -.58f, 0), P(.4f, -.58f, 0), .014f, .014f, 5));
        // The spokes are turned in degrees (i * 45), the cabins are set with sine and cosine in
        // radians (i * pi / 4): the same eight directions. The cabins are only moved, so they stay
        // upright all the way round.
        for (int i = 0; i < 8; i++) s.Add(Limb(P(0, .07f, 0), P(0, .44f, 0), .009f, .009f, 5).Turn(0, 0, i * 45),
            Box(.1f, .08f, .016f, .004f).Move(.5f * MathF.Sin(i * MathF.PI / 4), .5f * MathF.Cos(i * MathF.PI / 4), 0));
        // Paint covers the whole sketch at once, and a caller may paint over it again, as Foreman
        // does with Cream.
        return s.Size(1, 1, .5f).Paint(Blue);
    });

    // ---------------------------------------------------------------- the architect

    /// <summary>An architect behind a slanting desk, 15 wide. "sheet" is the drawing into which the last plane unfolds. He stands on the ground.</summary>
    static Toy Architect()
    {
        const string coat = "#5c7187", hair = "#d9dbe2";
        // The second argument of Turn tips a shape towards the player. The same 34 is used for the
        // board, the sheet, the loose paper and the ruler; change it in one place only and they no
        // longer lie flat on each other.
        var desk = Box(2.7f, .08f, 1.2f, .03f).Turn(0, 34).Move(0, 1.35f, .55f).Wood(Plank)
            .Add(Box(2.74f, .12f, .07f, .02f).Move(0, 1.02f, 1.08f).Wood(Oak),
            Limb(P(1.1f, 0, .9f), P(1, 1.2f, .5f), .07f, .07f, 10).Mirror().Wood(Oak),
            Limb(P(1.1f, 0, .1f), P(1, 1.4f, .4f), .06f, .06f, 10).Mirror().Wood(Oak),
            Box(2, .06f, .06f, .02f).Move(0, .4f, .55f).Wood(Oak));
        // The sketch is first laid flat on the sheet with -90, and then both are tipped together
        // by 34.
        var sheet = Box(1.5f, .02f, .9f, .006f).Paint(Paper).Add(Drawing().Size(.72f).Turn(0, -90).Move(0, .02f, -.05f)).Turn(0, 34);
        // The loose paper and the ruler are turned on the flat first and tipped second. The other
        // way round, a corner would leave the board.
        desk.Add(Box(.5f, .02f, .4f, .005f).Turn(14).Turn(0, 34).Move(-1, 1.42f, .5f).Paint(Paper),
            Box(.8f, .03f, .09f, .006f).Turn(-24).Turn(0, 34).Move(.95f, 1.42f, .5f).Wood(Oak),
            Lathe(16, .01f, (0, 0), (.1f, 0), (.11f, .24f), (.08f, .24f), (0, .05f)).Move(1.2f, 1.62f, .2f).Paint(Shade));
        // Three brushes start at one point in the cup and spread .07 apart at the top; the middle
        // one is paler.
        for (int i = 0; i < 3; i++) desk.Add(Limb(P(1.2f, 1.7f, .2f), P(1.13f + i * .07f, 2.02f, .18f + i * .03f), .02f, .02f, 6)
            .Paint(i == 1 ? Cream : Plank));
        var body = Trunk(1, (0, .34f, .28f), (.5f, .42f, .32f), (.95f, .4f, .3f), (1.2f, .2f, .18f)).Felt(coat)
            .Add(Cut([new(0, 0), new(.2f, .11f), new(.2f, -.11f)], .07f, .02f, .02f).Mirror().Move(0, 1.12f, .26f).Felt("#c48f96"),
            Ball(.05f, 10).Move(0, 1.12f, .31f).Felt("#a97078"));
        // Each arm runs from the shoulder out to the elbow and forward to a hand above the desk.
        // Multiplying by x makes the pair.
        foreach (int x in new[] { -1, 1 }) body.Add(Tube(.12f, .09f, 12, 1, P(x * .36f, 1, .04f), P(x * .72f, .68f, .3f),
            P(x * .56f, .66f, .74f)).Felt(coat), Ball(.1f, 14).Move(x * .52f, .68f, .8f).Paint(Skin));
        // Only the hand at +.52 holds a pencil.
        body.Add(Limb(P(.52f, .6f, .8f), P(.62f, .98f, .86f), .022f, .022f, 6).Paint(Ochre));
        var head = Egg(.36f, .4f, .34f, 30).Paint(Skin).Add(Ball(.09f, 16).Size(1, .9f, 1).Move(0, -.03f, .36f).Paint("#dda88a"),
            Egg(.1f, .12f, .05f, 20).Move(.14f, .1f, .29f).Mirror().Paint(Snow), Ball(.05f, 12).Move(.12f, .08f, .335f).Mirror().Paint(Ink),
            Ringlet(.14f, .018f, 26, 6).Move(.15f, .09f, .34f).Mirror().Metal(Brass),
            Limb(P(-.02f, .09f, .35f), P(.02f, .09f, .35f), .014f, .014f, 6).Metal(Brass),
            Egg(.15f, .06f, .06f, 16).Turn(0, 0, -14).Move(.1f, -.14f, .33f).Mirror().Felt(hair),
            Smile(.09f, .04f, .014f).Move(0, -.22f, .32f),
            Ball(.07f, 12).Size(1, .7f, .4f).Move(.25f, -.07f, .25f).Mirror().Paint(Cheek));
        // Fifteen tufts, 17 degrees apart, reach from -119 to 119 degrees measured from the top of
        // the head, so the chin stays free.
        for (int i = 0; i < 15; i++)
        {
            // The sine changes the length of the tufts between about .29 and .39 in a fixed
            // pattern, so the hair is untidy but the same each time.
            float a = (i - 7) * 17 * Angles.Degree, r = .34f + .05f * MathF.Sin(i * 2.7f);
            // A tuft starts on the scalp, behind the face, and its tip is .16 radians further
            // round than its root. That is added for both sides alike, so the whole head of hair
            // leans one way.
            head.Add(Tube(.13f, .02f, 10, 1, P(.28f * MathF.Sin(a), .3f * MathF.Cos(a), -.06f),
                P(r * 1.35f * MathF.Sin(a), .1f + r * 1.4f * MathF.Cos(a), -.08f), P((r + .3f) * MathF.Sin(a + .16f),
                .16f + (r + .26f) * MathF.Cos(a + .16f), -.02f)).Felt(i % 3 == 1 ? "#c6c9d4" : hair));
        }
        head.Add(Limb(P(.26f, .22f, .14f), P(.5f, .34f, .2f), .024f, .024f, 6).Paint(Sun));
        // "sheet" is a part of its own on the desk, so that it can be moved or hidden without the
        // other papers, which are joined to the board.
        return new Toy().Part("desk", "", P(0, 0, 0), desk).Part("body", "desk", P(0, 1, -.32f), body)
            .Part("head", "body", P(0, 1.58f, .06f), head).Part("sheet", "desk", P(0, 1.43f, .56f), sheet);
    }

    /// <summary>
    /// Three planes of paper, each with a bunch: "1", "2", the golden one, and "3", from above. They fly from edge to edge, 6 apart, and are placed by the middle one.
    /// </summary>
    static Toy PaperPlanes()
    {
        // "air" has no shape; its origin is the place of the middle plane.
        var toy = new Toy().Part("air", "", P(0, 0, 0));
        for (int i = 1; i <= 3; i++)
        {
            string wing = i == 2 ? "#ecc25e" : Paper, fold = i == 2 ? "#cf9d3c" : "#d3cbbb";
            // It points to the right; wings are above, the keel is below.
            var plane = new Solid();
            // The outline is cut standing, laid flat with -90, and turned over to the other side
            // by the negative size in z. Mirror is of no use here, since it doubles a shape from
            // right to left. Both wings then slope by the same 14 in opposite senses.
            foreach (int z in new[] { -1, 1 })
                plane.Add(Cut([new(1.15f, 0), new(-1, .62f), new(-.86f, .02f)], .02f, .004f).Turn(0, -90).Size(1, 1, z).Turn(0, -z * 14)
                    .Move(0, 0, z * .01f).Paint(wing));
            plane.Add(Cut([new(1.15f, 0), new(-.9f, 0), new(-1, -.36f), new(-.2f, -.26f)], .035f, .006f).Paint(fold),
                Box(1.3f, .012f, .02f, .003f).Move(-.2f, .01f, 0).Paint(fold));
            // The sketch lies on the wing nearest the player: -76 is the flat -90 with that wing's
            // slope of 14 added.
            plane.Add(Eyes(.13f, .1f).Turn(0, -20).Move(.36f, .02f, .14f), Drawing().Size(.42f).Turn(0, -76).Move(-.5f, -.03f, .3f));
            // Both calls change the plane in place, so their result isn't needed. The trail below
            // is added afterwards, in order not to be tipped or shrunk; it starts at -.85, where
            // the tail comes to lie once its -1 has been scaled by .85.
            plane.Turn(0, 26).Size(.85f);
            // The golden one has flown a loop, since it comes back.
            if (i == 2) plane.Add(Tube(.035f, .012f, 8, 1, [.. Enumerable.Range(0, 25).Select(static k => k / 24f)
                .Select(static u => P(-.85f - .95f * u + .26f * MathF.Sin(u * MathF.Tau),
                .26f - .26f * MathF.Cos(u * MathF.Tau), .1f))]).Paint(Snow));
            // The heights are 1.2, 0 and -1.2, which is 6 apart in the game. The bunch's place is
            // a child of its plane and so goes with it.
            toy.Part($"plane{i}", "air", P(0, (2 - i) * 1.2f, 0), plane).Part($"{i}", $"plane{i}", P(-.35f, .05f, 0));
        }
        return toy;
    }

    // ---------------------------------------------------------------- the foreman

    /// <summary>
    /// A foreman behind his plan, which is as wide as the hall: "plan" turns over, and "eyes" look over its edge. He is placed by the middle of the plan, 22 wide and 9 high.
    /// </summary>
    static Toy Foreman()
    {
        // Half the width and half the height of the plan. The hands, the rods and the head are
        // placed by these, so they stay at its edges.
        const float half = 2.15f, tall = .9f;
        // The layers differ in thickness, .04, then .05, then .054 for the grid, so that each
        // shows on top of the last, at the front and the back alike.
        var plan = Box(2 * half, 2 * tall, .04f, .01f).Paint("#5d84b4")
            .Add(Box(2 * half - .12f, 2 * tall - .12f, .05f, .01f).Paint("#6f96c4"));
        foreach (float x in new[] { -1f, 1 }) plan.Add(Tube(.07f, .07f, 12, .5f, P(x * half, -tall, .02f), P(x * half, tall, .02f))
            .Paint("#4f74a3"));
        // Thirteen upright and five level lines, all .31 apart, which makes squares.
        for (int i = -6; i <= 6; i++) plan.Add(Box(.008f, 2 * tall - .2f, .054f, .002f).Move(i * .31f, 0, 0).Paint("#83a6d0"));
        for (int i = -2; i <= 2; i++) plan.Add(Box(2 * half - .2f, .008f, .054f, .002f).Move(0, i * .31f, 0).Paint("#83a6d0"));
        // Upside down until he notices. The signature is a hat.
        plan.Add(Drawing().Size(1.3f).Paint(Cream).Turn(0, 0, 180).Move(0, -.1f, .035f), Lathe(18, .01f, (0, 0), (.17f, 0), (.17f, .025f),
            (.1f, .03f), (.095f, .2f), (.11f, .27f), (0, .27f)).Size(1, 1, .2f).Turn(0, 0, 180).Move(-1.7f, .68f, .03f).Paint(Cream),
            Box(.6f, .02f, .05f, .004f).Move(-1.7f, .74f, .01f).Paint(Cream));
        // Which way the upper barrows are to roll.
        plan.Add(Cut([new(-1.86f, 0), new(-1.46f, .32f), new(-1.46f, .13f), new(-.86f, .13f), new(-.86f, -.13f),
            new(-1.46f, -.13f), new(-1.46f, -.32f)], .03f, .006f).Move(0, .02f, .03f).Paint("#f6d98a"));
        // A house and a tree hang from the ground.
        plan.Add(Box(1.3f, .05f, .054f, .006f).Move(1.4f, .66f, .01f).Add(Box(.62f, .46f, .054f, .006f).Move(1.22f, .42f, .01f),
            Cut([new(-.4f, 0), new(.4f, 0), new(.2f, -.22f), new(-.2f, -.22f)], .03f, .004f).Move(1.22f, .19f, .022f),
            Box(.1f, .26f, .054f, .006f).Move(1.34f, -.06f, .01f), Box(.05f, .4f, .054f, .006f).Move(1.8f, .48f, .01f),
            Disc(.2f, .03f, .004f, 24).Move(1.8f, .16f, .022f)).Paint(Cream),
            Box(.14f, .26f, .056f, .004f).Move(1.22f, .52f, .014f).Add(Box(.12f, .13f, .056f, .004f).Move(1.02f, .4f, .014f),
            Box(.12f, .13f, .056f, .004f).Move(1.42f, .4f, .014f)).Paint("#5d84b4"));
        // The plan is centred on its own origin, so it turns over round its middle and covers the
        // same place afterwards.
        var toy = new Toy().Part("man", "", P(0, 0, 0)).Part("plan", "man", P(0, 0, 0), plan);
        foreach (int x in new[] { -1, 1 })
        {
            // The palm lies behind the edge of the plan and the four fingers before it, shifted
            // inwards by -x * .06, so the hand seems to grip.
            var hand = Egg(.17f, .21f, .12f, 20).Move(0, 0, -.08f).Paint(Skin);
            for (int i = 0; i < 4; i++) hand.Add(Egg(.13f, .052f, .06f, 14).Move(-x * .06f, .14f - i * .1f, .08f).Paint(Skin));
            hand.Add(Tube(.14f, .2f, 14, 1, P(x * .05f, -.05f, -.2f), P(x * .12f, -.6f, -.3f), P(-x * .2f, -1.3f, -.4f)).Felt("#8b6f9a"));
            // The hands belong to "man" and not to the plan, so they keep their place while it
            // turns.
            toy.Part(x < 0 ? "hand1" : "hand2", "man", P(x * (half + .06f), -.1f, .06f), hand);
        }
        var head = Ball(.62f, 34).Size(1.15f, 1, .7f).Move(0, -.1f, 0).Paint(Skin)
            .Add(BuildingSite.HardHat().Size(2.9f, 2.7f, 2).Move(0, .38f, .02f),
            Egg(.15f, .18f, .08f, 24).Move(.24f, .14f, .4f).Mirror().Paint(Snow),
            Egg(.14f, .12f, .12f, 20).Move(.66f, 0, 0).Mirror().Paint(Skin));
        // The head is .5 behind the plan and .02 above its upper edge. The eyes are .14 higher, at
        // 1.06, and .18 tall each way, so nearly all of them shows over the edge at .9. Both
        // pupils and their glints are a single part, which keeps the gaze together.
        toy.Part("head", "man", P(0, tall + .02f, -.5f), head)
            .Part("pupils", "head", P(0, .12f, .47f), Ball(.08f, 16).Size(1, 1.1f, .5f).Move(.23f, 0, 0).Mirror().Paint(Ink),
            Ball(.025f, 8).Move(.25f, .04f, .04f).Paint(Snow), Ball(.025f, 8).Move(-.21f, .04f, .04f).Paint(Snow));
        // Each brow is a part for itself, so one can be raised alone. They start tilted by 8 in
        // opposite senses.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "brow1" : "brow2", "head", P(x * .26f, .4f, .5f),
            Egg(.22f, .07f, .08f, 18).Turn(0, 0, -x * 8).Felt("#6b4a38"));
        return toy;
    }

    /// <summary>
    /// Two planks from edge to edge, 5 apart: barrows "1" to "3" roll to the right on the lower one, "4" to "6" to the left on the upper one, and "7" comes against them before the lower ones.
    /// They are placed by the lower plank.
    /// </summary>
    static Toy Barrows()
    {
        var s = new Solid();
        foreach (float y in new[] { 0, 1f })
        {
            // The upper plank is .9 further back, so its barrows don't hide behind or hit those in
            // front.
            float z = -y * .9f;
            // The lower plank is twice as deep at the front, since "7" rolls there before the
            // other three.
            float front = y == 0 ? .72f : .36f;
            // A plank runs from .36 behind its line to "front" before it, and its upper side is
            // exactly at y, where the wheels roll.
            s.Add(Box(6.6f, .09f, front + .36f, .02f).Move(0, y - .045f, z + front / 2 - .18f).Wood(Plank),
                Box(6.62f, .14f, .05f, .012f).Move(0, y - .07f, z + front).Paint(Iron));
            for (int i = -3; i <= 3; i++) s.Add(Box(.5f, .1f, .03f, .01f).Move(i * .95f, y - .07f, z + front + .025f)
                .Paint(i % 2 == 0 ? Ochre : Cream));
            // Four posts under each plank: two are written here, and Mirror adds the others.
            foreach (float x in new[] { .95f, 2.3f }) s.Add(Limb(P(x, y - .08f, z - .2f), P(x, -5, z - .2f), .05f, .055f, 8).Mirror()
                .Wood(Oak));
        }
        var toy = new Toy().Part("planks", "", P(0, 0, 0), s);
        for (int i = 1; i <= 7; i++)
        {
            // Barrows 1 to 3 go right, and 4 to 7 go left. Direction and height are separate,
            // because 7 goes left but on the lower plank.
            int way = i < 4 ? 1 : -1;
            bool high = i is > 3 and < 7;
            Vector2[] tub = [new(-.34f, .5f), new(-.22f, .2f), new(.2f, .2f), new(.4f, .5f)];
            var barrow = Cut(tub, .44f, .02f, .03f).Paint(i == 7 ? "#c98f9a" : high ? "#8aa3bd" : "#7fb0a4")
                .Add(Limb(P(-.3f, .3f, .2f), P(-.66f, .42f, .2f), .025f, .025f, 8).Wood(Oak),
                Limb(P(-.3f, .3f, -.2f), P(-.66f, .42f, -.2f), .025f, .025f, 8).Wood(Oak),
                Limb(P(-.18f, .2f, .18f), P(-.24f, .02f, .18f), .022f, .022f, 6).Metal(Iron),
                Limb(P(.1f, .22f, .16f), P(.32f, .13f, .05f), .022f, .022f, 6).Metal(Iron));
            // The parts begin at x 0 together, and spreading them out is left to whoever moves
            // them. Size(-1, 1, 1) mirrors the tub alone, so the places of the wheel and the load
            // are multiplied by "way" as well. The wheel's middle is at .13, its own radius, so it
            // touches the plank, and the pale bar across it lets one see it turn.
            toy.Part($"barrow{i}", "planks", P(0, high ? 1 : 0, high ? -.9f : i == 7 ? .48f : 0), way > 0 ? barrow : barrow.Size(-1, 1, 1))
                .Part($"wheel{i}", $"barrow{i}", P(way * .34f, .13f, 0), Disc(.13f, .07f, .02f, 22).Gloss(Dark, .4f),
                Disc(.07f, .09f, .01f, 14).Metal(Brass), Box(.2f, .03f, .1f, .005f).Paint(Cream)).Part($"{i}", $"barrow{i}",
                P(way * .03f, .32f, 0));
        }
        return toy;
    }

    // ---------------------------------------------------------------- lunch

    /// <summary>A rail that comes from behind the player, with a tray, "1", that hangs 7 below it. It is placed by the middle of its way, and its floor.</summary>
    static Toy LunchLine()
    {
        // The rail keeps to one height, 1.5, from z 6, behind the player, to -3.4. The tray's
        // small wheel is at 1.5 too, so the tray can be moved along z and stays on the rail.
        var rail = Limb(P(0, 1.5f, 6), P(0, 1.5f, -3.4f), .04f, .04f, 8).Metal(Iron);
        for (int i = -3; i < 6; i++) rail.Add(Ringlet(.07f, .015f, 14, 5).Move(0, 1.5f, i * 1f).Metal(Brass));
        var toy = new Toy().Part("rail", "", P(0, 0, 0), rail);
        // The origin is the floor of the tray, and all that carries it, the two cords, the hook
        // and the wheel, is built above and moves with it.
        var tray = Lid(.66f, .04f, 30).Move(0, -.02f, 0).Metal("#c7d0da").Add(Band(.64f, .7f, -.04f, .03f).Metal(Brass),
            Disc(.1f, .06f, .015f, 18).Turn(90).Move(0, 1.5f, 0).Metal(Brass),
            Limb(P(0, 1.34f, 0), P(0, 1.46f, 0), .02f, .02f, 6).Metal(Brass),
            Limb(P(.65f, 0, 0), P(0, 1.36f, 0), .012f, .012f, 6).Mirror().Paint(Cream), Fittings.Pace(false).Move(0, -.48f, .1f),
            Limb(P(.3f, -.02f, .1f), P(.3f, -.14f, .1f), .014f, .014f, 5).Mirror().Metal(Brass));
        // The tray starts in the middle of the rail; "1" marks its floor and travels along.
        return toy.Part("tray", "rail", P(0, 0, 0), tray).Part("1", "tray", P(0, 0, 0));
    }

    /// <summary>A coffee pot with a whistle, as tall as a house, between fork and knife, with a cloth, 40 long, before it. "steam" comes out when it blows, and "lid" hops. It stands on the ground.</summary>
    static Toy CoffeePot()
    {
        const string tin = "#8fb3c4";
        // The pot's underside is at .3, and the four feet below are .34 high, so they reach a
        // little way into it and leave no gap.
        var pot = Lathe(44, .05f, (0, .3f), (1.15f, .3f), (1.22f, .6f), (1.05f, 1.6f), (.8f, 2.5f), (.78f, 2.7f), (0, 2.7f))
            .Gloss(tin, .25f).Add(Band(1.16f, 1.27f, .38f, .54f).Metal(Brass), Band(.78f, .87f, 2.52f, 2.66f).Metal(Brass),
            Tube(.28f, .13f, 18, .5f, P(-.9f, 1, 0), P(-1.5f, 1.3f, 0), P(-1.62f, 2, 0), P(-1.95f, 2.4f, 0)).Gloss(tin, .25f),
            Ringlet(.14f, .04f, 20, 8).Turn(0, 90).Turn(0, 0, 36).Move(-1.96f, 2.42f, 0).Metal(Brass),
            Tube(.13f, .13f, 14, 1, P(.86f, 2.2f, 0), P(1.5f, 2.3f, 0), P(1.72f, 1.7f, 0),
            P(1.5f, 1, 0), P(1.1f, .9f, 0)).Gloss(Dark, .3f), Face(.62f).Move(0, 1.75f, .98f));
        foreach (int x in new[] { -1, 1 }) pot.Add(Lathe(18, .03f, (0, 0), (.16f, 0), (.2f, .34f), (0, .34f)).Move(x * .7f, 0, .5f)
            .Metal(Brass), Lathe(18, .03f, (0, 0), (.16f, 0), (.2f, .34f), (0, .34f)).Move(x * .7f, 0, -.5f).Metal(Brass));
        pot.Add(Tube(.1f, .1f, 12, 1, P(-.4f, 1.18f, 1.1f), P(0, 1.1f, 1.17f), P(.4f, 1.18f, 1.1f)).Felt(Cream),
            Cut([new(-.5f, 0), new(.5f, 0), new(0, -.62f)], .05f, .015f, .05f).Turn(0, 6).Move(0, 1.14f, 1.16f).Felt(Cream));
        // The outer stripes are .2 long and the middle one .5, because the napkin is a triangle:
        // at x .2 it ends at about .77, and those stripes end at .85.
        for (int i = -1; i <= 1; i++) pot.Add(Box(.07f, .5f - .3f * MathF.Abs(i), .02f, .005f).Turn(0, 6)
            .Move(i * .2f, .9f + .05f * MathF.Abs(i), 1.2f).Felt("#c48f96"));
        // The lid is a part by itself, with its origin at the pot's rim, so a hop is only a change
        // of height.
        var lid = Lathe(36, .03f, (0, 0), (.84f, 0), (.7f, .2f), (.2f, .36f), (0, .36f)).Gloss(tin, .25f)
            .Add(Lathe(16, .02f, (0, .34f), (.1f, .34f), (.12f, .62f), (.07f, .7f), (0, .7f)).Metal(Brass),
            Box(.12f, .06f, .08f, .01f).Move(0, .54f, .1f).Paint(Ink));
        // Four puffs that grow upwards from the origin. They hang on the lid, .86 up and clear of
        // the knob that ends at .7, so they rise when it hops.
        var steam = Ball(.2f, 16).Felt(Snow).Add(Ball(.28f, 18).Move(-.16f, .34f, 0).Felt(Snow),
            Ball(.24f, 16).Move(.2f, .42f, .05f).Felt(Snow), Ball(.3f, 18).Move(0, .76f, 0).Felt(Snow));
        // A place is laid, and the cloth leads to whoever brings lunch.
        pot.Add(Box(3.7f, .02f, 8.4f, .005f).Move(0, .012f, 3.4f).Felt("#cfc5ba", .5f));
        // The step of 2 gives four long stripes, at -1.56, -.52, .52 and 1.56. That is 1.04 apart,
        // the same as the cross stripes in the next loop, so the fields between are square.
        for (int i = -3; i <= 3; i += 2) pot.Add(Box(.26f, .012f, 8.38f, .003f).Move(i * .52f, .022f, 3.4f).Felt("#b98f96", .5f));
        // The cross stripes lie .004 above the long ones, and those .01 above the cloth, so no two
        // of them share a height.
        for (int i = 0; i < 8; i++) pot.Add(Box(3.68f, .012f, .26f, .003f).Move(0, .026f, -.3f + i * 1.04f).Felt("#b98f96", .5f));
        var fork = Tube(.1f, .075f, 10, .6f, P(0, 0, 0), P(0, 1, 0), P(0, 2, 0)).Metal(Brass, .3f)
            .Add(Egg(.24f, .2f, .07f, 16).Move(0, 2.12f, 0).Metal(Brass, .3f));
        // Four tines, placed evenly round the middle by i - 1.5: -.195, -.065, .065 and .195.
        for (int i = 0; i < 4; i++) fork.Add(Tube(.045f, .03f, 8, .6f, P((i - 1.5f) * .13f, 2.16f, 0), P((i - 1.5f) * .13f, 2.85f, .03f))
            .Metal(Brass, .3f));
        var knife = Tube(.1f, .09f, 10, .6f, P(0, 0, 0), P(0, 1.4f, 0)).Metal(Brass, .3f)
            .Add(Cut([new(-.1f, 1.4f), new(.12f, 1.4f), new(.17f, 2.3f), new(.08f, 2.9f), new(-.1f, 2.9f)], .06f, .015f, .04f)
            .Metal(Brass, .3f));
        // Fork and knife are turned while their lower ends are at the origin, so each leans
        // outwards from its foot, and only then moved to its side.
        pot.Add(fork.Turn(0, 0, 4).Move(-2.6f, 0, .2f), knife.Turn(0, 0, -4).Move(2.6f, 0, .2f));
        return new Toy().Part("pot", "", P(0, 0, 0), pot).Part("lid", "pot", P(0, 2.7f, 0), lid).Part("steam", "lid", P(0, .86f, 0), steam);
    }

    /// <summary>A napkin with red chequers, for a neck.</summary>
    static Solid Napkin() => Cut([new(-.24f, .05f), new(.24f, .05f), new(0, -.34f)], .03f, .01f, .03f).Felt(Cream)
        .Add(Tube(.035f, .035f, 10, .5f, P(-.2f, .04f, -.12f), P(-.12f, .05f, .01f), P(.12f, .05f, .01f), P(.2f, .04f, -.12f)).Felt(Cream),
        Box(.3f, .035f, .034f, .006f).Move(0, -.05f, 0).Felt("#c48f96"),
        Box(.035f, .25f, .034f, .006f).Move(0, -.1f, .002f).Felt("#c48f96"));

    // ---------------------------------------------------------------- the spirit level

    /// <summary>
    /// A long glass tube with a green "bubble" that has two eyes, on a beam that tips to either side. Drones try to land on "1" to "6", and a lamp over the middle is green
    /// ("go") while they could. It is placed by the middle of the tube.
    /// </summary>
    static Toy SpiritLevel()
    {
        // Half the length of the glass. The beam, the caps and the dark field are all measured
        // from it.
        const float half = 1.75f;
        var beam = Box(2 * half + .9f, .74f, .34f, .05f).Move(0, 0, -.26f).Paint(Ochre)
            .Add(Box(2 * half + .5f, .52f, .3f, .03f).Move(0, 0, -.2f).Paint("#3f5a52"),
            Tube(.25f, .25f, 28, .5f, P(-half, 0, -.02f), P(half, 0, -.02f)).Gloss("#b9dcb1", .08f),
            Box(.05f, .6f, .3f, .01f).Move(.33f, 0, .06f).Mirror().Paint(Ink),
            Lathe(26, .02f, (0, 0), (.3f, 0), (.3f, .2f), (0, .2f)).Turn(0, 0, 90).Move(-half, 0, -.02f).Mirror().Metal(Brass));
        for (int i = 0; i < 4; i++) beam.Add(Box(.03f, .16f, .02f, .004f).Move(.7f + i * .26f, -.3f, -.03f).Mirror().Paint(Cream));
        // Landing places with a striped rim.
        float[] pads = [-2.02f, -1.4f, -.78f, .78f, 1.4f, 2.02f];
        // The order sets the names: "1" is the leftmost place and "6" the rightmost. The gap in
        // the middle is left for the lamp.
        foreach (float x in pads)
        {
            beam.Add(Lathe(16, .01f, (0, .36f), (.09f, .36f), (.05f, .46f), (.05f, .54f), (0, .54f)).Move(x, 0, -.2f).Paint(Iron),
                Lid(.27f, .07f, 26).Move(x, .6f, -.2f).Paint(Iron));
            // Nine pieces make the front half of the rim, from -80 to 80 degrees. Each is first
            // moved out to the edge, then turned round the pad's axis, then moved to the pad; in
            // another order they wouldn't form an arc.
            for (int i = -4; i <= 4; i++) beam.Add(Box(.085f, .075f, .02f, .004f).Move(0, 0, .268f).Turn(i * 20).Move(x, .565f, -.2f)
                .Paint(i % 2 == 0 ? Ochre : Cream));
        }
        var lamp = Lathe(26, .02f, (0, .36f), (.16f, .36f), (.12f, .5f), (0, .5f)).Move(0, 0, -.2f).Paint(Iron)
            .Add(Band(.26f, .34f, -.1f, .14f).Turn(0, 90).Move(0, .82f, -.14f).Paint(Iron),
            Disc(.28f, .06f, .01f, 28).Move(0, .82f, -.2f).Paint("#2f3b3a"));
        // The bubble is .36 long to either side, just over the two marks at .33, so it covers them
        // when it is in the middle.
        var bubble = Egg(.36f, .2f, .16f, 28).Gloss("#6fae5c", .12f)
            .Add(Egg(.1f, .12f, .05f, 20).Move(.12f, .04f, .13f).Mirror().Paint(Snow), Smile(.1f, .05f, .016f).Move(0, -.08f, .16f),
            Egg(.07f, .035f, .02f, 12).Move(-.2f, .11f, .1f).Paint(Snow));
        // The beam's origin is the middle of the tube, so it tips round that point and carries the
        // bubble, the lamp and the landing places, while the post stays upright. "go" and "wait"
        // are both built in the same spot, so only one should be shown at a time.
        var toy = new Toy().Part("stand", "", P(0, 0, 0), Limb(P(0, -.2f, -.5f), P(0, -6, -.5f), .1f, .12f, 12).Wood(Oak),
            Limb(P(.0f, -1.1f, -.5f), P(.7f, -.3f, -.5f), .05f, .05f, 8).Mirror().Wood(Oak))
            .Part("beam", "stand", P(0, 0, 0), beam.Add(lamp)).Part("bubble", "beam", P(0, .04f, .16f), bubble)
            .Part("pupils", "bubble", P(0, .035f, .175f), Ball(.05f, 14).Size(1, 1.1f, .5f).Move(.12f, 0, 0).Mirror().Paint(Ink))
            .Part("go", "beam", P(0, .82f, -.12f), Egg(.25f, .25f, .09f, 26).Glow("#7df08a"))
            .Part("wait", "beam", P(0, .82f, -.12f), Egg(.25f, .25f, .09f, 26).Glow("#ff9a52"));
        // A pad is .07 thick with its middle at .6, so .64 is just above its surface.
        for (int i = 0; i < pads.Length; i++) toy.Part($"{i + 1}", "beam", P(pads[i], .64f, -.2f));
        return toy;
    }

    /// <summary>Two poles and a plank, 8 wide, placed by the plank.</summary>
    static Solid Scaffold()
    {
        var s = Box(1.6f, .08f, .6f, .02f).Move(0, -.04f, 0).Wood(Plank).Add(Box(1.5f, .05f, .05f, .012f).Move(0, -.62f, .24f).Paint(Iron),
            Limb(P(-.7f, -1.3f, .24f), P(.7f, -.12f, .24f), .022f, .022f, 6).Paint(Iron),
            Box(1.6f, .08f, .6f, .02f).Move(0, -1.7f, 0).Wood(Plank));
        // The two front poles end at .02 and the rear ones at .5, so that none stands before a
        // person on the plank. They go down to -6, past the lower edge of what they carry.
        foreach (float z in new[] { -.24f, .24f }) s.Add(Limb(P(.72f, z > 0 ? .02f : .5f, z), P(.72f, -6, z), .035f, .035f, 8).Mirror()
            .Metal("#8e9bb0"), Ball(.05f, 12).Move(.72f, z > 0 ? .03f : .52f, z).Mirror().Paint(Ochre));
        return s;
    }

    // ---------------------------------------------------------------- the Great Wheel

    const int Gondolas = 16;
    /// <summary>
    /// Hub to rim, and hub to ground. Together they are 5 units, the 25 of the summary; the feet,
    /// the platform and the building stages rely on the same hub height.
    /// </summary>
    const float Radius = 2.05f, Foot = 2.95f;

    /// <summary>Two feet from the axle to the ground.</summary>
    static Solid Feet(string colour, float z)
    {
        // The legs spread to 1.25 sideways and to 1.3 times z in depth. The crossbar at -1.55 is a
        // little over halfway down, so it uses 1.16 times z and is just as wide as the legs are
        // apart there. The sign of z decides whether the feet stand before or behind the hub.
        // Below the ground piles go on to -7.
        var s = Limb(P(0, 0, z), P(1.25f, -Foot, z * 1.3f), .1f, .15f, 12).Mirror().Paint(colour)
            .Add(Box(1.4f, .09f, .09f, .02f).Move(0, -1.55f, z * 1.16f).Paint(colour),
            Box(.6f, .16f, .4f, .04f).Move(1.27f, -Foot, z * 1.3f).Mirror().Paint(Iron),
            Limb(P(1.27f, -Foot, z * 1.3f), P(1.27f, -7, z * 1.3f), .14f, .16f, 10).Mirror().Paint(Iron));
        return s;
    }

    /// <summary>
    /// A point on the circle, counted clockwise from the top: 0 is (0, r), 4 is (r, 0), 8 is (0,
    /// -r). An index of 16 comes round to 0 again, which the bracing of the rim relies on.
    /// </summary>
    static Vector3 Spoke(int i, float r, float z = 0) => P(r * MathF.Sin(i * MathF.Tau / Gondolas),
        r * MathF.Cos(i * MathF.Tau / Gondolas), z);

    /// <summary>Steps for whoever gets in, and what happens then: above and below it swings, and at the sides it hangs still.</summary>
    static Solid Signs()
    {
        var s = new Solid();
        s.Add(Box(1.5f, .08f, .7f, .02f).Move(0, -2.94f, -.3f).Wood(Plank));
        // Three steps on each side, each .2 further out and .1 lower than the last; Mirror adds
        // the left flight.
        for (int i = 0; i < 3; i++) s.Add(Box(.24f, .07f, .6f, .015f).Move(.86f + i * .2f, -3.04f - i * .1f, -.3f).Mirror().Wood(Oak));
        // One tip for all the arrows. Turn and Move change a solid in place, so each use takes its
        // own Copy.
        var tip = Cut([new(-.17f, 0), new(.17f, 0), new(0, .24f)], .06f, .006f);
        foreach (float y in new[] { 1.12f, -1.1f })
            s.Add(Tube(.045f, .045f, 8, 0, P(-.36f, .1f, 0), P(-.2f, .02f, 0), P(0, -.01f, 0), P(.2f, .02f, 0), P(.36f, .1f, 0))
                .Add(tip.Copy().Turn(0, 0, -62).Move(.34f, .09f, 0), tip.Copy().Turn(0, 0, 62).Move(-.34f, .09f, 0)).Move(0, y, .1f)
                .Glow("#e2503c"));
        // The side arrows point outwards: a turn of -x * 90 lays the upright tip to the right for
        // 1 and to the left for -1.
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.34f, .15f, .06f, .006f).Move(x * .98f, -.36f, .1f)
            .Add(tip.Copy().Size(1.2f).Turn(0, 0, -x * 90).Move(x * 1.14f, -.36f, .1f)).Glow("#4fc05e"));
        return s;
    }

    /// <summary>
    /// Sixteen gondolas, "1" at the top and on to the right, round a hub with the face of a sun. "5" is red. "lamps1" to "lamps8" are the lights of two spokes each.
    /// The wheel is placed by its hub, and 25 high.
    /// </summary>
    static Toy Wheel()
    {
        // The signs are joined to the feet and not to the wheel, so they stay where they are while
        // it turns.
        var toy = new Toy().Part("feet", "", P(0, 0, 0), Feet(Shade, -.62f), Signs());
        var rim = Ringlet(Radius, .055f, 80, 10).Paint(Cream).Add(Ringlet(Radius * .78f, .035f, 64, 8).Paint(Pale),
            Ringlet(Radius * .4f, .03f, 48, 8).Paint(Pale));
        // The thin braces run from the inner ring to the next spoke's end on the rim. For the last
        // spoke i + 1 is 16, which is the first one again.
        for (int i = 0; i < Gondolas; i++) rim.Add(Limb(Spoke(i, .4f), Spoke(i, Radius), .024f, .02f, 8).Paint(i % 2 == 0 ? Cream : Pale),
            Limb(Spoke(i, Radius * .78f), Spoke(i + 1, Radius), .013f, .013f, 6).Paint(Pale));
        toy.Part("wheel", "feet", P(0, 0, -.3f), rim);
        for (int k = 1; k <= 8; k++)
        {
            var lamps = new Solid();
            // k - 1 and k + 7 are eight apart, so the pair is one line straight through the hub: 0
            // and 8 for "lamps1", 7 and 15 for "lamps8". The five lamps on each spoke reach from
            // .7 to 2.02, just inside the rim.
            foreach (int i in new[] { k - 1, k + 7 })
                for (int n = 0; n < 5; n++) lamps.Add(Ball(.038f, 5).Move(Spoke(i, .7f + n * .33f, .06f)).Glow(Lamp));
            toy.Part($"lamps{k}", "wheel", P(0, 0, 0), lamps);
        }
        var sun = new Solid();
        // Each ray is moved out by .46 and then turned by a sixteenth of the circle, which spreads
        // them round the middle. Long and short ones take turns.
        for (int i = 0; i < 16; i++) sun.Add(Lathe(12, .015f, (0, 0), (.1f, 0), (.06f, .16f), (0, i % 2 == 0 ? .3f : .22f)).Move(0, .46f, 0)
            .Turn(0, 0, i * 22.5f).Paint(i % 2 == 0 ? "#e9bd63" : "#dba06a"));
        sun.Add(Lathe(44, .08f, (0, -.1f), (.5f, -.1f), (.5f, .06f), (.3f, .16f), (0, .19f)).Turn(0, 90).Paint("#f0cd7d"),
            Egg(.09f, .115f, .05f, 22).Move(.16f, .09f, .18f).Mirror().Paint(Snow),
            Ball(.052f, 14).Size(1, 1.1f, .5f).Move(.15f, .08f, .22f).Mirror().Paint(Ink),
            Ball(.016f, 8).Move(.17f, .11f, .245f).Paint(Snow), Ball(.016f, 8).Move(-.13f, .11f, .245f).Paint(Snow),
            Ball(.065f, 16).Move(0, -.02f, .21f).Paint("#dba06a"), Smile(.17f, .1f, .018f).Move(0, -.1f, .2f),
            Ball(.075f, 14).Size(1, .7f, .4f).Move(.3f, -.05f, .14f).Mirror().Paint(Cheek));
        // The sun hangs on the feet, so its face stays upright when the wheel is turned.
        toy.Part("sun", "feet", P(0, 0, -.16f), sun);
        string[] colours = ["#8fb9c9", "#b4a5cc", "#a9c3a0", "#d9b998"];
        // The gondolas are children of the feet as well, which keeps them from tipping over with
        // the wheel. In return, whoever turns the wheel has to carry each one along the circle.
        for (int i = 0; i < Gondolas; i++)
        {
            // Index 4 is the part "5", at the right and level with the hub. It alone is red, and
            // nearly half as large again as the others.
            bool isHers = i == 4;
            string paint = isHers ? "#c95a48" : colours[i % 4];
            // The gondola is built downwards from its origin, the point where it hangs, so turning
            // the part makes it swing.
            var gondola = Limb(P(.2f, 0, 0), P(.2f, -.34f, 0), .013f, .013f, 6).Mirror().Paint(Cream)
                .Add(Lathe(20, .02f, (0, -.54f), (.13f, -.54f), (.26f, -.36f), (.26f, -.32f), (.22f, -.32f), (.1f, -.48f), (0, -.48f))
                .Size(1, 1, .8f).Paint(paint),
                Lathe(20, .02f, (0, -.02f), (.3f, -.02f), (.2f, .08f), (0, .12f)).Size(1, 1, .7f).Paint(paint),
                Ball(.04f, 10).Move(0, .13f, 0).Paint(Cream));
            toy.Part($"{i + 1}", "feet", Spoke(i, Radius, -.3f), gondola.Size(isHers ? 1.45f : 1));
        }
        return toy;
    }

    /// <summary>
    /// The fair answers the wheel: "1" to "8" are the lights of the old wheel at the horizon, the tent, the sign of the stall, its awning, its counter, the fence, the way and the first
    /// plates. It is made for the meadow alone, and placed on the ground 50 before the player.
    /// </summary>
    static Toy FairLights()
    {
        var toy = new Toy().Part("fair", "", P(0, 0, 0));
        // Where it is seen: across and down in a picture of 640 by 1136, and how far away.
        static Vector3 Seen(float across, float down, float far) => P((across - 320) / 1218 * far / 5,
            (12.75f - (down - 383) / 1233 * far) / 5, (50 - far) / 5);
        // Spreads lamps evenly over t from 0 to 1, both ends included. It needs at least two,
        // since one would divide 0 by 0. Round a closed ring the first and the last fall together,
        // so the 25 of the old wheel fill 24 places.
        static Solid Lamps(int count, float size, Func<float, Vector3> at)
        {
            var s = new Solid();
            for (int i = 0; i < count; i++) s.Add(Ball(size, 8).Move(at(i / (count - 1f))).Glow(i % 2 == 0 ? Lamp : "#ffb97a"));
            return s;
        }
        // Sag in rows of the picture, where more is lower: 0 at each fastening and 9 in the middle
        // of a bow. With 19 lamps on 6 bows there are three steps to a bow, so the sag goes 0,
        // 7.8, 7.8, 0.
        static float Hang(float t, int bows) => 9 * MathF.Abs(MathF.Sin(t * MathF.PI * bows));
        // Seen turns a spot in the picture and a distance into a place: the offset from column 320
        // and row 383 grows with the distance, row 383 is always 12.75 high, and 50 - far counts
        // from where the model stands. All is divided by 5. The top of the old wheel, (452, 83) at
        // 98, becomes about (2.12, 7.32, -9.6). The positions therefore hold for that one view
        // only.
        toy.Part("1", "fair", P(0, 0, 0), Lamps(25, .11f, static t => Seen(452 + 112 * MathF.Sin(t * MathF.Tau),
            195 - 112 * MathF.Cos(t * MathF.Tau), 98)))
            .Part("2", "fair", P(0, 0, 0), Lamps(8, .1f, static t => Seen(107 - 62 * t, 205 + 82 * t * (1.3f - .3f * t), 92)),
            Lamps(8, .1f, static t => Seen(107 + 62 * t, 205 + 82 * t * (1.3f - .3f * t), 92)))
            .Part("3", "fair", P(0, 0, 0), Lamps(13, .08f, static t => Seen(6 + 184 * t, 345 - 30 * MathF.Sin(t * MathF.PI), 61)))
            .Part("4", "fair", P(0, 0, 0), Lamps(19, .1f, static t => Seen(-6 + 258 * t, 405 + Hang(t, 6), 61)))
            .Part("5", "fair", P(0, 0, 0), Lamps(15, .09f, static t => Seen(-6 + 236 * t, 540 + Hang(t, 5), 61)))
            .Part("6", "fair", P(0, 0, 0), Lamps(11, .09f, static t => Seen(448 + 128 * t, 498 + Hang(t, 4), 66)));
        var way = new Solid();
        foreach (var (x, y, z) in new[] { (8.4f, 0f, 57f), (4.2f, 0, 48f), (.6f, 0, 43f), (-3, 0, 41f), (-6.4f, 0, 42f) })
        {
            // The table has game units and a distance from the player: (8.4, 0, 57) becomes (1.68,
            // 0, -1.4).
            var foot = P(x / 5, y / 5, (50 - z) / 5);
            // The posts and their hoods go into "fair" and the bulbs into "7", so the posts are
            // there before the way is lit.
            toy.On("fair", Limb(foot - P(0, .1f, 0), foot + P(0, .3f, 0), .022f, .022f, 6).Wood(Oak),
                Lathe(10, .005f, (0, .42f), (.1f, .42f), (0, .5f)).Move(foot).Paint(Iron));
            way.Add(Egg(.075f, .085f, .075f, 12).Move(foot + P(0, .36f, 0)).Glow(Lamp));
        }
        var plates = new Solid();
        // A ring of nine lamps round each of three plates, .23 from its middle. Dividing by 9 and
        // not by 8 keeps the last lamp off the first.
        foreach (var (x, y) in new[] { (-9.6f, 3.8f), (-6.9f, 3.2f), (-4.2f, 2.6f) })
            for (int i = 0; i < 9; i++) plates.Add(Ball(.04f, 8)
                .Move(P(x / 5, y / 5 + .21f, .18f) + P(.23f * MathF.Sin(i * MathF.Tau / 9), .23f * MathF.Cos(i * MathF.Tau / 9), 0))
                .Glow(Lamp));
        return toy.Part("7", "fair", P(0, 0, 0), way).Part("8", "fair", P(0, 0, 0), plates);
    }

    /// <summary>The wheel while it is being built, for far back, placed by its hub: 1 is its feet, 2 has a hub and half its spokes, 3 a rim without gondolas.</summary>
    static Solid Site(int built)
    {
        // Common to all stages: feet before and behind the hub, a crane on the left, and its cord.
        // In the first stage the cord ends at .5, where the load hangs; later it ends at .62,
        // above the hub.
        var s = Feet(Pale, -.3f).Add(Feet(Shade, .3f), BuildingSite.Lattice(.2f, 1.4f, -5, Plank).Move(-1.9f, 0, -.4f),
            Box(2.4f, .09f, .1f, .02f).Move(-1.1f, 1.45f, -.4f).Paint(Plank),
            Limb(P(-.2f, 1.4f, -.4f), P(-.2f, built == 1 ? .5f : .62f, -.4f), .014f, .014f, 6).Paint(Cream),
            Disc(.16f, .8f, .02f, 20).Paint(Iron));
        // The first stage stops here, with an iron box on the cord, its upper side at .49.
        if (built == 1) return s.Add(Box(.4f, .26f, .3f, .04f).Move(-.2f, .36f, -.4f).Paint(Iron));
        s.Add(Disc(.42f, .3f, .05f, 32).Paint("#f0cd7d"));
        // Stage 2 gets the spokes 0 to 4 and 13 to 15, eight of sixteen, which are those of the
        // upper half; stage 3 gets them all.
        for (int i = 0; i < Gondolas; i++) if (built == 3 || i is < 5 or > 12) s.Add(Limb(Spoke(i, .4f), Spoke(i, Radius), .026f, .022f, 8)
            .Paint(Cream));
        // The rim uses the same Radius as the finished wheel, so the one can follow the other
        // without a change of size.
        if (built == 3) s.Add(Ringlet(Radius, .06f, 64, 8).Paint(Cream), Ringlet(Radius * .78f, .035f, 48, 8).Paint(Pale),
            Eyes(.14f, .08f).Move(0, .06f, .16f));
        return s;
    }
}
