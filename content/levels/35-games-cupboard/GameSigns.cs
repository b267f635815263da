/*
 * Builds two boards that each hold a pair of pictures from one game. Models calls Knight and Hops
 * twice, with false first and true second, and hands each pair to HeldChoice. Both methods start
 * from one flat shape and put animals on it, with rows of ink dots for the paths of jumps.
 */
using static Models.Placards;

namespace Models;

/// <summary>The rules of some games, on boards.</summary>
public sealed class GameSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("knight-sign", Kind.Thing, static () => HeldChoice(Knight(jumps: false), Knight(jumps: true))) { Finest = .56f },
        new("skipping-sign", Kind.Thing, static () => HeldChoice(Hops(areLast: false), Hops(areLast: true), 1.5f)) { Finest = .56f },
    ];

    static Solid Horse() => Cut([new(-.16f, -.3f), new(.18f, -.3f), new(.14f, -.1f), new(.2f, .04f), new(.34f, 0), new(.38f, .1f), new(.14f, .3f), new(.04f, .38f), new(-.02f, .3f),
        new(-.18f, .12f)], .11f, .01f).Paint("#6b4228").Add(Disc(.03f, .15f, .004f, 12).Move(.12f, .18f, 0).Paint(Snow));

    /// <summary>He hides a pawn, or has jumped away from it.</summary>
    static Solid Knight(bool jumps)
    {
        var pawn = Disc(.12f, .06f, .01f, 22).Move(0, .1f, 0).Add(Cut([new(-.17f, -.28f), new(.17f, -.28f), new(.07f, .04f), new(-.07f, .04f)], .06f, .01f)).Paint(RedPen);
        if (!jumps) return pawn.Move(.16f, -.12f, 0).Put(Horse(), .08f, -.12f, 1.05f);
        var s = pawn.Size(1.15f, 1.15f, 1).Move(-.22f, -.14f, 0);
        // Five dots trace the jump over the pawn: the sine of .5 to 2.5 lifts them from .24 to .38
        // at the third one, and lets them sink to .28.
        for (int i = 0; i < 5; i++) s.Add(Disc(.028f, .08f, .004f, 12).Move(-.06f + i * .07f, .12f + .26f * MathF.Sin((i + 1) * .5f), 0).Paint(Ink));
        return s.Put(Horse(), .42f, -.1f, .78f);
    }

    /// <summary>Ducks that hop over the water: far apart at first, and close together at last.</summary>
    static Solid Hops(bool areLast)
    {
        var s = Cut([new(-.7f, -.48f), new(.7f, -.48f), new(.7f, -.3f), new(-.7f, -.3f)], .05f, .01f).Paint("#3fa0dc");
        if (areLast) return s.Put(Duck(), .02f, -.2f, 1.1f).Put(Duck(), .24f, -.2f, 1.1f).Put(Duck(), .13f, .02f, 1.1f).Put(Duck(), .46f, -.2f, 1.1f);
        // Six dots make one arch, so twelve make two equal hops from about -.26 up to .06. Abs
        // folds the lower half of the wave upwards.
        for (int i = 0; i < 12; i++) s.Add(Disc(.02f, .08f, .004f, 10).Move(-.5f + i * .09f, -.26f + .32f * MathF.Abs(MathF.Sin(i * MathF.PI / 6 + .01f)), 0).Paint(Ink));
        return s.Put(Duck(), .14f, .16f, 1.1f);
    }
}
