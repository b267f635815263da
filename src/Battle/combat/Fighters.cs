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
    }
}
