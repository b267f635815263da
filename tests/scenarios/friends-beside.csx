// A friend's extra shot comes along into the race and onto the tower, where it spares a bullet. Up there the purse shows at first what he had, and
// then only grows.
#load "../race.csx"
#load "../tower.csx"
using QVCore;
using vettle;
using static vettle.DungonManager;

ContrastTest.Open("dungeon,ranking");
Core.Player.maxlevel = 52;
EnterTower();
ABTestSelect.UnLockMate(1);
var player = Player.instance;
var shooter = Fight(4);
int weapon = shooter.mCurPlayer!.weapon!.id;
Expect(shooter.mCurPlayer.ShotsLeft == 11, $"he has {shooter.mCurPlayer.ShotsLeft} shots, with hers");
for (int left = 10; left >= 9; left--)
{
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 9);
    Aim(Bunch(shooter), within: .1f);
    Release();
    Until(() => shooter.mCurPlayer.ShotsLeft == left, 9);
    Expect(BulletsOf(weapon) == left, $"{BulletsOf(weapon)} of his own are left after {11 - left}");
}
int before = player.dollars, seen = before;
WinBattle(shooter);
var purse = World.FindAny<DungonController>()!.textGolds;
for (float start = Time.Now; Time.Now - start < 6; Step())
{
    int says = int.Parse(purse.Text);
    Expect(says >= seen, $"the purse goes from {seen} to {says}");
    seen = says;
}
Expect(player.dollars == before + 2400 && seen == player.dollars, $"it says {seen} in the end");

Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
Step(1);
if (Find("backBtn") != null) Tap("backBtn");
var racer = EnterStage().mCurPlayer!;
int allowed = DataManager.Instance.csvData!.GetChallengeDataByID(racer.choosenFieldID)!.ConstraintValue;
Expect(racer.ShotsLeft == allowed + 1, $"a stage with {allowed} shots gives him {racer.ShotsLeft}");
