using static Models.Placards;

namespace Models;

/// <summary>Who looks at whom on a beanstalk.</summary>
public sealed class LeafSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("leaf-sign", Kind.Thing, () => HeldByHare(1, (Leaf(isLookedAt: false).Not(), 1), (Leaf(isLookedAt: true).Now(.02f, .06f, 1.15f), 1))) { Finest = .56f },
    ];

    /// <summary>A robot who pants on a leaf, alone or with somebody behind it who looks at him.</summary>
    static Solid Leaf(bool isLookedAt)
    {
        var s = Egg(.44f, .1f, .04f, 24).Move(0, -.3f, 0).Paint("#3f9f5c");
        s.Add(Box(.24f, .26f, .08f, .01f).Move(-.08f, -.1f, .03f).Add(Box(.18f, .15f, .08f, .01f).Move(-.08f, .12f, .03f)).Paint("#c8342c"),
            Disc(.025f, .14f, .002f, 10).Move(-.12f, .13f, .04f).Add(Disc(.025f, .14f, .002f, 10).Move(-.04f, .13f, .04f)).Paint(Snow),
            Egg(.03f, .045f, .03f, 10).Move(-.26f, .2f, .04f).Paint("#4fb0e8"));
        return isLookedAt ? s.Add(Disc(.14f, .05f, .004f, 24).Move(.14f, .2f, 0).Paint("#e8bf98"), Disc(.024f, .09f, .002f, 10).Move(.08f, .18f, 0).Add(Disc(.024f, .09f, .002f, 10).Move(.18f, .18f, 0)).Paint(Ink),
            Box(.38f, .05f, .07f, .01f).Move(.14f, .31f, 0).Add(Box(.22f, .13f, .07f, .01f).Move(.14f, .38f, 0)).Paint(Ink)) : s;
    }
}
