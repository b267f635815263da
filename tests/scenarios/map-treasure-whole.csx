// The first box dresses Mimi at once. Who had opened one or two of the three when each held a third gets the rest from the next one: no piece and no
// coin more or less than who begins now.
using QV.Data;
using QVCore;
using vettle;

const int Overall = 802, Boxes = 3, Whole = 3;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Core.Player.maxlevel = Openings.Treasures;
for (int level = 1; level <= 20; level++) Core.Player.levelMedalHelper[level] = new() { ID = level, Medal = ShootPhase.Crown };
int each = Payment.OfPrize(UIManager.GetLuckyDrawDollars());
for (int opened = 0; opened < Boxes; opened++)
{
    player.AddEquipmentFragments(Overall, opened - player.GetEquipmentFragments(Overall));
    player.SetTreasureState(Overall, (1 << opened) - 1);
    player.SetDollars(0, "test");
    var treasure = TreaseureManager.GetFirstTreasure()!;
    int box = TreaseureManager.FullBox(treasure);
    Expect(treasure.gunID == Overall && box == opened + 1 && TreaseureManager.LastBox(treasure) == box, $"after {opened} boxes there is one more");
    Expect(TreaseureManager.PrizeOf(treasure, box).Count == Whole - opened, $"it holds {TreaseureManager.PrizeOf(treasure, box).Count} pieces");
    TreaseureManager.Open(treasure, box);
    int coins = each * Enumerable.Range(box, Boxes - opened).Sum();
    Expect(player.IsWhole(Overall) && TreaseureManager.GetFirstTreasure() != treasure, "she has her overall");
    Expect(Math.Abs(player.dollars - coins) <= Boxes, $"and he has {player.dollars} coins, of {coins}");
}
