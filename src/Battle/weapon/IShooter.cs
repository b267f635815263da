using System.Numerics;
using Engine;

/// <summary>Who holds a weapon, as it knows him.</summary>
public interface IShooter
{
    PlayerInfo? mCurPlayer { get; }

    /// <summary>What he sees around the scope.</summary>
    Blur blurEffect { get; }

    /// <summary>Where his line of sight ends.</summary>
    Vector3 EndOfSight();

    /// <summary>Called when a shot has been seen to its end.</summary>
    Action? ShotOver { get; }
}
