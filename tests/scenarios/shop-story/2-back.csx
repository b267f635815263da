// After a restart everything is there, and no bag comes a second time.
#load "../../shop.csx"
using QVCore;
using vettle;

Shop(45);
var save = Player.instance;
string items = string.Join(", ", DataManager.Instance.csvData!.LevelItem.Where(i => save.GetLevelItemCountByID(i.ID) > 0).Select(i => $"{i.ID} x{save.GetLevelItemCountByID(i.ID)}"));
Expect(save.dollars == 1920 && items == Kept<string>("items"), $"he has {save.dollars} and {items}");
Expect(World.FindAny<GiftBagView>() == null && Find("none") != null, "the shelf is empty");
Key("Escape");
Step(1);
Expect(World.FindAny<GameView>() != null && World.FindAny<AdBlockPanel>() == null, "Escape leads back to the map");
