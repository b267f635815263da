/*
 * Builds the models of one chapter: signs, two cranes with a bridge, a hoist, a rhino, a digger, a
 * tower, a ladder and a painting chameleon. Models pairs each name with a factory, and the static
 * methods below are what those factories call. A still shape is a Solid, joined from primitives
 * with Add; a model with moving pieces is a Toy, a tree of named parts in which Part takes a name,
 * a parent, a position measured from that parent and the shapes. Parts are found again by name, so
 * a renamed part must be renamed for its users too. HardHat, Lattice and two of the colours also
 * serve the models of GreatWheel.
 */
namespace Models;

/// <summary>Levels 181 to 185: who works on the site.</summary>
public sealed class BuildingSite : Chapter
{
    /// <summary>
    /// An expression body, so each read makes a new set of entries, yet the factories in them are
    /// only handed over: no shape is built until one is called. HardHat needs its lambda, because a
    /// method with an optional parameter can't be converted to a delegate that takes none.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("wall-sign", Kind.Thing, () => Placards.Held(1, (Walled(-.12f).Put(Placards.Tick(), .34f, -.28f, .7f), 1.05f),
            (Walled(.2f).Put(Placards.Cross(), .34f, -.28f, .62f), 1.05f))) { Finest = .56f },
        new("load-sign", Kind.Thing, () => Placards.Held(.95f,
            (Load(true).Put(Placards.Sight(), 0, .1f, 1.15f).Put(Placards.Tick(), .38f, -.3f, .66f), 1.15f),
            (Load(false).Put(Placards.Cross(), .34f, -.28f, .6f), 1.1f))) { Finest = .56f },
        new("passed-sign", Kind.Thing, () => Placards.HeldWalk(.95f, Inspector(), Placards.Vase())) { Finest = .56f },
        new("shade-sign", Kind.Thing, () => Placards.Held(.95f, (Found(), 1.2f))) { Finest = .56f },
        new("hard-hat", Kind.Hanging, () => Detail.Far(.4f, () => HardHat())),
        new("crane-bridge", Kind.Hanging, CraneBridge),
        new("cement-bucket", Kind.Thing, CementBucket),
        new("bridge-rhino", Kind.Hanging, () => Rhino().Grow(.7f)),
        new("bridge-mast", Kind.Hanging, () => BridgeMast()),
        new("digger", Kind.Thing, () => Detail.Far(.8f, Digger)),
        new("mason-tower", Kind.Hanging, () => Detail.Far(.4f, MasonTower)),
        new("ladder", Kind.Hanging, () => Ladder()),
        new("chameleon", Kind.Thing, Chameleon),
        new("paint-pot", Kind.Hanging, () => Detail.Far(.6f, PaintPot)),
    ];

    /// <summary>
    /// GreatWheel takes its own Ochre and Iron from these constants, so a change here recolours
    /// both chapters.
    /// </summary>
    internal const string Ochre = "#d8ab5a", Rust = "#b98255", Iron = "#56627c", Mortar = "#d8cfc4";

    /// <summary>On a board: a mason behind a wall that is so high.</summary>
    static Solid Walled(float top)
    {
        // The backing is top + .48 high and centred at top / 2 - .24, so it runs from -.48 up to
        // top whatever top is. Both terms have to change together, or the foot of the wall moves.
        var s = Placards.Somebody("#2b4a7c").Add(Egg(.2f, .13f, .1f, 20).Move(0, .2f, .02f).Paint("#f0b02a"),
            Box(.62f, top + .48f, .14f, .01f).Move(0, top / 2 - .24f, .05f).Paint("#e8d3bf"));
        // Rows start at -.41 and go on while their middle is below top: for -.12 that gives two
        // rows (-.41, -.26), for .2 it gives five, the last at .19. Mirror adds the left brick of
        // each pair, and .015 stays free on both sides of the middle for the joint.
        for (float y = -.41f; y < top; y += .15f) s.Add(Box(.28f, .12f, .17f, .006f).Move(.155f, y, .05f).Mirror().Paint("#b8533c"));
        return s;
    }

    /// <summary>On a board: a shovel that is still full, or has lost nearly everything.</summary>
    static Solid Load(bool isFull)
    {
        // The tray is .6 wide at its floor and .88 at its rim, so it opens upwards and the plates
        // stand on it.
        var s = Cut([new(-.3f, -.36f), new(.3f, -.36f), new(.44f, -.1f), new(-.44f, -.1f)], .06f, .01f).Paint("#e09a2a");
        // A shovel that has lost its load keeps a single plate in the middle and is done here.
        if (!isFull) return s.Put(Placards.Plate(), 0, .04f, .36f);
        for (int i = -1; i <= 1; i++) s.Put(Placards.Plate(), i * .27f, .04f, .36f);
        // The two blue plates stand at half the spacing of the lower three (.135 against .27), so
        // they rest over the gaps, and a full load is five plates.
        return s.Put(Placards.Plate("#2f7fc4"), -.135f, .28f, .36f).Put(Placards.Plate("#2f7fc4"), .135f, .28f, .36f);
    }

    /// <summary>On a board: the rhino, who walks to the right.</summary>
    static Solid Inspector() => Egg(.32f, .23f, .04f, 24).Move(-.06f, .1f, .03f).Add(Egg(.16f, .14f, .05f, 18).Move(.27f, .16f, .04f),
        Cut([new(-.05f, 0), new(.06f, 0), new(.07f, .2f)], .07f, .004f).Move(.36f, .26f, .02f),
        Placards.Line(.06f, Ink, (-.24f, -.06f), (-.24f, -.2f)), Placards.Line(.06f, Ink, (.1f, -.06f), (.1f, -.2f))).Paint("#8f86ad")
        .Add(Disc(.024f, .14f, .004f, 10).Move(.28f, .2f, 0).Paint(Ink));

    /// <summary>On a board: a glass finds a ring as pale as the wall, since its shadow is dark.</summary>
    static Solid Found() => Disc(.2f, .02f, .004f, 30).Move(.0f, .02f, 0).Paint("#5d6a7a")
        .Add(Disc(.2f, .05f, .01f, 30).Move(-.08f, .1f, 0).Paint("#dfe8e6"),
        Disc(.07f, .06f, .01f, 20).Move(-.08f, .1f, 0).Paint("#c2cfcf"),
        Ringlet(.34f, .05f, 34, 8).Move(-.04f, .08f, .06f).Metal(Brass),
        Limb(P(.2f, -.18f, .06f), P(.46f, -.44f, .06f), .06f, .07f, 10).Paint(Walnut));

    /// <summary>It is placed by its brim.</summary>
    internal static Solid HardHat(string colour = "#e7bd62") => Lathe(30, .02f, (0, 0), (.235f, 0), (.225f, .1f), (.15f, .19f), (0, .225f))
        .Size(1, 1, 1.12f).Gloss(colour, .3f).Add(
        Lathe(30, .008f, (0, -.012f), (.27f, -.012f), (.262f, .016f), (0, .016f)).Size(1, 1, 1.12f).Gloss(colour, .3f),
        Egg(.17f, .02f, .1f, 18).Move(0, 0, .27f).Gloss(colour, .3f),
        Tube(.024f, .024f, 8, 1, P(0, .08f, .25f), P(0, .185f, .17f), P(0, .232f, 0), P(0, .185f, -.17f), P(0, .08f, -.25f))
        .Gloss(Cream, .3f));

    /// <summary>Four legs with a cross between them at every step, from one height down to another.</summary>
    internal static Solid Lattice(float half, float from, float to, string colour) => Detail.Far(.4f, () =>
    {
        var s = new Solid();
        // "from" is the upper end and has to be greater than "to", since their difference is the
        // height of the legs. Two legs are made at +half, and Mirror adds the two at -half.
        foreach (int z in new[] { -1, 1 }) s.Add(Box(.07f, from - to, .07f, .015f).Move(half, (from + to) / 2, z * half).Mirror());
        float step = half * 3;
        // Each bay is three half-widths high and is crossed on the front side alone. The loop
        // stops before a bay would pass "to": with half .17, from .3 and to -5 the step is .51,
        // ten bays end at -4.8, and the last .2 of the legs stays bare.
        for (float y = from; y > to + step; y -= step)
            s.Add(Limb(P(-half, y, half), P(half, y - step, half), .02f, .02f, 6),
                Limb(P(half, y, half), P(-half, y - step, half), .02f, .02f, 6), Box(half * 2, .045f, .05f, .01f).Move(0, y, half));
        return s.Paint(colour);
    });

    // ---------------------------------------------------------------- two cranes and a bridge

    /// <summary>Two cranes with long faces hold a rope bridge between their teeth; it is placed as that is. "seat" is on the left one's hat.</summary>
    static Toy CraneBridge()
    {
        // Bridges.Rope brings the part "bridge" and the planks "1" to "8". On adds shapes to parts
        // that exist already, so the names used below have to match those.
        var toy = Detail.Far(.5f, Bridges.Rope);
        foreach (int x in new[] { -1, 1 })
        {
            // The left crane gets "head1" and the right one "head2"; "seat" is hung on "head1" at
            // the end, so this order matters.
            string side = x < 0 ? "1" : "2";
            toy.On("bridge", Lattice(.17f, .3f, -5, Rust).Move(x * 2.4f, 0, -.36f),
                Box(.6f, .14f, .5f, .03f).Move(x * 2.4f, -.34f, -.36f).Paint(Iron));
            // The head is built round its own origin, facing the player. Both pupils are shifted
            // by -x * .02, to the right on the left crane and to the left on the right one, so the
            // two look towards the bridge. For this reason they are written one by one and not
            // mirrored.
            var head = Trunk(.7f, (-.02f, .3f, .3f), (.14f, .33f, .33f), (.42f, .25f, .26f), (.8f, .29f, .28f), (1.04f, .26f, .25f))
                .Paint(Ochre).Add(
                Egg(.34f, .19f, .33f, 26).Move(0, .1f, .06f).Paint("#e6c58a"),
                Egg(.045f, .06f, .03f, 12).Move(.11f, .2f, .34f).Mirror().Paint("#8a6233"),
                // he has never laughed, but has good teeth
                Box(.48f, .09f, .1f, .03f).Move(0, -.07f, .26f).Paint(Snow), Egg(.27f, .1f, .27f, 22).Move(0, -.17f, .06f).Paint("#e6c58a"),
                Egg(.09f, .13f, .05f, 20).Move(.125f, .74f, .245f).Mirror().Paint(Snow),
                Ball(.052f, 14).Size(1, 1.1f, .6f).Move(.125f - x * .02f, .7f, .285f).Paint(Ink),
                Ball(.052f, 14).Size(1, 1.1f, .6f).Move(-.125f - x * .02f, .7f, .285f).Paint(Ink),
                Egg(.105f, .085f, .065f, 18).Move(.125f, .82f, .245f).Mirror().Paint("#c4954a"),
                Limb(P(.05f, .96f, .28f), P(.2f, .92f, .27f), .022f, .022f, 8).Mirror().Paint("#8a6233"),
                Ball(.06f, 14).Size(1, .7f, .4f).Move(.24f, .46f, .2f).Mirror().Paint(Cheek), HardHat(Cream).Size(1.24f).Move(0, 1.02f, 0),
                Disc(.13f, .06f, .015f, 22).Turn(90).Move(.31f, .76f, 0).Mirror().Paint(Iron),
                Disc(.05f, .08f, .01f, 14).Turn(90).Move(.31f, .76f, 0).Mirror().Metal(Brass));
            // Five thin strips divide the teeth. The teeth end at z .31 and the strips lie around
            // .312, just far enough out to be seen.
            for (int i = -2; i <= 2; i++) head.Add(Box(.008f, .085f, .01f, .002f).Move(i * .09f, -.07f, .312f).Paint(Iron));
            // The sign of x turns the two heads by 14 in opposite senses, so they stand as a
            // mirrored pair.
            toy.Part("head" + side, "bridge", P(x * 2.34f, .02f, -.12f), head.Turn(-x * 14));
        }
        // Green planks hardly sway, and red ones most: so much, as the arrow below them is long.
        for (int i = 1; i <= 8; i++)
        {
            // The steps are the same from both ends: 1, 2, 7 and 8 give 0, 3 and 6 give 1, 4 and 5
            // give 2. Colour and arrow length are both taken from this number, so they can't
            // disagree.
            int sways = i is 4 or 5 ? 2 : i is 3 or 6 ? 1 : 0;
            string colour = sways == 2 ? "#d8402c" : sways == 1 ? "#f0b93a" : "#4fae54";
            toy.On($"{i}", Box(.5f, .13f, .05f, .015f).Move(0, -.06f, .24f).Glow(colour));
            if (sways == 0) continue;
            float tall = .2f * sways;
            // The arrowhead is raised by half the shaft before it is copied. Turning the copy by
            // 180 round the origin then brings it to the lower end, pointing down. Turn changes
            // the solid it is called on, so the Copy is needed.
            var head = Cut([new(-.14f, 0), new(.14f, 0), new(0, .17f)], .05f, .005f).Move(0, tall / 2, 0);
            // The middle sinks by tall / 2, so arrows of both lengths start at the same height
            // under the plank: their upper points lie at -.19, while the shafts reach to -.57 for
            // a yellow plank and -.77 for a red one.
            toy.On($"{i}", Box(.1f, tall + .02f, .05f, .005f).Add(head, head.Copy().Turn(0, 0, 180)).Move(0, -.36f - tall / 2, .24f)
                .Glow(colour));
        }
        // "seat" has no shape and only marks a place. The hat sits at 1.02 and is .225 * 1.24
        // high, so its crown ends near 1.3, and 1.28 is just inside it.
        return toy.Part("seat", "head1", P(0, 1.28f, 0));
    }

    /// <summary>A bucket, "1", on a little gallows that stands on the ground.</summary>
    static Toy CementBucket()
    {
        var frame = Box(.14f, 3.1f, .14f, .03f).Move(.62f, 1.55f, -.1f).Wood(Oak)
            .Add(Box(1.1f, .13f, .13f, .03f).Move(.22f, 3.06f, -.1f).Wood(Plank),
            Limb(P(.6f, 2.5f, -.1f), P(.14f, 3.02f, -.1f), .04f, .04f, 8).Wood(Oak),
            Disc(.13f, .07f, .015f, 22).Move(-.08f, 2.98f, 0).Metal(Brass), Box(1.2f, .1f, .7f, .03f).Move(.2f, .05f, 0).Wood(Plank),
            Egg(.34f, .14f, .26f, 20).Move(-.35f, .1f, .1f).Paint(Mortar));
        // The handle and the cord belong to the bucket and travel with it. The cord reaches 3.2
        // above the bucket's origin, which is 3.7 above the ground as placed here, well past the
        // arm at 3.06, so some is left over when the bucket goes down.
        var bucket = Lathe(28, .02f, (0, 0), (.27f, 0), (.37f, .46f), (.33f, .46f), (.25f, .06f), (0, .06f)).Metal("#a9b4c2")
            .Add(Band(.34f, .385f, .4f, .47f).Paint(Iron), Egg(.16f, .03f, .02f, 14).Move(.05f, .44f, .36f).Paint(Mortar),
            Egg(.05f, .14f, .03f, 12).Move(.1f, .34f, .345f).Paint(Mortar),
            Tube(.016f, .016f, 8, 1, P(-.36f, .44f, 0), P(-.25f, .86f, 0), P(0, 1, 0), P(.25f, .86f, 0), P(.36f, .44f, 0)).Metal(Brass),
            Limb(P(0, 1, 0), P(0, 3.2f, 0), .012f, .012f, 6).Paint(Cream));
        // The bucket hangs at x -.08, the same as the brass pulley on the frame; move one and the
        // cord misses the other. "1" lies .1 above the bucket's underside, just over its inner
        // floor at .06.
        return new Toy().Part("hoist", "", P(0, 0, 0), frame).Part("bucket", "hoist", P(-.08f, .5f, .08f), bucket)
            .Part("1", "bucket", P(0, .1f, 0));
    }

    // ---------------------------------------------------------------- the inspector

    /// <summary>
    /// A round rhino in a helmet and ballet shoes, who walks to the right and looks at the player. He has "leg1" to "leg4" and a "pencil" behind his ear.
    /// He is placed by his soles.
    /// </summary>
    static Toy Rhino()
    {
        const string skin = "#a5a1c0", pale = "#cbc7dc", dark = "#8783a6", shoe = "#dba3a5";
        // The blanket is an egg only .015 larger than the body in height and depth but much
        // shorter, so it shows as a band round the belly. The cream stripe is a little larger
        // again and narrower still. Make either smaller and it sinks into the skin.
        var body = Egg(.8f, .62f, .56f, 36).Move(0, .1f, 0).Paint(skin).Add(Egg(.66f, .42f, .5f, 28).Move(0, -.12f, 0).Paint(pale),
            Egg(.4f, .635f, .575f, 30).Move(.02f, .1f, 0).Felt("#e4c98a"),
            Egg(.12f, .642f, .58f, 26).Move(.02f, .1f, 0).Felt(Cream), Egg(.2f, .2f, .2f, 18).Move(.66f, .24f, 0).Paint(skin));
        // The head faces the player while the body is seen from the side. The two glints are
        // placed singly, each .02 to the right of its pupil, since Mirror would put them on
        // opposite sides and the light would seem to come from two places.
        var head = Egg(.35f, .33f, .32f, 30).Paint(skin).Add(Egg(.29f, .23f, .27f, 26).Move(0, -.16f, .22f).Paint(pale),
            Egg(.04f, .05f, .03f, 12).Move(.12f, -.07f, .455f).Mirror().Paint(dark),
            Lathe(18, .01f, (0, 0), (.1f, 0), (.06f, .18f), (0, .34f)).Turn(0, 24).Move(0, .0f, .4f).Paint(Cream),
            Lathe(16, .01f, (0, 0), (.07f, 0), (0, .17f)).Turn(0, 14).Move(0, .12f, .3f).Paint(Cream),
            Tube(.014f, .014f, 8, 1, P(-.12f, -.27f, .42f), P(0, -.31f, .45f), P(.12f, -.27f, .42f)).Paint(Ink),
            Egg(.075f, .095f, .04f, 18).Move(.17f, .07f, .26f).Mirror().Paint(Snow),
            Ball(.044f, 12).Move(.165f, .06f, .295f).Mirror().Paint(Ink), Ball(.014f, 8).Move(.185f, .085f, .335f).Paint(Snow),
            Ball(.014f, 8).Move(-.145f, .085f, .335f).Paint(Snow),
            Ball(.07f, 14).Size(1, .7f, .4f).Move(.28f, -.06f, .2f).Mirror().Paint(Cheek),
            Lathe(16, .01f, (0, 0), (.09f, .05f), (.07f, .2f), (0, .26f)).Turn(0, 0, -34).Move(.25f, .2f, -.04f).Mirror().Paint(skin),
            HardHat().Size(1.12f).Move(0, .24f, -.05f));
        // The soles touch the ground because .86 for the body, less .3 for the hip and .56 for the
        // shoe, is 0. A change to one of these has to be made good in another.
        var toy = new Toy().Part("rhino", "", P(0, .86f, 0), body).Part("head", "rhino", P(.78f, .4f, .06f), head)
            .Part("tail", "rhino", P(-.78f, .2f, 0), Tube(.04f, .025f, 8, 1, P(0, 0, 0), P(-.16f, .1f, 0), P(-.24f, .28f, 0)).Paint(skin),
            Egg(.06f, .09f, .06f, 12).Move(-.25f, .34f, 0).Felt(dark))
            .Part("pencil", "head", P(.32f, .2f, .16f), Limb(P(-.02f, -.02f, -.16f), P(.05f, .03f, .2f), .028f, .028f, 6).Paint(Sun),
            Limb(P(.05f, .03f, .2f), P(.065f, .04f, .27f), .026f, .004f, 6).Paint(Cream));
        // "leg1" and "leg2" are the hind legs and "leg3" and "leg4" the front ones; the odd
        // numbers are on the player's side. Each leg hangs down from its own origin at the hip, so
        // turning the part swings it like a step.
        for (int i = 0; i < 4; i++)
            toy.Part($"leg{i + 1}", "rhino", P(i < 2 ? -.42f : .42f, -.3f, i % 2 == 0 ? .24f : -.24f),
                Limb(P(0, 0, 0), P(0, -.36f, 0), .17f, .11f, 16).Paint(skin), Lathe(16, .02f, (0, -.56f), (.05f, -.56f), (.115f, -.38f),
                (.12f, -.33f), (0, -.33f)).Gloss(shoe, .3f),
                Ringlet(.115f, .016f, 18, 5).Turn(0, 90).Move(0, -.3f, 0).Felt(shoe));
        return toy;
    }

    /// <summary>A mast for the end of a bridge, with a platform before it for whoever holds the rope. It is placed by the platform.</summary>
    static Solid BridgeMast() => Lattice(.2f, 1, -5, Rust).Move(0, 0, -.4f).Add(Box(.9f, .1f, .8f, .025f).Move(0, -.05f, .05f).Wood(Plank),
        Box(.94f, .07f, .05f, .015f).Move(0, -.05f, .45f).Paint(Iron),
        Limb(P(.3f, -.1f, .36f), P(.16f, -.7f, -.26f), .03f, .03f, 8).Mirror().Paint(Iron),
        Box(.6f, .09f, .6f, .03f).Move(0, 1.02f, -.4f).Paint(Ochre), Ball(.09f, 16).Move(0, 1.14f, -.4f).Glow(Lamp));

    // ---------------------------------------------------------------- the digger

    /// <summary>
    /// A digger with a jaw for a shovel, which swings a heap over its head: "boom" leans to the sides, "jaw" stays level, and "1" to "7" leave it one by one.
    /// It stands on the ground.
    /// </summary>
    static Toy Digger()
    {
        var under = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            under.Add(Box(.46f, .62f, 1.7f, .2f).Move(x * .82f, .33f, 0).Gloss(Iron, .4f));
            // Five cleats climb the front of each track. The middle one is furthest out at z .84
            // and the outer ones lie back at .74, which follows the rounded edge.
            for (int i = 0; i < 5; i++) under.Add(Box(.5f, .07f, .09f, .02f).Move(x * .82f, .08f + i * .13f, .84f - .05f * MathF.Abs(i - 2))
                .Gloss(Dark, .4f));
        }
        var body = Trunk(.72f, (0, .9f, .64f), (.34f, 1.02f, .74f), (.9f, .9f, .66f), (1.3f, .72f, .54f)).Gloss(Ochre, .35f).Add(
            // a jaw like that of somebody who has just eaten
            Egg(.86f, .3f, .3f, 32).Move(0, .26f, .5f).Gloss("#e6c58a", .35f), Tube(.034f, .034f, 8, 1, P(-.56f, .4f, .66f),
                P(-.3f, .3f, .775f), P(0, .27f, .8f), P(.3f, .3f, .775f), P(.56f, .4f, .66f)).Paint(Ink),
            Egg(.25f, .29f, .12f, 28).Move(.3f, .86f, .6f).Mirror().Paint(Snow),
            Ball(.13f, 20).Size(1, 1.1f, .4f).Move(.25f, .88f, .71f).Mirror().Paint(Ink),
            Ball(.04f, 10).Move(.29f, .95f, .765f).Paint(Snow), Ball(.04f, 10).Move(-.21f, .95f, .765f).Paint(Snow),
            Egg(.27f, .13f, .13f, 22).Turn(0, 0, -12).Move(.32f, 1.06f, .6f).Mirror().Gloss("#c4954a", .35f),
            Ball(.12f, 16).Size(1, .7f, .35f).Move(.68f, .6f, .66f).Mirror().Paint(Cheek),
            Lathe(16, .02f, (0, 0), (.09f, 0), (.07f, .62f), (.11f, .7f), (0, .7f)).Move(.74f, 1.1f, -.2f).Paint(Iron),
            Disc(.17f, .12f, .03f, 24).Move(.82f, .2f, .6f).Mirror().Metal(Tin),
            Disc(.12f, .14f, .02f, 20).Move(.82f, .2f, .61f).Mirror().Glow(Lamp),
            HardHat(Cream).Size(2.5f, 1.9f, 1.8f).Move(0, 1.24f, .06f));
        // The step of 2 skips 0, so there are just two teeth, side by side.
        for (int i = -1; i <= 1; i += 2) body.Add(Box(.15f, .17f, .06f, .02f).Move(i * .085f, .2f, .79f).Paint(Snow));
        // Each stripe is tilted before it is moved, so it leans in its own place. The test is for
        // 0 because in C# a negative odd number leaves -1, not 1; so the colours alternate across
        // the middle as well.
        for (int i = -5; i <= 5; i++) body.Add(Box(.15f, .1f, .04f, .01f).Turn(0, 0, 24).Move(i * .16f, .0f, .66f)
            .Paint(i % 2 == 0 ? Dark : Cream));
        // The length of the boom, also used to hang the jaw at its end.
        const float reach = 1.75f;
        // The bar is raised by half its length, which puts the origin at its lower end, inside the
        // iron ball. The boom therefore leans round that joint.
        var boom = Box(.26f, reach, .22f, .06f).Move(0, reach / 2, 0).Paint(Ochre)
            .Add(Limb(P(.2f, .1f, .06f), P(.16f, reach * .8f, .06f), .045f, .035f, 10).Mirror().Metal(Tin), Ball(.2f, 18).Metal(Iron));
        // A lower jaw with teeth, wide open: whatever lies in it is seen.
        Vector2[] bowl = [new(-1, .42f), new(-.86f, 0), new(-.5f, -.26f), new(.5f, -.26f), new(.86f, 0), new(1, .42f), new(.9f, .44f),
            new(.76f, .08f), new(.44f, -.12f), new(-.44f, -.12f), new(-.76f, .08f), new(-.9f, .44f)];
        // The outline runs along the outside from left to right and back along the inside, so the
        // cut gives an open shell and not a full block. The back plate rises to .15 but the front
        // one only to -.02, which leaves the load in view. The iron ball, .3 below the origin, is
        // the joint with the boom.
        var jaw = Cut(bowl, .8f, .03f, .04f).Paint(Rust).Add(Box(1.5f, .3f, .06f, .02f).Move(0, .0f, -.38f).Paint(Rust),
            Box(1.34f, .2f, .06f, .02f).Move(0, -.12f, .4f).Paint(Ochre), Ball(.16f, 16).Move(0, -.3f, 0).Metal(Iron));
        for (int i = -3; i <= 3; i++) jaw.Add(Lathe(12, .01f, (0, 0), (.085f, 0), (.05f, .14f), (0, .2f)).Move(i * .2f, -.03f, .4f)
            .Paint(Snow));
        // Each part hangs on the one before it: tracks, body, boom, jaw. The jaw's origin is .3
        // past the end of the boom, and its ball .3 lower, so the ball falls exactly on the tip.
        // At rest the jaw is .55 + 1.5 + 2.05 = 4.1 above the ground.
        var toy = new Toy().Part("tracks", "", P(0, 0, 0), under).Part("body", "tracks", P(0, .55f, 0), body)
            .Part("boom", "body", P(0, 1.5f, -.1f), boom).Part("jaw", "boom", P(0, reach + .3f, .05f), jaw);
        // The seven places belong to the tracks and not to the jaw, so they can leave it singly.
        // They begin together at height 4, near the resting jaw, and have to be moved from there
        // by whoever uses them.
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "tracks", P(0, 4, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the masons

    /// <summary>A tower of bricks without a door, open above. Whoever stands on "1" stands at the height of its brink, by which it is placed, and can be put lower.</summary>
    static Toy MasonTower()
    {
        const float half = .56f, deep = .5f;
        string[] bricks = ["#c98f78", "#bf8470", "#d39c84", "#b97c6b"];
        // Four walls whose upper edge is at 0, the brink, with nothing across the top. The
        // mortar's face lies at z .47 and the bricks stand out from it to .53, which makes the
        // joints.
        var s = Box(2 * half - .04f, 6, .1f, .02f).Move(0, -3, deep - .08f).Paint(Mortar)
            .Add(Box(.1f, 6, 2 * deep, .02f).Move(half - .05f, -3, 0).Mirror().Paint("#c98f78"),
            Box(2 * half, 6, .1f, .02f).Move(0, -3, -deep).Paint("#a87362"));
        for (int row = 0; row < 15; row++)
            for (int k = -2; k <= 2; k++)
            {
                // Odd rows are shifted by half of the .38 spacing, and each brick is cut off at
                // the corners. In an even row k = -1 to 1 give three whole bricks. In an odd row k
                // = 1 has its middle at .57 and is cut to .393 up to .56, a piece of .167.
                float x = k * .38f + (row % 2 == 0 ? 0 : .19f), from = MathF.Max(x - .177f, -half), to = MathF.Min(x + .177f, half);
                // Bricks that lie outside come out with a negative width, such as -.023 for k = 2
                // in an even row, and must not reach Box. && binds before ||, so the second half
                // leaves out one brick only: the right one of the top row.
                if (to - from < .06f || row == 0 && k == 1) continue;
                // The 20 keeps the sum above zero, since a negative remainder would be no valid
                // index. The factors 7 and 3 both leave 3 when divided by 4, so neighbours in a
                // row, and bricks with the same k in rows next to each other, differ in colour.
                s.Add(Box(to - from, .165f, .12f, .022f).Move((from + to) / 2, -.09f - row * .19f, deep - .03f)
                    .Paint(bricks[(row * 7 + k * 3 + 20) % 4]));
            }
        // In chalk: up for a look, and down again.
        var tip = Cut([new(-.17f, 0), new(.17f, 0), new(0, .2f)], .02f, .004f).Move(0, .2f, 0);
        // The arrow is made of one tip and its copy turned by 180, and lies on the face of the
        // bricks, not inside them.
        s.Add(Box(.1f, .42f, .02f, .004f).Add(tip, tip.Copy().Turn(0, 0, 180)).Move(0, -.62f, deep + .04f).Paint(Snow));
        return new Toy().Part("tower", "", P(0, 0, 0), s.Add(Egg(.12f, .035f, .07f, 14).Move(-.2f, 0, deep - .04f).Paint(Mortar),
            Cut([new(0, 0), new(.1f, .07f), new(.24f, 0), new(.1f, -.07f)], .012f, .003f).Turn(0, -70).Move(.12f, .03f, deep - .02f)
            .Metal(Tin),
            Limb(P(.12f, .03f, deep - .02f), P(.0f, .08f, deep), .02f, .024f, 8).Wood(Walnut))).Part("1", "tower", P(0, 0, -.08f));
    }

    /// <summary>Steps that lead nowhere, placed by the topmost one, on which there is room for one.</summary>
    static Solid Ladder()
    {
        // The board's upper side is at 0, so whoever is put at the ladder's origin stands on it.
        var s = Box(.74f, .07f, .5f, .02f).Move(0, -.035f, 0).Wood(Plank);
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .3f, -.05f, .14f), P(x * .46f, -3.4f, .8f), .045f, .05f, 8).Wood(Oak),
            Limb(P(x * .3f, -.05f, -.14f), P(x * .42f, -3.4f, -.6f), .035f, .04f, 8).Wood(Oak));
        // The eight rungs follow the front legs: these come forward .66 and spread .16 on each
        // side over a drop of 3.35, which is about .073 forward and .036 wider for every .37 down.
        // Change the legs and these two numbers have to follow.
        for (int i = 1; i < 9; i++) s.Add(Box(.6f + i * .036f, .05f, .13f, .015f).Move(0, -i * .37f, .16f + i * .073f).Wood(Plank));
        return s;
    }

    // ---------------------------------------------------------------- the painter

    /// <summary>
    /// A chameleon as long as the house on whose ridge it lies. Its "skin" takes the paint of the mesh, and its eyes stay when that is gone. The brush is in its "tail".
    /// The house stands on the ground, and its wall is 20 wide and 15 high.
    /// </summary>
    static Toy Chameleon()
    {
        // A model unit is 5 of the units in the summaries: tall is 3, and the wall is 15 high.
        const float half = 2.1f, tall = 3;
        // The wall is one unit higher than it shows and begins at -1, under the ground. Its front
        // is at z 0, and the paint is laid on from there.
        var house = Box(2 * half, tall + 1, .2f, .03f).Move(0, tall / 2 - .5f, -.1f).Paint("#e9d9bd")
            .Add(Box(2 * half + .3f, .12f, .7f, .03f).Move(0, tall + .05f, 0).Wood(Oak),
            Box(2 * half + .16f, .14f, .26f, .03f).Move(0, .06f, -.06f).Paint(Iron),
            Box(.14f, tall, .26f, .03f).Move(half, tall / 2, -.08f).Mirror().Paint(Cream));
        // what is painted already
        Vector2[] fresh = [new(-half + .1f, .2f), new(-.5f, .2f), new(-.42f, .5f), new(-.62f, .9f), new(-.3f, 1.3f), new(-.5f, 1.8f),
            new(-.2f, 2.2f), new(-.36f, tall - .06f), new(-half + .1f, tall - .06f)];
        // The left and upper edges of the outline are straight, and the right one is ragged, where
        // the work has stopped.
        house.Add(Cut(fresh, .02f, .004f, .05f).Move(0, 0, .005f).Paint("#9cc3b7"));
        // The sine gives drips of unequal length that are the same each time, from .16 for the
        // first to about .2 for the second.
        for (int i = 0; i < 5; i++) house.Add(Egg(.03f, .16f + .05f * MathF.Sin(i * 2.1f), .015f, 12).Move(-.62f - i * .31f, .2f, .02f)
            .Paint("#9cc3b7"));
        var skin = Tube(.2f, .2f, 24, 1, P(-1.2f, .34f, 0), P(-.6f, .42f, 0), P(0, .46f, 0), P(.6f, .42f, 0), P(1.2f, .3f, 0))
            .Size(1, 1.2f, 1.25f).Add(Egg(.95f, .36f, .32f, 34).Move(-.1f, .42f, 0), Egg(.42f, .32f, .3f, 30).Move(-1.46f, .5f, .04f),
            Egg(.24f, .17f, .24f, 24).Move(-1.78f, .42f, .06f),
            Cut([new(-.3f, 0), new(.3f, 0), new(.34f, .3f), new(.1f, .42f)], .12f, .04f, .08f).Move(-1.3f, .68f, 0));
        // Thirteen spines from x -1 to .92. Their feet follow an arch that is highest between the
        // sixth and the seventh; the first stands at .63 and the last at .58, so they stay on the
        // back.
        for (int i = 0; i < 13; i++) skin.Add(Lathe(10, .01f, (0, 0), (.06f, 0), (0, .13f))
            .Move(-1 + i * .16f, .76f - .024f * MathF.Pow((i - 5.5f) * .42f, 2), 0));
        foreach (float x in new[] { -.85f, .55f }) skin.Add(Tube(.1f, .07f, 12, 1, P(x, .36f, .24f),
            P(x - .16f, .16f, .4f), P(x, .02f, .38f)), Egg(.15f, .06f, .09f, 14).Move(x, .02f, .4f), Egg(.07f, .05f, .1f, 12).Move(x - .1f,
            .0f, .42f));
        // Everything added so far takes the template's colour. The pale spots and the mouth are
        // added after this call so that they keep their own paint.
        skin.Tinted();
        // The spots lie further back the further they are from the middle, such as .264 at x -.6,
        // because the body narrows there.
        foreach (var (x, y, r) in new[] { (-.6f, .5f, .1f), (-.2f, .42f, .13f), (.22f, .52f, .1f),
            (.52f, .4f, .08f), (-.95f, .42f, .07f) }) skin.Add(Egg(r, r, .05f, 18).Move(x, y, .3f - .06f * MathF.Abs(x)).Paint("#f3ead6"));
        // A spiral of 27 points that turns by 8.2 radians, about 1.3 times round, while its radius
        // shrinks from .62 to .17. At u = 0 it is at the origin, where the tail joins the body.
        // The small drift in z keeps the coils from running into each other.
        Vector3[] curl = [.. Enumerable.Range(0, 27).Select(static i => i / 26f)
            .Select(static u => P(.62f - .62f * MathF.Cos(u * 8.2f) * (1 - .72f * u),
            -.62f * MathF.Sin(u * 8.2f) * (1 - .72f * u), .1f * u))];
        var tail = Tube(.17f, .06f, 16, 1, curl).Tinted();
        var brush = Limb(P(0, 0, 0), P(.1f, -.62f, 0), .035f, .045f, 10).Wood(Oak)
            .Add(Box(.24f, .12f, .1f, .02f).Turn(0, 0, 9).Move(.11f, -.68f, 0).Metal(Brass),
            Box(.23f, .2f, .08f, .03f).Turn(0, 0, 9).Move(.135f, -.82f, 0).Felt("#9cc3b7"));
        // The brush hangs on the house, not on the tail, though it starts near the tail's tip: (2,
        // 3.12, .42) against about (1.94, 3.26, .22). Whoever moves the tail has to move the brush
        // as well.
        var toy = new Toy().Part("house", "", P(0, 0, 0), house).Part("skin", "house", P(.1f, tall + .1f, .12f),
            skin.Add(Tube(.018f, .018f, 8, 1, P(-2, .36f, .2f), P(-1.8f, .3f, .3f), P(-1.5f, .34f, .34f), P(-1.32f, .42f, .32f))
            .Paint(Ink)))
            .Part("tail", "skin", P(1.16f, .32f, 0), tail).Part("brush", "house", P(2, tall + .12f, .42f), brush);
        // The eyes are parts of the house, which is why they stay when "skin" is hidden. Their
        // places are given from the ground, so they don't follow if the skin is moved.
        foreach (int i in new[] { 1, 2 })
            toy.Part($"eye{i}", "house", i == 1 ? P(-1.52f, tall + .72f, .36f) : P(-1.2f, tall + .86f, .22f),
                Ball(.16f, 22).Paint("#f3ead6"), Lathe(20, .01f, (0, .05f), (.13f, .05f), (.1f, .16f), (0, .19f)).Turn(0, 90).Paint(Snow),
                Ball(.055f, 14).Move(0, 0, .17f).Paint(Ink), Ball(.018f, 8).Move(.02f, .03f, .215f).Paint(Snow));
        return toy;
    }

    /// <summary>A pot of paint that takes the colour of its template, placed by its brim. Whoever stands on "1" is in it up to the knees.</summary>
    static Toy PaintPot() => new Toy().Part("pot", "", P(0, 0, 0), Lathe(32, .02f, (0, -.62f), (.42f, -.62f), (.44f, 0), (.4f, 0),
        (.39f, -.1f), (0, -.1f)).Metal("#b9c3cf"), Lathe(30, .01f, (0, -.11f), (.395f, -.11f), (.395f, -.06f), (0, -.06f)).Tinted(),
        Egg(.07f, .22f, .03f, 14).Move(-.14f, -.14f, .42f).Tinted(), Egg(.05f, .14f, .03f, 14).Move(.06f, -.08f, .435f).Tinted(),
        Band(.42f, .46f, -.03f, .03f).Metal(Tin), Tube(.014f, .014f, 8, 1, P(-.45f, -.06f, 0), P(-.3f, -.34f, .32f),
        P(.1f, -.46f, .47f), P(.45f, -.06f, 0)).Metal(Brass),
        Lathe(24, .02f, (0, -6), (.3f, -6), (.36f, -.64f), (0, -.64f)).Wood(Plank)).Part("1", "pot", P(0, -.4f, 0));
}
