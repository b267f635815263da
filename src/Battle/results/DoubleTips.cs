using Engine;
using QVCore;

/// <summary>The stamp that multiplies an amount before the player's eyes.</summary>
public sealed class DoubleTips : Component
{
    const float Counts = .5f;

    public Label buff_multiple = null!;

    /// <summary>Comes down on an amount, which counts up then. Tells how long that takes.</summary>
    public float Stamp(int factor, Label amount, int from)
    {
        buff_multiple.Text = Words.Of("Coins x{0}", factor);
        Node.Shown = true;
        Core.Sound.Play("SE_SCORE_SHOW");
        var player = Get<ClipPlayer>()!;
        player.Stop();
        float length = player.Play("DoubleTips");
        Tween.After(length / 3, () => amount.CountTo(from, from * factor, Counts), Node);
        return length;
    }
}
