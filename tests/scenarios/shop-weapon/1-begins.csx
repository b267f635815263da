// A rifle that no level brings, by mouse alone: each show pays, and brings it nearer. One that is left early or doesn't come does neither.
#load "../../gold.csx"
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
    Expect(Find<Label>("prgsText")!.Text == "0/5" && Player.instance.dollars == 0, $"a show that ends with {end} brings nothing");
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
Expect(Find("btnAd") == null && Find<Label>("txtAdCountDown")!.Text.StartsWith("09:"), "the troupe rests for ten seconds");
Key("Escape");
Until(() => World.FindAny<GameView>() != null, 5);
Step(1);
Tap("BtnWeapon");
Step(.5);
for (int behind = 0; behind < 2; behind++)
{
    Tap("m_rightArrow_Button");
    Step(.5);
}
Tap("m_goto_Button");
Until(() => World.FindAny<AdRewardPanel>() != null, 3, "the workshop leads there, too");
Until(() => Find("btnAd") != null, 10);
See(2);
Kill();
