using static System.MathF;

namespace Models;

/// <summary>Levels 233 and 234: what goes round the moon, and who queues to see it.</summary>
public sealed class MoonAndTelescopes : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("mild-moon", Kind.Hanging, MildMoon) { Finest = .56f, Look = Look.Snow },
        new("tail-sign", Kind.Thing, () => Placards.Held(1.15f, (Aside().Put(Placards.Cross(), -.1f, -.24f, .8f), 1.7f),
            (AtYou().Put(Placards.Tick(), .4f, -.3f, .75f), 1.2f))) { Finest = .56f, Look = Look.Snow },
        new("tail-comet", Kind.Hanging, TailComet) { Finest = .56f, Look = Look.Snow },
        new("star-scopes", Kind.Thing, StarScopes) { Finest = .56f, Look = Look.Snow },
        new("ticket-box", Kind.Thing, TicketBox) { Finest = .56f, Look = Look.Snow },
        new("soot-ring", Kind.Hanging,
            static () => Ringlet(.1f, .035f, 22, 8).Size(1, 1.1f, .5f).Felt("#2b2732")
            .Add(Egg(.05f, .03f, .01f, 10).Move(.09f, -.12f, 0).Felt("#2b2732"))),
        new("night-fuses", Kind.Thing, Fuses) { Finest = .56f, Look = Look.Snow },
    ];

    internal const string Moonlight = "#ffe9a6", Crater = "#efcf83";

    // ---------------------------------------------------------------- 233: the moon and her comets

    /// <summary>The moon is her own manager now: she has a cap with a star, and a purse. She is placed by her middle.</summary>
    static Toy MildMoon()
    {
        const float r = .98f;
        var moon = Ball(r, 60).Felt(Moonlight);
        foreach (var (a, b, size) in (ReadOnlySpan<(float, float, float)>)[(-52, 34, .16f), (-66, -8, .1f), (50, -38, .15f),
            (64, 20, .11f), (-34, -50, .12f), (20, 52, .09f), (8, -62, .1f)])
            moon.Add(Detail.Far(.6f, () => Egg(size, size, .035f, 20)).Move(0, 0, r - .012f).Turn(a, -b).Felt(Crater));
        foreach (int x in new[] { -1, 1 })
            moon.Add(Egg(.2f, .235f, .09f, 26).Move(x * .29f, .16f, .85f).Paint(Snow),
                Egg(.1f, .125f, .045f, 16).Move(x * .29f, .11f, .925f).Paint("#3c4c7d"),
                Ball(.032f, 8).Move(x * .29f + .035f, .17f, .965f).Paint(Snow),
                Egg(.215f, .25f, .13f, 26).Keep(static p => p.Y > .03f).Move(x * .29f, .165f, .85f).Felt("#ead6a4"),
                Egg(.15f, .1f, .05f, 18).Move(x * .54f, -.17f, .76f).Paint("#eab196"),
                Tube(.02f, .014f, 8, 1, P(x * .43f, .19f, .93f), P(x * .51f, .23f, .92f), P(x * .56f, .3f, .88f)).Paint(Ink));
        moon.Add(Egg(.12f, .095f, .13f, 20).Move(0, -.05f, .97f).Felt("#f0d9a3"),
            Tube(.026f, .026f, 8, 1, [.. Enumerable.Range(0, 9)
            .Select(static i => P((i - 4) * .066f, -.36f + .0055f * (i - 4) * (i - 4),
            .93f - .005f * (i - 4) * (i - 4)))]).Paint("#a55b52"),
            // a cap, because somebody has to be the director
            Lathe(30, .03f, (0, .78f), (.46f, .78f), (.5f, .98f), (.42f, 1.08f), (0, 1.12f)).Turn(0, 0, -9).Felt("#4a5c92"),
                Band(.455f, .49f, .8f, .9f).Turn(0, 0, -9).Felt(Cream),
                Egg(.38f, .035f, .24f, 22).Turn(0, 14, -9).Move(.13f, .76f, .42f).Gloss("#2f3d6b", .3f),
                Star(.1f, .04f).Move(.16f, .97f, .5f).Metal(Brass));
        var toy = new Toy().Part("moon", "", P(0, 0, 0), moon);
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "hand1" : "hand2", "moon", P(x * 1, -.42f, .34f),
            Egg(.17f, .15f, .12f, 18).Felt(Cream), Limb(P(x * -.05f, .1f, .03f), P(x * -.12f, .2f, .05f), .05f, .045f, 10).Felt(Cream),
            Band(.09f, .13f, -.16f, -.08f).Felt("#4a5c92"));
        return toy.On("hand2", Egg(.17f, .13f, .08f, 18).Move(.04f, -.4f, 0).Felt("#8a5f74"),
            Limb(P(-.05f, -.28f, 0), P(.12f, -.28f, 0), .022f, .022f, 8).Metal(Brass), Tube(.012f, .012f, 6, 1, P(-.05f, -.28f, 0),
            P(0, -.06f, .06f), P(.12f, -.28f, 0)).Metal(Brass));
    }

    static readonly string[] balloons = ["#e0402c", "#f6a52e", "#1f9e9a"];

    static Solid Balloon(int i, float x, float y, float size) => Egg(size * .8f, size, .05f, 22).Move(x, y, .04f).Paint(balloons[i]);

    /// <summary>On a board: a comet from the side, with his tail behind him.</summary>
    static Solid Aside()
    {
        var s = Comet(.2f).Move(.5f, .12f, 0).Add(Placards.Line(.02f, Ink, (.4f, .12f), (-.62f, .12f)));
        for (int i = 0; i < 3; i++) s.Add(Balloon(i, .1f - i * .3f, .12f, .17f));
        return s;
    }

    /// <summary>The same when his tail comes towards whoever looks: what is at its end is nearest, and covers the others.</summary>
    static Solid AtYou()
    {
        var s = Comet(.15f).Move(.34f, .34f, 0);
        for (int i = 0; i < 3; i++) s.Add(Balloon(i, .2f - i * .15f, .19f - i * .13f, .15f + i * .085f).Move(0, 0, .02f + i * .04f));
        return s;
    }

    static Solid Comet(float size)
    {
        var s = Disc(size, .06f, .01f, 28).Add(Cut(Outline.Star(9, size * 1.45f, size * .9f), .03f, .006f)).Paint("#2f86d0");
        return s.Add(Disc(size * .3f, .09f, .004f, 14).Move(size * .4f, size * .15f, 0).Mirror().Paint(Snow),
            Disc(size * .15f, .11f, .004f, 10).Move(size * .4f, size * .15f, 0).Mirror().Paint(Ink));
    }

    /// <summary>
    /// A comet with a round nose, and a string with "1" to "3" behind him, that a clip turns about the middle of the moon, by which he is placed. "small" holds on to the
    /// end of it.
    /// </summary>
    static Toy TailComet()
    {
        var toy = new Toy().Part("orbit", "", P(0, 0, 0)).Part("comet", "orbit", P(1.24f, 0, 0));
        Head(toy, "head", "comet", P(0, 0, 0), 1);
        string[] colours = ["#a6d5ee", "#7fb4dc", "#dceefa"];
        for (int i = 0; i < 3; i++)
            toy.On("comet", Tube(.055f, .012f, 8, 1, [.. Enumerable.Range(0, 12)
                .Select(k => P(.2f + k * .16f, (i - 1) * .13f * (1 - k * .05f) + .05f * Sin(k * .9f + i * 2), (i - 1)
                * .06f))]).Felt(colours[i]));
        toy.On("comet", Limb(P(.2f, 0, 0), P(1.98f, 0, 0), .016f, .016f, 6).Felt(Cream));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "comet", P(.66f + i * .56f, 0, 0),
            Detail.Far(.5f, static () => Ball(.05f, 12)).Metal(Brass));
        return Head(toy, "small", "comet", P(2.16f, 0, 0), .62f);

        static Toy Head(Toy toy, string name, string on, Vector3 at, float size)
        {
            const string ice = "#8fc3e6";
            var head = Ball(.3f, 28).Felt(ice).Add(Ball(.1f, 18).Move(0, -.01f, .31f).Gloss("#dd8f78", .3f),
                Egg(.06f, .04f, .02f, 12).Move(.18f, -.09f, .215f).Mirror().Paint(Cheek), Smile(.07f, .045f, .014f).Move(0, -.11f, .285f),
                Eyes(.11f, .075f).Move(0, .11f, .245f), Ringlet(.085f, .016f, 20, 6).Move(.11f, .11f, .27f).Mirror().Metal(Brass),
                Ringlet(.3f, .022f, 26, 6).Turn(0, 90).Move(0, .11f, 0).Felt("#5f4a3e"));
            for (int i = 0; i < 5; i++) head.Add(Tube(.06f, .012f, 8, 1, P((i - 2) * .1f, .22f, -.08f), P((i - 2) * .16f, .38f, -.14f),
                P((i - 2) * .15f + .07f, .47f, -.2f)).Felt("#dceefa"));
            return toy.Part(name, on, at, head.Size(size));
        }
    }

    // ---------------------------------------------------------------- 234: telescopes

    /// <summary>
    /// Three telescopes side by side, and somebody for each: a hare, a lynx and a badger. Whoever looks lifts two places at the other end,
    /// "1" and "2", "3" and "4", "5" and "6"; else these lie behind a wall of snow. Four threads with "7" to "10" hang above them, and two
    /// can queue at "queue". All of it stands on the ground.
    /// </summary>
    static Toy StarScopes()
    {
        // a rope with threads, from edge to edge
        var frame = Tube(.016f, .016f, 6, 1, [.. Enumerable.Range(0, 17)
            .Select(static i => P((i - 8) * .33f, 4.3f + .006f * (i - 8) * (i - 8), -.62f))]).Felt(Cream)
            .Add(Limb(P(-2.64f, 4.72f, -.62f), P(-2.7f, 0, -.62f), .05f, .07f, 10).Mirror().Wood(Oak));
        var toy = new Toy().Part("frame", "", P(0, 0, 0), frame);
        for (int i = 0; i < 3; i++)
        {
            // where the tube tips: nearer to the eye than to the sky
            var at = P(Apart * (i - 1) - .3f * Small, 1.3f * Small, .24f);
            toy.On("frame", Limb(at, at with { Y = 0 }, .06f, .08f, 10).Wood(Oak), Lid(.3f, .08f, 24).Move(at.X, .06f, at.Z).Wood(Plank));
            for (int k = 0; k < 4; k++) toy.On("frame", Box(.44f, .55f, .3f, .07f)
                .Move(Apart * (i - 1) + .2f + k % 2 * .44f, .27f + k / 2 * .55f, .66f)
                .Felt(k % 3 == 0 ? "#dfe8f6" : "#cdd9ee"));
            toy.On("frame", Egg(.5f, .1f, .2f, 22).Move(Apart * (i - 1) + .42f, 1.11f, .66f).Felt(Snow));
            toy.Part($"tube{i + 1}", "frame", at, Lathe(22, .01f, (0, -.38f), (.06f, -.38f), (.06f, -.2f), (.09f, -.18f), (.09f, .26f),
                (.12f, .28f), (.12f, .6f),
                (.165f, .66f), (.165f, .96f), (0, .96f)).Metal(Brass).Add(Band(.09f, .11f, -.2f, -.14f).Paint("#7a4f60"),
                Band(.12f, .14f, .26f, .33f).Paint("#7a4f60"),
                Band(.14f, .185f, .9f, .98f).Paint("#f0dcae")).Turn(0, 0, -90).Size(Small), Ball(.14f, 16).Metal(Brass))
                .Part($"tray{i + 1}", $"tube{i + 1}", P(.8f * Small, .12f, 0), Box(.74f, .045f, .22f, .015f).Move(0, .1f, 0).Wood(Plank),
                Limb(P(0, .1f, 0), P(0, -.08f, 0), .035f, .035f, 8).Metal(Brass));
            for (int k = 0; k < 2; k++) toy.Part($"{i * 2 + k + 1}", $"tray{i + 1}", P((k - .5f) * .34f, .125f, 0));
        }
        for (int i = 0; i < 4; i++)
        {
            var at = ((ReadOnlySpan<Vector3>)[P(-2.1f, 3.5f, -.62f), P(-.72f, 3.86f, -.62f), P(.72f, 3.7f, -.62f), P(2.1f, 3.4f, -.62f)])[i];
            toy.On("frame", Limb(at, at with { Y = 4.32f }, .01f, .01f, 6).Felt(Cream)).Part($"{i + 7}", "frame", at);
        }
        toy.Part("queue", "frame", P(0, 0, 1.1f));
        Animal(toy, "hare", P(-Apart - .92f * Small, 1.5f * Small, 0), 1, "#c9a98a", "#f3e5cf");
        Animal(toy, "lynx", P(-.92f * Small, 1.5f * Small, 0), 1, "#d2a36e", "#f5e4c8");
        return Animal(toy, "badger", P(Apart - .92f * Small, 1.5f * Small, 0), 1, "#6c7088", "#f0ebe2");
    }

    /// <summary>From one telescope to the next, and how much smaller they are than they were drawn.</summary>
    const float Apart = 1.7f, Small = .84f;

    /// <summary>Somebody with one eye shut, who looks to a side. His head is a part of its own.</summary>
    static Toy Animal(Toy toy, string name, Vector3 at, int side, string fur, string pale)
    {
        const float wide = .32f;
        float tall = at.Y - .2f;
        var body = Egg(wide, tall * .56f, wide * .84f, 28).Move(at.X, tall * .5f, at.Z - .1f).Felt(fur)
            .Add(Egg(wide * .72f, tall * .42f, wide * .4f, 22).Move(at.X, tall * .46f, at.Z - .1f + wide * .56f).Felt(pale),
            Egg(.15f, .08f, .2f, 16).Move(at.X + .16f, .06f, at.Z + .14f).Felt(pale),
            Egg(.15f, .08f, .2f, 16).Move(at.X - .16f, .06f, at.Z + .14f).Felt(pale),
            Limb(P(at.X + side * wide * .8f, at.Y - .42f, at.Z + .08f), P(at.X + side * .56f, at.Y - .14f, at.Z + .2f), .075f, .06f, 10)
            .Felt(fur), Ball(.08f, 12).Move(at.X + side * .58f, at.Y - .12f, at.Z + .22f).Felt(pale),
            Ringlet(.2f, .065f, 24, 8).Turn(0, 90).Move(at.X, at.Y - .25f, at.Z - .03f).Felt(name == "badger" ? "#8a5f74" : name == "hare"
            ? "#5b7aa8" : "#5f8a78"));
        var head = Egg(.29f, .26f, .25f, 28).Felt(name == "badger" ? pale : fur)
            .Add(Egg(.14f, .1f, .11f, 18).Move(side * .03f, -.08f, .2f).Felt(pale),
            Egg(.045f, .034f, .03f, 12).Move(side * .035f, -.045f, .305f).Gloss(Ink, .3f),
            Smile(.05f, .032f, .011f).Move(side * .03f, -.115f, .3f),
            // one eye is shut, and the other one is for the glass
            Tube(.014f, .014f, 6, 1, P(-side * .17f, .055f, .205f), P(-side * .12f, .03f, .232f),
                P(-side * .07f, .055f, .238f)).Paint(Ink), Egg(.062f, .078f, .035f, 16).Move(side * .12f, .055f,
                .215f).Paint(Snow), Egg(.034f, .046f, .02f, 12).Move(side * .138f, .05f, .243f).Paint(Ink),
            Egg(.05f, .033f, .02f, 12).Move(-side * .18f, -.04f, .18f).Paint(Cheek));
        foreach (int x in new[] { -1, 1 })
            head.Add(name switch
            {
                "hare" => Egg(.075f, .3f, .05f, 18).Turn(0, 0, -x * 12).Move(x * .13f, .48f, -.04f).Felt(fur)
                    .Add(Egg(.04f, .22f, .03f, 14).Turn(0, 0, -x * 12).Move(x * .13f, .47f, 0).Felt("#e9b9a8")),
                "badger" => Ball(.075f, 14).Move(x * .21f, .2f, -.03f).Felt(fur)
                    .Add(Egg(.055f, .2f, .05f, 18).Turn(0, 0, x * 16).Move(x * .125f, .1f, .175f).Felt(fur)),
                _ => Lathe(16, .01f, (0, 0), (.11f, 0), (.02f, .23f), (0, .24f)).Size(1, 1, .5f).Turn(0, 0, -x * 18)
                    .Move(x * .17f, .16f, -.02f).Felt(fur)
                    .Add(Limb(P(x * .235f, .36f, -.02f), P(x * .28f, .49f, -.02f), .018f, .008f, 6).Felt(Ink),
                    Egg(.12f, .085f, .06f, 14).Turn(0, 0, x * 30).Move(x * .26f, -.12f, .06f).Felt(pale)),
            });
        if (name == "lynx")
            for (int i = 0; i < 5; i++) body.Add(Egg(.03f, .022f, .02f, 10)
                .Move(at.X + (i - 2) * .1f, at.Y - .36f - i % 2 * .08f, at.Z + .16f).Felt("#a57647"));
        return toy.Part(name + "-body", "frame", P(0, 0, 0), body).Part(name, "frame", at, head);
    }

    /// <summary>A box that sells tickets by itself, and is good to sit on. It stands on the ground.</summary>
    static Toy TicketBox()
    {
        var box = Box(1.06f, .74f, .62f, .05f).Move(0, .4f, 0).Paint("#4a5c92")
            .Add(Box(1.16f, .08f, .72f, .03f).Move(0, .8f, 0).Wood(Plank), Box(1.12f, .07f, .68f, .02f).Move(0, .035f, 0).Wood(Oak),
            Box(.36f, .06f, .03f, .01f).Move(-.2f, .32f, .315f).Paint(Ink),
            Cut([new(-.14f, 0), new(.14f, 0), new(.14f, -.2f), new(.07f, -.17f), new(0, -.2f),
            new(-.07f, -.17f), new(-.14f, -.2f)], .012f, .003f).Turn(0, -14).Move(-.2f, .32f, .335f).Paint(Cream), Star(.05f, .016f).Turn(0, -14).Move(-.2f, .235f, .37f).Paint("#e2b65c"));
        for (int i = 0; i < 3; i++) box.Add(Star(.085f, .03f).Move(.16f + i * .15f, .58f - i % 2 * .12f, .32f).Glow(Lamp));
        return box.Add(Limb(P(.46f, .2f, .3f), P(.46f, .2f, .38f), .03f, .03f, 8).Metal(Brass),
            Ball(.045f, 12).Move(.46f, .2f, .4f).Gloss("#7a4f60", .3f));
    }

    /// <summary>An open box with fuses, on a pole, and a cable that leads on. It stands on the ground.</summary>
    static Toy Fuses()
    {
        var box = Limb(P(0, 0, 0), P(0, .9f, 0), .05f, .045f, 10).Wood(Oak)
            .Add(Box(.62f, .72f, .2f, .03f).Move(0, 1.12f, 0).Metal("#76829c"),
            Box(.52f, .62f, .03f, .01f).Move(0, 1.12f, .1f).Paint("#232c4c"),
            Box(.62f, .72f, .04f, .02f).Turn(-64).Move(-.45f, 1.12f, .38f).Metal("#8894ae"),
            Cut([new(.02f, .15f), new(-.07f, -.02f), new(0, -.01f), new(-.03f, -.15f), new(.08f, .04f), new(.01f, .03f)], .02f, .004f)
            .Turn(-64).Move(-.43f, 1.14f, .4f).Paint("#e9c25e"));
        for (int i = 0; i < 3; i++)
            box.Add(Lathe(14, .005f, (0, -.15f), (.05f, -.15f), (.05f, .15f), (0, .15f)).Move((i - 1) * .15f, 1.1f, .15f).Paint(Cream),
                Band(.045f, .06f, -.16f, -.1f).Move((i - 1) * .15f, 1.1f, .15f).Metal(Brass),
                Band(.045f, .06f, .1f, .16f).Move((i - 1) * .15f, 1.1f, .15f).Metal(Brass),
                Ball(.025f, 10).Move((i - 1) * .15f, 1.34f, .13f).Glow(i == 1 ? "#ff9a6a" : "#9be0a8"));
        return box.Add(Tube(.045f, .045f, 10, .5f, P(.06f, .78f, .06f), P(.12f, .2f, .12f), P(.4f, .05f, .2f), P(1, .05f, .1f),
            P(1.7f, .05f, .22f), P(2.6f, .05f, .1f)).Gloss("#2a3354", .4f));
    }
}
