using Engine;

namespace vettle;

/// <summary>A part of a target that can be hit, and its points. Below 0: hits don't count.</summary>
[Entry]
public sealed class TargetColliderEntity
{
    public Collider collider = null!;
    public int score;
}

/// <summary>What kind of target this is, which points its parts bring, and when it leaves by itself.</summary>
public sealed class TargetController : Component
{
    public enum ObstacleType { None, Woman, Bee, OilDrum, CSObstacle, CSMonster, CSMonsterBullet }
    public enum TargetPromptType { None, CanAttack, ForbidAttack }

    public ObstacleType TcType;
    public TargetPromptType promptType;
    public List<TargetColliderEntity> colliders = [];
    public bool autoDestoryOnAnimEnd;           // leaves when its movement is over
    public bool CameraFollow = true;            // the bullet camera may fly to it
    public float DelayMatchedTime = 3;
    public bool _isCrownTarget;

    public bool IsCrownTarget => _isCrownTarget;

    // ---------------------------------------------------------------- leaving

    /// <summary>Tells the battle that it has left.</summary>
    public Action? OnAutoDestory { get; set; }
    /// <summary>The target's own end, before the battle hears of it.</summary>
    public Action? _customCallback { get; private set; }
    public float _destoryCD { get; private set; } = float.MaxValue;
    /// <summary>Its time is fixed, though it may stand still.</summary>
    public bool IsLeaving => _customCallback != null;
    /// <summary>The time runs.</summary>
    public bool destoryTimerEnable { get; set; }

    /// <summary>Leaves after some seconds in which it is shown.</summary>
    public void DestoryDelay(float sec, Action callback) => (_customCallback, _destoryCD, destoryTimerEnable) = (callback, sec, true);

    /// <summary>Forgets that it was to leave.</summary>
    public void Stay() => (_destoryCD, _customCallback, destoryTimerEnable) = (float.MaxValue, null, false);

    /// <summary>Fits what is left to a new speed. The wait before the movement is no part of that.</summary>
    public void OnSpeedChanged(float animSpeedRatio, float preTime, float delayTime)
    {
        float moving = Math.Min(_destoryCD, preTime - delayTime);
        _destoryCD = _destoryCD - moving + moving / animSpeedRatio;
    }

    protected override void PhysicsStep()
    {
        if (!destoryTimerEnable || (_destoryCD -= Time.Delta) >= 0) return;
        var leave = _customCallback;
        Stay();
        leave?.Invoke();                        // it may plan anew at once
        OnAutoDestory?.Invoke();                // or have taken this back
    }

    // ---------------------------------------------------------------- parts

    /// <summary>Points for a part; 0 for one that isn't listed.</summary>
    public int GetScore(Collider? col)
    {
        foreach (var part in colliders) if (part.collider == col) return part.score;
        return 0;
    }

    public void ActiveCollider(bool activeFlag)
    {
        foreach (var part in colliders) part.collider.On = activeFlag;
    }
}
