/*
 * Checks weapons and what belongs to them: the arithmetic of ArmController's upgrades, the facts
 * shown for each kind of weapon, the agreement of those facts with the real prefabs, the object
 * pool and the choice of materials. The constructor opens the content for each case, since xUnit
 * makes a new instance every time. The upgrade test works on a bare controller, while the tests of
 * facts and weapons load nodes from the opened content.
 */
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class EquipmentTests : FreshWorld
{
    public EquipmentTests() => Content.Open();

    /// <summary>
    /// Half of 7 more or less gives 10.5 and 3.5, which end as 11 and 4. A refill shortened by 20
    /// percent takes 1.5 * .8 = 1.2 seconds, and one by 90 percent stops at .5 instead of .15. The
    /// critical chance ignores a negative addition and stops at 60, damage stops at 0, and accuracy
    /// may pass 100 but ignores a replacement by 0.
    /// </summary>
    [Theory]
    [InlineData("7 1.5 0 0", "AddAttackVal 3", "10 1.5 0 0")]        // damage, seconds of a refill, chance of a critical hit, accuracy
    [InlineData("7 1.5 0 0", "AddAttackVal -9", "0 1.5 0 0")]
    [InlineData("7 1.5 0 0", "AddAttackPercent 50", "11 1.5 0 0")]
    [InlineData("7 1.5 0 0", "ReplaceAttackPercent 50", "4 1.5 0 0")]
    [InlineData("7 1.5 0 0", "AddReloadSpeed 20", "7 1.2 0 0")]
    [InlineData("7 1.5 0 0", "AddReloadSpeed 90", "7 .5 0 0")]
    [InlineData("7 1.5 20 0", "AddCurrentCrit 15", "7 1.5 35 0")]
    [InlineData("7 1.5 20 0", "AddCurrentCrit -5", "7 1.5 20 0")]
    [InlineData("7 1.5 20 0", "AddCurrentCrit 100", "7 1.5 60 0")]
    [InlineData("7 1.5 20 0", "ReplaceCurrentCrit 5", "7 1.5 5 0")]
    [InlineData("7 1.5 0 30", "AddCurrentAccuracy 80", "7 1.5 0 110")]
    [InlineData("7 1.5 0 30", "ReplaceCurrentAccuracy 0", "7 1.5 0 30")]
    public void AGunIsMadeStrongerAndWeaker(string before, string change, string after)
    {
        static float[] Read(string all) => [.. all.Split(' ').Select(static n => float.Parse(n, System.Globalization.CultureInfo.InvariantCulture))];
        var (had, gun) = (Read(before), new ArmController());
        (gun.currHitDamage, gun.changeMagazineSpeed, gun.currCritRate, gun.accuracyRate) = ((int)had[0], had[1], had[2], had[3]);
        string[] order = change.Split(' ');
        // The method is found by its name in the row, so renaming one in ArmController breaks this
        // test when it runs, not when it compiles.
        var method = typeof(ArmController).GetMethod(order[0])!;
        // The text becomes whatever number type the method's parameter has, as Invoke would not
        // parse it.
        method.Invoke(gun, [Convert.ChangeType(order[1], method.GetParameters()[0].ParameterType)]);
        Assert.Equal(Read(after), new[] { gun.currHitDamage, gun.changeMagazineSpeed, gun.currCritRate, gun.accuracyRate });
    }

    [Theory]
    [InlineData(Global.WeaponType.Riflt, 3, 17, 43, "3s 17m/s +43%")]
    [InlineData(Global.WeaponType.Riflt, .34f, 150, 0, "0.34s 150m/s +0%")]
    [InlineData(Global.WeaponType.Shotgun, 3, 17, 43, "17 +43%")]
    [InlineData(Global.WeaponType.Machinegun, 3, 17, 43, "")]
    public void EachKindOfWeaponHasItsFacts(Global.WeaponType type, float ready, int speed, int scope, string read)
    {
        var facts = Resources.Load<Node>("UnPack/WeaponFacts")!.Instantiate();
        facts.ShowFacts(new() { weaponType = (int)type, displayPrepareSpeed = ready, displayBulletSpeed = speed, displayScopeFOV = scope });
        // Hidden labels are left out, so a machinegun, which shows none, gives an empty text.
        Assert.Equal(read, string.Join(' ', facts.Children.Where(static fact => fact.Shown).Select(static fact => fact.Get<Label>()!.Text)));
    }

    /// <summary>What the player reads of a weapon before he pays it is what he gets.</summary>
    [Fact]
    public void WeaponsDoWhatTheirRowsTell()
    {
        const float Eye = 25, Eyepiece = 12.66f;        // degrees from the middle to the upper edge, and to the rim of the glass
        Fields.Know(typeof(ArmController).Assembly);
        var weapons = new Tables.Sources(Path.Combine(Content.Root, "content")).Tables.Weapon;
        // A shotgun's row keeps the size of its clip in displayBulletSpeed, which is why its facts
        // show a bare 17 without m/s.
        Assert.All(weapons.FindAll(static w => w.weaponType == (int)Global.WeaponType.Shotgun), static shotgun => Assert.Equal(shotgun.clipCapcity, shotgun.displayBulletSpeed));
        var rifles = weapons.FindAll(static w => w.weaponType == (int)Global.WeaponType.Riflt);
        // The first rifle is the measure for the others, so its own row has to tell 0 percent.
        float first = Zoom(ArmOf(rifles.Find(static w => w.id == Arsenal.FirstRifle)!));
        Assert.All(rifles, rifle =>
        {
            var arm = ArmOf(rifle);
            // Seconds and speed must match exactly; only the zoom is rounded. A rifle that
            // enlarges 1.43 times as much as the first one has to tell 43.
            Assert.Equal((arm.GetAnimReadyLen(), arm.bulletSpeed, MathF.Round((Zoom(arm) / first - 1) * 100)), (rifle.displayPrepareSpeed, rifle.displayBulletSpeed, rifle.displayScopeFOV));
        });

        static ArmController ArmOf(WeaponDefine weapon) => Resources.Load<Node>($"Prefabs/{weapon.srcName}")!.Get<ArmController>()!;
        static float Tan(float degrees) => MathF.Tan(degrees * Angles.Degree);
        // Enlargement is a ratio of tangents, not of angles. A scope with a scopeFOVMax of 10
        // gives tan 12.66 / tan 5, about 2.57; without a scope, an eyeZoom of 2 gives tan 25 / tan
        // 12.5, about 2.1.
        static float Zoom(ArmController arm) => arm._hasScope ? Tan(Eyepiece) / Tan(arm.scopeFOVMax / 2) : Tan(Eye) / Tan(Eye / arm.eyeZoom);
    }

    [Fact]
    public void ThePoolLendsAgainWhatCameBack()
    {
        Fields.Know(typeof(GunShellController).Assembly);
        Content.Open();
        var template = Resources.Load<Node>("Prefabs/Effect/shell")!;
        var (first, second) = (ObjectPools.GetObject(template), ObjectPools.GetObject(template));
        Assert.NotSame(first, second);
        ObjectPools.Destroy(first);
        ObjectPools.Destroy(second);
        Assert.False(first.IsShown || second.IsShown);
        // What came back last is lent first.
        Assert.Same(second, ObjectPools.GetObject(template));
        // This one is destroyed while it lies in the pool, and the pool has to pass over it and
        // lend a living, shown node instead.
        first.DestroyNow();
        Assert.True(ObjectPools.GetObject(template) is { IsShown: true } third && third != first);
        // The pool did not lend this node, so giving it back has to destroy it; that is checked a
        // step later.
        var strange = template.Instantiate();
        ObjectPools.Destroy(strange);
        World.Step();
        Assert.False(strange.Exists());
    }

    [Theory]
    [InlineData("Arrow_PBR", Material_Feature.PBR, "Arrow_PBR")]
    [InlineData("Arrow_PBR", Material_Feature.MOBILEDIFF, "Arrow_MOBILEDIFF")]
    [InlineData("Arrow_MOBILESPEC", Material_Feature.PBR, "Arrow_PBR")]
    [InlineData("Bow_PBR", Material_Feature.MOBILEDIFF, "Bow_PBR")]         // nobody has made another one
    [InlineData("Arrow_PBR_2", Material_Feature.MOBILEDIFF, "Arrow_PBR_2")]     // nobody knows what this one is for
    public void EquipmentHasTheMaterialThatSuitsTheMachine(string authored, Material_Feature machine, string expected)
    {
        var part = new Node("part");
        part.Add(new Mesh { Model = "dart", Material = new() { Name = authored } });
        var gather = part.Add<RendererGather>();
        gather.Fit_Renderer = part.Get<Mesh>();
        // Only the ending of the name is exchanged, and only if such a material exists: Arrow_PBR
        // becomes Arrow_MOBILEDIFF, while Bow_PBR stays. An ending that is no feature, as in
        // Arrow_PBR_2, is left alone.
        gather.ApplyMaterial(machine);
        Assert.Equal(expected, gather.Fit_Renderer!.Material.Name);
    }
}
