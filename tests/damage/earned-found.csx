// What the player finds after the program has died.
#load "../story.csx"
using QVCore;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 5);
Step(3);
Print($"found|{Told(Owned())}");
