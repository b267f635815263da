using Engine;

namespace Workbench;

/// <summary>What stands beside the field: what is wrong with the level, what it promises and has, and what it can be made of.</summary>
sealed class LevelPanel : Component
{
    const string Kept = "#3d8f1f", Broken = "#d2402a", Unsure = "#8a83a0";
    const int Most = 5, Letters = 36;           // sentences, and what fits of a measure's name
    const float Row = 22.5f, Gap = 8;           // of measures; between them and the sentences
    const float RingSize = 7;                   // units in the field

    [Filled] Label head = null!, state = null!, wrong = null!, what = null!, promised = null!, found = null!, hint = null!;
    [Filled] TextField search = null!;
    [Filled] Button play = null!, save = null!;
    [Filled] RowList kinds = null!;
    [Filled] Ring ring = null!;
    [Filled] Node panel = null!;
    [Filled] Rect measures = null!;

    string[] names = [];
    Action<string> add = null!;
    string sought = "";

    /// <summary>Shows an empty one, whose buttons do what they say.</summary>
    public static LevelPanel Open(Node parent, Action play, Action save)
    {
        var panel = Resources.Load<Node>("Levels/LevelPanel")!.Instantiate(parent).Get<LevelPanel>()!;
        (panel.play.Clicked, panel.save.Clicked) = (play, save);
        return panel;
    }

    public void Fold() => panel.Shown = !panel.Shown;

    /// <summary>One sentence about what has just happened, or about what is in the hand.</summary>
    public void Say(string text) => state.Text = text;

    public void Show(string title, bool isSaved, IEnumerable<string> sentences)
    {
        string[] all = [.. sentences];
        (head.Text, save.Usable) = (title, !isSaved);
        wrong.Colour = Colour(all.Length == 0 ? Kept : Broken);
        wrong.Text = all.Length == 0 ? "No rule is broken." : string.Join('\n', all.Take(Most).Select(static s => $"- {s}")) + (all.Length > Most ? $"\n{all.Length - Most} more" : "");
    }

    /// <summary>Shows the measures that find room below the sentences, the broken ones first.</summary>
    /// <param name="lineOf">Tells where somebody can mend a target.</param>
    public void Show(IEnumerable<Measure> all, Func<TargetObject, int?> lineOf)
    {
        float taken = wrong.Needs.Y + Gap;
        measures.At = new(0, -taken);
        Measure[] shown = [.. all.OrderBy(static m => m.IsKept || !m.IsSure).Take((int)((wrong.Rect.Height - taken) / Row) - 1)];
        what.Text = Column(What, "the level promises");
        promised.Text = Column(static m => $"{m.Promised:0.#}", "");
        found.Text = Column(static m => m.IsSure ? $"{m.Found:0.0}" : "...", "and has");

        string What(Measure m)
        {
            string text = !m.IsKept && m.IsSure && m.Target is { } target && lineOf(target) is { } line ? $"line {line}: {m.What}" : m.What;
            return text.Length > Letters ? text[..Letters] + "..." : text;
        }

        string Column(Func<Measure, string> text, string title) => shown.Length == 0 ? "" :
            $"<color={Unsure}>{title}</color>\n" + string.Join('\n', shown.Select(m => $"<color={(m.IsKept ? Kept : m.IsSure ? Broken : Unsure)}>{text(m)}</color>"));
    }

    public void Show(string[] names, Action<string> add)
    {
        (this.names, this.add) = (names, add);
        Narrow();
    }

    protected override void Update()
    {
        hint.Node.Shown = search.Text == "" && !Pointer.IsWriting;
        if (search.Text != sought) Narrow();
    }

    /// <summary>Lists the kinds with the letters that somebody has typed.</summary>
    void Narrow()
    {
        sought = search.Text;
        string[] all = [.. names.Where(n => n.Contains(sought.Trim(), StringComparison.OrdinalIgnoreCase))];
        kinds.Fill = (row, node) =>
        {
            node.Get<Label>()!.Text = all[row];
            node.Get<Button>()!.Clicked = () => add(all[row]);
        };
        kinds.Count = all.Length;
    }

    /// <summary>Puts the ring around what is in the hand.</summary>
    public void Ring(Node? around)
    {
        ring.Node.Shown = around.Exists() && Camera.Main is { } eye && eye.ToScreen(around.Position).Z > eye.Near;
        if (!ring.Node.Shown) return;
        var at = Camera.Main!.ToScreen(around!.Position);
        ring.Rect.At = new(at.X, at.Y);
        ring.Rect.Size = new(Math.Clamp(RingSize * around.WorldScale.X * Camera.ScreenHeight / at.Z, 36, 240));
    }

    static Color Colour(string text) => Color.Parse(text);
}
