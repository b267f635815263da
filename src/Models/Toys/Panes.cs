/*
 * Builds a pane of glass, whole or as loose shards, and its wooden frame as a separate model; they
 * share their sizes and Middle, so they fit together at one origin.
 */
namespace Models;

/// <summary>A pane of glass in a frame with feet: shots go on behind it.</summary>
static class Panes
{
    public static IEnumerable<Model> All =>
    [
        new("pane", Kind.Thing, () => Glass()),
        new("pane.pieces", Kind.Thing, Pieces),
        new("pane-frame", Kind.Thing, () => Frame()),
    ];

    const float Width = .8f, Height = 1, Middle = .66f, Thickness = .014f;

    public static Solid Frame()
    {
        // The post's inner edge falls at .43 - .035 = .395, just inside the pane's edge at .4, so
        // no gap shows.
        var post = Box(.07f, Height + .2f, .07f, .015f).Move(Width / 2 + .03f, Middle, 0)
            .Add(Box(.09f, .05f, .42f, .015f).Move(Width / 2 + .03f, .025f, 0)).Mirror();
        var rail = Box(Width, .06f, .055f, .012f);
        return post.Add(rail.Copy().Move(0, Middle - Height / 2, 0), rail.Move(0, Middle + Height / 2, 0)).Wood(Oak);
    }

    /// <summary>
    /// The star is .006 thicker than the glass and so isn't buried in it.
    /// </summary>
    public static Solid Glass() =>
        Clear(Box(Width, Height, Thickness, .003f)).Add(Star(.13f, Thickness + .006f).Paint(Coral)).Move(0, Middle, 0);

    public static Toy Pieces() =>
        Drinks.Pieces(Shards.OfBoard(Width, Height, Thickness).Select(static s => Clear(s).Move(0, Middle, 0)));

    static Solid Clear(Solid s) => s.Paint("#a9dfe8", Surface.Glass, .1f).Tinted();
}
