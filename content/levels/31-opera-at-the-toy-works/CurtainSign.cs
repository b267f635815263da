/*
 * Draws a sign of two pictures from one method, Stage, whose gap sets how far the curtain is open
 * and how the ducks stand.
 */
using static Models.Placards;

namespace Models;

/// <summary>When the curtain helps.</summary>
public sealed class CurtainSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("curtain-sign", Kind.Thing, () => Held(1, (Stage(gap: .36f).Not(1.1f), 1.1f), (Stage(gap: .13f).Now(0, -.12f, .85f, 1.1f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>A curtain, and ducks between its halves.</summary>
    static Solid Stage(float gap)
    {
        var s = new Solid();
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.5f - gap, .8f, .05f, .01f).Move(x * (.5f + gap) / 2, -.02f, 0).Paint("#c8342c"));
        // Below .2 the outer ducks drop by .12 around the middle one; otherwise the three stand on
        // a slope, .1 apart in height.
        for (int i = -1; i <= 1; i++) s.Add(Duck().Move(i * gap * .8f, -.16f + (gap < .2f ? Math.Abs(i) * -.12f : i * .1f), .05f));
        return s;
    }
}
