/*
 * Models a shotgun with a trumpet around its barrels, to which a band is added piece by piece.
 * Growth lists the first toy and then the builders in order; each returns a new solid in the gun's
 * frame, with the barrels towards negative z. Pieces are often built around their own origin,
 * coloured, and only then turned and moved into place. Low bends the tuba's mouth down, and Staff
 * starts near that lowered mouth, so the tune depends on the tuba's numbers and comes after it.
 */
using static Models.Growth;

namespace Models;

/// <summary>A trumpet plays alone. Drum, cymbals and tuba join in, a banner goes ahead, and in the end one sees the tune itself.</summary>
static class BrassBand
{
    const string Gold = "#f0b93a", Silver = "#dfe6ee";

    public static Growth Growth { get; } = new("gun-brass-band", First,
        ("stock", Drum), ("body", Cymbals), ("barrel", Tuba), ("barrel", Notes), ("barrel", Banner), ("barrel", Tune));

    /// <summary>
    /// Keep drops what lies within .0085 of one fixed point, which does not follow the .48 given to
    /// Barrels. Bell widens x by 1.70 at .39 ahead, falling to 1.12 at .575 and beyond; halfway, at
    /// .4825, the factor is 1.34.
    /// </summary>
    static Toy First()
    {
        // The bead would come out of the trumpet.
        var s = Shotgun.Barrels(.48f).Keep(at => Vector3.Distance(at, P(0, .031f, -.43f)) > .0085f).Add(
            Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
                .Wood(Walnut, .28f),
            Bell((.0255f, .385f), (.0310f, .385f), (.0330f, .44f), (.0390f, .485f), (.047f, .522f), (.064f, .562f), (.074f, .575f),
                (.070f, .577f), (.060f, .564f), (.043f, .522f), (.035f, .485f), (.029f, .44f), (.0255f, .385f)).Metal(Brass, .14f));
        for (int i = 0; i < 3; i++) s.Add(Lathe(20, .002f, (0, .012f), (.0155f, .012f), (.0155f, .046f), (.006f, .046f), (.006f, .055f),
            (.0125f, .055f), (.0125f, .062f), (0, .062f)).Move(0, 0, -.168f - i * .042f).Metal(i == 1 ? Tin : Brass, .14f));
        var pipe = Curve(5, P(.042f, .006f, -.150f), P(.057f, .007f, -.190f), P(.057f, .006f, -.300f), P(.055f, .004f, -.385f),
            P(.052f, -.024f, -.430f), P(.050f, -.050f, -.405f), P(.047f, -.046f, -.372f), P(.034f, -.026f, -.366f));
        return Shotgun.Make(Red, Walnut, s.Add(Tube(.0078f, .0078f, 12, 1, pipe).Metal(Brass, .14f).Mirror()));
    }

    /// <summary>Wide enough for two bores at its throat, nearly round at its mouth.</summary>
    static Solid Bell(params ReadOnlySpan<(float, float)> profile) => Along(Lathe(40, .002f, [.. profile]))
        .Bend(at => at with { X = at.X * (1.12f + .58f * MathF.Pow(Math.Clamp((-at.Z - .575f) / -.185f, 0, 1), 1.4f)) });

    /// <summary>The big one, with a star on its skins.</summary>
    static Solid Drum()
    {
        var s = Lathe(40, .003f, (0, -.048f), (.088f, -.048f), (.088f, .048f), (0, .048f)).Paint(Navy, roughness: .2f).Add(
            Lathe(40, .002f, (.080f, .040f), (.0945f, .040f), (.0945f, .054f), (.080f, .054f)).Gloss(Red, .3f),
            Lathe(40, .002f, (0, .044f), (.081f, .044f), (.081f, .0505f), (0, .0505f)).Paint(Cream, roughness: .5f),
            Lathe(40, .001f, (.058f, .046f), (.064f, .046f), (.064f, .0518f), (.058f, .0518f)).Paint(Navy),
            Star(.047f, .008f).Turn(0, -90).Move(0, .052f, 0).Metal(Gold, .16f));
        // .309 and .951 are the sine and cosine of 18 degrees. Each V falls from the upper hoop to
        // 18 degrees on either side, so ten of them, 36 apart, meet at their feet; another count
        // needs other factors.
        for (int i = 0; i < 10; i++) s.Add(Limb(P(0, .041f, .0905f), P(.0905f * .309f, -.041f, .0905f * .951f), .003f, .003f, 6)
            .Add(Limb(P(0, .041f, .0905f), P(-.0905f * .309f, -.041f, .0905f * .951f), .003f, .003f, 6)).Turn(i * 36).Felt(Cream, 1));
        return s.Add(Lathe(40, .002f, (.080f, -.054f), (.0945f, -.054f), (.0945f, -.040f), (.080f, -.040f)).Gloss(Red, .3f),
            Lathe(40, .002f, (0, -.0505f), (.081f, -.0505f), (.081f, -.044f), (0, -.044f)).Paint(Cream, roughness: .5f),
            Star(.047f, .008f).Turn(0, -90).Move(0, -.052f, 0).Metal(Gold, .16f)).Turn(0, 0, -90).Move(0, -.073f, .309f);
    }

    /// <summary>A pair on either side, about to clash.</summary>
    static Solid Cymbals()
    {
        var one = Lathe(36, .001f, (.006f, 0), (.052f, .002f), (.053f, .0045f), (.022f, .0095f), (.017f, .0185f), (.006f, .0200f),
            (.006f, 0)).Metal(Gold, .12f)
            .Add(Lathe(20, .002f, (0, .016f), (.0115f, .016f), (.0115f, .026f), (0, .028f)).Gloss(Red, .4f));
        for (int i = 0; i < 2; i++) one.Add(Ringlet(.030f + i * .010f, .0011f, 32, 5).Turn(0, 90).Move(0, .0085f - i * .0020f, 0)
            .Metal("#c98a25", .2f));
        // Turn changes the solid itself, so the first cymbal is a copy made before. The second is
        // flipped and lowered by .008, which is the gap between them; then both are tilted as a
        // pair.
        return one.Copy().Add(one.Turn(0, 180).Move(0, -.008f, 0)).Turn(0, 34, -56).Move(.094f, .004f, -.058f)
            .Add(Limb(P(.040f, -.014f, -.058f), P(.088f, -.002f, -.058f), .007f, .006f, 12).Metal(Tin, .2f)).Mirror();
    }

    /// <summary>A far wider mouth, silver outside and red inside.</summary>
    static Solid Tuba() => Turned((.036f, .535f), (.042f, .535f), (.045f, .595f), (.054f, .637f), (.075f, .672f), (.100f, .694f),
        (.098f, .697f), (.073f, .676f), (.051f, .639f), (.042f, .595f), (.036f, .535f)).Metal(Silver, .12f)
        .Add(Turned((.030f, .555f), (.040f, .595f), (.0495f, .639f), (.0715f, .6765f), (.097f, .6975f), (.095f, .700f), (.069f, .679f),
            (.047f, .641f), (.037f, .597f), (.028f, .560f), (.030f, .555f)).Gloss(Red, .2f),
            Ringlet(.0990f, .0058f, 44).Move(0, 0, -.697f).Metal(Gold, .14f),
            Turned((.040f, .602f), (.0515f, .602f), (.0530f, .616f), (.040f, .616f)).Metal(Gold, .14f))
        .Each((ref q) => q.At.Y -= Low(-q.At.Z));

    /// <summary>Its mouth hangs a little, so that one looks over it.</summary>
    static float Low(float ahead) => .016f * MathF.Pow(Math.Clamp((ahead - .55f) / .15f, 0, 1), 1.5f);

    /// <summary>Two quavers. One aims between their stems.</summary>
    static Solid Notes()
    {
        const float At = -.356f;
        var note = Egg(.0150f, .0108f, .009f, 18).Turn(0, 0, 22).Move(-.0115f, .104f, 0)
            .Add(Limb(P(0, .106f, 0), P(0, .174f, 0), .0034f, .0034f, 10));
        // The stems move to x = -.032 and .043, and the beam from -.0354 to .0464 covers them with
        // their .0034 on either side. Gloss comes before the golden stand is added, so the stand
        // keeps its own finish.
        return note.Copy().Move(-.032f, 0, 0).Add(note.Move(.043f, 0, 0),
            Cut([new(-.0354f, .169f), new(.0464f, .172f), new(.0464f, .183f), new(-.0354f, .180f)], .008f, .001f)).Gloss(Ink, .15f).Add(
            Limb(P(0, .020f, 0), P(0, .090f, 0), .0080f, .0060f).Add(Box(.050f, .012f, .024f, .004f).Move(0, .022f, 0),
                Limb(P(-.046f, .091f, 0), P(.046f, .091f, 0), .0046f, .0046f, 10)).Metal(Gold, .16f)).Move(0, 0, At);
    }

    /// <summary>A note with its little flag, a head's width above 0.</summary>
    static Solid Quaver(float size) => Egg(.0165f, .0120f, .009f, 14).Turn(0, 0, 22).Add(
        Limb(P(.0140f, .002f, 0), P(.0140f, .064f, 0), .0032f, .0032f, 8),
        Cut([new(.0130f, .067f), new(.0130f, .050f), new(.028f, .040f), new(.031f, .022f), new(.037f, .040f), new(.030f, .052f)], .007f,
            .0015f, .003f)).Size(size);

    /// <summary>Heralds have such cloth below their trumpets.</summary>
    static Solid Banner()
    {
        // x becomes -z after the quarter turn. The parameter more widens the sides and the foot
        // for the golden border, the corners twice as far down, as their edges slant; the upper
        // edge stays.
        Vector2[] Cloth(float more) => [new(.390f - more, -.070f), new(.570f + more, -.070f), new(.570f + more, -.204f - more * 2),
            new(.480f, -.168f - more), new(.390f - more, -.204f - more * 2)];
        // Both cloths lie around x = 0, and the inner one is thicker, .009 against .005, so it
        // stands out by .002 on either side and leaves only the border golden.
        var s = Cut(Cloth(.008f), .005f, .001f).Turn(90).Felt(Gold, 1).Add(Cut(Cloth(0), .009f, .001f).Turn(90).Felt(Navy, 1),
            Quaver(1.15f).Turn(90).Move(.0055f, -.138f, -.472f).Metal(Gold, .2f).Mirror());
        return s.Add(Limb(P(0, -.066f, -.372f), P(0, -.066f, -.588f), .0062f, .0062f, 12).Metal(Gold, .16f),
            Ball(.0125f, 14).Move(0, -.066f, -.592f).Gloss(Red, .2f), Ball(.0125f, 14).Move(0, -.066f, -.368f).Gloss(Red, .2f),
            Limb(P(0, -.015f, -.405f), P(0, -.064f, -.405f), .0045f, .0045f, 10).Metal(Gold, .16f),
            Limb(P(0, -.015f, -.485f), P(0, -.064f, -.485f), .0045f, .0045f, 10).Metal(Gold, .16f));
    }

    /// <summary>It flows out of the big mouth on both sides: five lines, and what is played on them.</summary>
    static Solid Tune() => Staff(1).Add(Staff(-1));

    /// <summary>
    /// side is 1 for the right and -1 for the left. The left is built anew and not mirrored, so
    /// that the notes read forwards on both.
    /// </summary>
    static Solid Staff(int side)
    {
        const float Half = .028f;
        var way = Curve(7, P(.113f, -.016f, -.688f), P(.120f, .004f, -.640f), P(.110f, -.012f, -.565f), P(.098f, -.022f, -.495f),
            P(.091f, .010f, -.430f), P(.080f, .022f, -.375f));
        // It leans inward, so that one reads it from above, too.
        Vector3 up = P(-.5f * side, .866f, 0), out1 = P(.866f * side, .5f, 0);
        // line counts from the middle, -2 to 2, in steps of .0112, so the outermost lines lie at
        // .0224, inside the band's .028.
        Vector3 On(int i, float line) => way[i] * new Vector3(side, 1, 1) + up * (line * Half * .4f);
        var s = Skin([.. Enumerable.Range(0, way.Length).Select(i => new Ring(On(i, 0), out1, up, .0022f, Half, .5f))], 12, .2f)
            .Paint(Navy, roughness: .3f);
        for (int line = -2; line <= 2; line++)
            s.Add(Tube(.0026f, .0026f, 6, 1, [.. Enumerable.Range(0, way.Length).Select(i => On(i, line))]).Metal(Gold, .16f));
        s.Add(Limb(P(.100f * side, -.018f, -.690f), way[1] * P(side, 1, 1), .0040f, .0040f, 8).Add(
            Limb(P(.054f * side, .004f, -.384f), way[^2] * P(side, 1, 1), .0040f, .0040f, 8)).Metal(Gold, .16f));
        string[] colours = ["#ffd873", "#ff9d86", "#ffe9b0", "#9fe6ff"];
        for (int n = 0; n < 6; n++)
        {
            // The heights run -1.4, .1, -.4, -.9 and then start again. The last note asks for
            // way[33], so the curve has to give at least 34 points. The .003 lifts the notes off
            // the band, which is .0022 thick to either side.
            var at = On(3 + n * 6, n * 3 % 4 * .5f - 1.4f) + out1 * .003f;
            Vector3 ahead = P(0, 0, -side);
            // ahead, up and out1 are perpendicular, of length 1, and take the place of x, y and z.
            // Normals go the same way but without at, and so keep their length.
            s.Add(Quaver(.78f).Each((ref q) => (q.At, q.Normal) = (at + ahead * q.At.X + up * q.At.Y + out1 * q.At.Z,
                ahead * q.Normal.X + up * q.Normal.Y + out1 * q.Normal.Z)).Glow(colours[n % 4]));
        }
        return s;
    }
}
