using Engine;

// Who takes whose place. A successor is there from the start, out of sight; an heir is only made when its time has come.
public sealed partial class TargetObject
{
    TargetObject? ancestor;                         // in whose place it was made

    /// <summary>It waits out of sight for somebody's place, or hangs on one who does.</summary>
    public bool IsAway => prevTarObj != null || FatherObj is { IsAway: true };

    /// <summary>It has yet to set out, or to take somebody's place.</summary>
    public bool IsWaiting => IsAway || m_ctrlDelayCall != null;

    /// <summary>Somebody was made in its place.</summary>
    public bool IsReplaced { get; private set; }

    /// <summary>Somebody will be made in its place.</summary>
    public bool HasHeir => m_targetData is { Heir: TargetDieAttribs.OtherReborn, ReID: > 0 } && !IsReplaced && !WasBefore(m_targetData.ReID);

    bool WasBefore(int id)
    {
        for (var one = this; one != null; one = one.ancestor)
        {
            if (one.m_targetData.ID != id) continue;
            Log.Once($"Target {id} comes back to itself.");
            return true;
        }
        return false;
    }

    /// <summary>Leaves its place to the next one, which was there all the time, out of sight, or is only made now.</summary>
    void MakeRoom()
    {
        if (HasHeir)
        {
            IsReplaced = true;
            CreateChild(m_targetData.ReID, m_objShapeParent ?? m_objShape.Parent);
        }
        if (nextTarObj is not { } next) return;
        nextTarObj = next.prevTarObj = null;
        next.TakePlace();
        next.Arrive();
    }

    /// <summary>Comes in the midst of a round, with all that hangs on it.</summary>
    internal void Arrive()
    {
        Activate();
        ActivateCollider(true);                     // somebody may be aiming already
        foreach (var other in mTargetMgr.GetRoundTargets(round).ToArray()) if (other.FatherObj == this) other.Arrive();
    }

    /// <summary>Makes a target that takes this one's place.</summary>
    public void CreateChild(int targetID, Node? parentTrans)
    {
        if (mTargetMgr.Spawn(targetID, FatherObj, parentTrans, round) is not { } heir) return;
        heir.ancestor = this;
        heir.Arrive();
    }
}
