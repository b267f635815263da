// Every map of the tower is looked at and saved without a change of a single byte. Then a disc is dragged, one is deleted, one is added, and numbers that make
// no sense are refused: one line of each table differs, the build takes them, and the map can be climbed to its new end.
#load "../desk.csx"
#load "../tower.csx"
using System.Numerics;
using QVCore;
using vettle;
using Workbench;

const int Deleted = 4, Added = 23;

string content = CopyOfContent(), maps = Path.Combine(content, "tables/DungonMap.csv"), places = Path.Combine(content, "tables/DungonInfo.csv");
string[] Read() => [File.ReadAllText(maps), File.ReadAllText(places)];
string[] before = Read();
Desk.Open(Desk.For(maps), until: c => Until(c, 5));
Step(.5);
for (int map = 1; map <= 10; map++)
{
    Key($"D{map % 10}");
    Expect(Find<Label>("head")!.Text == $"Map {map} of 10", $"map {map} is there");
    World.FindAny<TowerDesk>()!.Save();
}
Expect(Read().SequenceEqual(before), "nothing has changed");

// dragged
Key("D1");
var from = Pointer.MiddleOf(Find("disc2")!)!.Value;
Press(from.X, from.Y);
Move(from.X + 30, from.Y - 20, .3);
Release();
Step(.1);
var at = Find("disc2")!.Rect!.At;
Expect(Vector2.Distance(Pointer.MiddleOf(Find("disc2")!)!.Value, from + new Vector2(30, -20)) < 10 && Find("title") == null, "it is where the mouse has let it go, and no form has opened");

// deleted
Tap($"disc{Deleted}/openBtn");
Step(.3);
Shot("desk-tower-form");
Expect(Find<Label>("counts")!.Text.EndsWith("in maps 1 to 10."), "who moves it is told where it counts");
Tap("delete");
Step(.3);

// a low one has its form above
Tap("disc1/openBtn");
Step(.3);
Shot("desk-tower-low");
Tap("close");
Step(.3);

// added, with numbers that make no sense at first
Tap("add");
Step(.3);
foreach (var (field, wrong) in new[] { ("kind", "99"), ("opens", "24 x"), ("sees", "77") })
{
    string right = field == "kind" ? "15" : Find<TextField>($"{field}/write")!.Text;
    Write(field, wrong);
    Tap("take");
    Step(.3);
    Expect(Find("title") != null && Find<Label>("state")!.Text.StartsWith("There is no"), $"{wrong} is refused");
    Shot($"desk-tower-{field}");
    Write(field, right);
}
Tap("kindAfter");
Tap("kindBefore");
Tap("take");
Step(.3);
Shot("desk-tower-added");
Expect(Find("title") == null, "the form has closed");
Tap("save");
Step(.3);

string[] after = Read();
Expect(Changes(0) is [['1', ',', ..] map1], "one map differs");
Expect(Changes(1) is [var disc2] && disc2 == $"2,5 6,3 4,8,{at.X:0},{at.Y:0},0,1", $"one place differs, not {string.Join('\n', Changes(1))}");
Print(string.Join('\n', Changes(0).Concat(Changes(1))));
Expect(new Tables.Sources(content).Complaints.Count == 0, "the build takes it");

// climbed
Key("P");
Until(() => World.FindAny<DungonController>() != null, 9);
Rest();
Shot("desk-tower-climb");
Expect(Find($"cell{Deleted}") == null && DungonManager.Instance.CellOf(2)!.pos == new Vector3(at, 0), "players find it so");
foreach (int disc in new[] { 2, 6, 8, 9, 13, 15, 18, 20, 22, Added })
{
    if (DungonManager.Instance.CellOf(disc)!.IsBattle) WinBattle(Fight(disc));
    else
    {
        Rest();
        Tap($"cell{disc}/openBtn");
        Step(1);
        if (World.FindAny<DungonWeaponPanel>() is { } factory) Tap(factory.mTransContent.Children[0].Find("btn")!);
        Step(.3);
        Tap("btnGet");
        Step(2);
    }
    if (DungonManager.Instance.CellOf(disc)!.IsBoss) OpenBox();
}
Until(() => Find("closePassLevelBtn") != null, 9);
Key("P");
Step(.5);
Expect(Find("disc2") != null && World.FindAny<DungonController>() == null, "the desk is there again");
Shot("desk-tower-back");

// somebody else saves a line that makes no sense
string broken = after[1].Replace("\n5,8,", "\n5,eight,");
File.WriteAllText(places, broken);
Until(() => Find<Label>("state")!.Text.Contains("DungonInfo.csv(7): openNumber"), 2);
Shot("desk-tower-broken");
Expect(Find("disc5") == null && Find("disc6") != null, "all others are there");
var six = Pointer.MiddleOf(Find("disc6")!)!.Value;
Press(six.X, six.Y);
Move(six.X + 40, six.Y, .3);
Release();
Key("D2");
World.FindAny<TowerDesk>()!.Save();
Expect(File.ReadAllText(places) == broken && Find<Label>("state")!.Text.Contains("DungonInfo.csv(7)"), "nothing is saved over it");

void Write(string field, string text)
{
    Tap($"{field}/write");
    for (int i = 0; i < 40; i++) Key("Backspace");
    foreach (char letter in text) Input.Type(letter);
    Step();
    Key("Enter");
}

string[] Changes(int table) => [.. after[table].Split('\n').Except(before[table].Split('\n'))];
