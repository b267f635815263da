// Starts on a full disk, and plays on when there is room again.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
File.Delete(Path.Combine(Storage.Folder, "ballast"));
Player.instance.SetKeys(Player.instance.Keys + 1);
Step(3);
