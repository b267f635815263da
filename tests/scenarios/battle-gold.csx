// With the shotgun gold isn't the end while the crown can still be won, and nothing that follows takes the gold away.
#load "../levels.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Level = 8, Gold = 15;                 // less than one bunch

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 4);
var tables = DataManager.Instance.csvData!;
var (row, rules) = (tables.GetLevelByID(Level)!, tables.GetChallengeDataByID(Level)!);
row.AttributeValueData.Clear();
(row.fittedWeapon, row.roundTargetIds, rules.Condition) = ((int)Global.WeaponType.Shotgun, "1&2&3&4&5&6&7&8&9", [5, 10, Gold]);
tables.TargetGroup.RemoveAll(static member => member.GroupID == Level);
for (int i = 0; i < 9; i++)                     // three bunches of three
{
    tables.TargetGroup.Add(new() { ID = i + 1, GroupID = Level, TargetID = i + 1 });
    tables.TargetData.Add(new()
    {
        ID = i + 1, ResourceName = "balloon_red", Life = 1, Attrib = (int)TargetAttribs.IsPenetrative, Scale = 1, CtrlAniSpeed = 1,
        PosX = -7 + i / 3 * 7 + i % 3 * .9f, PosY = 3 + i % 2 * .9f, PosZ = 34 + i % 3,
    });
}
tables.Index();

Shooter shooter = null!;
ShootMediator battle = null!;
int Coins() => Player.instance.dollars + UIManager.TempCoins;
TargetObject[] Left() => [.. TargetManager.Instance(null)!.foundRealTarget(0)];

// Begins the level anew; its first shot is worth gold.
void WinGold(int shots, int crown)
{
    if (Scenes.Current.Name != "Game") Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Core.Player.levelMedalHelper.Clear();
    (rules.ConstraintValue, row.crownPower) = (shots, crown);
    shooter = BeginLevel(Level);
    battle = TargetManager.Instance(null)!.mediator;
    Fire(Left()[1].transCenter);
    Expect(battle.CurPlayer is { curScore: >= Gold, combo: 1 }, "one shot is worth gold");
}

void Fire(Node at)
{
    int before = shooter.mCurPlayer!.curArrow;
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated, 5);
    Aim(at);
    Release();
    Until(() => shooter.mCurPlayer.curArrow > before, 3);
    Step(.1);
}

int coins = Coins();
WinGold(shots: 5, crown: 2);
Expect(!battle.isMatchEnd && Left().Length == 6, "it goes on for the crown");
Expect(AlertTips.IsShown, "and says so");
Shot("gold");
Fire(Left()[1].transCenter);
Expect(battle.isMatchEnd && Left().Length == 3, "the crown ends it in the midst of a wave");
int five = row.AllCoins * 3 / 10 / 5 * 5, paid = row.AllCoins + (6 + 3) * five;           // six balloons, and three shots left
Expect(Core.Player.getMedal(Level) == ShootPhase.Crown && Coins() - coins == paid, $"gold, what he has hit and three shots left pay {paid}, once, not {Coins() - coins}");
Until(() => World.FindAny<CrownSettlementPanel>() != null, 6);

WinGold(shots: 2, crown: 3);
Expect(battle.isMatchEnd && Core.Player.getMedal(Level) == ShootPhase.Gold, "without shots for the crown gold ends it");

WinGold(shots: 5, crown: 3);
foreach (var target in Left()[..3]) target.Killed(0, 0, 1);
battle.OnTargetAutoDestory();
Step(.1);
Expect(battle.isMatchEnd && Core.Player.getMedal(Level) == ShootPhase.Gold, "so it does when too few are left for it");

WinGold(shots: 5, crown: 3);
coins = Coins();
Key("Escape");
Step(1);
Tap("ShootQuit/panel/leave");
Until(() => World.FindAny<ResultPanel>() != null, 6);
Shot("left");
Expect(Core.Player.getMedal(Level) == ShootPhase.Gold, "who leaves keeps his gold");
