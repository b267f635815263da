using static System.MathF;

namespace Models;

/// <summary>Levels 259 and 260: bathtubs under sail, and clouds that drive bumper cars.</summary>
public sealed class BumperClouds : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sail-tub", Kind.Hanging, () => Tub(false)) { Finest = .56f },
        new("walrus-tub", Kind.Hanging, () => Tub(true)) { Finest = .56f },
        new("bumper-ring", Kind.Hanging, Ring) { Finest = .48f },
    ];

    // ---------------------------------------------------------------- 259: tubs

    /// <summary>A bathtub on wheels with a towel for a sail, and "1" on the board across it. Its skipper is a duckling, or the walrus. It is placed by its brim.</summary>
    static Toy Tub(bool isWalrus)
    {
        var tub = Lathe(36, .03f, (0, -.62f), (.5f, -.62f), (.66f, -.4f), (.74f, -.04f), (.8f, 0), (.78f, .05f), (.7f, .04f),
            (.66f, -.06f), (0, -.06f)).Size(1.3f, 1, .72f).Gloss(Cream, .2f)
            .Add(Band(.695f, .75f, -.28f, -.2f).Size(1.3f, 1, .72f).Metal(Brass),
            Lid(.67f, .03f, 30).Size(1.3f, 1, .72f).Move(0, -.04f, 0).Gloss("#9fd0e0", .12f), Face(.26f).Move(.1f, -.26f, .53f));
        for (int i = 0; i < 14; i++) tub.Add(Detail.Far(.4f, static () => Ball(1, 14)).Size(.08f + .04f * Sin(i * 2.3f))
            .Move(.86f * Cos(i * .9f), .02f, .42f * Sin(i * .9f)).Paint(i % 3 == 0 ? "#d9e9f2" : Snow));
        foreach (int x in new[] { -1, 1 }) tub.Add(Tube(.05f, .06f, 10, 1, P(x * .56f, -.52f, .3f), P(x * .72f, -.66f, .38f),
            P(x * .66f, -.78f, .4f)).Metal(Brass), Disc(.15f, .09f, .02f, 24).Move(x * .66f, -.86f, .42f).Paint(Dark), Disc(.06f, .12f,
            .01f, 14).Move(x * .66f, -.86f, .42f).Metal(Brass));
        var toy = new Toy().Part("road", "", P(0, 0, 0))
            .Part("tub", "road", P(0, 0, 0), tub, Box(.9f, .06f, 1.1f, .02f).Move(.36f, .08f, 0).Wood(Plank))
            .Part("1", "tub", P(.36f, .11f, .12f));
        // the towel has the wind behind it, which blows to the left
        var sail = Limb(P(0, 0, 0), P(0, 2, 0), .04f, .03f, 8).Wood(Oak)
            .Add(Limb(P(-.5f, 1.9f, 0), P(.5f, 1.9f, 0), .025f, .025f, 8).Wood(Oak));
        for (int i = 0; i < 7; i++)
        {
            float v = (i + .5f) / 7, belly = Sin(v * PI);
            sail.Add(Detail.Far(.6f, static () => Box(.98f, .21f, .03f, .008f).Refine(.2f).Bend(static p =>
                P(p.X, p.Y, p.Z + .14f * Cos(p.X * 3)))).Turn(0, 34 * Cos(v
                * PI)).Move(-.2f * belly, 1.8f - i * .19f, .14f * belly).Felt(i % 2 == 1 ? Cream : isWalrus ? "#7d9db5" : Shade));
        }
        toy.Part("sail", "tub", P(-.1f, -.04f, -.42f), sail);
        // near: spray and a straight wake behind it; far: a way to and fro on the ground
        var wake = new Solid();
        for (int i = 0; i < 6; i++) wake.Add(Tube(.08f, .01f, 8, .6f, P(.5f, -.95f + i % 3 * .12f, .7f - i * .24f),
            P(1.5f, -.9f + i % 3 * .2f, .72f - i * .25f),
            P(2.5f + i % 2 * .5f, -.96f + i % 3 * .14f, .75f - i * .27f)).Paint(i % 2 == 0 ? Snow : "#a9dcf2"));
        for (int i = 0; i < 9; i++) wake.Add(Detail.Far(.4f, static () => Ball(1, 12)).Size(.07f + .05f * Sin(i * 2.1f))
            .Move(-1 + i * .3f, -.86f + .22f * Abs(Sin(i * 1.3f)), .75f).Paint(Snow));
        toy.Part("wake", "tub", P(0, 0, 0), wake);
        Vector3[] tacks = [P(2.9f, -1.02f, .3f), P(1.8f, -1.02f, 0), P(.9f, -1.02f, -.8f), P(1.4f, -1.02f, 0), P(.3f, -1.02f, -.8f),
            P(.8f, -1.02f, 0),
            P(0, -1.02f, -.8f)];
        toy.Part("tacks", "road", P(0, 0, 0), Tube(.09f, .09f, 6, 0, tacks).Paint(Snow));
        return toy.Part("skipper", "tub", P(-.56f, 0, .06f), isWalrus ? Walrus() : Duckling());
    }

    static Solid Walrus()
    {
        const string skin = "#8a6368", pale = "#d8b9ae";
        var s = Egg(.36f, .42f, .3f, 26).Move(0, .16f, 0).Paint(skin).Add(Ball(.29f, 26).Move(0, .62f, .04f).Paint(skin),
            Ball(.13f, 18).Move(.1f, .52f, .27f).Mirror().Paint(pale), Egg(.065f, .04f, .04f, 12).Move(0, .61f, .35f).Paint(Ink),
            Eyes(.11f, .06f).Move(0, .72f, .26f),
            Limb(P(.08f, .44f, .32f), P(.1f, .2f, .34f), .034f, .015f, 8).Mirror().Gloss(Cream, .3f),
            Lathe(26, .02f, (0, .82f), (.27f, .82f), (.25f, .92f), (.14f, 1.02f), (0, 1.04f)).Felt(Shade),
            Band(.245f, .29f, .8f, .86f).Felt(Cream),
            Tube(.1f, .07f, 12, 1, P(-.3f, .3f, .05f), P(-.46f, .36f, .16f), P(-.5f, .56f, .2f)).Paint(skin),
            Limb(P(-.5f, .5f, .22f), P(-.5f, .96f, .22f), .025f, .025f, 8).Wood(Oak),
            Box(.2f, .1f, .12f, .03f).Move(-.5f, .98f, .22f).Wood(Plank));
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(.16f, .52f + i * .03f, .36f), P(.3f, .52f + i * .06f, .33f), .007f, .006f, 5).Mirror()
            .Paint(Ink));
        return s;
    }

    static Solid Duckling() => Egg(.2f, .2f, .18f, 20).Move(0, .08f, 0).Felt("#d9c79c")
        .Add(Ball(.17f, 20).Move(0, .36f, .03f).Felt("#d9c79c"), Eyes(.07f, .045f).Move(0, .4f, .16f),
        Egg(.07f, .03f, .08f, 12).Move(0, .33f, .2f).Paint("#cf8f55"),
        Lathe(20, .01f, (0, 0), (.2f, 0), (.18f, .1f), (0, .12f)).Move(0, .46f, .02f).Felt(Dark),
        Egg(.05f, .1f, .08f, 12).Turn(0, 0, -30).Move(.2f, .12f, 0).Mirror().Felt("#c9b586"));

    // ---------------------------------------------------------------- 260: bumper cars

    /// <summary>
    /// A ring of planks above the roofs, with a net that sparks. Three clouds with goggles drive bumper cars, "car1" to "car3", with "1" to "3" on their bonnets; the sun drives "car4", without a
    /// licence, with "4". It is placed by its floor.
    /// </summary>
    static Toy Ring()
    {
        var ring = Lid(2.4f, .12f, 44).Size(1, 1, .56f).Wood("#c49a68")
            .Add(Lid(2.2f, .02f, 40).Size(1, 1, .56f).Move(0, .01f, 0).Metal("#9aa5b1", .5f),
            Band(2.36f, 2.5f, -.5f, .16f).Size(1, 1, .56f).Paint(Shade));
        for (int i = 0; i < 26; i++)
        {
            float a = i * Tau / 26;
            ring.Add(Detail.Far(.4f, static () => Box(.3f, .3f, .06f, .02f)).Turn(a / Angles.Degree).Move(2.5f * Sin(a), -.16f, 1.4f
                * Cos(a)).Paint(i % 2 == 0 ? Cream : Dark), Detail.Far(.4f, static () => Ball(.05f, 10)).Move(2.46f * Sin(a), .2f,
                1.38f * Cos(a)).Glow(Lamp));
        }
        foreach (int x in new[] { -1, 1 })
            ring.Add(Limb(P(x * 2.3f, -.1f, -.4f), P(x * 2.3f, 2.7f, -.4f), .06f, .06f, 10).Metal(Steel),
                Limb(P(x * 1.6f, -.2f, .3f), P(x * 1.7f, -6, .3f), .12f, .15f, 12).Wood(Oak),
                Limb(P(x * 1.2f, -.2f, -.8f), P(x * 1.3f, -6, -.8f), .1f, .13f, 12).Wood(Oak));
        for (int i = 0; i < 13; i++) ring.Add(Limb(P(-2.3f + i * .3833f, 2.7f, -1), P(-2.3f + i * .3833f, 2.66f, .3f), .013f, .013f, 5)
            .Metal(Steel));
        for (int i = 0; i < 4; i++) ring.Add(Limb(P(-2.3f, 2.7f, -1 + i * .433f), P(2.3f, 2.7f, -1 + i * .433f), .018f, .018f, 5)
            .Metal(Steel));
        // what it is called, nobody has to read
        ring.Add(StormStreet.Cloud("#78839b", StormStreet.Grey).Size(.8f).Move(0, 2.86f, -.7f), Eyes(.14f, .09f).Move(0, 2.9f, -.42f));
        var toy = new Toy().Part("ring", "", P(0, 0, 0), ring);
        const float Small = .86f;
        string[] paints = ["#7d9db5", "#9a8fb5", "#86a391"];
        for (int i = 1; i <= 4; i++)
        {
            toy.Part($"car{i}", "ring", i == 4 ? P(0, .06f, -.9f) : P((i - 2) * 1.4f, .06f, i == 2 ? -.5f : .2f),
                Car(i == 4 ? "#c9a06a" : paints[i - 1]).Size(Small), (i == 4 ? Sun() : Driver(i)).Size(Small)).Part($"{i}", $"car{i}",
                P(0, .44f, .4f) * Small);
            toy.Part($"spark{i}", $"car{i}", P(.28f, 2.56f, -.5f) * Small, Star(.2f, .05f).Glow("#fff0b8"),
                Star(.11f, .05f).Turn(0, 0, 36).Move(0, 0, .04f).Glow(Snow));
        }
        return toy;
    }

    static Solid Car(string colour) => Detail.Far(.8f, () => Lathe(32, .04f, (0, .04f), (.6f, .04f), (.66f, .12f), (.66f, .26f),
        (.58f, .32f), (0, .32f)).Paint(Dark).Add(Lathe(32, .05f, (0, .2f), (.57f, .2f), (.54f, .44f), (.4f, .5f), (0, .44f))
        .Gloss(colour, .2f),
        Lid(.34f, .05f, 22).Size(1.5f, 1, .8f).Move(0, .45f, .4f).Gloss(Cream, .25f),
        Ball(.085f, 14).Move(.36f, .3f, .56f).Mirror().Glow(Lamp), Tube(.026f, .026f, 8, 1, P(-.16f, .22f, .665f),
        P(0, .17f, .69f), P(.16f, .22f, .665f)).Paint(Snow),
        Limb(P(.28f, .4f, -.5f), P(.28f, 2.56f, -.5f), .022f, .018f, 8).Metal(Steel)));

    /// <summary>A fat cloud with goggles, at the wheel.</summary>
    static Solid Driver(int number)
    {
        var s = StormStreet.Cloud(number == 2 ? "#737e95" : StormStreet.Grey, number == 3 ? "#737e95" : "#9aa3b5").Size(1.16f)
            .Move(0, 1.5f, -.3f);
        foreach (int x in new[] { -1, 1 })
            s.Add(Ringlet(.17f, .045f, 24, 8).Move(x * .19f, 1.56f, .1f).Wood("#7a5a48"),
                Disc(.16f, .04f, .01f, 24).Move(x * .19f, 1.56f, .08f).Paint(Snow),
                Ball(.075f, 14).Size(1, 1.1f, .4f).Move(x * .17f, 1.53f, .12f).Paint(Ink),
                Egg(.08f, .05f, .03f, 14).Move(x * .4f, 1.38f, .04f).Paint(Cheek),
                Limb(P(x * .42f, 1.24f, -.2f), P(x * .2f, .72f, .06f), .08f, .07f, 10).Felt(StormStreet.Grey),
                Limb(P(x * .34f, 1.58f, .07f), P(x * .62f, 1.62f, -.2f), .035f, .035f, 8).Wood("#7a5a48"));
        return s.Add(Smile(.15f, .1f, .025f).Move(0, 1.34f, .07f), Ringlet(.19f, .03f, 24, 8).Turn(0, -40).Move(0, .66f, .06f).Paint(Ink),
            Egg(.34f, .5f, .26f, 22).Move(0, .84f, -.3f).Felt(StormStreet.Grey));
    }

    static Solid Sun()
    {
        var s = Ball(.42f, 30).Size(1, 1, .7f).Move(0, 1.5f, -.2f).Paint("#f3c65c")
            .Add(Disc(.17f, .05f, .02f, 24).Move(.18f, 1.58f, .1f).Mirror().Gloss(Ink, .1f),
            Box(.14f, .04f, .04f, .01f).Move(0, 1.62f, .11f).Paint(Ink), Smile(.18f, .12f, .025f).Move(0, 1.38f, .1f),
            Egg(.08f, .05f, .03f, 14).Move(.3f, 1.38f, .05f).Mirror().Paint(Cheek));
        for (int i = 0; i < 12; i++) s.Add(Detail.Far(.5f, static () => Lathe(14, .01f, (0, 0), (.09f, 0), (.01f, .24f), (0, .24f)))
            .Move(0, .43f, 0).Turn(0, 0, i * 30).Move(0, 1.5f, -.22f).Paint(i % 2 == 0 ? "#eeb04a" : "#f3c65c"));
        return s.Add(Limb(P(0, .4f, -.2f), P(0, 1.1f, -.22f), .12f, .1f, 12).Paint("#eeb04a"));
    }
}
