using QV.Data;

/// <summary>
/// When the game opens what, in the order in which a player meets it: all that begins with a level asks here. What a level brings besides
/// stands in its file, in the column unlockLevel of Weapon.csv, and in Spot.xml for little shows.
/// </summary>
public static class Openings
{
    // The levels after which something is there.
    public const int
        Nights = 1,                 // with the word "combat"
        Friends = 3,
        Treasures = 10,
        BoxShows = 13,              // boxes on the way offer more for a show
        DailyCoins = 14,
        Lottery = 15,               // with the word "lottery"
        Warnings = 20,              // who is too weak for a level is told before it
        Shotguns = 23,              // in the workshop
        StepsForShows = 25,         // a show pays a weapon's next step
        KeysKnown = 27,             // the third key makes the machine play
        Race = 30,                  // with the word "ranking"
        Tower = 52, TalentWheel = 52; // with the word "dungeon"

    // The first levels that have something.
    public const int
        Crowns = 4,                 // paydays never have any
        CardBox = 7,                // with the word "classic": on the card of a level
        Rating = 7,                 // asks how the player likes the game, if there is a page for it
        Boxes = 11,                 // on the way to the next level
        Draw = 13,                  // a machine on the card lends something better: here for nothing, later for a show
        Parachutes = 15,
        Items = 17,                 // which are explained there
        Keys = 21,
        ShotgunPower = 24,          // recommends some
        BonusShows = 27,            // in the midst of a level they bring time, shots or a wider spread
        Coins = 31,                 // on the way to the next level
        FriendFalls = 100;          // with the first hit

    /// <summary>The player has won this level, or a later one.</summary>
    public static bool IsWon(int level) => PlayerProxy.Now.maxlevel >= level;
}
