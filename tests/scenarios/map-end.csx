// The end of the map. Whoever wins the last level walks on to the toymaker's home, and whoever has all crowns finds the whole fair there.
// A build that ends before says that more levels are being built.
#load "../levels.csx"
using QV.Data;
using QVCore;
using vettle;

const int Last = 473;
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
Bridge(Last);

Medals(ShootPhase.Gold);
Come(won: Last - 1);
Expect(Find("map-home") != null && Find("map-home/people") == null && Find("site") == null, "before the last level clouds hide who lives there");
Shot("end-hidden");

// With the mouse, from the map and back over the path.
int power = tables.GetLevelByID(Last)!.AttributeValueData[0];
foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
Enter(Last);
Win(Begin(), Last);
Step(3);
Tap(Find("tally/on") != null ? "tally/on" : "front/on");
Until(() => Scenes.Current.Name == "Game", 8);
Home();
SeePrizes();
Step(4);
Expect(Core.Player.maxlevel == Last && Core.Player.getMedal(Last) >= ShootPhase.Gold, "the last level is won");
Expect(World.FindAny<EnterViewPanelForUseItem>() == null, "no other level is offered");
Expect(Find("map-home/people") is { } people && InView(people), "the map shows the toymaker at home");
Expect(Find("site") == null && Find("CurLevelSign") == null && Find("map-home/fair") == null, "there is no sign any more, and the fair waits for crowns");
Shot("end");

Medals(ShootPhase.Crown);
Come(won: Last);
Expect(Find("map-home/fair/crown") is { } crown && InView(crown), "with all crowns one stands on his roof");
Shot("end-crowned");
Core.Player.levelMedalHelper[Last - 1].Medal = ShootPhase.Gold;
Come(won: Last);
Expect(Find("map-home/people") != null && Find("map-home/fair") == null, "one crown is missing");

tables.ChallengeData.RemoveAll(static row => row.ID == Last);
tables.Index();
Come(won: Last - 1);
Expect(Find("site") != null && Find("map-home") == null, "a build without the last level has a sign");
Shot("end-unfinished");

// Paydays have gold at most.
void Medals(ShootPhase medal)
{
    for (int level = 1; level <= Last; level++)
        Core.Player.levelMedalHelper[level] = new() { ID = level, Medal = tables.GetChallengeDataByID(level)!.IsTimed || level < 4 ? ShootPhase.Gold : medal };
}

void Come(int won)
{
    (Core.Player.maxlevel, Global.currLevel) = (won, 0);
    Scenes.Load("Game");
    Step(2);
}

bool InView(Node node) => Camera.Main!.ToScreen(node.Position) is { X: > 60 and < 580, Y: > 200 and < 900 };
