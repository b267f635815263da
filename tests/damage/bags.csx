// Takes bags by mouse, goes back to the map and comes again, until somebody kills it. First it says what the save has too much or too little of.
#load "../shop.csx"
using vettle;

var panel = Shop(60);
var save = Player.instance;
var bags = DataManager.Instance.csvData!.PurchaseGoods;
int off = save.dollars - bags.Sum(b => b.MoneyNumber * save.GetIAPCountByProductId(b.ID));
foreach (var item in DataManager.Instance.csvData!.LevelItem)
    off += Math.Abs(save.GetLevelItemCountByID(item.ID) - 3 * bags.Where(b => b.ItemList.Contains($"{item.ID},3")).Sum(b => save.GetIAPCountByProductId(b.ID)));
foreach (var bag in bags) bag.IsOnlyOne = 0;
panel.Rebuild();
Print($"{Environment.ProcessId} {off} {bags.Sum(b => save.GetIAPCountByProductId(b.ID))}");
while (true)
{
    Tap(World.FindAny<GiftBagView>()!.m_IAPButton.Node);
    Step(.3);
    Tap("m_btn_Back");
    Step(.1);
    Enter();
}
