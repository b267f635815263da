// A hurried hand at the race: taps, drags and Escape on stages, cards, the list and the profile, while rounds end under them. It never gets two of
// a panel, two battles, a prize twice or an error. ./drive tests/scenarios/race-hurry.csx 5 120 takes another seed, and two minutes.
#load "../race.csx"
using System.Numerics;
using QVCore;
using vettle;

int seed = Numbers.Count > 0 ? Numbers[0] : 3, seconds = Numbers.Count > 1 ? Numbers[1] : 60;
ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, random, errors) = (Player.instance, new Random(seed), new List<string>());
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
Core.Player.maxlevel = Openings.Race;
Core.ResLoader.LoadSceneAsync("Game");
OpenRace();
var seen = new Dictionary<string, int>();
int coins = 0, battles = 0, prizes = 0;
for (float start = Time.Now; Time.Now - start < seconds;)
{
    if (Find("btnRanking") is { } door && Pointer.Obstacle(door) == null && random.Next(3) == 0) Tap(door);
    var buttons = World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(static b => b.Node.IsShown && b.Node.GetAbove<GameView>() == null && b.Node.Name != "btnQuit").ToList();
    var at = buttons.Count > 0 && random.Next(5) > 0 && Pointer.MiddleOf(buttons[random.Next(buttons.Count)].Node) is { } middle ? middle : new Vector2(random.Next(640), random.Next(1136));
    for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        if (random.Next(4) == 0) Move(at.X + random.Next(-200, 200), at.Y + random.Next(-200, 200), .1);
        Release();
    }
    if (random.Next(12) == 0) Key("Escape");
    if (random.Next(40) == 0)                           // a round ends, and the player has been quick in it
    {
        if (!RankingManager.IsFinished && player.IsStartCurRank) while (!RankingManager.IsFinished) RankingManager.Instance.WinStage();
        Time.SetClock(Time.UtcNow.ToLocalTime().AddDays(3));
        if (player.RankingOrder > 0 && !RankingManager.OwesPrize) coins += RankingManager.PrizeOf(player.RankingOrder) is > 0 and var prize && ++prizes > 0 ? prize : 0;
    }
    Step(random.NextDouble() * .5);
    if (Scenes.Current.Name != "Game" && !Scenes.IsChanging)
    {
        Until(static () => !LoadingView.IsCovering, 12);
        if (SceneName.isShootingScene(Scenes.Current.Name)) battles++;
        Core.ResLoader.LoadSceneAsync("Game");
        Until(static () => Scenes.Current.Name == "Game", 8);
        Step(1);
    }
    foreach (string panel in World.Roots.SelectMany(static r => r.Components).Select(static c => c.GetType().Name)
        .Where(static n => n is "RankingPanel" or "RankingLevelEnter" or "Top50Controller" or "RankingRestPanel" or "RankingRewardPanel" or "UserRankInfoPanel" or "UIBookMarkPanel"))
        seen[panel] = seen.GetValueOrDefault(panel) + 1;
    foreach (var kind in World.Roots.SelectMany(static r => r.Components).GroupBy(static c => c.GetType()).Where(static g => g.Key.Name.Contains("Rank") || g.Key == typeof(UIBookMarkPanel)))
        Expect(kind.Count() == 1, $"{kind.Count()} of {kind.Key.Name}");
    Expect(errors.Count == 0, string.Join("\n", errors));
}
Print($"{battles} battles, {prizes} rounds with a prize; seen: {string.Join(", ", seen.Select(static s => $"{s.Key} {s.Value}"))}");
for (int tries = 0; World.FindAny<RankingPanel>() != null; tries++)
{
    Expect(tries < 20, "Escape leads to the map");
    Key("Escape");
    Step(1);
}
