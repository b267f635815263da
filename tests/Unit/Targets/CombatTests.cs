/*
 * Tries out single pieces of a battle: how rounds are split into rooms, how doors and walkers
 * move, what a hit costs, how a state machine changes state, and what numbers and bars show. A
 * test builds its piece from bare nodes or a loaded prefab, calls it, and moves the world on with
 * Steps before it looks at the outcome. The room manager is one shared instance, so the tests that
 * use it first call Begin with their own rounds.
 */
using System.Numerics;
using Engine;
using vettle;
using vettle.UI;
using Xunit;

namespace Unit;

/// <summary>The night shift: its rooms and doors, what a hit costs, and how a soldier changes his mind.</summary>
public sealed class CombatTests : FreshWorld
{
    /// <summary>
    /// Steps takes a number of frames here, so waits given in seconds are multiplied by this.
    /// </summary>
    const int Second = 60;

    static BattleRoomManager Rooms => BattleRoomManager.Instance;

    public CombatTests()
    {
        Fields.Know(typeof(SplashView).Assembly);
        Content.Open();
    }

    // ---------------------------------------------------------------- rooms

    [Theory]
    [InlineData("1&2|3|4", "2 1", 0, "1 2", 1, false)]
    [InlineData("1&2|3|4", "2 1", 1, "4", 2, true)]
    [InlineData("1|2", "1 0 1", 1, "2", 1, true)]                   // a room without a wave is passed
    [InlineData("1", "", 0, "", 0, false)]
    public void RoomsKnowTheirWaves(string rounds, string waves, int room, string first, int last, bool isLast)
    {
        // The waves tell how many rounds a room takes. With 1&2|3|4 and waves 2 1, room 0 takes
        // rounds 0 and 1, and room 1 takes round 2; rounds are counted on from room to room, so
        // the last round of room 1 is 2.
        Rooms.Begin(new() { roundTargetIds = rounds, roomWaves = [.. waves.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)] });
        for (int i = 0; i < room; i++) Rooms.ChangeRoom();
        // Finds the first wave that has targets, so a case need not say how waves are numbered
        // within a room. If there is none, this gives 0, and the joined text has to be empty.
        int wave = Enumerable.Range(0, 9).FirstOrDefault(w => Rooms.GetTargets(room, w).Count > 0);
        Assert.Equal(first, string.Join(' ', Rooms.GetTargets(room, wave)));
        Assert.Equal((last, isLast), (Rooms.GetMaxRound(), Rooms.isFinishAllRoom()));
    }

    [Theory]
    [InlineData(0, 2, true)]                    // a round, seconds that somebody needs the door, whether it shuts by itself
    [InlineData(0, 0, true)]
    [InlineData(-1, 2, false)]
    public void ADoorShutsBehindTheLastOne(int round, float during, bool shuts)
    {
        Rooms.Begin(new() { roundTargetIds = "1", roomWaves = [1] });
        var door = Resources.Load<Node>("Places/shift-doors")!.Instantiate().FindDeep("doorLeft")!.Get<BattleRoomDoorCtrl>()!;
        // The need for the door is noted before it opens, because the time it stays open hangs on
        // it.
        Rooms.GetCurRoomData()!.HoldOpen(0, door.Node.Id, during);
        float takes = door.OnOpenTheDoor(round);
        Assert.True(takes > 0);
        // A door that is already moving can't be started again, and it says so with a time of 0.
        Assert.Equal(0, door.OnOpenTheDoor(round));
        // The cast cuts off part of a frame, so three more make sure that the opening is over.
        int moves = (int)(takes * Second) + 3;
        Steps(moves);
        // With 0 seconds of need the door is already on its way back by now, so it is Playing
        // again and not Opened. With round -1 it stays in Playing for good.
        Assert.Equal(shuts && during > 0 ? BattleRoomDoorCtrl.DoorState.Opened : BattleRoomDoorCtrl.DoorState.Playing, door.mDoorState);
        Steps((int)(during * Second) + 2 * moves);
        Assert.Equal(shuts, door.mDoorState == BattleRoomDoorCtrl.DoorState.Closed);
    }

    [Theory]
    [InlineData(0, -20)]                        // where he looks
    [InlineData(20, 0)]
    [InlineData(-6, 3)]
    [InlineData(1, 20)]                         // behind him
    public void WhoWalksSomewhereTurnsFirst(float x, float z)
    {
        var agent = (NavAgent)new Node("walker").Add(new NavAgent { speed = 7, destination = new(x, 0, z) });
        // For a way (x, 0, z) the vector (z, 0, -x) is at right angles to it on the ground. He
        // starts at the origin, so the dot product of his position with it is his distance from
        // the straight line.
        Vector3 way = Vector3.Normalize(agent.destination), side = new(way.Z, 0, -way.X);
        float aside = 0;
        // Seven seconds are plenty: 20 units at speed 7 take about three, and the rest is for
        // turning round.
        for (int i = 0; i < 7 * Second && agent.Distance > 1; i++)
        {
            Steps(1);
            aside = MathF.Max(aside, MathF.Abs(Vector3.Dot(agent.Node.Position, side)));
        }
        Assert.True(agent.Distance <= 1 && aside < 3, $"{agent.Distance} units are left, and he was {aside} beside his way");
    }

    // ---------------------------------------------------------------- hits

    [Theory]
    [InlineData(1, 20, 0, 80, 20)]              // part, damage, chance to hurt twice as much, life that is left of 100, damage that stays with the shot
    [InlineData(0, 20, 0, 70, 30)]              // the head
    [InlineData(0, 25, 0, 62, 38)]
    [InlineData(0, 20, 101, 40, 60)]
    [InlineData(1, 0, 0, 100, 0)]               // a rifle
    public void AMonsterFeelsTheGun(int part, int damage, float crit, int left, int kept)
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, Life = 100, Attrib = 2, ResourceName = "monster" });
        var target = booth[1];
        // The hit writes its final damage back into the shot. On the head 20 becomes 30 and 25
        // becomes 37.5, rounded to 38; with the crit of 101 the 30 is doubled to 60.
        var shot = Booth.Shot();
        (shot.hitDamage, shot.hitCrit) = (damage, crit);
        var zone = target.targetCtrl!.colliders[part];
        target.MultiOnCollider(shot, ShootResult.GetData(target.ID, Vector3.UnitZ, default, 0, -1, zone.score, zone.collider), 0);
        Assert.Equal((left, kept), (target.m_life, shot.hitDamage));
    }

    [Fact]
    public void PowderHitsNobodysHead()
    {
        using var booth = new Booth("1", new TargetDataDefine { ID = 1, Life = 100, Attrib = 2, ResourceName = "monster" });
        // The life lost is the plain 20, not the 30 that a head would cost, and the score is 2,
        // where a head has 1.
        Assert.Equal(2, booth[1].Killed(1, 0, 20)!.hitScore);
        Assert.Equal(80, booth[1].m_life);
    }

    /// <summary>
    /// The player stands at z 10 and pies come from larger z. At z 9 one has arrived though it is
    /// about 5.1 units away, as it is behind him; at z 11 a distance of exactly one is not yet near
    /// enough.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 9.1f, true)]
    [InlineData(0, 0, 11, false)]               // one unit away before him
    [InlineData(3, 4, 9, true)]                 // it has gone past him
    [InlineData(3, 0, 40, false)]
    public void APieArrivesOrPasses(float x, float y, float z, bool arrives) =>
        Assert.Equal(arrives, SkillBulletController.AttackPlayer(new(x, y, z), new(0, 0, 10)));

    // ---------------------------------------------------------------- a soldier's mind

    sealed class Mood(string name, List<string> log) : FSMStateBase(new(), new())
    {
        protected override string Shows => "";
        /// <summary>
        /// Entering is noted with a plus and leaving with a minus, so the log shows the order of
        /// both.
        /// </summary>
        public override void OnEnter(Action? callBack) => log.Add($"+{name}");
        public override void OnExit() => log.Add($"-{name}");
    }

    [Fact]
    public void AStateIsLeftBeforeTheNextAndNoneIsTooMany()
    {
        var log = new List<string>();
        // There is room for two states, so the third AddState must refuse.
        var machine = new FSMManager(2);
        machine.OnStay();                       // none is at work yet
        Assert.Equal([true, true, false], new[] { "a", "b", "c" }.Select(name => machine.AddState(new Mood(name, log))));
        // Changing to the state that is already at work still leaves it and enters it again, hence
        // the last -b +b.
        foreach (int state in new[] { 0, 1, 1 }) machine.ChangeState(state, null);
        Assert.Equal("+a -a +b -b +b", string.Join(' ', log));
        Assert.Equal((1, 1), (machine.curStateCount, machine.curStateIndex));
    }

    // ---------------------------------------------------------------- what the player reads

    [Theory]
    [InlineData(80, 1.2f)]
    [InlineData(50, 50 / 70f)]
    [InlineData(31, 31 / 70f)]
    [InlineData(25, .3f)]
    public void NumbersOfThoseNearbyAreSmaller(float distance, float size) => Assert.Equal(size, LifebarManager.ScaleAt(distance), .001f);

    /// <summary>
    /// A dodge wins over all else: a head that is missed has the body's size and its own grey. A
    /// double hit changes neither text, size nor colour, and is told by the picture alone.
    /// </summary>
    [Theory]
    [InlineData(2, false, false, "37", 25, "#f2f2f2")]
    [InlineData(1, false, false, "37", 30, "#f22240")]              // the head
    [InlineData(2, true, false, "37", 25, "#f2f2f2")]
    [InlineData(1, true, false, "37", 30, "#f22240")]
    [InlineData(1, true, true, "miss", 25, "#797979")]
    public void ANumberTellsWhatAHitHasCost(int part, bool isTwice, bool isDodge, string says, int size, string colour)
    {
        var number = Resources.Load<Node>("UnPack/Dungeon/DamageText")!.Instantiate().Get<FloatDamageText>()!;
        // Must be read before Init changes the size. It is the prefab's scale for a nominal 25, so
        // the sizes in the cases hold whatever size the prefab has.
        float body = number.damageText.Size / 25;
        number.Init(new() { hitScore = part }, new() { hitDamage = 37, isCrit = isTwice, isDodge = isDodge }, new("bar"));
        Assert.Equal((says, Color.Parse(colour)), (number.damageText.Text, number.damageText.Colour));
        Assert.Equal(size * body, number.damageText.Size, .001f);
        Assert.Equal(isTwice && !isDodge, number.critImg!.Node.Shown);
    }

    [Fact]
    public void HeadsAreCountedUntilFiveSecondsHaveGoneByWithoutOne()
    {
        // The counter sits on a hidden node of a larger prefab, so it is searched among hidden
        // ones and copied without the rest.
        var heads = Resources.Load<Node>("UnPack/Dungeon/PracticeShootRoot")!.GetBelow<HeadShotCtrl>(hidden: true)!.Node.Instantiate().Get<HeadShotCtrl>()!;
        var player = new PlayerInfo();
        for (int i = 1; i <= 3; i++)
        {
            heads.OnHeadShot(player);
            Assert.Equal($"x{i}", heads.headShotCount.Text);
            // 295 frames are just short of five seconds. Three such waits come to far more, so the
            // counter would be gone if a new head didn't start the time afresh.
            Steps(5 * Second - 5);
            Assert.True(heads.point.Shown);
        }
        // Now 305 frames have gone by since the last head.
        Steps(10);
        Assert.False(heads.point.Shown);
    }

    [Theory]
    [InlineData(35, .35f)]
    [InlineData(0, 0)]
    public void ASecondBarFollowsTheFirst(int life, float share)
    {
        var screen = new Node("screen");
        // The second bar starts full, so it has a way to go to reach the first, which jumps at
        // once.
        Slider top = new(), middle = new() { Value = 1 };
        new Node("top", screen).Add(top);
        new Node("middle", screen).Add(middle);
        var bar = (PlayerHpBarCtrl)screen.Add(new PlayerHpBarCtrl { playerHpSlider = top, interiorSlider = middle });
        bar.SetPlayerHp(life);
        Assert.Equal(share, top.Value);
        Steps(Second / 4);
        // After a quarter of a second it must have left the top but not be there yet; for a life
        // of 35 that is between .45 and .95.
        Assert.InRange(middle.Value, share + .1f, .95f);
        Steps(Second / 2);
        Assert.Equal(share, middle.Value, .001f);
    }
}
