/*
 * Builds a MachineData from the lines of a file, with one reader object per file whose lists fill
 * up as it goes. Read passes over the lines twice: first it gathers values and the names of
 * states, then it fills the states in, so that a way may lead to a state further down. Ways,
 * conditions and speed factors refer to states and values by their index in these lists, so
 * entries are added or replaced in place but never moved. An unknown name or word stops the read,
 * while a missing clip is only logged.
 */
namespace Engine;

/// <summary>
/// Reads state machines. First come the values that the game sets, then a section for each state; the first one is the start:
/// <code>
/// trigger Aim
/// int Bullets
/// float Pace 1
///
/// [Idle]
/// clip Rifle/idle
/// to Aim      if Aim and Bullets > 0   over .15
///
/// [Reload]
/// clip Rifle/reload
/// speed 1.2 Pace
/// to Idle     at 1   over .1
///
/// [*]
/// to Down     if not Held
/// </code>
/// "at" is a share of the clip, "over" the seconds of the cross-fade, and "[*]" means every state. A machine that begins with
/// `like OTHER` has the states and ways of the other one, and names only the clips and speeds that differ.
/// </summary>
sealed class MachineText
{
    /// <summary>
    /// Signs are looked up as whole words, so they need spaces around them: "Bullets&gt;0" would be
    /// taken for a name.
    /// </summary>
    static readonly Dictionary<string, Comparison> signs = new()
    {
        ["="] = Comparison.Equal, ["!="] = Comparison.Unequal, [">"] = Comparison.Above,
        ["<"] = Comparison.Below, [">="] = Comparison.AtLeast, ["<="] = Comparison.AtMost,
    };

    /// <summary>
    /// Stands in a state that has no clip. Its length of 1 makes shares and seconds the same, so
    /// "at .5" still comes after half a second at speed 1.
    /// </summary>
    static readonly ClipData nothing = new() { Length = 1 };

    readonly List<MachineValue> values = [];
    readonly List<MachineState> states = [];
    readonly List<Transition> anywhere = [];
    string graph = "";
    bool isLike;

    public static MachineData Read(string path, string file) => new MachineText().Read(path, [.. SectionLine.Read(file)]);

    MachineData Read(string path, SectionLine[] lines)
    {
        graph = path;
        // The order of the sections becomes the order of the states, and a machine starts in the
        // first. "*" is no state, and after `like` the states are there already, so a head adds
        // none.
        foreach (var line in lines)
            if (line.Section == "") ReadValue(line);
            else if (line.IsHead && line.Section != "*" && !isLike) states.Add(new(line.Section, "", nothing, 1, -1, []));
        foreach (var line in lines) if (line.Section != "" && !line.IsHead) ReadState(line);
        return new() { Graph = graph, Values = [.. values], States = [.. states], Anywhere = [.. anywhere] };
    }

    void ReadValue(SectionLine line)
    {
        if (line.Word == "like")
        {
            // The name of the graph is taken over, not that of the file, so a chain of such
            // machines shares one graph. Machine compares it to keep its values and state when
            // clips are exchanged.
            var other = Resources.Load<MachineData>(line.Rest) ?? throw line.Wrong($"there is no machine {line.Rest}");
            (graph, isLike) = (other.Graph, true);
            // This must come before any value of its own: the copied conditions and factors hold
            // indexes into the list, which earlier entries would shift.
            values.AddRange(other.Values);
            states.AddRange(other.States);
            anywhere.AddRange(other.Anywhere);
            return;
        }
        if (!Enum.TryParse<ValueKind>(line.Word, ignoreCase: true, out var kind)) throw line.Wrong($"a machine has no {line.Word}");
        var words = line.Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is 0 or > 2) throw line.Wrong("a value is a name and perhaps what it is at the start");
        // All kinds are kept as floats: a bool becomes 1 or 0, and a value without a start is 0.
        float start = words.Length == 1 ? 0 : kind == ValueKind.Bool ? line.Value<bool>(words[1]) ? 1 : 0 : line.Value<float>(words[1]);
        values.Add(new(words[0], kind, start));
    }

    void ReadState(SectionLine line)
    {
        if (line.Section == "*" || line.Word == "to")
        {
            if (line.Word != "to") throw line.Wrong("\"every state\" has only ways to others");
            if (isLike) throw line.Wrong($"the ways are those of {graph}");
            var way = Way(line);
            // Ways keep the order of the file, and Machine takes the first open one, so an earlier
            // line goes before a later one.
            if (line.Section == "*") anywhere.Add(way);
            else Change(line, s => s with { Ways = [.. s.Ways, way] });
        }
        else if (line.Word == "clip")
        {
            var (name, clip) = ClipData.Find(line.Rest);
            if (clip == null) Log.Error(line.Wrong($"there is no clip {line.Rest}").Message);       // the rest may still play
            Change(line, s => s with { ClipName = name, Clip = clip ?? nothing });
        }
        else if (line.Word == "speed")
        {
            var words = line.Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A last word that begins with a letter names the factor. "1.2 Pace" gives speed 1.2
            // times Pace, "Pace" alone gives speed 1 times Pace, and "1.2" has no factor, which is
            // -1.
            int factor = words.Length > 0 && char.IsLetter(words[^1][0]) ? Value(line, words[^1]) : -1;
            float speed = words.Length == (factor < 0 ? 1 : 2) ? line.Value<float>(words[0]) : 1;
            Change(line, s => s with { Speed = speed, Factor = factor });
        }
        else throw line.Wrong($"a state has no {line.Word}");
    }

    /// <summary>
    /// Puts a changed copy in place of the state. The records taken over by `like` belong to the
    /// other machine as well, and it must not see the change.
    /// </summary>
    void Change(SectionLine line, Func<MachineState, MachineState> change)
    {
        int at = State(line, line.Section);
        states[at] = change(states[at]);
    }

    /// <summary>
    /// When two states share a name, the first is found.
    /// </summary>
    int State(SectionLine line, string name) =>
        states.FindIndex(s => s.Name == name) is >= 0 and int at ? at : throw line.Wrong($"there is no state {name}");

    int Value(SectionLine line, string name) =>
        values.FindIndex(v => v.Name == name) is >= 0 and int at ? at : throw line.Wrong($"there is no value {name}");

    /// <summary>
    /// Takes the words one by one, so the parts after the goal may come in any order. "Aim if Aim
    /// and Bullets &gt; 0 over .15" gives two conditions, no time and a fade of .15.
    /// </summary>
    Transition Way(SectionLine line)
    {
        var words = new Queue<string>(line.Rest.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        string Next() => words.TryDequeue(out var word) ? word : throw line.Wrong("something is missing at its end");
        string to = Next();
        var conditions = new List<Condition>();
        float? time = null;
        float fade = 0;
        while (words.TryDequeue(out var word))
            if (word is "if" or "and") conditions.Add(If(line, Next, words));
            else if (word == "at") time = line.Value<float>(Next());
            else if (word == "over") fade = line.Value<float>(Next());
            else throw line.Wrong($"a way to a state has no {word}");
        // A way with neither would be open in every step, and its state would be left at once.
        if (conditions.Count == 0 && time == null) throw line.Wrong("a way needs a condition or a time");
        return new(State(line, to), [.. conditions], time, fade);
    }

    /// <summary>
    /// Reads one condition from the queue that Way goes on with. "not Held" means equal to 0, and a
    /// bare "Aim" means unequal to 0, which suits bools and triggers, as they are 1 when set.
    /// </summary>
    Condition If(SectionLine line, Func<string> next, Queue<string> words)
    {
        string name = next();
        if (name == "not") return new(Value(line, next()), Comparison.Equal, 0);
        int value = Value(line, name);
        // Only peeks, for a word that is no sign, such as "and" or "over", must stay for Way.
        if (!words.TryPeek(out var sign) || !signs.TryGetValue(sign, out var comparison)) return new(value, Comparison.Unequal, 0);
        words.Dequeue();
        return new(value, comparison, line.Value<float>(next()));
    }
}
