/*
 * Checks DecryptConfig, which turns a locked archive into one text file, and StreamComposer, which
 * turns a flat list of values into a table. Lock builds the archives with the layout and key
 * settings that DecryptArchiveConfig has to share. Each test works in a temporary folder of its
 * own, which Dispose deletes.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using QV.Test;
using Xunit;

namespace Unit;

/// <summary>Archives that are locked, and tables that are nothing but values.</summary>
public sealed class ArchiveTests : IDisposable
{
    const string Phrase = "open sesame";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string Result => Path.Combine(folder, "config.txt");

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// Writes a 16-byte salt, the 16-byte first block for CBC, then the encrypted zip. The key
    /// comes from the phrase and the salt.
    /// </summary>
    string Lock(params (string Name, string Text)[] files)
    {
        var plain = new MemoryStream();
        // The archive must be disposed before plain is read, since that writes the zip's
        // directory; leaveOpen keeps the stream usable.
        using (var archive = new ZipArchive(plain, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, text) in files)
            {
                using var writer = new StreamWriter(archive.CreateEntry(name).Open());
                writer.Write(text);
            }
        byte[] salt = RandomNumberGenerator.GetBytes(16), first = RandomNumberGenerator.GetBytes(16);
        using var cipher = Aes.Create();
        cipher.Key = Rfc2898DeriveBytes.Pbkdf2(Phrase, salt, 1000, HashAlgorithmName.SHA1, 16);
        string path = Path.Combine(folder, "2.res");
        File.WriteAllBytes(path, [.. salt, .. first, .. cipher.EncryptCbc(plain.ToArray(), first)]);
        return path;
    }

    [Fact]
    public void AnArchiveBecomesOneText()
    {
        // A row is the bare file name, a tab and the text. The folder entry gives none, the byte
        // order mark goes, and the path leading upwards shrinks to "d".
        Assert.True(DecryptConfig.DecryptArchiveConfig(Lock(("a.txt", "1"), ("b/", ""), ("b/c.csv", "\uFEFFx;y"), ("../../d.txt", "ä")), Phrase));
        Assert.Equal("a\t1\nc\tx;y\nd\tä\n"u8.ToArray(), File.ReadAllBytes(Result));
        // The archive and config.txt, nothing else.
        Assert.Equal(2, Directory.GetFiles(folder).Length);
    }

    /// <summary>
    /// A cut at 31 leaves one byte too few for salt and first block. At 90, 58 encrypted bytes
    /// remain, which is no multiple of 16.
    /// </summary>
    [Theory]
    [InlineData(Phrase, 0, "data.txt", "data.csv")]             // two share a name
    [InlineData("open barley", 0, "a.txt", "b.txt")]
    [InlineData(Phrase, 31, "a.txt", "b.txt")]
    [InlineData(Phrase, 90, "a.txt", "b.txt")]
    public void WhatCantBeOpenedWritesNothing(string phrase, int cut, string first, string second)
    {
        string archive = Lock((first, "1"), (second, "2"));
        if (cut > 0) File.WriteAllBytes(archive, File.ReadAllBytes(archive)[..cut]);
        File.WriteAllText(Result, "old");
        Assert.False(DecryptConfig.DecryptArchiveConfig(archive, phrase));
        Assert.Equal("old", File.ReadAllText(Result));
    }

    /// <summary>
    /// Found by the "Fruit" in its name. Its three properties, in this order, are the columns.
    /// </summary>
    public sealed class TableHeader_Fruit
    {
        public int ID { get; set; }
        public string Name { get; set; } = "";
        public DayOfWeek Ripe { get; set; }
    }

    [Fact]
    public void ValuesInARowBecomeRows()
    {
        // Every three values make a row, and the enum takes a name or a number. The last two
        // values don't fill a row and are dropped.
        var rows = (Dictionary<int, TableHeader_Fruit>)StreamComposer.Compose("Fruit", " 1;an apple;Monday;2;;2;3;half a row")!;
        Assert.Equal([(1, "an apple", DayOfWeek.Monday), (2, "", DayOfWeek.Tuesday)], rows.Values.Select(static r => (r.ID, r.Name, r.Ripe)));
        Assert.Null(StreamComposer.Compose("Vegetables", "1;a"));
        Assert.Equal("Int32 : empty table column", Assert.Throws<FormatException>(static () => StreamComposer.Compose("Fruit", ";a;Monday")).Message);
        // An ID that comes twice is an error, not a replacement.
        Assert.Throws<ArgumentException>(static () => StreamComposer.Compose("Fruit", "1;a;Monday;1;b;Monday"));
    }
}
