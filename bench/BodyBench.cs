/*
 * Times one World.Step while a hundred boxes fall onto a wide ground box. Fill builds the world
 * once, and each Step lifts the next box first, so that the world doesn't come to rest.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>One physics step with a hundred pieces in the air and on the ground.</summary>
[MemoryDiagnoser]
public class BodyBench
{
    readonly List<Body> pieces = [];
    int step;

    [GlobalSetup]
    public void Fill()
    {
        World.Reset();
        pieces.Clear();
        // Two high and centred at -1, so its top lies at height 0.
        new Node("ground") { LocalPosition = new(0, -1, 0) }.Add(new BoxCollider { Size = new(200, 2, 200) });
        for (int i = 0; i < 100; i++)
        {
            var node = new Node("piece");
            node.Add(new BoxCollider { Size = new(.8f, .3f, .6f) });
            pieces.Add(node.Add<Body>());
        }
    }

    [Benchmark]
    public void Step()
    {
        var piece = pieces[step++ % 100];
        // The counter is already raised here: the first call puts piece 0 at x 3, z 0.
        piece.Node.Position = new(step % 10 * 3, 5, step / 10 % 10 * 3);
        piece.AddForce(new(0, 300, 100));
        World.Step();
    }
}
