using Engine;
using QVCore;

/// <summary>A strip of models that shows one at a time. A button or a flick brings the next one; a slow drag turns the model and nothing else.</summary>
public sealed class ScrollView3DUtil : Component, IDrag
{
    const float ByButton = .25f, ByFlick = .5f;

    public float SingleItemWidth = 100;         // from one item to the next
    public Node transContent = null!;           // holds them
    public float DragMinValue = 5;              // pixels in a step that make a drag a flick

    int direction;                              // of the drag: 1 when the hand moved to the left
    float maxDeltaX;

    /// <summary>The item shown, or on its way.</summary>
    public int CurIndex { get; private set; }

    public int MaxIndex { get; private set; }

    /// <summary>False while an item is on its way: nothing else is taken then.</summary>
    public bool canMove { get; private set; } = true;

    /// <summary>Another item has arrived.</summary>
    public Action<int>? OnPageChange { get; set; }

    public void SetMaxIndex(int count) => MaxIndex = count - 1;

    /// <summary>Shows an item at once.</summary>
    public void SetIndex(int index)
    {
        if (index < 0 || index > MaxIndex) return;
        Tween.CancelAll(transContent);
        (CurIndex, canMove) = (index, true);
        transContent.LocalPosition = transContent.LocalPosition with { X = -index * SingleItemWidth };
        OnPageChange?.Invoke(index);
    }

    public void MoveLeft() => MoveByButton(-1);
    public void MoveRight() => MoveByButton(1);

    void MoveByButton(int by)
    {
        if (Move(by, ByButton)) Core.Sound.Play("SE_CHANGEWEAPON");
    }

    bool Move(int by, float seconds)
    {
        if (!canMove || by == 0 || CurIndex + by < 0 || CurIndex + by > MaxIndex) return false;
        canMove = false;
        CurIndex += by;
        transContent.MoveLocalX(-CurIndex * SingleItemWidth, seconds).With(Easing.OutQuad).Then(() =>
        {
            canMove = true;
            OnPageChange?.Invoke(CurIndex);
        });
        return true;
    }

    void IDrag.OnDragBegin(in PointerEvent e) => (direction, maxDeltaX) = (-MathF.Sign(e.Movement.X), MathF.Abs(e.Movement.X));
    void IDrag.OnDrag(in PointerEvent e) => maxDeltaX = MathF.Max(maxDeltaX, MathF.Abs(e.Movement.X));

    void IDrag.OnDragEnd(in PointerEvent e)
    {
        if (MathF.Max(maxDeltaX, MathF.Abs(e.Movement.X)) > DragMinValue) Move(direction, ByFlick);
    }
}
