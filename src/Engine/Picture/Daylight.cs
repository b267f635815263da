using System.Numerics;

namespace Engine;

/// <summary>
/// Sun, sky, fog and lens of a place. The one shown last counts; one beside a camera is for this camera alone. Light is linear,
/// directions are the game's (z into the field).
/// </summary>
public sealed class Daylight : Component
{
    public Vector3 Sun = new(-.62f, .56f, -.48f);               // towards the sun
    public Vector3 SunColour = new(2.55f, 2.05f, 1.45f);
    public Vector3 Zenith = new(.035f, .35f, 1), Horizon = new(.60f, .86f, 1), Ground = new(.26f, .22f, .12f);
    public Vector3 Around = Vector3.One;                        // tints the baked light of all but scenery: toys are made at the fairground
    public Vector3 FogColour = new(.66f, .78f, .84f);
    public float FogDensity = .0025f, FogStart = 30;            // per unit; five units are a metre
    public float ClearUntil;                                    // where fog begins on all but scenery, so that it stays behind targets
    public float FogAbove = .35f;                               // share of it 20 metres above the ground
    public float Exposure = .92f, Vignette = .28f;
    public float FocusNear = 2.5f, FocusFar = 150, Blur = 1;     // nearer and farther than that is soft
    public float ShadowSize = 170;                              // width of the ground that has shadows
    public Vector3 ShadowCentre = new(0, 5, 75);
    public Vector3 ShadowColour = new(.08f, .05f, .025f);       // share of the sun's light that shadows let through: without it they are blue on pale felt
    public bool HardShadows;                                    // with sharp edges

    // A season is another light over that of a place. What it does to scenery, toys are spared.
    public bool Season;                                         // the sun keeps its side, for shade is baked
    public Vector3 Baked = Vector3.One;                         // tints the baked light of scenery
    public Color Leaves = Color.Clear;                          // what greens become, as far as it is opaque
    public Color Thaw = Color.Clear;                            // where snow lay: what grows there
    public Color Cover = Color.Clear;                           // lies on what is open to the sky: all over, or in patches when it is half clear
    public Color Windows = Color.Clear;                         // what shines behind panes
    public Color Litter = Color.Clear;                          // small things all over the ground, such as leaves: the more opaque, the more of them
    public float Motley;                                        // 1: they have all colours, as confetti has
    public float Wet;                                           // 1: the ground shines, and puddles mirror the sky
    public float Shimmer;                                       // 1: the air far behind trembles

    /// <summary>Changes with whatever scenery looks like in it.</summary>
    public int Mark => HashCode.Combine((Sun, SunColour, Zenith, Horizon, Ground), (FogColour, FogDensity, FogStart, FogAbove), (Exposure, FocusNear, FocusFar, Blur),
        (ShadowSize, ShadowCentre, ShadowColour, HardShadows), (Leaves, Thaw, Cover, Windows), (Litter, Motley, Wet));

    protected internal override void Created()
    {
        if (!Season || Picture.Lights.FindLast(static l => !l.Season) is not { } place) return;
        (Sun, ShadowCentre, ShadowSize) = (place.Sun, place.ShadowCentre, place.ShadowSize);
        var change = Detours / place.Detours;
        (Baked, Around) = (Baked * change, Around * place.Around * change);
    }

    /// <summary>About what arrives in the shade.</summary>
    Vector3 Detours => (Zenith + Horizon) * .35f + Ground * .2f + SunColour * .12f;

    protected internal override void Enabled()
    {
        if (Node.Get<Camera>() == null) Picture.Lights.Add(this);
    }

    protected internal override void Disabled() => Picture.Lights.Remove(this);
}
