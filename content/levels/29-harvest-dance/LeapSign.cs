using static Models.Placards;

namespace Models;

/// <summary>Where she isn't.</summary>
public sealed class LeapSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("leap-sign", Kind.Thing, () => Held(1.1f, (Before().Put(Cross(), .24f, -.22f, .75f), .95f), (Aside(), 1.35f))) { Finest = .4f },
    ];

    /// <summary>She dances before a bottle.</summary>
    static Solid Before() => Bottle().Size(1.1f, 1.1f, 1).Move(.2f, .05f, 0).Put(Friend().Size(.85f, .85f, 1), -.06f, -.06f);

    /// <summary>She has leapt aside, and it is free.</summary>
    static Solid Aside() => Friend().Size(.85f, .85f, 1).Move(-.42f, -.06f, 0)
        .Put(Bottle(), .14f, 0, 1.1f).Put(Tick(), .4f, -.2f, .8f);
}
