// The gold screen in its states.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
World.FindAny<GameView>()!.Node.Shown = false;
var panel = Resources.Load<Node>("Prefabs/UI/AdGetGoldPanel")!.Instantiate();
void State(string name, string pose, string? free, string? film, bool asks = false)
{
    panel.Find("room")!.Get<ClipPlayer>()!.Play(pose, .5f);
    foreach (var (button, tip, time) in new[] { ("childFree", "tipFree", free), ("childAD", "tipAD", film) })
    {
        panel.Find("screen/" + button)!.Shown = time == null;
        panel.Find("screen/" + tip)!.Shown = time != null;
        if (time != null) panel.Find($"screen/{tip}/expiredTime")!.Get<Label>()!.Text = time;
    }
    panel.Find("screen/childAD/loading")!.Shown = asks;
    foreach (string part in new[] { "image", "buttonText", "ADImage" }) panel.Find("screen/childAD/" + part)!.Shown = !asks;
    Step(1.6);
    Shot("gold-" + name);
}
State("ready", "both", null, null);
State("asks", "both", null, null, asks: true);
State("free-taken", "large", "00:02:59", null);
State("film-taken", "small", null, "00:02:59");
State("used-up", "none", "07:41:12", "07:41:12");
