/*
 * Tests what the game keeps on disk: settings, files written through SafeFile, the lock on the
 * folder and bundles, and also the order of events at the program's end and the choice of a
 * language. Each test has a temporary folder of its own, and opening Storage again stands for the
 * next start of the game. Between two openings the tests damage, delete or copy files as a crash
 * or a person might, then compare what is read with what was set aside. For the test with a killed
 * process, this same program is started again and Write turns it into the writer.
 */
using System.Diagnostics;
using System.IO.Compression;
using System.Runtime.CompilerServices;
using System.Text;
using Engine;
using Xunit;

namespace Unit;

public sealed class StorageTests : FreshWorld
{
    /// <summary>
    /// The name of the variable that turns a process into the writer; its value is the folder to
    /// write to.
    /// </summary>
    const string WriterFolder = "WRITER_FOLDER";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public override void Dispose()
    {
        // Closing comes first, as an open Storage holds the lock file in the folder. It runs after
        // every test, so Close has to bear that nothing was opened or that it was closed before.
        Storage.Close();
        base.Dispose();
        Directory.Delete(folder, true);
    }

    // ---------------------------------------------------------------- settings

    [Fact]
    public void SettingsAreThereAtTheNextStart()
    {
        Storage.Open(folder);
        Settings.Set("coins", -5);
        Settings.Set("coins", 7);
        // Quotes, a line break and brackets in a key would break a file of lines if they weren't
        // escaped.
        Settings.Set("Löwe \"7\"\n[x]", "two\nlines \\ and 中文");
        Settings.Set("old", 1);
        Settings.Delete("old");
        // Opening the folder again reads the settings from the file, so what is checked below
        // doesn't come from memory.
        Storage.Open(folder);
        Assert.Equal((7, 0, 3), (Settings.GetInt("coins"), Settings.GetInt("old"), Settings.GetInt("none", 3)));
        Assert.Equal("two\nlines \\ and 中文", Settings.GetText("Löwe \"7\"\n[x]"));
        Assert.Equal((true, false), (Settings.Has("coins"), Settings.Has("old")));
    }

    [Fact]
    public void ALineThatWasCutOffSpoilsOnlyItself()
    {
        // The line for "b" is cut in the middle and the last one at its end, without a line break.
        // So "a" keeps 1 from its whole line and "b" has no value.
        File.WriteAllText(folder + "/settings", "\n[null]\n[\"a\",1]\n[\"b\",\"cut o\n[\"c\",3]\n[\"a\",2");
        Storage.Open(folder);
        // The new line must not be glued to the cut one before it, or "d" would be lost with it.
        Settings.Set("d", 4);
        Storage.Open(folder);
        Assert.Equal([1, 0, 3, 4], new[] { "a", "b", "c", "d" }.Select(k => Settings.GetInt(k)));
    }

    [Fact]
    public void WritingIsCheapAndTheFileStaysSmall()
    {
        Storage.Open(folder);
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < 20000; i++) Settings.Set("n", i);
        // Milliseconds for 20000 writes, divided by 20, are microseconds for one.
        Assert.True(watch.Elapsed.TotalMilliseconds / 20000 < .1, $"{watch.Elapsed.TotalMilliseconds / 20} us a write");
        Storage.Open(folder);
        Assert.Equal(19999, Settings.GetInt("n"));
        // Of 20000 values for one key only the last is left after opening, so the file doesn't
        // grow from one start to the next.
        Assert.True(new FileInfo(folder + "/settings").Length < 100);
    }

    /// <summary>With a folder in its environment this program only writes, until somebody kills it.</summary>
    [ModuleInitializer]
    internal static void Write()
    {
        // A module initializer runs before any test of the assembly. Without the variable it
        // returns at once and the tests run as usual.
        if (Environment.GetEnvironmentVariable(WriterFolder) is not { } folder) return;
        Storage.Open(folder);
        // Goes on from the number that the killed writer before it has stored, so the numbers rise
        // over all rounds.
        for (int i = Settings.GetInt("n") + 1; ; i++)
        {
            // The order matters to the test: first "n", then "text", then the file, and the number
            // is printed last. A number that was printed is therefore wholly stored.
            Settings.Set("n", i);
            Settings.Set("text", $"{i}");
            var save = new byte[20000];
            // The whole file consists of one byte, so a mixture of two saves can be recognized.
            Array.Fill(save, (byte)i);
            Storage.Write(folder + "/save", save);
            Console.WriteLine(i);
        }
    }

    [Fact]
    public void NothingIsLostWhenTheProcessIsKilled()
    {
        // The fixed seed gives the same waits in each run.
        var random = new Random(1);
        for (int round = 0, told = 0; round < 10; round++)
        {
            var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
            // If the tests run under the dotnet host, the program to start is the host, and it
            // needs the assembly as its argument.
            if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet") start.ArgumentList.Add(typeof(StorageTests).Assembly.Location);
            start.Environment[WriterFolder] = folder;
            using var writer = Process.Start(start)!;
            // Waits for the first number, so that the writer isn't killed before it has stored
            // anything.
            told = int.Parse(writer.StandardOutput.ReadLine()!);
            Thread.Sleep(random.Next(20));
            writer.Kill();
            // Reads what was still in the pipe. The kill may have cut the last line, but the
            // beginning of a number is never larger than the whole, so the maximum holds. An empty
            // line counts as 0.
            told = writer.StandardOutput.ReadToEnd().Split('\n').Select(line => int.TryParse(line, out int n) ? n : 0).Append(told).Max();
            // The folder can't be opened before the writer is gone and its lock with it.
            writer.WaitForExit();

            Storage.Open(folder);
            int n = Settings.GetInt("n");
            // The writer may have stored one number more than it could print, but not two.
            Assert.True(n >= told && n <= told + 1, $"{n} after {told}");
            // "text" is written after "n", so it may be one behind, but not behind what was
            // printed.
            Assert.InRange(int.Parse(Settings.GetText("text")), told, n);
            var save = File.ReadAllBytes(folder + "/save");
            Assert.Equal(20000, save.Length);
            Assert.Contains(save[0], new[] { (byte)told, (byte)n });
            Assert.All(save, b => Assert.Equal(save[0], b));
            // Gives the folder back, or the next writer couldn't open it.
            Storage.Close();
        }
    }

    // ---------------------------------------------------------------- files with a spare

    static string Read(byte[] bytes) => Encoding.UTF8.GetString(bytes) is var text && !text.Contains('!') ? text : throw new InvalidDataException("no text");
    /// <summary>
    /// A new SafeFile each time, so nothing is remembered from an earlier one. The reader above
    /// throws at an exclamation mark, which makes a text unusable that is whole on the disk.
    /// </summary>
    string? Read(string name) => new SafeFile($"{folder}/{name}").Read(Read);
    /// <summary>
    /// The names of the files that were set aside, such as "a.damaged1", in order and with spaces
    /// between; empty if there are none.
    /// </summary>
    string Aside => string.Join(' ', Directory.GetFiles(folder, "*1").Select(Path.GetFileName).Order());

    /// <summary>Both files hold "abc" when the game ends. Then somebody writes over some, or deletes them.</summary>
    [Theory]
    [InlineData("a", "abb", "abc", "a.damaged1")]               // a single bit
    [InlineData("a", "ab", "abc", "a.damaged1")]
    [InlineData("a", "", "abc", "a.damaged1")]
    [InlineData("a", null, "abc", "")]
    [InlineData("change", "abc", "abc", "")]
    [InlineData("change a", null, null, "")]
    [InlineData("change a", "!", null, "a.damaged1")]
    public void WhatIsDamagedComesBack(string names, string? text, string? found, string aside)
    {
        Storage.Open(folder);
        // "change" keeps a copy of both files, and from it a damaged or deleted "a" is brought
        // back. Only when "change" is gone as well is there nothing left to find.
        foreach (string name in (string[])["a", "b"]) new SafeFile($"{folder}/{name}").Write("abc"u8.ToArray());
        Storage.Close();
        foreach (string name in names.Split(' '))
            if (text == null) File.Delete($"{folder}/{name}");
            else File.WriteAllText($"{folder}/{name}", text);
        Storage.Open(folder);
        // The files are read before Aside is asked, as the values of a tuple are worked out from
        // left to right.
        Assert.Equal((found, "abc", aside), (Read("a"), Read("b"), Aside));
    }

    /// <summary>A record is signed, and holds lengths without sense all the same: of a file, and of its name.</summary>
    [Theory]
    [InlineData("0161FFFFFFFF")]
    [InlineData("0161FFFFFF7F")]
    [InlineData("016109")]
    [InlineData("FFFFFFFFFFFF")]
    public void ARecordWithoutSenseIsNone(string copies)
    {
        byte[] bytes = Convert.FromHexString(copies);
        File.WriteAllText(folder + "/a", "abc");
        // The digest in front fits the bytes, so only a check of the lengths themselves can refuse
        // the record. Both names get the same bytes, so neither can help out for the other.
        foreach (string name in (string[])["change", "spare"]) File.WriteAllBytes($"{folder}/{name}", [.. Digest.Md5(bytes), .. bytes]);
        Storage.Open(folder);
        Assert.Equal("abc", Read("a"));
    }

    [Fact]
    public void WhoEditsAFileDeletesTheTruth()
    {
        Storage.Open(folder);
        new SafeFile(folder + "/a").Write("abc"u8.ToArray());
        Storage.Close();
        // As long as "change" is there, a changed file counts as damaged and the old text comes
        // back, as in WhatIsDamagedComesBack. Without it the edited text is taken as it is.
        File.Delete(folder + "/change");
        File.WriteAllText(folder + "/a", "abd");
        Storage.Open(folder);
        Assert.Equal(("abd", ""), (Read("a"), Aside));
    }

    /// <summary>The first would wait for ever, the other fill the memory.</summary>
    [Theory]
    [InlineData("mkfifo $0/target && ln -s $0/target $0/a")]
    [InlineData("truncate -s 5G $0/a")]
    public void OnlyFilesOfAUsualSizeAreRead(string make)
    {
        // The argument after the command becomes $0 in the shell, so the folder needs no quoting
        // in the command. Opening a pipe that nobody writes to would block, and here it is hidden
        // behind a link.
        Process.Start("sh", ["-c", make, folder]).WaitForExit();
        Storage.Open(folder);
        Assert.Equal((null, "a.damaged1"), (Read("a"), Aside));
    }

    /// <summary>Somebody writes into a file of the open game, touches it, or deletes it.</summary>
    [Theory]
    [InlineData("his", "his", "a.damaged1")]
    [InlineData("abc", "abcd", "")]
    [InlineData(null, "abcd", "")]
    public void NobodyWritesOverWhatIsAnothers(string? text, string after, string aside)
    {
        Storage.Open(folder);
        var file = new SafeFile(folder + "/a");
        file.Write("abc"u8.ToArray());
        Thread.Sleep(20);                                               // a file's time is no finer
        if (text == null) File.Delete(file.Path);
        else File.WriteAllText(file.Path, text);
        // The write compares the file with what the game left there. Another text stays on the
        // disk, and the game's own comes back at the next start, when the foreign one is set
        // aside. A file that was only touched or deleted is simply written.
        file.Write("abcd"u8.ToArray());
        Assert.Equal(after, File.ReadAllText(file.Path));
        Storage.Open(folder);
        Assert.Equal(("abcd", aside), (Read("a"), Aside));
    }

    [Fact]
    public void ALossIsToldOnce()
    {
        Storage.Open(folder);
        new SafeFile(folder + "/a").Write("!"u8.ToArray());
        foreach (bool isLost in (bool[])[true, false])
        {
            Storage.Open(folder);
            var file = new SafeFile(folder + "/a");
            // Read has to come before IsLost, which tells how the reading went. The second start
            // finds "a.damaged1" still there, but no longer reports a loss.
            Assert.Equal((null, isLost, "a.damaged1"), (file.Read(Read), file.IsLost, Aside));
        }
    }

    /// <summary>Earlier versions had a spare beside each file.</summary>
    [Theory]
    [InlineData("abc", "abc", "abc", "")]
    [InlineData("abd", "abc", "abd", "save.spare.older1")]              // nobody knows which one is right
    [InlineData("ab", "abc", "abc", "save.damaged1")]                   // it was cut
    [InlineData("abc", "abc!", "abc", "save.spare.older1")]
    [InlineData("!", "abc", "abc", "save.damaged1")]
    [InlineData("", "abc", "abc", "save.damaged1")]
    [InlineData(null, "abc", "abc", "")]
    [InlineData("abc", null, "abc", "")]
    [InlineData("!", "!!", null, "save.damaged1 save.spare.damaged1")]
    [InlineData(null, null, null, "")]
    public void AFileOrItsSpareCounts(string? first, string? second, string? found, string aside)
    {
        string path = folder + "/save";
        if (first != null) File.WriteAllText(path, first);
        if (second != null) File.WriteAllText(path + ".spare", second);
        Storage.Open(folder);
        var file = new SafeFile(path);
        Assert.Equal((found, aside), (file.Read(Read), Aside));
        // A loss is reported only if there was a file and neither it nor its spare could be read;
        // with no file at all nothing was lost. The old spare is gone in each case, either used up
        // or renamed.
        Assert.Equal((found == null && first != null, false), (file.IsLost, File.Exists(path + ".spare")));
        // A text that came from the spare has to be in the file itself afterwards.
        if (found != null) Assert.Equal(found, File.ReadAllText(path));
    }

    /// <summary>
    /// Copies the folder as it is at this moment, as a crash would leave it. The lock is left out,
    /// since the running game holds it, and folders aren't copied, so earlier copies don't pile up
    /// within new ones.
    /// </summary>
    string Copy(string name, string files = "*")
    {
        string copy = Directory.CreateDirectory($"{folder}/copies/{name}").FullName;
        foreach (string file in Directory.GetFiles(folder, files)) if (!file.EndsWith("lock")) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }

    /// <summary>Two files always change together. A process that dies leaves both; a machine that dies, one spare of them, under either name.</summary>
    [Fact]
    public void WhateverDiesLeavesATrueState()
    {
        Storage.Open(folder);
        SafeFile a = new(folder + "/a"), b = new(folder + "/b");
        var killed = new List<(string Folder, string Text)>();
        var cut = new List<string>();
        World.IsDriven = true;
        // Each text is one character shorter than the one before, so a leftover end of the longer
        // one would show.
        for (string text = "12345678"; text != ""; text = text[..^1])
        {
            Storage.Together(() => { a.Write(Encoding.UTF8.GetBytes(text)); b.Write(Encoding.UTF8.GetBytes(text)); });
            for (int i = 0; i < 3; i++)
            {
                // With all the files there, the newest text has to be found, even though no step
                // has passed since it was written.
                killed.Add((Copy($"killed{killed.Count}"), text));
                Steps(2);                                               // the second one waits for what the first has begun
                // Just one of the two records is copied and neither "a" nor "b", so the state must
                // come from that record alone.
                cut.Add(Copy($"cut{cut.Count}", File.Exists(folder + "/spare") ? "spare" : "change"));
            }
        }
        World.IsDriven = false;
        foreach (var (copy, text) in killed) Assert.Equal((text, text), Open(copy));
        // Here either the new or an older text will do, as long as both files are there and hold
        // the same.
        foreach (string copy in cut) Assert.True(Open(copy) is ({ } first, var second) && first == second, copy);

        (string?, string?) Open(string copy)
        {
            Storage.Open(copy);
            return (new SafeFile(copy + "/a").Read(Read), new SafeFile(copy + "/b").Read(Read));
        }
    }

    [Theory]
    [InlineData("old", "new")]
    [InlineData("coins 5, owed 7", "coins 5")]
    public void AnInterruptedChangeIsFinished(string before, string after)
    {
        Storage.Open(folder);
        SafeFile a = new(folder + "/a"), b = new(folder + "/b");
        void Write(string text) => Storage.Together(() => { a.Write(Encoding.UTF8.GetBytes(text)); b.Write(Encoding.UTF8.GetBytes(text)); });
        Write(before);
        World.IsDriven = true;
        Steps(2);
        World.IsDriven = false;
        // A folder in the place of "b.new" keeps "b" from being written, so the change stops after
        // "a".
        Directory.CreateDirectory(folder + "/b.new");                   // nothing gets there
        Write(after);
        Assert.Equal((after, before, true), (File.ReadAllText(a.Path), File.ReadAllText(b.Path), Storage.IsOwing));

        // The copy is taken while "b" is still owed. The folder "b.new" doesn't come along, so
        // nothing hinders the finishing there.
        string copy = Copy("crash");
        Directory.Delete(folder + "/b.new");
        Storage.Close();
        Assert.Equal(after, File.ReadAllText(b.Path));                  // tried again at the end
        Storage.Open(copy);
        // The record of the change completes "b" in the copy. The old text in "b" is no damage, so
        // nothing may be set aside.
        Assert.Equal((after, after), (new SafeFile(copy + "/a").Read(Read), new SafeFile(copy + "/b").Read(Read)));
        Assert.Empty(Directory.GetFiles(copy, "*1"));
    }

    // ---------------------------------------------------------------- the folder

    [Fact]
    public void AFolderThatCantBeWrittenIsOneSentence()
    {
        File.WriteAllText(folder + "/file", "");
        // A file where the folder should be, a folder below a file, and no name at all: each must
        // end in the same one-line message.
        foreach (var wrong in (string[])[folder + "/file", folder + "/file/below", ""])
        {
            var error = Assert.Throws<IOException>(() => Storage.Open(wrong));
            Assert.StartsWith($"Nothing can be saved in the folder {wrong}: ", error.Message);
            Assert.DoesNotContain('\n', error.Message);
        }
    }

    [Fact]
    public void TwoGamesDontShareAFolder()
    {
        // Holds the lock as another running game would, without sharing it.
        using var other = new FileStream(folder + "/lock", FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        Assert.Equal("The game is open already, in another window.", Assert.Throws<IOException>(() => Storage.Open(folder)).Message);
    }

    [Fact]
    public void ALockThatIsDeletedComesBack()
    {
        Storage.Open(folder);
        File.Delete(folder + "/lock");
        for (int i = 0; i < 120; i++) Storage.Step();
        // Assert.Throws wants exactly IOException. A missing file would raise
        // FileNotFoundException and fail the test, so this shows that the lock is there again and
        // also held.
        Assert.Throws<IOException>(() => new FileStream(folder + "/lock", FileMode.Open, FileAccess.ReadWrite, FileShare.None));
    }

    /// <summary>
    /// What counts is where the path ends up: "a/../b/c" leaves no folder and "..save" merely
    /// begins with dots. For names that lead outside, are empty or hold a zero character, the
    /// result is null.
    /// </summary>
    [Theory]
    [InlineData("save.bin", true)]
    [InlineData("a/../b/c", true)]
    [InlineData("..save", true)]
    [InlineData("", false)]
    [InlineData("../other", false)]
    [InlineData("a/../../other", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("a\0b", false)]
    public void NamesStayInTheirFolder(string name, bool inside) => Assert.Equal(inside, Storage.PathIn("/tmp/data", name) != null);

    // ---------------------------------------------------------------- bundles

    [Fact]
    public void ABundleOpensOnceAndItsObjectsOutliveIt()
    {
        string archive = folder + "/more.ab";
        // The archive is complete only when the zip is disposed, so that happens before the bundle
        // is opened.
        using (var zip = ZipFile.Open(archive, ZipArchiveMode.Create))
            foreach (var (name, text) in new[] { ("Arrows/long arrow.xml", "<node tag='sharp'/>"), ("Scenes/Attic.scene", "<scene><node name='box'/></scene>") })
            {
                using var entry = new StreamWriter(zip.CreateEntry(name).Open());
                entry.Write(text);
            }
        Assert.False(Scenes.Load("Attic"));
        var bundle = Bundle.Open(archive)!;
        // A bundle that is open already gives null, just as a missing file does.
        Assert.Null(Bundle.Open(archive));
        Assert.Null(Bundle.Open(folder + "/none.ab"));
        Assert.Equal(["Arrows/long arrow.xml", "Scenes/Attic.scene"], bundle.Names.Order());
        // The name is the file's name without folder and ending, in any letter case. A part of it,
        // like "arrow", finds nothing.
        var arrow = bundle.Load<Node>("Long Arrow")!;
        Assert.Null(bundle.Load<Node>("arrow"));
        Assert.Equal(2, bundle.LoadAll().Count);
        Assert.True(Scenes.Load("Attic"));
        bundle.Dispose();
        // The node was loaded before the bundle was disposed and can still be copied.
        Assert.Equal("sharp", arrow.Instantiate().Tag);
        // After Dispose the same archive opens again; a null here would throw.
        Bundle.Open(archive)!.Dispose();
    }

    // ---------------------------------------------------------------- the program's end

    [Fact]
    public void TheEndWaitsForTheLastSave()
    {
        Thread? worker = null;
        // There may be no worker yet when the world settles before Save has run, hence the
        // question mark.
        void Settle() => worker?.Join();
        void Save()
        {
            worker = new Thread(() =>
            {
                // Save returns long before the file is written. The text is there at the end only
                // if App.End lets the world settle after Quitting and waits for it.
                Thread.Sleep(50);
                File.WriteAllText(folder + "/last", "saved");
            });
            worker.Start();
        }
        World.Settling += Settle;
        App.Quitting += Save;
        App.End();
        // The events are static, so the handlers would otherwise stay on into other tests.
        World.Settling -= Settle;
        App.Quitting -= Save;
        Assert.Equal("saved", File.ReadAllText(folder + "/last"));
    }

    /// <summary>
    /// What follows the dot is ignored. For Chinese the script or the region decides, so "zh_CN" is
    /// simplified, and "zh" alone stays undecided.
    /// </summary>
    [Theory]
    [InlineData("de_AT.UTF-8", Language.German)]
    [InlineData("nb_NO", Language.Norwegian)]
    [InlineData("zh-Hant-HK", Language.ChineseTraditional)]
    [InlineData("zh_CN.GB2312", Language.ChineseSimplified)]
    [InlineData("zh", Language.Chinese)]
    [InlineData("C.UTF-8", Language.Other)]
    [InlineData("", Language.Other)]
    public void LocalesAreLanguages(string locale, Language language) => Assert.Equal(language, App.LanguageOf(locale));

    /// <summary>
    /// The first entry that is known wins, even if later ones are known too: "da" is passed over
    /// for "de", but "en-GB" comes before "de-DE". The empty text becomes an empty list, and that
    /// gives Other.
    /// </summary>
    [Theory]
    [InlineData("da, de", Language.German)]
    [InlineData("en-GB, de-DE", Language.English)]
    [InlineData("zh-Hant-TW", Language.ChineseTraditional)]
    [InlineData("zh-Hans-HK, zh-Hant-HK", Language.ChineseSimplified)]
    [InlineData("pt-BR", Language.Portuguese)]
    [InlineData("da, is", Language.Other)]
    [InlineData("", Language.Other)]
    public void TheFirstKnownLanguageIsSpoken(string preferred, Language language) =>
        Assert.Equal(language, App.LanguageOf(preferred.Split(", ", StringSplitOptions.RemoveEmptyEntries)));
}
