using static Models.Placards;

namespace Models;

/// <summary>When the mills stand, and who turns whom how far.</summary>
public sealed class TiltyardSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("tiltyard-mill", Kind.Thing, () => Held(1, (Sails(isTurning: true).Not(1.1f), 1.1f), (Sails(isTurning: false).Now(0, .04f, 1.25f, 1.1f), 1.1f))) { Finest = .56f },
        new("tiltyard-riders", Kind.Thing, () => HeldByHare(1, (Rider(isTall: false), 1.15f), (Rider(isTall: true), 1.15f))) { Finest = .56f },
    ];

    /// <summary>Sails with their plates, which turn or have stopped.</summary>
    static Solid Sails(bool isTurning)
    {
        var s = Cut([new(-.14f, -.48f), new(.14f, -.48f), new(.08f, .04f), new(-.08f, .04f)], .05f, .01f).Paint("#d8b98c");
        for (int i = 0; i < 4; i++)
        {
            float a = i * MathF.PI / 2 + (isTurning ? .2f : MathF.PI / 4);
            s.Add(Line(.03f, "#c8553f", (0, .04f), (.36f * MathF.Cos(a), .04f + .36f * MathF.Sin(a)))).Put(Plate(), .36f * MathF.Cos(a), .04f + .36f * MathF.Sin(a), .28f);
            if (isTurning) s.Add(Line(.03f, Ink, [.. Enumerable.Range(2, 5).Select(k => a + k * .16f).Select(static b => (.36f * MathF.Cos(b), .04f + .36f * MathF.Sin(b)))]));
        }
        return s;
    }

    /// <summary>The small one turns the straw knight a quarter, the tall one half round.</summary>
    static Solid Rider(bool isTall)
    {
        const float x = .16f, y = -.04f, far = .32f;
        float turns = isTall ? MathF.PI : MathF.PI / 2, end = MathF.PI / 2 - turns;
        return Line(.045f, "#d8a83c", (x, -.34f), (x, .04f)).Add(Line(.045f, "#d8a83c", (x - .17f, -.06f), (x + .17f, -.06f)), Disc(.1f, .08f, .004f, 20).Move(x, .12f, 0).Paint("#d8a83c"),
            Line(.05f, "#2f6fd0", [.. Enumerable.Range(0, 13).Select(i => MathF.PI / 2 - i * turns / 12).Select(static a => (x + far * MathF.Cos(a), y + far * MathF.Sin(a)))]),
            Cut([new(-.11f, 0), new(.11f, 0), new(0, .17f)], .1f, .006f).Turn(0, 0, end / Angles.Degree - 180).Move(x + far * MathF.Cos(end), y + far * MathF.Sin(end), .03f).Paint("#2f6fd0"))
            .Put(Somebody("#c8342c"), -.32f, isTall ? -.02f : -.27f, isTall ? .95f : .42f);
    }
}
