using Engine;
using vettle;

/// <summary>One step on the bar of a weapon: lit when it is paid for, and marked when it comes next.</summary>
public sealed class propertyProgressCellCtrl : Component
{
    public Node lightBg = null!, greyBg = null!, next = null!;
    public Image icon = null!;

    /// <summary>Without a part there is nothing to see.</summary>
    public void InitData(int index, int currentLevel, WeaponPartDefine? part, int count, float sliderWidth, bool canGrow)
    {
        bool isLit = index < currentLevel;
        Node.Rect!.At = Node.Rect.At with { X = sliderWidth / count * (index + 1) };
        lightBg.Shown = icon.Node.Shown = part != null && isLit;
        greyBg.Shown = part != null && !isLit;
        next.Shown = greyBg.Shown && canGrow && index == currentLevel;
    }
}
