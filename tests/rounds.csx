// Plays levels with an ordinary hand, again and again.
#load "hand.csx"
#load "forget.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const float Soon = 10;
const int Near = 15;
const float Longest = 180;                      // seconds of a round
const int Lent = 13;                            // gold is for the weapon that is lent there

// What is wrong with a level, after so many rounds with the recommended weapon: more than three of a hundred failed, they had to wait, or found gold too
// easy or too hard. Who is unlucky for once doesn't decide: in doubt, three times as many rounds do.
List<string> Judge(int number, int rounds)
{
    Forget($"{number}");
    Time.Reset();                               // late in a run, seconds are counted more coarsely
    Clock("2026-03-01T10:00");
    Step(.5);
    Repeat(number);
    var tables = DataManager.Instance.csvData!;
    var (level, rules) = (tables.GetLevelByID(number)!, tables.GetChallengeDataByID(number)!);
    int power = level.AttributeValueData.FirstOrDefault();
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
    var played = new List<(int Score, double Missed, float First)>();
    List<string> After(int more)
    {
        for (int i = rules.IsTimed ? more / 10 : more; i > 0; i--) played.Add(Play(number));
        return Complaints(number, rules, played);
    }
    return After(rounds) is { Count: 0 } none ? none : After(2 * rounds);
}

List<string> Complaints(int number, ChallengeDataDefine rules, List<(int Score, double Missed, float First)> played)
{
    double missed = 100 * played.Average(r => rules.IsTimed ? r.Missed : r.Score < rules.Condition[2] ? 1 : 0);
    int lost = played.Count(r => rules.IsTimed ? r.Missed == 1 : r.Score < rules.Condition[0]);
    double first = played.Average(r => r.First);
    Print($"level {number}: {lost} of {played.Count} lost, {missed:0} % {(rules.IsTimed ? "of the targets" : "without gold")}, first hit after {first:0.0} s");
    string file = FileOf(number);
    string[] words = PromiseOf(number);
    var wrong = new List<string>();
    if (lost * 100 > 3 * played.Count) wrong.Add($"{file}: {lost} of {played.Count} ordinary players fail");
    if (first >= Soon) wrong.Add($"{file}: the first hit takes {first:0.0} s");
    if (Array.IndexOf(words, "misses") is > 0 and var at && number != Lent && Math.Abs(missed - int.Parse(words[at + 1])) > Near)
        wrong.Add($"{file}: promises that {words[at + 1]} of 100 miss gold, and {missed:0} do");
    return wrong;
}

// What a round brought: points, the share of targets that were left, and when the first one was hit.
(int Score, double Missed, float First) Play(int level)
{
    ForgetKeys();
    var shooter = BeginLevel(level);
    var targets = TargetManager.Instance(null)!;
    int all = targets.targets.Count(t => t.isRealTarget);
    float start = Time.Now, first = 0;
    int power = DataManager.Instance.csvData!.GetLevelByID(level)!.AttributeValueData.FirstOrDefault();          // points that no hit has brought
    int gold = shooter.mCurPlayer!.IsTimed ? int.MaxValue : DataManager.Instance.csvData.GetChallengeDataByID(level)!.Condition[2];
    while (shooter.mCurPlayer.curScore < gold && World.FindAny<SettlePanel>() == null && World.FindAny<ResurrectionPanel>() == null && World.FindAny<FailPanel>() == null
        && World.FindAny<CountdownSettlement>() == null)
    {
        Expect(Time.Now - start < Longest, $"level {level} comes to an end: {Standing(shooter).Count()} targets stand, and none can be hit");
        bool isReady = shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated;
        if (isReady && Next(shooter) is { } target) Shoot(shooter, target);
        Step(.1);
        if (first == 0 && (shooter.mCurPlayer!.curScore > power || targets.mediator.acquireCurrency.Count > 0)) first = Time.Now - start;
    }
    var round = (shooter.mCurPlayer!.curScore, 1 - targets.mediator.acquireCurrency.Count / (double)all, first == 0 ? 60 : first);
    if (InputHelper.IsPress) Release();         // the end may come while one still aims
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return round;
}
