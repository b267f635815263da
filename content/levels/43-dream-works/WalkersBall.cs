/*
 * Builds three models: a house front by night, the same front at dawn, and an empty dance floor
 * with nine marked places. House shapes the fixed front as one solid, then hangs movable doors,
 * robots, notes and empty vase places on it as named parts. One index from 0 to 2 runs through the
 * house: DoorAt and StandAt turn it into positions, while Leaf and Player both call Instrument
 * with it, so the sign on a door shows what the robot of that number plays.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 430: three doors for wooden walkers, who would like to dance, and a band of robots above them.</summary>
public sealed class WalkersBall : Chapter
{
    /// <summary>
    /// Both house models come from the same method and carry the same part names, so code that
    /// addresses "leaf1" or "robot2" fits either one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("ball-house", Kind.Thing, static () => House(false)) { Finest = .55f },
        new("ball-floor", Kind.Thing, Floor) { Finest = .6f },
        new("ball-house-dawn", Kind.Thing, static () => House(true)) { Finest = .55f },
    ];

    const string Lilac = DreamWorks.Lilac, Rose = DreamWorks.Rose, Moon = DreamWorks.Moon, Linen = DreamWorks.Linen,
        Night = DreamWorks.Night;

    /// <summary>
    /// A front with three doors and a balcony, 5.4 wide and 4.9 high, at 58 in the hall. "leaf1" to "leaf3" are their doors, "robot1" to
    /// "robot3" play the
    /// fiddle, the drum and the trumpet above them, with "notes1" to "notes3", and "1" to "3" are places for vases. In the morning the sun has
    /// come.
    /// </summary>
    static Toy House(bool isDawn)
    {
        // The boards of the balcony are centred at 2.6 and .1 thick, so their top is at 2.65, the
        // height at which robots and vases are placed below.
        var s = Box(5.5f, .5f, .4f, .04f).Move(0, 2.32f, -.3f).Paint(isDawn ? "#e9b9a4" : Night)
            .Add(Box(5.6f, .1f, 1, .03f).Move(0, 2.6f, -.1f).Wood(Plank),
            Box(5.62f, .16f, .05f, .015f).Move(0, 2.58f, .41f).Paint(Linen));
        // Centres and widths of the four wall pieces, paired by index; the gaps between them are
        // the doorways. The first piece ends at -2.1 + .65 = -1.45 and the second begins at -.52 -
        // .07 = -.59, which leaves .86 around -1.02, the value of DoorAt(0). Change these together
        // with DoorAt.
        float[] walls = [-2.1f, -.52f, .43f, 2.04f];
        float[] wides = [1.3f, .14f, .1f, 1.42f];
        for (int i = 0; i < 4; i++) s.Add(Box(wides[i], 2.2f, .4f, .04f).Move(walls[i], 1.1f, -.3f).Paint(isDawn ? "#e9b9a4" : Night));
        foreach (float x in new[] { -2.12f, 2.05f }) s.Add(Disc(.36f, .06f, .02f, 32).Move(x, 1.3f, -.08f)
            .Glow(isDawn ? "#ffe0a8" : "#f0c484"),
            Ringlet(.37f, .05f, 32, 8).Move(x, 1.3f, -.05f).Paint(Linen), Box(.05f, .7f, .04f, .01f).Move(x, 1.3f, -.05f).Paint(Linen),
            Box(.7f, .05f, .04f, .01f).Move(x, 1.3f, -.05f).Paint(Linen), Box(.9f, .16f, .2f, .04f).Move(x, .78f, 0).Paint(Rose));
        // Lit panels stand behind the front, at -.9, and show once a leaf swings open.
        for (int i = 0; i < 3; i++) s.Add(Box(.86f, 2.1f, .06f, .02f).Move(DoorAt(i), 1.05f, -.9f).Glow(isDawn ? "#ffe0a8" : "#e8b878"));
        // The string of lamps hangs in four arcs, because Abs folds each half wave of the sine
        // upwards every 5.5 lamps. Subtracting the sag makes the arcs hang down, by at most .2.
        for (int i = 0; i < 22; i++)
        {
            float x = -2.7f + i * .257f, sag = .2f * Abs(Sin(i * PI / 5.5f));
            s.Add(Ball(.075f, 10).Move(x, 2.42f - sag, .42f).Glow(i % 3 == 0 ? "#ffb0a0" : i % 3 == 1 ? Moon : "#b8dcff"));
        }
        // The sun is part of the fixed front, so it can't be moved apart from the house.
        if (isDawn) s.Add(Sun());
        var toy = new Toy().Part("house", "", P(0, 0, 0), s);
        for (int i = 0; i < 3; i++)
        {
            // The part sits .42 left of the middle of the doorway and Leaf draws its panel .42 to
            // the right again, so the door fills the opening but turns about its edge.
            toy.Part($"leaf{i + 1}", "house", P(DoorAt(i) - .42f, 0, -.08f), Leaf(i))
                .Part($"robot{i + 1}", "house", P(StandAt(i), 2.65f, -.1f),
                Player(i))
                .Part($"notes{i + 1}", "house", P(StandAt(i) + .1f, 4.3f, .1f), Notes()).Part($"{i + 1}", "house",
                    P(StandAt(i) + .82f, 2.65f, .1f));
        }
        return toy;
    }

    /// <summary>Nine places for dancers, "1" to "9", with a garland of flowers around each.</summary>
    static Toy Floor()
    {
        // The root has no shape of its own and only carries the nine places.
        var toy = new Toy().Part("floor", "", P(0, 0, 0));
        // Subtracting 4 centres the row: the places run from -2 to 2, .5 apart.
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", "floor", P((i - 4) * .5f, 0, 0), Garland().Move(0, .42f, 0));
        return toy;
    }

    static Solid Garland()
    {
        // The ring is laid flat first, to match the flowers, which are set out in x and z.
        var s = Ringlet(.27f, .025f, 20, 6).Turn(0, 90).Felt(Pine, .6f);
        for (int i = 0; i < 8; i++) s.Add(Ball(.06f, 8).Move(.28f * Sin(i * Tau / 8), .02f * (i % 2), .28f * Cos(i * Tau / 8))
            .Felt(i % 3 == 0 ? Pink : i % 3 == 1 ? Cream : "#f2c14e", .6f));
        return s;
    }

    /// <summary>
    /// Middles of the doorways, listed singly because they are not evenly spaced. It is internal,
    /// so callers outside this class may depend on these numbers too.
    /// </summary>
    internal static float DoorAt(int i) => i == 0 ? -1.02f : i == 1 ? -.03f : .9f;

    /// <summary>
    /// Robots stand 1.8 apart, at -2.1, -.3 and 1.5, not exactly above the doors. The vase places,
    /// .82 further right, fall beside them.
    /// </summary>
    static float StandAt(int i) => -2.1f + i * 1.8f;

    /// <summary>A door of .84 with the sign of an instrument, which turns about its left edge.</summary>
    static Solid Leaf(int i) => Box(.82f, 2, .07f, .02f).Move(.42f, 1.02f, 0).Paint(i == 0 ? Rose : i == 1 ? "#8fb5ae" : Lilac)
        .Add(Box(.6f, .7f, .09f, .03f).Move(.42f, .5f, 0).Paint(Linen), Disc(.25f, .1f, .02f, 26).Move(.42f, 1.44f, 0).Paint(Linen),
            Ball(.05f, 10).Move(.74f, .98f, .05f).Metal(Brass),
        Instrument(i).Size(.36f).Move(.42f, 1.44f, .07f));

    /// <summary>A fiddle, a drum or a trumpet, about 1 high, around its middle.</summary>
    static Solid Instrument(int i) => i switch
    {
        0 => Egg(.26f, .22f, .1f, 20).Move(0, -.3f, 0).Add(Egg(.2f, .18f, .1f, 18).Move(0, 0, 0)).Gloss("#b56a34", .3f)
            .Add(Box(.08f, .6f, .07f, .02f).Move(0, .36f, .03f).Wood(Walnut), Box(.03f, .7f, .03f, .005f).Move(0, .02f, .12f).Paint(Cream),
                Ball(.07f, 10).Move(0, .68f, .02f).Wood(Walnut)),
        1 => Disc(.42f, .5f, .03f, 30).Gloss("#4f95a8", .3f).Add(Disc(.38f, .54f, .02f, 30).Paint(Cream),
            Ringlet(.42f, .05f, 30, 8).Move(0, 0, .25f).Metal(Brass)),
        _ => Lathe(24, .01f, (0, -.5f), (.06f, -.5f), (.06f, .1f), (.14f, .34f), (.34f, .5f), (.3f, .5f), (.1f, .32f), (0, .2f))
            .Turn(0, 0, -50)
            .Metal(Brass, .2f)
            .Add(Ringlet(.16f, .035f, 24, 6).Size(1.5f, .8f, 1).Turn(0, 0, 40).Metal(Brass)),
    };

    /// <summary>A robot with a bow tie, 1.5 high, and his instrument.</summary>
    static Solid Player(int i)
    {
        string tin = i == 0 ? "#a9bcc9" : i == 1 ? "#c9b9a0" : "#a5bda8";
        var s = Box(.66f, .6f, .44f, .08f).Move(0, .5f, 0).Paint(tin)
            .Add(Limb(P(.17f, 0, 0), P(.17f, .24f, 0), .08f, .08f, 10).Mirror().Metal(Steel),
            Box(.7f, .56f, .5f, .1f).Move(0, 1.14f, 0).Paint(tin),
            Eyes(.16f, .1f).Move(0, 1.2f, .25f), Smile(.12f, .05f, .02f).Move(0, 1.0f, .26f),
                Limb(P(0, 1.4f, 0), P(0, 1.6f, 0), .02f, .02f, 6).Metal(Steel), Ball(.07f, 12).Move(0, 1.64f, 0).Glow(Moon),
            Cut([new(0, .02f), new(.14f, .08f), new(.14f, -.08f), new(0, -.02f)], .05f, .01f).Mirror().Move(0, .8f, .25f).Gloss(Rose, .3f));
        // The drum is held low in front of the belly, the fiddle and the trumpet higher and to one
        // side.
        var at = i == 1 ? P(0, .44f, .5f) : P(i == 0 ? .3f : .36f, .84f, .36f);
        // Size and tilt come before the move, so the instrument turns about its own middle and not
        // about the robot's feet.
        s.Add(Instrument(i).Size(i == 1 ? .8f : .7f).Turn(0, 0, i == 0 ? -50 : 0).Move(at));
        // A drummer's hands are level and .3 to either side; for the others one hand stays out at
        // .5 and the other reaches to the middle.
        return s.Add(Limb(P(.36f, .68f, 0), P(i == 1 ? .3f : .5f, .74f, .46f), .07f, .06f, 10).Paint(tin),
            Limb(P(-.36f, .68f, 0), P(i == 1 ? -.3f : -.02f, .74f, .46f), .07f, .06f, 10).Paint(tin));
    }

    static Solid Notes()
    {
        var s = new Solid();
        foreach (var (x, y) in new[] { (-.3f, 0f), (.12f, .16f), (.5f, -.04f) })
            s.Add(Egg(.1f, .075f, .04f, 12).Turn(0, 0, 20).Move(x, y, 0),
                Limb(P(x + .085f, y, 0), P(x + .085f, y + .36f, 0), .02f, .02f, 6),
                Limb(P(x + .085f, y + .36f, 0), P(x + .22f, y + .24f, 0), .03f, .015f, 6));
        // The heads, stems and flags get their light here, all at once.
        return s.Glow(Moon);
    }

    /// <summary>The sun above the roof, which has come in.</summary>
    static Solid Sun()
    {
        var s = Disc(1.1f, .1f, .04f, 52).Glow("#ffd277").Move(0, 4.1f, -.9f);
        // Fifteen rays at 24 degrees fill the circle. Each is cut pointing up around the origin,
        // turned, and only then lifted to the sun's middle; moved first, it would swing around the
        // house's origin instead.
        for (int i = 0; i < 15; i++) s.Add(Cut([new(-.12f, 1.22f), new(.12f, 1.22f), new(0, i % 2 == 0 ? 1.75f : 1.5f)], .06f, .01f)
            .Turn(0, 0,
            i * 24).Move(0, 4.1f, -.9f).Glow("#ffe3a0"));
        return s;
    }
}
