/*
 * Saves three rows over a table file and compares the whole text, so that comments, spacing, empty
 * lines and line ends count too.
 */
using vettle;
using Workbench;
using Xunit;

namespace Unit;

/// <summary>Tables that a tool writes stay as their people wrote them.</summary>
public sealed class TableTextTests : IDisposable
{
    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    /// <summary>
    /// "07" already means 7 and stays. Row 1 lacks its 4 and is rewritten, row 3 is added at the
    /// end. A line with a cell too many is kept, and row 1 added anew.
    /// </summary>
    [Theory]
    [InlineData("# discs\r\nID, mapContent,backgroundHeight\r\n2,5  6,07\r\n\r\n1,,9\r\n", "# discs\r\nID, mapContent,backgroundHeight\r\n2,5  6,07\r\n\r\n1,4,9\r\n3,,0\r\n")]
    [InlineData("ID,mapContent,backgroundHeight\n2,5 x,8\n1,4,9,9", "ID,mapContent,backgroundHeight\n2,5 x,7\n1,4,9,9\n1,4,9\n3,,0\n")]       // what makes no sense is nobody's
    public void OnlyWhatSaysSomethingElseChanges(string before, string after)
    {
        File.WriteAllText(file, before);
        new TableText(file).Save(new DungonMapDefine[] { new() { ID = 1, mapContent = [4], backgroundHeight = 9 }, new() { ID = 2, mapContent = [5, 6], backgroundHeight = 7 }, new() { ID = 3 } });
        Assert.Equal(after, File.ReadAllText(file));
    }
}
