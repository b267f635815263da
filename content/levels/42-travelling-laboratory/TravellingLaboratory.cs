using static System.MathF;

namespace Models;

/// <summary>
/// Professor Hedgehog travels with test tubes on his spines, and shows one law of nature a day. Beside each of his experiments stands the round board on which the friend will sit in the last one.
/// </summary>
public sealed class TravellingLaboratory : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 9).Select(static day => new Model($"lab-board-{day}", Kind.Thing, () => RoundBoard(day)) { Finest = .6f }),
        new("lab-cup", Kind.Hanging, static () => Cup().Size(.5f)) { Finest = .7f },
    ];

    internal const string Spikes = "#8a6a58", Tips = "#d8c2a4", Skin = "#f0d5b2", Coat = "#eef0ea", Chalk = "#f3efe2", Slate = "#46615c";
    internal const string Glass = "#d7e6e6", Ring = "#c9a26a", Mint = "#a9cdbb", Lilac = "#b9aecb", Honey = "#dcc18c", Round = "#a87a50";

    // ---------------------------------------------------------------- the professor

    /// <summary>
    /// The professor, 2 high and 1.3 wide with his spines. His joints are "prof", "prof-head", "prof-arm1" at the left of the picture and "prof-arm2"; his hands are where they are put, from their shoulders.
    /// </summary>
    internal static Toy AddProfessor(Toy toy, string parent, Vector3 at, float size, Vector3 left, Vector3 right)
    {
        var body = Lathe(26, .03f, (0, .1f), (.36f, .1f), (.33f, .5f), (.2f, .84f), (0, .9f)).Size(1, 1, .8f).Felt(Coat, .4f);
        body.Add(Egg(.13f, .08f, .2f, 16).Move(.17f, .07f, .1f).Mirror().Gloss("#5f7f9e", .3f),
            Box(.03f, .56f, .03f, .01f).Turn(0, -14).Move(0, .42f, .27f).Paint(Glass),
            Box(.15f, .13f, .03f, .01f).Turn(14, -8).Move(.17f, .44f, .25f).Paint(Glass),
            Limb(P(.15f, .48f, .28f), P(.16f, .58f, .27f), .012f, .012f, 6).Paint(Coral));
        for (int i = 0; i < 3; i++) body.Add(Ball(.022f, 8).Move(.05f, .3f + i * .15f, .31f - .035f * i).Paint(Slate));
        toy.Part("prof", parent, at, body.Size(size)).Part("prof-head", "prof", P(0, 1.14f, .04f) * size, Head().Size(size));
        AddArm(toy, "prof-arm1", P(-.26f, .76f, .06f) * size, left * size, size);
        return AddArm(toy, "prof-arm2", P(.26f, .76f, .06f) * size, right * size, size);
    }

    static Toy AddArm(Toy toy, string name, Vector3 shoulder, Vector3 hand, float size) => toy.Part(name, "prof", shoulder,
        Limb(P(0, 0, 0), hand * .86f, .1f * size, .085f * size, 12).Felt(Coat, .4f), Ball(.095f * size, 14).Move(hand).Felt(Skin, .2f));

    /// <summary>His head around its middle, with spines and test tubes behind it.</summary>
    static Solid Head()
    {
        var s = Egg(.5f, .48f, .34f, 28).Move(0, 0, -.16f).Paint(Spikes)
            .Add(Egg(.37f, .35f, .26f, 28).Move(0, -.04f, .08f).Felt(Skin, .2f));
        for (int ring = 0; ring < 3; ring++)
            for (int i = 0; i < 15; i++)
            {
                float a = (i + ring % 2 * .5f) * Tau / 15, tilt = .34f * ring, r = Cos(tilt);
                if (Cos(a) < -.6f) continue;
                var out1 = Vector3.Normalize(P(Sin(a) * r, Cos(a) * r, .1f + Sin(tilt)));
                var from = P(Sin(a) * r * .46f, Cos(a) * r * .45f, -.16f + Sin(tilt) * .3f);
                s.Add(Limb(from, from + out1 * .17f, .055f, .016f, 6).Paint(Spikes), Ball(.024f, 6).Move(from + out1 * .17f).Paint(Tips));
            }
        string[] juice = [Mint, Lilac, Honey, Mint, Lilac];
        for (int i = 0; i < 5; i++) s.Add(TestTube(juice[i]).Move(0, .5f, -.12f).Turn(0, 0, (2 - i) * 31));
        // spectacles, a snout and a grin
        return s.Add(Eyes(.15f, .1f).Move(0, .06f, .28f), Ringlet(.135f, .018f, 26, 6).Move(.15f, .06f, .34f).Mirror().Metal(Brass, .2f),
            Limb(P(-.03f, .08f, .35f), P(.03f, .08f, .35f), .014f, .014f, 6).Metal(Brass, .2f),
            Egg(.12f, .095f, .17f, 18).Move(0, -.1f, .3f).Felt(Skin, .2f), Ball(.065f, 14).Move(0, -.06f, .47f).Gloss(Ink, .25f),
            Egg(.07f, .045f, .03f, 12).Move(.24f, -.1f, .27f).Mirror().Paint(Cheek),
            Egg(.09f, .1f, .05f, 14).Move(.28f, .27f, .1f).Mirror().Felt(Skin, .2f), Smile(.09f, .05f, .012f).Move(0, -.21f, .32f));
    }

    /// <summary>A test tube, .34 high, half full and corked.</summary>
    internal static Solid TestTube(string juice) => Lathe(14, .01f, (0, -.02f), (.05f, .01f), (.068f, .06f), (.068f, .18f), (0, .18f))
        .Gloss(juice, .2f).Add(
        Lathe(14, .01f, (0, .18f), (.066f, .18f), (.066f, .3f), (0, .3f)).Gloss(Glass, .1f),
        Lathe(12, .008f, (0, .29f), (.05f, .29f), (.058f, .36f), (0, .36f)).Paint(Ring));

    // ---------------------------------------------------------------- the round board

    /// <summary>
    /// A round board on an easel, 2 wide and 2.6 high. Somebody learns to throw knives at it: on the second day he hits the easel, and on the eighth he has got round the whole friend, who is drawn on it in chalk from the
    /// fourth on. The seventh brings her tea.
    /// </summary>
    static Solid RoundBoard(int day)
    {
        var s = Disc(1, .12f, .03f, 44).Move(0, 1.6f, 0).Wood(Round).Add(Ringlet(.97f, .05f, 44, 8).Move(0, 1.6f, .05f).Paint(Shade),
            Limb(P(.3f, 1.5f, -.14f), P(.72f, 0, .1f), .05f, .05f, 8).Mirror().Wood(Walnut),
            Limb(P(0, 2.2f, -.1f), P(0, 0, -.7f), .05f, .05f, 8).Wood(Walnut),
            Box(1.5f, .08f, .16f, .02f).Move(0, .6f, .06f).Wood(Walnut));
        if (day >= 4) s.Add(Outline().Move(0, 1.6f, .075f));
        int knives = day switch { 1 => 0, 2 => 1, 3 => 2, 4 => 3, 5 => 4, 6 => 6, 7 => 7, _ => 10 };
        for (int i = 0; i < knives; i++)
        {
            float a = (i * 3 % 10 - 4.5f) * .56f;
            var tip = day == 2 ? P(.42f, .66f, .14f) : P(.62f * Sin(a), 1.56f + .72f * Cos(a), .07f);
            s.Add(Knife().Size(1.9f, 1.9f, 1.4f).Turn(a < 0 ? -58 : 58, -16 - i * 7 % 20).Move(tip));
        }
        if (day >= 7) s.Add(TeaTable().Move(-.8f, 0, .6f));
        return s;
    }

    /// <summary>Somebody's outline in chalk, 1.3 high around its middle.</summary>
    internal static Solid Outline()
    {
        Vector2[] half = [new(0, .62f), new(.13f, .56f), new(.17f, .42f), new(.1f, .28f), new(.26f, .2f), new(.36f, -.12f),
            new(.27f, -.16f), new(.2f, .02f), new(.2f, -.3f), new(.2f, -.62f), new(.04f, -.62f), new(0, -.3f)];
        var s = new Solid();
        for (int i = 0; i + 1 < half.Length; i++) s.Add(Limb(P(half[i].X, half[i].Y, 0),
            P(half[i + 1].X, half[i + 1].Y, 0), .018f, .018f, 5));
        return s.Mirror().Paint(Chalk);
    }

    /// <summary>A knife that sticks in something, with its tip at 0 and its handle towards the player, .34 long.</summary>
    internal static Solid Knife() => Box(.05f, .012f, .2f, .004f).Move(0, 0, .09f).Metal(Tin, .2f)
        .Add(Limb(P(0, 0, .19f), P(0, 0, .33f), .028f, .032f, 8).Paint(Plum), Ball(.034f, 8).Move(0, 0, .34f).Metal(Brass));

    /// <summary>A cup of tea on its saucer, .3 wide.</summary>
    internal static Solid Cup() => Lathe(20, .01f, (0, 0), (.15f, .01f), (.16f, .03f), (.06f, .04f), (.1f, .1f), (.115f, .19f),
        (.1f, .19f), (.09f, .16f), (0, .16f)).Paint(Cream)
        .Add(Lid(.095f, .01f, 18).Move(0, .172f, 0).Gloss("#a8683c", .2f), Ringlet(.045f, .014f, 16, 6).Move(.13f, .11f, 0).Paint(Cream),
        Band(.1f, .118f, .13f, .15f).Paint(Shade));

    /// <summary>A little round table with tea and biscuits, .7 wide and .7 high.</summary>
    internal static Solid TeaTable() => Lid(.36f, .05f, 26).Move(0, .7f, 0).Felt(Cream, .4f)
        .Add(Band(.33f, .365f, .5f, .68f).Felt(Coat, .4f), Limb(P(0, .68f, 0), P(0, 0, 0), .05f, .08f, 10).Wood(Walnut),
        Cup().Size(1.1f).Move(.13f, .7f, .1f),
        Egg(.13f, .12f, .13f, 18).Move(-.13f, .82f, 0).Paint(Shade)
        .Add(Tube(.03f, .02f, 8, 1, P(-.24f, .8f, 0), P(-.32f, .86f, 0), P(-.35f, .93f, 0)).Paint(Shade),
        Ball(.03f, 8).Move(-.13f, .96f, 0).Metal(Brass)));
}
