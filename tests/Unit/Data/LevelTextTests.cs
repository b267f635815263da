/*
 * Edits level files through LevelText and compares the text afterwards, letter by letter. Each
 * test writes a temporary file, opens it with Of, makes changes by line number, counted from 1,
 * and looks at the saved file or at the lines in memory. The later tests let somebody else change
 * the file meanwhile and call Follow, which must bring both versions together.
 */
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
        // The remark comes first, so the line under test is number 2. Only numbers that change are
        // written anew, with one decimal: 11.40 keeps its zero, -0.25 + 0.3 becomes 0.1. What
        // stands behind "#" isn't a place and stays.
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
        // Waves count from 0. The new line goes directly below the last target of its wave, before
        // the blank line, with its "at" in the same column; a last line without an end gets one.
        text.Add(wave, "cake", new(5, -.01f, 40.11f));
        text.Save();
        Assert.Equal(after, File.ReadAllText(file));
    }

    const string Post = "[round]\npost   at 1 2 3\n# a remark\n+ vase\n# of the next\n> post at 4 5 6\n+ bottle\nplate at 1 2 3\n";

    [Theory]
    [InlineData(2, "[round]\npost   at 1 2 3\n# a remark\n+ vase\n+ cake at -2 0 0\n# of the next\n> post at 4 5 6\n+ bottle\nplate at 1 2 3\n", "[round]\nplate at 1 2 3\n")]
    [InlineData(6, "[round]\npost   at 1 2 3\n# a remark\n+ vase\n# of the next\n> post at 4 5 6\n+ bottle\n+ cake at -2 0 0\nplate at 1 2 3\n", "[round]\npost   at 1 2 3\n# a remark\n+ vase\n# of the next\nplate at 1 2 3\n")]
    [InlineData(4, null, "[round]\npost   at 1 2 3\n# a remark\n# of the next\n> post at 4 5 6\n+ bottle\nplate at 1 2 3\n")]
    public void WhatStandsOnATargetComesAndGoesWithIt(int line, string? more, string less)
    {
        var text = Of(Post);
        if (more != null)
        {
            text.AddOn(line, "cake", new(-2, 0, 0));
            Assert.Equal(more, string.Concat(text.Lines));
        }
        text.Remove(line);
        Assert.Equal(less, string.Concat(text.Lines));
        // Undo returns false when nothing is left to take back, and by then the text is as it was
        // at the start.
        while (text.Undo()) { }
        Assert.Equal(Post, string.Concat(text.Lines));
    }

    [Theory]
    [InlineData("shots 6\n\n[round]\nplate at 1 2 3\nvase at 1 2 3\nvase at 1 2 3\n", 6)]
    [InlineData("shots 5\n[round]\nvase at 1 2 3\nvase at 1 2 3   size .7\n", 4)]
    [InlineData("shots 5\n[round]\nvase at 1 2 3\n", 0)]
    [InlineData("", 0)]
    public void ALineIsKnownAgainAfterOthersHaveSaved(string now, int line)
    {
        var text = Of("shots 5\n[round]\nvase at 1 2 3\nvase at 1 2 3\n");
        // A key stays with its line while line numbers shift. Of two equal lines the second
        // remains the second, and one that only got a size is still the same.
        int key = text.KeyOf(4);
        File.WriteAllText(file, now);
        text.Follow();
        // Lines count from 1, so 0 means that no line has the key any more.
        Assert.Equal(line, Enumerable.Range(1, text.Lines.Count).FirstOrDefault(l => text.KeyOf(l) == key));
    }

    [Fact]
    public void WhatIsNotSavedYetSurvivesWhatOthersSave()
    {
        var text = Of("shots 5\n[round]\nvase at 1 2 3\nplate at 1 2 3\n");
        text.Move(3, Vector3.UnitX);
        text.Add(0, "cake", Vector3.One);
        File.WriteAllText(file, "shots 6\n\n[round]\nvase at 1 2 3\nplate at 1 2 3\n");
        // Takes in the new lines of the others and makes the unsaved move and the new cake again
        // on top of them.
        Assert.True(text.Follow());
        text.Save();
        Assert.Equal("shots 6\n\n[round]\nvase at 2 2 3\nplate at 1 2 3\ncake  at 1 1 1\n", File.ReadAllText(file));
        text.Remove(5);
        File.WriteAllText(file, File.ReadAllText(file).Replace("cake", "tart"));
        Assert.True(text.Follow());
        Assert.Equal("shots 6\n\n[round]\nvase at 2 2 3\ntart  at 1 1 1\n", string.Concat(text.Lines));
        text.Move(4, Vector3.UnitX);
        File.WriteAllText(file, "shots 6\n");
        // The vase that was moved is gone from the file, so the move can't be made again, and
        // Follow says so.
        Assert.False(text.Follow());
    }
}
