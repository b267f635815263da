using System.Globalization;

namespace Sounds;

/// <summary>A note or pattern sign of a lane, in beats since the start of the piece.</summary>
public readonly record struct Event(double Beat, double Beats, string What);

/// <summary>A piece of music as text: lanes, sections, chords and bars. docs/sound.md explains how one is written.</summary>
public sealed class Score
{
    const double Ahead = .012;                          // seconds by which the hastiest player may come before the beat
    const string Company = "Company";                    // the section of whoever joins in near the end

    sealed record Lane(string Name, string Player, double Db, double Pan, double Far, int Octaves);
    sealed record Section(string Name, List<string> Chords, Dictionary<string, string> Rows);

    readonly Dictionary<string, Section> sections = [];
    readonly List<Lane> lanes = [];
    readonly List<Section> form = [];
    readonly List<Chord> chords = [];
    double tempo = 120, swing = .5;

    public double Beats { get; private set; } = 4;
    public IReadOnlyList<Chord> Chords => chords;
    public IEnumerable<string> Lanes => lanes.Select(l => l.Name);
    public double Seconds => form.Sum(s => s.Chords.Count) * Beats * 60 / tempo;

    // ---------------------------------------------------------------- reading

    /// <summary>Reads a score; a mistake is told with its line.</summary>
    public Score(string text)
    {
        Section? now = null;
        string[] order = [];
        int number = 0;
        foreach (string full in text.Split('\n'))
        {
            number++;
            string line = full.Split("//")[0].Trim();
            if (line == "") continue;
            try { Read(line, ref now, ref order); }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or KeyNotFoundException)
            {
                throw new FormatException($"line {number}: {e.Message}", e);
            }
        }
        Arrange(order);
    }

    void Arrange(string[] order)
    {
        form.Clear();
        chords.Clear();
        form.AddRange(order.Select(name => sections.GetValueOrDefault(name) ?? throw new FormatException($"there is no section {name}")));
        double bar = 0;
        foreach (string both in form.SelectMany(s => s.Chords))
        {
            string[] names = both.Split(',');
            for (int i = 0; i < names.Length; i++) chords.Add(Chord.After(chords.LastOrDefault(), names[i], bar + 2 * i));
            bar += Beats;
        }
    }

    void Read(string line, ref Section? now, ref string[] order)
    {
        string[] word = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string rest = line[word[0].Length..].Trim();
        switch (word[0])
        {
            case "like":
                var other = Catalogue.Score(word[1]);
                (tempo, swing, Beats, order) = (other.tempo, other.swing, other.Beats, [.. other.form.Select(s => s.Name)]);
                lanes.AddRange(other.lanes);
                foreach (var (name, taken) in other.sections) sections[name] = taken;
                break;
            case "tempo": tempo = Number(word[1]); break;
            case "swing": swing = Number(word[1]); break;
            case "beats": Beats = Number(word[1]); break;
            case "form": order = word[1..]; break;
            case "lane":
                if (!Players.All.ContainsKey(word[2])) throw new FormatException($"nobody plays the {word[2]}");
                lanes.RemoveAll(l => l.Name == word[1]);
                lanes.Add(new(word[1], word[2], Number(word[3]), Number(word[4]), Number(word[5]), word.Length > 6 ? (int)Number(word[6]) : 0));
                break;
            case "section":
                var like = word.Length > 2 ? sections[word[3]] : sections.GetValueOrDefault(word[1]);
                sections[word[1]] = now = new(word[1], [.. like?.Chords ?? []], new(like?.Rows ?? []));
                break;
            case "chords":
                Open(now).Chords.Clear();
                Open(now).Chords.AddRange(word[1..]);
                break;
            default:
                if (lanes.All(l => l.Name != word[0])) throw new FormatException($"there is no lane {word[0]}");
                foreach (var rows in now != null ? [now.Rows] : sections.Values.Where(s => s.Name != Company).Select(s => s.Rows))
                    rows[word[0]] = rest.StartsWith('&') ? $"{rows[word[0]]} | {rest[1..]}" : rest;
                break;
        }
    }

    static Section Open(Section? now) => now ?? throw new FormatException("a section must begin first");
    static double Number(string s) => double.Parse(s, CultureInfo.InvariantCulture);

    // ---------------------------------------------------------------- what is written

    /// <summary>The chord that sounds at a beat.</summary>
    public Chord At(double beat) => chords.Last(c => c.Beat <= beat + .001);

    /// <summary>Name, chords and first bar of each section, as they follow each other.</summary>
    public IEnumerable<(string Name, IReadOnlyList<string> Chords)> Form => form.Select(s => (s.Name, (IReadOnlyList<string>)s.Chords));

    /// <summary>All that a lane plays.</summary>
    public List<Event> Events(string lane)
    {
        var events = new List<Event>();
        double start = 0;
        foreach (var s in form)
        {
            string[] bars = s.Rows.TryGetValue(lane, out string? row) ? row.Split('|', StringSplitOptions.TrimEntries) : ["."];
            for (int i = 0; i < s.Chords.Count; i++, start += Beats)
            {
                string[] tokens = [.. Split(bars[i % bars.Length])];
                if (tokens.Length != Beats && tokens is not ["."])
                    throw new FormatException($"{s.Name}, {lane}, bar {i % bars.Length + 1}: {tokens.Length} beats");
                for (int b = 0; b < tokens.Length; b++) Read(tokens[b], start + b, 1, events);
            }
        }
        events.RemoveAll(e => e.What == ".");
        return events;
    }

    // A token lasts a beat; brackets divide it; _ holds what sounds.
    static void Read(string token, double at, double length, List<Event> into)
    {
        if (token == "_" && into.Count > 0) into[^1] = into[^1] with { Beats = at + length - into[^1].Beat };
        else if (token[0] == '[')
        {
            string[] parts = [.. Split(token[1..^1])];
            for (int i = 0; i < parts.Length; i++) Read(parts[i], at + length * i / parts.Length, length / parts.Length, into);
        }
        else into.Add(new(at, length, token));
    }

    // Cuts at blanks and bar lines outside brackets.
    static IEnumerable<string> Split(string text)
    {
        for (int i = 0, depth = 0, from = 0; i <= text.Length; i++)
        {
            if (i < text.Length && text[i] == '[') depth++;
            if (i < text.Length && text[i] == ']') depth--;
            if (i < text.Length && (text[i] is not (' ' or '|') || depth > 0)) continue;
            if (i > from) yield return text[from..i];
            from = i + 1;
        }
    }

    // ---------------------------------------------------------------- playing

    /// <summary>
    /// Plays the piece as a ring: what still sounds at the end sounds on over the beginning. The second version is whoever joins in.
    /// </summary>
    public Wave[] Play(Dice r)
    {
        int seed = r.Whole(0, 999);
        if (r.Version > 1) Arrange([Company]);
        var stage = new Stage(Seconds, Room.Hall);
        var played = lanes.AsParallel().AsOrdered()
            .Select((lane, i) => Players.All[lane.Player](Perform(Events(lane.Name), lane.Octaves, new Dice(seed + i)), new Dice(seed + 50 + i)))
            .ToArray();
        for (int i = 0; i < played.Length; i++)         // lanes compare by ear, not by peak
            if (played[i].Length > 0)
                stage.Add(played[i], Ahead, lanes[i].Db - Level.Measure([played[i]]) + 20 * Math.Log10(played[i].Peak), lanes[i].Pan, lanes[i].Far);
        var both = stage.Finish();
        return r.Version > 1 ? [both[0].Mix(both[1]).Low(6000).Drive(2)] : both;
    }

    /// <summary>Plays one line outside any piece, as fanfares and calls do.</summary>
    public static Wave Line(Dice r, string player, double tempo, string bars)
    {
        var events = new List<Event>();
        double end = 0, beat = 60 / tempo;
        foreach (string token in Split(bars)) Read(token, end++, 1, events);
        var notes = new List<Note>();
        foreach (var e in events)
            if (e.What != ".")
                foreach (string pitch in e.What.Split('+'))
                {
                    double start = e.Beat * beat + r.Range(0, .006), hz = pitch == "o" ? 0 : Pitch.Hz(pitch);
                    notes.Add(new(start, e.Beats * beat * .97, hz, r.Range(.85, 1)));
                }
        return Players.All[player](notes, r);
    }

    // Hands, not a machine: the bar breathes, phrases of four bars swell and sink, chords are rolled a little, nobody is exact.
    List<Note> Perform(List<Event> events, int octaves, Dice r)
    {
        var notes = new List<Note>();
        double beat = 60 / tempo, lean = r.Range(-.004, .006), phrase = Beats * 4;
        foreach (var e in events)
        {
            int[] pitches = Pitches(e);
            double into = e.Beat % phrase;
            double force = (e.Beat % Beats == 0 ? .92 : e.Beat % 1 == 0 ? .78 : .66) + .1 * Math.Sin(Math.PI * into / phrase);
            double late = lean + r.Range(-.006, .006) + (into > phrase - 1.01 ? .012 : 0);
            for (int i = 0; i < pitches.Length; i++)
            {
                double at = Swung(e.Beat), start = Math.Max(0, at * beat + late + i * r.Range(.004, .012));
                double hz = Pitch.Hz(pitches[i] + (e.What.Length > 1 ? 12 * octaves : 0));
                notes.Add(new(start, (Swung(e.Beat + e.Beats) - at) * beat * .985, hz, force * r.Range(.92, 1.06)));
            }
        }
        for (int i = 1; i < notes.Count; i++)           // held notes reach the next one, so that a breath joins them
            if (Math.Abs(notes[i].Start - notes[i - 1].Start - notes[i - 1].Seconds) < .03)
            {
                double length = notes[i].Start - notes[i - 1].Start, tongue = notes[i].Hz == notes[i - 1].Hz ? Math.Min(.1, .4 * length) : 0;
                notes[i - 1] = notes[i - 1] with { Seconds = length - tongue };         // the same note again needs a new one
            }
        return notes;
    }

    // The first half of each beat takes its time.
    double Swung(double at)
    {
        double whole = Math.Floor(at), part = at - whole;
        return whole + (part < .5 ? 2 * part * swing : swing + (2 * part - 1) * (1 - swing));
    }

    int[] Pitches(Event e)
    {
        var chord = At(e.Beat);
        return e.What switch
        {
            "r" => [chord.Bass],
            "q" => [chord.Fifth],
            "x" => chord.Voices,
            "1" or "2" or "3" => [chord.Voices[e.What[0] - '1']],
            "4" => [chord.Voices[0] + 12],
            "o" => [60],                                // a stroke without a pitch
            _ => [.. e.What.Split('+').Select(Pitch.Of)],
        };
    }
}
