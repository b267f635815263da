/*
 * Checks what targets answer with and a few helpers around them: sounds and effects for each part
 * of a target, dodge and life, angles, distance signs, two-byte numbers and drawn groups. Sounds
 * and effects come from short texts that are loaded first and then asked part by part. Where a
 * target or its manager is needed, a Booth is set up with definitions written in the test.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class TargetWordsTests : FreshWorld
{
    /// <summary>
    /// Runs before each test, as the lookups by name need the content opened.
    /// </summary>
    public TargetWordsTests()
    {
        Fields.Know(typeof(SplashView).Assembly);
        Content.Open();
    }

    [Fact]
    public void ATextSaysWhatEachPartAnswersWith()
    {
        var sounds = new TargetAudioPool();
        Assert.Null(sounds.getTargetEffect(TargetEffStatus.HitBase, 1));
        // A name without a number is for the parts that have none of their own, such as 0 and 5.
        // Part 3 is named twice, and the later name wins.
        sounds.load(TargetEffStatus.HitBase, "hit_tin,hit_vase@3,hit_bottle@3");
        foreach (var (part, name) in new[] { (0, "hit_tin"), (3, "hit_bottle"), (5, "hit_tin") })
            Assert.Same(Resources.Load<SoundClip>("Sound/" + name), sounds.getTargetEffect(TargetEffStatus.HitBase, part));
        var effects = new TargetFx();
        // Parts stand before the &, their effects behind it in the same order. A part not listed,
        // such as 7, gets sparks.
        effects.load(TargetEffStatus.Hit, "0,1&sparks,glass");
        foreach (var (part, name) in new[] { (0, "sparks"), (1, "glass"), (7, "sparks") })
            Assert.StartsWith(name, effects.getFxList(TargetEffStatus.Hit, part)!.Name);
        Assert.Null(effects.getFxList(TargetEffStatus.Death, 0));
        effects.clearAll();
        Assert.Null(effects.getFxList(TargetEffStatus.Hit, 0));
    }

    [Fact]
    public void SomebodyWaryEscapesMoreShotsAndNobodyHasMoreLivesThanAtFirst()
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, ResourceName = "monster", Life = 3, Attrib = 2 });
        var target = booth[1];
        target.IncreaseDodge();
        target.AddDodge(50);
        target.ReduceDodge(5);
        // The first call must have brought it to 25: 25 + 50 - 5 = 70. Taking 90 from that stops
        // at 0.
        Assert.Equal(70, target.CurDodge);
        target.ReduceDodge(90);
        Assert.Equal(0, target.CurDodge);
        target.AddLife(1000);
        Assert.Equal(target.MaxLife, target.Life);
        target.AddLife(-1000);
        Assert.Equal(0, target.Life);
    }

    [Fact]
    public void AnAngleHasASide()
    {
        Assert.Equal(90, TargetExplodEffect.angle_360(Vector3.UnitZ, Vector3.UnitX), .01f);
        // The sign gives the side, and the length of the vectors does not matter. Without a
        // direction the angle is 0.
        Assert.Equal(-45, TargetExplodEffect.angle_360(Vector3.UnitZ, new(-3, 0, 3)), .1f);
        Assert.Equal(0, TargetExplodEffect.angle_360(default, Vector3.UnitX));
    }

    [Theory]
    [InlineData(29, 0)]
    [InlineData(90, 4)]
    [InlineData(500, 6)]
    public void SignsStandUpToADistance(int far, int count) => Assert.Equal(count, LevelBattleFieldLoader.LoadDistanceSigns(far).Count);

    /// <summary>
    /// Sign, 5 bits of exponent counted from 15, 10 bits of fraction: 1 is 15 &lt;&lt; 10 = 0x3c00,
    /// and -2 is 0x8000 + (16 &lt;&lt; 10) = 0xc000. 100000 is beyond the largest half, 65504, and
    /// becomes infinity.
    /// </summary>
    [Theory]
    [InlineData(1, 0x3c00)]
    [InlineData(-2, 0xc000)]
    [InlineData(100000, 0x7c00)]
    public void ANumberFitsIntoTwoBytes(float number, int bits) => Assert.Equal(bits, HalfVector.HalfConversion.Convert(number));

    /// <summary>
    /// No groups at all give null, but a group without members gives an empty list. Both 9s lead to
    /// the same result, whichever is drawn.
    /// </summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("2", 2)]
    [InlineData("9,9", 0)]
    public void OneOfSeveralGroupsIsDrawn(string groups, int? members)
    {
        using var booth = new Booth("1&2", new TargetDataDefine { ID = 1 }, new TargetDataDefine { ID = 2 });
        var drawn = new RandomGenerator();
        drawn.Init(1);
        Assert.Equal(members, TargetManager.GetTargetIDs(groups, drawn)?.Count);
    }
}
