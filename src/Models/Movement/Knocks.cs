using static Models.Curves;

namespace Models;

/// <summary>What stands firm and is hit all the same.</summary>
static class Knocks
{
    /// <summary>The dummy rocks on its spring.</summary>
    public static Pose Dummy(float t)
    {
        float hit = 1.3f * Ring(t, 2.2f, 3);
        return new Pose().Turn("body", 14 * hit, -15 * hit).Turn("head", 0, -20 * Ring(t - .03f, 2.2f, 3), 7 * hit)
            .Turn("armL", 0, 0, 12 * Ring(t - .05f, 2.4f, 3)).Turn("armR", 0, 0, -12 * Ring(t - .05f, 2.4f, 3));
    }

    /// <summary>The robot is shaken, and looks where it was hit.</summary>
    public static Pose Robot(Toy robot, float t)
    {
        float shock = 1.3f * Ring(t, 2.4f, 3.5f), look = Keys(t, .35f, 0, .6f, 1, 1.2f, 1, 1.5f, 0);
        var stand = People.Stand;
        return Rig.Solve(robot, stand with
        {
            ChestYaw = 24 * shock, ChestRoll = -8 * shock, Roll = -3 * shock,
                R = stand.R with { Out = stand.R.Out + 24 * Math.Max(0, shock) },
            HeadYaw = 52 * look, HeadPitch = 20 * look, Tail = 25 * Ring(t, 5, 3),
        });
    }
}
