// All levels are won in a row, by their results.
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);

int gifts = 0, boxes = 0, keys = 0, plays = 0;
var paid = new Dictionary<(RewardItemType, int), int>();
for (int level = 1; level <= Global.MaxLevel; level++)
{
    Win(level, RewardPath.At(level) == SettleRewardType.Key);
    Expect(RewardPath.Owed == level, $"the step of level {level} is owed");
    int before = Weapons();
    var cards = RewardPath.HandOut(level);
    gifts += Weapons() - before;
    if (cards.Count > 0)
    {
        boxes++;
        if (boxes % 2 > 0) cards = cards[..1];
        else Prizes.Owe(cards[1..]);            // he has seen the film
        Take(cards);
    }
    if (player.Keys < RewardPath.KeysForPlay) continue;
    plays++;
    var stops = LuckyDraw.FillRing(level, 12)[..RewardPath.KeysForPlay];
    RewardPath.PutKeysIn(stops);
    Take(stops);
}
Print($"{gifts} gifts, {boxes} boxes, {keys} keys, {plays} plays of the machine");
Expect((gifts, boxes, keys, plays) == (17, 123, 136, 45), "all that was planned");
Expect(player.Keys == 1, "one key is left over");

string all = Told();
for (int level = 1; level <= Global.MaxLevel; level++)
{
    Win(level, false);
    Prizes.PayOwed();
}
Expect(Told() == all, "who wins them all again is paid for his medals only");
foreach (var ((type, id), count) in paid)
{
    int have = type switch
    {
        RewardItemType.WeaponFagments => player.GetFragmentCounts(id),
        RewardItemType.MateFragments => player.GetEquipmentFragments(id),
        RewardItemType.LevelItem => player.GetLevelItemCountByID(id),
        _ => player.dollars,
    };
    Expect(have == count, $"{type} {id}: {count} were paid, and there are {have}");
}

void Win(int level, bool key)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    ShootMediator.Save(new() { winLose = WinOrLose.Win, phase = ShootPhase.Gold, goldItemRate = 1, dropKey = key, targetId = key ? level : 0 }, global::GameType.TargetPractice, []);
    if (key) keys++;
}

void Take(List<RewardItemData> prizes)
{
    foreach (var prize in prizes)
    {
        Prizes.Pay(prize);
        var thing = prize.Type == RewardItemType.Dollars ? (prize.Type, 0) : (prize.Type, prize.Id);
        paid[thing] = paid.GetValueOrDefault(thing) + prize.Count;
    }
}

int Weapons() => tables.Weapon.Count(w => player.IsWeaponOwn(w.id));

string Told() => $"{player.dollars} {player.Keys} {Weapons()} {string.Join(' ', tables.Weapon.Select(w => player.GetFragmentCounts(w.id)))} " +
    $"{string.Join(' ', tables.MateEquipment.Select(e => player.GetEquipmentFragments(e.ID)))} {string.Join(' ', tables.LevelItem.Select(i => player.GetLevelItemCountByID(i.ID)))}";
