using System.Diagnostics;

namespace Showroom;

/// <summary>Tells what work a piece of the game is, however busy the machine.</summary>
public static class Effort
{
    const string Thread = "/proc/thread-self/schedstat";        // nanoseconds first; where there is none, all threads count

    static double Taken => File.Exists(Thread) ? long.Parse(File.ReadAllText(Thread).Split(' ')[0]) / 1e6
        : Process.GetCurrentProcess().TotalProcessorTime.TotalMilliseconds;

    /// <summary>The milliseconds of processor time that this thread takes for a call.</summary>
    public static double Of(Action call)
    {
        double before = Taken;
        call();
        return Taken - before;
    }
}
