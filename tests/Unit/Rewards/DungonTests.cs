/*
 * Plays the tower against the real tables: maps and refresh times, the way from disc to disc,
 * bullets and lent weapons, boss boxes and talents. The manager works through state shared by the
 * whole process, namely the clock, the loaded tables and the current player, so the constructor
 * puts its own in place and Dispose puts the tables and the player back. A test usually builds the
 * tower, finishes discs or writes progress straight into the player, and then reads both. A second
 * manager built with refresh: false shows what survives in the saved progress.
 */
using System.Runtime.CompilerServices;
using Engine;
using Tables;
using vettle;
using Xunit;
using static vettle.DungonManager;

namespace Unit;

/// <summary>The tower with the game's own tables.</summary>
public sealed class DungonTests : FreshWorld
{
    /// <summary>
    /// Loaded once for the class; the tests read these tables and keep their changes in the player.
    /// </summary>
    static readonly TableData tables = new Sources(Path.Combine(Content.Root, "content")).Tables;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Field initializers run before any constructor body, so this holds the tables as they were
    /// before the test's own replace them.
    /// </summary>
    readonly TableData? before = DataManager.Instance.csvData;
    readonly Player? playerBefore;
    readonly DungonManager tower = new();

    /// <summary>
    /// Gives a reference to the static field itself, so it can be assigned as well as read. The
    /// argument merely tells the runtime which type holds the field, which is why null will do.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.StaticField, Name = "_instance")]
    static extern ref Player? Current(Player? of);

    /// <summary>
    /// Looked up anew at each use, because the talent test swaps the current player in mid-run.
    /// </summary>
    static Player Player => Player.instance;

    public DungonTests()
    {
        DataManager.Instance.csvData = tables;
        Time.SetClock(new DateTime(2026, 3, 1, 10, 0, 0));
        playerBefore = Current(null);
        Current(null) = new(folder + "/player.bin");
    }

    public override void Dispose()
    {
        // The order matters: pending saves are flushed while the test's player and folder still
        // exist, then the shared state goes back, and the folder is deleted last.
        World.IsDriven = true;
        Steps(2);               // waits for the last flush
        World.IsDriven = false;
        Current(null) = playerBefore;
        DataManager.Instance.csvData = before;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Goes through local time because SetClock is given local time elsewhere too; negative hours
    /// turn the clock back.
    /// </summary>
    void Pass(int hours) => Time.SetClock(Time.UtcNow.ToLocalTime().AddHours(hours));
    int[] In(DungonCellState state) => [.. tower.GetDungonDict.Where(c => c.state == state).Select(c => c.infoID)];

    /// <summary>Takes a disc, whatever it is.</summary>
    static void Take(DungonManager tower, int id)
    {
        // The disc must exist. A factory needs a chosen weapon, so the first of its offer is
        // taken.
        var cell = tower.CellOf(id)!;
        if (cell.IsBattle) tower.FinishBattleLevelCell(id);
        else if (cell.dungonType == DungonType.GunFactory) tower.FinishGunFactoryCell(GetRewardWeapons(id)[0].id, id);
        else tower.FinishBulletCell(id);
    }

    // ---------------------------------------------------------------- rounds

    [Fact]
    public void OnlyWhoBeatsTheLastBossGetsAnotherMap()
    {
        // The expected round. It stays when the boss was not beaten: the first four passes see
        // rounds 1, 1, 2 and 3, and the fifth sees 3 again. The last pass reaches round 12, beyond
        // the ten maps that come in order.
        int round = 0;
        foreach (bool isFinished in (bool[])[false, true, true, false, true, true, true, true, true, true, true, true, true, true])
        {
            Assert.Equal(0, TimeLeft);
            tower.BuildDungon(refresh: true);
            if (round == 0) round = 1;
            Assert.Equal(round, Player.GetDungonRound());
            if (round <= 10) Assert.Equal(round, Player.GetDungonMapID());
            else Assert.InRange(Player.GetDungonMapID(), 5, 10);
            Assert.Equal((1, DungonRefreshTime), (Player.GetDungonStandInfoID(), TimeLeft));
            Assert.Equal([2, 4], In(DungonCellState.Select));
            Assert.Equal([5, 6, 7, 8], In(DungonCellState.CanSee));
            while (isFinished && In(DungonCellState.Select) is [var next, ..]) Take(tower, next);
            Assert.Equal(isFinished, IsPassFinalBoss());
            if (isFinished) round++;
            // After 47 hours one hour is left, so a tower stands for 48. The hour that follows
            // brings TimeLeft to 0, as the next pass expects.
            Pass(47);
            Assert.Equal(3600, TimeLeft);
            Pass(1);
        }
    }

    [Fact]
    public void ATimeInTheFutureCountsAsNow()
    {
        tower.BuildDungon(refresh: true);
        // The saved start now lies 30 hours ahead. Plain subtraction would give 78 hours left
        // instead of the full 48.
        Pass(-30);
        Assert.Equal(DungonRefreshTime, TimeLeft);
    }

    // ---------------------------------------------------------------- from disc to disc

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhicheverDiscsHeTakesAWayToTheLastOneIsLeft(bool ownsAll)
    {
        if (ownsAll) foreach (var weapon in tables.Weapon) Player.SetWeaponOwn(weapon.id);
        // Walks through every state that can be reached on each map. A state is the disc he stands
        // on together with the discs broken so far, since both decide where he can go.
        for (int map = 1; map <= 10; map++)
        {
            var row = tables.GetDungonMapByID(map)!;
            var open = new Stack<(int Stand, int[] Broken)>([(1, [])]);
            var seen = new HashSet<string>();
            // Disc numbers count from 1 and the list from 0, hence id - 1.
            bool Fills(int id) => (DungonType)tables.GetDungonKindsByID(row.mapContent[id - 1])!.dungonType is DungonType.Bullet or DungonType.GunFactory;
            while (open.TryPop(out var at))
            {
                var info = tables.GetDungonInfoByID(at.Stand)!;
                // Sorted so that the same broken discs, reached in another order, give the same
                // key in seen.
                int[] broken = [.. at.Broken.Union(info.brokenNumber).Order()];
                // A disc is open if the map is long enough to have it, has something on it and it
                // is not broken.
                int[] next = [.. info.openNumber.Where(id => id <= row.mapContent.Count && row.mapContent[id - 1] > 0 && !broken.Contains(id))];
                Assert.True(next.Length > 0 || at.Stand == row.mapContent.Count, $"map {map} ends at disc {at.Stand}");
                Assert.Distinct(next.Select(id => tables.GetDungonKindsByID(row.mapContent[id - 1])!.dungonType));
                // Discs 2 to 4, 9 to 11 and so on in sevens must offer bullets or a factory next:
                // 9 gives 7 % 7 = 0, and 12 gives 3 and is exempt. Disc 1 needs its own condition,
                // because -1 % 7 is -1 and would pass as less than 3.
                if ((at.Stand - 2) % 7 < 3 && at.Stand > 1) Assert.Contains(next, Fills);
                // Each state is expanded once, which keeps the many ways that meet again from
                // being walked repeatedly.
                if (seen.Add($"{at.Stand} {string.Join(' ', broken)}")) foreach (int id in next) open.Push((id, broken));
            }
        }
        tower.BuildDungon(refresh: true);
        // What a disc holds depends on the player: with no weapon left to lend, the factory turns
        // into bullets.
        Assert.Equal(ownsAll ? DungonType.Bullet : DungonType.GunFactory, tower.CellOf(6)!.dungonType);
    }

    [Fact]
    public void WhatHeDidntChooseBreaksAndStaysBroken()
    {
        tower.BuildDungon(refresh: true);
        tower.FinishBattleLevelCell(9);                 // out of reach
        Assert.Equal(1, Player.GetDungonStandInfoID());
        tower.FinishBattleLevelCell(4);
        // The second call must change nothing, so disc 4 appears once among those passed.
        tower.FinishBattleLevelCell(4);
        Assert.Equal([4], Player.GetDungonPassedCells());
        Assert.Equal([2, 3], Player.GetDungonBrokenCells());
        // The manager that was played and a fresh one that knows just the saved progress must
        // agree.
        foreach (var later in (DungonManager[])[tower, new()])
        {
            later.BuildDungon(refresh: false);
            Assert.Null(later.CellOf(2));
            Assert.Equal((DungonCellState.Passed, DungonCellState.Stand), (later.CellOf(1)!.state, later.CellOf(4)!.state));
            Assert.Equal([6, 7], later.GetDungonDict.Where(c => c.state == DungonCellState.Select).Select(c => c.infoID));
            Assert.All(later.GetDungonDict.Where(c => c is { state: DungonCellState.Select, IsBattle: true }), c => Assert.True(c.levelID > 500));
        }
    }

    [Fact]
    public void WhoStandsOnADiscThatNewTablesLackGoesOnFromThere()
    {
        tower.BuildDungon(refresh: true);
        // Writes the progress directly instead of playing, to get a state in which discs 2 and 4
        // are broken and he stands on 3.
        Player.SetDungonStandInfoID(3);
        Player.SetDungonPassedCells(3);
        foreach (int broken in (int[])[2, 4]) Player.SetDungonBrokenCells(broken);
        DungonManager later = new();
        later.BuildDungon(refresh: false);
        Assert.Equal([5, 6, 7], later.GetDungonDict.Where(c => c.state == DungonCellState.Select).Select(c => c.infoID));
    }

    [Fact]
    public void ASavedDiscThatIsNotThereCountsAsTheFirst()
    {
        tower.BuildDungon(refresh: true);
        Player.SetDungonStandInfoID(77);
        var later = new DungonManager();
        later.BuildDungon(refresh: false);
        Assert.Equal(DungonCellState.Stand, later.CellOf(1)!.state);
    }

    // ---------------------------------------------------------------- weapons

    [Fact]
    public void EachWeaponHasTenBullets()
    {
        tower.BuildDungon(refresh: true);
        var rifle = tables.GetWeaponByid(1)!;
        // Two shots more than there are bullets: the count must stop at 0. Weapon 31 is not his
        // yet and has none.
        for (int i = 0; i < 12; i++) Spend(rifle);
        Assert.Equal((0, 10, 0), (BulletsOf(1), BulletsOf(23), BulletsOf(31)));
        Assert.False(IsEmptyBullet());
        // The number saved is what has been spent, so 99 leaves nothing.
        Player.SetDungonBullet(23, 99);
        Assert.True(IsEmptyBullet() && GetTheBestWeapon(Global.WeaponType.Riflt) == 0);
        Player.SetWeaponOwn(31);
        Player.SetWeaponOwn(11);
        tower.BuildDungon(refresh: false);
        Assert.Equal(31, GetTheBestWeapon(Global.WeaponType.Riflt));
        // Weapon 31 has 2 left and gives way to 11 with its full 10. Once 11 is down to 1, weapon
        // 31 comes first again.
        Player.SetDungonBullet(31, 8);
        Assert.Equal(11, GetTheBestWeapon(Global.WeaponType.Riflt));
        Player.SetDungonBullet(11, 9);
        Assert.Equal(31, GetTheBestWeapon(Global.WeaponType.Riflt));
        Fill(1);
        Assert.Equal((10, 1), (BulletsOf(1), Player.DungonAdCount));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void NoWeaponBeginsWithAThirdOfWhatWins(int steps)
    {
        tower.BuildDungon(refresh: true);
        for (int step = 0; step < steps; step++) Player.Improve(1);
        foreach (var level in tables.Level.Where(l => l.dungonCondition > 0))
        {
            // False sorts before true, so the weapons he owns come first and the others follow in
            // their table order.
            var kind = tables.Weapon.Where(w => w.isCommon > 0 && w.weaponType == level.fittedWeapon).OrderBy(w => !Player.IsWeaponOwn(w.id)).ThenBy(w => w.orderNum);
            int[] points = [.. kind.Select(w => RewardRandomInfo.PointsAtStart(w, level.ID))];      // his own one, and then those that are lent
            Assert.True(points[0] >= 0);
            Assert.Equal(points.Order(), points);
            Assert.True(points[0] < points[1] && points.All(static p => p % 5 == 0), "what is lent is better, and all count as hits do");
            // Even the strongest weapon must start below a third of the goal: for a goal of 300,
            // under 100 points.
            Assert.True(points[^1] * 3 < level.dungonCondition, $"{level.ID}: {string.Join(' ', points)}");
            Assert.Equal(kind.Select(RewardRandomInfo.PointsInTower), points);                     // on all discs
        }
    }

    [Fact]
    public void ARoundBeginsWithTheFirstRifleAndTheFirstShotgun()
    {
        foreach (int weapon in (int[])[1, 11, 31, 23, 2]) Player.SetWeaponOwn(weapon);
        // Improving 11 must not bring it to the front: the round still opens with 1 and 23.
        for (int step = 0; step < 5; step++) Player.Improve(11);
        tower.BuildDungon(refresh: true);
        Assert.Equal((1, 23), (WeaponInUse(Global.WeaponType.Riflt), WeaponInUse(Global.WeaponType.Shotgun)));
    }

    [Fact]
    public void AFactoryLendsTwoOfAKindAndKeepsItsOffer()
    {
        tower.BuildDungon(refresh: true);
        var offer = GetRewardWeapons(6);
        Assert.Equal([0, 0, 2, 2], offer.Select(w => w.weaponType));
        Assert.Equal(4, offer.Distinct().Count());
        Player.SetWeaponOwn(offer[0].id);
        // The offer is not drawn anew: gaining one weapon removes it and leaves the others in
        // their order.
        Assert.Equal(offer.Skip(1), GetRewardWeapons(6));
        // Disc 6 comes within reach from disc 4, so this has to be finished first.
        tower.FinishBattleLevelCell(4);
        tower.FinishGunFactoryCell(offer[1].id, 6);
        Assert.Equal(10, BulletsOf(offer[1].id));
        Assert.False(Player.IsWeaponOwn(offer[1].id));
        Pass(48);
        tower.BuildDungon(refresh: true);
        // A lent weapon is held for the round without being owned, so the new round leaves it no
        // bullets.
        Assert.Equal(0, BulletsOf(offer[1].id));
    }

    // ---------------------------------------------------------------- prizes

    [Fact]
    public void ABoxIsOwedUntilItIsTaken()
    {
        tower.BuildDungon(refresh: true);
        Assert.Null(GenerateBossAward(2));
        // The 43 fragments are close enough for the box to complete weapon 31, with 1 left over.
        Player.SetFragmentCounts(31, 43);
        Player.SetWeaponOwn(38);
        Player.SetLastDungonLevelCellInfoID(8);
        var box = GenerateBossAward(8)!;
        Assert.Equal([RewardItemType.TalentPoints, RewardItemType.Dollars, RewardItemType.WeaponFagments, RewardItemType.MateFragments], box.Select(p => p.Type));
        Assert.Equal([31], TakeBox(box));
        // The second taking gives nothing, and the sums below, read after both, show that nothing
        // was paid twice.
        Assert.Empty(TakeBox(box));
        Assert.True(Player.IsWeaponOwn(31) && Player.GetFragmentCounts(31) == 1 && BulletsOf(31) == 10);
        Assert.Equal((20, 1500, 3), (Player.GetTalentPoint(), Player.dollars, Player.GetEquipmentFragments(box[3].Id)));
    }

    [Fact]
    public void WhoHasEverythingGetsCoinsForIt()
    {
        tower.BuildDungon(refresh: true);
        foreach (int weapon in (int[])[31, 38]) Player.SetWeaponOwn(weapon);
        foreach (var piece in tables.MateEquipment) Player.AddEquipmentFragments(piece.ID, 99);
        // With nothing left to collect, 3000 more coins stand in for the weapon and mate
        // fragments: 4500 instead of 1500.
        Assert.Equal([new(RewardItemType.TalentPoints, 20, 0), new(RewardItemType.Dollars, 4500, 0)], GenerateBossAward(8)!);
    }

    // ---------------------------------------------------------------- talents

    [Fact]
    public void TalentsAreDrawnEvenlyUntilThereIsNoneLeft()
    {
        // A fixed seed makes the draws repeat, so the bounds below cannot fail by chance from run
        // to run.
        Chance.Seed(1);
        const int Times = 500, Steps = 4;
        // Talents are numbered 1 to 5; place 0 stays unused.
        var drawn = new int[6];
        for (int time = 0; time < Times; time++)
        {
            Current(null) = new(folder + $"/player{time}.bin");
            Assert.Equal(0, Talents.Draw());
            // Enough for exactly 20 draws, with 10 points left over that buy nothing more.
            Player.SetTalentPoint(2760);
            for (int i = 0; i < 5 * Steps; i++)
            {
                int talent = Talents.Draw();
                Assert.InRange(talent, 1, 5);
                if (i < Steps) drawn[talent]++;         // later ones depend on what is left
            }
            Assert.True(Talents.AreComplete && Talents.Draw() == 0 && Player.GetTalentPoint() == 10);
        }
        // Of 2000 counted draws an even share is 400 per talent, and 330 to 470 are accepted.
        Assert.All(drawn[1..], count => Assert.InRange(count / (float)Steps / Times, .165f, .235f));
    }
}
