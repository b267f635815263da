// Measures what a level promises, and notes what is broken with the level's file and a figure.
#load "files.csx"
using vettle;
using Workbench;

var broken = new List<string>();
TableData Tables() => DataManager.Instance.csvData!;

void Measure(int level, int wave, string[] words)
{
    Chance.Seed(level);                         // so it is the same round alone and after others
    var survey = new Survey(Open(level, wave), level, wave, words);
    while (!survey.IsOver)
    {
        Step();
        survey.Step();
    }
    Print(survey);
    foreach (var m in survey.Measures().Where(m => !m.IsKept))
        broken.Add($"{FileOf(level)}: wave {wave + 1} promises {m.What} {m.Promised}, and has {m.Found:0.0}{(m.Target is { } target ? $" ({target.m_targetData.ResourceName})" : "")}");
}

// Whoever hits the drum first can still win.
void Explode(int level)
{
    var rules = Tables().GetChallengeDataByID(level)!;
    int drums = Open(level, 0).GetRoundTargets(0).Count(t => t.targetCtrl?.TcType == TargetController.ObstacleType.OilDrum);
    for (int i = 0; i < drums; i++)
    {
        var targets = Open(level, 0);
        targets.GetRoundTargets(0).Where(t => t.targetCtrl?.TcType == TargetController.ObstacleType.OilDrum).ElementAt(i).Killed(0, 0, 1);
        Step(1);
        int[] hits = [.. targets.foundRealTarget(0).Where(t => t.targetCtrl!.TcType == TargetController.ObstacleType.None)
            .Select(t => Math.Min(10, t.targetCtrl!.colliders.Max(p => p.score))).OrderDescending().Take(rules.ConstraintValue - 1)];
        int reach = hits.Sum() + Tables().GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
        if (reach < rules.Condition[0])
            broken.Add($"{FileOf(level)}: after its drum {reach} points are left, and copper takes {rules.Condition[0]}");
    }
}

TargetManager Open(int level, int wave)
{
    var targets = Stage.Open(level, wave);
    Step(.1);
    return targets;
}
