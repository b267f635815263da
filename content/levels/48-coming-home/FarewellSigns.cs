/*
 * Draws two picture signs, one shown through Held and the other through HeldByHare. Models gives
 * each of them its row of pictures; Dance and Mended put together the ones that need several
 * symbols. Dance is called twice, so the dancing and the bowing picture share one drawing and
 * differ only by its flag.
 */
using static Models.Placards;

namespace Models;

/// <summary>How the butterflies dance.</summary>
public sealed class FarewellSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("farewell-sign", Kind.Thing, () => Held(1, (Dance(isBowing: false).Not(1.1f), 1.1f), (Dance(isBowing: true).Now(.28f, .12f, .75f, 1.1f), 1.1f))) { Finest = .56f },
        new("mended-sign", Kind.Thing, () => HeldByHare(1, (new Solid().Put(Butterfly("#b0508f"), 0, 0, 1.5f).Put(Sight(RedPen), 0, 0, .9f), 1), (Again(), .7f), (Mended(), 1.15f))) { Finest = .56f },
    ];

    /// <summary>Somebody dances below a butterfly, or bows, and it sits on a bottle.</summary>
    static Solid Dance(bool isBowing)
    {
        var s = Friend().Turn(0, 0, isBowing ? 48 : 0).Size(.8f, .8f, 1).Move(isBowing ? -.22f : -.26f, isBowing ? -.18f : -.08f, 0)
            .Put(Bottle(), .28f, -.2f, .7f).Put(Butterfly(), .28f, isBowing ? .16f : .34f, .5f);
        // Only the upright dancer gets these strokes. They mirror each other about x = .28, where
        // the butterfly sits.
        return isBowing ? s : s.Add(Line(.02f, Ink, (.1f, .2f), (.14f, .08f)), Line(.02f, Ink, (.46f, .2f), (.42f, .08f)));
    }

    /// <summary>It has a plaster, and is quicker than before.</summary>
    static Solid Mended()
    {
        var s = new Solid().Put(Butterfly("#3f7fc4"), .1f, 0, 1.5f).Put(Box(.24f, .09f, .05f, .03f).Paint("#f0c8a0").Turn(0, 0, 35), .36f, .16f).Put(Sight(RedPen), .1f, 0, .9f);
        for (int i = -1; i <= 1; i++) s.Add(Line(.028f, Ink, (-.54f, i * .14f), (-.36f, i * .14f)));
        return s.Put(Tick(), .46f, -.36f, .45f);
    }
}
