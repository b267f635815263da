using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>What a zone of a target remembers, as templates fill it.</summary>
public sealed class Zone : Component
{
    public int Score = 10;
    public string Sound = "";
    public Node? Mark;
    public Collider? Shape;
    public float[] Delays = [1, 2];
    public List<Reward> Rewards = [];
}

[Entry]
public sealed class Reward
{
    public int Id, Count;
    public Node? At;
}

/// <summary>Makes and removes a target of a hundred nodes with two hundred components.</summary>
[MemoryDiagnoser]
public class TemplateBench
{
    Node template = null!;

    [GlobalSetup]
    public void Read()
    {
        World.Reset();
        Fields.Know(typeof(Zone).Assembly);
        string folder = Directory.CreateTempSubdirectory().FullName;
        var zones = Enumerable.Range(0, 99).Select(i => $"""
              <node name="zone{i}" at="{i} 0 1" turn="0 {i} 0" tag="target">
                <BoxCollider size="1 2 {i + 1}"/>
                <Zone score="{i}" sound="hit{i}" mark="#zone{i / 2}" shape="#zone{i}">
                  <rewards id="1" count="{i}" at="#target"/><rewards id="2"/>
                </Zone>
              </node>
            """);
        File.WriteAllText(folder + "/target.xml", $"<node name=\"target\"><Zone/>{string.Concat(zones)}</node>");
        Resources.AddFolder(folder);
        template = Resources.Load<Node>("target")!;
        Directory.Delete(folder, true);
    }

    [Benchmark]
    public void Instantiate()
    {
        template.Instantiate().DestroyNow();
        World.Step(draw: false);        // or what is gone would pile up
    }
}
