namespace vettle;

// Rows of the tables that make a level. Fields are columns, in their order.

/// <summary>The rules of a level, by the level's id.</summary>
public sealed class ChallengeDataDefine
{
    public int ID, FieldID, DecStaminaCnt;
    public int ConstraintType, ConstraintValue;             // 1: seconds, 2: shots, which cap the clip as well
    public List<int> Condition = [];                        // scores for copper, silver, gold
    public int Reward_ID_1;

    /// <summary>It is played against the clock: a payday.</summary>
    public bool IsTimed => ConstraintType == (int)Global.Enum_ConstraintType.Time;
}

/// <summary>A place to shoot in.</summary>
public sealed class FieldDataDefine
{
    public int ID;
    public int RoundFactorGroupID;                          // its group of targets, and the level whose rounds they belong to
    public int FieldShapeID;
    public List<int> DefaultPlayerPos = [];
    public string Mark = "";
}

/// <summary>The scenery of a place.</summary>
public sealed class FieldShapeDataDefine
{
    public int ID;
    public string ResourceName = "", EnvSoundName = "", EnvParticleName = "";       // effects are separated by "|"
    public List<string> AttendAnim = [];
    public int LoadMethod;                                  // 0: a template, 1: a scene, 2: from a bundle
    public string Season = "";                              // a place has a row for each: "" is how it was built
}

/// <summary>How shooting feels everywhere. The game reads row 1.</summary>
public sealed class GameConfigDefine
{
    public int id;
    public List<float> CrosshairPosition = [], CrosshairRotation = [], CrosshairScale = [];             // x, y, z
    public List<float> CameraHorizontalFreeRange = [], CameraVerticalFreeRange = [];                    // from, to
    public List<float> HumanHorizontalFreeArea = [], HumanVerticalFreeArea = [];
    public float EyeCamReadyFOV, EyeCamReadyPosZ;
    public List<float> HumanRotRatio = [];                  // x, y
    public float BulletFlyRatio, ShootingPreparationSpeed, ShootingFocusDelay, ShootingFocusDuration;
    public int ShotgunShrapnels;
    public float ShotgunRange, ShotgunSensitivity, CsGunSensitivity;
}

/// <summary>A level: what it pays, what stands in it round by round, and where the player stands.</summary>
public sealed class LevelDefine
{
    public int ID;
    public int coinsStar1, coinsStar2, coinsStar3;          // each medal pays its star and those below
    public int coinsBullet, coinsCombo;
    public int fittedWeapon;
    public string roundTargetIds = "";                      // "1&2|3": targets 1 and 2 in the first round, 3 in the second
    public string timeTargetPrice = "";                     // "target:currency:amount|..." for every hit in a timed level
    public string rewardedItems = "";                       // "type:sub-type:count|..." for the first win
    public int crownPower;                                  // combo that a crown takes
    public float posX, posY, posZ, rotX, rotY, rotZ;
    public int gameType, realID;
    public float offsetX, offsetY, offsetZ;
    public List<string> attendAnims = [];                   // one of them opens the battle
    public int fov;
    public float shadowPlane;
    public float windMin, windMax;
    public int windChange;                                  // drawn anew every so many rounds; 0: never, -1: every round
    public int dungonCondition;
    public List<string> dungonBattleRewards = [];           // "id:type:amount"
    public int rankTargetScore;
    public List<int> AttributeTypeData = [], AttributeValueData = [];
    public List<int> requireItems = [];
    public string DropItemFixed = "";                       // "item#count"
    public List<string> DropItemRandom = [];
    public string tip = "";                                 // said before this level, and before no other
    public List<int> roomWaves = [];                        // rounds of each room of the night shift
    public int fastShooting;                                // 1: nobody rides along with a shot, but for the one that decides

    public bool IsForShotgun => fittedWeapon == (int)Global.WeaponType.Shotgun;

    /// <summary>What all three medals pay together.</summary>
    public int AllCoins => coinsStar1 + coinsStar2 + coinsStar3;
}

/// <summary>An item for one level.</summary>
public sealed class LevelItemDefine
{
    public int ID, itemName, itemDesc;
    public string itemIcon = "";
    public int itemType, itemParam1;
    public float itemParam2;
    public string PurchaseUIIcon = "";
}

/// <summary>A set of targets under one id. Levels name their targets themselves.</summary>
public sealed class RoundTargetDefine
{
    public int ID;
    public string targetIds = "";
}

/// <summary>A target: what it looks like, where it stands, how it moves and what happens when it is hit.</summary>
public sealed class TargetDataDefine
{
    public int ID;
    public string ResourceName = "";
    public int Life;
    public float PosX, PosY, PosZ;
    public string CtrlAniFileName = "";
    public int Attrib;
    public float CtrlAniStartDelay;
    public string Child = "", cNode = "";                   // "1#2" and the nodes that they hang on
    public int Material;
    public string Hit = "", Death = "";
    public float CtrlAniSpeed, Scale;
    public int DieRule, ReID;
    public float LeavesAfter;                               // seconds of its round; 0: with its movement, or never
    public int monsterPathType;                             // the way by which it comes; 0: none

    public TargetDieAttribs Heir => (TargetDieAttribs)DieRule;

    /// <summary>A target's number begins with its level's.</summary>
    public int Level => ID / 10_000;

    public bool IsBoss => ResourceName.StartsWith("boss_", StringComparison.Ordinal);
}

/// <summary>Says that a target belongs to a group.</summary>
public sealed class TargetGroupDefine
{
    public int ID, GroupID, TargetID;
}
