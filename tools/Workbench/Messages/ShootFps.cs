using System.Diagnostics;

namespace Workbench;

/// <summary>Counts the pictures that a window draws, half a second at a time, and remembers their mean since somebody has begun to play.</summary>
public sealed class ShootFps
{
    const double fpsMeasurePeriod = .5;

    readonly Stopwatch clock = Stopwatch.StartNew();
    double m_FpsNextPeriod = fpsMeasurePeriod;
    int before, sum, samples;

    public static ShootFps Instance { get; } = new();

    /// <summary>Pictures a second, at last.</summary>
    public int m_CurrentFps { get; private set; }

    public void Begin() => (sum, samples) = (0, 0);

    /// <summary>Takes how many there have been so far. True when that makes a new number.</summary>
    public bool Sample(int pictures)
    {
        if (clock.Elapsed.TotalSeconds < m_FpsNextPeriod) return false;
        m_CurrentFps = (int)((pictures - before) / fpsMeasurePeriod);
        (before, sum, samples) = (pictures, sum + m_CurrentFps, samples + 1);
        m_FpsNextPeriod += fpsMeasurePeriod;
        return true;
    }

    /// <summary>The mean since the beginning; 0 when nothing has been drawn.</summary>
    public int End() => samples == 0 ? 0 : (int)Math.Round((double)sum / samples);
}
