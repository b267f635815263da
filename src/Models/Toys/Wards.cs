/*
 * Builds three models in code, a pair of doors, a hanging coat and a sitting bear, and lends the
 * crossed-plasters sign to other builders. Door and Bear join shapes into one solid for each piece
 * that moves and hang these on a Toy as named parts, a parent before its children, so that a piece
 * can be moved by its name around its own origin. Coat is a single solid that becomes a Toy as it
 * is returned. A part's position counts from its parent, with +y up and +z to the front.
 */
namespace Models;

/// <summary>What the toy hospital shares with other places: a door that swings, a coat, and a patient.</summary>
static class Wards
{
    /// <summary>
    /// Each read makes new Model objects, and they are given the methods themselves, not toys built
    /// beforehand.
    /// </summary>
    public static IEnumerable<Model> All =>
    [
        new("swing-door", Kind.Hanging, Door),
        new("toymaker-coat", Kind.Hanging, Coat),
        new("plaster-bear", Kind.Hanging, Bear),
    ];

    /// <summary>
    /// Wheels writes the colours of Shade and Pale out for itself, so a change here doesn't reach
    /// its ride.
    /// </summary>
    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Cheek = "#e9a99b", Plaster = "#f5f1e7", Strip = "#e6b48c";

    /// <summary>Two crossed plasters, the sign of the hospital.</summary>
    public static Solid Plasters(float half)
    {
        // Every size grows with half, which is half the length of a strip: .12 gives a strip .24
        // long, .074 wide and .014 thick. The pad is thicker than the strip, .15 against .12 of
        // half, so it stands out on both faces.
        var strip = Box(half * 2, half * .62f, half * .12f, half * .05f).Paint(Strip)
            .Add(Box(half * .62f, half * .5f, half * .15f, half * .03f).Paint(Plaster));
        // The copy is taken before either turn, so both strips start out level and end at 45 and
        // -45 degrees. The second is pushed forward by .05 of half, because two faces in one plane
        // would flicker where they cross.
        return strip.Copy().Turn(0, 0, 45).Add(strip.Turn(0, 0, -45).Move(0, 0, half * .05f));
    }

    /// <summary>Two leaves with portholes before a little lobby. Whoever comes out is at "1" to "4"; "lamp" lights up before. It is placed by its sill.</summary>
    static Toy Door()
    {
        // The floor slab's upper face is at -.05 + .1 / 2 = 0, which puts the sill at the origin.
        // Mirror doubles only the piece it is called on, so it has to come after the Move that
        // sets that piece to one side. Walls, back and ceiling close the lobby, so open leaves
        // show a room, and the two legs reach down to -5 for a door that hangs high.
        var frame = Box(.17f, 1.66f, .16f, .03f).Move(-.54f, .8f, 0).Mirror().Paint(Plaster)
            .Add(Box(1.36f, .24f, .2f, .04f).Move(0, 1.56f, 0).Paint(Shade), Box(1.44f, .06f, .28f, .02f).Move(0, 1.7f, 0).Paint(Plaster),
            Box(1.3f, .1f, 1, .03f).Move(0, -.05f, -.36f).Paint(Dark), Box(1.1f, 1.5f, .04f, .01f).Move(0, .75f, -.84f).Paint("#2f4a60"),
            Box(.04f, 1.5f, .74f, .01f).Move(-.56f, .75f, -.46f).Mirror().Paint(Dark),
            Box(1.2f, .05f, .8f, .01f).Move(0, 1.5f, -.46f).Paint(Dark),
            Limb(P(-.54f, -.05f, -.06f), P(-.54f, -5, -.06f), .06f, .07f, 10).Mirror().Paint(Pale),
            Disc(.2f, .06f, .02f, 28).Move(0, 1.57f, .12f).Paint(Plaster), Plasters(.12f).Move(0, 1.57f, .16f),
            Limb(P(0, 1.72f, 0), P(0, 1.8f, 0), .05f, .05f, 10).Metal(Brass));
        var toy = new Toy().Part("door", "", P(0, 0, 0), frame);
        foreach (int x in new[] { -1, 1 })
        {
            // Built with its hinge at x = 0, so that the part swings around its outer edge: the
            // board covers .22 ± .215, from .005 to .435. With hinges at ±.45 the two closed
            // leaves end at ±.015 and leave a gap of .03 between them.
            var leaf = Box(.43f, 1.36f, .05f, .02f).Move(.22f, .71f, 0).Paint(Pale)
                .Add(Disc(.12f, .056f, .01f, 24).Move(.22f, 1.02f, 0).Gloss("#d5ecf2", .12f),
                Ringlet(.125f, .022f, 26, 6).Move(.22f, 1.02f, .03f).Metal(Brass),
                Ringlet(.125f, .022f, 26, 6).Move(.22f, 1.02f, -.03f).Metal(Brass),
                Box(.37f, .2f, .062f, .01f).Move(.22f, .17f, 0).Metal(Brass), Box(.05f, .26f, .07f, .015f).Move(.38f, .66f, 0).Paint(Dark));
            // The right leaf is the same solid flipped in x, so its hinge stays at 0 while the
            // board reaches back to the middle.
            toy.Part(x < 0 ? "leaf1" : "leaf2", "door", P(x * .45f, 0, 0), x < 0 ? leaf : leaf.Size(-1, 1, 1));
        }
        toy.Part("lamp", "door", P(0, 1.86f, 0), Ball(.1f, 16).Glow(Lamp));
        // All four places are the same empty spot in the middle of the lobby, so figures that wait
        // there together stand inside each other until they are moved.
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "door", P(0, 0, -.46f));
        return toy;
    }

    /// <summary>The toymaker's coat, with a pot of glue in its pocket. It is placed by its hook.</summary>
    static Toy Coat()
    {
        const string cloth = "#8a5d4c", dark = "#6d4638";
        // Turned as a round body first and then pressed to .42 of its depth: the hem is .46 to
        // each side but only about .19 to the front. What follows is added after Size and so keeps
        // its own depth.
        var coat = Lathe(36, .04f, (0, -1.62f), (.46f, -1.62f), (.4f, -1.1f), (.33f, -.6f), (.34f, -.28f), (.22f, -.12f),
            (.08f, -.05f), (0, -.04f)).Size(1, 1, .42f).Felt(cloth);
        coat.Add(Box(.035f, 1.46f, .03f, .01f).Move(0, -.88f, .165f).Felt(dark),
            Cut([new(0, -.1f), new(.15f, -.1f), new(.2f, -.36f), new(.02f, -.66f)], .05f, .012f, .02f).Turn(0, 8).Move(0, 0, .13f).Mirror()
            .Felt(dark),
            Tube(.1f, .085f, 12, .6f, P(.28f, -.24f, 0), P(.43f, -.62f, .03f), P(.47f, -1.1f, .06f)).Mirror().Felt(cloth),
            Band(.08f, .105f, -.05f, .05f).Move(.47f, -1.08f, .06f).Mirror().Felt(dark),
            Box(.24f, .26f, .07f, .02f).Move(.2f, -1.12f, .18f).Mirror().Felt(dark));
        // The buttons sit at heights -.74, -.94 and -1.14, beside the dark strip and not on it.
        for (int i = 0; i < 3; i++) coat.Add(Disc(.03f, .03f, .008f, 14).Move(.06f, -.74f - i * .2f, .175f).Metal(Brass));
        foreach (var (x, y, colour) in new[] { (-.2f, -.82f, Coral), (-.1f, -1.36f, Sun), (.3f, -.9f, Teal),
            (-.3f, -1.46f, Sky), (.12f, -1.42f, Pink) }) coat.Add(Egg(.035f, .028f, .012f, 12).Move(x, y, .165f).Paint(colour));
        // The pot shares x = .2 with one pocket. Its rim at -.92 is .07 above the pocket's upper
        // edge at -.99, so the pot and its brush show; whoever moves the pocket has to move pot,
        // label and brush too.
        return coat.Add(Lathe(20, .01f, (0, -1.1f), (.075f, -1.1f), (.08f, -.92f), (0, -.92f)).Move(.2f, 0, .2f).Paint(Cream),
            Box(.11f, .07f, .01f, .004f).Move(.2f, -.965f, .28f).Paint(Sun),
            Limb(P(.2f, -.95f, .2f), P(.28f, -.68f, .22f), .016f, .014f, 8).Wood(Oak),
            Box(.4f, .12f, .06f, .02f).Move(0, .04f, -.12f).Wood(Walnut), Tube(.018f, .018f, 8, 1, P(0, .05f, -.08f),
            P(0, .03f, .06f), P(0, .1f, .08f)).Metal(Brass),
            Limb(P(0, .1f, -.17f), P(0, -5, -.17f), .045f, .06f, 10).Wood(Walnut));
    }

    /// <summary>A teddy bear who sits, with one leg in plaster and a bandage. He turns "head", and has "pupil1" and "pupil2". He is placed by his seat.</summary>
    static Toy Bear()
    {
        const string fur = "#b07c4a", light = "#e0bb8d";
        // The body's lowest point is .6 - .68 = -.08, a little under the seat, so he sinks in
        // instead of touching at one point. The leg at -x is fur, and the one at +x is added below
        // in plaster.
        var body = Egg(.64f, .68f, .5f, 34).Move(0, .6f, 0).Felt(fur).Add(Egg(.43f, .46f, .16f, 26).Move(0, .56f, .4f).Felt(light),
            Tube(.012f, .012f, 6, 1, P(0, .95f, .51f), P(.02f, .7f, .57f), P(0, .3f, .53f)).Paint("#8c5f36"),
            Limb(P(-.3f, .2f, .2f), P(-.56f, .2f, .66f), .2f, .21f, 18).Felt(fur),
            Egg(.25f, .3f, .13f, 24).Move(-.58f, .28f, .76f).Felt(fur), Egg(.14f, .15f, .04f, 18).Move(-.58f, .22f, .88f).Felt(light));
        // The square of i lowers both outer toes by .03, which bends the row into an arch.
        for (int i = -1; i <= 1; i++) body.Add(Egg(.05f, .06f, .03f, 12).Move(-.58f + i * .12f, .46f - .03f * i * i, .865f).Felt(light));
        // the leg in plaster lies straight, so all can read what they have drawn on it
        body.Add(Limb(P(.3f, .26f, .2f), P(.66f, .3f, .74f), .25f, .28f, 24).Paint(Plaster),
            Lathe(28, .03f, (0, 0), (.3f, 0), (.31f, .2f), (0, .2f)).Turn(0, 90).Turn(-14).Move(.66f, .3f, .7f).Paint(Plaster),
            Plasters(.11f).Turn(-14).Move(.63f, .2f, 1));
        for (int i = 0; i < 3; i++) body.Add(Ball(.07f, 14).Move(.56f + i * .13f, .46f, .93f).Felt(fur));
        var toy = new Toy().Part("bear", "", P(0, 0, 0), body);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "bear", P(x * .52f, .98f, .06f),
                Limb(P(0, 0, 0), P(x * .24f, -.42f, .22f), .17f, .18f, 18).Felt(fur),
                Egg(.11f, .1f, .05f, 14).Move(x * .25f, -.45f, .37f).Felt(light));
        // All of this counts from the neck, where the part is hung at y = 1.14, so bandage, ears
        // and plasters turn along with the head.
        var head = Egg(.56f, .5f, .48f, 34).Move(0, .34f, 0).Felt(fur)
            .Add(Egg(.19f, .19f, .1f, 22).Move(.43f, .74f, -.02f).Mirror().Felt(fur),
            Egg(.11f, .11f, .05f, 16).Move(.43f, .74f, .06f).Mirror().Felt(light),
            Egg(.25f, .19f, .17f, 24).Move(0, .19f, .41f).Felt(light), Egg(.09f, .065f, .06f, 18).Move(0, .29f, .57f).Gloss(Ink, .2f),
            Tube(.014f, .014f, 8, 1, P(-.13f, .16f, .52f), P(-.09f, .11f, .555f), P(-.04f, .1f, .575f), P(0, .15f, .585f),
            P(.04f, .1f, .575f), P(.09f, .11f, .555f), P(.13f, .16f, .52f)).Paint(Ink),
            Egg(.105f, .13f, .05f, 22).Turn(22, -8).Move(.19f, .45f, .415f).Mirror().Paint(Snow),
            Ball(.085f, 14).Size(1, .7f, .4f).Move(.38f, .24f, .36f).Mirror().Paint(Cheek),
            Band(.4f, .465f, -.08f, .08f).Size(1.12f, 1, .98f).Turn(0, 0, -10).Move(0, .68f, 0).Paint(Plaster),
            Plasters(.12f).Turn(12, -18).Move(-.24f, .7f, .42f));
        toy.Part("head", "bear", P(0, 1.14f, .04f), head);
        // Where he looks: "look1" to the left, "look2" to the right.
        foreach (int x in new[] { -1, 1 })
        {
            // An arrowhead, point down, at the end of an arc of seven beads. The beads run from x
            // = .62, y = 1.87 beside the head to about x = 1.68, y = 1.54. The arrow hangs on
            // "bear" and not on "head", so it stays where it is when he turns.
            var look = Lathe(18, .01f, (0, 0), (.17f, .28f), (0, .28f)).Move(x * 1.72f, 1.06f, .8f);
            for (int i = 0; i < 7; i++) look.Add(Ball(.055f, 10).Move(x * (.62f + 1.1f * MathF.Sin(i * .215f)),
                1.42f + .45f * MathF.Cos(i * .215f), .62f + i * .025f));
            toy.Part(x < 0 ? "look1" : "look2", "bear", P(0, 0, 0), look.Glow(Sun));
        }
        // Made in a loop and not with Mirror, because the white glint has to be on the same side
        // in both eyes. As children of "head" they follow it and can still move on their own.
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "pupil1" : "pupil2", "head", P(x * .185f, .44f, .45f),
            Ball(.06f, 16).Size(1, 1.15f, .5f).Paint(Ink), Ball(.02f, 8).Move(.02f, .03f, .032f).Paint(Snow));
        return toy;
    }
}
