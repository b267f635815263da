using System.Numerics;
using Engine;

/// <summary>What a soldier could do besides: strike to a side, turn on command, stop in the middle of a step.</summary>
public static class Drill
{
    const float Ahead = 30, Close = .1f;        // degrees
    const float Turns = 2, Pauses = .5f;        // share of the angle a second; seconds

    public enum AttackState { StandAttackFront, StandAttackSideLeft, StandAttackSideRight }

    extension(EnemyCtrl enemy)
    {
        /// <summary>How he would strike at a place. Models look along -Z.</summary>
        public AttackState GetAttack(Vector3 playerPos)
        {
            var way = (playerPos - enemy.Place.Position) with { Y = 0 };
            float aside = Vector3.Dot(-enemy.Place.Right, way), ahead = Vector3.Dot(-enemy.Place.Forward, way);
            return MathF.Abs(MathF.Atan2(aside, ahead)) <= Ahead * Angles.Degree ? AttackState.StandAttackFront
                : aside >= 0 ? AttackState.StandAttackSideRight : AttackState.StandAttackSideLeft;
        }

        /// <summary>Turns something until its forward, or its right, shows to a place.</summary>
        public IEnumerator<Wait> RotateToward(Vector3 target, Node mTrans, bool isTowardZ, Action? callBack = null)
        {
            float left;
            do
            {
                var to = Angles.Look((target - mTrans.Position) with { Y = 0 }) * Angles.Turn(0, isTowardZ ? 0 : -90, 0);
                mTrans.Rotation = Quaternion.Slerp(mTrans.Rotation, to, MathF.Min(1, Turns * Time.Delta));
                left = 2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(mTrans.Rotation, to)))) / Angles.Degree;
                yield return Wait.Step;
            }
            while (left > Close);
            callBack?.Invoke();
        }

        public void SetTrackTarget(Vector3 pos) => enemy.targetObj?.EnemyCtrl?.navMeshAgent?.destination = pos;

        /// <summary>His figure as a mirror shows it, or as it was made.</summary>
        public void SetRot(bool isRot)
        {
            var size = enemy.Node.LocalScale;
            enemy.Node.LocalScale = size with { X = isRot ? -MathF.Abs(size.X) : MathF.Abs(size.X) };
        }
    }

    extension(EnemyController walker)
    {
        /// <summary>He stands still for a moment; interrupted, in the middle of a step.</summary>
        public void PauseMoving(int interrupt)
        {
            if (walker.navMeshAgent is not { isStopped: false } agent) return;
            agent.isStopped = true;
            if (interrupt > 0) walker.animator?.PauseAction();
            Tween.After(Pauses, () =>
            {
                if (interrupt > 0) walker.animator?.ResumeAction();
                walker.ResumePathfinding(play: false, speed: 0);
            }, walker.Node);
        }
    }

    extension(MonsterAnimController figure)
    {
        public void PauseAction() => figure.mAnimator.On = false;
        public void ResumeAction() => figure.mAnimator.On = true;
    }
}
