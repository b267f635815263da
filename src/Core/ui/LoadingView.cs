using Engine;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>
/// Stands before the change from the menu to a battle, and tells what awaits the player, unless he has just read that. However fast the battle
/// is there, it stays until what is new can be read, if he doesn't tap before, or has come for the first time. The battle begins when it goes.
/// </summary>
public sealed class LoadingView : Component, IClick
{
    /// <summary>What a player reads for the name of a scene, and the template that he sees meanwhile.</summary>
    [Entry]
    public sealed class Place
    {
        public string Scene = "";
        [Spoken] public string Name = "";
        public Node? View;
    }

    public Node goCanvas = null!;
    public Image picture = null!;               // of the place, or painted where that has no template
    public Label place = null!, level = null!, goal = null!, shots = null!, friends = null!;
    public Label tip = null!;                   // lies in a frame of its own, which only comes with it
    public Node card = null!, task = null!, alone = null!;          // alone: turns where there is nothing to be told
    public Slider slide = null!;
    public Node hint = null!;                   // a hand, as long as a tap would help
    public List<Place> places = [];

    const string Friend = "Woman", Layer = "Loading", Crank = "booth_crank";
    const float Leaves = .25f;                  // seconds until the field is free
    const int First = 1;                        // the level that nobody waits for, or reads about: he has come to play
    const float Glance = 1;                     // seconds for who knows the tip

    /// <summary>So many letters a player reads in a second.</summary>
    public const float Letters = 28;

    static int told;                            // the level that he has heard of last

    readonly PictureTexture film = new((int)Camera.ScreenWidth, (int)Camera.ScreenHeight);
    float since, least;
    bool mayClose, isHurried, isLeaving;
    Node? stage;
    Camera? behind;                             // rests as long as nobody sees its picture

    /// <summary>What the player has read since the start, here or elsewhere.</summary>
    public static HashSet<string> Read { get; } = [];

    /// <summary>It hides everything else, and nobody may ask the player anything.</summary>
    public static bool IsCovering { get; private set; }

    /// <summary>Something of it can still be seen, and what is clicked there is meant for it.</summary>
    public static bool IsUp { get; private set; }

    /// <summary>Called each time when the screen goes: whoever holds a battle back lets it begin.</summary>
    public static event Action? Closed;

    /// <summary>The player has read what a level wants, and perhaps its tip. He needn't read it once more.</summary>
    public static void HasRead(int level, string? tip)
    {
        told = level;
        if (tip != null) Read.Add(tip);
    }

    protected override void Created()
    {
        Messenger.MarkAsPermanent(MsgType.LoadingProgress.Name);
        Messenger.AddListener(MsgType.LoadingProgress, GetProgress);
        Scenes.Loaded += OnScene;
        goCanvas.Shown = false;
    }

    void OnScene(Scene scene)
    {
        foreach (var light in stage?.GetAll<Daylight>() ?? [])          // the field has come with one of its own, but not yet with its season
        {
            light.On = false;
            light.On = true;
        }
    }

    protected override void Destroyed()
    {
        IsCovering = IsUp = false;
        Scenes.Loaded -= OnScene;
        Messenger.RemoveListener(MsgType.LoadingProgress, GetProgress);
    }

    /// <summary>True brings the screen; false says that everything is there.</summary>
    public void GetProgress(bool show)
    {
        mayClose = !show;
        if (!show) return;
        (IsUp, isHurried, isLeaving, since) = (true, false, false, Time.Real);
        IsCovering = true;
        (slide.Value, hint.Shown) = (0, false);
        Clear();
        int id = Core.Player.param.choosenFieldID;
        bool isNew = id != told;
        Tell(id, isNew);
        least = id == First ? 0 : tip.Node.Parent!.Shown ? MathF.Min(Glance + tip.Text.Length / Letters, Global.LoadingDuring) : isNew ? Glance : 0;
        HasRead(id, tip.Text);
        Core.Sound.Play(Crank);
        goCanvas.Shown = true;
        Get<ClipPlayer>()?.Play("LoadingFadeIn");
    }

    void Tell(int id, bool isNew)
    {
        var tables = DataManager.Instance.csvData;
        int number = tables?.FieldData.Find(f => f.ID == id)?.FieldShapeID ?? 0;
        var shape = tables?.FieldShapeData.Find(s => s.ID == number);
        Core.Sound.PlayAir(shape);
        var there = places.Find(p => p.Scene == shape?.ResourceName);
        picture.Picture = there?.View == null ? null : film;
        if (there?.View is { } view) Show(view, shape!);
        place.Text = there?.Name ?? "Plinkfield";
        level.Text = WayToPlay.Now.NameOf(id);
        var (rules, row) = (tables?.ChallengeData.Find(c => c.ID == id), tables?.Level.Find(l => l.ID == id));
        bool isLevel = rules is { Condition: [.., _] } && row != null;
        friends.Node.Shown = isLevel;
        shots.Node.Shown = isLevel && !WayToPlay.Now.HasOwnBullets;           // there each weapon has its own
        if (isLevel) Tell(tables!, rules!, row!);
        else goal.Text = WayToPlay.Now.Task ?? Words.Of("Have fun!");
        shots.Node.Parent!.Shown = shots.Node.Shown || friends.Node.Shown;
        tip.Text = Words.Of(row?.tip ?? "");
        tip.Node.Parent!.Shown = tip.Text != "" && !Read.Contains(tip.Text);
        task.Shown = isNew;
        card.Shown = id != First && (isNew || tip.Node.Parent.Shown);
        alone.Shown = !card.Shown;
    }

    void Tell(TableData tables, ChallengeDataDefine rules, LevelDefine row)
    {
        bool isTimed = rules.IsTimed, isShotgun = row.IsForShotgun;
        int company = tables.TargetData.Count(t => t.Level == row.ID && t.ResourceName.StartsWith(Friend));        // some ride
        goal.Text = isTimed ? Words.Of("Every hit pays") : Words.Of(WayToPlay.Now.HasMedals ? "Score {0} for gold" : "Score {0} to win", rules.Condition[^1]);
        shots.Text = Words.Of(isTimed ? "Seconds: {0}" : "Shots: {0}", isTimed ? rules.ConstraintValue : WayToPlay.ShotsOf(rules));
        shots.Icon = Resources.Load<Sprite>(isTimed ? "clock" : isShotgun ? "shell" : "bullet");
        friends.Node.Shown = company > 0;
        friends.Text = Words.Of("Friends: {0}", company);
    }

    void Show(Node view, FieldShapeDataDefine shape)
    {
        stage = Resources.Load<Node>("UnPack/LoadingStage")!.Instantiate();
        stage.Keep();
        stage.GetBelow<Camera>()!.Target = film;
        view.Instantiate(stage);
        Weather.Bring(shape, (int)Core.hardware.performance, stage);
        stage.SetLayer(Layers.Number(Layer));
        behind = Camera.Main;
        behind?.On = false;
    }

    void Clear()
    {
        stage?.DestroyNow();
        if (behind.Exists()) behind.On = true;
        (stage, behind) = (null, null);
    }

    void IClick.OnClick(in PointerEvent e) => isHurried = true;

    protected override void Update()
    {
        if (!IsUp || isLeaving) return;
        float passed = Time.Real - since, share = least > 0 ? passed / least : 1;
        slide.Value = mayClose ? share : MathF.Min(share, .9f);
        hint.Shown = mayClose && passed < least;
        if (!mayClose || passed <= least && !isHurried) return;
        isLeaving = true;
        IsCovering = false;
        Get<ClipPlayer>()?.Play("LoadingFadeOut");
        SoundManager.Stop(Crank);
        Core.Sound.Play("booth_opens");
        Closed?.Invoke();
        Delay.Call(Leaves, () =>
        {
            if (!isLeaving) return;             // the next one has come meanwhile
            IsUp = isLeaving = goCanvas.Shown = false;
            Clear();
        });
    }
}

/// <summary>Turns its node evenly: a ring that says "wait".</summary>
public sealed class Spinner : Component
{
    public float Speed = 80;                    // degrees a second; below 0 clockwise

    protected override void Update() => Node.LocalAngles += new System.Numerics.Vector3(0, 0, Speed * Time.Delta);
}
