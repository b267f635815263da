using Engine;
using QVCore;
using vettle;

/// <summary>A present before some levels: coins before level 7, a weapon before 25 and before 38.</summary>
public sealed class GivingWeaponsPanel : Component
{
    const string AlreadyReceived = "AlreadyReceived";
    const int Coins = 1000, RedFox = 16, Confetti = 2;

    public Button btn = null!;

    int weaponID;                               // none: coins
    Action then = null!;

    /// <summary>Gives what the way to a level brings, and goes on then. False when that is nothing.</summary>
    public static bool Before(int level, Action then)
    {
        int weapon = level switch { 25 => RedFox, 38 => Confetti, _ => 0 };
        bool isMoney = level == 7 && Core.Player.maxlevel == 6 && !Settings.Has(AlreadyReceived);
        if (!isMoney && (weapon == 0 || Player.instance.IsWeaponOwn(weapon) || TableData.Now.GetWeaponByid(weapon) == null)) return false;
        if (Resources.Load<Node>("UnPack/GiveGiftsPanel")?.Instantiate().Get<GivingWeaponsPanel>() is not { } panel) return false;
        var map = World.FindAny<GameView>();
        map?.Uncover(false);
        panel.weaponID = isMoney ? 0 : weapon;
        panel.then = () =>
        {
            map?.Uncover(true);
            then();
        };
        return true;
    }

    protected override void Started()
    {
        Core.Sound.Play("UI_TURN_OUT");
        btn.Clicked += weaponID > 0 ? GiveWeapon : GiveCoins;
    }

    /// <summary>The presented weapon is the player's before he sees it, and in use.</summary>
    void GiveWeapon()
    {
        btn.Usable = false;
        int mine = WeaponAttributeData.InUseFor(TableData.Now.GetWeaponByid(weaponID)!);
        Storage.Together(() => RewardPath.Give(weaponID));
        Get<Entrance>()!.Close(() =>
        {
            if (!RewardWeaponPanel.Open(panel => panel.OnInitDirect(weaponID, then, mine))) then();
        });
    }

    void GiveCoins()
    {
        btn.Usable = false;
        Storage.Together(() =>
        {
            Settings.Set(AlreadyReceived, 1);
            Payment.Give(Coins, "gift");
            if (Resources.Load<Node>("UnPack/BonusSettle")?.Instantiate().Get<CountdownSettlement>() is { } bonus) bonus.OnSettleBonus(Coins, () =>
            {
                bonus.Node.Destroy();
                then();
            });
            else Tween.After(0, then);
        });
        Get<Entrance>()!.Close();
    }
}
