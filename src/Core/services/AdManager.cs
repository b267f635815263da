using Engine;

namespace vettle;

public enum AdState { Nil, Request, Loaded, Shown, Hide, Failure, Close }

/// <summary>How a spot ends.</summary>
public enum SpotEnd { Earned, Dismissed, None }

/// <summary>What a spot brings, in words and as a picture.</summary>
public readonly record struct Promise(string? Words, Sprite? Picture = null);

/// <summary>The screen that plays a spot.</summary>
public interface ISpot
{
    /// <summary>Says whether it was seen to its end, when it is gone.</summary>
    void Play(Promise promise, SpotEnd how, Action<bool> result);
}

/// <summary>
/// Where others show advertisements, this game has little spots of its own. They cost some seconds and bring a reward; nobody is
/// interrupted by one that he didn't ask for.
/// </summary>
public sealed class AdManager : Component
{
    const string NoForcedKey = "NO_FORCED_ADS";
    const float Soon = .01f;

    Routine? waiting;
    Action<bool>? asked;                        // by whom

    public static AdManager instance { get; private set; } = null!;

    /// <summary>The player's group has advertisements.</summary>
    public static bool AdEnable { get; set; } = true;

    public static bool IsInitialized => instance.Exists();

    /// <summary>Not even a script may interrupt the player.</summary>
    public static bool NoForcedAds
    {
        get => Settings.GetInt(NoForcedKey) != 0;
        set => Settings.Set(NoForcedKey, value ? 1 : 0);
    }

    /// <summary>What a script or a developer wants of the next spot. Only then is there one that interrupts.</summary>
    public static SpotEnd? Next { get; set; }

    /// <summary>The player has closed the last one before its prize was his.</summary>
    public static bool WasLeft { get; set; }

    protected override void Created()
    {
        instance = this;
        Player.HasAd = () => MayInterrupt;
    }

    // ---------------------------------------------------------------- for a reward

    public bool HasLoadedRewardedAd => Next != SpotEnd.None;

    /// <summary>
    /// Shows a spot as soon as there is one, and says whether the player has seen it to its end. After the timeout, in real seconds,
    /// it gives up. Only one is on its way: who has asked before hears that nothing came.
    /// </summary>
    public void LoadAndShowRewardedAd(Action<bool> told, float timeout, Promise promise = default)
    {
        var before = asked;
        CancelRewardedAdLoadAndPlay();
        asked = told;
        WasLeft = false;                   // that was another one
        float end = Engine.Time.Real + timeout;
        waiting = Game.WaitCallUntil(() => HasLoadedRewardedAd || Engine.Time.Real > end, () =>
        {
            (waiting, asked) = (null, null);
            if (HasLoadedRewardedAd) Show(promise, told);
            else Miss(told);
        });
        before?.Invoke(false);
    }

    static void Miss(Action<bool> told)
    {
        Next = null;
        told(false);
    }

    /// <summary>Takes back a request whose spot is not on the screen yet; nobody is told.</summary>
    public void CancelRewardedAdLoadAndPlay()
    {
        waiting?.Stop();
        (waiting, asked) = (null, null);
    }

    // ---------------------------------------------------------------- without one

    public AdState interstitialAdState => !NoForcedAds && Next is SpotEnd.Earned or SpotEnd.Dismissed ? AdState.Loaded : AdState.Nil;

    /// <summary>There is one, and the player is far enough for it.</summary>
    bool MayInterrupt => interstitialAdState == AdState.Loaded && AdPerception.isOverNoAdLevel;

    /// <summary>Shows a spot if there is one, and calls back when it is gone or there is none.</summary>
    public void ShowInterstitialAd(Action? OnClose = null)
    {
        if (interstitialAdState == AdState.Loaded) Show(new(Words.Of("The game goes on at once")), _ => OnClose?.Invoke());
        else if (OnClose != null) Game.DelayedCall(OnClose, Soon);
    }

    /// <summary>Shows one if the player is far enough for it. The callback comes at once, with or without.</summary>
    public void TryPlayInterstitialAd(Action? callback, InterstitialAdType type)
    {
        if (MayInterrupt)
        {
            ShowInterstitialAd();
            GMSExt.LogInterstitialAd(type);
        }
        if (callback != null) Game.DelayedCall(callback, Soon);
    }

    static void Show(Promise promise, Action<bool> told)
    {
        var end = Next ?? SpotEnd.Earned;
        Next = null;
        if (Resources.Load<Node>("UnPack/Spot")?.Instantiate().Get<ISpot>() is { } spot) spot.Play(promise, end, told);
        else told(false);
    }
}
