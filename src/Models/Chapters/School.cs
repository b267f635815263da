namespace Models;

/// <summary>Levels 1 to 20: machines with a face, so that each level is told from the others at first sight.</summary>
public sealed class School : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("plate-crab", Kind.Hanging, Crab),
        new("snowman-hideout", Kind.Hanging, () => Snowman()) { Look = Look.Snow },
    ];

    /// <summary>Two eyes that look at the player, each with a spark of light.</summary>
    internal static Solid Eyes(float apart, float size) => Egg(size, size * 1.2f, size * .5f, 18).Paint(Snow)
        .Add(Egg(size * .55f, size * .7f, size * .3f, 14).Move(-size * .15f, -size * .1f, size * .36f).Paint(Ink),
            Ball(size * .17f, 8).Move(-size * .02f, size * .25f, size * .58f).Paint(Snow)).Move(apart, 0, 0).Mirror();

    internal static Solid Smile(float width, float deep, float thick) =>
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
}
