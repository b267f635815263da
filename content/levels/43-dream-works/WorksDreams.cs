/*
 * Builds toys from simple solids placed by hand-set coordinates. Models pairs a name with a
 * builder; the larger builders shape their pieces in helpers such as Cradle, Tin or Hand and hang
 * them in a Toy as named parts, where a part's position counts from its parent and the parent is
 * added first. Parts whose name is a bare number carry at most a string or a blanket and mark
 * places. No state is kept between calls, but numbers in one method often have to agree with those
 * in another, as the legs in Tin do with the feet in Giant.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 427 to 429: a giant in a cradle, a ghost train that is afraid, and the dreams of a whole night on their way home.</summary>
public sealed class WorksDreams : Chapter
{
    /// <summary>
    /// The builders are handed over as method groups, so making this list calls none of them.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("cradle-giant", Kind.Thing, Giant) { Finest = .7f },
        new("night-light", Kind.Hanging, NightLight) { Finest = .6f },
        new("timid-train", Kind.Hanging, Train) { Finest = .75f },
        new("dream-gate", Kind.Thing, Gate) { Finest = .75f },
        new("nightmare", Kind.Thing, Nightmare) { Finest = .6f },
        new("sweet-dream", Kind.Thing, SweetDream) { Finest = .6f },
    ];

    /// <summary>
    /// These copy the DreamWorks shades at compile time, so a colour changed there reaches these
    /// toys without an edit here.
    /// </summary>
    const string Lilac = DreamWorks.Lilac, Rose = DreamWorks.Rose, Moon = DreamWorks.Moon, Linen = DreamWorks.Linen,
        Slate = DreamWorks.Slate;
    const string Metal = "#e6e0cc", Trim = "#7fb9b2", Blue = "#4c7390", Pastel = "#f6d7dc";

    // ---------------------------------------------------------------- 427: the giant

    /// <summary>
    /// The tin giant in a cradle that is too short, 5.9 wide and 4.8 high. "1" to "6" turn above him as a mobile, and "hand" takes hold of it.
    /// There is room on
    /// the rail, at 1.37. A dummy is in his mouth.
    /// </summary>
    static Toy Giant()
    {
        // "nursery" has an empty parent and is the root; everything else hangs below it. The post
        // ends at 4.3 where the curved arm begins, and the arm ends inside the brass ball at 4.78,
        // from which the hoop is hung.
        var toy = new Toy().Part("nursery", "", P(0, 0, 0), Limb(P(-2.75f, 0, -.8f), P(-2.75f, 4.3f, -.8f), .07f, .06f, 10).Wood(Oak),
            Tube(.06f, .05f, 10, 1, P(-2.75f, 4.3f, -.8f), P(-2.5f, 4.7f, -.7f), P(-1.6f, 4.84f, -.5f), P(0, 4.84f, -.3f)).Wood(Oak),
                Ball(.12f, 14).Move(0, 4.78f, -.3f).Metal(Brass))
            .Part("cradle", "nursery", P(0, .1f, 0), Cradle(), Tin());
        // The head and the hand are parts of their own so that they can move apart from the
        // cradle, yet they follow it when it rocks.
        toy.Part("head", "cradle", P(-1.3f, 1.62f, .12f), Bonnet());
        // The arm is a chain of limbs in which one starts where the last ended: elbow at .32,
        // wrist at 1.36, fist at 1.6. Adding up the parents puts the fist at x 0, y .1 + 1.5 + 1.6
        // = 3.2 and z .3 + .36 = .66, just below the hoop's lowest point at (0, 3.46, .7). Move
        // the hoop or the hand alone and the grip is lost.
        toy.Part("hand", "cradle", P(-.25f, 1.5f, .3f),
            Limb(P(-.16f, -1.1f, -.1f), P(.06f, .3f, .16f),
                .2f, .17f, 14).Paint(Trim).Add(Ball(.21f, 16).Move(.06f, .32f, .16f).Metal(Brass),
            Limb(P(.06f, .32f, .16f), P(.25f, 1.36f, -.02f), .15f, .12f, 14).Paint(Metal),
            Limb(P(.25f, 1.36f, -.02f), P(.25f, 1.54f, .26f), .13f, .13f, 12).Paint(Trim), Fist().Size(.85f).Move(.25f, 1.6f, .36f)));
        // The feet continue the legs drawn in Tin, which end at (2.1, 1.36, .1) and (2.3, 1.22,
        // .42). Here they sit at (2.16, 1.42, .1) and (2.44, 1.3, .46), so a change to a leg's end
        // needs the same change here.
        for (int i = 0; i < 2; i++) toy.Part($"foot{i + 1}", "cradle", P(2.16f + i * .28f, 1.42f - i * .12f, .1f + i * .36f), Foot());
        // the ring from which all of them hang
        toy.On("nursery", Tube(.04f, .04f, 8, 0, [.. Enumerable.Range(0, 49).Select(i => i * Tau / 48).Select(Hoop)]).Metal(Brass, .25f));
        // Three wires run from the ball to the hoop. The half step puts them at 60, 180 and 300
        // degrees, so the middle one reaches the hoop at the front, where the hand is.
        for (int i = 0; i < 3; i++) toy.On("nursery", Limb(P(0, 4.78f, -.3f), Hoop((i + .5f) * Tau / 3), .018f, .018f, 6).Paint(Cream));
        // Six places, 60 degrees apart, on an ellipse 2.1 by .9: "1" is at the back with z -.9 and
        // "4" at the front with z .9. The string rises from the part's own origin, so whatever is
        // put at that origin hangs from its lower end.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "nursery", P(2.1f * Sin(i * Tau / 6), 4.2f, -.9f * Cos(i * Tau / 6)),
            Limb(P(0, 0, 0), P(0, .44f, 0), .014f, .014f, 5).Paint(Cream));
        return toy;
    }

    /// <summary>
    /// A point on the tilted hoop for an angle in radians. Height and depth share the cosine, so
    /// the ring sinks as it comes forward: angle 0 gives (0, 4.86, -1.3), half a turn gives (0,
    /// 3.46, .7). The brass ring samples it at 49 angles, the last being a full turn, which closes
    /// the loop.
    /// </summary>
    static Vector3 Hoop(float a) => P(1.72f * Sin(a), 4.16f + .7f * Cos(a), -.3f - Cos(a));

    /// <summary>Four fingers and a thumb around something small.</summary>
    static Solid Fist()
    {
        // The palm is centred on the origin, so Giant can shrink the whole fist with Size and then
        // move it to the wrist without shifting it off its place.
        var s = Egg(.26f, .26f, .2f, 18).Paint(Trim);
        // The fingers lie across the palm at heights .18, .06, -.06 and -.18 and come forward from
        // z .12 to .22, which makes them seem to curl.
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-.22f, .18f - i * .12f, .12f), P(.16f, .18f - i * .12f, .22f), .07f, .065f, 10)
            .Paint("#9fd0c8"));
        // The thumb runs upward across them and ends at z .24, a little in front of the finger
        // tips.
        return s.Add(Limb(P(.2f, -.1f, .16f), P(.06f, .28f, .24f), .075f, .065f, 10).Paint("#9fd0c8"));
    }

    static Solid Cradle()
    {
        // The rail is centred at 1.22 and .1 thick, so its top is 1.27; with the cradle raised by
        // .1 in Giant that gives the 1.37 at which things can stand.
        var s = Box(3.7f, .1f, .3f, .03f).Move(.1f, 1.22f, .84f).Wood(Plank)
            .Add(Box(3.6f, .12f, 1.7f, .04f).Move(.1f, .42f, 0).Wood(Plank));
        // Twelve bars from x -1.6 to 1.81 stay between the end boards at -1.72 and 1.92. They run
        // from .46 to 1.2, a little into the floor and into the rail, so no gap shows at either
        // end.
        for (int i = 0; i < 12; i++) s.Add(Limb(P(-1.6f + i * .31f, .46f, .84f), P(-1.6f + i * .31f, 1.2f, .84f), .05f, .05f, 8)
            .Paint(i % 2 == 0 ? Linen : Lilac));
        // The sign of x picks the tall head board (.41 to 1.91) or the low foot board (.42 to
        // 1.22), and the knob sits above whichever it is. The curved runner dips to y 0 in the
        // middle with a radius of .09, which is why Giant lifts the cradle by .1: it then clears
        // the ground by .01.
        foreach (float x in new[] { -1.72f, 1.92f }) s.Add(Box(.14f, x < 0 ? 1.5f : .8f, 1.8f, .05f).Move(x, x < 0 ? 1.16f : .82f, 0)
            .Wood(Oak),
            Tube(.09f, .09f, 10, 1, P(x, .2f, 1.15f), P(x, .04f, .6f), P(x, 0, 0), P(x, .04f, -.6f)).Wood(Oak),
                Ball(.12f, 14).Move(x, x < 0 ? 1.98f : 1.3f, .8f).Metal(Brass));
        return s;
    }

    /// <summary>What one sees of him above the rail: a chest under a blanket, and legs that go on.</summary>
    static Solid Tin()
    {
        // The wind-up key's two loops are mirrored while still centred on x 0 and moved to the
        // shaft at -.62 afterwards. Moved first, the second loop would land on the other side of
        // the cradle.
        var s = Box(1.2f, .8f, 1.1f, .16f).Move(-.5f, 1.08f, 0).Paint(Metal)
            .Add(Limb(P(-.62f, 1.4f, -.2f), P(-.62f, 1.9f, -.2f), .06f, .06f, 10).Add(Ringlet(.22f, .07f, 24, 8).Move(.2f, 0, 0)
                .Mirror().Move(-.62f, 2.06f, -.2f)).Metal(Brass, .2f))
            .Add(Limb(P(.9f, 1.14f, -.1f), P(2.1f, 1.36f, .1f), .2f, .2f, 16).Paint(Trim),
            Limb(P(.9f, 1.08f, .3f), P(2.3f, 1.22f, .42f), .2f, .2f, 16).Paint(Trim));
        // Eight overlapping eggs make the folds of the blanket, from x -.35 to 1.05. The sine
        // lifts or lowers them by up to .05 so that the top is uneven, yet it comes out alike on
        // each build.
        for (int i = 0; i < 8; i++) s.Add(Egg(.2f, .34f, .62f, 16).Move(-.35f + i * .2f, 1.2f + .05f * Sin(i * 1.3f), .04f)
            .Felt(i % 2 == 0 ? Lilac : Rose, .7f));
        return s;
    }

    /// <summary>
    /// The sole looks along x, away from the body, so the disc is turned by 90 degrees and set at
    /// .27, just outside the box face at .26. The three strips stand at heights -.12, .04 and .2.
    /// </summary>
    static Solid Foot() => Box(.32f, .86f, .5f, .12f).Move(.1f, .16f, 0).Paint(Metal)
        .Add(Disc(.13f, .06f, .02f, 18).Turn(90).Move(.27f, .2f, .02f).Metal(Brass),
        Box(.08f, .1f, .4f, .03f).Repeat(3, static (t, i) => t.Move(.24f, -.12f + i * .16f, .02f)).Paint(Trim));

    static Solid Bonnet()
    {
        // The face is layered by depth: the box ends at z .4, the eyes and cheeks sit on that
        // surface, then come the dummy's plate at .45 and its ring at .52. The spring on top takes
        // 32 steps of .8 radians, about four turns, and climbs from .42 to .87.
        var s = Box(1.0f, .86f, .8f, .14f).Paint(Metal).Add(Eyes(.22f, .15f).Move(0, .1f, .39f),
            Egg(.11f, .07f, .03f, 14).Move(.36f, -.16f, .4f).Mirror().Paint(Cheek),
                Disc(.17f, .06f, .02f, 22).Move(0, -.22f, .45f).Gloss(Lilac, .3f),
            Ringlet(.08f, .025f, 18, 6).Move(0, -.22f, .52f).Gloss(Moon, .3f));
        // a tin head: a bolt at either side, rivets, a spring for a curl, and the key that winds him up
        s.Add(Limb(P(.5f, 0, 0), P(.7f, 0, 0), .1f, .1f, 12).Mirror().Metal(Steel), Disc(.19f, .1f, .02f, 6).Turn(90)
            .Move(.72f, 0, 0).Mirror().Metal(Brass),
            Box(1.06f, .1f, .84f, .03f).Move(0, .38f, 0).Paint(Trim),
            Tube(.035f, .035f, 8, 1, [.. Enumerable.Range(0, 33).Select(static i => P(.12f * MathF.Sin(i * .8f), .42f + i * .014f, .12f * MathF.Cos(i * .8f)))]).Metal(Steel));
        // Five rivets from x -.4 to .4 on the band, whose front is at z .42; their centres at .43
        // leave about half of each ball showing.
        for (int i = 0; i < 5; i++) s.Add(Ball(.035f, 8).Move(-.4f + i * .2f, .38f, .43f).Metal(Brass));
        return s;
    }

    /// <summary>The light below a hat that serves as a shade, 1 wide and 1.4 high.</summary>
    static Toy NightLight() => Ball(.3f, 20).Move(0, -.2f, 0).Glow("#ffe9a8")
        .Add(Limb(P(0, -.3f, 0), P(0, -1.3f, 0), .05f, .07f, 10).Metal(Brass), Lid(.42f, .1f, 24).Move(0, -1.3f, 0).Metal(Brass));

    // ---------------------------------------------------------------- 428: the ghost train

    /// <summary>
    /// An engine with a frightened face and a wagon, 5.6 wide and 4.3 high, placed by its rails: "1" is on the wagon, "2" on the engine.
    /// "lid1" and "lid2" cover its eyes, "jaw" chatters, and "drops" are what it sweats.
    /// </summary>
    static Toy Train()
    {
        // The boiler's front is at z .1, and the parts of the face are set around or before that
        // depth. The roof board is centred at 3.0 and .1 thick, which fixes the height of place
        // "2" further down.
        var face = Disc(1.3f, .6f, .16f, 48).Size(1.04f, 1, 1).Move(0, 1.62f, -.2f).Gloss(Blue, .35f)
            .Add(Ringlet(1.28f, .08f, 48, 8).Size(1.04f, 1, 1).Move(0, 1.62f, .12f).Metal(Brass),
            Egg(.5f, .3f, .1f, 26).Move(0, .98f, .08f).Paint(Ink), Box(2.9f, .1f, .9f, .03f).Move(0, 3.0f, -.1f).Wood(Plank),
                Box(2.92f, .14f, .05f, .015f).Move(0, 3.0f, .36f).Paint(Lilac),
            Limb(P(1.1f, 2.3f, -.3f), P(1.2f, 2.98f, -.3f), .06f, .06f, 8).Mirror().Metal(Brass),
                Box(2.5f, .26f, .9f, .05f).Move(0, .34f, -.2f).Paint(Slate));
        // x is the side, and multiplying by it mirrors the positions. The brows fall from 2.66
        // near the middle to 2.42 at the outside, which gives the frightened look; the pupils lie
        // in front of the whites, at z .23 against .12.
        foreach (int x in new[] { -1, 1 }) face.Add(Egg(.36f, .44f, .1f, 26).Move(x * .46f, 1.98f, .12f).Paint(Snow),
            Ball(.1f, 14).Size(1, 1.1f, .5f).Move(x * .42f, 1.94f, .23f).Paint(Ink),
            Tube(.05f, .05f, 8, 1, P(x * .2f, 2.66f, .1f), P(x * .46f, 2.62f, .12f), P(x * .8f, 2.42f, .1f)).Paint("#a9c3cc"),
                Egg(.19f, .11f, .04f, 16).Move(x * .94f, 1.42f, .11f).Paint(Cheek),
            Disc(.26f, .16f, .03f, 24).Move(x * .8f, .24f, .26f).Gloss(Ink, .5f),
                Disc(.12f, .18f, .02f, 16).Move(x * .8f, .24f, .26f).Metal(Brass));
        // The upper teeth belong to the face and stay still. The lower row is the part "jaw" with
        // the same spacing of .18, so the two rows line up when it moves.
        face.Add(Box(.17f, .16f, .06f, .02f).Repeat(5, static (t, i) => t.Move(-.36f + i * .18f, 1.14f, .16f)).Paint(Snow));
        // The wagon is drawn around its own middle and shifted to -1.7 when it is added. Its posts
        // end at 1.7, inside the roof board, and the steel bar sticks out to the right, toward the
        // engine.
        var wagon = Box(2.3f, .9f, .8f, .08f).Move(0, .86f, -.2f).Gloss("#6f98ad", .35f)
            .Add(Box(2.5f, .1f, .9f, .03f).Move(0, 1.72f, -.1f).Wood(Plank),
            Box(2.52f, .14f, .05f, .015f).Move(0, 1.72f, .36f).Paint(Lilac),
            Limb(P(1, 1.2f, -.2f), P(1, 1.7f, -.2f), .06f, .06f, 8).Mirror().Metal(Brass),
                Disc(.24f, .14f, .03f, 22).Move(.7f, .24f, .22f).Mirror().Gloss(Ink, .5f),
            Disc(.11f, .16f, .02f, 14).Move(.7f, .24f, .22f).Mirror().Metal(Brass),
            Box(.6f, .08f, .1f, .02f).Move(1.4f, .4f, -.1f).Metal(Steel));
        // Three lit windows at x -.68, 0 and .68 on the wagon's front, which lies at z .2; the
        // shape from DreamWorks.Shut goes to .25 so that the glowing disc doesn't hide it.
        for (int i = 0; i < 3; i++) wagon.Add(Disc(.22f, .05f, .02f, 22).Move(-.68f + i * .68f, .94f, .2f).Glow("#ffe9a8"),
            DreamWorks.Shut(.07f, .045f).Move(-.68f + i * .68f, .94f, .25f));
        // Engine and wagon are siblings under "train", so either can sway alone, while "jaw" and
        // "drops" go with the engine.
        var toy = new Toy().Part("train", "", P(0, 0, 0)).Part("engine", "train", P(1.3f, 0, 0), face)
            .Part("wagon", "train", P(-1.7f, 0, 0),
            wagon)
            .Part("jaw", "engine", P(0, .84f, .14f), Box(.17f, .15f, .06f, .02f).Repeat(5,
                static (t, i) => t.Move(-.36f + i * .18f, 0, .04f)).Paint(Snow))
            .Part("drops", "engine", P(0, 2.2f, .3f), Egg(.08f, .13f, .05f, 12).Move(1.2f, .36f, 0).Mirror().Gloss("#cfeaf5", .1f),
                Egg(.06f, .1f, .05f, 12).Move(1.44f, 0, 0).Mirror().Gloss("#cfeaf5", .1f));
        // i * 2 - 1 turns 0 and 1 into the sides -1 and 1, so "lid1" is over the left eye. The lid
        // is larger than the eye, .39 by .47 against .36 by .44, and bulges to z .31, past the
        // pupil at about .28. The hand is added to the lid and therefore moves with it.
        for (int i = 0; i < 2; i++) toy.Part($"lid{i + 1}", "engine", P((i * 2 - 1) * .46f, 1.98f, .14f),
            Egg(.39f, .47f, .17f, 26).Gloss(Blue, .35f)
            .Add(Hand(i * 2 - 1).Size(1.2f)));
        // Both places lie on top of the roof boards: 1.72 + .05 = 1.77 for the wagon and 3.0 + .05
        // = 3.05 for the engine.
        return toy.Part("1", "wagon", P(0, 1.77f, -.1f)).Part("2", "engine",
            P(0, 3.05f, -.1f));
    }

    /// <summary>A glove held over an eye, on an arm from below.</summary>
    static Solid Hand(int side)
    {
        // The side, -1 or 1, affects just the arm, which comes in from the outer edge of the face
        // and ends below the palm.
        var s = Egg(.3f, .3f, .1f, 20).Move(0, -.12f, .2f).Paint(Snow)
            .Add(Limb(P(side * .7f, -.95f, .1f), P(side * .1f, -.34f, .2f), .1f, .09f, 12).Gloss("#6f98ad", .35f));
        // i - 1.5 gives -1.5, -.5, .5 and 1.5, so the fingers spread evenly about the middle. The
        // outer two end at .33 and the inner two at .39.
        for (int i = 0; i < 4; i++) s.Add(Limb(P((i - 1.5f) * .14f, 0, .22f),
            P((i - 1.5f) * .17f, .42f - MathF.Abs(i - 1.5f) * .06f, .2f), .075f, .065f, 10).Paint(Snow));
        return s;
    }

    // ---------------------------------------------------------------- 429: the way home

    /// <summary>
    /// A gate of clouds with the sun coming up behind it, 5 wide and 5 high; "1" to "4" stand on its lintel. Sweet dreams stroll along
    /// the path before it
    /// with their
    /// blankets, "5" to "7".
    /// </summary>
    static Toy Gate()
    {
        // The lintel's top is 3.2 + .1 = 3.3 and the path's top is .5 + .08 = .58; the numbered
        // places below rely on both. The glowing pane stands at z -.3, behind the pillars.
        var s = Box(3.1f, .2f, .7f, .05f).Move(0, 3.2f, 0).Paint(Linen)
            .Add(Limb(P(1.2f, 0, 0), P(1.2f, 3.1f, 0), .2f, .17f, 18).Mirror().Paint(Linen),
            Box(10, .16f, 1, .04f).Move(0, .5f, 1.3f).Felt("#c9c4e6", .5f), Box(2.2f, 3, .06f, .02f).Move(0, 1.55f, -.3f).Glow("#ffdcb0"));
        // Clouds from x -4.9 to 4.96 cover the length of the path. The sine varies their radius
        // between .21 and .35 without chance, so the gate looks the same each time.
        for (int i = 0; i < 18; i++) s.Add(Ball(.28f + .07f * Sin(i * 2.2f), 14).Size(1.2f, .8f, .8f).Move(-4.9f + i * .58f, .36f, 1.5f)
            .Felt(i % 3 == 0 ? Pastel : Snow, .3f));
        // Five clouds climb a pillar from .3 to 2.78, swaying by .12 around x 1.22, and Mirror
        // gives the other pillar the same.
        for (int i = 0; i < 5; i++) s.Add(Ball(.26f, 14).Move(1.22f + .12f * Sin(i * 2), .3f + i * .62f, .04f).Mirror()
            .Felt(i % 2 == 0 ? Snow : Pastel, .3f));
        var sun = Disc(.74f, .2f, .08f, 44).Glow("#ffd86a").Add(Eyes(.24f, .13f).Move(0, .24f, .12f), Smile(.22f, .1f, .03f)
            .Move(0, .06f, .12f),
            Egg(.11f, .07f, .03f, 12).Move(.44f, .08f, .11f).Mirror().Paint(Coral));
        // A ray is drawn upright above the sun and then turned about the sun's centre, from -84 to
        // 84 degrees in steps of 21. Even rays are long, so the upright one and both outermost
        // ones are.
        for (int i = 0; i < 9; i++) sun.Add(Limb(P(0, .86f, 0), P(0, i % 2 == 0 ? 1.3f : 1.12f, 0), .07f, .02f, 8).Turn(0, 0,
            (i - 4) * 21).Glow("#ffc24a"));
        var toy = new Toy().Part("gate", "", P(0, 0, 0), s).Part("sun", "gate", P(0, 3.45f, -.2f), sun);
        // From left to right the places are at -1.36, -.92, .92 and 1.36: the first half of i
        // takes the left side, and 0 and 3 take the outer spot. The middle stays free for the sun.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "gate", P((i < 2 ? -1 : 1) * (i % 3 == 0 ? 1.36f : .92f), 3.3f, .1f));
        // "5" to "7" stand at x -4, -2.6 and -1.2, just above the path. The blanket trails to the
        // left of its place, behind someone who walks to the right.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 5}", "gate", P(-4 + i * 1.4f, .6f, 1.3f),
            Limb(P(-.2f, .06f, .1f), P(-.9f, .04f, .1f), .1f, .14f, 10).Felt(i == 1 ? Lilac : Rose, .7f));
        return toy;
    }

    /// <summary>A board like a rogue, 1.5 high, with horns and teeth, which runs to the left with wide steps and a suitcase.</summary>
    static Toy Nightmare()
    {
        // The outline goes once around: left foot, crotch at (0, .3), right foot, up the side to
        // one horn, over the head to the other and down again. A point out of turn would make the
        // edges cross.
        Vector2[] shape = [new(-.46f, .04f), new(-.3f, 0), new(0, .3f), new(.36f, .16f), new(.44f, .26f), new(.2f, .46f), new(.3f, .5f), new(.28f, .98f), new(.17f, 1.06f), new(.2f, 1.3f),
            new(.3f, 1.54f), new(.1f, 1.42f), new(-.1f, 1.42f),
            new(-.3f, 1.54f), new(-.2f, 1.3f), new(-.17f, 1.06f), new(-.28f, .98f), new(-.3f, .5f), new(-.2f, .42f)];
        var s = Cut(shape, .09f, .02f, .03f).Paint("#b46fd6")
            .Add(Limb(P(.24f, .92f, 0), P(.56f, .74f, .02f), .06f, .05f, 8).Add(Limb(P(-.24f, .92f, 0),
                P(-.58f, 1.02f, .02f), .06f, .05f, 8)).Paint("#b46fd6"),
            Box(.4f, .28f, .1f, .03f).Move(.62f, .5f, .02f).Gloss("#e07a4a", .4f), Ringlet(.08f, .022f, 16, 6)
                .Move(.62f, .67f, .02f).Paint(Ink),
            Box(.41f, .04f, .11f, .01f).Move(.62f, .52f, .02f).Paint(Cream))
            .Add(Egg(.06f, .045f, .03f, 12).Turn(0, 0, -20).Move(.08f, 1.26f, .05f).Mirror().Glow("#ffd34a"),
            Cut([new(-.12f, 1.12f), new(.12f, 1.12f), new(.08f, 1.03f), new(.04f, 1.1f), new(0, 1.03f),
            new(-.04f, 1.1f), new(-.08f, 1.03f)],
                .04f, .005f).Move(0, 0, .05f).Paint(Snow));
        // how fast it is
        for (int i = 0; i < 4; i++) s.Add(Limb(P(.62f + i % 2 * .1f, 1.3f - i * .18f, 0), P(1.25f + i % 2 * .25f, 1.3f - i * .18f, 0),
            .025f, .006f, 6).Paint(Snow));
        // Three puffs of dust on the right, behind the runner, which shrink from .13 to .08 with
        // distance.
        for (int i = 0; i < 3; i++) s.Add(Ball(.13f - i * .025f, 12).Move(.6f + i * .26f, .1f + i % 2 * .06f, 0).Felt(Snow, .5f));
        return s.Add(Ringlet(.14f, .018f, 24, 6).Move(0, .74f, .05f).Paint(Pastel), Ball(.045f, 10).Move(0, .74f, .05f).Paint(Pastel));
    }

    /// <summary>A board like a rogue, 1.5 high: a lamb in a nightcap, which strolls to the right with its suitcase and its pillow.</summary>
    static Toy SweetDream()
    {
        // The legs are added to one another before Paint, so one call colours both.
        var s = Limb(P(-.05f, .44f, 0), P(-.24f, .1f, 0), .075f, .06f, 10).Add(Limb(P(.05f, .44f, 0), P(.2f, .08f, 0),
            .075f, .06f, 10)).Paint("#8a7f9a")
            .Add(Egg(.15f, .07f, .1f, 14).Turn(0, 0, -24).Move(-.2f, .08f, .02f).Mirror().Felt(Rose, .6f));
        // Nine discs, 40 degrees apart on an ellipse of .17 by .2 around the chest, make the
        // woolly edge; the disc added next fills the hole in their middle.
        for (int i = 0; i < 9; i++) s.Add(Disc(.14f, .09f, .03f, 18).Move(.17f * Sin(i * Tau / 9), .7f + .2f * Cos(i * Tau / 9),
            0).Paint(Snow));
        // The face is centred at x .1 while the head is at .06, so the lamb looks to the right,
        // the way it walks. Its features lie at z .085, in front of the head's surface at .06.
        return s.Add(Disc(.2f, .1f, .02f, 20).Move(0, .7f, 0).Paint(Snow), Disc(.2f, .12f, .04f, 24).Move(.06f, 1.16f, .01f).Paint(Pastel),
            DreamWorks.Shut(.085f, .05f).Move(.1f, 1.19f, .085f), Smile(.075f, .045f, .016f).Move(.1f, 1.08f, .085f),
            Egg(.04f, .025f, .02f, 10).Move(.22f, 1.12f, .07f).Paint(Coral),
                Egg(.1f, .05f, .03f, 12).Turn(0, 0, 40).Move(-.16f, 1.14f, .03f).Paint(Snow),
            Cut([new(-.17f, 1.26f), new(.25f, 1.3f), new(.14f, 1.5f), new(-.1f, 1.56f), new(-.42f, 1.3f),
                new(-.14f, 1.42f)], .1f, .02f, .03f).Paint(Sky),
            Ball(.06f, 12).Move(-.43f, 1.28f, .02f).Paint(Snow),
            // a suitcase in front of it, and a pillow below the other arm
            Limb(P(.16f, .84f, .04f), P(.4f, .62f, .04f), .055f, .05f, 8).Paint(Snow),
                Box(.36f, .26f, .1f, .03f).Move(.42f, .4f, .04f).Gloss("#5f9fd8", .4f),
            Box(.37f, .04f, .11f, .01f).Move(.42f, .42f, .04f).Paint(Cream), Ringlet(.07f, .02f, 16, 6).Move(.42f, .56f, .04f).Paint(Ink),
            Box(.34f, .24f, .14f, .07f).Turn(0, 0, 14).Move(-.3f, .72f, .06f).Felt(Rose, .5f),
            Ringlet(.13f, .022f, 24, 6).Move(.02f, .72f, .07f).Paint(Rose), Ball(.045f, 10).Move(.02f, .72f, .07f).Paint(Rose));
    }
}
