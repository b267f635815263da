// The file of a level, and what it promises.
string FileOf(int level) =>
    Path.GetRelativePath(Content.Root, Content.Chapters(Path.Combine(Content.Root, "content")).Select(c => Path.Combine(c, $"{level:000}.txt")).First(File.Exists));

string[] PromiseOf(int level) => new Workbench.LevelText(Path.Combine(Content.Root, FileOf(level))).Promise;
