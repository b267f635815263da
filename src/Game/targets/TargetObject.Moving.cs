using Engine;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// How a target comes, goes and moves, round by round.
public sealed partial class TargetObject
{
    const float AtOnce = .01f;                      // a shorter wait is none
    const float PistolDelay = .25f;                 // until a pistol's bullet is there

    readonly Dictionary<Collider, int> m_dicScoreColliders = [];        // parts of a target without a controller

    public ClipPlayer? m_aniEventCtrl, m_aniHitDeath;       // moves it through the round; plays its hits and its end
    public Tween? m_ctrlDelayCall;                  // begins its movement later
    public bool animFirstPlay = true, animPlayed;   // its movement has yet to begin; has begun
    public float animSpeedRatio = 1;
    public float originalDestroyTime;
    public bool IsWait = true;                      // begins its next round by standing idle
    public bool bWaitWhenHited;

    bool IsFriend => targetCtrl?.TcType == ObstacleType.Woman;
    bool HasPistol => mediator.CurPlayer.tempWeaponType == Constants.TemporaryWeaponType.Pistol;

    /// <summary>Begins a round: it comes, comes back or stays away, leaves its place to the next one, and begins to move.</summary>
    public void Activate()
    {
        Appear();
        if (IsDead) MakeRoom();
        if (!IsDead && prevTarObj == null) BeginToMove();
        if (IsWait) PlayAnimation(TargetObjAniState.idle, null, null, 0);
        IsWait = false;
        if (targetCtrl is { autoDestoryOnAnimEnd: true, destoryTimerEnable: false } && !IsDead) PlanToLeave();
    }

    void Appear()
    {
        if (viewAttribute == (int)TargetAttribs.ExistByRound) IsDead = true;
        else if (viewAttribute == (int)TargetAttribs.ExistAlways) IsDead = false;
        else if ((viewAttribute & (int)TargetAttribs.RebornNextRound) != 0 && (IsDead || animFirstPlay))
            (IsDead, m_life, IsWait, isDelayInactiving) = (false, m_targetData.Life, true, false);
        if (!isDelayInactiving) m_objShape.Shown = !IsDead;
    }

    /// <summary>The next one was there all the time, out of sight, or is only made now.</summary>
    void MakeRoom()
    {
        if (m_targetData.DieRule == 4) CreateChild(m_targetData.ReID, m_objShapeParent);
        if (m_targetData.DieRule != 2 || nextTarObj is not { } next) return;
        nextTarObj = next.prevTarObj = null;
        next.SetPos(next.Place, world: false);
        next.Activate();
    }

    public void Wait()
    {
        (IsWait, IsDead, m_objShape.Shown) = (true, false, true);
        PlayAnimation(TargetObjAniState.wait, null, null, 0);
    }

    // ---------------------------------------------------------------- its movement

    /// <summary>The movement that its row names, or the template's own.</summary>
    ClipState? Movement => !m_aniEventCtrl.Exists() ? null :
        m_aniEventCtrl[m_targetData.CtrlAniFileName] ?? m_aniEventCtrl[m_aniEventCtrl.Default] ?? m_aniEventCtrl.States.FirstOrDefault();

    /// <summary>Seconds that its movement lasts.</summary>
    public float GetAniLenth() => Movement?.Length ?? 0;

    void BeginToMove()
    {
        if (Movement is { } movement)
        {
            if (animFirstPlay) BeginToMove(movement);
            else
            {
                if ((viewAttribute & (int)TargetAttribs.RebornNextRound) != 0) EngineAnimUtility.ResetPlay(m_aniEventCtrl, movement.Name);
                m_ctrlDelayCall?.Resume();
                if (animPlayed) SetSpeed(animSpeedRatio);
            }
            animFirstPlay = false;
        }
        if (IsFriend && aniPlayer.Exists() && aniPlayer.IsAnimPause()) aniPlayer.PauseAnimation(animSpeedRatio);
    }

    void BeginToMove(ClipState movement)
    {
        EngineAnimUtility.ResetPlay(m_aniEventCtrl, movement.Name);
        if (m_targetData.CtrlAniFileName == "") movement.Time = m_targetData.ID * .37f % 1 * movement.Length;       // they don't march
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
            SetSpeed(animSpeedRatio);
        }
    }

    void SetSpeed(float ratio)
    {
        if (Movement is { } movement) movement.Speed = m_targetData.CtrlAniSpeed * ratio;
    }

    /// <summary>Slows it down or hurries it.</summary>
    public void ChangeAnimationSpeed(float ratio)
    {
        animSpeedRatio = ratio;
        if (animPlayed) SetSpeed(ratio);
        if (IsFriend && aniPlayer.Exists()) aniPlayer.PauseAnimation(ratio);
    }

    public void StopAnimation()
    {
        if (aniPlayer.Exists() && aniPlayer.StopAnimation()) return;
        if (m_aniHitDeath.Exists()) m_aniHitDeath.Stop();
        if (m_aniEventCtrl.Exists()) m_aniEventCtrl.Stop();
    }

    /// <summary>Holds it until its next round, or until somebody sets its speed.</summary>
    public void PauseAnimation()
    {
        if (aniPlayer.Exists() && aniPlayer.PauseAnimation()) return;
        if (m_aniEventCtrl.Exists()) m_aniEventCtrl.Pause();
        m_ctrlDelayCall?.Pause();
    }

    /// <summary>Holds it with 0, lets it go on with 1.</summary>
    public void SetAniPauseOrStart(float pauseFacto)
    {
        if (animPlayed) SetSpeed(animSpeedRatio * pauseFacto);
        HoldStart(pauseFacto == 0);
    }

    public void PauseDelayTarget(bool isPause)
    {
        HoldStart(isPause);
        if (targetCtrl != null) targetCtrl.destoryTimerEnable = !isPause;
    }

    void HoldStart(bool isHeld)
    {
        if (isHeld) m_ctrlDelayCall?.Pause();
        else m_ctrlDelayCall?.Resume();
    }

    /// <summary>Plays what it was asked for, by its own manner or by the clip of that name; tells for how many seconds.</summary>
    public float PlayAnimation(TargetObjAniState anim, ShootResult? sr, ShootData? data, int life)
    {
        if (aniPlayer.Exists()) return aniPlayer.PlayAnimation(anim, sr, data, life);
        if (!m_aniHitDeath.Exists()) return 0;
        bool isLate = HasPistol;
        float length = 0;
        if (isLate) Game.DelayedCall(() => EngineAnimUtility.SafePlay(m_aniHitDeath, anim.ToString()), PistolDelay);
        else length = EngineAnimUtility.SafePlay(m_aniHitDeath, anim.ToString());
        if (anim == TargetObjAniState.hit && bWaitWhenHited) IsWait = true;
        return length;
    }

    // ---------------------------------------------------------------- leaving

    /// <summary>It leaves when its movement is over. Who waits for a place doesn't count yet.</summary>
    void PlanToLeave()
    {
        originalDestroyTime = m_targetData.CtrlAniStartDelay + GetAniLenth() / (m_targetData.CtrlAniSpeed * animSpeedRatio);
        targetCtrl!.DestoryDelay(originalDestroyTime, Leave);
        targetCtrl.destoryTimerEnable = prevTarObj == null;
    }

    void Leave()
    {
        if (IsDead) targetCtrl!.OnAutoDestory = null;       // the battle knows already
        IsDead = true;
        Activate();
    }

    public void ChangeDestoryDelay() => targetCtrl?.OnSpeedChanged(animSpeedRatio, originalDestroyTime, m_targetData.CtrlAniStartDelay);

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

    // ---------------------------------------------------------------- others that it brings

    /// <summary>Makes a target that takes this one's place.</summary>
    public void CreateChild(int targetID, Node? parentTrans)
    {
        if (mTargetMgr.Spawn(targetID, FatherObj, parentTrans, mShootRound) is { } child) child.m_objShape.Shown = true;
    }
}
