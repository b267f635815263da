// What the components of the race will do one day.
using System.Numerics;
using QVCore;
using vettle;

void Begin()
{
    Resources.AddFolder(System.IO.Path.Combine(Content.Root, "tests", "showroom"));
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 3);
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(.2);
    foreach (var r in World.Roots) foreach (var c in r.GetAll<Camera>()) c.On = false;      // the map rests while another tab is open
    foreach (var r in World.Roots) foreach (var c in r.GetAll<Canvas>()) c.Node.Shown = false;
}

bool On(string what) => (Environment.GetEnvironmentVariable("ONLY") ?? what).Split(',').Contains(what);
Node Open(string layout) => Resources.Load<Node>(layout)!.Instantiate();
void Say(Node node, string path, string text) => (node.Find(path) ?? throw new Exception(path)).Get<Label>()!.Text = text;
void See(Node node, string path, bool shown) => (node.Find(path) ?? throw new Exception(path)).Shown = shown;

// Words a third longer, to see whether they fit.
void Stretch(Node node)
{
    if (Environment.GetEnvironmentVariable("LONG") == null) return;
    foreach (var l in node.GetAll<Label>())
        if (l.Text.Any(char.IsLetter) && !l.Text.Contains("min")) l.Text += l.Text.Length > 8 ? " " + l.Text[..(l.Text.Length / 3)] : l.Text[..Math.Max(1, l.Text.Length / 3)];
}

Node OpenRace(int won, string time, string left, int hearts, int place = 0)
{
    var race = Open("Prefabs/UI/RankingPanel");
    var screen = race.Find("screen")!;
    var places = screen.Find("places")!.Children;
    for (int i = 0; i < 20; i++)
    {
        var stage = screen.Find("content/goLvItem")!.Instantiate(screen.Find("content")!);
        stage.Rect!.Anchors = (new(0, 1), new(0, 1));
        stage.Position = places[i].Position;
        See(stage, "goBefore", i < won); See(stage, "mBtn", i == won); See(stage, "goAfter", i > won);
        Say(stage, "lvText", $"{i + 1}");
        stage.Shown = true;
    }
    if (won < 20) screen.Find("content")!.Children[won + 1].Order = 20;
    int post = won / 5;
    screen.Find("course/goCurPos")!.Position = screen.Find("course/mPointTrans")!.Children[post].Position;
    See(screen, "course/goCurPos", post is > 0 and < 4);
    screen.Find("course/mImgSlider")!.Get<Image>()!.Amount = new[] { 0, .2f, .5f, .8f, 1 }[post];
    See(screen, "course/goFlag", won < 20); See(screen, "course/goMial", won == 20);
    Say(screen, "clock/textTimeConsuming", time); Say(screen, "end/textEndTime", left);
    Say(screen, "coins/amount", "34.12K"); Say(screen, "hearts/amount", hearts == 5 ? "5" : $"{hearts}  12:40");
    Say(screen, "btnUserInfo/name/playerID", won == 0 ? "You" : "Pepper");
    if (won > 0) screen.Find("btnUserInfo/imgNationalFlag")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("NationalFlag/SE");
    See(screen, "btnUserInfo/place", place > 0); Say(screen, "btnUserInfo/place/number", $"{place}");
    See(screen, "clock/done", won == 20);
    Stretch(race);
    return race;
}

void Race(string name, int won, string time, string left, int hearts, int place = 0)
{
    var race = OpenRace(won, time, left, hearts, place);
    var tabs = Tabs(race);
    Step(1);
    Shot(name);
    race.DestroyNow(); tabs.DestroyNow();
}

Node Tabs(Node race)
{
    var tabs = Open("Screens/Tabs");
    (tabs.Get<Canvas>()!.Camera, tabs.Get<Canvas>()!.Distance) = (race.Find("glass")!.Get<Camera>(), 90);
    var last = tabs.Children[0].Children.Last();
    last.Find("chosen")!.Shown = last.Find("name")!.Shown = false;
    last.Find("icon")!.Rect!.At = default;
    last.Find("icon")!.Rect!.Size = new(58, 58);
    return tabs;
}

string TimeText(int t)
{
    int d = t / 86400, h = t % 86400 / 3600, m = t % 3600 / 60, s = t % 60;
    return d > 0 ? $"{d}d {h:00}h {m:00}min {s:00}s" : h > 0 ? $"{h}h {m:00}min {s:00}s" : m > 0 ? $"{m}min {s:00}s" : $"{s}s";
}

readonly string[] firsts = ["Pepper", "Juno", "Old Barnaby", "Marzipan", "Otto", "Miss Thistle", "Quill", "Bosun", "Tilly", "Uncle Fig",
    "Clementine", "Rusty", "Wren", "The Great Bombolo", "Dot", "Hazel", "Professor Damson-Tart", "Kit", "Sparrow", "Biscuit"];
readonly string[] lands = ["SE", "JP", "BR", "DE", "NG", "CA", "FR", "IN", "PL", "GB", "VN", "IT", "US", "NO", "CL", "TR", "UA", "TH", "CH", "AR", "NL", "CZ", "AT",
    "CN", "IE", "ES", "BE", "DK", "FI", "ID", "COUNTRY_UN"];

// One row: place from 1, 0 for an empty one.
void Row(Node row, int place, string land, string name, int time, bool own = false)
{
    for (int i = 0; i < 3; i++) See(row, new[] { "goldMedal", "silverMedal", "copperMedal" }[i], place == i + 1);
    var number = row.Find("rankingNumber")!;
    Say(row, "rankingNumber", place > 0 ? $"{place}" : "-");
    number.Get<Label>()!.Style = place is > 0 and < 4 ? LetterStyle.Toy : LetterStyle.Ink;
    See(row, "countryFlag", land != "");
    if (land != "") row.Find("countryFlag")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("NationalFlag/" + land);
    Say(row, "cut/playerSerNumber", name);
    Say(row, "playerConsumeTime", time > 0 ? TimeText(time) : "---");
    See(row, "selectBg", own);
    foreach (var part in new[] { "rankingNumber", "cut/playerSerNumber", "playerConsumeTime" })
        row.Find(part)!.Get<Label>()!.Colour = name == "---" ? Color.Parse("#a99b86") : Color.White;
}

/// The list after some hours of the race. own = place of the player, 0 for none.
Node List(double hours, int own, int time, string clock, float scroll = 1)
{
    var list = Open("Prefabs/UI/Top50Canvas");
    var random = new Random(5);
    var field = Enumerable.Range(0, 60).Select(i =>
    {
        double[] low = [.3, 2, 9, 20, 36, 56], high = [1, 6, 16, 30, 54, 70];
        int g = i / 10;
        return (Name: random.Next(3) == 0 ? $"ID:{random.Next(10000000, 99999999)}" : firsts[i % 20], Land: lands[(i * 7 + 3) % 31],
            Time: (int)((low[g] + (high[g] - low[g]) * random.NextDouble()) * 3600), Own: false);
    }).Where(f => f.Time < hours * 3600).OrderBy(f => f.Time).ToList();
    if (own > 0 && own <= 50) field.Insert(own - 1, ("Pepper", "SE", time, true));
    var rows = list.GetAll<RowList>().First();
    rows.Fill = (i, row) => { if (i < field.Count) Row(row, i + 1, field[i].Land, field[i].Name, field[i].Time, field[i].Own); else Row(row, 0, "", "---", 0); See(row, "ground", i % 2 == 1); };
    rows.Count = 50;
    rows.Scroll.Place = new(0, scroll);
    var panel = list.Find("panel")!;
    for (int i = 0; i < 4; i++) Say(panel, $"awardList/prize{i + 1}/gold", new[] { "30000", "20000", "15000", "10000" }[i]);
    Row(panel.Find("own/mRankingCell")!, own, "SE", "Pepper", own > 0 ? time : 0);
    Say(panel, "foot/playerConsumeTime", clock);
    panel.Find("foot/resetBtn")!.Get<Button>()!.Usable = clock != "0s";
    Say(list, "goTip/sheet/textTip", Global.GetLanguage(30006));
    Stretch(list);
    return list;
}

void Take(string name, Node panel, double wait = 1)
{
    Step(wait);
    Shot(name);
    panel.DestroyNow();
}
