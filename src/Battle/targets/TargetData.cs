using Engine;

/// <summary>What a target does when its round begins, and whether hits hurt it. Rows use one of these, never a sum.</summary>
[Flags]
public enum TargetAttribs
{
    ExistAlways = 0,            // immortal
    ExistByRound = 1,           // gone as soon as its round begins
    DeadNextRound = 2,          // hits hurt it, and it stays dead
    IsPenetrative = 4,          // hits hurt it, and shots go on behind it
    RebornNextRound = 8,
    Limit_Distance_1 = 16, Limit_Distance_2 = 32, Limit_Distance_3 = 48,    // how close the camera comes
    ShowRandomOne = 64,         // one of them shows itself at a time
    AutoPlay = 128,             // moves from the start, whoever's turn it is
}

public static class TargetAttriExt
{
    /// <summary>True when a value has every bit of another one.</summary>
    public static bool check(int flag, int test) => (test & ~flag) == 0;
}

/// <summary>What a target's template tells about its nodes.</summary>
[Entry]
public sealed class TargetShapeData
{
    public Node? center;                // what aiming aims at; none: the root
    public Node? HitDeathNode;          // plays "hit" and "death"
    public Node? EventNodeName;         // is moved through the round
    public AnimationPlayer? aniPlayer;
}

/// <summary>Stands on the root of every target's template.</summary>
public sealed class TargetData : Component
{
    public TargetShapeData shape = new();
    public int targetDataID;            // its row
}
