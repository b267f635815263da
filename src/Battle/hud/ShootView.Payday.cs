using Engine;
using QV.Data;
using vettle;

// A payday: time runs, and each target pays at once.
public sealed partial class ShootView
{
    const float CoinsFly = .3f;

    float elapsedTime;
    readonly Dictionary<Label, int> paid = [];  // as the counters say

    protected override void Update()
    {
        TurnHourglass();
        if (!timerEnable || pauseCtrl.Pause) return;
        elapsedTime += Time.Delta;
        SetCountDown(elapsedTime);
        OnElapsedTimeUpdate?.Invoke(elapsedTime);
    }

    void SetCountDown(float time) => countDown.OnCountDown(Math.Max(CurPlayer.initedSecord - (int)time, 0), 1 - time / CurPlayer.initedSecord);

    /// <summary>The counter knows of what a target pays when that is there. The one of diamonds comes with the first of them.</summary>
    public void ShowEarned(Currency currency, TargetObject target)
    {
        var counter = currency.type == Global.CurrencyType.Diamond ? diamonds : earned;
        counter.Node.Parent!.Shown = true;
        floatingWordContrl.FloatingWords(currency, target, counter.Node, () => counter.Text = Words.Number(paid[counter] = paid.GetValueOrDefault(counter) + currency.value));
    }

    /// <summary>The counter of the battle flies into the box that pays it.</summary>
    void SettleOfPayday(PlayerShootParam param, Action callBack)
    {
        countDownstart.OnSettle();
        if (Open<CountdownSettlement>("UnPack/CountDowSettle", callBack) is not { } box) return;
        box.OnSettleCurrency(param, callBack);
        var coins = earned.Node.Parent!;
        coins.Add<Canvas>().OwnOrder = true;    // so it doesn't fade with the rest
        ShowHud(false);
        coins.MoveTo(box.Eye.ToScreen(box.rectTrans.Position) with { Z = 0 }, CoinsFly).With(Easing.InQuad).Then(() =>
        {
            coins.Shown = false;
            box.PalyEnterAni();
        });
    }
}
