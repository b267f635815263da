using static System.MathF;

namespace Models;

/// <summary>Levels 394 to 396: a frozen mirror, a penguin who keeps bottles turning, and a hat as large as a bath.</summary>
public sealed class SnowActs : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("frozen-mirror", Kind.Hanging, Mirror) { Finest = .5f, Look = Look.Snow },
        new("stick-penguin", Kind.Hanging, Sticks) { Finest = .5f, Look = Look.Snow },
        new("penguin-tea", Kind.Hanging, static () => TeaCup()) { Finest = .5f },
        new("hat-round", Kind.Thing, HatRound) { Finest = .46f, Look = Look.Snow },
    ];

    const string Ice = "#bfdcec", Frost = "#e6f2fa", Coat = "#46506e", Bill = "#eaa648";

    // ---------------------------------------------------------------- 394: the mirror

    /// <summary>
    /// A mirror of ice, 4.6 wide and 2.9 high, on a rink of the same width, with a frosty face on its frame. "image" is whoever skates before it, and "lit" a line of light in its
    /// middle. It is placed by the rink.
    /// </summary>
    static Toy Mirror()
    {
        var s = Box(5, .3f, 1.7f, .05f).Move(0, -.15f, .5f).Gloss(Ice, .1f)
            .Add(Box(4.9f, 4.6f, 1.5f, .05f).Move(0, -2.6f, .5f).Felt(Frost, .3f),
            Box(4.6f, 2.4f, .1f, .03f).Move(0, 1.3f, -.34f).Gloss("#8fbcd6", .08f));
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.16f, .16f, 12, .6f, P(x * 2.35f, 0, -.28f), P(x * 2.4f, 1.4f, -.28f),
            P(x * 2.2f, 2.5f, -.28f)).Felt(Frost, .3f), Ball(.24f, 18).Move(x * 2.22f, 2.6f, -.26f).Felt(Frost, .3f));
        s.Add(Tube(.16f, .16f, 12, .6f, P(-2.2f, 2.54f, -.28f), P(-1, 2.66f, -.28f), P(1, 2.66f, -.28f), P(2.2f, 2.54f, -.28f))
            .Felt(Frost, .3f));
        for (int i = 0; i < 4; i++) s.Add(Box(.1f + .08f * (i % 2), 1.5f, .02f, 0).Turn(0, 0, -28)
            .Move(-1.5f + i * .95f, 1.2f + .3f * (i % 2), -.285f).Gloss("#a9cfe4", .1f));
        for (int i = 0; i < 13; i++) s.Add(Lathe(8, 0, (0, -.2f - .12f * (i % 3)), (.06f, 0), (0, .02f)).Move(-2.1f + i * .35f, 2.52f, -.2f)
            .Gloss(Frost, .1f));
        var toy = new Toy().Part("mirror", "", P(0, 0, 0), s);
        // a sour face, and eyebrows of rime
        toy.Part("face", "mirror", P(0, 2.76f, -.16f), Egg(.5f, .44f, .26f, 30).Felt(Frost, .3f), Eyes(.17f, .1f).Move(0, .08f, .22f),
            Egg(.17f, .05f, .05f, 12).Turn(0, 0, 16).Move(.19f, .25f, .22f).Mirror().Felt("#cfe3f0", .3f),
            Lathe(12, 0, (0, 0), (.07f, 0), (0, .3f)).Turn(0, 150).Move(0, -.02f, .22f).Gloss("#9cc6dd", .1f),
            Smile(.13f, -.05f, .02f).Move(0, -.26f, .22f));
        for (int i = -2; i <= 2; i++) toy.On("face", Lathe(8, 0, (0, 0), (.07f, 0), (0, .3f - .05f * Abs(i))).Turn(0, 0, -i * 24).Move(i
            * .17f, .38f - .04f * i * i, 0).Gloss("#a9cfe4", .1f));
        // her image, in frost
        var image = Disc(.17f, .02f, .004f, 22).Move(0, 1.06f, 0)
            .Add(Cut([new(-.3f, .36f), new(.3f, .36f), new(.1f, .9f), new(-.1f, .9f)], .02f, .004f),
            Limb(P(.08f, .8f, 0), P(.46f, .96f, 0), .05f, .04f, 6).Mirror().Size(1, 1, .3f),
            Limb(P(.1f, .4f, 0), P(.14f, .03f, 0), .055f, .05f, 6).Mirror().Size(1, 1, .3f),
            Cut([new(-.2f, 1.1f), new(.2f, 1.1f), new(.12f, 1.27f), new(-.12f, 1.27f)], .03f, .004f));
        return toy.Part("image", "mirror", P(0, .06f, -.27f), image.Size(1.15f).Paint("#eaf6ff"))
            .Part("lit", "mirror", P(0, 1.3f, -.27f), Box(.06f, 2.3f, .03f, .01f).Glow("#ffd37a"));
    }

    // ---------------------------------------------------------------- 395: the penguin

    static Solid Tails()
    {
        var s = Egg(.36f, .52f, .32f, 28).Move(0, .54f, 0).Add(Egg(.29f, .28f, .27f, 24).Move(0, 1.12f, 0)).Paint(Coat)
            .Add(Egg(.27f, .42f, .16f, 22).Move(0, .5f, .2f).Paint(Snow), Egg(.21f, .18f, .1f, 18).Move(0, 1.1f, .2f).Paint(Snow),
            Eyes(.09f, .06f).Move(0, 1.17f, .28f), Egg(.075f, .05f, .13f, 12).Move(0, 1.05f, .32f).Paint(Bill),
            Egg(.14f, .045f, .18f, 12).Move(.15f, .03f, .1f).Mirror().Paint(Bill),
            Cut([new(-.13f, -.07f), new(0, -.02f), new(.13f, -.07f), new(.13f, .07f), new(0, .02f), new(-.13f, .07f)], .05f, .012f)
            .Move(0, .88f, .3f).Felt(FlyingCircus.Rose, .5f));
        // tails that are much too long
        return s.Add(Tube(.13f, .06f, 10, .7f, P(.14f, .4f, -.2f), P(.2f, .06f, -.42f), P(.26f, .04f, -.86f)).Mirror()
            .Felt("#39415c", .5f));
    }

    /// <summary>
    /// A penguin on a plank, 5 wide, and six sticks behind him that sway about their foot, "stick1" to "stick6", with "1" to "6" on their tops, 1.3 to 2.2 higher. He is placed by his
    /// plank.
    /// </summary>
    static Toy Sticks()
    {
        var s = Box(5, .1f, .7f, .03f).Move(0, -.05f, .06f).Wood(Plank)
            .Add(Box(5.06f, .26f, .06f, .02f).Move(0, -.14f, .42f).Paint(FlyingCircus.Dusk),
            Limb(P(2.1f, -.1f, 0), P(2.2f, -5, 0), .1f, .12f, 10).Mirror().Wood(Oak),
            Limb(P(.7f, -.1f, 0), P(.7f, -5, 0), .09f, .1f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 11; i++) s.Add(Star(.09f, .03f).Move(-2.3f + i * .46f, -.14f, .46f)
            .Paint(i % 2 == 0 ? FlyingCircus.Canvas : FlyingCircus.Straw));
        var toy = new Toy().Part("plank", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++)
        {
            float high = 1.5f + .3f * (i % 3 == 1 ? 2 : i % 3 == 2 ? 1 : 0);
            toy.Part($"stick{i + 1}", "plank", P(-2.05f + i * .82f, 0, -.22f),
                Limb(P(0, 0, 0), P(0, high - .08f, 0), .03f, .022f, 8).Wood(Oak),
                Lid(.2f, .04f, 22).Move(0, high - .04f, 0).Paint(FlyingCircus.Straw))
                .Part($"{i + 1}", $"stick{i + 1}", P(0, high, 0));
        }
        toy.Part("penguin", "plank", P(0, 0, .2f), Tails());
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "wing1" : "wing2", "penguin", P(x * .34f, .84f, 0),
                Egg(.09f, .32f, .14f, 16).Turn(0, 0, x * 20).Move(x * .08f, -.24f, 0).Paint(Coat));
        return toy;
    }

    /// <summary>A cup that steams, for a hand.</summary>
    static Solid TeaCup() => Lathe(22, .01f, (0, 0), (.07f, 0), (.13f, .16f), (.115f, .16f), (0, .12f)).Gloss(Snow, .2f)
        .Add(Lid(.17f, .015f, 22).Gloss(FlyingCircus.Rose, .2f), Ringlet(.05f, .014f, 14, 6).Move(.14f, .08f, 0).Gloss(Snow, .2f),
        Tube(.02f, .01f, 6, 1, P(0, .18f, 0), P(.04f, .28f, 0), P(-.03f, .38f, 0), P(.02f, .5f, 0)).Felt("#eef4fb", .6f));

    // ---------------------------------------------------------------- 396: the hat goes round

    /// <summary>
    /// A hat like a bathtub, 2 wide, which a clown pushes, before three benches of penguins, 2, 3 and 4 in a row. "1" to "3" are what they throw, a bunch from each "bench", and all of it
    /// passes the brim, 1.6 above the ice. It stands on the ground.
    /// </summary>
    static Toy HatRound()
    {
        var toy = new Toy().Part("ice", "", P(0, 0, 0), Egg(3.1f, .08f, 1.2f, 34).Move(0, 0, 0).Gloss(Ice, .1f));
        for (int row = 0; row < 3; row++)
        {
            float y = 1.24f + row * .62f, half = .62f + row * .36f, x = (row - 1) * 1.72f;
            toy.Part($"bench{row + 1}", "ice", P(x, y, -1.3f), Box(half * 2, .09f, .4f, .02f).Wood(Plank),
                Limb(P(half - .14f, -.04f, 0), P(half - .14f, -y, 0), .05f, .05f, 8).Mirror().Wood(Oak));
            for (int i = 0; i < row + 2; i++)
                toy.On($"bench{row + 1}", Guest(row - 1).Turn((i - (row + 1) / 2f) * -12).Size(.62f).Move((i - (row + 1) / 2f) * .42f, .04f, 0));
        }
        var hat = Lathe(38, .02f, (0, .16f), (.72f, .16f), (.8f, .3f), (.74f, 1.26f), (1.16f, 1.38f), (1.16f, 1.46f), (.7f, 1.4f),
            (.68f, .5f), (0, .46f)).Size(1, 1, .8f).Felt(FlyingCircus.Night, .5f)
            .Add(Band(.74f, .81f, .98f, 1.18f).Size(1, 1, .8f).Felt(FlyingCircus.Rose, .5f), Face(.5f).Move(0, .72f, .63f),
            Ball(.13f, 14).Move(.52f, .12f, .4f).Mirror().Metal(Brass));
        toy.Part("hat", "ice", P(0, 0, .5f), hat);
        // who pushes it
        toy.Part("clown", "hat", P(-1.36f, 0, .1f),
            Egg(.36f, .48f, .3f, 28).Move(0, .62f, 0).Felt(FlyingCircus.Straw, .5f).Where(static p => p.X > 0, FlyingCircus.Sage),
            Ball(.27f, 26).Move(.06f, 1.26f, .04f).Paint("#f4d8bd"), Ball(.075f, 14).Move(.08f, 1.24f, .32f).Paint(Coral),
            Eyes(.1f, .06f).Move(.08f, 1.34f, .26f), Smile(.13f, .07f, .025f).Move(.08f, 1.13f, .28f),
            Ball(.15f, 14).Move(.27f, 1.34f, -.04f).Mirror().Move(.06f, 0, 0).Felt("#c98252", .8f),
            Lathe(20, .01f, (0, 0), (.12f, 0), (.02f, .3f), (0, .3f)).Turn(0, 0, -10).Move(.08f, 1.5f, 0).Felt(FlyingCircus.Night, .5f),
            Limb(P(.26f, .84f, .1f), P(.62f, .96f, .16f), .09f, .08f, 10).Felt(FlyingCircus.Sage, .5f),
            Ball(.1f, 12).Move(.64f, .97f, .16f).Paint(Snow),
            Limb(P(.14f, .3f, 0), P(.04f, .08f, 0), .1f, .1f, 10).Felt(FlyingCircus.Straw, .5f),
            Egg(.24f, .09f, .14f, 14).Move(.1f, .07f, .1f).Gloss("#8a5a52", .3f),
            Egg(.24f, .09f, .14f, 14).Move(-.24f, .07f, -.02f).Gloss("#8a5a52", .3f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "ice", P((i - 1) * 1.72f, 2.2f + i * .62f, -1));
        return toy;
    }

    /// <summary>A penguin who watches, 1 high. One wing still points to where something flies.</summary>
    static Solid Guest(int side) => Egg(.27f, .46f, .24f, 18).Move(0, .44f, 0).Paint(Coat)
        .Add(Egg(.2f, .36f, .12f, 16).Move(0, .4f, .14f).Paint(Snow), Eyes(.08f, .05f).Move(0, .72f, .18f),
        Egg(.055f, .035f, .09f, 10).Move(0, .64f, .23f).Paint(Bill),
        Egg(.08f, .27f, .06f, 12).Move(0, .24f, 0).Turn(0, 0, side > 0 ? 58 : -58).Move(side > 0 ? -.2f : .2f, .56f, .08f).Paint("#5f6b8e"));
}
