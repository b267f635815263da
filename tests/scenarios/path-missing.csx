// Without its screen a box or the machine pays at once, and without the path the map comes at once. Things show on the map as won. For what is no
// longer in the game there are coins.
#load "../story.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
player.AddEquipmentFragments(801, 9);           // he has long known the first friend
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
string broken = Directory.CreateDirectory(Path.Combine(Storage.Folder, "broken", "UnPack")).FullName;

Spoil("RewardBoxView");
var before = Win(18, key: false);
Expect(Gained(before) == 1, "the first card of the box is his");
Spoil("SlotMachine");
player.SetKeys(2);
before = Win(27, key: true);
Expect(player.Keys == 0 && Gained(before) > 0, "the machine takes its keys, and its prizes are his");
Spoil("BattleResultPanel");
before = Win(28, key: false);
Expect(Gained(before) == 1, "without a path the box is paid, too");
foreach (string name in new[] { "RewardBoxView", "SlotMachine", "BattleResultPanel" })
    Expect(errors.Count(e => e.Contains(name + ".xml")) == 1, $"{name}: there is one line in the log, not {string.Join('\n', errors)}");

int coins = player.dollars;
Prizes.Owe([new(RewardItemType.LevelItem, 1, 777)]);
Prizes.PayOwed();
Expect(player.dollars > coins && UIManager.UIGetItems.Count == 0, "an item that is gone has become coins");

Dictionary<string, int> Win(int level, bool key)
{
    Core.Player.maxlevel = level - 1;
    UIManager.HandleTempCurrency();
    var owned = Owned();
    owned["coins"] += DataManager.Instance.csvData!.GetLevelByID(level)!.AllCoins;
    Won(level, key: key);
    Home();
    Until(() => World.FindAny<MapView>() != null && World.FindAny<BattleResultPanel>() == null, 2);
    Step(3);
    return owned;
}

// Kinds of things that he has more of, beside keys.
int Gained(Dictionary<string, int> before) => Owned().Count(o => o.Key != "keys" && o.Value > before.GetValueOrDefault(o.Key));

void Spoil(string name)
{
    File.WriteAllText(Path.Combine(broken, name + ".xml"), "nothing");
    Resources.AddFolder(Path.GetDirectoryName(broken)!);
}
