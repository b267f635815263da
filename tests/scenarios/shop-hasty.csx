// A hurried hand at the gold and at the weapon: taps, drags and Escape. It never gets two shows, two screens, a dead button, or a reward that doesn't
// count. ./drive tests/scenarios/shop-hasty.csx 6 120 takes another seed, and two minutes each.
#load "../gold.csx"
using QVCore;
using Tool;
using vettle;

int seed = Numbers.Count > 0 ? Numbers[0] : 5, seconds = Numbers.Count > 1 ? Numbers[1] : 60;
Clock("2026-03-01T01:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 30;
var random = new Random(seed);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
var save = Player.instance;
save.ResetAdDayCount();
int small = DailyGold.Amount, weapons = 0, visits = 0;
foreach (string door in new[] { "btnAdGold", "btnAdReward" })
{
    Scenes.Load("Game");
    for (float start = Time.Now; Time.Now - start < seconds;)
    {
        if (Door(door) is { } open)
        {
            Tap(open);
            visits++;
        }
        Act();
        int earned = DailyGold.TakenToday(DayKey.GetGoldFree) * small + DailyGold.TakenToday(DayKey.GetGoldAD) * small * DailyGold.WithSpot +
            (UIManager.AdRewardCount + (weapons + (save.IsWeaponOwn(31) ? 1 : 0)) * UIManager.GetAdRewardUnlockCount(31)) * UIManager.AdRewardDollars;
        Expect(save.dollars + UIManager.TempCoins == earned, $"{earned} coins were earned, and there are {save.dollars + UIManager.TempCoins}");
        Expect(Open<Spot>() <= 1 && Open<PurchaseSuccess>() <= 1 && Open<AdGetGoldPanel>() + Open<AdRewardPanel>() + Open<GameView>() <= 1, "there is one of each");
        if (random.Next(20) == 0) Clock($"{Time.UtcNow.AddMinutes(10):s}");
        if (!save.IsWeaponOwn(31) || Open<GameView>() == 0) continue;
        save.SetWeaponInStock(31);                          // he may earn it again
        weapons++;
        Scenes.Load("Game");
        Step(1);
    }
    Leave();
}
Print($"{visits} visits, {save.dollars} coins, {weapons} weapons, {UIManager.AdRewardCount} shows for the next");
Expect(errors.Count == 0, string.Join('\n', errors));
Expect(visits > 10 && save.dollars > 2000 && weapons + UIManager.AdRewardCount > 0, "the hand gets somewhere");

static int Open<T>() where T : Component => World.Roots.Count(static r => r.Get<T>() != null);

// It is free, unless he has strayed; then he comes back.
Node? Door(string door)
{
    if (Open<AdGetGoldPanel>() + Open<AdRewardPanel>() > 0) return null;
    if (Find(door) is { } way && Pointer.Obstacle(way) == null) return way;
    Leave();
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Find(door) is { } way && Pointer.Obstacle(way) == null && !LoadingView.IsUp, 15);
    return Find(door);
}

void Leave()
{
    for (int i = 0; i < 3 && (World.Cover != null || Find("GameQuit") != null); i++)
    {
        Key("Escape");
        Step(1);
    }
}

// Most taps go for something that can be pressed, and some shows he wants to see.
void Act()
{
    var buttons = World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(static b => Pointer.Obstacle(b.Node) == null).ToList();
    var at = buttons.Count > 0 && random.Next(4) > 0 ? Pointer.MiddleOf(buttons[random.Next(buttons.Count)].Node)!.Value : new(random.Next(640), random.Next(1136));
    if (random.Next(5) == 0) Ad(new[] { "earned", "dismissed", "none" }[random.Next(3)]);
    if (random.Next(12) == 0) Key("Escape");
    else for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        if (random.Next(6) == 0) Move(random.Next(640), random.Next(1136), random.NextDouble() * .3);
        Release();
    }
    Step(World.FindAny<Spot>() != null && random.Next(3) > 0 ? 7.2 : random.NextDouble() * .5);
}
