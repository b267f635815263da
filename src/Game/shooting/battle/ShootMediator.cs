using Engine;
using vettle;

/// <summary>Owns the rules of a battle.</summary>
public sealed class ShootMediator(Node view) : Mediator("ShootMediator", view)
{
    public BaseShootView baseView = null!;
    public ChallengeDataDefine challenge = null!;
    public PlayerInfo CurPlayer = null!;
    public GameType gameType;
    public int MaxRound;                // index of the last round

    /// <summary>A target's time was up.</summary>
    public event Action? TargetLeft;

    /// <summary>Called by targets that leave by themselves.</summary>
    public void OnTargetAutoDestory() => TargetLeft?.Invoke();
}
