using System.Numerics;
using Engine;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// What a battle asks and wants of its targets. A round that doesn't exist is an empty one.
public sealed partial class TargetManager
{
    readonly List<TargetObject> gone = [];

    List<TargetObject> Of(int round) => roundTargets.GetValueOrDefault(round) ?? none;
    static readonly List<TargetObject> none = [];

    // ---------------------------------------------------------------- a round begins and ends

    /// <summary>Lets all targets of a round come, and of those that show themselves alone the next one.</summary>
    public void showRoundTarget(int round)
    {
        var all = Of(round);
        for (int i = 0, count = all.Count; i < count; i++)          // some of them bring new ones
        {
            all[i].Activate();
            if (all[i].IsReplaced) gone.Add(all[i]);
        }
        foreach (var target in gone) RemoveTree(round, target);
        gone.Clear();
        if (roundRandomTargets.GetValueOrDefault(round) is not { } alone || !alone.Exists(static t => !t.IsDead)) return;
        do mCurRandomIdx = (mCurRandomIdx + 1) % alone.Count;
        while (alone[mCurRandomIdx].IsDead);
        for (int i = 0; i < alone.Count; i++) if (i != mCurRandomIdx && !alone[i].IsDead) alone[i].Wait();
    }

    /// <summary>Lets what only carries the targets of the first round stand there before they come.</summary>
    public void ShowPlace()
    {
        foreach (var target in Of(0))
        {
            if (target.isRealTarget) continue;
            target.Activate();
            target.HasCome = true;
        }
    }

    /// <summary>Lets the targets of a round come up one after the other, from the left to the right, and those of one machine together. What stands there already stays.</summary>
    public void PopUp(int round)
    {
        const float wide = 60, sweep = .5f;
        foreach (var target in Of(round))
        {
            if (target is not { IsDead: false, IsWaiting: false, HasCome: false, FatherObj: null or { HasCome: true } }) continue;
            var first = target;
            while (first.FatherObj is { } father) first = father;
            target.PopUp(Math.Clamp(first.getWorldPos().X / wide + .5f, 0, 1) * sweep);
        }
    }

    /// <summary>Takes away what has only carried the targets of a round that is over. What stands in the next one, too, makes itself ready for that.</summary>
    public void PopDown(int round)
    {
        foreach (var target in Of(round))
        {
            if (target is not { isRealTarget: false, targetCtrl: null, FatherObj: null }) continue;
            if (!target.HasLeft && Like(target, round + 1) is { } next) next.Replace(target);
            else target.PopDown();
        }
    }

    /// <summary>What stands at the same place in another round, whoever it carries there.</summary>
    TargetObject? Like(TargetObject target, int round)
    {
        static (string, float, float, float, float) Looks(TargetObject t) => t.m_targetData is var row
            ? (row.ResourceName, row.PosX, row.PosY, row.PosZ, row.Scale) : default;
        return Of(round).Find(t => t.FatherObj == null && Looks(t) == Looks(target));
    }

    /// <summary>After a shot, in rounds that don't begin anew with each: what it has held goes on, and who fell is followed.</summary>
    public void GoOn(int round)
    {
        var all = Of(round);
        for (int i = 0, count = all.Count; i < count; i++) all[i].GoOn();
    }

    /// <summary>Lets the friend come before the first round.</summary>
    public void ActiveCoadjutress(int round)
    {
        if (round == 0) Of(0).Find(static t => t.targetCtrl?.TcType == ObstacleType.Woman)?.Activate();
    }

    /// <summary>True when nothing is left that has to be shot, nor will come back.</summary>
    public bool checkRoundTarget(int round)
    {
        foreach (var t in Of(round))
            if (t.isRealTarget && t.targetCtrl?.TcType is null or ObstacleType.None or ObstacleType.CSMonster &&
                (!t.IsDead || t.HasHeir)) return false;
        return true;
    }

    /// <summary>What the best hits at everybody would bring.</summary>
    public int MostPoints => targets.Sum(static t => t.MaxLife * (t.targetCtrl?.colliders ?? []).Select(static part => part.score).Append(0).Max());

    /// <summary>Takes whatever still stands from earlier rounds over into this one, or else no shot could hit it.</summary>
    public void ResetRoundTargets(int round)
    {
        var all = ListOf(roundTargets, round);
        for (int earlier = 0; earlier < round; earlier++)
        {
            all.AddRange(Of(earlier).Where(static t => !t.IsDead));
            if (roundTargets.TryGetValue(earlier, out var before)) before.RemoveAll(static t => !t.IsDead);
        }
    }

    /// <summary>Takes everything away that belonged to a round.</summary>
    public void Clear(int round)
    {
        foreach (var target in Of(round).ToArray()) target.DestroyTarget();
    }

    /// <summary>True when nobody is left who fights, and nothing of what they threw.</summary>
    public bool CheckAllMonsterAndBullets(int round)
    {
        foreach (var t in Of(round))
            if (!t.IsDead && (t.targetCtrl?.TcType == ObstacleType.CSMonsterBullet || t.IsEnemy)) return false;
        return true;
    }

    /// <summary>True while something that a shot has brought down is still on its way.</summary>
    public bool IsFalling(int round)
    {
        foreach (var target in Of(round)) if (target.aniPlayer is { IsFalling: true }) return true;
        return false;
    }

    // ---------------------------------------------------------------- a shot

    /// <summary>Lets shots hit the targets of a round. Nothing ends that but their end.</summary>
    public void roundCollision(int round, bool enable)
    {
        if (enable) foreach (var target in Of(round)) target.ActivateCollider(true);
    }

    /// <summary>Switches those that shots go through, so that one can look for what is behind them.</summary>
    public void roundInteractiveCollision(int round, bool enable)
    {
        foreach (var target in Of(round)) if (!target.IsStopArrowMoving()) target.ActivateCollider(enable);
    }

    /// <summary>True when shots go through some targets of a round.</summary>
    public bool isInteractive(int round)
    {
        foreach (var target in Of(round)) if (!target.IsStopArrowMoving()) return true;
        return false;
    }

    public TargetObject? foundTarget(int round, Collider? collider)
    {
        foreach (var target in Of(round)) if (target.FindCollider(collider)) return target;
        return null;
    }

    public TargetObject? FindObject(int round, int id)
    {
        foreach (var target in Of(round)) if (target.ID == id) return target;
        return null;
    }

    // ---------------------------------------------------------------- movements

    public void PauseRoundAnim(int round)
    {
        foreach (var target in Of(round)) if (!target.IsDead) target.PauseAnimation();
    }

    public void ChangeRoundAnimSpeed(int round, float ratio)
    {
        foreach (var target in Of(round)) if (!target.IsDead) target.ChangeAnimationSpeed(ratio);
    }

    /// <summary>Holds everything with 0, and lets go on with 1 what was held.</summary>
    public void OnPauseOrStart(int round, float pauseFacto)
    {
        foreach (var target in Of(round)) if (!target.IsDead) target.SetAniPauseOrStart(pauseFacto);
    }

    /// <summary>Lets all that stand blink, so that they are found.</summary>
    public void PlayFlashAni()
    {
        foreach (var target in targets) if (!target.IsDead) target.PlayFlashAni();
    }

    /// <summary>Fits the time at which targets leave to their new speed.</summary>
    public void SetDestroyDelay(int round)
    {
        foreach (var target in Of(round)) if (!target.IsDead && target.isRealTarget) target.ChangeDestoryDelay();
    }

    // ---------------------------------------------------------------- who is there

    /// <summary>All of a round, dead or alive: the list itself.</summary>
    public List<TargetObject> GetRoundTargets(int round) => roundTargets.GetValueOrDefault(round) ?? [];
    public List<TargetObject> GetAllTargets() => targets;

    public List<TargetObject> foundRealTarget(int round) => Of(round).FindAll(static t => t is { isRealTarget: true, IsDead: false });

    /// <summary>Those that no shot should go for: the friend, and things that do harm.</summary>
    public List<TargetObject> FoundObstacleTarget(int round) => Of(round).FindAll(static t =>
        t.targetCtrl is { TcType: not (ObstacleType.None or ObstacleType.CSMonster) });

    /// <summary>Those that are introduced to the player.</summary>
    public List<TargetObject> FoundPromptTarget(int round) =>
        Of(round).FindAll(static t => t.targetCtrl is { promptType: not TargetController.TargetPromptType.None });
}
