namespace Workbench;

/// <summary>Tells when somebody has saved a file.</summary>
sealed class Watch(string file)
{
    DateTime seen;

    /// <summary>True once after each save, and the first time.</summary>
    public bool IsNew()
    {
        var written = File.GetLastWriteTimeUtc(file);
        if (written == seen || !File.Exists(file)) return false;        // some editors take it away before they write it
        seen = written;
        return true;
    }
}
