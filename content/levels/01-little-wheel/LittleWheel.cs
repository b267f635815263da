namespace Models;

/// <summary>Levels 1 to 10, up to the Little Wheel: the first machines with a face.</summary>
public sealed class LittleWheel : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("plate-crab", Kind.Hanging, Crab) { Finest = 1.4f },
        new("strongman", Kind.Thing, Strongman) { Finest = 1.3f },
        new("swing-seat", Kind.Hanging, Seat),
    ];

    /// <summary>A seat that hangs on one rope, wide enough for whoever sits between its own two. It is placed by the hook.</summary>
    static Toy Seat()
    {
        const float half = .36f, head = -.1f, board = -.86f;
        return new Toy().Part("seat", "", P(0, 0, 0), Limb(P(0, 0, 0), P(half, head, 0), .011f, .011f, 6).Mirror().Felt("#a8794a"),
            Limb(P(-half - .03f, head, 0), P(half + .03f, head, 0), .026f, .026f, 10).Paint(Cream),
            Limb(P(half, head, 0), P(half, board, 0), .011f, .011f, 6).Mirror().Felt("#a8794a"),
            Box(2 * half + .12f, .05f, .24f, .02f).Move(0, board, 0).Wood(Oak));
    }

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
        foreach (var (x, y) in new[] { (.34f, -.2f), (-.42f, -.24f), (.56f, -.38f) }) body.Add(Egg(.075f, .05f, .03f, 12)
            .Move(x, y, .34f - x * x * .35f).Paint(light));
        body.Add(Smile(.22f, .12f, .02f).Move(0, -.58f, .475f), Egg(.075f, .045f, .02f, 12).Move(.4f, -.6f, .4f).Mirror().Paint("#e58fa6"));
        var toy = new Toy().Part("crab", "", P(0, 0, 0), body);
        foreach (int x in new[] { -1, 1 })           // on stalks that it can draw in
            toy.Part(x < 0 ? "eye1" : "eye2", "crab", P(x * .36f, -.3f, .2f),
                Limb(P(0, 0, 0), P(.06f, .42f, .08f), .045f, .04f, 10).Paint(shell).Add(OneEye(.12f).Move(.06f, .5f, .1f)).Size(x, 1, 1));
        for (int i = 0; i < 2 * trays.Length; i++)
        {
            var (x, y) = trays[i % trays.Length];
            bool isClaw = i % trays.Length == 0;
            var at = P(x, y - .08f, isClaw ? .14f : -.04f);           // legs pass behind what stands on the trays
            var limb = isClaw
                ? Limb(P(.62f, -.5f, .1f), P(1, -.62f, .16f), .09f, .08f, 12)
                .Add(Limb(P(1, -.62f, .16f), at - P(0, .2f, 0), .08f, .09f, 12)).Paint(shell)
                    .Add(Ball(.1f, 14).Move(1, -.62f, .16f).Paint(joint), Pincer().Move(at).Paint(shell))
                : Limb(P(.55f, -.7f, -.06f), at, .075f, .065f, 12).Add(Limb(at, P(x * 1.16f, -4, -.04f), .065f, .03f, 12)).Paint(shell)
                .Add(Ball(.085f, 14).Move(at).Paint(joint));
            limb.Add(Lid(.18f, .05f, 28).Move(x, y, .14f).Paint(Cream), Band(.17f, .195f, -.045f, -.005f).Move(x, y, .14f).Metal(Brass));
            float side = i < trays.Length ? -1 : 1;
            toy.On("crab", limb.Size(side, 1, 1)).Part($"{i + 1}", "crab", P(x * side, y, .14f));
        }
        return toy;
    }

    /// <summary>An open claw that holds something between its tips.</summary>
    static Solid Pincer() => Egg(.17f, .13f, .1f, 18).Move(0, -.17f, 0)
        .Add(Tube(.075f, .02f, 10, 1, Growth.Curve(3, P(.1f, -.18f, 0), P(.25f, -.06f, 0), P(.27f, .1f, 0), P(.2f, .24f, 0))),
            Tube(.06f, .018f, 10, 1, Growth.Curve(3, P(-.1f, -.18f, 0), P(-.23f, -.08f, 0), P(-.26f, .05f, 0), P(-.2f, .17f, 0))));

    // ---------------------------------------------------------------- the strongman

    /// <summary>
    /// A strongman holds a long board above his head, "1", with a tray on chains at either end, "2" and "3". He stands on the ground.
    /// </summary>
    static Toy Strongman()
    {
        const string skin = "#e8bf9f", suit = "#5f7f9e", bar = "#d9a765";
        const float board = 3.1f, low = 1.86f, reach = 1.42f;
        float[] girth = [.28f, .36f, .39f, .41f, .44f, .48f, .515f, .53f, .52f, .46f, .34f];
        var belly = new Solid();
        for (int i = 1; i < girth.Length; i++)          // a stripe each
            belly.Add(Lathe(32, 0, (0, .8f + i * .13f), (girth[i - 1], .8f + i * .13f), (girth[i], .93f + i * .13f), (0, .93f + i * .13f))
                .Size(1, 1, .68f).Paint(i % 2 == 0 ? suit : "#dfe6e2"));
        var s = Egg(.34f, .2f, .26f, 20).Move(0, 2.06f, .02f).Paint(skin);
        var head = Egg(.3f, .32f, .28f, 26).Move(0, .26f, .04f).Paint(skin).Add(Eyes(.11f, .07f).Move(0, .33f, .29f),
            Egg(.05f, .045f, .05f, 12).Move(0, .24f, .33f).Paint("#dba283"),
            Egg(.2f, .07f, .2f, 16).Move(0, .56f, .02f).Paint("#5a3f35"));
        s.Add(Lathe(32, .04f, (0, .7f), (.2f, .72f), (.38f, .84f), (.4f, 1.04f), (0, 1.04f)).Size(1, 1, .6f).Paint(suit),       // all that the belt shows when it falls
            Limb(P(.2f, .8f, 0), P(.25f, .56f, 0), .225f, .18f, 16).Mirror().Paint(suit), Limb(P(.25f, .56f, 0), P(.3f, .16f, 0), .155f, .12f, 16).Mirror().Paint(skin),
            Egg(.15f, .09f, .22f, 16).Move(.31f, .08f, .06f).Mirror().Paint("#5a3f35"));
        s.Add(Limb(P(.44f, 1.96f, 0), P(.82f, 2.24f, .02f), .15f, .15f, 16)
            .Add(Egg(.19f, .16f, .16f, 18).Turn(0, 0, 36).Move(.66f, 2.16f, .03f),
            Limb(P(.84f, 2.26f, .02f), P(.72f, board - .14f, .04f), .13f, .09f, 14),
            Ball(.12f, 16).Move(.72f, board - .1f, .06f)).Mirror().Paint(skin));
        s.Add(Box(3.5f, .08f, .5f, .02f).Move(0, board - .04f, 0).Wood(bar),
            Box(3.54f, .13f, .05f, .015f).Move(0, board - .05f, .26f).Paint(Teal));
        var tray = Box(.86f, .06f, .5f, .02f).Move(0, low - .03f, 0).Wood(bar)
            .Add(Box(.88f, .1f, .05f, .012f).Move(0, low - .04f, .26f).Paint(Teal));
        foreach (float x in new[] { -.4f, .4f }) tray.Add(Limb(P(x, low, -.2f), P(x * .8f, board - .05f, -.2f), .014f, .014f, 6)
            .Metal(Steel));
        s.Add(tray.Move(reach, 0, 0).Mirror());
        return new Toy().Part("man", "", P(0, 0, 0), s).Part("belly", "man", P(0, 0, 0), belly)
            .Part("belt", "man", P(0, 1, 0), Band(.3f, .42f, -.04f, .06f).Size(1, 1, .74f).Metal(Brass))
            .Part("head", "man", P(0, 2.1f, 0), head)
            .Part("moustache", "head", P(0, .16f, .31f), Tube(.05f, .012f, 10, 1, P(.01f, 0, 0), P(.12f, .02f, 0), P(.23f, -.05f, -.04f),
            P(.29f, .04f, -.07f)).Mirror().Paint("#5a3f35"))
            .Part("1", "man", P(0, board, 0)).Part("2", "man", P(-reach, low, 0)).Part("3", "man", P(reach, low, 0));
    }
}
