/*
 * Checks the content of the game and of the showroom as a whole instead of single methods. Some
 * tests load files through Resources and collect what the log says or what doesn't fit; others
 * read the raw text with regular expressions and compare files with each other. Nearly all gather
 * the offenders first and assert that there are none, so one failure names them all. Listeners,
 * language and world are shared by the whole process, so a test that changes them puts them back.
 */
using System.Text.RegularExpressions;
using Engine;
using Tables;
using Xunit;

namespace Unit;

/// <summary>Reads all that the game and the showroom are made of, as strictly as can be.</summary>
public sealed class ContentTests
{
    [Theory]
    [InlineData("content")]
    [InlineData("tests/showroom")]
    public void EveryFileIsSound(string folder)
    {
        var said = new List<string>();
        void Hear(string kind, string text) => said.Add(text);
        // Content may name types from either assembly, so both are made known before anything is
        // opened.
        Fields.Know(typeof(Showroom.Hall).Assembly);
        Fields.Know(typeof(SplashView).Assembly);
        Content.Open();
        Attic.Open();
        // Listens only from here on: what opening the content logs doesn't count, what the check
        // of this folder logs does.
        Log.Written += Hear;
        Resources.Check(Path.Combine(Content.Root, folder));
        Log.Written -= Hear;
        // All files but the C# sources are read as text, line by line, for characters that the
        // fonts lack.
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Content.Root, folder), "*", SearchOption.AllDirectories))
            if (Path.GetExtension(file) is not ".cs") said.AddRange(Unreadable(file));
        // The same complaint may come up through several files and is shown once, with paths
        // relative to the root.
        Assert.True(said.Count == 0, string.Join('\n', said.Distinct()).Replace(Content.Root + "/", ""));
    }

    [Fact]
    public void ATemplateThatUsesItselfIsOneSentence()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        // Snake needs Tail and Tail needs Snake, so loading either would go round without end.
        File.WriteAllText(folder + "/Snake.xml", "<node><node use='Tail'/></node>");
        File.WriteAllText(folder + "/Tail.xml", "<node>\n<node use='Snake'/></node>");
        var said = new List<string>();
        void Hear(string kind, string text) => said.Add(text);
        Log.Written += Hear;
        Resources.AddFolder(folder);
        // The load has to come back with null, and the first sentence names the file in which the
        // circle closes: Tail.xml, where Snake is asked for again.
        Assert.Null(Resources.Load<Node>("Snake"));
        Log.Written -= Hear;
        Assert.Equal($"{folder}/Tail.xml: Snake uses itself", said[0]);
        Directory.Delete(folder, true);
    }

    [Fact]
    public void NoTwoRoomsHaveTheSamePath()
    {
        // Paths are taken relative to their room and in small letters, so Art/A.xml in one room
        // and art/a.xml in another are the same path.
        var all = from room in Content.Rooms(Path.Combine(Content.Root, "content"))
                  from file in Directory.GetFiles(room, "*", SearchOption.AllDirectories)
                  group file by Path.GetRelativePath(room, file).ToLowerInvariant() into same
                  where same.Count() > 1
                  select string.Join(" and ", same);
        Assert.Empty(all);
    }

    /// <summary>A toy whose movement calls for a sound that the toy doesn't know stays silent.</summary>
    [Fact]
    public void ToysKnowTheSoundsThatTheirMovementsCallFor()
    {
        var files = Content.Rooms(Path.Combine(Content.Root, "content")).SelectMany(static r => Directory.GetFiles(r, "*", SearchOption.AllDirectories)).ToArray();
        // Clips are found by their bare names. Two clips of one name make this throw, and so does
        // a toy below that names a clip which isn't there; either way the test fails.
        var clips = files.Where(static f => f.EndsWith(".clip") && f.Contains("/AnimationClips/")).ToDictionary(static f => Path.GetFileNameWithoutExtension(f));
        // Returns the first group of each match, the part in parentheses.
        static IEnumerable<string> Found(string text, string pattern) => Regex.Matches(text, pattern).Select(m => m.Groups[1].Value);
        // Goes from a toy to its clips and from these to the sounds they call for. A clip with
        // "AnimSoundEvt ding" needs "Sound/ding" among the soundClips of the toy that plays it.
        var silent = from toy in files.Where(static f => f.EndsWith(".xml") && f.Contains("/Prefabs/Targets/"))
                     let text = File.ReadAllText(toy)
                     let known = Found(text, "soundClips=\"([^\"]*)").SelectMany(s => s.Split(' ')).ToHashSet()
                     from clip in Found(text, "ClipPlayer clips=\"Prefabs/AnimationClips/([^\" ]*)")
                     from sound in Found(File.ReadAllText(clips[clip]), @"AnimSoundEvt (\w+)")
                     where !known.Contains("Sound/" + sound)
                     select $"{Path.GetFileName(toy)}: {sound}";
        Assert.Empty(silent.Distinct());
    }

    /// <summary>Who reads a number over somebody gets that much, wherever he hits him.</summary>
    [Fact]
    public void ANumberOverATargetIsWhatEachOfItsPartsPays()
    {
        // The number in the label named price must equal the score of each colliders element in
        // the file. Toys without such a label are passed over. Both are compared as text, so 050
        // would not equal 50.
        var wrong = from toy in Directory.GetFiles(Path.Combine(Content.Root, "content"), "*.xml", SearchOption.AllDirectories)
                    where toy.Contains("/Prefabs/Targets/")
                    let text = File.ReadAllText(toy)
                    let price = Regex.Match(text, "name=\"price\".* text=\"([0-9]+)\"")
                    where price.Success && Regex.Matches(text, "<colliders .*score=\"([0-9]+)\"").Any(part => part.Groups[1].Value != price.Groups[1].Value)
                    select $"{Path.GetFileName(toy)}: {price.Groups[1].Value}";
        Assert.Empty(wrong);
    }

    [Fact]
    public void EveryLanguageHasAWordForEverything()
    {
        // The texts are gathered once and then held against each language, so a failure tells
        // which language lacks which text.
        var sources = new Sources(Path.Combine(Content.Root, "content"));
        string[] texts = [.. Spoken.All(sources)];
        Assert.Empty(from language in Words.Languages
                     from text in Spoken.Lacks(texts, sources.Folder, language)
                     select $"{language}: {text}");
    }

    /// <summary>A value may stand elsewhere in another language, but none is lost and none comes up.</summary>
    [Fact]
    public void TranslationsKeepTheirValues()
    {
        // Keeps only the brace and the digit, once each and sorted: "{1} of {0:N0}" and "{0} /
        // {1}" both give "{0 {1". Order, repetition and number format may differ between
        // languages, the set of values may not.
        static string ValuesOf(string text) => string.Join(' ', Regex.Matches(text, @"\{\d").Select(static m => m.Value).Distinct().Order());
        Assert.Empty(from language in Words.Languages
                     from pair in Words.Read(Path.Combine(Content.Root, "content"), language)
                     where ValuesOf(pair.Key) != ValuesOf(pair.Value)
                     select $"{language}: {pair.Key} | {pair.Value}");
    }

    /// <summary>Two people may have translated the same line, and only one of them is heard.</summary>
    [Fact]
    public void NothingIsTranslatedTwice() =>
        Assert.Empty(from language in Words.Languages
                     from line in File.ReadLines(Path.Combine(Content.Root, "content", "words", $"{language}.txt")).Where(static l => l.Contains(" | ")).CountBy(static l => l.Split(" | ")[0])
                     where line.Value > 1
                     select $"{language}: {line.Key}");

    /// <summary>Only a few screens speak Arabic, and each of them does so as a whole.</summary>
    [Fact]
    public void NoScreenMixesTwoLanguages()
    {
        string content = Path.Combine(Content.Root, "content");
        var arabic = Words.Read(content, Language.Arabic);
        // Only texts with two Latin letters in a row count as language, so numbers and signs don't
        // matter. A file is wrong if some of its texts have an Arabic translation and others have
        // none; having all or none is fine.
        Assert.Empty(from file in Directory.EnumerateFiles(content, "*.xml", SearchOption.AllDirectories)
                     let texts = Regex.Matches(File.ReadAllText(file), "\\btext=\"([^\"]*[A-Za-z]{2}[^\"]*)\"").Select(static m => m.Groups[1].Value).ToList()
                     where texts.Exists(arabic.ContainsKey) && !texts.TrueForAll(arabic.ContainsKey)
                     select $"{file}: {string.Join(", ", texts.Where(t => !arabic.ContainsKey(t)))}");
    }

    /// <summary>
    /// English is added by hand, since the labels must fit in it as well.
    /// </summary>
    public static TheoryData<Language> Languages => [Language.English, .. Words.Languages];

    [Theory]
    [MemberData(nameof(Languages))]
    public void EveryLabelFitsItsPlace(Language language)
    {
        // Set before the content is opened and the screens are loaded, so that they come up in
        // this language.
        App.Language = language;
        Fields.Know(typeof(Showroom.Hall).Assembly);
        Fields.Know(typeof(SplashView).Assembly);
        Content.Open();
        Attic.Open();
        Resources.AddFolder(Path.Combine(Content.Root, "tests/showroom"));
        var tight = new List<string>();
        // The copies hang below a node that isn't shown, which is why the searches below ask for
        // hidden ones too.
        var asleep = new Node("asleep") { Shown = false };
        // Resources may still know folders that other tests added, such as a temporary one; only
        // files below the root are measured.
        foreach (var (path, file) in Resources.All(".xml").Where(x => x.File.StartsWith(Content.Root, StringComparison.Ordinal)))
        {
            // Passes over what doesn't load as a node and what has no canvas.
            if (Resources.Load<Node>(path) is not { } screen || screen.GetBelow<Canvas>(hidden: true) == null) continue;
            screen = screen.Instantiate(asleep);
            // Rows are arranged at once, without waiting for a frame, because a label's place must
            // be settled before its text is measured.
            foreach (var rows in screen.GetAll<Arrange>(hidden: true)) rows.Now();
            foreach (var label in screen.GetAll<Label>(hidden: true))
            {
                // English texts are made a third longer with their own beginning: "Continue" has 8
                // letters, 8 / 3 is 2, and so "ContinueCo" has to fit. Labels without letters keep
                // their length.
                if (language == Language.English && label.Text.Any(char.IsLetter)) label.Text += label.Text[..(label.Text.Length / 3)];     // others take more room
                if (label.Block.IsTooLong) tight.Add($"{file}: \"{label.Text}\" in {label.Node}");
            }
        }
        // Cleans up before the assertion, so that a failure doesn't leave the copies or the
        // language to the next test.
        World.Reset();
        App.Language = Language.English;
        Assert.True(tight.Count == 0, string.Join('\n', tight));
    }

    /// <summary>Characters that no font can draw.</summary>
    static IEnumerable<string> Unreadable(string file) =>
        from line in File.ReadLines(file).Index()
        let missing = Fonts.Missing(line.Item)
        where missing != null
        select $"{file}:{line.Index + 1}: no font has {missing} (U+{missing.Value.Value:X4})";
}
