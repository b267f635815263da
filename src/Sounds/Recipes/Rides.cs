using static Sounds.Screens;

namespace Sounds;

/// <summary>
/// What the large toys say that carry targets about. Each speaks in the moment when it comes to rest or sets off, so who listens
/// knows when to shoot.
/// </summary>
static class Rides
{
    /// <summary>Two small rubber tyres, a third apart, and a nod of the car on its springs.</summary>
    public static Wave Brakes(Dice r)
    {
        Wave Squeak(double hz, double seconds) => Make
            .Buzz(seconds, Curve.Line(1, (0, hz * 1.12), (seconds * .4, hz), (seconds, hz * .84)), .35)
            .Band(1.3 * hz, 1.6)
            .Low(2200)
            .Low(2200)
            .Fade(.03, seconds * .5);
        return Squeak(F, r.Turn(.34, .26))
            .Add(Squeak(r.Turn(A, C), r.Turn(.28, .36)), .06, -3)
            .Add(Body.Tin.Strike(r, r.Turn(330, 420), .6, .5), .36, -12);
    }

    /// <summary>A clockwork motor catches: it putters, faster and faster.</summary>
    public static Wave CarsStart(Dice r)
    {
        var wave = new Wave();
        double at = 0;
        for (int i = 0; i < 9; i++, at += .075 - .005 * i)
            wave.Add(Body.Tin.Strike(r, r.Turn(480, 580) + 18 * i, .7, .25).Add(Hits.Thud(r, 150, .03), 0, -9), at, -i);
        return wave;
    }

    /// <summary>A relay behind the traffic lights.</summary>
    public static Wave Signal(Dice r) => Tok(r, r.Turn(520, 610), .85).Add(Bell(r, r.Turn(C2, A), .25), .004, -7).Add(Tok(r, 380, .6), .07, -9);

    /// <summary>The end of a plank comes down on its rest.</summary>
    public static Wave Plank(Dice r) => Body.Wood.Strike(r, r.Turn(430, 520, 370), .75, 2)
        .Add(Hits.Thud(r, r.Turn(130, 150, 115), .07), 0, -10)
        .Add(Body.Wood.Strike(r, r.Turn(470, 580, 400), .65, 1.5), r.Turn(.09, .07, .12), -9);

    /// <summary>A weight falls on one end, and the other one throws.</summary>
    public static Wave Catapult(Dice r) => Body.Wood.Strike(r, r.Turn(390, 470), .8, 2)
        .Add(Hits.Thud(r, 105, .1), 0, -7)
        .Add(Toys.Spring(r, r.Turn(350, 440), .45), .02, -4)
        .Add(Air(r, .2, 400, 1500), .02, -14);

    /// <summary>Slats run up, each a little higher, into their box.</summary>
    public static Wave ShutterUp(Dice r) =>
        Make.Row(7, .04, i => Tok(r, r.Turn(330, 410) + 32 * i, .7).Add(Make.Grain(r, 1300, .008), 0, -8).Shape(_ => .6 + .06 * i));

    /// <summary>And down again, with a clap on the sill.</summary>
    public static Wave ShutterDown(Dice r) =>
        Make.Row(6, .04, i => Tok(r, r.Turn(540, 640) - 34 * i, .6)).Shape(_ => .5)
            .Add(Body.Wood.Strike(r, r.Turn(380, 450), .75, 1.6).Add(Hits.Thud(r, 125, .06), 0, -9), .25);

    /// <summary>Somebody shakes the bell of a shop, and thirteen shutters fly up at once.</summary>
    public static Wave ShopBell(Dice r) => Make.Row(5, .13, i => Bell(r, i % 2 == 0 ? F2 : C2, .4).Shape(_ => 1 - .08 * i))
        .Add(Make.Row(13, .03, i => Tok(r, r.Near(340 + 24 * i, .1), .8).Add(Make.Grain(r, 1300, .008), 0, -8).Shape(_ => .5 + .04 * i)), .68, 2)
        .Add(Body.Wood.Strike(r, r.Turn(380, 450), .8, 1.6).Add(Hits.Thud(r, 125, .06), 0, -9), 1.08);

    /// <summary>A ratchet takes a carousel a quarter further and falls into its notch.</summary>
    public static Wave Carousel(Dice r)
    {
        var wave = new Wave();
        for (int i = 0; i < 8; i++) wave.Add(Tok(r, r.Turn(620, 700) - 12 * i, .65), .62 * Math.Pow(i / 7.5, 1.15), -9 + .4 * i);
        return wave.Add(Body.Wood.Strike(r, r.Turn(310, 360), .7, 1.3).Add(Body.Steel.Strike(r, 1400, .7, .05), 0, -9), .68, -1);
    }

    /// <summary>The cabins have arrived: the bell on the mast, twice.</summary>
    public static Wave Cabins(Dice r) => Make.Row(2, .19, i => Bell(r, F2, .5).Add(Tok(r, 420, .7), 0, -4).Shape(_ => 1 - .3 * i));

    /// <summary>A steamroller sets off.</summary>
    public static Wave Steam(Dice r) => Make.Row(6, .2, i => Make.Hiss(r, .15, Noise.Pink)
        .Band(r.Turn(620, 800) + 60 * i, .9)
        .Low(2400)
        .Decay(.012, .16)
        .Add(Hits.Thud(r, r.Turn(110, 130), .05), 0, -10)
        .Shape(_ => 1 - .08 * i));

    /// <summary>A toy engine whistles on three pipes, short and long.</summary>
    public static Wave EngineWhistle(Dice r)
    {
        double low = r.Turn(440, 427);
        Wave Blow(double seconds) => Make.Tone(seconds, t => low * Slur(t), 1, .2, .07).Mix(Make.Tone(seconds, t => low * 1.19 * Slur(t), 1, .16), 0, .8)
            .Mix(Make.Tone(seconds, t => low * 1.587 * Slur(t), 1, .1), 0, .7).Mix(Make.Hiss(r, seconds, Noise.Pink).Band(1500, 2), 0, .3).Fade(.03, .09);
        static double Slur(double t) => 1 - .09 * Math.Exp(-t * 28) + .004 * Math.Sin(34 * t);
        return Blow(.16).Add(Blow(.42), .24);
    }

    /// <summary>A ram blows a horn as long as a ladder.</summary>
    public static Wave RamCalls(Dice r) => Score.Line(r, "horn", 200, "f3 c4 f4 _");

    /// <summary>What the hills make of it.</summary>
    public static Wave HillsAnswer(Dice r) => RamCalls(r).Low(700).Fade(.06, .3);

    /// <summary>A jolt runs through the buffers of all wagons.</summary>
    public static Wave Buffers(Dice r) =>
        Make.Row(4, .075, i => Body.Tin.Strike(r, r.Turn(420, 500) - 25 * i, .75, .6).Add(Tok(r, 260, .7), 0, -2).Shape(_ => 1 - .18 * i));

    /// <summary>A whale of wood breathes out: air, then drops.</summary>
    public static Wave Spout(Dice r) => Make.Hiss(r, .4, Noise.Pink)
        .Band(Curve.Line(1, (0, r.Turn(600, 800)), (.15, r.Turn(1500, 1900)), (.4, 900)), 1.1)
        .Low(2600)
        .Fade(.06, .3)
        .Add(Make.Scatter(r, 7, .3, 1, _ => Make.Tone(.04, Curve.Glide(r.Range(500, 900), 1400, .03), 1).Fade(.002, .03)), .15, -9);

    /// <summary>Two full bottles meet, and their neighbours pass it on.</summary>
    public static Wave Bottles(Dice r) => Make.Row(3, .018, i => Body.Glass.Strike(r, r.Turn(C2, D2, A) * (1 + .12 * i), .7, .5).Shape(_ => 1 - .3 * i))
        .Add(Tok(r, 450, .5), 0, -9);

    /// <summary>A small stage turns about itself and stands.</summary>
    public static Wave Tray(Dice r) => Make.Row(6, .065, i => Tok(r, r.Turn(480, 560) + 22 * i, .6).Shape(_ => .4 + .05 * i))
        .Add(Air(r, .4, 450, 1100), 0, -13)
        .Add(Body.Wood.Strike(r, r.Turn(330, 390), .75, 1.2), .42);

    /// <summary>Somebody leaps across a dance floor: a heel, and the boards below it.</summary>
    public static Wave DanceStep(Dice r) => Body.Wood.Strike(r, r.Turn(340, 410, 300), .8, 1.5).Add(Hits.Thud(r, r.Turn(125, 145, 110), .07), 0, -5).Add(Tok(r, r.Turn(520, 640, 470), .6), .07, -11);

    /// <summary>Two hands, while she goes round.</summary>
    public static Wave DanceClap(Dice r) => Make.Grain(r, r.Turn(1100, 1500, 850), .024, 1.3).Mix(Make.Grain(r, r.Turn(2700, 3300, 2300), .008, .8), .0015, .5).Low(5600)
        .Add(Hits.Thud(r, 150, .05), .002, -12);

    // ---------------------------------------------------------------- when a shot meets them

    /// <summary>A carved animal, hollow: a knock, and a short word.</summary>
    public static Wave OuchWood(Dice r)
    {
        double hz = r.Turn(230, 330, 170);
        return Body.Wood.Strike(r, r.Turn(330, 430, 260), .7)
            .Add(Throat.Call(r, .24, Curve.Line(1, (0, hz * 1.3), (.07, hz * 1.5), (.24, hz)), r.Turn("ou", "au", "uo"), 1.1, .2, .3).Fade(.015, .1), .05, 2);
    }

    /// <summary>One who is stuffed: air goes out of him, and comes back.</summary>
    public static Wave OuchCloth(Dice r)
    {
        double hz = r.Turn(420, 560, 330);
        Wave Squeak(double from, double to) => Make.Buzz(.13, Curve.Line(1, (0, from), (.13, to)), .3).Band(r.Turn(1100, 1700, 800), 2).Low(3000).Fade(.015, .06);
        return Hits.Thud(r, 125, .08).Add(Squeak(hz * 1.5, hz), .03, 1).Add(Squeak(hz, hz * 1.3), .2, -5);
    }

    /// <summary>One of tin: a dent goes in and out again, and his horn complains.</summary>
    public static Wave OuchMetal(Dice r) => Body.Tin.Strike(r, r.Turn(330, 440, 270), .8, .6)
        .Add(Toys.Spring(r, r.Turn(170, 240, 130), .3), .02, -7)
        .Add(Make.Buzz(.2, Curve.Line(1, (0, r.Turn(250, 340, 190)), (.2, r.Turn(190, 250, 140))), .4).Band(r.Turn(900, 1300, 700), 1.3).Low(2800).Fade(.02, .08), .1, -1);
}
