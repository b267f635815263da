using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>The best that a level can bring: the crown falls, and below it stands how it was earned.</summary>
public sealed class CrownSettlementPanel : SettlePanel
{
    public Label score = null!, coins = null!;
    public Node go_energy = null!, go_heart = null!;                // cells of a shotgun, or the heart of a friend who came to no harm
    public Node fx = null!;

    protected override Label Coins => coins;

    /// <summary>Shows a result. The action is called once, when the player has seen it.</summary>
    public void OnCrownEnter(PlayerShootParam param, ChallengeDataDefine challengeCfg, Action callBack)
    {
        var level = DataManager.Instance.csvData!.GetLevelByID(challengeCfg.ID)!;
        bool hasCells = WeaponKind.Of((Global.WeaponType)level.fittedWeapon).CrownTakesDoubles;
        (go_energy.Shown, go_heart.Shown) = (hasCells, !hasCells);
        for (int i = 0; i < go_energy.Children.Count; i++) go_energy.Children[i].Shown = i < level.crownPower;
        if (param.isForgiven) go_heart.Get<Label>()!.Text = Words.Of("Your friend forgives you!");
        score.Text = $"{param.score}";
        coins.Text = "0";
        Core.Sound.Play("fanfare_crown");
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        Begin(param, callBack);
    }

    // ---------------------------------------------------------------- what the clip calls

    public void PlayFX() => fx.Shown = true;
    public void PlayFigureAni() => CountCoins(.87f);
}
