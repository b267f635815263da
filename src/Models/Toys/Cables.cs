namespace Models;

/// <summary>
/// A cable goes round two masts: above to the right, below back to the left. Letters hang on it, and a little disc seals each of them.
/// </summary>
static class Cables
{
    public static IEnumerable<Model> All =>
    [
        new("cable", Kind.Hanging, Line),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a";

    /// <summary>It carries "1" to "6", and is placed by the middle between its two ropes.</summary>
    static Toy Line()
    {
        const float half = 1.45f, radius = .62f;
        var masts = Limb(P(half, 0, -.14f), P(half, -5, -.14f), .05f, .07f, 10).Paint(Dark).Add(
            Ringlet(radius - .04f, .035f, 40, 8).Move(half, 0, -.02f).Paint(Shade),
            Disc(.1f, .14f, .02f, 20).Move(half, 0, -.03f).Metal(Brass));
        for (int i = 0; i < 3; i++) masts.Add(Limb(P(-radius + .05f, 0, 0), P(radius - .05f, 0, 0), .02f, .02f, 6).Turn(0, 0, i * 60 + 30)
            .Move(half, 0, -.02f).Paint(Pale));
        return Letters(new Toy().Part("rope", "", P(0, 0, 0), Rope(half, radius), masts.Mirror()), 6);
    }

    /// <summary>Two straight ropes and the bends that join them.</summary>
    public static Solid Rope(float half, float radius)
    {
        const int bend = 12;
        var way = Enumerable.Range(0, 2 * bend + 3).Select(i =>
        {
            int side = i % (2 * bend + 2) <= bend ? 1 : -1, k = i % (2 * bend + 2) % (bend + 1);
            float a = k * MathF.PI / bend;
            return P(side * (half + radius * MathF.Sin(a)), side * radius * MathF.Cos(a), 0);
        });
        return Tube(.02f, .02f, 6, .3f, [.. way]).Paint(Dark);
    }

    /// <summary>Hangs letters on the part "rope", each with a place for its seal.</summary>
    public static Toy Letters(Toy toy, int count)
    {
        for (int i = 1; i <= count; i++) Letter(toy, $"{i}", "rope", P(0, 0, 0));
        return toy;
    }

    /// <summary>One letter on a hook; its seal is the joint of this name.</summary>
    public static Toy Letter(Toy toy, string seal, string on, Vector3 at) => toy
        .Part("letter" + seal, on, at, Disc(.055f, .05f, .01f, 16).Move(0, .03f, 0).Metal(Brass),
        Limb(P(0, .02f, 0), P(0, -.14f, 0), .014f, .014f, 6).Metal(Brass),
            Envelope().Move(0, -.32f, 0))
        .Part(seal, "letter" + seal, P(0, -.32f, .05f));

    /// <summary>A letter that looks at the player with its back.</summary>
    public static Solid Envelope(string paper = Cream) => Box(.58f, .4f, .03f, .012f).Paint(paper).Add(
        Cut([new(-.275f, .19f), new(0, -.04f), new(.275f, .19f)], .042f, .006f, .01f).Paint("#e3d3b3"),
        Limb(P(-.27f, -.18f, .014f), P(-.05f, .0f, .014f), .006f, .006f, 5).Mirror().Paint("#cdbb97"));

    /// <summary>A red board with two bars, for whatever stands still. It is 1 wide.</summary>
    public static Solid Halt()
    {
        Vector2[] board = [.. Enumerable.Range(0, 8).Select(static i => (i + .5f) * MathF.PI / 4)
            .Select(static a => new Vector2(.5f * MathF.Cos(a), .5f * MathF.Sin(a)))];
        return Cut(board, .06f, .01f).Paint(Snow).Add(Cut(board, .08f, .01f).Size(.9f, .9f, 1).Paint("#d8432f"),
            Box(.12f, .46f, .06f, .02f).Move(.13f, 0, .05f).Mirror().Paint(Snow));
    }
}
