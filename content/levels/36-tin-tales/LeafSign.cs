using static Models.Placards;

namespace Models;

/// <summary>Who looks at whom on a beanstalk.</summary>
public sealed class LeafSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("leaf-sign", Kind.Thing, () => HeldByHare(1, (Leaf(isLookedAt: false).Not(), 1), (Leaf(isLookedAt: true).Now(0, .06f, 1.1f), 1))) { Finest = .56f },
    ];

    /// <summary>A leaf with somebody behind it, or with a robot before him whom he looks at.</summary>
    static Solid Leaf(bool isLookedAt)
    {
        var s = Egg(.44f, .1f, .04f, 24).Move(0, -.3f, 0).Paint("#3f9f5c");
        if (!isLookedAt) return s;
        return s.Add(Box(.2f, .22f, .08f, .01f).Move(0, -.12f, .02f).Add(Box(.16f, .13f, .08f, .01f).Move(0, .07f, .02f)).Paint("#c8342c"),
            Disc(.022f, .14f, .002f, 10).Move(.04f, .08f, .03f).Mirror().Paint(Snow),
            Disc(.13f, .05f, .004f, 24).Move(0, .24f, 0).Paint("#e8bf98"), Disc(.022f, .09f, .002f, 10).Move(.05f, .2f, 0).Mirror().Paint(Ink),
            Box(.36f, .05f, .07f, .01f).Move(0, .34f, 0).Add(Box(.2f, .12f, .07f, .01f).Move(0, .4f, 0)).Paint(Ink));
    }
}
