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

/// The race as it is for who has won so many stages in so many seconds. The screen fills itself.
Node OpenRace(int won, int seconds, int hearts)
{
    var player = Player.instance;
    RankingManager.Instance.BeginRound(1);
    RankingManager.Instance.Prepare();
    player.SetCurRankStartOrEnd(seconds > 0);
    player.SetStartRankTime(Utils.timestamp - seconds);
    player.SetRankingLv(won);
    player.SetRankTime(seconds);
    player.SetRankOrder(0);
    if (RankingManager.IsFinished) RankingManager.AddPlayerRankToTop50(player.MRankData!);
    player.SetRankName(won == 0 ? "" : "Pepper");
    player.SetRankCountry(won == 0 ? "" : "SE");
    player.SetDollars(34120, "showroom");
    PhysicalContrl.Refill();
    while (PhysicalContrl.physicalVaule > hearts) PhysicalContrl.Lose();
    var race = Open("Prefabs/UI/RankingPanel");
    Step();
    See(race, "screen/talents", true); Say(race, "screen/talents/amount", "240");
    Stretch(race);
    return race;
}

void Race(string name, int won, int seconds, int hearts)
{
    var race = OpenRace(won, seconds, hearts);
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
    panel.Find("foot/resetBtn")!.Get<Button>()!.Usable = clock != "Play time trial";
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
