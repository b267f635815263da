// Fills the screens of the race and takes their pictures. ONLY=race,list picks some of them, LONG=1 makes all words a third longer.
#load "fill.csx"
using vettle;

Begin();
if (On("measure") && Environment.GetEnvironmentVariable("ONLY") != null)
{
    // What the screens cost: the first opening, a later one, and the list under a finger.
    foreach (var name in new[] { "RankingPanel", "Top50Canvas", "RankingLeveLEnter", "RankingSettlePanel", "RankingRewardPanel", "RankingResetConfirmPanel", "UserRankInfoPanel" })
        for (int i = 0; i < 2; i++)
        {
            var watch = System.Diagnostics.Stopwatch.StartNew();
            var panel = Open("Prefabs/UI/" + name);
            double ms = watch.Elapsed.TotalMilliseconds;
            Print($"{name}: {ms:0.0} ms, {panel.GetAll<Mesh>().Sum(m => m.Data!.Indices.Length / 3)} triangles");
            Step(.1);
            panel.DestroyNow();
        }
    var measured = List(71, 9, 2399, "39min 59s");
    Step(1);
    var scroll = measured.GetAll<Scroll>().First();
    for (int run = 0; run < 4; run++)
    {
        var steps = new List<double>();
        scroll.Place = new(0, 1);
        for (int i = 0; i < 120; i++)
        {
            if (i % 30 == 0) scroll.Speed = new(0, 2400);
            var watch = System.Diagnostics.Stopwatch.StartNew();
            Step();
            steps.Add(watch.Elapsed.TotalMilliseconds);
        }
        int slow = steps.IndexOf(steps.Max());
        steps.Sort();
        Print($"list, run {run + 1}: to {scroll.Place.Y:0.00}; a step takes {steps[60]:0.00} ms, 95 of 100 below {steps[114]:0.00}, the slowest {steps[119]:0.00} (step {slow})");
    }
    Print($"{scroll.Content.Node.Children.Count} rows exist");
    measured.DestroyNow();
}
if (On("race"))
{
    Race("race-first", 0, 0, 5);
    Race("race-middle", 7, 4368, 3);
    Race("race-won", 20, 14606, 2);
}
var behind = OpenRace(7, 4368, 3);
var bar = Tabs(behind);
if (On("list"))
{
    Take("list-first-morning", List(.25, 0, 0, "Play time trial"));
    Take("list-place-9", List(71, 9, 2399, "39min 59s"));
    Take("list-last-day-end", List(71, 51, 252000, TimeText(252000), scroll: 0));
    var tip = List(30, 0, 0, "1h 12min 48s", .6f);
    Step(.5);
    See(tip, "goTip", true);
    Take("list-rules", tip);
}
if (On("cards"))
{
    var card = Open("Prefabs/UI/RankingLeveLEnter");
    Say(card, "panel/stage/lvSerNum", "8"); Say(card, "panel/goal/targetScore", "Score 105 to win"); Say(card, "panel/clock/textTime", "1h 12min 48s");
    Stretch(card);
    Take("card", card);
    card = Open("Prefabs/UI/RankingLeveLEnter");
    Say(card, "panel/stage/lvSerNum", "14"); Say(card, "panel/goal/targetScore", "Score 125 to win"); Say(card, "panel/clock/textTime", "2d 03h 04min 05s");
    card.Find("panel/gun/gunImg")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("shotgun");
    See(card, "panel/goEnterInfo", false); See(card, "panel/goPowerInfo", true);
    Stretch(card);
    Take("card-no-hearts", card);
    var reset = Open("Prefabs/UI/RankingResetConfirmPanel");
    Say(reset, "panel/clock/timeText", "4h 03min 26s");
    Stretch(reset);
    Take("reset", reset);
    behind.Shown = false;
    var next = OpenRace(0, 0, 4);         // a new round has begun behind the prize
    bar.Get<Canvas>()!.Camera = next.Find("glass")!.Get<Camera>();
    foreach (var won in new[] { true, false })
    {
        var prize = Open("Prefabs/UI/RankingRewardPanel");
        See(prize, won ? "front/goRewrad" : "front/goNoReward", true);
        See(prize, "back/rays", won); See(prize, "fx", won);
        Stretch(prize);
        Take(won ? "prize" : "prize-none", prize);
    }
    next.DestroyNow();
    behind.Shown = true;
    bar.Get<Canvas>()!.Camera = behind.Find("glass")!.Get<Camera>();
}
if (On("profile"))
{
    var profile = Open("Prefabs/UI/UserRankInfoPanel");
    var flags = profile.Find("panel/flags")!;
    foreach (var land in lands.OrderBy(l => l == "COUNTRY_UN" ? "ZZ" : l))
    {
        var item = flags.Find("goItemm")!.Instantiate(flags.Find("content")!);
        item.Name = land;
        item.Find("flag")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("NationalFlag/" + land);
        item.Children[0].Shown = land == "SE";
        item.Shown = true;
    }
    profile.GetAll<TextField>().First().Text = "Pepper";
    Stretch(profile);
    Take("profile", profile);
}
if (On("result"))
{
    Player.instance.SetCurRankStartOrEnd(true);
    Player.instance.SetStartRankTime(Utils.timestamp - 4400);
    Scenes.Load("Battle");
    Step(.2);
    foreach (var r in World.Roots) foreach (var c in r.GetAll<Canvas>()) c.Node.Shown = false;
    var win = Open("Prefabs/UI/RankingSettlePanel");
    Say(win, "front/goWin/score", "105"); Say(win, "front/goWin/card/clock/textTime", "1h 13min 20s"); Say(win, "front/goWin/card/prize/amount", "15000");
    Say(win, "front/goWin/card/place/number", "4");
    Say(win, "front/goWin/card/rival/news", "The Great Bombolo passed you"); Say(win, "front/goWin/card/rival/says", "Lovely day for a run!");
    See(win, "front/goWin", true); See(win, "fx", true);
    Stretch(win);
    Step(1);
    Shot("won");
    See(win, "front/goWin", false); See(win, "fx", false); See(win, "back/rays", false);
    See(win, "front/goFail", true);
    Stretch(win);
    Take("lost", win);
}
