// The box of a boss holds the last piece of a friend's clothes. Back on the map the player hears that she helps him from now on.
#load "../tower.csx"
using QVCore;
using vettle;

const int Last = 804;
ContrastTest.Open("dungeon");
Core.Player.maxlevel = 52;
EnterTower();
Rest();
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
foreach (var piece in tables.MateEquipment) player.AddEquipmentFragments(piece.ID, piece.maxFragmentCount - (piece.ID == Last ? 3 : 0));
var friend = player.WearerOf(Last)!;
Expect(!player.IsComplete(friend), "she lacks some of it");

foreach (int cell in new[] { 2, 6 }) DungonManager.Instance.FinishBulletCell(cell);
DungonManager.Win(510, 8);
Core.ResLoader.LoadSceneAsync("Game");
OpenBox();
Step(3);
Rest();
Expect(player.IsComplete(friend), "the box has brought the rest");
Tap("backBtn");
Until(() => Find<Label>("UIGetTips(Clone)/behind/title") != null, 5);
Step(.5);
Shot("tower-clothes");
string title = Find<Label>("UIGetTips(Clone)/behind/title")!.Text;
Expect(title == $"{friend.givenName.ToUpperInvariant()} HELPS YOU!", $"the map says {title}");
Expect(UIManager.UIGetItems.Count == 0, "and nothing of what the box has shown by itself");
