using Engine;
using QV.Data;

namespace vettle;

/// <summary>
/// How far a game has come, by its files alone. They fit together when the save is whole, the salt opens the record of medals, and no
/// setting is spoilt.
/// </summary>
public sealed record SavedGame(int Level, int Coins, int MoneySystem)
{
    const string SettingsName = "settings";
    const int Few = 8;                          // bytes side by side that a disk may spoil in a file that still makes sense

    /// <summary>None when something is damaged or missing.</summary>
    public static SavedGame? In(FileSet files)
    {
        if (files(Player.FileName) is not { } save || files(LocalRecord.SaltName) == null) return null;
        try
        {
            var settings = files(SettingsName) is { } lines ? Settings.Read(lines) : new Dictionary<string, object>();
            var (coins, system) = Player.MoneyIn(save);
            return new(LocalRecord.In(files, settings).level, coins, system);
        }
        catch { return null; }                  // each format complains in its own way
    }

    /// <summary>
    /// A disk spoils one file at a time: a few bytes of it, or so much that it fits nothing. So files that fit together, of which two have
    /// changed, come from another computer. When it is one alone, the player knows why; but nobody is asked about a game in which he hasn't
    /// won anything. Such a game has no record of medals yet: when it lies over another one, that of the other is still there, without its salt.
    /// </summary>
    public static Origin Judge(FileSet files, FileSet record, bool hasEnded)
    {
        if (In(record) is not { } before) return Origin.Own;
        var now = In(files);
        bool isStarted = now == null ? In(name => name == LocalRecord.FileName ? null : files(name)) != null : now.Level == 0 && before.Level > 0;
        if (isStarted && Differs(LocalRecord.SaltName)) return Origin.Started;
        if (now == null) return Origin.Own;
        if (!hasEnded)                          // every game has a salt of its own, and never another one; and none goes back behind its spare
        {
            bool isOlder = now.MoneySystem < before.MoneySystem || now.Level < before.Level && files(LocalRecord.FileName) != null;
            return isOlder || Differs(LocalRecord.SaltName) ? Origin.Brought : Origin.Own;
        }
        string[] names = [Player.FileName, LocalRecord.FileName, SettingsName];
        if (names.Count(name => !files(name).AsSpan().SequenceEqual(record(name))) > 1) return Origin.Brought;
        if (!Differs(Player.FileName) && !Differs(LocalRecord.FileName)) return Origin.Own;
        return before.Level == 0 ? Origin.Brought : Origin.Doubtful;

        bool Differs(string name) => !IsSpoilt(files(name), record(name));
    }

    /// <summary>A file is what it was, but for a few bytes or its end.</summary>
    static bool IsSpoilt(ReadOnlySpan<byte> file, ReadOnlySpan<byte> before)
    {
        int same = file.CommonPrefixLength(before);
        return same == file.Length || file.Length == before.Length && file[Math.Min(same + Few, file.Length)..].SequenceEqual(before[Math.Min(same + Few, file.Length)..]);
    }
}
