using System.Numerics;

namespace Engine;

/// <summary>A bar that is filled from the left, 0 to 1. One that can be used follows the pointer.</summary>
public sealed class Slider : Graphic, IPress, IDrag
{
    public Color Paint = Kit.Gold, Ground = Kit.Well;
    public bool Usable;
    [Filled] float value;

    /// <summary>Hears every new value that the player has chosen.</summary>
    public Action<float>? Changed { get; set; }

    /// <summary>Never less than 0 or more than 1.</summary>
    public float Value { get => value; set => this.value = Math.Clamp(value, 0, 1); }

    void Follow(in PointerEvent e)
    {
        if (!Usable || Rect.FromScreen(e.Position) is not { } at) return;
        Value = (at.X - Rect.Corner.X - Rect.Height / 2) / MathF.Max(Rect.Width - Rect.Height, 1);
        Changed?.Invoke(Value);
    }

    void IPress.OnPress(in PointerEvent e) => Follow(e);
    void IPress.OnRelease(in PointerEvent e) { }
    void IDrag.OnDragBegin(in PointerEvent e) { }
    void IDrag.OnDrag(in PointerEvent e) => Follow(e);
    void IDrag.OnDragEnd(in PointerEvent e) { }
}

/// <summary>A ring that is filled clockwise from the top, 0 to 1.</summary>
public sealed class Ring : Graphic
{
    public Color Paint = Kit.Gold, Ground = Kit.Well;
    public float Thickness = 11;
    public float Value = 1;

    public override bool IsMet(Vector2 local) => Vector2.Distance(local, Rect.Middle) < Rect.Width / 2;
}

/// <summary>On or off; a click changes it. It shows one of two nodes.</summary>
public sealed class Toggle : Component, IClick
{
    public Node? Lit, Dark;
    [Filled] bool value = true;

    /// <summary>Hears what the player has chosen.</summary>
    public Action<bool>? Changed { get; set; }

    public bool Value
    {
        get => value;
        set
        {
            this.value = value;
            if (Lit != null) Lit.Shown = value;
            if (Dark != null) Dark.Shown = !value;
        }
    }

    protected internal override void Created() => Value = value;

    void IClick.OnClick(in PointerEvent e)
    {
        if (Get<Button>() is { Usable: false }) return;
        Value = !value;
        Changed?.Invoke(value);
    }
}
