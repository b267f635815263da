// Plays levels in a row on one save, over the map and the path, by mouse alone: all that stand, or some: ./drive tests/levels/campaign.csx 101 110
// Each key, box, payday, gift and crown comes where players expect it, and a clean hand misses what it can win in one level of a hundred, at most.
#load "../hand.csx"
#load "../story.csx"
using QV.Data;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var tables = DataManager.Instance.csvData!;
var (first, last) = Numbers.Count > 0 ? (Numbers[0], Numbers[^1]) : (1, Enumerable.Range(1, 500).TakeWhile(id => tables.GetLevelByID(id) != null).Last());
Core.Player.maxlevel = first - 1;
if (first > 1) Bridge(first);
Step(.5);
Tap("splash/enter");
List<string> missed = [], unlucky = [];
for (int level = first; level <= last; level++)
{
    // Whoever comes here has bought what the level recommends, and slept.
    int power = tables.GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
    Clock($"{new DateTime(2026, 3, 1, 10, 0, 0).AddDays(level):s}");
    Repeat(level);                              // its luck is its own, and not that of those before
    if (level > 1) Enter(level);
    var shooter = Begin();
    bool hasKey = level > 20 && level % 10 is (1 or 4 or 7), isPayday = tables.GetChallengeDataByID(level)!.IsTimed;
    if (hasKey) TakeKey(shooter);
    Win(shooter, level);
    bool hasIt = shooter.mCurPlayer!.dropKey;
    Until(() => World.FindAny<CountdownSettlement>() is not { clickToReceive.Node.IsShown: false }, 9);
    Step(3);
    if (World.FindAny<CountdownSettlement>() != null) Tap("front/on");             // a medal leads on by itself
    Until(() => Scenes.Current.Name == "Game", 8);
    Step(.1);
    var seen = GoOverPath(film: false, Owned());
    var medal = Core.Player.getMedal(level);
    if (hasKey && !hasIt) missed.Add($"{level}");
    Print($"{level}: {medal}{(hasIt ? ", key" : "")}{string.Concat(seen.Select(static s => ", " + s))}");
    bool hasCrown = !isPayday && level > 3 && shooter.mCurPlayer.weaponType != Global.WeaponType.Shotgun;
    if (medal < (hasCrown ? ShootPhase.Crown : ShootPhase.Gold)) unlucky.Add($"{level}");
    Expect(Core.Player.maxlevel == level, $"level {level} is won");
    Expect(isPayday == (level % 10 == 6 && level > 20), $"level {level} is {(isPayday ? "a" : "no")} payday");
    Expect(seen.Contains("weapon") == (RewardPath.WeaponOf(level) > 0 && level % 10 == 0), $"level {level} brings a weapon where one is promised");
    Expect(seen.Contains("box") == (level > 10 && (level % 10 is 3 or 8 || level % 10 == 0 && RewardPath.WeaponOf(level) == 0)), $"level {level} has its box: {string.Join(", ", seen)}");
}
Expect(missed.Count == 0, $"the key got away in {string.Join(", ", missed)}");
Expect(unlucky.Count * 100 <= last - first + 1, $"gold or the crown was missed in {string.Join(", ", unlucky)}");

// The pig first, for gold ends the level.
void TakeKey(Shooter shooter)
{
    for (float start = Time.Now; Time.Now - start < 45 && !shooter.mCurPlayer!.dropKey && !IsOver(); Step(.1))
    {
        if (shooter is not { isStopShoot: false, isFillingBullet: false, bulletFlying: false }) continue;
        var pig = Standing(shooter).FirstOrDefault(static t => t.m_objShape.GetAll<ExplodingKeyPig>().Any());
        if (pig?.targetCtrl!.colliders[0].collider is not { } part || !IsFree(shooter, part)) continue;
        Aim(part.Node, within: .1f);
        if (IsFree(shooter, part)) Release();
    }
}
