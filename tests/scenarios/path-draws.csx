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

// The kinds come as often as they should, and never more of a thing than is missing. A machine draws five cells, at most three of them items;
// the others are money.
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
        foreach (var same in prizes.GroupBy(c => (c.Type, c.Id)))
        {
            int missing = same.Key.Type switch
            {
                WeaponFagments => player.IsWeaponOwn(same.Key.Id) ? 0 : tables.GetWeaponByid(same.Key.Id)!.rewardFragmentCount - player.GetFragmentCounts(same.Key.Id),
                MateFragments => tables.GetMateEquipmentByID(same.Key.Id)!.rewardFragmentCount - player.GetEquipmentFragments(same.Key.Id),
                _ => int.MaxValue,
            };
            Expect(same.Sum(c => c.Count) <= missing, $"{what}: not more of {same.Key} than is missing");
        }
    }
    kinds[Dollars] = kinds.GetValueOrDefault(Dollars) - Times * (size - drawn);
    var (weapons, mates, items, coins) = shares;
    foreach (var (type, share) in new[] { (WeaponFagments, weapons), (MateFragments, mates), (LevelItem, items), (Dollars, coins) })
    {
        float seen = 100f * kinds.GetValueOrDefault(type) / (drawn * Times);
        Expect(MathF.Abs(seen - share) <= 1.5f, $"{what}: {type} is {seen:0.0} % of what is drawn, not {share}");
    }
}

// The Crown Cracker is the only weapon that comes in pieces by chance.
var (box, machine) = ((0f, 50f, 50f, 0f), (0f, 54.4f, 45.6f, 0f));
Fill("has nothing", (35, 15, 50, 0), (39.4f, 15, 45.6f, 0));
ContrastTest.Turn(ContrastTest.USE_LEVEL_ITEM, false);
Fill("takes no items along", (70, 30, 0, 0), (70, 30, 0, 0));
ContrastTest.Turn(ContrastTest.USE_LEVEL_ITEM, true);
ContrastTest.Turn(ContrastTest.ADD_GAMEMATE, false);
Fill("has no friends", (40, 0, 60, 0), (48.3f, 0, 51.7f, 0));
ContrastTest.Turn(ContrastTest.ADD_GAMEMATE, true);
int whole = tables.GetWeaponByid(Cracker)!.maxFragmentCount;
player.SetFragmentCounts(Cracker, whole - 1);
Fill("lacks one piece of it", (20.5f, 29.5f, 50, 0), (19.2f, 35.2f, 45.6f, 0));
player.SetFragmentCounts(Cracker, whole);
player.SetWeaponInStock(Cracker);
Fill("has it whole, and can't pay it", box, machine);
player.SetWeaponOwn(Cracker);
Fill("owns it", box, machine);
foreach (var piece in UIManager.GetLuckyEquipmentDrawList()) ABTestSelect.UnLockEquip(piece.ID, piece.rewardFragmentCount - 1);
Fill("lacks one piece of everything", box, machine);
ABTestSelect.UnLockMate(-1);
Fill("has everything", (0, 0, 50, 50), (0, 0, 45.6f, 54.4f));
