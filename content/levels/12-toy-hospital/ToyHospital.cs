/*
 * Supplies the models of one chapter as a list that pairs a name and a kind with a builder. The
 * builders put primitive solids together: those returning a Solid give one fused shape, those
 * returning a Toy give a tree of named parts, each with a parent name and an offset from it.
 * Numbered parts such as "1" carry no shape here and only mark where something else can be put.
 * The builders share nothing but colour constants, so they can run in any order, but inside a Toy
 * a parent is added before its children. Y points up and +z points to the player.
 */
namespace Models;

/// <summary>Levels 111 to 115: wards, and what is found there.</summary>
public sealed class ToyHospital : Chapter
{
    /// <summary>
    /// Each read of this property makes a new list. The builders are handed over as delegates
    /// rather than as finished shapes, so a signature change to one of the methods below has to be
    /// matched here, or by a lambda as for the signs and "eye-patient".
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("look-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Looks(), 1.45f),
            (Placards.Door(Placards.Somebody("#c9573f")).Put(Placards.Sight(), 0, 0, 1.1f), 1))) { Finest = .56f },
        new("hiccup-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Placards.Digit(1), .55f), (Placards.Digit(2), .6f),
            (Placards.Digit(3), .6f), (Placards.Arrow().Size(.8f, .8f, 1), .7f),
            (Placards.Door(Placards.Somebody("#c9573f")).Put(Placards.Sight(), 0, 0, 1.1f), 1))) { Finest = .56f },
        new("sick-bed", Kind.Hanging, Bed),
        new("hiccup-clock", Kind.Thing, Hiccup),
        new("x-ray", Kind.Hanging, XRay),
        new("thermometer", Kind.Thing, Thermometer),
        new("bed-lane", Kind.Hanging, Lane),
        new("eye-chart", Kind.Thing, Chart),
        new("spectacles", Kind.Hanging, Spectacles),
        new("eye-patient", Kind.Thing, () => Detail.Far(.5f, EyePatient)),
    ];

    /// <summary>
    /// Bone colours both the skeletons behind the screens and the stars stuck to the glass in
    /// Stuck, and Sheet and Blanket serve the sick bed as well as the racing beds, so a change of
    /// one shade shows in several models.
    /// </summary>
    internal const string Plaster = "#f5f1e7", Sheet = "#dfeaf0", Blanket = "#a9cdd6", Bone = "#bff3ea";

    /// <summary>On a board: the bear looks to the right, at what comes next to him.</summary>
    static Solid Looks()
    {
        // The ears are mirrored about x = 0 before they move by -.28 to the head's centre.
        // Mirrored after that move, they would land on both sides of the board instead of at x =
        // -.54 and -.02.
        var s = Disc(.36f, .05f, .01f, 36).Move(-.28f, -.04f, 0).Add(Disc(.13f, .04f, .01f, 24).Move(.26f, .27f, 0).Mirror()
            .Move(-.28f, 0, 0)).Paint("#b5713c")
            .Add(Egg(.17f, .12f, .04f, 20).Move(-.13f, -.18f, .03f).Paint("#e8c296"),
            Egg(.06f, .04f, .03f, 14).Move(-.04f, -.13f, .07f).Paint(Ink));
        // The whites sit .16 to either side of the head's centre at x = -.28. Both pupils shift by
        // the same +.05, not mirrored, which makes the bear look right. They are thicker and
        // further forward than the whites, so they are not buried in them.
        foreach (float x in new[] { -.44f, -.12f }) s.Add(Disc(.11f, .07f, .01f, 24).Move(x, .06f, .01f).Paint(Snow),
            Disc(.055f, .09f, .01f, 18).Move(x + .05f, .06f, .02f).Paint(Ink));
        // Four dots at x = .2, .35, .5 and .65, at the height of the eyes, carry the gaze on to
        // the right edge.
        for (int i = 0; i < 4; i++) s.Add(Disc(.045f, .06f, .01f, 16).Move(.2f + i * .15f, .06f, 0).Paint("#e8861e"));
        return s;
    }

    /// <summary>A bed with its long side to the player, placed by its blanket; vases stand on it, "1" and "3", and on its ends, "2" and "4".</summary>
    static Toy Bed()
    {
        // The mattress is .3 high and moved down by .15, so its top lies at y = 0, where the vases
        // stand. The blanket's top is .02 lower, and it shows only where it sticks out past the
        // long sides.
        var bed = Box(3.5f, .3f, 2.1f, .1f).Move(0, -.15f, 0).Felt(Sheet)
            .Add(Box(3.1f, .2f, 2.16f, .06f).Move(0, -.12f, .02f).Felt(Blanket));
        string[] patches = [Blanket, "#c3dde0", "#95bfca", "#d9e6df", "#b5d2cf"];
        // Two rows of nine patches hang down the front. Steps of 3 and 2 modulo 5 keep patches
        // that touch side by side or one above the other in different colours: the upper row
        // starts 0, 3, 1 and the lower 2, 0, 3. With another number of colours, check this again.
        for (int i = 0; i < 9; i++)
            for (int k = 0; k < 2; k++) bed.Add(Box(.335f, .3f, .04f, .012f).Move((i - 4) * .344f, -.34f - k * .3f, 1.09f)
                .Felt(patches[(i * 3 + k * 2) % 5]));
        // The hem covers the lower edge of the second row, which ends at y = -.79. Another row or
        // patch height means moving it.
        bed.Add(Box(3.16f, .06f, .05f, .02f).Move(0, -.8f, 1.09f).Felt(Plaster));
        // The posts stand at x = ±1.82, just outside the mattress, which ends at ±1.75. They run
        // down to y = -5, so a bed placed higher than that above a floor would show its feet in
        // the air.
        foreach (int x in new[] { -1, 1 })
        {
            bed.Add(Limb(P(x * 1.82f, .9f, 1), P(x * 1.82f, -5, 1), .06f, .07f, 12).Paint(Plaster),
                Limb(P(x * 1.82f, .9f, -1), P(x * 1.82f, -5, -1), .06f, .07f, 12).Paint(Plaster),
                Limb(P(x * 1.82f, .82f, -1), P(x * 1.82f, .82f, 1), .05f, .05f, 10).Paint(Plaster),
                Ball(.11f, 16).Move(x * 1.82f, .96f, 1).Metal(Brass), Ball(.11f, 16).Move(x * 1.82f, .96f, -1).Metal(Brass));
            for (int i = -2; i <= 2; i++) bed.Add(Limb(P(x * 1.82f, .8f, i * .33f), P(x * 1.82f, -.2f, i * .33f), .025f, .025f, 8)
                .Paint(Plaster));
        }
        var toy = new Toy().Part("bed", "", P(0, 0, 0), bed);
        // Even i gives a place on the mattress, odd i one on an end rail, and i < 2 picks the left
        // side. So "1" is at x = -1.48, "2" at -1.82, "3" at 1.48 and "4" at 1.82. The height .87
        // is the rail's centre at .82 plus its radius of .05.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "bed", i % 2 == 0 ? P(i < 2 ? -1.48f : 1.48f, 0, .4f)
            : P(i < 2 ? -1.82f : 1.82f, .87f, 0));
        return toy;
    }

    /// <summary>A grandfather clock with a wet towel on its head, and a shelf above for "1" to "5". It stands on the ground.</summary>
    static Toy Hiccup()
    {
        const string wood = "#a87b55", deep = "#7e573b";
        // The base starts at about y = 0, and the top moulding ends at 2.9 + .06 = 2.96, which is
        // the height where the "head" part is set below. Change the two together, or the head will
        // float or sink in.
        var c = Box(1.5f, 2.6f, .8f, .08f).Move(0, 1.6f, 0).Wood(wood).Add(Box(1.9f, .55f, 1, .08f).Move(0, .27f, 0).Wood(deep),
            Box(1, 2, .06f, .03f).Move(0, 1.65f, .4f).Paint("#35506a"),
            Box(1.72f, .12f, .94f, .04f).Move(0, 2.9f, 0).Wood(deep),
            Limb(P(-.5f, .66f, .42f), P(-.5f, 2.66f, .42f), .035f, .035f, 8).Mirror().Metal(Brass));
        // The shelf's underside is at about 5.3, and the bump on the towel reaches about 5.0, so
        // the head can rise by only some .3 before it goes through the shelf. The posts stand
        // behind the head and wide of it.
        c.Add(Box(4.5f, .09f, .62f, .03f).Move(0, 5.34f, -.1f).Wood(Plank),
            Limb(P(-1.7f, 5.3f, -.3f), P(-1.7f, 0, -.3f), .045f, .06f, 10).Mirror().Paint(Dark),
            Box(4.5f, .05f, .03f, .01f).Move(0, 5.27f, .22f).Paint(Plaster));
        // The pendulum hangs down from its own origin, so a turn of the part about that point
        // swings it. Its bob rests at y = 2.5 - 1.42 = 1.08, in front of the blue panel, which
        // reaches from .65 to 2.65.
        var toy = new Toy().Part("clock", "", P(0, 0, 0), c).Part("pendulum", "clock", P(0, 2.5f, .46f),
            Limb(P(0, 0, 0), P(0, -1.3f, 0), .02f, .02f, 8).Metal(Brass), Disc(.27f, .05f, .02f, 32).Move(0, -1.42f, 0).Metal(Brass, .2f),
            Disc(.14f, .06f, .01f, 24).Move(0, -1.42f, .01f).Metal("#f0cf84", .2f));
        var head = Box(1.96f, 1.7f, .9f, .3f).Move(0, .86f, 0).Wood(wood).Add(Ringlet(.76f, .055f, 48, 8).Move(0, .86f, .46f).Metal(Brass),
            Disc(.74f, .06f, .01f, 48).Move(0, .86f, .44f).Paint(Cream));
        // Each mark is raised by .64, turned about the origin and only then moved to the centre of
        // the dial. Turning after the last move would swing it around the foot of the head. Marks
        // 0, 3, 6 and 9 are the long ones.
        for (int i = 0; i < 12; i++) head.Add(Box(.035f, i % 3 == 0 ? .13f : .07f, .02f, .004f).Move(0, .64f, 0).Turn(0, 0, i * 30)
            .Move(0, .86f, .48f).Paint(Walnut));
        // Positions multiplied by x are mirrored, while the glint's +.03 is not, so the light
        // falls on both eyes from the same side. The brown outline is drawn for the right half
        // only, and Size with x = -1 flips it for the left, so it must start at 0 for the halves
        // to meet.
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.15f, .2f, .06f, 22).Move(x * .23f, 1.04f, .48f).Paint(Snow),
                Ball(.085f, 16).Size(1, 1.2f, .5f).Move(x * .19f, 1.02f, .53f).Paint(Ink),
                Ball(.024f, 8).Move(x * .19f + .03f, 1.07f, .57f).Paint(Snow),
                Ball(.11f, 16).Size(1, .7f, .3f).Move(x * .46f, .78f, .47f).Paint(Cheek),
                Cut([new(0, .02f), new(.3f, .13f), new(.44f, .09f), new(.3f, .04f), new(0, -.05f)], .04f, .01f, .01f).Size(x, 1, 1)
                .Move(0, .74f, .52f).Paint(Walnut));
        head.Add(Ball(.06f, 14).Move(0, .8f, .53f).Metal(Brass));
        // Mouth and towel are parts under "head", so they follow it and can still be moved on
        // their own. The towel's origin is at the top of the head, at 1.7. The two drops are
        // placed one by one, at different heights, and are not mirrored.
        toy.Part("head", "clock", P(0, 2.96f, 0), head).Part("mouth", "head", P(0, .53f, .5f), Egg(.12f, .1f, .04f, 18).Paint("#6d3440"))
            .Part("towel", "head", P(0, 1.7f, 0), Box(1.5f, .15f, 1, .07f).Move(0, .05f, 0).Felt("#e6f0f4"),
            Box(.16f, .6f, .8f, .06f).Turn(0, 0, 8).Move(.86f, -.2f, 0).Mirror().Felt("#e6f0f4"),
            Box(.17f, .1f, .82f, .03f).Turn(0, 0, 8).Move(.9f, -.36f, 0).Mirror().Felt(Shade),
                Egg(.3f, .16f, .26f, 18).Move(.2f, .18f, .1f).Felt("#f3f8fa"),
                Egg(.05f, .08f, .05f, 12).Move(.88f, -.66f, .2f).Gloss("#8fd0ea", .08f),
                Egg(.04f, .07f, .04f, 12).Move(-.9f, -.72f, .1f).Gloss("#8fd0ea", .08f));
        // These places belong to "clock" and not to "head", so what stands on the shelf stays
        // still when the head moves. The height 5.39 is the top of the shelf, 5.34 + .045, rounded
        // up.
        foreach (var (i, x) in new[] { -1.9f, -.95f, 0, .95f, 1.9f }.Index()) toy.Part($"{i + 1}", "clock", P(x, 5.39f, 0));
        return toy;
    }

    /// <summary>
    /// Two dark screens before a belt with bunches, "1" to "3". Bones glow on the screens where a bunch is behind them. A doctor with a lamp for
    /// a head stands between. It is placed by the belt.
    /// </summary>
    static Toy XRay()
    {
        var c = Box(7.2f, .12f, .8f, .05f).Move(0, -.06f, 0).Paint(Dark).Add(Box(7.2f, .16f, .05f, .02f).Move(0, -.1f, .42f).Paint(Shade),
            Limb(P(1.1f, -.1f, .2f), P(1.1f, -5, .2f), .07f, .08f, 10).Mirror().Paint(Dark));
        // Seventeen rollers reach x = ±3.36, inside the belt's half width of 3.6. A longer belt
        // needs more of them or a wider step.
        for (int i = -8; i <= 8; i++) c.Add(Disc(.06f, .84f, .02f, 14).Move(i * .42f, -.14f, 0).Metal(Steel));
        // Each pane is centred at x = ±1.24 and stands before the belt, with its front at z =
        // .625. The stars sit at .64 and the bones at .65, so each layer lies in front of the
        // last. Keep that order when moving a screen.
        foreach (int x in new[] { -1, 1 })
            c.Add(Box(1.04f, 2, .05f, .02f).Move(x * 1.24f, .66f, .6f).Gloss("#1f6472", .18f), Stuck().Move(x * 1.24f, .66f, .64f),
                Box(1.2f, .1f, .12f, .03f).Move(x * 1.24f, 1.7f, .6f).Paint(Plaster),
                Box(1.2f, .1f, .12f, .03f).Move(x * 1.24f, -.36f, .6f).Paint(Plaster),
                Box(.09f, 2.1f, .12f, .03f).Move(x * 1.79f, .67f, .6f).Paint(Plaster),
                Box(.09f, 2.1f, .12f, .03f).Move(x * .69f, .67f, .6f).Paint(Plaster),
                Limb(P(x * 1.24f, -.4f, .6f), P(x * 1.24f, -5, .6f), .07f, .08f, 10).Paint(Plaster),
                Ball(.05f, 12).Move(x * 1.24f, 1.8f, .6f).Glow(Bone));
        var toy = new Toy().Part("line", "", P(0, 0, 0), c);
        // All three bunches and their bones start at x = 0, one on top of the other, and have to
        // be spread out by whatever moves the parts. Bunch and bones are separate parts under
        // "line", so both must be given the same x to stay together, and nothing here limits the
        // bones to a screen.
        for (int i = 1; i <= 3; i++)
        {
            var bones = Limb(P(0, -.2f, 0), P(0, .34f, 0), .034f, .034f, 8);
            // Each rib is .1 above the last and its ends draw in by .012, so the half width goes
            // .2, .188, .176, .164. The ends hang .05 below the middle, which gives the ribs their
            // arch.
            for (int k = 0; k < 4; k++) bones.Add(Tube(.028f, .022f, 6, 1, P(-.2f + k * .012f, -.03f + k * .1f, 0),
                P(-.1f, .03f + k * .1f, .01f), P(0, .02f + k * .1f, 0), P(.1f, .03f + k * .1f, .01f),
                P(.2f - k * .012f, -.03f + k * .1f, 0)));
            // Nothing in the skeleton gets a paint of its own, because the whole of it is given
            // one glow when it becomes a part. The skull is a ring, so that the eyes and the smile
            // show inside it.
            bones.Add(Tube(.032f, .032f, 6, 1, P(-.14f, -.26f, 0), P(0, -.19f, 0), P(.14f, -.26f, 0)),
                Ringlet(.16f, .034f, 24, 6).Move(0, .54f, 0), Ball(.042f, 10).Move(-.06f, .57f, 0), Ball(.042f, 10).Move(.06f, .57f, 0),
                Tube(.012f, .012f, 6, 1, P(-.06f, .46f, 0), P(0, .435f, 0), P(.06f, .46f, 0)),
                Limb(P(.24f, .2f, 0), P(.4f, .36f, 0), .028f, .028f, 6), Limb(P(-.24f, .2f, 0), P(-.4f, .06f, 0), .028f, .028f, 6));
            toy.Part($"{i}", "line", P(0, 0, 0)).Part($"bones{i}", "line", P(0, .3f, .65f), bones.Glow(Bone));
        }
        // the doctor
        var coat = Lathe(28, .03f, (0, -1.3f), (.33f, -1.3f), (.22f, -.5f), (.17f, .4f), (.25f, .72f), (.2f, .84f), (.08f, .92f), (0, .93f))
            .Paint(Plaster).Add(Lathe(22, .01f, (0, .84f), (.15f, .84f), (.1f, 1.04f), (0, 1.04f)).Paint(Shade),
            Limb(P(-.11f, -1.2f, 0), P(-.11f, -1.78f, 0), .06f, .05f, 10).Mirror().Paint(Dark),
            Egg(.12f, .07f, .17f, 16).Move(-.13f, -1.8f, .07f).Mirror().Paint(Ink), Lathe(30, .03f, (0, -6), (.34f, -6), (.42f, -1.9f),
            (.42f, -1.84f), (0, -1.84f)).Paint(Shade),
            Tube(.07f, .06f, 12, .6f, P(-.17f, .7f, 0), P(-.44f, .46f, .1f), P(-.66f, .66f, .05f)).Mirror().Paint(Plaster),
            Ball(.085f, 14).Move(-.69f, .7f, .05f).Mirror().Paint("#eec6a0"),
            Limb(P(0, .4f, .19f), P(0, -1.25f, .3f), .008f, .008f, 6).Paint(Pale), Tube(.02f, .02f, 8, 1, P(-.13f, .9f, 0),
            P(-.12f, .76f, .2f), P(-.08f, .56f, .22f), P(0, .46f, .21f), P(.08f, .56f, .22f), P(.12f, .76f, .2f),
            P(.13f, .9f, 0)).Paint(Dark),
            Disc(.05f, .03f, .01f, 16).Move(0, .44f, .22f).Metal(Brass), Wards.Plasters(.07f).Move(.02f, .12f, .2f));
        toy.Part("doctor", "line", P(0, .1f, -.75f), coat);
        // The stem starts at the part's origin, at the doctor's neck, so a turn about it nods the
        // whole lamp. The glowing disc lies in front of the shade and the face in front of the
        // disc; with less depth the eyes and smile would sink into the light.
        var lamp = Limb(P(0, 0, 0), P(0, .34f, 0), .06f, .06f, 12).Metal(Steel)
            .Add(Disc(.46f, .16f, .06f, 44).Move(0, .74f, 0).Paint(Shade), Ringlet(.44f, .045f, 44, 8).Move(0, .74f, .08f).Metal(Brass),
            Disc(.4f, .04f, .01f, 40).Move(0, .74f, .08f).Glow("#ffeec2"),
            Eyes(.14f, .085f).Move(0, .8f, .11f), Smile(.14f, .07f, .016f).Move(0, .6f, .12f),
            Ball(.06f, 12).Size(1, .7f, .3f).Move(.27f, .66f, .1f).Mirror().Paint("#f2b38f"),
            Egg(.14f, .1f, .1f, 16).Move(0, 1.22f, 0).Paint(Dark));
        return toy.Part("lamp", "doctor", P(0, .9f, 0), lamp);
    }

    /// <summary>What has been fired at a screen, and got no farther.</summary>
    static Solid Stuck()
    {
        // A new solid is made for each call, since XRay moves one to each screen. The marks are
        // the same on both, not mirrored, and they stay inside the pane: the outermost star
        // reaches x = .38 + .085 = .465, with the edge at .52.
        var s = new Solid();
        foreach (var (x, y) in new[] { (-.34f, .66f), (-.2f, .8f), (-.1f, .6f), (.3f, -.62f), (.16f, -.74f),
            (.38f, -.8f), (-.36f, -.5f) }) s.Add(Star(.085f, .01f).Move(x, y, 0).Paint(Bone), Ball(.034f, 8).Move(x, y, .02f).Metal(Tin));
        return s;
    }

    /// <summary>
    /// A thermometer whose bulb is a red nose. "column" is what climbs in it, "1" floats on that, "2" is the seat on top, and "bucket" the ice. It
    /// stands on the ground.
    /// </summary>
    static Toy Thermometer()
    {
        var c = Cut([new(-.62f, .3f), new(.62f, .3f), new(.62f, 4), new(.42f, 4.4f), new(-.42f, 4.4f), new(-.62f, 4)], .24f, .05f, .14f)
            .Paint(Cream).Add(Box(1.7f, .34f, 1, .08f).Move(0, .17f, 0).Paint(Shade),
            Box(1.3f, .14f, .7f, .05f).Move(0, 4.42f, 0).Paint(Shade),
            Limb(P(0, 1.4f, .12f), P(0, 4.1f, .12f), .15f, .15f, 20).Gloss("#e9f3f6", .08f),
            Ringlet(.3f, .04f, 32, 8).Move(0, 1.1f, .2f).Metal(Brass), Egg(.3f, .3f, .26f, 30).Move(0, 1.1f, .24f).Gloss(Red, .12f),
            Ball(.05f, 12).Move(-.1f, 1.23f, .46f).Paint(Snow));
        // The long marks are .2 wide and shifted out by .04, the short ones .12 wide. Both
        // therefore begin at x = .3 and differ only at the outer end, .5 or .42. They climb from y
        // = 2.1 to 3.97.
        for (int i = 0; i < 12; i++) c.Add(Box(i % 3 == 0 ? .2f : .12f, .03f, .02f, .005f)
            .Move(.36f + (i % 3 == 0 ? .04f : 0), 2.1f + i * .17f, .13f).Mirror().Paint(Dark));
        foreach (int x in new[] { -1, 1 })
            c.Add(Egg(.15f, .2f, .07f, 22).Move(x * .36f, 1.6f, .15f).Paint(Snow),
                Ball(.08f, 16).Size(1, 1.2f, .5f).Move(x * .32f, 1.6f, .21f).Paint(Ink),
                Ball(.024f, 8).Move(x * .32f + .03f, 1.65f, .25f).Paint(Snow),
                Ball(.1f, 14).Size(1, .7f, .3f).Move(x * .46f, 1.12f, .13f).Paint(Cheek),
                Limb(P(x * .22f, 1.92f, .16f), P(x * .5f, 1.86f, .16f), .03f, .03f, 8).Paint(Walnut));
        foreach (int x in new[] { -1, 1 }) c.Add(Tube(.045f, .04f, 10, .6f, P(x * .6f, 2.6f, 0), P(x * .8f, 2.66f, .02f),
            P(x * .98f, 2.56f, .04f)).Metal(Brass));
        c.Add(Tube(.028f, .028f, 8, 1, P(-.26f, .66f, .14f), P(-.1f, .74f, .16f), P(.1f, .66f, .16f), P(.28f, .72f, .14f)).Paint(Ink));
        // How quick the patients are when the column is there.
        c.Add(Fittings.Pace(false).Size(.86f, .86f, 1).Move(-1.08f, 3.86f, .1f),
            Fittings.Pace(true).Size(.62f, .62f, 1).Move(-.96f, 2.42f, .1f));
        // The column is exactly one unit high and grows from its origin at y = 1.4, so its scale
        // in y is its height. At 2.7 it reaches the tube's end at 4.1. Place "1" starts at 2.4,
        // the column's top at scale 1, and has to be moved along with it. The column's front at z
        // = .285 is just before the tube's at .27, so the red is not hidden inside.
        var toy = new Toy().Part("glass", "", P(0, 0, 0), c)
            .Part("column", "glass", P(0, 1.4f, .16f), Limb(P(0, 0, 0), P(0, 1, 0), .125f, .125f, 18).Gloss(Red, .14f))
            .Part("1", "glass", P(0, 2.4f, .34f)).Part("2", "glass", P(-.26f, 4.5f, .1f));
        // The outline runs up the outside, over the rim and back down to .34, which leaves a
        // shallow hollow for the ice.
        var bucket = Lathe(24, .02f, (0, 0), (.2f, 0), (.27f, .42f), (.24f, .42f), (.22f, .34f), (0, .34f)).Metal(Tin, .25f)
            .Add(Band(.245f, .265f, .28f, .33f).Paint(Dark));
        // The angles come from each cube's own position, so the cubes lie askew but the same way
        // every time: the first, at (-.1, .4, 0), turns by -30, 32 and 0 degrees.
        foreach (var (x, y, z) in new[] { (-.1f, .4f, 0f), (.09f, .42f, .06f),
            (0, .5f, -.06f), (.02f, .4f, .13f) }) bucket.Add(Box(.16f, .15f, .15f, .03f).Turn(x * 300, y * 80, z * 200).Move(x, y,
            z).Gloss("#cdeaf5", .08f));
        // The seat's top is at 4.42 + .07 = 4.49. The bucket stands on its right half and leaves
        // the left to place "2".
        return toy.Part("bucket", "glass", P(.42f, 4.49f, .05f), bucket);
    }

    /// <summary>Three beds on wheels along a plank, with patients at "1" to "3" and lines behind them, "wind1" to "wind3", while they race. They are placed by their mattresses, and move with "beds-left" or "beds-right".</summary>
    static Toy Lane()
    {
        // The plank's top is at about y = -.42, where the wheels below touch it: their centre is
        // at -.33 and their radius .09. Change one and the beds float or sink.
        var toy = new Toy().Part("lane", "", P(0, 0, 0), Box(9, .09f, .8f, .03f).Move(0, -.47f, 0).Wood(Plank),
            Box(9, .05f, .05f, .01f).Move(0, -.41f, .38f).Paint(Plaster),
            Limb(P(1.5f, -.5f, 0), P(1.5f, -5, 0), .06f, .08f, 10).Mirror().Paint(Dark));
        for (int i = 1; i <= 3; i++)
        {
            var bed = Box(1.16f, .16f, .66f, .06f).Move(0, -.08f, 0).Felt(Sheet)
                .Add(Box(1.1f, .2f, .05f, .02f).Move(0, -.16f, .33f).Felt(i == 2 ? "#c3dde0" : Blanket),
                Box(.06f, .56f, .7f, .02f).Move(.6f, -.02f, 0).Paint(Plaster),
                Box(.06f, .4f, .7f, .02f).Move(-.6f, -.1f, 0).Paint(Plaster), Egg(.2f, .09f, .24f, 16).Move(.4f, .03f, 0).Felt(Snow));
            foreach (int x in new[] { -1, 1 }) bed.Add(Disc(.09f, .05f, .015f, 18).Move(x * .46f, -.33f, .28f).Paint(Dark),
                Disc(.035f, .06f, .01f, 12).Move(x * .46f, -.33f, .28f).Metal(Brass),
                Limb(P(x * .46f, -.32f, .26f), P(x * .46f, -.16f, .26f), .025f, .025f, 8).Metal(Steel));
            // The patient's place and the wind lines are children of their bed and travel with it.
            // The lines lie at heights -.24, 0, .24 and .48, each second one 12 percent longer,
            // and are scaled before they are moved. They trail to the left, away from the pillow,
            // so as built they suit a bed that moves right.
            toy.Part($"bed{i}", "lane", P((i - 2) * 2.2f, 0, 0), bed).Part($"{i}", $"bed{i}", P(-.08f, 0, 0))
                .Part($"wind{i}", $"bed{i}", P(0, 0, 0), Limb(P(-.72f, 0, 0), P(-1.6f, 0, 0), .04f, .01f, 8).Repeat(4, static (line, k) =>
                line.Size(k % 2 == 0 ? 1 : 1.12f, 1, 1).Move(0, k * .24f - .24f, 0)).Paint("#e5664a"));
        }
        return toy;
    }

    /// <summary>An eye chart on an easel: letters are "1" to "6", from large to small. It stands on the ground.</summary>
    static Toy Chart()
    {
        // The easel's legs end at y = -1, below the ground the chart stands on, so no gap shows
        // under them.
        var c = Box(4.6f, 2.7f, .14f, .06f).Move(0, 3.3f, 0).Paint("#fff3d6")
            .Add(Box(4.84f, .14f, .2f, .04f).Move(0, 4.7f, 0).Wood(Walnut), Box(4.84f, .14f, .2f, .04f).Move(0, 1.92f, 0).Wood(Walnut),
            Limb(P(-1.7f, 2, -.1f), P(-2.3f, -1, .1f), .07f, .07f, 10).Mirror().Wood(Oak));
        // One size for each of the six places. The loop below reads this by index, so a seventh
        // place without a seventh size would throw.
        float[] size = [.5f, .43f, .37f, .31f, .26f, .22f];
        float x = -1.78f;
        var toy = new Toy().Part("chart", "", P(0, 0, 0), c);
        for (int i = 0; i < 6; i++)
        {
            // Letters alternate between an upper and a lower row. Only their places and the lines
            // under them are made here. A line lies .1 below the letter's half height: for "1"
            // that is 3.75 - .5 - .1 = 3.15.
            float y = i % 2 == 0 ? 3.75f : 2.85f;
            toy.On("chart", Box(size[i] * 1.6f, .035f, .02f, .005f).Move(x, y - size[i] - .1f, .08f).Paint(i % 2 == 0 ? Shade : Dark));
            toy.Part($"{i + 1}", "chart", P(x, y, .14f));
            // The step shrinks with the letters, which puts them at x = -1.78, -1, -.25, .46, 1.15
            // and 1.8. The board ends at ±2.3, so a wider first step would push the last ones
            // towards its edge.
            x += .78f - i * .032f;
        }
        return toy;
    }

    /// <summary>A bear on a stool, from behind: he reads the chart, too, and covers one eye with a spoon. He sits on the ground.</summary>
    static Solid EyePatient()
    {
        const string fur = "#c79f79", coat = "#8c9aa3";
        // He faces away from the player: the tail is at z = .44, while the spoon and the hand that
        // holds it are at -.42. Only the coat is flattened to .8 in depth, since Size comes before
        // the rest is added. The dark band's radius of .475 is just more than the head's .46, so
        // it shows as a strap around it.
        return Lathe(24, .03f, (0, .62f), (.5f, .62f), (.56f, .95f), (.4f, 1.5f), (0, 1.56f)).Size(1, 1, .8f).Felt(coat)
            .Add(Ball(.46f, 26).Move(0, 1.95f, 0).Felt(fur), Egg(.17f, .17f, .08f, 18).Move(.36f, 2.32f, 0).Mirror().Felt(fur),
            Ball(.1f, 12).Move(0, .84f, .44f).Felt(fur),
            Tube(.13f, .1f, 12, .6f, P(-.4f, 1.35f, 0), P(-.68f, 1.5f, -.16f), P(-.5f, 1.9f, -.42f)).Felt(coat),
            Limb(P(-.5f, 1.86f, -.42f), P(-.86f, 1.62f, -.42f), .035f, .035f, 8).Metal(Tin), Tube(.13f, .1f, 12, .6f, P(.4f, 1.35f, 0),
            P(.6f, 1, .02f), P(.42f, .8f, -.2f)).Felt(coat),
            Band(.42f, .475f, 1.98f, 2.03f).Gloss(Ink, .3f),
            Lathe(24, .03f, (0, .5f), (.48f, .5f), (.5f, .62f), (0, .64f)).Gloss("#c9573f", .3f),
            Limb(P(.3f, 0, .2f), P(.2f, .52f, .12f), .04f, .04f, 8).Mirror().Metal(Tin),
            Limb(P(.3f, 0, -.2f), P(.2f, .52f, -.12f), .04f, .04f, 8).Mirror().Metal(Tin),
            Wards.Plasters(.12f).Move(.1f, 2.2f, .4f));
    }

    /// <summary>Spectacles as wide as a shop window; they look at the player, and blink with "lid1" and "lid2". Things stand on their rim, "1" to "5". They are placed by their middle.</summary>
    static Toy Spectacles()
    {
        // The bridge ends at x = ±.26, where it meets the rims, which are centred at ±1.14 with a
        // radius of .9. The plank rests just above the rims, with its top at 1.085, and the five
        // places stand on that.
        var toy = new Toy().Part("frame", "", P(0, 0, 0), Tube(.09f, .09f, 12, 1, P(-.26f, .1f, 0), P(-.1f, .24f, .03f),
            P(.1f, .24f, .03f), P(.26f, .1f, 0)).Gloss("#8a4a6a", .2f), Box(4.5f, .07f, .5f, .02f).Move(0, 1.05f, 0).Wood(Plank));
        foreach (int side in new[] { -1, 1 })
        {
            toy.On("frame", Ringlet(.9f, .1f, 56, 12).Move(side * 1.14f, 0, 0).Gloss("#8a4a6a", .2f),
                Disc(.86f, .04f, .01f, 52).Move(side * 1.14f, 0, -.04f).Gloss("#dcecf0", .1f),
                Egg(.52f, .62f, .14f, 36).Move(side * 1.14f, 0, .02f).Paint(Snow),
                Limb(P(side * 1.7f, -.7f, -.1f), P(side * 1.9f, -5, -.2f), .08f, .08f, 10).Paint(Dark));
            // The side picks the name, so "iris1" and "lid1" are on the left as the player sees
            // them. The iris sits .04 nearer the nose than the eye's centre, and is a part of its
            // own so that it can move over the white. The lid is built shut, an egg larger than
            // the white, so the eye looks open only while the lid is hidden, moved or scaled away.
            toy.Part(side < 0 ? "iris1" : "iris2", "frame", P(side * 1.1f, -.02f, .15f),
                Ball(.3f, 26).Size(1, 1.1f, .28f).Paint("#4d8ea0"), Ball(.17f, 20).Size(1, 1.1f, .3f).Move(0, 0, .06f).Paint(Ink),
                Ball(.06f, 12).Move(.08f, .1f, .09f).Paint(Snow))
                .Part(side < 0 ? "lid1" : "lid2", "frame", P(side * 1.14f, 0, .04f), Egg(.6f, .7f, .24f, 34).Paint("#e6c7a6"),
                Tube(.025f, .025f, 8, 1, P(-.4f, -.2f, .2f), P(0, -.32f, .235f), P(.4f, -.2f, .2f)).Paint(Walnut));
        }
        foreach (var (i, x) in new[] { -1.9f, -.95f, 0, .95f, 1.9f }.Index()) toy.Part($"{i + 1}", "frame", P(x, 1.09f, 0));
        return toy;
    }
}
