using System.Collections;
using Engine;
using vettle;

namespace Tables;

/// <summary>All tables, read from what people wrote, and where each row was written.</summary>
public sealed class Sources
{
    /// <summary>Height of the player's eyes, from which targets are placed.</summary>
    public const float Eye = 12.75f;

    const int Power = 6, PowerText = 43106, Muzzle = 3;

    /// <summary>What each step of an upgrade adds to a weapon: stock, magazine, muzzle, scope, knife, effect.</summary>
    static readonly int[] parts = [4, 2, 3, 1, 5, 6];

    readonly Dictionary<object, string> places = new(ReferenceEqualityComparer.Instance);
    readonly List<string> complaints = [];

    /// <summary>Gives the lines of a level: those of its file, or what somebody is about to write there.</summary>
    internal readonly Func<string, IEnumerable<string>> LinesOf;

    public string Folder { get; }
    public TableData Tables { get; } = new();

    /// <summary>The kinds of targets that levels are made of, by the model that stands for one.</summary>
    public Dictionary<string, TargetKind> Kinds { get; } = [];

    /// <summary>What the levels' "move" can name.</summary>
    public HashSet<string> Movements { get; }

    /// <summary>Everything that is wrong, as "file(line): error: what".</summary>
    public IReadOnlyList<string> Complaints => complaints;

    /// <summary>The files in which something makes no sense. What could be read of them is in the tables.</summary>
    public HashSet<string> Unread { get; } = [];

    /// <summary>Reads tables/*.csv and all chapters below a folder of content, and checks the rules.</summary>
    public Sources(string folder, Func<string, IEnumerable<string>>? linesOf = null)
    {
        (Folder, LinesOf) = (folder, linesOf ?? File.ReadLines);
        foreach (var (type, rows) in Tables.All)
        {
            string file = Path.Combine(folder, "tables", type.Name.Replace("Define", "") + ".csv");
            if (File.Exists(file)) ReadTable(file, type, rows);
        }
        Movements = [.. Content.Rooms(folder).Select(static r => Path.Combine(r, "Prefabs", "AnimationClips")).Where(Directory.Exists)
            .SelectMany(static r => Directory.EnumerateFiles(r, "*.clip")).Select(static f => Path.GetFileNameWithoutExtension(f))];
        string[] chapters = Content.Chapters(folder);
        foreach (string file in chapters.SelectMany(static c => Directory.EnumerateFiles(c, "kinds-*.csv")).Prepend(Path.Combine(folder, "levels", "kinds.csv"))) Try(() =>
        {
            foreach (var line in Csv.Read(file))
            {
                var kind = new TargetKind();
                line.Fill(kind);
                if (!Kinds.TryAdd(kind.name, kind)) throw new ContentException(line.File, line.Number, $"{kind.name} is known already");
                places[kind] = Place(line.File, line.Number);
            }
        });
        foreach (string file in chapters.SelectMany(static c => Directory.EnumerateFiles(c, "*.txt")).Where(static f => !Path.GetFileName(f).StartsWith("words-"))
            .OrderBy(Path.GetFileName, StringComparer.Ordinal)) Try(() => new LevelFile(this, file).Read());
        Try(Tables.Index);
        mistakes = complaints.Count;
        Check();
    }

    readonly int mistakes;

    /// <summary>Everything that is wrong, with what the rules say to the rows as they are by now.</summary>
    public IReadOnlyList<string> Check()
    {
        complaints.RemoveRange(mistakes, complaints.Count - mistakes);
        if (mistakes == 0) Try(new Rules(this).Check);
        return complaints;
    }

    void ReadTable(string file, Type type, IList rows) => Try(() =>
    {
        foreach (var line in Csv.Read(file)) Try(() =>
        {
            object row = Activator.CreateInstance(type)!;
            var others = line.Fill(row);
            string place = Place(line.File, line.Number);
            Add(rows, row, place);
            if (row is WeaponDefine weapon && others.Remove("power") && others.Remove("muzzle")) AddPower(weapon, line.Values["power"], line.Values["muzzle"], place);
            if (row is WeaponDefine { weaponType: (int)Global.WeaponType.Machinegun } gun) AddSides(gun, place);
            if (row is LanguageDefine text) FillLanguages(text);
            if (others.Count > 0) throw new ContentException(line.File, line.Number, $"there is no column {others[0]}");
        });
        if (rows.Count == 0) throw new ContentException(file, 1, "the table has no rows");
    });

    /// <summary>Adds a row and remembers where it was written.</summary>
    public void Add(IList rows, object row, string place)
    {
        rows.Add(row);
        places[row] = place;
    }

    public string PlaceOf(object row) => places.GetValueOrDefault(row, "content");

    public static string Place(string file, int line) => $"{Path.GetRelativePath(Content.Root, file)}({line})";

    /// <summary>The kind of a target; signs and the like have none.</summary>
    public TargetKind KindOf(TargetDataDefine target)
    {
        if (byModel == null || byModel.Count == 0) byModel = Kinds.Values.DistinctBy(static k => k.model).ToDictionary(static k => k.model);
        return byModel.GetValueOrDefault(target.ResourceName) ?? new();
    }

    Dictionary<string, TargetKind>? byModel;

    /// <summary>Notes something that is wrong with a row.</summary>
    public void Complain(object row, string text) => complaints.Add($"{PlaceOf(row)}: error: {text}");

    internal void Try(Action read)
    {
        try { read(); }
        catch (ContentException e)
        {
            complaints.Add($"{Place(e.File, e.Line)}: error: {e.Text}");
            Unread.Add(e.File);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or ArgumentException or FormatException)
        {
            complaints.Add($"content: error: {e.Message}");
        }
    }

    /// <summary>A weapon's one attribute, written as "at first, for each step, steps", and a part for each step.</summary>
    /// <param name="muzzle">How much longer one of them makes it.</param>
    void AddPower(WeaponDefine weapon, string text, string muzzle, string place)
    {
        if (text == "") return;
        int[] power = (int[])Fields.Parse(text, typeof(int[]))!;
        weapon.properties.Add(weapon.id);
        Add(Tables.WeaponProperty, new WeaponPropertyDefine
        {
            ID = weapon.id, propertyName = $"{PowerText}", propertyType = Power,
            baseValue = power[0], increaseParam = power[1], maxLevel = power[2],
        }, place);
        for (int step = 1; step <= Math.Min(power[2], parts.Length); step++)
            Add(Tables.WeaponPart, new WeaponPartDefine
            {
                id = weapon.id * 10 + step, weaponID = weapon.id, partType = parts[step - 1], equipLevel = step,
                muzzlePos = parts[step - 1] == Muzzle ? [0, 0, muzzle == "" ? 0 : (float)Fields.Parse(muzzle, typeof(float))!] : [],
            }, place);
    }

    /// <summary>The four sides of a gun of the night shift, as numbers that a player can compare: nothing improves them.</summary>
    void AddSides(WeaponDefine gun, string place)
    {
        const int Speed = 43115, Shots = 43116, Reload = 43109, Hundred = 100, Slowest = 125;
        (int Text, float Value)[] sides = [(PowerText, gun.attack), (Speed, gun.speed * Hundred), (Shots, gun.clipCapcity), (Reload, Slowest / gun.reload)];
        for (int i = 0; i < sides.Length; i++)
        {
            int id = gun.id * 10 + i + 1;
            gun.properties.Add(id);
            Add(Tables.WeaponProperty, new WeaponPropertyDefine { ID = id, propertyName = $"{sides[i].Text}", baseValue = (int)MathF.Round(sides[i].Value) }, place);
        }
    }

    /// <summary>What is not translated is said in English.</summary>
    static void FillLanguages(LanguageDefine text)
    {
        foreach (var field in typeof(LanguageDefine).GetFields())
            if (field.GetValue(text) is "") field.SetValue(text, text.en);
    }
}
