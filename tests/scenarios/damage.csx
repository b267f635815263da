// Whatever happens to one file of the player's folder, he keeps what he has won. tests/damage/all.csx tries many more ways.
#load "../damage/damage.csx"
using System.Threading.Tasks;

var files = Prepare();
(string File, Way Way, int Seed)[] tries =
[
    ("player.bin", Way.Cut, 1), ("player.bin", Way.Folder, 1), ("player.bin", Way.Byte, 1), ("change", Way.Garbage, 1), ("usr.bin", Way.Byte, 1), ("usr.bin", Way.NoRights, 1),
    ("salt.bin", Way.Byte, 1), ("salt.bin", Way.Missing, 1), ("settings", Way.Cut, 1), ("settings", Way.Byte, 1), ("settings", Way.Link, 1), ("settings", Way.Garbage, 1),
    ("lock", Way.Folder, 1), ("lock", Way.Dangling, 1), ("ReadWritePath.zip", Way.Folder, 1), ("ReadWritePath/Config/TableData.bin", Way.Dangling, 1),
];
Parallel.ForEach(tries, new() { MaxDegreeOfParallelism = 4 }, t =>
{
    var end = Try(t.File, t.Way, t.Seed);
    Expect(end == End.Kept, $"{t.File}, {t.Way}: {end}");
});
Directory.Delete(work, true);
