using System.Numerics;
using Engine;
using vettle;

/// <summary>The battle, as its targets know it.</summary>
public interface IBattle
{
    PlayerInfo CurPlayer { get; }
    ChallengeDataDefine challenge { get; }

    /// <summary>Carries all targets.</summary>
    Node transTarget { get; }

    void AddPoints(int points, bool isHit = true);

    /// <summary>A target has left by itself.</summary>
    void OnTargetAutoDestory();

    /// <summary>A target that takes long to fall has fallen.</summary>
    void MatchEndForBottle();

    /// <summary>The level's key has fallen out of a target.</summary>
    void OnDropKey(int targetId, Vector3 hitPoint);
}
