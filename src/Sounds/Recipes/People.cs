/*
 * Makes the voices and noises of figures, friends, walkers and the audience from Throat.Call,
 * which gets a length, a pitch curve and a string of vowels. Sing strings such calls into a tune
 * and carries the pitch from one note to the next; Clapping does the same service for the two
 * public crowds. The rest mix one or two voices with breath, thuds and wood, and many pass through
 * a room at the end. Add takes a level in decibels but Mix a plain factor, so their last arguments
 * must not be swapped.
 */
namespace Sounds;

/// <summary>Figures and spectators. Nobody speaks a word; all of them have something to say.</summary>
static class People
{
    // ---------------------------------------------------------------- calls

    /// <summary>A short sung call: notes, and the vowels on each; a vowel lasts about 0.08 s.</summary>
    static Wave Sing(Dice r, double size, params (string Note, string Vowels)[] call)
    {
        var wave = new Wave();
        // The first note has no predecessor, so its glide starts 15 % below it. At least one note
        // is required: an empty call fails on this index.
        double at = 0, last = Pitch.Hz(call[0].Note) * .85;
        foreach (var (name, vowels) in call)
        {
            // The length follows from the number of vowels: "ya" lasts .225 s, "aaaaei" .525 s.
            // The target pitch is jittered by a little, so no two calls are tuned quite alike.
            double from = last, to = Pitch.Hz(name) * r.Near(1, .008), length = .075 + .075 * vowels.Length;
            // The pitch closes in on the note exponentially: after .02 s 41 % of the distance is
            // left, after .1 s about 1 %. The lambda captures from and to, which are new in each
            // round, and not last, which changes below.
            var sung = Throat.Call(r, length, t => to + (from - to) * Math.Exp(-t * 45), vowels, size, .12);
            // The comparison with zero is exact, because at is set to 0 and has not yet been added
            // to in the first round. It makes the opening note 2 dB softer than the rest.
            wave.Add(sung.Fade(.018, .05), at, at == 0 ? -2 : 0);
            // The next note starts .02 s before this one ends, so the fades overlap and the call
            // has no hole.
            at += length - .02;
            // Keeps the jittered pitch, so that the next glide starts where this note really
            // ended.
            last = to;
        }
        return Room.Booth.Around(wave, -16);
    }

    /// <summary>One syllable, for one hit.</summary>
    public static Wave One(Dice r) => Sing(r, 1.25, (r.Pick("f4", "a4", "c5"), r.Pick("ya", "ua", "ea")));

    /// <summary>
    /// One or two notes for a hit, from ten toys by turns. All of them start on c and know no third, so that a row of hits can
    /// climb from c to c without leaving the key.
    /// </summary>
    public static Wave Hit(Dice r) => r.Turn<Func<Wave>>(
        () => Sing(r, 1.25, ("c5", "ya")),                                                                          // a child
        () => Kazoo(.26, Curve.Line(1, (0, 500), (.03, 523), (.26, 523))),
        () => Make.Row(2, .085, i => Body.Wood.Strike(r, i == 0 ? 1046.5 : 1396.9, .8, 1.6, .004)),                 // blocks
        () => Whistle(r, .3, Curve.Line(.6, (0, 698), (.2, 1046.5))),                                               // a slide
        () => Body.Chime.Strike(r, 1046.5, .8, .35, .002).Add(Body.Brass.Strike(r, 2093, .8, .12), 0, -10),         // a hand bell
        () => Score.Line(r, "horn", 480, "c5 g5"),
        () => Boing(r, 130.8, .42),
        () => Sing(r, 1.1, ("c5", "ia"), ("f5", "a")),
        () => Score.Line(r, "ukulele", 640, "c5+g5 c6 .").Fade(0, .15),
        () => Kazoo(.36, Curve.Line(1, (0, 523), (.14, 523), (.15, 392), (.22, 392), (.24, 523))))();

    /// <summary>
    /// Wraps the caller's curve in a wobble of 1.2 % up and down; 45 is in radians per second,
    /// which makes about 7 wobbles a second.
    /// </summary>
    static Wave Kazoo(double seconds, Func<double, double> hz) =>
        Make.Buzz(seconds, t => hz(t) * (1 + .012 * Math.Sin(45 * t)), .3).Band(1500, 2).Low(5000).Fade(.015, .07);

    /// <summary>A parrot who says "plink", as he has heard it from plates.</summary>
    public static Wave Plink(Dice r) => Make.Hiss(r, .03).High(2500).Decay(.0005, .015)
        .Add(Kazoo(.2, Curve.Line(1, (0, r.Turn(784, 880, 698, 1046)), (.04, r.Turn(1175, 1319, 1046, 1568)), (.2, r.Turn(1046, 1175, 932, 1397)))), .008)
        .Add(Body.Chime.Strike(r, 2093, .8, .1), .05, -14);

    /// <summary>
    /// The band of the breath follows the same curve as the tone. With a fixed band the air would
    /// stay behind when the note slides.
    /// </summary>
    static Wave Whistle(Dice r, double seconds, Func<double, double> hz) =>
        Make.Tone(seconds, hz, 1, .06, .02).Mix(Make.Hiss(r, seconds).Band(hz, 12), 0, .25).Fade(.015, .1);

    /// <summary>A jaw harp: one low note, and a mouth that opens and closes.</summary>
    static Wave Boing(Dice r, double hz, double seconds) => Make.Buzz(seconds, _ => hz, .12)
        .Band(Curve.Line(1, (0, 600), (.06, 2100), (.2, 800), (seconds, 1500)), 5)
        .Decay(.002, seconds * 1.2)
        .Add(Body.Steel.Strike(r, 523.25, .9, .15), 0, -9)
        .Fade(0, .08);

    /// <summary>
    /// Up a fourth for praise. Two vowels and three, less the overlap, make .505 s.
    /// </summary>
    public static Wave Good(Dice r) => Sing(r, 1.25, ("c4", "ua"), ("f4", "aau"));
    /// <summary>
    /// Down a fourth, and longer: .3 and .375 s, less the overlap, make .655 s.
    /// </summary>
    public static Wave OhNo(Dice r) => Sing(r, 1.25, ("a4", "oou"), ("e4", "ooou"));

    /// <summary>
    /// Two singers, the second .012 s late and at .6 of the level, with dice of its own so that it
    /// does not draw from r. Note lengths depend on the count of vowels, so both parts need the
    /// same counts, here 2, 2, 2 and 6, or the singers drift apart.
    /// </summary>
    public static Wave Perfect(Dice r) => Sing(r, 1.25, ("f4", "ia"), ("c4", "ya"), ("a4", "ya"), ("c5", "aaaaei"))
        .Mix(Sing(new Dice(9), 1.1, ("c4", "ia"), ("c4", "ya"), ("f4", "ya"), ("a4", "aaaaei")), .012, .6);

    // ---------------------------------------------------------------- friends

    public static Wave Cheer(Dice r)
    {
        // The last point stands at .62 s, the length given to the call below; change the two
        // together.
        var hz = Curve.Line(.8, (0, r.Near(310)), (.2, r.Near(560)), (.62, 430));
        return Room.Booth.Around(Throat.Call(r, .62, hz, "ieaaai", 1.3, .15).Fade(.03, .15), -15);
    }

    /// <summary>
    /// The breath comes first and the voice joins at .06 s, while the band is still rising; both
    /// climb, which makes it a breath drawn in.
    /// </summary>
    public static Wave Gasp(Dice r) => new Wave()
        .Add(Make.Hiss(r, .3).Band(Curve.Line(1, (0, 1000), (.25, 2300)), 3).Fade(.08, .05), 0, -5)
        .Add(Throat.Call(r, .28, Curve.Line(1, (0, r.Near(330)), (.28, r.Near(600))), "eaa", 1.3, .8).Fade(.05, .08), .06);

    public static Wave Laugh(Dice r)
    {
        var wave = new Wave();
        double hz = r.Near(470), at = 0;
        // The count is drawn once, before the loop; drawn in the condition it would change from
        // round to round.
        for (int i = 0, n = r.Whole(4, 6); i < n; i++, at += r.Near(.135, .08))
        {
            // Each "ha" starts .07 hz lower than the last: at 470 Hz the values are 526, 494, 461
            // and so on. The line reaches zero at the seventeenth, so the count has to stay well
            // below that.
            double top = hz * (1.12 - .07 * i);
            var ha = Throat.Call(r, .1, Curve.Line(1, (0, top * 1.1), (.1, top * .82)), i % 2 == 0 ? "ya" : "ay", 1.3, .3);
            // A puff of air precedes each syllable by .025 s, and both grow softer from one to the
            // next.
            wave.Add(Make.Hiss(r, .05).Band(1600, 1.5).Fade(.01, .03), at, -14 - i).Add(ha.Fade(.015, .05), at + .025, -1.2 * i);
        }
        return Room.Booth.Around(wave, -16);
    }

    // ---------------------------------------------------------------- walkers

    public static Wave Groan(Dice r)
    {
        // The curve runs on fixed times up to 1.25 s while the length varies, so a shorter groan
        // breaks off before it has sunk to 68 Hz.
        double length = r.Near(1.25, .15);
        var hz = Curve.Line(1, (0, 84), (.35, r.Near(118, .1)), (1.25, 68));
        return Throat.Call(r, length, hz, r.Pick("uoam", "muoau", "uaom"), .96, .25, .75).Fade(.12, .3).Drive(1.5);
    }

    /// <summary>It takes a breath, and swings.</summary>
    public static Wave Attack(Dice r)
    {
        // Here the curve scales with the length, so the voice peaks at 60 % of it. The whoosh
        // starts at that moment: with .75 s it runs from .45 s to the very end.
        double length = r.Near(.75, .1), top = r.Near(165, .1);
        var hz = Curve.Line(1, (0, 80), (length * .6, top), (length, top * .7));
        return Throat.Call(r, length, hz, r.Pick("uoaa", "muao"), .98, .3, .8).Fade(.1, .12).Drive(2)
            .Add(Make.Hiss(r, .3, Noise.Pink).Band(Curve.Line(1, (0, 500), (.15, 1700), (.3, 700)), 1.8).Fade(.12, .15), length * .6, -9);
    }

    /// <summary>Felt on wood, and a grunt.</summary>
    public static Wave Grunt(Dice r)
    {
        // The pitch falls to .62 of its start, from 135 to about 84 Hz, behind the thud by .03 s.
        double hz = r.Near(135, .12);
        var grunt = Throat.Call(r, .3, Curve.Line(1, (0, hz), (.3, hz * .62)), r.Pick("ou", "uo", "au"), .97, .25, .6);
        return Hits.Thud(r, 115, .09)
            .Add(Body.Wood.Strike(r, r.Near(260), .7), 0, -6)
            .Add(grunt.Fade(.015, .14).Drive(1.5), .03, 2);
    }

    /// <summary>It gives up, and falls as a puppet falls: part by part.</summary>
    public static Wave Collapse(Dice r)
    {
        // The voice rises by 15 % and then sinks to .45 of its start, 130 to about 59 Hz. The body
        // lands at about .62 s, under the end of the sigh, and the wooden parts go on clattering
        // after the voice has stopped at .85 s.
        double hz = r.Near(130, .1);
        var sigh = Throat.Call(r, .85, Curve.Line(1, (0, hz), (.2, hz * 1.15), (.85, hz * .45)), r.Pick("aou", "oau"), .97, .3, .6);
        return sigh.Fade(.03, .3).Drive(1.5)
            .Add(Hits.Thud(r, 85, .14), r.Near(.62), 1)
            .Add(Make.Scatter(r, 9, .45, 1.3, _ => Body.Wood.Strike(r, r.Range(180, 620), .85, .9)), .62, -1);
    }

    /// <summary>A wooden foot, dragged.</summary>
    public static Wave Step(Dice r) => new Wave()
        .Add(Players.Drum(r, 130, r.Near(68), .09, .008), 0, -4)
        .Add(Body.Wood.Strike(r, r.Near(330), .7, 1.4))
        .Add(Make.Hiss(r, .26, Noise.Pink)
            .Band(r.Near(700), .9)
            .Low(2500)
            .Shape(Curve.Drift(r, .26, .2, 1, 8))
            .Fade(.05, .1), .07, -11);

    // ---------------------------------------------------------------- the crowd

    /// <summary>Everybody has hands of his own, a pace of his own, and stops when he has had enough.</summary>
    static Wave Clapping(Dice r, int people, double seconds, int cheers)
    {
        // Fewer than ten people count as a small, near group: no distance, the small room and no
        // muffling. Ten or more get all three changes at once.
        bool few = people < 10;
        var wave = new Wave();
        for (int p = 0; p < people; p++)
        {
            // Each person's pitch, pace and distance are drawn once and kept. Each stops between
            // 55 and 100 % of the time, so the applause thins out by itself.
            double pitch = r.Range(750, 2300), pace = r.Range(.19, .29), far = few ? 0 : r.Range(0, 1), stop = seconds * r.Range(.55, 1);
            // The first person starts at zero, so the wave opens with a clap and not with a pause.
            // Others join within .35 s; seconds should stay above about .64, or a late starter
            // could be past his stop before he claps once.
            for (double at = p == 0 ? 0 : r.Range(0, .35); at < stop; at += r.Near(pace, .07))
            {
                var clap = Make.Grain(r, r.Near(pitch, .08), r.Range(.014, .03), 1.3).Mix(Make.Grain(r, pitch * 2.3, .008, .8), .0015, .5);
                // The factor multiplies three things: distance, down to a quarter at the far end;
                // the last .6 s before the stop, sinking from 1 towards .4; and a little chance
                // for each clap. Far people also lose what lies above 2600 Hz.
                wave.Mix(clap.Low(far > .5 ? 2600 : 6000), at, (1 - .75 * far) * Math.Min(1, .4 + (stop - at)) * r.Range(.7, 1));
            }
        }
        for (int i = 0; i < cheers; i++)
        {
            // Calls begin in the first 35 % of the time. With 2.6 s the latest starts at .91 s and
            // ends by 2.41 s, inside the applause.
            double hz = r.Range(170, 420), at = r.Range(0, seconds * .35), length = r.Range(.7, 1.5);
            var rise = Curve.Line(1, (0, hz), (length * .3, hz * 1.35), (length, hz * .95));
            var call = Throat.Call(r, length, rise, r.Pick("ueaa", "ieaa", "aaau", "uuuu"), r.Range(1, 1.3), .3);
            wave.Add(call.Fade(.15, .4).Low(2400), at, -21 - r.Range(0, 8));
        }
        return (few ? Room.Booth : Room.Hall).Around(wave, few ? -16 : -11).Fade(.01, .4);
    }

    /// <summary>
    /// Five people fall under the limit of ten, so this is the near group.
    /// </summary>
    public static Wave ClapSmall(Dice r) => Clapping(r, 5, 1.6, 0);
    /// <summary>
    /// Twenty-four people are above the limit and get the hall, and five calls are laid over their
    /// claps.
    /// </summary>
    public static Wave ClapMiddle(Dice r) => Clapping(r, 24, 2.6, 5);
}
