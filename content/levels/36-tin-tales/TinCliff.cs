using static System.MathF;

namespace Models;

/// <summary>Levels 351 and 352: a cliff that says "aah", and a wolf at a doll's house.</summary>
public sealed class TinCliff : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sesame-cliff", Kind.Thing, Cliff) { Finest = .5f },
        new("sesame-chest", Kind.Thing, Chest) { Finest = .6f },
        new("wolf-house", Kind.Thing, WolfHouse) { Finest = .5f },
        new("kid-horns", Kind.Thing, Horns) { Finest = .6f },
    ];

    const string Sand = "#d8bd92", Layer = "#c19f74";

    // ---------------------------------------------------------------- 351: open, sesame

    /// <summary>The floors of the caves; the last one is the mouth of the cliff.</summary>
    static readonly (float X, float Y)[] caves = [(-1.2f, 3.05f), (1.2f, 3.05f), (-1.2f, 1.8f), (1.2f, 1.8f), (0, .74f)];

    /// <summary>
    /// A cliff with a grumpy face and five caves, 5.6 wide and 4.8 high. "1" to "5" stand in them, "rock1" to "rock5" shut them, and
    /// "robot1" to "robot5" have their shoulders to the rocks.
    /// </summary>
    static Toy Cliff()
    {
        Vector2[] edge = [new(-2.9f, 0), new(2.9f, 0), new(2.8f, 1.7f), new(2.55f, 3), new(2.5f, 3.9f), new(1.7f, 4.2f), new(.8f, 4),
            new(0, 4.25f), new(-1, 4.05f),
            new(-1.9f, 4.25f), new(-2.5f, 3.85f), new(-2.5f, 2.9f), new(-2.8f, 1.6f)];
        var s = Cut(edge, .8f, .14f, .3f).Move(0, 0, -.5f).Paint(Sand, roughness: .9f);
        foreach (float y in new[] { .5f, 1.65f, 2.9f, 3.95f })
            s.Add(Tube(.05f, .05f, 8, 1, P(-2.5f, y, -.1f), P(-1.2f, y + .06f, -.08f), P(.2f, y - .04f, -.08f), P(1.4f, y + .07f, -.08f),
                P(2.5f, y, -.1f)).Paint(Layer, roughness: .9f));
        var toy = new Toy().Part("cliff", "", P(0, 0, 0), s, Frown());
        for (int i = 0; i < caves.Length; i++) AddCave(toy, i + 1, caves[i].X, caves[i].Y, caves[i].X < 0 ? -1 : 1);
        return toy.Part("brow1", "cliff", P(-.42f, 3.42f, .24f), Brow(-1)).Part("brow2", "cliff", P(.42f, 3.42f, .24f), Brow(1));
    }

    static Solid Brow(int side) => Tube(.11f, .08f, 12, 1, P(-side * .3f, -.12f, .03f), P(0, .03f, .06f), P(side * .34f, .1f, 0))
        .Paint("#8f7152", roughness: .9f);

    static Solid Frown() => Eyes(.4f, .24f).Move(0, 3.02f, .0f).Add(
        Tube(.17f, .27f, 18, 1, P(0, 2.9f, 0), P(0, 2.6f, .12f), P(0, 2.3f, .2f)).Paint(Layer, roughness: .9f),
        Ball(.12f, 14).Move(.24f, 2.22f, .12f).Mirror().Paint(Layer, roughness: .9f),
        Tube(.1f, .1f, 12, 1, [.. Enumerable.Range(0, 13).Select(static i => (i / 6f - 1) * 1.75f)
        .Select(static a => P(.6f * Sin(a), 1.18f + .58f * Cos(a), .05f))]).Paint("#b98d73", roughness: .9f));

    static void AddCave(Toy toy, int number, float x, float y, int side)
    {
        toy.On("cliff", Egg(.42f, .47f, .05f, 26).Move(x, y + .42f, -.08f).Paint(TinTales.Hollow),
                Box(1.9f, .1f, .8f, .03f).Move(x + side * .5f, y - .05f, .24f).Paint(Layer, roughness: .9f))
            .Part($"{number}", "cliff", P(x, y, .08f))
            .Part($"robot{number}", "cliff", P(x + side * .6f, y, .4f))
            .Part($"rock{number}", "cliff", P(x, y + .41f, .48f), Disc(.42f, .2f, .06f, 26).Paint("#a88b6b", roughness: .9f),
                Ringlet(.27f, .03f, 26, 6).Move(0, 0, .1f).Paint("#8f7152", roughness: .9f),
                Ball(.05f, 10).Move(.14f, .2f, .1f).Paint("#8f7152"));
    }

    /// <summary>A chest full of gold, 1.3 wide and .62 high, to sit on.</summary>
    static Toy Chest() => Box(1.2f, .42f, .6f, .04f).Move(0, .21f, 0).Wood(Walnut)
        .Add(Box(1.26f, .16f, .66f, .05f).Move(0, .54f, -.04f).Wood(Walnut),
        Box(.1f, .66f, .7f, .015f).Move(.4f, .32f, -.01f).Mirror().Metal(Brass, .25f),
        Disc(.09f, .06f, .01f, 18).Move(0, .42f, .32f).Metal(Brass, .25f),
        new Solid().Repeat(9, static (_, i) => Lid(.07f, .03f, 14).Move(-.46f + i * .115f, .47f, .3f + i % 2 * .03f).Metal(Brass, .2f)));

    // ---------------------------------------------------------------- 352: the wolf and the kids

    static readonly float[] floors = [.68f, 1.78f, 2.88f], columns = [-.02f, 1.56f];

    /// <summary>
    /// A doll's house without a front, 3.4 wide, and a tin wolf at its left, 4.6 high, with one white paw and a black one. "1" to "6" hide
    /// behind the furniture, from the oven at the lower left on,
    /// "robot1" and "robot2" hold the moon on the roof, 3.98 high, "button1" to "button3" are on his waistcoat, and "attic" is beside the
    /// chimney.
    /// </summary>
    static Toy WolfHouse()
    {
        var house = Box(3.4f, 3.4f, .08f, .02f).Move(.77f, 2.3f, -.42f).Paint("#cfc3d6", roughness: .8f)
            .Add(Box(3.5f, .66f, 1.1f, .03f).Move(.77f, .33f, 0).Paint(TinTales.Stone, roughness: .8f));
        foreach (float y in new[] { .65f, 1.75f, 2.85f, 3.93f }) house.Add(Box(3.5f, .07f, 1, .015f).Move(.77f, y, 0).Wood(Oak));
        foreach (float x in new[] { -.97f, .77f, 2.5f }) house.Add(Box(.08f, 3.3f, .9f, .015f).Move(x, 2.3f, 0).Wood(Oak));
        house.Add(Box(.34f, .85f, .5f, .02f).Move(2.3f, 4.38f, 0).Paint("#a8837c", roughness: .8f),
            Box(.44f, .1f, .6f, .02f).Move(2.3f, 4.8f, 0).Paint("#8d6b68", roughness: .8f));
        var toy = new Toy().Part("house", "", P(0, 0, 0), house);
        for (int i = 0; i < 6; i++)
        {
            float x = columns[i % 2], y = floors[i / 2];
            toy.On("house", Furniture(i).Move(x, y, .36f)).Part($"{i + 1}", "house", P(x, y, -.05f));
        }
        toy.Part("robot1", "house", P(.2f, 3.97f, 0)).Part("robot2", "house", P(1.5f, 3.97f, 0)).Part("attic", "house", P(1.95f, 3.97f, 0))
            .Part("moon", "house", P(.85f, 4.5f, 0), Egg(.36f, .36f, .1f, 28).Glow("#ffe9b0"), Face(.2f).Move(0, .06f, .1f));
        return AddWolf(toy);
    }

    /// <summary>An oven, a bed, a washtub, a chest of drawers, a cradle and a clock case, .42 high where somebody hides.</summary>
    static Solid Furniture(int which)
    {
        string[] colours = ["#6d7888", "#a7b6c9", "#9a8fb0", "#b58e68", "#8fa89a", "#8a6248"];
        var s = Box(1.06f, .42f, .2f, .03f).Move(0, .21f, 0).Paint(colours[which], roughness: .6f)
            .Add(Box(1.14f, .05f, .26f, .015f).Move(0, .43f, 0).Wood(Plank));
        return which switch
        {
            0 => s.Add(Disc(.13f, .03f, .01f, 20).Move(-.2f, .21f, .11f).Glow("#ffb45e"),
                Ringlet(.14f, .02f, 20, 6).Move(-.2f, .21f, .12f).Metal(Steel), Ball(.03f, 8).Move(.25f, .3f, .12f).Metal(Brass)),
            1 => s.Add(Egg(.2f, .1f, .08f, 18).Move(.34f, .44f, .02f).Felt(Cream),
            Box(.5f, .3f, .03f, .01f).Move(-.2f, .24f, .11f).Felt("#8b9cc0")),
            5 => s.Add(Disc(.17f, .04f, .01f, 26).Move(0, .22f, .11f).Paint(Cream),
            Box(.02f, .13f, .02f, .004f).Move(0, .27f, .14f).Paint(Ink), Box(.1f, .02f, .02f, .004f).Move(.04f, .22f, .14f).Paint(Ink)),
            _ => s.Add(Ball(.035f, 10).Move(.25f, .22f, .11f).Mirror().Metal(Brass),
            Box(.02f, .36f, .02f, .004f).Move(0, .2f, .1f).Paint(Ink, roughness: .8f)),
        };
    }

    static Toy AddWolf(Toy toy)
    {
        const string fur = TinTales.Fur;
        var body = Trunk(.8f, (0, .5f, .4f), (.6f, .66f, .5f), (1.6f, .62f, .46f), (2.6f, .44f, .36f), (3.1f, .3f, .3f)).Metal(fur, .4f)
            .Add(Box(.52f, 2.1f, .1f, .04f).Move(0, 1.45f, .46f).Felt("#9c7f8b", .5f),
                TinTales.Rivets(8, P(.5f, .5f, .34f), P(.4f, 2.6f, .24f)), TinTales.Rivets(8, P(-.5f, .5f, .34f), P(-.4f, 2.6f, .24f)));
        toy.Part("wolf", "house", P(-1.85f, 0, .05f), body);
        for (int i = 1; i <= 3; i++) toy.Part($"button{i}", "wolf", P(0, .35f + i * .56f, .62f));
        toy.Part("wolf-head", "wolf", P(.05f, 3.5f, .1f), WolfHead())
            .Part("jaw", "wolf-head", P(.12f, -.22f, .2f), Egg(.24f, .1f, .36f, 22).Move(.08f, -.08f, .3f).Metal(TinTales.Light, .4f),
            Egg(.18f, .05f, .3f, 18).Move(.08f, 0, .32f).Gloss("#b9737c"));
        return toy.Part("white", "wolf", P(.4f, 2.5f, .3f), Paw(Snow, true))
            .Part("black", "wolf", P(.45f, 1.75f, .34f), Paw("#2c3040", false));
    }

    static Solid WolfHead()
    {
        var s = Egg(.58f, .5f, .46f, 30).Metal(TinTales.Fur, .4f)
            .Add(Egg(.3f, .2f, .46f, 26).Move(.2f, -.02f, .46f).Metal(TinTales.Light, .4f),
            Egg(.15f, .11f, .1f, 18).Move(.22f, .1f, .86f).Gloss(Ink, .2f),
            Cut([new(-.2f, 0), new(.2f, 0), new(.05f, .58f)], .12f, .03f, .03f).Move(.36f, .34f, 0).Metal(TinTales.Fur, .4f),
            Cut([new(-.2f, 0), new(.2f, 0), new(-.08f, .58f)], .12f, .03f, .03f).Move(-.34f, .34f, 0).Metal(TinTales.Fur, .4f),
            Eyes(.2f, .13f).Move(.06f, .24f, .4f), Limb(P(.04f, .5f, .46f), P(.3f, .4f, .5f), .05f, .04f, 8).Mirror().Paint(Ink));
        s.Add(Lathe(8, .005f, (0, 0), (.045f, 0), (0, .13f)).Turn(0, 180).Move(.12f, -.12f, .74f).Paint(Snow),
            Lathe(8, .005f, (0, 0), (.045f, 0), (0, .13f)).Turn(0, 180).Move(.32f, -.12f, .74f).Paint(Snow));
        return s;
    }

    /// <summary>An arm that points to the right, with a paw that looks at the player.</summary>
    static Solid Paw(string colour, bool floury)
    {
        var s = Limb(P(0, 0, 0), P(.55f, 0, .18f), .16f, .15f, 16).Metal(TinTales.Fur, .4f)
            .Add(Egg(.27f, .27f, .14f, 24).Move(.76f, .02f, .24f).Paint(colour, roughness: .8f));
        string pads = floury ? "#e2b8bd" : "#656b80";
        for (int i = -1; i <= 1; i++)
            s.Add(Ball(.11f, 14).Move(.8f + i * .17f, .26f - .04f * Abs(i), .24f).Paint(colour, roughness: .8f),
            Egg(.05f, .06f, .03f, 12).Move(.8f + i * .17f, .27f - .04f * Abs(i), .34f).Paint(pads));
        s.Add(Egg(.12f, .1f, .04f, 16).Move(.77f, -.02f, .37f).Paint(pads));
        if (floury) for (int i = 0; i < 7; i++)
            s.Add(Ball(.04f + i % 3 * .02f, 8).Move(.5f + i * .1f, -.28f - i % 3 * .1f, .26f).Felt(Snow, .6f));
        return s;
    }

    /// <summary>The horns and ears of a kid, .46 wide, for the top of a rogue.</summary>
    static Toy Horns() => Tube(.035f, .012f, 10, 1, P(.06f, 0, 0), P(.1f, .12f, 0), P(.2f, .17f, -.02f)).Mirror().Wood(Plank)
        .Add(Egg(.13f, .05f, .03f, 14).Turn(0, 0, -20).Move(.23f, -.12f, 0).Mirror().Felt(Cream, .5f));
}
