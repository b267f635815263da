// An ordinary hand needs five to nine bullets for a battle of the tower, and more than one rifle for its boss.
#load "../hand.csx"
using QVCore;
using vettle;

const int Tries = 6, Patience = 150;

ContrastTest.Open("dungeon");
allows = .8f;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
DungonManager.Instance.BuildDungon(refresh: true);

int number = Number;
var level = tables.GetLevelByID(number)!;
var kind = tables.DungonKinds.Find(k => k.dungonLevels.Contains(number))!;
bool isBoss = kind.bossBox > 0, isRifle = level.fittedWeapon == (int)Global.WeaponType.Riflt;
Repeat(number);
foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (0, 0);      // a round begins with the first weapons, which bring nothing
int[] spent = [.. Enumerable.Range(0, Tries).Select(_ => Play(number))];
string all = $"level {number}: {string.Join(" ", spent)} bullets for {level.dungonCondition} points";
Print(all);
(int Least, int Most) takes = (isBoss, isRifle) switch { (true, true) => (11, 18), (true, false) => (7, 10), _ => (5, 9) };
Expect(spent.Average() >= takes.Least && spent.Average() <= takes.Most, $"{takes.Least} to {takes.Most} are needed: {all}");

// A weapon that runs dry is filled: here only the bullets count.
int Play(int level)
{
    Player.instance.ClearDungonOwnGun();
    Expect(LevelEntry.EnterCell(level, 2), $"level {level} begins");
    var shooter = Begin();
    var player = shooter.mCurPlayer!;
    float end = Time.Now + Patience;
    while (!Shooter.Trigger.Has(QV.Util.Hold.Over))
    {
        Expect(Time.Now < end, $"level {level} can be won within {Patience} s: {player.curScore} points, and these are left: {string.Join(", ", Standing(shooter).Select(t => $"{t.m_objShape.Name} {t.transCenter.Position:0.0}"))}");
        if (player.ShotsLeft < 2) Player.instance.ClearDungonOwnGun();
        if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && Next(shooter) is { } target) Shoot(shooter, target);
        Step(.1);
    }
    Expect(player.curScore >= DataManager.Instance.csvData!.GetLevelByID(level)!.dungonCondition, $"level {level} has enough to shoot at: {player.curScore} points");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return player.curArrow;
}
