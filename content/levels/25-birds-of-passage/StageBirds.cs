using static System.MathF;

namespace Models;

/// <summary>Levels 247 to 249: birds on strings, young ones who have to jump, and a dodo who thinks that she is the only one.</summary>
public sealed class StageBirds : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("string-birds", Kind.Hanging, StringBirds) { Finest = .36f, Look = Look.Revue },
        new("stage-wings", Kind.Hanging, StageWings) { Finest = .34f },
        new("sandbag-pig", Kind.Hanging, SandbagPig) { Finest = .4f },
        new("brave-nest", Kind.Hanging, BraveNest) { Finest = .5f, Look = Look.Revue },
        new("dodo", Kind.Hanging, Dodo) { Finest = .5f, Look = Look.Revue },
    ];

    // ---------------------------------------------------------------- 247: everything hangs on a string

    static Solid Sandbag(float size, string colour) => Lathe(18, .03f, (0, -.2f), (.15f, -.2f), (.2f, -.08f), (.17f, .1f), (.07f, .2f),
        (.1f, .28f), (0, .29f)).Felt(colour, .6f)
        .Add(Ringlet(.075f, .022f, 16, 6).Turn(0, 90).Move(0, .2f, 0).Felt(Walnut), Eyes(.07f, .05f).Move(0, .02f, .165f),
        Tube(.012f, .012f, 6, 1, P(-.06f, -.1f, .185f), P(0, -.085f, .195f), P(.06f, -.1f, .185f)).Paint(Ink)).Size(size);

    /// <summary>
    /// "1" to "5" hang from the flies, from near to far, and each has a sandbag at the right that goes down when it goes up. A sixth rope with its bag hangs free. "7" to "10" ride
    /// between three rows of waves, "11" and "12" are clouds, and "13" is a rope at the left. It is placed by the horizon.
    /// </summary>
    static Toy StringBirds()
    {
        string[] seas = ["#3d7fb4", "#5a9ac9", "#82b7da"];
        var toy = new Toy().Part("stage", "", P(0, 0, 0));
        // an old paper sun, who hangs there, too
        var sun = Disc(1.2f, .08f, .02f, 54).Felt("#e9c581", .5f).Add(Ringlet(1.12f, .05f, 54, 6).Move(0, 0, .05f).Felt("#d3a35e", .5f),
            Eyes(.4f, .2f).Move(0, .2f, .06f), Egg(.15f, .13f, .1f, 18).Move(0, -.08f, .08f).Felt("#dba468", .5f),
            Ball(.15f, 14).Size(1, .7f, .3f).Move(.68f, -.2f, .05f).Mirror().Paint("#dc9a7c"),
            Smile(.34f, .12f, .035f).Move(0, -.36f, .08f));
        for (int i = 0; i < 12; i++) sun.Add(Cut([new(-.16f, 1.24f), new(.16f, 1.24f), new(0, i % 2 == 0 ? 1.66f : 1.5f)], .05f, .01f, .02f)
            .Turn(0, 0, i * 30).Felt(i % 2 == 0 ? "#d9ab68" : "#e9c581", .5f));
        foreach (int x in new[] { -1, 1 }) sun.Add(Limb(P(x * .7f, 1, 0), P(x * .7f, 8, 0), .025f, .025f, 6).Felt("#b59a78"));
        toy.Part("sun", "stage", P(0, -.75f, -4.6f), sun)
            .Part("lids", "sun", P(0, .24f, .12f), Egg(.24f, .16f, .1f, 20).Move(.4f, .1f, 0).Mirror().Felt("#dba468", .5f));

        for (int i = 0; i < 3; i++)
        {
            float z = 1.6f - i * .7f, y = -1.5f + i * .2f;
            var wave = Cut([.. Enumerable.Range(0, 41).Select(k => new Vector2(3.4f - k * .17f, .09f * Abs(Sin(k * .67f + i * .7f)))),
                new(-3.4f, -.24f), new(3.4f, -.24f)], .06f, .012f).Paint(seas[i]);
            for (int k = 0; k < 7; k++) wave.Add(Cut([new(-.17f, -.13f), new(-.13f, -.15f), new(0, -.07f), new(.13f, -.15f),
                new(.17f, -.13f), new(0, -.03f)], .02f, .004f).Move(-2.6f + k * .87f, 0, .04f).Paint(Cream));
            toy.Part($"wave{i + 1}", "stage", P(0, y, z), wave);
            foreach (int x in new[] { -1, 1 }) toy.On("stage", Limb(P(x * 2.4f, y - .35f, z - .06f),
                P(x * 2.4f, -6, z - .06f), .06f, .07f, 8).Wood(Oak));
        }
        for (int i = 0; i < 4; i++)
        {
            int row = i is 0 ? 0 : i == 3 ? 2 : 1;
            toy.Part($"{i + 7}", "stage", P(-1.5f + i, -1.4f + row * .2f, 1.27f - row * .7f));
        }
        foreach (int x in new[] { -1, 1 })
        {
            var cloud = Limb(P(0, 0, 0), P(0, 8, 0), .016f, .016f, 5).Felt("#b59a78");
            for (int k = 0; k < 5; k++) cloud.Add(Egg(.22f + .06f * (k % 3), .17f + .04f * (k % 2), .08f, 14)
                .Move(-.42f + k * .21f, .04f * Sin(k * 1.7f), .02f * (k % 2)).Felt("#f1edf0", .6f));
            toy.Part(x < 0 ? "cloudL" : "cloudR", "stage", P(x * 1.75f, 1.35f, -1), cloud)
                .Part(x < 0 ? "11" : "12", x < 0 ? "cloudL" : "cloudR", P(0, .12f, .08f));
        }
        (float X, float Y, float Z)[] birds = [(-2.06f, -0.35f, 2f), (-1.43f, -0.3f, 1.1f), (-0.65f, 0.2f, 0.1f), (0.29f, 0.45f, -1.1f),
            (2.54f, 0.8f, -2.4f)];
        (float X, float Z)[] bags = [(-1.70f, 1.85f), (-1.02f, 0.95f), (-0.19f, -0.05f), (0.81f, -1.25f), (3.15f, -2.55f), (1.85f, -1.41f)];
        string[] colours = ["#d8463f", "#3f8fd8", "#4fa85a", "#e2a02e", "#9a5fc0", "#d9c9a8"];
        for (int i = 0; i < 6; i++)
        {
            // one rope over one wheel: a bird at its left end, a bag at its right one
            var (x, z) = bags[i];
            float at = i < 5 ? birds[i].X : x - .47f;
            toy.On("stage", Ringlet((x - at) / 2, .05f, 30, 8).Move((x + at) / 2, 2.05f, z + .05f).Paint(colours[i]));
            if (i < 5) toy.Part($"{i + 1}", "stage", P(birds[i].X, birds[i].Y, birds[i].Z),
                Limb(P(0, .16f, 0), P(0, 8, 0), .022f, .022f, 6).Felt(colours[i]));
            toy.Part($"bag{i + 1}", "stage", P(x, .5f, z), Sandbag(1.05f, colours[i]),
                Limb(P(0, .3f, 0), P(0, 8, 0), .022f, .022f, 6).Felt(colours[i]));
        }
        return toy.Part("13", "stage", P(-2.25f, -.3f, .9f), Limb(P(0, .5f, 0), P(0, 8, 0), .02f, .02f, 6).Felt("#a5845f"));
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
        var s = Lathe(26, .03f, (0, .34f), (.3f, .34f), (.34f, .46f), (.26f, .6f), (.1f, .7f), (.15f, .8f), (0, .81f)).Felt("#c7b391", .6f)
            .Add(Ringlet(.11f, .03f, 18, 6).Turn(0, 90).Move(0, .7f, 0).Felt(Walnut));
        for (int i = 0; i < 9; i++) s.Add(Egg(.05f, .07f, .03f, 10).Move(0, .34f, .31f).Turn(i * 40).Felt("#b8a184", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 248: nobody wants to be last

    /// <summary>
    /// A nest below the arch, and a mother who can't look. Three of her children jump out of it with something on their heads, "1" to "3". She says "move brave-first", "brave-two" or
    /// "brave-all", and is placed by the middle of the stage; the rim of the nest is 6 above it.
    /// </summary>
    static Toy BraveNest()
    {
        const string down = "#a99bb5", pale = "#e9dfe6", plume = "#7f7392";
        var toy = new Toy().Part("air", "", P(0, 0, 0));
        var s = Plumage.Nest(1.45f, .62f, "#b08a63", "#8f6c4c");
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.05f, .04f, 8, 1, P(x * 1.35f, 0, 0),
            P(x * 1.1f, 1.4f, -.2f), P(x * .9f, 6, -.2f)).Felt("#b59a78"), Ball(.09f, 10).Move(x * 1.36f, .02f, 0).Felt(Walnut));
        toy.Part("nest", "air", P(0, 1.2f, 0), s);
        var m = Egg(.82f, .8f, .46f, 42).Move(0, .42f, -.2f).Felt(plume, .7f)
            .Add(Egg(.56f, .5f, .44f, 40).Move(0, 1.1f, -.12f).Felt(plume, .7f),
            Egg(.38f, .32f, .18f, 28).Move(0, 1.04f, .22f).Felt(pale, .6f), Eyes(.2f, .14f).Move(0, 1.16f, .33f),
            Plumage.Beak(.3f, .12f, "#d9a24f").Turn(0, 16).Move(0, .97f, .38f));
        for (int i = -2; i <= 2; i++) m.Add(Tube(.05f, .015f, 8, 1, P(i * .08f, 1.54f, -.14f), P(i * .16f, 1.76f, -.16f),
            P(i * .28f, 1.84f, -.14f)).Felt(i % 2 == 0 ? down : plume, .7f));
        toy.Part("mother", "nest", P(0, 0, -.1f), m);
        toy.Part("hides", "mother", P(.66f, .72f, .3f),
            Plumage.Wing(1.1f, plume, down, "#93869f").Size(-1, 1, 1).Turn(0, 0, -52).Move(0, 0, .1f));
        toy.Part("flaps", "mother", P(-.7f, .62f, 0), Plumage.Wing(.95f, plume, down, "#93869f").Size(-1, 1, 1));
        // those who wait
        var brood = new Solid();
        for (int i = 0; i < 6; i++) brood.Add(Ball(.23f, 22).Move(-1.05f + i * .42f, .06f + .03f * (i % 2),
            .55f - .06f * Abs(i - 2.5f)).Felt(i % 2 == 0 ? down : pale, .8f), Eyes(.085f, .075f).Move(-1.05f + i * .42f,
            .13f + .03f * (i % 2), .75f - .06f * Abs(i - 2.5f)));
        toy.Part("brood", "nest", P(0, 0, 0), brood);
        for (int i = 1; i <= 3; i++)
        {
            string felt = i == 2 ? pale : down;
            var c = Ball(.46f, 36).Felt(felt, .8f)
                .Add(Eyes(.17f, .13f).Move(0, .1f, .38f), Plumage.Beak(.16f, .08f, "#e0a94e").Move(0, -.04f, .42f),
                Ball(.07f, 12).Size(1, .7f, .4f).Move(.3f, -.07f, .34f).Mirror().Paint(Cheek), Tube(.03f, .025f, 6, 1, P(.14f, -.4f, .05f),
                P(.17f, -.6f, .08f), P(.2f, -.64f, .18f)).Mirror().Gloss("#d9a24f"),
                Lathe(28, .012f, (0, .44f), (.42f, .44f), (.5f, .5f), (.46f, .51f), (0, .48f)).Size(1, 1, .75f).Wood(Plank),
                Tube(.025f, .025f, 6, 1, P(-.44f, .46f, 0), P(-.4f, 0, .25f), P(0, -.28f, .4f), P(.4f, 0, .25f), P(.44f, .46f, 0))
                .Felt(Walnut));
            toy.Part($"chick{i}", "air", P((i - 2) * 1.6f, 0, .6f), c).Part($"{i}", $"chick{i}", P(0, .5f, 0))
                .Part($"wings{i}", $"chick{i}", P(0, 0, 0),
                Plumage.Wing(.5f, felt, i == 2 ? down : pale, felt).Turn(0, 0, 30).Move(.4f, .02f, .06f).Mirror());
        }
        return toy;
    }

    // ---------------------------------------------------------------- 249: the only one of her kind

    /// <summary>
    /// A dodo on six eggs, whose upper halves open from left to right. "1" to "6" are in them, "7" to "10" on her tail, "11" to "13" on her back, and "friend" is a shell in which
    /// nobody is any more. She is placed by the bench below her eggs.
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
