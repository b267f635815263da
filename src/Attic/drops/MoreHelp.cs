using Engine;
using QVCore;

/// <summary>Help in a battle that no level offers by itself.</summary>
public static class MoreHelp
{
    const float Slow = .7f;

    extension(TargetManager targets)
    {
        /// <summary>All items that lie in the field fly to the player at once: he goes on to another place.</summary>
        public void PickUpItem()
        {
            foreach (var item in targets.Battle.transTarget.GetAll<AutoRotation>()) item.PickUp();
        }
    }

    extension(RewardInfoContrl rewards)
    {
        /// <summary>All targets are slower, in this round and in all that follow.</summary>
        public void OnReceiveRewardSpeedCut()
        {
            Core.Sound.Play("SE_BINGOBOARD");
            for (int round = 0; round <= rewards.view.mMediator.MaxRound; round++) rewards.view.targetMgr.ChangeRoundAnimSpeed(round, Slow);
        }

        /// <summary>What an item has added to the pattern of a shotgun is used up; a bonus stays.</summary>
        public void UseItemReduceAttackRange() => rewards.UseItemAddAttackRange(1);
    }
}
