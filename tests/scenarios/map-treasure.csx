// Treasure beside the map: medals fill three boxes, and their pieces make a weapon, which is the player's at once. Then the next thing follows.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Stargazer = 31, Cracker = 38;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Medals(9, ShootPhase.Gold);
Come();
Expect(Find("treasure") == null, "nine levels are not enough");
Expect(Find("btnAdReward") != null, "ducks bring pieces of the Stargazer");
Medals(10, ShootPhase.Gold);
var first = TreaseureManager.GetFirstTreasure()!;
int full = Enumerable.Range(1, TreaseureManager.Boxes).Where(box => TreaseureManager.CanOpen(first, box)).Sum(box => TreaseureManager.PrizeOf(first, box).Count);
Expect(full + 4 * UIManager.AdRewardPieces(Stargazer) < 45, "the rifle of level 10 is used: no box makes a better one whole at once, not even after four shows");
MedalsComeFirst();
Medals(11, ShootPhase.Silver);
Come();
Expect(Find<Label>("allNumber")!.Text == "15/15" && Find("box1/canGet") != null && Find("box3") == null, "22 medals fill the next box, and the folded panel shows that one");
Expect(Find("btnAdReward") == null, "nobody shoots ducks for what lies in the next box");
Tap("openBtn");
Step(.5);
Tap("box3");
Expect(Find<Label>("fragmentNum")!.Text == "+20", "a shut box tells what is in it");
Expect(Find<Label>("counted")!.Text == "22/45", "and what it waits for");
Key("Escape");
Step(.3);
Expect(Find("gunTips") == null && Find("GameQuit") == null, "Escape closes that, and no more");
Tap("box1");
float seen = 0;
for (float start = Time.Now; World.FindAny<TreasureAwardController>() is { } screen; Step(.05))
{
    Expect(Time.Now - start < 2, "who can't wait presses Space, and has it soon");
    Key("Space");
    if (seen == 0 && screen.coins.Node.IsShown) seen = Time.Now;
}
Expect(Time.Now - seen > .5, $"and yet he sees for {Time.Now - seen:0.00} s what lay in the box");
Step(3);
Expect(player.GetFragmentCounts(Stargazer) == 8 && player.GetTreasureState(Stargazer) == 1, "the first box has eight pieces");
Tap("box1");
Step(1);
Expect(World.FindAny<TreasureAwardController>() == null, "it opens once");
Come();
Expect(Find("box1") == null && Find("box2/noGet") != null && Find<Label>("allNumber")!.Text == "22/39", "then the second one is next");

Medals(60, ShootPhase.Crown);
Come();
Tap("openBtn");
Step(.5);
Expect(MathF.Abs(Find("treasure/hand")!.Position.Y - Find("box2")!.Position.Y) < 40, "the hand points at the second one");
var pea = TableData.Now.GetWeaponByid(1)!;
player.SetDollars(pea.price, "gift");
Payment.Improve(pea);
Open(2);
Tap("box3");
float came = 0;
for (float start = Time.Now; came == 0 || World.FindAny<RewardWeaponPanel>() is { btnGet.Usable: true }; Step(.05))
{
    Expect(Time.Now - start < 4, "who can't wait has his rifle soon");
    Key("Space");
    Press(480, 126);                            // where the button comes that takes it
    Release();
    if (came == 0 && World.FindAny<RewardWeaponPanel>() != null) came = Time.Now;
}
Expect(Time.Now - came > .5, $"and yet he sees for {Time.Now - came:0.00} s what he is asked");
Step(3);
Expect(player.IsWeaponOwn(Stargazer) && player.GetFragmentCounts(Stargazer) == 0, "45 pieces are the weapon");
int coins = pea.price + Payment.OfPrize((2 + 3) * TableData.Now.GetLevelByID(Core.Player.maxlevel)!.AllCoins);
Expect(player.dollars == coins && Find<Label>("money/amount")!.Text == $"{coins}", "what he has paid for the one before is in his purse again, and the coins of two boxes");
Expect(Find<Label>("allNumber")!.Text == "3/3" && Find("crownIcon") != null, "then crowns bring the Bunny's overall");
ABTestSelect.UnLockMate(-1);
Come();
Tap("openBtn");
Step(.5);
Expect(Find<Label>("allNumber")!.Text == "3/3" && Find("crownIcon") != null, "the same box holds a weapon, when all friends are dressed");
player.SetFragmentCounts(Cracker, 30);
player.SetWeaponInStock(Cracker);
Open(1);
Expect(player.IsWeaponOwn(Cracker), "who had all pieces and no money has it with the first box");

void Medals(int levels, ShootPhase medal)
{
    for (int level = 1; level <= levels; level++) Core.Player.levelMedalHelper[level] = new() { ID = level, Medal = medal };
    Core.Player.maxlevel = levels;
}

void Come()
{
    Scenes.Load("Game");
    Step(1);
}

void Open(int box)
{
    Tap($"box{box}");
    Until(() => WayOnFrom() is { } on && Pointer.Obstacle(on) == null, 6);
    Step(1.2);
    Tap(WayOnFrom()!);
    Step(3);                                    // what was won is shown
}

static Node? WayOnFrom() => World.FindAny<RewardWeaponPanel>()?.btnGet.Node ?? World.FindAny<TreasureAwardController>()?.closeBtn.Node;
