// The friend cheers the louder the better the shot, gasps at a miss, ducks behind a force field, falls the way she is pushed, and sulks.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

var rows = new[]
{
    Put(1, "Woman_Warrior#none#0", -3, 0, 40), Put(2, "fruit_apple", 0, 0, 0), Put(3, "Mate_Punk#back-and-forth#2", 4, 0, 46),
    Put(4, "Mate_Sport#stroll#1", 9, 0, 52), Put(5, "bottle1", 12, 0, 56),
};
(rows[0].Life, rows[0].Child, rows[0].cNode, rows[0].Attrib) = (3, "2", "top", 2 + 8);
(rows[1].PosY, rows[1].Scale, rows[2].Life, rows[3].Life, rows[3].CtrlAniFileName) = (0, .6f, 2, 2, "stroll");
var (shooter, targets) = Fight("1&3&4&5", rows);
TargetObject Of(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
var (her, apple, punk, walker) = (Of(1), Of(2), Of(3), Of(4));
var friend = (TargetExplodEffect)her.aniPlayer!;
var (acts, body) = (friend.Get<Machine>()!, friend.Get<Mesh>()!);
string Heard() => string.Join(' ', Sound.Heard.ToArray().Select(v => v.Clip.Name));
float Height(string part) => friend.Node.FindDeep(part)!.Position.Y;

Expect(acts.State == "baseAction", "she watches");
Shot("friend");
Heap.BytesOf(300);                                  // the battle has only just begun, and some of it runs for the first time
Expect(Heap.BytesOf(120) == 0, "standing and strolling allocate nothing");

// Cheers: a louder one breaks off a lower one, never the other way round.
friend.CongratulateClapAction();
Until(() => acts.State == "lowAction", .1);
Step(.4);
Shot("friend-low");
friend.CongratulateAction();
Until(() => acts.State == "congratulateAction", .1);
friend.CongratulateClapAction();
Step(.5);
Expect(acts.State == "congratulateAction", "a small joy waits behind a greater one");
Shot("friend-middle");
friend.CongratulateHighAction();
Until(() => acts.State == "highAction", .1);
Until(() => Heard().Contains("SE_LIPAO"), .8);
foreach (int i in Enumerable.Range(0, 4))
{
    Step(.18);
    Shot($"friend-high{i}");
}
Until(() => acts.State == "baseAction", 3);
Step(2);
Expect(acts.State == "baseAction", "no cheer comes late");

friend.MissAction();
Step(.5);
Expect(acts.State == "gaspAction", "she gasps at a miss");
Shot("friend-gasp");

// Two hits that she survives make one force field, which ends without a trace.
Hit(her, "chest");
Step(.1);
Hit(her, "head");
Until(() => acts.State == "missAction", .1);
Expect(her.Life == 1 && body.Over.Count == 1, "one force field");
Step(.3);
Shot("friend-field");
Key("Escape");
Step(4);
Expect(body.Over.Count == 1, "it stays through a pause");
Tap("ShootQuit/panel/on");
Until(() => body.Over.Count == 0, 2);

// The last hit: she falls away from the player, drops the apple, gets up, and wants to hear of nothing.
float tall = Height("head");
Expect(apple.m_objShape.IsBelow(friend.Node), "she carries an apple");
Hit(her, "chest");
Expect(her.IsDead && friend.Get<Ragdoll>()!.IsFull, "she falls");
Step(.5);
Shot("friend-falls");
Until(() => Height("head") < tall * .4f, 2);
Expect(friend.Node.FindDeep("head")!.Position.Z > her.m_objShape.Position.Z + 2, "away from who has shot");
Expect(!apple.m_objShape.IsBelow(friend.Node), "the apple falls by itself");
Until(() => acts.State == "sulk", 7);
Expect(Math.Abs(Height("head") - tall) < 1, "she stands again");
friend.CongratulateHighAction();
Step(1);
Expect(acts.State == "sulk", "nothing pleases her any more");
Shot("friend-sulks");
targets.showRoundTarget(0);
Step(.2);
Expect(!her.IsDead && acts.State == "baseAction" && friend.Node.LocalPosition == Vector3.Zero, "until the next round");

// Others have something to do. Whoever is on the way somewhere takes no part.
var (busy, tidy) = (walker.aniPlayer!.Get<Machine>()!, punk.aniPlayer!.Get<Machine>()!);
walker.aniPlayer.CongratulateHighAction();
Hit(walker, "chest");
Step(.2);
Expect(busy.State == "baseAction" && walker.Life == 1, "she strolls on");
Until(() => tidy.Get("mSpeed") == -1, 15);
punk.aniPlayer!.PauseAnimation(0);
Expect(punk.aniPlayer.IsAnimPause(), "a shot holds her");
punk.aniPlayer.PauseAnimation(1);
Expect(tidy.Get("mSpeed") == -1, "and she goes on backwards, as before");
