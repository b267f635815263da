// Every level stands on the desk, each of its targets is moved by nothing, and it is saved without a change of a single byte.
#load "../desk.csx"
using Workbench;

string content = CopyOfContent();
string[] files = [.. Content.Chapters(content).SelectMany(c => Directory.GetFiles(c, "???.txt")).Where(f => Numbers.Count == 0 || Numbers.Contains(NumberOf(f)))];
Desk.Open(Desk.For(files[0]), until: c => Until(c, 5));
int noted = 0;
foreach (string file in files)
{
    if (file != files[0]) Desk.Put(Desk.For(file));
    byte[] before = File.ReadAllBytes(file);
    Step(.05);
    foreach (var target in Standing())
    {
        World.FindAny<LevelDesk>()!.Move(target, default);
        noted++;
    }
    World.FindAny<LevelDesk>()!.Save();
    Expect(File.ReadAllBytes(file).AsSpan().SequenceEqual(before), $"{file} is what it was, not {string.Join('\n', File.ReadLines(file).Except(System.Text.Encoding.UTF8.GetString(before).Split('\n')))}");
}
Print($"{files.Length} levels with {noted} targets");
Expect(noted > 10 * files.Length, "all have their targets");
