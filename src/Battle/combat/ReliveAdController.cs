using Engine;
using QVCore;

/// <summary>The player is down and may get up again, for a little show. When the ring is empty it goes on waiting.</summary>
public sealed class ReliveAdController : Component, IRevival
{
    const int countDownTime = 10;

    public vettle.SpotButton mBtnRelive = null!;
    public Button btnClose = null!;
    public Label countDown = null!;
    public Ring ring = null!;

    float since;
    int shown = -1;
    bool isGone;

    public void Show(PracticeShootView v)
    {
        since = Time.Real;
        mBtnRelive.Asked += () => Node.IsCover = false;             // or the show would stand still, too
        mBtnRelive.Earned += () => Leave(v.PlayerRelive);
        mBtnRelive.Answered += () => Leave(v.PlayerRealDead);       // unless he is up already
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Leave(v.PlayerRealDead);
        };
    }

    void Leave(Action then)
    {
        if (isGone) return;
        isGone = true;
        Node.Destroy();
        then();
    }

    protected override void Update()
    {
        float left = MathF.Max(0, countDownTime - (Time.Real - since));
        ring.Value = left / countDownTime;
        if (shown == (shown = (int)MathF.Ceiling(left))) return;
        countDown.Text = $"{shown}";
    }
}
