using System.Numerics;

namespace Engine;

/// <summary>Everything that can be seen at the moment, for whoever draws it.</summary>
public static class Picture
{
    /// <summary>Number of grades of quality.</summary>
    public const int Qualities = 3;

    public static List<Camera> Cameras { get; } = [];
    public static List<Mesh> Meshes { get; } = [];
    public static List<Daylight> Lights { get; } = [];
    public static List<Particles> Particles { get; } = [];
    public static List<Trail> Trails { get; } = [];
    public static List<Mark> Marks { get; } = [];

    /// <summary>Hears of each model or sprite that something in the scene may show from now on, perhaps all at once when it breaks.</summary>
    public static event Action<string, bool>? Awaited;

    /// <summary>Lets whoever draws prepare it.</summary>
    internal static void Await(string name, bool isSprite) => Awaited?.Invoke(name, isSprite);

    /// <summary>The light of the place that was shown last.</summary>
    public static Daylight? Daylight => Lights.Count > 0 ? Lights[^1] : null;

    /// <summary>What bends leaves and flags: a direction, as long as the wind is strong.</summary>
    public static Vector3 Wind { get; set; }

    /// <summary>Degrees by which the world is shown beside its place, sideways and upwards: something shakes it.</summary>
    public static Vector2 Tremor { get; set; }

    /// <summary>0 is for slow machines, 2 for quick ones.</summary>
    public static int Quality { get; set; } = Qualities - 1;
}
