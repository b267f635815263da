using System.Globalization;
using System.Numerics;
using Engine;
using QVCore;
using Tables;
using vettle;

namespace Workbench;

/// <summary>
/// A level on the desk: a wave of it stands in its field as the player sees it, and follows what its maker writes in his editor or moves
/// here. Beside it stands what the build would say, and whether it keeps its promise.
/// </summary>
public sealed class LevelDesk(string file) : Component
{
    const int MeasuredEvery = 15;               // steps
    const float Narrow = 1;                     // units from the middle

    readonly LevelDraft draft = new(file);
    readonly Flight flight = new();
    TargetHand hand = null!;
    LevelPanel panel = null!;
    Survey? survey;
    int wave, chosen;                           // the key of the line whose target is in the hand
    bool isPlaying, wasWriting;
    PlayerInfo? player;                         // has played it

    protected override void Created()
    {
        panel = LevelPanel.Open(Node, Play, Save);
        hand = new() { HasPlace = target => draft.LineOf(target.m_targetData.ID) != null, Chose = Choose, Placed = Place };
        Node.Add(flight);
        Node.Add(hand);
    }

    LevelDefine? Level => TableData.Now.GetLevelByID(draft.Number);

    protected override void Update()
    {
        if (isPlaying)
        {
            player = World.FindAny<Shooter>()?.mCurPlayer ?? player;
            if (!IsBack()) return;
            PutUp();
            if (player != null) panel.Say(Figures(player));
        }
        else if (draft.HasChanged()) PutUp();
        Listen();
        if (!Node.IsCover) survey?.Step();
        if (Time.Frame % MeasuredEvery == 0) Tell();
    }

    protected override void LateUpdate()
    {
        panel.Ring(isPlaying ? null : hand.Chosen?.transCenter);
        wasWriting = Pointer.IsWriting;
    }

    void Listen()
    {
        if (Pointer.IsWriting || wasWriting) return;            // the key that ends it does nothing else
        if (Input.IsHeld(Key.LeftControl))
        {
            if (Input.WasPressed(Key.S)) Save();
            if (Input.WasPressed(Key.Z)) Undo();
            return;
        }
        for (var key = Key.D1; key <= Key.D9; key++)
            if (Input.WasPressed(key) && key - Key.D1 < draft.Text.Waves)
            {
                wave = key - Key.D1;
                PutUp();
            }
        if (Input.WasPressed(Key.Home)) flight.Return();
        if (Input.WasPressed(Key.C)) Come();
        if (Input.WasPressed(Key.Escape)) panel.Fold();
        if (Input.WasPressed(Key.Q)) Node.IsCover = !Node.IsCover;      // all but the desk stands still
        if (Input.WasPressed(Key.E)) ScanEffectController.BeginScan();
        if (Input.WasPressed(Key.P)) Play();
        if (Input.WasPressed(Key.Delete)) Remove();
    }

    // ---------------------------------------------------------------- the field

    void PutUp()
    {
        isPlaying = false;
        panel.Node.Shown = flight.On = hand.On = true;
        wave = Math.Clamp(wave, 0, Math.Max(0, draft.Text.Waves - 1));
        panel.Show(draft.Kinds, Add);
        if (Level == null || TableData.Now.GetFieldDataByID(draft.Number) is not { FieldShapeID: > 0 } field) return;
        var targets = Stage.Open(draft.Number, wave, hasSigns: true);
        new FieldManager().loadEnvParticleSystem((int)Core.hardware.performance, TableData.Now.GetFieldShapeDataByID(field.FieldShapeID)!);
        flight.Take(Camera.Main!.Node);
        hand.Take(targets, wave, targets.GetRoundTargets(wave).Find(t => draft.LineOf(t.m_targetData.ID) is { } line && draft.Text.KeyOf(line) == chosen));
        Watch(targets);
    }

    void Watch(TargetManager targets) => survey = draft.Text.Promise.Length == 0 ? null : new(targets, draft.Number, wave, draft.Text.Promise);

    void Tell()
    {
        panel.Show($"Level {draft.Number}, wave {wave + 1} of {draft.Text.Waves}", draft.Text.IsSaved, draft.Sentences);
        panel.Show(survey?.Measures() ?? [], target => draft.LineOf(target.m_targetData.ID));
        if (flight.IsAway) panel.Say($"{flight}");
    }

    // ---------------------------------------------------------------- the text

    /// <summary>Writes down how far a target was moved, as its carrier counts it, and puts it exactly where the text has it now.</summary>
    public void Move(TargetObject target, Vector3 way)
    {
        if (draft.LineOf(target.m_targetData.ID) is not { } line) return;
        target.m_objShape.LocalPosition += draft.Text.Move(line, way) - way;
        Say(line);
    }

    void Say(int line) => panel.Say($"{line}: {string.Join(' ', draft.Text.Lines[line - 1].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))}");

    /// <summary>The player comes to where the eye has flown, with all that he shoots at.</summary>
    void Come()
    {
        if (Level is not { } level) return;
        var (at, angles) = flight.Stay();
        angles -= Stage.Glance;
        (level.posX, level.posY, level.posZ, level.rotX, level.rotY, level.rotZ) = (at.X, at.Y, at.Z, angles.X, angles.Y, angles.Z);
        ModifyLevelData(level);
    }

    /// <summary>Writes down where a level is seen from, how widely, and how high its shadows lie.</summary>
    public void ModifyLevelData(LevelDefine row)
    {
        draft.Text.Rule("shadow", Text(row.shadowPlane), Text(0));
        draft.Text.Rule("fov", Text(row.fov), Text(50));
        draft.Text.Rule("looks", Text(row.rotX, row.rotY, row.rotZ), Text(0, 0, 0));
        draft.Text.Rule("eye", Text(row.posX, row.posY, row.posZ), Text(0, Sources.Eye, 0));
        draft.Read(isOther: true);

        static string Text(params float[] numbers) => string.Join(' ', numbers.Select(static n => MathF.Round(n, 2).ToString(CultureInfo.InvariantCulture)));
    }

    void Choose() => chosen = hand.Chosen is { } target && draft.LineOf(target.m_targetData.ID) is { } line ? draft.Text.KeyOf(line) : 0;

    void Place(TargetObject target, Vector3 way)
    {
        Move(target, way);
        draft.Read(isOther: false);
        Watch(target.mTargetMgr);
    }

    void Add(string kind)
    {
        if (draft.Text.Waves == 0)
        {
            panel.Say("A line [round] begins the first wave.");
            return;
        }
        int line = hand.Carrier is { } carrier && draft.LineOf(carrier.m_targetData.ID) is { } below
            ? draft.Text.AddOn(below, kind, Top(carrier))
            : draft.Text.Add(wave, kind, World.Find(TargetManager.GroupName)!.ToLocal(hand.Spot) + new Vector3(0, Sources.Eye, 0));
        chosen = draft.Text.KeyOf(line);
        Say(line);
        draft.Read(isOther: true);
    }

    /// <summary>Furniture has its zero where things stand on it. What is narrow carries them in its middle.</summary>
    Vector3 Top(TargetObject carrier) =>
        carrier.FindNode("way").ToLocal(hand.Spot).X is var x && MathF.Abs(x) > Narrow ? new(x, 0, 0) : default;

    void Remove()
    {
        if (hand.Chosen is not { } target || draft.LineOf(target.m_targetData.ID) is not { } line) return;
        draft.Text.Remove(line);
        panel.Say("Taken away. Ctrl Z brings it back.");
        draft.Read(isOther: true);
    }

    void Undo()
    {
        panel.Say(draft.Text.Undo() ? "The last change is taken back." : "There is nothing to take back.");
        draft.Read(isOther: true);
    }

    public void Save()
    {
        if (draft.MaySave) draft.Text.Save();
        panel.Say(draft.MaySave ? "Saved." : "It can't be saved before it can be read.");
    }

    // ---------------------------------------------------------------- playing it

    void Play()
    {
        if (isPlaying || Level is not { } level) return;
        (isPlaying, player) = (true, null);
        ShootFps.Instance.Begin();
        Node.IsCover = false;
        panel.Node.Shown = flight.On = hand.On = false;
        StaticObjectManager.goField = null;     // the battle brings its own
        EditorBattleLevelProxy.AutoBattleLevel(level);
    }

    /// <summary>How many shots of each wave have hit something, and how many pictures a second there were.</summary>
    static string Figures(PlayerInfo player)
    {
        var waves = Enumerable.Range(0, player.curRound + 1).Select(player.roundRecorder.GetShootDataList).Select(static shots => $"{shots.Count(static s => s.getHited)} of {shots.Count}");
        return $"{string.Join(", ", waves)} hit{(ShootFps.Instance.End() is > 0 and var rate ? $", {rate} fps" : "")}";
    }

    /// <summary>The battle is over, or its player has had enough of it, and the menu is there.</summary>
    static bool IsBack()
    {
        if (Input.WasPressed(Key.P)) Core.ResLoader.LoadSceneAsync(SceneName.GameScene);
        return Scenes.Current.Name == SceneName.GameScene && !Scenes.IsChanging;
    }
}
