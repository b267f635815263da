namespace Engine;

/// <summary>What the program has to say to its developers. A fault is an exception that the game survived.</summary>
public static class Log
{
    static readonly HashSet<string> said = [];

    /// <summary>Hears every line with its kind: "info", "warning", "error" or "fault".</summary>
    public static event Action<string, string>? Written;

    /// <summary>Hears errors and faults, whoever else reads the lines.</summary>
    public static event Action<string>? Failed;

    /// <summary>Number of faults so far; a driven run with one has failed.</summary>
    public static int Faults { get; private set; }

    public static void Info(string text) => Write("info", text);
    public static void Warning(string text) => Write("warning", text);
    public static void Error(string text) => Write("error", text);

    /// <summary>Warns the first time only: for what would come back in every step.</summary>
    public static void Once(string text)
    {
        if (said.Add(text)) Write("warning", text);
    }

    /// <summary>Notes an exception that ended one call, routine or listener while the game goes on.</summary>
    public static void Fault(string where, Exception e)
    {
        Faults++;
        Write("fault", $"{where}: {e}");
    }

    static void Write(string kind, string text)
    {
        if (kind is "error" or "fault") Failed?.Invoke(text);
        if (Written == null) Console.Error.WriteLine($"{kind}: {text}");
        else Written(kind, text);
    }

    internal static void Reset()
    {
        Faults = 0;
        said.Clear();
    }
}
