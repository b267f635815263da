// The friend forgives one hit, and says so. The second one costs the crown, and what was lost is said once. After the last shot nobody is warned
// of another one.
#load "../levels.csx"
using QV.Util;
using QVCore;
using vettle;

const int Level = 4;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(Level);
shooter.mCurPlayer!.curArrow = shooter.mCurPlayer.initedArrowCnt - 1;
Aim(TargetManager.Instance(null)!.targets.Find(static t => t.IsFriend)!.transCenter);
Release();
Until(static () => World.FindAny<FightFloatingWordContrl>()!.forgiven.IsShown, 3);
Shot("last");
Expect(Find<Label>("forgiven")!.Text == "NORA FORGIVES YOU!", "he has no shot left for another hit");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
shooter = BeginLevel(Level);
var words = World.FindAny<FightFloatingWordContrl>()!;
var crown = World.FindAny<CrownAccessInfo>()!;
var friend = TargetManager.Instance(null)!.targets.Find(static t => t.IsFriend)!;
foreach (var (said, other) in new[] { (words.forgiven, words.lost), (words.lost, words.forgiven) })
{
    Until(() => Shooter.Trigger.Held == Hold.None, 9);
    Aim(friend.transCenter);
    Release();
    Until(() => said.IsShown, 3);
    Step(.5);
    Shot(said.Name);
    Expect(said.IsShown && !other.Shown, "one word, long enough to be read");
    Until(() => !said.Shown && Shooter.Trigger.Held == Hold.None, 5);
    Expect(crown.TakesFriend == (said == words.forgiven), "the crown is lost by the second hit only");
}
