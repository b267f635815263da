using static Models.Placards;

namespace Models;

/// <summary>What the clockmakers paint when time goes wrong.</summary>
public sealed class ClockSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("clock-sign-1", Kind.Thing, () => Held(1, (Bells(hasFallen: false).Put(Sight(RedPen), 0, .12f, .75f), 1.1f), (Arrow(), .7f), (Bells(hasFallen: true), 1.1f))) { Finest = .56f },
        new("clock-sign-3", Kind.Thing, () => HeldByHare(1, (Plates(2).Not(), 1), (Plates(5).Now(0, -.04f, 1.1f), 1))) { Finest = .56f },
        new("clock-sign-5", Kind.Thing, () => Held(1, (Digit(1).Size(.8f, .8f, 1).Not(), .8f), (Again(), .8f), (Digit(2).Size(.8f, .8f, 1).Now(), .8f))) { Finest = .56f },
    ];

    /// <summary>Three bells on one rope: they hang, or have all come down.</summary>
    static Solid Bells(bool hasFallen)
    {
        var s = Line(.025f, "#c8342c", (-.5f, .42f), (0, hasFallen ? .42f : .34f), (.5f, .42f));
        for (int i = -1; i <= 1; i++)
        {
            float y = hasFallen ? -.3f : .1f;
            s.Add(Cut([new(-.13f, -.12f), new(.13f, -.12f), new(.09f, -.04f), new(.08f, .1f), new(0, .16f), new(-.08f, .1f), new(-.09f, -.04f)], .07f, .008f, .02f)
                .Turn(0, 0, hasFallen ? 24 * i + 14 : 0).Move(i * .33f, y, 0).Paint("#e0a020"));
            s.Add(hasFallen ? Line(.022f, Ink, (i * .33f, -.04f), (i * .33f, .2f)) : Line(.016f, Ink, (i * .33f, .24f), (i * .33f, .38f)));
        }
        return s;
    }

    static Solid Plates(int count)
    {
        var s = new Solid();
        (float X, float Y)[] places = count == 2 ? [(-.19f, 0), (.19f, 0)] : [(-.26f, .2f), (.22f, .22f), (-.02f, -.02f), (-.26f, -.26f), (.24f, -.24f)];
        foreach (var (x, y) in places) s.Put(Plate("#3f7fc4"), x, y, .44f);
        return s;
    }
}
