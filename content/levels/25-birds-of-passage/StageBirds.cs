using static System.MathF;

namespace Models;

/// <summary>
/// Levels 247 to 249: birds on strings, an owl with much under her wings, and a dodo who thinks that she is the only one.
/// </summary>
public sealed class StageBirds : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("string-birds", Kind.Hanging, StringBirds) { Finest = .36f, Look = Look.Revue },
        new("stage-wings", Kind.Hanging, StageWings) { Finest = .34f },
        new("sandbag-pig", Kind.Hanging, SandbagPig) { Finest = .4f },
        new("owl-nest", Kind.Hanging, OwlNest) { Finest = .5f, Look = Look.Revue },
        new("dodo", Kind.Hanging, Dodo) { Finest = .5f, Look = Look.Revue },
    ];

    // ---------------------------------------------------------------- 247: everything hangs on a string

    static readonly float[] Wheels = [-1.95f, 0, 1.95f];

    /// <summary>
    /// Three ropes over three wheels, with birds at one end and a sandbag at the other: "1" and "2", "3" and "4" sink into a basket when
    /// their bag goes up, and at the third one somebody hangs by himself. "7" to "10" ride between three rows of waves, and "13" floats
    /// there; "11" and "12" are on the beam. It is placed by its middle.
    /// </summary>
    static Toy StringBirds()
    {
        const string sack = "#2f6fc0", rope = "#efe2c4";
        string[] seas = ["#3d7fb4", "#5a9ac9", "#82b7da"];
        var toy = new Toy().Part("stage", "", P(0, 0, 0), Box(6.2f, .16f, .3f, .03f).Move(0, 2.14f, -.25f).Wood(Oak),
            Box(6.2f, .12f, 1.1f, .03f).Move(0, -1.08f, 0).Wood(Plank), Box(6.2f, .18f, .05f, .015f).Move(0, -1.1f, .57f).Paint(Shade));
        foreach (float x in new[] { -2.1f, 0, 2.1f }) toy.On("stage", Limb(P(x, -1.1f, -.2f), P(x, -6, -.2f), .07f, .08f, 8).Wood(Oak));
        for (int i = 0; i < 3; i++)
        {
            float x = Wheels[i];
            var basket = Lathe(30, .03f, (0, -1.02f), (.43f, -1.02f), (.52f, .02f), (.56f, .04f), (.56f, .12f), (.48f, .12f), (.42f, -.9f),
                (0, -.9f))
                .Felt("#b98a55", .5f);
            for (int k = 0; k < 4; k++) basket.Add(Band(.44f + k * .024f, .475f + k * .024f, -.86f + k * .25f, -.78f + k * .25f)
                .Felt("#96683d", .5f));
            toy.On("stage", basket.Move(x - .45f, 0, 0), Ringlet(.45f, .07f, 34, 8).Move(x, 1.92f, 0).Wood(Walnut),
                Box(.08f, .84f, .05f, .01f).Move(x, 1.92f, 0).Wood(Oak), Box(.84f, .08f, .05f, .01f).Move(x, 1.92f, 0).Wood(Oak),
                    Disc(.09f, .16f, .01f, 16).Move(x, 1.92f, 0).Metal(Brass));
            if (i < 2) toy.Part($"rope{i + 1}", "stage", P(x - .45f, -.9f, 0), Limb(P(0, .1f, 0), P(0, 8, 0), .03f, .03f, 6).Felt(rope));
            toy.Part($"bag{i + 1}", "stage", P(x + .45f, .75f, 0), Limb(P(0, .3f, 0), P(0, 8, 0), .03f, .03f, 6).Felt(rope),
                Lathe(22, .05f, (0, -.3f), (.3f, -.3f), (.37f, -.14f), (.3f, .12f), (.1f, .26f), (.16f, .38f), (0, .39f)).Felt(sack, .6f),
                Ringlet(.11f, .035f, 18, 6).Turn(0, 90).Move(0, .27f, 0).Felt(Walnut));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", $"rope{i / 2 + 1}", P(0, i % 2 * .64f, 0));
        for (int i = 0; i < 3; i++)
        {
            float z = 1.6f - i * .4f, y = -2.1f + i * .24f;
            var wave = Cut([.. Enumerable.Range(0, 41).Select(k => new Vector2(3.4f - k * .17f, .09f * Abs(Sin(k * .67f + i * .7f)))),
                new(-3.4f, -.24f), new(3.4f, -.24f)], .06f, .012f).Paint(seas[i]);
            toy.Part($"wave{i + 1}", "stage", P(0, y, z), wave);
        }
        for (int i = 0; i < 4; i++)
        {
            int row = i is 0 ? 0 : i == 3 ? 2 : 1;
            toy.Part($"{i + 7}", "stage", P(-1.5f + i, -2 + row * .24f, 1.4f - row * .4f));
        }
        return toy.Part("11", "stage", P(-.98f, 1.3f, 0)).Part("12", "stage", P(.98f, 1.3f, 0)).Part("13", "stage", P(-2, -2.25f, 2));
    }

    /// <summary>Wings and a beak of paper, for those who play birds.</summary>
    static Toy StageWings()
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++) s.Add(Egg(.36f - .04f * i, .085f, .018f, 14).Move(.4f, 0, 0).Turn(0, 0, 34 - i * 21)
            .Move(.16f, 0, .012f * i).Felt(i % 2 == 0 ? "#fdf8ec" : "#e6dcc8", .4f));
        return s.Mirror().Add(Lathe(16, .008f, (0, 0), (.085f, 0), (.012f, .28f), (0, .28f)).Turn(0, 90).Move(0, .02f, .3f).Paint(Sun));
    }

    /// <summary>A sack with a hole for a snout, as far as its owner could see to it himself.</summary>
    static Toy SandbagPig()
    {
        var s = Lathe(26, .03f, (0, .34f), (.3f, .34f), (.34f, .46f), (.26f, .6f), (.1f, .7f), (.15f, .8f), (0, .81f)).Felt("#2f6fc0", .6f)
            .Add(Ringlet(.11f, .03f, 18, 6).Turn(0, 90).Move(0, .7f, 0).Felt(Walnut));
        for (int i = 0; i < 9; i++) s.Add(Egg(.05f, .07f, .03f, 10).Move(0, .34f, .31f).Turn(i * 40).Felt("#255a9e", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 248: under her wings

    /// <summary>
    /// An owl keeps three children under her wings, "1" and "3" at the left, "2" at the right, each with a tray on its head. She says "move
    /// owl-lifts-left" or "-right", and is placed by the rim of her nest.
    /// </summary>
    static Toy OwlNest()
    {
        const string down = "#e0c15f", plume = "#6d5a86", dark = "#54446b", light = "#9683ad", pale = "#efe4d8";
        var toy = new Toy().Part("air", "", P(0, 0, 0), Plumage.Nest(2.1f, .55f, "#b08a63", "#8f6c4c"),
            Limb(P(0, -.5f, -.3f), P(0, -6, -.3f), .3f, .4f, 16).Felt("#8d6355", .5f),
            Egg(.78f, 1.05f, .5f, 42).Move(0, .75f, -.2f).Felt(plume, .7f), Egg(.5f, .66f, .2f, 30).Move(0, .66f, .2f).Felt(light, .7f));
        var head = Egg(.62f, .52f, .46f, 42).Felt(plume, .7f).Add(Egg(.3f, .3f, .16f, 26).Move(.23f, .04f, .33f).Mirror().Felt(pale, .6f),
            Eyes(.23f, .16f).Move(0, .06f, .46f),
            Plumage.Beak(.26f, .1f, "#d9a24f").Turn(0, 24).Move(0, -.12f, .46f), Egg(.12f, .3f, .1f, 16).Turn(0, 0, -32).Move(.5f, .44f, 0)
                .Mirror().Felt(dark, .7f));
        toy.Part("head", "air", P(0, 1.9f, 0), head);
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "left" : "right", "air", P(x * .5f, 1.4f, 1),
            Plumage.Wing(2.3f, plume, dark, light).Size(x, 1, 1));
        for (int i = 1; i <= 3; i++)
        {
            var c = Ball(.4f, 34).Felt(down, .8f).Add(Eyes(.15f, .12f).Move(0, .09f, .33f),
                Plumage.Beak(.14f, .07f, "#d9803f").Move(0, -.04f, .37f),
                Tube(.03f, .025f, 6, 1, P(.13f, -.35f, .05f), P(.15f, -.52f, .08f), P(.18f, -.55f, .16f)).Mirror().Gloss("#d9803f"),
                Lathe(28, .012f, (0, .39f), (.42f, .39f), (.5f, .45f), (.46f, .46f), (0, .43f)).Size(1, 1, .75f).Wood(Plank));
            toy.Part($"chick{i}", "air", P(i == 1 ? -1.9f : i == 2 ? 1.62f : -1.2f, .35f, .4f), c).Part($"{i}", $"chick{i}", P(0, .45f, 0))
                .Part($"wings{i}", $"chick{i}", P(0, 0, 0), Plumage.Wing(.42f, down, "#c9a545", down).Turn(0, 0, 30).Move(.35f, .02f, .06f)
                    .Mirror());
        }
        return toy;
    }

    // ---------------------------------------------------------------- 249: the only one of her kind

    /// <summary>
    /// A dodo on six eggs, whose upper halves open from left to right. "1" to "6" are in them, "7" to "10" on her tail, "11" to "13" on her
    /// back, and "friend" is a shell in which nobody is any more. She is placed by the bench below her eggs.
    /// </summary>
    static Toy Dodo()
    {
        const string grey = "#77879f", dark = "#566680", pale = "#c3cad3", shell = "#f6eedd";
        var s = Box(5.5f, .14f, .9f, .04f).Move(0, -.08f, .5f).Wood(Plank)
            .Add(Box(5.54f, .2f, .05f, .015f).Move(0, -.12f, .96f).Paint(Shade));
        for (int i = 0; i < 30; i++) s.Add(Tube(.03f, .015f, 6, 1, P(-2.6f + i * .18f, 0, .84f),
            P(-2.55f + i * .18f, .1f + .03f * (i % 3), .95f), P(-2.42f + i * .18f, .02f, 1.02f)).Felt(i % 2 == 0 ? "#d9bd7e"
            : "#c7a765", .5f));
        for (int i = -2; i <= 2; i++) s.Add(Limb(P(i * 1.25f, -.1f, .4f), P(i * 1.25f, -6, .4f), .08f, .09f, 8).Wood(Oak));
        var toy = new Toy().Part("bench", "", P(0, 0, 0), s);
        var body = Egg(1.5f, 1.12f, .74f, 56).Move(-.1f, 1.3f, -.5f).Felt(grey, .7f)
            .Add(Egg(.95f, .75f, .3f, 40).Move(.25f, 1.2f, .03f).Felt(pale, .7f));
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 4 + row % 2; i++)
            {
                float x = (i - (3 + row % 2) / 2f) * .3f, y = 1.66f - row * .2f;
                body.Add(Egg(.125f, .13f, .03f, 18).Move(.25f + x, y, .03f + .3f * Sqrt(1 - x * x / .92f - (y - 1.2f) * (y - 1.2f) / .6f))
                    .Felt(row % 2 == 0 ? "#aeb8c6" : "#b9c2cd", .7f));
            }
        for (int i = 0; i < 5; i++) body.Add(Tube(.13f, .05f, 10, 1, P(-1.3f, 1.5f, -.5f),
            P(-1.72f - i * .05f, 1.95f - i * .12f, -.45f + .03f * i), P(-1.9f - i * .13f, 2.55f - i * .32f, -.4f),
            P(-2.25f - i * .05f, 2.55f - i * .4f, -.35f)).Felt(i % 2 == 0 ? pale : "#c4c8cb", .8f));
        toy.Part("body", "bench", P(0, 0, 0), body);
        toy.Part("wing", "body", P(-.35f, 1.55f, .22f), Plumage.Wing(.72f, dark, grey, "#8b949e").Size(-1, 1, 1).Turn(0, 0, 24));
        toy.Part("neck", "body", P(1, 1.7f, -.3f), Tube(.52f, .34f, 24, 1, P(-.1f, -.15f, 0),
            P(.24f, .3f, .1f), P(.3f, .75f, .15f)).Felt(grey, .7f));
        var head = Egg(.5f, .46f, .42f, 42).Felt(grey, .7f).Add(Egg(.38f, .34f, .2f, 30).Move(0, -.04f, .27f).Felt(pale, .6f),
            Eyes(.24f, .11f).Move(0, .12f, .4f));
        // a beak that ends in a hook
        head.Add(Tube(.25f, .2f, 22, 1, P(0, -.06f, .3f), P(0, -.06f, .66f), P(0, -.14f, .96f), P(0, -.36f, 1.06f)).Gloss("#d8bf93", .4f),
            Tube(.2f, .06f, 20, 1, P(0, -.18f, 1.02f), P(0, -.42f, 1.08f), P(0, -.66f, .98f)).Gloss("#5d5a5c", .3f),
            Egg(.03f, .02f, .02f, 8).Move(.1f, 0, .7f).Mirror().Paint(Ink),
            Ball(.09f, 12).Size(1, .7f, .4f).Move(.38f, -.08f, .3f).Mirror().Paint(Cheek));
        for (int i = -1; i <= 1; i++) head.Add(Tube(.05f, .02f, 8, 1, P(i * .07f, .4f, 0), P(i * .18f, .62f, 0), P(i * .32f, .66f, .05f))
            .Felt(pale, .8f));
        // a knitted bonnet, for cold nests
        head.Add(Egg(.47f, .2f, .4f, 30).Move(0, .33f, -.06f).Felt("#b58d9c", .7f), Ball(.1f, 14).Move(0, .55f, -.06f).Felt(Cream, .8f));
        toy.Part("head", "neck", P(.32f, 1, .18f), head.Turn(-14));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "body", P(-1.72f - i * .2f, 2.75f - i * .36f, -.2f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 11}", "body", P(-.85f + i * .62f, 2.28f + (i == 1 ? .16f : i == 2 ? .1f : 0), -.15f),
            Limb(P(0, -.3f, -.08f), P(0, 0, -.08f), .03f, .03f, 8).Wood(Oak));

        string[] spots = ["#8fb9a6", "#b79ac0", "#d9a06f"];
        for (int i = 0; i < 6; i++)
        {
            var at = P(-2.18f + i * .76f, 0, .5f);
            var cup = Lathe(30, .015f, (0, 0), (.14f, 0), (.27f, .08f), (.32f, .2f), (.29f, .2f), (.22f, .1f), (0, .07f)).Paint(shell);
            var lid = Lathe(30, .015f, (.3f, .2f), (.33f, .2f), (.335f, .34f), (.28f, .56f), (.16f, .7f), (0, .74f)).Paint(shell);
            for (int k = 0; k < 9; k++)
            {
                cup.Add(Cut([new(-.08f, -.04f), new(.08f, -.04f), new(0, .08f)], .025f, .005f).Move(0, .2f, .31f).Turn(k * 40)
                    .Paint(shell));
                lid.Add(Egg(.062f, .052f, .02f, 14).Move(0, .3f + .1f * (k % 3), k % 3 == 2 ? .29f : .325f).Turn(k * 47 - 80)
                    .Paint(spots[i % 3]));
            }
            toy.On("bench", cup.Move(at)).Part($"lid{i + 1}", "bench", at, lid);
            toy.Part($"{i + 1}", "bench", at + P(0, .08f, 0));
        }
        // one more of her kind
        toy.Part("chick", "bench", P(1.62f, .1f, .3f), Egg(.22f, .24f, .16f, 26).Move(0, .36f, 0).Felt(pale, .8f),
            Eyes(.1f, .06f).Move(0, .44f, .14f), Tube(.08f, .05f, 10, 1, P(0, .36f, .1f),
            P(0, .35f, .24f), P(0, .27f, .28f)).Gloss("#c9b08a", .4f), Tube(.025f, .01f, 6, 1, P(0, .58f, 0),
            P(.05f, .7f, 0)).Felt(grey, .8f));
        var empty = Lathe(34, .02f, (0, 0), (.2f, 0), (.42f, .12f), (.5f, .34f), (.46f, .34f), (.36f, .16f), (0, .1f)).Paint(shell);
        for (int k = 0; k < 10; k++) empty.Add(Cut([new(-.13f, -.05f), new(.13f, -.05f), new(k % 2 * .04f, .12f)], .03f, .006f)
            .Move(0, .35f, .48f).Turn(k * 36).Paint(shell));
        return toy.On("bench", empty.Move(2.44f, 0, .5f)).Part("friend", "bench", P(2.44f, .26f, .5f));
    }
}
