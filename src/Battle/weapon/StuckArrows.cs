/*
 * Hangs an arrow on what it hit; the spark is then sought under that same parent, so attaching
 * comes first.
 */
using Engine;

/// <summary>What sticks in a target.</summary>
public static class StuckArrows
{
    extension(TargetObject target)
    {
        /// <summary>An arrow moves with what it hit.</summary>
        public void attachArrow(ArrowObject? arrowObj, Collider? collider)
        {
            if (!arrowObj.Exists()) return;
            // Without a collider the arrow root takes it, and without that the shape.
            arrowObj.Node.SetParent(collider?.Node ?? target.m_transArrowRoot ?? target.m_objShape);
            arrowObj.scar?.ChangeChildLayer();
        }

        public void sparkleOnCollision(ArrowObject arrow, int hitScoreIndex)
        {
            // The arrow runs the spark's routine, not the target.
            if (target.isRealTarget && arrow.Node.Parent?.Find("Spark") is { } light) arrow.Start(TargetObject.spark(light));
        }
    }
}
