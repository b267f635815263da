using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Movements of those who only come at night: the nutcracker, the showman, and the robot with its pie.</summary>
static class NightShift
{
    // ---------------------------------------------------------------- the nutcracker

    /// <summary>At attention: the gun at his shoulder, the drum before his chest.</summary>
    static readonly Doll guard = new()
    {
        Y = -.01f,
        R = new() { Lift = 4, Out = 24, Elbow = 136, Twist = -14 },
        L = new() { Lift = 24, Out = 16, Elbow = 82, Twist = 66 },
        RightLeg = new() { X = -.17f, Yaw = -8, Plant = 1 },
        LeftLeg = new() { X = .17f, Yaw = 8, Plant = 1 },
    };

    public static readonly Gait Parade = new(.92f, .80f, .26f, .54f, .15f, .02f, .07f, 4, -5, 0, 6, 30);

    /// <summary>One clack of his jaw: it sinks slowly and shuts in no time.</summary>
    static float Clack(float t, float at) => t < at ? Soft(at - .24f, at - .04f, t) * (1 - Soft(at - .035f, at, t)) : .16f * Max(0,
        Ring(t - at, 9, 14));

    const float Claps = .62f;                   // at this part of a step

    /// <summary>The claps of his jaw in so many double steps.</summary>
    public static ClipMark[] Clacks(int steps) =>
        [.. Enumerable.Range(0, 2 * steps).Select(static i => new ClipMark((i + Claps) * Parade.Cycle / 2 - Parade.Passes, "PlayJaw"))];

    /// <summary>Stiff in the knees; every step shakes him, and his jaw claps to it.</summary>
    public static Doll Marches(float t)
    {
        float w = t / Parade.Cycle * Tau, half = Parade.Cycle / 2;
        var d = Parade.Step(t, guard with { Mouth = .75f * Clack(t % half, half * Claps) });
        d.Roll += 4.5f * Sin(w - .3f);
        d.HeadRoll -= 4 * Sin(w - .9f);
        d.L.Lift += 3 * Cos(2 * w - 1);
        return d;
    }

    /// <summary>Between two shots: he holds still, as far as a wooden man can, and grinds his teeth.</summary>
    public static Doll Waits(float t) => guard with
    {
        Roll = 1.2f * Sin(t * 2.1f), HeadYaw = 16 * Noise(t * .7f, 2), HeadRoll = 2 * Sin(t * 2.1f - .6f), ChestPitch = -2 - Sin(t * 4.2f),
        Mouth = .5f * Clack(t % 1.5f, .8f) + .5f * Clack(t % 1.5f, 1.1f),
    };

    /// <summary>When the shot leaves the gun.</summary>
    public const float Shot = .62f;

    static readonly Take shoots = new Take(guard)
        .Key(.30f, d => d with
        {
            ChestYaw = 10, ChestPitch = 4, Pitch = 3, HeadYaw = -10, HeadPitch = 6, Z = .03f, Y = -.05f,
            R = d.R with { Lift = 82, Out = 0, Elbow = 8 }, L = d.L with { Lift = 34, Elbow = 96, Twist = 74 },
        })
        .Key(.55f, d => d with { Z = .05f, Y = -.07f, HeadPitch = 9 })
        .Key(.68f, d => d with
        {
            Z = -.11f, Y = -.02f, Pitch = -9, ChestPitch = -13, ChestYaw = -8, HeadPitch = -16, FeetTip = -16,
            R = d.R with { Lift = 112, Elbow = 26 }, L = d.L with { Lift = 10, Elbow = 60, Out = 34 },
        })
        .Key(.86f, d => d with { Z = .04f, Pitch = 4, ChestPitch = 5, ChestYaw = 2, HeadPitch = 5, FeetTip = 5,
            R = d.R with { Lift = 70, Elbow = 14 } })
        .Key(1.02f, d => d with { Z = 0, Pitch = 0, FeetTip = 0, HeadPitch = 0 })
        .Key(1.38f, _ => guard);

    /// <summary>He aims, his jaw sinks, and with the clack the cork flies. It throws him back on his heels.</summary>
    public static Pose Shoots(Toy toy, float t)
    {
        var d = shoots.At(t);
        d.Mouth = t < Shot ? 1.3f * Soft(.22f, .50f, t) * (1 - Soft(Shot - .035f, Shot, t)) : .3f * Max(0, Ring(t - Shot, 8, 9));
        float out1 = Keys(t, Shot - .02f, 0, Shot + .06f, 1, Shot + .16f, .72f, Shot + .4f, 0);
        return Rig.Solve(toy, d).Shift("cork", 0, -.42f * out1, .05f * Sin(t * 40) * out1);
    }

    static readonly Take ducks = new Take(guard)
        .Key(.08f, d => d with { Y = .01f, FeetTip = 10, Mouth = .9f })
        .Key(.27f, d => d with
        {
            Y = -.52f, Z = -.06f, FeetTip = 30, ChestPitch = 24, HeadPitch = 10, Mouth = 0,
            L = d.L with { Lift = 92, Elbow = 96, Twist = 84, Out = 0 }, R = d.R with { Lift = 30, Elbow = 128 },
        })
        .Key(.36f, d => d with { Y = -.47f })
        .Key(.80f, d => d with { HeadPitch = 6 })
        .Key(1.0f, d => d with { Y = -.26f, HeadPitch = -10, HeadYaw = 16, HeadRoll = 12, ChestPitch = 14 })
        .Key(1.2f, d => d with { HeadYaw = -12, HeadRoll = -6 })
        .Key(1.42f, d => d with { Y = .02f, FeetTip = 8, HeadYaw = 0, HeadRoll = 0, ChestPitch = -4, L = guard.L, R = guard.R })
        .Key(1.58f, _ => guard);

    /// <summary>Down behind his drum; only the hat is late. His teeth chatter until he dares to look past it.</summary>
    public static Pose Ducks(Toy toy, float t)
    {
        var d = ducks.At(t);
        d.Mouth += .22f * Abs(Sin(t * 34)) * Keys(t, .32f, 0, .42f, 1, .85f, 1, .95f, 0);
        return Rig.Solve(toy, d).Shift("hat", 0, .13f * Keys(t, .10f, 0, .22f, 1, .34f, 0) + .05f * Keys(t, 1.36f, 0, 1.46f, 1, 1.58f, 0),
            0);
    }

    /// <summary>When he leaves the floor and when he is back. He gets on meanwhile, if somebody moves him.</summary>
    public const float Leaps = .24f, Lands = .60f;

    static readonly Take hops = new Take(guard)
        .Key(.17f, d => d with { Y = -.26f, ChestPitch = 16, HeadPitch = -6, FeetTip = 12, Mouth = .1f })
        .Key(.27f, d => d with { Y = .04f, ChestPitch = -8, HeadPitch = 6, FeetTip = 40, Mouth = .9f, L = d.L with { Out = 30 },
            R = d.R with { Out = 32 } })
        .Key(.42f, d => d with { ChestPitch = 2, FeetTip = 10, L = d.L with { Out = 40, Lift = 36 } })
        .Key(.60f, d => d with { Y = 0, FeetTip = -4 })
        .Key(.70f, d => d with { Y = -.24f, ChestPitch = 18, HeadPitch = 10, FeetTip = 0, Mouth = 0, L = guard.L, R = guard.R })
        .Key(.86f, d => d with { Y = .01f, ChestPitch = -4, HeadPitch = -4, Roll = 4 })
        .Key(1.0f, _ => guard);

    /// <summary>Both boots at once, like a spring under a board.</summary>
    public static Pose Hops(Toy toy, float t)
    {
        var d = hops.At(t);
        float u = Math.Clamp((t - Leaps) / (Lands - Leaps), 0, 1), up = .62f * 4 * u * (1 - u);
        d.Y += up;
        d.RightLeg.Y = d.LeftLeg.Y = up;
        return Rig.Solve(toy, d).Shift("hat", 0, .12f * Keys(t, .40f, 0, .56f, 1, .70f, 0), 0);
    }

    /// <summary>A board that tips over its toes. He clacks once more when his chin meets the floor.</summary>
    public static Doll FallsFront(float t)
    {
        const float lies = .66f;
        float since = t - lies,
            bounce = since <= 0 ? 0 : since < .22f ? 10 * Sin(PI * since / .22f) : since < .36f ? 3 * Sin(PI * (since - .22f) / .14f) : 0;
        float angle = since > 0 ? 90 - bounce : t < .14f ? -5 * Sin(PI * t / .14f) : Min(90, 90 * Pow((t - .14f) / (lies - .14f), 2.2f));
        var (sin, cos) = SinCos(Max(0, angle) * Angles.Degree);
        float shock = Ring(since, 3.4f, 6), free = Soft(.05f, .4f, t);
        return guard with
        {
            Pitch = angle, Y = cos - 1, Z = sin + .12f * (1 - cos), HeadPitch = -12 * Soft(.4f, .66f, t) + 10 * shock,
            Mouth = since < 0 ? 1.1f * Soft(.1f, .4f, t) : .9f * Max(0, Ring(since, 2.6f, 5)),
            RightLeg = guard.RightLeg with { Plant = 0, Out = 4, Knee = 26 * Max(0, shock) },
            LeftLeg = guard.LeftLeg with { Plant = 0, Out = 4, Knee = 44 * Max(0, Ring(since - .03f, 3, 6)) },
            R = new() { Lift = float.Lerp(guard.R.Lift, -12, free), Out = float.Lerp(guard.R.Out, 42, free),
                Elbow = float.Lerp(guard.R.Elbow, 8, free) },
            L = new() { Lift = float.Lerp(guard.L.Lift, -10, free), Out = float.Lerp(guard.L.Out, 46, free),
                Elbow = float.Lerp(guard.L.Elbow, 8, free), Twist = guard.L.Twist * (1 - free) },
        };
    }

    /// <summary>Onto his seat, legs straight out like a doll's; a moment of dignity, then he lies down.</summary>
    static readonly Take fallsBack = new Take(guard)
        .Key(.10f, d => d with { Pitch = -8, ChestPitch = -18, HeadPitch = -30, Z = -.10f, FeetTip = -18, Mouth = 1.3f,
            L = d.L with { Out = 50, Twist = 20 }, R = d.R with { Out = 50, Elbow = 70 } })
        .Key(.38f, d => d with
        {
            Z = -.46f, Y = -.78f, Pitch = -12, ChestPitch = 10, HeadPitch = 16, FeetTip = 0, Mouth = 0, ArmsLift = 40, ArmsElbow = 10,
                ArmsOut = 50,
            RightLeg = d.RightLeg with { Plant = 0, Swing = 82, Out = 14 }, LeftLeg = d.LeftLeg with { Plant = 0, Swing = 78, Out = 14 },
        })
        .Key(.50f, d => d with { Y = -.72f, HeadPitch = -6, RightLeg = d.RightLeg with { Swing = 92 },
            LeftLeg = d.LeftLeg with { Swing = 94 } })
        .Key(.60f, d => d with { Y = -.80f, HeadPitch = 4, ArmsLift = 14, RightLeg = d.RightLeg with { Swing = 78 },
            LeftLeg = d.LeftLeg with { Swing = 78 } })
        .Key(.92f, d => d with { Pitch = -16, HeadRoll = 14, HeadPitch = 2, Mouth = .3f })
        .Key(1.22f, d => d with
        {
            Pitch = -90, Y = -.9f, ChestPitch = -2, HeadPitch = 10, HeadRoll = 4, ArmsOut = 66, ArmsLift = 4, Mouth = .2f,
            RightLeg = d.RightLeg with { Swing = 64 }, LeftLeg = d.LeftLeg with { Swing = 52 },
        })
        .Key(1.44f, d => d with { RightLeg = d.RightLeg with { Swing = 3 }, LeftLeg = d.LeftLeg with { Swing = 10 }, Mouth = 1.2f })
        .Key(1.56f, d => d with { RightLeg = d.RightLeg with { Swing = 9 }, LeftLeg = d.LeftLeg with { Swing = 4 }, Mouth = .9f })
        .Key(1.7f, d => d with { LegsSwing = 2, HeadRoll = 10 });

    public static Doll FallsBack(float t) => fallsBack.At(t);

    // ---------------------------------------------------------------- the showman

    public static readonly Gait Strut = new(1.42f, .98f, .17f, .60f, .11f, .035f, .06f, 8, -6, 0, 26, 26);

    /// <summary>One thumb at the lapel, the chin up. Places for hands are in metres.</summary>
    static readonly Doll proud = People.Stand with
    {
        ChestPitch = -4, HeadPitch = -3, Mouth = .12f,
        R = new() { Lift = 24, Out = 18, Elbow = 14 },
        L = new() { Reach = 1, X = .17f * Showman.Size, Y = -.36f * Showman.Size, Z = .19f * Showman.Size, Wrist = 34 },
    };

    /// <summary>The cane hangs straight down, or goes on where the forearm points.</summary>
    static Pose WithCane(Toy toy, Doll d, float aims = 0, float swings = 0) =>
        Rig.Solve(toy, d).Turn("cane", 0, (d.R.Lift + d.R.Elbow + d.R.Wrist - d.ChestPitch - d.Pitch) * (1 - aims) + swings,
            d.R.Out * (1 - aims));

    /// <summary>He struts as if the gate had opened for him alone; the cane comes down with every second step.</summary>
    public static Pose Struts(Toy toy, float t)
    {
        float w = t / Strut.Cycle * Tau, swing = Cos(w + .5f);
        var d = proud;
        d.R.Lift = 20 + 16 * swing;
        d.R.Elbow = 16 + 12 * swing;
        d = Strut.Step(t, d);
        d.HeadYaw += 9 * Sin(w * .25f);
        d.HeadRoll += 5 * Sin(w - .7f);
        return WithCane(toy, d, 0, -14 * Max(0, swing));
    }

    /// <summary>He looks over his audience and taps with the cane.</summary>
    public static Pose Poses(Toy toy, float t)
    {
        float tap = Max(0, Sin(t * Tau / .6f)) * Keys(t % 3, .5f, 0, .6f, 1, 1.7f, 1, 1.8f, 0), w = t * Tau / 6;
        var d = proud with { Roll = 2 * Sin(w), X = .03f * Sin(w), HeadYaw = 22 * Sin(w - .6f), HeadRoll = 5 * Sin(w * 2),
            Mouth = .2f + .15f * Noise(t, 3) };
        d.R.Elbow += 16 * tap;
        return WithCane(toy, d);
    }

    /// <summary>When the cane meets the floor.</summary>
    public const float Slam = .84f;

    static readonly Take slams = new Take(proud)
        .Key(.18f, d => d with { Y = -.06f, ChestPitch = 12, HeadPitch = 8, R = d.R with { Lift = 6, Elbow = 50 } })
        .Key(.48f, d => d with
        {
            Y = 0, Z = -.08f, Pitch = -5, ChestPitch = -20, HeadPitch = 14, Mouth = 1, ChestYaw = -18, FeetTip = 14,
            R = d.R with { Lift = 172, Out = 12, Elbow = 30 }, L = d.L with { Reach = 0, Lift = 44, Out = 46, Elbow = 30, Wrist = 0 },
        })
        .Key(.60f, d => d with { ChestPitch = -24, FeetTip = 18, Mouth = 1.2f, R = d.R with { Elbow = 36 } })
        .Key(.84f, d => d with
        {
            Z = .16f, Y = -.20f, Pitch = 12, ChestPitch = 30, ChestYaw = 12, HeadPitch = -22, FeetTip = 0,
            R = d.R with { Lift = 52, Out = 4, Elbow = 4 }, L = d.L with { Lift = -30, Out = 40 },
        })
        .Key(.96f, d => d with { Y = -.15f, ChestPitch = 24, R = d.R with { Lift = 62 } })
        .Key(1.14f, d => d with { Y = -.16f, ChestPitch = 27, HeadPitch = -14, Mouth = .3f, R = d.R with { Lift = 50 } })
        .Key(1.62f, _ => proud);

    /// <summary>The cane goes up slowly, all of him after it, and comes down on the floor so that everything hops.</summary>
    public static Pose Slams(Toy toy, float t) => WithCane(toy, slams.At(t), Keys(t, .10f, 0, .34f, 1, 1.2f, 1, 1.5f, 0));

    /// <summary>A deep bow, to all sides. It goes a little too far, and he lies there within 0.8 s, for longer nobody looks at
    /// him.</summary>
    static readonly Take bows = new Take(proud)
        .Key(.08f, d => d with { ChestPitch = -14, HeadPitch = -22, Mouth = 1, Z = -.03f })
        .Key(.30f, d => d with
        {
            Pitch = 24, ChestPitch = 50, HeadPitch = 10, Z = -.08f, Y = -.03f, Mouth = .2f, R = d.R with { Lift = 30, Out = 70, Elbow = 6 },
            L = d.L with { Reach = 0, Lift = 46, Out = 4, Elbow = 88, Twist = 40, Wrist = 0 },
        })
        .Key(.44f, d => d with { Pitch = 32, Z = .08f, FeetTip = 26, HeadPitch = -16, Mouth = .9f })
        .Key(.70f, d => d with
        {
            Pitch = 90, Y = -1, Z = .80f, ChestPitch = 0, HeadPitch = -22, R = d.R with { Lift = 20, Out = 78 },
                L = d.L with { Lift = 30, Out = 66, Elbow = 20, Twist = 0 },
            RightLeg = d.RightLeg with { Plant = 0, Swing = 0, Knee = 40 }, LeftLeg = d.LeftLeg with { Plant = 0, Swing = 0, Knee = 58 },
        })
        .Key(.80f, d => d with { Pitch = 86, HeadPitch = -10, RightLeg = d.RightLeg with { Knee = 66 },
            LeftLeg = d.LeftLeg with { Knee = 46 } })
        .Key(.98f, d => d with { Pitch = 89, Mouth = .1f, RightLeg = d.RightLeg with { Knee = 4 }, LeftLeg = d.LeftLeg with { Knee = 8 } })
        .Key(1.1f, d => d with { HeadRoll = 8, LegsKnee = 3 });

    public static Pose Bows(Toy toy, float t) => WithCane(toy, bows.At(t), Soft(.05f, .3f, t));

    // ---------------------------------------------------------------- the pigs

    public const float PigWait = 1.5f;

    /// <summary>It has wound itself up and can't stand still.</summary>
    public static Pose PigWaits(float t)
    {
        float w = t * Tau / PigWait;
        return new Pose().Turn("pig", 0, 3 * Sin(2 * w), 3 * Sin(w)).Shift("pig", 0, .02f * Abs(Sin(w)), 0).Turn("earR", 0, -14 * Sin(w - .9f))
            .Turn("earL", 0, -14 * Sin(w - 1.2f)).Turn("tail", 0, 0, 26 * Sin(2 * w)).Turn("key", -360 * t / PigWait);
    }

    /// <summary>When its snout meets the fence.</summary>
    public const float Rams = .62f;

    /// <summary>A run-up, a leap, and it bounces off.</summary>
    public static Pose PigRams(float t)
    {
        float way = Keys(t, 0, 0, .38f, -.34f, Rams, .62f, .9f, -.10f, 1.3f, 0), leap = Keys(t, .4f, 0, .54f, .26f, .7f, .12f, .9f, 0);
        return new Pose().Shift("pig", 0, leap, way).Turn("pig", 0, Keys(t, 0, 0, .36f, -10, .54f, 14, .7f, -16, 1, 0), 8 * Ring(t - Rams, 5, 6))
            .Turn("wheelF", 0, way * 460).Turn("wheelB", 0, way * 460).Turn("earR", 0, -40 * leap / .26f).Turn("earL", 0, -40 * leap / .26f)
            .Turn("tail", 0, 0, 40 * Sin(t * 20)).Turn("key", -720 * t / 1.3f);
    }

    /// <summary>It leans back under its propellers, and nods the pie over the fence.</summary>
    public static Pose PigThrows(float t) =>
        Machines.PigHovers(t).Turn("pig", 0, Keys(t, 0, 0, .5f, -28, Throws, 32, 1.1f, -6, 1.5f, 0));

    // ---------------------------------------------------------------- the robot

    /// <summary>When the pie is in its hand, and when it leaves it.</summary>
    public const float Throws = .86f;

    static readonly Take throws = new Take(People.Stand)
        .Key(.30f, d => d with { ChestYaw = -20, HeadYaw = -34, HeadPitch = 12, ChestPitch = 6, R = d.R with { Lift = -34, Out = 24,
            Elbow = 70 } })
        .Key(.62f, d => d with
        {
            ChestYaw = -44, ChestPitch = -14, Pitch = -6, Z = -.12f, HeadYaw = 40, HeadPitch = 0, Tail = -20,
                R = d.R with { Lift = 150, Out = 40, Elbow = 84, Wrist = -40 },
            L = d.L with { Lift = 82, Out = 6, Elbow = 8 }, LeftLeg = d.LeftLeg with { Plant = 0, Swing = 58, Knee = 62 },
        })
        .Key(.74f, d => d with { ChestYaw = -48, ChestPitch = -18 })
        .Key(.90f, d => d with
        {
            ChestYaw = 30, ChestPitch = 22, Pitch = 10, Z = .20f, Y = -.10f, HeadYaw = -26, HeadPitch = -14, Tail = 34,
            R = d.R with { Lift = 84, Out = 4, Elbow = 8, Wrist = 30 }, L = d.L with { Lift = -30, Out = 30 },
            LeftLeg = d.LeftLeg with { Plant = 1, Z = .40f, Swing = 0, Knee = 0 }, RightLeg = d.RightLeg with { Tip = 34 },
        })
        .Key(1.08f, d => d with { ChestYaw = 44, ChestPitch = 30, R = d.R with { Lift = 30, Wrist = 0 }, Tail = -14 })
        .Key(1.30f, d => d with { ChestYaw = 14, ChestPitch = 4, HeadYaw = 0, HeadRoll = 14, HeadPitch = 0, Tail = 6,
            R = d.R with { Lift = 8 }, L = d.L with { Lift = 4 } })
        .Key(1.62f, _ => People.Stand);

    /// <summary>It fetches the pie from behind, winds up on one leg, throws, and tilts its head to see where it goes.</summary>
    public static Doll RobotThrows(float t)
    {
        var d = throws.At(t);
        d.LeftLeg.Y = .10f * Keys(t, 1.26f, 0, 1.44f, 1, 1.62f, 0);
        return d;
    }

    // ---------------------------------------------------------------- the pie

    public const float Turn = .7f;

    /// <summary>It turns towards the glass, and the cream follows late.</summary>
    public static Pose PieFlies(float t)
    {
        float w = t / Turn * Tau;
        return new Pose().Turn("pie", 12 * Sin(w), 10 * Cos(w), 360 * t / Turn).Turn("cream", 9 * Sin(2 * w), 9 * Cos(2 * w))
            .Size("cream", 1 + .07f * Sin(3 * w), 1 - .07f * Sin(3 * w), 1 + .09f * Cos(3 * w)).Turn("cherry", 14 * Sin(3 * w - 1),
                14 * Cos(3 * w - 1));
    }
}
