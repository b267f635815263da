using Engine;

namespace Showroom;

/// <summary>Counts what a piece of the game allocates.</summary>
public static class Heap
{
    /// <summary>
    /// The runtime notes which casts are allowed, in a table that grows up to a limit: on whichever thread casts next, and at another
    /// moment in each run, since memory addresses decide. Grown beforehand, it stays out of the count.
    /// </summary>
    static Heap()
    {
        var types = typeof(Node).Assembly.GetTypes();
        foreach (var a in types.Take(60)) foreach (var b in types) a.IsAssignableFrom(b);
    }

    /// <summary>The bytes that this thread allocates in a call.</summary>
    public static long BytesOf(Action call)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        call();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>The bytes that this thread allocates in some steps of the game.</summary>
    public static long BytesOf(int steps) => BytesOf(() =>
    {
        for (int i = 0; i < steps; i++) World.Step(draw: false);
    });
}
