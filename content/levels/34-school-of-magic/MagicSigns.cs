using static Models.Placards;

namespace Models;

/// <summary>Boards that a mouse holds in class.</summary>
public sealed class MagicSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("wink-sign", Kind.Thing, static () => HeldChoice(Eye(isOpen: false), Eye(isOpen: true), 1.25f)) { Finest = .56f },
        new("carpet-sign", Kind.Thing, static () => HeldChoice(Carpet(isUp: false), Carpet(isUp: true))) { Finest = .56f },
    ];

    /// <summary>Behind a lid of stone there is a melon.</summary>
    static Solid Eye(bool isOpen)
    {
        var s = Egg(.42f, .27f, .04f, 34).Paint(isOpen ? "#4a3f52" : "#d8a860").Move(.1f, -.18f, 0);
        return isOpen ? s.Put(Melon(), .1f, -.18f, .68f) : s.Add(Line(.04f, "#7a5228", (-.28f, -.16f), (-.1f, -.27f), (.1f, -.3f), (.3f, -.27f), (.48f, -.16f)));
    }

    /// <summary>Its wings are down, or up, and then the vases on them meet.</summary>
    static Solid Carpet(bool isUp)
    {
        const string cloth = "#7a3fb0";
        float high = isUp ? .1f : -.34f, wide = isUp ? .22f : .5f;
        var s = Line(.05f, cloth, (.1f, -.36f), (.1f - wide, high)).Add(Line(.05f, cloth, (.1f, -.36f), (.1f + wide, high)), Disc(.07f, .1f, .01f, 16).Move(.1f, -.36f, 0).Paint("#ffd23a"));
        return s.Put(Vase("#e0402c"), .1f - (isUp ? .11f : .4f), isUp ? .22f : -.1f, .48f).Put(Vase("#2f7fc4"), .1f + (isUp ? .11f : .4f), isUp ? .22f : -.1f, .48f);
    }
}
