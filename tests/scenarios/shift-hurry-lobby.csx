// A hurried hand in the lobby of the night shift: taps, drags and Escape, purchases and daily coins, for two minutes. It never gets a second lobby
// or menu, a dead screen, a coin too many or an error. ./drive tests/scenarios/shift-hurry-lobby.csx 5 300 takes another seed, and five minutes.
using System.Numerics;
using QVCore;
using vettle;
using vettle.data;

int seed = Numbers.Count > 0 ? Numbers[0] : 3, seconds = Numbers.Count > 1 ? Numbers[1] : 120;
ContrastTest.Open("combat");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, random, errors) = (Player.instance, new Random(seed), new List<string>());
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
(Core.Player.maxlevel, Core.Player.maxLevelPractice) = (12, 3);
player.SetDollars(12000, "test");
Step(1);
Tap("splash/enter");
Until(() => Find("btnNight") != null, 8);
Step(1);
Tap("btnNight");
Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
int bought = 0, starts = 0, closed = 0, shows = 0;
for (float start = Time.Now; Time.Now - start < seconds;)
{
    var lobby = World.FindAny<PracticeMainPanel>();
    int coins = player.dollars, today = CSAdManager.DailyGoldTaken;
    bool isOwn = player.GetWeaponState == WeaponState.Own;
    int price = isOwn ? 0 : player.GetWeaponList()[player.GetMaxOrderId - 1].price;
    if (random.Next(4) == 0) Ad(random.Next(3) > 0 ? "earned" : "dismissed");
    var buttons = World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(static b => b.Node.IsShown && b.Node.Name is not ("btnQuit" or "quit")).ToList();
    var at = buttons.Count > 0 && random.Next(4) > 0 && Pointer.MiddleOf(buttons[random.Next(buttons.Count)].Node) is { } middle ? middle : new Vector2(random.Next(640), random.Next(1136));
    for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        if (random.Next(3) == 0) Move(at.X + random.Next(-300, 300), at.Y + random.Next(-200, 200), .1);
        Release();
    }
    if (random.Next(12) == 0) Key("Escape");
    if (random.Next(4) == 0 && Find("btnAd") is { } show && Pointer.Obstacle(show) == null)
    {
        Ad("earned");
        Tap(show);
        Step(5);
    }
    Step(random.NextDouble() * .5);

    bool hasPaid = !isOwn && player.GetWeaponState == WeaponState.Own;
    int earned = Enumerable.Range(today, Math.Max(0, CSAdManager.DailyGoldTaken - today)).Sum(CSAdManager.GetDailyGold);
    if (lobby != null && lobby == World.FindAny<PracticeMainPanel>())
        Expect(player.dollars == coins + earned - (hasPaid ? price : 0), $"{coins} coins became {player.dollars}, with {earned} earned and {(hasPaid ? price : 0)} paid");
    if (hasPaid) bought++;
    shows += Math.Max(0, CSAdManager.DailyGoldTaken - today);
    foreach (var kind in World.Roots.SelectMany(static r => r.Components).GroupBy(static c => c.GetType())
        .Where(static g => g.Key == typeof(PracticeMainPanel) || g.Key == typeof(UIBookMarkPanel) || g.Key == typeof(OnShopBuy) || g.Key == typeof(DailyGoldAdController)))
        Expect(kind.Count() == 1, $"{kind.Count()} of {kind.Key.Name}");
    Expect(errors.Count == 0, string.Join("\n", errors));

    if (random.Next(60) == 0) Time.SetClock(Time.UtcNow.ToLocalTime().AddDays(1));
    if (Scenes.IsChanging || World.FindAny<PracticeMainPanel>() != null || random.Next(4) > 0) continue;
    // He has gone into a night, or to the menu. Only a night brings him back.
    if (SceneName.isShootingScene(Scenes.Current.Name)) starts++;
    else closed++;
    if (random.Next(2) == 0) NightShift.Win();
    if (random.Next(3) == 0) player.SetDollars(player.dollars + 27000, "test");
    for (int tries = 0; World.FindAny<PracticeMainPanel>() == null; tries++)
    {
        Expect(tries < 60, "there is a way back into the lobby");
        if (Find("leave") is { } leave && Pointer.Obstacle(leave) == null) Tap(leave);
        else if (Find("GameQuit") != null || SceneName.isShootingScene(Scenes.Current.Name)) Key("Escape");
        else if (!Scenes.IsChanging && !LoadingView.IsCovering) LevelEntry.EnterCombat(NightShift.Stage);
        Step(1);
    }
}
Print($"{bought} guns bought, {shows} shows, {starts} nights begun, {closed} times at the menu");
Expect(bought > 0 && shows > 0 && starts > 0 && closed > 0, "the hand got everywhere");

// Whatever he has done, he can still go on.
for (int tries = 0; World.FindAny<PracticeMainPanel>() != null; tries++)
{
    Expect(tries < 20, "Escape leads to the menu");
    Key("Escape");
    Step(1);
}
