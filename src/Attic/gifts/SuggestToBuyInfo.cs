using Engine;
using vettle;

/// <summary>After a level: each weapon that has come on sale since the last time, and then the dearest one that he can pay, each once a run.</summary>
public static class SuggestToBuyInfo
{
    static readonly HashSet<int> shownWeapons = [];

    static IEnumerable<WeaponDefine> ForSale => DataManager.Instance.csvData!.Weapon.Where(static w => w.isCommon == 1 && Payment.IsForSale(w));

    /// <summary>Remembers a weapon for good: nobody is told twice that it is new.</summary>
    static string MarkOf(WeaponDefine weapon) => $"ON_SALE_{weapon.id}";

    public static void ExhibitionPurchasable()
    {
        var news = ForSale.Where(static w => !Settings.Has(MarkOf(w))).ToList();
        foreach (var weapon in news) Settings.Set(MarkOf(weapon), 1);
        var offer = ForSale.Except(news).Where(static w => Till.CanPay(w) && !UIManager.IsAdRewardWeapon(w.id) && !shownWeapons.Contains(w.id))
            .OrderByDescending(static w => w.currentcyType).ThenByDescending(static w => w.price).FirstOrDefault();
        if (offer != null) news.Add(offer);
        Show(news);
    }

    static void Show(List<WeaponDefine> weapons)
    {
        if (weapons.Count == 0) return;
        int weapon = weapons[0].id;
        shownWeapons.Add(weapon);
        weapons.RemoveAt(0);
        RewardWeaponPanel.Open(panel => panel.OnInit(weapon, () => Show(weapons)));
    }
}
