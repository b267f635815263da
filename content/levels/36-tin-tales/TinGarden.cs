using static System.MathF;

namespace Models;

/// <summary>Levels 353 and 354: a stubborn turnip, and a beanstalk with somebody behind each leaf.</summary>
public sealed class TinGarden : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("stubborn-turnip", Kind.Thing, Turnip) { Finest = .5f },
        new("turnip-pullers", Kind.Thing, Pullers) { Finest = .5f },
        new("turnip-mouse", Kind.Thing, Mouse) { Finest = .6f },
        new("turnip-dam", Kind.Thing, Dam) { Finest = .6f },
        new("golden-apple", Kind.Hanging, GoldenApple) { Finest = .6f },
        new("panting-beanstalk", Kind.Thing, Beanstalk) { Finest = .5f },
        new("beanstalk-can", Kind.Hanging, WateringCan) { Finest = .6f },
    ];

    const string Stalk = "#7f9f74", Leaves = "#8fb083", Vein = "#b5cba6", Earth = "#9a7d68";

    // ---------------------------------------------------------------- 353: the turnip

    /// <summary>A turnip like a hut, 2.4 wide and 3 high with its leaves. It sits in the ground, and doesn't want to leave.</summary>
    static Toy Turnip()
    {
        var root = Lathe(36, .05f, (0, -.3f), (.75f, -.1f), (1.15f, .5f), (1.1f, 1.15f), (.6f, 1.6f), (0, 1.65f))
            .Paint("#e9dfe6", roughness: .5f)
            .Add(Lathe(36, .04f, (1.02f, 1.12f), (1.12f, 1.15f), (.62f, 1.62f), (0, 1.68f), (0, 1.5f), (.5f, 1.5f))
                .Paint("#a98bb2", roughness: .5f),
                Eyes(.34f, .2f).Move(0, .98f, 1), Limb(P(.14f, 1.22f, 1.14f), P(.56f, 1.36f, 1), .06f, .05f, 10).Mirror().Paint("#7f6488"),
                Tube(.04f, .04f, 8, 1, P(-.3f, .42f, 1.08f), P(0, .53f, 1.15f), P(.3f, .42f, 1.08f)).Paint(Ink),
                Egg(.14f, .09f, .05f, 14).Move(.62f, .62f, .93f).Mirror().Paint(Cheek));
        var toy = new Toy().Part("field", "", P(0, 0, 0), Lathe(36, .05f, (0, 0), (1.7f, 0), (1.3f, .22f), (0, .24f)).Felt(Earth, .8f))
            .Part("turnip", "field", P(0, .05f, 0), root)
            .Part("leaves", "turnip", P(0, 1.55f, 0));
        for (int i = -2; i <= 2; i++)
            toy.On("leaves", Limb(P(0, 0, 0), P(i * .22f, .6f, 0), .07f, .05f, 8).Paint(Vein),
                Egg(.2f, .46f, .06f, 20).Turn(0, 0, -i * 20).Move(i * .38f, .95f - .08f * Abs(i), .04f * i).Felt(Leaves, .5f));
        return toy;
    }

    /// <summary>On a page: three little men pull to the right, or lie on one heap.</summary>
    internal static Solid Pull(bool isHeap)
    {
        var s = isHeap ? new Solid() : Placards.Line(.025f, Pine, (-.5f, -.12f), (.5f, -.12f));
        foreach (var (i, coat) in new[] { "#5f87c4", "#9a6fb0", "#c98a3f" }.Index())
        {
            var man = Egg(.13f, .18f, .04f, 18).Paint(coat).Add(Placards.Line(.03f, coat, (-.1f, -.28f), (0, -.08f), (.1f, -.28f)),
                Disc(.03f, .1f, .004f, 10).Move(.045f, .06f, 0).Mirror().Paint(Snow));
            s.Add(isHeap ? man.Turn(0, 0, 80 + i * 100).Move(i * .24f - .24f, i == 1 ? .06f : -.22f, i * .02f)
                : man.Turn(0, 0, 22).Move(i * .33f - .36f, -.06f, .02f));
        }
        return s;
    }

    /// <summary>Where the pullers stand while they pull. In a heap they lie elsewhere, as a clip says.</summary>
    const float Between = .66f;

    /// <summary>Five little tin men, .66 apart, who pull at each other and at a rope to the right, or tumble ("body1"). "1" to "5" are the
    /// trays above them, .9 high and .5 wide.</summary>
    static Toy Pullers()
    {
        var toy = new Toy().Part("team", "", P(0, 0, 0));
        string[] coats = ["#6f8fc0", "#a47ab5", "#7fae72", "#cf9a55", "#5fa7a9"];
        for (int i = 0; i < 5; i++)
            toy.Part($"man{i + 1}", "team", P((i - 2) * Between, 0, 0), Box(.5f, .04f, .5f, .012f).Move(0, .9f, 0).Wood(Plank),
                    Limb(P(0, .55f, 0), P(0, .9f, 0), .03f, .03f, 8).Metal(Brass))
                .Part($"{i + 1}", $"man{i + 1}", P(0, .93f, 0))
                .Part($"body{i + 1}", $"man{i + 1}", P(0, .36f, 0), Puller(coats[i]).Move(0, -.36f, 0));
        return toy;
    }

    static Solid Puller(string coat) =>
        Egg(.24f, .3f, .2f, 20).Move(0, .36f, 0).Metal(coat, .35f)
        .Add(Eyes(.085f, .06f).Move(.03f, .47f, .18f), Smile(.06f, .03f, .012f).Move(.03f, .33f, .2f),
        Limb(P(.08f, .1f, 0), P(.14f, .02f, .06f), .05f, .06f, 10).Mirror().Metal(Steel),
        Limb(P(.18f, .4f, .06f), P(.46f, .36f, .1f), .045f, .045f, 10).Metal(TinTales.Light),
        Ball(.065f, 12).Move(.48f, .36f, .1f).Metal(Brass),
        Limb(P(-.18f, .4f, .02f), P(-.1f, .2f, .16f), .045f, .045f, 10).Metal(TinTales.Light));

    /// <summary>A dam, 6 wide and 1.2 high, for whoever pulls from above.</summary>
    static Toy Dam()
    {
        var s = Box(6, .1f, 1.6f, .03f).Move(0, 1.15f, -.3f).Felt("#dfe6ee", .6f);
        for (int i = 0; i < 15; i++)
            s.Add(Limb(P(-2.8f + i * .4f, 0, .1f), P(-2.8f + i * .4f, 1.1f, .05f), .19f, .17f, 12).Wood(i % 2 == 0 ? Oak : Plank));
        return s;
    }

    /// <summary>A mouse, .7 high, with a place on its head, "1".</summary>
    static Toy Mouse()
    {
        const string fur = "#b7b0bd";
        return new Toy().Part("mouse", "", P(0, 0, 0), Egg(.24f, .27f, .22f, 22).Move(0, .25f, 0).Felt(fur, .5f),
            Egg(.2f, .18f, .18f, 22).Move(.05f, .56f, .06f).Felt(fur, .5f),
            Ball(.13f, 16).Size(1, 1, .4f).Move(.2f, .72f, 0).Mirror().Felt("#dcb3b8", .5f),
            Eyes(.07f, .05f).Move(.05f, .6f, .2f), Ball(.035f, 10).Move(.06f, .52f, .25f).Gloss(Coral),
            Tube(.025f, .012f, 6, 1, P(-.2f, .12f, -.05f), P(-.45f, .1f, 0), P(-.6f, .3f, 0)).Paint("#dcb3b8"))
            .Part("1", "mouse", P(.05f, .73f, .06f));
    }

    static Toy GoldenApple() => new Toy()
        .Part("apple", "", P(0, 0, 0), Lathe(24, .04f, (0, .05f), (.12f, 0), (.24f, .12f), (.25f, .28f), (.13f, .39f), (0, .34f))
        .Metal("#f2bd3f", .18f)
        .Add(Limb(P(0, .33f, 0), P(.03f, .47f, 0), .018f, .014f, 6).Wood(Walnut),
            Egg(.1f, .04f, .02f, 12).Turn(0, 0, 24).Move(.12f, .44f, 0).Felt(Leaf))).Grow(.64f);

    // ---------------------------------------------------------------- 354: the beanstalk

    /// <summary>Where the leaves are; the lowest is at the left.</summary>
    static readonly (float X, float Y)[] leaves = [(-1.15f, .9f), (1.15f, 1.6f), (-1.15f, 2.3f), (1.15f, 3)];

    /// <summary>
    /// A beanstalk, 5 wide, up to a cloud. "1" to "4" hide behind its leaves, from the lowest at the left on, "robot1" to "robot3" climb
    /// from leaf to leaf and rest before them,
    /// "tendril1" to "tendril3" carry plates, and "door" is in the cloud.
    /// </summary>
    static Toy Beanstalk()
    {
        var s = Tube(.3f, .13f, 16, 1, [.. Enumerable.Range(0, 12).Select(static i => P(.13f * Sin(i * 1.1f), i * .4f, -.25f))])
            .Paint(Stalk, roughness: .6f).Add(
            Tube(.07f, .05f, 10, 1, [.. Enumerable.Range(0, 34)
            .Select(static i => P(.13f * Sin(i * .37f) + .27f * Sin(i * .8f), i * .135f, -.25f + .27f * Cos(i * .8f)))])
            .Paint(Vein, roughness: .6f));
        var toy = new Toy().Part("stalk", "", P(0, 0, 0), s);
        for (int i = 0; i < leaves.Length; i++)
        {
            var (x, y) = leaves[i];
            int side = x < 0 ? -1 : 1;
            toy.On("stalk", BigLeaf(side).Move(x, y, 0)).Part($"{i + 1}", "stalk", P(x * .66f, y + .02f, -.2f));
        }
        for (int i = 0; i < 3; i++) toy.Part($"robot{i + 1}", "stalk", P(leaves[i].X * .62f, leaves[i].Y + .08f, .3f));
        AddTendril(toy, 1, P(.2f, .75f, 0), P(1.15f, .82f, .05f));
        AddTendril(toy, 2, P(-.2f, 1.7f, 0), P(-2.15f, 1.95f, .05f));
        AddTendril(toy, 3, P(.2f, 2.4f, 0), P(2.2f, 2.62f, .05f));
        (float X, float Y, float R)[] puffs = [(-1.9f, 4.75f, .42f), (-1.35f, 4.9f, .55f), (-.6f, 4.95f, .6f), (.25f, 5, .62f),
            (1.05f, 4.92f, .58f), (1.75f, 4.8f, .45f)];
        foreach (var (px, py, r) in puffs) toy.On("stalk", Egg(r, r * .72f, r * .7f, 22).Move(px, py, -.15f).Felt(Snow, .9f));
        return toy.Part("door", "stalk", P(-1.5f, 4.52f, .3f));
    }

    /// <summary>A leaf that bears somebody, and hides somebody else behind its blade, .56 high.</summary>
    static Solid BigLeaf(int side)
    {
        Vector2[] blade = [new(-.95f, .12f), new(-.6f, -.12f), new(.1f, -.16f), new(.5f, 0), new(.86f, .42f), new(.4f, .54f),
            new(-.3f, .57f), new(-.85f, .46f)];
        var s = Cut(blade, .08f, .03f, .08f).Move(-.15f, 0, .08f).Felt(Leaves, .5f)
            .Add(Tube(.022f, .014f, 8, 1, P(-1, .12f, .13f), P(-.2f, .2f, .13f), P(.62f, .38f, .13f)).Paint(Vein),
            Box(1.5f, .06f, 1, .02f).Move(-.3f, .03f, .3f).Felt(Leaves, .5f),
            Limb(P(-1, -.2f, -.2f), P(-.5f, 0, 0), .07f, .06f, 10).Paint(Stalk));
        for (int i = 0; i < 4; i++)
            s.Add(Tube(.013f, .008f, 6, 1, P(-.7f + i * .3f, .15f + i * .04f, .13f), P(-.62f + i * .3f, .36f + i * .02f, .13f),
            P(-.66f + i * .3f, .5f, .13f)).Paint(Vein));
        return side < 0 ? s.Size(-1, 1, 1) : s;
    }

    static void AddTendril(Toy toy, int number, Vector3 from, Vector3 to) => toy
        .On("stalk", Tube(.04f, .03f, 8, 1, from, Vector3.Lerp(from, to, .5f) - P(0, .12f, 0), to - P(0, .06f, 0)).Paint(Vein),
            Lid(.13f, .04f, 18).Move(to).Paint(Vein))
        .Part($"tendril{number}", "stalk", to);

    static Toy WateringCan() => Lathe(20, .02f, (0, -.2f), (.15f, -.2f), (.17f, .02f), (0, .03f)).Metal(Tin, .3f)
        .Add(Limb(P(.13f, -.12f, 0), P(.36f, .06f, 0), .03f, .025f, 8).Metal(Tin, .3f),
        Lathe(14, .01f, (0, 0), (.03f, 0), (.07f, .05f), (0, .06f)).Turn(0, 0, -50).Move(.36f, .06f, 0).Metal(Brass, .3f),
        Ringlet(.11f, .02f, 18, 6).Move(0, .06f, 0).Metal(Brass, .3f));
}
