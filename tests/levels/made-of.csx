// Prints each level with a sum of all that it is made of: its file, its field, its targets, their movements and models.
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

var content = Path.Combine(Content.Root, "content");
var pieces = new List<(string Name, Func<byte[]> Read)>();
foreach (string room in new[] { "targets", "fields", "levels" })
    foreach (string file in Directory.GetFiles(Path.Combine(content, room), "*", SearchOption.AllDirectories).Where(f => Path.GetExtension(f) is not (".txt" or ".csv" or ".cs")))
        pieces.Add((Path.GetFileNameWithoutExtension(file), () => File.ReadAllBytes(file)));
foreach (string kind in Directory.GetFiles(Path.Combine(content, "levels"), "kinds*.csv", SearchOption.AllDirectories).SelectMany(File.ReadLines).Where(l => !l.StartsWith('#')))
    pieces.Add((kind.Split(',')[0], () => Encoding.UTF8.GetBytes(kind)));
var models = new Pack(Path.Combine(Content.Root, "artifacts/packs/models.pack"));
int texts = pieces.Count;
foreach (string model in models.Names) pieces.Add((model, () => models[model].ToArray()));

// What a text names is found by its words: a word too many costs nothing but a level that is played once more.
var word = new Regex(@"[\w@-]+");
var byName = pieces.Index().ToLookup(p => word.Match(p.Item.Name).Value, p => p.Index, StringComparer.OrdinalIgnoreCase);
var known = pieces.Select((p, i) => new Lazy<(byte[] Sum, int[] Names)>(() =>
{
    byte[] bytes = p.Read();
    return (SHA256.HashData(bytes), i < texts ? Named(bytes) : []);
})).ToArray();
int[] Named(byte[] text) => [.. word.Matches(Encoding.UTF8.GetString(text)).Select(m => m.Value).Distinct().SelectMany(w => byName[w]).Distinct()];

foreach (string level in Directory.GetFiles(Path.Combine(content, "levels"), "???.txt", SearchOption.AllDirectories).OrderBy(Path.GetFileName))
{
    byte[] text = File.ReadAllBytes(level);
    var found = new SortedSet<int>();
    var open = new Stack<int>(Named(text));
    while (open.TryPop(out int piece))
        if (found.Add(piece)) foreach (int next in known[piece].Value.Names) open.Push(next);
    byte[] all = [.. text, .. found.Select(i => Convert.ToHexString(known[i].Value.Sum)).Order(StringComparer.Ordinal).SelectMany(Encoding.ASCII.GetBytes)];       // wherever they lie
    Print($"{int.Parse(Path.GetFileNameWithoutExtension(level))} {Convert.ToHexStringLower(SHA256.HashData(all))[..16]}");
}
