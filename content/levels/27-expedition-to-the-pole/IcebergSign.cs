using static Models.Placards;

namespace Models;

/// <summary>What an iceberg has below, and what an echo is good for.</summary>
public sealed class IcebergSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("iceberg-sign", Kind.Thing, () => HeldByHare(1, (Iceberg(isTurned: false), 1), (Again(), .7f), (Iceberg(isTurned: true).Now(0, .24f, 1), 1))) { Finest = .56f },
        new("ram-sign", Kind.Thing, () => Held(1.05f, (Heard(isFar: false), 1.1f), (Arrow(), .7f), (Heard(isFar: true), 1.1f))) { Finest = .56f },
    ];

    /// <summary>One duck on its tip and three below, or the other way round.</summary>
    static Solid Iceberg(bool isTurned)
    {
        var s = Cut([new(-.3f, 0), new(-.14f, -.3f), new(.14f, -.3f), new(.3f, 0), new(.06f, .16f), new(-.06f, .16f)], .05f, .01f).Turn(0, 0, isTurned ? 180 : 0).Paint("#8fc4e4")
            .Add(Line(.025f, "#2f7fc4", (-.48f, 0), (.48f, 0)));
        int up = isTurned ? 3 : 1, below = 4 - up;
        for (int i = 0; i < up; i++) s.Add(Duck().Size(.8f, .8f, 1).Move((i - (up - 1) / 2f) * .24f, isTurned ? .36f : .23f, .02f));
        for (int i = 0; i < below; i++) s.Add(Duck().Size(.8f, -.8f, 1).Move((i - (below - 1) / 2f) * .24f, isTurned ? -.24f : -.37f, .02f));
        return s;
    }

    /// <summary>A drone that one watches, or the one on the hill, which does the same later: that is aimed at.</summary>
    static Solid Heard(bool isFar) => isFar
        ? Cut([new(-.5f, -.46f), new(.5f, -.46f), new(.3f, -.22f), new(0, -.1f), new(-.3f, -.22f)], .05f, .01f).Paint("#7db04f").Put(Drone(), 0, .16f, .6f).Put(Sight(RedPen), 0, .1f, 1)
        : Drone().Move(0, -.16f, 0).Add(Egg(.3f, .15f, .03f, 24).Move(0, .32f, 0).Paint(Ink), Egg(.26f, .115f, .05f, 24).Move(0, .32f, 0).Paint(Snow),
            Disc(.1f, .12f, .01f, 20).Move(0, .32f, 0).Paint("#2f7fc4"), Disc(.045f, .14f, .01f, 14).Move(0, .32f, 0).Paint(Ink));
}
