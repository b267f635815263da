// The friends' share in a battle: their two buttons, and the list of what they do.
using System.Numerics;
using QVCore;
using vettle;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
vettle.Player.instance.SetCurMateSelect(1);
Core.Player.create(3, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
Step(1.2);
var companions = Find("companions")!;
Node S(string path) => companions.Find(path)!;
S("BtnSkillInfo").Shown = S("btn_removeWind").Shown = true;
var wind = companions.Parent!.Find("wind")!;                   // the campaign has none
wind.Shown = true;
(wind.Find("force")!.Get<Label>()!.Text, wind.Find("less")!.Get<Label>()!.Text) = ("1.8", "-1.2");
Step(.1);
Shot("friends-battle");

var list = S("mTransPoint/panel/content");
foreach (var (sign, ground, wide, text) in new[] { ("crown", "", 0f, ""), ("times", "green", 95f, "Times+1"), ("gold", "green", 65f, "+50%"), ("calm-wind", "blue", 65f, "-40%"), ("no-wind", "", 0f, "") })
{
    var entry = list.Find("goPrefab")!.Instantiate(list);
    entry.Shown = true;
    entry.Find("icon")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("skill/" + sign)!;
    entry.Find("bgText")!.Shown = entry.Find("textInfo")!.Shown = text != "";
    if (text == "") continue;
    entry.Find("bgText")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("skill/" + ground)!;
    entry.Find("bgText")!.Get<Rect>()!.Size = new(wide, 31.5f);
    entry.Find("textInfo")!.Get<Label>()!.Text = text;
}
S("mTransPoint").Shown = true;
Step(.6);
Shot("friends-skills");
S("mTransPoint").Shown = false;
wind.Get<ClipPlayer>()!.Play("WindDisableAni");
Step(.9);
Shot("friends-no-wind");
