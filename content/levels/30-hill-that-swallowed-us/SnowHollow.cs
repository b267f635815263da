using static System.MathF;

namespace Models;

/// <summary>Levels 295 to 297: below the snow the yeti is at home, worms are the Underground, and the hill has a heart.</summary>
public sealed class SnowHollow : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("yeti-den", Kind.Hanging, YetiDen) { Finest = .5f, Look = Look.Snow },
        new("worm-lines", Kind.Hanging, WormLines) { Finest = .5f, Look = Look.Snow },
        new("red-coat", Kind.Hanging, RedCoat) { Finest = .5f },
        new("hill-heart", Kind.Hanging, HillHeart) { Finest = .5f, Look = Look.Snow },
    ];

    const string Ice = "#c5dbeb", DeepIce = "#9fc0d8", Drift = "#eaf1f8";

    static Solid Icicle(float length, float thick) => Lathe(10, .01f, (0, -length), (thick * .12f, -length), (thick, 0), (0, .03f))
        .Gloss(Ice, .15f);

    // ---------------------------------------------------------------- 295: at home

    /// <summary>
    /// An ice cave for a yeti, who is placed 2 behind its middle and says "move yeti-home". "1" to "6" are yo-yos on his fingers, "7" and "8" stand on the sill before him, and "9" to "12" stick to
    /// his fridge. It stands on the ground.
    /// </summary>
    static Toy YetiDen()
    {
        var rim = new HoleRim(new(0, 2.1f), new(2.62f, 2.4f), new(0, 1.6f), new(3.6f, 3.9f), .7f, .7f);
        var s = rim.Skin(64).Felt(Drift, .8f).Add(rim.Lips(.09f, .04f, 40).Gloss(Ice, .2f),
            Egg(3.2f, 3.1f, .05f, 36).Move(0, 1.7f, -1.75f).Felt("#86a9c6", .6f));
        for (int i = 0; i < 11; i++) s.Add(Icicle(.24f + .1f * (i * 3 % 4), .07f).Move(rim.At((i - 5) * 11, .06f)));
        for (int i = 0; i < 9; i++) s.Add(Box(.62f, .34f, .04f, .02f)
            .Move(-2.3f + i % 5 * 1.16f, 2.6f + i / 5 * .9f + .2f * (i % 2), -1.72f).Felt(i % 2 == 0 ? "#93b4cf" : "#7c9fbd", .6f));
        // a sofa that was made for two
        s.Add(Box(4.2f, 1.7f, .5f, .2f).Move(0, 1.3f, -1.2f).Felt("#a58fa8", .8f));
        for (int i = -2; i <= 2; i++) s.Add(Ball(.06f, 10).Size(1, 1, .5f).Move(i * .8f, 1.85f, -.95f).Felt("#7f6b86", .8f));
        // the window, through which his feet look in
        s.Add(Box(1.16f, .98f, .06f, .03f).Move(-1.62f, 3.62f, -1.68f).Wood(Walnut),
            Box(1, .82f, .07f, .01f).Move(-1.62f, 3.62f, -1.67f).Glow("#b9d3ec"));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Egg(.2f, .27f, .1f, 20).Move(-1.62f + x * .23f, 3.5f, -1.56f).Felt("#7d9cc0", .6f));
            for (int i = -1; i <= 1; i++) s.Add(Ball(.065f, 12).Move(-1.62f + x * .23f + i * .12f, 3.78f - .03f * i * i, -1.52f)
                .Felt("#7d9cc0", .6f));
        }
        s.Add(Box(.05f, .84f, .03f, .01f).Move(-1.62f, 3.62f, -1.42f).Wood(Walnut),
            Box(1.2f, .1f, .2f, .03f).Move(-1.62f, 3.1f, -1.56f).Wood(Walnut));
        // his fridge, for what would be too cold outside
        s.Add(Box(1.2f, 4.1f, .6f, .12f).Move(1.72f, 2.05f, -1.3f).Gloss("#a8cfc8", .25f),
            Box(1.22f, .04f, .5f, .01f).Move(1.72f, 3.1f, -1.24f).Paint("#7da59f"),
            Limb(P(1.24f, 3.25f, -.95f), P(1.24f, 3.5f, -.95f), .03f, .03f, 8).Metal(Tin));
        // the sill
        s.Add(Box(6.2f, 1.02f, .6f, .2f).Move(0, .46f, 1).Gloss("#6f9abb", .25f),
            Box(6.2f, .2f, .5f, .08f).Move(0, .04f, 1.24f).Felt("#cfdfec", .8f));
        for (int i = 0; i < 9; i++) s.Add(Egg(.36f, .1f, .2f, 12).Move(-2.6f + i * .66f, .95f + .02f * (i % 3), 1.1f).Felt(Drift, .8f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .72f, 4.6f, -.6f), P(x * .72f, 4.2f, -.6f), .012f, .012f, 5).Metal(Steel),
            Ball(.12f, 14).Move(x * .72f, 4.1f, -.6f).Glow(Lamp));
        var toy = new Toy().Part("den", "", P(0, 0, 0), s, SwallowedHill.Thread(P(-3.2f, .2f, 1.7f), P(-2.2f, .06f, 1.9f),
            P(-.9f, .06f, 1.7f), P(.4f, .06f, 1.95f), P(1.8f, .06f, 1.7f), P(3.2f, .08f, 1.9f)));
        for (int i = 0; i < 6; i++)
        {
            int side = i < 3 ? -1 : 1, n = i % 3;
            toy.Part($"string{i + 1}", "den", P(Finger(i), 2.1f, 1.5f),
                Limb(P(0, 0, 0), P(YoYo(i) - Finger(i), -1.25f, 0), .011f, .011f, 6).Paint(Cream),
                Ringlet(.05f, .02f, 14, 6).Turn(0, 90).Metal(Brass)).Part($"{i + 1}", "den", P(YoYo(i), .8f, 1.5f), Reel())
                .Part($"asleep{i + 1}", $"{i + 1}", P(0, .42f, .09f), Sleep());
        }
        toy.Part("7", "den", P(-.5f, .98f, 1.05f)).Part("8", "den", P(0, .98f, 1.05f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 9}", "den", P(1.53f + i % 2 * .4f, 3.42f + i / 2 * .42f, -.96f));
        return toy;

        // they hang a little apart, and nearer to the middle
        static float Finger(int i) => (i < 3 ? -1 : 1) * (2.02f + (i % 3 - 1) * .2f);
        static float YoYo(int i) => (i < 3 ? -1 : 1) * (1.52f + (i % 3 - 1) * .62f);
    }

    /// <summary>A yo-yo, above what hangs on it.</summary>
    static Solid Reel() => Disc(.27f, .16f, .04f, 34).Paint("#d8423a").Add(Disc(.2f, .18f, .02f, 30).Paint("#f6c445"), Eyes(.075f, .055f)
        .Move(0, .02f, .09f)).Move(0, .42f, 0);

    /// <summary>For a face that was awake, and what is heard of it.</summary>
    static Solid Sleep() => Egg(.07f, .065f, .05f, 16).Move(.075f, .02f, 0).Mirror().Paint("#f6c445")
        .Add(Tube(.014f, .014f, 6, 1, P(-.05f, 0, 0), P(0, -.03f, 0), P(.05f, 0, 0)).Move(.075f, .02f, .05f).Mirror().Paint(Ink),
        SwallowedHill.Snore(Ink).Size(.85f).Move(.12f, .46f, .02f));

    // ---------------------------------------------------------------- 296: the Underground

    /// <summary>
    /// Earth that is cut like a cake, with three tunnels and a worm in each: "1" rides above, "2" on the express, "3" below. They say "move worms-first", "worms-second" or "worms-third", and
    /// stand on the ground.
    /// </summary>
    static Toy WormLines()
    {
        const string earth = "#8d6b52", loam = "#a07c5f", dark = "#65493a";
        float[] floors = [3.12f, 1.72f, .32f];
        var s = Box(6.8f, 5, .06f, .01f).Move(0, 2.2f, -.75f).Felt(dark, .9f);
        // strips of earth between the tunnels, and snow on all of it
        (float Y, float Tall)[] strips = [(.08f, .46f), (1.56f, .28f), (2.96f, .28f), (4.36f, .3f)];
        foreach (var (i, (y, tall)) in strips.Index())
        {
            s.Add(Box(6.8f, tall, 1.5f, .1f).Move(0, y, 0).Felt(i % 2 == 0 ? earth : loam, .9f));
            for (int k = 0; k < 13; k++) s.Add(Egg(.1f + .04f * (k * 3 % 4), .06f + .02f * (k % 3), .05f, 10)
                .Move(-3.1f + k * .51f + .1f * i, y + .06f * Sin(k * 2.1f), .74f).Felt(k % 3 == 0 ? "#c3ad93" : k % 3 == 1 ? "#755743"
                : "#b18c6c", .9f));
        }
        s.Add(Box(6.8f, .3f, 1.7f, .14f).Move(0, 4.6f, 0).Felt(Drift, .8f));
        for (int i = 0; i < 12; i++) s.Add(Egg(.42f, .13f + .03f * (i % 3), .3f, 12).Move(-3 + i * .55f, 4.5f, .7f).Felt(Drift, .8f));
        // icing runs down, and between the layers somebody has spread jam
        for (int i = 0; i < 17; i++) s.Add(Egg(.17f, .2f + .1f * (i * 7 % 4), .09f, 14)
            .Move(-3.2f + i * .4f, 4.42f - .05f * (i * 7 % 4), .8f).Felt(Drift, .8f));
        foreach (float y in new[] { 1.56f, 2.96f }) s.Add(Box(6.8f, .07f, .03f, .01f).Move(0, y, .75f).Felt("#b9767a", .6f),
            Box(6.8f, .05f, .03f, .01f).Move(0, y + .07f, .745f).Felt("#ead9b9", .6f));
        // tiles, lamps and a name for the two lines that stop
        foreach (int line in new[] { 0, 2 })
        {
            float y = floors[line];
            s.Add(Box(2.3f, .5f, .04f, .01f).Move(0, y + .72f, -.7f).Paint("#e6ddc9"),
                Box(2.3f, .06f, .05f, .01f).Move(0, y + .5f, -.68f).Paint("#7fa39b"),
                Ball(.16f, 20).Size(1, .95f, .3f).Move(0, y + .76f, -.66f).Paint("#93ad62"),
                Limb(P(0, y + .88f, -.64f), P(.05f, y + 1, -.64f), .016f, .014f, 6).Paint(Walnut),
                Egg(.07f, .035f, .02f, 10).Turn(0, 0, 24).Move(.11f, y + .94f, -.64f).Paint("#6f8f4c"));
            foreach (int x in new[] { -1, 1 }) s.Add(Ball(.07f, 12).Move(x * .85f, y + 1.02f, -.5f).Glow(Lamp),
                Box(.5f, .16f, .2f, .03f).Move(x * .85f, y + .08f, -.56f).Wood(Plank));
        }
        // they are as round as whoever has dug them
        foreach (float y in floors)
            for (int k = 0; k < 9; k++)
                if (y == floors[1] || k is < 3 or > 5) s.Add(Tube(.07f, .07f, 7, 1, [.. Enumerable.Range(0, 7).Select(i => i * PI / 6)
                    .Select(a => P(-3 + k * .75f, y + .6f - .62f * Cos(a), .1f - .84f * Sin(a)))]).Felt("#7d5c48", .9f));
        // who waits there holds on to a hat
        string[] coats = ["#3f86a8", "#c9564b", "#5f9a5a", "#8a67a8"];
        foreach (int line in new[] { 0, 2 })
            for (int k = 0; k < 4; k++)
            {
                float x = (k < 2 ? -1.75f : 1.35f) + k % 2 * .42f, y = floors[line] + .12f, lean = k % 2 == 0 ? -14 : -8;
                s.Add(Egg(.14f, .22f, .12f, 16).Move(0, .2f, 0).Felt(coats[(k + line) % 4], .6f).Add(Ball(.12f, 16).Move(0, .5f, 0)
                    .Felt("#efc6a4", .6f),
                    Ball(.018f, 8).Move(.04f, .52f, .11f).Mirror().Paint(Ink), Egg(.03f, .04f, .02f, 10).Move(0, .45f, .115f)
                        .Paint("#7a3f3a"),
                    Lathe(20, .01f, (0, 0), (.2f, 0), (.2f, .025f), (.11f, .03f), (.1f, .16f), (0, .17f)).Turn(0, 0, -16)
                        .Move(.02f, .6f, 0).Felt("#3d4560", .6f),
                    Limb(P(.12f, .3f, .04f), P(.17f, .62f, .08f), .035f, .03f, 8).Mirror().Felt(coats[(k + line) % 4], .6f))
                    .Turn(0, 0, lean).Move(x, y, -.5f));
            }
        var toy = new Toy().Part("cake", "", P(0, 0, 0), s);
        string[] skins = ["#d39a8f", "#cf3f34", "#d9a98d"], caps = ["#4f7391", "#2f4f86", "#6d8a5f"];
        for (int i = 0; i < 3; i++)
        {
            int ahead = i == 2 ? -1 : 1;
            var w = new Solid();
            for (int k = 0; k < 6; k++)
            {
                float x = (k - 2.6f) * .42f * ahead;
                w.Add(Egg(.27f, .2f - (k == 0 ? .05f : 0), .22f, 22).Move(x, .2f, 0).Felt(skins[i], .6f));
                if (k is > 0 and < 5) w.Add(Box(.2f, .13f, .05f, .03f).Move(x, .22f, .2f).Glow("#ffe7a6"),
                    Ringlet(.245f, .014f, 20, 5).Turn(90).Size(1, .8f, .9f).Move(x + .21f * ahead, .2f, 0).Felt("#b26f62", .6f));
            }
            // the driver, at the front, wears a cap
            float head = 1.22f * ahead;
            w.Add(Ball(.27f, 26).Move(head, .28f, .03f).Felt(skins[i], .6f),
                Lathe(20, .015f, (0, 0), (.24f, 0), (.27f, .1f), (.2f, .15f), (0, .16f)).Turn(0, 0, -6 * ahead).Move(head, .46f, .02f)
                .Felt(caps[i], .6f), Egg(.18f, .025f, .13f, 12).Move(head + .16f * ahead, .47f, .12f).Paint(Ink),
                Ball(.035f, 8).Move(head, .54f, .26f).Metal(Brass));
            if (i == 1) w.Add(Egg(.05f, .06f, .03f, 12).Move(head + .16f, .33f, .22f).Paint(Ink),
                Tube(.014f, .014f, 6, 1, P(head + .12f, .2f, .26f), P(head + .2f, .19f, .21f)).Paint(Ink));
            else w.Add(Eyes(.1f, .065f).Turn(ahead * 16).Move(head + .06f * ahead, .33f, .24f),
                Tube(.014f, .014f, 6, 1, P(head - .03f, .2f, .3f), P(head + .05f * ahead, .17f, .3f), P(head + .13f * ahead, .2f, .27f))
                .Paint(Ink));
            w.Add(Box(1.5f, .05f, .42f, .02f).Move(-.14f * ahead, .42f, 0).Wood(Plank));
            // what it pays
            for (int k = 0; k < (i == 1 ? 4 : 1); k++) w.Add(Disc(.17f, .06f, .015f, 28).Metal("#f5bf2f", .3f).Add(Star(.11f, .08f)
                .Paint("#fff0b0")).Move(-.14f * ahead + (i == 1 ? (k - 1.5f) * .38f : 0), .24f, .27f));
            // the express leaves the air in pieces
            if (i == 1) for (int k = 0; k < 9; k++) w.Add(Egg(.34f + .16f * (k % 3), .022f + .008f * (k % 2), .02f, 12)
                .Move(-1.7f - .22f * (k * 5 % 4), .08f + .105f * k, .16f).Glow("#fff1c9"));
            toy.Part($"worm{i + 1}", "cake", P((i - 1) * -1.1f, floors[i], .1f), w)
                .Part($"{i + 1}", $"worm{i + 1}", P(-.14f * ahead, .45f, 0));
        }
        // who pushes when it is full
        return toy.Part("beetle", "cake", P(1.8f, floors[2], .2f), Egg(.26f, .2f, .2f, 24).Move(0, .24f, 0).Gloss("#55708c", .2f),
            Limb(P(-.24f, .34f, .1f), P(.2f, .42f, .1f), .01f, .01f, 5).Paint(Ink),
            Ball(.14f, 18).Move(-.25f, .26f, .04f).Felt("#3f4f5f", .5f), Eyes(.07f, .05f).Turn(-24).Move(-.3f, .3f, .15f),
            Limb(P(-.2f, .2f, .1f), P(-.46f, .3f, .1f), .024f, .02f, 6).Paint(Ink),
            Limb(P(0, .14f, .14f), P(.06f, 0, .2f), .024f, .02f, 6).Paint(Ink),
            Limb(P(.16f, .14f, .14f), P(.26f, 0, .2f), .024f, .02f, 6).Paint(Ink));
    }

    // ---------------------------------------------------------------- 297: two drums beat

    /// <summary>
    /// A heart with two places for drums, "5" and "6", between pillars of ice. "1" to "4" hang on a long pendulum before it, and "7" to "12" are ledges, of which the last one stays empty for a
    /// while; "13" and "14" are below. It stands on the ground.
    /// </summary>
    static Toy HillHeart()
    {
        const string flesh = "#c98f9c", vein = "#a96f80";
        var s = Box(7.4f, 4.8f, .06f, .01f).Move(0, 2.1f, -1.1f).Felt("#7f9fbe", .6f);
        for (int i = 0; i < 14; i++) s.Add(Egg(.62f, .42f, .14f, 12).Move(-3 + i % 7 * 1, .9f + i / 7 * 2.5f + .3f * (i % 2), -1.05f)
            .Felt(i % 3 == 0 ? "#8fb0cc" : "#7697b6", .6f));
        foreach (int x in new[] { -1, 1 })
        {
            // pillars of old ice, behind which nothing can happen to anybody
            s.Add(Lathe(16, .05f, (0, -.6f), (.3f, -.6f), (.26f, .4f), (.17f, 2), (.25f, 3.7f), (.42f, 4.7f), (0, 4.7f))
                .Move(x * 1.32f, 0, -.2f).Gloss(DeepIce, .2f));
            for (int k = 0; k < 3; k++)
            {
                float y = .95f + k * 1.2f, at = 1.98f + .16f * (k % 2);
                s.Add(Box(.86f, .16f, .6f, .06f).Move(x * at, y - .08f, -.3f).Gloss(Ice, .2f),
                    Egg(.44f, .06f, .3f, 14).Move(x * at, y - .01f, -.3f).Felt(Drift, .8f),
                    Icicle(.26f, .07f).Move(x * (at - .2f), y - .14f, -.1f), Icicle(.36f, .08f).Move(x * (at + .18f), y - .14f, -.12f));
            }
            s.Add(Box(.84f, .5f, .6f, .14f).Move(x * .68f, .12f, .7f).Felt(Drift, .8f));
        }
        for (int i = 0; i < 13; i++) s.Add(Icicle(.2f + .13f * (i * 5 % 4), .08f).Move(-2.9f + i * .48f, 4.62f, -.5f),
            Egg(.56f, .2f, .4f, 12).Move(-3.3f + i * .55f, 4.7f, -.4f).Felt(Drift, .8f));
        var toy = new Toy().Part("hollow", "", P(0, 0, 0), s, SwallowedHill.Thread(P(-3.2f, .05f, 1.5f), P(-1.6f, .05f, 1.7f),
            P(0, .05f, 1.4f), P(1.5f, .05f, 1.7f), P(3.2f, .05f, 1.5f)));
        Vector3[] line = [.. Enumerable.Range(0, 41).Select(i => i * Tau / 40)
            .Select(a => P(.058f * 16 * Pow(Sin(a), 3), .062f * (13 * Cos(a) - 5 * Cos(2 * a) - 2 * Cos(3 * a) - Cos(4 * a)), 0))];
        var heart = Tube(.15f, .15f, 14, 1, line).Felt(flesh, .7f)
            .Add(Cut(line.Skip(1).Select(p => new Vector2(p.X, p.Y)), .1f, .02f).Move(0, 0, -.12f).Felt("#a4687a", .7f));
        foreach (int x in new[] { -1, 1 }) heart.Add(Tube(.09f, .07f, 10, 1, P(x * .3f, .8f, -.05f), P(x * .36f, 1.2f, -.1f),
            P(x * .7f, 1.5f, -.2f)).Felt(vein, .7f), Box(.6f, .06f, .5f, .02f).Move(x * .4f, -.23f,
            .16f).Wood(Plank), Limb(P(x * .4f, -.26f, 0), P(x * .34f, -.62f, 0), .03f, .03f, 8).Wood(Oak));
        // what happens to whoever hits it
        heart.Add(Cut(Outline.Star(11, .78f, .5f), .04f, .01f).Move(0, .04f, -.03f).Paint("#f2b52e"));
        toy.Part("heart", "hollow", P(0, 2.35f, -.2f), heart).Part("5", "hollow", P(-.4f, 2.16f, 0)).Part("6", "hollow", P(.4f, 2.16f, 0));
        // on both sides it rests, and nothing can happen there
        toy.On("hollow", SwallowedHill.ToAndFro(.38f).Move(0, 1.04f, .5f),
            Ringlet(.62f, .055f, 44, 10).Move(1.17f, 1.7f, .5f).Mirror().Paint("#35a84c"));
        // it swings past, and never touches it
        toy.Part("drop", "hollow", P(0, 8.6f, .55f), Limb(P(0, 0, 0), P(0, -7.2f, 0), .05f, .05f, 8).Paint("#3d4a63"),
            Lathe(20, .02f, (0, -7.52f), (.1f, -7.46f), (.2f, -7.3f), (.1f, -7.14f), (0, -7.1f)).Metal(Brass));
        (float X, float Y)[] discs = [(0, -6.55f), (-.3f, -6.95f), (.3f, -6.95f), (0, -7.3f)];
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "drop", P(discs[i].X, discs[i].Y, .12f));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 7}", "hollow", P((i < 3 ? -1 : 1) * (1.98f + .16f * (i % 3 % 2)),
            .97f + i % 3 * 1.2f, -.2f));
        return toy.Part("13", "hollow", P(-.68f, .37f, .7f)).Part("14", "hollow", P(.68f, .37f, .7f));
    }

    /// <summary>Three coats of red paint and two hoops, in which a pig takes itself for a drum.</summary>
    static Toy RedCoat() => Lathe(28, .02f, (.3f, -.26f), (.345f, -.26f), (.345f, .14f), (.3f, .14f)).Paint(Red)
        .Add(Band(.33f, .37f, -.2f, -.16f).Paint("#a82f24"), Band(.33f, .37f, .04f, .08f).Paint("#a82f24")).Turn(0, 90);
}
