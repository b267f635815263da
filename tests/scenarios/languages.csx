// Every screen in every language: no text leaves its place or shrinks out of sight, and none keeps a gap where a value belongs.
#load "../attic.csx"
#load "../race.csx"
#load "../won.csx"
#load "../reads.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

spoken[Language.English] = new() { ["PLAY"] = new('W', 60), ["WAVE {0}"] = "WAVE {0} {1}" };      // two faults, made on purpose

OpenMap("dungeon,ranking,combat,lottery,shop", 60, 900_000);
var tables = DataManager.Instance.csvData!;
Read("map");
foreach (string tab in new[] { "BtnWeapon", "BtnMate", "BtnTargetPractice" })
{
    Tap(tab);
    Step(2);
    Read(tab);
    if (tab == "BtnMate")
    {
        Tap(Find("buttonPoint")!.Children[2]);
        Step(1);
        ReadIn(Find<Label>("goLocked/next/what")!, tab, tables.MateEquipment.Select(static piece => Global.GetLanguage(piece.name)));
        ReadIn(Find<Label>("goLocked/next/what")!, tab, "Her clothes are inside");
        Tap(Find("buttonPoint")!.Children[^1]);
        Step(1);
        Read("a friend to come");
        ReadIn(World.FindAny<GameMatePanel>()!.textCount, tab, tables.GameMate.Select(static mate => Global.GetLanguage(mate.skillDescription)));
        ReadIn(Find<Label>("goLocked/next/counted") ?? Find<Label>("goLocked/first")!, tab, "Stargazer comes first", "Crown Cracker comes first", "Boxes after level 10");
        Tap("goEquipment(Clone)");
        Step(.6);
        Read("her clothes");
        Key("Escape");
        Step(.6);
    }
    if (tab != "BtnWeapon") continue;
    ReadIn(Find<Label>("workshop(Clone)/screen/card/weaponName")!, tab, tables.Weapon.Select(static w => w.name));
    var card = World.FindAny<WeaponLarge>()!;
    ReadIn(card.payable, tab, "888888 to go");
    ReadIn(card.brings, tab, "25 points closer to gold", "Level 388: start with 288 points");
    ReadIn(card.lockTips, tab, "Lv.440 Unlock");
}
foreach (string door in new[] { "btnShop", "btnLottery", "btnAdReward", "btnAdGold", "btnNight", "btnRanking", "btnDungon/btn" })
{
    Tap(door);
    Step(2);
    Read(door);
    if (door == "btnRanking")
    {
        OpenCard();
        Step(.6);
        Read("stage");
        Key("Escape");
        Step(.6);
    }
    LeaveScreen();
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1);
}
Tap("btnSetting");
Step(.6);
Read("settings");
Tap("btnSetting");
Step(.6);

var chest = Resources.Load<Node>("UnPack/TreasureCanvas")!.Instantiate().Get<TreasureAwardController>()!;
chest.rest.Node.Shown = true;
Step(.6);
Read("chest");
ReadIn(chest.rest, "chest", "Medals fill the next box. Gold counts three times.");
ReadIn(chest.wearer, "chest", "Mimi wears this from now on!");
chest.Node.DestroyNow();

// An early card has room for its tip.
LevelCard.Open(StageWrapperData.All().Find(static l => l.challengeData!.ID == 8)!, static _ => { });
Step(.6);
Read("early card");
ReadIn(World.FindAny<LevelCard>()!.tip!, "tip", tables.Level.Where(static l => l.ID < 13 && l.tip != "").Select(static l => l.tip));
Key("Escape");
Step(.6);

// A level that is lost, with all that is offered on the way.
Player.instance.SetWeaponOwn(7);
Player.instance.SetWeaponInfo(7, 7, 6);
Player.instance.SetWeaponInUse(7);
Tap(CellOf(61).Node);
Step(1);
Read("card");
Read("items");
Tap("btnPlay");
Step(.6);
Read("warning");
if (World.FindAny<LeveLEnterInfo_Pop>() != null) Tap("m_enterButton");
Until(() => World.FindAny<LoadingView>() is { tip.Node.IsShown: true }, 5);
ReadIn(World.FindAny<LoadingView>()!.tip, "loading", tables.Level.Select(static l => l.tip).Where(static t => t != "").Distinct());
var shooter = Begin();
Read("battle");
Tap(World.FindAny<WeaponSystermEnter>()!.Node);
Step(.6);
Read("weapons");
ReadIn(World.FindAny<DynamicWeaponItem>()!.weaponName, "weapons", tables.Weapon.Where(static w => w.isCommon == 1).Select(static w => w.name));
Key("Escape");
Step(.6);
Key("Escape");
Step(.6);
Read("pause");
Key("Escape");
Step(.6);
for (var sky = new Node("sky") { LocalPosition = new(-27, 14, 60) }; World.FindAny<FailPanel>() == null; Step(.2))
{
    Read("shots");
    if (World.FindAny<ResurrectionPanel>() != null) Tap("panel/up");
    else if (DragProcessor.IsActivated && shooter is { Status: Shooter.Shoot_Status.Idle, isStopShoot: false, isFillingBullet: false })
    {
        Aim(sky);
        Release();
    }
}
Step(1.2);
Read("lost");
ReadIn(World.FindAny<FailPanel>()!.missing, "lost", "These targets leave after a while. Be quick!");

// One that is won.
Tap("panel/again");
Until(() => World.FindAny<FailPanel>() == null, 5);
Win(Begin(), 61);
for (int i = 0; i < 12; i++)
{
    Step(.5);
    Read("won");
}

// One that was two hits short of gold.
Core.Player.maxlevel = 11;
Won(12, ShootPhase.Silver, missing: 20);
Step(2);
Read("path of silver");
var close = Resources.Load<Node>("UnPack/SettlePanelOfWinNew")!.Instantiate().Get<GameWinSettle>()!;
close.SettleAniPlay(new() { phase = ShootPhase.Silver, goldItemRate = 1, GoldScore = 20 }, static () => { });
Step(2);
Read("silver");
close.Node.DestroyNow();

// The paths after some others: chests, boxes, machines, and a weapon instead of one that he has improved.
Player.instance.weapons[RewardPath.WeaponOf(10)] = vettle.data.WeaponState.Inactive;
Player.instance.SetWeaponInUse(1);
Player.instance.Improve(1);
foreach (int level in new[] { 7, 10, 20, 60 })
{
    Core.Player.maxlevel = level - 1;
    Won(level, key: true);
    for (int i = 0; i < 8; i++)
    {
        Step(1);
        Read($"path of {level}");
    }
}
Expect(faults.RemoveAll(static f => f.Contains("English")) == 2, "a text that is too long is found, and a value left over");
faults.ForEach(Print);
Expect(faults.Count == 0, $"{faults.Count} texts don't fit");
