using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// What the panels of a won level share: the coins, what multiplies them, and the way on. All of it is the player's already. Each panel leads on by
/// itself when he has seen that, and at once if he can't wait.
/// </summary>
public abstract class SettlePanel : Component
{
    const float Rests = .3f, CountsDown = 1.5f;
    const float MedalsSeen = 1.1f, NextMedal = .15f;

    public DoubleTips doubleTips = null!;
    public Button mButton = null!, m_sureButton = null!;
    public SpotButton m_aDButton = null!;
    public Node saved = null!;                  // the shots that he has left
    public Node line = null!;                   // above the coins
    public Label near = null!;                  // what gold would have taken
    public Label counted = null!;               // the medals or crowns that he has, of those that open the next box beside the map
    public Label adds = null!;                  // how many of them this level has brought
    public Node boxes = null!;                  // the three of them, of which one is seen
    public Node gain = null!;                   // a medal that flies there, copied for each

    static readonly Color[] medalPaints = [Kit.Copper, Kit.Silver, Kit.Gold];

    Action? endCallBack;
    int coins, factor, left;

    /// <summary>The player is asked whether he wants to double his coins for a spot. No group of players has this; scripts may.</summary>
    public static bool isNeedSelect { get; set; }

    protected abstract Label Coins { get; }

    /// <summary>What stands on the panel for the medals of this level, from copper on.</summary>
    protected abstract Node[] Won { get; }

    /// <summary>Seconds in which nothing happens: before the panel's clip, after it, and at the end.</summary>
    protected abstract (float First, float Then, float Last) Pauses { get; }

    /// <summary>Plays the panel's clip, then what multiplies the coins. The action is called when that has been seen, unless the player is asked something.</summary>
    protected void Begin(PlayerShootParam param, Action callBack)
    {
        (endCallBack, coins, factor, left) = (callBack, SettleCoin(param), param.goldItemRate, param.residueBullets);
        var count = saved.Find("count")!.Get<Label>()!;
        (count.Text, count.Icon) = ($"x{left}", Resources.Load<Sprite>(param.cartridge ?? "bullet"));
        saved.Shown = left > 0;
        near.Node.Shown = param.IsNearGold;
        near.Text = param.most == 0 ? Words.Of("{0} more for gold", param.MissingForGold)
            : Words.Of(param.most < param.GoldScore ? "Gold takes a stronger weapon" : "Some spots bring more points");
        line.Shown = left > 0 || param.IsNearGold;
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
        ShowTreasure(param);
        Later(Pauses.First, () => Later(Get<ClipPlayer>()!.Play() + Pauses.Then, () =>
            Later((factor > 1 ? Multiply(factor) : 0) + Pauses.Last, isNeedSelect ? Ask : End)));
    }

    /// <summary>What medals are good for, or later crowns: the last box of the treasure, as the map shows it. Those of this level fly there, if it lacks any.</summary>
    void ShowTreasure(PlayerShootParam param)
    {
        var next = TreaseureManager.IsThere ? TreaseureManager.GetFirstTreasure() : null;
        counted.Node.Parent!.Shown = next != null;
        if (next == null) return;
        const int box = TreaseureManager.Boxes;
        int worth = TreaseureManager.CountOf(next, param.phase), coming = Math.Max(worth - TreaseureManager.CountOf(next, param.earlier), 0);
        if (TreaseureManager.CountOf(next) - coming >= TreaseureManager.CostOf(next, box)) coming = 0;
        counted.ShowCounted(next, box, coming);
        boxes.Children[box - 1].Shown = true;
        (adds.Text, adds.Node.Shown) = ($"+{coming}", false);
        float seen = Pauses.First + MedalsSeen;
        if (coming > 0) Tween.After(seen, () => adds.Node.Pop(), Node);
        for (int i = worth - coming; i < worth; i++)
        {
            var from = Won[Math.Min(i, Won.Length - 1)];        // a crown is worth three
            var paint = TreaseureManager.TakesCrowns(next) ? (Color?)null : medalPaints[i];
            int left = worth - 1 - i;
            Tween.After(seen + i * NextMedal, () =>
            {
                var medal = gain.Instantiate(gain.Parent!);
                var image = medal.Get<Image>()!;
                (image.Sprite, image.Paint) = (counted.Icon, paint);
                (medal.Position, medal.Shown) = (from.Position with { Z = gain.Position.Z }, true);
                medal.FlyTo(counted.Node, () =>
                {
                    Core.Sound.Play("coin");
                    counted.ShowCounted(next, box, left);
                    boxes.Bump();
                    medal.Destroy();
                });
            }, Node);
        }
    }

    void Ask()
    {
        m_sureButton.Node.Pop();
        m_aDButton.PromiseCoins(coins * Payment.MedalWithSpot);
        m_aDButton.Node.Pop();
    }

    protected void CountCoins(float seconds)
    {
        Core.Sound.Play("coins");
        Coins.CountTo(0, coins, seconds);
    }

    /// <summary>The shots that are left are counted down.</summary>
    protected void CountShots()
    {
        var count = saved.Find("count")!.Get<Label>()!;
        if (left > 0) Tween.Number(left, 0, CountsDown, shots => count.Text = $"x{(int)shots}", Node);
    }

    /// <summary>Tells how long that takes.</summary>
    float Multiply(int by)
    {
        float length = doubleTips.Stamp(by, Coins, coins);
        coins *= by;
        return length;
    }

    /// <summary>What the medal pays.</summary>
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
