// After a restart all is there. The map stays done until the two days are over, and then there is another one.
#load "../../tower.csx"
using QVCore;
using vettle;
using static vettle.DungonManager;

Clock("2026-03-02T10:00");
ContrastTest.Open("dungeon");
EnterTower();
var player = Player.instance;
Expect(player.dollars == Kept<int>("coins") && player.GetTalentPoint() == Kept<int>("points"), "he has what he has won");
Until(() => Find("closePassLevelBtn") != null, 3);
Step(1);
Tap("closePassLevelBtn");
Until(() => World.FindAny<MapView>() != null, 5);
Clock("2026-03-03T12:00");
Step(1.5);
Tap("btnDungon/btn");
Rest();
Expect(player.GetDungonMapID() == 2 && player.GetDungonRound() == 2 && player.GetDungonPassedCells().Count == 0, "the second map stands there");
Expect(player.GetDungonBullets().Values.All(spent => spent == 0), "with full weapons");

// the points buy talents
Tap("btnTalent");
Step(1);
int points = player.GetTalentPoint();
Tap("drawBtn");
Until(() => Find("okBtn") != null, 9);
Step(1);
Tap("okBtn");
Expect(player.GetTalentPoint() == points - 50 && player.GetDrawTalentCount() == 1, "a talent was drawn");
