using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Movements of the clown in his box and of the pig.</summary>
static class Machines
{
    /// <summary>
    /// The bellows as one number: 0 pressed into the box, 1 at rest, above 1 stretched; sway and nod bend them one after another.
    /// </summary>
    static Pose Bellows(float up, Func<float, float> sway, Func<float, float> nod, float t)
    {
        float[] free = [0, .05f, .3f, 1.7f, 2.1f];      // what is inside the box can't bend
        float stretch = Max(.12f, up * 1.02f), hide = Soft(.25f, .62f, up);
        var pose = new Pose();
        for (int i = 0; i < Clown.Bellows; i++)
        {
            pose.Turn("s" + i, 0, nod(t - i * .035f) * free[i], sway(t - i * .035f) * free[i]);
            if (i > 0) pose.Shift("s" + i, 0, Clown.Fold * (stretch - 1), 0);
        }
        return pose.Shift("clown", 0, Clown.Fold * (stretch - 1) - .10f * (1 - hide), 0)
            .Size("clown", .62f + .38f * hide, .50f + .5f * hide, .62f + .38f * hide);
    }

    /// <summary>Pressed into his box, the lid shut.</summary>
    public static Pose ClownShut() => ClownCloses(2);

    /// <summary>Button in, a rumble, the lid flies, and he shoots out too far before the spring takes him back.</summary>
    public static Pose ClownOpens(float t)
    {
        float up = t < .42f ? 0 : Max(0, 1 - Exp(-(t - .42f) * 5.2f) * Cos((t - .42f) * 13)),
            rumble = Keys(t, .08f, 0, .3f, 1, .42f, .5f, .5f, 0);
        float lid = t < .40f ? -2 * rumble * Abs(Sin(t * 44)) : -Min(118, 1500 * (t - .40f)) + 30 * Ring(t - .479f, 2.9f, 5);
        float hop = t is > .5f and < .82f ? .09f * Sin(PI * (t - .5f) / .32f) : 0;         // the spring takes the whole box along
        float fling = Keys(t - .06f, .42f, 0, .56f, 1, .8f, -.25f, 1.05f, .2f, 1.4f, 0);
        return Bellows(up, q => 6 * Ring(q - .46f, 1.9f, 2.2f), q => 4 * Ring(q - .5f, 2.6f, 3), t)
            .Turn("lid", 0, lid).Shift("button", 0, 0, -.022f * Keys(t, 0, 0, .05f, 1, .5f, 1, .7f, 0))
            .Turn("box", 1.5f * rumble * Sin(t * 57), 0, 2.2f * rumble * Sin(t * 47)).Shift("box", 0, hop, 0).Turn("crank", 0, 700 * Soft(.05f, 1.2f, t))
            .Turn("armR", 0, 0, -62 * fling - 8).Turn("armL", 0, 0, 62 * fling + 8).Turn("head", 0, -16 * fling, 8 * Ring(t - .6f, 1.7f, 2))
            .Shift("hat", 0, .16f * Keys(t, .5f, 0, .68f, 1, .86f, 0), 0);
    }

    /// <summary>He sways on the bellows; the head comes last and the arms keep the balance.</summary>
    public static Pose ClownSways(float t)
    {
        const float beat = 2.6f;
        return Bellows(1 + .03f * Sin(t * 2 * beat), q => 7.5f * Sin(q * beat), q => 2.2f * Sin(q * 2 * beat), t)
            .Turn("lid", 0, -112 + 2 * Sin(t * beat))
            .Turn("head", 12 * Sin(t * beat / 2), 3 * Sin(t * 2 * beat - 1), -14 * Sin(t * beat - .95f))
            .Turn("armR", 0, 0, -18 - 26 * Sin(t * beat - .5f)).Turn("armL", 0, 0, 18 - 26 * Sin(t * beat - .5f))
                .Turn("hat", 0, 0, -6 * Sin(t * beat - 1.5f));
    }

    /// <summary>Hit in the belly: he doubles up, and the spring throws him about.</summary>
    public static Pose ClownHit(float t)
    {
        float fold = Ring(t, 1.9f, 3);
        return Bellows(1 - .25f * Ring(t, 2.2f, 3), _ => 5 * Ring(t - .05f, 1.6f, 2.5f), q => -13 * Ring(q, 1.9f, 3), t)
            .Turn("lid", 0, -112 - 8 * fold)
            .Turn("head", 0, 30 * Ring(t - .06f, 1.9f, 3), 10 * Ring(t - .1f, 1.7f, 3)).Turn("armR", 0, 0, -18 + 70 * fold)
                .Turn("armL", 0, 0, 18 - 70 * fold)
            .Shift("hat", 0, .14f * Max(0, Ring(t - .1f, 1.6f, 4)), 0);
    }

    /// <summary>A wave, a breath, then down he goes; the lid claps shut and knocks twice.</summary>
    public static Pose ClownCloses(float t)
    {
        float up = Keys(t, 0, 1, .45f, 1, .62f, 1.09f, 1, 0), tuck = Soft(.62f, .8f, t), wave = Keys(t, 0, .2f, .15f, 1, .5f, 1, .7f, 0);
        float lid = t < .78f ? -112 - 6 * Keys(t, .55f, 0, .76f, 1)
            : t < 1.05f ? -118 * (1 - Pow((t - .78f) / .27f, 2)) : -13 * Abs(Sin((t - 1.05f) * PI / .17f)) * Exp(-(t - 1.05f) * 9);
        return Bellows(up, q => 3 * Sin(q * 2.6f) * (1 - Soft(.3f, .6f, q)), _ => 0, t).Turn("lid", 0, Min(0, lid))
            .Turn("head", 0, 14 * Keys(t, .5f, 0, .7f, -.5f, .95f, 1), 10 * Keys(t, 0, 0, .2f, 1, .45f, 0))
            .Turn("armL", 0, 0, 18 + wave * (42 + 34 * Sin(t * 21)) + 66 * tuck).Turn("armR", 0, 0, -16 - 66 * tuck)
            .Size("hat", 1, 1 - .6f * Soft(.75f, .95f, t), 1).Turn("box", 0, 0, 2.4f * Ring(t - 1.05f, 7, 12));
    }

    const float WheelRadius = .12f;

    /// <summary>Metres a second at which the rolling pig has to move, or its wheels slip.</summary>
    public const float RollSpeed = .55f;

    /// <summary>Wheels turn by the way gone; the body bobs, ears and tail trail, the key ticks.</summary>
    public static Pose PigRolls(float t)
    {
        float way = RollSpeed * t, turned = way / WheelRadius / Angles.Degree, w = t * Tau / RollLength * 2;
        return new Pose().Turn("pig", 0, 1.6f * Sin(w + .6f), 1.8f * Sin(w * .5f)).Shift("pig", 0, .014f * Abs(Sin(w)), 0)
            .Turn("wheelF", 0, turned).Turn("wheelB", 0, turned).Turn("earR", 0, -14 * Sin(w - .9f)).Turn("earL", 0, -14 * Sin(w - 1.2f))
            .Turn("tail", 0, 0, 22 * Sin(w - 1.5f)).Turn("key", -360 / RollLength * t - 6 * Sin(w * 4))
                .Shift("snout", 0, .006f * Sin(w), 0);
    }

    /// <summary>One turn of the wheels: after it everything is where it was.</summary>
    public const float RollLength = Tau * WheelRadius / RollSpeed;

    /// <summary>Under its propellers; feet and tail dangle.</summary>
    public static Pose PigHovers(float t)
    {
        float w = t * Tau / 1.5f;
        return new Pose().Turn("pig", 0, 3 * Sin(w), 4 * Sin(w + 1)).Shift("pig", 0, .03f * Sin(w), 0).Turn("propR", 1440 * t / 1.5f)
            .Turn("propL", -1440 * t / 1.5f)
            .Turn("earR", 0, -12 * Sin(w - .9f)).Turn("earL", 0, -12 * Sin(w - 1.2f)).Turn("tail", 0, 0, 20 * Sin(w - 1.5f))
                .Turn("key", -360 * t / 1.5f);
    }

    /// <summary>It sits back with its ears up, hops with fright, and looks again.</summary>
    public static Pose PigNotices(float t)
    {
        float hop = t is > .22f and < .5f ? .15f * Sin(PI * (t - .22f) / .28f) : 0, ears = Keys(t, 0, 0, .1f, 1, .8f, 1, 1.1f, 0);
        float squat = Keys(t, .08f, 0, .19f, 1, .23f, 0) + Keys(t, .49f, 0, .56f, 1, .7f, 0), back = Keys(t, 0, 0, .12f, -9, .5f, -4, 1, 0);
        return new Pose().Turn("pig", 0, back, 7 * Ring(t - .5f, 6, 9)).Shift("pig", 0, hop - .03f * squat, 0)
            .Shift("wheelF", 0, .03f * squat, 0).Shift("wheelB", 0, .03f * squat, 0)
            .Turn("earR", 0, -30 * ears, -12 * ears).Turn("earL", 0, -30 * ears, 12 * ears)
            .Size("earR", 1, 1 + .35f * ears, 1).Size("earL", 1, 1 + .35f * ears, 1)
            .Turn("tail", 0, 0, 320 * hop).Turn("key", -90 * t);
    }
}
