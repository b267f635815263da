using Engine;
using vettle;

/// <summary>The card without things to take along. What the machine has brought is shown large, and waits until the level is played.</summary>
public sealed class EnterViewPanel : LevelCard
{
    public RandomDrawManager randomManager = null!;
    public RandomRewardExhibition randomExhibition = null!;
    public Skin horizontalStripe = null!;

    bool isHasTrial;                            // it was won before

    protected override LevelPrize Prize => randomManager;
    protected override int getAwardLevel => RandomDrawManager.Opens;

    protected override void LogStart() => GMSExt.LogClickNoUpStartButton(ID);

    protected override void Prepare()
    {
        if (Rules.IsTimed) horizontalStripe.Paint = Kit.Red;
        int won = RewardRandomInfo.GetRewardItemID(ID);
        isHasTrial = won != 0;
        if (isHasTrial) randomManager.OnHaveBeenRewarded(ID, won);
        else randomManager.SetExhibitionInfo(ID);
    }

    protected override void Update()
    {
        base.Update();
        if (isHasTrial || randomManager.Won == 0) return;
        isHasTrial = true;
        randomExhibition.OnExhibitionReward(ID);
    }
}
