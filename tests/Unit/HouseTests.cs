using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Engine;
using Xunit;

namespace Unit;

/// <summary>The compiler keeps the order of the floors; here the rooms of one floor keep theirs.</summary>
public sealed partial class HouseTests
{
    /// <summary>A file of one room that names a type of another.</summary>
    sealed record Arrow(string From, string To, string File, string Type)
    {
        public override string ToString() => $"{File} names {Type} of {To}";
    }

    [Fact]
    public void Rooms_of_the_menu_form_no_circle()
    {
        string menu = Path.Combine(Content.Root, "src/Menu");
        var arrows = ArrowsOf(Directory.EnumerateFiles(menu, "*.cs", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(menu, file), File.ReadAllText(file))));
        Assert.Empty(CircleOf(arrows));
        Assert.DoesNotContain(arrows, static a => a.From == "ui");      // all rooms may name it
    }

    /// <summary>From the ground up: docs/architecture.md and docs/battle.md tell what lies in each.</summary>
    [Theory]
    [InlineData("Core", "framework data services rewards ui start")]
    [InlineData("Battle", "records targets weapon shooting rules results hud combat")]
    public void Rooms_name_only_those_below_them(string floor, string order)
    {
        string root = Path.Combine(Content.Root, "src", floor);
        string[] rooms = order.Split(' ');
        var files = Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
            .Select(file => (Path: Path.GetRelativePath(root, file), File.ReadAllText(file))).ToList();
        Assert.All(files, f => Assert.Contains(f.Path.Split('/')[0], rooms));
        var upwards = ArrowsOf(files).FindAll(a => Array.IndexOf(rooms, a.From) < Array.IndexOf(rooms, a.To));
        Assert.True(upwards.Count == 0, string.Join("\n", upwards.Select(a =>
            $"{a}, which stands above {a.From}. What uses it belongs into {a.To}, or is told by a message, an event or a small interface of {a.From}.")));
    }

    /// <summary>What the player has chosen or seen there, and how wide a shotgun spreads for now: a panel may note that by itself.</summary>
    static readonly string[] noted =
    [
        nameof(vettle.Player.SetWeaponInUse), nameof(vettle.Player.SetDungonUsedWeapon), nameof(vettle.Player.SetWeaponInfo), nameof(vettle.Player.SetRankCountry), nameof(vettle.Player.SetRankName),
        nameof(vettle.Player.ReleaseTempFragments), nameof(vettle.Player.SetShotgunRangeRatio), nameof(vettle.Player.OnFirstLogin), nameof(vettle.Player.SaveInfo),
    ];

    /// <summary>Everything else that changes his save, a heart that is taken, and coins of which a caller says how many.</summary>
    static readonly Regex taking = new($@"(?<=\b(?:[Pp]layer|save|instance)\.)(?:{string.Join('|', typeof(vettle.Player)
        .GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Where(static m => m is { ReturnType.Name: "Void", IsSpecialName: false })
        .Select(static m => m.Name).Append(nameof(vettle.Player.AddFragments)).Except(noted).Distinct())})\b|\bPhysicalContrl\.Lose\b|\bPayment\.(?:Give|PayBack)\b|\b(?:Temp(?:Coins|Diamonds)|RewardExhibitionCount)(?= *(?:[-+*]?=[^=>]|\+\+))");

    /// <summary>Panels ask a rule of Core, or of the way to play, and show what has come of it.</summary>
    [Fact]
    public void No_panel_takes_a_heart_pays_or_gives_a_friend()
    {
        var panels = new[] { "Menu", "Battle/hud", "Battle/results" }.SelectMany(static room => Directory.EnumerateFiles(Path.Combine(Content.Root, "src", room), "*.cs", SearchOption.AllDirectories));
        Assert.Empty(panels.SelectMany(static file => TakenIn(File.ReadAllText(file)).Select(what => $"{Path.GetFileName(file)} calls {what}: that belongs into src/Core/rewards")));
    }

    [Theory]
    [InlineData("if (!PhysicalContrl.Lose()) Spare(btnRePlay.Node);", "PhysicalContrl.Lose")]
    [InlineData("Player.SetMateState(curGameMate.ID, MateState.MateOwn);", "SetMateState")]
    [InlineData("var player = Player.instance; player.SetDollars(player.dollars - 5, \"\"); Player.instance.AddLevelItem(1, 1);", "SetDollars AddLevelItem")]
    [InlineData("UIManager.TempCoins += 5; Payment.Give(5, \"\");", "TempCoins Payment.Give")]
    [InlineData("Player.SetWeaponInUse(3); if (UIManager.TempCoins == 5) Payment.Improve(weapon); // Player.SetHp(0)", "")]
    public void What_a_panel_takes_or_gives_is_found(string code, string found) => Assert.Equal(found, string.Join(' ', TakenIn(code)));

    static IEnumerable<string> TakenIn(string code) => taking.Matches(Silent().Replace(code, " ")).Select(static m => m.Value);

    /// <summary>Whoever makes levels has tools that players never meet.</summary>
    [Fact]
    public void The_game_contains_no_type_of_the_workbench()
    {
        string build = Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        string[] libraries = Directory.GetFiles(Path.Combine(Content.Root, "artifacts/bin/Desktop", build), "*.dll");
        Assert.Contains(libraries, static l => Path.GetFileName(l) == "plinkfield.dll");
        var tools = typeof(Workbench.Desk).Assembly.GetTypes().Select(static t => t.FullName!).Where(static name => !name.Contains('<') && !name.StartsWith("Microsoft.") && !name.StartsWith("System.")).ToHashSet();
        Assert.DoesNotContain(libraries.SelectMany(TypesOf), tools.Contains);
    }

    /// <summary>Without a word nothing of it is loaded, so the ordinary game opens no connection.</summary>
    [Fact]
    public void Only_the_attic_can_reach_another_machine()
    {
        var floors = Directory.GetDirectories(Path.Combine(Content.Root, "src")).Select(static d => Path.GetFileName(d)).ToList();
        string build = Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var reaching = Directory.GetFiles(Path.Combine(Content.Root, "artifacts/bin/Desktop", build), "*.dll")
            .Where(l => floors.Contains(Path.GetFileNameWithoutExtension(l)) || Path.GetFileName(l) == "plinkfield.dll").Where(static l =>
            {
                using var file = new PEReader(File.OpenRead(l));
                var names = file.GetMetadataReader();
                return names.AssemblyReferences.Any(r => names.GetString(names.GetAssemblyReference(r).Name).StartsWith("System.Net."));
            });
        Assert.Equal(["Attic"], reaching.Select(Path.GetFileNameWithoutExtension));
    }

    static IEnumerable<string> TypesOf(string library)
    {
        using var file = new PEReader(File.OpenRead(library));
        if (!file.HasMetadata) return [];           // a native one
        var names = file.GetMetadataReader();
        return [.. names.TypeDefinitions.Select(names.GetTypeDefinition).Select(t => $"{names.GetString(t.Namespace)}.{names.GetString(t.Name)}")];
    }

    /// <summary>So a chapter's models are drafted again only when it has changed itself, and whoever makes one needs no other.</summary>
    [Fact]
    public void Chapters_know_nothing_of_each_other()
    {
        string levels = Path.Combine(Content.Root, "content/levels");
        Assert.Empty(ArrowsOf(Directory.EnumerateFiles(levels, "*.cs", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(levels, file), File.ReadAllText(file)))));
    }

    [Theory]
    [InlineData("class Way { Box b; }", "class Box;", "class Key;", "")]
    [InlineData("class Way { Box b; }", "class Box { Way w; }", "class Key;", "a/0.cs names Box of b, b/1.cs names Way of a")]
    [InlineData("class Way;", "class Box { Key k; }", "enum Key;\nclass Lock(Box b);", "b/1.cs names Key of c, c/2.cs names Box of b")]
    [InlineData("class Way { Box b; }", "class Box { Key k; }", "record Key(Way W);",
        "a/0.cs names Box of b, b/1.cs names Key of c, c/2.cs names Way of a")]
    [InlineData("class Way { Box b; }", "class Box { /* Way */ string s = \"Way \\\" Way\"; } // Way", "class Key { Way w; }", "")]
    [InlineData("class Way { Box b; }", "class Box { void Way() => Key.Way(); }", "enum Key { Way, Box }", "")]
    [InlineData("class Way;", "class Ways\n{\n    extension(Way way)\n    {\n        public int Length => 1;\n    }\n}", "class Key;", "")]
    [InlineData("class Way { int l = this.Length; }", "class Ways\n{\n    extension(Way way)\n    {\n        public int Length => 1;\n    }\n}", "class Key;",
        "a/0.cs names .Length of b, b/1.cs names Way of a")]
    public void A_circle_is_found_and_tells_its_arrows(string a, string b, string c, string circle) =>
        Assert.Equal(circle, string.Join(", ", CircleOf(ArrowsOf([("a/0.cs", a), ("b/1.cs", b), ("c/2.cs", c)]))));

    static List<Arrow> ArrowsOf(IEnumerable<(string Path, string Text)> files)
    {
        var read = files.Select(static f => (f.Path, Room: f.Path.Split('/')[0], Code: Silent().Replace(f.Text, " "))).ToList();
        var types = read.SelectMany(static f => Declared().Matches(f.Code).Select(static m => m.Groups[1].Value)
            .Concat(Added().Matches(f.Code).Select(static m => "." + m.Groups[1].Value)).Select(name => (f.Room, Name: name))).Distinct().ToList();
        return
        [
            .. from file in read
               let words = Word().Matches(file.Code).Select(static w => w.Value).ToHashSet()
               from type in types
               where type.Room != file.Room && words.Contains(type.Name)
               select new Arrow(file.Room, type.Room, file.Path, type.Name),
        ];
    }

    /// <summary>The arrows of a shortest way that ends where it began; none when there is no such way.</summary>
    static List<Arrow> CircleOf(List<Arrow> arrows)
    {
        var one = arrows.DistinctBy(static a => (a.From, a.To)).ToList();
        var ways = one.ConvertAll(static a => new List<Arrow> { a });
        for (; ways.Count > 0; ways = [.. ways.SelectMany(Longer)])
            if (ways.Find(static w => w[^1].To == w[0].From) is { } circle) return circle;
        return [];

        IEnumerable<List<Arrow>> Longer(List<Arrow> way) =>
            one.Where(a => a.From == way[^1].To && way.TrueForAll(w => w.To != a.To)).Select(a => way.Append(a).ToList());
    }

    /// <summary>Comments, texts and the names in an enumeration.</summary>
    [GeneratedRegex("""//.*|/\*[\s\S]*?\*/|"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])+'|(?<=enum \w+\s*)\{[^}]*\}""")]
    private static partial Regex Silent();

    [GeneratedRegex(@"^(?:\S.*)?\b(?:class|struct|record|interface|enum) (?!struct\b|class\b)(\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    /// <summary>Members that a room adds to a type of another one.</summary>
    [GeneratedRegex(@"(?<=\bextension\((?:(?!\n    \})[\s\S])*)\n        public [^\n(={]*?(\w+)(?: =>|\(| \{|\n)")]
    private static partial Regex Added();

    /// <summary>Whatever can be a type, and with their dot the members of something. Methods of one's own are neither.</summary>
    [GeneratedRegex(@"(?<!\bvettle)\.\w+|(?<!\w)\w+(?![\w(])|(?<=\b(?:new |vettle\.)|: )\w+")]
    private static partial Regex Word();
}
