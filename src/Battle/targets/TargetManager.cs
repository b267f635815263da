using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>All targets of a battle, round by round. The signs beside the field are round -1.</summary>
public sealed partial class TargetManager
{
    /// <summary>The node that carries them all.</summary>
    public const string GroupName = "TargetGroup";

    const int FirstSign = 30, SignStep = 20;
    const float Behind = 20, CatcherBehind = 130;
    static readonly Vector3 OutOfSight = new(0, -50, -50);

    static TargetManager? current;

    public readonly IBattle Battle;
    public readonly List<TargetObject> targets = [];                                // in the order in which they were made
    public readonly Dictionary<int, List<TargetObject>> roundTargets = [];
    public readonly Dictionary<int, List<TargetObject>> roundRandomTargets = [];    // those of which one at a time shows itself
    public int mCurRandomIdx;
    public IBaseField? mFieldEnv;
    public MissCollider? missColl;
    string mark = "";
    int foundKey;                           // of the level, in an earlier battle: it isn't put up again

    /// <summary>Distances as tables give them: the farthest target, and the nearest one that counts (0: none yet).</summary>
    public float Max_Target_Z { get; set; }
    public float Min_Target_Z { get; set; }
    public float Max_Tractor_Z => Max_Target_Z + Behind;

    /// <summary>How much farther away than in the tables everything stands.</summary>
    internal float DepthFactor => CameraMoveController.GetAspectFromFov(level?.fov ?? 0);

    static TableData Tables => TableData.Now;

    static Shadow_Feature Shadows => (Shadow_Feature)Core.hardware.s_feature;

    /// <summary>The level that is played.</summary>
    internal readonly LevelDefine? level;

    /// <summary>What each target pays in a timed level.</summary>
    public readonly Dictionary<int, Currency> Prices;

    /// <summary>The targets of a new battle, or those of the current one.</summary>
    public static TargetManager? Instance(IBattle? battle) => battle == null ? current : current = new(battle);

    public TargetManager(IBattle battle)
    {
        Battle = battle;
        level = Tables.GetLevelByID(battle.CurPlayer.choosenFieldID);
        Prices = Currency.GetCurrencyDict(Tables.GetLevelByID(battle.challenge.ID)?.timeTargetPrice);
        if (battle.challenge.IsTimed) Max_Target_Z = 200;
        else if (Tables.GetLevelByID(battle.challenge.ID) is { roundTargetIds: not "" }) Max_Target_Z = 220;
    }

    // ---------------------------------------------------------------- loading

    /// <summary>Makes everything that a level puts up.</summary>
    public void load(int roundFactorGroupID, string markable, IBaseField? fieldEnv, int gameType)
    {
        (mFieldEnv, mark) = (fieldEnv, markable);
        if (Picture.Daylight is { } light) light.HardShadows = Shadows == Shadow_Feature.Hard_Shadow;
        LoadMarkTargets(markable);
        var rounds = RoundTarget.GetRoundTargetDict(Tables.GetLevelByID(roundFactorGroupID)?.roundTargetIds);
        foundKey = CheckLevelKey() ? Player.instance.GetLevelKey(Battle.CurPlayer.choosenFieldID) : 0;
        foreach (var member in Tables.TargetGroup)
            if (member.GroupID == roundFactorGroupID && Tables.GetTargetDataByID(member.TargetID) is { } row && !(Battle.CurPlayer.way.HasRivals && IsKeyTarget(row.ResourceName)))
                smartLoadTree(null, row, null, rounds.GetValueOrDefault(row.ID), markable);
        postProcessIfLoadFinished(markable, fieldEnv);
        sortRandomTargets();
        if (gameType != (int)GameType.TargetPractice) return;
        missColl = MissCollider.ctorOne();
        missColl?.SetEnvs(Max_Target_Z * MathF.Max(DepthFactor, 1), CatcherBehind, Battle.transTarget);
    }

    /// <summary>The level may hide a key. Nobody looks for one in a race.</summary>
    public bool CheckLevelKey() => RewardPath.IsForKey(Battle.CurPlayer.choosenFieldID);
    public static bool IsKeyTarget(string resourceName) => resourceName.Contains("RollDroid");

    /// <summary>Puts up the signs to both sides, as far as the mark says ("30|50|70@x@y").</summary>
    public void LoadMarkTargets(string markable)
    {
        if (CommonDefines.IsEmptyString(markable.ToLowerInvariant())) return;
        int farthest = 0;
        foreach (string text in markable.Split('@')[0].Split('|'))
            if (int.TryParse(text, out int distance)) farthest = Math.Max(farthest, distance);
        for (int distance = FirstSign; distance <= farthest; distance += SignStep)
            foreach (int id in (ReadOnlySpan<int>)[distance, -distance])
                if (Tables.GetTargetDataByID(id) is { } row) LoadTree(null, row, null, -1, markable);
    }

    /// <summary>Makes a target with all that hangs on it, and those that will take its place one after the other.</summary>
    public void smartLoadTree(TargetObject? father, TargetDataDefine? Root, Node? parentTrans, int round, string markable)
    {
        var seen = new HashSet<int>();
        for (; Root != null && Root.ID != foundKey; Root = Tables.GetTargetDataByID(Root.ReID))
        {
            if (!seen.Add(Root.ID) || IsAbove(father, Root.ID))
            {
                Log.Error($"Target {Root.ID} comes back to itself.");
                return;
            }
            LoadTree(father, Root, parentTrans, round, markable);
            if (Root.Heir is not (TargetDieAttribs.ImmediatelyReborn or TargetDieAttribs.NextRoundReborn)) return;
        }

        static bool IsAbove(TargetObject? target, int id)
        {
            for (; target != null; target = target.FatherObj) if (target.m_targetData.ID == id) return true;
            return false;
        }
    }

    /// <summary>Makes a target with all that hangs on it; none when it has no model.</summary>
    public TargetObject? LoadTree(TargetObject? father, TargetDataDefine Root, Node? parentTrans, int round, string markable)
    {
        var target = TargetObject.GetTarget(this, father, Root, parentTrans ?? Battle.transTarget, markable);
        if (target == null) return null;
        target.round = round;
        if (mFieldEnv != null) target.customerRenderer.ApplyShadow(Shadows, mFieldEnv, target.getWorldPos().Y, GetGroundHeight());
        ListOf(roundTargets, round).Add(target);
        targets.Add(target);
        var alone = ListOf(roundRandomTargets, round);
        if (TargetAttriExt.check(target.viewAttribute, (int)TargetAttribs.ShowRandomOne)) alone.Add(target);

        float z = Root.PosZ + (parentTrans?.Position.Z ?? 0);
        Max_Target_Z = MathF.Max(Max_Target_Z, z);
        if (target.isRealTarget && (z < Min_Target_Z || Min_Target_Z == 0)) Min_Target_Z = z;

        if (CommonDefines.IsEmptyString(Root.Child)) return target;
        foreach (var (i, child) in Root.Child.Split('#').Index())
            if (int.TryParse(child, out int id))
                smartLoadTree(target, Tables.GetTargetDataByID(id), parentTransNode(Root, target, i), round, markable);
        return target;
    }

    static List<TargetObject> ListOf(Dictionary<int, List<TargetObject>> rounds, int round)
    {
        if (!rounds.TryGetValue(round, out var list)) rounds[round] = list = [];
        return list;
    }

    /// <summary>The node that a target's child hangs on.</summary>
    public Node parentTransNode(TargetDataDefine row, TargetObject target, int i)
    {
        string[] names = CommonDefines.IsEmptyString(row.cNode) ? [] : row.cNode.Split('#');
        return i < names.Length ? target.FindNode(names[i]) : Battle.transTarget;
    }

    /// <summary>Shows each target who takes its place. Whoever waits for one does so out of sight.</summary>
    public void postProcessIfLoadFinished(string markable, IBaseField? fieldEnv)
    {
        foreach (var target in targets)
        {
            if (!target.hasNextObjCreateImmediately) continue;
            var next = targets.Find(t => t.m_targetData.ID == target.m_targetData.ReID && t.prevTarObj == null && !IsBefore(t, target));
            if (next == null) continue;
            (target.nextTarObj, next.prevTarObj) = (next, target);
            next.SetPos(OutOfSight, world: true);
        }

        static bool IsBefore(TargetObject first, TargetObject? target)
        {
            for (; target != null; target = target.prevTarObj) if (target == first) return true;
            return false;
        }
    }

    /// <summary>Shuffles those that show themselves one at a time.</summary>
    public void sortRandomTargets()
    {
        mCurRandomIdx = 0;
        foreach (var list in roundRandomTargets.Values)
            for (int left = list.Count; left > 1; left--)
            {
                int drawn = Chance.Below(left);
                (list[drawn], list[left - 1]) = (list[left - 1], list[drawn]);
            }
    }

    /// <summary>Height of the plane that takes the targets' shadows.</summary>
    public float GetGroundHeight() => level?.shadowPlane ?? 0;

    /// <summary>Makes a target in the midst of a battle; none when there is no such row.</summary>
    public TargetObject? Spawn(int targetID, TargetObject? father, Node? parent, int round) =>
        Tables.GetTargetDataByID(targetID) is { } row ? LoadTree(father, row, parent, round, mark) : null;

    /// <summary>Forgets a target, but not what hangs on it.</summary>
    public void RemoveTree(int round, TargetObject target)
    {
        if (!targets.Remove(target)) return;
        ListOf(roundTargets, round).Remove(target);
        ListOf(roundRandomTargets, round).Remove(target);
    }
}

/// <summary>Reads which target belongs to which round.</summary>
public static class RoundTarget
{
    /// <summary>"1&amp;2|3": targets 1 and 2 in round 0, 3 in round 1. Of two places for a target the first counts.</summary>
    public static Dictionary<int, int> GetRoundTargetDict(string? text)
    {
        var rounds = new Dictionary<int, int>();
        foreach (var (round, ids) in (text ?? "").Split('|').Index())
            foreach (string id in ids.Split('&', StringSplitOptions.RemoveEmptyEntries))
                if (!int.TryParse(id, out int target) || !rounds.TryAdd(target, round))
                    Log.Error($"{id} has no place in the rounds {text}.");
        return rounds;
    }
}
