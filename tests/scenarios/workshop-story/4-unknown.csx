// He has one of his own in his hands again, and can play.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Expect(Player.instance.GetWeaponInUse(Global.WeaponType.Riflt) == 1, "his own rifle is in use");
LevelEntry.Enter(1);
Until(() => World.FindAny<Shooter>() != null, 12);
