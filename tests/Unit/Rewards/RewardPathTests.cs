/*
 * Checks which prize the reward path puts on a level, using the real tables. The prizes also
 * depend on switches in ContrastTest that outlive a test, so the constructor applies a set of
 * them, Choose picks one weapon list, and Dispose restores the tables and selects the list of 480.
 */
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

    public RewardPathTests()
    {
        DataManager.Instance.csvData = tables;
        ContrastTest.Apply(108);
    }

    public void Dispose()
    {
        DataManager.Instance.csvData = before;
        Choose(ContrastTest.WEAPON_AWARD_10_480);
    }

    static void Choose(int list)
    {
        // Turns on the list that matches and turns off the other two. With 0 none matches, so all
        // three are off.
        foreach (int other in (ReadOnlySpan<int>)[ContrastTest.WEAPON_AWARD_10_50, ContrastTest.WEAPON_AWARD_10_100, ContrastTest.WEAPON_AWARD_10_480])
            ContrastTest.Turn(other, other == list);
    }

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
        // OfType drops the levels without a prize, whose value is null, before the rest are
        // counted by kind.
        var prizes = Enumerable.Range(1, 473).Select(RewardPath.At).OfType<SettleRewardType>().CountBy(static p => p).ToDictionary();
        Assert.Equal((17, 123, 136), (prizes[SettleRewardType.Weapon], prizes[SettleRewardType.Box], prizes[SettleRewardType.Key]));
    }

    /// <summary>The ends of the tens: a weapon's number, "box", or nothing. Weapons that are gone make room for boxes.</summary>
    [Theory]
    [InlineData(ContrastTest.WEAPON_AWARD_10_100, "11 box box 7 16 2 box 22 25 box box")]
    [InlineData(ContrastTest.WEAPON_AWARD_10_50, "11 box box 7 16 box box box box box box")]
    [InlineData(0, "11 box 16 2 box 22 box box box box box")]
    [InlineData(ContrastTest.WEAPON_AWARD_10_480, "11 7 box box box 2 16 box box 25 box")]
    public void EveryGroupHasItsWeapons(int list, string ends)
    {
        // Must come before the path is read, since the list decides which weapons lie on it.
        Choose(list);
        // Reads levels 10 to 110, one word for each: in the first row the fourth word, 7, is the
        // weapon at level 40.
        Assert.Equal(ends, string.Join(' ', Enumerable.Range(1, 11).Select(static ten => RewardPath.At(ten * 10) switch
        {
            SettleRewardType.Weapon => $"{RewardPath.WeaponOf(ten * 10)}",
            SettleRewardType.Box => "box",
            _ => "-",
        })));
        // Boxes between the tens stay where they are, whichever list is chosen.
        Assert.All([13, 18, 63, 68, 113, 483], static level => Assert.Equal(SettleRewardType.Box, RewardPath.At(level)));
    }
}
