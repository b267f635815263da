/*
 * Times World.Step in a world full of animation, which Fill builds once and runs in before
 * anything is measured.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>One step with forty walking figures, two hundred tweens and thirty effects.</summary>
[MemoryDiagnoser]
public class MotionBench
{
    [GlobalSetup]
    public void Fill()
    {
        World.Reset();
        Content.Open();
        for (int i = 0; i < 40; i++)
        {
            var figure = new Node("walker") { LocalPosition = new(i, 0, 50) };
            figure.Add(new Mesh { Model = "walker" });
            figure.Add(new ClipPlayer { Clips = ["walker/march"], Auto = true });
        }
        // They last from 1 to 2.99, so they don't all reach their end in the same step.
        for (int i = 0; i < 200; i++) new Node().MoveTo(new Vector3(5, 5, 5), 1 + i * .01f).PingPong();
        var smoke = Resources.Load<Node>("Effects/smoke")!;
        // Looped, so that the effects don't run out during the measurement.
        for (int i = 0; i < 30; i++) smoke.Instantiate().GetBelow<Particles>()!.Loop = true;
        // Lets the effects fill with particles first, so that the measured steps are alike.
        for (int i = 0; i < 200; i++) World.Step();
    }

    [Benchmark]
    public void Step() => World.Step();
}
