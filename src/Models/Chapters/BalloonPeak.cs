namespace Models;

/// <summary>Levels 96 to 100: a hundred levels are a feast, with a band, a balloon that carries people, and its ground that is being built.</summary>
public sealed class BalloonPeak : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sky-site-1", Kind.Hanging, () => Site(1)),
        new("sky-site-2", Kind.Hanging, () => Site(2)),
        new("sky-site-3", Kind.Hanging, () => Site(3)),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765", Wicker = "#c99a5c";

    // ---------------------------------------------------------------- the bandstand

    const float Stage = 1.1f, Eaves = 1.32f;

    /// <summary>A round floor with a skirt of boards, placed by its top.</summary>
    static Solid Floor()
    {
        var floor = Lathe(32, .015f, (0, -.34f), (Stage, -.34f), (Stage, -.07f), (Stage + .05f, -.05f), (Stage + .05f, 0), (0, 0)).Wood(Plank)
            .Where(p => p.Y < -.06f, Cream);
        for (int i = 0; i < 16; i++)
            floor.Add(Disc(.19f, .02f, .004f, 16).Size(1, .62f, 1).Move(0, -.06f, Stage + .02f).Turn(i * 22.5f).Felt(i % 2 == 0 ? Shade : Pale));
        return floor.Add(Band(Stage + .03f, Stage + .065f, -.05f, -.01f).Metal(Brass));
    }

    static Solid Posts(float high)
    {
        var posts = new Solid();
        for (int i = 0; i < 6; i++)
            posts.Add(Limb(P(0, 0, Stage - .08f), P(0, high, Stage - .08f), .035f, .03f, 8).Turn(30 + i * 60));
        return posts.Paint(Cream);
    }

    /// <summary>It is hollow, swings up at its edge, and ends in a ball with a pennant.</summary>
    static Solid Roof()
    {
        const int gores = 12;
        const float wide = 360f / gores;
        var roof = Lathe(gores * 3, 0, (0, .5f), (.2f, .42f), (Stage + .1f, 0), (Stage + .2f, .02f), (Stage + .12f, .08f), (.62f, .3f), (.24f, .62f), (.07f, .95f),
            (0, .95f)).Felt(Cream).Where(p => (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Shade);
        for (int i = 0; i < gores; i++)
            roof.Add(Ball(.045f, 8).Move(0, -.01f, Stage + .17f).Turn((i + .5f) * wide).Glow(Lamp));
        return roof.Add(Ball(.09f, 14).Move(0, .99f, 0).Metal(Brass), Limb(P(0, 1, 0), P(0, 1.5f, 0), .016f, .014f, 6).Metal(Brass),
            Cut([new(0, 0), new(.4f, .12f), new(0, .24f)], .016f, .004f).Move(0, 1.24f, 0).Felt(Plum)).Move(0, Eaves, 0);
    }

    // ---------------------------------------------------------------- the balloon that carries people

    /// <summary>As wide as it is filled, from 0 to 1, and placed by its mouth.</summary>
    static Solid Envelope(float filled)
    {
        const int gores = 12, rows = 14;
        const float wide = 360f / gores;
        var skin = Lathe(gores * 3, 0, [.. Enumerable.Range(0, rows + 1).Select(i =>
        {
            float a = .28f + i * (MathF.PI - .28f) / rows;
            return (i == rows ? 0 : MathF.Sin(a) * (1 - .22f * MathF.Max(0, MathF.Cos(a))) * (.45f + .55f * filled), (.96f - MathF.Cos(a)) * (.35f + .85f * filled));
        })]).Felt(Cream).Where(p => (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Pale);
        return filled < 1 ? skin.Bend(p => P(p.X + .28f * p.Y * p.Y, p.Y - .12f * MathF.Abs(p.X), p.Z)) : skin;
    }

    /// <summary>It is woven, has a padded rim, and is placed by its floor.</summary>
    static Solid Basket()
    {
        var basket = Box(.62f, .42f, .52f, .07f).Move(0, .21f, 0).Wood(Wicker);
        for (int i = 0; i < 4; i++) basket.Add(Box(.65f, .03f, .55f, .012f).Move(0, .07f + i * .09f, 0).Wood(i % 2 == 0 ? Oak : Plank));
        return basket.Add(Box(.7f, .07f, .6f, .03f).Move(0, .43f, 0).Felt(Shade));
    }

    /// <summary>
    /// The festival ground while it is being built, on a staging: a floor and a basket, then a roof and half a balloon, then a feast that
    /// only waits for guests. It is placed by its boards.
    /// </summary>
    static Toy Site(int built)
    {
        const float stand = -1.15f, field = 1.25f;
        var site = Box(4.9f, .1f, 2, .02f).Move(0, -.05f, 0).Wood(Plank).Add(Box(4.95f, .16f, .05f, .015f).Move(0, -.07f, 1).Paint(Shade));
        for (int i = 0; i < 5; i++) site.Add(Limb(P((i - 2) * 1.1f, -.05f, .5f), P((i - 2) * 1.1f, -4.5f, .5f), .06f, .07f, 8).Wood(Oak));
        site.Add(Floor().Move(stand, .34f, 0), Posts(built == 1 ? .8f : Eaves + .1f).Move(stand, .34f, 0), Basket().Move(field, 0, .2f));
        if (built > 1) site.Add(Roof().Move(stand, .34f, 0));
        if (built < 3)
        {
            float top = built == 1 ? 1.45f : 2.1f;
            foreach (float x in new[] { stand - 1.3f, stand, stand + 1.3f })
                site.Add(Limb(P(x, 0, .98f), P(x, top + .35f, .98f), .028f, .028f, 6).Wood(Oak));
            site.Add(Box(2.8f, .05f, .3f, .01f).Move(stand, top, .92f).Wood(Plank), Limb(P(stand - 1.3f, 0, .98f), P(stand, top, .98f), .02f, .02f, 6).Wood(Oak));
        }
        foreach (float x in new[] { -.26f, .26f })
            site.Add(Limb(P(field + x, .42f, .2f), P(field + x * .8f, .95f, .2f), .02f, .02f, 6).Metal(Steel));
        return built == 1
            ? site.Add(Egg(.62f, .16f, .4f, 18).Move(field + .3f, 1, .1f).Felt(Pale), Egg(.3f, .2f, .36f, 14).Move(field - .1f, 1.06f, .14f).Felt(Cream))
            : site.Add(Envelope(built == 2 ? .45f : 1).Move(field, .95f, .2f));
    }
}
