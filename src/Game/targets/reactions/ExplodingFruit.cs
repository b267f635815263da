using Engine;

/// <summary>Fruit. It deserves a close look when it bursts, and falls when somebody has carried it and goes down.</summary>
public sealed class ExplodingFruit : ToyTarget
{
    /// <summary>Lets it fall, whole.</summary>
    public void FallDown()
    {
        if (Get<Mesh>() is { On: true }) Node.GetOrAdd<Body>();
    }

    public override float idle()
    {
        if (Get<Body>() is not { } body) return base.idle();
        body.DestroyNow();
        Mend();
        return base.idle();
    }
}
