using Engine;

/// <summary>What a target is asked to play. Its clips go by the same names.</summary>
public enum TargetObjAniState { idle, reaction, hit, death, wait }

/// <summary>
/// How a target behaves when it waits, is hit, dies, or sees how the player does. Numbers are seconds that the movement shows;
/// true says that the target need do nothing else.
/// </summary>
public abstract class AnimationPlayer : Component
{
    /// <summary>Whom it serves.</summary>
    public TargetObject? targetObj { get; set; }

    /// <summary>One hit that hurts it is its end, however many lives are left.</summary>
    public virtual bool IsFragile => false;

    /// <summary>A shot has set it moving, and the battle waits until it has come down.</summary>
    public virtual bool IsFalling => false;

    public virtual bool StopAnimation() => false;
    public virtual bool PauseAnimation() => false;
    /// <summary>0 holds it, 1 is its normal speed.</summary>
    public virtual bool PauseAnimation(float factor) => false;

    public virtual float idle() => 0;
    /// <summary>It is there, but another one's turn.</summary>
    public virtual float wait() => 0;
    public virtual float reaction() => 0;
    /// <param name="sr">The hit.</param>
    /// <param name="data">Its shot.</param>
    /// <param name="life">What is left of it; 0 when hits don't hurt it.</param>
    public virtual float hit(ShootResult? sr, ShootData? data, int life) => 0;
    public virtual float death(ShootResult? sr, ShootData? data) => 0;

    public virtual float MissAction() => 0;
    public virtual float CongratulateAction() => 0;
    public virtual float CongratulateHighAction() => 0;
    public virtual float CongratulateClapAction() => 0;
    public virtual bool IsAnimPause() => false;

    /// <summary>Makes an effect that waits until it is needed.</summary>
    protected static Node? Hidden(Node? template)
    {
        var node = template?.Instantiate();
        if (node != null) node.Shown = false;
        return node;
    }

    public float PlayAnimation(TargetObjAniState anim, ShootResult? sr, ShootData? data, int life) => anim switch
    {
        TargetObjAniState.idle => idle(),
        TargetObjAniState.reaction => reaction(),
        TargetObjAniState.hit => hit(sr, data, life),
        TargetObjAniState.death => death(sr, data),
        TargetObjAniState.wait => wait(),
        _ => 0,
    };
}
