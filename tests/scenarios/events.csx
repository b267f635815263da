// One player's log from the first start to level 30, with all little shows: each event comes with its moment, in order, and has its keys.
#load "../levels.csx"
#load "../story.csx"
#load "../gold.csx"
using System.Text.RegularExpressions;
using QV.Data;
using QVCore;
using vettle;

const int Last = 30, Lost = 2, Workshop = 5, Rifle = 8, Gold = 15, Items = 18, Whistler = 11;
string file = Path.Combine(Storage.Folder, "events.log");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Settings.Set(ToEvaluate.Page, "https://fair.example/rate");
Step(.5);
Tap("splash/enter");
for (int level = 1; ; level++)
{
    var shooter = Begin();
    if (level == Lost)
    {
        Finish(0);
        Until(() => Find("again") != null, 10);
        Step(1.5);
        Tap("again");
        Until(() => World.FindAny<FailPanel>() == null, 5);
        shooter = Begin();
    }
    if (shooter.mCurPlayer!.IsTimed) Win(shooter, level);
    else Finish(1000);
    Until(() => Find("tally/on") != null || World.FindAny<CountdownSettlement>() is { clickToReceive.Node.IsShown: true }, 15);
    Step(3);
    Tap(Find("tally/on") != null ? "tally/on" : "front/on");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.1);
    GoOverPath(film: true, Owned());
    if (level == Last) break;
    Step(.5);
    if (level == Workshop) Buy();
    if (level == Rifle) TakeRifle();
    if (level == Gold) TakeGold();
    if (level + 1 == Items) TakeItem();
    Enter(level + 1);
}

Clock("2026-03-02T10:00");
Player.instance.ResetAdDayCount();
string[] lines = [.. File.ReadLines(file).Select(static line => line[(line.IndexOf(' ') + 1)..])];

// Names, how often they come, and their keys.
var told = new (string Name, int Least, string Keys)[]
{
    ("FIRST_LOGIN", 1, ""), ("LogLevel", 30, "Level"), ("EventLevelStart", 62, "Level"), (@"lvl_\d{5}_enter", 62, "groupID"), (@"lvl_\d{5}_failed", 1, "maxLevelID groupID"),
    ("EventLevelEnd", 61, "Success Level"), (@"LogClickRollerStartButton_\d+", 29, ""), (@"LogClickNoUpStartButton_\d+", 0, ""), (@"LogClickBreakMainUI_\d+", 30, ""),
    ("lvl_Replay", 1, "LEVEL"), ("EVT_REVIEW_GAME", 2, "LEVEL GO_AHEADID"), ("EVT_WEAPON_USE", 31, "WEAPON_ID"), ("EVT_WEAPON_PURCHASE", 2, "WEAPON_ID"), ("EVT_AD_2_WEAPON", 5, "WEAPONID CURR TOTAL"), (@"Weapon_\d+_get", 1, "parameter"),
    ("EVT_MATE_FUNCTION_UNLOCK", 1, ""), ("EVT_MATE_(UNLOCK|EQUIPED)", 2, "MATE_ID"), ("EVT_RANDOM_LEVEL_ITEM_REWARD", 1, "itemID"), (@"EVT_CONSUME_LEVEL_ITEM_\d+", 1, "levelID"),
    ("EVT_NOITEM_ENTER_LEVEL", 1, "levelID"), ("EVT_UNUSE_ITEM_ENTER_LEVEL", 1, "levelID"), (@"EVT_OPEN_LEVEL_ITEM_VIEWAD_\d+", 1, "levelID"),
    (@"EVT_WATCH_LEVEL_ITEM_AD_\d+", 2, "levelID"), ("EVT_REWARDEDAD_SUCCESS", 5, "groupID TYPE LEVEL"), (@"EVT_RWD_(REWARD_BOX|SLOT_MACHINE|MainGetGold|AD_2_WEAPON|LevelItem|CHAPTER_CD_PARACHUTE)", 5, "groupID LEVEL"),
    ("EVT_INT_AD", 1, "groupID TYPE"), ("EVT_INT_ROLLER", 1, "groupID"), ("EVT_REWARDBOX_OPEN", 3, ""), ("EVT_REWARDBOX_REQUEST", 3, ""),
    ("Enter_ADGetGold", 1, ""), ("Click_(Free|Ad)Gold", 2, "count"), ("DayCount_(Free|AD)Gold", 2, "time count"), ("EVT_RANKING_UNLOCK", 0, ""), ("EVT_SLOTMACHINE_OPEN", 1, ""), ("LogSlotMachineAdRequest", 1, ""),
};
foreach (var (name, least, keys) in told)
{
    var found = lines.Where(line => Regex.IsMatch(line, $"^{name}( |$)")).ToArray();
    Expect(found.Length >= least, $"{name} comes {found.Length} times");
    foreach (string line in found) Expect(string.Join(' ', line.Split(' ').Skip(1).Select(static pair => pair.Split('=')[0])) == keys, $"{line} has the keys {keys}");
}
foreach (string line in lines) Expect(told.Any(t => Regex.IsMatch(line, $"^{t.Name}( |$)")), $"nobody knows {line}");

string group = $"groupID={Settings.GetInt(ContrastTest.CONTRAST_TEST_KEY)}";
Expect(lines[^2..].SequenceEqual(["DayCount_FreeGold time=26:03:01 count=1", "DayCount_ADGold time=26:03:01 count=1"]), "a new day notes what the last one brought");
int gold = Array.IndexOf(lines, "Enter_ADGetGold");
Expect(lines[gold..(gold + 5)].SequenceEqual(["Enter_ADGetGold", "Click_FreeGold count=1", "Click_AdGold count=1", $"EVT_REWARDEDAD_SUCCESS {group} TYPE=MainGetGold LEVEL=0", $"EVT_RWD_MainGetGold {group} LEVEL=0"]), "gold first, then the show that has brought it");
Follow(["FIRST_LOGIN", "EVT_WEAPON_USE WEAPON_ID=1", .. Started(1), .. Started(1), .. Won(1), "LogClickBreakMainUI_2", "LogClickRollerStartButton_2", "EVT_WEAPON_USE WEAPON_ID=1", .. Started(2), .. Started(2),
    $"lvl_00002_failed maxLevelID=1 {group}", "EventLevelEnd Success=False Level=00002", "lvl_Replay LEVEL=00002", "EVT_WEAPON_USE WEAPON_ID=1", .. Started(2), .. Started(2), .. Won(2), "LogClickBreakMainUI_3"]);

// Where nothing can be written, the game goes on.
File.Delete(file);
Directory.CreateDirectory(file);
GMSExt.LogFirstLogin();

void Finish(int score)
{
    var player = World.FindAny<Shooter>()!.mCurPlayer!;
    (player.curScore, player.dropKey, player.keyTargetId) = (score, RewardPath.At(player.choosenFieldID) == SettleRewardType.Key, 1);
    World.FindAny<ShootView>()!.mMediator.MatchEnd();
}

// The first step for his rifle, and then another one.
void Buy()
{
    Player.instance.SetWeaponInStock(Whistler);
    Player.instance.SetDollars(15000, "gift");
    CloseCard();
    Tap("BtnWeapon");
    Step(1);
    Tap("m_updateAttribute");
    Step(2);
    Tap("m_rightArrow_Button");
    Step(1);
    Tap("m_updateAttribute");
    Step(1);
    Tap("hurry");
    Step(1);
    Tap("purchase");
    Step(1);
    Tap("BtnTargetPractice");
    Step(1);
}

// Five shows make it his.
void TakeRifle()
{
    CloseCard();
    OpenWeapon();
    for (int show = 1; show <= 5; show++)
    {
        Until(() => Find("btnAd") != null, 1);
        See(show);
        Clock($"{Time.UtcNow.AddMinutes(10):s}");
    }
    Until(() => Find("purchase") != null, 8);
    Step(1);
    Tap("purchase");
    Until(() => World.FindAny<GameView>() != null, 3);
    Step(1);
}

void TakeGold()
{
    CloseCard();
    OpenGold();
    Step(1);
    Tap(World.FindAny<AdGetGoldPanel>()!.childFree.button.Node);
    Step(2);
    Tap(World.FindAny<AdGetGoldPanel>()!.childAD.button.Node);
    Step(10);
    Tap(World.FindAny<AdGetGoldPanel>()!.m_closeButton.Node);
    Step(1);
}

// The one that comes by itself.
void CloseCard()
{
    Until(() => World.FindAny<EnterViewPanelForUseItem>() != null, 3);
    Step(.5);
    Tap("btnClose");
    Step(1);
}

// The next card: an item that he hasn't got, for a little show.
void TakeItem()
{
    if (World.FindAny<EnterViewPanelForUseItem>() == null) Tap(CellOf(Items).Node);
    Step(1);
    Tap(Find("itemUseList")!.Children.First(static c => Player.instance.GetLevelItemCountByID(c.Get<EnterLevelSelectItemCellCtrl>()!.Item.ID) == 0));
    Step(.7);
    Tap("playAdBtn");
    Until(() => World.FindAny<AdBuyItemPanel>() == null, 12);
    Step(.5);
    Tap("btnAD");
    Until(() => World.FindAny<Spot>() != null, 2);
    Until(() => World.FindAny<Spot>() == null, 8);
    Step(6);
}

string[] Started(int level) => [$"EventLevelStart Level={level:00000}", $"lvl_{level:00000}_enter {group}"];
string[] Won(int level) => [$"EventLevelEnd Success=True Level={level:00000}", $"LogLevel Level={level:00000}", $"EventLevelEnd Success=True Level={level:00000}"];

// At the beginning, line by line.
void Follow(params string[] expected)
{
    foreach (var (i, line) in expected.Index()) Expect(lines[i] == line, $"line {i + 1} is {lines[i]}, not {line}");
}
