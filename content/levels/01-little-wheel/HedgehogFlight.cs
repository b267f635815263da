/*
 * Builds a hedgehog that hangs on eight cords and a mouse below an umbrella, and lists them
 * together with a held balloon that Balloons makes. Hedgehog puts body and arms into one part and
 * gives spikes, mouth, smile, legs and cords parts of their own, so that each has a name and a
 * zero to turn about. The cords run from the fists to the points in bunch, which are written for
 * one hand and mirrored for the other.
 */
namespace Models;

/// <summary>Level 6: a hedgehog that balloons carry away, and who hides on it.</summary>
public sealed class HedgehogFlight : Chapter
{
    public override IEnumerable<Model> Models => [new("flying-hedgehog", Kind.Hanging, Hedgehog), new("stowaway", Kind.Hanging, Stowaway),
        new("held-balloon", Kind.Hanging, static () => Balloons.Balloon(isHeld: true))];

    /// <summary>Where the cords of its left hand end, from the middle of its face and from below.</summary>
    static readonly Vector3[] bunch = [P(1.46f, .2f, .1f), P(.94f, .9f, 0), P(1.42f, 1.54f, -.1f), P(.52f, 1.58f, -.1f)];

    /// <summary>A hedgehog that hangs in the air on eight cords. It is placed by the middle of its face.</summary>
    static Toy Hedgehog()
    {
        const string spikes = "#8a6a58", tips = "#d8c2a4", skin = "#f0d5b2", shoe = "#5f7f9e";
        const float ahead = .48f;                   // they pull it to the right
        var s = Egg(.74f, .78f, .5f, 38).Move(0, -.08f, -.2f).Paint(spikes)
        .Add(Egg(.5f, .54f, .3f, 34).Move(0, -.1f, .12f).Felt(skin, .2f));
        var (coat, middle) = (new Solid(), P(0, -.08f, -.2f));
        for (int ring = 0; ring < 5; ring++)
            for (int i = 0, n = 17 + ring % 2; i < n; i++)          // spikes all round, the more to the front the shorter
            {
                // Odd rings have 18 spikes instead of 17 and begin half a step later, so that they
                // stand in the gaps of their neighbours. Each ring leans .26 radians further to
                // the front and is narrower by the cosine of that.
                float a = (i + ring % 2 * .5f) * MathF.Tau / n, tilt = .26f * ring, r = MathF.Cos(tilt);
                // Brought to length 1, so a spike is .2 long whatever its tilt and only looks
                // shorter from the front. The .12 leans even ring 0 a little forward.
                var out1 = Vector3.Normalize(P(MathF.Sin(a) * r, MathF.Cos(a) * r, .12f + MathF.Sin(tilt)));
                var at = P(MathF.Sin(a) * r * .7f, MathF.Cos(a) * r * .74f - .08f, -.2f + MathF.Sin(tilt) * .46f);
                // Keeps the face free: a spike of ring 3 or 4 that starts within .56 of its middle
                // is left out, such as the topmost of ring 4, which is .40 away.
                if (ring > 2 && (at - P(0, -.1f, .12f)).Length() < .56f) continue;
                coat.Add(Limb(at, at + out1 * .2f, .065f, .022f, 7).Paint(spikes), Ball(.03f, 7).Move(at + out1 * .2f).Paint(tips));
            }
        s.Add(Egg(.16f, .13f, .2f, 20).Move(0, -.12f, .42f).Felt(skin, .2f), Ball(.09f, 18).Move(0, -.07f, .62f).Gloss(Ink, .25f),
            Eyes(.2f, .12f).Move(0, .1f, .37f), Egg(.095f, .06f, .03f, 14).Move(.34f, -.12f, .34f).Mirror().Paint(Cheek),
            Egg(.12f, .13f, .06f, 18).Move(.38f, .36f, .18f).Mirror().Felt(skin, .2f),
            Band(.34f, .44f, -.56f, -.46f).Size(1, 1, .76f).Felt(Teal),
            Box(.13f, .3f, .05f, .02f).Turn(0, 0, -12).Move(.2f, -.64f, .34f).Felt(Teal),
            Egg(.42f, .36f, .32f, 28).Move(0, -.74f, .02f).Felt(skin, .2f));
        // The coat is moved back by middle and its part forward by it, so nothing shifts, but the
        // part's zero becomes the centre of the body, about which it can turn or grow.
        var toy = new Toy().Part("hedgehog", "", P(0, 0, 0), s).Part("spikes", "hedgehog", middle, coat.Move(-middle))
            .Part("mouth", "hedgehog", P(0, -.31f, .41f), Egg(.09f, .06f, .05f, 14).Paint("#7d4450"))
            .Part("smile", "hedgehog", P(0, -.27f, .43f), Smile(.15f, .08f, .02f));          // for later
        foreach (int x in new[] { -1, 1 })
        {
            var fist = P(x * .9f, .06f, .3f);
            toy.On("hedgehog", Tube(.1f, .08f, 12, 1, Growth.Curve(4, P(x * .36f, -.62f, .1f), P(x * .66f, -.5f, .22f), fist))
                .Felt(skin, .2f), Ball(.12f, 16).Move(fist).Felt(skin, .2f));
            // Zero is the hip, so a turn of the part swings the leg with its shoe.
            toy.Part(x < 0 ? "leg1" : "leg2", "hedgehog", P(x * .2f, -.98f, .04f),
                Limb(P(0, 0, 0), P(x * .03f, -.3f, .04f), .09f, .075f, 12).Felt(skin, .2f),
                Egg(.12f, .09f, .18f, 16).Move(x * .04f, -.36f, .1f).Gloss(shoe, .3f));
        }
        for (int i = 0; i < 8; i++)
        {
            float side = i < 4 ? 1 : -1;
            // side mirrors bunch for cords 5 to 8, and ahead is added only after that, so both
            // bunches shift the same way: cord1 ends at x = 1.94, cord5 at -.98. The lower end
            // lies .07 from the middle of the fist, whose radius is .12, and so is hidden in it.
            Vector3 from = P(side * .9f, .12f, .34f), to = bunch[i % 4] * P(side, 1, 1) + P(ahead, 0, 0);
            // The part's zero is the upper end of the cord, so the points count from to. The one
            // halfway is pushed outwards and down, or the cord would be a straight line.
            toy.Part($"cord{i + 1}", "hedgehog", to, Tube(.013f, .013f, 5, 1,
                Growth.Curve(4, from - to, (from - to) / 2 + P(side * .03f, -.05f, 0), P(0, 0, 0))).Paint(Cream));
        }
        return toy;
    }

    /// <summary>A mouse below an umbrella, placed by the middle between them.</summary>
    static Toy Stowaway()
    {
        const string coat = "#b9b4c4";
        // Zero lies between the two: the mouse is built downwards from it, and the umbrella's top
        // is at .52.
        var s = Egg(.15f, .19f, .13f, 20).Move(0, -.42f, 0).Felt("#6f8fae", .3f)
            .Add(Egg(.15f, .135f, .14f, 22).Move(0, -.16f, .02f).Felt(coat, .2f),
            Ball(.1f, 18).Size(1, 1, .35f).Move(.14f, -.03f, 0).Mirror().Felt(coat, .2f),
            Ball(.065f, 14).Size(1, 1, .35f).Move(.14f, -.03f, .03f).Mirror().Paint(Cheek), Eyes(.055f, .036f).Move(0, -.13f, .135f),
            Ball(.026f, 10).Move(0, -.18f, .17f).Paint(Cheek),
            Limb(P(.05f, -.56f, 0), P(.08f, -.72f, .02f), .035f, .04f, 10).Mirror().Felt(coat, .2f),
            Tube(.02f, .01f, 6, 1, Growth.Curve(4, P(-.06f, -.52f, -.1f), P(-.26f, -.6f, -.1f), P(-.36f, -.46f, -.1f))).Paint(Cheek),
            Limb(P(.1f, -.34f, .06f), P(.19f, -.2f, .12f), .035f, .03f, 8).Felt(coat, .2f),
            Limb(P(.19f, -.24f, .12f), P(.1f, .5f, 0), .012f, .012f, 6).Wood(Oak));
        // A wedge has its point at zero. It is first tipped 116 degrees from upright, which is 26
        // below level, and only then turned by i * 45, so the eight points meet at the top of the
        // handle. A wedge is slightly wider than 45 degrees, so neighbours overlap and leave no
        // gap.
        for (int i = 0; i < 8; i++) s.Add(Cut([new(0, 0), new(.2f, .44f), new(0, .5f), new(-.2f, .44f)], .02f, .004f, .02f).Turn(0, 116)
            .Turn(i * 45).Move(.1f, .52f, 0).Felt(i % 2 == 0 ? Cream : Pale));
        return new Toy().Part("mouse", "", P(0, 0, 0), s);
    }
}
