// A barrel that is pushed or turned, a balloon that goes along with it, and a bar that snaps to five stops: ./drive tests/showroom/tries.csx --live
// F pushes, R puts it back, T turns it a quarter further.
using System.Numerics;

Resources.AddFolder(Path.Combine(Content.Root, "tests", "showroom"));
Scenes.Load("Gaps");
Find("way")!.Shown = false;
var barrel = new Node("barrel") { Position = new(114, 3, -40), LocalScale = new(1.6f) };
barrel.Add(new Mesh { Model = "barrel" });
barrel.Add(new SphereCollider { Radius = 1.4f });
barrel.Add(new Body());
var push = barrel.Add<ForceTest>();
var turn = barrel.Add<QuaternionTest>();
var balloon = new Node("balloon") { Position = new(114, 15, -40), LocalScale = new(1.6f) };
balloon.Add(new Mesh { Model = "balloon" });
balloon.Add(new FollowingTest { m_target = barrel });
var bar = new Node("screen");
bar.Add(new Canvas());
var place = new Node("bar", bar);
(place.Add<Rect>().Size, place.Rect!.At) = (new(500, 40), new(0, -480));
place.Add(new Slider { Usable = true });
var snaps = place.Add<Test>();
Step(.2);
Shot("tries");

/// <summary>Keeps its distance to something, however that turns.</summary>
public sealed class FollowingTest : Component
{
    public Node m_target = null!;
    Vector3 away;
    protected override void Created() => away = Node.Position - m_target.Position;
    protected override void LateUpdate() => Node.Position = m_target.Position + away;
}

/// <summary>Hangs in the air until it is pushed into something.</summary>
public sealed class ForceTest : Component, ITouched
{
    public float force = -900;
    (Vector3, Quaternion) start;

    protected override void Created()
    {
        start = (Node.Position, Node.Rotation);
        Get<Body>()!.Gravity = false;
    }

    public void Force() => Get<Body>()!.AddImpulse(new(0, 0, force * Time.Step));

    public void Reset()
    {
        var body = Get<Body>()!;
        (Node.Position, Node.Rotation) = start;
        (body.Velocity, body.Spin, body.Gravity) = (default, default, false);
    }

    void ITouched.Touched(Collider own, Collider other) => Get<Body>()!.Gravity = true;

    protected override void Update()
    {
        if (Input.WasPressed(Engine.Key.F)) Force();
        if (Input.WasPressed(Engine.Key.R)) Reset();
    }
}

/// <summary>Turns by a quarter, as it stands.</summary>
public sealed class QuaternionTest : Component
{
    public static readonly Quaternion q1 = Angles.Turn(90, 0, 0);
    public void RotateByQ1() => Node.Rotation *= q1;
    protected override void Update()
    {
        if (Input.WasPressed(Engine.Key.T)) RotateByQ1();
    }
}

/// <summary>A bar that moves on to the nearest of five stops when it is let go.</summary>
public sealed class Test : Component
{
    const float SMOOTH_TIME = .2f, Near = .01f;
    float stop, speed;
    bool isMoving, wasHeld;

    /// <summary>A value in the middle belongs to the lower stop.</summary>
    public static float StopOf(float value) => MathF.Ceiling(value * 4 - .5f) / 4;

    public void OnButtonClick(int number) => (stop, isMoving) = ((number - 1) / 4f, true);

    protected override void Update()
    {
        var slider = Get<Slider>()!;
        bool isHeld = Input.Touches.Count > 0;
        if (wasHeld && !isHeld) (stop, speed, isMoving) = (StopOf(slider.Value), 0, true);
        wasHeld = isHeld;
        if (!isMoving || isHeld) return;
        speed += ((stop - slider.Value) / SMOOTH_TIME - speed) * MathF.Min(1, 4 * Time.Delta / SMOOTH_TIME);
        slider.Value += speed * Time.Delta;
        if (MathF.Abs(slider.Value - stop) < Near) (slider.Value, isMoving) = (stop, false);
    }
}
