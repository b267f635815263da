/*
 * Turns the command line into options and back into words. The program reads its own arguments
 * with Read, then starts a process for each script with Words, which that process reads again; so
 * what a run needs must be in both. Compile is left out of Words, since it ends before a script is
 * run.
 */
using Workbench;

namespace Drive;

/// <summary>What the command line says.</summary>
sealed record Options(string[] Files, int[] Numbers, bool Window, bool Live, bool Compile, string Out, string? Data, int Seed, string? On)
{
    public const string Usage = "drive FILE.csx ... [NUMBER ...] [--window] [--live] [--compile] [--out DIR] [--data DIR] [--seed N] [--on WORD,...]";

    /// <summary>The options as words again.</summary>
    public string[] Words =>
        [.. Files, .. Numbers.Select(n => $"{n}"), "--out", Out, "--seed", $"{Seed}", .. Data == null ? [] : (string[])["--data", Data], .. On == null ? [] : (string[])["--on", On], .. Live ? ["--live"] : Window ? (string[])["--window"] : []];

    /// <summary>Reads the command line; none when its words make no sense.</summary>
    public static Options? Read(string[] words)
    {
        var (files, numbers) = (new List<string>(), new List<int>());
        // The whole line is searched for --live first, so the seed doesn't depend on the order of
        // words. Without it the seed is 1 and runs repeat; a --seed overrides either.
        var options = new Options([], [], false, false, false, "shots", null, words.Contains("--live") ? Random.Shared.Next() : 1, null);        // who plays himself has real luck
        for (int i = 0; i < words.Length; i++)
            switch (words[i])
            {
                case "--window": options = options with { Window = true }; break;
                case "--live": options = options with { Window = true, Live = true }; break;
                case "--compile": options = options with { Compile = true }; break;
                // The guard itself steps on to the value. If that is missing, the word falls
                // through to the last case and is refused by its own name, as is --seed before
                // something that isn't a number.
                case "--out" when ++i < words.Length: options = options with { Out = words[i] }; break;
                case "--data" when ++i < words.Length: options = options with { Data = words[i] }; break;
                case "--on" when ++i < words.Length: options = options with { On = words[i] }; break;
                case "--seed" when ++i < words.Length && int.TryParse(words[i], out int given): options = options with { Seed = given }; break;
                // Comes before the files, so a file named 12 is taken as a number.
                case var word when int.TryParse(word, out int number): numbers.Add(number); break;
                // The full path matters later: a run finds the failing line by comparing it with
                // the file names in the stack trace.
                case var file when (file.EndsWith(".csx") || Desk.Takes(file)) && File.Exists(file): files.Add(Path.GetFullPath(file)); break;
                case var wrong:
                    Console.Error.WriteLine(wrong.EndsWith(".csx") || Desk.Takes(wrong) ? $"There is no file {wrong}." : $"What is {wrong}? {Usage}");
                    return null;
            }
        if (files.Exists(Desk.Takes) && (!options.Live || files.Count > 1))
        {
            Console.Error.WriteLine("A file of the content is opened alone, and live: drive FILE --live");
            return null;
        }
        // Numbers alone aren't enough: without a file the usage is shown.
        if (files.Count > 0) return options with { Files = [.. files], Numbers = [.. numbers], Out = Path.GetFullPath(options.Out) };
        Console.Error.WriteLine(Usage);
        return null;
    }
}
