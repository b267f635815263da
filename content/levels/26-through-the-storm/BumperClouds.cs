/*
 * Builds a bathtub with either of two bathers, a street shower that fits over it, and a ring of
 * bumper cars with their drivers. Models hands over the builder methods, and two of its entries
 * share Tub through small lambdas that differ only in the flag. The toys are trees of named parts
 * with offsets from their parents, while the private helpers return plain solids for a builder to
 * scale and place. Clouds and their grey come from StormStreet, so a change there shows here too.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 259 and 260: bathtubs and a shower, and clouds that drive bumper cars.</summary>
public sealed class BumperClouds : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("bath-tub", Kind.Hanging, () => Tub(false)) { Finest = .56f },
        new("walrus-tub", Kind.Hanging, () => Tub(true)) { Finest = .56f },
        new("street-shower", Kind.Hanging, Shower) { Finest = .56f },
        new("bumper-ring", Kind.Hanging, Ring) { Finest = .48f },
    ];

    // ---------------------------------------------------------------- 259: tubs

    /// <summary>
    /// A bathtub on wheels, with "1" on the board across it. A duckling sits in it, or the walrus, and washes. It is placed by its brim.
    /// </summary>
    static Toy Tub(bool isWalrus)
    {
        // The profile is round, and Size stretches it into an oval. The water takes the same 1.3
        // and .72, so it keeps to the wall; change them together.
        var tub = Lathe(36, .03f, (0, -.62f), (.5f, -.62f), (.66f, -.4f), (.74f, -.04f), (.8f, 0), (.78f, .05f), (.7f, .04f),
            (.66f, -.06f), (0, -.06f)).Size(1.3f, 1, .72f).Gloss(Cream, .2f)
            .Add(Lid(.67f, .03f, 30).Size(1.3f, 1, .72f).Move(0, -.04f, 0).Gloss("#9fd0e0", .12f),
            // taps
            Tube(.05f, .045f, 10, 1, P(1.02f, -.3f, 0), P(1.06f, .2f, 0), P(.98f, .34f, 0), P(.84f, .26f, 0)).Metal(Brass),
            Limb(P(1.05f, .08f, -.16f), P(1.05f, .08f, .16f), .035f, .035f, 8).Metal(Brass),
                Ball(.06f, 12).Move(1.05f, .08f, .17f).Paint("#d8463f"));
        // Sixteen bubbles at .8 radians go round about twice, and the second round lands some 7
        // degrees beyond the first, which makes the foam uneven. The sine varies their radius
        // between .06 and .14. The lambda is static and cannot use i, so it gives a ball of radius
        // 1, which is sized afterwards.
        for (int i = 0; i < 16; i++) tub.Add(Detail.Far(.4f, static () => Ball(1, 14)).Size(.1f + .04f * Sin(i * 2.3f))
            .Move(.86f * Cos(i * .8f), .04f, .42f * Sin(i * .8f)).Paint(i % 3 == 0 ? "#d9e9f2" : Snow));
        foreach (int x in new[] { -1, 1 }) tub.Add(Tube(.05f, .06f, 10, 1, P(x * .56f, -.52f, .3f), P(x * .72f, -.66f, .38f),
            P(x * .66f, -.78f, .4f)).Metal(Brass), Disc(.15f, .09f, .02f, 24).Move(x * .66f, -.86f, .42f).Paint(Dark), Disc(.06f, .12f,
            .01f, 14).Move(x * .66f, -.86f, .42f).Metal(Brass));
        // "road" is an empty root, and the rest hangs on "tub", so whatever moves or tips the tub
        // takes the board, the bather and the streaks along. "1" is at .11, the upper side of a
        // board .06 thick around .08. The bather is called "skipper" in both versions, so other
        // code need not know which one it is.
        var toy = new Toy().Part("road", "", P(0, 0, 0))
            .Part("tub", "road", P(0, 0, 0), tub, Box(.9f, .06f, 1.1f, .02f).Move(.36f, .08f, 0).Wood(Plank))
            .Part("1", "tub", P(.36f, .11f, .12f)).Part("skipper", "tub", P(-.56f, 0, .06f), isWalrus ? Walrus() : Duckling());
        // what one sees of it while it is quick
        return toy.Part("rush", "tub", P(1.2f, -.3f, 0), [.. Enumerable.Range(-2, 5).Select(static k =>
            Tube(.04f, .01f, 6, 1, P(.1f + .08f * Abs(k), k * .15f, 0), P(1.5f - .2f * Abs(k), k * .15f, 0)).Paint(Snow))]);
    }

    /// <summary>A shower above the street, which never stops. It is placed like a tub whose skipper sits below it.</summary>
    static Toy Shower()
    {
        const string water = "#8fd3f2";
        // The head of the shower is at x -.46, almost above the skipper's place at -.56 in Tub, so
        // the two toys fit when they share an origin. Move one and the other has to follow.
        var s = Tube(.09f, .08f, 12, 1, P(-1.5f, -1, -.35f), P(-1.5f, 2, -.35f), P(-1.42f, 2.5f, -.3f), P(-1.1f, 2.7f, -.15f),
            P(-.6f, 2.66f, 0), P(-.46f, 2.4f, .04f)).Metal(Brass)
            .Add(Lathe(34, .02f, (0, 2.1f), (.52f, 2.1f), (.54f, 2.18f), (.16f, 2.4f), (0, 2.42f)).Move(-.46f, 0, .04f).Metal(Tin),
            Limb(P(-1.5f, .5f, -.2f), P(-1.5f, .5f, -.5f), .05f, .05f, 8).Metal(Brass),
                Ringlet(.17f, .05f, 20, 8).Move(-1.5f, .5f, -.2f).Paint("#3f8fd8"),
            Lathe(24, .02f, (0, -1.02f), (.3f, -1.02f), (.2f, -.9f), (0, -.88f)).Move(-1.5f, 0, -.35f).Metal(Tin));
        for (int i = 0; i < 15; i++)
        {
            // Steps of 2.4 radians with a radius that grows by the square root spread the jets
            // evenly, like seeds in a sunflower. The last one is at .105 * Sqrt(14), about .39,
            // inside the head's radius of .52.
            float a = i * 2.4f, r = .105f * Sqrt(i);
            var top = P(-.46f + r * Cos(a), 2.1f, .04f + r * .8f * Sin(a));
            // Each jet falls 2.05, from 2.1 to .05, about the height of a tub's brim, and drifts
            // .05 outward on the way.
            s.Add(Tube(.026f, .03f, 6, 1, top, top + P(.05f * Cos(a), -2.05f, .05f * Sin(a))).Gloss(i % 3 == 0 ? Snow : water, .1f));
        }
        return s;
    }

    /// <summary>
    /// Sits with its origin at the water line. The arm with the brush is on one side only, so it is
    /// added without Mirror, unlike the eyes, cheeks and tusks.
    /// </summary>
    static Solid Walrus()
    {
        const string skin = "#8a6368", pale = "#d8b9ae";
        var s = Egg(.36f, .42f, .3f, 26).Move(0, .16f, 0).Paint(skin).Add(Ball(.29f, 26).Move(0, .62f, .04f).Paint(skin),
            Ball(.13f, 18).Move(.1f, .52f, .27f).Mirror().Paint(pale), Egg(.065f, .04f, .04f, 12).Move(0, .61f, .35f).Paint(Ink),
            Tube(.02f, .02f, 6, 1, P(.06f, .7f, .31f), P(.12f, .75f, .29f), P(.18f, .7f, .27f)).Mirror().Paint(Ink),
            Limb(P(.08f, .44f, .32f), P(.1f, .2f, .34f), .034f, .015f, 8).Mirror().Gloss(Cream, .3f), Scrubs(skin));
        // Three whiskers to a side, .03 apart at the root and .06 at the tip, so they fan out.
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(.16f, .52f + i * .03f, .36f), P(.3f, .52f + i * .06f, .33f), .007f, .006f, 5).Mirror()
            .Paint(Ink));
        return s.Add(Foam().Move(0, .86f, .04f));
    }

    /// <summary>An arm, and a brush for one's back.</summary>
    static Solid Scrubs(string skin) => Tube(.1f, .07f, 12, 1, P(-.28f, .3f, .05f), P(-.5f, .42f, .16f), P(-.44f, .66f, .2f)).Paint(skin)
        .Add(Limb(P(-.6f, .5f, .24f), P(-.3f, 1.02f, .2f), .03f, .03f, 8).Wood(Oak), Box(.13f, .3f, .1f, .03f).Turn(0, 0, -30)
            .Move(-.26f, 1.1f, .2f).Wood(Walnut),
        Box(.09f, .26f, .08f, .01f).Turn(0, 0, -30).Move(-.17f, 1.05f, .2f).Paint(Cream));

    /// <summary>
    /// A cap of bubbles for whoever washes, made around its own origin so that each caller can size
    /// it first and then lift it onto a head. It returns a new solid on each call.
    /// </summary>
    static Solid Foam()
    {
        var s = new Solid();
        // Min(1, i) is 0 for the first ball and 1 for the rest: one sits in the middle, and six
        // stand around it at 1.05 radians, about 60 degrees. Without it the first and the last
        // would fall on nearly the same spot.
        for (int i = 0; i < 7; i++) s.Add(Detail.Far(.4f, static () => Ball(1, 16)).Size(.12f + .03f * (i % 3))
            .Move(.17f * Cos(i * 1.05f) * Min(1, i), .05f + .06f * (i % 2), .15f * Sin(i * 1.05f) * Min(1, i)).Paint(Snow));
        return s;
    }

    /// <summary>
    /// Smaller than the walrus, so its foam is scaled to .7 before it is lifted to .5; scaled
    /// afterwards, it would end up at .35, inside the head.
    /// </summary>
    static Solid Duckling() => Egg(.2f, .2f, .18f, 20).Move(0, .08f, 0).Felt("#d9c79c")
        .Add(Ball(.17f, 20).Move(0, .36f, .03f).Felt("#d9c79c"), Eyes(.07f, .045f).Move(0, .4f, .16f),
        Egg(.07f, .03f, .08f, 12).Move(0, .33f, .2f).Paint("#cf8f55"), Foam().Size(.7f).Move(0, .5f, .02f),
        Egg(.05f, .1f, .08f, 12).Turn(0, 0, -30).Move(.2f, .12f, 0).Mirror().Felt("#c9b586"));

    // ---------------------------------------------------------------- 260: bumper cars

    /// <summary>
    /// A ring of planks above the roofs, with a net that sparks. Three clouds with goggles drive bumper cars, "car1" to "car3", with "1" to
    /// "3" on their bonnets; the sun drives "car4", without a licence, with "4". It is placed by its floor.
    /// </summary>
    static Toy Ring()
    {
        // Floor, metal sheet and rim are circles squeezed by .56 in depth. The blocks and lamps
        // below write that out as radii: 2.5 goes with 1.4, and 2.46 with 1.38.
        var ring = Lid(2.4f, .12f, 44).Size(1, 1, .56f).Wood("#c49a68")
            .Add(Lid(2.2f, .02f, 40).Size(1, 1, .56f).Move(0, .01f, 0).Metal("#9aa5b1", .5f),
            Band(2.36f, 2.5f, -.5f, .16f).Size(1, 1, .56f).Paint(Shade));
        for (int i = 0; i < 26; i++)
        {
            // Sine gives x and cosine gives z, so angle 0 is at the front, as it is for Turn. Turn
            // wants degrees, hence the division. With an even count, the two colours still
            // alternate where the circle closes.
            float a = i * Tau / 26;
            ring.Add(Detail.Far(.4f, static () => Box(.3f, .3f, .06f, .02f)).Turn(a / Angles.Degree).Move(2.5f * Sin(a), -.16f, 1.4f
                * Cos(a)).Paint(i % 2 == 0 ? Cream : Dark), Detail.Far(.4f, static () => Ball(.05f, 10)).Move(2.46f * Sin(a), .2f,
                1.38f * Cos(a)).Glow(Lamp));
        }
        foreach (int x in new[] { -1, 1 })
            ring.Add(Limb(P(x * 2.3f, -.1f, -.4f), P(x * 2.3f, 2.7f, -.4f), .06f, .06f, 10).Metal(Steel),
                Limb(P(x * 1.6f, -.2f, .3f), P(x * 1.7f, -6, .3f), .12f, .15f, 12).Wood(Oak),
                Limb(P(x * 1.2f, -.2f, -.8f), P(x * 1.3f, -6, -.8f), .1f, .13f, 12).Wood(Oak));
        // Thirteen wires run front to back, 4.6 / 12 apart, so the first and the last meet the
        // posts at -2.3 and 2.3. The four that cross them divide the depth of 1.3 into three.
        for (int i = 0; i < 13; i++) ring.Add(Limb(P(-2.3f + i * .3833f, 2.7f, -1), P(-2.3f + i * .3833f, 2.66f, .3f), .013f, .013f, 5)
            .Metal(Steel));
        for (int i = 0; i < 4; i++) ring.Add(Limb(P(-2.3f, 2.7f, -1 + i * .433f), P(2.3f, 2.7f, -1 + i * .433f), .018f, .018f, 5)
            .Metal(Steel));
        // what it is called, nobody has to read
        ring.Add(StormStreet.Cloud("#78839b", StormStreet.Grey).Size(.8f).Move(0, 2.86f, -.7f), Eyes(.14f, .09f).Move(0, 2.9f, -.42f));
        var toy = new Toy().Part("ring", "", P(0, 0, 0), ring);
        // Size shrinks a car around its origin, but not the offsets of its child parts, so those
        // are multiplied by the same number below.
        const float Small = .86f;
        string[] paints = ["#7d9db5", "#9a8fb5", "#86a391"];
        for (int i = 1; i <= 4; i++)
        {
            // Cars 1 to 3 are at x -1.4, 0 and 1.4, with the middle one farther back. The fourth
            // is tested first because paints has only three entries, and paints[3] would throw.
            toy.Part($"car{i}", "ring", i == 4 ? P(0, .06f, -.9f) : P((i - 2) * 1.4f, .06f, i == 2 ? -.5f : .2f),
                Car(i == 4 ? "#c9a06a" : paints[i - 1]).Size(Small), (i == 4 ? Sun() : Driver(i)).Size(Small)).Part($"{i}", $"car{i}",
                P(0, .44f, .4f) * Small);
            // The offset repeats the tip of the pole in Car, (.28, 2.56, -.5). It is a part of its
            // own, so it can be shown and hidden while it still rides with the car.
            toy.Part($"spark{i}", $"car{i}", P(.28f, 2.56f, -.5f) * Small, Star(.2f, .05f).Glow("#fff0b8"),
                Star(.11f, .05f).Turn(0, 0, 36).Move(0, 0, .04f).Glow(Snow));
        }
        return toy;
    }

    /// <summary>
    /// One solid around the middle of its own floor: a dark bumper .66 wide, with a narrower body
    /// that starts inside it so that no gap shows. The lambda uses colour, so unlike the others
    /// here it cannot be static.
    /// </summary>
    static Solid Car(string colour) => Detail.Far(.8f, () => Lathe(32, .04f, (0, .04f), (.6f, .04f), (.66f, .12f), (.66f, .26f),
        (.58f, .32f), (0, .32f)).Paint(Dark).Add(Lathe(32, .05f, (0, .2f), (.57f, .2f), (.54f, .44f), (.4f, .5f), (0, .44f))
        .Gloss(colour, .2f),
        Lid(.34f, .05f, 22).Size(1.5f, 1, .8f).Move(0, .45f, .4f).Gloss(Cream, .25f),
        Ball(.085f, 14).Move(.36f, .3f, .56f).Mirror().Glow(Lamp), Tube(.026f, .026f, 8, 1, P(-.16f, .22f, .665f),
        P(0, .17f, .69f), P(.16f, .22f, .665f)).Paint(Snow),
        Limb(P(.28f, .4f, -.5f), P(.28f, 2.56f, -.5f), .022f, .018f, 8).Metal(Steel)));

    /// <summary>A fat cloud with goggles, at the wheel.</summary>
    static Solid Driver(int number)
    {
        // The number only picks the shades: 2 darkens the first colour, 3 the second, and 1 keeps
        // both light ones.
        var s = StormStreet.Cloud(number == 2 ? "#737e95" : StormStreet.Grey, number == 3 ? "#737e95" : "#9aa3b5").Size(1.16f)
            .Move(0, 1.5f, -.3f);
        // From back to front come the white glass at .08, the frame at .1 and the pupil at .12, or
        // the eyes would be covered. The arms end at height .72, beside the steering wheel at .66.
        foreach (int x in new[] { -1, 1 })
            s.Add(Ringlet(.17f, .045f, 24, 8).Move(x * .19f, 1.56f, .1f).Wood("#7a5a48"),
                Disc(.16f, .04f, .01f, 24).Move(x * .19f, 1.56f, .08f).Paint(Snow),
                Ball(.075f, 14).Size(1, 1.1f, .4f).Move(x * .17f, 1.53f, .12f).Paint(Ink),
                Egg(.08f, .05f, .03f, 14).Move(x * .4f, 1.38f, .04f).Paint(Cheek),
                Limb(P(x * .42f, 1.24f, -.2f), P(x * .2f, .72f, .06f), .08f, .07f, 10).Felt(StormStreet.Grey),
                Limb(P(x * .34f, 1.58f, .07f), P(x * .62f, 1.62f, -.2f), .035f, .035f, 8).Wood("#7a5a48"));
        // The egg below is the body. It reaches from .34 to 1.34 and joins the cloud to the car,
        // whose top is at .5; without it the head would float.
        return s.Add(Smile(.15f, .1f, .025f).Move(0, 1.34f, .07f), Ringlet(.19f, .03f, 24, 8).Turn(0, -40).Move(0, .66f, .06f).Paint(Ink),
            Egg(.34f, .5f, .26f, 22).Move(0, .84f, -.3f).Felt(StormStreet.Grey));
    }

    /// <summary>
    /// Takes the place of Driver in the fourth car and is built to the same heights, with the head
    /// at 1.5, so the same scale fits. It wears dark glasses instead of goggles.
    /// </summary>
    static Solid Sun()
    {
        var s = Ball(.42f, 30).Size(1, 1, .7f).Move(0, 1.5f, -.2f).Paint("#f3c65c")
            .Add(Disc(.17f, .05f, .02f, 24).Move(.18f, 1.58f, .1f).Mirror().Gloss(Ink, .1f),
            Box(.14f, .04f, .04f, .01f).Move(0, 1.62f, .11f).Paint(Ink), Smile(.18f, .12f, .025f).Move(0, 1.38f, .1f),
            Egg(.08f, .05f, .03f, 14).Move(.3f, 1.38f, .05f).Mirror().Paint(Cheek));
        // Each ray is moved out to .43, just beyond the head's radius of .42, then turned, and
        // only then lifted to 1.5. Turned after the lift, it would swing around the floor of the
        // car.
        for (int i = 0; i < 12; i++) s.Add(Detail.Far(.5f, static () => Lathe(14, .01f, (0, 0), (.09f, 0), (.01f, .24f), (0, .24f)))
            .Move(0, .43f, 0).Turn(0, 0, i * 30).Move(0, 1.5f, -.22f).Paint(i % 2 == 0 ? "#eeb04a" : "#f3c65c"));
        // The neck ends at 1.1, slightly inside the head, whose lowest point is at 1.08.
        return s.Add(Limb(P(0, .4f, -.2f), P(0, 1.1f, -.22f), .12f, .1f, 12).Paint("#eeb04a"));
    }
}
