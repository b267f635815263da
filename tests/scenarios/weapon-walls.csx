// Backpack and shop by mouse: every button, buying, using, the day's weapon, and back to the map.
#load "../attic.csx"
using QVCore;
using vettle;

const int Lighthouse = 22, Confetti = 2, Band = 25;
var map = OpenMap("backpack,shop", 30, 48_000);
var save = Player.instance;
UIManager.GiveEarnedWeapons(30);
save.SetWeaponInStock(Lighthouse);              // for most of his coins
save.SetWeaponInStock(Confetti);
EnterMap();

// The shop
Tap("btnShop");
Step(1.5);
Shot("shop-rifles");
Choose(Lighthouse);
Shot("shop-price");
Expect(!World.FindAny<WeaponShopPanel>()!.unlocking.Shown && Settings.GetInt("Lighthouse") == 1, "it was new, once");
Tap("btn_Purchase");
Expect(save.dollars == 48_000 - TableData.Now.GetWeaponByid(Lighthouse)!.price && save.IsWeaponOwn(Lighthouse), "a weapon for its price");
TakeAway();
Expect(!save.IsWeaponInUse(Lighthouse), "nobody has asked for it yet");
Tap("btn_Equip");
Step(.2);
Expect(save.IsWeaponInUse(Lighthouse) && Find("equiped") != null, "now it is in use");
Tap("btn_Shotgun");
Step(1);
Shot("shop-shotguns");
save.SetDollars(16_499, "a script");
Choose(Confetti);
Tap("btn_Purchase");
Step(.2);
Expect(save.dollars == 16_499 && !save.IsWeaponOwn(Confetti), "one coin is missing");

// One for diamonds, and one for shows: the last of them brings it, after a pause.
Sell(Confetti, 2, 40);
Sell(Band, 3, 2);
save.SetDiamonds(39);
World.FindAny<WeaponWall>()!.Refresh();
Step(.2);
Choose(Confetti);
Expect(Find<Label>("diamonds/amount")!.Text == "39", "he sees how many diamonds he has");
Shot("shop-diamonds");
Tap("btn_Purchase");
Expect(!save.IsWeaponOwn(Confetti) && save.diamonds == 39, "one diamond is missing");
Step(1.5);
Choose(Band);
Until(() => Find("film") != null, 2);
See();
Expect(Find("film") == null && Find("adCountDown") != null && UIManager.CoolingTime is > 3 and < 5, "the next show waits for five seconds");
Shot("shop-cools");
Until(() => Find("film") != null, 5);
See();
TakeAway();
Expect(save.IsWeaponOwn(Band) && save.rewardAdViews == 2, "the last one brings the weapon");
Tap("btn_Back");
Back();

// The backpack
OpenBackpack();
Tap("btn_Tip");
Step(.2);
Expect(Find("ready/what") != null, "the figures are explained");
Shot("backpack-rifles");
int today = DayWeapon.CheckRandomAd();
var weapon = DataManager.Instance.csvData!.GetWeaponByid(today)!;
if (weapon.weaponType != 0) Tap("btn_Shotgun");
Step(.8);
Choose(today);
Shot("backpack-today");
Ad("earned");
Tap("btn_RnadomAd");
Until(() => World.FindAny<Spot>() != null, 4);
Until(() => World.FindAny<Spot>() == null, 8);
Step(.5);
Expect(save.GetFragmentCounts(today) == 10 && Find("btn_RnadomAd") == null, $"the show brings ten pieces, once, and there are {save.GetFragmentCounts(today)}");
Shot("backpack-nearer");
Expect(DayWeapon.CheckRandomAd() == -1, "no second one today");
Time.SetClock(Time.UtcNow.AddDays(1));
Expect(DayWeapon.CheckRandomAd() == today, "what was begun goes on tomorrow");
save.SetFragmentCounts(today, weapon.maxFragmentCount);
save.SetDollars(weapon.price + 50, "a script");
Leave();
OpenBackpack();
if (weapon.weaponType != 0) Tap("btn_Shotgun");
Step(.5);
Choose(today);
Tap("btn_Purchase");
Step(.2);
Expect(save.dollars == 50 && save.IsWeaponOwn(today), "who has all pieces can buy it");
TakeAway();
Leave();

// A weapon that shows bring
OpenBackpack();
Choose(17);
Tap("btn_ByAd");
Step(1);
Expect(World.FindAny<AdRewardPanel>()?.weaponName.Text == "Bell Ringer", "the stage begins with the weapon that he has asked for");
Tap("btnBack");
Until(() => World.FindAny<WeaponWall>() != null, 3);        // and gives back the wall
Step(.8);
Leave();

// The older one
ContrastTest.Turn(ContrastTest.No_Stab, true);
OpenBackpack();
Shot("backpack-old");
Tap("btn_Shotgun");
Step(.8);
Choose(Confetti);
Shot("backpack-old-shotguns");
Leave();

// What makers ask of the table
var tables = DataManager.Instance.csvData!;
Expect(tables.GetTypeWeapons(Global.WeaponType.Shotgun) is [Confetti, ..] shotguns && shotguns.SequenceEqual(shotguns.Order()), "shotguns by their numbers");
tables.Weapon.Add(new() { id = 901, originalId = Lighthouse });
Expect(tables.GetSkinID(Lighthouse) == 901 && tables.GetSkinID(Confetti) == -1, "one is dressed up");

// What things cost
var row = DataManager.Instance.csvData!.GetWeaponByid(Confetti)!;
foreach (var (money, have, answer) in new[] { (1, 18000, Till.Answer.Bought), (1, 17999, Till.Answer.Short), (2, 18000, Till.Answer.Bought), (2, 17999, Till.Answer.Short), (3, 18000, Till.Answer.Bought), (0, 29999, Till.Answer.Refused) })
{
    (row.currentcyType, row.price) = (money, 18_000);
    save.SetWeaponInStock(Confetti);
    save.SetDollars(money == 1 ? have : 0, "a script");
    save.SetDiamonds(money == 2 ? have : 0);
    save.SetRewardAdViews(money == 3 ? have : 0);
    Expect(Till.Buy(row, "a script") == answer && save.IsWeaponOwn(Confetti) == (answer == Till.Answer.Bought), $"{have} of money {money} for 18000");
    Expect(Till.Buy(row, "a script") != Till.Answer.Bought, "nobody pays twice");
}

// Where pieces are all that a weapon takes
ContrastTest.IsRemoveCurrency = true;
save.SetWeaponInStock(Confetti);
OpenBackpack();
Tap("btn_Shotgun");
Step(.8);
Expect(save.IsWeaponOwn(Confetti), "a whole weapon is his");

void Sell(int weapon, int money, int price)
{
    var row = DataManager.Instance.csvData!.GetWeaponByid(weapon)!;
    (row.currentcyType, row.price) = (money, price);
    save.SetWeaponInStock(weapon);
}

void See()
{
    Ad("earned");
    Tap("film");
    Until(() => World.FindAny<Spot>() != null, 4);
    Until(() => World.FindAny<Spot>() == null, 8);
    Step(.2);
}

void OpenBackpack()
{
    Tap("BtnWeapon");
    Until(() => World.FindAny<WeaponWall>() != null, 3);
    Step(1.2);
}

void Choose(int weapon)
{
    Tap(World.FindAny<WeaponWall>()!.content.Children.First(c => c.Shown && c.Get<WeaponCell>()!.weaponItem?.id == weapon));
    Step(.6);
    Until(() => Find("unlocking") == null, 2);          // the lock of a new one springs first
}

// The popup of a new weapon goes when its button is pressed; nobody has to use it.
void TakeAway()
{
    Until(() => Find("btnClose") != null, 5);
    Step(.6);
    Shot("bought");
    Tap("btnClose");
    Until(() => World.FindAny<PurchaseSuccess>() == null, 3);
    Step(.2);
}

void Leave()
{
    Tap("BtnTargetPractice");
    Back();
}

void Back()
{
    Until(() => World.FindAny<GameView>() != null && World.FindAny<WeaponWall>() == null, 3);
    Step(.8);
}
