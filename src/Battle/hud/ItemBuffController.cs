using Engine;
using vettle;

/// <summary>An item at work that tells what it does when it is clicked.</summary>
public sealed class ItemBuffController : Component
{
    public Button itemBtn = null!;
    public Label level = null!;

    LevelItemDefine item = null!;
    ShootView view = null!;

    /// <summary>Level 0 isn't shown.</summary>
    public void InitData(LevelItemDefine item, int level, ShootView view)
    {
        (this.item, this.view) = (item, view);
        (this.level.Text, this.level.Node.Shown) = ($"{level}", level > 0);
        itemBtn.Clicked += OnClickBtn;
    }

    void OnClickBtn()
    {
        if (view.MayChangeWeapon) ItemTipsController.ShowItemTips(item, view.pauseCtrl, Node);
    }
}

/// <summary>Says what an item does, beside its picture. The battle waits meanwhile.</summary>
public sealed class ItemTipsController : Component
{
    const float Right = 230, Above = 120;       // from the picture to the middle of the words

    public Button maskBtn = null!;
    public Node bg = null!;
    public Label title = null!, message = null!;

    public static void ShowItemTips(LevelItemDefine item, PauseCtrl pause, Node icon)
    {
        if (Resources.Load<Node>("UnPack/Dungeon/ItemTips")?.Instantiate().Get<ItemTipsController>() is not { } tips) return;
        (tips.title.Text, tips.message.Text) = (Global.GetLanguage(item.itemName), Global.GetLanguage(item.itemDesc));
        tips.bg.Position = new(MathF.Min(icon.Position.X + Right, Camera.ScreenWidth - Right), icon.Position.Y + Above, 0);
        pause.PauseOrStart(true);
        tips.maskBtn.Clicked += () => tips.Get<Entrance>()!.Close(() => pause.PauseOrStart(false));
    }
}
