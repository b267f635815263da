// Ten thousand draws of a talent come out as the table says.
using vettle;

const int Draws = 10_000;
const float Allowed = 1.5f;                     // in a hundred

ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
var first = tables.TalentNum[0];
(first.drawMinCount, first.drawMaxCount, first.costPoint) = (Draws, 0, 0);             // it serves for all of them
tables.TalentNum.RemoveRange(1, tables.TalentNum.Count - 1);
foreach (var talent in tables.Talent) talent.maxLevel = Draws;
var drawn = new int[tables.Talent.Count + 1];
Storage.Together(() =>
{
    for (int i = 0; i < Draws; i++) drawn[Talents.Draw()]++;
});
var rates = first.skillRates.Select(static r => r.Split(':')).ToDictionary(static r => int.Parse(r[0]), static r => float.Parse(r[1]));
foreach (var (talent, rate) in rates)
{
    float wanted = 100 * rate / rates.Values.Sum(), came = 100f * drawn[talent] / Draws;
    Print($"talent {talent}: {came:0.0} of 100, wanted {wanted:0.0}");
    Expect(MathF.Abs(came - wanted) < Allowed, $"talent {talent} comes as often as it should");
}
