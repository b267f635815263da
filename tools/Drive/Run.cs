using System.Diagnostics;
using System.Reflection;
using Desktop;
using Engine;
using Workbench;

namespace Drive;

/// <summary>One run of the game, played by one script.</summary>
static class Run
{
    const int StepsOfPicture = 15;          // a window that isn't live shows four pictures a second of game time

    static Options options = null!;
    static Window? window;
    static readonly Stopwatch clock = new();
    static readonly MessageLog messages = new();

    /// <summary>What the engine had to survive; a run with a fault has failed.</summary>
    public static string? Fault { get; private set; }

    /// <summary>Between the pictures that the script asks for there are no others.</summary>
    public static bool IsBlind { get; set; }

    /// <summary>Plays a compiled script and answers the exit code.</summary>
    public static int Play(string library, Notes notes, Options how)
    {
        options = how;
        string file = how.Files[0];
        Log.Written += (kind, text) =>
        {
            Console.Error.WriteLine($"  {Time.Now,7:0.00} {kind}: {text}");
            if (kind == "fault") Fault ??= text;
        };
        try
        {
            World.IsDriven = true;
            Time.SetClock(new DateTime(2026, 3, 1, 10, 0, 0));
            Chance.Seed(how.Seed);
            if (how.On != null && Ways.Choose(how.On) is { } wrong) throw new Failure(wrong);
            Storage.Open(how.Data!, vettle.SavedGame.Judge);
            Ways.OpenContent();
            Desk.Prepare();
            var tool = Desk.Takes(file) ? Desk.For(file) : null;
            if (how.Window) window = new Window { IsLive = how.Live };
            using var speakers = how.Live ? new Speakers() : null;
            clock.Start();
            var script = new Script(notes, how.Numbers);
            if (tool != null)
            {
                Desk.Open(tool, until: condition => script.Until(condition, 5));
                Play();
            }
            else Call(library, script);
            App.End();
            window?.Dispose();
            if (Fault != null) throw new Failure(Fault);
            return 0;
        }
        catch (Exception e)
        {
            var line = new StackTrace(e, true).GetFrames().FirstOrDefault(f => f.GetFileName() == file)?.GetFileLineNumber() ?? 0;
            string text = e is Failure || line == 0 ? e.Message.Split('\n')[0] : e.ToString();
            Console.Error.WriteLine(line == 0 ? text : $"{Path.GetRelativePath(".", file)}:{line}: {text}");
            return 1;
        }
    }

    /// <summary>A script is compiled to a class with a factory that runs it, given what it may use.</summary>
    static void Call(string library, Script script)
    {
        var assembly = Assembly.LoadFrom(library);
        Fields.Know(typeof(Showroom.Hall).Assembly);
        Fields.Know(assembly, alone: true);     // layouts may use the script's own components, and those of the showroom
        var factory = assembly.GetType("Submission#0")!.GetMethod("<Factory>", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)!;
        factory.CreateDelegate<Func<object?[], Task<object>>>()([script, null]).GetAwaiter().GetResult();
    }

    /// <summary>Lets one step pass, at the player's pace if it is to be seen live.</summary>
    public static void Step()
    {
        World.Step(draw: false);
        if (options.Live)
        {
            window!.Draw();
            double early = Time.Real - clock.Elapsed.TotalSeconds;
            if (early > 0) Thread.Sleep((int)(early * 1000));
        }
        else if (Time.Frame % StepsOfPicture == 0 && !IsBlind) window?.Draw();
    }

    /// <summary>Hands the game to a player, with his own mouse and keys, until its window is closed.</summary>
    public static void Play()
    {
        if (window == null) throw new Failure("nobody can play without --window");
        World.IsDriven = App.IsOver = false;
        MessageStrip.Open(messages, () => window.Pictures);
        Loop.Run(window, rests: !Desk.Takes(options.Files[0]));
        World.IsDriven = true;
    }

    public static (int Draws, int Triangles) Weigh() => (window ?? throw new Failure("pictures are weighed with --window")).Weigh();

    public static string? Photograph(string name)
    {
        if (window == null) return null;
        string file = Path.Combine(Directory.CreateDirectory(options.Out).FullName, name + ".png");
        window.Photograph(file);
        return file;
    }
}
