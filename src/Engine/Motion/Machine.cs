namespace Engine;

/// <summary>
/// Plays the clips of a state machine on the tree at and below its node. It begins at its first state whenever it is shown; the
/// values that the game has set stay. Calls for values and states that it does not have do nothing, so one call may go to many machines.
/// </summary>
public sealed class Machine : Mover, IChecked
{
    public string Graph = "";           // path of its machine
    public float Speed = 1;
    public bool MovesNode = true;       // false: the clips leave its own node where it is, say to a body

    MachineData? data;
    bool isLoaded;
    float[] values = [];
    BoundClip?[] bound = [];
    int current = -1;
    float time, called, fade, fadeLength;
    bool isStart;
    float shown = float.NaN;            // the last pose; one that rests is not taken again

    /// <summary>Tells the name of each state that is entered, the first one included.</summary>
    public event Action<string>? Entered;

    /// <summary>It begins at its first state, since it is shown or has got another graph.</summary>
    public event Action? Began;

    /// <summary>It was hidden, switched off or removed.</summary>
    public event Action? Ended;

    /// <summary>
    /// The machine at work; none when it is missing or broken. A set of other clips for the same graph goes on in the current state.
    /// </summary>
    public MachineData? Data
    {
        get
        {
            if (isLoaded) return data;
            isLoaded = true;
            if (Graph == "") return null;
            if (Resources.Load<MachineData>(Graph) is { } found) Take(found);
            else Log.Once($"There is no machine {Graph}.");
            return data;
        }
        set
        {
            bool isSame = Data != null && value != null && data!.Graph == value.Graph;
            float share = Progress;
            if (value != null) Take(value);
            else data = null;
            if (isSame) time = called = share * Length;
            else current = -1;
            if (!isSame && IsEnabled) Begin();
        }
    }

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Graph != "" && Resources.Load<MachineData>(Graph) == null ? $"there is no machine {Graph}" : null;

    void Take(MachineData found)
    {
        if (data?.Graph != found.Graph) values = [.. found.Values.Select(v => v.Start)];
        (data, bound, shown) = (found, new BoundClip?[found.States.Length], float.NaN);
    }

    // ---------------------------------------------------------------- values

    /// <summary>Sets a trigger, which waits until a transition uses it.</summary>
    public void Trigger(string name) => Set(name, 1);
    public void ClearTrigger(string name) => Set(name, 0);
    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    public void Set(string name, float value)
    {
        if (Find(name) is >= 0 and int at) values[at] = value;
    }

    /// <summary>A number, or 1 for what is true or triggered; 0 when it has no such value.</summary>
    public float Get(string name) => Find(name) is >= 0 and int at ? values[at] : 0;

    int Find(string name)
    {
        if (Data == null) return -1;
        for (int i = 0; i < values.Length; i++) if (data!.Values[i].Name == name) return i;
        return -1;
    }

    // ---------------------------------------------------------------- states

    /// <summary>Name of the current state; empty when there is none.</summary>
    public string State => current < 0 ? "" : data!.States[current].Name;

    /// <summary>Time in the current state as a share of its clip: above 1 after its end, below 0 when it ran back too far.</summary>
    public float Progress => current < 0 ? 0 : time / Length;

    /// <summary>Seconds that the clip of the current state lasts.</summary>
    public float Length => current < 0 ? 0 : MathF.Max(data!.States[current].Clip.Length, Time.Step);

    /// <summary>Enters a state at a share of its clip, perhaps by a cross-fade of some seconds.</summary>
    public void Play(string state, float from = 0, float over = 0)
    {
        if (Data?.Find(state) is >= 0 and int at) Enter(at, from, over);
    }

    /// <summary>Takes the pose of the current moment at once, without a step passing.</summary>
    public void Sample()
    {
        shown = float.NaN;
        Pose();
    }

    void Enter(int state, float from, float over)
    {
        current = state;
        time = called = from * Length;
        (isStart, fade, fadeLength, shown) = (true, 0, over, float.NaN);
        Clip.Begin(fades: over > 0);
        if (IsLate) Pose();             // no picture shows it unposed
        Entered?.Invoke(State);
    }

    BoundClip Clip => bound[current] ??= new(data!.States[current].Clip, Node);

    protected internal override void Enabled() => Begin();

    protected internal override void Disabled()
    {
        current = -1;
        Ended?.Invoke();
    }

    void Begin()
    {
        if (Data == null) return;
        Began?.Invoke();
        if (current < 0 && data!.States.Length > 0) Enter(0, 0, 0);
    }

    // ---------------------------------------------------------------- the step

    private protected override void Move(float delta)
    {
        if (current < 0) return;
        if (!Leave(data!.Anywhere, isAnywhere: true)) Leave(data.States[current].Ways, isAnywhere: false);
        if (current < 0) return;        // who heard of it has hidden the node
        if (Clip.Clip.Renew(time, Clip.Clip.Wrap) is var renewed && renewed != time) time = called = renewed;
        time += delta * Speed * Pace(current);
        fade += delta;
        Pose();
        var (from, isFirst) = (called, isStart);
        (called, isStart) = (time, false);
        if (from != time || isFirst) Clip.CallMarks(from, time, isFirst, Clip.Clip.Wrap);
    }

    float Pace(int state)
    {
        var s = data!.States[state];
        return s.Speed * (s.Factor < 0 ? 1 : values[s.Factor]);
    }

    /// <summary>Takes the first way that is open. A state that runs backwards begins at its end.</summary>
    bool Leave(Transition[] ways, bool isAnywhere)
    {
        float done = Pace(current) < 0 ? 1 - Progress : Progress;
        foreach (var way in ways)
        {
            if (way.Time > done + 1e-4f || !IsOpen(way)) continue;
            bool isTriggered = false;
            foreach (var c in way.Conditions)
            {
                if (data!.Values[c.Value].Kind != ValueKind.Trigger) continue;
                values[c.Value] = 0;
                isTriggered = true;
            }
            if (isAnywhere && way.To == current && !isTriggered) continue;      // or it would begin anew in every step
            Enter(way.To, Pace(way.To) < 0 ? 1 : 0, way.Fade);
            return true;
        }
        return false;
    }

    bool IsOpen(Transition way)
    {
        foreach (var c in way.Conditions) if (!c.Holds(values[c.Value])) return false;
        return true;
    }

    void Pose()
    {
        if (current < 0) return;
        float moment = Clip.Clip.PoseTime(time, Clip.Clip.Wrap), share = fadeLength > 0 ? MathF.Min(fade / fadeLength, 1) : 1;
        if (moment == shown) return;
        Clip.Pose(moment, share, MovesNode);
        shown = share < 1 || !Clip.IsWhole ? float.NaN : moment;
    }
}
