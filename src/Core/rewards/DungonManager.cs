using Engine;

namespace vettle;

/// <summary>
/// The tower: a map of discs that stands for two days. The player goes from disc to disc, and each weapon he carries has ten bullets.
/// Whatever he does there is one change of the save.
/// </summary>
public sealed partial class DungonManager : Singleton<DungonManager>
{
    public enum DungonType { None, Sniper, Shotgun, GunFactory, Bullet, BossSniper, BossShootgun, Born }
    public enum DungonCellState { Passed, Stand, Select, CanSee, Other }

    public const int DungonRefreshTime = 172800, DungonBulletPerGun = 10, DungonGunFactoryPerKind = 2;

    const int Maps = 10, FirstHardMap = 5;      // after the last map come the hard ones, drawn by lot

    readonly SortedList<int, DungonCell> dungonDict = [];

    static Player Player => Player.instance;
    static TableData Tables => TableData.Now;

    /// <summary>The discs that are left, from the lowest on.</summary>
    public IList<DungonCell> GetDungonDict => dungonDict.Values;

    public DungonCell? CellOf(int infoID) => dungonDict.GetValueOrDefault(infoID);

    // ---------------------------------------------------------------- rounds

    /// <summary>Seconds until the next round; 0 when it is due.</summary>
    public static int TimeLeft
    {
        get
        {
            int now = Utils.timestamp, since = Player.GetDungonRefreshTime();
            return since == 0 ? 0 : Math.Max(Math.Min(since, now) - now + DungonRefreshTime, 0);
        }
    }

    /// <summary>The last boss of the map is beaten.</summary>
    public static bool IsPassFinalBoss() =>
        Tables.GetDungonMapByID(Player.GetDungonMapID()) is { mapContent.Count: var last } && Player.GetDungonPassedCells().Contains(last);

    /// <summary>Begins a new round, or takes along what the player got meanwhile; then builds the discs, unless they stand already.</summary>
    public bool BuildDungon(bool refresh)
    {
        if (refresh) RefreshDungon();
        else if (Player.weapons.Keys.Any(static w => Player.IsWeaponOwn(w) && !Player.GetDungonBullets().ContainsKey(w))) Player.SyncDungonOwnGun();
        if (dungonDict.Count > 0) return false;
        if (Tables.GetDungonMapByID(Player.GetDungonMapID()) is not { } map) return true;
        int standing = Player.GetDungonStandInfoID();
        for (int id = 1; id <= map.mapContent.Count; id++)
        {
            int kind = map.mapContent[id - 1];
            if (kind == 0 && id == standing && id > 1) kind = map.mapContent[id - 2];         // the tower was rebuilt under his feet
            if (kind > 0 && !Player.GetDungonBrokenCells().Contains(id) && Make(id, kind) is { } cell)
            {
                dungonDict[id] = cell;
                if (id == 1 || Player.GetDungonPassedCells().Contains(id)) cell.state = DungonCellState.Passed;
            }
        }
        Stand();
        return true;
    }

    /// <summary>What lacks its place, its kind or its levels is left out; the tables say so in the log.</summary>
    static DungonCell? Make(int id, int kindID)
    {
        if (Tables.GetDungonInfoByID(id) is not { } info || Tables.GetDungonKindsByID(kindID) is not { } kind) return null;
        var cell = new DungonCell(info, kind);
        return !cell.IsBattle || DungonCell.LevelsOf(kind).Any() ? cell : null;
    }

    /// <summary>A new round: all weapons of the player are full, and he stands on the first disc. Only who has beaten the last boss gets another map.</summary>
    public void RefreshDungon() => Storage.Together(() =>
    {
        dungonDict.Clear();
        int round = Player.GetDungonRound();
        if (round == 0 || IsPassFinalBoss())
        {
            Player.SetDungonMapID(round < Maps ? round + 1 : FirstHardMap + Chance.Below(Maps - FirstHardMap + 1));
            Player.SetDungonRound(round + 1);
        }
        Player.SetDungonRefreshTime(Utils.timestamp);
        Player.SetDungonStandInfoID(1);
        Player.ClearDungonPassedCells();
        Player.ClearDungonBrokenCells();
        Player.ResetDungonBullet();
        Player.ResetDungonUsedGun();
        Player.ClearDungonCostSniperBulletCount();
        Player.ClearDungonCostShootgunBulletCount();
        Player.ClearDungonAdCount();
    });

    // ---------------------------------------------------------------- from disc to disc

    /// <summary>The battles to which a disc can lead, as far as the next boss.</summary>
    public List<DungonCell> BattlesAfter(DungonCell from)
    {
        List<DungonCell> way = [from];
        for (int i = 0; i < way.Count; i++)
            if (!way[i].IsBoss)
                foreach (int next in way[i].linkCellIndex)
                    if (!from.brokenCellIndex.Contains(next) && CellOf(next) is { } cell && !way.Contains(cell)) way.Add(cell);
        return way.FindAll(cell => cell != from && cell.IsBattle);
    }

    /// <summary>The player stands on his disc: those that it leads to can be taken, and he sees what comes behind them.</summary>
    void Stand()
    {
        if (dungonDict.Count == 0) return;
        int id = Player.GetDungonStandInfoID();
        if (!dungonDict.TryGetValue(id, out var stand))
        {
            Log.Once($"The tower has no disc {id} to stand on.");
            stand = dungonDict.Values[0];
        }
        foreach (var cell in dungonDict.Values)
            cell.state = cell.state switch { DungonCellState.Stand => DungonCellState.Passed, DungonCellState.Select => DungonCellState.CanSee, var other => other };
        stand.state = DungonCellState.Stand;
        foreach (int next in stand.linkCellIndex) Show(next, DungonCellState.Select);
        foreach (int later in stand.seeCellIndex) if (CellOf(later) is { state: DungonCellState.Other }) Show(later, DungonCellState.CanSee);
    }

    void Show(int id, DungonCellState state)
    {
        if (CellOf(id) is not { } cell) return;
        cell.state = state;
        if (cell.levelID == 0 || state == DungonCellState.Select)
            cell.RandomLevel([.. dungonDict.Values.Where(c => c != cell && c.state is (DungonCellState.Passed or DungonCellState.Stand or DungonCellState.Select)).Select(static c => c.levelID)]);
    }

    /// <summary>A battle is won, and its disc is the player's.</summary>
    public void FinishBattleLevelCell(int infoID) => Finish(infoID, static () => { });

    /// <summary>All weapons are filled.</summary>
    public void FinishBulletCell(int infoID) => Finish(infoID, Player.ClearDungonOwnGun);

    /// <summary>A factory lends a weapon, full, until the round ends. He takes it in his hands in a battle.</summary>
    public void FinishGunFactoryCell(int weaponID, int infoID) => Finish(infoID, () => Player.SetDungonBullet(weaponID, 0));

    /// <summary>The player takes a disc that he can reach: those that he didn't choose break. A second time nothing happens.</summary>
    void Finish(int infoID, Action bring)
    {
        if (CellOf(infoID) is not { state: DungonCellState.Select } cell) return;
        var type = cell.dungonType;             // a factory may have nothing left by the end
        Storage.Together(() =>
        {
            bring();
            Player.SetDungonPassedCells(infoID);
            Player.SetDungonStandInfoID(infoID);
            foreach (int broken in cell.brokenCellIndex) Player.SetDungonBrokenCells(broken);
        });
        foreach (int broken in cell.brokenCellIndex) dungonDict.Remove(broken);
        Stand();
        if (type is DungonType.GunFactory or DungonType.Bullet) GMSExt.OnClickDungeonGrid(Player.GetDungonRound(), cell.rowNum, infoID, (int)type);
        GMSExt.OnPassDungeonLevel(cell.rowNum, Player.GetDungonRound(), Carried(Global.WeaponType.Riflt).Count(), Carried(Global.WeaponType.Shotgun).Count(),
            Player.GetDungonCostSniperBulletCount(), Player.GetDungonCostShootgunBulletCount(), Player.DungonAdCount);
    }
}
