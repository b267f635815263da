using System.Numerics;
using Engine;

/// <summary>How close a target lets the bullet camera come.</summary>
public enum TrackDis_Status { None, Short_1, Short_2, Short_3 }

/// <summary>One target that a shot hits.</summary>
public sealed class ShootResult
{
    /// <summary>A pistol's bullet has really arrived here.</summary>
    public bool realHitForPistol;
    /// <summary>The target's own.</summary>
    public int id;
    public Vector3 hitNormal;           // the way in which the shot flew
    public Vector3 hitRealPos, hitRelPos;       // in the world, and as the collider sees it
    public float hitTime;               // seconds since the shot
    public int sequence;                // how many the shot had hit before
    public int hitScoreIndex, hitScore;
    public Collider? hitCollider;

    public static ShootResult GetData(
        int targetId, Vector3 hitNormal, Vector3 hitRealPos, float hitTime, int hitScoreIndex, int score, Collider? collider) =>
        new()
        {
            id = targetId, hitNormal = hitNormal, hitRealPos = hitRealPos, hitTime = hitTime,
            hitScoreIndex = hitScoreIndex, hitScore = score, hitCollider = collider,
            hitRelPos = collider?.Node.ToLocal(hitRealPos) ?? default,
        };
}

/// <summary>One shot: where it flies and whom it hits. Everybody who follows the shot looks at the same record while it fills.</summary>
public sealed class ShootData
{
    public float hitTime, totalTime;                // seconds until it stops, and until it would have reached its end
    public int round;
    public Vector3 firePos;
    public Vector3 fireDirectDestPos, fireDestPos;  // the end of the line that hits, and of the one that is seen
    public Vector3 controlPos;                      // a point above the line, for the camera that follows
    public EnvMaterials targetMat;                  // what is there at the end
    public HitObjectType targetType;
    public Node? end;                               // the thing itself
    public Collider? collider;                      // of the last target
    public bool containPenetrative, containUnPenetrative;
    public TrackDis_Status shortDis;
    public int weaponId;
    public Global.WeaponType weaponType;
    public WeaponKind Kind => WeaponKind.Of(weaponType);
    public int hitDamage, baseDamage;
    public float hitAccuracy, hitCrit;              // percent
    public bool isCrit, isDodge;
    public bool multiRounds;
    public List<ShootResult> listResults = [];      // in the order of the flight
    public bool mIsFruitHitted;

    public static ShootData GetData(EnvMaterials hitMat, HitObjectType type, int hitRound,
        Vector3 firePos, Vector3 fireDirectDestPos, Vector3 fireDestPos, Vector3 midPos, float endTime) =>
        new()
        {
            targetMat = hitMat, targetType = type, round = hitRound, firePos = firePos, fireDirectDestPos = fireDirectDestPos,
            fireDestPos = fireDestPos, controlPos = midPos, hitTime = endTime, totalTime = endTime,
        };

    public bool getHited => listResults.Count > 0;
    public bool isFriutHitted => mIsFruitHitted;
    public ShootResult? getFinalHitTarget() => listResults.Count > 0 ? listResults[^1] : null;
}
