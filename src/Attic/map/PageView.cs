using Engine;

/// <summary>A list that scrolls across and always comes to rest on a whole page.</summary>
public sealed class PageView : ScrollableAreaController, IDrag
{
    public float smooting = 4;                  // turns of a page in a second
    public float sensitivity = .85f;            // a pull over the rest of a page is enough to turn it

    float pulledFrom;
    bool isDrag;
    Tween? turning;

    public int currentPageIndex { get; private set; }
    public Action<int>? OnPageChanged { get; set; }

    float Shown => -rect.Content.At.X / cellWidth;

    /// <summary>Turns to a page; nothing when there is none of that number.</summary>
    public void PageTo(int index)
    {
        if (!Choose(index)) return;
        rect.Stop();
        turning = rect.Content.SlideX(-index * cellWidth, 1 / smooting).With(Easing.OutCubic);
    }

    /// <summary>The same at once.</summary>
    public void SetPage(int index)
    {
        if (Choose(index)) setContentAnchoredPosition(-index * cellWidth, rect.Content.At.Y);
    }

    bool Choose(int index)
    {
        if (index < 0 || index >= Count) return false;
        turning?.Cancel();
        currentPageIndex = index;
        OnPageChanged?.Invoke(index);
        return true;
    }

    void IDrag.OnDragBegin(in PointerEvent e)
    {
        turning?.Cancel();
        (isDrag, pulledFrom) = (true, Shown);
    }

    void IDrag.OnDrag(in PointerEvent e) { }

    void IDrag.OnDragEnd(in PointerEvent e)
    {
        isDrag = false;
        float way = Shown - pulledFrom;
        int pages = (int)way != 0 ? (int)way : MathF.Abs(way) + sensitivity >= 1 ? MathF.Sign(way) : 0;
        PageTo(Math.Clamp(currentPageIndex + pages, 0, Count - 1));
    }

    /// <summary>The mouse's wheel turns pages, too.</summary>
    protected override void LateUpdate()
    {
        float way = Shown - currentPageIndex;
        if (!isDrag && turning is not { IsDone: false } && MathF.Abs(way) > .01f) PageTo(Math.Clamp(currentPageIndex + MathF.Sign(way), 0, Count - 1));
        base.LateUpdate();
    }
}
