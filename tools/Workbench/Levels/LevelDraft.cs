using Engine;
using Tables;
using vettle;

namespace Workbench;

/// <summary>A level in the making: its text, and what the build says to it. That reads all tables beside the main thread, in a tenth of a second.</summary>
sealed class LevelDraft
{
    readonly string file, content;
    readonly Watch watch;
    Reading? reading;
    Sources? sources;
    bool isOther;                               // more has changed than places

    public LevelDraft(string file)
    {
        string? chapter = Path.GetDirectoryName(file), levels = Path.GetDirectoryName(chapter);
        if (Path.GetFileName(levels) != "levels" || !int.TryParse(Path.GetFileNameWithoutExtension(file), out int number))
            throw new InvalidDataException("A level lies in a chapter of content/levels, and its number is its name.");
        (this.file, Number, content, watch) = (file, number, Path.GetDirectoryName(levels)!, new(file));
        watch.IsNew();
        Text = new(file);
        Read(isOther: true);
    }

    public int Number { get; }
    public LevelText Text { get; }

    /// <summary>What can't be read isn't written over.</summary>
    public bool MaySave => sources?.Unread.Contains(file) == false;

    /// <summary>Lets the build read the text as it is now, saved or not.</summary>
    public void Read(bool isOther)
    {
        this.isOther |= isOther;
        string[] lines = [.. Text.Lines];
        reading = new(() => new(content, asked => asked == file ? lines : File.ReadLines(asked)));
    }

    /// <summary>Looks after the file, and takes what was read. True when the level has to be put up again.</summary>
    public bool HasChanged()
    {
        if (watch.IsNew() && !Text.IsLike(file))
        {
            if (!Text.Follow()) Log.Warning($"{Path.GetFileName(file)} was changed there and here in the same lines: what was changed here is gone.");
            Read(isOther: true);
        }
        if (reading is not { IsDone: true, Result: { } read }) return false;
        (sources, reading) = (read, null);
        DataManager.Instance.csvData = read.Tables;
        bool result = isOther;
        isOther = false;
        return result;
    }

    /// <summary>What is wrong, that of this level first.</summary>
    public IEnumerable<string> Sentences
    {
        get
        {
            string chapter = Path.GetRelativePath(Content.Root, Path.GetDirectoryName(file)!) + Path.DirectorySeparatorChar, name = Path.GetFileName(file);
            return (sources?.Complaints ?? []).Select(c => c.Replace(chapter + name, name).Replace($"{name}(1): ", "").Replace("error: ", ""))
                .OrderBy(c => c.StartsWith("content"));
        }
    }

    /// <summary>The line that tells a target's place; none when it hangs where its carrier holds it, and while lines are read anew.</summary>
    public int? LineOf(int target)
    {
        if (isOther || sources?.Tables.GetTargetDataByID(target) is not { } row || target / 10000 != Number) return null;
        string place = sources.PlaceOf(row);
        int line = int.Parse(place.AsSpan()[(place.LastIndexOf('(') + 1)..^1]);
        return Text.HasPlace(line) ? line : null;
    }

    /// <summary>What this level can be made of: the kinds of its own chapter, and those for everybody, like beside like.</summary>
    public string[] Kinds
    {
        get
        {
            string chapter = Path.GetRelativePath(Content.Root, Path.GetDirectoryName(file)!), common = Path.GetRelativePath(Content.Root, Path.Combine(content, "levels", "kinds.csv"));
            return sources == null ? [] : [.. Of(chapter).Concat(Of(common).OrderBy(static k => TargetTypeManager.PlaceOf(k.model))).Select(static k => k.name)];

            IEnumerable<TargetKind> Of(string place) => sources.Kinds.Values.Where(k => sources.PlaceOf(k).StartsWith(place));
        }
    }

    sealed class Reading(Func<Sources> read) : Loading
    {
        readonly Task<Sources?> task = Beside<Sources>(read);
        public override bool IsDone => task.IsCompleted;
        public Sources? Result => task.Result;
    }
}
