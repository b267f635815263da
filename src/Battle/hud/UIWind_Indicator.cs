using System.Numerics;
using Engine;

/// <summary>
/// Tells where the wind blows to, how strong it is, and what the player's skills have taken off. A new wind is seen large first, where it
/// hides nobody.
/// While somebody looks through a scope, all this lies on its rim.
/// </summary>
public sealed class UIWind_Indicator : Component
{
    const string WindDisableAni = "WindDisableAni";
    const float TooWeak = .01f, Least = .1f;

    const float Large = 1.15f, Small = .3f, TooLarge = 1.3f;
    const float Grows = .2f, Settles = .1f, ArrowFlies = .5f, Rests = .8f, Goes = .2f;
    const float Runs = .5f, Rises = 14;         // the number, to what is felt; and what was taken off, out of it
    const float IsRead = 1.5f;                  // since it appeared
    const float ArrowFrom = 12;                 // units against the wind

    static readonly Vector2 rim = new(320, -213);           // of a scope, above its glass
    static readonly Vector2 inward = new(-10, -6);          // from its place at the edge, while it is large

    public Label txt_WindNum = null!, windChange = null!;
    public Node img_Indicator = null!;          // an arrow that points down

    Vector2 anchor, anchorInd, anchorLess;
    float read;                                 // the last wind, as the player has read it
    bool isCalm;                                // somebody has taken the wind away
    bool isNew;                                 // it is being read, and then goes to its place by itself
    bool isOnRim;
    Tween? way;

    protected override void Created() => (anchor, anchorInd, anchorLess) = (Node.Rect!.At, img_Indicator.Rect!.At, windChange.Node.Rect!.At);

    /// <summary>Its number, as the player feels it.</summary>
    public string Force => Words.Number(read);

    /// <summary>Shows a new wind as it blows and as it is felt; nothing when it is calm.</summary>
    public void showWindUI(Vector3 wind, Vector3 felt)
    {
        EnableWind();
        Tween.CancelAll(Node);
        Tween.CancelAll(img_Indicator);
        Node.Shown = felt.Length() > TooWeak;
        if (!Node.Shown) return;
        float force = Read(felt), less = Read(wind) - force;
        bool isLess = less > Least / 2;
        float before = isLess ? Read(wind) : read > 0 ? read : force;
        read = force;
        txt_WindNum.Text = Words.Number(before);
        windChange.Text = "";
        img_Indicator.LocalAngles = new(0, 0, MathF.Atan2(felt.Y, felt.X) / Angles.Degree + 90);

        isNew = true;
        (Node.Rect!.At, Node.LocalScale) = (anchor + inward, new(Small));
        Node.ScaleTo(TooLarge, Grows).Then(() => Node.ScaleTo(Large, Settles));
        img_Indicator.Rect!.At = anchorInd - Vector2.Normalize(new(felt.X, felt.Y)) * ArrowFrom;
        Tween.After(Grows + Settles, () =>
        {
            Slide(img_Indicator, anchorInd, ArrowFlies);
            if (before != force) Tween.Number(before, force, Runs, now => txt_WindNum.Text = Words.Number(now), Node);
            if (!isLess) return;
            windChange.Text = $"-{Words.Number(less)}";
            windChange.Node.Rect!.At = anchorLess - new Vector2(0, Rises);
            Slide(windChange.Node, anchorLess, Runs);
        }, Node);
        Tween.After(Grows + Settles + ArrowFlies + Rests, () => GoHome(), Node);
        Tween.After(IsRead, static () => Messenger.Broadcast(MsgType.ON_SHOW_SKILL_BTN), Node);
    }

    /// <summary>The wind is taken away: arrow and numbers vanish, and the sock hangs down.</summary>
    public void DisableWind()
    {
        isCalm = true;
        Tween.CancelAll(Node);
        GoHome().Then(() => Get<ClipPlayer>()!.Play(WindDisableAni));
    }

    /// <summary>It blows again as it did before.</summary>
    public void EnableWind()
    {
        if (!isCalm) return;
        isCalm = false;
        var clips = Get<ClipPlayer>()!;
        clips.Stop();
        clips.Play(WindDisableAni);
        clips.Sample();
        clips.Stop();
    }

    /// <summary>Goes to where somebody looks who aims, and back.</summary>
    public void Accompany(bool isThroughScope)
    {
        if (isThroughScope == isOnRim) return;
        isOnRim = isThroughScope;
        if (Node.Shown && !isNew) GoHome();
    }

    Tween GoHome()
    {
        isNew = false;
        Node.ScaleTo(1, Goes).With(Easing.InOutCubic);
        way?.Cancel();
        return way = Slide(Node, isOnRim ? rim : anchor, Goes);
    }

    static Tween Slide(Node node, Vector2 to, float seconds) =>
        Tween.To(node, static n => n.Rect!.At, static (n, at) => n.Rect!.At = at, to, seconds).With(Easing.InOutCubic);

    static float Read(Vector3 wind) => MathF.Max(Least, MathF.Round(wind.Length(), 2));
}
