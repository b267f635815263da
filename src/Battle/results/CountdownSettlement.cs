using System.Numerics;
using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>
/// Shows what a timed level or a parachute has brought: coins rain on a heap while the sum counts up, and then the player takes it, or four
/// times as much for a spot.
/// </summary>
public sealed class CountdownSettlement : Component
{
    const float Seen = 1.5f;
    const int Riches = 3600;

    public Label dollarText = null!;
    public Camera Eye = null!;
    public Button clickToReceive = null!;
    public SpotButton doubleReward = null!;
    public Node Box = null!, rectTrans = null!;             // what comes in when the coins have arrived, and where they arrive
    public DoubleTips doubleTips = null!;
    public Label? friend;                       // who has added something to what the targets paid
    public Label? diamonds;                     // that they have paid besides

    int dollars, factor;
    Action? leave;

    /// <summary>Takes the result of a battle. The action is called once, when the player has taken the sum.</summary>
    public void OnSettleCurrency(PlayerShootParam param, Action onGameOver)
    {
        if (friend != null && UIManager.GetGameMateBySkillType(Global.MateSkillType.AddGoldsOutput) is { } mate)
            (friend.Node.Shown, friend.Icon, friend.Text) = (true, Things.PictureOf(mate.iconName), mate.SkillAmount);
        int coins = SettleCoin(param), found = Payment.DiamondsOf(param);
        if (found > 0 && (coins > 0 ? diamonds : dollarText) is { } label)
            (label.Node.Shown, label.Text, label.Icon) = (true, Words.Number(found), Resources.Load<Sprite>("diamond"));
        Begin(coins, param.goldItemRate, onGameOver, isInPurse: false);
    }

    /// <summary>Shows coins that nobody had to shoot for, and that are in the purse already.</summary>
    public void OnSettleBonus(int coins, Action taken)
    {
        Begin(coins, 1, taken, isInPurse: true);
        PalyEnterAni();
        Box.LocalScale = Vector3.One;               // a parachute is large, whatever it carries
    }

    void Begin(int coins, int times, Action then, bool isInPurse)
    {
        (dollars, factor, leave) = (coins, times, then);
        clickToReceive.Clicked += () => Finish(0);
        doubleReward.Earned += () =>
        {
            Payment.AddToHeap(dollars, isInPurse);
            Finish(Multiply(Payment.CoinsWithSpot) + Seen);
        };
    }

    /// <summary>What the targets have paid.</summary>
    public static int SettleCoin(PlayerShootParam param) => Payment.OfTargets(param);

    /// <summary>Comes in, now that the coins of the battle have arrived.</summary>
    public void PalyEnterAni()
    {
        Box.Shown = dollars > 0;
        Box.LocalScale = new(float.Lerp(.6f, 1, MathF.Min((float)dollars * factor / Riches, 1)));       // not every heap is a treasure
        Core.Sound.Play("fanfare_gold");
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        float length = Get<ClipPlayer>()!.Play("CountMoneyNewAni");
        clickToReceive.Node.Shown = doubleReward.Node.Shown = false;
        Tween.After(length, () =>
        {
            float wait = factor > 1 ? Multiply(factor) : 0;
            Tween.After(wait, () =>
            {
                clickToReceive.Node.Pop();
                if (dollars == 0) return;           // diamonds are as many as they are
                doubleReward.PromiseCoins(dollars * Payment.CoinsWithSpot);
                doubleReward.Node.Pop();
            }, Node);
        }, Node);
    }

    /// <summary>For the clip: counts the sum.</summary>
    public void PlayAniDollar()
    {
        if (dollars == 0) return;
        Core.Sound.Play("coins");
        dollarText.CountTo(0, dollars, .8f);
    }

    /// <summary>Tells how long that takes.</summary>
    float Multiply(int by)
    {
        float length = doubleTips.Stamp(by, dollarText, dollars);
        dollars *= by;
        return length;
    }

    /// <summary>Closes the heap: none of its buttons can be pressed twice.</summary>
    void Finish(float after)
    {
        clickToReceive.Usable = doubleReward.Get<Button>()!.Usable = false;
        doubleReward.Cancel();
        Tween.After(after, () => leave?.Invoke(), Node);
    }
}
