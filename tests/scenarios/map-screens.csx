// Tabs and buttons around the map: what is locked says so, a screen takes the place of the menu and gives it back, and what was won is
// shown once.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Player.instance.AddEquipmentFragments(801, 9);           // he has long known the first friend
Come(won: 0);
Expect(Tabs() is { IsOpenMate: false, IsOpenWeaponShop: true }, "friends come later, weapons are there");
Tap("BtnMate");
Step(.2);
Expect(Find<Label>("tip/words")!.Text.Contains('3'), "friends come with level 3");
Expect(!Settings.Has("MATE_UNLOCK"), "and nobody notes them before");
Step(1.2);

// Whose last piece of clothes came out of a box helps from now on, and the map says so, though the box has shown the piece.
var friend = DataManager.Instance.csvData!.GameMate.Find(static m => m.equipments.Contains(801))!;
foreach (int id in friend.equipments) Player.instance.AddEquipmentFragments(id, 99);
UIManager.AddGetItem(1, friend.equipments[^1], (int)GetItemType.AddMateEquipment);
UIManager.HasSeenItem(friend.equipments[^1]);
Come(won: 20);
Expect(Find<Label>("UIGetTips(Clone)/behind/title")?.Text == "MIMI HELPS YOU!", "a complete friend says what she does");
SeePrizes();

// A screen of its own takes the place of the menu, and gives it back.
UIManager.AddGetItem(4, 801, (int)GetItemType.AddMateEquipment);
UIManager.AddGetItem(2, 901, (int)GetItemType.AddLevelItem);
UIManager.AddGetItem(7, 801, (int)GetItemType.AddMateEquipment);
Come(won: 20);
Expect(Find("UIGetTips(Clone)")!.Children.Count(c => c.Name == "cell(Clone)") == 2 && UIManager.UIGetItems.Count == 0, "of the same thing the first is shown");
Expect(Find("UIGetTips(Clone)")!.GetAll<Image>().Count(static i => i.Sprite?.Name == "mate/bunny") == 1, "and clothes have a face beside them");
Until(() => Find("UIGetTips(Clone)") == null, 4);
Step(.3);
UIManager.TempCoins = 70;
Tap("btnAdGold");
Step(.1);
Expect(World.FindAny<GameView>() == null && Tabs() == null, "the screen stands in place of the menu");
Expect(Player.instance.dollars == 70, "and the coins came along");
Tap("m_closeButton");
Step(.5);
Expect(World.FindAny<GameView>() != null && World.FindAny<AdGetGoldPanel>() == null, "the menu is back");

Tap("btnSetting");
Step(.4);
Key("Escape");
Step(.4);
Expect(Find("GoSettings/sheet") == null && World.FindAny<QuitView>() is { screen.IsShown: false }, "Escape folds the sheet and asks nothing");
var level = Pointer.MiddleOf(CellOf(21).Node)!.Value;
Tap("btnSetting");
Step(.4);
Press(level.X, level.Y);
Release();
Step(.4);
Expect(Find("GoSettings/sheet") == null && World.FindAny<LevelCard>() == null, "a click beside it does the same, and doesn't reach the level there");

// A tab that is locked by now opens the range.
UIManager.preBtnType = UIBtnType.BtnTalent;
Come(won: 20);
Expect(World.FindAny<GameView>() != null && UIManager.preBtnType == UIBtnType.Max, "a locked tab opens the range");
Core.Player.create(1, 100, 100, 100, 20, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
Core.Player.sParam = new() { phase = ShootPhase.Gold, winLose = WinOrLose.Win };
Come(won: 20);
Home();
WaitForCard();

Tap("btnClose");
Step(.7);

// What he saves for stands over the workshop, counts whatever comes in, and leads there.
Player.instance.SetDollars(500, "gift");
Step();
Expect(Tabs()!.savings.Text == "Upgrade\n1000 to go", $"he reads what is missing, and for what: {Tabs()!.savings.Text}");
Player.instance.SetDollars(1500, "gift");
Step();
Tap(Tabs()!.savings.Node);
Step(.5);
Expect(World.FindAny<WeaponLarge>() != null, "and goes there");

void Come(int won)
{
    Core.Player.maxlevel = won;
    Scenes.Load("Game");
    Step(.2);
}

static UIBookMarkPanel? Tabs() => World.FindAny<UIBookMarkPanel>();
