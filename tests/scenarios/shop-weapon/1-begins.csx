// A rifle that no level brings, by mouse alone: each show pays, and brings nine of its pieces. One that is left early or doesn't come does neither.
#load "../../gold.csx"
#load "../../levels.csx"
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 11;
Core.Player.asyncSave();
Scenes.Load("Game");
OpenWeapon();
Expect(Find("btnAd") != null && Find("btnAdCountDown") == null && Find("btnCountDown") == null, "a show is ready with the first picture");
Expect(Find("btnLeft") == null && Find("pgrsContainer") == null, "there is only one weapon");
foreach (string end in new[] { "dismissed", "none" })
{
    Step(1);
    Ad(end);
    Tap("btnAd");
    Until(() => !Find<SpotButton>("btnAd")!.IsWaiting, 5);
    Expect(Find<Label>("prgsText")!.Text == "0/45" && Player.instance.dollars == 0, $"a show that ends with {end} brings nothing");
}

// Escape in the middle of a request: nothing comes later.
Ad("none");
Tap("btnAd");
Step(.2);
Key("Escape");
Ad("earned");
Step(6);
Expect(World.FindAny<Spot>() == null && World.FindAny<GameView>() != null && UIManager.AdRewardCount == 0, "no show opens over the map");

OpenWeapon();
See(1);
Expect(Find("btnAd") == null && Find<Label>("txtAdCountDown")!.Text == "New ducks after a level", "the troupe rests until he has played");
Key("Escape");
Until(() => World.FindAny<GameView>() != null, 5);
Expect(Offer() == Kit.Grey, "the button on the map says: later");
Step(1);
Tap("BtnWeapon");
Step(.5);
Tap("m_rightArrow_Button");
Step(.5);
Expect(World.FindAny<WeaponLarge>()!.show.Text == "New ducks after a level" && Find<Skin>("m_goto_Button")!.Paint == Kit.Grey, "and so does the workshop");
Tap("m_goto_Button");
Step(.5);
Expect(World.FindAny<WeaponLarge>() != null, "where nothing leads to a show that he can't see");
Tap("BtnTargetPractice");
Step(.5);
Lose(BeginLevel(1), 1);
Scenes.Load("Game");
Until(() => Find("btnAdReward") != null, 5);
Expect(Offer() == Kit.Blue, "a lost level counts as well, and the button says: now");
OpenWeapon();
See(2);
Kill();

Color Offer() => Find<Skin>("btnAdReward")!.Paint;
