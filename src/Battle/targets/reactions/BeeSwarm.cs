using System.Numerics;
using Engine;

/// <summary>The moving parts of the mesh beside it are bees: each flies a ring of its own around the node, wherever that goes.</summary>
public sealed class BeeSwarm : Component
{
    const float Near = .6f;                     // so close to somebody, they have arrived
    const float Gone = 2.5f;                    // seconds in which they fly off

    enum State { Home, Chasing, There, Leaving }

    public int FlyingSpeed = 5;                 // units a second
    public float Width = 2;                     // of their rings around the hive; around a head they are half as wide
    public SoundSource? BeeFlying;

    Mesh? Bees => field ??= Get<Mesh>();
    static Node? Field => TargetManager.Instance(null)?.Battle.transTarget;         // they rest when it does

    State state;
    Node? goal;
    Action? arrived;
    Vector3 place, size;                        // in the hive
    float width, left, time;

    protected override void Created() => (place, size, width) = (Node.LocalPosition, Node.LocalScale, Width);
    protected override void Started() => BeeFlying?.Play();

    /// <summary>Back to the hive that they belong to.</summary>
    public void GoHome(Node hive)
    {
        if (state == State.Home) return;
        (state, width) = (State.Home, Width);
        Node.SetParent(hive, keepWorld: false);
        (Node.LocalPosition, Node.LocalRotation, Node.LocalScale, Node.Shown) = (place, Quaternion.Identity, size, true);
        Node.Jump();
        BeeFlying?.Play();
    }

    /// <summary>Fly after a head, wherever it goes; tells when they are there.</summary>
    public void Chase(Node head, Action then)
    {
        (state, goal, arrived) = (State.Chasing, head, then);
        Node.SetParent(Field);                  // whatever becomes of the hive
    }

    public void Leave()
    {
        (state, left) = (State.Leaving, Gone);
        Node.SetParent(Field);
    }

    protected override void Update()
    {
        switch (state)
        {
            case State.Chasing or State.There when goal.Exists():
                var at = goal.ToWorldPoint(Vector3.UnitY);
                var way = at - Node.Position;
                float far = way.Length(), step = FlyingSpeed * Time.Delta;
                Node.Position = far > step ? Node.Position + way / far * step : at;
                if (state == State.There || far > Near) break;
                state = State.There;
                arrived?.Invoke();
                break;
            case State.Leaving:
                left -= Time.Delta;
                Node.Position += new Vector3(.3f, 1, .6f) * FlyingSpeed * Time.Delta;
                Node.LocalScale = size * Math.Clamp(left, 0, 1);
                if (left <= 0) Node.Shown = false;
                break;
        }
        time += Time.Delta;
        width += ((state == State.There ? Width / 2 : Width) - width) * MathF.Min(1, 3 * Time.Delta);
        Fly();
    }

    void Fly()
    {
        if (Bees is not { } mesh) return;
        for (int i = 0; i < mesh.Parts.Length; i++)
        {
            var bee = mesh.Parts[i];
            var next = Ring(i);
            bee.LocalRotation = Angles.Look(bee.LocalPosition - next);          // models look along -Z
            bee.LocalPosition = next;
        }
    }

    Vector3 Ring(int bee)
    {
        float round = time * (2.3f + bee % 3 * .5f) * (bee % 2 == 0 ? 1 : -1) + bee * 1.05f;
        return new Vector3(MathF.Sin(round), .45f * MathF.Sin(time * 3.1f + bee * 2.4f), MathF.Cos(round)) * width;
    }
}
