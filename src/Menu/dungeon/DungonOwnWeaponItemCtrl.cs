/*
 * Shows one carried weapon with its picture, grade, name and bullets, and offers a refill when the
 * count is zero. InitData runs once per card, since it hooks the handlers; Earned then goes
 * through DungonManager.Fill to ResetBullets, which reads the new count back. The label's own text
 * serves as the record of what was last shown.
 */
using Engine;
using vettle;

/// <summary>A weapon that he carries up the tower, with the bullets it has left. A little show fills an empty one.</summary>
public sealed class DungonOwnWeaponItemCtrl : Component
{
    const float Counts = 1.1f;

    public Image weaponIcon = null!;
    public Label weaponLevel = null!, weaponName = null!, bulletCount = null!;
    public Button bgBtn = null!;
    public SpotButton adSprite = null!;

    WeaponDefine weapon = null!;

    public void InitData(WeaponDefine row)
    {
        weapon = row;
        weaponIcon.Fit(row.Picture, weaponIcon.Rect.Size);
        weaponLevel.ShowGrade(row);
        weaponName.Text = Words.Of(row.name);
        bulletCount.Icon = Resources.Load<Sprite>(row.weaponType == (int)Global.WeaponType.Shotgun ? "shell" : "bullet");
        Show(DungonManager.BulletsOf(row.id));
        bgBtn.Clicked += () =>
        {
            if (adSprite.Node.Shown && !adSprite.IsWaiting) adSprite.Get<Button>()!.Fire();
        };
        adSprite.Earned += () =>
        {
            DungonManager.Fill(row.id);
            ResetBullets();
        };
    }

    void Show(int count)
    {
        (bulletCount.Text, bulletCount.Colour) = ($"{count}", count == 0 ? Kit.Red : Color.White);
        adSprite.Node.Shown = count == 0;
    }

    /// <summary>Counts up to what it has now.</summary>
    public void ResetBullets()
    {
        // The old number is read before Show overwrites the label. The count then climbs at a
        // steady pace: 1.1 seconds for a full DungonBulletPerGun, half of that for half as many.
        int from = int.TryParse(bulletCount.Text, out int shown) ? shown : 0, to = DungonManager.BulletsOf(weapon.id);
        Show(to);
        if (from < to) Tween.Number(from, to, Counts * (to - from) / DungonManager.DungonBulletPerGun, count => bulletCount.Text = $"{(int)count}", Node);
    }
}
