using Engine;

/// <summary>Every message of the game and what it carries. Those that carry something of a floor above are added by a file there.</summary>
public static class MsgType
{
    /// <summary>The level that is to begin.</summary>
    public static Message<int> ENTER_LEVEL => new("ENTER_LEVEL");

    /// <summary>The level that was won.</summary>
    public static Message<int> BATTLE_END => new("BATTLE_END");

    public static Message<vettle.UIEnum> UI_OPEN => new("UI_OPEN");

    /// <summary>A spot brought nothing.</summary>
    public static Message TIPS_OF_NOAD => new("TIPS_OF_NOAD");

    /// <summary>Something about the companion on the stage has changed.</summary>
    public static Message SET_GAMEMATE_INFO => new("SET_GAMEMATE_INFO");

    /// <summary>A piece of a companion's clothes, and whether it is whole.</summary>
    public static Message<int, bool> SET_MATE_EQUIPMENT => new("SET_MATE_EQUIPMENT");

    /// <summary>The player asks where a piece is to be found.</summary>
    public static Message<int> SHOW_EQUIP_ORIGIN => new("SHOW_EQUIP_ORIGIN");

    /// <summary>The player wants to know what his companions do in a battle.</summary>
    public static Message ON_SHOW_SKILLINFO => new("ON_SHOW_SKILLINFO");

    /// <summary>He has seen a new wind, and a companion may help against it.</summary>
    public static Message ON_SHOW_SKILL_BTN => new("ON_SHOW_SKILL_BTN");

    /// <summary>The race shows what the player owns, and how far he has come.</summary>
    public static Message REFRESH_RANK_PANEL_CURRENCY => new("REFRESH_RANK_PANEL_CURRENCY");
    public static Message REFRESH_RANK_MAP => new("REFRESH_RANK_MAP");

    /// <summary>A round of the race has ended under the list, or under a stage's card. They carry what is to happen when that is gone.</summary>
    public static Message<Action> RANKING_REFRESH_RANKING_PANEL => new("RANKING_REFRESH_RANKING_PANEL");
    public static Message<Action> RANKING_REFRESH_ENTER_PANEL => new("RANKING_REFRESH_ENTER_PANEL");

    /// <summary>Somebody of the night shift has struck the player: the points that it costs, and whether it was with his hand.</summary>
    public static Message<int, bool> HIT_PLAYER => new("HIT_PLAYER");

    /// <summary>A machine gun has fired once more.</summary>
    public static Message CHECK_FIRE_ANIM => new("CHECK_FIRE_ANIM");

    /// <summary>Somebody of the night shift is down, or something that was thrown; and a room has been cleared.</summary>
    public static Message CHECK_MATCHEND => new("CHECK_MATCHEND");
    public static Message End_AwardRoom => new("End_AwardRoom");

    /// <summary>Whether items at work may be seen: not while somebody aims.</summary>
    public static Message<bool> AIM_CANCEL_HIDE_BUFF_ICON => new("AIM_CANCEL_HIDE_BUFF_ICON");

    /// <summary>Whether loading is over.</summary>
    public static Message<bool> LoadingProgress => new("LoadingProgress");
}

/// <summary>The notifications that screens send through the <see cref="QVCore.EngineFacade"/>. None carries anything.</summary>
public static class Notices
{
    /// <summary>The tables are there.</summary>
    public const string Startup = "startup";

    /// <summary>The player may begin.</summary>
    public const string Cred = "cred";

    /// <summary>The map is wanted.</summary>
    public const string Ready = "ready";

    /// <summary>The battle may begin.</summary>
    public const string BattleReady = "sready";

    /// <summary>The dialog to leave is wanted.</summary>
    public const string Quit = "quit";

    /// <summary>A battle is left.</summary>
    public const string Free = "free";
}

namespace vettle
{
    /// <summary>The screens that announce themselves by "UI_OPEN".</summary>
    public enum UIEnum { Splash, Start, Level, Battle, Failure, Vectory, Store, AdReward }
}
