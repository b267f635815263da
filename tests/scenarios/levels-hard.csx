// A level that is too hard is named, with its file and a figure.
#load "../rounds.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
Expect(Judge(69, rounds: 10).Count == 0, "level 69 is as it was made");
tables.GetChallengeDataByID(69)!.Condition[2] += 45;
Named("069.txt: promises that 22 of 100 miss gold, and 100 do");
tables.GetChallengeDataByID(69)!.Condition[0] += 75;
Named("069.txt: 30 of 30 ordinary players fail");
foreach (var target in tables.TargetData.Where(t => t.ID / 10000 == 69)) target.Scale *= .1f;
Named("069.txt: the first hit takes ");

void Named(string complaint)
{
    var all = Judge(69, rounds: 10);
    Expect(all.Exists(c => c.Contains(complaint)), $"{complaint} is told, not {string.Join(" | ", all)}");
}
