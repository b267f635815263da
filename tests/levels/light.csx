// No picture of a level takes more than 200,000 triangles or 300 draws, with all that the season brings: neither when a wave has come nor
// while a scope shows one of its targets. Needs --window.
#load "../levels.csx"
using QV.Util;
using QVCore;
using vettle;

const int Triangles = 200_000, Draws = 300;

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var heavy = new List<string>();
foreach (int level in Numbers)
{
    var shooter = BeginLevel(level);
    var targets = TargetManager.Instance(null)!;
    var moments = new List<(int Draws, int Triangles, string When)>();
    for (int wave = 0; wave <= targets.mediator.MaxRound; wave++)
    {
        Until(() => targets.foundRealTarget(wave).Exists(t => t.m_objShape.IsShown), 9);
        Step(.5);
        moments.Add(Moment($"in wave {wave + 1}"));
        if (wave < targets.mediator.MaxRound) Clear(targets, wave);
    }
    bool hasScope = shooter.mCurPlayer!.weaponType == Global.WeaponType.Riflt;
    foreach (var target in Standing(shooter).Where((_, i) => hasScope && i % 2 == 0).ToArray())
    {
        try { Aim(target.m_objShape, within: 2); }
        catch (Drive.Failure) { continue; }                 // it has hidden meanwhile
        moments.Add(Moment($"aiming at {target.m_targetData.ResourceName}"));
    }
    var (most, worst) = (moments.Max(m => m.Draws), moments.MaxBy(m => m.Triangles));
    string all = $"{FileOf(level)}: up to {worst.Triangles} triangles, {worst.When}, and {most} draws";
    Print(all);
    if (worst.Triangles > Triangles || most > Draws) heavy.Add(all);
    if (InputHelper.IsPress) Input.Cancel();
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}
Expect(heavy.Count == 0, $"too much for one picture: {string.Join("; ", heavy)}");

(int, int, string) Moment(string when)
{
    var (draws, triangles) = Weigh();
    return (draws, triangles, when);
}
