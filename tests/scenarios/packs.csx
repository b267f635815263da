// Damaged packs: one that can't be opened is a sentence for the player, and a piece that can't be read is left out while the game goes on.
using System.Diagnostics;
using QVCore;
using vettle;

string packs = Directory.CreateTempSubdirectory("packs-").FullName;
foreach (string file in Directory.GetFiles(Content.Packs, "*.pack")) File.Copy(file, Path.Combine(packs, Path.GetFileName(file)));
foreach (string pack in Directory.GetFiles(packs))
{
    string aside = pack + ".aside";
    File.Move(pack, aside);
    Expect(Sentence().StartsWith("Plinkfield isn't whole"), "a missing pack is a sentence");
    File.WriteAllBytes(pack, []);
    Expect(Sentence().StartsWith("Plinkfield isn't whole"), "an empty pack is a sentence");
    File.Move(aside, pack, overwrite: true);
    Print($"{Path.GetFileName(pack)}: {Damage(pack)} pieces are damaged");
}

string Sentence()
{
    try { Content.Open(packs); }
    catch (InvalidDataException e) { return e.Message; }
    return "";
}

Content.Open(packs);
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Shot("packs-title");
Tap("splash/enter");
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 18);
Shot("packs-battle");
for (int tries = 0; World.FindAny<SettlePanel>() == null && tries < 40; tries++, Step(.5))
{
    var shooter = World.FindAny<Shooter>()!;
    if (shooter.Status != Shooter.Shoot_Status.Idle) continue;
    if (TargetManager.Instance(null)!.foundRealTarget(shooter.mCurPlayer!.curRound).Find(t => t.m_objShape.IsShown) is not { } target) continue;
    Aim(target.m_objShape);
    Release();
}
Step(2.5);
Tap("on");
Until(() => Scenes.Current.Name == "Game", 5);
Expect(Core.Player.maxlevel == 1, "a level can be won");
long most = Process.GetCurrentProcess().PeakWorkingSet64 >> 20;
Expect(most < 500, $"it takes {most} MB");
Directory.Delete(packs, true);

// Changes a byte of each piece, but for the plates of the first level: what has no shape can't be hit.
int Damage(string pack)
{
    const int Head = 12, Align = 16;
    using var file = new FileStream(pack, FileMode.Open);
    var reader = new BinaryReader(file);
    file.Position = 4;
    int end = Head + reader.ReadInt32(), start = (end + Align - 1) / Align * Align;
    var places = new List<long>();
    for (file.Position = Head; file.Position < end; reader.ReadInt32())
    {
        bool isPlate = reader.ReadString().StartsWith("plate");
        long at = start + reader.ReadInt64() + reader.ReadInt32() / 2;
        if (!isPlate) places.Add(at);
    }
    foreach (long at in places)
    {
        file.Position = at;
        int old = file.ReadByte();
        file.Position = at;
        file.WriteByte((byte)~old);
    }
    return places.Count;
}
