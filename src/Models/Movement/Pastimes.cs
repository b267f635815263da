using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>What the friend does in a level while nothing happens. Her left is the player's right.</summary>
static class Pastimes
{
    /// <summary>Seconds until she begins anew.</summary>
    public const float Round = 13.2f;

    /// <summary>An arm shows the way, twice, and between that she looks whether the player has seen it.</summary>
    public static Doll Points(float t)
    {
        float now = t % 6.6f, arm = Keys(now, .3f, 0, .7f, 1, 5.4f, 1, 5.9f, 0), back = Keys(now, 2.2f, 0, 2.5f, 1, 3.5f, 1, 3.8f, 0);
        float jab = Max(0, Sin((now - .9f) * 7)) * Keys(now, .8f, 0, 1, 1, 2, 1, 2.2f, 0);
        var d = People.Idle(t, 5);
        d.X += .07f * arm;
        d.Roll += -5 * arm;
        d.ChestYaw += 14 * arm;
        d.ChestRoll += -7 * arm;
        d.HeadYaw = float.Lerp(d.HeadYaw, 46 - 62 * back, arm);
        d.HeadRoll += 5 * back;
        d.Grin = back;
        d.Mouth = .3f * back;
        d.L = Between(d.L, 16, 92 + 7 * jab, 19 - 16 * jab, arm);
        d.R = d.R with { Reach = arm, X = -.145f, Y = -.285f, Z = .06f, Wrist = 30 * arm };
        d.RightLeg.Tip += 16 * arm;
        return d;
    }

    static Arm Between(Arm arm, float lift, float aside, float elbow, float k) =>
        arm with { Lift = float.Lerp(arm.Lift, lift, k), Out = float.Lerp(arm.Out, aside, k), Elbow = float.Lerp(arm.Elbow, elbow, k) };

    /// <summary>Both arms high, from side to side, as one waves to a ship.</summary>
    public static Doll Waves(float t)
    {
        float swing = Sin(t * Tau / 1.65f), late = Sin(t * Tau / 1.65f - .5f), wave = 1 - Keys(t % 6.6f, 4.6f, 0, 5, 1, 6.1f, 1, 6.5f, 0);
        var d = People.Idle(t, 2);
        d.X += .05f * swing * wave;
        d.Roll += 3 * swing * wave;
        d.ChestRoll += -7 * swing * wave;
        d.HeadRoll += 6 * late * wave;
        d.HeadPitch -= 6 * wave;
        d.Grin = wave;
        d.Mouth = .45f * wave;
        d.R = Between(d.R, 164, 22 - 20 * swing, 14 + 12 * late, wave);
        d.L = Between(d.L, 164, 22 + 20 * swing, 14 - 12 * late, wave);
        d.RightLeg.Tip += 14 * Max(0, -swing) * wave;
        d.LeftLeg.Tip += 14 * Max(0, swing) * wave;
        return d;
    }

    /// <summary>On the floor, knees up, leaning back on one hand; her toes keep time to a song.</summary>
    public static Doll Sits(float t)
    {
        float breath = Sin(t * 2.1f), look = Noise(t * .5f, 4), tap = Max(0, Sin(t * Tau / 1.1f));
        var d = People.Stand;
        d.Y = -.8f;
        d.Z = -.25f;
        d.Pitch = -14;
        d.ChestPitch = 6 + breath;
        d.ChestYaw = -6;
        d.HeadYaw = 26 * look;
        d.HeadPitch = 4 + breath;
        d.HeadRoll = 5 * Sin(t * Tau / 2.2f);
        d.Lids = Blink(t, 3);
        d.Grin = 1;
        d.Mouth = .14f;
        d.RightLeg = new() { X = -.15f, Z = .52f, Yaw = -12, Plant = 1, Tip = -16 * tap };
        d.LeftLeg = new() { X = .17f, Z = .42f, Yaw = 12, Plant = 1 };
        d.R = d.R with { Lift = -38, Out = 24, Elbow = 6, Wrist = -40 };
        d.L = d.L with { Lift = 52, Out = 6, Elbow = 24 };
        return d;
    }

    /// <summary>She holds on to a frame at her left, and leans out of it to see more.</summary>
    public static Doll Leans(float t)
    {
        float far = Keys(t % 6.6f, .4f, 0, 1.1f, 1, 4.2f, 1, 5, 0), sway = Sin(t * 1.9f), look = Noise(t * .6f, 7);
        var d = People.Stand;
        d.X = -.06f - .16f * far + .01f * sway;
        d.Y = -.02f - .03f * far;
        d.Roll = 5 + 9 * far;
        d.ChestRoll = 4 + 12 * far + sway;
        d.ChestPitch = 4;
        d.HeadRoll = -4 - 8 * far;
        d.HeadYaw = -12 * far + 16 * look;
        d.HeadPitch = -2;
        d.Lids = Blink(t, 4);
        d.Grin = far;
        d.Mouth = .25f * far;
        d.L = d.L with { Lift = 20, Out = 78 + 8 * far, Elbow = 34 - 26 * far, Wrist = -10 };
        d.R = d.R with { Lift = 70 * far, Out = 20 + 26 * far + 9 * far * Sin(t * 12), Elbow = 20 + 50 * far };
        d.RightLeg = d.RightLeg with { Tip = 24 * far, X = -.12f };
        d.LeftLeg = d.LeftLeg with { X = .12f };
        return d;
    }

    /// <summary>Feet apart, knees soft, arms out: the ride rocks, and she likes it.</summary>
    public static Doll Rides(float t)
    {
        float rock = Sin(t * Tau / 2.2f), late = Sin(t * Tau / 2.2f - .7f), bump = Sin(t * Tau / .55f);
        float joy = Keys(t % 6.6f, 3.6f, 0, 3.9f, 1, 5.2f, 1, 5.6f, 0);
        var d = People.Stand;
        d.X = .05f * rock;
        d.Y = -.13f - .014f * bump;
        d.Yaw = 24;
        d.Roll = 5 * rock;
        d.ChestRoll = -9 * late;
        d.ChestPitch = 9 - 12 * joy;
        d.ChestYaw = -8;
        d.HeadYaw = -14;
        d.HeadRoll = 5 * late;
        d.HeadPitch = -4 - 8 * joy;
        d.Lids = Blink(t, 6);
        d.Grin = 1;
        d.Mouth = .2f + .5f * joy;
        d.Tail = 10 * bump;
        d.RightLeg = new() { X = -.3f, Z = .06f, Yaw = -4, Plant = 1 };
        d.LeftLeg = new() { X = .3f, Z = -.06f, Yaw = 34, Plant = 1 };
        d.R = d.R with { Lift = 14 + 130 * joy, Out = 62 + 14 * rock - 30 * joy, Elbow = 22 };
        d.L = d.L with { Lift = 14, Out = 62 - 14 * rock, Elbow = 22 };
        return d;
    }
}
