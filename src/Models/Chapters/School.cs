namespace Models;

/// <summary>Levels 1 to 40: machines with a face, so that each level is told from the others at first sight.</summary>
public sealed class School : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("plate-crab", Kind.Hanging, Crab),
        new("snowman-hideout", Kind.Hanging, () => Snowman()) { Look = Look.Snow },
        new("giraffe", Kind.Thing, () => Giraffe(1)),
        new("giraffe-back", Kind.Thing, () => Giraffe(-1)),
        new("golden-hen", Kind.Hanging, Hen),
        new("giant-robot", Kind.Hanging, Giant),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765", Gold = "#f9bd2e";

    /// <summary>Two eyes that look at the player, each with a spark of light.</summary>
    static Solid Eyes(float apart, float size) => Egg(size, size * 1.2f, size * .5f, 18).Paint(Snow)
        .Add(Egg(size * .55f, size * .7f, size * .3f, 14).Move(-size * .15f, -size * .1f, size * .36f).Paint(Ink),
            Ball(size * .17f, 8).Move(-size * .02f, size * .25f, size * .58f).Paint(Snow)).Move(apart, 0, 0).Mirror();

    static Solid Smile(float width, float deep, float thick) =>
        Tube(thick, thick, 8, 1, [.. Enumerable.Range(0, 9).Select(i => i / 4f - 1).Select(x => P(x * width, (x * x - 1) * deep, -x * x * .03f))]).Paint(Ink);

    // ---------------------------------------------------------------- the crab

    /// <summary>Where a crab offers something on each side: on its claw, and on the knees of two legs.</summary>
    static readonly (float X, float Y)[] trays = [(1.02f, .06f), (1.34f, -.56f), (1, -1.16f)];

    /// <summary>
    /// A crab with six trays: "1" to "3" on the left, from above, and "4" to "6" on the right. It is placed by the top of its shell, where
    /// somebody can sit, and its legs go on below the ground.
    /// </summary>
    static Toy Crab()
    {
        const string shell = "#c9a3c4", light = "#ecd9e4", joint = "#a57fa6";
        var body = Egg(.78f, .5f, .44f, 34).Move(0, -.5f, 0).Paint(shell).Add(Egg(.68f, .3f, .42f, 28).Move(0, -.72f, .05f).Paint(light));
        foreach (var (x, y) in new[] { (.34f, -.2f), (-.42f, -.24f), (.56f, -.38f) }) body.Add(Egg(.075f, .05f, .03f, 12).Move(x, y, .34f - x * x * .35f).Paint(light));
        body.Add(Limb(P(.36f, -.3f, .2f), P(.42f, .12f, .28f), .045f, .04f, 10).Mirror().Paint(shell), Eyes(.42f, .12f).Move(0, .2f, .3f),
            Smile(.22f, .12f, .02f).Move(0, -.58f, .475f), Egg(.075f, .045f, .02f, 12).Move(.4f, -.6f, .4f).Mirror().Paint("#e58fa6"));
        var toy = new Toy().Part("crab", "", P(0, 0, 0), body);
        for (int i = 0; i < 2 * trays.Length; i++)
        {
            var (x, y) = trays[i % trays.Length];
            bool isClaw = i % trays.Length == 0;
            var at = P(x, y - .08f, .14f);
            var limb = isClaw
                ? Limb(P(.62f, -.5f, .1f), P(1, -.62f, .16f), .09f, .08f, 12).Add(Limb(P(1, -.62f, .16f), at - P(0, .2f, 0), .08f, .09f, 12)).Paint(shell)
                    .Add(Ball(.1f, 14).Move(1, -.62f, .16f).Paint(joint), Pincer().Move(at).Paint(shell))
                : Limb(P(.55f, -.7f, .08f), at, .075f, .065f, 12).Add(Limb(at, P(x * 1.16f, -4, .1f), .065f, .03f, 12)).Paint(shell).Add(Ball(.085f, 14).Move(at).Paint(joint));
            limb.Add(Lid(.18f, .05f, 28).Move(x, y, .14f).Paint(Cream), Band(.17f, .195f, -.045f, -.005f).Move(x, y, .14f).Metal(Brass));
            float side = i < trays.Length ? -1 : 1;
            toy.On("crab", limb.Size(side, 1, 1)).Part($"{i + 1}", "crab", P(x * side, y, .14f));
        }
        return toy;
    }

    /// <summary>An open claw that holds something between its tips.</summary>
    static Solid Pincer() => Egg(.17f, .13f, .1f, 18).Move(0, -.17f, 0)
        .Add(Tube(.075f, .02f, 10, 1, P(.1f, -.18f, 0), P(.25f, -.06f, 0), P(.27f, .1f, 0), P(.2f, .24f, 0)),
            Tube(.06f, .018f, 10, 1, P(-.1f, -.18f, 0), P(-.23f, -.08f, 0), P(-.26f, .05f, 0), P(-.2f, .17f, 0)));

    // ---------------------------------------------------------------- the snowman

    /// <summary>
    /// Somebody can hide behind each of his shoulders and behind his head. He is placed by the middle of his chest, and stands on as many
    /// balls as the ground is deep.
    /// </summary>
    static Solid Snowman()
    {
        const string snow = "#f4f8fd";
        var s = Egg(.84f, .68f, .36f, 36).Add(Egg(1, .86f, .42f, 32).Move(0, -1.3f, 0), Egg(1.1f, 1, .46f, 28).Move(0, -2.85f, 0),
            Egg(.37f, .36f, .3f, 28).Move(0, .92f, 0)).Felt(snow, .2f);
        foreach (float x in new[] { -.2f, -.1f, 0, .1f, .2f }) s.Add(Ball(.024f, 8).Move(x, .76f + x * x * 1.5f, .275f - x * x * .6f).Paint(Ink));
        s.Add(Ball(.045f, 12).Move(.13f, 1, .265f).Mirror().Paint(Ink), Limb(P(0, .9f, .28f), P(-.06f, .86f, .56f), .05f, .012f, 10).Paint("#e58a3c"),
            Band(.34f, .375f, -.05f, .05f).Turn(0, 90).Size(1, 1, .9f).Move(0, .94f, 0).Paint(Teal), Egg(.09f, .13f, .13f, 16).Move(.37f, .92f, 0).Mirror().Felt(Teal),
            Lathe(30, .03f, (.3f, .54f), (.42f, .54f), (.42f, .68f), (.3f, .68f)).Size(1, 1, .9f).Felt(Navy), Box(.17f, .5f, .06f, .02f).Turn(0, 0, 8).Move(.2f, .36f, .36f).Felt(Navy));
        for (int i = 0; i < 3; i++) s.Add(Ball(.055f, 12).Move(0, .3f - i * .27f, .33f - i * .02f).Paint(Ink));
        return s.Add(Limb(P(.7f, .1f, .1f), P(1.14f, .3f, .2f), .03f, .02f, 8).Mirror().Wood(Walnut),
            Limb(P(1, .24f, .17f), P(1.08f, .42f, .2f), .018f, .012f, 6).Mirror().Wood(Walnut));
    }

    // ---------------------------------------------------------------- the giraffe

    /// <summary>
    /// A giraffe carries shelves where nobody else gets to: "1" on its back, "2" before its neck, "3" on its head, and balloons at its
    /// tail, "4". It stands on the ground, is placed by its chest, and looks to the right, or back to the left.
    /// </summary>
    static Toy Giraffe(int way)
    {
        const string coat = "#ecd28f", spot = "#c08f55", hoof = "#6d5646";
        var body = Egg(.62f, .36f, .3f, 28).Turn(0, 0, 10).Move(-.62f, 1.16f, 0);
        foreach (float z in new[] { .16f, -.16f })
            body.Add(Limb(P(-.18f, 1.05f, z), P(-.12f, .12f, z), .11f, .07f, 12), Limb(P(-1.04f, 1, z), P(-1.1f, .12f, z), .11f, .07f, 12));
        body.Add(Tube(.23f, .12f, 16, .6f, P(-.3f, 1.2f, 0), P(-.06f, 1.5f, 0), P(.06f, 2.1f, 0), P(.14f, 2.72f, 0)),
            Egg(.27f, .16f, .17f, 20).Turn(0, 0, -12).Move(.27f, 2.76f, 0), Egg(.06f, .12f, .03f, 10).Turn(0, 0, 50).Move(.02f, 2.9f, .14f), Egg(.06f, .12f, .03f, 10).Turn(0, 0, 50).Move(.02f, 2.9f, -.14f)).Paint(coat);
        foreach (var (x, y, size) in new[] { (-1, 1.2f, .1f), (-.76f, 1.33f, .09f), (-.72f, 1.06f, .11f), (-.46f, 1.24f, .1f), (-.3f, 1.02f, .08f), (-.14f, 1.48f, .08f), (-.06f, 1.74f, .075f), (.04f, 2, .07f), (.04f, 2.26f, .065f), (.11f, 2.5f, .055f) })
            body.Add(Egg(size, size * .85f, .04f, 12).Move(x, y, y > 1.4f ? .215f - (y - 1.5f) * .07f : .27f - MathF.Abs(x + .62f) * .12f).Paint(spot));
        body.Add(Egg(.13f, .11f, .14f, 14).Move(.46f, 2.7f, 0).Paint("#f6e7c4"), Tube(.012f, .012f, 6, 1, P(.36f, 2.63f, .12f), P(.44f, 2.61f, .13f), P(.52f, 2.65f, .11f)).Paint(Ink),
            Egg(.06f, .075f, .03f, 14).Move(.27f, 2.82f, .145f).Paint(Snow), Ball(.034f, 10).Move(.285f, 2.81f, .17f).Paint(Ink),
            Tube(.035f, .025f, 8, 1, P(-1.18f, 1.26f, 0), P(-1.36f, 1.42f, 0), P(-1.38f, 1.72f, 0)).Paint(coat), Ball(.06f, 12).Move(-1.38f, 1.75f, 0).Felt(spot));
        foreach (float x in new[] { -.12f, -1.1f }) foreach (float z in new[] { .16f, -.16f }) body.Add(Lathe(14, .015f, (0, 0), (.1f, 0), (.08f, .14f), (0, .14f)).Move(x, 0, z).Paint(hoof));
        var toy = new Toy().Part("giraffe", "", P(0, 0, 0), body.Size(way, 1, 1));
        foreach (var (i, at) in new[] { P(-.72f, 1.6f, 0), P(.72f, 1.96f, 0), P(.24f, 3.02f, 0) }.Index())
        {
            var shelf = Box(1.04f, .06f, .5f, .015f).Move(0, -.03f, 0).Wood(Plank).Add(Box(1.06f, .1f, .04f, .012f).Move(0, -.04f, .26f).Paint(Shade));
            if (i == 1) shelf.Add(Limb(P(-.45f, -.05f, 0), P(-.72f, -.42f, 0), .03f, .03f, 8).Paint(Dark), Box(.3f, .05f, .4f, .01f).Move(-.6f, -.04f, 0).Paint(Dark));
            toy.On("giraffe", shelf.Move(at).Size(way, 1, 1)).Part($"{i + 1}", "giraffe", at * P(way, 1, 1));
        }
        return toy.Part("4", "giraffe", P(-1.38f * way, 1.78f, 0));
    }

    // ---------------------------------------------------------------- the hen

    /// <summary>
    /// A hen in a basket rides to and fro on a rail. Before her is a golden nest, "1", and on her wings two trays, "2" and "3". She is placed
    /// by the floor of the nest.
    /// </summary>
    static Toy Hen()
    {
        const string feather = "#f3ead8", wing = "#d8c6a4", straw = "#d7b36a";
        var hen = Egg(.68f, .74f, .46f, 34).Move(0, .68f, -.2f).Add(Egg(.34f, .36f, .32f, 26).Move(0, 1.5f, -.16f), Egg(.36f, .34f, .32f, 22).Move(0, 1.24f, -.18f)).Felt(feather, .25f);
        hen.Add(Eyes(.15f, .095f).Move(0, 1.56f, .12f), Egg(.085f, .06f, .14f, 14).Move(0, 1.44f, .2f).Paint("#eda93c"), Egg(.06f, .09f, .04f, 12).Move(0, 1.3f, .17f).Paint(Plum));
        foreach (var (x, y) in new[] { (-.13f, 1.86f), (0, 1.92f), (.13f, 1.86f) }) hen.Add(Egg(.085f, .12f, .05f, 14).Move(x, y, -.16f).Paint(Plum));
        for (int i = 0; i < 3; i++)
            hen.Add(Egg(.42f - i * .07f, .1f, .07f, 16).Turn(0, 0, 30 - i * 17).Move(.9f - i * .07f, 1 - i * .15f, -.12f + i * .02f).Mirror().Felt(i % 2 == 0 ? wing : feather, .25f));
        hen.Add(Box(.8f, .06f, .46f, .02f).Move(1.16f, 1.17f, 0).Mirror().Paint(Cream), Box(.82f, .1f, .04f, .012f).Move(1.16f, 1.16f, .24f).Mirror().Paint(Plum));
        hen.Add(Lathe(34, .03f, (0, -.5f), (.62f, -.5f), (.84f, .02f), (.8f, .06f), (0, .02f)).Size(1, 1, .62f).Move(0, .06f, -.2f).Felt(straw, .9f), Band(.78f, .87f, -.02f, .06f).Size(1, 1, .62f).Move(0, .06f, -.2f).Felt("#b98f4b"),
            Box(1.56f, .08f, .44f, .03f).Move(0, -.04f, .5f).Gloss(Gold), Box(1.6f, .16f, .05f, .02f).Move(0, -.02f, .73f).Gloss(Gold), Box(.1f, .1f, .5f, .02f).Move(.5f, -.12f, .3f).Mirror().Metal(Brass));
        foreach (float x in new[] { -.42f, .42f }) hen.Add(Disc(.13f, .08f, .015f, 22).Move(x, -.5f, .14f).Paint(Dark), Disc(.05f, .1f, .01f, 12).Move(x, -.5f, .14f).Metal(Brass));
        var rail = Box(3.2f, .08f, .3f, .02f).Move(0, -.68f, .1f).Paint(Shade).Add(Limb(P(1.4f, -.7f, .05f), P(1.5f, -4, 0), .06f, .07f, 10).Mirror().Wood(Oak));
        return new Toy().Part("rail", "", P(0, 0, 0), rail).Part("hen", "rail", P(0, 0, 0), hen).Part("1", "hen", P(0, 0, .5f))
            .Part("2", "hen", P(-1.16f, 1.2f, 0)).Part("3", "hen", P(1.16f, 1.2f, 0));
    }

    // ---------------------------------------------------------------- the giant

    /// <summary>
    /// A giant of tin with places for others: "1" on his head, "2" and "3" on his shoulders, "4" and "5" on his hands. He is placed by his
    /// shoulders.
    /// </summary>
    static Toy Giant()
    {
        const string tin = "#e6e0cc", trim = "#7fb9b2";
        var body = Box(1.5f, 1.5f, .7f, .12f).Move(0, -.79f, 0).Paint(tin).Add(Box(1.04f, .56f, .06f, .03f).Move(0, -.74f, .35f).Paint(trim),
            Limb(P(.36f, -1.5f, 0), P(.4f, -4.2f, 0), .2f, .24f, 16).Mirror().Paint(trim), Limb(P(0, -.1f, 0), P(0, .12f, 0), .16f, .16f, 14).Paint(Dark),
            Lid(.27f, .06f, 26).Move(.72f, .03f, 0).Mirror().Paint(trim));
        for (int i = 0; i < 3; i++) body.Add(Disc(.085f, .06f, .015f, 20).Move((i - 1) * .3f, -.66f, .39f).Paint(i == 1 ? Cream : Pale), Box(.7f, .03f, .03f, .01f).Move(0, -.86f - i * .05f, .38f).Paint(Dark));
        foreach (float x in new[] { .66f, -.66f }) foreach (float y in new[] { -.16f, -1.42f }) body.Add(Ball(.035f, 10).Move(x, y, .35f).Metal(Brass));
        var head = Box(.74f, .62f, .6f, .1f).Move(0, .4f, 0).Paint(tin).Add(Eyes(.17f, .1f).Move(0, .47f, .29f), Ringlet(.135f, .022f, 26, 8).Move(.17f, .47f, .3f).Mirror().Metal(Brass),
            Smile(.17f, .075f, .018f).Move(0, .27f, .32f), Disc(.11f, .07f, .02f, 20).Turn(90).Move(.4f, .42f, 0).Mirror().Metal(Brass), Lid(.27f, .05f, 26).Move(0, .745f, 0).Paint(trim));
        var toy = new Toy().Part("body", "", P(0, 0, 0), body).Part("head", "body", P(0, 0, 0), head).Part("1", "head", P(0, .75f, 0))
            .Part("2", "body", P(-.72f, .03f, 0)).Part("3", "body", P(.72f, .03f, 0));
        for (int i = 0; i < 2; i++)
        {
            float side = i * 2 - 1;
            Vector3 elbow = P(1.1f, -1.14f, .12f), hand = P(1.56f, i == 0 ? -.98f : -.7f, .3f);
            toy.Part($"arm{i + 1}", "body", P(.8f * side, -.3f, 0), Limb(P(0, 0, 0), elbow - P(.8f, -.3f, 0), .13f, .11f, 14).Paint(trim)
                .Add(Ball(.17f, 18).Paint(tin), Ball(.14f, 16).Move(elbow - P(.8f, -.3f, 0)).Metal(Brass),
                    Limb(elbow - P(.8f, -.3f, 0), hand - P(.8f, -.2f, 0), .1f, .09f, 14).Paint(tin), Lid(.27f, .07f, 28).Move(hand - P(.8f, -.3f, 0)).Paint(trim)).Size(side, 1, 1))
                .Part($"{i + 4}", $"arm{i + 1}", (hand - P(.8f, -.3f, 0)) * P(side, 1, 1));
        }
        return toy;
    }
}
