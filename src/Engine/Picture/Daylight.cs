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
    public float Exposure = .92f, Vignette = .28f;
    public float FocusNear = 2.5f, FocusFar = 150, Blur = 1;     // nearer and farther than that is soft
    public float ShadowSize = 170;                              // width of the ground that has shadows
    public Vector3 ShadowCentre = new(0, 5, 75);
    public Vector3 ShadowColour;                                // share of the sun's light that shadows let through
    public bool HardShadows;                                    // with sharp edges

    protected internal override void Enabled()
    {
        if (Node.Get<Camera>() == null) Picture.Lights.Add(this);
    }

    protected internal override void Disabled() => Picture.Lights.Remove(this);
}
