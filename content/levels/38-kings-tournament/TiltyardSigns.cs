using static Models.Placards;

namespace Models;

/// <summary>What stands, what swings, and who turns whom how far.</summary>
public sealed class TiltyardSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("tiltyard-mill", Kind.Thing, () => Held(1, (Sails().Now(0, .04f, 1.25f), 1), (Arrow(), .6f), (Swung(), .9f))) { Finest = .56f },
        new("tiltyard-riders", Kind.Thing, () => HeldByHare(1, (Rider(isTall: false), 1), (Rider(isTall: true), 1.1f))) { Finest = .56f },
    ];

    /// <summary>Sails that have stopped, with their plates.</summary>
    static Solid Sails()
    {
        var s = Cut([new(-.14f, -.48f), new(.14f, -.48f), new(.08f, .04f), new(-.08f, .04f)], .05f, .01f).Paint("#d8b98c")
            .Add(Line(.03f, "#c8553f", (-.26f, -.22f), (.26f, .3f)), Line(.03f, "#c8553f", (-.26f, .3f), (.26f, -.22f)));
        foreach (var (x, y) in new[] { (-.27f, -.23f), (.27f, .31f), (-.27f, .31f), (.27f, -.23f) }) s.Put(Plate(), x, y, .3f);
        return s;
    }

    /// <summary>A bottle that still swings on its string.</summary>
    static Solid Swung() => Line(.018f, Ink, (0, .46f), (.14f, .08f)).Put(Bottle("#3f9f5c").Turn(0, 0, 22), .2f, -.12f, .62f)
        .Add(Line(.025f, Ink, (-.34f, -.06f), (-.24f, -.2f), (-.1f, -.28f)), Line(.025f, Ink, (-.38f, -.2f), (-.28f, -.32f), (-.14f, -.4f)));

    /// <summary>The small one turns him a quarter, the tall one half round.</summary>
    static Solid Rider(bool isTall)
    {
        float turns = isTall ? MathF.PI : MathF.PI / 2;
        var s = Line(.045f, "#2f6fd0", [.. Enumerable.Range(0, 13).Select(i => MathF.PI / 2 - i * turns / 12).Select(static a => (.1f + .3f * MathF.Cos(a), .08f + .3f * MathF.Sin(a)))]);
        float end = MathF.PI / 2 - turns;
        return s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(0, .16f)], .1f, .006f).Turn(0, 0, end / Angles.Degree - 180).Move(.1f + .3f * MathF.Cos(end), .08f + .3f * MathF.Sin(end), .03f).Paint("#2f6fd0"))
            .Put(Somebody("#c8342c"), -.28f, isTall ? -.02f : -.26f, isTall ? .95f : .45f);
    }
}
