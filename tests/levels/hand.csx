// An ordinary hand, which trembles and is a little late, always wins a medal, and mostly gold.
#load "../levels.csx"
using System.Numerics;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const float Tremble = .45f, Calm = .03f, Late = .08f;        // degrees, degrees, seconds
const int Tries = 4;
const int Lent = 13;                            // gold is for the weapon that is lent there

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var random = new Random();
var tables = DataManager.Instance.csvData!;

foreach (int number in Numbers)
{
    var level = tables.GetLevelByID(number)!;
    if (level.fittedWeapon != (int)Global.WeaponType.Riflt) continue;
    random = new(number);                       // it comes out the same whatever was played before
    Chance.Seed(number);
    var scores = tables.GetChallengeDataByID(number)!.Condition;
    int power = level.AttributeValueData.FirstOrDefault();
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);      // the recommended weapon
    int[] won = [.. Enumerable.Range(0, Tries).Select(_ => Play(number))];
    string all = $"level {number}: {string.Join(" ", won)} points, {string.Join(" ", scores)} for the medals";
    Print(all);
    Expect(won.All(w => w >= scores[0]), $"nobody fails {all}");
    Expect(number == Lent || won.Count(w => w >= scores[2]) >= Tries / 2, $"gold is within reach of {all}");
}

int Play(int level)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    StaticObjectManager.LoadBattleField();
    var shooter = Begin();
    while (World.FindAny<SettlePanel>() == null && World.FindAny<ResurrectionPanel>() == null && World.FindAny<FailPanel>() == null)
    {
        bool isReady = shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false };
        if (isReady && Next(shooter) is { } target) Shoot(shooter, target);
        Step(.1);
    }
    int score = shooter.mCurPlayer!.curScore;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return score;
}

// What pays best, whichever that is.
TargetObject? Next(Shooter shooter) => Standing(shooter)
    .Where(t => !TargetManager.IsKeyTarget(t.m_targetData.ResourceName) && t.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider)))
    .OrderByDescending(t => t.targetCtrl!.colliders.Max(p => p.score)).ThenBy(_ => random.Next()).FirstOrDefault();

// Goes for its middle, and lets go beside and behind it, unless it has hidden meanwhile.
void Shoot(Shooter shooter, TargetObject target)
{
    var middle = target.transCenter;
    Aim(middle, within: Calm);
    var before = middle.Position;
    Step();
    var speed = (middle.Position - before) / Time.Step;
    float off = Tremble * Angles.Degree * middle.Position.Z * MathF.Sqrt(-2 * MathF.Log(1 - random.NextSingle()));
    float way = random.NextSingle() * MathF.Tau;
    var mark = new Node("mark", middle);
    mark.Position = middle.Position + new Vector3(MathF.Sin(way), MathF.Cos(way), 0) * off - speed * Late;
    try { Aim(mark, within: Calm); }
    catch (Drive.Failure) when (DragProcessor.IsActivated) { }          // beyond the edge the weapon turns no further
    if (target.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider))) Release();
    mark.Destroy();
}
