using Engine;
using QVCore;
using vettle;

/// <summary>The last of the menu's scene: brings the tabs, and opens the one that the player left or asked for.</summary>
public sealed class Game : Component
{
    protected override void Created()
    {
        if (IsFromTower && UIBookMarkPanel.HasScreen(UIBookMarkPanel.Tower))
        {
            Core.Player.LeaveTower();
            OnPlayInterstitialAd();
            Resources.Load<Node>(UIBookMarkPanel.Tower)!.Instantiate();
            return;
        }
        if (PracticeMainPanel.ComeBack()) return;
        if (Resources.Load<Node>("Prefabs/UI/UIBookMarkPanel")?.Instantiate().Get<UIBookMarkPanel>() is not { } tabs) return;
        var wanted = RankingManager.Instance.IsRanking ? UIBtnType.BtnLeaderboard : UIManager.preBtnType;       // a stage is over
        RankingManager.Instance.IsRanking = false;
        UIManager.preBtnType = UIBtnType.Max;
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

    /// <summary>He comes from a battle of the tower, or has won there what he hasn't seen yet.</summary>
    static bool IsFromTower => ContrastTest.AddDungeonExpedition && (Core.Player.param.IsDungeon || Player.instance.GetLastDungonLevelCellInfoID() > 0);
}
