using Engine;
using Tables;
using vettle;
using Xunit;

namespace Unit;

/// <summary>What lies on the path through all levels to come.</summary>
public sealed class RewardPathTests : IDisposable
{
    static readonly TableData tables = new Sources(Path.Combine(Content.Root, "content")).Tables;

    readonly TableData? before = DataManager.Instance.csvData;

    public RewardPathTests() => DataManager.Instance.csvData = tables;
    public void Dispose() => DataManager.Instance.csvData = before;

    [Theory]
    [InlineData(10, SettleRewardType.Weapon)]
    [InlineData(8, null)]
    [InlineData(13, SettleRewardType.Box)]
    [InlineData(14, null)]
    [InlineData(21, SettleRewardType.Key)]
    [InlineData(26, null)]
    [InlineData(30, SettleRewardType.Box)]
    [InlineData(36, SettleRewardType.Coin)]
    [InlineData(480, null)]
    [InlineData(490, SettleRewardType.Box)]
    public void EachStepHasItsPrize(int level, SettleRewardType? prize) => Assert.Equal(prize, RewardPath.At(level));

    [Fact]
    public void AllLevelsTogetherBringWhatWasPlanned()
    {
        var prizes = Enumerable.Range(1, 473).Select(RewardPath.At).OfType<SettleRewardType>().CountBy(static p => p).ToDictionary();
        Assert.Equal((17, 123, 136), (prizes[SettleRewardType.Weapon], prizes[SettleRewardType.Box], prizes[SettleRewardType.Key]));
    }
}
