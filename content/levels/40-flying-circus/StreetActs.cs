using static System.MathF;

namespace Models;

/// <summary>Levels 397 to 399: trousers as long as the houses, a tangle of ropes, and a tiny car.</summary>
public sealed class StreetActs : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("long-trousers", Kind.Thing, Trousers) { Finest = .46f },
        new("rope-tangle", Kind.Hanging, Tangle) { Finest = .5f },
        new("flyer-rope", Kind.Hanging, static () => Limb(P(0, 0, 0), P(0, 7, 0), .05f, .05f, 6).Felt(FlyingCircus.Straw, .6f)) {
            Finest = .5f },
        new("drum-face", Kind.Hanging, DrumFace) { Finest = .5f },
        new("tiny-car", Kind.Thing, TinyCar) { Finest = .5f },
    ];

    const string Skin = "#f4d8bd", Hair = "#d08a56", Shoe = "#e02a20";

    // ---------------------------------------------------------------- 397: the stilts

    /// <summary>
    /// A clown on stilts, of whom only his trousers can be seen, "leg1" and "leg2", 6 high, and his "head", which looks down between them, upside down. He stands on the ground; "pig" is a
    /// place beside his left ankle.
    /// </summary>
    static Toy Trousers()
    {
        var toy = new Toy().Part("clown", "", P(0, 0, 0));
        foreach (int x in new[] { -1, 1 })
        {
            const string cloth = "#f0a52a";
            var leg = Lathe(26, .03f, (0, -5.5f), (.5f, -5.5f), (.46f, -4), (.42f, -2), (.44f, .4f), (0, .5f)).Size(1, 1, .5f)
                .Felt(cloth, .5f)
                .Add(Lathe(26, .02f, (.4f, -5.56f), (.54f, -5.56f),
                (.54f, -5.36f), (.4f, -5.36f)).Size(1, 1, .52f).Felt(FlyingCircus.Rose, .5f), Limb(P(0, -5.5f, 0), P(0, -5.9f, 0), .1f,
                .1f, 10).Wood(Oak),
                    Egg(.54f, .2f, .6f, 26).Move(0, -5.84f, .34f).Gloss(Shoe, .3f),
                    Egg(.4f, .25f, .3f, 20).Move(0, -5.77f, .66f).Gloss(Shoe, .3f));
            for (int i = -3; i <= 3; i++)
            {
                float a = i * .42f;
                leg.Add(Tube(.055f, .055f, 8, 0,
                    [.. new[] { (.5f, -5.4f), (.46f, -4), (.42f, -2), (.44f, .4f) }.Select(p =>
                    P(p.Item1 * Sin(a), p.Item2, p.Item1 * .5f * Cos(a) - .02f))]).Felt(FlyingCircus.Canvas, .5f));
            }
            for (int i = 0; i < 3; i++) leg.Add(Box(.3f, .3f, .03f, .01f).Turn(0, 0, 12 - i * 17)
                .Move(.1f - i * .1f, -4.7f + i * 1.2f, .255f - i * .008f).Felt(i == 1 ? FlyingCircus.Rose : FlyingCircus.Straw, .5f));
            toy.Part(x < 0 ? "leg1" : "leg2", "clown", P(x * 1.6f, 6, 0), leg);
        }
        // his head hangs down, and so does his hair
        var head = Egg(.56f, .6f, .46f, 34).Paint(Skin).Add(Ball(.15f, 18).Move(0, .02f, .5f).Gloss(Coral, .3f),
            Eyes(.2f, .125f).Move(0, -.2f, .4f), Egg(.3f, .13f, .06f, 18).Move(0, .27f, .39f).Paint(Snow),
            Smile(.24f, .1f, .03f).Turn(0, 0, 180).Move(0, .2f, .45f),
            Egg(.09f, .06f, .03f, 12).Move(.36f, .1f, .31f).Mirror().Paint(Cheek),
            Ball(.26f, 18).Move(.56f, -.22f, -.05f).Mirror().Felt(Hair, .8f),
            Ball(.2f, 16).Move(.48f, -.46f, -.05f).Mirror().Felt(Hair, .8f),
            Ball(.17f, 14).Move(0, -.58f, -.05f).Felt(Hair, .8f));
        for (int i = 0; i < 9; i++) head.Add(Egg(.2f, .08f, .13f, 14).Turn(0, 0, i * 40)
            .Move(.34f * Cos(i * .698f), .66f + .05f * (i % 2), .2f * Sin(i * .698f)).Felt(FlyingCircus.Canvas, .5f));
        toy.Part("head", "clown", P(0, 3.86f, .1f), head,
            Limb(P(0, .6f, -.1f), P(0, 2.4f, -.3f), .34f, .5f, 18).Felt(FlyingCircus.Straw, .5f));
        return toy.Part("pig", "leg1", P(0, -5.9f, 0));
    }

    // ---------------------------------------------------------------- 398: the ropes

    /// <summary>
    /// A beam across the street, 5.4 wide, with a knot as large as a cask and a canvas behind. It is placed by the beam.
    /// </summary>
    static Toy Tangle()
    {
        var s = Box(5.5f, .2f, .4f, .03f).Wood(Oak).Add(Box(5.56f, .06f, .46f, .02f).Move(0, .12f, 0).Paint(FlyingCircus.Dusk),
            Limb(P(2.66f, 0, -.1f), P(2.7f, -6, -.1f), .09f, .11f, 10).Mirror().Wood(Oak));
        var toy = new Toy().Part("beam", "", P(0, 0, 0), s);
        // how not to do it
        var knot = new Solid();
        for (int i = 0; i < 7; i++)
            knot.Add(Ringlet(.3f + .03f * (i % 3), .045f, 26, 6).Turn(i * 51, i * 37)
                .Felt(i % 2 == 0 ? FlyingCircus.Straw : FlyingCircus.Canvas, .6f));
        foreach (float phase in new[] { 0, 2.2f })
            knot.Add(Tube(.03f, .03f, 6, 1, [.. Enumerable.Range(0, 33).Select(i => -2.5f + i * .156f)
                .Select(x => P(x, .3f + .17f * Sin(x * 4.1f + phase),
                .1f + .05f * Cos(x * 4.1f + phase)))]).Felt(phase > 0 ? FlyingCircus.Straw : FlyingCircus.Canvas, .6f));
        toy.Part("knot", "beam", P(0, -.4f, .2f), knot, Eyes(.11f, .08f).Move(0, .02f, .36f),
            Smile(.09f, -.04f, .016f).Move(0, -.14f, .37f));
        // a canvas, so that the flyers stand out
        var canvas = Box(5.2f, 4.5f, .05f, .01f).Move(0, -2.3f, -1.2f).Glow("#154a54");
        for (int i = 0; i < 4; i++) canvas.Add(Box(.34f, 4.5f, .06f, .01f).Move((i - 1.5f) * 1.3f, -2.3f, -1.19f).Glow("#195662"));
        return toy.On("beam", canvas);
    }

    /// <summary>A drum, 2 wide, with a face that suffers at each step: "brows" and "mouth". It is placed by its skin.</summary>
    static Toy DrumFace()
    {
        var s = Lathe(40, .03f, (0, -5), (.96f, -5), (.98f, -1.2f), (1.04f, -1.16f), (1.04f, -1.04f), (.98f, -1), (.98f, -.14f),
            (1.04f, -.12f), (1.04f, 0), (0, 0)).Size(1, 1, .76f).Paint(FlyingCircus.Rose).Where(static p => p.Y > -.01f
            || p.Y is < -1 and > -1.2f, FlyingCircus.Canvas)
            .Add(Eyes(.3f, .18f).Move(0, -.48f, .74f), Egg(.1f, .07f, .03f, 12).Move(.52f, -.72f, .66f).Mirror().Paint(Cheek));
        return new Toy().Part("drum", "", P(0, 0, 0), s)
            .Part("brows", "drum", P(0, -.22f, .76f),
            Egg(.2f, .045f, .05f, 12).Turn(0, 0, -16).Move(.3f, 0, 0).Mirror().Paint(FlyingCircus.Night))
            .Part("mouth", "drum", P(0, -.84f, .76f), Egg(.17f, .08f, .05f, 18).Paint("#7a4450"));
    }

    // ---------------------------------------------------------------- 399: the car

    /// <summary>
    /// A car like a shoe, 1.7 wide, whose "door" is in its side. "1" to "3" are those who get out, and "big" is a larger car, with a door of its own. It is placed by
    /// its street.
    /// </summary>
    static Toy TinyCar()
    {
        var road = Box(5.4f, .12f, 2.3f, .03f).Move(0, -.06f, .1f).Paint("#7c8196")
            .Add(Box(5.5f, .3f, .08f, .02f).Move(0, -.16f, 1.28f).Paint(FlyingCircus.Canvas),
            Limb(P(2, -.1f, .4f), P(2, -5, .4f), .14f, .16f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 7; i++) road.Add(Box(.42f, .02f, .08f, 0).Move(-2.4f + i * .8f, 0, .95f).Paint(FlyingCircus.Canvas),
            Ball(.06f, 8).Move(-2.4f + i * .8f, -.16f, 1.34f).Glow(Lamp));
        var toy = new Toy().Part("street", "", P(0, 0, 0), road).Part("big", "street", P(0, 0, -.5f), Car(FlyingCircus.Sage).Size(1.9f))
            .Part("big-door", "big", P(-.62f, 1.04f, .94f), Door(FlyingCircus.Sage).Size(1.9f));
        toy.Part("car", "street", P(0, 0, .3f), Car(FlyingCircus.Straw)).Part("door", "car", P(-.33f, .55f, .5f), Door(FlyingCircus.Straw));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "street", P(0, .5f, .9f));
        return toy;
    }

    static Solid Door(string paint) => Box(.62f, .66f, .05f, .03f).Move(.31f, 0, 0).Gloss(paint, .25f)
        .Add(Box(.44f, .24f, .06f, .02f).Move(.31f, .16f, 0).Gloss("#6d87a0", .1f), Ball(.035f, 8).Move(.54f, -.08f, .04f).Metal(Brass));

    static Solid Car(string paint)
    {
        var s = Box(1.7f, .58f, .92f, .2f).Move(0, .5f, 0).Gloss(paint, .25f)
            .Add(Egg(.56f, .52f, .46f, 30).Move(-.16f, .8f, 0).Gloss(paint, .25f),
            Box(.66f, .7f, .05f, .02f).Move(-.02f, .56f, .475f).Paint("#3d4259"),
            Egg(.3f, .22f, .3f, 22).Move(.74f, .52f, .12f).Gloss(FlyingCircus.Canvas, .3f),
                Eyes(.15f, .12f).Turn(24).Move(.62f, .86f, .32f), Tube(.03f, .03f, 8, 1, P(.6f, .42f, .47f),
                P(.76f, .36f, .42f), P(.92f, .44f, .26f)).Paint(Ink));
        foreach (int x in new[] { -1, 1 })
            s.Add(Disc(.24f, .14f, .03f, 24).Move(x * .58f, .22f, .42f).Paint("#4c4f60"),
                Disc(.11f, .16f, .02f, 18).Move(x * .58f, .22f, .42f).Paint(FlyingCircus.Canvas));
        for (int i = 0; i < 3; i++) s.Add(Tube(.022f, .022f, 6, 1, P(.34f + i * .13f, .94f - i * .07f, -.14f),
            P(.42f + i * .13f, .98f - i * .07f, 0), P(.34f + i * .13f, .94f - i * .07f, .14f)).Felt(FlyingCircus.Canvas, .5f));
        // there is no room for all those arms and shoes
        foreach (var (x, high, turn) in new[] { (-.52f, .26f, 30f), (-.3f, .34f, 8f), (-.04f, .3f, -14f), (.18f, .24f, -34f) })
            s.Add(Limb(P(0, -.1f, 0), P(0, high, 0), .06f, .05f, 8).Felt(x < -.2f ? FlyingCircus.Rose : FlyingCircus.Dusk, .5f)
                .Add(Egg(.1f, .085f, .09f, 12).Move(0, high + .05f, 0).Paint(Snow)).Turn(0, 0, turn)
                .Move(x, 1.2f - .5f * (x + .17f) * (x + .17f), .05f));
        return s.Add(Tube(.05f, .04f, 8, 1, P(-.8f, .4f, .1f), P(-1, .4f, .1f), P(-1.06f, .5f, .1f)).Metal(Tin));
    }
}
