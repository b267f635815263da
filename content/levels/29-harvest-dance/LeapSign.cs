using static Models.Placards;

namespace Models;

/// <summary>Where she isn't.</summary>
public sealed class LeapSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("leap-sign", Kind.Thing, () => Held(1, (Leap(-1).Put(Tick(), 0, .34f, .45f), 1.1f), (Leap(1).Put(Tick(), 0, .34f, .45f), 1.1f))) { Finest = .4f },
    ];

    /// <summary>She has leapt to one side, and the bottle on the other is free.</summary>
    static Solid Leap(int side) => Friend().Size(.8f, .8f, 1).Move(side * .3f, -.04f, 0)
        .Put(Bottle(), -side * .26f, -.08f, .8f).Put(Sight(RedPen), -side * .26f, -.08f, .8f);
}
