// Who fells the boss has won, even when nobody else was hit.
#load "../levels.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
DungonManager.Instance.BuildDungon(refresh: true);
LevelEntry.EnterCell(510, 2);
var shooter = Begin();
var player = shooter.mCurPlayer!;
var boss = Standing(shooter).Single(t => t.MaxLife == 5);
int Hearts() => boss.Hearts!.row.Children.Count(static heart => heart.Children[0].Shown);
var score = World.FindAny<ShootView>()!.scoreView;
Expect(boss.Hearts!.Node.IsShown && Hearts() == 5 && score.Node.IsShown && score.Score.Text == $"{player.curScore}/110", "his hearts are seen from the start, below the points");
for (int hits = 0; hits < 5; hits++)
{
    Expect(player.curScore < 110 && !Shooter.Trigger.Has(QV.Util.Hold.Over), $"{hits} hits don't win: {player.curScore} points");
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 9);
    Aim(boss.transCenter, within: .1f);
    Release();
    Step(.2);
    Until(() => shooter is { bulletFlying: false, isFillingBullet: false }, 9);
    Expect(Hearts() == 4 - hits, $"{hits + 1} hits have broken as many hearts: {Hearts()} are left");
    if (hits == 4) Shot("felled");
    Step(.3);
}
Expect(boss.IsDead && player.curScore == 110 && Shooter.Trigger.Has(QV.Util.Hold.Over), $"the boss's last hit wins: {player.curScore} points");

// Another weapon brings no points to a battle that has begun. The next one begins with it, and with what it brings.
const int Lighthouse = 22;
Until(() => World.FindAny<DungonSettlePanel>() is { mButton.Node.IsShown: true }, 9);
Expect(World.FindAny<DungonSettlePanel>()!.title.Text == "BOSS BEATEN!", "the greater news is told at once");
Tap("mButton");
Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 9);
Step(1);
Player.instance.SetDungonBullet(Lighthouse, 0);
LevelEntry.EnterCell(501, 3);
player = Begin().mCurPlayer!;
Step(2);
int before = player.curScore;
bool isTaken = false;
World.FindAny<ShootView>()!.TakeOtherWeapon(Lighthouse, () => isTaken = true);
Until(() => isTaken, 5);
Step(2);
Expect(player.weapon!.id == Lighthouse && player.curScore == before, $"he has {player.curScore} points, as before: {before}");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 9);
Step(1);
LevelEntry.EnterCell(501, 3);
player = Begin().mCurPlayer!;
Until(() => player.weapon!.id == Lighthouse && player.curScore > before && player.curScore == RewardRandomInfo.PointsAtStart(player.weapon, 501), 4);
