// Somebody copies other files over those of the open game: those in the folder "brought". Then he buys something, and closes the game. With
// a number, it is killed so many seconds later.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Player.instance.SetDollars(Player.instance.dollars + 5, "test");
Step(.5);
foreach (string file in Directory.GetFiles(Directory.CreateDirectory(Path.Combine(Storage.Folder, "brought")).FullName).Where(f => !f.EndsWith("lock")))
    File.WriteAllBytes(Path.Combine(Storage.Folder, Path.GetFileName(file)), File.ReadAllBytes(file));
Storage.Together(() =>
{
    Settings.Set("NAME", "Bob");
    Player.instance.SetDollars(Player.instance.dollars + 1000, "test");
});
Core.Player.MuteType = 2;
Core.Player.asyncSave();
Print($"{Player.instance.dollars} coins");
if (Numbers.Count == 0) return;
if (Numbers[0] > 0) Step(Numbers[0]);
Kill();
