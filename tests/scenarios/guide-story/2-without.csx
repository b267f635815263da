// The same player without the word begins the next level, and nobody explains anything.
#load "../../levels.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Expect(Core.Player.maxlevel == 4, "he has what he had");
Enter(5);
Begin();
Expect(!AppDomain.CurrentDomain.GetAssemblies().Any(static a => a.GetName().Name == "Attic"), "the attic is shut");
