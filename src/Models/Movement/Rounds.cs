using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>How rides go round. Each of them closes, and who rides follows the one before at an even distance.</summary>
static class Rounds
{
    /// <summary>Seconds of a whole round.</summary>
    public const float Wheel = 27, Rail = 26, Ice = 11, Lane = 18, Road = Rides.Cars * Hop;

    const float Hop = 3.4f, Stand = 1.2f;         // of a truck, from gate to gate; how long it waits there

    /// <summary>The little wheel turns; its load stays upright and swings a little behind.</summary>
    public static Pose LittleWheel(float t)
    {
        float turned = t / Wheel * 360;
        var pose = new Pose().Turn("wheel", 0, 0, -turned);
        for (int i = 0; i < Rides.Spokes; i++) pose.Turn($"{i + 1}", 0, 0, turned + 5 * Sin(t / Wheel * 9 * Tau + i * 2));
        return pose;
    }

    /// <summary>To the right in front, to the left in the row behind. The chain pulls in surges, and every duck rocks in them.</summary>
    public static Pose DuckRail(float t)
    {
        const float turn = .11f;                // share of the round behind each curtain
        var pose = new Pose();
        for (int i = 0; i < Rides.Ducks; i++)
        {
            float pulled = t / Rail * Rides.Ducks;
            float at = (pulled - .05f * Sin(pulled * Tau) + i) / Rides.Ducks % 1 * 2;
            bool isHome = at >= 1;
            float along = at % 1, across = Math.Clamp(along / (1 - turn), 0, 1), round = Soft(1 - turn, 1, along);
            float back = isHome ? 1 - round : round, x = (across * 2 - 1) * Rides.Half * (isHome ? -1 : 1);
            pose.Shift($"{i + 1}", x, Rides.Upper * back, -Rides.Behind * back)
                .Turn($"{i + 1}", isHome ? 180 + 180 * round : 180 * round, 0, 4 * Sin(pulled * Tau + i));
        }
        return pose;
    }

    /// <summary>To the right below, to the left above; they change over in the towers.</summary>
    public static Pose DoubleLane(float t)
    {
        const float turn = .17f;                // share of each way inside a tower
        var pose = new Pose();
        for (int i = 0; i < Lanes.Wagons; i++)
        {
            float at = (t / Lane + (float)i / Lanes.Wagons) % 1 * 2, along = at % 1, round = Soft(1 - turn, 1, along);
            bool isBack = at >= 1;
            float x = (Math.Clamp(along / (1 - turn), 0, 1) * 2 - 1) * Lanes.Half;
            pose.Shift($"{i + 1}", isBack ? -x : x, Lanes.Upper * (isBack ? 1 - round : round), 0)
                .Turn($"{i + 1}", 180 * (round + (isBack ? 1 : 0)), 0, 1.5f * Sin(t / Lane * 24 * Tau + i));
        }
        return pose;
    }

    /// <summary>Long strides; who skates leans into the bend.</summary>
    public static Pose Skaters(float t)
    {
        var pose = new Pose();
        for (int i = 0; i < Rides.Skaters; i++)
        {
            float pushed = t / Ice * Rides.Skaters, a = (pushed - .06f * Sin(pushed * Tau) + i) / Rides.Skaters * Tau;
            pose.Shift($"{i + 1}", Rides.IceWidth * Sin(a), 0, Rides.IceDepth * Cos(a))
                .Turn($"{i + 1}", Atan2(Rides.IceDepth * Sin(a), Rides.IceWidth * Cos(a)) / Angles.Degree, 0, 5 * Sin(pushed * Tau));
        }
        return pose;
    }

    /// <summary>From stop to stop, all at once: they start softly, brake, and nod.</summary>
    public static Pose Trucks(float t)
    {
        var pose = new Pose();
        int hops = (int)(t / Hop);
        float now = t - hops * Hop, gone = hops + Soft(0, Hop - Stand, now), nod = 5 * Ring(now - Hop + Stand + .12f, 2.2f, 6);
        for (int i = 0; i < Rides.Cars; i++)
        {
            float a = (gone + i) / Rides.Cars * Tau;
            pose.Shift($"truck{i + 1}", Rides.RoadWidth * Sin(a), 0, Rides.RoadDepth * Cos(a))
                .Turn($"truck{i + 1}", Atan2(Rides.RoadDepth * Sin(a), Rides.RoadWidth * Cos(a)) / Angles.Degree, 0, -nod);
        }
        return pose;
    }
}
