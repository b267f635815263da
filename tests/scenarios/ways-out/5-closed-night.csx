// The window was closed in the midst of a battle at night. Now he plays a payday, and closes it when the time has just run out.
#load "../../ways-out.csx"
using QV.Util;
using QVCore;
using vettle;

ComeBackFrom(ways[3]);
int payday = DataManager.Instance.csvData!.ChallengeData.Find(c => c.IsTimed && c.ID > Core.Player.maxlevel)!.ID;
Core.Player.maxlevel = payday - 1;
LevelEntry.Enter(payday);
Begin();
var battle = World.FindAny<BaseShootView>()!.mMediator;
battle.acquireCurrency.Add(new());
battle.CurPlayer.initedSecord = 1;
Until(() => Shooter.Trigger.Has(Hold.Over), 5);
Expect(!battle.isMatchEnd, "the result comes a moment later");
Keep("payday", payday);
