namespace Engine;

/// <summary>A trigger is set for one transition, which uses it up.</summary>
enum ValueKind { Trigger, Bool, Int, Float }

sealed record MachineValue(string Name, ValueKind Kind, float Start);

enum Comparison { Equal, Unequal, Above, Below, AtLeast, AtMost }

readonly record struct Condition(int Value, Comparison Comparison, float Number)
{
    public bool Holds(float value) => Comparison switch
    {
        Comparison.Equal => value == Number,
        Comparison.Unequal => value != Number,
        Comparison.Above => value > Number,
        Comparison.Below => value < Number,
        Comparison.AtLeast => value >= Number,
        _ => value <= Number,
    };
}

/// <summary>A way to another state: when all conditions hold and, if it has one, the time has come, as a share of the clip.</summary>
sealed record Transition(int To, Condition[] Conditions, float? Time, float Fade);

/// <summary>Plays a clip at a speed, which one of the machine's numbers may multiply (-1: none).</summary>
sealed record MachineState(string Name, string ClipName, ClipData Clip, float Speed, int Factor, Transition[] Ways);

/// <summary>States that play clips, and the ways between them. A set of other clips for the same states is a machine, too.</summary>
public sealed class MachineData
{
    internal MachineValue[] Values { get; init; } = [];
    internal MachineState[] States { get; init; } = [];
    internal Transition[] Anywhere { get; init; } = [];     // ways out of every state

    /// <summary>The machine whose states and ways these are; its own name unless it only brings other clips.</summary>
    internal string Graph { get; init; } = "";

    /// <summary>Names and lengths of its clips, in the order of the states.</summary>
    public IEnumerable<(string Name, float Length)> Clips => States.Where(s => s.ClipName != "").Select(s => (s.ClipName, s.Clip.Length));

    /// <summary>Seconds that a clip lasts; 0 when it has none of that name.</summary>
    public float LengthOf(string clip)
    {
        foreach (var state in States) if (state.ClipName == clip) return state.Clip.Length;
        return 0;
    }

    /// <summary>Seconds that a state takes at its usual speed; 0 when there is none of that name.</summary>
    public float DurationOf(string state) => Find(state) is >= 0 and int at ? States[at].Clip.Length / MathF.Abs(States[at].Speed) : 0;

    internal int Find(string state) => Array.FindIndex(States, s => s.Name == state);
}
