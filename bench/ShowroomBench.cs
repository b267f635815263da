using BenchmarkDotNet.Attributes;
using Engine;
using Showroom;

namespace Bench;

/// <summary>One step of the showroom: forty toys, two figures, a screen.</summary>
[MemoryDiagnoser]
public class ShowroomBench
{
    [GlobalSetup]
    public void Open()
    {
        World.Reset();
        Content.Open();
        Hall.Open();
        for (int i = 0; i < 60; i++) World.Step(draw: false);
    }

    [Benchmark]
    public void Step() => World.Step(draw: false);
}
