/*
 * Tests how a Shooter decides what a shot hits and when it tells. Each test builds a Booth with
 * boards at chosen depths; those that fire first show the round and switch its collisions on. Hold
 * makes a shooter for that booth, and Fire runs the coroutine by hand, without stepping the world,
 * so its steps can be counted.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class ShooterTests
{
    const int Stops = (int)TargetAttribs.DeadNextRound, LetsThrough = (int)TargetAttribs.IsPenetrative;

    /// <summary>Somebody who looks along z at the height of the boards' upper zones. His hands are empty: only the decision is tested.</summary>
    static Shooter Hold(Booth booth)
    {
        var shooter = new Shooter
        {
            mCurPlayer = booth.Mediator.CurPlayer, armCtrl = new(),
            eyeCamera = new Node("eye") { LocalPosition = new(0, 3, 0) }.Add<Camera>(),
        };
        new Node("rig") { Shown = false }.Add(shooter);
        return shooter;
    }

    /// <summary>Lets a shot run, and tells in which step of the game it was handed over and how many steps it took.</summary>
    static (ShootData Shot, int HandedOver, int Steps) Fire(Shooter shooter)
    {
        int step = 0, handedOver = -1;
        ShootData? shot = null;
        // The null check makes a second handing over fail. The object handed over is the one that
        // the rest of the coroutine fills, so the results are read after the run.
        var run = shooter.Fire(new(0, 3, 2), Global.WeaponType.Riflt, data =>
        {
            Assert.Null(shot);
            (shot, handedOver) = (data, step);
        });
        while (run.MoveNext()) step++;
        return (shot!, handedOver, step);
    }

    [Fact]
    public void AShotGoesThroughWhatLetsItAndEndsInWhatDoesNot()
    {
        // The rows are not in order of depth, so the order of the results must come from the
        // distances 30, 40 and 60. Target 3 at 80 stands behind the first board that stops a shot
        // and must be missing.
        using var booth = new Booth("1&2&3&4",
            new() { ID = 4, PosZ = 60, Life = 1, Attrib = Stops }, new() { ID = 2, PosZ = 40, Life = 1, Attrib = LetsThrough },
            new() { ID = 1, PosZ = 30, Life = 1, Attrib = LetsThrough }, new() { ID = 3, PosZ = 80, Life = 1, Attrib = Stops });
        booth.Targets.showRoundTarget(0);
        booth.Targets.roundCollision(0, true);
        var (shot, _, _) = Fire(Hold(booth));
        Assert.Equal([booth[1].ID, booth[2].ID, booth[4].ID], shot.listResults.Select(r => r.id));
        Assert.Equal([15, 15, 15], shot.listResults.Select(r => r.hitScore));
        Assert.True(shot is { containPenetrative: true, containUnPenetrative: true });
        Assert.Equal(shot.listResults[^1].hitTime, shot.hitTime);
        // The shot starts at z 2 and the box around z 30 begins at 29.5.
        Assert.InRange(shot.listResults[0].hitTime, .027f, .029f);      // 27.5 units at 1000 a second
    }

    [Theory]
    [InlineData(-50, false)]
    [InlineData(50, true)]
    public void AShotIsHandedOverInTheStepOfTheReleaseAndKnownInTheThird(float z, bool isHit)
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, PosZ = z, Life = 1, Attrib = Stops });
        booth.Targets.showRoundTarget(0);
        booth.Targets.roundCollision(0, true);
        var (shot, handedOver, steps) = Fire(Hold(booth));
        // A miss is handed over just as early as a hit and takes as many steps.
        Assert.Equal((0, 2, isHit), (handedOver, steps, shot.getHited));
    }

    [Fact]
    public void ALineThatMeetsNothingEndsFarAway()
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, PosZ = -50, Life = 1, Attrib = Stops });
        // Without the collider for misses, and with the board behind the shooter, the ray has
        // nothing left to meet.
        booth.Targets.missColl?.Node.DestroyNow();
        var ray = Hold(booth).roughlyGetTarget(new(0, 3, 2), Vector3.UnitZ);
        Assert.False(ray.hited);
        // The end lies 500 units along the direction, from z 2 to 502.
        Assert.Equal(new(0, 3, 502), ray.result_wind);
    }
}
