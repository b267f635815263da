// Level 10 brings a rifle that is better at first than one with all its parts. Who has paid for those says which one he goes on with; who hasn't is not asked.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Own = 1, Level = 10;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
int gift = RewardPath.WeaponOf(Level);

Win();
Expect(Find("btnKeep") == null, "he has improved nothing, and there is one button");
Key("Enter");
Used(gift);

while (player.CanImprove(Own)) player.Improve(Own);
Win();
string[] points = [.. new[] { "mine", "new" }.Select(w => Find<Label>($"point_Model/pair/{w}/points")?.Text ?? "")];
Expect(int.Parse(points[0]) < int.Parse(points[1]), $"he sees how many points each has: {string.Join(" and ", points)}");
Step(10);
Expect(World.FindAny<RewardWeaponPanel>() != null, "nobody chooses for him");
Key("Enter");
Used(gift);

Win();
Tap("btnKeep");
Used(Own);

// One that he buys asks, too, and Escape changes nothing.
Tap("btnClose");
World.FindAny<GameView>()!.Uncover(false);
Step(.5);
player.SetWeaponInStock(gift);
player.SetDollars(15000, "gift");
RewardWeaponPanel.Open(panel => panel.OnInit(gift, static () => { }));
Step(1);
Tap("btn");
Until(() => Find("btnKeep") != null, 3);
Step(1);
Key("Escape");
Used(Own);

// What he has paid for steps comes back if he takes the better one, once, and the old one keeps them.
player.SetWeaponInfo(Own, Own, 0);
var rifle = DataManager.Instance.csvData!.GetWeaponByid(Own)!;
int paid = 2 * rifle.price;
player.SetDollars(paid, "gift");
Expect(Payment.Improve(rifle) && Payment.Improve(rifle) && player.dollars == 0, "two steps for all that he has");
foreach (var (button, back) in new[] { ("btnKeep", 0), ("btnGet", paid), ("btnGet", 0) })
{
    Win();
    Expect(Find<Label>("btnGet/back")?.Text.Contains($"{paid}") == (Payment.PaidFor(Own) > 0 ? true : null), "he reads on the button what it brings back");
    int coins = player.dollars + UIManager.TempCoins;
    Tap(button);
    Step(2);
    Expect(player.dollars + UIManager.TempCoins - coins == back && player.GetWeaponAttributeSumLevel(Own) == 2, $"{button} brings {back} coins");
}

// Who keeps his own has them when he changes in the workshop: once, whatever he pays for and however often he changes.
player.SetWeaponInfo(Own, Own, 0);
player.SetDollars(3 * rifle.price, "gift");
Payment.Improve(rifle);
Payment.Improve(rifle);
Win();
Tap("btnKeep");
Step(2);
Home();
SeePrizes();
Step(1);
if (World.FindAny<EnterViewPanelForUseItem>() != null) Tap("btnClose");
Step(1);
Tap("BtnWeapon");
Step(1);
for (int back = paid; ; back = 0)
{
    int coins = player.dollars;
    Turn("m_rightArrow_Button", gift);
    Expect(Card().why.Text.Contains('+') == back > 0, $"he reads what comes back: {Card().why.Text}");
    Tap("m_equipmentButton");
    Step(1);
    Expect(player.dollars - coins == back && player.IsWeaponInUse(gift) && Find<Label>("amount")!.Text == $"{player.dollars}", $"{player.dollars - coins} coins came back");
    Turn("m_leftArrow_Button", Own);
    Tap("m_equipmentButton");
    Step(1);
    Expect(player.dollars - coins == back && player.IsWeaponInUse(Own), "the way back brings nothing");
    if (back == 0) break;
    Expect(Payment.Improve(rifle), "he pays one more step for the old one");
}

static WeaponLarge Card() => World.FindAny<WeaponLarge>()!;

void Turn(string arrow, int weapon)
{
    for (; Card().CurrentData!.id != weapon; Step(.5)) Tap(arrow);
}

void Win()
{
    player.weapons[gift] = vettle.data.WeaponState.Inactive;
    Settings.Delete($"TAKEN_{gift}");
    player.SetWeaponInUse(Own);
    Core.Player.maxlevel = Level - 1;
    Won(Level, ShootPhase.Gold);
    Until(() => World.FindAny<RewardWeaponPanel>() is { btnGet: { IsReady: true } on } && Pointer.Obstacle(on.Node) == null, 20);
    Step(1);
}

void Used(int weapon)
{
    Step(1);
    Expect(World.FindAny<RewardWeaponPanel>() == null && player.IsWeaponOwn(gift) && player.IsWeaponInUse(weapon), $"the gift is his, and he goes on with {weapon}");
}
