using static Models.Placards;

namespace Models;

/// <summary>Boards that say when what swings is at rest.</summary>
public sealed class HillSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("pillow-sign", Kind.Thing, static () => HeldChoice(Swung(isAsleep: false), Swung(isAsleep: true))) { Finest = .56f },
        new("yo-yo-sign", Kind.Thing, static () => HeldChoice(YoYo(isDown: false), YoYo(isDown: true), 1.25f)) { Finest = .56f },
    ];

    /// <summary>It swings through the middle, or naps on a pillow.</summary>
    static Solid Swung(bool isAsleep)
    {
        var s = Line(.03f, "#a03048", (.1f, .46f), (isAsleep ? .4f : .1f, isAsleep ? -.04f : -.06f));
        if (!isAsleep) return s.Put(Plate(), .1f, -.16f, .72f).Put(Arrow(), .52f, -.16f, .42f).Put(Arrow().Size(-1, 1, 1), -.32f, -.16f, .42f);
        return s.Add(Cut([new(-.05f, -.48f), new(.62f, -.48f), new(.66f, -.3f), new(-.09f, -.3f)], .06f, .01f, .08f).Paint("#5f9be0"))
            .Put(Plate(), .36f, -.14f, .72f).Put(Snore(), -.1f, -.1f, .8f);
    }

    /// <summary>A yo-yo on its way up, or asleep at the end of its string, with the drone that hangs on it.</summary>
    static Solid YoYo(bool isDown)
    {
        float y = isDown ? -.02f : .18f;
        var s = Line(.022f, Ink, (.12f, .48f), (.12f, y)).Add(Disc(.17f, .07f, .01f, 28).Move(.12f, y, 0).Paint(isDown ? "#f0a52c" : "#e0402c"),
            Disc(.05f, .1f, .01f, 16).Move(.12f, y, 0).Paint(Cream)).Put(Drone(), .12f, y - .26f, .62f);
        return isDown ? s.Put(Snore(), .45f, .12f, .85f) : s.Put(Arrow().Turn(0, 0, 90), .46f, .04f, .6f).Put(Arrow().Turn(0, 0, -90), -.28f, -.22f, .6f);
    }
}
