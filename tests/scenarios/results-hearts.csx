// Hearts come back with time, whatever the clock does meanwhile, and without one no level begins.
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var (saved, minutes, hearts, text, what) in new[]
{
    (2, 75, 4, "15:00", "two have come back, and the third is on its way"),
    (4, 180, 5, "", "never more than five"),
    (9, 0, 5, "", "nor from a save"),
    (2, -60, 2, "30:00", "a time that is still to come counts as now"),
    (0, 10, 0, "20:00", "the last one takes its time, too"),
})
{
    Player.instance.SetHp(saved);
    Settings.Set("CURR_TIMESTAMP", QV.Util.Utils.GetCurrentTimeUnix() - minutes * 60);
    World.FindAny<PhysicalContrl>()!.Node.Get<PhysicalContrl>()!.Destroy();
    Step();
    World.FindAny<Global>()!.Node.Add<PhysicalContrl>();
    Expect((PhysicalContrl.physicalVaule, PhysicalContrl.countDown_text) == (hearts, text), what);
    Expect(Player.instance.hp == hearts && Settings.GetInt("CURR_TIMESTAMP") <= QV.Util.Utils.GetCurrentTimeUnix(), $"{what}: that is saved");
}

Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
Step(.5);
Tap("life/counter");
Step(.5);
Expect(World.FindAny<StrengthGainPanel>()!.countDownText.Text == PhysicalContrl.countDown_text, "who clicks the hearts sees when the next one comes, and how to have all now");
Key("Escape");
Step(.5);
Enter(1);
Step(1);
Shot("hearts-none");
Expect(World.FindAny<StrengthGainPanel>() != null && !PrventMultipleCall.entry(), "without a heart no level begins");
PrventMultipleCall.reset();
Key("Escape");
Step(.5);
Expect(World.FindAny<StrengthGainPanel>() == null && Find("GameQuit") == null, "Escape is the red cross");
Expect(World.FindAny<LevelCard>() == null, "he is on the map again");
Enter(1);
Step(.5);
Ad("none");
Tap("panel/fill");
Step(5.5);
Expect(Find("AlertTips(Clone)") != null && PhysicalContrl.physicalVaule == 0, "there is no spot, and the player hears so");
Ad("earned");
Tap("panel/fill");
Until(() => PhysicalContrl.physicalVaule == 5, 9);
Step(.3);
Expect(World.FindAny<StrengthGainPanel>() == null, "the offer goes when there are hearts");
Enter(1);
Until(() => World.FindAny<Shooter>() != null, 12);
