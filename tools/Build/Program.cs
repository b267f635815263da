// Build OUTDIR [--only NAME]: makes the packs that the game reads. Only what changed is made anew; with --only, only pieces
// whose name begins like that are looked at, and the rest of their pack stays as it is. Build --list DIR notes which files a published folder has.
using System.Diagnostics;
using Engine;
using Models;

if (args is ["--list", var published])
{
    Content.List(published);
    return 0;
}
if (args is not ([_] or [_, "--only", _]))
{
    Console.Error.WriteLine("usage: Build OUTDIR [--only NAME], or Build --list DIR");
    return 2;
}
string folder = Directory.CreateDirectory(args[0]).FullName;
string? only = Pack.IsCurrent(Path.Combine(folder, "models.pack")) ? args.ElementAtOrDefault(2) : null;
var store = new Store(Path.Combine(folder, "store"));
var drafts = new Drafts(Path.Combine(folder, "drafts.txt"));

Piece[] models =
[
    .. Catalogue.Models.SelectMany(m => Enumerable.Range(0, m.Forms.Count).Select(form => Piece.Once(m.NameOf(form), () =>
    {
        Unbaked? model = null;                  // kept from its key until it is finished: all of them at once take gigabytes
        string key = drafts.KeyOf(m.NameOf(form), m, () => (model = m.Make(form)).Key());
        if (drafts.IsSame(m.NameOf(form))) model = null;
        return new(key + "-model", () =>
        {
            var unfinished = model ?? m.Make(form);
            model = null;
            return unfinished.Finish().Squeeze();
        });
    }))),
];
// A tune is made from beginning to end, which nobody can share: that goes on beside everything else.
var sounds = Task.Run(() => Write("sounds", from s in Sounds.SoundPack.Pieces select new Piece(s.Name, () => new(s.Key, s.Make))));
Write("models", models);

Write("motions",
    from clip in Movements.All.GroupBy(m => m.Who).AsParallel().AsOrdered().SelectMany(Sampler.Sample)
    select Piece.Quick(clip.Name, clip.ToBytes()));
using (var finished = new Pack(Path.Combine(folder, "models.pack")))
    Write("sprites", Sprites.All(Path.Combine(Content.Root, "content", "sprites")).Concat(Photos.OfWeapons(models, name => MeshData.Unfold(finished[name]))));
await sounds;

if (only == null) store.Tidy();
return 0;

// One that can't be read is made anew as a whole.
Pack? Open(string path)
{
    try { return new(path); }
    catch (InvalidDataException) when (only == null) { return null; }
}

void Write(string pack, IEnumerable<Piece> pieces)
{
    var watch = Stopwatch.StartNew();
    int made = 0;
    string path = Path.Combine(folder, pack + ".pack");
    Piece[] wanted = [.. pieces.Where(p => only == null || p.Name.StartsWith(only, StringComparison.OrdinalIgnoreCase))];
    if (wanted.Length == 0) return;
    bool areModels = pack == "models";
    var old = (areModels || only != null) && Pack.IsCurrent(path) ? Open(path) : null;
    var done = new (string Name, byte[] Bytes)[wanted.Length];
    Parallel.For(0, wanted.Length, i =>
    {
        var (name, draft) = (wanted[i].Name, wanted[i].Draw());
        if (areModels && old != null && drafts.IsSame(name) && old[name] is { Length: > 0 } same)
        {
            done[i] = (name, same.ToArray());
            return;
        }
        if (store.Lacks(draft)) Interlocked.Increment(ref made);
        done[i] = (name, store.Get(draft));
        if (!areModels) store.Keep(draft);      // the next build takes models from their pack
    });
    if (only != null && old != null)
        done = [.. old.Names.Where(n => !done.Any(d => d.Name.Equals(n, StringComparison.OrdinalIgnoreCase)))
            .Select(n => (n, old[n].ToArray())), .. done];
    old?.Dispose();
    if (areModels)
    {
        Pack.Write(path + ".whole", done);
        drafts.Around(() => File.Move(path + ".whole", path, true), only == null);
    }
    else Pack.Write(path, done);
    double size = done.Sum(d => (long)d.Bytes.Length) / 1e6;
    Console.WriteLine($"{pack}.pack: {done.Length} pieces, {made} made anew, {size:F1} MB, "
        + $"{watch.Elapsed.TotalSeconds:F1} s");
}
