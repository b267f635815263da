using System.Numerics;
using Engine;
using QVCore;

namespace vettle;

/// <summary>Shows what the player has got in rows, and lets it fly to where it belongs.</summary>
public sealed class UIGetTips : Component
{
    /// <summary>Its picture, how many, the button or counter where it lives from now on, and its colour.</summary>
    public sealed record Thing(Sprite? Icon, int Count, Node Goal, Color? Paint = null);

    const int Columns = 4;
    const float First = 180, Across = 150, Down = 100;          // height of the first row, and from one place to the next
    const float Rest = .7f;

    public Node cell = null!;                   // copied for each

    int left;

    /// <summary>Shows some things, and calls back when the last one has arrived.</summary>
    public static void Show(IReadOnlyList<Thing> items, Action? done = null)
    {
        if (items.Count > 0 && Resources.Load<Node>("UnPack/UIGetTips")?.Instantiate().Get<UIGetTips>() is { } tips) tips.Begin(items, done);
        else done?.Invoke();
    }

    /// <summary>Where a thing rests, from the middle of the screen. All rows start below the first one's left end.</summary>
    public static Vector2 PlaceOf(int index, int count) =>
        new(Across * (index % Columns - (Math.Min(count, Columns) - 1) / 2f), First - Down * (index / Columns));

    void Begin(IReadOnlyList<Thing> items, Action? done)
    {
        left = items.Count;
        Core.Sound.Play("SE_SCORE_SHOW");
        for (int i = 0; i < items.Count; i++)
        {
            var item = items[i];
            var node = cell.Instantiate(Node);
            node.Rect!.At = PlaceOf(i, items.Count);
            node.GetBelow<Image>(hidden: true)!.Sprite = item.Icon;
            node.GetBelow<Label>(hidden: true)!.Text = item.Count > 1 ? $"x{item.Count}" : "";
            node.Pop();
            Later(Rest + i * .08f, () => Fly(node, item.Goal, done));
        }
    }

    void Fly(Node node, Node goal, Action? done) => node.FlyTo(goal.Exists() ? goal : Node, () =>
    {
        if (--left > 0) return;
        Core.Sound.Play("SE_RESULT_TROPHY");
        Node.Destroy();
        done?.Invoke();
    });
}
