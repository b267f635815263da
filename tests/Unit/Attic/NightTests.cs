/*
 * Checks how rooms and waves are drawn by chance and how an enemy chooses a blow and turns. Chance
 * is seeded, so the draws are the same in each run and can be held to narrow ranges. The enemy's
 * cases hang an EnemyCtrl on a node of its own, and the turn is a routine that needs world steps
 * to get to its end.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class NightTests : FreshWorld
{
    [Fact]
    public void RoomsAndWavesByLot()
    {
        Chance.Seed(4);
        Assert.Empty(BattleRoomManager.GetRoomList(0, [7]));
        // Rooms are drawn with repetition, so one kind can fill three places.
        Assert.Equal([7, 7, 7], BattleRoomManager.GetRoomList(3, [7]));
        // The weights are percentages: of 4000 draws 30% are about 1200 and 50% about 2000. The
        // 20% left over come out as 0, which the sum below counts in.
        var drawn = Enumerable.Range(0, 4000).Select(static _ => BattleRoomManager.GetRandomValue(new Dictionary<int, int> { [5] = 30, [7] = 50 })).CountBy(static room => room).ToDictionary();
        Assert.InRange(drawn[5], 1100, 1300);
        Assert.InRange(drawn[7], 1900, 2100);
        Assert.Equal(4000, drawn[5] + drawn[7] + drawn[0]);
        List<int> wave = [1, 2, 3, 4];
        // A range of 1 leaves only the front as a place, so 9, put in after 8, stands before it.
        BattleRoomManager.RandomInsert(wave, [8, 9], rangeCount: 1);
        Assert.Equal([9, 8, 1, 2, 3, 4], wave);
        Assert.Equal((new(1, 2.5f, 3), default, default),
            (BattleRoomManager.GetVecterFromStr("1&2.5&3"), BattleRoomManager.GetVecterFromStr("1&2"), BattleRoomManager.GetVecterFromStr("")));
    }

    /// <summary>He looks along -Z from 0, where his right is -X.</summary>
    [Theory]
    [InlineData(0, -10, Drill.AttackState.StandAttackFront)]
    [InlineData(5, -10, Drill.AttackState.StandAttackFront)]
    [InlineData(-9, -10, Drill.AttackState.StandAttackSideRight)]
    [InlineData(9, -10, Drill.AttackState.StandAttackSideLeft)]
    [InlineData(-1, 10, Drill.AttackState.StandAttackSideRight)]
    public void ASoldierStrikesToASide(float x, float z, Drill.AttackState strikes)
    {
        var soldier = new EnemyCtrl();
        new Node("soldier").Add(soldier);
        // The border between front and side lies between 27 degrees, as for (5, -10), and 42, as
        // for (-9, -10). Someone almost behind him still counts as at his side.
        Assert.Equal(strikes, soldier.GetAttack(new(x, 3, z)));
    }

    [Theory]
    [InlineData(true, 0, 1)]
    [InlineData(false, 1, 0)]
    public void SomethingTurnsUntilItShowsThere(bool isTowardZ, float x, float z)
    {
        var (soldier, arrow) = (new EnemyCtrl(), new Node("arrow") { LocalAngles = new(0, 70, 0) });
        new Node("soldier").Add(soldier);
        bool isThere = false;
        soldier.Start(soldier.RotateToward(new(0, 5, 20), arrow, isTowardZ, () => isThere = true));
        Steps(300);
        Assert.True(isThere);
        // The height of 5 must not tilt the arrow: aimed at (0, 5, 20) itself, its Z would be only
        // .97 and miss the tolerance.
        Assert.Equal(1, isTowardZ ? arrow.Forward.Z : arrow.Right.Z, .01f);
        Assert.Equal((x, z), (MathF.Round(arrow.Forward.X) == 0 ? 0 : 1, MathF.Round(arrow.Forward.Z)));
    }
}
