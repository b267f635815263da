// Everything that "--on" can open at once, over three levels from the title on: each screen opens, leads back, and nothing complains.
#load "../../attic.csx"
#load "../../map.csx"
#load "../../levels.csx"
using QVCore;
using vettle;

const int CopperWren = 7;
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
OpenMap(string.Join(',', ContrastTest.Words), 60, 90_000);
UIManager.GiveEarnedWeapons(60);
Player.instance.SetWeaponInfo(CopperWren, CopperWren, 6);
Player.instance.SetWeaponInUse(CopperWren);
EnterMap();
foreach (string door in new[] { "btnShop", "btnLottery", "btnAdReward", "btnNight", "btnRanking", "btnDungon" })
{
    Tap(door);
    Step(1.2);
    Expect(World.FindAny<GameView>() == null, $"{door} opens a screen");
    LeaveScreen();
    Until(() => World.FindAny<GameView>() != null, 3);
    Step(1);
}
for (int level = 61; level <= 63; level++)
{
    Enter(level);
    Win(Begin(), level);
    Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
    Step(3);
    Tap(Find("tally/on") != null ? "tally/on" : "front/on");
    Until(() => Scenes.Current.Name == "Game", 8);
    Home();
    Until(() => World.FindAny<LevelMap>() != null, 5);
    Expect(Core.Player.maxlevel == level, $"level {level} is won");
}
Expect(errors.Count == 0, string.Join("; ", errors));
Settings.Set("purse", Player.instance.dollars);
