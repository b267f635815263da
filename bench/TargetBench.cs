/*
 * Times two things on a loaded field: making a TargetManager with sixty moving targets, and a step
 * of the world while some of them fall. The setup loads the scene and fills DataManager before it
 * calls Make, which loads the level by its number. The manager kept in targets serves Step; Load
 * makes another beside it and removes that one's node again.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using vettle;

namespace Bench;

/// <summary>Sixty targets on a field, all of them moving: how long they take to load, and a step while forty pieces or more fall.</summary>
[MemoryDiagnoser]
public class TargetBench
{
    const int Level = 900, Count = 60, Broken = 4;
    const int Falls = 90;                       // steps until they lie
    static readonly string[] models = ["bottle1", "Vase_1", "fruit_watermelon", "plate_1", "quadcopter_circle"];
    static readonly string[] ways = ["slide", "drift", "bob", "float", "swing"];

    ShootMediator mediator = null!;
    TargetManager targets = null!;
    BaseField field = null!;
    int step;

    [GlobalSetup]
    public void Open()
    {
        World.Reset();
        Content.Open();
        Fields.Know(typeof(SplashView).Assembly);
        Scenes.Load("Bake_Military2");
        field = World.Find("GoField")!.Get<BaseField>()!;
        var tables = new TableData();
        int[] ids = [.. Enumerable.Range(1, Count)];
        tables.Level.Add(new() { ID = Level, fov = 50, roundTargetIds = string.Join('&', ids) });
        foreach (int id in ids)
        {
            // The grid comes from the id: id % 10 gives the column, from -15.75 to 15.75, and the
            // whole-number division id / 10 the row, so that id 37 stands at 8.75, 15.5.
            tables.TargetData.Add(new()
            {
                ID = id, ResourceName = models[id % 5], Life = 1, Attrib = 2 + 8, Scale = 1,
                CtrlAniFileName = ways[id % 5], CtrlAniSpeed = 1,
                PosX = (id % 10 - 4.5f) * 3.5f, PosY = 2 + id / 10 * 4.5f, PosZ = 56,
            });
            tables.TargetGroup.Add(new() { ID = id, GroupID = Level, TargetID = id });
        }
        tables.Index();
        DataManager.Instance.csvData = tables;
        mediator = new(new("screen"))
        {
            challenge = new() { ID = Level }, CurPlayer = new() { choosenFieldID = Level }, baseView = new(),
        };
        targets = Make();
        targets.showRoundTarget(0);
        targets.roundCollision(0, true);
    }

    TargetManager Make()
    {
        // The new node replaces the one in baseView, so Load destroys its own and not the one from
        // the setup.
        mediator.baseView.transTarget = new(TargetManager.GroupName);
        var made = new TargetManager(mediator);
        made.load(Level, "", field, 0);
        return made;
    }

    [Benchmark]
    public void Load()
    {
        Make();
        mediator.baseView.transTarget.DestroyNow();
        World.Step(draw: false);                // what it had around goes, too
    }

    [Benchmark]
    public void Step()
    {
        if (step++ % Falls == 0)
        {
            targets.showRoundTarget(0);
            targets.roundCollision(0, true);
            // step is one higher by now, but the division drops that: step 1 breaks targets 0 to
            // 3, step 91 breaks 4 to 7, and after 15 rounds it begins at 0 again.
            for (int i = 0; i < Broken; i++) targets.targets[(step / Falls * Broken + i) % Count].Killed(0, 0, 1);
        }
        World.Step(draw: false);
    }
}
