using static System.MathF;

namespace Models;

/// <summary>
/// One way of walking. Lengths are in hip heights, angles in degrees; Late shifts the left step and makes a limp. Nothing slides if the
/// figure moves at <see cref="Speed"/> times its hip height a second.
/// </summary>
sealed record Gait(float Cycle, float Stride, float Lift = .10f, float Down = .6f, float Width = .10f, float Bob = .02f, float Sway = .05f,
    float Twist = 8,
    float Lean = 4, float Arms = 28, float Heel = 32, float Toe = 16, float Late = .5f, float Left = 1)
{
    public float Speed => Stride / Cycle;

    /// <summary>When the right foot stands under the body, and the left one is on its way past it.</summary>
    public float Passes => Cycle * Down / 2;

    /// <summary>Feet are planned on the floor and the body is carried over them.</summary>
    public Doll Step(float t, Doll d)
    {
        float phase = t / Cycle, w = phase * Tau;
        d.RightLeg = Foot(d.RightLeg, phase % 1, 1, -1);
        d.LeftLeg = Foot(d.LeftLeg, (phase + Late) % 1, Left, 1);

        d.X -= Sway * Sin(w - .3f);
        d.Y += -.015f - Bob * Cos(2 * w - .6f);
        d.Yaw += Twist * Cos(w);
        d.Roll -= Twist * .4f * Sin(w - .3f);
        d.Pitch += Lean * .4f;

        // Chest, head and what hangs on them follow one after the other.
        d.ChestYaw -= Twist * 1.9f * Cos(w - .25f);
        d.ChestRoll += Twist * .6f * Sin(w - .5f);
        d.ChestPitch += Lean * .6f + 2 * Cos(2 * w - .9f);
        d.HeadYaw += Twist * .9f * Cos(w - .3f);
        d.HeadPitch += -Lean * .7f - 2.5f * Cos(2 * w - 1.6f);
        d.HeadRoll -= Twist * .25f * Sin(w - .8f);
        d.Tail += 9 * Cos(2 * w - 2.2f);
        d.R.Lift -= Arms * Cos(w - .25f);
        d.L.Lift += Arms * Cos(w - .25f);
        d.R.Elbow += Arms * .5f * (1 - Cos(w - .75f));
        d.L.Elbow += Arms * .5f * (1 + Cos(w - .75f));
        return d;
    }

    Leg Foot(Leg leg, float phase, float lift, float side)
    {
        float ahead = Stride * Down / 2, heel = Heel * Min(1, lift);
        leg.Plant = 1;
        leg.X = side * Width;
        leg.Yaw = side * 7;
        if (phase < Down)
        {
            leg.Z = ahead - Stride * phase;
            leg.Y = 0;
            leg.Tip = -Toe * (1 - Curves.Soft(0, .10f, phase)) + heel * Curves.Soft(Down - .2f, Down, phase);
            return leg;
        }
        float u = (phase - Down) / (1 - Down), swing = u * u * (3 - 2 * u);
        leg.Z = ahead - Stride * Down - Stride * (1 - Down) * u + Stride * swing;
        leg.Y = Lift * lift * Pow(Sin(PI * u), 1.2f);
        leg.Tip = Curves.Keys(u, 0, heel, .25f, heel * 1.2f, 1, -Toe);
        return leg;
    }
}
