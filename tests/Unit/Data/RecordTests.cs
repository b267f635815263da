/*
 * Tests two things loaded at the start: the encrypted player record and the tables unpacked from
 * an archive. Each test has its own temporary folder, used as the streaming path, with the storage
 * in its subfolder player. Record tests play fights through PlayerProxy and construct another one
 * to see what was kept. Installation tests build an archive with Ship, then run Start, whose
 * string shows the order of the callbacks and the number of sounds read. Storage, streaming path
 * and tables are static state, which Dispose closes, restores or clears.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Engine;
using QV.Data;
using vettle;
using Xunit;

namespace Unit;

/// <summary>What is read at the start beside the save: the player's record, and the tables with their installation.</summary>
public sealed class RecordTests : FreshWorld
{
    static readonly byte[] salt = [.. Enumerable.Range(1, 14).Select(i => (byte)i)];

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Field initialisers run before the constructor, so this holds the streaming path as it was
    /// before the redirection.
    /// </summary>
    readonly string shipped = DeviceInfo.StreamingPath;

    public RecordTests()
    {
        World.IsDriven = true;
        Storage.Open(folder + "/player");
        DeviceInfo.StreamingPath = folder;
    }

    public override void Dispose()
    {
        // Routines still pending get their steps while the world is driven and the folder exists;
        // the folder goes last, after the storage in it is closed.
        Steps(5);
        World.IsDriven = false;
        base.Dispose();
        Storage.Close();
        DeviceInfo.StreamingPath = shipped;
        DataManager.Instance.csvData = null;
        Directory.Delete(folder, true);
    }

    // ---------------------------------------------------------------- the record

    [Theory]
    [InlineData("")]
    [InlineData("{\"user\":{\"level\":7}} und Ähnliches")]
    public void ATextIsHiddenAnewEachTime(string text)
    {
        string a = Crypto.EncryptStringAES(text, "SECRET", salt), b = Crypto.EncryptStringAES(text, "SECRET", salt);
        Assert.NotEqual(a, b);
        Assert.Equal([text, text], new[] { a, b }.Select(t => Crypto.DecryptStringAES(t, "SECRET", salt)));
        // A wrong secret may fail in decryption or yield other text; the inner assertion turns the
        // second case into an exception too, so either outcome passes.
        Assert.ThrowsAny<Exception>(() => Assert.Equal(text, Crypto.DecryptStringAES(a, "OTHER", salt)));
    }

    /// <summary>Records of earlier versions were written by the system's own ciphers.</summary>
    [Fact]
    public void DigestsAndCipherAreTheUsualOnes()
    {
        // Lengths 0 to 139 cross the places where MD5 padding spills into another 64-byte block,
        // at 56 and 120. Seeding by length makes a failure repeatable.
        for (int length = 0; length < 140; length++)
        {
            byte[] text = new byte[length];
            new Random(length).NextBytes(text);
            Assert.Equal(MD5.HashData(text), Digest.Md5(text));
            if (length % 10 != 9) continue;
            // The random bytes go in as Base64, since they need not be valid UTF-8 and could not
            // be compared as text otherwise.
            byte[] key = Digest.Key(text, salt, 20, 32), hidden = Convert.FromBase64String(Crypto.EncryptStringAES(Convert.ToBase64String(text), "SECRET", salt));
            Assert.Equal(Rfc2898DeriveBytes.Pbkdf2(text, salt, 20, HashAlgorithmName.SHA1, 32), key);
            using var aes = Aes.Create();
            aes.Key = Rfc2898DeriveBytes.Pbkdf2("SECRET", salt, 1000, HashAlgorithmName.SHA1, 32);
            // Pins the layout: four bytes, then the 16-byte initialisation vector, then from
            // offset 20 the ciphertext.
            Assert.Equal(Convert.ToBase64String(text), Encoding.UTF8.GetString(aes.DecryptCbc(hidden.AsSpan(20), hidden.AsSpan(4, 16))));
        }
    }

    /// <summary>
    /// Four Base64 characters carry three bytes, fewer than the four that precede the vector, hence
    /// the different message in the first case.
    /// </summary>
    [Theory]
    [InlineData("AAAA", "Stream did not contain properly formatted byte array")]
    [InlineData("EAAAAAAA", "Did not read byte array properly")]
    [InlineData("////fwAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA", "Did not read byte array properly")]
    public void AForeignTextIsRefused(string text, string error) =>
        Assert.Equal(error, Assert.Throws<InvalidDataException>(() => Crypto.DecryptStringAES(text, "SECRET", salt)).Message);

    /// <summary>
    /// Plays one fight to its end: changeParam takes the result from sParam into the record and
    /// must reset the phase to None.
    /// </summary>
    static void Fight(PlayerProxy player, int level, ShootPhase phase, GameType type = default, WinOrLose end = WinOrLose.Win)
    {
        player.create(1, 1, 1, 1, level, Hand.RightHand, GameMode.Play, type, null, false, 0);
        player.sParam = new() { winLose = end, phase = phase };
        player.changeParam(type);
        Assert.Equal(ShootPhase.None, player.sParam.phase);
    }

    [Fact]
    public void TheBestOfEachLevelIsRemembered()
    {
        var player = new PlayerProxy();
        Assert.Equal((0, 0, ShootPhase.None), (player.maxlevel, player.MuteType, player.getMedal(5)));
        // Silver after gold on level 5 must not lower the medal, the lost level 9 leaves no entry,
        // and 20001, fought as ActualCombat, earns a medal without raising maxlevel above 5.
        Fight(player, 3, ShootPhase.Copper);
        Fight(player, 5, ShootPhase.Gold);
        Fight(player, 5, ShootPhase.Silver);
        Fight(player, 9, ShootPhase.Fail, end: WinOrLose.Lose);
        Fight(player, 20001, ShootPhase.Gold, GameType.ActualCombat);
        byte[] file = File.ReadAllBytes(DeviceInfo.PersistRootPath + "/usr.bin");
        player.asyncSave();
        Assert.Equal(file, File.ReadAllBytes(DeviceInfo.PersistRootPath + "/usr.bin"));      // nothing new, nothing written
        player.MuteType = 2;
        bool isDone = false;
        player.asyncSave(() => isDone = true);

        player = new();
        // No steps are run after asyncSave, so its callback must have come by now.
        Assert.True(isDone);
        Assert.Equal((5, 2), (player.maxlevel, player.MuteType));
        Assert.Equal((ShootPhase.Copper, ShootPhase.Gold), (player.getMedal(3), player.getMedal(5)));
        Assert.Equal([3, 5, 20001], player.levelMedalHelper.Keys);
    }

    [Fact]
    public void ADamagedRecordHasASpare()
    {
        Fight(new(), 5, ShootPhase.Gold);
        Steps(5);
        // Unencrypted, and with a level that would show up as 473 if the text were believed.
        const string Forged = "{\"user\":{\"level\":473}}";
        Storage.Open(folder + "/player");
        File.WriteAllText(DeviceInfo.PersistRootPath + "/usr.bin", Forged);
        Assert.Equal(5, new PlayerProxy().maxlevel);
        Assert.Equal(Forged, File.ReadAllText(DeviceInfo.PersistRootPath + "/usr.bin.damaged1"));
    }

    [Fact]
    public void ASaltThatIsLostComesBack()
    {
        Fight(new(), 5, ShootPhase.Gold);
        Storage.Open(folder + "/player");
        // The text is 14 characters long, as long as the salt of these tests, so its length alone
        // does not give it away.
        foreach (string file in (string[])["salt.bin", "change"]) File.WriteAllText($"{folder}/player/{file}", "14 wrong bytes");
        Storage.Open(folder + "/player");
        Assert.Equal((5, 5), (new PlayerProxy().maxlevel, new PlayerProxy().maxlevel));
    }

    [Fact]
    public void ARecordOfEarlierVersionsIsOpenedByItsOwnPhrase()
    {
        File.WriteAllBytes(DeviceInfo.PersistRootPath + "/salt.bin", salt);
        File.WriteAllText(DeviceInfo.PersistRootPath + "/usr.bin",
            Crypto.EncryptStringAES("{\"user\":{\"mute\":0,\"level\":7,\"levelPractice\":0,\"levelMedal\":[]}}", "QWERTZUIOP", salt));
        Settings.Set("RECORD_PHRASE", "QWERTZUIOP");
        Assert.Equal(7, new PlayerProxy().maxlevel);
        Settings.Delete("RECORD_PHRASE");
        // With the phrase deleted the record still opens, so the first reading must have left it
        // in a form that does without.
        Assert.Equal(7, new PlayerProxy().maxlevel);
    }

    // ---------------------------------------------------------------- the installation

    void Ship(int sounds, params string[] others)
    {
        // The number of sounds marks the build: Start reports it, which tells one archive's tables
        // from another's.
        var tables = new TableData();
        tables.Level.Add(new() { ID = 1 });
        tables.GameConfig.Add(new()
        {
            id = 1, CrosshairPosition = [0, 0, 0], CrosshairRotation = [0, 0, 0], CrosshairScale = [1, 1, 1], HumanRotRatio = [1, 1],
            CameraHorizontalFreeRange = [0, 1], CameraVerticalFreeRange = [0, 1], HumanHorizontalFreeArea = [0, 1], HumanVerticalFreeArea = [0, 1],
        });
        for (int i = 1; i <= sounds; i++) tables.Sound.Add(new() { ID = i });
        // ZipFile.Open in Create mode throws if the file exists, and a test may ship twice.
        File.Delete(folder + "/ReadWritePath.zip");
        using var zip = ZipFile.Open(folder + "/ReadWritePath.zip", ZipArchiveMode.Create);
        // The entry has to be closed before the next is created, as a zip being written allows one
        // open entry.
        using (var table = zip.CreateEntry("ReadWritePath/Config/TableData.bin").Open()) table.Write(tables.Write());
        foreach (string other in others) zip.CreateEntry(other).Open().Dispose();
    }

    /// <summary>Installs what has to be, reads the tables, and answers what was called.</summary>
    static string Start()
    {
        string calls = "";
        Routine.Start(CopyOnInstall.ApplicationOn(() => calls += "finished ", () => calls += "error "));
        Steps(5);
        // Emptied so that the count can only come from tables read now; if none are read, null
        // adds nothing to the string.
        DataManager.Instance.csvData = null;
        Routine.Start(DataManager.Instance.GetTableData(() => calls += $"{DataManager.Instance.csvData?.Sound.Count}"));
        Steps(5);
        return calls;
    }

    [Fact]
    public void TheTablesAreInstalledWhenTheyMustBe()
    {
        Ship(1);
        Assert.Equal("finished 1", Start());
        string table = DeviceInfo.PersistRootPath + "/ReadWritePath/Config/TableData.bin";
        var time = File.GetLastWriteTimeUtc(table);
        Assert.Equal("finished 1", Start());
        Assert.Equal(time, File.GetLastWriteTimeUtc(table));
        File.WriteAllText(table, "damaged");
        Assert.Equal("finished 1", Start());            // is repaired
        Ship(2);
        Assert.Equal("finished 2", Start());            // another build of the same version
        File.Delete(folder + "/ReadWritePath.zip");
        // A differing version asks for an installation, which fails without the archive. The
        // version stays "older", so the failed attempt is not recorded as done.
        Settings.Set("APP_VERSION", "older");
        Assert.Equal("error finished 2", Start());      // what was installed earlier will do
        Assert.Equal("older", Settings.GetText("APP_VERSION"));
        File.Delete(table);
        Assert.Equal("error finished ", Start());       // in vain, and the caller hears of it
    }

    [Fact]
    public void AnArchiveCantLeaveItsFolder()
    {
        // The table entry precedes the escaping one and is still readable afterwards, but the
        // installation reports an error and records no version.
        Ship(1, "ReadWritePath/", "../outside");
        Assert.Equal("error finished 1", Start());
        Assert.False(File.Exists(folder + "/outside") || Settings.Has("APP_VERSION"));
    }
}
