using static System.MathF;

namespace Models;

/// <summary>Levels 409 and 410: a typewriter that says who comes next, and a hamster who drives three belts.</summary>
public sealed class WorksPatents : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("board-typewriter", Kind.Thing, Typewriter) { Finest = .55f },
        new("overtime-wheel", Kind.Thing, static () => Overtime(false)) { Finest = .55f },
        new("overtime-family", Kind.Thing, static () => Overtime(true)) { Finest = .55f },
    ];

    const string Enamel = PatentOffice.Enamel, Deep = PatentOffice.Deep, Linen = PatentOffice.Linen, Slate = PatentOffice.Slate;

    // ---------------------------------------------------------------- 409: the typewriter

    /// <summary>The keys from left to right, and where each stands in what is written.</summary>
    const string Keys = "N!PKL!I";
    static readonly int[] turns = [4, 6, 1, 5, 2, 7, 3];

    /// <summary>
    /// A typewriter, 5.4 wide and 4.9 high. Boards come up behind its keys at "1" to "7", in the order in which they are written: each
    /// letter is on the paper before, "letter1" to "letter7". Others stand at "8" to "11" between the upper keys, on "left" and "right" of the
    /// carriage, and on its "roller".
    /// </summary>
    static Toy Typewriter()
    {
        var s = Box(5.3f, .5f, 1.1f, .1f).Move(0, .2f, .1f).Paint(Enamel)
            .Add(Box(5.1f, 1.1f, .8f, .1f).Move(0, .85f, -.3f).Paint(Deep), Box(5f, .12f, .7f, .04f).Move(0, 1.42f, -.2f).Paint(Enamel),
            Box(4.6f, .9f, .6f, .1f).Move(0, 1.9f, -.7f).Paint(Deep), Box(4.9f, .1f, .56f, .03f).Move(0, 1.9f, -.36f).Wood(Plank),
            Box(4.4f, .9f, .5f, .1f).Move(0, 2.6f, -.95f).Paint(Enamel));
        s.Add(Eyes(.34f, .19f).Move(0, 2.72f, -.7f), Smile(.3f, .08f, .035f).Move(0, 2.42f, -.68f));
        foreach (int x in new[] { -1, 1 }) s.Add(Ringlet(.32f, .09f, 28, 8).Move(x * 1.85f, 2.6f, -.7f).Metal(Steel),
            Disc(.2f, .1f, .02f, 22).Move(x * 1.85f, 2.6f, -.7f).Gloss(Slate, .4f));
        var toy = new Toy().Part("typewriter", "", P(0, 0, 0), s);
        for (int i = 0; i < 7; i++)
        {
            float x = -2.1f + i * .7f, y = i % 2 == 0 ? .78f : 1.86f, z = i % 2 == 0 ? .66f : .06f;
            toy.Part($"key{turns[i]}", "typewriter", P(x, y, z), Disc(.34f, .14f, .03f, 30).Gloss(Linen, .3f),
                Ringlet(.34f, .045f, 30, 8).Move(0, 0, .04f).Metal(Brass), Glyph(Keys[i]).Size(1.15f).Move(0, 0, .08f).Paint(Ink),
                Limb(P(0, -.3f, -.05f), P(0, -.6f, -.2f), .06f, .06f, 8).Metal(Steel))
                .Part($"{turns[i]}", "typewriter", P(x, y - .05f, z - .28f));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{8 + i}", "typewriter", P(-2.1f + i * 1.4f, 1.95f, -.36f));

        // the carriage with its paper
        toy.Part("carriage", "typewriter", P(0, 3.2f, -.9f), Limb(P(-2.1f, 0, 0), P(2.1f, 0, 0), .2f, .2f, 20).Gloss(Slate, .4f),
            Box(4.4f, .08f, .5f, .02f).Move(0, -.2f, .05f).Metal(Steel),
            Disc(.27f, .12f, .02f, 24).Turn(90).Move(2.25f, 0, 0).Mirror().Gloss(Ink, .4f),
            Cut([new(-1.5f, 0), new(1.5f, 0), new(1.5f, 1.3f), new(-1.5f, 1.3f)], .04f, .01f, .03f).Move(0, .1f, -.1f).Felt("#fbf7ec", .8f),
            Ball(.2f, 18).Keep(static p => p.Y > -.02f).Move(-1.85f, .26f, -.1f).Metal(Brass, .2f));
        toy.Part("left", "carriage", P(-2.05f, -.16f, .1f)).Part("right", "carriage", P(2.05f, -.16f, .1f))
            .Part("roller", "carriage", P(1.15f, .2f, .1f));
        for (int i = 0; i < 7; i++) toy.Part($"letter{i + 1}", "carriage", P(-1.2f + i * .38f, .86f, -.04f),
            Glyph("PLINK!!"[i]).Size(1.25f).Paint(i % 2 == 0 ? "#c2483a" : Ink));
        return toy;
    }

    /// <summary>A letter of boards, .34 high, around its middle.</summary>
    static Solid Glyph(char letter)
    {
        const float thick = .075f, half = .17f;
        static Solid Stroke(float x0, float y0, float x1, float y1) => Limb(P(x0, y0, 0), P(x1, y1, 0), thick / 2, thick / 2, 8);
        var s = Stroke(letter is 'I' or '!' ? 0 : -.1f, letter == '!' ? -.04f : -half, letter is 'I' or '!' ? 0 : -.1f, half);
        return letter switch
        {
            'P' => s.Add(Tube(thick / 2, thick / 2, 8, 1, P(-.1f, half, 0), P(.04f, half, 0), P(.11f, .085f, 0),
                P(.04f, 0, 0), P(-.1f, 0, 0))),
            'L' => s.Add(Stroke(-.1f, -half, .11f, -half)),
            'N' => s.Add(Stroke(-.1f, half, .1f, -half), Stroke(.1f, -half, .1f, half)),
            'K' => s.Add(Stroke(-.09f, 0, .11f, half), Stroke(-.04f, .03f, .12f, -half)),
            '!' => s.Add(Ball(thick * .6f, 10).Move(0, -half, 0)),
            _ => s,
        };
    }

    // ---------------------------------------------------------------- 410: overtime

    /// <summary>
    /// A hamster runs in a wheel above three belts, 6.6 wide and 4.9 high: bunches ride on "1" to "3", from the lowest belt to the highest
    /// one. A "hooter" is beside it, and its family can have come along.
    /// </summary>
    static Toy Overtime(bool family)
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float y = Belt(i), z = .5f - i * .35f;
            s.Add(Box(6.5f, .08f, .34f, .02f).Move(0, y - .04f, z + .05f).Gloss(Slate, .5f),
                Box(6.5f, .1f, .05f, .02f).Move(0, y - .12f, z + .2f).Paint(Enamel));
            for (int k = 0; k < 9; k++) s.Add(Disc(.085f, .07f, .01f, 14).Move(-2.8f + k * .7f, y - .13f, z + .21f).Metal(Brass));
        }
        foreach (int x in new[] { -1, 1 })
            s.Add(Box(.16f, 1.9f, .3f, .03f).Move(x * 2.5f, .9f, -.3f).Paint(Deep),
                Limb(P(x * .02f, 3.06f, -.62f), P(x * 1.15f, 1.6f, -.62f), .08f, .1f, 10).Wood(Oak),
                Limb(P(x * 1.1f, 2.9f, -.2f), P(x * 1.35f, 1.5f, -.2f), .035f, .035f, 8).Gloss(Ink, .5f));
        var toy = new Toy().Part("works", "", P(0, 0, 0), s, PatentOffice.LunchBox().Size(1.3f).Move(-2.05f, 1.74f, -.1f))
            .Part("wheel", "works", P(0, 3.06f, -.2f), PatentOffice.Wheel(1.12f, .7f, 14, 14))
            .Part("hooter", "works", P(2.3f, 1.7f, -.2f), Box(.24f, .7f, .24f, .03f).Move(0, .3f, 0).Paint(Deep),
            PatentOffice.Hooter().Size(-1.25f, 1.25f, 1.25f).Move(0, .6f, 0)).Part("steam", "hooter", P(-.52f, 1.1f, .3f), Toots());
        PatentOffice.AddHamster(toy, "works", P(family ? .28f : 0, HamsterHigh, -.1f), family ? 1 : 1.25f);
        toy.On("paw2", PatentOffice.LunchBox().Size(1.7f).Move(.12f, -.95f, .3f));      // ready to go home
        if (family)
            foreach (var (x, size) in new[] { (-.42f, .62f), (-.74f, .45f) }) toy.On("works",
                PatentOffice.AddHamster(new Toy().Part("kid", "", P(0, 0, 0)), "kid", P(0, 0, 0), size).Posed().Turn(24).Move(x,
                HamsterHigh + (x < -.5f ? .18f : .04f), .05f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "works", P(0, Belt(i), .5f - i * .35f),
            Box(1.2f, .05f, .3f, .015f).Move(0, -.02f, .06f).Wood(Plank));
        return toy;
    }

    const float HamsterHigh = 2.06f;

    static float Belt(int i) => .12f + i * .78f;

    /// <summary>What a hooter looks like when it can be heard: three curved lines and two notes, .9 wide.</summary>
    static Solid Toots()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float r = .22f + i * .2f;
            s.Add(Tube(.04f, .04f, 8, 1, [.. Enumerable.Range(0,
                7).Select(k => (k - 3) * .26f + .6f).Select(a => P(r * Cos(a), r * Sin(a), 0))]).Paint(i == 1 ? Coral : Cream));
        }
        return s.Size(-1, 1, 1);
    }
}
