/*
 * Builds animals, a van and a ship whose trays, decks and tips offer places to put things. Models
 * names the builders, and one of them, Giraffe, serves two entries that face opposite ways. A
 * builder joins its fixed shapes into a Solid, makes that the root part of a Toy and adds numbered
 * parts without a solid to mark the places; MotherDuck returns the Solid alone. Colours are set in
 * stages: a group is painted before pieces of another colour are added to it. The builders share
 * no state, but within one the heights of trays and of their places depend on each other.
 */
namespace Models;

/// <summary>Levels 21 to 30, up to the Regatta: animals and other helpers that hold up what is to be hit.</summary>
public sealed class Regatta : Chapter
{
    /// <summary>
    /// Giraffe takes its direction as an argument, so its two entries need lambdas; 1 faces right
    /// and -1 left.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("ice-cream-van", Kind.Thing, Van),
        new("vulture", Kind.Hanging, () => Vulture()),
        new("sombrero-cactus", Kind.Thing, SombreroCactus),
        new("charmed-snake", Kind.Thing, Snake),
        new("giraffe", Kind.Thing, () => Giraffe(1)),
        new("giraffe-back", Kind.Thing, () => Giraffe(-1)),
        new("golden-hen", Kind.Hanging, Hen),
        new("galleon", Kind.Hanging, Galleon),
        new("mother-duck", Kind.Hanging, () => MotherDuck()),
    ];

    const string Gold = "#f9bd2e";

    // ---------------------------------------------------------------- the van

    /// <summary>An ice-cream van with room in its hatch, "1", on its roof, "2", and on its bonnet, "3". It stands on the ground.</summary>
    static Toy Van()
    {
        const string body = "#f0e3cd", trim = "#4f979f", roof = "#e9b9b4";
        // The outline is that of the van seen from the side, with the bonnet at the right, and is
        // cut 1 deep. Its side wall is therefore at z .5, and whatever should show on it must
        // reach beyond that.
        var s = Cut([new(-1.8f, .3f), new(1.8f, .3f), new(1.84f, 1), new(1.66f, 1.18f), new(1.14f, 1.24f),
            new(.96f, 2.24f), new(-1.8f, 2.24f)], 1, .05f, .08f).Paint(body)
            .Add(Box(2.9f, .1f, 1.12f, .03f).Move(-.42f, 2.28f, 0).Paint(roof), Box(3.66f, .54f, 1.04f, .03f).Move(0, .62f, 0).Paint(trim));
        // Each disc is narrower but thicker than the one before, .16, .18 and .2, so tyre, hub and
        // cap each stand out by .01 on either face.
        var wheel = Disc(.32f, .16f, .04f, 30).Paint(Ink).Add(Disc(.18f, .18f, .02f, 22).Paint(Cream),
            Disc(.06f, .2f, .01f, 12).Metal(Brass));
        // Each wheel is a copy, so moving one to its axle cannot shift the other.
        s.Add(wheel.Copy().Move(-1.12f, .3f, .5f), wheel.Copy().Move(1.2f, .3f, .5f));
        // The dark hatch is a thin panel whose face comes to z .515, just clear of the wall. The
        // shelf's upper face is at 1.02 + .035 = 1.055, right below place "1" at 1.06.
        s.Add(Box(2.3f, .98f, .02f, .005f).Move(-.56f, 1.55f, .505f).Paint(Dark),
            Box(2.42f, .07f, .42f, .02f).Move(-.56f, 1.02f, .66f).Wood(Plank),
            Box(2.44f, .1f, .04f, .012f).Move(-.56f, 1.01f, .88f).Paint(roof));
        // The awning's discs have a radius of .155 at steps of .3, so neighbours overlap by .01
        // and leave no slit. The -.56 centres the row on the hatch.
        for (int i = 0; i < 8; i++) s.Add(Disc(.155f, .03f, .008f, 18).Move((i - 3.5f) * .3f - .56f, 2.16f, .56f)
            .Paint(i % 2 == 0 ? roof : Cream));
        s.Add(Egg(.15f, .19f, .06f, 20).Move(1.14f, .98f, .5f).Paint(Snow), Egg(.15f, .19f, .06f, 20).Move(1.5f, .96f, .5f).Paint(Snow),
            Egg(.08f, .1f, .04f, 14).Move(1.16f, .95f, .55f).Paint(Ink),
            Egg(.08f, .1f, .04f, 14).Move(1.52f, .93f, .55f).Paint(Ink), Smile(.15f, .07f, .018f).Move(1.62f, .7f, .54f));
        // The lower scoop reaches down to 2.71, inside the cone that ends at 2.86, and the upper
        // one starts at 3.04, inside the lower. These overlaps hold the ice cream together when
        // seen.
        s.Add(Lathe(24, .02f, (0, 2.3f), (.05f, 2.3f), (.24f, 2.86f), (0, 2.86f)).Move(.74f, 0, 0).Wood("#dba864"),
            Ball(.27f, 22).Move(.74f, 2.98f, 0).Felt("#f3c6cf", .2f), Ball(.2f, 18).Move(.74f, 3.24f, 0).Felt(Cream, .2f));
        // Place "2" is on the roof board, 2.28 + .05. The bonnet slopes, and at x 1.42 its outline
        // is about 1.21 high, so "3" stands at 1.22.
        return new Toy().Part("van", "", P(0, 0, 0), s).Part("1", "van", P(-.56f, 1.06f, .68f)).Part("2", "van", P(-.66f, 2.33f, 0))
            .Part("3", "van", P(1.42f, 1.22f, 0));
    }

    // ---------------------------------------------------------------- the vulture

    /// <summary>
    /// A vulture whose wings are three shelves on each side: "1" to "3" on the left, from above, and "4" to "6" on the right. Between its
    /// feet is a ledge, "7". It is placed by its breast.
    /// </summary>
    static Toy Vulture()
    {
        const string feather = "#566c82", light = "#a9bccb", skin = "#e7a99a";
        var bird = Egg(.44f, .6f, .36f, 28).Paint(feather).Add(Egg(.34f, .44f, .34f, 22).Move(0, -.06f, .06f).Paint(light),
            Tube(.13f, .11f, 14, 1, P(0, .44f, .04f), P(.02f, .68f, .14f), P(0, .86f, .24f)).Paint(skin),
            Egg(.19f, .17f, .18f, 20).Move(0, .95f, .26f).Paint(skin),
            Eyes(.085f, .065f).Move(0, 1, .4f), Tube(.07f, .02f, 10, 1, P(0, .92f, .4f), P(0, .9f, .58f), P(0, .78f, .62f)).Paint(Brass));
        // Each tuft is moved out to z .22 first and turned about the vertical axis afterwards,
        // which spreads the eleven over a ring. Turning first would leave them in one spot. The
        // float 360f keeps the fractions of 360 / 11.
        for (int i = 0; i < 11; i++) bird.Add(Egg(.085f, .1f, .07f, 10).Move(0, .52f, .22f).Turn(i * 360f / 11).Paint(Cream));
        foreach (float x in new[] { -.05f, .04f }) bird.Add(Limb(P(x, 1.1f, .24f), P(x * 3, 1.22f, .2f), .014f, .01f, 6).Paint(Ink));
        // The ledge's upper face is at -1.43 + .05 = -1.38, the height of place "7", and the feet
        // end just above it at -1.36.
        bird.Add(Limb(P(.2f, -.45f, .05f), P(.3f, -1.36f, .1f), .06f, .045f, 10).Mirror().Paint(Brass),
            Box(1.2f, .1f, .62f, .03f).Move(0, -1.43f, .12f).Wood(Oak),
            Limb(P(0, -1.4f, 0), P(.05f, -4.4f, 0), .13f, .18f, 14).Wood(Oak),
            Limb(P(.04f, -2, 0), P(.62f, -1.62f, .05f), .06f, .03f, 8).Wood(Oak));
        // The outline is given for the right wing alone, from its lower inner corner round the tip
        // to the upper one. Mirror supplies the left.
        Vector2[] wing = [new(.2f, -.42f), new(.55f, -1), new(.95f, -.92f), new(1.12f, -1.08f), new(1.48f, -.9f), new(1.54f, -.4f),
            new(1.86f, -.42f), new(1.86f, .14f), new(2.1f, .2f),
            new(2.14f, .8f), new(1.9f, 1.28f), new(1.3f, 1.36f), new(.66f, 1.12f), new(.24f, .46f)];
        bird.Add(Cut(wing, .06f, .015f, .09f).Move(0, 0, -.26f).Mirror().Paint(feather));
        // The quills lie at z -.23, where the front face of the wing is: it is .06 thick and
        // centred on -.26. They fan out from the shoulder, with ends from (1.95, .98) down to
        // (1.29, -.88).
        for (int i = 0; i < 4; i++) bird.Add(Limb(P(.5f, .3f - i * .2f, -.23f),
            P(1.95f - i * .22f, .98f - i * .62f, -.23f), .022f, .014f, 6).Mirror().Paint(light));
        var toy = new Toy().Part("bird", "", P(0, 0, 0), bird);
        // Each row makes a pair of shelves and two names: row 0 gives "1" at the left and "4" at
        // the right, row 2 gives "3" and "6". The board is .06 thick and set .03 below y, so y is
        // its upper face and can serve as the height of the place. The shelves join the existing
        // root part, which must be there before On is called.
        foreach (var (i, (x, y, wide)) in new[] { (1.3f, .52f, 1.3f), (1.22f, -.08f, 1.14f), (1.06f, -.68f, .8f) }.Index())
            toy.On("bird", Box(wide, .06f, .46f, .02f).Move(x, y - .03f, 0).Wood(Plank).Add(Box(wide + .03f, .1f, .04f, .012f).Move(x, y
                - .04f, .24f).Paint(light)).Mirror())
                .Part($"{i + 1}", "bird", P(-x, y, 0)).Part($"{i + 4}", "bird", P(x, y, 0));
        return toy.Part("7", "bird", P(0, -1.38f, .12f));
    }

    // ---------------------------------------------------------------- the cactus

    /// <summary>
    /// A cactus with a sombrero sells balloons: they are tied to its four arms, "1" and "2" on the left and "3" and "4" on the right, the
    /// lower ones first, and to the brim of its hat, "5" and "6". It stands on the ground.
    /// </summary>
    static Toy SombreroCactus()
    {
        const string green = "#7fae86", dark = "#5f8f70", straw = "#ecd08a";
        // The order of the tips decides the names, since the index plus one becomes the part. The
        // first four also shape the arms; the last two are only points at the brim.
        Vector3[] tips = [P(-1.26f, 1.4f, 0), P(-.92f, 2.3f, 0), P(1.26f, 1.64f, 0), P(.92f, 2.48f, 0),
            P(-.46f, 3.08f, 0), P(.46f, 3.08f, 0)];
        var s = Tube(.44f, .4f, 22, 1, P(0, .2f, 0), P(0, 1.4f, 0), P(0, 2.62f, 0));
        // An arm starts inside the trunk, .3 from its axis and .62 below the tip, then goes
        // outwards and bends up. The sign of the tip's x chooses the side, so a new arm tip needs
        // an x other than 0.
        foreach (var tip in tips[..4])
            s.Add(Tube(.17f, .15f, 14, 1, P(MathF.Sign(tip.X) * .3f, tip.Y - .62f, 0), P(tip.X * .82f, tip.Y - .6f, 0),
                P(tip.X, tip.Y - .42f, 0), tip - P(0, .1f, 0)));
        // Trunk and arms are painted in one go here; ribs, face and hat come later and bring their
        // own colours.
        s.Paint(green);
        // Nine ribs at 40 degrees make the full circle. They lean in from z .43 to .4 because the
        // trunk narrows upwards.
        for (int i = 0; i < 9; i++) s.Add(Limb(P(0, .3f, .43f), P(0, 2.5f, .4f), .018f, .018f, 6).Turn(i * 40).Paint(dark));
        s.Add(Eyes(.16f, .1f).Move(0, 2.42f, .37f), Ball(.07f, 14).Move(0, 2.28f, .44f).Paint("#9cc7a0"),
            Tube(.06f, .015f, 10, 1, P(.02f, 2.16f, .43f), P(.16f, 2.19f, .42f), P(.3f, 2.1f, .36f), P(.36f, 2.18f, .32f)).Mirror()
            .Paint("#6b4a3a"),
            Lathe(36, .02f, (0, 2.72f), (.45f, 2.72f), (.64f, 2.84f), (.66f, 2.92f), (.45f, 2.8f), (.36f, 2.86f), (.26f, 3.24f),
            (.1f, 3.36f), (0, 3.36f)).Felt(straw, .8f),
            Band(.34f, .39f, 2.84f, 2.93f).Felt(Plum));
        // The tassels are moved out to .65, the width of the brim, before they are turned into a
        // ring.
        for (int i = 0; i < 14; i++) s.Add(Ball(.035f, 8).Move(0, 2.86f, .65f).Turn(i * 360f / 14).Felt(Plum));
        var toy = new Toy().Part("cactus", "", P(0, 0, 0), s);
        for (int i = 0; i < tips.Length; i++) toy.Part($"{i + 1}", "cactus", tips[i]);
        return toy;
    }

    // ---------------------------------------------------------------- the snake

    /// <summary>
    /// A snake climbs out of its basket to the sound of nobody's flute. Its bends are three shelves, "1" to "3" from below, 4.2 times its size
    /// to both sides of their middle. It stands on the ground.
    /// </summary>
    static Toy Snake()
    {
        const string skin = "#8fb7a4", belly = "#d9e3bd", mark = "#4f8478";
        // The shelves, the bends and the pole behind them are derived from these measures. Shelves
        // are 2 * bend = .98 apart, so their middles lie at y 1.15, 2.13 and 3.11.
        const float thick = .13f, reach = 1.5f, bend = .49f, low = 1.15f;
        var way = new List<Vector3> { P(-1.1f, .3f, 0), P(-1.5f, .62f, 0) };
        for (int run = 0; run < 3; run++)
        {
            // Every second run goes the other way, so it starts at the side where the bend before
            // it ended.
            float y = low + run * 2 * bend, side = run % 2 == 0 ? 1 : -1;
            // Nine points lay the straight run, from -1.5 to 1.5 at first and back again on the
            // next.
            for (int k = 0; k <= 8; k++) way.Add(P((k / 4f - 1) * reach * side, y, 0));
            // The bend is a half circle of radius .49 about the end of the run. Its first and last
            // points are left out, as the straight runs already contain them. In the middle, k 3,
            // the first bend reaches x 1.99 and y 1.64. The top run has none and leads on to the
            // neck.
            if (run < 2) for (int k = 1; k < 6; k++) way.Add(P((reach + MathF.Sin(k * MathF.PI / 6) * bend) * side,
                y + bend - MathF.Cos(k * MathF.PI / 6) * bend, 0));
        }
        // This is the middle of the third run, two shelves of 2 * bend above the first. Neck and
        // head are placed from it, so they rise with the snake.
        float top = low + 4 * bend;
        way.AddRange([P(reach + .26f, top + .1f, 0), P(reach + .3f, top + .4f, .04f), P(reach + .1f, top + .66f, .1f)]);
        var s = Tube(thick, thick * .9f, 12, 1, [.. way]).Paint(skin);
        // Seven marks to a run, from x -1.26 to 1.26. Set just inside the body's front, at .13 -
        // .015, they are half sunk into it.
        for (int run = 0; run < 3; run++)
            for (int k = 0; k < 7; k++) s.Add(Egg(.09f, .05f, .03f, 10).Move((k - 3) * .42f, low + run * 2 * bend, thick - .015f)
                .Paint(k % 2 == 0 ? mark : belly));
        var head = P(reach + .02f, top + .74f, .16f);
        s.Add(Egg(.27f, .19f, .24f, 20).Move(head).Paint(skin), Eyes(.12f, .085f).Move(head + P(0, .1f, .18f)),
            Smile(.13f, .05f, .014f).Move(head + P(0, -.04f, .235f)),
            Tube(.016f, .008f, 6, 1, head + P(.03f, -.1f, .22f), head + P(.05f, -.2f, .3f), head + P(.02f, -.28f, .3f)).Paint(Plum));
        // The basket is shaped about the vertical axis and moved with its band to x -1.2, where
        // the body's path starts inside it at y .3.
        s.Add(Lathe(30, .03f, (0, 0), (.42f, 0), (.56f, .3f), (.46f, .62f), (.4f, .62f), (.36f, .5f), (0, .5f)).Felt("#d0a565", .9f)
            .Add(Band(.5f, .59f, .26f, .34f).Felt("#a87a45")).Move(-1.2f, 0, 0));
        // The cloth stands on the lowest shelf: its lower edge is at low + thick = 1.28, and it is
        // .86 high. The dark inner piece is smaller and lies .02 further forward, leaving a
        // border.
        s.Add(Box(3.1f, .86f, .03f, .01f).Move(0, low + thick + .43f, -.32f).Felt(Plum),
            Box(2.9f, .7f, .02f, .005f).Move(0, low + thick + .43f, -.3f).Felt(Dark));
        // a carpet, so that glass is seen
        foreach (float x in new[] { -.6f, 1.1f }) s.Add(Limb(P(x, -1.5f, -.1f), P(x, low + 4 * bend - .1f, -.1f), .045f, .04f, 8)
            .Wood(Oak));
        var toy = new Toy().Part("snake", "", P(0, 0, 0), s);
        // Adding the body's radius to the middle of a run gives its upper side, so the places are
        // at 1.28, 2.26 and 3.24.
        for (int run = 0; run < 3; run++) toy.Part($"{run + 1}", "snake", P(0, low + run * 2 * bend + thick, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the galleon

    /// <summary>
    /// A pirates' ship with room for eleven: "1" on its main deck, "2" on the high deck at the left, "3" on the one at the right, and in two
    /// crow's nests "4" and "5". It is placed by its main deck.
    /// </summary>
    static Toy Galleon()
    {
        const string hull = "#b98658", trim = "#e9cf9a", sail = "#f4ead2";
        // The outline goes along the keel, up the right side, down into the main deck at y 0 and
        // up again to the left deck at .5. The deck boards are .06 thick and centred on those
        // levels, which is why the places are .03 above them.
        var s = Cut([new(-1.9f, -1), new(1.7f, -1), new(2.05f, -.4f), new(2.25f, .78f), new(1.02f, .78f), new(.98f, 0), new(-1.12f, 0),
            new(-1.16f, .5f), new(-2.3f, .5f), new(-2.15f, -.3f)], .8f, .04f, .06f).Wood(hull)
            .Add(Box(4.1f, .09f, .86f, .02f).Move(-.02f, -.36f, 0).Paint(trim), Box(2.1f, .06f, .9f, .015f).Move(-.07f, 0, 0).Paint(trim),
                Box(1.2f, .06f, .9f, .015f).Move(-1.74f, .5f, 0).Paint(trim), Box(1.28f, .06f, .9f, .015f).Move(1.64f, .78f, 0).Paint(trim),
                Limb(P(-2.2f, .36f, 0), P(-2.75f, .78f, 0), .05f, .03f, 8).Wood(Oak), Eyes(.16f, .13f).Move(-1.62f, -.08f, .41f),
                Smile(.2f, .1f, .022f).Move(-1.62f, -.42f, .45f));
        for (int i = 0; i < 4; i++) s.Add(Ringlet(.1f, .025f, 22, 8).Move(-.62f + i * .5f, -.18f, .42f).Metal(Brass),
            Disc(.09f, .02f, .005f, 18).Move(-.62f + i * .5f, -.18f, .41f).Paint(Ink));
        // Each pair holds a mast's x and the height of its nest. Yard, sail and flag are measured
        // from that height, so they rise with it, but places "4" and "5" repeat the pairs in
        // figures of their own. The mast is at z -.34 and the nest at -.1, so the mast passes
        // behind whoever stands there.
        foreach (var (x, high) in new[] { (-.72f, 1.28f), (.66f, 1.62f) })
        {
            s.Add(Limb(P(x, 0, -.34f), P(x, high + 1.05f, -.34f), .055f, .04f, 10).Wood(Oak), Limb(P(x - .62f, high - .16f, -.3f),
                P(x + .62f, high - .16f, -.3f), .03f, .03f, 8).Wood(Oak),
                Cut([new(-.6f, 0), new(.6f, 0), new(.52f, .98f), new(-.52f, .98f)], .03f, .01f, .05f).Move(x, high - 1.06f, -.36f)
                .Felt(sail),
                Lid(.34f, .07f, 24).Move(x, high, -.1f).Wood(Plank), Band(.3f, .36f, -.09f, -.03f).Move(x, high, -.1f).Paint(trim),
                Cut([new(0, 0), new(.36f, .1f), new(0, .22f)], .015f, .004f).Move(x, high + .85f, -.34f).Felt(Plum));
        }
        return new Toy().Part("ship", "", P(0, 0, 0), s).Part("1", "ship", P(-.07f, .03f, 0)).Part("2", "ship", P(-1.74f, .53f, 0))
            .Part("3", "ship", P(1.64f, .81f, 0))
            .Part("4", "ship", P(-.72f, 1.28f, -.1f)).Part("5", "ship", P(.66f, 1.62f, -.1f));
    }

    // ---------------------------------------------------------------- the duck

    /// <summary>A great duck with a sailor's cap swims behind her children. She is placed by her waterline.</summary>
    static Solid MotherDuck()
    {
        const string down = "#93aec2", bill = "#e9b04c";
        // Body, tail, neck and head get their felt before the wing in its darker shade is laid on
        // the front. The head's middle is at x .66, and the cap is shaped about x 0 and then moved
        // there.
        var s = Egg(1.06f, .62f, .52f, 32).Move(-.1f, .1f, 0).Add(Egg(.42f, .24f, .3f, 18).Turn(0, 0, -34).Move(-1, .52f, 0),
            Egg(.4f, .5f, .36f, 22).Move(.56f, .62f, 0), Egg(.46f, .43f, .42f, 28).Move(.66f, 1.22f, 0)).Felt(down, .2f)
            .Add(Egg(.6f, .32f, .1f, 22).Turn(0, 0, 10).Move(-.28f, .24f, .46f).Felt("#6f8ca4", .2f));
        s.Add(Eyes(.17f, .11f).Move(.7f, 1.32f, .38f), Egg(.22f, .06f, .2f, 18).Move(.7f, 1.12f, .46f).Paint(bill),
            Egg(.17f, .045f, .15f, 16).Move(.7f, 1.05f, .43f).Paint("#cf9440"),
            Lathe(26, .02f, (0, 1.56f), (.3f, 1.56f), (.3f, 1.68f), (.42f, 1.82f), (.36f, 1.9f), (0, 1.9f)).Move(.66f, 0, 0).Felt(Cream),
            Band(.29f, .33f, 1.57f, 1.66f).Move(.66f, 0, 0).Felt(Navy));
        // The pole starts inside the body, whose underside is at about -.52, and goes down to -4.
        // Nothing is to stand on her, so the Solid is returned without parts.
        return s.Add(Limb(P(0, -.4f, 0), P(0, -4, 0), .08f, .1f, 10).Wood(Oak));
    }

    // ---------------------------------------------------------------- the giraffe

    /// <summary>
    /// A giraffe carries shelves where nobody else gets to: "1" on its back, "2" before its neck, "3" on its head, and balloons at its
    /// tail, "4". It stands on the ground, is placed by its chest, and looks to the right, or back to the left.
    /// </summary>
    static Toy Giraffe(int way)
    {
        const string coat = "#ecd28f", spot = "#c08f55", hoof = "#6d5646";
        var body = Egg(.62f, .36f, .3f, 28).Turn(0, 0, 10).Move(-.62f, 1.16f, 0);
        foreach (float z in new[] { .16f, -.16f })
            body.Add(Limb(P(-.18f, 1.05f, z), P(-.12f, .12f, z), .11f, .07f, 12), Limb(P(-1.04f, 1, z), P(-1.1f, .12f, z), .11f, .07f, 12));
        body.Add(Tube(.23f, .12f, 16, .6f, P(-.3f, 1.2f, 0), P(-.06f, 1.5f, 0), P(.06f, 2.1f, 0), P(.14f, 2.72f, 0)),
            Egg(.27f, .16f, .17f, 20).Turn(0, 0, -12).Move(.27f, 2.76f, 0),
            Egg(.06f, .12f, .03f, 10).Turn(0, 0, 50).Move(.02f, 2.9f, .14f),
            Egg(.06f, .12f, .03f, 10).Turn(0, 0, 50).Move(.02f, 2.9f, -.14f)).Paint(coat);
        // The spots have no depth in the list; it is estimated from where they lie. Above y 1.4
        // they are on the neck, which thins upwards: at 2.5 the formula gives .145. Lower ones are
        // on the body and sink back with the distance from its middle at x -.62: at x -1 that
        // gives about .224.
        foreach (var (x, y, size) in new[] { (-1, 1.2f, .1f), (-.76f, 1.33f, .09f), (-.72f, 1.06f, .11f), (-.46f, 1.24f, .1f),
            (-.3f, 1.02f, .08f), (-.14f, 1.48f, .08f), (-.06f, 1.74f, .075f), (.04f, 2, .07f), (.04f, 2.26f, .065f), (.11f, 2.5f, .055f) })
            body.Add(Egg(size, size * .85f, .04f, 12).Move(x, y, y > 1.4f ? .215f - (y - 1.5f) * .07f : .27f - MathF.Abs(x + .62f) * .12f)
            .Paint(spot));
        body.Add(Egg(.13f, .11f, .14f, 14).Move(.46f, 2.7f, 0).Paint("#f6e7c4"), Tube(.012f, .012f, 6, 1, P(.36f, 2.63f, .12f),
            P(.44f, 2.61f, .13f), P(.52f, 2.65f, .11f)).Paint(Ink),
            Egg(.06f, .075f, .03f, 14).Move(.27f, 2.82f, .145f).Paint(Snow), Ball(.034f, 10).Move(.285f, 2.81f, .17f).Paint(Ink),
            Tube(.035f, .025f, 8, 1, P(-1.18f, 1.26f, 0), P(-1.36f, 1.42f, 0), P(-1.38f, 1.72f, 0)).Paint(coat),
            Ball(.06f, 12).Move(-1.38f, 1.75f, 0).Felt(spot));
        foreach (float x in new[] { -.12f, -1.1f }) foreach (float z in new[] {
            .16f, -.16f }) body.Add(Lathe(14, .015f, (0, 0), (.1f, 0), (.08f, .14f), (0, .14f)).Move(x, 0, z).Paint(hoof));
        var toy = new Toy().Part("giraffe", "", P(0, 0, 0), body.Size(way, 1, 1));
        // Here the index gives the name, and each point is the upper face of a shelf, as the board
        // is .06 thick and centred .03 below it.
        foreach (var (i, at) in new[] { P(-.72f, 1.6f, 0), P(.72f, 1.96f, 0), P(.24f, 3.02f, 0) }.Index())
        {
            var shelf = Box(1.04f, .06f, .5f, .015f).Move(0, -.03f, 0).Wood(Plank)
                .Add(Box(1.06f, .1f, .04f, .012f).Move(0, -.04f, .26f).Paint(Shade));
            // Only the shelf before the neck needs a brace. It goes back and down by (.72, .42),
            // which from (.72, 1.96) leads to (0, 1.54), inside the neck.
            if (i == 1) shelf.Add(Limb(P(-.45f, -.05f, 0), P(-.72f, -.42f, 0), .03f, .03f, 8).Paint(Dark),
                Box(.3f, .05f, .4f, .01f).Move(-.6f, -.04f, 0).Paint(Dark));
            // The shelf is moved before it is scaled, so both its place and its uneven brace
            // change sides. Multiplying the point by (way, 1, 1) does the same for the place.
            toy.On("giraffe", shelf.Move(at).Size(way, 1, 1)).Part($"{i + 1}", "giraffe", at * P(way, 1, 1));
        }
        // This place lies just above the tuft of the tail, whose ball is centred at y 1.75.
        return toy.Part("4", "giraffe", P(-1.38f * way, 1.78f, 0));
    }

    // ---------------------------------------------------------------- the hen

    /// <summary>
    /// A hen in a basket rides to and fro on a rail. Before her is a golden nest, "1", and on her wings two trays, "2" and "3". She is placed
    /// by the floor of the nest.
    /// </summary>
    static Toy Hen()
    {
        const string feather = "#f3ead8", wing = "#d8c6a4", straw = "#d7b36a";
        var hen = Egg(.68f, .74f, .46f, 34).Move(0, .68f, -.2f).Add(Egg(.34f, .36f, .32f, 26).Move(0, 1.5f, -.16f),
            Egg(.36f, .34f, .32f, 22).Move(0, 1.24f, -.18f)).Felt(feather, .25f);
        hen.Add(Eyes(.15f, .095f).Move(0, 1.56f, .12f), Egg(.085f, .06f, .14f, 14).Move(0, 1.44f, .2f).Paint("#eda93c"),
            Egg(.06f, .09f, .04f, 12).Move(0, 1.3f, .17f).Paint(Plum));
        foreach (var (x, y) in new[] { (-.13f, 1.86f), (0, 1.92f), (.13f, 1.86f) }) hen.Add(Egg(.085f, .12f, .05f, 14).Move(x, y, -.16f)
            .Paint(Plum));
        // Each feather is smaller, lower and nearer the body than the one before, and they fan out
        // at 30, 13 and -4 degrees. Mirror then makes the other wing.
        for (int i = 0; i < 3; i++)
            hen.Add(Egg(.42f - i * .07f, .1f, .07f, 16).Turn(0, 0, 30 - i * 17).Move(.9f - i * .07f, 1 - i * .15f, -.12f + i * .02f)
                .Mirror().Felt(i % 2 == 0 ? wing : feather, .25f));
        // The trays' upper faces are at 1.17 + .03 = 1.2, the height of places "2" and "3".
        hen.Add(Box(.8f, .06f, .46f, .02f).Move(1.16f, 1.17f, 0).Mirror().Paint(Cream),
            Box(.82f, .1f, .04f, .012f).Move(1.16f, 1.16f, .24f).Mirror().Paint(Plum));
        // The golden floor is .08 thick and centred on -.04, so its upper face is y 0, the point
        // by which she is placed. The front bar rises to .06 and forms a lip.
        hen.Add(Lathe(34, .03f, (0, -.5f), (.62f, -.5f), (.84f, .02f), (.8f, .06f), (0, .02f)).Size(1, 1, .62f).Move(0, .06f, -.2f)
            .Felt(straw, .9f), Band(.78f, .87f, -.02f, .06f).Size(1, 1, .62f).Move(0, .06f, -.2f).Felt("#b98f4b"),
            Box(1.56f, .08f, .44f, .03f).Move(0, -.04f, .5f).Gloss(Gold), Box(1.6f, .16f, .05f, .02f).Move(0, -.02f, .73f).Gloss(Gold),
            Box(.1f, .1f, .5f, .02f).Move(.5f, -.12f, .3f).Mirror().Metal(Brass));
        // The wheels reach down to -.5 - .13 = -.63, next to the rail's upper face at -.64.
        foreach (float x in new[] { -.42f, .42f }) hen.Add(Disc(.13f, .08f, .015f, 22).Move(x, -.5f, .14f).Paint(Dark),
            Disc(.05f, .1f, .01f, 12).Move(x, -.5f, .14f).Metal(Brass));
        // What they pay: two coins for the nest, one for a wing.
        var coin = Disc(.135f, .03f, .01f, 24).Paint(Plum).Add(Disc(.11f, .05f, .012f, 24).Move(0, 0, .02f).Gloss(Gold),
            Star(.068f, .03f).Move(0, 0, .05f).Paint(Cream));
        // The copy is taken before the coin itself is moved to a wing, so both start from the
        // middle. Mirroring gives two coins on the nest, at x .14 and -.14, but one on each wing.
        hen.Add(coin.Copy().Move(.14f, -.25f, .74f).Mirror(), coin.Move(1.16f, 1, .27f).Mirror());
        var rail = Box(3.2f, .08f, .3f, .02f).Move(0, -.68f, .1f).Paint(Shade)
            .Add(Limb(P(1.4f, -.7f, .05f), P(1.5f, -4, 0), .06f, .07f, 10).Mirror().Wood(Oak));
        // The rail is the root and the hen its child, so she can ride while it stays. The places
        // belong to the hen and travel with her.
        return new Toy().Part("rail", "", P(0, 0, 0), rail).Part("hen", "rail", P(0, 0, 0), hen).Part("1", "hen", P(0, 0, .5f))
            .Part("2", "hen", P(-1.16f, 1.2f, 0)).Part("3", "hen", P(1.16f, 1.2f, 0));
    }
}
