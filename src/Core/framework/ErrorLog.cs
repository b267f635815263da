using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Engine;

namespace vettle;

/// <summary>Keeps what went wrong in a file beside the save, for whoever helps the player. It is sent to nobody, and names neither him nor his folders.</summary>
public static partial class ErrorLog
{
    const string FileName = "outLog.txt";
    const int MostBytes = 1 << 20;              // then the older half goes

    static string? begun;                       // the file whose first line tells of this run

    static string Head => $"Plinkfield {App.Version}, {RuntimeInformation.OSDescription} {RuntimeInformation.OSArchitecture}, {App.Card}";

    public static void Begin()
    {
        Log.Failed -= Write;
        Log.Failed += Write;
    }

    static void Write(string text)
    {
        if (DeviceInfo.PersistRootPath == "") return;
        var file = new FileInfo(DeviceInfo.PersisitFullPath(FileName));
        try
        {
            if (file.LinkTarget != null) file.Delete();
            if (begun != file.FullName) File.AppendAllText(file.FullName, Head + "\n");
            begun = file.FullName;
            File.AppendAllText(file.FullName, $"{Time.UtcNow:s} {Clean(text)}\n");
            file.Refresh();
            if (file.Length <= MostBytes) return;
            string all = File.ReadAllText(file.FullName);
            File.WriteAllText(file.FullName, Head + all[all.IndexOf('\n', all.Length / 2)..]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Once($"Errors are not noted: {e.Message}"); }
    }

    /// <summary>Leaves names of files, without the folders that they lie in, and takes out who the player is.</summary>
    public static string Clean(string text)
    {
        text = Folders().Replace(text, "");
        foreach (string name in (ReadOnlySpan<string>)[Environment.UserName, Environment.MachineName]) if (name.Length > 2) text = text.Replace(name, "...");
        return text;
    }

    [GeneratedRegex(@"(?<![\w.\\/])([A-Za-z]:)?[\\/]([^\\/:*?""<>|'\r\n]+[\\/])+")]
    private static partial Regex Folders();
}
