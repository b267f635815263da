namespace Sounds;

/// <summary>What a bullet does to things: what touches, what rings, and what falls down afterwards.</summary>
static class Hits
{
    static Wave Shards(Dice r, Body body, int count, double seconds, double low, double high, double ring) =>
        Make.Scatter(r, count, seconds, 3.4, _ =>
            body.Strike(r, low * Math.Pow(high / low, r.Range(0, 1)), 1, ring * r.Range(.4, 1.2), .2));

    internal static Wave Thud(Dice r, double hz, double t60) => Players.Drum(r, r.Near(hz) * 1.7, hz, t60, .006);

    /// <summary>A bubble: its note rises as it closes.</summary>
    static Wave Drop(double hz, double t60) =>
        Make.Tone(t60 * 1.5, t => hz * (1 + .5 * t / t60), 1).Decay(.002, t60 * 1.4).Fade(0, .003);

    // ---------------------------------------------------------------- what breaks

    public static Wave Plate(Dice r) => new Wave()
        .Add(Make.Hiss(r, .05).High(1200).Decay(.0002, .03))
        .Add(Body.Porcelain.Strike(r, r.Near(1250, .12), 1, .5, .05))
        .Add(Shards(r, Body.Porcelain, 34, .38, 1900, 6500, .45), .004, -3)
        .Add(Shards(r, Body.Porcelain, r.Whole(3, 6), .3, 2200, 5000, .7), .3, -17);

    public static Wave Bottle(Dice r) => new Wave()
        .Add(Make.Hiss(r, .07).High(2500).Decay(.0002, .045))
        .Add(Body.Glass.Strike(r, r.Near(1750, .1), 1, .4, .05), 0, -1)
        .Add(Thud(r, 310, .05), 0, -9)
        .Add(Shards(r, Body.Glass, 95, .6, 2600, 9500, .35), .003, -1)
        .Add(Shards(r, Body.Glass, r.Whole(6, 11), .45, 3000, 8500, .6), .38, -15);

    public static Wave Vase(Dice r) => new Wave()
        .Add(Make.Hiss(r, .05).Low(6000).Decay(.0003, .035), 0, -1)
        .Add(Body.Porcelain.Strike(r, r.Near(540, .1), .9, .9, .05))
        .Add(Thud(r, 170, .09), 0, -4)
        .Add(Shards(r, Body.Porcelain, 34, .5, 900, 4200, .7), .006, -3)
        .Add(Shards(r, Body.Porcelain, r.Whole(4, 7), .4, 1100, 3200, .9), .42, -14);

    public static Wave Fruit(Dice r) => new Wave()
        .Add(Thud(r, 105, .13))
        .Add(Make.Hiss(r, .16).Band(Curve.Glide(r.Near(2400), 420, .09), 1.1).Decay(.002, .13), .003, -2)
        .Add(Make.Scatter(r, 16, .3, 1.8, _ => Drop(r.Range(260, 900), r.Range(.006, .018))), .03, -14)
        .Add(Make.Scatter(r, 12, .28, 1.6, _ => Make.Grain(r, r.Range(400, 1500), .03, 2)), .05, -8)
        .Add(Make.Hiss(r, .32, Noise.Pink)
            .Band(850)
            .Low(2200)
            .Shape(Curve.Drift(r, .32, .1, 1, 9))
            .Decay(.02, .4)
            .Fade(0, .1), .03, -12);

    public static Wave Balloon(Dice r) => new Wave()
        .Add(Make.Hiss(r, .12).Low(Curve.Glide(16000, 1400, .02)).Decay(.0001, .045))
        .Add(Players.Drum(r, r.Near(900), 420, .03, .002), 0, -2)
        .Drive(2)
        .Add(Make.Hiss(r, .25, Noise.Pink).Band(900).Decay(.01, .2), .02, -24)
        .Add(Make.Buzz(.07, Curve.Glide(210, 90, .06)).Band(1300, 2).Fade(.005, .04), .035, -20);

    // ---------------------------------------------------------------- what stays whole

    /// <summary>A can, and its tumble.</summary>
    public static Wave Tin(Dice r)
    {
        double hz = r.Near(690, .12), at = 0;
        var wave = new Wave()
            .Add(Body.Tin.Strike(r, hz, 1, 1.2, .04))
            .Add(Make.Grain(r, 1500, .02), 0, -7)
            .Add(Thud(r, 260, .04), 0, -8);
        for (int i = 0; i < 5; i++)
        {
            var knock = Body.Tin.Strike(r, hz * r.Range(.9, 1.4), .9, r.Range(.4, .9), .15);
            at += r.Near(.21 * Math.Pow(.68, i), .2);
            wave.Add(knock, at, -9 - 3 * i - r.Range(0, 4));
        }
        return wave;
    }

    public static Wave Board(Dice r) => new Wave()
        .Add(Body.Wood.Strike(r, r.Near(270, .1), .85, 1.1, .05))
        .Add(Make.Grain(r, 1700, .018), 0, -3)
        .Add(Thud(r, 120, .07), 0, -5)
        .Add(Make.Scatter(r, 12, .13, 2, _ => Body.Wood.Strike(r, r.Range(1300, 3800), 1, .35)), .01, -11);

    public static Wave Metal(Dice r) => new Wave()
        .Add(Body.Steel.Strike(r, r.Near(640, .08), 1, .9, .03))
        .Add(Body.Steel.Strike(r, r.Near(655, .08), 1, .7, .06), 0, -5)
        .Add(Make.Grain(r, 4200, .012), 0, -4)
        .Add(Thud(r, 180, .05), 0, -8);

    // ---------------------------------------------------------------- ground and walls

    public static Wave Rock(Dice r) => new Wave()
        .Add(Body.Stone.Strike(r, r.Near(950, .12), 1, 1, .08))
        .Add(Make.Grain(r, 3200, .016), 0, -2)
        .Add(Thud(r, 150, .05), 0, -5)
        .Add(Make.Scatter(r, 16, .32, 2.2, _ => Body.Stone.Strike(r, r.Range(1800, 4200), 1, .6)), .05, -13);

    public static Wave Brick(Dice r) => new Wave()
        .Add(Body.Stone.Strike(r, r.Near(480, .1), .9, 1.7, .08))
        .Add(Thud(r, 110, .09), 0, -3)
        .Add(Make.Grain(r, 1500, .05, .7), 0, -4)
        .Add(Make.Scatter(r, 26, .45, 1.8, _ => Body.Stone.Strike(r, r.Range(700, 2600), .95, .9)), .03, -9)
        .Add(Make.Hiss(r, .4, Noise.Pink).Band(1300).Decay(.03, .4), .02, -21);

    public static Wave Sand(Dice r) => new Wave()
        .Add(Thud(r, 95, .08), 0, -3)
        .Add(Make.Hiss(r, .2).Low(Curve.Glide(4200, 900, .08)).High(250).Decay(.002, .14))
        .Add(Make.Scatter(r, 140, .42, 1.5, _ => Make.Grain(r, r.Range(2500, 7000), .005, 1)), .05, -14);

    public static Wave Water(Dice r) => new Wave()
        .Add(Make.Hiss(r, .55)
            .Band(Curve.Glide(r.Near(900), 2900, .2), .7)
            .Low(7000)
            .Shape(t => Math.Min(1, t / .02) * Math.Pow(10, -2.6 * t / .5)), 0, -4)
        .Add(Drop(r.Near(260), .09), .01)
        .Add(Make.Scatter(r, 26, .55, 1.3, _ => Drop(r.Range(500, 2400), r.Range(.01, .03))), .08, -9);

    /// <summary>Turf: a dull knock, blades, and crumbs of earth.</summary>
    public static Wave Grass(Dice r) => new Wave()
        .Add(Thud(r, 105, .09))
        .Add(Make.Hiss(r, .12, Noise.Pink).Low(1500).Decay(.002, .1), 0, -3)
        .Add(Make.Scatter(r, 26, .22, 1.6, _ => Make.Grain(r, r.Range(1800, 4500), r.Range(.006, .016), 1.2)), .015, -9)
        .Add(Make.Scatter(r, 9, .3, 1.3, _ => Make.Grain(r, r.Range(400, 900), .02, 2)), .12, -16);

    // ---------------------------------------------------------------- what is soft

    public static Wave Cloth(Dice r) => new Wave()
        .Add(Make.Hiss(r, .1, Noise.Pink).Band(r.Near(650), .7).Decay(.003, .08))
        .Add(Thud(r, 130, .05), 0, -4)
        .Add(Make.Hiss(r, .09, Noise.Pink).Band(1500, .8).Fade(.02, .06), r.Near(.07), -11)
        .Add(Make.Hiss(r, .08, Noise.Pink).Band(1100, .8).Fade(.02, .05), r.Near(.15), -17);

    /// <summary>A figure, with a squeaker inside.</summary>
    public static Wave Felt(Dice r) => new Wave()
        .Add(Thud(r, 125, .08))
        .Add(Make.Hiss(r, .07, Noise.Pink).Low(900).Decay(.003, .06), 0, -4)
        .Add(Make.Buzz(.11, Curve.Line(1, (0, r.Near(620, .1)), (.04, 980), (.11, 700)), .3)
            .Band(1900, 2)
            .Low(4000)
            .Fade(.012, .05), .03, -15);
}
