using static System.MathF;

namespace Models;

/// <summary>Levels 301 to 303: a princess sings against alarm clocks, a swan faints, and a knight eats before he sets out.</summary>
public sealed class OperaNight : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("clock-diva", Kind.Thing, Diva) { Finest = .5f },
        new("alarm-finger", Kind.Hanging, Finger) { Finest = .34f },
        new("moon-theft", Kind.Hanging, Theft) { Finest = .46f },
        new("dying-swan", Kind.Thing, Swan) { Finest = .5f },
        new("knight-supper", Kind.Thing, Supper) { Finest = .52f },
        new("opera-poster", Kind.Thing, Poster) { Finest = .3f },
    ];

    const string Gown = OperaCast.Gown, Bow = "#c46a88";

    // ---------------------------------------------------------------- 301: clocks on a ball gown

    /// <summary>Where clocks stand on the three ledges of the gown, in metres, from below.</summary>
    static readonly Vector3[] ledges = [P(-1.36f, .84f, .74f), P(0, .84f, 1.32f), P(1.36f, .84f, .74f), P(-.9f, 1.72f, .5f),
        P(0, 1.72f, .92f), P(.9f, 1.72f, .5f), P(-.54f, 2.6f, .28f), P(.54f, 2.6f, .28f)];

    /// <summary>
    /// A poodle in a ball gown with three ledges: "1" to "8" stand on them and can sink behind their frills, "9" to "13" fly. Her "train" is pulled to and fro by two mice, and the dragon
    /// listens behind her. She stands on the ground, 21 wide and 23 high.
    /// </summary>
    static Toy Diva()
    {
        var s = new Solid();
        (float Radius, float Low, float High)[] tiers = [(2.02f, 0, .84f), (1.42f, .84f, 1.72f), (.88f, 1.72f, 2.6f)];
        foreach (var (k, (r, low, high)) in tiers.Index())
        {
            s.Add(Lathe(52, .03f, (0, low), (r * 1.02f, low), (r * .97f, high - .14f), (r, high), (r * .94f, high + .01f),
                (r * .9f, high - .05f), (0, high - .05f)).Size(1, 1, .76f).Felt(k % 2 == 0 ? Gown : "#e6b3c2", .6f));
            int frills = 30 - k * 8;
            for (int i = 0; i < frills; i++)
            {
                float a = i * Tau / frills;
                s.Add(Egg(.13f, .1f, .07f, 12).Turn(a / Angles.Degree).Move(r * 1.01f * Sin(a), high - .06f, r * .77f
                    * Cos(a)).Felt(OperaCast.Frill, .6f), Egg(.13f, .08f, .07f, 12).Turn(a / Angles.Degree).Move(r * 1.03f * Sin(a),
                    low + .07f, r * .79f * Cos(a)).Felt(OperaCast.Frill, .6f));
            }
            // pleats, so that nobody takes it for a cake
            int pleats = 26 - k * 6;
            for (int i = -pleats / 4 - 1; i <= pleats / 4 + 1; i++)
            {
                float a = i * Tau / pleats;
                s.Add(Tube(k == 0 ? .17f : .11f, .06f, 10, 1, P(r * Sin(a), low + .1f, r * .75f * Cos(a)),
                    P(r * .99f * Sin(a), (low + high) / 2, r * .75f * Cos(a)),
                    P(r * .96f * Sin(a), high - .1f, r * .73f * Cos(a))).Felt(i % 2 == 0 ? "#e8b4c3" : "#cf8aa2", .6f));
            }
        }
        var toy = new Toy().Part("gown", "", P(0, 0, 0), s);
        for (int i = 0; i < 8; i++) toy.Part($"{i + 1}", "gown", ledges[i]);
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "gown", P(-1.6f + i * .8f, 3.6f, .6f));

        var chest = Egg(.34f, .42f, .28f, 28).Move(0, .28f, 0).Felt(Gown, .5f)
            .Add(Egg(.3f, .16f, .1f, 18).Turn(0, 0, 18).Move(.26f, .1f, .3f).Mirror().Felt(Bow, .6f),
            Ball(.1f, 14).Move(0, .08f, .36f).Felt(Bow, .6f), Limb(P(0, .55f, 0), P(0, .85f, 0), .16f, .15f, 14).Felt(OperaCast.Wool, .6f));
        for (int i = 0; i < 13; i++) chest.Add(Ball(.04f, 10).Move(.2f * Sin((i - 6) * .28f), .66f - .09f * Cos((i - 6) * .28f),
            .2f * Cos((i - 6) * .28f)).Gloss(Snow, .2f));
        toy.Part("chest", "gown", P(0, 2.52f, 0), chest);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "armL" : "armR", "chest", P(x * .3f, .5f, .02f), Tube(.1f, .08f, 12, 1, P(0, 0, 0), P(x * .34f, -.16f, .1f),
                P(x * .66f, .06f, .2f)).Felt(OperaCast.Wool, .6f), Ball(.17f, 18).Move(x * .56f, -.02f, .17f).Felt(OperaCast.Wool,
                .7f), Egg(.1f, .12f, .07f, 14).Move(x * .74f, .16f, .22f).Felt(OperaCast.Fleece, .6f));
        toy.Part("head", "chest", P(0, 1.08f, .08f), OperaCast.PoodleHead(hasMouth: false).Size(.92f))
            .Part("mouth", "head", P(0, -.22f, .44f), Egg(.12f, .15f, .1f, 22).Paint("#6b2f42"),
            Egg(.08f, .06f, .05f, 14).Move(0, -.07f, .07f).Paint("#dc8f92"));
        toy.On("head", Box(.2f, .055f, .05f, .02f).Turn(0, 0, 28).Move(.17f, .3f, .4f).Mirror().Paint("#6b4a52"));
        // what a clock looks like while it rings
        var noise = new Solid();
        for (int i = 0; i < 9; i++)
        {
            float a = (i - 4) * 27 * Angles.Degree;
            noise.Add(Limb(P(.36f * Sin(a), .36f * Cos(a), 0), P(.66f * Sin(a), .66f * Cos(a), 0), .05f, .015f, 6).Glow("#f7c53f"));
        }
        toy.Part("noise", "gown", P(0, 1.9f, 1), noise);

        // her train, with somebody asleep on it
        var train = Egg(.78f, .07f, .34f, 26).Felt("#e6b3c2", .6f);
        for (int i = 0; i < 16; i++) train.Add(Egg(.1f, .06f, .07f, 10).Move(.78f * Cos(i * .393f), .01f, .34f * Sin(i * .393f))
            .Felt(OperaCast.Frill, .6f));
        foreach (int x in new[] { -1, 1 })
        {
            train.Add(Egg(.12f, .15f, .12f, 18).Move(x * 1.04f, .15f, .1f).Felt("#a9a3a8", .6f),
                Ball(.115f, 18).Move(x * 1.06f, .37f, .12f).Felt("#a9a3a8", .6f),
                Disc(.075f, .03f, .01f, 18).Move(x * 1.06f + .1f, .48f, .1f).Felt("#e0b9bd", .5f),
                Disc(.075f, .03f, .01f, 18).Move(x * 1.06f - .1f, .48f, .1f).Felt("#e0b9bd", .5f),
                Eyes(.045f, .032f).Move(x * 1.06f, .39f, .22f),
                Limb(P(x * .98f, .2f, .2f), P(x * .78f, .1f, .12f), .03f, .025f, 8).Felt("#a9a3a8", .6f));
        }
        toy.Part("train", "gown", P(-1.3f, .06f, 2.1f), train).Part("pig", "train", P(0, .06f, .02f));

        // who listens
        toy.Part("dragon", "gown", P(-1.94f, 0, -1), Tube(.36f, .22f, 18, 1, P(-.2f, -.3f, 0), P(-.32f, 1, 0),
            P(.02f, 2, -.04f), P(.02f, 2.6f, 0)).Felt(OperaCast.Scale, .5f));
        for (int i = 0; i < 5; i++) toy.On("dragon", OperaCast.Spike().Turn(0, 0, 70).Move(-.5f + .05f * i, .7f + i * .36f, .04f));
        return toy.Part("listens", "dragon", P(.04f, 2.85f, .12f), OperaCast.DragonHead().Size(.94f));
    }

    /// <summary>A white glove that points down, for drones who switch something off.</summary>
    static Toy Finger() => Egg(.13f, .12f, .09f, 16).Felt(Snow, .5f)
        .Add(Limb(P(-.02f, -.05f, 0), P(-.02f, -.32f, 0), .05f, .045f, 10).Felt(Snow, .5f),
        Limb(P(.07f, -.06f, .02f), P(.07f, -.14f, .03f), .045f, .04f, 8).Felt(Snow, .5f),
        Limb(P(-.1f, 0, 0), P(-.17f, -.08f, .02f), .04f, .035f, 8).Felt(Snow, .5f), Band(.09f, .12f, .09f, .14f).Felt("#c46a88", .5f));

    // ---------------------------------------------------------------- 302: the swan faints

    /// <summary>The moon, and before it the dragon, who flies off with the princess. Placed by its middle, 14 wide.</summary>
    static Toy Theft()
    {
        var moon = Disc(1.4f, .06f, .02f, 60).Glow("#e9dcb4").Add(Disc(.24f, .04f, .01f, 24).Move(-.62f, .5f, .03f).Glow("#d9caa0"),
            Disc(.16f, .04f, .01f, 20).Move(.7f, -.66f, .03f).Glow("#d9caa0"),
            Disc(.12f, .04f, .01f, 18).Move(.5f, .84f, .03f).Glow("#d9caa0"));
        var body = Tube(.3f, .08f, 18, 1, P(-.5f, .1f, 0), P(0, 0, 0), P(.5f, .08f, 0), P(.95f, .36f, 0), P(1.3f, .3f, 0))
            .Felt(OperaCast.Scale, .5f).Add(Egg(.36f, .26f, .3f, 24).Move(-.2f, -.02f, .02f).Felt(OperaCast.Scale, .5f),
            OperaCast.DragonHead().Size(.62f).Turn(-24).Move(-.8f, .42f, .1f),
            OperaCast.Spike().Turn(0, 0, -80).Move(1.28f, .3f, 0), Tube(.07f, .05f, 10, 1, P(-.3f, -.1f, .24f),
            P(-.36f, -.34f, .3f), P(-.2f, -.5f, .3f)).Felt(OperaCast.Scale, .5f), Tube(.07f, .05f, 10, 1, P(.1f, -.1f, .24f),
            P(.2f, -.34f, .3f), P(.04f, -.5f, .3f)).Felt(OperaCast.Scale, .5f));
        return new Toy().Part("moon", "", P(0, 0, 0), moon).Part("flies", "moon", P(0, .16f, .4f), body)
            .Part("princess", "flies", P(-.08f, -.5f, .16f), OperaCast.Princess().Size(.52f).Move(0, -.76f, 0))
            .Part("wings", "flies", P(0, .16f, -.1f), OperaCast.Wing().Turn(0, 0, 34).Move(.06f, 0, 0).Mirror());
    }

    /// <summary>
    /// A tin swan in a white skirt. "1" to "6" fly around her and sink when she does, "7" to "10" are on the footlights, "11" and "12" on a stretcher that two ushers hold. She stands on
    /// the ground, 24 wide and 17 high.
    /// </summary>
    static Toy Swan()
    {
        const string tin = "#dde5ea", shade = "#b9c6d0";
        var stage = Box(4.7f, .2f, 2.6f, .05f).Move(0, -.02f, .3f).Wood("#a98464")
            .Add(Box(3.1f, .34f, .22f, .04f).Move(-.3f, .2f, 1.66f).Paint("#8c6a52"));
        for (int i = 0; i < 9; i++) stage.Add(Disc(.1f, .05f, .01f, 18).Move(-1.7f + i * .35f, .2f, 1.78f).Glow(i % 2 == 0 ? Lamp
            : "#f3cf86"), Ringlet(.11f, .025f, 18, 6).Move(-1.7f + i * .35f, .2f, 1.79f).Metal(Brass));
        // two ushers and what they have brought along
        foreach (int x in new[] { -1, 1 })
        {
            float at = 1.74f + x * .5f;
            stage.Add(Egg(.17f, .28f, .16f, 20).Move(at, .34f, 1.5f).Felt("#8f4350", .6f),
                Ball(.15f, 20).Move(at, .72f, 1.52f).Felt("#c9a988", .6f), Eyes(.055f, .04f).Move(at, .76f, 1.66f),
                Egg(.035f, .025f, .03f, 10).Move(at, .7f, 1.68f).Paint(Ink),
                Disc(.05f, .03f, .01f, 14).Move(at - .12f, .84f, 1.5f).Felt("#c9a988", .6f),
                Disc(.05f, .03f, .01f, 14).Move(at + .12f, .84f, 1.5f).Felt("#c9a988", .6f),
                Lathe(16, .01f, (0, .84f), (.1f, .84f), (.1f, .95f), (0, .96f)).Move(at, 0, 1.5f).Felt("#8f4350", .6f),
                Limb(P(at - x * .1f, .44f, 1.62f), P(at - x * .2f, .36f, 1.72f), .035f, .03f, 8).Felt("#c9a988", .6f));
        }
        stage.Add(Limb(P(1.2f, .36f, 1.62f), P(2.28f, .36f, 1.62f), .025f, .025f, 8).Wood(Oak),
            Limb(P(1.2f, .36f, 1.84f), P(2.28f, .36f, 1.84f), .025f, .025f, 8).Wood(Oak),
            Box(.78f, .03f, .24f, .01f).Move(1.74f, .37f, 1.73f).Felt(Snow, .5f));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), stage);
        (float X, float Y, float Z)[] air = [(-1.95f, 2.5f, .3f), (-1.35f, 3.3f, 0), (-.5f, 3.7f, -.1f), (.72f, 3.72f, -.1f),
            (1.5f, 3.2f, 0), (2.02f, 2.4f, .3f)];
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "stage", P(air[i].X, air[i].Y, air[i].Z),
            Limb(P(0, .12f, 0), P(0, 8, 0), .016f, .016f, 5).Paint(Cream));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "stage", P(-.9f + i * .68f, .38f, 1.66f));
        toy.Part("11", "stage", P(1.54f, .39f, 1.73f)).Part("12", "stage", P(1.95f, .39f, 1.73f));

        // she stands on the points of her shoes
        var swan = Egg(.74f, .46f, .44f, 40).Metal(tin).Add(Limb(P(.1f, -.3f, .06f), P(.06f, -1.1f, .1f), .05f, .04f, 8).Gloss("#cf8f55"),
            Limb(P(-.1f, -.3f, -.06f), P(-.3f, -.74f, -.02f), .05f, .045f, 8).Gloss("#cf8f55"),
            Limb(P(-.3f, -.74f, -.02f), P(.02f, -.9f, .02f), .045f, .035f, 8).Gloss("#cf8f55"),
            Egg(.07f, .13f, .08f, 12).Move(.06f, -1.13f, .1f).Felt("#e7b9c4"));
        for (int i = 0; i < 26; i++)
        {
            float a = i * Tau / 26;
            swan.Add(Egg(.3f, .035f, .14f, 12).Turn(-a / Angles.Degree, 0, -8).Move(.78f * Cos(a), -.16f + .03f * (i % 2), .66f * Sin(a))
                .Felt(i % 2 == 0 ? Snow : "#e9e3ea", .5f));
        }
        for (int i = 0; i < 4; i++) swan.Add(Egg(.3f, .07f, .05f, 12).Turn(0, 0, 160 - i * 18).Move(-.76f, .12f + i * .07f, .1f - .05f * i)
            .Metal(i % 2 == 0 ? tin : shade));
        toy.Part("swan", "stage", P(0, 1.32f, .1f), swan);
        foreach (int x in new[] { -1, 1 })
        {
            var wing = new Solid();
            for (int i = 0; i < 6; i++) wing.Add(Egg(.46f - .03f * i, .08f, .03f, 14).Move(.44f, 0, 0).Turn(0, 0, 44 - i * 19)
                .Metal(i % 2 == 0 ? tin : shade));
            toy.Part(x < 0 ? "wing1" : "wing2", "swan", P(x * .34f, .3f, -.12f), wing.Size(x, 1, 1));
        }
        toy.Part("neck", "swan", P(.36f, .24f, .12f), Tube(.19f, .13f, 18, 1, P(0, 0, 0), P(.26f, .24f, .06f),
            P(.3f, .56f, .1f), P(.12f, .82f, .12f)).Metal(tin))
            .Part("head", "neck", P(.12f, .94f, .14f),
            Egg(.25f, .22f, .23f, 28).Metal(tin)
            .Add(Lathe(16, .01f, (0, 0), (.12f, 0), (.08f, .16f), (0, .3f)).Size(1, 1, .6f).Turn(20, 90).Move(.04f, -.05f, .18f)
            .Gloss("#d98f4a"), Egg(.13f, .1f, .07f, 14).Move(.02f, .04f, .18f).Paint("#4d4f5c"), Eyes(.1f, .07f).Move(.02f, .08f, .19f),
            OperaCast.Crown().Size(.9f).Move(0, .2f, 0)))
            .Part("lids", "head", P(.02f, .13f, .2f), Egg(.08f, .09f, .07f, 16).Move(.1f, -.04f, .005f).Mirror().Metal(shade));
        return toy;
    }

    // ---------------------------------------------------------------- 303: supper first

    /// <summary>
    /// The knight behind a long table. Trays roll to his mouth along it, "1" to "3", and he says with a clip from where. Whoever is in his mouth is gone. He sits on the ground; the table is 31
    /// wide and 6 high.
    /// </summary>
    static Toy Supper()
    {
        var s = Box(6.6f, .1f, .9f, .03f).Move(0, 1.15f, 1.1f).Wood(Plank)
            .Add(Box(6.6f, .24f, .05f, .015f).Move(0, 1.08f, 1.56f).Felt("#f2e9da", .5f));
        for (int i = 0; i < 22; i++) s.Add(Egg(.16f, .09f, .03f, 12).Move(-3.15f + i * .3f, .97f, 1.57f)
            .Felt(i % 2 == 0 ? "#c9d6e6" : "#f2e9da", .5f));
        s.Add(Lathe(40, .04f, (0, 0), (1.24f, 0), (1.3f, .4f), (1.05f, 1.5f), (0, 1.6f)).Size(1, 1, .6f).Paint(OperaCast.Skin),
            Cut([new(-.8f, 1.7f), new(.8f, 1.7f), new(1.7f, .1f), new(-1.7f, .1f)], .08f, .02f, .1f).Move(0, .5f, -.75f)
            .Felt(OperaCast.Cape, .5f),
            Cut([new(-.62f, 0), new(.62f, 0), new(.46f, -.5f), new(0, -.74f), new(-.46f, -.5f)], .05f, .015f, .06f).Turn(0, -14)
            .Move(0, 1.96f, .82f).Felt(Snow, .5f));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        for (int i = 0; i < 4; i++)
        {
            // the table rolls on wheels
            var wheel = Ringlet(.4f, .075f, 30, 8).Paint("#c9584f").Add(Disc(.12f, .12f, .02f, 18).Metal(Brass));
            for (int k = 0; k < 4; k++) wheel.Add(Box(.74f, .07f, .05f, .015f).Turn(0, 0, k * 45).Paint("#e2b45c"));
            toy.Part($"wheel{i}", "table", P(-2.1f + i * 1.4f, .45f, 1.62f), wheel);
        }
        var head = Ball(1.16f, 50).Size(1.06f, 1, .86f).Paint(OperaCast.Skin)
            .Add(Ball(.5f, 34).Move(.44f, -.1f, .82f).Mirror().Paint(OperaCast.Muzzle),
            Egg(.24f, .15f, .13f, 20).Move(0, .22f, 1.14f).Paint(Ink), Eyes(.42f, .2f).Move(0, .58f, .8f),
            Limb(P(.42f, -.4f, 1.12f), P(.56f, -1.16f, 1.2f), .12f, .04f, 14).Mirror().Gloss(Cream, .3f));
        for (int i = -1; i <= 1; i++) head.Add(Limb(P(.7f, -.08f + i * .12f, 1.2f), P(1.3f, -.06f + i * .26f, 1.05f), .022f, .014f, 6)
            .Mirror().Paint(Ink));
        head.Add(Lathe(44, .03f, (0, .74f), (1.06f, .74f), (1.02f, 1.04f), (.7f, 1.38f), (0, 1.5f)).Size(1, 1, .9f).Turn(0, -6).Metal(Tin),
            Band(1.02f, 1.13f, .74f, .9f).Size(1, 1, .9f).Turn(0, -6).Metal(Brass));
        for (int i = 0; i < 7; i++) head.Add(Egg(.12f, .3f + .05f * Sin(i * .5f), .18f, 16).Turn(0, 52 - i * 24)
            .Move(0, 1.5f + .18f * Sin(.5f + i * .4f), .5f - i * .2f).Felt(OperaCast.Plume, .7f));
        toy.Part("head", "table", P(0, 2.55f, .1f), head)
            .Part("mouth", "head", P(0, -.56f, .86f), Egg(.46f, .4f, .3f, 30).Paint("#4c2734"),
            Egg(.28f, .14f, .12f, 20).Move(0, -.2f, .22f).Paint("#dc8f92"));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "armL" : "armR", "table", P(x * 1.16f, 1.3f, .4f), Tube(.26f, .18f, 14, 1, P(0, 0, 0),
                P(x * .4f, .1f, .3f), P(x * .5f, .46f, .5f)).Paint(OperaCast.Skin), x < 0 ? Limb(P(-.5f, .3f, .62f), P(-.5f, 1.2f, .62f),
                .045f, .035f, 8).Metal(Tin) : Egg(.2f, .12f, .14f, 14).Move(.5f, .5f, .56f).Paint(OperaCast.Skin),
                x < 0 ? Box(.3f, .05f, .05f, .02f).Move(-.5f, 1.2f, .62f).Add(Box(.05f, .3f, .05f, .02f).Move(-.63f, 1.36f, .62f),
                Box(.05f, .3f, .05f, .02f).Move(-.5f, 1.36f, .62f),
                Box(.05f, .3f, .05f, .02f).Move(-.37f, 1.36f, .62f)).Metal(Tin) : Egg(.05f, .05f, .05f, 8).Move(.5f, .5f,
                .5f).Paint(OperaCast.Skin));
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "table", P(-1.76f - (i - 1) * .88f, 1.21f, 1.12f),
            Lathe(28, .012f, (0, 0), (.38f, 0), (.44f, .05f), (.4f, .06f), (0, .03f)).Size(1, 1, .7f).Metal(Brass));
        return toy;
    }

    /// <summary>A poster on two legs that asks for help: a dragon, a princess, and an arrow. 7 wide and 10 high.</summary>
    static Toy Poster()
    {
        var s = Box(1.4f, 1.3f, .06f, .02f).Move(0, 1.35f, 0).Wood(Plank)
            .Add(Box(1.26f, 1.16f, .02f, .005f).Move(0, 1.35f, .04f).Paint("#f5ead0"),
            Limb(P(.5f, 1, -.04f), P(.56f, 0, -.04f), .05f, .05f, 8).Mirror().Wood(Oak));
        return s.Add(OperaCast.DragonHead().Size(.5f, .5f, .08f).Move(-.24f, 1.4f, .07f),
            OperaCast.PoodleHead().Size(.42f, .42f, .08f).Move(.34f, 1.24f, .07f),
            Box(.08f, .26f, .02f, .005f).Move(.36f, 1.76f, .06f).Paint("#b5503f"),
            Ball(.05f, 10).Size(1, 1, .3f).Move(.36f, 1.57f, .06f).Paint("#b5503f"));
    }
}
