using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// Stands over the map after a won level. Whatever it looks like: what the level has brought is handed out and shown, and then the player may go on.
/// </summary>
public abstract partial class ResultPanel : Component
{
    const float Leaps = .3f, KeyBursts = .5f;

    static readonly Vector3 OverTitle = new(0, 400, 0);          // below the keys, and off the path

    public Label TxtDollar = null!;
    public Label wakes = null!;                 // what keys are for
    public Node Keys = null!, KeyImg = null!, burst = null!, Arrows = null!, asleep = null!, awake = null!;
    public Node curWeapon = null!;              // hangs before the panel, and must go while another screen lies over that
    public Button BtnNext = null!, BtnReplay = null!, BtnChallenge = null!, BtnReward = null!;
    public Button? BtnHome;                     // of the older face

    Action next = null!, replay = null!, home = null!;
    Queue<int> forSale = new();                 // weapons that the first win of the level has brought
    int keys;                                   // that can be seen
    bool dropKey;

    protected static int MaxLevel => Core.Player.maxlevel;
    protected static int CurrLevel => Core.Player.param.choosenFieldID;

    /// <summary>What the battle has brought.</summary>
    protected PlayerShootParam ShootParam { get; private set; }

    /// <summary>He has come farther by this level, and what lies there is still to be handed out.</summary>
    protected bool IsNewRewardLevel { get; private set; }

    /// <summary>Shows the result of a won level. False when there is no such screen.</summary>
    public static bool ShowWinOrLose(PlayerShootParam param, Action next, Action replay, Action home)
    {
        string face = ContrastTest.IsOpenClassic ? "UnPack/WinOrLosePanel" : "UnPack/BattleResultPanel";
        if (Resources.Load<Node>(face)?.Instantiate().Get<ResultPanel>() is not { } panel) return false;
        (panel.ShootParam, panel.next, panel.replay, panel.home, panel.dropKey) = (param, next, replay, home, param.dropKey);
        return true;
    }

    protected override void Started()
    {
        IsNewRewardLevel = RewardPath.Owed == MaxLevel;
        forSale = new(FirstWin.HandOut(CurrLevel));
        SetCurrency();
        keys = Player.instance.Keys - (dropKey ? 1 : 0);
        UpdateKeyUI();
        Keys.Parent!.Shown = wakes.Node.Shown = MaxLevel >= Openings.Keys;      // before that nobody knows what they are
        BtnNext.Node.Shown = BtnReplay.Node.Shown = BtnChallenge.Node.Shown = BtnReward.Node.Shown = false;
        BtnHome?.Usable = false;
        Core.Sound.Play("SE_CLASSIC_RESULT_WIN");
    }

    /// <summary>Shows the purse. The coins of the level fly there on the map.</summary>
    public void SetCurrency() => TxtDollar.Text = Global.CurrencyScaleConversion(Player.instance.dollars);

    /// <summary>Shows how a prize is taken from where it lies. Answers how long that takes.</summary>
    protected abstract float Take(SettleRewardType prize);

    /// <summary>What lies on the step of a newly won level is the player's, and is shown. A key that was hit comes from some place.</summary>
    protected void RewardAnim(Node keyFrom)
    {
        if (forSale.TryDequeue(out int weapon))
        {
            curWeapon.Shown = false;
            if (!RewardWeaponPanel.Open(panel => panel.OnInit(weapon, () => RewardAnim(keyFrom)))) RewardAnim(keyFrom);
            return;
        }
        if (!IsNewRewardLevel)
        {
            if (dropKey) KeysAnim(keyFrom);
            else BtnEnabled();
            return;
        }
        int gift = RewardPath.WeaponOf(MaxLevel), mine = gift > 0 ? WeaponAttributeData.InUseFor(TableData.Now.GetWeaponByid(gift)!) : -1;
        var cards = RewardPath.HandOut(MaxLevel);
        switch (RewardPath.At(MaxLevel))
        {
            case SettleRewardType.Weapon:
                Take(SettleRewardType.Weapon, () => ShowRewardWeapon(mine));
                return;
            case SettleRewardType.Box:
                Take(SettleRewardType.Box, () => ShowRewardBox(cards));
                return;
            case SettleRewardType.Key when dropKey:
                Take(SettleRewardType.Key, () => KeysAnim(keyFrom));
                return;
            case SettleRewardType.Key:
                AlertTips.ShowTips(Words.Of("The pig got away with the key. Play again to catch it."), OverTitle, "UI_TURN_OUT");
                break;
            case SettleRewardType.Coin:
                Take(SettleRewardType.Coin);
                break;
        }
        BtnEnabled();
    }

    void Take(SettleRewardType prize, Action then)
    {
        float takes = Take(prize);
        if (takes > 0) Tween.After(takes, then, Node);
        else then();
    }

    void ShowRewardWeapon(int mine)
    {
        foreach (var model in curWeapon.Children.ToArray()) model.Destroy();           // it hangs there no more
        if (!RewardWeaponPanel.Open(panel => panel.OnInitDirect(RewardPath.WeaponOf(MaxLevel), BtnEnabled, mine))) BtnEnabled();
    }

    void ShowRewardBox(List<RewardItemData> cards)
    {
        curWeapon.Shown = false;
        if (!RewardBoxViwe.Open(cards, EnterLevelOnClick)) BtnEnabled();
    }
}
