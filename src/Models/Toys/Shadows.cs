namespace Models;

/// <summary>Shadows without anybody who casts them.</summary>
static class Shadows
{
    public static IEnumerable<Model> All =>
    [
        new("tall-hat-shadow", Kind.Hanging, () => TallHat(false)),
        new("tall-hat-shadow-long", Kind.Hanging, () => TallHat(true)),
    ];

    /// <summary>Somebody with a tall hat and a suitcase, 2.3 high; the long one lies on the ground, its feet towards the player.</summary>
    static Solid TallHat(bool lies)
    {
        Vector2[] half = [new(.05f, 0), new(.24f, 0), new(.23f, .1f), new(.15f, .14f), new(.17f, .7f), new(.33f, .72f), new(.36f, 1.1f),
            new(.3f, 1.38f), new(.12f, 1.46f), new(.11f, 1.52f), new(.19f, 1.62f), new(.18f, 1.74f),
            new(.35f, 1.75f), new(.35f, 1.81f), new(.21f, 1.82f), new(.24f, 2.32f)];
        var s = Cut(half.Concat(half.Reverse().Select(static p => new Vector2(-p.X, p.Y))), .012f, .002f, .02f)
            .Add(Cut([new(.36f, .2f), new(.9f, .2f), new(.9f, .58f), new(.36f, .58f)], .012f, .002f, .03f),
            Cut([new(.54f, .58f), new(.72f, .58f), new(.72f, .68f), new(.54f, .68f)], .012f, .002f, .02f),
                Limb(P(.32f, 1.2f, 0), P(.62f, .68f, 0), .05f, .05f, 4).Size(1, 1, .1f));
        s.Paint("#5d6471", roughness: .95f);
        return lies ? s.Size(1, 1.6f, 1).Turn(0, -90) : s;
    }
}
