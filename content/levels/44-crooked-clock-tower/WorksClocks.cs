using static System.MathF;

namespace Models;

/// <summary>Levels 433 to 435: a case that says tick and tock, a stout hourglass, and robots who put the clock back.</summary>
public sealed class WorksClocks : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("tick-tock-case", Kind.Thing, TickTock) { Finest = .55f },
        new("waist-hourglass", Kind.Thing, Hourglass) { Finest = .55f },
        new("waist-shoes", Kind.Thing, static () => Shoes()) { Finest = .6f },
        new("backward-dial", Kind.Thing, BackwardDial) { Finest = .55f },
    ];

    const string Slate = CrookedClockTower.Slate,
        Wine = CrookedClockTower.Wine, Night = CrookedClockTower.Night, Linen = CrookedClockTower.Linen;

    // ---------------------------------------------------------------- 433: tick and tock

    /// <summary>
    /// A clock case with a face, 3 wide and 4.7 high, and two doors for cheeks: "tick" has two spots, "tock" has five. Trays with feet, "1" to
    /// "5", run out of them; "sound1" and "sound2" are what it says, small and large.
    /// </summary>
    static Toy TickTock()
    {
        var s = Box(2.1f, 2.6f, 1, .08f).Move(0, 1.3f, -.6f).Wood(Walnut)
            .Add(Box(2.4f, .26f, 1.2f, .06f).Move(0, .13f, -.55f).Wood(Oak), Box(2.5f, .2f, 1.2f, .06f).Move(0, 2.66f, -.55f).Wood(Oak));
        Vector2[] crown = [new(-1.15f, 0), new(1.15f, 0), new(1.15f, 1.1f), new(.7f, 1.6f), new(0, 1.86f),
            new(-.7f, 1.6f), new(-1.15f, 1.1f)];
        s.Add(Cut(crown, .9f, .05f, .12f).Move(0, 2.72f, -.6f).Wood(Walnut), CrookedClockTower.Dial(.92f).Move(0, 3.56f, -.1f),
            Eyes(.3f, .17f).Move(0, 3.74f, .02f), Ball(.12f, 16).Move(0, 3.5f, .06f).Gloss("#c9705a", .3f),
            Ball(.14f, 14).Move(.95f, 4.5f, -.4f).Mirror().Metal(Brass), Ball(.16f, 14).Move(0, 4.66f, -.5f).Metal(Brass),
            Box(.66f, 1.9f, .05f, .02f).Move(0, 1.35f, -.12f).Paint(Night),
            Box(7.4f, .1f, .6f, .02f).Move(0, Runway - .05f, .3f).Wood(Plank),
            Box(7.4f, .06f, .05f, .01f).Move(0, Runway - .16f, .56f).Paint(Wine),
            Limb(P(2.3f, 0, .3f), P(2.3f, Runway, .3f), .06f, .06f, 8).Mirror().Wood(Oak));
        var toy = new Toy().Part("case", "", P(0, 0, 0), s)
            .Part("mouth", "case", P(0, 3.24f, .02f), Egg(.2f, .13f, .05f, 20).Paint("#7a3f42"),
            Egg(.12f, .05f, .04f, 14).Move(0, -.06f, .03f).Paint(Pink))
            .Part("pendulum", "case", P(0, 2.2f, -.05f), Limb(P(0, 0, 0), P(0, -1.1f, 0), .025f, .025f, 8).Metal(Brass),
            Disc(.24f, .08f, .02f, 26).Move(0, -1.2f, 0).Metal(Brass, .2f));
        toy.Part("tick", "case", P(-1.1f, 1.36f, 0), CaseDoor(.5f, 2)).Part("tock", "case", P(1.1f, 1.36f, 0), CaseDoor(.8f, 5));
        toy.Part("sound1", "case", P(-1.5f, 3.5f, 0), Waves(2).Size(-.62f, .62f, .62f)).Part("sound2", "case", P(1.42f, 3.5f, 0), Waves(4));
        for (int i = 0; i < 5; i++) toy.Part($"{i + 1}", "case", P(0, Runway + .36f, -.6f), RunningTray());
        return toy;
    }

    /// <summary>A door with a frame that stands out like a cheek, around the middle of its sill, and as many spots as come out.</summary>
    static Solid CaseDoor(float wide, int spots)
    {
        float high = spots > 2 ? 1.24f : .86f;
        return Box(wide + .1f, high, .9f, .14f).Move(0, high / 2, 0).Wood(Oak)
            .Add(Box(wide - .06f, high - .16f, .94f, .1f).Move(0, high / 2, 0).Paint(spots > 2 ? "#dd8f7a" : "#e9b9a0"),
            Board(spots).Size(spots > 2 ? 1 : .66f).Move(0, high / 2, .5f));
    }

    const float Runway = 1.2f;

    /// <summary>A board with spots like those of dice.</summary>
    static Solid Board(int spots)
    {
        var s = Box(.66f, .66f, .08f, .05f).Paint(Cream);
        Vector2[] at = spots == 2 ? [new(-.15f, .15f), new(.15f, -.15f)]
            : [new(-.19f, .19f), new(.19f, -.19f), new(.19f, .19f), new(-.19f, -.19f), new(0, 0)];
        foreach (var p in at) s.Add(Disc(.075f, .04f, .008f, 18).Move(p.X, p.Y, .045f).Paint(spots > 2 ? "#b8452f" : Ink));
        return s;
    }

    /// <summary>Curved lines to the right, as from a bell.</summary>
    internal static Solid Waves(int count)
    {
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            float r = .2f + i * .2f;
            s.Add(Tube(.035f + i * .008f, .035f + i * .008f, 8, 1, [.. Enumerable.Range(0, 7).Select(k => (k - 3) * .24f)
                .Select(a => P(r * Cos(a), r * Sin(a), 0))]).Paint(i % 2 == 0 ? "#c9705a" : Cream));
        }
        return s;
    }

    /// <summary>A tray that runs on two feet, placed by its board.</summary>
    static Solid RunningTray() => Box(.84f, .06f, .4f, .02f).Move(0, -.03f, 0).Wood(Plank)
        .Add(Limb(P(.16f, -.06f, 0), P(.24f, -.26f, 0), .03f, .03f, 8).Metal(Steel),
        Egg(.12f, .05f, .08f, 12).Move(.28f, -.3f, .03f).Gloss("#7d4b3c", .4f),
        Limb(P(-.16f, -.06f, 0), P(-.2f, -.26f, 0), .03f, .03f, 8).Metal(Steel),
        Egg(.12f, .05f, .08f, 12).Move(-.16f, -.3f, .03f).Gloss("#7d4b3c", .4f));

    // ---------------------------------------------------------------- 434: the waist

    /// <summary>
    /// A stout lady of brass hoops around her belt, 4.4 wide and 4.7 high, who can stand on her head. Drones are at "1" to "9", which don't
    /// turn with her.
    /// </summary>
    static Toy Hourglass()
    {
        var s = new Solid();
        foreach (int half in new[] { -1, 1 })
        {
            for (int i = 0; i < 4; i++)
                s.Add(Ringlet(Bulge(i * .5f + .32f), .036f, 48, 6).Turn(0, 90).Move(0, half * (i * .5f + .32f), 0)
                    .Metal(i % 2 == 0 ? Brass : "#c9a06a", .25f));
            for (int k = 0; k < 6; k++)
            {
                float a = (k + .5f) * Tau / 6;
                s.Add(Tube(.022f, .022f, 6, 1, [.. Enumerable.Range(0, 8).Select(i => i * .265f)
                    .Select(y => P(Bulge(y) * Sin(a), half * y, Bulge(y) * Cos(a)))]).Metal("#c9a06a", .25f));
            }
            s.Add(Lid(1.3f, .12f, 40).Size(1, 1, .8f).Move(0, half * 1.95f, 0).Wood(half > 0 ? Walnut : Oak));
        }
        // the far half of the glass, and the sand that runs through it
        s.Add(Lathe(48, .02f, [.. Enumerable.Range(-9, 19).Select(static i => i * .21f).Select(static y => (Bulge(Abs(y)) - .03f, y))]).Keep(static p => p.Z < 0).Paint("#cfeaf2", Surface.Glass, .1f));
        s.Add(Belt(.5f, .2f).Move(0, -.05f, 0), LadyHead().Move(0, 2.02f, 0));
        foreach (int x in new[] { -1, 1 })
            s.Add(Tube(.1f, .07f, 12, 1, P(x * 1.7f, .9f, .1f), P(x * 2.15f, .5f, .2f), P(x * 1.6f, .05f, .35f), P(x * .62f, 0, .5f))
                .Paint(Linen),
                Ball(.12f, 14).Move(x * .62f, 0, .52f).Paint(Cream));
        var toy = new Toy().Part("stand", "", P(0, 0, 0)).Part("lady", "stand", P(0, 2.3f, 0), s);
        toy.On("stand", Lathe(40, .03f, (0, .5f), (1.2f, .5f), (1.36f, .8f), (.9f, 1.06f), (.3f, 1.5f), (0, 1.62f)).Move(0, 0, -.2f).Felt("#f0a92c", .9f),
            Limb(P(0, 1.4f, -.2f), P(0, 2.5f, -.2f), .07f, .05f, 10).Felt("#f0a92c", .9f));
        for (int i = 0; i < 9; i++) toy.Part($"{i + 1}", "stand", P(0, 3.4f, 0));
        return toy;
    }

    static float Bulge(float y) => .36f + 1.35f * Sin(Math.Min(1, y / 1.15f) * PI / 2) - Math.Max(0, y - 1.15f) * .5f;

    internal static Solid Belt(float radius, float high) => Band(radius - .06f, radius, -high / 2, high / 2).Gloss("#a23f34", .4f)
        .Add(Box(high * 1.5f, high * 1.35f, .06f, .02f).Move(0, 0, radius + .02f).Metal(Brass, .2f),
        Box(high * .9f, high * .75f, .07f, .01f).Move(0, 0, radius + .025f).Gloss("#7c2d28", .4f));

    static Solid LadyHead()
    {
        var s = Egg(.4f, .3f, .34f, 28).Move(0, .24f, 0).Paint("#f0d2b6").Add(Egg(.43f, .2f, .34f, 26).Move(0, .38f, -.06f).Felt(Wine, .7f),
            Face(.24f).Move(0, .27f, .33f), Lid(.5f, .05f, 30).Move(0, .5f, 0).Felt(Slate, .5f),
            Lathe(24, .02f, (0, 0), (.28f, 0), (.24f, .16f), (0, .18f))
            .Move(0, .52f, 0).Felt(Slate, .5f));
        return s.Add(Ball(.08f, 12).Move(.2f, .62f, .22f).Paint("#c9705a"), Ball(.06f, 10).Move(.32f, .58f, .2f).Paint(Cream));
    }

    /// <summary>Two shoes with buckles on a step, 4.6 wide and .62 high: what the lady stands on.</summary>
    static Solid Shoes()
    {
        var s = Box(4.6f, .36f, 1.3f, .06f).Move(0, .18f, 0).Wood(Plank).Add(Box(4.7f, .08f, 1.4f, .03f).Move(0, .36f, 0).Wood(Oak));
        return s.Add(Egg(.44f, .22f, .56f, 22).Move(.52f, .5f, .12f).Mirror().Gloss(Wine, .3f),
            Box(.24f, .16f, .08f, .02f).Turn(0, -30).Move(.52f, .66f, .42f).Mirror().Metal(Brass));
    }

    // ---------------------------------------------------------------- 435: back again

    const float DialHigh = 2.05f, DialRim = 1.6f;

    /// <summary>
    /// A great dial, 3.2 wide, on whose rim "robot1" and "robot2" push its "minute" hand back; discs turn with its "hours" at "1" to "6", and
    /// drones fly beside it at "7" to "10". "back" is what the hand stirs up while it runs backwards.
    /// </summary>
    static Toy BackwardDial()
    {
        var s = CrookedClockTower.Dial(1.46f, Brass, "#f3e6c8").Move(0, DialHigh, -.5f)
            .Add(Ringlet(1.54f, .11f, 56, 8).Move(0, DialHigh, -.48f).Wood(Walnut),
            Box(3, .3f, 1, .06f).Move(0, .15f, -.5f).Wood(Oak),
            Limb(P(1, .2f, -.6f), P(1.2f, DialHigh - .9f, -.6f), .13f, .1f, 12).Mirror().Wood(Walnut));
        var toy = new Toy().Part("dial", "", P(0, 0, 0), s)
            .Part("hour", "dial", P(0, DialHigh, -.3f), CrookedClockTower.Hand(.6f, .11f))
            .Part("hours", "dial", P(0, DialHigh, -.24f))
            .Part("minute", "dial", P(0, DialHigh, -.12f), CrookedClockTower.Hand(2.45f, .15f, "#d8372a"))
            .Part("back", "minute", P(0, 0, -.08f), Stir());
        for (int i = 0; i < 6; i++)
        {
            float a = i * Tau / 6;
            toy.Part($"{i + 1}", "hours", P(1.14f * Sin(a), 1.14f * Cos(a), 0));
        }
        for (int i = 6; i < 10; i++) toy.Part($"{i + 1}", "dial", P(0, DialHigh, .5f));
        for (int i = 1; i < 3; i++) toy.Part($"walk{i}", "dial", P(0, DialHigh, -.3f)).Part($"robot{i}", $"walk{i}", P(0, DialRim, 0));
        return toy;
    }

    /// <summary>Arcs behind a hand that turns to the left.</summary>
    static Solid Stir()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float r = .42f + i * .2f;
            s.Add(Tube(.045f, .008f, 8, 1, [.. Enumerable.Range(0, 9).Select(k => .2f + k * (.09f + .02f * i))
                .Select(a => P(r * Sin(a), r * Cos(a), 0))]).Paint("#d8372a"));
        }
        return s;
    }
}
