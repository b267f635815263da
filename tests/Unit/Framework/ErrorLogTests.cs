/*
 * Checks that the error log cuts file paths down to their last name and keeps its file small. The
 * constructor opens a temporary folder of its own as storage for each test, and Dispose closes the
 * storage before deleting that folder.
 */
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class ErrorLogTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public ErrorLogTests() => Storage.Open(folder);

    public void Dispose()
    {
        Storage.Close();
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("Access to the path '/home/anna maria/.local/share/Plinkfield/save' is denied.", "Access to the path 'save' is denied.")]
    [InlineData(@"at vettle.Player.Load() in C:\Users\Anna\src\Player.cs:line 12", "at vettle.Player.Load() in Player.cs:line 12")]
    [InlineData("UnPack/FailPanel lacks 3/4 of its parts", "UnPack/FailPanel lacks 3/4 of its parts")]
    public void NobodyLearnsWhereThePlayerLives(string said, string kept) => Assert.Equal(kept, ErrorLog.Clean(said));

    [Fact]
    public void ErrorsStayAndTheOlderHalfOfManyGoes()
    {
        ErrorLog.Begin();
        Log.Warning("A warning");
        for (int i = 0; i < 3; i++) Log.Error($"Error {i} " + new string('x', 600_000));
        string[] lines = File.ReadAllLines(Path.Combine(folder, "outLog.txt"));
        Assert.StartsWith($"Plinkfield {App.Version}, ", lines[0]);
        // Of three errors with 600,000 characters each, only the newest is left below the header.
        // Substring(20, 7) skips the 20 characters that stand before each message.
        Assert.Equal(["Error 2"], lines[1..].Select(static line => line.Substring(20, 7)));
    }
}
