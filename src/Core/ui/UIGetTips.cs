using System.Numerics;
using Engine;
using QVCore;
using vettle.data;

namespace vettle;

/// <summary>Shows what the player has got in rows, and lets it fly to where it belongs.</summary>
public sealed class UIGetTips : Component
{
    /// <summary>Its picture, how many, the button or counter where it lives from now on, its colour, what is counted if that is something else, how many of those make it whole, and the face of the friend who gets it.</summary>
    public sealed record Thing(Sprite? Icon, int Count, Node Goal, Color? Paint = null, Sprite? Unit = null, int Whole = 0, Sprite? Friend = null);

    const int Columns = 4;
    const float First = 180, Across = 150, Down = 100, Large = 150;     // height of the first row, and from one place to the next
    const float Rest = 1.2f, Next = .08f, Fades = .25f;                 // seconds; a click ends each of them

    public Node cell = null!;                   // copied for each
    public Node behind = null!;                 // makes way as the first one leaves
    public Node meets = null!;                  // what a friend does whom he hasn't heard of
    public Button go = null!;                   // waits until he has read that

    int left;

    /// <summary>
    /// Shows some things, and calls back when the last one has arrived. What isn't the player's own has a heading of its own, and a friend whom he meets by
    /// it says what she does.
    /// </summary>
    public static void Show(IReadOnlyList<Thing> things, Action? done = null, string? heading = null, GameMateDefine? newFriend = null)
    {
        if (things.Count > 0 && Resources.Load<Node>("UnPack/UIGetTips")?.Instantiate().Get<UIGetTips>() is { } tips)
        {
            if (heading != null) tips.behind.Find("title")!.Get<Label>()!.Text = heading;
            if (newFriend != null) tips.Meet(newFriend);
            tips.Begin(things, done);
        }
        else done?.Invoke();
    }

    /// <summary>Where a thing rests, from the middle of the screen. All rows start below the first one's left end.</summary>
    public static Vector2 PlaceOf(int index, int count, float down = Down) =>
        new(Across * (index % Columns - (Math.Min(count, Columns) - 1) / 2f), First - down * (index / Columns));

    void Meet(GameMateDefine friend)
    {
        meets.Shown = true;
        if (Player.instance.IsComplete(friend)) meets.Find("how")!.Get<Label>()!.Text = Words.Of("She has all her clothes, and helps you:");
        meets.Find("sign")!.Get<Image>()!.Sprite = friend.SkillSign;
        meets.Find("what")!.Get<Label>()!.Text = Global.GetLanguage(friend.skillDescription);
    }

    void Begin(IReadOnlyList<Thing> things, Action? done)
    {
        left = things.Count;
        Core.Sound.Play("SE_SCORE_SHOW");
        var nodes = new Node[left];
        for (int i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            var node = nodes[i] = cell.Instantiate(Node);
            node.Rect!.At = PlaceOf(i, things.Count, Large);
            node.Find("icon")!.Get<Image>()!.Sprite = thing.Icon;
            var count = node.Find("count")!.Get<Label>()!;
            (count.Text, count.Icon) = (thing.Whole > 0 ? $"{thing.Count}/{thing.Whole}" : thing.Unit != null ? Words.Number(thing.Count) : thing.Count > 1 ? $"x{Words.Number(thing.Count)}" : "", thing.Unit);
            var friend = node.Find("friend")!;
            friend.Shown = thing.Friend != null;
            friend.GetBelow<Image>(hidden: true)!.Sprite = thing.Friend;
            if (thing.Paint is { } paint) node.Find("tile")!.Get<Skin>()!.Paint = paint;
            Tween.After(i * Next, node.Pop, Node);
        }
        if (meets.Shown) go.Clicked = () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Leave();
        };
        else Tween.After(Rest, Leave, Node);

        void Leave()
        {
            go.Clicked = null;
            behind.Get<Group>()!.FadeTo(0, Fades);
            for (int i = 0; i < nodes.Length; i++)
            {
                var (node, goal) = (nodes[i], things[i].Goal);
                Tween.After(i * Next, () => Fly(node, goal, done), Node);
            }
        }
    }

    void Fly(Node node, Node goal, Action? done)
    {
        node.Find("light")!.Shown = false;
        node.FlyTo(goal.Exists() ? goal : Node, () =>
        {
            if (--left > 0) return;
            Core.Sound.Play("SE_RESULT_TROPHY");
            Node.Destroy();
            done?.Invoke();
        });
    }
}
