// A level against the clock pays for each target. The player takes the sum, or four times as much for a spot.
#load "../levels.csx"
using QVCore;
using vettle;

const int Price = 40;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var rules = tables.GetChallengeDataByID(1)!;
(rules.ConstraintType, rules.ConstraintValue) = ((int)Global.Enum_ConstraintType.Time, 14);
tables.GetLevelByID(1)!.timeTargetPrice = string.Join('|', tables.TargetData.Select(t => $"{t.ID}:{(int)Global.CurrencyType.Dollar}:{Price}"));

int Earn(string button)
{
    var shooter = Begin();
    for (int shot = 0; shot < 2; shot++)
    {
        Aim(Best(shooter)!.Node);
        Release();
        Until(() => shooter is { bulletFlying: false, Status: Shooter.Shoot_Status.Idle }, 8);
    }
    var view = World.FindAny<ShootView>()!;
    Until(() => !view.timerEnable, 25);
    view.OnFillBulletsEnd();                    // a weapon that was filled until now
    Press(320, 400);
    Step(.5);
    Release();
    Step(.1);
    Expect(!shooter.bulletFlying, "nobody shoots when time is up");
    Until(() => World.FindAny<CountdownSettlement>() != null, 5);
    int earned = World.FindAny<ShootView>()!.mMediator.acquireCurrency.Sum(c => c.value);
    Expect(earned >= Price && UIManager.TempCoins == earned, "what was earned is the player's");
    Until(() => Find(button) != null, 6);
    Step(.4);
    Shot($"payday-{button[^2..]}");
    Expect(Find<Label>("front/more")!.Text == $"{4 * earned}", "the button says what he has with a spot");
    Tap(button);
    if (button == "front/on") World.FindAny<CountdownSettlement>()!.clickToReceive.Fire();
    Until(() => Scenes.Current.Name == "Game", 15);
    Home();
    Step(2);
    return earned;
}

// Who hits nothing hears that time is up, too, and nothing about points, for there are none.
void EarnNothing()
{
    Begin();
    var view = World.FindAny<ShootView>()!;
    Until(() => view.timerEnable, 9);
    Until(() => World.FindAny<CountDownStart>()!.goTimeOut.IsShown, 20);
    Expect(World.FindAny<FailPanel>() == null, "the word comes before the panel");
    Until(() => World.FindAny<FailPanel>() != null, 5);
    string told = World.FindAny<FailPanel>()!.missing.Text;
    Expect(told != "" && !told.Any(char.IsDigit), $"a lost payday has no points: {told}");
    Step(1.5);
    Shot("payday-lost");
    Tap("again");
    Until(() => World.FindAny<FailPanel>() == null, 5);
}

Tap("splash/enter");
EarnNothing();
int first = Earn("front/on");
Expect(Player.instance.dollars == first, "it is paid once");
Core.Player.maxlevel = 0;                       // a payday that was passed comes no more
LevelEntry.Enter(1);
Ad("earned");
int second = Earn("front/more");
Expect(Player.instance.dollars == first + 4 * second, $"a spot makes it four times as much: {first} + 4 * {second}, not {Player.instance.dollars}");
