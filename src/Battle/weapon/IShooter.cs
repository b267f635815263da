using Engine;

/// <summary>Who holds a weapon, as it knows him.</summary>
public interface IShooter
{
    PlayerInfo? mCurPlayer { get; }

    /// <summary>What he sees around the scope.</summary>
    Blur blurEffect { get; }

    /// <summary>Called when a shot has been seen to its end.</summary>
    Action? ShotOver { get; }
}
