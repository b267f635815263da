using static Models.Placards;

namespace Models;

/// <summary>Boards that say when to shoot while the stage machines work.</summary>
public sealed class OperaSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("scenery-sign", Kind.Thing, static () => HeldChoice(Scenery(hides: true), Scenery(hides: false))) { Finest = .56f },
        new("lifted-sign", Kind.Thing, static () => HeldChoice(Back(isLifted: false), Back(isLifted: true))) { Finest = .56f },
        new("stuck-sign", Kind.Thing, static () => HeldChoice(Fairy(isStuck: false), Fairy(isStuck: true))) { Finest = .56f },
    ];

    /// <summary>A plate behind a painted forest, or beside it.</summary>
    static Solid Scenery(bool hides)
    {
        float at = hides ? .18f : .34f;
        var s = Cut([new(-.3f, -.46f), new(.3f, -.46f), new(.3f, .0f), new(-.3f, .0f)], .09f, .01f).Move(at, 0, 0).Paint("#cfe3b0");
        foreach (float x in new[] { -.16f, .14f }) s.Add(Cut([new(-.15f, -.36f), new(.15f, -.36f), new(0, .06f)], .12f, .01f).Move(at + x, 0, 0).Paint("#2f7d4a"));
        return hides ? s.Add(Plate().Size(.8f, .8f, .6f).Move(at, .08f, 0)) : s.Put(Plate(), -.26f, -.22f, .8f);
    }

    /// <summary>A back with a drone in its valley, or on its hump.</summary>
    static Solid Back(bool isLifted) => Cut([new(-.6f, -.48f), new(.6f, -.48f), .. Enumerable.Range(0, 13).Select(i => new Vector2(.6f - i * .1f,
        -.24f + (isLifted ? .2f : -.14f) * MathF.Sin(i * MathF.PI / 12)))], .06f, .01f).Paint("#3f9a3c").Put(Drone(), .02f, isLifted ? .2f : -.08f, .7f);

    /// <summary>Somebody on a cloud that sinks, or that has got stuck beside a drone.</summary>
    static Solid Fairy(bool isStuck)
    {
        float y = isStuck ? -.22f : -.06f;
        var s = Disc(.12f, .07f, .01f, 22).Add(Disc(.12f, .07f, .01f, 22).Move(.17f, .04f, 0), Disc(.12f, .07f, .01f, 22).Move(.34f, 0, 0)).Move(-.2f, y - .1f, 0).Paint("#8fb8e8")
            .Add(Cut([new(-.14f, 0), new(.14f, 0), new(0, .26f)], .09f, .01f).Move(-.03f, y - .04f, .01f).Paint("#d06fc0"), Disc(.085f, .1f, .01f, 18).Move(-.03f, y + .24f, 0).Paint("#9a6038"));
        return isStuck ? s.Add(Line(.05f, Ink, (-.4f, -.44f), (.34f, -.44f))).Put(Drone(), .46f, -.06f, .7f)
            : s.Put(Arrow().Turn(0, 0, -90), -.02f, -.34f, .55f).Put(Drone(), .46f, .1f, .6f).Put(Arrow().Turn(0, 0, -90), .46f, -.26f, .55f);
    }
}
