using System.Globalization;
using Engine;
using vettle;

/// <summary>What many screens share. It sits on the program's own node, which stays for the whole run.</summary>
public sealed partial class Global : Component
{
    protected override void Created() => Node.Keep();

    /// <summary>The tables are read, and everybody was told so.</summary>
    public static bool hasStartup { get; internal set; }

    /// <summary>The highest level.</summary>
    public const int MaxLevel = 473;

    /// <summary>Stamina that comes back by itself.</summary>
    public const int physicalStandard = 5;

    /// <summary>Seconds that the loading screen shows at most once everything is there.</summary>
    public const float LoadingDuring = 4;

    /// <summary>Shots that come back to who has none left, for a little show.</summary>
    public const int returnOfBullet = 3;

    /// <summary>Steps of weapons that little shows pay on a day, and seconds from one to the next.</summary>
    public const int weaponLevelUp_AdDayCount = 5, weaponLevelUp_AdInterval = 300;

    /// <summary>Names of settings.</summary>
    public const string physicalVaule = "PHYSICALVAULE", timeStampChange = "CURR_TIMESTAMP", adRewardCount = "AD_REWARD_COUNT", adRewardTime = "AD_REWARD_TIME";

    /// <summary>How a battle of the tower has ended, as events say it.</summary>
    public const string DUNGON_WIN = "DUNGON_WIN", DUNGON_FAIL = "DUNGON_FAIL", DUNGON_QUIT = "DUNGON_QUIT";

    /// <summary>The level that the map looks at after a battle; 0 for the next one.</summary>
    public static int currLevel
    {
        get => Homecoming.Now.Level;
        set => Homecoming.Now.Level = value;
    }

    /// <summary>A win has just led there; who lost, or left, finds it as it was.</summary>
    public static bool isLevelNew
    {
        get => Homecoming.Now.IsLevelNew;
        set => Homecoming.Now.IsLevelNew = value;
    }

    /// <summary>Before this level the player is asked how he likes the game; -1 for never again.</summary>
    public static int assessmentLevel
    {
        get => Settings.GetInt("Evaluation", Openings.Rating);
        set => Settings.Set("Evaluation", value);
    }

    /// <summary>The scene from which the menu is entered: it plays its entry after the title and after a battle that was left.</summary>
    public static string preScene => Homecoming.Now.From;

    /// <summary>The text of an id in the player's language, or else in English; nothing when there is none of that id.</summary>
    public static string GetLanguage(int id)
    {
        if (id <= 0)
        {
            Log.Error($"GetLanguage id is not in language:{id}");
            return "";
        }
        if (DataManager.Instance.csvData?.GetLanguageByid(id) is not { } row) return "";
        string text = App.Language switch
        {
            Language.Chinese or Language.ChineseSimplified => row.cnzh,
            Language.ChineseTraditional => row.cntw,
            Language.Dutch => row.nl,
            Language.Finnish => row.fi,
            Language.French => row.fr,
            Language.German => row.de,
            Language.Hungarian => row.hu,
            Language.Indonesian => row.idn,
            Language.Italian => row.it,
            Language.Japanese => row.jp,
            Language.Korean => row.kr,
            Language.Norwegian => row.no,
            Language.Polish => row.pl,
            Language.Portuguese => row.pt,
            Language.Romanian => row.ro,
            Language.Russian => row.ru,
            Language.Slovak => row.sk,
            Language.Spanish => row.es,
            Language.Swedish => row.se,
            Language.Thai => row.th,
            Language.Turkish => row.tr,
            Language.Vietnamese => row.vi,
            _ => "",
        };
        return text == "" || text == row.en ? Words.Of(row.en) : text;
    }

    /// <summary>The same for the columns of tables that hold the number of a text, or the text itself.</summary>
    public static string GetLanguage(string id) => int.TryParse(id, out int number) ? GetLanguage(number) : Words.Of(id);

    public static string GetLanguage(int id, string normalValue) => GetLanguage(id) is { Length: > 0 } text ? text : Words.Of(normalValue);

    /// <summary>An amount of money: from a million on in thousands, with seven digits at most. Who has words of his own reads all of it: 12.000.</summary>
    public static string CurrencyScaleConversion(int count) =>
        !Words.AreEnglish || count < 1_000_000 ? Words.Number(count)
        : (count / 1000f).ToString("G7", CultureInfo.InvariantCulture) + "K";

    /// <summary>Money where there is little room for it: in English 12345 is 12.34K.</summary>
    public static string GoldNumShow(int gold) => gold <= 1000 || !Words.AreEnglish ? CurrencyScaleConversion(gold) : $"{gold / 1000}.{gold % 1000 / 10:00}K";
}

/// <summary>Puts a text of the tables into the label beside it, once.</summary>
public sealed class AutoLanguageHandle : Component
{
    public int m_languageId = 60006;

    protected override void Started()
    {
        if (Get<Label>() is { } label) label.Text = Global.GetLanguage(m_languageId);
        Destroy();
    }
}
