/*
 * Checks how amounts, numbers and texts read in the player's language, and which configuration
 * files get unpacked when a group is switched on. The language tests replace the shared tables and
 * language. xunit makes a new instance for each case, so the two fields catch the earlier state
 * and Dispose puts it back. The unpacking test changes the storage and the streaming path as well,
 * and restores those in its own finally block.
 */
using System.IO.Compression;
using Engine;
using QV.Data;
using vettle;
using Xunit;

namespace Unit;

public sealed class StartupTests : IDisposable
{
    /// <summary>
    /// Only the reference is kept, so a test has to put another TableData in place instead of
    /// altering this one.
    /// </summary>
    readonly TableData? tables = DataManager.Instance.csvData;
    readonly Language language = App.Language;

    public void Dispose() => (DataManager.Instance.csvData, App.Language) = (tables, language);

    /// <summary>
    /// Thousands begin at 1,000,000, not before, and these results keep seven digits at most:
    /// 2,147,483.647 becomes 2147484K.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999_999, "999999")]
    [InlineData(1_000_000, "1000K")]
    [InlineData(1_234_567, "1234.567K")]
    [InlineData(int.MaxValue, "2147484K")]
    public void LargeAmountsStayShort(int amount, string text) => Assert.Equal(text, Global.CurrencyScaleConversion(amount));

    /// <summary>
    /// 1000 is still written out and 1001 is the first to be shortened. The third decimal does not
    /// lift the second: 12.345 gives 12.34K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1000")]
    [InlineData(1001, "1.00K")]
    [InlineData(1005, "1.00K")]
    [InlineData(12_345, "12.34K")]
    public void APurseWithLittleRoomCountsInThousands(int amount, string text) => Assert.Equal(text, Global.GoldNumShow(amount));

    [Theory]
    [InlineData(Language.English, "42000, 1240, 1.5")]
    [InlineData(Language.German, "42.000, 1.240, 1,5")]
    [InlineData(Language.Swedish, "42\u00A0000, 1\u00A0240, 1,5")]
    public void NumbersReadAsTheLanguageWritesThem(Language language, string text)
    {
        App.Language = language;
        Assert.Equal(text, $"{Words.Number(42000)}, {Words.Of("{0}", 1240)}, {Words.Number(1.5f)}");
    }

    [Theory]
    [InlineData(Language.German, 1, "Hallo")]
    [InlineData(Language.Swedish, 1, "Hello")]      // has no text of its own
    [InlineData(Language.Arabic, 1, "Hello")]       // is never chosen
    [InlineData(Language.German, 2, "")]
    [InlineData(Language.German, 0, "")]
    public void TextsComeInThePlayersLanguageOrInEnglish(Language language, int id, string text)
    {
        var tables = new TableData();
        tables.Language.Add(new() { id = 1, en = "Hello", de = "Hallo", ar = "أهلا" });
        // Comes after the row is added and before any lookup by id.
        tables.Index();
        (DataManager.Instance.csvData, App.Language) = (tables, language);
        Assert.Equal(text, Global.GetLanguage(id));
    }

    [Fact]
    public void SomeGroupsPlayWithFilesOfTheirOwn()
    {
        string folder = Directory.CreateTempSubdirectory().FullName, shipped = DeviceInfo.StreamingPath;
        Storage.Open(Path.Combine(folder, "player"));
        DeviceInfo.StreamingPath = folder;
        // The archive must be closed before it is unpacked, since its directory is written on
        // disposal. Each entry holds its own name, so an unpacked file tells where it came from.
        using (var archive = ZipFile.Open(Path.Combine(folder, "ReadWritePath.zip"), ZipArchiveMode.Create))
            foreach (string name in new[] { "Config/a", "Config/b", "v1/a", "v1/in/b", "v2/b" })
                using (var writer = new StreamWriter(archive.CreateEntry("ReadWritePath/" + name).Open())) writer.Write(name);
        try
        {
            ContrastTest.Apply(108);
            // With 0 no group is on. A group replaces only the files it has: v1 brings its own a
            // and leaves b from Config, and v1/in/b does not stand in for b.
            foreach (var (meta, files) in new[] { (0, "Config/a Config/b"), (ContrastTest.OVERWRITE_CFG, "v1/a Config/b"), (ContrastTest.OVERWRITE_V2, "Config/a v2/b") })
            {
                ContrastTest.Turn(meta, true);
                Assert.True(CopyOnInstall.Unpack());
                ContrastTest.Turn(meta, false);
                // Sorted, because GetFiles promises no order. The last round expects Config/a
                // again, so what v1 wrote before must have been replaced.
                Assert.Equal(files, string.Join(' ', Directory.GetFiles(DataManager.DefaultPath).Order().Select(File.ReadAllText)));
            }
        }
        finally
        {
            DeviceInfo.StreamingPath = shipped;
            // The storage was opened inside the folder, so it is closed before the folder goes.
            Storage.Close();
            Directory.Delete(folder, true);
        }
    }
}
