using System.Numerics;
using Engine;
using QV.Util;
using Status = LocalMoveCamera.status;

/// <summary>Older ways to ride along with a shot. `--on classic` brings them back.</summary>
public static class OlderRides
{
    const float Clear = 2, Creep = .1f;         // units above the ground, and those that it goes on in a step where it is too deep
    const float Behind = 30;                    // so far behind the shot it arrives

    /// <summary>One of them, for a shot that somebody wants to see.</summary>
    public static IEnumerator<Wait>? Choose(LocalMoveCamera camera, ShootData shot, Node? head, float deepest)
    {
        Vector3 start = shot.firePos, end = shot.fireDestPos;
        float speed = Vector3.Distance(start, end) / MathF.Max(shot.hitTime, Time.Step);
        return Chance.Below(2) == 0 ? camera.OnTrackEx(head, speed, CameraHelper.GetMaxHeight(start, end), start, end, deepest)
            : camera.OnTrackEx(start, shot.controlPos, end, shot.hitTime);
    }

    extension(LocalMoveCamera camera)
    {
        /// <summary>In a straight line beside it, never lower than the ground below, with an eye on its head.</summary>
        public IEnumerator<Wait> OnTrackEx(Node? arrowHeadTrans, float fVelocity, float max_height, Vector3 startPos, Vector3 destPos, float MaxDis)
        {
            float time = (Vector3.Distance(startPos, destPos) + Behind) / fVelocity, lowest = max_height + Clear;
            Vector3 from = startPos + new Vector3(Chance.Between(-8, -4), 2, 0), to = destPos + new Vector3(Chance.Between(-2, 0), -.5f, 0);
            var node = camera.Node;
            node.Position = from;
            node.Jump();
            for (float elapsed = 0; elapsed < time && camera.curStatus == Status.Track; elapsed += Time.Delta)
            {
                var at = Vector3.Lerp(from, to, elapsed / time);
                at.Y = MathF.Max(at.Y, lowest);
                node.Position = at.Z <= MaxDis ? at : node.Position + Vector3.Normalize(at - node.Position) * Creep;
                if (arrowHeadTrans.Exists()) node.LookAt(arrowHeadTrans.Position);
                yield return Wait.Step;
            }
        }

        /// <summary>On a curve some way behind it, always looking straight into the field.</summary>
        public IEnumerator<Wait> OnTrackEx(Vector3 startPos, Vector3 midPos, Vector3 destPos, float time)
        {
            var back = new Vector3(0, 0, -Behind);
            var way = new Bezier(startPos + back + new Vector3(5, 0, 0), midPos + back + new Vector3(0, 2, 0), destPos + back);
            var node = camera.Node;
            node.Position = way.GetPointAtTime(0);
            node.LookAt(node.Position + Vector3.UnitZ);         // in the end the target stands before it
            node.Jump();
            for (float elapsed = 0; elapsed < time; elapsed += Time.Delta)
            {
                node.Position = way.GetPointAtTime(elapsed / time);
                yield return Wait.Step;
            }
        }
    }
}
