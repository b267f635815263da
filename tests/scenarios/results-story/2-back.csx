// Half an hour later everything is as he left it. Then the program dies while it shows what he has won.
#load "../../levels.csx"
#load "../../story.csx"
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
Expect(Told(Owned()) == Kept<string>("owned"), $"he had {Kept<string>("owned")}, and has {Told(Owned())}");
Expect(Core.Player.maxlevel == 20 && Enumerable.Range(1, 20).All(l => Core.Player.getMedal(l) >= (l is 5 or 8 ? ShootPhase.Copper : ShootPhase.Gold)), "and the medals");
Expect(PhysicalContrl.physicalVaule == 5 && Player.instance.hp == 5, "the lost heart has come back");
Expect(!Sound.Channels[0].IsPlaying && Core.Player.MuteType == 1, "the music is still off");
Expect(Find<Label>("mLevelText")!.Text == "PLAY 21", "the next level is offered");
Enter(21);
Win(Begin(), 21);
Step(.2);
Kill();
