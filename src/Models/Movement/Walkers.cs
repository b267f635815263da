/*
 * Gives the pose of the wooden walker, a Doll, for any moment t in seconds. Walk layers its
 * result: a style chosen by gait, then the gait's own Step, then a little wandering of head and
 * chest. Idle and FallBack are worked out by formula from t alone. The other hits, falls and
 * attacks read a static Take, built once from People.Stand, and Attack adds the lift of a foot to
 * what it reads. The methods write no field, so moments may be asked for in any order.
 */
using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>
/// Movements of the wooden walker: five walks that share one step and differ in what hangs, what is stiff and what comes late.
/// </summary>
static class Walkers
{
    /// <summary>
    /// The numbers go by position, so the rows compare column by column; a shorter row leaves its
    /// last ones to Gait. A new gait also needs a place in gaits and an arm in the switch of Walk,
    /// or it falls through to Sneaking.
    /// </summary>
    public static readonly Gait
        Shuffle = new(1.5f, .62f, .05f, .66f, .12f, .012f, .07f, 7, 14, 4, 22, 2, .5f, .35f),
        March = new(1.0f, .95f, .17f, .56f, .13f, .012f, .09f, 4, -4, 0, 4, 24),
        Limp = new(1.25f, .80f, .12f, .62f, .12f, .02f, .06f, 9, 10, 14, 30, 8, .40f, .3f),
        Stagger = new(1.35f, .85f, .13f, .60f, .06f, .03f, .11f, 13, 6, 24, 28, 10, .47f),
        Sneak = new(1.7f, .90f, .34f, .62f, .10f, .03f, .04f, 6, 26, 0, 36, -24);

    /// <summary>
    /// The index here picks the arm in Walk, from 0 for Shuffle to 4 for Sneak, so both must keep
    /// one order. The list has to stand below the gaits: static fields are filled from top to
    /// bottom, and above them it would pick up gaits not yet made.
    /// </summary>
    static readonly Gait[] gaits = [Shuffle, March, Limp, Stagger, Sneak];

    public static Doll Walk(Gait gait, float t)
    {
        // One cycle is a whole turn of w, so what is taken off inside a sine is a delay in
        // radians: Sin(w - .9) comes .9 / Tau, about a seventh of a cycle, behind Sin(w).
        float w = t / gait.Cycle * Tau;
        // No style below sets Mouth, so this slow drift shows in all five.
        var d = People.Stand with { Mouth = .25f + .2f * Noise(t * 1.1f, 3) };
        // Limping takes the plain share of the cycle, because its dip is keyed from 0 to 1.
        // Sneaking needs seconds as well, for a glance that is not tied to the step. Staggering
        // runs on w * .5 and comes round only after two cycles, so a loop of a single cycle would
        // break its sway in the middle.
        d = Array.IndexOf(gaits, gait) switch
        {
            0 => Shuffling(d, w),
            1 => Marching(d, w),
            2 => Limping(d, t / gait.Cycle),
            3 => Staggering(d, w),
            _ => Sneaking(d, w, t),
        };
        // Step is given the styled doll. The other way round, fixed values such as Y = -.05 in
        // Shuffling would wipe out what Step had put there.
        d = gait.Step(t, d);
        // Added on top, not set, so that the looking about of Sneaking and any yaw from Step
        // remain.
        float wander = Noise(t * 1.3f, 0);
        return d with { HeadYaw = d.HeadYaw + 5 * wander, ChestYaw = d.ChestYaw + 3 * wander };
    }

    /// <summary>Hands hang, one foot drags.</summary>
    static Doll Shuffling(Doll d, float w) => d with
    {
        R = d.R with { Lift = 62 + 7 * Sin(w - 1), Wrist = -52, Elbow = 26 },
            L = d.L with { Lift = 48 + 8 * Sin(w + 1.2f), Wrist = -52, Elbow = 40 },
        HeadRoll = 15 + 6 * Sin(w - .9f), ChestRoll = -5, Y = -.05f,
    };

    /// <summary>A wind-up soldier: rocks from foot to foot.</summary>
    static Doll Marching(Doll d, float w) => d with
    {
        R = d.R with { Lift = 88 + 3 * Cos(2 * w - 1), Elbow = 3, Out = 5 },
            L = d.L with { Lift = 91 + 3 * Cos(2 * w - 1.3f), Elbow = 3, Out = 5 },
        Roll = 5 * Sin(w - .3f), HeadPitch = -7,
    };

    /// <summary>Falls onto the short leg.</summary>
    static Doll Limping(Doll d, float phase)
    {
        // Pairs of time and value: 0 at the start, 1 at .16, back to 0 at .5 and flat to the end.
        // Shifted by .40, the dip begins at phase .6, is deepest at .76 and is over at .1 of the
        // next cycle. Both ends are 0, so the wrap by % 1 makes no jump.
        float dip = Keys((phase + .40f) % 1, 0, 0, .16f, 1, .5f, 0, 1, 0);
        return d with
        {
            Roll = -9 * dip, Y = d.Y - .06f * dip, ChestRoll = 15 * dip, HeadRoll = -12 * dip,
            R = d.R with { Lift = 82, Elbow = 22, Wrist = -35 }, L = d.L with { Lift = -8, Out = 22 + 12 * dip, Elbow = 12 },
        };
    }

    /// <summary>Two steps to one great sway.</summary>
    static Doll Staggering(Doll d, float w) => d with
    {
        Roll = 8 * Sin(w * .5f), X = .07f * Sin(w * .5f + .4f), ChestRoll = 14 * Sin(w * .5f - .8f), ChestPitch = 9 * Sin(w * .5f + 1.6f),
        HeadRoll = 20 * Sin(w * .5f - 1.7f), HeadPitch = 9 * Sin(w - 1),
        R = d.R with { Out = 30 + 20 * Sin(w * .5f - 1.2f), Elbow = 26 }, L = d.L with { Out = 30 - 20 * Sin(w * .5f - 1.4f), Elbow = 26 },
    };

    /// <summary>On tiptoe, paws up, looking about.</summary>
    static Doll Sneaking(Doll d, float w, float t) => d with
    {
        R = d.R with { Lift = 74 + 9 * Sin(w + .5f), Elbow = 88 + 10 * Sin(w), Wrist = -70, Out = 8 },
        L = d.L with { Lift = 74 - 9 * Sin(w + .5f), Elbow = 88 - 10 * Sin(w), Wrist = -70, Out = 8 },
        Y = -.14f, HeadPitch = -14, HeadYaw = 26 * Noise(t * 1.2f, 1),
    };

    /// <summary>He stands and sways, and now and then he remembers something.</summary>
    public static Doll Idle(float t)
    {
        // A sway takes Tau / 1.26, very nearly 5 seconds.
        float w = t * 1.26f;
        var d = People.Stand;
        // The chest rolls against the hips and .5 radians late, about .4 s; the head comes 1.1
        // radians late, about .9 s. The chest nods on 2 * w, twice for each sway.
        return d with
        {
            X = .03f * Sin(w), Roll = 3 * Sin(w), ChestRoll = -5 * Sin(w - .5f), ChestPitch = 7 + 2 * Sin(2 * w),
                HeadRoll = 12 * Sin(w - 1.1f), HeadPitch = -4,
            HeadYaw = 16 * Noise(t * .8f, 4), Mouth = .25f + .2f * Noise(t, 3),
            R = d.R with { Lift = 22 + 4 * Sin(w - .8f), Wrist = -40, Elbow = 20 },
                L = d.L with { Lift = 12 - 4 * Sin(w - .9f), Wrist = -35, Elbow = 12 },
        };
    }

    /// <summary>
    /// Each edit starts from the key before, so what it leaves out stays: Mouth = .3 from .52 still
    /// holds at .74. The chest swings past its rest and back, -34, -28, 10, -4, and the arm trails
    /// it by the lags in Take. The last key drops all edits and returns to the stand.
    /// </summary>
    static readonly Take shoulder = new Take(People.Stand)
        .Key(.10f, d => d with
        {
            Yaw = -14, ChestYaw = -34, ChestPitch = -10, HeadYaw = 20, Z = -.06f, Y = -.05f, Mouth = 1,
            R = d.R with { Lift = -30, Out = 44 }, L = d.L with { Lift = 42, Elbow = 50 },
        })
        .Key(.26f, d => d with { Z = -.10f, Y = -.08f, ChestYaw = -28, HeadYaw = 4, HeadRoll = 10, R = d.R with { Lift = 20, Out = 62 } })
        .Key(.52f, d => d with
        {
            Yaw = 3, ChestYaw = 10, ChestPitch = 12, HeadYaw = -6, HeadRoll = -8, Y = -.04f, Z = -.02f, Mouth = .3f,
            R = d.R with { Lift = 34, Out = 20 }, L = d.L with { Lift = 12 },
        })
        .Key(.74f, d => d with { ChestYaw = -4, ChestPitch = 2 })
        .Key(1, _ => People.Stand);

    /// <summary>Struck at the shoulder: the chest spins and the arm follows.</summary>
    public static Doll HitShoulder(float t) => shoulder.At(t);

    /// <summary>
    /// The spring is written out by hand: pitch goes -48, -30, 26, -8, 3, and then the roll takes
    /// over with 16, -13, 6. Signs alternate and sizes shrink, so a key put in between should keep
    /// to that pattern.
    /// </summary>
    static readonly Take head = new Take(People.Stand)
        .Key(.10f, d => d with
        {
            HeadPitch = -48, ChestPitch = -16, Pitch = -4, Z = -.05f, Mouth = 1, R = d.R with { Lift = 28, Out = 26 },
                L = d.L with { Lift = 34, Out = 26 },
        })
        .Key(.24f, d => d with
        {
            HeadPitch = -30, ChestPitch = -22, Z = -.10f, Y = -.04f, FeetTip = -12, R = d.R with { Lift = 52 }, L = d.L with { Lift = 60 },
        })
        .Key(.46f, d => d with { HeadPitch = 26, ChestPitch = 14, Z = .03f, FeetTip = 6, Mouth = 0, R = d.R with { Lift = 8 },
            L = d.L with { Lift = 4 } })
        .Key(.62f, d => d with { HeadPitch = -8, HeadRoll = 16, ChestPitch = 4, FeetTip = 0 })
        .Key(.78f, d => d with { HeadRoll = -13, HeadPitch = 3 })
        .Key(.92f, d => d with { HeadRoll = 6 })
        .Key(1.1f, _ => People.Stand);

    /// <summary>Struck at the head, which nods on its spring.</summary>
    public static Doll HitHead(float t) => head.At(t);

    /// <summary>
    /// The only take here that does not end in the stand; its last pose lies on the ground at Pitch
    /// 89. Tip 76 and Ankle 62, set at .60, are not touched again and last to the end. Plant is a
    /// number like the others, so it fades to 0 between 1 and 1.32 and does not switch. The 88, 85,
    /// 89 of Pitch make the small bounce.
    /// </summary>
    static readonly Take crumple = new Take(People.Stand)
        .Key(.12f, d => d with { ChestPitch = -14, HeadPitch = -24, Z = -.04f, Mouth = 1, R = d.R with { Lift = 30 },
            L = d.L with { Lift = 20 } })
        .Key(.42f, d => d with
        {
            Y = -.40f, Z = .26f, Pitch = -6, ChestPitch = 14, HeadPitch = 18, FeetTip = 44, R = d.R with { Lift = 10, Out = 24 },
                L = d.L with { Lift = 4, Out = 24 },
        })
        .Key(.60f, d => d with
        {
            Y = -.45f, Z = .42f, Pitch = -3, ChestPitch = 22, HeadPitch = 30,
            RightLeg = d.RightLeg with { Tip = 76, Swing = -3, Knee = 90, Ankle = 62 },
                LeftLeg = d.LeftLeg with { Tip = 76, Swing = 0, Knee = 90, Ankle = 62 },
        })
        .Key(.74f, d => d with { ChestPitch = 8, HeadPitch = 12, ChestRoll = 6 })
        .Key(1, d => d with
        {
            Pitch = 14, Z = .46f, ChestPitch = 10, ChestRoll = -4, HeadPitch = -12, R = d.R with { Lift = 20 }, L = d.L with { Lift = 24 },
            RightLeg = d.RightLeg with { Swing = 12 }, LeftLeg = d.LeftLeg with { Swing = 14 },
        })
        .Key(1.32f, d => d with
        {
            Pitch = 88, Y = -1, Z = .84f, ChestPitch = -4, ChestRoll = 0, HeadPitch = -20,
            RightLeg = d.RightLeg with { Plant = 0, Swing = 2, Knee = 26 }, LeftLeg = d.LeftLeg with { Plant = 0, Swing = 2, Knee = 34 },
            R = d.R with { Lift = -8, Elbow = 4, Out = 30 }, L = d.L with { Lift = -10, Elbow = 4, Out = 30 },
        })
        .Key(1.44f, d => d with { Pitch = 85, RightLeg = d.RightLeg with { Knee = 50 }, LeftLeg = d.LeftLeg with { Knee = 42 } })
        .Key(1.66f, d => d with { Pitch = 89, Mouth = .2f, RightLeg = d.RightLeg with { Knee = 3 }, LeftLeg = d.LeftLeg with { Knee = 5 } })
        .Key(1.8f, d => d with { HeadRoll = 10 });

    /// <summary>The knees give way, he thinks about it, then he lies on his face.</summary>
    public static Doll FallFront(float t) => crumple.At(t);

    /// <summary>Backwards, stiff as a board, with two small bounces. He turns about his heels.</summary>
    public static Doll FallBack(float t)
    {
        // Seconds since the back meets the ground; negative while he still falls.
        float since = t - .80f;
        // Half sine waves, each 0 at both ends, so they join without a jump: 11 degrees at .13 s
        // after the landing, then 4 degrees at .34 s.
        float bounce = since switch
        {
            <= 0 => 0,
            < .26f => 11 * Sin(PI * since / .26f),
            < .42f => 4 * Sin(PI * (since - .26f) / .16f),
            _ => 0,
        };
        // First a lean to 3 degrees, then a fall that gathers speed: halfway, at t = .49, it is 3
        // + 86 * .5^2.3, about 20 degrees. The branch for t < .18 also keeps the base of Pow from
        // going negative, which would give NaN.
        float angle = since > 0 ? 90 - bounce : t < .18f ? Keys(t, 0, 0, .18f, 3) : Min(90, 3 + 86 * Pow((t - .18f) / .62f, 2.3f));
        var (sin, cos) = SinCos(angle * Angles.Degree);
        // The head follows this ringing both ways, but the legs take only its positive half
        // through Max and so never swing below 2. The left leg answers .04 s later and harder,
        // which keeps the two from moving as one.
        float shock = Ring(since, 3.2f, 5);
        var d = People.Stand;
        // Pitch, Y and Z all come from the one angle, which keeps the body on its circle:
        // something one unit above the heels sinks by 1 - cos and slides back by sin. Lying at 90
        // degrees, Y is -1 + .10 - .2 = -1.1 and Z is -1.05.
        return d with
        {
            Pitch = -angle, Y = cos - 1 + .10f * sin - .2f * Soft(.66f, .8f, t), Z = -sin - .05f * (1 - cos),
            RightLeg = d.RightLeg with { Plant = 0, Out = 3, Swing = 2 + 12 * Max(0, shock) },
            LeftLeg = d.LeftLeg with { Plant = 0, Out = 3, Swing = 2 + 24 * Max(0, Ring(since - .04f, 3, 5)) },
            R = d.R with { Lift = 8 + 78 * Keys(t, .05f, 0, .45f, 1, .8f, .9f, 1, .05f), Out = 8 + 34 * Soft(.8f, 1.1f, t), Elbow = 6 },
            L = d.L with { Lift = 8 + 70 * Keys(t, .1f, 0, .5f, 1, .82f, .9f, 1.06f, .05f), Out = 8 + 34 * Soft(.8f, 1.1f, t), Elbow = 6 },
            HeadPitch = 16 * Soft(.5f, .9f, t) + 14 * shock, Mouth = .9f * (1 - Soft(.9f, 1.2f, t)),
        };
    }

    /// <summary>
    /// The arms rise for .36 s and hang back until .52; then the right one drops from 166 to 78 in
    /// only .22 s. The left foot goes out to Z = .42 at .74 and stays there until the way back to
    /// the stand begins at 1.16.
    /// </summary>
    static readonly Take attack = new Take(People.Stand)
        .Key(.36f, d => d with
        {
            Z = -.10f, Y = -.08f, Pitch = -6, ChestPitch = -16, HeadPitch = 20, Mouth = .9f, LeftLeg = d.LeftLeg with { Tip = 20 },
            R = d.R with { Lift = 166, Out = 20, Elbow = 48, Wrist = -40 }, L = d.L with { Lift = 156, Out = 20, Elbow = 42, Wrist = -40 },
        })
        .Key(.52f, d => d with { Y = -.05f, Z = -.12f, ChestPitch = -20, Mouth = 1.2f })
        .Key(.74f, d => d with
        {
            Z = .24f, Y = -.13f, Pitch = 12, ChestPitch = 26, HeadPitch = -24, ChestYaw = 12,
            R = d.R with { Lift = 78, Elbow = 10, Wrist = 20 }, L = d.L with { Lift = 92, Elbow = 14, Wrist = 20 },
            RightLeg = d.RightLeg with { Tip = 34 }, LeftLeg = d.LeftLeg with { Z = .42f, Tip = 0 },
        })
        .Key(.92f, d => d with { ChestPitch = 32, Y = -.17f, Mouth = .1f, ChestYaw = 20, R = d.R with { Lift = 34 },
            L = d.L with { Lift = 46 } })
        .Key(1.16f, d => d with { ChestPitch = 20, HeadPitch = -12, HeadYaw = -14, Y = -.12f, R = d.R with { Lift = 22 },
            L = d.L with { Lift = 30 } })
        .Key(1.5f, _ => People.Stand);

    /// <summary>A slow rise that warns, a fast swipe with one long step, a moment of surprise at having missed.</summary>
    public static Doll Attack(float t)
    {
        var d = attack.At(t);
        // Without this the foot would slide along the ground. It rises by .12 on the way out and
        // .07 on the way back, with times taken from the keys at .52, .74, 1.16 and 1.5: move them
        // together.
        d.LeftLeg.Y = .12f * Keys(t, .52f, 0, .63f, 1, .74f, 0) + .07f * Keys(t, 1.16f, 0, 1.33f, 1, 1.5f, 0);
        return d;
    }

    /// <summary>
    /// HeadRoll = 0 and FeetTip = 0 are needed, since an edit would otherwise inherit the 12 and
    /// the 14 of the key before.
    /// </summary>
    static readonly Take grab = new Take(People.Stand)
        .Key(.40f, d => d with
        {
            Z = -.06f, Y = -.06f, ChestPitch = -10, HeadPitch = 12, HeadRoll = 12, Mouth = .6f,
            R = d.R with { Lift = 60, Out = 60, Elbow = 50, Wrist = -30 }, L = d.L with { Lift = 60, Out = 60, Elbow = 50, Wrist = -30 },
        })
        .Key(.62f, d => d with
        {
            Z = .12f, Pitch = 10, ChestPitch = 18, HeadPitch = -18, HeadRoll = 0, Mouth = 1.2f, FeetTip = 14,
            R = d.R with { Lift = 88, Out = -8, Elbow = 14, Wrist = 10 }, L = d.L with { Lift = 88, Out = -8, Elbow = 14, Wrist = 10 },
        })
        .Key(.84f, d => d with { ArmsElbow = 60, ChestPitch = 8, HeadPitch = 10, Mouth = .2f, FeetTip = 0, Z = .04f })
        .Key(1.1f, d => d with { HeadYaw = 20, ArmsLift = 50, ArmsOut = 16 })
        .Key(1.4f, _ => People.Stand);

    /// <summary>Both arms close on what is no longer there; he looks where it went.</summary>
    public static Doll Grab(float t) => grab.At(t);

    /// <summary>
    /// ArmsOut = 34 from the first key holds until the stand comes back, while ArmsLift is brought
    /// to 0 by hand at .90. The dizziness is the roll of 18, -14, 6 after the blow.
    /// </summary>
    static readonly Take headbutt = new Take(People.Stand)
        .Key(.34f, d => d with { Z = -.14f, Pitch = -10, ChestPitch = -20, HeadPitch = -26, ArmsLift = -30, ArmsOut = 34, Mouth = .3f,
            FeetTip = -10 })
        .Key(.56f, d => d with { Z = .16f, Y = -.10f, Pitch = 20, ChestPitch = 34, HeadPitch = 26, ArmsLift = -60, FeetTip = 18,
            Mouth = 0 })
        .Key(.70f, d => d with { ChestPitch = 20, HeadPitch = -20, Z = .08f, FeetTip = 4 })
        .Key(.90f, d => d with { Pitch = 2, ChestPitch = 2, HeadPitch = -4, HeadRoll = 18, ArmsLift = 0, Y = -.03f, FeetTip = 0 })
        .Key(1.08f, d => d with { HeadRoll = -14 })
        .Key(1.24f, d => d with { HeadRoll = 6 })
        .Key(1.45f, _ => People.Stand);

    /// <summary>He lowers his hat and charges; it makes him dizzy.</summary>
    public static Doll Headbutt(float t) => headbutt.At(t);
}
