// The ways into the workshop and out of it, what it sells, the step that a little show pays, and models that are missing.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

const int Confetti = 2, Wren = 7, Cracker = 38, Popcorn = 23, Whistler = 11, Pea = 1;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var save = Player.instance;
string stands = Directory.CreateDirectory(Path.Combine(Storage.Folder, "more", "Weapon", "WeaponPrefabBackpack")).FullName;
File.WriteAllText(Path.Combine(stands, $"{Whistler}.xml"), "<node><WeaponPartShow/></node>");
File.WriteAllText(Path.Combine(stands, $"{Wren}.xml"), "<node/>");
Resources.AddFolder(Path.Combine(Storage.Folder, "more"));

// Asked for shotguns too early, it says from when on there are some. One way out is the other list.
Come(won: 22);
Tabs().OnClickBtnWeapon((int)Global.WeaponType.Shotgun);
Step(.2);
Expect(Find<Label>("tip/words")!.Text.Contains("23") && Card().CurrentData == null && Find("m_updateAttribute") == null, "no weapon stands there");
Step(1.2);
Tap("m_btn_rifle");
Step(.5);
Expect(Card().CurrentData!.id == Pea, "rifles are open");

// Short of money, he learns where there is some, and finds there and back. No step is sold twice, and none behind the last.
save.SetDollars(1500, "gift");
save.SetWeaponInfo(Pea, Pea, 2);
Come(won: 23);
Tap("BtnWeapon");
Step(.5);
Expect(Card().m_guideHand.Shown, "a hand points at the step that he can pay");
Expect(Card().attributeValue.Text.StartsWith("10<") && Card().attributeValue.Text.Contains("[+5]"), "he reads what it brings");
Expect(Card().brings.Text == "5 points closer to gold", $"and what that is good for: {Card().brings.Text}");
Tap("m_updateAttribute");
Step(1.5);
Expect(save.GetWeaponAttributeSumLevel(Pea) == 3 && save.dollars == 0 && Card() != null, "one step for the money that there was");
Tap("m_updateAttribute");
Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 2);
Expect(World.FindAny<WeaponLarge>() == null && Find<Label>("StageNum")!.Text.Contains("24"), "who has none left comes to the level that pays");
Expect(save.GetWeaponAttributeSumLevel(Pea) == 3, "and not to another step");
Step(.5);
Tap("btnClose");
Step(.7);
save.SetDollars(6300, "gift");
Tap("BtnWeapon");
Step(.5);
Tap("m_updateAttribute");
Tap("m_updateAttribute");
Step();
Expect(save.GetWeaponAttributeSumLevel(Pea) == 4 && save.dollars == 4800, "the last step is paid once");
Step(1.5);
Expect(Find("m_updateAttribute") == null && Find("equipedObj") != null, "nothing is left to buy");
Expect(Find("leftPopper") != null, "and that is a reason for a feast");

// Without a model or its parts the place is empty, and everything else works.
save.SetWeaponOwn(Whistler);
save.SetWeaponOwn(Wren);
save.SetDollars(8800, "gift");
foreach (string other in new[] { "Tin Whistler", "Stargazer", "Copper Wren" })
{
    Tap("m_rightArrow_Button");
    Step(.5);
    Expect(Card().CurrentData!.name == other, "weapons stand in the order of their power");
    if (other != "Tin Whistler") continue;
    Tap("m_updateAttribute");
    Step(1);
    Expect(save.GetWeaponAttributeSumLevel(Whistler) == 1 && Card().progressList.Children[0].Get<propertyProgressCellCtrl>()!.icon.Node.IsShown, "the step counts");
}
Tap("m_equipmentButton");
Expect(save.IsWeaponInUse(Wren), "a weapon without a model can be used");
Expect(Find("m_updateAttribute") != null && !Card().why.Node.IsShown, "and its next step can be paid");
int points = WeaponAttributeData.PowerOf(Wren);
string brings = Card().brings.Text;
save.Improve(Wren);
Expect(brings == $"{WeaponAttributeData.PowerOf(Wren) - points} points closer to gold", $"he reads what the step is good for: {brings}");
while (save.CanImprove(Wren)) save.Improve(Wren);
Card().UpdateShow();
Expect(Find("m_updateAttribute") == null && Find("equipedObj")!.LocalPosition.X == 0, "with all steps its mark stands in the middle");

// A maker takes what he wants.
World.FindAny<WeaponLarge_DataInjection>()!.UnlockGun(0, 5);
Expect(Card().weaponDataIndex == 5 && save.IsWeaponInUse(Card().CurrentData!.id), "the sixth rifle is his");

// Three pieces are missing, then it is for sale, even while it is in use.
save.SetFragmentCounts(Cracker, 27);
Tabs().OnClickBtnTargetPractice();
Tabs().OnClickBtnWeapon((int)Global.WeaponType.Shotgun);
Step(.5);
Expect(Card().CurrentData!.id == Popcorn, "the weapon in use comes first");
Tap("m_rightArrow_Button");
Step(.1);
Expect(Card().CurrentData!.id == Confetti && Card().lockTips.Text.Contains("60"), "a level brings it");
Tap("m_rightArrow_Button");
Step(.1);
Expect(Card().lockTips is { Text: "27/30", Node.IsShown: true }, "pieces bring it");
save.SetWeaponInStock(Cracker);
save.SetWeaponInUse(Cracker);
save.SetDollars(600_000, "gift");
Card().UpdateShow();
Tap("m_updateAttribute");
Expect(save.IsWeaponOwn(Cracker) && save.dollars == 0 && save.GetWeaponAttributeSumLevel(Cracker) == 0, "it is paid, and no step with it");
Step(.2);
Expect(Pointer.Obstacle(Find("hurry")!) == null, "a tap on the card turns it at once, and so does Escape");
Key("Escape");                                          // he can't wait for the card
Step(.6);
Tap("purchase");
Step(.5);
Expect(World.FindAny<PurchaseSuccess>() == null && Tabs().Node.IsShown && Find("equipedObj") != null, "the workshop is back");

// A show pays a step only where there is one that interrupts, and after level 25.
Settings.Set("CURR_MAX_LEVEL", 30);
save.ResetAdDayCount();
Core.Player.maxlevel = 30;
Card().UpdateShow();
Expect(Find("adIcon") == null, "ordinary shows pay nothing");
Ad("earned");
vettle.AdManager.NoForcedAds = true;
Card().UpdateShow();
Expect(Find("adIcon") == null, "none interrupts who doesn't want it");
vettle.AdManager.NoForcedAds = false;
Card().UpdateShow();
Tap("adIcon");
Until(() => save.GetWeaponAttributeSumLevel(Cracker) == 1, 8);
Step(1);
Expect(save.dollars == 0 && Find("adIcon") == null, "it was for nothing, once");

void Come(int won)
{
    Core.Player.maxlevel = won;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null && Scenes.Current.Name == "Game", 5);
    Step(1);
}

static UIBookMarkPanel Tabs() => World.FindAny<UIBookMarkPanel>()!;
static WeaponLarge Card() => World.FindAny<WeaponLarge>()!;
