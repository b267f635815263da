using Engine;
using vettle;

namespace QV.Data;

/// <summary>What an update has brought.</summary>
[Flags]
public enum UpdateLocal { none, update_cfg, update_assetbundle }

public static class UpdateLocalExtend
{
    public static bool contain(this UpdateLocal flag, UpdateLocal test) => (flag & test) == test;
}

/// <summary>Files that some players have in place of the ordinary ones: a folder "v1" or "v2" beside them.</summary>
public sealed class ABVersion(string uuid = "", int numOfVerKinds = 0)
{
    static string Root => Path.Combine(DeviceInfo.PersistRootPath, "ReadWritePath");

    /// <summary>0 for the ordinary ones.</summary>
    public int kindOfVersion { get; private set; } = ContrastTest.overwriteCfg ? 1 : ContrastTest.IsV2 ? 2 : 0;

    /// <summary>Draws the kind from the player's name, so that it is always the same.</summary>
    public void calculate() => kindOfVersion = numOfVerKinds < 2 ? 0 : uuid.Sum(static c => c & 0x7F) % numOfVerKinds;

    public static string? abVerPath(string abDirPath, int ver) => existABVersionDir(abDirPath, ver) ? abDirPath + ver : null;
    public static bool existABVersionDir(string abDirPath, int ver) => ver > 0 && Directory.Exists(abDirPath + ver);

    public static bool needOverwrite(int ver) => existABVersionDir(Path.Combine(Root, "v"), ver);
    public static string abVerCfgPath(int ver) => abVerPath(Path.Combine(Root, "v"), ver) ?? DataManager.DefaultPath;

    /// <summary>The same for bundles, each in a folder of its own.</summary>
    public void overWriteAB()
    {
        foreach (string folder in Directory.EnumerateDirectories(DeviceInfo.PersistRootPath))
            if (abVerPath(Path.Combine(folder, "v"), kindOfVersion) is { } mine)
                foreach (string bundle in Directory.EnumerateFiles(mine, "*.ab")) Storage.Write(Path.Combine(folder, Path.GetFileName(bundle)), File.ReadAllBytes(bundle));
    }
}
