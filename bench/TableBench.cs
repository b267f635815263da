/*
 * Measures how fast TableData.Read turns a byte array back into tables. The setup fills the tables
 * of 473 levels and writes them once into file; the benchmark then parses those same bytes on each
 * call, so that writing isn't timed.
 */
using BenchmarkDotNet.Attributes;
using vettle;

namespace Bench;

/// <summary>Reads the tables of a whole campaign.</summary>
[MemoryDiagnoser]
public class TableBench
{
    byte[] file = null!;

    [GlobalSetup]
    public void Write()
    {
        var tables = new TableData();
        for (int level = 1; level <= 473; level++)
        {
            tables.Level.Add(new() { ID = level, roundTargetIds = "10001&10002&10003&10004", coinsStar1 = 80, fov = 50, requireItems = [901, 902] });
            tables.ChallengeData.Add(new() { ID = level, ConstraintValue = 9, Condition = [10, 20, 30] });
            tables.FieldData.Add(new() { ID = level, DefaultPlayerPos = [0, 0, 0], Mark = "30|50|70" });
            for (int i = 1; i <= 16; i++)
            {
                // Ids stay unique across levels because i ends at 16, far below the factor: level
                // 2 with i = 3 gives 20003.
                int id = level * 10000 + i;
                tables.TargetData.Add(new()
                {
                    ID = id, ResourceName = "bottle1", Life = 1, PosX = i, PosY = 2, PosZ = 60, CtrlAniFileName = "drift", Scale = 1, CtrlAniSpeed = 1,
                });
                tables.TargetGroup.Add(new() { ID = id, GroupID = level, TargetID = id });
            }
        }
        file = tables.Write();
    }

    [Benchmark]
    public TableData Read() => TableData.Read(file);
}
