using static System.MathF;

namespace Models;

/// <summary>Levels 424 to 426: a dog without an end, an elephant behind a broom, and a cash register that would like to be a slot
/// machine.</summary>
public sealed class WarehouseDreams : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("dog-front", Kind.Hanging, static () => Dog("front")) { Finest = .65f },
        new("dog-middle", Kind.Hanging, static () => Dog("middle")) { Finest = .6f },
        new("dog-end", Kind.Hanging, static () => Dog("end")) { Finest = .6f },
        new("thin-elephant", Kind.Thing, Elephant) { Finest = .75f },
        new("polite-left", Kind.Thing, static () => Polite("#2f6fb5", Coral)) { Finest = .6f },
        new("polite-right", Kind.Thing, static () => Polite("#b8402f", Moon).Size(-1, 1, 1)) { Finest = .6f },
        new("slot-till", Kind.Thing, static () => Till(false)) { Finest = .4f },
        new("gold-slot-till", Kind.Thing, static () => Till(true)) { Finest = .4f },
    ];

    const string Lilac = DreamWorks.Lilac, Rose = DreamWorks.Rose, Moon = DreamWorks.Moon, Linen = DreamWorks.Linen,
        Slate = DreamWorks.Slate;
    const string Coat = "#d8945a", Tan = "#f3d3a2", Ears = "#8f5a38", Skin = "#9fb4c4", Inside = "#d9b3b3";

    // ---------------------------------------------------------------- 424: the dog

    /// <summary>A third of a dog on a shelf, wider than the view: two stand on it, "1" and "2", and in his middle there is "3"
    /// between them. "halt" is lit while he rests.</summary>
    static Toy Dog(string part)
    {
        var toy = new Toy().Part("shelf", "", P(0, 0, 0), Box(6.4f, .09f, .8f, .02f).Move(0, -.05f, 0).Wood(Plank),
            Box(6.4f, .14f, .04f, .015f).Move(0, -.06f, .41f).Paint(part == "middle" ? Lilac : Rose),
            Box(.16f, 1.5f, .2f, .03f).Move(2.7f, -.8f, -.3f).Mirror().Wood(Oak));
        toy.Part("halt", "shelf", P(0, -.06f, .46f), Paw());
        toy.Part("dog", "shelf", P(0, 0, 0), Body(part, part == "end" ? -1.5f : -5, part == "front" ? .86f : 5));
        if (part == "front") toy.On("shelf", Bone().Size(2.6f).Move(2.4f, .2f, .34f)).Part("head", "dog", P(1.02f, .66f, .1f), Head());
        if (part != "front") toy.Part("dust", "dog", P(0, 0, 0), Dust());
        if (part == "end") toy.Part("tail", "dog", P(-1.66f, .52f, 0), Tail());
        float[] places = part switch { "front" => [.35f, -.75f], "middle" => [-1.3f, 1.3f, 0], _ => [-.5f, .6f] };
        for (int i = 0; i < places.Length; i++)
            toy.On("dog", Lid(.24f, .04f, 22).Move(places[i], .74f, 0).Wood(Plank)).Part($"{i + 1}", "dog", P(places[i], .74f, 0));
        return toy;
    }

    static Solid Body(string part, float from, float to)
    {
        var s = Tube(.26f, .26f, 20, 1, P(from, .46f, 0), P(to, .46f, 0)).Paint(Coat).Where(static p => p.Y < .32f, Tan);
        // His nose has stopped and braces its legs, the rest of him still runs.
        int leg = 0;
        for (float x = MathF.Max(from, -4) + .24f; x < MathF.Min(to, 4); x += .74f)
        {
            float step = part != "front" ? (leg++ % 2 == 0 ? .34f : -.28f) : x > -.8f ? .34f : .1f;
            s.Add(Limb(P(x, .36f, .14f), P(x + step, .08f, .16f), .085f, .065f, 10).Paint(Coat),
                Egg(.12f, .055f, .1f, 12).Move(x + step + .04f, .06f, .17f).Paint(Tan),
                Band(.255f, .285f, -.035f, .035f).Turn(0, 0, 90).Move(x + .37f, .46f, 0).Felt(Rose, .6f));
        }
        // What comes from behind is pushed up into folds.
        if (part == "front")
            foreach (float x in new[] { -.04f, -.28f, -.5f, -1.05f, -1.3f, -1.55f, -1.8f, -2.05f })
                s.Add(Egg(.16f, .325f, .31f, 20).Move(x, .47f, 0).Paint(Coat));
        return s;
    }

    /// <summary>What his feet raise while they run, and lines behind them.</summary>
    static Solid Dust()
    {
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            float x = -3.1f + i * 1.24f;
            foreach (var (aside, high, r) in new[] { (0f, .06f, .06f), (-.13f, .12f, .085f), (-.3f, .21f, .07f), (-.43f, .3f, .045f) })
                s.Add(Ball(r, 16).Move(x + aside, high, -.1f).Glow("#d9cfc4"));
            s.Add(Limb(P(x + .1f, .3f, .3f), P(x - .3f, .3f, .3f), .016f, .006f, 6).Glow("#d9cfc4"));
        }
        return s;
    }

    static Solid Head()
    {
        var head = Egg(.4f, .36f, .34f, 28).Paint(Coat).Add(Egg(.32f, .17f, .2f, 20).Move(.4f, -.12f, .06f).Paint(Tan),
            Ball(.11f, 16).Move(.7f, -.06f, .08f).Paint(Ink),
            Egg(.08f, .05f, .03f, 12).Move(.1f, -.1f, .33f).Paint(Cheek),
                Tube(.02f, .02f, 6, 1, P(.3f, -.2f, .25f), P(.44f, -.25f, .24f), P(.6f, -.2f, .18f)).Paint(Ink),
            Eyes(.14f, .11f).Move(.1f, .1f, .3f), Egg(.13f, .36f, .08f, 18).Turn(0, 0, 14).Move(-.26f, -.12f, .3f).Paint(Ears),
            Egg(.11f, .3f, .08f, 16).Turn(0, 0, -14).Move(.22f, .02f, -.34f).Paint(Ears));
        return head;
    }

    static Solid Tail() => Tube(.09f, .04f, 12, 1, P(.1f, 0, 0), P(-.12f, .14f, 0), P(-.24f, .44f, 0), P(-.16f, .78f, 0)).Paint(Coat)
        .Add(Ball(.1f, 14).Move(-.16f, .82f, 0).Paint(Snow));

    /// <summary>A paw of light, which shows while he stands, .5 wide.</summary>
    static Solid Paw()
    {
        var s = Egg(.15f, .12f, .04f, 18).Move(0, -.06f, 0);
        for (int i = 0; i < 4; i++) s.Add(Egg(.055f, .07f, .04f, 12).Move((i - 1.5f) * .115f, i is 1 or 2 ? .13f : .07f, 0));
        return s.Glow(Moon);
    }

    static Solid Bone() => Limb(P(-.2f, 0, 0), P(.2f, 0, 0), .05f, .05f, 10).Add(Ball(.08f, 12).Move(.22f, .05f, 0).Mirror(),
        Ball(.08f, 12).Move(.22f, -.04f, 0).Mirror()).Paint(Snow);

    // ---------------------------------------------------------------- 425: the elephant

    /// <summary>
    /// A great deal of elephant, 5 wide and 4.4 high, on both sides of a "broom" in front of him. "1" to "4" are on a plank on his head, and "5"
    /// to "7" on
    /// his trunk, which he holds out to the front.
    /// </summary>
    static Toy Elephant()
    {
        var s = Egg(1.75f, 1.5f, .9f, 40).Move(0, 1.35f, -.5f).Paint(Skin)
            .Add(Egg(1.2f, .95f, .2f, 32).Move(0, 1.2f, .32f).Paint("#b9cad6"),
            Limb(P(.95f, .9f, .1f), P(1.05f, .1f, .25f), .42f, .4f, 20).Mirror().Paint(Skin));
        for (int i = 0; i < 3; i++) s.Add(Ball(.09f, 10).Move(.83f + i * .22f, .08f, .62f).Mirror().Paint(Cream));
        var head = Egg(1.1f, .95f, .7f, 38).Paint(Skin).Add(Eyes(.42f, .21f).Move(0, .2f, .62f),
            Egg(.17f, .11f, .05f, 14).Move(.72f, -.16f, .5f).Mirror().Paint(Inside),
            Tube(.035f, .035f, 8, 1, P(.26f, .6f, .6f), P(.46f, .7f, .56f), P(.66f, .6f, .5f)).Mirror().Paint(Slate),
            Tube(.11f, .035f, 12, 1, P(.42f, -.4f, .5f), P(.5f, -.68f, .68f), P(.5f, -.66f, .92f)).Mirror().Paint(Cream));
        var toy = new Toy().Part("elephant", "", P(0, 0, 0), s).Part("head", "elephant", P(0, 2.95f, .1f), head);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * .95f, .2f, -.15f),
                Egg(.85f, .95f, .09f, 30).Move(x * .68f, -.12f, 0).Paint(Skin),
                Egg(.64f, .74f, .06f, 26).Move(x * .68f, -.14f, .07f).Paint(Inside));
        toy.Part("plank", "elephant", P(0, 4, 0), Box(3.3f, .1f, .6f, .03f).Move(0, -.05f, 0).Wood(Plank),
            Box(3.32f, .14f, .05f, .015f).Move(0, -.06f, .3f).Paint(Lilac))
            .On("elephant", Trunk().Move(0, 2.75f, .72f));
        for (int i = 0; i < 7; i++) toy.Part($"{i + 1}", i < 4 ? "plank" : "elephant",
            i < 4 ? P(-1.32f + i * .88f, 0, 0) : P(-1.1f + (i - 4) * .62f - .6f, 1.72f, 1.3f));
        return toy.Part("broom", "elephant", P(.35f, .05f, 1.25f), Broom());
    }

    /// <summary>A trunk that comes down and lies to the left as a shelf, 1.9 wide.</summary>
    static Solid Trunk() => Tube(.34f, .13f, 20, 1, P(0, 0, -.1f), P(.04f, -.4f, .25f), P(0, -.86f, .5f), P(-.4f, -1.2f, .58f),
        P(-1.1f, -1.22f, .58f), P(-2, -1.2f, .58f),
        P(-2.4f, -1.02f, .58f)).Paint(Skin).Add(Box(1.9f, .05f, .4f, .015f).Move(-1.1f, -1.055f, .58f).Wood(Plank));

    /// <summary>A broom that stands on its stick, 1 wide and 3.3 high.</summary>
    static Solid Broom()
    {
        var s = Limb(P(0, 0, 0), P(0, 2.5f, 0), .07f, .07f, 12).Wood(Oak).Add(Box(.8f, .18f, .2f, .04f).Move(0, 2.5f, 0).Paint(Rose));
        for (int i = 0; i < 11; i++) s.Add(Limb(P(-.34f + i * .068f, 2.56f, 0),
            P(-.5f + i * .1f, 3.24f + .05f * Sin(i * 2.1f), .03f * (i % 3 - 1)), .045f, .035f, 6).Felt(i % 2 == 0 ? "#e8c56f"
                : "#d4ab50", .8f));
        return s;
    }

    /// <summary>
    /// Somebody who has seen nothing, 1.5 high: he stands sideways, has his hands behind his back and his nose in the air, and whistles.
    /// </summary>
    static Solid Polite(string coat, string scarf)
    {
        var s = Limb(P(-.06f, .07f, .05f), P(.02f, .5f, .05f), .075f, .085f, 12).Add(Limb(P(.12f, .07f, -.05f), P(.06f, .5f, -.05f),
            .075f, .085f, 12))
            .Paint(Slate).Add(Egg(.15f, .065f, .09f, 14).Move(-.12f, .06f, .05f).Gloss(Ink, .4f),
                Egg(.15f, .065f, .09f, 14).Move(.06f, .06f, -.05f).Gloss(Ink, .4f),
            Lathe(26, .03f, (0, 0), (.27f, 0), (.25f, .3f), (.13f, .56f), (0, .58f)).Turn(0, 0, -9).Move(0, .43f, 0).Paint(coat),
            // an arm behind his back
            Tube(.08f, .07f, 10, 1, P(.1f, .88f, .16f), P(.3f, .72f, .18f), P(.34f, .56f, .06f)).Paint(coat),
                Ball(.08f, 12).Move(.34f, .54f, .02f).Paint("#f0c8a4"),
            Ringlet(.13f, .05f, 22, 8).Turn(0, 90).Turn(0, 0, -16).Move(.1f, .99f, 0).Paint(scarf),
            Disc(.15f, .03f, .008f, 24).Move(-.03f, .68f, .25f).Paint(Cream),
                Disc(.1f, .04f, .008f, 22).Move(-.03f, .68f, .25f).Paint("#d8372a"),
            Disc(.045f, .05f, .008f, 16).Move(-.03f, .68f, .25f).Paint(Cream));
        // the face looks to the left, and the whole head lies on his neck
        var head = Egg(.21f, .22f, .2f, 26).Paint("#f0c8a4").Add(Egg(.15f, .06f, .065f, 16).Move(-.26f, .01f, 0).Paint("#e79a80"),
            Egg(.06f, .085f, .04f, 14).Move(-.1f, .09f, .165f).Paint(Snow), Ball(.033f, 10).Move(-.14f, .11f, .195f).Paint(Ink),
            Ringlet(.035f, .02f, 14, 6).Turn(90).Move(-.21f, -.1f, .04f).Paint("#b8503f"),
            Egg(.04f, .06f, .03f, 12).Move(.05f, .01f, .19f).Paint("#e79a80"),
            Lathe(24, .015f, (0, 0), (.3f, 0), (.29f, .035f), (.185f, .045f), (.17f, .2f), (0, .23f)).Move(.02f, .13f, 0).Gloss(Ink, .5f));
        s.Add(head.Turn(0, 0, -52).Move(.13f, 1.19f, 0));
        foreach (var (x, y) in new[] { (-.3f, 1.4f), (-.5f, 1.62f) })
            s.Add(Egg(.065f, .05f, .03f, 12).Turn(0, 0, 20).Move(x, y, .05f).Add(Limb(P(x + .055f, y, .05f),
                P(x + .055f, y + .2f, .05f), .016f, .016f, 6),
                Limb(P(x + .055f, y + .2f, .05f), P(x + .14f, y + .13f, .05f), .022f, .016f, 6)).Paint(Cream));
        return s;
    }

    // ---------------------------------------------------------------- 426: the cash register

    /// <summary>
    /// A cash register with three drums in its chest, 5.4 wide and 4.8 high. "1" to "3" roll up and down before them, and "lamp1" to "lamp3" are
    /// lit when
    /// a drum stands. It pulls its own "lever", and blushes when it is golden.
    /// </summary>
    static Toy Till(bool isGolden)
    {
        string enamel = isGolden ? "#e9b84a" : "#557f80", rim = isGolden ? Rose : "#8fb5ae";
        var s = Box(5.2f, 3.2f, .5f, .12f).Move(0, 1.75f, -.5f).Gloss(enamel, .3f)
            .Add(Cut([new(-1.9f, 3.3f), new(1.9f, 3.3f), new(1.5f, 4.75f), new(-1.5f, 4.75f)], .6f, .08f, .2f).Move(0, 0, -.4f)
            .Gloss(enamel, .3f),
            Box(5.4f, .16f, .7f, .04f).Move(0, 3.36f, -.45f).Metal(Brass), Box(5.4f, .2f, .8f, .04f).Move(0, .12f, -.4f).Metal(Brass),
            Cut([new(-1.5f, 3.5f), new(1.5f, 3.5f), new(1.24f, 4.56f), new(-1.24f, 4.56f)], .06f, .015f, .15f).Move(0, 0, -.08f)
            .Paint(Cream),
            Smile(.3f, .14f, .04f).Move(0, 3.8f, 0),
            Egg(isGolden ? .26f : .16f, isGolden ? .15f : .1f, .04f, 16).Move(.78f, 3.84f, -.04f).Mirror().Paint(isGolden ? Coral : Cheek));
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.27f, .32f, .09f, 24).Move(x * .46f, 4.2f, -.02f).Paint(Snow),
            Star(.2f, .05f).Move(x * .46f, 4.2f, .09f).Gloss("#f0a52c", .3f));
        for (int i = 0; i < 3; i++)
        {
            float x = Drum(i);
            s.Add(Box(1.5f, 2.8f, .1f, .04f).Move(x, 1.76f, -.22f).Paint(rim),
                Box(1.36f, 2.66f, .12f, .04f).Move(x, 1.76f, -.2f).Paint(Linen));
            for (int k = 0; k < 5; k++) s.Add(Box(1.36f, .03f, .13f, .005f).Move(x, .64f + k * .56f, -.195f).Paint(Lilac));
        }
        s.Add(Cut([new(0, -.2f), new(.3f, 0), new(0, .2f)], .1f, .02f).Move(-2.68f, 1.76f, 0).Glow(Moon),
            Cut([new(0, -.2f), new(0, .2f), new(-.3f, 0)], .1f, .02f).Move(2.62f, 1.76f, 0).Glow(Moon));
        var toy = new Toy().Part("till", "", P(0, 0, 0), s);
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "till", P(Drum(i), 1.3f, .24f),
            Box(1.3f, .05f, .5f, .015f).Move(0, -.03f, 0).Wood(Plank),
            Box(1.3f, .04f, .4f, .015f).Move(0, .58f, -.08f).Wood(Plank),
                Limb(P(.62f, -.02f, -.2f), P(.62f, .58f, -.2f), .025f, .025f, 6).Mirror().Metal(Brass))
            .Part($"lamp{i + 1}", "till", P(Drum(i), 3.36f, 0), Ball(.17f, 18).Glow("#fff0b0"));
        return toy.Part("lever", "till", P(2.66f, 2.5f, -.3f), Limb(P(0, 0, 0), P(.06f, .95f, .1f), .06f, .05f, 10).Metal(Steel)
            .Add(Ball(.19f, 18).Move(.07f, 1.05f, .1f).Gloss(isGolden ? Coral : "#8a5fa8", .3f)));
    }

    static float Drum(int i) => (i - 1) * 1.62f;
}
