/*
 * Drops parts of a doll, mends them and checks where they are and whether they can be seen or hit.
 * The constructor builds the doll above a ground and hangs a collider on its head, which IsHeadHit
 * looks for with a ray. Parts are set to vanish 2 seconds, or 120 steps, after they drop, so the
 * step counts of the tests lie on either side of that.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class LoosePartsTests : FreshWorld
{
    readonly Node doll;
    readonly LooseParts parts;

    public LoosePartsTests()
    {
        Models.Know();
        new Node("ground") { LocalPosition = new(0, -1, 0) }.Add(new BoxCollider { Size = new(100, 2, 100) });
        doll = new("doll") { LocalPosition = new(0, 6, 0), LocalScale = new(2) };
        doll.Add(new Mesh { Model = "doll" });
        parts = doll.Add<LooseParts>();
        (parts.Seconds, parts.All) = (2, ["head", "armL", "armR", "nose", "hips"]);
        new Node("zone", parts["head"]).Add(new BoxCollider { Centre = new(0, .5f, 0) });
    }

    static bool IsHeadHit() => Physics.Ray(new(0, 14.8f, -20), Vector3.UnitZ, 40, out _);

    [Fact]
    public void APartFallsOnceWithAllThatHangsOnIt()
    {
        var (head, eye) = (parts["head"]!, parts["eye"]!);
        var at = head.Position;
        Assert.True(IsHeadHit());
        parts.Drop(head, new(6, 0, 0), default);
        // The head is already off, so this second push must count for nothing; it would send the
        // head the other way.
        parts.Drop(head, new(-60, 0, 0), default);
        Assert.Equal(at, head.Position);
        // No step has run since the drop, so the collider must stop being hit at once.
        Assert.False(IsHeadHit());
        Steps(30);
        Assert.True(head.Position.X > 2 && head.Position.Y < at.Y - 2 && eye.IsBelow(head));
        Steps(60);
        Assert.InRange(head.Position.Y, -.1f, 3);
        // With these steps 130 have passed since the drop, more than the 120 a part stays.
        Steps(40);
        Assert.False(head.IsShown);

        parts.Mend();
        Assert.True(IsHeadHit() && head.IsBelow(doll) && head.Get<Body>() == null);
        Assert.Equal(at, head.Position);
        Assert.Equal(new(2), head.WorldScale);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]                    // mended in time: it is whole, and stays so
    public void PiecesGoEvenWhenTheRestIsGone(bool isMended, bool isSeen)
    {
        parts.DropAll(default);
        // The pieces have left the doll, so their time must run on while it is hidden.
        doll.Shown = false;
        Steps(30);
        if (isMended)
        {
            parts.Mend();
            doll.Shown = true;
        }
        // This goes past the moment at which the head would have vanished. After mending, that old
        // deadline must no longer hide it.
        Steps(110);
        Assert.Equal(isSeen, parts["head"]!.IsShown);
    }

    [Fact]
    public void EverythingComesApartAndBackTogether()
    {
        Node[] all = [.. new[] { "head", "armL", "armR", "hips" }.Select(name => parts[name]!)];
        var places = all.Select(part => part.Position).ToArray();
        // One arm is off before the rest, so DropAll meets a part that has already fallen, and
        // Mend must still bring it back to its place.
        parts.Drop(all[1], default, default);
        parts.DropAll(default);
        Assert.All(all, part => Assert.True(parts.IsOff(part)));
        Steps(20);
        // Counts the directions seen from above, rounded to a tenth of a radian; four different
        // ones mean that no two parts fly the same way.
        Assert.Equal(4, all.Select(part => MathF.Round(MathF.Atan2(part.Position.X, part.Position.Z), 1)).Distinct().Count());
        parts.Mend();
        Assert.Equal(places, all.Select(part => part.Position));
    }
}
