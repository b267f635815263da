using Engine;

/// <summary>The root of a battle.</summary>
public sealed class Shoot : Component
{
    public Node mTranShooter = null!;

    public void Init(GameType gameType) { }
}
