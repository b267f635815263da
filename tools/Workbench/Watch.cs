namespace Workbench;

/// <summary>Tells when somebody has saved a file.</summary>
sealed class Watch(string file)
{
    DateTime seen;

    /// <summary>True once after each save, and the first time.</summary>
    public bool IsNew()
    {
        var now = new FileInfo(file);
        if (now.LastWriteTimeUtc == seen || now is not { Exists: true, Length: > 0 }) return false;     // editors take it away or empty it before they write
        seen = now.LastWriteTimeUtc;
        return true;
    }
}
