using static System.MathF;

namespace Models;

/// <summary>Things on strings, whose nail is carried about and stops: they swing on.</summary>
static class Pendulum
{
    const int Steps = 240;              // a second
    const float Gravity = 9.8f, Air = .85f;

    /// <summary>The degrees of each step of a loop. Its nail is somewhere at each time; the string has a length in metres.</summary>
    public static float[] Swings(Func<float, Vector2> nail, float loop, float length)
    {
        const float step = 1f / Steps;
        var all = new float[(int)Round(loop * Steps)];
        float angle = 0, speed = 0;
        for (int round = 0; round < 4; round++)
        {
            for (int i = 0; i < all.Length; i++)
            {
                float t = i * step;
                var pull = (nail((t + step) % loop) + nail((t - step + loop) % loop) - 2 * nail(t)) / (step * step);
                speed += step * (-(Gravity + pull.Y) / length * Sin(angle) - pull.X / length * Cos(angle) - Air * speed);
                angle += step * speed;
                all[i] = angle / Angles.Degree;
            }
        }
        return all;
    }

    public static float At(float[] swings, float t, float loop) => swings[(int)Round(t % loop * Steps) % swings.Length];
}
