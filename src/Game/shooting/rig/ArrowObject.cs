using Engine;

/// <summary>What flies from a weapon and sticks where it hits.</summary>
public sealed class ArrowObject : Component
{
    public ArrowScar? scar;
}
