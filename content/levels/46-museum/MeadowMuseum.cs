using static System.MathF;

namespace Models;

/// <summary>Levels 451 to 453: a marble dancer, an excavation, and paintings on boots.</summary>
public sealed class MeadowMuseum : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("marble-dancer", Kind.Thing, Dancer) { Finest = .55f },
        new("museum-pedestals", Kind.Thing, Pedestals) { Finest = .5f },
        new("museum-dig", Kind.Thing, Dig) { Finest = .5f },
        new("dig-anteater", Kind.Thing, Anteater) { Finest = .55f },
        new("dig-stone", Kind.Thing, Stone) { Finest = .5f },
        new("sky-on-boots", Kind.Thing, static () => Painting(1, 0)) { Finest = .4f },
        new("kitchen-on-boots", Kind.Thing, static () => Painting(1, 1)) { Finest = .4f },
        new("bowl-on-boots", Kind.Thing, static () => Painting(0, 2)) { Finest = .4f },
        new("little-sky-on-boots", Kind.Thing, static () => Painting(0, 0)) { Finest = .4f },
        new("picture-rail", Kind.Hanging, Rail) { Finest = .4f },
        new("museum-tree", Kind.Thing, Tree) { Finest = .4f },
    ];

    const string Marble = Museum.Marble, Vein = Museum.Vein, Slate = Museum.Slate, Linen = Museum.Linen, Gilt = Museum.Gilt;

    // ---------------------------------------------------------------- 451: the dancer

    /// <summary>
    /// A marble dancer on one leg, 5 wide and 4.1 high with her plinth. Plates stand on her finger-tips, "1" to "6", on her elbows, "7" and "8", and
    /// on her nose, "9"; vases on her raised leg, "10" to "15". Only her "pupils" move.
    /// </summary>
    static Toy Dancer()
    {
        var s = Box(1.5f, .5f, .9f, .03f).Move(0, .25f, 0).Paint(Slate).Add(Box(1.64f, .08f, 1.02f, .02f).Move(0, .5f, 0).Paint(Vein),
            Box(.7f, .2f, .03f, .01f).Move(0, .26f, .46f).Metal(Brass, .25f), Tube(.07f, .17f, 16, 1, P(0, .54f, 0), P(0, .72f, .02f),
                P(.02f, 1.2f, .02f), P(0, 1.86f, 0)).Paint(Marble),
            Lathe(40, .02f, (0, 0), (.5f, .02f), (.98f, -.06f), (.96f, .02f), (.4f, .16f),
                (0, .16f)).Bend(static p => p + P(0, .035f * Sin(14 * Atan2(p.Z, p.X)) * (p.X * p.X + p.Z * p.Z), 0)).Move(0, 1.86f,
                0).Paint("#dedae4"),
            Trunk(1, (1.92f, .23f, .18f), (2.1f, .19f, .16f), (2.36f, .27f, .2f), (2.56f, .29f, .16f), (2.66f, .12f, .1f)).Paint(Marble),
            Limb(P(0, 2.6f, 0), P(0, 2.78f, 0), .09f, .08f, 12).Paint(Marble), Limb(P(-.2f, 2.3f, .13f), P(.22f, 2.46f, .13f), .03f, .03f,
                8).Paint(Vein));
        s.Add(Tube(.16f, .13f, 14, 1, P(.1f, 1.84f, .02f), P(.9f, 1.94f, .1f), P(1.7f, 1.94f, .1f), P(2.5f, 1.94f, .1f)).Paint(Marble),
            Tube(.12f, .03f, 12, 1, P(2.45f, 1.94f, .1f), P(2.66f, 1.96f, .1f), P(2.84f, 2.06f, .1f)).Paint(Vein));
        Vector3[] tips = [P(-1.96f, 3.3f, .08f), P(-1.6f, 3.66f, .08f), P(-1.2f, 3.4f, .08f), P(1.2f, 3.4f, .08f), P(1.6f, 3.66f, .08f),
            P(1.96f, 3.3f, .08f)];
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Tube(.11f, .085f, 14, 1, P(x * .24f, 2.5f, 0), P(x * .6f, 2.5f, .05f), P(x * 1.0f, 2.56f, .08f)).Paint(Marble),
                Tube(.09f, .07f, 14, 1, P(x * 1.0f, 2.56f, .08f), P(x * 1.4f, 2.72f, .08f), P(x * 1.58f, 3.1f, .08f)).Paint(Marble),
                    Ball(.12f, 14).Move(x * 1.58f, 3.14f, .08f).Paint(Marble));
        }
        for (int i = 0; i < 6; i++)
            s.Add(Limb(P(i < 3 ? -1.58f : 1.58f, 3.14f, .08f), tips[i], .05f, .035f, 8).Paint(Marble),
                Lid(.07f, .03f, 14).Move(tips[i]).Paint(Vein));
        // She has stood here for so long that ivy climbs her leg, a spider lives below the other one, and a bird on her head.
        s.Add(Ivy(), Web(P(.85f, 1.32f, .16f), P(.12f, .62f, .16f), P(.16f, 1.72f, .16f), P(1.2f, 1.8f, .16f), P(2.3f, 1.82f, .16f),
            P(1.5f, 1.1f, .16f), P(.8f, .62f, .16f)));
        // She looks to the left, so that her nose, and what is on it, stands beside her face.
        var head = Egg(.36f, .38f, .35f, 32).Paint(Marble).Add(Nest().Move(0, .4f, 0),
            Ringlet(.33f, .035f, 30, 7).Turn(0, 76).Move(0, .18f, 0).Paint(Vein),
            Tube(.07f, .035f, 10, 1, P(0, -.04f, .33f), P(0, -.03f, .48f), P(0, .02f, .62f)).Paint(Marble),
                Lid(.07f, .03f, 14).Move(0, .05f, .62f).Paint(Vein),
            Egg(.085f, .11f, .05f, 18).Move(.15f, .06f, .3f).Mirror().Paint(Snow),
            Smile(.1f, .05f, .016f).Move(0, -.19f, .315f).Paint(Slate),
                Egg(.06f, .04f, .02f, 12).Move(.24f, -.1f, .25f).Mirror().Paint(Museum.Wool));
        var toy = new Toy().Part("dancer", "", P(0, 0, 0), s).Part("dancer-head", "dancer", P(0, 3.08f, .02f), head.Turn(-38));
        toy.Part("pupils", "dancer-head", P(0, .06f, 0), Egg(.045f, .06f, .02f, 12).Move(.15f, 0, .345f).Mirror().Turn(-38).Paint(Ink));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "dancer", tips[i] + P(0, .015f, 0));
        toy.Part("7", "dancer", P(-.98f, 2.66f, .08f)).Part("8", "dancer", P(.98f, 2.66f, .08f))
            .Part("9", "dancer-head", P(-.382f, .065f, .489f));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 10}", "dancer", P(1.1f + i * .28f, 2.06f, .1f));
        return toy;
    }

    /// <summary>A nest with a bird who has moved in, .7 wide.</summary>
    static Solid Nest()
    {
        var s = Egg(.17f, .19f, .17f, 20).Move(0, .19f, 0).Add(Ball(.125f, 18).Move(0, .4f, .03f)).Felt("#e2705a", .4f)
            .Add(Eyes(.053f, .037f).Move(0, .43f, .137f), Egg(.03f, .022f, .05f, 10).Move(0, .38f, .16f).Paint("#e3924a"),
            Ringlet(.24f, .09f, 24, 7).Turn(0, 90).Move(0, .02f, 0).Felt("#9c7446", .9f));
        for (int i = 0; i < 14; i++)
            s.Add(Limb(P(.27f * Sin(i * .9f), .02f + i % 3 * .05f, .27f * Cos(i * .9f)), P(.33f * Sin(i * .9f + .9f), .05f + i % 4 * .04f,
                .33f * Cos(i * .9f + .9f)), .022f, .014f, 5).Wood(i % 2 == 0 ? "#b98a55" : "#7d5a38"));
        return s;
    }

    /// <summary>Ivy round a leg, from the plinth to the skirt.</summary>
    static Solid Ivy()
    {
        static Vector3 At(float t) => P((.17f + .03f * (1 - t)) * Sin(t * 12), .56f + 1.24f * t,
            .02f + (.19f + .03f * (1 - t)) * Cos(t * 12));
        var s = Tube(.022f, .014f, 5, 1, [.. Enumerable.Range(0, 31).Select(static i => At(i / 30f))]).Wood("#6d5a3a");
        for (int i = 0; i < 22; i++)
            s.Add(Egg(.085f, .07f, .03f, 8).Turn(0, 0, i * 47).Move(At(i / 21f) * 1.06f + P(0, -.05f, .03f))
                .Paint(i % 3 == 0 ? "#7fae5a" : "#4f8a4a"));
        for (int i = 0; i < 7; i++)
            s.Add(Egg(.1f, .08f, .03f, 8).Turn(0, 0, i * 61).Move(-.62f + i * .13f, .5f - .05f * (i % 3), .5f)
                .Paint(i % 2 == 0 ? "#7fae5a" : "#4f8a4a"));
        return s;
    }

    /// <summary>A cobweb from its hub to all that holds it, and who has spun it.</summary>
    static Solid Web(Vector3 hub, params ReadOnlySpan<Vector3> ends)
    {
        const string silk = "#7c86a6";
        var s = Ball(.085f, 12).Move(hub + P(0, 0, .05f)).Paint(Ink).Add(Ball(.05f, 10).Move(hub + P(0, .1f, .06f)).Paint(Ink),
            Eyes(.024f, .02f).Move(hub + P(0, .12f, .11f)));
        for (int i = 0; i < 8; i++) s.Add(Limb(hub, hub + P((i < 4 ? -1 : 1) * .17f, .11f - .07f * (i % 4), .04f), .01f, .008f, 4)
            .Paint(Ink));
        for (int i = 0; i < ends.Length; i++)
        {
            s.Add(Limb(hub, ends[i], .011f, .011f, 4).Paint(silk));
            for (int ring = 1; ring < 5; ring++)
                s.Add(Limb(Vector3.Lerp(hub, ends[i], ring * .23f), Vector3.Lerp(hub, ends[(i + 1) % ends.Length], ring * .23f), .009f,
                    .009f, 4)
                    .Paint(silk));
        }
        return s;
    }

    /// <summary>Three pedestals for somebody who climbs, .8, 1.6 and 2.4 high and .62 apart.</summary>
    static Toy Pedestals()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float high = .8f + i * .8f;
            s.Add(Lathe(22, .02f, (0, 0), (.28f, 0), (.28f, .1f), (.19f, .2f), (.19f, high - .16f), (.27f, high - .07f), (.27f, high),
                (0, high)).Move(i * .62f - .62f, 0, 0).Paint(i % 2 == 0 ? Marble : "#dedae4"),
                Box(.2f, .1f, .03f, .01f).Move(i * .62f - .62f, high - .3f, .2f).Metal(Brass));
        }
        return s;
    }

    // ---------------------------------------------------------------- 452: the excavation

    static readonly int[] Layers = [1, 3, 2, 3, 1, 3, 1];

    /// <summary>
    /// A cut through the earth, 4.2 wide and 3.2 high, below places .6 apart. Its stripes tell what lies below the grass: a balloon, and below that a plate. A giant's bones lie between them.
    /// </summary>
    static Toy Dig()
    {
        var s = Box(4.4f, .34f, 1.1f, .04f).Move(0, .17f, 0).Paint("#8b8fa0")
            .Add(Box(.62f, 1.6f, .94f, .06f).Move(-1.8f, 1.1f, -.02f).Felt("#8a6246", .7f), Spoil().Move(-1.9f, .34f, .66f),
            Box(3.64f, 2.84f, .94f, .06f).Move(.3f, 1.72f, -.02f).Felt("#8a6246", .7f),
            Box(3.66f, .4f, 1, .09f).Move(.3f, 2.92f, 0).Felt("#5f4334", .7f), Box(3.7f, .12f, 1.04f, .04f).Move(.3f, 3.14f, 0).Felt("#eef2f6", .7f));
        for (int i = 1; i < 7; i++)
        {
            float x = (i - 3) * .6f;
            if (Layers[i] > 1) s.Add(Box(.6f, .5f, 1, .12f).Move(x, 2.2f, 0).Felt("#f2a93a", .7f), Print(false).Size(.68f, .68f, 1).Move(x, 2.23f, .5f));
            if (Layers[i] > 2) s.Add(Box(.6f, .5f, 1, .12f).Move(x, 1.04f, 0).Felt("#8f5fd0", .7f), Print(true).Size(.9f, .9f, 1).Move(x, 1.04f, .5f));
        }
        return s.Add(Bones().Move(.3f, 1.62f, .48f));
    }

    /// <summary>A lizard's skeleton, 3.4 wide, flat in the earth, with its head at the right.</summary>
    static Solid Bones()
    {
        const string bone = "#fff6e2", hole = "#5f4334";
        var s = Tube(.02f, .06f, 8, 1, P(-1.7f, .2f, 0), P(-1.3f, -.02f, 0), P(-.7f, .1f, 0), P(.1f, .14f, 0), P(.8f, .04f, 0));
        for (int i = 0; i < 7; i++)
        {
            float x = -.75f + i * .2f, deep = .36f - .035f * Abs(i - 3) * Abs(i - 3);
            s.Add(Tube(.032f, .022f, 6, 1, P(x, .14f, .01f), P(x - .08f, .14f - deep * .6f, .03f), P(x, .14f - deep, .01f)));
        }
        foreach (var (x, y, turn) in new[] { (-.95f, -.14f, 24f), (.62f, -.16f, -20f), (-1.42f, -.24f, 80f) })
            s.Add(Limb(P(0, -.13f, 0), P(0, .13f, 0), .035f, .035f, 8).Add(Ball(.05f, 10).Move(.035f, .14f, 0).Mirror(), Ball(.05f, 10).Move(.035f, -.14f, 0).Mirror()).Turn(0, 0, turn).Move(x, y, .02f));
        // its skull grins
        s.Add(Cut([new(.78f, .24f), new(1.1f, .3f), new(1.72f, .06f), new(1.72f, -.04f), new(.86f, -.06f)], .09f, .02f, .04f),
            Cut([new(.86f, -.1f), new(1.62f, -.12f), new(1.6f, -.2f), new(.84f, -.26f)], .09f, .02f, .03f));
        for (int i = 0; i < 6; i++) s.Add(Cut([new(-.04f, 0), new(.04f, 0), new(0, -.08f)], .08f, .004f).Move(1.04f + i * .11f, -.04f, .01f));
        return s.Paint(bone).Add(Disc(.075f, .12f, .01f, 18).Move(1.04f, .14f, 0).Paint(hole));
    }

    /// <summary>What somebody has dug out already, and his spade, .8 wide.</summary>
    static Solid Spoil() => Egg(.42f, .3f, .3f, 14).Felt("#9c7350", .9f).Add(Egg(.26f, .2f, .24f, 12).Move(.3f, -.02f, .1f).Felt("#d8a75c",
        .9f),
        Limb(P(.1f, .2f, .1f), P(.3f, 1.1f, .16f), .035f, .03f, 8).Wood(Oak), Box(.22f, .05f, .05f, .02f).Turn(0, 0, -12).Move(.31f, 1.12f,
            .16f).Wood(Oak));

    /// <summary>The print of a balloon or of a plate in the earth, .5 high.</summary>
    static Solid Print(bool plate) => plate ? Ringlet(.2f, .03f, 26, 6).Paint("#594873").Add(Ringlet(.11f, .02f, 20, 6).Paint("#594873"))
        : Ringlet(.18f, .03f, 26, 6).Size(1, 1.2f, 1).Move(0, .05f, 0).Paint("#a87838").Add(Tube(.018f, .018f, 6, 1, P(0, -.18f, 0),
            P(.05f, -.28f, 0), P(-.03f, -.38f, 0)).Paint("#a87838"));

    /// <summary>An anteater in a sun helmet, 1.5 wide and 3.1 high, who leans on a spade and points with a long nose to the right.</summary>
    static Toy Anteater()
    {
        const string fur = "#8d8794", light = "#d9d2cc";
        var s = Egg(.55f, .78f, .44f, 32).Move(0, 1.0f, 0).Felt(fur, .6f)
            .Add(Egg(.38f, .58f, .16f, 26).Move(.05f, .94f, .33f).Felt(light, .6f),
            Tube(.16f, .4f, 16, .8f, P(-.4f, .5f, -.2f), P(-.7f, .5f, -.3f), P(-.8f, 1.1f, -.36f), P(-.66f, 1.6f, -.4f)).Felt(fur, .8f),
            Egg(.2f, .13f, .32f, 18).Move(.24f, .13f, .18f).Mirror().Felt("#57525f", .5f),
            Cut([new(-.3f, 1.58f), new(0, 1.2f), new(.3f, 1.58f)], .06f, .015f, .03f).Move(0, .02f, .36f).Felt(Museum.Wool, .5f),
            Limb(P(-.42f, 1.3f, .1f), P(-.5f, .94f, .42f), .13f, .1f, 12).Felt(fur, .5f),
            Limb(P(-.52f, 0, .46f), P(-.52f, 1.5f, .46f), .035f, .035f, 8).Wood(Oak),
                Box(.3f, .4f, .05f, .03f).Move(-.52f, .14f, .46f).Metal(Steel),
                Box(.26f, .06f, .07f, .02f).Move(-.52f, 1.5f, .46f).Wood(Oak));
        var head = Egg(.36f, .36f, .34f, 28).Felt(fur, .5f).Add(Tube(.25f, .09f, 16, 1, P(.1f, -.06f, .12f), P(.5f, -.12f, .26f),
            P(.86f, -.2f, .3f), P(1.16f, -.34f, .3f)).Felt(light, .5f),
            Ball(.075f, 12).Move(1.2f, -.36f, .31f).Gloss(Ink, .4f), Eyes(.13f, .085f).Move(.06f, .1f, .31f),
                Ball(.1f, 12).Move(.36f, .18f, -.06f).Mirror().Felt(fur, .5f),
            Lathe(32, .02f, (0, 0), (.56f, -.05f), (.58f, 0), (.38f, .08f), (.33f, .3f), (.16f, .42f), (0, .44f)).Turn(0, 0, 5)
            .Move(0, .26f,
                0).Felt(Linen, .6f),
            Band(.355f, .385f, .08f, .16f).Turn(0, 0, 5).Move(0, .26f, 0).Felt(Slate, .6f),
            Ball(.05f, 10).Move(-.04f, .71f, 0).Felt(Linen, .6f));
        return new Toy().Part("anteater", "", P(0, 0, 0), s).Part("anteater-head", "anteater", P(.04f, 1.98f, .1f), head)
            .Part("brush", "anteater", P(.42f, 1.34f, .12f), Limb(P(0, 0, 0), P(.34f, -.06f, .3f), .13f, .1f, 12).Felt(fur, .5f),
            Limb(P(.32f, -.08f, .34f), P(.62f, .14f, .36f), .03f, .03f, 8).Wood(Oak),
                Box(.16f, .16f, .07f, .02f).Turn(0, 0, -54).Move(.7f, .2f, .36f).Felt("#e8d2a0", .8f));
    }

    /// <summary>A stone with the print of a shell, .9 wide, for somebody who dusts it.</summary>
    static Toy Stone() => Egg(.5f, .36f, .34f, 16).Move(0, .3f, 0).Paint("#a3a7b0").Add(Ringlet(.15f, .03f, 22, 6).Move(-.04f, .36f,
        .32f).Paint("#7f8494"), Ringlet(.07f, .025f, 16, 6).Move(-.02f, .35f, .335f).Paint("#7f8494"));

    // ---------------------------------------------------------------- 453: paintings on boots

    /// <summary>
    /// A golden frame on boots, 1.9 wide and 2.1 high, or 3.4 wide and 2.7 high. What is painted in it stands there: place "1" is the middle of
    /// its ledge. "few" are two boots and "many" six; only those show that belong to it. Motifs: sky, kitchen, a bowl.
    /// </summary>
    static Toy Painting(int large, int motif)
    {
        float wide = large == 1 ? 3.3f : 1.8f, high = large == 1 ? 2.1f : 1.6f, legs = .7f;
        string back = motif == 0 ? "#9fcbe6" : motif == 1 ? "#d8c9a4" : "#7f9c8c";
        var s = Box(wide, high, .06f, .01f).Move(0, legs + high / 2, -.3f).Paint(back);
        foreach (int y in new[] { 0, 1 }) s.Add(Box(wide + .3f, .2f, .3f, .06f).Move(0, legs + y * high, -.24f).Metal(Gilt, .25f),
            Box(wide + .1f, .06f, .36f, .02f).Move(0, legs + y * high, -.22f).Metal("#f0cd7a", .25f));
        s.Add(Box(.2f, high + .2f, .3f, .06f).Move(wide / 2 + .05f, legs + high / 2, -.24f).Mirror().Metal(Gilt, .25f),
            Ball(.17f, 10).Size(1, 1, .7f).Move(wide / 2 + .05f, legs, -.14f).Mirror().Metal("#f0cd7a", .25f),
                Ball(.17f, 10).Size(1, 1, .7f).Move(wide / 2 + .05f, legs + high, -.14f).Mirror().Metal("#f0cd7a", .25f),
            Motif(motif, wide, high).Move(0, legs, -.26f), Box(wide - .1f, .06f, .5f, .02f).Move(0, legs + .1f, .02f).Metal(Gilt, .25f));
        var toy = new Toy().Part("painting", "", P(0, 0, 0), s).Part("1", "painting", P(0, legs + .14f, .02f));
        foreach (int count in new[] { 2, 6 })
        {
            string set = count == 2 ? "few" : "many";
            toy.Part(set, "painting", P(0, legs, -.2f), count == 2 && large == 0 ? Haste(high) : new Solid());
            for (int i = 0; i < count; i++) toy.Part($"{set}{i + 1}", set,
                P((i - (count - 1) / 2f) * wide * (count == 2 ? .5f : .19f), 0, 0),
                Boot(1.45f, legs * 2, i));
        }
        return toy;
    }

    /// <summary>A long cloud of dust behind somebody who runs to the right, and streaks in the air.</summary>
    static Solid Haste(float high)
    {
        var s = new Solid();
        for (int i = 0; i < 9; i++) s.Add(Ball(.42f - .035f * i, 12).Size(1.15f, .9f, .5f).Move(-1.15f - i * .36f, -.2f + .13f * (i % 3),
            .34f).Felt(i % 2 == 0 ? Snow : "#cfdaf0", .6f));
        for (int i = 0; i < 3; i++) s.Add(Box(1.5f - .4f * (i % 2), .07f, .03f, .01f).Move(-2 - .2f * (i % 2),
            high * (.35f + i * .25f), .1f).Paint("#3f6fa8"));
        return s;
    }

    /// <summary>A leg and its boot, which runs to the right, half as long below its hip as "high" says.</summary>
    static Solid Boot(float size, float high, int number) => Limb(P(0, 0, 0), P(0, -.26f, 0), .08f, .07f, 6).Felt(Slate, .5f)
        .Add(Limb(P(0, -.2f, 0), P(0, -.4f, 0), .1f, .1f, 7).Gloss(number % 2 == 0 ? "#7d4a2a" : "#8f5a34", .3f),
            Egg(.19f, .09f, .11f, 10).Move(.08f, -.42f, 0).Gloss(number % 2 == 0 ? "#7d4a2a" : "#8f5a34", .3f)).Size(size, high, size);

    static Solid Motif(int motif, float wide, float high)
    {
        var s = new Solid();
        if (motif == 0)
            for (int i = 0; i < 3; i++)
                s.Add(Egg(.32f, .09f, .02f, 14).Move((i - 1) * wide * .3f, high * (.35f + i % 2 * .4f), 0).Paint(Snow),
                    Egg(.17f, .13f, .02f, 12).Move((i - 1) * wide * .3f + .05f, high * (.35f + i % 2 * .4f) + .06f, 0).Paint(Snow));
        if (motif == 1)
        {
            for (int i = 0; i < 7; i++) s.Add(Box(.015f, high, .02f, .002f).Move((i - 3) * wide / 7, high / 2, 0).Paint("#bfae86"));
            for (int i = 1; i < 5; i++) s.Add(Box(wide, .015f, .02f, .002f).Move(0, i * high / 5, 0).Paint("#bfae86"));
            s.Add(Box(wide * .9f, .05f, .3f, .01f).Move(0, .54f, .24f).Wood(Oak));
        }
        if (motif == 2) s.Add(Box(wide, high * .3f, .02f, .005f).Move(0, high * .15f, 0).Paint("#a88a63"),
            Egg(wide * .4f, .12f, .02f, 18).Move(0, high * .3f, .01f).Paint("#6f8a7c"));
        return s;
    }

    /// <summary>A long shelf on thin posts for whoever runs, 7 wide, placed by its top.</summary>
    static Toy Rail()
    {
        var s = Box(7, .08f, .6f, .02f).Move(0, -.04f, 0).Wood("#a88a63")
            .Add(Box(7, .12f, .05f, .015f).Move(0, -.06f, .3f).Metal(Gilt, .3f),
            Box(7, .05f, .5f, .02f).Move(0, .0f, -.04f).Felt(Snow, .6f));
        foreach (float x in new[] { 1.1f, 3f }) s.Add(Limb(P(x, -.06f, -.1f), P(x, -4, -.1f), .05f, .07f, 8).Mirror().Wood("#a88a63"));
        return s;
    }

    /// <summary>A thin tree without leaves, .5 wide at its foot and 5.4 high.</summary>
    static Toy Tree()
    {
        const string bark = "#6f6470";
        var s = Tube(.17f, .08f, 14, 1, P(0, -.2f, 0), P(.05f, 1.6f, 0), P(-.04f, 3.2f, 0), P(.03f, 4.8f, 0)).Wood(bark);
        for (int i = 0; i < 7; i++)
        {
            float y = 3.1f + i * .26f, side = i % 2 == 0 ? -1 : 1, far = 1.3f - i * .13f;
            s.Add(Tube(.07f, .02f, 6, 1, P(0, y, 0), P(side * far * .5f, y + .3f, .1f), P(side * far, y + .46f, .05f)).Wood(bark),
                Tube(.05f, .02f, 5, 1, P(side * far * .2f, y + .2f, .02f), P(side * far * .6f, y + .4f, .1f),
                P(side * far * .9f, y + .49f, .05f)).Felt(Snow, .6f));
        }
        return s.Add(Egg(.3f, .08f, .24f, 14).Move(0, .03f, .04f).Felt(Snow, .6f));
    }
}
