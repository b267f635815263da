// Spins for a weapon, takes it into a battle, buys bullets and changes there, and goes back to the map, until somebody kills it. The first
// line tells what the player has: his rifle, and coins and bullets by their price.
#load "../map.csx"
using QVCore;
using vettle;

const int Level = 13, Own = 1, Other = 16, Price = 33;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
var save = Player.instance;
int worth = save.dollars + Price * save.GetWeaponBulletCount(Other);
Print($"{Environment.ProcessId} {save.GetWeaponInUse(Global.WeaponType.Riflt)} {worth}");
Storage.Together(() =>
{
    save.SetWeaponOwn(Other);
    save.SetWeaponBulletCount(Other, 0);
    save.OnBulletsRestore(Other, QV.Util.Utils.GetCurrentTimeUnix());
    save.SetDollars(worth, "test");
    RewardRandomInfo.RandomCount = 1;
});
Core.Player.maxlevel = Level - 1;
Scenes.Load("Game");
Print("spin");
Enter(Level);
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } || Find("front/all") != null, 20);
if (Find("front/all") != null) Tap("front/all");
var view = World.FindAny<ShootView>()!;
Until(() => view.MayChangeWeapon, 20);
Print("battle");
Tap("hud(Clone)/weapon");
Step(.5);
Tap(World.FindAny<WeaponSysBattle>()!.Node.GetAll<DynamicWeaponItem>().Find(c => c.weaponIcon.Sprite == DataManager.Instance.csvData!.GetWeaponByid(Other)!.Picture)!.Node);
Step(.5);
Tap("btnBuy");
Step(3);
Expect(save.IsFullBullets(Other) && save.GetWeaponInUse(Global.WeaponType.Riflt) == Other, "it is bought and taken");
Print("bought");
Key("Escape");
Step(1);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
Expect(save.GetWeaponInUse(Global.WeaponType.Riflt) == Own, "the player has his own weapon back");
Print("map");
