using System.Numerics;
using Engine;
using vettle;

/// <summary>The target that a line of sight comes closest to, and how far from its middle.</summary>
public sealed record TargetPlan_Projection(float min_distance, TargetObject nearTarObj);

/// <summary>Helps for who aims: where the next target is, and how to turn to it. None of them turns by itself.</summary>
public static class TargetPlan
{
    const float Approximate = .0005f;

    extension(AimController aim)
    {
        /// <summary>Whoever stands behind something else is passed over; of two as close the first one counts.</summary>
        public TargetPlan_Projection? findMiniProjection()
        {
            var (targets, round) = (aim.targetMgr!, aim.curPlayer!.curRound);
            Vector3 eye = aim.m_3dCamera!.Position, sight = aim.m_aimTrans.Forward;
            TargetPlan_Projection? nearest = null;
            foreach (var target in targets.foundRealTarget(round))
            {
                Vector3 centre = target.transCenter.Position, way = centre - eye;
                if (Physics.Ray(eye, way, way.Length(), out var met) && targets.foundTarget(round, met.Collider) != target) continue;
                if (!Math3d.LinePlaneIntersection(out var there, eye, sight, Vector3.UnitZ, centre)) continue;
                float distance = Vector3.Distance(there, centre);
                if (nearest == null || distance < nearest.min_distance) nearest = new(distance, target);
            }
            return nearest;
        }

        /// <summary>The degrees that bring the line of sight to that target: pitch and yaw.</summary>
        public Vector3 autoAiming(TargetPlan_Projection proj) =>
            AnglesOf(proj.nearTarObj.transCenter.Position - aim.m_3dCamera!.Position) - AnglesOf(aim.m_aimTrans.Forward);

        public Vector3 GetPlayerCenter() => aim.Node.Position;

        /// <summary>A point on the player for somebody who aims badly: to both sides, and below his middle.</summary>
        public Vector3 GetPlayerTargetPos(Vector2 rangeOffset) =>
            aim.GetPlayerCenter() + new Vector3(Chance.Between(-rangeOffset.X, rangeOffset.X), -Chance.Between(-rangeOffset.Y, rangeOffset.Y), 0);

        /// <summary>Raises or lowers the weapon smoothly, so that a finger doesn't hide what it aims at.</summary>
        public Tween OnFingerCover(float pitch, float seconds) =>
            Tween.Number(aim.m_aimTrans.LocalAngles.X, pitch, seconds, x => aim.m_aimTrans.LocalAngles = aim.m_aimTrans.LocalAngles with { X = x }, aim.m_aimTrans);

        /// <summary>Nobody sees a turn by so little.</summary>
        public static bool isApproximateZero(float arg) => MathF.Abs(arg) < Approximate;
    }

    static Vector3 AnglesOf(Vector3 way) => new Vector3(-MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()), MathF.Atan2(way.X, way.Z), 0) / Angles.Degree;
}
