// Half an hour later everything is as he left it. Then the program dies while it shows what he has won.
#load "../../levels.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

Clock("2026-03-01T10:45");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 3);
Step(1);
Expect(Player.instance.dollars == Kept<int>("coins"), "the coins are there");
Expect(Core.Player.maxlevel == 10 && Enumerable.Range(1, 10).All(l => Core.Player.getMedal(l) >= ShootPhase.Gold), "and the medals");
Expect(PhysicalContrl.physicalVaule == 5 && Player.instance.hp == 5, "the lost heart has come back");
Expect(!Sound.Channels[0].IsPlaying && Core.Player.MuteType == 1, "the music is still off");
Expect(Find<Label>("mLevelText")!.Text == "PLAY 11", "the next level is offered");
Enter(11);
Win(Begin(), 11);
Step(.2);
Kill();
