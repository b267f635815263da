/*
 * Converts a Doll's offsets and angles into joint turns, shifts and sizes on a new Pose. Solve
 * runs the sequence: legs first, because they may lower the hips, then arms, trunk and face, and
 * last a lift off the floor. Legs and arms share one two-bone solver, Reach, whose result is
 * blended with the plain joint angles by Plant or Reach. The class keeps no state between calls,
 * so a pose depends only on the toy and the doll passed in.
 */
namespace Models;

/// <summary>
/// Turns the numbers of a doll into the joints of a person. Planted feet stay where they are; the hips come down to them.
/// </summary>
static class Rig
{
    /// <summary>Where a sole turns, in ankle heights before and behind the ankle. Shoes must end there.</summary>
    public const float Toe = 1.76f, Heel = .56f;

    /// <summary>How deep in the head lids and an open mouth wait until they are needed.</summary>
    public const float Inside = .06f;

    static Vector3 Rotate(Vector3 v, Quaternion q) => Vector3.Transform(v, q);

    public static Pose Solve(Toy person, Doll d)
    {
        var pose = new Pose();
        float hip = person["hips"].At.Y;
        Quaternion hips = Pose.Angle(d.Yaw, d.Pitch, d.Roll);
        // Offsets count in hip heights: Y = 0 is the standing height, and Y = -.8 leaves the hips
        // at a fifth of it.
        var at = new Vector3(d.X, 1 + d.Y, d.Z) * hip;
        PoseLegs(person, d, pose, hips, ref at);
        PoseArm(person, pose, "R", -1, d.R);
        PoseArm(person, pose, "L", 1, d.L);
        pose.Turn("hips", hips).Turn("chest", d.ChestYaw, d.ChestPitch, d.ChestRoll).Turn("head", d.HeadYaw, d.HeadPitch, d.HeadRoll);
        PoseFace(person, d, pose);

        var shift = at - person["hips"].At;
        pose.Shift("hips", shift.X, shift.Y, shift.Z);
        // The lift moves the whole body, planted feet included, and only upwards; a doll that
        // floats is not pulled down. The second Shift passes the full offset again, so it counts
        // on replacing the first.
        float lowest = Lowest(person, pose);
        if (lowest < 0) pose.Shift("hips", shift.X, shift.Y - lowest, shift.Z);       // nothing sinks into the floor
        return pose;
    }

    /// <summary>Height of the lowest spot that may touch the floor.</summary>
    public static float Lowest(Toy toy, Pose pose)
    {
        // Min throws on an empty sequence; 0 means no lift.
        if (toy.Spots.Count == 0) return 0;
        var places = toy.Place(pose);
        return toy.Spots.Min(s => Vector3.Transform(s.At, places[s.Joint]).Y - s.Radius);
    }

    static void PoseLegs(Toy person, Doll d, Pose pose, Quaternion hips, ref Vector3 hipAt)
    {
        float hip = person["hips"].At.Y, thigh = person["shinL"].At.Length(), shin = person["footL"].At.Length();
        // Measured on the left leg and used for both, so the legs must be of equal length.
        float ankle = hip + person["thighL"].At.Y - thigh - shin;                       // its height over the sole
        (string Side, float Sign, Leg Leg)[] legs = [("R", -1, d.RightLeg), ("L", 1, d.LeftLeg)];
        // Both legs must have had their say before either is solved, since each can only lower the
        // hips further.
        foreach (var (side, _, leg) in legs)
        {
            if (leg.Plant <= 0) continue;
            Vector3 foot = Foot(leg, hip, ankle).Ankle, top = hipAt + Rotate(person["thigh" + side].At, hips);
            // Half a percent of the leg is held back so the knee never locks. With thigh and shin
            // 1 together and the foot .3 aside, the hip joint may be at most .949 above the ankle;
            // anything more is taken off the hips.
            float aside = new Vector2(top.X - foot.X, top.Z - foot.Z).Length(), length = (thigh + shin) * .995f;
            hipAt.Y -= MathF.Max(0, top.Y - foot.Y - MathF.Sqrt(MathF.Max(0, length * length - aside * aside))) * leg.Plant;
        }
        foreach (var (side, sign, leg) in legs)
        {
            Quaternion t = Pose.Angle(0, -leg.Swing, sign * leg.Out), k = Pose.Angle(0, leg.Knee, 0), a = Pose.Angle(0, leg.Ankle, 0);
            if (leg.Plant > 0)
            {
                var (foot, sole) = Foot(leg, hip, ankle);
                var knee = Rotate(new(sign * .12f, 0, 1), Pose.Angle(leg.Yaw * .6f + d.Yaw * .4f, 0, 0));
                var (upper, lower) = Reach(hipAt + Rotate(person["thigh" + side].At, hips), foot, thigh, shin, knee, 1);
                // Reach answers in the space the hips stand in, while joints turn relative to
                // their parent, hence each inverse.
                t = Quaternion.Slerp(t, Quaternion.Inverse(hips) * upper, leg.Plant);
                k = Quaternion.Slerp(k, Quaternion.Inverse(upper) * lower, leg.Plant);
                a = Quaternion.Slerp(a, Quaternion.Inverse(lower) * sole, leg.Plant);
            }
            pose.Turn("thigh" + side, t).Turn("shin" + side, k).Turn("foot" + side, a);
        }
    }

    /// <summary>Where the ankle of a planted foot is and how its sole is turned: it rolls over toes or heel.</summary>
    static (Vector3 Ankle, Quaternion Sole) Foot(Leg leg, float hip, float ankle)
    {
        var yaw = Pose.Angle(leg.Yaw, 0, 0);
        // The pivot is a point on the sole: with an ankle .1 high it lies .176 ahead for a
        // positive Tip, else .056 behind. Subtracting its tipped place from its flat one keeps
        // that point still while the ankle moves.
        var pivot = new Vector3(0, -ankle, ankle * (leg.Tip > 0 ? Toe : -Heel));
        var sole = yaw * Pose.Angle(0, leg.Tip, 0);
        return (new Vector3(leg.X, leg.Y, leg.Z) * hip + Rotate(pivot, yaw) - Rotate(pivot, sole) + new Vector3(0, ankle, 0), sole);
    }

    static void PoseArm(Toy person, Pose pose, string side, float sign, Arm arm)
    {
        Quaternion upper = Pose.Angle(0, -arm.Lift, sign * arm.Out) * Pose.Angle(-sign * arm.Twist, 0, 0),
            fore = Pose.Angle(0, -arm.Elbow, 0);
        if (arm.Reach > 0)
        {
            // Uses the head's rest place, so nodding does not drag the hand along. Unlike the
            // feet, these offsets are not scaled by hip height.
            var hand = person["head"].At + new Vector3(arm.X, arm.Y, arm.Z);
            var (a, b) = Reach(person["arm" + side].At, hand, person["fore" + side].At.Length(), person["hand" + side].At.Length(),
                new(sign, -.6f, -.25f), -1);
            upper = Quaternion.Slerp(upper, a, arm.Reach);
            fore = Quaternion.Slerp(fore, Quaternion.Inverse(a) * b, arm.Reach);
        }
        pose.Turn("arm" + side, upper).Turn("fore" + side, fore).Turn("hand" + side, 0, -arm.Wrist);
    }

    static void PoseFace(Toy person, Doll d, Pose pose)
    {
        if (person.Has("tail")) pose.Turn("tail", 0, d.Tail);
        if (person.Has("brows")) pose.Shift("brows", 0, d.Brows * .03f, 0);
        if (person.Has("lids"))
        {
            pose.Size("lids", 1, Math.Clamp(d.Lids, .06f, 1), 1);
            if (d.Lids > .06f) pose.Shift("lids", 0, 0, Inside);
        }
        if (person.Has("mouth"))
        {
            // Grin widens and flattens: Mouth .4 gives .3 by .44 without a grin and .5 by .26 with
            // a full one.
            pose.Size("mouth", MathF.Max(.02f, d.Mouth * (.75f + d.Grin * .5f)), MathF.Max(.02f, d.Mouth * (1.1f - d.Grin * .45f)), 1);
            if (d.Mouth > .02f) pose.Shift("mouth", 0, 0, Inside);
        }
        if (person.Has("jaw")) pose.Turn("jaw", 0, d.Mouth * 24);
    }

    /// <summary>Two bones from a to b whose middle joint points towards the pole. Bones hang down at rest.</summary>
    static (Quaternion Upper, Quaternion Lower) Reach(Vector3 a, Vector3 b, float upper, float lower, Vector3 pole, float front)
    {
        // Clamping keeps the triangle solvable; a target out of reach is pointed at, not touched.
        // The ends must differ and the pole must not lie along their line, or Normalize yields
        // NaN.
        float length = Math.Clamp((b - a).Length(), MathF.Abs(upper - lower) + .02f, (upper + lower) * .999f);
        var way = Vector3.Normalize(b - a);
        var side = Vector3.Normalize(pole - way * Vector3.Dot(pole, way));
        // Knees bend forwards and elbows backwards; front flips the sign so the hinge axis keeps
        // the same direction for both and the limb does not roll half a turn.
        var x = Vector3.Normalize(Vector3.Cross(-way, side * front));
        // Law of cosines: bones of .5 and .5 over a length of .8 give .8, so the middle joint lies
        // .4 along the way and .3 to the side.
        float cos = (upper * upper + length * length - lower * lower) / (2 * upper * length);
        var middle = (way * cos + side * MathF.Sqrt(MathF.Max(0, 1 - cos * cos))) * upper;
        return (Along(middle, x), Along(way * length - middle, x));
    }

    static Quaternion Along(Vector3 bone, Vector3 x)
    {
        // Bones rest along -Y, so Y is set against the bone. The hinge x is perpendicular to both
        // bones, which makes the three rows a proper rotation.
        var y = -Vector3.Normalize(bone);
        var z = Vector3.Cross(x, y);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
