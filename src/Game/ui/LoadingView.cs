using Engine;
using QVCore;

/// <summary>
/// Stands before the change from the menu to a battle, and tells what awaits the player. It stays for some seconds however fast the
/// battle is there, and the battle begins when it goes.
/// </summary>
public sealed class LoadingView : Component
{
    /// <summary>What a player reads for the name of a scene, and the template that he sees meanwhile.</summary>
    [Entry]
    public sealed class Place
    {
        public string Scene = "", Name = "";
        public Node? View;
    }

    public Node goCanvas = null!;
    public Image picture = null!;               // of the place, or painted where that has no template
    public Label place = null!, level = null!, goal = null!, shots = null!, tip = null!;
    public Slider slide = null!;
    public List<Place> places = [];
    public List<string> tips = [];

    readonly PictureTexture film = new((int)Camera.ScreenWidth, (int)Camera.ScreenHeight);
    float since;
    bool isUp, mayClose;
    Node? stage;
    Camera? behind;                             // rests as long as nobody sees its picture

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
        Clear();
        Tell(Core.Player.param.choosenFieldID);
        goCanvas.Shown = true;
        Get<ClipPlayer>()?.Play("LoadingFadeIn");
    }

    void Tell(int id)
    {
        var tables = DataManager.Instance.csvData;
        int shape = tables?.FieldData.Find(f => f.ID == id)?.FieldShapeID ?? 0;
        string? scene = tables?.FieldShapeData.Find(s => s.ID == shape)?.ResourceName;
        var there = places.Find(p => p.Scene == scene);
        picture.Picture = there?.View == null ? null : film;
        if (there?.View is { } view) Show(view);
        place.Text = there?.Name ?? "Plinkfield";
        level.Text = id > 0 ? $"LEVEL {id}" : "";
        var rules = tables?.ChallengeData.Find(c => c.ID == id);
        goal.Text = rules is { Condition: [.., var gold] } ? $"Score {gold} for gold" : "Have a good time";
        shots.Text = rules == null ? "" : $"{rules.ConstraintValue} {(rules.ConstraintType == (int)Global.Enum_ConstraintType.Time ? "seconds" : "shots")}";
        if (tips.Count > 0) tip.Text = tips[id % tips.Count];
    }

    void Show(Node view)
    {
        stage = Resources.Load<Node>("UnPack/LoadingStage")!.Instantiate();
        stage.Keep();
        stage.GetBelow<Camera>()!.Target = film;
        view.Instantiate(stage).SetLayer(Layers.Number("Loading"));
        behind = Camera.Main;
        if (behind != null) behind.On = false;
    }

    void Clear()
    {
        stage?.DestroyNow();
        if (behind.Exists()) behind.On = true;
        (stage, behind) = (null, null);
    }

    protected override void Update()
    {
        if (!isUp) return;
        float passed = (Time.Real - since) / Global.LoadingDuring;
        slide.Value = mayClose ? passed : MathF.Min(passed, .9f);
        if (passed <= 1 || !mayClose) return;
        isUp = goCanvas.Shown = false;
        Clear();
        Closed?.Invoke();
    }
}

/// <summary>Turns its node evenly: a ring that says "wait".</summary>
public sealed class Spinner : Component
{
    public float Speed = 80;                    // degrees a second; below 0 clockwise

    protected override void Update() => Node.LocalAngles += new System.Numerics.Vector3(0, 0, Speed * Time.Delta);
}
