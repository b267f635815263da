using Engine;

/// <summary>Turns the weapon, and the player who carries it, as the finger wants.</summary>
public sealed partial class AimController : Component
{
    public Node m_aimTrans = null!, m_parentTrans = null!;
    public PlayerInfo? curPlayer;
}
