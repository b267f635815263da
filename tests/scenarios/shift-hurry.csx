// A hurried hand in the night shift: taps, drags and Escape everywhere, for two minutes. It never ends on a dead screen or with an error.
// ./drive tests/scenarios/shift-hurry.csx 5 300 takes another seed, and five minutes.
#load "../shift.csx"
using System.Numerics;
using QVCore;
using vettle;

int seed = Numbers.Count > 0 ? Numbers[0] : 3, seconds = Numbers.Count > 1 ? Numbers[1] : 120;
ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var (random, errors) = (new Random(seed), new List<string>());
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
DataManager.Instance.csvData!.GetLevelByID(NightShift.Stage)!.roomWaves = [1, 1];           // short nights, so that he sees their ends
Core.Player.maxLevelPractice = 1;           // nobody goes easy on him
int nights = 0, ends = 0;
bool wasOver = false;
for (float start = Time.Now; Time.Now - start < seconds;)
{
    if (!Scenes.IsChanging && World.FindAny<Shooter>() == null && !LoadingView.IsUp && LevelEntry.EnterCombat(NightShift.Stage))
    {
        var player = BeginNight().mCurPlayer!;
        if (++nights % 2 == 0) player.curHp = 10;               // one blow, and it is lost
    }
    if (IsNightOver() && !wasOver) ends++;
    wasOver = IsNightOver();
    if (nights % 2 == 1 && random.Next(3) == 0 && World.FindAny<Shooter>() is { mCurPlayer.curHp: > 0 } shooter)          // somebody good takes over for a moment
        foreach (var target in TargetManager.Instance(null)!.GetRoundTargets(shooter.mCurPlayer!.curRound).ToArray())
            if (!target.IsDead && target.m_objShape.IsShown) target.Killed(0, shooter.mCurPlayer.curRound, 5000);
    var buttons = World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(b => b.Node.IsShown && b.Node.Name is not ("btnQuit" or "quit")
        && (b.Node.Name is not ("leave" or "again") || random.Next(80) == 0)).ToList();
    var at = buttons.Count > 0 && random.Next(3) == 0 && Pointer.MiddleOf(buttons[random.Next(buttons.Count)].Node) is { } middle ? middle : new Vector2(random.Next(640), random.Next(1136));
    Press(at.X, at.Y);
    if (random.Next(2) == 0) Move(at.X + random.Next(-200, 200), at.Y + random.Next(-200, 200), random.NextDouble());
    Release();
    if (random.Next(14) == 0) Key("Escape");
    if (random.Next(3) == 0 && Find("on") is { } on && Pointer.Obstacle(on) == null) Tap(on);                // a pause is no place to stay
    Step(random.NextDouble() * .4);
    Expect(errors.Count == 0, string.Join("\n", errors));
}
int won = Core.Player.maxLevelPractice - 1;
Print($"{nights} nights, {won} won, {ends - won} lost");
Expect(ends > 0, "he sees how a night ends");

// Whatever he has done, he can still go on.
for (int tries = 0; World.FindAny<Shooter>() != null || Scenes.IsChanging; tries++)
{
    Expect(tries < 60, "there is a way out");
    if (Find("leave") is { } out1 && Pointer.Obstacle(out1) == null) Tap(out1);
    else if (Find("btn_next_fail") is { } back && Pointer.Obstacle(back) == null) Tap(back);
    else if (Find("btnGet") is { } get && Pointer.Obstacle(get) == null) Tap(get);
    else if (!IsNightOver() && random.Next(2) == 0) Key("Escape");
    Step(1);
}
