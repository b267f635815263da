// The lent rifle is gone, and the new one is in use, as if the path had shown it.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 5);
Step(.5);
int gift = RewardPath.WeaponOf(20), inUse = Player.instance.GetWeaponInUse(Global.WeaponType.Riflt);
Expect(Player.instance.IsWeaponOwn(gift) && inUse == gift, $"the new rifle is {gift}, and {inUse} is in use");
