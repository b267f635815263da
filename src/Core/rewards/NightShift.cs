using Engine;
using vettle;
using vettle.data;

/// <summary>What a night in the toy works brings.</summary>
public static class NightShift
{
    public const int Stage = 701;               // the same rooms every night
    public const int Gold = 300, WithSpot = 4;  // coins in the box, and how many times as many for a little show

    /// <summary>The next night, the coins, and the next gun for sale if he has bought the present one. It is one change.</summary>
    public static void Win() => Storage.Together(static () =>
    {
        QVCore.Core.Player.maxLevelPractice++;
        QVCore.Core.Player.asyncSave();
        Pay(Gold);
        var player = Player.instance;
        if (player.GetWeaponState == WeaponState.Own && player.GetMaxOrderId < player.GetWeaponList().Count) player.SetCurUpgradeWeapon(player.GetMaxOrderId + 1);
    });

    /// <summary>He has seen the little show.</summary>
    public static void PayForSpot() => Pay(Gold * (WithSpot - 1));

    static void Pay(int coins) => Player.instance.SetDollars(Player.instance.dollars + coins, "open gold box");
}
