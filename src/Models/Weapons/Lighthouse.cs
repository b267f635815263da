/*
 * Models a rifle dressed as a lighthouse, in a starting form and six later additions. Growth holds
 * First and the six builders in order, each builder beside a name and handed over as a method.
 * First makes the whole toy through Rifle.Make, while the others each return one solid in
 * coordinates that fit that toy. They depend on one another by numbers alone: Light repeats the
 * taper of the tower in First and wraps the glass from Lantern. Forward is -Z, and the second
 * value in a Turned profile counts the distance forward.
 */
using static Models.Growth;

namespace Models;

/// <summary>A dark tower. Its keeper brings a life belt, oil, a lantern room, a ship's wheel and the gulls; then there is light.</summary>
static class Lighthouse
{
    const string Gold = "#f0b93a", Belt = "#f06a28";

    public static Growth Growth { get; } = new("gun-lighthouse", First,
        ("stock", Belts), ("body", Oil), ("barrel", Lantern), ("rifle", Wheel), ("barrel", Gulls), ("barrel", Light));

    static Toy First()
    {
        var tower = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // Each band is .098 long and .0032 narrower at its far end, where the next one begins.
            // The six run from .2 to .788, and the radius falls from .042 to .0228.
            float a = .2f + i * .098f, from = .042f - i * .0032f;
            tower.Add(Turned((0, a), (from, a), (from - .0032f, a + .098f), (0, a + .098f)).Paint(i % 2 == 0 ? Red : Cream));
        }
        var lamp = Turned((0, -.03f), (.032f, -.03f), (.032f, -.02f), (0, -.02f)).Paint(Ink).Add(
            Turned((0, -.02f), (.021f, -.02f), (.021f, .022f), (0, .022f)).Gloss("#bcd3da", .06f),
            Turned((0, .022f), (.029f, .022f), (.009f, .046f), (.009f, .054f), (0, .054f)).Paint(Red));
        return Rifle.Make(Navy, "#d8c7a4", tower, lamp, Rifle.Scope(Red));
    }

    /// <summary>One hangs on either side of the stock, around its star.</summary>
    static Solid Belts()
    {
        // The angle around the ring becomes a number from 4 to 12, and even eighths turn to Snow:
        // straight up gives 8, while 45 degrees further gives 9 and keeps Belt. The test reads X
        // and Y, so it must come before the ring is turned sideways.
        var s = Ringlet(.044f, .015f, 40, 12).Gloss(Belt, .35f)
            .Where(at => MathF.Floor((MathF.Atan2(at.X, at.Y) / MathF.Tau + 1) * 8) % 2 == 0, Snow);
        // 64 steps need 65 points, so that the last falls on the first and the cord closes.
        var cord = new Vector3[65];
        for (int i = 0; i < cord.Length; i++)
        {
            float a = i * MathF.Tau / 64, r = .06f + .005f * MathF.Cos(a * 4);
            cord[i] = P(r * MathF.Sin(a), r * MathF.Cos(a), .003f);
        }
        s.Add(Tube(.003f, .003f, 6, 0, cord).Felt("#c9a25e", 1));
        return s.Turn(90).Move(.041f, -.068f, .272f).Mirror();
    }

    /// <summary>A yellow can with a long spout, on either side.</summary>
    static Solid Oil()
    {
        var s = Lathe(28, .003f, (0, -.04f), (.031f, -.04f), (.031f, .004f), (.011f, .024f), (.009f, .034f), (0, .034f))
            .Paint("#f7b92a", roughness: .16f).Add(
            Lathe(28, .001f, (.028f, -.036f), (.0322f, -.036f), (.0322f, -.03f), (.028f, -.03f)).Metal(Tin, .2f),
            Lathe(28, .001f, (.028f, -.002f), (.0322f, -.002f), (.0322f, .004f), (.028f, .004f)).Metal(Tin, .2f),
            Lathe(16, .002f, (0, .032f), (.012f, .032f), (.012f, .041f), (0, .041f)).Paint(Red),
            Tube(.0068f, .003f, 10, 1, P(0, -.02f, -.028f), P(0, -.004f, -.048f), P(0, .02f, -.058f), P(0, .036f, -.074f)).Metal(Tin, .2f),
            Tube(.0038f, .0038f, 8, 1, P(0, .02f, .014f), P(0, .026f, .036f), P(0, .006f, .046f), P(0, -.022f, .031f)).Metal(Tin, .2f));
        // The drop is flattened along Z, and the quarter turn points that thin side outwards;
        // .0312 then sets it on the can, whose radius is .031.
        var drop = Lathe(14, .001f, (0, -.012f), (.007f, -.01f), (.0085f, -.003f), (.004f, .007f), (0, .014f)).Size(1, 1, .4f).Turn(90)
            .Move(.0312f, -.017f, 0).Gloss(Ink, .2f);
        return s.Add(drop).Move(.067f, -.004f, -.098f).Mirror();
    }

    /// <summary>Large enough to walk around: a white rail, panes on all sides, a blue dome.</summary>
    static Solid Lantern()
    {
        // These solids are already in place around the bore, so nothing is moved or mirrored at
        // the end. The eight bars reach a radius of .0382, past the glass at .034, which leaves
        // room for the glow that Light adds up to .0362.
        var s = Turned((.02f, .742f), (.03f, .738f), (.048f, .756f), (.048f, .766f), (.02f, .766f)).Paint(Snow, roughness: .3f).Add(
            Turned((.02f, .764f), (.034f, .764f), (.034f, .846f), (.02f, .846f)).Gloss("#d5ecf2", .05f),
            Ringlet(.0465f, .0026f, 36, 6).Move(0, 0, -.796f).Paint(Snow), Ringlet(.0465f, .0022f, 36, 6).Move(0, 0, -.781f).Paint(Snow),
            Around(12, _ => Limb(P(0, .0465f, -.764f), P(0, .0465f, -.796f), .0022f, .0022f, 6).Paint(Snow)),
            Around(8, _ => Box(.0046f, .006f, .082f, .001f).Move(0, .0352f, -.805f).Paint(Ink)),
            Turned((0, .842f), (.0405f, .842f), (.0405f, .85f), (.036f, .862f), (.0255f, .878f), (.012f, .888f), (0, .89f))
                .Paint("#2f86d2", roughness: .18f),
            Turned((.03f, .839f), (.043f, .839f), (.043f, .847f), (.03f, .847f)).Metal(Gold, .16f),
            Ball(.0085f, 14).Move(0, 0, -.894f).Metal(Gold, .16f));
        return s;
    }

    /// <summary>One looks through its hub. Red light on the left, green on the right, as ships have it.</summary>
    static Solid Wheel()
    {
        Solid Hoop(float from, float radius, float wide = .022f) => Turned((radius - .004f, from), (radius, from + .002f),
            (radius, from + wide - .002f), (radius - .004f, from + wide)).Paint(Navy, roughness: .2f);
        // Both ends of the outline are hollowed .03 deep, and the lenses sit inside: .1435 lies
        // between .125 and .155, and .282 between .27 and .3.
        var s = Turned((0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.036f, -.155f), (.038f, -.138f), (.038f, -.078f),
            (.024f, -.042f), (.0225f, .115f), (.03f, .145f), (.04f, .195f), (.042f, .295f), (.037f, .3f), (.037f, .27f), (0, .27f))
            .Paint("#eef1f5", roughness: .22f).Add(Hoop(-.128f, .0402f, .03f), Hoop(.2f, .0428f, .016f), Hoop(.278f, .0442f, .018f),
            Rifle.Lens(.0285f, 1).Move(0, 0, .1435f), Rifle.Lens(.037f, -1).Move(0, 0, -.282f));
        foreach (float z in new[] { .015f, -.115f })
            s.Add(Turned((.018f, -.011f), (.0285f, -.011f), (.0285f, .011f), (.018f, .011f)).Move(0, 0, z)
                .Add(Box(.026f, .042f, .022f, .004f).Move(0, -.04f, z)).Metal(Tin, .25f));
        var wheel = Ringlet(.0465f, .0062f, 40, 10).Size(1, 1, 1.2f).Wood("#a8622f", .3f)
            .Add(Ringlet(.0465f, .003f, 40, 8).Move(0, 0, .0062f)
            .Metal(Gold, .16f), Turned((.02f, -.012f), (.03f, -.012f), (.03f, .012f), (.02f, .012f)).Wood("#a8622f", .3f));
        for (int i = 0; i < 8; i++)
        {
            // The handles at 157.5 and 202.5 degrees are left out, the two on either side of
            // straight down, where they would reach .077 below the axis. Their spokes are still
            // drawn.
            if (i is not (3 or 4)) wheel.Add(Lathe(12, .002f, (0, .05f), (.0045f, .05f), (.0085f, .068f), (.0065f, .08f), (0, .083f))
                .Turn(0, 0, i * 45 + 22.5f).Wood("#a8622f", .3f));
            wheel.Add(Limb(P(0, .026f, 0), P(0, .044f, 0), .0048f, .0048f, 10).Turn(0, 0, i * 45 + 22.5f).Wood("#a8622f", .3f));
        }
        s.Add(wheel.Move(0, 0, -.048f));
        // The colours differ from side to side, so the pair is built in a loop and not by Mirror.
        foreach (var (side, colour) in new[] { (1, "#4fe08a"), (-1, "#ff5a48") })
            s.Add(Ball(.015f, 18).Move(side * .048f, 0, -.24f).Glow(colour), Turned((0, .219f), (.013f, .219f), (.017f, .229f), (0, .229f))
                .Move(side * .048f, 0, 0).Metal(Gold, .16f), Turned((0, .251f), (.017f, .251f), (.008f, .264f), (0, .266f))
                .Move(side * .048f, 0, 0).Metal(Gold, .16f));
        return s.Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>They sit on a yard across the tower.</summary>
    static Solid Gulls()
    {
        const string Wing = "#9fb2c4";
        // Eyes, wings and legs are mirrored while the gull still stands at X 0. The last Mirror
        // doubles the finished bird and its half of the yard across the weapon, so the turn and
        // the move have to come in between.
        var gull = Egg(.02f, .02f, .036f, 20).Turn(0, -14).Move(0, .03f, 0).Felt(Snow, 1).Add(
            Ball(.015f, 18).Move(0, .058f, .026f).Felt(Snow, 1),
                Limb(P(0, .036f, .018f), P(0, .056f, .025f), .0135f, .0125f, 14).Felt(Snow, 1),
            Along(Lathe(12, .001f, (0, 0), (.0058f, 0), (.0042f, .014f), (0, .022f))).Turn(180, 8).Move(0, .056f, .038f)
                .Gloss("#f7a823", .3f),
            Ball(.003f, 8).Move(.0118f, .062f, .0335f).Gloss(Ink, .05f).Mirror(),
            Cut([new(-.024f, .012f), new(.006f, .013f), new(.046f, -.002f), new(.052f, -.01f), new(.016f, -.012f), new(-.018f, -.008f)],
                .007f,
                .002f, .006f).Turn(-90).Turn(0, -12).Move(.019f, .034f, 0).Felt(Wing, 1).Mirror(),
            Box(.02f, .0055f, .034f, .002f).Turn(0, -8).Move(0, .022f, -.046f).Felt(Ink, 1),
            Limb(P(.007f, .014f, .004f), P(.007f, -.002f, .006f), .0022f, .0022f, 6).Gloss("#f7a823", .3f).Mirror());
        return gull.Turn(24).Move(.072f, .004f, -.5f).Add(
            Limb(P(.026f, -.004f, -.5f), P(.098f, -.004f, -.5f), .0062f, .0055f, 12).Wood(Walnut, .4f),
            Ball(.0085f, 12).Move(.1f, -.004f, -.5f).Metal(Gold, .2f)).Mirror();
    }

    /// <summary>The lamp burns and throws two beams, the windows are lit, and signal flags fly from the rail.</summary>
    static Solid Light()
    {
        var s = Turned((.033f, .768f), (.035f, .768f), (.0362f, .804f), (.035f, .838f), (.033f, .838f)).Glow("#ffe48a");
        // each beam is a fan of rays
        var beam = new Solid();
        // C# keeps the sign in i % 2, so rays -1 and 1 tilt 11 degrees in opposite directions and
        // the other three not at all. The fan runs from -143 to -95 degrees in steps of 12, and
        // its middle ray reaches furthest, .176 against .156 at the edges.
        for (int i = -2; i <= 2; i++)
            beam.Add(Tube(.0022f, .0088f - Math.Abs(i) * .001f, 10, 1, P(0, .04f, 0), P(0, .176f - Math.Abs(i) * .01f, 0))
                .Turn(0, i % 2 * 11, i * 12 - 119).Glow(i % 2 == 0 ? "#ffd24a" : "#fff0b0"));
        s.Add(beam.Move(0, 0, -.812f).Mirror());
        for (int i = 0; i < 3; i++)
        {
            // r follows the taper of the bands in First: at z .425 it is .0347. If the bands
            // change there, the windows sink in or float here.
            float z = .425f + i * .115f, r = .042f - (z - .2f) / .098f * .0032f;
            s.Add(Cut([new(-.014f, -.014f), new(.014f, -.014f), new(.014f, .007f), new(0, .0205f), new(-.014f, .007f)], .01f, .002f, .004f)
                .Metal(Gold, .16f).Add(Cut([new(-.01f, -.01f), new(.01f, -.01f), new(.01f, .006f), new(0, .015f), new(-.01f, .006f)],
                    .012f, .001f, .003f).Glow("#ffd873")).Turn(90).Move(r - .001f, .004f, -z).Mirror());
        }
        // the string hangs from the rail to the forearm
        string[] colours = [Sun, Sky, Red, Snow, "#3fae62", Navy];
        var way = Curve(8, P(.025f, -.044f, -.758f), P(.033f, -.056f, -.65f), P(.036f, -.06f, -.54f), P(.034f, -.048f, -.42f));
        s.Add(Tube(.002f, .002f, 6, 1, way).Felt(Cream, 1).Mirror());
        for (int i = 0; i < 6; i++)
        {
            // The flags hang at points 5, 8, 11, 14, 17 and 20, so the curve needs at least 21
            // points, and colours needs six entries.
            var at = way[5 + i * 3];
            // Flag 3 is Snow itself and would swallow a Snow disc, so it gets a Red one, as does
            // flag 0.
            s.Add(Cut([new(-.017f, 0), new(.017f, 0), new(.015f, -.04f), new(0, -.031f), new(-.015f, -.04f)], .004f, .001f)
                .Felt(colours[i], 1).Add(Disc(.007f, .0052f, .001f, 16).Move(0, -.016f, 0).Felt(i is 3 or 0 ? Red : Snow, 1)).Turn(90)
                .Move(at).Mirror());
        }
        return s;
    }
}
