using static Models.Placards;

namespace Models;

/// <summary>The moon grows, and with it what it brings.</summary>
public sealed class MoonSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("moon-sign", Kind.Thing, () => Held(1, (Moon(.1f).Not(.8f), .8f), (Moon(.24f).Not(.8f), .8f), (Moon().Now(0, 0, 1, .9f), .9f))) { Finest = .56f },
    ];

    /// <summary>Its own shadow lies on it, so far aside; a full one has none.</summary>
    static Solid Moon(float? shadow = null)
    {
        var s = Disc(.27f, .05f, .01f, 36).Paint("#f0b820");
        return shadow is { } aside ? s.Add(Disc(.275f, .07f, .002f, 36).Move(-aside, 0, .01f).Paint("#3c4668")) : s;
    }
}
