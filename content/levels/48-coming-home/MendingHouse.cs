/*
 * Builds a doll's house, a pair of hands and four small props, and moves the hands. Models ties
 * each name to the method that builds it, and Movements ties Hands to the poses of Mends and
 * Gives. Hands is a tree of named parts, so that a pose can move them singly, and the poses find
 * them by name: the names must be spelled alike in all three methods. House fills its rooms from
 * Patched, and Hands is put together from Sleeve, Palm, Fingers, Strip and Torn.
 */
using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Level 472: a doll's house full of patched toys, and two hands that give back what was shot.</summary>
public sealed class MendingHouse : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("mending-house", Kind.Thing, House) { Finest = .5f, Look = Look.Night },
        new("mending-hands", Kind.Hanging, Hands) { Finest = .7f },
        new("butterfly-plaster", Kind.Hanging, static () => Wards.Plasters(.075f)) { Finest = .5f },
        new("evening-floor", Kind.Hanging, Floor) { Finest = .55f },
        new("robot-lamp", Kind.Hanging, Lantern) { Finest = .55f },
        new("robot-glue", Kind.Hanging, Glue) { Finest = .55f },
    ];

    /// <summary>
    /// The lengths 4.8 and 2.2 come again as the last keys in Mends and Gives, so change them
    /// together. The mark at 2.19 lies just before the end of its movement.
    /// </summary>
    public override IEnumerable<Movement> Movements =>
    [
        new("mending-hands/mends", Hands, 4.8f, true, static (_, t) => Mends(t)),
        new("mending-hands/gives", Hands, 2.2f, false, static (_, t) => Gives(t)) { Marks = [new(2.19f, "Play")] },
    ];

    // ---------------------------------------------------------------- the house

    const string Wall = "#a8788a", Trim = "#ead9bd", Roof = "#5d5577";

    /// <summary>
    /// A doll's house without its front, 4.7 wide and 5 high, on the ground. The large window in its middle has a sill at 1.75, and is 1.8 wide.
    /// </summary>
    static Toy House()
    {
        // Boxes are placed by their middles: the base is .24 high, moved up by .12, and so stands
        // on the ground. The inner walls at .98 to either side are .1 thick and leave 1.86 between
        // them, which is the width of the lit pane further down.
        var s = Box(4.7f, .24f, 1, .03f).Move(0, .12f, 0).Wood(Walnut).Add(Box(4.6f, 3.3f, .08f, .02f).Move(0, 1.8f, -.44f).Paint(Wall),
            Box(.1f, 3.3f, .9f, .02f).Move(2.28f, 1.8f, 0).Mirror().Paint(Wall),
            Box(.1f, 3.2f, .84f, .02f).Move(.98f, 1.8f, 0).Mirror().Paint(Wall),
            Box(4.64f, .08f, .94f, .02f).Move(0, 3.42f, 0).Paint(Trim),
            Box(1.32f, .07f, .88f, .02f).Move(1.62f, 1.72f, 0).Mirror().Paint(Trim),
            Box(1.9f, 1.46f, .1f, .02f).Move(0, .96f, .38f).Paint(Wall));
        // the roof, with a lit attic and a chimney
        s.Add(Cut([new(-2.55f, 0), new(2.55f, 0), new(1.2f, 1.36f), new(-1.2f, 1.36f)], .9f, .04f, .04f).Move(0, 3.46f, -.02f).Paint(Roof),
            Box(.36f, .7f, .36f, .02f).Move(1.2f, 4.95f, -.1f).Paint(Wall), Box(.44f, .09f, .44f, .02f).Move(1.2f, 5.3f, -.1f).Paint(Trim),
            Cut([new(-.42f, 0), new(.42f, 0), new(.42f, .45f), new(0, .82f), new(-.42f, .45f)], .14f, .02f, .02f).Move(0, 3.66f, .42f)
            .Paint(Trim), Cut([new(-.32f, .06f), new(.32f, .06f), new(.32f, .42f), new(0, .7f), new(-.32f, .42f)], .16f, .01f, .02f)
            .Move(0, 3.66f, .425f).Paint("#3c3a58"));
        // Each row has two tiles fewer than the one below and starts one step further in, so it
        // stays centred: row 0 reaches from -2.1 to 2.1, row 3 from -1.05 to 1.05. Because i + row
        // grows with the column, the brighter colour falls on the same columns in all rows.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 13 - row * 2; i++) s.Add(Cut([new(-.16f, 0), new(.16f, 0), new(.16f, -.2f),
                new(0, -.27f), new(-.16f, -.2f)], .03f, .008f).Move((i - 6 + row) * .35f, 3.76f + row * .3f, .45f).Paint((i
                + row) % 3 == 0 ? "#6b6288" : "#645b80"));
        // the door below the window, with his boots before it
        s.Add(Box(.72f, 1.22f, .05f, .02f).Move(0, .86f, .44f).Paint("#4f6f78"),
            Box(.84f, .08f, .1f, .02f).Move(0, 1.5f, .45f).Paint(Trim), Ball(.035f, 10).Move(.25f, .86f, .49f).Metal(Brass),
            Disc(.12f, .02f, .006f, 20).Move(0, 1.2f, .475f).Glow("#ffd98f"));
        // The profile of the leg runs up the outside and down again inside to .05, which leaves
        // the boot open at the top.
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.06f, .05f, .11f, 12).Move(.62f + x * .08f, .3f, .52f).Gloss("#7b5136", .5f),
            Lathe(12, .01f, (0, 0), (.055f, 0), (.05f, .16f), (.03f, .16f), (.03f, .05f), (0, .05f)).Move(.62f + x * .08f, .28f, .46f)
            .Gloss("#7b5136", .5f));
        // the bright window with its sill and shutters
        s.Add(Box(1.86f, 1.56f, .05f, .01f).Move(0, 2.56f, -.36f).Glow("#b9723a"),
            Box(3.7f, .09f, .46f, .02f).Move(0, 1.75f, .64f).Wood(Oak), Box(1.96f, .1f, .2f, .02f).Move(0, 3.32f, .4f).Paint(Trim),
            Box(.1f, 1.56f, .14f, .02f).Move(.95f, 2.56f, .42f).Mirror().Paint(Trim));
        // The cloth is drawn from 0 to .4, and Size(-x, 1, 1) flips it on the right, so both
        // pieces reach inwards from .9 to .5. The limb of the same pass is a strut below the sill.
        foreach (int x in new[] { -1, 1 }) s.Add(Cut([new(0, 0), new(.4f, 0), new(.16f, -.6f),
            new(.04f, -1.1f), new(0, -1.1f)], .03f, .01f, .05f).Size(-x, 1, 1).Move(x * .9f, 3.26f, .34f).Felt("#c96f5e", .6f), Limb(P(x
            * 1.5f, 1.7f, .6f), P(x * 1.5f, 1.3f, .42f), .04f, .04f, 8).Wood(Oak));
        // four rooms, each with somebody who was shot once
        foreach (int x in new[] { -1, 1 })
            for (int floor = 0; floor < 2; floor++)
            {
                // The floors begin at .26 and 1.76, just above the base (top at .24) and the shelf
                // between the storeys (top at 1.755).
                float y = .26f + floor * 1.5f;
                // The number for Patched counts from left to right and then upwards: 0 and 1
                // below, 2 and 3 above. The boards are .04 thick, so whoever lives there is lifted
                // by y + .04 to stand on them.
                s.Add(Box(1.2f, 1.4f, .03f, .01f).Move(x * 1.62f, y + .7f, -.38f).Paint(floor == 0 ? "#a5795a" : "#b98a63"),
                    Box(1.2f, .04f, .8f, .01f).Move(x * 1.62f, y + .02f, 0).Wood(Plank),
                    Patched(floor * 2 + (x + 1) / 2).Move(x * 1.62f, y + .04f, .08f));
            }
        return s;
    }

    /// <summary>Somebody who was broken once, and wears his plasters with pride. About .9 high.</summary>
    static Solid Patched(int who)
    {
        const string seam = "#fff3d8";
        // Each figure is built upwards from about y = 0 with its front towards +z, as House
        // expects. The plasters have a z of their own, close to the surface there, so they must be
        // moved when a body changes its size.
        switch (who)
        {
            case 0:
                return Egg(.24f, .27f, .2f, 22).Move(0, .27f, 0).Felt("#a87f58")
                    .Add(Egg(.21f, .19f, .18f, 22).Move(0, .66f, .02f).Felt("#a87f58"),
                    Ball(.08f, 14).Move(.17f, .82f, 0).Mirror().Felt("#a87f58"),
                    Egg(.09f, .07f, .06f, 14).Move(0, .61f, .18f).Felt("#dcc09a"), Eyes(.07f, .042f).Move(0, .71f, .17f),
                    Wards.Plasters(.1f).Move(-.09f, .32f, .21f), Wards.Plasters(.06f).Move(.13f, .79f, .14f));
            // Both seams pass through (-.06, .32, .29), so they look like one crack that branches.
            // They lie slightly outside the body, which is about .28 in radius at that height;
            // further in they would vanish.
            case 1:
                return Lathe(24, .02f, (0, 0), (.15f, 0), (.29f, .26f), (.26f, .44f), (.11f, .64f), (.17f, .8f), (.1f, .8f), (0, .6f))
                    .Gloss("#6f8fa8", .3f).Add(Tube(.013f, .013f, 5, 1, P(-.2f, .2f, .2f),
                    P(-.06f, .32f, .29f), P(-.1f, .46f, .25f)).Paint(seam), Tube(.013f, .013f, 5, 1, P(-.06f, .32f, .29f),
                    P(.1f, .26f, .28f), P(.2f, .4f, .2f)).Paint(seam), Wards.Plasters(.09f).Move(.08f, .18f, .26f));
            // It is seen from the side, with head and beak towards -x, so it has one eye, on the
            // side that faces the front.
            case 2:
                return Egg(.3f, .2f, .2f, 22).Move(0, .22f, 0).Gloss("#d8ab52", .3f)
                    .Add(Ball(.16f, 18).Move(-.17f, .52f, .02f).Gloss("#d8ab52", .3f),
                    Egg(.1f, .035f, .07f, 12).Move(-.33f, .49f, .07f).Gloss("#c9744a", .3f),
                    Ball(.022f, 8).Move(-.2f, .57f, .165f).Paint(Ink),
                    Limb(P(.12f, .2f, .18f), P(.3f, .34f, .14f), .05f, .03f, 10).Gloss("#c9974a", .3f),
                    Wards.Plasters(.09f).Move(-.02f, .24f, .2f));
            // House asks for this one with 3, and any other number ends here too.
            default:
                return Box(.36f, .38f, .26f, .04f).Move(0, .28f, 0).Metal("#8f8e9c", .35f)
                    .Add(Box(.3f, .24f, .24f, .04f).Move(0, .62f, 0).Metal("#8f8e9c", .35f),
                    Ball(.03f, 10).Move(.07f, .64f, .12f).Mirror().Glow("#ffe08a"),
                    Limb(P(.19f, .38f, 0), P(.3f, .12f, .06f), .04f, .04f, 8).Metal(Steel),
                    Limb(P(0, .74f, 0), P(.05f, .9f, 0), .012f, .012f, 6).Metal(Steel), Wards.Plasters(.085f).Move(-.06f, .3f, .14f));
        }
    }

    // ---------------------------------------------------------------- the hands

    /// <summary>
    /// Two old hands in the sleeves of a coat that everybody knows, 1.6 wide. They hold whoever is at "palm", and a brush with glue. They are placed by the sill below them.
    /// </summary>
    static Toy Hands()
    {
        // The sill is the root and has no shape of its own at first. Hands and palm hang from it,
        // and the fingers hang from their hand, so they follow it without being moved themselves.
        var toy = new Toy().Part("sill", "", P(0, 0, 0));
        foreach (int x in new[] { -1, 1 })
        {
            // The side is -1 for left and 1 for right, here and in Gives. In the builders, -x
            // therefore points towards the other hand.
            string name = x < 0 ? "left" : "right";
            toy.Part(name, "sill", P(x * .62f, .16f, -.1f), Sleeve(x), Palm(x))
                .Part(name + "-fingers", name, P(-x * .26f, .2f, .46f), Fingers(x));
        }
        // A plaster, held by one end, and on the sill what is still in pieces.
        toy.On("right", Strip().Size(2.2f).Turn(0, 0, 24).Move(-.2f, .56f, .62f));
        // The torn wing belongs to the sill, which no pose moves, so it stays where it is, while
        // the plaster goes along with the right hand.
        toy.On("sill", Torn("#e5664a").Size(1.35f).Turn(0, 0, -10).Move(0, .2f, .72f));
        // The palm hangs from the sill and not from a hand, so a pose that lifts the hands leaves
        // it behind unless it moves the palm as well.
        return toy.Part("palm", "sill", P(0, .62f, .42f));
    }

    /// <summary>A plaster, .5 long.</summary>
    static Solid Strip() => Box(.26f, .13f, .02f, .01f).Move(0, 0, 0).Paint("#f0c79a")
        .Add(Box(.1f, .1f, .026f, .006f).Paint("#fff6e6"), Disc(.065f, .02f, .006f, 16).Move(.13f, 0, 0).Mirror().Paint("#f0c79a"));

    /// <summary>A butterfly's wing in two pieces, .5 wide, with a jagged edge between them.</summary>
    static Solid Torn(string colour) => Cut([new(-.3f, -.12f), new(-.02f, -.17f), new(.03f, -.06f), new(-.04f, .02f), new(.02f, .1f),
        new(-.04f, .2f), new(-.28f, .16f)], .03f, .01f).Add(Cut([new(.06f, -.18f), new(.26f, -.12f), new(.3f, .1f), new(.1f, .2f),
            new(.14f, .1f),
        new(.08f, .02f), new(.15f, -.06f)], .03f, .01f).Turn(0, 0, -18).Move(.07f, -.02f, 0)).Paint(colour)
        .Add(Disc(.06f, .036f, .01f, 16).Move(-.16f, .03f, 0).Paint(Sun));

    /// <summary>
    /// Sleeve, fold and cuff each begin inside the one before: the cloth ends at z = .2, the fold
    /// runs from .1 to .24, and the cream cuff from .2 to .3. Without this overlap there would be
    /// gaps at the wrist.
    /// </summary>
    static Solid Sleeve(int x) => Tube(.22f, .175f, 18, .4f, P(x * .1f, -.06f, -.62f), P(x * .12f, -.04f, -.2f), P(x * .04f, .04f, .2f))
        .Felt(Toymaker.Cloth, .7f)
        .Add(Tube(.2f, .195f, 18, .3f, P(x * .06f, .02f, .1f), P(x * .01f, .07f, .24f)).Felt(Toymaker.Fold, .7f),
        Egg(.035f, .03f, .02f, 10).Move(x * .14f, .13f, 0).Paint(Teal), Egg(.03f, .026f, .02f, 10).Move(x * .02f, .15f, .02f).Paint(Sun),
        Tube(.16f, .15f, 14, .3f, P(x * .01f, .07f, .2f), P(-x * .03f, .1f, .3f)).Paint(Cream));

    static Solid Palm(int x)
    {
        var s = Egg(.2f, .15f, .17f, 24).Turn(0, 0, x * 14).Move(-x * .12f, .16f, .42f).Gloss(Toymaker.Skin, .45f)
            .Add(Tube(.062f, .05f, 12, 1, P(-x * .08f, .25f, .46f), P(-x * .17f, .37f, .5f),
            P(-x * .28f, .42f, .5f)).Gloss(Toymaker.Skin, .45f), Egg(.034f, .02f, .03f, 10).Turn(0, 0, x * 20).Move(-x * .285f, .45f,
            .525f).Gloss("#f9dcc6", .3f));
        // The creases lie at z = .585, right at the front of the palm, which reaches .42 + .17 =
        // .59.
        for (int i = 0; i < 3; i++) s.Add(Tube(.009f, .009f, 5, 1, P(-x * (.02f + .06f * i), .1f, .585f),
            P(-x * (.05f + .06f * i), .2f, .588f)).Paint(Toymaker.Crease));
        return s;
    }

    /// <summary>Four fingers that bend towards the other hand, below what lies in both.</summary>
    static Solid Fingers(int x)
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++)
        {
            // The first and the last finger are shorter: their nails sit at .265 * .85 = .225,
            // those of the middle two at .265. With the hand at .62 and the fingers .26 further
            // in, the middle nails end up .095 from the centre, so the two hands nearly meet.
            float y = -.11f + .055f * i, z = .1f - .05f * i, far = i is 0 or 3 ? .85f : 1;
            // Each finger dips by .02 and then rises to .03 above its root, which makes a hollow
            // for whatever lies in it.
            s.Add(Tube(.056f, .044f, 12, 1, P(x * .06f, y, z), P(-x * .1f * far, y - .02f, z + .03f),
                P(-x * .24f * far, y + .03f, z + .02f)).Gloss(Toymaker.Skin, .45f), Egg(.022f, .03f, .02f, 8).Move(-x * .265f * far,
                y + .05f, z + .04f).Gloss("#f9dcc6", .3f));
        }
        return s;
    }

    /// <summary>He dabs some glue on, and looks at it from both sides.</summary>
    static Pose Mends(float t)
    {
        // The keys are pairs of time and value: two dabs, at .5 and 1.1 seconds, with a
        // half-lifted brush between them, then rest from 1.5 on. The tilt is one full sine wave,
        // so both are back at 0 after 4.8 seconds and the movement can start again without a jump.
        float dab = Keys(t, 0, 0, .5f, 1, .8f, .4f, 1.1f, 1, 1.5f, 0, 4.8f, 0), tilt = Sin(t / 4.8f * Tau);
        // Left hand and palm rise by the same .012 * tilt, so the thing that is held stays in the
        // hand. The palm also turns by up to 8 degrees each way.
        return new Pose().Shift("right", -.05f * dab, .04f * dab + .01f * tilt, 0).Turn("right", -9 * dab, 0, 7 * dab)
            .Turn("left", 3 * tilt, 0, -3 * tilt).Shift("left", 0, .012f * tilt, 0).Shift("palm", 0, .012f * tilt, 0)
            .Turn("palm", 8 * tilt);
    }

    /// <summary>Both hands rise and open: off it goes.</summary>
    static Pose Gives(float t)
    {
        // Open within .3 seconds, held until 1.3, and closed again at 2.2, so the hands end in the
        // pose they began with.
        float open = Keys(t, 0, 0, .3f, 1, 1.3f, 1, 2.2f, 0);
        var pose = new Pose();
        foreach (int x in new[] { -1, 1 })
        {
            string name = x < 0 ? "left" : "right";
            // The factor x sends the hands apart: at full opening the right one goes from .62 to
            // .78. The fingers turn on top of the turn of their hand. The palm is not moved here.
            pose.Shift(name, x * .16f * open, .3f * open, .14f * open).Turn(name, x * 24 * open, -16 * open, -x * 26 * open)
                .Turn(name + "-fingers", -x * 20 * open, -24 * open, -x * 30 * open);
        }
        return pose;
    }

    // ---------------------------------------------------------------- who helps

    /// <summary>A dance floor before the door, 1.8 wide, with a worn rug. It is placed by its top.</summary>
    static Toy Floor()
    {
        // The rug lies around y = 0, so somebody placed at that height stands on it. Its inner
        // piece ends at .007 and the outer one at .005; the small step keeps the two surfaces from
        // coinciding.
        var s = Box(1.8f, .08f, .7f, .02f).Move(0, -.05f, 0).Wood(Oak)
            .Add(Box(1.56f, .02f, .56f, .008f).Move(0, -.005f, 0).Felt("#7f87a8", .7f),
            Box(1.3f, .022f, .4f, .008f).Move(0, -.004f, 0).Felt("#a9a3bf", .7f),
            Limb(P(.78f, -.08f, .2f), P(.78f, -3, .2f), .06f, .06f, 8).Mirror().Wood(Walnut),
            Box(1.84f, .14f, .05f, .015f).Move(0, -.12f, .35f).Wood(Walnut));
        for (int i = 0; i < 13; i++) s.Add(Box(.03f, .06f, .012f, .004f).Move(-.72f + i * .12f, -.05f, .375f).Felt("#a9a3bf", .7f));
        return s;
    }

    /// <summary>
    /// The ring is at the origin and everything else hangs below it, so the lamp is placed by its
    /// ring. Size comes last and takes in all pieces: the bottom at -.34 ends up at -.578.
    /// </summary>
    static Toy Lantern() => Lathe(16, .01f, (0, -.34f), (.09f, -.34f), (.09f, -.31f), (0, -.31f)).Metal(Brass)
        .Add(Egg(.075f, .1f, .075f, 16).Move(0, -.21f, 0).Glow(Lamp),
        Lathe(16, .01f, (0, -.12f), (.1f, -.12f), (.03f, -.04f), (0, -.04f)).Metal(Brass),
        Ringlet(.04f, .01f, 14, 5).Metal(Brass)).Size(1.7f);

    /// <summary>
    /// The label is a band with an outer radius of .104, a little more than the jar has, or it
    /// would be hidden inside.
    /// </summary>
    static Toy Glue() => Lathe(18, .01f, (0, -.24f), (.095f, -.24f), (.1f, -.05f), (0, -.05f)).Paint(Cream)
        .Add(Band(.09f, .104f, -.18f, -.11f).Paint("#c9974a"), Limb(P(.02f, -.08f, 0), P(.08f, .14f, 0), .016f, .014f, 6).Wood(Oak))
        .Size(1.7f);
}
