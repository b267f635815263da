// Earns something after a level, with all films, until the program ends: MOMENT seconds after it was won, somewhere in a step. Every line tells what is the
// player's from then on, be it in his hands or still owed to him, and the kind of prize that is still to come.
#load "../story.csx"
using System.Globalization;
using System.Threading;
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
string what = Environment.GetEnvironmentVariable("WHAT")!;
int level = int.Parse(Environment.GetEnvironmentVariable("LEVEL")!);
for (int id = 1; id < level; id++) Core.Player.levelMedalHelper[id] = new() { ID = id, Medal = ShootPhase.Gold };
Core.Player.maxlevel = level - 1;
Core.Player.asyncSave();
UIManager.GiveEarnedWeapons(level - 1);
Player.instance.SetKeys(what == "machine" ? 2 : 0);
Ad("earned");
var end = new Node("end");
end.Keep();
end.Add(new End { Moment = float.Parse(Environment.GetEnvironmentVariable("MOMENT")!, CultureInfo.InvariantCulture), Tell = Earned, Kill = Kill });
if (what == "treasure")
{
    MedalsComeFirst();
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
    Tap("openBtn");
    Step(.5);
    for (int box = 1; box <= 3; box++)
    {
        Tap($"box{box}");
        Step(1);
        Until(() => Gone() is { } on && Pointer.Obstacle(on) == null, 6);
        Step(1.2);
        Tap(Gone()!);
        Step(3);
    }
}
else
{
    Won(level, key: RewardPath.At(level) == SettleRewardType.Key);
    GoOverPath(film: true, Owned());
    Step(4);
}

// What he has, and what is still on its way to him.
string Earned()
{
    var all = Owned();
    all["coins"] += UIManager.TempCoins;
    foreach (string prize in Settings.GetText("OWED_PRIZES").Split(' ', StringSplitOptions.RemoveEmptyEntries))
    {
        int[] parts = [.. prize.Split(':').Select(int.Parse)];
        string name = NameOf(new((RewardItemType)parts[0], parts[1], parts[2]));
        all[name] = all.GetValueOrDefault(name) + parts[1];
    }
    return $"{(RewardPath.Owed > 0 ? RewardPath.At(RewardPath.Owed) : null)}|{Told(all)}";
}

static Node? Gone() => World.FindAny<RewardWeaponPanel>()?.btnGet.Node ?? World.FindAny<TreasureAwardController>()?.closeBtn.Node;

public sealed class End : Component
{
    public float Moment;
    public Func<string> Tell = null!;
    public Action Kill = null!;
    readonly float start = Time.Now;
    string told = "";

    protected override void Update()
    {
        string now = Tell();
        if (now != told) Console.WriteLine(FormattableString.Invariant($"{Time.Now - start:0.000}|{told = now}"));
        if (Time.Now < start + Moment) return;
        Moment = float.MaxValue;
        new Thread(() =>
        {
            Thread.SpinWait(Random.Shared.Next(20000));
            Kill();
        }).Start();
    }
}
