using Engine;

namespace vettle;

/// <summary>
/// Makes the button beside it cost a spot. A ring turns in place of its words until the spot is there; who hides the button takes the
/// request back.
/// </summary>
public sealed class SpotButton : Component
{
    public RewardedAdType type;
    public float patience = 3;                  // real seconds until it gives up
    [Spoken] public string promise = "";        // what the spot brings
    public Node loading = null!;                // the ring

    /// <summary>A spot is on its way.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>The spot was seen to its end.</summary>
    public Action? Earned { get; set; }

    protected override void Started() => Get<Button>()!.Clicked += Ask;
    protected override void Disabled() => Cancel();

    void Ask()
    {
        if (IsWaiting) return;
        Wait(true);
        AdManager.instance.LoadAndShowRewardedAd(isEarned =>
        {
            if (!this.Exists()) return;
            Wait(false);
            GMSExt.LogRewardedAd(type);
            if (isEarned) Earned?.Invoke();
            else Messenger.Broadcast(MsgType.TIPS_OF_NOAD);
        }, patience, promise);
    }

    /// <summary>Forgets a spot that is not on the screen yet.</summary>
    public void Cancel()
    {
        if (!IsWaiting) return;
        Wait(false);
        AdManager.instance.CancelRewardedAdLoadAndPlay();
    }

    void Wait(bool waits) => Get<Label>()!.On = !(IsWaiting = loading.Shown = waits);
}
