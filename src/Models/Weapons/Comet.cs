/*
 * Builds a rifle with a dented ball of ice, and six parts that go with it: cloth for the stock,
 * jars of sparks, a burning head, a scope with a planet, two moons and a tail of light. Growth
 * gets First and the six builders, and each of these returns one part in its place on the gun,
 * with the muzzle towards negative z. Dented shapes a ball by asking Dent for the depth at a
 * point, and Flow colours a solid point by point. Flow reads positions as they are at that moment,
 * so it has to run before a part is turned or moved away.
 */
using static Models.Growth;

namespace Models;

/// <summary>
/// A lump of ice from far away. It brings the evening sky and its sparks, catches fire, wakes up, and in the end it flies.
/// </summary>
static class Comet
{
    const string Gold = "#f0b93a", Ice = "#bfe3f2", Fire = "#ffb52e";
    /// <summary>
    /// Only the burning ball of Flames is moved here. Tail begins at z -.775 by its own numbers, so
    /// a new value here has to be carried over there.
    /// </summary>
    const float Head = -.810f;

    /// <summary>
    /// Static initializers run in the order of the text, so dents, further down, is still null
    /// while this one runs. The builders are passed as methods and may be called only once the
    /// class is ready.
    /// </summary>
    public static Growth Growth { get; } = new("gun-comet", First,
        ("stock", Dusk), ("body", Sparks), ("barrel", Flames), ("rifle", Planet), ("barrel", Moons), ("barrel", Tail));

    static Toy First()
    {
        var barrel = Rifle.Barrel(Sun);
        // The outline is drawn with its length along x. Turn(90) lays x -.765 at z .765, and the
        // size of -1 flips it to -.765, near the muzzle. The last turn spreads the three fins by
        // 120 degrees.
        for (int i = 0; i < 3; i++)
            barrel.Add(Cut([new(-.765f, .012f), new(-.745f, .034f), new(-.662f, .058f), new(-.690f, .012f)], .010f, .002f, .006f).Turn(90)
                .Size(1, 1, -1).Turn(0, 0, i * 120 + 180).Paint(i % 2 == 0 ? Coral : Sun));
        return Rifle.Make(Navy, "#33426b", barrel, Lump(), Rifle.Scope(Coral));
    }

    /// <summary>Ice with dents, as it came.</summary>
    static Solid Lump() => Dented(.046f, .0075f).Gloss(Ice, .2f);

    /// <summary>
    /// Only the direction counts, as Dent normalises these. A dent is deepest there and fades
    /// evenly to nothing where the two unit vectors are .52 apart, about 30 degrees. Where dents
    /// overlap, the deeper one wins.
    /// </summary>
    static readonly Vector3[] dents = [P(.8f, .3f, -.5f), P(-.7f, .5f, -.4f), P(.5f, -.6f, -.6f), P(.2f, .9f, .1f), P(-.6f, -.5f, .5f),
        P(.9f, -.1f, .4f), P(-.2f, .2f, -1), P(.1f, .3f, 1)];

    /// <summary>How deep the next dent is at a place, from 0 to 1.</summary>
    static float Dent(Vector3 at) => dents.Max(dent => MathF.Max(0, 1 - (Vector3.Normalize(at) - Vector3.Normalize(dent)).Length() / .52f));

    static Solid Dented(float radius, float deep) => Ball(radius, 30).Bend(at => Vector3.Normalize(at) * (radius - deep * Dent(at)));

    /// <summary>Colours that flow into each other, each with its place from 0 to 1.</summary>
    static Solid Flow(Solid s, Func<Vector3, float> place, params (float At, string Colour)[] stops)
    {
        // Parsed once, before the walk over the points. There must be two stops or more, in rising
        // order of place: a single one would leave colours[i] out of range, and two at the same
        // place would divide by zero.
        var colours = stops.Select(q => Color.Parse(q.Colour)).Select(c => P(c.R, c.G, c.B)).ToArray();
        return s.Each((ref q) =>
        {
            float t = place(q.At);
            // Looks for the stop that ends the stretch t lies in, and halts at the last one. With
            // stops 0, .35 and 1, a t of .5 gives i = 2 and a mix of .15 / .65 = .23. Outside the
            // stops the clamp holds the end colours.
            int i = 1;
            while (i + 1 < stops.Length && t > stops[i].At) i++;
            q.Colour = Vector3.Lerp(colours[i - 1], colours[i], Math.Clamp((t - stops[i - 1].At) / (stops[i].At - stops[i - 1].At), 0, 1));
        });
    }

    /// <summary>The sky after sunset, with the first stars.</summary>
    static Solid Dusk()
    {
        var cloth = Loft(4, (.350f, -.0785f, .0370f, .0760f, .75f), (.300f, -.0740f, .0385f, .0735f, .75f),
            (.200f, -.0600f, .0385f, .0595f, .8f)).Felt(Plum, 1);
        var s = Flow(cloth, at => (at.Y + .155f) / .155f, (0, "#ff9a6a"), (.35f, "#e8559a"), (1, "#6a3fb8"));
        foreach (var (z, y, deep) in new[] { (.350f, -.0785f, .0765f), (.200f, -.0600f, .0600f) })
            s.Add(Loft(1, (z + .005f, y, .0395f, deep + .002f, .76f), (z - .005f, y, .0395f, deep + .002f, .76f)).Metal(Gold, .2f));
        foreach (var (z, y, size) in new[] { (.315f, -.052f, .0215f), (.262f, -.088f, .0170f), (.235f, -.036f, .0140f),
            (.322f, -.112f, .0120f) }) s.Add(Star(size, .010f).Turn(90, 0, 0).Move(.0375f, y, z).Glow("#ffe79a").Mirror());
        return s;
    }

    /// <summary>A jar of them on either side.</summary>
    static Solid Sparks()
    {
        var s = Lathe(26, .005f, (0, -.034f), (.0255f, -.034f), (.0275f, -.026f), (.0275f, .014f), (.0190f, .024f), (.0190f, .030f),
            (0, .030f)).Paint("#ffe6a6", Surface.Glass, .1f).Add(Egg(.0105f, .0215f, .0105f, 12).Move(0, -.005f, 0).Glow("#ff9f3a"));
        s.Add(Lathe(24, .003f, (0, .026f), (.0225f, .026f), (.0225f, .042f), (0, .044f)).Metal(Gold, .18f),
            Lathe(24, .002f, (.024f, -.038f), (.0300f, -.038f), (.0300f, -.028f), (.024f, -.028f)).Metal(Gold, .2f),
            Box(.034f, .014f, .018f, .003f).Move(-.040f, -.030f, 0).Metal(Gold, .25f));
        string[] colours = ["#fff0a8", "#ffc24a", "#ff9ac8"];
        // Turned by 137.5 degrees after they were moved out, the stars wind around the jar's axis
        // as they climb, and no two stand right above each other. Their sizes alternate between
        // .011 and .013.
        for (int i = 0; i < 7; i++)
            s.Add(Star(.0110f + i % 2 * .002f, .005f).Turn(0, 0, i * 31).Move(0, -.021f + i * .0052f, .0155f).Turn(i * 137.5f)
                .Glow(colours[i % 3]));
        return s.Size(1.1f).Move(.0690f, .002f, -.112f).Mirror();
    }

    /// <summary>The ice is on fire, and it opens its eyes.</summary>
    static Solid Flames()
    {
        var s = Ball(.054f, 32).Glow(Fire);
        // The ball is .108 from front to back, so the place runs from 0 at the back to 1 at the
        // front. It is coloured before the tongues are added, as they get a flow of their own.
        s = Flow(s, at => .5f - at.Z / .108f, (0, "#ff7a2e"), (.45f, "#ffb52e"), (1, "#ffe58a"));
        for (int i = 0; i < 11; i++)
        {
            // Keeps the flames low on top: straight up, more is .20, and from the side downwards
            // it is 1. Odd tongues are shortened to .76 besides.
            float round = i * 360f / 11, up = MathF.Cos(round * Angles.Degree), more = 1 - .80f * MathF.Max(0, up);
            float reach = (i % 2 == 0 ? 1 : .76f) * more;
            var way = Curve(3, P(0, .036f, .006f), P(.004f, .056f, .016f), P(.002f, .056f + .022f * reach, .044f),
                P(-.010f, .058f + .034f * reach, .074f * (.6f + reach * .4f)));
            var tongue = new Ring[way.Length];
            for (int k = 0; k < way.Length; k++)
            {
                float t = k / (way.Length - 1f);
                tongue[k] = new(way[k], Vector3.UnitX, P(0, .64f, -.77f), .0172f * MathF.Sqrt(1 - t * t * .97f), .0078f * (1 - t * .8f));
            }
            s.Add(Flow(Skin(tongue, 10, .6f).Glow(Fire), at => (at.Y - .050f) / .044f, (0, "#ffb52e"), (.5f, "#ff6a2a"), (1, "#e0302a"))
                .Turn(0, 0, round));
        }
        // It looks ahead, and a little to the side where people stand.
        foreach (int side in new[] { 1, -1 })
            s.Add(Egg(.0085f, .0125f, .0060f, 14).Move(0, 0, -.0535f).Turn(-side * 36, 12).Gloss(Ink, .05f),
                Ball(.0032f, 8).Move(.0026f, .0050f, -.0590f).Turn(-side * 36, 12).Glow(Snow),
                Egg(.0085f, .0055f, .0030f, 10).Move(0, 0, -.0535f).Turn(-side * 52, -14).Gloss("#ff7a5a", .5f));
        var smile = new Vector3[9];
        for (int i = 0; i < 9; i++)
        {
            float a = (i - 4) * .115f;
            // The corners, at a = .46 either way, are lifted by a * a * .75 = .16, which makes the
            // line a smile. Scaled to .0545 it runs just over the ball's surface at .054, half
            // sunk into it.
            smile[i] = Vector3.Normalize(P(MathF.Sin(a), -.36f + a * a * .75f, -MathF.Cos(a))) * .0545f;
        }
        return s.Add(Tube(.0030f, .0030f, 8, 1, smile).Gloss(Ink, .1f)).Move(0, 0, Head);
    }

    /// <summary>In place of the first scope, and as wide at the eye. One looks through a planet with a ring.</summary>
    static Solid Planet()
    {
        const string Tube = "#4b3aa8";
        const float Middle = .225f, Wide = .050f;
        var s = Turned((0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.036f, -.155f), (.038f, -.138f), (.038f, -.078f),
            (.024f, -.042f), (.0205f, -.020f), (.0205f, .190f), (0, .190f)).Paint(Tube, roughness: .2f);
        string[] bands = ["#57c7b4", "#f4efd2", "#8fe0c4", "#f6c87a", "#57c7b4", "#f4efd2", "#8fe0c4"];
        // Where the bands meet, as shares of the planet's radius from its middle. There is one
        // more than there are bands, and they must rise and stay between -1 and 1, or the root
        // below has no value.
        float[] cuts = [-.93f, -.62f, -.42f, -.12f, .10f, .36f, .52f, .74f];
        for (int i = 0; i < bands.Length; i++)
        {
            var line = new List<(float, float)> { (0, Middle + cuts[i] * Wide) };
            for (int k = 0; k <= 3; k++)
            {
                float at = float.Lerp(cuts[i], cuts[i + 1], k / 3f);
                line.Add((Wide * MathF.Sqrt(1 - at * at), Middle + at * Wide));
            }
            float end = Middle + cuts[i + 1] * Wide;
            // The last band ends in a hollow instead of a flat face: from .262 back to a floor at
            // .250. The lens at z -.2515 sits just before that floor.
            if (i == bands.Length - 1) line.AddRange([(.0300f, end), (.0290f, end - .012f), (0, end - .012f)]);
            else line.Add((0, end));
            s.Add(Along(Lathe(36, 0, [.. line])).Gloss(bands[i], .25f));
        }
        s.Add(Turned((.0290f, .2600f), (.0345f, .2595f), (.0345f, .2655f), (.0290f, .2655f)).Metal(Gold, .15f),
            Rifle.Lens(.0285f, 1).Move(0, 0, .1435f), Rifle.Lens(.0295f, -1).Move(0, 0, -.2515f),
            Turned((.036f, -.128f), (.0402f, -.126f), (.0402f, -.100f), (.036f, -.098f)).Metal(Gold, .18f),
            Turned((.020f, .152f), (.0265f, .154f), (.0265f, .170f), (.020f, .172f)).Metal(Gold, .18f));
        // its ring: high behind, low in front, so that tube and lens stay free
        Solid Hoop(float from, float to, float thick) => Lathe(44, .001f, (from, -thick), (to, -thick), (to, thick), (from, thick));
        s.Add(Hoop(.0590f, .0680f, .0016f).Gloss("#ff9a6a", .2f).Add(Hoop(.0670f, .0800f, .0024f).Metal(Gold, .16f))
            .Turn(0, -35, -19).Move(0, 0, -Middle),
            Lathe(18, .003f, (0, .015f), (.014f, .015f), (.014f, .030f), (0, .030f)).Move(0, 0, -.045f).Metal(Gold, .2f),
            Star(.0190f, .011f).Turn(32).Move(0, .044f, -.045f).Metal("#ffd25a", .16f));
        foreach (float z in new[] { .015f, -.115f })
            s.Add(Turned((.018f, -.011f), (.0275f, -.011f), (.0275f, .011f), (.018f, .011f)).Move(0, 0, z)
                .Add(Box(.026f, .042f, .022f, .004f).Move(0, -.040f, z)).Metal(Tin, .25f));
        return s.Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>A full one and a new one, on their way around the barrel.</summary>
    static Solid Moons()
    {
        const float Way = .084f;
        // The moon is coloured by the same Dent that shaped it, so the dark spots lie in the
        // hollows. Dent measures directions from the origin, and so this comes before the moon is
        // moved.
        var full = Flow(Dented(.0265f, .0030f).Paint(Pink, roughness: .5f), Dent, (0, "#ffc2d2"), (.25f, "#f79ab4"), (.6f, "#c9608a"));
        var sickle = new Ring[15];
        for (int i = 0; i < sickle.Length; i++)
        {
            // The arc runs from 58 to 302 degrees and leaves the side towards x open. Scaling t to
            // .01 to .99 keeps the sine above zero at both tips; rounded to just below zero, it
            // would make Pow return NaN.
            float t = i / 14f, a = (58 + t * 244) * Angles.Degree,
                thick = .0015f + .0125f * MathF.Pow(MathF.Sin((.01f + t * .98f) * MathF.PI), .8f);
            var outward = P(MathF.Cos(a), MathF.Sin(a), 0);
            // The middle moves inwards by as much as the sickle is thick, so the outer edge stays
            // on a circle of .0350 and the inner one bulges: in the middle, thick is .014 and the
            // ring's centre lies at .021.
            sickle[i] = new(outward * (.0350f - thick), outward, Vector3.UnitZ, thick, thick * .75f);
        }
        var orbit = Ringlet(Way, .0042f, 44).Add(Limb(P(0, .012f, 0), P(0, Way, 0), .0036f, .0036f, 8), Limb(P(0, -.02f, 0), P(0, -Way, 0),
            .0036f, .0036f, 8), Ball(.0085f, 12).Move(0, Way, 0), Ball(.0085f, 12).Move(0, -Way, 0)).Metal(Gold, .16f);
        return orbit.Add(full.Move(0, -Way, 0).Turn(0, 0, 66), Skin(sickle, 12, .6f).Turn(0, 0, 40).Move(0, Way + .0120f, 0).Turn(0, 0, 44)
            .Gloss("#a9d8ff", .12f)).Turn(-30).Move(0, 0, -.452f);
    }

    /// <summary>It twinkles from all sides.</summary>
    static Solid Spark(float size)
    {
        Solid Ray() => Lathe(6, 0, (0, -size), (size * .26f, 0), (0, size));
        return Ray().Add(Ray().Turn(0, 90), Ray().Turn(0, 0, 90)).Glow("#fff0b0");
    }

    /// <summary>Of light, from white to violet.</summary>
    static Solid Tail()
    {
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // Tongues 0 and 5, at 30 and 330 degrees, are nearest the top: they are the shortest
            // and don't spread out. The ones at the sides, 1 and 4, are the longest.
            float round = 30 + i * 60, longer = i is 0 or 5 ? .80f : i is 2 or 3 ? 1.05f : 1.25f, wider = i is 0 or 5 ? 0 : .020f;
            var way = Curve(4, P(0, .034f, -.775f), P(.004f, .052f, -.735f), P(.006f, .066f, -.735f + .075f * longer),
                P(-.008f, .088f + wider * .6f, -.735f + .155f * longer), P(.008f, .104f + wider, -.735f + .225f * longer));
            var tongue = new Ring[way.Length];
            for (int k = 0; k < way.Length; k++)
            {
                float t = k / (way.Length - 1f);
                tongue[k] = new(way[k], Vector3.UnitX, P(0, .95f, -.3f),
                    .0235f * MathF.Sqrt(MathF.Sin((.16f + t * .83f) * MathF.PI)) * (1 - t * .45f), .0085f * (1 - t * .7f));
            }
            // The colours cover z from -.755 to -.505. Short tongues end at -.555, which is .8,
            // and so don't quite reach the last violet. The spark is added after the flow and
            // keeps its own light; the solid around both lets them turn together.
            s.Add(new Solid().Add(Flow(Skin(tongue, 10, .6f).Glow(Fire), at => (at.Z + .755f) / .25f, (0, "#fff6c8"), (.25f, "#ffd24a"),
                (.5f, "#ff8a3a"), (.75f, "#f04a8a"), (1, "#8a4af0")), Spark(.0185f).Move(way[^1])).Turn(0, 0, round));
        }
        return s;
    }
}
