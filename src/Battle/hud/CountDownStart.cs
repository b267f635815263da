using Engine;
using QV.Sound;
using QVCore;

/// <summary>Three, two, one, and off; and at the end the word that time is up.</summary>
public sealed class CountDownStart : Component
{
    const string Count = "CountDownStartAni", Over = "TimeOutAni";

    public ClipPlayer ani = null!;
    public Node goTimeOut = null!;
    public Label timeOut = null!;

    protected override void Created() => timeOut.Text = Words.Of("TIME'S UP");

    public float GetAniLength() => ani[Count]!.Length;

    /// <summary>Counts down after some seconds, which can be held.</summary>
    public Tween PlayCountDownAni(float delayTime) => Tween.After(delayTime, () => ani.Play(Count), Node);

    /// <summary>Holds the count where it is, or lets it go on.</summary>
    public void PauseAni(bool isPause)
    {
        if (!isPause) ani[Count]!.Speed = 1;
        else if (ani[Count]!.IsPlaying) ani[Count]!.Speed = 0;
    }

    /// <summary>Says that time is up, and goes on when that was read.</summary>
    public void OnTimeOut(Action? callback) => Tween.After(ani.Play(Over), () => callback?.Invoke(), Node);

    public void OnSettle() => goTimeOut.Shown = false;

    /// <summary>For the clips.</summary>
    public void PlaySound(int sound) => Core.Sound.PlaySoundfx((SoundEnum)sound);
}
