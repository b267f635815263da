/*
 * Builds the figures for a run of levels out of simple solids. Models pairs a key with the static
 * method that shapes the figure, and these methods share no state. A builder gathers the fixed
 * body in one Solid whose origin is the point by which the figure is placed, and most then hand it
 * to a Toy as the root part. Further parts name a parent added before them and are placed relative
 * to it. Parts with a number for a name bring no solid and only mark a place on a tray, floor or
 * arm, so their coordinates must be kept in step with the solid beneath.
 */
namespace Models;

/// <summary>Levels 11 to 20, up to the Tin Garage: machines with a face, so that each level is told from the others at first sight.</summary>
public sealed class TinGarage : Chapter
{
    /// <summary>
    /// The list is an expression, not a stored field, so each read makes new Model objects. They
    /// receive a method to call, not a finished shape. Penguin and Snowman return a bare Solid and
    /// are called inside a lambda: unlike a method group, a lambda may apply a user-defined
    /// conversion to its result.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("crocodile", Kind.Hanging, Crocodile),
        new("giant-hat", Kind.Hanging, Hat),
        new("pelican", Kind.Hanging, Pelican),
        new("control-tower", Kind.Thing, Tower),
        new("tin-garage", Kind.Thing, Garage),
        new("penguin", Kind.Thing, () => Penguin()) { Look = Look.Snow },
        new("snowman-hideout", Kind.Hanging, () => Snowman()) { Look = Look.Snow },
    ];

    // ---------------------------------------------------------------- the penguin

    /// <summary>A penguin with a scarf, who holds a pole at his right.</summary>
    static Solid Penguin()
    {
        const string coat = "#3d4c66";
        // Head and body are painted together before belly, eyes and feet join them, so the coat
        // colour reaches only the shapes gathered up to that call. Mirror comes after Move: it
        // pairs an eye at x .085 with one at -.085, while an eye still at x 0 would be doubled in
        // place.
        var s = Egg(.36f, .52f, .32f, 26).Move(0, .54f, 0).Add(Egg(.28f, .28f, .26f, 22).Move(0, 1.12f, 0)).Paint(coat)
            .Add(Egg(.27f, .42f, .16f, 22).Move(0, .5f, .2f).Paint(Snow),
            Egg(.2f, .18f, .1f, 18).Move(0, 1.08f, .19f).Paint(Snow), Ball(.04f, 10).Move(.085f, 1.15f, .275f).Mirror().Paint(Ink),
            Egg(.07f, .045f, .12f, 12).Move(0, 1.05f, .3f).Paint("#eaa648"),
            Egg(.13f, .045f, .17f, 12).Move(.15f, .03f, .1f).Mirror().Paint("#eaa648"),
            Band(.2f, .29f, .86f, .97f).Size(1, 1, .95f).Felt(Teal),
            Box(.12f, .34f, .05f, .02f).Turn(0, 0, 6).Move(.12f, .74f, .3f).Felt(Teal));
        // The wings differ, so they are written out singly instead of mirrored. One hangs at x .4,
        // tilted by 24 degrees. The other is turned by -74, nearly level, and with its half length
        // of .28 reaches about .27 to either side of x -.5.
        return s.Add(Egg(.08f, .3f, .13f, 14).Turn(0, 0, 24).Move(.4f, .62f, 0).Paint(coat),
            Egg(.08f, .28f, .12f, 14).Turn(0, 0, -74).Move(-.5f, .82f, .04f).Paint(coat));
    }

    // ---------------------------------------------------------------- the snowman

    /// <summary>
    /// Somebody can hide behind each of his shoulders and behind his head. He is placed by the middle of his chest, and stands on as many
    /// balls as the ground is deep.
    /// </summary>
    static Solid Snowman()
    {
        const string snow = "#f4f8fd";
        // Egg takes half sizes, and the balls overlap so that no gap shows: the chest spans y -.68
        // to .68, the next ball -2.16 to -.44, the lowest -3.85 to -1.85, and the head starts at
        // .56. Resizing one means checking its neighbours.
        var s = Egg(.84f, .68f, .36f, 36).Add(Egg(1, .86f, .42f, 32).Move(0, -1.3f, 0), Egg(1.1f, 1, .46f, 28).Move(0, -2.85f, 0),
            Egg(.37f, .36f, .3f, 28).Move(0, .92f, 0)).Felt(snow, .2f);
        // Squaring x bends the row of dots into a smile and wraps it round the face: the middle
        // dot lies at y .76 and z .275, the outer ones at y .82 and z .251.
        foreach (float x in new[] { -.2f, -.1f, 0, .1f, .2f }) s.Add(Ball(.024f, 8).Move(x, .76f + x * x * 1.5f, .275f - x * x * .6f)
            .Paint(Ink));
        // The band of the earmuffs is made round the vertical axis, so it is tipped by 90 degrees
        // to run over the head. It is scaled before it is moved, because scaling works from the
        // origin. Its top then lies at .94 + .375 = 1.315, just above the head's 1.28.
        s.Add(Ball(.045f, 12).Move(.13f, 1, .265f).Mirror().Paint(Ink),
            Limb(P(0, .9f, .28f), P(-.06f, .86f, .56f), .05f, .012f, 10).Paint("#e58a3c"),
            Band(.34f, .375f, -.05f, .05f).Turn(0, 90).Size(1, 1, .9f).Move(0, .94f, 0).Paint(Teal),
            Egg(.09f, .13f, .13f, 16).Move(.37f, .92f, 0).Mirror().Felt(Teal),
            Lathe(30, .03f, (.3f, .54f), (.42f, .54f), (.42f, .68f), (.3f, .68f)).Size(1, 1, .9f).Felt(Navy),
            Box(.17f, .5f, .06f, .02f).Turn(0, 0, 8).Move(.2f, .36f, .36f).Felt(Navy));
        for (int i = 0; i < 3; i++) s.Add(Ball(.055f, 12).Move(0, .3f - i * .27f, .33f - i * .02f).Paint(Ink));
        // The short twig starts on the arm itself: at x 1 the arm has risen to about y .24 and z
        // .17. If the arm is bent another way, this point must follow or the twig floats.
        return s.Add(Limb(P(.7f, .1f, .1f), P(1.14f, .3f, .2f), .03f, .02f, 8).Mirror().Wood(Walnut),
            Limb(P(1, .24f, .17f), P(1.08f, .42f, .2f), .018f, .012f, 6).Mirror().Wood(Walnut));
    }

    // ---------------------------------------------------------------- the pelican

    /// <summary>
    /// A pelican on a pile, whose beak is a long shelf, "1"; two more are on its back, "2", and on its raised wing, "3". It is placed by its
    /// back. Neck and wing move.
    /// </summary>
    static Toy Pelican()
    {
        const string white = "#f1efe6", grey = "#b9c6cf", beak = "#e8bd6c", pouch = "#f0d49a";
        // These are the points about which neck and wing turn. Both shapes are drawn in the bird's
        // own coordinates, then shifted back by their pivot, and the part is set at the pivot. At
        // rest they appear where they were drawn, and a turn of the part goes about the joint.
        var (neck, wing) = (P(.3f, -.4f, 0), P(-.2f, -.2f, 0));
        var s = Egg(.86f, .5f, .44f, 30).Turn(0, 0, 8).Move(-.3f, -.5f, 0).Felt(white, .2f)
            .Add(Egg(.3f, .12f, .2f, 16).Turn(0, 0, 16).Move(-1.14f, -.6f, 0).Felt(grey, .2f));
        var head = Egg(.25f, .23f, .22f, 22).Move(.7f, .74f, .05f).Felt(white, .2f).Add(
            Tube(.2f, .13f, 16, 1, P(.3f, -.4f, 0), P(.62f, -.2f, .02f), P(.56f, .26f, .02f), P(.62f, .66f, .04f)).Felt(white, .2f));
        head.Add(Egg(.075f, .09f, .04f, 16).Move(.76f, .82f, .25f).Paint(Snow), Ball(.042f, 10).Move(.785f, .815f, .285f).Paint(Ink),
            Egg(.16f, .05f, .06f, 12).Turn(0, 0, 30).Move(.5f, .95f, .04f).Felt(grey, .2f));
        // The beak's board is 1.84 long about x 1.76 and its upper face is at .665 + .035 = .7,
        // the height of place "1". The pouch is painted before the board joins it, and its outline
        // runs just below that face.
        head.Add(Cut([new(.82f, .66f), new(2.62f, .62f), new(2.66f, .54f), new(2.2f, .34f), new(1.5f, .2f), new(1, .36f)], .3f, .05f, .08f)
            .Paint(pouch),
            Box(1.84f, .07f, .42f, .02f).Move(1.76f, .665f, 0).Paint(beak), Tube(.016f, .016f, 6, .5f, P(1, .55f, .17f),
            P(1.7f, .52f, .17f), P(2.5f, .56f, .17f)).Paint("#c08f4e"));
        // The cut wing is pushed back to z -.3 and its tray stands before it at -.08, so the
        // feathers form a backdrop. The tray's upper face, 1.02 + .03, is the 1.05 of place "3".
        var raised = Cut([new(-.1f, -.3f), new(-.2f, .3f), new(-.66f, 1.02f), new(-1.96f, 1.02f), new(-1.9f, .7f), new(-1.62f, .66f),
            new(-1.6f, .36f), new(-1.3f, .34f), new(-1.1f, -.24f)], .07f, .02f, .08f)
            .Move(0, 0, -.3f).Felt(grey, .2f).Add(Box(1.34f, .06f, .42f, .015f).Move(-1.3f, 1.02f, -.08f).Wood("#d9a765"),
            Box(1.36f, .1f, .04f, .012f).Move(-1.3f, 1.01f, .14f).Paint(Teal));
        s.Add(Box(1.2f, .06f, .42f, .015f).Move(-.5f, -.01f, .02f).Wood("#d9a765"),
            Box(1.22f, .1f, .04f, .012f).Move(-.5f, -.02f, .24f).Paint(Teal));
        // The legs end at y -1.3, just inside reach of the pile's top at -1.32. The pile is turned
        // about x 0, as Lathe works round the vertical axis, and only then moved under the bird.
        s.Add(Limb(P(-.2f, -.9f, .1f), P(-.14f, -1.3f, .12f), .04f, .035f, 8)
            .Add(Limb(P(-.46f, -.9f, .1f), P(-.44f, -1.3f, .12f), .04f, .035f, 8)).Paint(beak),
            Lathe(20, .03f, (0, -4), (.3f, -4), (.28f, -1.32f), (0, -1.32f)).Move(-.3f, 0, 0).Wood(Oak),
            Band(.27f, .32f, -1.62f, -1.52f).Move(-.3f, 0, 0).Paint(Cream));
        // Places on a moving part are given from its pivot: "1" is (1.76, .7) less (.3, -.4),
        // which makes (1.46, 1.1). As children of neck and wing, "1" and "3" go along with them,
        // while "2" stays with the body.
        return new Toy().Part("pelican", "", P(0, 0, 0), s).Part("neck", "pelican", neck, head.Move(-neck))
            .Part("wing", "pelican", wing, raised.Move(-wing)).Part("1", "neck", P(1.76f, .7f, 0) - neck)
            .Part("2", "pelican", P(-.5f, .02f, 0)).Part("3", "wing", P(-1.3f, 1.05f, -.08f) - wing);
    }

    // ---------------------------------------------------------------- the hat

    /// <summary>A hat of three floors, each for three: "1" is its brim, by which it is placed, "2" its band, "3" its top.</summary>
    static Toy Hat()
    {
        const string felt = "#ece0c6", band = "#6fa9a8";
        // The last Size flattens brim, band and crown together to .6 of their depth, so the face
        // and feathers are added afterwards with their final z. The places use flattened depths
        // too: "2" at z .68 lies midway between the upper crown, .98 * .6 = .59, and the band's
        // edge, 1.3 * .6 = .78.
        var s = Lathe(48, .03f, (0, -.14f), (1.5f, -.14f), (1.96f, .02f), (1.94f, .08f), (1.5f, 0), (1.08f, 0), (1, .9f), (0, .9f))
            .Felt(felt, .5f)
            .Add(Lathe(44, .02f, (0, .84f), (1.3f, .84f), (1.34f, .9f), (1.3f, .96f), (0, .96f)).Paint(band),
            Lathe(44, .03f, (0, .96f), (.98f, .96f), (1.1f, 1.86f), (1.16f, 1.94f), (0, 1.94f)).Felt(felt, .5f),
                Band(.99f, 1.03f, 1, 1.16f).Paint(band)).Size(1, 1, .6f);
        s.Add(Eyes(.42f, .15f).Move(0, .5f, .58f), Smile(.2f, .08f, .022f).Move(0, .22f, .66f),
            Limb(P(.5f, -.1f, 0), P(.62f, -4, 0), .1f, .12f, 12).Mirror().Wood(Oak));
        s.Add(Egg(.07f, .34f, .03f, 12).Turn(0, 0, -24).Move(1.16f, 1.24f, .2f).Felt(Teal),
            Egg(.06f, .27f, .03f, 12).Turn(0, 0, -44).Move(1.24f, 1.14f, .22f).Felt("#9ccfc6"));
        // The rabbit is drawn about its own head and enlarged at the end. Its ears reach about .52
        // * 1.3 = .68 above its origin, so from y 1.15 they end near 1.83, below the hat's top at
        // 1.94. It therefore starts hidden and needs a part of its own to come out.
        var rabbit = Egg(.18f, .17f, .16f, 20).Add(Egg(.05f, .22f, .035f, 14).Turn(0, 0, -8).Move(.08f, .3f, 0).Mirror()).Felt(Snow, .2f)
            .Add(Egg(.025f, .15f, .01f, 12).Turn(0, 0, -8).Move(.08f, .3f, .03f).Mirror().Paint(Cheek), Eyes(.075f, .045f).Move(0, .03f, .14f),
            Egg(.03f, .022f, .02f, 10).Move(0, -.03f, .165f).Paint(Cheek), Egg(.15f, .2f, .13f, 16).Move(0, -.26f, 0).Felt(Snow, .2f));
        return new Toy().Part("hat", "", P(0, 0, 0), s).Part("1", "hat", P(0, .04f, .82f)).Part("2", "hat", P(0, .97f, .68f))
            .Part("3", "hat", P(0, 1.95f, .3f)).Part("rabbit", "hat", P(.37f, 1.15f, -.1f), rabbit.Size(1.3f));
    }

    // ---------------------------------------------------------------- the tower

    /// <summary>A control tower gives signals with both arms, "1" and "2", and on its roof, "3". It stands on the ground.</summary>
    static Toy Tower()
    {
        const string wall = "#e9e4d6", trim = "#6f9fb0";
        // The shaft begins at -.4, below the ground, so that its foot shows no gap. The widest
        // part of the cabin starts at 2.44, a little below the shaft's end at 2.5, for the same
        // reason.
        var s = Lathe(26, .02f, (0, -.4f), (.5f, -.4f), (.32f, 2.5f), (0, 2.5f)).Paint(wall)
            .Add(Lathe(30, .03f, (0, 2.44f), (.5f, 2.44f), (.78f, 2.64f), (.86f, 3.3f), (0, 3.3f)).Paint(trim),
            Lathe(30, .03f, (0, 3.28f), (.96f, 3.28f), (.9f, 3.4f), (.3f, 3.6f), (0, 3.6f)).Paint(wall),
            Band(.8f, .9f, 2.6f, 2.7f).Paint(wall));
        // The hoops shrink with the shaft, which loses about .031 of radius for each step of .5 in
        // height, against .035 here. At the fifth hoop, y 2.1, the shaft is .345 wide in radius
        // and the hoop's outer side .37, so it still stands out.
        for (int i = 0; i < 5; i++) s.Add(Band(.47f - i * .035f, .51f - i * .035f, .1f + i * .5f, .3f + i * .5f).Paint(trim));
        s.Add(Eyes(.3f, .18f).Move(0, 3.08f, .8f), Smile(.2f, .09f, .024f).Move(0, 2.86f, .845f),
            Limb(P(.3f, 1.84f, .1f), P(1.5f, 1.62f, .14f), .08f, .06f, 10).Mirror().Paint(wall),
            Ball(.1f, 14).Move(.34f, 1.84f, .1f).Mirror().Metal(Brass), Lid(.24f, .06f, 24).Move(1.5f, 1.72f, .14f).Mirror().Paint(trim),
            Lid(.26f, .07f, 24).Move(0, 3.64f, 0).Paint(trim));
        // The three places repeat the points to which the lids on arms and roof were moved.
        return new Toy().Part("tower", "", P(0, 0, 0), s).Part("1", "tower", P(-1.5f, 1.72f, .14f)).Part("2", "tower", P(1.5f, 1.72f, .14f))
            .Part("3", "tower", P(0, 3.64f, 0));
    }

    // ---------------------------------------------------------------- the garage

    /// <summary>The Tin Garage, with two balconies, "1" and "2", over its doors. It stands on the ground.</summary>
    static Toy Garage()
    {
        const string tin = "#a4cbc3", trim = "#4c7482", roof = "#7d6189";
        var s = Box(4.6f, 2.7f, .6f, .04f).Move(0, 1.2f, -.3f).Paint(tin).Add(Box(4.8f, .12f, .8f, .03f).Move(0, 2.56f, -.25f).Paint(roof),
            Box(4.64f, .1f, .1f, .02f).Move(0, 1.46f, .02f).Paint(trim),
            Cut([new(-1.3f, 0), new(1.3f, 0), new(1.1f, .62f), new(.5f, .98f), new(-.5f, .98f), new(-1.1f, .62f)], .5f, .04f, .1f)
            .Move(0, 2.6f, -.3f).Paint(tin), Eyes(.4f, .22f).Move(0, 3.04f, -.03f),
            Smile(.3f, .12f, .03f).Move(0, 2.84f, 0), Fittings.Gear(.28f, roof, Cream).Move(0, 3.76f, -.3f));
        for (int i = 0; i < 3; i++)
        {
            // The doors are centred on x -1.48, 0 and 1.48.
            float x = (i - 1) * 1.48f;
            s.Add(Box(1.16f, 1.28f, .03f, .01f).Move(x, .66f, .01f).Paint(Ink),
                Box(1.3f, .1f, .12f, .02f).Move(x, 1.34f, .03f).Paint(trim));
            // The slats hang from y 1.2 downwards and grow fewer from door to door: three, two,
            // then one. The first shutter thus comes down to .82 - .08 = .74 and the last only to
            // 1.12.
            for (int k = 0; k <= 2 - i; k++) s.Add(Box(1.14f, .16f, .04f, .012f).Move(x, 1.2f - k * .19f, .03f)
                .Paint(k % 2 == 0 ? trim : "#8fc7c1"));
            // shutters at three heights
        }
        // Taking 6.5 from the index centres fourteen lamps, from x -2.21 to 2.21, within a roof
        // edge that is 2.4 to each side.
        for (int i = 0; i < 14; i++) s.Add(Ball(.035f, 8).Move((i - 6.5f) * .34f, 2.56f, .17f).Glow(Lamp));
        foreach (float x in new[] { -1.78f, -.72f }) s.Add(Box(.7f, .06f, .46f, .015f).Move(x, 1.52f, .2f).Wood("#d9a765"),
            Box(.72f, .1f, .04f, .012f).Move(x, 1.51f, .44f).Paint(trim));
        return new Toy().Part("garage", "", P(0, 0, 0), s).Part("1", "garage", P(-1.78f, 1.55f, .2f))
            .Part("2", "garage", P(-.72f, 1.55f, .2f));
    }

    // ---------------------------------------------------------------- the crocodile

    /// <summary>
    /// A crocodile with an open mouth, "1": glass stands in it in two rows, like teeth, and the ones behind a fifth of a metre higher. It is
    /// placed by the front row.
    /// </summary>
    static Toy Crocodile()
    {
        const string hide = "#5b9f8c", light = "#dfe8c8", dark = "#3f7d70", gum = "#e59aa2";
        // One outline serves both rows of the lower jaw: the second cut is raised by .2 and set
        // back to z -.17. The gums are .04 thick about y 0 and .2, so the front one ends at .02,
        // the height of place "1".
        Vector2[] low = [new(-1.9f, -.72f), new(-1.66f, 0), new(1.56f, 0), new(1.8f, -.06f), new(1.84f, -.24f), new(1.5f, -.42f),
            new(.2f, -.56f), new(-1, -.78f)];
        // The upper jaw is drawn shut with its hinge at the origin, so that the later turn opens
        // it there.
        Vector2[] high = [new(-.1f, -.3f), new(.4f, -.16f), new(3.2f, -.1f), new(3.52f, .04f), new(3.5f, .36f), new(3.2f, .46f),
            new(2.9f, .32f), new(1.6f, .36f), new(1.05f, .56f), new(.4f, .66f), new(-.1f, .4f)];
        var s = Cut(low, .34f, .05f, .1f).Move(0, 0, .13f).Paint(hide).Add(Cut(low, .32f, .05f, .1f).Move(0, .2f, -.17f).Paint(hide),
            Box(3, .04f, .25f, .01f).Move(0, 0, .12f).Paint(gum), Box(3, .04f, .25f, .01f).Move(0, .2f, -.15f).Paint(gum),
            Tube(.035f, .035f, 8, 1, P(-1.6f, -.5f, .31f), P(.2f, -.42f, .31f), P(1.5f, -.3f, .31f)).Paint(light));
        s.Add(Egg(.52f, .66f, .42f, 26).Move(-1.86f, .3f, -.06f).Paint(hide), Tube(.46f, .66f, 20, 1, P(-1.9f, .1f, -.1f),
            P(-1.96f, -.9f, -.1f), P(-1.7f, -2, -.1f), P(-1.5f, -3.6f, -.1f)).Paint(hide),
            Tube(.3f, .46f, 16, 1, P(-1.7f, -.7f, .16f), P(-1.72f, -1, .2f), P(-1.46f, -2, .26f), P(-1.26f, -3.6f, .3f)).Paint(light));
        var upper = Cut(high, .64f, .07f, .14f).Paint(hide).Add(Egg(.08f, .06f, .06f, 12).Move(3.3f, .42f, .2f).Paint(dark),
            Egg(.3f, .3f, .26f, 22).Move(.72f, .66f, .1f).Paint(hide),
            Egg(.2f, .23f, .1f, 20).Move(.76f, .72f, .32f).Paint(Snow), Egg(.1f, .14f, .06f, 14).Move(.81f, .7f, .4f).Paint(Ink),
            Ball(.03f, 8).Move(.84f, .77f, .45f).Paint(Snow));
        // The teeth point downwards and sit along the lip from x .86 to 3.17. They join the jaw
        // before it is turned, and so tilt with it.
        for (int i = 0; i < 8; i++) upper.Add(Lathe(12, 0, (0, -.24f), (.09f, 0), (0, 0)).Move(.86f + i * .33f, -.11f, .24f).Paint(Snow));
        for (int i = 0; i < 6; i++) upper.Add(Egg(.12f, .08f, .1f, 12).Move(1.35f + i * .28f, .36f, 0).Paint(dark));
        // The jaw is opened by 21 degrees in its own coordinates and then hung at the hinge. A
        // point 3.5 along it rises by about 1.25.
        var toy = new Toy().Part("crocodile", "", P(0, 0, 0), s).Part("1", "crocodile", P(0, .02f, 0))
            .Part("jaw", "crocodile", P(-1.9f, .74f, -.04f), upper.Turn(0, 0, 21));
        // Turned and hung, the eye ends up near x -1.45, y 1.68, so the tears wait close to it but
        // further back, at z .06. They belong to the body and not to the jaw, so a moving jaw
        // leaves them where they are.
        for (int i = 1; i <= 3; i++) toy.Part($"tear{i}", "crocodile", P(-1.46f, 1.6f, .06f), Egg(.08f, .11f, .08f, 14).Gloss("#63b4ec", .1f));       // behind its eye
        return toy;
    }
}
