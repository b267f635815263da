// dotnet run -c Release --project bench -- --filter '*Physics*'      (all with '*'; --list flat shows their names)
// dotnet run -c Release --project bench -- picture                   (in a window; so do map, fields and effects [NAME])
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;

if (args is ["picture", .. var levels])
{
    PictureBench.Run(levels.Length > 0 ? [.. levels.Select(int.Parse)] : [1, 30]);
    return;
}
if (args is ["map"])
{
    MapBench.Run();
    return;
}
if (args is ["fields"])
{
    FieldBench.Run();
    return;
}
if (args is ["effects", .. var names])
{
    EffectBench.Run(names);
    return;
}
BenchmarkSwitcher.FromAssembly(typeof(PictureBench).Assembly).Run(args, DefaultConfig.Instance
    .AddJob(Job.ShortRun.WithToolchain(InProcessEmitToolchain.Instance))
    .WithArtifactsPath(Path.Combine(AppContext.BaseDirectory, "results")));
