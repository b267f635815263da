/*
 * Loads the field of each row of a table, brings its weather, sets up a camera and prints the
 * loading time, then the quickest picture with its draws and triangles at the highest and at the
 * lowest grade.
 */
using System.Diagnostics;
using Desktop;
using Engine;

/// <summary>What each field costs in each season as the player first sees it, without targets: at the best grade and at the lowest. Needs a screen.</summary>
static unsafe class FieldBench
{
    const int Pictures = 12;

    public static void Run()
    {
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        using var window = new Window(1136);
        string table = Path.Combine(Content.Root, "content", "tables", "FieldShapeData.csv");
        // Skips the heading and splits at each comma, so a value can't hold one itself. The rows
        // are sorted by the field's name, which brings its seasons together.
        foreach (string[] row in File.ReadLines(table).Skip(1).Select(static l => l.Split(',')).OrderBy(static r => r[1]))
        {
            var watch = Stopwatch.StartNew();
            Scenes.Load(row[1]);
            // Read before the weather and the camera are added, so it covers the scene alone.
            double load = watch.Elapsed.TotalMilliseconds;
            Weather.Bring(new() { ResourceName = row[1], EnvParticleName = row[3] }, (int)End_Device.HighEnd, World.Find("GoField"));
            new Node("eye") { LocalPosition = new(0, 12.75f, 0), LocalAngles = new(8, 0, 0) }.Add<Camera>().Fov = 50;
            World.Step();
            Console.Write($"{row[1] + " " + row[5],-34} loads in {load,4:F0} ms");
            foreach (int grade in new[] { Picture.Qualities - 1, 0 })
            {
                Picture.Quality = grade;
                double best = double.MaxValue;
                // The quickest counts, so a slow first picture after a change of grade does no
                // harm.
                for (int i = 0; i < Pictures; i++) best = Math.Min(best, Time(window));
                Console.Write($"   grade {grade}: {best,4:F0} ms, {window.Cost.Draws,3} draws, {window.Cost.Triangles,6} triangles");
            }
            Console.WriteLine();
        }
    }

    static double Time(Window window)
    {
        long start = Stopwatch.GetTimestamp();
        window.Paint(1, inTime: false);
        // Waits for the drawing to end, so that it falls within the time.
        Gl.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
