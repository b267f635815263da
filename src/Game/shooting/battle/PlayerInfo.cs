/// <summary>The player in one battle.</summary>
public sealed class PlayerInfo
{
    public int choosenFieldID;          // the level
    public GameType gameType;
    public int curRound, maxRoundIndex;
    public int curArrow;                // shots fired
    public Constants.TemporaryWeaponType tempWeaponType;
    public vettle.WeaponDefine? weapon { get; set; }
}
