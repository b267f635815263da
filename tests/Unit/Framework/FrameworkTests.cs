/*
 * Checks a set of separate helpers: a singleton component, a queue of calls for the main thread, a
 * coroutine scheduler, zip unpacking, random numbers, and small functions for texts and names. The
 * first two live in the world and advance with World.Step, while the scheduler is handed its frame
 * and time by the test. Where order matters, calls write their name and frame into a list that is
 * compared as a whole.
 */
using System.Collections;
using System.IO.Compression;
using Engine;
using QV.Framework;
using QV.Util;
using Xunit;

namespace Unit;

public sealed class FrameworkTests : FreshWorld
{
    sealed class Service : MonoSingleton<Service>
    {
        public static int Awakened;
        protected override void OnAwake() => Awakened++;
    }

    [Fact]
    public void ASecondServiceRemovesItself()
    {
        var first = Service.Instance;
        Assert.Equal("_Service", first.Node.Name);
        var second = new Node("second");
        // Adding a second service destroys its whole node at once and skips OnAwake, so Awakened
        // stays 1. The count is checked before the last line asks for a new instance.
        second.Add<Service>();
        Assert.False(second.Exists());
        Assert.Same(first, Service.Instance);
        Assert.Equal(1, Service.Awakened);
        first.Node.DestroyNow();
        Assert.Null(Service.Instance_noneCreate);
        Assert.NotSame(first, Service.Instance);
    }

    [Fact]
    public void TheMainThreadRunsWhatIsDueOnceAStep()
    {
        var tasks = MonoAsyncTask.Instance;
        World.Step();
        World.Step();
        var told = new List<string>();
        int start = Time.Frame;
        void Tell(string what) => told.Add($"{what} {Time.Frame - start}");
        // A call queued from inside a call waits for the next step, so "second" comes at 2. The
        // .045 seconds are 2.7 steps and fall due in step 3. Join makes sure that the thread has
        // queued its call before the first step.
        tasks.QueueOnMainThread(() => { Tell("first"); tasks.QueueOnMainThread(() => Tell("second")); });
        tasks.QueueOnMainThread(() => Tell("tiny"), .00005f);
        tasks.QueueOnMainThread(() => Tell("late"), .045f);
        var thread = new Thread(() => tasks.QueueOnMainThread(() => Tell("thread")));
        thread.Start();
        thread.Join();
        for (int i = 0; i < 5; i++) World.Step();
        Assert.Equal(["first 1", "tiny 1", "thread 1", "second 2", "late 3"], told);
    }

    [Fact]
    public void TheSchedulerStepsRoutinesByWhatTheyYield()
    {
        var scheduler = new CoroutineScheduler();
        var told = new List<string>();
        int frame = 10;
        IEnumerator Counts(string name, params object?[] waits)
        {
            foreach (var wait in waits)
            {
                told.Add(name + frame);
                yield return wait;
            }
            told.Add(name + frame);
        }
        IEnumerator Starts()
        {
            scheduler.StartCoroutine(Counts("new"));
            yield break;
        }
        var two = scheduler.StartCoroutine(Counts("two", 2, null));
        scheduler.StartCoroutine(Counts("time", .05f));
        scheduler.StartCoroutine(Counts("after", two));
        scheduler.StartCoroutine(Starts());
        for (; frame < 16; frame++) scheduler.UpdateAllCoroutines(frame, frame / 60f);
        // Within a frame the newest routine runs first. "two" yields 2 and goes from frame 10 to
        // 12, then null takes it to 13; .05 seconds are three frames, 10 to 13. "after" has its
        // turn before "two" ends in frame 13, so it goes on in 14.
        Assert.Equal(["after10", "time10", "two10", "new11", "two12", "time13", "two13", "after14"], told);
        Assert.Null(scheduler.StartCoroutine(null));
    }

    [Fact]
    public void AnArchiveUnpacksInsideItsFolderOnly()
    {
        string folder = Directory.CreateTempSubdirectory().FullName, archive = Path.Combine(folder, "a.zip"), target = Path.Combine(folder, "in");
        Directory.CreateDirectory(target);
        void Pack(params string[] names)
        {
            // ZipArchiveMode.Create fails if the file exists, and Pack runs twice on one path.
            // Deleting a file that isn't there does nothing.
            File.Delete(archive);
            using var zip = ZipFile.Open(archive, ZipArchiveMode.Create);
            foreach (string name in names)
            {
                var entry = zip.CreateEntry(name);
                if (entry.Name == "") continue;
                using var writer = new StreamWriter(entry.Open());
                writer.Write(name);
            }
        }
        Pack("Top/", "Top/Config/");
        Assert.True(UnZipClass.UnZip(archive, target));
        Assert.Empty(Directory.EnumerateFileSystemEntries(target));

        // The entry leading out of the folder makes the result false, but "Top/b" behind it is
        // still unpacked. Naming "Top" cuts that part from the paths.
        Pack("Top/Config/a.bin", "../outside", "Top/b");
        Assert.False(UnZipClass.UnZip(archive, target, "Top"));
        Assert.Equal(["Config/a.bin", "b"], Directory.EnumerateFiles(target, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(target, f)).Order());
        Assert.False(File.Exists(Path.Combine(folder, "outside")));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void ASeedFixesTheCourseOfChance()
    {
        NetRandom a = new(7), b = new(7);
        Assert.Equal(Enumerable.Range(0, 50).Select(_ => a.NextUInt()), Enumerable.Range(0, 50).Select(_ => b.NextUInt()));
        Assert.Equal(0, a.Next(0));
        // This range is wider than an int can hold, so a width computed as int would overflow. The
        // upper bound itself is never drawn.
        Assert.All(Enumerable.Range(0, 500), _ => Assert.InRange(a.Next(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue - 1));
        Assert.Throws<ArgumentOutOfRangeException>(() => a.Next(-1));

        var drawn = new RandomGenerator();
        drawn.Init(3);
        float[] values = [drawn.GetValue(), drawn.GetValue(), drawn.GetValue()];
        // After Init(3) the fourth to sixth draws repeat the first three.
        Assert.Equal(values, new[] { drawn.GetValue(), drawn.GetValue(), drawn.GetValue() });

        var weights = new WeightNum();
        weights.InitData([1, 2, 3], [2, 0, 6]);
        Assert.DoesNotContain(2, Enumerable.Range(0, 300).Select(_ => weights.GetData()));
    }

    /// <summary>
    /// 3661 seconds are one hour, one minute and one second. Without hasSecond that row loses its
    /// seconds, while 59 and 61 keep theirs; 0 gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(0, true, "")]
    [InlineData(59, false, "00:00:59")]
    [InlineData(61, false, "00:01:01")]
    [InlineData(3661, true, "01:01:01")]
    [InlineData(3661, false, "01:01")]
    public void CountdownsReadLikeClocks(int seconds, bool hasSecond, string text) =>
        Assert.Equal(text, vettle.Utils.ParseTimeSeconds(seconds, hasSecond));

    [Theory]
    [InlineData(3.456f, "3.45")]
    [InlineData(3.5f, "3.50")]
    [InlineData(2, "2.00")]
    [InlineData(1.99f, "1.99")]             // as a float it lies below
    public void PricesAreCutNotRounded(float price, string text) => Assert.Equal(text, Utils.KeepTwoDecimalPlaces(price));

    [Fact]
    public void DigestsAndNamesOfScenes()
    {
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", vettle.Utils.Md5("abc"));
        Assert.Matches("^[0-9a-f]{24}$", vettle.Utils.NewObjectId());
        Assert.True(SceneName.isShootingScene("Bake_Garage"));
        Assert.False(SceneName.isShootingScene("bake_garage"));
        // entry answers false to the first call and true from then on until reset. The last reset
        // leaves this static state open again for whoever comes next.
        Assert.False(PrventMultipleCall.entry());
        Assert.True(PrventMultipleCall.entry());
        PrventMultipleCall.reset();
        Assert.False(PrventMultipleCall.entry());
        PrventMultipleCall.reset();
    }
}
