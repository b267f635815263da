/*
 * Builds placards that show dreams as flat, layered pictures, which go to Held or HeldByHare with
 * a number beside each. An entry in Models is a lambda, so its drawings are made anew whenever it
 * is called. Several signs pair a drawing marked by Not with one marked by Now; sign 9 numbers its
 * two pictures instead, and sign 4 has a single long one. Where a subject has two states, one
 * method draws both from a bool and shares the common shapes. Shapes overlap on purpose, and the
 * one that reaches further forward in z is seen.
 */
using static Models.Placards;

namespace Models;

/// <summary>What the sleepers dream, in two pictures.</summary>
public sealed class DreamSigns : Chapter
{
    /// <summary>
    /// The numbers belong to the names and not to the order: sign 10 stands before 9 and 4. Both
    /// states of a subject come from separate calls, because Add changes a Solid in place and two
    /// pictures could not share one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("dream-sign-2", Kind.Thing, () => Held(1, (Penguin(isAfraid: false).Not(), .9f), (Penguin(isAfraid: true).Now(0, -.05f), .9f))) { Finest = .56f },
        new("dream-sign-3", Kind.Thing, () => HeldByHare(1, (Snail().Not(), .95f), (House().Now(0, -.06f, 1), .95f))) { Finest = .56f },
        new("dream-sign-5", Kind.Thing, () => Held(1, (Rogue(isPolite: false).Not(), .9f), (Rogue(isPolite: true).Now(0, -.34f, .7f), .9f))) { Finest = .56f },
        new("dream-sign-10", Kind.Thing, () => HeldByHare(1, (Shut().Not(), .9f), (Open().Now(0, -.16f, .8f), .9f))) { Finest = .56f },
        new("dream-sign-9", Kind.Thing, () => Held(1, (Nightmare().Put(Sight(RedPen), .08f, -.08f).Put(Digit(1), -.4f, .26f, .55f), 1.15f), (Sweet().Put(Sight(Ink), .08f, -.08f, .8f).Put(Digit(2), -.4f, .26f, .55f), 1.15f))) { Finest = .56f },
        new("dream-sign-4", Kind.Thing, () => Held(1, (LongDog(), 2.3f))) { Finest = .56f },
        new("dream-sign-7", Kind.Thing, () => HeldByHare(1, (Mobile(isHeld: false).Not(), 1.05f), (Mobile(isHeld: true).Put(Sight(RedPen), 0, -.2f, .85f).Put(Tick(), .38f, .34f, .55f), 1.05f))) { Finest = .56f },
    ];

    /// <summary>He slides by, or has looked down and hangs still.</summary>
    static Solid Penguin(bool isAfraid)
    {
        // The dark egg ends at z .04. The white one is .03 thick and moved .03 forward, so it
        // reaches .06 and shows in front.
        var s = Egg(.2f, .32f, .04f, 26).Move(0, -.08f, 0).Paint("#2c3550").Add(Egg(.13f, .23f, .03f, 22).Move(0, -.13f, .03f).Paint(Snow),
            Cut([new(-.06f, .07f), new(.06f, .07f), new(0, -.03f)], .12f, .006f).Paint("#e59a2c"));
        // Fear more than doubles the eye, from .035 to .085.
        float eye = isAfraid ? .085f : .035f;
        // The pupil is half as wide as the white and a little deeper, so that it isn't buried in
        // it. In fear it drops by .05 to look down: its lower edge is then at .09 - .0425 = .0475,
        // still inside the white, which ends at .055.
        s.Add(Disc(eye, .1f, .004f, 18).Move(.08f, .14f, .02f).Mirror().Paint(Snow), Disc(eye * .5f, .12f, .004f, 12).Move(.08f, isAfraid ? .09f : .14f, .02f).Mirror().Paint(Ink));
        // Fear ends here with a drop of sweat beside the head; the strokes below are for the calm
        // one alone.
        if (isAfraid) return s.Add(Egg(.04f, .06f, .03f, 12).Move(.27f, .2f, .02f).Paint("#4fb0e8"));
        // Three strokes of speed over the head, which ends at .24. All stop at .48, but the middle
        // one starts at .34 and the outer ones at .3, to follow the curve of the head.
        for (int i = -1; i <= 1; i++) s.Add(Line(.028f, Ink, (i * .14f, .3f + (1 - Math.Abs(i)) * .04f), (i * .14f, .48f)));
        return s;
    }

    /// <summary>
    /// He has no shell here, as the round one with the spiral is House, in the second picture. The
    /// body's end and the roots of both feelers lie inside the disc of the head, which hides the
    /// joints; move them together.
    /// </summary>
    static Solid Snail() => Line(.08f, "#c9a883", (-.36f, -.34f), (.12f, -.34f), (.24f, -.1f)).Add(Disc(.11f, .1f, .01f, 22).Move(.26f, -.02f, 0).Paint("#c9a883"),
        Line(.02f, Ink, (.22f, .06f), (.16f, .26f)), Line(.02f, Ink, (.3f, .06f), (.36f, .24f)));

    /// <summary>It comes later, with a bunch on it.</summary>
    static Solid House() => Disc(.27f, .06f, .01f, 32).Move(0, -.16f, 0).Paint("#a98fd8").Add(Line(.03f, "#6a4f9a", (.14f, -.16f), (.04f, -.02f), (-.12f, -.08f), (-.12f, -.26f), (.04f, -.3f)),
        Line(.025f, Ink, (-.48f, -.1f), (-.34f, -.1f)), Line(.025f, Ink, (-.5f, -.24f), (-.34f, -.24f)))
        .Put(Plate(), -.14f, .2f, .36f).Put(Plate("#3f7fc4"), .12f, .2f, .36f);

    /// <summary>He sees you, or looks at the ceiling.</summary>
    static Solid Rogue(bool isPolite)
    {
        // The head reaches down to -.18 and the body up to -.16, so no gap shows at the neck. Only
        // the pupils tell the two apart here: .04 above the middle of the white, or .01 below it.
        var s = Cut([new(-.26f, -.48f), new(.26f, -.48f), new(.18f, -.16f), new(-.18f, -.16f)], .06f, .01f, .03f).Paint("#3f7fc4")
            .Add(Disc(.2f, .08f, .01f, 30).Move(0, .02f, 0).Paint("#e8bf98"), Disc(.055f, .1f, .004f, 16).Move(.08f, .06f, 0).Mirror().Paint(Snow),
            Disc(.03f, .12f, .004f, 12).Move(.08f, isPolite ? .1f : .05f, 0).Mirror().Paint(Ink),
            Box(.46f, .05f, .1f, .01f).Move(0, .2f, 0).Add(Box(.26f, .16f, .1f, .01f).Move(0, .28f, 0)).Paint(Ink));
        // The green strokes begin at .42, clear of the hat, whose crown ends at .36.
        return isPolite ? s.Add(Line(.02f, GreenPen, (-.08f, .42f), (-.08f, .5f)), Line(.02f, GreenPen, (.08f, .42f), (.08f, .5f))) : s;
    }

    /// <summary>
    /// The knob is .09 deep and the door .05, so it stands out by .02.
    /// </summary>
    static Solid Shut() => Box(.5f, .72f, .05f, .01f).Move(0, -.12f, 0).Paint("#5d79b8").Add(Disc(.035f, .09f, .004f, 12).Move(.15f, -.12f, 0).Paint(Sun));

    /// <summary>Music above the door, and somebody who comes out of it.</summary>
    static Solid Open() => Door(Somebody("#6a4f9a", hair: "#3f8f3f")).Size(.76f, .74f, 1).Move(0, -.13f, 0)
        .Add(Line(.028f, Ink, (-.12f, .28f), (-.12f, .46f), (.1f, .5f), (.1f, .32f)), Disc(.05f, .08f, .004f, 14).Move(-.16f, .28f, .03f).Add(Disc(.05f, .08f, .004f, 14).Move(.06f, .32f, .03f)).Paint(Ink));

    /// <summary>It runs away.</summary>
    static Solid Nightmare() => Cut([new(-.1f, -.34f), new(.26f, -.34f), new(.3f, .12f), new(.34f, .36f), new(.16f, .2f), new(0, .2f), new(-.18f, .36f), new(-.14f, .12f)], .06f, .01f, .02f).Paint("#6a35b0")
        .Add(Disc(.045f, .1f, .004f, 14).Move(0, .06f, .01f).Add(Disc(.045f, .1f, .004f, 14).Move(.16f, .06f, .01f)).Paint(Sun),
        Line(.04f, "#6a35b0", (0, -.34f), (-.1f, -.46f)), Line(.04f, "#6a35b0", (.18f, -.34f), (.32f, -.44f)),
        Line(.028f, Ink, (-.5f, -.06f), (-.26f, -.06f)), Line(.028f, Ink, (-.5f, -.2f), (-.26f, -.2f)), Line(.028f, Ink, (-.5f, -.34f), (-.26f, -.34f)));

    /// <summary>It has time.</summary>
    static Solid Sweet() => Egg(.19f, .26f, .04f, 24).Move(.08f, -.2f, 0).Paint("#7fb8ea").Add(Disc(.15f, .08f, .01f, 26).Move(.08f, .1f, 0).Paint("#d8ecfa"),
        Cut([new(-.08f, .18f), new(.24f, .18f), new(.08f, .44f)], .1f, .01f).Paint("#2f7fc4"),
        Line(.018f, Ink, (.0f, .1f), (.04f, .08f)), Line(.018f, Ink, (.12f, .08f), (.16f, .1f)));

    /// <summary>His nose stops first, and his tail last.</summary>
    static Solid LongDog()
    {
        const string fur = "#a85a34";
        // The nose is .22 deep because the snout before the head reaches .09 forward; half of .22
        // is .11, which just clears it.
        var s = Line(.1f, fur, (-.8f, -.14f), (.7f, -.14f)).Add(Line(.03f, fur, (-.84f, -.12f), (-1.04f, .08f)), Disc(.14f, .13f, .01f, 26).Move(.84f, -.02f, 0).Paint(fur),
            Egg(.12f, .07f, .09f, 18).Move(.97f, -.07f, 0).Paint("#d8a878"), Disc(.03f, .22f, .004f, 10).Move(1.06f, -.05f, 0).Add(Disc(.022f, .16f, .004f, 10).Move(.88f, .03f, 0)).Paint(Ink),
            Egg(.05f, .12f, .09f, 14).Move(.73f, -.04f, 0).Paint("#7d3a20"));
        // Six legs from -.76 to .69, just within the body's -.8 to .7. Another number of legs
        // needs another step than .29.
        for (int i = 0; i < 6; i++) s.Add(Line(.04f, fur, (-.76f + i * .29f, -.2f), (-.76f + i * .29f, -.42f)));
        // The numbers run from the head at the right to the tail at the left, .68 apart, and each
        // arrow stands midway: (.6 - .08) / 2 = .26. The half turn makes the arrows point the
        // other way than Arrow draws them.
        return s.Put(Digit(1), .6f, .26f, .5f).Put(Digit(2), -.08f, .26f, .5f).Put(Digit(3), -.76f, .26f, .5f)
            .Put(Arrow(GreenPen).Turn(0, 0, 180), .26f, .26f, .5f).Put(Arrow(GreenPen).Turn(0, 0, 180), -.42f, .26f, .5f);
    }

    /// <summary>A plate that circles above a cradle, or one that somebody has got hold of.</summary>
    static Solid Mobile(bool isHeld)
    {
        // Squeezing the ring to .3 of its height makes it look like a hoop seen from the side. The
        // cord hangs from its middle at x 0, down to the plate.
        var s = Ringlet(.4f, .025f, 36, 6).Size(1, .3f, 1).Move(0, .3f, .03f).Paint("#c98a2a").Add(Line(.018f, Ink, (0, .3f), (0, -.06f))).Put(Plate(), 0, -.2f, .5f);
        // The left arrow is turned half round, so the two point opposite ways and the plate seems
        // to circle.
        if (!isHeld) return s.Put(Arrow().Turn(0, 0, 180), -.34f, -.2f, .5f).Put(Arrow(), .34f, -.2f, .5f);
        // The two fingers cross x 0 at heights .1 and .02, so the hand closes round the cord and
        // not the plate.
        return s.Add(Line(.07f, "#4f9fc0", (.36f, -.48f), (.24f, -.1f), (.04f, .06f)), Line(.04f, "#8fd0e8", (-.1f, .1f), (.1f, .1f)), Line(.04f, "#8fd0e8", (-.1f, .02f), (.1f, .02f)));
    }
}
