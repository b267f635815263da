// The file of a level, and what it promises.
string FileOf(int level) =>
    Path.GetRelativePath(Content.Root, Content.Chapters(Path.Combine(Content.Root, "content")).Select(c => Path.Combine(c, $"{level:000}.txt")).First(File.Exists));

string[] PromiseOf(int level) =>
    File.ReadLines(Path.Combine(Content.Root, FileOf(level))).FirstOrDefault(l => l.StartsWith("promise"))?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];
