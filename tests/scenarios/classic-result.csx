// The older faces of a result: a level is lost and won by hand, and each button leads where it says, once, however hurried the hand is.
#load "../attic.csx"
#load "../levels.csx"
#load "../won.csx"
using QV.Data;
using QVCore;
using vettle;

var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
OpenMap("classic", 3);
Lose(BeginLevel(4), 4);
Step(1.5);
Shot("classic-lost");
Expect(PhysicalContrl.physicalVaule == 4, "a lost level costs a heart");
Hurry("BtnFailReplay");
Until(() => World.FindAny<FailPanel>() == null, 8);
Lose(Begin(), 4);
Step(1);
Hurry("BtnFailHome");
Until(() => World.FindAny<GameView>() != null, 8);
Expect(World.FindAny<ResultPanel>() == null && PhysicalContrl.physicalVaule == 3, "after a loss there is only the map");

Win(BeginLevel(4), 4);
Until(() => Find("tally/on") != null, 9);
Tap("tally/on");
Until(() => World.FindAny<WinOrLosePanel>() != null, 8);
Expect(RewardPath.Owed == 4, "the step is owed until the medal has landed");
Ready();
Shot("classic-won");
Expect(RewardPath.Owed == 0 && Core.Player.maxlevel == 4, "then it is handed out");
Hurry("BtnReplay");
Until(() => World.FindAny<Shooter>() != null, 12);
Expect(Core.Player.param.choosenFieldID == 4, "the same level begins once more");

Won(15);
Ready();
Until(() => Find("BtnReward") != null, 1);
int coins = Player.instance.dollars;
Hurry("BtnReward");
Until(() => Find("front/on") != null, 6);
Step(.3);
Hurry("front/on");
Until(() => World.FindAny<CountdownSettlement>() == null, 5);
Expect(Player.instance.dollars == coins + RewardPath.CoinsOfParachute(15), "the parachute pays once");
Hurry("BtnHome");
Back(isOffered: false);

Won(26, targets: 260);
Ready();
Expect(Find("BtnReplay") == null, "a payday can't be played again");
Hurry("BtnChallenge");
Back(isOffered: true);

Core.Player.maxlevel = 119;
Player.instance.SetDollars(300_000, "a script");
Won(120);
Until(() => World.FindAny<UnlockPanel>() != null, 4);
Step(1.5);
Shot("classic-unlocked");
var weapon = DataManager.Instance.csvData!.Weapon.Find(static w => w.unlockLevel == 120)!;
int purse = Player.instance.dollars;
Hurry("btnPurchase");
Until(() => Player.instance.IsWeaponOwn(weapon.id), 1);
Expect(Player.instance.dollars == purse - weapon.price, "what the level has unlocked can be bought at once, and once");
Until(() => Find("purchase") != null, 6);
Step(1);
Tap("purchase");
Until(() => World.FindAny<UnlockPanel>() == null, 3);
Home();
Until(() => World.FindAny<ResultPanel>() == null && !UIManager.HasTempCurrency, 8);

Won(5, ShootPhase.Copper);                      // an old one
Ready();
Hurry("BtnNext");
Back(isOffered: true);
Expect(Core.Player.maxlevel == 120 && errors.Count == 0, string.Join("; ", errors));

void Ready()
{
    Until(() => WayOn() is { Usable: true, Node.IsShown: true } on && Pointer.Obstacle(on.Node) == null, 4);
    Step(.5);
}

void Hurry(object button)
{
    var at = Pointer.MiddleOf(button as Node ?? Find($"{button}")!)!.Value;
    for (int i = 0; i < 3; i++)
    {
        Press(at.X, at.Y);
        Release();
    }
}

void Back(bool isOffered)
{
    Until(() => World.FindAny<ResultPanel>() == null, 2);
    Step(2.5);
    Expect(World.FindAny<LevelCard>() != null == isOffered, "the next level is offered to who wants to go on");
    World.FindAny<LevelCard>()?.CloseSelf();
    Until(() => !UIManager.HasTempCurrency, 5);
}
