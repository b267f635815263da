using Engine;
using QVCore;

/// <summary>The seconds that a timed level has left.</summary>
public sealed class GameCountDown : Component
{
    const int Hurry = 5;

    static readonly Color Late = new(1, .42f, .3f);

    public Label number = null!;
    public Ring ring = null!;

    int shown = -1;

    public void OnCountDown(int seconds, float share)
    {
        ring.Value = Math.Clamp(share, 0, 1);
        if (seconds == shown) return;
        shown = seconds;
        (number.Text, number.Colour) = ($"{seconds}", seconds <= Hurry ? Late : Color.White);
        if (seconds is > 0 and <= Hurry) Core.Sound.Play("warning");
    }
}

/// <summary>Three, two, one, and off; and at the end the word that time is up.</summary>
public sealed class CountDownStart : Component
{
    const int Seconds = 3;
    const float Read = 1.2f;

    public Label word = null!;

    Tween? next;

    public float GetAniLength() => Seconds;

    /// <summary>Counts down after some seconds.</summary>
    public void PlayCountDownAni(float after) => next = Tween.After(after, () => Say(Seconds), Node);

    void Say(int number)
    {
        Show(number > 0 ? $"{number}" : "GO!");
        Core.Sound.Play(number > 0 ? "count" : "go");
        next = Tween.After(1, () => { if (number > 0) Say(number - 1); else word.Node.Shown = false; }, Node);
    }

    void Show(string text)
    {
        (word.Text, word.Node.Shown, word.Node.LocalScale) = (text, true, new(1.6f));
        word.Node.ScaleTo(1, .25f);
    }

    public void PauseAni(bool isPause)
    {
        if (isPause) next?.Pause();
        else next?.Resume();
    }

    /// <summary>Says that time is up, and goes on when that was read.</summary>
    public void OnTimeOut(Action then)
    {
        next?.Cancel();
        Show("TIME'S UP!");
        Tween.After(Read, then, Node);
    }
}
