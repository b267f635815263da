using static System.MathF;

namespace Models;

/// <summary>Levels 436 to 438: a bottle at midnight, a music box that can be read, and a bell that pulls its ringer.</summary>
public sealed class StageClocks : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("midnight-bottle", Kind.Thing, Bottle) { Finest = .55f },
        new("read-music-box", Kind.Thing, MusicBox) { Finest = .55f },
        new("bell-ringer", Kind.Thing, Ringer) { Finest = .55f },
        new("duck-paper-hat", Kind.Thing, static () => PaperHat()) { Finest = .7f },
    ];

    const string Sand = CrookedClockTower.Sand, Rust = CrookedClockTower.Rust, Slate = CrookedClockTower.Slate,
        Wine = CrookedClockTower.Wine, Night = CrookedClockTower.Night, Linen = CrookedClockTower.Linen;

    // ---------------------------------------------------------------- 436: midnight

    /// <summary>
    /// A lemonade bottle with a face, 1.7 wide and 3.3 high, and a board that counts with "count3" to "count0". Its "cork" flies with two or
    /// three, and "1" to "7" are what else comes out, "8" to "12" what comes down last.
    /// </summary>
    static Toy Bottle()
    {
        var glass = Lathe(40, .04f, (0, 0), (.78f, 0), (.84f, .2f), (.84f, 1.3f), (.7f, 1.75f), (.3f, 2.2f), (.27f, 2.7f), (.33f, 2.72f),
            (.33f, 2.86f), (0, 2.86f))
            .Gloss("#8fb58a", .15f).Add(Band(.82f, .87f, .35f, 1.2f).Paint(Cream), Face(.5f).Move(0, .92f, .87f),
            Egg(.2f, .16f, .08f, 16).Move(.52f, .6f, .7f).Mirror().Paint("#e58f7c"), Band(.28f, .34f, 2.3f, 2.42f).Metal(Brass));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), Box(2.2f, .3f, 1.8f, .05f).Move(0, .15f, 0).Wood(Oak), CountBoard())
            .Part("bottle", "stage", P(0, .3f, 0), glass)
            .Part("cork", "stage", P(0, 3.4f, 0), Lathe(22, .02f, (0, -.26f), (.24f, -.26f), (.3f, .14f), (0, .14f)).Wood("#d9b27c"),
            Box(1.5f, .06f, .5f, .02f).Move(0, .16f, 0).Wood(Plank)).Part("fizz", "stage", P(0, 3.2f, 0), Fizz());
        for (int i = 0; i < 4; i++) toy.Part($"count{i}", "stage", P(-1.95f, 3.1f, .1f), Digit(i));
        for (int i = 0; i < 12; i++) toy.Part($"{i + 1}", "stage", P(0, 2.6f, -.3f));
        return toy;
    }

    static Solid CountBoard() => Disc(.62f, .12f, .03f, 40).Move(-1.95f, 3.1f, 0).Gloss(Night, .4f)
        .Add(Ringlet(.62f, .07f, 40, 8).Move(-1.95f, 3.1f, .04f).Metal(Brass),
        Limb(P(-1.95f, 2.5f, -.02f), P(-1.95f, 0, -.02f), .06f, .07f, 10).Wood(Oak));

    /// <summary>Figures from 0 to 3, .7 high, that shine.</summary>
    static Solid Digit(int figure)
    {
        if (figure == 0) return Ringlet(.25f, .065f, 32, 8).Size(.8f, 1.15f, 1).Glow("#ffb36b");
        Vector3[] way = figure switch
        {
            1 => [P(-.14f, .16f, 0), P(.04f, .3f, 0), P(.04f, -.3f, 0)],
            2 => [P(-.19f, .16f, 0), P(-.1f, .29f, 0), P(.1f, .29f, 0), P(.19f, .14f, 0), P(.1f, -.04f, 0),
                P(-.2f, -.29f, 0), P(.2f, -.29f, 0)],
            _ => [P(-.17f, .27f, 0), P(.06f, .3f, 0), P(.18f, .16f, 0), P(0, .02f, 0), P(.2f, -.14f, 0),
                P(.06f, -.3f, 0), P(-.18f, -.26f, 0)],
        };
        return Tube(.06f, .06f, 8, 1, way).Glow("#ffe2a0");
    }

    static Solid Fizz()
    {
        var s = new Solid();
        for (int i = 0; i < 22; i++)
        {
            float a = i * 2.4f, high = i * .075f;
            s.Add(Ball(.07f + .04f * (i % 3), 10).Move((.1f + high * .35f) * Sin(a), high, (.1f + high * .35f) * Cos(a))
                .Paint(i % 3 == 0 ? "#f7e7a6" : "#fbf7ec"));
        }
        return s;
    }

    /// <summary>A hat of folded paper, .5 wide.</summary>
    static Solid PaperHat() => Cut([new(-.26f, 0), new(.26f, 0), new(0, .3f)], .16f, .02f, .01f).Paint("#e9c46a")
        .Add(Box(.56f, .07f, .18f, .015f).Move(0, .03f, 0).Paint("#c9705a"));

    // ---------------------------------------------------------------- 437: the music box

    internal static readonly string[] Tones = ["#c4432f", "#f3ead2", "#5f9a4a", "#3f86b0", "#7b55a8", "#d5608f"];

    internal static Vector3 DoorAt(int i) => P(-2.1f + i * .74f, 1.62f + i * .26f, -.4f - i * .04f);

    /// <summary>
    /// A music box, 5 wide and 4.8 high: the pins of its "roller" come up to a comb, each in the colour of the door above it, "1" to "6". "note1"
    /// to "note4" hang on lines above, "balloon1" to "balloon3" are tied to the "crank", and "gap" is where a pin is missing.
    /// </summary>
    static Toy MusicBox()
    {
        var s = Box(5, .34f, 1.7f, .06f).Move(-.1f, .17f, 0).Wood(Walnut).Add(Box(.2f, 1.3f, 1.2f, .04f).Move(-2.52f, .85f, 0).Wood(Oak),
            Box(.2f, 1.3f, 1.2f, .04f).Move(2.3f, .85f, 0).Wood(Oak), Box(4.7f, .07f, .3f, .02f).Move(-.1f, 1.42f, -.12f).Metal(Steel));
        for (int i = 0; i < 6; i++)
        {
            var at = DoorAt(i);
            s.Add(Box(.7f, at.Y + .72f, .4f, .03f).Move(at.X, at.Y / 2 + .36f, -.95f).Paint(i % 2 == 0 ? Sand : "#cdb294"),
                Box(.76f, .09f, .7f, .02f).Move(at.X, at.Y + .74f, -.75f).Paint(Rust),
                Box(.36f, .07f, .5f, .02f).Move(at.X, 1.62f, .02f).Gloss(Tones[i], .3f));
        }
        for (int i = 0; i < 5; i++) s.Add(Limb(P(-2.6f, 3.7f + i * .2f, -.5f), P(2.6f, 3.9f + i * .2f, -.5f), .012f, .012f, 5)
            .Paint(Night));
        var toy = new Toy().Part("box", "", P(0, 0, 0), s).Part("roller", "box", P(-.1f, .88f, .2f), Roller());
        for (int i = 0; i < 6; i++) CrookedClockTower.AddDoors(toy, "box", $"{i + 1}", DoorAt(i), .52f, .56f, Tones[i]);
        toy.Part("crank", "box", P(2.42f, .9f, .2f), Disc(.12f, .1f, .02f, 18).Turn(90).Metal(Brass),
            Limb(P(.06f, 0, 0), P(.06f, .42f, 0), .04f, .04f, 8).Metal(Brass),
            Limb(P(.06f, .42f, 0), P(.36f, .42f, 0), .06f, .06f, 10).Gloss("#b8452f", .4f));
        for (int i = 0; i < 4; i++) toy.Part($"note{i + 1}", "box", P(-1.9f + i * 1.1f, 3.95f + i % 2 * .36f + i * .06f, -.3f));
        for (int i = 0; i < 3; i++) toy.Part($"balloon{i + 1}", "box", P(2.5f, 1.8f, .2f));
        return toy.Part("gap", "roller", P(.1f, .5f, 0))
            .Part("sixth", "roller", P(0, 0, 0), Pin(DoorAt(5).X + .1f, 5 / 6f, .13f, Tones[5]));
    }

    /// <summary>
    /// Brass with pins: those in the colours of the doors stand one after the other, a sixth of a turn apart, so that each comes up to the comb
    /// in its turn.
    /// </summary>
    static Solid Roller()
    {
        var s = Lathe(40, .02f, (0, -2.25f), (.5f, -2.25f), (.5f, 2.25f), (0, 2.25f)).Turn(0, 0, 90).Metal("#e2b04a", .25f);
        for (int i = 0; i < 5; i++) s.Add(Pin(DoorAt(i).X + .1f, i / 6f, .13f, Tones[i]));
        for (int k = 0; k < 44; k++) s.Add(Pin(-2.1f + k * .61f % 4.2f, .7f + k * .2237f, .028f, "#b07f2e"));
        return s;
    }

    static Solid Pin(float x, float turn, float thick, string colour)
    {
        float a = turn * Tau;
        return Limb(P(x, .46f * Cos(a), .46f * Sin(a)),
            P(x, (.5f + thick * 1.6f) * Cos(a), (.5f + thick * 1.3f) * Sin(a)), thick, thick, 10).Gloss(colour, .3f);
    }

    // ---------------------------------------------------------------- 438: the bell-ringer

    /// <summary>
    /// A bell with a sleepy face, 3.2 wide, whose rim holds "jug1" to "jug6", above a "ringer" who is as wide as his rope is long. "1" to "9"
    /// hang on his coat-tails, and "10" to "13" are niches behind him.
    /// </summary>
    static Toy Ringer()
    {
        var frame = Box(5.2f, .2f, .7f, .04f).Move(0, 4.72f, -.5f).Wood(Walnut)
            .Add(Limb(P(2.5f, 0, -.5f), P(2.5f, 4.7f, -.5f), .11f, .11f, 12).Mirror().Wood(Oak),
            Box(2.6f, 1.16f, .3f, .04f).Move(0, .58f, -.95f).Paint(Sand), Box(2.7f, .1f, .8f, .03f).Move(0, 1.2f, -.75f).Paint(Rust));
        var toy = new Toy().Part("loft", "", P(0, 0, 0), frame);
        for (int i = 0; i < 4; i++)
        {
            float x = -.93f + i * .62f;
            toy.On("loft", Box(.5f, .8f, .05f, .02f).Move(x, .66f, -.78f).Paint(Night),
                Box(.56f, .08f, .5f, .02f).Move(x, .22f, -.6f).Wood(Oak));
            toy.Part($"{10 + i}", "loft", P(x, .26f, -.5f));
        }
        toy.Part("bell", "loft", P(-1.3f, 3.78f, -.3f), Bell().Size(.74f), Box(1.9f, .17f, .22f, .04f).Move(.55f, .1f, 0).Paint(Rust),
            Limb(P(0, .1f, 0), P(0, .1f, .3f), .12f, .12f, 14).Metal(Brass));
        for (int i = 0; i < 6; i++) toy.Part($"jug{i + 1}", "bell", P(-1 + i * .4f, -1.16f, .36f - Abs(i - 2.5f) * .07f));
        // a rope from the end of its yoke to the floor
        toy.On("loft", Tube(.055f, .055f, 8, 1, P(0, .5f, .5f), P(.06f, .1f, .56f), P(.4f, .06f, .7f),
            P(.74f, .06f, .5f)).Felt("#ffe08a", .8f),
            Slipper().Turn(25).Move(-.5f, 0, .9f), Slipper().Turn(-15).Move(-.14f, 0, 1.02f))
            .Part("rope", "loft", P(0, .5f, .5f), Limb(P(0, 0, 0), P(0, 4.05f, -.5f), .055f, .055f, 8).Felt("#ffe08a", .8f));
        toy.Part("ringer", "loft", P(0, 0, .2f), RingerBody().Size(.9f)).Part("ringer-head", "ringer", P(0, 1.05f, .1f),
            RingerHead().Size(.9f))
            .Part("tail1", "ringer", P(-.4f, .5f, -.3f), Tail(-1)).Part("tail2", "ringer", P(.4f, .5f, -.3f), Tail(1));
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", "ringer", P(0, .6f, -.5f));
        return toy;
    }

    static Solid Bell() => Lathe(44, .04f, (0, -1.52f), (1.5f, -1.52f), (1.62f, -1.6f), (1.66f, -1.5f), (1.36f, -1.1f), (1.12f, -.5f),
        (.86f, -.14f), (0, -.02f))
        .Metal("#c99a55", .25f).Add(Tube(.05f, .05f, 8, 1, P(.16f, -.78f, 1.1f), P(.34f, -.86f, 1.1f), P(.52f, -.78f, 1.02f)).Mirror()
        .Paint(Ink),
        Egg(.09f, .07f, .05f, 14).Move(0, -1.08f, 1.32f).Paint("#7a4a3c"),
        Egg(.15f, .09f, .05f, 14).Move(.66f, -1, 1.06f).Mirror().Paint(Cheek),
        Ringlet(.2f, .07f, 24, 8).Move(0, .04f, 0).Metal(Steel));

    static Solid RingerBody() => Egg(.86f, .62f, .5f, 36).Move(0, .72f, 0).Felt(Wine, .5f)
        .Add(Egg(.5f, .5f, .2f, 28).Move(0, .72f, .36f).Felt(Linen, .5f), Ball(.05f, 10).Move(0, .9f, .57f).Metal(Brass),
        Ball(.05f, 10).Move(0, .68f, .57f).Metal(Brass),
        // he kicks
        Limb(P(.3f, .3f, .05f), P(.62f, -.02f, .1f), .14f, .1f, 12).Felt(Slate, .5f), Egg(.16f, .09f, .26f, 14).Turn(0, 0, 40)
            .Move(.7f, -.04f, .2f).Felt(Cream, .6f),
        Limb(P(-.3f, .3f, .05f), P(-.4f, -.1f, .14f), .14f, .1f, 12).Felt(Slate, .5f), Egg(.16f, .09f, .26f, 14).Turn(0, 0, -20)
            .Move(-.44f, -.14f, .24f).Felt(Cream, .6f),
        Tube(.14f, .11f, 12, 1, P(.66f, 1, .1f), P(.5f, 1.4f, .42f), P(.1f, 1.84f, .3f)).Felt(Wine, .5f),
        Tube(.14f, .11f, 12, 1, P(-.66f, 1, .1f), P(-.5f, 1.36f, .42f), P(-.06f, 1.66f, .34f)).Felt(Wine, .5f),
        Ball(.14f, 14).Move(.06f, 1.88f, .3f).Paint("#efcbaa"), Ball(.14f, 14).Move(-.02f, 1.68f, .34f).Paint("#efcbaa"),
        Limb(P(0, 1.6f, .34f), P(0, 1.96f, .32f), .09f, .09f, 10).Felt(Coral, .8f));

    /// <summary>What stays on the floor when he leaves it.</summary>
    static Solid Slipper() => Egg(.13f, .07f, .24f, 16).Move(0, .07f, 0).Felt("#5f9a4a", .6f).Add(Ball(.06f, 10).Move(0, .15f, .16f)
        .Felt(Cream, .7f));

    static Solid RingerHead() => Egg(.36f, .3f, .3f, 28).Move(0, .2f, 0).Paint("#efcbaa")
        .Add(Egg(.38f, .14f, .32f, 24).Move(0, .4f, -.04f).Felt(Slate, .6f),
        Ball(.07f, 10).Move(0, .56f, 0).Felt(Cream, .6f), Eyes(.12f, .08f).Move(0, .24f, .27f),
        Ball(.08f, 14).Move(0, .13f, .32f).Paint("#dd9a80"),
        Egg(.07f, .06f, .04f, 12).Move(0, .02f, .28f).Paint("#7a3f42"));

    /// <summary>One half of a coat's tails, to that side.</summary>
    static Solid Tail(int side) => Cut([new(0, .1f), new(side * .7f, -.16f), new(side * .8f, -.44f),
        new(side * .5f, -.5f), new(0, -.3f)], .06f, .02f, .05f).Felt(Wine, .5f);
}
