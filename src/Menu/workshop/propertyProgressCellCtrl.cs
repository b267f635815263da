using Engine;
using vettle;

/// <summary>One step on the bar of a weapon: lit when it is paid for, in a frame when it comes next.</summary>
public sealed class propertyProgressCellCtrl : Component
{
    public Node lightBg = null!, greyBg = null!, next = null!;
    public Image icon = null!, greyIcon = null!;

    /// <summary>Without a part there is nothing to see.</summary>
    public void InitData(int index, int currentLevel, WeaponPartDefine? part, int count, float sliderWidth, bool canGrow)
    {
        bool isLit = index < currentLevel;
        Node.Rect!.At = Node.Rect.At with { X = sliderWidth / count * (index + 1) };
        (lightBg.Shown, greyBg.Shown) = (part != null && isLit, part != null && !isLit);
        (icon.Node.Shown, greyIcon.Node.Shown, next.Shown) = (lightBg.Shown, greyBg.Shown, greyBg.Shown && canGrow && index == currentLevel);
        if (part == null) return;
        icon.Sprite = Resources.Load<Sprite>($"WeaponIcon0{part.partType}");
        greyIcon.Sprite = Resources.Load<Sprite>($"WeaponIcon0{part.partType}Gray");
    }
}
