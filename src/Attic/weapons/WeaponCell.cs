using System.Numerics;
using Engine;
using vettle;

/// <summary>A weapon on a wall: what it looks like, how good it is, and what is missing until it is the player's.</summary>
public abstract class WeaponCell : Component
{
    static readonly Vector2 room = new(98, 50);

    public Image weaponIcon = null!;
    public Label weaponLevel = null!, state = null!;
    public Slider? bar;                         // pieces that he has
    public Node choice = null!, equip = null!, redPoint = null!, own = null!;

    public WeaponDefine weaponItem { get; private set; } = null!;

    /// <summary>The button that chooses it.</summary>
    public Button Button => Get<Button>()!;

    public void InitializeData(WeaponDefine weapon)
    {
        weaponItem = weapon;
        weaponIcon.Fit(weapon.Picture, room);
        weaponLevel.ShowGrade(weapon);
        InitState();
    }

    /// <summary>Shows it as it is now. Who has all pieces can buy it from then on.</summary>
    public virtual void InitState()
    {
        var (player, weapon) = (Player.instance, weaponItem);
        if (!player.IsWeaponOwn(weapon.id) && !Payment.IsForSale(weapon) && !UIManager.IsAdRewardWeapon(weapon.id) && weapon.maxFragmentCount > 0 &&
            player.GetFragmentCounts(weapon.id) >= weapon.maxFragmentCount) player.SetWeaponInStock(weapon.id);
        if (ContrastTest.IsRemoveCurrency && Payment.IsForSale(weapon)) player.SetWeaponOwn(weapon.id);
        bool isOwn = player.IsWeaponOwn(weapon.id), isForSale = Payment.IsForSale(weapon);
        (own.Shown, equip.Shown, redPoint.Shown) = (isOwn, isOwn && player.IsWeaponInUse(weapon.id), Till.CanPay(weapon));
        (state.Node.Shown, state.Icon) = (!isOwn, isForSale ? Icon : null);
        state.Text = isForSale ? Price : UIManager.IsAdRewardWeapon(weapon.id) ? Words.Of("Show") : Missing;
        if (bar == null) return;
        bar.Node.Shown = !isOwn && !isForSale && !UIManager.IsAdRewardWeapon(weapon.id);
        bar.Value = (float)player.GetFragmentCounts(weapon.id) / Math.Max(1, weapon.maxFragmentCount);
    }

    public string Price => weaponItem.currentcyType == (int)Global.CurrencyType.RewardAdView
        ? $"{Math.Min(Player.instance.rewardAdViews, weaponItem.price)}/{weaponItem.price}" : Global.CurrencyScaleConversion(weaponItem.price);

    public Sprite? Icon => Things.MoneyOf(weaponItem);

    /// <summary>What it takes until it can be bought.</summary>
    protected abstract string Missing { get; }

    public virtual void Choose(bool isChosen) => choice.Shown = isChosen;
}
