using Engine;
using QVCore;
using vettle;

/// <summary>The last of the menu's scene: brings the tabs, and opens the one that the player left or asked for.</summary>
public sealed class Game : Component
{
    protected override void Created()
    {
        var (battle, wanted) = Homecoming.Now.Take();
        bool isFromTower = battle is { IsDungeon: true } || Player.instance.GetLastDungonLevelCellInfoID() > 0;         // or has won there what he hasn't seen yet
        if (isFromTower && ContrastTest.AddDungeonExpedition && UIBookMarkPanel.HasScreen(UIBookMarkPanel.Tower))
        {
            OnPlayInterstitialAd();
            Resources.Load<Node>(UIBookMarkPanel.Tower)!.Instantiate();
            return;
        }
        if (battle is { IsCombat: true } && PracticeMainPanel.ComeBack()) return;
        if (Resources.Load<Node>("Prefabs/UI/UIBookMarkPanel")?.Instantiate().Get<UIBookMarkPanel>() is not { } tabs) return;
        if (battle is { isRankLv: true }) wanted = UIBtnType.BtnLeaderboard;
        tabs.canPlayeEnterAni = wanted == UIBtnType.Max;
        tabs.OnInit();
        tabs.OnInitByType(wanted);
        if (tabs.IsEmpty) tabs.OnClickBtnTargetPractice();      // nothing was wanted, or what is locked
    }

    /// <summary>A spot may stand on the way back from there, unless he has just seen one.</summary>
    static void OnPlayInterstitialAd()
    {
        if (!GMSExt.IsSkipNextINTER_Ad) AdManager.instance.TryPlayInterstitialAd(null, InterstitialAdType.LEVEL_END);
        GMSExt.IsSkipNextINTER_Ad = false;
    }
}
