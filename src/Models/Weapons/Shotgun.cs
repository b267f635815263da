namespace Models;

/// <summary>
/// A shotgun that breaks open like a book: "barrel" turns about the pin below its breech, and "shells" slide out of it. It is held
/// like the rifle, and its bores lie side by side at y = 0.
/// </summary>
static class Shotgun
{
    public static IEnumerable<Model> All =>
    [
        new("shell-case", Kind.Held, () => Shell()),
    ];

    const float Bore = .0215f;

    static readonly Vector3 pin = P(0, -.048f, -.125f);

    /// <summary>Barrels and what is around them turn together; more sits on the stock and the body.</summary>
    public static Toy Make(string paint, string wood, Solid barrels, Solid? stock = null, Solid? body = null)
    {
        var g = new Toy().Part("shotgun", "", P(0, 0, 0));
        g.Part("stock", "shotgun", P(0, 0, 0), Stock(wood), stock ?? new());
        g.Part("body", "shotgun", P(0, 0, 0), Body(paint), body ?? new());
        g.Part("barrel", "body", pin, barrels.Move(-pin));
        return g.Part("shells", "barrel", P(0, 0, -.10f) - pin, Shells());
    }

    /// <summary>One for each bore.</summary>
    public static Solid Pair(Solid one) => one.Copy().Move(-Bore, 0, 0).Add(one.Move(Bore, 0, 0));

    static Solid Stock(string wood) => Loft(3, (.40f, -.086f, .026f, .074f, .75f), (.30f, -.078f, .029f, .066f, .75f),
        (.20f, -.062f, .029f, .048f, .8f),
            (.12f, -.046f, .026f, .034f, .9f), (.04f, -.030f, .032f, .036f, .7f), (-.02f, -.022f, .036f, .038f, .6f))
        .Add(Skin(
        [
            new(P(0, -.055f, .085f), Vector3.UnitX, P(0, .35f, .93f), .023f, .034f, .85f),
            new(P(0, -.11f, .108f), Vector3.UnitX, P(0, .3f, .95f), .023f, .030f, .85f),
            new(P(0, -.165f, .130f), Vector3.UnitX, P(0, .3f, .95f), .026f, .034f, .85f),
        ], 20, .5f)).Wood(wood, .28f).Add(
            Loft(2, (.455f, -.088f, .026f, .076f, .7f), (.42f, -.087f, .028f, .077f, .7f)).Gloss(Ink, .6f),
            Loft(2, (.418f, -.087f, .0285f, .0775f, .7f), (.405f, -.087f, .0285f, .0775f, .7f)).Metal(Brass, .25f),
            Solid.Star(.026f, .012f).Turn(90).Move(.0295f, -.070f, .27f).Metal(Brass, .25f).Mirror());

    /// <summary>The action, with its guard, two triggers, two hammers and the lever that opens it.</summary>
    static Solid Body(string paint)
    {
        var guard = Tube(.006f, .006f, 8, 1, P(0, -.055f, -.075f), P(0, -.095f, -.07f), P(0, -.112f, -.045f), P(0, -.114f, .01f),
            P(0, -.108f, .045f), P(0, -.08f, .065f));
        var trigger = Tube(.006f, .005f, 8, 1, P(0, -.058f, 0), P(0, -.082f, -.008f), P(0, -.098f, -.018f));
        var hammer = Tube(.008f, .006f, 8, 1, P(.026f, .012f, -.005f), P(.028f, .040f, .010f), P(.028f, .050f, .030f));
        return Loft(3, (.03f, -.012f, .036f, .034f, .55f), (-.02f, -.010f, .044f, .038f, .45f), (-.095f, -.010f, .046f, .038f, .45f))
            .Paint(paint, roughness: .2f).Add(
            Solid.Box(.094f, .010f, .10f, .003f).Move(0, -.020f, -.045f).Paint(Cream),
            guard.Metal(Brass, .25f), trigger.Copy().Metal(Tin, .2f), trigger.Move(0, 0, .026f).Metal(Tin, .2f),
            hammer.Mirror().Metal(Brass, .22f),
            Solid.Box(.014f, .008f, .06f, .003f).Move(0, .030f, .012f).Metal(Tin, .2f));
    }

    /// <summary>Open at the breech, so that one looks into them when it breaks.</summary>
    public static Solid Barrels(float end = .62f)
    {
        var tube = Along(Lathe(24, .003f, (.0155f, .10f), (.0235f, .10f), (.0225f, .30f), (.0205f, end - .08f), (.0205f, end - .06f),
            (.029f, end), (.0185f, end), (.0155f, end - .06f), (.0155f, .10f)));
        return Pair(tube).Metal(Steel, .24f).Add(
            Solid.Box(.012f, .008f, end - .14f, .002f).Move(0, .021f, -(end + .1f) / 2).Metal(Brass, .25f),
            Ball(.0075f, 14).Move(0, .031f, .05f - end).Gloss(Red, .1f),
            Pair(Along(Lathe(24, .002f, (0, end - .10f), (.0245f, end - .10f), (.0245f, end - .085f), (0, end - .085f))))
                .Metal(Brass, .22f));
    }

    /// <summary>Two of them, with their brass ends towards the player.</summary>
    static Solid Shells() => Pair(Along(Lathe(18, .002f, (0, -.003f), (.0175f, -.003f), (.0175f, .002f), (.0150f, .003f), (.0150f, .014f),
        (0, .014f)))).Metal(Brass, .2f)
        .Add(Pair(Along(Lathe(18, .002f, (.0148f, .012f), (.0148f, .058f), (0, .058f)))).Paint(Red, roughness: .25f));

    /// <summary>A single one, as it flies out.</summary>
    public static Solid Shell() => Lathe(18, .002f, (0, 0), (.0175f, 0), (.0175f, .005f), (.015f, .006f), (.015f, .017f), (0, .017f))
        .Metal(Brass, .2f)
        .Add(Lathe(18, .003f, (.0148f, .015f), (.0148f, .058f), (.012f, .058f), (.012f, .02f)).Paint(Red, roughness: .25f));
}
