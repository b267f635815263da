/*
 * Builds a shotgun with a dotted paper cone, and six parts that go with it: paper chains, boxes of
 * scraps, a folded second cone, two hats, streamers and balloons. Growth gets First and the six
 * builders; each of these returns one part in its place on the gun, with the muzzle towards
 * negative z. Low ties together what belongs to the cone, and colours is the palette of boxes,
 * streamers and balloons. The irregular look comes from fixed sums on the loop counters, so a part
 * comes out the same whenever it is built.
 */
using static Models.Growth;

namespace Models;

/// <summary>A paper cone with a few dots. Guest after guest brings something along, until it is the whole party.</summary>
static class Confetti
{
    const string Gold = "#f0b93a", Rose = "#f08fa0";
    /// <summary>
    /// Frill, Streamers and Balloons take their height from this as well, so they follow the cone
    /// if it is moved.
    /// </summary>
    const float Low = -.014f;               // the cone's middle lies a little below the bores, so that one looks over it

    /// <summary>
    /// Must keep at least six entries: Streamers takes 0 to 5 directly, while Boxes and Balloons
    /// wrap around at six.
    /// </summary>
    static readonly string[] colours = ["#e8432e", "#ffc02e", "#2fa8e0", "#8a4fc8", "#5fc04a", "#ff7ab0"];

    public static Growth Growth { get; } = new("gun-confetti", First,
        ("stock", Chains), ("body", Boxes), ("barrel", Frill), ("barrel", Hats), ("barrel", Streamers), ("barrel", Balloons));

    static Toy First()
    {
        var cone = Turned((0, .362f), (.046f, .362f), (.100f, .575f), (.094f, .575f), (.070f, .485f), (0, .485f))
            .Paint(Rose, roughness: .5f).Add(Turned((.090f, .563f), (.1045f, .563f), (.1045f, .579f), (.090f, .579f)).Paint(Sun));
        string[] dots = [Teal, Sun, Cream, Plum];
        for (int ring = 0; ring < 3; ring++)
        {
            // Follows the cone's wall, which widens from .046 to .100 between .362 and .575: .054
            // / .213 = .2535. At .402 that gives .0561. The 14 degrees by which the dots are
            // tilted are the angle of this same slope, so all three change together.
            float at = .402f + ring * .062f, radius = .046f + (at - .362f) * .2535f;
            cone.Add(Around(7 + ring, i => Disc(.0120f, .004f, .001f, 18).Turn(0, -90 + 14).Move(0, radius + .0005f, -at)
                .Paint(dots[(i + ring) % 4])).Turn(0, 0, ring * 17));
        }
        return Shotgun.Make(Teal, "#d9a86a", Shotgun.Barrels(.52f).Add(
            Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.356f, -.034f, .036f, .030f, .7f))
                .Wood("#d9a86a", .28f), cone.Move(0, Low, 0)));
    }

    /// <summary>Paper chains around the stock, and a rosette between them.</summary>
    static Solid Chains()
    {
        const int Count = 14;
        string[] papers = ["#e8432e", "#fff6e4", "#2fa8e0", "#ff7ab0", "#5fc04a", "#fff6e4", "#8a4fc8"];
        var s = new Solid();
        foreach (float z in new[] { .224f, .332f })
        {
            float deep = .0525f + (z - .2f) * .16f + .0105f, middle = -.0640f - (z - .2f) * .145f;
            Vector3 At(float turn) => P(.0405f * Bulge(MathF.Sin(turn * MathF.Tau)), middle + deep * Bulge(MathF.Cos(turn * MathF.Tau)), z);
            // Equal steps along the way around.
            const int Fine = 400;
            // The curve doesn't run at an even speed, so equal steps of turn would crowd the links
            // in some places. First the whole length is added up, then a link is set when the way
            // gone passes its share: for the first, half a step of whole / 14.
            float whole = 0, gone = 0;
            for (int i = 0; i < Fine; i++) whole += (At((i + 1f) / Fine) - At((float)i / Fine)).Length();
            for (int i = 0, link = 0; i < Fine && link < Count; i++)
            {
                Vector3 at = At((float)i / Fine), next = At((i + 1f) / Fine);
                gone += (next - at).Length();
                if (gone < (link + .5f) * whole / Count) continue;
                Vector3 ahead = Vector3.Normalize(next - at), outward = Vector3.Cross(ahead, Vector3.UnitZ);
                // They lean to the left and to the right in turn, or none could hold the next one.
                Vector3 x = Vector3.Normalize(Vector3.UnitZ * (link % 2 == 0 ? 1 : -1) + outward * .75f), y = Vector3.Cross(ahead, x);
                // Lays the link into the frame of this spot, with its axis along the chain. The
                // counter moves on only here, after the lean above has used the old number.
                s.Add(Lathe(18, 0, (.0150f, -.0060f), (.0176f, -.0060f), (.0176f, .0060f), (.0150f, .0060f), (.0150f, -.0060f)).Bend(q =>
                    at + x * q.X + y * q.Y + ahead * q.Z).Paint(papers[link++ % 7], roughness: .55f));
            }
        }
        var rosette = Cut(Outline.Star(14, .0330f, .0275f), .010f, .002f).Paint("#2fa8e0", roughness: .5f).Add(
            Cut(Outline.Star(14, .0245f, .0200f), .008f, .002f).Move(0, 0, .005f).Paint("#fff6e4", roughness: .5f),
            Disc(.0125f, .010f, .004f).Move(0, 0, .009f).Gloss("#e8432e", .2f),
            Cut([new(-.004f, 0), new(-.021f, -.062f), new(-.013f, -.056f), new(-.006f, -.064f), new(.009f, 0)], .004f, .001f)
                .Move(-.004f, 0, -.0035f).Paint("#e8432e"),
            Cut([new(.004f, 0), new(.021f, -.058f), new(.013f, -.053f), new(.006f, -.060f), new(-.009f, 0)], .004f, .001f).Move(.004f, 0,
                -.0025f).Paint("#e8432e"));
        return s.Add(rosette.Size(1.1f).Turn(90).Move(.0345f, -.068f, .276f).Mirror());

        // A power below 1 pushes the curve out towards the corners, between an ellipse and a box.
        // Pow has no value for a negative base here, so the sign is taken off and put back.
        static float Bulge(float v) => MathF.Sign(v) * MathF.Pow(MathF.Abs(v), .75f);
    }

    /// <summary>Full of scraps, on both sides of the action.</summary>
    static Solid Boxes()
    {
        const string Violet = "#8a55d8";
        var s = Box(.052f, .046f, .056f, .004f).Move(0, -.024f, 0).Paint(Violet, roughness: .4f)
            .Add(Box(.055f, .009f, .059f, .003f).Move(0, -.026f, 0).Paint(Sun), Box(.012f, .049f, .059f, .003f).Move(0, -.024f, 0)
                .Paint(Sun));
        // A flap is moved by half its depth before it is turned, so it swings on its edge. The
        // turns of 0, 90 and 180 leave out the side towards the gun, where the brass holder sits.
        for (int i = 0; i < 3; i++) s.Add(Box(i % 2 == 0 ? .050f : .046f, .004f, .026f, .0015f).Move(0, 0, .013f)
            .Turn(0, i == 1 ? 30 : -38).Move(0, -.001f, i % 2 == 0 ? .028f : .026f).Turn(i * 90).Paint("#9a6ae0", roughness: .4f));
        for (int i = 0; i < 26; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, never line up in spokes, and the root
            // gives each scrap the same area of floor. The height below falls with the square of
            // share, from about .028 in the middle to under .01 at the edge, so they form a heap.
            float a = i * 2.4f, share = MathF.Sqrt((i + .5f) / 26), r = .0215f * share;
            s.Add(Box(.0165f, .003f, .0140f, .001f).Turn(i * 77, i * 53 % 70 - 35, i * 31 % 80 - 40).Move(r * MathF.Sin(a),
                .004f + (1 - share * share) * .024f + i % 3 * .002f, r * MathF.Cos(a)).Paint(colours[i % 6], roughness: .5f));
        }
        return s.Add(Ball(.021f, 14).Size(1, 1.15f, 1).Paint(Cream), Box(.020f, .018f, .022f, .004f).Move(-.032f, -.020f, 0)
            .Metal(Brass, .25f)).Size(1.08f).Move(.0860f, -.006f, -.060f).Mirror();
    }

    /// <summary>A second cone, folded like a fan.</summary>
    static Solid Frill()
    {
        const int Folds = 16;
        Vector3 Folded(Vector3 at)
        {
            float r = MathF.Sqrt(at.X * at.X + at.Y * at.Y);
            if (r < 1e-4f) return at;
            float t = Math.Clamp((-at.Z - .560f) / .118f, 0, 1), a = MathF.Atan2(at.X, at.Y);
            // A zigzag around the cone: the fraction of a fold gives 1 at 0, 0 at .25 and -1 at
            // .5. Floor keeps the fraction positive for negative angles too. Through t the folds
            // grow from nothing at .560 to 9.5 percent of the radius at the lip, .678.
            float fold = MathF.Abs(a / MathF.Tau * Folds - MathF.Floor(a / MathF.Tau * Folds) - .5f) * 4 - 1;
            return new(at.X * (1 + fold * .095f * t), at.Y * (1 + fold * .095f * t), at.Z - fold * .010f * t);
        }
        // The 64 sides give each fold four, enough for its two flanks. There are 32 stripes, so
        // one covers a flank from crest to valley. They are chosen on the smooth cone, before Bend
        // folds it.
        var s = Along(Lathe(Folds * 4, 0, (.070f, .550f), (.088f, .550f), (.096f, .588f), (.112f, .634f), (.130f, .676f), (.124f, .678f),
            (.106f, .636f), (.090f, .593f), (.070f, .565f), (.070f, .550f))).Paint("#ffc02e", roughness: .5f)
            .Where(at => (int)MathF.Floor((MathF.Atan2(at.X, at.Y) / MathF.Tau + 1) * Folds * 2) % 2 == 0, "#fff3d6").Bend(Folded);
        // Flattened first and lowered after, or the offset would shrink too. Streamers ends with
        // the same two steps, which keeps its ribbons in this mouth.
        return s.Add(Turned((.085f, .580f), (.1045f, .580f), (.1045f, .594f), (.085f, .594f)).Paint("#2fa8e0", roughness: .3f))
            .Size(1, .86f, 1).Move(0, Low - .004f, 0);
    }

    /// <summary>Two party hats. One aims between their tassels.</summary>
    static Solid Hats()
    {
        const float At = -.235f;
        Solid Hat(string one, string other) => Lathe(24, .001f, (0, 0), (.0235f, 0), (.0188f, .014f), (0, .014f)).Paint(one)
            .Add(Lathe(24, .001f, (0, .013f), (.0190f, .0138f), (.0140f, .028f), (0, .028f)).Paint(other), Lathe(24, .001f, (0, .027f),
                (.0142f, .0278f), (.0092f, .042f), (0, .042f)).Paint(one),
                Lathe(24, .001f, (0, .041f), (.0095f, .0418f), (.0030f, .060f), (0, .060f)).Paint(other))
            .Add(Ringlet(.0232f, .0034f, 24, 6).Turn(0, 90).Paint(Cream), Ball(.0098f, 14).Move(0, .063f, 0).Felt("#fff3d6", 1));
        return Hat("#2fa8e0", "#ffc02e").Turn(0, 0, -24).Move(.0310f, .062f, At).Add(Hat("#e8432e", "#fff3d6").Turn(0, 0, 24)
            .Move(-.0310f, .062f, At),
            Tube(.0055f, .0055f, 10, 1, Curve(4, P(-.031f, .060f, At), P(-.018f, .044f, At), P(0, .038f, At), P(.018f, .044f, At),
                P(.031f, .060f, At))).Metal(Brass, .16f),
            Limb(P(0, .018f, At), P(0, .040f, At), .0085f, .0065f).Metal(Brass, .16f), Box(.056f, .012f, .030f, .004f).Move(0, .021f, At)
                .Paint(Teal));
    }

    /// <summary>They spring out of the mouth.</summary>
    static Solid Streamers()
    {
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // Two fans of three, mirrored about the upright: 60 and 300, 88 and 272, 116 and 244.
            // Straight up and straight down stay free.
            float round = new[] { 60, 88, 116, 244, 272, 300 }[i], size = i % 2 == 0 ? 1 : .84f;
            var axis = Curve(9, P(0, .101f, -.632f), P(0, .094f, -.670f), P(0, .106f, -.705f), P(0, .130f, -.718f),
                P(0, .096f + .072f * size, -.716f));
            var ribbon = new Ring[axis.Length];
            for (int k = 0; k < axis.Length; k++)
            {
                // The ribbon makes 3.1 turns around its axis. The radius stays zero until t is
                // about .16 and is full from about .61, so it leaves the cone straight and then
                // curls.
                float t = k / (axis.Length - 1f), a = t * 3.1f * MathF.Tau, r = .0190f * Math.Clamp(t * 2.2f - .35f, 0, 1);
                var ahead = Vector3.Normalize(axis[Math.Min(k + 1, axis.Length - 1)] - axis[Math.Max(k - 1, 0)]);
                // The axis lies in the plane x = 0, so ahead is at right angles to UnitX and this
                // has length 1. A point with an x of its own would squeeze the curl.
                var up = Vector3.Cross(ahead, Vector3.UnitX);
                var outward = Vector3.UnitX * MathF.Cos(a) + up * MathF.Sin(a);
                ribbon[k] = new(axis[k] + outward * r, ahead, outward, .0085f, .0017f, .6f);
            }
            s.Add(Skin(ribbon, 8, .3f).Turn(0, 0, -round).Paint(colours[i], roughness: .35f));
        }
        return s.Size(1, .86f, 1).Move(0, Low - .004f, 0);
    }

    /// <summary>Three on each side, tied to the neck of the cone.</summary>
    static Solid Balloons()
    {
        var s = Turned((.036f, .356f), (.0485f, .356f), (.0505f, .374f), (.036f, .374f)).Move(0, Low, 0).Metal(Gold, .16f);
        (Vector3 At, float Size, int Colour)[] all = [(P(.132f, .016f, -.440f), .047f, 0), (P(.176f, -.052f, -.472f), .043f, 2),
            (P(.116f, -.088f, -.436f), .039f, 4)];
        foreach (int side in new[] { 1, -1 })
            foreach (var (place, size, colour) in all)
            {
                // The side is flipped by hand rather than with Mirror, since the colours differ:
                // 0, 2 and 4 on one side become 1, 3 and 5 on the other, and all six are used.
                var at = place * new Vector3(side, 1, 1);
                var from = P(side * .044f, Low - .004f, -.365f);
                var way = Vector3.Normalize(at - from);
                var skin = Lathe(24, 0, [.. Enumerable.Range(0, 15)
                    .Select(k => (size * MathF.Sin(k / 14f * MathF.PI) * (.90f + .10f * k / 14f),
                    -size * 1.16f * MathF.Cos(k / 14f * MathF.PI)))])
                    .Add(Lathe(12, .001f, (0, -size * 1.16f - .010f), (.0085f, -size * 1.16f - .010f), (.0025f, -size * 1.16f + .002f),
                        (0, -size * 1.16f + .004f)));
                // Tips the balloon's upright axis onto the line from the neck, so that its knot
                // looks back along the string. The first one on the right gets a yaw of about 130
                // and a pitch of about 74 degrees.
                float yaw = MathF.Atan2(way.X, way.Z) / Angles.Degree, pitch = MathF.Acos(way.Y) / Angles.Degree;
                // The string stops at the balloon's lower end, size * 1.16 short of its middle.
                // For the first that is .0545 of a distance of .1205, which leaves .066 of string.
                s.Add(skin.Turn(yaw, pitch).Move(at).Gloss(colours[(colour + (side < 0 ? 1 : 0)) % 6], .06f),
                    Limb(from, at - way * size * 1.16f, .0026f, .0022f, 6).Paint(Cream));
            }
        return s;
    }
}
