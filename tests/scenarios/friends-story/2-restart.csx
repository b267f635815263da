// After a restart she is still there, and nothing flies a second time.
using vettle;
using vettle.data;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Expect(Find("BtnMate/icon/new") == null, "nobody waits for him");
Tap("BtnMate");
Until(() => World.FindAny<GameMatePanel>() != null, 1);
Step(.6);
Expect(Find("Bunny(Clone)") != null && Find("goEquiped") != null && Player.instance.MateState(1) == MateState.MateOwn, "the Bunny is at home, and comes along");
Expect(Find("modelTrans")!.Children.All(static n => !n.IsShown), "and she has had her things before");
