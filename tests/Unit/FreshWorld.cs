using Engine;

namespace Unit;

/// <summary>Tests of what lives in the world: each begins with an empty one, and leaves nothing behind.</summary>
public abstract class FreshWorld : IDisposable
{
    protected FreshWorld() => World.Reset();

    public virtual void Dispose() => World.Reset();

    protected static void Steps(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }
}
