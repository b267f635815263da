/*
 * Builds three cheers as functions of the time t: each call copies the shared happy pose, bends it
 * with curves of t and returns it, so moments can be asked for in any order. Hop and Leaps let
 * Jump add crouch, flight and landing first, then set arms, face and head. Leaps calls Jump twice
 * and finally carries the feet round with Turned, which the turning dances use too.
 */
using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Three ways to be glad: a fist for 5 points, a hop for 10, two leaps with a turn for 15.</summary>
static class Cheers
{
    /// <summary>
    /// Doll is a struct, so each cheer changes its own copy and this one stays as it is.
    /// </summary>
    static readonly Doll happy = People.Stand with { Grin = 1 };

    static float Brows(float t) => .7f * Keys(t, 0, 0, .15f, 1, 1.1f, 1, 1.5f, 0);

    public static Doll Fist(float t)
    {
        var d = happy;
        // The dip to -.25 winds up: Lift goes to about -30 degrees at .16, then strikes up to 118
        // at .34.
        float pump = Keys(t, 0, 0, .16f, -.25f, .34f, 1, .5f, .72f, .66f, 1, 1, .9f, 1.35f, 0);
        float dip = Keys(t - .03f, 0, 0, .16f, 1, .34f, -.3f, .5f, .5f, .66f, -.1f, 1, 0);
        float bend = Max(0, Keys(t - .05f, 0, 0, .16f, .6f, .34f, .45f, .5f, 1, .66f, .45f, 1, .5f, 1.35f, 0));
        d.Brows = Brows(t);
        d.X = .03f * pump;
        d.Y -= .05f * dip;
        d.R = d.R with { Lift = 118 * pump, Elbow = 16 + 95 * bend, Out = 11 + 12 * pump };
        d.L.Elbow += 45 * pump;
        d.L.Out += 8 * pump;
        d.ChestYaw = 12 * pump;
        d.ChestRoll = 4 * pump;
        d.HeadRoll = -7 * pump;
        d.HeadPitch = -5 * pump + 5 * dip;
        d.LeftLeg.Tip = 14 * pump;
        d.Mouth = .45f * pump;
        d.Tail = 14 * dip;
        return d;
    }

    public static Doll Hop(float t)
    {
        var d = happy;
        // Jump adds to Y, ChestPitch, Tail and the legs; plain assignments to those further down
        // would wipe it out.
        Jump(ref d, t, .32f, .36f, .24f, .16f, .03f);
        // The wind-up takes up below 0, and high cuts that off so that only Lift swings backwards.
        float up = Keys(t, 0, 0, .2f, -.28f, .42f, 1, .8f, .9f, 1.05f, .95f, 1.45f, 0), high = Max(0, up);
        float wave = Sin((t - .5f) * 17) * Keys(t, .6f, 0, .75f, 1, 1.1f, 0);
        float bend = Keys(t - .06f, 0, 0, .2f, 1, .45f, 0, .72f, .9f, .95f, .2f, 1.45f, 0);
        var arm = new Arm { Lift = 158 * up, Out = 11 + 26 * high + wave * 9, Elbow = 16 - 12 * high + 34 * bend };
        // Only three numbers are taken from arm; the others keep their standing values.
        d.R = d.R with { Lift = arm.Lift, Out = arm.Out, Elbow = arm.Elbow };
        d.L = d.L with { Lift = arm.Lift, Out = arm.Out, Elbow = arm.Elbow + 5 * high };
        d.Brows = Brows(t);
        d.Mouth = .85f * Keys(t, .15f, 0, .35f, 1, 1, .9f, 1.4f, 0);
        d.HeadPitch = -11 * high + 8 * Keys(t, .05f, 0, .2f, 1, .34f, 0);
        return d;
    }

    public static Doll Leaps(float t)
    {
        var d = happy;
        Jump(ref d, t, .36f, .46f, .42f, .24f, .17f);
        // Takes off at 1.16 while the first landing, over at 1.27, still fades; both simply add
        // up.
        Jump(ref d, t, 1.16f, .40f, .32f, .20f, .05f);
        float lift = Keys(t, 0, 0, .24f, -.35f, .5f, 1, .9f, .62f, 1.06f, .5f, 1.3f, 1, 1.75f, .96f, 2.2f, 0), high = Max(0, lift);
        // The turn spans the second flight and is half done, 180 degrees, at its top at 1.36.
        float wag = Sin(t * 15) * Keys(t, 1.6f, 0, 1.7f, 1, 2, 0), turn = 360 * Soft(1.14f, 1.58f, t);
        float Bend(float at) => 6 + 45 * Keys(at, 0, .2f, .24f, 1, .48f, 0, .92f, 1, 1.28f, 0, 2.2f, .2f);
        d.R = d.R with { Lift = 150 * lift, Out = 11 + 34 * high + 10 * wag, Elbow = Bend(t) };
        d.L = d.L with { Lift = 150 * lift, Out = 11 + 34 * high - 10 * wag, Elbow = Bend(t - .03f) };
        d.Yaw = turn;
        // Turned after both jumps, so that their sideways spread goes round with the feet.
        d.RightLeg = Turned(d.RightLeg, turn);
        d.LeftLeg = Turned(d.LeftLeg, turn);
        d.Brows = Brows(t);
        d.Mouth = Keys(t, .2f, 0, .4f, 1, 1.9f, .9f, 2.2f, 0);
        d.HeadPitch = -13 * high;
        d.Lids = .9f * Keys(t, .45f, 0, .55f, 1, .75f, 1, .85f, 0);
        return d;
    }

    /// <summary>A jump: sinking, stretching, flying on a true arc, landing soft.</summary>
    static void Jump(ref Doll d, float t, float at, float air, float high, float deep, float apart)
    {
        // The flight must last over .12 / .7, about .17, or the tail's key times below stop
        // rising.
        float u = (t - at) / air, land = at + air;
        bool flies = u is > 0 and < 1;
        // The factor 4 makes the top equal high: at u = .5, 4 * .5 * .5 is 1.
        float y = flies ? 4 * high * u * (1 - u) : 0, spread = flies ? apart * Sin(PI * u) : 0;
        float sink = Keys(t, at - .26f, 0, at - .1f, 1, at + .01f, 0) + Keys(t, land - .01f, 0, land + .09f, .9f, land + .3f, -.04f,
            land + .45f, 0);
        float toe = 38 * Keys(t, at - .08f, 0, at + .02f, 1, at + air * .75f, .9f, land, .15f, land + .04f, 0);
        d.Y += y - deep * sink;
        d.RightLeg.X -= spread;
        d.LeftLeg.X += spread;
        // Feet rise slightly more than the hips, but get no sink, so a crouch lowers the body over
        // them.
        d.RightLeg.Y += y * 1.04f + spread * .25f;
        d.LeftLeg.Y += y * 1.04f + spread * .25f;
        d.RightLeg.Tip += toe;
        d.LeftLeg.Tip += toe;
        d.ChestPitch += 16 * Keys(t, at - .28f, 0, at - .1f, 1, at + .04f, -.5f, at + air * .6f, -.3f, land + .1f, .7f, land + .4f, 0);
        d.Tail += -30 * Keys(t, at - .1f, 0, at + .12f, 1, at + air * .7f, -.9f, land + .12f, .8f, land + .4f, 0);
    }

    public static Leg Turned(Leg leg, float degrees)
    {
        // Goes round the point X 0, Z 0, not round the hips; height is kept by the with below.
        var at = Vector3.Transform(new(leg.X, 0, leg.Z), Pose.Angle(degrees, 0, 0));
        return leg with { X = at.X, Z = at.Z, Yaw = leg.Yaw + degrees };
    }
}
