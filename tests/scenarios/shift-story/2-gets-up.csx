// After a new start all is as it was. Who has won three nights is offered to get up again, once in a run of the game.
#load "../../shift.csx"
using QVCore;
using vettle;

const int Organ = 35;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var player = Player.instance;
int coins = player.dollars;
Expect(coins >= NightShift.Gold && player.GetMaxOrderId == 2 && player.CombatGun == Organ && Core.Player.maxLevelPractice == 1, "coins, gun and night are still there");
Core.Player.maxLevelPractice = 3;
Step(1);
Tap("splash/enter");
Until(() => Find("btnNight") != null, 8);
Step(1);
Tap("btnNight");
Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Tap("btnEnter");
var fighter = BeginNight().mCurPlayer!;
Until(() => World.FindAny<ReliveAdController>() != null, 90);
Step(1);
Shot("revival");
Expect(fighter.curHp <= 0 && !IsNightOver(), "he is down, and asked");
float before = TargetManager.Instance(null)!.targets.Sum(static t => t.m_objShape.Position.Z);
Step(12);
Expect(World.FindAny<ReliveAdController>() != null && before == TargetManager.Instance(null)!.targets.Sum(static t => t.m_objShape.Position.Z), "he may take his time");
Ad("earned");
Tap("mBtnRelive");
Until(() => fighter.curHp > 0, 9);
Expect(World.FindAny<ReliveAdController>() == null, "he is up again");
Until(() => fighter.curHp <= 0, 90);
Step(1);
Expect(World.FindAny<ReliveAdController>() == null, "and that happens once");
Until(IsNightOver, 5);
Step(1);
Key("Escape");
Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
Expect(Core.Player.maxLevelPractice == 3 && player.dollars == coins, "a lost night brings nothing");
