using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using QVCore;

// What is seen and heard where a shot ends.
public sealed partial class LocalMoveCamera
{
    const int MostDust = 5;                     // effects of a kind that play at a time

    const float Unseen = .3f;                   // the battle goes on so soon after a shot that the player has seen with his own eyes

    readonly Dictionary<EnvMaterials, DelayDisable[]> dust = [];

    /// <summary>Makes what flies off each kind of surface.</summary>
    public void loadEnvCollisionFx()
    {
        dust.Clear();
        for (var kind = EnvMaterials.grass; kind <= EnvMaterials.brick; kind++)
            if (Resources.Load<Node>($"Prefabs/Effect/{kind}") is { } template)
                dust[kind] = [.. Enumerable.Range(0, MostDust).Select(_ => Make(template))];

        static DelayDisable Make(Node template)
        {
            var effect = template.Instantiate();
            effect.Shown = false;
            return effect.GetOrAdd<DelayDisable>();
        }
    }

    /// <summary>A projectile has arrived, at a target or elsewhere.</summary>
    public void OnProjectileArrival(TargetObject? target, ArrowObject arrow, ShootData data, TargetManager targetMgr)
    {
        curStatus = status.Focus;
        float beyond = targetMgr.Max_Target_Z + Beyond;
        if (target == null)
        {
            data.end?.GetAbove<Face>()?.Feel(data.targetMat);
            Start(AfterMiss(arrow, data));
            arrow.bullet?.OnMiss();
            Tell();
            Messenger.Broadcast(MsgType.SHOOT_MISS, beyond);
            return;
        }
        bool stops = target.IsStopArrowMoving();
        var last = data.getFinalHitTarget();
        float deepest = !stops ? targetMgr.Min_Target_Z : last != null ? last.hitRealPos.Z - 10 : beyond;
        m_arrowHeadTrans = arrow.m_transHeader;
        ride?.Stop();
        Start(AfterHit(arrow, data, targetMgr, deepest));
        if (stops)
        {
            arrow.PlayHitAnimation(data);
            if (last is { hitScoreIndex: >= 0 }) target.sparkleOnCollision(arrow, last.hitScoreIndex);
            else if (last?.hitCollider?.Node.Find("Spark") is { } light) arrow.Start(TargetObject.spark(light));
        }
        arrow.stopArrowEffect();
        arrow.ResetParent();
        arrow.bullet?.OnDone();
        Tell();
        Messenger.Broadcast(MsgType.SHOOT_DONE, deepest, stops);
        CountHit(target);
    }

    /// <summary>Machines of a target, of what carries it and of what hangs on it may go by the number of hits, and whoever carries it minds.</summary>
    static void CountHit(TargetObject target)
    {
        var all = target.transCenter.GetAll<Machine>();
        for (var node = target.transCenter.Parent; node != null; node = node.Parent)
        {
            if (node.Get<Machine>() is { } machine) all.Add(machine);
            node.Get<Face>()?.Mind(target.transCenter.Position);
        }
        if (target.animator != null && !all.Contains(target.animator)) all.Add(target.animator);
        foreach (var machine in all) machine.Set("HitCount", machine.Get("HitCount") + 1);
    }

    /// <summary>Who presses wants to shoot again. He still sees a shot sticking where it has hit.</summary>
    bool IsHurried(float elapsed) => InputHelper.IsPress && elapsed > (m_arrowHeadTrans is { IsShown: true } ? .1f : 0);

    /// <summary>Real seconds that are left for what is seen of a hit or a miss.</summary>
    float Shows(float least, float longest) => m_camera.On ? MathF.Max(least, longest - (Time.Real - setOut)) : Unseen;

    IEnumerator<Wait> AfterHit(ArrowObject arrow, ShootData data, TargetManager targets, float deepest)
    {
        const float Least = .7f, Slow = .2f, Ease = 1;
        ShowSurface(data, arrow);
        if (comesClose) CloseUpShot(Close, data, targets);
        var from = Node.Position;
        float shows = Shows(Least, lasts);
        for (float elapsed = 0; elapsed < shows && !IsHurried(elapsed); elapsed += Time.Step)
        {
            yield return Wait.Step;
            if (elapsed > Slow) Time.Scale = 1;
            if (m_trackMethod != TrackMethod.FollowHalf) continue;
            var goal = m_targetPos - m_direction * (arrow.m_fLength + 10 + back);
            GoTo(AboveGround(Vector3.Lerp(from, goal, Easing.OutCubic.At(MathF.Min(elapsed / Ease, 1)))), deepest);
        }
        Time.Scale = 1;
        while (targets.IsFalling(data.round)) yield return Wait.Step;
        CameraTrackFinished?.Invoke();
    }

    IEnumerator<Wait> AfterMiss(ArrowObject arrow, ShootData data)
    {
        const float Least = .3f, Longest = .95f;
        Time.Scale = 1;
        ShowSurface(data, arrow);
        float shows = Shows(Least, Longest);
        for (float elapsed = 0; elapsed < shows && !IsHurried(elapsed); elapsed += Time.Step) yield return Wait.Step;
        Leave(arrow, data);
        arrow.stopArrowEffect();
        CameraTrackFinished?.Invoke();
    }

    /// <summary>What has missed stays where it lies, or goes back out of sight.</summary>
    static void Leave(ArrowObject arrow, ShootData data)
    {
        if (!arrow.Exists()) return;
        if (data.targetType is HitObjectType.Ground or HitObjectType.Wall)
        {
            if (StaticObjectManager.goField is { } field && field.Exists())
                arrow.Node.SetParent(field.Find("ground") ?? field);
        }
        else if (data.targetType == HitObjectType.Target && data.collider.Exists() &&
            data.targetMat is EnvMaterials.wood or EnvMaterials.sand or EnvMaterials.cloth or EnvMaterials.brick)
            arrow.Node.SetParent(data.collider.Node);
        else arrow.ResetParent();
    }

    Vector3 AboveGround(Vector3 place) => place with { Y = MathF.Max(place.Y, m_fGroundMaxHeight) };

    void ShowSurface(ShootData data, ArrowObject arrow)
    {
        arrow.ShowHit();
        ShowSurface(data);
    }

    /// <summary>What flies off where a shot has ended.</summary>
    public void ShowSurface(ShootData data)
    {
        if (!dust.TryGetValue(data.targetMat, out var effects)) return;
        for (int i = 0; i < (data.Kind.Scatters ? MostDust : 1); i++)
        {
            var effect = effects[i];
            var at = data.fireDestPos + (i == 0 ? default : new Vector3(Chance.Between(-1, 1), Chance.Between(-1, 1), 0));
            if (i == 0) Play(effect, at, data.targetMat);
            else Later(Chance.Between(0, .2f), () => Play(effect, at, data.targetMat));
        }
    }

    static void Play(DelayDisable effect, Vector3 at, EnvMaterials kind)
    {
        if (!effect.Exists()) return;
        effect.PlayEff(at);
        var sound = kind switch
        {
            EnvMaterials.grass => SoundEnum.SE_MISSGRASS,
            EnvMaterials.wood => SoundEnum.SE_MISS_WOOD,
            EnvMaterials.metal => SoundEnum.SE_MISS_METAL,
            EnvMaterials.rock or EnvMaterials.brick or EnvMaterials.concrete or EnvMaterials.sand => SoundEnum.SE_MISS_WALL,
            EnvMaterials.cloth => SoundEnum.SE_MISS_CLOTH,
            _ => SoundEnum.None,
        };
        if (sound != SoundEnum.None) Core.Sound.PlaySoundfx(sound);
    }
}
