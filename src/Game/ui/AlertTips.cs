using System.Numerics;
using Engine;

namespace vettle;

/// <summary>A short word to the player that goes away by itself.</summary>
public sealed class AlertTips : Component
{
    const float Seconds = 1;

    public Label tipsContent = null!;

    /// <summary>Shows a text over everything else; the place counts from the middle of the screen.</summary>
    public static void ShowTips(string content, Vector3 pos = default)
    {
        if (Resources.Load<Node>("UnPack/AlertTips")?.Instantiate() is not { } node) return;
        var tips = node.Get<AlertTips>()!;
        tips.tipsContent.Text = content;
        tips.tipsContent.Node.Parent!.LocalPosition += pos;
        tips.Later(Seconds, node.Destroy);
    }
}
