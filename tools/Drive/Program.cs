using System.Diagnostics;
using Drive;
using Workbench;

// The program is two in one: called by somebody, it compiles the scripts of a row and runs itself again for each of them,
// with the compiled one and the notes of the row before the same words.
if (args is ["--run", var library, var notes, .. var words]) return Run.Play(library, new(notes), Options.Read(words)!);
if (Options.Read(args) is not { } options) return 2;
if (options.Compile) return options.Files.AsParallel().Count(file => Compiler.Build(file) == null) == 0 ? 0 : 1;

bool isWell = true;
for (int[] left = options.Numbers; ; left = left[1..])
{
    isWell &= PlayRow(options with { Numbers = left }, out bool takesOne);
    if (!takesOne || left.Length < 2) return isWell ? 0 : 1;
}

// All scripts, one after the other on the same data. A script may take just the first number: then the row begins anew for the next one.
static bool PlayRow(Options options, out bool takesOne)
{
    string folder = Directory.CreateTempSubdirectory("drive-").FullName;
    try
    {
        bool isWell = Array.TrueForAll(options.Files, file => Play(options, file, folder));
        takesOne = new Notes(Path.Combine(folder, "notes")).TakesOne;
        return isWell;
    }
    finally { Directory.Delete(folder, true); }
}

static bool Play(Options options, string file, string folder)
{
    if ((Desk.Takes(file) ? file : Compiler.Build(file)) is not { } compiled) return false;
    string row = Path.Combine(folder, "notes");
    using var run = Process.Start(Environment.ProcessPath!, ["--run", compiled, row, .. (options with { Files = [file], Data = options.Data ?? folder }).Words])!;
    run.WaitForExit();
    var left = new Notes(row);
    if (!left.IsKilled)
    {
        if (run.ExitCode > 1) Console.Error.WriteLine($"the game ended with {run.ExitCode}");       // 139: a driver has broken it
        return run.ExitCode == 0;
    }
    left.IsKilled = false;
    return true;
}
