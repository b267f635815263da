using Engine;
using vettle;

/// <summary>Asks whether the player wants an item that he hasn't got: it costs a little show.</summary>
public sealed class AdBuyItemPanel : Component
{
    public Label title = null!, what = null!;
    public Label descript = null!;              // what the show asks of him
    public Image itemicon = null!;
    public SpotButton playAdBtn = null!;
    public Button closebtn = null!;

    /// <summary>Opens over the card of a level, for one of its items.</summary>
    public static void Open(EnterLevelSelectItemCellCtrl cell, int level)
    {
        if (World.FindAny<AdBuyItemPanel>() != null) return;
        GMSExt.OnOpenLevelItemViewAD(cell.Item.ID, level);
        Resources.Load<Node>("UnPack/AdBuyItemPanel")?.Instantiate().Get<AdBuyItemPanel>()!.ShowADItem(cell, level);
    }

    void ShowADItem(EnterLevelSelectItemCellCtrl cell, int level)
    {
        playAdBtn.Asked += () =>
        {
            GMSExt.LogRewardedAd(playAdBtn.type, isEarned: false);
            GMSExt.OnWatchLevelItemAD(cell.Item.ID, level);
        };
        playAdBtn.Answered += () => GMSExt.OnWatchLevelItemAD(cell.Item.ID, level);
        playAdBtn.goal = cell.Node;
        playAdBtn.promise = Global.GetLanguage(cell.Item.itemName);
        title.Text = Words.Capitals(playAdBtn.promise);
        descript.Text = Global.GetLanguage(70004);
        what.Text = Global.GetLanguage(cell.Item.itemDesc);
        itemicon.Sprite = playAdBtn.gain = Resources.Load<Sprite>(cell.Item.itemIcon);
        closebtn.Clicked += CloseAD;
        playAdBtn.Earned += () =>
        {
            if (cell.Exists()) cell.Take();
            CloseAD();
        };
    }

    /// <summary>Nobody leaves the offer while a show is on its way.</summary>
    protected override void Update() => closebtn.Usable = !playAdBtn.IsWaiting;

    void CloseAD() => Get<Entrance>()!.Close();
}
