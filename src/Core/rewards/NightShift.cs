using Engine;
using vettle;
using vettle.data;

/// <summary>What a night in the toy works brings.</summary>
public static class NightShift
{
    const int First = 701;                      // the level of the first night; those of the others follow
    public const int PerHat = 30;               // coins for everybody who has lost his hat and fallen
    public const int WithSpot = 4;              // how many times the coins for a little show
    public const int Halls = 3;
    const int Levels = 2;                       // take as long as a night

    /// <summary>The level of the next night. Each has something of its own; after the last one they begin anew.</summary>
    public static int Stage => First + Number;

    /// <summary>Which of them it is, from 0 on.</summary>
    public static int Number => QVCore.Core.Player.maxLevelPractice % TableData.Now.Level.Count(static l => l.roomWaves.Count > 0);

    /// <summary>Coins that the last night has brought, hats and all.</summary>
    public static int Earned { get; private set; }

    /// <summary>Coins in the box: as many as gold in his highest level would have paid meanwhile.</summary>
    public static int Gold => Levels * (int)UIManager.GetLuckyDrawDollars();

    /// <summary>Nobody knows a night before he has won one: until then every other walker stays at home, blows come half as often, and cost
    /// half.</summary>
    public static bool IsFirst => QVCore.Core.Player.maxLevelPractice == 0;
    public static float Slower => IsFirst ? 2 : 1;
    public static int Costs(int blow) => IsFirst ? (blow + 1) / 2 : blow;

    const string PieHit = "NIGHT_PIE_HIT";

    /// <summary>He knows that pies can be shot on their way.</summary>
    public static bool HasHitPie
    {
        get => Settings.Has(PieHit);
        set
        {
            if (value && !HasHitPie) Settings.Set(PieHit, 1);
        }
    }

    const string BetterSide = "NIGHT_BETTER_SIDE";      // counted from 1
    const int By = 20;

    /// <summary>The side of his gun that is better until he has won a night; none.</summary>
    public static PropertyOrder? Better => Settings.GetInt(BetterSide) is > 0 and var side ? (PropertyOrder)(side - 1) : null;

    /// <summary>The one that a little show would make better: each night another.</summary>
    public static PropertyOrder Offered => (PropertyOrder)(QVCore.Core.Player.maxLevelPractice % 4);

    /// <summary>How much better a side is tonight.</summary>
    public static int PercentBetter(PropertyOrder side) => Better == side ? By : 0;
    public static float TimesBetter(PropertyOrder side) => 1 + PercentBetter(side) * .01f;

    /// <summary>He has seen the show for it.</summary>
    public static void MakeBetter() => Storage.Together(static () =>
    {
        Settings.Set(BetterSide, (int)Offered + 1);
        CSAdManager.CountUpgrade();
    });

    /// <summary>The next night, the coins, and the next gun for sale if he has bought the present one. It is one change.</summary>
    public static void Win(int hats = 0) => Storage.Together(() =>
    {
        Earned = Gold + hats * PerHat;
        QVCore.Core.Player.maxLevelPractice++;
        QVCore.Core.Player.asyncSave();
        Pay(Earned);
        if (Better != null) Settings.Set(BetterSide, 0);
        var player = Player.instance;
        if (player.GetWeaponState == WeaponState.Own && player.GetMaxOrderId < player.GetWeaponList().Count) player.SetCurUpgradeWeapon(player.GetMaxOrderId + 1);
    });

    /// <summary>The first gun is for sale from the first visit on.</summary>
    public static void Prepare()
    {
        if (Player.instance.GetMaxOrderId <= 0) Player.instance.SetCurUpgradeWeapon(1);
        else Player.instance.FindUpgradeWeapon();
    }

    public static bool IsForSale(WeaponDefine gun) => Player.instance.IsUpgradeWeapon(gun.id) && Player.instance.GetWeaponState != WeaponState.Own;

    /// <summary>Pays the gun that is for sale and takes it in use, as one change. False when there are too few coins.</summary>
    public static bool Buy(WeaponDefine gun)
    {
        var player = Player.instance;
        if (!IsForSale(gun) || player.dollars < gun.price) return false;
        Storage.Together(() =>
        {
            player.SetDollars(player.dollars - gun.price, "purchase weapon");
            player.SetWeaponState(WeaponState.Own);
            player.SetWeaponInUse(gun.id);
        });
        return true;
    }

    /// <summary>Coins for a hall that is cleared in a night that isn't won.</summary>
    public static int PerHall => Gold / Halls / 2;

    /// <summary>A night that was lost or left pays for hats and cleared halls all the same.</summary>
    public static void Lose(int hats, int halls)
    {
        int coins = hats * PerHat + halls * PerHall;
        if (coins > 0) Pay(coins);
    }

    /// <summary>He has seen the little show.</summary>
    public static void PayForSpot() => Pay(Earned * (WithSpot - 1));

    static void Pay(int coins) => Player.instance.SetDollars(Player.instance.dollars + coins, "open gold box");
}
