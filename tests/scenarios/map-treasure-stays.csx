// Nobody loses a box that he has nearly filled: when something else makes its thing whole, the same box holds the next thing. That happens once for each box.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Stargazer = 31, Overall = 802, Paws = 803;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
MedalsComeFirst();
foreach (var clothes in TableData.Now.TreasureBox.Where(static t => t.gunID is Overall or Paws))
    clothes.fragmentCount1 = clothes.fragmentCount2 = clothes.fragmentCount3 = 1;                 // and these lie in three boxes, too
var player = Player.instance;
Medals(11, ShootPhase.Silver);
TreaseureManager.Open(TreaseureManager.GetFirstTreasure()!, 1);
Sees("22/39", isCrown: false, "he collects for the second box of the rifle");
player.SetWeaponOwn(Stargazer);                 // shows have brought the rest
Sees("22/39", isCrown: false, "that box is still there");
Tap("openBtn");
Step(.5);
Tap("box1");
Expect(Find<Label>("fragmentNum")!.Text == "+1" && Find<Label>("counted")!.Text == "22/39", "and holds the first clothes");
Shot("stays");

Medals(13, ShootPhase.Gold);
Sees("39/39", isCrown: false, "it is full when it would have been");
OpenFull();
Expect(player.GetEquipmentFragments(Overall) == 1 && TreaseureManager.FullBox(TreaseureManager.GetFirstTreasure()!) == 0, "it opens once");
Sees("0/5", isCrown: true, "and the next one has its own price");

Medals(4, ShootPhase.Crown);
player.AddEquipmentFragments(Overall, 2);
Sees("4/5", isCrown: true, "crowns count on, too, though the next thing takes medals");
Medals(17, ShootPhase.Gold, from: 5);
Sees("51/51", isCrown: false, "who has enough of those needn't wait");
OpenFull();
Expect(player.GetEquipmentFragments(Paws) == 1 && !TreaseureManager.IsWaiting, "and opens it");
Sees("4/5", isCrown: true, "the one with crowns is still there");

void Medals(int levels, ShootPhase medal, int from = 1)
{
    for (int level = from; level <= levels; level++) Core.Player.levelMedalHelper[level] = new() { ID = level, Medal = medal };
    Core.Player.maxlevel = Math.Max(levels, Core.Player.maxlevel);
}

void Sees(string fill, bool isCrown, string text)
{
    Scenes.Load("Game");
    Step(1);
    Expect(Find<Label>("allNumber")!.Text == fill && Find("crownIcon") != null == isCrown, $"{text}: {Find<Label>("allNumber")!.Text}");
}

static void OpenFull() => TreaseureManager.Open(TreaseureManager.GetFirstTreasure()!, TreaseureManager.FullBox(TreaseureManager.GetFirstTreasure()!));
