using static System.MathF;
using static Models.TubaAndPiccolo;

namespace Models;

/// <summary>Levels 381 and 388 to 390: a promenade, a bench that is too short, a red carpet, and the wedding.</summary>
public sealed class WeddingMeadow : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("long-stroll", Kind.Thing, Stroll) { Finest = .6f },
        new("stroll-top-hat", Kind.Thing, static () => StrollHat()) { Finest = .6f },
        new("stroll-cap", Kind.Thing, static () => SchoolCap()) { Finest = .6f },
        new("pig-pram", Kind.Thing, static () => Pram()) { Finest = .7f },
        new("stroll-letter", Kind.Thing, static () => WithPicture(Passes(isTall: true), Passes(isTall: false))) { Finest = .66f },
        new("bench-letter", Kind.Thing, static () => WithPicture(Squeezed(), TooMany())) { Finest = .66f },
        new("family-bench", Kind.Thing, FamilyBench) { Finest = .6f },
        new("aunt-bonnet", Kind.Thing, static () => Bonnet()) { Finest = .6f },
        new("aunt-gown", Kind.Thing, static () => Gown()) { Finest = .6f },
        new("red-carpet", Kind.Thing, Carpet) { Finest = .6f },
        new("carpet-gate", Kind.Thing, static () => Gate()) { Finest = .6f },
        new("wedding-table", Kind.Thing, static () => Table()) { Finest = .6f },
        new("wedding-cake", Kind.Thing, Cake) { Finest = .6f },
        new("wedding-chair", Kind.Thing, static () => Chair()) { Finest = .6f },
        new("tin-groom", Kind.Thing, Groom) { Finest = .62f },
        new("tin-bride", Kind.Thing, Bride) { Finest = .62f },
        new("wedding-veil", Kind.Thing, Veil) { Finest = .6f },
        new("friend-fiddle", Kind.Thing, static () => Fiddle()) { Finest = .7f },
    ];

    // ---------------------------------------------------------------- 381: tall, tall, small

    /// <summary>A promenade on posts, 7.8 wide, with its floor at 1.1. "row" goes to and fro on it, with nine people, "1" to "9", .6 apart.</summary>
    static Toy Stroll()
    {
        var s = Box(7.8f, .1f, .62f, .02f).Move(0, 1.05f, 0).Wood(Plank).Add(Box(7.9f, .16f, .05f, .015f).Move(0, .98f, .33f).Paint(Hers));
        for (int i = 0; i < 6; i++)
        {
            float x = -3.6f + i * 1.44f;
            s.Add(Limb(P(x, -.6f, .2f), P(x, 1, .2f), .055f, .05f, 8).Wood(Walnut));
            if (i < 5) s.Add(Tube(.03f, .03f, 6, 1, [.. Enumerable.Range(0, 9)
                .Select(k => P(x + k * .18f, .9f - .34f * (1 - Cos(k * Tau / 8)) / 2,
                .3f))]).Felt(Rose, .5f));
        }
        var toy = new Toy().Part("stroll", "", P(0, 0, 0), s).Part("row", "stroll", P(0, 1.1f, 0));
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", "row", P(-2.4f + i * .6f, 0, 0));
        return toy;
    }

    /// <summary>A top hat, 1 wide and 1.16 high: whoever wears it needs no umbrella.</summary>
    static Solid StrollHat() => Lathe(36, .03f, (0, 0), (.5f, 0), (.5f, .05f), (.37f, .07f), (.36f, .5f), (.42f, 1.14f), (0, 1.16f))
        .Felt("#4d5270",
        .5f)
        .Add(Band(.36f, .39f, .09f, .26f).Felt(Rose, .5f)).Size(1, 1, .4f);

    static Solid SchoolCap() => Egg(.24f, .17f, .2f, 22).Move(0, .06f, 0).Felt("#7fa6c9", .5f)
        .Add(Egg(.17f, .03f, .16f, 16).Move(0, .04f, .2f).Felt(Coat, .5f), Ball(.035f, 10).Move(0, .23f, 0).Felt(Lace, .5f));

    /// <summary>On a letter: whoever passes before a plate, and how much one sees of it.</summary>
    static Solid Passes(bool isTall)
    {
        var head = Disc(.15f, .12f, .01f, 24).Paint("#e8bf98").Add(Disc(.022f, .15f, .004f, 10).Move(.055f, .01f, 0).Mirror().Paint(Ink))
            .Move(0, -.35f, 0);
        var s = Placards.Plate().Size(.85f, .85f, 1).Move(0, .17f, 0).Add(head);
        if (!isTall) return s.Put(Placards.Sight(), 0, .17f, .95f).Add(Box(.27f, .09f, .18f, .02f).Move(0, -.25f, 0).Paint("#4f8fc9"));
        return s.Add(Box(.6f, .07f, .18f, .01f).Move(0, -.23f, 0).Add(Box(.42f, .6f, .16f, .02f).Move(0, .08f, 0)).Paint("#4d5270"),
            Box(.43f, .1f, .18f, .01f).Move(0, -.14f, 0).Paint(Rose)).Put(Placards.Cross().Move(0, 0, .08f), .34f, -.3f, .6f);
    }

    /// <summary>A pram without a nurse, .9 long.</summary>
    static Solid Pram()
    {
        var s = Lathe(26, .02f, (0, 0), (.3f, .04f), (.46f, .32f), (.42f, .34f), (.26f, .1f), (0, .07f)).Size(1, 1, .72f).Move(0, .2f, 0)
            .Felt(Coat,
            .5f);
        s.Add(Band(.44f, .47f, .28f, .34f).Size(1, 1, .72f).Move(0, .2f, 0).Felt(Lace, .5f));
        foreach (int x in new[] { -1, 1 }) s.Add(Ringlet(.15f, .025f, 24, 6).Move(x * .26f, .16f, .3f).Metal(Gold),
            Limb(P(x * .26f, .02f, .3f),
            P(x * .26f, .3f, .3f), .012f, .012f, 5).Metal(Gold));
        return s.Add(Tube(.022f, .022f, 8, 1, P(-.4f, .46f, .1f), P(-.62f, .72f, .1f), P(-.66f, .74f, -.1f)).Metal(Gold));
    }

    // ---------------------------------------------------------------- 388: the bench

    /// <summary>A garden bench that gives way, 1.9 wide; "1" to "10" sit on it, .95 above the ground.</summary>
    static Toy FamilyBench()
    {
        var s = Box(1.9f, .12f, .66f, .03f).Move(0, .89f, 0).Wood(Plank);
        for (int i = 0; i < 3; i++) s.Add(Box(2, .15f, .06f, .02f).Move(0, 1.2f + i * .24f, -.36f).Wood(i == 1 ? Plank : Oak));
        foreach (float z in new[] { -.26f, .22f }) s.Add(Limb(P(.7f, .84f, z), P(.98f, 0, z), .09f, .07f, 12).Mirror().Wood(Walnut));
        s.Add(Limb(P(.86f, .84f, -.4f), P(.9f, 1.84f, -.4f), .06f, .05f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("bench", "", P(0, 0, 0), s);
        for (int i = 0; i < 10; i++) toy.Part($"{i + 1}", "bench", P(-2 + i * .44f, .95f, 0));
        return toy;
    }

    /// <summary>On a letter: all of them on the bench, in one bunch.</summary>
    static Solid Squeezed()
    {
        var s = LittleBench();
        for (int i = 0; i < 5; i++) s.Add(Sitter(i).Move((i - 2) * .13f, .0f + .05f * (i % 2), .04f * (i % 2)));
        return s.Put(Placards.Sight(), 0, .04f, 1.15f);
    }

    /// <summary>A moment later.</summary>
    static Solid TooMany()
    {
        var s = LittleBench();
        foreach (var (i, x, y) in new[] { (0, -.42f, -.28f), (1, -.36f, .1f), (2, 0, .38f), (3, .34f, .14f),
            (4, .43f, -.24f) }) s.Add(Sitter(i).Move(x, y, 0));
        return s.Add(Placards.Cross().Size(.75f, .75f, 1).Move(0, .04f, .1f));
    }

    static Solid LittleBench() => Box(.6f, .06f, .06f, .01f).Move(0, -.2f, 0)
        .Add(Box(.05f, .24f, .05f, .01f).Move(.24f, -.32f, 0).Mirror()).Paint(Walnut);

    static Solid Sitter(int which) => Disc(.13f, .07f, .01f, 24).Paint(new[] { "#2f9aa0", "#d8472f", "#e0a83a", "#7a58a8",
        "#4f9a46" }[which]);

    /// <summary>What aunts wear below it, .56 wide and as high as a coat.</summary>
    static Solid Gown() => Lathe(26, .02f, (0, .08f), (.31f, .08f), (.3f, .16f), (.19f, .66f), (.22f, .98f), (0, 1)).Size(1, 1,
        .34f).Felt("#9c86b4", .5f)
        .Add(Band(.285f, .315f, .16f, .23f).Size(1, 1, .36f).Felt(Lace, .5f),
        Ball(.03f, 10).Repeat(3, static (b, i) => b.Move(0, .5f + i * .15f,
            .085f)).Felt(Lace, .5f));

    /// <summary>What aunts wear, .5 wide.</summary>
    static Solid Bonnet()
    {
        var s = Egg(.25f, .2f, .16f, 22).Move(0, .04f, -.03f).Felt("#9c86b4", .5f)
            .Add(Ringlet(.24f, .05f, 26, 8).Size(1, .95f, 1).Move(0, -.02f,
            .06f).Felt(Lace, .5f));
        for (int i = 0; i < 3; i++) s.Add(Ball(.055f, 12).Move(-.1f + i * .1f, .2f + .03f * Sin(i * PI / 2), .07f)
            .Felt(i == 1 ? Rose : "#e8cf92",
            .5f));
        return s;
    }

    // ---------------------------------------------------------------- 389: the carpet

    /// <summary>Where the carpet begins and ends, and how high the hill is there, in metres from its foot.</summary>
    const float Length = 8, Rise = 1.5f;

    /// <summary>
    /// A carpet up a hill, 8 long and 1.5 higher at its far end. "roll" goes up and down on it, pushed by two; "1" to "7" are its places from the nearest on, and "lump1" to "lump7" what is seen of them below it.
    /// It is placed by its near end.
    /// </summary>
    static Toy Carpet()
    {
        var toy = new Toy().Part("hill", "", P(0, 0, 0), Box(2.3f, .4f, 8.2f, .02f).Turn(0, 10.6f).Move(0, Rise / 2 - .24f,
            -Length / 2).Felt("#b8c58c", .6f));
        toy.Part("cloth", "hill", P(0, .02f, 0), Box(2.06f, .06f, 1, .02f).Move(0, 0, -.5f).Felt("#cc3a46", .5f));
        toy.Part("roll", "hill", P(0, .6f, 0))
            .Part("drum", "roll", P(0, .12f, 0), Lathe(34, .03f, (0, -1.04f), (.43f, -1.04f), (.43f, 1.04f), (0,
            1.04f)).Turn(0, 0, 90).Felt("#d8404c", .5f));
        foreach (int x in new[] { -1, 1 })
        {
            for (int i = 0; i < 4; i++) toy.On("drum", Ringlet(.4f - i * .1f, .024f, 26, 6).Turn(90).Move(x * 1.04f, 0, 0).Felt("#e2b7a6", .5f));
            toy.On("drum", Band(.42f, .445f, -.05f, .05f).Turn(0, 0, 90).Move(x * .86f, 0, 0).Felt(Gold, .5f))
                .On("cloth", Box(.1f, .07f, 1, .01f).Move(x * .86f, 0, -.5f).Felt(Gold, .5f));
        }
        toy.Part("left", "roll", P(-.5f, -.5f, .84f)).Part("right", "roll", P(.5f, -.5f, .84f));
        for (int i = 0; i < 7; i++)
        {
            var at = P((i % 3 - 1) * .68f, Rise * (i + 1.2f) / 8.2f, -Length * (i + 1.2f) / 8.2f);
            toy.Part($"{i + 1}", "hill", at).Part($"lump{i + 1}", "hill", at, Egg(.36f, .2f, .3f, 22).Felt("#dd5560", .5f));
        }
        return toy;
    }

    /// <summary>A gate with a garland, 4.6 wide: three things stand on its beam, 2.2 high.</summary>
    static Solid Gate()
    {
        var s = Lathe(16, .02f, (0, -.6f), (.14f, -.6f), (.1f, .3f), (.1f, 2), (.16f, 2.1f), (0, 2.1f)).Move(2.1f, 0,
            0).Mirror().Paint(Lace).Add(Box(4.6f, .12f, .5f, .03f).Move(0, 2.14f, 0).Paint(Lace));
        for (int i = 0; i < 13; i++) s.Add(Detail.Far(.6f, () => Ball(.1f, 12))
            .Move(-2.1f + i * .35f, 2 - .18f * Sin(i * PI / 4) * Sin(i * PI / 4),
            .22f).Felt(i % 3 == 0 ? Hers : "#9db77e", .5f));
        return s;
    }

    // ---------------------------------------------------------------- 390: the wedding

    /// <summary>A long table with a cloth, 5 wide, placed by its top.</summary>
    static Solid Table()
    {
        var s = Box(5, .08f, .8f, .03f).Move(0, -.04f, 0).Felt(Lace, .5f)
            .Add(Box(4.96f, .5f, .04f, .015f).Move(0, -.3f, .4f).Felt(Lace, .5f));
        for (int i = 0; i < 10; i++) s.Add(Detail.Far(.6f, () => Disc(.25f, .04f, .01f, 22)).Move(-2.25f + i * .5f, -.54f,
            .4f).Felt(i % 2 == 0 ? Hers : Lace, .5f));
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-2.1f + i * 1.4f, -3, -.1f), P(-2.1f + i * 1.4f, -.1f, -.1f), .06f, .05f, 8).Wood(Walnut));
        return s;
    }

    /// <summary>A cake of four tiers, 2.6 wide and 4 high, with a face that is moved to tears. Somebody can stand on its "top".</summary>
    static Toy Cake()
    {
        var s = Tier(1.3f, 1.1f, 0).Add(Tier(1, 1, 1.1f), Tier(.72f, .8f, 2.1f), Lathe(30, .02f, (0, 2.9f), (.8f, 2.9f), (.8f, 2.98f), (0,
            2.98f)).Paint(Gold));
        s.Add(Eyes(.3f, .19f).Move(0, 1.66f, .95f), Tube(.03f, .03f, 8, 1, P(-.2f, 1.3f, 1),
            P(0, 1.22f, 1.03f), P(.2f, 1.3f, 1)).Paint(Ink),
            Egg(.11f, .07f, .03f, 14).Move(.56f, 1.38f, .82f).Mirror().Paint(Cheek));
        foreach (int x in new[] { -1, 1 }) s.Add(Lathe(14, .01f, (0, 0), (.065f, .05f), (.05f, .12f), (0, .26f)).Move(x * .34f, 1.24f,
            .98f).Gloss("#9fd0e6", .15f));
        for (int i = 0; i < 9; i++) s.Add(Detail.Far(.6f, () => Ball(.085f, 12)).Move(1.12f * Sin(i * .36f - 1.44f), 1.14f,
            1.12f * Cos(i * .36f - 1.44f)).Gloss(Rose, .3f));
        return new Toy().Part("cake", "", P(0, 0, 0), s).Part("top", "cake", P(0, 2.98f, 0));
    }

    /// <summary>Lace behind two who dance, "1" and "2": "veil" is 3 wide and 2.2 high, and "pair" takes all of them along. It is placed by their feet.</summary>
    static Toy Veil()
    {
        Vector2[] cloth = [.. Enumerable.Range(0, 48).Select(static i => i * Tau / 48).Select(static a => new Vector2(1.48f * Sin(a),
            1.08f * Cos(a)) * (1 - .025f * Abs(Sin(a * 12))))];
        var s = Cut(cloth, .04f, .01f).Felt(Lace, .5f).Add(Cut(cloth.Select(static p => p * .9f), .05f, .01f).Felt("#e9d6d0", .5f),
            Cut(cloth.Select(static p => p * .86f), .06f, .01f).Felt(Lace, .5f));
        for (int i = 0; i < 10; i++) s.Add(Cut(HeartShape(.11f), .03f, .008f).Move(1.12f * Sin(i * Tau / 10), .78f * Cos(i * Tau / 10),
            .04f).Felt(Hers, .5f));
        return new Toy().Part("floor", "", P(0, 0, 0)).Part("pair", "floor", P(0, 0, 0)).Part("veil", "pair", P(0, 1.12f, -.3f), s)
            .Part("1",
            "pair", P(-.54f, 0, 0)).Part("2", "pair", P(.54f, 0, 0));
    }

    /// <summary>An empty chair, on which only a top hat sits, and before it a piece of cake on a little table.</summary>
    static Solid Chair()
    {
        var s = Box(.62f, .08f, .6f, .02f).Move(0, .6f, 0).Wood(Oak).Add(Limb(P(.26f, 0, .22f), P(.26f, .6f, .22f), .035f, .035f,
            6).Mirror().Wood(Oak), Limb(P(.26f, 0, -.25f), P(.26f, 1.35f, -.28f), .035f, .035f, 6).Mirror().Wood(Oak));
        for (int i = 0; i < 3; i++) s.Add(Box(.5f, .08f, .04f, .012f).Move(0, .85f + i * .2f, -.27f).Wood(Oak));
        s.Add(Stands.TopHat().Move(0, .64f, .02f), Lid(.3f, .05f, 22).Move(.82f, .62f, .1f).Wood(Walnut),
            Limb(P(.82f, 0, .1f), P(.82f, .6f, .1f),
            .04f, .04f, 6).Wood(Walnut));
        return s.Add(Lid(.2f, .02f, 20).Move(.82f, .65f, .1f).Paint(Snow), Cut([new(-.15f, 0), new(.15f, -.07f), new(.15f, .09f)], .2f,
            .01f).Turn(0, -90).Move(.82f, .76f, .1f).Felt(Lace, .5f), Ball(.04f, 10).Move(.88f, .89f, .1f).Gloss(Rose, .3f));
    }

    /// <summary>He has left his tuba at home, and holds out his arms.</summary>
    static Toy Groom()
    {
        var toy = AddMan(new Toy().Part("floor", "", P(0, 0, 0)), "floor", P(0, 0, 0), plays: false);
        toy.On("man", Ball(.07f, 12).Move(.24f, .98f, .36f).Felt(Lace, .5f), Ball(.1f, 14).Move(.78f, 1.28f, .2f).Felt(Snow, .5f), Ball(.1f,
            14).Move(-.5f, .86f, .3f).Felt(Snow, .5f));
        return toy.On("man", Limb(P(.36f, 1.08f, .05f), P(.78f, 1.28f, .2f), .08f, .065f, 10).Metal(Steel),
            Limb(P(-.36f, 1.08f, .05f), P(-.5f,
            .86f, .3f), .08f, .065f, 10).Metal(Steel));
    }

    /// <summary>She wears a veil, and holds a bunch of flowers up.</summary>
    static Toy Bride()
    {
        var toy = AddLady(new Toy().Part("floor", "", P(0, 0, 0)), "floor", P(0, 0, 0), plays: false);
        toy.On("lady", Limb(P(-.22f, 1.05f, .04f), P(-.62f, 1.26f, .2f), .07f, .06f, 10).Metal(Steel), Ball(.09f, 14).Move(-.62f, 1.26f,
            .2f).Felt(Snow, .5f));
        toy.On("lady", Limb(P(.22f, 1.05f, .04f), P(.6f, 1.4f, .2f), .07f, .06f, 10).Metal(Steel),
            Ball(.09f, 14).Move(.6f, 1.4f, .2f).Felt(Snow,
            .5f));
        for (int i = 0; i < 7; i++) toy.On("lady", Ball(.075f, 12).Move(.62f + .12f * Sin(i * 1.05f), 1.6f + .1f * Cos(i * 1.05f),
            .2f + .05f * Sin(i * 2)).Felt(i % 2 == 0 ? Rose : "#e8cf92", .5f));
        var veil = Lathe(26, .02f, (.62f, -.75f), (.3f, .3f), (.14f, .56f), (0, .58f), (0, .54f), (.12f, .52f), (.27f, .28f), (.59f,
            -.75f)).Felt(Snow, .5f);
        return toy.On("lady-head", veil.Keep(static p => p.Z < .06f));
    }

    /// <summary>A fiddle with its bow, .5 long, for somebody's hand.</summary>
    static Solid Fiddle() => Egg(.16f, .13f, .045f, 20).Move(-.1f, 0, 0).Gloss("#a05a35", .25f).Add(Egg(.12f, .1f, .045f, 18).Move(.1f, 0,
        0).Gloss("#a05a35", .25f),
        Limb(P(.16f, 0, .03f), P(.5f, 0, .03f), .022f, .018f, 6).Wood(Walnut), Limb(P(-.02f, -.34f, .07f), P(.06f, .4f, .07f), .012f, .012f,
            5).Wood(Oak));
}
