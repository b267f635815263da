using System.Numerics;
using Workbench;
using Xunit;

namespace Unit;

/// <summary>Who moves a target with the mouse changes numbers, and nothing else of what somebody wrote.</summary>
public sealed class LevelTextTests : IDisposable
{
    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    LevelText Of(string text)
    {
        File.WriteAllText(file, text);
        return new(file);
    }

    [Theory]
    [InlineData("vase   at  7.2 11.40 46   size .7 # at 1 2 3", 1, 0, 0, "vase   at  8.2 11.40 46   size .7 # at 1 2 3")]
    [InlineData("+ 1 ring  after 2  at .5 0 -0.25\r", -.5f, .04f, .3f, "+ 1 ring  after 2  at 0 0 0.1\r")]
    [InlineData("plate at 0 0 30", -.06f, 12.34f, 100, "plate at -0.1 12.3 130")]
    [InlineData("+ 1 ring # hangs at 1 2 3", 1, 1, 1, "+ 1 ring # hangs at 1 2 3")]
    public void AMoveChangesNumbers(string line, float x, float y, float z, string moved)
    {
        var text = Of($"# a remark\n{line}\n");
        text.Move(2, new(x, y, z));
        text.Save();
        Assert.Equal($"# a remark\n{moved}\n", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("[round]\nvase      at 1 2 3\n\n[round]\nplate at 1 2 3", 0, "[round]\nvase      at 1 2 3\ncake      at 5 0 40.1\n\n[round]\nplate at 1 2 3")]
    [InlineData("[round]\nvase      at 1 2 3\n\n[round]\nplate at 1 2 3", 1, "[round]\nvase      at 1 2 3\n\n[round]\nplate at 1 2 3\ncake  at 5 0 40.1\n")]
    public void ANewTargetStandsBelowTheOthersOfItsWave(string before, int wave, string after)
    {
        var text = Of(before);
        text.Add(wave, "cake", new(5, -.01f, 40.11f));
        text.Save();
        Assert.Equal(after, File.ReadAllText(file));
    }

    [Fact]
    public void WhatIsNotSavedYetSurvivesWhatOthersSave()
    {
        var text = Of("shots 5\n[round]\nvase at 1 2 3\nplate at 1 2 3\n");
        text.Move(3, Vector3.UnitX);
        text.Add(0, "cake", Vector3.One);
        File.WriteAllText(file, "shots 6\n\n[round]\nvase at 1 2 3\nplate at 1 2 3\n");
        Assert.True(text.Follow());
        text.Save();
        Assert.Equal("shots 6\n\n[round]\nvase at 2 2 3\nplate at 1 2 3\ncake  at 1 1 1\n", File.ReadAllText(file));
        text.Move(4, Vector3.UnitX);
        File.WriteAllText(file, "shots 6\n");
        Assert.False(text.Follow());
    }
}
