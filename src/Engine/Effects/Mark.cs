using System.Numerics;

namespace Engine;

/// <summary>A flat picture on a surface, such as a bullet hole. Its node looks away from it, and hangs on the node of the surface.</summary>
public sealed class Mark : Component, IChecked
{
    public string Sprite = "";
    public Vector2 Size = Vector2.One;
    public Color Colour = Color.White;

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Sprite != "" && Resources.Load<Engine.Sprite>(Sprite) == null ? $"there is no sprite {Sprite}" : null;

    protected internal override void Created() => Picture.Await(Sprite, isSprite: true);
    protected internal override void Enabled() => Picture.Marks.Add(this);
    protected internal override void Disabled() => Picture.Marks.Remove(this);
}
