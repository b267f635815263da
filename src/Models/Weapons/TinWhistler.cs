/*
 * Makes the solids of a toy rifle shaped like a whistle, and of the six parts that turn it into a
 * parade. Growth keeps First and an ordered list of slot names with the methods that build each
 * part; a call builds a new Solid and changes nothing outside it. Most of the work is placing:
 * pieces are shaped around their own middle, then turned, moved and, where both sides need one,
 * mirrored. The order of those calls decides where a piece ends up.
 */
using static Models.Growth;

namespace Models;

/// <summary>A street musician's whistle. Notes, a music box, a horn and a humming top join in, and at last it is a parade.</summary>
static class TinWhistler
{
    const string Gold = "#f0b93a";

    public static Growth Growth { get; } = new("gun-tin-whistler", First,
        ("stock", Notes), ("body", MusicBoxes), ("barrel", Horn), ("rifle", Top), ("barrel", Flags), ("barrel", Drums));

    /// <summary>Finger holes and all.</summary>
    static Toy First()
    {
        var tube = Turned((0, .18f), (.026f, .18f), (.022f, .26f), (.022f, .79f), (0, .79f)).Metal(Tin, .16f)
            .Add(Hoop(.025f, .30f), Hoop(.025f, .70f));
        // The holes are discs laid on top: their height of .0222 is just over the tube's radius of
        // .022. They go from .38 to .63 ahead, between the two hoops.
        for (int i = 0; i < 6; i++) tube.Add(Disc(.0075f, .003f).Turn(0, -90).Move(0, .0222f, -.38f - i * .05f).Gloss(Ink, .5f));
        var beak = Cut([new(-.06f, -.024f), new(.09f, -.024f), new(.09f, -.012f), new(.02f, .024f), new(-.06f, .024f)], .046f, .002f, .008f)
            .Turn(90).Paint(Red).Add(Box(.022f, .012f, .02f, .002f).Move(0, .020f, .03f).Gloss(Ink, .5f));
        return Rifle.Make(Sky, "#d9a86a", tube, beak, Rifle.Scope(Red));
    }

    /// <summary>
    /// Takes the radius first and the place second. The profile closes on the axis, so this is a
    /// full disc and would block a bore.
    /// </summary>
    static Solid Hoop(float radius, float at, float wide = .016f) => Turned((0, at), (radius, at), (radius, at + wide), (0, at + wide))
        .Metal(Brass, .22f);

    /// <summary>They rise from a pad of plum felt.</summary>
    static Solid Notes()
    {
        static (float, float, float, float, float) Cut(float z, float more)
        {
            // t counts tenths behind z = .20, and late is the part of it past .30, zero before
            // that. There the lower edge sinks only half as fast: at .385 late is .85, the middle
            // -.0808 and the half height .0731.
            float t = (z - .20f) / .10f, late = MathF.Max(0, t - 1);
            return (z, -.060f - t * .014f + late * .006f, .0322f + more, .0540f + t * .014f - late * .008f + more, .78f);
        }
        Solid Head() => Egg(.0150f, .0175f, .0235f, 20).Turn(0, 24);
        var pad = Loft(1, Cut(.385f, 0), Cut(.345f, 0), Cut(.305f, 0), Cut(.260f, 0), Cut(.212f, 0)).Felt(Plum, 1).Add(
            Loft(1, Cut(.234f, .0022f), Cut(.218f, .0022f)).Felt(Sun, 1), Loft(1, Cut(.382f, .0022f), Cut(.366f, .0022f)).Felt(Sun, 1));
        // Solid.Cut is written out because the local Cut above hides the other one. The beam spans
        // z .2765 to .3575, just over the outer sides of both stems.
        var pair = Head().Move(0, .008f, .300f).Add(Head().Move(0, .007f, .370f),
            Limb(P(0, .012f, .282f), P(0, .070f, .282f), .0052f, .0052f, 10),
            Limb(P(0, .011f, .352f), P(0, .086f, .352f), .0052f, .0052f, 10),
            Solid.Cut([new(-.2765f, .056f), new(-.3575f, .074f), new(-.3575f, .094f), new(-.2765f, .076f)], .0140f, .003f, .003f).Turn(90));
        return pad.Add(pair.Gloss(Sun, .2f));
    }

    /// <summary>A drum with pins before a comb of steel, in a case with a crank; one plays at each side.</summary>
    static Solid MusicBoxes()
    {
        var s = Box(.046f, .012f, .122f, .003f).Move(0, -.026f, 0).Add(Box(.046f, .042f, .010f, .003f).Move(0, -.010f, .058f),
            Box(.046f, .042f, .010f, .003f).Move(0, -.010f, -.058f),
            Box(.006f, .030f, .116f, .002f).Move(.0205f, -.016f, 0)).Gloss(Plum, .3f).Add(
                Turned((0, -.050f), (.0165f, -.050f), (.0165f, .050f), (0, .050f)).Move(.002f, .004f, 0).Metal(Gold, .16f),
                Box(.014f, .004f, .092f, .001f).Turn(0, 0, 14).Move(-.018f, .012f, 0).Metal(Tin, .15f));
        // As 5 and 21 share no factor, each of the 21 places along the drum gets one pin. The
        // angle stays within 75 degrees of the top: i = 1 gives z = -.021 and 46 degrees. The pin
        // is turned about the axis first, then moved by the same amount as the drum.
        for (int i = 0; i < 21; i++) s.Add(Ball(.0030f, 8).Move(0, .0168f, -.042f + i * 5 % 21 * .0042f).Turn(0, 0, 75 - i * 29 % 150)
            .Move(.002f, .004f, 0).Gloss(Red, .2f));
        s.Add(Limb(P(.020f, -.010f, .020f), P(.034f, -.010f, .020f), .0045f, .0045f, 10).Metal(Tin, .2f),
            Limb(P(.034f, -.010f, .020f), P(.034f, -.034f, .004f), .0045f, .0045f, 10).Metal(Tin, .2f),
            Ball(.0105f, 16).Move(.042f, -.036f, .003f).Gloss(Red, .15f));
        return s.Move(.0525f, .002f, -.118f).Mirror();
    }

    /// <summary>A bell of gold around the beak. It hangs a little, so that one looks over it.</summary>
    static Solid Horn()
    {
        // Leaves points alone up to .815 ahead. From there far grows to 1 at .925, where a point
        // sinks by .026, shifts by -.010 in x and loses 14 percent of its height. The squares let
        // the bend begin without a kink.
        static Vector3 Hung(Vector3 at)
        {
            float far = MathF.Max(0, (-at.Z - .815f) / .11f);
            return P(at.X - .010f * far * far, at.Y * (1 - .14f * far) - .026f * far * far, at.Z - far * far * at.Y * .16f);
        }
        // The profile goes out to the rim and back inside, which makes a thin hollow wall. Bend
        // comes last so that the red rim follows the bell.
        return Turned((.0335f, .797f), (.038f, .797f), (.040f, .835f), (.048f, .875f), (.068f, .920f), (.064f, .924f), (.044f, .880f),
                (.0345f, .840f), (.0335f, .815f)).Metal(Gold, .13f)
            .Add(Ringlet(.0660f, .0050f, 36).Move(0, 0, -.922f).Gloss(Red, .2f),
                Turned((.0335f, .791f), (.0425f, .791f), (.0425f, .809f), (.0335f, .809f)).Gloss(Red, .2f)).Bend(Hung);
    }

    /// <summary>It hums on the scope.</summary>
    static Solid Top()
    {
        // One band of the top, as a slice of a cone. Neighbours must share radius and height where
        // they meet, or a step shows.
        Solid Belt(float from, float low, float to, float high, string colour) =>
            Lathe(36, .001f, (0, low), (from, low), (to, high), (0, high)).Gloss(colour, .16f);
        var top = Belt(.006f, .015f, .020f, .026f, Sky).Add(Belt(.020f, .026f, .036f, .037f, Cream), Belt(.036f, .037f, .0405f, .047f, Red),
            Belt(.0405f, .047f, .035f, .057f, Cream), Belt(.035f, .057f, .020f, .065f, Sky), Belt(.020f, .065f, .007f, .068f, Red),
            Limb(P(0, .066f, 0), P(0, .076f, 0), .0038f, .0038f, 10).Metal(Tin, .15f), Ball(.0080f, 16).Move(0, .078f, 0).Gloss(Red, .12f));
        return Scopes.Make(Sun, Red, .034f, .262f, (.024f, .16f), (.037f, .21f), (.0385f, .285f), (.034f, .290f)).Add(
            Turned((.0370f, .215f), (.0400f, .218f), (.0405f, .234f), (.0375f, .237f)).Gloss(Red, .2f),
            Turned((.0370f, .243f), (.0403f, .246f), (.0406f, .262f), (.0375f, .265f)).Gloss(Sky, .2f),
            top.Turn(0, 0, 6).Move(0, .001f, -.112f)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>With lamps between them, on a string along each side, from the fore-end to the horn.</summary>
    static Solid Flags()
    {
        string[] colours = [Red, Cream, Teal, Sun, Plum, Coral];
        // The flags and lamps below read this curve by index, up to 21, so it needs at least 22
        // points.
        var way = Curve(6, P(.026f, -.004f, -.400f), P(.052f, .000f, -.480f), P(.066f, -.006f, -.580f), P(.062f, -.006f, -.695f),
            P(.040f, .000f, -.800f));
        var s = Tube(.0028f, .0028f, 6, 1, way).Felt(Cream, 1);
        for (int i = 0; i < 6; i++)
        {
            // The small roll after Turn(90) swings the flag's point outwards, away from the
            // barrel.
            s.Add(Cut([new(-.033f, .002f), new(.033f, .002f), new(0, -.084f)], .004f, .001f, .003f).Turn(90).Turn(0, 0, 12)
                .Move(way[1 + i * 4]).Felt(colours[i], 1));
            // Lamps take the points halfway between two flags, so there is one less of them.
            if (i < 5) s.Add(Ball(.0088f, 14).Move(way[3 + i * 4] - P(0, .009f, 0)).Glow(i % 2 == 0 ? Lamp : "#ffb45a"));
        }
        return s.Mirror();
    }

    /// <summary>One at each side, with ropes and a star on its skin.</summary>
    static Solid Drums()
    {
        const float Wide = .0500f, Deep = .0380f;
        var drum = Turned((0, 0), (Wide - .002f, 0), (Wide - .002f, Deep), (0, Deep)).Gloss(Sky, .2f).Add(
            Turned((0, Deep), (Wide - .003f, Deep), (Wide - .003f, Deep + .0020f), (0, Deep + .0020f)).Felt(Cream, 1));
        // The front hoop ends at .0405, just past the skin at .040, and so frames it.
        foreach (float at in new[] { 0, Deep - .0050f })
            drum.Add(Turned((Wide - .004f, at), (Wide + .002f, at), (Wide + .002f, at + .0075f), (Wide - .004f, at + .0075f)).Gloss(Red, .2f));
        // Twenty ropes stand 18 degrees apart, and .0155 sideways at .0475 is that same step on
        // the drum's radius, so each rope ends where a neighbour starts. Even and odd ones run
        // opposite ways. Another count needs new numbers, and it must stay even to close the
        // zigzag.
        drum.Add(Around(20, i => Limb(P(0, Wide + .0005f, i % 2 == 0 ? -.005f : .005f - Deep), P(.0155f, Wide - .0025f, i % 2 == 0 ? .005f - Deep : -.005f),
            .0016f, .0016f, 6).Felt(Cream, 1)));
        // Turn(-90) points the skin outwards, so the drum's back ends up at x = .0320.
        return drum.Add(Star(.0300f, .0050f).Move(0, 0, -Deep - .0030f).Gloss(Gold, .2f)).Turn(-90).Move(.0320f, -.070f, .296f).Mirror();
    }
}
