using static System.MathF;

namespace Models;

/// <summary>Levels 313 to 315: the night watch, a farce with eight doors, and gentlemen who read the paper.</summary>
public sealed class HallCase : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("night-watch", Kind.Thing, NightWatch) { Finest = .28f, Look = Look.Assembly },
        new("burglar-kit", Kind.Hanging, BurglarKit) { Finest = .25f },
        new("farce-corridor", Kind.Thing, FarceCorridor) { Finest = .45f, Look = Look.Assembly },
        new("farce-sign", Kind.Thing, FarceSign) { Finest = .56f },
        new("paper-reader", Kind.Thing, PaperReader) { Finest = .5f, Look = Look.Assembly },
        new("spy-paper", Kind.Thing, SpyPaper) { Finest = .66f, Look = Look.Assembly },
        new("spy-eye", Kind.Hanging, SpyEye) { Finest = .5f },
        new("reading-gallery", Kind.Thing, ReadingGallery) { Finest = .5f, Look = Look.Assembly },
        new("club-chair", Kind.Thing, () => ClubChair("#7f8f86")) { Finest = .5f, Look = Look.Assembly },
        new("upside-paper", Kind.Hanging, () => Page(.62f, .46f).Turn(0, 0, 180)) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 313: the night watch

    /// <summary>
    /// A bloodhound who sleeps on a mat, with "snore" beside him. "1" and "2" are trays on fishing rods that reach in from both sides. On "3" he carries something himself. He is placed by the floor.
    /// </summary>
    static Toy NightWatch()
    {
        var toy = new Toy().Part("floor", "", P(0, 0, 0), Box(2.5f, .04f, 1.5f, .01f).Move(0, .02f, .5f).Felt("#a2586a", .5f).Add(Box(2.3f, .05f, 1.3f, .01f).Move(0, .02f, .5f).Felt("#c98a80", .5f)));
        var snore = new Solid();
        foreach (var (x, y, size) in new[] { (0, 0, .6f), (.3f, .34f, .8f), (.66f, .78f, 1.05f) })
            snore.Add(Placards.Line(.08f, "#2f5fa0", (-.16f, .17f), (.16f, .17f), (-.16f, -.17f), (.16f, -.17f)).Size(size, size, 1).Move(x, y, 0));
        toy.Part("snore", "floor", P(.86f, 1.05f, .8f), snore);
        toy.Part("hound", "floor", P(0, 0, 0), Egg(.42f, .34f, .62f, 30).Move(0, .32f, -.28f).Felt(MissingHat.Fur, .7f),
            Limb(P(.26f, .1f, 0), P(.3f, .08f, .46f), .1f, .09f, 12).Mirror().Felt(MissingHat.Fur, .7f),
            Egg(.12f, .08f, .15f, 14).Move(.3f, .08f, .54f).Mirror().Felt(MissingHat.Chops, .7f),
                Ringlet(.27f, .05f, 28, 8).Turn(0, 40).Move(0, .5f, .14f).Felt("#a2586a", .5f))
            .Part("tail", "hound", P(.1f, .42f, -.82f), Tube(.075f, .03f, 12, 1, P(0, 0, 0), P(.08f, .3f, -.06f),
            P(.04f, .62f, 0), P(-.1f, .86f, .06f)).Felt(MissingHat.Fur, .7f))
            .Part("head", "hound", P(0, .52f, .36f), MissingHat.Head())
            .Part("lids", "head", P(0, .1f, .33f), Egg(.135f, .14f, .09f, 18).Move(.17f, 0, .01f).Mirror().Felt(MissingHat.Fur, .7f),
            Tube(.016f, .016f, 6, 1, P(.08f, -.05f, .09f), P(.17f, -.085f, .1f), P(.26f, -.05f, .08f)).Mirror().Paint(Ink))
            .Part("lantern", "head", P(0, .07f, .62f), Lathe(16, .01f, (0, 0), (.11f, 0), (.11f, .04f), (0, .04f)).Metal(Steel),
            Lathe(16, .01f, (0, .04f), (.085f, .04f), (.1f, .14f), (.07f, .25f), (0, .25f)).Glow(Lamp),
            Lathe(16, .01f, (0, .25f), (.11f, .25f), (.04f, .33f), (0, .34f)).Metal(Steel),
            Ringlet(.05f, .012f, 14, 5).Move(0, .38f, 0).Metal(Steel))
            .Part("3", "head", P(0, .62f, 0), Box(1.1f, .05f, .4f, .015f).Wood(Plank));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .38f, .14f, 0), MissingHat.HoundEar(x));
        foreach (int x in new[] { -1, 1 })
        {
            string name = x < 0 ? "1" : "2";
            toy.Part(name, "floor", P(x * .3f, 2.04f, x * .26f), Box(.86f, .05f, .4f, .015f).Move(0, -.025f, 0).Wood(Plank),
                Limb(P(.4f, 0, 0), P(0, .95f, 0), .014f, .014f, 5).Mirror().Paint(Cream), Limb(P(0, .95f, 0), P(0, 1.2f, 0), .018f, .018f, 5).Paint(Cream),
                Tube(.03f, .07f, 8, .8f, P(0, 1.2f, 0), P(x * .4f, 1.34f, 0), P(x * 1.3f, 1.2f, 0), P(x * 3.4f, .3f, 0)).Wood(Walnut));
            var haste = new Solid();
            for (int i = 0; i < 4; i++) haste.Add(Limb(P(x * (.5f + .06f * (i % 2)), .06f + i * .17f, 0), P(x * (1.3f - .2f * (i % 2)), .1f + i * .17f, 0), .03f, .008f, 6).Paint(Snow));
            toy.Part("haste" + name, name, P(0, 0, 0), haste);
        }
        return toy;
    }

    /// <summary>A mask, for a head that is .24 wide.</summary>
    static Toy BurglarKit() => Lathe(26, .01f, (0, -.05f), (.225f, -.05f), (.23f, .05f), (0, .05f)).Paint(Ink)
        .Add(Egg(.05f, .04f, .02f, 12).Move(.08f, 0, .22f).Mirror().Paint(Snow), Ball(.018f, 8).Move(.085f, 0, .24f).Mirror().Paint(Ink),
        Egg(.06f, .035f, .03f, 10).Turn(0, 0, 30).Move(.06f, .03f, -.25f).Mirror().Paint(Ink));

    // ---------------------------------------------------------------- 314: a farce

    /// <summary>Distances of its four arches, half the passage through each, and where its doors are, as units in the field.</summary>
    static readonly (float Z, float Inside, float Door)[] arches = [(80, 11.6f, 12.8f), (88, 9.9f, 11.3f),
        (96, 7.8f, 9.3f), (104, 5.2f, 6.9f)];

    /// <summary>
    /// A corridor that leads away, with eight doors in four arches. The first and the third at the left are open, and the second and the fourth at the right: they are numbered. The pig has two
    /// of its own. "1" to "6" are at its end, 42 behind its first arch. It is placed by the floor below that.
    /// </summary>
    static Toy FarceCorridor()
    {
        const float door = .21f, tall = 1.36f, under = 3.32f, top = 3.9f;       // half a door, its height, and the upper edge
        string[] papers = ["#c7a9b0", "#a9bcae", "#c9b892", "#a8b3c9"];
        var s = Box(1.7f, .03f, 9.4f, .01f).Move(0, .015f, -3.4f).Felt("#a2586a", .5f);
        foreach (var (i, (away, inside, at)) in arches.Index())
        {
            float z = (80 - away) / 5, x0 = inside / 5, x1 = at / 5 - door, x2 = at / 5 + door, x3 = i == 0 ? 3.1f : x2 + .45f;
            var wall = new Solid();
            foreach (int x in new[] { -1, 1 })
            {
                wall.Add(Box(x1 - x0, under, .08f, .01f).Move(x * (x0 + x1) / 2, under / 2, z),
                    Box(x3 - x2, under, .08f, .01f).Move(x * (x2 + x3) / 2, under / 2, z),
                    Box(x2 - x1, under - tall, .08f, .01f).Move(x * at / 5, (under + tall) / 2, z));
                bool isOpen = (i + (x > 0 ? 1 : 0)) % 2 == 0 || i == 0 || i == 3;
                s.Add(Box(.6f, tall + .1f, .02f, .004f).Move(x * at / 5, tall / 2, z - .5f).Paint("#f0cf94"),
                    Box(.05f, tall + .05f, .12f, .012f).Move(x * x1, tall / 2, z + .01f).Wood(Plank),
                    Box(.05f, tall + .05f, .12f, .012f).Move(x * x2, tall / 2, z + .01f).Wood(Plank),
                    Box(.62f, .07f, .14f, .015f).Move(x * at / 5, tall + .03f, z + .01f).Wood(Plank));
                if (isOpen) s.Add(Leaf().Turn(-90 + x * 8).Move(x * x2, 0, z + .05f));
                else s.Add(Leaf().Move(x * at / 5 - .21f, 0, z));
                if ((i + (x > 0 ? 1 : 0)) % 2 == 0) s.Add(Disc(.3f, .03f, .01f, 30).Move(x * at / 5, tall + .42f, z + .06f).Paint(Snow),
                    Number(i + 1).Size(.66f, .66f, 1).Move(x * at / 5, tall + .42f, z + .06f));
            }
            wall.Add(Box(x3 * 2, top - under, .1f, .015f).Move(0, (top + under) / 2, z)).Felt(papers[i], .4f);
            s.Add(wall, Box(x0 * 2, .07f, .16f, .02f).Move(0, under, z + .01f).Wood(Plank));
            for (int k = 0; k < 2; k++) foreach (int x in new[] { -1, 1 }) s.Add(Box(.03f, under - tall - .2f, .012f, .003f)
                .Move(x * (at / 5 + (k - .5f) * .26f), (under + tall + .2f) / 2, z + .045f).Paint(Cream));
        }
        // two lamps with three arms each carry what shines at the end
        foreach (float y in new[] { .72f, 1.58f }) s.Add(Box(2, .05f, .07f, .012f).Move(0, y - .1f, -8.5f).Metal(Brass));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .95f, 0, -8.5f), P(x * .95f, 1.7f, -8.5f), .04f, .04f, 8).Metal(Brass));
        var toy = new Toy().Part("hall", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "hall", P((i % 3 - 1) * .8f, i < 3 ? 1.58f : .72f, -8.4f));
        return toy;
    }

    /// <summary>1 to 4.</summary>
    static Solid Number(int i) => i < 4 ? Placards.Digit(i) : Placards.Line(.065f, Ink, (.1f, -.34f), (.1f, .34f), (-.2f, -.1f), (.22f, -.1f));

    /// <summary>A board on two legs, 2.8 wide, on which somebody can sit.</summary>
    static Toy FarceSign() => Placards.Board(.94f, (Doors(false), 1.3f), (Placards.Arrow(), .7f), (Doors(true), 1.3f)).Move(0, .72f, 0)
        .Add(Limb(P(1.1f, .3f, -.03f), P(1.16f, 0, -.03f), .05f, .05f, 8).Mirror().Wood(Oak), Box(2.9f, .08f, .4f, .02f).Move(0, 1.21f, 0).Wood(Plank));

    /// <summary>A large door at the left and a smaller one at the right, and who is hit in the first, or waits in the second.</summary>
    static Solid Doors(bool isBack)
    {
        var who = MissingHat.Suspect();
        var s = new Solid().Put(isBack ? Placards.Door(new()) : Placards.Door(Placards.Bang().Put(who, 0, 0, .8f)), -.3f, -.02f, .94f);
        return s.Put(Placards.Door(isBack ? who : new()), .34f, .1f, .66f).Put(isBack ? Placards.Sight() : new(), .34f, .1f, .8f);
    }

    /// <summary>A door that turns about its left edge.</summary>
    static Solid Leaf() => Box(.42f, 1.34f, .045f, .01f).Move(.21f, .67f, 0).Paint("#8d6a52")
        .Add(Box(.29f, .4f, .06f, .015f).Move(.21f, .84f, 0).Paint("#a37f62"),
        Box(.29f, .4f, .06f, .015f).Move(.21f, .34f, 0).Paint("#a37f62"), Ball(.035f, 10).Move(.37f, .58f, .04f).Metal(Brass));

    // ---------------------------------------------------------------- 315: the reading room

    /// <summary>The front page, which tells of a hat.</summary>
    static Solid Page(float width, float height)
    {
        var s = Box(width, height, .015f, .004f).Paint("#f4eddb")
            .Add(Box(width * .8f, height * .09f, .02f, .002f).Move(0, height * .38f, 0).Paint("#5b6070"),
            MissingHat.Wanted("#6c7fa0", "#b8505a").Size(width * .62f).Move(0, -height * .12f, .012f));
        for (int i = 0; i < 3; i++) s.Add(Box(width * .8f, height * .02f, .02f, .002f).Move(0, -height * (.27f + .06f * i), 0)
            .Paint("#a9a596"));
        return s;
    }

    static Solid ClubChair(string leather)
    {
        var s = Box(.94f, 1.5f, .18f, .08f).Move(0, .95f, -.3f).Felt(leather, .5f)
            .Add(Box(.86f, .3f, .72f, .08f).Move(0, .34f, .02f).Felt(leather, .5f),
            Box(.17f, .44f, .74f, .08f).Move(.45f, .56f, .04f).Mirror().Felt(leather, .5f),
            Box(.12f, .8f, .34f, .05f).Turn(14).Move(.46f, 1.2f, -.16f).Mirror().Felt(leather, .5f),
            Limb(P(.38f, .2f, .3f), P(.4f, 0, .32f), .05f, .04f, 8).Mirror().Wood(Walnut));
        for (int i = 0; i < 6; i++) s.Add(Ball(.03f, 8).Move((i % 3 - 1) * .26f, 1.25f + i / 3 * .24f, -.2f).Metal(Brass));
        return s;
    }

    /// <summary>A gentleman in an armchair, and the paper that hides all of him but his legs.</summary>
    static Toy PaperReader()
    {
        const string suit = "#5d6f8d", skin = "#e6b795";
        var s = ClubChair("#8d5f55").Add(Egg(.3f, .38f, .24f, 24).Move(0, .84f, -.02f).Felt(suit, .5f),
            Disc(.23f, .05f, .012f, 34).Move(0, .86f, .26f).Paint(Red), Disc(.165f, .065f, .012f, 30).Move(0, .86f, .26f).Paint(Snow),
            Disc(.095f, .08f, .012f, 24).Move(0, .86f, .26f).Paint(Red),
            Egg(.07f, .035f, .04f, 12).Move(.05f, 1.1f, .23f).Mirror().Paint(Red), Tube(.11f, .09f, 12, .8f, P(.14f, .56f, .1f),
            P(.16f, .58f, .5f), P(.17f, .14f, .56f)).Mirror().Felt("#6a6472", .5f), Egg(.1f, .07f, .17f, 14).Move(.17f, .07f,
            .64f).Mirror().Paint(Ink),
            Tube(.085f, .07f, 10, .8f, P(.28f, 1.02f, 0), P(.42f, .8f, .24f), P(.4f, .86f, .48f)).Mirror().Felt(suit, .5f),
            Ball(.075f, 12).Move(.4f, .88f, .52f).Mirror().Felt(skin, .5f));
        var head = Egg(.2f, .23f, .19f, 24).Felt(skin, .5f).Add(Eyes(.08f, .045f).Move(0, .03f, .16f),
            Egg(.045f, .04f, .05f, 12).Move(0, -.03f, .2f).Felt("#d99a80", .5f), Tube(.045f, .012f, 8, 1, P(.01f, -.085f, .19f),
            P(.1f, -.1f, .17f), P(.2f, -.03f, .12f)).Mirror().Felt("#efe8d8", .6f), Egg(.205f, .09f, .195f, 20).Move(0, .15f,
            -.02f).Felt("#efe8d8", .6f), Ringlet(.06f, .012f, 18, 5).Move(.08f, .03f, .2f).Metal(Brass));
        return new Toy().Part("chair", "", P(0, 0, 0), s).Part("head", "chair", P(0, 1.34f, .06f), head)
            .Part("paper", "chair", P(0, 1.08f, .6f), Page(.98f, .84f));
    }

    /// <summary>A paper as large as a door, with two holes, "1" and "2". Whoever holds it has forgotten his feet.</summary>
    static Toy SpyPaper()
    {
        var s = ClubChair("#6f6a7d").Add(Tube(.11f, .09f, 12, .8f, P(.16f, .4f, .1f),
            P(.2f, .42f, .5f), P(.2f, .14f, .54f)).Mirror().Felt("#4d5266", .5f), Egg(.13f, .08f, .22f, 14).Turn(-20).Move(.22f, .08f,
            .66f).Mirror().Paint(Ink));
        var paper = Page(1.36f, 1.46f).Add(Disc(.18f, .02f, .004f, 30).Move(.3f, .3f, .01f).Mirror().Paint("#4a4350"),
            Ball(.09f, 12).Move(.68f, 0, .02f).Mirror().Felt("#d9d4cc", .5f),
            Tube(.035f, .03f, 8, 1, P(.62f, .02f, .05f), P(.56f, .02f, .06f)).Mirror().Felt("#d9d4cc", .5f),
            Lathe(30, .02f, (0, .7f), (.4f, .68f), (.4f, .73f), (.25f, .76f), (.23f, 1), (0, 1.02f)).Move(0, .02f, -.16f)
            .Felt("#4d5266", .6f), Lathe(30, .01f, (0, .76f), (.255f, .76f), (.25f, .84f), (0, .84f)).Move(0, .02f, -.16f)
            .Felt("#a2586a", .6f));
        return new Toy().Part("chair", "", P(0, 0, 0), s).Part("paper", "chair", P(0, 1.06f, .62f), paper)
            .Part("1", "paper", P(-.3f, .3f, .06f)).Part("2", "paper", P(.3f, .3f, .06f));
    }

    /// <summary>An eye that pays: its rings are those of other discs.</summary>
    static Toy SpyEye() => Disc(.15f, .05f, .012f, 36).Paint(Snow).Add(Ringlet(.14f, .014f, 36, 6).Move(0, 0, .02f).Paint(Red),
        Disc(.095f, .07f, .012f, 28).Paint("#4f9a93"), Disc(.055f, .085f, .012f, 22).Paint(Ink),
        Ball(.02f, 8).Move(.03f, .035f, .045f).Paint(Snow));

    /// <summary>Where those in the second row sit, 6.4 wide and 1.4 high, with a shelf behind them.</summary>
    static Toy ReadingGallery()
    {
        string[] books = ["#8f6a62", "#6f8a86", "#a28a5c", "#6d7896", "#8a7391"];
        var s = Box(6.4f, 1.4f, 1.9f, .04f).Move(0, .7f, 0).Wood("#9a7153")
            .Add(Box(6.44f, .1f, .06f, .015f).Move(0, 1.36f, .96f).Metal(Brass),
            Box(6.4f, 2, .1f, .02f).Move(0, 2.4f, -.9f).Wood("#7f5c46"));
        for (int i = 0; i < 7; i++) s.Add(Box(.74f, .95f, .05f, .03f).Move((i - 3) * .88f, .66f, .95f).Wood("#ad8262"));
        for (int row = 0; row < 2; row++)
        {
            s.Add(Box(6.4f, .06f, .34f, .01f).Move(0, 2.6f + row * .48f, -.76f).Wood("#a87d5c"));
            for (int i = 0; i < 34; i++)
            {
                float high = .3f + .035f * (i * 7 % 4);
                s.Add(Box(.14f, high, .2f, .012f).Turn(0, 0, i % 9 == 5 ? 11 : 0)
                    .Move(-3.03f + i * .184f, 2.63f + row * .48f + high / 2, -.76f).Felt(books[(i * 3 + row) % 5], .5f));
            }
        }
        return s;
    }
}
