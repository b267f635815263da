using static Models.Placards;

namespace Models;

/// <summary>What becomes of the golden things.</summary>
public sealed class SnowballSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("snowball-sign", Kind.Thing, () => Held(1, (Snowball(.2f).Now(0, .02f, .8f), .95f), (Arrow(), .6f), (Snowball(.38f).Not(), .95f))) { Finest = .56f },
    ];

    /// <summary>The small one still carries gold, the large one has swallowed it.</summary>
    static Solid Snowball(float radius)
    {
        var s = Disc(radius, .06f, .01f, 32).Move(0, -.44f + radius, 0).Paint("#9fc3dc");
        if (radius < .3f) foreach (int x in new[] { -1, 1 }) s.Add(Coin().Size(.87f, .87f, 1).Move(x * .15f, .08f, 0));
        return s;
    }
}
