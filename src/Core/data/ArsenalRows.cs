namespace vettle;

// Rows of the tables about what the player owns and improves. Fields are columns, in their order.

/// <summary>The weapons that the game knows by their number; everything else about them stands in their rows.</summary>
public static class Arsenal
{
    public const int FirstRifle = 1, FirstShotgun = 23, WillowBow = 30, GoldenArrow = 39, PepperMill = 1000;

    /// <summary>It shoots arrows, the others bullets.</summary>
    public static bool IsBow(int weaponId) => weaponId is WillowBow or GoldenArrow;
}

/// <summary>A weapon, or another look of one.</summary>
public sealed class WeaponDefine
{
    public int id, originalId;
    public string name = "";
    public int price;
    public string srcName = "", skin = "";
    public float shootingPreparationRatio, bulletFlySpeed, eyeCamReadyFOV, eyeCamReadyPosZ, scopeFOV;
    public int isCommon;                                    // above 0: can be owned
    public int grade, unlockLevel;                          // the level that brings it, if one does
    public float displayPrepareSpeed;                       // seconds until a rifle is up
    public int displayBulletSpeed;                          // of a rifle, in units a second; the shells of a shotgun
    public int displayScopeFOV;                             // percent closer than the first rifle, or wider than the first shotgun
    public int weaponType, currentcyType;
    public int clipCapcity, orderNum;
    public int rewardFragmentCount, maxFragmentCount;       // fragments are rewards below the first number; the second makes it whole
    public List<int> properties = [];
    public int attack;
    public float speed;
    public int clip;
    public float reload;
    public int bulletLimit;
    public float restoreSpeed;                              // bullets a minute

    static readonly string[] grades = ["C", "B", "A", "S", "SS", "SSS"];

    /// <summary>How good it is: one of six steps.</summary>
    public Engine.Sprite? GradePicture => grades.ElementAtOrDefault(grade) is { } name ? Engine.Resources.Load<Engine.Sprite>($"grade/{name}") : null;

    /// <summary>What is heard when somebody takes it.</summary>
    public string Taken => (Global.WeaponType)weaponType switch
    {
        _ when Arsenal.IsBow(id) => "switch_bow",
        Global.WeaponType.Shotgun => "switch_shotgun",
        Global.WeaponType.Machinegun => "switch_crank",
        _ => "switch_rifle",
    };

    /// <summary>Its picture, photographed by the build, with the parts that the player has.</summary>
    public Engine.Sprite? Picture
    {
        get
        {
            int steps = Player.instance.GetWeaponAttributeSumLevel(id);
            int parts = steps > 0 ? TableData.Now.WeaponPart.Count(p => p.weaponID == id && p.equipLevel <= steps) : 0;
            return Engine.Resources.Load<Engine.Sprite>($"weapons/{srcName[(srcName.LastIndexOf('/') + 1)..]}{(parts > 0 ? $".{parts}" : "")}");
        }
    }
}

/// <summary>A part of a weapon's model that comes with its upgrades.</summary>
public sealed class WeaponPartDefine
{
    public int id, weaponID, partType;
    public List<float> muzzlePos = [];                      // the new end, seen from the end of the first form
    public int equipLevel;                                  // sum of the upgrades that brings it
    public string gameObjectName = "";
}

/// <summary>Something about a weapon that can be improved.</summary>
public sealed class WeaponPropertyDefine
{
    public int ID;
    public string propertyName = "", propertyInfo = "";     // the name is the number of a text
    public int propertyType;
    public int baseValue, ratioType, increaseParam;         // 0: adds so much a level, 1: grows by so many percent
    public int cost, costRatioType, costRatio, costMoneyType;
    public int maxLevel, AwardWeaponID, attributeType;
}

/// <summary>A talent of the player.</summary>
public sealed class TalentDefine
{
    public int ID;
    public string talentName = "", talentInfo = "";         // the info is the number of a text
    public int talentType, increaseParam, maxLevel;
}

/// <summary>What drawing a talent costs, from one number of draws to another.</summary>
public sealed class TalentNumDefine
{
    public int ID, drawMinCount, drawMaxCount, costPoint;
    public List<string> skillRates = [];                    // "talent:weight"
}

/// <summary>A companion.</summary>
public sealed class GameMateDefine
{
    public int ID;
    public string name = "";
    public int orderNum, mateSkillType;
    public float skillResult;
    public string iconName = "";
    public List<int> equipments = [];
    public string skillDescription = "", resourceName = "";
    public string givenName = "";               // the player knows her by it, in all languages

    static readonly string[] signs = ["crown", "gold", "calm-wind", "times", "no-wind"];

    /// <summary>The sign of what she does.</summary>
    public Engine.Sprite? SkillSign => Engine.Resources.Load<Engine.Sprite>($"skill/{signs.ElementAtOrDefault(mateSkillType)}");

    /// <summary>How much she adds, as short as it can be said; nothing where there is no number.</summary>
    public string SkillAmount => (Global.MateSkillType)mateSkillType switch
    {
        Global.MateSkillType.AddGoldsOutput => Engine.Words.Of("+{0}%", Percent),
        Global.MateSkillType.AddWindResistance => Engine.Words.Of("{0}%", -Percent),
        Global.MateSkillType.AddShootTimes => $"+{skillResult}",
        _ => "",
    };

    float Percent => MathF.Round(skillResult * 100, 1);
}

/// <summary>Something a companion wears.</summary>
public sealed class MateEquipmentDefine
{
    public int ID;
    public string equipMatName = "";
    public int maxFragmentCount;
    public string iconName = "", name = "";
    public int orderNum, rewardFragmentCount;
    public string originDescription = "";
}
