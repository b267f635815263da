/*
 * Builds six signs that show in pictures which moment of a race is the right one. Five go through
 * Placards.Held, with the wrong picture first and the right one second; the knee sign gives its
 * two riders to Placards.HeldChoice. Rider, Drivers, Sailor, Limps and Cabin each draw both states
 * from the same shapes and shift or add only what tells them apart, while Chased and Window are a
 * pair that shares Sofa. Nothing is kept between calls: each picture is built anew.
 */
namespace Models;

/// <summary>What mice have painted for those who watch the race: not now, but now.</summary>
public sealed class RaceBoards : Chapter
{
    /// <summary>
    /// The sights are placed by hand to fit the drawings. In the toad sign the pushed duck is at
    /// (-.1, .24), and so is its sight; in the leader sign plate and sight are both at (0, -.18).
    /// Whoever shifts a drawing has to shift its sight too.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("knee-sign", Kind.Thing, static () => Placards.HeldChoice(Rider(isUp: false), Rider(isUp: true), 1.3f)) { Finest = .56f },
        new("toad-sign", Kind.Thing, static () => Placards.Held(1, (Drivers(false).Put(Placards.Cross(), .3f, -.3f, .55f), 1),
            (Drivers(true).Put(Placards.Sight(), -.1f, .24f, .8f).Put(Placards.Tick(), .34f, -.32f, .55f), 1.05f))) { Finest = .56f },
        new("bail-sign", Kind.Thing, static () => Placards.Held(1, (Sailor(false).Put(Placards.Cross(), .28f, .26f, .55f), .95f),
            (Sailor(true).Put(Placards.Sight(), -.08f, .1f, .85f).Put(Placards.Tick(), .36f, .34f, .5f), 1.05f))) { Finest = .56f },
        new("window-sign", Kind.Thing, static () => Placards.Held(1, (Chased().Put(Placards.Cross(), .3f, -.3f, .55f), 1),
            (Window().Put(Placards.Sight(), 0, .06f, .95f).Put(Placards.Tick(), .36f, -.34f, .5f), 1.05f))) { Finest = .56f },
        new("jack-sign", Kind.Thing, static () => Placards.Held(1, (Limps(isJacked: false).Not(1.1f), 1.1f),
            (Limps(isJacked: true).Put(Placards.Sight(Placards.RedPen), 0, .16f, .95f).Put(Placards.Tick(), .42f, .34f, .55f), 1.1f))) { Finest = .56f },
        new("leader-sign", Kind.Thing, static () => Placards.Held(1, (Cabin(place: 2).Not(), 1), (Cabin(place: 1).Put(Placards.Sight(Placards.RedPen), 0, -.18f, .9f).Put(Placards.Tick(), .36f, .34f, .5f), 1))) { Finest = .56f },
    ];

    const string Skin = "#e8bf98", Sky = "#7fb2dc";

    /// <summary>Somebody who pedals: when his knee is up, his hat is below the bell.</summary>
    static Solid Rider(bool isUp)
    {
        const float x = .12f;
        // Only the rider moves, while the bell stays with its lower edge at .3. With the knee up
        // the hat ends at .08 + .22 = .3 and just touches the bell; with the knee down it ends at
        // .08, far below it.
        float y = isUp ? .08f : -.14f;
        var s = Cut([new(-.18f, .3f), new(.18f, .3f), new(.1f, .38f), new(.08f, .49f), new(-.08f, .49f), new(-.1f, .38f)], .07f, .006f).Move(x, 0, 0)
            .Paint("#e0a52c").Add(Disc(.14f, .06f, .01f, 26).Move(x, y, 0).Paint(Skin), Disc(.018f, .1f, .004f, 10).Move(x + .08f, y, 0).Paint(Ink),
            Cut([new(-.2f, .04f), new(.2f, .04f), new(.13f, .22f), new(-.13f, .22f)], .09f, .008f).Move(x, y, 0).Paint("#2f8f6a"),
            Placards.Line(.12f, "#e0a020", (x, y - .2f), (x, -.3f)),
            Placards.Line(.06f, "#2f6fb0", (x, -.34f), (x + .3f, isUp ? -.14f : -.36f), (x + .3f, isUp ? -.36f : -.46f)));
        // Only the rider who is still down gets the arrow beside him, for he is the one who has
        // yet to rise.
        return isUp ? s : s.Put(Placards.Arrow(Sky).Turn(0, 0, 90), x + .4f, .06f, .6f);
    }

    /// <summary>A duck on one glass of a toad's spectacles, which races, or holds on while a green finger pushes.</summary>
    static Solid Drivers(bool pushed)
    {
        // Duck and glass both hang on y, so they rise together by .12 when the finger pushes.
        float y = pushed ? 0 : -.12f;
        var s = Ringlet(.25f, .035f, 30, 6).Move(-.1f, y - .1f, .05f).Paint("#c98a2a").Put(Placards.Duck(), -.1f, y + .24f, 1.3f);
        // The pushed duck gets the finger and an arrow in the same green; the other gets two
        // streaks behind it and an arrow in the blue of the sky.
        return pushed ? s.Put(Placards.Line(.1f, "#6fa84f", (.22f, -.02f), (.22f, -.46f)), .02f, 0)
            .Put(Placards.Arrow("#6fa84f").Turn(0, 0, 90), .24f, .22f, .6f)
            : s.Put(Placards.Line(.025f, Sky, (-.46f, .2f), (-.3f, .2f)), 0, 0)
            .Put(Placards.Line(.025f, Sky, (-.48f, .1f), (-.3f, .1f)), 0, 0).Put(Placards.Arrow(Sky), .3f, .14f, .5f);
    }

    /// <summary>Only his head over the side of a boat; or he has got up, and tips his bucket out.</summary>
    static Solid Sailor(bool bails)
    {
        // Sitting, the head reaches from -.26 to .02, and the hull, whose edge is then at -.18,
        // lies across its lowest .08. Standing, it begins at -.02, just where the body that is
        // added below ends.
        float y = bails ? .12f : -.12f;
        var s = Disc(.14f, .06f, .01f, 26).Move(-.08f, y, 0).Paint(Skin)
            .Add(Box(.3f, .1f, .09f, .02f).Move(-.08f, y + .13f, 0).Paint("#2f5f9c"));
        if (bails) s.Add(Cut([new(-.26f, -.36f), new(.1f, -.36f), new(.08f, 0), new(-.24f, 0)], .05f, .01f).Paint("#d8402c"),
            Placards.Line(.045f, "#d8402c", (.04f, -.06f), (.24f, .04f)),
            Cut([new(.2f, .14f), new(.36f, .04f), new(.28f, -.14f), new(.16f, -.06f)], .08f, .008f).Paint("#8d96a0"),
            Placards.Line(.05f, "#2f8fd0", (.34f, -.06f), (.4f, -.16f), (.41f, -.42f)));
        // The hull goes on last, over the body. It lies .06 lower for the sailor who stands, so
        // that more of him and his bucket can be seen.
        return s.Put(Cut([new(-.48f, -.14f), new(.32f, -.14f), new(.24f, -.44f), new(-.38f, -.44f)], .06f, .01f).Paint("#b9814f"), 0,
            bails ? -.1f : -.04f);
    }

    /// <summary>
    /// Mirror belongs to the arm alone, and Paint comes last to colour all the pieces. The sofa is
    /// about .47 wide around its origin, so Window can enlarge it 1.25 times to .59 and still leave
    /// some glass free on both sides.
    /// </summary>
    static Solid Sofa() => Box(.4f, .1f, .06f, .02f).Move(0, -.04f, 0).Add(Box(.36f, .18f, .05f, .02f).Move(0, .06f, 0),
        Box(.07f, .16f, .08f, .02f).Move(.2f, 0, 0).Mirror()).Paint("#7a5aa8");

    /// <summary>A sight that runs after a sofa and doesn't get it.</summary>
    static Solid Chased() => Sofa().Move(.24f, .22f, 0).Put(Placards.Sight(), -.22f, -.12f, .7f)
        .Put(Placards.Line(.025f, Sky, (-.36f, .26f), (-.02f, .26f)), 0, 0)
        .Put(Placards.Line(.025f, Sky, (-.3f, .16f), (-.02f, .16f)), 0, 0)
        .Put(Placards.Arrow(Sky).Turn(0, 0, 40), .1f, -.08f, .4f);

    /// <summary>A sofa just in the middle of a window.</summary>
    static Solid Window() => Box(.9f, .74f, .03f, .01f).Move(0, .06f, 0).Paint("#3f8f6a")
        .Add(Box(.74f, .58f, .05f, .01f).Move(0, .06f, 0).Paint("#ffe08a")).Put(Sofa(), 0, .04f, 1.25f);

    /// <summary>A duck in a car, which races, or stands on a jack without its wheel.</summary>
    static Solid Limps(bool isJacked)
    {
        // The jack lifts the whole car by .26. The floor of the car is then at 0, and the arms of
        // the jack end just below it, at -.08.
        float y = isJacked ? .06f : -.2f;
        var s = Box(.62f, .12f, .06f, .03f).Move(0, y, 0).Paint(Placards.RedPen).Put(Placards.Duck(), 0, y + .16f, 1.7f)
            .Put(Disc(.12f, .08f, .01f, 24).Paint(Ink).Add(Disc(.05f, .1f, .004f, 16).Paint("#e0a52c")), -.24f, y - .07f);
        // The early return is what leaves out the right wheel and the streaks: the jack stands at
        // x .12, on the side where the wheel is missing.
        if (isJacked) return s.Add(Box(.3f, .05f, .07f, .01f).Move(.12f, -.44f, 0).Paint("#5d79b8"),
            Placards.Line(.03f, "#5d79b8", (.02f, -.42f), (.22f, -.24f), (.02f, -.08f)), Placards.Line(.03f, "#5d79b8", (.22f, -.42f), (.02f, -.24f), (.22f, -.08f)));
        s.Put(Disc(.12f, .08f, .01f, 24).Paint(Ink).Add(Disc(.05f, .1f, .004f, 16).Paint("#e0a52c")), .24f, y - .07f);
        for (int i = 0; i < 3; i++) s.Add(Placards.Line(.028f, Sky, (-.54f, y + .02f + i * .12f), (-.36f, y + .02f + i * .12f)));
        return s;
    }

    /// <summary>A cabin of a carousel: only the one in front is open.</summary>
    static Solid Cabin(int place)
    {
        // Only 1 is open and shows its plate. Any other number gives a blue cabin behind three
        // bars, and that number on its sign.
        var s = Box(.66f, .62f, .04f, .01f).Move(0, -.15f, 0).Paint(place == 1 ? "#efe2c4" : "#3f7fc4");
        if (place == 1) s.Put(Placards.Plate(), 0, -.18f, .62f);
        else for (int i = 0; i < 3; i++) s.Add(Box(.1f, .62f, .06f, .004f).Move((i - 1) * .22f, -.15f, 0).Paint(Snow));
        // The white disc is smaller but thicker than the black one, so it comes out in front and
        // leaves a black rim of .025.
        return s.Put(Disc(.17f, .06f, .01f, 28).Paint(Ink).Add(Disc(.145f, .08f, .004f, 28).Paint(Snow)), 0, .28f).Put(Placards.Digit(place), 0, .28f, .32f);
    }
}
