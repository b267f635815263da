using static Models.Placards;

namespace Models;

/// <summary>It brings luck.</summary>
public sealed class CrockerySign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("crockery-sign", Kind.Thing, () => Held(1, (Plate("#3f7fc4").Not(), 1), (Luck().Put(Tick(), .34f, .34f, .55f), 1))) { Finest = .56f },
    ];

    /// <summary>A plate in pieces, and a heart above them.</summary>
    static Solid Luck() => Shards().Size(1, .7f, 1).Move(0, -.2f, 0)
        .Add(Cut(TubaAndPiccolo.HeartShape(.24f), .1f, .01f).Move(0, .2f, 0).Paint(RedPen));
}
