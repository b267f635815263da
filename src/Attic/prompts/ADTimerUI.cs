using Engine;

namespace vettle;

/// <summary>Announces a little show, and counts down to it. Who closes it in time sees none; nor does anybody else, unless one may interrupt him.</summary>
public abstract class ADTimerUI : Component
{
    public Button m_close = null!;
    public Label? m_tipText;
    public float waitTime = 3;

    float s_timer;
    int told;

    /// <summary>After the show.</summary>
    protected Action? s_OnPlayAD { get; set; }

    protected override void Created() => m_close.Clicked += Close;

    protected override void Enabled() => s_timer = waitTime;

    protected override void Update()
    {
        s_timer -= Time.Delta;
        if (s_timer > 0) TimerUpdate(s_timer);
        else
        {
            TimerEnd();
            Close();
        }
    }

    protected virtual void TimerUpdate(float surplusTime)
    {
        int left = (int)MathF.Ceiling(surplusTime);
        if (left != told) m_tipText?.Text = Words.Of("Little show in {0}", told = left);
    }

    void TimerEnd()
    {
        if (AdPerception.isOverNoAdLevel && AdManager.instance.interstitialAdState == AdState.Loaded) AdManager.instance.ShowInterstitialAd(() =>
        {
            s_OnPlayAD?.Invoke();
            GMSExt.LogInterstitialAd(InterstitialAdType.LEVEL_END);
        });
    }

    protected virtual void Close() => Node.Destroy();
}

/// <summary>Before a level.</summary>
public sealed class EnterLevelAD : ADTimerUI
{
    public void DataInjection(Action OnPlayAD) => s_OnPlayAD = OnPlayAD;
}

/// <summary>In a level whose shots are used up. One hears when it closes, and another when the show was seen that brings more.</summary>
public sealed class ReplenishBullet : ADTimerUI
{
    public Label m_number = null!;

    Action? s_Quit;

    public void DataInjection(int number, Action OnPlayAD, Action Quit)
    {
        (s_OnPlayAD, s_Quit) = (OnPlayAD, Quit);
        m_number.Text = $"+{Words.Number(number)}";
    }

    protected override void Close()
    {
        s_Quit?.Invoke();
        base.Close();
    }
}
