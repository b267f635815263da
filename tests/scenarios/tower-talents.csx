// Each talent is felt where it counts: in the wind, through the scope, in the pattern of a shotgun, by the hearts and on a payday.
#load "../levels.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var player = Player.instance;
(float Wind, float Scope, float Ring, float Heart, int Coins) Feel()
{
    WindManager.Instance.Init(1);
    WindManager.Instance.CalcWind(20, 21);
    player.SetShotgunRangeRatio(1);
    DungonManager.Instance.BuildDungon(refresh: true);
    Expect(LevelEntry.EnterCell(501, 2), "a battle begins");
    var shooter = Begin();
    var (wind, scope) = (WindManager.Instance.realWindWithBuff.Length() / WindManager.Instance.realWind.Length(), shooter.scopeCam.Fov);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return (wind, scope, player.shotgunRangeRatio, PhysicalContrl.intervals, Payment.WithBonus(1000));
}
var before = Feel();
for (int talent = 1; talent <= 5; talent++) for (int step = 0; step < 4; step++) player.AddTalentSkills(talent);
var after = Feel();
Print($"{before}\n{after}");
bool Is(float now, float share, float was) => MathF.Abs(now - was * share) < .001f * was;
Expect(Is(after.Wind, .2f, before.Wind), "the wind is weaker");
Expect(Is(after.Scope, .8f, before.Scope), "the scope brings targets closer by a quarter");
Expect(Is(after.Ring, 1.6f, before.Ring), "the shotgun spreads wider");
Expect(Is(after.Heart, .4f, before.Heart), "hearts come sooner");
Expect(after.Coins == 1400, "levels pay more");

string Makes(int talent) => Talents.Makes(DataManager.Instance.csvData!.GetTalentByID(talent)!, 4);
string[] told = [.. Enumerable.Range(1, 5).Select(Makes)];
Expect(told.SequenceEqual([$"{2 * after.Wind / before.Wind:0.0}", $"x{before.Scope / after.Scope:0.00}", $"x{after.Ring / before.Ring:0.0}", $"{after.Heart / 60:0}:00", $"+{Payment.WithBonus(DailyGold.Amount) - DailyGold.Amount}"]),
    $"the wheel tells what is felt: {string.Join(" ", told)}");
