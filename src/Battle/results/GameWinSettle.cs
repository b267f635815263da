using Engine;
using QV.Data;
using QV.Sound;
using QVCore;

/// <summary>Celebrates a level that was won: its medals slam in one after the other, and then the coins are counted.</summary>
public sealed class GameWinSettle : SettlePanel
{
    public Label currScore = null!, acquireDollars = null!;
    public Node star_1 = null!, star_2 = null!, star_3 = null!;     // copper, silver, gold: each comes in when it is shown
    public Node fx = null!;                     // for gold alone
    public Label title = null!;
    public Skin rays = null!;

    int medals;

    protected override Label Coins => acquireDollars;
    protected override Node[] Won => [star_1, star_2, star_3];
    protected override (float First, float Then, float Last) Pauses => (0, 0, .3f);

    /// <summary>Shows a result. The action is called once, when the player has seen it.</summary>
    public void SettleAniPlay(PlayerShootParam param, Action callBack)
    {
        if (param.winLose == WinOrLose.Lose)
        {
            callBack();
            return;
        }
        medals = Math.Min((int)param.phase - 1, 3);
        title.Text = Words.Of(medals switch { 1 => "NOT BAD!", 2 => "WELL DONE!", _ => "BRILLIANT!" });
        rays.Colour = rays.Colour.WithAlpha((medals - 1) / 2f);
        currScore.Text = Words.Number(param.score);
        ShowPlaces(param);
        Core.Sound.Play($"fanfare_{param.phase.ToString().ToLowerInvariant()}");
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        Begin(param, callBack);
    }

    /// <summary>What he has won stands in the middle. Beside it are the others, and what those take that he still lacks.</summary>
    void ShowPlaces(PlayerShootParam param)
    {
        Node[] all = [star_1.Parent!, star_2.Parent!, star_3.Parent!];
        int[] wanted = [param.CopperScore, param.SilverScore, param.GoldScore];
        var places = Array.ConvertAll(all, static medal => (medal.LocalPosition, medal.LocalScale));
        int next = 0;
        for (int i = 0; i < all.Length; i++)
        {
            (all[i].LocalPosition, all[i].LocalScale) = places[i == medals - 1 ? ^1 : next++];
            bool isWon = i < medals;
            all[i].Find("place")!.Shown = !isWon;
            all[i].Find("takes")!.Shown = !isWon;
            all[i].Find("takes")!.Get<Label>()!.Text = $"{wanted[i]}";
        }
    }

    // ---------------------------------------------------------------- what the clip calls

    public void OnSettleStart() => Core.Sound.Play("SE_SETTLE_START");
    public void OnScoreShow() => currScore.Node.Bump(1.15f);
    public void SettleAniEventCopper() => Burst(star_1, 1);
    public void SettleAniEventSilver() => Burst(star_2, 2);

    public void SettleAniEventGlod()
    {
        Burst(star_3, 3);
        fx.Shown = medals >= 3;
    }


    public void PlayFigureAni()
    {
        CountCoins(medals switch { 1 => .14f, 2 => .78f, _ => .87f });
        CountShots();
    }

    void Burst(Node star, int medal)
    {
        if (medals < medal) return;
        star.Shown = true;
        Core.Sound.Play($"star_{medal}");
    }
}
