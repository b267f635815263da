using Engine;

/// <summary>What a draw has won for a stage of several levels. It stays until somebody resets it.</summary>
public static class StageRewards
{
    const string rewardStage = "REWARDSTAGE";

    extension(RewardRandomInfo)
    {
        public static void SetRewardID_stage(int stage, int rewardId) => Settings.Set($"{stage}{rewardStage}", $"{rewardId}");
        public static int GetRewardItemID_stage(int stage) => int.TryParse(Settings.GetText($"{stage}{rewardStage}"), out int id) ? id : 0;
        public static void Reset_stage(int stage) => Settings.Delete($"{stage}{rewardStage}");
    }
}
