// The same player without a word: map, workshop, friends and a battle are as they always were, and nothing of the attic is loaded.
#load "../../map.csx"
#load "../../levels.csx"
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
Tap("BtnMate");
Until(() => Scenes.Current.Name == SceneName.Game_MateScene, 8);
Step(1);
Tap("BtnTargetPractice");
Until(() => World.FindAny<GameView>() != null, 8);
Step(1);
Enter(64);
Win(Begin(), 64);
Expect(!AppDomain.CurrentDomain.GetAssemblies().Any(static a => a.GetName().Name == "Attic"), "the attic is shut");
