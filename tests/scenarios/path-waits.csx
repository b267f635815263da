// When all that a level brings has been handed out, the path waits for the player: on to the next level, or once more into this one, unless it was a payday. Then he sees
// the map, and a little later the next level's card. What he does meanwhile counts more than that.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
MedalsComeFirst();
Core.Player.maxlevel = 4;

foreach (var (level, medal, isNew, why) in new[]
{
    (5, ShootPhase.Gold, true, "gold"), (14, ShootPhase.Crown, true, "a crown"), (5, ShootPhase.Silver, true, "silver"), (5, ShootPhase.Copper, true, "copper"),
    (5, ShootPhase.Gold, false, "a level of long ago"), (3, ShootPhase.Gold, true, "a friend who waits"), (26, ShootPhase.Gold, true, "a payday"),
    (10, ShootPhase.Gold, true, "a weapon, and a first full box on the map"), (15, ShootPhase.Gold, true, "a parachute"),
})
{
    Path(level, medal, isNew);
    Key("Escape");
    Step(.3);
    Expect(Find("GameQuit") == null && World.FindAny<ResultPanel>() != null, "who is in a hurry isn't asked whether he leaves the game");
    WaitForWayOn();
    if (World.FindAny<RewardWeaponPanel>() is { } weapon)
    {
        Tap(weapon.btnGet.Node);
        Step(1);
        Expect(World.FindAny<ResultPanel>()!.curWeapon.Children.Count == 0, "it hangs over the path no more");
    }
    Step(10);
    var path = World.FindAny<ResultPanel>();
    bool isPayday = level == 26;
    Expect(path != null, $"after {why} the path waits");
    Expect((path!.BtnNext.Node.IsShown, path.BtnReplay.Node.IsShown, path.BtnChallenge.Node.IsShown) == (!isPayday, !isPayday, isPayday), $"after {why} he has his choice");
    Tap(WayOn()!.Node);
    Expect(IsGone(within: .5), $"and one click leads on after {why}");
    float left = Time.Now;
    Until(() => World.FindAny<LevelCard>() != null, 3);
    Expect(Card(level + 1) && Math.Abs(Time.Now - left - 2.3f) < .2f, $"after {why} the next card comes {Time.Now - left:0.0} s later");
}
Step(9);
Expect(Card(16) && !LoadingView.IsUp, "the card waits for PLAY");

// No card comes behind something else that he has opened meanwhile. A level or a tab that is still locked is nothing else.
foreach (string other in new[] { "a level", "a later level", "a locked tab", "BtnWeapon", "btnSetting", "treasure/box3", "Escape" })
{
    int level = other == "a locked tab" ? 2 : 14;
    Path(level);
    WaitForWayOn();
    Tap("BtnNext");
    Expect(IsGone(within: .5), "the path is left");
    Step(1);
    if (other == "Escape") Key(other);
    else Tap(other switch { "a level" => CellOf(12).Node, "a later level" => CellOf(16).Node, "a locked tab" => Find("BtnMate")!, _ => Find(other)! });
    Step(3);
    if (other is "a later level" or "a locked tab") Expect(Card(level + 1), $"{other} doesn't keep the card away");
    else Expect(other == "a level" ? Card(12) : World.FindAny<LevelCard>() == null, $"{other} is what he has chosen");
    if (other != "Escape") continue;
    Key(other);                                 // the game asked whether he leaves
    Step(.5);
}

// Once more: the same level begins, and the coins of the first time are his by then.
Path(5);
WaitForWayOn();
int coins = Player.instance.dollars + UIManager.TempCoins;
Expect(UIManager.TempCoins > 0, "they are still aside");
Tap("BtnReplay");
Until(() => World.FindAny<Shooter>() != null, 20);
Expect(Core.Player.param.choosenFieldID == 5 && Player.instance.dollars == coins && UIManager.TempCoins == 0, "the same level begins, and nothing is lost");

// No key leads past a present: it opens it, waits while the coins are counted, and takes them.
foreach (string key in new[] { "Escape", "Space" })
{
    Path(15);
    Until(() => Find("BtnReward") != null, 9);
    Step(.3);
    coins = Player.instance.dollars;
    foreach (string next in new[] { key, "Escape", "Escape" })
    {
        Key(next);
        Step(.2);
        Expect(World.FindAny<CountdownSettlement>() != null && World.FindAny<ResultPanel>() != null, $"{key} opens the present, and Escape closes nothing");
    }
    Until(() => Find("front/on") != null, 6);
    Step(.3);
    Key(key);
    Until(() => World.FindAny<CountdownSettlement>() == null, 1);
    Expect(Player.instance.dollars == coins + RewardPath.CoinsOfParachute(15), $"{key} takes it");
    Step(.5);
    Key("Space");
    Expect(IsGone(within: 1), "and then leads on");
}

void Path(int level, ShootPhase medal = ShootPhase.Gold, bool isNew = true)
{
    Core.Player.maxlevel = isNew ? level - 1 : level + 3;
    Won(level, medal, targets: level == 26 ? 200 : 0);
    Until(() => World.FindAny<ResultPanel>() != null, 3);
}

bool IsGone(double within)
{
    for (float start = Time.Now; World.FindAny<ResultPanel>() != null && Time.Now - start < within;) Step(.1);
    return World.FindAny<ResultPanel>() == null;
}

bool Card(int level) => World.FindAny<LevelCard>()?.StageNum.Text == $"LEVEL {level}";
