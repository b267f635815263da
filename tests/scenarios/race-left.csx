// A stage of the race that is won stays won when the player leaves before its result is shown.
#load "../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 30;
Scenes.Load("Game");
Step(1);
EnterStage();
var battle = World.FindAny<ShootView>()!.mMediator;
int before = Player.instance.RankingLv;
battle.AddPoints(500);
battle.MatchEnd();
Step(.3);
Key("Escape");
Step(1);
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 9);
Expect(Player.instance.RankingLv == before + 1, "the stage counts");
