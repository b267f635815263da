using Engine;

/// <summary>It is full of something that breaks. The first hit lets that fly out, and it stands there as before.</summary>
public sealed class BreakFruit : ToyTarget
{
    public Breakable parts = null!;             // what it is full of

    protected override void Started() => parts.Node.Shown = false;

    public override float idle()
    {
        parts.Mend();
        parts.Node.Shown = false;
        return base.idle();
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Run();
        return base.hit(sr, data, life);
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        Run();
        return base.death(sr, data);
    }

    /// <summary>Lets it fly, once.</summary>
    public void Run()
    {
        if (parts.IsBroken) return;
        parts.Node.Shown = true;
        parts.Break(Node.Position);             // from below, so it flies up
    }
}

/// <summary>Empties what stands beside it as soon as somebody presses anywhere.</summary>
public sealed class ShootFruit : Component
{
    protected override void Update()
    {
        if (Input.Touches.Count > 0) Get<BreakFruit>()?.Run();
    }
}
