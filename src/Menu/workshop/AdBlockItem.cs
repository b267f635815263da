using Engine;
using vettle;

/// <summary>The card of a weapon that has all its pieces. The better the weapon, the finer its ground.</summary>
public sealed class AdBlockItem : Component
{
    const int A = 2;                            // a grade; two are below it, and three above

    public Label level = null!, weaponName = null!, pieces = null!;
    public Image weaponIcon = null!;

    public void SetItemInfo(int weaponId)
    {
        var weapon = TableData.Now.GetWeaponByid(weaponId)!;
        Get<Skin>()!.Paint = weapon.grade.CompareTo(A) switch { < 0 => Kit.Blue, 0 => Kit.Violet, _ => Kit.Red };
        level.ShowGrade(weapon);
        weaponIcon.Sprite = weapon.Picture;
        weaponName.Text = Words.Of(weapon.name);
        pieces.Text = $"{weapon.maxFragmentCount}/{weapon.maxFragmentCount}";
    }
}
