using static System.MathF;

namespace Models;

/// <summary>
/// A small king holds a tournament, and there are no lances left. Day by day a donkey paints the board for the last one. Here is everybody who takes part.
/// </summary>
public sealed class KingsTournament : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("joust-painter", Kind.Thing, Painter) { Finest = .5f },
        .. Enumerable.Range(1, 9).Select(static day => new Model($"joust-easel-{day}", Kind.Thing, () => Easel(day)) { Finest = .5f }),
    ];

    internal const string Armour = "#a9b5c2", Fur = "#918d9b", Belly = "#dcd5cc", Rose = "#d9a3a8", Straw = "#e2c47f", Hay = "#c9a55c";
    internal const string Robe = "#7d5f8f", Peach = "#f0c8a4", Stone = "#c3bcb4", Mortar = "#a79f9a", Blue = "#8fb2c9", Blush = "#dc9c8f";

    /// <summary>Where the movement of whoever stands first in a level is when that begins. The game gives each line another share, so that nobody marches in step.</summary>
    const float First = .37f;

    /// <summary>The time of a round, if it is to be at a certain moment when the level begins.</summary>
    internal static float Staged(float t, float round, float begins) => (t + begins + (1 - First) * round) % round;

    // ---------------------------------------------------------------- knights

    /// <summary>A bucket to look out of, with a plume. It is placed by its rim, and twice as high as its radius.</summary>
    internal static Solid Helmet(float r, string plume)
    {
        var s = Lathe(28, .06f * r, (0, 0), (.96f * r, 0), (r, .9f * r), (.88f * r, 1.62f * r), (.3f * r, 1.92f * r), (0, 1.95f * r))
            .Metal(Armour)
            .Add(Box(1.5f * r, .42f * r, .5f * r, .1f * r).Move(0, 1.06f * r, .68f * r).Paint(Ink),
                Eyes(.32f * r, .2f * r).Move(0, 1.06f * r, .9f * r),
                Box(.12f * r, 1.2f * r, .1f * r, .03f * r).Move(0, .84f * r, 1.02f * r).Metal(Brass),
                Ringlet(r, .05f * r, 28, 6).Turn(0, 90).Move(0, .06f * r, 0).Metal(Brass));
        for (int i = 0; i < 3; i++) s.Add(Ball(.05f * r, 8).Move((.3f + .16f * i) * r, .5f * r, (.98f - .09f * i) * r).Mirror().Paint(Ink));
        return s.Add(Plume(r, plume));
    }

    static Solid Plume(float r, string colour)
    {
        var s = new Solid();
        for (int i = 0; i < 5; i++)
            s.Add(Tube(.13f * r, .05f * r, 8, 1, P(0, 1.9f * r, 0), P((i - 2) * .16f * r, 2.5f * r, 0),
                P((i - 2) * .42f * r, 2.6f * r - Abs(i - 2) * .16f * r, -.1f * r))
                .Felt(i % 2 == 0 ? colour : Cream, .6f));
        return s;
    }

    /// <summary>A tin knight without arms, 1.35 high with his plume.</summary>
    internal static Solid Knight(string plume)
    {
        var s = Lathe(28, .05f, (0, .16f), (.24f, .16f), (.36f, .42f), (.3f, .7f), (.16f, .76f), (0, .76f)).Metal(Armour)
            .Add(Ringlet(.345f, .035f, 28, 6).Turn(0, 90).Move(0, .36f, 0).Felt(plume), Star(.1f, .04f).Move(0, .56f, .32f).Metal(Brass),
                Limb(P(.15f, .24f, 0), P(.17f, .06f, .02f), .1f, .09f, 10).Mirror().Metal(Steel),
                Egg(.11f, .06f, .18f, 14).Move(.17f, .06f, .08f).Mirror().Metal(Armour),
                Egg(.13f, .11f, .13f, 14).Move(.32f, .66f, 0).Mirror().Metal(Armour));
        return s.Add(Helmet(.25f, plume).Move(0, .74f, 0));
    }

    /// <summary>A pole of a tournament, with stripes. It lies along x and points to the right.</summary>
    internal static Solid Lance(float length, string colour)
    {
        const int stripes = 6;
        var s = new Solid();
        for (int i = 0; i < stripes; i++)
            s.Add(Limb(P(length * i / stripes, 0, 0), P(length * (i + 1) / stripes, 0, 0), .045f - .004f * i, .041f - .004f * i, 8)
                .Paint(i % 2 == 0 ? colour : Cream));
        return s.Add(Lathe(14, .01f, (0, 0), (.15f, 0), (.05f, .14f), (0, .14f)).Turn(0, 0, -90).Move(length * .22f, 0, 0).Metal(Brass));
    }

    /// <summary>A horse's head, .9 high, placed by its neck. It looks to the right, and a little at the player.</summary>
    internal static Solid HorseHead(string colour, string mane)
    {
        var s = Tube(.2f, .15f, 14, .6f, P(0, 0, 0), P(.04f, .3f, 0), P(.14f, .58f, 0)).Felt(colour, .5f)
            .Add(Tube(.18f, .12f, 14, .9f, P(.12f, .62f, 0), P(.3f, .54f, .04f), P(.5f, .42f, .08f)).Felt(colour, .5f),
            Egg(.13f, .12f, .13f, 16).Move(.52f, .41f, .08f).Felt(Cream, .5f),
                Egg(.05f, .13f, .04f, 10).Turn(0, 0, 10).Move(.06f, .84f, .09f).Felt(colour, .5f),
                Egg(.05f, .13f, .04f, 10).Turn(0, 0, 10).Move(.06f, .84f, -.09f).Felt(colour, .5f),
                Egg(.08f, .1f, .05f, 16).Move(.26f, .68f, .15f).Paint(Snow), Egg(.045f, .06f, .03f, 12).Move(.285f, .67f, .19f).Paint(Ink),
                Ball(.022f, 8).Move(.58f, .45f, .17f).Paint(Ink),
                Tube(.018f, .018f, 6, 1, P(.5f, .33f, .2f), P(.42f, .33f, .19f), P(.36f, .38f, .19f)).Paint(Ink),
                Ringlet(.15f, .022f, 20, 6).Turn(78, 0, -30).Move(.38f, .5f, .06f).Paint(Blush));
        for (int i = 0; i < 6; i++) s.Add(Egg(.1f, .08f, .09f, 10).Move(-.16f + .035f * i, .1f + .13f * i, 0).Felt(mane, .6f));
        return s.Add(Egg(.1f, .07f, .08f, 10).Move(.14f, .8f, .05f).Felt(mane, .6f));
    }

    /// <summary>The king of this small country, 1.3 high with his crown, who sits on whatever is below him.</summary>
    internal static Solid King()
    {
        var s = Egg(.42f, .4f, .36f, 26).Move(0, .36f, 0).Felt(Robe, .5f)
            .Add(Ringlet(.26f, .1f, 26, 8).Turn(0, 90).Move(0, .68f, .02f).Felt(Cream, .7f),
            Box(.16f, .56f, .06f, .03f).Turn(0, -8).Move(0, .36f, .35f).Felt(Cream, .7f),
            Ball(.27f, 26).Move(0, .92f, .04f).Felt(Peach, .4f), Egg(.08f, .07f, .08f, 14).Move(0, .9f, .32f).Felt("#e59a86", .4f),
            Egg(.06f, .04f, .03f, 12).Move(.16f, .85f, .25f).Mirror().Felt(Cheek, .4f), Eyes(.1f, .06f).Move(0, 1f, .25f),
            Egg(.14f, .05f, .05f, 14).Turn(0, 0, -14).Move(.11f, .81f, .29f).Mirror().Felt(Cream, .6f),
            Tube(.1f, .08f, 10, 1, P(.32f, .56f, .04f), P(.48f, .44f, .16f), P(.5f, .6f, .24f)).Mirror().Felt(Robe, .5f),
            Ball(.075f, 12).Move(.5f, .64f, .25f).Mirror().Felt(Peach, .4f));
        return s.Add(Crown(.2f).Move(0, 1.12f, .02f));
    }

    internal static Solid Crown(float r)
    {
        var s = Band(.86f * r, r, 0, .5f * r).Metal(Brass);
        for (int i = 0; i < 6; i++) s.Add(Lathe(8, 0, (0, 0), (.3f * r, 0), (0, .7f * r)).Move(0, .46f * r, .92f * r).Turn(i
            * 60).Metal(Brass), Ball(.12f * r, 8).Move(0, 1.18f * r, .92f * r).Turn(i * 60).Paint(Blush));
        return s;
    }

    // ---------------------------------------------------------------- the donkey

    /// <summary>What a donkey has between its legs and its head, from .34 to 1 above the ground. It looks to the right.</summary>
    internal static Solid DonkeyBody() => Egg(.62f, .32f, .29f, 26).Move(0, .7f, 0).Felt(Fur, .6f)
        .Add(Egg(.48f, .2f, .24f, 20).Move(0, .58f, .03f).Felt(Belly, .6f),
        Tube(.22f, .15f, 14, .6f, P(.42f, .78f, 0), P(.6f, 1.04f, .02f), P(.68f, 1.26f, .04f)).Felt(Fur, .6f),
        Tube(.07f, .04f, 8, 1, P(.34f, 1.04f, 0), P(.46f, 1.24f, 0), P(.54f, 1.46f, 0)).Felt(Steel, .6f),
        Tube(.035f, .03f, 8, 1, P(-.6f, .78f, 0), P(-.74f, .66f, 0), P(-.78f, .44f, 0)).Felt(Fur, .6f),
        Egg(.06f, .12f, .06f, 10).Move(-.78f, .36f, 0).Felt(Steel, .6f));

    /// <summary>Its head around the upper end of the neck, at .7 1.34 .04. It looks to the right and at the player.</summary>
    internal static Solid DonkeyHead()
    {
        var s = Egg(.19f, .21f, .22f, 24).Felt(Fur, .6f).Add(Egg(.15f, .13f, .2f, 20).Move(0, -.12f, .22f).Felt(Belly, .6f),
            Ball(.022f, 8).Move(.06f, -.08f, .41f).Mirror().Paint(Ink), Eyes(.1f, .065f).Move(0, .06f, .18f),
            Egg(.07f, .27f, .04f, 16).Turn(0, 0, -16).Move(.16f, .4f, -.03f).Mirror().Felt(Fur, .6f),
            Egg(.04f, .2f, .03f, 12).Turn(0, 0, -16).Move(.16f, .39f, 0).Mirror().Felt(Rose, .6f),
            Egg(.08f, .1f, .07f, 12).Move(0, .21f, .08f).Felt(Steel, .6f));
        return s.Turn(48);
    }

    /// <summary>Two legs beside each other, from the belly to the ground.</summary>
    internal static Solid DonkeyLegs()
    {
        var s = new Solid();
        foreach (int z in new[] { -1, 1 })
            s.Add(Limb(P(0, 0, z * .15f), P(z * .05f, -.42f, z * .15f), .095f, .065f, 10).Felt(Fur, .6f),
                Lathe(12, .01f, (0, 0), (.085f, 0), (.07f, .12f), (0, .12f)).Move(z * .05f, -.54f, z * .15f).Felt(Steel, .4f));
        return s;
    }

    static Toy Painter()
    {
        var brush = Limb(P(-.1f, -.2f, .34f), P(.3f, -.16f, .5f), .018f, .018f, 6).Wood(Oak)
            .Add(Egg(.07f, .04f, .04f, 10).Turn(-20).Move(.35f, -.155f, .52f).Felt(Blush));
        var beret = Egg(.2f, .07f, .2f, 18).Turn(0, 0, 10).Move(.02f, .24f, 0).Felt(Robe, .5f)
            .Add(Ball(.03f, 8).Move(.01f, .32f, 0).Felt(Robe, .5f));
        return new Toy().Part("painter", "", P(0, 0, 0), DonkeyBody(), DonkeyLegs().Move(.36f, .54f, 0), DonkeyLegs().Move(-.36f, .54f, 0))
            .Part("head", "painter", P(.7f, 1.34f, .04f), DonkeyHead(), brush, beret);
    }

    // ---------------------------------------------------------------- the board

    /// <summary>
    /// The board for the last day, as far as it is on each of the nine before: a hoop, planks, and then a ring a day. On the
    /// ninth nobody may look, and on some the donkey paints for the others.
    /// </summary>
    static Toy Easel(int day)
    {
        const float r = .5f;
        if (Rule(day) is { } rule) return rule.Move(0, 1.04f, .1f)
            .Add(Limb(P(.8f, 1.2f, 0), P(.95f, 0, .08f), .035f, .035f, 8).Mirror().Wood(Oak));
        var s = Limb(P(.1f, 1.9f, -.08f), P(.42f, 0, .08f), .035f, .035f, 8).Mirror().Wood(Oak)
            .Add(Limb(P(0, 1.8f, -.1f), P(0, 0, -.55f), .035f, .035f, 8).Wood(Oak),
            Box(.96f, .06f, .16f, .015f).Move(0, .58f, .06f).Wood(Oak));
        var board = Ringlet(r, .035f, 30, 6).Wood(Walnut);
        if (day == 2)
            for (int i = -2; i <= 2; i++) board.Add(Box(.18f, 2 * Sqrt(r * r - .035f * i * i), .04f, .01f).Move(i * .187f, 0, 0)
                .Wood(i % 2 == 0 ? Plank : Oak));
        if (day > 3) board.Add(Face(r, day - 3));
        s.Add(board.Move(0, 1.12f, .1f));
        if (day == 9) s.Add(Cut([new(-.6f, .44f), new(-.2f, .52f), new(.2f, .42f), new(.6f, .5f), new(.5f, 1.5f),
            new(0, 1.76f), new(-.5f, 1.5f)], .14f, .05f, .1f).Move(0, 0, .16f).Felt("#d5c7dd", .6f), Star(.12f, .04f).Move(0, 1.12f, .26f).Metal(Brass));
        return s.Turn(-24);
    }

    /// <summary>Where guests cover each other, when a knight on a rope is quiet, and what becomes of a lamp.</summary>
    static Solid? Rule(int day) => day switch
    {
        3 => Placards.Board(1.3f, (Guests(-.33f, 0, .33f).Put(Placards.Cross(), 0, -.26f, .7f), 1.05f),
            (Guests(-.24f, -.14f, -.04f).Add(Placards.Sight().Move(-.14f, .1f, .18f)).Put(Placards.Tick(), .36f, .32f, .5f), 1.2f)),
        7 => Placards.Board(1.3f, (Lowered(hangs: true).Put(Placards.Cross(), .36f, .3f, .6f), 1.05f),
            (Lowered(hangs: false).Put(Placards.Tick(), .36f, .3f, .6f), 1.05f)),
        8 => Placards.Board(1.3f, (Lamp(.42f).Move(0, .22f, 0), .6f), (Placards.Arrow(No).Turn(0, 0, -35), .7f),
            (Lamp(1).Add(Placards.Sight().Size(.75f, .75f, 1).Move(0, -.16f, .12f)), 1)),
        _ => null,
    };

    const string No = "#e0201c";

    /// <summary>An arrow that goes round so far.</summary>
    internal static Solid Around(float degrees)
    {
        float end = (180 - degrees) * Angles.Degree;
        return Placards.Line(.075f, "#2f6fc4", [.. Enumerable.Range(0, 13).Select(i => (180 - degrees * i / 12) * Angles.Degree)
            .Select(static a => (.41f * Cos(a), .41f * Sin(a)))]).Add(Cut([new(-.15f, -.06f), new(.15f, -.06f), new(0, .16f)], .1f, .01f)
            .Turn(0, 0, -degrees).Move(.41f * Cos(end), .41f * Sin(end), .04f).Paint("#2f6fc4"));
    }

    /// <summary>Three of them at a round table.</summary>
    static Solid Guests(params ReadOnlySpan<float> places)
    {
        string[] coats = ["#2f7fc4", "#d8472f", "#2f9a46"];
        var s = Disc(.46f, .05f, .01f, 36).Size(1, .34f, 1).Move(0, -.24f, 0).Paint("#d9a441");
        for (int i = 0; i < places.Length; i++) s.Add(Placards.Plate(coats[i]).Size(.46f, .46f, 1).Move(places[i], .1f, .05f * i));
        return s;
    }

    /// <summary>The heaviest knight with two bottles: on his rope all of it swings, and on the ground all hangs still.</summary>
    static Solid Lowered(bool hangs)
    {
        var s = Disc(.2f, .06f, .01f, 30).Size(1.15f, .85f, 1).Paint("#5c6f84")
            .Add(Box(.2f, .22f, .08f, .02f).Move(0, .22f, 0).Paint("#5c6f84"),
            Box(.15f, .05f, .1f, .01f).Move(0, .23f, 0).Paint(Ink), Box(.44f, .05f, .09f, .01f).Move(0, -.03f, 0).Paint(Robe),
            Placards.Bottle(No).Size(.5f, .5f, 1).Turn(0, 0, hangs ? 24 : 0).Move(hangs ? .22f : .15f, -.24f, .04f),
            Placards.Bottle().Size(.5f, .5f, 1).Turn(0, 0, hangs ? 24 : 0).Move(hangs ? -.08f : -.15f, -.24f, .04f));
        s.Size(1.2f, 1.2f, 1).Move(0, .06f, 0);
        if (!hangs) return s.Add(Box(.86f, .05f, .05f, .01f).Move(0, -.46f, 0).Paint(Walnut));
        s.Add(Placards.Line(.03f, Walnut, (0, .4f), (0, .56f))).Turn(0, 0, 22).Move(.02f, -.06f, 0);
        foreach (float x in new[] { -.42f, -.5f }) s.Add(Placards.Line(.03f, Ink, (x, -.14f), (x - .03f, 0), (x, .14f)));
        return s;
    }

    /// <summary>A wheel on its ropes with three plates.</summary>
    static Solid Lamp(float size)
    {
        var s = Placards.Line(.035f, Walnut, (-.42f, .16f), (.42f, .16f))
            .Add(Placards.Line(.02f, Walnut, (-.4f, .16f), (0, .46f), (.4f, .16f)));
        for (int i = -1; i <= 1; i++) s.Add(Placards.Plate().Size(.42f, .42f, 1).Move(i * .33f, -.16f, 0),
            Placards.Line(.015f, Ink, (i * .33f, .16f), (i * .33f, 0)));
        return s.Size(size, size, 1);
    }

    /// <summary>So many rings of the board, from outside. What isn't painted yet is white.</summary>
    static Solid Face(float r, int rings)
    {
        string[] paints = [Blue, Cream, Blush, Cream, "#eac67a"];
        var s = new Solid();
        for (int i = 0; i < paints.Length; i++) s.Add(Disc(r * (.97f - .19f * i), .05f + .012f * i, .008f, 30 - 4 * i)
            .Paint(i < rings ? paints[i] : Cream));
        return s;
    }
}
