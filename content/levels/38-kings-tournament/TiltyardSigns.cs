/*
 * Builds five signs, each of two flat pictures handed together to Held or HeldByHare, that teach a
 * rule of the tiltyard by contrast. Models calls a drawing method once for each value of its flag,
 * or of the aim in Pair, and then lays marks such as Tick and Sight over the result. Some marks
 * repeat coordinates from inside the drawing methods, so a picture and its marks have to be
 * changed together.
 */
using static Models.Placards;

namespace Models;

/// <summary>When the mills stand, who turns whom how far, who holds his breath, and how one shell takes two.</summary>
public sealed class TiltyardSigns : Chapter
{
    /// <summary>
    /// The number given to Not equals the one beside its picture, so the two change together.
    /// Neither rider is ruled out: they are only compared, and an ink line at .69, just past half
    /// of 1.35, parts them.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("tiltyard-mill", Kind.Thing, () => Held(1, (Sails(isTurning: true).Not(1.1f), 1.1f), (Sails(isTurning: false).Now(0, .04f, 1.25f, 1.1f), 1.1f))) { Finest = .56f },
        new("tiltyard-riders", Kind.Thing, () => HeldByHare(1, (Rider(isTall: false).Add(Line(.016f, Ink, (.69f, -.42f), (.69f, .42f))), 1.35f), (Rider(isTall: true), 1.35f))) { Finest = .56f },
        new("tiltyard-guard", Kind.Thing, () => Held(1, (Pair(-.24f).Not(1.2f), 1.2f), (Pair(0).Put(Tick(), .44f, .34f, .55f), 1.2f))) { Finest = .56f },
        new("tiltyard-fly", Kind.Thing, () => HeldByHare(1, (Courtier(hasFly: false).Not(1.15f), 1.15f), (Courtier(hasFly: true).Put(Sight(RedPen), .3f, -.26f, .8f).Put(Tick(), .42f, .34f, .55f), 1.15f))) { Finest = .56f },
        new("tiltyard-tub", Kind.Thing, () => HeldByHare(1, (Tub(isEmptied: false).Not(1.1f), 1.1f), (Tub(isEmptied: true).Put(Sight(RedPen), .06f, .26f, .85f).Put(Tick(), .42f, -.24f, .55f), 1.1f))) { Finest = .56f },
    ];

    /// <summary>Sails with their plates, which turn or have stopped.</summary>
    static Solid Sails(bool isTurning)
    {
        var s = Cut([new(-.14f, -.48f), new(.14f, -.48f), new(.08f, .04f), new(-.08f, .04f)], .05f, .01f).Paint("#d8b98c");
        for (int i = 0; i < 4; i++)
        {
            // The offset shows the state: .2, about 11 degrees off an upright cross, looks caught
            // in mid-turn, while 45 degrees gives a settled X.
            float a = i * MathF.PI / 2 + (isTurning ? .2f : MathF.PI / 4);
            s.Add(Line(.03f, "#c8553f", (0, .04f), (.36f * MathF.Cos(a), .04f + .36f * MathF.Sin(a)))).Put(Plate(), .36f * MathF.Cos(a), .04f + .36f * MathF.Sin(a), .28f);
            // Five points run from .32 to .96 radians ahead of the arm, on the circle of its
            // plate. The next arm is 1.57 on, so the four strokes stay apart.
            if (isTurning) s.Add(Line(.03f, Ink, [.. Enumerable.Range(2, 5).Select(k => a + k * .16f).Select(static b => (.36f * MathF.Cos(b), .04f + .36f * MathF.Sin(b)))]));
        }
        return s;
    }

    /// <summary>The small one turns the straw knight a quarter, the tall one half round.</summary>
    static Solid Rider(bool isTall)
    {
        const float x = .21f, far = .34f;
        // Both turns begin at the top and go clockwise, so they end at 90 degrees less the turn:
        // 0, at the right, for the small one and -90, at the bottom, for the tall one.
        float turns = isTall ? MathF.PI : MathF.PI / 2, end = MathF.PI / 2 - turns;
        // The centre comes first, then 13 points on the rim from the end back up to the top, which
        // gives the outline of a slice of cake.
        Vector2[] slice = [default, .. Enumerable.Range(0, 13).Select(i => end + i * turns / 12).Select(static a => new Vector2(.26f * MathF.Cos(a), .26f * MathF.Sin(a)))];
        // The shaft follows the same angles at .34, outside the disc. The head is drawn pointing
        // up, so end - 180 lays it along the clockwise path: -180 points down for the small one,
        // -270 points left for the tall one.
        return Disc(.27f, .05f, .006f, 36).Move(x, 0, 0).Paint("#e6c98a").Add(Cut(slice, .08f, .004f).Move(x, 0, 0).Paint("#2f6fd0"),
            Line(.045f, "#2f6fd0", [.. Enumerable.Range(0, 13).Select(i => MathF.PI / 2 - i * turns / 12).Select(static a => (x + far * MathF.Cos(a), far * MathF.Sin(a)))]),
            Cut([new(-.11f, 0), new(.11f, 0), new(0, .17f)], .1f, .006f).Turn(0, 0, end / Angles.Degree - 180).Move(x + far * MathF.Cos(end), far * MathF.Sin(end), .03f).Paint("#2f6fd0"))
            .Put(Robot(), -.42f, isTall ? -.12f : -.3f, isTall ? 1.7f : .7f);
    }

    /// <summary>Two of the guard, side by side, and where one aims at them.</summary>
    static Solid Pair(float aim) => Guard().Size(.8f, .8f, 1).Move(.24f, -.08f, 0).Add(Guard().Size(.8f, .8f, 1).Move(-.24f, -.08f, 0)).Put(Sight(RedPen), aim, 0, .8f);

    /// <summary>
    /// Pair and Tub both draw him, so a change to his helmet shows on two signs.
    /// </summary>
    static Solid Guard() => Somebody("#7a3f8c").Add(Cut([new(-.2f, .1f), new(.2f, .1f), new(.19f, .22f), new(.11f, .32f), new(-.11f, .32f), new(-.19f, .22f)], .12f, .01f).Paint("#8d99a8"),
        Egg(.05f, .1f, .05f, 12).Move(0, .4f, 0).Paint(RedPen));

    /// <summary>Somebody with a long nose, and a plate that hangs from him: it swings until a fly sits down.</summary>
    static Solid Courtier(bool hasFly)
    {
        // String and plate share this x and so stay joined: .3 at rest, .42 swung out. The sign
        // aims its sight at .3, -.26, which has to follow if the resting plate moves.
        float x = hasFly ? .3f : .42f;
        var s = Disc(.2f, .06f, .01f, 30).Move(-.24f, .04f, 0).Paint("#e8bf98").Add(Line(.06f, "#e0906c", (-.16f, .02f), (.16f, .06f)),
            Disc(.055f, .09f, .004f, 16).Move(-.2f, .12f, .01f).Paint(Snow), Disc(.03f, .11f, .004f, 12).Move(-.18f, .12f, .02f).Paint(Ink),
            Cut([new(-.44f, .2f), new(-.04f, .2f), new(-.02f, .4f), new(-.14f, .28f), new(-.24f, .42f), new(-.34f, .28f), new(-.46f, .4f)], .08f, .004f).Paint(Sun),
            Line(.016f, Ink, (.14f, .04f), (x, -.1f))).Put(Plate(), x, -.26f, .5f);
        if (!hasFly) return s.Add(Line(.025f, Ink, (.02f, -.36f), (.08f, -.26f), (.09f, -.14f)), Line(.025f, Ink, (.14f, -.42f), (.19f, -.3f), (.19f, -.2f)));
        return s.Add(Egg(.1f, .065f, .05f, 18).Move(.18f, .15f, .05f).Paint("#1f5f3a"), Egg(.05f, .11f, .03f, 14).Turn(0, 0, 30).Move(.13f, .28f, .05f)
            .Add(Egg(.05f, .11f, .03f, 14).Turn(0, 0, -25).Move(.25f, .28f, .05f)).Paint("#9fd0e8"));
    }

    /// <summary>A full tub above a knight's helmet, or all that was in it in the air.</summary>
    static Solid Tub(bool isEmptied)
    {
        var tub = Cut([new(-.19f, -.17f), new(.19f, -.17f), new(.25f, .17f), new(-.25f, .17f)], .06f, .01f).Paint("#a5703c")
            .Add(Box(.42f, .035f, .09f, .004f).Move(0, -.08f, 0).Add(Box(.46f, .035f, .09f, .004f).Move(0, .08f, 0)).Paint("#6f7a88"));
        var s = new Solid().Put(Guard(), -.12f, -.22f, .5f);
        if (!isEmptied) return s.Put(tub, -.12f, .24f);
        // At 128 degrees the tub is tipped past its side. The first plate flies at .06, .26, just
        // where the sign puts its sight.
        return s.Put(tub.Turn(0, 0, 128), -.36f, .1f, .8f).Put(Plate(), .06f, .26f, .34f).Put(Balloon(), -.2f, .32f, .38f).Put(Plate("#7a55b8"), .3f, .12f, .34f);
    }
}
