using static Models.Placards;

namespace Models;

/// <summary>The moon grows, and with it what it brings.</summary>
public sealed class MoonSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("moon-sign", Kind.Thing, () => Held(1, (Moon(.1f).Not(.8f), .8f), (Moon(.24f).Not(.8f), .8f), (Moon(.8f).Now(0, 0, 1, .9f), .9f))) { Finest = .56f },
    ];

    /// <summary>It is seen up to where its own shadow lies, so far aside.</summary>
    static Solid Moon(float shadow)
    {
        var s = Disc(.27f, .05f, .01f, 36).Paint("#f0b820");
        return shadow < .5f ? s.Add(Disc(.275f, .07f, .002f, 36).Move(-shadow, 0, .01f).Paint("#3c4668")) : s;
    }
}
