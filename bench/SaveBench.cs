/*
 * Times a single change of a player's money when the save is already large. Open fills a player
 * with levels and weapons in a temporary folder, Change is what is measured, and Close removes the
 * folder.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using vettle;

namespace Bench;

/// <summary>One change of the save of somebody who has played everything.</summary>
[MemoryDiagnoser]
public class SaveBench
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    Player player = null!;
    int count;

    [GlobalSetup]
    public void Open()
    {
        var tables = new TableData();
        for (int id = 1; id <= 25; id++) tables.Weapon.Add(new() { id = id, isCommon = 1 });
        // Set before the player is made and given weapons, so that the table is there for both.
        DataManager.Instance.csvData = tables;
        player = new(folder + "/player.bin");
        for (int level = 1; level <= 473; level++)
        {
            // Every third level gets a key, 157 of the 473.
            if (level % 3 == 0) player.SetLevelKey(level, level * 10000);
            player.SetLevelRewardGainCount(level, 1);
        }
        for (int id = 1; id <= 25; id++)
        {
            player.SetWeaponInfo(id, 1);
            player.SetFragmentCounts(id, 45);
            player.OnBulletsRestore(id, 1800000000);
        }
        World.Step();
    }

    /// <summary>
    /// Counts up, so each call sets an amount that differs from the last.
    /// </summary>
    [Benchmark]
    public void Change() => player.SetDollars(++count, "");

    [GlobalCleanup]
    public void Close() => Directory.Delete(folder, true);
}
