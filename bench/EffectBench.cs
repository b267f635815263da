/*
 * Measures what effect templates cost and writes a line for each to the console and all of them to
 * a CSV file. Run takes the names given, or finds those in the content folders, and calls Measure
 * for each. Measure resets the world, times loading and copying, lets Count look at the template
 * and then lets Play run the copies. All of these fill the same EffectReport.
 */
using System.Diagnostics;
using System.Text;
using brosk;
using Desktop;
using Engine;

/// <summary>
/// Plays ten copies of each template of "Prefabs/Effect" for five seconds and tells what they cost, in lines and as a table. Needs a screen.
/// Where the processor draws, its time counts, so that nobody else's work does.
/// </summary>
static unsafe class EffectBench
{
    const string Folder = "Prefabs/Effect";
    const int Copies = 10, Slowest = 60, Shown = 10;    // pictures that count for the mean, and from one that is seen to the next
    const float Seconds = 5, Sample = .5f;

    public static void Run(string[] names)
    {
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        World.IsDriven = true;
        using var window = new Window(1136);
        if (names.Length == 0)
            names = [.. Content.Rooms(Path.Combine(Content.Root, "content")).Select(static room => Path.Combine(room, Folder)).Where(Directory.Exists)
                .SelectMany(static folder => Directory.EnumerateFiles(folder, "*.xml")).Select(static f => Path.GetFileNameWithoutExtension(f)).Order(StringComparer.Ordinal)];
        Measure("", window);                            // the first pictures of a run take longer
        Console.WriteLine($"without any: {Measure("", window)}");
        var reports = new List<EffectReport>();
        foreach (string name in names)
        {
            reports.Add(Measure(name, window));
            Console.WriteLine(reports[^1]);
        }
        string file = Path.Combine(Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "results")).FullName, $"ParticleReport-{DateTime.Now:yyyy_MM_dd_HH-mm}.csv");
        CSVHelper.WriteCSV(file, CSVHelper.GetCSVContent(reports));
        Console.WriteLine(file);
    }

    /// <summary>One template; "" is an empty field.</summary>
    static EffectReport Measure(string name, Window window)
    {
        var report = new EffectReport { effectName = name };
        World.Reset();
        new Node("light").Add(new Daylight());
        new Node("eye") { LocalPosition = new(0, 6, -30), LocalAngles = new(8, 0, 0), Tag = "MainCamera" }.Add<Camera>().Fov = 50;
        // Collected before the clock starts, so that garbage of the template before is less likely
        // to be charged to this one's loading.
        GC.Collect();
        long start = Stopwatch.GetTimestamp();
        var template = name == "" ? new Node("nothing") : Resources.Load<Node>($"{Folder}/{name}");
        if (template == null) return report;            // the log tells why
        report.loadTime = Since(start);
        // Looks at the template and not at the copies, so its counts are for one effect and not
        // for ten.
        Count(template, report);

        start = Stopwatch.GetTimestamp();
        Node[] copies = [.. Enumerable.Range(0, Copies).Select(_ => template.Instantiate())];
        foreach (var copy in copies) copy.Shown = true;
        // Includes showing the copies: 25 ms for all ten are reported as 2.5.
        report.createTime = Since(start) / Copies;
        foreach (var copy in copies) copy.PlayEffects();
        Play(report, copies[0], window);
        return report;
    }

    static float Since(long start) => (float)Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    static void Count(Node template, EffectReport report)
    {
        report.totalPsCount = template.GetAll<Particles>(hidden: true).Count();
        var drawn = template.GetAll<Component>().Select(static part => (Part: part, Look: LookOf(part))).Where(static p => p.Look != null).ToList();
        // Of the parts with the same look DistinctBy keeps the first, the one that brought the
        // material, and whether that part is on decides.
        report.activeRenderCount = drawn.DistinctBy(static p => p.Look).Count(static p => p.Part.On);
        report.materialCount = drawn.DistinctBy(static p => p.Look).Count();
        // Only marks and particle systems without a model name a sprite in their look; meshes,
        // systems with a model and trails are left out.
        var textures = drawn.Where(static p => p.Part is Particles { Model: "" } or Mark).Select(static p => p.Look!.Value.What).Distinct().ToList();
        report.texMemCount = textures.Count;
        // Four bytes a point, and whole kilobytes rounded down: one sprite of 128 by 128 gives
        // 64kb.
        report.texMemBytes = $"{textures.Select(static sprite => SpriteTexture.SizeOf(Resources.Load<Sprite>(sprite))).Sum(static t => t.Width * t.Height * 4) / 1024}kb";
    }

    /// <summary>Things that look alike in this way are drawn with one material.</summary>
    static (string What, bool Glows)? LookOf(Component part) => part switch
    {
        Mesh mesh => (mesh.Model, false),
        Particles system => (system.Model != "" ? system.Model : system.Sprite, system.Glow),
        Mark mark => (mark.Sprite, false),
        Trail trail => ("trail", trail.Glow),
        _ => null,
    };

    /// <summary>
    /// Paints a picture, then steps the world by about the time that took, until five seconds of
    /// the effect have passed. A slow picture is thus followed by a longer jump, as in play.
    /// </summary>
    static void Play(EffectReport report, Node first, Window window)
    {
        var times = new List<double>();
        double sampled = 0;
        int pictures = 0;
        window.Draw();                                  // what it is made of is prepared, as before a battle
        for (float t = 0; t < Seconds;)
        {
            long start = Stopwatch.GetTimestamp();
            // Two clocks run side by side: this one gives the cost of the picture, while the time
            // since start sets the steps and the rate.
            double before = PictureBench.Clock();
            window.Paint(1, inTime: false);
            // Waits until the drawing is done; without it only the handing over of commands would
            // be timed.
            Gl.Finish();
            times.Add(PictureBench.Clock() - before);
            // From milliseconds to hundredths of a second: 25 ms become 2.5. Of equally slow
            // pictures the first keeps its moment, told in the effect's own time.
            if (times[^1] / 10 > report.maxRenderTime) (report.maxRenderTime, report.maxRenderOccurTime) = ((float)(times[^1] / 10), t);
            if (times.Count % Shown == 0) window.Draw();
            // As many whole steps as fit into the time passed, but at least one, or the effect
            // would stand still. If a step were 20 ms, a picture of 50 ms would bring two and one
            // of 5 ms would bring one.
            for (int steps = Math.Max(1, (int)(Since(start) / 1000 / Time.Step)); steps > 0 && t < Seconds; steps--, t += Time.Step)
            {
                World.Step(draw: false);
                // The first copy can be gone before the time is up, so it is asked for first.
                if (first.Exists()) report.maxParticleCount = Math.Max(report.maxParticleCount, first.GetAll<Particles>().Sum(static p => p.Count));
            }
            // Counts at least one step for each picture, so a quick picture can't raise the rate
            // above the world's own. Twelve pictures in half a second give 24; the lowest such
            // rate stays, and a last stretch shorter than Sample is dropped.
            sampled += Math.Max(Since(start) / 1000, Time.Step);
            pictures++;
            if (sampled < Sample) continue;
            report.fpsNum = Math.Min(report.fpsNum, (int)Math.Round(pictures / sampled));
            (sampled, pictures) = (0, 0);
        }
        report.minRenderTime = (float)(times.Min() / 10);
        // With fewer than sixty pictures this is the mean of them all.
        report.topFramesAvgRenderTime = (float)(times.OrderDescending().Take(Slowest).Average() / 10);
    }
}
