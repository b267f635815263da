// Tells how each material sounds at its rim, where a hit is an ordinary one, and in its middle, and how misses sound beside them.
// ./drive docs/hits.csx        a toy at 10 m; "beside" is how many decibels lie between that and an ordinary hit in the mean of all bands
using System.Numerics;
using Engine;
using Sounds;

const int Rim = 5, Ring = 10, Middle = 15, Metre = 5;

var ear = (Ear)new Node("ear") { Tag = "MainCamera" }.Add(new Ear());
var misses = Catalogue.All.Where(r => r.Kind == SoundKind.Spent && r.Name.StartsWith("spent_")).ToDictionary(r => r.Name, r => Takes(r, null).Values.Average(t => t.Loud));
foreach (var (name, loud) in misses) Print($"{name,-12} {loud:0.0} LUFS");
Print("material       rim    hit  middle   beside: rim  middle   pitch: rim  middle");
foreach (var recipe in Catalogue.All.Where(r => r.Kind == SoundKind.Hit && r.Name.StartsWith("hit_")))
{
    var (rim, ring, middle) = (Takes(recipe, Rim), Takes(recipe, Ring), Takes(recipe, Middle));
    double Beside(Dictionary<int, Take> other) => ring.Keys.Average(v => Spectrum.Apart(other[v].Bands, ring[v].Bands));
    double Pitch(Dictionary<int, Take> other) => ring.Keys.Average(v => other[v].Centre / ring[v].Centre);
    Print($"{recipe.Name[4..],-10} {rim.Values.Average(t => t.Loud),7:0.0}{ring.Values.Average(t => t.Loud),7:0.0}{middle.Values.Average(t => t.Loud),8:0.0}"
        + $"{Beside(rim),14:0.0}{Beside(middle),8:0.0}{Pitch(rim),13:0.00}{Pitch(middle),8:0.00}");
}

// Until every version was heard.
Dictionary<int, Take> Takes(Recipe recipe, int? score)
{
    var toy = new Node("toy") { Position = new(0, 0, 10 * Metre) };
    var source = (SoundSource)toy.Add(new SoundSource { Clip = Resources.Load<SoundClip>("Sound/" + recipe.Name), Placed = score != null });
    var target = toy.Add<ToyTarget>();
    var takes = new Dictionary<int, Take>();
    for (int i = 0; takes.Count < recipe.Versions && i < 60; i++)
    {
        Sound.EndRow();
        ear.Begin(recipe.Name);
        if (score is { } points) target.hit(ShootResult.GetData(0, Vector3.UnitZ, toy.Position, 0, 0, points, null), null, 1);
        else source.Play();
        Step(1.5);
        takes[ear.Version] = ear.End();
    }
    toy.Destroy();
    return takes;
}

public sealed record Take(double Loud, double[] Bands)
{
    /// <summary>The band in which its weight lies, as hertz.</summary>
    public double Centre => Spectrum.Centre(Bands);
}

public sealed class Ear : Component
{
    readonly SoundStream stream = new(Wave.Rate);
    readonly float[] frames = new float[2 * Wave.Rate / 60];
    readonly List<double> heard = [];
    string name = "";

    public int Version { get; private set; }

    public void Begin(string clip)
    {
        name = clip;
        heard.Clear();
    }

    public Take End() => new(Level.Measure([new([.. heard], ring: false), new([.. heard], ring: false)]), Spectrum.Of(new([.. heard], ring: false)));

    protected override void Update()
    {
        foreach (var voice in Sound.Heard) if (voice.Clip.Name == name) Version = voice.Version;
        stream.Hear(Sound.Heard);
        stream.Fill(frames);
        for (int i = 0; i < frames.Length; i += 2) heard.Add((frames[i] + frames[i + 1]) / 2);
    }
}
