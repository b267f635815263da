using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Drive;

/// <summary>An expectation that didn't hold. It ends the script.</summary>
public sealed class Failure(string text) : Exception(text);

/// <summary>What a script can say, beside everything that is public in the game.</summary>
public sealed partial class Script
{
    readonly Notes notes;

    internal Script(Notes notes, int[] numbers) => (this.notes, Numbers) = (notes, numbers);

    /// <summary>The numbers that stand behind the scripts on the command line.</summary>
    public IReadOnlyList<int> Numbers { get; }

    /// <summary>The first of them. Who asks for it is played once for each number, every time from a clean start, so that no number changes what the next one meets.</summary>
    public int Number
    {
        get
        {
            if (Numbers.Count == 0) throw new Failure("a number is missing behind the script");
            if (!notes.TakesOne) notes.TakesOne = true;
            return Numbers[0];
        }
    }

    // ---------------------------------------------------------------- time

    /// <summary>Lets game time pass.</summary>
    public void Step(double seconds)
    {
        for (int left = (int)Math.Round(seconds / Time.Step); left > 0; left--) Step();
    }

    /// <summary>Lets one step pass.</summary>
    public void Step()
    {
        Run.Step();
        if (Run.Fault is { } fault) throw new Failure(fault);
    }

    /// <summary>Steps until a condition holds, and fails after that much game time.</summary>
    public void Until(Func<bool> condition, double seconds, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        for (int left = (int)Math.Round(seconds / Time.Step); !condition(); left--)
        {
            if (left <= 0) throw new Failure($"after {seconds} s still not: {text.Replace("() => ", "")}");
            Step();
        }
    }

    /// <summary>Lets somebody at the window play on, until he closes it.</summary>
    public void Play() => Run.Play();

    /// <summary>Sets the wall clock, in the player's time zone.</summary>
    public void Clock(string time) => Time.SetClock(DateTime.Parse(time));

    /// <summary>Says how the next advertisement ends: "earned", "dismissed", or "none" when there is to be none.</summary>
    public void Ad(string end) => vettle.AdManager.Next = Enum.Parse<vettle.SpotEnd>(end, ignoreCase: true);

    /// <summary>Says how the store answers next: "taken", or why nothing comes of it ("closed", "refused", .. or a number).</summary>
    public void Store(string end) => vettle.StoreManager.Next = Enum.Parse<vettle.StoreEnd>(end, ignoreCase: true);

    /// <summary>Tells the store what a product costs, and in which money.</summary>
    public void Store(string product, double price, string currency) => vettle.StoreManager.Products[product] = new((decimal)price, currency);

    // ---------------------------------------------------------------- looking

    /// <summary>A live node by name or path; none when it is missing or hidden.</summary>
    public Node? Find(string path) => World.Find(path);

    /// <summary>The component of a live node.</summary>
    public T? Find<T>(string path) where T : class => World.Find(path)?.Get<T>();

    /// <summary>Saves what the player sees, and tells the file. Without a window there is nothing to see.</summary>
    public string? Shot(string name) => Run.Photograph(name);

    /// <summary>From here on the window shows nothing but shots, which is much quicker.</summary>
    public void OnlyShots() => Run.IsBlind = true;

    /// <summary>What a picture of this moment takes, with everything that scopes show.</summary>
    public (int Draws, int Triangles) Weigh() => Run.Weigh();

    public void Print(object? value) => Console.WriteLine(value);

    public void Expect(bool condition, string text)
    {
        if (!condition) throw new Failure(text);
    }

    // ---------------------------------------------------------------- the hand

    /// <summary>Presses and releases the middle of a node, and fails when that can't reach it.</summary>
    public void Tap(string path) => Tap(Find(path) ?? throw new Failure($"{path} is missing or hidden"));

    /// <summary>The same for a node that shares its name with others. It means what it taps, and waits until that is seen to be no second click.</summary>
    public void Tap(Node node)
    {
        for (; ; Step())
        {
            if (Pointer.Obstacle(node) is { } obstacle) throw new Failure($"{node} is {obstacle}");
            var at = Pointer.MiddleOf(node)!.Value;
            if (Pointer.IsSecond(at)) continue;
            Press(at.X, at.Y);
            Release();
            return;
        }
    }

    /// <summary>Puts the finger down, in pixels of the game's screen from the lower left.</summary>
    public void Press(double x, double y) => Feed(() => Input.Press(At(x, y)));

    /// <summary>Moves it evenly to a place, down or not.</summary>
    public void Move(double x, double y, double seconds = 0)
    {
        var (from, to) = (Input.Pointer, At(x, y));
        int steps = Math.Max(1, (int)Math.Round(seconds / Time.Step));
        for (int i = 1; i <= steps; i++) Feed(() => Input.Move(Vector2.Lerp(from, to, (float)i / steps)));
    }

    public void Release() => Feed(() => Input.Release());

    /// <summary>Presses and releases a key: "Escape", "Space", "A".</summary>
    public void Key(string name)
    {
        var key = Enum.Parse<Key>(name, ignoreCase: true);
        Feed(() => Input.Press(key));
        Feed(() => Input.Release(key));
    }

    static Vector2 At(double x, double y) => new((float)x, (float)y);

    void Feed(Action feed)
    {
        feed();
        Step();
    }

    // ---------------------------------------------------------------- the row of scripts

    /// <summary>Hands a value to the next scripts of the row.</summary>
    public void Keep(string name, object? value) => notes.Set(name, value);

    public T? Kept<T>(string name) => notes.Get<T>(name);

    /// <summary>Ends the process on the spot, as a crash would. The row goes on.</summary>
    public void Kill()
    {
        notes.IsKilled = true;
        Process.GetCurrentProcess().Kill();
        Thread.Sleep(-1);
    }
}
