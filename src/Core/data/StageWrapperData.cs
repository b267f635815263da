namespace vettle;

/// <summary>A level on its way from the map to the battle, with what the player takes along.</summary>
public sealed class StageWrapperData
{
    public ChallengeDataDefine? challengeData;
    public int stageID, stageInsertIndex;       // of a stage among the levels; there is none
    public List<int>? levelItemList;

    /// <summary>The level's number as a text, made once: cells show it again and again.</summary>
    public string Number => field ??= $"{challengeData?.ID}";
}
