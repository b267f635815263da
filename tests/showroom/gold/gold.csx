// The gold screen in its states.
#load "../../gold.csx"
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 20;
Scenes.Load("Game");
OpenGold();
See("ready", 1.6);
Ad("none");
Tap("childAD");
See("asks", .5);
Ad("earned");
Until(() => World.FindAny<Spot>() != null, 3);
Until(() => Find("tipAD") != null, 9);
See("leaps", .7);
See("film-taken", 2);
Tap("childFree");
See("both-taken", 3);
foreach (var use in new[] { Tool.DayKey.GetGoldFree, Tool.DayKey.GetGoldAD })
    while (Player.instance.GetAdsDayUse(use) > 0) Player.instance.UseAds(use, Utils.timestamp);
See("used-up", 1);

void See(string state, double after)
{
    Step(after);
    Shot("gold-" + state);
}
