namespace Engine;

/// <summary>A clip that a player knows by name, with its own speed and place. Speeds and wraps differ from player to player.</summary>
public sealed class ClipState
{
    readonly ClipPlayer player;
    internal readonly BoundClip Bound;
    float time;
    internal float Called;              // calls up to here have been made
    internal bool IsStart = true;
    internal float? Held;               // the speed before the pause

    internal ClipState(ClipPlayer player, string name, ClipData clip)
    {
        (this.player, Name, Wrap) = (player, name, clip.Wrap);
        Bound = new(clip, player.Node);
        time = Called = clip.Begin;
    }

    public string Name { get; }
    public ClipData Clip => Bound.Clip;

    /// <summary>Seconds that it lasts at speed 1, whatever its speed is.</summary>
    public float Length => Clip.Length;

    /// <summary>1 is as made; 0 holds the pose, and the clip still counts as playing; below 0 it runs backwards.</summary>
    public float Speed { get; set; } = 1;

    public Wrap Wrap { get; set; }
    public bool IsPlaying => player.Current == this;

    /// <summary>Seconds from its start. They run on beyond the length while it repeats.</summary>
    public float Time
    {
        get => time;
        set => (time, Called, IsStart) = (value, value, true);
    }

    internal void Advance(float by)
    {
        if (Clip.Renew(time, Wrap) is var renewed && renewed != time) time = Called = renewed;
        time += by;
    }

    internal void Stay(float at) => time = at;
}

/// <summary>Plays named clips, one at a time, on the nodes and components at and below its own node.</summary>
public sealed class ClipPlayer : Mover, IChecked
{
    public string[] Clips = [];         // paths, or name=path
    public string Default = "";         // none: the first
    public bool Auto;                   // plays the default whenever it is shown

    readonly List<ClipState> states = [];
    bool isRead;
    float fade, fadeLength, owed;

    internal ClipState? Current { get; private set; }

    /// <summary>All clips, in their order.</summary>
    public IReadOnlyList<ClipState> States
    {
        get
        {
            if (!isRead) Read();
            return states;
        }
    }

    /// <summary>The clip of a name; none when there is no such.</summary>
    public ClipState? this[string name]
    {
        get
        {
            if (!isRead) Read();
            foreach (var state in states) if (state.Name == name) return state;
            return null;
        }
    }

    /// <summary>Something plays, or is held.</summary>
    public bool IsPlaying => Current != null;

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Array.Find(Clips, c => ClipData.Find(c).Clip == null) is { } lost ? $"there is no clip {lost}" : null;

    void Read()
    {
        isRead = true;
        foreach (string text in Clips)
        {
            var (name, clip) = ClipData.Find(text);
            if (clip != null) Add(clip, name);
            else Log.Once($"There is no clip {text}.");
        }
    }

    /// <summary>Adds a clip under its own name or another one, which it takes from the clip that had it.</summary>
    public ClipState Add(ClipData clip, string? name = null)
    {
        var state = new ClipState(this, name ?? clip.Name, clip);
        int old = States is var all && this[state.Name] is { } other ? states.IndexOf(other) : -1;
        if (old < 0) states.Add(state);
        else states[old] = state;
        return state;
    }

    protected internal override void Enabled()
    {
        if (!Auto || Current != null && Current != DefaultState) return;
        Rewind();
        Play();
    }

    ClipState? DefaultState => this[Default] ?? (States.Count > 0 ? states[0] : null);

    // ---------------------------------------------------------------- playing

    /// <summary>
    /// Plays a clip in place of the one that plays, and tells its length: 0 when there is no such clip, and then nothing changes.
    /// One that plays already goes on. One that has ended plays from its start, or from its end if its speed is negative.
    /// </summary>
    public float Play(string name, float fade = 0) => Play(this[name], fade);

    /// <summary>Plays the default clip.</summary>
    public float Play() => Play(DefaultState, 0);

    float Play(ClipState? state, float seconds)
    {
        if (state == null) return 0;
        if (state == Current) return state.Length;
        if (state.Time == 0 && state.Speed < 0) state.Time = state.Length;
        (Current, fade, fadeLength) = (state, 0, seconds);
        state.Bound.Begin(fades: seconds > 0);
        owed = IsLate ? Time.Step * Time.Scale : 0;             // so that it has ended before whoever waits for its length goes on
        if (IsLate) Pose(state);
        return state.Length;
    }

    /// <summary>Stops and rewinds all. The pose stays.</summary>
    public void Stop()
    {
        Current = null;
        Rewind();
    }

    public void Stop(string name)
    {
        if (this[name] is not { } state) return;
        if (state == Current) Current = null;
        state.Time = state.Clip.Begin;
    }

    /// <summary>Back to the start, playing or not.</summary>
    public void Rewind()
    {
        foreach (var state in States) state.Time = state.Clip.Begin;
    }

    /// <summary>Takes the pose of the current time at once, without a step passing.</summary>
    public void Sample()
    {
        if (Current is { } state) Pose(state);
    }

    /// <summary>Holds everything. Each clip keeps its speed for <see cref="Resume"/>, however often it is held.</summary>
    public void Pause()
    {
        foreach (var state in States)
            if (state.Speed != 0) (state.Held, state.Speed) = (state.Speed, 0);
    }

    /// <summary>Goes on as before the pause; a speed that was set since then stays.</summary>
    public void Resume()
    {
        foreach (var state in States)
        {
            if (state.Speed == 0) state.Speed = state.Held ?? 0;
            state.Held = null;
        }
    }

    // ---------------------------------------------------------------- the step

    private protected override void Move(float delta)
    {
        if (Current is not { } state) return;
        Advance(state, delta + owed);
        Pose(state);
        owed = 0;
        bool ends = state.Wrap == Wrap.Once && (state.Speed > 0 ? state.Time >= state.Length : state.Speed < 0 && state.Time <= 0);
        var (from, to, isStart) = (state.Called, state.Time, state.IsStart);
        (state.Called, state.IsStart) = (to, false);
        if (ends) Stop(state.Name);
        state.Bound.CallMarks(from, to, isStart, state.Wrap);      // last, for they may play another clip
    }

    void Advance(ClipState state, float delta)
    {
        state.Advance(state.Speed * delta);
        if (state.Wrap is Wrap.Once or Wrap.Hold)
        {
            const float Near = 1e-4f;       // a sum of many steps
            if (state.Speed > 0 && state.Time > state.Length - Near) state.Stay(state.Length);
            if (state.Speed < 0 && state.Time < Near) state.Stay(0);
        }
        fade += delta;
    }

    void Pose(ClipState state) =>
        state.Bound.Pose(state.Clip.PoseTime(state.Time, state.Wrap), fadeLength > 0 ? MathF.Min(fade / fadeLength, 1) : 1);
}
