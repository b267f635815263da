using Engine;
using vettle;

/// <summary>One step on the bar of a weapon, with the kind of part that it brings: lit when it is paid for, and framed when it comes next.</summary>
public sealed class propertyProgressCellCtrl : Component
{
    public Node lightBg = null!, greyBg = null!, next = null!;
    public Image icon = null!, greyIcon = null!;

    /// <summary>Without a part there is nothing to see.</summary>
    public void InitData(int index, int currentLevel, WeaponPartDefine? part, int count, float sliderWidth)
    {
        bool isLit = index < currentLevel;
        Node.Rect!.At = Node.Rect.At with { X = sliderWidth / count * (index + 1) };
        lightBg.Shown = icon.Node.Shown = part != null && isLit;
        greyBg.Shown = greyIcon.Node.Shown = part != null && !isLit;
        next.Shown = greyBg.Shown && index == currentLevel;
        if (part == null) return;
        var (lit, grey) = part.gameObjectName is { Length: > 0 } own ? (own, $"{own}_gray") : ($"WeaponIcon0{part.partType}", $"WeaponIcon0{part.partType}Gray");
        (icon.Sprite, greyIcon.Sprite) = (Things.PictureOf(lit), Things.PictureOf(grey));
    }
}
