namespace Sounds;

/// <summary>Buttons and prizes. Whatever has a pitch belongs to F major, the key of the music.</summary>
static class Screens
{
    internal const double C = 523.25, D = 587.33, F = 698.46, G = 783.99, A = 880, C2 = 1046.5, D2 = 1174.7, F2 = 1396.9, A2 = 1760,
        C3 = 2093, F3 = 2793.8;

    internal static Wave Tok(Dice r, double hz, double hard = .6) => Body.Wood.Strike(r, r.Near(hz, .012), hard, .8, .004);
    internal static Wave Bell(Dice r, double hz, double ring = .7) => Body.Chime.Strike(r, hz, .85, ring, .002);
    internal static Wave Glitter(Dice r, double ring) => Bell(r, r.Pick(F3, C3 * 2, A2 * 2, F3 * 2), ring);

    internal static Wave Air(Dice r, double seconds, double from, double to) => Make.Hiss(r, seconds, Noise.Pink)
        .Band(Curve.Line(1, (0, from), (seconds, to)), 1.3)
        .Fade(seconds * .45, seconds * .5);

    // ---------------------------------------------------------------- buttons and panels

    public static Wave Click(Dice r) => Tok(r, r.Turn(A, A * .94, A * 1.06, A * .97, A * 1.03), .7)
        .Add(Tok(r, r.Turn(F2, C2, A2), .9), .002, r.Turn(-4, -2, -6));
    public static Wave Back(Dice r) => Tok(r, F * .75).Add(Tok(r, C * .75), .045, -5);
    public static Wave PanelIn(Dice r) => Air(r, .2, 500, 1700).Add(Tok(r, F), .17, 3).Add(Tok(r, C2), .2, -4);

    /// <summary>A drawer that brings the next thing.</summary>
    public static Wave Switch(Dice r) => new Wave()
        .Add(Tok(r, F * .75, .8))
        .Add(Weapons.Slide(r, .07, 900, 1700), .01, -13)
        .Add(Tok(r, C2, .8), .085, -4);

    /// <summary>A number or a picture pops up.</summary>
    public static Wave Appear(Dice r) => Body.Marimba.Strike(r, F, .55, .5)
        .Add(Air(r, .12, 600, 1500), 0, -13)
        .Add(Tok(r, F2, .5), .004, -12);

    /// <summary>Something light hops up a few steps of wood, and flies.</summary>
    public static Wave Fly(Dice r)
    {
        double[] steps = r.Turn<double[]>([F, A, C2], [C, F, A, C2], [A, F2]);
        return Make.Row(steps.Length, .05, i => Body.Marimba.Strike(r, steps[i], .5, .3)).Add(Air(r, .3, 400, 1100), 0, -22);
    }

    public static Wave Refuse(Dice r) =>
        Make.Row(2, .12, i => Body.Marimba.Strike(r, F / 2 / (1 + .0595 * i), .7, .3).Add(Tok(r, 560 - 60 * i, .8), 0, 2));

    // ---------------------------------------------------------------- money and prizes

    /// <summary>It falls onto wood. The next ones of a heap climb from here.</summary>
    public static Wave Coin(Dice r) => Body.Wood.Strike(r, r.Turn(700, 620, 780, 660), .8, 1.6)
        .Add(Body.Brass.Strike(r, C3, 1, .2, .01), 0, -1)
        .Add(Body.Brass.Strike(r, F3, 1, .2, .01), r.Turn(.055, .03, .09, .07), r.Turn(-3, -9, -1, -6));

    public static Wave Coins(Dice r) =>
        Make.Scatter(r, 16, .8, 1, _ => Body.Brass.Strike(r, r.Pick(C3, F3, A2 * 2), 1, .16, .03).Add(Tok(r, r.Near(700, .2)), 0, -2))
            .Add(Coin(r), .82, 1)
            .Add(Coin(r), 0, -3);           // the first one falls on the beat of a win

    /// <summary>The drawer of a till, a bell, and the change.</summary>
    public static Wave Buy(Dice r) => Tok(r, 420, .8)
        .Add(Body.Steel.Strike(r, 1500, .9, .05), .01, -7)
        .Add(Air(r, .09, 700, 1500), .02, -12)
        .Add(Bell(r, C2), .11, -3)
        .Add(Bell(r, F2, 1), .19)
        .Add(Coins(r).Fade(0, .5), .2, -13);

    public static Wave LevelUp(Dice r) => Score.Line(r, "bells", 400, "f5 a5 c6 f6 _ _")
        .Add(Score.Line(r, "organ", 400, "f4+a4 _ _ a4+c5+f5 _ _ _"), 0, -5)
        .Add(Make.Scatter(r, 22, .9, 1, _ => Glitter(r, .3)), .45, -15);

    /// <summary>A bonus lands: three notes of the music box on a coin.</summary>
    public static Wave Bonus(Dice r) => Score.Line(r, "musicbox", 640, "a5 c6 f6 _ _").Add(Coin(r), .2, -6).Add(Tok(r, 560, .8), 0, -6);

    /// <summary>A gauge fills up and stays full.</summary>
    public static Wave Charged(Dice r) => Score.Line(r, "marimba", 900, "c5 d5 e5 f5 g5 a5 bb5 c6")
        .Add(Bell(r, F2, 1), .53, 1)
        .Add(Make.Scatter(r, 12, .4, 1, _ => Glitter(r, .25)), .55, -13);

    /// <summary>What was won finds its place.</summary>
    public static Wave Award(Dice r) => Tok(r, 420, .9)
        .Add(Bell(r, C2, .9), .005, 1)
        .Add(Bell(r, F2, 1), .07)
        .Add(Bell(r, A2, .8), .14, -3);

    /// <summary>Light runs along a frame.</summary>
    public static Wave Shine(Dice r)
    {
        var run = Make.Row(14, .045, i => Bell(r, r.Pick(F2, A2, C3), .2).Shape(_ => .3 + .05 * i));
        return new Wave().Add(Air(r, .7, 500, 1600), 0, -15).Add(run).Add(Bell(r, C3, .6).Add(Bell(r, F2, .6), 0, 1), .64, 1);
    }

    static Wave Star(Dice r, double hz, int glitter) => Tok(r, 520, .8)
        .Add(Bell(r, hz, .9), .012, 2)
        .Add(Bell(r, hz * 1.5, .6), .06, -7)
        .Add(Make.Scatter(r, glitter, .1 + .02 * glitter, 1.2, _ => Glitter(r, .22)), .05, -14);

    public static Wave Star1(Dice r) => Star(r, F, 5);
    public static Wave Star2(Dice r) => Star(r, A, 10);
    public static Wave Star3(Dice r) => Star(r, C2, 22).Add(Bell(r, F2, 1.3), .14, 1);

    public static Wave Key(Dice r) => Make.Scatter(r, 6, .22, 1, _ => Body.Steel.Strike(r, r.Range(3200, 5200), 1, .12))
        .Add(Body.Steel.Strike(r, 1800, .95, .05), .33, 1)
        .Add(Tok(r, 560, .9), .335, 1)
        .Add(Tok(r, 700, .9), .42, -2)
        .Add(Body.Steel.Strike(r, 3600, 1, .12), 0, -6);

    /// <summary>A lid that creaks, and the music box below it: it knows more than one way up.</summary>
    public static Wave BoxOpening(Dice r)
    {
        string way = r.Turn("c5 f5 a5 c6 f6 _ _", "f5 a5 g5 c6 a6 _ _", "c5 g5 bb5 e6 f6 _ _");
        return Tok(r, r.Near(480), .9)
            .Add(Make.Buzz(.5, Curve.Line(1, (0, 34), (.5, 85)))
                .Band(Curve.Line(1, (0, 800), (.5, r.Near(1500, .2))), 7)
                .Fade(.08, .15), .06, -13)
            .Add(Air(r, .5, 500, 2600), .2, -13)
            .Add(Score.Line(r, "musicbox", 500, way), .5, 1);
    }

    // ---------------------------------------------------------------- the prize wheel

    /// <summary>A wooden wheel with pegs that pass a leather tongue; one turn of the ring.</summary>
    public static Wave ReelRolling(Dice r)
    {
        var wave = new Wave(1, ring: true);
        for (int i = 0; i < 16; i++)
            wave.Mix(Tok(r, i % 4 == 0 ? 640 : 760, .8).Add(Make.Grain(r, 2300, .01), 0, -7), i / 16.0, r.Near(1, .12));
        return wave.Add(Make.Hiss(r, 1, Noise.Pink, ring: true).Band(600), 0, -22);
    }

    /// <summary>The wheel runs out: heavy pegs, none like the last.</summary>
    public static Wave ReelSlow(Dice r)
    {
        var wave = new Wave(1, ring: true);
        for (int i = 0; i < 6; i++)
            wave.Mix(Tok(r, i % 3 == 0 ? 560 : 660, .8).Add(Make.Grain(r, 1900, .014), 0, -6), i / 6.0, r.Near(1, .15));
        return wave;
    }

    // ---------------------------------------------------------------- time

    public static Wave Count(Dice r) => Body.Marimba.Strike(r, F, .8, .7).Add(Tok(r, F2, .9), 0, -8);

    public static Wave Go(Dice r) => Score.Line(r, "organ", 300, "f5+a5+c6 _ _")
        .Add(Bell(r, F2, 1), 0, -2)
        .Add(Body.Skin.Strike(r, 130, .7), 0, -4);

    /// <summary>Two strokes on a small clock. A row of seconds climbs, so it begins on c.</summary>
    public static Wave Warning(Dice r) => Body.Marimba.Strike(r, C, .85, .5)
        .Add(Bell(r, C2, .3), 0, -5)
        .Add(Tok(r, C2, .9), 0, -8)
        .Add(Body.Marimba.Strike(r, C, .75, .35).Add(Tok(r, C2, .8), 0, -6), .17, -5);

    /// <summary>The bell of a boxing ring.</summary>
    public static Wave TimeUp(Dice r) => Make.Row(3, .17, _ => Body.Brass.Strike(r, F, .95, 1.1, .004).Add(Tok(r, 900, .9), 0, -8));

    public static Wave HeartBroken(Dice r) => Body.Porcelain.Strike(r, 900, 1, .8, .05)
        .Add(Hits.Thud(r, 110, .12), 0, -2);

    public static Wave HeartbeatFast(Dice r) => new Wave(.62, ring: true).Mix(Heartbeat(r));

    /// <summary>A typewriter made of wood.</summary>
    public static Wave Typing(Dice r)
    {
        var wave = new Wave(1.2, ring: true);
        for (int i = 0; i < 12; i++)
        {
            var key = Tok(r, r.Pick(1180, 1300, 1420), .8).Add(Make.Grain(r, 3000, .006), 0, -6);
            wave.Mix(key, .1 * i + r.Range(0, .04), r.Range(.5, 1));
        }
        return wave;
    }

    /// <summary>Wind from another side: a gust, and the vane that follows.</summary>
    public static Wave Wind(Dice r) => new Wave()
        .Add(Make.Hiss(r, 1.1, Noise.Pink).Band(Curve.Line(1, (0, 350), (.45, r.Near(1100)), (1.1, 400)), 1.4).Fade(.35, .55))
        .Add(Make.Buzz(.3, Curve.Line(1, (0, 55), (.2, 130), (.3, 80))).Band(r.Near(1700), 9).Fade(.08, .12), .35, -15)
        .Add(Tok(r, 620, .6), .72, -8);

    /// <summary>A drum, and the felt on it: a small loudspeaker knows nothing of the drum.</summary>
    public static Wave Heartbeat(Dice r) => Players.Drum(r, 95, 52, .13, .004)
        .Add(Make.Grain(r, 560, .07, 2), 0, 2)
        .Add(Players.Drum(r, 82, 46, .16, .004), .2, -4)
        .Add(Make.Grain(r, 480, .07, 2), .2, -2)
        .Drive(1.6)
        .Low(900);
}
