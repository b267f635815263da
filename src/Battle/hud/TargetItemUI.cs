using System.Numerics;
using Engine;

/// <summary>Points from the edge of the screen to a target that isn't in view yet, and moves the target's sign along its track.</summary>
public sealed class TargetItemUI : Component
{
    public Node mImage = null!;                 // points left
    public Label sequenceTxt = null!;

    TargetObject targetObj = null!;
    Node signSlider = null!;
    bool isEnable = true;                       // it was never in view

    public void Begin(TargetObject target, int number, Node sign)
    {
        (targetObj, signSlider) = (target, sign);
        sequenceTxt.Text = $"{number}";
        Node.Shown = sign.Shown = false;
    }

    public void End()
    {
        Node.Destroy();
        signSlider.Destroy();
    }

    /// <summary>How far along its track the target has come, 0 to 1; none while it doesn't move.</summary>
    public float? Way { get; private set; }

    /// <summary>Seconds until its target leaves by itself; 0 for one that stays or has gone.</summary>
    public float Leaves => targetObj is { IsDead: false, targetCtrl: { IsLeaving: true } controller } ? controller._destoryCD : 0;

    public void Blink() => targetObj.PlayFlashAni();

    /// <summary>Where its sign stands on the track.</summary>
    public float Place
    {
        get => signSlider.Rect!.At.X;
        set => signSlider.Rect!.At = signSlider.Rect.At with { X = value };
    }

    /// <summary>Of its sign; 1 as long as there is room.</summary>
    public float Size { set => signSlider.LocalScale = new(value); }

    /// <summary>Goes with its target; false when that is gone.</summary>
    public bool Follow()
    {
        bool stands = !targetObj.IsDead;
        Way = stands ? targetObj.Progress : null;
        signSlider.Shown = Way != null;
        if (isEnable) BeforeComingIntoView(stands);
        return stands;
    }

    void BeforeComingIntoView(bool stands)
    {
        if (targetObj.IsWaiting || Camera.Main is not { } eye) return;
        var at = eye.ToViewport((targetObj.m_transArrowRoot ?? targetObj.transCenter).Position);
        bool isLeft = at.X <= 0;
        isEnable = stands && (isLeft || at.X >= 1);
        Node.Shown = isEnable;
        if (!isEnable) return;
        float half = Node.Rect!.Width / 2, top = Camera.ScreenHeight - half;
        Node.Rect.At = new(isLeft ? half : Camera.ScreenWidth - half, Math.Clamp(at.Y * Camera.ScreenHeight, half, top));
        mImage.LocalScale = new(isLeft ? 1 : -1, 1, 1);
    }
}
