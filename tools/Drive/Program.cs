using System.Diagnostics;
using Drive;
using Workbench;

// The program is two in one: called by somebody, it compiles the scripts of a row and runs itself again for each of them,
// with the compiled one and the notes of the row before the same words.
if (args is ["--run", var library, var notes, .. var words]) return Run.Play(library, new(notes), Options.Read(words)!);
if (Options.Read(args) is not { } options) return 2;
if (options.Compile) return options.Files.AsParallel().Count(file => Compiler.Build(file) == null) == 0 ? 0 : 1;

string folder = Directory.CreateTempSubdirectory("drive-").FullName;
try
{
    foreach (string file in options.Files)
        if (!Play(file)) return 1;
    return 0;
}
finally { Directory.Delete(folder, true); }

bool Play(string file)
{
    if ((Desk.Takes(file) ? file : Compiler.Build(file)) is not { } compiled) return false;
    string row = Path.Combine(folder, "notes");
    using var run = Process.Start(Environment.ProcessPath!, ["--run", compiled, row, .. (options with { Files = [file], Data = options.Data ?? folder }).Words])!;
    run.WaitForExit();
    var left = new Notes(row);
    if (!left.IsKilled) return run.ExitCode == 0;
    left.IsKilled = false;
    return true;
}
