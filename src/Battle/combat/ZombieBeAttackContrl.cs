using System.Numerics;
using Engine;
using QVCore;

/// <summary>Marks a collider with the part of the body that it is.</summary>
public sealed class ColliderInfo : Component
{
    public ZombieBeAttackContrl.ColliderTag mCollider;
}

/// <summary>A walker, and their boss: arms and legs come off one by one, and he groans as long as he can.</summary>
public sealed class ZombieBeAttackContrl : BeAttackController
{
    public enum ColliderTag { Head, ArmLeft, ArmRight, Chest, LegLeft, LegRight, Max }

    const float displayTime = .8f, timeLimit = 5;
    const float Away = 7, Up = 9, Spin = 6;

    public string[] mAudioClips = [];           // one of them each time
    public string DeathSound = "";
    public Node? Hat;                           // flies when the head is hit

    readonly int[] hitsOn = new int[(int)ColliderTag.Max];
    float timer;

    /// <summary>Hits that a limb takes.</summary>
    int AttackLimit => targetObj?.mMonsterType == Global.MonsterType.ZombieBoss ? 4 : 1;

    protected override void Started() => timer = Chance.Between(0, timeLimit + 3);

    protected override void Update()
    {
        if ((timer += Time.Delta) < timeLimit) return;
        timer = 0;
        if (mAudioClips.Length > 0 && targetObj is { IsDead: false }) Core.Sound.Play(mAudioClips[Chance.Below(mAudioClips.Length)], volume: .6f);
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Answer(sr);
        if (StaticAtkCount(sr)) targetObj?.EnemyCtrl?.Stagger(sr!.hitScore == 1 ? "Hit_2" : "Hit_1");
        return 0;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        Answer(sr);
        StaticAtkCount(sr);
        if (!End(sr, data)) return displayTime;
        var target = targetObj!;
        if (sr?.hitScore == 1) (target.mediator.baseView as PracticeShootView)?.OnHeadShot();
        if (DeathSound != "") Core.Sound.Play(DeathSound);
        target.EnemyCtrl?.animator?.PlayDeath();
        return displayTime;
    }

    /// <summary>Counts a hit. True when it takes something off.</summary>
    bool StaticAtkCount(ShootResult? sr)
    {
        if (sr?.hitCollider?.Node is not { } zone || zone.Get<ColliderInfo>() is not { } part) return false;
        int hits = ++hitsOn[(int)part.mCollider];
        var limb = part.mCollider switch
        {
            ColliderTag.Head => hits == 1 ? Hat : null,
            ColliderTag.Chest => null,
            _ => hits >= AttackLimit ? zone.Parent : null,
        };
        if (limb == null) return false;
        if (limb == Hat) BareHead(limb);
        AttackedDropDown(limb, sr.hitNormal);
        return true;
    }

    /// <summary>What floats over his hat comes down to his head.</summary>
    void BareHead(Node hat)
    {
        if (targetObj?.EnemyCtrl?.hpBarPos is not { } bar || Get<Mesh>() is not { Data.Parts: var parts } || Array.Find(parts, p => p.Name == hat.Name) is not { Parent: >= 0 } part) return;
        bar.LocalPosition -= Vector3.UnitY * (part.At.Y + part.High.Y - parts[part.Parent].High.Y);
    }

    void AttackedDropDown(Node limb, Vector3 way) =>
        Get<LooseParts>()?.Drop(limb, way * Away + Vector3.UnitY * Up, new(Spin, Chance.Between(-Spin, Spin), Spin / 2));
}
