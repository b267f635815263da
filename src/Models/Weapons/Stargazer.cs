/*
 * Makes the solids of a toy rifle with a star at its front, and of the six parts that join it.
 * Growth pairs First with an ordered list of slot names and part methods, and each method builds a
 * new Solid whenever it is called. Hoop serves both scopes, Spyglass and Observatory; Feet serves
 * Spyglass alone. Profiles given to Turned count forwards as positive, while Move and the points
 * made with P use real coordinates, where forward is -Z, so the same place has opposite signs in
 * the two.
 */
using static Models.Growth;

namespace Models;

/// <summary>It looks at one star at first; with a chart, moons, a globe, an observatory and planets it catches a comet.</summary>
static class Stargazer
{
    const string Night = "#2a2f6b", Gold = "#f0b93a", Parchment = "#f3dfb4";

    public static Growth Growth { get; } = new("gun-stargazer", First,
        ("stock", Chart), ("body", Moons), ("barrel", Globe), ("rifle", Observatory), ("barrel", Planets), ("barrel", Comet));

    /// <summary>
    /// Turn(90) shows the star's face to the sides. The collar behind it is a hollow ring, as its
    /// profile never touches the axis.
    /// </summary>
    static Toy First() => Rifle.Make(Plum, "#5a3d7a", Rifle.Barrel(Night),
        Cut(Outline.Star(5, .046f, .0235f), .038f, .0035f, .004f).Turn(90).Metal(Gold, .16f)
        .Add(Turned((.009f, -.01f), (.0185f, -.01f), (.0185f, .046f), (.01f, .046f), (.009f, .03f)).Metal(Brass, .2f)), Spyglass());

    /// <summary>
    /// An open ring whose profile stays .005 deep, so a lens inside it can be seen. The edges are
    /// bevelled by .002 each, so wide must be more than .004. The place comes first and the radius
    /// second.
    /// </summary>
    static Solid Hoop(float from, float radius, float wide = .014f) => Turned((radius - .005f, from), (radius, from + .002f),
        (radius, from + wide - .002f), (radius - .005f, from + wide)).Metal(Gold, .18f);

    /// <summary>Thin, with two draws: already longer than any other scope.</summary>
    static Solid Spyglass()
    {
        // The profile goes in to -.125 and back out to -.155, which leaves a cup for the rear lens
        // at z = .1435; the cup in front, from .385 to .405, holds the other at .395. Each draw
        // starts .01 inside the one before, so no joint opens.
        var s = Turned((0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.033f, -.155f), (.0345f, -.14f), (.0345f, -.075f),
            (.021f, -.04f), (.0195f, .14f), (.0195f, .2f), (0, .2f)).Paint(Night, roughness: .22f).Add(
            Turned((0, .19f), (.0225f, .19f), (.0225f, .3f), (0, .3f)).Metal(Brass, .2f),
            Turned((0, .29f), (.026f, .29f), (.026f, .405f), (.0215f, .405f), (.0215f, .385f), (0, .385f)).Paint(Night, roughness: .22f),
            Hoop(-.125f, .0362f, .028f), Hoop(.19f, .025f), Hoop(.292f, .0285f), Hoop(.392f, .028f),
            Rifle.Lens(.0285f, 1).Move(0, 0, .1435f), Rifle.Lens(.0215f, -1).Move(0, 0, -.395f));
        return s.Add(Feet());
    }

    static Solid Feet()
    {
        var s = new Solid();
        // The ring's inner radius of .018 is less than the tube's at both places, so the feet grip
        // it without a gap. The box reaches up to y = -.019, into the ring.
        foreach (float z in new[] { .015f, -.115f })
            s.Add(Turned((.018f, -.011f), (.0265f, -.011f), (.0265f, .011f), (.018f, .011f)).Move(0, 0, z)
                .Add(Box(.026f, .042f, .022f, .004f).Move(0, -.04f, z)).Metal(Tin, .25f));
        return s;
    }

    /// <summary>Unrolled around the stock; the great dipper is on it.</summary>
    static Solid Chart()
    {
        (float, float, float, float, float) Cut(float z, float more)
        {
            // Tenths of a unit behind z = .2. At .352 t is 1.52, the middle lies at -.08304 and
            // the half height is .07604: the upper edge stays at -.007 while the sheet follows the
            // stock downwards. A positive more thickens it all round.
            float t = (z - .2f) / .1f;
            return (z, -.061f - t * .0145f, .0378f + more, .054f + t * .0145f + more, .78f);
        }
        var s = Loft(2, Cut(.352f, 0), Cut(.28f, 0), Cut(.212f, 0)).Paint(Parchment, roughness: .7f);
        // The rolls reach over the ends of the sheet, by .0015 in front and .0035 behind, so its
        // edges stay hidden.
        foreach (float z in new[] { .205f, .357f })
            s.Add(Loft(1, Cut(z + .0085f, .0035f), Cut(z - .0085f, .0035f)).Paint("#cf9f5c", roughness: .6f));
        // X is the place along the gun and Y the height. The last point repeats the fourth to
        // close the bowl, so the loop below draws seven lines but sets no star twice.
        Vector2[] dipper = [new(.34f, -.04f), new(.315f, -.046f), new(.293f, -.059f), new(.27f, -.066f), new(.266f, -.101f),
            new(.228f, -.092f), new(.232f, -.057f), new(.27f, -.066f)];
        var stars = new Solid();
        for (int i = 0; i < 7; i++)
        {
            // The x of .0388 lies .001 outside the sheet's half width of .0378. Reading i + 1
            // needs one point more than the loop has rounds.
            Vector3 a = P(.0388f, dipper[i].Y, dipper[i].X), b = P(.0388f, dipper[i + 1].Y, dipper[i + 1].X);
            stars.Add(Limb(a, b, .0022f, .0022f, 6).Paint(Night), Star(i == 4 ? .0175f : .0135f, .007f).Turn(90).Move(a)
                .Paint(i == 4 ? Red : Night));
        }
        return s.Add(stars.Mirror());
    }

    /// <summary>A full one in a golden ring, on either side.</summary>
    static Solid Moons()
    {
        var s = Ball(.0315f, 28).Glow("#ffe9ae").Add(
            Ringlet(.0365f, .0036f, 36).Turn(90).Metal(Gold, .16f),
            Lathe(20, .002f, (0, .031f), (.014f, .031f), (.011f, .042f), (.004f, .048f), (0, .048f)).Metal(Gold, .16f),
            Lathe(20, .002f, (0, -.043f), (.007f, -.043f), (.014f, -.031f), (0, -.031f)).Metal(Gold, .16f));
        // Each spot is moved out to the surface before it is turned, so the two angles swing it
        // over the ball; a yaw of 90 faces straight out from the gun. It stands out by .0308 +
        // .0022 - .0315 = .0015.
        foreach (var (yaw, pitch, size) in new[] { (70f, -20f, .0105f), (118f, 16f, .008f), (62f, 28f, .006f), (98f, 42f, .0055f),
            (10f, -16f, .0095f), (24f, 22f, .0065f), (-22f, 6f, .008f), (126f, -26f, .006f), (-60f, -20f, .008f) })
            s.Add(Egg(size, size, .0022f, 12).Move(0, 0, .0308f).Turn(yaw, pitch).Glow("#d9b267"));
        return s.Add(Limb(P(-.038f, 0, 0), P(-.032f, 0, 0), .007f, .007f, 12).Metal(Gold, .2f)).Move(.069f, -.002f, -.115f).Mirror();
    }

    /// <summary>Meridians from ring to ring: the star is in their middle, and the bore stays free.</summary>
    static Solid Globe()
    {
        const float Radius = .05f;
        var way = new Vector3[13];
        for (int i = 0; i < way.Length; i++)
        {
            // Thirteen points from 27 to 153 degrees, 10.5 apart. Starting at 27 keeps the poles
            // open: the first point is about .0227 from the axis at z = .0446, where the end ring
            // sits.
            float a = (27 + i * 126f / 12) * Angles.Degree;
            way[i] = P(0, Radius * MathF.Sin(a), Radius * MathF.Cos(a));
        }
        var s = Around(6, _ => Tube(.0036f, .0036f, 8, 0, way)).Metal("#e8edf2", .14f).Add(
            Ringlet(.0245f, .0042f, 26).Move(0, 0, .044f).Metal("#e8edf2", .14f),
            Ringlet(.0245f, .0042f, 26).Move(0, 0, -.044f).Metal("#e8edf2", .14f));
        var belt = Turned((.05f, -.0085f), (.0545f, -.0085f), (.0545f, .0085f), (.05f, .0085f)).Gloss(Coral, .25f)
            .Add(Around(12, _ => Ball(.0042f, 8).Move(0, .0545f, 0).Metal(Gold, .16f)));
        // The belt is tilted before the whole globe moves, so it turns about the globe's middle.
        return s.Add(belt.Turn(0, 16)).Move(0, -.004f, -.8f);
    }

    /// <summary>A white dome, open towards the sky, and a great brass telescope that looks out of it.</summary>
    static Solid Observatory()
    {
        // The dome is built around x = z = 0; Middle shifts it along the scope at the end. Base is
        // the height of the rim, and the roof's centre lies .004 above it.
        const float Middle = -.05f, Base = -.002f, Radius = .065f;
        var s = Turned((0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.036f, -.155f), (.038f, -.138f), (.038f, -.078f),
            (.024f, -.042f), (.0225f, .1f), (.0225f, .18f), (0, .18f)).Metal(Brass, .2f).Add(
            Turned((0, .165f), (.03f, .165f), (.03f, .24f), (0, .24f)).Paint(Night, roughness: .2f),
            Turned((0, .23f), (.036f, .23f), (.042f, .302f), (.037f, .304f), (.035f, .275f), (0, .275f)).Metal(Brass, .16f),
            Hoop(.16f, .033f), Hoop(.228f, .0385f), Hoop(.29f, .044f, .016f), Hoop(-.128f, .0402f, .028f),
            Rifle.Lens(.0285f, 1).Move(0, 0, .1435f), Rifle.Lens(.0352f, -1).Move(0, 0, -.285f));
        // the dome: a wall, a golden rim, a roof, and the gap in it with three stars
        var dome = Lathe(40, .002f, (0, -.046f), (.054f, -.046f), (.054f, Base), (0, Base)).Paint(Night, roughness: .3f).Add(
            Lathe(40, .002f, (0, Base - .003f), (Radius + .005f, Base - .003f), (Radius + .005f, Base + .007f), (0, Base + .007f))
                .Metal(Gold, .16f),
            Lathe(40, 0, [(0, Base), .. Enumerable.Range(0, 13).Select(i => (Radius * MathF.Cos(i * 7.5f * Angles.Degree),
                Base + .004f + Radius * MathF.Sin(i * 7.5f * Angles.Degree)))]).Paint("#c2cde4", roughness: .25f));
        // A strip that lies on the roof at a distance x from its middle. Angles start at the front
        // horizon, with 90 at the top and more towards the back. The root gives the roof's radius
        // in that slice: about .0629 for x = .0165. An x beyond Radius would give NaN.
        Solid Arc(float x, float wide, float up, float from, float to) => Skin([.. Enumerable.Range(0, 15).Select(i =>
        {
            float a = (from + i * (to - from) / 14) * Angles.Degree;
            Vector3 out1 = P(0, MathF.Sin(a), -MathF.Cos(a));
            return new Ring(P(x, Base + .004f, 0) + out1 * MathF.Sqrt(Radius * Radius - x * x), Vector3.UnitX, out1, wide, up, .8f);
        })], 10, .3f);
        // The opening is a dark strip laid on the roof, not a hole. The golden rims reach in to
        // .0123, over its edge at .0135, and run 4 degrees further at both ends.
        dome.Add(Arc(0, .0135f, .0022f, 8, 118).Paint(Night), Arc(.0165f, .0042f, .0045f, 4, 122).Metal(Gold, .16f).Mirror());
        // Turn(180) brings a star to the front, and the angle then lifts it, counted as in Arc; so
        // the stars stay on the strip as long as they keep between 8 and 118.
        foreach (var (angle, size) in new[] { (52f, .0085f), (76f, .0065f), (100f, .0085f) })
            dome.Add(Star(size, .005f).Move(0, 0, Radius + .002f).Turn(0, 0, 0).Turn(180).Turn(0, angle).Move(0, Base + .004f, 0)
                .Glow("#ffe9a0"));
        // ScopeY comes last, since tube and dome are both set out around the scope's own axis.
        return s.Add(dome.Move(0, 0, Middle)).Move(0, Rifle.ScopeY, 0);
    }

    /// <summary>On wires around the barrel, each on a round of its own.</summary>
    static Solid Planets()
    {
        var s = Turned((.015f, .52f), (.025f, .524f), (.025f, .552f), (.015f, .556f)).Metal(Gold, .16f);
        // The planet grows before it is moved, so at stays its true centre, where the wire ends.
        // The middle key takes more of the way out than of the way down: the first wire passes
        // (.052, -.022, -.512), so it leaves the barrel sideways and then drops.
        void Planet(Vector3 at, Solid one) => s.Add(one.Size(1.14f).Move(at), Tube(.0034f, .0028f, 8, 1, Curve(4, P(0, 0, -.538f),
            P(at.X * .62f, at.Y * .3f, at.Z * .4f - .538f * .6f), at)).Metal(Gold, .2f));
        // The ring's inner radius of .033 leaves .0055 free around the ball.
        Planet(P(.084f, -.074f, -.472f), Ball(.0275f, 26).Paint("#f6b52e", roughness: .2f).Add(
            Lathe(40, .001f, (.033f, -.002f), (.047f, -.002f), (.047f, .002f), (.033f, .002f)).Paint(Cream).Turn(20, 24, -20)));
        Planet(P(.022f, -.108f, -.556f), Ball(.025f, 24).Paint(Coral, roughness: .2f).Add(Ball(.007f, 10).Move(.02f, .007f, .01f)
            .Paint("#b5402e"), Ball(.005f, 10).Move(.0205f, -.009f, -.007f).Paint("#b5402e")));
        Planet(P(-.086f, -.074f, -.556f), Ball(.0255f, 24).Paint(Sky, roughness: .2f).Add(
            Egg(.017f, .01f, .013f, 14).Turn(0, 0, 24).Move(-.003f, .0125f, .0135f).Paint("#7cc04a"),
            Egg(.008f, .01f, .008f, 12).Move(-.0175f, -.007f, .0085f).Paint("#7cc04a")));
        Planet(P(.066f, -.07f, -.64f), Ball(.0185f, 20).Paint("#7fe0c4", roughness: .2f).Add(
            Turned((.015f, -.003f), (.0192f, -.003f), (.0192f, .003f), (.015f, .003f)).Turn(0, 70).Paint(Cream)));
        return s;
    }

    /// <summary>A shooting star on either side, with a tail of four colours that blows back along the barrel.</summary>
    static Solid Comet()
    {
        Vector3 head = P(.056f, -.002f, -.69f);
        // The glowing star is smaller but .006 thicker, so it shows on the golden one's faces. The
        // arm is added after Move because its ends are already real places on the gun.
        var s = Cut(Outline.Star(5, .044f, .0225f), .018f, .003f, .004f).Metal(Gold, .14f)
            .Add(Cut(Outline.Star(5, .033f, .0165f), .024f, .002f, .003f).Glow("#ffe08a")).Turn(102).Move(head).Add(
            Limb(P(.012f, -.002f, -.69f), head, .0065f, .0065f, 12).Metal(Gold, .16f));
        (string Colour, float Up, float Out, float Length, float Wide)[] strands = [("#ff8fb8", .052f, .026f, .225f, .012f),
            ("#ffd45e", .036f, .044f, .3f, .0135f), ("#5fd0ff", .014f, .058f, .27f, .013f), ("#8f7bff", -.008f, .062f, .205f, .011f)];
        for (int i = 0; i < strands.Length; i++)
        {
            var (colour, up, out1, length, wide) = strands[i];
            // Each ribbon starts .0125 below the one before, so the four lie side by side at the
            // star.
            var start = head + P(.002f, .019f - i * .0125f, .012f);
            // The keys lie at about thirds of the length. The extra .006 and -.005 in height give
            // the ribbon a wave, and the small first shares of out1 let it leave almost straight
            // back.
            s.Add(Tube(wide, .0016f, 12, 1, Curve(6, start, start + P(out1 * .22f, up * .28f + .006f, length * .33f),
                start + P(out1 * .55f, up * .66f - .005f, length * .67f), start + P(out1, up, length))).Gloss(colour, .18f));
        }
        return s.Mirror();
    }
}
