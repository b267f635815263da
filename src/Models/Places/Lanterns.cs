/*
 * Makes paper lanterns on a rope or a pole, and candles in jars. Lampion builds a lantern around
 * its own centre; String and Pole then lower it so that its upper cap meets what carries it. Both
 * take their colours from papers.
 */
namespace Models;

/// <summary>What is lit on a summer evening.</summary>
static class Lanterns
{
    public static IEnumerable<Model> All =>
    [
        new("lampions", Kind.Hanging, String),
        new("lampion-pole", Kind.Thing, Pole),
        new("candles", Kind.Thing, Candles),
    ];

    static readonly string[] papers = ["#e89a3e", "#dd7436", "#efb458", "#d65f48"];

    /// <summary>A ball of paper with a light in it; its ribs stay dark.</summary>
    static Solid Lampion(float radius, string colour) => Ball(radius, 12).Size(1, .86f, 1).Glow(colour)
        .Add(Lathe(8, 0, (0, radius * .8f), (radius * .36f, radius * .8f), (radius * .36f, radius * .95f), (0, radius * .95f))
        .Paint(Walnut),
            Lathe(8, 0, (0, -radius * .95f), (radius * .36f, -radius * .95f), (radius * .36f, -radius * .8f), (0, -radius * .8f))
            .Paint(Walnut));

    /// <summary>Ten metres of rope with lampions, middle at the origin.</summary>
    static Toy String()
    {
        const int lamps = 9;
        const float half = 5, sag = .7f;
        Vector3 At(float t) => P((t * 2 - 1) * half, -sag * 4 * t * (1 - t), 0);
        var s = Tube(.014f, .014f, 5, .5f, [.. Enumerable.Range(0, 17).Select(i => At(i / 16f))]).Paint(Ink);
        // i * 7 % 3 cycles through 0, 1, 2, for radii of .2, .23 and .26. The largest has its cap
        // .247 above its centre, so a drop of .26 just brings it below the rope; larger lamps need
        // a longer drop.
        for (int i = 0; i < lamps; i++) s.Add(Lampion(.2f + i * 7 % 3 * .03f, papers[i % 4]).Move(At((i + .5f) / lamps) - P(0, .26f, 0)));
        return s;
    }

    /// <summary>
    /// Wood is applied while only pole and hook are there, so lantern and foot keep their own
    /// materials.
    /// </summary>
    static Toy Pole() => Limb(P(0, 0, 0), P(0, 2.3f, 0), .035f, .025f, 8)
        .Add(Tube(.022f, .018f, 6, 1, P(0, 2.25f, 0), P(.1f, 2.45f, 0), P(.34f, 2.45f, 0), P(.4f, 2.3f, 0))).Wood(Walnut)
        .Add(Lampion(.27f, papers[0]).Move(.4f, 2.02f, 0), Lathe(12, .02f, (0, 0), (.2f, 0), (.16f, .1f), (0, .12f)).Felt("#8f8a86"));

    /// <summary>Candles in jars.</summary>
    static Toy Candles()
    {
        var s = new Solid();
        // Size comes before Move, so smaller jars still stand on the ground and x and z stay
        // unscaled.
        foreach (var (x, z, size) in new[] { (0f, 0f, 1f), (.26f, .1f, .8f), (-.2f, .18f, .7f), (.1f, .3f, .6f) })
            s.Add(Lathe(14, .01f, (0, 0), (.11f, 0), (.12f, .24f), (.1f, .27f), (.1f, .3f), (0, .3f)).Glow("#e8963c")
                .Add(Band(.1f, .125f, .27f, .31f).Metal(Brass), Band(.1f, .126f, 0, .05f).Metal(Brass)).Size(size).Move(x, 0, z));
        return s;
    }
}
