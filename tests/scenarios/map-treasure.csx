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
Medals(11, ShootPhase.Silver);
Come();
Expect(Says() == "2 Open", "22 stars open two boxes");
Open();
Expect(player.GetFragmentCounts(Stargazer) == 10 && player.GetTreasureState(Stargazer) == 1 && Says() == "1 Open", "the first box has ten pieces");
Open();
Expect(Says() == "22/30", "the third one waits for more stars");
Tap("treasure/box");
Expect(World.FindAny<TreasureAwardController>() == null && Find<Label>("fragmentNum")!.Text == "+20", "a shut box tells what is in it");

Medals(60, ShootPhase.Crown);
Come();
Open();
Expect(player.IsWeaponOwn(Stargazer) && player.GetFragmentCounts(Stargazer) == 0, "45 pieces are the weapon");
Open();
Expect(player.GetTreasureState(801) == 1, "then the Bunny's ears follow");
ABTestSelect.UnLockMate(1);
ABTestSelect.UnLockMate(2);
Come();
Expect(Says() == "1 Open", "when she and the Police are dressed, crowns count");
player.SetFragmentCounts(Cracker, 99);
player.SetWeaponInStock(Cracker);
Open();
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

string Says() => $"{Find<Label>("treasure/box/ready")?.Text} {Find<Label>("treasure/box/name/text")!.Text}".Trim();

void Open()
{
    Tap("treasure/box");
    Until(() => WayOnFrom() is { } on && Pointer.Obstacle(on) == null, 6);
    Step(1.2);
    Tap(WayOnFrom()!);
    Step(3);                                    // what was won is shown
}

static Node? WayOnFrom() => World.FindAny<RewardWeaponPanel>()?.btnGet.Node ?? World.FindAny<TreasureAwardController>()?.closeBtn.Node;
