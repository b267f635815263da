// Level 10 brings a rifle, and whoever goes on has it in his hands, whatever he has used until now. What he has paid for the one before stays there.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Own = 1, Strong = 39, Level = 10;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
int gift = RewardPath.WeaponOf(Level);
var rifle = TableData.Now.GetWeaponByid(Own)!;
player.SetDollars(2 * rifle.price, "gift");
Expect(Payment.Improve(rifle) && Payment.Improve(rifle) && player.dollars == 0, "two steps for all that he has");
player.SetWeaponOwn(Strong);
Expect(player.GetWeaponAttributeSumLevel(Strong) == 0, "a new weapon has no steps");

foreach (var (used, key) in new[] { (Own, "Enter"), (Own, "Escape"), (Strong, "Enter") })
{
    player.weapons[gift] = vettle.data.WeaponState.Inactive;
    player.SetWeaponInUse(used);
    Core.Player.maxlevel = Level - 1;
    Won(Level, ShootPhase.Gold);
    Until(() => World.FindAny<RewardWeaponPanel>() is { btnGet: { IsReady: true } on } && Pointer.Obstacle(on.Node) == null, 20);
    string[] points = [.. new[] { "mine", "new" }.Select(w => Find<Label>($"point_Model/pair/{w}/points")?.Text ?? "")];
    Expect(points is [var mine, var its] && mine == $"{WeaponAttributeData.PowerOf(used)}" && its == $"{WeaponAttributeData.PowerOf(gift)}", $"he sees how many points each has: {string.Join(" and ", points)}");
    Step(5);
    Expect(World.FindAny<RewardWeaponPanel>() != null, "nobody goes on for him");
    int coins = player.dollars + UIManager.TempCoins;
    Key(key);
    Step(1);
    Expect(World.FindAny<RewardWeaponPanel>() == null && player.IsWeaponOwn(gift) && player.IsWeaponInUse(gift), $"{key} goes on with the gift");
    Expect(player.dollars + UIManager.TempCoins == coins && player.GetWeaponAttributeSumLevel(Own) == 2, "the steps stay where they are, and no coins come back");
}

// One that he would have to pay can be tried.
Home();
SeePrizes();
WaitForCard();
World.FindAny<LevelCard>()!.CloseSelf();
player.SetWeaponInStock(gift);
player.SetWeaponInUse(Own);
player.SetDollars(TableData.Now.GetWeaponByid(gift)!.price, "gift");
World.FindAny<GameView>()!.Uncover(false);
Step(.5);
RewardWeaponPanel.Open(panel => panel.OnInit(gift, static () => { }));
Step(1);
Tap("btnLater");
Step(1);
Expect(player.IsWeaponInUse(gift) && !player.IsWeaponOwn(gift), "he holds it, and it is still for sale");
