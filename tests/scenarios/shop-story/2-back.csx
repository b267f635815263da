// After a restart everything is there, and no bag comes a second time.
#load "../../shop.csx"
using QVCore;
using vettle;

Map(45);
var save = Player.instance;
string items = string.Join(", ", DataManager.Instance.csvData!.LevelItem.Where(i => save.GetLevelItemCountByID(i.ID) > 0).Select(i => $"{i.ID} x{save.GetLevelItemCountByID(i.ID)}"));
Expect(save.dollars == 1920 && items == Kept<string>("items"), $"he has {save.dollars} and {items}");
Expect(World.FindAny<GameBGView>() is { btnInPurchase.Node.Shown: false }, "nothing is left to take");
