/*
 * Plays real levels and compares the time of the game's picture with that of BarePicture, which
 * draws the same view in a simple way. Run starts the game on temporary storage; Enter brings a
 * level to where the player can shoot, and Measure is called at rest and again while aiming. For
 * each grade Count tells the amount of work, then Time runs the ways of drawing by turns and
 * collects their times in Passes. The window reports the end of each pass through its Passed
 * callback, which both Count and Time set and clear again.
 */
using System.Diagnostics;
using System.Numerics;
using Desktop;
using Engine;
using vettle;
using static Desktop.GlNames;

/// <summary>
/// What a picture of real levels takes at each grade of quality, pass by pass, and how many times that is of two yardsticks: the
/// same triangles with one plain colour at the size of the window, and with the game's own way of shading but nothing around it.
/// Needs a screen. Where the processor draws, its time counts, so that nobody else's work does.
/// </summary>
static unsafe class PictureBench
{
    const int Rounds = 8;

    sealed class Passes
    {
        /// <summary>
        /// The first holds the least time of each pass over all rounds, the second the times of the
        /// present round.
        /// </summary>
        readonly Dictionary<string, double> best = [], now = [];
        double last;

        public double Whole { get; private set; } = double.MaxValue;

        public void Begin()
        {
            now.Clear();
            last = Clock();
        }

        public void Note(string pass)
        {
            double time = Clock();
            // The time since the last mark belongs to the pass that has just ended; a pass that
            // comes several times in a picture is added up. Marks at 103 and 108 after a start at
            // 100 give 3 and 5.
            now[pass] = now.GetValueOrDefault(pass) + time - last;
            last = time;
        }

        public void End()
        {
            // The quickest round as a whole, while the passes below each keep their own best,
            // perhaps from different rounds. Rounds of 4 + 6 and 5 + 4 give 9 here but 4 and 4
            // there, so the parts can add up to less.
            Whole = Math.Min(Whole, now.Values.Sum());
            foreach (var (pass, time) in now) best[pass] = Math.Min(best.GetValueOrDefault(pass, double.MaxValue), time);
        }

        public override string ToString() => string.Join(", ", best.Select(static p => $"{p.Key} {p.Value:F1}"));
    }

    public static void Run(int[] levels)
    {
        string folder = Directory.CreateTempSubdirectory("picture-").FullName;
        Storage.Open(folder);
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        World.IsDriven = true;
        using var window = new Window(1136);
        vettle.Game.Begin();
        Until(static () => Global.hasStartup);
        foreach (int level in levels)
        {
            Enter(level);
            Measure($"level {level} at rest", window);
            // The finger stays down through the steps and the measurement, which keeps the aim up;
            // Cancel ends it afterwards.
            Input.Press(new Vector2(320, 500));
            for (int i = 0; i < 90; i++) World.Step(draw: false);
            Measure($"level {level}, aiming", window);
            Input.Cancel();
        }
        Storage.Close();
        Directory.Delete(folder, true);
    }

    static void Enter(int level)
    {
        Scenes.Load("Game");
        for (int i = 0; i < 60; i++) World.Step(draw: false);
        Messenger.Broadcast("ENTER_LEVEL", level);
        // A level either goes straight to a shooter who is ready or first shows an introduction,
        // which has to be pressed away below.
        Until(static () => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false } || World.Find("front/all") != null);
        for (int i = 0; i < 60; i++) World.Step(draw: false);
        if (World.Find("front/all") is { } introduction) Input.Press(Pointer.MiddleOf(introduction)!.Value);
        // A step between press and release, so that the world sees the finger down.
        World.Step(draw: false);
        Input.Release();
        for (int i = 0; i < 60; i++) World.Step(draw: false);
    }

    static void Until(Func<bool> condition)
    {
        // Asks before each step, so a condition that already holds costs none. After 3000 steps in
        // vain it throws instead of hanging.
        for (int left = 3000; !condition(); left--)
        {
            if (left == 0) throw new TimeoutException("The level doesn't begin.");
            World.Step(draw: false);
        }
    }

    static void Measure(string what, Window window)
    {
        window.Paint(1, inTime: false);
        // One copy serves all grades, since the world isn't stepped between them here.
        var bare = new BarePicture(window.Place());
        for (int grade = 0; grade < Picture.Qualities; grade++)
        {
            Picture.Quality = grade;
            Console.WriteLine($"{what}, grade {grade}: {Count(window)}");
            Passes game = new(), plain = new(), shaded = new();
            // Nine rounds, of which eight count: at round 1 the collected times are thrown away.
            for (int i = 0; i <= Rounds; i++)   // by turns, and the quickest counts; the first one only prepares
            {
                if (i == 1) (game, plain, shaded) = (new(), new(), new());
                Time(game, () => window.Paint(1, inTime: false), window);
                Time(plain, () => bare.Draw(isPlain: true));
                // The shaded yardstick is compiled for one grade only, so it is compared at the
                // best grade alone.
                if (grade == Picture.Qualities - 1) Time(shaded, () => bare.Draw(isPlain: false));
            }
            Console.Write($"{what}, grade {grade}: {game.Whole:F1} ms, {game.Whole / plain.Whole:F1} times a plain picture ({plain.Whole:F1})");
            Console.WriteLine((grade == Picture.Qualities - 1 ? $", {game.Whole / shaded.Whole:F2} times one with nothing but its shading" : "") + $"; {game}");
        }
    }

    /// <summary>What each pass shades, which is the same on any card: corners, triangles in sight, and points, in thousands.</summary>
    static string Count(Window window)
    {
        ReadOnlySpan<int> kinds = [GL_VERTEX_SHADER_INVOCATIONS, GL_CLIPPING_OUTPUT_PRIMITIVES, GL_FRAGMENT_SHADER_INVOCATIONS, GL_SAMPLES_PASSED];
        // The first array holds the names of the queries. The second repeats the kinds, because a
        // lambda can't capture a span.
        int[] clocks = new int[kinds.Length], all = [.. kinds];
        fixed (int* first = clocks) Gl.GenQueries(clocks.Length, first);
        var told = new Dictionary<string, double[]>();
        for (int i = 0; i < 2; i++) window.Paint(1, inTime: false);         // then what rests is there
        Begin();
        window.Passed = pass =>
        {
            if (!told.TryGetValue(pass, out double[]? sums)) told[pass] = sums = new double[all.Length];
            for (int i = 0; i < all.Length; i++)
            {
                int count;
                // Only one query of a kind can run at a time, so all are ended here before Begin
                // starts them again for the next pass. Reading the result waits until it is there.
                Gl.EndQuery(all[i]);
                Gl.GetQueryObjectiv(clocks[i], GL_QUERY_RESULT, &count);
                sums[i] += count / 1000.0;
            }
            Begin();
        };
        window.Paint(1, inTime: false);
        window.Passed = null;
        // The last callback has started the queries once more. They are ended without being read,
        // so what comes after the last pass isn't counted.
        foreach (int kind in all) Gl.EndQuery(kind);
        return string.Join(", ", told.Select(static t => $"{t.Key} {string.Join(" / ", t.Value.Select(static v => $"{v:F0}"))}"));

        void Begin()
        {
            for (int i = 0; i < all.Length; i++) Gl.BeginQuery(all[i], clocks[i]);
        }
    }

    static void Time(Passes passes, Action draw, Window? window = null)
    {
        // Lets earlier work finish first, or it would be charged to this picture.
        Gl.Finish();
        passes.Begin();
        if (window != null) window.Passed = Note;
        draw();
        // Whatever follows the last reported pass. BarePicture reports none, so there this is the
        // whole time.
        Note("rest");
        if (window != null) window.Passed = null;
        passes.End();

        void Note(string pass)
        {
            // Makes the work of a pass end before the clock is read; otherwise it would slip into
            // a later pass.
            Gl.Finish();
            passes.Note(pass);
        }
    }

    /// <summary>Milliseconds: of all the process's threads where they draw.</summary>
    public static double Clock() => Gl.IsSoftware ? Environment.CpuUsage.TotalTime.TotalMilliseconds : Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
}
