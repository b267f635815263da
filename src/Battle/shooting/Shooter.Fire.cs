using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using vettle;

// A shot is decided before anything is seen to fly: two rays find its end, then its line is searched for targets step by step.
public sealed partial class Shooter
{
    const float BeyondEnd = 1.01f;              // so that a surface right at the end is met
    const float LongestMiss = .4f;              // seconds: nobody waits until a shot has reached the sky
    const float GoldenPart = .618f, RisesFrom = 30, RisesOver = 130, Rise = 8;

    readonly Hit[] preAlloc = new Hit[30];
    readonly Comparison<Hit> nearestFirst = static (a, b) => a.Distance.CompareTo(b.Distance);

    /// <summary>Shoots from a point. The search takes up to three steps of the game; after its first part the weapon fires.</summary>
    public IEnumerator<Wait> Fire(Vector3 fireStartPos, Global.WeaponType weaponType, Action<ShootData> postFire)
    {
        Trigger.Take(Hold.Shot);
        var player = mCurPlayer!;
        player.ArrowSpeedFactor = armCtrl.bulletSpeed;
        bool interactive = Look(fireStartPos, out var sight);
        var data = Plan(sight, interactive, weaponType);
        bool isHandedOver = false;
        for (var search = Search(data, HandOver); search.MoveNext();) yield return search.Current;
        if (!data.getHited) data.hitTime = data.totalTime = MathF.Min(data.totalTime, LongestMiss);
        player.curShoot = data;
        if (!isHandedOver) HandOver();

        void HandOver()
        {
            isHandedOver = true;
            postFire(data);
        }
    }

    /// <summary>The record of a shot that flies to where its line of sight ends.</summary>
    ShootData Plan(ShootResult_Raycast sight, bool interactive, Global.WeaponType weaponType)
    {
        var player = mCurPlayer!;
        var (start, end) = (sight.startPos, sight.result_wind);
        var (material, type) = (CommonDefines.getMaterial(sight.tag), CommonDefines.getHitType(Layers.Name(sight.layer)));
        var above = Above(start, end, !interactive && sight.tag == "target");
        float time = Bow.GetTotalFlightTime(start, end, player.ArrowSpeed);
        var data = ShootData.GetData(material, type, player.curRound, start, end, end, above, time);
        (data.weaponId, data.weaponType, data.multiRounds, data.end) = (player.weapon?.id ?? 0, weaponType, player.maxRoundIndex > 0, sight.thing);
        return data;
    }

    /// <summary>Notes whom a shot meets on its way. It rests for a step after each third of the way, and calls after the first.</summary>
    IEnumerator<Wait> Search(ShootData data, Action? firstPartIsDone)
    {
        int steps = data.Kind.Pieces, part = steps / 3 + 1;
        float each = data.totalTime / steps, now = 0;
        var from = data.firePos;
        for (int i = 0; i < steps; i++)
        {
            var to = EndOfPiece(i, steps, data.firePos, data.fireDirectDestPos);
            if (CheckValidCollision(data, to, from, now, each))
            {
                data.hitTime = data.listResults[^1].hitTime;
                yield break;
            }
            (from, now) = (to, now + each);
            if (i == part) firstPartIsDone?.Invoke();
            if (i == part || i == 2 * part) yield return Wait.Step;
        }
    }

    static Vector3 EndOfPiece(int i, int steps, Vector3 start, Vector3 end) =>
        Vector3.Lerp(start, end, (i + 1f) / steps) + (i == steps - 1 ? Unit(end - start) * BeyondEnd : default);

    /// <summary>Decides a shot that nobody fires: the first one of a run takes a while, and that must not fall into the battle.</summary>
    void WarmUp()
    {
        var eye = eyeCamera.Node;
        var shot = Plan(roughlyGetTarget(eye.Position, eye.Forward), interactive: false, mCurPlayer!.weaponType);
        for (var search = Search(shot, null); search.MoveNext();) { }
    }

    /// <summary>A point for the camera that follows: high above the way to far targets.</summary>
    static Vector3 Above(Vector3 start, Vector3 end, bool isTarget) => isTarget
        ? Vector3.Lerp(start, end, GoldenPart) + new Vector3(0, MathF.Max((end.Z - RisesFrom) / RisesOver * Rise, 0), 0)
        : (start + end) / 2;

    /// <summary>Searches a piece of the way for targets, each of which is hit once. True when one of them stops the shot.</summary>
    public bool CheckValidCollision(ShootData data, Vector3 curr_pos, Vector3 prev_pos, float time, float deltaTime)
    {
        var way = curr_pos - prev_pos;
        float length = way.Length();
        if (length == 0) return false;
        way /= length;
        var hits = Meet(prev_pos, way, length, data.Kind.Spreads ? PatternAt(Vector3.Distance(curr_pos, data.firePos)) : 0);
        if (hits.IsEmpty) return false;

        bool isStopped = false;
        foreach (var hit in hits)
        {
            if (targetMgr!.foundTarget(mCurPlayer!.curRound, hit.Collider) is not { } target) continue;
            data.collider = hit.Collider;
            if (target.targetCtrl is not { } controller || IsHit(data, target.ID)) continue;
            data.listResults.Add(ShootResult.GetData(
                target.ID, way, hit.Point, time + hit.Distance / length * deltaTime, -1, controller.GetScore(hit.Collider), hit.Collider));
            data.shortDis = target.distanceLimist;
            isStopped = target.IsStopArrowMoving();
            if (isStopped) data.containUnPenetrative = true;
            else data.containPenetrative = true;
            if (isStopped) break;
        }
        data.anaylise(targetMgr!);
        return isStopped;
    }

    /// <summary>How far a shotgun's pattern reaches aside.</summary>
    static float PatternAt(float distance) => GamePredata.Instance.ShotgunRange * Player.instance.shotgunRangeRatio * distance;

    /// <summary>What a piece of the way meets, so wide, the nearest first.</summary>
    Span<Hit> Meet(Vector3 from, Vector3 way, float length, float radius = 0)
    {
        int count = radius > 0 ? Physics.Sweep(from, from + way * length, radius, way, length, preAlloc) : Physics.RayAll(from, way, length, preAlloc);
        var hits = preAlloc.AsSpan(0, count);
        foreach (ref var hit in hits) hit = hit with { Distance = Vector3.Distance(hit.Point, from) };
        hits.Sort(nearestFirst);
        return hits;
    }

    static bool IsHit(ShootData data, int id)
    {
        foreach (var result in data.listResults) if (result.id == id) return true;
        return false;
    }

    // ---------------------------------------------------------------- what is seen of it

    void ShowShot(ShootData data)
    {
        Start(Launch(data));
        if (mCurPlayer!.Kind.IsWatched) targetMgr!.PauseRoundAnim(mCurPlayer.curRound);
    }

    IEnumerator<Wait> Launch(ShootData data)
    {
        armCtrl.PlayFireSound();
        armCtrl.OnShootGo(data, aimCtrl);
        Messenger.Broadcast(MsgType.SHOOT_GO, data);
        for (int i = 0; i < MagicNum.BOW_LOOSE_FRAME; i++) yield return Wait.EndOfStep;
        yield return Wait.Step;
        PlayBowAnimation(data.getHited && Kind.Spreads ? Bow_Anim.hit : Bow_Anim.shoot);
        FlyWith(data);
    }
}
