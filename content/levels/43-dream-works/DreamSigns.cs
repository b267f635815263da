using static Models.Placards;

namespace Models;

/// <summary>What the sleepers dream, in two pictures.</summary>
public sealed class DreamSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("dream-sign-2", Kind.Thing, () => Held(1, (Penguin(isAfraid: false).Not(), .9f), (Penguin(isAfraid: true).Now(0, -.05f), .9f))) { Finest = .56f },
        new("dream-sign-3", Kind.Thing, () => HeldByHare(1, (Snail().Not(), .95f), (House().Now(0, -.06f, 1), .95f))) { Finest = .56f },
        new("dream-sign-5", Kind.Thing, () => Held(1, (Rogue(isPolite: false).Not(), .9f), (Rogue(isPolite: true).Now(0, -.34f, .7f), .9f))) { Finest = .56f },
        new("dream-sign-10", Kind.Thing, () => HeldByHare(1, (Shut().Not(), .9f), (Open().Now(0, -.16f, .8f), .9f))) { Finest = .56f },
    ];

    /// <summary>He slides by, or has looked down and hangs still.</summary>
    static Solid Penguin(bool isAfraid)
    {
        var s = Egg(.2f, .32f, .04f, 26).Move(0, -.08f, 0).Paint("#2c3550").Add(Egg(.13f, .23f, .03f, 22).Move(0, -.13f, .03f).Paint(Snow),
            Cut([new(-.06f, .07f), new(.06f, .07f), new(0, -.03f)], .12f, .006f).Paint("#e59a2c"));
        float eye = isAfraid ? .085f : .035f;
        s.Add(Disc(eye, .1f, .004f, 18).Move(.08f, .14f, .02f).Mirror().Paint(Snow), Disc(eye * .5f, .12f, .004f, 12).Move(.08f, isAfraid ? .09f : .14f, .02f).Mirror().Paint(Ink));
        if (isAfraid) return s.Add(Egg(.04f, .06f, .03f, 12).Move(.27f, .2f, .02f).Paint("#4fb0e8"));
        for (int i = -1; i <= 1; i++) s.Add(Line(.028f, Ink, (i * .14f, .3f + (1 - Math.Abs(i)) * .04f), (i * .14f, .48f)));
        return s;
    }

    static Solid Snail() => Line(.08f, "#c9a883", (-.36f, -.34f), (.12f, -.34f), (.24f, -.1f)).Add(Disc(.11f, .1f, .01f, 22).Move(.26f, -.02f, 0).Paint("#c9a883"),
        Line(.02f, Ink, (.22f, .06f), (.16f, .26f)), Line(.02f, Ink, (.3f, .06f), (.36f, .24f)));

    /// <summary>It comes later, with a bunch on it.</summary>
    static Solid House() => Disc(.27f, .06f, .01f, 32).Move(0, -.16f, 0).Paint("#a98fd8").Add(Line(.03f, "#6a4f9a", (.14f, -.16f), (.04f, -.02f), (-.12f, -.08f), (-.12f, -.26f), (.04f, -.3f)),
        Line(.025f, Ink, (-.48f, -.1f), (-.34f, -.1f)), Line(.025f, Ink, (-.5f, -.24f), (-.34f, -.24f)))
        .Put(Plate(), -.14f, .2f, .36f).Put(Plate("#3f7fc4"), .12f, .2f, .36f);

    /// <summary>He sees you, or looks at the ceiling.</summary>
    static Solid Rogue(bool isPolite)
    {
        var s = Cut([new(-.26f, -.48f), new(.26f, -.48f), new(.18f, -.16f), new(-.18f, -.16f)], .06f, .01f, .03f).Paint("#3f7fc4")
            .Add(Disc(.2f, .08f, .01f, 30).Move(0, .02f, 0).Paint("#e8bf98"), Disc(.055f, .1f, .004f, 16).Move(.08f, .06f, 0).Mirror().Paint(Snow),
            Disc(.03f, .12f, .004f, 12).Move(.08f, isPolite ? .1f : .05f, 0).Mirror().Paint(Ink),
            Box(.46f, .05f, .1f, .01f).Move(0, .2f, 0).Add(Box(.26f, .16f, .1f, .01f).Move(0, .28f, 0)).Paint(Ink));
        return isPolite ? s.Add(Line(.02f, GreenPen, (-.08f, .42f), (-.08f, .5f)), Line(.02f, GreenPen, (.08f, .42f), (.08f, .5f))) : s;
    }

    static Solid Shut() => Box(.5f, .72f, .05f, .01f).Move(0, -.12f, 0).Paint("#5d79b8").Add(Disc(.035f, .09f, .004f, 12).Move(.15f, -.12f, 0).Paint(Sun));

    /// <summary>Music above the door, and somebody who comes out of it.</summary>
    static Solid Open() => Door(Somebody("#6a4f9a", hair: "#3f8f3f")).Size(.76f, .74f, 1).Move(0, -.13f, 0)
        .Add(Line(.028f, Ink, (-.12f, .28f), (-.12f, .46f), (.1f, .5f), (.1f, .32f)), Disc(.05f, .08f, .004f, 14).Move(-.16f, .28f, .03f).Add(Disc(.05f, .08f, .004f, 14).Move(.06f, .32f, .03f)).Paint(Ink));
}
