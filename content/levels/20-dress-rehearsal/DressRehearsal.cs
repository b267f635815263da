/*
 * Builds five models in code from simple solids such as boxes, eggs, tubes and cut outlines, and
 * hands them to the game as a list of named builders. The larger builders first gather the fixed
 * shapes in one solid, then make a toy whose named parts each have a parent and a pivot given
 * relative to it. Here a part is added only after its parent, and the root has an empty parent
 * name. Parts without a solid are bare anchors. Nothing is shared between builders but the helpers
 * they call, so numbers that must agree, such as a seat and its anchor, are kept in step by hand.
 */
namespace Models;

/// <summary>Levels 191, 192 and 199: what is carried, worn and thrown in the parade on the meadow.</summary>
public sealed class DressRehearsal : Chapter
{
    /// <summary>
    /// A new list is made on each read, and it holds the builders as delegates, so reading it
    /// builds no geometry. The open pose of the drum major names the part "hat" and shifts it 1.6
    /// up and .4 back; renaming that part in DrumMajor means changing it here too.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("parade-banner", Kind.Hanging, Banner),
        new("cloth-horse", Kind.Hanging, Horse),
        new("drum-major", Kind.Thing, DrumMajor) { Open = static _ => new Pose().Shift("hat", 0, 1.6f, -.4f) },
        new("shield-sign", Kind.Thing,
            () => Placards.Held(.95f, (Placards.Melon().Put(Placards.Sight(), 0, 0, 1.15f).Put(Placards.Cross(), .28f, -.26f, .7f), 1.05f),
            (Placards.Arrow(), .7f), (Placards.Hive().Put(Bees(), 0, 0), 1.1f))) { Finest = .56f },
        new("parade-flag", Kind.Hanging, () => Flag()),
    ];

    /// <summary>On a board: who comes out of a hive.</summary>
    static Solid Bees()
    {
        // Each of the five positions gets three small discs set around it: dark .02 to the left,
        // yellow .03 to the right, blue .06 above. Only the pair in the array has to change to
        // move a whole group.
        var s = new Solid();
        foreach (var (x, y) in new[] { (-.44f, .34f), (.44f, .3f), (-.46f, -.12f),
            (.46f, -.14f), (.3f, .48f) }) s.Add(Disc(.05f, .05f, .005f, 14).Move(x - .02f, y, 0).Paint(Ink), Disc(.05f, .04f, .005f,
            14).Move(x + .03f, y, 0).Paint(Sun), Disc(.035f, .04f, .005f, 12).Move(x, y + .06f, 0).Paint(Sky));
        return s;
    }

    // ---------------------------------------------------------------- the banner

    /// <summary>
    /// The banner of the parade, whose sun winks, between two stools for friends, "left" and "right". Something marches along
    /// its foot at "march". It is placed by its middle.
    /// </summary>
    static Toy Banner()
    {
        // All heights hang on these four. The cloth is 2 * 2.05 = 4.1 wide and 1.08 + 1.04 = 2.12
        // high, with its middle at y = .02, which is why the sun and its rays are raised by .02 as
        // well.
        const float half = 2.05f, top = 1.08f, low = -1.04f, foot = -2.04f;
        const string cloth = "#f0e3c6", gold = "#ecbf62", drum = "#d8cfb6";
        var s = Box(2 * half, top - low, .04f, .012f).Move(0, (top + low) / 2, 0).Felt(cloth, .4f);
        // The blue panel is .12 smaller than the cloth both ways, which leaves a border of .06 all
        // round. The hills are drawn for one half only and run to x = .02, so the mirrored halves
        // overlap in the middle instead of leaving a seam.
        s.Add(Box(2 * half - .12f, top - low - .12f, .012f, .004f).Move(0, (top + low) / 2, .022f).Felt("#7f97b4", .3f),
            Cut([new(-half + .05f, low + .07f), new(.02f, low + .07f), new(.02f, -.62f), new(-.5f, -.5f), new(-1.1f, -.66f),
            new(-1.6f, -.44f), new(-half + .05f, -.56f)], .014f, .003f).Move(0, 0, .03f).Mirror().Felt("#a9c391", .3f),
            Lathe(48, .02f, (0, 0), (.56f, 0), (.5f, .05f), (0, .07f)).Turn(0, 90).Move(0, .02f, .03f).Felt(gold, .3f));
        for (int i = 0; i < 8; i++)
        {
            // Starting at 22.5 degrees puts no ray straight up or sideways. Tips lie on an ellipse
            // of 1.3 by .78: the first is at (.50, .72) before the centre is added.
            float a = (i * 45 + 22.5f) * Angles.Degree;
            var (tip, way) = (new Vector2(1.3f * MathF.Sin(a), .78f * MathF.Cos(a)),
                Vector2.Normalize(new(1.3f * MathF.Sin(a), .78f * MathF.Cos(a))));
            // This is the ray's direction turned by a quarter and cut to .14, so a ray is .28 wide
            // at its base. The base begins .62 from the centre, .06 outside the sun's disc of .56.
            var aside = new Vector2(-way.Y, way.X) * .14f;
            Vector2 near = way * .62f, centre = new(0, .02f);
            s.Add(Cut([near + aside + centre, tip + centre, near - aside + centre], .03f, .008f).Move(0, 0, .035f).Felt(gold, .3f));
        }
        // Eyes and pupils are mirrored, but the two glints are placed singly: each sits .02 to the
        // right of its pupil, at -.17 and .21. Mirroring them would make the light come from two
        // sides.
        s.Add(Tube(.02f, .02f, 8, 1, P(-.25f, -.1f, .08f), P(-.14f, -.2f, .095f), P(0, -.23f, .1f),
            P(.14f, -.2f, .095f), P(.25f, -.1f, .08f)).Paint(Ink), Egg(.08f, .055f, .02f, 14).Move(-.37f, -.06f,
            .08f).Mirror().Paint("#e79b80"),
            Egg(.1f, .12f, .04f, 20).Move(-.2f, .12f, .09f).Mirror().Paint(Snow),
            Egg(.055f, .07f, .02f, 14).Move(-.19f, .11f, .122f).Mirror().Paint(Ink), Ball(.018f, 8).Move(-.17f, .14f, .142f).Paint(Snow),
            Ball(.018f, 8).Move(.21f, .14f, .142f).Paint(Snow));
        // Friends hold its corners.
        s.Add(Cut([new(0, 0), new(-.5f, 0), new(.14f, -.3f)], .03f, .008f).Move(half - .02f, low + .02f, .03f).Mirror().Felt(cloth, .4f));
        // Hem, poles, and a row of little flags above.
        s.Add(Limb(P(-half - .1f, low - .03f, .02f), P(half + .1f, low - .03f, .02f), .035f, .035f, 10).Wood(Oak),
            Limb(P(-half - .1f, top + .03f, 0), P(half + .1f, top + .03f, 0), .035f, .035f, 10).Wood(Oak));
        // Nineteen flags at .215 reach x = 1.935, just inside the cloth's edge at 2.05. The colour
        // test compares with 0 because an odd negative number gives -1 in C#, so the alternation
        // holds on both sides of the middle.
        for (int i = -9; i <= 9; i++) s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(0, -.16f)], .014f, .004f).Move(i * .215f, top, .035f)
            .Felt(i % 2 == 0 ? Shade : Pale));
        foreach (int x in new[] { -1, 1 })
        {
            // The poles stand .08 outside the cloth, and the two crossbars end .02 beyond their
            // centre lines, inside the wood.
            s.Add(Limb(P(x * (half + .08f), foot, 0), P(x * (half + .08f), top + .3f, 0), .05f, .04f, 10).Paint(Dark),
                Ball(.085f, 14).Move(x * (half + .08f), top + .34f, 0).Metal(Brass));
            for (int i = 0; i < 6; i++) s.Add(Band(.03f, .053f, 0, .1f).Move(x * (half + .08f), foot + .3f + i * .5f, 0).Paint(Cream));
            // The outline's x values are multiplied by the side as well as the position, so both
            // pennants stream away from the banner.
            s.Add(Cut([new(0, 0), new(x * .3f, -.02f), new(x * .22f, -.09f), new(x * .3f, -.17f), new(0, -.14f)], .014f, .004f)
                .Move(x * (half + .1f), top + .26f, 0).Felt(Shade));
        }
        // Stools of old drums, and the plank between them.
        foreach (int x in new[] { -1, 1 })
            for (int i = -1; i < 4; i++)
            {
                // Drums are stacked downwards and grow wider: the top one (i = -1) ends at foot +
                // .5 = -1.54 with radius .39, the lowest (i = 3) at -3.54 with .51. The anchors
                // "left" and "right" use the same foot + .5, so the seats and the friends on them
                // must be moved together.
                float y = foot - .5f * i, r = .42f + .03f * i;
                s.Add(Lathe(26, .015f, (0, y - .46f), (r, y - .46f), (r, y), (0, y)).Move(x * 1.86f, 0, 0).Paint(i % 2 == 0 ? Pale : drum),
                    Band(r - .01f, r + .02f, y - .07f, y).Move(x * 1.86f, 0, 0).Wood(Oak),
                    Band(r - .01f, r + .02f, y - .46f, y - .39f).Move(x * 1.86f, 0, 0).Wood(Oak));
                // Cords are laced only across the front, from -52 to 52 degrees. The turn must
                // come before the move, while the drum's axis still runs through the origin.
                for (int k = -2; k <= 2; k++) s.Add(Limb(P(-.06f, y - .39f, r), P(0, y - .07f, r), .01f, .01f, 5)
                    .Add(Limb(P(.06f, y - .39f, r), P(0, y - .07f, r), .01f, .01f, 5)).Turn(k * 26).Move(x * 1.86f, 0, 0).Paint(Cream));
            }
        // The plank's upper face is at foot - .065, and "march" is set at foot - .06 to walk just
        // on top of it. Its ends at x = 1.55 reach into the drums, whose sides there begin at
        // 1.44.
        s.Add(Box(3.1f, .07f, .5f, .02f).Move(0, foot - .1f, .06f).Wood(Plank),
            Box(3.1f, .1f, .04f, .015f).Move(0, foot - .12f, .32f).Paint(Shade));
        // The lid's pivot is at the upper edge of the left eye, and its egg hangs .13 lower, so
        // its centre falls on the eye's own at y = .12. Scaling or turning the part therefore
        // works from the top of the eye.
        var toy = new Toy().Part("banner", "", P(0, 0, 0), s)
            .Part("lid", "banner", P(-.2f, .25f, .1f), Egg(.115f, .135f, .05f, 18).Move(0, -.13f, 0).Felt("#e2b255", .3f),
            Limb(P(-.09f, -.22f, .035f), P(.09f, -.22f, .035f), .012f, .012f, 6).Paint(Walnut))
            .Part("left", "banner", P(-1.84f, foot + .5f, .1f)).Part("right", "banner", P(1.84f, foot + .5f, .1f));
        // The painter hangs at the edge, and looks at what he has done.
        toy.Part("painter", "banner", P(1.8f, .12f, .12f), Troupe.Mouse("#b9a9a0", Shade).Size(.8f),
            Limb(P(-.12f, .02f, 0), P(-.03f, .92f, -.1f), .009f, .009f, 5).Mirror().Paint(Dark), Box(.3f, .03f, .18f, .01f).Wood(Oak));
        // What marches carries a banner like a stamp.
        return toy.Part("march", "banner", P(-1, foot - .06f, .16f),
            Limb(P(-.24f, 0, -.06f), P(-.24f, .74f, -.06f), .014f, .014f, 6).Mirror().Wood(Oak),
            Box(.5f, .2f, .02f, .006f).Move(0, .64f, -.06f).Felt(Cream),
            Ball(.06f, 12).Size(1, 1, .3f).Move(0, .64f, -.045f).Felt(gold));
    }

    // ---------------------------------------------------------------- the horse

    /// <summary>
    /// A very long cloth horse on a platform. One friend looks out of its "mouth", one out of its "rear", and its boots don't agree. It is
    /// placed by the rail on its back.
    /// </summary>
    static Toy Horse()
    {
        const string coat = "#d8bb93", patch = "#a8bfc6", mane = "#8a5c4c", dark = "#4a3438", floor = "#d8cfb6";
        // The platform's upper face: its board is .12 thick and centred .06 below this. The boots
        // have their pivots at this height, and the legs are measured up from it.
        const float deck = -1.95f;
        // Fifteen rings run from x = -1.55 to 1.9, as i / 14 gives both 0 and 1. The centre line
        // sags by .05 in the middle, and the cosine makes the half height swell between .44 and
        // .5. At the front the back reaches y = -.04, inside the rail, whose upper face is the
        // model's zero height.
        Ring[] rings = [.. Enumerable.Range(0, 15).Select(i => i / 14f)
            .Select(u => new Ring(P(-1.55f + 3.45f * u, -.54f - .05f * MathF.Sin(u * MathF.PI), 0), Vector3.UnitZ, Vector3.UnitY, .44f,
            .47f + .03f * MathF.Cos(u * 12), .9f))];
        var s = Skin(rings, 26, .7f).Felt(coat, .7f);
        // On its belly a sight goes along one line, from ring to ring.
        s.Add(Box(2.5f, .62f, .04f, .015f).Move(0, -.56f, .46f).Felt(Cream, .5f),
            Box(2, .05f, .04f, .004f).Move(-.06f, -.56f, .49f).Add(Cut([new(0, .15f), new(0, -.15f), new(.2f, 0)], .05f, .005f)
            .Move(.98f, -.56f, .5f)).Paint("#c8342c"), Placards.Sight().Size(.72f, .72f, .6f).Move(-.86f, -.56f, .54f));
        // The plates stand at x = -.86, -.34, .18 and .7 along the red line. The first shares its
        // place with the sight, which lies .03 further forward so that it shows in front.
        for (int i = 0; i < 4; i++) s.Add(Placards.Plate().Size(.42f, .42f, .5f).Move(-.86f + i * .52f, -.56f, .51f));
        // A rail for everything it carries, on a saddle cloth with scallops.
        s.Add(Box(3.5f, .07f, .5f, .02f).Move(.2f, -.035f, 0).Wood(Plank), Box(3.4f, .05f, .8f, .02f).Move(.2f, -.08f, 0).Felt(Shade));
        // Seventeen scallops, each .2 wide and .2 apart, cover x = -1.5 to 1.9 edge to edge,
        // exactly the length of the saddle cloth. Changing that length means changing the count
        // too.
        for (int i = -8; i <= 8; i++) s.Add(Cut([new(-.1f, .02f), new(.1f, .02f), new(.1f, -.1f),
            new(0, -.19f), new(-.1f, -.1f)], .03f, .008f, .03f).Move(.2f + i * .2f, -.09f, .42f).Felt(i % 2 == 0 ? Shade : Pale));
        // Whatever it carries is on this line.
        s.Add(Box(3.9f, .46f, .03f, .008f).Move(.4f, .22f, -.16f).Paint("#3d4a6b"),
            Box(4.1f, .07f, .03f, .004f).Move(.45f, .23f, -.145f)
            .Add(Cut([new(0, .17f), new(0, -.17f), new(.24f, 0)], .04f, .008f).Move(2.48f, .23f, -.145f)).Glow("#ffd23e"));
        // The head: wide open, and very pleased.
        var head = Egg(.35f, .44f, .33f, 28).Move(0, .62f, -.04f).Add(Egg(.28f, .36f, .26f, 24).Move(0, .42f, .14f),
            Egg(.46f, .19f, .38f, 26).Move(0, .18f, .08f), Egg(.45f, .17f, .36f, 26).Move(0, -.5f, .1f)).Felt(coat, .7f).Add(
            Egg(.44f, .42f, .2f, 24).Move(0, -.16f, -.14f).Paint(dark), Tube(.1f, .1f, 12, 1, P(.41f, .2f, .02f),
            P(.46f, -.14f, .02f), P(.39f, -.5f, .04f)).Mirror().Felt(coat, .7f),
            Eyes(.17f, .11f).Move(0, .72f, .28f), Egg(.05f, .035f, .03f, 12).Move(.17f, .25f, .44f).Mirror().Paint(dark),
            Egg(.1f, .065f, .04f, 14).Move(.33f, .29f, .36f).Mirror().Paint(Cheek),
            // Halter and ears.
            Tube(.03f, .03f, 8, 1, P(-.3f, .38f, .1f), P(-.2f, .44f, .33f), P(0, .46f, .41f),
                P(.2f, .44f, .33f), P(.3f, .38f, .1f)).Felt(Shade), Ringlet(.055f, .018f, 16, 6).Turn(60).Move(.3f, .38f,
                .17f).Mirror().Metal(Brass),
            Egg(.09f, .24f, .06f, 18).Turn(0, 0, -16).Move(.25f, 1.1f, -.04f).Mirror().Felt(coat, .7f),
            Egg(.05f, .17f, .03f, 14).Turn(0, 0, -16).Move(.25f, 1.09f, .015f).Mirror().Felt("#c99a86", .6f));
        // The squared term sets the outer teeth back along the curve of the jaw: in the upper row
        // the middle one is at z = .37, the outermost at .25. The turn of 12 degrees per tooth
        // follows the same curve.
        for (int i = -2; i <= 2; i++) head.Add(Box(.13f, .12f, .06f, .025f).Turn(i * 12).Move(i * .14f, .03f, .37f - .03f * i
            * i).Paint(Snow), Box(.12f, .1f, .06f, .025f).Turn(i * 12).Move(i * .13f, -.35f, .39f - .03f * i * i).Paint(Snow));
        // A fan of seven locks, leaning from 36 to -36 degrees; the outer ones sit .126 lower than
        // the middle one, to follow the round skull.
        for (int i = 0; i < 7; i++) head.Add(Egg(.07f, .2f, .07f, 12).Turn(0, 0, 36 - i * 12)
            .Move(-.15f + i * .05f, 1 - .014f * (i - 3) * (i - 3), .16f).Felt(mane, .7f));
        for (int i = 0; i < 7; i++) s.Add(Egg(.1f, .15f, .12f, 12).Turn(0, 0, -40 - i * 6).Move(-1.52f - .03f * i, .02f + .13f * i, -.05f)
            .Felt(mane, .7f));
        // The neck belongs to the body's solid and not to the head, so it stays still when "head"
        // is turned. It ends close to that part's pivot, which hides the joint.
        s.Add(Tube(.36f, .34f, 18, .6f, P(-1.3f, -.6f, -.1f), P(-1.7f, -.4f, -.16f), P(-1.95f, .1f, -.16f)).Felt(coat, .7f));
        // Its other end: a hole with a seam, a pocket in front of it.
        var back = P(1.62f, -.38f, .4f);
        // The hole is at z = .4, the pocket .34 in front of it, and the anchor "rear" at .58 lies
        // between them, so a friend there looks out over the pocket. The pocket is trimmed before
        // it is moved, so -.08 is measured from its own centre.
        s.Add(Disc(.37f, .04f, .01f, 30).Move(back).Paint(dark), Ringlet(.38f, .045f, 32, 8).Move(back + P(0, 0, .03f)).Felt(patch, .7f),
            Lathe(30, .02f, (0, 0), (.42f, 0), (.4f, .05f), (0, .06f)).Turn(0, 90).Keep(static p => p.Y < -.08f).Move(back + P(0, 0, .34f))
            .Felt(coat, .7f),
            Tube(.04f, .04f, 8, 1, P(-.4f, -.08f, .37f), P(0, -.1f, .4f), P(.4f, -.08f, .37f)).Move(back).Felt(patch, .7f));
        // Seven strips are lowered first and turned afterwards, which fans them out around the
        // hole's centre up to 42 degrees each way. Here the trim comes after the move, so -.44 is
        // a height on the horse, .06 below the hole's centre.
        for (int i = -3; i <= 3; i++) s.Add(Box(.16f, .4f, .05f, .01f).Move(0, -.24f, .18f).Turn(0, 0, i * 14).Move(back + P(0, 0, 0))
            .Felt(coat, .7f).Keep(static p => p.Y < -.44f));
        s.Add(Tube(.1f, .04f, 12, 1, P(1.95f, -.2f, 0), P(2.22f, .1f, 0), P(2.2f, .45f, 0), P(2.34f, .68f, 0)).Felt(mane, .7f),
            Band(.05f, .1f, -.03f, .03f).Move(2.2f, .42f, 0).Felt(Shade));
        // What it stands on.
        s.Add(Box(4.5f, .12f, 1.1f, .03f).Move(0, deck - .06f, 0).Wood(Plank),
            Box(4.36f, 3, .9f, .03f).Move(0, deck - 1.6f, 0).Paint(floor));
        for (int i = -10; i <= 10; i++) s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(0, -.26f)], .02f, .006f).Move(i * .21f, deck - .12f, .5f)
            .Felt(i % 2 == 0 ? Shade : Pale));
        // Boards and garlands of leaves below.
        for (int i = -5; i <= 5; i += 2) s.Add(Box(.36f, 2.9f, .04f, .012f).Move(i * .39f, deck - 1.6f, .455f).Paint("#cbc2ab"));
        // Three garlands 1.36 wide at steps of 1.4 leave small gaps between them.
        for (int i = -1; i <= 1; i++)
        {
            s.Add(Tube(.05f, .05f, 8, 1, P(-.68f, 0, 0), P(-.4f, -.2f, .03f), P(0, -.28f, .04f), P(.4f, -.2f, .03f), P(.68f, 0, 0))
                .Move(i * 1.4f, deck - .38f, .5f).Felt("#6f9a64", .9f));
            // The squared term makes the berries follow the sagging leaves: they hang at deck -
            // .62 in the middle and .232 higher at the ends.
            for (int k = -4; k <= 4; k++) s.Add(Ball(.045f, 8).Move(i * 1.4f + k * .145f, deck - .62f + .0145f * k * k, .57f)
                .Felt((k & 1) == 0 ? "#e9cfd3" : Cream, .6f));
        }
        // The order gives the boots their numbers, from the head to the tail, and decides their
        // colour below.
        float[] legs = [-1.18f, -.72f, 1.12f, 1.62f];
        // "and" binds tighter than "or", so the legs at -1.18 and 1.12 are patched and the other
        // two have the coat's colour. Each leg stops at deck + .42, where the boot's shaft ends,
        // so a boot can move without its leg.
        foreach (float x in legs) s.Add(Limb(P(x, -.85f, 0), P(x, deck + .42f, 0), .19f, .15f, 14).Felt(x is > 0 and < 1.3f or < -1 ? patch
            : coat, .7f), Band(.12f, .18f, -.05f, .05f).Move(x, deck + .44f, 0).Felt(mane, .5f));
        // "mouth" hangs on the head and follows it, while "rear" hangs on the body.
        var toy = new Toy().Part("horse", "", P(0, 0, 0), s).Part("head", "horse", P(-1.92f, .06f, .16f), head)
            .Part("mouth", "head", P(0, -.63f, .08f)).Part("rear", "horse", P(1.62f, -.78f, .58f));
        // Names run from "boot1" to "boot4"; the first two, at the front, are brown and the others
        // blue. The toes point to negative x, as the head does, and the egg is trimmed just under
        // the sole so that it doesn't sink into the deck.
        foreach (var (i, x) in legs.Index())
            toy.Part($"boot{i + 1}", "horse", P(x, deck, 0),
                Limb(P(0, .14f, 0), P(0, .4f, 0), .14f, .15f, 14)
                .Add(Egg(.27f, .14f, .16f, 18).Move(-.12f, .1f, 0).Keep(static p => p.Y > -.01f))
                .Gloss(i is 0 or 1 ? "#7c5a44" : "#5b6f88", .35f),
                Box(.5f, .05f, .3f, .02f).Move(-.12f, .02f, 0).Paint(dark), Band(.13f, .165f, .36f, .42f).Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- the drum major

    /// <summary>
    /// A drum major with thin legs and an enormous hat. "baton" points to where "1" to "3" fly, three drums with wings. He stands on the
    /// ground.
    /// </summary>
    static Toy DrumMajor()
    {
        const string coat = "#8d6f86", fur = "#54485a", skin = "#e8bf98";
        // The root is a drum .5 high. The boots' lowest point is at .57 - .08 = .49, so they rest
        // on it without a gap.
        var s = Lathe(34, .03f, (0, 0), (.72f, 0), (.72f, .5f), (0, .5f)).Paint(Pale)
            .Add(Band(.7f, .76f, 0, .08f).Wood(Oak), Band(.7f, .76f, .42f, .5f).Wood(Oak));
        for (int i = 0; i < 12; i++) s.Add(Limb(P(-.16f, .08f, .73f), P(0, .42f, .73f), .014f, .014f, 5)
            .Add(Limb(P(.16f, .08f, .73f), P(0, .42f, .73f), .014f, .014f, 5)).Turn(i * 30).Paint(Cream));
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * .13f, .62f, 0), P(x * .16f, 1.75f, 0), .055f, .07f, 12).Felt(Cream),
                Box(.02f, 1.1f, .02f, .006f).Move(x * .2f, 1.2f, .02f).Felt(coat),
                Egg(.11f, .08f, .2f, 16).Move(x * .14f, .57f, .08f).Gloss(Ink, .2f),
                Limb(P(x * .13f, .58f, 0), P(x * .135f, .84f, 0), .068f, .072f, 12).Gloss(Ink, .2f));
        var body = Trunk(.95f, (0, .25f, .2f), (.3f, .3f, .24f), (.62f, .38f, .27f), (.8f, .26f, .22f)).Felt(coat, .5f)
            .Add(Band(.235f, .275f, .04f, .13f).Size(1, 1, .82f).Paint(Cream),
            Box(.1f, .09f, .03f, .01f).Move(0, .085f, .22f).Metal(Brass));
        for (int i = 0; i < 4; i++) body.Add(Limb(P(-.18f, .24f + i * .13f, .235f),
            P(.18f, .24f + i * .13f, .235f), .016f, .016f, 6).Metal(Brass), Ball(.028f, 10).Move(.18f, .24f + i * .13f,
            .24f).Mirror().Metal(Brass));
        foreach (int x in new[] { -1, 1 })
        {
            body.Add(Egg(.15f, .06f, .14f, 16).Move(x * .36f, .74f, 0).Metal(Brass));
            // The side adds 40 degrees to the fringe's turn, so on one shoulder it runs from -8 to
            // 88 degrees and on the other from -88 to 8. That covers front and outside and leaves
            // the neck free.
            for (int i = -2; i <= 2; i++) body.Add(Limb(P(0, 0, .12f), P(0, -.1f, .13f), .014f, .014f, 5).Turn(i * 24 + x * 40)
                .Move(x * .36f, .72f, 0).Metal(Brass));
        }
        // The scaling comes last and enlarges the whole face, so the measures in this chain are
        // before the factor of 1.22. The hat's pivot is given on the part and isn't scaled with
        // it.
        var head = Egg(.23f, .24f, .21f, 26).Paint(skin).Add(Eyes(.09f, .062f).Move(0, .05f, .18f),
            Egg(.055f, .05f, .06f, 14).Move(0, -.02f, .22f).Paint(Cheek),
            Ball(.045f, 12).Size(1, .7f, .5f).Move(.16f, -.05f, .16f).Mirror().Paint(Cheek),
            Tube(.05f, .012f, 10, 1, P(.01f, -.085f, .215f), P(.12f, -.1f, .22f), P(.24f, -.04f, .18f), P(.29f, .05f, .15f)).Mirror()
            .Paint(Walnut)).Size(1.22f);
        // A hat for two: shaggy, taller than he is, with a golden plate and a plume.
        var hat = Egg(.5f, .78f, .42f, 30).Move(0, .82f, -.05f).Felt(fur, .9f);
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < 13; i++)
            {
                // Tufts stand 17 degrees apart from -102 to 102, leaving the back bare, and every
                // second row is turned by 8, about half a step, to cover the gaps. t is the height
                // on a unit ball, from -.75 to .65, and r the ball's radius there. t must stay
                // within -1 and 1: two more rows would reach 1.21, and the root would give NaN.
                float a = (i - 6) * 17 + row % 2 * 8, t = -.75f + row * .28f, r = MathF.Sqrt(1 - t * t);
                // The steps map the unit ball onto the hat: .44 * 1.14 is about .5 and .44 * .96
                // about .42, the hat's own half width and depth. The turn needs the axis at the
                // origin, so the hat's offset of -.05 comes last. If the hat's egg changes, these
                // factors must follow.
                hat.Add(Detail.Far(.3f, () => Egg(.075f, .14f, .05f, 6)).Turn(0, 12).Move(0, .82f + .78f * t, .44f * r).Turn(a)
                    .Size(1.14f, 1, .96f).Move(0, 0, -.05f).Felt(row % 2 == 0 ? fur : "#625468", .9f));
            }
        hat.Add(Band(.21f, .25f, .1f, .17f).Size(1, 1, .92f).Metal(Brass), Star(.2f, .05f).Move(0, .68f, .43f).Metal(Brass),
            Tube(.1f, .05f, 12, 1, P(.36f, .9f, .2f), P(.52f, 1.3f, .18f), P(.46f, 1.72f, .12f), P(.62f, 1.9f, .1f)).Felt(Snow, .9f));
        // Each part rides on the one before: stand, body, head, hat, and then "caught", a stick
        // with a brass ball near the top of the hat. Whatever moves the hat carries it along. The
        // body's pivot at 1.72 is just below the top of the legs at 1.75, so no gap opens at the
        // waist.
        var toy = new Toy().Part("stand", "", P(0, 0, 0), s).Part("body", "stand", P(0, 1.72f, 0), body)
            .Part("head", "body", P(0, 1.06f, .02f), head).Part("hat", "head", P(0, .1f, -.03f), hat)
            .Part("caught", "hat", P(-.2f, 1.5f, .1f), Limb(P(0, -.3f, 0), P(-.16f, .42f, 0), .028f, .022f, 10).Wood(Walnut),
            Ball(.13f, 18).Move(-.18f, .5f, 0).Metal(Brass));
        toy.Part("rest", "body", P(.36f, .68f, .04f), Tube(.085f, .07f, 12, 1, P(0, 0, 0),
            P(.24f, -.2f, .04f), P(.02f, -.4f, .14f)).Felt(coat, .5f), Ball(.085f, 14).Move(-.03f, -.43f, .16f).Paint(Snow));
        // The arm turns at the shoulder and the baton in the hand, .66 further out. With neither
        // turned, both point to negative x, and the stars shrink from .15 to .09 along that line;
        // aiming has to start from that direction.
        toy.Part("arm", "body", P(-.36f, .68f, .06f), Limb(P(0, 0, 0), P(-.58f, 0, .06f), .09f, .075f, 12).Felt(coat, .5f),
            Band(.06f, .095f, -.05f, .05f).Turn(0, 0, 90).Move(-.5f, 0, .05f).Metal(Brass),
            Ball(.095f, 14).Move(-.66f, 0, .07f).Paint(Snow))
            .Part("baton", "arm", P(-.66f, 0, .1f), Limb(P(.35f, 0, 0), P(-.56f, 0, 0), .06f, .06f, 10).Paint(Red),
            Cut([new(-.46f, 0), new(.14f, .36f), new(.02f, 0), new(.14f, -.36f)], .12f, .02f).Move(-.7f, 0, 0).Metal(Sun, .2f),
            Star(.15f, .04f).Move(-1.42f, 0, 0).Add(Star(.12f, .04f).Move(-1.74f, 0, 0), Star(.09f, .04f).Move(-2, 0, 0)).Glow(Sun),
            Ball(.05f, 12).Move(.37f, 0, 0).Metal(Brass),
                Tube(.012f, .012f, 6, 1, P(.2f, .03f, .02f), P(-.1f, -.05f, .03f), P(-.4f, .03f, .02f), P(-.7f, -.03f, .03f)).Felt(Cream));
        // The drums hang on the stand, so the body's movements don't carry them. They rise from
        // left to right: "1" at (-1.7, 2.5), "2" at (0, 3) and "3" at (1.7, 3.5).
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "stand", P((i - 2) * 1.7f, 2 + .5f * i, .3f),
            Troupe.Drum(.46f, .24f, i % 2 == 0 ? "#d8cfb6" : Pale));
        return toy;
    }

    /// <summary>A flag for a hand that hangs down when it rests.</summary>
    static Solid Flag() => Limb(P(0, .12f, .03f), P(0, -.66f, .03f), .016f, .014f, 8).Wood(Oak)
        .Add(Ball(.03f, 10).Move(0, -.68f, .03f).Metal(Brass),
        Cut([new(0, -.65f), new(-.42f, -.6f), new(-.32f, -.47f), new(-.42f, -.33f), new(0, -.32f)], .016f, .004f).Move(0, 0, .03f)
        .Sways(static p => -.05f * p.X).Felt(Sun, .4f), Ball(.07f, 16).Size(1, 1, .2f).Move(-.16f, -.48f, .03f).Felt(Cream));
}
