// The printed map and the menu without a bar, each by itself and together: tabs, levels, the way back, and a hurried hand. Weapons that levels
// bring survive every change of their list.
#load "../attic.csx"
#load "../map.csx"
#load "../won.csx"
using QV.Data;
using QVCore;
using vettle;

var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
OpenMap("classic", 14, 300);
var save = Player.instance;

// The lists. What was won under one of them is paid by it, once, whichever holds when the game starts again.
foreach (var (won, then, level, weapon, hasBox) in new[]
{
    (ContrastTest.WEAPON_AWARD_10_480, ContrastTest.WEAPON_AWARD_10_100, 20, 7, false),     // its weapon comes later in the other list
    (ContrastTest.WEAPON_AWARD_10_100, ContrastTest.WEAPON_AWARD_10_480, 40, 0, true),      // he has that weapon by now
    (ContrastTest.WEAPON_AWARD_10_480, ContrastTest.WEAPON_AWARD_10_50, 50, 16, true),      // a box, and the other list's weapon for coming so far
})
{
    Choose(won);
    Core.Player.maxlevel = level;
    RewardPath.Owed = level;
    Choose(then);
    string before = Have();
    Prizes.PayOwed();
    Expect(Have() != before == hasBox, $"level {level} owes {(hasBox ? "a card of a box" : "no card")}");
    UIManager.GiveEarnedWeapons(level);
    Expect(RewardPath.Owed == 0 && (weapon == 0 || save.IsWeaponOwn(weapon)), $"and weapon {weapon}");
    before = Have();
    Prizes.PayOwed();
    Expect(Have() == before, "nothing twice");
}
Choose(ContrastTest.WEAPON_AWARD_10_100);
UIManager.GiveEarnedWeapons(130);
Expect(Payment.IsForSale(DataManager.Instance.csvData!.GetWeaponByid(17)!), "what no level brings any more is for sale where it used to come");
Core.Player.maxlevel = 14;

// Each switch by itself, then both.
foreach (var (isPrinted, hasNoBar) in new[] { (true, false), (false, true), (true, true) })
{
    ContrastTest.Turn(ContrastTest.Original_Map, isPrinted);
    ContrastTest.Turn(ContrastTest.No_Stab, hasNoBar);
    var menu = EnterMap();
    Expect(menu.challengeView is MapView1 == isPrinted && World.FindAny<UIBookMarkPanel>() != null != hasNoBar, "the map and the bar are as asked");
    Expect(menu.challengeView!.CellOf(15) is { Node.Position.Y: > 300 and < 600 }, "level 15 is in view");
    SeePrizes();
    Tap("BtnWeapon");
    Step(1);
    Expect(World.FindAny<GameView>() == null && World.FindAny<UIBookMarkPanel>() != null, "the workshop has its bar");
    Tap("BtnTargetPractice");
    Step(1);
    Tap("BtnMate");
    Until(() => Scenes.Current.Name == "Game_Mate", 5);
    Step(1);
    Tap("BtnTargetPractice");
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1);
    Tap("btnAdReward");                         // takes the place of the whole menu
    Step(.5);
    Tap("btnBack");
    Step(1);
    Expect(World.FindAny<UIBookMarkPanel>() != null != hasNoBar, "whoever comes back finds the bar as he has left it");
}

// To and fro, a level, and back: the sign walks from its cell to the next, which lights up then.
Tap(CellOf(3).Node);
Step(1);
Expect(World.FindAny<LevelCard>() is { }, "a level that was won can be played again");
Key("Escape");
Step(.6);
var list = World.FindAny<LevelMap>()!.scroller;
list.rect.Speed = new(0, -40000);
Step(2);
Expect(list.getContentAnchoredPosition().Y < -900, "the list ends in the clouds");
foreach (var cell in list.Node.GetAll<ChallengeItem>()) Expect(cell.Node.GetAll<Label>().Exists(l => l.Text == $"{cell.id}"), $"cell {cell.id} says so");
Enter(15);
Until(() => World.FindAny<Shooter>() != null, 12);
Won(15);
Home();
var (sign, map) = (Find("CurLevelSign")!, World.FindAny<LevelMap>()!);
float way = Math.Abs(sign.Position.X - map.CellOf(15)!.Node.Position.X);
Expect(way < 60, $"the sign sets out from level 15, not {way} beside it");
Step(1);
Expect(Math.Abs(sign.Position.X - map.CellOf(16)!.Node.Position.X) < 1 && map.CellOf(16)!.Node.LocalScale.X > 1, "and stands on 16, which is lit");
SeePrizes();
Until(() => World.FindAny<LevelCard>() != null, 4);
Key("Escape");
Step(.6);

// All levels in pages: arrows, a pull and the wheel turn them, at the ends nothing does, and each level opens its card.
Tap("all");
Step(.6);
Turned("1 – 20", () => Tap("BtnRight"));
Turned("21 – 40", () => Drag(500, 200));
Turned("41 – 60", () => Drag(500, 470));        // too short
Turned("41 – 60", () => Input.Roll(-1));
Turned("61 – 80", () =>
{
    for (int i = 0; i < 3; i++) Tap("BtnLeft");
});
Turned("1 – 20", () => Drag(200, 500));
Turned("1 – 20", () => { });
Expect(Find<Button>("BtnLeft") is { Usable: false }, "there is nothing before the first page");
Tap(World.FindAny<ChallengeView>()!.Node.GetAll<ChallengeItem>().Find(static c => c.id == 7)!.Node);
Step(1);
if (World.FindAny<ToEvaluate>() != null) Tap("btn_later");
Until(() => World.FindAny<LevelCard>() != null, 2);
Step(.6);
Key("Escape");
Step(.6);
Key("Escape");
Step(.6);
Expect(World.FindAny<ChallengeView>() == null && World.FindAny<LevelCard>() == null, "Escape leads back to the map");

// The hurried hand
var random = new Random(Numbers.Count > 0 ? Numbers[0] : 3);
for (float start = Time.Now; Time.Now - start < 25;)
{
    if (random.Next(12) == 0) Key("Escape");
    if (random.Next(8) == 0) Input.Roll(random.Next(-3, 4));
    var (x, y) = random.Next(4) > 0 ? (random.Next(640), random.Next(1136)) : (random.Next(2) * 512 + 64, 66);        // a corner
    for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(x, y);
        if (random.Next(4) == 0) Move(random.Next(640), random.Next(1136), .1);
        Release();
    }
    Step(random.NextDouble() * .4);
    Expect(World.Roots.Count(static r => r.Get<GameView>() != null) <= 1 && World.Roots.Count(static r => r.Name == "paper") <= 1, "there is one menu, on one sheet");
    if (!LoadingView.IsCovering) continue;
    Until(() => World.FindAny<Shooter>() != null, 12);
    EnterMap();
}
Expect(errors.Count == 0, string.Join("; ", errors));

void Turned(string from, Action turn)
{
    Expect(Find<Label>("range")!.Text == from, $"levels {from} are there, not {Find<Label>("range")!.Text}");
    turn();
    Step(1);
}

void Drag(int from, int to)
{
    Press(from, 500);
    Move(to, 500, .15);
    Release();
}

static void Choose(int list)
{
    foreach (int other in new[] { ContrastTest.WEAPON_AWARD_10_50, ContrastTest.WEAPON_AWARD_10_100, ContrastTest.WEAPON_AWARD_10_480 }) ContrastTest.Turn(other, other == list);
}

// All that a card of a box can be.
string Have()
{
    var tables = DataManager.Instance.csvData!;
    return string.Join(' ', [save.dollars, .. tables.Weapon.Where(static w => w.rewardFragmentCount > 0).Select(w => save.GetFragmentCounts(w.id)), .. tables.MateEquipment.Select(e => save.GetEquipmentFragments(e.ID)),
        .. tables.LevelItem.Select(i => save.GetLevelItemCountByID(i.ID))]);
}
