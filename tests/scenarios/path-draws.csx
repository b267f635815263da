// Boxes and machines are filled ten thousand times each for players who have nothing, nearly everything, and all of it.
using QVCore;
using vettle;
using static RewardItemType;

const int Times = 10_000, Level = 20, Cells = 12, Drawn = 5, Cracker = 38;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var player = Player.instance;
Core.Player.maxlevel = Openings.Shotguns;

// The kinds come as often as they should, and never more of a thing than is missing, however often it comes. The card that everybody gets is a tenth of its
// thing, at least. A machine draws five cells, at most three of them items; the others are money. Items come by chance, whatever he has.
void Fill(string who, (float Weapons, float Mates, float Items, float Coins) box, (float Weapons, float Mates, float Items, float Coins) machine)
{
    Count($"a box for who {who}", 4, 4, () => LuckyDraw.FillBox(Level), box);
    Count($"a machine for who {who}", Cells, Drawn, () => LuckyDraw.FillRing(Level, Cells), machine);
}

void Count(string what, int size, int drawn, Func<List<RewardItemData>> fill, (float, float, float, float) shares)
{
    var kinds = new Dictionary<RewardItemType, int>();
    for (int i = 0; i < Times; i++)
    {
        var prizes = fill();
        Expect(prizes.Count == size && prizes.TrueForAll(c => c.Count > 0), $"{what}: nothing in it is empty");
        foreach (var (type, count, id) in prizes) kinds[type] = kinds.GetValueOrDefault(type) + 1;
        foreach (var same in prizes.GroupBy(static c => (c.Type, c.Id)))
        {
            Expect(same.Sum(static c => c.Count) <= Missing(same.First()), $"{what}: not more of {same.Key} than is missing");
            if (same.Key.Type == LevelItem) came[same.Key.Id] = came.GetValueOrDefault(same.Key.Id) + same.Count();
            isTwice |= same.Count() > 1;
        }
        Expect(size > drawn || prizes[0].Count >= Math.Min(prizes[0].Pieces.Of / 10f, Missing(prizes[0])), $"{what}: {prizes[0]} brings him visibly nearer");
    }
    kinds[Dollars] = kinds.GetValueOrDefault(Dollars) - Times * (size - drawn);
    var (weapons, mates, items, coins) = shares;
    foreach (var (type, share) in new[] { (WeaponFagments, weapons), (MateFragments, mates), (LevelItem, items), (Dollars, coins) })
    {
        float seen = 100f * kinds.GetValueOrDefault(type) / (drawn * Times);
        Expect(MathF.Abs(seen - share) <= 1.5f, $"{what}: {type} is {seen:0.0} % of what is drawn, not {share}");
    }
}

int Missing(RewardItemData prize) => prize.Type switch
{
    WeaponFagments => player.IsWeaponOwn(prize.Id) ? 0 : tables.GetWeaponByid(prize.Id)!.rewardFragmentCount - player.GetFragmentCounts(prize.Id),
    MateFragments => tables.GetMateEquipmentByID(prize.Id)!.rewardFragmentCount - player.GetEquipmentFragments(prize.Id),
    _ => int.MaxValue,
};

// The Crown Cracker is the only weapon that comes in pieces by chance. Boxes of this level know three items.
var came = new Dictionary<int, int>();
bool isTwice = false;
var (box, machine) = ((0f, 50f, 50f, 0f), (0f, 54.4f, 45.6f, 0f));
player.AddLevelItem(901, 50);
Fill("has nothing but an item", (35, 15, 50, 0), (39.4f, 15, 45.6f, 0));
Expect(isTwice, "a thing can come twice");
foreach (var (item, times) in came) Expect(Math.Abs(100f * times / came.Values.Sum() - 100f / 3) < 2, $"item {item} is a third of those that come, not {100f * times / came.Values.Sum():0.0} %");
ContrastTest.Turn(ContrastTest.USE_LEVEL_ITEM, false);
Fill("takes no items along", (70, 30, 0, 0), (70, 30, 0, 0));
ContrastTest.Turn(ContrastTest.USE_LEVEL_ITEM, true);
ContrastTest.Turn(ContrastTest.ADD_GAMEMATE, false);
Fill("has no friends", (40, 0, 60, 0), (48.3f, 0, 51.7f, 0));
ContrastTest.Turn(ContrastTest.ADD_GAMEMATE, true);
var cracker = tables.GetWeaponByid(Cracker)!;
player.SetFragmentCounts(Cracker, cracker.rewardFragmentCount - 1);
Fill("lacks one piece of what boxes hold of it", (20.5f, 29.5f, 50, 0), (19.2f, 35.2f, 45.6f, 0));
player.SetFragmentCounts(Cracker, cracker.rewardFragmentCount);
Fill("waits for the treasure to make it whole", box, machine);
player.SetFragmentCounts(Cracker, cracker.maxFragmentCount);
player.SetWeaponInStock(Cracker);
Fill("has it whole, and can't pay it", box, machine);
player.SetWeaponOwn(Cracker);
Fill("owns it", box, machine);
foreach (var piece in UIManager.GetLuckyEquipmentDrawList()) ABTestSelect.UnLockEquip(piece.ID, piece.rewardFragmentCount - 1);
Fill("lacks one piece of everything", box, machine);
ABTestSelect.UnLockMate(-1);
Fill("has everything", (0, 0, 50, 50), (0, 0, 45.6f, 54.4f));
