using static Models.Placards;

namespace Models;

/// <summary>It brings luck.</summary>
public sealed class CrockerySign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("crockery-sign", Kind.Thing, () => Held(1, (Smashed(2), .8f), (Arrow(), .45f), (Smashed(4), .8f), (Arrow(), .45f), (Smashed(9), 1))) { Finest = .56f },
    ];

    /// <summary>It goes bang, however many there are.</summary>
    static Solid Smashed(int count) => Crockery(count).Put(Bang(), 0, count == 2 ? -.06f : count == 4 ? .2f : .36f, .42f);

    /// <summary>So many plates, each with a crack.</summary>
    static Solid Crockery(int count)
    {
        var s = new Solid();
        int wide = count > 4 ? 3 : 2;
        for (int i = 0; i < count; i++)
        {
            float x = (i % wide - (wide - 1) / 2f) * .29f, y = -.3f + i / wide * .26f;
            s.Put(Plate("#3f7fc4"), x, y, .36f).Add(Line(.018f, RedPen, (x - .06f, y + .12f), (x + .02f, y + .02f), (x - .03f, y - .04f), (x + .05f, y - .12f)).Move(0, 0, .08f));
        }
        return s;
    }
}
