using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class StartupTests : IDisposable
{
    readonly TableData? tables = DataManager.Instance.csvData;
    readonly Language language = App.Language;

    public void Dispose() => (DataManager.Instance.csvData, App.Language) = (tables, language);

    [Theory]
    [InlineData(0, "0")]
    [InlineData(999_999, "999999")]
    [InlineData(1_000_000, "1000K")]
    [InlineData(1_234_567, "1234.567K")]
    [InlineData(int.MaxValue, "2147484K")]
    public void LargeAmountsStayShort(int amount, string text) => Assert.Equal(text, Global.CurrencyScaleConversion(amount));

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
        tables.Index();
        (DataManager.Instance.csvData, App.Language) = (tables, language);
        Assert.Equal(text, Global.GetLanguage(id));
    }
}
