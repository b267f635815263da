using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using QVCore;

namespace vettle;

/// <summary>A short word to the player that goes away by itself, or with the screen that it was said on.</summary>
public sealed class AlertTips : Component
{
    const float Seconds = 1, Stops = .5f;       // a word that takes more than a glance stops in the middle of its movement
    const float Glance = 14, LettersPerSecond = 12;
    const float Settles = .25f;                 // so long may screens still come and go that belong to what it tells

    public Label tipsContent = null!;

    static AlertTips? last;

    float age;
    int screens;                                // stands for all that are open

    public static bool IsShown => last.Exists();

    /// <summary>Shows a text over everything else; the place counts from the middle of the screen.</summary>
    public static void ShowTips(string content, Vector3 pos = default, string sound = "refuse")
    {
        if (Resources.Load<Node>("UnPack/AlertTips")?.Instantiate() is not { } node) return;
        Core.Sound.Play(sound);
        Clear();                                // a second tap doesn't write over the first one's word
        var tips = last = node.Get<AlertTips>()!;
        tips.tipsContent.Text = content;
        tips.tipsContent.Node.Parent!.LocalPosition += pos;
        float reads = MathF.Max(0, content.Length - Glance) / LettersPerSecond;
        tips.Later(Seconds + reads, node.Destroy);
        if (reads == 0 || node.Get<ClipPlayer>()?["TipsAnimation"] is not { } clip) return;
        tips.Later(Stops, () => clip.Speed = 0);
        tips.Later(Stops + reads, () => clip.Speed = 1);
    }

    /// <summary>Something else has to be seen now.</summary>
    public static void Clear()
    {
        if (last.Exists()) last.Node.Destroy();
    }

    protected override void Update()
    {
        int open = 0;
        foreach (var canvas in Canvas.Stack()) if (!canvas.InScene) open ^= RuntimeHelpers.GetHashCode(canvas);
        if ((age += Time.Delta) < Settles || LoadingView.IsCovering) screens = open;
        else if (open != screens) Node.Destroy();
    }
}
