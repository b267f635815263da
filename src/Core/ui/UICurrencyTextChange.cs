using Engine;

/// <summary>Shows an amount, at once or by counting to it.</summary>
public sealed class UICurrencyTextChange : Component
{
    const float Counts = .5f;

    public Label currency = null!;
    public bool isChangeScale;                  // millions are shown in thousands

    int mCurNum;

    public void RefreshCurrency(int destNum)
    {
        mCurNum = destNum;
        Show(destNum);
    }

    /// <summary>Counts from what was last shown at once.</summary>
    public void RefreshCurrencyWithAnim(int destNum) =>
        Tween.Number(mCurNum, destNum, Counts, number => Show((int)MathF.Round(number)), Node).Then(() => currency.Node.Bump(1.15f));

    void Show(int number) => currency.Text = isChangeScale ? Global.CurrencyScaleConversion(number) : Words.Number(number);
}
