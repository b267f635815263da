using System.Numerics;
using Engine;

/// <summary>A few words that come up over a place in the field, and float away.</summary>
public sealed class FloatDamageText : Component
{
    const string Template = "UnPack/DamageText", Comes = "FloatDamageTextAnimation";
    const float Above = 3, Stays = .1f, Rises = .5f;

    public Label damageText = null!;

    /// <summary>Shows a message over a place of the world, turned as the targets are.</summary>
    public static void SetContent(string message, Vector3 pos, Node? targetTran)
    {
        if (Resources.Load<Node>(Template)?.Instantiate(targetTran).Get<FloatDamageText>() is not { } text) return;
        text.damageText.Text = message;
        text.Node.Position = pos + new Vector3(0, Above, 0);
        float comes = text.Get<ClipPlayer>()!.Play(Comes);
        text.Later(comes + Stays, () => text.Node.RiseTo(text.Node.Position.Y + Above, Rises).Then(() => text.Node.Destroy()));
    }
}
