/*
 * Builds a four-barrelled shotgun in ice and snow: First stacks two pairs of barrels, and each
 * method named in Growth returns a Solid for one further stage. Middle is half the .044 between
 * the pairs, and the parts that go around all four barrels are centred on it; Eye fixes the height
 * of the snowflake sight. Solids are changed in place by chained calls, so a part used twice is
 * copied first, and colours that depend on position are set before the part is turned or mirrored.
 */
using static Models.Growth;

namespace Models;

/// <summary>Four cold barrels. Winter comes with a hat, sledges and snowmen, and after the storm the northern lights shine.</summary>
static class Hailstorm
{
    const string Ice = "#bfe3f2", Deep = "#3f78b5";
    const float Middle = .022f, Eye = .157f;        // of the four barrels, and where one looks over them

    public static Growth Growth { get; } = new("gun-hailstorm", First,
        ("stock", Hat), ("body", Sledges), ("barrel", Burst), ("barrel", Sight), ("barrel", Snowmen), ("barrel", Lights));

    static Toy First()
    {
        var s = Shotgun.Barrels(.60f).Add(Shotgun.Barrels(.60f).Move(0, .044f, 0),
            Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
                .Paint(Ice, roughness: .15f),
            Loft(2, (-.366f, Middle, .056f, .060f, .5f), (-.430f, Middle, .054f, .058f, .5f)).Paint(Ice, roughness: .15f));
        // The term i * 3 % 5 runs 0, 3, 1, 4, 2, so neighbouring icicles differ in length, from
        // .050 to .094. The first two start higher up inside the ice collar, which ends at z
        // -.430; the others lie beyond it and hang from the barrels.
        for (int i = 0; i < 5; i++)
            s.Add(Lathe(7, 0, (0, 0), (.013f, 0), (.0105f, .022f + i * 3 % 5 * .005f), (0, .050f + i * 3 % 5 * .011f)).Smooth(35)
                .Gloss(Ice, .06f).Turn(0, 180).Move(i % 2 * .040f - .020f, i < 2 ? -.030f : -.014f, -.384f - i * .034f));
        return Shotgun.Make(Deep, Ice, s);
    }

    /// <summary>Knitted, with a bobble, for the cold butt.</summary>
    static Solid Hat()
    {
        // The stripes count steps of .007 from the cap's edge at z .430: of every five, three stay
        // red and two turn to snow. At z .455 the step is 3, so it is white. Moving the cap means
        // moving that .430 as well.
        var s = Loft(2, (.438f, -.087f, .041f, .092f, .8f), (.422f, -.087f, .044f, .095f, .8f), (.406f, -.087f, .041f, .092f, .8f))
            .Felt(Snow, 1).Add(
            Loft(5, (.535f, -.066f, .017f, .030f, 1), (.500f, -.079f, .032f, .066f, .9f), (.465f, -.086f, .039f, .086f, .85f),
                (.430f, -.087f, .038f, .088f, .8f)).Felt("#d8322c", 1).Where(at => (int)((at.Z - .430f) / .007f) % 5 > 2, Snow),
            Ball(.030f, 20).Move(0, -.058f, .556f).Felt(Snow, 1));
        for (int i = 0; i < 14; i++)
        {
            // The 7 is half the number of tufts, so up falls evenly from about .93 to -.93 and the
            // root stays real. Tufts of .0115 at a distance of .024 stand .0055 out of the ball of
            // .030.
            float up = 1 - (i + .5f) / 7, r = MathF.Sqrt(1 - up * up), a = i * 2.4f;
            s.Add(Ball(.0115f, 8).Move(P(r * MathF.Sin(a), up, r * MathF.Cos(a)) * .024f).Move(0, -.058f, .556f).Felt(Snow, 1));
        }
        return s;
    }

    /// <summary>One on each side, loaded with snowballs.</summary>
    static Solid Sledges()
    {
        var runner = Tube(.0050f, .0050f, 8, 1, Curve(3, P(0, -.046f, .030f), P(0, -.046f, -.070f), P(0, -.040f, -.098f),
            P(0, -.020f, -.112f), P(0, -.004f, -.102f))).Paint(Red);
        // Move changes the runner itself, so the first one must be a copy; otherwise both would be
        // the same solid.
        var s = runner.Copy().Move(.061f, 0, 0).Add(runner.Move(.103f, 0, 0));
        for (int i = 0; i < 4; i++) s.Add(Box(.052f, .007f, .022f, .002f).Move(.082f, -.026f, .016f - i * .027f).Wood("#f0a63c", .4f));
        foreach (float z in new[] { .010f, -.058f }) s.Add(Box(.052f, .020f, .008f, .002f).Move(.082f, -.037f, z).Wood("#c47a2c", .4f));
        s.Add(Box(.024f, .012f, .050f, .002f).Move(.049f, -.030f, -.010f).Metal(Tin, .2f));
        for (int i = 0; i < 3; i++) s.Add(Ball(.0195f, 18).Move(.082f, -.004f, .012f - i * .037f).Felt(Snow, 1));
        // The upper two balls lie close to the midpoints between the lower three, in z, so that
        // they rest in the hollows.
        for (int i = 0; i < 2; i++) s.Add(Ball(.0185f, 18).Move(.082f, .026f, -.006f - i * .036f).Felt(Snow, 1));
        return s.Move(.004f, .020f, -.035f).Mirror();
    }

    /// <summary>A splash that froze as it left the barrels.</summary>
    static Solid Burst()
    {
        Vector3 deep = new(.16f, .50f, .86f), pale = new(.93f, .99f, 1);
        var s = Around(14, i =>
        {
            float high = i % 2 == 0 ? .122f : .082f, wide = i % 2 == 0 ? .0165f : .0135f;
            // The blend reads the height along the upright crystal, so Each has to run before the
            // turns. Pale is reached at about 87 percent of the height, and the root below 0 is
            // clamped to deep blue. Long crystals lean 60 degrees forward and short ones 42, which
            // keeps the two rows apart.
            return Lathe(6, 0, (0, -.02f), (wide * .8f, -.02f), (wide, high * .55f), (0, high)).Smooth(20).Gloss(Ice, .05f)
                .Each((ref q) => q.Colour = Vector3.Lerp(deep, pale, Math.Clamp(q.At.Y / high * 1.15f, 0, 1)))
                .Turn(i * 25).Turn(0, i % 2 == 0 ? -60 : -42).Move(0, .056f, -.572f);
        });
        // Fourteen crystals stand about 25.7 degrees apart. Half of that, 180 / 14, puts each of
        // the seven balls in a gap between two crystals.
        return s.Add(Ringlet(.058f, .0135f, 36, 10).Move(0, 0, -.564f).Felt(Snow, 1),
            Around(7, i => Ball(.0115f, 14).Move(0, .077f, -.578f).Gloss("#ffffff", .15f)).Turn(0, 0, 180 / 14f)).Move(0, Middle, 0);
    }

    /// <summary>A snowflake without a middle: one aims through it.</summary>
    static Solid Sight()
    {
        var arm = Limb(P(0, .031f, 0), P(0, .053f, 0), .0050f, .0040f, 8);
        arm.Add(Limb(P(0, .041f, 0), P(.012f, .051f, 0), .0040f, .0030f, 8).Mirror());
        // Each of the six places needs its own copy of the arm. The turn by 30 degrees leaves no
        // arm pointing straight down, where the post meets the hexagon. The post is added after
        // the move because it is given in gun coordinates.
        return Around(6, _ => arm.Copy()).Turn(0, 0, 30).Add(Ringlet(.0315f, .0052f, 6, 8).Smooth(30)).Gloss("#3f86f5", .1f)
            .Add(Around(6, _ => Ball(.0068f, 12).Move(0, .0315f, 0).Add(Ball(.0060f, 12).Move(0, .055f, 0))).Turn(0, 0, 30)
                .Glow("#e6f8ff")).Move(0, Eye, -.235f)
            .Add(Limb(P(0, .064f, -.235f), P(0, Eye - .030f, -.235f), .0110f, .0050f, 10).Gloss("#3f86f5", .1f),
                Egg(.030f, .012f, .030f, 16).Move(0, .070f, -.235f).Felt(Snow, 1));
    }

    /// <summary>The right one looks ahead, the left one at the player.</summary>
    static Solid Snowmen()
    {
        // The figure is built facing +z, towards the player, so yaw is measured from there: -8
        // looks almost straight back, 125 ahead and out to the right. The carrot needs its half
        // turn because Along points to -z.
        Solid One(float yaw, string scarf)
        {
            var s = Ball(.031f, 20).Add(Ball(.0235f, 18).Move(0, .038f, 0), Ball(.0185f, 18).Move(0, .069f, 0)).Felt(Snow, 1).Add(
                Along(Lathe(10, .001f, (0, 0), (.0048f, 0), (0, .026f))).Turn(180).Move(0, .069f, .017f).Paint("#f07a22"),
                Ball(.0030f, 8).Move(.0070f, .0755f, .0165f).Gloss(Ink, .05f).Mirror(),
                Ball(.0032f, 8).Move(0, .044f, .0235f).Add(Ball(.0032f, 8).Move(0, .033f, .0235f),
                    Ball(.0036f, 8).Move(0, .008f, .0305f)).Gloss(Ink, .05f),
                Band(.010f, .0195f, .052f, .0605f).Felt(scarf, 1),
                Box(.009f, .030f, .005f, .002f).Turn(0, -8, 10).Move(.013f, .040f, .0225f).Felt(scarf, 1),
                Lathe(20, .001f, (0, .081f), (.0225f, .081f), (.0225f, .085f), (.0145f, .085f), (.0155f, .110f), (0, .110f))
                    .Paint(Ink, roughness: .4f),
                Band(.012f, .0158f, .086f, .092f).Paint(scarf));
            s.Add(Limb(P(.020f, .040f, 0), P(.043f, .054f, .004f), .0022f, .0016f, 6).Wood(Walnut).Mirror());
            return s.Turn(yaw);
        }
        var ledge = Egg(.036f, .010f, .036f, 20).Move(.080f, -.054f, -.398f).Felt(Snow, 1)
            .Add(Box(.040f, .012f, .036f, .004f).Move(.060f, -.052f, -.398f).Paint(Ice, roughness: .15f));
        // Only the ledge is mirrored, since the two snowmen differ in scarf and yaw. Their lowest
        // point is y -.055 and the snow's top is -.044, so they sink in a little and do not float.
        return ledge.Mirror().Add(One(125, "#e2402f").Move(.086f, -.024f, -.398f), One(-8, Leaf).Move(-.086f, -.024f, -.398f));
    }

    /// <summary>Two curtains of light along the upper barrels. One looks between them.</summary>
    static Solid Lights()
    {
        Vector3 green = new(.30f, 1, .62f), blue = new(.30f, .80f, 1), violet = new(.80f, .45f, 1);
        const int Count = 44;
        var rings = new Ring[Count];
        var foot = new Vector3[Count];
        for (int i = 0; i < Count; i++)
        {
            float t = i / (Count - 1f), z = -.125f - t * .425f, wave = MathF.Sin(t * 21), lean = (38 + 13 * wave) * Angles.Degree;
            // Two waves vary the height between about .014 and .046, and the last factor lowers it
            // to 35 percent at both ends, with full height from t .1625 inwards.
            float high = (.030f + .010f * MathF.Sin(t * 33 + 1) + .006f * MathF.Sin(t * 57)) * MathF.Min(1, .35f + 4 * MathF.Min(t, 1 - t));
            var up = P(MathF.Sin(lean), MathF.Cos(lean), 0);
            foot[i] = P(.0365f + .002f * wave, .0595f, z);
            // The centre lies one high above the foot and the ring extends as far again, so the
            // curtain starts at its foot and is twice high tall.
            rings[i] = new(foot[i] + up * high, up, P(up.Y, -up.X, 0), high, .0030f);
        }
        return Skin(rings, 12, .2f).Glow("#ffffff").Each((ref q) =>
        {
            // This inverts the formula for z above, so both must change together. The clamp also
            // keeps the index into foot within 0 to 43.
            float t = Math.Clamp((-.125f - q.At.Z) / .425f, 0, 1);
            float up = Math.Clamp((q.At - foot[(int)MathF.Round(t * (Count - 1))]).Length() / .075f, 0, 1);
            // Green passes through blue to violet at .075 from the foot, and the sine dims it by
            // up to a fifth in upright stripes. Mirror follows, because foot holds points of the
            // right curtain only.
            q.Colour = (up < .5f ? Vector3.Lerp(green, blue, up * 2) : Vector3.Lerp(blue, violet, up * 2 - 1))
                * (.90f + .10f * MathF.Sin(t * 90));
        }).Mirror();
    }
}
