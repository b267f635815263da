/*
 * Builds one sign with three pictures in a row: coins, an arrow, and the same coins under a cloth,
 * both drawn by one helper.
 */
using static Models.Placards;

namespace Models;

/// <summary>Where the gold has gone.</summary>
public sealed class ClothSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("cloth-sign", Kind.Thing, () => Held(1, (Gold(isCovered: false), .95f), (Arrow(), .6f), (Gold(isCovered: true).Now(0, -.1f, .95f), 1))) { Finest = .56f },
    ];

    /// <summary>Coins in a heap, and the same under a cloth.</summary>
    static Solid Gold(bool isCovered)
    {
        var s = new Solid();
        foreach (var (x, y) in new[] { (-.24f, -.26f), (.24f, -.26f), (0, -.26f), (-.12f, -.04f), (.12f, -.04f) })
            s.Add(Coin().Move(x, y, 0));
        // The coins are added first in both cases, so the heap keeps its place when the cloth
        // covers it.
        return isCovered ? s.Add(Cut([new(-.46f, -.4f), new(.3f, -.4f), new(.34f, -.12f), new(.2f, .12f), new(0, .08f), new(-.2f, .14f), new(-.4f, -.1f)], .11f, .01f, .04f).Paint("#c77fb4")) : s;
    }
}
