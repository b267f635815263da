using System.Numerics;
using Engine;
using QVCore;
using vettle.UI;

/// <summary>
/// Leads somebody of the night shift: through a door, along his way, and to a place from which he fights. Without a room he stays where he
/// was put.
/// </summary>
public sealed class EnemyController : Component, IFighter
{
    const float minDistance = 4, Close = 1;     // at which a point of his way counts as reached, and the place to fight from
    const float Passes = 2, Knocks = .2f;       // seconds that he needs a door, and after which he tries one that is falling shut again
    const float LooksAfter = 3, Moves = .5f;    // who hasn't moved so far in so many seconds is stuck, and goes on to the next point

    public Global.MonsterType monsterType;
    public MonsterAnimController? animator;     // none: he has a mind of his own
    public Node? hpBarPos;                      // over his head
    public float Roused = 1;                    // so much quicker from his first hit on
    public string RousedSound = "";

    public NavAgent? navMeshAgent => field ??= Get<NavAgent>();

    HpManager? hpManger;
    TargetObject? targetObj;
    EnemyPathfinding? mPath;
    int index, attackPointIndex = -1, round;
    bool isPathFinding, isAttackPathfinding, isInit;
    float lookedAt;
    Vector3 lookedFrom;

    /// <summary>He goes to where he fights from, or is there.</summary>
    public bool IsNear => attackPointIndex >= 0;
    public bool IsThere => IsNear && !isAttackPathfinding;
    public bool IsAlive => targetObj is { IsDead: false };

    /// <summary>Where his way begins, and what doesn't walk stays.</summary>
    public Vector3? Place => mPath?.Node.Position;

    EnemyCtrl? Soldier => targetObj?.aniPlayer as EnemyCtrl;

    /// <summary>What he does when he is there, and what hangs over him as long as he may go off.</summary>
    public SkillController? Skill { get; private set; }
    public BlastingPromptCtrl? Warning { get; private set; }

    Global.MonsterType IFighter.monsterType => monsterType;

    void IFighter.Join(TargetObject target)
    {
        Skill = Get<SkillController>();
        if (Skill != null) Skill.mMonster = target;
    }

    void IFighter.Come()
    {
        if (monsterType is Global.MonsterType.Box or Global.MonsterType.Blast) BoxActive();
        else MonsterActive();
    }

    void IFighter.Go()
    {
        OnDie();
        Warning?.OnExplode();
    }

    /// <summary>Chooses his way through the current room. False when there is none for him.</summary>
    public bool Init(TargetObject targetObject, int round)
    {
        (targetObj, this.round) = (targetObject, round);
        int key = targetObject.m_targetData.monsterPathType;
        if (BattleRoomManager.Instance.roomInfo is not { } room || room.GetPaths(key) is not { Count: > 0 } paths)
        {
            Log.Error($"EnemyController InitPathInfo pathNum is not exist:{key}");
            return false;
        }
        mPath = paths[Chance.Below(paths.Count)];
        if (navMeshAgent == null) room.RemoveBoxPath(key, mPath);
        else if (mPath.roomDoor is { } door)
            BattleRoomManager.Instance.GetCurRoomData()?.HoldOpen(round, door.Node.Id, targetObject.m_targetData.CtrlAniStartDelay + Passes);
        if (navMeshAgent != null) navMeshAgent.speed = (animator?.Pace ?? navMeshAgent.speed) * targetObject.m_targetData.Scale;
        return true;
    }

    /// <summary>A crate stands at the beginning of its way. Over whatever goes off among the others hangs a sign.</summary>
    public void BoxActive()
    {
        if (mPath != null && !isInit) targetObj!.SetPos(mPath.Node.Position, world: true);
        isInit = true;
        if (monsterType is not (Global.MonsterType.Blast or Global.MonsterType.Hornet or Global.MonsterType.N2) || targetObj is not { } target || Warning != null) return;
        Warning = Resources.Load<Node>("UnPack/BlastingPrompt")?.Instantiate().Get<BlastingPromptCtrl>();
        Warning?.OnInit(hpBarPos ?? target.m_objShape);
    }

    /// <summary>His wave has begun. He sets out when it is his turn.</summary>
    public void MonsterActive()
    {
        if (navMeshAgent == null) BoxActive();              // a hive doesn't walk
        if (isInit || mPath == null) return;
        isInit = true;
        targetObj!.m_objShape.Shown = false;
        Later(targetObj.m_targetData.CtrlAniStartDelay, SetOut);
    }

    void SetOut()
    {
        if (!IsAlive) return;
        if (mPath!.roomDoor is { IsShutting: true })
        {
            Later(Knocks, SetOut);
            return;
        }
        targetObj!.SetPos(mPath.Node.Position, world: true);
        targetObj.m_objShape.Shown = true;
        mPath.roomDoor?.OnOpenTheDoor(round);
        mPath.roomDoor?.KeepOpen(Passes);
        (index, isPathFinding) = (0, mPath.waypoints.Count > 0);
        if (isPathFinding) WalkTo(mPath.waypoints[0].Position);
        else GoToFight();
        navMeshAgent?.Begin(navMeshAgent.destination);
        targetObj.FatherObj?.SkillCtrl?.BossEmploySoldier();
    }

    void WalkTo(Vector3 endPos)
    {
        if (navMeshAgent == null) return;
        navMeshAgent.destination = endPos;
        (lookedAt, lookedFrom) = (Time.Real, Node.Position);
        animator?.PlayMove();
        Soldier?.SetNextPathPoint();
    }

    /// <summary>Goes to another place to fight from.</summary>
    public void GoToFight()
    {
        if (mPath is not { attackPoints.Count: > 0 } path) return;
        attackPointIndex = path.RandomNextPoint(this, attackPointIndex);
        isAttackPathfinding = true;
        WalkTo(path.attackPoints[attackPointIndex].Position);
    }

    protected override void Update()
    {
        if (!IsAlive || !(isPathFinding || isAttackPathfinding) || navMeshAgent is not { Distance: var far } || far > (isAttackPathfinding ? Close : minDistance) && !IsStuck()) return;
        if (isPathFinding && ++index < mPath!.waypoints.Count)
        {
            WalkTo(mPath.waypoints[index].Position);
            return;
        }
        if (!isAttackPathfinding && mPath!.attackPoints.Count > 0)
        {
            isPathFinding = false;              // he walks on without a stop
            GoToFight();
            return;
        }
        bool isThere = isAttackPathfinding;
        StopPathfinding();
        if (isThere) Soldier?.EnterAttack();
    }

    bool IsStuck()
    {
        if (Time.Real - lookedAt <= LooksAfter) return false;
        bool isStuck = Vector3.Distance(Node.Position, lookedFrom) < Moves;
        (lookedAt, lookedFrom) = (Time.Real, Node.Position);
        return isStuck;
    }

    /// <summary>A hit stops him for a moment, and whatever he was about to do.</summary>
    public void Stagger(string clip)
    {
        if (!IsAlive || navMeshAgent is not { } agent || animator == null) return;
        float lasts = animator.PlayHit(clip);
        if (lasts == 0) return;
        Skill?.DestroyAll();
        agent.isStopped = true;
        Later(lasts, () => ResumePathfinding(play: true, speed: 0));
    }

    /// <summary>He walks on from where something has stopped him, at another speed unless that is 0.</summary>
    public void ResumePathfinding(bool play, float speed)
    {
        if (!IsAlive || !isPathFinding && !isAttackPathfinding) return;
        ResetMoveSpeed(speed);
        navMeshAgent?.isStopped = false;
        if (play) animator?.PlayMove();
    }

    /// <summary>Turns a little towards the player.</summary>
    public void FaceToPlayer() => navMeshAgent?.Face(targetObj!.mediator.baseView.shooter.GetPlayerTargetPos());

    /// <summary>He stays here.</summary>
    public void StopPathfinding()
    {
        isPathFinding = isAttackPathfinding = false;
        if (navMeshAgent != null) navMeshAgent.isStopped = true;
        animator?.PlayIdle();
    }

    void Rouse()
    {
        if (Roused == 1 || navMeshAgent is not { } agent) return;
        ResetMoveSpeed(agent.speed * Roused);
        Core.Sound.Play(RousedSound);
    }

    /// <summary>He goes at another speed from now on, and his feet with him.</summary>
    public void ResetMoveSpeed(float speed)
    {
        if (speed <= 0 || navMeshAgent is not { } agent || animator == null) return;
        animator.Hurry *= speed / agent.speed;
        agent.speed = speed;
        if (agent.IsMoving) animator.PlayMove();
    }

    /// <summary>From his first hit on, one sees what is left of him.</summary>
    public void OnAttacked(int life)
    {
        if (hpBarPos == null || !IsAlive) return;
        if (!hpManger.Exists())
        {
            hpManger = Resources.Load<Node>("UnPack/HpSlider")?.Instantiate().Get<HpManager>();
            hpManger?.Init(targetObj!, hpBarPos);
            Rouse();
        }
        hpManger?.OnAttacked(life);
    }

    public void OnDie()
    {
        Node.GetBelow<Footing>()?.LetGo();
        hpManger?.OnDie();
        isPathFinding = isAttackPathfinding = false;
        if (navMeshAgent != null) navMeshAgent.isStopped = true;
    }
}
