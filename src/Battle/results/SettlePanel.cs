using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// What the panels of a won level share: the coins, what multiplies them, and the way on. All of it is the player's already, so that he
/// may go on whenever he likes.
/// </summary>
public abstract class SettlePanel : Component
{
    const float Rests = .3f;
    const float PerShot = .2f, ForShots = 1;    // seconds for one, and for all at most

    public DoubleTips doubleTips = null!;
    public Button mButton = null!, m_sureButton = null!;
    public SpotButton m_aDButton = null!;
    public Label saved = null!;                 // the shots that gold didn't take
    public Label counted = null!;               // the medals or crowns that he has, of those that bring a treasure

    Action? endCallBack;
    int coins, factor, shots, forShots;
    bool isBest;

    /// <summary>The player is asked whether he wants to double his coins for a spot. No group of players has this; scripts may.</summary>
    public static bool isNeedSelect { get; set; }

    protected abstract Label Coins { get; }

    /// <summary>Plays the panel's clip. Then it waits for the player, perhaps with a question.</summary>
    protected void Begin(PlayerShootParam param, Action callBack)
    {
        (endCallBack, coins, factor, isBest) = (callBack, SettleCoin(param), param.goldItemRate, param.phase >= ShootPhase.Gold);
        (shots, forShots) = (Payment.PaidShots(param), Payment.OfShots(param));
        saved.Text = $"{shots}";
        mButton.Clicked += End;
        m_sureButton.Clicked += End;
        m_aDButton.Earned += () =>
        {
            m_sureButton.Usable = m_aDButton.Get<Button>()!.Usable = false;
            Payment.AddForSpot(coins, Payment.MedalWithSpot);
            GMSExt.IsSkipNextINTER_Ad = true;
            Tween.After(Multiply(Payment.MedalWithSpot) + Rests, End, Node);
        };
        mButton.Node.Shown = !isNeedSelect;
        m_sureButton.Node.Shown = m_aDButton.Node.Shown = false;
        Coins.Text = "";                        // a 0 would look as if he got none
        ShowTreasure(param.phase == ShootPhase.Crown);
        float length = Get<ClipPlayer>()!.Play();
        if (isNeedSelect) Tween.After(length + Rests, Ask, Node);
    }

    /// <summary>What medals are good for, or crowns: how far it is to the next box of the treasure beside the map. The first crown tells it before that is there.</summary>
    void ShowTreasure(bool isCrown)
    {
        var next = TreaseureManager.GetFirstTreasure(isCrown ? Global.TreasureExchangeType.Crown : Global.TreasureExchangeType.Star);
        counted.Node.Parent!.Shown = next != null && (isCrown ? ContrastTest.openTreasureBox : TreaseureManager.IsThere);
        if (next == null) return;
        int has = TreaseureManager.CountOf(next), box = 1;
        while (box < TreaseureManager.Boxes && has >= TreaseureManager.CostOf(next, box)) box++;
        counted.ShowCounted(next, box);
    }

    void Ask()
    {
        m_sureButton.Node.Pop();
        m_aDButton.PromiseCoins(coins * (Payment.MedalWithSpot - 1));
        m_aDButton.Node.Pop();
    }

    /// <summary>Counts the coins, then what each saved shot adds, and then what the draw and the items make of them. After that there is nothing new, and after gold nothing to decide.</summary>
    protected void CountCoins(float seconds)
    {
        Core.Sound.Play("coins");
        Coins.CountTo(0, coins - forShots, seconds);
        Tween.After(seconds + CountShots(seconds) + Rests, () => Tween.After(factor > 1 ? Multiply(factor) : 0, () =>
        {
            if (isBest && !isNeedSelect) GoesOn.Through(mButton.Node);
        }, Node), Node);
    }

    /// <summary>One saved shot after the other turns into coins. Tells how long that takes.</summary>
    float CountShots(float after)
    {
        if (forShots == 0) return 0;
        float each = MathF.Min(PerShot, ForShots / shots);
        for (int i = 1; i <= shots; i++)
        {
            int left = shots - i;
            Tween.After(after + i * each, () =>
            {
                Core.Sound.Play("coin");
                if (left > 0) saved.Text = $"{left}";
                else (saved.Text, saved.Icon) = ($"+{forShots}", Resources.Load<Sprite>("coin"));
                saved.Node.Bump(1.15f);
                Coins.Text = $"{coins - forShots / shots * left}";
            }, Node);
        }
        return shots * each;
    }

    /// <summary>Tells how long that takes.</summary>
    float Multiply(int by)
    {
        float length = doubleTips.Stamp(by, Coins, coins);
        coins *= by;
        return length;
    }

    /// <summary>What medal and saved shots pay.</summary>
    public static int SettleCoin(PlayerShootParam param) => Payment.Of(param);

    /// <summary>Goes on, once.</summary>
    void End()
    {
        var then = endCallBack;
        endCallBack = null;
        then?.Invoke();
    }

    /// <summary>For the clips.</summary>
    public void PlaySound(int sound) => Core.Sound.PlaySoundfx((QV.Sound.SoundEnum)sound);
}
