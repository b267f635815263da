using static Models.Placards;

namespace Models;

/// <summary>How the butterflies dance.</summary>
public sealed class FarewellSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("farewell-sign", Kind.Thing, () => Held(1, (Dance(isBowing: false).Not(1.1f), 1.1f), (Dance(isBowing: true).Now(.28f, .12f, .75f, 1.1f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>Somebody dances below a butterfly, or bows, and it sits on a bottle.</summary>
    static Solid Dance(bool isBowing)
    {
        var s = Friend().Turn(0, 0, isBowing ? 48 : 0).Size(.8f, .8f, 1).Move(isBowing ? -.22f : -.26f, isBowing ? -.18f : -.08f, 0)
            .Put(Bottle(), .28f, -.2f, .7f).Put(Butterfly(), .28f, isBowing ? .16f : .34f, .5f);
        return isBowing ? s : s.Add(Line(.02f, Ink, (.1f, .2f), (.14f, .08f)), Line(.02f, Ink, (.46f, .2f), (.42f, .08f)));
    }
}
