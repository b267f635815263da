// That happens once, even if somebody takes the settings away.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect(Player.instance.dollars == 2550, $"{Player.instance.dollars} coins");
Step(.5);
foreach (string file in (string[])["settings", "change", "spare"]) File.Delete(Path.Combine(Storage.Folder, file));
Kill();
