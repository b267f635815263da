using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>How the toymaker moves: he watches from behind, turns a crank, takes off his hat, and rocks in his chair.</summary>
public sealed class Farewells : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("toymaker-cranks", Kind.Thing, WithCrank) { Open = Person.Open, Finest = .8f },
    ];

    public override IEnumerable<Movement> Movements =>
    [
        new("toymaker/watches", Toymaker.Make, 5 * Dance, false, static (toy, t) => Hatted(toy, Watches(t))),
        new("toymaker/rests", Toymaker.Make, 13.2f, true, Rests),
        Movement.Loop("robot/waves", Robot.Make, Pastimes.Round, static t => Pastimes.Waves(t + 1)),
        Movement.Loop("walker/waves", Walker.Make, Pastimes.Round, static t => Pastimes.Waves(t + 3)),
        new("toymaker-cranks/turns-round", WithCrank, 56, false, TurnsRound),
    ];

    /// <summary>Seconds of the friend's dance.</summary>
    const float Dance = 7.8f;

    // ---------------------------------------------------------------- 471: he sits and watches

    /// <summary>On his suitcase: the head goes with her, a foot keeps time, and he claps when she bows.</summary>
    static Doll Watches(float t)
    {
        float now = t % Dance, follows = Sin((now - .4f) / Dance * Tau + PI / 2), beat = Sin(t * Tau / .975f),
            claps = Keys(now, 6.2f, 0, 6.5f, 1, 7.5f, 1, 7.8f, 0), clap = Abs(Sin(t * 9));
        var d = People.Stand;
        (d.Y, d.Z) = (-.1f, -.3f);
        d.ChestPitch = 4 + Sin(t * 2.1f);
        d.ChestRoll = 2.5f * beat;
        d.HeadYaw = -10 * follows;
        d.HeadRoll = 5 * beat;
        d.RightLeg = new() { X = -.24f, Z = .5f, Yaw = -14, Plant = 1, Tip = -18 * Max(0, beat) };
        d.LeftLeg = new() { X = .24f, Z = .5f, Yaw = 14, Plant = 1 };
        d.R = d.R with { Lift = 40 + 26 * claps, Out = 14 + 22 * claps * clap, Elbow = 40 + 46 * claps };
        d.L = d.L with { Lift = 40 + 26 * claps, Out = 14 + 22 * claps * clap, Elbow = 40 + 46 * claps };
        return d;
    }

    /// <summary>The hat goes where his head goes.</summary>
    internal static Pose Hatted(Toy toy, Doll doll)
    {
        var pose = Rig.Solve(toy, doll);
        var head = toy.Place(pose)[toy.Number("head")];
        return Put(toy, pose, "hat", Vector3.Transform(Toymaker.HatRests, head), Quaternion.CreateFromRotationMatrix(head));
    }

    static Pose Put(Toy toy, Pose pose, string joint, Vector3 at, Quaternion turn)
    {
        var way = at - toy[joint].At;
        return pose.Turn(joint, turn).Shift(joint, way.X, way.Y, way.Z);
    }

    // ---------------------------------------------------------------- at home

    /// <summary>In his rocking chair, the hat on its back: he looks up, and waves to whoever has come so far.</summary>
    static Pose Rests(Toy toy, float t)
    {
        float round = t / 13.2f * Tau, wave = Keys(t, 1, 0, 1.6f, 1, 4.6f, 1, 5.2f, 0), look = Sin(round);
        var d = People.Stand with { Lids = Max(.3f, Blink(t, 2)), Brows = .5f, Grin = 1, Mouth = .3f * wave };
        (d.Y, d.Z, d.Pitch) = (-.36f, -.1f, -10);
        (d.ChestPitch, d.HeadPitch, d.HeadYaw, d.HeadRoll) = (-4 + Sin(round * 4), -22, 16 * look * (1 - wave), 7 * wave + 3 * look);
        d.RightLeg = new() { X = -.2f, Z = .46f, Yaw = -12, Plant = 1 };
        d.LeftLeg = new() { X = .2f, Z = .46f, Yaw = 12, Plant = 1 };
        d.R = d.R with { Lift = 34, Out = 26, Elbow = 50 };
        d.L = d.L with { Lift = 34 + 70 * wave, Out = 26 + 20 * wave + 12 * wave * Sin(t * 9), Elbow = 50 + 50 * wave };
        return Put(toy, Rig.Solve(toy, d), "hat", P(-.3f, .9f, -.44f), Pose.Angle(0, -16, 20));
    }

    // ---------------------------------------------------------------- 473: he turns round

    /// <summary>Seconds: he has turned the stage three times, faces the player, holds his hat, and the pig is at the crank.</summary>
    const float Turns = 10.8f, Faces = 12.4f, Grabs = 13.2f, Holds = 14.3f, Hops = 15f, Lands = 15.9f;

    const float Round = 2, Radius = .15f;
    static readonly Vector3 Hub = P(.44f, .72f, -.2f);

    /// <summary>The toymaker, the "crank" of his machine at his right, and a pig that nobody expects.</summary>
    static Toy WithCrank()
    {
        var toy = Toymaker.Make();
        var box = Box(.42f, .94f, .34f, .03f).Move(Hub.X, .47f, -.44f).Paint("#6f8f9c")
            .Add(Box(.48f, .05f, .4f, .015f).Move(Hub.X, .955f, -.44f).Wood(Oak),
            Box(.46f, .06f, .38f, .015f).Move(Hub.X, .03f, -.44f).Wood(Walnut),
            Disc(.06f, .04f, .01f, 20).Move(Hub.X, Hub.Y, -.27f).Metal(Brass),
            Limb(P(Hub.X, .3f, -.5f), P(1f, .62f, -3.6f), .03f, .03f, 8).Metal(Brass));
        for (int i = 0; i < 3; i++) box.Add(Box(.3f, .02f, .02f, .006f).Move(Hub.X, .16f + i * .07f, -.268f).Paint("#5b7784"));
        return toy.Part("box", "", P(0, 0, 0), box)
            .Part("crank", "", Hub, Limb(P(0, 0, -.05f), P(0, 0, .02f), .024f, .024f, 10).Metal(Steel),
            Box(.04f, Radius + .04f, .025f, .008f).Move(0, Radius / 2, .02f).Metal(Brass),
            Limb(P(0, Radius, .02f), P(0, Radius, .12f), .022f, .026f, 10).Paint(Coral))
            .Part("pig", "", toy["hat"].At, Pig.Rolling().Posed().Turn(0));
    }

    static Pose TurnsRound(Toy toy, float t)
    {
        float round = Soft(Turns, Faces, t), yaw = 180 + 180 * round, cranks = 1 - Soft(Turns - .3f, Turns + .2f, t), angle = Angle(t);
        float grabs = Soft(Faces - .1f, Grabs, t), holds = Soft(Grabs + .1f, Holds, t), late = Soft(Lands, Lands + 1.5f, t),
            breath = Sin(t * 2), look = Noise(t * .5f, 3);
        var d = People.Stand with { Yaw = yaw, Lids = Max(.4f, Blink(t, 3)), Brows = .25f + .5f * holds };
        d.RightLeg = Cheers.Turned(d.RightLeg, yaw) with { Tip = 20 * Arc(round * 2 % 1) };
        d.LeftLeg = Cheers.Turned(d.LeftLeg, yaw) with { Tip = 20 * Arc((round * 2 + .5f) % 1) * Arc(round) };
        d.ChestPitch = 3 * cranks * Sin(angle) + breath + 10 * Keys(t, Grabs, 0, Holds, 1, Holds + .5f, 0);
        d.ChestRoll = 3 * cranks * Cos(angle);
        // he looks at the player, down at his shoes, and up again; later at the stage, too
        float shy = Keys(t % 9, 4.4f, 0, 5, 1, 5.9f, 1, 6.5f, 0) * late, aside = Keys(t % 9, 7, 0, 7.5f, 1, 8.5f, 1, 9, 0) * late;
        d.HeadYaw = 14 * cranks * look + 34 * aside - 8 * shy;
        d.HeadPitch = 4 * (1 - round) - 4 * round + 14 * shy + breath;
        d.HeadRoll = 7 * late + 3 * Sin(t * 1.1f) * round;
        d.Mouth = .3f * holds * (1 - shy);
        d.Grin = holds;

        var pose = Rig.Solve(toy, d);
        var places = toy.Place(pose);
        Matrix4x4.Invert(places[toy.Number("chest")], out var toChest);
        Vector3 Reach(Vector3 at) => Vector3.Transform(at, toChest) - toy["head"].At;
        var head = places[toy.Number("head")];
        var handle = Hub + P(Radius * Sin(angle), Radius * Cos(angle), .09f);
        var brim = Vector3.Transform(Toymaker.HatRests + P(-.29f, -.02f, .06f), head);
        var chest = Vector3.Transform(P(-.15f, -.06f, .28f), places[toy.Number("chest")]);
        var lifted = brim + P(-.06f, .24f * Arc(holds), .16f * Arc(holds));
        var hand = Vector3.Lerp(lifted, chest, holds);
        var right = Reach(cranks > 0 ? handle : hand);
        float reaches = Max(cranks, grabs);
        d.R = d.R with { X = right.X, Y = right.Y, Z = right.Z, Reach = reaches, Wrist = 10 };
        // the other hand waves a little, once he dares
        float waves = Keys(t, Lands + .4f, 0, Lands + .9f, 1, Lands + 3, 1, Lands + 3.6f, 0) + Keys(t % 14, 9, 0, 9.5f, 1, 11, 1, 11.6f, 0)
            * Soft(24, 25, t);
        d.L = d.L with { Lift = 70 * waves, Out = 11 + 22 * waves + 8 * waves * Sin(t * 11), Elbow = 16 + 74 * waves };
        pose = Rig.Solve(toy, d);
        places = toy.Place(pose);

        // the hat
        var turn = Quaternion.CreateFromRotationMatrix(head);
        var held = Vector3.Lerp(Vector3.Transform(Toymaker.HatRests, head), hand + P(.25f, -.02f, .03f), Soft(0, .25f, holds));
        held = Vector3.Lerp(held, hand + P(.03f, -.27f, .1f), holds);
        Put(toy, pose, "hat", held, Quaternion.Slerp(turn, Pose.Angle(-10, 30, 18), holds));
        pose.Turn("crank", 0, 0, -angle / Angles.Degree);

        // the pig sits under the hat, looks about, and hops over to the crank
        float hop = Soft(Hops, Lands, t), works = Soft(Lands, Lands + .5f, t);
        var top = Vector3.Transform(P(0, .44f, -.01f), head);
        var seat = P(Hub.X, .975f, -.42f) + P(0, .025f * works * Abs(Sin(angle)), 0);
        Put(toy, pose, "pig", Vector3.Lerp(top, seat, hop) + P(0, .3f * Arc(hop), 0),
            Pose.Angle(-22 * works + 25 * Sin(t * 5) * Keys(t, Holds - .4f, 0, Holds, 1, Hops - .1f, 0), -14 * works * Sin(angle), 0));
        return pose.Size("pig", float.Lerp(.44f, .8f, hop) * (t < Grabs ? .8f : 1));
    }

    /// <summary>Of the crank: it rests while nobody holds it, and the pig is quicker.</summary>
    static float Angle(float t) => (Min(t, Turns) + 1.6f * Max(0, t - Lands)) / Round * Tau;

    static float Arc(float k) => Sin(PI * Math.Clamp(k, 0, 1));
}
