/*
 * Tries out the helpers that the game's code leans on: text and type checks, node searches, pools,
 * singletons, worker queues, clips, tables, player files and archives. Pure functions are rows of
 * one table that a single theory compares. The rest have a fact each, which builds its own nodes,
 * streams or temporary folder and often leads one object through several states, so the order of
 * the lines inside a fact matters. Work on other threads is awaited with a time limit, so that a
 * failure ends the test instead of hanging it.
 */
using System.IO.Compression;
using System.Numerics;
using System.Text;
using Engine;
using QV.Data;
using QV.Entity;
using QV.Framework;
using QV.Loader;
using QV.Util;
using vettle;
using Xunit;
using GameUtils = vettle.Utils;

namespace Unit;

/// <summary>What is there for whoever needs it, a case or two for each.</summary>
public sealed class HandyTests : FreshWorld
{
    /// <summary>
    /// A record, so that two pairs with the same values are equal; the comparison of a file read
    /// back relies on it.
    /// </summary>
    sealed record Pair(int A, string B);

    /// <summary>
    /// Each row holds a name for the failure message, the answer and what is expected. The answers
    /// are worked out while the table is built, before a test object exists, so a row must not need
    /// a world, and a helper that throws spoils the whole table rather than its own row. In "half a
    /// place" the x cannot be read and becomes 0, and the fourth number is dropped.
    /// </summary>
    public static TheoryData<string, object?, object?> Cases => new()
    {
        { "asset", EngineUtils.getAssetName("sets/settype001_bow.ab"), "settype001_bow" },
        { "no asset", EngineUtils.getAssetName("bow"), "bow" },
        { "none", EngineUtils.isNullOrEmprty("NONE"), true },
        { "a place", EngineUtils.toVec3("1.5,2"), new Vector3(1.5f, 2, 0) },
        { "half a place", EngineUtils.toVec3("x,2,3,4"), new Vector3(0, 2, 3) },
        { "no place", EngineUtils.toVec3(null), Vector3.Zero },
        { "before", EngineUtils.findDefaultHandle("a#b", '#'), "a" },
        { "behind", EngineUtils.findAssetName("a#b", '#'), "b" },
        { "three parts", EngineUtils.findAssetName("a#b#c", '#'), null },
        { "json", QV.Util.Utils.checkJsonFormat("{}"), true },
        { "no json", QV.Util.Utils.checkJsonFormat("{"), false },
        { "simple", GameUtils.IsSimpleType(typeof(DayOfWeek?)), true },
        { "not simple", GameUtils.IsSimpleType(typeof(Vector3)), false },
        { "digits", RegexHelper.isWholeNumber("042"), true },
        { "no digits", RegexHelper.isWholeNumber(""), false },
        { "the same", DeepCompare.Compare(new Pair(1, "b"), new Pair(1, "b")), true },
        { "but for one", DeepCompare.Compare(new Pair(1, "b"), new Pair(2, "b"), "A"), true },
        { "another", DeepCompare.CompareEx(new Pair(1, "b"), new Pair(1, "c")), false },
        { "never", PseudoRandom.getInstance().happen(0f), false },
        { "always", PseudoRandom.getInstance().happen(999), true },
        { "flags", UpdateLocal.update_cfg.contain(UpdateLocal.update_assetbundle), false },
        { "modes", ((ResCacheMode)5).IsSet(ResCacheMode.Prefab), true },
        { "digest", MessageDigest_Algorithm.verifyMd5Hash("abc", "900150983CD24FB0D6963F7D28E17F72"), true },
        { "group", (ContrastTest.testGroupCount, ContrastTest.GetGroupName(108), ContrastTest.GetGroupName(107)), (1, "VERSION_108", (string?)null) },
        { "types", iocContainer.ScanForAnnotatedClasses("QV.Sound").Contains(typeof(QV.Sound.SoundManager)), true },
        { "kinds of types", iocContainer.ScanForImplementClasses(typeof(IReusedObj)).Count, 0 },
        { "quality", new DetectHardware().quality(3), 2 },
        { "variant", VariantOf("ab", 2), 1 },
        { "mirror", Inverse_Polygon2D.create(new(0, 0), new(2, 0), new(2, 2), new(0, 2)).PointInPolygon(new(-1, 1)), true },
    };

    /// <summary>
    /// The variant is read only after calculate has run.
    /// </summary>
    static int VariantOf(string player, int kinds)
    {
        var version = new ABVersion(player, kinds);
        version.calculate();
        return version.kindOfVersion;
    }

    /// <summary>
    /// Both sides are boxed, so their types must match as well as their values: an int never equals
    /// a long here. That is why the null in the "group" row is cast to a string.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void HelpersAnswer(string what, object? answer, object? expected) => Assert.True(Equals(expected, answer), $"{what}: {answer}");

    [Fact]
    public void ATreeIsSearchedFromItsTop()
    {
        Node top = new("top") { Layer = 3 }, a = new("a", top), b = new("b", a), lower = new("a", b), free = new("free");
        List<Node> found = [];
        // Two nodes are called "a", one far below the other. The search does not go on beneath a
        // match, so only the upper one is found.
        EngineUtils.FindChilds(top, "a", found);
        Assert.Equal([a], found);
        Assert.Equal((b, null), (EngineUtils.FindChild(top, "b"), EngineUtils.FindChild(top, "")));
        free.LocalPosition = Vector3.One;
        // The newcomer keeps its local position and takes over the layer of b.
        EngineUtils.AddChild(free, b);
        Assert.Equal((Vector3.One, b.Layer), (free.LocalPosition, free.Layer));
        b.Add<SoundSource>();
        lower.Add<SoundSource>();
        List<SoundSource> highest = [];
        // Both b and lower carry a source, but each branch gives only its highest one.
        EngineUtils.GetCompDeepTop(top, highest);
        Assert.Same(b, Assert.Single(highest).Node);
        // Asked of lower, the count is 2, because the source of b above it is included with its
        // own.
        Assert.Equal(2, EngineUtils.GetCompNoRoot<SoundSource>(lower).Count);
        EngineUtils.DeleteChild(top, "b");
        // The deletion is given a step to take effect; lower goes because it hangs below b.
        Steps(1);
        Assert.False(lower.Exists());
    }

    /// <summary>
    /// Value tells where a note comes from: 1 if it is new, 0 if the pool has reset it.
    /// </summary>
    sealed class Note : IReusedObj
    {
        public int Value = 1;
        public void Reset() => Value = 0;
    }

    [Fact]
    public void PoolsKeepNoMoreThanTheyNeed()
    {
        var pool = new ReusedPool<Note>(4);
        for (int i = 0; i < 9; i++) pool.Store(new());
        // Nine were stored, but after this only as many are left as the pool was made for, 4.
        pool.AutoResize();
        Assert.Equal([0, 0, 0, 0, 1], Enumerable.Range(0, 5).Select(_ => pool.New().Value));        // the fifth was never used

        var template = new Node("shell");
        ObjectPools.InitPreloadObj(template, 2);
        // Counted before one is lent, since lending moves it out of the pool's node and under the
        // parent given: 2 become 1.
        int made = World.FindAny<ObjectPools>()!.Node.Children.Count;
        var lent = ObjectPools.GetObject(template, new Vector3(1, 2, 3), Quaternion.Identity, template);
        Assert.Equal((2, 1, new Vector3(1, 2, 3)), (made, World.FindAny<ObjectPools>()!.Node.Children.Count, lent.LocalPosition));
    }

    sealed class Passing : vettle.Singleton<Passing>;
    sealed class Lasting : PersistentSingleton<Lasting>;
    sealed class Latest : VolatileMonoSingleton<Latest>;
    sealed class Plain : brosk.BroskSingleton<Plain>;

    [Fact]
    public void ServicesLiveAsLongAsTheyShould()
    {
        var (passing, lasting) = (Passing.instance, Lasting.instance);
        // The later of two takes the place of the earlier.
        Latest first = new Node().Add<Latest>(), second = new Node().Add<Latest>();
        Assert.Equal((passing, lasting, second), (Passing.instance, Lasting.instance, Latest.Instance_noneCreate));
        second.Node.DestroyNow();
        // The first one still exists, but it does not move up again when the second is gone.
        Assert.Null(Latest.Instance_noneCreate);
        Assert.Same(Plain.Instance, Plain.Instance);
        var names = new BasicObjcetManager<string, int>();
        // A name that is taken is refused, and signing out says whether there was anything to
        // remove.
        Assert.Equal((true, false, true, false), (names.signIn("a", 1), names.signIn("a", 2), names.signOut("a"), names.signOut("a")));
    }

    [Fact]
    public void WorkIsDoneInItsOrderAndComesBack()
    {
        List<int> done = [];
        using var gate = new ManualResetEventSlim();
        using var over = new ManualResetEventSlim();
        var pool = new QueuePool<Action>(static work => work());
        // The first piece of work blocks until the gate opens, which holds the pool in its working
        // state long enough to be seen.
        pool.Enqueue(gate.Wait);
        // A piece of work that throws must not keep the later ones from being done.
        pool.Enqueue(static () => throw new InvalidOperationException("a test"));
        // Each piece needs its own copy of i; the loop has a single variable, which would be 3 by
        // the time they run.
        for (int i = 0; i < 3; i++) { int n = i; pool.Enqueue(() => done.Add(n)); }
        // Comes last in the queue, so once it is set the list is complete and nobody writes to it
        // any more.
        pool.Enqueue(over.Set);
        Assert.True(SpinWait.SpinUntil(() => pool.State == QueuePoolState.Working, 5000));
        gate.Set();
        Assert.True(over.Wait(5000, TestContext.Current.CancellationToken));
        Assert.Equal([0, 1, 2], done);
        pool.QuitQueuePool();
        Assert.Equal(QueuePoolState.Working, pool.State);

        int called = 0;
        void Call() => called++;
        Action call = Call;
        var tasks = MonoAsyncTask.Instance;
        tasks.QueueOnMainThread(call, .02f);
        tasks.QueueOnMainThread(call, .02f);
        // The same call waits twice and one removal takes away one of them, so it is made once.
        tasks.RemoveQueueOnMainThread(call);
        Steps(5);
        Assert.Equal(1, called);
        var scheduler = new CoroutineScheduler();
        scheduler.StartCoroutine(new[] { 1 }.GetEnumerator());
        Assert.True(scheduler.HasCoroutines());
        scheduler.StopAllCoroutines();
        Assert.False(scheduler.HasCoroutines());
    }

    [Fact]
    public void ClipsRoutinesAndScenesEndAsTheyShould()
    {
        var player = new Node("player").Add<ClipPlayer>();
        player.Add(new ClipData { Name = "nod", Length = 2 }).Speed = 3;
        // A pause sets the speed to 0 but remembers the 3, which the resume below brings back.
        EngineAnimUtility.SafePause(player);
        Assert.Equal((0, "nod", false), (player["nod"]!.Speed, EngineAnimUtility.SafeFirst(player), EngineAnimUtility.HasClip(null, "nod")));
        // The resume must come first in the tuple, as the speed is read after it. What remains is
        // told in the clip's own length, 2, not divided by the speed.
        Assert.Equal((2, 3), (EngineAnimUtility.SafeResumeWithRemain(player), player["nod"]!.Speed));

        int steps = 0;
        IEnumerator<Wait> Count()
        {
            for (; steps < 3; steps++) yield return Wait.Step;
        }
        var counting = CoroutineInvoker.Execute(Count());
        // There is no such scene: the loading has to end all the same, and the final 3 is the
        // count's own and not the -1 of this callback.
        var loading = ResLoaderMgr.Instance.LoadSceneAsync("nowhere", ResCacheMode.Prefab, null, _ => steps = -1);
        // At most 500 rounds, each with a world step for the main thread and a short sleep that
        // gives the other thread time.
        for (int i = 0; i < 500 && !loading.IsDone; i++)            // it is looked for beside the main thread
        {
            Steps(1);
            Thread.Sleep(1);
        }
        Steps(5);
        Assert.Equal((true, true, 3), (counting.IsDone, loading.IsDone, steps));

        using var done = new ManualResetEventSlim();
        Assert.True(AsyncTask.Instance.RunAsync(done.Set));
        Assert.True(done.Wait(5000, TestContext.Current.CancellationToken));
    }

    [Fact]
    public void OtherKindsOfValuesAreReadFromATable()
    {
        // Laid out in the order of the reads: 8 bytes for the long, 4 for the uint, 1 for the
        // bool, then a byte array as its length in 4 bytes, lowest first, and its contents 7 and
        // 8, and at last an enum as an int. A read of the wrong width would shift all that follow.
        var reader = new tablefile.DataReader([.. BitConverter.GetBytes(-5L), .. BitConverter.GetBytes(uint.MaxValue), 1, 2, 0, 0, 0, 7, 8, .. BitConverter.GetBytes((int)DayOfWeek.Friday)]);
        Assert.Equal((-5L, uint.MaxValue, true), (reader.ReadInt64(), reader.ReadUInt32(), reader.ReadBool()));
        Assert.Equal([7, 8], reader.ReadBytes());
        Assert.Equal(DayOfWeek.Friday, reader.ReadEnum<DayOfWeek>());
        var tables = new TableData();
        tables.Sound.Add(new() { ID = 3, name = "a" });
        Assert.Equal("a", DataManager.Instance.Stream2Config(new MemoryStream(tables.Write()))!.GetSoundByID(3)!.name);
        // Bytes that are no tables give null instead of an exception.
        Assert.Null(DataManager.Instance.Stream2Config(new MemoryStream(Encoding.ASCII.GetBytes("no tables at all"))));
        tables.Clear();
        Assert.Empty(tables.Sound);
    }

    [Fact]
    public void WhatLiesInThePlayersFolderIsFound()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Storage.Open(folder);
        try
        {
            LocalIOManager.WriteToLocalFileSystem("pair.bin", new Pair(3, "spangles"));
            Assert.Equal(new(3, "spangles"), LocalIOManager.ReadFromLocalFileSystem<Pair>("pair.bin"));
            // The file is Base64 text, and even its decoded bytes must not show the word. Latin1
            // turns each byte into one character, so nothing is lost in the search.
            Assert.DoesNotContain("spangles", Encoding.Latin1.GetString(Convert.FromBase64String(File.ReadAllText(folder + "/pair.bin"))));
            // Has to be asked before the first id is fetched, while the folder is still without
            // one.
            Assert.False(UniqueGUID.isExist());
            Assert.Equal(UniqueGUID.getUniqueIdetify(), UniqueGUID.getUniqueIdetify());

            // Both are closed before the loader looks, because a zip archive gets its directory
            // only when it is disposed. The loader is asked for "extra" and "nod", without folder
            // or endings.
            using (var archive = ZipFile.Open(folder + "/extra.ab", ZipArchiveMode.Create))
            using (var writer = new StreamWriter(archive.CreateEntry("clips/nod.clip").Open())) writer.Write("length 2\n");
            var loader = ResLoaderMgr.Instance;
            Assert.Equal(2, loader.Load<ClipData>("extra", "nod", ResCacheMode.AssetBundle | ResCacheMode.No_Cache)?.Length);
            loader.UnLoad("extra");
            // One answer for each name, in the order asked; a missing asset leaves a null in its
            // place.
            Assert.Equal([true, false], loader.LoadAssets("extra", ["nod", "shake"]).Select(static found => found != null));
            string? told = null;
            loader.LoadAsync<ClipData>("extra", "nod", ResCacheMode.AssetBundle, null, (clip, _, asset) => told = $"{asset} {clip.Length}");
            Steps(3);
            Assert.Equal("nod 2", told);
            loader.FreeAll();
        }
        finally
        {
            // Closed before the folder is deleted, also when an assertion has failed.
            Storage.Close();
            Directory.Delete(folder, true);
        }
    }

    [Fact]
    public void StreamsAndFilesAreCopied()
    {
        var copy = new MemoryStream();
        // 300 bytes through a buffer of 128 take at least three rounds, the last one not full. A
        // buffer of 64 is refused below.
        StreamUtils.Copy(new MemoryStream(new byte[300]), copy, new byte[128]);
        Assert.Equal(300, copy.Length);
        Assert.Throws<ArgumentException>(() => StreamUtils.Copy(copy, copy, new byte[64]));
        string folder = Directory.CreateTempSubdirectory().FullName, file = Path.Combine(folder, "a.txt");
        File.WriteAllText(file, "abc");
        ZipClass.ZipFile(file, file + ".zip");
        Assert.True(UnZipClass.UnZip(file + ".zip", folder));
        // The entry is not named after its source but always ZippedFile, so unpacking beside a.txt
        // does not overwrite it.
        Assert.Equal("abc", File.ReadAllText(Path.Combine(folder, "ZippedFile")));
        List<string> found = [];
        FileUtils.searchAllFiles(folder, "*.txt", found);
        // The searches add to the same list. The pattern is held against the file's name, not its
        // path, or ^Zip would find nothing; a folder that does not exist adds nothing.
        FileUtils.searchMatchedFiles(folder, "^Zip", found);
        FileUtils.searchMatchedDirectory(folder + "/none", ".", found);
        Assert.Equal(["a.txt", "ZippedFile"], found.Select(Path.GetFileName));
        Directory.Delete(folder, true);
    }
}
