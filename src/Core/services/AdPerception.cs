using Engine;

namespace vettle;

/// <summary>
/// Knows when the game may interrupt the player: once a start, when the menu comes, and after a level that was won; never before the
/// first one is.
/// </summary>
public sealed class AdPerception : Component
{
    const string StartsKey = "AppStartupCount", LevelKey = "CURR_MAX_LEVEL";
    const float Patience = 5;                   // seconds of game time that it waits for a spot

    bool isDue = true;
    Routine? afterBattle;

    /// <summary>The player has won a level.</summary>
    public static bool isOverNoAdLevel => Settings.GetInt(LevelKey) > 0;

    /// <summary>How often the game was started.</summary>
    public static int appStartupCount => Settings.GetInt(StartsKey);

    public static void IncreaseAppStartupCount() => Settings.Set(StartsKey, appStartupCount + 1);

    protected override void Created()
    {
        IncreaseAppStartupCount();
        Messenger.MarkAsPermanent(MsgType.UI_OPEN.Name);
        Messenger.MarkAsPermanent(MsgType.BATTLE_END.Name);
        Messenger.AddListener(MsgType.UI_OPEN, OnUIOpen);
        Messenger.AddListener(MsgType.BATTLE_END, OnBattleEnd);
        Scenes.Changed += OnSceneChange;
    }

    void OnSceneChange(Scene previous, Scene current)
    {
        if (current.Name != SceneName.GameScene || !isDue || appStartupCount <= 1 || !isOverNoAdLevel) return;
        isDue = false;
        Start(PlayInterstitialAd(InterstitialAdType.OpenAPP));
    }

    void OnBattleEnd(int level)
    {
        if (DataManager.Instance.csvData?.GetChallengeDataByID(level) is not { } rules) return;
        if (!rules.IsTimed)
        {
            afterBattle?.Stop();
            afterBattle = GMSExt.IsSkipNextINTER_Ad ? null : Start(PlayInterstitialAd(InterstitialAdType.LEVEL_END));
            GMSExt.IsSkipNextINTER_Ad = false;
        }
        Settings.Set(LevelKey, Math.Max(Settings.GetInt(LevelKey), level));
    }

    /// <summary>Who has gone on is not called back.</summary>
    void OnUIOpen(UIEnum screen)
    {
        if (screen is UIEnum.Level or UIEnum.Battle) afterBattle?.Stop();
    }

    static IEnumerator<Wait> PlayInterstitialAd(InterstitialAdType type)
    {
        if (!AdManager.AdEnable) yield break;
        float end = Time.Now + Patience;
        yield return Wait.Until(() => AdManager.instance.interstitialAdState == AdState.Loaded || Time.Now > end);
        if (!SceneName.isShootingScene(Scenes.Current.Name)) AdManager.instance.TryPlayInterstitialAd(null, type);
    }
}
