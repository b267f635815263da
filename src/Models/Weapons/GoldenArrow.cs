/*
 * Builds a golden bow as a set of solids and lists its stages in Growth: First gives the base
 * weapon, and six further methods each return one Solid that decorates it. They work in the gun's
 * own coordinates, where -z points ahead and +x to the right, and several are fitted to the rail
 * that First lays at y -.012. The curve limb is shared: First draws the arms along it and Wings
 * takes its place from it. Both mirror first and then turn by Slant, so they must change together.
 * Chained calls change a solid in place, so their order matters.
 */
using static Models.Growth;

namespace Models;

/// <summary>
/// The archer wins every honour: velvet, golden quivers, wings, a lyre and laurel. In the end the sun itself rises before him.
/// </summary>
static class GoldenArrow
{
    const string Gold = "#f0b93a", Lapis = "#2d55c9", Ivory = "#fbf3e0";
    const float Slant = 52;                 // aslant, so that it leaves the view open

    /// <summary>The right limb, as it would lie without a slant: it swings forward, back, and forward again.</summary>
    static readonly Vector3[] limb = Curve(5, P(0, -.012f, -.592f), P(.056f, -.012f, -.628f), P(.122f, -.012f, -.632f),
        P(.190f, -.012f, -.572f), P(.243f, -.012f, -.494f), P(.278f, -.012f, -.480f), P(.302f, -.012f, -.510f));

    /// <summary>
    /// Static initialisers run from top to bottom, so limb must stay above this line to be filled
    /// before it. The stages are handed over as methods, not called here.
    /// </summary>
    public static Growth Growth { get; } = new("gun-golden-arrow", First,
        ("stock", Cushion), ("body", Quivers), ("barrel", Wings), ("barrel", Lyre), ("barrel", Laurel), ("barrel", Sunrise));

    static Toy First()
    {
        var rail = Loft(2, (-.18f, -.012f, .022f, .018f, .6f), (-.62f, -.012f, .015f, .013f, .6f)).Wood("#7c2f2a", .3f);
        // The indices count back from the tip along the sampled curve, so reshaping its end also
        // moves the string and the wings. Only the right half of the string is drawn, from x 0;
        // Mirror supplies the other.
        var arm = Tube(.0165f, .0075f, 12, 1, limb).Metal(Gold, .18f).Add(Ball(.0105f, 12).Move(limb[^1]).Metal(Gold, .18f),
            Tube(.002f, .002f, 5, 1, P(0, .0175f, -.226f), limb[^6]).Felt(Cream, 1));
        // The collar reaches from z -.578 to -.628, so it hides the roots of both limbs at -.592
        // and the front end of the rail at -.62.
        var grip = Turned((.010f, .578f), (.022f, .580f), (.022f, .626f), (.010f, .628f)).Gloss(Red, .5f);
        // Mirror reflects at x 0, so it has to come before Turn. Turned first, the right arm would
        // rise by 52 degrees and its reflection would rise too: a V instead of one slanted bow.
        return Rifle.Make(Red, "#7c2f2a", rail.Add(arm.Mirror().Turn(0, 0, Slant), grip.Move(0, -.012f, 0)), Arrow().Move(0, .0185f, .26f),
            new Solid());
    }

    /// <summary>It lies on the rail, so it has no feather below.</summary>
    static Solid Arrow()
    {
        var s = Turned((0, -.336f), (.0072f, -.336f), (.0072f, .32f), (0, .32f)).Metal(Gold, .2f).Add(
            Turned((0, .312f), (.0235f, .318f), (.0255f, .330f), (.0190f, .352f), (0, .402f)).Metal("#ffd25a", .12f),
            Turned((.005f, .296f), (.0125f, .298f), (.0125f, .318f), (.005f, .320f)).Gloss(Red, .2f));
        // The rolls are 90, 0 and -90 degrees, so the feathers point left, up and right, with the
        // red one on top. Their roots start at .0062, inside the shaft's radius of .0072, so that
        // no gap shows.
        for (int i = 0; i < 3; i++)
            s.Add(Cut([new(-.304f, .0062f), new(-.320f, .044f), new(-.240f, .040f), new(-.192f, .0062f)], .004f, .001f, .008f).Turn(90)
                .Turn(0, 0, 90 - i * 90).Paint(i == 1 ? Red : Ivory));
        return s;
    }

    /// <summary>Blue velvet over the stock, with a golden hem and a small sun.</summary>
    static Solid Cushion()
    {
        var s = Loft(4, (.350f, -.0785f, .0365f, .0755f, .72f), (.278f, -.0715f, .0425f, .0740f, .72f),
            (.205f, -.0605f, .0365f, .0585f, .78f)).Felt(Lapis, 1);
        // Each hem is centred .002 beyond an end of the velvet and reaches .0065 to either side,
        // which covers the cut edge. It must stay wider and deeper than the cloth there, or it
        // would sink in.
        foreach (var (z, y, deep) in new[] { (.352f, -.0787f, .0765f), (.203f, -.0603f, .0595f) })
            s.Add(Loft(1, (z + .0065f, y, .0400f, deep + .002f, .74f), (z - .0065f, y, .0400f, deep + .002f, .74f)).Metal(Gold, .2f));
        var crest = Disc(.0145f, .008f, .003f).Add(Around(8, i => Cut([new(-.0052f, .0165f), new(0, i % 2 == 0 ? .0330f : .0265f),
            new(.0052f, .0165f)], .007f, .002f))).Metal("#ffd25a", .14f);
        return s.Add(crest.Turn(90).Size(1, 1.1f, 1.1f).Move(.0425f, -.070f, .276f).Mirror());
    }

    /// <summary>A golden horn on either side, full of arrows.</summary>
    static Solid Quivers()
    {
        var s = Turned((0, -.002f), (.0250f, -.002f), (.0285f, -.010f), (.0290f, .004f), (.0235f, .030f), (.0175f, .085f),
            (.0090f, .118f), (0, .124f)).Metal(Gold, .15f).Add(
            Turned((.018f, .036f), (.0252f, .036f), (.0240f, .054f), (.018f, .054f)).Gloss(Lapis, .2f),
            Ball(.0085f, 12).Move(0, 0, -.126f).Gloss(Lapis, .1f),
            Box(.030f, .012f, .016f, .003f).Move(-.030f, 0, -.045f).Metal(Gold, .25f));
        for (int i = 0; i < 3; i++)
        {
            var arrow = Limb(P(0, 0, -.01f), P(0, 0, .082f), .0034f, .0034f, 8).Metal(Gold, .3f);
            for (int k = 0; k < 3; k++) arrow.Add(Cut([new(-.070f, .002f), new(-.084f, .0165f), new(-.040f, .0165f), new(-.022f, .002f)],
                .0036f, .0010f).Turn(90).Turn(0, 0, k * 120 + 60).Paint(k == 0 ? "#4f9fe8" : Ivory));
            // The pitch lifts the rear end, the move takes the arrow off the axis, and only then
            // does the roll carry both around it. So the bunch spreads: at z .082 an arrow is
            // about .0206 from the axis instead of .0135.
            s.Add(arrow.Turn(0, -5).Move(0, .0135f, 0).Turn(0, 0, i * 120));
        }
        return s.Size(.90f).Turn(0, 6).Move(.0620f, -.004f, -.108f).Mirror();
    }

    /// <summary>White ones at both tips.</summary>
    static Solid Wings()
    {
        Solid Feather(float size, float wide) => Cut([new(0, 0), new(wide * .7f, .18f * size), new(wide, .66f * size),
            new(wide * .7f, .90f * size),
            new(0, size), new(-wide * .8f, .88f * size), new(-wide, .62f * size), new(-wide * .6f, .18f * size)], .006f, .002f, .005f);
        float[] sizes = [.076f, .100f, .120f, .134f, .138f, .126f];
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // The lean runs from 34 down to -31 degrees, which opens the fan. The small steps in z
            // keep overlapping feathers out of one common plane.
            float lean = 34 - i * 13;
            s.Add(Feather(sizes[i], .0130f).Turn(0, 0, lean).Move(-.014f + i * .0080f, 0, i * .0028f - .007f)
                .Paint(i % 2 == 0 ? Ivory : "#e4edf8", roughness: .5f));
            // A short feather sits .004 further along x than its long one, half a step, and so
            // covers the gap to the next. The sixth has no next one.
            if (i < 5) foreach (int side in new[] { 1, -1 })
                s.Add(Feather(sizes[i] * .50f, .0110f).Turn(0, 0, lean - 6).Move(-.010f + i * .0080f, 0, side * .0125f)
                    .Metal(i % 2 == 0 ? Gold : "#ffd25a", .2f));
        }
        s.Add(Egg(.0300f, .0150f, .0185f, 18).Turn(0, 0, -10).Move(.004f, 0, 0).Metal(Gold, .14f),
            Ball(.0095f, 12).Move(.004f, 0, .0170f).Gloss(Red, .06f), Ball(.0095f, 12).Move(.004f, 0, -.0170f).Gloss(Red, .06f));
        // They sweep back, and down a little, so that they show from behind and hide nothing.
        return s.Turn(0, 106).Move(limb[^4]).Mirror().Turn(0, 0, Slant);
    }

    /// <summary>One aims between its arms.</summary>
    static Solid Lyre()
    {
        const float At = -.500f;
        var arm = Curve(5, P(.010f, .012f, At), P(.036f, .022f, At), P(.046f, .050f, At), P(.036f, .078f, At), P(.040f, .104f, At),
            P(.056f, .120f, At), P(.068f, .110f, At), P(.061f, .099f, At));
        var s = Tube(.0088f, .0052f, 12, 1, arm).Paint(Ivory, roughness: .25f).Add(Ball(.0082f, 14).Move(arm[^1]).Metal(Gold, .14f),
            Turned((.004f, -.005f), (.0112f, -.005f), (.0112f, .005f), (.004f, .005f)).Turn(0, 90).Move(.0362f, .078f, At)
                .Metal(Gold, .14f)).Mirror();
        // The crossbar already spans both arms, so it is added after they were mirrored, or it
        // would be doubled. The knob at its end is one-sided and needs its own Mirror.
        s.Add(Limb(P(-.045f, .070f, At), P(.045f, .070f, At), .0046f, .0046f, 10).Metal(Gold, .14f),
            Ball(.0072f, 12).Move(.047f, .070f, At).Gloss(Red, .08f).Mirror());
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-.0195f + i * .013f, .030f, At), P(-.0195f + i * .013f, .070f, At), .0014f, .0014f, 6)
            .Metal("#ffe08a", .2f));
        return s;
    }

    /// <summary>Two twigs of laurel around the rail, tied with a red ribbon.</summary>
    static Solid Laurel()
    {
        var s = new Solid();
        const float R = .056f;
        Vector3 On(float a) => P(R * MathF.Sin(a), -R * MathF.Cos(a), 0);
        var twig = new Vector3[12];
        // On(0) is the bottom of the wreath, and 2.25 radians are about 129 degrees. With its
        // mirror image the twig therefore leaves about 102 degrees open at the top.
        for (int i = 0; i < 12; i++) twig[i] = On(i / 11f * 2.25f);
        s.Add(Tube(.0045f, .0028f, 8, 1, twig).Wood("#5f7a2a", .5f));
        for (int i = 0; i < 10; i++)
        {
            float a = .22f + i * .215f;
            // The roll of -90 lays the middle leaf along the twig as it runs at the bottom; the
            // later roll by a, turned into degrees, keeps it so further round. Size acts before
            // Move, so the smaller last leaves stay on the twig.
            for (int k = -1; k <= 1; k++)
                s.Add(Cut([new(0, 0), new(.0105f, .016f), new(.0085f, .030f), new(0, .043f), new(-.0085f, .030f), new(-.0105f, .016f)],
                    .0045f, .0014f, .004f)
                    .Turn(k * 20, k * 34, -90 + k * 42).Size(i == 9 ? .85f : 1).Turn(0, 0, a / Angles.Degree).Move(On(a))
                    .Paint(k == 0 ? "#4f9a3a" : (i + k) % 2 == 0 ? "#7cc04a" : Pine, roughness: .3f));
            if (i % 3 == 1) s.Add(Ball(.0068f, 12).Move(On(a) * 1.04f).Move(0, 0, .007f).Gloss(Red, .08f),
                Ball(.0068f, 12).Move(On(a) * 1.04f).Move(0, 0, -.007f).Gloss(Red, .08f));
        }
        // Mirror changes s itself, so its result can be dropped. It stands before the bow, which
        // is mirrored on its own and has a single knot.
        s.Mirror();
        var loop = new Vector3[10];
        for (int i = 0; i < 10; i++)
        {
            float a = i / 9f * MathF.Tau;
            loop[i] = P(.022f - .022f * MathF.Cos(a), .013f * MathF.Sin(a), 0);
        }
        var bow = Tube(.0062f, .0062f, 8, 1, loop).Add(Cut([new(0, 0), new(.030f, -.062f), new(.020f, -.058f), new(.012f, -.068f),
            new(-.002f, -.010f)], .006f, .002f).Move(.002f, 0, 0)).Mirror().Add(Ball(.0110f, 14)).Gloss(Red, .4f);
        return s.Add(bow.Size(1.05f).Move(0, -R, -.004f), Limb(P(0, -.012f, 0), P(0, -R, 0), .0065f, .0065f, 10).Gloss(Red, .4f))
            .Turn(-38).Move(0, -.006f, -.438f);
    }

    /// <summary>Its face looks ahead from under the arrow, its rays leave the view open.</summary>
    static Solid Sunrise()
    {
        var s = Disc(.052f, .020f, .007f).Metal(Gold, .14f).Add(Egg(.042f, .042f, .012f, 24).Move(0, 0, -.008f).Glow("#ffc83a"),
            Egg(.042f, .042f, .010f, 24).Move(0, 0, .008f).Glow("#ffc83a"));
        for (int i = 0; i < 19; i++)
        {
            // Nineteen rays make 18 steps, from 42 to 318 degrees clockwise from the top, so 84
            // degrees stay open above. The rays beside the opening, 0 and 18, are both even and
            // thus long.
            float round = 42 + i * 276f / 18, size = i % 2 == 0 ? .118f : .074f;
            s.Add(Lathe(10, .001f, (0, 0), (.0140f, 0), (.0115f, size * .4f), (0, size)).Size(1, 1, .6f)
                .Metal(i % 2 == 0 ? "#ffc23a" : "#ff8f3a", .16f).Add(i % 2 == 0 ? Ball(.0075f, 10).Move(0, size, 0).Glow("#fff0b0") : new())
                .Turn(0, 13).Move(0, .044f, 0).Turn(0, 0, -round));
        }
        foreach (int side in new[] { 1, -1 })
            s.Add(Egg(.0050f, .0078f, .004f, 12).Move(side * .0145f, .008f, -.0195f).Gloss(Ink, .05f),
                Egg(.0068f, .0045f, .003f, 10).Move(side * .0235f, -.005f, -.0170f).Gloss("#ff7a4a", .5f));
        var smile = new Vector3[7];
        for (int i = 0; i < 7; i++) smile[i] = P((i - 3) * .0042f, -.0125f + (i - 3) * (i - 3) * .0007f, -.0195f);
        // After the last move the limb's rear end lies at y -.012 and z -.617, where the rail
        // ends. Moving the sun or shortening the rail would part them.
        return s.Add(Tube(.0020f, .0020f, 6, 1, smile).Gloss(Ink, .1f), Limb(P(0, .044f, .075f), P(0, .036f, 0), .011f, .011f, 12)
            .Metal(Gold, .2f)).Move(0, -.056f, -.692f);
    }
}
