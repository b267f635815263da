/*
 * Carries a level's award from Global.awardDic into the battle. CheckCurrAward takes the entry out
 * and puts the token into the view. Update then waits for an idle shooter and starts one chain of
 * tweens: pop, rest, flight, and at its end Arrive, which pays the award out and removes the node.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>Brings what the box on the card had in it, as soon as the battle begins.</summary>
public sealed class AwardInfo : Component
{
    const float Appears = .3f, Rests = .8f, Small = .7f;

    public AwardToken goBall = null!;

    ShootView view = null!;
    Enum_RewardItemType type;
    int award;
    bool isEnter;                               // it is on its way

    /// <summary>It counts once. One for another level is gone.</summary>
    public static void CheckCurrAward(ShootView view)
    {
        int level = view.proChallengData.ID;
        // Remove reads and deletes in one step, so the award is spent even if the prefab can't be
        // loaded below.
        bool isThere = Global.awardDic.Remove(level, out int award);
        Global.awardDic.Clear();
        if (!isThere || Resources.Load<Node>("Hud/AwardInfo")?.Instantiate(view.floatingWordContrl.Node).Get<AwardInfo>() is not { } info) return;
        (info.view, info.type, info.award) = (view, Awards.TypeOf(level), award);
        info.goBall.Show(info.type, award);
    }

    protected override void Update()
    {
        if (isEnter || view.shooter.Status != Shooter.Shoot_Status.Idle) return;
        isEnter = true;
        Tween.After(Appears, () =>
        {
            goBall.Node.Pop(Small);
            Core.Sound.Play("SE_BINGOBOARD");
            Tween.After(Rests, () => BonusPanel.Fly(goBall.Node, view, type, Arrive), Node);
        }, Node);
    }

    void Arrive()
    {
        Core.Sound.Play("SE_RESULT_TROPHY");
        // Time and bullets are passed on as plain amounts; a range award is a percentage, so 50
        // becomes a ratio of 1.5.
        if (type == Enum_RewardItemType.Time) view.OnRewardTime(award);
        else if (type == Enum_RewardItemType.Bullet) view.OnRewardBulltes(award);
        else view.rewardCtrl.UseItemAddAttackRange(Awards.Ratio(award));
        Node.Destroy();
    }
}
