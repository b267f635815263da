// Without its layout neither the gold nor the weapon opens, and the map stays; without the row of his level there is no gold. A show that can't be shown
// brings nothing, and the button is alive.
#load "../gold.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 20;
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
string broken = Path.Combine(Storage.Folder, "broken");
var tables = DataManager.Instance.csvData!;
var row = tables.GetLevelByID(20)!;
tables.Level.Remove(row);
tables.Index();
Scenes.Load("Game");
Step(.5);
Expect(Find("btnAdGold") == null && Find("btnAdReward") != null, "nobody knows how much gold there would be");
tables.Level.Add(row);
tables.Index();
Scenes.Load("Game");
OpenWeapon();
Step(1);
Spoil("UnPack/Spot");
Tap("btnAd");
Step(1);
Expect(!Find<SpotButton>("btnAd")!.IsWaiting && UIManager.AdRewardCount == 0, "he may ask again");
Key("Escape");
Step(.5);
foreach (var (screen, button) in new[] { ("Prefabs/UI/AdGetGoldPanel", "btnAdGold"), ("UnPack/AdRewardPanel", "btnAdReward") })
{
    Spoil(screen);
    Tap(button);
    Step(.5);
    Expect(World.FindAny<GameView>() != null && World.FindAny<UIBookMarkPanel>() != null, "the map stays");
}
foreach (string name in new[] { "Spot", "AdGetGoldPanel", "AdRewardPanel" })
    Expect(errors.Count(e => e.Contains(name + ".xml")) == 1, $"{name}: there is one line in the log, not {string.Join('\n', errors)}");
Scenes.Load("Game");
Step(.5);
Expect(Find("btnAdGold") == null && Find("btnAdReward") == null, "and the buttons are gone with the next visit");

void Spoil(string path)
{
    string file = Path.Combine(broken, path + ".xml");
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, "nothing");
    Resources.AddFolder(broken);
}
