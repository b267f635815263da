/*
 * Plays small battles through a Booth and checks what a target's row and model decide: whether it
 * counts, how it takes hits, and when it hides, returns, moves or leaves. Most tests name the
 * targets of each round in a string and give one row per target. They call showRoundTarget(0) to
 * begin the first round, then act with Booth.Hit and let game time pass with Booth.Steps. Checks
 * often sit just before and just after the moment of a change, so the lengths of the steps belong
 * to what is tested.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

/// <summary>One target: what its row and its model mean, and what hits do to it.</summary>
public sealed class TargetTests
{
    /// <summary>
    /// Attrib is a set of flags. The expected distances fit 16 and 32 read together as a number
    /// from 0 to 3: 18 is 16 + 2 and gives 1, 48 is 16 + 32 and gives 3, while 64 and 128 add
    /// nothing. In 12, which is 8 + 4, the 4 wins: shots pass, though 8 alone stops them.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(1, 0, true)]
    [InlineData(4, 0, false)]
    [InlineData(8, 0, true)]
    [InlineData(12, 0, false)]
    [InlineData(18, 1, false)]          // a sum lets shots pass
    [InlineData(20, 1, false)]
    [InlineData(36, 2, false)]
    [InlineData(48, 3, true)]
    [InlineData(64, 0, true)]
    [InlineData(128, 0, true)]
    public void AttributesTellHowCloseTheCameraComesAndWhetherShotsEnd(int attrib, int distance, bool stops)
    {
        var target = new TargetObject { m_targetData = new() { Attrib = attrib } };
        Assert.Equal(((TrackDis_Status)distance, stops), (target.distanceLimist, target.IsStopArrowMoving()));
    }

    /// <summary>
    /// The number after the @ in the model's name has to be one of those between the bars of the
    /// mark. An empty mark holds none.
    /// </summary>
    [Theory]
    [InlineData("30|70", 30, true)]
    [InlineData("30|70", 50, false)]
    [InlineData("", 30, false)]
    public void OnlySignsOfTheBattlesDistancesHaveColour(string mark, int distance, bool isOne)
    {
        var sign = new TargetObject { m_targetData = new() { ResourceName = $"cmsdistancesign@{distance}" } };
        Assert.Equal(isOne, sign.theSpecDistance(mark));
    }

    [Fact]
    public void PartsRestUntilSomebodyAims()
    {
        // An & joins targets of the same round. The four rows give a board, a model whose
        // colliders rest, one that is no real target, and a friend.
        using var booth = new Booth("1&2&3&4", new() { ID = 1, Life = 1, Attrib = 2 }, new() { ID = 2, ResourceName = "plain" },
            new() { ID = 3, ResourceName = "scenery" }, new() { ID = 4, ResourceName = "friend" });
        var (board, plain, friend) = (booth[1], booth[2], booth[4]);
        Assert.Equal([true, true, false, true], booth.Targets.targets.Select(t => t.isRealTarget));
        // Parts start switched off here, and a part's name counts from one while its score index
        // counts from zero: "2" gives 1.
        Assert.Equal(["1", "2"], plain.m_objShape.GetAll<Collider>(hidden: true).Where(c => !c.On).Select(c => c.Node.Name));
        Assert.Equal(1, plain.getScoreIndex(plain.m_objShape.Find("2")!.Get<Collider>()));
        Assert.Equal("high", board.transCenter.Name);

        bool Answers(TargetObject target) => target.m_objShape.GetAll<Collider>(hidden: true).TrueForAll(c => c.On);
        booth.Targets.roundCollision(0, true);
        Assert.True(Answers(board) && Answers(plain) && Answers(friend));
        booth.Targets.roundCollision(0, false);
        Assert.True(Answers(board), "only their end takes them out");
        // The same call has two outcomes: the board's colliders go off, the friend's stay on and
        // go on catching shots.
        board.ActivateCollider(false);
        friend.ActivateCollider(false);
        Assert.True(!Answers(board) && Answers(friend), "nobody shoots through the friend");

        // A collider scores only with the controller it belongs to: 5 from the board's own, 0 from
        // the friend's.
        var low = board.targetCtrl!.colliders[1].collider;
        Assert.Equal((5, 0), (board.targetCtrl.GetScore(low), friend.targetCtrl!.GetScore(low)));
        Assert.Same(board, booth.Targets.foundTarget(0, low));
        Assert.Same(board, booth.Targets.FindObject(0, board.ID));
        // Has to come last, since the ID reads as 0 once the shape is gone and the board could no
        // longer be looked up by it.
        board.m_objShape.DestroyNow();
        Assert.Equal((0, true), (board.ID, board.IsDead));
    }

    /// <summary>
    /// Three hits meet three lives. With 2 or 4 the third one kills; with 0 or 8 no life is lost.
    /// The obstacle ends at 1, so one of its three hits cost nothing.
    /// </summary>
    [Theory]
    [InlineData(0, "board", 3, false)]          // immortal
    [InlineData(8, "board", 3, false)]
    [InlineData(2, "board", 0, true)]
    [InlineData(4, "board", 0, true)]
    [InlineData(2, "obstacle", 1, false)]       // falls, and is back at once
    public void HitsTakeOneLifeEach(int attrib, string model, int life, bool dies)
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, Life = 3, Attrib = attrib, ResourceName = model });
        booth.Targets.showRoundTarget(0);
        for (int i = 0; i < 3; i++)
        {
            // Looked at before each hit, so that a target which dies on the first or second fails
            // here.
            Assert.False(booth[1].IsDead);
            Booth.Hit(booth[1], part: i % 2, round: 7);
        }
        // The round of the shot is noted only where a life was lost; otherwise mShootRound stays
        // 0.
        Assert.Equal((life, dies, life == 3 ? 0 : 7), (booth[1].Life, booth[1].IsDead, booth[1].mShootRound));
    }

    [Fact]
    public void WhatCountsForNothingHurtsNobody()
    {
        // One life and Attrib 2 would let a board die of this hit, so it is the model that makes
        // the difference.
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, Life = 1, Attrib = 2, ResourceName = "scenery" });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[1]);
        Assert.False(booth[1].IsDead);
    }

    [Fact]
    public void ShotsLeaveNothingOfWhatTheyGoThrough()
    {
        using var booth = new Booth("1&2", new() { ID = 1, Life = 1, Attrib = 4 }, new() { ID = 2, Life = 1, Attrib = 2 });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[1]);
        Booth.Hit(booth[2]);
        // 1.9 and then .2 seconds enclose the 2 seconds after which a fallen target with Attrib 4
        // is hidden.
        Booth.Steps(1.9);
        Assert.True(booth[1].m_objShape.IsShown, "its end can be seen");
        Booth.Steps(.2);
        Assert.False(booth[1].m_objShape.IsShown);
        Assert.True(booth[2].m_objShape.IsShown, "others stay until their round begins anew");
        booth.Targets.showRoundTarget(0);
        Assert.False(booth[2].m_objShape.IsShown);
    }

    [Fact]
    public void WhoComesBackStandsWhereItStood()
    {
        // Target 2 hangs from the node "high" of target 1, so its place is a sum: 4 + 1 = 5 along
        // X. Its 4 hides it after its end, its 8 lets it come back.
        using var booth = new Booth("1", new() { ID = 1, PosX = 4, Child = "2", cNode = "high" },
            new() { ID = 2, Life = 1, Attrib = 4 + 8, PosX = 1 });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[2]);
        Assert.Null(booth[2].m_objShape.Parent);            // it stays where it fell
        // Shorter than the 2 seconds until a fallen target hides, so the return happens while that
        // is still to come. The 3 seconds further down go past it: a hiding left over from the
        // first end would show there.
        Booth.Steps(.5);
        booth.Targets.showRoundTarget(0);
        Assert.Equal(("high", new Vector3(5, 3, 0)), (booth[2].m_objShape.Parent!.Name, booth[2].getWorldPos()));
        Booth.Steps(3);
        Assert.True(booth[2].m_objShape.IsShown, "nothing of its first end is left");
    }

    [Fact]
    public void AnythingMayKillATargetAsAShotDoes()
    {
        using var booth = new Booth("1&2", new() { ID = 1, Life = 1, Attrib = 2 }, new() { ID = 2, ResourceName = "plain" });
        booth.Targets.showRoundTarget(0);
        // Without any shot, Killed both ends the target and returns a result with its ID and
        // score. For target 2, whose row sets neither Life nor Attrib, it returns null.
        var hit = booth[1].Killed(0, 0, -5)!;
        Assert.Equal((booth[1].ID, 15, true), (hit.id, hit.hitScore, booth[1].IsDead));
        Assert.Null(booth[2].Killed(0, 0, 1));
    }

    // ---------------------------------------------------------------- explosions

    [Fact]
    public void ADrumTakesItsRoundWithItAndOtherDrumsToo()
    {
        // Ten units lie between neighbours, so 5 stands as near to drum 4 as 2 does to drum 1, and
        // yet stays whole.
        TargetDataDefine Row(int id, string model, int attrib = 2) =>
            new() { ID = id, ResourceName = model, Attrib = attrib, Life = 3, PosX = id * 10 };
        // The bar begins a second round: target 7 is a board like 2, but not in the round of the
        // drums.
        using var booth = new Booth("1&2&3&4&5&6|7", Row(1, "drum"), Row(2, "board"), Row(3, "board", attrib: 0), Row(4, "drum"),
            Row(5, "scenery"), Row(6, "plain"), Row(7, "board"));
        booth.Targets.showRoundTarget(0);
        // Switches on the resting parts of 6 too, so it isn't spared merely for being out of reach
        // of collisions.
        booth.Targets.roundCollision(0, true);
        // One hit is now enough for the first drum. Target 4 still has three lives and dies all
        // the same, which only the explosion can bring about.
        booth[1].Life = 1;
        Booth.Hit(booth[1]);
        Assert.Equal([true, true, false, true, false, false, false], booth.Targets.targets.Select(t => t.IsDead));
        Assert.Equal([1, 3, 3, 3], new[] { 3, 5, 6, 7 }.Select(id => booth[id].Life));        // one is immortal, the rest was never reached
    }

    // ---------------------------------------------------------------- leaving

    [Theory]
    [InlineData(1, .5f)]
    [InlineData(3, 2.25f)]              // the wait before the movement stays as long as it is
    public void ASpeedChangesTheTimeUntilATargetLeaves(float left, float then)
    {
        var controller = new TargetController();
        controller.DestoryDelay(left, () => { });
        controller.OnSpeedChanged(2, 2, .5f);
        Assert.Equal(then, controller._destoryCD);
    }

    [Fact]
    public void ATargetLeavesWhenItsMovementIsOver()
    {
        // The movement takes about 2 seconds at normal speed. With a wait of 1 and double speed it
        // is over after 1 + 2 / 2 = 2 seconds, between the two checks.
        var row = new TargetDataDefine
        {
            ID = 1, Life = 1, Attrib = 2, ResourceName = "leaver", CtrlAniFileName = "move", CtrlAniStartDelay = 1, CtrlAniSpeed = 2,
        };
        using var booth = new Booth("1", row);
        booth.Targets.showRoundTarget(0);
        Booth.Steps(1.9);
        Assert.Equal((false, 0), (booth[1].IsDead, booth.Left));
        Booth.Steps(.2);
        Assert.Equal((true, false, 1), (booth[1].IsDead, booth[1].m_objShape.IsShown, booth.Left));

        row.Attrib = 8;                         // comes back, and leaves again
        using var again = new Booth("1", row);
        again.Targets.showRoundTarget(0);
        Booth.Steps(2.1);
        Assert.Equal((false, 1), (again[1].IsDead, again.Left));
        // Comes to 4.1 seconds, just past the end of a second turn of 2 seconds.
        Booth.Steps(2);
        Assert.Equal(2, again.Left);
        row.Attrib = 2;

        using var other = new Booth("1", row);
        other.Targets.showRoundTarget(0);
        Booth.Hit(other[1]);
        // Well past the 2 seconds at which it would have left, had it not been hit.
        Booth.Steps(3);
        Assert.Equal(0, other.Left);            // the battle has scored it already
    }

    [Fact]
    public void ALeavingTargetIsHeldSlowedAndNeverLeavesWhenItDoesNotMove()
    {
        TargetDataDefine Row(int id) => new() { ID = id, Life = 1, Attrib = 2, ResourceName = "leaver", CtrlAniFileName = "move" };
        using var booth = new Booth("1&2", Row(1), Row(2));
        // Set before showRoundTarget, which starts the movement. At speed 0 it has no end, so
        // target 2 must still be there when target 1 has left.
        booth[2].m_targetData.CtrlAniSpeed = 0;
        booth.Targets.showRoundTarget(0);
        Booth.Steps(1);
        booth.Targets.OnPauseOrStart(0, 0);
        Booth.Steps(5);
        booth.Targets.OnPauseOrStart(0, 1);
        booth.Targets.ChangeRoundAnimSpeed(0, .5f);
        Booth.Steps(1);                                     // counts for half
        booth.Targets.ChangeRoundAnimSpeed(0, 1);
        // 1 second, none while held, half of 1, and .4 make 1.9 of the 2 seconds. The last .2
        // bring 2.1.
        Booth.Steps(.4);
        Assert.Equal(0, booth.Left);
        Booth.Steps(.2);
        Assert.Equal((1, true, false), (booth.Left, booth[1].IsDead, booth[2].IsDead));
    }

    [Fact]
    public void ATargetWithAMachineOfItsOwnEntersWhenItIsTold()
    {
        using var booth = new Booth("77", new TargetDataDefine { ID = 77 });
        var machine = booth[77].animator!;
        // A leftover from earlier play: showing the round has to set it back to 0.
        machine.Set("HitCount", 3);
        booth.Targets.showRoundTarget(0);
        Assert.Equal(("Stands", 0), (machine.State, machine.Get("HitCount")));
        machine.Set("PlayAdmission", true);
        Booth.Steps(.1);
        Assert.Equal("Admission", machine.State);
        Booth.Steps(5);
        Assert.Equal("Stands", machine.State);          // and not a second time
    }

    [Fact]
    public void AMovementWaitsGoesOnAndIsHeld()
    {
        // At full speed the movement covers about 10 units a second. Target 1 runs at half of
        // that, target 2 waits a second first.
        using var booth = new Booth("1&2", new() { ID = 1, Life = 1, Attrib = 2, CtrlAniFileName = "move", CtrlAniSpeed = .5f },
            new() { ID = 2, Life = 1, Attrib = 2, CtrlAniFileName = "move", CtrlAniStartDelay = 1 });
        float[] Places() => [.. booth.Targets.targets.Select(t => MathF.Round(t.transCenter.Position.X, 1))];
        booth.Targets.showRoundTarget(0);
        Booth.Steps(.5);
        booth.Targets.OnPauseOrStart(0, 0);
        float[] held = Places();
        Assert.Equal(0, held[1]);
        Assert.InRange(held[0], 2.2f, 2.7f);
        Booth.Steps(2);
        Assert.Equal(held, Places());
        booth.Targets.OnPauseOrStart(0, 1);
        Booth.Steps(1);
        // Target 1 has moved for 1.5 seconds at 5 a second: about 7.5. Target 2 has moved for 1.5
        // - 1 = .5 seconds at 10 a second: about 5.
        Assert.InRange(Places()[0], 7.2f, 7.7f);
        Assert.InRange(Places()[1], 4.5f, 5.3f);

        booth.Targets.PauseRoundAnim(0);        // while a shot flies
        held = Places();
        Booth.Steps(1);
        Assert.Equal(held, Places());
        // Showing the round again ends the pause, and the movement goes on from where it was held:
        // .5 seconds at twice 5 a second add about 5.
        booth.Targets.showRoundTarget(0);
        booth.Targets.ChangeRoundAnimSpeed(0, 2);
        Booth.Steps(.5);
        Assert.InRange(Places()[0] - held[0], 4.7f, 5.3f);
    }

    // ---------------------------------------------------------------- shots

    [Fact]
    public void AShotKnowsWhatItHit()
    {
        using var booth = new Booth("1&2", new() { ID = 1, ResourceName = "obstacle" }, new() { ID = 2 });
        var shot = Booth.Shot();
        Assert.Equal((1f, 1f, false, null), (shot.hitTime, shot.totalTime, shot.getHited, shot.getFinalHitTarget()));
        // Target 2 is hit first and the obstacle last, so the final result must be the second in
        // the list.
        foreach (int id in (int[])[2, 1])
        {
            var collider = booth[id].targetCtrl!.colliders[0].collider;
            // One unit beside the collider's node, which hitRelPos has to give back as the bare
            // offset.
            shot.listResults.Add(ShootResult.GetData(booth[id].ID, default, collider.Node.Position + Vector3.UnitX, 0, -1, 0, collider));
        }
        Assert.Equal(Vector3.UnitX, shot.listResults[0].hitRelPos);
        Assert.Same(shot.listResults[1], shot.getFinalHitTarget());
        Assert.Same(shot.listResults[1], shot.GetObstacleHitTarget());
        // IsHitEnemy returns the obstacle's result, although the target that is now a Blast was
        // hit before it.
        booth[2].mMonsterType = Global.MonsterType.Blast;
        Assert.Same(shot.listResults[1], shot.IsHitEnemy());

        shot.anaylise(booth.Targets);
        Assert.False(shot.isFriutHitted);
        booth[1].aniPlayer = booth[1].m_objShape.Add<ExplodingFruit>();
        // The flag is worked out anew by anaylise: false until the aniPlayer of a target that was
        // hit is an ExplodingFruit.
        shot.anaylise(booth.Targets);
        Assert.True(shot.isFriutHitted);
    }
}
