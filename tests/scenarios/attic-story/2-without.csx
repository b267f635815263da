// The same player without a word: the map and the workshop are as they always were, and nothing of the attic is loaded.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(2);
Expect(Core.Player.maxlevel == 63 && Player.instance.dollars >= Settings.GetInt("purse"), "he has what he had");
foreach (string door in new[] { "btnShop", "btnLottery" }) Expect(Find(door) == null, $"there is no {door}");
if (World.FindAny<EnterViewPanelForUseItem>() != null) Key("Escape");
Step(1);
Tap("BtnWeapon");
Until(() => World.FindAny<WeaponLarge>() != null, 4);
Expect(!AppDomain.CurrentDomain.GetAssemblies().Any(static a => a.GetName().Name == "Attic"), "the attic is shut");
