using Engine;
using QVCore;

/// <summary>
/// Stands before the change from the menu to a battle, and tells what awaits the player. It stays for some seconds however fast the
/// battle is there, and the battle begins when it goes.
/// </summary>
public sealed class LoadingView : Component
{
    /// <summary>What a player reads for the name of a scene.</summary>
    [Entry]
    public sealed class Place
    {
        public string Scene = "", Name = "";
    }

    public Node goCanvas = null!;
    public Label place = null!, level = null!, goal = null!, shots = null!, tip = null!;
    public Slider slide = null!;
    public List<Place> places = [];
    public List<string> tips = [];

    float since;
    bool isUp, mayClose;

    /// <summary>Called each time when the screen goes: whoever holds a battle back lets it begin.</summary>
    public static event Action? Closed;

    protected override void Created()
    {
        Messenger.MarkAsPermanent("LoadingProgress");
        Messenger.AddListener<bool>("LoadingProgress", GetProgress);
        goCanvas.Shown = false;
    }

    protected override void Destroyed() => Messenger.RemoveListener<bool>("LoadingProgress", GetProgress);

    /// <summary>True brings the screen; false says that everything is there.</summary>
    public void GetProgress(bool show)
    {
        mayClose = !show;
        if (!show) return;
        (isUp, since) = (true, Time.Real);
        Tell(Core.Player.param.choosenFieldID);
        goCanvas.Shown = true;
        Get<ClipPlayer>()?.Play("LoadingFadeIn");
    }

    void Tell(int id)
    {
        var tables = DataManager.Instance.csvData;
        int shape = tables?.FieldData.Find(f => f.ID == id)?.FieldShapeID ?? 0;
        string? scene = tables?.FieldShapeData.Find(s => s.ID == shape)?.ResourceName;
        place.Text = places.Find(p => p.Scene == scene)?.Name ?? "Plinkfield";
        level.Text = id > 0 ? $"LEVEL {id}" : "";
        var rules = tables?.ChallengeData.Find(c => c.ID == id);
        goal.Text = rules is { Condition: [.., var gold] } ? $"Score {gold} for gold" : "Have a good time";
        shots.Text = rules == null ? "" : $"{rules.ConstraintValue} {(rules.ConstraintType == (int)Global.Enum_ConstraintType.Time ? "seconds" : "shots")}";
        if (tips.Count > 0) tip.Text = tips[id % tips.Count];
    }

    protected override void Update()
    {
        if (!isUp) return;
        float passed = (Time.Real - since) / Global.LoadingDuring;
        slide.Value = mayClose ? passed : MathF.Min(passed, .9f);
        if (passed <= 1 || !mayClose) return;
        isUp = goCanvas.Shown = false;
        Closed?.Invoke();
    }
}

/// <summary>Turns its node evenly: a ring that says "wait".</summary>
public sealed class Spinner : Component
{
    public float Speed = 80;                    // degrees a second; below 0 clockwise

    protected override void Update() => Node.LocalAngles += new System.Numerics.Vector3(0, 0, Speed * Time.Delta);
}
