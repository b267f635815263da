using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The wind of a round: it blows sideways, a little up or down, and bends every shot.</summary>
public sealed class WindManager : Singleton<WindManager>
{
    const float Shown = 20;             // the number that players read is so much larger
    const float Force = .005f, Tilt = 30;

    readonly RandomGenerator scriptRandom = new();
    Vector3 m_activatedWindForce;
    float windResistance, originBuff;

    /// <summary>There may be wind in this battle, and in the next one.</summary>
    public static bool MayBlow { get; private set; }
    public static bool MayBlowNext { get; set; } = true;

    /// <summary>The next battle has come.</summary>
    public static void GoOn() => (MayBlow, MayBlowNext) = (MayBlowNext, true);

    public Vector3 realWind => m_activatedWindForce;
    public Vector3 getActivatedWind => m_activatedWindForce * Shown;

    /// <summary>What is left of it after the player's resistance.</summary>
    public Vector3 realWindWithBuff => m_activatedWindForce * (1 - windResistance);
    public Vector3 getActivatedWindWithBuff => realWindWithBuff * Shown;

    /// <summary>Draws the chances of a battle in advance.</summary>
    public void Init(int count) => scriptRandom.Init(count);

    public void Clear()
    {
        m_activatedWindForce = Vector3.Zero;
        scriptRandom.Clear();
    }

    /// <summary>Draws a wind between two powers; none when the greater one is not above 0.</summary>
    public void CalcWind(int MinWindPower, int MaxWindPower)
    {
        m_activatedWindForce = Vector3.Zero;
        if (MaxWindPower <= 0) return;
        int power = scriptRandom.GetRange(MinWindPower, MaxWindPower);
        float angle = scriptRandom.GetRange(-Tilt, Tilt) + (scriptRandom.GetRange(0, 2) == 0 ? 180 : 0);
        m_activatedWindForce = Vector3.Transform(Vector3.UnitX, Angles.Turn(0, 0, angle)) * power * Force;
        UpdateWind();
        handleWindSound();
    }

    /// <summary>Another wind is heard.</summary>
    public static void handleWindSound() => Core.Sound.Play("UI_WIND_CHANGE");

    /// <summary>Asks anew how much a companion and the player's talents take away.</summary>
    public void UpdateWind()
    {
        const int Steadiness = 1;
        windResistance = UIManager.GetGameMateBySkillType(Global.MateSkillType.AddWindResistance)?.skillResult ?? 0;
        if (ContrastTest.AddDungeonExpedition && DataManager.Instance.csvData?.GetTalentByID(Steadiness) is { } talent)
            windResistance += Player.instance.GetTalentSkills(Steadiness) * talent.increaseParam * .01f;
        originBuff = windResistance;
    }

    /// <summary>Takes all wind away for a shot, or lets it blow again.</summary>
    public void OnOpenOrCloseWind(bool close) => windResistance = close ? 1 : originBuff;

    /// <summary>As somebody feels it who is turned like a node.</summary>
    public Vector3 WindWithRotation(Node node) => Vector3.Transform(realWindWithBuff, node.Rotation);
}
