// Listen PART [FOLDER]   renders the sounds whose name holds that part into wave files, and tells how loud they are and how many decibels
//                        lie between their versions
// Listen score TITLE     prints a score with what a strict teacher would mark
using Sounds;

switch (args)
{
    case ["score", var title]:
        var score = Catalogue.Score(title);
        Console.Write(Teacher.Notation(score));
        foreach (string remark in Teacher.Remarks(score)) Console.WriteLine(remark);
        return 0;

    case [_] or [_, _]:
        string part = args[0], folder = Directory.CreateDirectory(args.ElementAtOrDefault(1) ?? "shots").FullName;
        foreach (var recipe in Catalogue.All.Where(r => r.Name.Contains(part)))
        {
            var spectra = new List<double[]>();
            for (int version = 1; version <= recipe.Versions; version++)
            {
                var channels = recipe.Make(version);
                string file = Path.Combine(folder, $"{recipe.Name}_{version}.wav");
                WaveFile.Save(file, channels);
                spectra.Add(Spectrum.Of(channels[0]));
                Console.WriteLine($"{file}  {channels[0].Seconds:0.00} s  {Level.Measure(channels):0.0} LUFS");
            }
            if (spectra.Count > 1) Console.WriteLine($"{recipe.Name}: versions {Spectrum.Apart(spectra):0.0} dB apart");
        }
        return 0;

    default:
        Console.Error.WriteLine("usage: Listen PART [FOLDER]  or  Listen score TITLE");
        return 2;
}
