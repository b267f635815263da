using System.Numerics;
using Engine;
using QVCore;

/// <summary>Something that was thrown at the player. He can shoot it on its way, or gets it on the glass.</summary>
public sealed class SkillBulletController : AnimationPlayer
{
    const float Flies = 1.5f, Rise = 9;         // seconds, and units above the straight way
    const float Slower = 2;                     // until he has hit one
    const float Near = 1;

    public Node? Effect;                        // what flies when it is hit
    public int Damage = 8;

    /// <summary>What it looks like in the hand, and in the air.</summary>
    IReadOnlyList<Node> bulletStats => Node.Find("stages")?.Children ?? [];

    float t = -1, takes = Flies;
    Vector3 mStartPos, TargetPlayerPos;

    public bool IsFlying => t >= 0;

    protected override void Created() => Show(0);

    void Show(int stage)
    {
        for (int i = 0; i < bulletStats.Count; i++) bulletStats[i].Shown = i == stage;
    }

    /// <summary>Leaves the hand.</summary>
    public void FlyBullet()
    {
        (mStartPos, t, takes) = (targetObj!.m_objShape.Position, 0, Flies * (NightShift.HasHitPie ? 1 : Slower));
        TargetPlayerPos = targetObj.mediator.baseView.shooter.GetPlayerTargetPos();
        Show(Math.Min(1, bulletStats.Count - 1));
        Core.Sound.Play("pie_flies");
    }

    protected override void Update()
    {
        if (t < 0 || targetObj is not { IsDead: false } target) return;
        t += Time.Delta / takes;
        float k = MathF.Min(t, 1);
        var at = Vector3.Lerp(mStartPos, TargetPlayerPos, k) + new Vector3(0, Rise * 4 * k * (1 - k) * (1 - k), 0);
        target.m_objShape.Position = at;
        if (!AttackPlayer(at, TargetPlayerPos)) return;
        t = -1;
        target.DestroyTarget();
        (target.mediator.baseView as PracticeShootView)?.ShowCream();
        Messenger.Broadcast(MsgType.HIT_PLAYER, Damage, false);
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
    }

    /// <summary>It is there, or has gone past him.</summary>
    public static bool AttackPlayer(Vector3 bullet, Vector3 player) => Vector3.Distance(bullet, player) < Near || bullet.Z < player.Z;

    public override float death(ShootResult? sr, ShootData? data)
    {
        t = -1;
        if (sr != null) NightShift.HasHitPie = true;
        Core.Sound.Play("pie_bursts");
        PlayHitEffect(Effect, Node);
        Node.Shown = false;
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
        return 0;
    }

    /// <summary>Plays an effect once where a node is, and leaves nothing of it.</summary>
    public static void PlayHitEffect(Node? skillEffect, Node effectAttach)
    {
        if (skillEffect?.Instantiate() is not { } effect) return;
        effect.Position = effectAttach.Position;
        effect.PlayEffects();
        effect.Destroy(effect.EffectLength());
    }
}
