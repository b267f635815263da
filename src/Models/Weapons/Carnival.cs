/*
 * Builds a shotgun whose barrels run through a merry-go-round, together with the pieces it gains
 * later. Growth holds the first toy and the builders in order; each makes its solid afresh in the
 * gun's frame, with the barrels towards negative z. The round parts are made about the upright
 * axis at the origin, spread by turning, and only then moved to At; a turn after that move would
 * swing them around the gun's origin. That place is a shared constant, so the merry-go-round, its
 * horses and its lamps stay together.
 */
using static Models.Growth;

namespace Models;

/// <summary>An empty merry-go-round. It gets a saddle, an organ, a jester's collar, luck and horses, and at night all its lamps.</summary>
static class Carnival
{
    const string Gold = "#f0b93a";
    const float At = -.470f, Eaves = .046f;             // where it stands, and where its roof begins

    public static Growth Growth { get; } = new("gun-carnival", First,
        ("stock", Saddle), ("body", Organ), ("barrel", Jester), ("barrel", Horseshoe), ("barrel", Horses), ("barrel", Lamps));

    static Toy First()
    {
        // Stripes of 30 degrees: the angle divided by a full turn lies in -.5 to .5, which the sum
        // and the factor make 6 to 18, and the even parts turn red. At 45 degrees it is 13.5, so
        // 13, and stays cream.
        var s = Lathe(36, .003f, (0, 0), (.090f, 0), (.095f, .004f), (.016f, .070f), (0, .073f)).Paint(Cream)
            .Where(at => (int)MathF.Floor((MathF.Atan2(at.X, at.Z) / MathF.Tau + 1) * 12) % 2 == 0, Red);
        for (int i = 0; i < 12; i++) s.Add(Disc(.0130f, .007f, .002f, 20).Move(0, -.003f, .0905f).Turn(i * 30 + 15)
            .Paint(i % 2 == 0 ? Sun : Teal));
        // This Move lifts roof, shields and knob by Eaves. The floor is added after it, as its
        // heights already count from the barrels.
        s.Add(Ball(.0105f, 14).Move(0, .076f, 0).Metal(Brass, .2f)).Move(0, Eaves, 0).Add(
            Lathe(36, .003f, (0, -.074f), (.088f, -.074f), (.091f, -.070f), (.091f, -.060f), (0, -.060f)).Paint(Red),
            Lathe(36, .002f, (.087f, -.071f), (.0940f, -.071f), (.0940f, -.064f), (.087f, -.064f)).Metal(Brass, .2f));
        // The four angles are mirror images left and right and leave 90 and 270 free, where the
        // horses go.
        foreach (int turn in new[] { 38, 142, 218, 322 })
            s.Add(Limb(P(0, -.062f, .081f), P(0, Eaves + .002f, .081f), .0040f, .0040f, 8).Turn(turn).Metal(Brass, .2f));
        return Shotgun.Make(Teal, Oak, s.Move(0, 0, At).Add(Shotgun.Barrels(.62f),
            Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
                .Wood(Oak, .28f)));
    }

    /// <summary>Red leather on a fringed cloth, with stirrups.</summary>
    static Solid Saddle()
    {
        // An outline from the side, where x becomes -z after the quarter turn. The parameter more
        // moves the ends and the foot outwards for the border but leaves the upper edge.
        Vector2[] Cloth(float more) => [new(-.198f + more, -.024f), new(-.198f + more, -.108f - more), new(-.352f - more, -.122f - more),
            new(-.352f - more, -.024f)];
        Vector2[] Flap(float more) => [new(-.214f + more, -.006f), new(-.342f - more, -.006f), new(-.342f - more, -.060f),
            new(-.312f, -.092f - more), new(-.256f, -.090f - more), new(-.216f + more, -.052f)];
        // Each layer ends further out than the one below, at x = .0335, .0365, .0385 and .0405, so
        // the larger golden shapes show only as borders.
        var side = Cut(Cloth(.006f), .004f, .001f, .012f).Turn(90).Move(.0315f, 0, 0).Felt(Gold, 1).Add(
            Cut(Cloth(0), .006f, .001f, .012f).Turn(90).Move(.0335f, 0, 0).Felt(Teal, 1),
            Cut(Flap(.0035f), .006f, .001f, .020f).Turn(90).Move(.0355f, 0, 0).Metal(Gold, .2f),
            Cut(Flap(0), .008f, .002f, .020f).Turn(90).Move(.0365f, 0, 0).Gloss(Red, .3f),
            Box(.005f, .072f, .011f, .002f).Move(.0420f, -.085f, .282f).Gloss(Walnut, .5f),
            Ringlet(.0175f, .0036f, 24).Turn(90).Move(.0440f, -.137f, .282f).Metal(Gold, .14f));
        for (int i = 0; i < 8; i++) side.Add(Ball(.0062f, 10).Move(.0325f, -.1185f - i * .0018f, .204f + i * .0203f).Metal(Gold, .18f));
        return side.Mirror().Add(
            Loft(3, (.350f, .000f, .030f, .016f, .8f), (.330f, -.006f, .037f, .018f, .8f), (.295f, -.014f, .039f, .018f, .8f),
                (.262f, -.013f, .039f, .019f, .8f), (.236f, -.010f, .037f, .021f, .8f), (.214f, -.016f, .032f, .018f, .8f)).Gloss(Red, .3f),
            Limb(P(0, .004f, .226f), P(0, .021f, .221f), .0070f, .0050f, 10).Add(Ball(.0105f, 16).Move(0, .025f, .219f)).Metal(Gold, .14f),
            Tube(.0046f, .0046f, 10, 1, Curve(4, P(-.034f, -.010f, .350f), P(-.025f, .010f, .353f), P(0, .018f, .354f),
                P(.025f, .010f, .353f), P(.034f, -.010f, .350f))).Metal(Gold, .14f));
    }

    /// <summary>Golden pipes on both sides.</summary>
    static Solid Organ()
    {
        var s = Box(.040f, .030f, .090f, .004f).Move(.074f, -.052f, -.060f).Paint(Red, roughness: .2f).Add(
            Box(.045f, .006f, .095f, .002f).Move(.074f, -.036f, -.060f).Paint(Cream), Box(.045f, .006f, .095f, .002f)
                .Move(.074f, -.068f, -.060f).Paint(Cream),
            Star(.0125f, .005f).Turn(90).Move(.0945f, -.052f, -.060f).Metal(Gold, .14f),
            Box(.030f, .020f, .030f, .003f).Move(.050f, -.030f, -.060f).Metal(Brass, .25f));
        float[] high = [.026f, .041f, .056f, .041f, .026f];
        for (int i = 0; i < 5; i++) s.Add(Lathe(16, .001f, (0, 0), (.0082f, 0), (.0082f, high[i]), (.0062f, high[i]),
                (.0062f, high[i] - .006f), (0, high[i] - .006f)).Metal(Gold, .12f)
            .Add(Box(.004f, .0045f, .0085f, .001f).Move(.0070f, .011f, 0).Paint(Ink)).Move(.076f, -.034f, -.024f - i * .0180f));
        return s.Move(0, .002f, -.006f).Mirror();
    }

    /// <summary>A collar with a bell on each tip.</summary>
    static Solid Jester()
    {
        var s = Turned((.0350f, .580f), (.0410f, .580f), (.0440f, .632f), (.0375f, .632f), (.0350f, .580f)).Size(1.40f, 1, 1)
            .Metal(Gold, .14f);
        for (int ring = 0; ring < 2; ring++)
            for (int i = 0; i < 9; i++)
            {
                // Nine tips, 40 degrees apart; the second ring is shifted by 20, into the gaps,
                // and is .78 as large. a is in degrees for Turn and needs Angles.Degree for Sin
                // and Cos.
                float a = (i + ring * .5f) * 40, size = ring == 0 ? 1 : .78f, high = .082f * size;
                // The tip is tilted about its foot at the origin, then rolled to its place in the
                // ring, then moved out. The oval of .050 by .036 comes close to the collar's
                // factor of 1.40.
                s.Add(Cut([new(-.019f, 0), new(.019f, 0), new(.027f * size, .040f * size), new(0, high), new(-.027f * size, .040f * size)],
                        .005f, .0015f, .003f).Felt(ring == 0 ? i % 3 == 0 ? Teal : Plum : Sun, 1)
                    .Add(Ball(.0105f, 12).Move(0, high + .004f, 0).Metal(ring == 0 ? Gold : Tin, .12f))
                    .Turn(0, ring == 0 ? -8 : -38).Turn(0, 0, -a)
                    .Move(.050f * MathF.Sin(a * Angles.Degree), .036f * MathF.Cos(a * Angles.Degree), -.594f - ring * .012f));
            }
        return s;
    }

    /// <summary>Open at the top, so that no luck is lost. One aims through it.</summary>
    static Solid Horseshoe()
    {
        var bow = new Vector3[21];
        for (int i = 0; i < 21; i++)
        {
            // a runs from -124 to 124 degrees with 0 at the bottom, which leaves 112 open at the
            // top. r falls from .039 at the bottom to .036 at the ends, and the fourth power keeps
            // that change close to them.
            float a = (i - 10) * 12.4f * Angles.Degree, r = .039f - .003f * MathF.Pow(MathF.Abs(i - 10) / 10f, 4);
            bow[i] = P(r * MathF.Sin(a), .170f - r * MathF.Cos(a), At);
        }
        var s = Skin([.. Enumerable.Range(0, 21).Select(i =>
        {
            // The direction comes from both neighbours; Min and Max keep the index inside the
            // array, so at an end the point itself stands in for the missing one.
            var ahead = Vector3.Normalize(bow[Math.Min(i + 1, 20)] - bow[Math.Max(i - 1, 0)]);
            return new Ring(bow[i], Vector3.Cross(ahead, Vector3.UnitZ), Vector3.UnitZ, .0090f, .0060f, .6f);
        })], 14, .4f).Metal(Gold, .12f);
        // Size comes before Move, or it would double the distance from the origin too. It
        // stretches a nail to .0068 to either side, through the shoe's .0060.
        foreach (int i in new[] { 2, 5, 8, 12, 15, 18 }) s.Add(Ball(.0034f, 8).Size(1, 1, 2).Move(bow[i]).Paint(Red));
        return s;
    }

    /// <summary>White ones, in full gallop.</summary>
    static Solid Horses()
    {
        var legs = Tube(.0062f, .0040f, 8, 1, P(.0085f, -.008f, -.022f), P(.0090f, -.018f, -.044f), P(.0085f, -.034f, -.040f)).Add(
            Tube(.0072f, .0040f, 8, 1, P(.0085f, -.008f, .022f), P(.0090f, -.024f, .030f), P(.0085f, -.036f, .048f)));
        var hoofs = Ball(.0050f, 8).Move(.0085f, -.036f, -.039f).Add(Ball(.0050f, 8).Move(.0085f, -.038f, .050f));
        var s = Egg(.0165f, .0170f, .035f, 18).Add(Limb(P(0, .004f, -.022f), P(0, .036f, -.043f), .0140f, .0092f),
            Limb(P(0, .038f, -.044f), P(0, .025f, -.068f), .0098f, .0068f), Limb(P(.0055f, .044f, -.041f), P(.0065f, .056f, -.040f), .0034f,
                .0014f, 8).Mirror(), legs.Mirror()).Gloss("#fffaf0", .25f);
        // The inner Mirrors double eyes and hoofs about the horse's own middle; the last one,
        // after the move out to .0745, gives the second horse. The pole reaches from the floor to
        // about Eaves.
        return s.Add(hoofs.Mirror().Metal(Gold, .2f),
            Tube(.0066f, .0040f, 10, 1, P(0, .054f, -.046f), P(0, .048f, -.033f), P(0, .032f, -.022f), P(0, .018f, -.012f)).Gloss(Sun, .4f),
            Tube(.0050f, .0075f, 10, 1, P(0, .008f, .033f), P(0, .016f, .048f), P(0, .004f, .062f), P(0, -.016f, .066f)).Gloss(Sun, .4f),
            Egg(.0178f, .0120f, .0150f, 16).Move(0, .0065f, .002f).Paint(Red), Egg(.0172f, .0160f, .0190f, 16).Move(0, .0020f, .002f)
                .Paint(Sky),
            Ball(.0024f, 8).Move(.0088f, .036f, -.052f).Gloss(Ink, .05f).Mirror(),
            Limb(P(0, -.060f, .002f), P(0, .056f, .002f), .0036f, .0036f, 8).Metal(Gold, .14f)).Size(.98f).Turn(0, 8)
            .Move(.0745f, -.008f, At + .004f).Mirror();
    }

    /// <summary>A golden crest around the roof, with a lamp on each shield, and more of them on the roof and around the floor.</summary>
    static Solid Lamps()
    {
        string[] colours = [Palette.Lamp, "#ff8a6a", "#ffc450"];
        var s = new Solid();
        for (int i = 0; i < 12; i++) s.Add(Cut([new(-.020f, -.004f), new(.020f, -.004f), new(.021f, .018f), new(.012f, .026f),
                new(0, .038f), new(-.012f, .026f), new(-.021f, .018f)], .005f, .0015f, .002f).Metal(Gold, .14f)
            .Add(Ball(.0092f, 12).Move(0, .012f, .0035f).Glow(colours[i % 3]), Ball(.0055f, 10).Move(0, .038f, 0).Glow(Palette.Lamp))
            .Turn(0, 16).Move(0, Eaves + .006f, .0935f).Turn(i * 30).Move(0, 0, At));
        // The upper lamps follow the slope of the roof: at radius .056 its surface is .0366 above
        // Eaves and the lamp's centre .0385, so it is nearly half sunk. The row below in the code,
        // at .033, sits likewise, .0570 against .0558. A new roof profile needs new heights.
        for (int i = 0; i < 12; i++) s.Add(Ball(.0078f, 12).Move(0, -.0675f, .0955f).Turn(i * 30 + 15).Move(0, 0, At).Glow(colours[i % 3]),
            Ball(.0062f, 10).Move(0, Eaves + .0385f, .056f).Turn(i * 30).Move(0, 0, At).Glow(colours[(i + 1) % 3]));
        for (int i = 0; i < 6; i++) s.Add(Ball(.0050f, 10).Move(0, Eaves + .0570f, .033f).Turn(i * 60).Move(0, 0, At).Glow(Palette.Lamp));
        return s;
    }
}
