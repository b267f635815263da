// A weapon that has all its pieces now costs nothing until the player says so. He holds it from then on, paid or not.
using QVCore;
using vettle;

const int Wren = 7, Stargazer = 31, Popcorn = 23, Cracker = 38;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var save = Player.instance;
save.SetWeaponOwn(Wren);
save.SetWeaponInUse(Wren);
save.SetWeaponOwn(Popcorn);
save.SetWeaponInUse(Popcorn);

Show(Cracker);
Expect(Find<Label>("price")!.Text == $"{PriceOf(Cracker)}" && Find("btnLater") != null, "he can pay it, and needn't");
Key("Escape");
Step(.5);
Expect(save.dollars == PriceOf(Cracker) && Payment.IsForSale(Tables().GetWeaponByid(Cracker)!), "Escape buys nothing");
Expect(save.IsWeaponInUse(Cracker), "and he can try it");

Show(Stargazer);
Tap("btn");
Until(() => Find("btnGet") != null, 2);
Step(.5);
Key("Escape");
Step(.5);
Expect(save.dollars == 0 && save.IsWeaponOwn(Stargazer) && save.IsWeaponInUse(Stargazer), "it is his, and in his hands");

void Show(int weapon)
{
    save.SetWeaponInStock(weapon);
    save.SetDollars(PriceOf(weapon), "gift");
    RewardWeaponPanel.Open(panel => panel.OnInit(weapon, static () => { }));
    Step(1);
}

static int PriceOf(int weapon) => Tables().GetWeaponByid(weapon)!.price;
static TableData Tables() => DataManager.Instance.csvData!;
