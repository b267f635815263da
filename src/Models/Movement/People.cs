namespace Models;

/// <summary>Movements of people.</summary>
static class People
{
    /// <summary>Everything begins and ends here. It holds sensible places for hands that are about to reach for something.</summary>
    public static readonly Doll Stand = new()
    {
        Y = -.012f,
        R = new() { Out = 11, Elbow = 16, X = -.165f, Y = -.01f, Z = .15f },
        L = new() { Out = 11, Elbow = 16, X = .165f, Y = -.01f, Z = .15f },
        RightLeg = new() { X = -.15f, Yaw = -10, Plant = 1 },
        LeftLeg = new() { X = .15f, Yaw = 10, Plant = 1 },
    };
}
