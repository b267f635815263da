using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// Pays out what a level has brought: it is in the save at once, and then leaps out of its place and flies into the purse, coin after coin.
/// </summary>
public sealed class CurrencyAniCtrl : Component
{
    const float Rests = .2f, Flies = .6f, Next = .1f, Counts = .5f;

    public List<Node> mCoins = [], mDiamonds = [];
    public Node mTransCoin = null!;             // where coins fly to
    public Node? mTransDiamond;
    public Node go = null!;                     // what pops up, with its two parts
    public Node trans_Coin = null!, trans_Diamond = null!;
    public ClipPlayer ani = null!, aniRoot = null!;
    public Label coinsTxt = null!;
    public Label? diamondsTxt;

    readonly List<Vector3> places = [];         // of the coins in the heap

    /// <summary>How the purse writes its coins; none: as on the map.</summary>
    public Func<int, string>? Form { get; set; }

    protected override void Created()
    {
        go.Shown = false;
        foreach (var icon in mCoins) places.Add(icon.LocalPosition);
    }

    public float GetAniLength() => ani["CurrencyPopupAni"]?.Length ?? 0;

    /// <summary>Pays out, and shows it after a while: from a point of the screen.</summary>
    public void PlayCurrencyAni(Vector3 pos, float after = 0)
    {
        var player = Player.instance;
        var (coins, diamonds) = (player.dollars, player.diamonds);
        UIManager.HandleTempCurrency();
        var (tempCoins, tempDiamonds) = (player.dollars - coins, player.diamonds - diamonds);
        (trans_Coin.Shown, trans_Diamond.Shown) = (tempCoins > 0, tempDiamonds > 0);
        for (int i = 0; i < mCoins.Count; i++) (mCoins[i].LocalPosition, mCoins[i].LocalScale, mCoins[i].Shown) = (places[i], Vector3.One, true);
        after += Rests;
        Tween.After(after, () =>
        {
            (go.Position, go.Shown) = (pos, true);
            ani.Play(tempCoins == 0 ? "CurrencyPopupDiamondAni" : tempDiamonds == 0 ? "CurrencyPopupMoneyAni" : "CurrencyPopupAni");
            Core.Sound.Play("SE_OPEN_BOX");
        }, Node);
        Tween.After(after + GetAniLength(), () => OnFlyCurrency(tempCoins, tempDiamonds), Node);
        Tween.After(after + GetAniLength() + Flies, () =>
        {
            if (tempCoins > 0) coinsTxt.CountTo(coins, coins + tempCoins, Counts, Form);
            if (tempDiamonds > 0) diamondsTxt?.CountTo(diamonds, diamonds + tempDiamonds, Counts);
        }, Node);
    }

    public void OnFlyCurrency(int coins, int diamonds)
    {
        if (coins > 0) OnFly(mCoins, mTransCoin, "CurrencyMoneyAni", "SE_GETCURRENCY");
        if (diamonds > 0 && mTransDiamond != null) OnFly(mDiamonds, mTransDiamond, "CurrencyMasonryAni", null);
    }

    void OnFly(List<Node> icons, Node goal, string arrival, string? sound)
    {
        for (int i = 0; i < icons.Count; i++)
        {
            var icon = icons[i];
            Tween.After(i * Next, () => icon.MoveTo(goal, Flies).With(Easing.InBack).Then(() =>
            {
                icon.Shown = false;
                if (sound != null) Core.Sound.Play(sound);
                aniRoot.Play(arrival);
            }), Node);
        }
    }
}
