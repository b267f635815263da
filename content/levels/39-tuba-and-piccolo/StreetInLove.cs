using static System.MathF;
using static Models.TubaAndPiccolo;

namespace Models;

/// <summary>Levels 385 to 387: a pane, a street full of crockery, and a ladder.</summary>
public sealed class StreetInLove : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("great-pane", Kind.Thing, Pane) { Finest = .6f },
        new("street-bell", Kind.Thing, static () => BellTower()) { Finest = .6f },
        new("sill-shelf", Kind.Thing, static () => SillShelf()) { Finest = .6f },
        new("china-cart", Kind.Thing, static () => ChinaCart(false)) { Finest = .6f },
        new("mother-cart", Kind.Thing, static () => ChinaCart(true)) { Finest = .6f },
        new("sill-bridge", Kind.Thing, SillBridge) { Finest = .55f },
        new("love-ladder", Kind.Thing, Ladder) { Finest = .6f },
    ];

    // ---------------------------------------------------------------- 385: the pane

    /// <summary>A pane, 2.9 wide and 2.7 high, with a white cross, and a man with an anxious moustache at either end. It stands on the ground.</summary>
    static Toy Pane()
    {
        const float wide = 2.9f, high = 2.7f, middle = 1.75f;
        var s = Box(wide, high, .03f, .005f).Move(0, middle, 0).Paint("#b9e0e8", Surface.Glass, .1f);
        s.Add(Box(.14f, high + .2f, .16f, .02f).Move(wide / 2 + .06f, middle, 0).Mirror().Wood(Oak),
            Box(wide + .2f, .13f, .16f, .02f).Move(0,
            middle + high / 2, 0).Wood(Oak), Box(wide + .2f, .13f, .16f, .02f).Move(0, middle - high / 2, 0).Wood(Oak));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(-.9f, middle - x * .8f, .04f), P(.9f, middle + x * .8f, .04f), .045f, .045f, 8)
            .Paint(Snow));
        for (int i = 0; i < 3; i++) s.Add(Limb(P(.85f + i * .14f, middle + .5f + i * .1f, .03f),
            P(1.1f + i * .1f, middle + .9f, .03f), .018f,
            .018f, 6).Paint(Snow));
        var toy = new Toy().Part("pane", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            string n = x < 0 ? "1" : "2";
            var man = Lathe(26, .03f, (0, .42f), (.2f, .42f), (.27f, .7f), (.2f, 1.12f), (0, 1.18f)).Felt(x < 0 ? Coat : "#7d8a6c",
                .5f).Add(Limb(P(.1f, .06f, 0), P(.1f, .5f, 0), .07f, .07f, 8).Mirror().Felt(Walnut, .5f),
                Egg(.1f, .06f, .17f, 12).Move(.11f, .06f,
                .05f).Mirror().Gloss(Ink, .3f));
            man.Add(Limb(P(-x * .16f, 1, .06f), P(-x * .5f, 1.2f, .1f), .06f, .05f, 8).Felt(Lace, .5f),
                Limb(P(-x * .16f, .9f, .06f), P(-x * .5f,
                .7f, .1f), .06f, .05f, 8).Felt(Lace, .5f));
            var head = Egg(.22f, .24f, .2f, 24).Move(0, .18f, 0).Paint("#e9bd95")
                .Add(Eyes(.085f, .062f).Move(0, .24f, .17f), Egg(.13f, .045f, .05f,
                14).Turn(0, 0, -24).Move(.1f, .1f, .19f).Mirror().Felt(Walnut, .6f), Ball(.045f, 10).Move(0, .17f,
                .21f).Paint("#dfa98a"), Egg(.23f,
                .1f, .21f, 18).Move(0, .38f, 0).Felt(Stone, .5f));
            toy.Part("glazier" + n, "pane", P(x * (wide / 2 + .56f), 0, 0), man).Part("face" + n, "glazier" + n, P(0, 1.14f, 0), head);
        }
        return toy;
    }

    /// <summary>A little tower with a bell, 4 high.</summary>
    static Solid BellTower()
    {
        var s = Box(1.3f, 3, 1, .03f).Move(0, .9f, 0).Paint(Lace).Add(Limb(P(.55f, 2.4f, .4f), P(.55f, 3.3f, .4f), .06f, .06f,
            8).Mirror().Paint(Lace), Lathe(4, .02f, (0, 3.3f), (1.05f, 3.3f), (0, 4.5f)).Turn(45).Paint("#a9837c"));
        return s.Add(Lathe(24, .015f, (.3f, 2.6f), (.33f, 2.6f), (.2f, 2.9f), (.1f, 3.05f), (0, 3.07f), (0, 3.02f), (.18f, 2.88f), (.3f,
            2.6f)).Metal(Gold, .2f), Ball(.07f, 12).Move(0, 2.6f, 0).Metal(Steel));
    }

    /// <summary>A sill on two brackets, 1.7 wide, placed by its top.</summary>
    static Solid SillShelf() => Box(1.7f, .08f, .5f, .02f).Move(0, -.04f, 0).Paint(Lace).Add(Box(1.5f, .6f, .06f, .02f).Move(0, -.4f,
        .1f).Paint(Hers), Limb(P(.6f, -3.4f, 0), P(.6f, -.1f, 0), .05f, .05f, 8).Mirror().Wood(Walnut));

    // ---------------------------------------------------------------- 386: the eve of the wedding

    /// <summary>A cart with a beaming face, 2 wide; its "load" is at 1.1. His mother's has her in it.</summary>
    static Toy ChinaCart(bool mother)
    {
        string wood = mother ? Hers : "#c7a06c";
        var s = Box(2, .62f, .8f, .06f).Move(0, .76f, 0).Wood(wood)
            .Add(Box(2.1f, .07f, .9f, .02f).Move(0, 1.06f, 0).Wood(Plank), Face(.42f).Move(0,
            .86f, .42f));
        if (mother) s.Add(LadyHead().Size(.9f).Move(1.2f, 1.3f, .1f),
            Lathe(24, .02f, (0, .6f), (.3f, .6f), (.2f, 1.3f), (0, 1.32f)).Move(1.2f, 0,
            .1f).Felt(Rose, .5f));
        var toy = new Toy().Part("cart", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            var wheel = Ringlet(.27f, .05f, 26, 6).Wood(Walnut).Add(Ball(.06f, 10).Metal(Gold));
            for (int i = 0; i < 3; i++) wheel.Add(Limb(P(.26f * Sin(i * PI / 3), .26f * Cos(i * PI / 3), 0), P(-.26f * Sin(i * PI / 3),
                -.26f * Cos(i * PI / 3), 0), .022f, .022f, 5).Wood(Oak));
            toy.Part(x < 0 ? "wheel1" : "wheel2", "cart", P(x * .66f, .32f, .44f), wheel);
        }
        return toy.Part("load", "cart", P(0, 1.1f, .1f));
    }

    // ---------------------------------------------------------------- 387: the ladder

    /// <summary>
    /// A covered bridge over the street with four windows, 5.4 wide; its sills are at 2. "1" to "4" look out, each with a striped "pillow1" to "pillow4" behind
    /// the head, 1 apart from the sill when ducked. It stands on the ground.
    /// </summary>
    static Toy SillBridge()
    {
        var s = Box(5.6f, 1.1f, .5f, .03f).Move(0, 1.46f, 0).Paint("#d9c7a8")
            .Add(Box(5.8f, .1f, .8f, .02f).Move(0, 2, .04f).Wood(Walnut), Box(5.8f,
            .16f, .7f, .03f).Move(0, 3.24f, 0).Wood(Walnut));
        for (int i = 0; i < 5; i++) s.Add(Box(.24f, 1.24f, .4f, .02f).Move(-2.66f + i * 1.33f, 2.62f, 0).Paint(Lace));
        for (int i = 0; i < 15; i++) s.Add(Detail.Far(.6f, () => Box(.37f, .06f, .8f, .015f)).Turn(0, 24).Move(-2.7f + i * .386f, 3.42f,
            .1f).Paint(i % 2 == 0 ? "#a9837c" : "#b8948c"));
        s.Add(Limb(P(2.6f, -1, 0), P(2.6f, 1.4f, 0), .11f, .1f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), s);
        for (int i = 0; i < 4; i++)
        {
            var pillow = Box(1.06f, .94f, .12f, .055f).Felt(Lace, .5f);
            for (int k = 0; k < 3; k++) pillow.Add(Box(.09f, .9f, .135f, .03f).Move(-.3f + k * .3f, 0, 0)
                .Felt(i % 2 == 0 ? His : Hers, .5f));
            toy.Part($"{i + 1}", "bridge", P(-1.995f + i * 1.33f, 2.05f, 0)).Part($"pillow{i + 1}", $"{i + 1}", P(0, .6f, -.32f), pillow);
        }
        return toy;
    }

    /// <summary>He carries a ladder, "ladder", 5 long, and turns round with it. Somebody can sit on its far end, "end".</summary>
    static Toy Ladder()
    {
        var toy = AddMan(new Toy().Part("street", "", P(0, 0, 0)), "street", P(0, 0, 0), plays: false);
        toy.On("man", Limb(P(.36f, 1.08f, .05f), P(.56f, 1.34f, .2f), .08f, .065f, 10).Metal(Steel), Ball(.1f, 14).Move(.56f, 1.36f,
            .22f).Felt(Snow, .5f));
        toy.On("man", Limb(P(-.36f, 1.08f, .05f), P(-.56f, 1.34f, .2f), .08f, .065f, 10).Metal(Steel), Ball(.1f, 14).Move(-.56f, 1.36f,
            .22f).Felt(Snow, .5f));
        var ladder = Limb(P(-2.5f, .17f, 0), P(2.5f, .17f, 0), .045f, .045f, 8)
            .Add(Limb(P(-2.5f, -.17f, 0), P(2.5f, -.17f, 0), .045f, .045f, 8));
        for (int i = 0; i < 15; i++) ladder.Add(Limb(P(-2.4f + i * .343f, -.17f, 0), P(-2.4f + i * .343f, .17f, 0), .03f, .03f, 6));
        return toy.Part("ladder", "street", P(0, 1.38f, .3f), ladder.Wood("#c98f58")).Part("end", "ladder", P(2.1f, .2f, 0));
    }
}
