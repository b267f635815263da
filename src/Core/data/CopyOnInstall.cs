using Engine;
using QV.Util;
using vettle;

namespace QV.Data;

/// <summary>
/// Unpacks the configuration that came with the game into the player's folder: after the installation, after an update, and
/// when somebody has built another one meanwhile.
/// </summary>
public static class CopyOnInstall
{
    const string ArchiveName = "ReadWritePath.zip", VersionKey = "APP_VERSION";

    static string Shipped => Path.Combine(DeviceInfo.StreamingPath, ArchiveName);
    static string Installed => Path.Combine(DeviceInfo.PersistRootPath, ArchiveName);

    /// <summary>
    /// A routine that does it, if it has to be done, and calls back. After an error it says so first, and the next start tries
    /// again; what was installed earlier may still do.
    /// </summary>
    public static IEnumerator<Wait> ApplicationOn(Action CopyFinished, Action CopyError)
    {
        if (Settings.GetText(VersionKey) != App.Version || !IsUnpacked())
        {
            var unpacking = new Unpacking();
            yield return Wait.For(unpacking);
            if (unpacking.IsWhole) Settings.Set(VersionKey, App.Version);
            else CopyError();
        }
        CopyFinished();
    }

    /// <summary>Does it whether it has to be done or not; false when something could not be written.</summary>
    public static bool Unpack()
    {
        try
        {
            if (!UnZipClass.UnZip(Shipped, DeviceInfo.PersistRootPath)) return false;
            UseVariant();
            Storage.Write(Installed, File.ReadAllBytes(Shipped));       // the last step: without it all is done again
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Error($"The configuration can't be unpacked: {e.Message}");
            return false;
        }
    }

    static bool IsUnpacked()
    {
        try { return File.ReadAllBytes(Shipped).AsSpan().SequenceEqual(File.ReadAllBytes(Installed)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
    }

    /// <summary>Some groups of players play with files of their own in place of the ordinary ones.</summary>
    static void UseVariant()
    {
        int variant = ContrastTest.overwriteCfg ? 1 : ContrastTest.IsV2 ? 2 : 0;
        string folder = Path.Combine(DeviceInfo.PersistRootPath, "ReadWritePath", $"v{variant}");
        if (variant == 0 || !Directory.Exists(folder)) return;
        foreach (string file in Directory.EnumerateFiles(folder))
            Storage.Write(Path.Combine(DataManager.DefaultPath, Path.GetFileName(file)), File.ReadAllBytes(file));
    }

    sealed class Unpacking : Loading
    {
        readonly Task<object?> task = Beside(() => Unpack() ? new object() : null);

        public override bool IsDone => HasEnded(task);
        public bool IsWhole => task.Result != null;
    }
}
