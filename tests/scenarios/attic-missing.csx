// Whatever can't be read of the other forms of screens, the levels go on without it.
#load "../attic.csx"
#load "../levels.csx"
#load "../won.csx"
using QVCore;
using vettle;

var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
OpenMap("guide,crowntarget,classic", 14);
string broken = Directory.CreateDirectory(Path.Combine(Storage.Folder, "broken")).FullName;
string[] lost = ["UnPack/Guide", "UnPack/NewGuidance", "UnPack/ProgressTip", "Prefabs/WornCrown", "UnPack/ChallengeView", "UnPack/WinOrLosePanel"];
foreach (string name in lost) Spoil(name);

Tap("all");
Step(.5);
Expect(World.FindAny<LevelMap>() != null, "the map stays");
foreach (int level in new[] { 1, 2, 15 })
{
    Core.Player.maxlevel = level - 1;
    BeginLevel(level);
    Expect(World.FindAny<UIGuidePanel>() == null && World.FindAny<ShootView>()!.isGetCrown == null, $"level {level} begins as ever");
    Core.Player.maxlevel = 14;
    EnterMap();
}
Won(15);
Home();
Expect(Core.Player.maxlevel == 15 && RewardPath.Owed == 0, "the level counts, and has paid");
foreach (string name in lost) Expect(errors.Count(e => e.Contains(name)) == 1, $"{name}: there is one line in the log, not {string.Join('\n', errors)}");

void Spoil(string name)
{
    string file = Path.Combine(broken, name + ".xml");
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, "nothing");
    Resources.AddFolder(broken);
}
