/*
 * Builds the sound of one impact by laying short strikes, hisses and grains over each other, where
 * Add takes a start in seconds and a level in decibels. The public methods take the dice and hand
 * back a finished wave, and they share no state but those dice. Shards, Thud, Drop and Pat are the
 * common building blocks; Thud also serves the friends and the walkers, so a change to it is heard
 * there too. In each method the lists given to Turn are equally long and are meant to be read as
 * columns, one column for each variant of the thing hit.
 */
namespace Sounds;

/// <summary>What a bullet does to things: what touches, what rings, and what falls down afterwards.</summary>
static class Hits
{
    /// <summary>
    /// A random power of high / low spreads the splinters evenly over the octaves, not over the
    /// hertz, so the top does not crowd out the bottom: halfway between 1900 and 6500 lies about
    /// 3514, not 4200. Both limits must be above zero. Each splinter also rings for .4 to 1.2 times
    /// the given time.
    /// </summary>
    static Wave Shards(Dice r, Body body, int count, double seconds, double low, double high, double ring) =>
        Make.Scatter(r, count, seconds, 3.4, _ =>
            body.Strike(r, low * Math.Pow(high / low, r.Range(0, 1)), 1, ring * r.Range(.4, 1.2), .2));

    /// <summary>
    /// The drum gets two pitches: the first is jittered and 1.7 times hz, the second is hz itself.
    /// Thud(r, 150, .06) hands over about 255 and exactly 150, so repeated thuds differ in their
    /// attack but agree in their body.
    /// </summary>
    internal static Wave Thud(Dice r, double hz, double t60) => Players.Drum(r, r.Near(hz) * 1.7, hz, t60, .006);

    /// <summary>A bubble: its note rises as it closes.</summary>
    static Wave Drop(double hz, double t60) =>
        Make.Tone(t60 * 1.5, t => hz * (1 + .5 * t / t60), 1).Decay(.002, t60 * 1.4).Fade(0, .003);

    // ---------------------------------------------------------------- what breaks

    public static Wave Plate(Dice r) => new Wave()
        .Add(Make.Hiss(r, .05).High(1200).Decay(.0002, .03))
        .Add(Body.Porcelain.Strike(r, r.Near(1250, .12), 1, .5, .05))
        .Add(Shards(r, Body.Porcelain, 34, .34, 1900, 6500, .36), .004, -4)
        .Add(Shards(r, Body.Porcelain, r.Whole(3, 6), .3, 2200, 5000, .7), .3, -17);

    /// <summary>
    /// The shards come in two waves: 95 small ones 3 ms after the crack, then a few that ring
    /// longer and are 14 dB quieter, from .38 s on, as the pieces that land. Plate and Vase follow
    /// the same plan with other bodies, counts and pitches.
    /// </summary>
    public static Wave Bottle(Dice r) => new Wave()
        .Add(Make.Hiss(r, .07).High(2500).Decay(.0002, .045))
        .Add(Body.Glass.Strike(r, r.Near(1750, .1), 1, .4, .05), 0, -1)
        .Add(Thud(r, 310, .05), 0, -9)
        .Add(Shards(r, Body.Glass, 95, .6, 2600, 9500, .35), .003, -1)
        .Add(Shards(r, Body.Glass, r.Whole(6, 11), .45, 3000, 8500, .6), .38, -15);

    /// <summary>
    /// Lower than the plate throughout: the body is struck near 540 Hz instead of 1250, the thud
    /// adds weight, and the shards stop at 4200 Hz. The late pieces ring for about .9 s, so they
    /// carry the tail.
    /// </summary>
    public static Wave Vase(Dice r) => new Wave()
        .Add(Make.Hiss(r, .05).Low(6000).Decay(.0003, .035), 0, -1)
        .Add(Body.Porcelain.Strike(r, r.Near(540, .1), .9, .9, .05))
        .Add(Thud(r, 170, .09), 0, -4)
        .Add(Shards(r, Body.Porcelain, 34, .42, 900, 4200, .5), .006, -4)
        .Add(Shards(r, Body.Porcelain, r.Whole(4, 7), .4, 1100, 3200, .9), .42, -14);

    /// <summary>
    /// The columns of Turn make four fruits. The second has a thud at 120 Hz, a splash that glides
    /// down from 3600 Hz, 45 drops over .7 s at -6 dB and only 6 bits of pulp; the first has 6
    /// drops in .2 s at -14 dB and 18 bits. Change one list and that fruit loses its balance, so go
    /// through its whole column.
    /// </summary>
    public static Wave Fruit(Dice r) => new Wave()
        .Add(Thud(r, r.Turn(88, 120, 100, 140), .13))
        .Add(Make.Hiss(r, .16).Band(Curve.Glide(r.Turn(2400, 3600, 1700, 2900), 420, .09), 1.8).Low(6000).Decay(.002, .13), .003, -2)
        .Add(Make.Scatter(r, r.Turn(6, 45, 16, 30), r.Turn(.2, .7, .4, .3), 1.6, _ =>
            Drop(r.Range(260, 900), r.Range(.006, .018))), .03, r.Turn(-14, -6, -11, -9))
        .Add(Make.Scatter(r, r.Turn(18, 6, 12, 25), .28, 1.6, _ => Make.Grain(r, r.Range(400, 1500), .03, 2)), .05, -8)
        .Add(Make.Hiss(r, .32, Noise.Pink)
            .Band(850)
            .Low(2200)
            .Shape(Curve.Drift(r, .32, .1, 1, 9))
            .Decay(.02, .4)
            .Fade(0, .1), .03, -12);

    /// <summary>A bang, and its last breath: a short one, or a long one that squeaks.</summary>
    public static Wave Balloon(Dice r)
    {
        // Here size multiplies the pitches and divides the decay, so a greater number gives a
        // higher and shorter bang: 1.25 puts the drum's second pitch at 525 Hz with a decay of
        // .052 s, .75 puts it at 315 Hz with .087 s. The other value, last, is the length of the
        // squeak and also lifts its peak: .34 gives 516 Hz before size is applied, .07 only 273.
        double size = r.Turn(1, .75, 1.25, .88), last = r.Turn(.1, .34, .07, .22);
        // Drive stands after the first two layers on purpose: it roughens the bang alone, and the
        // breath and the squeak are added clean afterwards.
        return new Wave()
            .Add(Make.Hiss(r, .12).Low(Curve.Glide(16000 * size, 1400 * size, .02)).Decay(.0001, .065 / size))
            .Add(Players.Drum(r, r.Near(900) * size, 420 * size, .05, .002), 0, -2)
            .Drive(2)
            .Add(Make.Hiss(r, .25, Noise.Pink).Band(900 * size).Decay(.01, .2), .02, -22)
            .Add(Make.Buzz(last, Curve.Line(1, (0, 210 * size), (last * .3, (210 + 900 * last) * size), (last, 90 * size)))
                .Band(1300 * size, 2)
                .Fade(.005, last * .6), .035, -14);
    }

    // ---------------------------------------------------------------- what stays whole

    /// <summary>A can, and its tumble.</summary>
    public static Wave Tin(Dice r)
    {
        // All the later knocks derive from this one jittered pitch, so that they are heard as the
        // same can.
        double hz = r.Near(690, .12), at = 0;
        var wave = new Wave()
            .Add(Body.Tin.Strike(r, hz, 1, 1.2, .04))
            .Add(Make.Grain(r, 1500, .02), 0, -7)
            .Add(Thud(r, 260, .04), 0, -8);
        // The gaps shrink by .68 each time, about .21, .14, .10, .07 and .05 s before the jitter,
        // so the can settles after roughly .56 s. Each knock is also 3 dB below the one before,
        // less up to 4 dB of chance.
        for (int i = 0; i < 5; i++)
        {
            var knock = Body.Tin.Strike(r, hz * r.Range(.9, 1.4), .9, r.Range(.4, .9), .15);
            // The time moves on before the knock is placed; otherwise the first knock would fall
            // on top of the hit itself.
            at += r.Near(.21 * Math.Pow(.68, i), .2);
            wave.Add(knock, at, -9 - 3 * i - r.Range(0, 4));
        }
        return wave;
    }

    /// <summary>Five boards: one with a loose nail, one that swings back and knocks again, one that goes to splinters.</summary>
    public static Wave Board(Dice r)
    {
        // One number sets both how long the splinters fly and how many there are, with the
        // fraction cut off: .7 gives 35 pieces in .7 s, .15 gives 7 in .15 s. A value below .02
        // would leave none.
        double hz = r.Turn(280, 360, 220, 320, 250), splinters = r.Turn(.2, .1, .15, .7, .4);
        // A level of -70 dB switches a layer off for that board: it is still made and added, but
        // at about a three-thousandth of its amplitude. So the nail is heard only on the second
        // board, and the swing back on the third, with a single softer knock on the fifth.
        return new Wave()
            .Add(Body.Wood.Strike(r, hz, .85, r.Turn(1.9, 1.1, 2, 1.4, 1.7), .05))
            .Add(Body.Wood.Strike(r, 2.4 * hz, .85, r.Turn(2.2, 1.2, 2, 1.4, 1.7), .05), 0, -4)
            .Add(Make.Grain(r, 6 * hz, .018), 0, -6)
            .Add(Thud(r, .44 * hz, .08), 0, -8)
            .Add(Make.Scatter(r, (int)(50 * splinters), splinters, 2, _ => Body.Wood.Strike(r, hz * r.Range(5, 13), 1, .4)), .01, -8)
            .Add(Make.Row(3, .11, _ => Body.Steel.Strike(r, 2400, 1, .1)).Fade(0, .3), .02, r.Turn(-70, -9, -70, -70, -70))
            .Add(Body.Wood.Strike(r, hz * 1.12, .7, 1.3), r.Near(.17), r.Turn(-70, -70, -5, -70, -12))
            .Add(Body.Wood.Strike(r, hz * 1.07, .6, 1.3), r.Near(.32), r.Turn(-70, -70, -11, -70, -70));
    }

    public static Wave Metal(Dice r)
    {
        // The lower the plate, the longer it rings: 520 Hz goes with 1.1 s, 860 Hz with .5 s. The
        // second strike lies 2.3 % higher, about 15 Hz at 640, and the two beat against each other
        // as real sheet steel does.
        double hz = r.Turn(640, 860, 520, 740);
        return new Wave()
            .Add(Body.Steel.Strike(r, hz, 1, r.Turn(.9, .5, 1.1, .7), .06))
            .Add(Body.Steel.Strike(r, hz * 1.023, 1, .7, .06), 0, -5)
            .Add(Make.Grain(r, 4200, .012), 0, -4)
            .Add(Thud(r, 180, .05), 0, -8);
    }

    /// <summary>The bell behind a middle: two or three clear notes over whatever was hit, and a glitter. A row of middles climbs.</summary>
    public static Wave Middle(Dice r)
    {
        // The type argument is needed, since bare collection expressions give Turn nothing to
        // infer a type from. The sets may differ in length, because the code below goes by
        // notes.Length.
        double[] notes = r.Turn<double[]>([1046.5, 1396.9], [1046.5, 1568], [1046.5, 1396.9, 2093]);
        // The remainder lets five glints run over two or three notes alike, and the factors 4 and
        // 3 alternate. With three notes they come at about 4186, 4191, 8372, 3140 and 5588 Hz.
        return Make.Row(notes.Length, .045, i =>
                Body.Chime.Strike(r, notes[i], .9, .55, .002).Add(Body.Brass.Strike(r, 2 * notes[i], 1, .4, .003), 0, -4))
            .Add(Make.Row(5, .05, i => Body.Glass.Strike(r, notes[i % notes.Length] * (i % 2 == 0 ? 4 : 3), .8, .25, .01)), .06, -7)
            .Add(Make.Scatter(r, 30, .3, 1.3, _ => Body.Steel.Strike(r, r.Range(6200, 11500), 1, .07)), .01, -5);
    }

    // ---------------------------------------------------------------- what brings no points

    /// <summary>
    /// A spent pellet: a pat and a few crumbs, all below what a small loudspeaker calls bright. Nothing here may ring, so that a
    /// miss is never taken for a hit.
    /// </summary>
    static Wave Pat(Dice r, double hz, double top, double t60, int crumbs) => Make.Grain(r, top * r.Turn(1, 1.3, .75, 1.15), t60, .8)
        .Add(Thud(r, hz * r.Turn(1, .84, 1.2, .92), .05), 0, -14)
        .Add(Make.Scatter(r, crumbs * r.Turn(2, 1, 4, 3), r.Turn(.15, .05, .4, .25), 1.6, _ =>
            Make.Grain(r, top * r.Range(.5, 1.1), .014)).Fade(0, .05), r.Turn(.05, .03, .08, .11), r.Turn(-9, -15, -5, -7))
        .Low(1200);

    /// <summary>
    /// The four pats differ only in thud pitch, grain pitch, grain length and crumbs. Crumbs is a
    /// base that Pat multiplies by 2, 1, 4 or 3, so 3 means 6, 3, 12 or 9.
    /// </summary>
    public static Wave SpentWood(Dice r) => Pat(r, 125, 620, .035, 3);
    /// <summary>
    /// The brightest of the four: its grain reaches 1300 Hz in the second variant, and the 1200 Hz
    /// low-pass at the end of Pat holds it down.
    /// </summary>
    public static Wave SpentStone(Dice r) => Pat(r, 110, 1000, .03, 4);
    public static Wave SpentGrass(Dice r) => Pat(r, 92, 480, .08, 3);
    public static Wave SpentCloth(Dice r) => Pat(r, 130, 380, .1, 3);

    /// <summary>Off it goes, sideways: more air than tone.</summary>
    public static Wave SpentMetal(Dice r)
    {
        // Time is divided by length, so the whizz falls by the same ratio however long it lasts:
        // to e^-1.3, or 27 %, which takes 1500 Hz down to about 409.
        double top = r.Turn(1500, 1150, 1900, 1300), length = r.Turn(.4, .3, .5, .36);
        // The whizz is added to the finished pat, after its low-pass, and so keeps what lies above
        // 1200 Hz.
        return Pat(r, 140, 900, .03, 1)
            .Add(Make.Hiss(r, length).Band(t => top * Math.Exp(-1.3 * t / length), 7).Fade(.02, length * .8), .01, -4);
    }

    // ---------------------------------------------------------------- what is soft

    /// <summary>Turf: a dull knock, blades, and crumbs of earth.</summary>
    public static Wave Grass(Dice r) => new Wave()
        .Add(Thud(r, r.Turn(105, 84, 128, 95), .09))
        .Add(Make.Hiss(r, .12, Noise.Pink).Low(r.Turn(1500, 900, 2400, 1900)).Low(5000).Decay(.002, .1), 0, -3)
        .Add(Make.Scatter(r, r.Turn(26, 60, 12, 40), r.Turn(.22, .45, .12, .35), 1.6, _ =>
            Make.Grain(r, r.Range(1800, 4500), r.Range(.006, .016), 1.2)).Fade(0, .1), .015, -11)
        .Add(Make.Scatter(r, r.Turn(9, 4, 16, 6), .3, 1.3, _ => Make.Grain(r, r.Range(400, 900), .02, 2)).Fade(0, .1), .12, -12);

    /// <summary>
    /// The flaps after the blow go by columns too: 2, 4, 1 or 6 of them, and the more there are,
    /// the closer they follow, from .1 s down to .045 s apart.
    /// </summary>
    public static Wave Cloth(Dice r) => new Wave()
        .Add(Make.Hiss(r, .1, Noise.Pink).Band(r.Turn(650, 950, 480, 780), 2.6).Decay(.003, .08))
        .Add(Thud(r, 130, .05), 0, -4)
        .Add(Make.Row(r.Turn(2, 4, 1, 6), r.Turn(.08, .06, .1, .045), _ =>
            Make.Hiss(r, .07, Noise.Pink).Band(r.Range(900, 1900), 2.5).Low(4000).Fade(.02, .05)), .07, -8);

    /// <summary>A figure, with a squeaker inside.</summary>
    public static Wave Felt(Dice r)
    {
        // The squeak's pitch points are fixed times, not shares of its length. The .24 s squeak
        // gets all the way down to .8 hz, while the one of .08 s stops soon after its peak at .04
        // s.
        double hz = r.Turn(620, 880, 500, 740);
        return new Wave()
            .Add(Thud(r, 125, .08))
            .Add(Make.Hiss(r, .07, Noise.Pink).Low(900).Decay(.003, .06), 0, -4)
            .Add(Make.Row(r.Turn(1, 2, 1, 3), .1, i =>
                Make.Buzz(r.Turn(.13, .09, .24, .08), Curve.Line(1, (0, hz), (.04, hz * r.Turn(1.6, 1.3, 1.4, 1.2)), (.2, hz * .8)), .3)
                    .Band(3 * hz, 2)
                    .Low(4000)
                    .Fade(.012, .05)), .03, -7);
    }
}
