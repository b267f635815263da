using Engine;
using QVCore;
using vettle;

// The weapons that he carries, in a strip at the foot of the tower.
public sealed partial class DungonController
{
    const float Rises = .25f, Hidden = 180, GunWidth = 140, Notch = 90;

    public Node gunContent = null!, gunParent = null!, gunItem = null!;
    public Button btnWeaponClose = null!, btnLeft = null!, btnRight = null!;
    public Scroll gunScroll = null!;
    public DungonPull pull = null!;

    float stripHome;

    void BeginStrip()
    {
        stripHome = gunContent.Rect!.At.Y;
        btnGun.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            ShowWeaponContent(!gunContent.Shown);
        };
        btnWeaponClose.Clicked += () => ShowWeaponContent(false);
        pull.Begun = () => ShowWeaponContent(false);
        btnLeft.Clicked += () => gunScroll.Roll(GunWidth / Notch);
        btnRight.Clicked += () => gunScroll.Roll(-GunWidth / Notch);
    }

    void ShowWeaponContent(bool isShown)
    {
        if (gunContent.Shown == isShown) return;
        gunContent.Shown = isShown;
        if (!isShown) return;
        gunContent.Rect!.At = gunContent.Rect.At with { Y = stripHome - Hidden };
        gunContent.Rect.SlideY(stripHome, Rises).With(Easing.OutCubic);
    }

    void ShowOwnGun()
    {
        foreach (var old in gunParent.Children.ToArray()) old.Destroy();
        foreach (int weapon in Player.GetDungonBullets().Keys) Add(weapon);
    }

    /// <summary>He sees what he has borrowed and how many shots it has, and then where it is.</summary>
    void ShowNew(WeaponDefine weapon) =>
        UIGetTips.Show([new(weapon.Picture, DungonManager.DungonBulletPerGun, btnGun.Node, Unit: Resources.Load<Sprite>("bullet"))], () => AddOwnGun(weapon.id), Words.Of(weapon.name));

    /// <summary>A weapon has joined the others, and stands first.</summary>
    void AddOwnGun(int weapon)
    {
        if (gunParent.Find($"{weapon}") is { } known) known.Get<DungonOwnWeaponItemCtrl>()!.ResetBullets();
        else if (Add(weapon) is { } item) item.Order = 0;
        ShowWeaponContent(true);
    }

    Node? Add(int weapon)
    {
        if (TableData.Now.GetWeaponByid(weapon) is not { } row) return null;
        var item = gunItem.Instantiate(gunParent);
        item.Name = $"{weapon}";
        item.Get<DungonOwnWeaponItemCtrl>()!.InitData(row);
        return item;
    }

    /// <summary>All of them were filled.</summary>
    void ResetOwnGunBullets()
    {
        foreach (var item in gunParent.Children) item.Get<DungonOwnWeaponItemCtrl>()!.ResetBullets();
    }
}

/// <summary>Tells when a hand begins to pull the map.</summary>
public sealed class DungonPull : Component, IDrag
{
    public Action? Begun { get; set; }

    void IDrag.OnDragBegin(in PointerEvent e) => Begun?.Invoke();
    void IDrag.OnDrag(in PointerEvent e) { }
    void IDrag.OnDragEnd(in PointerEvent e) { }
}
