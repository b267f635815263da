// One change on the tower, by its number. Before it begins, it says how the last one, which was killed, has ended.
using vettle;
using static vettle.DungonManager;

const string Killed = "KILLED", Draws = "DRAWS";
ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Global.hasStartup, 20);
var player = Player.instance;
var tower = DungonManager.Instance;
(string Name, Action Prepare, Action Do, Func<object> Result)[] changes =
[
    ("a win", () => player.SetDollars(0, ""), () => DungonManager.Win(507, 3), () => (player.dollars, player.GetTalentPoint(), player.GetLastDungonLevelCellInfoID())),
    ("a factory", () => tower.FinishBattleLevelCell(4), () => tower.FinishGunFactoryCell(39, 6), () => (BulletsOf(39), Cells())),
    ("a bullet box", () => { tower.FinishBattleLevelCell(4); tower.FinishGunFactoryCell(39, 6); tower.FinishBattleLevelCell(8); tower.FinishBattleLevelCell(9); player.SetDungonBullet(1, 7); },
        () => tower.FinishBulletCell(13), () => (BulletsOf(1), Cells())),
    ("a prize box", () => player.SetLastDungonLevelCellInfoID(8), () => TakeBox(GenerateBossAward(8)!),
        () => (player.dollars, player.GetTalentPoint(), player.GetLastDungonLevelCellInfoID(), player.GetFragmentCounts(31) + player.GetFragmentCounts(38),
            DataManager.Instance.csvData!.MateEquipment.Sum(e => player.GetEquipmentFragments(e.ID)))),
    ("a talent", () => player.SetTalentPoint(10), () => Talents.Draw(), 
        () => (player.GetTalentPoint(), player.GetDrawTalentCount() - Settings.GetInt(Draws), Enumerable.Range(1, 5).Sum(player.GetTalentSkills) - Settings.GetInt(Draws))),
    ("a new map", () => player.SetDungonPassedCells(22), () => tower.RefreshDungon(), () => (player.GetDungonMapID(), player.GetDungonRound(), Cells())),
];
string Cells() => $"{player.GetDungonStandInfoID()} passed {string.Join(" ", player.GetDungonPassedCells())} broken {string.Join(" ", player.GetDungonBrokenCells())}";

var (name, prepare, change, result) = changes[Numbers[0]];
Print($"{Environment.ProcessId}|{(Settings.Has(Killed) ? result() : "")}|{name}");
Storage.Together(() =>
{
    Settings.Set(Draws, player.GetDrawTalentCount());
    foreach (var piece in DataManager.Instance.csvData!.MateEquipment) player.AddEquipmentFragments(piece.ID, -99);
    player.SetFragmentCounts(31, 0);
    player.SetFragmentCounts(38, 0);
    player.SetDollars(0, "");
    player.SetTalentPoint(0);
    player.SetLastDungonLevelCellInfoID(0);
    player.SetDungonRound(0);
    tower.RefreshDungon();
    tower.BuildDungon(refresh: false);
    prepare();
    Settings.Set(Killed, 1);
});
Print(result());
change();
Print(result());
