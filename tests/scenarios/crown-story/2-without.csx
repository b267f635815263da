// The same player without the word: his crowns are his, and on the same level the friend decides.
#load "../../levels.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(2);
Expect(Core.Player.getMedal(15) == ShootPhase.Crown && Core.Player.getMedal(18) == ShootPhase.Gold, "he has what he had");
if (World.FindAny<EnterViewPanelForUseItem>() != null) Key("Escape");
Step(1);
DataManager.Instance.csvData!.GetChallengeDataByID(18)!.Condition = [40, 60, 80];        // for the first rifle
Enter(18);
var shooter = Begin();
Expect(World.FindAny<ShootView>()!.isGetCrown == null, "no target brings a crown");
Expect(!TargetManager.Instance(null)!.GetAllTargets().Exists(t => t.targetCtrl is { IsCrownTarget: true }), "nobody wears one");
Win(shooter, 18);
Until(() => World.FindAny<CrownSettlementPanel>() != null, 5);
Expect(Core.Player.sParam!.phase == ShootPhase.Crown, "she came to no harm");
