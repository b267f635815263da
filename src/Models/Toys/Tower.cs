namespace Models;

/// <summary>What floats above the fair: wooden discs that hover like spinning tops, the gates between them, and the chests behind the gates.</summary>
static class Tower
{
    public static IEnumerable<Model> All =>
    [
        new("chest-later", Kind.Thing, () => Later(Treasure.ShutChest("#8a4fc4", "#ffc04a"))),
        new("tower-disc", Kind.Hanging, Disc),
        new("tower-disc-later", Kind.Hanging, () => Later(Disc())),
        new("tower-gate", Kind.Thing, () => Gate()),
        new("tower-gate-later", Kind.Thing, () => Later(Gate())),
    ];

    const int Boards = 7;
    const float Thick = .11f;
    const string Gold = "#ffc04a", Tint = "#62b83f";

    /// <summary>
    /// Its parts are seven boards from back to front, the hoop around them and the top below, so that it can fall to pieces. Hoop and stripes
    /// are tinted: they say whether he was there, or may go there.
    /// </summary>
    public static Toy Disc()
    {
        const string wood = "#d99a55";
        var toy = new Toy();
        for (int i = 0; i < Boards; i++)
        {
            float middle = (i + .5f) * 2 / Boards - 1;
            toy.Part("board" + i, "", P(0, 0, -middle), Board(i).Move(0, -middle, 0).Turn(0, -90).Move(0, -Thick / 2, 0).Wood(wood, .42f));
        }
        toy.Part("hoop", "", default,
            Lathe(48, .02f, (.97f, -.15f), (1.075f, -.15f), (1.075f, .045f), (.97f, .045f), (.97f, -.15f)).Gloss(Tint, .3f).Tinted(),
            Ball(.036f, 8).Repeat(14, (s, i) => s.Move(0, -.05f, 1.075f).Turn((i + .5f) * 360 / 14f)).Metal(Gold, .25f));
        return toy.Part("top", "", P(0, -.14f, 0), Top());
    }

    /// <summary>One board of a round floor, upright; its neighbours leave a gap.</summary>
    static Solid Board(int i)
    {
        const float gap = .012f, rim = .985f;
        float low = i * 2f / Boards - 1 + gap, high = (i + 1) * 2f / Boards - 1 - gap;
        float Wide(float y) => MathF.Sqrt(MathF.Max(.02f, rim * rim - y * y));
        var right = new List<Vector2>();
        for (int k = 0; k < 5; k++)
        {
            float y = float.Lerp(MathF.Max(low, -rim + .01f), MathF.Min(high, rim - .01f), k / 4f);
            right.Add(new(Wide(y), y));
        }
        return Cut([.. right, .. Enumerable.Reverse(right).Select(p => p with { X = -p.X })], Thick, .014f);
    }

    /// <summary>The lower half of a spinning top, in eight stripes.</summary>
    static Solid Top()
    {
        var body = Lathe(48, .03f, (.1f, -.98f), (.2f, -.86f), (.52f, -.6f), (.82f, -.3f), (.93f, -.06f), (.93f, .02f), (0, .02f))
            .Gloss(Cream, .35f)
            .Where(p => (MathF.Atan2(p.X, p.Z) / MathF.Tau + 1 + 1 / 16f) * 8 % 2 < 1, Tint, tinted: true);
        return body.Add(Lathe(20, .02f, (0, -1.24f), (.04f, -1.22f), (.07f, -1.08f), (.16f, -1.02f), (.16f, -.92f), (0, -.92f))
            .Metal(Gold, .25f));
    }

    /// <summary>Two striped posts and an arch of lamps: behind it a chest waits. It stands on a disc.</summary>
    public static Solid Gate()
    {
        const float wide = .78f, high = .95f, rise = .36f;
        static Vector2 On(float angle, float more) => new((wide + more) * MathF.Cos(angle), high + (rise + more) * MathF.Sin(angle));
        IEnumerable<Vector2> Arc(float more) => Enumerable.Range(0, 25).Select(i => On(i * MathF.PI / 24, more));
        var s = Cut([.. Arc(.15f), .. Arc(-.12f).Reverse()], .16f, .03f).Gloss("#e2402f", .3f)
            .Add(Cut([.. Arc(.195f), .. Arc(.145f).Reverse()], .2f, .02f).Metal(Gold, .3f));
        for (int i = 0; i < 9; i++)
        {
            var p = On((i + .5f) * MathF.PI / 9, .015f);
            s.Add(Ball(.056f, 10).Move(p.X, p.Y, .09f).Glow(Lamp));
        }
        var leg = Drum(.16f, -.02f, .08f).Add(Drum(.16f, .87f, .97f)).Metal(Gold, .3f);
        for (int i = 0; i < 6; i++) leg.Add(Drum(.1f, .075f + i * .134f, .209f + i * .134f).Gloss(i % 2 == 0 ? "#e2402f" : Cream, .35f));
        return s.Add(leg.Move(wide + .015f, 0, 0).Mirror(), Star(.22f, .1f).Move(0, high + rise + .19f, .02f).Gloss(Gold, .25f));
    }

    static Solid Drum(float radius, float bottom, float top) => Lathe(20, .012f, (0, bottom), (radius, bottom), (radius, top), (0, top));

    /// <summary>The same thing while it can't be reached: pale and without a colour of its own.</summary>
    public static Toy Later(Toy toy)
    {
        toy.Body.Each((ref q) =>
        {
            float light = .46f + .5f * Vector3.Dot(q.Colour, new(.3f, .59f, .11f));
            q.Colour = Vector3.Min(Vector3.One, light * new Vector3(.84f, .93f, 1.12f));
            if (q.Surface == Surface.Metal) (q.Surface, q.Roughness) = (Surface.Rubber, .3f);
            q.Tint = 0;
        });
        return toy;
    }
}
