namespace Models;

/// <summary>Those who help in several levels of the rehearsal, and what they play on.</summary>
static class Troupe
{
    /// <summary>A mouse on its hind legs, half as high as the friend, who works in a waistcoat.</summary>
    public static Solid Mouse(string fur, string vest) => Egg(.11f, .15f, .1f, 18).Move(0, .15f, 0).Felt(fur, .5f).Add(
        Egg(.115f, .1f, .105f, 18).Move(0, .13f, 0).Felt(vest, .5f), Egg(.12f, .11f, .11f, 20).Move(0, .36f, .02f).Felt(fur, .5f),
        Egg(.06f, .045f, .06f, 14).Move(0, .33f, .11f).Felt("#efe2d3", .4f),
        Ball(.022f, 10).Move(0, .345f, .17f).Paint("#d98b86"), Egg(.085f, .09f, .03f, 16).Move(.11f, .47f, -.01f).Mirror().Felt(fur, .5f),
        Egg(.055f, .06f, .02f, 14).Move(.11f, .47f, .018f).Mirror().Felt("#e2b3a6", .4f),
        Egg(.026f, .034f, .014f, 12).Move(.045f, .39f, .112f).Mirror().Paint(Ink),
        Ball(.008f, 6).Move(.05f, .402f, .125f).Mirror().Paint(Snow),
        Egg(.05f, .03f, .08f, 12).Move(.06f, .02f, .04f).Mirror().Felt("#e2b3a6", .4f), Tube(.014f, .006f, 8, 1, P(.04f, .05f, -.09f),
        P(.2f, .05f, -.12f), P(.28f, .16f, -.1f), P(.24f, .28f, -.1f)).Paint("#d9a397"));

    /// <summary>A drum that lies on its side and flies, placed by its upper skin, where something stands.</summary>
    public static Solid Drum(float radius, float tall, string colour)
    {
        var s = Lathe(26, .012f, (0, -tall), (radius, -tall), (radius, 0), (0, 0)).Paint(colour)
            .Add(Lid(radius - .02f, .012f, 24).Move(0, .006f, 0).Felt(Cream, .3f),
            Band(radius - .01f, radius + .025f, -.055f, .004f).Wood(Oak),
            Band(radius - .01f, radius + .025f, -tall - .004f, -tall + .05f).Wood(Oak));
        for (int i = -3; i <= 3; i++)
            s.Add(Limb(P(-.07f, -tall + .05f, radius), P(0, -.05f, radius), .009f, .009f, 5)
                .Add(Limb(P(.07f, -tall + .05f, radius), P(0, -.05f, radius), .009f, .009f, 5)).Turn(i * 26).Paint(Cream));
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 4; i++) s.Add(Egg(.2f - i * .025f, .05f, .03f, 12).Turn(0, 0, x * (34 - i * 17))
                .Move(x * (radius + .14f - i * .01f), -.02f - i * .055f, -.04f).Felt(Snow, .5f));
        return s;
    }

    /// <summary>A gull on joints of its own, with two wings, who looks to the right.</summary>
    public static Toy Gull(Toy toy, string name, string on, Vector3 at, params ReadOnlySpan<Solid> loot)
    {
        var bird = Egg(.32f, .16f, .17f, 22).Turn(0, 0, 8).Felt(Snow).Add(Ball(.14f, 18).Move(.31f, .13f, 0).Felt(Snow),
            Along(Lathe(12, .006f, (0, -.1f), (.045f, -.09f), (.01f, .13f), (0, .13f))).Turn(-90).Move(.52f, .1f, 0).Gloss(Sun, .3f),
            Ball(.036f, 10).Move(.38f, .17f, .115f).Paint(Ink), Ball(.011f, 6).Move(.39f, .185f, .145f).Paint(Snow),
            Cut([new(-.26f, -.05f), new(-.26f, .05f), new(-.55f, .1f), new(-.52f, 0), new(-.55f, -.1f)], .03f, .008f, .02f).Turn(0, 90)
            .Felt("#8e9aa8"));
        static Solid Wing(int side) => Cut([new(-.13f, 0), new(.17f, 0), new(.13f, .32f),
            new(-.06f, .68f), new(-.22f, .32f)], .035f, .014f, .05f).Turn(0, 90).Felt("#eef1f3").Where(static p => MathF.Abs(p.Z) > .5f, "#7d8a99").Size(1, 1, side);
        toy.Part(name, on, at, bird).On(name, loot);
        return toy.Part(name + "-near", name, P(0, .08f, .1f), Wing(1)).Part(name + "-far", name, P(0, .08f, -.1f), Wing(-1));
    }
}
