using Engine;

namespace Workbench;

/// <summary>What stands beside the field: what is wrong with the level, what it promises and has, and what it can be made of.</summary>
sealed class LevelPanel : Component
{
    const string Kept = "#3d8f1f", Broken = "#d2402a", Unsure = "#8a83a0";
    const int Rows = 10, Letters = 32;          // measures that fit, and how much of their names
    const float RingSize = 7;                   // units in the field

    [Filled] Label head = null!, state = null!, wrong = null!, what = null!, promised = null!, found = null!;
    [Filled] Button play = null!, save = null!;
    [Filled] RowList kinds = null!;
    [Filled] Ring ring = null!;
    [Filled] Node panel = null!;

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
        (wrong.Text, wrong.Colour) = all.Length == 0 ? ("No rule is broken.", Colour(Kept)) : (string.Join('\n', all.Take(3)) + (all.Length > 3 ? $"\n{all.Length - 3} more" : ""), Colour(Broken));
    }

    public void Show(IEnumerable<Measure> measures)
    {
        Measure[] all = [.. measures.OrderBy(static m => m.IsKept || !m.IsSure).Take(Rows)];
        what.Text = Column(static m => m.What.Length > Letters ? m.What[..Letters] + "..." : m.What, "the level promises");
        promised.Text = Column(static m => $"{m.Promised:0.#}", "");
        found.Text = Column(static m => m.IsSure ? $"{m.Found:0.0}" : "...", "and has");

        string Column(Func<Measure, string> text, string title) => all.Length == 0 ? "" :
            $"<color={Unsure}>{title}</color>\n" + string.Join('\n', all.Select(m => $"<color={(m.IsKept ? Kept : m.IsSure ? Broken : Unsure)}>{text(m)}</color>"));
    }

    public void Show(string[] names, Action<string> add)
    {
        kinds.Fill = (row, node) =>
        {
            node.Get<Label>()!.Text = names[row];
            node.Get<Button>()!.Clicked = () => add(names[row]);
        };
        kinds.Count = names.Length;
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
