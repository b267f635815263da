// An ordinary hand, which trembles and is a little late, hits something within ten seconds and always wins a medal. Of a hundred rounds it
// misses gold about as often as the level promises; on a payday, that share of the targets.
#load "../hand.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const float Soon = 10;
const int Rounds = 100, Near = 15;
const int Lent = 13;                            // gold is for the weapon that is lent there

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;

foreach (int number in Numbers)
{
    Repeat(number);
    var (level, rules) = (tables.GetLevelByID(number)!, tables.GetChallengeDataByID(number)!);
    int power = level.AttributeValueData.FirstOrDefault();
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);      // the recommended weapon
    var rounds = Enumerable.Range(0, rules.IsTimed ? Rounds / 10 : Rounds).Select(_ => Play(number)).ToArray();
    double missed = 100 * rounds.Average(r => rules.IsTimed ? r.Missed : r.Score < rules.Condition[2] ? 1 : 0);
    int lost = rounds.Count(r => rules.IsTimed ? r.Missed == 1 : r.Score < rules.Condition[0]);
    double first = rounds.Average(r => r.First);
    string all = $"level {number}: {lost} lost, {missed:0} % {(rules.IsTimed ? "of the targets" : "without gold")}, first hit after {first:0.0} s";
    Print(all);
    Expect(lost == 0, $"nobody fails {all}");
    Expect(first < Soon, $"something is hit soon in {all}");
    string file = Path.Combine(Content.Root, $"content/levels/{number:000}.txt");
    var words = File.ReadLines(file).FirstOrDefault(l => l.StartsWith("promise"))?.Split(' ').ToList();
    if (words?.IndexOf("misses") is > 0 and var at && number != Lent)
        Expect(Math.Abs(missed - int.Parse(words[at + 1])) <= Near, $"{words[at + 1]} of 100 was the promise of {all}");
}

// What a round brought: points, the share of targets that were left, and when the first one was hit.
(int Score, double Missed, float First) Play(int level)
{
    Core.Player.create(1, 100, 100, 100, level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [], false, 0);
    StaticObjectManager.LoadBattleField();
    var shooter = Begin();
    var targets = TargetManager.Instance(null)!;
    int all = targets.targets.Count(t => t.isRealTarget);
    float start = Time.Now, first = 0;
    int bonus = shooter.mCurPlayer!.curScore;
    while (World.FindAny<SettlePanel>() == null && World.FindAny<ResurrectionPanel>() == null && World.FindAny<FailPanel>() == null
        && World.FindAny<CountdownSettlement>() == null)
    {
        bool isReady = shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated;
        if (isReady && Next(shooter) is { } target) Shoot(shooter, target);
        Step(.1);
        if (first == 0 && (shooter.mCurPlayer!.curScore > bonus || targets.mediator.acquireCurrency.Count > 0)) first = Time.Now - start;
    }
    var round = (shooter.mCurPlayer!.curScore, 1 - targets.mediator.acquireCurrency.Count / (double)all, first == 0 ? 60 : first);
    if (InputHelper.IsPress) Release();         // the end may come while one still aims
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return round;
}
