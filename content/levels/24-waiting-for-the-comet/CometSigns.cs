/*
 * Builds three boards, each from a pair of contrasting pictures. The list hands every pair to
 * HeldChoice inside a lambda, so no shape is made until that lambda is called. The picture methods
 * share no state: each starts a Solid of its own, adds parts to it in place and returns it.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards that say before a level when to shoot, or whom to believe.</summary>
public sealed class CometSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("spyglass-sign", Kind.Thing, static () => HeldChoice(Spyglass(isTipped: false), Spyglass(isTipped: true))) { Finest = .56f },
        new("awake-sign", Kind.Thing, static () => HeldChoice(Sleeper(isAwake: false), Sleeper(isAwake: true), 1.25f)) { Finest = .56f },
        new("believe-sign", Kind.Thing, static () => HeldChoice(Crowd(), Bushbaby())) { Finest = .56f },
    ];

    /// <summary>Somebody beside a telescope, or at it: then its other end lifts a plate out of the snow.</summary>
    static Solid Spyglass(bool isTipped)
    {
        var s = Cut([new(0, -.48f), new(.66f, -.48f), new(.66f, -.14f), new(0, -.14f)], .12f, .01f, .05f).Paint("#6fa6dc")
            .Add(Disc(.19f, .06f, .01f, 26).Move(-.46f, -.26f, 0).Paint("#b9774a"), Egg(.07f, .15f, .03f, 14).Move(-.56f, -.04f, 0).Paint("#b9774a"),
            Disc(.03f, .1f, .004f, 10).Move(isTipped ? -.38f : -.54f, -.22f, 0).Paint(Ink));
        // Tipped, the tube's near end drops to -.2, beside the eye that has moved to -.38; level,
        // the plate is shrunk and sits at the snow's top edge.
        return isTipped ? s.Add(Line(.08f, "#d8982c", (-.26f, -.2f), (.26f, .16f))).Put(Plate(), .42f, .2f, .72f)
            : s.Add(Line(.08f, "#d8982c", (-.12f, -.02f), (.42f, -.02f)), Plate().Size(.6f, .6f, .6f).Move(.4f, -.16f, -.02f));
    }

    static Solid Sleeper(bool isAwake)
    {
        var s = Disc(.33f, .05f, .01f, 36).Paint(isAwake ? RedPen : "#7f8aa6").Add(Disc(.26f, .07f, .01f, 32).Paint(Cream)).Move(.14f, -.12f, 0);
        // The face has already been moved, so the eyes are placed around its new centre: .14 less
        // and plus .11.
        foreach (float x in new[] { .03f, .25f })
            s.Add(isAwake ? Egg(.06f, .08f, .03f, 14).Move(x, -.08f, .05f).Paint(Ink) : Line(.028f, Ink, (x - .07f, -.08f), (x, -.12f), (x + .07f, -.08f)));
        return isAwake ? s.Add(Line(.028f, Ink, (.06f, -.23f), (.14f, -.27f), (.22f, -.23f))) : s.Put(Snore(), .45f, .3f, .85f);
    }

    /// <summary>All look the same way.</summary>
    static Solid Crowd()
    {
        // The negative width mirrors the arrow, to agree with pupils set at x - .1.
        var s = Arrow().Size(-1.1f, 1.1f, 1).Move(.26f, .26f, 0);
        foreach (float x in new[] { -.42f, 0, .42f }) s.Add(Disc(.18f, .05f, .01f, 26).Move(x, -.26f, 0).Paint("#e8bf98"),
            Cut([new(-.22f, 0), new(.22f, 0), new(.13f, .14f), new(-.13f, .14f)], .09f, .01f).Move(x, -.18f, 0).Paint("#27407c"),
            Disc(.032f, .1f, .004f, 10).Move(x - .1f, -.26f, 0).Paint(Ink));
        return s;
    }

    /// <summary>She alone looks to the other side.</summary>
    static Solid Bushbaby()
    {
        var s = Egg(.3f, .25f, .03f, 26).Add(Egg(.13f, .19f, .02f, 18).Turn(0, 0, -24).Move(.25f, .24f, 0).Mirror()).Paint("#8a5fb0");
        // The shift of .05 is not multiplied by x, so both pupils go right; .05 + .065 stays just
        // inside the eye's .125.
        foreach (int x in new[] { -1, 1 }) s.Add(Disc(.125f, .1f, .01f, 26).Move(x * .13f, .03f, 0).Paint("#ffd23a"),
            Disc(.065f, .13f, .01f, 18).Move(x * .13f + .05f, .03f, 0).Paint(Ink));
        // Moved before the arrow is put on, so the arrow's place is unaffected.
        return s.Move(-.06f, -.18f, 0).Put(Arrow(RedPen), .45f, -.16f, .75f);
    }
}
