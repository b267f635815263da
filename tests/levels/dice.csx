// Plays 300 other rounds of the ordinary hand, for levels at the edge of what tests/levels/hand.csx allows.
#load "../rounds.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
int level = Number;
Repeat(level + 7000);
var tables = DataManager.Instance.csvData!;
int power = tables.GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
var medals = tables.GetChallengeDataByID(level)!.Condition;
int[] scores = [.. Enumerable.Range(0, 300).Select(_ => Play(level).Score)];
Print($"{level}: of 300, {scores.Count(s => s < medals[0])} lost, {scores.Count(s => s < medals[2])} without gold");
