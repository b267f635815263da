using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Movements of things that lose their parts.</summary>
static class Loose
{
    /// <summary>
    /// How a part lies when it has come to rest: its height over the floor, its attitude, and its far points, over which it tumbles.
    /// </summary>
    public readonly record struct Rest(float Flat, Quaternion Attitude, params Vector3[] Tips);

    /// <summary>A part that was shot off: an arc, two bounces, then it settles. Speeds in metres and degrees a second.</summary>
    public static Matrix4x4 Fly(Matrix4x4 from, Vector3 speed, Vector3 spin, float t, Rest rest)
    {
        const float gravity = 6;
        Vector3 at = from.Translation, v = speed;
        float left = t, turned = 0, down = 0;
        for (int hop = 0; hop < 3 && left > 0; hop++)
        {
            float land = (v.Y + Sqrt(Max(0, v.Y * v.Y + 2 * gravity * (at.Y - rest.Flat)))) / gravity, now = Min(left, land);
            at += v * now;
            at.Y -= gravity * now * now / 2;
            turned += now * Pow(.5f, hop);
            left -= now;
            if (hop > 0) down += now;
            if (now < land) break;
            at.Y = rest.Flat;
            v = new(v.X * .5f, .36f * Abs(v.Y - gravity * land), v.Z * .5f);
        }
        var attitude = Quaternion.CreateFromRotationMatrix(from) * Pose.Angle(spin.X * turned, spin.Y * turned, spin.Z * turned);
        attitude = Quaternion.Slerp(attitude, rest.Attitude, Soft(0, .42f, down));
        foreach (var tip in rest.Tips) at.Y = Max(at.Y, rest.Flat - Vector3.Transform(tip, attitude).Y);
        return Matrix4x4.CreateFromQuaternion(attitude) * Matrix4x4.CreateTranslation(at);
    }

    /// <summary>The dummy rocks on its post; the hat goes at 0 s, one hand at 0.5 s, the other arm at 1 s.</summary>
    public static Pose Dummy(Toy dummy, float t)
    {
        float Hit(float at) => 1.3f * Ring(t - at, 2.2f, 3);
        var pose = new Pose().Turn("body", 26 * Hit(1) - 18 * Hit(.5f), -13 * (Hit(0) + Hit(.5f) + Hit(1)))
            .Turn("head", 0, -22 * Hit(.02f) - 7 * Hit(.54f), 9 * Hit(1.04f)).Turn("armL", 0, 0, 10 * Hit(.55f))
                .Turn("armR", 0, 0, -12 * Hit(.05f));
        var places = dummy.Place(new Pose());
        void Off(string joint, float at, Vector3 speed, Vector3 spin, Rest rest)
        {
            if (t > at) pose.Loose[joint] = Fly(places[dummy.Number(joint)], speed, spin, t - at, rest);
        }
        Off("hat", 0, new(.34f, 2.1f, .34f), new(200, 330, 0), new(.03f, Pose.Angle(40, 0, 0) * Quaternion.Inverse(Pose.Angle(0, -5, -7)),
            P(.28f, 0, 0), P(-.28f, 0, 0), P(0, 0, .28f), P(0, 0, -.28f)));
        Off("handR", .5f, new(-.12f, 1.7f, .2f), new(60, 0, 420), new(.045f, Pose.Angle(20, 90, 0), P(-.2f, 0, 0)));
        Off("armL", 1, new(-.16f, 1.5f, .42f), new(60, 30, 300), new(.07f, Pose.Angle(24, 0, 0), P(.52f, 0, 0)));
        return pose;
    }

    /// <summary>It rocks on its spring when something hits it.</summary>
    public static Pose DummyRocks(float t)
    {
        float hit = 1.3f * Ring(t, 2.2f, 3);
        return new Pose().Turn("body", 14 * hit, -15 * hit).Turn("head", 0, -20 * Ring(t - .03f, 2.2f, 3), 7 * hit)
            .Turn("armL", 0, 0, 12 * Ring(t - .05f, 2.4f, 3)).Turn("armR", 0, 0, -12 * Ring(t - .05f, 2.4f, 3));
    }

    /// <summary>The robot's left arm drops off; the bright spring stays, and he looks for it.</summary>
    public static Pose Robot(Toy robot, float t)
    {
        float shock = 1.3f * Ring(t, 2.4f, 3.5f), look = Keys(t, .35f, 0, .6f, 1, 1.2f, 1, 1.5f, 0);
        var stand = People.Stand;
        var pose = Rig.Solve(robot, stand with
        {
            ChestYaw = 24 * shock, ChestRoll = -8 * shock, Roll = -3 * shock, R = stand.R with { Out = stand.R.Out + 24 * Max(0, shock) },
            HeadYaw = 52 * look, HeadPitch = 20 * look, Tail = 25 * Ring(t, 5, 3),
        });
        if (t <= .03f) return pose;
        var shoulder = robot.Place(Rig.Solve(robot, stand))[robot.Number("armL")];
        pose.Loose["armL"] = Fly(shoulder, new(.34f, 1.9f, .25f), new(60, 40, 330), t - .03f,
            new(.085f, Pose.Angle(-30, 0, 90), P(0, -.54f, 0)));
        return pose;
    }

    /// <summary>
    /// The pig is hit: it swells, the shells fall apart on their hinges, coins hop out in arcs, and the key rises for the player to take.
    /// </summary>
    public static Pose Pig(float t)
    {
        float swell = 1 + .16f * Keys(t, 0, 0, .05f, -.5f, .17f, 1, .2f, .6f, .24f, 0), since = Max(0, t - .18f);
        float open = Min(88, since * 620) - (since > .142f ? 16 * Abs(Sin((since - .142f) * 13)) * Exp(-(since - .142f) * 5) : 0);
        var pose = new Pose().Size("pig", swell).Shift("pig", 0, .37f * (swell - 1), 0)
            .Turn("shellR", 0, 0, open).Turn("shellL", 0, 0, -open).Shift("shellR", 0, open * .001f, 0).Shift("shellL", 0, open * .001f, 0)
            .Shift("tail", 0, -.20f * Soft(.22f, .5f, t), -.12f * Soft(.2f, .5f, t));
        if (since > 0)
        {
            for (int i = 0; i < Models.Pig.Coins; i++)
            {
                float a = i * 1.05f + .5f, v = .42f + .1f * (i % 3);
                pose.Loose["coin" + i] = Fly(Matrix4x4.CreateTranslation(0, .36f, 0),
                    new(v * Sin(a), 1.9f + .3f * (i % 2) + .1f * i, v * Cos(a)), new(90, 600, 60),
                    since, new(.012f, Pose.Angle(i * 50, 90, 0), P(.05f, 0, 0), P(-.05f, 0, 0), P(0, .05f, 0), P(0, -.05f, 0)));
            }
            pose.Loose["snout"] = Fly(Matrix4x4.CreateTranslation(0, .37f, .3f), new(.05f, 1.1f, .5f), new(0, -300, 40), since,
                new(.01f, Pose.Angle(15, -90, 0), P(0, .09f, 0), P(0, -.09f, 0), P(0, 0, .075f)));
        }
        float rise = 1 - Exp(-since * 4) * Cos(since * 5);
        return pose.Shift("key", 0, .46f * rise, 0).Turn("key", 420 * Soft(.18f, 1.6f, t)).Size("key", 1 + .5f * Soft(.2f, .6f, t));
    }
}
