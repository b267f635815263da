// That happens once, even if somebody takes the settings away.
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Expect((Player.instance.dollars, Payment.PaidFor(1)) == (2550, 3600), $"{Player.instance.dollars} coins, and {Payment.PaidFor(1)} for steps");
Step(.5);
foreach (string file in (string[])["settings", "change", "spare"]) File.Delete(Path.Combine(Storage.Folder, file));
Kill();
