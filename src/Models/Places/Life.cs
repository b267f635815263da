/*
 * Makes onlookers, a gull and a windmill to bring life to the scenes. Onlookers are one Solid that
 * sways in the material, while Gull and Mill are Toys of named parts, where a part names its
 * parent and has a joint to turn about. The geometry of such a part is drawn around that joint,
 * not around the whole toy.
 */
namespace Models;

/// <summary>Small life at the edge of a place. It is pale, far away and never looks like something to hit.</summary>
static class Life
{
    public static IEnumerable<Model> All =>
    [
        new("guests", Kind.Thing, () => Onlookers(5, 7, ["#8fa9c4", "#d8bfae", "#a9bf9a", "#cdb6cf", "#e3d2ae"])),
        new("guests-winter", Kind.Thing, () => Onlookers(5, 7, ["#7c8fb8", "#c7b3c9", "#6f9aa3", "#d8c3a5"], winter: true)),
        new("gull", Kind.Hanging, Gull),
        new("mill", Kind.Thing, Mill),
    ];

    /// <summary>People who only watch: round wooden pegs that rock a little.</summary>
    public static Solid Onlookers(int count, int seed, string[] coats, bool winter = false)
    {
        var random = new Random(seed);
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            float size = .8f + .4f * random.NextSingle();
            // The hat takes the colour after the coat's, so two or more different colours keep
            // them apart. An empty array fails on the remainder once count is above zero, and a
            // negative seed can give a negative index.
            string coat = coats[(i + seed) % coats.Length], hat = coats[(i + seed + 1) % coats.Length];
            s.Add(Onlooker(coat, hat, winter).Size(size).Turn(random.Next(-30, 31))
                .Move((i - (count - 1) / 2f) * .46f, 0, .3f * random.NextSingle()));
        }
        // Sway grows from zero at the ground, so the feet stay put.
        return s.Sways(p => p.Y * .06f);
    }

    static Solid Onlooker(string coat, string hat, bool winter)
    {
        // Mirror belongs to the eye alone and makes the second one. The eye lies about .136 from
        // the head's centre, just at the surface of its .135 ball.
        var s = Lathe(14, .03f, (0, 0), (.17f, 0), (.19f, .2f), (.11f, .58f), (0, .6f)).Felt(coat)
            .Add(Ball(.135f, 12).Move(0, .7f, 0).Wood("#ecc8a0"), Ball(.018f, 6).Move(.05f, .72f, .125f).Paint(Ink).Mirror());
        return winter
            ? s.Add(Ringlet(.11f, .04f, 14, 6).Turn(0, 90).Move(0, .58f, 0).Felt(hat),
                Lathe(12, .02f, (.14f, .74f), (.145f, .79f), (.08f, .88f), (0, .9f)).Felt(hat), Ball(.045f, 8).Move(0, .92f, 0).Felt(Snow))
            : s.Add(Lathe(14, .01f, (0, .78f), (.2f, .78f), (.2f, .8f), (.11f, .81f), (.1f, .89f), (0, .9f)).Felt(hat));
    }

    /// <summary>A gull with wings on joints.</summary>
    public static Toy Gull()
    {
        Vector2[] wing = [new(0, -.05f), new(.3f, -.03f), new(.62f, -.12f), new(.34f, .1f), new(0, .09f)];
        // The tip is coloured before the wing is flipped, while x is still positive; after a side
        // of -1 the test x > .42 would match nothing.
        Solid Wing(int side) => Cut(wing, .025f, .01f, .03f).Turn(0, 90).Felt("#f4f6f7").Where(p => p.X > .42f, "#8e9aa8").Size(side, 1, 1);
        return new Toy().Part("gull", "", P(0, 0, 0),
                Egg(.07f, .065f, .2f).Add(Ball(.055f, 10).Move(0, .04f, .2f)).Felt("#fbfbf8"),
                Limb(P(0, .035f, .24f), P(0, .02f, .31f), .016f, .006f, 6).Paint(Sun))
            .Part("left", "gull", P(-.04f, .03f, 0), Wing(-1)).Part("right", "gull", P(.04f, .03f, 0), Wing(1));
    }

    /// <summary>A toy windmill whose sails turn.</summary>
    public static Toy Mill()
    {
        const float height = 3.3f;
        var tower = Lathe(10, .04f, (0, 0), (.95f, 0), (.62f, height), (0, height)).Felt("#f1e4c8")
            .Add(Lathe(10, .05f, (0, height), (.74f, height), (.5f, height + .35f), (0, height + .75f)).Felt("#8d6b5c"),
                Band(.5f, .9f, 1.18f, 1.27f).Wood("#a5764c"),
                Box(.42f, .85f, .12f, .03f).Move(0, .42f, .88f).Wood(Walnut),
                Box(.3f, .34f, .1f, .02f).Move(0, 1.85f, .76f).Gloss("#8fb7c6", .1f));
        var sail = Box(.07f, 1.9f, .05f, .01f).Move(0, 1, 0).Wood("#a5764c")
            .Add(Box(.4f, 1.45f, .03f, .01f).Move(.25f, 1.175f, 0).Felt("#f8efdc"));
        // A sail reaches 1.95 from its hub, down to y 1.4, where the tower's radius is about .81.
        // The hub's z of .92 keeps it clear of the wall; a wider tower needs a larger one.
        return new Toy().Part("tower", "", P(0, 0, 0), tower)
            .Part("sails", "tower", P(0, height + .05f, .92f), sail.Repeat(4, (s, i) => s.Turn(0, 0, i * 90)),
                Disc(.13f, .2f, .03f, 14).Paint("#8d6b5c"));
    }
}
