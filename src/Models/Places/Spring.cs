/*
 * Makes a blossoming tree, a bed of tulips and a tub that holds such a bed. Tub and Tulips both
 * draw on Flowers, which scatters the plants over a low mound. Random numbers come from fixed
 * seeds, so a model has the same shape each time it is built. Blossom and flowers are given a sway
 * that grows with height.
 */
namespace Models;

/// <summary>What spring puts into a place. It is pale, for colour belongs to targets.</summary>
static class Spring
{
    public static IEnumerable<Model> All =>
    [
        new("blossom-tree", Kind.Thing, () => Tree(petals)),
        new("tulip-tub", Kind.Thing, Tub),
        new("tulips", Kind.Thing, () => Tulips(.55f, 34, 4)),
    ];

    static readonly string[] petals = ["#f7dbe2", "#fbeef0", "#f2c9d4"], cups = [Cream, "#f6dfa0", "#f2c9d4", "#d9c8ea"];

    /// <summary>A young cherry: a bent stem, five boughs, and clouds of blossom or leaves in three colours.</summary>
    public static Toy Tree(params string[] colours)
    {
        // Needs at least three colours: the clouds pick index 0 to 2 and the top one takes
        // colours[1]. A fourth would not be used.
        var random = new Random(3);
        var wood = Tube(.09f, .05f, 8, .3f, P(0, 0, 0), P(.07f, .5f, .02f), P(-.02f, 1.05f, 0), P(.03f, 1.5f, 0));
        var crown = new Solid();
        for (int i = 0; i < 5; i++)
        {
            float a = i * MathF.Tau / 5 + .4f, x = .52f * MathF.Sin(a), z = .4f * MathF.Cos(a), y = 1.52f + .16f * (i % 3);
            wood.Add(Limb(P(0, 1 + .07f * i, 0), P(x, y, z), .035f, .018f, 6));
            for (int k = 0; k < 4; k++)
            {
                // The first cloud sits on the bough's end; the other three circle it at .22, each
                // .1 higher than the last, which hides the tip.
                float b = a + k * 1.9f, away = k == 0 ? 0 : .22f;
                crown.Add(Ball(.2f + .08f * random.NextSingle(), 10).Size(1, .8f, 1)
                    .Move(x + away * MathF.Sin(b), y + .1f * k, z + away * MathF.Cos(b)).Felt(colours[(i + k) % 3]));
            }
        }
        crown.Add(Ball(.36f, 14).Size(1, .8f, 1).Move(0, 2.02f, 0).Felt(colours[1]));
        // Sway is 0 at a height of 1 and about .065 at the crown's top of 2.3. The wood gets none,
        // so the blossom moves against a still stem.
        return new Toy().Part("tree", "", P(0, 0, 0), wood.Wood(Walnut), crown.Sways(p => .05f * (p.Y - 1)));
    }

    /// <summary>Half a cask with tulips in it.</summary>
    static Toy Tub()
    {
        var cask = Lathe(20, .02f, (0, 0), (.24f, 0), (.31f, .34f), (.27f, .34f), (.26f, .28f), (0, .28f)).Wood(Oak)
            .Add(Ringlet(.265f, .014f, 16, 5).Turn(0, 90).Move(0, .08f, 0).Metal(Brass),
                Ringlet(.3f, .014f, 16, 5).Turn(0, 90).Move(0, .25f, 0).Metal(Brass));
        // The cask's inner floor is at .28, so a bed set at .24 hides its rim below it, and a
        // radius of .24 stays inside the wall of .26.
        return new Toy().Part("tub", "", P(0, 0, 0), cask, Flowers(.24f, 13, 9).Move(0, .24f, 0));
    }

    static Toy Tulips(float radius, int count, int seed) => new Toy().Part("bed", "", P(0, 0, 0), Flowers(radius, count, seed));

    static Solid Flowers(float radius, int count, int seed)
    {
        var random = new Random(seed);
        var s = Lathe(16, .02f, (0, 0), (radius, 0), (radius * .8f, .07f), (0, .1f)).Felt("#7a9a58");
        for (int i = 0; i < count; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, keep plants from lining up, and the
            // root spreads them evenly over the area. With radius .24 and 13 plants, r runs from 0
            // to about .21. The cast avoids whole-number division, which would put them all in the
            // centre.
            float a = i * 2.4f, r = radius * .9f * MathF.Sqrt(i / (float)count), x = r * MathF.Sin(a), z = r * MathF.Cos(a);
            float high = .2f + .1f * random.NextSingle();
            s.Add(Tube(.008f, .008f, 5, 0, P(x, .02f, z), P(x, high, z)).Paint(Leaf),
                Ball(.045f, 8).Size(1, 1.35f, 1).Move(x, high + .03f, z).Felt(cups[i % 4]),
                Ball(.05f, 6).Size(.5f, 1.9f, .25f).Turn(a * 50, 14).Move(x + .02f, .1f, z).Felt("#8fae62"));
        }
        return s.Sways(p => p.Y * .12f);
    }
}
