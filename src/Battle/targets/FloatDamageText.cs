using System.Numerics;
using Engine;
using vettle;

/// <summary>A few words or a number that come up over a place in the field, and float away.</summary>
public sealed class FloatDamageText : Component
{
    const string Template = "UnPack/DamageText", Comes = "FloatDamageTextAnimation";
    const float Above = 3, Stays = .1f, Rises = .5f;

    const float Flies = .8f, Up = 5, Smallest = .1f;        // a number: seconds, units up and away, and its size at the end
    const int Head = 30, Body = 25;                         // size of its letters

    static readonly Color redCol = Color.Parse("#f22240"), whiteCol = Color.Parse("#f2f2f2"), grayCol = Color.Parse("#797979");

    public Label damageText = null!;
    public Image? critImg;                      // behind the number of a hit that counts twice

    /// <summary>Shows a message over a place of the world, turned as the targets are.</summary>
    public static void SetContent(string message, Vector3 pos, Node? targetTran)
    {
        if (Resources.Load<Node>(Template) is not { } template || ObjectPools.GetObject(template, targetTran).Get<FloatDamageText>() is not { } text) return;
        text.damageText.Text = message;
        text.Node.Position = pos + new Vector3(0, Above, 0);
        text.Node.Jump();
        float comes = text.Get<ClipPlayer>()!.Play(Comes);
        text.Later(comes + Stays, () => text.Node.RiseTo(text.Node.Position.Y + Above, Rises).Then(() => ObjectPools.Destroy(text.Node)));
    }

    /// <summary>Tells what a hit has cost, red at the head, or that it was dodged; then it flies off over that place. What counts twice bursts out there.</summary>
    public void Init(ShootResult sr, ShootData data, Node hpBarPos)
    {
        bool isHead = sr.hitScore == 1;
        (damageText.Text, damageText.Colour) = data.isDodge ? (Words.Of("miss"), grayCol) : ($"{data.hitDamage}", isHead ? redCol : whiteCol);
        damageText.Size *= (isHead && !data.isDodge ? Head : Body) / (float)Body;
        var (start, size) = (hpBarPos.Position - Vector3.UnitY, Node.LocalScale);
        if (data is { isCrit: true, isDodge: false } && critImg != null)
        {
            (critImg.Node.Shown, critImg.Paint, Node.Position) = (true, damageText.Colour, start);
            Later(Get<ClipPlayer>()!.Play("DamageTextShowAni"), Node.Destroy);
            return;
        }
        int aside = Chance.Below(10) - 5;
        Tween.Number(0, 1, Flies, part =>
        {
            Node.Position = start + new Vector3(aside * part, Up * MathF.Sin(part * MathF.PI * .6f), Up * part);
            Node.LocalScale = size * float.Lerp(1, Smallest, part * part);
        }, Node).Then(Node.Destroy);
    }
}
