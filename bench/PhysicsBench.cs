/*
 * Times rays and sweeps against a fixed crowd of targets. Fill places the targets and prepares the
 * ways from the eye; Ray and Sweep go through them in the same order and call MoveAll before each
 * query, so both also pay for colliders that have moved.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>Sixty targets with five colliders each, all of them moved before every hundredth query; one figure is one query.</summary>
[MemoryDiagnoser]
public class PhysicsBench
{
    const int Queries = 10_000;

    readonly List<Node> targets = [];
    readonly Vector3[] ways = new Vector3[Queries];
    readonly Hit[] hits = new Hit[30];
    readonly Vector3 eye = new(0, 8, 0);

    [GlobalSetup]
    public void Fill()
    {
        World.Reset();
        // A fixed seed gives the same targets and ways in each run, so that results can be
        // compared.
        var random = new Random(5);
        float Any(float from, float to) => from + random.NextSingle() * (to - from);
        for (int i = 0; i < 60; i++)
        {
            var target = new Node("target") { LocalScale = new(1.2f), LocalPosition = new(Any(-60, 60), Any(0, 20), Any(30, 300)) };
            targets.Add(target);
            for (int k = 0; k < 5; k++)
            {
                var zone = new Node("zone", target) { LocalAngles = new(0, Any(0, 90), 0) };
                zone.LocalPosition = new(Any(-2, 2), Any(-2, 2), Any(-.5f, .5f));
                // Makes two boxes, one sphere and two capsules for each target.
                zone.Add(k switch
                {
                    < 2 => new BoxCollider { Size = new(Any(1, 4), Any(1, 4), Any(.5f, 2)) },
                    2 => new SphereCollider { Radius = Any(.5f, 2) },
                    _ => new CapsuleCollider { Radius = Any(.3f, 1), Height = Any(2, 6) },
                });
            }
        }
        // The ends are drawn from the same space as the targets, so the ways lead through the
        // crowd. They keep their full length, which Sweep needs.
        for (int i = 0; i < Queries; i++) ways[i] = new Vector3(Any(-60, 60), Any(0, 20), Any(30, 300)) - eye;
    }

    /// <summary>
    /// Acts at query 0, 100, 200 and so on, by turns .01 to the right and to the left. In 10,000
    /// queries that is fifty each way, so the targets end up where they began, but for rounding.
    /// </summary>
    void MoveAll(int i)
    {
        if (i % 100 != 0) return;
        foreach (var target in targets) target.LocalPosition += new Vector3(i % 200 == 0 ? .01f : -.01f, 0, 0);
    }

    [Benchmark(OperationsPerInvoke = Queries)]
    public int Ray()
    {
        int met = 0;
        for (int i = 0; i < Queries; i++)
        {
            MoveAll(i);
            if (Physics.Ray(eye, ways[i], 500, out _)) met++;
        }
        // Returned so that the compiler can't drop the queries as useless.
        return met;
    }

    /// <summary>The steps of shots whose reach widens with the distance.</summary>
    [Benchmark(OperationsPerInvoke = Queries)]
    public int Sweep()
    {
        int met = 0;
        for (int i = 0; i < Queries; i++)
        {
            MoveAll(i);
            // Fifty queries in a row walk along one way. Query 75 takes way 1 and goes from 25 to
            // 26 fiftieths of it.
            var way = ways[i / 50];
            var (from, to) = (eye + way * (i % 50 / 50f), eye + way * (i % 50 + 1) / 50);
            // The reach is a fiftieth of the distance from the eye to the end of the step: 2 at a
            // distance of 100. The hits go into one shared array, so nothing is allocated for them
            // here.
            met += Physics.Sweep(from, to, .02f * Vector3.Distance(eye, to), way, way.Length() / 50, hits);
        }
        return met;
    }
}
