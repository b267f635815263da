// Every file of a player's folder, damaged in two hundred ways each: ./drive tests/damage/all.csx takes some minutes and prints a table.
#load "damage.csx"
using System.Collections.Concurrent;
using System.Threading.Tasks;

const int Ways = 200;

var files = Prepare();
Print($"{"",-36}{string.Join("", Enum.GetNames<End>().Select(n => $"{n,9}"))}");
var sums = new int[Enum.GetValues<End>().Length];
foreach (string file in files)
{
    var ends = new ConcurrentBag<End>();
    Parallel.For(0, Ways, new() { MaxDegreeOfParallelism = 6 }, i => ends.Add(Try(file, i < (int)Way.Cut ? (Way)i : Way.Cut + i % 3, i)));
    Print($"{file,-36}{string.Join("", Enum.GetValues<End>().Select(e => $"{ends.Count(end => end == e),9}"))}");
    foreach (var end in ends) sums[(int)end]++;
}
Print($"{"",-36}{string.Join("", sums.Select(n => $"{n,9}"))}");
Directory.Delete(work, true);
Expect(sums[(int)End.Lost..].Sum() == 0, "nothing is lost");
