/*
 * Lets the player change his racing name and pick a flag. Started fills the field and adds one
 * item per country plus the default one; each item's node name holds its country code. A click
 * only moves the mark and index, and nothing is stored until OnClickConfirm, which then has
 * RankingPanel show the new data.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>The name and the flag with which the player races.</summary>
public sealed class UserRankInfoPanel : Component
{
    public TextField mInputField = null!;
    public Node goItemm = null!, content = null!;       // a flag: its mark, then its picture, which is the button
    public Button btnConfirm = null!, btnClose = null!;

    readonly List<Node> flagsList = [];
    int index;

    public RankingPanel rankingPanel { get; set; } = null!;

    protected override void Started()
    {
        btnConfirm.Clicked += OnClickConfirm;
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close();
        };
        var own = Player.instance.MRankData!;
        // Cuts the text of Number out wherever it occurs in the name, so that he edits only the
        // rest.
        mInputField.Text = own.RankingSerNum.Replace(RankingManager.Number, "");
        foreach (var country in TableData.Now.CountryData) Add(country.CountryCode, own.Country);
        Add(RankingManager.DefaultUserCountryCode, own.Country);
    }

    void Add(string code, string chosen)
    {
        var item = goItemm.Instantiate(content);
        item.Name = code;
        item.Children[1].Get<Image>()!.Sprite = RankingManager.FlagOf(code);
        item.Children[1].Get<Button>()!.Clicked += () => OnClickSelect(item);
        // Read before the item is added, so Count is the position it will get: with two flags in
        // the list, the third gets index 2.
        if (code == chosen) index = flagsList.Count;
        item.Children[0].Shown = code == chosen;
        item.Shown = true;
        flagsList.Add(item);
    }

    public void OnClickSelect(Node item)
    {
        if (flagsList.IndexOf(item) is not (>= 0 and var chosen)) return;
        Core.Sound.Play("UI_BUTTON");
        // The old mark goes off before the new one comes on. In the other order, a second click on
        // the chosen flag would leave it unmarked.
        flagsList[index].Children[0].Shown = false;
        index = chosen;
        item.Children[0].Shown = true;
    }

    public void OnClickConfirm()
    {
        Core.Sound.Play("UI_BUTTON");
        var own = Player.instance.MRankData!;
        // Both changes run inside one Storage.Together call, and a setter is called only where the
        // value differs from the present one.
        Storage.Together(() =>
        {
            if (flagsList[index].Name != own.Country) Player.instance.SetRankCountry(flagsList[index].Name);
            if (mInputField.Text != own.RankingSerNum) Player.instance.SetRankName(mInputField.Text);
        });
        if (rankingPanel.Exists()) rankingPanel.SetRankPlayerInfo();
        Get<Entrance>()!.Close();
    }
}
