using static System.MathF;

namespace Models;

/// <summary>Levels 289 and 290: scarecrows who are afraid of crows, and the old tree that holds out all that it has.</summary>
public sealed class HarvestHome : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("crow-post", Kind.Hanging, CrowPost) { Finest = .46f },
        new("late-crow", Kind.Hanging, () => Crow(1)) { Finest = .46f },
        new("crow-hat", Kind.Hanging, () => Farm.StrawHat(.34f, "#a9725a")) { Finest = .5f },
        new("fear-drops", Kind.Hanging, Drops) { Finest = .5f },
        new("crow-coat", Kind.Hanging, Coat) { Finest = .5f },
        new("harvest-home", Kind.Hanging, Home) { Finest = .36f },
        new("rests-sign", Kind.Thing, () => Placards.Held(1.1f, (AppleOnBoard(swings: true).Put(Placards.Cross(),
            .36f, -.32f, .6f), 1.1f), (AppleOnBoard(swings: false).Put(Placards.Tick(), .36f, -.32f, .65f), 1.05f))) { Finest = .56f },
    ];

    /// <summary>Somebody who pretends to be of straw: she holds her arms out, and only her eyes move.</summary>
    public override IEnumerable<Movement> Movements => [Movement.Loop("friend/scarecrow", Friend.Sport, 13.2f, static t => People.Stand with
    {
        R = new() { Out = 88 + 1.5f * Sin(t * 1.4f), Elbow = 4, Wrist = 10 },
            L = new() { Out = 86 - 1.5f * Sin(t * 1.4f), Elbow = 6, Wrist = 10 }, Lids = Curves.Blink(t, 5),
        HeadYaw = 16 * Curves.Keys(t % 13.2f, 5, 0, 5.4f, 1, 6.6f, 1, 7, 0, 9, 0, 9.3f, -1, 10.4f, -1, 10.8f, 0), HeadRoll = 5,
    })];

    // ---------------------------------------------------------------- 289: who is afraid of whom?

    /// <summary>A cross of wood with a crow on either end, who holds something up, "1" and "2". It is placed by the foot of who stands before it; the beam is .62 higher.</summary>
    static Toy CrowPost()
    {
        var s = Limb(P(0, -.4f, 0), P(0, .86f, 0), .045f, .045f, 10).Wood(Oak)
            .Add(Limb(P(-.72f, .62f, 0), P(.72f, .62f, 0), .04f, .04f, 10).Wood(Oak),
            Ringlet(.06f, .022f, 14, 6).Turn(0, 0, 45).Move(0, .62f, .03f).Felt("#d9c08a"));
        return new Toy().Part("cross", "", P(0, 0, 0), s).Part("crow1", "cross", P(-.62f, .66f, .02f), Crow(1))
            .Part("1", "crow1", P(0, .43f, .02f)).Part("crow2", "cross", P(.62f, .66f, .02f), Crow(-1))
            .Part("2", "crow2", P(0, .43f, .02f));
    }

    /// <summary>A crow who lifts both wings, placed by her feet. She looks to her side.</summary>
    static Solid Crow(int side)
    {
        const string black = "#4a5166", shine = "#66708c", bill = "#d9a24e";
        var s = Egg(.13f, .15f, .12f, 24).Move(0, .16f, 0).Felt(black, .6f)
            .Add(Egg(.095f, .09f, .09f, 22).Move(side * .03f, .31f, .03f).Felt(black, .6f),
            Plumage.Beak(.13f, .035f, bill).Turn(side * 36).Move(side * .07f, .3f, .1f),
            Eyes(.045f, .032f).Turn(side * 18).Move(side * .05f, .34f, .09f),
            Egg(.05f, .12f, .02f, 12).Turn(0, 30).Move(0, .05f, -.12f).Felt(shine, .6f),
            Limb(P(.04f, .04f, .02f), P(.04f, -.02f, .04f), .012f, .012f, 5).Mirror().Gloss(bill));
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 4; i++) s.Add(Egg(.032f, .13f - .012f * i, .016f, 10).Turn(0, 0, x * (-16 - i * 17))
                .Move(x * (.13f + .03f * i), .3f - .035f * i, 0).Felt(i % 2 == 0 ? shine : black, .6f));
        return s;
    }

    /// <summary>Sweat all round a head, placed by its middle.</summary>
    static Toy Drops()
    {
        var s = new Solid();
        for (int i = 0; i < 8; i++)
        {
            float a = (i < 4 ? -1 : 1) * (34 + i % 4 * 26);
            s.Add(Lathe(14, .01f, (0, 0), (.05f, .03f), (.075f, .09f), (.03f, .2f), (0, .26f)).Turn(0, 0, 180)
                .Move(0, .74f + .12f * (i % 2), 0).Turn(0, 0, a)
                .Gloss("#4fb4ea", .1f));
        }
        return s;
    }

    /// <summary>The toymaker's coat on somebody's shoulders, open at the front, with glue in its pocket. It is placed by the chest of a robot.</summary>
    static Toy Coat()
    {
        const string cloth = "#8a5d4c", dark = "#6d4638";
        var s = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(.2f, .95f, .05f, .02f).Turn(0, -3, x * 3).Move(x * .22f, -.02f, .235f).Felt(cloth),
                Box(.05f, .98f, .44f, .02f).Turn(0, 0, x * 4).Move(x * .335f, -.02f, .01f).Felt(cloth),
                Cut([new(0, 0), new(.15f, .02f), new(.2f, -.2f), new(.03f, -.4f)], .04f, .012f).Size(x, 1, 1).Move(x * .08f, .48f, .27f)
                .Felt(dark), Box(.15f, .16f, .03f, .012f).Move(x * .23f, -.22f, .275f).Felt(dark),
                Disc(.022f, .03f, .006f, 12).Move(x * .145f, .06f, .27f).Metal(Brass),
                Egg(.14f, .07f, .2f, 16).Move(x * .26f, .5f, .02f).Felt(cloth));
        }
        foreach (var (x, y, colour) in new[] { (-.26f, -.02f, Coral), (.27f, .1f, Sun),
            (-.2f, -.4f, Teal), (.25f, -.42f, Pink) }) s.Add(Egg(.03f, .024f, .012f, 10).Move(x, y, .265f).Paint(colour));
        return s.Add(Box(.62f, .98f, .05f, .02f).Move(0, -.02f, -.21f).Felt(cloth),
            Lathe(16, .01f, (0, 0), (.05f, 0), (.05f, .12f), (0, .12f)).Move(.23f, -.17f, .29f).Paint(Cream),
            Limb(P(.23f, -.06f, .29f), P(.28f, .08f, .3f), .01f, .01f, 6).Wood(Oak));
    }

    // ---------------------------------------------------------------- 290: it holds out all that it has

    /// <summary>
    /// The great tree from near by, 6.6 wide: "1" to "8" are ropes, "9" to "13" little mills, all of them joints whose load hangs .9 below
    /// or sits .34 beside them. "leaves1" and "leaves2" fall. Below it is a long bench. It is placed by its foot.
    /// </summary>
    static Toy Home()
    {
        const string bark = "#a98262", deep = "#886448";
        string[] gold = ["#e9b84f", "#dba046", "#f0cb6c", "#cf8a43"];
        var s = Tube(.86f, .56f, 30, .4f, P(0, -.6f, 0), P(.05f, .8f, 0), P(-.04f, 2.1f, 0), P(0, 3.1f, 0)).Felt(bark, .8f);
        for (int i = 0; i < 15; i++)
        {
            float a = (i * 24 - 168) * Angles.Degree;
            if (Abs(a) < .62f) continue;
            s.Add(Tube(.04f, .03f, 6, 1, P(.82f * Sin(a), -.2f, .82f * Cos(a)), P(.72f * Sin(a + .1f), 1.2f, .72f * Cos(a + .1f)),
                P(.6f * Sin(a), 2.8f, .6f * Cos(a))).Felt(deep, .7f));
        }
        // boughs from edge to edge, and their twigs
        (Vector3 From, Vector3 Middle, Vector3 To)[] boughs =
            [(P(-.3f, 2.7f, .1f), P(-1.7f, 3.15f, .3f), P(-3.35f, 3, .4f)), (P(.3f, 2.7f, .1f), P(1.7f, 3.25f, .3f), P(3.35f, 3.05f, .4f)),
            (P(-.2f, 3, 0), P(-1.2f, 4, .1f), P(-2.7f, 4.35f, .2f)), (P(.2f, 3, 0), P(1.2f, 4.05f, .1f), P(2.75f, 4.3f, .2f)),
            (P(0, 3, 0), P(.1f, 4, 0), P(-.1f, 4.9f, .1f)), (P(-.2f, 3.6f, -.2f), P(-1, 5.1f, -.4f), P(-1.7f, 5.75f, -.45f)),
            (P(.2f, 3.6f, -.2f), P(1, 5.1f, -.4f), P(1.75f, 5.75f, -.45f))];
        foreach (var (from, middle, to) in boughs)
        {
            s.Add(Tube(.27f, .08f, 14, 1, from, (from + middle) / 2 + P(0, .12f, 0), middle, (middle + to) / 2 + P(0, .04f, 0), to)
                .Felt(bark, .8f));
            for (int i = 0; i < 5; i++)
            {
                var at = Vector3.Lerp(middle, to, i / 4.5f);
                s.Add(Tube(.04f, .012f, 6, 1, at, at + P(.06f * (i % 3 - 1), .26f, .06f), at + P(.2f * (i % 3 - 1), .5f, .04f))
                    .Felt(deep, .7f));
            }
        }
        // a bench
        s.Add(Box(5.4f, .08f, .5f, .02f).Move(0, .74f, 1.5f).Wood(Plank), Box(5, .08f, .08f, .02f).Move(0, .34f, 1.5f).Wood(Oak));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.5f, .7f, 1.5f), P(x * 2.5f, -3, 1.5f), .08f, .08f, 10).Wood(Oak));
        var toy = new Toy().Part("tree", "", P(0, 0, 0), s);
        toy.Part("face", "tree", P(0, 1.98f, .62f), Eyes(.27f, .17f),
            Egg(.22f, .075f, .1f, 16).Turn(0, 0, -9).Move(.28f, .27f, .04f).Mirror().Felt("#e3d3b4", .8f),
            Egg(.15f, .19f, .18f, 20).Move(0, -.2f, .1f).Felt("#bd9270", .7f),
            Ball(.15f, 18).Size(1, .75f, .4f).Move(.42f, -.24f, -.02f).Mirror().Paint("#dd9a80"),
            Smile(.3f, .14f, .035f).Move(0, -.5f, .14f))
            .Part("lids", "face", P(0, .08f, .02f), Egg(.2f, .11f, .12f, 18).Move(.27f, .06f, .01f).Mirror().Felt("#bd9270", .7f));
        foreach (var (i, at) in Ropes.Index()) toy.Part($"{i + 1}", "tree", at,
            Limb(P(0, .1f, 0), P(0, -.92f, 0), .016f, .016f, 6).Felt("#e8dcc0"));
        foreach (var (i, at) in Mills.Index())
        {
            var mill = Disc(.07f, .1f, .015f, 16).Metal(Brass);
            for (int k = 0; k < 4; k++) mill.Add(Box(.045f, .44f, .025f, .008f).Move(0, .24f, -.03f).Turn(0, 0, k * 90).Wood("#e9d8b4"),
                Box(.13f, .26f, .015f, .005f).Move(.07f, .3f, -.04f).Turn(0, 0, k * 90).Felt("#f6eeda", .6f));
            toy.On("tree", Limb(at + P(0, -.02f, -.1f), at + P(0, -.55f, -.16f), .035f, .05f, 8).Felt(deep, .7f))
                .Part($"{i + 9}", "tree", at, mill);
        }
        (float X, float Y, float Wide)[] clouds = [(-1.5f, 4.7f, .85f), (1.55f, 4.72f, .85f)];
        foreach (var (i, (x, y, wide)) in clouds.Index())
        {
            var cloud = new Solid();
            for (int k = 0; k < 15; k++)
            {
                float a = k * 2.4f, r = wide * Sqrt(k / 15f);
                cloud.Add(Egg(.27f, .2f, .17f, 14).Turn(0, 0, k * 40).Move(r * Cos(a), .55f * r * Sin(a), .34f + .07f * (k % 3))
                    .Felt(gold[(k + i) % 4], .8f));
            }
            for (int k = 0; k < 12; k++) cloud.Add(Egg(.1f, .05f, .02f, 8).Turn(0, 0, k * 50)
                .Move(wide * 1.06f * Cos(k * .52f), .62f * wide * Sin(k * .52f), .5f).Felt(gold[k % 4], .6f));
            toy.Part($"leaves{i + 1}", "tree", P(x, y, 0), cloud);
        }
        return toy;
    }

    /// <summary>On a rope, as it swings or as it rests.</summary>
    static Solid AppleOnBoard(bool swings)
    {
        var s = Placards.Line(.035f, "#7a5a3c", (-.4f, .42f), (.4f, .42f));
        foreach (int side in swings ? [-1, 1] : new[] { 0 })
        {
            var apple = Disc(.2f, .08f, .01f, 30).Paint("#d8342c").Add(Disc(.05f, .1f, .004f, 12).Move(-.07f, .07f, 0).Paint(Snow));
            s.Add(Placards.Line(.018f, Ink, (0, .42f), (0, -.04f)).Add(apple.Move(0, -.2f, .02f)).Move(0, -.42f, 0).Turn(0, 0, side * 30)
                .Move(0, .42f, 0));
        }
        return swings ? s.Add(Placards.Line(.02f, Ink, (-.14f, -.3f), (0, -.33f), (.14f, -.3f)), Placards.Line(.02f, Ink, (-.14f, -.42f),
            (0, -.45f), (.14f, -.42f))) : s.Put(Placards.Sight(), 0, -.2f, 1.05f);
    }

    /// <summary>What hangs where: the last two are hidden until the leaves have gone.</summary>
    static readonly Vector3[] Ropes = [P(-2.72f, 2.98f, .66f), P(-1.9f, 3, .66f), P(-1.08f, 2.9f, .6f), P(1.15f, 2.95f, .6f),
        P(2, 3.06f, .66f), P(2.75f, 3, .66f), P(-1.5f, 5.7f, -.45f), P(1.55f, 5.7f, -.45f)],
        Mills = [P(-2.6f, 4.85f, .5f), P(2.65f, 4.85f, .5f), P(-.62f, 3.2f, .75f), P(.66f, 3.22f, .75f), P(0, 5.5f, .4f)];
}
