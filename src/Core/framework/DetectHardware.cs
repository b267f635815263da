/// <summary>What the machine says of itself, as scores.</summary>
public readonly record struct Hardware(int OPENGL_ES_API, int Graphics_MemorySize, int Graphics_Frequency)
{
    /// <summary>Scores a desktop's graphics interface, its video memory in megabytes and its processor's megahertz.</summary>
    public static Hardware Desktop(int memory, int frequency) => new(10, Math.Max(memory, 0) / 256, Math.Max(frequency, 0) / 1024);

    public End_Device Grade => (OPENGL_ES_API + Graphics_MemorySize + Graphics_Frequency) switch
    {
        < 6 => End_Device.LowEnd,
        < 8 => End_Device.MiddleEnd,
        _ => End_Device.HighEnd,
    };
}

/// <summary>The grade of this machine. A desktop is always of the highest; a script may choose another one to see the plainer forms.</summary>
public sealed class DetectHardware
{
    /// <summary>Set before the start, it takes the place of what the machine says.</summary>
    public static End_Device? Chosen { get; set; }

    public End_Device performance { get; } = Chosen ?? Hardware.Desktop(0, 0).Grade;

    /// <summary>Which variants of materials and equipment suit it.</summary>
    public int m_feature => performance switch { End_Device.HighEnd => 1, End_Device.MiddleEnd => 2, _ => 4 };

    /// <summary>Which kind of shadow suits it.</summary>
    public int s_feature => (int)performance;
}
