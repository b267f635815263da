using System.Runtime.InteropServices;

namespace Models;

/// <summary>An arm: angles in degrees; Reach blends to a place for the hand, in metres from the neck.</summary>
public struct Arm
{
    public float Lift, Out, Twist, Elbow, Wrist, X, Y, Z, Reach;
}

/// <summary>
/// A leg: angles for one that is free; Plant blends to a sole on the floor, at X, Y, Z in hip heights. Tip above 0 lifts the heel,
/// below 0 the toes.
/// </summary>
public struct Leg
{
    public float Swing, Out, Knee, Ankle, X, Y, Z, Yaw, Tip, Plant;
}

/// <summary>
/// Everything that a movement decides about a person, as plain numbers: poses can be keyed, delayed and mixed. Places are in hip
/// heights, so that one movement suits a small doll and a tall walker.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Doll
{
    public float X, Y, Z, Yaw, Pitch, Roll;                 // of the hips
    public float ChestYaw, ChestPitch, ChestRoll, HeadYaw, HeadPitch, HeadRoll;
    public float Mouth, Grin, Lids, Brows, Tail;            // 0 is calm, 1 is all there is
    public Arm R, L;
    public Leg RightLeg, LeftLeg;

    // Both sides at once.
    public float ArmsLift { init => R.Lift = L.Lift = value; }
    public float ArmsOut { init => R.Out = L.Out = value; }
    public float ArmsElbow { init => R.Elbow = L.Elbow = value; }
    public float ArmsWrist { init => R.Wrist = L.Wrist = value; }
    public float ArmsReach { init => R.Reach = L.Reach = value; }
    public float LegsSwing { init => RightLeg.Swing = LeftLeg.Swing = value; }
    public float LegsOut { init => RightLeg.Out = LeftLeg.Out = value; }
    public float LegsKnee { init => RightLeg.Knee = LeftLeg.Knee = value; }
    public float LegsAnkle { init => RightLeg.Ankle = LeftLeg.Ankle = value; }
    public float FeetTip { init => RightLeg.Tip = LeftLeg.Tip = value; }
    public float FeetPlant { init => RightLeg.Plant = LeftLeg.Plant = value; }

    /// <summary>The same with left and right exchanged.</summary>
    public Doll Mirror()
    {
        static Arm Other(Arm a) => a with { X = -a.X };
        static Leg Across(Leg l) => l with { X = -l.X, Yaw = -l.Yaw };
        return this with
        {
            X = -X, Yaw = -Yaw, Roll = -Roll, ChestYaw = -ChestYaw, ChestRoll = -ChestRoll, HeadYaw = -HeadYaw, HeadRoll = -HeadRoll,
            R = Other(L), L = Other(R), RightLeg = Across(LeftLeg), LeftLeg = Across(RightLeg),
        };
    }

    public static Span<float> Numbers(ref Doll d) => MemoryMarshal.Cast<Doll, float>(MemoryMarshal.CreateSpan(ref d, 1));

    public static Doll Mix(Doll a, Doll b, float k)
    {
        Span<float> x = Numbers(ref a), y = Numbers(ref b);
        for (int i = 0; i < x.Length; i++) x[i] += (y[i] - x[i]) * k;
        return a;
    }
}
