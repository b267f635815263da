using static Models.Placards;

namespace Models;

/// <summary>What comes after what.</summary>
public sealed class TimeSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("time-sign-1", Kind.Thing, () => Held(1, (Vase("#4a3f3a").Size(1.2f, 1.2f, .5f).Put(Plate(), 0, -.1f, .62f).Put(Sight(RedPen), 0, -.1f, .9f), .95f), (Arrow(), .7f), (Vase(), .8f))) { Finest = .56f },
        new("time-sign-4", Kind.Thing, () => HeldByHare(1, (Cactus(.16f).Put(Sight(RedPen), 0, -.1f, .62f), .8f), (Arrow(), .7f), (Cactus(.56f).Put(Sight(RedPen), 0, .3f, .62f), .8f))) { Finest = .56f },
        new("time-sign-9", Kind.Thing, () => Held(1, (Ship(isLifted: false).Not(1.1f), 1.1f), (Ship(isLifted: true).Now(0, .2f, .85f, 1.1f), 1.1f))) { Finest = .56f },
        new("time-sign-10", Kind.Thing, () => HeldByHare(1, (Rocks(leans: 0).Not(1.2f), 1.2f), (Rocks(leans: 32).Now(.3f, -.08f, .75f, 1.2f), 1.2f))) { Finest = .56f },
    ];

    /// <summary>A cactus so high, with a plate on top.</summary>
    static Solid Cactus(float high) => Cut([new(-.2f, -.48f), new(.2f, -.48f), new(.26f, -.3f), new(-.26f, -.3f)], .08f, .01f).Paint("#c0603c")
        .Add(Cut([new(-.1f, -.3f), new(.1f, -.3f), new(.1f, -.32f + high), new(-.1f, -.32f + high)], .06f, .01f, .05f).Paint("#3f9f5c")).Put(Plate(), 0, -.22f + high, .4f);

    /// <summary>A ship with a mill for a mast: its sails turn, or a wave has lifted it and they stand.</summary>
    static Solid Ship(bool isLifted)
    {
        float y = isLifted ? .1f : -.04f;
        var s = Cut([new(-.55f, -.48f), new(.55f, -.48f), .. Enumerable.Range(0, 12).Select(i => new Vector2(.55f - i * .1f, -.3f + (isLifted ? .18f * MathF.Sin(i * MathF.PI / 11) : 0)))], .05f, .01f)
            .Paint("#3fa0dc").Add(Cut([new(-.18f, y - .3f), new(.18f, y - .3f), new(.3f, y - .14f), new(-.3f, y - .14f)], .07f, .01f).Paint("#9a6b48"),
            Line(.025f, Ink, (0, y - .14f), (0, y + .14f)));
        for (int i = 0; i < 4; i++)
        {
            float a = i * MathF.PI / 2 + (isLifted ? MathF.PI / 4 : .3f);
            s.Add(Line(.045f, "#c8553f", (.04f * MathF.Cos(a), y + .14f + .04f * MathF.Sin(a)), (.24f * MathF.Cos(a), y + .14f + .24f * MathF.Sin(a))));
            if (!isLifted) s.Add(Line(.02f, Ink, [.. Enumerable.Range(1, 4).Select(k => a + k * .2f).Select(b => (.29f * MathF.Cos(b), y + .14f + .29f * MathF.Sin(b)))]));
        }
        return s;
    }

    /// <summary>A rocking chair, and a plate beside it that moves until somebody leans back.</summary>
    static Solid Rocks(float leans)
    {
        var chair = Line(.035f, "#7a55b8", (.16f, .34f), (.1f, -.1f), (-.2f, -.1f), (-.22f, -.34f)).Add(Line(.035f, "#7a55b8", (.1f, -.1f), (.14f, -.34f)),
            Line(.035f, "#7a55b8", (-.36f, -.28f), (-.16f, -.38f), (.12f, -.38f), (.32f, -.28f)), Disc(.1f, .08f, .01f, 20).Move(-.02f, .16f, 0).Paint("#e8bf98"),
            Line(.06f, "#3f7fc4", (0, .04f), (-.02f, -.06f), (-.2f, -.06f)));
        var s = chair.Turn(0, 0, -leans).Size(.8f, .8f, 1).Move(-.26f, -.02f, 0).Put(Plate(), .3f, -.08f, .5f);
        if (leans == 0) for (int i = -1; i <= 1; i++) s.Add(Line(.025f, Ink, (.3f + i * .12f, -.34f), (.3f + i * .12f, -.46f)), Line(.025f, Ink, (.3f + i * .12f, .16f), (.3f + i * .12f, .27f)));
        return s;
    }
}
