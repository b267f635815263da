using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class ClipTests : IDisposable
{
    public ClipTests() => World.Reset();
    public void Dispose() => World.Reset();

    [Theory]
    [InlineData("0 0 | 1 10", .5f, 5)]
    [InlineData("0 0 | 1 10", .1f, .28f)]               // rests at its ends
    [InlineData("0 0 | 1 10 | 2 20", 1.01f, 10.1f)]     // flows through the middle
    [InlineData("0 0 | 1 10 | 2 9 | 3 10", 1.5f, 9.5f)] // turns without swinging over
    [InlineData("0 0 | 1 10 Linear", .1f, 1)]
    [InlineData("0 0 | 1 10 hold", .99f, 0)]
    [InlineData("1 3 | 2 5", 0, 3)]
    [InlineData("1 3 | 2 5", 9, 5)]
    [InlineData("0 1 | 1 2 | 1 7 | 2 8", 1, 7)]         // a jump
    public void CurvesLeadThroughTheirKeys(string text, float time, float wanted) =>
        Assert.Equal(wanted, Curve.Parse(text).Number(time), .02f);

    [Fact]
    public void PosesSurviveTheirCompactForm()
    {
        var poses = Enumerable.Range(0, 31).Select(i => new[]
        {
            (new Vector3(0, 5, i * .1f), Angles.Turn(0, i * 12), Vector3.One),
            (new Vector3(0, 1, 0), Angles.Turn(20, 0), new Vector3(1, .5f, 1)),
        }).ToArray();
        var made = ClipData.OfPoses(1, Wrap.Loop, ["hips", "lids"], poses, new ClipMark(.5f, "PlaySound", "168"), new ClipMark(1, "Done"));
        byte[] bytes = made.ToBytes();
        Assert.InRange(bytes.Length, 1, 31 * 20 + 200);     // what rests is kept once
        var clip = ClipData.FromBytes(bytes, "turn");
        Assert.Equal(("turn", 1, Wrap.Loop), (clip.Name, clip.Length, clip.Wrap));
        Assert.Equal(made.Marks, clip.Marks);
        for (float t = 0; t <= 1; t += .05f)
            foreach (var (a, b) in made.Tracks.Zip(clip.Tracks))
                Assert.True((a.Path, a.Target) == (b.Path, b.Target) && Vector4.Distance(a.Curve.At(t), b.Curve.At(t)) < 1e-3f);
    }
}
