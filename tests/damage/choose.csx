// Somebody has brought a part of his game, and is asked which one he means: 1 is the one that he has brought, 2 the one that was there.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("panel/found") != null, 5);
Step(.5);
Shot("two-games");
string Text(string name) => Find<Label>(name)!.Text;
string asked = $"{Text("found/foundLevel")}, {Text("found/foundCoins")} or {Text("before/beforeLevel")}, {Text("before/beforeCoins")}";
Tap(Numbers[0] == 1 ? "panel/found" : "panel/before");
Until(() => Find("splash/enter") != null, 5);
Print($"{asked}: level {Core.Player.maxlevel}, {Player.instance.dollars} coins");
