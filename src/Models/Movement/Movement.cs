/*
 * Turns recipes that are functions of time into named movements of toys, and lists them in one
 * table. A recipe that gives a Doll goes through Rig.Solve, by way of Of, Loop or Walk; one that
 * already gives a Pose goes straight into the constructor. Walk builds on Loop and adds a speed,
 * the gait's own times the height of the toy's hips, so longer legs go faster. Speed and Marks lie
 * beside the pose and At doesn't read them: whoever changes the timing of a recipe has to carry it
 * over to them, unless both use one constant, as with NightShift.Rams.
 */
namespace Models;

/// <summary>A movement of a toy: how it is posed at each time from 0 to its length. One that loops ends as it began.</summary>
public sealed record Movement(string Name, Func<Toy> Who, float Length, bool Loops, Func<Toy, float, Pose> At)
{
    /// <summary>Metres a second at which the toy has to go meanwhile, or its feet slide.</summary>
    public float Speed { get; init; }

    /// <summary>What it calls, if somebody there knows that.</summary>
    public ClipMark[] Marks { get; init; } = [];

    /// <summary>Seconds in which the end of an endless movement turns into its beginning.</summary>
    const float Blend = .7f;

    /// <summary>
    /// Nothing is posed while the entry is made: the lambda runs at each call of At, on the toy
    /// handed to it and not on a new one from who. The time reaches the recipe unchanged, neither
    /// clamped nor wrapped, so the length has to cover the last key of the recipe or its end is cut
    /// off: robot/throw lasts 1.74 s and its last key is at 1.62 s. Recipes that still shift or
    /// turn single joints after the solve, such as the cork in NightShift.Shoots, return a Pose and
    /// can't come through here.
    /// </summary>
    internal static Movement Of(string name, Func<Toy> who, float length, Func<float, Doll> doll) =>
        new(name, who, length, false, (toy, t) => Rig.Solve(toy, doll(t)));

    /// <summary>Cuts a loop from a movement that never repeats itself exactly.</summary>
    internal static Movement Loop(string name, Func<Toy> who, float length, Func<float, Doll> doll) =>
        new(name, who, length, true, (toy, t) =>
    {
        // The loop shows the recipe one length late, and in its last 0.7 s fades to the recipe at
        // the plain time. With a length of 13.2 s it starts at doll(13.2), begins to fade at 12.5
        // s, from doll(25.7) towards doll(12.5), and arrives at doll(13.2), where it started. So
        // the recipe must be good for times up to twice the length, and the length must be more
        // than Blend, or the fade has already begun at 0. Walk passes whole cycles as the length,
        // so both dolls are at the same point of the step and the legs don't blur while they mix.
        var d = doll(t + length);
        float k = Curves.Soft(length - Blend, length, t);
        return Rig.Solve(toy, k > 0 ? Doll.Mix(d, doll(t), k) : d);
    });

    /// <summary>A loop of whole steps. It begins on one leg, while the other one passes: so does whoever sets out.</summary>
    internal static Movement Walk(string name, Func<Toy> who, Gait gait, int steps, Func<float, Doll> doll) =>
        Loop(name, who, gait.Cycle * steps, t => doll(t + gait.Passes)) with { Speed = gait.Speed * who()["hips"].At.Y };
}

/// <summary>Every movement of the game that is made by a recipe.</summary>
public static class Movements
{
    /// <summary>
    /// The mark of the moment at which a blow lands, shared by the walker's swipe, grab and
    /// headbutt, the showman's slam and the ramming pig, so that the five can't drift apart in
    /// spelling. The compiler doesn't check what the text says. Its time belongs to the pose: the
    /// pig's way forward peaks at NightShift.Rams, 0.62 s, and the mark uses the same constant. A
    /// sound that leads up to the blow is a mark of its own, as in the slam, at 0.78 s before the
    /// blow at 0.84 s.
    /// </summary>
    const string Strikes = "OnLauchAttackSkill";

    /// <summary>
    /// Filled once, when the class is first initialised; Walk and the showman's strut make a toy
    /// right then to measure its hips, while the other entries here just keep the maker. An entry
    /// that loops through the constructor gets no fade, so its length must hold whole periods of
    /// all its swings: clown/sways takes Tau / 1.3 s because its slowest sine runs at 1.3 radians a
    /// second, and the strut takes four cycles because the head turns at a quarter of the pace. The
    /// steps of nutcracker/march and the number given to Clacks must agree: 4 cycles, 8 claps.
    /// </summary>
    public static IReadOnlyList<Movement> All { get; } =
    [
        Movement.Loop("friend/idle", Friend.Sport, People.WatchTime, People.Watch),
        Movement.Loop("friend/idle2", Friend.Sport, 13.2f, t => People.Idle(t, 3.7f)),
        Movement.Loop("friend/points", Friend.Sport, Pastimes.Round, Pastimes.Points),
        Movement.Loop("friend/points-back", Friend.Sport, Pastimes.Round, static t => Pastimes.Points(t).Mirror()),
        Movement.Loop("friend/waves", Friend.Sport, Pastimes.Round, Pastimes.Waves),
        Movement.Loop("friend/sits", Friend.Sport, Pastimes.Round, Pastimes.Sits),
        Movement.Loop("friend/leans", Friend.Sport, Pastimes.Round, Pastimes.Leans),
        Movement.Loop("friend/rides", Friend.Sport, Pastimes.Round, Pastimes.Rides),
        Movement.Walk("friend/walk", Friend.Sport, People.Stroll, 8, People.Walk),
        Movement.Walk("friend/chased", Friend.Sport, People.Flee, 16, People.Chased),
        Movement.Of("friend/gasp", Friend.Sport, 2.12f, People.Gasp),
        Movement.Of("friend/cheer1", Friend.Sport, 1.5f, Cheers.Fist),
        Movement.Of("friend/cheer2", Friend.Sport, 1.55f, Cheers.Hop),
        Movement.Of("friend/cheer3", Friend.Sport, 2.25f, Cheers.Leaps) with { Marks = [new(.55f, "PlayFx")] },
        Movement.Of("friend/flinch", Friend.Sport, 1.17f, People.Flinch),
        Movement.Of("friend/fall-back", Friend.Sport, 1.72f, Falls.Back),
        Movement.Of("friend/fall-front", Friend.Sport, 1.62f, Falls.Front),
        Movement.Of("friend/get-up", Friend.Sport, 2.27f, Falls.GetUp),
        Movement.Of("friend/get-up-front", Friend.Sport, 2.32f, Falls.GetUpFront),
        Movement.Loop("friend/sulk", Friend.Sport, 13.2f, People.Sulk),
        Movement.Of("friend/greet", Friend.Sport, 2.12f, People.Greet),
        Movement.Of("friend/salute", Friend.Sport, 1.74f, People.Salute),
        Movement.Of("friend/look", Friend.Sport, 2.32f, People.Look),
        Movement.Of("friend/bow", Friend.Sport, 2.07f, People.Bow),
        .. Dances.All,

        Movement.Loop("walker/idle", Walker.Make, 9.97f, Walkers.Idle),
        Movement.Walk("walker/shuffle", Walker.Make, Walkers.Shuffle, 4, t => Walkers.Walk(Walkers.Shuffle, t)),
        Movement.Walk("walker/march", Walker.Make, Walkers.March, 6, t => Walkers.Walk(Walkers.March, t)),
        Movement.Walk("walker/limp", Walker.Make, Walkers.Limp, 4, t => Walkers.Walk(Walkers.Limp, t)),
        Movement.Walk("walker/stagger", Walker.Make, Walkers.Stagger, 4, t => Walkers.Walk(Walkers.Stagger, t)),
        Movement.Walk("walker/sneak", Walker.Make, Walkers.Sneak, 4, t => Walkers.Walk(Walkers.Sneak, t)),
        Movement.Of("walker/hit-shoulder", Walker.Make, 1.12f, Walkers.HitShoulder),
        Movement.Of("walker/hit-head", Walker.Make, 1.22f, Walkers.HitHead),
        Movement.Of("walker/fall-front", Walker.Make, 1.92f, Walkers.FallFront),
        Movement.Of("walker/fall-back", Walker.Make, 1.4f, Walkers.FallBack),
        Movement.Of("walker/swipe", Walker.Make, 1.62f, Walkers.Attack) with { Marks = [new(.74f, Strikes)] },
        Movement.Of("walker/grab", Walker.Make, 1.52f, Walkers.Grab) with { Marks = [new(.66f, Strikes)] },
        Movement.Of("walker/headbutt", Walker.Make, 1.57f, Walkers.Headbutt) with { Marks = [new(.56f, Strikes)] },

        Movement.Loop("robot/idle", Robot.Make, 9.97f, t => People.Idle(t, 1.3f)),
        Movement.Walk("robot/march", Robot.Make, Walkers.March, 6, t => Walkers.Walk(Walkers.March, t)),
        Movement.Of("robot/throw", Robot.Make, 1.74f, NightShift.RobotThrows) with { Marks = [new(NightShift.Throws, "ZombieEmitBullet")] },
        new("robot/hit", Robot.Make, 1.7f, false, Knocks.Robot),
        new("dummy/rocks", Dummy.Make, 1.6f, false, (_, t) => Knocks.Dummy(t)),

        Movement.Walk("nutcracker/march", Nutcracker.Make, NightShift.Parade, 4, NightShift.Marches) with { Marks = NightShift.Clacks(4) },
        Movement.Loop("nutcracker/wait", Nutcracker.Make, 6, NightShift.Waits),
        new("nutcracker/shoot", Nutcracker.Make, 1.5f, false, NightShift.Shoots) { Marks = [new(NightShift.Shot, "PlayAttackFx")] },
        new("nutcracker/duck", Nutcracker.Make, 1.7f, false, NightShift.Ducks),
        new("nutcracker/hop", Nutcracker.Make, 1.12f, false, NightShift.Hops),
        Movement.Of("nutcracker/fall-front", Nutcracker.Make, 1.3f, NightShift.FallsFront),
        Movement.Of("nutcracker/fall-back", Nutcracker.Make, 1.82f, NightShift.FallsBack),

        new("showman/strut", Showman.Make, NightShift.Strut.Cycle * 4, true, static (toy, t) => NightShift.Struts(toy, t + NightShift.Strut.Passes))
            { Speed = NightShift.Strut.Speed * Showman.Make()["hips"].At.Y },
        new("showman/pose", Showman.Make, 6, true, NightShift.Poses),
        new("showman/slam", Showman.Make, 1.74f, false, NightShift.Slams)
            { Marks = [new(NightShift.Slam - .06f, "PlayAttackSound"), new(NightShift.Slam, Strikes)] },
        new("showman/bow", Showman.Make, 1.22f, false, NightShift.Bows),
        new("pie/flies", Pies.Pie, NightShift.Turn, true, (_, t) => NightShift.PieFlies(t)),

        new("shift-gate/opens", Shift.Gate, Shift.GateTime, false, (_, t) => Shift.GateOpens(t)),
        new("shift-door/opens", Shift.Door, .7f, false, (_, t) => Shift.DoorOpens(t)),
        new("sleeper/sleeps", Sleepers.Make, Sleepers.Length, true, (_, t) => Sleepers.Sleeps(t)),
        new("shift-fence/hit", Shift.Fence, .7f, false, (_, t) => Shift.FenceShakes(t)),
        new("shift-fence/falls", Shift.Fence, 1.2f, false, (_, t) => Shift.FenceFalls(t)),

        new("clown/shut", Clown.Make, .1f, false, (_, _) => Machines.ClownShut()),
        new("clown/opens", Clown.Make, 1.9f, false, (_, t) => Machines.ClownOpens(t)),
        new("clown/sways", Clown.Make, MathF.Tau / 1.3f, true, (_, t) => Machines.ClownSways(t)),
        new("clown/hit", Clown.Make, 1.4f, false, (_, t) => Machines.ClownHit(t)),
        new("clown/closes", Clown.Make, 1.6f, false, (_, t) => Machines.ClownCloses(t)),

        new("pig/rolls", Pig.Rolling, Machines.RollLength, true, (_, t) => Machines.PigRolls(t)),
        new("pig/notices", Pig.Rolling, 1.1f, false, (_, t) => Machines.PigNotices(t)),
        new("pig/waits", Pig.Rolling, NightShift.PigWait, true, (_, t) => NightShift.PigWaits(t)),
        new("pig/rams", Pig.Rolling, 1.3f, false, (_, t) => NightShift.PigRams(t))
            { Marks = [new(.2f, "PlayAttackSound"), new(NightShift.Rams, Strikes)] },
        new("pig-flying/throws", Pig.Flying, 1.5f, false, (_, t) => NightShift.PigThrows(t))
            { Marks = [new(.2f, "PlayAttackSound"), new(NightShift.Throws, "ZombieEmitBullet")] },
        new("pig-flying/hovers", Pig.Flying, 1.5f, true, (_, t) => Machines.PigHovers(t)),

        new("duck/swims", Creatures.Duck, Loops.Length, true, (_, t) => Loops.Duck(t)),
        new("butterfly/flutters", Creatures.Butterfly, Loops.Length, true, (_, t) => Loops.Butterfly(t)),
        new("drone/hovers", Creatures.RingDrone, Loops.Length, true, (_, t) => Loops.Drone(t)),
        new("spider/dangles", Creatures.Spider, Loops.Length, true, (_, t) => Loops.Spider(t)),
        new("clock/ticks", Clocks.Make, Loops.Round, true, (_, t) => Loops.Clock(t)),
        new("hive/swings", Creatures.Hive, Loops.Length, true, (_, t) => Loops.Hive(t)),
        new("big-wheel/turns", Fair.BigWheel, Loops.Wheel, true, (_, t) => Loops.BigWheel(t)),
        new("mill/turns", Life.Mill, Loops.Sails, true, (_, t) => new Pose().Turn("sails", 0, 0, -360 * t / Loops.Sails)),
        new("wind-pump/turns", Desert.Pump, Loops.Length, true, (_, t) => new Pose().Turn("wheel", 0, 0, -360 * t / Loops.Length)),
        new("works-gears/turn", Works.Gears, Loops.Gears, true,
            (_, t) => new Pose().Turn("large", 0, 0, 360 * t / Loops.Gears).Turn("small", 0, 0, -540 * t / Loops.Gears)),
        new("map-gears/turn", Map.Gears, Loops.Gears, true,
            (_, t) => new Pose().Turn("large", 0, 0, 360 * t / Loops.Gears).Turn("small", 0, 0, -540 * t / Loops.Gears)),
        new("gull/flies", Life.Gull, Loops.Length, true, (_, t) => Loops.Gull(t)),
        new("little-wheel/turns", Rides.LittleWheel, Rounds.Wheel, true, (_, t) => Rounds.LittleWheel(t)),
        new("duck-rail/runs", Rides.DuckRail, Rounds.Rail, true, (_, t) => Rounds.DuckRail(t)),
        new("double-lane/runs", Lanes.Make, Rounds.Lane, true, (_, t) => Rounds.DoubleLane(t)),
        new("rink/goes-round", Rides.Rink, Rounds.Ice, true, (_, t) => Rounds.Skaters(t)),
        new("toy-road/drives", Rides.Road, Rounds.Road, true, (_, t) => Rounds.Trucks(t)),

        .. Chapter.All.SelectMany(static c => c.Movements),
    ];
}
