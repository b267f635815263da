// A stage that is begun again from the pause is still one of the race, and leads back there.
#load "../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Openings.Race;
Scenes.Load("Game");
Step(1);
EnterStage();
Key("Escape");
Step(1);
Tap("again");
Until(() => Scenes.Current.Name == "Game", 9);
Begin();
Expect(Core.Player.param.isRankLv, "it is a stage again");
Key("Escape");
Step(1);
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 9);
Step(.5);
Expect(World.FindAny<RankingPanel>() != null, "he is back in the race");
Key("Space");
Step(.5);
Expect(World.FindAny<RankingLevelEnter>() != null, "Space goes to the next stage, as to the next level on the map");
