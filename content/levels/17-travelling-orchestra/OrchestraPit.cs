/*
 * Builds the three-dimensional models of one chapter in code, out of boxes, balls, tubes and
 * turned profiles. The list pairs each key with a builder delegate, so the geometry is made when a
 * delegate runs and not when the list is read. Fixed props are a Solid; jointed ones are a Toy, a
 * tree of named parts, each placed relative to its parent, where Part starts a new part and On
 * adds shapes to one that exists. The result of Add is often dropped, so the builders rely on it
 * changing the solid itself. Size, Move and Turn work about the origin, which makes their order
 * part of the shape.
 */
namespace Models;

/// <summary>Levels 166 to 170: players on the stage and in the snow, and the Frozen Carousel.</summary>
public sealed class OrchestraPit : Chapter
{
    /// <summary>
    /// Each read makes a new list. Builders that return a Toy are passed by name, while those that
    /// give a Solid are wrapped in a lambda.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("duel-sign", Kind.Thing, () => Placards.Held(.95f, (Blown(false).Put(Placards.Cross(), .4f, -.3f, .6f), 1.25f),
            (Blown(true).Put(Placards.Tick(), .4f, -.3f, .66f), 1.25f))) { Finest = .56f },
        new("again-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Placards.Balloon().Size(.72f, .72f, 1)
            .Put(Placards.Sight(), 0, .08f, .62f).Put(Placards.Again(Placards.RedPen), 0, 0, 1.35f), 1.15f))) { Finest = .56f },
        new("twelve-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Twelve(), 1), (Placards.Arrow().Size(.8f, .8f, 1), .7f),
            (Placards.Plate().Put(Placards.Sight(), 0, 0, 1.2f), 1))) { Finest = .56f },
        new("gramophone", Kind.Hanging, Gramophone),
        new("music-book", Kind.Hanging, Book),
        new("tubas", Kind.Hanging, Tubas),
        new("conductors", Kind.Hanging, Conductors) { Look = Look.Snow },
        new("frozen-carousel", Kind.Hanging, Carousel) { Look = Look.Snow },
        new("carousel-part-1", Kind.Thing, () => Key().Size(1.5f).Move(0, 1.1f, 0).Add(Crate())),
        new("carousel-part-2", Kind.Thing, () => Cylinder(1.1f, 2.4f).Move(0, .5f, 0).Add(Crate())),
        new("carousel-part-3", Kind.Thing, Horses),
        new("pit-triangle", Kind.Hanging, Triangle),
        new("white-horse", Kind.Hanging, WhiteHorse) { Look = Look.Snow },
        new("footprints", Kind.Thing, () => Footprints()) { Look = Look.Snow },
    ];

    const string Frost = "#d8ecf6", Deep = "#8fb9d4", Horn = "#d3a04e";

    /// <summary>On a board: a balloon that one blows away, or two hold between them.</summary>
    static Solid Blown(bool byBoth)
    {
        const string wind = "#2f7fc4";
        // With one blower the balloon sits off centre at .34, away from the arrow. With two it
        // stays at 0, and the second arrow is turned by 180 degrees so that the winds meet there.
        if (!byBoth) return new Solid().Put(Placards.Arrow(wind), -.2f, .16f, .55f).Put(Placards.Balloon(), .34f, .1f, .85f);
        return new Solid().Put(Placards.Arrow(wind), -.4f, .16f, .55f).Put(Placards.Arrow(wind).Turn(0, 0, 180), .4f, .16f, .55f)
            .Put(Placards.Balloon(), 0, .1f, .85f).Put(Placards.Sight(), 0, .2f, .8f);
    }

    // ---------------------------------------------------------------- the gramophone

    /// <summary>On a board: the clock strikes twelve.</summary>
    static Solid Twelve()
    {
        // The layers differ in thickness so that each shows before the last: rim .05, face .07,
        // hand .1. One hand is enough, since at twelve both would cover each other.
        var s = Disc(.44f, .05f, .01f, 36).Paint(Ink).Add(Disc(.39f, .07f, .01f, 36).Paint(Cream),
            Box(.07f, .34f, .1f, .01f).Move(0, .15f, 0).Paint("#d8402c"));
        // The mark is first moved up to .31 and then turned about the middle, which carries it
        // round the dial. Step 0 stays at the top and is the large red one; step 3 has gone a
        // quarter of the way round.
        for (int i = 0; i < 12; i++) s.Add(Disc(i == 0 ? .07f : .03f, .09f, .005f, 12).Move(0, .31f, 0).Turn(0, 0, i * 30)
            .Paint(i == 0 ? "#d8402c" : Steel));
        return s;
    }

    /// <summary>
    /// A gramophone with lips sings along three wires: "1" on the upper, "2" on the golden one in the middle, "3" on the lower one. It is
    /// placed by the floor of its case, and the wires are 2.95, 1.95 and 0.95 higher.
    /// </summary>
    static Toy Gramophone()
    {
        // The floor of the case is y = 0 and its front face is at z = .4. The legs and the post
        // run down to -4, far below that floor.
        var s = Box(1.7f, .66f, 1, .06f).Move(-1.5f, .33f, -.1f).Wood("#9c6644")
            .Add(Box(1.84f, .09f, 1.12f, .03f).Move(-1.5f, .68f, -.1f).Paint(Dark),
            Box(1.84f, .1f, 1.12f, .03f).Move(-1.5f, 0, -.1f).Paint(Dark),
            Limb(P(-2.1f, 0, .2f), P(-2.2f, -4, .3f), .1f, .08f, 10).Wood(Walnut),
            Limb(P(-.9f, 0, .2f), P(-.8f, -4, .3f), .1f, .08f, 10).Wood(Walnut),
            Lathe(20, .02f, (0, -4), (.3f, -4), (.12f, -3.7f), (.08f, 0), (0, 0)).Move(2.35f, 0, -.1f).Paint(Dark),
            Limb(P(2.35f, 0, -.1f), P(2.35f, 3.1f, -.1f), .07f, .06f, 12).Paint(Dark),
            Ball(.11f, 14).Move(2.35f, 3.16f, -.1f).Metal(Brass));
        // Five bars .26 apart, from -2.02 to -.98, which centres them on the case at -1.5. At z =
        // .41 they stand just out of its front face.
        for (int i = 0; i < 5; i++) s.Add(Box(.06f, .42f, .03f, .01f).Move(-2.02f + i * .26f, .33f, .41f).Metal(Brass));
        // The order gives the numbers: index 0 is the upper wire, "1", and index 1 the thicker
        // golden one. The same three heights are written again where the numbered rings are made,
        // and both lists must change together.
        foreach (var (i, y) in new[] { 2.95f, 1.95f, .95f }.Index())
        {
            var wire = Limb(P(-1.1f, y, -.2f), P(2.35f, y, -.1f), i == 1 ? .03f : .018f, i == 1 ? .03f : .018f, 8);
            s.Add(i == 1 ? wire.Paint(Sun) : wire.Paint(Steel), Disc(.13f, .1f, .02f, 22).Move(2.35f, y, 0).Metal(i == 1 ? Brass : Steel));
        }
        // The neck of the horn rises behind the case and opens to the right.
        s.Add(Tube(.09f, .4f, 26, .4f, Players.Round(P(-1.1f, .8f, -.5f), P(-1.7f, 1, -.55f), P(-2.1f, 1.5f, -.5f),
            P(-1.98f, 2.1f, -.4f), P(-1.6f, 2.3f, -.2f))).Gloss(Horn, .25f));
        var toy = new Toy().Part("case", "", P(0, 0, 0), s);
        // The profile is turned about the upright axis, so the bell first opens upwards. The ribs
        // are added in that pose, and only then does Turn(0, 90) tip the whole bell to face the
        // front.
        var bell = Lathe(32, .02f, (0, -.5f), (.36f, -.5f), (.46f, -.1f), (.72f, .24f), (.98f, .4f), (1, .46f),
            (.9f, .42f), (.6f, .2f), (0, .14f));
        // Ten ribs at 36 degrees close the circle. Their points follow the profile a little
        // outside it, for example .74 against a radius of .72 at height .24, so that they stand
        // out of the surface.
        for (int i = 0; i < 10; i++) bell.Add(Tube(.025f, .025f, 5, 0, P(0, -.3f, .43f), P(0, -.06f, .5f),
            P(0, .24f, .74f), P(0, .42f, .99f)).Turn(i * 36));
        // The part sits where the neck ends: the last point of that tube, (-1.6, 2.3, -.2), falls
        // inside the throat of the bell, which hides the joint. Move the two together.
        toy.Part("horn", "case", P(-1.42f, 2.3f, 0), bell.Turn(0, 90).Gloss(Horn, .25f),
            Disc(.64f, .06f, .02f, 36).Move(0, 0, .22f).Paint("#5a2f3a"), Disc(.5f, .05f, .02f, 30).Move(0, -.06f, .255f).Paint(Ink),
            Egg(.3f, .12f, .08f, 18).Move(0, -.3f, .28f).Paint("#c0606c"));
        toy.Awake("horn", P(0, .66f, .42f), .24f, .17f, "#bd8b3f");
        const string rouge = "#c5283c";
        // The lips are parts of their own under the horn, so they can move apart and still follow
        // it. Their corners meet at rest: the upper ends lie at .12 - .12 = 0 and the lower ones
        // at -.14 + .14 = 0, both at x of about .6.
        toy.Part("upper", "horn", P(0, .12f, .42f), Tube(.06f, .06f, 10, .5f, Players.Round(P(-.62f, -.12f, -.02f), P(-.4f, .12f, .03f),
            P(-.17f, .24f, .06f), P(0, .16f, .07f), P(.17f, .24f, .06f), P(.4f, .12f, .03f), P(.62f, -.12f, -.02f))).Gloss(rouge, .12f),
            Tube(.11f, .11f, 10, 1, Players.Round(P(-.42f, .04f, .02f), P(-.18f, .16f, .05f), P(0, .1f, .06f),
            P(.18f, .16f, .05f), P(.42f, .04f, .02f))).Gloss(rouge, .12f));
        toy.Part("lower", "horn", P(0, -.14f, .42f), Tube(.08f, .08f, 10, .5f, Players.Round(P(-.6f, .14f, -.02f), P(-.36f, -.14f, .03f),
            P(0, -.27f, .06f), P(.36f, -.14f, .03f), P(.6f, .14f, -.02f))).Gloss(rouge, .12f),
            Tube(.12f, .12f, 10, 1, Players.Round(P(-.3f, -.15f, .03f), P(0, -.25f, .06f), P(.3f, -.15f, .03f))).Gloss(rouge, .12f));
        // The record turns before the case, so that everybody sees its scratch; the same mark is on the wire where it is heard.
        Vector2[] flash = [new(-.1f, .17f), new(.1f, .17f), new(.03f, .34f), new(.17f, .34f), new(-.02f, .68f),
            new(.02f, .44f), new(-.12f, .44f)];
        var record = Disc(.68f, .06f, .012f, 48).Gloss(Ink, .2f);
        // The grooves have radii .28 to .58, between the label at .2 and the edge at .68. They lie
        // at z = .032, just before the front face of the disc at .03.
        for (int i = 0; i < 4; i++) record.Add(Ringlet(.28f + i * .1f, .01f, 40, 5).Move(0, 0, .032f).Paint("#55596b"));
        // Scaled by .92, the mark runs from about .16 to .63 and so stays on the disc. It is .09
        // thick against the label's .08, so its inner end shows over the label.
        toy.Part("record", "case", P(-1.55f, .3f, .5f), record, Disc(.2f, .08f, .01f, 28).Paint("#d9866a"),
            Ball(.04f, 8).Move(0, 0, .05f).Metal(Brass), Cut(flash, .09f, .004f).Size(1.15f, .92f, 1).Glow("#ffc23d"));
        // The needle's tip is .31 to the right of the record's centre and .46 above it, about .55
        // away, which puts it on the grooves. A change to either part's place has to keep that
        // distance under .68.
        toy.Part("needle", "case", P(-.86f, .86f, .66f), Players.Rod(P(.1f, .02f, -.2f), P(-.34f, -.06f, 0), .045f, .035f).Metal(Brass),
            Box(.12f, .16f, .08f, .02f).Move(-.38f, -.1f, 0).Metal(Players.Tin));
        // The first Move brings the mark's middle to the origin, since Size would otherwise shift
        // it as well as stretch it. It then reaches from about 1.15 to 2.78, across the middle
        // wire and short of the outer ones at .95 and 2.95, and lies behind them all.
        toy.On("case", Cut(flash, .08f, .01f).Move(0, -.42f, 0).Size(2.4f, 3.2f, 1).Move(1.1f, 1.95f, -.5f).Glow("#ffc23d"));
        // Three rods, each beginning where the last one ended. The first lies on the x axis
        // through the part's origin, so a turn about x winds the crank; it goes through the right
        // wall of the case at x = -.65.
        toy.Part("crank", "case", P(-.6f, .36f, .1f), Players.Rod(P(-.1f, 0, 0), P(.14f, 0, 0), .035f, .035f).Metal(Brass),
            Players.Rod(P(.14f, 0, 0), P(.14f, .34f, 0), .03f, .03f).Metal(Brass),
            Players.Rod(P(.14f, .34f, 0), P(.34f, .34f, 0), .05f, .05f).Wood(Walnut));
        foreach (var (i, y) in new[] { 2.95f, 1.95f, .95f }.Index()) toy.Part($"{i + 1}", "case", P(0, y, 0),
            Ringlet(.07f, .02f, 16, 6).Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- the book

    /// <summary>
    /// A music book as high as the theatre, with notes at "1" to "3" on its left side and "4" to "6" on the right one. A "page" springs from
    /// its fold; a dove sits in a "nest" at the lower right. It is placed by its lower edge, 4.9 wide and 3.2 high.
    /// </summary>
    static Toy Book()
    {
        // The lower edge of the cover is y = 0, its middle being at half its height of 3.24. The
        // fold is x = 0, which lets a side of -1 or 1 place things on either page.
        var s = Box(5, 3.24f, .12f, .04f).Move(0, 1.62f, -.12f).Felt("#7d4f62")
            .Add(Box(5.2f, .14f, .7f, .04f).Move(0, -.07f, .1f).Wood(Oak), Box(5.24f, .06f, .1f, .02f).Move(0, .03f, .42f).Metal(Brass),
            Limb(P(1.4f, -.1f, 0), P(1.8f, -4, 0), .12f, .14f, 12).Mirror().Wood(Oak),
            Limb(P(0, -.1f, -.2f), P(0, -4, -.6f), .12f, .14f, 12).Wood(Oak));
        // Makes one leaf with its inner edge .03 from the fold, to the left for side -1 and to the
        // right for 1. Without isFull it has empty staves only, because the notes "1" to "6" are
        // separate parts.
        static Solid Leaf(int side, bool isFull)
        {
            var leaf = Box(2.3f, 3, .05f, .015f).Move(side * 1.18f, 1.6f, 0).Paint("#dccba6");
            // Three staves of five lines, at .52 to .92, 1.44 to 1.84 and 2.36 to 2.76. The clefs,
            // the printed notes and the numbered notes repeat the step of .92 and must follow if
            // it changes.
            for (int staff = 0; staff < 3; staff++)
                for (int i = 0; i < 5; i++) leaf.Add(Box(2.04f, .014f, .01f, 0).Move(side * 1.18f, .52f + staff * .92f + i * .1f, .028f)
                    .Paint("#8b8f9b"));
            if (!isFull) return leaf;
            // i % 3 picks the stave while x runs on outwards, so the six notes climb twice. For i
            // = 4 on the right side that is x = 1.6 and y = .6 + .92 + .12 = 1.64, on the middle
            // stave.
            for (int i = 0; i < 6; i++) leaf.Add(Players.Note(Steel).Size(.5f)
                .Move(side * (.4f + i * .3f), .6f + i % 3 * .92f + i * .03f, .04f));
            return leaf;
        }
        // Each sheet is a little shorter, further out and nearer than the one below, so the edges
        // show as a stack and no two faces fall together.
        for (int i = 0; i < 4; i++) s.Add(Box(2.36f, 3.04f - i * .01f, .022f, .006f).Move(1.18f + i * .012f, 1.6f, -.05f + i * .02f)
            .Mirror().Paint(i % 2 == 0 ? "#dccfb2" : Cream));
        s.Add(Leaf(-1, false).Move(0, 0, .045f), Leaf(1, false).Move(0, 0, .045f), Tube(.02f, .02f, 6, 1, P(0, 3.1f, .1f),
            P(.05f, 1.6f, .1f), P(-.02f, .1f, .12f), P(.1f, -.4f, .5f)).Felt(Teal));
        // What the next page does to two of the notes, on a board before the orchestra.
        s.Add(Placards.Board(.74f, (Placards.Plate(), .85f),
            (Placards.Arrow("#d8402c").Move(0, .2f, 0).Add(Placards.Arrow("#d8402c").Turn(0, 0, 180).Move(0, -.2f, 0)), .9f),
            (Placards.Plate("#3f7fc4"), .85f)).Add(Limb(P(0, -.3f, -.05f), P(0, -4, -.05f), .05f, .05f, 8).Wood(Oak)).Size(.8f).Move(1.35f,
            -.52f, 5));
        // One clef for each stave. The lines begin at x = -2.2 on the left page and .16 on the
        // right one, so -2.16 and .2 both put the clef .04 in from the beginning.
        foreach (int side in new[] { -1, 1 })
            for (int staff = 0; staff < 3; staff++)
                s.Add(Tube(.022f, .022f, 5, 0, Players.Round(P(0, .2f, 0), P(.08f, .16f, 0), P(.02f, .06f, 0), P(-.08f, .16f, 0),
                    P(.04f, .38f, 0), P(.04f, .54f, 0), P(-.01f, .44f, 0), P(.02f, -.1f, 0),
                    P(-.05f, -.1f, 0))).Move(side < 0 ? -2.16f : .2f, .56f + staff * .92f, .09f).Paint(Steel));
        // The page's origin is on the fold, so a turn about the upright axis swings it like a real
        // leaf. As built it lies on the right side at z = .26, before the notes there at .14. The
        // extra box gives it a plain back.
        var toy = new Toy().Part("book", "", P(0, 0, 0), s).Part("page", "book", P(0, 0, .26f), Leaf(1, true),
            Box(2.3f, 3, .03f, .01f).Move(1.18f, 1.6f, -.03f).Paint("#efe0c0"));
        (float X, float Y)[] notes = [(-1.3f, 2.56f), (-.55f, 1.84f), (-1.18f, .9f), (.62f, 2.5f), (1.46f, 1.72f), (.66f, .92f)];
        // The order of the array gives the numbers, three on the left and three on the right, from
        // the top stave down. Only a stem and a flag are built; the place at the part's origin
        // stays free.
        foreach (var (i, (x, y)) in notes.Index()) toy.Part($"{i + 1}", "book", P(x, y, .14f),
            Players.Rod(P(.2f, 0, -.03f), P(.2f, .55f, -.03f), .022f, .022f).Paint(Ink),
            Cut([new(.19f, .56f), new(.42f, .36f), new(.4f, .18f), new(.19f, .38f)], .03f, .008f, .02f).Move(0, 0, -.03f).Paint(Ink));
        // The dove looks to the right and is built about its own middle. It is lifted by .15 and
        // added to the nest's part, so the two move as one.
        var dove = Egg(.26f, .17f, .16f, 22).Turn(0, 0, 10).Felt(Snow).Add(Ball(.12f, 18).Move(.2f, .2f, .02f).Felt(Snow),
            Egg(.07f, .03f, .03f, 10).Move(.34f, .19f, .03f).Paint("#eaa648"), Ball(.022f, 8).Move(.24f, .23f, .125f).Paint(Ink),
            Egg(.2f, .09f, .05f, 14).Turn(0, 0, 20).Move(-.06f, .04f, .15f).Felt("#dbe3ef"),
            Egg(.14f, .05f, .08f, 12).Turn(0, 0, -20).Move(-.3f, .04f, 0).Felt(Snow));
        // A Ringlet stands upright by default, so both rings are laid flat by a quarter turn; the
        // Lid that closes the bottom lies flat already.
        return toy.Part("nest", "book", P(1.75f, .42f, .3f), Ringlet(.32f, .09f, 22, 6).Turn(0, 90).Felt("#a9804f"),
            Ringlet(.28f, .08f, 22, 6).Turn(0, 90).Move(0, -.09f, 0).Felt("#8f6a40"), Lid(.28f, .06f, 20).Move(0, -.1f, 0).Felt("#8f6a40"),
            dove.Move(0, .15f, 0));
    }

    /// <summary>A triangle on a stand, placed by its middle.</summary>
    static Toy Triangle() => Tube(.045f, .045f, 10, 1, P(.08f, -.36f, 0), P(.44f, -.36f, 0), P(0, .42f, 0),
        P(-.44f, -.36f, 0), P(-.06f, -.36f, 0)).Metal(Players.Tin, .15f).Add(
        Players.Rod(P(0, .42f, 0), P(0, .7f, 0), .012f, .012f).Paint(Cream), Tube(.04f, .04f, 8, 1, P(0, .7f, 0), P(-.3f, .8f, -.1f),
        P(-.6f, .7f, -.14f), P(-.64f, .4f, -.14f), P(-.64f, -1.2f, -.14f)).Metal(Brass), Lathe(12, 0, (0, -1.2f), (.24f, -1.2f),
        (.06f, -1.1f), (0, -1.1f)).Move(-.64f, 0, -.14f).Metal(Brass));

    // ---------------------------------------------------------------- the tubas

    /// <summary>
    /// Two tubas blow at each other, the fatter one at the right; "1" and "2" hang between them, the one above the other. Both have
    /// "cheeks", and the right one a piece of the "curtain" in its bell. They are placed by the floor of their pedestals.
    /// </summary>
    static Toy Tubas()
    {
        var toy = new Toy().Part("stage", "", P(0, 0, 0));
        // Side -1 makes "1" at the left and side 1 makes "2" at the right, with the same steps for
        // both. The side also serves as the sign of x in what is placed outside the shared solid.
        foreach (int side in new[] { -1, 1 })
        {
            string n = side < 0 ? "1" : "2", brass = side < 0 ? "#d9a94f" : "#c98f55", dark = side < 0 ? "#b98a3c" : "#a87040";
            // Width and depth grow by the whole factor, height by only .3 of the excess: 1.2 wide
            // gives 1 + .2 * .3 = 1.06 high.
            float fat = side < 0 ? 1 : 1.2f;
            toy.On("stage", Lathe(26, .03f, (0, -5), (.5f, -5), (.56f, -.4f), (.84f, -.3f), (.86f, 0), (0, 0)).Move(side * 1.78f, 0, 0)
                .Paint(Shade), Band(.82f, .89f, -.2f, -.1f).Move(side * 1.78f, 0, 0).Metal(Brass));
            // All of it faces the middle, as seen from the one at the left.
            var s = Ringlet(.58f, .27f, 28, 12).Size(1, 1, .95f).Move(0, .85f, 0).Gloss(brass, .2f)
                .Add(Ringlet(.3f, .09f, 24, 6).Move(0, .85f, .2f).Gloss(dark, .2f),
                Disc(.42f, .3f, .03f, 24).Move(0, .85f, 0).Gloss(dark, .2f),
                Tube(.2f, .3f, 18, 0, Players.Round(P(-.5f, 1.1f, -.05f), P(-.5f, 1.66f, -.05f), P(-.26f, 2.08f, -.02f), P(.2f, 2.16f, 0)))
                .Gloss(brass, .2f),
                Lathe(24, .02f, (0, -.1f), (.3f, -.1f), (.36f, .16f), (.56f, .4f), (.78f, .5f), (.79f, .56f),
                (.6f, .48f), (.3f, .2f), (0, .16f)).Turn(0, 0, -90).Move(.16f, 2.16f, 0).Gloss(brass, .2f),
                Ringlet(.78f, .045f, 28, 5).Turn(90).Move(.7f, 2.16f, 0).Metal(Brass),
                Ball(.13f, 14).Move(.12f, .78f, .42f).Gloss(dark, .2f),
                Lathe(18, .02f, (0, 0), (.2f, 0), (.17f, .08f), (0, .08f)).Size(1.4f, 1, 1).Gloss(dark, .2f));
            for (int i = 0; i < 3; i++) s.Add(Players.Rod(P(-.2f + i * .18f, 1.4f, .2f),
                P(-.2f + i * .18f, 1.7f, .24f), .055f, .055f).Metal(Players.Tin), Lid(.075f, .05f, 14).Move(-.2f + i * .18f, 1.74f,
                .245f).Paint(Cream));
            s.Add(Cut([new(0, 0), new(.2f, .12f), new(.2f, -.12f)], .08f, .02f).Mirror().Move(.05f, .2f, .32f).Felt(side < 0 ? Dark
                : "#5f4a6c"), Tube(.03f, .03f, 8, 1,
                Players.Round(P(-.2f, .58f, .33f), P(.04f, .52f, .37f), P(.28f, .6f, .33f))).Paint("#6d3440"));
            foreach (int eye in new[] { -1, 1 }) s.Add(Players.Rod(P(.1f + eye * .1f, 1.3f, .33f),
                P(.1f + eye * .32f, 1.34f - eye * .03f, .28f), .035f, .03f).Paint(Walnut));
            // Both tubas are drawn looking right, and the second is flipped by a size of -1 in x.
            // That reaches only this solid: the calls below apply the side, and where needed the
            // fatness, themselves, for example -side * .08 * fat, which is .08 for the left and
            // -.096 for the right.
            toy.Part("tuba" + n, "stage", P(side * 1.78f, .02f, 0), (side > 0 ? s.Size(-1, 1, 1) : s).Size(fat, 1 + (fat - 1) * .3f, fat));
            toy.Awake("tuba" + n, P(-side * .08f * fat, 1.06f * (1 + (fat - 1) * .3f), .36f * fat), .19f, .125f, dark, n);
            toy.Part("cheeks" + n, "tuba" + n, P(-side * .08f * fat, .72f, .27f * fat),
                Ball(.19f, 16).Move(.34f, 0, 0).Mirror().Gloss(side < 0 ? "#e3a05c" : "#d48a5a", .2f));
            // Four rods a quarter turn apart make a cross. They are turned about their shared end
            // before the Move; the other way round they would swing about the tuba's origin.
            for (int i = 0; i < 4; i++) toy.On("tuba" + n,
                Players.Rod(P(0, 0, 0), P(0, .36f, 0), .012f, .012f).Turn(0, 0, i * 90).Move(-side * .1f, .85f, .3f).Paint(dark));
        }
        var cloth = new Solid();
        // i - 2.5 spreads the six folds evenly about the middle, from -2.5 to 2.5. They start
        // close together, within .25 of the middle, and widen to .5 outside. i % 2 brings every
        // other one forward, which makes the pleats.
        for (int i = 0; i < 6; i++) cloth.Add(Tube(.13f, .17f, 9, .5f, P(.1f, .1f * (i - 2.5f), 0),
            P(-.3f, .2f * (i - 2.5f), .1f * (i % 2)), P(-.52f, .19f * (i - 2.5f) - .5f, .16f * (i % 2)),
            P(-.56f, .17f * (i - 2.5f) - 1.1f, .1f * (i % 2))).Felt("#8e4553"));
        // The curtain's place is the mouth of the right bell written out: -(.16 + .56) * 1.2 is
        // about -.86, and 2.16 * 1.06 is about 2.29. It has to follow if the fatness or the bell
        // changes. The two numbers hang .6 above and below the line of the bells, near 2.15.
        return toy.Part("curtain", "tuba2", P(-.85f, 2.28f, 0), cloth).Part("1", "stage", P(0, 2.75f, 0))
            .Part("2", "stage", P(0, 1.55f, 0));
    }

    // ---------------------------------------------------------------- the conductors

    /// <summary>
    /// Two snowmen in tails, one near and low, one far and high, whose three arms turn on their chests and hold "1" to "3" and "4" to "6".
    /// "7" comes up from one hat or the other. They are placed by the chest of the near one.
    /// </summary>
    static Toy Conductors()
    {
        var toy = new Toy().Part("snow", "", P(0, 0, 0));
        foreach (int who in new[] { 1, 2 })
        {
            // Size scales only a solid and not the place of a part, so the places on the man's
            // body are multiplied by this factor too. Leaving it out in one spot would shift that
            // part on the far man only.
            float size = who == 1 ? 1 : 1.22f;
            var at = who == 1 ? P(0, 0, 0) : P(2.7f, .95f, -3.2f);
            // The coat below is a shell slightly larger than the body, .71 against .66. Its Keep
            // tests the angle from straight ahead while the ball is still round, before Size
            // flattens it; 45 degrees to each side leave a gap of 90 in front, and 60 leave 120
            // lower down.
            var s = Egg(.66f, .6f, .5f, 24).Add(Egg(.86f, .8f, .62f, 24).Move(0, -1.1f, -.05f),
                Egg(1.1f, 2.6f, .7f, 20).Move(0, -3.6f, -.1f)).Felt("#f2f7fc", .2f);
            // A tailcoat that is open in front, and wide below.
            s.Add(Ball(1, 24).Keep(static p => MathF.Abs(MathF.Atan2(p.X, p.Z)) > 45 * Angles.Degree).Size(.71f, .64f, .55f)
                .Move(0, -.02f, -.03f).Felt(Players.Coat),
                Ball(1, 24).Keep(static p => MathF.Abs(MathF.Atan2(p.X, p.Z)) > 60 * Angles.Degree).Size(.92f, .86f, .68f)
                .Move(0, -1.1f, -.08f).Felt(Players.Coat),
                Cut([new(0, 0), new(.3f, .17f), new(.3f, -.17f)], .1f, .03f).Mirror().Move(0, .48f, .44f).Felt(who == 1 ? Teal : Plum));
            for (int i = 0; i < 3; i++) s.Add(Ball(.055f, 8).Move(0, -.72f - i * .28f, .56f - i * .015f).Paint(Ink));
            toy.Part("man" + who, "snow", at, s.Size(size));
            var head = Egg(.42f, .4f, .38f, 22).Felt("#f2f7fc", .2f)
                .Add(Limb(P(0, -.02f, .34f), P(who == 1 ? .14f : -.14f, -.08f, .72f), .075f, .015f, 9).Paint("#e08a45"),
                Ball(.08f, 14).Size(1, .7f, .4f).Move(.26f, -.13f, .27f).Mirror().Paint(Cheek),
                Lathe(22, .02f, (0, .28f), (.46f, .28f), (.47f, .33f), (.3f, .35f), (.33f, .82f),
                (.27f, .82f), (.25f, .4f), (0, .4f)).Felt("#44506a"), Band(.3f, .335f, .37f, .47f).Felt(who == 1 ? Teal : Plum));
            // The five dots of the mouth follow a parabola. The ends are moved by 4 * .013 = .052,
            // up for the first man, who smiles, and down for the second, who frowns. The z term
            // draws them back along the curve of the face.
            for (int i = -2; i <= 2; i++) head.Add(Ball(.026f, 8)
                .Move(i * .08f, -.2f + i * i * .013f * (who == 1 ? 1 : -1), .345f - i * i * .008f).Paint(Ink));
            for (int i = 0; i < 4; i++) head.Add(Tube(.028f, .01f, 5, 0, P(.3f, .2f - i * .09f, -.06f),
                P(.52f + i * .03f, .26f - i * .11f, -.05f), P(.66f, .4f - i * .17f, -.05f)).Mirror().Wood(Walnut));
            toy.Part("head" + who, "man" + who, P(0, .9f, .02f) * size, head.Size(size)).Awake("head" + who, P(0, .1f, .33f) * size,
                .15f * size, .085f * size, "#cfdfec", $"{who}");
            var hub = Disc(.17f, .1f, .02f, 16).Paint(Ink).Add(Disc(.09f, .12f, .02f, 12).Metal(Brass));
            // Each arm is built pointing up, with its twig and mitten, and then turned as a whole
            // by -i * 120 degrees, so the arms follow clockwise.
            for (int i = 0; i < 3; i++)
                hub.Add(Players.Rod(P(0, .1f, 0), P(0, .78f, 0), .05f, .04f).Wood(Walnut)
                    .Add(Players.Rod(P(0, .55f, 0), P(.14f, .7f, 0), .025f, .015f).Wood(Walnut),
                    Egg(.13f, .11f, .08f, 10).Move(0, .8f, -.06f).Felt(who == 1 ? Teal : Plum)).Turn(0, 0, -i * 120));
            toy.Part("arms" + who, "man" + who, P(0, -.02f, .66f) * size, hub.Size(size));
            // Sine for x and cosine for y start at the top and go clockwise, as the arms do, so
            // each number lands beyond a mitten: 1.02 out, where the mitten ends at .91. They
            // belong to the arms' part and turn with it. The second man gives 3 + i + 1, which is
            // 4 to 6.
            for (int i = 0; i < 3; i++)
                toy.Part($"{(who - 1) * 3 + i + 1}", "arms" + who, P(1.02f * MathF.Sin(i * MathF.Tau / 3),
                    1.02f * MathF.Cos(i * MathF.Tau / 3), .04f) * size);
        }
        // Twelve beats for both of them, and a bell on the last one.
        var beats = Disc(.5f, .06f, .015f, 40).Metal(Brass, .25f).Add(Disc(.45f, .08f, .01f, 40).Paint(Cream),
            Players.Rod(P(0, .48f, 0), P(0, 5, 0), .015f, .015f).Paint(Cream));
        // Twelve lamps at 30 degrees, with the large bright one for step 0 at the top.
        for (int i = 0; i < 12; i++) beats.Add(Ball(i == 0 ? .085f : .04f, 12).Size(1, 1, .5f).Move(0, .34f, .05f).Turn(0, 0, i * 30)
            .Glow(i == 0 ? "#ffb52e" : "#41596b"));
        // The pointer's pivot is its part's origin, in the middle of the dial, so turning the part
        // is enough to move it. At rest it points at the lamp on top, with its tip at .3, just
        // short of the small lamps.
        toy.Part("beats", "snow", P(1.3f, 2.85f, -.2f), beats)
            .Part("beat", "beats", P(0, 0, .07f), Cut([new(-.035f, -.06f), new(.035f, -.06f), new(0, .3f)], .03f, .006f).Paint("#cf3f2c"));
        // This hangs from the snow and not from a head, since it belongs to neither man. As built
        // it is just above the near hat, whose top is at .9 + .82 = 1.72.
        return toy.Part("7", "snow", P(0, 1.9f, -.1f));
    }

    // ---------------------------------------------------------------- the carousel

    static Solid Crate() => Box(1.9f, .5f, 1.2f, .04f).Move(0, .25f, 0).Wood(Plank)
        .Add(Box(1.96f, .09f, 1.26f, .02f).Move(0, .42f, 0).Wood(Oak), Box(1.96f, .09f, 1.26f, .02f).Move(0, .08f, 0).Wood(Oak));

    /// <summary>Somebody has come this way, and turned round.</summary>
    static Solid Footprints()
    {
        var s = new Solid();
        // The steps go away along -z, alternating .17 to either side, while i * i bends the track
        // to the right. For i = 3 the print is at x = .17 + .315 = .485 and z = -1.86, turned by
        // -3 degrees. It is turned before it is moved, so it turns on its own spot.
        for (int i = 0; i < 7; i++) s.Add(Egg(.1f, .012f, .2f, 8).Add(Egg(.08f, .012f, .07f, 6).Move(0, 0, .27f)).Turn(i * 9 - 30)
            .Move(i % 2 * .34f - .17f + i * i * .035f, .01f, -i * .62f).Felt("#8296bd"));
        return s;
    }

    /// <summary>A winding key that stands upright.</summary>
    static Solid Key() => Ringlet(.3f, .1f, 22, 8).Move(.3f, .72f, 0).Mirror().Add(Limb(P(0, -.4f, 0), P(0, .62f, 0), .1f, .1f, 14),
        Ball(.16f, 16).Move(0, .6f, 0), Band(.08f, .16f, .1f, .2f)).Metal(Brass, .2f);

    /// <summary>The cylinder of a music box, with the pins of a tune.</summary>
    static Solid Cylinder(float radius, float tall)
    {
        var s = Lathe(32, .02f, (0, 0), (radius, 0), (radius, tall), (0, tall)).Metal("#dcb567", .25f)
            .Add(Band(radius - .03f, radius + .06f, 0, .12f).Metal(Players.Tin),
            Band(radius - .03f, radius + .06f, tall - .12f, tall).Metal(Players.Tin));
        // i * 7 % 12 is taken from left to right and gives a row from 0 to 11. As 7 and 12 share
        // no factor, any twelve pins in a row use each height once. The rows are spread from .24
        // to tall - .24, clear of the end bands, and forty pins at 9 degrees go once round.
        for (int i = 0; i < 40; i++) s.Add(Ball(.045f, 6).Move(0, .24f + i * 7 % 12 * (tall - .48f) / 11, radius + .01f).Turn(i * 9)
            .Metal(Steel));
        return s;
    }

    /// <summary>A horse of ice on its pole, which looks to the right. It is placed by the middle of its back.</summary>
    static Solid Horse(string body, string mane)
    {
        // The body is lowered by .16, so its top is near y = 0, where the saddle goes. All shapes
        // up to the Gloss below are left without a colour.
        var s = Egg(.44f, .22f, .2f, 16).Move(0, -.16f, 0)
            .Add(Tube(.17f, .1f, 10, .5f, P(.28f, -.1f, 0), P(.46f, .2f, 0), P(.52f, .4f, 0)),
            Egg(.23f, .115f, .11f, 12).Turn(0, 0, -28).Move(.64f, .38f, 0), Egg(.04f, .09f, .03f, 6).Move(.5f, .56f, .05f),
            Egg(.04f, .09f, .03f, 6).Move(.5f, .56f, -.05f));
        // Each entry is the leg's x, the bend of its knee and its side. The foot comes back to .4
        // of the bend: a front leg at .3 has its knee at .5 and its foot at .38. Negative bends
        // stretch the hind legs backwards.
        foreach (var (x, bend, z) in new[] { (.3f, .2f, .1f), (.26f, .02f, -.1f), (-.3f, -.14f, .1f), (-.26f, -.26f, -.1f) })
            s.Add(Tube(.075f, .05f, 7, 0, P(x, -.22f, z), P(x + bend, -.44f, z), P(x + bend * .4f, -.7f, z)));
        // Gloss colours what has been added so far, so the eye, mane, tail, saddle and girth have
        // to come after it to keep their own colours.
        s.Gloss(body, .12f).Add(Ball(.028f, 8).Move(.62f, .43f, .1f).Mirror().Keep(static p => p.X > 0).Paint(Ink));
        for (int i = 0; i < 5; i++) s.Add(Ball(.1f, 8).Size(1, 1, .7f).Move(.24f + i * .06f, .1f + i * .11f, 0).Felt(mane));
        return s.Add(Tube(.08f, .03f, 7, .5f, P(-.4f, -.08f, 0), P(-.6f, -.02f, 0), P(-.68f, -.3f, 0), P(-.64f, -.5f, 0)).Felt(mane),
            Egg(.2f, .06f, .21f, 10).Move(-.02f, .04f, 0).Felt("#7f8fb4"), Box(.07f, .2f, .42f, .02f).Move(-.02f, -.1f, 0).Metal(Brass));
    }

    /// <summary>
    /// Returns a Toy although it builds a Solid, which is converted on return; that lets the list
    /// of models pass it by name.
    /// </summary>
    static Toy Horses()
    {
        // Keep cuts the egg just under its middle, which leaves a mound with a flat bottom that
        // can stand on the ground.
        var s = Egg(1.7f, .42f, .8f, 28).Keep(static p => p.Y > -.02f).Felt("#f2f7fc", .2f);
        // One entry makes one horse, with its pole stuck in the mound and a little snow on its
        // back. The snow and the pole are placed from x and y, so they follow the horse when the
        // entry changes.
        foreach (var (x, y, turn) in new[] { (-.1f, .78f, 10f) }) s.Add(Horse(Frost, Deep).Turn(0, 0, turn).Move(x, y, .1f),
            Players.Rod(P(x, .2f, 0), P(x + .1f, 1.9f, -.1f), .035f, .035f).Metal(Brass),
            Egg(.26f, .07f, .16f, 12).Move(x - .1f, y + .06f, .1f).Felt("#f2f7fc", .2f));
        return s;
    }

    /// <summary>The white horse has got off, with its pole and a piece of the floor. It is placed by its saddle.</summary>
    static Toy WhiteHorse() => Horse(Snow, "#d7b56c").Size(-1, 1, 1).Move(0, -.08f, 0)
        .Add(Players.Rod(P(0, -.3f, 0), P(0, -1.12f, 0), .045f, .045f).Metal(Brass),
        Players.Rod(P(0, -.1f, -.24f), P(0, 1.5f, -.24f), .035f, .035f).Metal(Brass), Ball(.07f, 12).Move(0, 1.54f, -.24f).Metal(Brass),
        Lathe(30, .04f, (0, -1.26f), (.62f, -1.26f), (.56f, -1.1f), (0, -1.1f)).Gloss("#b3d3e6", .15f),
        Egg(.9f, .16f, .6f, 22).Move(0, -1.3f, 0).Felt("#f2f7fc", .2f));

    /// <summary>
    /// A carousel of ice on the cylinder of a music box. Rings hang at its horses, "1" to "8", little discs from its roof, "9" to "13";
    /// the ninth pole is empty. It is placed by its floor; the roof is 2.9 higher, and a "key" stands out at its left.
    /// </summary>
    static Toy Carousel()
    {
        // The radius is the circle of the poles, and tall is the height of the cylinder. The poles
        // and roof are placed from tall; the heights of the horses and of the lower discs are
        // written out.
        const float radius = 1.82f, tall = 2.75f;
        var s = Lathe(40, .03f, (0, -.9f), (1.7f, -.9f), (1.8f, -.3f), (2.3f, -.2f), (2.34f, 0), (0, 0)).Gloss(Deep, .15f)
            .Add(Band(2.28f, 2.37f, -.15f, -.05f).Metal(Brass),
            Lathe(30, .05f, (0, -6), (2.2f, -6), (1.9f, -.95f), (0, -.85f)).Felt("#f2f7fc", .2f));
        // The icicles end at -.42, -.74 or -.58 in turn, by i * 5 % 3. The divisor must stay a
        // float: with whole numbers 360 / 22 steps would be rounded down and the ring would be
        // uneven.
        for (int i = 0; i < 22; i++) s.Add(Players.Rod(P(0, -.18f, 2.3f), P(0, -.42f - .16f * (i * 5 % 3), 2.3f), .06f, .008f)
            .Turn(i * 360 / 22f).Gloss(Frost, .1f));
        // What is on the base stands still. The key belongs to it, while the cylinder, floor,
        // roof, poles and horses hang from "wheel" and go round together.
        var face = new Toy().Part("base", "", P(0, 0, 0), s);
        var wheel = Cylinder(.62f, tall).Add(Lid(2.2f, .05f, 48).Move(0, .02f, 0).Gloss("#b3d3e6", .15f));
        var roof = new Solid();
        // A panel is tipped by 113 degrees, a little below level, so that its tips at 2.3 come
        // down by .9 and out to 2.12, where the icicles hang. Each is somewhat wider than its 30
        // degrees, so neighbours overlap without a gap.
        for (int i = 0; i < 12; i++)
            roof.Add(Cut([new(0, 0), new(.61f, 2.12f), new(.32f, 2.3f), new(0, 2.2f),
                new(-.32f, 2.3f), new(-.61f, 2.12f)], .07f, .015f, .02f).Turn(0, 113).Turn(i * 30).Gloss(i % 2 == 0 ? Frost : "#86aecb", .14f), Players.Rod(P(0, 0, 2.12f), P(0, -.3f - .1f * (i % 2), 2.12f), .06f, .008f).Turn(i * 30 + 15).Move(0, -.84f, 0).Gloss(Frost, .1f),
                Ball(.06f, 8).Move(0, -.86f, 2.16f).Turn(i * 30).Glow(Lamp));
        wheel.Add(roof.Move(0, tall + .95f, 0), Ball(.16f, 12).Move(0, tall + 1.02f, 0).Metal(Brass));
        face.Part("wheel", "base", P(0, 0, 0), wheel);
        // Three empty parts at the wheel's origin share out the horses: "1", "4" and "7" on the
        // first, "2", "5" and "8" on the second, "3" and "6" on the third. Raising one lifts its
        // horses and their rings together.
        for (int k = 0; k < 3; k++) face.Part($"bob{k + 1}", "wheel", P(0, 0, 0));
        for (int i = 0; i < 9; i++)
        {
            // The angle stays in degrees here, because Turn needs it as well. Moving a horse out
            // along z and turning it by a gives the same spot as sine and cosine: for i = 2, 80
            // degrees, x is 1.79 and z is .32.
            float a = i * 40, sin = MathF.Sin(a * Angles.Degree), cos = MathF.Cos(a * Angles.Degree);
            face.On("wheel", Players.Rod(P(radius * sin, 0, radius * cos), P(radius * sin, tall + .1f, radius * cos), .03f, .03f)
                .Metal(Brass));
            // This comes after the pole has been added, so the ninth place gets its pole but no
            // horse and no numbered part.
            if (i == 8) continue;
            // The horse looks along x and is moved out along z, so after the turn it faces along
            // the circle and not outwards.
            face.On($"bob{i % 3 + 1}", Horse(i % 2 == 0 ? Frost : "#a9cde2", i % 2 == 0 ? Deep : "#6f9cbc").Size(.92f).Move(0, .92f, radius)
                .Turn(a))
                .Part($"{i + 1}", $"bob{i % 3 + 1}", P(radius * sin, .92f, radius * cos));
        }
        for (int i = 0; i < 5; i++)
        {
            // This angle is in radians at once, unlike the one above. The discs hang on a smaller
            // circle of 1.2, 72 degrees apart, on threads from the top of the cylinder down to
            // 2.3, with the part's origin .1 lower.
            float a = (i * 72 + 20) * Angles.Degree;
            face.On("wheel", Players.Rod(P(1.2f * MathF.Sin(a), tall, 1.2f * MathF.Cos(a)),
                P(1.2f * MathF.Sin(a), 2.3f, 1.2f * MathF.Cos(a)), .012f, .012f).Paint(Cream))
                .Part($"{i + 9}", "wheel", P(1.2f * MathF.Sin(a), 2.2f, 1.2f * MathF.Cos(a)));
        }
        // The quarter turn lays the upright key down, with its bows out to the left and its stem
        // towards the wall of the base.
        return face.Part("key", "base", P(-2.15f, -.5f, .5f), Key().Turn(0, 0, 90));
    }
}
