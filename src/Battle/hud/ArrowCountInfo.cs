using Engine;

/// <summary>A row of shots: bright ones are left, dark ones are spent.</summary>
public sealed class ArrowCountInfo : Component
{
    const float Widest = 19;                    // from one to the next
    const float Single = 1.2f;                  // so much larger is one that stands for all
    const float EachLater = .07f;               // so much later than the one before it comes each one of a new clip

    static readonly Color Used = Color.Parse("#56689c80");

    /// <summary>Those that are seen.</summary>
    public int MaxArrowCount { get; private set; }

    /// <summary>Begins with some that are spent already. The first child is copied for the others.</summary>
    public void Init(int cur, int total)
    {
        MaxArrowCount = total;
        while (Node.Children.Count < total) Node.Children[0].Instantiate(Node);
        float wide = Node.Children[0].Rect!.Width, step = MathF.Min(Widest, (Node.Rect!.Width - wide) / MathF.Max(total - 1, 1));
        float first = (Node.Rect.Width - step * (total - 1)) / 2;
        for (int i = 0; i < Node.Children.Count; i++)
        {
            Node.Children[i].Shown = i < total;
            Node.Children[i].Rect!.At = new(first + i * step, 0);
        }
        Node.LocalScale = new(total == 1 ? Single : 1);
        showCurrentArrow(cur);
    }

    public void SetIcon(Sprite? picture)
    {
        foreach (var shot in Node.Children) shot.Get<Image>()!.Sprite = picture;
    }

    /// <summary>So many are spent now.</summary>
    public void showCurrentArrow(int cur)
    {
        for (int i = 0; i < MaxArrowCount; i++) Node.Children[i].Get<Image>()!.Colour = i < MaxArrowCount - cur ? Color.White : Used;
    }

    /// <summary>There is a new clip: whatever was spent comes, one after the other.</summary>
    public void Fill(int count)
    {
        for (int i = 0; i < Math.Min(count, MaxArrowCount); i++)
        {
            var shot = Node.Children[i];
            if (shot.Get<Image>()!.Colour == Color.White) continue;
            shot.LocalScale = default;
            Later(i * EachLater, shot.Pop);
        }
    }
}
