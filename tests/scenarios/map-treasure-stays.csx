// Nobody loses a box that he has nearly filled: when something else makes its thing whole, the same box holds the next thing. Prices follow each other.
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
Sees("39/45", isCrown: false, "and the next one costs a little more");
player.AddEquipmentFragments(Overall, 2);
Sees("39/45", isCrown: false, "also when its clothes are whole");

Medals(15, ShootPhase.Gold, from: 14);
OpenFull();
Expect(player.GetEquipmentFragments(Paws) == 1 && !TreaseureManager.IsWaiting, "they make room for the next ones");
Sees("0/3", isCrown: true, "and then crowns count");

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
