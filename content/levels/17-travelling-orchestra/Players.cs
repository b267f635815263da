namespace Models;

/// <summary>What the players of the Travelling Orchestra have in common: eyes that follow the beat, chairs, stands and lanterns.</summary>
static class Players
{
    public const string Coat = "#3f4a68", Tin = "#b9c4c9", Ice = "#bfe0ee";

    /// <summary>A way through all these points, without corners.</summary>
    public static Vector3[] Round(params Vector3[] points)
    {
        const int steps = 3;
        var way = new Vector3[(points.Length - 1) * steps + 1];
        for (int i = 0; i < way.Length; i++)
        {
            int k = Math.Min(i / steps, points.Length - 2);
            var (a, b, c, d) = (points[Math.Max(0, k - 1)], points[k], points[k + 1], points[Math.Min(points.Length - 1, k + 2)]);
            float t = i / (float)steps - k;
            way[i] = .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }
        return way;
    }

    /// <summary>A thin stick whose ends nobody sees.</summary>
    public static Solid Rod(Vector3 a, Vector3 b, float from, float to) => Tube(from, to, 7, 0, a, b);

    /// <summary>Eyes on a part. Clips move their pupils, "look", and their lids, "lids", which hang shut.</summary>
    public static Toy Awake(this Toy toy, string on, Vector3 at, float apart, float size, string skin, string number = "")
    {
        var pupils = Egg(size * .52f, size * .64f, size * .2f, 10).Paint(Ink)
            .Add(Ball(size * .15f, 6).Move(size * .14f, size * .24f, size * .17f).Paint(Snow));
        var lid = Egg(size * 1.1f, size * 1.3f, size * .74f, 12).Gloss(skin).Add(
            Tube(size * .07f, size * .07f, 5, 0, P(-size * .9f, -size * .5f, size * .42f), P(0, -size * .78f, size * .62f),
            P(size * .9f, -size * .5f, size * .42f)).Paint(Ink));
        return toy.On(on, Egg(size, size * 1.2f, size * .45f, 14).Move(apart, 0, 0).Mirror().Move(at).Gloss(Snow, .2f))
            .Part("look" + number, on, at + P(0, 0, size * .38f), pupils.Copy().Move(apart, 0, 0), pupils.Move(-apart, 0, 0))
            .Part("lids" + number, on, at + P(0, size * 1.3f, 0), lid.Move(apart, -size * 1.3f, 0).Mirror());
    }

    /// <summary>A chair of bentwood, placed by its seat.</summary>
    public static Solid Chair() => Lid(.42f, .09f, 26).Move(0, -.045f, 0).Felt("#8b5a63").Add(
        Band(.38f, .45f, -.1f, -.04f).Wood(Oak), Rod(P(.3f, -.08f, .2f), P(.36f, -4, .26f), .035f, .03f).Mirror().Wood(Oak),
        Rod(P(.3f, -.08f, -.24f), P(.36f, -4, -.3f), .035f, .03f).Mirror().Wood(Oak),
        Tube(.035f, .035f, 6, 0, Round(P(-.36f, -.05f, -.26f), P(-.4f, .5f, -.34f), P(-.24f, .84f, -.38f), P(0, .92f, -.4f),
        P(.24f, .84f, -.38f), P(.4f, .5f, -.34f), P(.36f, -.05f, -.26f))).Wood(Oak),
        Ringlet(.38f, .02f, 20, 4).Turn(0, 90).Move(0, -.6f, 0).Wood(Oak));

    /// <summary>A music stand, placed by the ledge on which something stands before the notes.</summary>
    public static Solid Stand(string colour)
    {
        var s = Box(1, .05f, .34f, .015f).Move(0, -.025f, .04f).Paint(colour)
            .Add(Box(.96f, .7f, .04f, .02f).Turn(0, -14).Move(0, .32f, -.22f).Paint(colour),
            Box(.42f, .58f, .02f, .005f).Turn(0, -14).Move(.225f, .32f, -.185f).Mirror().Paint(Cream),
            Rod(P(0, 0, -.1f), P(0, -4, -.1f), .045f, .05f).Metal(Brass), Ball(.08f, 12).Move(0, -.12f, -.1f).Metal(Brass));
        for (int i = 0; i < 4; i++) s.Add(Box(.34f, .012f, .01f, 0).Turn(0, -14)
            .Move(.225f, .16f + i * .11f, -.215f + .172f - .17f - i * .027f + .06f).Mirror().Paint(Steel));
        return s;
    }

    /// <summary>A paper lantern on a cord, placed by its hook.</summary>
    public static Solid Lantern(string colour = "#f3cf8b") => Egg(.25f, .24f, .25f, 14).Move(0, -.38f, 0).Glow(colour).Add(
        Lid(.12f, .05f, 10).Move(0, -.62f, 0).Paint(Walnut), Lid(.12f, .05f, 10).Move(0, -.14f, 0).Paint(Walnut),
        Rod(P(0, 0, 0), P(0, -.14f, 0), .008f, .008f).Paint(Ink));

    /// <summary>A note with a flag, 1 high.</summary>
    public static Solid Note(string colour) => Egg(.17f, .13f, .07f, 10).Turn(0, 0, 20)
        .Add(Rod(P(.15f, .03f, 0), P(.15f, .84f, 0), .025f, .025f),
        Cut([new(.14f, .86f), new(.4f, .62f), new(.38f, .4f), new(.3f, .56f), new(.14f, .64f)], .05f, .012f)).Paint(colour);

    /// <summary>A wheel with spokes that stands upright.</summary>
    public static Solid Wheel(float radius)
    {
        var wheel = Ringlet(radius, .07f, 30, 6).Paint("#42627a").Add(Disc(.14f, .16f, .02f, 18).Metal(Brass));
        for (int i = 0; i < 10; i++) wheel.Add(Rod(P(0, .1f, 0), P(0, radius - .04f, 0), .035f, .028f).Turn(0, 0, i * 36).Wood(Oak));
        return wheel;
    }
}
