using static System.MathF;

namespace Models;

/// <summary>Levels 349 and 350: dominoes on a dune, and all horses of the chess game at once.</summary>
public sealed class BoltedHerd : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("domino-dune", Kind.Hanging, DominoDune) { Finest = .5f },
        new("domino-low", Kind.Thing, () => Domino(0)) { Finest = .62f },
        new("domino-middle", Kind.Thing, () => Domino(1)) { Finest = .62f },
        new("domino-high", Kind.Thing, () => Domino(2)) { Finest = .62f },
        new("palm-fan", Kind.Hanging, PalmFan) { Finest = .5f },
        new("chess-herd", Kind.Hanging, ChessHerd) { Finest = .42f },
        new("herd-ridge", Kind.Thing, Ridge) { Finest = .45f },
        new("proud-rocker", Kind.Thing, ProudRocker) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 349: dominoes

    /// <summary>
    /// Seven steps along a dune, from the left to the right, and an ostrich who pushes the first one with her "foot" and looks away.
    /// Whoever stands on "1" to "7" falls with "fall1" to "fall7" beside him, and "friend" stands at their end.
    /// "8" to "10" are on a crate. It stands on the ground.
    /// </summary>
    static Toy DominoDune()
    {
        const string sand = "#e0c79a", skin = "#eec3ab", feather = "#516a83";
        var s = new Solid();
        for (int i = 0; i < 7; i++)
        {
            var at = Step(i);
            s.Add(Box(.56f, .1f, .88f, .03f).Move(at - P(0, .05f, 0)).Wood(i % 2 == 0 ? Plank : Oak),
                Box(.54f, 4, .8f, .05f).Move(at - P(0, 2.1f, 0)).Felt(sand, .7f),
                Egg(.5f, .34f + .04f * (i % 3), .36f, 24).Move(at.X + .05f, -.04f, at.Z + .38f).Felt(i % 2 == 0 ? sand : "#e6d0a6", .7f));
        }
        s.Add(Egg(1.5f, .9f, 1.4f, 34).Move(2.6f, 0, -1.6f).Felt(sand, .7f), Box(1.3f, .3f, .5f, .03f).Move(.75f, .05f, 1).Wood(Oak));
        var toy = new Toy().Part("dune", "", P(0, 0, 0), s);
        for (int i = 0; i < 7; i++) toy.Part($"fall{i + 1}", "dune", Step(i) + P(Foot, 0, 0))
            .Part($"{i + 1}", $"fall{i + 1}", P(-Foot, 0, 0));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 8}", "dune", P(.32f + i * .43f, .2f, .96f));
        toy.Part("friend", "dune", Step(6) + P(.85f, .5f, -.3f), Box(.8f, .1f, .8f, .03f).Move(0, -.05f, 0).Wood(Plank),
            Box(.7f, 5, .7f, .04f).Move(0, -2.6f, 0).Felt(sand, .7f));
        // the ostrich of an earlier feast, who has nothing to do with it
        var body = Egg(.66f, .46f, .44f, 34).Turn(0, 0, -10).Move(0, 1.3f, 0).Felt(feather, .6f)
            .Add(Egg(.5f, .2f, .34f, 22).Turn(0, 0, 34).Move(-.58f, 1.6f, 0).Felt(Snow, .6f),
            Egg(.42f, .25f, .08f, 20).Turn(0, 0, 8).Move(-.1f, 1.32f, .41f).Felt(Snow, .6f),
            Limb(P(-.1f, 1, 0), P(-.16f, .5f, .04f), .085f, .06f, 10).Add(Limb(P(-.16f, .5f, .04f), P(-.1f, .06f, .04f), .055f, .045f, 10),
            Egg(.22f, .06f, .12f, 12).Move(0, .05f, .06f)).Paint(skin));
        toy.Part("ostrich", "dune", P(-2.4f, 0, .65f), body);
        toy.Part("foot", "ostrich", P(.16f, 1.02f, .16f),
            Limb(P(0, 0, 0), P(.34f, -.2f, .02f), .085f, .06f, 10).Add(Limb(P(.34f, -.2f, .02f), P(.72f, -.1f, 0), .055f, .045f, 10),
            Egg(.07f, .2f, .12f, 12).Move(.76f, -.02f, 0)).Paint(skin));
        var neck = Tube(.13f, .09f, 14, .6f, P(0, 0, 0), P(.14f, .42f, 0), P(-.02f, .86f, .02f), P(-.08f, 1.2f, .04f)).Paint(skin)
            .Add(Egg(.28f, .24f, .24f, 28).Move(-.12f, 1.4f, .06f).Paint(skin),
            Ringlet(.13f, .05f, 20, 6).Turn(0, 90).Move(0, .74f, .02f).Felt(Shade));
        // She looks to the left and whistles.
        neck.Add(Eyes(.12f, .1f).Turn(-34).Move(-.16f, 1.48f, .22f), Lathe(14, .008f, (0, 0), (.1f, 0), (.06f, .16f), (.075f, .2f),
            (.03f, .2f), (0, .14f)).Turn(-58, 90).Move(-.3f, 1.34f, .2f).Paint("#e3a14e"));
        for (int i = 0; i < 4; i++) neck.Add(Tube(.02f, .012f, 6, 1, P(-.12f, 1.6f, .04f), P(-.14f + (i - 1.5f) * .06f, 1.78f, .04f),
            P(-.14f + (i - 1.5f) * .14f, 1.88f, .04f)).Paint(feather));
        toy.Part("neck", "ostrich", P(.48f, 1.4f, 0), neck);
        return toy.Part("note", "ostrich", P(-.3f, 2.9f, .3f),
            Egg(.1f, .075f, .05f, 14).Turn(0, 0, 20).Add(Box(.03f, .36f, .03f, .008f).Move(.08f, .19f, 0),
            Box(.14f, .05f, .03f, .01f).Turn(0, 0, -24).Move(.14f, .34f, 0)).Paint(GamesCupboard.Shadow));
    }

    /// <summary>The steps of the dominoes.</summary>
    static Vector3 Step(int i) => P(-1.85f + i * .54f, .6f, .6f - i * .28f);

    /// <summary>Half of a domino's width: he falls over the edge of his foot.</summary>
    const float Foot = .14f;

    /// <summary>A rogue whose coat is a domino, as high as the painted ones.</summary>
    static Solid Domino(int dots)
    {
        string hat = dots switch { 0 => Coral, 1 => Teal, _ => Sun };
        var s = Box(.66f, 1.24f, .12f, .04f).Move(0, .62f, 0).Paint(Cream).Add(Box(.56f, .028f, .14f, .008f).Move(0, .66f, 0).Paint(Ink),
            Box(.5f, .15f, .14f, .03f).Move(0, 1, 0).Paint(Ink));
        foreach (int x in new[] { -1, 1 }) s.Add(Ball(.045f, 12).Size(1, 1, .5f).Move(x * .11f, 1, .075f).Paint(Snow),
            Ball(.022f, 8).Move(x * .11f + .015f, 1, .095f).Paint(Ink));
        s.Add(Tube(.016f, .016f, 6, 1, P(-.1f, .82f, .065f), P(.02f, .78f, .068f), P(.12f, .84f, .065f)).Paint(Ink));
        (float, float)[] spots = dots switch
        {
            0 => [(-.15f, .46f), (.15f, .18f)],
            1 => [(-.16f, .48f), (.16f, .16f), (-.16f, .16f), (.16f, .48f)],
            _ => [(-.16f, .5f), (.16f, .5f), (-.16f, .32f), (.16f, .32f),
            (-.16f, .14f), (.16f, .14f)]
        };
        foreach (var (x, y) in spots) s.Add(Disc(.065f, .03f, .008f, 20).Move(x, y, .06f).Paint(dots == 0 ? Red : dots == 1 ? Navy : Pine));
        return s.Add(Box(.74f, .06f, .16f, .02f).Move(0, 1.25f, 0).Felt(hat), Box(.42f, .24f, .14f, .05f).Move(0, 1.38f, 0).Felt(hat),
            Box(.44f, .06f, .15f, .01f).Move(0, 1.3f, 0).Felt(Ink));
    }

    static Toy PalmFan()
    {
        var s = Limb(P(0, -.1f, 0), P(0, -.9f, 0), .035f, .03f, 8).Wood(Walnut);
        for (int i = 0; i < 9; i++) s.Add(Egg(.36f, .07f, .02f, 14).Move(.34f, 0, 0).Turn(0, 0, -90 + (i - 4) * 21).Move(0, -.7f, .01f * i)
            .Felt(i % 2 == 0 ? "#7fa06c" : "#95b37e", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 350: the stampede

    /// <summary>A carved horse without its legs, which looks to the right.</summary>
    static Solid Horse(string colour, string mane, string cloth)
    {
        var s = Egg(.84f, .42f, .38f, 34).Wood(colour).Add(Egg(.4f, .42f, .36f, 22).Move(.52f, .06f, 0).Wood(colour),
            GamesCupboard.HorseHead(colour, mane).Size(.78f).Turn(0, 0, -24).Move(.62f, .14f, 0),
            GamesCupboard.HorseEye().Turn(180).Size(.78f).Move(1.16f, .86f, -.2f));
        for (int i = 0; i < 4; i++) s.Add(Tube(.12f, .03f, 10, 1, P(-.74f, .16f, .03f * i), P(-1.1f, .34f - .05f * i, .03f * i),
            P(-1.42f - .06f * i, .3f - .14f * i, .03f * i)).Felt(mane, .6f));
        s.Add(Egg(.46f, .44f, .425f, 34).Move(-.07f, .055f, 0).Felt(cloth, .6f),
            Box(1.06f, .06f, .7f, .025f).Move(-.08f, .48f, 0).Wood(Walnut), Egg(.12f, .12f, .3f, 14).Move(.44f, .52f, 0).Felt(cloth, .6f));
        for (int i = 0; i < 4; i++) s.Add(Ball(.06f, 10).Move(.38f + .1f * i, -.2f + .1f * i, .36f - .02f * i).Metal(Brass));
        return s;
    }

    /// <summary>
    /// Four horses gallop to the right as a wedge, a dark one with a plume before all others, with somebody in each saddle, "1" to "4", 1
    /// above the ground. Their legs are "fore1" and "hind1", and their "dust" lies behind them.
    /// They are placed by the middle of their way.
    /// </summary>
    static Toy ChessHerd()
    {
        const float small = .64f;
        (string, string, string, Vector3)[] herd = [("#465064", Red, Red, P(1.75f, small, .3f)),
            (GamesCupboard.Horse, GamesCupboard.Mane, GamesCupboard.Blue, P(.5f, small, -.7f)),
            ("#d9b98a", "#8a5a3c", "#8fa594", P(-.25f, small, .85f)), ("#eee3cc", "#a9785a", "#c9a06a", P(-1.4f, small, 0))];
        var toy = new Toy().Part("herd", "", P(0, 0, 0));
        var dust = new Solid();
        for (int i = 1; i <= 4; i++)
        {
            var (colour, mane, cloth, at) = herd[i - 1];
            toy.Part($"horse{i}", "herd", at, Horse(colour, mane, cloth).Size(small)).Part($"{i}", $"horse{i}", P(-.05f, .5f * small, 0));
            foreach (int end in new[] { -1, 1 })
            {
                var legs = new Solid();
                foreach (int z in new[] { -1, 1 }) legs.Add(Limb(P(0, 0, z * .2f), P(end * .14f + z * .08f, -.42f, z * .2f), .13f, .08f, 10)
                    .Add(Limb(P(end * .14f + z * .08f, -.42f, z * .2f), P(z * .12f, -.8f, z * .2f), .08f, .065f, 10)).Wood(colour),
                    Lathe(12, .01f, (0, 0), (.12f, 0), (.09f, .14f), (0, .14f)).Move(z * .13f, -.92f, z * .2f).Wood(Walnut));
                toy.Part(end > 0 ? $"fore{i}" : $"hind{i}", $"horse{i}", P(end * .54f, -.16f, 0) * small, legs.Size(small));
            }
            for (int k = 0; k < 6; k++)
            {
                float far = k / 5f, size = .08f + .12f * far;
                dust.Add(Ball(size, 12).Size(1.15f, 1, 1).Move(at.X - .5f - .7f * far, size * .7f + .14f * far * (k % 2),
                    at.Z + .1f * (k % 3))
                    .Felt(k % 2 == 0 ? "#fbfaf6" : "#efe6d6", .8f));
            }
        }
        // the king's own wears his crown
        toy.On("horse1", Crown().Size(.68f).Turn(0, 0, -14).Move(.5f, .84f, 0));
        return toy.Part("dust", "herd", P(0, 0, 0), dust);
    }

    static Solid Crown() => Cut([new(-.25f, 0), new(.25f, 0), new(.34f, .42f), new(.14f, .2f), new(0, .5f), new(-.14f, .2f), new(-.34f, .42f)], .3f, .02f).Glow(Sun)
        .Add(Ball(.06f, 12).Move(.33f, .44f, 0).Mirror().Paint(Red), Ball(.07f, 12).Move(0, .52f, 0).Paint(Red), Ball(.06f, 12).Move(0, .1f, .15f).Paint(Red));

    /// <summary>A snowdrift to gallop along, 1.4 high, with a hill behind it, and before it the chessboard that they have left, 8 wide and 4 deep.</summary>
    static Toy Ridge()
    {
        var s = Tube(.62f, .62f, 18, 1,
            [.. Enumerable.Range(0, 17).Select(i => P((i - 8) * .52f, .78f + .03f * Sin(i * 1.9f), -.1f + .08f
            * Sin(i)))]).Add(Egg(1.5f, 2.42f, 1.1f, 34).Move(1.5f, 0, -2.5f), Egg(1.9f, 1.7f, 1, 30).Move(-1.9f, 0, -2.4f), Box(8.6f, 1.6f, .9f, .1f).Move(0, 0, -.1f));
        for (int i = 0; i < 11; i++) s.Add(Egg(.62f, .5f + .14f * (i % 3), .5f, 20).Move((i - 5) * .78f, .06f, .42f));
        s = s.Felt("#f3f5f8", .8f);
        for (int i = 0; i < 32; i++) s.Add(Box(1, .06f, 1, .01f).Move(i % 8 - 3.5f, .04f, 1.9f + i / 8).Paint((i + i / 8) % 2 == 0 ? "#3c5a4c" : "#f6ead0"));
        return s.Add(Box(8.3f, .1f, 4.3f, .03f).Move(0, -.02f, 3.4f).Wood(Walnut));
    }

    /// <summary>A rocking horse with a medal on its chest. It stands on the ground.</summary>
    static Toy ProudRocker()
    {
        const string colour = "#e6c9a4";
        var s = Horse(colour, GamesCupboard.Rose, GamesCupboard.Blue).Size(1.2f).Move(0, 1.34f, 0);
        foreach (int z in new[] { -1, 1 })
        {
            s.Add(Tube(.07f, .07f, 10, 1, [.. Enumerable.Range(0, 13).Select(i => (i - 6) / 6f)
                .Select(x => P(x * 1.5f, .06f + .34f * x * x, z * .4f))]).Paint(GamesCupboard.Rose));
            foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .6f, 1.2f, z * .24f), P(x * .95f, .26f, z * .4f), .14f, .08f, 10)
                .Wood(colour));
        }
        return new Toy().Part("rocker", "", P(0, 0, 0), s.Add(Disc(.2f, .05f, .012f, 26).Move(.86f, 1.5f, .42f).Metal(Brass),
            GamesCupboard.Heart(.1f).Move(.86f, 1.5f, .46f).Paint(Cream)));
    }
}
