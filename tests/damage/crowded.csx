// Wins a level on a disk that somebody has filled meanwhile, and ends as CROWDED says.
using QV.Data;
using QVCore;
using vettle;

string ballast = Path.Combine(Storage.Folder, "ballast"), end = Environment.GetEnvironmentVariable("CROWDED")!;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Fill();
Core.Player.create(1, 100, 100, 100, 13, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1 }, global::GameType.TargetPractice, []);
Settings.Set("NAME", "Grace");
UIManager.HandleTempCurrency();
Step(1);
Expect(Storage.IsOwing && Find("not-saved/tip") != null, "the player hears that nothing can be saved");
if (!end.EndsWith("full"))
{
    File.Delete(ballast);
    if (end == "killed") Step(3);
}
else if (end.StartsWith("closed")) App.Quitting += () => File.Delete(ballast);
if (end.StartsWith("killed")) Kill();

void Fill()
{
    using var file = new FileStream(ballast, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
    try { while (true) file.Write(new byte[512]); }
    catch (IOException) { }
}
