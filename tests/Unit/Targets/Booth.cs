/*
 * Sets up a small level for tests that need targets. The static constructor writes prefabs, clips
 * and a state machine into a temporary folder, once for the whole run, and adds it to the
 * resources. Each Booth then resets the world, puts tables with the test's rows in place of the
 * game's and lets TargetManager load them. The tables are shared by the whole program, so a Booth
 * must be disposed before another one is made.
 */
using System.Numerics;
using Engine;
using vettle;

namespace Unit;

/// <summary>A battle with nothing but targets, which the tests write themselves. Its level is number 2.</summary>
sealed class Booth : IDisposable
{
    const int Level = 2;

    /// <summary>
    /// Taken before the constructor's body replaces the tables, and put back by Dispose.
    /// </summary>
    readonly TableData? before = DataManager.Instance.csvData;

    public TargetManager Targets { get; }
    public ShootMediator Mediator { get; }
    public Node Group { get; }
    public int Left { get; private set; }           // targets whose time was up

    static Booth()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        void Write(string path, string text)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), text);
        }
        // The upper zone reaches from 2.5 to 3.5 and the lower one from -.1 to 2.1, so a level
        // shot at height 3 meets the upper one alone. The names behind # must match nodes of this
        // template.
        string Board(string controller, string colliders) => $"""
            <node>
              <TargetData shape.center="#high" shape.EventNodeName="#way" shape.aniPlayer="#way"/>
              <vettle.TargetController {controller}>{colliders}</vettle.TargetController>
              <node name="way">
                <ToyTarget/>
                <node name="high" at="0 3 0"><BoxCollider/></node>
                <node name="low" at="0 1 0"><BoxCollider size="1 2.2 1"/></node>
                <node name="modelCenter" at="0 3 0"/>
              </node>
            </node>
            """;
        // The order counts: the upper zone is part 0, which Hit takes by default.
        const string zones = """<colliders collider="#high" score="15"/><colliders collider="#low" score="5"/>""";
        Write("Prefabs/Targets/board.xml", Board("", zones));
        Write("Prefabs/Targets/leaver.xml", Board("autoDestoryOnAnimEnd=\"true\"", zones));
        Write("Prefabs/Targets/friend.xml", Board("TcType=\"Woman\" promptType=\"ForbidAttack\"", zones));
        Write("Prefabs/Targets/obstacle.xml", Board("TcType=\"CSObstacle\"", zones));
        Write("Prefabs/Targets/drum.xml", Board("TcType=\"OilDrum\"", zones));
        Write("Prefabs/Targets/scenery.xml", Board("", """<colliders collider="#low" score="-1"/>"""));
        Write("Prefabs/Targets/monster.xml", Board("TcType=\"CSMonster\"", """<colliders collider="#high" score="1"/><colliders collider="#low" score="2"/>"""));
        Write("Prefabs/Targets/plain.xml", """
            <node>
              <TargetData/>
              <node name="score"/>
              <node name="1"><BoxCollider/></node>
              <node name="2"><BoxCollider/></node>
              <node name="head"><BoxCollider/></node>
            </node>
            """);
        Write("Prefabs/Targets/stand.xml", """<node><TargetData/><node name="way"/></node>""");
        Write("Prefabs/Targets/turner.xml", """
            <node>
              <TargetData shape.EventNodeName="#way"/>
              <node name="way"><ClipPlayer clips="Prefabs/AnimationClips/turns"/><SkipsTurns/><node name="first"/><node name="last"/></node>
            </node>
            """);
        Write("Prefabs/AnimationClips/turns.clip", "wrap loop\ncall 1 SkipWithout first last: 3\n[.]\nx linear 0 0 | 4 4\n");
        Write("Prefabs/AnimationClips/move.clip", "[.]\nx linear 0 0 | 2 20\n");
        Write("Animators/77.machine", """
            bool PlayAdmission
            int HitCount

            [Stands]
            clip Prefabs/AnimationClips/move
            to Admission if PlayAdmission

            [Admission]
            clip Prefabs/AnimationClips/move
            to Stands at 1
            """);
        Resources.AddFolder(folder);
        Fields.Know(typeof(SplashView).Assembly);
    }

    /// <summary>Loads targets whose ids the rounds name as a level does: "1&amp;2|3".</summary>
    public Booth(string rounds, params TargetDataDefine[] rows) : this(50, rounds, rows) { }

    /// <summary>
    /// Its steps depend on each other: the world is reset before the group is made, and the tables
    /// are filled, indexed and put in place before the manager loads from them.
    /// </summary>
    public Booth(int fov, string rounds, params TargetDataDefine[] rows)
    {
        World.Reset();
        Group = new(TargetManager.GroupName);
        var tables = new TableData();
        tables.Level.Add(new() { ID = Level, roundTargetIds = rounds, fov = fov });
        foreach (var row in rows)
        {
            (row.Scale, row.CtrlAniSpeed) = (1, row.CtrlAniSpeed == 0 ? 1 : row.CtrlAniSpeed);
            if (row.ResourceName == "") row.ResourceName = "board";
            tables.TargetData.Add(row);
        }
        // Links each id named in the rounds to the level, with the id also serving as TargetID;
        // the test has to supply a row with that ID.
        foreach (int id in RoundTarget.GetRoundTargetDict(rounds).Keys)
            tables.TargetGroup.Add(new() { ID = id, GroupID = Level, TargetID = id });
        tables.Index();
        DataManager.Instance.csvData = tables;

        Mediator = new(Group)
        {
            challenge = new() { ID = Level }, CurPlayer = new() { choosenFieldID = Level }, baseView = new() { transTarget = Group },
        };
        Targets = TargetManager.Instance(Mediator)!;
        Targets.load(Level, "", null, 0);
        // Comes after loading, since the controllers do not exist before. Targets without a
        // controller are not counted.
        foreach (var target in Targets.targets) if (target.targetCtrl is { } controller) controller.OnAutoDestory += () => Left++;
    }

    /// <summary>
    /// Looks for the ID of the table's row, which is not the target's own ID, and throws if there
    /// is none.
    /// </summary>
    public TargetObject this[int id] => Targets.targets.First(t => t.m_targetData.ID == id);

    public static void Steps(double seconds)
    {
        // Rounded, so that a product just below a whole number does not lose a step.
        for (int left = (int)Math.Round(seconds * 60); left > 0; left--) World.Step();
    }

    /// <summary>
    /// Makes a shot without results; Hit adds the one it needs.
    /// </summary>
    public static ShootData Shot(int round = 0) =>
        ShootData.GetData(EnvMaterials.wood, HitObjectType.Target, round, default, default, default, default, 1);

    /// <summary>Hits a part of a target, by default its best one.</summary>
    public static void Hit(TargetObject target, int part = 0, int round = 0)
    {
        // The score comes from the collider's entry, so a board gives 15 for part 0 and 5 for part
        // 1.
        var (collider, score) = (target.targetCtrl!.colliders[part].collider, target.targetCtrl.colliders[part].score);
        var shot = Shot(round);
        shot.listResults.Add(ShootResult.GetData(target.ID, Vector3.UnitZ, collider.Node.Position, .5f, -1, score, collider));
        // Goes straight to the target without a ray, so neither distance nor anything in between
        // matters.
        target.MultiOnCollider(shot, shot.listResults[0], 0);
    }

    public void Dispose()
    {
        DataManager.Instance.csvData = before;
        World.Reset();
    }
}
