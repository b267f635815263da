/*
 * Makes small harvest solids that other toys put together: an ear, a flower, a hat and a basket.
 * The methods are pure: they scale their shapes by the size given and return a new Solid, which
 * the caller moves, turns and joins to its own.
 */
namespace Models;

/// <summary>What grows on a farm, and hangs in many places there.</summary>
static class Farm
{
    /// <summary>An ear of corn that hangs from its stalk.</summary>
    public static Solid Ear(float length, string colour)
    {
        // Hangs down from the origin. Even grains go left and odd ones right, while the fifth
        // closes the tip, upright in the middle. That tip ends at 1.06 times the length, a little
        // lower than the argument says.
        var s = Limb(P(0, 0, 0), P(0, -length * .4f, 0), length * .03f, length * .03f, 5).Felt(colour);
        for (int i = 0; i < 5; i++) s.Add(Egg(length * .09f, length * .16f, length * .07f, 8).Turn(0, 0, i == 4 ? 0 : i % 2 == 0 ? -26 : 26)
            .Move(i == 4 ? 0 : (i % 2 * 2 - 1) * length * .08f, -length * (.42f + .12f * i), 0).Felt(colour, .6f));
        return s;
    }

    /// <summary>
    /// Faces forwards along z, with its heart at the origin. Petals are lifted first and then
    /// turned, so eight steps of 45 degrees make the circle; they reach 1.04 times the radius.
    /// </summary>
    public static Solid Flower(float radius, string petals)
    {
        var s = Ball(radius * .42f, 12).Size(1, 1, .6f).Move(0, 0, radius * .1f).Felt("#a8743c", .6f);
        for (int i = 0; i < 8; i++) s.Add(Egg(radius * .24f, radius * .42f, radius * .12f, 10).Move(0, radius * .62f, 0).Turn(0, 0, i * 45)
            .Felt(petals, .6f));
        return s;
    }

    /// <summary>A straw hat with a ribbon, placed by its brim.</summary>
    public static Solid StrawHat(float radius, string ribbon) => Lathe(34, .02f, (0, -.02f), (radius, -.05f), (radius * 1.02f, -.01f),
        (radius * .56f, .04f), (radius * .5f, radius * .5f), (0, radius * .58f)).Felt("#e8c67c", .7f)
        .Add(Band(radius * .4f, radius * .57f, .03f, radius * .2f).Felt(ribbon, .6f));

    /// <summary>A wicker basket, placed by its rim.</summary>
    public static Solid Basket(float radius, float high)
    {
        var s = Lathe(26, .02f, (0, -high), (radius * .78f, -high), (radius, 0), (radius * .88f, 0),
            (radius * .7f, -high * .4f), (0, -high * .4f)).Felt("#b98c57",
            .6f).Add(Ringlet(radius, radius * .09f, 28, 6).Turn(0, 90).Felt("#d7ae74", .6f));
        // Rows sit at .97, .9 and .83 of the radius to follow the narrowing wall.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 14; i++) s.Add(Egg(radius * .17f, high * .12f, radius * .06f, 8)
                .Move(0, -high * (.2f + .28f * row), radius * (.97f - .07f * row)).Turn((i + row % 2 * .5f) * 25.7f)
                .Felt(i % 2 == 0 ? "#cfa468" : "#a97c49", .6f));
        return s;
    }
}
