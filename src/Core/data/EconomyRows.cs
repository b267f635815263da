namespace vettle;

// Rows of the tables about goods, rewards, modes, texts and sounds. Fields are columns, in their order.

/// <summary>Something in the store.</summary>
public sealed class PurchaseGoodsDefine
{
    public int ID;
    public List<string> ItemList = [];                      // "item,count"
    public int MoneyNumber, IsIgnoreAD, IsOnlyOne;
    public float PresentPrice, OriginalPrice;
    public int Name, BuyType, PackPos, BagType, Addition;
    public string Icon = "", ProductId = "";
    public int UnlockLevel;
}

/// <summary>A prize of the lottery.</summary>
public sealed class RewardDatasDefine
{
    public int ID, RewardID;
    public string Name = "";
    public int RewardType, RewardCount;
    public string RewardIcon = "";
    public int RewardWeights;
}

/// <summary>A box on the map that opens in three stages.</summary>
public sealed class TreasureBoxDefine
{
    public int id, exchangeType, exchangeCount1, exchangeCount2, exchangeCount3, oldexchanageCount;
    public int fragmentCount1, fragmentCount2, fragmentCount3, gunID, orderIndex, treasureDropType;
}

/// <summary>A cell of a dungeon and the cells that it touches.</summary>
public sealed class DungonInfoDefine
{
    public int ID;
    public List<int> openNumber = [], brokenNumber = [], seeNumber = [];
    public float posX, posY, posZ;
    public int rowNum;
}

/// <summary>What can be in a cell.</summary>
public sealed class DungonKindsDefine
{
    public int ID, dungonType, bossBox;
    public List<int> dungonLevels = [];
    public List<string> gunAwards = [], equipAwards = [];   // "id:amount"
    public int talentAward, fixedGoldAward;
}

/// <summary>The cells of a dungeon in their order; the last one is the boss's.</summary>
public sealed class DungonMapDefine
{
    public int ID;
    public List<int> mapContent = [];
    public int backgroundHeight;
}

/// <summary>The levels of a stage of the ranking.</summary>
public sealed class RankingDataDefine
{
    public int ID;
    public List<int> LeaderboardLevels = [];
}

/// <summary>An opponent in the ranking, who gets better for a while.</summary>
public sealed class RankRobotDefine
{
    public int id;
    public string robotName = "", robotSerNum = "", robotCountry = "";
    public int robotstep, stepCount, periodNum, baseTime;
}

public sealed class RankRoundDefine
{
    public int id, roundMin, roundMax;
    public List<int> rankTimeLimit1 = [], rankTimeLimit2 = [], rankTimeLimit3 = [], rankTimeLimit4 = [], rankTimeLimit5 = [], rankTimeLimit6 = [];
}

public sealed class CountryDataDefine
{
    public int id;
    public string CountryCode = "", CountyName = "";
}

/// <summary>A text in all its languages.</summary>
public sealed class LanguageDefine
{
    public int id;
    public string cnzh = "", en = "", ar = "", pl = "", de = "", cntw = "", ru = "", kr = "", jp = "", fr = "", fil = "", fi = "", nl = "", ro = "",
        my = "", no = "", br = "", pt = "", se = "", sk = "", th = "", tr = "", es = "", hu = "", it = "", idn = "", vi = "";
}

/// <summary>A sound by number.</summary>
public sealed class SoundDefine
{
    public int ID;
    public string name = "";
    public int vol;
}
