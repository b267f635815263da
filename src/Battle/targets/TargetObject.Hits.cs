using System.Numerics;
using Engine;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// What hits do to a target.
public sealed partial class TargetObject
{
    const float Blink = .1f, BlinkTime = 1.3f;

    Tween? hiding;                                  // waits until its end was seen
    float endsAt;                                   // when that will be

    /// <summary>Hits hurt it; others only answer them.</summary>
    bool CanBeHurt => IsMonster || (viewAttribute & (int)(TargetAttribs.DeadNextRound | TargetAttribs.IsPenetrative)) != 0;

    /// <summary>It fights back, or was thrown by somebody who does: a shot costs it as much as the weapon is strong.</summary>
    bool IsMonster => targetCtrl?.TcType is ObstacleType.CSMonster or ObstacleType.CSMonsterBullet;

    /// <summary>The next hit will be its end.</summary>
    public bool HasOneLife => CanBeHurt && (m_life <= 1 || aniPlayer.Exists() && aniPlayer.IsFragile);

    /// <summary>Applies one hit of a shot, whoever made it up.</summary>
    /// <param name="data">The shot.</param>
    /// <param name="sr">The hit.</param>
    /// <param name="seqence">How many the shot has hit before.</param>
    public void MultiOnCollider(ShootData data, ShootResult sr, int seqence)
    {
        if (!IsActivated || sr.hitScore < 0) return;
        sr.sequence = seqence;
        if (CanBeHurt) HandleDamage(data, sr);
        Hearts?.OnBeingHit(m_life);
        bool isDown = CanBeHurt && m_life <= 0;
        if (Battle.CurPlayer.HasPistol && (isDown || !CanBeHurt)) ShowPoints(sr);
        if (isDown)
        {
            Die(sr, data);
            return;
        }
        Fighter?.OnAttacked(m_life);
        PlayAnimation(TargetObjAniState.hit, sr, data, CanBeHurt ? m_life : 0);
        customerRenderer.Glint();
    }

    /// <summary>Its end, by a shot or by itself.</summary>
    public void Die(ShootResult? sr, ShootData? data)
    {
        (IsDead, mShootRound) = (true, data?.round ?? round);
        float shows = PlayAnimation(TargetObjAniState.death, sr, data, 0);
        endsAt = Time.Now + shows;
        LetGo();
        if (targetCtrl?.TcType == ObstacleType.OilDrum) BoomAllTarget(0, mShootRound);
        if (shows > 0 && (CanDestroy() || IsOnCord)) HideAfter(shows, m_objShape);
        if (targetCtrl?.TcType == ObstacleType.CSObstacle) Reborn();
    }

    /// <summary>It hangs on a cord that goes with it.</summary>
    bool IsOnCord => (m_objShapeParent ?? m_objShape.Parent)?.Name.StartsWith("cord", StringComparison.Ordinal) == true;

    /// <summary>Whatever hung on it falls with it.</summary>
    void LetGo()
    {
        foreach (var other in mTargetMgr.GetRoundTargets(round)) if (other.FatherObj == this && !other.IsDead) other.FallDown();
    }

    /// <summary>Lets go of a jug, which pays when it breaks on the ground. Everybody else stays.</summary>
    public void DropDownRigibody() => (aniPlayer as DropDownTarget)?.OpenRigiAndDropDown();

    /// <summary>Falls to the ground. A jug breaks there and pays; everything else has fallen for nobody, and is soon gone.</summary>
    void FallDown()
    {
        const float Gravity = 30, Lies = 1;
        var at = m_objShape.Position;
        float low = m_objShape.GetAll<Collider>(hidden: true).Select(static c => c.Bounds.Low.Y).Append(at.Y).Min();
        float way = Physics.Ray(at, -Vector3.UnitY, Sight, out var ground, Layers.Mask("Ground")) ? MathF.Max(low - ground.Point.Y, 0) : 0;
        float seconds = MathF.Sqrt(2 * way / Gravity);
        if (aniPlayer is DropDownTarget jug) jug.LandAfter(seconds);
        else IsDead = true;
        HideAfter(seconds + Lies, m_objShape);
        m_objShape.RiseTo(at.Y - way, seconds).With(Easing.InQuad);
        LetGo();
    }

    /// <summary>Shots of a lent pistol are counted together, so each one tells by itself what it brings.</summary>
    void ShowPoints(ShootResult sr)
    {
        sr.realHitForPistol = true;
        if (sr.hitScore > 0) FloatDamageText.SetContent($"+{sr.hitScore}", GetRandomHitPos(sr.hitRealPos), Battle.transTarget);
    }

    /// <summary>A place near another one, so that several texts can be read.</summary>
    public static Vector3 GetRandomHitPos(Vector3 pos) => pos + new Vector3(Chance.Between(-2, 2), Chance.Between(0, 1), 0);

    /// <summary>A hit takes one life, however strong the weapon, and all from what bursts. Monsters feel the weapon, and most at the head.</summary>
    public void HandleDamage(ShootData data, ShootResult sr)
    {
        const float Head = 1.5f;
        if (!IsMonster) m_life = aniPlayer.Exists() && aniPlayer.IsFragile ? 0 : m_life - 1;
        else if (mMonsterType != Global.MonsterType.AttackFly)
        {
            int damage = GetAttackDamage(data);
            if (sr.hitScore == 1 && targetCtrl!.TcType == ObstacleType.CSMonster) data.hitDamage = damage = (int)MathF.Ceiling(Head * damage);
            m_life -= damage;
        }
    }

    /// <summary>What a hit costs a monster, after chance has had its say. It stays with the shot for whoever is met next.</summary>
    public int GetAttackDamage(ShootData data)
    {
        if (Chance.Between(0, 100) < Math.Clamp(CurDodge - data.hitAccuracy, 0, 100))
        {
            data.isDodge = true;
            return 0;
        }
        if (Chance.Between(0, 100) < data.hitCrit) (data.isCrit, data.hitDamage) = (true, data.hitDamage * 2);
        return data.hitDamage;
    }

    /// <summary>Nothing of it stays once its end was seen.</summary>
    public bool CanDestroy() => IsMonster ||
        (viewAttribute & (int)TargetAttribs.IsPenetrative) != 0 && targetCtrl?.TcType != ObstacleType.CSObstacle;

    /// <summary>Hides it after some seconds. Until then it stays where it fell, whatever becomes of what it hung on.</summary>
    void HideAfter(float t, Node go)
    {
        isDelayInactiving = true;
        if (go.Parent is { Name: not TargetManager.GroupName } parent)
        {
            m_objShapeParent = parent;
            go.SetParent(null);
            if (IsOnCord) parent.Shown = false;
        }
        if (m_aniEventCtrl.Exists()) m_aniEventCtrl.Stop();
        hiding = Tween.After(t, () => go.Shown = false, go);
    }

    public void Reborn() => (m_life, IsDead) = (1, false);

    public void DestroyTarget()
    {
        (m_life, IsDead) = (0, true);
        Fighter?.Go();
        mTargetMgr.RemoveTree(round, this);
        m_objShape.Shown = false;
    }

    /// <summary>Lets something blink for a moment.</summary>
    public static IEnumerator<Wait> spark(Node trans)
    {
        trans.Shown = true;
        yield return Engine.Wait.Step;
        float start = Engine.Time.Now;
        do
        {
            trans.Shown = true;
            yield return Engine.Wait.Seconds(Blink);
            trans.Shown = false;
            yield return Engine.Wait.Seconds(Blink);
        }
        while (Engine.Time.Now - start < BlinkTime);
    }
}
