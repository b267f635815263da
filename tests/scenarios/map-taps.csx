// What a quick or careless hand does on the map, and what happens when something around it is missing.
#load "../levels.csx"
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Player.instance.AddEquipmentFragments(801, 9);           // he has long known the first friend
Show(won: 14);

// A pull that begins on a level scrolls, and enters nothing.
var cell = CellOf(14).Node;
float before = cell.Position.Y;
Press(cell.Position.X, before);
Move(cell.Position.X, before - 120, .2);
Release();
Step(1);
Expect(!IsOpen() && cell.Position.Y < before - 60, "a pull scrolls");

// The sign over the next level opens its card, and a pull that begins there scrolls.
Show(won: 14);
Step(1);
var sign = Find("CurLevelSign")!.GetBelow<Button>()!.Node;
Tap(sign);
Step(1);
Expect(HasLabel("LEVEL 15"), "the sign leads to its level");
Key("Escape");
Step(.5);
var board = Pointer.MiddleOf(sign)!.Value;
Press(board.X, board.Y);
Move(board.X, board.Y - 120, .2);
Release();
Step(1);
Expect(!IsOpen() && Pointer.MiddleOf(sign)!.Value.Y < board.Y - 60, "a pull at the sign scrolls");

// Two quick taps on one cell, or on two, open one card.
foreach (int second in new[] { 13, 12 })
{
    Show(won: 14);
    var (one, two) = (CellOf(13).Node.Position, CellOf(second).Node.Position);
    foreach (var at in new[] { one, two })
    {
        Press(at.X, at.Y);
        Release();
    }
    Step(1);
    Expect(World.Roots.Count(r => r.Get<EnterViewPanelForUseItem>() != null) == 1, "there is one card");
    Key("Escape");
    Step(.5);
    Expect(!IsOpen() && Find("GameQuit") == null, "Escape closes it");
    Expect(Find("life/counter") == null, "a full set of hearts has nothing to say");
    PhysicalContrl.Lose();
    Step();
    Tap("life/counter");
    Step(.1);
    Expect(AlertTips.IsShown, "the hearts tell what they are for");
    PhysicalContrl.Refill();
    Key("Escape");
    Step(.5);
    Expect(Find("GameQuit") != null && !AlertTips.IsShown, "and then asks about the end, with no word over it");
    Key("Escape");
    Step(.5);
}

// The next card comes a little later than the map. Who has chosen another level by then gets that one, even while the levels still pop up.
Core.Player.create(1, 100, 100, 100, 14, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
Core.Player.sParam = new() { phase = ShootPhase.Gold, winLose = WinOrLose.Win };
Show(won: 14);
Home();
Step(.2);
Tap(CellOf(12).Node);
Step(3);
Expect(World.Roots.Count(r => r.Get<EnterViewPanelForUseItem>() != null) == 1 && HasLabel("LEVEL 12"), "his own choice stays");

// Two taps on PLAY start one battle. Who leaves it by the pause gets the map, but no coins and no card.
int coins = Player.instance.dollars;
var play = Find("btnPlay")!.Position;
for (int tap = 0; tap < 2; tap++)
{
    Press(play.X, play.Y);
    Release();
}
Step(.5);
if (Find("m_enterButton") != null) Tap("m_enterButton");
Begin();
Expect(World.Roots.Count(r => r.Get<Shoot>() != null) == 1, "one battle begins");
Step(.5);
Key("Escape");
Step(1);
Tap("ShootQuit/panel/leave");
Until(() => Scenes.Current.Name == "Game", 5);
Step(4);
Expect(!IsOpen() && Player.instance.dollars == coins, "who leaves gets no coins and no card");

// Who has lost the next level finds it as it was. A field that nobody has built an island for gets the meadow.
var tables = DataManager.Instance.csvData!;
tables.FieldShapeData.Add(new() { ID = 99, ResourceName = "Moon" });
tables.Index();
int Meadows() => Find("sea")!.GetAll<Mesh>().Count(static m => m.Model == "map-fair");
Show(won: 6);
int meadows = Meadows();
var said = new List<string>();
Log.Written += (_, text) => said.Add(text);
tables.GetFieldDataByID(4)!.FieldShapeID = 99;
Global.currLevel = 7;                           // he has just come from there
Scenes.Load("Game");
Step(.1);
Expect(World.FindAny<MapView>()!.CellOf(7)!.Node.LocalScale.X > 1, "the next level doesn't light up anew");
Expect(said.Count(t => t.Contains("Moon")) == 1 && Meadows() == meadows + 1, "there is another meadow, and a line in the log");

// Values that nobody has stored like that.
Core.Player.MuteType = 9;
Expect(Core.Sound.Muted == MuteType.None, "nothing is silent");
UIManager.preBtnType = (UIBtnType)42;
Show(won: 6);
Expect(World.FindAny<MapView>() != null, "a tab that doesn't exist is the range");

// He is asked how he likes the game only when there is a safe page to say so.
foreach (var (page, isAsked) in new[] { ("", false), ("http://fair.example/rate", false), ("file:///fair/rate", false), ("https://fair.example/rate", true) })
{
    Settings.Set(ToEvaluate.Page, page);
    Show(won: 6);
    Tap(CellOf(7).Node);
    Step(1);
    Expect(World.FindAny<ToEvaluate>() != null == isAsked && IsOpen() != isAsked, $"the page \"{page}\" is {(isAsked ? "one" : "none")} to ask for");
}
Tap("btn_go");
Step(1);
Expect(said.Contains("The game opens https://fair.example/rate") && HasLabel("LEVEL 7"), "it opens, and so does his card");
Expect(Global.assessmentLevel == -1, "he is never asked again");
Global.assessmentLevel = 7;
Show(won: 6);

// Without the question its card opens, and without the card the level starts.
string broken = Directory.CreateDirectory(Path.Combine(Storage.Folder, "broken", "UnPack")).FullName;
Spoil("EvaluationOfPromptNew");
Tap(CellOf(7).Node);
Step(1);
Expect(World.FindAny<ToEvaluate>() == null && HasLabel("LEVEL 7"), "there is a card without a question");
Show(won: 4);
Spoil("LeveLEnterInfoForUseItem");
Tap(CellOf(5).Node);
Until(() => World.FindAny<Shooter>() != null, 15);

void Spoil(string name)
{
    File.WriteAllText(Path.Combine(broken, name + ".xml"), "nothing");
    Resources.AddFolder(Path.GetDirectoryName(broken)!);
}

void Show(int won)
{
    Core.Player.maxlevel = won;
    Scenes.Load("Game");
    Step(1);
}

bool IsOpen() => World.FindAny<EnterViewPanelForUseItem>() != null;
bool HasLabel(string text) => World.FindAny<EnterViewPanelForUseItem>()?.Node.GetAll<Label>().Exists(l => l.Text == text) == true;
