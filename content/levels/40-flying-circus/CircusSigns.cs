using static Models.Placards;

namespace Models;

/// <summary>How the numbers of the flying circus go.</summary>
public sealed class CircusSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("circus-sign-3", Kind.Thing, () => Held(1, (Ducks(2).Not(), .95f), (Ducks(3).Now(0, -.04f, 1.1f), .95f))) { Finest = .56f },
        new("circus-sign-4", Kind.Thing, () => HeldByHare(1, (Mirrored(isFar: true).Not(1.3f), 1.3f), (Mirrored(isFar: false).Now(.2f, .04f, .8f, 1.2f), 1.2f))) { Finest = .56f },
        new("circus-sign-5", Kind.Thing, () => Held(1, (OnStick(leans: 24).Not(), .9f), (Going(), .8f), (OnStick(leans: 0).Now(0, .12f), .9f))) { Finest = .56f },
        new("circus-sign-8", Kind.Thing, () => Held(1, (Roped(isTurning: false).Not(1.2f), 1.2f), (Roped(isTurning: true).Now(.3f, -.04f, .9f, 1.2f), 1.2f))) { Finest = .56f },
        new("circus-sign-6", Kind.Thing, () => HeldByHare(1, (Hat(), 1.4f))) { Finest = .56f },
        new("circus-sign-9", Kind.Thing, () => Held(1, (TinyCar(isCrowded: false).Put(Sight(RedPen), .36f, .26f, .7f).Put(Cross(), -.36f, .3f, .55f), 1.2f), (TinyCar(isCrowded: true).Put(Sight(RedPen), .02f, -.1f, .95f).Put(Tick(), .44f, .32f, .55f), 1.2f))) { Finest = .56f },
    ];

    /// <summary>They stand on each other's backs, so many high.</summary>
    static Solid Ducks(int high)
    {
        var s = Line(.03f, "#3fa0dc", (-.46f, -.44f), (.46f, -.44f));
        for (int row = 0; row < high; row++)
            for (int i = 0; i < 3 - row; i++)
                s.Add(Duck().Move((i - (2 - row) / 2f) * .29f, -.34f + row * .25f, row * .01f));
        return s;
    }

    /// <summary>The friend on the ice, and a flyer who does the same on the other side: they meet in the middle.</summary>
    static Solid Mirrored(bool isFar)
    {
        float apart = isFar ? .42f : .2f;
        var s = Line(.02f, "#7fb8dc", (0, -.46f), (0, .44f)).Put(Friend(), -apart, .02f, .72f).Put(Plate(), apart, .04f, .55f);
        return isFar ? s.Put(Arrow().Turn(0, 0, 180), -.34f, -.38f, .45f).Put(Arrow(), .34f, -.38f, .45f) : s;
    }

    /// <summary>A bottle that turns on a stick.</summary>
    static Solid OnStick(float leans)
    {
        var s = Line(.03f, "#8b6553", (0, -.48f), (0, -.16f)).Put(Bottle("#3f9f5c").Turn(0, 0, leans), leans > 0 ? -.06f : 0, .12f, .78f);
        if (leans > 0) foreach (int x in new[] { -1, 1 }) s.Add(Line(.025f, Ink, (x * .3f, .02f), (x * .35f, .16f), (x * .3f, .3f)));
        return s;
    }

    /// <summary>The penguin on his way from the quiet ones to those that wobble.</summary>
    static Solid Going() => Egg(.18f, .28f, .04f, 24).Move(0, -.04f, 0).Paint("#2c3550").Add(Egg(.11f, .2f, .03f, 20).Move(-.04f, -.08f, .03f).Paint(Snow),
        Cut([new(-.14f, .16f), new(-.14f, .06f), new(-.28f, .11f)], .1f, .004f).Paint("#e59a2c"), Disc(.025f, .12f, .002f, 10).Move(-.07f, .14f, .02f).Paint(Snow))
        .Put(Arrow(GreenPen).Turn(0, 0, 180), 0, -.42f, .42f);

    /// <summary>She steps to the side, and he rises on his rope; or she turns, and he hangs still.</summary>
    static Solid Roped(bool isTurning)
    {
        var s = new Solid().Put(Friend(), -.28f, .02f, .78f).Put(Plate("#e5563f"), .3f, -.04f, .62f).Add(Line(.02f, Ink, (.3f, .18f), (.3f, .46f)));
        return isTurning ? s.Add(Again("#2f7f8a").Size(1.1f, .5f, 1).Move(-.28f, -.32f, .08f))
            : s.Put(Arrow("#2f7f8a").Turn(0, 0, 180), -.28f, -.38f, .6f).Put(Arrow("#c8342c").Turn(0, 0, 90), .3f, -.36f, .45f);
    }

    /// <summary>On a seal's nose: he goes wherever she goes, and when she turns on the spot, he does, too.</summary>
    internal static Solid Copied(bool isTurning)
    {
        var s = new Solid().Put(Friend(), -.3f, .1f, .8f).Put(Somebody(RedPen, hair: Ink), .3f, .02f, .62f)
            .Add(Line(.02f, Ink, (.16f, .04f), (.2f, .46f)), Line(.02f, Ink, (.44f, .04f), (.4f, .46f)));
        foreach (float x in new[] { -.3f, .3f })
            if (isTurning) s.Add(Again("#2f7f8a").Size(.6f, .4f, 1).Move(x, -.36f, .05f));
            else s.Put(Arrow("#2f7f8a").Turn(0, 0, 180), x - .12f, -.4f, .34f).Put(Arrow("#2f7f8a"), x + .14f, -.4f, .34f);
        return isTurning ? s.Now(.3f, .08f, .8f, 1.3f) : s.Not(1.3f);
    }

    /// <summary>All of it flies past the brim.</summary>
    static Solid Hat()
    {
        var s = Box(.36f, .4f, .06f, .01f).Move(0, -.24f, 0).Add(Box(.66f, .06f, .08f, .01f).Move(0, -.06f, 0)).Paint("#5a3f8c");
        for (int i = 0; i < 5; i++) s.Put(Disc(.07f, .08f, .004f, 18).Paint(i % 2 == 0 ? "#c8342c" : "#3f7fc4"), -.5f + i * .25f, .1f + .22f * MathF.Sin(i * MathF.PI / 4));
        return s.Put(Sight(RedPen), 0, .3f, .6f).Put(Tick(), .5f, .34f, .45f);
    }

    /// <summary>Whoever gets out of a tiny car, still in its door or far and wide.</summary>
    static Solid TinyCar(bool isCrowded)
    {
        var s = Cut([new(-.4f, -.34f), new(.42f, -.34f), new(.42f, -.12f), new(.26f, .1f), new(-.3f, .1f), new(-.4f, -.1f)], .05f, .01f, .05f).Paint("#d9a860")
            .Add(Disc(.1f, .09f, .01f, 22).Move(.24f, -.36f, 0).Mirror().Paint(Ink), Box(.3f, .34f, .07f, .01f).Move(.02f, -.12f, 0).Paint("#4a3a6a"));
        string[] paints = [RedPen, "#3f7fc4", "#7a55b8"];
        (float X, float Y)[] places = isCrowded ? [(-.06f, -.16f), (.1f, -.16f), (.02f, -.02f)] : [(-.08f, .34f), (.36f, .26f), (.5f, -.08f)];
        for (int i = 0; i < 3; i++) s.Put(Plate(paints[i]), places[i].X, places[i].Y, .3f);
        return s;
    }
}
