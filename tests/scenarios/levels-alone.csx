// A level is the same round, to the last bit, whatever was played before it. Without a number this starts itself with several, of which the last was the first.
#load "../rounds.csx"
using System.Diagnostics;
using QVCore;
using vettle;

if (Numbers.Count == 0)
{
    string script = Path.Combine(Content.Root, "tests/scenarios/levels-alone.csx");
    using var run = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [script, "21", "5", "33", "21"]) { RedirectStandardOutput = true })!;
    string[] rounds = run.StandardOutput.ReadToEnd().Trim().Split('\n');
    run.WaitForExit();
    foreach (string round in rounds) Print(round);
    Expect(run.ExitCode == 0 && rounds.Length == 4 && rounds[3] == rounds[0] && rounds.Distinct().Count() == 3, "the same level is the same round, and another one isn't");
    return;
}

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
ulong seen = 0;
World.Settling += () =>
{
    if (World.FindAny<Shooter>() == null) return;
    foreach (var target in TargetManager.Instance(null)!.targets)
        if (target.m_objShape.Exists())
            for (int axis = 0; axis < 3; axis++) seen = seen * 31 + BitConverter.SingleToUInt32Bits(target.m_objShape.Position[axis]);
};
Repeat(Number);
var (score, missed, first) = Play(Number);
Print($"level {Number}: {score} points, {missed:R} missed, first hit after {first:R} s, all places {seen:x}, next chance {Chance.Below(int.MaxValue)}");
