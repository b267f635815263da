/*
 * Makes one model, a sign from HeldByHare with two pictures: Racers draws three plates once
 * staggered, passed through Not, and once level, passed through Now.
 */
using static Models.Placards;

namespace Models;

/// <summary>When three racers are one line.</summary>
public sealed class FinishSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("finish-sign", Kind.Thing, () => HeldByHare(1, (Racers(isLevel: false).Not(1.1f), 1.1f), (Racers(isLevel: true).Now(.1f, -.04f, 1.25f, 1.1f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>Three plates in their lanes.</summary>
    static Solid Racers(bool isLevel)
    {
        var s = isLevel ? Line(.03f, RedPen, (.1f, -.44f), (.1f, .36f)) : new Solid();
        for (int i = -1; i <= 1; i++)
        {
            // Level plates share x .1, where the red line stands; the others go to -.26, 0 and
            // .26.
            float x = isLevel ? .1f : i * .26f;
            s.Add(Line(.018f, Ink, (-.5f, i * .27f - .16f), (.46f, i * .27f - .16f))).Put(Plate("#3f7fc4"), x, i * .27f - .04f, .34f);
        }
        return s;
    }
}
