namespace Sounds;

/// <summary>What boxes, straw and felt say when they fall apart.</summary>
static class Crashes
{
    /// <summary>Nails give way, boards fall on boards.</summary>
    public static Wave Crate(Dice r) => new Wave()
        .Add(Body.Wood.Strike(r, r.Near(180, .1), .9, 1.4, .05))
        .Add(Make.Grain(r, 1300, .03), 0, -2)
        .Add(Hits.Thud(r, 95, .1), 0, -3)
        .Add(Make.Scatter(r, 9, .12, 2, _ => Make.Grain(r, r.Range(1800, 4200), .02)), .005, -7)
        .Add(Make.Scatter(r, 8, .55, 1.4, _ => Body.Wood.Strike(r, r.Range(220, 620), .8, r.Range(.6, 1.2))), .16, -6);

    /// <summary>A hollow thump, and flaps.</summary>
    public static Wave Carton(Dice r) => new Wave()
        .Add(Hits.Thud(r, r.Near(115, .1), .09))
        .Add(Make.Hiss(r, .08, Noise.Pink).Band(r.Near(520), 2.6).Decay(.001, .06), 0, -1)
        .Add(Make.Grain(r, 1100, .03, 3), 0, -5)
        .Add(Make.Scatter(r, 5, .4, 1.4, _ => Make.Hiss(r, .06, Noise.Pink).Band(r.Range(380, 900), 2).Fade(.004, .04)), .12, -9);

    /// <summary>Duller than glass, and heavier when it lands.</summary>
    public static Wave Ice(Dice r) => new Wave()
        .Add(Make.Hiss(r, .06).Band(3200, .8).Decay(.0003, .04))
        .Add(Body.Glass.Strike(r, r.Near(980, .1), 1, .25, .05), 0, -1)
        .Add(Hits.Thud(r, 150, .06), 0, -4)
        .Add(Make.Scatter(r, 40, .35, 2.6, _ => Body.Glass.Strike(r, r.Range(1500, 4600), .9, r.Range(.08, .2))), .004, -4)
        .Add(Make.Scatter(r, 7, .5, 1.5, _ => Body.Stone.Strike(r, r.Range(700, 1900), .95, .8)), .3, -9);

    /// <summary>Straw that rustles down for a while, and a post that trembles.</summary>
    public static Wave Straw(Dice r) => new Wave()
        .Add(Make.Hiss(r, .1).Band(r.Turn(2600, 3800, 1900, 3200), .7).Decay(.001, .07), 0, -2)
        .Add(Make.Scatter(r, r.Turn(180, 90, 300, 140), r.Turn(.5, .3, .7, .42), 1.7, _ => Make.Grain(r, r.Range(2400, 8000), .006))
            .Fade(0, .2), .005)
        .Add(Body.Wood.Strike(r, r.Turn(210, 250, 180, 230), .6, 2.2), .02, -7);

    /// <summary>Both bells at once, a spring, and wheels that run over the floor.</summary>
    public static Wave Clock(Dice r) => new Wave()
        .Add(Body.Tin.Strike(r, r.Near(520, .08), 1, 1, .04))
        .Add(Body.Brass.Strike(r, 2093, 1, .9, .01), 0, -4)
        .Add(Body.Brass.Strike(r, 2349, 1, .8, .01), .03, -6)
        .Add(Make.Scatter(r, 9, .7, 1.5, _ => Body.Tin.Strike(r, r.Range(1200, 2600), .9, .3)), .1, -9);

    /// <summary>A flick, and two wings that come down.</summary>
    public static Wave Wings(Dice r) => new Wave()
        .Add(Make.Hiss(r, .05, Noise.Pink).Band(r.Turn(1500, 2000, 1200, 1700), .8).Decay(.001, .035))
        .Add(Hits.Thud(r, 240, .04), 0, -4)
        .Add(Make.Row(r.Turn(6, 3, 9, 5), r.Turn(.045, .06, .04, .08), i =>
            Make.Hiss(r, .05, Noise.Pink).Band(1300 - i * 90, 1.6).Decay(.006, .06 - .003 * i).Shape(_ => 1 - .1 * i)), .05, -8)
        .Add(Make.Tone(.2, Curve.Glide(r.Turn(1900, 2400, 1600, 2100), 900, .14), 1, .1).Decay(.01, .2).Fade(0, .08), .02, -14);

    /// <summary>A thread snaps, and somebody is offended.</summary>
    public static Wave Spider(Dice r) => new Wave()
        .Add(Make.Pluck(r, r.Turn(520, 690, 410, 610), r.Turn(.3, .2, .5, .25), .5), 0, -1)
        .Add(Hits.Thud(r, 170, .05), 0, -3)
        .Add(Make.Row(r.Turn(2, 1, 3, 4), r.Turn(.1, .1, .13, .08), i =>
            Make.Buzz(.09, Curve.Line(1, (0, 420 - i * 90), (.03, 640 - i * 120), (.09, 380 - i * 80)), .3)
                .Band(1500, 2)
                .Low(3800)
                .Fade(.01, .04)), .07, -9);

    /// <summary>Rings of straw tumble, and the whole house is awake.</summary>
    public static Wave Hive(Dice r) => new Wave()
        .Add(Hits.Thud(r, r.Near(100, .08), .12))
        .Add(Make.Hiss(r, .14, Noise.Pink).Band(700, .8).Decay(.002, .1), 0, -3)
        .Add(Make.Scatter(r, 6, .6, 1.4, _ => Hits.Thud(r, r.Range(130, 220), .06)), .15, -8)
        .Add(Make.Buzz(.9, Curve.Line(1, (0, 150), (.2, 235), (.9, 205)), .3).Band(600, 1).Low(2600).Fade(.12, .5), .05, -9);
}
