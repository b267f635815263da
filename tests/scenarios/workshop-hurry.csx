// A hurried hand in the workshop: two minutes of taps on everything, tabs and Escape. No step comes without its price, no price without its
// step, and there is one screen at a time.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
Core.Player.maxlevel = 72;
UIManager.GiveEarnedWeapons(72);
int[] forSale = [11, 7, 17, 2, 38];
foreach (int weapon in forSale) save.SetWeaponInStock(weapon);
save.SetDollars(450_000, "gift");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
var random = new Random(4);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind == "error") errors.Add(text); };
string[] places = ["m_updateAttribute", "m_updateAttribute", "m_updateAttribute", "m_equipmentButton", "m_leftArrow_Button", "m_rightArrow_Button", "m_btn_rifle",
    "m_btn_shotGun", "m_goto_Button", "purchase", "btnClose", "hurry", "BtnWeapon", "BtnTargetPractice"];
int worth = Worth(), visits = 0, popups = 0;
for (float start = Time.Now; Time.Now - start < 120;)
{
    var at = random.Next(4) > 0 && Find(places[random.Next(places.Length)]) is { } node && Pointer.MiddleOf(node) is { } middle
        ? middle : new(random.Next(640), random.Next(1136));
    if (random.Next(Find("GameQuit") != null ? 2 : 12) == 0) Key("Escape");
    for (int taps = random.Next(1, 5); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        Release();
    }
    Step(random.NextDouble() * .4);
    Expect(Worth() == worth && save.dollars >= 0, $"coins and steps are worth {worth}, not {Worth()}");
    int shops = World.Roots.Count(r => r.Get<WeaponLarge_DataInjection>() != null), maps = World.Roots.Count(r => r.Get<GameView>() != null);
    Expect(shops + maps <= 1 || LoadingView.IsCovering, $"there are {shops} workshops and {maps} maps");
    Expect(World.Roots.Count(r => r.Get<PurchaseSuccess>() != null) <= 1, "there is one popup");
    visits += shops;
    if (save.dollars < 36_000 && random.Next(8) == 0)
    {
        save.SetDollars(save.dollars + 150_000, "gift");
        worth += 150_000;
    }
    if (World.FindAny<PurchaseSuccess>() != null) popups++;
    if (shops > 0 || random.Next(3) > 0) continue;
    Until(() => !LoadingView.IsCovering, 12);               // the way out leads to levels and to friends; this is about the workshop
    UIManager.preBtnType = UIBtnType.Max;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game" && World.FindAny<GameView>() != null && !LoadingView.IsUp, 12);
    Step(.5);
    if (Find("GameQuit") != null)
    {
        Key("Escape");
        Step(.5);
    }
    Tap("BtnWeapon");
}
Expect(errors.Count == 0, string.Join('\n', errors));
Expect(visits > 100 && popups > 0, $"the hand got somewhere: {visits} looks at the workshop, {popups} at a popup");

int Worth() => save.dollars + tables.Weapon.Where(w => w.isCommon == 1)
    .Sum(w => w.price * (save.GetWeaponAttributeSumLevel(w.id) + (forSale.Contains(w.id) && save.IsWeaponOwn(w.id) ? 1 : 0)));
