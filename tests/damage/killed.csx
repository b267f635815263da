// Wins one more level, and dies: between two changes, or with a number in the middle of one.
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
string barrier = Path.Combine(Storage.Folder, "player.bin.new");
if (Numbers.Count > 0) Directory.CreateDirectory(barrier);              // nothing gets there
Core.Player.create(1, 100, 100, 100, Core.Player.maxlevel + 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
UIManager.HandleTempCurrency();
if (Numbers.Count > 0)
{
    Expect(Storage.IsOwing && File.Exists(Path.Combine(Storage.Folder, "change")), "some files are written, and others not yet");
    Directory.Delete(barrier);
}
Kill();
