// What works on the workbench's desk does so on a copy of the content.
using vettle;

string CopyOfContent()
{
    string content = Path.Combine(Content.Root, "content"), copy = Path.Combine(Storage.Folder, "content");
    foreach (string file in Directory.GetFiles(content, "*", SearchOption.AllDirectories))
    {
        string place = Path.Combine(copy, Path.GetRelativePath(content, file));
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        File.Copy(file, place);
    }
    return copy;
}

int NumberOf(string file) => int.Parse(Path.GetFileNameWithoutExtension(file));

// Nobody who waits out of sight for another one's place.
IEnumerable<TargetObject> Standing() => TargetManager.Instance(null)!.targets.Where(static t => t is { IsAway: false, isDistanceMark: false });
