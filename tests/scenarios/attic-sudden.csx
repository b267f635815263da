// A level may end with the first friend who is hit, however many points there are.
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int Level = 12;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 4);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
BeginLevel(Level);
var battle = TargetManager.Instance(null)!.mediator;
battle.AddPoints(9999);
int coins = Player.instance.dollars;
var friend = TargetManager.Instance(null)!.targets.Find(static t => t.IsFriend)!;
battle.NextRoundStartCallBack(.5f, friend);
Step(friend.targetCtrl!.DelayMatchedTime - .5f);
Expect(!battle.isMatchEnd, "first all see her fall");
Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 8);
Expect(Core.Player.LostLevel == Level && Core.Player.getMedal(Level) == ShootPhase.None, "it is lost");
Step(3);
Expect(Player.instance.dollars == coins, "and pays nothing");
