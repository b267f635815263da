using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class FieldTests : IDisposable
{
    readonly TableData? tables = DataManager.Instance.csvData;
    readonly List<Shoot_Res_Status> told = [];

    public FieldTests()
    {
        World.Reset();
        var folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(folder + "/Prefabs/Environment");
        File.WriteAllText(folder + "/Prefabs/Environment/flight.clip", "[.]\ny linear 0 20 | 2 5\n");
        Resources.AddFolder(folder);
        DataManager.Instance.csvData = new();
        DataManager.Instance.csvData.Level.Add(new() { ID = 1, attendAnims = ["flight"] });
        DataManager.Instance.csvData.Level.Add(new() { ID = 2 });
        DataManager.Instance.csvData.Index();
        StaticObjectManager.goField = new("GoField");
        StaticObjectManager.goField.Add<BaseField>();
        new Node("eye") { Tag = "amsound" }.Add<ClipPlayer>();
    }

    public void Dispose()
    {
        (DataManager.Instance.csvData, StaticObjectManager.goField) = (tables, null);
        World.Reset();
    }

    FieldManager Open(int level)
    {
        var field = new FieldManager();
        field.LoadBG(new() { ID = level }, new(), 0);
        field.PlayAttend(told.Add);
        return field;
    }

    [Fact]
    public void WithoutAnOpeningABattleBeginsAtOnce() =>
        Assert.Equal((true, 1), (Open(2).AttendAnimOk, told.Count));

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AnOpeningEndsOnce(float skippedAfter)
    {
        var field = Open(1);
        Booth.Steps(1);
        Assert.Equal((false, 0), (field.AttendAnimOk, told.Count));
        for (int i = 0; i < 2 && skippedAfter > 0; i++) field.JumpAttend(told.Add);
        if (skippedAfter > 0) Assert.Equal(new(0, 5, 0), World.FindTag("amsound")!.LocalPosition);
        Booth.Steps(3);
        Assert.Equal([Shoot_Res_Status.AttendAnim], told);
        Assert.Equal((true, 5), (field.AttendAnimOk, World.FindTag("amsound")!.LocalPosition.Y));
    }

    [Fact]
    public void AFieldFeelsTheWindAndTellsItsLight()
    {
        var field = Open(2);
        field.windTakeEffect(3, 0, 4);
        Assert.Equal(MathF.Sqrt(2), Picture.Wind.Length(), 1e-4f);
        field.windTakeEffect(-.05f, 0, 0);
        Assert.Equal(new(-.05f, 0, 0), Picture.Wind);

        var place = StaticObjectManager.goField!.Get<BaseField>()!;
        Assert.Equal((new(1, .96f, .84f), place.Default_Main_Light), (place.sunColor, place.sunDirection));
        place.Node.Add(new Daylight { Sun = Vector3.UnitY * 2, SunColour = new(4, 2, 1) });
        var lit = place.Node.Add<BaseField>();
        Assert.Equal((new(1, .5f, .25f), -Vector3.UnitY), (lit.sunColor, lit.sunDirection));

        place.Node.Shown = false;
        Assert.Equal(default, Picture.Wind);
    }
}
