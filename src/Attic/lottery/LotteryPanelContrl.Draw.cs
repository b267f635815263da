using Engine;
using vettle;

public sealed partial class LotteryPanelContrl
{
    public const int lottery3Gold = 1500, lottery10Gold = 5000;

    /// <summary>Coins on a card behind which there is nothing to be won any more.</summary>
    public const int Consolation = 300;

    /// <summary>A card that is the player's, and how many pieces of that thing he had before.</summary>
    public readonly record struct Won(RewardItemData Prize, int Before);

    static Player Player => Player.instance;
    static TableData Tables => TableData.Now;

    public static int PriceOf(LotteryType type) => type == LotteryType.Lottery_3 ? lottery3Gold : lottery10Gold;

    /// <summary>What can still be won, in the table's order: each thing until it has all its pieces.</summary>
    public static List<RewardDatasDefine> GetValidRewardDatas() => [.. Tables.RewardDatas.Where(static row => row.RewardType switch
    {
        (int)Global.LotteryRewardType.WeaponFragment => Tables.GetWeaponByid(row.RewardID) is { } weapon && !Player.IsWeaponOwn(row.RewardID) &&
            Player.GetFragmentCounts(row.RewardID) < weapon.maxFragmentCount,
        (int)Global.LotteryRewardType.MateFragment => Tables.GetMateEquipmentByID(row.RewardID) != null && !Player.IsWhole(row.RewardID),
        _ => false,
    })];

    public static int GetAllWeight(List<RewardDatasDefine> rows) => rows.Sum(static r => r.RewardWeights);

    /// <summary>Draws rows by their weights; one can come again. Fewer than asked for, or none, when nothing is left to be won.</summary>
    public static List<RewardDatasDefine> GetRewardsInfo(int count)
    {
        var rows = GetValidRewardDatas();
        if (rows.Count == 0) return [];
        int all = GetAllWeight(rows);
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            int r = all > 0 ? Chance.Below(all) : 0, sum = 0;
            return rows.Find(row => (sum += row.RewardWeights) >= r)!;
        })];
    }

    /// <summary>Price and prizes are one change: whatever happens to the program, he has paid and won, or neither.</summary>
    public static List<Won> Draw(LotteryType type, bool isAd)
    {
        var won = new List<Won>();
        Storage.Together(() =>
        {
            if (isAd) Player.SetLottery10Time(Utils.timestamp);
            else Player.SetDollars(Player.dollars - PriceOf(type), "lottery ad gold");
            int cards = type == LotteryType.Lottery_3 ? 3 : 10;
            foreach (var row in GetRewardsInfo(cards)) won.Add(Give(new(TypeOf(row), row.RewardCount, row.RewardID)));
            while (won.Count < cards) won.Add(Give(new(RewardItemType.Dollars, Consolation, 0)));
        });
        return won;
    }

    /// <summary>All cards once more, as one change.</summary>
    public static void GiveAgain(IEnumerable<Won> won) => Storage.Together(() =>
    {
        foreach (var (prize, _) in won) Give(prize);
    });

    static RewardItemType TypeOf(RewardDatasDefine row) =>
        row.RewardType == (int)Global.LotteryRewardType.WeaponFragment ? RewardItemType.WeaponFagments : RewardItemType.MateFragments;

    /// <summary>Pieces of a weapon are kept for the crown box that brings it. Everything else goes the way of all prizes.</summary>
    static Won Give(RewardItemData prize)
    {
        if (prize.Type != RewardItemType.WeaponFagments)
        {
            int had = prize.Type == RewardItemType.MateFragments ? Player.GetEquipmentFragments(prize.Id) : 0;
            Prizes.Give(prize);
            return new(prize, had);
        }
        int before = Player.GetFragmentCounts(prize.Id);
        Player.SetFragmentCounts(prize.Id, Math.Min(before + prize.Count, Tables.GetWeaponByid(prize.Id)!.maxFragmentCount));
        return new(prize, before);
    }
}
