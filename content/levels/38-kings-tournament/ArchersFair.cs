using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Levels 379 and 380: a tub that empties itself over a knight, and the board of the last day.</summary>
public sealed class ArchersFair : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sly-tub", Kind.Hanging, Tub) { Finest = .55f },
        new("wet-knight", Kind.Thing, static () => WetKnight(false)) { Finest = .55f },
        new("wet-knight-umbrella", Kind.Thing, static () => WetKnight(true)) { Finest = .55f },
        new("board-donkey", Kind.Thing, BoardDonkey) { Finest = .8f },
        new("fair-board", Kind.Hanging, FairBoard) { Finest = .9f },
        new("royal-stand", Kind.Thing, RoyalStand) { Finest = .55f },
        new("stops-sign", Kind.Thing, static () => Placards.HeldByHare(1.2f,
            (Carrier(eats: false).Put(Placards.Cross(), .38f, -.3f, .6f), 1.1f),
            (Carrier(eats: true).Put(Placards.Sight(Placards.RedPen), -.12f, .26f, .8f), 1.1f))) { Finest = .56f },
        new("fair-tents", Kind.Thing, Tents) { Finest = .5f },
    ];

    public override IEnumerable<Movement> Movements =>
    [
        new("sly-tub/empties", Tub, TubRound, false, static (_, t) => TubAt(t)),
        new("wet-knight/rides", static () => WetKnight(false), TubRound, false, static (_, t) => WetAt(t)),
        new("board-donkey/walks", BoardDonkey, Walk, true, static (_, t) => DonkeyAt(t)),
    ];

    // ---------------------------------------------------------------- 379: all of it in the air

    /// <summary>Seconds of a wave, when the lance hits the rim, and when the last things fall.</summary>
    const float TubRound = 10, Hit = 2.1f, Rains = 7.2f;
    const int Load = 10;

    /// <summary>A tub with a sly mouth, and what it is full of, "1" to "10". It hangs from two ropes, and is placed by its rim.</summary>
    static Toy Tub()
    {
        var s = Lathe(34, .03f, (0, -.86f), (.62f, -.86f), (.82f, 0), (.72f, 0), (.6f, -.3f), (0, -.3f)).Wood("#b98655")
            .Add(Ringlet(.8f, .035f, 34, 6).Turn(0, 90).Move(0, -.08f, 0).Metal(Steel),
            Ringlet(.67f, .035f, 34, 6).Turn(0, 90).Move(0, -.68f, 0).Metal(Steel),
            Face(.4f, .3f).Turn(0, 10).Move(0, -.32f, .77f),
            Limb(P(.07f, -.1f, .84f), P(.36f, -.02f, .78f), .03f, .025f, 8).Mirror().Paint(Walnut));
        var toy = new Toy().Part("ropes", "", P(0, 0, 0), Limb(P(.84f, -.1f, 0), P(.84f, 5, 0), .022f, .022f, 6).Mirror().Paint(Cream))
            .Part("tub", "ropes", P(0, -.1f, 0), s);
        for (int i = 1; i <= Load; i++) toy.Part($"{i}", "ropes", P(0, 0, 0));
        return toy;
    }

    static Pose TubAt(float t)
    {
        float tips = Curves.Soft(Hit, Hit + .45f, t) * (1 - Curves.Soft(Rains + .8f, Rains + 2, t));
        var pose = new Pose().Turn("tub", 0, 0, -128 * tips + 5 * Curves.Ring(t - Hit - .45f, 1.5f, 1.6f));
        for (int i = 0; i < Load; i++)
        {
            // in the tub, in a bunch in the air, and down
            float up = Curves.Soft(Hit, Hit + .7f, t), falls = Curves.Soft(Rains, Rains + 1.1f, t);
            var (x, y) = Heap(i);
            pose.Shift($"{i + 1}", x + .1f * up * Sin(t * 1.3f), y + .1f + up * (.85f + .1f * Sin(t * 1.9f)) - 2.6f * falls * falls, 1.2f
                * falls)
                .Turn($"{i + 1}", 0, 0, 12 * up * Sin(t * 2.2f + i));
        }
        return pose;
    }

    /// <summary>Three below, four above them, and three on top.</summary>
    static (float X, float Y) Heap(int i) => i < 3 ? ((i - 1) * .46f, 0) : i < 7 ? ((i - 4.5f) * .46f, .46f) : ((i - 8) * .46f, .92f);

    /// <summary>He rides a hobby-horse to the right, and drips. His "lance" is too long for him. He stands on the ground.</summary>
    static Toy WetKnight(bool umbrella)
    {
        var s = Knight("#7fa9bd").Move(0, .12f, 0).Add(HorseHead("#c69d78", Cream).Size(.85f).Move(.46f, .5f, .14f),
            Limb(P(.46f, .55f, .14f), P(-.56f, .14f, .14f), .035f, .035f, 8).Wood(Oak),
            Disc(.11f, .05f, .01f, 18).Move(-.58f, .11f, .14f).Wood(Walnut),
            Egg(.9f, .03f, .5f, 26).Move(0, .02f, .1f).Gloss("#8ec3d6", .1f));
        for (int i = 0; i < 6; i++) s.Add(Egg(.03f, .06f, .03f, 8).Move((i - 2.5f) * .16f, .34f + .3f * (i % 3), .4f)
            .Gloss("#8ec3d6", .1f));
        if (umbrella)
        {
            s.Add(Limb(P(-.34f, .7f, .1f), P(-.34f, 1.9f, .1f), .022f, .022f, 6).Wood(Walnut),
                Disc(.16f, .03f, .008f, 20).Turn(0, -55).Move(-.1f, 2.16f, .47f).Paint(Ink));
            for (int i = 0; i < 8; i++) s.Add(Cut([new(0, 0), new(.31f, -.72f), new(-.31f, -.72f)], .03f, .006f).Turn(0, -58).Turn(i * 45)
                .Move(-.34f, 2.3f, .1f).Felt(i % 2 == 0 ? Robe : Cream, .6f));
        }
        return new Toy().Part("rider", "", P(0, 0, 0), s).Part("lance", "rider", P(.2f, .74f, .36f), Lance(2.1f, Robe),
            Egg(.1f, .1f, .1f, 12).Metal(Armour));
    }

    static Pose WetAt(float t)
    {
        float comes = Curves.Soft(0, Hit, t), flees = Curves.Soft(Rains + .3f, Rains + 1.6f, t);
        return new Pose().Shift("rider", -1.5f * (1 - comes) + .2f * flees, .07f * Abs(Sin(t * 8)) * (1 - comes), 0)
            .Turn("rider", 0, 0, -5 * comes + 3 * Curves.Ring(t - Rains - .9f, 3, 1.5f)).Turn("lance", 0, 0, 38 + 18 * comes);
    }

    // ---------------------------------------------------------------- 380: thirteen shots

    /// <summary>A straw disc with three rings in its middle, placed by that.</summary>
    static Toy FairBoard()
    {
        var s = Disc(Straws, .16f, .05f, 52).Felt(Straw, .8f);
        for (int i = 1; i <= 5; i++) s.Add(Ringlet(Straws * (1 - .08f * i), .035f, 40, 6).Move(0, 0, .07f).Felt(Hay, .8f));
        s.Add(Disc(Five, .2f, .012f, 40).Paint(Blue), Disc(Five * .76f, .215f, .012f, 36).Paint(Cream),
            Disc(Five * .52f, .225f, .012f, 36).Paint(Blue), Disc(Five * .36f, .232f, .012f, 36).Paint(Cream),
            Disc(Ten, .24f, .012f, 32).Paint(Red), Disc(Fifteen, .28f, .012f, 24).Paint(Sun));
        // most have missed so far
        foreach (var (x, y) in new[] { (-.72f, .5f), (-.86f, -.12f), (.62f, .68f), (.8f, -.38f), (-.4f, -.86f), (.12f, .9f) })
            s.Add(Limb(P(x, y, 0), P(x * 1.06f, y + .05f, .55f), .022f, .02f, 6).Wood(Walnut),
                Cut([new(-.09f, -.07f), new(.09f, -.07f), new(0, .12f)], .03f, .005f).Move(x * 1.06f, y + .05f, .55f).Felt(Blush, .4f));
        return s;
    }

    const float Straws = 1.14f, Five = .5f, Ten = .111f, Fifteen = .037f;

    /// <summary>Seconds of a whole walk there and back.</summary>
    const float Walk = 32;

    /// <summary>A donkey with a frame on its back, "board", 10 above the ground. It walks to and fro.</summary>
    static Toy BoardDonkey()
    {
        var toy = new Toy().Part("donkey", "", P(0, 0, 0), DonkeyBody(), Box(.5f, .08f, .5f, .03f).Move(-.1f, 1, 0).Felt(Robe, .5f))
            .Part("head", "donkey", P(.7f, 1.34f, .04f), DonkeyHead())
            .Part("fore", "donkey", P(.36f, .54f, 0), DonkeyLegs()).Part("hind", "donkey", P(-.36f, .54f, 0), DonkeyLegs());
        // a block on its saddle, and two straps round its belly
        var frame = Cut([new(-.3f, -1.14f), new(.46f, -1.14f), new(.34f, -.5f), new(-.34f, -.5f)], .16f, .03f).Move(0, 0, -.06f).Wood(Oak);
        foreach (float x in new[] { -.3f, .12f }) toy.On("donkey", Ringlet(.315f, .045f, 30, 6).Turn(90).Size(1, 1, .95f).Move(x, .72f, 0)
            .Felt("#b5473f", .5f));
        toy.Part("board", "donkey", P(-.18f, 2.16f, 0), frame).On("head", Thistle(.4f).Turn(0, 0, -70).Move(.1f, -.22f, .36f));
        return toy.Part("thistles", "", P(0, 0, 0), [.. stops.Select(static x => Thistle(.5f).Move(x + 1, 0, .5f)
            .Add(Thistle(.36f).Turn(0, 0, -20).Move(x + 1.1f, 0, .5f), Thistle(.4f).Turn(0, 0, 24).Move(x + .9f, 0, .5f)))]);
    }

    /// <summary>The same on a board: it hurries, or it stands and eats.</summary>
    static Solid Carrier(bool eats)
    {
        const string fur = "#8d889c";
        float step = eats ? 0 : .12f;
        var s = Disc(.22f, .05f, .01f, 30).Size(1.2f, .6f, 1).Move(-.12f, -.12f, 0).Paint(fur)
            .Add(Placards.Plate().Size(.72f, .72f, 1).Move(-.12f, .26f, 0),
            Placards.Line(.05f, fur, (-.28f, -.16f), (-.28f - step, -.42f)),
            Placards.Line(.05f, fur, (-.24f, -.16f), (-.24f + step, -.42f)),
            Placards.Line(.05f, fur, (.02f, -.16f), (.02f - step, -.42f)), Placards.Line(.05f, fur, (.06f, -.16f), (.06f + step, -.42f)));
        if (!eats) return s.Add(Placards.Line(.07f, fur, (.08f, -.08f), (.24f, .14f), (.38f, .08f)),
            Placards.Line(.035f, fur, (.23f, .14f), (.2f, .32f)),
            Placards.Line(.025f, Ink, (-.44f, -.06f), (-.54f, -.06f)), Placards.Line(.025f, Ink, (-.43f, -.16f), (-.56f, -.16f)),
            Placards.Line(.025f, Ink, (-.46f, -.26f), (-.54f, -.26f)));
        return s.Add(Placards.Line(.07f, fur, (.08f, -.08f), (.24f, -.12f), (.32f, -.24f)),
            Placards.Line(.035f, fur, (.23f, -.1f), (.3f, .06f)),
            Placards.Line(.035f, "#3f8f46", (.42f, -.44f), (.42f, -.28f)),
            Cut([new(-.05f, 0), new(.05f, 0), new(.11f, .15f), new(-.11f, .15f)], .08f, .01f)
            .Move(.42f, -.28f, .03f).Paint("#a63fb0"));
    }

    /// <summary>Where it likes to stand, for what grows there.</summary>
    static readonly float[] stops = [-1.8f, -.35f, 1.8f];

    static Solid Thistle(float high) => Limb(P(0, 0, 0), P(0, high, 0), .03f, .02f, 6).Felt(Leaf, .5f)
        .Add(Egg(.1f, .1f, .1f, 12).Move(0, high, 0).Felt("#7f9f6a", .5f), Lathe(12, 0, (0, 0), (.07f, 0), (.13f, .15f), (0, .12f)).Move(0, high + .05f, 0).Felt("#b069b5", .6f),
        Egg(.16f, .04f, .05f, 10).Turn(0, 0, 30).Move(.14f, high * .5f, 0).Mirror().Felt("#7f9f6a", .5f));

    /// <summary>Where it is at each time. It rests now and then, longest in the middle.</summary>
    static readonly float[] way = [0, -.35f, 1.2f, .95f, 3, 1.8f, 5.4f, -.35f, 6.6f, -.35f, 9.4f, -1.8f, 10.6f, -1.8f, 13.6f, 0, 17.6f, 0, 20.6f, 1.8f,
        21.8f, 1.8f, 25, -.12f, 26, -.12f, 28.6f, -1.5f, 29.6f, -1.5f, Walk, -.35f];

    static Pose DonkeyAt(float t)
    {
        t = Staged(t, Walk, 12.8f);
        float x = Curves.Keys(t, way), pace = (Curves.Keys(Min(Walk, t + .05f), way) - Curves.Keys(Max(0, t - .05f), way)) * 10,
            step = Sin(x * 8.8f) * Min(1, Abs(pace) * 3.4f);
        // it walks back to the left backwards: it has looked at the board long enough
        return new Pose().Shift("donkey", x, .04f * Abs(step), 0).Turn("donkey", 0, 0, 1.6f * step).Turn("fore", 0, 0, 24 * step)
            .Turn("hind", 0, 0, -24 * step).Turn("head", 0, 0, Abs(pace) < .1f ? -18 + 5 * Sin(t * 9) : 4 * step);
    }

    /// <summary>The king's place under an awning, 3 wide. "friend" stands on it, 5 above the ground.</summary>
    static Toy RoyalStand()
    {
        var s = Box(2.9f, 1, 1.1f, .03f).Move(0, .5f, 0).Wood(Plank).Add(Fittings.Awning(3, 1, .3f, 10, Robe, Cream).Move(0, 3.1f, 0),
            Limb(P(1.36f, .9f, .4f), P(1.36f, 3.1f, .4f), .05f, .05f, 8).Mirror().Wood(Oak),
            Box(2.9f, .08f, .08f, .02f).Move(0, 1.5f, .52f).Wood(Oak));
        for (int i = 0; i < 7; i++) s.Add(Cut([new(-.2f, 0), new(.2f, 0), new(0, -.4f)], .03f, .01f).Move((i - 3) * .42f, .96f, .58f)
            .Felt(i % 2 == 0 ? Robe : Shade, .5f));
        s.Add(Box(.8f, .5f, .6f, .04f).Move(.68f, 1.2f, -.1f).Felt("#a2586a", .5f),
            Box(.8f, 1.2f, .1f, .04f).Move(.68f, 1.8f, -.4f).Felt("#a2586a", .5f), King().Size(.85f).Move(.68f, 1.42f, 0));
        return new Toy().Part("stand", "", P(0, 0, 0), s).Part("friend", "stand", P(-.66f, 1, .1f));
    }

    /// <summary>Three tents with pennants, 6 wide.</summary>
    static Toy Tents()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            string colour = i == 0 ? Blue : i == 1 ? Blush : "#b8a5c6";
            var at = P((i - 1) * 1.5f, 0, i == 1 ? -.7f : 0);
            s.Add(Lathe(16, .03f, (0, 0), (.66f, 0), (.62f, .86f), (.72f, .9f), (.06f, 1.8f), (0, 1.8f)).Felt(colour, .6f)
                .Add(Cut([new(-.2f, 0), new(.2f, 0), new(0, .76f)], .1f, .01f).Move(0, .02f, .62f).Felt(Steel, .5f),
                Limb(P(0, 1.7f, 0), P(0, 2.3f, 0), .025f, .02f, 6).Wood(Oak),
                Cut([new(0, 0), new(.46f, .11f), new(0, .22f)], .03f, .006f).Move(0, 2.06f, 0).Felt(Cream, .5f)).Move(at));
        }
        return s;
    }
}
