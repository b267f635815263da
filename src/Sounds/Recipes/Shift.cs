using static Sounds.Screens;

namespace Sounds;

/// <summary>The night shift in the toy factory: guns with a crank, a nutcracker, a showman, pies, and a gate that gives in.</summary>
static class Shift
{
    // ---------------------------------------------------------------- guns with a crank: four shots a turn, each a small one

    /// <summary>One turn of the crank, half a second: eight teeth, and the knob that passes the top.</summary>
    public static Wave Crank(Dice r)
    {
        var wave = new Wave(.5, ring: true);
        for (int i = 0; i < 8; i++)
            wave.Mix(Tok(r, i % 4 == 0 ? 640 : 790, .85).Add(Make.Grain(r, 2100, .006), 0, -8), i / 16.0, r.Near(1, .15));
        return wave.Add(Make.Hiss(r, .5, Noise.Pink, ring: true).Band(900), 0, -19);
    }

    static Wave Puff(Dice r, double bright, double t60) =>
        Make.Hiss(r, t60 * 1.3).Low(Curve.Glide(r.Near(bright), 900, t60 * .6)).Decay(.0004, t60);

    /// <summary>Peppercorns through a copper tube.</summary>
    public static Wave PepperMill(Dice r) => Puff(r, 7000, .06)
        .Add(Hits.Thud(r, 210, .05), 0, 1)
        .Add(Body.Wood.Strike(r, r.Near(560), .9), 0, -2)
        .Add(Make.Scatter(r, 9, .08, 1, _ => Make.Grain(r, r.Range(1500, 3800), .008)), .008, -5);

    /// <summary>Each shot is a note of the organ, and no two neighbours are alike.</summary>
    public static Wave BarrelOrgan(Dice r) =>
        Score.Line(r, "organ", 500, r.Turn("f4", "c5", "g4", "d5", "a4", "f5", "c4", "g5") + " .").Fade(0, .05)
        .Add(Puff(r, 3200, .05), 0, -2)
        .Add(Hits.Thud(r, 190, .05), 0, 1);

    /// <summary>Needle, bobbin, table.</summary>
    public static Wave SewingMachine(Dice r) => Puff(r, 5200, .035)
        .Add(Body.Steel.Strike(r, r.Turn(1350, 1150, 1600, 1450), .95, .06), 0, -1)
        .Add(Body.Wood.Strike(r, r.Turn(330, 420, 290, 380), .85, 1.1, .06), .001, 1)
        .Add(Make.Pluck(r, r.Near(880), .12, .8), .03, -8)
        .Add(Tok(r, 700, .8), .06, -7);

    /// <summary>A squirt: the valve, the jet, and what drips.</summary>
    public static Wave FirePump(Dice r) => Make.Hiss(r, .13).Band(Curve.Glide(r.Near(800), 2600, .1), 1).Decay(.002, .12)
        .Add(Hits.Thud(r, 170, .06), 0, 1)
        .Add(Body.Brass.Strike(r, r.Near(900), .8, .08), 0, -6)
        .Add(Make.Scatter(r, 5, .12, 1, _ => Make.Tone(.03, t => r.Near(700, .01) * (1 + 14 * t), 1).Decay(.002, .03)), .04, -6);

    /// <summary>Hopper off, a slap on its bottom at .64 s, hopper on.</summary>
    public static Wave Refill(Dice r) => Weapons.Clack(r, 1500, 470)
        .Add(Booths.Creak(r, .2, 40, 90, 900), .06, -9)
        .Add(Make.Scatter(r, 40, .5, 1, _ => Make.Grain(r, r.Range(900, 2600), .012)), .28, -6)
        .Add(Hits.Thud(r, 170, .08).Add(Make.Grain(r, 1100, .03), 0, 1), .64, 3)
        .Add(Make.Scatter(r, 14, .2, 1.5, _ => Make.Grain(r, r.Range(900, 2400), .012)), .66, -7)
        .Add(Weapons.Clack(r, 1300, 420), 1.1, 1)
        .Add(Tok(r, 760, .9), 1.19, -4);

    // ---------------------------------------------------------------- the nutcracker

    /// <summary>Two rows of wooden teeth.</summary>
    public static Wave Jaw(Dice r) => Body.Wood.Strike(r, r.Turn(610, 520, 690, 565), 1, .8)
        .Add(Body.Wood.Strike(r, r.Turn(930, 1100, 820, 1010), 1, .5), .003, -2)
        .Add(Make.Grain(r, 1500, .012), 0, -4)
        .Add(Hits.Thud(r, 160, .05), .012, -6);

    /// <summary>The jaw snaps, a cork flies to the end of its string, and the string hums.</summary>
    public static Wave CorkShot(Dice r) => Jaw(r)
        .Add(Make.Tone(.06, Curve.Glide(r.Turn(420, 520, 350), r.Turn(1050, 1300, 880), .03), 1, .3).Decay(.001, .05), .01, 2)
        .Add(Make.Hiss(r, .16, Noise.Pink).Band(Curve.Line(1, (0, 900), (.16, 2100)), 2).Fade(.02, .06), .03, -8)
        .Add(Make.Pluck(r, r.Turn(233, 294, 196), .4, .6), r.Turn(.2, .16, .24), -2);

    /// <summary>He drops behind his drum; a shot at it sounds like that, too, only firmer.</summary>
    public static Wave Drum(Dice r) => Body.Skin.Strike(r, r.Turn(233, 196, 262), .9, 1.1, .06)
        .Add(Body.Wood.Strike(r, r.Turn(560, 640, 480), .9), 0, 0)
        .Add(Make.Hiss(r, .2).Band(r.Turn(1900, 2500, 1500), .7).Decay(.002, .15), .004, -5);

    /// <summary>He falls like a shelf: hat, teeth, boots, and the drum that rolls away.</summary>
    public static Wave NutcrackerFalls(Dice r) => Body.Wood.Strike(r, r.Near(260), .9, 1.4)
        .Add(Make.Scatter(r, 13, .5, 1.2, _ => Body.Wood.Strike(r, r.Range(260, 900), .95, .9)), .05, -2)
        .Add(Drum(r), r.Near(.5), -1)
        .Add(Make.Row(5, .085, i => Jaw(r).Shape(_ => 1 - .17 * i)), .62, -7);

    // ---------------------------------------------------------------- the showman, and his pies

    /// <summary>The cane meets the floor, and the whole hall hears it.</summary>
    public static Wave Cane(Dice r) => Room.Hall.Around(Body.Wood.Strike(r, r.Near(390), 1, 2)
        .Add(Hits.Thud(r, 90, .2), 0, -4)
        .Add(Body.Brass.Strike(r, r.Near(830), .9, .5), 0, -4)
        .Add(Make.Grain(r, 1500, .03), 0, -2), -11).Fade(0, .3);

    /// <summary>His last bow: a long breath, a bump, and the golden hat that turns on its brim until it lies.</summary>
    public static Wave LastBow(Dice r)
    {
        var sigh = Throat.Call(r, .7, Curve.Line(1, (0, 150), (.15, r.Near(196)), (.7, 82)), r.Pick("oau", "aou"), .92, .25, .25);
        var wave = sigh.Fade(.03, .2).Add(Body.Wood.Strike(r, 360, .9, 1.5).Add(Hits.Thud(r, 100, .14), 0, -5), .66, 2);
        double at = .78;
        for (int i = 0; i < 12; i++, at += .15 * Math.Pow(.84, i))
            wave.Add(Body.Brass.Strike(r, r.Near(880, .03), .8, .16, .01), at, -5 - i);
        return wave;
    }

    /// <summary>A pie is on its way: it wobbles, and comes nearer.</summary>
    public static Wave PieFlies(Dice r)
    {
        double turns = r.Turn(7, 9, 5.5), low = r.Turn(330, 415, 277);
        double Wobble(double t) => Math.Sin(2 * Math.PI * turns * t);
        return Make.Hiss(r, .7, Noise.Pink)
            .Band(t => 2 * low + 900 * t + 260 * Wobble(t), 1.8)
            .Shape(t => (.3 + t) * (1 + .5 * Wobble(t)))
            .Fade(.06, .12)
            .Add(Make.Tone(.66, t => low + 170 * t + 24 * Wobble(t), 1, .2).Fade(.1, .12), 0, -7);
    }

    /// <summary>Cream on glass, a cherry, and the tin that slides down.</summary>
    public static Wave PieSplat(Dice r) => Hits.Thud(r, 125, .12)
        .Add(Make.Hiss(r, .22).Low(Curve.Glide(r.Near(3600), 500, .12)).Decay(.002, .17), 0, 2)
        .Add(Make.Scatter(r, 18, .35, 1.6, _ => Make.Grain(r, r.Range(350, 1300), .03, 2)), .03, -5)
        .Add(Make.Tone(.07, Curve.Glide(500, 1100, .05), 1, .1).Decay(.002, .06), .2, -7)
        .Add(Make.Buzz(.4, Curve.Line(1, (0, 95), (.4, 46))).Band(760, 5).Fade(.08, .2), .35, -13)
        .Add(Body.Tin.Strike(r, 560, .7, 1), .8, -9);

    /// <summary>A pie that was hit in the air: a soft burst, and the tin goes on alone.</summary>
    public static Wave PieBursts(Dice r) => Make.Hiss(r, .14).Low(Curve.Glide(r.Near(5200), 700, .07)).Decay(.0008, .1)
        .Add(Hits.Thud(r, 150, .08), 0, 1)
        .Add(Body.Tin.Strike(r, r.Near(620, .1), .9, 1.2), .004, -5)
        .Add(Make.Scatter(r, 16, .4, 1.4, _ => Make.Grain(r, r.Range(400, 1500), .025, 2)), .05, -8);

    /// <summary>Blue glass, and all its soda at once.</summary>
    public static Wave Siphon(Dice r) => Body.Glass.Strike(r, r.Turn(1150, 920, 1400), 1, .6, .05)
        .Add(Make.Hiss(r, .05).Low(8000).Decay(.0003, .04), 0, -1)
        .Add(Hits.Thud(r, 170, .07), 0, -4)
        .Add(Make.Hiss(r, .4).Band(Curve.Glide(r.Near(900), 2900, .2), .7).Decay(.02, .4), .02, -5)
        .Add(Make.Scatter(r, 20, .6, 1.3, late => Make.Tone(.03, t => (1200 - 700 * late) * (1 + 14 * t), 1).Decay(.002, .03)), .08, -9)
        .Add(Make.Hiss(r, 1)
            .Band(Curve.Line(1, (0, r.Turn(3600, 2700, 4300)), (1, r.Turn(2200, 1500, 2900))), .9)
            .Low(6000)
            .Shape(Curve.Line(.6, (0, 0), (.05, 1), (1, 0))), .04, -12);

    // ---------------------------------------------------------------- the hall

    static Wave Chain(Dice r, double seconds) => Make.Row((int)(seconds / .055), .055, i =>
        Body.Steel.Strike(r, r.Near(i % 2 == 0 ? 980 : 1180, .04), .85, .035).Add(Tok(r, 420, .7), 0, -3));

    /// <summary>The great gate goes up on its chains in 1.5 s.</summary>
    public static Wave GateOpens(Dice r) => Body.Steel.Strike(r, 410, .9, .3)
        .Add(Hits.Thud(r, 105, .14), 0, -5)
        .Add(Chain(r, 1.25), .12, -2)
        .Add(Make.Buzz(1.2, Curve.Line(1, (0, 38), (1.2, 74))).Band(520, 3).Fade(.2, .3), .12, -10)
        .Add(Body.Steel.Strike(r, 520, .9, .35).Add(Body.Wood.Strike(r, 380, .9, 1.5), 0, 0).Add(Hits.Thud(r, 120, .1), 0, -7), 1.45, 1);

    /// <summary>A side door: a latch, a roller, a stop, in .7 s.</summary>
    public static Wave DoorsOpen(Dice r) => Weapons.Clack(r, 1100, 360)
        .Add(Make.Hiss(r, .6, Noise.Pink).Band(Curve.Line(1, (0, 420), (.6, 820)), 1.2).Fade(.1, .1), .04, -7)
        .Add(Body.Wood.Strike(r, 240, .8, 1.5), .66, 1);

    /// <summary>Somebody wants to come through: planks bend, bolts jump.</summary>
    public static Wave GateHit(Dice r) => Body.Wood.Strike(r, r.Turn(300, 250, 360), .95, 2, .06)
        .Add(Hits.Thud(r, r.Near(95), .16), 0, -3)
        .Add(Body.Wood.Strike(r, r.Turn(560, 470, 680), .95, 1.2), .003, -1)
        .Add(Body.Steel.Strike(r, r.Near(720), .9, .2), .004, -5)
        .Add(Make.Scatter(r, 9, .4, 1.3, _ => Body.Steel.Strike(r, r.Range(900, 1900), .9, .06)), .05, -9)
        .Add(Booths.Creak(r, .3, 60, 34, 520), .2, -10);

    /// <summary>It gives in.</summary>
    public static Wave GateBreaks(Dice r) => GateHit(r)
        .Add(Make.Hiss(r, .3).Low(Curve.Glide(6000, 700, .1)).Decay(.0008, .22), 0, -1)
        .Add(Make.Scatter(r, 34, .8, 1.4, _ => Body.Wood.Strike(r, r.Range(220, 1500), .95, 1.1)), .04, 0)
        .Add(Body.Wood.Strike(r, 330, .9, 2.2).Add(Hits.Thud(r, 84, .22), 0, -2), .82, 1);

    // ---------------------------------------------------------------- what happens to the player

    /// <summary>A green hand slaps on the glass, and squeaks down from .5 s on.</summary>
    public static Wave Hand(Dice r) => Make.Hiss(r, .1).Band(r.Turn(1000, 1400), .7).Decay(.001, .07)
        .Add(Hits.Thud(r, 140, .08), 0, -3)
        .Add(Body.Glass.Strike(r, r.Turn(470, 560), .6, .5), 0, -1)
        .Add(Make.Row(3, .035, _ => Make.Grain(r, r.Near(900), .02)), .02, -4)
        .Add(Make.Buzz(.85, t => (r.Turn(430, 520) - 170 * t) * (1 + .05 * Math.Sin(2 * Math.PI * 11 * t)), .3)
            .Band(t => r.Turn(1500, 1150) - 500 * t, 6)
            .Shape(t => .35 + .65 * Math.Pow(Math.Sin(2 * Math.PI * 2.6 * t), 2))
            .Fade(.08, .3), .5, -15);

    /// <summary>Right between the ears: a wooden head, and a small bell that knows it.</summary>
    public static Wave HeadHit(Dice r) => Body.Wood.Strike(r, r.Near(700, .03), 1, 1.3)
        .Add(Bell(r, C2, .5), .03, -1)
        .Add(Bell(r, F2, .7), .09, 1);

    /// <summary>The box of gold: it lands at .26 s, the lid flies at .44, and the sum runs from .5 on.</summary>
    public static Wave GoldBox(Dice r) => new Wave()
        .Add(Make.Hiss(r, .25, Noise.Pink).Band(Curve.Line(1, (0, 1500), (.25, 500)), 1.5).Fade(.1, .03), 0, -12)
        .Add(Hits.Thud(r, 105, .15).Add(Body.Wood.Strike(r, 220, .85, 1.6), 0, 0), .26, 1)
        .Add(Booths.Lid(r), .44, -3)
        .Add(Make.Row(16, .07, i => Body.Brass.Strike(r, (i % 3) switch { 0 => C3, 1 => F2, _ => A2 }, .9, .12, .01)
            .Add(Tok(r, 700, .7), 0, -3)), .5, -5)
        .Add(Bell(r, F2, .7), 1.66)
        .Add(Bell(r, A2, .7), 1.72, -3);
}
