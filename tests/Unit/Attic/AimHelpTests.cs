/*
 * Checks aiming help, wind, healing, weapons and the crosshair against worked figures. The
 * theories hand numbers straight to a rule. The facts put a few nodes together, let a component
 * act on them and read the result back from the nodes. Steps are taken only for the crosshair,
 * whose tweens need time to run.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class AimHelpTests : FreshWorld
{
    /// <summary>
    /// The linear figures fit a rise from .1 to .2, which is .1 times the clamp of 2, so .15 lies
    /// halfway and gives 2. The cubic ones fit a rise from 0 to .2: .05 is a quarter of the way, 4
    /// * .25^3 = .0625 of the span of 2, hence 1.125.
    /// </summary>
    [Theory]
    [InlineData(AimParamType.Linear, 2, .05f, 1)]
    [InlineData(AimParamType.Linear, 2, .15f, 2)]
    [InlineData(AimParamType.Linear, 2, .3f, 3)]
    [InlineData(AimParamType.Linear, 1, .1f, 1)]
    [InlineData(AimParamType.InOutCubic, 2, .05f, 1.125f)]
    [InlineData(AimParamType.InOutCubic, 2, .1f, 2)]
    [InlineData(AimParamType.InOutCubic, 2, .3f, 3)]
    public void AHelpGrowsWithTheWayFromTheTarget(AimParamType curve, float clamp, float distance, float expected) =>
        Assert.Equal(expected, AimParamMgr.getParam(curve)!.getRadio(1, 3, clamp, .1f, distance), .001f);

    /// <summary>
    /// Under a finger the answer falls evenly from 1 at .2 to .5 at .7, so .45 gives .75. With the
    /// cover at Far it is -1.
    /// </summary>
    [Theory]
    [InlineData(CoverCrosshair.FullyCover, .2f, 1)]
    [InlineData(CoverCrosshair.FullyCover, .45f, .75f)]
    [InlineData(CoverCrosshair.FullyCover, .7f, .5f)]
    [InlineData(CoverCrosshair.Far, .2f, -1)]
    public void AFingerThatHidesATargetAsksForASecondLook(CoverCrosshair cover, float distance, float expected) =>
        Assert.Equal(expected, AimRings.OnAiming(new(cover, distance, default)), .001f);

    /// <summary>
    /// A wind to the left is as strong as one to the right; the border lies above the second row's
    /// wind and no higher than 1.5.
    /// </summary>
    [Theory]
    [InlineData("0 0 0", WindPower.None)]
    [InlineData("-1.4 .2 0", WindPower.Weak)]
    [InlineData("1.5 0 0", WindPower.Strong)]
    public void AWindHasAWord(string wind, WindPower expected) =>
        Assert.Equal(expected, WindManager.getWindPower((Vector3)Fields.Parse(wind, typeof(Vector3))!));

    /// <summary>Whoever turns as he is told has the nearest target in his line of sight.</summary>
    [Fact]
    public void TheWayToTheNearestTargetIsKnown()
    {
        using var booth = new Booth("1&2&3", new() { ID = 1, PosX = -20, PosZ = 40, Life = 1 }, new() { ID = 2, PosX = 6, PosZ = 50, Life = 1 }, new() { ID = 3, PosX = 9, PosZ = 30, Life = 1 });
        booth.Targets.showRoundTarget(0);
        var eye = new Node("eye") { LocalPosition = new(0, 1, 0) };
        var aim = new Node("weapon").Add<AimController>();
        (aim.m_aimTrans, aim.m_parentTrans, aim.m_3dCamera, aim.targetMgr, aim.curPlayer) = (aim.Node, new("body"), eye, booth.Targets, booth.Mediator.CurPlayer);
        // Nearest means nearest to the line of sight, not to the shooter: the third target stands
        // closer, at 30, but 9 aside, and the second only 6.
        var nearest = aim.findMiniProjection()!;
        Assert.Same(booth[2], nearest.nearTarObj);
        Assert.Equal(new Vector2(6, 2).Length(), nearest.min_distance, .01f);
        // The answer is a turn to be added to the present angles, not an angle to be set.
        aim.Node.LocalAngles += aim.autoAiming(nearest);
        Assert.Equal(0, aim.findMiniProjection()!.min_distance, .01f);
    }

    /// <summary>
    /// The answer is the percentage asked for, not what was gained: 95 and 15 stop at 100, yet 15
    /// comes back. Health below 0 counts as 0 first, or the second row would end at 92. A negative
    /// percentage takes nothing away.
    /// </summary>
    [Theory]
    [InlineData(95, 15, 15, 100)]
    [InlineData(-8, 100, 100, 100)]             // a blow has cost more than he had
    [InlineData(40, -5, -5, 40)]
    public void APlayerIsHealed(int before, float percent, int expected, int after)
    {
        var player = new PlayerInfo { curHp = before };
        Assert.Equal((expected, after, false), (player.AddHpPercent(percent), player.curHp, player.isDie));
    }

    [Fact]
    public void AGunShowsOneOfItsMagazines()
    {
        var gun = new Node("gun");
        var place = new Node("magazine", gun);
        var (small, large) = (new Node("small", place), new Node("large", place));
        gun.Add<ArmController>().DisplayGunMagzine("large", "magazine");
        Assert.Equal((false, true), (small.Shown, large.Shown));
    }

    [Fact]
    public void ACrosshairOpensAndClosesWithoutAShot()
    {
        var arm = new Node("arm").Add<Image>();
        var crosshair = new Node("crosshair").Add<CrosshairsMonitor>();
        (crosshair.Arms, crosshair.Offset, crosshair.Spread) = ([arm], 30, 16);
        // The tween is begun while the argument is worked out, so it already runs when the steps
        // are taken. The four calls share one crosshair and go from left to right, each from where
        // the last one ended: 30 + 16 = 46 when open, 30 when closed.
        float After(Tween _)
        {
            Steps(20);
            return arm.Rect.At.Y;
        }
        Assert.Equal((46, 30, 46, 30), (After(crosshair.Expanding()), After(crosshair.Narrowed()), After(crosshair.BeginCrossHairSpread(true, false)), After(crosshair.Fire())));
    }

    [Fact]
    public void APartComesInAnotherSkin()
    {
        Content.Open();
        Fields.Know(typeof(ArmController).Assembly);
        var loader = new EquipLoader();
        loader.init("Arrow", "Arrow_MOBILEDIFF", EquipType.Arrow);
        Assert.All(loader.loadSync(null)!.GetAll<Mesh>(), static mesh => Assert.Equal("Arrow_MOBILEDIFF", mesh.Material.Name));
        // An empty skin name must still give a part.
        loader.init("Arrow", "", EquipType.Arrow);
        Assert.NotNull(loader.loadSync(null));
    }
}
