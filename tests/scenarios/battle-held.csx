// While the bar, a purchase or a bonus is open, the clock of a level and its targets stand still, and go on from the same place; slow time stays
// slow. A spot that is left early or doesn't come brings nothing, opens nothing later, and leaves every button alive. What is open when the
// level is decided goes.
using System.Numerics;
using QV.Util;
using QVCore;
using vettle;

const int Payday = 36, Waves = 27, Rifle = 62, Slow = 901;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var save = Player.instance;
foreach (int id in new[] { 23, 2, 24, 1, 16 }) save.SetWeaponOwn(id);
save.SetDollars(15000, "test");

ShootView view = null!;
PlayerInfo Enter(int level, params int[] items)
{
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game" && World.FindAny<GameView>() != null, 5);
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [.. items], false, 0);
    StaticObjectManager.LoadBattleField();
    Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 20);
    view = World.FindAny<ShootView>()!;
    return view.mMediator.CurPlayer;
}

string Clock() => Find<Label>("time/countDown")?.Text ?? "";
Vector3[] Targets() => [.. view.targetMgr.GetRoundTargets(view.mMediator.CurPlayer.curRound).Where(t => !t.IsDead).Select(t => t.transCenter.Position)];
float Pace() => view.targetMgr.GetRoundTargets(view.mMediator.CurPlayer.curRound).Find(t => !t.IsDead)!.animSpeedRatio;        // trains rest now and then
float Moved(Vector3[] before) => before.Zip(Targets(), Vector3.Distance).DefaultIfEmpty().Max();

var player = Enter(Payday, Slow);
Until(() => view.timerEnable, 8);
Until(() => Pace() < 1, 4);
Until(() => Moves(.5) > .05f, 8);                // trains rest now and then
float slow = Pace();

// The bar, and a purchase over it.
save.SetWeaponBulletCount(2, 0);
save.OnBulletsRestore(2, QV.Util.Utils.GetCurrentTimeUnix());
Until(() => view.MayChangeWeapon, 8);
Tap("hud(Clone)/weapon");
Step(.4);
Holds("the bar is open", () =>
{
    Tap(World.FindAny<WeaponSysBattle>()!.Node.GetAll<DynamicWeaponItem>()[0].Node);
    Step(.5);
    Expect(World.FindAny<BuyBulletsPanel>() != null, "an empty weapon asks for coins");
});
Tap("btnBuy");
Until(() => World.FindAny<UIGetTips>() != null, 3);
Until(() => World.FindAny<UIGetTips>() == null, 5);
Key("Escape");
Until(() => World.FindAny<WeaponSysBattle>() == null, 1);
Expect(save.dollars == 15000 - 3000 && save.IsFullBullets(2) && player.weapon!.id == 2, "it is filled for 3000 coins, and in the player's hands");
save.SetWeaponBulletCount(23, 0);
save.OnBulletsRestore(23, QV.Util.Utils.GetCurrentTimeUnix());
Step(.5);
Tap("hud(Clone)/weapon");
Step(.4);
Key("Escape");
Step(.05);
Tap(World.FindAny<WeaponSysBattle>()!.Node.GetAll<DynamicWeaponItem>()[1].Node);
Until(() => World.FindAny<WeaponSysBattle>() == null, 1);
Expect(World.FindAny<BuyBulletsPanel>() == null, "nothing is bought from a bar that goes: the battle is on again");
Expect(slow < 1 && Pace() == slow, "slow targets stay slow");

// A spot that brings nothing.
foreach (string end in new[] { "none", "dismissed" })
{
    Until(() => Find("hud(Clone)/bonus") != null && !view.rewardCtrl.IsBusy, 3);
    Ad(end);
    Tap("hud(Clone)/bonus");
    Step(5);
    Expect(World.FindAny<BonusPanel>() == null && World.FindAny<Spot>() == null && !view.pauseCtrl.Pause, $"a spot that ends with {end} opens nothing");
    Expect(Find<Button>("hud(Clone)/bonus")!.Usable && view.MayChangeWeapon, "and every button is alive");
}
int seconds = player.initedSecord;
Bonus();
Expect(player.initedSecord == seconds + global::Bonus.Seconds, "a spot to its end brings time");
Expect(Find("hud(Clone)/bonus") == null, "once");

// The time is up while the bar comes.
Until(() => view.MayChangeWeapon, 5);
player.initedSecord = 0;
Tap("hud(Clone)/weapon");
Until(() => World.FindAny<CountdownSettlement>() != null || World.FindAny<FailPanel>() != null, 8);
Expect(World.FindAny<WeaponSysBattle>() == null && !view.pauseCtrl.Pause, "it makes way for the result");

player = Enter(Waves);
Until(() => Find("hud(Clone)/bonus") != null, 3);
var offer = view.rewardCtrl.btnAD.Get<Group>()!;
Press(320, 420);
Until(() => Find("hud(Clone)/cancel") != null, 3);
Expect(offer.Alpha == 0, "the way to put the weapon down takes the place of the bonus");
Release();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } && offer.Alpha == 1, 6);
int shots = player.ShotsLeft;
var kind = view.rewardCtrl.Type;
Bonus();
Print($"level {Waves} gives {kind}");
Expect(kind == Enum_RewardItemType.AttackRange ? save.shotgunRangeRatio == 3 : player.ShotsLeft == shots + 2, "it brings what it promises");

// The last shot decides nothing before he has what he asked for while it flew.
DataManager.Instance.csvData!.GetChallengeDataByID(Rifle)!.ConstraintValue = 1;
player = Enter(Rifle);
Until(() => Find("hud(Clone)/bonus") != null && view.MayChangeWeapon && DragProcessor.IsActivated, 9);
Aim(new Node("nothing") { LocalPosition = new(-27, 13, 60) });
Release();
Until(() => World.FindAny<Shooter>()!.bulletFlying, 2);
Bonus();
Until(() => view.MayChangeWeapon, 9);
Expect(player.ShotsLeft == global::Bonus.Shots && World.FindAny<ResurrectionPanel>() == null, "he shoots on");

float Moves(double time)
{
    var before = Targets();
    Step(time);
    return Moved(before);
}

void Bonus()
{
    Ad("earned");
    Tap("hud(Clone)/bonus");
    Until(() => World.FindAny<BonusPanel>() != null, 8);
    Step(.5);
    Holds("the bonus is open", () => { });
    Tap("btn_receive");
    Until(() => World.FindAny<BonusPanel>() == null, 2);
    Expect(!view.pauseCtrl.Pause, "the battle goes on");
}

void Holds(string when, Action then)
{
    string clock = Clock();
    var before = Targets();
    Step(2);
    then();
    Expect(Clock() == clock && Moved(before) < .001f, $"nothing moves while {when}");
}
