// Escape stops a battle with all that runs in it; going on takes it up where it stood.
using QV.FSM;
using QVCore;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 2);
Core.GameFSM.handleStateChg(new() { obj = new LevelChanged("Game", SceneName.Bake_Harbour) }, GameState.LevelChanged);
int calls = 0;
Delay.Call(.5f, () => calls++);
Key("Escape");
float now = Time.Now;
Step(2);
Shot("pause");
Expect(calls == 0 && Time.Now == now, "the battle stands still");
Tap("ShootQuit/panel/on");
Step(.2);
Expect(Find("ShootQuit") == null, "the dialog is closed");
Step(.5);
Expect(calls == 1, "the battle goes on");

// It can come and go in one piece, too.
var dialog = World.FindAny<QuitView>()!;
now = Time.Now;
dialog.showQuitView();
Step(.5);
Shot("pause-whole");
Expect(Find("ShootQuit") != null && Time.Now == now, "the battle stands still again");
dialog.showQuitView();
Step(.5);
Expect(Find("ShootQuit") == null && Time.Now > now, "and goes on again");

// Who leaves tells the battle, which knows the way out.
int freed = 0;
EngineFacade.Instance.RegisterMediator(new Ear(() => freed++));
Key("Escape");
Step(.5);
Tap("ShootQuit/panel/leave");
Step(.5);
Expect(freed == 1, "the battle hears it once");

sealed class Ear(Action heard) : Mediator("Ear", new Node("ear"))
{
    public override string[] ListNotificationInterests() => ["free"];
    public override void HandleNotification(Notification notification) => heard();
}
