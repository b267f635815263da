using System.Numerics;
using Engine;
using vettle;

/// <summary>What else one may ask of targets, and do to them.</summary>
public static class MoreOfTargets
{
    const float Wary = 40, MostWary = 70;       // percent of the shots that somebody escapes

    extension(TargetObject target)
    {
        public bool IsRollDroid() => target.aniPlayer is ExplodingKeyPig;
        public FeituDropArmController? GetFeituDrop() => target.aniPlayer as FeituDropArmController;
        public BeAttackController? GetBeAttackCtrl() => target.aniPlayer as BeAttackController;
        public SkillBulletController? GetSkillBulletController() => target.aniPlayer as SkillBulletController;
        public destruction? GetHiddenDestruction() => target.aniPlayer as destruction;

        /// <summary>Seconds that a clip for targets lasts; 0 when there is none.</summary>
        public static float GetAnimDuration(string animName) => Resources.Load<ClipData>("Prefabs/AnimationClips/" + animName)?.Length ?? 0;

        // Only who fights back escapes a shot.
        public void IncreaseDodge() => target.CurDodge = Wary;
        public void ResetDodge() => target.CurDodge = 0;
        public void AddDodge(float val) => target.CurDodge += val;
        public void ReduceDodge(float val) => target.CurDodge = Math.Clamp(target.CurDodge - val, 0, MostWary);

        public void AddLife(int val) => target.Life = Math.Clamp(target.Life + val, 0, target.MaxLife);

        /// <summary>Units a second.</summary>
        public void AddMoveSpeed(float val)
        {
            if (target.EnemyCtrl is { navMeshAgent: { } agent } fighter) fighter.ResetMoveSpeed(agent.speed + val);
        }

        public void ReduceMoveSpeed(float val) => target.AddMoveSpeed(-val);
    }

    extension(TargetExplodEffect)
    {
        /// <summary>Degrees from one direction to another, below 0 where the second lies to the left of the first.</summary>
        public static float angle_360(Vector3 a, Vector3 b)
        {
            float size = a.Length() * b.Length();
            return size < 1e-15f ? 0 : MathF.CopySign(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / size, -1, 1)) / Angles.Degree, Vector3.Cross(a, b).Y);
        }
    }

    extension(TargetManager targets)
    {
        public void StopRoundAnim(int round)
        {
            foreach (var target in targets.GetRoundTargets(round)) if (!target.IsDead) target.StopAnimation();
        }

        /// <summary>Everybody who fights back in the first rounds, dead or alive.</summary>
        public List<TargetObject> FoundCurRoomEnemys(int maxRound) =>
            [.. Enumerable.Range(0, maxRound + 1).SelectMany(targets.GetRoundTargets).Where(static t => t.IsEnemy)];

        public List<TargetObject> FoundCurRoomBoss(int maxRound) => targets.FoundCurRoomEnemys(maxRound).FindAll(static t => t.monsterType == Global.MonsterType.Boss);
        public List<TargetObject> GetRemainEnemyList(int round) => targets.FoundCurRoomEnemys(round).FindAll(static t => !t.IsDead);
        public int GetRemainEnemys(int round) => targets.GetRemainEnemyList(round).Count;
        public int GetRemainBoss(int round) => targets.FoundCurRoomBoss(round).Count(static t => !t.IsDead);

        /// <summary>The targets of one of several groups, "3,7", as a number drawn beforehand decides; none when there is no such group.</summary>
        public static List<TargetGroupDefine>? GetTargetIDs(string ids, RandomGenerator generator)
        {
            string[] groups = ids.Split(',');
            return !int.TryParse(groups.Length == 1 ? ids : groups[generator.GetRange(0, groups.Length)], out int group) ? null
                : TableData.Now.TargetGroup.FindAll(member => member.GroupID == group);
        }

        /// <summary>Takes everything away, whatever round it belongs to.</summary>
        public void ClearAll()
        {
            foreach (var target in targets.targets.ToArray()) target.DestroyTarget();
        }
    }
}
