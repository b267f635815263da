using System.Numerics;
using Engine;

/// <summary>What a place to shoot in tells of its light, and how it takes the wind.</summary>
public interface IBaseField
{
    void windTakeEffect(float x, float y, float z);
    Vector3 sunDirection { get; }
    Color shadowColor { get; }
    Color sunColor { get; }
}

/// <summary>Stands on the first node of every field.</summary>
public class BaseField : Component, IBaseField
{
    const float MAX_WIND = 2;           // squared; more doesn't bend anything further

    public Vector3 Default_Main_Light = new(.6f, -1, .6f);          // where light goes in a field without a sun
    public Color Default_Shadow_Color = new(0, 0, 0);                 // as dark as those of the scenery
    public bool Sheltered;              // no wind gets in

    static readonly Vector3 breath = new(.04f, 0, .2f);       // what stirs without a wind; it leans to neither side
    static readonly Color defaultSun = new(1, .96f, .84f);

    Daylight? sun;

    protected override void Created() => sun = Node.GetBelow<Daylight>();
    protected override void Enabled() => Picture.Wind = Sheltered ? default : breath;

    public Vector3 sunDirection => sun.Exists() ? -Vector3.Normalize(sun.Sun) : Default_Main_Light;
    public Color shadowColor => Default_Shadow_Color;

    public Color sunColor
    {
        get
        {
            if (!sun.Exists()) return defaultSun;
            var light = sun.SunColour / MathF.Max(sun.SunColour.X, MathF.Max(sun.SunColour.Y, sun.SunColour.Z));
            return new(light.X, light.Y, light.Z);
        }
    }

    /// <summary>Bends leaves and flags.</summary>
    public void windTakeEffect(float x, float y, float z)
    {
        var wind = new Vector3(x, y, z);
        float strength = wind.LengthSquared();
        if (strength > MAX_WIND) wind *= MathF.Sqrt(MAX_WIND / strength);
        Picture.Wind = Sheltered ? default : strength > 0 ? wind : breath;
    }

    protected override void Disabled() => Picture.Wind = default;
}

/// <summary>The hall of the walkers: it knows the ways that they may take.</summary>
public sealed class FactoryPlugin : BaseField
{
    public Node? EnemyRoutesRoot;               // its children are ways, and their children the points of each

    /// <summary>The points of each way, from its far end to the player.</summary>
    public List<Node>[] EnemyRoutes = [];

    protected override void Created()
    {
        base.Created();
        if (EnemyRoutesRoot.Exists()) EnemyRoutes = [.. EnemyRoutesRoot.Children.Select(way => way.Children.ToList())];
    }
}
