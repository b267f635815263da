// What coins, pieces and steps promise to players, whether they watch shows or not, with good luck and with bad. With a number it also tells how each
// of them fares, every so many levels: ./drive tests/scenarios/economy.csx 10, and with the modes beside the map: --on dungeon,ranking,combat.
#load "../economy.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
ReadPlan();
int[] seeds = [1, 2, 3];
Life[] free = Lives("free", 30, 1, 0), some = Lives("some", 30, 1, .2), all = Lives("all", 60, 1, 1), weekly = Lives("weekly", 60, 7, 0);
Life[] slow = [.. Enumerable.Range(6, 4).SelectMany(pause => Lives("slow", 30, 1, 0, pause))];        // some pay about two of three steps that they could
Life[] lives = [.. free, .. some, .. all, .. weekly], patient = [.. free, .. weekly];
Life[] Lives(string name, int minutes, int days, double shows, int pause = 1) =>
    Array.ConvertAll(seeds, seed => Live(new($"{name}{pause}.{seed}", minutes, days, shows, pause), seed));
var tables = DataManager.Instance.csvData!;
if (Numbers is [var every, ..]) foreach (var life in new[] { free[0], some[0], all[0], weekly[0] })
{
    Print($"\n{life.Name}\nlevel  day  income    coins steps rifle shotgun    asked clothes talents  next");
    foreach (string note in life.Notes.Where((_, i) => (i + 1) % every == 0)) Print(note);
    foreach (var (source, (coins, seconds)) in life.Sources) Print($"{source,-20}{coins,9}{100.0 * coins / life.Sources.Values.Sum(s => s.Coins),4:0} %{coins / Math.Max(seconds, 1) * 60,8:0} a minute");
    Print($"steps at {string.Join(' ', life.Steps.Select(s => s.IsFelt ? $"{s.Level}" : $"({s.Level})"))}; friends at {string.Join(' ', life.Friends.Values)}");
    Print($"a step is felt every {life.Pauses.Average():0.0} levels, after {life.Pauses.Max()} at the latest; nothing to buy after {life.Idle.Count}; gold at once in {life.Golds}");
}

int broken = 0;
void Promise(string text, double worst, double from, double to = double.MaxValue)
{
    bool holds = worst >= from && worst <= to;
    broken += holds ? 0 : 1;
    Print($"{(holds ? "holds " : "BROKEN")} {text}: {worst:0.#}");
}

Promise("a step brings half a hit, at least", tables.WeaponProperty.Where(p => p.maxLevel > 0).Min(p => p.increaseParam), HalfAHit);
const int CrownCracker = 38;
var offered = tables.Weapon.FindAll(w => w is { isCommon: 1, properties.Count: > 0 } && w.id != CrownCracker);
Promise("a better letter never means less power: how many weapons lie", offered.Count(w => offered.Exists(o =>
    o.weaponType == w.weaponType && o.grade < w.grade && RewardRandomInfo.PowerOf(o.id) >= RewardRandomInfo.PowerOf(w.id))), 0, 0);
Promise("the workshop's hand leads on to weapons that begin with more: how many begin with less than one before them",
    offered.Count(w => offered.Exists(o => o.weaponType == w.weaponType && o.orderNum < w.orderNum && RewardRandomInfo.PowerOf(o.id) > RewardRandomInfo.PowerOf(w.id))), 0, 0);
Promise("who watches no shows feels a new step every five levels", patient.Max(l => l.Pauses.Average()), 3, 5.1);
Promise("and seldom waits for more than seven: how many longer pauses", patient.Max(l => l.Pauses.Count(p => p > 7)), 0, 8);
Promise("he buys hardly any in vain", patient.Max(l => l.Steps.Count(s => !s.IsFelt)), 0, 8);
Promise("and has a use for coins: how many levels without", patient.Max(l => l.Idle.Count), 0, 12);
Promise("who watches every fifth has none after one of eight levels, at most", some.Max(l => l.Idle.Count) / 4.73, 0, 13);
Promise("nothing brings as much as medals", lives.Max(l => l.Sources.Where(s => s.Key != "medals").Max(s => 100.0 * s.Value.Coins / l.Sources["medals"].Coins)), 0, 99);
Promise("no weapon of the path is weaker than his best", patient.Max(l => l.Gifts.Values.Max()), -99, 0);
Promise("five of six levels are won with gold at once, and not all", lives.Min(l => l.Golds) / 4.73, 83, 95);
Promise("his weapon alone wins a medal in hardly any level", patient.Max(l => l.Easy.Count), 0, 4);
Promise("a rifle that shows have paid does in one of ten, at most", lives.Max(l => l.Easy.Count(id => !tables.GetLevelByID(id)!.IsForShotgun)), 0, 47);
Promise("who pays each step that he can is too weak for one of ten levels, at most", patient.Max(l => l.Weak.Count), 0, 47);
double[] weak = [.. Enumerable.Range(0, 5).Select(part => slow.Average(l => l.Weak.Count(id => id / 95 == part)) / tables.Level.Count(l => l.ID / 95 == part && l.AttributeValueData.Count > 0) * 100)];
Promise("who pays now and then is so for half of them, all along the path: at least for one of five", weak.Min(), 20);
Promise("and at most for three of four", weak.Max(), 0, 75);
Promise("the first friend is dressed by level 30", lives.Max(l => l.Friends[1]), 0, 32);
Promise("and the last one by 400, but not before 180", lives.Max(l => l.Friends[4]), lives.Min(l => l.Friends[4]) < 180 ? 999 : 0, 400);
Promise("no box beside the map is further away than twenty levels", lives.Max(l => l.Treasures.Zip(l.Treasures.Skip(1), (one, next) => next - one).Max()), 0, 20);
Promise("a talent is felt: five of a hundred, at least", tables.Talent.Min(t => t.increaseParam), 5);
Expect(broken == 0, $"{broken} promises are broken");
