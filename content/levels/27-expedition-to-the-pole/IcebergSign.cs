using static Models.Placards;

namespace Models;

/// <summary>What an iceberg has below.</summary>
public sealed class IcebergSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("iceberg-sign", Kind.Thing, () => HeldByHare(1, (Iceberg(isTurned: false), 1), (Again(), .7f), (Iceberg(isTurned: true).Now(0, .24f, 1), 1))) { Finest = .56f },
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
}
