using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// What the panels of a won level share: the coins, what multiplies them, and the ways on. All of it is the player's already, so that he
/// may go on whenever he likes.
/// </summary>
public abstract class SettlePanel : Component
{
    const float Rests = .3f, CountsDown = 1.5f;
    const float MakesRoom = 94;                 // for what stands beside the way on
    const float MedalsSeen = 1.1f, NextMedal = .15f;

    public DoubleTips doubleTips = null!;
    public Button mButton = null!, m_sureButton = null!;
    public Button again = null!;                // beside it, where gold is still to be won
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

    /// <summary>Plays the panel's clip. Then it waits for the player, perhaps with a question.</summary>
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
        again.Node.Shown = !isNeedSelect && param.phase < ShootPhase.Gold;
        if (again.Node.Shown) mButton.Node.Rect!.At += new Vector2(MakesRoom, 0);
        again.Clicked += PlayAgain;
        m_sureButton.Node.Shown = m_aDButton.Node.Shown = false;
        Coins.Text = "";                        // a 0 would look as if he got none
        ShowTreasure(param);
        float length = Get<ClipPlayer>()!.Play();
        if (isNeedSelect) Tween.After(length + Rests, Ask, Node);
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
        if (coming > 0) Tween.After(MedalsSeen, () => adds.Node.Pop(), Node);
        for (int i = worth - coming; i < worth; i++)
        {
            var from = Won[Math.Min(i, Won.Length - 1)];        // a crown is worth three
            var paint = TreaseureManager.TakesCrowns(next) ? (Color?)null : medalPaints[i];
            int left = worth - 1 - i;
            Tween.After(MedalsSeen + i * NextMedal, () =>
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

    /// <summary>Counts the medal's coins up and the shots that are left down, and then tells what the draw and the items make of the coins.</summary>
    protected void CountCoins(float seconds)
    {
        Core.Sound.Play("coins");
        Coins.CountTo(0, coins, seconds, Things.Gain);
        var count = saved.Find("count")!.Get<Label>()!;
        if (left > 0) Tween.Number(left, 0, CountsDown, shots => count.Text = $"x{(int)shots}", Node);
        if (factor > 1) Tween.After(seconds + Rests, () => Multiply(factor), Node);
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

    /// <summary>What this level has brought comes first, if it is anything to see.</summary>
    void PlayAgain()
    {
        if (!StrengthGainPanel.MayEnter()) return;
        Core.Player.sParam = Core.Player.sParam with { isAgain = true };
        End();
    }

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
