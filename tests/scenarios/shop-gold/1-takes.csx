// Gold from the map, by mouse alone: both heaps twenty times in a day, and again on the next one. What the purse says is what the player has.
#load "../../gold.csx"
using QVCore;
using Tool;
using vettle;

Clock("2026-03-01T08:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 13;
Scenes.Load("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Expect(Find("btnAdGold") == null, "before level 14 there is no gold");
Core.Player.maxlevel = 14;
Core.Player.asyncSave();
Scenes.Load("Game");
int small = DataManager.Instance.csvData!.GetLevelByID(14)!.AllCoins, purse = 0;
OpenGold();
Expect(Find("childFree") != null && Find("childAD") != null && Find("tipFree") == null && Find("tipAD") == null, "both are ready with the first picture");

// A show that is left early or doesn't come brings nothing, and counts for nothing.
foreach (string end in new[] { "dismissed", "none" })
{
    Ad(end);
    Tap("childAD");
    Expect(Find("childAD/loading") != null && Find("childAD/face") == null, "a ring turns");
    Until(() => Find("childAD/face") != null, 5);
    Has(0, 20, 20, $"after a show that ends with {end}");
}

// The small heap while the large one is asked for; Escape in the middle of a request opens nothing later.
Ad("none");
Tap("childAD");
Step();
Tap("childFree");
Step();
purse += small;
Expect(Find("childFree") == null && Find<Label>("tipFree/expiredTime")!.Text.StartsWith("00:02:5"), $"it waits three minutes, not {Find<Label>("tipFree/expiredTime")!.Text}");
Step(.5);
Expect(Find("childAD/loading") != null, "the other one still turns");
Key("Escape");
Ad("earned");
Step(6);
Expect(World.FindAny<Spot>() == null && World.FindAny<GameView>() != null, "no show opens over the map");
Has(purse, 19, 20, "after he has left");

for (int time = 0; time < 20; time++)
{
    Later(181);
    OpenGold();
    if (time < 19)
    {
        Tap("childFree");
        Step();
        purse += small;
    }
    Tap("childAD");
    purse += 4 * small;
    Until(() => Find("tipAD") != null, 9);
    Has(purse, Math.Max(0, 18 - time), 19 - time, $"after the large heap {time + 1}");
    if (time % 3 == 0) Key("Escape");           // while the coins are still flying
    Step(2.5);
    if (time % 3 == 0) Expect(Find<Label>("money/amount")!.Text == $"{purse}", $"on the map there are {Find<Label>("money/amount")!.Text}, and he has {purse}");
    else Expect(Find<Label>("purse/amount")!.Text == Global.GoldNumShow(purse), $"there lie {Find<Label>("purse/amount")!.Text}, and he has {purse}");
    if (time % 3 != 0) Key("Escape");
    Step(.5);
}
Later(181);
OpenGold();
Expect(Find<Label>("tipFree/expiredTime")!.Text == Find<Label>("tipAD/expiredTime")!.Text && Find("childFree") == null, "all are used up until the day ends");

// The day ends while the panel is open.
Clock("2026-03-01T23:59:57");
Step(1);
Expect(Find("childFree") == null, "not yet");
Clock("2026-03-02T00:00:01");
Step(1.1);
Expect(Find("childFree") != null && Find("childAD") != null, "a new day");
Has(purse, 20, 20, "on the new day");
Tap("childFree");
purse += small;

// The clock is put back by three days, and the time of the last heap lies ahead: it counts as now.
Clock("2026-02-27T12:00");
Step(1.1);
Expect(Find<Label>("tipFree/expiredTime")!.Text is "00:02:59" or "00:02:58", $"three minutes from now, not {Find<Label>("tipFree/expiredTime")!.Text}");
Later(182);
Step(1.1);
Expect(Find("childFree") != null, "and then it is ready");
Tap("childAD");
Until(() => Find("tipAD") != null, 9);
purse += 4 * small;
Has(purse, 19, 19, "before he leaves");
Keep("purse", purse);
Keep("time", $"{Time.UtcNow:s}");
Kill();

void Has(int coins, int free, int film, string when)
{
    var player = Player.instance;
    int has = player.dollars + UIManager.TempCoins;
    Expect(has == coins, $"{when} there should be {coins} coins, and there are {has}");
    Expect(player.GetAdsDayUse(DayKey.GetGoldFree) == free && player.GetAdsDayUse(DayKey.GetGoldAD) == film,
        $"{when} {free} and {film} should be left, and there are {player.GetAdsDayUse(DayKey.GetGoldFree)} and {player.GetAdsDayUse(DayKey.GetGoldAD)}");
}

void Later(int seconds) => Clock($"{Time.UtcNow.AddSeconds(seconds):s}");
