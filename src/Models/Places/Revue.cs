namespace Models;

/// <summary>Ten in the evening at the revue: one painted arch behind the other, and a city of boards under a paper moon.</summary>
static class Revue
{
    public static IEnumerable<Model> All =>
    [
        new("revue", Kind.Scenery, Make) { Look = Look.Revue },
        new("revue-bulbs", Kind.Hanging, Bulbs),
    ];

    const string Plum = "#6b4a78", Wine = "#8a5468", Petrol = "#3f7380", Gold = "#d3ae6c";

    static float Ground(float x, float z) => Site.Rise(z, 7, 23) * 1.9f;

    public static Toy Make()
    {
        var f = new Site(Ground);
        Boards(f);
        foreach (var arch in arches) Stand(f, arch);
        City(f);
        Edges(f);
        f.Counter("#6f4f4c", "#8a3f52", "#d8c2a0");
        f.Solid.Add(Ticket().Turn(14).Move(-.58f, 1.34f, -2.2f), Ticket().Turn(-12).Move(-.46f, 1.344f, -2.26f));
        return f.Solid;
    }

    static void Boards(Site f)
    {
        var random = new Random(5);
        string[] woods = ["#a87a58", "#9c704f", "#b38562"];
        for (int i = 0; i < 62; i++)
        {
            float z = -2.5f - i * .48f;
            f.Put(0, z, () => Box(13, .06f, .46f, i < 12 ? .012f : 0).Turn(0, f.Slope(z)).Wood(woods[random.Next(3)], .5f), up: -.03f);
        }
        // a star inlaid in the middle of the stage
        f.Put(0, -9.6f, () => Ringlet(1.5f, .02f, 48, 5).Add(Ringlet(1.38f, .012f, 48, 5)).Metal(Gold)
            .Add(Cut(Outline.Star(5, 1.05f, .52f), .02f, .004f).Wood("#d0a070", .5f)).Turn(0, f.Slope(-9.6f) - 90), up: .012f);
    }

    /// <summary>
    /// A painted frame in which curtains hang. How wide and how high its opening looks is given for a distance of one metre, so that
    /// each arch shows within the one before it.
    /// </summary>
    sealed record Arch(float Z, float Wide, float High, string Colour, string Cloth)
    {
        public float Half => -Z * Wide;
        public float Top => Site.Eye - Z * High - .95f - Ground(0, Z);

        /// <summary>The upper rim of its opening, from right to left, or a line so far outside of it.</summary>
        public Vector2[] Rim(float outside = 0) => [.. Enumerable.Range(0, 17).Select(i => i * MathF.PI / 16).Select(a =>
            new Vector2((Half * (.94f + .06f * MathF.Abs(MathF.Cos(a))) + outside) * MathF.Cos(a), Top + (.95f + outside) * MathF.Sin(a)))];
    }

    static readonly Arch[] arches =
    [
        new(-14.6f, .232f, .170f, Petrol, Wine), new(-18.6f, .200f, .138f, "#4d6a8a", Plum),
        new(-22.6f, .172f, .110f, "#5f7399", "#7a628f"), new(-26.6f, .148f, .084f, "#7386ab", "#8a7aa8"),
    ];

    static void Stand(Site f, Arch arch)
    {
        float z = arch.Z, half = arch.Half, top = arch.Top;
        Vector2[] line = [new(12, 0), new(12, 14), new(-12, 14), new(-12, 0), new(-half, 0), .. arch.Rim().Reverse(), new(half, 0)];
        f.Put(0, z, () => Cut(line, .18f, .05f).Felt(arch.Colour));
        foreach (int side in new[] { -1, 1 })
            f.Put(side * (half - .12f), z - .18f, () => Drape(.62f, top + .5f, side).Felt(arch.Cloth));
        f.Put(0, z - .1f, () => Swag(half * 2, .5f).Felt(arch.Cloth), up: top + .72f);
    }

    /// <summary>The bulbs around all arches: a model of their own, since so many small lights would cut the baked walls to pieces.</summary>
    public static Toy Bulbs()
    {
        var s = new Solid();
        foreach (var arch in arches)
            foreach (var p in arch.Rim(.2f)) s.Add(Ball(.055f, 8).Move(p.X, p.Y + Ground(0, arch.Z), arch.Z + .13f));
        return s.Glow("#ffdf9c");
    }

    /// <summary>A curtain that is tied back to one side.</summary>
    public static Solid Drape(float width, float height, int side)
    {
        var s = Grid(28, 10, (i, j) =>
        {
            float t = i / 28f - .5f, up = j / 10f, waist = 1 - .55f * MathF.Exp(-MathF.Pow((up - .44f) * 4.2f, 2));
            return (P(t * width * 2 * waist + side * (1 - waist) * width * .7f, up * height,
                .085f * MathF.Sin(i * 1.57f) * (.5f + .5f * waist)), new(i * .1f, j * .4f));
        }).Smooth(80);
        return s.Add(s.Copy().Flip()).Sways(p => .03f * (1 - p.Y / height));
    }

    /// <summary>Cloth that hangs in bows below the top of an arch.</summary>
    public static Solid Swag(float width, float drop)
    {
        const int bows = 5;
        var s = Grid(bows * 8, 4, (i, j) =>
        {
            float t = i / 8f, bow = MathF.Sin(t % 1 * MathF.PI), down = j / 4f;
            return (P((t / bows - .5f) * width, -(1 - down) * (drop * (.35f + .65f * bow)), .09f * MathF.Sin(down * 9) * bow),
                new(i * .15f, j * .2f));
        }).Smooth(80);
        return s.Add(s.Copy().Flip());
    }

    /// <summary>Rows of painted houses before a painted night.</summary>
    static void City(Site f)
    {
        f.At(0, 0, -37, () => Box(60, 40, .2f).Move(0, 14, 0).Felt("#4a6cba"));
        Houses(f, -34.5f, 4.1f, "#7f9ad6", 3);
        Houses(f, -32, 2.7f, "#98aede", 8);
        Houses(f, -29.5f, 1.4f, "#b3c0e4", 5);
        f.At(1.9f, 7.4f, -36.6f, () => Village.Moon().Size(.6f));
        f.Stars(40, -36.8f, 20, 5.4f, 8.4f);
    }

    static void Houses(Site f, float z, float height, string colour, int seed)
    {
        var random = new Random(seed);
        float width;
        for (float x = -10; x < 10; x += width)
        {
            width = 1 + random.NextSingle() * 1.2f;
            float half = width / 2, tall = height * (.6f + .7f * random.NextSingle()), gable = random.Next(3) == 0 ? width * .7f : .02f;
            Vector2[] line = [new(-half, -1), new(half, -1), new(half, tall), new(0, tall + gable), new(-half, tall)];
            f.Put(x + half, z, () => Cut(line, .12f, .03f).Felt(colour));
            for (int i = 0; i < 4; i++)
            {
                float up = tall - .45f - i / 2 * .62f;
                if (random.Next(3) > 0 && up > .1f)
                    f.Put(x + half + (i % 2 - .5f) * width * .42f, z + .08f, () => Box(.2f, .3f, .04f, .01f).Glow("#ffd98c"), up: up);
            }
        }
    }

    /// <summary>Boxes with guests to both sides, and lamps along the front.</summary>
    static void Edges(Site f)
    {
        string[] coats = ["#a58ab0", "#d8bf9a", "#7fa0a8", "#c79aa0"];
        foreach (int side in new[] { -1, 1 })
        {
            f.Put(side * 3.5f, -11.6f, () => Lathe(24, .04f, (0, 0), (1.15f, 0), (1.3f, .9f), (1.36f, 1.05f), (0, 1.05f)).Felt(Wine, .8f)
                .Add(Band(1.2f, 1.42f, .95f, 1.08f).Paint(Gold)));
            f.Put(side * 3.1f, -11.4f, () => Life.Onlookers(3, side + 4, coats), -side * 34, 1.02f);
        }
        for (int i = 0; i < 9; i++)
        {
            float x = (i - 4) * .62f;
            f.Put(x, -5.1f, () => Lathe(14, .01f, (0, 0), (.13f, 0), (.15f, .1f), (0, .1f)).Paint(Gold)
                .Add(Ball(.075f, 10).Move(0, .12f, .02f).Glow("#ffe2a4")));
        }
    }

    static Solid Ticket()
    {
        var line = Box(.12f, .005f, .012f, .001f);
        return Box(.17f, .004f, .085f, .002f).Felt("#e8d3a8", 1.1f)
            .Add(line.Copy().Move(0, .001f, -.015f).Add(line.Move(0, .001f, .015f)).Paint(Wine));
    }
}
