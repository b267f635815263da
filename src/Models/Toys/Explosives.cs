/*
 * Builds a drum and a toy bomb, whole and in pieces, and beside them a warning board, a mattress
 * and puffs of smoke or fire. The broken twins reuse the wall, the ball's measures and parts such
 * as the clock, so that they appear where the whole one stood; Drinks gives each piece its joint.
 * Drum and bomb share the leaning stripes. Flat signs are made of layers, each thicker than the
 * one before, so that the later layer shows.
 */
namespace Models;

/// <summary>What goes off. All of it says so from afar: a yellow band with ink in it, and a flame or a fuse.</summary>
static class Explosives
{
    public static IEnumerable<Model> All =>
    [
        new("oil-drum", Kind.Thing, () => Drum()),
        new("oil-drum.pieces", Kind.Thing, DrumPieces),
        new("drum-ban", Kind.Thing, () => Ban()),
        new("time-bomb", Kind.Thing, () => Bomb()),
        new("time-bomb.pieces", Kind.Thing, BombPieces),
        new("mattress", Kind.Thing, () => Mattress()),
        new("puff-smoke", Kind.Hanging, () => Puff(false)),
        new("puff-fire", Kind.Hanging, () => Puff(true)),
    ];

    const string Fire = "#d8402c", Deep = "#a32a1f";

    // ---------------------------------------------------------------- the red drum

    const float Height = .94f, Lower = .32f;
    /// <summary>
    /// Radius and height up the side, with two ribs that stand out by .02. Drum closes it with a
    /// foot and a top edge; DrumPieces breaks only this part.
    /// </summary>
    static readonly (float, float)[] wall =
    [
        (.335f, .02f), (.335f, .27f), (.355f, .295f), (.335f, .32f), (.335f, .62f), (.355f, .645f), (.335f, .67f), (.335f, .92f),
    ];

    /// <summary>
    /// Lower is a radius here, not a height. The profile ends at that radius without reaching the
    /// axis, and the lid of the same radius closes the hole. The stripes reach from .375 to .575
    /// and so fit on the straight wall between the ribs.
    /// </summary>
    public static Solid Drum()
    {
        (float, float)[] bottom = [(0, .035f), (Lower, .035f), (.325f, 0), (.348f, 0)],
            top = [(.348f, Height), (.325f, Height), (Lower, .91f)];
        var bung = Lathe(12, .006f, (.05f, .91f), (.05f, .945f), (0, .945f)).Metal(Brass);
        return Lathe(24, .006f, [.. bottom, .. wall, .. top]).Paint(Fire, roughness: .28f)
            .Add(Lid(Lower, .02f).Move(0, .915f, 0).Paint(Deep), bung.Move(.17f, 0, .1f), Stripes(.335f, .475f, .2f),
                Sign(.24f).Move(0, .47f, 0).Wrap(.344f));
    }

    public static Toy DrumPieces()
    {
        // The inner face is drawn in by 7% sideways only, so heights stay as they are and .335
        // becomes about .31.
        var toy = Drinks.Pieces(Shards.Of(wall, 5, [0, .5f, 1], static p => p * P(.93f, 1, .93f), .5f,
            Shards.Like(Drum()), static s => s.Paint(Ink, roughness: .6f)));
        return Drinks.Piece(toy, Lid(.33f, .04f).Move(0, .93f, 0).Paint(Deep));
    }

    /// <summary>What a drum shows to whoever must not hit it: a board wider than itself, on which a popgun is struck out.</summary>
    public static Solid Ban()
    {
        const string red = "#e0201c";
        // Ink, white, red ring, white again: each layer is smaller than the last and thicker, up
        // to the popgun at .08 and the bar at .1. The bar's half length of .31 lies between the
        // ring's radii, .285 and .365, so its ends vanish in the red.
        var ban = Box(.82f, .78f, .03f, .012f).Paint(Ink).Add(Box(.78f, .74f, .05f, .012f).Paint(Snow),
            Disc(.365f, .06f, .004f, 36).Paint(red), Disc(.285f, .07f, .004f, 36).Paint(Snow));
        Vector2[] popgun = [new(-.21f, .12f), new(.23f, .12f), new(.23f, .02f), new(-.02f, .02f), new(-.07f, -.18f), new(-.21f, -.18f),
            new(-.16f, .02f), new(-.21f, .03f)];
        return ban.Add(Cut(popgun, .08f, .002f).Paint(Ink), Box(.62f, .08f, .1f, .004f).Turn(0, 0, -45).Paint(red)).Move(0, .33f, .4f);
    }

    /// <summary>A band of yellow and ink that leans, all around.</summary>
    static Solid Stripes(float radius, float middle, float height)
    {
        const int count = 14;
        // The pitch is the circumference shared by fourteen, about .15 on the drum, so the pattern
        // closes without a seam at this radius.
        float wide = MathF.Tau * radius / count, low = middle - height / 2, high = middle + height / 2;
        var band = Lathe(24, 0, (radius - .01f, low), (radius + .005f, low), (radius + .005f, high),
            (radius - .01f, high), (radius - .01f, low)).Paint(Sun);
        // A stripe is half a pitch wide, which leaves as much yellow as ink. It leans by a whole
        // pitch from bottom to top, so its upper end is above the foot of the next one.
        Vector2 half = new(wide / 4, 0), lean = new(wide / 2, height / 2);
        var stripe = Cut([-lean - half, -lean + half, lean + half, lean - half], .008f, 0).Refine(.1f);
        // The stripe is shifted while still flat and bent afterwards, so that the shift becomes a
        // way around the band. It is refined beforehand, since a flat face needs corners in
        // between to follow a curve.
        for (int i = 0; i < count; i++) band.Add(stripe.Copy().Move(i * wide, middle, 0).Wrap(radius + .004f).Paint(Ink));
        return band;
    }

    static readonly Vector2[] flame =
    [
        new(0, -.115f), new(.058f, -.1f), new(.088f, -.05f), new(.082f, .005f), new(.05f, .05f), new(.048f, .01f), new(.022f, .045f),
        new(.02f, .085f), new(-.012f, .135f), new(-.022f, .075f), new(-.062f, .03f), new(-.086f, -.03f), new(-.06f, -.1f),
    ];

    /// <summary>A flame on a yellow board that stands on its corner.</summary>
    static Solid Sign(float half)
    {
        // The corners lie on the axes, r from the middle, which stands the square on its tip. It
        // is refined because Drum wraps the sign around its wall.
        static Solid Board(float r, float thick) => Cut([new(0, -r), new(r, 0), new(0, r), new(-r, 0)], thick, .004f, .03f).Refine(.1f);
        return Board(half, .014f).Paint(Ink).Add(
            Board(half * .86f, .022f).Paint(Sun),
            Cut(flame, .032f, .002f).Refine(.08f).Paint(Ink),
            Cut(flame, .036f, .002f).Size(.42f, .42f, 1).Move(0, -.055f, 0).Paint(Fire));
    }

    // ---------------------------------------------------------------- the toy bomb

    const float Round = .34f, Middle = .37f;

    /// <summary>A round bomb with a fuse and a clock. The clock's numbers are written on it later.</summary>
    public static Solid Bomb() => Ball(Round, 30).Move(0, Middle, 0).Gloss(Navy, .12f).Add(Band(.16f, .25f, 0, .12f).Metal(Brass),
        Stripes(.258f, .6f, .07f), Fuse(), Clock());

    public static Toy BombPieces()
    {
        // Nine points on a half circle, as radius and height: from (0, .03) at the bottom through
        // (.34, .37) at i = 4 to (0, .71) at the top. It is the outline of the ball in Bomb.
        var shell = Enumerable.Range(0, 9).Select(static i => i * MathF.PI / 8)
            .Select(static a => (Round * MathF.Sin(a), Middle - Round * MathF.Cos(a)));
        // The cuts run from .02 to .98, not from 0 to 1, which keeps them off the two poles, where
        // the radius is zero.
        var toy = Drinks.Pieces(Shards.Of([.. shell], 5, [.02f, .5f, .98f], static p => Vector3.Lerp(p, P(0, Middle, 0), .1f), .6f,
            static s => s.Gloss(Navy, .12f), static s => s.Paint(Steel)));
        Drinks.Piece(toy, Clock());
        (float, float)[] neck = [(0, .68f), (.12f, .68f), (.12f, .77f), (.02f, .77f), (.02f, .96f), (0, .96f)];
        // Neck, a straight stub of fuse and the stripes form one solid, so they fly off together.
        return Drinks.Piece(toy, Lathe(16, .006f, neck).Metal(Brass).Add(Stripes(.258f, .6f, .07f)));
    }

    static Solid Fuse() => Band(.1f, .125f, .68f, .76f).Metal(Brass).Add(Lid(.1f, .03f).Move(0, .76f, 0).Paint(Ink),
        Tube(.018f, .018f, 8, 1, P(0, .74f, 0), P(.02f, .88f, 0), P(.12f, .96f, 0), P(.2f, .9f, 0)).Felt(Cream),
        Ball(.03f, 10).Move(.2f, .9f, 0).Glow("#ff9a3c"));

    static Solid Clock() => Box(.5f, .27f, .1f, .03f).Move(0, .4f, .33f).Paint(Sun)
        .Add(Box(.42f, .19f, .03f, .012f).Move(0, .4f, .38f).Gloss(Ink, .2f), Ball(.035f, 10).Move(.2f, .55f, .33f).Metal(Brass).Mirror());

    /// <summary>A striped mattress on end, with a strap around it. What goes off before it does no harm behind it.</summary>
    static Solid Mattress()
    {
        const int stripes = 7;
        const float wide = .15f, tall = 1.24f, thick = .24f;
        var s = new Solid();
        for (int i = 0; i < stripes; i++)
        {
            // Counts from the middle stripe, so that the mattress is centred: i = 0 gives -.45, 3
            // gives 0 and 6 gives .45.
            float x = (i - (stripes - 1) / 2f) * wide;
            // The extra .012 makes neighbours overlap, so that no slit opens between their rounded
            // edges.
            s.Add(Box(wide + .012f, tall, thick, .05f).Move(x, tall / 2, 0).Felt(i % 2 == 0 ? Cream : "#3f78b5"));
            // The test for odd i sits in the loop's condition: only blue stripes get buttons,
            // three each, at a quarter, half and three quarters of the height.
            for (int row = 1; i % 2 == 1 && row < 4; row++) s.Add(Ball(.024f, 8).Move(x, tall * row / 4, thick / 2).Felt(Sun));
        }
        return s.Add(Box(stripes * wide + .06f, .08f, thick + .04f, .02f).Move(0, tall * .62f, 0).Felt("#b5452e"),
            Box(.15f, .13f, .03f, .01f).Move(.2f, tall * .62f, thick / 2 + .025f).Metal(Brass));
    }

    // ---------------------------------------------------------------- what is seen of it then

    static readonly (Vector3 At, float Radius)[] lumps =
    [
        (P(.26f, .1f, .1f), .25f), (P(-.24f, .16f, .06f), .24f), (P(.04f, .28f, -.05f), .24f), (P(.02f, -.2f, .2f), .25f),
        (P(-.08f, -.02f, -.28f), .26f),
    ];

    /// <summary>A puff of smoke, or of fire when it glows: explosions are made of many.</summary>
    public static Solid Puff(bool glows)
    {
        // The lumps have their middles inside this ball, less than .3 from its own, so the puff
        // stays in one piece.
        var s = Ball(.36f, 14);
        foreach (var (at, radius) in lumps) s.Add(Ball(radius, 11).Move(at));
        // White in both cases and tinted, which leaves the colour to whoever places it.
        return (glows ? s.Glow(Snow) : s.Gloss(Snow, .9f)).Tinted();
    }
}
