// Tables OUTDIR: turns content/tables and content/levels into the archive that the game installs, if no rule is broken.
using System.IO.Compression;
using Engine;
using Tables;

if (args is not [var folder])
{
    Console.Error.WriteLine("usage: Tables OUTDIR");
    return 2;
}
// The constructor reads the tables and levels and checks the rules, so the complaints are complete
// here, and with one of them the program ends with 1 before it writes anything.
var sources = new Sources(Path.Combine(Content.Root, "content"));
foreach (string complaint in sources.Complaints) Console.WriteLine(complaint);
if (sources.Complaints.Count > 0) return 1;

string[] texts = [.. Spoken.All(sources)];
// Levels may share a tip, and a repeated key would make ToDictionary throw, so a shared tip gets
// the place of the first level that has it.
var tips = sources.Tables.Level.Where(static l => l.tip != "").DistinctBy(static l => l.tip).ToDictionary(static l => l.tip, sources.PlaceOf);
Directory.CreateDirectory(folder);
foreach (var language in Words.Languages)
    File.WriteAllLines(Path.Combine(folder, $"lacks-{language}.txt"), Spoken.Lacks(texts, sources.Folder, language)
        .Select(text => tips.TryGetValue(text, out string? place) ? $"{place}: {text}" : text));        // its words stand beside that level

var bytes = new MemoryStream();
// Disposing the archive writes its directory, so the bytes are whole only after this block;
// leaveOpen keeps the stream usable for Length below.
using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
{
    var entry = archive.CreateEntry("ReadWritePath/Config/TableData.bin");
    entry.LastWriteTime = new(1980, 1, 1, 0, 0, 0, default);        // the same tables make the same archive
    using var table = entry.Open();
    table.Write(sources.Tables.Write());
}
File.WriteAllBytes(Path.Combine(folder, "ReadWritePath.zip"), bytes.ToArray());
var (levels, targets) = (sources.Tables.Level, sources.Tables.TargetData.Count);
// Counts the unbroken run from 1: IDs 1, 2, 3, 5 give 3, and the message names level 4.
int onMap = levels.TakeWhile((level, i) => level.ID == i + 1).Count();
Console.WriteLine($"ReadWritePath.zip: {levels.Count} levels, {targets} targets, {bytes.Length / 1000} KB");
if (onMap < levels.Count) Console.WriteLine($"The map ends before level {onMap + 1}, which is missing.");
return 0;
