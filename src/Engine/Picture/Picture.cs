namespace Engine;

/// <summary>Everything that can be seen at the moment, for whoever draws it.</summary>
public static class Picture
{
    public static List<Camera> Cameras { get; } = [];
    public static List<Mesh> Meshes { get; } = [];
    public static List<Daylight> Lights { get; } = [];
    public static List<Particles> Particles { get; } = [];
    public static List<Trail> Trails { get; } = [];
    public static List<Mark> Marks { get; } = [];
}
