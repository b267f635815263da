// Whoever opens a single word at his very first start, and none at the next, has what he had. A number chooses the word.
using System.Diagnostics;
using vettle;

if (Numbers.Count == 0)
{
    string script = Path.Combine(Content.Root, "tests/scenarios/startup-words.csx");
    using var run = Process.Start(Environment.ProcessPath!, [script, script, .. ContrastTest.Words.Select(static (_, n) => $"{n}")])!;
    run.WaitForExit();
    Expect(run.ExitCode == 0, "every word leaves a save that the next start can read");
    return;
}

const int Purse = 12_345;
string word = ContrastTest.Words.ElementAt(Number);
bool isFirst = !Kept<bool>(word);
Keep(word, true);
if (isFirst) Expect(ContrastTest.Open(word) == null, $"{word} can be opened");
if (ContrastTest.IsAtticWanted) Attic.Open();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
if (isFirst) Player.instance.SetDollars(Purse, "a script");
Expect((Player.instance.dollars, Player.instance.IsLost) == (Purse, false), $"after a first start with {word} he has what he had");
Tap("splash/enter");
Step(1);
