namespace Models;

/// <summary>The blue hour in a village under snow: last rose light on the slopes, warm windows.</summary>
static class Village
{
    static float Ground(float x, float z)
    {
        float t = Math.Clamp((-z - 11.8f) / 22, 0, 1);
        return t * t * (3 - 2 * t) * 3.4f + .10f * MathF.Sin(x * .9f + z * .6f) * Math.Clamp((-z - 11) / 6, 0, 1)
            + .35f * Math.Clamp((MathF.Abs(x) - 2.4f) / 2, 0, 1) * Math.Clamp((-z - 3) / 4, 0, 1);
    }

    public static Toy Make()
    {
        var f = new Site(Ground);
        f.Solid.Add(Slope(), Pond(.16f, .12f).Felt(Snow), Pond(0, .1f).Move(0, .025f, 0).Gloss("#8fc3dc", .1f));
        Landmarks(f);
        Stages(f);
        f.Counter("#5d4a58", "#3d6a8f", "#dde7f4");
        for (int i = 0; i < 5; i++) f.At(-.85f + i * .42f, 1.34f, -2.44f + i * 7 % 3 * .015f,
            () => Ball(.13f, 16).Size(1.6f, .45f, .8f).Felt(Snow));
        return f.Solid;
    }

    static Solid Slope()
    {
        float[] xs = [-26, -16, -11, -8, .. Enumerable.Range(0, 13).Select(i => -6f + i), 8, 11, 16, 26];
        float[] zs = [4, 0, .. Enumerable.Range(0, 32).Select(i => -2f - i * (.65f + i * .012f)), -42, -50, -62, -80];
        return Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(xs[i], zs[j]), zs[j]), new(xs[i], zs[j]))).Smooth()
            .Felt("#dde7f4");
    }

    static Solid Pond(float rim, float thickness) => Cut(Enumerable.Range(0, 36).Select(i =>
    {
        float a = i * MathF.Tau / 36;
        return new Vector2(-.25f + (2.05f + rim + .2f * MathF.Sin(a * 3)) * MathF.Cos(a), 10 + (1.75f + rim + .15f * MathF.Sin(a * 2 + 1))
            * MathF.Sin(a));
    }), thickness, .03f).Turn(0, -90);

    static void Landmarks(Site f)
    {
        f.Put(-1.2f, -33, Church, 4, -.2f, .80f);
        (float X, float Z, float Yaw, string Colour)[] homes =
            [(4.1f, -20.5f, -22, "#b9604f"), (-4.7f, -19.5f, 24, "#5f87a8"), (3.4f, -27.5f, -10, "#d9a55a"),
                (-5.6f, -27.5f, 16, "#a9705f"), (7.2f, -28, -18, "#6f9a8f")];
        foreach (var h in homes)
        {
            f.Put(h.X, h.Z, () => Town.House(h.Colour, Snow, 2.3f, 1.9f, lit: true, snow: true), h.Yaw, -.1f);
            // smoke
            for (int i = 0; i < 4; i++) f.Put(h.X + .6f + i * i * .07f, h.Z, () => Ball(.14f + i * .07f, 12).Felt("#b9c6e6"),
                up: 3.7f + i * .42f);
        }
        (float X, float Z, float Height)[] pines =
        [
            (3.35f, -11.2f, 3.4f), (-4, -14.6f, 3.8f), (5.3f, -15.5f, 3.4f), (-2.6f, -24.5f, 2.6f), (1.3f, -25, 2.4f), (6, -23, 3),
            (-7.6f, -23, 3.4f), (-8.2f, -31, 3.6f), (5.6f, -33, 3.2f), (9.8f, -32, 3.6f), (2.2f, -35, 2.8f),
        ];
        foreach (var p in pines) f.Put(p.X, p.Z, () => Pine(p.Height), p.X * 50);
        foreach (var (x, z) in new[] { (-2.45f, -7.4f), (2.35f, -13.6f), (-1.95f, -17.6f), (1.6f, -21f) }) f.Put(x, z,
            () => Town.StreetLamp(2.1f, "#2f4468", snow: true));
        f.Solid.Add(Fair.Lights(P(-4, 3.7f, -14.6f), P(3.35f, 3.9f, -11.2f), 13, .42f));
        f.Put(2.55f, -18.6f, Snowman, -16, size: 1.5f);
        f.At(6, 1, -58, () => Peaks(90, 14, "#6a80b4", "#dfe8f6", 4));
        f.At(-10, 1, -74, () => Peaks(130, 23, "#7488c0", "#c4d2ee", 9));
        var random = new Random(5);
        for (int i = 0; i < 34; i++)
        {
            float size = .09f + .09f * random.NextSingle(), x = (random.NextSingle() - .5f) * 56, y = 24 + random.NextSingle() * 22;
            f.At(x, y, -94, () => Ball(size, 6).Glow("#dfe4ff"));
        }
    }

    /// <summary>Ice for ducks, walls for rogues, a crate near, a sledge for the friend.</summary>
    static void Stages(Site f)
    {
        f.Put(-1.75f, -12.3f, () => Wall(1.9f, 1), 6);
        f.Put(1.1f, -13.2f, () => Wall(1.9f, 4), -5);
        f.Put(1.55f, -8.1f, Sledge, -20);
        f.Put(-1.2f, -6.2f, () => Fair.Crate(.85f, .5f, .5f, "#b98a62"), 12);
    }

    static Solid Pine(float height)
    {
        float h = height;
        var s = Limb(P(0, 0, 0), P(0, h * .4f, 0), h * .05f, h * .04f, 8).Wood(Walnut);
        for (int i = 0; i < 3; i++)
        {
            float y = h * (.2f + i * .24f), r = h * (.30f - i * .075f);
            s.Add(Lathe(16, h * .03f, (0, y), (r, y), (r * .2f, y + h * .34f), (0, y + h * .36f)).Felt("#3f7f7c"),
                Lathe(16, h * .02f, (r * .78f, y + h * .055f), (r * .82f, y + h * .075f), (r * .16f, y + h * .38f), (0, y + h * .40f))
                    .Felt(Snow));
        }
        return s;
    }

    /// <summary>A wall of snow blocks: what hides behind it appears above it.</summary>
    public static Solid Wall(float width, int seed)
    {
        var random = new Random(seed);
        var s = new Solid();
        int n = (int)(width / .45f);
        for (int row = 0; row < 2; row++)
        {
            for (int i = 0; i < n - row; i++)
                s.Add(Box(.45f, .3f, .34f, .1f).Turn(random.Next(-4, 5)).Move((i - (n - 1 - row) / 2f) * .45f, .14f + row * .28f, 0)
                    .Felt(row == 0 ? "#dde8f5" : Snow));
        }
        return s;
    }

    static Solid Church()
    {
        const float x = -2.1f;
        return Town.House("#f3e2c4", Snow, 3.2f, 2.8f, lit: true, snow: true).Add(
            Box(1.5f, 6.2f, 1.5f, .06f).Move(x, 3.1f, .1f).Paint("#f3e2c4"),
            Lathe(4, .02f, (0, 6.2f), (1.25f, 6.2f), (.05f, 8.9f), (0, 8.9f)).Turn(45).Move(x, 0, .1f).Paint("#4b7f9a"),
            Lathe(4, .02f, (.85f, 7), (.9f, 7.05f), (.05f, 9), (0, 9)).Turn(45).Move(x, 0, .1f).Felt(Snow),
            Disc(.52f, .1f, .03f, 24).Move(x, 5.1f, .88f).Glow("#ffe6ad"),
            Box(.07f, .4f, .05f, .01f).Move(x, 5.28f, .95f).Add(Box(.3f, .07f, .05f, .01f).Move(x + .13f, 5.1f, .95f)).Paint(Ink),
            Box(.5f, .9f, .1f, .03f).Move(x, 3.5f, .86f).Glow("#ffcf70"),
            Ball(.13f, 8).Move(x, 9, .1f).Metal(Sun));
    }

    /// <summary>A row of peaks sawn from board; each carries a jagged cap of snow.</summary>
    static Solid Peaks(float width, float height, string colour, string cap, int seed)
    {
        const int n = 14;
        float w = width, h = height;
        var random = new Random(seed);
        Vector2[] top = [.. Enumerable.Range(0, n + 1)
            .Select(i => new Vector2(w / 2 - w * i / n + (random.NextSingle() - .5f) * w / n * .7f,
            h * (i % 2 == 0 ? .28f + .22f * random.NextSingle() : .72f + .4f * random.NextSingle())))];
        var s = Cut([new(-w / 2, -3), new(w / 2, -3), .. top], .5f, .1f, .5f).Felt(colour);
        for (int i = 1; i < n; i += 2)
        {
            Vector2 p = top[i], right = Vector2.Lerp(p, top[i - 1], .42f), left = Vector2.Lerp(p, top[i + 1], .50f), back = left - right;
            Vector2 Tooth(float along, float up) => left - back * along + new Vector2(0, h * up);
            s.Add(Cut([p + new Vector2(0, .12f), left, Tooth(.2f, .07f), Tooth(.38f, -.07f), Tooth(.6f, .08f), Tooth(.78f, -.05f), right],
                .3f, .08f, .25f)
                .Move(0, 0, .25f).Felt(cap));
        }
        return s;
    }

    public static Solid Sledge() => Box(.62f, .05f, .95f, .02f).Move(0, .26f, 0).Paint(Red).Add(
        Tube(.03f, .03f, 6, 1, P(.24f, .04f, -.5f), P(.24f, .03f, .42f), P(.24f, .12f, .58f), P(.24f, .28f, .56f)).Wood(Oak).Mirror(),
        Box(.04f, .2f, .04f, .01f).Move(.24f, .14f, -.3f).Add(Box(.04f, .2f, .04f, .01f).Move(.24f, .14f, .3f)).Wood(Oak).Mirror());

    public static Solid Snowman() => Ball(.3f, 20).Move(0, .26f, 0).Add(Ball(.2f, 20).Move(0, .66f, 0)).Felt("#fbfdff").Add(
        Limb(P(0, .67f, .18f), P(0, .65f, .38f), .035f, .01f, 8).Paint("#f08a2c"),
        Lathe(20, .01f, (0, .80f), (.2f, .80f), (.2f, .83f), (.12f, .84f), (.12f, 1), (0, 1)).Paint(Ink),
        Ball(.028f, 8).Move(.07f, .72f, .18f).Paint(Ink).Mirror(),
        Ringlet(.17f, .045f, 20).Turn(0, 90).Move(0, .5f, 0).Felt(Red));
}
