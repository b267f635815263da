using System.Numerics;
using Engine;

/// <summary>What a target has besides that fights back: who leads it, what it does, and what warns of it.</summary>
public static class Fighters
{
    extension(TargetObject target)
    {
        public EnemyController? EnemyCtrl => target.Fighter as EnemyController;
        public SkillController? SkillCtrl => target.EnemyCtrl?.Skill;
        public BlastingPromptCtrl? blastTipCtrl => target.EnemyCtrl?.Warning;

        /// <summary>Makes something that it throws, at a place of its own.</summary>
        public SkillBulletController? CreateAttackBullet(int targetID, Node? from)
        {
            if (target.IsDead || target.mTargetMgr.Spawn(targetID, null, null, target.Battle.CurPlayer.curRound) is not { } bullet) return null;
            bullet.SetPos((from ?? target.transCenter).Position, world: true);
            bullet.m_objShape.Shown = true;
            return bullet.aniPlayer as SkillBulletController;
        }

        /// <summary>Makes something that it protects itself with, on a node of its own.</summary>
        public TargetObject? CreateDefenceBullet(int targetID, string targetAttach) => target.Bring(targetID, target, target.FindNode(targetAttach));

        /// <summary>Makes somebody who helps it, and falls with it.</summary>
        public TargetObject? CreateBossSoldier(int targetID) => target.Bring(targetID, target, null);

        /// <summary>Makes something that it leaves behind, at a place among all targets.</summary>
        public TargetObject? CreateDropBoom(int targetID, Vector3 pos)
        {
            var bomb = target.Bring(targetID, null, null, evenDead: true);
            bomb?.SetPos(pos, world: false);
            return bomb;
        }

        TargetObject? Bring(int targetID, TargetObject? father, Node? parent, bool evenDead = false)
        {
            if (target.IsDead && !evenDead) return null;
            int round = target.Battle.CurPlayer.curRound;
            var one = target.mTargetMgr.Spawn(targetID, father, parent, round);
            if (one is { m_targetData.monsterPathType: > 0, EnemyCtrl: { } way } && !way.Init(one, round))
            {
                one.DestroyTarget();
                return null;
            }
            one?.Arrive();
            return one;
        }
    }
}
