// Whoever opens a single word at his very first start, wins the first level with it and opens none the next time, has all that he has won. A number
// chooses the word.
#load "../levels.csx"
#load "../story.csx"
using System.Diagnostics;
using QVCore;
using vettle;

if (Numbers.Count == 0)
{
    string script = Path.Combine(Content.Root, "tests/scenarios/startup-words.csx");
    using var run = Process.Start(Environment.ProcessPath!, [script, script, .. ContrastTest.Words.Select(static (_, n) => $"{n}")])!;
    run.WaitForExit();
    Expect(run.ExitCode == 0, "every word leaves a save that the next start can read");
    return;
}

const int Present = 12_345;
string word = ContrastTest.Words.ElementAt(Number);
bool isFirst = Kept<string>(word) == null;
if (isFirst) Expect(ContrastTest.Open(word) == null, $"{word} can be opened");
if (ContrastTest.IsAtticWanted) Attic.Open();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Tap("splash/enter");
Step(1);
if (!isFirst) Expect((Told(Owned()), Core.Player.maxlevel, Player.instance.IsLost) == (Kept<string>(word), 1, false), $"after a first start with {word} he had {Kept<string>(word)}, and has {Told(Owned())}");
else
{
    Player.instance.SetDollars(Present, "a script");
    for (; World.FindAny<Shooter>() is not { Status: Shooter.Shoot_Status.Idle }; Step(.5))
        if (Find("panel/on") is { } on && Pointer.Obstacle(on) == null) Tap(on);           // she explains
    Win(Begin(), 1);
    Step(3);
    Key("Space");
    Home();
    Step(3);                    // what he has won flies into the purse
    Keep(word, Told(Owned()));
}
