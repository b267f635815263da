/*
 * Models a shotgun with a Ferris wheel around its barrels that gains a second wheel, riders and
 * lights. Growth hands out the first toy and the later pieces in order, each from a builder
 * without input. The wheel's measures are shared constants, and Spoke gives the same two ends to
 * whoever asks, so spokes, cabins, ice cones and glowing spokes stay aligned. Wheel works around
 * its own centre, and its callers move the result to At or Second along the barrels, which run
 * towards negative z.
 */
using static Models.Growth;

namespace Models;

/// <summary>A wheel without guests. In the end there are two, a bear rides along, and every spoke shines.</summary>
static class BigWheel
{
    const string Gold = "#f0b93a";
    /// <summary>
    /// At and Second are the centres of the wheels along z, Half the distance of a rim from its
    /// centre. The rims at -.453 and -.567 thus leave a gap of .114, and the bear sits in it at
    /// -.514.
    /// </summary>
    const float At = -.430f, Second = -.590f, Radius = .103f, Half = .023f;
    const int Cabins = 6;

    public static Growth Growth { get; } = new("gun-big-wheel", First,
        ("stock", Gondola), ("body", Tickets), ("barrel", Twin), ("barrel", Cones), ("barrel", Bear), ("barrel", Lights));

    static Toy First() => Shotgun.Make(Sky, Oak, Shotgun.Barrels(.62f).Add(Wheel(Cream, Tin, [Red, Sun, Teal, Sky]).Move(0, 0, At),
        Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
            .Wood(Oak, .28f)));

    /// <summary>Where a spoke begins and ends. One looks between the two on top.</summary>
    static (Vector3 Hub, Vector3 Rim) Spoke(int i)
    {
        // Half a step of offset keeps the top free: the angles are 30, 90, 150 degrees and so on,
        // clockwise from straight up. Number 0 has its rim at (.0515, .0892), and z is left at 0
        // for the caller.
        float a = (i + .5f) * MathF.Tau / Cabins;
        return (P(.047f * MathF.Sin(a), .031f * MathF.Cos(a), 0), P(Radius * MathF.Sin(a), Radius * MathF.Cos(a), 0));
    }

    /// <summary>Two rims, six spokes on each, and cabins that always hang upright.</summary>
    static Solid Wheel(string rims, string spokes, string[] colours)
    {
        var s = Ringlet(Radius, .0068f, 44).Move(0, 0, Half).Add(Ringlet(Radius, .0068f, 44).Move(0, 0, -Half)).Paint(rims, roughness: .2f);
        for (int i = 0; i < Cabins; i++)
        {
            var (hub, rim) = Spoke(i);
            foreach (float side in new[] { Half, -Half }) s.Add(Limb(hub + P(0, 0, side * .7f), rim + P(0, 0, side), .0032f, .0032f, 6)
                .Metal(spokes, .2f));
            // A cabin is moved along its spoke to 1.12 of the radius but not turned, which keeps
            // it upright. Colours repeat when there are fewer than cabins; an empty array would
            // divide by zero.
            s.Add(Box(.042f, .024f, .038f, .007f).Move(rim * 1.12f - P(0, .009f, 0)).Paint(colours[i % colours.Length], roughness: .2f),
                Box(.046f, .008f, .042f, .003f).Move(rim * 1.12f + P(0, .013f, 0)).Paint(Cream));
        }
        return s.Add(Turned((.030f, -.022f), (.052f, -.022f), (.052f, .022f), (.030f, .022f)).Size(1, .66f, 1).Paint(Red));
    }

    /// <summary>The best seat, with a bar to hold on to.</summary>
    static Solid Gondola()
    {
        // An outline seen from the side: its x becomes -z after the quarter turn. The parameter
        // more pushes it outwards, so Side(.006) under Side(0) shows as a border.
        Vector2[] Side(float more) => [new(-.196f + more, -.058f + more), new(-.204f + more, -.106f - more), new(-.240f, -.146f - more),
            new(-.330f, -.158f - more), new(-.384f - more, -.120f), new(-.400f - more, -.020f), new(-.384f, .026f + more),
            new(-.352f + more, .010f + more), new(-.330f, -.044f + more), new(-.280f, -.062f + more)];
        var side = Cut(Side(.006f), .005f, .001f, .030f).Turn(90).Move(.0325f, 0, 0).Metal(Gold, .16f).Add(
            Cut(Side(0), .008f, .002f, .030f).Turn(90).Move(.0345f, 0, 0).Paint(Red, roughness: .2f),
            Star(.026f, .006f).Turn(90).Move(.0395f, -.104f, .290f).Paint(Cream));
        return side.Mirror().Add(Tube(.0058f, .0058f, 10, 1, Curve(4, P(.036f, -.070f, .215f), P(.036f, -.010f, .208f),
                P(.020f, .020f, .204f), P(-.020f, .020f, .204f), P(-.036f, -.010f, .208f), P(-.036f, -.070f, .215f))).Metal(Gold, .14f),
            Skin([new(P(-.030f, .024f, .366f), Vector3.UnitY, Vector3.UnitZ, .022f, .016f), new(P(.030f, .024f, .366f), Vector3.UnitY,
                Vector3.UnitZ, .022f, .016f)], 18, .4f).Felt(Sun, 1));
    }

    /// <summary>A booth with its awning on either side, and a strip of tickets out of it.</summary>
    static Solid Tickets()
    {
        var s = Box(.038f, .044f, .078f, .004f).Move(.072f, -.030f, -.058f).Paint(Sun, roughness: .25f).Add(
            Box(.004f, .020f, .046f, .001f).Move(.0900f, -.024f, -.058f).Paint(Ink),
            Box(.010f, .005f, .054f, .001f).Move(.0930f, -.036f, -.058f).Paint(Cream));
        for (int i = 0; i < 5; i++) s.Add(Box(.062f, .006f, .0180f, .002f)
            .Add(Disc(.0090f, .006f, .001f, 14).Turn(90).Move(.030f, -.004f, 0)).Turn(0, 0, -24)
            .Move(.080f, .010f, -.022f - i * .0180f).Paint(i % 2 == 0 ? Red : Cream));
        // Each ticket is .0165 lower, 12 degrees steeper and i * i * .0028 further out, that is 0,
        // .0028, .0112 and .0252, so the strip curls away from the booth.
        for (int i = 0; i < 4; i++) s.Add(Cut([new(-.014f, -.0085f), new(-.004f, -.0085f), new(0, -.006f), new(.004f, -.0085f),
                new(.014f, -.0085f), new(.014f, .0085f), new(.004f, .0085f), new(0, .006f), new(-.004f, .0085f), new(-.014f, .0085f)],
                .0030f, .0005f).Turn(90).Turn(0, 0, 10 + i * 12).Move(.0985f + i * i * .0028f, -.046f - i * .0165f, -.058f)
            .Paint(i % 2 == 0 ? "#ff9fb0" : "#ffd7de"));
        return s.Mirror();
    }

    /// <summary>A second wheel, red and gold, with a sun around the mouth.</summary>
    static Solid Twin()
    {
        var s = Wheel(Red, Gold, [Sun, Cream, Plum, Teal]).Move(0, 0, Second);
        // Positions run clockwise on an oval around both barrels, so the turn is negative: ray 3
        // stands at x = .052 and points to the side after -90 degrees.
        for (int i = 0; i < 12; i++) s.Add(Cut([new(-.0135f, -.004f), new(.0135f, -.004f), new(0, .034f)], .007f, .002f)
            .Turn(0, 0, i * -30).Move(.052f * MathF.Sin(i * MathF.PI / 6), .035f * MathF.Cos(i * MathF.PI / 6), Second - Half + .004f)
            .Metal(Gold, .14f));
        return s;
    }

    /// <summary>Ice for the two on top. One aims between.</summary>
    static Solid Cones()
    {
        Solid Cone(string lower, string upper) => Lathe(20, .001f, (0, 0), (.0050f, 0), (.0155f, .040f), (.0165f, .046f), (0, .046f))
            .Wood("#e0a050", .5f).Add(Ball(.0178f, 18).Move(0, .054f, 0).Paint(lower, roughness: .5f),
                Ball(.0140f, 16).Move(0, .073f, 0).Paint(upper, roughness: .5f), Ball(.0060f, 10).Move(0, .0890f, 0).Gloss(Red, .08f),
                Turned((.004f, -.004f), (.0100f, -.004f), (.0100f, .004f), (.004f, .004f)).Turn(0, 90).Move(0, .004f, 0).Metal(Gold, .2f));
        // The middle of cabin 0, then .016 up: the tip stands at y = .1159, just inside the roof
        // that ends at .1169.
        var at = Spoke(0).Rim * 1.12f + P(-.006f, .016f, 0);
        // The other cone is placed by flipping x and not by Mirror, as its colours differ.
        return Cone("#ff9fb8", "#fff2dc").Turn(0, 0, -8).Move(at).Add(Cone("#a6e3c0", "#ff9fb8").Turn(0, 0, 8).Move(at * P(-1, 1, 1)))
            .Move(0, 0, At);
    }

    /// <summary>He sits between the wheels, with candy floss.</summary>
    static Solid Bear()
    {
        const string Fur = "#a8703c", Pale = "#f0cf9c";
        var limbs = Limb(P(.006f, .016f, .013f), P(.038f, .010f, .017f), .0105f, .0100f).Add(Ball(.0122f, 12).Move(.043f, .013f, .018f))
            .Felt(Fur, 1).Add(Egg(.004f, .0075f, .0075f, 10).Move(.0535f, .014f, .018f).Felt(Pale, 1));
        // The bear faces x, so his left and right lie along z, where Mirror does not help. A copy
        // is flipped, because Size changes the solid itself.
        var s = Egg(.0235f, .0265f, .0235f, 18).Move(0, .026f, 0).Felt(Fur, 1).Add(limbs.Copy().Size(1, 1, -1), limbs,
            Egg(.010f, .0170f, .0150f, 14).Move(.0150f, .024f, 0).Felt(Pale, 1));
        var head = Ball(.0225f, 20).Felt(Fur, 1).Add(Egg(.0090f, .0085f, .0110f, 12).Move(.0180f, -.005f, 0).Felt(Pale, 1),
            Ball(.0042f, 8).Move(.0265f, -.002f, 0).Gloss(Ink, .1f));
        foreach (int side in new[] { 1, -1 }) head.Add(Ball(.0085f, 12).Move(-.002f, .0185f, side * .0155f).Felt(Fur, 1),
            Ball(.0030f, 8).Move(.0190f, .0060f, side * .0085f).Gloss(Ink, .05f));
        return s.Add(head.Turn(-18).Move(.002f, .064f, 0),
            Limb(P(.004f, .038f, -.019f), P(.030f, .036f, -.026f), .0080f, .0075f, 10).Add(Limb(P(.004f, .038f, .019f),
                P(.024f, .026f, .028f), .0080f, .0075f, 10)).Felt(Fur, 1),
            Limb(P(.033f, .022f, -.027f), P(.033f, .056f, -.027f), .0022f, .0022f, 6).Wood(Oak),
            Ball(.0165f, 14).Move(.033f, .066f, -.027f).Add(Ball(.0120f, 12).Move(.040f, .058f, -.034f), Ball(.0120f, 12)
                .Move(.026f, .060f, -.018f)).Felt("#ff9fc0", 1)).Move(.004f, .024f, -.514f);
    }

    /// <summary>Along every spoke and around every rim.</summary>
    static Solid Lights()
    {
        string[] colours = ["#ffc93a", "#fff0c0", "#ff7a5a"];
        var s = new Solid();
        foreach (float z in new[] { At, Second })
            foreach (float side in new[] { 1f, -1 })
            {
                for (int i = 0; i < Cabins; i++)
                {
                    var (hub, rim) = Spoke(i);
                    // The ends of the wheel's own spokes, .0025 further out, so that the glow
                    // covers their outer face; .95 stops it short of the rim.
                    s.Add(Limb(hub + P(0, 0, z + side * (Half * .7f + .0025f)), rim * .95f + P(0, 0, z + side * (Half + .0025f)), .0040f,
                        .0040f, 8).Glow(colours[0]));
                }
                for (int i = 0; i < 18; i++)
                {
                    // Again half a step, 10 degrees, so no lamp stands at the very top. As 18 is
                    // even, the two colours alternate all the way round.
                    float a = (i + .5f) * MathF.Tau / 18;
                    s.Add(Ball(.0078f, 10).Move(Radius * MathF.Sin(a), Radius * MathF.Cos(a), z + side * (Half + .0062f))
                        .Glow(colours[1 + i % 2]));
                }
            }
        return s;
    }
}
