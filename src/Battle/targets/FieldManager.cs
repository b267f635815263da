using System.Numerics;
using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>Brings a battle's field to life: its sounds, its particles, its opening, its wind.</summary>
public sealed class FieldManager
{
    const string Openings = "Prefabs/Environment/";
    const float SlowestSky = .0001f, QuickestSky = .002f;       // turns a second
    static readonly Vector3 Rest = new(0, 5, 0);

    ClipPlayer? m_attend;
    string attendAnimName = "";

    public readonly List<Node> m_EnvParticles = [];
    public readonly IBaseField? mField = StaticObjectManager.goField?.Get<BaseField>();

    /// <summary>The opening is over, or there was none, or nobody may break it off.</summary>
    public bool AttendAnimOk { get; set; }

    public void LoadBG(FieldDataDefine fieldCfg, FieldShapeDataDefine fieldShapeCfg, int gameType)
    {
        Core.Sound.PlayAir(fieldShapeCfg);
        if (World.FindTag("amsound")?.Get<ClipPlayer>() is { } player) ChooseOpening(player, fieldCfg.ID);
        if (gameType == (int)GameType.TargetPractice) loadEnvParticleSystem((int)Core.hardware.performance, fieldShapeCfg);
    }

    void ChooseOpening(ClipPlayer player, int levelId)
    {
        m_attend = player;
        var openings = TableData.Now.GetLevelByID(levelId)?.attendAnims ?? [];
        AttendAnimOk = openings.Count == 0;
        if (AttendAnimOk || Resources.Load<ClipData>(Openings + openings[Chance.Below(openings.Count)]) is not { } clip) return;
        attendAnimName = clip.Name;
        player.Add(clip);
    }

    public void loadEnvParticleSystem(int performance, FieldShapeDataDefine fieldShapeCfg)
    {
        var parent = World.FindTag("FxTemporaire");
        foreach (var effect in Weather.Bring(fieldShapeCfg, performance, parent))
        {
            effect.SetLayer(parent?.Layer ?? 0);
            m_EnvParticles.Add(effect);
        }
    }

    // ---------------------------------------------------------------- the opening

    /// <summary>Plays the opening, and tells when it is over.</summary>
    public void PlayAttend(Action<Shoot_Res_Status>? jobdone)
    {
        float length = attendAnimName == "" ? 0 : EngineAnimUtility.SafePlay(m_attend, attendAnimName);
        if (length > 0) Tween.After(length, End, StaticObjectManager.goField);
        else End();

        void End()
        {
            AttendAnimOk = true;
            jobdone?.Invoke(Shoot_Res_Status.AttendAnim);
        }
    }

    /// <summary>Breaks the opening off.</summary>
    public void JumpAttend(Action<Shoot_Res_Status>? jobdone)
    {
        if (AttendAnimOk || !m_attend.Exists()) return;
        m_attend.Stop();
        (m_attend.Node.LocalPosition, m_attend.Node.LocalRotation) = (Rest, Quaternion.Identity);
        if (StaticObjectManager.goField is { } field) Tween.CancelAll(field);
        AttendAnimOk = true;
        jobdone?.Invoke(Shoot_Res_Status.AttendAnim);
    }

    /// <summary>Lets the field feel a new wind, and turns the clouds with it.</summary>
    public void windTakeEffect(float x, float y, float z)
    {
        if (!StaticObjectManager.goField.Exists()) return;
        if (StaticObjectManager.goField.FindDeep("sky")?.Get<Machine>() is { } sky)
        {
            sky.Speed = Math.Clamp((x * x + y * y + z * z) * .001f, SlowestSky, QuickestSky);
            string way = x > 0 ? "windcloud" : "windcloudcounterwise";
            if (sky.State != way) sky.Play(way, 1 - sky.Progress % 1);      // both show the same sky at opposite ends
        }
        mField?.windTakeEffect(x, y, z);
    }
}
