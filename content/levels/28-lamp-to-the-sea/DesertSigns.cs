using static Models.Placards;

namespace Models;

/// <summary>Boards for the desert, where figures are as pale as what is behind them.</summary>
public sealed class DesertSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("shadow-sign", Kind.Thing, static () => HeldChoice(Shadow(isLarge: false), Shadow(isLarge: true), 1.3f)) { Finest = .56f },
    ];

    /// <summary>Whoever is close to a window fills it with his shadow.</summary>
    static Solid Shadow(bool isLarge) => Cut([new(-.26f, -.46f), new(.46f, -.46f), new(.46f, .42f), new(-.26f, .42f)], .04f, .01f, .04f).Paint("#7a4f34")
        .Add(Cut([new(-.21f, -.41f), new(.41f, -.41f), new(.41f, .37f), new(-.21f, .37f)], .06f, .004f).Paint("#ffe9a8"))
        .Put(Vase(Ink).Paint("#4a2f2a"), .1f, isLarge ? -.03f : -.27f, isLarge ? 1.02f : .32f);
}
