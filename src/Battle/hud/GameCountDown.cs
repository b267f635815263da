using Engine;
using QVCore;

/// <summary>The time that a level has left, as digits and as a bar that turns yellow and red. It warns in the last seconds.</summary>
public sealed class GameCountDown : Component
{
    const int Hurry = 5;
    const float Plenty = .66f, Some = .33f;

    public Label countDown = null!;
    public Slider mSlider = null!;
    public ClipPlayer sliaderAni = null!;

    int shown = -1, beats;                      // the second on the face, and the warnings that are due
    bool isWarning = true;

    public void OnCountDown(int time, float progress)
    {
        mSlider.Value = progress;
        mSlider.Paint = progress >= Plenty ? Kit.Blue : progress >= Some ? Kit.Gold : Kit.Red;
        if (time == shown) return;
        shown = time;
        countDown.Text = $"{time / 60:00}:{time % 60:00}";
        if (time is > 0 and <= Hurry) SetAlpha();
    }

    /// <summary>Warns once a second, and once more when it is over. It does so only once in a battle.</summary>
    public void SetAlpha()
    {
        if (!isWarning) return;
        isWarning = false;
        countDown.Colour = Kit.Gold;
        sliaderAni.Play("WarningAni");
        beats = Hurry - 1;
        Beat();
    }

    void Beat()
    {
        Core.Sound.Play(beats > 0 ? "SE_WARNING" : "SE_GAMEOVER");
        if (beats-- > 0) Later(1, Beat);
        else sliaderAni.Stop();
    }
}
