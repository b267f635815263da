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
Expect(Find("btnAdReward") != null, "ducks bring the Stargazer");
Medals(10, ShootPhase.Gold);
var first = TreaseureManager.GetFirstTreasure()!;
int full = Enumerable.Range(1, TreaseureManager.Boxes).Where(box => TreaseureManager.CanOpen(first, box)).Sum(box => TreaseureManager.PrizeOf(first, box).Count);
Expect(full < 45, "the rifle of level 10 is used: no box makes a better one whole at once");
MedalsComeFirst();
Medals(11, ShootPhase.Silver);
Come();
Expect(Find("btnAdReward") != null, "ducks bring it also while its pieces lie in the boxes");
Expect(Find<Label>("allNumber")!.Text == "22/45" && Find("box1") == null && Find("box2") == null && Find("box3/noGet") != null, "the folded panel shows the last box alone");
Expect(Find("openBtn/redSign") != null && Nearest() == "openBtn", "a mark and the hand tell that another one is full");
Tap("openBtn");
Step(.5);
Expect(Find("box1/canGet") != null && Nearest() == "box1", "it is the first one");
Tap("box3");
Expect(Find<Label>("fragmentNum")!.Text == "+20", "a shut box tells what is in it");
Expect(Find<Label>("counted")!.Text == "22/45" && Find("box2")!.Get<TreasureBoxCtrl>()!.number.Text == "39", "and what it waits for");
Key("Escape");
Step(.3);
Expect(Find("gunTips") == null && Find("GameQuit") == null, "Escape closes that, and no more");
Tap("box1");
float seen = 0;
int coins = player.dollars;
for (float start = Time.Now; World.FindAny<TreasureAwardController>() is { } screen; Step(.05))
{
    Expect(Time.Now - start < 2, "who can't wait presses Space, and has it soon");
    Key("Space");
    if (seen == 0 && screen.mCardItm.Children[0].IsShown) seen = Time.Now;
}
Expect(Time.Now - seen > .5, $"and yet he sees for {Time.Now - seen:0.00} s what lay in the box");
Step(3);
Expect(player.GetFragmentCounts(Stargazer) == 8 && player.GetTreasureState(Stargazer) == 1, "the first box has eight pieces");
Expect(player.dollars + UIManager.TempCoins == coins, "and nothing else");
Tap("box1");
Step(1);
Expect(World.FindAny<TreasureAwardController>() == null, "it opens once");
Come();
Expect(Find<Label>("allNumber")!.Text == "22/45" && Find("openBtn/redSign") == null && Find("treasure/hand") == null, "then nothing is full");

Medals(60, ShootPhase.Crown);
Come();
Tap("openBtn");
Step(.5);
Expect(Nearest() == "box2", "the hand points at the second one");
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
Expect(player.dollars + UIManager.TempCoins == 0 && player.IsWeaponInUse(Stargazer), "he holds it, and what he has paid for the one before stays there");
Expect(Find<Label>("allNumber")!.Text == "60/6" && Find("crownIcon") != null && Find("box3/canGet") != null, "then crowns bring the Bunny's ears");
ABTestSelect.UnLockMate(-1);
Come();
Tap("openBtn");
Step(.5);
Expect(Find<Label>("allNumber")!.Text == "60/64" && Find("crownIcon") != null, "a weapon is left when all friends are dressed, at its own price");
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

/// What the hand points at.
string Nearest() => new[] { "openBtn", "box1", "box2", "box3" }.Where(n => Find(n) != null)
    .MinBy(n => MathF.Abs(Find("treasure/hand")!.Position.Y - Find(n)!.Position.Y))!;

static Node? WayOnFrom() => World.FindAny<RewardWeaponPanel>()?.btnGet.Node ?? World.FindAny<TreasureAwardController>()?.closeBtn.Node;
