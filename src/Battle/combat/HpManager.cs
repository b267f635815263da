using System.Numerics;
using Engine;

namespace vettle.UI;

/// <summary>The life of somebody of the night shift, over his head.</summary>
public sealed class HpManager : Component
{
    public MeshItem hpTop = null!, hpMiddle = null!;

    Node? over;
    int originalLife;

    public void Init(TargetObject target, Node hpBarPos) => (originalLife, over) = (target.MaxLife, hpBarPos);

    public void OnAttacked(int life)
    {
        if (life <= 0) return;
        hpTop.SetBarRate((float)life / originalLife);
        hpMiddle.StartLerping((float)life / originalLife);
    }

    protected override void Update()
    {
        if (over.Exists()) Node.Position = over.Position;
    }

    public void OnDie() => Node.Destroy();
}

/// <summary>A layer of that bar: it jumps to what is left, or follows.</summary>
public sealed class MeshItem : Component
{
    const float Follows = .5f;                  // seconds

    public void SetBarRate(float ratio) => Get<Slider>()!.Value = ratio;

    public void StartLerping(float ratio)
    {
        Tween.CancelAll(Node);
        Tween.Number(Get<Slider>()!.Value, ratio, Follows, SetBarRate, Node);
    }
}

/// <summary>Makes what floats over those of the night shift.</summary>
public static class LifebarManager
{
    const float minlimitDistance = 30, maxlimitDistance = 70;

    /// <summary>
    /// A number for somebody who has fallen. It is smaller when he is near, or it would fill the picture. Those whom powder takes along have none:
    /// nobody could read them.
    /// </summary>
    public static void CreatFloatText(ShootResult sr, ShootData data, TargetObject target)
    {
        if (sr.sequence > 0 || target.EnemyCtrl?.hpBarPos is not { } over || Resources.Load<Node>("UnPack/Dungeon/DamageText")?.Instantiate() is not { } text) return;
        text.LocalScale *= ScaleAt(Vector3.Distance(target.mediator.baseView.shooter.GetPlayerTargetPos(), target.getWorldPos()));
        text.Get<FloatDamageText>()!.Init(sr, data, over);
    }

    public static float ScaleAt(float distance) => distance >= maxlimitDistance ? 1.2f
        : distance >= minlimitDistance ? Math.Clamp(distance / maxlimitDistance, .4f, .8f) : .3f;
}
