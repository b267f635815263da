using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>
/// Movements of the friend, which suit everybody with her skeleton. They are functions of time, without memory: they can be started,
/// stopped, mixed and tested anywhere.
/// </summary>
static class People
{
    /// <summary>Everything begins and ends here. It holds sensible places for hands that are about to reach for something.</summary>
    public static readonly Doll Stand = new()
    {
        Y = -.012f,
        R = new() { Out = 11, Elbow = 16, X = -.165f, Y = -.01f, Z = .15f },
        L = new() { Out = 11, Elbow = 16, X = .165f, Y = -.01f, Z = .15f },
        RightLeg = new() { X = -.15f, Yaw = -10, Plant = 1 },
        LeftLeg = new() { X = .15f, Yaw = 10, Plant = 1 },
    };

    /// <summary>Weight goes slowly from leg to leg, the free heel lifts, eyes wander, and she breathes.</summary>
    public static Doll Idle(float t, float seed)
    {
        var d = Stand;
        float w = Sin(t * .95f + seed), side = w * (1.4f - .4f * w * w), look = Noise(t * .55f, seed + 2), breath = Sin(t * 2.1f);
        look = look * Abs(look) * 1.6f;
        d.X = .055f * side;
        d.Y += .004f * breath - .012f * Abs(side);
        d.Roll = 3.5f * side;
        d.Yaw = -4 * side;
        d.ChestRoll = -5.5f * Sin(t * .95f + seed - .25f);
        d.ChestPitch = -1 - 1.4f * breath;
        d.HeadYaw = 24 * look;
        d.HeadRoll = 4.5f * Sin(t * .95f + seed - .6f) + 3 * look;
        d.HeadPitch = 2 + 3 * Noise(t * .7f, seed + 5) + breath;
        d.Lids = Blink(t, seed);
        d.Tail = 3 * Noise(t * 1.6f, seed + 8);
        float right = Soft(.35f, 1, side), left = Soft(.35f, 1, -side);
        (d.RightLeg.Tip, d.RightLeg.Z, d.LeftLeg.Tip, d.LeftLeg.Z) = (17 * right, -.03f * right, 17 * left, -.03f * left);
        d.R.Out += 2 * breath + 3 * Noise(t, seed + 1);
        d.L.Out += 2 * breath + 3 * Noise(t, seed + 3);
        d.R.Lift = 5 * Sin(t * .95f + seed - .5f);
        d.L.Lift = -5 * Sin(t * .95f + seed - .55f);
        d.R.Elbow += 4 * w;
        d.L.Elbow -= 4 * w;
        return d;
    }

    /// <summary>How the friend passes the time: she waves to whoever has just come, and goes on looking about.</summary>
    public static Doll Watch(float t)
    {
        float wave = Keys(t % WatchTime, .8f, 0, 1.1f, 1, 2.4f, 1, 2.8f, 0), wag = Sin((t % WatchTime - 1) * 15) * wave;
        return Wave(Idle(t, 0), wave, wag);
    }

    static Doll Wave(Doll from, float wave, float wag)
    {
        var d = Doll.Mix(from, Stand with { HeadRoll = 9, HeadPitch = -5, ChestRoll = -4, LeftLeg = Stand.LeftLeg with { Tip = 14 } }, wave);
        d.R = d.R with { Lift = d.R.Lift + 96 * wave, Out = d.R.Out + 34 * wave + 9 * wag, Elbow = d.R.Elbow + 62 * wave - 16 * wag, Twist = -24 * wave };
        d.Mouth = .4f * wave;
        d.Grin = wave;
        return d;
    }

    /// <summary>Somebody has come to see her.</summary>
    public static Doll Greet(float t)
    {
        float wave = Keys(t, 0, 0, .32f, 1, 1.55f, 1, 2, 0);
        return Wave(Stand, wave, Sin((t - .3f) * 15) * wave);
    }

    public const float WatchTime = 13.2f;

    public static readonly Gait
        Stroll = new(.80f, 1.05f, .13f, .58f, .085f, .022f, .045f, 9, 3, 30, 30, 18),
        Flee = new(.40f, 1.15f, .26f, .42f, .08f, .035f, .03f, 8, 20, 0, 55, 4);

    /// <summary>A cheerful walk with a swing in it.</summary>
    public static Doll Walk(float t)
    {
        var d = Stand with { Lids = Blink(t, 1), HeadRoll = 3 * Noise(t, 4), HeadYaw = 6 * Noise(t * .8f, 6) };
        return Stroll.Step(t, d);
    }

    /// <summary>Chased by bees: short quick steps, arms beating the air above her, one look back in every few steps.</summary>
    public static Doll Chased(float t)
    {
        float back = Keys(t % 1.6f, .35f, 0, .55f, 1, .95f, 1, 1.15f, 0);
        var d = Flee.Step(t, Stand with { Mouth = .9f + .1f * Sin(t * 21), Brows = 1 });
        d.R.Lift = 150 + 24 * Sin(t * 23);
        d.L.Lift = 146 + 26 * Sin(t * 19 + 1.7f);
        d.R.Out = 22 + 20 * Sin(t * 17 + .6f);
        d.L.Out = 22 + 20 * Sin(t * 21 + 2.4f);
        d.R.Elbow = 42 + 34 * Sin(t * 23 - .9f);
        d.L.Elbow = 42 + 34 * Sin(t * 19 + .8f);
        d.HeadYaw += 62 * back;
        d.ChestYaw += 16 * back;
        d.HeadRoll += 8 * Noise(t * 3, 2);
        d.X += .05f * Sin(t * 3.9f);
        d.Tail += 34 + 12 * Sin(t * 31);
        return d;
    }

    static readonly Take gasp = new Take(Stand)
        .Key(.09f, d => d with { Y = -.05f, HeadPitch = 8, Lids = .5f, ChestPitch = 6 })
        .Key(.27f, d => d with
        {
            Y = .03f, Z = -.05f, Pitch = -5, ChestPitch = -9, HeadPitch = -9, Lids = 0, Mouth = 1, Brows = 1, Tail = -24,
            FeetTip = 24, ArmsReach = 1, ArmsWrist = -16,
        })
        .Key(.42f, d => d with { Y = -.03f, FeetTip = 8, Tail = 10, HeadPitch = -4 })
        .Key(1.15f, d => d with { FeetTip = 0, Mouth = .8f, ChestPitch = -4, Tail = 0, HeadYaw = 6 })
        .Key(1.5f, d => d with
        {
            Pitch = 0, Z = 0, R = d.R with { Reach = 0 }, L = d.L with { Y = -.10f, X = .03f }, Mouth = .25f, Brows = .3f,
            HeadPitch = 8, HeadYaw = -5, ChestPitch = 3,
        })
        .Key(2.0f, _ => Stand);

    /// <summary>Up on the toes, hands at the cheeks, a held breath that trembles; one hand stays on the heart for a moment.</summary>
    public static Doll Gasp(float t)
    {
        var d = gasp.At(t);
        float tremble = Keys(t, .3f, 0, .5f, 1, 1.1f, .6f, 1.4f, 0);
        d.X += .006f * tremble * Sin(t * 61);
        d.HeadRoll += 1.6f * tremble * Sin(t * 53);
        return d;
    }

    static readonly Take flinch = new Take(Stand)
        .Key(.14f, d => d with
        {
            X = .07f, Z = -.05f, Y = -.12f, Yaw = 16, Roll = -5, ChestYaw = 20, ChestPitch = 15, ChestRoll = -9,
            HeadYaw = 16, HeadPitch = 16, HeadRoll = -9, Lids = 1, Brows = -.3f, Mouth = .25f, Tail = 20,
            R = d.R with { Lift = 104, Elbow = 106, Twist = 42, Out = 4 }, L = d.L with { Lift = 62, Elbow = 105, Twist = 40 },
            RightLeg = d.RightLeg with { Tip = 26 },
        })
        .Key(.24f, d => d with { Y = -.16f, X = .09f, Tail = -9 })
        .Key(.46f, d => d with { Y = -.13f, R = d.R with { Lift = 94 } })
        .Key(.66f, d => d with
        {
            Lids = .1f, HeadPitch = 4, HeadYaw = -20, HeadRoll = 0, Y = -.06f, Brows = .6f, ChestPitch = 6, Mouth = .15f,
            R = d.R with { Lift = 62, Elbow = 80 }, L = d.L with { Lift = 30, Elbow = 60 }, RightLeg = d.RightLeg with { Tip = 8 },
        })
        .Key(1.05f, _ => Stand);

    /// <summary>She ducks away from her right side behind a raised arm, waits, and peeks over it.</summary>
    public static Doll Flinch(float t) => flinch.At(t);

    static readonly Take salute = new Take(Stand)
        .Key(.12f, d => d with { Y = -.04f, HeadPitch = 5, ChestPitch = 4 })
        .Key(.36f, d => d with
        {
            Y = .01f, ChestPitch = -7, HeadPitch = -5, HeadRoll = 0, Grin = 1, Brows = .5f, L = d.L with { Out = 4, Elbow = 4 },
            R = d.R with { Reach = 1, X = -.225f, Y = .165f, Z = .125f, Out = 70, Wrist = -8 },
        })
        .Key(1.2f, d => d with { ChestPitch = -6 })
        .Key(1.62f, _ => Stand);

    /// <summary>Chest out, a hand at the cap.</summary>
    public static Doll Salute(float t) => salute.At(t);

    static readonly Take look = new Take(Stand)
        .Key(.34f, d => d with
        {
            HeadPitch = 24, HeadYaw = 18, ChestPitch = 9, ChestYaw = 12, Yaw = 6, ArmsOut = 30, ArmsElbow = 30, ArmsWrist = -20, Brows = .7f,
            Mouth = .25f, LeftLeg = d.LeftLeg with { Tip = 18 },
        })
        .Key(.95f, d => d with
        {
            HeadYaw = -20, ChestYaw = -14, Yaw = -8, LeftLeg = d.LeftLeg with { Tip = 0 }, RightLeg = d.RightLeg with { Tip = 20 },
        })
        .Key(1.4f, d => d with
        {
            HeadPitch = -9, HeadYaw = 0, HeadRoll = 7, ChestPitch = -6, ChestYaw = 0, Yaw = 0, Y = .01f, Grin = 1, Mouth = .6f,
            ArmsLift = 34, ArmsElbow = 60, RightLeg = d.RightLeg with { Tip = 0 },
        })
        .Key(1.75f, d => d with { HeadRoll = 4 })
        .Key(2.2f, _ => Stand);

    /// <summary>She looks herself over, to one side and to the other, and then at who gave it to her.</summary>
    public static Doll Look(float t) => look.At(t);

    static readonly Take bow = new Take(Stand)
        .Key(.18f, d => d with { ChestPitch = -6, HeadPitch = -6, Grin = 1, ArmsOut = 26 })
        .Key(.62f, d => d with
        {
            Pitch = 12, ChestPitch = 24, HeadPitch = -28, Z = -.06f, Y = -.06f, LeftLeg = d.LeftLeg with { Z = -.10f, Tip = 20 },
            R = d.R with { Reach = 1, X = .01f, Y = -.17f, Z = .15f, Out = 30 }, L = d.L with { Lift = -14, Out = 58, Elbow = 10 },
        })
        .Key(.98f, d => d with { ChestPitch = 25 })
        .Key(1.42f, d => d with
        {
            Pitch = 0, ChestPitch = -5, HeadPitch = -7, HeadRoll = 6, Z = 0, Y = .01f, Lids = 0, Mouth = .5f, Brows = .5f,
            LeftLeg = Stand.LeftLeg, R = Stand.R with { Out = 24 }, L = Stand.L with { Out = 30 },
        })
        .Key(1.95f, _ => Stand);

    /// <summary>At your service. Her eyes stay on whom she greets, or a helmet would hide her smile.</summary>
    public static Doll Bow(float t) => bow.At(t);

    /// <summary>She has had enough: hands on her hips, chin up, looking elsewhere, one foot tapping. Now and then a quick glance.</summary>
    public static Doll Sulk(float t)
    {
        float glance = Keys(t % 4.4f, 2.5f, 0, 2.68f, 1, 3.25f, 1, 3.4f, 0), huff = Keys(t % 4.4f, 3.3f, 0, 3.45f, 1, 3.9f, 0);
        float tap = MathF.Max(0, Sin(t * Tau / .55f)) * (1 - glance), breath = Sin(t * 2.1f);
        var d = Stand;
        d.X = .05f;
        d.Roll = 4;
        d.Yaw = 16;
        d.ChestYaw = 10 - 8 * glance;
        d.ChestRoll = -5;
        d.ChestPitch = -5 - breath - 4 * huff;
        d.HeadYaw = 34 - 66 * glance;
        d.HeadPitch = -12 + 14 * glance - 6 * huff;
        d.HeadRoll = -6 + 5 * glance;
        d.Lids = MathF.Max(.42f * (1 - glance) + .4f * huff, Blink(t, 2));
        d.Brows = -.5f + .3f * glance;
        d.Tail = 12 * huff;
        d.R = d.R with { Reach = 1, X = -.145f, Y = -.285f, Z = .06f, Wrist = 30 };
        d.L = d.L with { Reach = 1, X = .145f, Y = -.285f, Z = .06f, Wrist = 30 };
        d.RightLeg = d.RightLeg with { X = -.2f, Z = .12f, Yaw = -22, Tip = -20 * tap };
        return d;
    }
}
