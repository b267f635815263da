using System.Runtime;
using Engine;

namespace Showroom;

/// <summary>Counts what a piece of the game allocates.</summary>
public static class Heap
{
    const long Room = 64 << 20;

    /// <summary>
    /// The runtime notes which casts are allowed, in a table that grows up to a limit: on whichever thread casts next, and at another
    /// moment in each run, since memory addresses decide. Grown beforehand, it stays out of the count.
    /// </summary>
    static Heap()
    {
        var types = typeof(Node).Assembly.GetTypes();
        foreach (var a in types.Take(60)) foreach (var b in types) a.IsAssignableFrom(b);
    }

    /// <summary>
    /// The bytes that this thread allocates in a call. A collection in the middle would count what is left of the room that the thread has for
    /// its next objects, so there is none.
    /// </summary>
    public static long BytesOf(Action call)
    {
        GC.TryStartNoGCRegion(Room);
        try
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            call();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        finally
        {
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion) GC.EndNoGCRegion();         // much garbage ends it early
        }
    }

    /// <summary>The bytes that this thread allocates in some steps of the game.</summary>
    public static long BytesOf(int steps) => BytesOf(() =>
    {
        for (int i = 0; i < steps; i++) World.Step(draw: false);
    });
}
