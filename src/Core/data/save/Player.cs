using Engine;
using Google.Protobuf;
using vettle.data;

namespace vettle;

/// <summary>
/// All that the player has reached. Every change is in the save before the call returns, and at the end of the step it goes
/// to the disk. The tables must be there first.
/// </summary>
public sealed partial class Player
{
    internal const string FileName = "player.bin";

    static Player? _instance;

    readonly SafeFile file;
    internal readonly data.PlayerInfo _info;

    public static Player instance => _instance ??= new(Path.Combine(DeviceInfo.PersistRootPath, FileName));

    /// <summary>The save was damaged beyond repair. It lies beside the new one, and the player should hear of it once.</summary>
    public bool IsLost => file.IsLost;

    static TableData Tables => TableData.Now;

    public Player(string persistFile)
    {
        file = new(persistFile);
        var read = file.Read(Parse, ParseTwin);
        _info = FindLost(read) ?? read ?? NewPlayer();
        int known = _info.Weapons.Count;
        foreach (var weapon in Tables.Weapon) if (weapon.isCommon > 0) _info.Weapons.TryAdd(weapon.id, WeaponState.Inactive);
        if (MendTimes() || read == null || _info.Weapons.Count > known) SaveInfo();
    }

    /// <summary>
    /// A few bytes of any kind make a message, and so does the first half of one. But nobody is without a weapon, and whoever has begun
    /// has counters of the day, which come last.
    /// </summary>
    static data.PlayerInfo Parse(byte[] bytes)
    {
        var info = data.PlayerInfo.Parser.ParseFrom(bytes);
        return info.Weapons.Count > 0 && (info.FirstLogin || info.DayUseDic.Count > 0) ? info : throw new InvalidDataException("it is not whole");
    }

    /// <summary>
    /// Earlier versions gave no counters to who began with the backpack. His save is whole if it goes as far as the steps of weapons, which come
    /// shortly before, or if its spare is the same.
    /// </summary>
    data.PlayerInfo ParseTwin(byte[] bytes) =>
        data.PlayerInfo.Parser.ParseFrom(bytes) is { Weapons.Count: > 0 } info && (info.WeaponUpdateInfo.Count > 0 || file.Copies.Count(bytes.SequenceEqual) > 1)
            ? info : throw new InvalidDataException("it is not whole, and has no twin");

    /// <summary>The coins in a save that lies anywhere, and what they are worth. Throws when it is none.</summary>
    internal static (int Coins, int MoneySystem) MoneyIn(byte[] save) => data.PlayerInfo.Parser.ParseFrom(save) is { Weapons.Count: > 0 } info ? (info.Dollars, info.MoneySystem) : throw new InvalidDataException("it has no weapons");

    static data.PlayerInfo NewPlayer() => new()
    {
        WeaponsInUse = { [(int)Global.WeaponType.Riflt] = Arsenal.FirstRifle, [(int)Global.WeaponType.Shotgun] = Arsenal.FirstShotgun },
        Weapons = { [Arsenal.FirstRifle] = WeaponState.Own, [Arsenal.FirstShotgun] = WeaponState.Own },
        FirstLogin = true,
        Hp = 5,
        ShotgunRangeRatio = 1,
    };

    /// <summary>
    /// Earlier versions took such a save for a damaged one, and let him begin anew; who had levels still waits for his first login. It comes
    /// back once, unless he has won more since.
    /// </summary>
    data.PlayerInfo? FindLost(data.PlayerInfo? now)
    {
        if (now is not { FirstLogin: true }) return null;
        data.PlayerInfo? found = null;
        foreach (string path in Directory.GetFiles(Path.GetDirectoryName(Path.GetFullPath(file.Path))!, Path.GetFileName(file.Path) + ".damaged?"))
            try
            {
                var lost = data.PlayerInfo.Parser.ParseFrom(File.ReadAllBytes(path));
                if (lost.Weapons.Count == 0 || lost.FirstLogin || lost.DayUseDic.Count > 0) continue;           // it was damaged indeed
                if (Worth(lost) > Worth(found ?? now))
                {
                    if (File.Exists(file.Path)) Storage.PutAside(file.Path, "older");
                    found = lost;
                    found.FirstLogin = true;                // so that the next start takes it for whole, even if this one ends now
                    file.Write(found.ToByteArray());
                }
                Storage.PutAside(path, "older");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidProtocolBufferException) { }      // it stays as it is
        return found;
    }

    /// <summary>The coins of a save, and what its weapons and their steps cost.</summary>
    static long Worth(data.PlayerInfo? info) => info == null ? 0 : info.Dollars + Tables.Weapon.Sum(weapon => (long)weapon.price *
        ((info.Weapons.GetValueOrDefault(weapon.id) == WeaponState.Own ? 1 : 0) + (info.WeaponUpdateInfo.GetValueOrDefault(weapon.id)?.AttributeLevel.Sum(static a => a.AttributeLevel) ?? 0)));

    /// <summary>Puts everything into the file. Whoever changes something calls it last.</summary>
    public void SaveInfo() => file.Write(_info.ToByteArray());
}

/// <summary>Brings saves of older versions up to date.</summary>
public static class VersionUpgradeAdapter
{
    const int Substitute = 31;

    static readonly int[] removed = [3, 5, 9, 19];

    /// <summary>Whoever had a weapon that is gone gets another one for it.</summary>
    public static void CheckWeapons()
    {
        foreach (int weapon in removed) Player.instance.Replace(weapon, Substitute);
    }
}
