using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>The best that a level can bring: what it was earned with stands there, and then the crown falls.</summary>
public sealed class CrownSettlementPanel : SettlePanel
{
    public Label score = null!, coins = null!;
    public Node go_energy = null!, go_heart = null!;                // the cells that it has taken with a shotgun, or a friend who came to no harm
    public Node fx = null!, crown = null!;

    protected override Label Coins => coins;
    protected override Node[] Won => [crown];
    protected override (float First, float Then, float Last) Pauses => (1.5f, 1, 0);

    /// <summary>Shows a result. The action is called once, when the player has seen it.</summary>
    public void OnCrownEnter(PlayerShootParam param, ChallengeDataDefine challengeCfg, Action callBack)
    {
        var level = TableData.Now.GetLevelByID(challengeCfg.ID)!;
        bool hasCells = WeaponKind.Of(level).CrownTakesDoubles;
        (go_energy.Shown, go_heart.Shown) = (hasCells, !hasCells);
        for (int i = 0; i < go_energy.Children.Count; i++) go_energy.Children[i].Shown = i < level.crownPower;
        var friend = go_heart.Get<Label>()!;
        friend.ShowCompanion();
        if (param.isForgiven) friend.Text = Words.Of("{0} forgives you!", Player.instance.Companion!.givenName);
        score.Text = Words.Number(param.score);
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        Begin(param, callBack);
        CountCoins(0);
    }

    // ---------------------------------------------------------------- what the clip calls

    public void PlayFanfare() => Core.Sound.Play("fanfare_crown");

    public void PlayFX()
    {
        fx.Shown = true;
        CountShots();
    }
}
