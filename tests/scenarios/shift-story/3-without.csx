// Without the word nobody works at night. What the nights have paid is his, and neither the workshop nor a level knows their guns.
#load "../../map.csx"
#load "../../levels.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
Step(1);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(1);
Expect(Player.instance.dollars >= NightShift.Gold && Core.Player.maxLevelPractice == 3, "coins and nights are still there");
Expect(Find("btnNight") == null, "there is no way to them");
Tap("BtnWeapon");
Until(() => World.FindAny<WeaponLarge>() != null, 4);
Step(1);
Expect(!World.FindAny<WeaponLarge>()!.weaponDataArray.Any(static list => list.Any(static w => w.weaponType == (int)Global.WeaponType.Machinegun)), "their guns stay there");
Tap("BtnTargetPractice");
Until(() => World.FindAny<GameView>() != null, 4);
Step(1);
Enter(13);
Expect(Begin().mCurPlayer!.weaponType == Global.WeaponType.Riflt, "he holds a rifle");
