// Makes a sheet of levels, shots/levels.jpg: ./drive docs/levels.csx 61 62 63 --window --out shots
// A row for each: at first sight, three seconds later, its other waves or a while later, and as it looks in the smallest window. The last
// column has the three levels that look most like it, of all that were photographed here before. What hardly stands out is told.
#load "../tests/faint.csx"
using System.Numerics;
using QV.Data;
using QVCore;
using SkiaSharp;
using vettle;

const int Wide = 360, High = 639, Gap = 10, Waves = 3, Head = 34;
const int Alike = 3, Rough = 24;                // pixels in a row when levels are compared

OnlyShots();
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
string looks = Directory.CreateDirectory(Path.Combine(Content.Root, "artifacts/looks")).FullName;
Dictionary<int, float[]>? outlines = null;      // of all that were photographed here
int[] levels = [.. Numbers.Where(n => DataManager.Instance.csvData!.GetLevelByID(n) != null)];
var rows = levels.Select(Photograph).ToArray();

var sheet = new SKBitmap((2 + Waves) * (Wide + Gap) + SmallWide + Gap + 120, levels.Length * (High + Head + Gap));
var canvas = new SKCanvas(sheet);
canvas.Clear(SKColors.White);
var font = new SKFont(Fonts.For('1', FontWeight.Bold)!.Typeface, 26);
var ink = new SKPaint { IsAntialias = true };
for (int row = 0; row < levels.Length; row++)
{
    float y = row * (High + Head + Gap) + Head;
    canvas.DrawText($"{levels[row]}", 4, y - 8, font, ink);
    for (int i = 0; i < rows[row].Length; i++) Draw(rows[row][i], i * (Wide + Gap), y, Wide, High);
    float x = (2 + Waves) * (Wide + Gap);
    Draw(rows[row][0], x, y, SmallWide, SmallHigh);
    foreach (var (i, other) in Like(levels[row]).Index())
    {
        canvas.DrawText($"{other}", x + SmallWide + Gap, y + i * 213 + 20, font, ink);
        Draw(LookOf(other), x + SmallWide + Gap, y + i * 213 + 26, 104, 184);
    }
}
using (var made = File.Create(Path.Combine(Content.Root, "shots/levels.jpg"))) sheet.Encode(made, SKEncodedImageFormat.Jpeg, 86);

void Draw(string file, float x, float y, int width, int height)
{
    using var picture = SKImage.FromEncodedData(file);
    canvas.DrawImage(picture, SKRect.Create(x, y, width, height), smooth);
}

string LookOf(int level) => Path.Combine(looks, $"{level:000}.png");

string[] Photograph(int level)
{
    var shooter = BeginLevel(level);
    var targets = TargetManager.Instance(null)!;
    int last = targets.mediator.MaxRound;
    Until(() => targets.foundRealTarget(0).Exists(t => t.m_objShape.IsShown), 9);
    Step(1);
    var shots = new List<string> { Shot($"{level}-0")! };
    using (var look = File.Create(LookOf(level))) Small(shots[0]).Encode(look, SKEncodedImageFormat.Png, 100);
    foreach (string faint in Faint(level, shots[0], shooter)) Print(faint);
    Step(3);
    shots.Add(Shot($"{level}-1")!);
    for (int wave = 1; wave <= Math.Min(last, Waves); wave++)
    {
        Clear(targets, wave - 1);
        Until(() => targets.foundRealTarget(wave).Exists(t => t.m_objShape.IsShown), 9);
        Step(2.5);
        shots.Add(Shot($"{level}-{wave + 1}")!);
    }
    for (int i = 0; last == 0 && i < 2; i++)
    {
        Step(4);
        shots.Add(Shot($"{level}-{i + 2}")!);
    }
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
    return [.. shots];
}

IEnumerable<int> Like(int level)
{
    outlines ??= Directory.GetFiles(looks).AsParallel().ToDictionary(f => int.Parse(Path.GetFileNameWithoutExtension(f)), Outline);
    return outlines.Keys.Where(n => n != level).OrderBy(n => outlines[level].Zip(outlines[n], (a, b) => Math.Abs(a - b)).Sum()).Take(Alike);
}

// What is left of a picture from afar, without the status and the weapon.
float[] Outline(string file)
{
    using var picture = SKBitmap.Decode(file);
    using var small = picture.Resize(new SKImageInfo(Rough, Rough * 16 / 9), smooth);
    return [.. from y in Enumerable.Range(5, 20)
               from x in Enumerable.Range(0, Rough)
               let c = small.GetPixel(x, y)
               from part in new float[] { c.Red, c.Green, c.Blue }
               select part];
}
