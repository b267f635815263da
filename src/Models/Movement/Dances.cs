using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>
/// The friend's dances, a letter for each beat: l and r are a leap to the player's left or right, t takes her round and b is a bow, as long as their letters go on.
/// A clip of the same name in `content/targets` carries her along, and her feet stay where they have come down.
/// </summary>
static class Dances
{
    /// <summary>Seconds of a beat; metres of a leap, which takes her from one share of its beat to another.</summary>
    const float Beat = .65f, Leap = .52f, From = .05f, To = .75f;

    static readonly (string Name, string Steps)[] dances = [("dance", "llllttrrrrbb"), ("waltz", "lllrrrtttbbb"), ("two-step", "llrrttllrrttbb")];

    public static IEnumerable<Movement> All => dances.Select(static d => new Movement("friend/" + d.Name, Friend.Sport, d.Steps.Length * Beat, true, (toy, t) => Rig.Solve(toy, At(d.Steps, t, Leap / toy["hips"].At.Y)))
        { Marks = [.. d.Steps.Index().Where(static s => s.Item != 'b').Select(static s => new ClipMark((s.Index + .5f) * Beat, "AnimSoundEvt", s.Item == 't' ? "dance_clap" : "dance_step"))] });

    static Doll At(string steps, float t, float way)
    {
        int beat = Math.Min((int)(t / Beat), steps.Length - 1), first = beat, last = beat;
        while (first > 0 && steps[first - 1] == steps[beat]) first--;
        while (last < steps.Length - 1 && steps[last + 1] == steps[beat]) last++;
        float u = t / Beat - beat, since = t - first * Beat, length = (last - first + 1) * Beat;
        var d = steps[beat] switch
        {
            'l' => Leaps(u, since, length, way).Mirror(),
            'r' => Leaps(u, since, length, way),
            't' => Turns(u, beat - first, last - first + 1, since, length),
            _ => People.Bow(since * 2 / length),
        };
        return d with { Grin = 1 };
    }

    /// <summary>To her left: one foot reaches out, the other one follows, an arm shows the way.</summary>
    static Doll Leaps(float u, float since, float length, float way)
    {
        float gone = way * Soft(From, To, u), up = Swell(since, length), air = Arc(u, .06f, .7f), lands = Arc(u, .68f, 1);
        var d = People.Stand;
        d.Y += .1f * air - .06f * lands;
        d.Roll = -5 * air;
        d.ChestRoll = -8 * air + 5 * lands;
        d.ChestYaw = 10 * up;
        d.HeadYaw = 24 * up;
        d.HeadRoll = 6 * air - 4 * lands;
        d.Mouth = .35f * up;
        d.Tail = 16 * lands - 12 * air;
        d.L = d.L with { Lift = 20 * up, Out = d.L.Out + 84 * up + 12 * air, Elbow = 16 + 10 * lands };
        d.R = d.R with { Reach = up, X = -.145f, Y = -.285f, Z = .06f, Wrist = 30 * up };
        d.LeftLeg = Foot(d.LeftLeg, way * Soft(.04f, .52f, u) - gone, Arc(u, .04f, .52f));
        d.RightLeg = Foot(d.RightLeg, way * Soft(.28f, .84f, u) - gone, Arc(u, .28f, .84f));
        return d;
    }

    static Leg Foot(Leg leg, float x, float high) => leg with { X = leg.X + x, Y = .15f * high, Tip = 26 * high };

    /// <summary>With a hop on each beat, both arms high.</summary>
    static Doll Turns(float u, int beat, int beats, float since, float length)
    {
        float yaw = 360 * (beat + Soft(.16f, .74f, u)) / beats, up = Swell(since, length), air = Arc(u, .12f, .78f), lands = Arc(u, .74f, 1);
        var d = People.Stand;
        d.Yaw = yaw;
        d.Y += .2f * air - .05f * lands;
        d.HeadPitch = -8 * up;
        d.Mouth = .5f * up;
        d.Tail = 20 * lands - 24 * air;
        d.R = d.R with { Lift = 150 * up, Out = d.R.Out + 20 * up, Elbow = 16 + 22 * up };
        d.L = d.L with { Lift = 150 * up, Out = d.L.Out + 20 * up, Elbow = 16 + 22 * up };
        d.RightLeg = Cheers.Turned(d.RightLeg, yaw) with { Y = .2f * air, Tip = 30 * air };
        d.LeftLeg = Cheers.Turned(d.LeftLeg, yaw) with { Y = .2f * air, Tip = 30 * air };
        return d;
    }

    /// <summary>From 0 to 1 and back, once between two moments.</summary>
    static float Arc(float t, float from, float to) => t <= from || t >= to ? 0 : Pow(Sin(PI * (t - from) / (to - from)), 1.3f);

    /// <summary>Arms rise with the first beat of a row and come down with its last one.</summary>
    static float Swell(float since, float length) => Soft(0, .45f, since) * (1 - Soft(length - .4f, length, since));
}
