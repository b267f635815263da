/*
 * Plays whole rounds against a Booth, which is made from a text of rounds and the rows of its
 * targets. The usual course is showRoundTarget to bring a round in, Booth.Hit and Booth.Steps to
 * let things happen, showRoundTarget or GoOn to bring in successors, and checkRoundTarget to ask
 * whether the round is over. Targets can carry others (Child, cNode) or name one that follows them
 * (DieRule, ReID), and most tests are about how these two mix with rounds, pauses and time.
 */
using System.Numerics;
using Engine;
using vettle;
using Xunit;

namespace Unit;

/// <summary>All targets of a battle: how they are loaded, and how rounds begin and end.</summary>
public sealed class RoundTests
{
    /// <summary>
    /// A bar parts rounds and an ampersand parts targets. An empty round still counts, so 104 is in
    /// round 3, and a target named twice stays in the round that named it first.
    /// </summary>
    [Theory]
    [InlineData("101&102|103||104", "101:0 102:0 103:1 104:3")]
    [InlineData("7&x|7&8", "7:0 8:1")]          // what makes no sense is left out
    [InlineData("", "")]
    [InlineData(null, "")]
    public void LevelsTellWhichRoundATargetBelongsTo(string? text, string rounds) =>
        Assert.Equal(rounds, string.Join(' ', RoundTarget.GetRoundTargetDict(text).Select(r => $"{r.Key}:{r.Value}")));

    [Fact]
    public void TargetsHangOnOthersAndCountForTheirDepth()
    {
        // Child and cNode are lists that go together by place: 2 hangs on the node high, x is no
        // number and is passed over, and 3 has an empty name and so hangs on the centre. Target 4
        // has no model to load and is left out altogether.
        using var booth = new Booth("1&4", new() { ID = 1, PosZ = 40, PosX = 3, Child = "2#x#3", cNode = "high##" },
            new() { ID = 2, PosZ = 300 }, new() { ID = 3 }, new() { ID = 4, PosZ = 25, ResourceName = "missing" });
        Assert.Equal([1, 2, 3], booth.Targets.targets.Select(t => t.m_targetData.ID));
        Assert.Same(booth[1], booth[2].FatherObj);
        Assert.Equal("high", booth[2].m_objShape.Parent!.Name);
        // Positions add up along the chain: z is 40 + 300, x is the father's 3, and the height
        // comes from the node high.
        Assert.Equal(new Vector3(3, 3, 340), booth[2].getWorldPos());
        Assert.Same(booth[1].transCenter, booth[3].m_objShape.Parent);
        Assert.Equal((340, 40, 360), (booth.Targets.Max_Target_Z, booth.Targets.Min_Target_Z, booth.Targets.Max_Tractor_Z));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void AnotherOneTakesTheirPlace(int rule)
    {
        // The two name each other, so following ReID blindly would never end.
        using var booth = new Booth("1", new() { ID = 1, Life = 1, Attrib = 2, DieRule = rule, ReID = 2 },
            new() { ID = 2, Life = 1, Attrib = 2, DieRule = rule, ReID = 1, PosX = 5 });
        Assert.Equal((2, true), (booth.Targets.targets.Count, booth[1].nextTarObj == booth[2] && booth[2].prevTarObj == booth[1]));
        booth.Targets.showRoundTarget(0);
        Assert.True(booth[2].getWorldPos().Y < -40, "it waits out of sight");
        Assert.True(booth[1].prevTarObj == null && booth[1].getWorldPos().Y == 0, "the first one doesn't, though the last one names it");
        Booth.Hit(booth[1]);
        // A hit alone doesn't bring the next one in; the round has to be shown again.
        booth.Targets.showRoundTarget(0);
        Assert.Equal(5, booth[2].getWorldPos().X);
        Assert.True(booth[2].m_objShape.IsShown && !booth[1].m_objShape.IsShown);
        Assert.False(booth.Targets.checkRoundTarget(0));
        Booth.Hit(booth[2]);
        Assert.True(booth.Targets.checkRoundTarget(0));
    }

    [Fact]
    public void WhatHangsOnWhoFallsLandsOnTheGroundAndCountsAsFallen()
    {
        using var booth = new Booth("1", new() { ID = 1, Life = 1, Attrib = 2, Child = "2" }, new() { ID = 2, Life = 1, Attrib = 2, Child = "3" },
            new() { ID = 3, Life = 1, ResourceName = "stand" });
        // The box is 2 high around y -10, so its top is at -9, where the lowest part of the fallen
        // target must come to rest.
        new Node("ground") { LocalPosition = new(0, -10, 0), Layer = Layers.Number("Ground") }.Add(new BoxCollider { Size = new(50, 2, 50) });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[1]);
        // Only the first was hit, but the second must fall too for the round to be over, and it
        // counts at once, before it has landed.
        Assert.True(booth.Targets.checkRoundTarget(0));
        Booth.Steps(1);
        Assert.Equal((-9, true), (MathF.Round(booth[2].targetCtrl!.colliders.Min(static part => part.collider.Bounds.Low.Y), 2), booth[2].m_objShape.IsShown));
        Booth.Steps(1.5);
        Assert.True(booth.Targets.targets.TrueForAll(static t => !t.m_objShape.IsShown || t.m_targetData.ID == 1));
    }

    [Fact]
    public void WhatHangsOnItselfHangsOnce()
    {
        // Loading has to notice that a target is already there, or the two would load each other
        // without end.
        using var booth = new Booth("1", new() { ID = 1, Child = "2" }, new() { ID = 2, Child = "1" });
        Assert.Equal([1, 2], booth.Targets.targets.Select(t => t.m_targetData.ID));
    }

    [Fact]
    public void AnHeirComesOnceAndBelongsToTheSameRound()
    {
        using var booth = new Booth("1|2", new() { ID = 1, Life = 1, Attrib = 2 },
            new() { ID = 2, Life = 1, Attrib = 2, ResourceName = "leaver", CtrlAniFileName = "move", DieRule = 4, ReID = 3 },
            new() { ID = 3, Life = 1, Attrib = 2 });
        booth.Targets.showRoundTarget(1);
        // The second target goes by itself when its clip is over, without a shot.
        Booth.Steps(2.1);
        // The text of rounds doesn't name target 3, so its round comes from the one it follows.
        Assert.Equal((1, 1), (booth[3].round, booth.Left));
        // Showing the round once more must not make a second heir.
        booth.Targets.showRoundTarget(1);
        Assert.Equal([3], booth.Targets.GetRoundTargets(1).Select(t => t.m_targetData.ID));
    }

    [Fact]
    public void HeirsEndWhereTheyWouldComeBackToTheFirst()
    {
        using var booth = new Booth("1", new() { ID = 1, Life = 1, Attrib = 2, DieRule = 4, ReID = 2 },
            new() { ID = 2, Life = 1, Attrib = 1, DieRule = 4, ReID = 1 });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[1]);
        booth.Targets.showRoundTarget(0);
        // Target 2 stands in for 1, and its own ReID back to 1 is not followed. The round is over
        // though 2 was not hit.
        Assert.Equal((2, true), (booth.Targets.targets.Single().m_targetData.ID, booth.Targets.checkRoundTarget(0)));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void WhatHangsOnASuccessorComesWithIt(int rule)
    {
        using var booth = new Booth("1&4", new() { ID = 1, Life = 1, Attrib = 2, DieRule = rule, ReID = 2 },
            new() { ID = 2, Life = 1, Attrib = 2, Child = "3", cNode = "high" },
            new() { ID = 3, Life = 1, Attrib = 2, ResourceName = "leaver", CtrlAniFileName = "move" },
            new() { ID = 4, Life = 1, Attrib = 2, ResourceName = "drum", PosX = 9 });
        booth.Targets.showRoundTarget(0);
        // The round is made solid, halted and started again while the successor is still waiting,
        // so it has to catch up with this when it comes.
        booth.Targets.roundCollision(0, true);
        booth.Targets.OnPauseOrStart(0, 0);
        booth.Targets.OnPauseOrStart(0, 1);
        // Longer than the leaver's clip lasts. If target 3 used up its time while waiting, it
        // would be gone before it was seen.
        Booth.Steps(3);
        // The drum's explosion takes target 1 with it, and its successor must not be caught by the
        // same blast.
        Booth.Hit(booth[4]);
        Assert.Equal((true, 0), (booth[1].IsDead, booth.Left));
        booth.Targets.GoOn(0);
        Assert.True(booth[2] is { IsDead: false, m_objShape.IsShown: true }, "no explosion has reached it");
        Assert.True(booth[3] is { IsDead: false, m_objShape.IsShown: true } && booth[3].targetCtrl!.colliders[0].collider.On);
        Booth.Steps(2.1);
        Assert.True(booth[3].IsDead, "its time begins when it comes");
    }

    [Fact]
    public void InWavesAShotHoldsNothingForGood()
    {
        using var booth = new Booth("1&2&4", new() { ID = 1, Life = 1, Attrib = 2, CtrlAniFileName = "move", ResourceName = "leaver" },
            new() { ID = 2, Life = 1, Attrib = 2, DieRule = 4, ReID = 3 }, new() { ID = 3, Life = 1, Attrib = 2 },
            new() { ID = 4, Life = 1, Attrib = 2, DieRule = 2, ReID = 5 }, new() { ID = 5, Life = 1, Attrib = 2, PosX = 7 });
        booth.Targets.showRoundTarget(0);
        Booth.Steps(1);
        // The round is held before the hits, and GoOn lets it run again. Until then neither the
        // clip nor the time of target 1 may move.
        booth.Targets.PauseRoundAnim(0);
        float held = booth[1].transCenter.Position.X;
        Booth.Hit(booth[2]);
        Booth.Hit(booth[4]);
        Booth.Steps(3);
        Assert.Equal((held, false), (booth[1].transCenter.Position.X, booth[1].IsDead));
        booth.Targets.GoOn(0);
        Booth.Steps(.5);
        // Half a second at about ten units a second, counted from where it was held and not from
        // where it would have been.
        Assert.InRange(booth[1].transCenter.Position.X - held, 4.5f, 5.5f);
        Assert.True(booth[3].m_objShape.IsShown && booth[5].getWorldPos().X == 7, "who fell is followed");
        // The clip has now run for 1 + .5 + .6 seconds. The three seconds of the pause don't
        // count.
        Booth.Steps(.6);
        Assert.True(booth[1].IsDead, "its time was held, too");
    }

    [Fact]
    public void ARoundIsOverWhenNobodyComesBack()
    {
        using var booth = new Booth("1&3", new() { ID = 1, Life = 1, Attrib = 2, DieRule = 4, ReID = 2 },
            new() { ID = 2, Life = 1, Attrib = 2 }, new() { ID = 3, ResourceName = "friend" });
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[1]);
        Assert.False(booth.Targets.checkRoundTarget(0));
        booth.Targets.showRoundTarget(0);
        // The heir is put at the end of the list, behind the friend who was there from the start.
        Assert.Equal([3, 2], booth.Targets.GetRoundTargets(0).Select(t => t.m_targetData.ID));
        Assert.True(booth[2].m_objShape.IsShown);
        booth.Targets.showRoundTarget(0);
        Booth.Hit(booth[2]);
        Assert.True(booth.Targets.checkRoundTarget(0), "the friend need not be shot");
        // A round that doesn't exist counts as over.
        Assert.True(booth.Targets.checkRoundTarget(5));
        Assert.Equal([booth[3]], booth.Targets.FoundObstacleTarget(0));
        Assert.Equal([booth[3]], booth.Targets.FoundPromptTarget(0));
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void TheDeadComeBackOrStayAway(int attrib, bool comes)
    {
        // Each case starts with a dead target. With attrib 8 it is raised with its full life of 2,
        // with 1 it stays dead.
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, Life = 2, Attrib = attrib });
        (booth[1].IsDead, booth[1].Life) = (true, attrib == 0 ? 2 : 0);
        booth.Targets.showRoundTarget(0);
        Assert.Equal((comes, !comes), (booth[1].m_objShape.IsShown, booth[1].IsDead));
        if (comes) Assert.Equal(2, booth[1].Life);
    }

    [Fact]
    public void SomeShowThemselvesOneAtATime()
    {
        var rows = Enumerable.Range(1, 3).Select(i => new TargetDataDefine { ID = i, Life = 1, Attrib = 64 });
        using var booth = new Booth("1&2&3", [.. rows]);
        // The order is mixed, so the test compares sorted numbers here and goes by places in this
        // list from now on.
        var all = booth.Targets.roundRandomTargets[0];
        Assert.Equal([1, 2, 3], all.Select(t => t.m_targetData.ID).Order());
        // Each showing passes the turn to the next place and wraps round at the end. The first
        // showing already moves on from place 0 to 1.
        foreach (int turn in (int[])[1, 2, 0])
        {
            booth.Targets.showRoundTarget(0);
            Assert.Equal(turn, all.FindIndex(t => !t.IsWait));
        }
        all[1].IsDead = true;
        booth.Targets.showRoundTarget(0);
        Assert.Equal((2, true), (all.FindIndex(t => !t.IsWait && !t.IsDead), all[1].IsDead));       // the dead one's turn is no turn
    }

    [Fact]
    public void ShotsGoThroughSomeTargets()
    {
        using var booth = new Booth("1&2|3", new() { ID = 1, Life = 1, Attrib = 4 },
            new() { ID = 2, Life = 1, Attrib = 2 }, new() { ID = 3 });
        // Of the three rounds asked for, 0 has a target with attrib 4, 1 has none and 2 doesn't
        // exist.
        Assert.Equal([true, false, false], Enumerable.Range(0, 3).Select(booth.Targets.isInteractive));
        booth.Targets.roundCollision(0, true);
        // Takes back the collision for the target with attrib 4 alone; the other stays solid.
        booth.Targets.roundInteractiveCollision(0, false);
        Assert.Equal([false, true], booth.Targets.GetRoundTargets(0).Select(t => t.targetCtrl!.colliders[0].collider.On));
    }

    [Fact]
    public void OneWallStopsAllMisses()
    {
        Content.Open();
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, PosZ = 500 });
        booth.Group.LocalPosition = new(0, 12, 0);
        var wall = booth.Targets.missColl!;
        Assert.Same(wall, MissCollider.ctorOne());
        Assert.Equal(new(0, 12, 630), wall.Node.Position);
        // A slanted ray: at z 630 it is 567 to the side and 126 up, so the wall has to be far
        // wider than the targets.
        Assert.True(Physics.Ray(default, new(.9f, .2f, 1), 2000, out var hit));
        Assert.Equal("miss", hit.Collider.Node.Tag);
        // The wall is kept for all callers, and a reset of the world has to drop it, or the next
        // one would get a dead node.
        World.Reset();
        Assert.NotSame(wall, MissCollider.ctorOne());

        using var narrow = new Booth(35, "1", new TargetDataDefine { ID = 1, PosZ = 500 });
        Assert.InRange(narrow.Targets.missColl!.Node.Position.Z, narrow[1].getWorldPos().Z + 100, 2000);
    }

    [Fact]
    public void WhatHasCarriedARoundGoesWithItUnlessItStandsInTheNextOne()
    {
        using var booth = new Booth("1&2&3|4&5", new() { ID = 1, ResourceName = "stand" }, new() { ID = 2, ResourceName = "drum" },
            new() { ID = 3, ResourceName = "stand", PosX = 9 }, new() { ID = 4, ResourceName = "stand" }, new() { ID = 5, ResourceName = "stand", PosX = 8 });
        bool[] Shown() => [.. booth.Targets.targets.Select(t => t.m_objShape.IsShown)];
        booth.Targets.showRoundTarget(0);
        booth.Targets.PopDown(0);
        Booth.Steps(.5);
        // Target 4 is the same model in the same place as 1, so it takes over at once. Target 3
        // goes, since 5 stands at 8 and not at 9, and the drum stays.
        Assert.Equal([false, true, false, true, false], Shown());
        booth.Targets.showRoundTarget(1);
        booth.Targets.PopUp(1);
        Assert.Equal([false, true, false, true, true], Shown());
        // What was already there keeps its full size, and what is new starts tiny and grows.
        Assert.Equal([1, .001f], booth.Targets.targets.Skip(3).Select(t => t.m_objShape.LocalScale.X));
    }

    [Fact]
    public void WhatCarriesTargetsComesOnceAndOnlyTheyAreNew()
    {
        using var booth = new Booth("1|3", new() { ID = 1, ResourceName = "turner", CtrlAniFileName = "turns", Child = "2", cNode = "first" }, new() { ID = 2, Life = 1, Attrib = 4 },
            new() { ID = 3, ResourceName = "turner", CtrlAniFileName = "turns", Child = "4", cNode = "last" }, new() { ID = 4, Life = 1, Attrib = 4 });
        float[] Sizes() => [.. booth.Targets.targets.Select(static t => t.m_objShape.IsShown ? t.m_objShape.LocalScale.X : 0)];
        booth.Targets.ShowPlace();
        // Before the round begins the carrier alone is there, without the target on it.
        Assert.Equal([1, 0, 0, 0], Sizes());
        booth.Targets.showRoundTarget(0);
        booth.Targets.PopUp(0);
        Assert.Equal([1, .001f, 0, 0], Sizes());
        Booth.Steps(.9);
        booth.Targets.PopDown(0);
        // The next carrier is of the same kind in the same place, so it replaces the first in the
        // same moment, at full size.
        Assert.Equal([0, 0, 1, 0], Sizes());
        Booth.Steps(.1);
        Assert.InRange(booth[3].FindNode("way").LocalPosition.X, .5f, .9f);        // on its way back from where the other one was
        Booth.Steps(.9);
        Assert.Equal(0, booth[3].FindNode("way").LocalPosition.X, .01f);
        booth.Targets.showRoundTarget(1);
        booth.Targets.PopUp(1);
        Assert.Equal([0, 0, 1, .001f], Sizes());
    }

    [Fact]
    public void MachinesSkipTheTurnOfThoseWhoAreGone()
    {
        using var booth = new Booth("1", new() { ID = 1, ResourceName = "turner", CtrlAniFileName = "turns", Child = "2#3#4", cNode = "first#last#way" },
            new() { ID = 2, Life = 1, Attrib = 4 }, new() { ID = 3, Life = 1, Attrib = 4 }, new() { ID = 4, Life = 1, Attrib = 4 });
        // The place of this node tells how far the clip of the machine has come.
        float At() => booth[1].FindNode("way").LocalPosition.X;
        booth.Targets.showRoundTarget(0);
        // Marked dead directly and not with a shot, so nothing else changes.
        booth[2].IsDead = true;
        Booth.Steps(1.5);
        Assert.InRange(At(), 1.4f, 1.6f);
        booth[3].IsDead = true;
        Booth.Steps(4);
        Assert.InRange(At(), 3.4f, 3.6f);
        booth[4].IsDead = true;
        Booth.Steps(2);
        // With nobody left to show, there is no turn to skip to.
        Assert.InRange(At(), 1.4f, 1.6f);           // it has all the time in the world
    }

    [Fact]
    public void MachinesThatKeepStepSkipTogetherOrNotAtAll()
    {
        TargetDataDefine Machine(int id, string child) => new() { ID = id, ResourceName = "turner", CtrlAniFileName = "turns", Child = child, cNode = "first#way" };
        TargetDataDefine Toy(int id) => new() { ID = id, Life = 1, Attrib = 4 };
        // Both machines run the same clip, so where one skips the other has to skip as well.
        using var booth = new Booth("1&3", Machine(1, "2#5"), Toy(2), Machine(3, "4"), Toy(4), Toy(5));
        float[] At() => [.. new[] { 1, 3 }.Select(id => MathF.Round(booth[id].FindNode("way").LocalPosition.X, 1))];
        booth.Targets.showRoundTarget(0);
        // Target 4 still has its turn on the other machine, so neither may skip yet.
        booth[2].IsDead = true;
        Booth.Steps(1.5);
        Assert.Equal([1.5f, 1.5f], At());
        booth[4].IsDead = true;
        Booth.Steps(4);
        Assert.Equal([3.5f, 3.5f], At());
    }

    [Fact]
    public void ARideKeepsItsPaceWhileItEmpties()
    {
        using var booth = new Booth("1", new() { ID = 1, ResourceName = "turner", CtrlAniFileName = "", CtrlAniSpeed = 1.2f, Child = "2#3", cNode = "first#last" },
            new() { ID = 2, Life = 1, Attrib = 2 }, new() { ID = 3, Life = 1, Attrib = 2 });
        float Pace() => booth[1].m_aniEventCtrl!.States[0].Speed;
        booth.Targets.showRoundTarget(0);
        Assert.Equal(1.2f, Pace());
        booth.Targets.PauseRoundAnim(0);
        // The shot falls while the round is held, as in play, so the change in the number of
        // riders must not set the machine going.
        Booth.Hit(booth[2]);
        Assert.Equal(0, Pace());                    // not before the shot has been seen
        booth.Targets.GoOn(0);
        // One of two riders is gone, and the pace is back to what the row says, no faster.
        Assert.Equal(1.2f, Pace());
    }
}
