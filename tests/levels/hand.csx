// An ordinary hand, which trembles and is a little late, hits something within ten seconds and hardly ever fails. Of a hundred rounds it
// misses gold about as often as the level promises; on a payday, that share of the targets.
#load "../rounds.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Play(1);                                        // the first battle of all takes a step longer to begin
string[] wrong = [.. Numbers.SelectMany(level => Judge(level, rounds: 100))];
Expect(wrong.Length == 0, string.Join("; ", wrong));
