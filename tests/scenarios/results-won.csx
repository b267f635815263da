// What a won level pays: at once and in full, whatever multiplies it and however early the player goes on. Who can wait is led on when he has seen it.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Level = 4;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
Core.Player.create(1, 100, 100, 100, Level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
var row = DataManager.Instance.csvData!.GetLevelByID(Level)!;
(row.coinsStar1, row.coinsStar2, row.coinsStar3) = (30, 60, 90);
var menu = World.FindAny<GameView>()!.Node;
menu.Shown = false;
int ends = 0;

SettlePanel Open(ShootPhase phase, int rate = 0)
{
    (UIManager.TempCoins, ends) = (0, 0);
    var result = new PlayerShootParam { phase = phase, goldItemRate = RewardRandomInfo.TakeFactor(Level, rate), residueBullets = 2 };
    UIManager.Earn(result);
    var panel = Resources.Load<Node>(phase == ShootPhase.Crown ? "UnPack/SettlePanelOfCrown" : "UnPack/SettlePanelOfWinNew")!.Instantiate().Get<SettlePanel>()!;
    if (panel is GameWinSettle win) win.SettleAniPlay(result, () => ends++);
    else ((CrownSettlementPanel)panel).OnCrownEnter(result, DataManager.Instance.csvData!.GetChallengeDataByID(Level)!, () => ends++);
    return panel;
}

foreach (var (phase, drawn, rate, coins) in new[]
{
    (ShootPhase.Copper, 0, 0, 30), (ShootPhase.Silver, 0, 2, 180), (ShootPhase.Gold, 100, 0, 360), (ShootPhase.Gold, 200, 2, 1080), (ShootPhase.Crown, 100, 0, 360),
})
{
    if (drawn > 0) RewardRandomInfo.SetRewardID(Level, drawn);
    var panel = Open(phase, rate);
    Expect(UIManager.TempCoins == coins, $"{phase} pays {coins}, not {UIManager.TempCoins}");
    Expect(RewardRandomInfo.CheckReward(Level) == LotteryResults.RewardNone, "what was drawn counts once");
    Step(.5);
    panel.mButton.Fire();
    panel.mButton.Fire();
    Step(10);
    Expect(ends == 1 && UIManager.TempCoins == coins, "going on early loses nothing, and happens once");
    Expect(Find<Label>("paid/coins")!.Text == $"{coins}", "the player reads the same sum");
    panel.Node.DestroyNow();
}

MedalsComeFirst();
Core.Player.levelMedalHelper[Level] = new() { ID = Level, Medal = ShootPhase.Crown };
foreach (var (max, phase, counted) in new[]
{
    (Level, ShootPhase.Silver, ""), (Level, ShootPhase.Crown, ""),
    (Openings.Treasures, ShootPhase.Silver, "3/45"), (Openings.Treasures, ShootPhase.Crown, "3/45"),
    (Openings.Treasures + 1, ShootPhase.Crown, "1/6"),
})
{
    if (counted == "1/6")           // he has all that medals bring before that
        while (TreaseureManager.GetFirstTreasure() is { exchangeType: not (int)Global.TreasureExchangeType.Crown } had) DataManager.Instance.csvData!.TreasureBox.Remove(had);
    Core.Player.maxlevel = max;
    var read = Open(phase);
    Step(4);                                    // the medals of this level fly there
    string said = read.counted.Node.IsShown ? read.counted.Text : "";
    Expect(said == counted, $"after level {max} he reads what that is good for: {counted}, not {said}");
    var treasure = menu.GetBelow<TreasureController>(hidden: true)!;
    treasure.RefreshBoxInfo();
    Expect(counted == "" || said == treasure.allNumber.Text, "and the map says the same");
    read.Node.DestroyNow();
}

// The shots that he has left are counted down. Who was a hit short of gold reads it there, and who has hit everybody reads what else there is.
foreach (var phase in new[] { ShootPhase.Copper, ShootPhase.Crown })
{
    var counts = Open(phase);
    var left = Find<Label>("panel/saved/count")!;
    Expect(left is { Text: "x2", Node.IsShown: true }, $"after {phase} two shots are left");
    Until(() => left.Text == "x1", 3);
    Until(() => left.Text == "x0", 3);
    counts.Node.DestroyNow();
}
foreach (var (score, most, earlier, says) in new[]
{
    (80, 0, ShootPhase.None, "5 more for gold"), (50, 0, ShootPhase.None, null), (80, 0, ShootPhase.Gold, null),
    (50, 80, ShootPhase.None, "Gold takes a stronger weapon"), (50, 85, ShootPhase.None, "Some spots bring more points"),
})
{
    var close = Resources.Load<Node>("UnPack/SettlePanelOfWinNew")!.Instantiate().Get<GameWinSettle>()!;
    close.SettleAniPlay(new() { phase = ShootPhase.Silver, goldItemRate = 1, score = score, GoldScore = 85, most = most, earlier = earlier }, static () => { });
    Expect((close.near.Node.IsShown ? close.near.Text : null) == says, $"{score} of 85, and {most} at best: {says ?? "nothing"}");
    close.Node.DestroyNow();
}

// Each panel ends by itself, and lets him see what the draw makes of his coins before that.
foreach (var (phase, drawn, seconds) in new[] { (ShootPhase.Gold, 0, 3.3), (ShootPhase.Gold, 100, 4.9), (ShootPhase.Crown, 0, 4.5), (ShootPhase.Crown, 100, 6.1) })
{
    if (drawn > 0) RewardRandomInfo.SetRewardID(Level, drawn);
    var panel = Open(phase);
    float opened = Time.Now;
    Until(() => ends > 0, 9);
    Expect(Math.Abs(Time.Now - opened - seconds) < .1, $"{phase} ends after {Time.Now - opened:0.0} s, not {seconds}");
    Step(3);
    Expect(ends == 1, "and once");
    panel.Node.DestroyNow();
}

// With a shotgun the crown stands over the cells that it has taken.
(row.fittedWeapon, row.crownPower) = ((int)Global.WeaponType.Shotgun, 3);
var crowned = (CrownSettlementPanel)Open(ShootPhase.Crown);
Expect(crowned.go_energy.IsShown && !crowned.go_heart.IsShown && crowned.go_energy.Children.Count(static cell => cell.IsShown) == 3, "there are three of them");
crowned.Node.DestroyNow();
row.fittedWeapon = 0;

// A click beside the buttons ends the count, and no more.
var hurried = Open(ShootPhase.Gold);
Step(.6);
Press(20, 500);
Release();
Step(.2);
Expect(Find<Label>("paid/coins")!.Text == "180", "the whole sum is there");
Step(1.5);
Expect(ends == 0, "and can be read");
hurried.Node.DestroyNow();

SettlePanel.isNeedSelect = true;
var question = Open(ShootPhase.Gold);
Step(9);
Expect(ends == 0, "a question waits for its answer");
Expect(Find<Label>("tally/twice")!.Text == "360", "which says what a spot makes of the coins");
Shot("asked");
Ad("earned");
Tap("tally/twice");
Until(() => ends == 1, 11);
Expect(UIManager.TempCoins == 360, "a spot doubles the coins");
