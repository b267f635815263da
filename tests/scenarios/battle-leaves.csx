// In some levels targets leave by themselves. Who loses because of that reads so, and the press that was meant for them doesn't begin the level again.
#load "../levels.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
BeginLevel(128);
Press(320, 420);
Step(1);
Release();                                      // into the meadow
Press(320, 420);
Until(() => World.FindAny<FailPanel>() != null, 60);
var panel = World.FindAny<FailPanel>()!;
var again = Pointer.MiddleOf(panel.btnRePlay.Node)!.Value;
bool isPressed = false;
panel.btnRePlay.Clicked += () => isPressed = true;
Move(again.X, again.Y);
Release();
Step(.2);
Press(again.X, again.Y);
Release();
Step(.4);
Expect(!isPressed && panel.Exists(), "who still aims presses nothing of it");
Expect(panel.missing.Text == "These targets leave after a while. Be quick!", $"and reads why he has lost, not {panel.missing.Text}");
Shot("battle-leaves");
Press(again.X, again.Y);
Release();
Expect(isPressed, "a moment later he may try again");
