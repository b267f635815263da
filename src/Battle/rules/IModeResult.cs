/// <summary>Closes a battle beside the map, and leads back to the menu.</summary>
public interface IModeResult
{
    void Settle(PlayerInfo player, bool isWin, Action leave);
}
