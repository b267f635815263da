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
Expect(left == false && AdManager.WasLeft, "he has left before the prize was his");
Expect(Ask("none", 3) == false && !AdManager.WasLeft, "and the next time there was none to leave");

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

// All are seen before one comes again, from the first level on. None plays with what the player hasn't met.
foreach (var (level, count, unknown) in new[] { (0, 3, "rings"), (1, 4, "crown"), (40, 9, "plates") })
{
    QVCore.Core.Player.maxlevel = level;
    var round = Enumerable.Range(0, count).Select(_ => Play()).ToList();
    Expect(round.Distinct().Count() == count && !round.Contains(unknown), $"after level {level} there are {count}: {string.Join(" ", round)}");
    Expect(round.TrueForAll(show => Play() == show), "and they come again in turn");
    Expect(!round.Contains("hearts"), "nobody plays with hearts for who has all of them");
}
PhysicalContrl.Lose();
Expect(Enumerable.Range(0, 10).Any(_ => Play() == "hearts"), "who lacks one sees how it comes back");

// After a lost level comes what would have helped there.
foreach (var (level, helps) in new[] { (38, "clocks"), (31, "jugs"), (23, "ducks"), (7, "ahead") })
{
    QVCore.Core.Player.LostLevel = level;
    string played = Play();
    Expect(played == helps, $"level {level} was lost, and he sees: {played}");
    Expect(Play() != played, "once is enough");
}

string Play()
{
    AdManager.instance.LoadAndShowRewardedAd(_ => { }, 3, new("3 more shots for you", Resources.Load<Sprite>("shells")));
    Until(() => World.Cover != null, 1);
    Expect(Find<Label>("Spot(Clone)/reward") is { Text: "3 more shots for you", Icon: var icon } && icon == Resources.Load<Sprite>("shells"), "the chip tells what comes");
    string show = Find("Spot(Clone)/stage")!.Children.Single().Get<ClipPlayer>()!.States[0].Name;
    Key("Escape");
    Step(.1);
    return show;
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
