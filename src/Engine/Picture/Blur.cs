namespace Engine;

/// <summary>What stays sharp: a band across the middle of the picture, or a round hole in it.</summary>
public enum BlurShape { Tilt, Hole }

/// <summary>Softens the picture of the camera beside it. Cameras that draw over that picture stay sharp.</summary>
public sealed class Blur : Component
{
    public BlurShape Shape;
    public float Amount = 1;
}
