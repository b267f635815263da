using static System.MathF;
using static Models.TubaAndPiccolo;

namespace Models;

/// <summary>Levels 382 to 384: letters in flags, a bridge with somebody in its mouth, and six aunts with parasols.</summary>
public sealed class BayOfLetters : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("flag-letters", Kind.Thing, Signaller) { Finest = .6f },
        new("letter-lighthouse", Kind.Thing, FarLight) { Finest = .6f },
        new("spare-boat", Kind.Thing, Boat) { Finest = .6f },
        new("book-of-signs", Kind.Thing, static () => Book()) { Finest = .7f },
        new("cork-bridge", Kind.Thing, Bridge) { Finest = .55f },
        new("cork-letter", Kind.Thing, static () => WithPicture(Stuck(), OutAtOnce())) { Finest = .66f },
        new("parasol-letter", Kind.Thing, static () => WithPicture(Shades(isOpen: true), Shades(isOpen: false))) { Finest = .66f },
        new("aunt-walk", Kind.Thing, AuntWalk) { Finest = .5f },
        new("lantern-row", Kind.Thing, LanternRow) { Finest = .6f },
        new("lovers-bench", Kind.Thing, LoversBench) { Finest = .6f },
        new("duck-mask", Kind.Thing, static () => DuckMask()) { Finest = .7f },
        new("sandwiches", Kind.Thing, static () => Sandwiches()) { Finest = .7f },
    ];

    // ---------------------------------------------------------------- 382: letters

    /// <summary>
    /// He stands with his back to the player and has a flag in each hand, "flag1" and "flag2", .68 wide and 1.6 high: upright they hide what is above his
    /// shoulders. He is 2 high.
    /// </summary>
    static Toy Signaller()
    {
        var toy = AddMan(new Toy().Part("pier", "", P(0, 0, 0), Lid(.8f, .1f, 26).Wood(Plank)), "pier", P(0, 0, 0),
            plays: false, back: true);
        foreach (int x in new[] { -1, 1 })
        {
            string colour = x < 0 ? Rose : Coat;
            var flag = Box(.68f, 1.6f, .04f, .015f).Move(0, 1.6f, 0).Felt(Lace, .5f)
                .Add(Cut([new(-.34f, .8f), new(-.34f, -.8f), new(.34f, -.8f)],
                .05f, .01f).Move(0, 1.6f, 0).Felt(colour, .5f));
            flag.Add(Limb(P(0, -.1f, .05f), P(0, 2.46f, .05f), .035f, .03f, 8).Wood(Walnut),
                Ball(.06f, 12).Move(0, 2.48f, .05f).Metal(Gold),
                Ball(.1f, 14).Move(0, .34f, .06f).Felt(Snow, .5f));
            toy.Part(x < 0 ? "flag1" : "flag2", "man", P(x * .36f, 1.08f, .1f), flag.Add(Limb(P(0, 0, 0), P(0, .34f, .04f), .08f, .065f,
                10).Metal(Steel)));
        }
        return toy;
    }

    /// <summary>A lighthouse with stairs outside, 4 high: "1" to "6" are on three landings, two on each. She stands on its balcony with two tiny flags.</summary>
    static Toy FarLight()
    {
        var s = Lathe(30, .02f, (0, -.6f), (.62f, -.6f), (.5f, 3.6f), (0, 3.6f)).Paint(Lace).Add(Band(.575f, .6f, .55f, 1.15f).Paint(Hers),
            Band(.545f, .57f, 1.9f, 2.5f).Paint(Hers));
        for (int i = 0; i < 3; i++) s.Add(Box(2.5f, .07f, .4f, .015f).Move(0, .36f + i * 1.16f, .5f).Wood(Plank),
            Limb(P(.8f, .36f + i * 1.16f,
            .5f), P(-.8f, 1.5f + i * 1.16f, .48f), .03f, .03f, 6).Wood(Walnut));
        s.Add(Lid(.85f, .1f, 28).Move(0, 3.84f, 0).Paint(Coat), Egg(1.6f, .4f, 1, 20).Move(0, -.75f, 0).Paint(Stone));
        var toy = new Toy().Part("light", "", P(0, 0, 0), s);
        AddLady(toy, "light", P(0, 3.84f, .2f), .62f, plays: false);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "tiny1" : "tiny2", "lady", P(x * .13f, .64f, .05f),
                Limb(P(0, 0, 0), P(0, .6f, 0), .025f, .02f, 6).Wood(Walnut),
                Box(.3f, .34f, .03f, .01f).Move(x * .15f, .46f, 0).Felt(x < 0 ? Rose : Coat, .5f));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "light", P(i % 2 == 0 ? -.9f : .9f, .4f + i / 2 * 1.16f + .42f, .62f));
        return toy;
    }

    /// <summary>A rowing boat with two seats, "1" and "2", 1.6 long, and a spare flag at its stern.</summary>
    static Toy Boat()
    {
        var hull = Loft(16, (-.9f, .3f, .04f, .12f, .9f), (-.5f, .2f, .3f, .2f, .8f), (.2f, .18f, .34f, .2f, .8f), (.85f, .24f, .22f, .18f,
            .8f)).Turn(90).Paint(Hers);
        hull.Add(Box(1.5f, .05f, .5f, .02f).Move(0, .37f, 0).Wood(Plank),
            Limb(P(.8f, .3f, -.1f), P(.98f, 1.3f, -.1f), .025f, .02f, 6).Wood(Walnut),
            Box(.4f, .3f, .03f, .01f).Move(1.15f, 1.12f, -.1f).Felt(Lace, .5f));
        return new Toy().Part("boat", "", P(0, 0, 0), hull).Part("1", "boat", P(-.42f, .4f, 0)).Part("2", "boat", P(.36f, .4f, 0));
    }

    /// <summary>The book of signs, .4 wide, open.</summary>
    static Solid Book()
    {
        var s = Box(.24f, .34f, .03f, .01f).Turn(18).Move(.115f, 0, 0).Mirror().Paint(Lace)
            .Add(Box(.26f, .37f, .02f, .008f).Turn(18).Move(.12f, 0,
            -.025f).Mirror().Felt(Rose, .5f));
        return s.Add(Limb(P(.08f, -.08f, .03f), P(.16f, .08f, 0), .012f, .012f, 5).Mirror().Paint(Ink));
    }

    // ---------------------------------------------------------------- 383: the bridge

    /// <summary>
    /// A stone bridge with a sad face, 4.6 wide and 2.5 high. The tuba player, "cork", sticks in its mouth, and "1" to "10" are whoever pushes from behind.
    /// </summary>
    static Toy Bridge()
    {
        var s = new Solid();
        const float gate = .82f, spring = .75f;         // half the width of its mouth, and where that begins to bend
        Vector2[] arch = [.. Enumerable.Range(0, 13).Select(static i => i * PI / 12).Select(static a => new Vector2(gate * Cos(a),
            spring + gate * Sin(a)))];
        s.Add(Cut([new(-2.3f, -.7f), new(-gate, -.7f), .. arch.Reverse(), new(gate, -.7f), new(2.3f, -.7f),
            new(2.3f, 1.9f), new(1.2f, 2.4f),
            new(-1.2f, 2.4f), new(-2.3f, 1.9f)], .8f, .04f).Paint(Stone));
        for (int i = 0; i < 13; i++) s.Add(Detail.Far(.6f, () => Box(.24f, .3f, .9f, .03f)).Turn(0, 0,
            i * 15 - 90).Move((gate + .1f) * Cos(i * PI / 12), spring + (gate + .1f) * Sin(i * PI / 12),
            0).Paint(i % 2 == 0 ? "#aa9f8e" : "#d5ccbb"));
        s.Add(Eyes(.48f, .2f).Move(0, 2.02f, .42f),
            Limb(P(.3f, 2.4f, .46f), P(.72f, 2.26f, .46f), .045f, .045f, 8).Mirror().Paint("#8b8172"),
            Egg(.15f, .09f, .03f, 14).Move(1.15f, 1.6f, .41f).Mirror().Paint(Cheek));
        s.Add(Lathe(14, .01f, (0, 0), (.07f, .05f), (.05f, .13f), (0, .28f)).Move(.58f, 1.56f, .44f).Gloss("#9fd0e6", .15f));
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), s).Part("cork", "bridge", P(0, .05f, .2f));
        // he is as wide as the arch, holds on to it, and doesn't reach the water with his feet
        AddMan(toy, "cork", P(0, .2f, .3f), .86f, plays: false);
        toy.On("man", Egg(.84f, .56f, .4f, 30).Move(0, .66f, -.16f).Metal(His, .3f));
        foreach (int x in new[] { -1, 1 })
            toy.On("man", Limb(P(x * .34f, .92f, .08f), P(x * .92f, 1.06f, .26f), .075f, .06f, 10).Metal(Steel), Ball(.12f, 14).Move(x * .95f, 1.08f, .28f).Felt(Snow, .5f))
                .Part(x < 0 ? "kick1" : "kick2", "man", P(x * .3f, .3f, .12f), Limb(P(0, 0, 0), P(x * .1f, -.46f, .1f), .085f, .075f, 10).Metal(Steel),
                    Egg(.13f, .1f, .22f, 16).Move(x * .12f, -.5f, .18f).Gloss("#5b4a58", .3f));
        toy.Part("tuba", "man", P(0, .6f, .36f), Tuba().Size(.9f));
        for (int i = 0; i < 10; i++) toy.Part($"{i + 1}", "bridge", P(-1.4f + i * .3f, 2.5f, -.8f));
        return toy;
    }

    /// <summary>On a letter: he has popped out, and the others come in one bunch.</summary>
    static Solid OutAtOnce()
    {
        var s = Arch().Add(Disc(.15f, .1f, .01f, 28).Move(.3f, .33f, 0).Paint("#5f83a6"),
            Placards.Line(.025f, Ink, (.04f, .2f), (.14f, .26f)),
            Placards.Line(.025f, Ink, (.1f, .14f), (.2f, .19f)));
        for (int i = 0; i < crowd.Length; i++) s.Add(Swimmer(i).Size(1.25f, 1.25f, 1)
            .Move(crowd[i].X * .6f, crowd[i].Y * .9f - .45f, .1f + .02f * i));
        return s.Add(Placards.Sight().Size(1.05f, 1.05f, 1).Move(0, -.17f, .24f));
    }

    /// <summary>He is in the way, and they wait behind him.</summary>
    static Solid Stuck()
    {
        var s = Arch().Add(Disc(.2f, .1f, .01f, 28).Move(0, -.2f, 0).Paint("#5f83a6"), Disc(.035f, .12f, .005f, 12).Move(.07f, -.14f, 0)
            .Mirror().Paint(Snow));
        for (int i = 0; i < crowd.Length; i++) s.Add(Swimmer(i).Move(crowd[i].X, crowd[i].Y, 0));
        return s.Add(Placards.Cross().Size(.6f, .6f, 1).Move(0, -.2f, .12f));
    }

    static readonly (float X, float Y)[] crowd = [(-.3f, .26f), (0, .26f), (.3f, .26f), (-.15f, .4f), (.15f, .4f)];

    static Solid Swimmer(int which) => Disc(.1f, .06f, .01f, 20).Paint(which % 2 == 0 ? "#e8a92c" : "#2f9aa0")
        .Add(Box(.1f, .04f, .05f, .01f).Move(.12f, .01f, 0).Paint("#d8472f"));

    static Solid Arch() => Box(.94f, .56f, .03f, .01f).Move(0, -.14f, 0).Paint("#a99f8e").Add(Disc(.2f, .06f, .01f, 28).Move(0, -.2f, 0)
        .Add(Box(.4f, .22f, .06f, .01f).Move(0, -.31f, 0)).Paint("#2c4a63"));

    // ---------------------------------------------------------------- 384: the aunts

    /// <summary>On a letter: a parasol before a plate, or folded beside it.</summary>
    static Solid Shades(bool isOpen)
    {
        var s = Placards.Plate().Size(.85f, .85f, 1).Move(.1f, .14f, 0).Put(Placards.Somebody("#7a55b8", hair: "#7a55b8"), -.2f, -.26f, .5f);
        if (!isOpen) return s.Put(Placards.Sight(), .1f, .14f, .9f).Add(Placards.Line(.05f, "#e56f9a", (-.38f, -.4f), (-.38f, .1f)), Placards.Line(.02f, Ink, (-.38f, .1f), (-.38f, .2f)));
        s.Add(Disc(.33f, .14f, .01f, 36).Move(0, .1f, .03f).Paint("#e56f9a"));
        for (int i = 0; i < 4; i++) s.Add(Box(.64f, .025f, .16f, .004f).Turn(0, 0, i * 45).Move(0, .1f, .03f).Paint(Snow));
        return s.Put(Placards.Cross().Move(0, 0, .08f), .34f, -.3f, .6f);
    }

    /// <summary>
    /// A quay on posts, 7.6 wide, its floor at 1. Six aunts stroll on "row", "1" to "6", .84 apart; their parasols, "shade1" to "shade6", are 1 wide and hide
    /// whatever is behind them.
    /// </summary>
    static Toy AuntWalk()
    {
        var s = Box(7.6f, .12f, .8f, .02f).Move(0, .94f, 0).Paint(Stone);
        for (int i = 0; i < 6; i++) s.Add(Limb(P(-3.5f + i * 1.4f, -.8f, .2f), P(-3.5f + i * 1.4f, .9f, .2f), .09f, .08f, 8).Wood(Walnut));
        var toy = new Toy().Part("quay", "", P(0, 0, 0), s).Part("row", "quay", P(0, 1, 0));
        string[] cloth = ["#a998c0", "#d8a9a6", "#9fb7a0", "#d9c48e", "#a998c0", "#d8a9a6"];
        for (int i = 0; i < 6; i++)
        {
            float x = (i - 2.5f) * .84f;
            toy.Part($"{i + 1}", "row", P(x, 0, 0)).Part($"shade{i + 1}", "row", P(x, 1.26f, .22f), Parasol(cloth[i]))
                .On("row", Limb(P(x + .2f,
                .4f, .12f), P(x + .02f, 1.26f, .14f), .016f, .016f, 6).Wood(Walnut));
        }
        return toy;
    }

    /// <summary>Seen from above, as it is held against looks.</summary>
    static Solid Parasol(string cloth)
    {
        const int ribs = 8;
        var rim = Enumerable.Range(0, ribs * 4).Select(static i => i * Tau / ribs / 4).Select(static a => new Vector2(Sin(a),
            Cos(a)) * (.5f - .03f * Abs(Sin(a * ribs / 2))));
        var s = Cut(rim, .05f, .01f).Felt(cloth, .5f).Add(Ball(.045f, 10).Move(0, 0, .04f).Metal(Gold));
        for (int i = 0; i < ribs; i++) s.Add(Limb(P(0, 0, .03f),
            P(.48f * Sin(i * Tau / ribs), .48f * Cos(i * Tau / ribs), .03f), .012f, .012f,
            5).Felt(Lace, .5f));
        return s;
    }

    /// <summary>Four lanterns on a string between two poles, 5.6 wide: "1" to "4" are in the middle of each, 1.96 above the ground.</summary>
    static Toy LanternRow()
    {
        var s = Limb(P(2.8f, -.8f, 0), P(2.8f, 2.9f, 0), .06f, .05f, 8).Mirror().Wood(Walnut)
            .Add(Limb(P(-2.8f, 2.8f, 0), P(2.8f, 2.8f, 0), .018f,
            .018f, 5).Paint(Ink));
        var toy = new Toy().Part("poles", "", P(0, 0, 0), s);
        for (int i = 0; i < 4; i++)
        {
            float x = (i - 1.5f) * 1.22f;
            var lamp = Egg(.42f, .46f, .2f, 24).Felt("#ecd49a", .5f).Add(Lid(.16f, .08f, 16).Move(0, .5f, 0).Wood(Walnut), Lid(.16f, .08f,
                16).Move(0, -.42f, 0).Wood(Walnut), Limb(P(0, .48f, 0), P(0, .84f, 0), .014f, .014f, 5).Paint(Ink));
            toy.On("poles", lamp.Move(x, 1.96f, -.24f)).Part($"{i + 1}", "poles", P(x, 1.96f, .1f));
        }
        return toy;
    }

    /// <summary>A bench, 8.4 long and .5 high, with one who is in love at either end.</summary>
    static Toy LoversBench()
    {
        var s = Box(8.4f, .1f, .6f, .02f).Move(0, .5f, 0).Wood(Plank);
        for (int i = 0; i < 7; i++) s.Add(Limb(P(-3.9f + i * 1.3f, -.8f, 0), P(-3.9f + i * 1.3f, .46f, 0), .06f, .05f, 8).Wood(Walnut));
        var toy = new Toy().Part("bench", "", P(0, 0, 0), s);
        AddMan(toy, "bench", P(-3.35f, .5f, .04f), 1.7f).On("man", Heart().Move(.3f, 3.9f, 0));
        return AddLady(toy, "bench", P(3.4f, .5f, .04f), 1.7f).On("lady", Heart().Move(-.3f, 3.6f, 0));
    }

    static Solid Heart() => Cut(HeartShape(.36f), .16f, .06f).Gloss("#d2566a", .3f);

    /// <summary>A duck's mask on a ribbon, .6 wide.</summary>
    static Solid DuckMask() => Egg(.3f, .27f, .1f, 24).Gloss("#e2bf62", .35f)
        .Add(Egg(.2f, .06f, .16f, 18).Move(0, -.06f, .14f).Gloss("#d98a4e",
        .3f), Eyes(.13f, .07f).Move(0, .09f, .08f),
        Limb(P(0, .26f, 0), P(.05f, .36f, 0), .025f, .015f, 6).Gloss("#e2bf62", .35f));

    /// <summary>A tray with sandwiches, .5 wide.</summary>
    static Solid Sandwiches()
    {
        var s = Lid(.28f, .025f, 24).Metal(Tin);
        for (int i = 0; i < 3; i++) s.Add(Cut([new(-.09f, 0), new(.09f, 0), new(0, .13f)], .1f, .01f).Turn(i * 50)
            .Move(-.13f + i * .13f, .01f,
            .02f * i).Felt(Lace, .5f));
        return s;
    }
}
