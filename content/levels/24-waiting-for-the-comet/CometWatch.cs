using static System.MathF;

namespace Models;

/// <summary>Levels 231 and 232: a painted sky with holes in it, and a real one with somebody in it.</summary>
public sealed class CometWatch : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("eaten-sky", Kind.Hanging, EatenSky) { Finest = .56f },
        new("sky-crumb", Kind.Hanging, Crumb) { Finest = .56f },
        new("night-cable", Kind.Thing, Cable) { Finest = .56f },
        new("star-sky", Kind.Hanging, StarSky) { Finest = .56f, Look = Look.Snow },
        new("star-tripod", Kind.Thing, Tripod) { Finest = .56f, Look = Look.Snow },
        .. Enumerable.Range(0, Stars.Length)
        .Select(static i => new Model($"pig-stars-{i + 1}", Kind.Outline, () => PigStars(i)) { Finest = .56f }),
    ];

    internal const string Starlight = "#ffe6a3";

    // ---------------------------------------------------------------- 231: the eaten sky

    const float Wide = 1.08f, High = .64f;
    static readonly string[] blues = ["#3f66a6", "#4b76b4", "#5985c0", "#6894cb"];

    /// <summary>How far away a star hangs behind each hole: the floor of the stage rises, so the lower ones are nearer.</summary>
    static readonly float[] depths = [124, 112, 88];

    static Vector3 Hole(int i) => P((i % 3 - 1) * Wide, -.33f - i / 3 * High, 0);

    /// <summary>The right half of what was bitten out, from its top to its foot.</summary>
    static List<Vector2> Bite(int i, bool isLeft)
    {
        if (i == 7) return [new(0, .17f), new(.06f, .2f), new(.08f, .12f), new(.2f, .22f), new(.38f, .25f), new(.43f, .13f),
            new(.32f, .01f), new(.31f, -.12f), new(.2f, -.2f), new(.09f, -.1f), new(.06f, -.2f), new(0, -.23f)];
        return [.. Enumerable.Range(0, 13).Select(k => k * PI / 12).Select(a =>
        {
            float way = isLeft ? -a : a, r = .266f * (1 + .06f * Sin(5 * way + i * 1.9f) + .05f * Sin(9 * way + i));
            return new Vector2(k(a) * r, r * Cos(a));
        })];

        static float k(float a) => a is < .01f or > 3.13f ? 0 : Sin(a);
    }

    /// <summary>
    /// A painted sky that balloons hold up, made for 62 away: through eight bitten holes "1" to "8" are seen, up to twice as far away, and a ninth has the shape of a moth.
    /// "b1" to "b5" and "moon" are on its upper edge, by which it is placed.
    /// </summary>
    static Toy EatenSky()
    {
        var toy = new Toy().Part("sky", "", P(0, 0, 0), Limb(P(-1.66f, .03f, 0), P(1.66f, .03f, 0), .035f, .035f, 10).Wood(Oak),
            Ball(.06f, 12).Move(1.7f, .03f, 0).Mirror().Metal(Brass));
        for (int i = 0; i < 9; i++)
        {
            var at = Hole(i);
            var (right, left) = (Bite(i, false), Bite(i, true));
            foreach (var (half, side) in (ReadOnlySpan<(List<Vector2>, int)>)[(right, 1), (left, -1)])
                toy.On("sky", Cut([new(0, High / 2), .. half.Select(p => p with { X = p.X * side }), new(0, -High / 2),
                    new(side * Wide / 2, -High / 2), new(side * Wide / 2, High / 2)], .03f, .003f).Move(at).Felt(blues[i / 3]));
            Vector3[] rim = [.. right.Select(static p => new Vector3(p, .014f)),
                .. left.AsEnumerable().Reverse().Skip(1).Select(static p => new Vector3(-p.X, p.Y, .014f))];
            toy.On("sky", Detail.Far(.5f, () => Tube(.017f, .017f, 8, .3f, rim)).Move(at).Felt("#d5e4f4"));
        }
        // what nobody has eaten yet: the lower part lies on the floor in folds
        toy.On("sky", Box(3 * Wide, .74f, .03f, .01f).Move(0, -2.3f, 0).Felt(blues[3]));
        for (int i = 0; i < 4; i++) toy.On("sky", Tube(.06f, .07f, 10, .7f, P(-1.7f + i * .1f, -2.7f, .06f + i * .05f),
            P(-.5f, -2.67f - i * .015f, .1f + i * .05f), P(.6f, -2.7f, .05f + i * .06f),
            P(1.7f - i * .12f, -2.68f, .07f + i * .05f)).Felt(blues[i % 2 + 2]));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-1.2f, -2.16f, 1), (.86f, -2.28f, 1.2f), (.05f, -2.46f, .7f)])
            toy.On("sky", Egg(.2f, .08f, .02f, 18).Size(size).Move(x, y, .02f).Felt("#e6eef8"),
                Egg(.12f, .11f, .02f, 18).Size(size).Move(x - .05f, y + .05f * size, .022f).Felt("#e6eef8"),
                Egg(.1f, .08f, .02f, 18).Size(size).Move(x + .1f, y + .04f * size, .022f).Felt("#e6eef8"));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.54f, -.1f), (.56f, -.6f), (-.55f, -.66f), (.53f, -1.28f), (-1.5f, -.66f),
            (1.5f, -1.28f), (-.52f, -1.3f), (.54f, -.06f)])
            toy.On("sky", Star(.05f, .02f).Move(x, y, .022f).Paint(Cream));

        // real night, as much of it as a hole shows
        var eye = P(0, -.63f, 12.4f);
        for (int i = 0, star = 0; i < 9; i++)
        {
            float times = depths[i / 3] / 62;
            var at = eye + (Hole(i) - eye) * times;
            var dark = Detail.Far(.5f, () => Disc((i == 7 ? .5f : .35f) * times, .02f, .004f, 26)).Glow("#0b1130");
            for (int k = 0; k < 9; k++) dark.Add(Detail.Far(.3f, () => Ball((.009f + k % 3 * .004f) * times, 6))
                .Move(.25f * times * Sin(k * 2.4f + i) * (.8f + k % 2 * .2f),
                .25f * times * Cos(k * 2.4f + i) * (.8f + k % 2 * .2f), .02f).Glow("#c6d3f5"));
            if (i != 7) dark.Add(Star(.2f * times, .02f).Turn(0, 0, i * 17).Move(0, 0, .02f).Glow(Starlight));
            toy.On("sky", dark.Move(at + P(0, 0, -.3f)));
            if (i != 7) toy.Part($"{++star}", "sky", at);
        }
        Vector2[] moth = [.. Bite(7, false), .. Bite(7, true).AsEnumerable().Reverse().Skip(1).SkipLast(1).Select(static p => p
            with { X = -p.X })];
        toy.Part("patch", "sky", Hole(7) + P(0, 0, .03f), Cut(moth, .02f, .004f).Size(1.04f, 1.04f, 1).Felt(blues[2]),
            Star(.045f, .02f).Move(.2f, .1f, .012f).Paint(Cream));
        for (int i = 0; i < 5; i++) toy.Part($"b{i + 1}", "sky",
            eye + (P(((ReadOnlySpan<float>)[-1.5f, -1.06f, -.62f, .68f, 1.14f])[i], .06f, 0) - eye) * 1.33f);

        var crescent = Enumerable.Range(0, 19).Select(static i => (i / 18f - .5f) * 3.9f);
        Vector2[] moon = [.. crescent.Select(static a => new Vector2(.36f * Sin(a), -.36f * Cos(a))),
            .. crescent.Reverse().Skip(1).SkipLast(1).Select(static a => new Vector2(.31f * Sin(a), .12f - .34f * Cos(a)))];
        return toy.Part("moon", "sky", P(.02f, .16f, .08f), Cut(moon, .06f, .012f).Move(0, .26f, .1f).Paint("#f3dfa4"),
            Limb(P(0, -.12f, 0), P(0, -.08f, .08f), .02f, .02f, 6).Wood(Oak));
    }

    /// <summary>What is left of the sky, for whoever has eaten it: it sticks to a chin.</summary>
    static Toy Crumb() => Cut([new(-.09f, -.02f), new(-.03f, .07f), new(.05f, .05f), new(.1f, -.01f),
        new(.04f, -.07f), new(-.04f, -.06f)], .04f, .01f, .015f).Felt(blues[1]).Add(Star(.035f, .02f).Move(0, 0, .022f).Paint(Cream));

    /// <summary>A thick cable along the ground. It leads to something, and comes from something.</summary>
    static Toy Cable() => Tube(.05f, .05f, 10, .5f, [.. Enumerable.Range(0, 34)
        .Select(static i => P(-2.6f + i * .16f, .05f, .13f * Sin(i * .55f) + .09f * Sin(i * .23f)))]).Gloss("#2a3354", .4f)
        .Add(Band(.05f, .072f, -.05f, .05f).Turn(0, 0, 90).Move(-.9f, .05f, .02f).Gloss(Brass, .3f),
        Band(.05f, .072f, -.05f, .05f).Turn(0, 0, 90).Move(.8f, .05f, -.02f).Gloss(Brass, .3f));

    // ---------------------------------------------------------------- 232: the constellation

    /// <summary>The stars of the picture, as it is seen, round its face: a cheek, two ears, a cheek, and its chin.</summary>
    internal static readonly Vector2[] Stars = [new(-1.72f, -.1f), new(-1.3f, .76f), new(1.3f, .76f), new(1.72f, -.1f),
        new(.92f, -.8f), new(-.92f, -.8f)];

    /// <summary>Two mountains hold a piece of night between them, with six stars on a wire. "1" and "2" are for planets. It is placed by the middle of the frame.</summary>
    static Toy StarSky()
    {
        const float half = 2.45f, high = 1.22f;
        var sky = Cut([new(-half, -high), new(half, -high), new(half, high), new(-half, high)], .06f, .015f, .16f).Glow("#121d45");
        for (int i = 0; i < 46; i++)
        {
            float x = i * .618f % 1, y = i * .377f % 1;
            sky.Add(Detail.Far(.3f, () => Ball(.01f + .007f * (i % 3), 6))
                .Move((x - .5f) * 2 * (half - .12f), (y - .5f) * 2 * (high - .1f), .036f).Glow("#9fb2e6"));
        }
        for (int i = 0; i < Stars.Length; i++)
        {
            // its rays are seen behind the disc
            sky.Add(Star(.14f, .03f).Move(new Vector3(Stars[i], .09f)).Glow(Starlight));
            for (int k = 0; k < 10; k++) sky.Add(Limb(P(0, k % 2 == 0 ? .56f : .5f, 0), P(0, .36f, 0), .006f, .035f, 6)
                .Turn(0, 0, k * 36 + i * 11).Move(new Vector3(Stars[i], .05f)).Glow(Starlight));
        }
        // where no disc hangs any more, one sees a star, and a line of the picture
        sky.Add(Star(.2f, .04f).Move(0, .72f, .07f).Glow(Starlight), Tube(.021f, .021f, 6, .6f, P(-.62f, .56f, .05f), P(-.3f, .68f, .05f),
            P(0, .72f, .05f), P(.3f, .68f, .05f), P(.62f, .56f, .05f)).Glow(Starlight));
        foreach (int y in new[] { -1, 1 }) sky.Add(Limb(P(-half - .05f, y * high, 0), P(half + .05f, y * high, 0), .055f, .055f, 10)
            .Wood(Oak));
        foreach (int x in new[] { -1, 1 }) sky.Add(Limb(P(x * half, -high - .05f, 0), P(x * half, high + .05f, 0), .055f, .055f, 10)
            .Wood(Oak));
        var toy = new Toy().Part("sky", "", P(0, 0, 0), sky);
        // and whoever lives there peeps out
        foreach (int x in new[] { -1, 1 })
            toy.On("sky", Egg(.25f, .3f, .04f, 28).Move(x * .36f, .12f, .04f).Glow("#fff3d0"))
                .Part(x < 0 ? "look1" : "look2", "sky", P(x * .36f, .1f, .09f), Egg(.13f, .17f, .03f, 22).Glow("#141c3c"),
                Ball(.045f, 10).Move(.04f, .07f, .02f).Glow(Cream));
        foreach (int x in new[] { -1, 1 })
        {
            string rock = x < 0 ? "#8793c4" : "#7a86b8", fold = x < 0 ? "#98a4d0" : "#8b97c6";
            var peak = Lathe(34, .12f, (0, -3), (1.24f, -3), (1.06f, -1.7f), (.74f, -.3f), (.36f, .72f), (.12f, 1.06f), (0, 1.08f))
                .Size(1, 1, .7f).Felt(rock).Add(Lathe(34, .06f, (0, .5f), (.52f, .34f), (.41f, .74f),
                (.15f, 1.14f), (0, 1.17f)).Size(1, 1, .72f).Felt(Snow));
            for (int i = 0; i < 7; i++) peak.Add(Egg(.13f, .15f + .05f * (i % 2), .09f, 14)
                .Move(.45f * Sin((i - 3) * .45f), .36f, .32f * Cos((i - 3) * .45f)).Felt(Snow));
            for (int i = 0; i < 4; i++) peak.Add(Tube(.05f, .03f, 8, .8f, P((i - 1.5f) * .34f, -1.3f, .68f),
                P((i - 1.5f) * .42f, -1.9f, .76f), P((i - 1.5f) * .5f, -2.7f, .8f)).Felt(fold));
            // they look up at it, of course
            foreach (int e in new[] { -1, 1 })
                peak.Add(Egg(.15f, .18f, .07f, 22).Move(e * .21f, -.2f, .52f).Paint(Snow),
                    Egg(.075f, .09f, .03f, 14).Move(e * .21f - x * .06f, -.12f, .575f).Paint(Ink),
                    Ball(.022f, 8).Move(e * .21f - x * .06f + .02f, -.08f, .6f).Paint(Snow),
                    Egg(.11f, .075f, .04f, 14).Move(e * .42f, -.46f, .5f).Paint("#d9a0b0"));
            peak.Add(Egg(.1f, .085f, .1f, 16).Move(0, -.4f, .62f).Felt(fold),
                Egg(.07f, .09f, .04f, 16).Move(-x * .02f, -.66f, .62f).Paint("#58405e"));
            toy.Part(x < 0 ? "peak1" : "peak2", "sky", P(x * 2.95f, -.2f, -.35f), peak);
            toy.On("sky", Tube(.17f, .13f, 12, .8f, P(x * 3.6f, -1.15f, .1f), P(x * 3.1f, -1.36f, .34f),
                P(x * 2.56f, -1.02f, .2f)).Felt(rock), Egg(.19f, .15f, .16f, 18).Move(x * 2.46f, -.96f, .14f).Felt(fold));
        }
        toy.On("sky", Limb(P(3.42f, -1.4f, .5f), P(3.42f, -3.2f, .5f), .035f, .04f, 8).Metal(Brass),
            Limb(P(-2.95f, .85f, -.3f), P(-2.95f, 1.3f, -.3f), .03f, .03f, 8).Metal(Brass));
        return toy.Part("1", "sky", P(-2.95f, 1.42f, -.2f), Saturn()).Part("2", "sky", P(3.42f, -1.3f, .58f), Saturn());

        static Solid Saturn() => Detail.Far(.6f, static () => Ringlet(.42f, .035f, 30, 8).Turn(0, 76).Turn(0, 0, 18)).Move(0, 0, -.06f)
            .Metal(Brass);
    }

    /// <summary>A part of the pig that lives up there, drawn with light: it appears where its star was hidden. All six are placed by the middle of the frame.</summary>
    static Toy PigStars(int part)
    {
        Vector2[][] lines = part switch
        {
            0 => [[new(-1.32f, .3f), new(-1.6f, .14f), new(-1.72f, -.1f), new(-1.62f, -.4f), new(-1.36f, -.62f)]],
            1 => [[new(-1.32f, .3f), new(-1.46f, .66f), new(-1.3f, .76f), new(-.94f, .74f), new(-.62f, .56f)]],
            2 => [[new(1.32f, .3f), new(1.46f, .66f), new(1.3f, .76f), new(.94f, .74f), new(.62f, .56f)]],
            3 => [[new(1.32f, .3f), new(1.6f, .14f), new(1.72f, -.1f), new(1.62f, -.4f), new(1.36f, -.62f)]],
            4 => [[new(1.36f, -.62f), new(.92f, -.8f), new(.46f, -.92f), new(0, -.95f)], Round(.14f, -.42f, .05f, .09f),
                [new(0, -.18f), new(.28f, -.24f), new(.4f, -.42f), new(.28f, -.6f), new(0, -.66f)]],
            _ => [[new(-1.36f, -.62f), new(-.92f, -.8f), new(-.46f, -.92f), new(0, -.95f)], Round(-.14f, -.42f, .05f, .09f),
                [new(0, -.18f), new(-.28f, -.24f), new(-.4f, -.42f), new(-.28f, -.6f), new(0, -.66f)]],
        };
        var drawn = Star(.17f, .03f).Move(new Vector3(Stars[part], .05f));
        foreach (var line in lines) drawn.Add(Tube(.021f, .021f, 6, .6f, [.. line.Select(static p => new Vector3(p, 0))]));
        return drawn.Glow(Starlight);

        static Vector2[] Round(float x, float y, float wide, float high) =>
            [.. Enumerable.Range(0, 17).Select(i => new Vector2(x + wide * Sin(i * PI / 8), y + high * Cos(i * PI / 8)))];
    }

    /// <summary>A telescope on three legs, for whoever stands at its left. It stands on the ground.</summary>
    static Toy Tripod()
    {
        var legs = Ball(.06f, 12).Move(0, .86f, 0).Metal(Brass);
        for (int i = 0; i < 3; i++) legs.Add(Limb(P(0, .84f, 0),
            P(.28f * Sin(i * 2.1f + .5f), -.2f, .28f * Cos(i * 2.1f + .5f)), .025f, .03f, 8).Wood(Oak));
        return legs.Add(Lathe(20, .01f, (0, -.4f), (.05f, -.4f), (.05f, -.1f), (.07f, -.1f), (.07f, .28f), (.1f, .3f),
            (.1f, .42f), (0, .42f)).Turn(0, 0, 38).Turn(28).Move(0, .98f, 0).Metal(Brass), Band(.068f, .082f, .02f, .08f).Turn(0, 0,
            38).Turn(28).Move(0, .98f, 0).Paint("#7796b8"));
    }
}
