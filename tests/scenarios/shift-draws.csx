// The guns of the night shift are bought there and nowhere else: ten thousand draws of each kind never bring one, even with the mode open and one of
// them bought.
using QVCore;
using vettle;
using static RewardItemType;

const int Draws = 10_000;
ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
int[] guns = [.. tables.Weapon.Where(static w => w.weaponType == (int)Global.WeaponType.Machinegun).Select(static w => w.id)];
Expect(guns.Order().SequenceEqual([35, 40, 41, Arsenal.PepperMill]), $"the guns are {string.Join(", ", guns)}");
Core.Player.maxlevel = 80;
var seen = new SortedDictionary<string, HashSet<int>>();

void Look(string pool, IEnumerable<int> weapons)
{
    if (!seen.TryGetValue(pool, out var all)) seen[pool] = all = [];
    all.UnionWith(weapons);
    Expect(!all.Overlaps(guns), $"{pool} brings {string.Join(", ", all.Intersect(guns))}");
}

IEnumerable<int> WeaponsIn(IEnumerable<RewardItemData>? prizes) => prizes?.Where(static p => p.Type == WeaponFagments).Select(static p => p.Id) ?? [];

void DrawAll()
{
    var levels = tables.Level.Where(static l => l.gameType == 0).ToArray();
    var maps = tables.DungonMap;
    for (int i = 0; i < Draws; i++)
    {
        RewardRandomInfo.RandomCount = i % 5 + 1;
        var level = levels[i % levels.Length];
        var card = RewardRandomInfo.Prepare(level);
        Look("cards", [card.Reward, card.Display, .. card.Strip]);
        Look("boxes", WeaponsIn(LuckyDraw.FillBox(level.ID)));
        Look("machines", WeaponsIn(LuckyDraw.FillRing(level.ID, 12)));
        player.SetGunFactoryContents(1, "");
        Look("factories", DungonManager.GetRewardWeapons(1).Select(static w => w.id));
        var map = maps[i % maps.Count];
        player.SetDungonMapID(map.ID);
        Look("gates", WeaponsIn(DungonManager.GenerateBossAward(i / maps.Count % map.mapContent.Count + 1)));
    }
    Look("pieces", UIManager.GetLuckyDrawList().Select(static w => w.id));
    Look("levels", UIManager.rewardWeaponList);
    Look("treasure", tables.TreasureBox.Select(static b => b.gunID));
}

DrawAll();
NightShift.Prepare();
player.SetDollars(9000, "test");
Expect(NightShift.Buy(player.GetWeaponList()[0]), "the first gun is bought");
DrawAll();
foreach (var (pool, weapons) in seen)
{
    Print($"{pool}: {string.Join(" ", weapons.Order())}");
    Expect(weapons.Any(id => tables.GetWeaponByid(id) != null), $"{pool} bring weapons at all");
}
