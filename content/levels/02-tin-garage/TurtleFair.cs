/*
 * Builds one figure, a sea turtle that carries a stall and a carousel. Turtle first gathers what
 * stays still, shell, plates and stall, into the root part, then adds column, carousel, head and
 * flippers as parts that can move by themselves. The local function On gives the depth of the
 * shell at a point, and both the plates and the hole for the head rely on it. Numbered parts mark
 * places: two on the turtle, four on the carousel and one on either flipper, so they follow
 * whichever part carries them.
 */
namespace Models;

/// <summary>Level 14: a sea turtle comes to the harbour, with a fair on its back.</summary>
public sealed class TurtleFair : Chapter
{
    public override IEnumerable<Model> Models => [new("turtle-fair", Kind.Thing, Turtle)];

    /// <summary>
    /// A sea turtle with a stall on its back: "1" is its counter, "2" its roof. Ducks ride on a carousel that rises and sinks, "3" to "6", and "7" and "8" are the ends of its
    /// flippers. It lies on the ground.
    /// </summary>
    static Toy Turtle()
    {
        const string shell = "#4a8a86", plate = "#7dbba6", skin = "#b5cf86", light = "#eaf0cf", trim = "#5fa8a6", dark = "#3c6684";
        const float half = 1.86f, top = 1.62f, deep = .95f;
        // Solves the ellipsoid of the shell for its front depth at x and y. Outside the outline
        // the root would be of a negative number, so Max holds it at 0 and the point falls to z 0
        // instead of NaN. For (-.74, .74) the rest is about .633, and .95 * .796 gives z .756. The
        // shell's Egg uses the same three constants.
        static Vector3 On(float x, float y) => P(x, y, deep * MathF.Sqrt(Math.Max(0, 1 - x * x / (half * half) - y * y / (top * top))));
        // Only the upper half of the egg is kept. The cut lies slightly below 0, inside the rim
        // that runs from -.1 to .2, so its edge is covered.
        var s = Egg(half, top, deep, 48).Keep(static p => p.Y > -.02f).Paint(shell)
            .Add(Lathe(52, .06f, (0, -.1f), (1.7f, -.1f), (2.02f, .04f), (2, .16f), (1.8f, .2f), (0, .2f)).Size(1, 1, .56f).Paint(plate),
            Lathe(40, .04f, (0, -.2f), (1.7f, -.2f), (1.8f, 0), (0, 0)).Size(1, 1, .54f).Paint(light));
        foreach (var (x, y, r) in new[] { (-1.38f, .52f, .26f), (-.84f, .86f, .3f), (-.2f, 1.08f, .27f), (.44f, .96f, .3f),
            (1.02f, .7f, .29f), (1.5f, .4f, .19f), (-.98f, .36f, .17f), (.86f, .3f, .17f), (.2f, 1.36f, .16f), (-.56f, 1.3f, .18f),
            (.84f, 1.24f, .16f) })
        {
            var at = On(x, y);
            // Dividing each coordinate by the square of its half axis gives the gradient of the
            // ellipsoid, which stands at right angles to its surface.
            var normal = Vector3.Normalize(at / P(half * half, top * top, deep * deep));
            // The angles turn the front of the disc along that normal, in degrees. For the plate
            // at (-.2, 1.08) they come to about -4 sideways and -28 of tilt, so it leans back with
            // the shell.
            s.Add(Disc(r, .09f, .03f, 6).Turn(MathF.Atan2(normal.X, normal.Z) * 180 / MathF.PI, -MathF.Asin(normal.Y) * 180 / MathF.PI)
                .Move(at).Paint(plate));
        }

        // A stall on its back.
        const float stall = -.96f, counter = 1.86f, roof = 2.86f;
        // The posts are mirrored before they go to the stall, so they stand .62 to either side of
        // its middle and not of the turtle's. Being 1 high and centred between counter and roof,
        // they just fill the gap from 1.86 to 2.86.
        s.Add(Box(1.24f, .9f, .6f, .03f).Move(stall, counter - .48f, -.1f).Paint(Cream),
            Box(1.42f, .07f, .72f, .02f).Move(stall, counter - .035f, .02f).Wood(Plank),
            Box(.07f, 1, .07f, .015f).Move(.62f, 0, 0).Mirror().Move(stall, (counter + roof) / 2, -.2f).Wood(Oak),
            Box(1.24f, .96f, .04f, .01f).Move(stall, (counter + roof) / 2, -.26f).Paint(dark),
            Box(1.42f, .07f, .62f, .02f).Move(stall, roof - .035f, -.04f).Wood(Plank),
            Cut([new(-.66f, 0), new(.66f, 0), new(.66f, .72f), new(.4f, .9f), new(0, .98f),
            new(-.4f, .9f), new(-.66f, .72f)], .05f, .015f, .06f).Move(stall, roof, -.3f).Paint(dark));
        for (int i = 0; i < 7; i++)
            s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(.1f, -.12f), new(0, -.19f), new(-.1f, -.12f)], .03f, .008f, .03f)
                .Move(stall + (i - 3) * .2f, roof, .29f).Felt(i % 2 == 0 ? trim : Cream),
                Box(.15f, .36f, .03f, .01f).Move(stall + (i - 3) * .176f, counter - .27f, .21f).Paint(i % 2 == 0 ? trim : Cream));
        var toy = new Toy().Part("turtle", "", P(0, 0, 0), s).Part("1", "turtle", P(stall, counter, .06f))
            .Part("2", "turtle", P(stall, roof, -.02f));

        // A carousel on a column that grows.
        const float ride = .78f;
        // The column is 1 high from its own foot, so its top meets the carousel at 1.2 + 1 = 2.2.
        // Both hang from the turtle and neither from the other: whatever lifts the carousel must
        // stretch the column as well.
        toy.Part("column", "turtle", P(ride, 1.2f, 0), Lathe(24, 0, (0, 0), (.16f, 0), (.16f, 1), (0, 1)).Metal(Brass));
        List<Vector2> back = [new(-1, 0), new(1, 0)];
        // Continues the outline from right to left over the top, so that it closes without
        // crossing itself. The first sine makes the arch, from .5 at the ends to .8 in the middle,
        // and the absolute sine lays six scallops of .05 on it.
        for (int i = 0; i <= 24; i++) back.Add(new(1 - i / 12f, .5f + .3f * MathF.Sin(i * MathF.PI / 24) + .05f
            * MathF.Abs(MathF.Sin(i * MathF.PI / 4))));
        var floor = Lathe(40, .03f, (0, -.2f), (.4f, -.2f), (.98f, -.12f), (1.04f, -.06f), (1.04f, 0), (0, 0)).Size(1, 1, .42f).Wood(Plank)
            .Add(Cut(back, .05f, .015f).Move(0, 0, -.26f).Paint(dark));
        // Fifteen lamps cover the front half of the rim only. Their depth of .44 matches the
        // floor, flattened to 1.04 * .42.
        for (int i = 0; i < 15; i++) floor.Add(Ball(.04f, 10).Move(1.04f * MathF.Cos(i * MathF.PI / 14), -.06f,
            .44f * MathF.Sin(i * MathF.PI / 14)).Glow(Lamp));
        toy.Part("carousel", "turtle", P(ride, 2.2f, 0), floor);
        // Alternating depths stagger the four ducks, at x -.705, -.235, .235 and .705.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 3}", "carousel", P((i - 1.5f) * .47f, .01f, i % 2 == 0 ? .16f : -.04f));

        // Its head looks out of a hole in the shell, and draws back until only its eyes shine there.
        const float hx = -.74f, hy = .74f;
        var hole = On(hx, hy);
        // This belongs to the fixed body, eyes included, so it remains when the head draws back.
        // The ring needs a turn of 90 degrees first, to face forwards. The tilt of -22 and -24 is
        // constant: moving hx or hy shifts the hole but does not turn it.
        toy.On("turtle", Egg(.46f, .4f, .12f, 30).Turn(-22, -24).Move(hole).Paint("#23434c"), Lathe(32, .03f, (.44f, -.04f), (.52f, -.04f),
            (.52f, .05f), (.44f, .05f), (.44f, -.04f)).Size(1, 1, .88f).Turn(0, 90).Turn(-22,
            -24).Move(hole + P(-.02f, .03f, .03f)).Paint(plate),
            Egg(.05f, .07f, .03f, 14).Move(.11f, 0, 0).Mirror().Move(hole + P(-.05f, .05f, .13f)).Paint(Snow),
            Ball(.03f, 10).Move(.1f, -.01f, .025f).Mirror().Move(hole + P(-.05f, .05f, .13f)).Paint(Ink));
        var head = Egg(.54f, .45f, .44f, 36).Paint(skin).Add(Egg(.4f, .2f, .3f, 26).Move(0, -.2f, .15f).Paint(light),
            Eyes(.24f, .14f).Move(0, .12f, .37f), Smile(.27f, .11f, .026f).Move(0, -.12f, .46f),
            Egg(.095f, .06f, .03f, 14).Move(.39f, -.1f, .32f).Mirror().Paint(Cheek),
            Ball(.02f, 8).Move(.05f, .02f, .445f).Mirror().Paint(dark),
            Tube(.24f, .28f, 18, 1, P(0, -.08f, -.2f), P(.02f, -.08f, -.8f)).Paint(skin));
        foreach (var (x, y, r) in new[] { (-.1f, .36f, .07f), (.12f, .39f, .05f), (.02f, .29f, .04f) }) head.Add(Ball(r, 12)
            .Size(1, .6f, .6f).Move(x, y, .25f).Paint("#93b568"));
        // At z 1.3 the head is well before the hole at .756, but its neck runs back to about z .5
        // and so closes the gap.
        toy.Part("head", "turtle", P(hx - .06f, hy, 1.3f), head);

        foreach (int x in new[] { -1, 1 })           // flippers that wave
        {
            var tip = P(x * .56f, .98f, .12f);
            // The sign of x shapes each side directly, since the two flippers must be separate
            // parts to move alone. Place "7" or "8" stands .18 above the tip and goes with it.
            var flipper = Tube(.27f, .11f, 18, 1, Growth.Curve(5, P(-x * .2f, -.06f, -.1f), P(x * .24f, .04f, .06f),
                P(x * .54f, .42f, .1f), tip)).Size(1, 1, .62f).Paint(skin);
            foreach (var (fx, fy, r) in new[] { (.3f, .12f, .07f), (.46f, .34f, .06f), (.54f, .6f, .05f) }) flipper.Add(Ball(r, 12)
                .Size(1, 1, .4f).Move(x * fx, fy, .17f - .05f * fy).Paint("#93b568"));
            toy.Part(x < 0 ? "flipper1" : "flipper2", "turtle", P(x * 1.66f, .3f, .5f), flipper)
                .Part(x < 0 ? "7" : "8", x < 0 ? "flipper1" : "flipper2", tip + P(0, .18f, .06f));
        }
        return toy;
    }
}
