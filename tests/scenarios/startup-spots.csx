// A spot stops the game, brings a reward when it was seen to its end, and never comes unasked.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);

bool? Ask(string? end, double seconds)
{
    bool? earned = null;
    if (end != null) Ad(end);
    AdManager.instance.LoadAndShowRewardedAd(e => earned = e, 3);
    Step(.1);
    float now = Time.Now;
    Step(.5);
    Expect(end == "none" || Time.Now == now, "the game stands still under a spot");
    Until(() => earned != null, seconds);
    Step();
    Expect(World.Cover == null, "the spot is gone");
    return earned;
}

Expect(Ask(null, 8) == true, "some seconds bring the reward");
Expect(Ask("dismissed", 1) == false, "who leaves early gets nothing");
Expect(Ask("none", 3) == false, "without a spot the player hears so");

// Who closes one too early hears that, and not when there is none the next time.
bool? left = null;
Ad("earned");
AdManager.instance.LoadAndShowRewardedAd(e => left = e, 3);
Step(1);
Key("Escape");
Until(() => left != null, 2);
Expect(left == false && Spot.WasLeft, "he has left before the prize was his");
Expect(Ask("none", 3) == false && !Spot.WasLeft, "and the next time there was none to leave");

// Only one is on its way, and who asked first hears that nothing came. What is taken back comes to nobody.
string heard = "";
Ad("none");
AdManager.instance.LoadAndShowRewardedAd(e => heard += $"first {e} ", 3);
Step(.5);
AdManager.instance.LoadAndShowRewardedAd(e => heard += $"second {e} ", 3);
Expect(heard == "first False ", $"the first one is told at once, not: {heard}");
Ad("earned");
Until(() => heard.Contains("second"), 8);
Expect(heard == "first False second True ", $"and the second one gets his: {heard}");
Ad("none");
AdManager.instance.LoadAndShowRewardedAd(e => heard += "third", 3);
AdManager.instance.CancelRewardedAdLoadAndPlay();
Ad("earned");
Step(5);
Expect(World.Cover == null && !heard.Contains("third"), "nothing comes later");

// What he has just read elsewhere comes after what is new to him.
string rule = Advice();
Settings.Set("LITTLE_SHOWS", "");
LoadingView.Read.Add(rule);
Expect(Advice() != rule, $"he has read \"{rule}\"");
Settings.Set("LITTLE_SHOWS", "");

// All are seen before one comes again, from the first level on. None explains what the player hasn't met.
foreach (var (level, count, unknown) in new[] { (0, 3, "middle"), (1, 4, "crown"), (40, 9, "settle") })
{
    QVCore.Core.Player.maxlevel = level;
    var round = Enumerable.Range(0, count).Select(_ => Advice()).ToList();
    Expect(round.Distinct().Count() == count && !round.Exists(a => a.Contains(unknown)), $"after level {level} there are {count}: {string.Join(" ", round)}");
    Expect(round.TrueForAll(a => Advice() == a), "and they come again in turn");
    Expect(!round.Exists(static a => a.Contains("heart")), "nobody explains hearts to who has all of them");
}
PhysicalContrl.Lose();
Expect(Enumerable.Range(0, 10).Any(_ => Advice().Contains("heart")), "who lacks one hears when it comes back");

// A prize costs five seconds, and who leaves a longer story then has it.
bool? paid = null;
Settings.Set("LITTLE_SHOWS", "0 1 3 4 5 6 7 8 9 10 11 12 13 14 15 16");
AdManager.instance.LoadAndShowRewardedAd(e => paid = e, 3);
Step(5.5);
Expect(World.Cover != null && paid == null, "the story goes on");
Tap("Spot(Clone)/close");
Step(.1);
Expect(paid == true, "and the prize is his");
foreach (var (level, advice) in new[] { (38, "alarm"), (31, "jug"), (23, "two with one shot"), (7, "ahead of it") })
{
    QVCore.Core.Player.LostLevel = level;
    string told = Advice();
    Expect(told.Contains(advice, StringComparison.OrdinalIgnoreCase), $"level {level} was lost, and he hears: {told}");
    Expect(Advice() != told, "once is enough");
}

string Advice()
{
    AdManager.instance.LoadAndShowRewardedAd(_ => { }, 3, new("3 more shots for you", Resources.Load<Sprite>("shells")));
    Until(() => World.Cover != null, 1);
    Expect(Find<Label>("Spot(Clone)/reward") is { Text: "3 more shots for you", Icon: var icon } && icon == Resources.Load<Sprite>("shells"), "the chip tells what comes");
    string advice = Find<Label>("words/text")!.Text;
    Key("Escape");
    Step(.1);
    return advice;
}

int closed = 0;
AdManager.instance.ShowInterstitialAd(() => closed++);
Step(.1);
Expect(closed == 1 && World.Cover == null, "nobody is interrupted");
Ad("earned");
AdManager.instance.ShowInterstitialAd(() => closed++);
Step(.1);
Expect(World.Cover != null && closed == 1, "a script may ask for it");
Tap("Spot(Clone)/close");
Step(.1);
Expect(closed == 2, "it can be closed at once");

// After a won level the game may interrupt, but not somebody who has gone on.
Ad("earned");
Messenger.Broadcast("BATTLE_END", 1);
Messenger.Broadcast("UI_OPEN", UIEnum.Level);
Step(1);
Expect(World.Cover == null, "the map is open already");
Messenger.Broadcast("BATTLE_END", 2);
Step(.1);
Expect(World.Cover != null, "after the level");
Key("Escape");
Step(.1);
Expect(World.Cover == null && Find("GameQuit") == null, "Escape closes the spot alone");

bool? taken = null;
StoreSheet.Offer(DataManager.Instance.csvData!.PurchaseGoods[0], t => taken = t);
Step(.5);
Tap("StoreSheet(Clone)/sheet/take");
Step(.3);
Expect(taken == true && World.Cover == null, "the offer is taken");
Expect(File.ReadAllText(Path.Combine(Storage.Folder, "events.log")).Contains("EVT_INT_LEVEL_END"), "it is noted");
