using static Models.Placards;

namespace Models;

/// <summary>Who looks at whom on a beanstalk, and who is too many in a mitten.</summary>
public sealed class LeafSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("leaf-sign", Kind.Thing, () => HeldByHare(1, (Leaf(isLookedAt: false).Not(), 1), (Leaf(isLookedAt: true).Now(.02f, .06f, 1.15f), 1))) { Finest = .56f },
        new("mitten-sign", Kind.Thing, () => Held(1, (Mitten(), 2))) { Finest = .56f },
    ];

    /// <summary>A robot who pants on a leaf, alone or with somebody behind it who looks at him.</summary>
    static Solid Leaf(bool isLookedAt)
    {
        var s = Egg(.44f, .1f, .04f, 24).Move(0, -.3f, 0).Paint("#3f9f5c");
        s.Put(Robot(), -.08f, -.1f).Add(Egg(.03f, .045f, .03f, 10).Move(-.26f, .2f, .04f).Paint("#4fb0e8"));
        return isLookedAt ? s.Add(Disc(.14f, .05f, .004f, 24).Move(.14f, .2f, 0).Paint("#e8bf98"), Disc(.024f, .09f, .002f, 10).Move(.08f, .18f, 0).Add(Disc(.024f, .09f, .002f, 10).Move(.18f, .18f, 0)).Paint(Ink),
            Box(.38f, .05f, .07f, .01f).Move(.14f, .31f, 0).Add(Box(.22f, .13f, .07f, .01f).Move(.14f, .38f, 0)).Paint(Ink)) : s;
    }

    /// <summary>One squeezes in at the side, and another is squeezed out at the top.</summary>
    static Solid Mitten()
    {
        const string wool = "#a8324f";
        var s = Box(.56f, .42f, .06f, .08f).Move(0, -.2f, 0).Paint(wool).Add(Line(.075f, wool, (-.2f, -.14f), (-.4f, .1f)));
        for (int i = 0; i < 4; i++) s.Add(Line(.062f, wool, ((i - 1.5f) * .145f, -.05f), ((i - 1.5f) * .145f, .12f)), Box(.13f, .05f, .14f, .01f).Move((i - 1.5f) * .145f, .16f, .03f).Paint(Snow));
        return s.Put(Robot(), -.8f, -.28f, .85f).Put(Arrow(), -.5f, -.3f, .5f).Put(Somebody("#3f7fc4"), .22f, .3f, .4f)
            .Put(Sight(RedPen), .22f, .3f, .62f).Put(Arrow(GreenPen).Turn(0, 0, 90), .48f, .2f, .5f).Put(Tick(), .8f, .28f, .55f);
    }
}
