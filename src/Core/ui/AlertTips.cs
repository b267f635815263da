using System.Numerics;
using Engine;
using QVCore;

namespace vettle;

/// <summary>A short word to the player that goes away by itself.</summary>
public sealed class AlertTips : Component
{
    const float Seconds = 1, Stops = .5f;       // a long word stops in the middle of its movement
    const float LettersPerSecond = 20;

    public Label tipsContent = null!;

    static AlertTips? last;

    public static bool IsShown => last.Exists();

    /// <summary>Shows a text over everything else; the place counts from the middle of the screen.</summary>
    public static void ShowTips(string content, Vector3 pos = default, string sound = "refuse")
    {
        if (Resources.Load<Node>("UnPack/AlertTips")?.Instantiate() is not { } node) return;
        Core.Sound.Play(sound);
        if (last.Exists()) last.Node.Destroy();             // a second tap doesn't write over the first one's word
        var tips = last = node.Get<AlertTips>()!;
        tips.tipsContent.Text = content;
        tips.tipsContent.Node.Parent!.LocalPosition += pos;
        float longer = MathF.Max(0, content.Length / LettersPerSecond - Seconds);
        tips.Later(Seconds + longer, node.Destroy);
        if (longer == 0 || node.Get<ClipPlayer>()?["TipsAnimation"] is not { } clip) return;
        tips.Later(Stops, () => clip.Speed = 0);
        tips.Later(Stops + longer, () => clip.Speed = 1);
    }
}
