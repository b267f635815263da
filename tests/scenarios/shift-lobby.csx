// The lobby of the night shift by mouse alone: without coins, with just enough of them, with little shows, and after a night.
#load "../shift.csx"
using QVCore;
using vettle;
using vettle.data;

ContrastTest.Open("combat");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
(Core.Player.maxlevel, Core.Player.maxLevelPractice) = (12, 2);
player.SetDollars(2999, "test");
Step(1);
Tap("splash/enter");
Until(() => Find("btnNight") != null, 8);
Step(1);
Tap("btnNight");
Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Expect(World.FindAny<UIBookMarkPanel>() == null, "there is no menu behind it");
Expect(player.CombatGun == Arsenal.PepperMill && Find<Label>("weaponName")!.Text == "Pepper Mill" && Find("btnPurchase") == null, "he sees first what he is lent");
Expect(MathF.Abs(Pointer.MiddleOf(Find("btnEnter")!)!.Value.X - 320) < 1, "START stands in the middle");
Tap("arrowRight");
Step(.5);
Expect(Find("btnPurchase") != null && Find("btn_DailyGold") == null, "the first gun is for sale, and no coins are given away yet");
Tap("btnPurchase");
Step(.5);
Expect(player is { dollars: 2999, GetWeaponState: WeaponState.Inactive }, "a coin is missing");
Key("Escape");
Until(() => World.FindAny<GameView>() != null, 3);
Step(1);
Expect(World.FindAny<PracticeMainPanel>() == null && World.Roots.Count(static r => r.Get<UIBookMarkPanel>() != null) == 1, "Escape leads to the one menu that there is");

void OpenAgain()
{
    Core.Player.create(1, 100, 100, 100, NightShift.Stage, Hand.RightHand, GameMode.Play, global::GameType.ActualCombat, [], false, 0);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
    Step(1);
}

player.SetDollars(3000, "test");
Core.Player.maxLevelPractice = 3;
OpenAgain();                                    // he comes from a night
Tap("arrowRight");
Step(.5);
Tap("btnPurchase");
Step(1);
Tap("btnContinue");
Step(.5);
var gun = player.GetWeaponList()[0];
Expect(player is { dollars: 0, GetWeaponState: WeaponState.Own } && player.CombatGun == gun.id && Find("goProperty") != null, "just enough coins buy it, and it is in use");
Tap("arrowRight");
Step(.5);
Expect(Find("btnLock") != null, "the next one comes later");
int medal = DataManager.Instance.csvData!.GetLevelByID(12)!.AllCoins;
foreach (int coins in new[] { 1, 3, 6, 10, 15 }.Select(all => all * (medal / 2)))
{
    if (World.FindAny<DailyGoldAdController>() == null) Tap("btn_DailyGold");
    Step(.5);
    Ad("earned");
    Tap("btnAd");
    Until(() => player.dollars == coins, 9);
    Step(1);
}
Expect(!CSAdManager.CanPlayTodayGoldAD(), "five shows a day");
Key("Escape");
Step(.5);
Expect(Find("btn_DailyGold") == null, "there are no more today");
// One side of the gun gets better for a little show, until he has won a night.
Expect(Find("btn_Shop") == null, "presents wait for who has worked some more nights");
Tap("arrowLeft");
Step(.5);
Ad("dismissed");
Tap("go_btn_Ad");
Step(3);
Expect(NightShift.Better == null && player.TodayUpgradeAdCount == 0, "who leaves the show gets nothing");
Ad("earned");
Tap("go_btn_Ad");
Until(() => NightShift.Better != null, 9);
Step(1);
Expect(Find("go_btn_Ad") == null && player.TodayUpgradeAdCount == 1, "one side is enough for a night");
Tap("btnEnter");
var held = BeginNight();
Expect(NightShift.Better == PropertyOrder.Fourth && MathF.Abs(held.armCtrl.changeMagazineSpeed * 1.2f - held.mCurPlayer!.weapon!.reload) < .01f, "he fills it up quicker");
Tap("btn_Pause");
Step(1);
Tap("leave");
Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Expect(NightShift.Better != null, "who leaves keeps it");
NightShift.Win();
Expect(NightShift.Better == null, "the next night it is as ever");
Expect(player is { GetMaxOrderId: 2, GetWeaponState: WeaponState.Inactive } && player.dollars == 15 * (medal / 2) + 2 * medal && player.CombatGun == gun.id, "a night brings coins and puts the next gun on sale");
Clock("2026-03-02T10:00");
(Core.Player.maxlevel, Core.Player.maxLevelPractice) = (20, 5);
OpenAgain();
Expect(Find("btn_DailyGold") != null && player.TodayUpgradeAdCount == 1, "a new day has new shows");
Tap("btn_Shop");
Step(1);
int before = player.dollars;
Tap("m_IAPButton");
Until(() => Find("take") != null, 3);
Step(.5);
Tap("take");
Until(() => player.dollars > before, 3);
Step(2);
Key("Escape");
Until(() => World.FindAny<PracticeMainPanel>() != null, 3);
Step(1);
Expect(World.FindAny<UIBookMarkPanel>() == null, "the presents lead back to the lobby");
Key("Space");
Until(() => SceneName.isShootingScene(Scenes.Current.Name), 8);
Expect(Core.Player.param.IsCombat && Core.Player.param.choosenFieldID == NightShift.Stage, "Space presses START");
