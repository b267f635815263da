/*
 * Builds three decorations for a feast: a rope with flags and lanterns, a banner on a pole and a
 * tub of pinwheels. They share one list of paper colours. The festoon takes its cord and flags
 * from Fair.Bunting and places its lanterns with Fair.Rope, so both calls need the same ends and
 * sag.
 */
namespace Models;

/// <summary>What everybody puts up for the last feast of the year.</summary>
static class Feast
{
    public static IEnumerable<Model> All =>
    [
        new("festoon", Kind.Hanging, Festoon),
        new("banner", Kind.Thing, Banner),
        new("pinwheels", Kind.Thing, Pinwheels),
    ];

    /// <summary>
    /// Festoon and Pinwheels index this list up to entry 5, so it needs at least six colours.
    /// </summary>
    static readonly string[] papers = ["#e98f86", "#f2cf86", "#8fc7c0", "#f6ead2", "#e6a8bd", "#9fbfe0"];

    /// <summary>Ten metres of rope with flags, and paper lanterns between them, middle at the origin.</summary>
    static Toy Festoon()
    {
        const int lamps = 6;
        var at = Fair.Rope(P(-5, 0, 0), P(5, 0, 0), .8f);
        var s = Fair.Bunting(P(-5, 0, 0), P(5, 0, 0), lamps * 3, .8f, papers);
        // There are three flags to a lantern, and the middle one would hang at the same spot. The
        // extra .028 is half the distance between flags: the first lantern lands at .111, between
        // flags at .083 and .139.
        for (int i = 0; i < lamps; i++)
            s.Add(Lantern(.23f + i % 2 * .05f, i % 2 == 0 ? "#f6e2b4" : papers[i]).Move(at((i + .5f) / lamps + .028f)));
        return s;
    }

    /// <summary>Hangs from its origin, with a tassel below.</summary>
    static Solid Lantern(float radius, string colour)
    {
        float r = radius, middle = -r - .14f;
        var cap = Lathe(10, .01f, (0, -.025f), (r * .42f, -.025f), (r * .42f, .025f), (0, .025f));
        // Move shifts the cap itself, so its copy starts from the upper place and goes down by
        // twice .86 of the radius. With radius .23 the caps sit at -.172 and -.568. The sway is
        // zero at the rope and grows downwards.
        return Ball(r, 16).Size(1, .88f, 1).Move(0, middle, 0).Felt(colour)
            .Add(cap.Move(0, middle + r * .86f, 0).Add(cap.Copy().Move(0, -r * 1.72f, 0)).Wood(Walnut),
            Limb(P(0, 0, 0), P(0, middle + r * .8f, 0), .01f, .01f, 4).Wood(Walnut),
            Lathe(8, 0, (0, middle - r * 1.75f), (.045f, middle - r * 1.75f), (.018f, middle - r * .9f))
            .Felt(colour)).Sways(p => -p.Y * .1f);
    }

    /// <summary>A pole with a tall banner, which the wind fills.</summary>
    static Toy Banner()
    {
        const float high = 3.9f;
        var cloth = Grid(4, 12, (i, j) => (P(.06f + i * .14f, high - .25f - j * .2f, .03f * MathF.Sin(j * 1.1f + i)),
            new(i * .14f, j * .2f))).Smooth(80);
        // The back is joined before the colours are applied, so both faces get the same stripes,
        // each .6 high and counted from the top of the pole.
        cloth.Add(cloth.Copy().Flip()).Felt(Cream).Where(p => (int)((high - p.Y) / .6f) % 2 == 1, papers[2]);
        // The sway starts just beyond the pole and reaches about .125 at the free edge. Pole and
        // rods are added afterwards and stay still.
        return cloth.Sways(p => MathF.Max(0, p.X - .05f) * .22f).Add(Limb(P(0, 0, 0), P(0, high, 0), .05f, .035f, 10).Wood(Oak),
            Ball(.08f, 10).Move(0, high + .05f, 0).Metal(Brass),
            Limb(P(-.05f, high - .22f, 0), P(.68f, high - .22f, 0), .018f, .018f, 6).Wood(Oak),
            Lathe(14, .03f, (0, 0), (.26f, 0), (.2f, .14f), (0, .16f)).Felt("#c9c2b2"));
    }

    /// <summary>A tub of paper pinwheels on sticks.</summary>
    static Toy Pinwheels()
    {
        var s = Lathe(20, .02f, (0, 0), (.25f, 0), (.31f, .36f), (0, .36f)).Paint("#e9dcc2")
            .Add(Band(.26f, .3f, .12f, .2f).Paint("#8fc7c0"));
        for (int i = 0; i < 7; i++)
        {
            // Each stick stands 2.4 radians on from the last, and the root spaces them evenly
            // outwards, to .23 at most, inside the tub. The heights cycle through four steps from
            // .78 to 1.17.
            float a = i * 2.4f, r = .06f + .07f * MathF.Sqrt(i), high = .78f + i * 3 % 4 * .13f;
            var top = P(r * 1.7f * MathF.Sin(a), high, r * 1.7f * MathF.Cos(a));
            var vane = Cut([new(0, 0), new(.17f, .02f), new(.15f, .15f)], .014f, .004f);
            s.Add(Limb(P(r * MathF.Sin(a), .3f, r * MathF.Cos(a)), top, .011f, .011f, 5).Wood(Oak));
            // Four copies of one vane, a quarter turn apart, alternate between two colours that
            // lie three places apart in the list.
            for (int k = 0; k < 4; k++) s.Add(vane.Copy().Turn(0, 0, k * 90 + i * 20).Move(top + P(0, 0, .03f))
                .Felt(papers[(i + k % 2 * 3) % 6]));
        }
        return s;
    }
}
