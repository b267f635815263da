// An ordinary hand, which trembles and is a little late, always wins a medal, and mostly gold.
#load "../hand.csx"
using QV.Data;
using QVCore;
using vettle;

const int Tries = 4;
const int Lent = 13;                            // gold is for the weapon that is lent there

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;

foreach (int number in Numbers)
{
    var level = tables.GetLevelByID(number)!;
    if (level.fittedWeapon != (int)Global.WeaponType.Riflt) continue;
    Repeat(number);
    var scores = tables.GetChallengeDataByID(number)!.Condition;
    int power = level.AttributeValueData.FirstOrDefault();
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);      // the recommended weapon
    int[] won = [.. Enumerable.Range(0, Tries).Select(_ => Play(number))];
    string all = $"level {number}: {string.Join(" ", won)} points, {string.Join(" ", scores)} for the medals";
    Print(all);
    Expect(won.All(w => w >= scores[0]), $"nobody fails {all}");
    Expect(number == Lent || won.Count(w => w >= scores[2]) >= Tries / 2, $"gold is within reach of {all}");
}

int Play(int level)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    StaticObjectManager.LoadBattleField();
    var shooter = Begin();
    PlayOn(shooter);
    int score = shooter.mCurPlayer!.curScore;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return score;
}
