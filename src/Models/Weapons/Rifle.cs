namespace Models;

/// <summary>
/// The second worked example: a rifle. The bore runs along -Z at y = 0, the muzzle is at z = -0.86, the butt at z = +0.42; keep length
/// to height near 4 : 1. Each part that can be upgraded or moves is a joint of its own.
/// </summary>
static class Rifle
{
    const float ScopeY = .078f;

    /// <summary>The plain one, or another with forms of its own in place of some parts, and more on the stock and the body.</summary>
    public static Toy Make(string paint = Red, string wood = "#a8622f", Solid? barrel = null, Solid? muzzle = null, Solid? scope = null,
        Solid? stock = null, Solid? body = null)
    {
        var r = new Toy().Part("rifle", "", P(0, 0, 0));
        r.Part("stock", "rifle", P(0, 0, 0), Stock(paint, wood), stock ?? new());
        r.Part("body", "rifle", P(0, 0, 0), Body(paint), body ?? new());
        r.Part("magazine", "body", P(0, -.060f, -.125f), Magazine(paint));
        r.Part("trigger", "body", P(0, -.062f, .012f), Tube(.006f, .005f, 8, 1, P(0, -.003f, 0), P(0, -.023f, -.009f),
            P(0, -.038f, -.018f)).Metal(Tin, .2f));
        r.Part("bolt", "body", P(0, .004f, .05f), Bolt());
        r.Part("barrel", "rifle", P(0, 0, 0), barrel ?? Barrel(paint));
        r.Part("muzzle", "barrel", P(0, 0, -.81f), muzzle ?? Muzzle());
        return r.Part("scope", "rifle", P(0, ScopeY, 0), scope ?? Scope());
    }

    /// <summary>The glowing outline of every part, to be shown for one of them at a time.</summary>
    public static Toy Outline()
    {
        var r = Make();
        var shell = r.Body.Halo(.0075f, "#ffd23e").Tinted();
        r.Body.Corners.Clear();
        r.Body.Add(shell);
        return r;
    }

    static Solid Stock(string paint, string wood)
    {
        // One loft through nine sections (z, y, half width, half height, squareness), and a grip of its own.
        var s = Loft(3, (.40f, -.082f, .025f, .070f, .75f), (.30f, -.074f, .028f, .064f, .75f), (.20f, -.060f, .029f, .050f, .8f),
            (.12f, -.050f, .025f, .034f, .9f), (.05f, -.044f, .027f, .032f, .8f), (-.06f, -.040f, .033f, .036f, .65f),
            (-.24f, -.036f, .034f, .034f, .65f), (-.40f, -.030f, .030f, .028f, .7f), (-.50f, -.024f, .024f, .022f, .8f));
        var grip = Skin(
        [
            new(P(0, -.055f, .085f), Vector3.UnitX, P(0, .35f, .93f), .023f, .034f, .85f),
            new(P(0, -.11f, .108f), Vector3.UnitX, P(0, .3f, .95f), .023f, .030f, .85f),
            new(P(0, -.165f, .130f), Vector3.UnitX, P(0, .3f, .95f), .026f, .034f, .85f),
        ], 20, .5f);
        return s.Add(grip).Wood(wood, .28f).Add(
            Loft(2, (.455f, -.084f, .025f, .072f, .7f), (.42f, -.083f, .027f, .073f, .7f)).Gloss(Ink, .6f),
            Loft(2, (.418f, -.083f, .0275f, .0735f, .7f), (.405f, -.083f, .0275f, .0735f, .7f)).Metal(Brass, .25f),
            Loft(2, (-.30f, -.0345f, .0345f, .0335f, .65f), (-.36f, -.032f, .0335f, .032f, .66f)).Paint(Cream),
            Loft(2, (-.315f, -.034f, .0352f, .0342f, .65f), (-.345f, -.0325f, .0345f, .033f, .66f)).Paint(paint),
            Star(.026f, .012f).Turn(90).Move(.0285f, -.066f, .27f).Metal(Brass, .25f).Mirror());
    }

    static Solid Body(string paint)
    {
        var s = Loft(3, (.075f, -.010f, .022f, .022f, .6f), (.03f, -.006f, .028f, .030f, .5f), (-.16f, -.006f, .028f, .030f, .5f),
            (-.21f, -.004f, .024f, .025f, .7f));
        var guard = Tube(.006f, .006f, 8, 1, P(0, -.062f, -.075f), P(0, -.095f, -.07f), P(0, -.112f, -.045f), P(0, -.114f, .01f),
            P(0, -.108f, .045f), P(0, -.085f, .065f));
        return s.Paint(paint, roughness: .2f).Add(
            Box(.0595f, .012f, .17f, .004f).Move(0, -.014f, -.065f).Paint(Cream),
            Box(.061f, .022f, .075f, .006f).Move(0, .006f, -.06f).Metal(Steel, .3f),
            guard.Metal(Brass, .25f));
    }

    static Solid Magazine(string paint) => Box(.034f, .075f, .085f, .01f).Turn(0, 6).Move(0, -.035f, 0).Metal(Steel, .35f)
        .Add(Box(.040f, .016f, .093f, .006f).Turn(0, 6).Move(0, -.072f, -.003f).Paint(paint));

    /// <summary>Its joint lies on its axis: it turns up by about 60 degrees, then slides back by 7 cm.</summary>
    static Solid Bolt() => Along(Lathe(20, .003f, (0, -.075f), (.017f, -.075f), (.017f, 0), (0, 0))).Metal(Tin, .2f)
        .Add(Limb(P(.022f, -.002f, -.005f), P(.072f, -.022f, .005f), .0085f, .0075f).Metal(Tin, .18f),
            Ball(.0185f, 18).Move(.082f, -.026f, .007f).Gloss(Cream, .12f));

    public static Solid Barrel(string paint) =>
        Along(Lathe(24, .003f, (0, .18f), (.026f, .18f), (.025f, .26f), (.0185f, .31f), (.0165f, .79f), (0, .79f))).Metal(Steel, .26f)
        .Add(Along(Lathe(24, .002f, (0, .70f), (.0205f, .70f), (.0205f, .725f), (0, .725f))).Paint(paint),
            Along(Lathe(24, .002f, (0, .50f), (.0215f, .50f), (.0215f, .52f), (0, .52f))).Metal(Brass, .25f));

    public static Solid Muzzle() => Along(Lathe(24, .004f, (.010f, -.05f), (.024f, -.05f), (.027f, -.035f), (.027f, .035f), (.022f, .052f),
        (.011f, .052f), (.010f, -.01f)))
        .Metal(Brass, .22f).Add(Box(.006f, .028f, .016f, .002f).Move(0, .034f, .01f).Paint(Cream));

    public static Solid Scope(string paint = "#2b3a55")
    {
        Solid Ring(float from, float radius) =>
            Along(Lathe(36, .002f, (radius - .002f, from), (radius, from + .003f), (radius, from + .025f), (radius - .002f, from + .028f)))
                .Metal(Brass, .22f);
        Solid Knob(float height) => Lathe(18, .003f, (0, .015f), (.0165f, .015f), (.0165f, height), (0, height + .002f)).Metal(Brass, .22f);
        var tube = Along(Lathe(36, .004f, (0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.033f, -.155f), (.0345f, -.14f),
            (.0345f, -.075f),
            (.021f, -.04f), (.0195f, .13f), (.024f, .16f), (.037f, .21f), (.038f, .285f), (.033f, .29f), (.033f, .26f), (0, .26f)));
        var s = tube.Paint(paint, roughness: .22f).Add(Ring(-.125f, .0362f), Ring(.225f, .0395f),
            Lens(.0285f, 1).Move(0, 0, .1435f), Lens(.0335f, -1).Move(0, 0, -.272f),
            Knob(.042f).Move(0, 0, -.045f), Knob(.040f).Turn(0, 0, -90).Move(0, 0, -.045f));
        foreach (float z in new[] { .015f, -.115f })
        {
            s.Add(Along(Lathe(24, .003f, (.018f, -.011f), (.0265f, -.011f), (.0265f, .011f), (.018f, .011f))).Move(0, 0, z)
                .Add(Box(.026f, .042f, .022f, .004f).Move(0, -.040f, z)).Metal(Tin, .25f));
        }
        return s;
    }

    /// <summary>A lens is a flat disc with the normals of a ball: a perfect reflection from a few triangles.</summary>
    static Solid Lens(float radius, int side) => Lathe(32, 0, (0, 0), (radius * .5f, 0), (radius, 0)).Turn(0, -90 * side)
        .Each((ref q) => q.Normal = Vector3.Normalize(new(q.At.X, q.At.Y, side * radius * .75f))).Gloss("#174f93", .02f);

    /// <summary>As it lies on the counter and flies from the bolt.</summary>
    public static Solid Cartridge() => Lathe(18, .002f, (0, 0), (.0125f, 0), (.0125f, .004f), (.011f, .006f), (.011f, .022f), (0, .022f))
        .Metal(Brass, .2f)
        .Add(Lathe(18, .004f, (.0112f, .02f), (.0112f, .055f), (0, .058f)).Paint(Red, roughness: .25f));

    public static Solid Case() => Lathe(18, .002f, (0, 0), (.0125f, 0), (.0125f, .004f), (.011f, .006f), (.011f, .034f), (.0095f, .034f),
        (.0095f, .004f), (0, .004f)).Metal(Brass, .2f);
}
