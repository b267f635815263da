// The little shows, each at its best moment, or some of them at any: SHOWS="ducks swing" TIMES="1 2.4 4.5"
using QVCore;
using vettle;

(string Name, string Best)[] all = [("plates", "3.1"), ("keep", "2.2"), ("hearts", "5.4"), ("rings", "3.1"), ("medals", "6.5"), ("crown", "6.2"), ("ahead", "1.62"), ("friend", "4.4"), ("swing", "3.1"), ("power", "3"), ("glass", "2.2"),
    ("hats", "2.1"), ("pig", "2"), ("drum", "2.14"), ("ducks", "2.3"), ("jugs", "2.6"), ("clocks", "3")];
string[]? Asked(string name) => Environment.GetEnvironmentVariable(name)?.Split(' ');

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
World.FindAny<GameView>()!.Node.Shown = false;
Step(1);
string[] names = Asked("SHOWS") ?? [.. all.Select(a => a.Name)];
(string Picture, string Words)[] rewards = [("coin", "3200 coins on the way"), ("shells", "3 more shots for you"), ("heart", "5 hearts on the way"), ("film", "Stargazer 3/5")];
for (int i = 0; i < names.Length; i++)
{
    var spot = Resources.Load<Node>("UnPack/Spot")!.Instantiate();
    Resources.Load<Node>("Shows/" + names[i])!.Instantiate(spot.Find("stage")!);
    var reward = spot.Find("reward")!.Get<Label>()!;
    (reward.Icon, reward.Text) = (Resources.Load<Sprite>(rewards[i % 4].Picture), rewards[i % 4].Words);
    double now = 0;
    foreach (string time in Asked("TIMES") ?? [all.First(a => a.Name == names[i]).Best])
    {
        Step(double.Parse(time) - now);
        now = double.Parse(time);
        Shot("show-" + names[i] + (Asked("TIMES") == null ? "" : "-" + time));
    }
    spot.DestroyNow();
    Step();
}
