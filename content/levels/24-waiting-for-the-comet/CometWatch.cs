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
        return [.. Enumerable.Range(0, 13).Select(k => k * PI / 12).Select(a =>
        {
            float way = isLeft ? -a : a, r = .266f * (1 + .06f * Sin(5 * way + i * 1.9f) + .05f * Sin(9 * way + i));
            return new Vector2(k(a) * r, r * Cos(a));
        })];

        static float k(float a) => a is < .01f or > 3.13f ? 0 : Sin(a);
    }

    /// <summary>
    /// A painted sky that balloons hold up, made for 62 away: through eight bitten holes "1" to "8" are seen, up to twice as far away;
    /// nothing is behind the ninth, in the middle of the lowest row. "b1" to "b5" and "moon" are on its upper edge, by which it is placed.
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
            var dark = Detail.Far(.5f, () => Disc(.35f * times, .02f, .004f, 26)).Glow("#0b1130");
            for (int k = 0; k < 9; k++) dark.Add(Detail.Far(.3f, () => Ball((.009f + k % 3 * .004f) * times, 6))
                .Move(.25f * times * Sin(k * 2.4f + i) * (.8f + k % 2 * .2f),
                .25f * times * Cos(k * 2.4f + i) * (.8f + k % 2 * .2f), .02f).Glow("#c6d3f5"));
            if (i != 7) dark.Add(Star(.24f * times, .02f).Turn(0, 0, i * 17).Move(0, 0, .02f).Glow(Starlight));
            toy.On("sky", dark.Move(at + P(0, 0, -.3f)));
            if (i != 7) toy.Part($"{++star}", "sky", at);
        }
        for (int i = 0; i < 5; i++) toy.Part($"b{i + 1}", "sky",
            eye + (P(((ReadOnlySpan<float>)[-1.5f, -1.06f, -.62f, .68f, 1.14f])[i], .06f, 0) - eye) * 1.33f);

        var crescent = Enumerable.Range(0, 19).Select(static i => (i / 18f - .5f) * 3.9f);
        Vector2[] moon = [.. crescent.Select(static a => new Vector2(.36f * Sin(a), -.36f * Cos(a))),
            .. crescent.Reverse().Skip(1).SkipLast(1).Select(static a => new Vector2(.31f * Sin(a), .12f - .34f * Cos(a)))];
        return toy.Part("moon", "sky", P(.02f, .16f, .08f), Cut(moon, .06f, .012f).Move(0, .26f, .1f).Paint("#f3dfa4"),
            Limb(P(0, -.12f, 0), P(0, -.08f, .08f), .02f, .02f, 6).Wood(Oak));
    }

    /// <summary>A piece of the sky with bites in it, and the crumbs that fall from it. It is placed by its middle.</summary>
    static Toy Crumb()
    {
        // two bites at the top, and one at a side
        var bites = new[] { new Vector2(-.11f, .27f), new(.1f, .28f), new(.31f, -.05f) };
        var piece = Enumerable.Range(0, 60).Select(static i => i * Tau / 60).Select(a => new Vector2(Sin(a), Cos(a)) * .29f).Select(p =>
        {
            foreach (var bite in bites) if ((p - bite).Length() < .13f) p = bite + Vector2.Normalize(-bite) * .13f + (p - bite) * .3f;
            return p;
        });
        var s = Cut([.. piece], .07f, .012f).Felt(blues[0]).Add(Cut([.. piece.Select(static p => p * 1.14f)], .04f, .012f).Felt("#e8f1fb"))
            .Add(Star(.06f, .02f).Move(-.12f, -.04f, .045f).Paint(Cream),
            Star(.045f, .02f).Move(.08f, -.14f, .045f).Paint(Cream));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.38f, -.1f, .05f), (.42f, -.2f, .055f), (-.46f, -.42f, .04f),
            (.34f, -.5f, .045f), (-.3f, -.66f, .05f), (.48f, -.74f, .04f)])
            s.Add(Box(size * 1.8f, size * 1.7f, size, .01f).Turn(20, 10, x * 90).Move(x, y, .1f).Felt("#e8f1fb"));
        return s;
    }

    /// <summary>A thick cable along the ground. It leads to something, and comes from something.</summary>
    static Toy Cable() => Tube(.05f, .05f, 10, .5f, [.. Enumerable.Range(0, 34)
        .Select(static i => P(-2.6f + i * .16f, .05f, .13f * Sin(i * .55f) + .09f * Sin(i * .23f)))]).Gloss("#2a3354", .4f)
        .Add(Band(.05f, .072f, -.05f, .05f).Turn(0, 0, 90).Move(-.9f, .05f, .02f).Gloss(Brass, .3f),
        Band(.05f, .072f, -.05f, .05f).Turn(0, 0, 90).Move(.8f, .05f, -.02f).Gloss(Brass, .3f));

    // ---------------------------------------------------------------- 232: the constellation

    /// <summary>The stars of the picture, as it is seen, round its face: a cheek, two ears, a cheek, and its chin.</summary>
    internal static readonly Vector2[] Stars = [new(-1.7f, -.16f), new(-1.36f, .8f), new(1.36f, .8f), new(1.7f, -.16f),
        new(.92f, -.84f), new(-.92f, -.84f)];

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
        // a star is seen behind its disc
        foreach (var star in Stars) sky.Add(Star(.36f, .03f).Move(new Vector3(star, .05f)).Glow(Starlight));
        // somebody's eyes and snout, and dashes where the rest of him must be
        sky.Add(Star(.17f, .03f).Move(-.46f, .2f, .05f).Mirror().Glow(Starlight));
        foreach (var line in (ReadOnlySpan<Vector2[]>)[Round(0, -.42f, .42f, .25f), Round(-.14f, -.42f, .05f, .09f),
            Round(.14f, -.42f, .05f, .09f)])
            sky.Add(Tube(.03f, .03f, 6, .6f, [.. line.Select(static p => new Vector3(p, .05f))]).Glow(Starlight));
        foreach (var line in Outlines)
            for (int i = 1; i < line.Length; i++)
            {
                int dashes = (int)((line[i] - line[i - 1]).Length() / .13f);
                for (int k = 0; k < dashes; k++) sky.Add(Limb(new(Vector2.Lerp(line[i - 1], line[i], (k + .2f) / dashes), .05f),
                    new(Vector2.Lerp(line[i - 1], line[i], (k + .75f) / dashes), .05f), .026f, .026f, 6).Glow("#c3d0ff"));
            }
        // where a disc has hung: its star is alight, and pieces fly
        sky.Add(Star(.24f, .04f).Move(0, .72f, .07f).Glow(Starlight), Tube(.032f, .032f, 6, .6f, P(-.62f, .54f, .05f), P(-.3f, .68f, .05f),
            P(0, .72f, .05f), P(.3f, .68f, .05f), P(.62f, .54f, .05f)).Glow(Starlight));
        for (int i = 0; i < 7; i++) sky.Add(Cut([new(-.09f, -.07f), new(.1f, -.04f), new(0, .1f)], .05f, .008f).Turn(0, 0, i * 77)
            .Move(.4f * Sin(i * .9f), .72f + .32f * Cos(i * .9f), .2f).Paint(i % 2 == 0 ? "#d8402c" : Snow));
        foreach (int y in new[] { -1, 1 }) sky.Add(Limb(P(-half - .05f, y * high, 0), P(half + .05f, y * high, 0), .055f, .055f, 10)
            .Wood(Oak));
        foreach (int x in new[] { -1, 1 }) sky.Add(Limb(P(x * half, -high - .05f, 0), P(x * half, high + .05f, 0), .055f, .055f, 10)
            .Wood(Oak));
        var toy = new Toy().Part("sky", "", P(0, 0, 0), sky);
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
            toy.Part(x < 0 ? "peak1" : "peak2", "sky", P(x * 2.95f, -.6f, -.35f), peak);
        }
        toy.On("sky", Limb(P(2.86f, .4f, -.3f), P(2.86f, .92f, -.3f), .03f, .03f, 8).Mirror().Metal(Brass));
        return toy.Part("1", "sky", P(-2.86f, 1.02f, -.2f), Saturn()).Part("2", "sky", P(2.86f, 1.02f, -.2f), Saturn());

        static Solid Saturn() => Detail.Far(.6f, static () => Ringlet(.42f, .035f, 30, 8).Turn(0, 76).Turn(0, 0, 18)).Move(0, 0, -.06f)
            .Metal(Brass);
    }

    static Vector2[] Round(float x, float y, float wide, float high) =>
        [.. Enumerable.Range(0, 17).Select(i => new Vector2(x + wide * Sin(i * PI / 8), y + high * Cos(i * PI / 8)))];

    /// <summary>What each star adds to the picture: a cheek, two ears, a cheek, and both halves of a chin.</summary>
    static readonly Vector2[][] Outlines = [[new(-1.5f, .22f), new(-1.66f, .04f), new(-1.7f, -.16f), new(-1.62f, -.42f), new(-1.38f, -.64f)],
        [new(-1.5f, .22f), new(-1.46f, .56f), new(-1.36f, .8f), new(-1, .74f), new(-.62f, .54f)],
        [new(1.5f, .22f), new(1.46f, .56f), new(1.36f, .8f), new(1, .74f), new(.62f, .54f)],
        [new(1.5f, .22f), new(1.66f, .04f), new(1.7f, -.16f), new(1.62f, -.42f), new(1.38f, -.64f)],
        [new(1.38f, -.64f), new(.92f, -.84f), new(.46f, -.94f), new(0, -.97f)],
        [new(-1.38f, -.64f), new(-.92f, -.84f), new(-.46f, -.94f), new(0, -.97f)]];

    /// <summary>A part of the pig that lives up there, drawn with light: it appears where its star was hidden. All six are placed by the middle of the frame.</summary>
    static Toy PigStars(int part) => Star(.2f, .03f).Move(new Vector3(Stars[part], .05f))
        .Add(Tube(.03f, .03f, 6, .6f, [.. Outlines[part].Select(static p => new Vector3(p, 0))])).Glow(Starlight);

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
