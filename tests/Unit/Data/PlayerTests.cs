/*
 * Checks the player's save: that it survives damage, full disks and killed processes, and that
 * weapons, upgrades, daily counts and ranking keep their rules. The constructor fills small tables
 * and then makes a Player on a file in a temporary folder. Tests change the player, read the file
 * directly with Saved, or call Again to load it as the next start would. The module initializer
 * turns a second process of this same program into a writer that can be killed.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Engine;
using Google.Protobuf;
using Tool;
using vettle;
using vettle.data;
using Xunit;
using SavedPlayer = vettle.data.PlayerInfo;

namespace Unit;

public sealed class PlayerTests : FreshWorld
{
    const string WriterFolder = "PLAYER_FOLDER";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    string SavePath => folder + "/player.bin";
    Player player;

    /// <summary>
    /// The tables come first, since a new player looks up its weapons in them.
    /// </summary>
    public PlayerTests()
    {
        UseTables();
        player = new(SavePath);
    }

    public override void Dispose()
    {
        // Driven by hand for two steps, so that no writing is under way when the folder is
        // deleted.
        World.IsDriven = true;
        World.Step();
        World.Step();           // waits for the last flush
        World.IsDriven = false;
        base.Dispose();
        // The tables are shared by the whole process and must not reach the next test.
        DataManager.Instance.csvData = null;
        Directory.Delete(folder, true);
    }

    static void UseTables()
    {
        var tables = new TableData();
        // The ids and numbers here are what the tests calculate with. Only weapon 1 has
        // properties, 101 with 6 levels and 102 with 3; weapon 91 has no isCommon and so is
        // missing from a new save.
        tables.Weapon.AddRange([
            new() { id = 1, orderNum = 1, isCommon = 1, bulletLimit = 30, properties = [101, 102] },
            new() { id = 8, orderNum = 3, isCommon = 1 },
            new() { id = 14, orderNum = 5, isCommon = 2 },
            new() { id = 31, orderNum = 4, isCommon = 1 },
            new() { id = 23, weaponType = 2, orderNum = 6, isCommon = 1 },
            new() { id = 91, weaponType = 1 },
            new() { id = 35, weaponType = 3, orderNum = 7, isCommon = 3 },
        ]);
        tables.WeaponProperty.AddRange([
            new() { ID = 101, propertyType = 6, baseValue = 10, increaseParam = 5, maxLevel = 6, propertyName = "43106" },
            new() { ID = 102, propertyType = 3, baseValue = 100, increaseParam = 10, ratioType = 1, maxLevel = 3 },
            new() { ID = 103, baseValue = 100, ratioType = 2 },
        ]);
        tables.GameMate.AddRange([new() { ID = 0 }, new() { ID = 1, equipments = [801, 802] }]);
        tables.MateEquipment.AddRange([new() { ID = 801, maxFragmentCount = 3 }, new() { ID = 802, maxFragmentCount = 2 }]);
        // Has to come after the lists are filled.
        tables.Index();
        DataManager.Instance.csvData = tables;
    }

    /// <summary>
    /// Reads the disk and not the player in memory, so it shows what a crash would leave behind.
    /// </summary>
    SavedPlayer Saved() => SavedPlayer.Parser.ParseFrom(File.ReadAllBytes(SavePath));
    /// <summary>
    /// Stands for the next start: the field now holds a player that knows only what the file says.
    /// </summary>
    Player Again() => player = new(SavePath);

    // ---------------------------------------------------------------- the file

    [Fact]
    public void ANewPlayerHasTwoWeapons()
    {
        var save = Saved();
        Assert.Equal(new Dictionary<int, int> { [0] = 1, [2] = 23 }, save.WeaponsInUse.ToDictionary());
        // Each weapon of the tables with an isCommon is listed, though only the two in use are
        // owned.
        Assert.Equal(new() { [1] = WeaponState.Own, [23] = WeaponState.Own, [8] = 0, [14] = 0, [31] = 0, [35] = 0 }, save.Weapons.ToDictionary());
        Assert.Equal((true, 5, 1f, 0), (save.FirstLogin, save.Hp, save.ShotgunRangeRatio, save.Dollars));
    }

    [Fact]
    public void WhatOthersWroteIsKept()
    {
        var save = Saved();
        save.WeaponUpdateInfo[1] = new() { WeaponID = 1, NextWeaponID = -1 };
        byte[] unknown = [0xE2, 0x06, 3, 1, 2, 3];              // field 108, which no version knows yet
        byte[] unpacked = [0x80, 0x03, 4, 0x80, 0x03, 9];       // passed cells, one by one
        // Fields of a protobuf message may follow in any order, so bytes added at the end are
        // still part of it.
        File.WriteAllBytes(SavePath, [.. save.ToByteArray(), .. unknown, .. unpacked]);
        Again().SetDollars(7, "test");
        byte[] after = File.ReadAllBytes(SavePath);
        // The unknown field has gone through loading and saving unchanged and still stands at the
        // end.
        Assert.Equal(unknown, after[^unknown.Length..]);
        Assert.Equal([4, 9], Saved().DungonPassedCells);
        Assert.Equal(-1, Again().GetWeaponSaveInfo(1).NextWeaponID);
        Assert.Equal(7, player.dollars);
        Assert.Equal(after, File.ReadAllBytes(SavePath));       // with nothing to add, a start writes nothing
    }

    [Theory]
    [InlineData("", null, 0, false)]            // an empty save; the spare helps
    [InlineData("not a save", null, 0, false)]
    [InlineData(null, null, 0, false)]
    [InlineData("not a save", "neither", 2, true)]
    [InlineData(null, null, 0, true, false)]    // a first start
    public void DamageIsSurvived(string? save, string? spare, int asideMore, bool isNew, bool hadSpare = true)
    {
        player.SetDollars(50, "test");
        // Both files have 50 dollars at this point; what follows spoils or removes them.
        if (hadSpare) File.Copy(SavePath, SavePath + ".spare");
        File.Delete(SavePath);
        if (save != null) File.WriteAllText(SavePath, save);
        if (spare != null) File.WriteAllText(SavePath + ".spare", spare);
        Again();
        // The spare restores the 50. A player counts as lost only if there were files and none
        // could be read; with no file at all it is a first start.
        Assert.Equal((isNew ? 0 : 50, isNew && hadSpare), (player.dollars, player.IsLost));
        // Nothing is put aside if the save was merely missing, one file if only the save was bad,
        // and two if the spare was bad as well.
        Assert.Equal(asideMore == 0 && save == null ? 0 : Math.Max(1, asideMore), Directory.GetFiles(folder, "*.damaged1").Length);
        if (save != null) Assert.Equal(save, File.ReadAllText(SavePath + ".damaged1"));
    }

    [Fact]
    public void ASaveThatWasCutIsNotTakenForWhole()
    {
        player.OnFirstLogin();
        // Puts the daily counters into the save, without which it would not pass for whole; the
        // next test shows that side.
        player.ResetAdDayCount();
        byte[] save = File.ReadAllBytes(SavePath);
        // Tries each length from three quarters down to one byte. A shortened message can still be
        // readable protobuf, so parsing alone doesn't prove that it is whole.
        for (int length = save.Length * 3 / 4; length > 0; length--)
        {
            File.WriteAllBytes(SavePath, save[..length]);
            Assert.True(Again().IsLost, $"{length} of {save.Length} bytes");
            // Each start puts its damaged file aside under the next free number: of 100 bytes, the
            // one with 75 is damaged1, the one with 74 damaged2. None is overwritten.
            Assert.Equal(length, new FileInfo($"{SavePath}.damaged{save.Length * 3 / 4 - length + 1}").Length);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASaveWithoutCountersIsWholeIfItsSpareIsTheSame(bool hasTwin)
    {
        player.OnFirstLogin();
        player.SetDollars(50, "test");
        if (hasTwin) File.Copy(SavePath, SavePath + ".spare");
        // The values are evaluated from left to right, so Again has replaced the player before
        // IsLost is read. Many of the tests rely on this.
        Assert.Equal((hasTwin ? 50 : 0, !hasTwin), (Again().dollars, player.IsLost));
    }

    /// <summary>The save that began with the backpack had no counters, and so it was put aside for a damaged one.</summary>
    [Theory]
    [InlineData(50, 7, 50)]
    [InlineData(50, 70, 70)]
    public void WhatWasPutAsideByMistakeComesBackOnce(int lost, int now, int found)
    {
        player.OnFirstLogin();
        player.SetDollars(lost, "test");
        // Asking for a weapon's record creates it, so this save has a backpack but no daily
        // counters.
        player.GetWeaponSaveInfo(1);
        // Out of the way for a moment, so that the next start finds nothing and begins anew. Then
        // it gets the name of a damaged save.
        File.Move(SavePath, SavePath + ".lost");
        Again().SetDollars(now, "test");
        File.Move(SavePath + ".lost", SavePath + ".damaged1");
        // The save with more dollars wins, whichever of the two it is.
        Assert.Equal((found, false), (Again().dollars, player.IsLost));
        player.SetDollars(1, "test");
        // The old save isn't looked at a second time, or its greater wealth would return whenever
        // somebody has spent his money.
        Assert.Equal(1, Again().dollars);
        // The loser of the two is kept in a file too: 50 + 7 - 50 is 7, and 50 + 70 - 70 is 50.
        Assert.Contains(Directory.GetFiles(folder, "player.bin.*"), f => SavedPlayer.Parser.ParseFrom(File.ReadAllBytes(f)).Dollars == lost + now - found);
    }

    [Fact]
    public void AFullDiskTearsNothingApart()
    {
        // Saving goes through a file of this name. A folder in its place makes the writing fail
        // while the old save stays whole.
        Directory.CreateDirectory(SavePath + ".new");           // nothing can be written
        player.SetDollars(5, "test");
        player.SetWeaponOwn(8);
        // The failure reaches no caller: memory has the new values, the disk still the old ones.
        Assert.Equal((0, 5, true), (Saved().Dollars, player.dollars, player.IsWeaponOwn(8)));
        Directory.Delete(SavePath + ".new");
        player.SetHp(4);
        // The next change saves everything, also what couldn't be written before.
        Assert.Equal(5, Saved().Dollars);
    }

    /// <summary>With a folder in its environment this program only saves, until somebody kills it.</summary>
    [ModuleInitializer]
    internal static void Write()
    {
        // Runs when the assembly is loaded, also in an ordinary test run, where the variable is
        // missing and it returns at once.
        if (Environment.GetEnvironmentVariable(WriterFolder) is not { } folder) return;
        UseTables();
        var player = new Player(folder + "/player.bin");
        // Goes on from the number that the last killed process left, so the count grows over all
        // rounds in a folder.
        for (int i = player.dollars + 1; ; i++)
        {
            player.SetDollars(i, "test");
            // Told only after SetDollars has returned: a number that was printed must be in the
            // file.
            Console.WriteLine(i);
        }
    }

    /// <summary>Kills it at a hundred random moments, four at a time.</summary>
    [Fact]
    public void AKilledProcessLosesNothing() => Parallel.For(0, 4, new() { MaxDegreeOfParallelism = 4 }, lane =>
    {
        // Each lane has its own folder, so no two writers share a save.
        string place = Directory.CreateDirectory($"{folder}/{lane}").FullName;
        var random = new Random(lane);
        for (int round = 0; round < 25; round++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
            // If the tests run under the dotnet host, that program needs the assembly as its
            // argument; otherwise the program is the test itself.
            if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet") start.ArgumentList.Add(typeof(PlayerTests).Assembly.Location);
            start.Environment[WriterFolder] = place;
            using var writer = Process.Start(start)!;
            // Waits for the first line, so at least one save is complete before the kill.
            int told = int.Parse(writer.StandardOutput.ReadLine()!);
            Thread.Sleep(random.Next(10));
            writer.Kill();
            // The last line may be cut off. A piece of a number is never greater than the number,
            // and what isn't one counts as 0, so the greatest is the last that was surely told.
            told = writer.StandardOutput.ReadToEnd().Split('\n').Select(line => int.TryParse(line, out int n) ? n : 0).Append(told).Max();
            writer.WaitForExit();
            var save = SavedPlayer.Parser.ParseFrom(File.ReadAllBytes(place + "/player.bin"));
            // One more than told is right as well: the kill may fall between the saving and the
            // printing.
            Assert.InRange(save.Dollars, told, told + 1);
            Assert.Equal(6, save.Weapons.Count);
        }
    });

    // ---------------------------------------------------------------- weapons

    int InUse(Global.WeaponType type) => player.GetWeaponInUse(type);

    [Fact]
    public void AWeaponIsInUseForItsOwnType()
    {
        player.SetWeaponInUse(8);
        // No table has this weapon, so the call changes nothing.
        player.SetWeaponInUse(777);
        Assert.Equal((8, 23, -1), (InUse(Global.WeaponType.Riflt), InUse(Global.WeaponType.Shotgun), player.GetWeaponInUseCS));
        // 91 is the only weapon of this type. Becoming the default makes it owned and in use; a
        // type without any weapon gives -1.
        Assert.Equal(91, player.SetDefaultWeaponDirectly(Global.WeaponType.Sniper));
        Assert.Equal(-1, player.SetDefaultWeaponDirectly(Global.WeaponType.Bow));
        Assert.True(player.IsWeaponOwn(91) && player.IsWeaponInUse(91));
    }

    [Theory]
    [InlineData(14, new[] { 8, 14 }, 8)]
    [InlineData(14, new[] { 14 }, 1)]
    [InlineData(1, new[] { 8, 14 }, 14)]
    public void ARetiredWeaponIsReplaced(int retired, int[] owned, int other)
    {
        // The first weapon no longer counts as owned, so only those given below can take over.
        player.weapons[1] = WeaponState.Inactive;
        foreach (int weapon in owned) player.SetWeaponOwn(weapon);
        player.ReplaceWeaponInUse(Global.WeaponType.Riflt, retired);
        // An owned weapon of the type other than the retired one is taken: 14 before 8, if both
        // may be. With none left it falls back to 1.
        Assert.Equal(other, player.GetWeaponInUse(Global.WeaponType.Riflt));
    }

    [Theory]
    [InlineData(0, 5, WeaponState.Own, true, 31, 23)]           // the rifle in use is gone
    [InlineData(0, 1, WeaponState.Own, true, 1, 23)]            // one that was only owned
    [InlineData(2, 5, WeaponState.InStock, true, 31, 23)]       // the shotgun in use
    [InlineData(0, 1, WeaponState.InStock, false, 1, 23)]
    public void AWeaponThatIsGoneBringsAnother(int type, int inUse, WeaponState state, bool gets, int rifle, int shotgun)
    {
        // Weapon 5 is in no table, as after it was taken out of the game, so it is written
        // straight into the file.
        var save = Saved();
        save.Weapons[5] = state;
        save.WeaponsInUse[type] = inUse;
        File.WriteAllBytes(SavePath, save.ToByteArray());
        // Whoever owned 5 or had it in use gets 31. It also takes the place of 5 as the rifle in
        // use, but not as the shotgun, where 23 returns.
        Again().Replace(5, 31);
        Assert.Equal((gets, false), (player.IsWeaponOwn(31), player.IsWeaponOwn(5)));
        Assert.Equal((rifle, shotgun), (InUse(Global.WeaponType.Riflt), InUse(Global.WeaponType.Shotgun)));
    }

    [Fact]
    public void AmmunitionStaysInItsBounds()
    {
        Assert.Equal((30, true), (player.GetWeaponBulletCount(1), player.IsFullBullets(1)));
        // Counts are held between 0 and the bulletLimit of the weapon, here 30; an unknown weapon
        // has none and is never full.
        player.SetWeaponBulletCount(1, -5);
        Assert.Equal((0, false), (player.GetWeaponBulletCount(1), player.IsFullBullets(1)));
        player.SetWeaponBulletCount(1, 99);
        player.SetWeaponBulletCount(777, 9);
        Assert.Equal((30, 0, false), (player.GetWeaponBulletCount(1), player.GetWeaponBulletCount(777), player.IsFullBullets(777)));
    }

    [Fact]
    public void OwningAllCountsOnlyWhatThereIs()
    {
        player.weapons[5] = WeaponState.Inactive;
        // With 1 and 23 from the start only 31 is missing now. The inactive 5 isn't asked for, and
        // 0 is no weapon and gets no entry.
        foreach (int weapon in (int[])[8, 14, 35, 0]) player.SetWeaponOwn(weapon);
        Assert.False(player.IsOwnAllWeapon());
        player.SetWeaponOwn(31);
        Assert.True(player.IsOwnAllWeapon() && !player.weapons.ContainsKey(0));
    }

    // ---------------------------------------------------------------- upgrades

    [Theory]
    [InlineData(101, 3, 25, 6, 6)]
    [InlineData(102, 0, 100, 3, 3)]
    [InlineData(102, 2, 121, 3, 3)]         // not 120, whatever a float makes of it
    [InlineData(103, 2, 0, 0, 0)]
    [InlineData(777, 2, 0, 0, -1)]
    public void AttributesGrow(int id, int level, int value, int maxLevel, int type)
    {
        // Property 101 adds: 10 + 3 * 5 is 25. With ratioType 1 it grows by percent on percent:
        // 100 * 1.1 * 1.1 is 121. With ratioType 2 the value is 0, and an unknown property has
        // type -1.
        var info = player.GetAttributeInfo(id, level);
        Assert.Equal((value, maxLevel, type), (info.value, info.maxLevel, info.type));
    }

    [Fact]
    public void UpgradesAreRemembered()
    {
        // Asking for the sum creates no record, unlike GetWeaponSaveInfo below, which makes one
        // with an entry for each property of the weapon.
        Assert.Equal(0, player.GetWeaponAttributeSumLevel(1));
        Assert.Empty(Saved().WeaponUpdateInfo);
        Assert.Equal([(101, 6), (102, 3)], player.GetWeaponSaveInfo(1).AttributeLevel.Select(a => (a.AttributeID, a.AttributeType)));
        player.SetWeaponInfo(1, 101, 4);
        // The unknown attribute gets an entry, so there are three in the end, but the sum stays 4.
        player.SetWeaponInfo(1, 777, 4);
        Assert.Equal(0, player.GetAttributeUpdateInfo(1, 103));
        Assert.Equal((4, 4), (Again().GetAttributeUpdateInfo(1, 101), player.GetWeaponAttributeSumLevel(1)));
        Assert.Equal(3, player.GetWeaponSaveInfo(1).AttributeLevel.Count);
        Assert.False(player.CanUnlocked(Global.WeaponType.Riflt) || player.CanUnlocked(Global.WeaponType.Bow));
    }

    [Fact]
    public void AStepRaisesAllThatIsNotAtItsEnd()
    {
        // Reaching the last level of property 102 now awards weapon 31.
        DataManager.Instance.csvData!.GetWeaponPropertyByID(102)!.AwardWeaponID = 31;
        player.SetWeaponInfo(1, 101, 6);
        player.SetWeaponInfo(1, 102, 1);
        player.Improve(1);
        // 101 is at its end and stays at 6, while 102 goes from 1 to 2. The award comes only with
        // level 3.
        Assert.Equal((6, 2, false), (player.GetAttributeUpdateInfo(1, 101), player.GetAttributeUpdateInfo(1, 102), player.IsWeaponOwn(31)));
        player.Improve(1);
        Assert.Equal((3, true, false), (player.GetAttributeUpdateInfo(1, 102), player.IsWeaponOwn(31), player.CanImprove(1)));
        player.Improve(1);
        // A step beyond the end changes nothing: 6 + 3 is 9.
        Assert.Equal(9, Again().GetWeaponAttributeSumLevel(1));
    }

    [Fact]
    public void AStepBeyondTheLastCountsAsTheLast()
    {
        player.SetWeaponInfo(1, 101, 70);
        player.SetWeaponInfo(1, 102, -2);
        // Levels are brought back between 0 and their maximum, 70 to 6 and -2 to 0. A second call
        // finds nothing to mend.
        Assert.Equal([(1, 4)], player.MendUpgrades().Select(static t => (t.Weapon.id, t.Steps)));       // as many as there ever were come back
        Assert.Empty(player.MendUpgrades());
        var found = Again();
        Assert.Equal((6, 0), (found.GetAttributeUpdateInfo(1, 101), found.GetAttributeUpdateInfo(1, 102)));
    }

    [Fact]
    public void AnUpgradeThatNobodyKnowsIsKeptAndCountsNothing()
    {
        player.SetWeaponInfo(1, 101, 2);
        // Put directly into the list, past the player's methods, so it has to be saved by hand.
        // Standing first, it also shows that entries are found by id and not by position.
        player.GetWeaponSaveInfo(1).AttributeLevel.Insert(0, new() { AttributeID = 777, AttributeLevel = 50 });
        player.SaveInfo();
        Assert.Equal((2, 3), (Again().GetWeaponAttributeSumLevel(1), player.GetWeaponSaveInfo(1).AttributeLevel.Count));
    }

    [Fact]
    public void AWeaponImprovedToTheEndUnlocksTheNext()
    {
        player.GetWeaponSaveInfo(1).NextWeaponID = 8;
        player.SetWeaponInfo(1, 101, 6);
        // One property at its end isn't enough; each of the weapon's has to be there.
        Assert.False(player.CanUnlocked(Global.WeaponType.Riflt));
        player.SetWeaponInfo(1, 102, 3);
        Assert.True(player.CanUnlocked(Global.WeaponType.Riflt));
        player.SetWeaponInfo(8, 1);
        Assert.False(player.CanUnlocked(Global.WeaponType.Riflt));
    }

    // ---------------------------------------------------------------- things and days

    [Fact]
    public void ItemsAreCountedAndUsedUp()
    {
        // Id 0 is no item and is ignored, or the list below would not be empty.
        player.AddLevelItem(0, 5);
        player.AddLevelItem(7, 2);
        player.ConsumeLevelItem(7);
        Assert.Equal(1, player.GetLevelItemCountByID(7));
        // The last one takes the entry with it, and using up what isn't there does no harm.
        player.ConsumeLevelItem(7);
        player.ConsumeLevelItem(8);
        Assert.Empty(Saved().MyLevelItems);
        player.SetLevelKey(12, 0);
        // A key counts as found by its entry, even if its value is 0.
        Assert.Equal((true, false, 0), (player.IsGetKey(12), player.IsGetKey(13), player.GetLevelKey(12)));
    }

    [Fact]
    public void NobodyIsTooRich()
    {
        player.SetDollars(int.MaxValue - 5, "test");
        // The sum is greater than an int can hold and wraps round to a negative number; the player
        // gets the greatest int for it instead of a debt.
        player.SetDollars(player.dollars + 10, "test");
        Assert.Equal(int.MaxValue, player.dollars);
    }

    [Fact]
    public void FragmentsMakeACompanion()
    {
        Assert.Equal((-1, -1), (player.CollectAllEquipment(801), player.CollectAllEquipment(777)));
        // Companion 1 needs 3 fragments of 801 and 2 of 802. Of the 5 given here only 3 fit, and
        // the temporary count, which holds what is new, rises by the same 3.
        player.AddEquipmentFragments(801, 5);
        player.AddEquipmentFragments(802, 1);
        Assert.Equal((3, 3), (player.GetEquipmentFragments(801), player.GetTempEquipmentFragments(801)));
        // 801 is complete, but 802 lacks one, so there is no companion yet. Once both are complete
        // the call returns the companion's id.
        Assert.Equal(-1, player.CollectAllEquipment(801));
        player.AddEquipmentFragments(802, 1);
        player.ReleaseTempFragments(801);
        Assert.Equal((1, 0), (player.CollectAllEquipment(801), player.GetTempEquipmentFragments(801)));
        // Taking away more than there is stops at 0.
        player.AddEquipmentFragments(801, -9);
        player.AddEquipmentFragments(777, 1);
        Assert.Equal((0, 0), (player.GetEquipmentFragments(801), player.GetEquipmentFragments(777)));
        player.AddEquipmentFragments(801, 2);
        player.ReleaseTempFragments(801);
        player.AddEquipmentFragments(801, 5);
        Assert.Equal((3, 1), (player.GetEquipmentFragments(801), player.GetTempEquipmentFragments(801)));        // only what fits is new
    }

    [Fact]
    public void ADayBringsEverythingBackOnce()
    {
        Player.HasAd = () => true;
        Time.SetClock(new DateTime(2026, 3, 1, 23, 50, 0, DateTimeKind.Utc));
        player.ResetAdDayCount();
        player.UseAds(DayKey.GetGoldFree, Utils.timestamp);
        player.ReduceAdDayCount();
        player.ResetAdDayCount();
        // The second reset on the same day brings nothing back: the one use stays used. The day
        // count is 0 because a pause has begun with the call to ReduceAdDayCount.
        Assert.Equal((19, 20, 0), (player.GetAdsDayUse(DayKey.GetGoldFree), player.GetAdsDayUse(DayKey.GetGoldAD), player.GetAdDayCount()));
        Time.SetClock(new DateTime(2026, 3, 1, 23, 55, 0, DateTimeKind.Utc));
        Assert.Equal(0, player.GetAdDayCount());
        // The pause is over only after more than five minutes: at 23:55:00 the count is still 0, a
        // second later it is 4. From there to midnight it is 4 minutes and 59 seconds, or 299.
        Time.SetClock(new DateTime(2026, 3, 1, 23, 55, 1, DateTimeKind.Utc));
        Assert.Equal((4, 299), (player.GetAdDayCount(), QV.Util.Utils.GetRemainingTimeOfTheDay()));
        Time.SetClock(new DateTime(2026, 3, 2, 0, 0, 0, DateTimeKind.Utc));
        // On a new day this call resets the counts itself before it takes one away, so 4 remain
        // and not 3.
        player.ReduceAdDayCount();
        Assert.Equal((20, 4), (player.GetAdsDayUse(DayKey.GetGoldFree), Saved().AdDayCount));
        Time.SetClock(new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc));        // a clock set back brings nothing
        player.UseAds(DayKey.GetGoldFree, 5);
        player.ResetAdDayCount();
        Assert.Equal((19, 5), (player.GetAdsDayUse(DayKey.GetGoldFree), player.GetAdsDayTime(DayKey.GetGoldFree)));
        // Shared by all players, so it is set back for the other tests.
        Player.HasAd = () => false;
    }

    [Fact]
    public void AClockThatWasAheadCostsNoDay()
    {
        Time.SetClock(new DateTime(2026, 3, 11, 12, 0, 0, DateTimeKind.Utc));
        player.ResetAdDayCount();
        player.UseAds(DayKey.GetGoldFree, Utils.timestamp);
        Time.SetClock(new DateTime(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc));
        Again().ResetAdDayCount();
        // The use stays used, but its time, which lay ten days ahead, is brought back to the
        // present.
        Assert.Equal((19, Utils.timestamp), (player.GetAdsDayUse(DayKey.GetGoldFree), player.GetAdsDayTime(DayKey.GetGoldFree)));
        Time.SetClock(new DateTime(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc));
        player.ResetAdDayCount();
        // The next real day counts as new. Without that correction the player would have to wait
        // until the clock had passed the 11th.
        Assert.Equal(20, player.GetAdsDayUse(DayKey.GetGoldFree));
    }

    [Fact]
    public void WhoTravelsWestHasEachDayOnce()
    {
        try
        {
            TodayTests.Travel("Asia/Tokyo");
            // This is 5 in the morning of March 2 in Tokyo, but noon of March 1 in Los Angeles:
            // the traveller's date goes back by one, and that isn't a new day.
            Time.SetClock(new DateTime(2026, 3, 1, 20, 0, 0, DateTimeKind.Utc));
            player.ResetAdDayCount();
            player.UseAds(DayKey.GetGoldFree, Utils.timestamp);
            TodayTests.Travel("America/Los_Angeles");
            Again().ResetAdDayCount();
            Assert.Equal(19, player.GetAdsDayUse(DayKey.GetGoldFree));
            // Midnight in Los Angeles, where March 2 begins; now the uses come back.
            Time.SetClock(new DateTime(2026, 3, 2, 8, 0, 0, DateTimeKind.Utc));
            player.ResetAdDayCount();
            Assert.Equal(20, player.GetAdsDayUse(DayKey.GetGoldFree));
        }
        finally { TodayTests.Travel(null); }
    }

    [Fact]
    public void AClockThatWasNeverSetSpoilsNothing()
    {
        Time.SetClock(new DateTime(2026, 3, 11, 12, 0, 0, DateTimeKind.Utc));
        player.SetDungonRefreshTime(Utils.timestamp);
        // The stored time now lies far ahead of the clock, as in the test of the clock that was
        // ahead, but a clock at 1990 must not be believed, so the time has to stay as it was.
        Time.SetClock(new DateTime(1990, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        Again().ResetAdDayCount();
        Time.SetClock(new DateTime(2026, 3, 11, 12, 0, 0, DateTimeKind.Utc));
        Assert.Equal(Utils.timestamp, Again().GetDungonRefreshTime());
    }

    [Fact]
    public void ToolsReachWhatNoScreenChanges()
    {
        player.SetWeaponInfo(1, new WeaponSaveInfo { WeaponID = 1, State = 2 });
        player.SetIapItem(2, true);
        player.SetWeaponProperty(PropertyOrder.Third, 7);
        player.ResetDayUseDic(new Dictionary<DayKey, byte> { [DayKey.GetGoldAD] = 255 });
        player.SetGuideState(Guide.FingerEnter);
        Again();
        Assert.Equal((2, true, 7, Guide.FingerEnter), (player.GetWeaponSaveInfo(1).State, player.IapItem(2), player.GetWeaponProperty(PropertyOrder.Third), player.GetGuideState));
        // A daily use of 255, the greatest byte, is read as no limit and comes back as the
        // greatest int.
        Assert.Equal((int.MaxValue, 1, WeaponState.Own), (player.GetAdsDayUse(DayKey.GetGoldAD), player.GetCommonWeaponByOriginalId(0)?.id, player.originalWeapons[0]));
        player.ClearInfo();
        // Clearing leaves an empty file behind, not a missing one.
        Assert.Empty(File.ReadAllBytes(SavePath));
    }

    [Fact]
    public void OnlyTheNewestWeaponOfTheDayIsKept()
    {
        player.SetDayAdWeapon("one", 7);
        player.SetDayAdWeapon("two", 8);
        // Setting the second key has dropped the first, which now gives -1 like a key that was
        // never there.
        Assert.Equal((-1, 8, true), (player.GetDayAdsWeapon("one"), player.GetDayAdsWeapon("two"), player.IsRandomComplete("two")));
    }

    // ---------------------------------------------------------------- expedition and ranking

    [Fact]
    public void TheExpeditionTakesAlongWhatIsOwned()
    {
        player.SetDungonBullet(14, 3);
        player.SetDungonBullet(1, 3);
        // Adds the owned weapons without ammunition, here 23, and keeps what is there: the 3 of
        // weapon 1 and even the entry for 14, which isn't owned. Only the reset below cuts the
        // list down to owned ones.
        player.SyncDungonOwnGun();
        Assert.Equal((3, 0, true), (player.GetDungonBullet(1), player.GetDungonBullet(23), player.GetDungonBullets().ContainsKey(14)));
        player.ResetDungonBullet();
        Assert.Equal([1, 23], player.GetDungonBullets().Keys.Order());
        player.SetDungonPassedCells(4);
        // The same cell again isn't counted twice.
        player.SetDungonPassedCells(4);
        player.ResetDungonUsedGun();
        player.SetDungonUsedWeapon(Global.WeaponType.Sniper, 40);
        Assert.Equal((1, 1), (player.GetDungonPassedCells().Count, player.GetDungonStandInfoID()));
        // 40 is in no table, so the answer is a weapon that the player does own.
        Assert.Equal(23, player.GetDungonUsedWeapon(Global.WeaponType.Sniper));
    }

    [Fact]
    public void OpponentsCanBeReplacedByThemselves()
    {
        player.SetRankName("nobody yet");
        // Without ranking data there is nothing to name, and the call must not create any.
        Assert.Null(player.MRankData);
        player.InitMRankData(new() { RankingSerNum = "ID:1" });
        player.SetRankName("Ada");
        player.RefreshRankDatas([new() { RobotID = 1 }, new() { RobotID = 2 }]);
        // The list handed in is the player's own. Emptying it before copying would lose both
        // opponents, so two must be left.
        player.RefreshRankDatas(player.RankDatas);
        Assert.Equal(("Ada", 2), (Saved().MRankData.RankingSerNum, Saved().RankDatas.Count));
        // A new round starts without the opponents of the last one, also on disk.
        player.SetRankActRound(2);
        Assert.Empty(Again().RankDatas);
    }
}
