// The first map from the door to its last box: both weapons, a factory, a bullet box, a film in a battle, and a battle that is left.
#load "../../tower.csx"
using QVCore;
using vettle;
using static vettle.DungonManager;

ContrastTest.Open("dungeon");
Core.Player.maxlevel = 52;
Core.Player.asyncSave();
EnterTower();
Rest();
var player = Player.instance;
int coins = player.dollars, points = 0;
void Check(string when, int more = 0, int morePoints = 0, params int[] passed)
{
    (coins, points) = (coins + more, points + morePoints);
    Expect(player.dollars == coins && player.GetTalentPoint() == points, $"{when} there are {coins} coins and {points} points, not {player.dollars} and {player.GetTalentPoint()}");
    Expect(player.GetDungonPassedCells().SequenceEqual(passed), $"{when} these are passed: {string.Join(" ", player.GetDungonPassedCells())}");
}
Check("at first");
Shot("tower-first");

// a battle that he leaves: what he has fired is gone, and he is back on the tower
var shooter = Fight(4);
Aim(Bunch(shooter), within: .1f);
Release();
Step(2);
Key("Escape");
Step(1);
Tap("again");
Until(() => Scenes.Current.Name == "Game", 9);
Expect(World.FindAny<DungonController>() == null, "the tower doesn't come between");
shooter = Begin();
Expect(Core.Player.param.cellIndex == 4 && BulletsOf(23) == 9, "it begins again on the same disc, with the bullet gone");
Key("Escape");
Step(1);
Tap("leave");
Until(() => World.FindAny<DungonController>() != null, 9);
Check("after a battle that was left");

WinBattle(Fight(4));
Rest();
Check("with the shotgun", 2400, 10, 4);
Expect(BulletsOf(23) is > 0 and < 9 && BulletsOf(1) == 10, "the shotgun has fired, and the rifle has not");

// a factory
int[] carried = [.. player.GetDungonBullets().Keys];
Tap("cell6/openBtn");
Step(1);
var factory = World.FindAny<DungonWeaponPanel>()!;
Expect(factory.mTransContent.Children.Count == GetRewardWeapons(6).Count && !factory.btnGet.Usable, "it shows all that it lends, and waits until he has picked one");
Tap(factory.mTransContent.Children[0].Find("btn")!);
Step(.3);
Tap("btnGet");
Step(1.5);
Rest();
Check("after the factory", 0, 0, 4, 6);
Expect(player.GetDungonBullets().Keys.Except(carried).ToArray() is [var borrowed] && BulletsOf(borrowed) == 10 && !player.IsWeaponOwn(borrowed), "he has borrowed a weapon, and doesn't own it");
Expect(WeaponInUse(Global.WeaponType.Riflt) == 1 && WeaponInUse(Global.WeaponType.Shotgun) == 23, "he takes it in his hands in a battle, and not before");

// the first boss takes more bullets than any rifle has left
foreach (int rifle in Carried(Global.WeaponType.Riflt).ToArray()) player.SetDungonBullet(rifle, 7);
WinBattle(Fight(8));
Expect(player.DungonAdCount > 0, "a film has filled the rifle");
Check("the box is still shut", 2400, 10, 4, 6, 8);
OpenBox();
Rest();
Check("after the first box", 1500, 20, 4, 6, 8);
Expect(player.GetFragmentCounts(31) + player.GetFragmentCounts(38) == 3, "there were three pieces of a weapon in it");

WinBattle(Fight(9));
Rest();
Tap("cell13/openBtn");
Step(1);
Tap("btnGet");
Step(2);
Rest();
Check("after the bullet box", 2400, 10, 4, 6, 8, 9, 13);
Expect(player.GetDungonBullets().Values.All(spent => spent == 0), "all weapons are full");
WinBattle(Fight(15));
OpenBox();
Rest();
WinBattle(Fight(18));
Rest();
Tap("cell20/openBtn");
Step(1);
Tap("btnGet");
Step(2);
WinBattle(Fight(22));
OpenBox();
Until(() => Find("closePassLevelBtn") != null, 9);
Step(1.5);
Shot("tower-done");
Check("at the top", 3 * 2400 + 1500 + 8000, 3 * 10 + 2 * 20, 4, 6, 8, 9, 13, 15, 18, 20, 22);
Tap("closePassLevelBtn");
Until(() => World.FindAny<MapView>() != null, 5);
Keep("coins", coins);
Keep("points", points);
Step(.5);
Kill();
