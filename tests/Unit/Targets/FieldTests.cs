/*
 * Checks what a battlefield does around the fight: its opening flight, the clouds, wind and light,
 * and the routes of its walkers. The constructor writes small clips into a temporary folder and
 * puts its own level table and field node into shared static places; Dispose sets the table back
 * and clears the node. Most tests go through Open, which loads a level and starts its opening, and
 * then read the nodes or Picture.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

public sealed class FieldTests : FreshWorld
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so this still holds the tables from
    /// before they are replaced.
    /// </summary>
    readonly TableData? tables = DataManager.Instance.csvData;
    readonly List<Shoot_Res_Status> told = [];

    public FieldTests()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(folder + "/Prefabs/Environment");
        // Moves y from 20 at the start to 5 after two seconds, so a y of 5 shows that the opening
        // has reached its end.
        File.WriteAllText(folder + "/Prefabs/Environment/flight.clip", "[.]\ny linear 0 20 | 2 5\n");
        // One full turn a second, and the next clip is the same turn backwards.
        File.WriteAllText(folder + "/ahead.clip", "wrap loop\n[.]\nyaw linear 0 0 | 1 360\n");
        File.WriteAllText(folder + "/back.clip", "wrap loop\n[.]\nyaw linear 0 0 | 1 -360\n");
        File.WriteAllText(folder + "/sky.machine", "[windcloud]\nclip ahead\n\n[windcloudcounterwise]\nclip back\n");
        Resources.AddFolder(folder);
        DataManager.Instance.csvData = new();
        // Level 1 has an opening and level 2 has none. Both rows have to be in before Index is
        // called.
        DataManager.Instance.csvData.Level.Add(new() { ID = 1, attendAnims = ["flight"] });
        DataManager.Instance.csvData.Level.Add(new() { ID = 2 });
        DataManager.Instance.csvData.Index();
        StaticObjectManager.goField = new("GoField");
        StaticObjectManager.goField.Add<BaseField>();
        new Node("eye") { Tag = "amsound" }.Add<ClipPlayer>();
    }

    public override void Dispose()
    {
        (DataManager.Instance.csvData, StaticObjectManager.goField) = (tables, null);
        base.Dispose();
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
        // Jumping twice must tell the end once, and so must waiting: the three seconds after it go
        // well beyond the clip's two.
        var field = Open(1);
        Booth.Steps(1);
        Assert.Equal((false, 0), (field.AttendAnimOk, told.Count));
        for (int i = 0; i < 2 && skippedAfter > 0; i++) field.JumpAttend(told.Add);
        if (skippedAfter > 0) Assert.Equal(new(0, 5, 0), World.FindTag("amsound")!.LocalPosition);
        Booth.Steps(3);
        Assert.Equal([Shoot_Res_Status.AttendAnim], told);
        Assert.Equal((true, 5), (field.AttendAnimOk, World.FindTag("amsound")!.LocalPosition.Y));
    }

    /// <summary>
    /// A wind of length 1 gives a speed of .001, but 5 gives .002 and .05 gives .0001, so the speed
    /// is kept within limits. The sign of x picks the direction.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 4, .002f, "windcloud")]
    [InlineData(-.05f, 0, 0, .0001f, "windcloudcounterwise")]
    [InlineData(-1, 0, 0, .001f, "windcloudcounterwise")]
    public void CloudsGoWithTheWindAndDontJumpWhenItTurns(float x, float y, float z, float speed, string way)
    {
        var node = new Node("sky", new Node("place", StaticObjectManager.goField)) { Shown = false };
        var sky = node.Add<Machine>();
        sky.Graph = "sky";
        node.Shown = true;
        sky.Play("windcloud", .25f);
        Booth.Steps(1);
        float before = node.LocalAngles.Y;
        var field = Open(2);
        field.windTakeEffect(x, y, z);
        Assert.Equal((speed, way), (sky.Speed, sky.State));
        World.Step();
        // The remainder brings the difference between -180 and 180, so 359 and 0 are one degree
        // apart. At these speeds a frame turns the sky by about a hundredth of a degree, so a leap
        // to another place in the clip would show.
        Assert.InRange(MathF.IEEERemainder(node.LocalAngles.Y - before, 360), -1, 1);
    }

    [Fact]
    public void AFieldOfWalkersKnowsTheirWays()
    {
        var routes = new Node("routes");
        var way = new Node("way", routes);
        Node[] points = [new("far", way), new("near", way)];
        // A way without points still gets its place in the array, with an empty list, so the
        // numbers of the others don't shift.
        _ = new Node("other way", routes);
        var hall = new Node("hall") { Shown = false };
        var field = hall.Add<FactoryPlugin>();
        field.EnemyRoutesRoot = routes;
        hall.Shown = true;
        Assert.Equal((2, 0), (field.EnemyRoutes.Length, field.EnemyRoutes[1].Count));
        Assert.Equal(points, field.EnemyRoutes[0]);
    }

    [Fact]
    public void AFieldFeelsTheWindAndTellsItsLight()
    {
        var field = Open(2);
        field.windTakeEffect(3, 0, 4);
        // The wind (3, 0, 4) is cut down to the length that (1, 0, 1) has, while the weak one
        // below passes unchanged.
        Assert.Equal(MathF.Sqrt(2), Picture.Wind.Length(), 1e-4f);
        field.windTakeEffect(-.05f, 0, 0);
        Assert.Equal(new(-.05f, 0, 0), Picture.Wind);
        field.windTakeEffect(0, 0, 0);
        Assert.True(Picture.Wind != default, "there is always a breath of air");

        var place = StaticObjectManager.goField!.Get<BaseField>()!;
        Assert.Equal((new(1, .96f, .84f), place.Default_Main_Light), (place.sunColor, place.sunDirection));
        // The light is read when a BaseField is added, so a second one is needed to see this sun.
        // The colour is divided by its largest part, 4, and the direction is made one long and
        // turned round to point down.
        place.Node.Add(new Daylight { Sun = Vector3.UnitY * 2, SunColour = new(4, 2, 1) });
        var lit = place.Node.Add<BaseField>();
        Assert.Equal((new(1, .5f, .25f), -Vector3.UnitY), (lit.sunColor, lit.sunDirection));

        place.Node.Shown = false;
        Assert.Equal(default, Picture.Wind);
    }
}
