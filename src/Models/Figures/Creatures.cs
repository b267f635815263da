/*
 * Builds small animals and drones as trees of named joints, with solids laid on the joints. What
 * has to move by itself, such as a wing, a leg, a ring of straw or a rotor, gets a joint of its
 * own; the rest is fixed to its carrier. Variants start from the finished toy and add to it, so a
 * change to the plain duck or drone reaches the skating or ringed one too. Details on the duck's
 * boards are cut thicker than the board, so they show on both sides.
 */
namespace Models;

/// <summary>Small things that swim, fly and buzz.</summary>
static class Creatures
{
    public static IEnumerable<Model> All =>
    [
        new("duck", Kind.Thing, Duck),
        new("duck-skating", Kind.Thing, SkatingDuck),
        new("butterfly", Kind.Hanging, Butterfly),
        new("spider", Kind.Hanging, Spider),
        new("hive", Kind.Thing, Hive),
        new("bees", Kind.Hanging, Swarm),
        new("drone", Kind.Hanging, Drone),
        new("drone-disc", Kind.Hanging, RingDrone),
    ];

    /// <summary>A rail duck of three boards: the neck nods and the wing flaps, and the outline stays that of a cut-out.</summary>
    public static Toy Duck() => new Toy()
        .Part("duck", "", P(0, .12f, 0),
            Cut([new(-.44f, .26f), new(-.30f, .04f), new(-.1f, -.02f), new(.16f, -.02f), new(.32f, .10f), new(.33f, .26f),
                new(.22f, .36f), new(.04f, .33f), new(-.14f, .28f), new(-.48f, .42f)], .13f, .035f, .09f).Paint(Sun).Tinted(),
            Box(.07f, .16f, .05f, .015f).Move(0, -.06f, -.04f).Metal(Steel))
        .Part("head", "duck", P(.17f, .30f, 0),
            Cut([new(-.11f, -.06f), new(.12f, -.06f), new(.13f, .08f), new(.17f, .19f), new(.12f, .32f), new(-.02f, .36f),
                new(-.14f, .29f), new(-.16f, .16f), new(-.11f, .06f)], .15f, .04f, .08f).Paint(Sun).Tinted(),
            Cut([new(.13f, .23f), new(.33f, .19f), new(.32f, .13f), new(.13f, .11f)], .17f, .035f, .03f).Paint(Coral),
            Disc(.045f, .165f, .008f, 14).Move(.03f, .22f, 0).Paint(Cream),
            Disc(.026f, .185f, .006f, 10).Move(.04f, .215f, 0).Paint(Ink),
            OnBoard(Cut([new(-.1f, -.02f), new(.12f, -.02f), new(.12f, .03f), new(-.11f, .03f)], .17f, .02f, .01f).Paint(Red)))
        .Part("wing", "duck", P(.06f, .24f, 0),
            OnBoard(Cut([new(.06f, .03f), new(.05f, -.10f), new(-.10f, -.16f), new(-.24f, -.10f), new(-.33f, .06f), new(-.14f, .05f)],
                .2f, .03f, .05f).Paint(Cream)));

    /// <summary>What stands out of a board on both sides. Far away its edge would be nothing but dark dots.</summary>
    static Solid OnBoard(Solid s) => Detail.Shows(.03f) ? s : s.Keep(static p => MathF.Abs(p.Z) > .06f);

    /// <summary>On runners, for ice.</summary>
    public static Toy SkatingDuck()
    {
        // Laid on the "duck" joint and measured from it, so the runner goes wherever the body
        // goes.
        var runner = Tube(.018f, .018f, 6, 1, P(-.25f, -.13f, 0), P(.25f, -.13f, 0), P(.32f, -.07f, 0)).Metal(Tin);
        return Duck().On("duck", runner);
    }

    /// <summary>A felt butterfly as large as a plate: four lobes make the outline, dark rims keep it on a pale sky.</summary>
    public static Toy Butterfly()
    {
        Vector2[] upper = [new(0, -.02f), new(.15f, -.03f), new(.34f, .06f), new(.39f, .25f), new(.27f, .33f), new(.1f, .2f)];
        Vector2[] lower = [new(0, .0f), new(.2f, -.01f), new(.30f, -.12f), new(.22f, -.28f), new(.11f, -.24f)];
        // Shrinks an outline about the mean of its points, so that a smaller lobe keeps inside the
        // larger one with a rim around it. The upper outline has its mean near (.21, .13); with
        // size .34 its point (.39, .25) comes to about (.27, .17). The outline needs at least one
        // point, since the sum is divided by its length.
        Solid Lobe(Vector2[] outline, float size, float thickness, string colour)
        {
            var middle = outline.Aggregate(Vector2.Zero, (a, b) => a + b) / outline.Length;
            return Cut(outline.Select(p => middle + (p - middle) * size), thickness, .008f, .05f).Felt(colour, .5f);
        }
        var feeler = Tube(.008f, .008f, 5, 1, P(.015f, .17f, 0), P(.05f, .25f, .02f), P(.10f, .29f, .03f))
            .Add(Ball(.018f, 6).Move(.1f, .29f, .03f));
        var b = new Toy().Part("body", "", P(0, 0, 0),
            Limb(P(0, -.13f, 0), P(0, .1f, 0), .025f, .035f, 8).Add(Ball(.045f, 10).Move(0, .14f, 0)).Felt(Ink),
            feeler.Paint(Ink).Mirror());
        foreach (var (side, s) in Person.Sides)
        {
            // Smaller lobes are thicker, .03, .045 and .058, so each stands out of the one around
            // it on both faces. The lower lobes are a little thinner than the upper ones, which
            // keeps their faces apart where they overlap. Size with s = -1 mirrors the drawn wing
            // to the other side.
            b.Part("wing" + side, "body", P(0, 0, 0),
                Lobe(upper, 1, .03f, Ink).Add(Lobe(upper, .78f, .045f, Coral).Tinted(), Lobe(upper, .34f, .058f, Cream),
                Lobe(lower, 1, .026f, Ink), Lobe(lower, .74f, .041f, Sun), Lobe(lower, .3f, .054f, Cream)).Size(s, 1, 1));
        }
        return b;
    }

    /// <summary>A felt spider with socks, on a thread of one metre whose joint can be stretched.</summary>
    public static Toy Spider()
    {
        // Thread and spider are both roots: stretching the thread does not stretch the spider, but
        // it does not carry him either.
        var s = new Toy().Part("thread", "", P(0, .16f, 0), Tube(.008f, .008f, 5, .5f, P(0, 0, 0), P(0, 1, 0)).Paint(Cream))
            .Part("spider", "", P(0, 0, 0), Egg(.2f, .17f, .21f, 18).Felt(Plum, .6f),
                Star(.09f, .03f).Refine(.05f).Move(0, .02f, .205f).Paint(Sun))
            .Part("head", "spider", P(0, -.13f, .14f), Ball(.12f, 14).Felt(Plum, .6f),
                Egg(.046f, .056f, .03f, 12).Move(.05f, .035f, .1f).Paint(Cream).Mirror(),
                    Drop(.022f, .028f, .016f).Move(.045f, .03f, .127f).Paint(Ink).Mirror(),
                Tube(.007f, .007f, 5, 1, P(-.045f, -.04f, .108f), P(0, -.058f, .108f), P(.045f, -.04f, .108f)).Paint(Ink));
        foreach (var (side, sign) in Person.Sides)
            for (int i = 0; i < 4; i++)
            {
                // Legs get lower and shorter from front to back. For i = 0 the leg rises to .19 at
                // x = .17, comes down to (.289, .076) and ends at (.34, -.06); for i = 3 it rises
                // to just .04 and ends at -.15. The sock starts at the very point where the tube
                // ends, so both formulas must change together.
                float up = .19f - i * .05f, out1 = .34f - i * .015f;
                s.Part($"leg{side}{i}", "spider", P(sign * .15f, .04f - i * .045f, .09f - i * .06f),
                    Tube(.024f, .02f, 7, 1, P(0, 0, 0), P(sign * out1 * .5f, up, 0), P(sign * out1 * .85f, up * .4f, 0)).Felt(Ink),
                    Limb(P(sign * out1 * .85f, up * .4f, 0), P(sign * out1, -.06f - i * .03f, 0), .024f, .024f, 7)
                        .Felt(i % 2 == 0 ? Coral : Sun));
            }
        return s;
    }

    /// <summary>A straw hive on a bough. Its rings lie loosely on each other; the bees are a model of their own.</summary>
    public static Toy Hive()
    {
        var bough = Limb(P(-.42f, 0, 0), P(-.40f, 1.75f, 0), .06f, .05f, 10)
            .Add(Limb(P(-.42f, 1.72f, 0), P(.12f, 1.78f, 0), .045f, .035f, 8),
            Limb(P(-.4f, 1.35f, 0), P(-.12f, 1.72f, 0), .03f, .03f, 8), Box(.4f, .06f, .4f, .02f).Move(-.42f, .03f, 0));
        var h = new Toy().Part("post", "", P(0, 0, 0), bough.Wood(Oak));
        h.Part("hive", "post", P(.02f, 1.74f, 0), Limb(P(0, 0, 0), P(0, -.2f, 0), .016f, .016f, 6).Felt(Cream));
        float[] straw = [.20f, .255f, .27f, .245f, .18f, .09f];
        // From the bottom up, with the radius taken from straw. Rings are .1 high but .088 apart,
        // so they overlap by .012 and no light shows between them. The last lies at -.67 + 5 *
        // .088 = -.23 and takes in the end of the cord at -.2. They all hang from "hive", so one
        // can shift without the others.
        for (int i = 0; i < straw.Length; i++)
            h.Part("ring" + i, "hive", P(0, -.67f + i * .088f, 0),
                Lathe(22, .038f, (0, -.05f), (straw[i], -.05f), (straw[i], .05f), (0, .05f))
                .Felt(i % 2 == 0 ? "#e8b04a" : "#dca03c"));
        // The door belongs to ring1 but reaches up across ring2, whose radius is .27. Its front at
        // .262 + .02 = .282 is still outside that ring.
        return h.On("ring1", Disc(.062f, .04f, .01f, 16).Move(0, .05f, .262f).Paint(Ink),
            Ringlet(.068f, .018f, 16, 6).Move(0, .05f, .27f).Paint(Walnut));
    }

    /// <summary>Six bees on joints of their own.</summary>
    public static Toy Swarm()
    {
        var swarm = new Toy();
        // Taking away 2.5 centres the row: the bees rest at x from -.5 to .5, .2 apart.
        for (int i = 0; i < 6; i++) swarm.Part("bee" + i, "", P(.2f * (i - 2.5f), 0, 0), Bee());
        return swarm;
    }

    /// <summary>
    /// Ink goes on a band round the middle and on the tail end, as the bee looks along +z. The
    /// stripes come before Add, or the wings, which cross the same band, would be inked too.
    /// </summary>
    public static Solid Bee() => Egg(.052f, .05f, .075f, 12).Felt(Sun, .8f).Where(p => MathF.Abs(p.Z) < .02f || p.Z < -.052f, Ink)
        .Add(Ball(.036f, 8).Move(0, .008f, .075f).Felt(Ink), Ball(.013f, 5).Move(.018f, .02f, .1f).Paint(Cream).Mirror(),
            Egg(.062f, .008f, .034f, 8).Turn(20, 0, 24).Move(.06f, .065f, -.01f).Gloss("#e8f4fa", .1f).Mirror());

    /// <summary>The drone with rings below it, which pay more than itself.</summary>
    public static Toy RingDrone() => Drone().Part("disc", "drone", P(0, -.06f, 0), Boards.Rings(.2f, Red, Cream, Sun).Move(0, -.36f, 0),
        Limb(P(.08f, -.2f, -.02f), P(.04f, 0, -.02f), .009f, .009f, 5).Mirror().Metal(Steel));

    /// <summary>A toy drone: four ringed rotors make a clover that no other target has. The eye pays more.</summary>
    public static Toy Drone()
    {
        // Two shells meet at radius .24, cream below and teal above, and the brass ring covers
        // their seam.
        var d = new Toy().Part("drone", "", P(0, 0, 0),
            Lathe(22, .03f, (0, -.1f), (.15f, -.09f), (.24f, 0)).Paint(Cream, roughness: .22f),
            Lathe(22, .03f, (.24f, 0), (.15f, .1f), (0, .13f)).Paint(Teal, roughness: .22f).Tinted(),
            Ringlet(.232f, .018f, 24, 6).Turn(0, 90).Metal(Brass, .25f),
            Limb(P(0, .1f, 0), P(0, .24f, 0), .012f, .012f, 6).Metal(Tin), Ball(.035f, 10).Move(0, .26f, 0).Paint(Red));
        for (int i = 0; i < 4; i++)
        {
            // The arms stand at 45, 135, 225 and 315 degrees, which leaves the front free for the
            // eye. arm has length 1, so arm * .46f is the place of a motor, about (.33, 0, .33)
            // for the first.
            float a = (i * 90 + 45) * Angles.Degree;
            var arm = P(MathF.Sin(a), 0, MathF.Cos(a));
            d.On("drone", Limb(arm * .18f + P(0, .02f, 0), arm * .46f + P(0, .07f, 0), .026f, .02f, 8).Metal(Steel),
                Lathe(12, .01f, (0, .03f), (.045f, .03f), (.045f, .13f), (0, .14f)).Move(arm * .46f).Paint(Red),
                Ringlet(.2f, .018f, 22, 6).Turn(0, 90).Move(arm * .46f + P(0, .11f, 0)).Paint(Sun));
            // The joint sits just above the motor's top at .14. Half a blade is .18 long, so it
            // turns within the ring of radius .2.
            d.Part("rotor" + i, "drone", arm * .46f + P(0, .145f, 0), Box(.36f, .012f, .05f, .005f).Paint(Cream));
        }
        // The glint's centre is about .092 from the middle of the eye, just under the surface at
        // .095, so roughly half of it stands out.
        return d.Part("eye", "drone", P(0, -.03f, .19f), Ball(.095f, 16).Gloss(Ink, .06f),
            Ringlet(.088f, .02f, 18, 6).Move(0, 0, .03f).Paint(Red),
            Ball(.02f, 8).Move(.03f, .035f, .08f).Glow("#ffffff"));
    }
}
