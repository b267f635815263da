using static System.MathF;

namespace Models;

/// <summary>What grows from the magician's seeds: leaves, ferns, lianas and purple buds, all of felt.</summary>
static class Jungle
{
    public const string Moss = "#86a673", Fern = "#9dbb86", Deep = "#658c69", Sprout = "#bfd0a6", Bark = "#998a6e", Bole = "#75664f",
        Bud = "#8b6aa3", Light = "#b796c6";

    /// <summary>A leaf that grows upwards and nods towards the player. A width below a third of its length makes a blade.</summary>
    public static Solid Leaf(float length, float width, string colour, float nod = .25f)
    {
        Vector3 Nods(Vector3 p)
        {
            float t = Max(0, p.Y) / length;
            return P(p.X * (1.3f - .75f * t), p.Y, p.Z + nod * length * t * t);
        }
        var leaf = Egg(width / 2, length / 2, .03f, 20).Move(0, length / 2, 0).Bend(Nods).Felt(colour, .6f);
        return Detail.Level < .5f ? leaf
            : leaf.Add(Tube(.016f, .007f, 5, 1, [.. Enumerable.Range(0, 5).Select(i => Nods(P(0, length * (.04f + i * .21f), .034f)))])
            .Felt(Deep));
    }

    /// <summary>So many leaves from one root, spread over so many degrees.</summary>
    public static Solid Tuft(int leaves, float length, float spread, string a = Moss, string b = Fern)
    {
        var tuft = new Solid();
        for (int i = 0; i < leaves; i++)
        {
            float side = leaves == 1 ? 0 : i * 2f / (leaves - 1) - 1;
            tuft.Add(Detail.Far(.42f, () => Leaf(length * (1 - .24f * side * side) * (i % 2 == 0 ? 1 : .84f), length * .3f, i % 2 == 0 ? a
                : b, .32f)).Turn(side * 30).Turn(0, 0, -side * spread / 2).Move(0, 0, i % 2 * .05f));
        }
        return tuft;
    }

    /// <summary>A liana from one place to another, with a few leaves; it sags by so much.</summary>
    public static Solid Liana(Vector3 from, Vector3 to, float sag, float thick = .035f, int leaves = 4)
    {
        Vector3 At(float t) => Vector3.Lerp(from, to, t) + P(0, -4 * sag * t * (1 - t), 0);
        var liana = Tube(thick, thick, 8, 1, [.. Enumerable.Range(0, 13).Select(i => At(i / 12f))]).Felt(Deep);
        for (int i = 0; i < leaves; i++) liana.Add(Leaf(.26f, .15f, i % 2 == 0 ? Moss : Fern).Turn(0, 0, i % 2 == 0 ? 130 : -130)
            .Move(At((i + .6f) / leaves) + P(0, 0, thick)));
        return liana;
    }

    /// <summary>A bud of the magician's, closed: six petals around a tip, on its own leaves.</summary>
    public static Solid Closed(float radius)
    {
        var bud = Egg(radius * .8f, radius * 1.15f, radius * .8f, 22).Move(0, radius * 1.15f, 0).Felt(Bud, .6f);
        for (int i = 0; i < 6; i++)
            bud.Add(Egg(radius * .46f, radius * 1.2f, radius * .2f, 16).Move(0, radius * 1.14f, 0)
                .Bend(p => P(p.X * (1.2f - .42f * p.Y / radius), p.Y, p.Z + radius * (.78f - .18f * p.Y * p.Y / radius / radius)))
                .Turn(i * 60 + 30).Felt(i % 2 == 0 ? Bud : Light, .6f));
        for (int i = 0; i < 5; i++) bud.Add(Leaf(radius * 1.1f, radius * .7f, i % 2 == 0 ? Moss : Fern, .5f).Turn(0, 44).Turn(i * 72));
        return bud;
    }

    /// <summary>A pot of clay with a rim, so high.</summary>
    public static Solid Pot(float radius, float height, string colour = "#c4846a") => Lathe(36, .025f, (0, 0), (radius * .66f, 0),
        (radius * .9f, height * .74f), (radius * 1.06f, height * .74f), (radius * 1.08f, height), (radius * .92f, height),
        (radius * .88f, height * .86f), (0, height * .86f)).Felt(colour, .5f)
        .Add(Lid(radius * .9f, .03f, 26).Move(0, height * .9f, 0).Felt("#71543f", .7f));

    /// <summary>A helmet for explorers, placed by its brim.</summary>
    public static Solid Helmet(float radius) => Lathe(30, .012f, (0, 0), (radius * 1.5f, -radius * .16f), (radius * 1.52f, -radius * .08f),
        (radius * 1.02f, radius * .12f), (radius * .98f, radius * .5f), (radius * .62f, radius * .96f), (0, radius * 1.08f)).Size(1, 1,
        1.1f).Felt("#dcc795", .5f)
        .Add(Band(radius * .96f, radius * 1.06f, radius * .14f, radius * .32f).Size(1, 1, 1.1f).Felt("#a4774f"),
        Ball(radius * .12f, 10).Move(0, radius * 1.1f, 0).Felt("#a4774f"));
}
