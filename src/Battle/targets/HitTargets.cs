using Engine;
using vettle;

/// <summary>Whom a shot has hit. The record knows only their numbers.</summary>
public static class HitTargets
{
    extension(ShootData shot)
    {
        /// <summary>The first hit on an obstacle of the combat mode.</summary>
        public ShootResult? GetObstacleHitTarget() =>
            shot.listResults.Find(hit => TargetOf(shot, hit)?.targetCtrl?.TcType == TargetController.ObstacleType.CSObstacle);

        /// <summary>The first hit on somebody who fights back.</summary>
        public ShootResult? IsHitEnemy() => shot.listResults.Find(hit => TargetOf(shot, hit)?.mMonsterType is
            Global.MonsterType.Enemy or Global.MonsterType.Boss or Global.MonsterType.Zombie or Global.MonsterType.ZombieBoss);

        /// <summary>Notes whether something juicy is among the hits, which deserves a close look.</summary>
        public void anaylise(TargetManager targetMgr)
        {
            shot.mIsFruitHitted = false;
            foreach (var hit in shot.listResults) shot.mIsFruitHitted |= targetMgr.FindObject(shot.round, hit.id)?.aniPlayer is ExplodingFruit;
        }
    }

    static TargetObject? TargetOf(ShootData shot, ShootResult hit) => TargetManager.Instance(null)?.foundTarget(shot.round, hit.hitCollider);
}
