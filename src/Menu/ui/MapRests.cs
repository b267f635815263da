using Engine;

/// <summary>Nobody sees the map behind this screen, so its eye is closed meanwhile.</summary>
public sealed class MapRests : Component
{
    Camera? map;

    protected override void Created()
    {
        map = Camera.Main;
        if (map != null) map.On = false;
    }

    protected override void Destroyed()
    {
        if (map.Exists()) map.On = true;
    }
}
