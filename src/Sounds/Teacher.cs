/*
 * Looks at a written score without playing it, once as a readable table and once as a list of
 * remarks on its harmony. Both start from Melodies, which keeps only events that name their
 * pitches, and both use Top to reduce stacked pitches to one line. Positions are beats since the
 * start of the piece, so dividing by score.Beats gives the bar, counted from 0 and printed from 1.
 * The score itself is only read.
 */
using System.Text;

namespace Sounds;

/// <summary>Prints a score as a table and marks what a strict teacher would.</summary>
public static class Teacher
{
    /// <summary>Every bar with its bass, its voices and the melodies over it.</summary>
    public static string Notation(Score score)
    {
        var text = new StringBuilder();
        var melodies = Melodies(score);
        int bar = 0;
        foreach (var (name, chords) in score.Form)
        {
            text.AppendLine($"\n{name}");
            foreach (string written in chords)
            {
                // The bar count runs on across sections. For a bar written with two chords, such
                // as "a,b", bass and voices are those of the first.
                var chord = score.At(bar * score.Beats);
                string voices = string.Join(' ', chord.Voices.Select(Pitch.Name));
                text.Append($"{bar + 1,3}  {written,-9} {Pitch.Name(chord.Bass),-4} {voices,-13}");
                foreach (var (_, events) in melodies)
                {
                    // A note belongs to the bar it begins in; one held over the bar line is listed
                    // there once, with its full length.
                    var inBar = events.Where(e => Math.Floor(e.Beat / score.Beats) == bar);
                    text.Append(" | " + string.Join(' ', inBar.Select(e => $"{e.What}:{e.Beats:0.##}")).PadRight(24));
                }
                text.AppendLine();
                bar++;
            }
        }
        text.AppendLine();
        foreach (var (name, events) in melodies)
        {
            int[] line = [.. events.Select(Top)];
            int[] moves = [.. line.Skip(1).Zip(line, (to, from) => Math.Abs(to - from))];
            text.AppendLine($"{name}: {line.Length} notes, {Pitch.Name(line.Min())} to {Pitch.Name(line.Max())}, " +
                $"widest leap {moves.Max()} half tones, {moves.Count(m => m <= 2) / (double)moves.Length:P0} steps");
        }
        return text.AppendLine($"{bar} bars, {score.Seconds:0.0} s").ToString();
    }

    /// <summary>Strong beats outside their chord, and voices that run in parallel fifths or octaves.</summary>
    public static List<string> Remarks(Score score)
    {
        var remarks = new List<string>();
        var melodies = Melodies(score);
        var leader = new Dictionary<double, int>();
        foreach (var (name, events) in melodies)
        {
            // Strong means beginning exactly on the first beat of a bar.
            var strong = events.FindAll(e => e.Beat % score.Beats == 0);
            foreach (var e in strong)
                if (e.What.Split('+').Any(p => !score.At(e.Beat).Tones.Contains(Pitch.Of(p) % 12)))
                    remarks.Add($"{name} bar {e.Beat / score.Beats + 1}: {e.What} is no tone of {score.At(e.Beat).Name}");
            foreach (var (from, to) in strong.Zip(strong.Skip(1)))
            {
                Compare(name, from.Beat, to.Beat, Top(from), Top(to), score.At(from.Beat).Bass, score.At(to.Beat).Bass);
                if (leader.TryGetValue(from.Beat, out int a) && leader.TryGetValue(to.Beat, out int b))
                    Compare($"{name} against {melodies[0].Name}", from.Beat, to.Beat, a, b, Top(from), Top(to));
            }
            // Set only after a melody's own pairs are compared, so the leader is never measured
            // against itself.
            if (leader.Count == 0) leader = strong.ToDictionary(e => e.Beat, Top);
        }
        foreach (var (from, to) in score.Chords.Zip(score.Chords.Skip(1)))
            for (int v = 0; v < 3; v++)
                Compare($"chord voice {v + 1}", from.Beat, to.Beat, from.Voices[v], to.Voices[v], from.Bass, to.Bass);
        return remarks;

        void Compare(string who, double from, double to, int high, int high2, int low, int low2)
        {
            // Whole octaves drop out: 67 over 48 is 19 half tones, which leaves 7, a fifth. Moving
            // to 69 over 50 leaves 7 again, so it is remarked.
            int apart = (high - low) % 12, apart2 = (high2 - low2) % 12;
            // Passes over pairs more than a bar apart, and contrary motion or a voice that stays,
            // where the product is not positive.
            if (to - from > score.Beats || (high2 - high) * (low2 - low) <= 0 || apart != apart2 || apart is not (0 or 7)) return;
            string what = apart == 0 ? "octaves" : "fifths";
            remarks.Add($"{who} bar {to / score.Beats + 1}: parallel {what} {Pitch.Name(high)}-{Pitch.Name(high2)}");
        }
    }

    /// <summary>
    /// One-character signs take their pitch from the chord, so they are left out, and so are lanes
    /// with nothing else.
    /// </summary>
    static List<(string Name, List<Event> Events)> Melodies(Score score) =>
        [.. score.Lanes.Select(l => (l, score.Events(l).FindAll(e => e.What.Length > 1))).Where(l => l.Item2.Count > 0)];

    static int Top(Event e) => e.What.Split('+').Max(Pitch.Of);
}
