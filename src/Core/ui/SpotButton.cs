using System.Numerics;
using Engine;

namespace vettle;

/// <summary>
/// Makes the button beside it cost a spot. A ring turns in place of its words until the spot is there; who hides the button takes the
/// request back.
/// </summary>
public sealed class SpotButton : Component
{
    const float Leaps = .5f;

    public RewardedAdType type;
    public float patience = 3;                  // real seconds until it gives up
    [Spoken] public string promise = "";        // what the spot brings, in words
    public Sprite? gain;                        // and as a picture
    public Node loading = null!;                // the ring
    public Node? note;                          // tells who has never seen a spot what the button costs; without a width there is no room
    public Node? face;                          // what it takes the place of; none: the words
    public Node? goal;                          // where it belongs that the spot brings; none: here

    /// <summary>A spot is on its way.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>The player wants a spot; and there was one or not, seen to its end or not.</summary>
    public Action? Asked { get; set; }
    public Action? Answered { get; set; }

    /// <summary>The spot was seen to its end.</summary>
    public Action? Earned { get; set; }

    protected override void Started() => Get<Button>()!.Clicked += Ask;
    protected override void Enabled() => ShowNote();

    protected override void Disabled()
    {
        Cancel();
        note?.Shown = false;
    }

    void ShowNote() => note?.Shown = !Spot.IsKnown && note.Rect!.Width > 0;

    void Ask()
    {
        if (IsWaiting) return;
        Wait(true);
        Asked?.Invoke();
        AdManager.instance.LoadAndShowRewardedAd(isEarned =>
        {
            if (!this.Exists()) return;
            Wait(false);
            ShowNote();
            if (isEarned)
            {
                Bring();
                Earned?.Invoke();
            }
            else Messenger.Broadcast(MsgType.TIPS_OF_NOAD);
            GMSExt.LogRewardedAd(type, isEarned);
            Answered?.Invoke();
        }, patience, new(promise, gain));
    }

    /// <summary>What was promised leaps out of the spot to where it belongs.</summary>
    void Bring()
    {
        if (gain == null || Pointer.MiddleOf(goal ?? Node) is not { } there || Resources.Load<Node>("UnPack/SpotGain")?.Instantiate() is not { } screen) return;
        var picture = screen.Find("gain")!;
        picture.Get<Image>()!.Sprite = gain;
        picture.MoveTo(new Vector3(there, 0), Leaps).With(Easing.InBack).Then(screen.Destroy);
    }

    /// <summary>Says how many coins he has with the spot: all that he sees count up, not just what it adds. A button without a face says it, too.</summary>
    public void PromiseCoins(int coins)
    {
        (promise, gain) = (Words.Of("{0} coins on the way", coins), Resources.Load<Sprite>("coin"));
        if (face == null) Get<Label>()!.Text = Words.Number(coins);          // a plus would look as if they came to those that he has
    }

    /// <summary>Forgets a spot that is not on the screen yet.</summary>
    public void Cancel()
    {
        if (!IsWaiting) return;
        Wait(false);
        AdManager.instance.CancelRewardedAdLoadAndPlay();
    }

    void Wait(bool waits)
    {
        IsWaiting = loading.Shown = waits;
        if (face != null) face.Shown = !waits;
        else Get<Label>()!.On = !waits;
    }
}
