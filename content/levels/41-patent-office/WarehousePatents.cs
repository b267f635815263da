using static System.MathF;

namespace Models;

/// <summary>Levels 403 to 405: a herald who points the wrong way, a tailor with a tape, and a rabbit who plays hide-and-seek.</summary>
public sealed class WarehousePatents : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("brass-herald", Kind.Thing, static () => Herald(true)) { Finest = .55f },
        new("mended-herald", Kind.Thing, static () => Herald(false)) { Finest = .55f },
        new("herald-tray", Kind.Hanging, Tray) { Finest = .6f },
        new("tape-tailor", Kind.Thing, Tailor) { Finest = .55f },
        new("fitting-room", Kind.Thing, FittingRoom) { Finest = .5f },
        new("seek-rabbit", Kind.Thing, Rabbit) { Finest = .55f },
        new("short-basket", Kind.Hanging, Basket) { Finest = .5f },
    ];

    const string Enamel = PatentOffice.Enamel, Deep = PatentOffice.Deep, Linen = PatentOffice.Linen, Slate = PatentOffice.Slate,
        Lilac = PatentOffice.Lilac;

    // ---------------------------------------------------------------- 403: the herald

    /// <summary>
    /// A brass herald with a plumed helmet, 1.5 wide and 3.4 high. His "arm" points to the right, 3 long, with a glove as large as a chair;
    /// turned by half, it points to the left, and his "head" turns with it. Two wires cross on his chest, and the red tag hangs on his
    /// shoulder, until somebody has mended him.
    /// </summary>
    static Toy Herald(bool fails)
    {
        var s = Lathe(36, .04f, (0, 0), (.62f, 0), (.62f, .16f), (.3f, .3f), (.28f, .7f), (.62f, 1.02f), (.72f, 1.7f),
            (.5f, 2.16f), (.2f, 2.24f),
            (0, 2.26f)).Size(1, 1, .8f).Metal(Brass, .3f)
            .Add(Limb(P(.62f, 1.9f, 0), P(1, 1.4f, .1f), .13f, .11f, 14).Add(Limb(P(1, 1.4f, .1f), P(.6f, 1.1f, .4f), .11f, .09f, 14))
                .Metal(Brass, .3f), Ball(.17f, 16).Move(.56f, 1.08f, .46f).Paint(Snow));
        // what somebody has done behind a little door on his chest
        s.Add(Box(.62f, .56f, .06f, .03f).Move(0, 1.5f, .55f).Paint(Slate));
        s.Add(fails
            ? Tube(.035f, .035f, 8, 1, P(-.22f, 1.7f, .6f), P(-.1f, 1.6f, .63f), P(.1f, 1.4f, .63f), P(.22f, 1.3f, .6f)).Gloss(Coral, .4f)
                .Add(Tube(.035f, .035f, 8, 1, P(.22f, 1.7f, .6f), P(.1f, 1.6f, .67f), P(-.1f, 1.4f, .67f), P(-.22f, 1.3f, .6f))
                .Gloss(Sky, .4f))
            : Limb(P(-.14f, 1.72f, .62f), P(-.14f, 1.28f, .62f), .035f, .035f, 8).Gloss(Coral, .4f)
                .Add(Limb(P(.14f, 1.72f, .62f), P(.14f, 1.28f, .62f), .035f, .035f, 8).Gloss(Sky, .4f)));
        var head = Ball(.46f, 30).Size(1, 1.05f, .9f).Move(0, .44f, 0).Metal("#e9c27a", .3f)
            .Add(Eyes(.18f, .15f).Move(0, .5f, .36f), Egg(.09f, .08f, .12f, 12).Move(0, .36f, .44f).Metal(Brass),
            Smile(.19f, .08f, .028f).Move(0, .2f, .385f),
            Lathe(30, .02f, (.44f, 0), (.52f, 0), (.5f, .1f), (.36f, .34f), (0, .46f), (0, .4f)).Move(0, .62f, 0).Metal(Steel));
        for (int i = 0; i < 5; i++) head.Add(Egg(.07f, .3f - .03f * i, .06f, 12).Turn(0, 0, 20 + i * 24)
            .Move(-.06f - i * .1f, 1.32f - i * .05f * i,
            0).Felt(i % 2 == 0 ? Lilac : Linen, .6f));
        return new Toy().Part("herald", "", P(0, 0, 0), s).Part("head", "herald", P(0, 2.24f, 0), head)
            .Part("arm", "herald", P(0, 1.98f, .72f), Limb(P(0, 0, 0), P(1.3f, 0, 0), .14f, .12f, 14).Metal(Brass, .3f), Glove())
            .Part("tag", "herald", P(0, 1.9f, .92f), fails ? PatentOffice.RedTag() : Ball(.03f, 6).Metal(Brass));
    }

    /// <summary>A glove that points to the right, from 1.2 to 3 and .9 high: one long finger, a thumb, and the others are bent.</summary>
    static Solid Glove()
    {
        var s = Egg(.44f, .42f, .26f, 26).Move(1.76f, 0, 0).Add(Limb(P(1.9f, .22f, 0), P(2.86f, .2f, 0), .17f, .14f, 18),
            Limb(P(1.62f, .26f, 0), P(1.78f, .68f, 0), .14f, .12f, 14));
        for (int i = 0; i < 3; i++) s.Add(Egg(.2f, .125f, .27f, 16).Move(2.12f - i * .05f, -.02f - i * .19f, 0));
        return s.Paint(Coral).Add(Egg(.15f, .36f, .3f, 22).Move(1.3f, 0, 0).Paint(Snow));
    }

    /// <summary>Two boards on wheels, 1.3 wide and .64 above each other, for a bunch at "1". It is placed by its lower board.</summary>
    static Toy Tray() => new Toy().Part("tray", "", P(0, 0, 0), Box(1.36f, .07f, .5f, .02f).Move(0, -.035f, 0).Wood(Plank),
        Box(1.36f, .05f, .4f, .02f).Move(0, .435f, -.1f).Wood(Plank),
        Limb(P(.64f, 0, -.22f), P(.64f, .44f, -.22f), .03f, .03f, 8).Mirror().Metal(Brass),
        Box(1.3f, .12f, .06f, .02f).Move(0, -.12f, .2f).Paint(Enamel),
        Disc(.12f, .08f, .015f, 18).Move(.46f, -.2f, .18f).Mirror().Gloss(Slate, .4f)).Part("1", "tray", P(0, 0, 0));

    // ---------------------------------------------------------------- 404: the tailor

    /// <summary>
    /// A tailor's dummy with a pincushion for a hat, 1.5 wide and 3.4 high. In its hands it has a "tape", 1.9 long, which winds round
    /// whoever is there; butterflies fly at "1" to "4" around it, and leave a "trail1" to "trail4" while they are free.
    /// </summary>
    static Toy Tailor()
    {
        var s = Lathe(34, .03f, (0, 0), (.5f, 0), (.46f, .08f), (.07f, .16f), (.06f, .56f), (.42f, .62f), (.5f, .95f), (.36f, 1.3f),
            (.56f, 1.72f), (.4f, 1.94f), (.14f, 2f), (.13f, 2.1f), (0, 2.1f)).Size(1, 1, .74f).Felt(Linen, .6f)
            .Add(Limb(P(0, .7f, .38f), P(0, 1.86f, .36f), .012f, .012f, 6).Paint(Slate),
            Egg(.52f, .46f, .42f, 32).Move(0, 2.42f, 0).Felt("#eed9bd", .6f), Eyes(.2f, .12f).Move(0, 2.58f, .36f),
            Tube(.035f, .035f, 8, 1, P(.08f, 2.78f, .36f), P(.2f, 2.84f, .33f), P(.32f, 2.78f, .28f)).Mirror().Felt(Slate),
            Smile(.16f, .07f, .024f).Move(0, 2.36f, .42f),
            Egg(.1f, .07f, .03f, 12).Move(.34f, 2.34f, .31f).Mirror().Paint(Cheek),
            Ringlet(.14f, .022f, 20, 6).Move(.2f, 2.58f, .42f).Mirror().Metal(Brass),
            Egg(.56f, .3f, .46f, 28).Move(0, 2.94f, 0).Felt("#b7687a", .6f));
        for (int i = 0; i < 8; i++)
        {
            float a = i * Tau / 8 + .3f, r = i % 2 == 0 ? .4f : .24f;
            s.Add(Limb(P(r * Sin(a), 3.06f, r * .7f * Cos(a)), P(r * 1.4f * Sin(a), 3.4f, r * .9f * Cos(a)), .012f, .012f, 5).Metal(Tin),
                Ball(.05f, 10).Move(r * 1.4f * Sin(a), 3.42f, r * .9f * Cos(a))
                .Gloss(i % 3 == 0 ? Cream : i % 3 == 1 ? Slate : Enamel, .3f));
        }
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * .5f, 1.72f, 0), P(x * .72f, 1.6f, .4f), .13f, .11f, 12).Add(Limb(P(x * .72f, 1.6f, .4f),
                P(x * .14f, 2.02f, .62f), .11f, .08f, 12)).Felt(Linen, .6f), Ball(.15f, 16).Move(x * .09f, 2.08f, .64f).Paint(Snow));
        var tape = Box(.2f, 1.78f, .03f, .008f).Move(0, .89f, 0).Felt("#f0d070", .6f);
        for (int i = 0; i < 15; i++) tape.Add(Box(i % 4 == 3 ? .13f : .07f, .02f, .035f, .003f)
            .Move(i % 4 == 3 ? -.02f : -.05f, .12f + i * .108f,
            .002f).Paint(Ink));
        var toy = new Toy().Part("tailor", "", P(0, 0, 0), s)
            .Part("tape", "tailor", P(0, 2.26f, .46f), tape, Wrapped());
        for (int i = 0; i < 4; i++)
        {
            float a = (-69 + i * 46) * Angles.Degree;
            var at = P(1.86f * Sin(a), 2.26f + 1.86f * Cos(a), .46f);
            toy.Part($"{i + 1}", "tailor", at).Part($"trail{i + 1}", $"{i + 1}", P(0, 0, -.1f), Trail(i < 2 ? -1 : 1));
        }
        return toy.On("tailor", PatentOffice.RedTag().Size(.7f).Move(.42f, 1.3f, .4f));
    }

    /// <summary>Dots where somebody has fluttered in a loop, .9 long, to one side.</summary>
    static Solid Trail(int side)
    {
        var s = new Solid();
        for (int i = 0; i < 15; i++)
        {
            float t = i / 14f, turn = t * 8.4f;
            s.Add(Ball(.048f - .02f * t, 8).Move(side * (.24f + t * .7f + .16f * Sin(turn)), .02f - .16f * (1 - Cos(turn)), 0));
        }
        return s.Paint(Snow);
    }

    /// <summary>The tape's end, tightly round somebody's middle and wings.</summary>
    static Solid Wrapped()
    {
        static Solid Turn(float roll, float high) => Band(.115f, .145f, -.028f, .028f).Size(1, 1, 2).Turn(0, 0, roll).Move(0, high, .1f);
        return Turn(16, 1.8f).Add(Turn(-16, 1.8f), Box(.07f, .22f, .02f, .006f).Turn(0, 0, 40).Move(.2f, 1.7f, .2f))
            .Felt("#f0d070", .6f);
    }

    /// <summary>A cabin with a curtain, 1.1 wide and 1.7 high; somebody comes out of it to the left. It is placed by its floor.</summary>
    static Toy FittingRoom()
    {
        var s = Box(1.15f, .07f, .8f, .02f).Move(0, -.035f, 0).Wood(Plank)
            .Add(Box(1.1f, 1.6f, .05f, .02f).Move(0, .8f, -.36f).Paint(Deep), Box(.05f, 1.6f, .7f, .02f).Move(.53f, .8f, 0).Paint(Enamel),
            Box(1.2f, .1f, .84f, .03f).Move(0, 1.66f, 0).Wood(Oak),
            Limb(P(-.55f, 1.52f, .36f), P(.55f, 1.52f, .36f), .025f, .025f, 8).Metal(Brass));
        for (int i = 0; i < 8; i++) s.Add(Limb(P(-.1f + i * .085f, 1.5f, .37f), P(-.1f + i * .088f, .08f, .4f), .05f, .06f, 8)
            .Felt(i % 2 == 0
            ? Lilac : "#bdb2d2", .6f));
        return s;
    }

    // ---------------------------------------------------------------- 405: the rabbit

    /// <summary>
    /// A tin rabbit who sits between crates, 5.2 wide and 3.6 high. "ear1" and "ear2" cover its eyes, and turn up by half. "1" to "6" come up
    /// behind the crates, "7" to "10" are on shelves behind it, and "11" to "13" on its knees. The red tag hangs on the left ear.
    /// </summary>
    static Toy Rabbit()
    {
        const string tin = "#a9bcc9", light = "#dfe6ea", pink = "#e0b3ac";
        var s = Egg(.95f, 1.0f, .66f, 36).Move(0, 1.02f, -.2f).Metal(tin, .4f)
            .Add(Egg(.62f, .7f, .16f, 28).Move(0, 1.0f, .38f).Paint(light), Egg(.74f, .64f, .56f, 36).Move(0, 2.42f, 0).Metal(tin, .4f),
            Ball(.24f, 20).Size(1.1f, .85f, .7f).Move(.17f, 2.16f, .46f).Mirror().Paint(light),
            Egg(.1f, .07f, .07f, 14).Move(0, 2.32f, .62f).Gloss("#c9776c", .3f),
            Box(.2f, .16f, .05f, .02f).Move(0, 1.95f, .55f).Paint(Snow),
            Eyes(.28f, .17f).Move(0, 2.62f, .46f), Box(.74f, .05f, .6f, .02f).Move(.46f, .82f, .62f).Mirror().Wood(Plank),
            Limb(P(.5f, .62f, .2f), P(.5f, .6f, .8f), .24f, .2f, 16).Mirror().Metal(tin, .4f),
            Egg(.3f, .2f, .44f, 20).Move(.52f, .18f, .66f).Mirror().Metal(tin, .4f),
            Limb(P(.8f, 1.5f, 0), P(.5f, 1.16f, .5f), .15f, .12f, 14).Mirror().Metal(tin, .4f));
        for (int i = 0; i < 5; i++) s.Add(Ball(.03f, 8).Move(-.4f + i * .2f, 1.82f - .03f * Abs(i - 2), .34f).Metal(Steel));
        s.Add(Ringlet(.16f, .05f, 20, 8).Turn(90).Move(1.06f, 1.2f, -.2f).Metal(Brass));
        var toy = new Toy().Part("rabbit", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            var ear = Egg(.26f, .64f, .07f, 24).Move(0, .56f, 0).Metal(tin, .4f)
                .Add(Egg(.17f, .52f, .05f, 20).Move(0, .56f, .04f).Paint(pink));
            toy.Part(x < 0 ? "ear1" : "ear2", "rabbit", P(x * .3f, 3.0f, .34f), ear);
            if (x < 0) toy.On("ear1", PatentOffice.RedTag().Size(.9f).Turn(0, 0, 180).Move(-.2f, .72f, .1f));
            for (int i = 0; i < 3; i++)
            {
                float wide = .74f, at = x * (1.62f + i % 2 * .78f), high = .5f + i * .78f;
                if (i == 2) at = x * 1.62f;
                toy.On("rabbit", Box(wide, .74f, .5f, .03f).Move(at, high - .37f + .02f, .34f).Wood(i % 2 == 0 ? "#c9a876" : "#b99a70"),
                    Box(wide + .02f, .08f, .52f, .02f).Move(at, high - .1f, .34f).Wood("#a58358"),
                    Box(wide + .02f, .08f, .52f, .02f).Move(at, high - .62f, .34f).Wood("#a58358"))
                    .Part($"{(x < 0 ? 0 : 3) + i + 1}", "rabbit", P(at, high - .36f, -.12f));
                foreach (float leg in new[] { -.33f, .33f }) if (i > 0) toy.On("rabbit",
                    Limb(P(at + leg, high - .7f, .3f), P(at + leg, 0, .3f), .035f, .035f, 8).Wood("#8f7350"));
            }
        }
        // a shelf behind its head, and what stands on its knees
        toy.On("rabbit", Box(4.1f, .1f, .5f, .02f).Move(0, 2.95f, -.6f).Wood(Plank),
            Box(.14f, 3, .2f, .02f).Move(1.95f, 1.45f, -.7f).Mirror().Wood(Oak));
        for (int i = 0; i < 4; i++) toy.Part($"{7 + i}", "rabbit", P((i < 2 ? -1 : 1) * (i % 3 == 0 ? 1.8f : 1.12f), 3, -.6f));
        for (int i = 0; i < 3; i++) toy.Part($"{11 + i}", "rabbit", P(i < 2 ? -.68f + i * .44f : .46f, .845f, .66f));
        return toy;
    }

    /// <summary>A basket upside down, .9 wide and .6 high, placed by its rim.</summary>
    static Toy Basket()
    {
        var s = Lathe(26, .03f, (0, .54f), (.3f, .54f), (.34f, .5f), (.46f, 0), (.42f, 0), (.3f, .46f), (0, .48f)).Felt("#c79f63", .9f);
        for (int i = 0; i < 4; i++) s.Add(Ringlet(.455f - i * .03f, .03f, 28, 6).Turn(0, 90).Move(0, .02f + i * .15f, 0).Wood(i % 2 == 0
            ? "#a87f48" : "#d8b57c"));
        return s;
    }
}
