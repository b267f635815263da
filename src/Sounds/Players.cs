/*
 * Turns a list of notes into one wave for a named instrument. A caller looks up a Player in All
 * and hands it the notes and the Dice. Players made by Each render the notes separately and add
 * them at their Start; those built on Breath first group notes that touch, let Phrase work out
 * pitch and force sample by sample, and pass both to a Voice as functions of time. Breath compares
 * neighbours only, so its notes must come in order of Start.
 */
namespace Sounds;

/// <summary>A note as it is played: when, how long, how high, and how firmly (about .3 to 1).</summary>
public readonly record struct Note(double Start, double Seconds, double Hz, double Force);

/// <summary>The band. A player turns notes into sound; one with a breath joins notes that touch.</summary>
public static class Players
{
    /// <summary>
    /// Start counts from the beginning of the returned wave, so parts rendered apart still line up.
    /// </summary>
    public delegate Wave Player(IReadOnlyList<Note> notes, Dice r);

    /// <summary>What sounds in one breath; pitch and force are functions of time.</summary>
    delegate Wave Voice(double seconds, Func<double, double> hz, Func<double, double> force);

    /// <summary>
    /// Entry n weighs harmonic n + 1 in Make.Tone. The odd harmonics (1, .55, .3, .16) outweigh the
    /// even ones beside them, which gives the hollow sound of a closed pipe.
    /// </summary>
    static readonly double[] clarinet = [1, .03, .55, .05, .3, .08, .16, .07, .09, .05, .05, .03, .03];

    /// <summary>
    /// Building the table only makes delegates; nothing is rendered until one is called. Harp,
    /// music box, bells, marimba and timpani ignore Seconds and ring out by themselves; the drums
    /// and rattles without a pitch ignore Hz too, so only Start and Force matter there.
    /// </summary>
    public static readonly Dictionary<string, Player> All = new()
    {
        // wind
        ["whistle"] = (notes, r) => Breath(notes, r, .045, .055, .011, (s, hz, _) => Make.Tone(s, hz, 1, .045, .012)
            .Mix(Make.Hiss(r, s).Band(hz, 14), 0, .16)
            .Mix(Make.Hiss(r, s).Band(t => 2.1 * hz(t), 2), 0, .012)),
        ["clarinet"] = (notes, r) => Breath(notes, r, .02, .05, .004, (s, hz, _) => Make.Tone(s, hz, clarinet)
            .Low(t => 900 + 1.6 * hz(t), .6)
            .Mix(Make.Hiss(r, s).Band(1800), 0, .008)),
        ["horn"] = (notes, r) => Breath(notes, r, .015, .03, .004, (s, hz, force) => Make.Buzz(s, hz)
            .Low(t => 350 + hz(t) * (.8 + 3.6 * force(t)), .8)      // brass is bright when it is loud
            .Mix(Make.Hiss(r, s).Band(1500), 0, .01)),
        ["organ"] = Each((n, r) => Pipe(r, n, 1, [1, .08, .3, .04, .1, .02, .04])
            .Mix(Pipe(r, n, 2.003, [.5, .12, .05, .02]))
            .Mix(Pipe(r, n, 3.998, [.14, .03]))),
        ["flute"] = Each((n, r) => Pipe(r, n, 1, [1, .16, .06, .02])),
        ["harmonium"] = Each((n, r) => Make.Buzz(n.Seconds + .5, t => n.Hz * 1.0015, .3)
            .Mix(Make.Buzz(n.Seconds + .5, t => n.Hz * .9985, .42))
            .Low(Math.Min(2400, 500 + n.Hz * 1.5), .5)
            .Fade(.35, .5)),

        ["accordion"] = Each((n, r) => Make.Buzz(n.Seconds + .06, _ => n.Hz * 1.004, .3)
            .Mix(Make.Buzz(n.Seconds + .06, _ => n.Hz * .997, .2))
            .Low(Math.Min(3600, 900 + 2 * n.Hz), .6)
            .Fade(.018, .07)),
        ["tuba"] = (notes, r) => Breath(notes, r, .02, .03, .002, (s, hz, force) => Make.Buzz(s, hz).Low(t => 180 + hz(t) * (1 + 4 * force(t)), .7)),

        // strings
        ["harp"] = Each((n, r) => Make.Pluck(r, n.Hz, Math.Min(2.4, 320 / n.Hz + .5), .38 + .25 * n.Force, .32).Low(4200)),
        ["ukulele"] = Each((n, r) =>
        {
            // High strings die sooner: 440 Hz rings for 330 / 440 + .45 = 1.2 s, while anything
            // below about 314 Hz meets the cap of 1.5 s.
            var string_ = Damp(Make.Pluck(r, n.Hz, Math.Min(1.5, 330 / n.Hz + .45), .55 + .25 * n.Force, .22), n, .12);
            // The body's resonance is filtered from a copy, because the plain string is still
            // needed to mix it into.
            return string_.Mix(string_.Copy().Band(420, 2), 0, .8).Low(5200);
        }),
        ["banjo"] = Each((n, r) =>
        {
            var string_ = Damp(Make.Pluck(r, n.Hz, Math.Min(.8, 180 / n.Hz + .25), .9, .12), n, .08);
            return string_.Mix(string_.Copy().Band(780, 1.5), 0, .9).Low(5500);
        }),
        ["bass"] = Each((n, r) => Damp(Make.Pluck(r, n.Hz, 1.9, .16 + .2 * n.Force, .22), n, .09)
            .Drive(2)                                   // small loudspeakers give back the harmonics alone
            .Low(1200)
            .Add(Make.Hiss(r, .05).Low(300).Decay(.002, .04), 0, -16)),

        // struck, with a pitch
        ["musicbox"] = Each((n, r) => Body.Chime.Strike(r, n.Hz, .72, Math.Min(1.1, 1100 / n.Hz), .001)
            .Mix(Body.Wood.Strike(r, 900, .6), 0, .03)),
        ["bells"] = Each((n, r) => Body.Chime.Strike(r, n.Hz, .9, 1.2, .001)),
        ["marimba"] = Each((n, r) => Body.Marimba.Strike(r, n.Hz, .45 + .3 * n.Force, Math.Min(1.6, 330 / n.Hz + .3), .002)
            .Mix(Body.Wood.Strike(r, 380, .4), 0, .06)),
        ["timpani"] = Each((n, r) => Body.Skin.Strike(r, n.Hz, .55, 3.5, .01).Add(Make.Hiss(r, .05).Low(500).Decay(.002, .05), 0, -14)),

        // struck, without one
        ["kick"] = Each((n, r) => Drum(r, 105, 52, .22, .02)),
        ["snare"] = Each((n, r) => Body.Skin.Strike(r, 190, .7, .5).Add(Make.Hiss(r, .25).High(1400).Low(7500).Decay(.001, .16), 0, -2)),
        ["brush"] = Each((n, r) => Make.Hiss(r, .2).Band(3400, .5).Shape(Curve.Line(.7, (0, 0), (.025, 1), (.07, .3), (.19, 0)))),
        ["shaker"] = Each((n, r) => Make.Hiss(r, .1).Band(r.Near(6200), .9).Shape(Curve.Line(1, (0, 0), (.018, 1), (.04, .25), (.09, 0)))),
        ["block"] = Each((n, r) => Body.Wood.Strike(r, r.Near(820, .01), .75, .9)),
        ["triangle"] = Each((n, r) => Body.Steel.Strike(r, 1480, 1, 1.1).High(3000)),
        ["tambourine"] = Each((n, r) => Make.Scatter(r, 14, .05, 1.5, _ => Body.Brass.Strike(r, r.Range(4500, 8000), 1, .14))),
    };

    /// <summary>A skin that gives way: its note falls from one pitch to another. Snap is how long the stick is heard.</summary>
    public static Wave Drum(Dice r, double from, double to, double t60, double snap) =>
        Make.Tone(t60 * 1.3, Curve.Glide(from, to, .07), 1, .1)
            .Decay(.002, t60)
            .Add(Make.Hiss(r, .02).Low(2500).Decay(.0005, snap), 0, -15);

    /// <summary>Every note on its own.</summary>
    static Player Each(Func<Note, Dice, Wave> play) => (notes, r) =>
    {
        var wave = new Wave();
        // Add takes its level in decibels, hence the logarithm: a Force of 1 gives 0, and .5 gives
        // about -6.
        foreach (var n in notes) wave.Add(play(n, r), n.Start, 20 * Math.Log10(n.Force));
        return wave;
    };

    /// <summary>Damps a string with the hand when its time is over.</summary>
    static Wave Damp(Wave string_, Note n, double hand) => string_.Shape(t => t < n.Seconds ? 1 : Math.Exp((n.Seconds - t) * 4 / hand));

    /// <summary>A wooden organ pipe: it spits a little, speaks, and sways with the bellows.</summary>
    static Wave Pipe(Dice r, Note n, double rank, double[] harmonics)
    {
        // The extra .05 s leaves room for the closing fade after the written end. The small random
        // detuning and the random phase of the sway keep the ranks of one note from moving in
        // step.
        double hz = n.Hz * rank * r.Near(1, .0012), sway = r.Range(0, 6), seconds = n.Seconds + .05;
        // The pipe starts 1 % flat and is nearly in tune after .03 s; the sway runs at 31 radians,
        // about five swings, a second.
        double Speak(double t) => hz * (1 + .0016 * Math.Sin(31 * (n.Start + t) + sway) - .01 * Math.Exp(-t * 70));
        var spit = Make.Hiss(r, Math.Min(seconds, .06)).Band(Math.Min(hz * 3, 6000), 3).Fade(.004, .05);
        // The spit scales with the first harmonic, so a quiet rank also spits quietly; harmonics
        // must therefore have at least one entry.
        return Make.Tone(seconds, Speak, harmonics).Fade(.022, .06).Mix(spit, 0, .12 * harmonics[0]);
    }

    /// <summary>One breath for a whole line: touching notes glide, long ones begin to sing, a gap is a breath.</summary>
    static Wave Breath(
        IReadOnlyList<Note> notes, Dice r, double glide, double attack, double vibrato, Voice voice)
    {
        var wave = new Wave();
        for (int first = 0, next; first < notes.Count; first = next)
        {
            // A note joins the breath if it starts less than .03 s after the one before ends;
            // overlaps count as touching. After a note from 0 to .5, one at .52 joins and one at
            // .55 opens a new breath.
            for (next = first + 1; next < notes.Count && notes[next].Start - notes[next - 1].Start - notes[next - 1].Seconds < .03;) next++;
            Note[] line = [.. notes.Skip(first).Take(next - first)];
            double start = line[0].Start, seconds = line[^1].Start + line[^1].Seconds - start + .04;
            // The two spare samples make up for the fraction that the cast cuts off.
            var (hz, force) = Phrase(line, (int)(seconds * Wave.Rate) + 2, glide, attack, vibrato);
            // Force serves twice: the voice may use it for its brightness, and Shape then makes it
            // the loudness.
            wave.Mix(voice(seconds, t => Read(hz, t), t => Read(force, t)).Shape(t => Read(force, t)).Fade(.002, .02), start);
        }
        return wave;

        // Times past the end read the last value; a negative time is not caught.
        static double Read(double[] from, double t) => from[Math.Min((int)(t * Wave.Rate), from.Length - 1)];
    }

    // Pitch and loudness of a breath, sample by sample.
    static (double[] Hz, double[] Force) Phrase(Note[] line, int length, double glide, double attack, double vibrato)
    {
        double[] hz = new double[length], force = new double[length];
        // Shares of the remaining distance covered per sample: pitch has made about 96 % of its
        // way after glide seconds, level 95 % after attack seconds.
        double follow = 1 - Math.Exp(-3.2 / (glide * Wave.Rate)), swell = 1 - Math.Exp(-3 / (attack * Wave.Rate));
        double pitch = line[0].Hz * .985, level = 0, turn = 0;
        for (int i = 0, k = 0; i < length; i++)
        {
            double t = i / (double)Wave.Rate + line[0].Start;
            while (k + 1 < line.Length && t >= line[k + 1].Start) k++;
            double into = t - line[k].Start, left = line[k].Start + line[k].Seconds - t;
            // Only the last note of the breath lets the level fall to zero, from .05 s before its
            // end; inner notes just dip to .72 for their first .03 s, so that a repeated pitch is
            // still heard as two notes.
            bool ends = k + 1 == line.Length && left < .05, touches = into < .03 && k > 0;
            pitch += (line[k].Hz - pitch) * follow;
            level += (line[k].Force * (ends ? 0 : touches ? .72 : 1 - .18 * Math.Min(1, into / 1.2)) - level) * swell;
            // The phase is summed up because the vibrato's rate itself drifts between 4.6 and 5.6
            // Hz.
            turn += 2 * Math.PI * (5.1 + .5 * Math.Sin(t * 1.7)) / Wave.Rate;
            // Vibrato waits .22 s into the note and is full at .62 s, so short notes stay
            // straight.
            hz[i] = pitch * (1 + vibrato * Math.Clamp((into - .22) * 2.5, 0, 1) * Math.Sin(turn));
            force[i] = level;
        }
        return (hz, force);
    }
}
