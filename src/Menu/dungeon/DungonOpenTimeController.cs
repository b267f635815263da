using Engine;
using vettle;

/// <summary>The time until all discs of the tower are new. It begins the rounds while nobody is up there.</summary>
public sealed class DungonOpenTimeController : Component
{
    public Label expiredTime = null!;

    int mLeftTime = -1;

    protected override void Update()
    {
        if (DungonManager.TimeLeft == 0 && Player.instance.GetLastDungonLevelCellInfoID() == 0) DungonManager.Instance.BuildDungon(refresh: true);
        if (DungonManager.TimeLeft == mLeftTime) return;
        mLeftTime = DungonManager.TimeLeft;
        expiredTime.Text = Utils.ParseTimeSeconds(mLeftTime, true);
    }
}
