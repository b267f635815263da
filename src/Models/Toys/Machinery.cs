namespace Models;

/// <summary>What a toy works lends to a fair.</summary>
static class Machinery
{
    public static IEnumerable<Model> All =>
    [
        new("hoist", Kind.Hanging, () => Hoist()),
        new("cog", Kind.Hanging, Cog),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a";

    static readonly (float X, float Chain)[] hooks = [(-1.26f, .42f), (-.42f, .16f), (.42f, .66f), (1.26f, .3f)];

    /// <summary>A hoist with four chains of different lengths. It is placed by its beam, and its legs go on below the ground.</summary>
    public static Solid Hoist()
    {
        const float half = 1.72f, tall = 4;
        var legs = Limb(P(half, -.05f, 0), P(half + .16f, -tall, .34f), .055f, .07f, 8)
            .Add(Limb(P(half, -.05f, 0), P(half + .16f, -tall, -.34f), .055f, .07f, 8),
                Limb(P(half - .62f, -.08f, 0), P(half + .02f, -.62f, 0), .035f, .035f, 8));
        var s = Box(2 * half + .4f, .16f, .2f, .03f).Paint("#d9b56c").Add(
            Box(2 * half + .1f, .05f, .24f, .015f).Move(0, -.09f, 0).Paint(Dark), legs.Paint(Shade).Mirror(),
            Fittings.Gear(.3f, Pale, Brass).Move(0, .2f, .02f), Fittings.Gear(.19f, Cream, Brass).Turn(0, 0, 9).Move(.44f, .14f, .03f));
        foreach (var (x, chain) in hooks)
        {
            s.Add(Box(.17f, .13f, .3f, .03f).Move(x, -.12f, 0).Paint(Dark),
                Ringlet(.032f, .012f, 14, 6).Move(x, -.17f - chain, 0).Metal(Brass, .2f));
            for (float y = .2f; y < .14f + chain; y += .05f) s.Add(Egg(.013f, .03f, .013f, 6).Move(x, -y, 0).Metal(Steel));
        }
        return s;
    }

    /// <summary>A little stage on a post, with a cogwheel that turns behind it. It is placed by its floor.</summary>
    public static Toy Cog()
    {
        const float floor = .42f;
        var post = Lathe(14, .01f, (0, -4), (.08f, -4), (.08f, -.3f), (floor - .08f, -.1f), (0, -.1f)).Paint(Shade)
            .Add(Lid(floor, .1f, 28).Move(0, -.05f, 0).Wood(Oak), Band(.07f, .095f, -.56f, -.48f).Paint(Cream),
                Limb(P(0, -.5f, -.06f), P(0, .46f, -.34f), .04f, .04f, 8).Paint(Shade));
        return new Toy().Part("post", "", P(0, 0, 0), post).Part("cog", "post", P(0, .46f, -.34f), Fittings.Gear(.66f, Dark, Steel));
    }
}
