// A friend's page says what opens the next box with some of her clothes. Whoever opens each box as soon as he can gets some when he has that many, and
// not before, until she has all. Prize boxes bring clothes of all friends, which makes it fewer, and no treasure box is promised that isn't needed then.
using QV.Data;
using QVCore;
using vettle;

const int Levels = 400, Drawn = 7;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
var friends = tables.GameMate.FindAll(static m => m.equipments.Count > 0);
for (int level = 1; level <= Levels; level++)
{
    Core.Player.maxlevel = level;
    Core.Player.levelMedalHelper[level] = new() { ID = level, Medal = ShootPhase.Crown };
    if (level < Openings.Friends) continue;
    var had = friends.ConvertAll(static friend => (Pieces: Pieces(friend), Next: TreaseureManager.NextFor(friend.equipments), IsDue: IsDue(friend)));
    var first = TreaseureManager.NextFriend;
    while (TreaseureManager.IsThere && TreaseureManager.GetFirstTreasure() is { } treasure && TreaseureManager.FullBox(treasure) is > 0 and var box)
        TreaseureManager.Open(treasure, box);
    foreach (var (friend, before) in friends.Zip(had))
    {
        bool isDue = before.IsDue;
        Expect(Pieces(friend) > before.Pieces == isDue, $"level {level}: {friend.givenName} has {before.Pieces} pieces, and then {Pieces(friend)}");
        Expect(!isDue || friend == first || save.IsComplete(first!), $"level {level}: {friend.givenName} gets clothes, and {first?.givenName} comes first");
        Expect(before.Next == null == save.IsComplete(friend) || isDue, $"level {level}: something is promised as long as {friend.givenName} lacks something");
    }
    var drawn = UIManager.GetLuckyEquipmentDrawList();
    foreach (var friend in friends)
        Expect(drawn.Exists(piece => friend.equipments.Contains(piece.ID)) == friend.equipments.Exists(id => save.GetEquipmentFragments(id) < tables.GetMateEquipmentByID(id)!.rewardFragmentCount),
            $"level {level}: prize boxes hold something for {friend.givenName} as long as they may");
    if (level % Drawn == 0 && drawn.Count > 0 && drawn[level % drawn.Count] is var some && some.maxFragmentCount - save.GetEquipmentFragments(some.ID) is > 1 and var missing)
        Prizes.Give(new(RewardItemType.MateFragments, Math.Min(missing - 1, 3), some.ID));
}
Expect(friends.TrueForAll(save.IsComplete), "in the end all friends have all their clothes");

static int Pieces(GameMateDefine friend) => friend.equipments.Sum(Player.instance.GetEquipmentFragments);

static bool IsDue(GameMateDefine friend) =>
    TreaseureManager.IsThere && TreaseureManager.NextFor(friend.equipments) is var (next, box) && TreaseureManager.CountOf(next) >= TreaseureManager.CostOf(next, box);
