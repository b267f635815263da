using System.Numerics;
using Engine;

/// <summary>
/// A burst of icons leaves in one direction, slows down, and homes in on where it counts. It only shows: nothing is paid here. All
/// speeds are units of a step.
/// </summary>
public sealed class FlyIconAnim : Component
{
    const float Bursts = 30, Homes = 10;        // as quick it leaves at least, and below that it looks for its goal
    const float Wide = MathF.PI / 3, Share = .5f;

    public float Rotate;                        // radians in which the next burst leaves; 0: chance decides
    public float Count = 10;
    public Node ImgClone = null!;               // is copied
    public Node Container = null!, LocalPosStart = null!, LocalPosEnd = null!;
    public float SpeedUp = 1, SpeedDown = 7, SpeedMax = 60, CheckMax = 40;

    /// <summary>An icon is there; and the last one is, or all have gone with this.</summary>
    public Action? ItemCall { get; set; }
    public Action? Complete { get; set; }

    sealed record Icon(Node Node, Vector2 Way)
    {
        public float Bursts, Homes;
    }

    readonly Random chance = new(7);            // what is only seen decides nothing
    readonly List<Icon> flying = [];
    float baseRotate;

    protected override void Created() => (baseRotate, ImgClone.Shown) = (Rotate, false);
    protected override void Destroyed() => Stop();

    /// <summary>Adds a burst to those that are on their way. Each leaves in another direction.</summary>
    public void Play()
    {
        if (Rotate == 0) Rotate = chance.NextSingle() * MathF.PI;
        Container.Shown = true;
        for (int i = 0; i < Count; i++)
        {
            var node = ImgClone.Instantiate(Container);
            (node.Shown, node.LocalPosition) = (true, LocalPosStart.LocalPosition);
            var way = new Vector2(MathF.Cos(Rotate) + chance.NextSingle() * Wide, MathF.Sin(Rotate) + chance.NextSingle() * Wide) * Share;
            flying.Add(new(node, way) { Bursts = Bursts + chance.NextSingle() * Homes, Homes = chance.NextSingle() * Homes });
        }
        Rotate += MathF.PI / Count;
    }

    /// <summary>Those that are still on their way are gone at once.</summary>
    public void Stop()
    {
        if (flying.Count == 0) return;
        foreach (var icon in flying) icon.Node.Destroy();
        End();
    }

    void End()
    {
        flying.Clear();
        Rotate = baseRotate;
        Complete?.Invoke();
    }

    protected override void Update()
    {
        if (flying.Count == 0) return;
        for (int i = flying.Count - 1; i >= 0; i--)
        {
            if (!Move(flying[i])) continue;
            flying[i].Node.Destroy();
            flying.RemoveAt(i);
            ItemCall?.Invoke();
        }
        if (flying.Count == 0) End();
    }

    /// <summary>True when it is there.</summary>
    bool Move(Icon icon)
    {
        var at = icon.Node.LocalPosition;
        var step = Vector2.Zero;
        if (icon.Bursts > Homes) icon.Bursts -= SpeedDown;
        else
        {
            if (icon.Homes < SpeedMax) icon.Homes += SpeedUp;
            var left = new Vector2(LocalPosEnd.LocalPosition.X - at.X, LocalPosEnd.LocalPosition.Y - at.Y);
            float far = MathF.Abs(left.X) + MathF.Abs(left.Y);
            if (far < CheckMax) return true;
            step = left / far * icon.Homes;
        }
        icon.Node.LocalPosition = at + new Vector3(step + icon.Way * icon.Bursts, 0);
        return false;
    }
}
