using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>A shop of sixty goods: three hundred graphics in a growing grid, with texts and buttons.</summary>
[MemoryDiagnoser]
public class ScreenBench
{
    const string Good = """
        <node>
          <Rect extra="180 120"/><Skin piece="Card"/><Button/>
          <node name="picture"><Rect place="10 10 60 60"/><Image/></node>
          <node name="name"><Rect place="70 10 100 40"/><Label text="Explorer's bag"/></node>
          <node name="price"><Rect place="70 50 100 30"/><Label text="1 250" colour="Gold"/></node>
          <node name="bar"><Rect place="10 85 160 18"/><Slider value=".4"/></node>
        </node>
        """;

    Node shop = null!, open = null!;

    [GlobalSetup]
    public void Read()
    {
        World.Reset();
        string folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(folder + "/shop.xml", $"""
            <node><Canvas/><node name="list"><Rect place="30 100 580 900"/><Arrange as="Grid" gap="20 20"/>{string.Concat(Enumerable.Repeat(Good, 60))}</node></node>
            """);
        Resources.AddFolder(folder);
        shop = Resources.Load<Node>("shop")!;
        Directory.Delete(folder, true);
        open = shop.Instantiate();
        World.Step(draw: false);
    }

    /// <summary>Makes it, lays everything out, lets a step pass and removes it.</summary>
    [Benchmark]
    public void Open()
    {
        var node = shop.Instantiate();
        World.Step(draw: false);
        foreach (var label in node.GetAll<Label>()) _ = label.Block;
        node.DestroyNow();
    }

    /// <summary>A step in which nothing on it changes, with the mouse over it.</summary>
    [Benchmark]
    public void Rest() => World.Step(draw: false);

    /// <summary>A number that counts up, in its letters.</summary>
    [Benchmark]
    public int Count()
    {
        var label = open.Find("list")!.Children[0].Find("price")!.Get<Label>()!;
        label.Text = $"{Environment.TickCount64 % 100000} {++count}";
        return label.Block.Letters.Length;
    }

    int count;
}
