using Engine;
using vettle;

/// <summary>The card with a box in place of the machine. What is in there flies in when the battle begins.</summary>
public sealed class EnterView : LevelCard
{
    public AwardBox box = null!;
    public Skin horizontalStripe = null!;

    protected override LevelPrize Prize => box;
    protected override int getAwardLevel => Openings.CardBox;

    protected override void LogStart() => GMSExt.LogEvent($"LogClickStartButton_{ID}");

    protected override void Prepare()
    {
        if (Rules.IsTimed) horizontalStripe.Paint = Kit.Red;
        box.Prepare(ID);
    }
}
