using System.Numerics;
using Engine;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// How a target comes, goes and moves, round by round.
public sealed partial class TargetObject
{
    const float AtOnce = .01f;                      // a shorter wait is none
    const float PistolDelay = .25f;                 // until a pistol's bullet is there
    const float Shrinks = .3f;
    const float Far = 8;                            // from where it stands: nobody sees it go

    readonly Dictionary<Collider, int> m_dicScoreColliders = [];        // parts of a target without a controller

    public ClipPlayer? m_aniEventCtrl, m_aniHitDeath;       // moves it through the round; plays its hits and its end
    public Tween? m_ctrlDelayCall;                  // begins its movement later
    public bool animFirstPlay = true, animPlayed;   // its movement has yet to begin; has begun
    public float animSpeedRatio = 1;
    public float originalDestroyTime;
    public bool IsWait = true;                      // begins its next round by standing idle
    public bool bWaitWhenHited;
    bool isHeld, isBusy;
    float plannedRatio;                             // speed that its time was planned for

    /// <summary>Begins a round: it comes, comes back or stays away, leaves its place to the next one, and begins to move.</summary>
    public void Activate()
    {
        Appear();
        if (IsDead)
        {
            MakeRoom();
            return;
        }
        Fighter?.Come();
        if (!IsAway) BeginToMove();
        if (IsWait) PlayAnimation(TargetObjAniState.idle, null, null, 0);
        IsWait = false;
        SetAniPauseOrStart(1);
        if (targetCtrl is { IsLeaving: false } && (targetCtrl.autoDestoryOnAnimEnd || m_targetData.LeavesAfter > 0)) PlanToLeave();
    }

    /// <summary>Grows out of nothing after some seconds.</summary>
    public void PopUp(float after)
    {
        const float seconds = .3f;
        m_objShape.LocalScale = new(.001f);
        Tween.After(after, () => m_objShape.ScaleTo(m_targetData.Scale, seconds).With(Easing.OutBack), m_objShape);
    }

    /// <summary>It stands there already when its round begins.</summary>
    public bool HasCome { get; set; }

    /// <summary>Its movement has carried all of it away.</summary>
    public bool HasLeft => m_aniEventCtrl.Exists() && m_aniEventCtrl.Node is var way && way != m_objShape && way.LocalPosition.Length() > Far;

    /// <summary>Stands in for what looks like it and has stood here, and goes from that pose to where its own movement will begin.</summary>
    public void Replace(TargetObject before)
    {
        const float seconds = .5f;
        (HasCome, before.m_objShape.Shown, m_objShape.Shown) = (true, false, true);
        if (!m_aniEventCtrl.Exists() || Movement is not { } movement) return;
        EngineAnimUtility.ResetPlay(m_aniEventCtrl, movement.Name);
        var own = new List<(Node, Vector3, Quaternion, Vector3)>();
        TakePose(m_aniEventCtrl.Node, before.m_aniEventCtrl!.Node);
        m_aniEventCtrl.Stop();
        (movement.Time, movement.Speed) = (BeginsAt(movement), 0);
        m_aniEventCtrl.Play(movement.Name, seconds);
        foreach (var (part, at, turn, size) in own) (part.LocalPosition, part.LocalRotation, part.LocalScale) = (at, turn, size);

        void TakePose(Node part, Node like)
        {
            own.Add((part, part.LocalPosition, part.LocalRotation, part.LocalScale));
            (part.LocalPosition, part.LocalRotation, part.LocalScale) = (like.LocalPosition, like.LocalRotation, like.LocalScale);
            foreach (var child in part.Children)
                if (child.Get<TargetData>() == null && like.Find(child.Name) is { } same) TakePose(child, same);
        }
    }

    /// <summary>Shrinks to nothing.</summary>
    public void PopDown() => m_objShape.ScaleTo(.001f, Shrinks).With(Easing.InBack).Then(() => m_objShape.Shown = false);

    void Appear()
    {
        if (viewAttribute == (int)TargetAttribs.ExistByRound) IsDead = true;
        else if (viewAttribute == (int)TargetAttribs.ExistAlways) IsDead = false;
        else if ((viewAttribute & (int)TargetAttribs.RebornNextRound) != 0 && (IsDead || animFirstPlay)) Revive();
        if (!isDelayInactiving) m_objShape.Shown = !IsDead || IsEnding;
    }

    /// <summary>It still falls while the next round begins. Whoever has an heir makes room at once.</summary>
    bool IsEnding => Time.Now < endsAt && nextTarObj == null && !HasHeir;

    void Revive()
    {
        hiding?.Cancel();
        targetCtrl?.Stay();
        if (isDelayInactiving && m_objShapeParent.Exists())
        {
            m_objShape.SetParent(m_objShapeParent);
            TakePlace();
        }
        (IsDead, m_life, IsWait, isDelayInactiving) = (false, m_targetData.Life, true, false);
    }

    public void Wait()
    {
        (IsWait, IsDead, m_objShape.Shown) = (true, false, true);
        PlayAnimation(TargetObjAniState.wait, null, null, 0);
    }

    // ---------------------------------------------------------------- its movement

    const string Rest = "rest";         // the movement of those who stay where they were put

    /// <summary>The movement that its row names, or the template's own.</summary>
    ClipState? Movement => !m_aniEventCtrl.Exists() ? null :
        m_aniEventCtrl[m_targetData.CtrlAniFileName] ?? m_aniEventCtrl[m_aniEventCtrl.Default] ?? m_aniEventCtrl.States.FirstOrDefault();

    /// <summary>How far its movement has come, 0 to 1, once and again if it repeats itself; none once it has ended, or if it rests.</summary>
    public float? Progress
    {
        get
        {
            if (!animPlayed || m_targetData.CtrlAniSpeed <= 0 || m_targetData.CtrlAniFileName == Rest || Movement is not { Length: > 0, IsPlaying: true } movement) return null;
            float way = movement.Time / movement.Length;
            return movement.Wrap == Wrap.Loop ? way % 1 : MathF.Min(way, 1);
        }
    }

    /// <summary>Seconds that its movement lasts.</summary>
    public float GetAniLenth() => Movement?.Length ?? 0;

    void BeginToMove()
    {
        if (Movement is { } movement)
        {
            if (animFirstPlay) BeginToMove(movement);
            else if ((viewAttribute & (int)TargetAttribs.RebornNextRound) != 0) EngineAnimUtility.ResetPlay(m_aniEventCtrl, movement.Name);
            animFirstPlay = false;
        }
    }

    /// <summary>Those of one kind that move by themselves don't march.</summary>
    float BeginsAt(ClipState movement)
    {
        bool isOwn = m_targetData.CtrlAniFileName == "" && movement.Wrap == Wrap.Loop;
        return isOwn && movement.Clip.Begin == 0 ? m_targetData.ID * .37f % 1 * movement.Length : movement.Clip.Begin;
    }

    void BeginToMove(ClipState movement)
    {
        EngineAnimUtility.ResetPlay(m_aniEventCtrl, movement.Name);
        movement.Time = BeginsAt(movement);
        float delay = m_targetData.CtrlAniStartDelay;
        if (MathF.Abs(delay) < AtOnce) Go();
        else
        {
            movement.Speed = 0;
            m_ctrlDelayCall = Tween.After(delay, Go, m_objShape);
        }

        void Go()
        {
            (m_ctrlDelayCall, animPlayed) = (null, true);
            SetSpeed();
        }
    }

    void SetSpeed()
    {
        if (animPlayed && Movement is { } movement) movement.Speed = isHeld || isBusy ? 0 : m_targetData.CtrlAniSpeed * animSpeedRatio;
    }

    /// <summary>Somebody on her way stands still while she cheers, or her feet would slide.</summary>
    public void StandStill(bool isNow)
    {
        if (isBusy == isNow) return;
        isBusy = isNow;
        SetSpeed();
    }

    /// <summary>Slows it down or hurries it. It leaves when its movement is over, all the same.</summary>
    public void ChangeAnimationSpeed(float ratio)
    {
        animSpeedRatio = ratio;
        SetSpeed();
        ChangeDestoryDelay();
        if (!isHeld && aniPlayer.Exists()) aniPlayer.PauseAnimation(ratio);
    }

    public void StopAnimation()
    {
        if (aniPlayer.Exists() && aniPlayer.StopAnimation()) return;
        if (m_aniHitDeath.Exists()) m_aniHitDeath.Stop();
        if (m_aniEventCtrl.Exists()) m_aniEventCtrl.Stop();
    }

    /// <summary>Blinks, so that it is found.</summary>
    public void PlayFlashAni() => customerRenderer.PlayFlashAni();

    /// <summary>Holds it while a shot flies.</summary>
    public void PauseAnimation()
    {
        if (!aniPlayer.Exists() || !aniPlayer.PauseAnimation()) Hold(true);
    }

    /// <summary>Holds it with 0, lets go on with 1 whatever was held. Whoever waits for a place has no time yet.</summary>
    public void SetAniPauseOrStart(float pauseFacto)
    {
        Hold(pauseFacto == 0 || IsAway);
        if (aniPlayer.Exists() && aniPlayer.IsAnimPause() != isHeld) aniPlayer.PauseAnimation(isHeld ? 0 : animSpeedRatio * pauseFacto);
    }

    void Hold(bool isNow)
    {
        isHeld = isNow;
        SetSpeed();
        PauseDelayTarget(isNow);
    }

    /// <summary>Holds the time until it begins to move, and until it leaves.</summary>
    public void PauseDelayTarget(bool isPause)
    {
        if (isPause) m_ctrlDelayCall?.Pause();
        else m_ctrlDelayCall?.Resume();
        if (targetCtrl != null) targetCtrl.destoryTimerEnable = !isPause;
    }

    /// <summary>After a shot, in rounds that don't begin anew with each: what it held goes on, and the dead leave their places.</summary>
    public void GoOn()
    {
        if (IsDead) MakeRoom();
        else SetAniPauseOrStart(1);
    }

    /// <summary>Plays what it was asked for, by its own manner or by the clip of that name; tells for how many seconds.</summary>
    public float PlayAnimation(TargetObjAniState anim, ShootResult? sr, ShootData? data, int life)
    {
        if (anim == TargetObjAniState.hit) roleHaemalStrandCtrl?.OnBeingHit(m_life);
        if (aniPlayer.Exists()) return aniPlayer.PlayAnimation(anim, sr, data, life);
        if (!m_aniHitDeath.Exists()) return 0;
        bool isLate = Battle.CurPlayer.HasPistol;
        float length = 0;
        if (isLate) Game.DelayedCall(() => EngineAnimUtility.SafePlay(m_aniHitDeath, anim.ToString()), PistolDelay);
        else length = EngineAnimUtility.SafePlay(m_aniHitDeath, anim.ToString());
        if (anim == TargetObjAniState.hit && bWaitWhenHited) IsWait = true;
        return length;
    }

    // ---------------------------------------------------------------- leaving

    /// <summary>It leaves after the seconds that its row gives it, or else when its movement is over, if that has an end.</summary>
    void PlanToLeave()
    {
        float speed = m_targetData.CtrlAniSpeed * animSpeedRatio, wait = m_targetData.CtrlAniStartDelay, given = m_targetData.LeavesAfter;
        if (speed <= 0) return;
        (originalDestroyTime, plannedRatio) = (wait + (given > 0 ? (given - wait) / animSpeedRatio : GetAniLenth() / speed), animSpeedRatio);
        targetCtrl!.DestoryDelay(originalDestroyTime, Leave);
        PauseDelayTarget(isHeld);
    }

    void Leave()
    {
        if (IsDead) targetCtrl!.OnAutoDestory = null;       // the battle knows already
        else if (m_targetData.LeavesAfter > 0)              // it may stand in the middle of the view
        {
            endsAt = Time.Now + Shrinks;
            PopDown();
        }
        IsDead = true;
        Activate();
    }

    /// <summary>Fits the time that is left to its speed.</summary>
    public void ChangeDestoryDelay()
    {
        if (targetCtrl is not { IsLeaving: true } || animSpeedRatio <= 0) return;
        float wait = m_targetData.CtrlAniStartDelay, change = animSpeedRatio / plannedRatio;
        targetCtrl.OnSpeedChanged(change, originalDestroyTime, wait);
        (originalDestroyTime, plannedRatio) = (wait + (originalDestroyTime - wait) / change, animSpeedRatio);
    }

    // ---------------------------------------------------------------- its parts

    /// <summary>Lets shots hit it or pass it. The dead stay as they are, and the friend can't be passed.</summary>
    public void ActivateCollider(bool enable)
    {
        if (IsDead || enable && !IsActivated) return;
        if (targetCtrl == null) foreach (var collider in m_dicScoreColliders.Keys) collider.On = enable;
        else if (enable || targetCtrl.TcType is not (ObstacleType.Woman or ObstacleType.CSMonster))
            targetCtrl.ActiveCollider(enable);
    }

    public bool FindCollider(Collider? collider)
    {
        if (collider == null) return false;
        if (targetCtrl == null) return m_dicScoreColliders.ContainsKey(collider);
        foreach (var part in targetCtrl.colliders) if (part.collider == collider) return true;
        return false;
    }

    public int getScoreIndex(Collider? collider) =>
        collider != null && m_dicScoreColliders.TryGetValue(collider, out int index) ? index : -1;
}
