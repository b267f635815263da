// From the path to the map his purse only ever grows, also when a new weapon takes the place of one whose steps he has paid.
#load "../won.csx"
#load "../map.csx"
using System.Globalization;
using QV.Data;
using QVCore;
using vettle;

const int Own = 1;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
var rifle = DataManager.Instance.csvData!.GetWeaponByid(Own)!;
foreach (int level in new[] { 10, 4 })                  // a weapon, and nothing
{
    player.SetWeaponInUse(Own);
    player.SetWeaponInfo(Own, Own, 0);
    player.SetDollars(2447 + 2 * rifle.price, "gift");
    Expect(Payment.Improve(rifle) && Payment.Improve(rifle) && player.dollars == 2447, "two steps are paid");
    Core.Player.maxlevel = level - 1;
    Won(level);
    List<string> seen = [""];
    int last = 0;
    for (int step = 0; step < 1500 && World.FindAny<LevelCard>() == null; step++)
    {
        Step();
        var on = World.FindAny<RewardWeaponPanel>()?.btnGet ?? World.FindAny<ResultPanel>()?.BtnNext;
        if (on is { IsReady: true } && Pointer.Obstacle(on.Node) == null) Tap(on.Node);
        if (Purse() is not { } purse || purse.Text == seen[^1]) continue;
        seen.Add(purse.Text);
        int coins = int.Parse(purse.Text, CultureInfo.InvariantCulture);
        Expect(coins >= last, $"level {level}: the purse falls:{string.Join(" ", seen)}");
        last = coins;
    }
    Print($"{level}:{string.Join(" ", seen)}");
    Expect(last == player.dollars && !UIManager.HasTempCurrency, $"level {level}: at last it says {last}, and he has {player.dollars}");
    if (Find("btnClose") != null) Tap("btnClose");
    Step(1);
}

static Label? Purse() => World.FindAny<ResultPanel>() is { } path ? path.TxtDollar
    : World.FindAny<GameBGView>() is { dollarTxt.currency: { Node.IsShown: true } map } view && view.Get<Group>() is not { Alpha: 0 } ? map : null;
