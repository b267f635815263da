// Boxes are filled ten thousand times for players who have nothing, nearly everything, and all of it.
using QVCore;
using vettle;

const int Boxes = 10_000, Level = 20, Card = 38;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var player = Player.instance;
int whole = tables.GetWeaponByid(Card)!.rewardFragmentCount;

// The kinds come as often as they should, and never more of a thing than is missing.
void Fill(string who, params (RewardItemType Type, float Share)[] shares)
{
    var kinds = new Dictionary<RewardItemType, int>();
    for (int i = 0; i < Boxes; i++)
    {
        var cards = LuckyDraw.FillBox(Level);
        Expect(cards.Count == 4 && cards.TrueForAll(c => c.Count > 0), $"{who}: no card is empty");
        foreach (var (type, count, id) in cards) kinds[type] = kinds.GetValueOrDefault(type) + 1;
        foreach (var same in cards.GroupBy(c => (c.Type, c.Id)))
        {
            int missing = same.Key.Type switch
            {
                RewardItemType.WeaponFagments => tables.GetWeaponByid(same.Key.Id)!.rewardFragmentCount - player.GetFragmentCounts(same.Key.Id),
                RewardItemType.MateFragments => tables.GetMateEquipmentByID(same.Key.Id)!.rewardFragmentCount - player.GetEquipmentFragments(same.Key.Id),
                _ => int.MaxValue,
            };
            Expect(same.Sum(c => c.Count) <= missing, $"{who}: not more of {same.Key} than is missing");
        }
    }
    foreach (var (type, share) in shares)
    {
        float seen = 100f * kinds.GetValueOrDefault(type) / (4 * Boxes);
        Print($"{who}: {type} {seen:0.0} % of {share}");
        Expect(MathF.Abs(seen - share) <= 1.5f, $"{who}: {type} is {share} % of the cards");
    }
}

Fill("who has nothing", (RewardItemType.WeaponFagments, 35), (RewardItemType.MateFragments, 15), (RewardItemType.LevelItem, 50));
player.SetFragmentCounts(Card, whole - 1);
Fill("who lacks one piece");
foreach (var weapon in UIManager.GetLuckyDrawList()) player.SetFragmentCounts(weapon.id, weapon.rewardFragmentCount);
Fill("who has all weapons", (RewardItemType.MateFragments, 50), (RewardItemType.LevelItem, 50));
foreach (var piece in UIManager.GetLuckyEquipmentDrawList()) player.AddEquipmentFragments(piece.ID, piece.rewardFragmentCount);
Fill("who has everything", (RewardItemType.Dollars, 50), (RewardItemType.LevelItem, 50));
