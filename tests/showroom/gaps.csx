// Somebody walks round four points and hops over the gaps between them: ./drive tests/showroom/gaps.csx --live
using System.Numerics;

Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
Scenes.Load("Gaps");
var enemy = new EnemyTest { gaps = [.. Find("way")!.Children.Skip(1)], curve = Curve.Parse("0 0 | .5 5 | 1 0") };
Find("way/enemy")!.Add(enemy);
Step();
var way = new GLDrawLines();
new Node("lines").Add(way);
foreach (var point in enemy.pathArray.Append(enemy.pathArray[0])) way.addPoint(Camera.Main!.ToScreen(point));
Shot("gaps");
way.clearPoint();

/// <summary>Leads whoever has it from point to point, and over the gap before each of them.</summary>
public sealed class EnemyTest : Component
{
    const float Near = .5f;

    public Vector3[] pathArray = [new(130, -5, -60), new(134.5f, 3.2f, -92), new(108, 3.2f, -92), new(95, 0, -75)];
    public Node[] gaps = [];                    // where the ground ends; the node below each is where it goes on
    public Curve curve = null!;                 // how high he is during a hop
    public float duration = .8f;

    NavAgent navAgent = null!;
    ClipPlayer clips = null!;
    Vector3 startPos, endPos;
    float offlinkDetla = -1;                    // seconds since he leapt; below 0 he walks
    bool isBehind = true;                       // the gap before his next point

    /// <summary>The point that he walks to.</summary>
    public int stepIndex { get; private set; }

    public int Hops { get; private set; }

    protected override void Started()
    {
        (navAgent, clips) = (Get<NavAgent>()!, Get<ClipPlayer>()!);
        navAgent.speed = 5;
        Walk();
    }

    void Walk()
    {
        navAgent.destination = isBehind ? pathArray[stepIndex] : gaps[stepIndex].Position;
        clips.Play("march", .1f);
    }

    protected override void Update()
    {
        if (offlinkDetla >= 0) Hop();
        else if (navAgent.Distance > Near) return;
        else if (isBehind)
        {
            (stepIndex, isBehind) = ((stepIndex + 1) % pathArray.Length, false);
            Walk();
        }
        else
        {
            (startPos, endPos, offlinkDetla) = (Node.Position, gaps[stepIndex].Children[0].Position, 0);
            navAgent.isStopped = true;
            clips.Stop("hop");
            clips.Play("hop", .05f);
            Hops++;
        }
    }

    void Hop()
    {
        offlinkDetla = MathF.Min(offlinkDetla + Time.Delta, duration);
        float k = offlinkDetla / duration;
        navAgent.Face(endPos);
        Node.Position = Vector3.Lerp(startPos, endPos, k) + Vector3.UnitY * curve.Number(k);
        if (k < 1) return;
        (offlinkDetla, isBehind) = (-1, true);
        Walk();
    }
}
