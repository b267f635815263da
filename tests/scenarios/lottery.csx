// The lucky hat by mouse: every button, three cards and ten, for coins and for shows. It takes what it says, brings what it shows, and keeps its odds.
#load "../attic.csx"
using QVCore;
using vettle;

OpenMap("lottery", 14, 8000);
Expect(Find("btnLottery") == null, "it waits for level 15");
Core.Player.maxlevel = 15;
EnterMap();
Shot("lottery-map");
Tap("btnLottery");
Step(1.2);
Shot("lottery");

Tap("btnTip");
Step(.6);
Shot("lottery-odds");
var lines = Find("goTip/sheet/rows")!.Children.Where(c => c.Shown).Select(c => c.Find("share")!.Get<Label>()!.Text).ToArray();
Expect(lines.Length == LotteryPanelContrl.GetValidRewardDatas().Count, $"all that can be won stands in the list, and there are {lines.Length} lines");
Tap("btnTipClose");
Step(.5);

int pieces = Pieces();
float large = Find("hat")!.ToWorld.M22;
Draw("btnLottery3", 6500, 3);
Step(1.6);
Shot("lottery-three");
Expect(Pieces() > pieces, "pieces were won");
pieces = Pieces();
Ad("earned");
Tap("btnLotteryAd3");
Until(() => World.FindAny<Spot>() != null, 4);
Until(() => World.FindAny<Spot>() == null, 8);
Step(1);
Shot("lottery-doubled");
Expect(Pieces() > pieces, "and once more for the show");
Take();
Expect(MathF.Abs(Find("hat")!.ToWorld.M22 - large) < .01f, "the hat is as large as before");
Draw("btnLottery10", 1500, 10);
Step(2.6);
Shot("lottery-ten");
Take();
Draw("btnLottery3", 0, 3);
Key("Escape");
Until(() => Find("btnLotteryGet") != null, 3);
Key("Escape");                                  // takes the cards
Until(() => World.FindAny<UIGetLotteryReward>() == null, 3);
Tap("btnLottery10");
Step(.2);
Expect(World.FindAny<UIGetLotteryReward>() == null && Player.instance.dollars == 0, "nobody draws without coins");

Tap("btnAD10");
Until(() => World.FindAny<Spot>() != null, 4);
Until(() => World.FindAny<Spot>() == null, 8);
Until(() => Find("btnLotteryGet") != null, 5);
Take();
Expect(Find("btnAD10") == null && Find<Label>("countDownText")!.Text.StartsWith("11:59:"), "the next show waits for twelve hours");
Shot("lottery-waits");
Time.SetClock(Time.UtcNow.AddHours(12));
Step(1.1);
Expect(Find("btnAD10") != null, "and is there then");
Tap("btnClose");
Until(() => World.FindAny<GameView>() != null && World.FindAny<LotteryPanelContrl>() == null, 3);
Step(.5);
Expect(Find("btnLottery") != null && World.FindAny<vettle.UIGetTips>() == null, "back on the map, which doesn't show it all once more");

// 10,000 draws against the odds that are told.
var rows = LotteryPanelContrl.GetValidRewardDatas();
var drawn = LotteryPanelContrl.GetRewardsInfo(10000).CountBy(static r => r.ID).ToDictionary();
foreach (var row in rows)
{
    double told = row.RewardWeights * 100.0 / LotteryPanelContrl.GetAllWeight(rows), came = drawn.GetValueOrDefault(row.ID) / 100.0;
    Expect(Math.Abs(told - came) < 1.5, $"{row.Name} is told to come {told:0.0} times of a hundred, and comes {came:0.0} times");
}

// Who has everything gets coins.
foreach (var row in DataManager.Instance.csvData!.RewardDatas)
    if (row.RewardType == 0) Player.instance.SetFragmentCounts(row.RewardID, 99);
    else Player.instance.AddEquipmentFragments(row.RewardID, 99);
Player.instance.SetDollars(1500, "a script");
var cards = LotteryPanelContrl.Draw(LotteryPanelContrl.LotteryType.Lottery_3, isAd: false);
Expect(cards.Count == 3 && Player.instance.dollars == 3 * LotteryPanelContrl.Consolation, $"three cards are {Player.instance.dollars} coins");

void Draw(string button, int left, int cards)
{
    Tap(button);
    Step(.1);
    Expect(Player.instance.dollars == left, $"{left} coins are left, and there are {Player.instance.dollars}");
    Expect(World.FindAny<UIGetLotteryReward>()!.Node.GetAll<LotteryRewardItem>(hidden: true).Count() == cards + 1, $"{cards} cards come, copied from one");
}

void Take()
{
    Tap("btnLotteryGet");
    Until(() => World.FindAny<UIGetLotteryReward>() == null, 3);
    Step(.5);
}

static int Pieces() => DataManager.Instance.csvData!.RewardDatas.Sum(static r =>
    r.RewardType == 0 ? Player.instance.GetFragmentCounts(r.RewardID) : Player.instance.GetEquipmentFragments(r.RewardID));
