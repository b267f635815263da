using System.Numerics;
using Engine;

/// <summary>Holds a few states, of which one at a time is at work.</summary>
public sealed class FSMManager(int stateCount)
{
    readonly FSMStateBase[] allState = new FSMStateBase[stateCount];

    public int curStateCount { get; private set; } = -1;
    public int curStateIndex { get; private set; } = -1;

    /// <summary>Adds a state; false when there is no room for it.</summary>
    public bool AddState(FSMStateBase state)
    {
        if (curStateCount + 1 >= allState.Length) return false;
        allState[++curStateCount] = state;
        return true;
    }

    /// <summary>Leaves the current state, be it the same one, and enters another.</summary>
    public void ChangeState(int index, Action? callBack)
    {
        if (curStateIndex >= 0) allState[curStateIndex].OnExit();
        curStateIndex = index;
        allState[index].OnEnter(callBack);
    }

    public void OnStay()
    {
        if (curStateIndex >= 0) allState[curStateIndex].OnStay();
    }
}

/// <summary>A state of the nutcracker. It may call back when its movement has been seen.</summary>
public abstract class FSMStateBase(Machine mAnimator, EnemyCtrl enemyCtrl)
{
    protected readonly Machine mAnimator = mAnimator;
    protected readonly EnemyCtrl enemyCtrl = enemyCtrl;
    protected float time, length;
    Action? OnPlayComplete;

    /// <summary>The movement that belongs to it.</summary>
    protected abstract string Shows { get; }

    public virtual void OnEnter(Action? callBack) => (OnPlayComplete, time, length) = (callBack, 0, mAnimator.Data?.DurationOf(Shows) ?? 0);

    public virtual void OnStay()
    {
        if (OnPlayComplete is not { } done || (time += Time.Delta) < length) return;
        OnPlayComplete = null;
        done();
    }

    public virtual void OnExit() => (OnPlayComplete, time) = (null, 0);
}

/// <summary>Marches, quicker than on parade.</summary>
public sealed class EnemyMove(Machine animator, EnemyCtrl enemy) : FSMStateBase(animator, enemy)
{
    public const float Hurry = 1.6f;

    protected override string Shows => "March";

    public override void OnEnter(Action? callBack)
    {
        base.OnEnter(callBack);
        mAnimator.Set("StateIndex", 0);
        mAnimator.Speed = Hurry;
    }

    public override void OnExit()
    {
        base.OnExit();
        mAnimator.Speed = 1;
    }
}

/// <summary>Shoots as often as he should, and then says so.</summary>
public sealed class EnemyAttack(Machine animator, EnemyCtrl enemy) : FSMStateBase(animator, enemy)
{
    int repeatIndex;

    protected override string Shows => "Shoot";

    public override void OnEnter(Action? callBack)
    {
        base.OnEnter(callBack);
        repeatIndex = 0;
        Shoot();
    }

    void Shoot()
    {
        (time, repeatIndex) = (0, repeatIndex + 1);
        mAnimator.Set("StateIndex", 1);
        mAnimator.Trigger("Attack");
    }

    public override void OnStay()
    {
        time += Time.Delta;
        if (repeatIndex < enemyCtrl.repeatCount)
        {
            if (time >= length) Shoot();
        }
        else if (time >= length + enemyCtrl.attackInterval) enemyCtrl.OnShotOver();
    }

    public override void OnExit()
    {
        base.OnExit();
        mAnimator.ClearTrigger("Attack");
    }
}

/// <summary>Ducks, or hops closer.</summary>
public sealed class EnemyAction(Machine animator, EnemyCtrl enemy) : FSMStateBase(animator, enemy)
{
    const float Speed = 10, Leaps = .24f, Lands = .6f;         // units a second in the air, and when that is
    const int Duck = 11, Hop = 12;

    bool Hops => enemyCtrl.actionState == EnemyCtrl.ActionState.ActionJump;

    protected override string Shows => Hops ? "Hop" : "Duck";

    public override void OnEnter(Action? callBack)
    {
        base.OnEnter(callBack);
        if (enemyCtrl.actionState == EnemyCtrl.ActionState.None) Log.Error("exist error state");
        else mAnimator.Set("StateIndex", Hops ? Hop : Duck);
    }

    public override void OnStay()
    {
        if (Hops && time is > Leaps and < Lands) enemyCtrl.Place.Position -= enemyCtrl.Place.Forward with { Y = 0 } * (Speed * Time.Delta);
        if (mAnimator.State == Shows) mAnimator.Set("StateIndex", 1);       // once is enough
        base.OnStay();
    }
}

public sealed class EnemyDie(Machine animator, EnemyCtrl enemy) : FSMStateBase(animator, enemy)
{
    protected override string Shows => enemyCtrl.dieState == EnemyCtrl.HitPos.HitBody ? "FallBack" : "FallFront";

    public override void OnEnter(Action? callBack)
    {
        base.OnEnter(callBack);
        mAnimator.Set("StateIndex", enemyCtrl.dieState == EnemyCtrl.HitPos.HitBody ? 14 : 13);
    }
}

public sealed class EnemyInterimState(Machine animator, EnemyCtrl enemy) : FSMStateBase(animator, enemy)
{
    protected override string Shows => "Wait";
}
