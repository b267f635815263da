using System.Numerics;

namespace Engine;

/// <summary>Something to see on a screen. The components of a node lie over each other in their order, and its children over them.</summary>
public abstract class Graphic : Component
{
    public Color Colour = Color.White;
    public bool Touch = true;                   // false: the pointer goes through it

    /// <summary>What whoever draws it keeps of it.</summary>
    public object? Drawn { get; set; }

    /// <summary>Its place; a graphic without one gets it with its first use.</summary>
    public Rect Rect => Node.Rect ?? Node.Add<Rect>();

    /// <summary>True when the pointer meets it at a point of the node's own space that lies in its rectangle.</summary>
    public virtual bool IsMet(Vector2 local) => true;
}

/// <summary>Catches the pointer and shows nothing.</summary>
public class TouchArea : Graphic;
