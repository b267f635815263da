using System.Reflection;

namespace Engine;

/// <summary>
/// Takes clicks for the graphics on its node and below it. The player can use it or not, and it is shown or not: two things.
/// </summary>
public sealed class Button : Component, IClick, IPress, IHover
{
    const float Down = .06f, Up = .12f;         // seconds that a press and a release take

    static readonly List<Button> moving = [];

    public List<Call> Click = [];               // bound in the layout
    [Filled] bool usable = true;

    bool isDown;
    float time, cameAt;

    /// <summary>What a click does besides; a handler that is added twice runs twice.</summary>
    public Action? Clicked { get; set; }

    /// <summary>False: grey, and clicks do nothing; the pointer's other events go on.</summary>
    public bool Usable { get => usable; set => usable = value; }

    /// <summary>It can be used now: a screen that is on its way out takes no more orders, and one that asks takes no answer before it could be read.</summary>
    public bool IsReady => usable && !IsUnread && Node.GetAbove<Entrance>() is not { IsLeaving: true };

    /// <summary>Its screen has just come.</summary>
    internal bool IsNew => Node.GetAbove<Entrance>() is { IsNew: true };

    /// <summary>It answers a question that has just come.</summary>
    internal bool IsUnread => Time.Real - cameAt < Entrance.Seen && Node.GetAbove<Entrance>() is { Asks: true };

    /// <summary>The pointer is over it.</summary>
    public bool IsLit { get; set; }

    /// <summary>How far it is pushed in: 0 to 1, and a little below 0 as it springs back.</summary>
    public float Press { get; set; }

    /// <summary>Does what a click does, whoever wants it.</summary>
    public void Fire()
    {
        Pointer.HasActed();
        Clicked?.Invoke();
        foreach (var call in Click) call.Make();
    }

    void IClick.OnClick(in PointerEvent e)
    {
        if (IsReady) Fire();
    }

    void IPress.OnPress(in PointerEvent e) => Move(true);
    void IPress.OnRelease(in PointerEvent e) => Move(false);
    void IHover.OnEnter(in PointerEvent e) => IsLit = true;
    void IHover.OnExit(in PointerEvent e) => IsLit = false;

    protected internal override void Enabled() => cameAt = Time.Real;
    protected internal override void Disabled() => (IsLit, Press, isDown) = (false, 0, false);

    void Move(bool down)
    {
        if (down == isDown || down && !usable) return;
        (isDown, time) = (down, 0);
        if (!moving.Contains(this)) moving.Add(this);
    }

    internal static void Step()
    {
        for (int i = moving.Count - 1; i >= 0; i--) if (!moving[i].Glide()) moving.RemoveAt(i);
    }

    /// <summary>Goes down evenly and comes back a little too far.</summary>
    bool Glide()
    {
        if (!IsActive) return false;
        time += Time.Step;
        float k = MathF.Min(time / (isDown ? Down : Up), 1);
        Press = isDown ? MathF.Max(Press, k) : 1 - k * (1 + 1.5f * (1 - k));
        return k < 1;
    }
}

/// <summary>A click that a layout binds to a public method, with no parameter or one text, of a component on some node.</summary>
[Entry]
public sealed class Call : IChecked
{
    public Node On = null!;
    public string Method = "";
    public string? Text;

    public string? Fault => On == null ? "needs the node that it is on" : Find(On) == null ? $"{On} has no method {Method}" : null;

    public void Make()
    {
        if (!On.Exists()) return;
        if (Find(On) is var (component, method)) method.Invoke(component, method.GetParameters().Length == 0 ? null : [Text ?? ""]);
        else Log.Once($"{On} has no method {Method}.");
    }

    (Component, MethodInfo)? Find(Node node)
    {
        foreach (var c in node.Components)
            if ((c.GetType().GetMethod(Method, []) ?? c.GetType().GetMethod(Method, [typeof(string)])) is { } method) return (c, method);
        return null;
    }
}
