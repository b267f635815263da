/*
 * Composes the background of each place as a loop of fixed length. A place opens a Stage with its
 * room, lays steady beds and murmurs over the whole ring, scatters single events with Sometimes,
 * and calls Finish last to get the waves. Add changes the stage it is called on and also returns
 * it, which is why it works both in a chain and as a statement in a loop. The methods share only
 * Length and the dice passed along, and the order of the calls is also the order in which the dice
 * are drawn.
 */
namespace Sounds;

/// <summary>Half a minute of each place, as a ring: no seam, and nothing in it that one would recognise when it returns.</summary>
static partial class Places
{
    /// <summary>
    /// In seconds, and the measure for all that follows: event times are taken modulo this value,
    /// the press divides it into strokes, and a hum needs a whole number of cycles in it. 100 Hz
    /// makes 2400 cycles; a pitch such as 100.01 Hz would leave a seam.
    /// </summary>
    const double Length = 24;

    // ---------------------------------------------------------------- what places are made of

    static Wave Bed(Dice r, Noise colour, double low, double high, double calm, int waves, double q = .6)
    {
        // One gust between 0 and 1 drives both the pitch of the band and its loudness, because
        // wind grows brighter as it grows stronger. With 350, 1100 and a calm of .35, a gust of .5
        // gives 725 Hz at a level of .675. Two separate curves would lose this link.
        var gust = Curve.Drift(r, Length, 0, 1, waves);
        return Make.Hiss(r, Length, colour, ring: true)
            .Band(t => low + (high - low) * gust(t), q)
            .Low(2 * high)
            .Shape(t => calm + (1 - calm) * gust(t));
    }

    /// <summary>The same bed twice, unlike each other, left and right: wide air.</summary>
    static Stage Wide(this Stage stage, Dice r, double db, Func<Wave> bed) =>
        stage.Add(bed(), 0, db, -.8, 0).Add(bed(), r.Range(0, Length), db, .8, 0);

    /// <summary>Now and then, here and there, never evenly.</summary>
    static Stage Sometimes(this Stage stage, Dice r, int times, double db, double far, Func<Wave> what)
    {
        // Each event has a slot of its own, and start shifts the whole pattern by a random part of
        // one, so that places with equal counts do not fall into step.
        double slot = Length / times, start = r.Range(0, slot);
        for (int i = 0; i < times; i++)
        {
            // Calls the maker anew for each event, so that no two need be alike. A wave made once
            // outside the loop would be recognised when it returns.
            var wave = what();
            // An event uses only the first .8 of its slot, so neighbours start at least .2 of a
            // slot apart: with 4 events a slot is 6 s and the least distance 1.2 s. The remainder
            // brings what falls beyond the end back to the beginning of the ring.
            double at = (start + slot * (i + r.Range(0, .8))) % Length;
            stage.Add(wave, at, db - r.Range(0, 7), r.Range(-.9, .9), far * r.Range(.7, 1.2));
        }
        return stage;
    }

    /// <summary>A bird with a song of its own, sung as far as it likes.</summary>
    static Func<Wave> Bird(Dice r, double hz, int notes, double speed)
    {
        // The intervals are drawn once, when the bird is made, and the returned function keeps
        // them. So one bird repeats its own song on each visit, and a second call to Bird makes
        // another singer.
        double[] song = [.. Enumerable.Range(0, notes).Select(_ => r.Range(.75, 1.35))];
        return () =>
        {
            var wave = new Wave();
            double at = 0;
            // Sings the opening of the song, from about half of it upwards. The division is
            // between integers: 9 notes give a lower bound of 4, 3 notes a bound of 1, and a song
            // of one note a bound of 0.
            foreach (double step in song.Take(r.Whole(notes / 2, notes)))
            {
                double top = hz * step, length = r.Near(speed, .25), bend = r.Range(-.25, .25);
                // Over its length the chirp bends up or down by at most a quarter, and a fast
                // trill of 3 % lies on top; 300 is in radians per second, about 48 Hz.
                var chirp = Make.Tone(length, t => top * (1 + bend * t / length + .03 * Math.Sin(300 * t)), 1, .06);
                // The half sine is zero at both ends, so a chirp needs no fade to avoid a click.
                // It holds only while t stays within length: beyond it the sine turns negative,
                // and a negative base to the power of 1.5 is not a number.
                wave.Mix(chirp.Shape(t => Math.Pow(Math.Sin(Math.PI * t / length), 1.5)), at, r.Range(.5, 1));
                // The next chirp starts 1.1 to 1.9 lengths later, which leaves a gap and keeps the
                // notes from running into each other.
                at += length * r.Range(1.1, 1.9);
            }
            return wave;
        };
    }

    static Wave Murmur(Dice r, int people, double low)
    {
        // The ring is made at full length first, and the voices are mixed into it. Each person
        // speaks just once in it, so a dense crowd needs a high count, and each one costs a call
        // to Throat.
        var crowd = new Wave(Length, ring: true);
        for (int i = 0; i < people; i++)
        {
            double hz = r.Range(120, 290), length = r.Range(.6, 1.8);
            // About seven random letters a second, with the fraction cut off: .6 s gives 4 letters
            // and 1.7 s gives 11. The shortest talker therefore still has a word, and none of them
            // says anything real.
            string word = string.Concat(Enumerable.Range(0, (int)(length * 7)).Select(_ => r.Pick('a', 'e', 'o', 'u', 'm', 'i', 'y')));
            var pitch = Curve.Drift(r, length, .85, 1.2, 4);
            // Loudness swings about five times a second, roughly the pace of syllables, while the
            // pitch above drifts much more slowly. This is what makes a held voice sound like
            // speech.
            var stress = Curve.Drift(r, length, .1, 1, (int)(length * 5));
            var talk = Throat.Call(r, length, t => hz * pitch(t), word, r.Range(1, 1.25), .2);
            // A voice may start anywhere, even just before the end; the crowd is a ring, so what
            // runs over belongs to its beginning.
            crowd.Mix(talk.Shape(stress).Fade(.08, .15), r.Range(0, Length), r.Range(.3, 1));
        }
        // Distance is one low-pass over the finished sum, which is cheaper than one for each
        // voice.
        return crowd.Low(low);
    }

    /// <summary>
    /// Here hz is the resonance of the wood, not the pitch. The pitch is that of the slow pulses,
    /// some 18 to 110 a second, like a hinge that sticks and slips.
    /// </summary>
    static Wave Creak(Dice r, double hz, double seconds)
    {
        // The pulses quicken until 60 % of the time and slow down again. The points are shares of
        // seconds, so a creak of any length keeps this shape.
        var pitch = Curve.Line(1, (0, r.Range(18, 40)), (seconds * .6, r.Range(60, 110)), (seconds, r.Range(25, 50)));
        return Make.Buzz(seconds, pitch).Band(r.Near(hz, .2), 8).Fade(seconds * .3, seconds * .4);
    }

    /// <summary>A mains hum. Whole cycles fit the ring, so it has no seam either.</summary>
    static Wave Hum(double hz, params double[] harmonics) =>
        new Wave(Length, ring: true).Mix(Make.Tone(Length, _ => hz, harmonics));

    // ---------------------------------------------------------------- the places

    /// <summary>The fair: wind in the grass, people far away, an organ behind the tents, birds.</summary>
    public static Wave[] Meadow(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -30, () => Bed(r, Noise.Pink, 350, 1100, .35, 7))
        .Wide(r, -40, () => Bed(r, Noise.White, 3500, 6000, .1, 16))
        .Add(Murmur(r, 150, 1100), 0, -23, .2, .7)
        .Add(Score.Line(r, "organ", 150, "c5 f5 a5 | g5 _ e5 | f5 d5 bb4 | c5 _ . | a4 d5 f5 | e5 _ c5 | d5 bb4 g4 | f4 _ .").Low(1500),
            3.5, -27, .6, .95)
        .Sometimes(r, 9, -20, .3, Bird(r, 3600, 6, .07))
        .Sometimes(r, 6, -23, .5, Bird(r, 4700, 9, .045))
        .Sometimes(r, 4, -22, .6, Bird(r, 2300, 3, .16))
        .Sometimes(r, 4, -30, .4, () => Creak(r, 700, .9))
        .Finish();

    /// <summary>Water at the quay, gulls, rigging, a bell buoy, one ship's horn.</summary>
    public static Wave[] Harbour(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -28, () => Bed(r, Noise.Pink, 250, 750, .15, 6))
        .Wide(r, -34, () => Bed(r, Noise.White, 900, 2600, .02, 9))
        .Sometimes(r, 22, -24, .2, () => Make.Scatter(r, 7, .5, 1, _ =>
            Make.Tone(.05, t => r.Near(420, .002) * (1 + 9 * t), 1).Decay(.003, .045)))
        .Sometimes(r, 7, -23, .5, () => Gull(r))
        .Sometimes(r, 12, -32, .4, () => Body.Steel.Strike(r, r.Near(2100, .02), .9, .35))
        .Sometimes(r, 5, -26, .3, () => Creak(r, 480, 1.3))
        .Sometimes(r, 3, -27, .9, () => Body.Brass.Strike(r, 560, .7, 2.6, .002))
        .Add(Make.Buzz(2.2, _ => 116.5).Mix(Make.Buzz(2.2, _ => 147)).Low(420).Fade(.25, .5), 17, -26, -.5, 1)
        .Finish();

    /// <summary>
    /// The number of cries and their spacing are drawn once for each gull, so the cries come
    /// evenly. The spacing is about .38 s and a cry lasts .32 s, which leaves a short breath
    /// between them.
    /// </summary>
    static Wave Gull(Dice r) => Make.Row(r.Whole(2, 5), r.Near(.38, .1), _ =>
    {
        // Drawn for each cry. At 1150 Hz it jumps up from about 863 in .07 s and then sinks to
        // 713.
        double hz = r.Near(1150, .1);
        return Make.Buzz(.32, Curve.Line(1, (0, hz * .75), (.07, hz), (.32, hz * .62)), .3).Band(2300, 1.4).Fade(.04, .14);
    });

    /// <summary>A street behind the yard, a ratchet, something dropped, sparrows.</summary>
    public static Wave[] Garage(Dice r) => new Stage(Length, Room.Hall)
        .Wide(r, -30, () => Bed(r, Noise.Pink, 280, 760, .4, 5))
        .Add(Murmur(r, 24, 1300), 0, -26, -.4, .7)
        .Sometimes(r, 3, -25, .5, () => Passing(r))
        .Sometimes(r, 4, -26, .5, () => Make.Row(r.Whole(9, 20), .043, _ =>
            Make.Grain(r, 1700, .02, 2).Add(Body.Steel.Strike(r, 1250, .9, .03), 0, -15)))
        .Sometimes(r, 7, -26, .5, () => Body.Steel.Strike(r, r.Range(700, 1900), .95, .25))
        .Sometimes(r, 5, -29, .5, () => Body.Tin.Strike(r, r.Range(420, 800), .8, 1.2))
        .Sometimes(r, 7, -27, .4, Bird(r, 4100, 4, .06))
        .Finish();

    /// <summary>
    /// A vehicle that is nearest at 3 s, the middle of its 6. The pitch slides there from about
    /// 99.6 to 88.4 Hz, as the Doppler effect has it, and the loudness peaks at 1 and is down to
    /// half .8 s before and after. At the ends about 7 % is left, which the fades take to zero. The
    /// 3 in the pitch and the 3 in the shape must stay equal, or the drop in pitch misses the
    /// loudest moment.
    /// </summary>
    static Wave Passing(Dice r) => Make.Buzz(6, t => 94 * (1 - .06 * Math.Tanh((t - 3) * 1.6)), .2)
        .Band(620)
        .Add(Make.Hiss(r, 6, Noise.Pink).Band(900), 0, 1)
        .Shape(t => 1 / (1 + Math.Pow((t - 3) / .8, 2)))
        .Fade(1, 1);

    /// <summary>Wind that sings in the wires, a sleigh, icicles, steps, three strokes of the village church.</summary>
    public static Wave[] Snow(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -31, () => Bed(r, Noise.Pink, 260, 620, .25, 5))
        .Add(Bed(r, Noise.White, 640, 1050, .02, 5, 16), 0, -34, -.3, .4)
        .Add(Bed(r, Noise.White, 900, 1400, .02, 7, 20), 0, -37, .5, .4)
        .Sometimes(r, 3, -30, .8, () => Make.Scatter(r, 26, 2.6, 1, _ =>
            Body.Brass.Strike(r, r.Pick(2640, 2960, 3320, 3520), .9, .25, .01)))
        .Sometimes(r, 7, -29, .3, () => Body.Glass.Strike(r, r.Range(2600, 4400), .8, .5))
        .Sometimes(r, 8, -29, .2, () => Make.Scatter(r, 30, .22, 1, _ => Make.Grain(r, r.Range(1200, 2600), .012)))
        .Add(Make.Row(3, 2.6, i => Body.Brass.Strike(r, i < 2 ? 349 : 262, .55, 4.5, .002)), 6, -27, .5, 1)
        .Finish();

    /// <summary>Hot wind over sand, crickets, a shutter that claps, a lizard in dry grass, a far bell of a goat.</summary>
    public static Wave[] Desert(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -29, () => Bed(r, Noise.Pink, 300, 900, .2, 5))
        .Wide(r, -38, () => Bed(r, Noise.White, 2600, 4800, .03, 7))
        .Sometimes(r, 14, -33, .3, () => Make.Row(r.Whole(4, 9), .062, _ => Make.Tone(.04, _ => 4100, 1, .2).Fade(.01, .02)))
        .Sometimes(r, 5, -27, .5, () =>
            Body.Wood.Strike(r, r.Near(290), .7, 1.3).Add(Body.Wood.Strike(r, r.Near(330), .6), r.Near(.13), -5))
        .Sometimes(r, 8, -31, .2, () => Make.Scatter(r, 22, .4, 1, _ => Make.Grain(r, r.Range(2200, 5200), .008)))
        .Sometimes(r, 6, -30, .9, () => Body.Tin.Strike(r, r.Near(830, .03), .7, 1.6))
        .Sometimes(r, 3, -28, .4, () => Creak(r, 560, 1.2))
        .Finish();

    /// <summary>Behind the curtain of a revue: the house murmurs, the band tunes, ropes run over wood.</summary>
    public static Wave[] Revue(Dice r) => new Stage(Length, Room.Hall)
        .Wide(r, -34, () => Bed(r, Noise.Pink, 240, 560, .6, 4))
        .Add(Murmur(r, 110, 1700).High(300), 0, -22, 0, .6)
        .Add(Score.Line(r, "clarinet", 60, "a4 _ . d4 e4 f4 a4 _"), 4, -32, .6, .9)
        .Add(Score.Line(r, "horn", 60, "f3 _ c4 _"), 15, -33, -.5, .9)
        .Add(Score.Line(r, "harp", 150, "d4 g4 c5 f5 a5 _"), 22, -31, .3, .9)
        .Sometimes(r, 5, -29, .4, () => Creak(r, 430, 1))
        .Sometimes(r, 6, -29, .6, () => Body.Wood.Strike(r, r.Range(140, 330), .6, 1.5))
        .Finish();

    /// <summary>The fair at night: crickets, an owl, the wheel that still turns, a waltz behind the hill.</summary>
    public static Wave[] Night(Dice r) => new Stage(Length, Room.Meadow)
        .Wide(r, -32, () => Bed(r, Noise.Pink, 220, 560, .35, 5))
        .Sometimes(r, 40, -35, .2, () => Make.Row(3, .055, _ => Make.Tone(.035, _ => 4350, 1).Fade(.01, .015)))
        .Sometimes(r, 24, -37, .4, () => Make.Row(5, .05, _ => Make.Tone(.03, _ => 3700, 1).Fade(.01, .012)))
        .Sometimes(r, 3, -26, .8, () => Owl())
        .Add(Score.Line(r, "organ", 112, "f4 a4 c5 | e4 g4 c5 | d4 f4 a4 | c4 f4 a4 | bb3 d4 f4 | a3 c4 f4 | g3 bb3 e4 | f4 _ .").Low(900),
            5, -30, -.5, 1)
        .Sometimes(r, 5, -30, .6, () => Creak(r, 380, 1.5))
        .Finish();

    /// <summary>
    /// A short call and a long one, half a second apart, each sinking by 8 % a second: the long one
    /// goes from 392 to about 376 Hz. No dice are used, so the owl has one fixed call, and only
    /// Sometimes varies its time, level and place.
    /// </summary>
    static Wave Owl() => Make.Row(2, .5, i => Make.Tone(i == 0 ? .16 : .5, t => 392 * (1 - .08 * t), 1, .1).Fade(.05, .1));

    /// <summary>A hum, drips, beams that work, chains.</summary>
    public static Wave[] Warehouse(Dice r) => new Stage(Length, Room.Shed)
        .Wide(r, -34, () => Bed(r, Noise.Pink, 260, 620, .7, 4))
        .Add(Hum(100, .2, .3, .15, .5, .3, .6, .1, .25, .2, .1), 0, -38, .3, .1)
        .Add(Bed(r, Noise.Pink, 620, 840, .6, 3, 5), 0, -35, -.5, .4)
        .Sometimes(r, 9, -25, .7, () => Make.Tone(.05, t => r.Near(1150, .001) * (1 + 5 * t), 1).Decay(.001, .045))
        .Sometimes(r, 5, -26, .7, () => Creak(r, 380, 1.1))
        .Sometimes(r, 4, -25, .9, () => Body.Wood.Strike(r, r.Range(110, 210), .6, 2))
        .Sometimes(r, 4, -29, .8, () => Make.Scatter(r, 14, .8, 1, _ => Body.Steel.Strike(r, r.Range(1500, 2900), .9, .12)))
        .Finish();

    /// <summary>Ten strokes of a big toy press: thump, hiss, a belt that clicks along, crickets outside.</summary>
    public static Wave[] Factory(Dice r)
    {
        // The stage is kept in a variable because the loop below adds to it piece by piece; Finish
        // has to wait until the last stroke is in.
        var stage = new Stage(Length, Room.Shed)
            .Wide(r, -34, () => Bed(r, Noise.Pink, 240, 600, .7, 4))
            .Add(Hum(100, .2, .5, .2, .6, .15, .4, .1, .3, .1), 0, -37, .2, .2);
        // Ten strokes in 24 s come every 2.4 s, and ten clicks divide that into steps of .24 s, so
        // the belt runs on evenly from one stroke to the next and across the seam.
        const int Strokes = 10, Clicks = 10;        // and of the belt between two of them
        for (int i = 0; i < Strokes; i++)
        {
            // Length stands before the divisions, which makes them divisions of doubles; i /
            // Strokes alone would be zero for each stroke. The press comes up to 15 ms late, so
            // that it does not tick like a clock.
            double at = i * Length / Strokes + r.Range(0, .015);
            // Drum, wood and steel strike together as one blow. Their pitches vary by very little,
            // since it is the same machine each time.
            var thump = Players.Drum(r, 190, 84, .2, .01)
                .Add(Body.Wood.Strike(r, r.Near(410, .01), .8, 2), 0, -1)
                .Add(Body.Steel.Strike(r, r.Near(620, .01), .7, .25), 0, -9);
            // The curve ends at .7 s like the hiss itself, and its start at zero makes the valve
            // open softly within .04 s.
            var steam = Make.Hiss(r, .7).Band(3000, .6).Shape(Curve.Line(.5, (0, 0), (.04, 1), (.7, 0)));
            // The steam follows its blow by half a second and stands a little further left. Both
            // take the same at, so a late stroke has late steam.
            stage.Add(thump, at, -21, -.3, .6).Add(steam, at + .5, -30, -.4, .5);
            // Each fifth click is lower, two in a stroke, and gives the belt a slow beat of 1.2 s.
            // The clicks count from at and so share the small delay of their stroke.
            for (int k = 0; k < Clicks; k++)
                stage.Add(Body.Wood.Strike(r, r.Near(k % 5 == 0 ? 610 : 740, .02), .8), at + k * Length / Strokes / Clicks, -29, .5, .5);
        }
        // The scattered events come after the loop, and Finish closes the chain, as in the other
        // places.
        return stage
            .Sometimes(r, 26, -36, .3, () => Make.Row(3, .055, _ => Make.Tone(.035, _ => 4350, 1).Fade(.01, .015)))
            .Sometimes(r, 3, -26, 1, () => Body.Steel.Strike(r, r.Range(240, 420), .7, 1.4))
            .Finish();
    }
}
