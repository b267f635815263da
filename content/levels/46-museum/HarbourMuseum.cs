using static System.MathF;

namespace Models;

/// <summary>Levels 454 to 456: the bones of a sea serpent, a star-clock that squints, and an auction.</summary>
public sealed class HarbourMuseum : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sea-serpent", Kind.Thing, Serpent) { Finest = .5f },
        new("fossil-ribs", Kind.Hanging, Fossil) { Finest = .6f },
        new("star-clock", Kind.Thing, Clock) { Finest = .5f },
        new("clock-ladder", Kind.Hanging, Ladder) { Finest = .5f },
        new("clock-sponge", Kind.Hanging, Sponge) { Finest = .6f },
        new("turned-portrait", Kind.Thing, Portrait) { Finest = .6f },
        new("gull-auction", Kind.Thing, static () => Auction(false)) { Finest = .5f },
        new("gull-auction-gold", Kind.Thing, static () => Auction(true)) { Finest = .5f },
    ];

    const string Bone = "#efe6d2", Old = "#d6c8ab", Slate = Museum.Slate, Linen = Museum.Linen, Gilt = Museum.Gilt, Vein = Museum.Vein;

    // ---------------------------------------------------------------- 454: the serpent

    const int Ribs = 8;
    const float Rib = .46f;

    static float RibAt(int i) => -2.2f + i * Rib;
    static float SpineAt(float x) => 2.95f - .1f * (x + .5f) * (x + .5f);

    /// <summary>
    /// The bones of a sea serpent on a long plinth, 5.4 wide and 3.9 high. Near plates hang between its ribs on "1" to "4", golden ones far behind them on
    /// "5" to "7", vases stand on its spine, "8" to "11", ducks nest in its skull, "12" to "14", and somebody looks out of its "mouth".
    /// </summary>
    static Toy Serpent()
    {
        var s = Box(5.3f, .34f, 1.1f, .04f).Move(0, .5f, -.1f).Paint(Slate)
            .Add(Box(5.4f, .07f, 1.2f, .02f).Move(0, .68f, -.1f).Paint(Vein),
            Box(.8f, .18f, .03f, .01f).Move(-.6f, .5f, .47f).Metal(Brass, .25f));
        for (int i = 0; i < 4; i++) s.Add(Box(.24f, 2.4f, .3f, .03f).Move(-2.2f + i * 1.47f, -.8f, 0).Paint(Slate));
        for (int i = 0; i < 20; i++)
        {
            float x = -2.5f + i * .21f;
            s.Add(Ball(.13f, 14).Size(1, .9f, .9f).Move(x, SpineAt(x), 0).Paint(i % 2 == 0 ? Bone : Old));
        }
        s.Add(Tube(.07f, .02f, 10, 1, P(-2.5f, SpineAt(-2.5f), 0), P(-2.72f, 2.2f, 0), P(-2.66f, 1.7f, 0), P(-2.46f, 1.5f, 0)).Paint(Bone));
        for (int i = 0; i < Ribs; i++) s.Add(RibPair(i));
        s.Add(Limb(P(-2.1f, 2.3f, -.95f), P(1.1f, 2.3f, -.95f), .03f, .03f, 8).Metal(Brass),
            Limb(P(-2.1f, 2.3f, -.95f), P(-2.1f, .6f, -.7f), .03f, .03f, 8).Metal(Brass),
                Limb(P(1.1f, 2.3f, -.95f), P(1.1f, .6f, -.7f), .03f, .03f, 8).Metal(Brass));
        // A dark cloth, before which its treasure shines.
        for (int i = 0; i < 17; i++) s.Add(Limb(P(-2.1f + i * .2f, 2.3f, -1.1f), P(-2.1f + i * .2f, .7f, -1.1f), .115f, .125f, 8)
            .Felt(i % 2 == 0 ? "#2d3763" : "#384477", .6f));
        for (int i = 0; i < 44; i++)
        {
            float x = i * .618f % 1 * 2 - 1, top = .46f * (1 - x * x);
            s.Add(Disc(.11f, .04f, .01f, 12).Turn(i * 40, 60 + i % 5 * 14, 0).Move(-.5f + 1.5f * x, .74f + top * (i % 4 / 3f),
                -.85f + .2f * (1 - i % 4 / 3f)).Gloss(i % 3 == 0 ? "#ffe07a" : "#ffc629", .3f));
        }
        for (int i = 0; i < 4; i++) s.Add(Lid(.13f, .05f, 16).Move(VaseAt(i), SpineAt(VaseAt(i)) + .12f, 0).Paint(Old));
        var toy = new Toy().Part("serpent", "", P(0, 0, 0), s).Part("skull", "serpent", P(2, 2.84f, .2f), Skull());
        toy.Part("jaw", "serpent", P(2, 1.55f, .2f), Jaw());
        for (int i = 0; i < 7; i++)
        {
            float x = RibAt(i) + Rib / 2;
            bool far = i % 2 == 1;
            toy.Part($"{(far ? 5 + i / 2 : 1 + i / 2)}", "serpent", far ? P(x * 1.08f, 2.28f, -.95f) : P(x, SpineAt(x) - .1f, .05f));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{8 + i}", "serpent", P(VaseAt(i), SpineAt(VaseAt(i)) + .145f, 0));
        for (int i = 0; i < 3; i++) toy.Part($"{12 + i}", "skull", P((i - 1) * .33f, .5f, .1f));
        return toy.Part("mouth", "jaw", P(0, -.1f, .08f));
    }

    static float VaseAt(int i) => -1.9f + i * .86f;

    /// <summary>A rib towards the player and its brother behind, like an arch.</summary>
    static Solid RibPair(int i)
    {
        float x = RibAt(i), top = SpineAt(x), low = 1.05f + .05f * Abs(i - 3);
        var s = new Solid();
        foreach (int z in new[] { -1, 1 })
            s.Add(Tube(.06f, .035f, 10, 1, P(x, top, z * .08f), P(x, top - .3f, z * .5f), P(x, top - .95f, z * .62f),
                P(x, low + .15f, z * .52f),
                P(x, low, z * .3f)).Paint(z > 0 ? Bone : Old));
        return s;
    }

    /// <summary>A skull with a friendly grin, 1.3 wide, around the middle of its face, with an open top.</summary>
    static Solid Skull()
    {
        var s = Egg(.64f, .5f, .5f, 32).Paint(Bone).Add(Ball(.2f, 20).Size(1, 1.1f, .4f).Move(.27f, .06f, .4f).Mirror().Paint("#6a5f6e"),
            Eyes(.26f, .11f).Move(0, .05f, .47f), Egg(.05f, .08f, .04f, 10).Move(.07f, -.2f, .47f).Mirror().Paint("#6a5f6e"),
            Box(1, .16f, .4f, .07f).Move(0, -.42f, .22f).Paint(Bone));
        for (int i = 0; i < 7; i++) s.Add(Box(.115f, .14f, .07f, .03f).Move((i - 3) * .14f, -.53f, .38f - .012f * (i - 3) * (i - 3))
            .Paint(Snow));
        for (int i = 0; i < 16; i++)
            s.Add(Limb(P(.56f * Sin(i * .8f), .42f + i % 3 * .04f, .34f * Cos(i * .8f)), P(.56f * Sin(i * .8f + 1.4f), .46f + i % 4 * .035f,
                .34f * Cos(i * .8f + 1.4f)), .04f, .03f, 6).Wood(i % 2 == 0 ? "#b08a55" : "#8f6f45"));
        return s;
    }

    /// <summary>The lower jaw, from its joint down: it lies on the plinth, with a grin of teeth.</summary>
    static Solid Jaw()
    {
        var s = Tube(.11f, .11f, 12, 1, P(-.56f, .86f, -.1f), P(-.58f, .1f, .1f), P(-.36f, -.2f, .4f), P(0, -.28f, .5f), P(.36f, -.2f, .4f),
            P(.58f, .1f, .1f),
            P(.56f, .86f, -.1f)).Paint(Old).Add(Lid(.45f, .08f, 24).Size(1, 1, .7f).Move(0, -.14f, .14f).Felt("#c98a92", .5f),
            Limb(P(0, -.2f, .1f), P(0, -.9f, .1f), .1f, .14f, 10).Metal(Brass));
        for (int i = 0; i < 5; i++) s.Add(Box(.1f, .13f, .07f, .03f).Move((i - 2) * .15f, -.14f + .018f * (i - 2) * (i - 2),
            .52f - .025f * (i - 2) * (i - 2)).Paint(Snow));
        return s;
    }

    /// <summary>White ribs that somebody has painted on a pig, around its middle.</summary>
    static Toy Fossil()
    {
        var s = Limb(P(-.24f, .2f, 0), P(.2f, .2f, 0), .03f, .03f, 8).Paint(Snow);
        for (int i = 0; i < 4; i++)
            s.Add(Tube(.024f, .018f, 8, 1, P(-.2f + i * .12f, .2f, .02f), P(-.2f + i * .12f, .12f, .22f), P(-.2f + i * .12f, 0, .275f),
                P(-.2f + i * .12f, -.14f, .24f)).Paint(Snow));
        return s;
    }

    // ---------------------------------------------------------------- 455: the star-clock

    /// <summary>
    /// An old star-clock with a face, 5 wide and 4.6 high. Two hoops with an eye each turn against each other around its nose, "9": on one are "1" to
    /// "4", on the other "5" to "8", in line when it squints, after a quarter. Plates stand on its foot, "10" to "14", ducks sit in its basin, "15" to "18".
    /// </summary>
    static Toy Clock()
    {
        const float radius = 1.02f, high = 2.72f;
        var s = Ringlet(1.42f, .09f, 60, 10).Move(0, high, -.16f).Paint("#7f9cb0")
            .Add(Ringlet(1.42f, .035f, 60, 8).Move(0, high, -.06f).Metal(Brass, .25f),
                Limb(P(0, high, -.3f), P(0, .6f, -.3f), .1f, .14f, 12).Metal(Brass, .3f),
            Limb(P(-1.4f, high, -.2f), P(1.4f, high, -.2f), .035f, .035f, 8).Metal(Brass),
                Disc(.2f, .16f, .02f, 26).Move(0, high, -.06f).Metal(Brass, .25f),
            Smile(.42f, .2f, .06f).Move(0, high - .46f, 0), Egg(.16f, .11f, .03f, 14).Move(.6f, high - .36f, -.02f).Mirror().Paint(Cheek));
        for (int i = 0; i < 24; i++) s.Add(Ball(.035f, 8).Move(1.42f * Sin(i * Tau / 24), high + 1.42f * Cos(i * Tau / 24),
            -.03f).Paint(i % 2 == 0 ? Snow : Gilt));
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.2f, .32f, .1f, 22).Move(x * 1.62f, high, -.14f).Metal(Brass, .2f),
                Egg(.11f, .2f, .05f, 18).Move(x * 1.64f, high, -.06f).Paint("#c99a4e"));
        // A foot with steps for plates, and a basin on an arm.
        s.Add(Box(2.2f, .6f, 1.1f, .03f).Move(-.3f, .3f, .1f).Paint(Slate),
            Box(1.5f, .4f, .7f, .03f).Move(-.3f, .76f, -.06f).Paint("#7f9cb0"),
            Box(2.24f, .05f, 1.14f, .015f).Move(-.3f, .6f, .1f).Metal(Brass),
            Box(1.54f, .05f, .74f, .015f).Move(-.3f, .96f, -.06f).Metal(Brass));
        s.Add(Lathe(30, .02f, (0, 0), (.3f, 0), (.7f, .3f), (.76f, .34f), (.68f, .34f), (.6f, .24f), (0, .24f)).Size(1, 1, .6f)
            .Move(1.32f, .26f,
            1.5f).Paint("#dfe9ea"),
            Lid(.63f, .04f, 26).Size(1, 1, .56f).Move(1.32f, .54f, 1.5f).Gloss("#6fb0cf", .2f),
                Limb(P(1.32f, .3f, 1.5f), P(1.32f, 0, 1.5f), .16f, .24f, 12).Metal(Brass));
        var toy = new Toy().Part("clock", "", P(0, 0, 0), s).Part("bell", "clock", P(0, high + 1.5f, -.1f), Bell());
        foreach (int side in new[] { -1, 1 })
        {
            string hoop = side < 0 ? "left-hoop" : "right-hoop";
            string paint = side < 0 ? "#f2b632" : "#2f9fa8";
            var ring = Ringlet(radius - side * .07f, .065f, 56, 8).Gloss(paint, .3f)
                .Add(Limb(P(side * .2f, 0, 0), P(side * radius, 0, 0), .045f, .045f, 6).Gloss(paint, .3f),
                Ringlet(.2f, .025f, 24, 6).Metal(Brass));
            toy.Part(hoop, "clock", P(0, high, side < 0 ? .1f : .42f), ring, Pupil(paint).Move(side * .5f, -.2f, .03f));
            for (int i = 0; i < 4; i++)
            {
                float a = (side < 0 ? 0 : PI) + i * Tau / 8 + Tau / 16;
                toy.Part($"{(side < 0 ? 1 : 5) + i}", hoop, P(radius * Cos(a), radius * Sin(a), .05f));
            }
        }
        toy.Part("9", "clock", P(0, high, .5f));
        for (int i = 0; i < 5; i++) toy.Part($"{10 + i}", "clock", i % 2 == 0 ? P(-1.16f + i * .42f, .63f, .44f)
            : P(-1.16f + i * .42f, .99f, .1f));
        for (int i = 0; i < 4; i++) toy.Part($"{15 + i}", "clock", P(1.32f + (i - 1.5f) * .32f, .55f, 1.5f + i % 2 * .12f));
        return toy;
    }

    /// <summary>One large eye, .5 high.</summary>
    static Solid Pupil(string rim) => Egg(.21f, .25f, .07f, 24).Paint(Snow).Add(Ringlet(.22f, .045f, 28, 6).Size(1, 1.18f, 1).Gloss(rim,
        .3f),
        Egg(.11f, .11f, .04f, 18).Move(0, .1f, .05f).Paint(Ink), Ball(.035f, 8).Move(.04f, .13f, .085f).Paint(Snow));

    static Solid Bell() => Lathe(26, .01f, (0, .02f), (.3f, 0), (.24f, .1f), (.18f, .3f), (.08f, .4f), (0, .41f)).Metal("#f0c75a", .15f)
        .Add(Ball(.06f, 10).Move(0, .44f, 0).Metal(Brass), Ball(.07f, 10).Move(0, -.02f, 0).Metal(Steel));

    /// <summary>A ladder for whoever polishes ears, .5 wide, placed by its top step.</summary>
    static Toy Ladder()
    {
        var s = Box(.56f, .06f, .4f, .015f).Move(0, -.03f, 0).Wood(Oak).Add(Limb(P(.24f, -.04f, .1f), P(.34f, -2.4f, .3f), .035f, .04f,
            8).Mirror().Wood(Plank),
            Limb(P(.22f, -.04f, -.14f), P(.3f, -2.4f, -.5f), .03f, .035f, 8).Mirror().Wood(Plank));
        for (int i = 1; i < 6; i++) s.Add(Box(.5f + i * .03f, .05f, .1f, .01f).Move(0, -i * .34f, .1f + i * .03f).Wood(Oak));
        return s;
    }

    static Toy Sponge() => Box(.4f, .2f, .22f, .06f).Felt("#f0d070", .8f).Add(Ball(.1f, 12).Move(.16f, .1f, .06f).Paint(Snow),
        Ball(.08f, 12).Move(.04f, .14f, .08f).Paint(Snow),
        Ball(.06f, 10).Move(-.1f, .12f, .1f).Paint(Snow));

    /// <summary>A portrait on an easel, with its face to the wall, 1.2 wide and 2.4 high. The hat of whoever is painted sticks out above the frame.</summary>
    static Toy Portrait()
    {
        var s = Box(1.1f, 1.3f, .08f, .02f).Move(0, 1.25f, 0).Metal(Gilt, .3f).Add(Box(.94f, 1.14f, .03f, .005f).Move(0, 1.25f,
            .05f).Felt("#cdbb96", .7f),
            Box(.08f, 1.14f, .05f, .01f).Move(0, 1.25f, .07f).Wood(Oak), Box(.94f, .08f, .05f, .01f).Move(0, 1.25f, .07f).Wood(Oak),
            Tube(.012f, .012f, 5, 1, P(-.44f, 1.62f, .09f), P(0, 1.78f, .09f), P(.44f, 1.62f, .09f)).Metal(Steel),
                Box(.24f, .12f, .02f, .005f).Turn(0, 0, 6).Move(.26f, .92f, .075f).Paint(Cream),
            Box(1.2f, .07f, .2f, .015f).Move(0, .58f, .04f).Wood(Oak), Limb(P(.36f, 1.9f, -.08f), P(.56f, 0, .06f), .04f, .045f,
                8).Mirror().Wood(Oak),
            Limb(P(0, 1.9f, -.1f), P(0, 0, -.6f), .04f, .045f, 8).Wood(Oak));
        return s.Add(Stands.TopHat().Size(.9f).Move(0, 1.88f, 0));
    }

    // ---------------------------------------------------------------- 456: the auction

    /// <summary>
    /// A fat gull with a hammer behind a barrel, on a high desk, 4.6 high. Before the desk hangs a yoke, the "lot", with three bunches on trays, "1" to
    /// "3", behind a net, "net1" and "net2", that opens with every knock. The last lot comes under a golden cloth.
    /// </summary>
    static Toy Auction(bool gold)
    {
        const string white = "#f3f1ea", wing = "#9fabb8";
        const float desk = 2.78f, size = .74f;
        var body = Egg(.82f, .78f, .6f, 34).Move(0, .64f, 0).Felt(white, .5f)
            .Add(Tube(.2f, .1f, 12, .7f, P(-.7f, 1, .1f), P(-.98f, .6f, .2f), P(-.7f, .2f, .4f)).Felt(wing, .5f),
            Barrel().Move(.82f, 0, .3f));
        var head = Egg(.46f, .42f, .42f, 32).Felt(white, .5f)
            .Add(Lathe(18, .01f, (0, 0), (.17f, 0), (.12f, .26f), (0, .44f)).Turn(0, 100).Move(0, -.08f, .36f).Gloss("#e9a13c", .3f),
            Eyes(.17f, .11f).Move(0, .1f, .37f), Ringlet(.15f, .02f, 24, 6).Move(.17f, .1f, .44f).Mirror().Metal(Brass),
            Limb(P(-.03f, .1f, .46f), P(.03f, .1f, .46f), .016f, .016f, 6).Metal(Brass),
            Cut([new(0, .02f), new(.2f, .1f), new(.2f, -.1f), new(0, -.02f)], .06f, .015f, .02f).Mirror().Move(0, -.42f, .42f)
            .Felt(Museum.Wool,
                .5f),
            Tube(.05f, .015f, 8, 1, P(0, .4f, 0), P(.06f, .56f, -.04f), P(.18f, .62f, -.06f)).Felt(wing, .5f));
        var hammer = Tube(.2f, .1f, 12, .7f, P(0, 0, 0), P(.36f, .12f, .16f), P(.44f, .5f, .26f)).Felt(wing, .5f)
            .Add(Limb(P(.44f, .4f, .28f), P(.44f, .98f, .28f), .045f, .045f, 8).Wood(Oak),
                Box(.62f, .27f, .27f, .05f).Move(.44f, 1.06f, .28f).Wood("#a5784a"),
            Box(.66f, .1f, .29f, .03f).Move(.44f, 1.06f, .28f).Metal(Brass));
        var stand = Limb(P(-.9f, -1, -.5f), P(-.9f, desk, -.5f), .09f, .09f, 10).Mirror().Wood(Oak)
            .Add(Box(2.3f, .12f, 1, .03f).Move(0, desk - .06f, 0).Wood(Plank),
            Box(2.4f, .24f, .06f, .02f).Move(0, desk - .1f, .5f).Paint(Slate));
        var toy = new Toy().Part("auction", "", P(0, 0, 0), stand, body.Size(size).Move(0, desk, 0))
            .Part("gull-head", "auction", P(0, desk + 1.58f * size, .1f), head.Size(size)).Part("hammer", "auction",
                P(.66f * size, desk + size, .1f), hammer.Size(size));
        if (gold) toy.On("auction", Bid().Move(-.72f, desk + .5f, .3f));
        return AddLot(toy, gold);
    }

    /// <summary>A paddle with a number, for somebody who bids against everybody.</summary>
    static Solid Bid() => Limb(P(0, 0, 0), P(-.14f, .6f, 0), .035f, .035f, 8).Wood(Oak)
        .Add(Disc(.25f, .06f, .01f, 28).Move(-.18f, .8f, 0).Paint(Cream), Box(.05f, .26f, .03f, .01f).Move(-.18f, .8f, .04f).Paint(Ink),
        Box(.05f, .1f, .03f, .01f).Turn(0, 0, -45).Move(-.215f, .895f, .04f).Paint(Ink));

    static Solid Barrel() => Lathe(26, .02f, (0, 0), (.3f, 0), (.36f, .26f), (.3f, .52f), (0, .52f)).Wood("#a5784a")
        .Add(Band(.335f, .365f, .12f, .17f).Metal(Steel), Band(.335f, .365f, .35f, .4f).Metal(Steel));

    static Toy AddLot(Toy toy, bool gold)
    {
        string wood = gold ? Gilt : "#a5784a";
        toy.Part("lot", "auction", P(0, 2.44f, .9f), Limb(P(-1.95f, 0, 0), P(1.95f, 0, 0), .045f, .045f, 8).Wood(Oak));
        for (int i = 0; i < 3; i++)
            toy.Part($"{i + 1}", "lot", P((i - 1) * 1.3f, -1.02f, 0), Box(1.2f, .06f, .7f, .02f).Move(0, -.03f, 0).Wood(wood),
                Box(1.2f, .05f, .3f, .02f).Move(0, .47f, -.2f).Wood(wood), Limb(P(.57f, 0, -.2f), P(.5f, 1.02f, -.1f), .018f, .018f,
                    6).Mirror().Felt(Linen, .5f));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "net1" : "net2", "lot", P(x * 1.95f, 0, .46f), gold ? Cloth(-x) : Net(-x));
        return toy;
    }

    /// <summary>Half a net, from its outer end to the middle, 1.9 wide and 1.1 high.</summary>
    static Solid Net(int side)
    {
        var s = new Solid();
        for (int i = -3; i < 6; i++)
            foreach (int up in new[] { 0, 1 })
            {
                float from = Max(0, -i * .32f), to = Min(1.1f, 1.92f - i * .32f);
                s.Add(Limb(P(side * (i * .32f + from), up == 0 ? -from : from - 1.1f, 0), P(side * (i * .32f + to), up == 0 ? -to
                    : to - 1.1f, 0),
                    .014f, .014f, 5).Felt(Linen, .5f));
            }
        return s.Add(Limb(P(0, -1.1f, 0), P(side * 1.92f, -1.1f, 0), .022f, .022f, 6).Felt(Linen, .5f));
    }

    /// <summary>Half a golden cloth in folds.</summary>
    static Solid Cloth(int side)
    {
        var s = new Solid();
        for (int i = 0; i < 13; i++)
            s.Add(Limb(P(side * i * .155f, 0, 0), P(side * i * .157f, -1.08f + .04f * (i % 2), .05f), .1f, .11f,
                8).Metal(i % 2 == 0 ? "#f6c945" : "#e0a832", .3f));
        return s;
    }
}
