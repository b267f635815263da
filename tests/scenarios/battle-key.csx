// With a rifle gold isn't the end while the pig with the key can be hit, and nothing that follows takes away what was won.
#load "../levels.csx"
using System.Text.RegularExpressions;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Level = 237, Other = 327;             // their pigs hardly ever hide
const int DoublePoints = 903, DoubleCoins = 907;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 4);
var save = Player.instance;
Shooter shooter = null!;
ShootMediator battle = null!;
int Coins() => save.dollars + UIManager.TempCoins;
TargetObject? Pig(int wave = 0) => TargetManager.Instance(null)!.KeyPig(wave);

// Begins a level; its first shot is worth gold.
void WinGold(int level, int shots = 5, Func<Node?>? with = null, params List<int> items)
{
    if (Scenes.Current.Name != "Game") Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    var rules = DataManager.Instance.csvData!.GetChallengeDataByID(level)!;
    (rules.Condition, rules.ConstraintValue) = ([1, 2, 3], shots);
    shooter = BeginLevel(level, items);
    battle = TargetManager.Instance(null)!.mediator;
    Fire(with ?? (() => Standing(shooter).Where(t => t != Pig()).SelectMany(static t => t.targetCtrl!.colliders).FirstOrDefault(p => IsFree(shooter, p.collider))?.collider.Node));
    Expect(battle.CurPlayer.curScore >= 3, "one shot is worth gold");
}

void Fire(Func<Node?> goal)
{
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated && goal() != null, 9);
    Aim(Upwind(shooter, goal()!), within: .1f);
    Release();
    Step(.2);
    Until(() => !shooter.bulletFlying, 9);
}

void Enough(string what)
{
    Until(() => Find("enough(Clone)") != null, 3);
    Expect(Find("enough(Clone)/why") != null, "what another hit pays is said every time");
    Expect(!battle.isMatchEnd, what);
    Tap("enough(Clone)");
    Expect(Shooter.Trigger.Has(Hold.Over), what);
}

int coins = Coins();
WinGold(Level);
Enough("he may leave the pig its key");
Until(() => battle.isMatchEnd, 4);
Expect(save.Keys == 0 && !save.IsGetKey(Level) && Core.Player.getMedal(Level) == ShootPhase.Crown, "and has all but that");

coins = Coins();
WinGold(Level);
Expect(!battle.isMatchEnd && !Shooter.Trigger.Has(Hold.Over) && AlertTips.IsShown, "it goes on for the key, and says so");
Shot("key-left");
Expect(Core.Player.getMedal(Level) == ShootPhase.Crown && Coins() > coins, "what he has won by now is his");
coins = Coins();
var friend = TargetManager.Instance(null)!.targets.Find(static t => t.IsFriend)!;
for (int hits = 0; hits < 2; hits++) Fire(() => friend.transCenter);
Expect(friend.IsDead && !battle.isMatchEnd, "the friend falls");
Fire(() => Pig()?.transCenter);
Enough("with the pig's key he may end it");
Until(() => battle.isMatchEnd, 4);
Expect(save.Keys == 1 && save.IsGetKey(Level) && Core.Player.sParam is { dropKey: true, phase: ShootPhase.Crown }, "its key is his, and so is the crown");
Expect(Coins() - coins == Payment.OfPoints(5 + battle.CurPlayer.ShotsLeft * 5), "the pig pays by its points, and a shot left half a hit");

WinGold(Level);
Enough("where there is no pig any more, gold may be the end");

WinGold(Other, shots: 1);
Expect(Shooter.Trigger.Has(Hold.Over), "so it is without a shot for it");

WinGold(Other);
Expect(!Shooter.Trigger.Has(Hold.Over) && Find("enough(Clone)") is { IsShown: true }, "with one it is only if he wants it");
Pig()!.m_objShape.Shown = false;
Enough("nobody waits for a pig that has gone");
Until(() => battle.isMatchEnd, 4);
Expect(save.Keys == 1, "and its key is gone, too");

// What he hits after gold pays, but only the shots that are left fell what still stands. Whatever he has brought along: he has what he was told.
List<TargetObject> Toys() => TargetManager.Instance(null)!.ToysLeft(0);
foreach (List<int> items in (List<int>[])[[], [DoublePoints], [DoubleCoins], [DoublePoints, DoubleCoins]])
{
    string with = $"with items [{string.Join(", ", items)}]";
    int before = Coins(), times = items.Contains(DoubleCoins) ? 2 : 1;
    WinGold(Level, shots: 4, items: items);
    (coins, int points) = (Coins(), Core.Player.sParam.points);
    Until(() => Find("enough(Clone)/why/words") != null, 3);
    int[] told = [.. Regex.Matches(Find<Label>("enough(Clone)/why/words")!.Text, @"\d+").Select(static m => int.Parse(m.Value))];
    Fire(() => Toys().SelectMany(static t => t.targetCtrl!.colliders).FirstOrDefault(p => IsFree(shooter, p.collider))?.collider.Node);
    int shown = int.Parse(World.FindAny<UIShootResult>()!.points.Text);
    var (stood, left) = (Toys().Count, battle.CurPlayer.ShotsLeft);
    Enough("he has enough");
    Until(() => battle.isMatchEnd, 4);
    Step(4);
    Expect(stood > left && left > 0 && Toys().Count == stood - left, $"of {stood} toys {left} fall to the last shots, and {Toys().Count} stand");
    points = Core.Player.sParam.points - points;
    Expect(Coins() - coins == times * Payment.OfPoints(points + left * 5), $"{with} the hit after gold pays, and each shot left half as much");
    Expect(told is [10, var ten, var saved] && shown == points * ten / 10 && Coins() - coins == shown + left * saved, $"{with} he has {Coins() - coins} coins more, and was told {shown} and {string.Join(", ", told)}");
    Step(9);
    Shot($"paid-{string.Join('-', items)}");
    Expect(Find<Label>("paid/coins")!.Text == $"+{Coins() - before}", $"{with} the result has the same sum, not {Find<Label>("paid/coins")!.Text} for {Coins() - before}");
}

Core.ResLoader.LoadSceneAsync("Game");
Step(1);
WinGold(Other, with: () => Pig()!.transCenter);
Expect(shooter.camTrack.IsSlow, "the shot that brings gold and the pig decides the level, and is seen so");
Until(() => battle.isMatchEnd || Find("enough(Clone)") != null, 9);
