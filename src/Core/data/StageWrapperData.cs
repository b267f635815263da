using QV.Data;
using QVCore;

namespace vettle;

/// <summary>A level on its way from the map to the battle, with what the player takes along.</summary>
public sealed class StageWrapperData
{
    public ChallengeDataDefine? challengeData;
    public List<int>? levelItemList;

    /// <summary>A payday comes once, and again only when it is crowned.</summary>
    public bool IsSpent => challengeData is { IsTimed: true } payday && payday.ID <= Core.Player.maxlevel && Core.Player.getMedal(payday.ID) != ShootPhase.Crown;

    /// <summary>The level's number as a text, made once: cells show it again and again.</summary>
    public string Number => field ??= $"{challengeData?.ID}";
}
